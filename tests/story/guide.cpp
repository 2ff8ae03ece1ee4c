// The guide never loses anybody on the way from a new game to the end of the first day.
#include "story/lives/guide.h"
#include "data/evolutions.h"
#include "data/rooms/home.h"
#include "frame/dialogue.h"
#include "frame/keyboard.h"
#include "frame/saving.h"
#include "player.h"
#include "state/growth.h"

#include <gtest/gtest.h>

namespace {
using namespace story;

// Does what lies nearest: answers, reads, types a letter, and taps what the guide points at.
struct Newcomer {
  Player player{1, SilentPlatform::usualStart, ""};
  int answers; // 0: always the first one, 1: always the second one

  explicit Newcomer(int answers) : answers(answers) { startNewGame(0, "Mia"); }
  // All three must hold at once: the steps at home are through, the guide has left, and no change
  // of room is running. Without the last two, a loop could stop while she is still standing there.
  bool isDone() const { return home >= knowsHome && !exists<obj_TutorialMaelis>() && !exists<obj_Transition>(); }

  // Taps the first button with exactly these words that can be tapped, and does nothing if there
  // is none, so a step without the right button only costs a try.
  void push(std::string_view words)
  {
    for (obj_Text_Button& button : all<obj_Text_Button>())
      if (button.words == words && button.canBeTapped()) return void(player.tap(button));
  }
  // One step per call. The branches go from what lies on top down to the guide's marker, and each
  // one that acts returns, so nothing behind an open window is tapped.
  void act()
  {
    if (exists<obj_Transition>()) return player.wait(5);
    // Typing and confirming happen in one step, which is why the creature ends up with the
    // one-letter name "B".
    if (exists<obj_Teclado_Virtual>()) return push("B"), push("Done");
    if (exists<obj_Warning_Yes_No>()) return push("This one!");
    auto* text = oldest<obj_Text>();
    if (text && text->waitsForAnswer()) {
      // The keys of the buttons count from 1 and answers from 0, so answers = 1 looks for the key
      // "2". If no button has it, the tap below follows.
      for (obj_Text_Button& button : all<obj_Text_Button>())
        if (button.key == std::to_string(answers + 1)) return void(player.tap(button));
    }
    if (text || exists<Popup>()) return player.tap(270, 60);
    for (Button& button : all<Button>())
      if (button.kind().name == "obj_ChooseEgg") return void(player.tap(button));
    auto* marker = oldest<obj_target>();
    if (marker && marker->aim) player.tap(*marker->aim);
    player.wait(10);
  }
};

TEST(Guide, LeadsEverybodyThroughTheFirstDay)
{
  for (int answers : {0, 1}) {
    Newcomer newcomer(answers);
    // The limit turns a guide who is stuck into a failed expectation instead of a test that never
    // ends.
    for (int i = 0; i < 4000 && !newcomer.isDone(); i++) newcomer.act();
    EXPECT_TRUE(newcomer.isDone()) << "steps " << firstEgg << " and " << home;
    EXPECT_TRUE(save->slot[1].isCreature());
    EXPECT_EQ(save->slot[1].VekkName, "B");
    EXPECT_GT(save->Mitem[10], 0);
  }
}

// Whoever closes the game at any moment is back at that point, or shortly before it.
TEST(Guide, GoesOnAfterEveryBreak)
{
  // The remainder also picks the answers: 23 % 2 is 1, the second one, and 90 % 2 is 0, the first
  // one.
  for (int pause : {23, 90}) {
    Newcomer newcomer(pause % 2);
    double before = 0;
    for (int i = 1; i < 9000 && !newcomer.isDone(); i++) {
      newcomer.act();
      // A break that would fall into a change of room is left out, not made up for in the next
      // step.
      if (i % pause || exists<obj_Transition>()) continue;
      ASSERT_TRUE(saveOnLeaving());
      ASSERT_TRUE(LoadGame(0));
      // Steps since the last break may be lost, but no more: if the sum was 5 at the last break
      // and is 7 now, coming back at 5 passes and at 4 fails.
      EXPECT_GE(firstEgg + home, before);
      before = firstEgg + home;
    }
    EXPECT_TRUE(newcomer.isDone()) << "steps " << firstEgg << " and " << home << " with a break every " << pause;
  }
}

// Later she waits to be asked, sends them off, and is glad when they come back.
TEST(Guide, ShowsTrainingAndEvolution)
{
  Newcomer newcomer(1);
  Player& player = newcomer.player;
  player.waitFor(room_MainRoom);
  save->active() = wildOpponent(3, 30);
  save->Tutorial[0] = hasHatchling;
  save->Tutorial[1] = knowsHome;
  auto goTo = [&](const Room& room) {
    stage->enter(room);
    player.wait(30);
  };
  // One whole meeting: she stands in the main room with news but silent, a tap makes her speak,
  // and her text is tapped away to the end.
  auto meet = [&] {
    goTo(room_MainRoom);
    EXPECT_FALSE(exists<obj_Text>()) << "she speaks first";
    auto* maelis = oldest<obj_TutorialMaelis>();
    ASSERT_TRUE(maelis && maelis->hasNews);
    player.tap(*maelis);
    player.wait(3);
    EXPECT_TRUE(exists<obj_Text>());
    player.waitUntil([&] { return player.tap(270, 60), !exists<obj_Text>(); });
  };
  // Gives the creature the least points that each way of evolution asks for. They are set and not
  // added up, so for a family named twice the later value stays.
  for (const Evolution& way : evolutionsOf(3))
    for (const Evolution::Points& points : way.points)
      if (points.family != Family::None) familyPoints(save->active(), points.family) = points.least;
  save->active().Friendship = save->active().vitoria = 100;
  meet();
  EXPECT_EQ(evolution, 1) << "she may have called them home for it, so it comes first";
  save->TimesEvolved = 1;
  meet();
  EXPECT_EQ(evolution, isOver);

  // Training gets its turn only now that evolution is over. As meet() goes to the main room
  // itself, the visit to room_Training before the second one is what makes her glad.
  meet();
  EXPECT_EQ(training, 1);
  goTo(room_Training);
  meet();
  EXPECT_EQ(training, isOver);
  goTo(room_MainRoom);
  EXPECT_FALSE(exists<obj_TutorialMaelis>());
}

// No tutorial value is set here: a running game with a creature in the active place is enough to
// keep her away.
TEST(Guide, StaysAwayFromOldHands)
{
  Player player;
  session->isPlaying = true;
  save->active().vekk = 3;
  stage->enter(room_MainRoom);
  player.wait(60);
  EXPECT_FALSE(exists<obj_TutorialMaelis>());
  EXPECT_FALSE(exists<obj_Text>());
}

}
