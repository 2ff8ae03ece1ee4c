// Fills a map with life, most of all near the place where one arrives.
#include "data/leaders.h"
#include "data/sources.h"
#include "frame/camera.h"
#include "state/growth.h"
#include "state/quests.h"
#include "state/save.h"
#include "state/skills.h"
#include "world/clearing.h"
#include "world/land.h"
#include "world/map.h"
#include "world/wild.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"
#include "world/wild_taps.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int findsAtOnce = 10;

int drawn(Span span) { return randomWhole(span.least, span.most); }

bool isByWater(Spot spot) { return isWater(spot.x - 50, spot.y) || isWater(spot.x + 50, spot.y); }

enum class Ground { Land, Shore, Water };

// The loneliest of a few free places, if asked for one that is seen on arrival.
std::optional<Spot> spotFor(Ground ground, bool nearby)
{
  auto* camera = oldest<obj_Camera>();
  auto isInSight = [&](Spot spot) { return std::abs(spot.x - camera->x) < 230 && std::abs(spot.y - camera->y) < 110; };
  std::optional<Spot> best;
  double most = -1;
  for (int tries = 0, found = 0; tries < 100 && found < 4; tries++) {
    std::optional<Spot> spot = freeSpot(ground == Ground::Water);
    if (!spot) break;
    if (ground == Ground::Shore && !isByWater(*spot)) continue;
    if (clearingAt(spot->x, spot->y) || (nearby && camera && !isInSight(*spot))) continue;
    found++;
    auto* neighbour = nearest<obj_Vekk_HUNT>(spot->x, spot->y);
    double gap = neighbour ? std::hypot(neighbour->x - spot->x, neighbour->y - spot->y) : 1e9;
    if (gap > most) most = gap, best = spot;
  }
  return best;
}

bool isAnybodyInView()
{
  for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (isInView(creature)) return true;
  return false;
}

bool swims(Id species) // where there are waters
{
  return findSpecies(species)->family == Family::Aquatic && !findMap(stage->room())->isUnderSea &&
         !fishIn(stage->room().name).empty();
}

obj_Vekk_HUNT* bring(Id species, const SpawnGroup& group, bool nearby = false)
{
  auto placeAtHome = [&](bool isNear) {
    if (!swims(species)) return spotFor(Ground::Land, isNear);
    const bool basks = oneIn(2);
    std::optional<Spot> spot = spotFor(basks ? Ground::Shore : Ground::Water, isNear);
    return spot ? spot : spotFor(basks ? Ground::Water : Ground::Shore, isNear);
  };
  std::optional<Spot> spot = placeAtHome(nearby);
  if (!spot && nearby && !isAnybodyInView()) { // rather somebody who walks than a fish on dry land
    for (int tries = 0; tries < 20 && swims(species); tries++) species = oneOf(group.species);
    spot = spotFor(Ground::Land, true);
  }
  if (!spot) spot = placeAtHome(false);
  if (!spot) spot = spotFor(Ground::Land, false);
  if (!spot) return nullptr;
  auto& creature = create<obj_Vekk_HUNT>(spot->x, spot->y);
  creature.ini = species;
  creature.iniLv = drawn(group.levels);
  if (int won = save->EnemiesDefeated; won < 15) // nobody picks on those who have just begun
    creature.iniLv = std::min(creature.iniLv, std::max(group.levels.least, save->active().level + won / 5));
  creature.CaptureLevel = drawn(group.difficulty);
  return &creature;
}

// Some creatures live in dungeons only, yet leave things that are worth having. Now and then one comes up, or a wanderer
// comes by.
Id rareVisitor(Growth strongest, int level)
{
  std::vector<Id> visitors;
  if (strongest >= Growth::Rookie) visitors.assign(std::begin(wanderers), std::end(wanderers));
  for (const Drop& drop : specialDrops())
    for (Id id : drop.species) {
      const Species* species = findSpecies(id);
      bool isLocal = std::ranges::any_of(maps(), [&](const MapRow& map) {
        return std::ranges::any_of(map.wild, [&](const SpawnGroup& g) { return std::ranges::count(g.species, id); });
      });
      if (species && species->wild.met && species->stage <= strongest && drop.fits(id, species->stage, level) &&
          !isLocal)
        visitors.push_back(id);
    }
  return visitors.empty() ? Id() : oneOf(visitors);
}

