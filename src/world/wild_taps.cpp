#include "world/wild_taps.h"

#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/text/tags.h"
#include "frame/button.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/device.h"
#include "state/save.h"
#include "state/session.h"
#include "world/analysis_rings.h"
#include "world/wild_gear.h"

#include <cmath>

namespace {

constexpr double stillTap = 7, earshot = 90;

bool isMapCovered(double x, double y) // at this place of the view
{
  return Popup::top() || exists<obj_Text>() || exists<obj_Transition>() || exists<obj_Hunt_Tool>() || session->Chat ||
         topmostAt<Button>(x, y);
}

// Within its golden corners, or on the words that tell newcomers how to go on.
bool isOnMark(const obj_Vekk_HUNT& creature, double x, double y)
{
  constexpr double corners = 10, wordsHalf = 42, wordsAway = 52;
  const Box body = creature.box();
  const bool isInColumn = std::abs(x - (body.left + body.right) / 2) < wordsHalf;
  const bool isOnWords = isInColumn && y > body.top - wordsAway && y < body.bottom + wordsAway;
  return creature.gapTo(x, y) <= corners || (isOnWords && save->EnemiesDefeated == 0);
}

}

obj_Vekk_HUNT* creatureAt(double x, double y, double size)
{
  obj_Vekk_HUNT* found = nullptr;
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) {
    Box body = creature.box();
    double across = std::max(0., size - (body.right - body.left)) / 2,
           down = std::max(0., size - (body.bottom - body.top)) / 2;
    Box area{body.left - across, body.top - down, body.right + across, body.bottom + down};
    if (!creature.isThere() || !(area.contains(x, y) || creature.isDrawnAt(x, y))) continue;
    if (!found || creature.depth < found->depth) found = &creature;
  }
  return found;
}

// Keys aim at somebody's very feet, and then a net goes past whoever stands in front.
obj_Vekk_HUNT* creatureUnderNet(double x, double y)
{
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (creature.isThere() && std::hypot(creature.x - x, creature.y - y) < 1) return &creature;
  return creatureAt(x, y, netSize);
}

bool isBehindAnother(const Instance& thing, Pointer pointer)
{
  for (const auto& other : stage->scene().everyone()) {
    if (other->isGone() || !other->visible || other->depth >= thing.depth) continue;
    const auto* usable = dynamic_cast<const Usable*>(other.get());
    if (usable && !usable->prompt().empty() && other->covers(pointer.x, pointer.y)) return true;
  }
  const obj_Vekk_HUNT* creature = creatureAt(pointer.x, pointer.y);
  return creature && creature->depth < thing.depth;
}

bool obj_Landmark::isMeantBy(Pointer finger) const
{
  const bool isSeen = sprite->isDrawnAt(frame, finger.x - x, finger.y - y);
  const bool isOver = isSeen || (covers(finger.x, finger.y) && !creatureAt(finger.x, finger.y));
  return visible && isOver && !isBehindAnother(*this, finger);
}

void obj_Landmark::onPressAnywhere(Pointer finger)
{
  pressedAt = stage->pointer();
  const bool isUsed = !prompt().empty() && isKeplarFree() && !topmostAt<Button>(pressedAt.x, pressedAt.y);
  pressed = isUsed && isMeantBy(finger) ? std::optional(stage->steps()) : std::nullopt;
}

void obj_Landmark::onReleaseAnywhere(Pointer)
{
  constexpr double dragFrom = 6;
  const std::optional<long> since = std::exchange(pressed, std::nullopt);
  const Pointer now = stage->pointer();
  if (!since || device->lastTap >= *since || stage->isLettingGo()) return; // or what lay there took the tap
  if (std::hypot(now.x - pressedAt.x, now.y - pressedAt.y) > dragFrom || !mayGoIn()) return;
  takeTap();
  use();
}

void mark(obj_Vekk_HUNT& creature)
{
  creature.InAnalysis = true;
  auto* marker = oldest<obj_Target_Opponent>();
  if (marker && marker->creature.get() == &creature) return;
  if (marker) marker->remove();
  create<obj_Target_Opponent>(0, 0).creature = creature;
  create<obj_anal_circle01>(creature.x, creature.y).creature = creature;
}

