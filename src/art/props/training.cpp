#include "art/props/training.h"

#include "art/creature/design.h"
#include "art/creature/names.h"
#include "art/creature/sprite.h"
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"
#include "art/parts/lists.h"
#include "art/parts/plate.h"
#include "art/parts/room.h"

#include <cmath>

namespace art {
namespace {

// Chevrons that climb the wall.
void paintHall(Image& picture, int gym)
{
  Colour tones[] = {rgb(0x8c3c38), rgb(0x9c4a3c), rgb(0x7a3038)};
  if (gym) tones[0] = rgb(0x2c4a7c), tones[1] = rgb(0x36588c), tones[2] = rgb(0x243e6c);
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++) {
      int climb = (y + std::abs(x % 96 - 48) / 2) % trainingTile;
      picture.at(x, y) = tones[climb < 14 ? 1 : climb > 40 && climb < 46 ? 2 : 0];
    }
}

void paintLobby(Image& picture, int)
{
  constexpr int floor = 214;
  paintHall(picture, 1);
  for (int x = 0; x < picture.width; x += 58) { // lockers
    drawPlate(picture, {x + 3, 70, 52, floor - 70}, {rgb(0x101a38), rgb(0x5878a8), rgb(0x40608c), rgb(0x2c4468), 1});
    for (int slit = 0; slit < 4; slit++) picture.fill(x + 16, 82 + slit * 5, 26, 2, rgb(0x2c4468));
    picture.fill(x + 45, 140, 4, 10, rgb(0xc0d2de));
  }
  picture.fill(0, floor, picture.width, picture.height - floor, rgb(0x6c4a34));
  for (int y = floor; y < picture.height; y += 12) picture.fill(0, y, picture.width, 1, rgb(0x543828));
}

constexpr struct {
  Action action;
  int frame, frames;
} traineePoses[] = {{Action::Idle, 0, 8}, {Action::Jump, 0, 6}, {Action::Jump, 1, 6},
                    {Action::Jump, 3, 6}, {Action::Jump, 4, 6}, {Action::Attack1, 4, 8}};

// Five times an icon at most, but in pixels as fine as all others.
struct Trainee {
  Anatomy body;
  Cutout still;

  explicit Trainee(const Anatomy& whose) : body(whose)
  {
    constexpr int tallest = 5 * 24;
    for (body.height = 84;; body.height -= 4) {
      still = drawn(0);
      if (still.image.height <= tallest) return;
    }
  }
  Cutout drawn(int pose) const
  {
    constexpr int faceRadius = 15; // for which eyes and mouths are made
    Figure& figure = easel();
    figure.become(body);
    figure.draw({});
    figure.body.faceScale = std::max(1, int(std::lround(figure.face.radius / faceRadius)));
    return drawFrame(figure, traineePoses[pose].action, traineePoses[pose].frame, traineePoses[pose].frames);
  }
};

void paintBar(Image& picture, int)
{
  drawBuilt(easel(), picture, {0.3, 0.15}, 30, 16, [](Canvas& c) {
    drawBeam(c, {-24, 5, 0}, {24, 5, 0}, 0.9, glossy(Steel));
    for (double side : {-1., 1.}) {
      c.capsule({side * 18, 5, 0, 6}, {side * 20, 5, 0, 6}, glossy(Char), 0.3);
      c.capsule({side * 22, 5, 0, 4.4}, {side * 23.5, 5, 0, 4.4}, glossy(Red), 0.3);
    }
  });
}

void paintHit(Image& picture, int frame)
{
  int reach = 10 + frame * 7;
  for (int ray = 0; ray < 10; ray++) {
    double angle = ray * fullCircle / 10 + 0.2;
    for (double far = reach * 0.45; far < reach; far++) {
      int x = int(48 + std::cos(angle) * far), y = int(48 + std::sin(angle) * far), size = frame < 3 ? 4 : 2;
      picture.fill(x - size / 2, y - size / 2, size, size, colour(Gold, ray % 2 ? Highlight : Light));
    }
  }
  for (int y = -16; y <= 16 && frame < 2; y++)
    for (int x = -16; x <= 16; x++)
      if (x * x + y * y < 250) picture.set(48 + x, 48 + y, white);
}

// Swings less and less; the first frame hangs still.
constexpr int swings = 10, propZoom = 2, propWidth = 72 * propZoom, propHeight = 62 * propZoom;
double swingAt(int frame) { return 0.6 * std::sin(frame * fullCircle / 5) * (swings - frame) / swings; }

void buildProp(Canvas& c, TrainingProp prop, Ramp ramp, double swing)
{
  switch (prop) {
  case TrainingProp::Toy: // always comes back up
    c.setPosture(swing, {0, 4, 0}, {});
    c.ball({{0, 10, 0}, 10}, patterned(glossy(ramp), Bands, White), 0.8);
    c.ball({{1, 25, 0}, 7}, glossy(Cream), 0.8);
    for (Vec3 eye : {Vec3{-3.2, 26.5, 5.2}, Vec3{1.6, 26.5, 6.6}}) c.ball({eye, 0.9}, glossy(Char, -1), neverLine);
    c.ball({{-1.2, 24, 6.8}, 1.3}, glossy(Red), 0.3);
    drawSpike(c, {{0, 31, 0}, 2.4}, {0, 38, 0}, glossy(Gold));
    return;
  case TrainingProp::Bag:
    c.setPosture(swing, {0, 58, 0}, {});
    drawBeam(c, {0, 44, 0}, {0, 60, 0}, 0.7, glossy(Steel));
    c.capsule({0, 12, 0, 8}, {0, 36, 0, 8}, patterned(glossy(ramp), Bands, darkerNeighbour(ramp), 2), 0.8);
    for (double side : {-1., 1.}) drawBeam(c, {side * 5, 41, 0}, {0, 48, 0}, 0.5, glossy(Steel));
    return;
  case TrainingProp::Crystal:
    c.capsule({0, 2, 0, 7}, {0, 5, 0, 5}, glossy(Steel), 0.4);
    c.setPosture(swing * 0.5, {0, 5, 0}, {});
    drawCrystal(c, {0, 8, 0}, {0, 46, 0}, 8, ramp);
    drawCrystal(c, {-6, 8, 2}, {-12, 28, 2}, 4, ramp);
    drawCrystal(c, {6, 8, 2}, {11, 24, 2}, 4, ramp);
    return;
  case TrainingProp::Gong:
    for (double side : {-1., 1.}) drawBeam(c, {side * 19, 0, 0}, {side * 17, 50, 0}, 1.6, glossy(Red));
    drawBeam(c, {-22, 50, 0}, {22, 50, 0}, 1.8, glossy(Red));
    c.setPosture(swing * 0.7, {0, 50, 0}, {});
    c.ellipsoid({.origin = {0, 28, 0}}, {15, 15, 2.5}, glossy(ramp), 0.6);
    c.ellipsoid({.origin = {0, 28, 3}}, {5, 5, 2}, glossy(ramp), 0.2);
    return;
  }
}

}
}

