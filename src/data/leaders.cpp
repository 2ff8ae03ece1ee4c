#include "data/leaders.h"

namespace {

using enum Knack;
using Effects = std::vector<LeaderEffect>;

Effects operator+(Effects some, const Effects& more)
{
  some.insert(some.end(), more.begin(), more.end());
  return some;
}

Effects forEach(std::initializer_list<Knack> knacks, LeaderEffect effect)
{
  Effects effects;
  for (Knack knack : knacks) effect.knack = knack, effects.push_back(effect);
  return effects;
}

Effects forElement(Element element, double percent)
{
  return forEach({Attack, SpecialAttack}, {.knack = {}, .amount = percent, .element = element});
}

Effects forFamily(Family family, double percent)
{
  return forEach({Attack, SpecialAttack, Defence, SpecialDefence}, {.knack = {}, .amount = percent, .family = family});
}

Effects against(Attribute attribute, double percent)
{
  return forEach({Attack, SpecialAttack}, {.knack = {}, .amount = percent, .against = attribute});
}

}

std::span<const LeaderSkill> allLeaderSkills()
{
  // clang-format off
  static const LeaderSkill table[] = {
    {1, 340, "Iron Wall", "Defense rises by 20%.",
     {{Defence, 20}}, {4, 3, 530, 4, 435, 14, 154}, "room_Mecha_Plant"},
    {2, 372, "Red Mane", "The attacks of Fire creatures rise by 12%.",
     forElement(Element::Fire, 12), {1, 1, 311, 3, 213, 5, 205}, "room_Magma_Mountain"},
    {3, 374, "Dragon Pride", "Dragons grow 7% stronger in every way.",
     forFamily(Family::Dragon, 7), {2, 1, 85, 8, 312, 3, 5}, "room_Drive_Savanna"},
    {4, 375, "Ash and Anvil", "The attacks of Steel creatures rise by 12%.",
     forElement(Element::Steel, 12), {1, 1, 84, 5, 435, 5, 5}, "room_Chrome_Mines"},
    {5, 404, "Old Oath", "Any creature grows 8% stronger in every way.",
     {{Attack, 8}, {SpecialAttack, 8}, {Defence, 8}, {SpecialDefence, 8}}, {4, 3, 574, 4, 364, 5, 509}},
    {6, 405, "Dawn Blade", "Attacks rise by 12% for Light, and by 8% against a Virus.",
     forElement(Element::Light, 12) + against(Attribute::Virus, 8), {3, 2, 541, 6, 313, 3, 164}},
    {7, 406, "Fallen Halo", "Attacks rise by 18% against a Vaccine.",
     against(Attribute::Vaccine, 18), {4, 3, 574, 4, 215, 14, 338}},
    {8, 412, "Nightshade", "The opponent begins the fight poisoned.",
     {{Opens, 1, Condition::Poison}}, {3, 2, 519, 6, 215, 11, 667}, "room_Modular_Forest"},
    {9, 413, "Storm Scales", "The attacks of Thunder creatures rise by 12%.",
     forElement(Element::Thunder, 12), {1, 1, 84, 5, 216, 5, 44}, "room_SB_Valey"},
    {10, 418, "Salvage Hook", "Opponents leave things in 5 more wins of 100.",
     {{Drops, 5}}, {2, 1, 272, 3, 435, 8, 417}, "room_Wave_Coast"},
    {11, 422, "High Tide", "Aquatic creatures grow 7% stronger in every way.",
     forFamily(Family::Aquatic, 7), {2, 1, 515, 8, 451, 8, 421}, "room_Net_Ocean"},
    {12, 424, "Squall", "The opponent begins the fight drenched.",
     {{Opens, 1, Condition::Waterblight}}, {3, 2, 538, 6, 216, 11, 99}, "room_Net_Ocean"},
    {13, 425, "Mud Bath", "Regain 5% of all HP after every win.",
     {{AfterWin, 5}}, {2, 1, 515, 8, 567, 8, 260}, "room_Slippery_Swamp"},
    {14, 426, "Winter Coat", "The attacks of Ice creatures rise by 12%.",
     forElement(Element::Ice, 12), {1, 1, 311, 3, 214, 5, 142}, "room_Snow_Land"},
    {15, 427, "Long Shadow", "Dark creatures grow 7% stronger in every way.",
     forFamily(Family::Dark, 7), {2, 1, 513, 8, 567, 8, 57}, "room_Chrome_Mines"},
    {16, 428, "Bedrock Bite", "The attacks of Earth creatures rise by 12%.",
     forElement(Element::Earth, 12), {1, 1, 84, 5, 567, 5, 103}, "room_Jagged_Rocks"},
    {17, 429, "Glacier Shell", "Special defense rises by 20%.",
     {{SpecialDefence, 20}}, {4, 3, 528, 4, 214, 14, 144}, "room_Snow_Land"},
    {18, 432, "Green Sting", "The attacks of Wood creatures rise by 12%.",
     forElement(Element::Wood, 12), {1, 1, 535, 5, 230, 5, 430}, "room_Boot_Jungle"},
    {19, 433, "Cool Head", "Your creature never falls in love in a fight.",
     {{Immune, 1, Condition::Love}}, {2, 1, 536, 8, 215, 8, 254}, "room_Modular_Forest"},
    {20, 434, "Heavy Plating", "It takes one more hit to make your creature stagger.",
     {{Armour, 1}}, {4, 3, 530, 4, 435, 14, 170}, "room_Mecha_Plant"},
    {21, 436, "Well Oiled", "Machines grow 7% stronger in every way.",
     forFamily(Family::Machine, 7), {2, 1, 522, 8, 451, 8, 39}, "room_Mecha_Plant"},
    {22, 437, "Firewall", "Malware and data loss find no way in.",
     {{Immune, 1, Condition::Malware}, {Immune, 1, Condition::DataLoss}},
     {3, 2, 537, 6, 232, 3, 39}, "room_Mecha_Plant"},
    {23, 438, "Hive Mind", "Insects grow 7% stronger in every way.",
     forFamily(Family::Insect, 7), {2, 1, 536, 8, 435, 8, 82}, "room_Palette_Amazon"},
    {24, 441, "Wet Blanket", "Your creature cannot be burnt.",
     {{Immune, 1, Condition::Burn}}, {1, 1, 532, 5, 213, 5, 59}, "room_Sewer_Road"},
    {25, 442, "Warm Socks", "Your creature cannot be frozen.",
     {{Immune, 1, Condition::Freeze}}, {1, 1, 532, 5, 214, 5, 59}, "room_Snow_Land"},
    {26, 443, "Iron Stomach", "Your creature cannot be poisoned.",
     {{Immune, 1, Condition::Poison}}, {1, 1, 532, 5, 215, 5, 59}, "room_Sewer_Road"},
    {27, 444, "Night Owl", "Your creature never falls asleep in a fight.",
     {{Immune, 1, Condition::Sleep}}, {2, 1, 515, 8, 451, 8, 59}, "room_Sewer_Road"},
    {28, 445, "Well Grounded", "Your creature cannot be paralysed.",
     {{Immune, 1, Condition::Paralysis}}, {2, 1, 515, 8, 567, 8, 59}, "room_Slippery_Swamp"},
    {29, 487, "Full Tank", "The attacks of Water creatures rise by 12%.",
     forElement(Element::Water, 12), {1, 1, 435, 5, 434, 5, 466}, "room_Clear_Oasis"},
    {30, 488, "Holy Flame", "Special attack rises by 15%.",
     {{SpecialAttack, 15}}, {4, 3, 574, 4, 213, 14, 370}, "room_Link_Ruins"},
    {31, 515, "Moonless", "The attacks of Pitch Black creatures rise by 12%.",
     forElement(Element::PitchBlack, 12), {1, 1, 84, 5, 215, 5, 514}, "room_Chrome_Mines"},
    {32, 516, "Tailwind", "The attacks of Wind creatures rise by 12%.",
     forElement(Element::Wind, 12), {1, 1, 84, 5, 255, 5, 514}, "room_DinaPlains"},
    {33, 517, "Dust Devil", "Fights begin in a sandstorm that spares only Earth.",
     {{Sandstorm, 1}}, {3, 2, 527, 6, 567, 11, 514}, "room_Sizzling_Desert"},
    {34, 618, "Choir", "Holy creatures grow 7% stronger in every way.",
     forFamily(Family::Holy, 7), {2, 1, 524, 8, 364, 2, 105}, "room_Link_Ruins"},
    {35, 621, "Deep Breath", "In a fight, 1% of all HP comes back every ten seconds.",
     {{Mend, 0.5}}, {3, 2, 538, 6, 434, 11, 100}, "room_Net_Ocean"},
    {36, 622, "Tyrant's Jaw", "Attack rises by 15%.",
     {{Attack, 15}}, {4, 3, 573, 4, 314, 3, 92}, "room_Magma_Mountain"},
    {37, 623, "Live Wire", "The special fills 25% faster.",
     {{Zeal, 25}}, {4, 3, 520, 4, 216, 14, 209}, "room_SB_Valey"},
    {38, 624, "Duck's Back", "Water and low memory cannot slow your creature.",
     {{Immune, 1, Condition::Waterblight}, {Immune, 1, Condition::LowMemory}},
     {2, 1, 515, 8, 567, 8, 595}, "room_Clear_Oasis"},
    {39, 625, "Head Start", "Begin every fight with 25% of the special.",
     {{Special, 25}}, {3, 2, 516, 6, 255, 11, 586}, "room_Boot_Jungle"},
    {40, 626, "Hothouse", "Fights begin in a greenhouse that heals both sides.",
     {{Greenhouse, 1}}, {3, 2, 519, 6, 567, 11, 258}, "room_Palette_Amazon"},
    {41, 627, "Pack Leader", "Beasts grow 7% stronger in every way.",
     forFamily(Family::Beast, 7), {2, 1, 523, 8, 312, 3, 531}, "room_Drive_Savanna"},
    {42, 628, "Light Feet", "The rest after every move is 20% shorter.",
     {{Rest, 20}}, {4, 3, 531, 4, 364, 5, 107}, "room_Link_Ruins"},
    {43, 629, "Last Ember", "Attacks rise by 30% when HP runs low.",
     {{Pinch, 30}}, {3, 2, 313, 3, 213, 11, 421}, "room_Magma_Mountain"},
    {44, 632, "Silk Purse", "Wins bring 20% more Bits.",
     {{Bits, 20}}, {2, 1, 536, 8, 272, 3, 245}, "room_Boot_Jungle"},
    {45, 633, "Evergreen", "In a fight, 1% of all HP comes back every five seconds.",
     {{Mend, 1}}, {4, 3, 521, 4, 215, 14, 359}},
    {46, 638, "Drill Point", "One hit in ten is critical, not one in sixteen.",
     {{Critical, 10}}, {3, 2, 526, 6, 435, 11, 579}, "room_Jagged_Rocks"},
    {47, 639, "Static Cling", "The opponent begins the fight paralysed.",
     {{Opens, 1, Condition::Paralysis}}, {3, 2, 516, 6, 216, 11, 580}, "room_SB_Valey"},
    {48, 640, "Hot Welcome", "The opponent begins the fight burning.",
     {{Opens, 1, Condition::Burn}}, {3, 2, 527, 6, 213, 11, 575}, "room_Sizzling_Desert"},
    {49, 641, "Quick Paws", "Your commands get ready again 20% faster.",
     {{Recharge, 20}}, {3, 2, 526, 6, 255, 11, 224}, "room_DinaPlains"},
    {50, 643, "Old Salt", "Fights bring 20% more experience.",
     {{Experience, 20}}, {4, 3, 528, 4, 434, 14, 262}, "room_Wave_Coast"},
    {51, 677, "Little Fist", "Attack rises by 7%.",
     {{Attack, 7}}, {1, 1, 84, 5, 213, 5, 3}},
    {52, 678, "Little Flame", "Special attack rises by 7%.",
     {{SpecialAttack, 7}}, {1, 1, 84, 5, 213, 5, 3}},
    {53, 679, "Thick Skin", "Defense rises by 10%.",
     {{Defence, 10}}, {1, 1, 84, 5, 451, 5, 3}},
    {54, 680, "Stubborn", "Special defense rises by 10%.",
     {{SpecialDefence, 10}}, {1, 1, 84, 5, 215, 5, 4}},
    {55, 681, "Soul Catcher", "Opponents leave their data in 10 more wins of 100.",
     {{Data, 10}}, {3, 2, 571, 6, 255, 11, 19}},
    {56, 688, "War Cry", "Begin every fight with 50% of the special.",
     {{Special, 50}}, {4, 3, 573, 4, 255, 14, 119}},
    {57, 689, "Cold Stare", "The opponent begins the fight frozen.",
     {{Opens, 1, Condition::Freeze}}, {3, 2, 538, 6, 214, 11, 423}},
    {58, 690, "Corruptor", "Attacks rise by 18% against Data.",
     against(Attribute::Data, 18), {4, 3, 531, 4, 215, 14, 108}},
    {59, 710, "Tower Shield", "Your guard holds twice as long.",
     {{Shield, 50}}, {4, 3, 530, 4, 451, 14, 662}},
    {60, 716, "Black Fang", "One hit in eight is critical, not one in sixteen.",
     {{Critical, 8}}, {4, 3, 573, 4, 215, 14, 117}, "room_Dark_Area"},
    {61, 717, "Updraught", "Birds grow 7% stronger in every way.",
     forFamily(Family::Bird, 7), {2, 1, 517, 8, 567, 8, 77}, "room_Jagged_Rocks"},
    {62, 718, "Deep Roots", "Plants grow 7% stronger in every way.",
     forFamily(Family::Plant, 7), {2, 1, 514, 8, 451, 8, 111}, "room_Palette_Amazon"},
    {63, 749, "Fisherman's Rest", "Regain 10% of all HP after every win.",
     {{AfterWin, 10}}, {4, 3, 528, 4, 214, 14, 175}},
    {64, 767, "Old Tales", "Fights bring 10% more experience.",
     {{Experience, 10}}, {3, 2, 527, 6, 567, 11, 21}, "room_Drive_Savanna"},
  };
  // clang-format on
  return table;
}

const LeaderSkill* findLeaderSkill(int id)
{
  std::span<const LeaderSkill> all = allLeaderSkills();
  return id >= 1 && id <= int(all.size()) ? &all[size_t(id - 1)] : nullptr;
}
