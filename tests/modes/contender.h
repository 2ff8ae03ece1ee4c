// A player before the board or the tower, whose fights are decided by a word.
#pragma once
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/modes.h"
#include "frame/transition.h"
#include "player.h"

#include <gtest/gtest.h>

struct Contender : Player {
  explicit Contender(const Room& room, uint64_t seed = 1) : Player(room, seed)
  {
    save->active() = challengeOpponent(3, 50);
    save->active().Maxxp = 125 * 50;
    save->KeplarName = "Mirela";
    save->Money = 1'000'000;
  }
  battle::Fighter& own() { return *battle::fight->player; }
  battle::Fighter& foe() { return *battle::fight->opponent; }

  bool arrivesIn(const Room& room)
  {
    return waitFor(room) && waitUntil([] { return !exists<obj_Transition>(); });
  }
  void knockOut(battle::Fighter& fighter) // and waits until the banner has gone
  {
    fighter.hp = 0;
    wait();
    EXPECT_TRUE(waitUntil([] { return !exists<battle::obj_Battle_Finish>(); }));
  }
  void push(std::string_view words)
  {
    for (obj_Text_Button& button : all<obj_Text_Button>())
      if (button.words.starts_with(words) && button.canBeTapped()) return void(tap(button));
    ADD_FAILURE() << "no button says " << words;
  }
  std::string warning() // and closes it
  {
    auto* shown = oldest<obj_Warning>();
    if (!shown) return "";
    shown->remove();
    return shown->words;
  }
};
