// Every kind of creature, one row each. The same row serves pets, wild creatures, opponents, recruits, hatchlings,
// evolutions and the encyclopedia.
#pragma once
#include "data/id.h"

#include <span>
#include <string_view>

enum class Growth { Baby1 = 1, Baby2, Rookie, Champion, Ultimate, Mega, Ultra, Leader, NoLevel, Armor };
enum class Family { None, Dragon, Beast, Insect, Holy, Bird, Aquatic, Machine, Dark, Plant, count };
enum class Attribute { None, Vaccine, Virus, Data, Unknown };
enum class Element { Fire, Ice, Earth, Light, PitchBlack, Steel, Thunder, Water, Wind, Wood, Neutral, count };

struct Species {
  Id id;
  std::string_view name; // a variant carries its colour in brackets: "Tromvel (Black)"
  Growth stage = Growth::Rookie;
  Family family = Family::None;
  Attribute attribute = Attribute::None;
  Element element = Element::Neutral;
  int size = 3; // 1 giant, 2 large, 3 usual, 4 small
};

std::span<const Species> allSpecies(); // by id
const Species* findSpecies(Id id); // a form without a row is its whole species; null when there is none
