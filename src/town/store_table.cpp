#include "town/store_table.h"

#include <algorithm>

// clang-format off
constexpr Keeper taswane{18, "Taswane", "meat farmer"}, wysjax{19, "Wysjax", "little sister"};
constexpr Keeper duroubrul{53, "Duroubrul", "doctor"};
constexpr Keeper elderQuyzrire{72, "Quyzrire", "at the till"};
constexpr Keeper youngerQuyzrire{73, "Quyzrire", "at the grill"};

namespace {

using enum Trade;
using enum art::Ramp;
using B = Business;

constexpr StoreRow rows[] = { // number, trade, title, keeper (portrait, name, calling, another pose), awning, business
    {1, Wandering, "", {1, "Thylbobb", "pastry runner"}, Pink},
    {2, Wandering, "", {4, "Hoxsane", "silk weaver"}, Violet},
    {3, Wandering, "", {5, "Shuxkozfar", "forager"}, Olive},
    {4, Wandering, "", {6, "Staesheth", "scrap dealer"}, Steel},
    {5, Selling, "The Scarlet Carapace Emporium", {7, "Plyvop", "outfitter"}, Crimson},
    {6, Wandering, "", {10, "Feavnev", "landscaper"}, Brown},
    {7, Selling, "Monochrome Tools'n Items", {11, "Paizeth", "grocer"}, Char},
    {8, Crafting, "Cardboard Creation Corner", {17, "Traendant", "tinkerer"}, Tan, B::Cardboard},
    {9, Selling, "Meat Field", taswane, Red, B::MeatField},
    {10, Selling, "Meat Field", wysjax, Red, B::MeatField},
    {11, Selling, "Veggie Fruit Stand", {20, "Sotrant", "greengrocer"}, Lime},
    {12, Selling, "Bey-est Item", {23, "Jybun", "mint seller"}, Teal},
    {13, Selling, "Fusion Dojo", {24, "Deathane", "master of fusion"}, Orange},
    {14, Crafting, "Magical Melee Orbs", {25, "Jurquyx", "conjurer"}, Purple},
    {17, Crafting, "Vekk Cuisine", {28, "Shuzrant", "chef"}, Orange},
    {18, Selling, "Fresh Fish Fishmonger", {29, "Lourkith", "fishmonger"}, Blue, B::Fishmonger},
    {19, Selling, "VekkClone Kiosk", {30, "Faixtun", "clone maker"}, Cyan},
    {20, Selling, "Fresh Fish Fisheries Department", {51, "Hadaxdar", "angler"}, Cyan},
    {21, Crafting, "Vekk Cuisine", {52, "Quykrire", "fish cook"}, Blue},
    {22, Selling, "Central Hospital", {94, "Kraivkith", "nurse"}, Pink},
    {23, Crafting, "Lunketh's Carpentry & Woodwork", {54, "Lunketh", "carpenter"}, Brown, B::Carpentry},
    {24, Selling, "Boom! Boom! Explosives Corner", {55, "Vorhire", "blaster"}, Red, B::Explosives},
    {25, Crafting, "Special Mushroom Hut", {71, "Pliodrova", "mushroom grower"}, Magenta},
    {26, Selling, "Quyzrire Burger Place", elderQuyzrire, Gold},
    {27, Selling, "Quyzrire Burger Place", youngerQuyzrire, Gold},
    {28, Wandering, "", {77, "Vaknost", "fruit picker"}, Green},
    {29, Selling, "Juicy Fruity Market", {74, "Testhun", "fruiterer"}, Green},
    {30, Crafting, "Grand Equipment Hall", {81, "Hokryx", "swordsmith"}, Crimson, B::Equipment},
    {31, Crafting, "Grand Equipment Hall", {80, "Bredrurk", "armourer", "d565_idle"}, Steel},
    {32, Crafting, "Chimera Creation Corner", {26, "Jiovwish", "inventor"}, Violet, B::Chimera},
    {33, Selling, "Exotic Emporium", {83, "Wainful (Violet)", "collector"}, Purple},
    {34, Selling, "Zero to Hero", {85, "Greatul", "coach"}, Orange},
    {35, Selling, "The NOT Suspicious Mustache", {15, "Krolful", "honest trader"}, Char},
    {36, Selling, "Import Emporium", {89, "Krabish", "importer"}, Teal},
    {37, Crafting, "Stone Cleaning", {101, "Wybina", "polisher"}, Ice},
    {38, Leaders, "Leader Skill Crafting Station", {103, "Baekbax", "rezearcher"}, Purple, B::Leaders},
    {39, Selling, "Short Bakery", {102, "Hailzost", "baker"}, Pink},
    {40, Crafting, "Vitamin Pharmacy", {115, "Peaksuvbis", "pharmacist"}, Green},
    {41, Selling, "The Holy Cathedral", {117, "Krioxwina", "sacristan"}, Gold},
    {42, Wandering, "", {119, "Foujos", "finder of lost things"}, Dark},
    {43, Building, "Hopova's Construction Site", {127, "Hopova", "engineer"}, Orange},
    {44, Wandering, "", {136, "Zeanel", "dungeon guide"}, Gold},
    {45, Wandering, "", {137, "Dylane", "florist"}, Lime},
    {46, Selling, "Ancestral Eggs I", {147, "Shaebek", "keeper of eggs"}, Red, B::EggsI},
    {47, Selling, "Ancestral Eggs II", {62, "Heajira", "keeper of eggs"}, Green, B::EggsII},
    {48, Selling, "Halloween Decoration Shop", {21, "Keakrop", "fright dealer"}, Orange},
};
// clang-format on
static_assert(std::ranges::is_sorted(rows, std::ranges::less_equal(), &StoreRow::number),
              "stores stand in the order of their numbers, each number once");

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
