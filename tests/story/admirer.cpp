// The little admirer from the first sighting to his plea, and what happens beside a talk in the village's errands.
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/story.h"
#include "data/sounds/world.h"
#include "story/lives/bananas.h"
#include "story/visiting.h"
#include "town/expeditions.h"
#include "town/merchants.h"
#include "world/place.h"
#include "world/ripples.h"
#include "world/wild.h"
#include "world/wild_finds.h"
#include "world/wild_taps.h"

#include <gtest/gtest.h>

namespace {
using namespace story;

// A test enters a room with go, starts a talk with talkTo and then checks the errand's step.
// talkTo finds the actor, taps it through reach and lets playOut run the scene to its end. heard
// holds only the latest playOut, while fights grows through the whole test.
struct Island : testing::Test {
  Player player{room_Credits};
  std::vector<std::string> fights; // "Puljell (Black) 15"
  std::string heard;

  Island()
  {
    save->textSpeed = 3;
    // A partner for the fights; the giant's test takes it away to see what happens without one.
    save->active() = wildOpponent(3, 50);
    wayHome.close();
  }

  void go(const Room& room)
  {
    // Comes before enter, while scene() still gives the room that is being left.
    stage->scene().persistent = false;
    stage->enter(room);
    player.wait(2);
  }
  // The role matters because one ID can stand in a room twice: 1 is both a resident and a keeper
  // in Log-In Village. Gives nullptr when nobody fits.
  static Actor* find(Id ID, Role role = Giver)
  {
    for (Actor& actor : all<Actor>())
      if (actor.ID == ID && actor.role == role) return &actor;
    return nullptr;
  }
  void reach(const Instance& thing)
  {
    // The camera goes first and gets time to arrive, so that the thing is in view when it is
    // tapped.
    oldest<obj_hunt_Camera>()->lookAt(thing.x, thing.y);
    player.wait(6);
    player.tap(thing);
    player.wait(2);
  }
  // Takes every first answer, until the Keplar is free again.
  void playOut(bool wins = true)
  {
    heard.clear();
    // The condition also does the playing. Each call handles at most one thing, a battle, a notice
    // or a text, and answers false so that the game moves on before the next look. It answers true
    // only when none of these is left and no transition or cinematic runs.
    ASSERT_TRUE(player.waitUntil(
        [&] {
          if (exists<obj_Transition>()) return false;
          if (&stage->room() == &room_Battle) {
            // The opponent is noted before the battle is left. No blow is struck: the result is
            // simply set.
            const Creature& foe = session->battle->opponent;
            fights.push_back(foe.VekkName + " " + std::to_string(int(foe.level)));
            session->Win = wins;
            battle::leaveBattle();
          } else if (auto* notice = oldest<obj_Notice>()) notice->remove();
          else if (auto* text = oldest<obj_Text>()) read(*text);
          else return !exists<obj_Cinematic_CTRL>();
          return false;
        },
        5000));
  }
  void read(obj_Text& text)
  {
    // One text can be seen by several calls before it is gone, so it is added only if heard does
    // not already end with it. The same message twice in a row therefore counts once.
    if (!heard.ends_with(text.line.message)) heard += text.line.message;
    visiting::readOn(player);
  }
  void talkTo(Id ID, Role role = Giver, bool wins = true)
  {
    // A failed ASSERT leaves only this function, not the test that called it, so the tests check
    // the errand's step afterwards themselves.
    ASSERT_TRUE(find(ID, role)) << ID.number() << " is not in " << stage->room().name;
    reach(*find(ID, role));
    playOut(wins);
  }
  void catchFish()
  {
    oldest<obj_hunt_Camera>()->lookAt(900, 400); // the pond of Village of Origins
    ASSERT_TRUE(player.waitUntil([] { return exists<obj_Ripple>(); }));
    for (obj_Vekk_HUNT& wild : all<obj_Vekk_HUNT>()) wild.remove(); // none shall stand before it and take the tap
    for (obj_Vendedor& merchant : all<obj_Vendedor>()) merchant.remove();
    reach(*oldest<obj_Ripple>());
  }
};

TEST_F(Island, TheAdmirerIsMetInEveryPlaceThatHeNamesAndEveryFightCanBeLostFirst)
{
  sadLittleOne.close(), openEyes.close(), travelAgent.close();
  // A lost step of 0 means that there is no fight. At Jagged Rocks the first talk is lost and
  // leaves step 7, and the second is won and leads to 8. wins is put into EnemiesDefeated before
  // the talk.
  const struct {
    const Room& room;
    Id who;
    Role role;
    int wins; // that it takes
    double lost, next; // steps
    const char* names; // the next place or person
  } road[] = {{room_DinaPlains, 16, Giver, 0, 0, 1, "Boot Jungle"},
              {room_Boot_Jungle, 16, Giver, 0, 0, 2, "Village of Origins"},
              {room_Village_Origins, 16, Giver, 0, 0, 3, "Palette Amazon"},
              {room_Palette_Amazon, 16, Giver, 0, 0, 4, "Jagged Rocks"},
              {room_Jagged_Rocks, 16, Giver, 0, 7, 8, "Puljell's House"},
              {room_Puljell_House, 23, Resident, 0, 0, 9, "Clear Oasis"},
              {room_Clear_Oasis, 17.1, Giver, 0, 11, 12, "Wave Coast"},
              {room_Wave_Coast, 17.2, Giver, 0, 14, 15, "Log-In Village"},
              {room_LogIn_Village, 16, Resident, 360, 0, 16, "Jydova"},
              {room_LogIn_Village, 1, Resident, 370, 0, 17, "Brarfova"},
              {room_LogIn_Village, 2, Resident, 380, 0, 18, "Melthok"},
              {room_LogIn_Village, 3, Resident, 390, 0, 19, "Modular Forest"},
              {room_Modular_Forest, 17.3, Giver, 0, 21, 22, "village"}};
  for (const auto& stop : road) {
    // The four stops in Log-In Village share one stay, so each step has to take effect without the
    // room being entered again.
    if (&stage->room() != &stop.room) go(stop.room);
    save->EnemiesDefeated = stop.wins;
    if (stop.lost) {
      talkTo(stop.who, stop.role, false);
      ASSERT_EQ(littleAdmirer, stop.lost);
    }
    talkTo(stop.who, stop.role);
    ASSERT_EQ(littleAdmirer, stop.next);
    EXPECT_NE(heard.find(stop.names), heard.npos) << heard;
  }
  EXPECT_TRUE(save->MapUnlocked[20]);
  // Four stops have a fight, each lost once and then won, hence the pairs.
  EXPECT_EQ(fights, (std::vector<std::string>{"Puljell (Black) 15", "Puljell (Black) 15", "Puljell (Black) 25",
                                              "Puljell (Black) 25", "Puljell (Black) 30", "Puljell (Black) 30",
                                              "Wikpux (Blue) 40", "Wikpux (Blue) 40"}));
  go(room_Puljell_House);
  EXPECT_FALSE(find(23, Resident));

  // Nobody is tapped: coming in starts the scene by itself, and it ends on step 24.
  go(room_LogIn_Village);
  playOut();
  ASSERT_EQ(littleAdmirer, 24);
  // One win short: the step must stay and the talk must name the 470 that are needed.
  save->EnemiesDefeated = 469;
  talkTo(2, Resident);
  EXPECT_EQ(littleAdmirer, 24);
  EXPECT_NE(heard.find("470"), heard.npos);
  save->EnemiesDefeated = 470;
  talkTo(2, Resident);
  EXPECT_EQ(littleAdmirer, 25);
}

TEST_F(Island, TheGiantSendsHomeWhoeverLosesOrCannotFightAndIsFoughtAgainWithoutTheLongScene)
{
  littleAdmirer = 26;
  go(room_Server_City);
  EXPECT_EQ(session->MapMusic, SoundRef(BGM_StoryMusic03));
  playOut(false);
  EXPECT_EQ(&stage->room(), &room_MainRoom);
  EXPECT_EQ(littleAdmirer, 27);
  // Kept as a measure, since the next playOut clears heard. The repeated visit must have less than
  // half as much to read.
  const size_t longScene = heard.size();

  // Empties the active place and keeps the partner for the third visit. Without one there is no
  // fight, so the win that playOut offers by default changes nothing.
  const Creature partner = std::exchange(save->active(), {});
  go(room_Server_City);
  playOut();
  EXPECT_EQ(&stage->room(), &room_MainRoom);
  EXPECT_LT(heard.size(), longScene / 2);
  save->active() = partner;

  go(room_Server_City);
  playOut();
  // Only the first and third visits were fought; the one without a partner adds no entry.
  EXPECT_EQ(fights, std::vector<std::string>(2, "Rasthilpop (Virus) 50"));
  EXPECT_EQ(littleAdmirer, 28);
  player.wait(2);
  EXPECT_FALSE(find(18));
  // Which of the two plays depends on the time of day, so either will do. The story music from the
  // first visit must be gone.
  EXPECT_TRUE(session->MapMusic == SoundRef(BGM_ServerCity_Day) || session->MapMusic == SoundRef(BGM_ServerCity_Night));
}

TEST_F(Island, BananasAreLaidAnewWithTheirMapAndAllFiveAreWanted)
{
  constexpr int vaknost = 29, booster = 343;
  go(room_Clear_Oasis);
  talkTo(vaknost);
  reach(*oldest<obj_Vaknost_Bananas>());
  EXPECT_EQ(count<obj_Vaknost_Bananas>(), 4);
  // One banana is already taken, but leaving and coming back lays out all five again, as the first
  // round of the loop expects.
  go(room_Credits), go(room_Clear_Oasis);
  for (int left = 5; left > 0; left--) {
    ASSERT_EQ(count<obj_Vaknost_Bananas>(), left);
    // With four gathered and one still lying there, the talk must not move the errand on.
    if (left == 1) talkTo(vaknost);
    EXPECT_EQ(scatteredBananas, 1);
    reach(*oldest<obj_Vaknost_Bananas>());
  }
  talkTo(vaknost);
  EXPECT_TRUE(scatteredBananas.isClosed());
  EXPECT_EQ(save->Mitem[booster], 3);
}

TEST_F(Island, FishOutOfRipplesCountForTheAnglerAndTheDiverAndOnlyOtherFindsForBrarfova)
{
  constexpr int thairmane = 12, herb = 183, worm = 256;
  // All three errands start on step 1, so tenFish is one more than the fish caught: two fish make
  // 3.
  openEyes = 1, tenFish = 1, ringsOnTheWater = 1;
  go(room_Village_Origins);
  catchFish(), catchFish();
  EXPECT_EQ(tenFish, 3);
  EXPECT_EQ(ringsOnTheWater, 2);
  EXPECT_EQ(openEyes, 1);

  // The opposite of a fish: it moves openEyes on and leaves tenFish alone.
  collect(herb, 1, 400, 400);
  player.wait(3);
  EXPECT_EQ(tenFish, 3);
  EXPECT_EQ(openEyes, 2);

  // Leads to no other room, yet the anglers' count falls back to step 1.
  RoomTransition(Curtain::Action, none); // as before a fight
  playOut();
  EXPECT_EQ(tenFish, 1);
  // Ten fish bring tenFish to 11, and the eleventh adds nothing. PeixesPescados is not set back
  // and counts it too: 2 + 11 = 13.
  for (int fish = 0; fish < 11; fish++) catchFish();
  EXPECT_EQ(tenFish, 11);
  EXPECT_EQ(save->PeixesPescados, 13);
  talkTo(thairmane);
  EXPECT_TRUE(tenFish.isClosed());
  EXPECT_EQ(save->Mitem[worm], 5);
}

TEST_F(Island, AKeeperIsHiredOnceTellsTheTimeHandsOverWhatItFoundAndGoesAgain)
{
  woodcutter.close();
  save->Money = 2500;
  go(room_LogIn_Village);
  // The first talk hires for 1000 and the second must cost nothing. heard holds only the second,
  // so that is where the 15 minutes are told.
  talkTo(1, Keeper);
  talkTo(1, Keeper);
  EXPECT_EQ(save->Money, 1500);
  EXPECT_NE(heard.find("15 minutes"), heard.npos) << heard;
  EXPECT_FALSE(find(1, Keeper)->hasNews);

  // Nearly run out, so that the wait below ends the expedition instead of 15 minutes of play.
  save->Wood.Timer = 1;
  player.wait(3);
  EXPECT_TRUE(find(1, Keeper)->hasNews);
  talkTo(1, Keeper);
  player.wait(2);
  EXPECT_TRUE(exists<obj_Expedition_HUD>());
  EXPECT_EQ(progressOf(ExpeditionKind::Logging), Progress::Idle);
  player.press(Key::Enter), player.wait(20); // all is unpacked
  // Released in between, so that the second press is a new stroke and not the first one held on.
  player.release(Key::Enter), player.press(Key::Enter);
  player.waitUntil([] { return exists<obj_Text>() && oldest<obj_Text>()->waitsForAnswer(); }, 300);
  // Takes the first answer, which sends the keeper out again.
  player.tap(Key('1'));
  EXPECT_EQ(progressOf(ExpeditionKind::Logging), Progress::Running);
}

TEST_F(Island, AWildCreatureBeforeACharacterDoesNotShareItsTap)
{
  constexpr int paesfux = 7;
  go(room_Jagged_Rocks);
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Vekk_HUNT>() && oldest<obj_Vekk_HUNT>()->isThere(); }));
  Actor& digger = *find(paesfux);
  oldest<obj_hunt_Camera>()->lookAt(digger.x, digger.y);
  player.wait(6);
  obj_Vekk_HUNT& wild = *oldest<obj_Vekk_HUNT>();
  // Both now stand on the same spot, so a single tap meets the two of them. A talk without a
  // transition shows that only the character took it.
  wild.x = digger.x, wild.y = digger.y;
  wild.select(); // the next tap on it would start a fight
  player.tap(digger);
  player.wait(2);
  EXPECT_TRUE(exists<obj_Text>());
  EXPECT_FALSE(exists<obj_Transition>());
}

