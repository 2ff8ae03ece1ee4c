#include "battle/fighter.h"

#include "art/creatures.h"
#include "battle/tricks.h"
#include "stage/painter.h"

#include <cmath>

namespace battle {

// ---- the fight ------------------------------------------------------------------------------------------------------

void Fight::begin(Id playerId, int playerSkin, Id opponentId, int opponentSkin)
{
  player = create<Fighter>(150, floorLine);
  opponent = create<Fighter>(388, floorLine);
  opponent->player = false;
  opponent->facing = -1;
  auto settle = [](Fighter& fighter, Id id, int skin, Fighter& foe) {
    fighter.id = id;
    fighter.skin = skin;
    fighter.foe = foe;
    fighter.home = fighter.x;
    const Style& style = *findFighter(id, skin);
    const Species* species = findSpecies(id);
    fighter.armour = species ? species->armour : -1;
    if (species && species->companion == Companion::Bird) bringCompanion(fighter);
    fighter.knock = style.knock;
  };
  settle(*player, playerId, playerSkin, *opponent);
  settle(*opponent, opponentId, opponentSkin, *player);
}

bool Fight::startSpecial(Fighter& fighter)
{
  if (player->opening || opponent->opening || fighter.state > rest || !fighter.onFloor()) return false;
  if (!findFighter(fighter.id, fighter.skin)->special) return false;
  fighter.enter(special);
  return fighter.opening = true;
}

void Fight::shake(double power, int steps)
{
  shakePower = power;
  shakeSteps = steps;
}

bool Stillness::keeps(Instance& instance, bool isStill)
{
  if (isStill != on) {
    std::swap(hspeed, instance.hspeed);
    std::swap(vspeed, instance.vspeed);
    std::swap(gravity, instance.gravity);
    if (!isStill) hspeed = vspeed = gravity = 0;
  } else if (isStill) instance.hspeed = instance.vspeed = instance.gravity = 0;
  return on = isStill;
}

// ---- a fighter ------------------------------------------------------------------------------------------------------

void Fighter::enter(State next, double atFrame)
{
  state = next;
  frame = atFrame;
  pass = 1;
  made = count = 0;
  marks.clear();
}

void Fighter::become(Id other, int forSteps)
{
  if (forSteps && !changedFor) ownId = id;
  changedFor = forSteps;
  id = other;
}

void Fighter::suffer(double damage) { hp = std::max(0., hp - damage); }

void Fighter::stagger(int forSteps)
{
  if (state != hurt) enter(hurt);
  timer = forSteps;
}

void Fighter::shout(int) {}

void Fighter::fallIll(Condition what, int forSteps) { illness = {what, forSteps ? forSteps : 300}; }

void Fighter::recover()
{
  if (state < held) enter(idle);
}

// What holds for every fighter before its entry runs.
void Fighter::keepRules()
{
  rate = pace;
  gravity = onFloor() ? 0 : 1;
  shadow = true;
  low = ghost = false;
  if (state < hurt) facing = x < foe->x ? 1 : -1;
  if (state == hurt) pace = 0.4, combo = 0;
  if (onFloor() && vspeed == 0) mayJump = true;

  auto become = [&](State next, int steps) {
    enter(next);
    timer = steps;
  };
  if (state == held && --heldFor < 0) become(hurt, recovery);
  if (changedFor && --changedFor == 0) id = ownId, become(rest, recovery);
  if (state == rest && !timer.runs()) timer = 3;
  if (state == walk && std::abs(x - foe->x) - (box().right - box().left) / 2 < 5) become(jump, Timer::off);
  if (hp <= 0 && state != beaten) become(beaten, Timer::off);
  if (foe->hp <= 0 && state < jump) become(won, Timer::off);
  if (waiting) state = idle;
}

void Fighter::onStep()
{
  if (post) return;
  if (still.keeps(*this, foe->opening || fight->hitStop > 0)) {
    timer.hold();
    if (foe->opening) fightOn(*this);
    hspeed = vspeed = gravity = 0;
    return;
  }
  keepRules();
  fightOn(*this);
  if (state != special) opening = false;
  if (state == held) hspeed = vspeed = gravity = 0;
  xscale = facing;
}

void Fighter::onTouch()
{
  x = std::clamp(x, arenaLeft, arenaRight);
  if (y < floorLine || vspeed < 0) return;
  y = floorLine;
  vspeed = 0;
  if (state == jump) hspeed = 0, enter(idle);
}

void Fighter::onStepEnd()
{
  if (post || foe->opening || fight->hitStop > 0) return;
  frame = std::round((frame + rate) * 1e4) / 1e4;
  if ((state < first || state > special) && frame >= length) frame -= length, marks.clear();
}

void Fighter::onDraw(Painter& painter) const { Instance::onDraw(painter); }

}
