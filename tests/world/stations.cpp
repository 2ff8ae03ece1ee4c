// The trolleys and those who hold their stations.
#include "battle/room.h"
#include "frame/dialogue.h"
#include "player.h"
#include "world/place.h"
#include "world/station.h"

#include <gtest/gtest.h>

namespace {

struct Traveller : Player {
  Traveller() : Player(room_Village_Origins)
  {
    Creature& hero = save->active() = challengeOpponent(3, 99);
    hero.Maxxp = 1e9;
    hero.hpTRAIN = hero.atkTRAIN = hero.spatkTRAIN = 90'000;
    recompute(hero);
    wait(40);
  }

  obj_Track_Guardian* guardianOf(int index)
  {
    for (auto& guardian : all<obj_Track_Guardian>())
      if (guardian.ID == Id(index)) return &guardian;
    return nullptr;
  }
  void bringIntoView(const Instance& wanted)
  {
    auto pull = [](double toMiddle) { return std::clamp(toMiddle, -90.0, 90.0); };
    for (int drags = 0; drags < 60; drags++) {
      double across = viewWidth / 2.0 - (wanted.x - stage->scene().view.x);
      double down = viewHeight / 2.0 - (wanted.y - stage->scene().view.y);
      double x = viewWidth / 2.0, y = viewHeight / 2.0;
      Scene::View before = stage->scene().view;
      press(x, y), move(x + pull(across), y + pull(down)), wait(3), release(x + pull(across), y + pull(down)), wait();
      if (before.x == stage->scene().view.x && before.y == stage->scene().view.y) return;
    }
  }
  void read() // up to a question or the end
  {
    wait(8);
    waitUntil([&] {
      if (!exists<obj_Text>() || oldest<obj_Text>()->waitsForAnswer()) return true;
      Player::tap(viewWidth / 2, 40);
      return false;
    });
  }
  void answer(int number)
  {
    hand({.kind = InputEvent::KeyPress, .key = Key('0' + number)});
    hand({.kind = InputEvent::KeyRelease, .key = Key('0' + number)});
  }
  void speakTo(int index)
  {
    ASSERT_TRUE(guardianOf(index)) << mapWithIndex(index).name << " from " << stage->room().name;
    bringIntoView(*guardianOf(index));
    wait(10);
    ASSERT_TRUE(tap(*guardianOf(index))) << mapWithIndex(index).name << " from " << stage->room().name;
    read();
    ASSERT_TRUE(exists<obj_Text>()) << mapWithIndex(index).name << " from " << stage->room().name;
  }
  void win()
  {
    ASSERT_TRUE(waitFor(room_Battle));
    bool isOver = waitUntil(
        [&, presses = 0]() mutable {
          Key key = ++presses % 2 ? Key::X : Key::Z;
          hand({.kind = InputEvent::KeyPress, .key = key});
          hand({.kind = InputEvent::KeyRelease, .key = key});
          wait(10);
          return exists<battle::obj_Win_Lose_HUD>();
        },
        400);
    ASSERT_TRUE(isOver && session->Win) << "against " << session->battle->opponent.VekkName;
    wait(120);
    hand({.kind = InputEvent::KeyPress, .key = Key::Enter});
    hand({.kind = InputEvent::KeyRelease, .key = Key::Enter});
  }
  void board(const MapRow& destination)
  {
    answer(1);
    ASSERT_TRUE(waitFor(*destination.room)) << destination.name;
    wait(60);
  }

  // Opens every way that is still closed, goes on from there, and returns.
  void openAllFrom(const MapRow& map)
  {
    for (int gate : map.gates) {
      const MapRow& next = mapWithIndex(gate);
      if (isOpen(next) || !guardianOf(gate)) continue;
      save->active().hp = save->active().maxhp;
      save->active().Energy = 100;
      ASSERT_NO_FATAL_FAILURE(speakTo(gate));
      answer(1);
      read();
      ASSERT_NO_FATAL_FAILURE(win());
      ASSERT_TRUE(waitFor(*map.room));
      EXPECT_TRUE(isOpen(next));
      wait(60);
      read();
      ASSERT_NO_FATAL_FAILURE(board(next));
      ASSERT_NO_FATAL_FAILURE(openAllFrom(next));
      ASSERT_NO_FATAL_FAILURE(speakTo(map.index));
      ASSERT_NO_FATAL_FAILURE(board(map));
    }
  }
};

}

TEST(Stations, WhoeverBeatsTheGuardiansReachesEveryMapAndReturns)
{
  Traveller traveller;
  ASSERT_NO_FATAL_FAILURE(traveller.openAllFrom(mapWithIndex(17)));
  for (const MapRow& map : maps()) EXPECT_TRUE(isOpen(map) || !map.guardian.level) << map.name;
}
