// Enter, Space and Escape reach whoever lies in front, and nobody else.
#include "data/rooms/belongings.h"
#include "data/rooms/menus.h"
#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "frame/keyboard.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "growth/metamorphosis.h"
#include "pet/birth.h"
#include "pet/hud.h"
#include "player.h"
#include "story/lives/guide.h"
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

// One arrow towards it, or Enter when it is chosen.
void approach(Player& player, const Button& goal)
{
  if (goal.isFocused) return press(player, Key::Enter);
  Key key = Key::Down;
  for (const Button& from : all<Button>()) {
    if (!from.isFocused) continue;
    ::Box here = from.box(), there = goal.box();
    key = there.top >= here.bottom   ? Key::Down
          : there.bottom <= here.top ? Key::Up
          : goal.x < from.x          ? Key::Left
                                     : Key::Right;
  }
  press(player, key);
}

TEST(Keys, AreEnoughForAWholeFirstDay)
{
  Player player{room_MainMenu};
  auto wanted = []() -> const Button* {
    auto* marker = oldest<story::obj_target>();
    if (!marker || !marker->aim) return nullptr;
    if (auto* button = dynamic_cast<Button*>(marker->aim.get())) return button;
    for (const obj_Text_Button& button : all<obj_Text_Button>()) // instead of a stroke, or a tap on the ball
      if (button.words == (story::home < story::hasBall ? "Praise" : "Play")) return &button;
    return nullptr;
  };
  ASSERT_TRUE(player.waitUntil(
      [&] {
        if (exists<obj_Teclado_Virtual>()) press(player, Key::A);
        if (Popup::top() || exists<obj_Text>() || &stage->room() == &room_MainMenu) press(player, Key::Enter);
        else if (awaitsFirstEgg()) press(player, Key::Right), press(player, Key::Enter);
        else if (const Button* button = wanted()) approach(player, *button), player.wait(15);
        return story::home >= story::knowsHome;
      },
      10'000))
      << "the guide stands at " << story::firstEgg << " and " << story::home;
  EXPECT_TRUE(save->StatsAberto);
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
