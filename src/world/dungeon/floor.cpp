#include "world/dungeon/floor.h"

#include "art/text/writing.h"
#include "battle/battle.h"
#include "data/rooms/battle.h"
#include "data/rooms/world.h"
#include "frame/clock.h"
#include "frame/dialogue.h"
#include "frame/flourishes.h"
#include "platform/platform.h"
#include "state/quests.h"
#include "state/skills.h"
#include "world/dungeon/bugs.h"
#include "world/dungeon/compass.h"
#include "world/dungeon/door.h"
#include "world/dungeon/events.h"
#include "world/dungeon/run.h"
#include "world/dungeon/scenery.h"
#include "world/land.h"
#include "world/place.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"
#include "world/wild_taps.h"

#include <sstream>

// ---- building -------------------------------------------------------------------------------------------------------

namespace {

constexpr double middleX = viewWidth / 2, middleY = viewHeight / 2;

struct Foothold {
  double x, y;
};
const std::vector<Foothold> formations[] = {
    {}, {{269, 175}}, {{189, 175}, {349, 175}}, {{269, 145}, {189, 215}, {349, 215}}};

void placeDwellers(const CellPlan& cell, double left, double top, bool areFallen)
{
  for (size_t i = 0; i < cell.dwellers.size(); i++) {
    auto [x, y] = formations[cell.dwellers.size()][i];
    if (areFallen) create<obj_Dead_Vekk>(left + x, top + y).be(cell.dwellers[i].species);
    else create_dungeon_oponent(cell.dwellers[i], left + x, top + y);
  }
}

void fill(const CellPlan& cell, double left, double top)
{
  const DungeonRun& run = dungeonRun();
  bool isFallen = run.dungeon().isFallen && run.dungeon().isFallen(run.D_Dung_Cur_Floor);
  double x = left + middleX;
  switch (cell.room_ID) {
  case CellKind::Portal: create<obj_D_Dungeon_Portal>(x, top + middleY); break;
  case CellKind::Chest: create<obj_Dungeon_Chest>(x, top + 150); break;
  case CellKind::Hatchery: create<obj_Hatchery>(x, top + 150); break;
  case CellKind::Totem: create<obj_Status_Totem>(x, top + 150); break;
  case CellKind::Gathering: create<obj_GatheringSpot>(x, top + 160); break;
  case CellKind::BugNest: create<obj_BugNest>(x, top + 175); break;
  case CellKind::Spawner:
    if (!isFallen)
      create<obj_Infinite_Spawner>(x, top + 175).guard = create_dungeon_oponent(cell.dwellers[0], x, top + 175);
    break;
  case CellKind::Boss:
    if (cell.dwellers.empty()) break;
    create<obj_Dungeon_Prize_Chest>(x, top + 110).guard = create_dungeon_oponent(cell.dwellers[0], x, top + 200);
    break;
  default: placeDwellers(cell, left, top, isFallen);
  }
}

void buildCells(const FloorPlan& plan, art::Tiles tiles)
{
  auto seed = uint32_t(chance->draw());
  stage->scene().width = plan.columns * viewWidth;
  stage->scene().height = plan.rows * viewHeight;
  for (const CellPlan& cell : plan.cells) {
    int left = cell.column * viewWidth, top = cell.row * viewHeight;
    art::Ways ways{cell.row != 0, cell.column != plan.columns - 1, cell.row != plan.rows - 1, cell.column != 0};
    create<obj_D_Rooms>(left, top).build({tiles, ways, left, top, seed, dungeonRun().D_Dung_Cur_Floor});
    if (cell.room_ID != CellKind::Boss) strewScenery(tiles, left, top);
    fill(cell, left, top);
  }
}

void welcome(const FloorEvent& event, double left, double top)
{
  const auto& everyone = stage->scene().everyone();
  size_t before = everyone.size();
  event.arrive(left, top);
  for (size_t i = before; i < everyone.size(); i++)
    if (!dynamic_cast<obj_water*>(everyone[i].get()))
      oldest<D_Dungeon_CTRL>()->visitors.emplace_back(everyone[i].get());
}

void restByCampfire(DungeonRun& run)
{
  if (run.D_Dung_Cur_Floor <= run.highestFloor) return;
  run.highestFloor = run.D_Dung_Cur_Floor;
  Creature& own = save->active();
  if (!knows(Skill::Campfire) || !own.isCreature() || own.hp >= own.maxhp) return;
  own.hp = std::min(own.maxhp, own.hp + std::floor(own.maxhp / 10));
  showGain("Campfire", 525, 44);
}

void buildFloor()
{
  DungeonRun& run = dungeonRun();
  const Dungeon& dungeon = run.dungeon();
  const Dungeon::Storey& storey = dungeon.storey(run.D_Dung_Cur_Floor);
  session->CanRecover = false;
  session->BattleBG = storey.BattleBG;
  restByCampfire(run);

  std::vector<const FloorEvent*> events = eventsOn(dungeon.ID, run.D_Dung_Cur_Floor);
  for (const FloorEvent* event : events)
    if (event->room) {
      audio->stopAll();
      return stage->enter(*event->room);
    }

  Circumstances given{.stepOfLastArc = quests::ultimateOrganism,
                      .isProspector = knows(Skill::Prospector),
                      .hasQuietFeet = knows(Skill::QuietFeet),
                      .isDeserted = !events.empty()};
  Chance dice(chance->draw());
  FloorPlan plan = planFloor(dungeon, run.D_Dung_Cur_Floor, given, dice);
  CellPlan& start = plan.cells[plan.start];
  if (given.isDeserted && !run.isOnTop()) start.room_ID = CellKind::Empty; // somebody stands there
  double left = start.column * viewWidth, top = start.row * viewHeight;

  create<D_Dungeon_CTRL>(0, 0); // first of all: it rules before the creatures take their step
  create<obj_D_Dungeon_Camera>(left + middleX, top + middleY);
  buildCells(plan, storey.tiles);
  std::ostringstream about;
  about << "Dungeon ID: " << dungeon.ID.number() << "\nFloor: " << run.D_Dung_Cur_Floor
        << "\nMax Floors: " << run.D_DungTopFloor << "\n===============";
  platform->log(about.str());
  for (const FloorEvent* event : events) welcome(*event, left, top);
  if (!run.isOnTop()) createArrows();
  if (!run.isOnTop() && run.UsingZeanel) create<obj_Zeanel>(0, 0);

  session->MapMusic = dungeon.music;
  create<obj_Temporeal>(0, 0);
  create<obj_BG_World_mus>(0, 0);
  create<obj_Hunt_Pointer>(0, 0);
  create<obj_Hunt_Gear>(0, 0);
  create<obj_Place_HUD>(0, 0);
  create<obj_Floor_Sign>(0, 0);
  create<obj_Focus>(0, 0).leavesArrows = true;
  create<obj_Dungeon_Exit>(6, 6).BackRoom = dungeon.BackRoom;
  platform->keepScreenOn(true);
}

}

