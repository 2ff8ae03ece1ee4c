/*
 * Joins a fixed table with the save: the table holds the owner, quest and upgrade costs of a
 * business, save->BuildingLevel the level it has reached. A question starts at rowOf, which finds
 * the row; levelOf then bounds the saved level by the length of that row's list of upgrades, and
 * nextUpgrade picks the entry that leads on from there. The functions only read, so a level has to
 * be raised by the caller, in BuildingLevel itself.
 */
#include "town/businesses.h"

#include <algorithm>

namespace {

using namespace quests;
using enum Business;

// clang-format off
constexpr BusinessRow rows[] = { // business, title, owner, quest; each upgrade: Bits, materials and how many
    {Logging, "Timberstrike Logging", "Fyxdez", woodcutter, {
        {150'000, {{180, 50}, {181, 25}, {182, 5}}},
        {300'000, {{181, 45}, {512, 30}, {514, 15}, {522, 50}}},
        {550'000, {{512, 35}, {513, 35}, {516, 25}, {517, 30}, {523, 50}}}}},
    {Quarry, "Bedrock Quarry", "Paesfux", friendOfStones, {
        {150'000, {{177, 40}, {178, 35}, {513, 10}}},
        {350'000, {{178, 60}, {524, 15}, {525, 15}, {518, 20}}},
        {750'000, {{524, 30}, {525, 30}, {526, 25}, {534, 10}, {523, 50}}}}},
    {Diving, "Bygev's Exploratory Dive", "Bygev", ringsOnTheWater, {
        {195'000, {{254, 60}, {513, 15}}},
        {302'250, {{254, 30}, {532, 60}, {515, 20}, {522, 15}}},
        {468'487, {{254, 15}, {532, 30}, {538, 60}, {516, 15}, {528, 20}, {432, 5}}}}},
    {Loot, "Gernova Expeditions", "Gernova", stuckInSand, {
        {350'000, {{178, 25}, {515, 5}, {522, 25}, {533, 20}}},
        {647'500, {{565, 15}, {566, 30}, {567, 30}, {537, 10}, {526, 15}}},
        {1'197'875, {{565, 20}, {566, 40}, {567, 40}, {570, 10}, {540, 20}, {530, 20}}}}},
    {MeatField, "Meat Field", "Taswane & Wysjax", meatFarm, {
        {95'150, {{532, 20}, {533, 10}, {512, 10}, {177, 50}}},
        {171'270, {{534, 20}, {535, 10}, {178, 35}, {516, 15}, {536, 15}}},
        {308'280, {{517, 15}, {538, 30}, {539, 10}, {526, 25}, {520, 12}, {521, 12}}}}},
    {Cardboard, "Cardboard Creation Corner", "Traendant", shyBuilder, {
        {72'500, {{522, 18}, {177, 35}, {512, 20}}},
        {159'500, {{524, 20}, {178, 40}, {513, 20}, {535, 5}}},
        {350'900, {{525, 20}, {178, 55}, {520, 30}, {199, 50}, {521, 12}, {531, 5}}}}},
    {Carpentry, "Carpentry & Woodwork", "Lunketh", oldDebt, {
        {500'000, {{181, 25}, {518, 5}, {516, 5}, {178, 25}, {527, 5}, {526, 5}}},
        {1'000'000, {{181, 30}, {521, 10}, {520, 10}, {178, 30}, {529, 10}, {530, 10}}},
        {1'500'000, {{516, 20}, {519, 15}, {521, 15}, {523, 20}, {531, 15}, {529, 15}}}}},
    {Chimera, "Chimera Creation Corner", "Jiovwish", neverAsked, {
        {102'000, {{518, 20}, {523, 30}, {536, 15}, {178, 40}}},
        {224'400, {{519, 25}, {516, 20}, {527, 10}, {526, 20}, {537, 20}}},
        {493'680, {{519, 50}, {513, 50}, {529, 30}, {531, 18}, {527, 12}, {540, 10}}}}},
    {Fishmonger, "Fresh Fish Fishmonger", "Lourkith", threeFish, {
        {72'950, {{254, 30}, {532, 10}, {514, 15}}},
        {131'310, {{254, 40}, {517, 25}, {528, 10}, {435, 30}, {534, 20}}},
        {236'358, {{254, 50}, {541, 10}, {536, 20}, {530, 12}, {528, 20}, {517, 50}}}}},
    {Equipment, "Grand Equipment Hall", "Hokryx", brothersSecret, {
        {283'500, {{516, 15}, {515, 20}, {566, 20}, {571, 10}}},
        {623'700, {{520, 15}, {519, 15}, {529, 10}, {570, 20}, {567, 40}}},
        {1'372'140, {{568, 30}, {569, 30}, {178, 60}, {538, 20}, {533, 30}, {529, 20}}}}},
    {Explosives, "Boom! Boom! Explosives Corner", "Vorhire", gotALight, {
        {619'870, {{565, 15}, {535, 5}, {178, 20}}},
        {1'456'694, {{565, 25}, {571, 10}, {213, 15}, {518, 10}}},
        {3'423'232, {{565, 35}, {529, 15}, {534, 30}, {537, 10}, {570, 15}, {346, 5}}}}},
    {EggsI, "Ancestral Eggs I", "Shaebek", shaebeksEggs, {
        {1'585'000, {{521, 10}, {525, 15}, {526, 5}, {541, 10}, {539, 10}}}}},
    {EggsII, "Ancestral Eggs II", "Heajira", heajirasEggs, {
        {1'585'000, {{521, 10}, {525, 15}, {526, 5}, {541, 10}, {539, 10}}}}},
    {Leaders, "Leader Skill Crafting Station", "Baekbax", twentyLemons, {
        {595'500, {{527, 5}, {533, 3}, {447, 15}}},
        {1'667'400, {{530, 1}, {435, 10}, {537, 5}, {447, 30}}},
        {4'668'720, {{530, 5}, {435, 20}, {531, 1}, {540, 2}, {447, 45}}}}},
};
// clang-format on

}

// The order is that of the table, not of the enum: MeatField is 2 in Business but stands at index
// 4 here. Go through rowOf instead of indexing with a Business.
std::span<const BusinessRow> businesses() { return rows; }
// Searches by value because the two orders differ. The result is dereferenced unchecked, so a new
// Business needs a row before it is asked for.
const BusinessRow& rowOf(Business business) { return *std::ranges::find(rows, business, &BusinessRow::business); }

// A saved 0 counts as level 1, and a number beyond the table as the top level: 4 with three
// upgrades, 2 for the eggs with their single one. The enum value is the index into the save, so
// reordering Business would mix up the levels of existing saves.
int levelOf(Business business) { return std::clamp(save->BuildingLevel[int(business)], 1, rowOf(business).topLevel()); }

// Depends on the quest alone. A locked business still has a level of at least 1 in levelOf, so the
// level can't tell whether it is open.
bool isUnlocked(Business business) { return rowOf(business).quest.isClosed(); }

const Upgrade* nextUpgrade(Business business)
{
  const BusinessRow& row = rowOf(business);
  // The first entry pays for the step from level 1 to 2, hence the minus one. At level 3 of 4 this
  // gives begin() + 2, the third and last entry; at level 4 it gives null.
  return levelOf(business) < row.topLevel() ? row.upgrades.begin() + levelOf(business) - 1 : nullptr;
}
