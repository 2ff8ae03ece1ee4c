// What is seen at home: the room through the day, what lies in it, and what the pet shows without words.
#include "art/creature/design.h"
#include "art/creature/sprite.h"
#include "art/easel.h"
#include "art/home/room.h"
#include "art/paint/details.h"
#include "art/parts/lists.h"
#include "art/parts/talk.h"
#include "art/signs/signs.h"
#include "art/things/things.h"
#include "data/pictures/home.h"
#include "data/pictures/masks.h"
#include "data/sounds/cries.h"

namespace art {
namespace {

enum class Light { Day, Dusk, Night };

constexpr int lampX = 252, lampY = 134; // on its shelf

Colour under(Colour light, Colour c) // what is left of a colour in it
{
  auto part = [&](int shift) { return (light >> shift & 255) * (c >> shift & 255) / 255 << shift; };
  return black | part(16) | part(8) | part(0);
}

// Outside, the sky decides; inside, a lamp warms its corner.
void fall(Image& room, Light light)
{
  if (light == Light::Day) return;
  bool night = light == Light::Night;
  constexpr Box window{97, 44, 116, 100};
  const Colour sky = rgb(night ? 0x101440 : 0xb84c3c);
  const Colour near = rgb(night ? 0xfff0c8 : 0xfff0d8), far = rgb(night ? 0x6c74b0 : 0xe8b4b8);
  for (int y = 0; y < room.height; y++)
    for (int x = 0; x < room.width; x++) {
      bool outside = x >= window.x && x < window.x + window.width && y >= window.y && y < window.y + window.height;
      double away = std::hypot((x - lampX) / 240.0, (y - lampY - 16) / 150.0);
      double band = std::min(1.0, std::floor(away * 7 + (x + y) % 2 * 0.4) / 7); // flat steps, woven where they meet
      Colour& pixel = room.at(x, y);
      pixel = outside ? mix(pixel, sky, night ? 0.7 : 0.35) : under(mix(near, far, band), pixel);
    }
}

void drawLamp(Image& room, bool isLit)
{
  constexpr Colour wood = rgb(0x5a3420), edge = rgb(0x7a3a20);
  room.fill(lampX - 1, lampY + 7, 3, 9, wood);
  room.fill(lampX - 4, lampY + 14, 9, 3, wood);
  room.fill(lampX - 12, lampY + 17, 25, 3, rgb(0xd8a468));
  room.fill(lampX - 12, lampY + 20, 25, 1, wood);
  for (int side : {-8, 6}) room.fill(lampX + side, lampY + 21, 3, 5, wood);
  for (int row = 0; row < 8; row++) {
    int half = 4 + row / 2;
    room.fill(lampX - half - 1, lampY + row, half * 2 + 3, 1, edge);
    room.fill(lampX - half, lampY + row, half * 2 + 1, 1, rgb(!isLit ? 0xe8b088 : row < 5 ? 0xffe9a0 : 0xffc860));
  }
}

void drawMoon(Image& room)
{
  for (auto [x, y] : {std::pair{118, 78}, {131, 62}, {144, 84}, {170, 57}, {196, 70}, {202, 90}, {178, 86}})
    room.set(x, y, rgb(0xfff6b0));
  for (int y = -7; y <= 7; y++)
    for (int x = -7; x <= 7; x++)
      if (x * x + y * y < 50 && (x + 4) * (x + 4) + (y + 2) * (y + 2) >= 40) room.set(186 + x, 72 + y, rgb(0xfff6b0));
}

template <Light light> void paintHome(Image& picture, int)
{
  Figure& figure = easel();
  Anatomy body = design(*findSpecies(2));
  body.height = 24;
  figure.become(body);
  Image room(538, 300);
  Cutout pet = drawFrame(figure, Action::Idle, 1, 8);
  drawHome(easel(), room, pet);
  fall(room, light);
  if (light == Light::Night) drawMoon(room);
  drawLamp(room, light != Light::Day);
  picture.draw(room, 0, 0);
}

// Rolls through its frames; the light stays above.
void paintBall(Image& picture, int frame)
{
  drawBuilt(easel(), picture, {0.35, 0.15}, 10, 17, [&](Canvas& c) {
    c.setPosture(frame * fullCircle / ballTurns, {0, 7.2, 0}, {});
    c.ellipsoid(Frame{.origin = {0, 7.2, 0}}.pitched(0.6), {7.2, 7.2, 7.2}, patterned(glossy(Red), Bands, White), 0.8);
  });
}

// It steams a little, and flies have found it.
void paintDropping(Image& picture, int frame)
{
  drawBuilt(easel(), picture, {0.35, 0.15}, 13, 23, [&](Canvas& c) {
    double y = 2.2, sway = std::sin(frame * fullCircle / 5);
    for (double width : {7.4, 5.4, 3.2}) {
      c.ellipsoid({.origin = {sway * y * 0.06, y, 0}}, {width, 2.7, width * 0.8}, glossy(Brown), 0.4);
      y += 3.6;
    }
    c.capsule({0.3, 11, 0, 1.2}, {1.8 + sway, 14, 0, 0.4}, glossy(Brown), 0.4);
  });
  for (int fly = 0; fly < 2; fly++) {
    double turn = (frame + fly * 2.5) * fullCircle / 5;
    picture.set(int(13 + std::cos(turn) * 10), int(6 + std::sin(turn * 2) * 3), rgb(0x24120e));
  }
}

void paintBroom(Image& picture, int frame)
{
  drawBuilt(
      easel(), picture, {0.35, 0.15}, 18, 27,
      [&](Canvas& c) {
        c.setPosture(0.5 * std::sin(frame * fullCircle / 8), {2, 14, 0}, {});
        c.capsule({0.6, 5.6, 0, 0.8}, {5.8, 14, 0, 0.8}, glossy(Brown), 0.3);
        int straw = c.newSurface(0.3);
        for (double x : {-5.4, -3.0, -0.6, 1.6}) c.capsule({0.6, 5.6, 0, 1.6}, {x, 0.8, 0, 1.3}, glossy(Gold), straw);
        c.capsule({-1, 6.4, 1, 0.9}, {2.2, 4.6, 1, 0.9}, glossy(Red), 0.3);
      },
      1.3);
}

struct Balloon {
  std::string_view picture;
  Thought thought;
};
constexpr Thought want = Thought::Want, mood = Thought::Mood;
constexpr Balloon balloons[] = {{"meat", want},     {"pill", want},  {"bandage", want}, {"toilet", want},
                                {"mess", want},     {"cross", mood}, {"note", mood},    {"alarm", mood},
                                {"heart", mood},    {"anger", mood}, {"dots", mood},    {"toy ball", want},
                                {"toy ball", want}, {"apple", want}, {"tears", mood}};

void paintInBalloon(Image& picture, const Balloon& balloon, int lift = 0)
{
  Image thing = trimmed(drawIcon(easel(), iconCalled(balloon.picture), 26));
  Image lifted(thing.width, thing.height + 2 * lift);
  lifted.draw(thing, 0, 0);
  drawBalloon(picture, 18, 38, lifted, balloon.thought);
}

void paintBalloon(Image& picture, int frame) { paintInBalloon(picture, balloons[frame]); }

void paintBouncingBall(Image& picture, int frame)
{
  paintInBalloon(picture, balloons[11], int(3.5 * std::sin((frame + 0.5) * pi / 6)));
}

void paintMoodPuff(Image& picture, int)
{
  drawBuilt(easel(), picture, {0, 0}, 14, 22, [](Canvas& c) {
    int cloud = c.newSurface(0.4);
    for (Vec3 place : {Vec3{-6, 6, 0}, {0, 9, 0}, {6, 7, 0}, {0, 5, 1}}) c.ball({place, 5}, matte(Char), cloud);
  });
  drawSign(picture, 10, 9, "cross", rgb(0xf4703a), rgb(0x24120e));
}

void paintStars(Image& picture, int frame)
{
  constexpr int count = 3;
  for (int i = 0; i < count; i++) {
    double turn = (frame / 9.0 + i) * fullCircle / count, depth = std::sin(turn);
    int x = int(20 + std::cos(turn) * 15), y = int(9 + depth * 4);
    Colour face = rgb(depth > -0.3 ? 0xffd95a : 0xb87a1a);
    for (int arm = -2; arm <= 2; arm++) {
      picture.set(x + arm, y, face);
      picture.set(x, y + arm, face);
    }
    for (auto [right, down] : {std::pair{-1, -1}, {1, -1}, {-1, 1}, {1, 1}}) picture.set(x + right, y + down, face);
    picture.set(x, y, white);
  }
}

// Opens from the floor, stands, and thins out.
void paintBirthLight(Image& picture, int frame)
{
  constexpr int frames = 14, middle = 60, floor = 196;
  double open = std::min(1.0, (frame + 1) / 4.0), fade = std::min(1.0, (frames - frame) / 5.0);
  for (int y = 0; y < floor; y++)
    for (int x = 0; x < picture.width; x++) {
      double half = (22 + (floor - y) * 0.16) * open, away = std::abs(x - middle) / half;
      if (away >= 1) continue;
      int steps = int((1 - away) * 4) + 1; // flat bands, brightest in the middle
      double rays = std::sin(std::atan2(x - middle, floor + 60.0 - y) * 70 + frame * 0.9) > 0.4 ? 1.25 : 1;
      int alpha = int(std::min(1.0, steps * 0.25 * rays) * fade * 245 * std::min(1.0, y / 60.0 + 0.1));
      picture.set(x, y, (Colour(alpha) << 24) | (steps > 2 ? 0xfffcec : 0xfff0a0));
    }
  for (int i = 0; i < 12; i++) { // sparks rise in it
    int x = middle + int(std::sin(i * 2.4) * 24 * open), y = floor - (i * 37 + frame * 11) % (floor - 20);
    picture.set(x, y, white);
    for (auto [right, down] : {std::pair{-1, 0}, {1, 0}, {0, -1}, {0, 1}}) picture.set(x + right, y + down, paleGold);
  }
}

constexpr std::pair<std::string_view, Colour> feelings[] = {{"heart", rgb(0xf878a8)}, {"star", rgb(0xffd95a)},
                                                            {"sleep", rgb(0xc8ecff)}, {"plus", rgb(0x8ade62)},
                                                            {"spike", white},         {"cross", rgb(0xf4703a)}};
void paintFeeling(Image& picture, int frame)
{
  auto [sign, colour] = feelings[frame];
  drawOutlinedSign(picture, 1, 1, sign, colour, rgb(0x2a1830));
}

void paintCrumb(Image& picture, int frame)
{
  constexpr Colour colours[] = {rgb(0xecb22a), rgb(0xa06a40), rgb(0xfcf0d0), rgb(0xd8c4a8)};
  picture.fill(0, 0, 3, 3, rgb(0x3a1c10));
  picture.fill(0, 0, 2, 2, colours[frame]);
}

}

void paintHomeByDay(Image& picture) { paintHome<Light::Day>(picture, 0); }

}

