// The ways between places and those who hold them, and what places sound like.
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/world.h"
#include "data/sounds/home.h"
#include "data/sounds/menus.h"
#include "data/sounds/world.h"
#include "frame/dialogue.h"
#include "frame/transition.h"
#include "frame/unclaimed.h"
#include "player.h"
#include "story/lives/guardians.h"
#include "world/dungeon/door.h"
#include "world/dungeon/run.h"
#include "world/place.h"
#include "world/station.h"
#include "world/stops.h"
#include "world/wild.h"
#include "world/wild_finds.h"

#include <gtest/gtest.h>

namespace {

struct Traveller : Player {
  explicit Traveller(const Room& start = room_Village_Origins) : Player(start)
  {
    Creature& hero = save->active() = challengeOpponent(3, 99);
    hero.Maxxp = 1e9;
    hero.hpTRAIN = hero.atkTRAIN = hero.spatkTRAIN = 900'000;
    recompute(hero);
    hero.hp = hero.maxhp;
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
  void answer(int number) { tap(Key('0' + number)); }
  void speakTo(int index)
  {
    ASSERT_TRUE(guardianOf(index)) << "no trolley from " << stage->room().name << " to " << mapWithIndex(index).name
                                   << ": the sketch wants a line \"gate X Y " << index << "\"";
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
          tap(key);
          wait(10);
          return exists<battle::obj_Win_Lose_HUD>();
        },
        400);
    ASSERT_TRUE(isOver && session->Win) << "against " << session->battle->opponent.VekkName;
    wait(120);
    accept();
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
      EXPECT_TRUE(std::ranges::equal(Unclaimed::addedTo(*save)->ExtraVAR, save->ExtraVAR)) << "the win is kept, too";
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
  for (const MapRow& map : maps()) {
    if (map.index < 0) continue;
    EXPECT_EQ(&mapWithIndex(map.index), &map) << "another place has the .index of " << map.name;
    EXPECT_TRUE(isOpen(map) || !map.guardian.level)
        << "no trolley goes to " << map.name << ": a neighbour wants a gate to it, in row and sketch";
    EXPECT_EQ(std::ranges::count(stops(), map.room, &Stop::room), 1)
        << "stops.cpp puts " << map.name << " onto the island";
  }
}

TEST(Stations, AGuardianAnswersASlowFinger)
{
  Traveller traveller;
  const auto& guardian = *oldest<obj_Track_Guardian>();
  traveller.bringIntoView(guardian);
  traveller.wait(10);
  const auto spot = traveller.spotOf(guardian);
  traveller.press(spot->x, spot->y), traveller.wait(20), traveller.release(spot->x, spot->y);
  traveller.wait(2);
  EXPECT_TRUE(exists<obj_Text>());
}

TEST(Stations, TheMapSendsNobodyToAnOvergrownOne)
{
  Player player;
  for (int open : {17, 0, 22}) save->MapUnlocked[open] = true;
  stage->enter(room_Select_Map);
  player.wait(2);
  const Stop& savanna = *std::ranges::find(stops(), RoomRef(room_Drive_Savanna), &Stop::room);
  player.tap(savanna.x, savanna.y);
  EXPECT_TRUE(oldest<obj_Text_Button>()->refusal().ends_with("leaves from Jagged Rocks."));
}

TEST(Stations, BoardTrolleyAndPlatformTakeTheTap)
{
  for (double above : {70, 50, 10}) {
    Traveller traveller(room_Server_City);
    const obj_Station& station = *oldest<obj_Station>();
    traveller.bringIntoView(station);
    const Scene::View& view = stage->scene().view;
    double x = station.x - view.x, y = station.y - above - view.y;
    traveller.press(x, y), traveller.hand({.kind = InputEvent::LetGo});
    EXPECT_FALSE(exists<obj_Transition>()) << above << ": the window went away under the finger";
    NewTextBox({.speaker = "Guthun", .message = "Farewell."});
    traveller.wait(30);
    for (int taps = 0; taps < 2; taps++) traveller.tap(x, y), traveller.wait(3);
    EXPECT_TRUE(!exists<obj_Text>() && !exists<obj_Transition>()) << above << ": a hand that reads taps on";
    traveller.wait(30);
    Ref find = create<obj_Wild_Item>(station.x, station.y - above);
    find->ID = 14;
    traveller.tap(x, y);
    EXPECT_TRUE(!find && !exists<obj_Transition>()) << above << ": what lies there is meant";
    traveller.tap(x, y);
    EXPECT_TRUE(traveller.waitFor(room_Select_Map)) << above << " above its foot";
    traveller.wait(30);
    traveller.Player::tap<obj_Back_Button>();
    EXPECT_TRUE(traveller.waitFor(room_Server_City)) << "whoever only looked at the map stays in town";
  }
}

TEST(DarkArea, OnlyAWonFightFreesTheView)
{
  Traveller traveller(room_Dark_Area);
  auto* keeper = oldest<story::obj_Vekk_NPC>();
  ASSERT_TRUE(keeper);
  auto look = [&] {
    traveller.press(200, 200), traveller.move(260, 260), traveller.wait(), traveller.release(260, 260);
    traveller.wait(5);
    return stage->scene().view.y;
  };
  EXPECT_EQ(look(), 636);
  ASSERT_TRUE(traveller.tap(*keeper));
  traveller.read();
  traveller.answer(1);
  traveller.read();
  ASSERT_NO_FATAL_FAILURE(traveller.win());
  ASSERT_TRUE(traveller.waitFor(room_Dark_Area));
  traveller.wait(60);
  traveller.read();
  EXPECT_LT(look(), 636);

  enterDungeon(20.5); // and whoever comes back from below has been weighed already
  ASSERT_TRUE(traveller.waitFor(room_D_Dungeon));
  ASSERT_TRUE(traveller.waitUntil(leaveDungeon));
  ASSERT_TRUE(traveller.waitFor(room_Dark_Area));
  traveller.wait(60);
  EXPECT_TRUE(isInView(*oldest<obj_DungeonDoor>()));
  EXPECT_FALSE(oldest<story::obj_Vekk_NPC>()->hasNews);
}

TEST(DarkArea, TheGateFrightensCreaturesOffUnharmed)
{
  Traveller traveller(room_Dark_Area);
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.remove();
  auto& creature = create<obj_Vekk_HUNT>(530, 740);
  creature.ini = 19, creature.iniLv = 50;
  auto isNear = [&] { return std::abs(creature.x - 536) < 65 && creature.y > 690 && creature.y < 790; };
  EXPECT_TRUE(traveller.waitUntil([&] { return !isNear(); }, 300));
  EXPECT_TRUE(creature.isThere());
  EXPECT_EQ(creature.MyDamage, 0);
}

TEST(Places, OnlyOneTrackPlaysHoweverHastyTheTraveller)
{
  Player player;
  travelTo(room_DinaPlains);
  ASSERT_TRUE(player.waitFor(room_DinaPlains));
  ASSERT_TRUE(player.waitUntil([] { return !exists<obj_Transition>(); }));
  ASSERT_TRUE(audio->isPlaying(BGM_Dina_Plains_day) && audio->isPlaying(snd_Train));
  leaveFor(Curtain::Action, room_Boot_Jungle);
  ASSERT_TRUE(player.waitFor(room_Boot_Jungle));
  player.wait(3);
  EXPECT_FALSE(audio->isPlaying(BGM_Dina_Plains_day));

  ASSERT_TRUE(player.waitUntil([] { return travelTo(room_Select_Map); }));
  ASSERT_TRUE(player.waitFor(room_Select_Map));
  ASSERT_TRUE(player.waitUntil([] { return enterDungeon(17); }));
  ASSERT_TRUE(player.waitFor(room_D_Dungeon));
  player.wait(3);
  EXPECT_FALSE(audio->isPlaying(BGM_BattleSelection_Screen));
}

TEST(Places, PlayTheTrackOfTheHour)
{
  using namespace std::chrono;
  struct {
    const Room& room;
    int hour;
    SoundRef track;
  } rows[] = {{room_DinaPlains, 19, BGM_Dina_Plains_day},  {room_DinaPlains, 20, BGM_Dina_Plains_night},
              {room_DinaPlains, 4, BGM_Dina_Plains_night}, {room_DinaPlains, 5, BGM_Dina_Plains_day},
              {room_Wave_Coast, 23, BGM_Wave_Coast},       {room_Server_City, 22, BGM_ServerCity_Night}};
  for (auto& row : rows) {
    Player player(1, local_days{2026y / 6 / 1} + hours{row.hour}, "");
    stage->enter(row.room);
    player.wait(4);
    EXPECT_TRUE(audio->isPlaying(row.track)) << row.room.name << " at " << row.hour;
    stage->enter(room_Select_Map);
    player.wait(2);
    EXPECT_FALSE(audio->isPlaying(row.track)) << "two tracks at once on the map of the island";
  }
}
