// Reads the names under which texts and tables ask for pictures of creatures: "d5_atk01", "d3_idle_B", "b34_lose".
#pragma once
#include "art/creature/actions.h"
#include "art/creature/design.h"
#include "data/species.h"

#include <optional>

namespace art {

struct PictureName {
  Species species;
  Guise guise = Guise::Usual;
  Action action = Action::Idle;
  bool looksLeft = false; // all others look right
  bool isHalfSunk = false;
  bool holdsLetter = false;
  enum { FromTheSide, FromBehind, TurningRound } seen = FromTheSide;
};
std::optional<PictureName> readPictureName(std::string_view name);

// Townspeople have pictures, but nobody fights or keeps them.
const Species* findTownsperson(int number);

}
