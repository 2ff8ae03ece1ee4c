#include "town/plan.h"

#include "data/rooms/world.h"
#include "state/medals.h"

#include <algorithm>

namespace town {
namespace {

using namespace quests;
using enum Spot;
using enum Building;

constexpr const Room &village = room_LogIn_Village, &city = room_Server_City;
constexpr bool left = true;

bool always() { return true; }
template <const Quest& quest, int step> bool from() { return quest.hasReached(step); }
template <const Quest& quest> bool after() { return quest.isClosed(); }
template <Town town, int least> bool with() { return neighboursIn(town) >= least; }

bool friendsHaveGrown() { return after<lostFriends>() && wishes::stohytreths.isGranted(); }
bool alleyIsClear()
{
  constexpr int mostPiles = 35;
  return save->escombros <= mostPiles || after<notSuspicious>();
}

// clang-format off
constexpr BuildingRow buildingRows[] = {
    {Melthok_House,       "elder's house",     {village,  520,  410}, always},
    {TravelAgency,        "travel agency",     {village,  800,  232}, from<travelAgent, 1>, Jydova},
    {ToolStore,           "tool store",        {village,  790,  410}, from<firstStore, 1>, Paizeth},
    {Crafting_House01,    "cardboard corner",  {village,  350,  500}, from<shyBuilder, 3>, Traendant,
     Business::Cardboard},
    {Farm_House,          "meat farm",         {village,  230,  720}, from<meatFarm, 3>, Taswane, Business::MeatField},
    {FruitStand,          "fruit stand",       {village,  930,  500}, from<runawayFruit, 5>, Sotrant},
    {LoggingCamp,         "logging camp",      {village,  190,  330}, from<woodcutter, 4>, Fyxdez, Business::Logging},
    {Quarry,              "quarry",            {village, 1120,  330}, from<friendOfStones, 1>, Paesfux,
     Business::Quarry},
    {LootCamp,            "loot camp",         {village, 1130,  660}, from<stuckInSand, 3>, Gernova, Business::Loot},
    {DivingJetty,         "diving hut",        {village,  930,  770}, from<ringsOnTheWater, 4>, Bygev,
     Business::Diving},
    {ShaebeksNest,        "red nest",          {village,  400,  880}, friendsHaveGrown, ShaebekAtNest, Business::EggsI},
    {HeajirasNest,        "green nest",        {village,  540,  880}, friendsHaveGrown, HeajiraAtNest,
     Business::EggsII},
    {Maypole,             "maypole",           {village,  648,  546}, with<Town::Village, 5>},

    {Armory,              "armory",            {city,  370,  890}, from<brothersSecret, 1>, Hokryx,
     Business::Equipment},
    {Bakery,              "bakery",            {city,  480,  370}, from<bakeryComesHome, 4>, Hailzost},
    {BeautySalon,        "beauty salon",      {city, 1260,  170}, from<badGirls, 6>, Douzjyx},
    {BombShop,            "bomb shop",         {city, 1220,  670}, from<gotALight, 2>, Vorhire, Business::Explosives},
    {BurgerStand,         "burger stand",      {city,  990,  370}, from<missingIngredient, 5>, Quyzrire},
    {Catedral,            "cathedral",         {city,  270,  170}, from<holyRod, 3>, Krioxwina},
    {Construction_Site,   "construction site", {city, 1460,  890}, from<builderWhoGaveUp, 4>, Hopova},
    {Crafting_House02,    "chimera corner",    {city,  960,  890}, from<neverAsked, 2>, Jiovwish, Business::Chimera},
    {Restaurant,          "restaurant",        {city,  700,  370}, from<cooksSpark, 6>, Shuzrant},
    {HuntShop,            "hunting shop",      {city, 1210,  370}, from<emporium, 3>, Plyvop},
    {FruitMarket,         "fruit market",      {city,  330,  370}, from<fruitMarket, 3>, Testhun},
    {BrainpezStatue,      "dragon statue",     {city,  680,  590}, from<sculptorsDragon, 2>},
    {FishingHole,         "fishing hole",      {city, 1440, 1100}, from<fishQuiz, 3>, Hadryx},
    {FishConservationist, "fish sanctuary",    {city, 1260, 1100}, from<saveTheSeabass, 3>, Kraentek},
    {CityWall_02,         "city wall",         {city,  110, 1100}, with<Town::City, 20>},
    {Hospital,            "hospital",          {city,  620,  170}, from<twoHours, 3>, Kraivkith},
    {Pharmacy,            "pharmacy",          {city, 1050,  170}, from<afraidOfTheCity, 4>, Peaksuvbis},
    {Gym,                 "gym",               {city,  200,  670}, from<muscleOil, 3>, Zouvsel},
    {Dojo,                "dojo",              {city, 1480,  170}, from<fifthOfStrength, 4>, Deathane},
    {ZenGarden,           "zen garden",        {city,  350,  670}, from<innerPeace, 4>, Brivquith},
    {ReadersTent,         "reader's tent",     {city,  490,  670}, from<accelerator, 3>, Pivlaemax},
    {InfinityTower,       "infinity tower",    {city,  840,  170}, from<infinityTower, 4>, Hutell},
    {Laboratory,          "laboratory",        {city, 1050,  590}, always, Maelis},
    {BountyOffice,        "bounty office",     {city, 1510,  670}, from<firstGlitch, 3>, Thioplire},
    {CloneKiosk,          "clone kiosk",       {city, 1360,  670}, from<onlyTheStrong, 4>, Faixtun},
    {MushroomHut,         "mushroom hut",      {city,  180,  370}, from<fineMushrooms, 3>, Pliodrova},
    {ImportEmporium,      "import emporium",   {city, 1370,  370}, from<falseNews, 4>, Krabish},
    {ExoticEmporium,      "exotic emporium",   {city, 1500,  370}, from<blackPearl, 3>, Wainful},
    {Carpentry,           "carpentry",         {city,  200,  890}, from<oldDebt, 7>, Lunketh, Business::Carpentry},
    {OrbShop,             "orb shop",          {city,  530,  890}, from<tooBusy, 7>, Jurquyx},
    {StoneCleaning,       "stone cleaning",    {city,  670,  890}, from<cleanStones, 2>, Wybina},
    {LeaderStation,       "leader station",    {city, 1120,  890}, from<twentyLemons, 3>, Baekbax, Business::Leaders},
    {EngineersShed,       "engineer's shed",   {city, 1290,  890}, from<oneLastJob, 3>, Kivtheklel},
    {MustacheStall,       "mustache stall",    {city,  290, 1100}, alleyIsClear, Krolful},
    {TrinketStall,        "trinket stall",     {city,  440, 1100}, from<soberByDay, 3>, Greatul},
    {JunkStall,           "junk stall",        {city,  580, 1100}, from<hungryAndAngry, 4>, Jybun},
    {Fishmonger,          "fishmonger",        {city,  970, 1100}, from<threeFish, 3>, Lourkith, Business::Fishmonger},
    {LureShop,            "lure shop",         {city, 1120, 1100}, after<luresMoveIn>, Hadaxdar},
};

constexpr Point before(Building building, double across, double down, bool facesLeft = false)
{
  const Point& wall = buildingRows[size_t(building)].place;
  return {wall.room, wall.x + across, wall.y + down, facesLeft};
}

struct SpotRow {
  Spot spot;
  Point point;
};
constexpr SpotRow spotRows[] = {
    {Jydova,             before(TravelAgency, -44, 24, left)},
    {Brarfova,           {village,  730,  596, left}},
    {Melthok,            {village,  596,  470, left}},
    {Staesheth,          before(Quarry, -110, 70)},
    {Keakrop,            {village,  490,  680}},
    {Paizeth,            before(ToolStore, -54, 46)},
    {Traendant,          before(Crafting_House01, -40, 26)},
    {Taswane,            before(Farm_House, 20, 26)},
    {Wysjax,             before(Farm_House, 56, 28)},
    {Sotrant,            before(FruitStand, 46, 22, left)},
    {Poulnev,            {village,  700,  540, left}},
    {Quaqueth,           {village,  790,  540, left}},
    {Thairmane,          {village,  790,  836}},
    {Rixrova,            {village,  500,  560}},
    {Stohytreth,         {village,  640,  612, left}},
    {Heajira,            {village,  606,  612}},
    {Kiosmezgix,         {village,  590,  546}},
    {Leavburk,           {village,  440,  300}},
    {Mioltel,            {village,  548,  602}},
    {Mougrul,            {village,  790,  620, left}},
    {Naquorn,            {village,  560,  250}},
    {Braelsek,           before(Melthok_House, -46, 16, left)},
    {Razshish,           {village,  370,  690}},
    {Nuxkos,             {village,  700,  340, left}},
    {Nypux,              {village,  690,  630}},
    {MaelisInVillage,    {village,  536,  474}},
    {ShaebekAtNest,      before(ShaebeksNest, -44, 20)},
    {HeajiraAtNest,      before(HeajirasNest, -40, 20)},
    {Fyxdez,             before(LoggingCamp, 56, 30, left)},
    {Paesfux,            before(Quarry, -40, 28)},
    {Gernova,            before(LootCamp, -54, 26)},
    {Bygev,              before(DivingJetty, 20, 76, left)},

    {JydovaInCity,       {city,  930,  512, left}},
    {Hadryx,             before(FishingHole, -40, 24)},
    {Kivtheklel,         before(EngineersShed, 50, 26, left)},
    {Kraentek,           before(FishConservationist, 46, 24, left)},
    {Maelis,             before(Laboratory, -42, 40, left)},
    {Pliodrova,          before(MushroomHut, 42, 24, left)},
    {Jurquyx,            before(OrbShop, 40, 24, left)},
    {Deathane,           before(Dojo, 64, 26, left)},
    {Shuzrant,           before(Restaurant, -48, 24, left)},
    {Quykrire,           before(Restaurant, 52, 24, left)},
    {Quyzrire,           before(BurgerStand, -46, 24)},
    {SecondQuyzrire,     before(BurgerStand, 46, 24, left)},
    {Plyvop,             before(HuntShop, 44, 24, left)},
    {Lunketh,            before(Carpentry, -54, 38)},
    {Lourkith,           before(Fishmonger, -48, 24)},
    {Jybun,              before(JunkStall, 44, 22, left)},
    {Vorhire,            before(BombShop, -42, 24)},
    {Faixtun,            before(CloneKiosk, 46, 30, left)},
    {Jaifina,            before(CloneKiosk, -42, 26)},
    {Testhun,            before(FruitMarket, -44, 24)},
    {Bredrurk,           before(Armory, -42, 24, left)},
    {Hokryx,             before(Armory, 52, 32, left)},
    {Jiovwish,           before(Crafting_House02, 58, 26, left)},
    {Wainful,            before(ExoticEmporium, 44, 24, left)},
    {Zouvsel,            before(Gym, 50, 26)},
    {Greatul,            before(TrinketStall, -42, 22)},
    {Pivlaemax,          before(ReadersTent, -46, 24)},
    {Shevire,            before(ReadersTent, 36, 26, left)},
    {Krolful,            before(MustacheStall, -42, 22)},
    {Vaibul,             before(BrainpezStatue, -70, 14)},
    {Krabish,            before(ImportEmporium, -42, 24)},
    {Douzjyx,            before(BeautySalon, 52, 34, left)},
    {Duroubrul,          before(Hospital, -58, 34, left)},
    {Kraivkith,          before(Hospital, 36, 26, left)},
    {Brivquith,          before(ZenGarden, 4, 30, left)},
    {Thioplire,          before(BountyOffice, 44, 24, left)},
    {Zylhux,             {city,  700, 1128, left}},
    {Muvgel,             {city,  470,  560, left}},
    {Hutell,             before(InfinityTower, -4, 88)},
    {Wybina,             before(StoneCleaning, -46, 24)},
    {Baekbax,            before(LeaderStation, 66, 42, left)},
    {Hailzost,           before(Bakery, 44, 24, left)},
    {Thylbobb,           before(Bakery, -44, 24, left)},
    {Theasbul,           {city, 1440,  560, left}},
    {Hoxsane,            {city,  880,  704}},
    {WikpuxLookAlike,    {city,  610,  690}},
    {Jaeztez,            before(Hospital, 96, 30, left)},
    {Peaksuvbis,         before(Pharmacy, -42, 24)},
    {Dryrnek,            {city,  760,  540, left}},
    {Styksez,            {city,  976,  700, left}},
    {Newel,              {city,  680,  664}},
    {Krioxwina,          before(Catedral, 58, 34, left)},
    {Vuleth,             before(CityWall_02, 10, 18)},
    {Mioxfire,           {city, 1070,  700, left}},
    {Hopova,             before(Construction_Site, 2, 40)},
    {Drouspira,          before(Gym, -54, 28)},
    {Stiogost,           {city, 1170,  560, left}},
    {Fovquobb,           {city,  842, 1116, left}},
    {Hadaxdar,           before(LureShop, -42, 24)},
    {ZouvselWithPartner, before(Gym, 50, 26, left)},
    {GreatulDrunk,       {city,  500, 1150}},
    {GuestOfMaelis,      before(Laboratory, -104, 44)},
    {Rasthilpop,         {city,  830,  660}},
    {Nearzish,           {city, 1290,  556, left}},
    {Hyshire,            {city,  750,  704}},
    {CaughtFish,         before(FishingHole, 110, 6)},
};

constexpr HomeRow cottages[] = {
    {350, 310, 2}, {950, 330, 4}, {170, 520, 6}, {1080, 490, 8}, {700, 870, 11}, {190, 900, 14}, {1130, 860, 17},
};

constexpr HomeRow towers[] = {
    {1105, 366,  2}, { 580, 366,  4}, { 770, 886,  6}, { 750, 166,  8}, { 935, 166, 10}, {1150, 166, 12},
    { 470, 166, 14}, {  60, 666, 16}, {1620, 666, 18}, { 390, 166, 22}, {1365, 166, 24}, {  60, 366, 26},
    {1620, 366, 28}, {  60, 886, 30}, {1620, 886, 32}, { 140, 166, 34}, {1620, 166, 34}, {  60, 166, 36},
};

// The engineer begins with the last one, beside his shed, and goes on with the square.
constexpr PileRow pileRows[] = {
    {  70, 252}, {1630, 250}, {  90, 976}, {1600, 974}, { 100, 770}, {1580, 772}, { 250, 256}, {1430, 254},
    { 220, 972}, {1420, 768}, { 270, 774}, { 410, 250}, {1290, 256}, { 130, 546}, {1540, 540}, { 500, 976},
    { 430, 768}, { 540, 256}, {1150, 252}, { 280, 532}, {1290, 774}, { 660, 972}, { 670, 252}, {1010, 256},
    { 380, 550}, {1140, 768}, { 590, 772}, { 840, 860}, { 890, 976}, { 840, 350}, {1000, 774}, { 740, 770},
    {1070, 510}, { 600, 520}, { 900, 580}, {1050, 974}, {1370, 972}, {1210, 968},
};
// clang-format on

template <class Row, class Key, size_t size> constexpr bool isInOrder(const Row (&rows)[size], Key Row::*key, Key last)
{
  for (size_t i = 0; i < size; i++)
    if (size_t(rows[i].*key) != i) return false;
  return size == size_t(last) + 1;
}
static_assert(isInOrder(buildingRows, &BuildingRow::building, LureShop));
static_assert(isInOrder(spotRows, &SpotRow::spot, CaughtFish));

}

Point pointOf(Spot spot) { return spotRows[size_t(spot)].point; }
Point pointOf(Building building) { return buildingRows[size_t(building)].place; }
bool stands(Building building) { return buildingRows[size_t(building)].stands(); }

std::span<const BuildingRow> buildings() { return buildingRows; }
const BuildingRow& buildingOf(Business business)
{
  return *std::ranges::find(buildingRows, business, &BuildingRow::business);
}
std::span<const HomeRow> homes(Town town) { return town == Town::City ? std::span<const HomeRow>(towers) : cottages; }
std::span<const PileRow> piles() { return pileRows; }

const Room& roomOf(Town town) { return town == Town::City ? city : village; }
int neighboursIn(Town town) { return town == Town::City ? save->City_NPC_count : save->NPC_count; }

}
