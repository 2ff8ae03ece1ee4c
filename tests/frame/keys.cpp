// Enter, Space and Escape reach whoever lies in front, and nobody else.
#include "data/rooms/belongings.h"
#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "growth/metamorphosis.h"
#include "pet/birth.h"
#include "player.h"
#include "world/wild_gear.h"

#include <gtest/gtest.h>

namespace {

void press(Player& player, Key key)
{
  player.hand({.kind = InputEvent::KeyPress, .key = key});
  player.hand({.kind = InputEvent::KeyRelease, .key = key});
}

void hatchIn(int slot)
{
  layEgg(save->slot[slot], 0);
  hatch(save->slot[slot]);
}

TEST(Keys, CloseANoticeAndLeaveTheTalkBehindIt)
{
  for (Key key : {Key::Enter, Key::Space, Key::Escape}) {
    Player player{room_VekkVice};
    tell("Not yet", "Wait.");
    guideSays("Hm.");
    player.wait(10);
    press(player, key);
    EXPECT_FALSE(Popup::top());
    EXPECT_TRUE(exists<obj_Text>());
  }
}

TEST(Keys, EscapeGivesTheHarmlessAnswer)
{
  Player player{room_VekkVice};
  std::string done;
  Action yes = [&] { done += "yes"; }, no = [&] { done += "no"; };
  for (auto [onYes, onNo] : {std::pair<Action, Action>{yes, nullptr}, {nullptr, no}, {yes, no}}) {
    ask({.title = "Well?", .words = "", .onYes = onYes, .onNo = onNo});
    player.wait();
    press(player, Key::Escape);
    EXPECT_FALSE(Popup::top() || exists<obj_Transition>());
    done += ",";
  }
  EXPECT_EQ(done, ",,no,");
}

TEST(Keys, LeadFromHomeAndBackFromAMap)
{
  Player player;
  press(player, Key::Right);
  press(player, Key::Enter);
  EXPECT_TRUE(player.waitFor(room_VekkVice));

  Player hunter{room_DinaPlains};
  openGear();
  hunter.wait();
  press(hunter, Key::Escape);
  EXPECT_FALSE(Popup::top() || exists<obj_Transition>());
  press(hunter, Key::Down); // only looks around
  press(hunter, Key::Enter);
  EXPECT_FALSE(Popup::top() || exists<obj_Transition>());
  press(hunter, Key::Escape);
  EXPECT_TRUE(hunter.waitFor(room_MainRoom));
}

TEST(Keys, AndTapsMayHurryAnEvolutionAtAnyMoment)
{
  for (int moment : {30, 164, 170, 250, 280}) {
    Player player{room_VekkVice};
    hatchIn(1);
    create<obj_Metamorphosis>(0, 0).begin(1, {}, 2, [] {});
    player.wait(moment);
    player.tap(269, 150);
    player.wait(300);
    press(player, Key::Enter);
    EXPECT_TRUE(exists<obj_Transition>()) << moment;
  }
}

TEST(Fingers, TwoInOneStepTapOneButton)
{
  Player player{room_SelectVekk};
  hatchIn(1), hatchIn(2);
  player.tap(94, 136); // the second place
  player.press(380, 270, 1); // Make active
  player.press(490, 270, 2); // Rename
  player.machine.script = {{InputEvent::Release, 1, 380, 270}, {InputEvent::Release, 2, 490, 270}};
  player.wait();
  EXPECT_EQ(save->VekkInBattle, 2);
  EXPECT_FALSE(Popup::top());
}

}
