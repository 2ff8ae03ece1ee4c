// What the encyclopedia says of a species, beside its row in the table of species. In all texts # begins a new line.
#pragma once
#include "data/species.h"
#include "stage/sprite.h"

#include <string>

std::string_view profileOf(Id species); // empty for those that are not in the book
std::string abilityTextOf(Id species); // its name, an empty line, and what it does
std::string creditsOf(Id species); // where its picture comes from
const Sprite& bookPictureOf(Id species);

struct TechniqueWords {
  std::string_view name, text;
};
const TechniqueWords& wordsFor(Technique);
