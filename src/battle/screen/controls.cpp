// How the player steers: four commands and the guard, by key, pointer or two fingers.
#include "battle/behaviours/moves.h"
#include "battle/screen/room.h"
#include "data/pictures/masks.h"
#include "stage/painter.h"
#include "state/save.h"

namespace battle {

namespace {

struct Command {
  std::string_view name, keyName, icon;
  art::Ramp ramp;
  art::Box place;
  State state;
  Key keys[2];
};
constexpr Command guardCommand{"Guard", "Shift", "guard", art::Blue, {6, 250, 58, 44}, guard, {Key::Shift}};
constexpr Command commands[] = {
    {"Jump", "C", "winged boot", art::Green, {70, 250, 50, 44}, jump, {Key::C, Key::C}},
    {"Melee", "Z", "claws", art::Red, {356, 250, 56, 44}, first, {Key::Z, Key::Y}},
    {"Ranged", "X", "fireball", art::Orange, {418, 250, 56, 44}, second, {Key::X, Key::X}},
    {"Special", "V", "special star", art::Gold, {480, 250, 52, 44}, special, {Key::V, Key::V}},
};
const Command& commandOf(int id) { return commands[id - 1]; }
bool isKeyOf(const Command& command, Key key) { return key == command.keys[0] || key == command.keys[1]; }

// What the techniques of a species are like, in a word that fits the button.
std::string_view nameOf(Technique technique)
{
  switch (technique) {
  case Technique::Surge: return "Surge";
  case Technique::Bomb:
  case Technique::RangedBomb: return "Bomb";
  case Technique::Combo: return "Combo";
  case Technique::None: // hatchlings can only lunge
  case Technique::Melee:
  case Technique::DoubleHit:
  case Technique::FuriousMelee:
  case Technique::BlastingMelee: return "Melee";
  default: return "Ranged";
  }
}

// Of the first or the second move. Two of a kind have different names.
std::string_view nameOf(const Species& species, bool isSecond)
{
  auto [first, second] = species.techniques;
  std::string_view name = nameOf(isSecond && second != Technique::None ? second : first);
  if (!isSecond || name != nameOf(first)) return name;
  return name == "Melee" ? "Strike" : name == "Ranged" ? "Blast" : name;
}

void drawButton(Painter& painter, const Command& command, std::string_view name, double waiting, art::State state)
{
  auto isOneOf = [name](auto... names) { return ((name == names) || ...); };
  std::string_view shown = isOneOf("Melee", "Combo", "Strike")           ? "claws"
                           : isOneOf("Ranged", "Surge", "Bomb", "Blast") ? "fireball"
                                                                         : command.icon;
  const Image& icon = thing(shown, 26).picture(0).image;
  art::drawCommand(painter.picture(), command.place,
                   {name, stage->hasKeyboard() ? command.keyName : "", command.ramp, waiting}, icon, state);
}

void place(Instance& button, const art::Box& box)
{
  button.pinned = true;
  button.depth = -600;
  button.mask = spr_Area;
  button.x = box.x, button.y = box.y;
  button.xscale = box.width, button.yscale = box.height;
}

}

bool isInputHeld()
{
  return exists<obj_Battle_Countdown>() || fight->isOver || fight->player->hp <= 0 || fight->opponent->hp <= 0;
}

void obj_Command_Button::setCommand(int id)
{
  ID = id;
  place(*this, commandOf(id).place);
}

bool obj_Command_Button::mayAct() const
{
  return !isInputHeld() && !fight->opponent->opening && fight->player->state != special;
}

void obj_Command_Button::onPress(Pointer)
{
  if (mayAct()) ImClicked = true;
}
void obj_Command_Button::onLeave(Pointer) { ImClicked = false; }
void obj_Command_Button::onRelease(Pointer)
{
  if (ImClicked && mayAct()) command();
  ImClicked = false;
}
void obj_Command_Button::onKey(Key key)
{
  if (isKeyOf(commandOf(ID), key) && mayAct()) ImClicked = true;
}
void obj_Command_Button::onKeyUp(Key key)
{
  if (!isKeyOf(commandOf(ID), key)) return;
  if (ImClicked && mayAct() && !stage->isLettingGo()) command();
  ImClicked = false;
}

void obj_Command_Button::onStep()
{
  if (fight->player->deaf && commandOf(ID).state != special) return void(TimerAtk = 100);
  if (TimerAtk < 13) TimerAtk = 0;
  if (TimerAtk == 0) return;
  double friendship = std::clamp(save->active().Friendship, 0., 100.);
  const Fighter& own = *fight->player;
  double loads = commandOf(ID).state == second ? findFighter(own.id, own.skin)->loads : 0;
  double readiness = commandOf(ID).state == jump ? 1 : own.readiness;
  TimerAtk -= readiness * (loads ? loads : 0.5 + friendship / 100) * (own.has(Condition::Waterblight) ? 0.5 : 1);
}

void obj_Command_Button::command()
{
  Fighter& own = *fight->player;
  State state = commandOf(ID).state;
  if (state == special) {
    if (own.gauge >= 100) own.wantsSpecial = true;
    return;
  }
  if (TimerAtk > 0 || !own.isFree() || own.isBlocking() || (state == jump && !own.mayJump)) return;
  TimerAtk = 100;
  own.facing = own.x < own.foe->x ? 1 : -1; // it may have run past
  own.enter(state);
  own.timer = Timer::off;
  own.isTold = true;
}

void obj_Command_Button::onDraw(Painter& painter) const
{
  const Fighter& own = *fight->player;
  if (own.opening || fight->opponent->opening) return;
  const Command& command = commandOf(ID);
  double waiting = command.state == special ? 1 - own.gauge / 100 : TimerAtk / 100;
  std::string_view name = command.name;
  if (const Species* species = findSpecies(own.id); species && (ID == 2 || ID == 3)) name = nameOf(*species, ID == 3);
  bool calls = command.state == special && own.gauge >= 100 && stage->steps() / 10 % 2 && !isInputHeld();
  drawButton(painter, command, name, waiting,
             ImClicked ? art::State::Pressed
             : calls   ? art::State::Selected
                       : art::State::Rest);
}

// ---- guard ----------------------------------------------------------------------------------------------------------

obj_BLOCK_button::obj_BLOCK_button() { place(*this, guardCommand.place); }

void obj_BLOCK_button::onPress(Pointer pointer)
{
  if (!isInputHeld()) finger = pointer.id, isPressed = true;
}
void obj_BLOCK_button::onKey(Key key)
{
  if (key == Key::Shift && !isInputHeld() && !fight->opponent->opening) isPressed = true;
}
void obj_BLOCK_button::onLeave(Pointer pointer)
{
  if (pointer.id == finger) finger = -1;
}
void obj_BLOCK_button::onReleaseAnywhere(Pointer pointer)
{
  if (pointer.id == finger) finger = -1;
}

// Only a press that finds the fighter able to guard counts, and only as long as a finger or the key is down, so that a
// lost release cannot hold the guard up for ever.
void obj_BLOCK_button::onStep()
{
  Fighter& own = *fight->player;
  // A key pressed during a foe's close-up does nothing at once. Whoever still holds it afterwards means to guard.
  bool isOpening = fight->opponent->opening;
  if (std::exchange(wasOpening, isOpening) && !isOpening) isPressed |= stage->isHeld(Key::Shift);
  if (fight->hitStop == 0 && std::exchange(isPressed, false)) IsBlocking = !own.isHurt() && own.state < special;
  IsBlocking &= (finger >= 0 || stage->isHeld(Key::Shift)) && !isInputHeld();
  own.block(IsBlocking);
}

void obj_BLOCK_button::onDraw(Painter& painter) const
{
  const Fighter& own = *fight->player;
  if (own.opening || fight->opponent->opening) return;
  drawButton(painter, guardCommand, guardCommand.name, 0, own.isBlocking() ? art::State::Pressed : art::State::Rest);
}

}
