/*
 * Holds the fixed lists of items as constant tables and answers lookups in them: a shop, room,
 * dungeon, quest or grade goes in, and a view of the matching list comes out. Tables with one key
 * per row are built from Stock and searched by goodsAt; gathering spots have two keys and
 * expeditions are indexed directly, so those have lookups of their own. Nothing is drawn at random
 * here and nothing changes at run time, so the functions can be called in any order and their
 * results stay valid for the whole run. Callers pick from the lists.
 */
#include "data/sources.h"

#include <algorithm>

namespace {

// One row of a table. An initializer_list doesn't own its elements, it only points to them. The
// rows below are constants at namespace scope, so their elements live as long as the program; a
// Stock made as a local variable would lose them with its scope, and spans taken from it would
// dangle.
template <class Place, class Goods> struct Stock {
  Place place;
  std::initializer_list<Goods> goods;
};

// Turns a list into a span without copying elements. Taking the list by value is fine, since that
// copies only the view, but the elements must outlive the result: pass lists that stand in the
// tables, not a braced list written in the call.
template <class Goods> std::span<const Goods> all(std::initializer_list<Goods> goods)
{
  return {goods.begin(), goods.end()};
}

// Searches the rows from the top and returns the goods of the first whose key is equal. A second
// row with the same key would compile but never be reached, so add to the existing row instead.
// Place is deduced from both arguments, so the key must have exactly the type the table uses; a
// string literal, for instance, won't do for a table keyed by string_view.
template <class Place, class Goods, size_t count>
std::span<const Goods> goodsAt(const Stock<Place, Goods> (&stocks)[count], const Place& place)
{
  // Table sizes come from the array type, so a new row needs no count changed elsewhere. With the
  // stores, key 12 passes over five rows and stops at the sixth, whose only item is 11.
  for (const auto& stock : stocks)
    if (stock.place == place) return all(stock.goods);
  // No row in these tables has an empty list, so an empty span means that the key is not listed.
  // Keep it that way: placesWithFinds depends on it.
  return {};
}

// Weights count only relative to the others in the same list; they are not percentages. Net
// Ocean's pick-ups weigh 3, 1 and 3, so at plain weights the rare item 246 comes up once in 7. In
// the Land of Holiday all three are rare, so each comes up once in 3.
constexpr int common = 6, uncommon = 3, rare = 1;

// clang-format off
constexpr Stock<int, ShelfItem> stores[] = { // item, level of the store, price factor
    {5, {{58}, {59}, {60}, {63}, {70}, {172}, {173}, {174}, {175}}},
    {7, {{1, 1, 3}, {3, 1, 1.3}, {4, 1, 1.3}, {5, 1, 1.5}, {13, 1, 2}, {26, 1, 1.4}, {27, 1, 1.4}, {184}, {209}, {210},
     {211}, {212}}},
    {9, {{1}, {2}, {200}, {201}, {202}, {542, 2}, {543, 2}, {544, 3}, {545, 3}, {546, 4}, {547, 4}, {548, 4}}},
    {10, {{1}, {2}, {200}, {201}, {202}, {542, 2}, {543, 2}, {544, 3}, {545, 3}, {546, 4}, {547, 4}, {548, 4}}},
    {11, {{12, 1, 2.5}, {22}, {23}, {24}, {25}, {223}, {224}}},
    {12, {{11}}},
    {13, {{75}, {76}}},
    {18, {{14}, {15}, {16}, {17}, {18}, {260, 2}, {261}, {262, 2}, {263, 2}, {264}, {265}, {266, 3}, {267, 3}, {268, 3},
     {269, 4}, {270, 4}, {271, 4}}},
    {19, {{5}, {6}, {7}, {8}}},
    {20, {{256}, {257}, {258}, {259}}},
    {22, {{3}, {4}, {12}, {26}, {27}, {28}, {29}, {57}, {87}, {304}, {305}, {306}, {307}, {308}}},
    {24, {{63}, {64}, {65}, {66}, {67}, {68}, {69}, {70}, {71}, {72}, {73}, {599, 4}, {600, 3}, {601, 3}, {602, 3},
     {603, 4}, {604, 2}, {605, 2}}},
    {26, {{20}, {347}, {348}, {349}, {350}, {351}, {352}, {353}, {354}, {355}, {356}, {357}}},
    {27, {{20}, {347}, {348}, {349}, {350}, {351}, {352}, {353}, {354}, {355}, {356}, {357}}},
    {29, {{12}, {185}, {186}, {187}, {188}, {189}, {190}, {191}, {192}, {193}, {194}, {195}, {196}}},
    {33, {{83}, {310}, {411}, {412}, {414}, {416}, {417}, {418}, {420}, {421}, {422}, {423}}},
    {34, {{13}, {437}, {438}, {439}, {440}, {441}}},
    {35, {{442}, {443}, {444}, {445}}},
    {36, {{373}, {374}, {376}, {377}, {378}, {379}, {381}, {382}, {446}}},
    {39, {{19}, {82}, {452}, {453}, {454}, {455}, {456}, {457}, {458}, {459}, {460}, {461}, {462}, {463}}},
    {41, {{375}, {395}, {402}, {404}}},
    {46, {{607}, {608, 2}, {611}, {612, 2}, {615}, {616, 2}, {619}, {620, 2}, {625}, {626, 2}}},
    {47, {{609}, {610, 2}, {613}, {614, 2}, {617}, {618, 2}, {621}, {622, 2}, {623}, {624, 2}, {627}, {628, 2}}},
    {48, {{634}, {635}, {636}, {637}}},
};
// Fields left out of an entry take the defaults of ShelfItem: {88} is there from level 1 at factor
// 1, {57, 2} from level 2. The numbers of stations, stores and merchants don't overlap, but each
// kind is searched in its own table only, so store 8 gives nothing although station 8 exists.
constexpr Stock<int, ShelfItem> stations[] = { // item, level of the station
    {8, {{26}, {27}, {28}, {29}, {57, 2}, {88}, {89}, {90}, {91}, {309, 3}, {346}, {507, 4}, {508, 4}, {509, 4},
     {511, 2}, {549, 3}, {550, 3}, {551, 4}, {552, 4}}},
    {14, {{37}, {39}, {41}, {43}, {432}, {449}, {465}, {469}, {473}}},
    {17, {{86}, {273}, {274}, {275}, {277}, {278}, {281}, {282}, {286}, {287}, {297}, {298}, {301}, {303}}},
    {21, {{276}, {279}, {280}, {283}, {284}, {285}, {288}, {289}, {292}, {293}, {295}, {296}, {299}, {300}, {302}}},
    {23, {{177}, {178}, {180}, {181}, {182}, {512, 2}, {513, 2}, {514, 2}, {515, 2}, {516, 3}, {517, 3}, {518, 3},
     {519, 4}, {520, 4}, {521, 4}, {522, 2}, {523, 2}, {524, 2}, {525, 2}, {526, 3}, {527, 3}, {528, 3}, {529, 4},
     {530, 4}, {531, 4}}},
    {25, {{36}, {38}, {40}, {42}, {431}, {448}, {464}, {468}, {472}}},
    {30, {{365}, {366}, {369}, {370}, {425, 2}, {426, 2}, {586, 2}, {587, 2}, {588, 2}, {589, 3}, {590, 3}, {591, 3},
     {592, 4}, {593, 4}, {594, 4}, {595, 4}}},
    {31, {{367}, {368}, {371}, {372}, {427}, {428}}},
    {32, {{34}, {35}, {66}, {67}, {68}, {69}, {172, 2}, {173, 2}, {174, 2}, {175, 2}, {207, 4}, {304}, {305}, {306},
     {307}, {308}, {365}, {366}, {367}, {368}, {506, 4}, {510, 4}, {553, 3}, {554, 3}, {555, 3}, {556, 3}, {638, 4},
     {639, 4}, {640, 4}}},
    {37, {{198}, {199}, {233}, {234}, {235}, {236}, {237}, {238}}},
    {40, {{324}, {325}, {326}, {327}, {328}, {329}, {330}, {331}, {332}}},
};
// Merchants' goods are bare item numbers, with no level or price factor. An item that needs either
// can't be expressed here without changing the element type, and with it the return type of
// shelfOfMerchant.
constexpr Stock<int, int> merchants[] = {
    {1, {19, 82, 452, 453, 454}},
    {2, {92, 93, 94, 95, 96, 97, 98, 99, 100, 101}},
    {3, {21, 183, 197, 225, 226, 227, 228, 230, 231, 248, 250, 251, 252, 253, 255, 450, 466, 470, 474}},
    {4, {213, 214, 215, 216, 239, 240, 241, 242, 451, 467, 471, 475}},
    {6, {120, 121, 122, 123, 124, 125, 126, 127, 128, 129, 130, 131, 132, 133, 134, 135, 136, 137, 138, 139, 203, 204,
     630, 631, 632, 633}},
    {28, {12, 22, 23, 185, 186, 187, 188}},
    {42, {387, 388, 389, 392, 397, 399, 429, 430}},
    {44, {503, 504, 505, 575}},
    {45, {103, 104, 105, 106, 107, 108, 109, 110, 111, 112, 113, 114, 115, 116, 117, 118, 119}},
};
// The sequence is the order on the shelf, not that of the item numbers: 13 stands between 3 and 4,
// and 80 between 88 and 89. Sorting the list would rearrange the shop.
constexpr int homeGoods[] = {
    1, 2, 3, 13, 4, 12, 11, 26, 27, 28, 29, 5, 6, 7, 34, 8, 35, 36, 37, 38, 39, 40, 41, 42, 43, 57, 58, 59, 60, 75, 76,
     88, 80, 89, 90, 91
};
// A single shelf needs no key, so this is a plain array. Its length goes along in the span, and
// adding or removing a number needs no other change.
constexpr int coreGoods[] = {
    30, 31, 32, 33, 44, 45, 46, 47, 48, 49, 50, 51, 52, 53, 54, 55, 79, 140, 141, 142, 166, 167
};

// Keys are compared letter by letter with the name of the room, so they must be spelled just as
// callers spell them, room_SB_Valey included; a key that differs in one letter gives an empty list
// and no error. The order of the rows is also the order in which placesWithFinds reports them.
constexpr Stock<std::string_view, Find> pickUps[] = {
    {"room_Village_Origins", {{1, common}, {3, uncommon}, {12, uncommon}, {21, common}, {26, rare}, {105, uncommon},
     {111, rare}, {122, uncommon}, {176, common}, {179, common}, {183, common}, {230, common}, {254, uncommon}}},
    {"room_Jagged_Rocks", {{2, rare}, {70, rare}, {87, uncommon}, {116, uncommon}, {124, uncommon}, {176, common},
     {177, uncommon}, {182, rare}, {214, rare}, {231, rare}, {240, uncommon}}},
    {"room_DinaPlains", {{4, uncommon}, {13, rare}, {21, common}, {58, rare}, {83, rare}, {104, uncommon}, {106, rare},
     {125, uncommon}, {183, common}, {213, rare}, {239, uncommon}, {251, common}, {253, common}, {630, rare}}},
    {"room_Clear_Oasis", {{11, uncommon}, {117, uncommon}, {183, uncommon}, {254, common}, {467, uncommon},
     {632, rare}}},
    {"room_Boot_Jungle", {{12, uncommon}, {21, uncommon}, {22, uncommon}, {23, common}, {81, rare}, {103, uncommon},
     {179, common}, {183, common}, {197, rare}, {225, rare}, {230, common}, {247, uncommon}, {248, uncommon},
     {249, uncommon}, {317, uncommon}, {466, rare}}},
    {"room_Palette_Amazon", {{12, uncommon}, {22, uncommon}, {23, common}, {81, rare}, {108, uncommon}, {197, uncommon},
     {203, rare}, {230, common}, {247, uncommon}, {249, common}, {252, common}, {255, common}, {294, uncommon},
     {323, uncommon}, {466, uncommon}}},
    {"room_Slippery_Swamp", {{18, uncommon}, {110, uncommon}, {119, rare}, {139, uncommon}, {204, rare}, {215, common},
     {227, uncommon}, {294, common}, {413, rare}, {422, uncommon}, {446, rare}}},
    {"room_Magma_Mountain", {{24, uncommon}, {84, uncommon}, {85, uncommon}, {128, uncommon}, {171, rare},
     {213, common}, {225, uncommon}, {241, uncommon}, {243, rare}, {245, rare}, {291, common}, {315, uncommon}}},
    {"room_Sizzling_Desert", {{24, uncommon}, {102, rare}, {107, uncommon}, {127, uncommon}, {213, uncommon},
     {225, rare}, {248, uncommon}, {315, rare}}},
    {"room_Snow_Land", {{25, common}, {115, uncommon}, {121, rare}, {129, uncommon}, {214, common}, {226, uncommon},
     {231, uncommon}, {290, common}, {316, rare}, {470, rare}, {471, uncommon}}},
    {"room_Modular_Forest", {{81, rare}, {109, uncommon}, {120, rare}, {123, uncommon}, {131, rare}, {179, common},
     {180, uncommon}, {197, uncommon}, {230, common}, {247, rare}, {250, common}, {252, common}, {317, rare},
     {323, uncommon}, {422, rare}, {470, uncommon}}},
    {"room_Drive_Savanna", {{81, rare}, {87, uncommon}, {114, uncommon}, {136, uncommon}, {248, common}, {250, common},
     {251, common}, {253, uncommon}, {316, uncommon}}},
    {"room_Link_Ruins", {{102, rare}, {112, uncommon}, {130, uncommon}, {131, uncommon}, {161, rare}, {244, rare},
     {245, rare}, {246, rare}, {318, uncommon}, {402, rare}, {450, uncommon}, {451, uncommon}}},
    {"room_SB_Valey", {{113, uncommon}, {131, rare}, {135, uncommon}, {216, uncommon}, {228, uncommon}, {255, common},
     {319, uncommon}, {450, rare}, {471, uncommon}}},
    {"room_Wave_Coast", {{118, uncommon}, {134, uncommon}, {168, rare}, {254, uncommon}, {320, uncommon},
     {467, uncommon}}},
    {"room_Chrome_Mines", {{126, uncommon}, {132, rare}, {133, uncommon}, {137, rare}, {170, rare}, {239, common},
     {240, common}, {241, uncommon}, {242, uncommon}, {243, rare}, {244, rare}, {321, rare}}},
    {"room_Mecha_Plant", {{138, rare}, {169, rare}, {216, common}, {249, uncommon}, {321, uncommon}, {415, uncommon},
     {451, uncommon}, {474, rare}, {475, uncommon}}},
    {"room_Sewer_Road", {{215, uncommon}, {228, rare}, {322, uncommon}, {474, uncommon}, {475, uncommon}}},
    {"room_Net_Ocean", {{242, uncommon}, {246, rare}, {320, uncommon}}},
    {"room_Dark_Area", {{322, uncommon}, {474, uncommon}, {475, uncommon}}},
    {"room_Processor_Domain_Final_Floor", {{606, common}}},
    {"room_Land_of_Holiday", {{631, rare}, {632, rare}, {633, rare}}},
};
// Rooms may stand here and among the pick-ups, and the two lists are independent. Only
// room_Server_City and "dungeon 202" have fish but no pick-ups. The latter is no room name: it is
// matched as this exact text, with its space.
constexpr Stock<std::string_view, Find> fish[] = {
    {"room_Village_Origins", {{14, common}, {15, common}, {339, common}}},
    {"room_Clear_Oasis", {{14, common}, {15, common}, {16, uncommon}, {17, uncommon}, {262, rare}, {264, uncommon},
     {265, common}, {339, common}}},
    {"room_Wave_Coast", {{14, common}, {17, uncommon}, {218, rare}, {221, rare}, {260, common}, {261, common},
     {265, uncommon}, {267, uncommon}, {268, uncommon}, {269, rare}, {270, uncommon}, {339, common}, {409, rare}}},
    {"room_Server_City", {{14, common}, {15, common}, {16, uncommon}, {17, uncommon}, {222, rare}, {261, uncommon},
     {264, uncommon}, {265, uncommon}, {266, rare}, {339, common}}},
    {"room_Slippery_Swamp", {{15, common}, {18, common}, {219, rare}, {263, uncommon}, {264, common}, {266, uncommon}}},
    {"room_Palette_Amazon", {{15, common}, {16, common}, {18, uncommon}, {217, uncommon}, {219, rare}, {262, uncommon},
     {264, uncommon}, {265, common}}},
    {"room_Snow_Land", {{16, uncommon}, {217, uncommon}, {266, uncommon}, {339, common}}},
    {"room_Net_Ocean", {{17, common}, {218, uncommon}, {220, rare}, {221, rare}, {222, rare}, {260, common},
     {261, common}, {267, uncommon}, {268, uncommon}, {269, rare}, {270, uncommon}, {271, uncommon}, {339, common},
     {409, rare}}},
    {"room_Sewer_Road", {{18, uncommon}, {263, common}, {339, common}}},
    {"dungeon 202", {{629, rare}}},
};
// Dungeon numbers may have fractions, as 20.5 does, and are matched with ==. A half is exact in
// binary floating point, so it is found reliably; a key such as 20.1 might not equal the result of
// a calculation. Several dungeons have equal lists, for example 3 and 9, but each is written out
// in full, so a change to one leaves the others as they were.
constexpr Stock<Id, int> chests[] = {
    {0, {1, 3, 4, 5, 12, 26, 64, 70, 304, 333}},
    {3, {7, 28, 71, 87, 168, 169, 209, 306, 335}},
    {7, {6, 13, 27, 57, 59, 305, 333, 334, 503, 579, 585}},
    {9, {7, 28, 71, 87, 168, 169, 209, 306, 335}},
    {10, {6, 13, 27, 57, 59, 305, 333, 334, 503}},
    {11, {8, 29, 60, 170, 206, 307, 336, 343, 504}},
    {13, {8, 29, 60, 170, 206, 307, 336, 343, 504}},
    {14, {7, 28, 71, 87, 168, 169, 209, 306, 335, 383, 429, 598}},
    {15, {8, 29, 60, 170, 206, 307, 336, 343, 504}},
    {17, {1, 3, 4, 5, 12, 26, 64, 70, 304, 333}},
    {20.5, {8, 29, 60, 170, 206, 307, 336, 343, 504}},
    {200, {29, 171, 237, 238, 308, 337, 344, 583, 598}},
    {201, {29, 171, 237, 238, 308, 337, 344, 580}},
    {202, {29, 171, 237, 238, 308, 337, 344, 577}},
    {203, {29, 171, 237, 238, 308, 337, 344}},
    {204, {29, 171, 237, 238, 308, 337, 344, 597}},
    {205, {29, 171, 237, 238, 308, 337, 344, 584}},
    {206, {29, 171, 237, 238, 308, 337, 344, 581}},
    {207, {29, 171, 237, 238, 308, 337, 344, 578}},
    {208, {29, 171, 237, 238, 308, 337, 344, 578, 583}},
};
// Entries are an item and how many of it: {447, 3} is one prize of three pieces and no likelier
// than its neighbours. Dungeon 0 has nine entries, so an even pick gives each one chance in nine.
// Not every dungeon with chest items has a row here; 7, 14 and 20.5 are among those without, and
// for them the list is empty.
constexpr Stock<Id, Gift> prizes[] = {
    {0, {{155}, {157}, {159}, {164}, {358}, {413}, {430}, {562}, {575}}},
    {3, {{145}, {148}, {151}, {154}, {205}, {405}, {447, 3}, {563}, {577}}},
    {9, {{156}, {158}, {160}, {161}, {163}, {165}, {385}, {392}, {398}, {399}, {409}, {446}, {562}, {563}, {579},
     {580}}},
    {10, {{156}, {158}, {160}, {161}, {163}, {165}, {386}, {397}, {399}, {409}, {446}, {562}, {579}, {582}}},
    {11, {{145}, {148}, {151}, {154}, {205}, {391}, {394}, {447, 3}, {581}, {584}}},
    {13, {{145}, {148}, {151}, {154}, {207}, {208}, {345}, {384}, {401}, {419}, {447, 3}, {564}, {585}, {597}}},
    {15, {{145}, {148}, {151}, {154}, {207}, {208}, {345}, {390}, {447, 3}, {502}, {564}}},
    {17, {{155}, {157}, {159}, {164}, {358}, {413}, {562}}},
    {203, {{145}, {148}, {151}, {154}, {207}, {208}, {345}, {408}, {447, 3}, {564}, {582}, {591}}},
};

// A row has two keys, kind and dungeon, which is why it isn't a Stock. The four lists are tiers 1
// to 4 in order, at indexes 0 to 3. A row written with fewer lists still compiles and leaves the
// last tiers empty, so give all four.
struct Spot {
  Gathering kind;
  Id dungeon;
  std::initializer_list<int> tiers[4];
};
// Each kind has a row for each of the same 20 dungeons that have chest items, so a new dungeon
// needs four rows here, or the kinds left out yield nothing in it. Repeats set the odds: in tier 3
// of wood in dungeon 3, {515, 515, 517} gives 515 two times in three. Where a list is just one
// number twice, as {254, 254} is, the result is the same as with one.
constexpr Spot spots[] = {
    {Gathering::Liquid, 0, {{254, 534}, {254, 534}, {254, 534, 536}, {534, 536, 539}}},
    {Gathering::Liquid, 3, {{290, 532}, {290, 532}, {290, 532, 537}, {532, 537, 541}}},
    {Gathering::Liquid, 7, {{254, 254}, {254, 532}, {254, 532, 538}, {532, 538, 541}}},
    {Gathering::Liquid, 9, {{254, 534}, {254, 534}, {534, 537}, {537, 540}}},
    {Gathering::Liquid, 10, {{254, 534}, {254, 534}, {254, 534, 532, 538}, {532, 538, 540}}},
    {Gathering::Liquid, 11, {{254, 535}, {254, 535}, {254, 535, 538}, {535, 538, 539, 541}}},
    {Gathering::Liquid, 13, {{254, 534}, {254, 534, 533, 538}, {254, 533, 538, 537}, {537, 540}}},
    {Gathering::Liquid, 14, {{254, 534}, {534, 533}, {534, 533, 537}, {537, 540}}},
    {Gathering::Liquid, 15, {{291, 533}, {291, 533}, {533, 537}, {537, 540}}},
    {Gathering::Liquid, 17, {{254, 254}, {254, 535}, {254, 535, 536}, {535, 536}}},
    {Gathering::Liquid, 20.5, {{254, 533}, {254, 533}, {533, 538}, {538, 540}}},
    {Gathering::Liquid, 200, {{254, 533}, {254, 533}, {533, 538, 537}, {538, 537, 540}}},
    {Gathering::Liquid, 201, {{254, 535}, {254, 535}, {535, 536}, {536, 539}}},
    {Gathering::Liquid, 202, {{290, 532}, {290, 532}, {290, 532, 538}, {532, 538, 539}}},
    {Gathering::Liquid, 203, {{254, 533}, {254, 533}, {533, 538}, {538, 540}}},
    {Gathering::Liquid, 204, {{254, 532}, {254, 532, 534}, {254, 534, 537}, {534, 537, 540}}},
    {Gathering::Liquid, 205, {{254, 532}, {254, 532, 538}, {254, 538, 537}, {538, 537, 539}}},
    {Gathering::Liquid, 206, {{254, 533}, {254, 533, 534}, {533, 534, 537}, {534, 537, 539}}},
    {Gathering::Liquid, 207, {{254, 533}, {254, 533, 534, 536}, {533, 534, 537, 536}, {534, 537, 540}}},
    {Gathering::Liquid, 208, {{254, 533}, {254, 533, 534, 536}, {533, 534, 537, 536}, {534, 537, 540}}},
    {Gathering::Metal, 0, {{176, 182}, {182, 435, 567}, {435, 567, 571}, {435, 571, 572}}},
    {Gathering::Metal, 3, {{176, 182}, {182, 435, 567}, {435, 567, 571}, {571, 574}}},
    {Gathering::Metal, 7, {{176, 182}, {182, 435, 565}, {435, 565, 570}, {435, 570, 574}}},
    {Gathering::Metal, 9, {{176, 182}, {182, 435, 565}, {435, 565, 570}, {435, 570, 573}}},
    {Gathering::Metal, 10, {{176, 182}, {182, 435, 565}, {435, 565, 569, 570}, {435, 569, 570, 573}}},
    {Gathering::Metal, 11, {{176, 182}, {182, 435, 565}, {435, 565, 568}, {568, 574}}},
    {Gathering::Metal, 13, {{176, 182}, {182, 523, 524, 522}, {522, 527, 528}, {529, 530}}},
    {Gathering::Metal, 14, {{177, 523}, {523, 525, 526}, {525, 526, 529}, {526, 529}}},
    {Gathering::Metal, 15, {{176, 182}, {182, 435, 565}, {435, 565, 569}, {569, 573}}},
    {Gathering::Metal, 17, {{176, 182}, {182, 435, 565}, {435, 565, 568}, {435, 568}}},
    {Gathering::Metal, 20.5, {{176, 182}, {182, 435, 566}, {435, 566, 569}, {569, 573}}},
    {Gathering::Metal, 200, {{176, 182}, {182, 435, 565}, {435, 565, 569}, {569, 572}}},
    {Gathering::Metal, 201, {{176, 182}, {182, 435, 566}, {435, 566, 571}, {571, 572}}},
    {Gathering::Metal, 202, {{176, 182}, {182, 435, 566}, {435, 566, 572}, {572, 574}}},
    {Gathering::Metal, 203, {{176, 182}, {182, 435, 566}, {435, 566, 569}, {569, 573}}},
    {Gathering::Metal, 204, {{182, 523}, {182, 523, 524}, {523, 524, 527}, {530, 531}}},
    {Gathering::Metal, 205, {{182, 523}, {182, 523, 524}, {523, 524, 527}, {530, 531}}},
    {Gathering::Metal, 206, {{182, 523}, {182, 523, 524}, {523, 524, 527}, {530, 531}}},
    {Gathering::Metal, 207, {{182, 522}, {182, 522, 524}, {524, 526, 527}, {527, 530, 531}}},
    {Gathering::Metal, 208, {{182, 522}, {182, 522, 524}, {524, 526, 527}, {527, 530, 531}}},
    {Gathering::Stone, 0, {{176, 177}, {177, 178, 522}, {178, 522, 526}, {178, 522, 526, 529}}},
    {Gathering::Stone, 3, {{176, 177}, {177, 178, 523}, {178, 523, 526}, {523, 526, 530}}},
    {Gathering::Stone, 7, {{176, 177}, {177, 178, 525}, {178, 525, 526}, {178, 525, 526, 530}}},
    {Gathering::Stone, 9, {{176, 177}, {177, 178, 522}, {178, 522, 527}, {522, 527, 529}}},
    {Gathering::Stone, 10, {{176, 177}, {177, 178, 523}, {178, 523, 528}, {178, 523, 528, 529}}},
    {Gathering::Stone, 11, {{176, 177}, {177, 178, 524}, {178, 524, 526}, {524, 526, 529}}},
    {Gathering::Stone, 13, {{176, 177}, {177, 566, 567, 569}, {569, 570}, {571, 573}}},
    {Gathering::Stone, 14, {{177, 565}, {177, 565, 567}, {565, 567, 571}, {565, 571, 573}}},
    {Gathering::Stone, 15, {{176, 177}, {177, 178, 525}, {178, 525, 527}, {525, 527, 531}}},
    {Gathering::Stone, 17, {{176, 177}, {177, 178, 522}, {178, 522, 526}, {178, 522, 526}}},
    {Gathering::Stone, 20.5, {{176, 177}, {177, 178, 524}, {178, 524, 528}, {524, 528, 531}}},
    {Gathering::Stone, 200, {{176, 177}, {177, 178, 525}, {178, 525, 527}, {525, 527, 531}}},
    {Gathering::Stone, 201, {{176, 177}, {177, 178, 522}, {178, 522, 528}, {522, 528, 530}}},
    {Gathering::Stone, 202, {{176, 177}, {177, 178, 524}, {178, 524, 526}, {524, 526, 529}}},
    {Gathering::Stone, 203, {{176, 177}, {177, 178, 524}, {178, 524, 528}, {524, 528, 531}}},
    {Gathering::Stone, 204, {{177, 566}, {566, 567, 569}, {567, 569, 571}, {569, 571, 572}}},
    {Gathering::Stone, 205, {{182, 565}, {565, 568, 570}, {568, 570, 571}, {570, 571, 574}}},
    {Gathering::Stone, 206, {{182, 566}, {566, 569, 571}, {569, 570, 571}, {570, 571, 573}}},
    {Gathering::Stone, 207, {{178, 567}, {567, 569, 571}, {569, 571}, {571, 573}}},
    {Gathering::Stone, 208, {{178, 567}, {567, 569, 571}, {569, 571}, {571, 573}}},
    {Gathering::Wood, 0, {{179, 180}, {180, 181, 514}, {181, 514, 516}, {181, 516, 520}}},
    {Gathering::Wood, 3, {{179, 180}, {180, 181, 515}, {515, 515, 517}, {515, 517, 520}}},
    {Gathering::Wood, 7, {{179, 180}, {180, 181, 512}, {181, 512, 516}, {181, 516, 520}}},
    {Gathering::Wood, 9, {{179, 180}, {180, 181, 514}, {181, 514, 516}, {514, 516, 519}}},
    {Gathering::Wood, 10, {{179, 180}, {180, 181, 513}, {181, 513, 518}, {181, 518, 519}}},
    {Gathering::Wood, 11, {{179, 180}, {180, 181, 512}, {181, 512, 517}, {512, 517, 521}}},
    {Gathering::Wood, 13, {{179, 180}, {180, 512, 513}, {517, 518}, {518, 519}}},
    {Gathering::Wood, 14, {{180, 181}, {181, 512, 513}, {512, 513, 518}, {518, 519}}},
    {Gathering::Wood, 15, {{179, 180}, {180, 181, 513}, {181, 513, 518}, {513, 518, 519}}},
    {Gathering::Wood, 17, {{179, 180}, {180, 181, 514}, {181, 514, 516}, {181, 516}}},
    {Gathering::Wood, 20.5, {{179, 180}, {180, 181, 513}, {181, 513, 518}, {513, 518, 519}}},
    {Gathering::Wood, 200, {{179, 180}, {180, 181, 513}, {181, 513, 518, 517}, {513, 518, 517, 519}}},
    {Gathering::Wood, 201, {{179, 180, 514}, {180, 181, 514}, {181, 514, 516}, {181, 516, 520}}},
    {Gathering::Wood, 202, {{179, 180}, {180, 181, 512}, {512, 512, 515}, {515, 519, 520}}},
    {Gathering::Wood, 203, {{179, 180}, {180, 181, 513}, {181, 513, 518}, {513, 518, 519}}},
    {Gathering::Wood, 204, {{180, 513}, {513, 516, 518}, {516, 518, 519}, {518, 519}}},
    {Gathering::Wood, 205, {{180, 512}, {512, 515, 517}, {515, 517, 521}, {517, 521}}},
    {Gathering::Wood, 206, {{180, 513}, {513, 517, 516}, {517, 516, 519}, {519, 520}}},
    {Gathering::Wood, 207, {{181, 513}, {513, 516, 518}, {516, 518, 519}, {519, 521}}},
    {Gathering::Wood, 208, {{181, 513}, {513, 516, 518}, {516, 518, 519}, {519, 521}}},
};

// The blocks must stand in the order of the enumerators of ExpeditionKind, because the kind's
// value is the first index. The names beside them are only comments: reordering the enum without
// the blocks would compile and hand out the wrong goods. In the last slot of Diving, 162 stands
// once and 539, 540 and 541 twice each, so 162 has one chance in seven and each of the others two.
constexpr std::initializer_list<int> expeditions[][6] = {
    { // Logging
     {179, 179, 180, 181}, {179, 180, 180, 181}, {180, 181, 512, 513, 514}, {181, 515, 516, 517, 358},
     {518, 519, 359, 362, 363}, {520, 521, 360, 361}},
    { // Quarry
     {176, 176, 177, 178}, {176, 177, 178, 182}, {177, 178, 182, 522, 523, 414}, {178, 182, 524, 525, 526, 84, 85},
     {182, 527, 528, 529, 235, 236, 198}, {530, 531, 237, 238, 199}},
    { // Diving
     {339, 339, 14, 15, 254}, {339, 14, 15, 260, 261, 262}, {14, 15, 379, 532, 533}, {15, 290, 291, 534, 535},
     {433, 434, 536, 537, 538}, {162, 539, 539, 540, 540, 541, 541}},
    { // Loot
     {565, 566, 567, 34, 35, 558, 559, 560, 31, 380}, {565, 566, 567, 557, 561, 380, 32, 33},
     {566, 567, 400, 396, 406, 77}, {567, 568, 569, 410, 393, 407, 78},
     {570, 570, 571, 571, 30, 403, 102, 140, 143, 146, 149, 152, 166}, {572, 573, 574, 74, 141, 144, 147, 150, 153}},
};

// Designated initializers must follow the order in which Drop declares its fields, and those left
// out keep their defaults, which mean no restriction. Rules are independent rows and several can
// fit one opponent. The first four share out the levels without overlap: 20 to 29, 30 to 39, 40 to
// 49, and 50 up to the default limit of 100.
constexpr Drop drops[] = {
    {.percent = 14, .items = {334}, .fromLevel = 20, .toLevel = 29},
    {.percent = 12, .items = {335}, .fromLevel = 30, .toLevel = 39},
    {.percent = 10, .items = {336}, .fromLevel = 40, .toLevel = 49},
    {.percent = 8, .items = {337}, .fromLevel = 50},
    {.percent = 40, .items = {1}, .stage = Growth::Baby2},
    {.percent = 25, .items = {447}, .stage = Growth::Leader},
    {.percent = 25, .items = {83}, .species = {28}},
    {.percent = 10, .items = {84, 85}, .species = {21}},
    {.percent = 5, .items = {206}, .species = {209}},
    {.percent = 5, .items = {391}, .species = {49}},
    {.percent = 5, .items = {398}, .species = {67}},
    {.percent = 5, .items = {402}, .species = {51, 607}},
    {.percent = 1, .items = {408}, .species = {588}},
    {.percent = 5, .items = {32}, .species = {56, 419}},
    {.percent = 5, .items = {33}, .species = {420}},
    {.percent = 3, .items = {411}, .species = {5, 34, 35}},
    {.percent = 15, .items = {412}, .species = {570}},
    {.percent = 25, .items = {414}, .species = {31}},
    {.percent = 10, .items = {415}, .species = {242, 39}},
    {.percent = 2, .items = {416}, .species = {44}},
    {.percent = 1, .items = {417}, .species = {46}},
    {.percent = 3, .items = {418}, .species = {50}},
    {.percent = 5, .items = {419}, .species = {95, 113}},
    {.percent = 10, .items = {420}, .species = {53}},
    {.percent = 15, .items = {421}, .species = {246}},
    {.percent = 10, .items = {422}, .species = {231, 252, 260}},
    {.percent = 20, .items = {423}, .species = {230}},
    {.percent = -3, .items = {359}, .species = {111}},
    {.percent = -4, .items = {30}, .species = {514}},
    {.percent = 50, .items = {272}, .species = {33, 59, 440}},
    {.percent = 1, .items = {502}, .species = {668}},
    {.percent = 3, .items = {142}, .species = {685}},
};

constexpr RivalCard cards[] = {
    {.grade = 1, .card = 311, .cards = {1, 2, 3, 3}, .rewards = {6, 7, 8},
     .bands = {{55, {315, 26, 27, 333}}, {80, {335, 304, 5}}, {98, {5, 233, 234}}, {100, {205}}}},
    {.grade = 2, .card = 312, .cards = {1, 2, 3, 3}, .rewards = {7, 8, 9},
     .bands = {{50, {315, 27, 28, 333}}, {75, {336, 305, 6, 7}}, {95, {7, 235, 236}}, {100, {205}}}},
    {.grade = 3, .card = 313, .cards = {1, 2, 3, 3, 4}, .rewards = {7, 8, 9, 10},
     .bands = {{40, {324, 28, 29, 333}}, {67, {337, 306, 307, 7, 8}}, {85, {8, 237, 238}}, {95, {205}}, {100, {208}}}},
    {.grade = 3.5, .card = 314, .cards = {2, 3, 3, 4}, .rewards = {8, 9, 10, 11},
     .bands = {{21, {324, 324, 333}}, {46, {344, 343, 343, 336}}, {68, {198, 199, 237, 238}}, {88, {205}},
               {96, {81, 197, 205}}, {98, {140}}, {100, {207}}}},
    {.grade = 4, .card = 314, .cards = {2, 3, 3, 4}, .rewards = {8, 9, 10, 11},
     .bands = {{27, {324, 29, 333}}, {39.5, {337, 307, 308, 8}},
               {52, {337, 337, 337, 476, 477, 479, 480, 482, 483, 485, 486, 488, 489, 491, 498}}, {71, {198, 199, 9}},
               {86, {205}}, {98, {208}}, {100, {207}}}},
};

// The item comes first and the count second: quest 24 has 20 of item 9 and one of item 436. Both
// are plain ints, so swapping them compiles and gives 9 of item 20.
constexpr Stock<Id, Gift> questGifts[] = {
    {13, {{256, 5}}},
    {24, {{9, 20}, {436}}},
    {32, {{196, 10}}},
    {36, {{259, 10}}},
    {53, {{343, 3}}},
    {81, {{576}}},
    {82, {{353, 5}}},
    {83, {{574}}},
    {88, {{629}}},
};
// Keyed by resident, with the same item and count pairs. Residents 23 and 75 have the same five
// items but two of each against five of each, so the counts are what tells these rows apart.
constexpr Stock<Id, Gift> residentGifts[] = {
    {23, {{250, 2}, {251, 2}, {252, 2}, {253, 2}, {255, 2}}},
    {46, {{436}}},
    {55, {{308, 3}}},
    {59, {{80}}},
    {75, {{250, 5}, {251, 5}, {252, 5}, {253, 5}, {255, 5}}},
    {89, {{536, 3}, {537, 3}, {538, 3}, {539, 3}, {540, 3}, {541, 3}}},
};
// No key is needed, as the list is the same for each stop. The last entry is five pieces of item
// 447 and still only one of seven entries.
constexpr Gift restGifts[] = {{9}, {168}, {169}, {170}, {171}, {345}, {447, 5}};
// clang-format on

}