// Leaders travel once Server City is saved, and no two meet.
bool isLeaderAwaited()
{
  for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (creature.species().stage == Growth::Leader) return false;
  return quests::littleAdmirer.isClosed();
}

// One of those who visit this map, however crowded it is.
bool bringLeader(const MapRow& map)
{
  int level = std::min(map.levels().most + 10, highestLevel);
  SpawnGroup leaders{.count = 1, .species = {}, .levels = {level, level}, .difficulty = {}};
  for (const LeaderSkill& skill : allLeaderSkills())
    if (skill.visits == stage->room().name) leaders.species.push_back(skill.species);
  obj_Vekk_HUNT* leader = leaders.species.empty() ? nullptr : bring(oneOf(leaders.species), leaders, true);
  if (!leader) return false;
  leader->CaptureLevel = obj_Vekk_HUNT::hopeless;
  leader->appear();
  return true;
}

}

void obj_Wild_ItemCreator::onCreate()
{
  create<obj_Hunt_Pointer>(0, 0);
  create<obj_Hunt_Gear>(0, 0);
}

// The first time, when everybody who talks stands there already.
void obj_Wild_ItemCreator::onRoomStart()
{
  if (comes.runs()) return;
  for (int i = 0; i < findsAtOnce; i++) bringFind();
  const MapRow* map = findMap(stage->room());
  if (!map) return;
  for (const SpawnGroup& group : map->wild)
    for (int i = 0; i < group.count; i++) bring(oneOf(group.species), group, count<obj_Vekk_HUNT>() % 2 == 0);
  comes = int(300 * factorOf(Skill::BusyLands, 0.5));
}

// Who has beaten everybody in view looks at an empty land only for a moment.
void obj_Wild_ItemCreator::onStep()
{
  const double soon = 120 * factorOf(Skill::BusyLands, 0.5);
  if (comes > soon && isKeplarFree() && !isAnybodyInView()) comes = soon;
}

void obj_Wild_ItemCreator::bringCreature()
{
  comes = int(randomWhole(300, 600) * factorOf(Skill::BusyLands, 0.5));
  const MapRow& map = *findMap(stage->room());
  double rarity = factorOf(Skill::RareCompany, 0.5);
  if (map.wild.empty() || (isLeaderAwaited() && oneIn(12 * rarity) && bringLeader(map))) return;
  if (count<obj_Vekk_HUNT>() >= map.MaxMonsOnMap) return;
  const SpawnGroup& group = oneOf(map.wild);
  Id species = oneOf(group.species);
  if (oneIn(40 * rarity))
    if (Id visitor = rareVisitor(findSpecies(species)->stage, group.levels.most); visitor != Id()) species = visitor;
  if (auto* creature = bring(species, group, oneIn(2) || !isAnybodyInView())) creature->appear();
}

void obj_Wild_ItemCreator::bringFind()
{
  finds = int(randomWhole(900, 1800) * factorOf(Skill::TreasureNose, 0.5));
  if (count<obj_Wild_Item>() >= findsAtOnce) return;
  std::span<const Find> here = pickUpsIn(stage->room().name);
  std::optional<Spot> spot = spotFor(Ground::Land, count<obj_Wild_Item>() < 2);
  if (!spot) spot = spotFor(Ground::Land, false);
  if (here.empty() || !spot) return;
  if (isByWater(*spot) && oneIn(2)) {
    create<obj_Catfish>(spot->x, spot->y);
    return;
  }
  create<obj_Wild_Item>(spot->x, spot->y).ID = drawFrom(here);
}