const Sprite bg_Training =
    define<bg_Training>({.size = {538, 300 + trainingTile}, .frames = 2, .paint = art::paintHall});
const Sprite BG_Bulk_Training_Loby = define<BG_Bulk_Training_Loby>({.size = {538, 300}, .paint = art::paintLobby});
const Sprite spr_Barra_Peso = define<spr_Barra_Peso>({.size = {60, 20}, .origin = {30, 15}, .paint = art::paintBar});
const Sprite spr_Training_Hit =
    define<spr_Training_Hit>({.size = {96, 96}, .origin = {48, 48}, .frames = 6, .paint = art::paintHit});

const Sprite& traineePicture(const Species& species)
{
  using namespace art;
  std::string name = pictureName(species, "idle");
  return keptSprite("trainee " + name, [&] {
    constexpr int beside = 60, above = 40, below = 20; // what other poses may reach beyond the first
    PictureName read = readPictureName(name).value();
    Trainee trainee(design(read.species, read.guise));
    int width = trainee.still.image.width, height = trainee.still.image.height;
    double middle = beside + width / 2, half = std::min(width / 2, 40);
    return SpriteRow{.size = {width + 2 * beside, height + above + below},
                     .origin = {middle, double(above + height / 2)},
                     .frames = int(std::size(traineePoses)),
                     .body = {middle - half, double(above), middle + half, double(above + height)},
                     .paint = [trainee](Image& picture, int pose) {
                       Cutout drawn = trainee.drawn(pose);
                       picture.draw(drawn.image, beside + trainee.still.groundX - drawn.groundX,
                                    above + trainee.still.groundY - drawn.groundY);
                     }};
  });
}

const Sprite& trainingProp(TrainingProp prop, art::Ramp ramp)
{
  using namespace art;
  return keptSprite("training prop " + std::to_string(int(prop)) + " " + std::to_string(int(ramp)), [=] {
    auto paint = [=](Image& picture, int frame) {
      drawBuilt(
          easel(), picture, {0.35, 0.12}, propWidth / 2, propHeight - 3 * propZoom,
          [=](Canvas& c) { buildProp(c, prop, ramp, swingAt(frame)); }, propZoom);
    };
    return SpriteRow{.size = {propWidth, propHeight},
                     .origin = {propWidth / 2., propHeight - 2. * propZoom},
                     .frames = swings,
                     .body = {propWidth / 2. - 28, 20, propWidth / 2. + 28, propHeight - 2. * propZoom},
                     .paint = paint};
  });
}
