#include "art/portrait/portrait.h"

#include "art/paint/details.h"
#include "art/paint/stamp.h"

namespace art {
namespace {

constexpr double headRadius = 13, plainLine = 1.0;

// The head's frame is in head radii, the shoulders' in pixels.
struct Sitter {
  Canvas& canvas;
  const Person& person;
  Features features;
  Frame head{.origin = {1, 22, 0}, .scale = headRadius};
  int face = canvas.newSurface(plainLine);

  Material hair(int shade = 0) const { return matte(person.hair, shade); }
};

void drawShoulders(const Sitter& s)
{
  const Person& p = s.person;
  Canvas& canvas = s.canvas;
  canvas.ellipsoid({.origin = {-2, -5, 0}}, {9, 10, 18}, matte(p.clothes), plainLine);
  canvas.ellipsoid({.origin = {1, 3, 0}}, {7, 3.5, 8.5}, matte(p.trim), plainLine); // collar
  canvas.capsule({{0, 2, 0}, 4}, {{0.6, 10, 0}, 4}, matte(p.skin, -1), plainLine);
  int extra = s.canvas.newSurface(plainLine);
  for (Side side : bothSides) {
    Frame half = Frame{}.half(side);
    if (p.shoulders == Shoulderwear::Armour)
      canvas.ellipsoid(half, {0, 1, 14}, {6, 4.5, 5}, glossy(Steel, side), extra);
    if (p.shoulders == Shoulderwear::Lapels)
      canvas.capsule(half, {7, 2, 3, 1.3}, {8.5, -6, 8, 1.6}, matte(p.trim, side), extra);
  }
}

// Everybody's face is in the same place, counted in pixels from the ground point.
void drawStamp(const Sitter& s, std::string_view stamp, int left, int top)
{
  left += Canvas::groundX;
  top += Canvas::groundY;
  const Person& p = s.person;
  auto inkOf = [&](char letter) {
    switch (letter) {
    case 'K': return rgb(0x281a28);
    case 'W': return rgb(0xf8f8ff);
    case 'I': return p.iris;
    case 'i': return black | (p.iris >> 1 & 0x7f7f7f);
    case 'h': return colour(p.hair, Deep);
    case 's': return colour(p.skin, Shadow);
    case 'd': return colour(p.skin, Deep);
    case 'r': return rgb(0x9c2c38);
    case 'p': return rgb(0xe88070);
    default: return white; // H, a glint
    }
  };
  forEachPixel(stamp, [&](int x, int y, char letter) { s.canvas.pixel(left + x, top + y, inkOf(letter), s.face); });
}

struct StampPair {
  std::string_view nearSide, farSide;
};
constexpr StampPair eyeStamps[] = {
    {".KKKKK/KKKKKKK/.WIIHW/KWIiHW/.WiiIW/..IIW", "KKKK./KKKKK/WIHW./WIHWK/WiIW./.II"},
    {"KKKKKK./KWIIHWK/.WiiIW./..ii...", "KKKKK/WIHWK/WiIW./.ii.."},
    {".KKKKKK/KKIIHHK/.KIiHHK/.KiiiIK/..IIII.", "KKKKK/KIHHK/KIHHK/KiiIK/.III."},
    {"KKKKKK/.WiiHW/ssssss", "KKKKK/WiHW./sssss"},
};
constexpr StampPair browStamps[] = {
    {"..hhhh/hhh...", "hhh../...hh"}, {"hhhh.../...hhh", "..hhh/hh..."}, {"hhhhhh", "hhhh"}};
constexpr StampPair shutEyes{"......./......./K.....K/.KKKKK.", "...../...../K...K/.KKK."};
constexpr std::string_view openLips = "KKKKKK/KrrrrK/.pppp.";
constexpr std::string_view lipStamps[] = {"dddd", "d....d/.dddd.", ".rr./rrrr/.pp.", "KKKKKK/.rppr./..rr..",
                                          "..ddd/dd...", ".KKKK./K....K"};

void drawFace(const Sitter& s)
{
  const Person& p = s.person;
  Canvas& canvas = s.canvas;
  const Frame& head = s.head;
  canvas.ellipsoid(head, {0.92, 0.98, 0.95}, matte(p.skin), s.face);
  canvas.ellipsoid(head, {0.154, -0.5, 0}, {0.66, 0.56, 0.7}, matte(p.skin), s.face); // jaw
  for (Side side : bothSides)
    canvas.ellipsoid(head.half(side), {-0.077, -0.192, 0.97}, {0.138, 0.23, 0.108}, matte(p.skin, side), plainLine);

  auto [nearEye, farEye] = s.features == Features::Blinking ? shutEyes : eyeStamps[int(p.eyes)];
  auto [nearBrow, farBrow] = browStamps[int(p.brows)];
  drawStamp(s, nearEye, -3, -21);
  drawStamp(s, farEye, 10, -21);
  drawStamp(s, nearBrow, -3, -24);
  drawStamp(s, farBrow, 10, -24);
  drawStamp(s, ".s/.s/dd", 7, -19); // nose
  drawStamp(s, s.features == Features::Speaking ? openLips : lipStamps[int(p.lips)], 4, -14);
  if (p.blush)
    for (int cheek : {-3, 13}) drawStamp(s, "ppp", cheek, -14);
}

// One lock of the fringe, from the top of the head down over the brow.
struct Lock {
  double fromAside, fromUp, toAside, toUp, thickness; // thickness in pixels
  bool apart; // drawn with a line around it
};

std::vector<Lock> locksOf(Fringe fringe)
{
  switch (fringe) {
  case Fringe::SideParting:
    return {
        {0.25, 0.8, -0.75, 0.12, 5.2, false}, {0.35, 0.8, -0.2, 0.22, 4.6, false}, {0.4, 0.8, 0.85, 0.15, 4.8, true}};
  case Fringe::Straight:
    return {{-0.5, 0.85, -0.84, 0.2, 4.4, false},
            {-0.25, 0.85, -0.42, 0.26, 4.4, true},
            {0, 0.85, 0, 0.2, 4.4, false},
            {0.25, 0.85, 0.42, 0.26, 4.4, true},
            {0.5, 0.85, 0.84, 0.2, 4.4, false}};
  case Fringe::Curtains: return {{-0.1, 0.85, -0.8, 0.05, 5, false}, {0.1, 0.85, 0.8, 0.05, 5, true}};
  case Fringe::Pointed:
    return {{0, 0.8, 0.05, 0.15, 5.2, false}, {-0.4, 0.7, -0.8, 0.25, 4, true}, {0.4, 0.7, 0.8, 0.25, 4, true}};
  case Fringe::BrushedUp:
  case Fringe::SweptBack: break;
  }
  return {};
}

void drawFringe(const Sitter& s, int cap)
{
  int apart = s.canvas.newSurface(0.6);
  for (const Lock& lock : locksOf(s.person.fringe))
    s.canvas.capsule({s.head.at(0.62, lock.fromUp, lock.fromAside), lock.thickness},
                     {s.head.at(1.04 - 0.25 * std::fabs(lock.toAside), lock.toUp, lock.toAside), 0.4}, s.hair(),
                     lock.apart ? apart : cap);
  if (s.person.fringe != Fringe::BrushedUp) return;
  for (int i = -2; i <= 2; i++)
    s.canvas.capsule({s.head.at(0.5, 0.75, i * 0.31), 4.6}, {s.head.at(0.75, 1.35 - 0.1 * std::abs(i), i * 0.42), 0.4},
                     s.hair(), i & 1 ? apart : cap);
  if (s.person.length == HairLength::Short)
    for (int i = 0; i < 5; i++) { // spikes over the back of the head
      double angle = 1.1 + i * 0.42;
      s.canvas.capsule({s.head.at(std::cos(angle) * 0.7, std::sin(angle) * 0.8, 0), 4.8},
                       {s.head.at(std::cos(angle) * 1.4, std::sin(angle) * 1.4, i & 1 ? 0.46 : -0.46), 0.4}, s.hair(),
                       plainLine);
    }
}

void drawHair(const Sitter& s)
{
  const Frame& head = s.head;
  Material cap = cut(s.hair(), {unit({-0.6, 0.8, 0}), 0.06});
  int surface = s.canvas.newSurface(0.1);
  s.canvas.ellipsoid(head, {-0.062, 0.108, 0}, {1.04, 1.05, 1.08}, cap, surface);
  drawFringe(s, surface);

  HairLength length = s.person.length;
  double end = length == HairLength::Long ? -1.75 : length == HairLength::Chin ? -0.62 : -0.35;
  int strands = s.canvas.newSurface(plainLine);
  if (length != HairLength::Short)
    for (Side side : bothSides)
      s.canvas.chain(head.half(side), {{-0.08, 0.31, 1, 0.29}, {-0.15, end * 0.6, 1.13, 0.31}, {-0.08, end, 1, 0.09}},
                     s.hair(side), strands);
  if (length == HairLength::Bun) s.canvas.ball(head, {-0.5, 1.12, 0, 0.42}, s.hair(), plainLine);
}

void drawBeard(const Sitter& s)
{
  Material beard = cut(s.hair(), {unit({0.1, -1, 0}), 0.56});
  int surface = s.canvas.newSurface(0.1);
  s.canvas.ellipsoid(s.head, {0.123, -0.246, 0}, {0.92, 0.98, 0.9}, beard, surface);
  for (int i = -1; i <= 1; i++)
    s.canvas.capsule(s.head, {0.6, -0.95, i * 0.31, 0.31}, {0.55, -1.5 + 0.15 * std::abs(i), i * 0.23, 0.06}, s.hair(),
                     surface);
}

void drawHeadwear(const Sitter& s)
{
  const Person& p = s.person;
  const Frame& head = s.head;
  Material cloth = matte(p.clothes);
  switch (p.headwear) {
  case Headwear::None: break;
  case Headwear::Cap:
    s.canvas.ellipsoid(head, {-0.031, 0.154, 0}, {1.16, 1.14, 1.18}, cut(cloth, {{0, 1, 0}, 0.3}), 0.1);
    s.canvas.ellipsoid(head.moved(0.85, 0.52).pitched(-0.15), {0.62, 0.123, 0.82}, matte(p.trim), 0.1); // peak
    break;
  case Headwear::Band:
    return drawRing(s.canvas, head.at(0, 0.5), head.offset(1.1, 0), head.offset(0, 0, 1.12), 1.7, matte(p.trim), 0.1);
  case Headwear::Hood:
    cloth.cut = {unit({-0.8, 0.35, 0}), -0.28, 0.12, p.trim};
    return s.canvas.ellipsoid(head, {-0.154, 0.23, 0}, {1.1, 1.16, 1.2}, cloth, 0.1);
  }
}

// Two flat tones with a slanting border, and a frame.
Image backdrop(Ramp ramp)
{
  Image image(portraitSize, portraitSize);
  for (int y = 0; y < portraitSize; y++)
    for (int x = 0; x < portraitSize; x++) image.at(x, y) = colour(ramp, y + x / 3 < portraitSize / 2 ? Shadow : Deep);
  return image;
}

void drawBorder(Image& image, Ramp ramp)
{
  Colour border = colour(ramp, Outline);
  image.fill(0, 0, portraitSize, 1, border);
  image.fill(0, portraitSize - 1, portraitSize, 1, border);
  image.fill(0, 0, 1, portraitSize, border);
  image.fill(portraitSize - 1, 0, 1, portraitSize, border);
}

}

Image drawPortrait(Canvas& canvas, const Person& person, Features features)
{
  canvas.clear();
  canvas.setView(1, 0.06);
  canvas.setZoom(1);
  Sitter sitter{canvas, person, features};
  drawShoulders(sitter);
  drawFace(sitter);
  drawHair(sitter);
  if (person.beard) drawBeard(sitter);
  drawHeadwear(sitter);

  Image image = backdrop(person.backdrop);
  canvas.develop(image, portraitSize / 2, 40);
  drawBorder(image, person.backdrop);
  return image;
}

Image drawPortrait(Figure& fig, const Anatomy& creature, Expression mood, Features features)
{
  bool laughs = mood == Expression::Happy; // then the mouth closes now and then
  double jaw = features == Features::Speaking ? (laughs ? 0 : 0.7) : laughs ? 0.5 : 0;
  fig.setView(0.75, 0.1);
  fig.become(creature);
  fig.drawCloseUp(creature.plan == Plan::Ball ? 14 : 16.5, features == Features::Blinking ? Expression::Closed : mood,
                  jaw);
  Image image = backdrop(creature.colour.armour);
  fig.develop(image, 22 - int(fig.face.centre.x), 28 + int(fig.face.centre.y));
  drawBorder(image, creature.colour.main);
  return image;
}

}
