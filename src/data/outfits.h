// What a species can wear instead of its usual look, and what opens it.
#pragma once
#include "data/id.h"

#include <span>
#include <string_view>

struct Outfit {
  Id species;
  int skin = 1; // as inSkin has it
  std::string_view name = "As it is";
  int flag = -1; // of SkinUnlocked; or else
  int leaderSkill = 0; // it comes with this one
};

std::span<const Outfit> allOutfits();
int skinAfter(Id species, int skin, Id next); // what somebody so dressed wears as another species
