// The ten pages of the encyclopedia, one for each stage, and who stands on them.
#pragma once
#include "data/species.h"
#include "stage/room.h"

#include <vector>

struct BookPage {
  RoomRef room;
  Growth stage;
  std::string_view title;
  std::string_view sign; // on its shortcut; without one, that shows the number of the stage
  int techniques; // how many of an entry's it shows; with none it has no ability view either
  std::vector<int> icons; // species from left to right; three of them have no entry and are never found
};

const std::vector<BookPage>& bookPages(); // in the order in which the arrows walk them, round and round
