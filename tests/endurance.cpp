// Players who tap everything, everywhere. Longer runs are for tools/endure.cpp.
#include "data/rooms/menus.h"
#include "data/rooms/world.h"
#include "tapper.h"

#include <fstream>
#include <gtest/gtest.h>
#include <malloc.h>

#ifdef __SANITIZE_ADDRESS__
extern "C" size_t __sanitizer_get_current_allocated_bytes();
static size_t bytesInUse() { return __sanitizer_get_current_allocated_bytes(); }
#else
static size_t bytesInUse() { return mallinfo2().uordblks + mallinfo2().hblkhd; }
#endif

TEST(Endurance, NothingBreaksOrGrowsInAHundredThousandSteps)
{
  constexpr int rounds = 4;
  constexpr size_t known = 12 << 20; // a save kept at hand, and names of creatures met on the way
  const int stepsInEach = 100'000 / rounds / int(Room::all().size()) + 1;
  Player player{room_MainMenu};
  Chance whim(5);
  std::vector<size_t> used;
  for (int round = 0; round < rounds; round++) {
    for (const Room* room : Room::all()) {
      SCOPED_TRACE(room->name);
      stage->enter(*room);
      for (int step = 0; step < stepsInEach; step += 6) {
        player.tap(whim.share() * viewWidth, whim.share() * viewHeight);
        player.wait(4);
      }
      player.draw();
      ASSERT_LT(Sprite::bytesOfPictures(), 100u << 20);
      ASSERT_LT(stage->scene().everyone().size(), 2000u);
    }
    stage->enter(room_Village_Origins); // the last land stays painted, and they differ in size
    player.wait(2);
    player.draw();
    Sprite::keepPicturesBelow(0);
    used.push_back(bytesInUse());
  }
  EXPECT_GT(used.front(), 0u);
  EXPECT_LT(used.back(), used.front() + known);
}

namespace {

// Those of the game, not those that tests make for themselves.
std::vector<const Room*> roomsOfTheGame()
{
  std::set<std::string> names;
  for (const auto& header : std::filesystem::directory_iterator(TEST_FOLDER "/../src/data/rooms")) {
    std::ifstream file(header.path());
    for (std::string word; file >> word;) names.insert(word.substr(0, word.find_first_of(",;")));
  }
  std::vector<const Room*> rooms;
  for (const Room* room : Room::all())
    if (names.contains(std::string(room->name))) rooms.push_back(room);
  return rooms;
}

std::set<std::string_view> endure(const Tapper::Wish& wish, long steps)
{
  Tapper tapper(wish);
  try {
    tapper.play(steps);
  } catch (const Tapper::Fault& fault) {
    ADD_FAILURE() << fault.what();
  }
  return tapper.met;
}

constexpr int shares = 4; // of the rooms, so that they can run side by side
struct EveryRoom : testing::TestWithParam<int> {};

TEST_P(EveryRoom, HasAWayOutEarlyAndLate)
{
  std::vector<const Room*> rooms = roomsOfTheGame();
  ASSERT_GT(rooms.size(), 50u);
  for (size_t i = size_t(GetParam()); i < rooms.size(); i += shares) {
    uint64_t seed = rooms[i]->name.size(); // another room more changes nothing for this one
    endure({.start = "early", .room = rooms[i], .seed = seed, .leavesByKeys = true}, 1);
    endure({.start = "late", .room = rooms[i], .seed = seed}, 1);
  }
}
INSTANTIATE_TEST_SUITE_P(Endurance, EveryRoom, testing::Range(0, shares));

TEST(Endurance, GetsThroughFirstEggsEvolutionsAndFights)
{
  const struct {
    const char* start;
    const Room& room;
    std::string_view goal;
  } ways[] = {{"new", room_MainRoom, "obj_Teclado_Virtual"},
              {"late", room_Evolution, "obj_Metamorphosis"},
              {"early", room_Village_Origins, "obj_Win_Lose_HUD"},
              {"late", room_Server_City, "obj_Store_HUD"},
              {"late", room_Server_City, "room_D_Dungeon"},
              {"late", room_SelectTraining, "obj_Training_Result"}};
  for (const auto& way : ways) {
    int reached = 0;
    for (uint64_t seed = 1; seed <= 80 && reached < 2; seed++)
      reached += endure({.start = way.start, .room = &way.room, .seed = seed}, 2000).contains(way.goal);
    EXPECT_EQ(reached, 2) << "the tapper does not get from " << way.room.name << " to " << way.goal;
  }
}

TEST(Endurance, ALockIsFoundAndNamed)
{
  struct obj_Dead_End : Kind<obj_Dead_End, Popup> {};
  Tapper tapper({.start = "early", .room = &room_VekkVice});
  create<obj_Dead_End>(0, 0);
  try {
    tapper.play(1);
    ADD_FAILURE() << "it got out";
  } catch (const Tapper::Fault& fault) {
    for (const char* part : {"No way out", "room_VekkVice", "obj_Dead_End", "--seed 1"})
      EXPECT_NE(std::string(fault.what()).find(part), std::string::npos) << fault.what();
  }
}

}
