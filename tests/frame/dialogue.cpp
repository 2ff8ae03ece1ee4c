// Lines of talk, questions and pop-ups, as residents and quests rely on them.
#include "frame/dialogue.h"
#include "art/creatures.h"
#include "art/portrait/speakers.h"
#include "data/rooms/menus.h"
#include "frame/cinematic.h"
#include "frame/keyboard.h"
#include "frame/transition.h"
#include "player.h"

#include <gtest/gtest.h>

namespace {

struct Asker : Kind<Asker> {};

struct Talk : testing::Test {
  Player player{room_Credits};
  void read() { player.wait(20), player.tap(300, 150); }
  void answer(char key) { player.wait(20), player.tap(Key(key)); }
};

TEST_F(Talk, StaysOpenFromTheFirstLineToTheLast)
{
  for (const char* text : {"one", "two", "three"}) NewTextBox({.message = text});
  for (int waiting : {2, 1, 0}) {
    EXPECT_TRUE(exists<obj_Text>());
    EXPECT_EQ(count<obj_Text_Queued>(), waiting);
    read();
  }
  EXPECT_FALSE(exists<obj_Text>());
}

TEST_F(Talk, APortraitFeelsWhatItsOwnBodyShows)
{
  EXPECT_EQ(art::moodShown(33, "d252_angry"), art::Expression::Angry);
  EXPECT_EQ(art::moodShown(33, "d252_idle"), art::Expression::Calm);
  EXPECT_EQ(art::moodShown(33, "d9_angry"), std::nullopt); // somebody else's
}

TEST_F(Talk, APortraitFeelsWithThoseInTheTalkAndWithNoPasserBy)
{
  struct Passer : Kind<Passer> {};
  auto changesWith = [this](Instance& other) {
    other.x = -1000; // out of view
    auto pixelsWhen = [&](const char* picture) {
      other.sprite = SpriteRef(creaturePicture(picture));
      return player.draw().pixels;
    };
    return pixelsWhen("d252_idle") != pixelsWhen("d252_sad");
  };
  NewTextBox({.portrait = 33, .message = "Hm.", .originInstance = AnyRef(&create<Asker>(0, 0))});
  player.wait(20);
  EXPECT_FALSE(changesWith(create<Passer>(0, 0)));
  EXPECT_TRUE(changesWith(create<Asker>(0, 0)));
}

TEST_F(Talk, ATapShowsTheWholeLineFirst)
{
  NewTextBox({.message = std::string(200, 'a')});
  player.tap(300, 150);
  player.wait(5);
  EXPECT_TRUE(exists<obj_Text>());
  player.tap(300, 150);
  EXPECT_FALSE(exists<obj_Text>());
}

TEST_F(Talk, ADoubleTapOnSomebodySkipsNothing)
{
  save->textSpeed = 3; // at once
  NewTextBox({.message = "one"});
  player.wait(4);
  player.tap(300, 150);
  player.wait(5);
  EXPECT_TRUE(exists<obj_Text>());
  player.tap(300, 150);
  EXPECT_FALSE(exists<obj_Text>());

  create<obj_Cinematic_CTRL>(0, 0).teller = AnyRef(&create<Asker>(0, 0));
  player.wait();
  NewTextBox({.message = "two"});
  player.wait(4);
  player.tap(300, 150);
  EXPECT_FALSE(exists<obj_Text>()) << "whoever reads on in the middle of a scene may be quick";
}

TEST_F(Talk, AnAnswerCountsOnlyWhileTheAskerIsThere)
{
  Ref<Asker> asker = create<Asker>(0, 0);
  int heard = -1;
  auto askAnew = [&] {
    heard = -1;
    NewTextBox({.message = "Well?",
                .answers = {"Yes", "No"},
                .onAnswer = [&](int answer) { heard = answer; },
                .originInstance = asker});
  };
  askAnew();
  player.wait(20);
  EXPECT_EQ(oldest<obj_Text_Button>()->words, "No"); // from the right
  answer('1');
  EXPECT_EQ(heard, 0);
  EXPECT_FALSE(exists<obj_Text>());
  EXPECT_FALSE(exists<obj_Text_Button>());
  askAnew();
  answer('2');
  EXPECT_EQ(heard, 1);
  askAnew();
  asker->remove();
  answer('1');
  EXPECT_EQ(heard, -1);
  EXPECT_FALSE(exists<obj_Text>());
}

TEST_F(Talk, WhatAnAnswerSaysFollowsTheQuestion)
{
  save->textSpeed = 3;
  NewTextBox({.message = "One is yours."});
  NewTextBox({.answers = {"This", "That"}, .onAnswer = [](int chosen) { // comes without a tap
                NewTextBox({.message = chosen ? "that" : "this"});
                NewTextBox({.message = "Good."});
              }});
  player.wait(30);
  EXPECT_EQ(oldest<obj_Text>()->line.message, "One is yours.");
  answer('2');
  player.tap(Key::Enter);
  EXPECT_EQ(oldest<obj_Text>()->line.message, "that") << "a key that is hit twice skips nothing, either";
  EXPECT_EQ(count<obj_Text_Queued>(), 1);
}

TEST_F(Talk, APopUpHoldsEverythingElseStill)
{
  int yes = 0, no = 0;
  ask({.title = "Egg", .words = "This one?", .onYes = [&] { yes++; }, .onNo = [&] { no++; }});
  player.tap<obj_Back_Button>();
  EXPECT_FALSE(exists<obj_Transition>());
  player.wait(10);
  player.tap(Key::Right);
  player.tap(Key::Enter);
  EXPECT_EQ(yes * 10 + no, 1);
  player.tap<obj_Back_Button>();
  EXPECT_TRUE(exists<obj_Transition>());
}

TEST_F(Talk, NamesAreTypedWithFingersAndKeys)
{
  std::string name;
  enterText({.title = "Name", .most = 4, .onDone = [&](std::string text) { name = text; }});
  for (int i = 0; i < 5; i++) player.tap(Key::Space); // takes no room from the name
  player.tap(Key::Enter); // nothing yet
  EXPECT_TRUE(exists<obj_Teclado_Virtual>());
  player.wait(10);
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.words == "M") {
      Box box = button.box();
      player.tap(box.left + 5, box.top + 5);
      break;
    }
  for (char key : {'I', '-', 'A', 'B', 'C'}) player.tap(Key(key));
  player.tap(Key::Backspace);
  player.tap(Key::Space);
  player.tap(Key::Enter);
  EXPECT_EQ(name, "Mi-");
  EXPECT_FALSE(exists<Popup>());
}

}