const Room room_D_Dungeon = define<room_D_Dungeon>({.build = buildFloor});

// ---- watching -------------------------------------------------------------------------------------------------------

void D_Dungeon_CTRL::onRoomEnd()
{
  auto* curtain = oldest<obj_Transition>();
  stage->scene().persistent = curtain && curtain->target == RoomRef(room_Battle);
  bagBeforeFight.assign(save->Mitem.begin(), save->Mitem.end());
}

void D_Dungeon_CTRL::onRoomStart()
{
  stage->scene().persistent = false;
  if (!bagBeforeFight.empty()) comeBackFromFight();
}

void D_Dungeon_CTRL::comeBackFromFight()
{
  DungeonRun& run = dungeonRun();
  run.wins += session->Win;
  run.Start_Battle_Cond = Condition::None;
  for (int item = 1; int before : std::exchange(bagBeforeFight, {})) {
    if (save->Mitem[item] > before) run.remember({item, save->Mitem[item] - before});
    item++;
  }
  auto* prize = oldest<obj_Dungeon_Prize_Chest>();
  if (!prize || !prize->guard || prize->guard->isThere()) return; // it was somebody else
  isFailed = !session->Win;
  prize->isEarned = session->Win;
}

void D_Dungeon_CTRL::onStep()
{
  constexpr int breath = 20; // the story may have more to say
  watchCreatures();
  calm = isKeplarFree() && CanMove() && !exists<obj_OW_Item_Collect>() ? calm + 1 : 0;
  if (calm < breath) return;
  if (dungeonRun().isOnTop() && isDone()) create<obj_Dungeon_Complete_HUD>(0, 0).open(!isFailed);
  else if (!isFailed) offerWayOut();
}