const Sprite bg_Home = define<bg_Home>({.size = {538, 300}, .paint = art::paintHome<art::Light::Day>});
const Sprite bg_Home_Dusk = define<bg_Home_Dusk>({.size = {538, 300}, .paint = art::paintHome<art::Light::Dusk>});
const Sprite bg_Home_Night = define<bg_Home_Night>({.size = {538, 300}, .paint = art::paintHome<art::Light::Night>});
const Sprite spr_First_Furniture = define<spr_First_Furniture>(
    {.size = {538, 300}, .paint = [](Image& picture, int) { art::drawHomeFurniture(art::easel(), picture); }});

const Sprite spr_Ball = define<spr_Ball>(
    {.size = {20, 20}, .origin = {10, 10}, .frames = ballTurns, .body = {3, 3, 17, 17}, .paint = art::paintBall});
const Sprite spr_Coco = define<spr_Coco>(
    {.size = {26, 25}, .origin = {13, 23}, .frames = 5, .body = {4, 8, 22, 23}, .paint = art::paintDropping});
const Sprite spr_Vassoura =
    define<spr_Vassoura>({.size = {36, 29}, .origin = {18, 27}, .frames = 8, .paint = art::paintBroom});

const Sprite spr_Balloon =
    define<spr_Balloon>({.size = {36, 39}, .origin = {18, 39}, .frames = 15, .paint = art::paintBalloon});
