#include "battle/abilities/leftovers.h"

#include "art/things/things.h"
#include "battle/screen/effects.h"
#include "battle/screen/room.h"
#include "data/sounds/common.h"
#include "frame/flourishes.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/save.h"

namespace battle {

constexpr double coinWorth = 100;

void dropCoin(const Fighter& from) { create<obj_Coin_Drop>(from.x, from.y - from.tall() * 0.8); }

void obj_Coin_Drop::onCreate()
{
  sprite = thing("disc, gold", 16);
  depth = -40;
  gravity = 1;
  friction = randomReal(0.05, 0.15);
  vspeed = -randomReal(2, 12);
  hspeed = randomReal(1, 8) * (fight->player->x < x ? -1 : 1); // towards the one who has earned it
  PlaySoundFX(snd_Coin);
}

void obj_Coin_Drop::onStep()
{
  if (exists<obj_Win_Lose_HUD>()) pinned = true, depth = -3001; // before the window
}

void obj_Coin_Drop::onTouch()
{
  double ground = floorLine - sprite->size.height;
  if (x < arenaLeft || x > arenaRight - sprite->size.width) hspeed = 0;
  x = std::clamp(x, arenaLeft, arenaRight - sprite->size.width);
  if (y < ground || vspeed < 0) return;
  y = ground;
  vspeed = vspeed > 2 ? -vspeed * 0.75 : 0;
  gravity = vspeed == 0 ? 0 : 1;
}

void obj_Coin_Drop::onPress(Pointer)
{
  save->Money += coinWorth;
  if (auto* leader = oldest<obj_Battle_CTRL>()) leader->ExtraMONEY += coinWorth;
  PlaySoundFX(snd_ItemDrop_Collect);
  create<obj_CollectItem>(x + sprite->size.width / 2., y + sprite->size.height / 2.);
  remove();
}

void obj_Coin_Drop::onDraw(Painter& painter) const
{
  painter.sprite(*sprite, 0, x, y);
  if (!exists<obj_Win_Lose_HUD>()) return;
  double middle = x + sprite->size.width / 2., tip = y - 4 - stage->steps() / 5 % 2;
  for (int row = 0; row < 5; row++) painter.box({middle - row, tip - row, middle + row + 1, tip - row + 1}, white);
}

void leaveDecoy(const Fighter& fighter) { create<obj_decoy>(fighter.x, fighter.y).xscale = fighter.facing; }

void obj_decoy::onCreate()
{
  sprite = thing("wooden doll, beige", 28);
  depth = 20;
  gravity = 1;
  vspeed = -3;
  showSmoke(x, y - 20);
}

void obj_decoy::onTouch()
{
  if (lies > 0 && ++lies > 24) return remove();
  if (lies > 0 || y < floorLine || vspeed < 0) return;
  y = floorLine;
  vspeed = gravity = 0;
  lies = 1;
}

void obj_decoy::onDraw(Painter& painter) const
{
  double half = sprite->size.width / 2., falls = std::min(lies * 9., 90.);
  painter.sprite(*sprite, 0, x - half * xscale, y - sprite->size.height,
                 {xscale, 1, falls, lies > 16 ? (24 - lies) / 8. : 1});
}

}
