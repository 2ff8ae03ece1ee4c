#include "battle/screen/looks.h"

#include "art/creatures.h"
#include "art/effects/flying.h"
#include "art/effects/heat.h"
#include "art/items/item.h"
#include "battle/behaviours/tricks.h"
#include "battle/screen/room.h"
#include "frame/motion.h"
#include "stage/painter.h"

#include <cmath>
#include <memory>
#include <numbers>

namespace battle {

namespace {

using namespace art;
using namespace art::elements;
constexpr double turn = 2 * std::numbers::pi;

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
constexpr ShapeRow shapes[] = {{18, 18, 9, 9, 4, paintOrb},     {18, 18, 9, 9, 6, paintPuff},
                               {60, 60, 30, 30, 6, paintStar},  {80, 80, 40, 40, 10, paintBlast},
                               {48, 52, 16, 26, 5, paintSlash}, {24, 24, 12, 18, 6, paintDust},
                               {12, 12, 6, 6, 4, paintSpark},   {40, 60, 10, 30, 5, paintShield}};
static_assert(std::size(shapes) == size_t(Shape::count));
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
    {"obj_HealBall", Shape::Orb, Lime},
    {"obj_Stun", Shape::Spark, Gold},
    {"obj_sparks", Shape::Star, Lime},
    {"obj_Leader_fail", Shape::Dust, White},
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

// Breath that is not of its maker's element.
constexpr std::pair<std::string_view, Element> breaths[] = {
    {"spr_FireBarr", Element::Fire}, {"spr_WaterBarr", Element::Water}, {"spr_SandBarr", Element::Earth}};

std::optional<Element> breathCalled(std::string_view look)
{
  for (auto [start, element] : breaths)
    if (look.starts_with(start)) return element;
  return {};
}

// The picture that its move has given it. Empty: it is made of its element.
std::string_view lookOf(const Attack& a)
{
  std::string_view look = a.with.look ? a.with.look : a.name;
  bool hasBurst = a.with.bursts && a.strike == Strike::burst;
  bool isGreatShot = a.isOfSpecial() && a.strike == Strike::shot && isCommonShot(look);
  return hasBurst || isGreatShot || breathCalled(look) ? "" : look;
}

double radians(double degrees) { return degrees * turn / 360; }

// At its place, and pointing the way it flies.
Brush flightOf(Painter& painter, const Attack& a)
{
  Motion speed = a.motion();
  int way = speed.x < 0 || (speed.x == 0 && a.xscale < 0) ? -1 : 1;
  return brushAt(painter, a.x, a.y, way).at({}, std::atan2(-speed.y, std::abs(speed.x)));
}

// What is made to fly looks to the right and turns with its way; other things tumble.
void drawPicture(Painter& painter, const Attack& a, const Sprite& picture)
{
  bool flies = picture.name.starts_with("spr_"), moves = a.speed() > 0.1;
  double way = moves ? a.direction() : 0, side = flies && moves ? (a.hspeed < 0 ? -1 : 1) : a.xscale;
  double angle = flies                                   ? (side < 0 && moves ? way - 180 : way)
                 : a.strike == Strike::prop || a.age < 2 ? a.angle
                                                         : a.age * -18. * side;
  double left = picture.origin.x ? 0 : picture.size.width / 2., top = picture.origin.y ? 0 : picture.size.height / 2.;
  double size = a.with.size * (a.isOfSpecial() && a.strike == Strike::shot ? 1.4 : 1);
  painter.sprite(picture, a.age * 0.4, a.x - left * side, a.y - top, {side * size, size, angle, a.alpha});
}

void drawShape(Painter& painter, const Attack& a, Shape shape, Ramp ramp)
{
  const Sprite& sprite = shapeIn(shape, ramp);
  if (a.name == "obj_Stun") { // circles above the head
    for (double place : {0., 2.1, 4.2})
      painter.sprite(sprite, a.age * 0.3, a.x + std::cos(place + a.age * 0.2) * 12,
                     a.y - 4 + std::sin(place + a.age * 0.2) * 3);
    return;
  }
  // What ends by itself plays once; the rest goes round.
  bool playsOnce = !a.endless && (a.strike == Strike::wave || a.strike == Strike::burst || a.strike == Strike::stream);
  double frame = playsOnce ? std::min(a.age / double(a.life + 1), 0.99) * sprite.frames : a.frame;
  double size = a.with.size * (a.isOfSpecial() && a.strike != Strike::prop ? 1.4 : 1);
  double angle = a.strike == Strike::shot && a.speed() > 0.1 ? a.direction() : 0;
  painter.sprite(sprite, frame, a.x, a.y, {size, size, angle, a.alpha});
}

void drawNamed(Painter& painter, const Attack& a, std::string_view name)
{
  const NamedLook* look = findLook(name);
  if (look && look->thing.empty()) drawShape(painter, a, look->shape, look->ramp == rampCount ? rampOf(a) : look->ramp);
  else if (const Sprite* picture = pictureCalled(look ? look->thing : name)) drawPicture(painter, a, *picture);
  else drawShape(painter, a, Shape::Spark, rampOf(a));
}

void drawBlow(Painter& painter, const Attack& a)
{
  const Fighter& maker = *a.maker;
  ::Box reach = a.reach(), body = maker.box();
  double far = maker.facing > 0 ? reach.right - maker.x : maker.x - reach.left, high = maker.tall() / 2;
  Brush middle = brushAt(painter, maker.x, maker.middle(), maker.facing);
  if (!a.isOfSpecial()) {
    if (maker.motion().x == 0) drawSwing(middle, castOf(a), far, high);
    return;
  }
  if (leadingBlow(maker) != &a) return;
  if (std::optional<double> way = chargeOf(maker))
    drawBow(middle.at({}, *way), castOf(a), std::max(high, (body.right - body.left) / 2) + 6);
  else drawArc(middle, castOf(a), std::min(far, 90.), high + 10);
}

// The drops of one breath melt into one another, so the oldest paints them all.
void drawBreath(Painter& painter, const Attack& a)
{
  std::vector<Drop> drops;
  Cast cast = castOf(a);
  for (const Attack& drop : all<obj_Player_BarrageFX>()) {
    if (drop.maker != a.maker || !lookOf(drop).empty() || castOf(drop).element != cast.element) continue;
    if (drops.empty() && &drop != &a) return;
    double swell = std::min(1., 0.45 + drop.age * 0.1) * std::sqrt(castOf(drop).fading());
    double radius = (drop.isOfSpecial() ? 13 : 8) * drop.with.size * swell;
    Motion speed = drop.motion();
    Point at{drop.x, -std::min(drop.y, floorLine - radius * 0.7)};
    drops.push_back({at, radius, std::atan2(-speed.y, speed.x), double(drop.age), drop.number});
  }
  drawSpray(brushAt(painter, 0, 0), cast, drops);
}

void drawRay(Painter& painter, const Attack& a)
{
  if (a.age == 0) return; // not aimed yet
  int way = a.xscale < 0 ? -1 : 1;
  double length = a.beamLength(), radius = (a.isOfSpecial() ? 9 : 6) * a.with.size;
  drawBeam(brushAt(painter, a.x, a.y, way).at({}, radians(a.angle)), castOf(a), length, radius);
  Point end = polar(length, radians(a.angle));
  if (a.y - end.y > floorLine - 1)
    drawSplash(brushAt(painter, a.x + end.x * way, floorLine, way), castOf(a), radius * 2);
}

// It gathers over its maker while all goes dark, falls upon the foe and swallows it.
void drawFinisher(Painter& painter, const Attack& a)
{
  constexpr int falls = 6;
  constexpr ::Box everything{-viewWidth, -viewHeight, 2 * viewWidth, 2 * viewHeight};
  const Fighter& foe = *a.maker->foe;
  int left = a.life - finisherGlows - a.age; // steps until it strikes
  painter.box(everything, Colour(std::min(10 * a.age, 9 * (a.life - a.age))) << 24 | 0x0a0c30);
  if (left <= 0) {
    drawBlast(brushAt(painter, foe.x, foe.middle()), castOf(*a.maker, 6 - left), 60 + foe.tall() / 2);
    if (left > -3 && !wantsLessMotion()) painter.box(everything, 0xc0ffffff);
    return;
  }
  double way = std::max(0., 1 - left / double(falls)), x = std::lerp(a.x, foe.x, way);
  Brush ball = brushAt(painter, x, std::lerp(a.y, foe.middle(), way * way), a.maker->facing);
  drawGathering(ball, castOf(*a.maker, a.age), 60);
  drawBlast(ball, castOf(*a.maker, 6), 8 + 2. * a.age);
}

void drawStanding(Painter& painter, const Attack& a)
{
  double radius = blastRadius * a.with.size;
  int way = a.xscale < 0 ? -1 : 1;
  if (a.y > floorLine - 20) drawEruption(brushAt(painter, a.x, floorLine, way), castOf(a), radius);
  else drawBlast(brushAt(painter, a.x, a.y, way), castOf(a), radius);
}

}

bool isKnownLook(std::string_view name)
{
  return Sprite::find(name) || findLook(name) || breathCalled(name) || isCreaturePicture(name) || canDrawItem(name);
}

Brush brushAt(Painter& painter, double x, double y, int facing) { return {painter, x, y, facing, floorLine + 3}; }

Cast castOf(const Fighter& maker, double time) { return {maker.element, maker.id.whole() + maker.skin - 1, time}; }

Cast castOf(const Attack& a)
{
  Cast cast = castOf(*a.maker, a.age);
  if (a.with.look) cast.element = breathCalled(a.with.look).value_or(cast.element);
  if (!a.endless) cast.left = a.life + 1 - a.age;
  return cast;
}

const Attack* leadingBlow(const Fighter& maker)
{
  const Attack* last = nullptr;
  for (const Attack& a : all<Attack>()) {
    if (a.maker.get() != &maker || !a.isOfSpecial() || !a.harms) continue;
    if (a.strike == Strike::hit && a.number + 1 == maker.made) last = &a;
    else if (a.strike == Strike::stream || a.with.beam) return nullptr;
  }
  return maker.state == special && !maker.low ? last : nullptr;
}

std::optional<double> chargeOf(const Fighter& fighter)
{
  Motion speed = fighter.motion();
  if (std::hypot(speed.x, speed.y) < 4) return {};
  return std::atan2(-speed.y, speed.x * fighter.facing);
}

void drawAttack(Painter& painter, const Attack& a)
{
  if (!a.maker) return;
  if (a.strike == Strike::hit) return drawBlow(painter, a);
  if (a.name == finisher) return drawFinisher(painter, a);
  bool flies = a.strike == Strike::shot || a.strike == Strike::bomb;
  double radius = (a.isOfSpecial() ? 11 : 7) * a.with.size;
  if (flies && a.isOfSpecial() && a.age > 0)
    drawWake(flightOf(painter, a), castOf(a), std::min(3. + a.age * 5, 3.2 * radius), radius * 0.8);
  if (std::string_view look = lookOf(a); !look.empty()) return drawNamed(painter, a, look);
  if (flies) return drawMissile(flightOf(painter, a), castOf(a), radius);
  if (a.strike == Strike::stream) return drawBreath(painter, a);
  a.with.beam ? drawRay(painter, a) : drawStanding(painter, a);
}

}
