// What the running program knows apart from any save.
#pragma once
#include "platform/current.h"

#include <array>
#include <map>
#include <string>

struct Device {
  bool optionsChosen = false; // before a game was loaded: they hold for the one that comes
  bool leavesUnsaved = false; // the player has heard that the last moments cannot be saved
  std::array<std::string, 5> SaveChunk; // the pasted parts of a save, empty until they are pasted
  std::map<std::string, std::string> news; // notices that wait for a quiet moment: words by title
};

inline constexpr Current<Device> device;
