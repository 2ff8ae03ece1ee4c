#include "frame/looking_back.h"

#include "art/creatures.h"
#include "data/pictures/backdrops.h"
#include "data/pictures/kernel.h"
#include "frame/likeness.h"
#include "frame/motion.h"
#include "stage/stage.h"

#include <algorithm>

namespace {

struct Stretch {
  const Sprite& land;
  std::string_view who; // stands there
};
const Stretch way[] = {
    {bg_Btl_Village_Origins, "d584_idle"}, {bg_Btl_Jagged_Rocks, "b2_win"},       {bg_Btl_Clear_Oasis, "b4_atk01"},
    {bg_Btl_Modular_Forest, "b34_angry"},  {bg_Btl_ServerCity_Ruins, "b86_roar"}, {bg_Btl_Sizzling_Desert, "b49_idle"},
    {bg_Btl_Snow_Land, "d682_idle"},       {bg_Btl_Dark_Area, "d107_idle"},       {bg_Btl_Link_Ruins, "d202_idle"}};
constexpr int stretch = 190, fade = 24, summit = int(std::size(way)) * stretch;
constexpr double pace = 0.4, floorLine = 224;
constexpr double firstSeen = 502, walker = 62, arms = 286, besideTheArms = arms - 20;

double partOf(double from, double length, double now) { return std::clamp((now - from) / length, 0., 1.); }

int frameOf(const Sprite& land, int layer) // by day
{
  return land.frames == 1 ? 0 : backdrop::frameOf(backdrop::Layer(layer), false);
}

void drawStretch(Painter& painter, const Stretch& at, double age, double alpha)
{
  constexpr double nearness[] = {0, 0.35, 1}; // of the layers
  const double gone = wantsLessMotion() ? 0 : age * pace;
  for (int layer = at.land.frames == 1 ? backdrop::Land : backdrop::Sky; layer < backdrop::layers; layer++)
    painter.sprite(at.land, frameOf(at.land, layer), at.land.origin.x - gone * nearness[layer], 0, {.alpha = alpha});
  painter.sprite(creaturePicture(at.who), age * 0.25, firstSeen - gone, floorLine, {.xscale = -1, .alpha = alpha});
}

// One picture after the other, so that no step has to paint them all. The summit takes longest, and is painted behind
// the curtain.
void paintAhead(int place, int stepsLeft)
{
  constexpr int each = 6;
  const int layer = stepsLeft / each;
  bg_Chaos_Tower_top.picture(1);
  if (place < std::ssize(way) && layer < backdrop::layers) way[place].land.picture(frameOf(way[place].land, layer));
}

void drawSummit(Painter& painter, double alpha)
{
  painter.sprite(bg_Chaos_Tower_top, 1, 0, 0, {.alpha = alpha});
  painter.sprite(spr_Saeleth_Arms, 0, arms, 220, {.alpha = alpha});
}

void drawWalker(Painter& painter, double ageOnSummit, int passed)
{
  const Creature& own = save->active();
  if (!own.isCreature()) return;
  const Sprite& rests = likenessOf(own);
  const double end = besideTheArms - reachOf(rests);
  const double x = std::min(walker + std::max(ageOnSummit - fade, 0.), end);
  const bool walks = x < end && (x > walker || !wantsLessMotion());
  painter.sprite(walks ? likenessOf(own, "walk") : rests, passed * 0.25, x, floorLine);
}

// The middle is darker, for the text.
void drawColumn(Painter& painter, double strength)
{
  constexpr double left = 112, edge = 64, right = viewWidth - left;
  const Colour dark = 0x0c1030 | Colour(170 * strength) << 24, clear = 0x0c1030;
  painter.box4({left, 0, left + edge, viewHeight}, clear, dark, clear, dark);
  painter.box({left + edge, 0, right - edge, viewHeight}, dark);
  painter.box4({right - edge, 0, right, viewHeight}, dark, clear, dark, clear);
}

}

void drawTheWayHere(Painter& painter, int passed)
{
  const int place = std::min(passed / stretch, int(std::size(way)));
  const double age = passed - place * stretch, appears = place ? partOf(0, fade, age) : 1;
  if (appears < 1) drawStretch(painter, way[place - 1], stretch + age, 1);
  if (passed >= summit) drawSummit(painter, appears);
  else drawStretch(painter, way[place], age, appears);
  if (passed < summit) paintAhead(place + 1, stretch - 1 - int(age));
  drawWalker(painter, passed - summit, passed);
  drawColumn(painter, 1 - partOf(creditsLength - 130, 130, passed));
}