void D_Dungeon_CTRL::watchCreatures()
{
  constexpr double sight = 110; // beyond the edge of the view; the others need no pictures yet
  const Scene::View& view = stage->scene().view;
  Box near{view.x - sight, view.y, view.x + viewWidth + sight, view.y + viewHeight + sight};
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) {
    creature.standsGuard = true;
    creature.visible = near.contains(creature.x, creature.y);
    if (dungeonRun().isOnTop()) creature.MyStats = Condition::None, creature.MyDamage = 0;
    if (creature.MyDamage < 1) continue;
    create<obj_Death_FX>(creature.x, creature.y); // worn down by gear, it leaves no data here
    creature.remove();
  }
}

bool D_Dungeon_CTRL::isDone() const
{
  auto* prize = oldest<obj_Dungeon_Prize_Chest>();
  if (prize && !isFailed && prize->frame != Dungeon_Box::opened) return false;
  return !exists<obj_Vekk_HUNT>() && !exists<obj_Data_Drop_Map>() &&
         std::ranges::none_of(visitors, [](const AnyRef& visitor) { return bool(visitor); });
}

// A creature without health can neither fight nor get well by itself down here.
void D_Dungeon_CTRL::offerWayOut()
{
  const Creature& own = save->active();
  bool hasFainted = own.isCreature() && own.hp < 1;
  if (std::exchange(knowsOfFainting, hasFainted) || !hasFainted) return;
  ask({.title = "Worn out",
       .words = own.VekkName + " cannot fight any more. Leave the dungeon?",
       .note = "Medicine from your gear would help.",
       .yes = "Stay",
       .no = "Leave",
       .onNo = leaveDungeon});
}

void D_Dungeon_CTRL::onKey(Key key)
{
  constexpr struct {
    Key key;
    int slot;
  } gearKeys[] = {{Key::F, 3}, {Key::C, 4}, {Key::H, 5}};
  if (!isKeplarFree()) return;
  const obj_Bug* bug = oldest<obj_Bug>();
  for (auto [letter, slot] : gearKeys) {
    if (key != letter) continue;
    const Item* gear = findItem(save->HuntGear[slot]);
    if (!gear || gearSlotOf(*gear) != slot || save->Mitem[gear->id] == 0) openGear(slot);
    else useGear(*gear, bug ? bug->x : middleX, bug ? bug->y : middleY);
  }
}

void clearFloor()
{
  if (!exists<obj_Dungeon_Complete_HUD>()) create<obj_Dungeon_Complete_HUD>(0, 0).open(true);
}

void mournFloor(const char* words) { create<obj_Dungeon_Complete_HUD>(0, 0).mourn(words); }

void hurtCompanion(double share)
{
  Creature& own = save->active();
  double lost = std::clamp(std::floor(own.maxhp * share), 0., std::max(own.hp, 0.));
  own.hp -= lost;
  if (lost > 0) showLoss("- " + art::grouped(long(std::ceil(lost))) + " HP", 525, 42);
}
