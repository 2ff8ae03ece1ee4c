// What lies over a place: its name, the creature that goes along, and the light of the hour.
#include "art/ground/ground.h"
#include "art/parts/gauges.h"
#include "art/parts/lists.h"
#include "art/text/tags.h"
#include "data/rooms/world.h"
#include "frame/clock.h"
#include "frame/likeness.h"
#include "frame/motion.h"
#include "stage/painter.h"
#include "state/save.h"
#include "world/land.h"
#include "world/map.h"
#include "world/place.h"

#include <cmath>
#include <numbers>
#include <optional>

namespace {

void drawCompanion(Image& view, const Creature& creature)
{
  constexpr art::Box plate{390, 6, 142, 31}, cell{394, 10, 23, 23};
  art::drawPanel(view, plate);
  art::drawCell(view, cell, art::Cell::Filled);
  art::drawWithin(view, art::inner(cell, 1), headOf(creature), cell.x - 1, cell.y);
  std::string level = "Lv " + std::to_string(creature.level);
  int room = 526 - 421 - textFont.width(level) - 5;
  art::write(view, 421, 11, art::fitted(creature.VekkName, room));
  art::write(view, 527, 11, level, art::asLevelRight);
  art::Amount health{int(std::ceil(creature.hp)), int(creature.maxhp), int(std::ceil(creature.hp))};
  art::drawNumberedGauge(view, {421, 21, 107, 12}, health, art::healthRamp(health));
}

// A round light that fades in steps.
void paintGlow(Image& picture, int)
{
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++) {
      double across = (x + 0.5) / picture.width * 2 - 1, down = (y + 0.5) / picture.height * 2 - 1;
      double heat = 1 - std::hypot(across, down);
      if (heat > 0) picture.set(x, y, 0xffffff | uint32_t(std::ceil(heat * 4) * 26) << 24);
    }
}
const Sprite glow("lamp light", {.size = {120, 88}, .origin = {60, 44}, .paint = paintGlow});

struct Light {
  int high = 0; // over the foot of what shines
  double size = 1;
  Colour tint = rgb(0xffc468);
};

std::optional<Light> lightOf(char prop)
{
  constexpr Colour pale = rgb(0x60d8e0), rosy = rgb(0xe070e0), glowing = rgb(0xff6e28);
  switch (prop) {
  case 'L': return Light{34};
  case 'H': return Light{14};
  case 'A': return Light{40};
  case 'm': return Light{20};
  case 'J':
  case 'V': return Light{12};
  case 'Q':
  case 'I': return Light{12, 0.6, pale};
  case '1': return Light{14, 0.6, rosy};
  case '0': return Light{26, 0.6, glowing};
  default: return {};
  }
}

// The ground of the Dark Area never rests: mist drifts over it to the left.
struct obj_Drifting_Dark : Kind<obj_Drifting_Dark> {
  obj_Drifting_Dark() { depth = 999'999; }
  void onDraw(Painter& painter) const override
  {
    constexpr double speed = 0.4, margin = 120;
    const Scene& scene = stage->scene();
    double around = scene.width + 2 * margin, drift = wantsLessMotion() ? 0 : speed * double(stage->steps());
    for (int i = 0; i < 60; i++) {
      double middle = scene.width + margin - std::fmod(i * 331 + drift, around), row = i * scene.height / 60;
      for (double half : {100 - i % 4 * 12, 64 - i % 4 * 8})
        painter.ellipse({middle - half, row - half / 6, middle + half, row + half / 6}, 0x28e8d8ff);
    }
  }
};
const Guest driftingDark(room_Dark_Area, at<obj_Drifting_Dark>(0, 0));

Colour veilOver(const Room& room)
{
  const MapRow* map = findMap(room);
  if (!map) return 0;
  bool isUnderSky = map->BattleBG->frames > 1;
  return isUnderSky && isNight() ? 0x60101450 : map->veil;
}

// The light of one piece of lava: neighbours overlap so that a lake shines evenly and fades along its shore.
constexpr int lavaAcross = 5, lavaDown = 4; // squares of a piece
void paintLavaLight(Image& picture, int)
{
  auto swell = [](int place, int size) { return std::pow(std::sin(std::numbers::pi * (place + 0.5) / size), 2); };
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++)
      picture.set(x, y, 0xffffff | uint32_t(swell(x, picture.width) * swell(y, picture.height) * 255) << 24);
}
constexpr int lavaWidth = lavaAcross * art::cellSize, lavaHeight = lavaDown * art::cellSize;
const Sprite lavaLight("lava light", {.size = {2 * lavaWidth, 2 * lavaHeight}, .paint = paintLavaLight});

void drawLavaLight(Painter& painter, const art::Grid& ground, const Box& seen)
{
  for (int y = int(seen.top) / lavaHeight - 1; y * lavaHeight < seen.bottom + lavaHeight; y++)
    for (int x = int(seen.left) / lavaWidth - 1; x * lavaWidth < seen.right + lavaWidth; x++) {
      int hot = 0;
      for (int i = 0; i < lavaAcross * lavaDown; i++)
        hot += ground.at(x * lavaAcross + i % lavaAcross, y * lavaDown + i / lavaAcross) == '!';
      if (hot)
        painter.sprite(lavaLight, 0, (x - 0.5) * lavaWidth, (y - 0.5) * lavaHeight,
                       {.alpha = 0.36 * hot / (lavaAcross * lavaDown), .tint = rgb(0xff6e28), .glows = true});
    }
}

}

void obj_Place_HUD::onDraw(Painter& painter) const
{
  if (const MapRow* map = findMap(stage->room())) art::drawMapName(painter.picture(), 269, 6, map->name);
  if (save->active().isCreature()) drawCompanion(painter.picture(), save->active());
}

void obj_Veil::onDraw(Painter& painter) const
{
  Colour colour = veilOver(stage->room());
  if (!colour) return;
  const Scene::View& view = stage->scene().view;
  Box seen{view.x, view.y, view.x + viewWidth, view.y + viewHeight};
  painter.box(seen, colour);
  for (const obj_Prop& prop : all<obj_Prop>())
    if (auto light = lightOf(prop.letter))
      painter.sprite(glow, 0, prop.x, prop.y - light->high,
                     {.xscale = light->size, .yscale = light->size, .alpha = 0.5, .tint = light->tint, .glows = true});
  if (const auto* land = oldest<obj_Land>()) drawLavaLight(painter, land->plan().ground, seen);
}
