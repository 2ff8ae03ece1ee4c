// Who stands on the other side: how strong, and what the rules of special fights make of it.
#include "battle/opponents.h"

#include "battle/hit.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "stage/chance.h"
#include "state/growth.h"
#include "state/quests.h"

#include <algorithm>
#include <cmath>

namespace {

struct Values {
  double hp = 0, attack = 0, defence = 0, spirit = 0;
};

Creature opponent(Id id, int level, Values individual, Values training)
{
  const Species* species = findSpecies(id);
  assert(species && "nobody knows that opponent");
  Creature c;
  become(c, *species);
  c.vekk = id; // also of a form that has no row of its own
  c.level = std::clamp(level, 1, 100);
  c.hpIV = individual.hp;
  c.atkIV = c.spatkIV = individual.attack;
  c.defIV = c.spdefIV = individual.defence;
  c.hpTRAIN = training.hp;
  c.atkTRAIN = c.spatkTRAIN = training.attack;
  c.defTRAIN = c.spdefTRAIN = training.defence;
  c.spiritTRAIN = training.spirit;
  recompute(c);
  c.hp = c.maxhp;
  return c;
}

double drawn() { return randomWhole(0, 30); }

}

Creature wildOpponent(Id species, int level)
{
  Creature c = opponent(species, level, {}, {});
  for (Id form : {4.1, 20.1, 34.1, 49.1, 86.1, 579.1})
    if (species == form) return opponent(species, level, {30, 30, 30}, {});
  for (double* value : {&c.hpIV, &c.atkIV, &c.spatkIV, &c.defIV, &c.spdefIV}) *value = drawn();
  recompute(c);
  c.hp = c.maxhp;
  return c;
}

Creature dungeonOpponent(Id species, int level, int floor, bool isTopFloor, double hpTraining)
{
  double l = level;
  Values training = isTopFloor ? Values{std::clamp(floor, 1, 100) * 5000., l * 15, l * 5, 20}
                               : Values{hpTraining ? hpTraining : l * session->HPTrainMulti, l * 8, l * 5, 10};
  Creature c = opponent(species, level, {isTopFloor ? 28. : 15., 0, 15}, training);
  c.atkIV = drawn();
  c.spatkIV = drawn();
  recompute(c);
  return c;
}

double challengeHpTraining(int level, int stage) { return level * 3 * stage / 2; }

Creature challengeOpponent(Id species, int level)
{
  const Species* known = findSpecies(species);
  double l = level, hp = challengeHpTraining(level, known ? int(known->stage) : 1);
  return opponent(species, level, {15, 15, 15}, {hp, l * 5, l * 5, 10});
}

Creature infinityOpponent(Id species, int wavesWon)
{
  int level = 85 + std::clamp(wavesWon / 20, 0, 15);
  double l = level, defence = std::clamp(wavesWon / 5, 0, 30);
  return opponent(species, level, {30, 0, defence}, {100 + std::clamp<double>(wavesWon, 0, 500 * l), l * 2, l * 4, 10});
}

Creature bossOpponent(Id species, int level, BossTraining each)
{
  double l = level;
  return opponent(species, level, {15, 15, 15}, {l * each.hp, l * each.attack, l * each.defence, 20});
}

