#include "battle/screen/looks.h"

#include "art/creatures.h"
#include "art/effects/heat.h"
#include "art/items/item.h"
#include "battle/screen/room.h"

#include "stage/painter.h"

#include <cmath>
#include <memory>
#include <numbers>

namespace battle {

namespace {

using namespace art;
constexpr double turn = 2 * std::numbers::pi;

void paintShot(Image& image, Ramp ramp, int frame)
{
  paintHeat(image, 24, 10, ramp, [&](double x, double y) {
    double head = 1.15 - std::hypot(x, y) / 8;
    double wave = std::sin(x * 0.5 + frame * turn / 4) * std::min(3., -x * 0.14);
    double tail = x < 0 ? 0.8 * (1 + x / 23) - std::fabs(y - wave) / (7 * (1 + x / 26)) : 0;
    return std::max(head, tail);
  });
}
void paintOrb(Image& image, Ramp ramp, int frame) // a ball that turns, lit from above
{
  paintHeat(image, 9, 9, ramp, [&](double x, double y) {
    double radius = std::hypot(x, y), lit = 1 - std::hypot(x + 2, y + 2.5) / 11;
    double band = std::sin(x * 0.5 + y * 0.9 + frame * turn / 4) > 0.55 ? 0.2 : 0;
    return radius > 8.2 ? 0 : radius > 7 ? 0.1 : lit * lit * 1.15 + band;
  });
}
void paintPuff(Image& image, Ramp ramp, int frame)
{
  double age = frame / 6.0, radius = 3.5 + 4 * std::sin(age * 2.6);
  paintHeat(image, 9, 9, ramp, [&](double x, double y) {
    double edge = radius * (0.85 + 0.3 * grain(int(std::atan2(y, x) * 3), frame));
    return (1 - std::hypot(x, y) / edge) * (1.3 - age);
  });
}
void paintStar(Image& image, Ramp ramp, int frame)
{
  constexpr double sizes[] = {12, 21, 19, 15, 9, 4};
  paintHeat(image, 30, 30, ramp, [&](double x, double y) {
    double heat = starHeat(x, y, sizes[frame], 9, frame * 0.35) * (frame < 3 ? 1.5 : 1.1);
    for (int i = 0; i < 9 && frame > 0; i++) { // sparks fly off
      double angle = i * turn / 9 + grain(i), far = 10 + frame * (3 + 2 * grain(i, 7));
      heat = std::max(heat,
                      starHeat(x - far * std::cos(angle), y - far * std::sin(angle), 3.6 - frame * 0.45, 4, 0.8) * 1.4);
    }
    return heat;
  });
}
void paintBlast(Image& image, Ramp ramp, int frame)
{
  double age = frame / 9.0, radius = 34 * std::min(1., 0.35 + age * 1.6),
         hole = age > 0.45 ? radius * (age - 0.45) * 1.9 : 0;
  paintHeat(image, 40, 40, ramp, [&](double x, double y) {
    double distance = std::hypot(x, y), angle = std::atan2(y, x);
    double edge = radius * (0.82 + 0.09 * std::sin(angle * 7 + frame) + 0.09 * std::sin(angle * 11 - frame * 1.7));
    if (distance < hole * (0.9 + 0.2 * grain(int(angle * 4), 3))) return 0.;
    return (1 - distance / edge) * (1.7 - age * 1.1) + (distance < edge ? 0.1 : 0);
  });
}
void paintEruption(Image& image, Ramp ramp, int frame)
{
  double age = frame / 7.0, height = 62 * std::sin(std::min(1., 0.25 + age) * turn / 3.2);
  paintHeat(image, 32, 68, ramp, [&](double x, double y) {
    double heat = 0;
    for (int i = 0; i < 5; i++) { // tongues, the middle one highest
      double foot = (i - 2) * 10, top = height * (1 - std::abs(i - 2) * 0.24) * (0.85 + 0.3 * grain(i, frame));
      double up = -y / std::max(top, 1.), lean = (i - 2) * up * 3 + 1.5 * std::sin(up * 6 + frame + i);
      if (up >= 0 && up < 1) heat = std::max(heat, (1 - up * 0.75) - std::fabs(x - foot - lean) / (9 * (1 - up * 0.8)));
    }
    return heat * (1.5 - age * 0.8);
  });
}
void paintBeam(Image& image, Ramp ramp, int frame)
{
  paintHeat(image, 8, 14, ramp, [&](double x, double y) {
    double half = 8 + 1.6 * std::sin(x * 0.22 - frame * turn / 4);
    double head = 1.3 - std::hypot(x, y) / 11, body = x > 0 ? 1.1 - std::fabs(y) / half : 0;
    return std::max(head, body);
  });
}
void paintSlash(Image& image, Ramp ramp, int frame)
{
  double from = -1.5 + frame * 0.45, to = from + 1.5 - frame * 0.12;
  paintHeat(image, 16, 26, ramp, [&](double x, double y) {
    double heat = 0;
    for (int claw = 0; claw < 3; claw++) {
      double radius = 15 + claw * 5, angle = std::atan2(y, x), along = (angle - from) / (to - from);
      if (along <= 0 || along >= 1) continue;
      double thick = 2.4 * std::sin(along * turn / 2);
      heat = std::max(heat, (1 - std::fabs(std::hypot(x, y) - radius) / std::max(thick, 0.1)) * 1.3);
    }
    return heat;
  });
}
void paintDust(Image& image, Ramp ramp, int frame)
{
  double radius = 2 + frame * 0.9;
  for (int i = 0; i < 3; i++)
    for (int y = -6; y <= 6; y++)
      for (int x = -6; x <= 6; x++)
        if (std::hypot(x, y) < radius * (1 - i * 0.15) && grain(x * 7 + i, y) > frame * 0.13)
          image.set(12 + x + (i - 1) * (2 + frame), 12 + y - frame / 2 + std::abs(i - 1),
                    colour(ramp, i == 1 ? Light : Base));
}
void paintSpark(Image& image, Ramp ramp, int frame)
{
  paintHeat(image, 6, 6, ramp,
            [&](double x, double y) { return starHeat(x, y, 5.5 - frame % 2 * 1.5, 4, 0.785 * (frame % 2)) * 1.6; });
}
void paintShield(Image& image, Ramp ramp, int frame)
{
  double radius = 20 + frame * 2;
  paintHeat(image, 10, 30, ramp, [&](double x, double y) {
    double distance = std::hypot(x + 14, y), angle = std::atan2(y, x + 14);
    return std::fabs(angle) > 1 ? 0 : 1.1 - frame * 0.16 - std::fabs(distance - radius) / (3.4 - frame * 0.4);
  });
}

struct ShapeRow {
  int width, height;
  double x, y; // its origin
  int frames;
  void (*paint)(Image&, Ramp, int frame);
};
constexpr ShapeRow shapes[] = {
    {34, 20, 24, 10, 4, paintShot}, {18, 18, 9, 9, 4, paintOrb},      {18, 18, 9, 9, 6, paintPuff},
    {60, 60, 30, 30, 6, paintStar}, {80, 80, 40, 40, 10, paintBlast}, {64, 70, 32, 68, 8, paintEruption},
    {220, 28, 8, 14, 4, paintBeam}, {48, 52, 16, 26, 5, paintSlash},  {24, 24, 12, 18, 6, paintDust},
    {12, 12, 6, 6, 4, paintSpark},  {40, 60, 10, 30, 5, paintShield}};
static_assert(std::size(shapes) == size_t(Shape::count));

struct Worn {
  Shape shape;
  double angle = 0, size = 1;
};
Worn shapeOf(const Attack& a)
{
  if (a.with.beam) return {Shape::Beam, a.angle};
  switch (a.strike) {
  case Strike::shot: return {Shape::Shot, a.speed() > 0.1 ? a.direction() : 0, a.isOfSpecial() ? 1.5 : 1};
  case Strike::stream: return {Shape::Puff, 0, a.isOfSpecial() ? 1.8 : 1.2};
  case Strike::bomb: return {Shape::Orb, 0, a.isOfSpecial() ? 1.4 : 1};
  case Strike::wave:
  case Strike::burst:
    return {a.y > floorLine - 20 ? Shape::Eruption : Shape::Blast, a.angle, a.strike == Strike::burst ? 1.25 : 1};
  case Strike::hit:
  case Strike::prop: break;
  }
  return {Shape::Spark};
}

}

Ramp rampOf(Element element)
{
  constexpr Ramp ramps[] = {Orange, Ice, Tan, Yellow, Purple, Steel, Gold, Blue, Teal, Green, Pink};
  return ramps[int(element)];
}

Ramp rampOf(const Attack& a)
{
  const Species* species = a.maker ? findSpecies(a.maker->id) : nullptr;
  return rampOf(species ? species->element : Element::Neutral);
}

const Sprite& shapeIn(Shape shape, Ramp ramp)
{
  static std::unique_ptr<const Sprite> known[int(Shape::count)][rampCount];
  std::unique_ptr<const Sprite>& sprite = known[int(shape)][ramp];
  if (sprite) return *sprite;
  const ShapeRow& row = shapes[int(shape)];
  sprite = std::make_unique<const Sprite>(
      "attack", SpriteRow{.size = {row.width, row.height},
                          .origin = {row.x, row.y},
                          .frames = row.frames,
                          .paint = [&row, ramp](Image& image, int frame) { row.paint(image, ramp, frame); }});
  return *sprite;
}

namespace {

// Pictures by the beginning of their name: one of the shapes above, or a thing in words. rampCount: the maker's colours.
struct NamedLook {
  std::string_view start;
  Shape shape = Shape::count;
  Ramp ramp = rampCount;
  std::string_view thing = {}; // as items are described; or a creature's picture
};
constexpr NamedLook namedLooks[] = {
    {"spr_FireBurst", Shape::Blast, Orange},
    {"spr_FireBarr", Shape::Puff, Orange},
    {"spr_WaterBarr", Shape::Puff, Blue},
    {"spr_SandBarr", Shape::Puff, Tan},
    {"spr_fire", Shape::Shot, Orange},
    {"spr_exp", Shape::Blast, Orange},
    {"spr_GroundShake", Shape::Eruption, Tan},
    {"spr_Shot_Burst", Shape::Star, Gold},
    {"spr_ball", Shape::Orb},
    {"spr_bullet", Shape::Shot},
    {"spr_power", Shape::Blast},
    {"spr_magic", Shape::Star},
    {"spr_spirit", Shape::Puff, Purple},
    {"spr_shock", Shape::Blast, Gold},
    {"spr_Ice", Shape::Shot, Ice},
    {"spr_Water", Shape::Shot, Blue},
    {"spr_Bubble", Shape::Orb, Cyan},
    {"spr_Wind", Shape::Slash, Teal},
    {"spr_Air", Shape::Slash, White},
    {"spr_Smoke", Shape::Puff, Grey},
    {"spr_Wiovshokis_Final", Shape::Blast, Purple},
    {"spr_Leaf", {}, {}, "leaf, green"},
    {"spr_Nut", {}, {}, "acorn, brown"},
    {"spr_Feather", {}, {}, "feather, white"},
    {"spr_Arrow", {}, {}, "spear, brown"},
    {"spr_shuriken", {}, {}, "star, silver"},
    {"spr_Rock", {}, {}, "rock, grey"},
    {"spr_Theasbul", {}, {}, "disc, silver"},
    {"obj_Stun", Shape::Spark, Gold},
    {"obj_sparks", Shape::Star, Lime},
    {"obj_Leader_fail", Shape::Puff, White},
    {"obj_Boss_OHK_Atk", Shape::Blast, Purple},
    {"obj_SuperSpirit", Shape::Puff, Ice},
    {"obj_Crimson_Mist", Shape::Puff, Crimson},
    {"obj_Player_Bird", {}, {}, "d12_walk"},
    {"obj_Alpha_Dragon", {}, {}, "d124_idle"},
    {"obj_Soxvurk_Apocalypse", Shape::Star, Gold},
    {"obj_TaezpireBanana", {}, {}, "banana, yellow"},
    {"obj_Taezpire_Microphone", {}, {}, "mace, silver"},
    {"obj_Lasvire_Paper", {}, {}, "paper, white"},
    {"obj_Hyshire_SP_Book", {}, {}, "notebook, red"},
    {"obj_DaevulFeather", {}, {}, "feather, black"},
    {"obj_QuinostCard", {}, {}, "card, red"},
    {"obj_PlatinumPoop", {}, {}, "spiral bun, silver"},
    {"obj_Pioquyrhux_Horse_Head", {}, {}, "horse, violet"},
    {"obj_Parallel_Portal", {}, {}, "ring, violet"},
    {"obj_Stavgorn_Claw", {}, {}, "horseshoe, purple"},
    {"obj_NeaxnobbBubble", {}, {}, "glass orb, clear"},
    {"obj_Love_Condition_FX", {}, {}, "heart, pink"},
    {"obj_Special_Naevwira", {}, {}, "warrior, grey"},
    {"obj_Shuvpobb", {}, {}, "pumpkin, orange"},
};

const NamedLook* findLook(std::string_view name)
{
  for (const NamedLook& look : namedLooks)
    if (name.starts_with(look.start)) return &look;
  return nullptr;
}

// Names of sprites and creatures' pictures, or a thing described in words; null when it is a shape.
const Sprite* pictureCalled(std::string_view look)
{
  if (const Sprite* known = Sprite::find(look)) return known;
  if (isCreaturePicture(look)) return &creaturePicture(look);
  return canDrawItem(look) ? &thing(look, 20) : nullptr;
}

}

bool isKnownLook(std::string_view name)
{
  return Sprite::find(name) || findLook(name) || isCreaturePicture(name) || canDrawItem(name);
}

void drawAttack(Painter& painter, const Attack& a)
{
  if (a.strike == Strike::hit) return; // the body is its picture
  if (a.with.beam && a.age == 0) return; // not aimed yet
  Worn worn = shapeOf(a);
  Ramp ramp = rampOf(a);
  if (std::string_view name = a.with.look ? a.with.look : a.name; !name.empty()) {
    const NamedLook* look = Sprite::find(name) ? nullptr : findLook(name);
    if (look && look->thing.empty()) {
      worn.shape = look->shape;
      if (look->ramp != rampCount) ramp = look->ramp;
    } else if (const Sprite* picture = pictureCalled(look ? look->thing : name)) {
      // What is made to fly looks to the right and turns with its way; other things tumble.
      bool flies = picture->name.starts_with("spr_");
      double way = a.speed() > 0.1 ? a.direction() : 0,
             side = flies && a.speed() > 0.1 ? (a.hspeed < 0 ? -1 : 1) : a.xscale;
      double turn = flies                                   ? (side < 0 ? way - 180 : way)
                    : a.strike == Strike::prop || a.age < 2 ? a.angle
                                                            : a.age * -18. * side;
      double left = picture->origin.x ? 0 : picture->size.width / 2.,
             top = picture->origin.y ? 0 : picture->size.height / 2.;
      double size = a.with.size * (a.isOfSpecial() && a.strike == Strike::shot ? 1.4 : 1);
      painter.sprite(*picture, a.age * 0.4, a.x - left * side, a.y - top, {side * size, size, turn, a.alpha});
      return;
    }
  }
  const Sprite& sprite = shapeIn(worn.shape, ramp);
  if (a.name == "obj_Stun") { // circles above the head
    for (double place : {0., 2.1, 4.2})
      painter.sprite(sprite, a.age * 0.3, a.x + std::cos(place + a.age * 0.2) * 12,
                     a.y - 4 + std::sin(place + a.age * 0.2) * 3);
    return;
  }
  // What ends by itself plays once; the rest goes round.
  bool playsOnce = !a.endless && (a.strike == Strike::wave || a.strike == Strike::burst || a.strike == Strike::stream);
  double frame = playsOnce && !a.with.beam ? std::min(a.age / double(a.life + 1), 0.99) * sprite.frames : a.frame;
  double size = worn.size * a.with.size;
  bool mirrored = worn.shape == Shape::Beam && a.maker && a.maker->facing < 0;
  painter.sprite(sprite, frame, a.x, a.y,
                 {mirrored ? -size : size, size, mirrored ? -worn.angle : worn.angle, a.alpha});
}

}
