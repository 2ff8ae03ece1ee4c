#include "battle/fields.h"

#include "battle/screen/backdrop.h"
#include "battle/screen/looks.h"
#include "data/pictures/backdrops.h"
#include "frame/clock.h"
#include "stage/painter.h"

#include <cmath>

namespace battle {

struct FieldRule {
  Field field;
  SpriteRef land;
  Colour above, below; // its light, at the top and at the bottom
  struct { // what flies through the air
    int count = 0;
    double forward = 0, down = 0; // pixels per step
    double width = 2, height = 2;
    Colour colour = white;
    double sways = 0;
  } weather{};
  double harm = 0, heals = 0; // share of full health, every two seconds
  Element spares = Element::count;
  bool dark = false; // as if by night
};

namespace {

constexpr int beat = 60;

const FieldRule& ruleOf(Field field)
{
  // clang-format off
  static const FieldRule rules[] = {
    {aquatic,    bg_Btl_Net_Ocean,       rgb(0x004890), rgb(0x40c0e0), {.count = 40, .down = -1.2, .width = 3, .height = 3, .colour = 0x90c8f4ff, .sways = 5}},
    {scorched,   bg_Btl_Magma_Mountain,  rgb(0x901000), rgb(0xff9030), {.count = 45, .forward = .6, .down = -1.6, .colour = 0xd0ffb040, .sways = 6}},
    {cold,       bg_Btl_Snow_Land,       rgb(0x0471b6), rgb(0x9ac4d6), {.count = 120, .forward = -1.4, .down = 1.8, .colour = 0xd0ffffff, .sways = 8}},
    {natural,    bg_Btl_Modular_Forest,  rgb(0x206018), rgb(0xa0e060), {.count = 22, .forward = .8, .down = .9, .width = 4, .colour = 0xd080d040, .sways = 14}},
    {stony,      bg_Btl_Jagged_Rocks,    rgb(0x504030), rgb(0xb0a080), {.count = 30, .forward = 2, .down = .3, .width = 3, .colour = 0x80c8b090, .sways = 3}},
    {bestial,    bg_Btl_Drive_Savanna,   rgb(0x002828), rgb(0x007b7b), {.count = 20, .forward = .7, .down = .5, .width = 3, .height = 1, .colour = 0x90e0e090, .sways = 10}},
    {greenhouse, BG_Btl_Palette_Amazon,  rgb(0x308040), rgb(0xe0ffa0), {.count = 30, .down = -.5, .colour = 0xc0f0ffa0, .sways = 10}, 0, .006},
    {darkness,   bg_Btl_Dark_Area,       rgb(0x000000), rgb(0x1a2129), {.count = 40, .down = -1.8, .width = 3, .height = 6, .colour = 0xb07850a8, .sways = 5}},
    {stormy,     bg_Btl_SB_Valley,       rgb(0x101840), rgb(0x5068a0), {.count = 150, .forward = -2, .down = 13, .width = 1, .height = 9, .colour = 0xc0d0e4ff}, 0, 0, Element::count, true},
    {sacred,     bg_Btl_D_Dungeon07,     rgb(0xc09020), rgb(0xfff8c0), {.count = 36, .down = -.6, .colour = 0xd0fff0a0, .sways = 6}},
    {arid,       bg_Btl_Sizzling_Desert, rgb(0x915110), rgb(0xfefe49), {.count = 170, .forward = 11, .down = .8, .width = 10, .height = 1, .colour = 0xa0b07838}, .006, 0, Element::Earth},
    {industrial, bg_Btl_Mecha_Plant,     rgb(0x303840), rgb(0x90a0a8), {.count = 24, .forward = .3, .down = -1, .width = 3, .height = 3, .colour = 0x60c0c0c0, .sways = 8}},
    {swampy,     bg_Btl_Slippery_Swamp,  rgb(0x203018), rgb(0x708838), {.count = 26, .down = -.5, .width = 3, .height = 3, .colour = 0x8090b050, .sways = 4}},
    {draconic,   bg_Btl_D_Dungeon04,     rgb(0x400818), rgb(0xd04030), {.count = 40, .down = -1.4, .height = 3, .colour = 0xc0ff6040, .sways = 9}},
  };
  // clang-format on
  auto rule = std::ranges::find(rules, field, &FieldRule::field);
  assert(rule != std::end(rules) && "a field without a row");
  return *rule;
}

double fraction(double v) { return v - std::floor(v); }

// A wisp of the Darkness field: it rises faster and faster.
struct obj_Darkness_Field_FX : Kind<obj_Darkness_Field_FX> {
  obj_Darkness_Field_FX()
  {
    sprite = shapeIn(Shape::Puff, art::Violet);
    alpha = frameSpeed = .3;
    gravity = -.2;
    depth = -45;
  }
  void onStep() override { xscale = hspeed > 0 ? 1 : -1; }
  void onAnimationEnd() override { remove(); }
};

// By dice of its own, so that a picture never changes a fight.
void raiseWisps()
{
  Chance dice(uint64_t(stage->steps()));
  Current<Chance>::Use own{dice};
  if (!::oneIn(40)) return;
  double x = randomReal(50, 488), y = randomReal(180, 225);
  auto& wisp = create<obj_Darkness_Field_FX>(x, y);
  wisp.hspeed = randomReal(-5, 5);
  wisp.vspeed = randomReal(-2, 1);
}

}

void Fight::spread(Field next)
{
  field = next;
  for (obj_Terrain& old : all<obj_Terrain>()) old.remove();
  for (obj_Darkness_Field_FX& wisp : all<obj_Darkness_Field_FX>()) wisp.remove();
  if (next != plain) create<obj_Terrain>(0, 0).rule = &ruleOf(next);
}

void obj_Terrain::onStep()
{
  constexpr double whole = viewWidth / 2.;
  bool wasOpen = burnLand >= whole;
  burnLand = std::min(burnLand + 5, whole);
  if (rule->field == bestial ? !wasOpen : burnLand <= 135) return;
  if (!exists<obj_Weather>()) create<obj_Weather>(0, 0).Parent = this;
  if (rule->field == darkness) raiseWisps();
  heatwave += std::sin(++timer * 0.12) * 0.1 / 8;
  if (timer % beat == 0) act();
}

void obj_Terrain::act()
{
  for (const Ref<Fighter>& fighter : {fight->player, fight->opponent}) {
    double effect = fighter->maxHp * share[fighter->player ? 0 : 1];
    if (fight->isOver || fighter->waiting || fighter->isStill() || fighter->hp <= 0) continue;
    if (rule->heals * effect >= 1 && fighter->hp < fighter->maxHp) fighter->heal(std::floor(rule->heals * effect));
    if (fighter->element != rule->spares) fighter->wearDown(rule->harm * effect);
  }
}

void obj_Terrain::onDraw(Painter& painter) const
{
  constexpr double middle = viewWidth / 2.;
  bool isOpen = burnLand >= middle;
  drawBackdrop(painter, *rule->land, rule->dark || ::isNight(), fight->age, isOpen ? viewWidth : burnLand);
  if (!isOpen)
    for (double edge : {middle - burnLand - 2, middle + burnLand}) // it glows where it opens
      painter.box4({edge, 0, edge + 2, viewHeight}, rule->below, rule->below, white, white);
  if (heatwave <= 0) return;
  auto faint = [&](Colour c) { return (c & 0xffffff) | Colour(std::clamp(heatwave, 0., .21) * 255) << 24; };
  const Colour above = faint(rule->above), below = faint(rule->below);
  painter.box4({-viewWidth, 0, 2 * viewWidth, 225}, above, above, below, below);
}

void obj_Weather::onStep()
{
  if (!Parent) remove();
}

void obj_Weather::onDraw(Painter& painter) const
{
  if (!Parent) return;
  const auto& w = Parent->rule->weather;
  constexpr double beside = 70, wide = viewWidth + 2 * beside, high = floorLine + 30;
  for (int i = 0; i < w.count; ++i) {
    double pace = .7 + .3 * (i % 3), sway = w.sways * std::sin(stage->steps() * .05 + i);
    double x = fraction(i * .618 + stage->steps() * w.forward * pace / wide) * wide - beside + sway;
    double y = fraction(i * .3819 + i / 7 * .13 + stage->steps() * w.down * pace / high) * high - 10;
    painter.box({x, y, x + w.width * pace, y + std::max(1., w.height * pace)}, w.colour);
  }
}

}
