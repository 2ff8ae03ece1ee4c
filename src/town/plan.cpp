#include "town/plan.h"

#include "data/rooms/world.h"
#include "state/save.h"

#include <algorithm>

namespace town {
namespace {

using enum Spot;
using enum Building;

constexpr const Room &village = room_LogIn_Village, &city = room_Server_City;
constexpr bool left = true;

bool always() { return true; }
template <int quest, int step> bool from() { return save->quest[quest] >= step || save->quest_finished[quest]; }
template <int quest> bool after() { return save->quest_finished[quest]; }
template <Town town, int least> bool with() { return neighboursIn(town) >= least; }

bool friendsHaveGrown()
{
  constexpr int twoLostFriends = 15, theirChallenge = 132;
  return after<twoLostFriends>() && save->medal[theirChallenge];
}
bool alleyIsClear()
{
  constexpr int notSuspicious = 60, mostPiles = 35;
  return save->escombros <= mostPiles || after<notSuspicious>();
}

// clang-format off
constexpr BuildingRow buildingRows[] = {
    {Melthok_House,       "elder's house",     {village,  520,  410}, always},
    {TravelAgency,        "travel agency",     {village,  800,  232}, from<2, 1>,   Jydova},
    {ToolStore,           "tool store",        {village,  790,  410}, from<4, 1>,   Paizeth},
    {Crafting_House01,    "cardboard corner",  {village,  350,  500}, from<7, 3>,   Traendant, Business::Cardboard},
    {Farm_House,          "meat farm",         {village,  230,  720}, from<6, 3>,   Taswane, Business::MeatField},
    {FruitStand,          "fruit stand",       {village,  930,  500}, from<8, 5>,   Sotrant},
    {LoggingCamp,         "logging camp",      {village,  190,  330}, from<5, 4>,   Fyxdez, Business::Logging},
    {Quarry,              "quarry",            {village, 1120,  330}, from<9, 1>,   Paesfux, Business::Quarry},
    {LootCamp,            "loot camp",         {village, 1130,  660}, from<10, 3>,  Gernova, Business::Loot},
    {DivingJetty,         "diving hut",        {village,  930,  770}, from<77, 4>,  Bygev, Business::Diving},
    {ShaebeksNest,        "red nest",          {village,  400,  880}, friendsHaveGrown, ShaebekAtNest, Business::EggsI},
    {HeajirasNest,        "green nest",        {village,  540,  880}, friendsHaveGrown, HeajiraAtNest, Business::EggsII},
    {Maypole,             "maypole",           {village,  648,  560}, with<Town::Village, 5>},

    {Armory,              "armory",            {city,  370, 1020}, from<43, 1>,  Hokryx, Business::Equipment},
    {Bakery,              "bakery",            {city,  480,  440}, from<28, 4>,  Hailzost},
    {BeautySaloon,        "beauty saloon",     {city, 1260,  210}, from<27, 6>,  Douzjyx},
    {BombShop,            "bomb shop",         {city, 1220,  760}, from<40, 2>,  Vorhire, Business::Explosives},
    {BurgerStand,         "burger stand",      {city,  990,  440}, from<31, 5>,  Quyzrire},
    {Catedral,            "cathedral",         {city,  270,  210}, from<59, 3>,  Krioxwina},
    {Construction_Site,   "construction site", {city, 1460, 1020}, from<72, 4>,  Hopova},
    {Crafting_House02,    "chimera corner",    {city,  960, 1020}, from<20, 2>,  Jiovwish, Business::Chimera},
    {Restaurant,          "restaurant",        {city,  700,  440}, from<29, 6>,  Shuzrant},
    {HuntShop,            "hunting shop",      {city, 1210,  440}, from<39, 3>,  Plyvop},
    {FruitMarket,         "fruit market",      {city,  330,  440}, from<32, 3>,  Testhun},
    {BrainpezStatue,      "dragon statue",     {city,  680,  690}, from<47, 2>},
    {FishingHole,         "fishing hole",      {city, 1440, 1250}, from<35, 3>,  Hadryx},
    {FishConservationist, "fish sanctuary",    {city, 1260, 1250}, from<34, 3>,  Kraentek},
    {CityWall_02,         "city wall",         {city,  110, 1250}, with<Town::City, 20>},
    {Hospital,            "hospital",          {city,  620,  210}, from<44, 3>,  Kraivkith},
    {Pharmacy,            "pharmacy",          {city, 1050,  210}, from<63, 4>,  Peaksuvbis},
    {Gym,                 "gym",               {city,  200,  760}, from<25, 3>,  Zouvsel},
    {Dojo,                "dojo",              {city, 1480,  210}, from<22, 4>,  Deathane},
    {ZenGarden,           "zen garden",        {city,  350,  760}, from<51, 4>,  Brivquith},
    {ReadersTent,         "reader's tent",     {city,  490,  760}, from<52, 3>,  Pivlaemax},
    {InfinityTower,       "infinity tower",    {city,  840,  210}, from<62, 4>,  Hutell},
    {Laboratory,          "laboratory",        {city, 1050,  690}, always,       Maelis},
    {BountyOffice,        "bounty office",     {city, 1510,  760}, from<26, 3>,  Thioplire},
    {CloneKiosk,          "clone kiosk",       {city, 1360,  760}, from<41, 4>,  Faixtun},
    {MushroomHut,         "mushroom hut",      {city,  180,  440}, from<18, 3>,  Pliodrova},
    {ImportEmporium,      "import emporium",   {city, 1370,  440}, from<58, 4>,  Krabish},
    {ExoticEmporium,      "exotic emporium",   {city, 1500,  440}, from<24, 3>,  Wainful},
    {Carpentry,           "carpentry",         {city,  200, 1020}, from<38, 7>,  Lunketh, Business::Carpentry},
    {OrbShop,             "orb shop",          {city,  530, 1020}, from<19, 7>,  Jurquyx},
    {StoneCleaning,       "stone cleaning",    {city,  670, 1020}, from<55, 2>,  Wybina},
    {LeaderStation,       "leader station",    {city, 1120, 1020}, from<23, 3>,  Baekbax, Business::Leaders},
    {EngineersShed,       "engineer's shed",   {city, 1290, 1020}, from<45, 3>,  Kivtheklel},
    {MustacheStall,       "mustache stall",    {city,  290, 1250}, alleyIsClear, Krolful},
    {TrinketStall,        "trinket stall",     {city,  440, 1250}, from<21, 3>,  Greatul},
    {JunkStall,           "junk stall",        {city,  580, 1250}, from<33, 4>,  Jybun},
    {Fishmonger,          "fishmonger",        {city,  970, 1250}, from<36, 3>,  Lourkith, Business::Fishmonger},
    {LureShop,            "lure shop",         {city, 1120, 1250}, after<37>,    Hadaxdar},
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
    {Brarfova,           {village,  740,  610, left}},
    {Melthok,            before(Melthok_House, 62, 50, left)},
    {Staesheth,          before(Quarry, -110, 70)},
    {Keakrop,            {village,  470,  700}},
    {Paizeth,            before(ToolStore, -52, 40)},
    {Traendant,          before(Crafting_House01, -40, 26)},
    {Taswane,            before(Farm_House, 20, 26)},
    {Wysjax,             before(Farm_House, 56, 28)},
    {Sotrant,            before(FruitStand, 46, 22, left)},
    {Poulnev,            {village,  706,  566, left}},
    {Quaqueth,           {village,  820,  560, left}},
    {Thairmane,          {village,  800,  830, left}},
    {Rixrova,            {village,  470,  590}},
    {Stohytreth,         {village,  626,  650, left}},
    {Heajira,            {village,  594,  652}},
    {Kiosmezgix,         {village,  580,  560}},
    {Leavburk,           {village,  440,  300}},
    {Mioltel,            {village,  530,  630}},
    {Mougrul,            {village,  800,  670, left}},
    {Naquorn,            {village,  560,  250}},
    {Braelsek,           before(Melthok_House, -46, 16, left)},
    {Razshish,           {village,  370,  690}},
    {Nuxkos,             {village,  700,  340, left}},
    {Nypux,              {village,  680,  700}},
    {MaelisInVillage,    {village,  640,  466, left}},
    {ShaebekAtNest,      before(ShaebeksNest, -44, 20)},
    {HeajiraAtNest,      before(HeajirasNest, -40, 20)},
    {Fyxdez,             before(LoggingCamp, 56, 30, left)},
    {Paesfux,            before(Quarry, -40, 28)},
    {Gernova,            before(LootCamp, -54, 26)},
    {Bygev,              before(DivingJetty, 20, 76, left)},

    {JydovaInCity,       {city,  930,  600, left}},
    {Hadryx,             before(FishingHole, -40, 24)},
    {Kivtheklel,         before(EngineersShed, -40, 26)},
    {Kraentek,           before(FishConservationist, 46, 24, left)},
    {Maelis,             before(Laboratory, -30, 40, left)},
    {Pliodrova,          before(MushroomHut, 42, 24, left)},
    {Jurquyx,            before(OrbShop, 40, 24, left)},
    {Deathane,           before(Dojo, 52, 26, left)},
    {Shuzrant,           before(Restaurant, -48, 24, left)},
    {Quykrire,           before(Restaurant, 52, 24, left)},
    {Quyzrire,           before(BurgerStand, -46, 24)},
    {SecondQuyzrire,     before(BurgerStand, 46, 24, left)},
    {Plyvop,             before(HuntShop, 44, 24, left)},
    {Lunketh,            before(Carpentry, -44, 24)},
    {Lourkith,           before(Fishmonger, -48, 24)},
    {Jybun,              before(JunkStall, 44, 22, left)},
    {Vorhire,            before(BombShop, -42, 24)},
    {Faixtun,            before(CloneKiosk, 40, 24, left)},
    {Jaifina,            before(CloneKiosk, -42, 26)},
    {Testhun,            before(FruitMarket, -44, 24)},
    {Bredrurk,           before(Armory, -42, 24, left)},
    {Hokryx,             before(Armory, 46, 24, left)},
    {Jiovwish,           before(Crafting_House02, 48, 26, left)},
    {Wainful,            before(ExoticEmporium, 44, 24, left)},
    {Zouvsel,            before(Gym, 46, 26)},
    {Greatul,            before(TrinketStall, -42, 22)},
    {Pivlaemax,          before(ReadersTent, -36, 24)},
    {Shevire,            before(ReadersTent, 36, 26, left)},
    {Krolful,            before(MustacheStall, -42, 22)},
    {Vaibul,             before(BrainpezStatue, -66, 22)},
    {Krabish,            before(ImportEmporium, -42, 24)},
    {Douzjyx,            before(BeautySaloon, 44, 24, left)},
    {Duroubrul,          before(Hospital, -50, 26, left)},
    {Kraivkith,          before(Hospital, 36, 26, left)},
    {Brivquith,          before(ZenGarden, 0, 22, left)},
    {Thioplire,          before(BountyOffice, 44, 24, left)},
    {Zylhux,             {city,  720, 1290, left}},
    {Muvgel,             {city,  590,  580, left}},
    {Hutell,             before(InfinityTower, 0, 60)},
    {Wybina,             before(StoneCleaning, -36, 24)},
    {Baekbax,            before(LeaderStation, 48, 24, left)},
    {Hailzost,           before(Bakery, 44, 24, left)},
    {Thylbobb,           before(Bakery, -44, 24, left)},
    {Theasbul,           before(BountyOffice, 40, -110, left)},
    {Hoxsane,            {city,  900,  800}},
    {WikpuxLookAlike,    {city,  620,  800}},
    {Jaeztez,            before(Hospital, 110, 34, left)},
    {Peaksuvbis,         before(Pharmacy, -42, 24)},
    {Dryrnek,            {city,  750,  610, left}},
    {Styksez,            {city,  980,  806, left}},
    {Newel,              {city,  700,  780}},
    {Krioxwina,          before(Catedral, 52, 26, left)},
    {Vuleth,             before(CityWall_02, 10, 18)},
    {Mioxfire,           {city, 1070,  800, left}},
    {Hopova,             before(Construction_Site, -50, 26)},
    {Drouspira,          before(Gym, -46, 26)},
    {Stiogost,           before(Laboratory, 110, -60, left)},
    {Fovquobb,           {city,  846, 1340, left}},
    {Hadaxdar,           before(LureShop, -42, 24)},
    {ZouvselWithPartner, before(Gym, 24, 30, left)},
    {GreatulDrunk,       {city,  480, 1300}},
    {GuestOfMaelis,      before(Laboratory, -104, 44)},
    {Rasthilpop,         {city,  830,  770}},
    {Nearzish,           {city, 1260,  630, left}},
    {Hyshire,            {city,  780,  800}},
    {CaughtFish,         before(FishingHole, 96, 24)},
};

constexpr HomeRow cottages[] = {
    {350, 310, 2}, {950, 330, 4}, {170, 520, 6}, {1080, 490, 8}, {700, 870, 11}, {190, 900, 14}, {1130, 860, 17},
};

constexpr HomeRow towers[] = {
    {1105, 436,  2}, { 580, 436,  4}, { 770, 1016,  6}, { 750, 206,  8}, { 935, 206, 10}, {1150, 206, 12},
    { 470, 206, 14}, {  60, 756, 16}, {1620,  756, 18}, { 390, 206, 22}, {1365, 206, 24}, {  60, 436, 26},
    {1620, 436, 28}, {  60, 1016, 30}, {1620, 1016, 32}, { 140, 206, 34}, {1620, 206, 34}, {  60, 206, 36},
};

// The engineer begins with the last one, beside his shed, and goes on with the square.
constexpr PileRow pileRows[] = {
    {  70,  300}, {1630,  298}, {  90, 1120}, {1600, 1118}, { 100,  878}, {1580,  880}, { 250,  304}, {1430,  302},
    { 220, 1116}, {1420,  876}, { 270,  882}, { 410,  298}, {1290,  304}, { 130,  630}, {1450,  620}, { 500, 1120},
    { 430,  876}, { 540,  304}, {1150,  300}, { 280,  616}, {1290,  882}, { 660, 1116}, { 670,  300}, {1010,  304},
    { 440,  634}, {1140,  876}, { 590,  880}, { 840,  960}, { 890, 1120}, { 840,  380}, {1000,  882}, { 740,  878},
    {1110,  600}, { 660,  606}, { 950,  670}, {1050, 1118}, {1370, 1116}, {1210, 1112},
};
// clang-format on

template <class Row, class Key, size_t size>
constexpr bool isInOrder(const Row (&rows)[size], Key Row::*key, Key last)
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
std::span<const HomeRow> homes(Town town) { return town == Town::City ? std::span<const HomeRow>(towers) : cottages; }
std::span<const PileRow> piles() { return pileRows; }

const Room& roomOf(Town town) { return town == Town::City ? city : village; }
int neighboursIn(Town town) { return town == Town::City ? save->City_NPC_count : save->NPC_count; }

}
