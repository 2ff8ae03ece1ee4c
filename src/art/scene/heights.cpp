#include "art/scene/heights.h"

#include "art/base/dice.h"
#include "art/base/geometry.h"
#include "art/paint/details.h"
#include "art/scene/scenery.h"

namespace art {

namespace {

// How far the front edge lies below the middle.
int bulgeAt(Oval oval, int across)
{
  double share = (across + 0.5) / oval.halfWidth;
  return int(oval.halfHeight * std::sqrt(std::max(0., 1 - share * share)));
}

int toneOfRoundWall(double across)
{
  return across < -0.86   ? Shadow
         : across < -0.62 ? Base
         : across < -0.2  ? Light
         : across < 0.35  ? Base
         : across < 0.78  ? Shadow
                          : Deep;
}

void drawRim(Image& image, Oval top, int height, Ramp ramp, int shade)
{
  for (int across = -top.halfWidth; across < top.halfWidth; across++) {
    double share = (across + 0.5) / top.halfWidth;
    auto blockAt = [&](double at) { return floorOf(std::asin(std::clamp(at, -1., 1.)) * top.halfWidth / 22); };
    bool isJoint = blockAt(share) != blockAt(share + 1. / top.halfWidth);
    bool isEdge = across == -top.halfWidth || across == top.halfWidth - 1;
    int tone = std::max(int(Deep), toneOfRoundWall(share) + shade - isJoint), bottom = bulgeAt(top, across) + height;
    image.fill(top.x + across, top.y, 1, bottom, colour(ramp, isEdge ? Outline : Tone(tone)));
    image.set(top.x + across, top.y + bottom, colour(ramp, Outline));
  }
}

// Slabs lie in rings. Each pixel knows its slab; where that changes there is a joint.
struct Slab {
  int ring, number;
  bool operator==(const Slab&) const = default;
};
Slab slabAt(Oval top, int across, int down, int rings)
{
  double x = (across + 0.5) / top.halfWidth, y = (down + 0.5) / top.halfHeight;
  int ring = int(std::hypot(x, y) * rings);
  return {ring, ring ? floorOf((std::atan2(y, x) / fullCircle + 0.5) * ring * 8 + ring * 0.5) % (ring * 8) : 0};
}

Colour floorAt(Oval top, int across, int down, const Stonework& stone)
{
  auto isWithin = [&](double inset) {
    return std::hypot((across + 0.5) / (top.halfWidth - inset * 1.8), (down + 0.5) / (top.halfHeight - inset)) < 1;
  };
  if (!isWithin(0)) return 0;
  if (!isWithin(1)) return colour(stone.trim, down < 0 ? Outline : Highlight);
  if (!isWithin(4)) return colour(stone.trim, down < 0 ? Base : Light);
  if (!isWithin(5)) return colour(stone.trim, Deep);
  int rings = std::max(2, top.halfHeight / 11);
  Slab slab = slabAt(top, across, down, rings), below = slabAt(top, across, down + 1, rings);
  Slab beside = slabAt(top, across + 1, down, rings);
  Colour usual = colour(stone.floor, Base), dark = colour(stone.floor, Shadow), light = colour(stone.floor, Light);
  uint32_t luck = scramble(uint32_t(slab.ring * 97 + slab.number + top.y));
  int outer = std::max({slab.ring, below.ring, beside.ring});
  if (slab.ring != below.ring || slab.ring != beside.ring) return outer % 2 ? colour(stone.glow, Base) : dark;
  if (slab != below || slab != beside) return luck % 5 ? dark : colour(stone.glow, Shadow);
  if (slab != slabAt(top, across, down - 1, rings)) return light;
  return luck % 4 == 0 ? mix(usual, light, 0.45) : luck % 4 == 1 ? mix(usual, dark, 0.22) : usual;
}

}

void fillOval(Image& image, Oval oval, Colour colour)
{
  for (int across = -oval.halfWidth; across < oval.halfWidth; across++) {
    int half = bulgeAt(oval, across);
    image.fill(oval.x + across, oval.y - half, 1, 2 * half + 1, colour);
  }
}

void drawSkyBands(Image& image, int bottom, std::span<const uint32_t> colours)
{
  for (size_t band = 0; band < colours.size(); band++)
    for (int x = 0; x < image.width; x++) {
      int top = band ? int(bottom * band / colours.size() + ridge(x / 70., uint32_t(band)) * 12) : 0;
      image.fill(x, top, 1, band + 1 < colours.size() ? bottom : image.height, rgb(colours[band]));
    }
}

void drawStars(Image& image, int bottom, int count)
{
  Dice dice(65);
  for (int star = 0; star < count; star++) {
    int x = dice.below(image.width), y = dice.below(bottom);
    if (star % 7 == 0)
      image.fill(x - 1, y, 3, 1, colour(Violet, Base)), image.fill(x, y - 1, 1, 3, colour(Violet, Base));
    image.set(x, y, star % 3 ? colour(Violet, Light) : white);
  }
}

void drawRays(Image& image, Pixel from, int reach, Colour light, double strength)
{
  for (int y = std::max(0, from.y - reach); y < std::min(image.height, from.y + reach); y++)
    for (int x = std::max(0, from.x - reach); x < std::min(image.width, from.x + reach); x++) {
      int nearness = int(5 - 5 * std::hypot(x - from.x, y - from.y) / reach);
      if (nearness <= 0) continue;
      bool isRay = floorOf(std::atan2(y - from.y, x - from.x) / fullCircle * 28 + 0.3) & 1;
      image.at(x, y) = mix(image.at(x, y), light, strength * (nearness - !isRay) / 4);
    }
}

void drawCloudBank(Image& image, int top, int puff, Colour light, Colour usual)
{
  for (int sunk : {0, 2 + puff / 8}) { // the same puffs twice leave a bright edge
    Dice dice{uint32_t(top)};
    Colour tone = sunk ? usual : light;
    image.fill(0, top + puff + sunk, image.width, image.height, tone);
    for (int x = -dice.below(puff); x < image.width + puff; x += puff + dice.below(puff)) {
      int half = puff + dice.below(puff);
      fillOval(image, {x + sunk / 2, top + puff + sunk - dice.below(puff / 2), half, half * 5 / 9}, tone);
    }
  }
}

// The tower drinks from it until only its rim shines.
void drawKernel(Image& image, Pixel at, int radius, bool isFree)
{
  drawRays(image, at, radius * (isFree ? 15 : 8) / 2, colour(isFree ? Gold : Magenta, Highlight), isFree ? 0.55 : 0.3);
  fillOval(image, {at.x, at.y, radius + 4, radius + 4}, colour(Gold, Light));
  fillOval(image, {at.x, at.y, radius, radius}, colour(Gold, Highlight));
  if (isFree) fillOval(image, {at.x - 3, at.y - 3, radius - 8, radius - 8}, white);
  else fillOval(image, {at.x - 5, at.y + 2, radius - 1, radius - 1}, colour(Dark, Outline));
}

void drawCable(Image& image, Pixel from, Pixel to, int sag, int radius, Ramp ramp, Ramp pulses)
{
  int pieces = std::abs(to.x - from.x) + std::abs(to.y - from.y) + std::abs(sag);
  for (Tone tone : {Outline, Shadow, Base})
    for (int piece = 0; piece <= pieces; piece++) {
      double share = double(piece) / pieces;
      int x = from.x + int((to.x - from.x) * share), y = from.y + int((to.y - from.y + 4 * sag * (1 - share)) * share);
      int half = tone == Outline ? radius + 1 : tone == Shadow ? radius : radius / 2;
      bool glows = tone == Base && piece % 46 < 7;
      fillOval(image, {x, y - (tone == Base), half, half}, colour(glows ? pulses : ramp, glows ? Light : tone));
    }
}

void drawTerrace(Image& image, Oval top, const Stonework& stone, int tiersBelow)
{
  constexpr int thickness = 12;
  for (int tier = tiersBelow; tier > 0; tier--) {
    double share = 1 - 0.5 * tier * tier / (tiersBelow * (tiersBelow + 1.)) - 0.06 * tier;
    Oval lower{top.x, top.y + tier * thickness + int(top.halfHeight * (1 - share) * 0.7), int(top.halfWidth * share),
               int(top.halfHeight * share)};
    drawRim(image, lower, thickness, stone.wall, -1);
  }
  drawRim(image, top, thickness, stone.wall, 0);
  drawRim(image, top, 3, stone.trim, -1);
  for (int down = -top.halfHeight; down < top.halfHeight; down++)
    for (int across = -top.halfWidth; across < top.halfWidth; across++)
      if (Colour slab = floorAt(top, across, down, stone)) image.set(top.x + across, top.y + down, slab);
}

void drawStairs(Image& image, int x, int top, int bottom, int halfWidth, const Stonework& stone)
{
  constexpr Tone tread[] = {Light, Base, Base, Base, Light, Shadow, Shadow, Deep};
  constexpr Tone rail[] = {Outline, Light, Base, Base, Shadow, Outline};
  for (int y = top; y < bottom; y++) {
    int half = halfWidth + (y - top) / 8;
    image.fill(x - half, y, 2 * half, 1, colour(stone.floor, tread[(y - top) % 8]));
    for (int i = 0; i < 6; i++)
      for (int left : {x - half - 6, x + half}) {
        bool glows = (y - top) % 16 < 3 && rail[i] == Base;
        image.set(left + i, y, glows ? colour(stone.glow, Light) : colour(stone.trim, rail[i]));
      }
  }
}

void drawShaft(Image& image, Oval foot, int top, const Stonework& stone)
{
  constexpr int storey = 64, course = 8, bay = 30;
  for (int across = -foot.halfWidth; across < foot.halfWidth; across++) {
    double share = (across + 0.5) / foot.halfWidth;
    int round = int((std::asin(share) + pi) * foot.halfWidth), ground = foot.y + bulgeAt(foot, across);
    for (int up = 0; ground - up >= top; up++) {
      int inStorey = up % storey, fromWindow = std::abs(round % bay - bay / 2);
      int arch = 44 - fromWindow * fromWindow / 3, tone = toneOfRoundWall(share);
      Ramp ramp = stone.wall;
      if (inStorey >= storey - 7 || up < 4) ramp = stone.trim, tone -= inStorey == storey - 7 || up == 0;
      else if (fromWindow < 4 && inStorey > 16 && inStorey < arch && up > storey) {
        bool isLit = scramble(uint32_t(round / bay * 31 + up / storey)) % 3;
        ramp = stone.glow, tone = !isLit ? Outline : fromWindow < 2 ? Light : Base;
      } else tone -= 1 + (up % course == 0 || (round + up / course * 9) % 18 == 0);
      if (across == -foot.halfWidth || across == foot.halfWidth - 1) tone = Outline;
      image.set(foot.x + across, ground - up, colour(ramp, Tone(std::max(tone, int(Outline)))));
    }
  }
}

void buildColumn(Canvas& c, double x, double height)
{
  c.box({.origin = {x, 3, 0}}, {9, 3, 8}, matte(White, -1), 0.5);
  for (double flute : {-4.0, 0.0, 4.0})
    c.capsule({{x + flute, 6, 4 - std::abs(flute) / 2}, 2.8}, {{x + flute, height, 4 - std::abs(flute) / 2}, 2.6},
              matte(White), 0.3);
  c.box({.origin = {x, height + 2, 0}}, {9, 2.4, 8}, glossy(Gold), 0.5);
}

void buildLamp(Canvas& c, Ramp flame)
{
  buildColumn(c, 0, 34);
  drawCrystal(c, {0, 42, 0}, {0, 62, 0}, 5, flame);
}

void buildCrystals(Canvas& c)
{
  for (double lean : {-11.0, 10.0, 0.0})
    drawCrystal(c, {lean / 2, 0, lean ? 3. : 0}, {lean * 1.2, 32 - std::abs(lean) * 1.4, 0}, 4.5, lean ? Dark : Purple);
}

void buildFlowers(Canvas& c)
{
  for (int i = 0; i < 7; i++) {
    Vec3 at{i * 3.6 - 11, 4. + i * 5 % 4, i % 2 * 4.};
    c.ball({at, 4.6}, matte(Green), 1.2);
    c.ball({at + Vec3{0, 4.0 + i % 3, 3}, 2}, matte(i % 2 ? Pink : Yellow, 1), 0.4);
  }
}

void buildSpire(Canvas& c, double way, double height)
{
  c.box({.origin = {0, 4, 0}}, {10, 4, 8}, matte(Char), 0.5);
  c.chain({},
          {{{0, 8, 0}, 7}, {{-way * 5, height * 0.4, 0}, 6}, {{0, height * 0.75, 0}, 4}, {{way * 16, height, 0}, 0.8}},
          glossy(Char), 0.6);
  for (double share : {0.2, 0.4, 0.6}) c.ball({{-way * 3, height * share, 5.5}, 1.8}, glossy(Magenta, 1), neverLine);
}

}