// Returns the whole shelf, including goods above the store's present level. The caller must
// compare each item's level with that of the store and apply the price factor.
std::span<const ShelfItem> shelfOfStore(int store) { return goodsAt(stores, store); }
// Levels are not filtered here either: at station 8 the list contains item 507, which needs level
// 4, whatever the station has reached.
std::span<const ShelfItem> shelfOfStation(int station) { return goodsAt(stations, station); }
// This is the full stock from which a merchant's present offer is chosen, so don't show it as it
// is. Merchant 2 has ten items in it.
std::span<const int> shelfOfMerchant(int merchant) { return goodsAt(merchants, merchant); }
// The array turns into a span by itself, so this and coreShelf need no search and are never empty.
std::span<const int> homeShelf() { return homeGoods; }
std::span<const int> coreShelf() { return coreGoods; }

// The room's name is only read during the call. The result points into the table, so it stays
// valid after the caller's string is gone.
std::span<const Find> pickUpsIn(std::string_view room) { return goodsAt(pickUps, room); }
std::span<const Find> fishIn(std::string_view place) { return goodsAt(fish, place); }
// Lists each place with pick-ups or fish once: first the 22 rows of pick-ups, then the places that
// have fish alone, which adds room_Server_City and "dungeon 202" and makes 24. The vector belongs
// to the caller, while the names in it view string literals and outlive it.
std::vector<std::string_view> placesWithFinds()
{
  std::vector<std::string_view> places;
  for (const auto& stock : pickUps) places.push_back(stock.place);
  // A place with fish is added only when it has no pick-ups, since the loop above has already
  // entered the others. The test takes an empty list for a missing row, so a row of pick-ups
  // without goods would put its room in the result twice.
  for (const auto& stock : fish)
    if (pickUpsIn(stock.place).empty()) places.push_back(stock.place);
  return places;
}
std::span<const int> chestItems(Id dungeon) { return goodsAt(chests, dungeon); }
// Empty for dungeons without a row among the prizes, even if chestItems has goods for them, so
// test for that before picking one.
std::span<const Gift> chestPrizes(Id dungeon) { return goodsAt(prizes, dungeon); }