namespace battle {

namespace {

constexpr double giantMight = 0.48; // times their species' own: of rivals and whoever else has no row below
constexpr int bearableInRow = 3; // giants that follow one another without a rest
constexpr double amongMany = 0.4; // where there are more of them, each strikes with so much of its might

// Bosses that have their own strength, whatever their level says.
struct Boss {
  Id species;
  bool (*when)(const BattleRequest&) = nullptr; // left out: always
  double might; // of its blows; build/arena --bosses tells what comes of it
  double hpIV = 30, hpTraining = 0, hp = 0; // training or all of it; neither: as its level has
  Strength strength = {};
};

using quests::bossesReturn, quests::ultimateOrganism;
constexpr int SaishurkGone = 17, FirstFragment = 11, FionaneFought = 19, SashezFought = 34;

bool inDungeon(const BattleRequest& r) { return r.IsInDungeon; }
template <const Room& room> bool comingFrom(const BattleRequest& r) { return r.PreviousRoom == RoomRef(room); }
bool beforeLastAct(const BattleRequest&) { return bossesReturn < SaishurkGone; }
bool inLastAct(const BattleRequest&) { return bossesReturn >= SaishurkGone; }
bool onTheMountain(const BattleRequest& r)
{
  return comingFrom<room_Magma_Mountain>(r) && ultimateOrganism == FionaneFought;
}
bool inTheRuins(const BattleRequest& r) { return comingFrom<room_Link_Ruins>(r) && ultimateOrganism == SashezFought; }
bool isSpecial(const BattleRequest& r)
{
  return r.MonsterCardLv > 0 || r.IsGlitch || r.IsInDungeon || comingFrom<room_Ancient_Domain_Bottom>(r) ||
         comingFrom<room_Processor_Domain_Final_Floor>(r);
}
bool beforeTheTower(const BattleRequest& r) { return isSpecial(r) && ultimateOrganism < FirstFragment; }

// clang-format off
const Boss bosses[] = {
  {.species = 86.1, .might = 0.40},
  {.species = 20.1, .might = 0.69, .hp = 85'800, .strength = {9825, 13585, 10425, 15555}},
  {.species = 49.1, .when = beforeLastAct, .might = 0.85, .hp = 154'550, .strength = {15042, 16491, 13248, 10867}},
  {.species = 49.1, .when = inLastAct, .might = 0.74, .hp = 220'000, .strength = {18530, 20315, 17500, 12700}},
  {.species = 233.1, .might = 0.74, .hp = 184'400, .strength = {16480, 18344, 14096, 12944}},
  {.species = 579.1, .might = 0.92, .hp = 128'940, .strength = {15879, 13936, 10720, 11390}},
  {.species = 58.1, .when = isSpecial, .might = 0.80, .hpTraining = 280'000},
  {.species = 69.1, .when = isSpecial, .might = 0.90, .hpTraining = 280'000},
  {.species = 87.1, .when = isSpecial, .might = 0.27, .hpTraining = 400'000},
  {.species = 185.1, .when = beforeTheTower, .might = 0.35, .hpTraining = 430'000},
  {.species = 211, .when = comingFrom<room_Dark_Area>, .might = 1.50, .hpIV = 25, .hpTraining = 200'000},
  {.species = 633, .when = inDungeon, .might = 1.30, .hpTraining = 1'500'000},
  {.species = 749, .when = inDungeon, .might = 0.92, .hpTraining = 1'500'000},
  {.species = 687, .when = inDungeon, .might = 0.54, .hpTraining = 6'500'000},
  {.species = 751, .when = inDungeon, .might = 0.70, .hpTraining = 1'200'000},
  {.species = 775, .when = onTheMountain, .might = 1.07, .hpTraining = 530'000},
  {.species = 202, .when = inTheRuins, .might = 1.56, .hpTraining = 550'000},
  {.species = 337.1, .when = inDungeon, .might = 0.82, .hpTraining = 550'000},
  {.species = 364.1, .when = inDungeon, .might = 1.02, .hpTraining = 550'000},
  {.species = 366.1, .when = inDungeon, .might = 0.81, .hpTraining = 550'000},
  {.species = 337, .when = inDungeon, .might = 0.79, .hpTraining = 1'600'000},
  {.species = 364, .when = inDungeon, .might = 1.01, .hpTraining = 1'600'000},
  {.species = 366, .when = inDungeon, .might = 0.80, .hpTraining = 1'600'000},
  {.species = 778, .when = inDungeon, .might = 0.42, .hpTraining = 1'600'000},
  {.species = 776, .when = comingFrom<room_Kernel_Zone>, .might = 1.33, .hpTraining = 620'000},
  {.species = 777, .might = 0.62, .hpTraining = 1'800'000},
};
// clang-format on

const Boss* bossOf(const BattleRequest& request)
{
  for (const Boss& boss : bosses)
    if (boss.species == request.opponent.vekk && (!boss.when || boss.when(request))) return &boss;
  return nullptr;
}

}

bool meetsNamedBoss(const BattleRequest& request) { return bossOf(request); }

void settleOpponent(BattleRequest& request)
{
  Creature& c = request.opponent;
  bool isRival = request.MonsterCardLv > 0, losesHealth = false;
  if (isRival) c.hpIV = 10, c.hpTRAIN = c.level * 3500.;
  else if (request.IsGlitch) {
    c.hpIV = 0, c.hpTRAIN = c.level * request.HPTrainMulti;
    losesHealth = true;
    c.family = randomWhole(0, int(Family::count) - 1);
    c.atribute = randomWhole(0, 4);
    c.ElemAttribute = randomWhole(0, int(Element::count) - 1);
  } else if (!request.IsInDungeon && !request.isChallenge && !request.isInfinityMode) {
    c.hpTRAIN = c.level * request.HPTrainMulti;
    losesHealth = true;
  }
  recompute(c);
  if (const Boss* boss = bossOf(request)) {
    losesHealth = false;
    c.hpIV = boss->hpIV;
    if (boss->hpTraining > 0) c.hpTRAIN = boss->hpTraining;
    recompute(c);
    if (boss->hp > 0) c.maxhp = boss->hp;
  }
  c.maxhp = std::max(1., std::floor(c.maxhp));
  c.hp = losesHealth ? std::max(1., std::floor(c.maxhp * (1 - request.OW_dmg))) : c.maxhp;
}

double beginnersLuck(const BattleRequest& request)
{
  constexpr double amongEquals = 2.2, lastsWins = 20;
  bool isWild = request.SpBattleXPBoost == 1 && request.MonsterCardLv == 0;
  if (!isWild || !comingFrom<room_Village_Origins>(request)) return 1;
  int stagesAbove = std::clamp(request.opponent.EvoStage - save->active().EvoStage, 0, 2);
  double atFirst = amongEquals * std::exp2(stagesAbove);
  return std::lerp(atFirst, 1, std::min(1., save->EnemiesDefeated / lastsWins));
}

void settleStrength(Fighter& opponent, const BattleRequest& request)
{
  if (request.IsInDungeon && !request.IsGlitch && request.MonsterCardLv == 0) { // it fights harder at home
    double attack = opponent.who.level * (request.isTopFloor ? 15 : 8), defence = opponent.who.level * 5;
    Strength& strength = opponent.strength;
    strength.attack += attack, strength.specialAttack += attack;
    strength.defence += defence, strength.specialDefence += defence;
  }
  const Boss* boss = bossOf(request);
  opponent.hasFixedStrength = boss && boss->hp > 0;
  if (opponent.hasFixedStrength) opponent.advantage = {}, opponent.strength = boss->strength;
  opponent.giant = boss || isGiant(opponent);
  // An advantage tells in every blow, and a giant needs many to fall: its force takes no part in that.
  if (opponent.giant) opponent.might = (boss ? boss->might : giantMight * opponent.craft) / opponent.advantage.factor;
  if (opponent.giant) opponent.craft = 1;
  if (opponent.giant && request.fightsInRow > bearableInRow) opponent.might *= amongMany;
}

}
