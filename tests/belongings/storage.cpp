// The storage: nobody is ever lost, whatever a finger does.
#include "state/storage.h"
#include "data/rooms/belongings.h"
#include "data/rooms/menus.h"
#include "frame/popups.h"
#include "player.h"

#include <gtest/gtest.h>

namespace {

struct Storage : testing::Test {
  Player player;

  Storage()
  {
    for (Creature& c : save->slot) c = Creature();
    for (auto [slot, species] : {std::pair(1, 3), {2, 5}, {13, 8}, {61, 20}}) {
      Creature& c = save->slot[slot];
      c.vekk = species;
      c.VekkName = std::to_string(species);
      c.EvoStage = 3;
      c.level = 20;
    }
    save->VekkInBattle = 2;
    save->Box = 1;
    stage->enter(room_SelectVekk);
    player.wait(2);
  }

  std::pair<double, double> placeOf(int cell) { return {71 + (cell - 1) % 10 * 23, 136 + (cell - 1) / 10 * 22}; }
  void drag(int from, int to)
  {
    auto [x, y] = placeOf(from);
    player.press(x, y);
    auto [x2, y2] = placeOf(to);
    player.move(x2 - 3, y2 + 2);
    player.release(x2 - 3, y2 + 2);
  }
  void tap(int cell)
  {
    auto [x, y] = placeOf(cell);
    player.tap(x, y);
  }
  void tapMode(int number) { player.tap(90 + number * 84, 280); } // move, favourite, convert
  int speciesIn(int slot) { return save->slot[slot].vekk.whole(); }
};

TEST_F(Storage, MovesToFreePlacesAlone)
{
  drag(2, 25);
  EXPECT_EQ(speciesIn(25), 5);
  EXPECT_TRUE(save->slot[2].isNobody());
  EXPECT_EQ(save->VekkInBattle, 25); // the active one stays active

  drag(1, 25);
  EXPECT_EQ(speciesIn(25), 5);
  EXPECT_EQ(speciesIn(1), 3);

  tapMode(0);
  for (int cell : {1, 25, 26}) tap(cell); // it stays in the hand until it finds one
  EXPECT_EQ(speciesIn(25), 5);
  EXPECT_EQ(speciesIn(26), 3);
}

TEST_F(Storage, WhatIsDroppedOutsideGoesBack)
{
  auto [x, y] = placeOf(13);
  player.press(x, y);
  player.move(400, 100);
  EXPECT_EQ(speciesIn(13), 8); // still in the save while it is in the hand
  player.release(400, 100);
  EXPECT_EQ(speciesIn(13), 8);

  player.press(x, y);
  auto [x2, y2] = placeOf(1);
  player.move(x2, y2);
  player.hand({.kind = InputEvent::LetGo}); // the window went away
  EXPECT_EQ(speciesIn(13), 8);
}

TEST_F(Storage, CarriesFromBoxToBoxByDraggingAndByTaps)
{
  auto [x, y] = placeOf(1);
  player.press(x, y);
  player.move(130, 66); // waits on the tab of box 2
  player.wait(15);
  EXPECT_EQ(save->Box, 2);
  auto [x2, y2] = placeOf(30);
  player.move(x2, y2);
  player.release(x2, y2);
  EXPECT_EQ(speciesIn(90), 3);

  tapMode(0);
  tap(30);
  player.tap(70, 80); // back to box 1
  EXPECT_EQ(save->Box, 1);
  player.tap(24, 19); // not out of here with a creature in the hand
  EXPECT_TRUE(Popup::top());
  player.waitUntil([] { return !Popup::top(); });
  EXPECT_EQ(&stage->room(), &room_SelectVekk);
  tap(60);
  EXPECT_EQ(speciesIn(60), 3);
  player.tap(24, 19);
  EXPECT_TRUE(player.waitFor(room_VekkVice));
}

TEST_F(Storage, MakesTheChosenOneActive)
{
  tap(13);
  player.tap(380, 272);
  EXPECT_EQ(save->VekkInBattle, 13);
}

TEST_F(Storage, ABlankNameBringsBackThatOfTheSpecies)
{
  save->slot[13].VekkName = "Al", save->slot[13].OGName = "Pedro";
  tap(13);
  player.tap(490, 272); // Rename
  player.wait(30);
  for (Key key : {Key::Backspace, Key::Backspace, Key::Enter}) player.tap(key), player.wait();
  EXPECT_EQ(save->slot[13].VekkName, "Pedro");
}

TEST_F(Storage, ConvertsOnlyWhoMayGoAndAfterAQuestion)
{
  save->slot[13].IsFavorite = true;
  save->slot[1].HeldItem = 31;
  tapMode(2);
  for (int safe : {2, 13, 7}) { // active, favourite, nobody
    tap(safe);
    EXPECT_FALSE(exists<obj_Warning_Yes_No>());
  }
  for (bool reallyDoes : {false, true}) {
    tap(1);
    ASSERT_TRUE(exists<obj_Warning_Yes_No>());
    player.wait(10);
    player.tap(reallyDoes ? 360 : 470, 178);
    player.wait(3);
    EXPECT_EQ(save->slot[1].isNobody(), reallyDoes);
  }
  EXPECT_EQ(save->VekkCore, 12);
  EXPECT_EQ(save->Mitem[31], 1); // what it held stays
}

// Whoever taps one after the other, or walks on by arrows, has not noticed the question yet.
TEST_F(Storage, GoingOnToTheNextAnswersNothing)
{
  for (int slot = 1; slot <= placesPerBox; slot++) save->slot[slot] = save->slot[13];
  tapMode(2);
  for (int cell = 1; cell <= placesPerBox; cell++) tap(cell), player.wait(10);
  for (int i = 0; i < 60; i++) player.tap(i % 3 ? Key::Enter : Key::Right), player.wait(10);
  for (int slot = 1; slot <= placesPerBox; slot++) EXPECT_FALSE(save->slot[slot].isNobody()) << slot;
}

}