void obj_Hunt_Pointer::onPressAnywhere(Pointer pointer)
{
  const Scene::View& view = stage->scene().view;
  pressed = {pointer.x - view.x, pointer.y - view.y};
  finger = isMapCovered(pressed.x, pressed.y) ? -1 : pointer.id;
  meant = Ref<obj_Vekk_HUNT>(creatureAt(pointer.x, pointer.y));
}

void obj_Hunt_Pointer::onReleaseAnywhere(Pointer pointer)
{
  const Scene::View& view = stage->scene().view;
  Place released{pointer.x - view.x, pointer.y - view.y};
  if (pointer.id != std::exchange(finger, -1) || stage->isLettingGo() || isMapCovered(released.x, released.y)) return;
  if (std::hypot(released.x - pressed.x, released.y - pressed.y) > stillTap) return;
  tapped = {pointer.x, pointer.y};
}

// By now a character under the same finger has begun to talk, or what lay there was taken, and then the tap was meant
// for that one.
void obj_Hunt_Pointer::onStep()
{
  const std::optional<Place> tap = std::exchange(tapped, std::nullopt);
  if (isTapTaken()) return void(finger = -1);
  if (!tap || isMapCovered(pressed.x, pressed.y)) return;

  if (!meant || !meant->isThere()) meant = Ref<obj_Vekk_HUNT>(creatureAt(tap->x, tap->y));
  if (meant) return meant->use();
  for (obj_Vekk_HUNT& marked : all<obj_Vekk_HUNT>())
    if (marked.selected && isOnMark(marked, tap->x, tap->y)) return marked.use();
  for (obj_Vekk_HUNT& other : all<obj_Vekk_HUNT>()) {
    other.letGo();
    if (std::hypot(other.x - tap->x, other.y - tap->y) < earshot) other.notice(tap->x, tap->y);
  }
}

void obj_Target_Opponent::onStep()
{
  if (!creature || !creature->selected || !creature->isThere()) remove();
}

void obj_Target_Opponent::onDraw(Painter& painter) const
{
  if (!creature) return;
  using namespace art;
  Image& image = painter.picture();
  const Scene::View& view = stage->scene().view;
  const Species& species = creature->species();
  ::Box body = creature->box();
  if (!body.overlaps({view.x, view.y, view.x + viewWidth, view.y + viewHeight})) return;
  int breath = stage->steps() / 10 % 2;
  int left = int(body.left - view.x) - 7 - breath, right = int(body.right - view.x) + 7 + breath;
  int top = int(body.top - view.y) - 6 - breath, bottom = int(body.bottom - view.y) + 6 + breath;
  drawCorners(image, left, top, right, bottom);

  std::string level = (species.stage == Growth::Leader ? "Leader, Lv " : "Lv ") + std::to_string(creature->iniLv);
  int width = textFont.width(species.name) + textFont.width(level) + 20, middle = (left + right) / 2;
  int centre = std::clamp(middle, width / 2 + 4, viewWidth - width / 2 - 4);
  bool isHigh = top - 18 < 38; // where the buttons are
  int tag = isHigh ? std::max(40, bottom + 4) : top - 18;
  drawNameTag(image, centre, tag, species.name, level);

  // What else there is to know stands below, or above the name where the view ends.
  bool isBelow = isHigh || bottom + 30 < viewHeight;
  int x = std::clamp(middle - 20, 4, viewWidth - 48), y = isHigh ? tag + 16 : isBelow ? bottom + 4 : tag - 17;
  drawTile(image, x, y, species.element);
  drawTile(image, x + 15, y, species.family);
  drawTile(image, x + 30, y + 2, creature->attribute());
  if (creature->iniLv > save->active().level + 5) drawSign(image, x + 43, y + 2, "skull", notMetColour); // beware
  int next = isBelow ? y + 17 : y - 11;
  if (creature->MyDamage > 0) {
    drawGauge(image, {x, next, 40, 5}, 1 - creature->MyDamage, creature->MyDamage > 0.5 ? Gold : Green);
    next += isBelow ? 8 : -8;
  }
  if (isMeantByKeys(*creature))
    drawPrompt(painter, *creature, middle + view.x, (isBelow ? next : next - 6) + view.y, creature->prompt());
  else if (save->EnemiesDefeated == 0 && creature->MyDamage == 0) // until they know
    writeOutlined(image, std::clamp(middle, 50, viewWidth - 50), next, "Tap again to fight", {gold, Centre});
}
