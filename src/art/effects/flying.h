// What fighters shoot, one row for each: how it looks, how it sounds when it flies off, and how it bursts.
#pragma once
#include "data/species.h"
#include "stage/audio.h"

#include <string_view>
#include <vector>

namespace art {

struct Burst {
  const char* picture;
  SoundRef sound = none;
};

struct Shot {
  const char* look; // its sprite, or a creature's picture; moves name it
  SoundRef launch = none;
  const Burst* burst = nullptr; // null: it bursts in the colours of its maker, and silently
};

const std::vector<Shot>& shotsOf(Element); // for all whose moves name no other
const Shot* findShot(std::string_view look); // null for what has no row
bool isCommonShot(std::string_view look); // one of those that suit an element

}
