#include "battle/rewards.h"

#include "battle/screen/effects.h"
#include "battle/screen/room.h"
#include "battle/support.h"
#include "data/rooms/world.h"
#include "data/sounds/common.h"
#include "data/sources.h"
#include "frame/sound_switches.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "state/item_use.h"
#include "state/save.h"
#include "state/skills.h"
#include "state/storage.h"

#include <algorithm>
#include <cmath>

namespace battle {

namespace {

constexpr int mostDrops = 16; // in one fight, or a row of them

void take(obj_Battle_CTRL& leader, int item)
{
  leader.DropAmount++;
  dropItem(*leader.now.opponent, item);
  if (scr_itempick(item)) addTo(leader.found, {item, 1});
}

void leaveCards(obj_Battle_CTRL& leader, const RivalCard& card)
{
  PlaySoundFX(snd_Multi_ItemDrop);
  auto leave = [&](int count, auto item) {
    for (; count > 0; count--) {
      take(leader, item());
      if (leader.DropAmount >= mostDrops) return;
    }
  };
  leave(pick(card.cards), [&] { return card.card; });
  leave(pick(card.rewards), [&] {
    double roll = randomReal(0, 100);
    auto band = std::ranges::find_if(card.bands, [&](const RivalCard::Band& b) { return roll <= b.upTo; });
    return pick((band == card.bands.end() ? band - 1 : band)->items);
  });
}

// What lies about where the fight began. Towns and arenas have what the first map has.
int itemOfPlace(const BattleRequest& request)
{
  std::vector<int> materials;
  for (Gathering kind : {Gathering::Liquid, Gathering::Metal, Gathering::Stone, Gathering::Wood})
    std::ranges::copy(gatheredIn(request.dungeon, kind, 1), std::back_inserter(materials));
  if (!materials.empty()) return oneOf(materials);
  std::span<const Find> here = pickUpsIn(request.PreviousRoom->name);
  return drawFrom(here.empty() ? pickUpsIn(room_Village_Origins.name) : here);
}

int scrapDataOf(Element element)
{
  constexpr int fire = 213, ice = 214, nature = 215, thunder = 216, water = 434, steel = 451, light = 467, plain = 471,
                black = 475;
  constexpr int items[] = {fire, ice, nature, light, black, steel, thunder, water, plain, nature, plain};
  static_assert(std::size(items) == size_t(Element::count));
  return items[int(element)];
}

// The young grow quickly. The grown grow no faster than the story: the higher they stand, the more they need opponents
// near their own level.
double experienceFrom(const Creature& foe, const Creature& own)
{
  constexpr double grown = 60, high = 80, leastLesson = 0.1; // levels; a share
  double choosiness = std::clamp(2 + (own.level - grown) / 4, 2., 5.);
  double slower = std::pow(std::clamp<double>(own.level, grown, high) / grown, 3.9);
  double pace = std::clamp(500. / own.level, 10., 50.) / slower;
  double enough = std::max(1., own.level - std::clamp(high - own.level, 7., 20.)); // a level that still teaches it all
  double lesson = std::pow(std::min(1., foe.level / enough), choosiness);
  return foe.level * pace * std::max(lesson, leastLesson);
}

// Whoever is behind a creature that has won more fights learns faster by its example: some challenges admit only a few
// kinds, and a second partner is needed long after the first.
double exampleFor(const Creature& own)
{
  constexpr double levelsForDouble = 8, most = 3;
  double highest = own.level;
  for (const Creature& other : save->slot)
    if (other.vitoria > own.vitoria) highest = std::max<double>(highest, other.level);
  return std::min(1 + (highest - own.level) / levelsForDouble, most);
}

// It grows faster than the level, as the prices of the town do.
double bitsFor(const Creature& foe) { return foe.level * (8 + foe.EvoStage) + foe.level * foe.level / 2.; }

double bitsFactor()
{
  double rank = rankOf(Skill::DeepPockets), percent = rank >= 1 ? 33 : rank >= 0.75 ? 20 : rank > 0 ? 10 : 0;
  return 1 + (percent + leaderBonus(Knack::Bits)) / 100;
}

bool mayLeaveData(const BattleRequest& request, bool isSure)
{
  Growth stage = Growth(request.opponent.EvoStage);
  if (!(isSure || knows(Skill::DataKeeper)) || request.SpBattleXPBoost != 1) return false;
  if (stage == Growth::Mega || stage == Growth::Ultra) return request.IsInDungeon && request.isTopFloor;
  return request.opponent.vekk != 632 || save->bios[245] >= 2 || save->MapUnlocked[2];
}

}

void addTo(std::vector<Found>& all, Found more)
{
  auto same = std::ranges::find(all, more.item, &Found::item);
  if (same != all.end()) same->count += more.count;
  else all.push_back(more);
}

void knockLoose()
{
  auto* leader = oldest<obj_Battle_CTRL>();
  auto falls = [&](double odds) { return odds > 0 && leader->DropAmount < mostDrops && randomReal(0, 1000) < odds; };
  if (!leader) return;
  int before = leader->DropAmount;
  if (falls(fight->DropExtra)) take(*leader, itemOfPlace(*leader->request));
  if (falls(fight->DropDATAExtra)) take(*leader, scrapDataOf(fight->opponent->element));
  if (leader->DropAmount > before) PlaySoundFX(snd_ItemDrop);
}

void payFinds(obj_Battle_CTRL& leader)
{
  if (!session->Win) return;
  const BattleRequest& request = *leader.request;
  const Creature& beaten = request.opponent;
  if (request.MonsterCardLv > 0) leader.DropAmount = request.DropAmount; // what hits knocked loose takes no card's place
  double roll = randomReal(0, 100); // one for all
  int before = leader.DropAmount;
  double skill = 5 * rankOf(Skill::KeenLooter) + session->nextFight.drops + leaderBonus(Knack::Drops);
  if (leader.DropAmount < mostDrops && request.SpBattleXPBoost == 1)
    for (const Drop& drop : specialDrops())
      if (drop.fits(beaten.vekk, Growth(beaten.EvoStage), beaten.level) && roll < drop.percent + skill)
        take(leader, pick(drop.items));
  if (leader.DropAmount < mostDrops && request.IsInDungeon && !request.isTopFloor && roll < 30 + skill)
    take(leader, floorDrop);
  if (request.prize) take(leader, request.prize);
  if (leader.DropAmount > before) PlaySoundFX(snd_ItemDrop);
  if (const RivalCard* card = findRivalCard(request.MonsterCardLv); card && leader.DropAmount < mostDrops)
    leaveCards(leader, *card);

  if (!mayLeaveData(request, leader.isDataSure)) return;
  Creature& own = save->active();
  bool hasCharm = request.IsInDungeon && request.isTopFloor && own.HeldItem == dungeonCharm;
  double odds = (hasCharm ? 50 : 25) + session->nextFight.data + leaderBonus(Knack::Data);
  if (!leader.isDataSure && randomReal(0, 100) >= odds) return;
  leader.hasDataDropped = recruit(beaten) > 0;
  leader.isStorageFull = !leader.hasDataDropped;
  if (leader.isStorageFull) return;
  if (hasCharm) wear(own, 0);
  dropData(*leader.now.opponent);
  PlaySoundFX(snd_DataDrop);
}

Gain payGains(const BattleRequest& request, bool isWon)
{
  const Creature& foe = request.opponent;
  Creature& own = save->active();
  own.TotalBattles++;
  (isWon ? own.vitoria : own.derrota)++;

  Gain gain;
  double boost = request.SpBattleXPBoost * session->XpBooster;
  boost *= factorOf(Skill::Mentor, 1.1) + leaderBonus(Knack::Experience) / 100;
  double lesson = experienceFrom(foe, own);
  if (!isWon) lesson = 0.2 * std::min(lesson, experienceFrom(own, own)); // nobody learns by losing to the far stronger
  gain.xp = int(lesson * exampleFor(own) * boost);
  gain.levels = gainExperience(own, gain.xp);
  gain.friendship = isWon && own.Friendship < 100 ? 1 : 0;
  befriend(own, gain.friendship);
  gain.keplarXp = isWon ? foe.level + 5 * foe.EvoStage : 2;
  save->PlayerXp += gain.keplarXp;
  while (save->PlayerXp >= save->PlayerXpMax) {
    save->PlayerXp -= save->PlayerXpMax;
    save->PlayerLv++;
    save->PlayerXpMax = 100 * save->PlayerLv;
    save->TS_Points += pointsForLevel;
    gain.keplarLevels++;
  }
  if (!isWon) return gain;
  save->EnemiesDefeated++;
  if (!request.isChallenge) // its reward comes at the end
    gain.bits = int(bitsFor(foe) * std::max(1., request.SpBattleXPBoost)) + 20;
  gain.bits = int(std::lround(gain.bits * bitsFactor()));
  save->Money += gain.bits;
  gain.points = foe.EvoStage >= int(Growth::Mega) ? 3 : foe.EvoStage >= int(Growth::Ultimate) ? 2 : 1;
  gain.points += knows(Skill::Kinship);
  if (foe.family) familyPoints(own, Family(foe.family)) += gain.points;
  else gain.points = 0;
  if (request.WhichMapIsBeingUnlocked >= 0) save->MapUnlocked[request.WhichMapIsBeingUnlocked] = true;
  return gain;
}

}
