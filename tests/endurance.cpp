// A player who taps everything, everywhere, for almost an hour.
#include "data/rooms/menus.h"
#include "player.h"

#include <gtest/gtest.h>
#include <malloc.h>

#ifdef __SANITIZE_ADDRESS__
extern "C" size_t __sanitizer_get_current_allocated_bytes();
static size_t bytesInUse() { return __sanitizer_get_current_allocated_bytes(); }
#else
static size_t bytesInUse() { return mallinfo2().uordblks; }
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
    Sprite::keepPicturesBelow(0);
    used.push_back(bytesInUse());
  }
  EXPECT_GT(used.front(), 0u);
  EXPECT_LT(used.back(), used.front() + known);
}
