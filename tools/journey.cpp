// Plays the game from the first egg to the credits and on until every quest is closed, with nothing but pointer and
// keys, and tells how long each part took. The player lives in tests/journey.
//
//     build/journey --seed 3 --pictures DIR      with pictures of every room and scene
//     build/journey --keep DIR --all             leaves the saves of every milestone there; tells every errand
//     build/journey --from DIR/dungeons          goes on from one of them
//     build/journey --timed                      draws every step, which takes hours, and names the slow ones at once
#include "journey/journey.h"
#include "frame/transition.h"
#include "journey/stopwatch.h"
#include "platform/heap.h"

#include <iostream>

namespace {

// When all is over: the rooms that a journey has no use for, or only hurries through.
void showOtherRooms()
{
  using namespace journey;
  for (const Room* room : Room::all()) {
    if (person->hasPictureOf(room->name)) continue;
    waitUntil([&] { return RoomTransition(Curtain::Menu, *room); });
    wait(3 * second);
    person->takePicture(room->name);
  }
}

}

int main(int count, char** words)
{
  std::map<std::string, std::string> options{{"--seed", "1"}, {"--pictures", ""}, {"--keep", ""}, {"--from", ""}};
  bool tellsAll = false, isTimed = false;
  for (int i = 1; i < count; i++) {
    std::string word = words[i];
    if (word == "--all") tellsAll = true;
    else if (word == "--timed") isTimed = true;
    else if (options.contains(word) && i + 1 < count) options[word] = words[++i];
    else return std::cerr << "Nobody knows " << word << "; see the head of tools/journey.cpp.\n", 2;
  }
  // It saves thousands of times, which no disk should have to bear.
  if (std::filesystem::is_directory("/dev/shm")) setenv("TMPDIR", "/dev/shm", false);
  shareOneHeap();
  SilentPlatform scratch;
  if (!options["--from"].empty()) std::filesystem::copy(options["--from"], scratch.savesFolder());
  journey::Person person(
      {.seed = std::stoul(options["--seed"]), .saves = scratch.savesFolder(), .pictures = options["--pictures"]});
  journey::Stopwatch stopwatch(std::cout);
  if (isTimed) person.takeStep = [&](Player& player) { stopwatch.takeStep(player); };
  bool isThrough = journey::playThrough(std::cout, {.tellsAll = tellsAll, .keep = options["--keep"]});
  if (isThrough && !options["--pictures"].empty()) showOtherRooms();
  if (isTimed) stopwatch.sumUp();
  return isThrough ? 0 : 1;
}
