#include "battle/behaviours/defiance.h"

#include "data/sounds/battle.h"
#include "data/sounds/story.h"
#include "frame/camera.h"
#include "frame/dialogue.h"
#include "frame/sound_switches.h"
#include "state/quests.h"

namespace battle {

constexpr const char *fireball = "obj_Fireball", *helper = "obj_Wikpux_Cutscene";
constexpr int SaishurkGone = 17;

bool isDefiant() { return quests::bossesReturn >= SaishurkGone; }
bool isEnraged() { return quests::bossesReturn > SaishurkGone; }

bool defy()
{
  if (!isDefiant() || !mine(Strike::prop, helper).empty()) return false;
  fight->isOver = true; // nobody can be hurt any more
  for (Attack& a : all<Attack>()) a.remove();
  me->cure();
  me->hp = 1;
  me->enter(threatening);
  for (const char* threat : {"Beaten? By you? Not again, Keplar. Never again!",
                             "You will pay for this. You, and that pitiful creature of yours.",
                             "I will have the greatest power there is. No one will stand above me!",
                             "To fight, to devour, to rule... That is what a Boss is. That is what I AM.",
                             "AND NOTHING IN THIS WORLD WILL BRING ME DOWN!"})
    NewTextBox({.portrait = 133, .speaker = "Saishurk", .message = threat});
  return true;
}

// Out of nowhere, from the left.
static void strikeDown(Attack& fire)
{
  if (fire.strike == Strike::burst) return;
  fire.hspeed = 9;
  if (fire.x < me->x - 20) return;
  me->enter(bracing);
  fire.with = {.bursts = true, .size = 1.5};
  fire.end();
  ScreenShake(8, 10, snd_exp03);
}

void threaten()
{
  playRoomTrack(BGM_StoryMusic02);
  if (foe->state != beaten) foe->enter(beaten);
  pace(.4);
  bool rages = count<obj_Text_Queued>() <= 3;
  pose(rages ? "atkSP_02" : "atk05");
  if (past(8)) skip(rages ? 5 : 0);
  if (exists<obj_Text>() || !mine(Strike::prop, fireball).empty()) return;
  if (Attack* fire = prop(fireball, room(-20, 40), now, {.size = 2, .look = "spr_fire21"})) fire->act = strikeDown;
}

// Lands between the two. Its presence is enough.
static void comeToHelp(Attack& friendly)
{
  friendly.xscale = 1;
  if (friendly.y < floorLine) {
    friendly.hspeed = 8;
    friendly.life = friendly.age + 60;
    return;
  }
  friendly.hspeed = 0;
  friendly.with.look = "b34_idle";
  if (friendly.age < friendly.life) return;
  friendly.endless = true; // while it stands there, its foe does not get up again
  friendly.act = nullptr;
  audio->stop(BGM_StoryMusic02);
  fight->isOver = false;
  me->hp = 0;
  foe->enter(idle);
}

void brace()
{
  pose("block");
  if (!mine(Strike::burst, fireball).empty()) return;
  pose("jump");
  if (me->x < 319) {
    me->hspeed = 6;
    return;
  }
  Attack* friendly = prop(helper, room(-30, 108), now, {.weight = .24, .look = "b34_jump"});
  if (friendly) friendly->act = comeToHelp;
  next(glaring);
}

void glare()
{
  pose("angry");
  pace(.2);
}

}
