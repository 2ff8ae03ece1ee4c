#include "world/dungeon/run.h"

#include "battle/battle.h"
#include "data/rooms/battle.h"
#include "data/rooms/world.h"
#include "state/growth.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/events.h"
#include "world/place.h"

#include <algorithm>

namespace {

void begin(const Dungeon& dungeon)
{
  session->dungeon = std::make_shared<DungeonRun>(DungeonRun{.D_DungID = dungeon.ID, .D_DungTopFloor = dungeon.floors});
}

// The opponent as the floor would make it.
Creature markFight(BattleRequest& request)
{
  const DungeonRun& run = *session->dungeon;
  request.IsInDungeon = true;
  request.dungeon = run.D_DungID;
  request.isTopFloor = run.isOnTop();
  if (run.Start_Battle_Cond != Condition::None) request.Start_Battle_Cond = run.Start_Battle_Cond;
  int floor = run.D_Dung_Cur_Floor, level = request.opponent.level;
  return dungeonOpponent(request.opponent.vekk, level, floor, run.isOnTop(), run.dungeon().hpTraining(floor, level));
}

}

const Dungeon& DungeonRun::dungeon() const { return dungeonWith(D_DungID); }

void DungeonRun::remember(Gift found)
{
  auto known = std::ranges::find(finds, found.item, &Gift::item);
  if (known == finds.end()) finds.push_back(found);
  else known->count += found.count;
}

DungeonRun& dungeonRun()
{
  if (!session->dungeon) begin(dungeons().front());
  return *session->dungeon;
}

bool isPartOfDungeon(const Room& room)
{
  return &room == &room_D_Dungeon || &room == &room_Battle || eventLeadingTo(room);
}

bool enterDungeon(Id ID)
{
  if (!leaveFor(Curtain::Action, room_D_Dungeon)) return false;
  begin(dungeonWith(ID));
  return true;
}

bool goToFloor(int floor)
{
  if (!leaveFor(Curtain::Action, room_D_Dungeon)) return false;
  DungeonRun& run = dungeonRun();
  run.D_Dung_Cur_Floor = std::clamp(floor, 1, run.D_DungTopFloor);
  run.Start_Battle_Cond = Condition::None;
  return true;
}

bool leaveDungeon() { return leaveFor(Curtain::Back, dungeonRun().dungeon().BackRoom); }

void fightAsDweller(BattleRequest& request)
{
  if (!session->dungeon) return;
  Creature dweller = markFight(request);
  if (request.IsGlitch || request.MonsterCardLv > 0) return; // called by a whistle, and as strong as anywhere
  dweller.atribute = request.opponent.atribute;
  dweller.HeldItem = request.opponent.HeldItem;
  request.opponent = dweller;
}

void fightInDungeon(BattleRequest& request)
{
  if (!session->dungeon) return;
  Creature dweller = markFight(request), &foe = request.opponent;
  foe.hpIV = dweller.hpIV, foe.hpTRAIN = dweller.hpTRAIN, foe.spiritTRAIN = dweller.spiritTRAIN;
  recompute(foe);
}
