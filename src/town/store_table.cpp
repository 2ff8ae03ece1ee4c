#include "town/store_table.h"

#include <algorithm>

// clang-format off
constexpr Keeper taswane{18, "Taswane", "meat farmer", "d246_idle"}, wysjax{19, "Wysjax", "little sister", "d241_idle"};
constexpr Keeper duroubrul{53, "Duroubrul", "doctor", "d603_idle"};
constexpr Keeper elderQuyzrire{72, "Quyzrire", "at the till", "d608_idle"};
constexpr Keeper youngerQuyzrire{73, "Quyzrire", "at the grill", "d609_idle"};

namespace {

using enum Trade;
using enum art::Ramp;
using B = Business;

constexpr StoreRow rows[] = { // number, trade, title, keeper (portrait, name, calling, picture), awning, business
    {1, Wandering, "", {1, "Thylbobb", "pastry runner", "d574_idle"}, Pink},
    {2, Wandering, "", {4, "Hoxsane", "silk weaver", "d245_idle"}, Violet},
    {3, Wandering, "", {5, "Shuxkozfar", "forager", "d473_idle"}, Olive},
    {4, Wandering, "", {6, "Staesheth", "scrap dealer", "d31_idle"}, Steel},
    {5, Selling, "The Scarlet Carapace Emporium", {7, "Plyvop", "outfitter", "d82_idle"}, Crimson},
    {6, Wandering, "", {10, "Feavnev", "landscaper", "d901_idle"}, Brown},
    {7, Selling, "Monochrome Tools'n Items", {11, "Paizeth", "grocer", "d36_idle"}, Char},
    {8, Crafting, "Cardboard Creation Corner", {17, "Traendant", "tinkerer", "d587_idle"}, Tan, B::Cardboard},
    {9, Selling, "Meat Field", taswane, Red, B::MeatField},
    {10, Selling, "Meat Field", wysjax, Red, B::MeatField},
    {11, Selling, "Veggie Fruit Stand", {20, "Sotrant", "greengrocer", "d79_idle"}, Lime},
    {12, Selling, "Bey-est Item", {23, "Jybun", "mint seller", "d33_idle"}, Teal},
    {13, Selling, "Fusion Dojo", {24, "Deathane", "master of fusion", "d350_idle"}, Orange},
    {14, Crafting, "Magical Melee Orbs", {25, "Jurquyx", "conjurer", "d52_idle"}, Purple},
    {17, Crafting, "Vekk Cuisine", {28, "Shuzrant", "chef", "d37_idle"}, Orange},
    {18, Selling, "Fresh Fish Fishmonger", {29, "Lourkith", "fishmonger", "d45_idle"}, Blue, B::Fishmonger},
    {19, Selling, "VekkClone Kiosk", {30, "Faixtun", "clone maker", "d88_idle"}, Cyan},
    {20, Selling, "Fresh Fish Fisheries Department", {51, "Hadaxdar", "angler", "d902_idle"}, Cyan},
    {21, Crafting, "Vekk Cuisine", {52, "Quykrire", "fish cook", "d602_idle"}, Blue},
    {22, Selling, "Central Hospital", {94, "Kraivkith", "nurse", "d619_idle"}, Pink},
    {23, Crafting, "Lunketh's Carpentry & Woodwork", {54, "Lunketh", "carpenter", "d604_idle"}, Brown, B::Carpentry},
    {24, Selling, "Boom! Boom! Explosives Corner", {55, "Vorhire", "blaster", "d605_idle"}, Red, B::Explosives},
    {25, Crafting, "Special Mushroom Hut", {71, "Pliodrova", "mushroom grower", "d606_idle"}, Magenta},
    {26, Selling, "Quyzrire Burger Place", elderQuyzrire, Gold},
    {27, Selling, "Quyzrire Burger Place", youngerQuyzrire, Gold},
    {28, Wandering, "", {77, "Vaknost", "fruit picker", "d469_idle"}, Green},
    {29, Selling, "Juicy Fruity Market", {74, "Testhun", "fruiterer", "d610_idle"}, Green},
    {30, Crafting, "Grand Equipment Hall", {81, "Hokryx", "swordsmith", "d564_idle"}, Crimson, B::Equipment},
    {31, Crafting, "Grand Equipment Hall", {80, "Bredrurk", "armourer", "d565_idle"}, Steel},
    {32, Crafting, "Chimera Creation Corner", {26, "Jiovwish", "inventor", "d447_idle"}, Violet, B::Chimera},
    {33, Selling, "Exotic Emporium", {83, "Wainful (Violet)", "collector", "d612_idle"}, Purple},
    {34, Selling, "Zero to Hero", {85, "Greatul", "coach", "d614_idle"}, Orange},
    {35, Selling, "The NOT Suspicious Mustache", {15, "Krolful", "honest trader", "d585_idle"}, Char},
    {36, Selling, "Import Emporium", {89, "Krabish", "importer", "d617_idle"}, Teal},
    {37, Crafting, "Stone Cleaning", {101, "Wybina", "polisher", "d620_idle"}, Ice},
    {38, Leaders, "Leader Skill Crafting Station", {103, "Baekbax", "rezearcher", "d433_idle"}, Purple, B::Leaders},
    {39, Selling, "Short Bakery", {102, "Hailzost", "baker", "d630_idle"}, Pink},
    {40, Crafting, "Vitamin Pharmacy", {115, "Peaksuvbis", "pharmacist", "d642_idle"}, Green},
    {41, Selling, "The Holy Cathedral", {117, "Krioxwina", "sacristan", "d51_idle"}, Gold},
    {42, Wandering, "", {119, "Foujos", "finder of lost things", "d903_idle"}, Dark},
    {43, Building, "Hopova's Construction Site", {127, "Hopova", "engineer", "d675_idle"}, Orange},
    {44, Wandering, "", {136, "Zeanel", "dungeon guide", "d904_idle"}, Gold},
    {45, Wandering, "", {137, "Dylane", "florist", "d599_idle"}, Lime},
    {46, Selling, "Ancestral Eggs I", {147, "Shaebek", "keeper of eggs", "d7_idle"}, Red, B::EggsI},
    {47, Selling, "Ancestral Eggs II", {62, "Heajira", "keeper of eggs", "d280_idle"}, Green, B::EggsII},
    {48, Selling, "Halloween Decoration Shop", {21, "Keakrop", "fright dealer", "d19_idle"}, Orange},
};
// clang-format on

}

std::span<const StoreRow> allStores() { return rows; }

const StoreRow* findStore(int number)
{
  auto row = std::ranges::find(rows, number, &StoreRow::number);
  return row == std::end(rows) ? nullptr : row;
}

const Keeper* keeperWith(int portrait)
{
  for (const StoreRow& row : rows)
    if (row.keeper.portrait == portrait) return &row.keeper;
  return portrait == duroubrul.portrait ? &duroubrul : nullptr;
}
