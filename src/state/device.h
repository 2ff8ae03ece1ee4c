// What the running program knows apart from any save.
#pragma once
#include "platform/current.h"

#include <array>
#include <functional>
#include <future>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace files {
class SlotLock;
}

class Room;

struct LeftRoom { // on the way to this one, with the place of the button that was chosen by keys
  const Room* room;
  double x, y;
};

struct Device {
  std::shared_ptr<files::SlotLock> slotLock; // of the game that is played or about to begin
  std::future<std::function<void()>> saving; // until it is known whether it has reached the disk; gives what follows
  bool savesBeside = false; // a game in a window goes on while the disk works
  long lastTap = -1; // the step in which somebody heard a tap last
  bool turnsByKeys = false; // to those on the land, and is shown whom E would reach
  std::vector<LeftRoom> wayHere;
  std::map<int, std::map<std::string, double>> switched; // in the main menu, for the game of each slot, by name
  bool leavesUnsaved = false; // the player has read why the window stayed open
  std::array<std::string, 5> SaveChunk; // the pasted parts of a save, empty until they are pasted
  std::map<int, double> bookPlaces; // how far each page of the encyclopedia is scrolled, by stage
  std::map<std::string, std::string> news; // notices that wait for a quiet moment: words by title
};

inline constexpr Current<Device> device;