TEST_F(Island, WhoeverIsTappedOnTheTipOfAWingTalks)
{
  constexpr int mioxfire = 82;
  underYourFeet.close();
  go(room_Server_City);
  Actor& winged = *find(mioxfire, Resident);
  // Stops the animation, so that the frame changes only where the test moves it on.
  winged.frameSpeed = 0;
  oldest<obj_hunt_Camera>()->lookAt(winged.x, winged.y);
  player.wait(6);
  // Holds winged by reference and so looks at the current frame on each call. Both loops below
  // rely on that.
  auto isTipAt = [&](int column, int row) { return winged.sprite->picture(winged.frame).isDrawnAt(column, row); };
  // Just inside the left edge, where little is drawn; the loop then goes down to the first drawn
  // pixel of this column.
  const int column = winged.sprite->picture(winged.frame).left + 1;
  int row = 0;
  while (!isTipAt(column, row)) row++;
  const Scene::View& view = stage->scene().view;
  // From a pixel of the picture to a point on the screen. The half aims at the pixel's middle, and
  // xscale mirrors the distance from the origin: column 10 with an origin at 30 and a scale of -1
  // lies 19.5 to the right of winged.x.
  double x = winged.x + (column + 0.5 - winged.sprite->origin.x) * winged.xscale - view.x,
         y = winged.y + row + 0.5 - winged.sprite->origin.y - view.y;
  // The press lands on a drawn pixel, but by the release the frame has none there. The talk must
  // open all the same.
  player.press(x, y);
  while (isTipAt(column, row)) winged.frame++; // the wing beats on under the finger
  player.release(x, y);
  player.wait(2);
  EXPECT_TRUE(exists<obj_Text>());
}

TEST_F(Island, TheThirtiethSeabassSavesItsKindAndNoMoreAreTaken)
{
  constexpr int kraentek = 14, seabass = 222;
  saveTheSeabass.close();
  save->VekkSeabass_Spawn = 14;
  go(room_Server_City);
  collect(seabass, 3, 0, 0);
  // Three seabass are brought, but the count rises by 1 and one fish is left over: two fish make
  // one step. So 14 stands for 28 fish and 15 for thirty, after which the last one is not taken.
  for (int visit = 0; visit < 3; visit++) talkTo(kraentek, Resident);
  EXPECT_EQ(save->VekkSeabass_Spawn, 15);
  EXPECT_EQ(save->Mitem[seabass], 1);
}

}
