// The rebel angel between his two pillars, on a rock in the pit where all that is deleted falls.
#include "data/pictures/chained_angel.h"

#include "art/creature/body/head.h"
#include "art/creature/design.h"
#include "art/creature/names.h"
#include "art/dungeon/tile_set.h"
#include "art/easel.h"

namespace {

using namespace art;
using namespace art::prison;

constexpr double ways[] = {-1, 1};
constexpr int pillarAside = 112, ringHeight = 104; // where the chains are made fast

// ---- the angel ------------------------------------------------------------------------------------------------------

struct Mood {
  Expression face;
  double nod, jaw; // of the head
  double rise; // of the chest, in pixels
  double wings; // raised, in radians
  double slack; // of the chains
};
constexpr Mood moods[] = {{Expression::Closed, -0.42, 0, -4, -0.42, 5},
                          {Expression::Calm, 0.02, 0, 0, -0.12, 8},
                          {Expression::Angry, 0.1, 0.6, 4, 0.3, 0},
                          {Expression::Happy, 0.3, 0.6, 2, 0.08, 10}};

// Every other link is seen from its edge.
void drawChain(Canvas& c, Vec3 from, Vec3 to, double slack)
{
  const Material iron = glossy(Steel);
  auto at = [&](double share) { return mix(from, to, share) - Vec3{0, slack * 4 * share * (1 - share), 0}; };
  int links = int(length(to - from) / 6);
  for (int i = 0; i < links; i++) {
    Vec3 begin = at((i - 0.2) / links), end = at((i + 1.2) / links), along = (end - begin) * 0.5;
    if (i % 2) c.capsule({begin + Vec3{0, 0, 2}, 1.1}, {end + Vec3{0, 0, 2}, 1.1}, iron, alwaysLine);
    else drawRing(c, begin + along, along, unit(cross(along, {0, 0, 1})) * 2.6, 1, iron, alwaysLine, 10);
  }
}

// Feathers hang from a bent bone. Some have fallen out.
void drawWing(Canvas& c, Vec3 root, double way, double angle, double span, Dice& dice)
{
  auto towards = [way](double turn) { return Vec3{way * std::cos(turn), std::sin(turn), 0}; };
  Vec3 wrist = root + towards(angle + 0.35) * (span * 0.55), tip = wrist + towards(angle - 0.15) * (span * 0.4);
  constexpr int feathers = 11;
  for (int i = feathers; i > 0; i--) {
    double share = double(i) / feathers, size = span * mix(0.3, 0.5, share) * dice.between(0.8, 1.1);
    if (i < feathers && dice.chance(1)) continue;
    Vec3 quill = share < 0.5 ? mix(root, wrist, share * 2) : mix(wrist, tip, share * 2 - 1);
    Vec3 along = towards(angle - mix(1.7, 0.3, share * share)) * size;
    drawFeather(c, quill + Vec3{0, 0, -2 - share * 3}, along, unit(cross(along, {0, 0, way})) * 4.4, matte(Char),
                matte(Violet), alwaysLine);
  }
  int bone = c.newSurface(limbLine);
  c.capsule({root, 3.4}, {wrist, 3}, matte(Char, 1), bone);
  c.capsule({wrist, 3}, {tip, 1.4}, matte(Char, 1), bone);
}

void drawRobe(Canvas& c, Vec3 waist)
{
  constexpr int folds = 7;
  for (int i = -folds / 2; i <= folds / 2; i++) {
    double depth = 7 - std::abs(i) * 1.6 - (i % 2 ? 2 : 0);
    c.capsule({waist + Vec3{i * 1.9, 0, depth * 0.6}, 2.8}, {{i * 5.6, i % 2 ? 6.0 : 2.5, depth * 1.6}, 4.4},
              matte(White, i % 2 ? -2 : -1), limbLine);
  }
  drawRing(c, waist + Vec3{0, 1, 0}, {8.6, 0, 0}, {0, 0, 7}, 1.7, glossy(Gold, -1), alwaysLine);
  drawLeaf(c, waist + Vec3{0, 2, 10}, {0, 8, 18}, {1, 0, 0}, 4.5, matte(Purple));
}

void paintAngel(Image& picture, int frame)
{
  const Mood& mood = moods[frame];
  Figure& fig = easel();
  fig.become(design(*findTownsperson(683)));
  fig.setView(0, 0.12);
  fig.setZoom(1);
  fig.clear(firstFreeSurface);
  fig.pose = {.jaw = mood.jaw, .face = mood.face};

  const Vec3 waist{0, 38, 0}, chest{0, 54 + mood.rise, 0};
  Dice dice(683);
  for (double way : ways) {
    drawWing(fig, chest + Vec3{way * 5, 6, -30}, way, 0.85 + mood.wings, 62, dice);
    drawWing(fig, chest + Vec3{way * 6, 0, -20}, way, 0.2 + mood.wings, 72, dice);
    drawWing(fig, chest + Vec3{way * 6, -8, -12}, way, -0.3 + mood.wings / 2, 52, dice);

    Vec3 shoulder = chest + Vec3{way * 11, 5, 0}, wrist{way * 37, 74 - mood.slack / 2 + mood.rise / 2, 4};
    Vec3 elbow = mix(shoulder, wrist, 0.5) - Vec3{0, 1 + mood.slack / 2, 0}, along = unit(wrist - elbow);
    int arm = fig.newSurface(limbLine);
    fig.capsule({shoulder, 3.6}, {elbow, 2.9}, fig.belly(), arm);
    fig.capsule({elbow, 2.9}, {wrist, 2.3}, fig.belly(), arm);
    fig.ball({wrist + along * 4 + Vec3{0, 1, 3}, 3.2}, fig.belly(), limbLine);
    fig.capsule({wrist - along * 3, 4}, {wrist - along, 4}, glossy(Steel, -1), alwaysLine);
    drawChain(fig, wrist - Vec3{0, 0, 4}, {way * (pillarAside - 11), ringHeight, 0}, mood.slack);
    fig.ellipsoid({.origin = shoulder + Vec3{0, 1.5, 1}}, {6, 4.4, 5.5}, glossy(Dark, 1), alwaysLine);
    drawSpike(fig, {.origin = shoulder}, {way * 2, 4, 1, 2}, {way * 7, 12, 1}, glossy(Gold, -1));
  }
  fig.capsule({waist, 6.6}, {chest, 9.4}, glossy(Dark, 1), BodySurface);
  drawRobe(fig, waist);
  for (double way : ways) drawChain(fig, chest + Vec3{way * 9, 6, 9}, waist + Vec3{way * -8, 4, 9}, 0);
  fig.ball({chest + Vec3{0, -5, 13}, 3.6}, glossy(Magenta, 1), alwaysLine); // the lock

  art::Frame head{.origin = chest + Vec3{0, 18 + mood.nod * 5, 5}, .scale = 9};
  drawHead(fig, head.turnedToViewer(1.35).pitched(mood.nod));
  fig.develop(picture, Canvas::groundX, Canvas::groundY);
}

// ---- the rock -------------------------------------------------------------------------------------------------------

const Stuff paving{Grain::Slabs, rgb(0x5e5080), rgb(0x4c4070), rgb(0x40355e), rgb(0x281e42)};
const Stuff cliff{Grain::Pillars, rgb(0x3c2e5c), rgb(0x2e224a), rgb(0x241a3c), rgb(0x140c26)};

// Below 1 within an oval.
double fromMiddle(int x, int y, int middleY, double halfWidth, double halfHeight)
{
  return std::hypot((x - angelX) / halfWidth, (y - middleY) / halfHeight);
}

bool isStair(int x, int y) { return std::abs(x - angelX) < 46 && y > angelY + 84 && y < landingY - 60; }

bool isPaved(int x, int y)
{
  double edge = 0.94 + 0.12 * swell(x * 4, y * 6);
  return isStair(x, y) || fromMiddle(x, y, angelY + 18, 196, 76) < edge || fromMiddle(x, y, landingY, 190, 68) < edge;
}

// The rings that hold him, with signs between them.
bool isSeal(int x, int y)
{
  double away = fromMiddle(x, y, angelY, 88, 30), round = std::atan2((y - angelY) / 30.0, (x - angelX) / 88.0);
  if (away < 0.7 || away > 1.02) return false;
  if (away < 0.73 || away > 0.99) return true;
  double along = (round + pi) * 24 / fullCircle;
  return away > 0.79 && away < 0.93 && along - int(along) < 0.6 &&
         scramble(uint32_t(int(along * 5) * 3 + int((away - 0.79) * 21))) % 3;
}

void paintRock(Image& picture)
{
  for (int x = 0; x < width; x++) {
    int belowEdge = height, hangs = 26 + int(scramble(uint32_t(x / 9)) % 26) + (200 - std::abs(x - angelX)) / 9;
    for (int y = 0; y < height; y++) {
      belowEdge = isPaved(x, y) ? 0 : belowEdge + 1;
      if (belowEdge > 0) {
        if (belowEdge < hangs - std::abs(x % 9 - 4) * 2)
          picture.at(x, y) = mix(colourOf(cliff, x, y), cliff.joint, belowEdge / 12 * 0.16);
        continue;
      }
      Colour& pixel = picture.at(x, y);
      if (!isPaved(x - 2, y) || !isPaved(x + 2, y) || !isPaved(x, y + 2) || !isPaved(x, y - 1)) pixel = rgb(0x8470ac);
      else if (isStair(x, y)) pixel = y % 8 < 1 ? paving.light : y % 8 < 5 ? paving.usual : paving.joint;
      else if (isSeal(x, y)) pixel = colour(Magenta, Light);
      else {
        int glow = int(std::max(0.0, 1.7 - fromMiddle(x, y, angelY, 88, 30)) * 3);
        pixel = mix(colourOf(paving, x, y), colour(Magenta, Base), std::min(glow, 2) * 0.11);
      }
    }
  }
}

void drawPillar(Canvas& c, double inwards)
{
  c.box({.origin = {0, 5, 0}}, {17, 5, 12}, matte(Dark), 0.8);
  c.box({.origin = {0, 13, 0}}, {13, 3, 10}, matte(Dark, 1), 0.8);
  c.box({.origin = {0, 68, 0}}, {10, 54, 8}, matte(Dark, 1), 0.8);
  c.box({.origin = {0, 124, 0}}, {14, 3, 10}, matte(Dark, 1), 0.8);
  c.box({.origin = {0, ringHeight, 0}}, {11.5, 4, 9}, glossy(Steel, -1), 0.6);
  c.ball({{inwards * 11, ringHeight, 4}, 4}, glossy(Steel), 0.6);
  drawCrystal(c, {0, 126, 0}, {0, 146, 0}, 6, Violet);
  Dice dice(inwards > 0 ? 1 : 2);
  int signs = c.newSurface(neverLine);
  for (int row = 0; row < 14; row++)
    for (double across : {-3.5, 0.0, 3.5})
      if (dice.below(2)) c.box({.origin = {across, 24.0 + row * 5, 8.2}}, {1.2, 1.6, 0.3}, glossy(Magenta, 1), signs);
}

void paintPrison(Image& picture, int)
{
  paintRock(picture);
  Figure& c = easel();
  for (double way : ways)
    drawBuilt(c, picture, {0, 0.12}, angelX + int(way * pillarAside), angelY, [&](Canvas&) { drawPillar(c, -way); });
  constexpr struct {
    char letter;
    int x, y;
  } rubble[] = {{'1', 134, 222}, {'1', 468, 214}, {'K', 176, 256}, {'1', 140, 412},
                {'1', 462, 408}, {'K', 410, 388}, {'1', 444, 456}};
  for (auto [letter, x, y] : rubble) drawProp(c, picture, propOf(letter), x, y, uint32_t(x));
}

// Banks of it, with crumbs of what was deleted.
void paintMist(Image& picture, int)
{
  constexpr Colour tones[] = {rgb(0x0a0616), rgb(0x120a22), rgb(0x1c1032), rgb(0x2a1644)};
  auto bank = [](int x, int y) { return swell(x * 2, y * 6) * 0.7 + swell(x * 5 + 900, y * 12) * 0.3; };
  for (int y = 0; y < height; y++)
    for (int x = 0; x < width; x++)
      picture.at(x, y) = tones[std::clamp(int(mix(bank(x + width, y), bank(x, y), double(x) / width) * 7) - 2, 0, 3)];
  Dice dice(20);
  for (int i = 0; i < 90; i++) {
    int size = 1 + dice.below(3);
    picture.fill(dice.below(width), dice.below(height), size, size, colour(dice.pick({Violet, Purple, Navy}), Shadow));
  }
}

void paintFlame(Image& picture, int frame)
{
  drawBuilt(easel(), picture, {0, 0.4}, 20, 52, [&](Canvas& c) { drawLampPost(c, LampKind::Brazier, Violet, frame); });
}

}

const Sprite d683_Locked = define<d683_Locked>({.size = {Canvas::width, Canvas::height},
                                                .origin = {Canvas::groundX, Canvas::groundY},
                                                .frames = int(std::size(moods)),
                                                .body = {80, Canvas::groundY - 90, 144, Canvas::groundY},
                                                .paint = paintAngel});
const Sprite bg_Holgek_Chamber = define<bg_Holgek_Chamber>({.size = {width, height}, .paint = paintPrison});
const Sprite bg_Holgek_Mist = define<bg_Holgek_Mist>({.size = {width, height}, .paint = paintMist});
const Sprite spr_Cold_Flame =
    define<spr_Cold_Flame>({.size = {40, 60}, .origin = {20, 52}, .frames = 4, .paint = paintFlame});
