// Opponents of the challenges and of the tower are creatures of a species, but a few appear in a guise of their own.
#pragma once
#include "data/species.h"
#include "state/creature.h"

#include <optional>

struct Guise { // what is left out is as the species has it
  std::string_view name = {};
  std::optional<Growth> stage = {};
  std::optional<Attribute> attribute = {};

  Creature wornBy(Creature foe) const
  {
    if (!name.empty()) foe.VekkName = foe.OGName = name;
    if (stage) foe.EvoStage = int(*stage);
    if (attribute) foe.atribute = int(*attribute);
    return foe;
  }
};
