// The encyclopedia as a reader uses it.
#include "data/rooms/encyclopedia.h"
#include "data/rooms/menus.h"
#include "data/saved_assets.h"
#include "encyclopedia/entries.h"
#include "encyclopedia/panel.h"
#include "encyclopedia/tooltips.h"
#include "frame/list.h"
#include "frame/transition.h"
#include "player.h"
#include "state/discovery.h"

#include <gtest/gtest.h>

namespace {

struct Book : testing::Test {
  Player player;

  void open(const Room& room)
  {
    stage->enter(room);
    player.wait(2);
  }
  obj_Bios& panel() { return *oldest<obj_Bios>(); }
  obj_List& icons() { return *oldest<obj_List>(); }
  void tapIcon(int place) { player.tap(icons().boxOf(place).x + 20, icons().boxOf(place).y + 20); }
  void push(std::string_view words)
  {
    for (obj_Text_Button& button : all<obj_Text_Button>())
      if (button.words == words) return void(player.tap(button));
    FAIL() << "no button says " << words;
  }
  const Room* turn(std::string_view words)
  {
    push(words);
    player.waitUntil([] { return !exists<obj_Transition>(); });
    return &stage->room();
  }
  int shownTechniques()
  {
    int shown = 0;
    for (obj_AtkTypes_Button& button : all<obj_AtkTypes_Button>()) shown += button.visible;
    return shown;
  }
};

TEST_F(Book, NothingIsForgottenAndFormsCountForTheirSpecies)
{
  discover(788.1, Discovery::Seen);
  EXPECT_EQ(discoveryOf(788), Discovery::Seen);
  discover(788, Discovery::Registered);
  discover(788.2, Discovery::Seen);
  EXPECT_EQ(save->bios[788], 2);
}

TEST_F(Book, ArrowsWalkTheRingAndTheHubKeepsTheBookmark)
{
  open(room_Bios_BabyI);
  for (const Room* next :
       {&room_Bios_BabyII, &room_Bios_Rookie, &room_Bios_Champion, &room_Bios_Armor, &room_Bios_Ultimate,
        &room_Bios_Mega, &room_Bios_Ultra, &room_Bios_NoLevel, &room_Bios_Leaders, &room_Bios_BabyI})
    EXPECT_EQ(turn(art::toRight), next) << next->name;
  EXPECT_EQ(turn(art::toLeft), &room_Bios_Leaders);
  EXPECT_EQ(turn("5"), &room_Bios_Ultimate);
  EXPECT_EQ(turn(art::toLeft), &room_Bios_Armor);

  open(room_Database);
  EXPECT_EQ(savedAsset<Room>(save->BiosLastPage), &room_Bios_Armor);
  save->BiosLastPage = numberInSaves("room_Drive_Savanna");
  open(room_Database);
  EXPECT_EQ(savedAsset<Room>(save->BiosLastPage), &room_Bios_BabyI);
}

TEST_F(Book, TellsAsMuchAsIsKnown)
{
  discover(7, Discovery::Registered), discover(13, Discovery::Registered), discover(4, Discovery::Seen);
  open(room_Bios_Rookie); // 7, 13, 3, 4
  tapIcon(2);
  EXPECT_EQ(panel().text(), "");
  EXPECT_FALSE(oldest<obj_Artist_Button>()->visible);

  tapIcon(0);
  EXPECT_EQ(panel().text(), profileOf(7));
  EXPECT_EQ(shownTechniques(), 0);
  push("Ability");
  tapIcon(1);
  EXPECT_EQ(panel().text(), abilityTextOf(13)) << "the view lasts";
  EXPECT_EQ(shownTechniques(), 2);

  tapIcon(3);
  EXPECT_EQ(panel().text(), "???");
  EXPECT_FALSE(oldest<obj_BIOS_Skill_Button>()->visible);
  EXPECT_TRUE(oldest<obj_Artist_Button>()->visible);
  tapIcon(0);
  EXPECT_EQ(panel().text(), profileOf(7)) << "one that is only seen has ended it";
}

TEST_F(Book, BabiesHaveLessToShow)
{
  discover(1, Discovery::Registered), discover(452, Discovery::Registered);
  open(room_Bios_BabyI);
  tapIcon(0);
  EXPECT_EQ(panel().Bios, 1);
  EXPECT_FALSE(oldest<obj_BIOS_Skill_Button>()->visible);

  open(room_Bios_BabyII);
  player.tap(Key::Enter); // the first that is known, far along the row
  EXPECT_EQ(panel().Bios, 452);
  push("Ability");
  EXPECT_EQ(panel().text(), "Has no special ability.");
  EXPECT_EQ(shownTechniques(), 1);
}

TEST_F(Book, EachPageKeepsItsPlace)
{
  open(room_Bios_Champion);
  for (int notch = 0; notch < 12; notch++) player.hand({.kind = InputEvent::Wheel, .turns = 1});
  double half = (icons().rows - 10) * 48 / 2.;
  EXPECT_NEAR(icons().offset(), half, 0.01);
  open(room_Bios_Mega);
  EXPECT_EQ(icons().offset(), 0);
  open(room_Bios_Champion);
  EXPECT_NEAR(icons().offset(), half, 0.01);

  player.press(270, 284);
  player.move(537, 100);
  EXPECT_EQ(icons().boxOf(icons().rows - 10).x, icons().x) << "the last ten stand where the first ten stood";
}

TEST_F(Book, TooltipsLastAsLongAsThePress)
{
  discover(13, Discovery::Registered);
  open(room_Bios_Rookie);
  tapIcon(1);
  auto [x, y] = *player.spotOf(*oldest<obj_AtkTypes_Button>());
  player.press(x, y);
  EXPECT_FALSE(exists<obj_Tooltip>()) << "hidden beside the profile";
  player.release(x, y);

  push("Ability");
  player.press(x, y);
  ASSERT_TRUE(exists<obj_Tooltip>());
  EXPECT_EQ(oldest<obj_Tooltip>()->heading, "First Technique: Combo");
  player.move(x - 60, y);
  player.move(x, y);
  EXPECT_FALSE(exists<obj_Tooltip>()) << "sliding off closes it for good";
  player.release(x, y);
  player.tap<obj_Artist_Button>();
  EXPECT_FALSE(exists<obj_Tooltip>());

  oldest<obj_Focus>()->focus.turnTo(*oldest<obj_Artist_Button>());
  player.tap(Key::Enter);
  ASSERT_TRUE(exists<obj_Tooltip>());
  EXPECT_TRUE(oldest<obj_Tooltip>()->words.ends_with("winged hare"));
  player.tap(Key::Down);
  EXPECT_FALSE(exists<obj_Tooltip>());
}

}