const Sprite spr_Balloon_Bored =
    define<spr_Balloon_Bored>({.size = {36, 39}, .origin = {18, 39}, .frames = 6, .paint = art::paintBouncingBall});
const Sprite spr_Bad_Mood = define<spr_Bad_Mood>({.size = {28, 24}, .origin = {14, 12}, .paint = art::paintMoodPuff});
const Sprite spr_KOd = define<spr_KOd>({.size = {41, 19}, .origin = {20, 12}, .frames = 9, .paint = art::paintStars});
const Sprite spr_Birth_Light = define<spr_Birth_Light>(
    {.size = {120, 200}, .origin = {60, 196}, .frames = 14, .body = {40, 100, 80, 196}, .paint = art::paintBirthLight});
const Sprite spr_Feeling =
    define<spr_Feeling>({.size = {12, 12}, .origin = {6, 6}, .frames = 6, .paint = art::paintFeeling});
const Sprite spr_Thing = define<spr_Thing>({.size = {20, 20}, .origin = {10, 10}});
const Sprite spr_Fallen = define<spr_Fallen>({.size = {88, 82}, .origin = {42, 52}});
const Sprite spr_Crumb = define<spr_Crumb>({.size = {3, 3}, .origin = {1, 1}, .frames = 4, .paint = art::paintCrumb});

const Sprite spr_Floor = define<spr_Floor>({.size = {1, 100}}), spr_Wall = define<spr_Wall>({.size = {16, 1}});
const Sprite spr_Area = define<spr_Area>({.size = {1, 1}});
