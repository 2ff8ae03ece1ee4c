// Furnishing the home, by pointer and keys.
#include "town/decorations.h"
#include "data/pictures/decorations.h"
#include "data/rooms/town.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "player.h"
#include "state/fields.h"
#include "state/inventory.h"

#include <gtest/gtest.h>

namespace {

// The item's number, which is also what the layout file holds under Deco1 in the test of mangled
// files.
constexpr int fern = 103;

// Each test begins in a new game in slot 0, inside the decorating room and with thirteen ferns in
// the bag, one more than the home has places for.
struct Decorating : testing::Test {
  Player player;

  Decorating()
  {
    startNewGame(0, "Mirela");
    settle();
    for (int i = 0; i < 13; i++) scr_itempick(fern);
    enter(room_Decorations);
  }
  void settle()
  {
    // A room change takes a while; acting before its transition is gone would hit the wrong room.
    player.waitUntil([] { return !exists<obj_Transition>(); });
  }
  void enter(const Room& room)
  {
    stage->enter(room);
    player.wait(2);
  }
  void restart()
  {
    // A failed assertion leaves only this helper, not the test that called it.
    ASSERT_TRUE(LoadGame(0));
    settle();
  }
  // Drags the first entry out of the list and keeps the pointer down. A drop or a LetGo has to
  // follow.
  void takeFirst()
  {
    player.press(80, 30);
    player.move(80, 70);
  }
  void drop(double x, double y)
  {
    player.move(x, y);
    player.release(x, y);
    player.wait(20);
  }
  static Decorations& layout() { return session->decorations; }
};

TEST_F(Decorating, WhatIsPlacedMirroredMovedAndPutAwaySurvivesARestart)
{
  takeFirst();
  drop(200, 150);
  // It was dropped at height 150 but is tapped at 210, since a placed decoration stands on
  // decorationLine and not where it was let go.
  player.tap(200, 210);
  player.tap(200, 210);
  EXPECT_TRUE(files::savesBefore(0).empty()) << "furnishing pushes out earlier saves";
  restart();
  ASSERT_EQ(count<obj_Decoration>(), 1);
  EXPECT_EQ(oldest<obj_Decoration>()->x, 200);
  EXPECT_EQ(oldest<obj_Decoration>()->xscale, -1);
  EXPECT_EQ(save->Mitem[fern], 12);

  enter(room_Decorations);
  player.press(200, 210);
  // Holding the pointer still for these steps lifts a placed decoration; a short tap does not.
  player.wait(7);
  drop(320, 150);
  // The layout counts its places from 1, so the only fern is in entry 1.
  EXPECT_EQ(layout().DecoX[1], 320);
  EXPECT_EQ(layout().DecoX_scale[1], 1);
  EXPECT_EQ(oldest<obj_Decoration>()->y, decorationLine);

  player.press(320, 210);
  player.wait(7);
  // Let go this low, it returns to the bag instead of being placed: 12 + 1 = 13.
  drop(480, 275);
  restart();
  EXPECT_EQ(count<obj_Decoration>(), 0);
  EXPECT_EQ(save->Mitem[fern], 13);
}

TEST_F(Decorating, QuittingWithOneInTheHandLosesNothing)
{
  takeFirst();
  ASSERT_TRUE(exists<obj_Decoration_MOVABLE>());
  // Saving happens with the fern still in the hand, neither placed nor in the list; the file must
  // count it as owned.
  saveOnLeaving();
  restart();
  EXPECT_EQ(save->Mitem[fern], 13);
  EXPECT_EQ(layout().DecoCount, 0);
}

TEST_F(Decorating, WhatIsInTheHandGoesBackWhenTheWindowGoesAway)
{
  takeFirst();
  drop(200, 150);
  player.press(200, 210);
  player.wait(7);
  player.move(320, 150);
  // The pointer is lost without a release. A fern that had a place returns to it at 200, and one
  // from the list returns to the bag.
  player.hand({.kind = InputEvent::LetGo});
  EXPECT_EQ(oldest<obj_Decoration>()->x, 200);
  EXPECT_EQ(layout().DecoX[1], 200);

  takeFirst();
  player.move(320, 150);
  player.hand({.kind = InputEvent::LetGo});
  EXPECT_EQ(count<obj_Decoration>(), 1);
  EXPECT_EQ(save->Mitem[fern], 12);
}

TEST_F(Decorating, NoneIsDoubledOrLostWhenTheTwoFilesAreOfDifferentTimes)
{
  const std::string saveName = files::saveName(0), layoutName = files::decorationsName(0);
  std::vector<std::string> saves, layouts;
  for (double x : {200, 300}) {
    takeFirst();
    drop(x, 150);
    // Entry 0 of both lists is from the time of one fern, entry 1 from the time of two.
    saves.push_back(files::read(saveName));
    layouts.push_back(files::read(layoutName));
  }
  layouts.push_back(""); // it is missing
  // Two saves meet three layouts, one of them missing, which makes six pairs. The save decides
  // each time: with the first, one fern stands at 200 and 12 are left, even if the layout knows of
  // two.
  for (int placed : {1, 2})
    for (const std::string& text : layouts) {
      files::write(saveName, saves[size_t(placed - 1)]);
      text.empty() ? files::remove(layoutName) : files::write(layoutName, text);
      restart();
      EXPECT_EQ(count<obj_Decoration>(), placed);
      EXPECT_EQ(save->Mitem[fern], 13 - placed);
      EXPECT_EQ(layout().DecoX[placed], 100 + 100 * placed);
    }
}

TEST_F(Decorating, KeysDoItAllAndTheThirteenthFindsNoPlace)
{
  for (Key pressed : {Key::Right, Key::Enter, Key::Enter}) player.tap(pressed);
  ASSERT_EQ(layout().DecoCount, 1);
  player.tap(Key::Down);
  player.tap(Key::M);
  EXPECT_EQ(layout().DecoX_scale[1], -1);
  player.tap(Key::Enter);
  player.tap(Key::Escape);
  EXPECT_EQ(layout().DecoCount, 0);

  // The drops run from 40 to 460. Twelve find a place and the last goes back, so one fern remains.
  for (int i = 0; i < 13; i++) takeFirst(), drop(40 + i * 35, 150);
  EXPECT_EQ(count<obj_Decoration>(), 12);
  EXPECT_EQ(save->Mitem[fern], 1);
}

TEST_F(Decorating, AMangledFileIsNamedAndChangesNothing)
{
  // The first text is well formed but names item 1 as its second decoration; the other breaks off.
  // Both have a good Deco1, yet entry 1 must stay empty, so a file is taken whole or not at all.
  for (const char* text : {R"({"Deco1":103,"Deco2":1})", R"({"Deco1":103,"DecoX1":)"}) {
    files::write(files::decorationsName(0), text);
    restart();
    ASSERT_TRUE(player.waitUntil([] { return exists<obj_Warning>(); }));
    EXPECT_NE(oldest<obj_Warning>()->words.find("ZNT_DecoSave0"), std::string::npos);
    EXPECT_EQ(layout().Deco[1], 0);
    // Otherwise the next round would find this old warning and not wait for its own.
    oldest<obj_Warning>()->remove();
  }
}

TEST_F(Decorating, ChoicesActAtOnceButTheLastOrnamentsWantAMedal)
{
  enter(room_Deco_BG);
  player.tap(290, 30);
  EXPECT_EQ(stage->scene().backdrop->name, "BG05");
  enter(room_MainRoom);
  EXPECT_EQ(stage->scene().backdrop->name, "BG05");

  save->DecoLayer02_Xpos = 480;
  enter(room_Deco_Layer02);
  for (int medal : {0, 1}) {
    // Without the medal the tap must leave the layer at 0; with it, the last ornament is chosen,
    // whose number is ornamentCount.
    save->medal[2039] = medal;
    player.tap(498, 30);
    EXPECT_EQ(save->DecoLayer02, medal * ornamentCount);
  }
}

}
