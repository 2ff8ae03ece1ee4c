#include "modes/challenges.h"

#include "art/signs/tiles.h"
#include "battle/fighter.h"
#include "state/quests.h"

#include <algorithm>

namespace {

using namespace quests;
using enum Growth;
using enum Family;
using Restriction = Challenge::Restriction;

Restriction only(Family family)
{
  return {std::string(art::nameOf(family)) + "-Species only",
          [=](const Creature& c) { return Family(c.family) == family; }};
}
Restriction stages(std::string text, Growth from, Growth to)
{
  return {std::move(text), [=](const Creature& c) { return Growth(c.EvoStage) >= from && Growth(c.EvoStage) <= to; }};
}
Restriction hpTrainedTo(int least)
{
  return {std::to_string(least) + "+ HP Train.", [=](const Creature& c) { return c.hpTRAIN >= least; }};
}
bool isStranger(const Creature& c) { return c.Friendship <= 10; }
bool isDragonWithoutWind(const Creature& c)
{
  return Family(c.family) == Dragon && Element(c.ElemAttribute) != Element::Wind;
}

template <Quest... all> bool after() { return (all.isClosed() && ...); }
template <int challenge> bool afterMedal() { return save->medal[challenge]; }
using Lock = Challenge::Lock;
constexpr Lock cityIsFree{after<littleAdmirer>, "Server City is free"},
    salonIsOpen{after<badGirls>, "Douzjyx has come to Server City"};

// clang-format off
std::vector<Challenge> singleChallenges()
{
  return {
    {.id = 10, .tier = 1, .title = "Puljell Triplets", .fee = 500, .reward = 1350, .OpLevel = "L8",
     .foes = {{4, 8}, {8, 8}, {3, 8}}, .SpXpMultiplier = 3, .SpXpReward = Dragon},
    {.id = 11, .tier = 1, .title = "Biolfop Triplets", .fee = 500, .reward = 1350, .OpLevel = "L8",
     .foes = {{219, 8}, {221, 8}, {218, 8}}, .SpXpMultiplier = 3, .SpXpReward = Beast, .icons = {218, 219, 221}},
    {.id = 12, .tier = 1, .title = "Baby Boss", .fee = 250, .reward = 610, .OpLevel = "L7-9",
     .foes = {{214, 7}, {2, 9}}, .restriction = stages("Baby II-level only", Baby2, Baby2)},
    {.id = 14, .tier = 1, .title = "Combination Power", .fee = 750, .reward = 895, .OpLevel = "L15",
     .foes = {{569, 15}, {568, 15}, {6, 15}}, .SpXpMultiplier = 5, .SpXpReward = Machine,
     .lock = {after<wayHome>, "you know Log-In Village"}},
    {.id = 15, .tier = 1, .title = "School Bullies", .fee = 695, .reward = 1893, .OpLevel = "L9-13",
     .foes = {{16, 9}, {17, 11}, {20, 13}}, .SpXpMultiplier = 2, .SpXpReward = Dark},
    {.id = 16, .tier = 1, .title = "Shuxkozfar Flowers 1st Stock Supply", .fee = 820, .reward = 1130, .OpLevel = "L20",
     .foes = {{473, 20}}, .SpXpMultiplier = 3, .SpXpReward = Plant, .rule = {.field = battle::greenhouse}},
    {.id = 17, .tier = 1, .title = "Boulder Shop 1st Stock Supply", .fee = 820, .reward = 1130, .OpLevel = "L20",
     .foes = {{31, 20}}, .SpXpMultiplier = 3, .SpXpReward = Machine, .rule = {.field = battle::stony}},
    {.id = 19, .tier = 1, .title = "Adventure Challenge I", .fee = 1890, .reward = 4250, .OpLevel = "L15",
     .foes = {{246, 15}, {227, 15}, {244, 15}, {29, 15}, {13, 15}, {223, 15}, {218, 15}, {3, 15}},
     .restriction = stages("Rookie-level only", Rookie, Rookie)},
    {.id = 30, .tier = 1, .title = "Tropical Fishes", .fee = 400, .reward = 925, .OpLevel = "L6-???",
     .foes = {{30, 6}, {30, 7}, {30, 8}, {45, 4}}, .SpXpMultiplier = 2, .SpXpReward = Aquatic},
    {.id = 31, .tier = 1, .title = "Goblin Lair", .fee = 510, .reward = 895, .OpLevel = "L11-13",
     .foes = {{415, 10}, {416, 10}, {18, 13}}, .SpXpMultiplier = 5, .SpXpReward = Beast, .icons = {416, 416, 18}},
    {.id = 32, .tier = 1, .title = "Elemental Babies", .fee = 630, .reward = 1580, .OpLevel = "L25",
     .foes = {{12, 25}, {241, 25}, {216, 25}, {217, 25}}, .rule = {.foesInfect = true}},
    {.id = 134, .tier = 1, .title = "Dot?", .fee = 450, .reward = 955, .OpLevel = "L30",
     .foes = {{757, 30}, {758, 30}}, .restriction = stages("Rookie only", Rookie, Rookie),
     .lock = salonIsOpen},
    {.id = 52, .tier = 2, .title = "Bug Buzz", .fee = 2305, .reward = 7500, .OpLevel = "L40",
     .foes = {{82, 40}, {586, 40}, {254, 40}, {257, 40}}, .SpXpMultiplier = 5, .SpXpReward = Insect,
     .restriction = only(Insect)},
    {.id = 53, .tier = 2, .title = "Wikpux Supremacy", .fee = 2540, .reward = 7120, .OpLevel = "L36-42",
     .foes = {{35, 36}, {34, 38}, {5, 40}, {373, 42}}, .SpXpMultiplier = 3, .SpXpReward = Dragon},
    {.id = 54, .tier = 2, .title = "The Dancing Ghosts!", .fee = 2150, .reward = 6050, .OpLevel = "L30-???",
     .foes = {{47, 30}, {47, 30}, {47, 30}, {106, 16}}, .SpXpMultiplier = 3, .SpXpReward = Dark},
    {.id = 55, .tier = 2, .title = "Dark Subspecies", .fee = 2000, .reward = 5130, .OpLevel = "L25",
     .foes = {{247, 25}, {255, 25}, {58, 25}, {34, 25}}, .lock = cityIsFree},
    {.id = 91, .tier = 2, .title = "Catch the Desert Hunter!", .fee = 3500, .reward = 5820, .OpLevel = "L50",
     .foes = {{431, 50}}, .SpXpMultiplier = 4, .SpXpReward = Insect, .rule = {.field = battle::arid}},
    {.id = 92, .tier = 2, .title = "Shuxkozfar Flowers 2nd Stock Supply", .fee = 2460, .reward = 3390,
     .OpLevel = "L50",
     .foes = {{600, 50}}, .SpXpMultiplier = 4, .SpXpReward = Plant, .rule = {.field = battle::greenhouse},
     .lock = {afterMedal<16>, "the 1st is won"}},
    {.id = 127, .tier = 2, .title = "First Outpost", .fee = 2975, .reward = 10258, .OpLevel = "L28",
     .foes = {{580, 28}, {635, 28}, {634, 28}, {577, 28}, {575, 28, {.name = "Tosgop"}}},
     .restriction = stages("Rookie only", Rookie, Rookie), .lock = cityIsFree},
    {.id = 128, .tier = 2, .title = "Dungeon Dweller", .fee = 9152, .reward = 12160, .OpLevel = "L35",
     .foes = {{579, 35}, {585, 35}, {638, 35}}, .SpXpMultiplier = 2, .SpXpReward = Beast,
     .lock = cityIsFree},
    {.id = 132, .tier = 2, .title = "Orvenite, Go!", .fee = 10000, .reward = 13500, .OpLevel = "L35",
     .foes = {{303, 35}, {304, 35}, {306, 35}, {307, 35}, {308, 35}, {309, 35}, {310, 35}, {311, 35}},
     .restriction = stages("Rookie or Champion Only", Rookie, Champion),
     .lock = {after<lostFriends>, "Heajira has come to Log-In Village"}},
    {.id = 133, .tier = 2, .title = "The 9 Lives of a Cat", .fee = 5715, .reward = 16020, .OpLevel = "L50-60",
     .foes = {{55, 50}, {247, 50}, {715, 50}, {55, 55}, {247, 55}, {715, 55}, {55, 60}, {247, 60}, {715, 60}},
     .SpXpMultiplier = 5, .SpXpReward = Beast, .restriction = stages("Champion or Below Only", Baby1, Champion),
     .lock = salonIsOpen},
    {.id = 80, .tier = 3, .title = "Breath Data Rewrite", .fee = 6510, .reward = 8160, .OpLevel = "L60",
     .foes = {{85, 60}, {115, 60}, {106, 60}, {104, 60}}, .rule = {.foesInfect = true},
     .lock = cityIsFree},
    {.id = 81, .tier = 3, .title = "Melee Data Rewrite", .fee = 6510, .reward = 8160, .OpLevel = "L60",
     .foes = {{91, 60}, {423, 60}, {142, 60}, {527, 60}}, .rule = {.foesInfect = true},
     .lock = cityIsFree},
    {.id = 82, .tier = 3, .title = "Bear with me", .fee = 5900, .reward = 18540, .OpLevel = "L60-70",
     .foes = {{475, 60}, {129, 70}}, .SpXpMultiplier = 5, .SpXpReward = Beast},
    {.id = 83, .tier = 3, .title = "Twin Tidings", .fee = 2257, .reward = 4768, .OpLevel = "L65",
     .foes = {{105, 65}, {121, 65}}, .SpXpMultiplier = 5, .SpXpReward = Holy, .rule = {.field = battle::sacred}},
    {.id = 84, .tier = 3, .title = "Birds of Prey", .fee = 4062, .reward = 9536, .OpLevel = "L65",
     .foes = {{120, 65}, {149, 65}, {527, 65}, {535, 65}}, .SpXpMultiplier = 6, .SpXpReward = Bird,
     .restriction = only(Bird)},
    {.id = 85, .tier = 3, .title = "Grenadier from Hell", .fee = 8972, .reward = 20150, .OpLevel = "L75",
     .foes = {{136, 75}}, .SpXpMultiplier = 7, .SpXpReward = Dark},
    {.id = 86, .tier = 3, .title = "Ground Zero Bones of Doom", .fee = 8994, .reward = 20260, .OpLevel = "L75",
     .foes = {{87, 75}}, .SpXpMultiplier = 7, .SpXpReward = Dark, .rule = {.field = battle::darkness}},
    {.id = 87, .tier = 3, .title = "Dinosaur Supremacy", .fee = 11800, .reward = 36350, .OpLevel = "L61-65",
     .foes = {{97, 61}, {103, 62}, {421, 63}, {88, 64}, {92, 65}}, .SpXpMultiplier = 6, .SpXpReward = Dragon,
     .restriction = {"No Wind element Dragon only", isDragonWithoutWind}},
    {.id = 129, .tier = 3, .title = "Hp Training Expansion I", .fee = 5980, .reward = 8130, .OpLevel = "L50",
     .foes = {{137, 50}, {385, 50}, {150, 50}, {673, 50}}, .restriction = hpTrainedTo(500),
     .rule = {.hpTraining = 15'000},
     .lock = {after<littleAdmirer, infinityTower, underYourFeet>, "dungeons and the Infinity Tower are open"}},
    {.id = 115, .tier = 4, .title = "Song of Sorrow", .fee = 2150, .reward = 5180, .OpLevel = "L70",
     .foes = {{172, 70}}, .SpXpMultiplier = 5, .SpXpReward = Aquatic, .rule = {.field = battle::aquatic}},
    {.id = 116, .tier = 4, .title = "Shade Alone", .fee = 1890, .reward = 4566, .OpLevel = "L70",
     .foes = {{152, 70}}, .SpXpMultiplier = 5, .SpXpReward = Dragon},
    {.id = 117, .tier = 4, .title = "Pride Monarch", .fee = 2150, .reward = 5180, .OpLevel = "L70",
     .foes = {{204, 70}}, .SpXpMultiplier = 5, .SpXpReward = Beast, .rule = {.field = battle::bestial}},
    {.id = 118, .tier = 4, .title = "Justice and Destruction", .fee = 3780, .reward = 8360, .OpLevel = "L70",
     .foes = {{168, 70}, {201, 70}}, .SpXpMultiplier = 6, .SpXpReward = Dragon},
    {.id = 119, .tier = 4, .title = "Bad Egg", .fee = 2150, .reward = 5180, .OpLevel = "L70",
     .foes = {{187, 70}}, .SpXpMultiplier = 5, .SpXpReward = Dark, .restriction = {"Always Burned"},
     .rule = {.own = Condition::Burn}},
    {.id = 120, .tier = 4, .title = "Apex Predators", .fee = 8600, .reward = 15720, .OpLevel = "L67-70",
     .foes = {{376, 67}, {403, 68}, {204, 69}, {183, 70}}},
    {.id = 121, .tier = 4, .title = "Holy What...?", .fee = 13110, .reward = 35460, .OpLevel = "L65-70",
     .foes = {{539, 65}, {539, 66}, {539, 67}, {539, 68}, {539, 69}, {192, 70}},
     .SpXpMultiplier = 6, .SpXpReward = Holy},
    {.id = 122, .tier = 4, .title = "Fallen Heroes", .fee = 8244, .reward = 12184, .OpLevel = "L65",
     .foes = {{156, 65}, {360, 65}, {338, 65}, {330, 65}}, .SpXpMultiplier = 2, .SpXpReward = Dark},
    {.id = 123, .tier = 4, .title = "Simping Over Pixels", .fee = 16000, .reward = 28450, .OpLevel = "L70",
     .foes = {{167, 70}, {176, 70}, {180, 70}, {203, 70}, {541, 70}, {536, 70}, {160, 70}},
     .restriction = {"Always in Love"}, .rule = {.own = Condition::Love}},
    {.id = 124, .tier = 4, .title = "Face the Moderation", .fee = 1890, .reward = 5980, .OpLevel = "L70",
     .foes = {{591, 70}}, .restriction = {"Low Friendship Only", isStranger}},
    {.id = 125, .tier = 4, .title = "Dino Duo", .fee = 3590, .reward = 9105, .OpLevel = "L60",
     .foes = {{403, 60}, {597, 60, {.stage = Mega}}}, .SpXpMultiplier = 3, .SpXpReward = Dragon},
    {.id = 126, .tier = 4, .title = "Devilish Couple", .fee = 3890, .reward = 10540, .OpLevel = "L65-70",
     .foes = {{182, 65}, {541, 70}}, .SpXpMultiplier = 3, .SpXpReward = Dark},
    {.id = 130, .tier = 4, .title = "Hp Training Expansion II", .fee = 7980, .reward = 11640, .OpLevel = "L70",
     .foes = {{209, 70}, {262, 70}, {183, 70}, {674, 70}}, .restriction = hpTrainedTo(1400),
     .rule = {.hpTraining = 35'000}, .lock = {afterMedal<129>, "you have won part I"}},
    {.id = 131, .tier = 5, .title = "Hp Training Expansion III", .fee = 9750, .reward = 19470, .OpLevel = "L90",
     .foes = {{346, 90}, {674, 70}, {651, 70}, {666, 70}}, .restriction = hpTrainedTo(4500),
     .rule = {.hpTraining = 65'000}, .lock = {afterMedal<130>, "you have won part II"}},
    {.id = 135, .tier = 5, .title = "Time Master", .fee = 135000, .reward = 500000, .OpLevel = "L95-100",
     .foes = {{765, 95}, {764, 100}}, .rule = {.hpTraining = 1'600'000},
     .lock = {[] { return save->EnemiesDefeated >= 10'000; }, "you have 10,000 wins"}},
    {.id = 136, .tier = 5, .title = "Alternate Dimension", .fee = 81000, .reward = 365000, .OpLevel = "L100",
     .foes = {{768, 100}}, .SpXpMultiplier = 4, .SpXpReward = Dark, .rule = {.hpTraining = 2'800'000}},
    {.id = 137, .tier = 5, .title = "Four Dread Lords", .fee = 12540, .reward = 87779, .OpLevel = "L100",
     .foes = {{170, 100}, {186, 100}, {156, 100}, {162, 100}}, .SpXpMultiplier = 12, .SpXpReward = Dark,
     .rule = {.hpTraining = 69'000}},
    {.id = 138, .tier = 5, .title = "Burst Patrol Squad", .fee = 15897, .reward = 111278, .OpLevel = "L100",
     .foes = {{334, 100}, {333, 100}, {331, 100, {.stage = Ultra}}, {296, 100}},
     .SpXpMultiplier = 12, .SpXpReward = Dark, .restriction = stages("Ultra only", Ultra, Ultra),
     .rule = {.hpTraining = 69'000}},
    {.id = 139, .tier = 5, .title = "Grozshurk Returns", .fee = 12040, .reward = 45752, .OpLevel = "L100",
     .foes = {{208, 100}}, .SpXpMultiplier = 3, .SpXpReward = Dark, .restriction = {"Both Vekkan With Malware"},
     .rule = {.own = Condition::Malware, .foes = Condition::Malware, .hpTraining = 85'000}},
    {.id = 159, .tier = 5, .title = "The Chaos Generals", .fee = 25180, .reward = 176258, .OpLevel = "L100",
     .foes = {{364, 100}, {366, 100}, {337, 100}}, .SpXpMultiplier = 6, .SpXpReward = Dark,
     .rule = {.hpTraining = 1'400'000},
     .lock = {[] { return ultimateOrganism >= 30; }, "the three Generals are beaten"}},
  };
}

// Challenges that are alike but for their foes: one for each family, element or attribute, with ids in a row.
struct Series {
  int firstId, tier, fee, reward;
  std::string_view OpLevel;
  std::initializer_list<int> levels; // fight by fight
  int familyPoints;
  double hpTraining;
  std::initializer_list<std::initializer_list<int>> species; // of each challenge

  Challenge member(int n, std::string title) const;
};

constexpr Series familySeries[] = {
  {1, 1, 350, 750, "L4-6", {4, 5, 6}, 6, 0,
   {{4, 220, 21}, {16, 14, 23}, {243, 244, 460}, {25, 13, 570}, {27, 598, 29}, {231, 30, 595}, {242, 6, 31},
    {18, 19, 20}, {246, 473, 599}}},
  {33, 2, 1750, 2810, "L20-22", {20, 21, 22}, 7, 0,
   {{255, 248, 32}, {531, 73, 70}, {82, 257, 430}, {607, 55, 54}, {377, 77, 80}, {466, 250, 417}, {39, 478, 38},
    {588, 52, 48}, {259, 258, 600}}},
  {61, 3, 3150, 5258, "L50-52", {50, 51, 52}, 8, 0,
   {{123, 89, 97}, {142, 145, 475}, {462, 150, 137}, {121, 497, 105}, {120, 118, 527}, {100, 260, 467}, {95, 88, 385},
    {87, 261, 138}, {601, 111, 134}}},
  {93, 4, 4410, 7361, "L60-62", {60, 61, 62}, 13, 0,
   {{376, 151, 166}, {160, 161, 348}, {463, 209, 183}, {188, 176, 181}, {195, 197, 302}, {262, 171, 170},
    {159, 163, 189}, {162, 210, 187}, {167, 358, 399}}},
  {140, 5, 7938, 30916, "L90-94", {90, 92, 94}, 20, 50'000,
   {{653, 644, 202}, {199, 161, 204}, {759, 183, 623}, {338, 207, 692}, {302, 665, 354}, {643, 171, 559},
    {154, 744, 649}, {657, 561, 591}, {769, 701, 359}}},
};

// The foes have the better of the element that is admitted.
constexpr Series elementSeries[] = {
  {20, 1, 550, 1200, "L8-10", {8, 9, 10}, 0, 0,
   {{17, 31, 30}, {233, 595, 29}, {19, 246, 222}, {230, 593, 6}, {592, 221, 25}, {231, 31, 3}, {242, 31, 6},
    {243, 246, 222}, {229, 31, 6}, {19, 22, 3}}},
  {42, 2, 1855, 4470, "L23-26", {23, 24, 25, 26}, 0, 0,
   {{36, 66, 54, 251}, {67, 368, 44, 62}, {250, 419, 252, 258}, {435, 259, 251, 546}, {253, 54, 461, 373},
    {248, 63, 251, 78}, {56, 547, 586, 36}, {45, 461, 255, 82}, {377, 417, 430, 56}, {80, 46, 84, 64}}},
  {70, 3, 5340, 12867, "L55-58", {55, 56, 57, 58}, 0, 0,
   {{146, 105, 99, 124}, {497, 133, 385, 123}, {145, 118, 423, 421}, {132, 144, 134, 95}, {120, 133, 110, 92},
    {497, 97, 100, 548}, {103, 113, 140, 125}, {145, 527, 111, 119}, {113, 146, 137, 385}, {149, 115, 92, 128}}},
  {102, 4, 8971, 21616, "L65-69", {65, 66, 67, 68, 69}, 0, 0,
   {{509, 376, 203, 195, 171}, {152, 163, 160, 191, 360}, {338, 205, 171, 186, 181}, {161, 167, 539, 399, 156},
    {347, 203, 209, 158, 197}, {496, 171, 403, 170, 360}, {168, 376, 167, 403, 166}, {379, 463, 186, 191, 189},
    {189, 348, 403, 262, 209}, {181, 197, 205, 152, 179}}},
  {149, 5, 16147, 77816, "L95-98", {95, 96, 97, 98}, 0, 70'000,
   {{752, 536, 184, 202}, {353, 471, 559, 648}, {692, 737, 649, 399}, {399, 464, 172, 759}, {360, 359, 379, 388},
    {686, 649, 769, 644}, {752, 759, 167, 769}, {167, 189, 665, 175}, {376, 464, 521, 526}, {659, 358, 657, 644}}},
};

// Data, vaccine and virus, in that order.
constexpr Series attributeSeries[] = {
  {58, 2, 1728, 5625, "L40-42", {40, 41, 42}, 0, 0,
   {{48, 65, 57}, {431, 37, 68}, {67, 248, 61}}},
  {88, 3, 3998, 9785, "L55-59", {55, 57, 59}, 0, 0,
   {{140, 126, 352}, {144, 128, 350}, {467, 149, 351}}},
  {112, 4, 5597, 13699, "L65-70", {65, 67, 70}, 0, 0,
   {{262, 338, 183}, {358, 203, 208}, {192, 161, 354}}},
};
// clang-format on

Challenge Series::member(int n, std::string title) const
{
  Challenge challenge{firstId + n, tier, std::move(title), fee, reward, OpLevel, {}, familyPoints};
  challenge.rule.hpTraining = hpTraining;
  const int* level = levels.begin();
  for (int foe : species.begin()[n]) challenge.foes.push_back({foe, *level++});
  return challenge;
}

Challenge ofFamily(const Series& series, int n)
{
  Family family = Family(int(Dragon) + n);
  std::string name(art::nameOf(family));
  Challenge challenge = series.member(n, name + " Challenge " + std::string(numeralOf(series.tier)));
  challenge.series = challenge.SpXpReward = family;
  return challenge;
}

Challenge ofElement(const Series& series, int n)
{
  Element element = Element(n);
  std::string name(element == Element::PitchBlack ? "Pitch Black" : art::nameOf(element));
  Challenge challenge = series.member(n, name + " Mastery " + std::string(numeralOf(series.tier)) + ": Endurance");
  challenge.restriction = {name + " Element only", [=](const Creature& c) { return c.ElemAttribute == n; }};
  challenge.series = element;
  return challenge;
}

Challenge ofAttribute(const Series& series, int n)
{
  constexpr Attribute order[] = {Attribute::Data, Attribute::Vaccine, Attribute::Virus};
  constexpr const char* bands[] = {" Killers", " Destroyers", " Annihilators"};
  Attribute attribute = order[n];
  std::string name(art::nameOf(attribute));
  Challenge challenge = series.member(n, name + bands[&series - attributeSeries]);
  challenge.restriction = {name + " Attribute Only", [=](const Creature& c) { return c.atribute == int(attribute); }};
  challenge.series = attribute;
  return challenge;
}

std::vector<Challenge> wholeTable()
{
  std::vector<Challenge> table = singleChallenges();
  auto add = [&](std::span<const Series> all, Challenge (*member)(const Series&, int)) {
    for (const Series& series : all)
      for (int n = 0; n < int(series.species.size()); n++) table.push_back(member(series, n));
  };
  add(familySeries, ofFamily);
  add(elementSeries, ofElement);
  add(attributeSeries, ofAttribute);
  std::ranges::sort(table, {}, &Challenge::id);

  // Where one differs from its series.
  auto row = [&](int id) -> Challenge& { return *std::ranges::find(table, id, &Challenge::id); };
  row(114).fee = 2150, row(114).reward = 5180;
  row(33).foes[2].guise = {.name = "Jaifina"}; // Gonbix
  row(47).foes[3].guise = {.name = "Shewax"}; // Red Rixrova
  row(48).foes[1].guise = {.attribute = Attribute::Virus}; // Zaestell
  row(49).foes[0].guise = {.stage = Rookie}; // Lourkith
  row(145).foes[0].guise = {.stage = Mega}; // Denlok
  row(33).icons = {255, 32, 248};
  row(34).icons = {531, 70, 73};
  row(35).icons = {82, 430, 257};
  row(38).icons = {417, 466, 250};
  row(39).icons = {38, 39, 478};
  row(40).icons = {588, 52, 49};
  row(41).icons = {600, 258, 259};
  return table;
}

}

bool Challenge::isWon() const { return save->medal[id]; }

std::vector<int> Challenge::shapes() const
{
  std::vector<int> species = icons;
  if (species.empty())
    for (const Foe& foe : foes) species.push_back(foe.species);
  return species;
}

Creature Challenge::opponent(int fight) const
{
  const Foe& foe = foes[size_t(fight)];
  Creature c = foe.guise.wornBy(challengeOpponent(foe.species, foe.level));
  c.hpTRAIN = rule.hpTraining > 0 ? rule.hpTraining : challengeHpTraining(c.level, c.EvoStage);
  if (rule.foesInfect) c.AtkFX = c.SpAtkFX = int(foes.size()) - fight; // of four: paralysis, poison, freeze, burn
  recompute(c);
  c.hp = c.maxhp;
  return c;
}

std::span<const Challenge> allChallenges()
{
  static const std::vector<Challenge> table = wholeTable();
  return table;
}

const Challenge* findChallenge(int id)
{
  auto all = allChallenges();
  auto found = std::ranges::lower_bound(all, id, {}, &Challenge::id);
  return found != all.end() && found->id == id ? &*found : nullptr;
}

std::string_view numeralOf(int tier)
{
  constexpr std::string_view numerals[tierCount] = {"I", "II", "III", "IV", "V"};
  return numerals[tier - 1];
}
