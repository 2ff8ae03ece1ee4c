#include "battle/ally.h"

#include "battle/behaviours/tricks.h"

namespace battle {

constexpr int restsFor = 90;
constexpr double power = 41750;

// What touches a blow of the foe's special is gone.
static void vanishAtSpecials(Attack& shot)
{
  for (Attack& blow : all<obj_Player_ULT_Mask>())
    if (blow.maker.get() == foe && blow.reach().overlaps(shot.reach())) shot.remove();
}

void callAlly()
{
  auto& ally = create<obj_Saeleth_Battle_Ally>(96, floorLine);
  ally.id = 152.1;
  ally.foe = fight->opponent;
  ally.level = 100;
  ally.zeal = 0; // it has no special
  ally.strength.specialAttack = power;
  ally.post = true; // no will and no rules but its own
  ally.length = 8;
}

// One shot, and a rest.
void obj_Saeleth_Battle_Ally::onStep()
{
  if (fight->hitStop > 0) return;
  focus = fight->player->focus;
  if (fight->isOver && state != first) {
    state = fight->opponent->hp <= 0 ? won : beaten;
    pose = state == won ? "win" : "lose";
    return;
  }
  if (state == idle && !fight->opponent->waiting) enter(first), pose = "atk03";
  if (state == rest && !timer.runs()) enter(idle);
  if (state != first) return;
  if (frame >= length - 1) {
    enter(rest);
    timer = restsFor;
    pose = "idle";
  } else if (frame >= 6 && !std::exchange(hasShot, true)) {
    me = this;
    battle::foe = foe.get();
    if (Attack* ball = shot({77, 58}, now, {.forward = 10, .look = "spr_ball33"})) {
      ball->damage = std::clamp(std::floor(power - foe->presentStrength().specialDefence), double(level), 99999.);
      ball->act = vanishAtSpecials;
    }
    cry("snd_Cry04_01", now);
  }
}

void obj_Saeleth_Battle_Ally::onStepEnd()
{
  if (fight->hitStop == 0) frame += state == won ? .15 : .4;
  if (state != first) hasShot = false;
  if (state == beaten) frame = std::min(frame, length - .5);
  wearPicture();
  depth = fight->player->depth + 2;
}

}
