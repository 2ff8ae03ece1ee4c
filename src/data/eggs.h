// Every kind of egg. A slot that holds one has its code in place of a species.
#pragma once
#include "data/species.h"

struct Egg {
  Id code;
  std::string_view name;
  int picture = 1; // see art/home/eggs.h
  Family family = Family::None; // none hatches any baby
  bool reinforced = false; // hatches a Baby II of its family
  Id only = 0; // the one species that hatches from it
};

std::span<const Egg> allEggs();
const Egg* findEgg(Id code); // null when there is none
