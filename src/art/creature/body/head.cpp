#include "art/creature/body/head.h"

#include "art/paint/stamp.h"

#include <map>

namespace art {
namespace {

// K outline, k deep skin tone, W white, H glint, I iris. The far eye is narrower.
struct EyeStamp {
  std::string_view nearEye, farEye;
};
using EyeSizes = EyeStamp[5]; // for heads up to 4.3, 6.2, 9, 13 and more pixels of radius

constexpr EyeSizes openEyes[] = {
    // Cute
    {{"KW/KK", "K/K"},
     {"KKK/KHK/KKK/KIK", "KW/KK/KI"},
     {".KK./KKHK/KKKK/KIIK/.KK.", "KK./KHK/KKK/KIK/.K."},
     {".KKK./KKHHK/KKHHK/KKKKK/KIIIK/.KIK.", ".KK/KKHK/KKHK/KKKK/KIIK/.KK."},
     {".KKKK./KKHHKK/KKHHKK/KKKKKK/KIIIIK/KIIHIK/.KKKK.", ".KKK./KKHHK/KKHHK/KKKKK/KIIIK/KIHIK/.KKK."}},
    // Keen
    {{"KK/WI", "K/I"},
     {"KKK/WIK/WIK", "KK/WI/WI"},
     {"KKKK/WIHK/WIKK/.WW.", "KKK/WIK/WIK"},
     {".KKKK/KWIHK/WWIKK/WWIKK/.WWW.", "KKKK/WIHK/WIKK/.WW."},
     {".KKKKK./KKWIIHK/KWWIIHK/KWWIKKK/.WWIKIK/..WWWW.", ".KKKK./KWIIHK/KWIIHK/KWIKKK/.WIKIK/..WWW."}},
    // Fierce
    {{"K./WK", "K"},
     {"KK./WIK/.WI", "K./IK"},
     {"KK../KWKK/.WIK", "K../WKK/.WI"},
     {"KK.../KWKK./KWWIK/.WWIK", "KK../KWKK/.WIK"},
     {"KKK..../KKWKKK./.KWWIHK/.KWWIKK/..WWWWK", "KK..../KKWKK./.KWIHK/.KWIKK/..WWWK"}},
    // Glowing
    {{"KK/IH", "I"},
     {"KKK/KIH/KII", "KK/IH"},
     {"KKKK/KIHH/.KII", "KKK/KIH/.KI"},
     {"KKK../KIHHK/KIIHK/.KKIK", "KKK./KIHK/.KIK"},
     {"KKK..../KKIKKK./.KIHHIK/.KIIHIK/..KKIIK", "KK..../KIKKK./KIHHIK/.KIHIK/..KKIK"}},
    // Ringed
    {{"WK/WW", "W"},
     {"WWW/WKK/WWW", "WW/WK/WW"},
     {".WW./WWKK/WWKK/.WW.", ".W./WKK/WKK/.W."},
     {".WWW./WWWWW/WWKHW/WWKKW/.WWW.", ".WW./WWKK/WWKK/.WW."},
     {"..WWW../.WWWWW./WWWKKKW/WWWKHKW/WWWKKKW/.WWWWW./..WWW..", ".WWWW./WWWWWW/WWKKKW/WWKHKW/WWKKKW/.WWWW."}},
    // Wide
    {{"KW/KK", "K/K"},
     {"KKK/KHK/KKK/KIK", "KW/KK/KI"},
     {".KK./KKHK/KKKK/KIIK/.KK.", ".K./KHK/KKK/KIK/.K."},
     {".KKK./KKHHK/KKHHK/KKKKK/KKIIK/.KKK.", ".KK./KHHK/KHHK/KKKK/KIIK/.KK."},
     {"..KKK../.KKKHH./KKKKHHK/KKKKKKK/KHKKKKK/KKKIIIK/.KIIIK./..KKK..",
      "..KK../.KKHH./KKKHHK/KKKKKK/KKKKKK/KKIIIK/.KIIK./..KK.."}},
};
constexpr EyeSizes closedEye = {{"KK", "K"},
                                {"KKK", "KK"},
                                {"K..K/.KK.", "K.K/.K."},
                                {"K...K/.KKK.", "K..K/.KK."},
                                {"K....K/KK..KK/.KKKK.", "K...K/KK.KK/.KKK."}};
constexpr EyeSizes happyEye = {{"KK", "K"},
                               {".K./K.K", "K./.K"},
                               {".KK./K..K", ".K./K.K"},
                               {".KKK./K...K", ".KK./K..K"},
                               {".KKKK./KK..KK/K....K", ".KKK./KK.KK/K...K"}};
constexpr EyeSizes hurtEye = {{"K./.K", "K"},
                              {"K../.KK/K..", "K./.K/K."},
                              {"KK../..KK/KK..", "K../.KK/K.."},
                              {"KK.../..KK./....K/..KK./KK...", "KK../..KK/KK.."},
                              {"KK..../.KKK../...KKK/.KKK../KK....", "KK.../..KKK/KK..."}};

constexpr EyeSizes sadEye = {{".K/KK", "K/K"},
                             {"..K/KHK/KIK", "K./HK/IK"},
                             {"..KK/KKHK/KIIK/.KK.", "KK./KHK/KIK/.K."},
                             {"...KK/.KKHK/KKKHK/KKIIK/.KKK.", "KK../KHK./KHKK/KIIK/.KK."},
                             {"....KK/..KKHK/.KKHHK/KKKKKK/KKIIHK/.KIIK.", "KK.../KHKK./KHHKK/KKKKK/KIIHK/.KIK."}};

const EyeSizes& eyeFor(EyeStyle style, Expression expression)
{
  const EyeSizes& open = openEyes[int(style)];
  switch (expression) {
  case Expression::Calm: return open;
  case Expression::Closed: return closedEye;
  case Expression::Happy: return happyEye;
  case Expression::Hurt: return hurtEye;
  case Expression::Sad: return sadEye;
  case Expression::Angry: return style == EyeStyle::Glowing ? open : openEyes[int(EyeStyle::Fierce)];
  }
  return open;
}

// Where a face lies in the dark, two lights have to tell its mood.
std::string_view glowOf(Expression face, int size)
{
  constexpr std::string_view lit[] = {"I", "II", "IHI/.I.", "II.../IHHI./.IHHI/..II."},
                             shut[] = {"k", "kk", "kkk", "kkkkk"},
                             happy[] = {"I", "II", ".I./I.I", "..I../.IHI./II.II"},
                             sad[] = {"I", "II", ".I./IHI", "...II/.IHHI/IHHI./.II.."};
  if (putsEyesOut(face)) return shut[size];
  return (face == Expression::Happy ? happy : face == Expression::Sad ? sad : lit)[size];
}

Colour inkOf(const Figure& fig, char letter, Ramp skin)
{
  if (fig.body.head == BabyScreen && (letter == 'K' || letter == 'I')) return fig.body.colour.iris; // all is lit
  switch (letter) {
  case 'K': return colour(skin, Outline);
  case 'k': return colour(skin, Deep);
  case 'W': return rgb(0xf6f8ff);
  case 'I': return fig.body.colour.iris;
  case 'R': return colour(Throat, Light);
  case 'r': return colour(Throat, Base);
  case 'P': return colour(Pink, Base);
  default: return white; // H, a glint
  }
}

void drawFaceStamp(Figure& fig, std::string_view stamp, int left, int top, int only, Ramp skin)
{
  auto set = [&](int x, int y, char letter) { fig.pixel(left + x, top + y, inkOf(fig, letter, skin), only); };
  if (fig.body.faceScale > 1) forEachPixel(enlarged(stamp, fig.body.faceScale), set);
  else forEachPixel(stamp, set);
}

void drawEyeStamp(Figure& fig, std::string_view stamp, Vec3 centre, int only, Ramp skin)
{
  const auto [width, height] = sizeOf(stamp);
  Vec3 p = fig.project(centre);
  int left = floorOf(Canvas::groundX + p.x - width * fig.body.faceScale * 0.5 + 0.5);
  int top = floorOf(Canvas::groundY - p.y - height * fig.body.faceScale * 0.5 + 0.5);
  drawFaceStamp(fig, stamp, left, top, only, skin);
}

}

void drawMouth(Figure& fig, std::string_view stamp, Vec3 point, int only, Ramp skin, int anchorRow)
{
  Vec3 p = fig.project(point);
  int left = floorOf(Canvas::groundX + p.x) - sizeOf(stamp).width * fig.body.faceScale / 2;
  drawFaceStamp(fig, stamp, left, floorOf(Canvas::groundY - p.y) - anchorRow * fig.body.faceScale, only, skin);
}

void drawEye(Figure& fig, Vec3 point, Vec3 outward, double headPixels, int surface, Ramp skin, Side side)
{
  if (fig.seen(outward).z < 0.12) return;
  int size = headPixels < 4.3 ? 0 : headPixels < 6.2 ? 1 : headPixels < 9 ? 2 : headPixels < 13 ? 3 : 4;
  const EyeStamp& eye = eyeFor(fig.body.eyes, fig.pose.face)[size];
  drawEyeStamp(fig, side.isNear() ? eye.nearEye : eye.farEye, point, surface, skin);
}

void drawEyes(Figure& fig, const Frame& head, Vec3 radii, EyePlace place, int surface, Ramp skin)
{
  double headPixels = fig.pixels(head.scale * std::min({radii.x, radii.y * 1.1, radii.z})) * place.size;
  double forward = std::cos(place.aside) * std::cos(place.up), up = std::sin(place.up);
  double aside = std::sin(place.aside) * std::cos(place.up);
  for (Side side : bothSides) {
    Vec3 point = head.at(radii.x * forward, radii.y * up, radii.z * aside * side.z);
    Vec3 outward = unit(head.direction(forward / radii.x, up / radii.y, aside * side.z / radii.z));
    drawEye(fig, point, outward, headPixels, surface, skin, side);
  }
}

void drawFace(Figure& fig, const Frame& head, Vec3 radii, const Material& skin, EyePlace eyes)
{
  fig.ellipsoid(head, radii, skin, HeadSurface);
  drawEyes(fig, head, radii, eyes, HeadSurface, skin.ramp);
}

void drawGlowingEyes(Figure& fig, const Frame& head, Vec3 radii, EyePlace place)
{
  double headPixels = fig.pixels(head.scale * radii.x);
  int size = headPixels < 3.6 ? 0 : headPixels < 6.5 ? 1 : headPixels < 11 ? 2 : 3;
  double forward = std::cos(place.aside), aside = std::sin(place.aside);
  for (Side side : bothSides) {
    if (fig.seen(head.direction(forward, 0, aside * side.z)).z < 0.1) continue;
    Vec3 point = head.at(radii.x * forward, radii.y * std::sin(place.up), radii.z * aside * side.z);
    drawEyeStamp(fig, glowOf(fig.pose.face, size), point, 0, Char);
  }
}

// Faces that are missing here belong to the body.
static const std::map<Head, HeadDrawer*> drawers = {{BabyHead, drawBabyHead},
                                                    {BabyScreen, drawBabyScreen},
                                                    {RoundHead, drawRoundHead},
                                                    {Muzzle, drawMuzzleHead},
                                                    {LongJaw, drawLongJawHead},
                                                    {WolfHead, drawWolfHead},
                                                    {CatHead, drawCatHead},
                                                    {Beak, drawBeakHead},
                                                    {InsectHead, drawInsectHead},
                                                    {HumanHead, drawHumanHead},
                                                    {Helmet, drawHelmet},
                                                    {RobotHead, drawRobotHead},
                                                    {Skull, drawSkull},
                                                    {Hood, drawHood},
                                                    {FlowerHead, drawFlowerHead},
                                                    {FrogHead, drawFrogHead},
                                                    {BoarHead, drawBoarHead},
                                                    {ElephantHead, drawElephantHead},
                                                    {HorseHead, drawHorseHead},
                                                    {TurtleHead, drawTurtleHead},
                                                    {SharkHead, drawSharkHead},
                                                    {ApeHead, drawApeHead},
                                                    {PumpkinHead, drawPumpkinHead},
                                                    {FlytrapHead, drawFlytrapHead}};

void drawHead(Figure& fig, const Frame& head)
{
  fig.noteFace(head);
  fig.headTop = std::max(fig.headTop, fig.project(head.at(0, 0.95)).y);
  if (drawers.contains(fig.body.head)) drawers.at(fig.body.head)(fig, head);
  drawEars(fig, head);
  drawHorns(fig, head);
  drawMane(fig, head);
}

}