// Finds the row that matches both dungeon and kind, then takes the list of the tier. The tier must
// be 1 to 4; it is not checked. Metal in dungeon 0 at tier 3 reads index 2 and gives 435, 567 and
// 571.
std::span<const int> gatheredIn(Id dungeon, Gathering kind, int tier)
{
  for (const Spot& spot : spots)
    if (spot.dungeon == dungeon && spot.kind == kind) return all(spot.tiers[tier - 1]);
  // Reached only when no row has this pair of dungeon and kind; the tier plays no part in that.
  return {};
}
// Indexes the table directly, so there is no empty answer for a wrong argument: the kind must be
// one of the four enumerators and the slot 1 to 6. Quarry in slot 5 reads expeditions[1][4], the
// list from 182 to 198.
std::span<const int> expeditionFinds(ExpeditionKind kind, int slot) { return all(expeditions[int(kind)][slot - 1]); }

// Tells whether a rule applies to this opponent at all; the percent is not looked at. Rules with a
// negative percent fit like the others, so the caller has to handle the sign as well as the roll.
// Species 28 at level 35 fits the rule for 335 by its level and the one for 83 by its species.
bool Drop::fits(Id opponent, Growth opponentStage, int level) const
{
  // An empty list of species means that the rule holds for all of them, so it has to be tested
  // before the search, which would find nothing in it.
  bool known = species.size() == 0 || std::ranges::find(species, opponent) != species.end();
  // All conditions must hold together, and both level limits are included: 29 still belongs to the
  // first rule and 30 to the second. Growth(0) stands for any stage, so a rule can't ask for a
  // stage whose value is 0.
  return known && (stage == Growth(0) || stage == opponentStage) && level >= fromLevel && level <= toLevel;
}
std::span<const Drop> specialDrops() { return drops; }
// Returns a pointer into the table, not a copy, so it must not be deleted and stays valid. Grades
// are matched exactly: 3.5 and 4 are separate rows, though both leave card 314, and a grade such
// as 2.5 gives null.
const RivalCard* findRivalCard(Id grade)
{
  // The loop variable must remain a reference. With a copy, the address returned below would be
  // that of a local object that is gone when the function ends.
  for (const RivalCard& card : cards)
    if (card.grade == grade) return &card;
  return nullptr;
}

// Most quests have no row, so an empty list is an ordinary answer here and not a sign of an error.
std::span<const Gift> giftsOfQuest(Id quest) { return goodsAt(questGifts, quest); }
// Looks only among the residents, so a number that is also a quest's can't bring up that quest's
// gifts.
std::span<const Gift> giftsOfResident(Id resident) { return goodsAt(residentGifts, resident); }
std::span<const Gift> restStopGifts() { return restGifts; }
