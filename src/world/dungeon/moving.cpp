#include "world/dungeon/moving.h"

#include "data/pictures/dungeon.h"
#include "data/sounds/dungeon.h"
#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "world/dungeon/door.h"
#include "world/wild.h"
#include "world/wild_gear.h"

namespace {

constexpr int arrowSize = 44;
constexpr struct {
  int x, y, across, down;
  Key letter, arrow;
  bool art::Ways::*isOpen;
} directions[] = {
    {247, 39, 0, -1, Key::W, Key::Up, &art::Ways::up},
    {395, 128, 1, 0, Key::D, Key::Right, &art::Ways::right},
    {247, 217, 0, 1, Key::S, Key::Down, &art::Ways::down},
    {99, 128, -1, 0, Key::A, Key::Left, &art::Ways::left},
};

bool isGuarded(const obj_D_Rooms& cell)
{
  if (exists<obj_SmokeBomb>()) return false;
  for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (creature.acao != Wild::Defeated && cell.area().contains(creature.x, creature.y)) return true;
  return false;
}

void approach(double& place, double target, double speed) { place += std::clamp(target - place, -speed, speed); }

}

void obj_D_Rooms::build(const art::ChamberPlan& plan) { chamber = art::furnish(plan); }

void obj_D_Rooms::onDraw(Painter& painter) const
{
  const Scene::View& view = stage->scene().view;
  int left = int(x - std::round(view.x)), top = int(y - std::round(view.y));
  const auto* slide = oldest<obj_D_Dungeon_Camera>();
  bool isNextDoor = slide && slide->isAtRest() && &slide->cell() != this; // a shake does not show it
  if (isNextDoor || std::abs(left) >= viewWidth || std::abs(top) >= viewHeight) {
    picture = {};
    return;
  }
  if (picture.pixels.empty()) picture = art::paintChamber(chamber);
  const auto* camera = oldest<obj_Camera>();
  bool isShaken = slide ? slide->isAtRest() && (left || top) : camera && camera->shakeRemain > 0;
  if (isShaken) painter.picture().draw(picture, 0, 0); // its rim fills the gap
  painter.picture().draw(picture, left, top);
  art::drawLife(painter, chamber, wantsLessMotion() ? 0 : stage->steps());
}

void obj_D_Dungeon_Camera::go(int across, int down)
{
  TargetX += across * viewWidth;
  TargetY += down * viewHeight;
}

void obj_D_Dungeon_Camera::onStep()
{
  bool wasAtRest = isAtRest();
  approach(placeX, TargetX, 22);
  approach(placeY, TargetY, 15);
  if (!wasAtRest)
    for (const obj_D_Dungeon_Portal& portal : all<obj_D_Dungeon_Portal>())
      if (restsAt(portal)) platform->log("SAÍDA AQUI");
  x = placeX, y = placeY;
  obj_Camera::onStep();
}

bool obj_D_Dungeon_Camera::restsAt(const Instance& other) const
{
  return isAtRest() && cell().area().contains(other.x, other.y);
}

const obj_D_Rooms& obj_D_Dungeon_Camera::cell() const
{
  return *nearest<obj_D_Rooms>(TargetX - viewWidth / 2, TargetY - viewHeight / 2);
}

bool CanMove()
{
  for (const Dungeon_Delay& delay : all<Dungeon_Delay>())
    if (delay.holdsKeplar()) return false;
  return true;
}

bool obj_D_Dungeon_Arrow::hasWay() const
{
  const auto& camera = *oldest<obj_D_Dungeon_Camera>();
  return camera.isAtRest() && camera.cell().ways().*directions[way].isOpen && !isGuarded(camera.cell());
}

bool obj_D_Dungeon_Arrow::canBeUsed() const { return hasWay() && CanMove() && canBeTapped(); }

void obj_D_Dungeon_Arrow::onStepEnd()
{
  visible = hasWay();
  double size = visible ? arrowSize : 0; // a hidden one takes no taps from those behind it
  setSize(size, size);
}

void obj_D_Dungeon_Arrow::onPress(Pointer pointer)
{
  if (CanMove()) Button::onPress(pointer);
}

void obj_D_Dungeon_Arrow::onTap()
{
  if (!canBeUsed() || !isKeplarFree()) return;
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.letGo();
  oldest<obj_D_Dungeon_Camera>()->go(directions[way].across, directions[way].down);
  PlaySoundFX(snd_Click03);
  PlaySoundFX(snd_Dungeon_Steps);
}

// Letters go at once, arrow keys when they come up.
void obj_D_Dungeon_Arrow::onKey(Key key)
{
  if (key == directions[way].letter && canBeUsed()) tap();
  if (key == directions[way].arrow) isKeyDown = isKeplarFree();
}

void obj_D_Dungeon_Arrow::onKeyUp(Key key)
{
  if (key == directions[way].arrow && std::exchange(isKeyDown, false) && canBeUsed() && !stage->isLettingGo()) tap();
}

void obj_D_Dungeon_Arrow::onDraw(Painter& painter) const
{
  bool isDown = isPressed() || (isKeyDown && CanMove());
  int lean = isDown ? 3 : wantsLessMotion() ? 0 : stage->steps() / 15 % 2 * 2;
  painter.sprite(spr_Dungeon_Arrow, way, x + directions[way].across * lean, y + directions[way].down * lean,
                 {.tint = isDown ? rgb(0x6a6a6a) : white});
}

void createArrows()
{
  for (int way = 0; way < int(std::size(directions)); way++)
    create<obj_D_Dungeon_Arrow>(directions[way].x, directions[way].y).way = way;
}
