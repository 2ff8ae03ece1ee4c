// The menus around a game, as a player goes through them.
#include "data/rooms/menus.h"
#include "data/rooms/home.h"
#include "data/rooms/modes.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "frame/button.h"
#include "frame/credits_text.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "pet/hud.h"
#include "player.h"
#include "state/fields.h"
#include "state/growth.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace {

// What a player would notice of the game's state.
std::string everything()
{
  std::string marks;
  for (Button& button : all<Button>()) marks += button.isMarked ? '1' : '0';
  return saveSchema.write(&*save) + marks + std::to_string(stage->scene().everyone().size()) +
         std::to_string(platform->isFullscreen());
}

TEST(Menus, NoButtonDoesNothing)
{
  for (const Room* menu : {&room_MainMenu, &room_VekkVice, &room_Keplar_Info, &room_options, &room_options_MainMenu})
    for (int i = 0;; i++) {
      Player player{*menu};
      player.wait(2);
      std::vector<Button*> buttons;
      for (Button& button : all<Button>()) buttons.push_back(&button);
      if (i == int(buttons.size())) break;
      if (buttons[size_t(i)]->isMarked) continue; // chosen already
      std::string before = everything();
      Box box = buttons[size_t(i)]->box();
      player.tap((box.left + box.right) / 2, (box.top + box.bottom) / 2);
      EXPECT_NE(everything(), before) << menu->name << ", button " << i;
    }
}

TEST(Menus, BattleModesOpenWithTheStory)
{
  struct {
    int quest, x;
    const Room& leadsTo;
  } modes[] = {{0, 120, room_Select_Map}, {16, 260, room_Select_Challenge}, {62, 410, room_Infinity_Mode}};
  for (auto& mode : modes)
    for (bool isDone : {false, true}) {
      Player player{room_Select_Battle_Mode};
      if (mode.quest) save->quest_finished[mode.quest] = isDone;
      player.tap(mode.x, 120);
      bool opens = isDone || mode.quest == 0;
      EXPECT_EQ(exists<obj_Transition>(), opens) << mode.leadsTo.name;
      EXPECT_EQ(opens && player.waitFor(mode.leadsTo), opens);
    }
}

TEST(Menus, WhatTheCurtainShowsCanBeTapped)
{
  Player player{room_Database};
  player.tap(Key::Escape);
  player.wait(21);
  player.tap(*homeWay(room_options));
  EXPECT_TRUE(player.waitFor(room_options));
}

TEST(Menus, TheBackButtonHoldsWhoeverIsStillNeeded)
{
  struct {
    const Room& room;
    int track;
  } lessons[] = {{room_SelectTraining, 2}, {room_Evolution, 3}};
  for (auto& lesson : lessons)
    for (auto [progress, canTry] : {std::pair(1, true), {1, false}, {4, true}}) {
      Player player;
      Creature& pet = save->active();
      become(pet, *findSpecies(3));
      pet.level = canTry ? 20 : 1;
      pet.machucado = !canTry;
      save->Tutorial[lesson.track] = progress;
      stage->enter(lesson.room);
      player.wait();
      if (&lesson.room == &room_Evolution) pet.level = 20; // too late for its cards
      player.tap<obj_Back_Button>();
      bool isHeld = progress < 4 && canTry;
      EXPECT_EQ(exists<obj_Transition>(), !isHeld) << lesson.room.name;
      EXPECT_EQ(exists<obj_Text>(), isHeld) << lesson.room.name;
      if (!isHeld) continue;
      EXPECT_TRUE(player.waitUntil([&] { return player.tap(Key::Space), !exists<obj_Text>(); }));
      player.tap<obj_Back_Button>();
      EXPECT_FALSE(exists<obj_Transition>()) << lesson.room.name << ", asked again";
    }
}

TEST(Credits, RollByOnceAndCanBeHeld)
{
  EXPECT_EQ(std::ranges::count(creditsText, '\n') + 1, 173);
  for (std::string_view text = creditsText; !text.empty();) {
    std::string_view line = text.substr(0, text.find('\n'));
    EXPECT_LE(textFont.width(line), 300) << line;
    text.remove_prefix(std::min(line.size() + 1, text.size()));
  }
  Player player{room_Credits};
  player.wait(2000);
  player.press(300, 200);
  player.wait(500);
  EXPECT_FALSE(exists<obj_Transition>());
  player.release(300, 200);
  player.wait(90);
  EXPECT_TRUE(exists<obj_Transition>());
  Player finale{room_EndGameCredits};
  EXPECT_TRUE(finale.machine.screenStaysOn);
  finale.press(300, 100);
  finale.wait(530);
  EXPECT_TRUE(finale.waitFor(room_Kernel_Zone));
}

TEST(Menus, ANewGameWaitsInItsSlot)
{
  Player player{room_MainMenu};
  player.tap(Key::Enter); // New game
  ASSERT_TRUE(player.waitFor(room_Intro_Screen));
  ASSERT_TRUE(player.waitUntil([&] {
    if (exists<obj_Text>()) player.tap(5, 5);
    return exists<Popup>();
  }));
  player.tap(Key::A);
  player.accept();
  ASSERT_TRUE(player.waitUntil([&] {
    if (exists<obj_Text>()) player.tap(5, 5);
    return &stage->room() == &room_MainRoom;
  }));
  EXPECT_EQ(slotCard(0).state, SlotCard::Good);
  EXPECT_EQ(slotCard(0).KeplarName, "A");
}

}
