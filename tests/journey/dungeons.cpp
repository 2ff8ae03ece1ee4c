// Up the floors of a dungeon: to each portal without losing the way, past whatever lies next door.
#include "data/rooms/world.h"
#include "frame/transition.h"
#include "journey/outdoors.h"
#include "journey/partner.h"
#include "journey/sources.h"
#include "journey/ways.h"
#include "state/growth.h"
#include "world/dungeon/bugs.h"
#include "world/dungeon/door.h"
#include "world/dungeon/events.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/run.h"
#include "world/wayfinding.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

namespace journey {

using namespace wayfinding;

namespace {

// The order matters: the searches below take the first that is strong enough, and so spare the
// better ones.
constexpr int medicines[] = {26, 27, 28, 29}, swatters[] = {503, 504, 505}; // the weakest first
constexpr int smokeBomb = 70, spareBandage = 87;

bool isInside(Id dungeon) { return session->dungeon && session->dungeon->D_DungID == dungeon; }

// ---- provisions -----------------------------------------------------------------------------------------------------

int medicineThatSuits()
{
  auto isEnough = [](int item) { return findItem(item)->use.hp * 3 >= partner().maxhp; };
  // Enough is a third of full health: at 300 maxhp, a medicine that gives 100. The last one is
  // left out of the search, so that it is the answer when none is enough.
  return *std::find_if(std::begin(medicines), std::end(medicines) - 1, isEnough);
}

int medicineInBag()
{
  if (save->Mitem[medicineThatSuits()] > 0) return medicineThatSuits();
  // Otherwise the strongest in the bag. With an empty bag this gives the weakest, which apply
  // refuses because there is none, and that ends the loop in patchUp.
  return *std::find_if(std::rbegin(medicines), std::rend(medicines) - 1, [](int item) { return save->Mitem[item]; });
}

void pack(int floors)
{
  constexpr int forTheTop = 4; // times the partner's health; and once for each floor
  const Item& medicine = *findItem(medicineThatSuits());
  // For 10 floors, 300 maxhp and a medicine of 100 this is 14 * 300 / 100 = 42 doses. What the bag
  // holds is taken off below, and at most half of the Bits is spent.
  const int doses = int(std::ceil((floors + forTheTop) * partner().maxhp / medicine.use.hp));
  buyAtHome(medicine.id, std::min(doses - save->Mitem[medicine.id], int(save->Money / 2 / medicine.price)));
  for (int item : {smokeBomb, spareBandage})
    if (save->Mitem[item] < floors / 2 && minutesFor(item, floors) < 1) std::ignore = obtain(item, floors);
}

// Whether the key did anything is read from the bag: true means that there is less of the gear
// than before.
bool apply(int gear, Key key)
{
  const int before = save->Mitem[gear];
  if (before == 0) return false;
  if (save->HuntGear[gearSlotOf(*findItem(gear))] != gear) takeInHand(gear);
  think();
  hitKey(key);
  return save->Mitem[gear] < before;
}

// ---- one floor ------------------------------------------------------------------------------------------------------

void swat(const obj_Bug& bug)
{
  auto isStrongEnough = [&](int item) { return save->Mitem[item] && findItem(item)->hunt.zap >= bug.Bug_Level; };
  if (auto swatter = std::ranges::find_if(swatters, isStrongEnough); swatter != std::end(swatters))
    apply(*swatter, Key::F);
}

Dungeon_Thing* treasureIn(Cell cell)
{
  Dungeon_Thing* thing = foundIn<Dungeon_Box>(cell);
  if (!thing) thing = foundIn<obj_GatheringSpot>(cell);
  return thing && !thing->prompt().empty() ? thing : nullptr;
}

// Nests can be heard from next door.
Way chooseWay(Cell portal)
{
  for (Way way : {Up, Right, Down, Left})
    if (treasureIn(ownCell().beyond(way))) return way;
  // Asked only while the portal is in another cell, so at least one way is expected; front and
  // back below rely on it.
  std::vector<Way> ways = waysTo(portal);
  if (ways.size() > 1 && drawn(0, 1)) std::swap(ways[0], ways[1]);
  // With a nest ahead the last way is taken instead. If there is just one way, front and back are
  // the same and it leads past the nest after all.
  return foundIn<obj_BugNest>(ownCell().beyond(ways.front())) ? ways.back() : ways.front();
}

// Where the dungeon has bosses this is false even at the highest level, so takeTurn fights the
// guards there instead of smoking them out.
bool hasNothingToGain() { return partner().level == highestLevel && dungeonRun().dungeon().bosses.empty(); }

// The story may begin a fight as soon as one arrives.
void goUp()
{
  if (!eventsOn(dungeonRun().D_DungID, dungeonRun().D_Dung_Cur_Floor + 1).empty()) patchUp(1);
  if (auto* portal = oldest<obj_D_Dungeon_Portal>()) tap(*portal);
}

// One thing that the cell asks for. False: the partner cannot go on.
bool takeTurn()
{
  waitUntil([] { return !isIn(room_D_Dungeon) || (oldest<obj_D_Dungeon_Camera>()->isAtRest() && CanMove()); });
  wait(2); // a nest wakes
  // True says that the climb may go on, not that something was done. The caller looks at the room
  // again and asks for another turn.
  if (!isIn(room_D_Dungeon) || !CanMove() || exists<obj_Transition>()) return true;
  if (partner().hp < 1 && !dungeonRun().isOnTop()) {
    const bool isUp = patchUp(1);
    if (auto* winner = foundIn<obj_Vekk_HUNT>(ownCell())) throwGear(smokeBomb, *winner); // once is enough
    return isUp;
  }
  if (const obj_Bug* bug = oldest<obj_Bug>()) swat(*bug);
  if (!isIn(room_D_Dungeon) || exists<obj_Transition>()) return true;

  // A Ref, since the guard may be gone by the time patchUp has finished; it is tested once more
  // before the fight.
  if (Ref<obj_Vekk_HUNT> guard = foundIn<obj_Vekk_HUNT>(ownCell()); guard && !exists<obj_SmokeBomb>()) {
    if (!guard->isThere() || (hasNothingToGain() && throwGear(smokeBomb, *guard))) return true;
    // patchUp is content with half the share it aims at. On top it heals towards 98 percent and
    // fights from 49, below it heals towards 75 and fights from 37.5.
    if (!patchUp(dungeonRun().isOnTop() ? 0.98 : 0.75)) return false;
    if (guard) fightWild(*guard);
  } else if (auto* data = oldest<obj_Data_Drop_Map>(); data && isInView(*data)) {
    think(), hitKey(Key::E);
  } else if (Dungeon_Thing* treasure = treasureIn(ownCell())) {
    tap(*treasure);
    wait(second);
  } else if (auto* portal = oldest<obj_D_Dungeon_Portal>()) {
    if (cellOf(*portal) != ownCell()) tap(arrowOf(chooseWay(cellOf(*portal))));
    else goUp();
  }
  return true;
}

// Of a room of the story that stands for a floor.
bool goThrough()
{
  auto* portal = oldest<obj_D_Dungeon_Portal>();
  return portal && tap(*portal);
}

void enter(const Dungeon& dungeon, int floors, const Answer& answer)
{
  recover();
  pack(floors);
  if (!dungeon.entrance) return setOutFor(dungeon.ID);
  goTo(*dungeon.entrance, answer);
  // One push may not open the door, for instance when a scene comes between, so it is tried up to
  // three times while the door is there.
  for (int taps = 0; taps < 3 && exists<obj_DungeonDoor>(); taps++) {
    const Ref<obj_DungeonDoor> door = oldest<obj_DungeonDoor>();
    lookAt(door->x, door->y);
    think();
    hitKey(Key::E);
    attend(answer);
  }
}

Result giveUp(const Dungeon& dungeon)
{
  // Read before going home, as the run may be over afterwards.
  const int floor = session->dungeon ? session->dungeon->D_Dung_Cur_Floor : 0;
  goHome();
  return {"the strength to get past floor " + std::to_string(floor) + " of " + std::string(dungeon.name)};
}

}

bool patchUp(double health)
{
  if (partner().hp < 1 && waitUntil(Popup::top, 3 * second)) closeWindows(); // it is asked whether to leave
  if (!exists<obj_Hunt_Gear>()) return partner().hp >= health / 2 * partner().maxhp;
  if (partner().machucado > 0) apply(spareBandage, Key::H);
  while (partner().hp < health * partner().maxhp && apply(medicineInBag(), Key::H)) continue;
  // Half the share will do, so that a bag that runs out does not end the climb at once: asked for
  // full health at 300 maxhp, 150 is still a yes.
  return partner().hp >= health / 2 * partner().maxhp;
}

int levelFor(Id ID)
{
  const Dungeon& dungeon = dungeonWith(ID);
  return dungeon.levelOn(dungeon.floors - 1);
}

Result climb(Id ID, int floor, const Answer& answer)
{
  const Dungeon& dungeon = dungeonWith(ID);
  const int goal = floor == topFloor ? dungeon.floors : floor;
  if (!canEnter(dungeon)) return {"the way into " + std::string(dungeon.name)};
  // The climb only leads upwards, so a run that is already above the goal is of no use and the
  // dungeon is entered anew. A run at or below it is carried on.
  if (!isInside(ID) || dungeonRun().D_Dung_Cur_Floor > goal) enter(dungeon, goal, answer);
  // Ten minutes for each floor up to the goal, so 50 for five. The loop also ends when the run
  // does, and the goal is then reported as not reached.
  for (long end = now() + goal * 10 * minute; isInside(ID); attend(answer)) {
    if (dungeonRun().D_Dung_Cur_Floor == goal && !exists<obj_Transition>()) return {};
    if (now() > end) throw Stuck("The floors of " + std::string(dungeon.name) + " do not end");
    if (isIn(room_D_Dungeon) && !takeTurn()) return giveUp(dungeon);
    // Rooms of the story on the way are left by their portal. The goal is excepted, so that the
    // player stays in its room and the check above can end the climb.
    if (eventLeadingTo(stage->room()) && !exists<obj_Transition>() && dungeonRun().D_Dung_Cur_Floor != goal &&
        !goThrough())
      return {"the way on in " + std::string(dungeon.name)};
  }
  return {"the way to floor " + std::to_string(goal) + " of " + std::string(dungeon.name)};
}

Result clear(Id ID)
{
  // climb would take a run that stands on top for done, so it is left first and a new one begins.
  if (isInside(ID) && dungeonRun().isOnTop()) goHome();
  if (Result climbed = climb(ID); !climbed) return climbed;
  if (!exists<obj_Dungeon_Prize_Chest>()) return {}; // the story has the top floor
  for (long end = now() + 30 * minute; !exists<obj_Dungeon_Complete_HUD>(); attend()) {
    if (now() > end) throw Stuck("The top floor does not end");
    // With no foe, treasure or data about, the loop just attends until the HUD shows that the
    // dungeon is complete.
    if (exists<obj_Vekk_HUNT>() || treasureIn(ownCell()) || exists<obj_Data_Drop_Map>())
      if (!takeTurn()) return giveUp(dungeonWith(ID));
  }
  // Kept before leaving, as the chest belongs to the floor.
  const bool isWon = oldest<obj_Dungeon_Prize_Chest>()->isEarned;
  wait(3 * second);
  person->takePicture(isWon ? "dungeon-cleared" : "dungeon-lost");
  push("Leave");
  attend();
  return {isWon ? "" : "a win on top of " + std::string(dungeonWith(ID).name)};
}

}
