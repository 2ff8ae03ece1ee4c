/*
 * Holds what a player would look up in a guide: for a quest at a certain number, whom to see, what
 * to bring, and what must have happened before. The bulk is a table of tips, whose rows refer to
 * the small functions above it for errands and conditions that plain numbers cannot express. An
 * errand returns an empty Result when it is done and otherwise names what is still lacking.
 * Tip::waitsFor tells in words what holds a tip back, and a second table says from which quest on
 * a medal is worth seeking. The tables themselves change nothing; errands play the game.
 */
#include "journey/walkthrough.h"

#include "data/rooms/world.h"
#include "journey/ways.h"
#include "modes/challenges.h"
#include "story/bosses.h"
#include "story/lives/bananas.h"
#include "story/quests.h"
#include "town/store_table.h"
#include "world/wild_finds.h"

namespace journey {

using namespace quests;

namespace {

namespace item {
// These have a namespace of their own because several share their names with quests, such as
// holyRod, accelerator and cunningCod, and the quests are taken in whole above. In the goods of a
// tip the amount stands first and the item second: {5, item::wood} is five pieces of wood.
constexpr int bigMeat = 2, bandage = 3, stalk = 21, syrup = 57, goldenAcorn = 81, spareBandage = 87, stone = 177,
              boulder = 178, wood = 180, hardwood = 181, herb = 183, deluxeMushroom = 197, meatCube = 201,
              sirloin = 202, accelerator = 207, toothbrush = 211, cheerfulApple = 247, conductorLemon = 249,
              water = 254, carp = 264, tilapia = 265, blackTrout = 266, goldenCarp = 283, onionJuice = 301,
              rainbowSoup = 302, torch = 346, patty = 353, holyRod = 402, frogOil = 422, thermometer = 446,
              cunningCod = 629;
}

// ---- errands that only one quest knows ------------------------------------------------------------------------------

Result pickSomethingUp()
{
  // The quest itself tells whether anything was picked up: if it still stands at 1 after the round
  // through the village, a find is lacking. The bag is not looked at.
  goTo(room_Village_Origins);
  pickUpFinds();
  return {openEyes == 1 ? "a find in Village of Origins" : ""};
}

Result gatherBananas()
{
  recover(); // now, since whoever leaves has to begin again
  goTo(room_Clear_Oasis);
  // Bunches disappear as they are gathered, so the oldest one left is always the next to tap. Ten
  // taps are the limit, lest a bunch that stays keep the loop going. Success means that none is
  // left, which also holds if there was none to begin with.
  for (int tries = 0; tries < 10 && exists<obj_Vaknost_Bananas>(); tries++)
    tap(*oldest<obj_Vaknost_Bananas>()), attend();
  return {exists<obj_Vaknost_Bananas>() ? "a bunch of bananas that cannot be tapped" : ""};
}

// The tip covers the quest from 1 to 11. At 11 the catch is complete, and without this test fish
// would set out for ten more, since it counts from the present total.
Result catchTenFish() { return tenFish == 11 ? Result{} : fish(room_Village_Origins, 10); }

Result takeBirdOrFish()
{
  // No level is given, so the Sought keeps its default of 1 and any partner of either family will
  // do, however weak.
  auto fits = [](const Creature& c) { return Family(c.family) == Family::Bird || Family(c.family) == Family::Aquatic; };
  return takeAlong({"a Bird or Aquatic partner", fits});
}

Result takeYoungDragon()
{
  constexpr int brainpez = 21;
  // Here a single species fits, compared by its number. Again the level stays at 1.
  return takeAlong({"a young dragon from Magma Mountain", [](const Creature& c) { return c.vekk == Id(brainpez); }});
}

// recover reports nothing, so the errand counts as done whatever came of it.
Result rest() { return recover(), Result{}; }

Result passGate()
{
  // Entering the area should move the quest on. If it still stands at 23 afterwards, the gate has
  // not let anybody through.
  goTo(room_Dark_Area);
  return {bossesReturn == 23 ? "the way through the gate" : ""};
}

// The number is a template argument, so that each merchant gets a function without parameters,
// which is what a row of the table can name as its errand.
template <int store> Result meet() { return meetMerchant(store); }

// Five of each kind, less what is already in the bag.
Result buyAllSilks() { return buyWholeRug(stores::silks, 5); }

bool isDay()
{
  // Full hours since the epoch, modulo 24, give the hour of the platform's clock with no time zone
  // added. Day runs from 6:00 to 18:59; at 19:00 it is over.
  auto hours = std::chrono::floor<std::chrono::hours>(platform->now()).time_since_epoch().count() % 24;
  return hours >= 6 && hours < 19;
}
// The alley counts as buried until the stall stands. This condition and the next are opposites, so
// of the two tips for kivtheklel that use them, one at most is free at any time: the payment
// before, the quest of the builder after.
bool isAlleyBuried() { return !town::stands(town::Building::MustacheStall); }
bool isAlleyClear() { return !isAlleyBuried(); }
// True until the look is unlocked, so the tip for the silks ends by itself once they have served
// their purpose.
template <int look> bool lacks() { return !save->SkinUnlocked[look]; }
// Both ends belong to the range: isAt<cunningCod, 1, 3> holds at 1 and at 3. Tips without a quest
// of their own use it to appear for a stretch of somebody else's.
template <const Quest& quest, int first, int last> bool isAt() { return quest >= first && quest <= last; }
bool isKraiszireUnmet()
{
  // The species among the recorded story fights decides; one entry is enough to end the tip.
  return std::ranges::count(person->storyFights, story::bosses::kraiszire.species, &StoryFight::species) == 0;
}
// The ogre hunter must stand at 2 and the other quests must be closed. questsThatClose leaves him
// out of the list, or this could not come true while he is still at 2.
bool isAllElseDone() { return ogreHunter == 2 && std::ranges::all_of(questsThatClose(), &Quest::isClosed); }
// Marks somebody who has a quest but should not be sought for it, because another person or
// another step brings it forward. waitsFor then answers "its time" whenever it gets as far as this
// condition.
bool never() { return false; }

// An Id need not be whole: the table has a resident 24.5 and a giver 82.5. Givers and residents
// are numbered apart, so the kind always goes with the number.
constexpr Tip::Somebody giver(Id ID) { return {story::Giver, ID}; }
constexpr Tip::Somebody resident(Id ID) { return {story::Resident, ID}; }

// Those who come up again and again, or are easier to recognise by name, are named once here.
constexpr Tip::Somebody jydova = resident(1), brarfova = resident(2), melthok = resident(3), kivtheklel = resident(13),
                        poulnev = resident(16), maelis = resident(25), zouvsel = resident(47), douzjyx = resident(54),
                        hutell = resident(61);

}

// The table is built at the first call and kept, so the address of a row stays the same. Leads
// relies on that: it holds pointers to tips and uses them as keys of what it remembers. A quest
// may have several rows, one for each step that needs help. twentyLemons, for instance, waits for
// 10 citizens at 0 and asks for 20 conductor lemons at 1. At bossesReturn 18 three rows stand side
// by side for three different people. Rows without a quest depend on their conditions alone.
const std::vector<Tip>& tips()
{
  using enum Answers;
  // clang-format off
  static const std::vector<Tip> rows = {
      // Log-In Village
      {.at = {meatFarm, 1}, .who = resident(9), .goods = {{5, item::wood}}},
      {.at = {shyBuilder, 2}, .who = resident(8), .goods = {{10, item::wood}, {3, item::hardwood}}},
      {.at = {runawayFruit, 1, 3}, .who = giver(8), .when = never}, // her fruit comes first
      {.at = {twoSisters, 1, 3}, .who = giver(3), .when = never},
      {.at = {friendOfStones, 0}, .who = giver(7), .answers = ByTrial},
      {.at = {stuckInSand, 1}, .who = giver(9), .goods = {{1, item::water}, {1, item::deluxeMushroom}}},
      {.at = {sadLittleOne, 1}, .who = giver(10), .goods = {{1, item::cheerfulApple}}, .answers = No},
      {.at = {openEyes, 1}, .who = giver(11), .errand = pickSomethingUp},
      {.at = {tenFish, 1, 11}, .who = giver(12), .errand = catchTenFish},
      {.at = {lostFriends, 1}, .who = giver(14), .goods = {{1, item::bandage}}},
      {.at = {lostFriends, 4}, .who = giver(15), .goods = {{1, item::syrup}}},
      {.at = {acornSecret, 1}, .who = resident(24), .goods = {{3, item::goldenAcorn}}},
      {.at = {scatteredBananas, 1}, .who = giver(29), .errand = gatherBananas},
      {.at = {pointsToSpend, 0}, .who = giver(59), .keplarLevel = 2},
      {.at = {ringsOnTheWater, 1}, .who = giver(68), .errand = searchRipple},
      {.at = {betterSecret, 1}, .who = resident(24.5), .goods = {{5, item::goldenCarp}}},

      // The little admirer
      {.at = {littleAdmirer, 8}, .who = resident(23)},
      {.at = {littleAdmirer, 15}, .who = poulnev, .after = {sadLittleOne}, .wins = 360},
      {.at = {littleAdmirer, 16}, .who = jydova, .after = {travelAgent}, .wins = 370},
      {.at = {littleAdmirer, 17}, .who = brarfova, .after = {openEyes}, .wins = 380},
      {.at = {littleAdmirer, 18}, .who = melthok, .wins = 390},
      {.at = {littleAdmirer, 24}, .who = brarfova, .wins = 470},
      {.at = {littleAdmirer, 25}, .who = maelis, .wins = 480},
      {.at = {littleAdmirer, 28}, .who = maelis},

      // Server City
      {.at = {fineMushrooms, 1}, .who = giver(19), .goods = {{5, item::deluxeMushroom}}},
      {.at = {neverAsked, 0}, .who = giver(38), .answers = No}, // it only wants to be asked
      {.at = {soberByDay, 0}, .who = giver(43), .after = {littleAdmirer}, .when = isDay},
      {.at = {fifthOfStrength, 0}, .who = giver(21), .after = {littleAdmirer}},
      {.at = {twentyLemons, 0}, .who = giver(57), .citizens = 10},
      {.at = {twentyLemons, 1}, .who = giver(57), .goods = {{20, item::conductorLemon}}},
      {.at = {blackPearl, 1}, .who = giver(39), .when = never}, // the sleeper in Net Ocean has it
      {.at = {muscleOil, 1}, .who = giver(41), .goods = {{20, item::frogOil}}},
      {.at = {bakeryComesHome, 0}, .citizens = 6, .errand = meet<stores::pastries>},
      {.at = {bakeryComesHome, 3}, .who = resident(64), .goods = {{25, item::wood}, {15, item::stone}}},
      {.at = {cooksSpark, 0}, .who = giver(22), .after = {littleAdmirer}},
      {.at = {cooksSpark, 5}, .who = resident(29), .goods = {{30, item::boulder}}},
      {.at = {vainChef, 0, 1}, .who = giver(23), .errand = takeBirdOrFish},
      {.at = {missingIngredient, 1}, .who = giver(24), .goods = {{1, item::onionJuice}}},
      {.at = {missingIngredient, 0, 2}, .who = giver(25), .when = never}, // either speaks for both
      {.at = {missingIngredient, 4}, .who = resident(31), .goods = {{5, item::hardwood}, {15, item::stone}}},
      {.at = {fruitMarket, 2}, .who = resident(41), .goods = {{10, item::boulder}, {15, item::hardwood}}},
      {.at = {hungryAndAngry, 0}, .who = giver(31), .goods = {{5, item::stalk}}},
      {.at = {fishQuiz, 0, 2}, .who = giver(26), .answers = ByTrial},
      {.at = {threeFish, 1}, .who = giver(30), .goods = {{1, item::carp}, {1, item::tilapia}, {1, item::blackTrout}}},
      {.at = {luresMoveIn, 0}, .after = {threeFish}, .errand = meet<stores::lures>},
      {.at = {oldDebt, 0}, .who = giver(27), .citizens = 3},
      {.at = {oldDebt, 1, 3}, .who = giver(27), .when = never}, // the debtor is in the city
      {.at = {oldDebt, 5}, .who = giver(27), .bits = 5000},
      {.at = {emporium, 0}, .after = {littleAdmirer}, .errand = meet<stores::emporium>},
      {.at = {emporium, 2}, .who = resident(33), .goods = {{25, item::hardwood}}},
      {.at = {gotALight, 1}, .who = giver(32), .held = item::torch},
      {.at = {onlyTheStrong, 0}, .who = giver(34), .after = {littleAdmirer}, .wins = 700},
      {.at = {twoHours, 1}, .who = giver(49),
       .goods = {{1, item::thermometer}, {20, item::herb}, {1, item::rainbowSoup}}},
      {.at = {twoHours, 0, 2}, .who = giver(50), .when = never}, // the patient
      {.at = {badGirls, 0, 2}, .who = giver(47), .when = never}, // either speaks for both
      {.at = {sculptorsDragon, 1}, .who = resident(52), .errand = takeYoungDragon},
      {.at = {spareBandage, 1}, .who = giver(54), .goods = {{1, item::spareBandage}}},
      {.at = {accelerator, 1}, .who = giver(44), .goods = {{1, item::accelerator}}},
      {.at = {cleanStones, 0}, .who = giver(56), .citizens = 8, .goods = {{1, item::toothbrush}}},
      {.at = {holyRod, 1}, .who = giver(61), .goods = {{1, item::holyRod}}},
      {.at = {notSuspicious, 0}, .who = kivtheklel, .after = {oneLastJob}, .when = isAlleyBuried, .bits = 15'000},
      {.at = {afraidOfTheCity, 1}, .who = giver(60), .when = never}, // the nurse has advice

      // Dungeons
      {.at = {underYourFeet, 0}, .who = giver(67), .after = {littleAdmirer}, .medals = {128}, .held = item::bigMeat},
      {.at = {builderWhoGaveUp, 0, 1}, .who = kivtheklel, .after = {oneLastJob, underYourFeet}, .when = isAlleyClear},
      {.at = {hotDelivery, 0, 2}, .who = resident(31), .after = {missingIngredient, underYourFeet}},
      {.at = {hotDelivery, 3}, .who = giver(79), .goods = {{5, item::patty}}},
      {.at = {knightsSword, 0, 1}, .who = resident(80), .after = {holyRod, underYourFeet}},
      {.at = {extremeTraining, 0, 1}, .who = zouvsel, .after = {muscleOil, underYourFeet}, .medals = {129, 130, 131}},
      {.at = {extremeTraining, 2}, .who = resident(87)},
      {.at = {extremeTraining, 3}, .who = zouvsel},
      {.at = {stuckInALoop, 0}, .who = resident(58), .after = {firstGlitch, underYourFeet}, .keplarLevel = 60},
      {.at = {cunningCod, 4}, .who = giver(84), .goods = {{1, item::cunningCod}}},

      // The Bosses return
      {.at = {bossesReturn, 0}, .who = maelis, .after = {underYourFeet}, .wins = 650},
      {.at = {bossesReturn, 2}, .who = melthok, .wins = 700},
      {.at = {bossesReturn, 6}, .who = maelis, .wins = 720},
      {.at = {bossesReturn, 13}, .who = maelis, .wins = 900},
      {.at = {bossesReturn, 18}, .who = giver(46), .answers = Boldly}, // two duels that cannot wait any longer
      {.at = {bossesReturn, 18}, .who = giver(55), .answers = Boldly},
      {.at = {bossesReturn, 18}, .who = douzjyx, .after = {badGirls, holyRod, infinityTower}, .wins = 1000},
      {.at = {bossesReturn, 22}, .who = hutell, .medals = {8, 40, 68, 100, 24, 46, 74, 106}},
      {.at = {bossesReturn, 23}, .errand = passGate},
      {.at = {bossesReturn, 25}, .who = maelis},

      // The Ultimate Organism
      {.at = {ultimateOrganism, 0}, .who = melthok, .after = {bossesReturn}, .wins = 1100},
      {.at = {ultimateOrganism, 10}, .who = maelis, .wins = 1600},
      {.at = {ultimateOrganism, 14}, .who = maelis},
      {.at = {ultimateOrganism, 16, 16.1}, .who = maelis},
      {.at = {ultimateOrganism, 30}, .who = maelis},
      {.at = {ultimateOrganism, 31}, .who = hutell},
      {.at = {ultimateOrganism, 43}, .who = giver(103), .when = never}, // the knight knows a shorter way
      {.at = {ultimateOrganism, 43}, .who = resident(84), .errand = rest},

      // The lords of dungeons stay for ever; one win is enough
      {.who = giver(99), .when = isAt<ultimateOrganism, 20, 21>},
      {.who = giver(100), .when = isAt<ultimateOrganism, 22, 23>},
      {.who = giver(101), .when = isAt<ultimateOrganism, 24, 29>},
      {.who = giver(85), .when = isAt<cunningCod, 1, 3>},
      {.who = giver(82.5), .when = isAt<loveLetter, 3, 4>},
      {.who = giver(77), .when = isAllElseDone}, // a hundred floors, for a quest that never closes
      {.who = giver(106), .when = isKraiszireUnmet},

      // New looks
      {.after = {badGirls}, .when = lacks<1>, .errand = buyAllSilks},
      {.who = giver(64), .goods = {{50, item::bigMeat}}},
      {.who = giver(65), .goods = {{50, item::sirloin}}},
      {.who = giver(66), .goods = {{50, item::meatCube}}},
  };
  // clang-format on
  return rows;
}

std::span<const MedalTip> medalTips()
{
  // Each row pairs a challenge with the quest that must be closed before medalsWanted considers
  // it. The numbers have to be known to findChallenge, whose answer is used at once. Twelve of
  // them are the medals that tips() asks for; 132 stands here alone. A medal added to a tip needs
  // a row here too, or nobody will seek it ahead of time.
  static constexpr MedalTip rows[] = {
      {128, littleAdmirer}, {132, lostFriends},   {8, acornSecret},    {40, acornSecret},   {68, acornSecret},
      {100, acornSecret},   {24, littleAdmirer},  {46, littleAdmirer}, {74, littleAdmirer}, {106, littleAdmirer},
      {129, underYourFeet}, {130, underYourFeet}, {131, betterSecret}};
  return rows;
}

std::string Tip::waitsFor() const
{
  // The first hindrance found is the answer, and an empty string means that nothing is in the way.
  // Quests come first, then medals, numbers and the special condition. A tip with eight medals
  // names the first in its list that is not won yet. Goods, Bits and held items are not looked at
  // here.
  for (Quest quest : after)
    if (!quest.isClosed()) return "quest " + std::to_string(quest.number);
  for (int medal : medals)
    if (!findChallenge(medal)->isWon()) return "the medal of " + findChallenge(medal)->title;
  // The limits count as reached when they are met exactly: a tip for 700 wins is held back at 699
  // and free at 700. The text names the goal, not the difference.
  if (save->EnemiesDefeated < wins) return std::to_string(wins) + " wins";
  if (save->City_NPC_count < citizens) return std::to_string(citizens) + " people in the city";
  if (save->PlayerLv < keplarLevel) return "level " + std::to_string(keplarLevel) + " of the Keplar";
  // The condition is asked last and anew at each call, so a tip that depends on the hour can come
  // and go.
  return when && !when() ? "its time" : "";
}

std::vector<Quest> questsThatClose()
{
  std::vector<Quest> all;
  // The number of a quest is read from the start of its row's name, so "12 abc" would give 12. A
  // name that does not begin with a number gives 0 and is passed over.
  for (const explorer::QuestRow& row : explorer::rows)
    if (int number = std::atoi(row.name.c_str()); number && number != ogreHunter.number) all.push_back({number});
  return all;
}

}
