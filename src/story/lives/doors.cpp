// Those who show the Keplar the doors of the dungeons.
#include "art/props/sprites.h"
#include "data/rooms/world.h"
#include "frame/popups.h"
#include "platform/platform.h"
#include "state/medals.h"
#include "story/patterns.h"
#include "world/dungeon/door.h"

using namespace story;

namespace {

// ---- Mioxfire has never seen a hole without wanting to be in it ------------------------------------------------------

constexpr Who mioxfire{125};
constexpr Pose thrilled{"d676_win", 0.15}, listening{"d676_idle", 0.4};

// True once the Keplar has been found fit, and has been told what is down there.
Act<bool> recruit(Npc& me)
{
  const bool hasMedal = wishes::mioxfires.isGranted();
  if (!isCityFree()) {
    co_await me.say<1>("Shh! I'm listening to the ground. Come back when you've saved a city or something.");
    co_return false;
  }
  if (!hasMedal) {
    co_await me.say<2>(
        "There's something under us, and I need a partner who won't faint at it.",
        "Win the medal of Dungeon Dweller. It turns up on the challenge board, among the cards marked II.");
    co_return false;
  }
  if (!co_await me.say<2>("Is that the Dungeon Dweller medal? Oh, it has a dent! A real one!",
                          "Quick, before I burst: do you like adventures?",
                          Choice{"Yes, I like adventures!", "No, I don't like adventures..."}))
    co_return false;
  if (save->active().HeldItem == 0) {
    co_await me.say<3>("Wonderful! Kit inspection! Let's see what {pet} is carrying.",
                       "...Nothing. It is carrying nothing. Even I had a spoon, my first time.",
                       "Go home, tap \"Equip\", and give it something to hold. Anything! Then come straight back.");
    co_return false;
  }
  if (co_await me.say<3>(thrilled, "Wonderful! And {pet} has brought equipment! You're professionals!", listening,
                         "Then stamp your foot. Hear that? Hollow.", "We are standing on a D-Dungeon.",
                         Choice{"What is a D-Dungeon?", "I already know what a D-Dungeon is!"}))
    co_await me.say<9>("What is a... Oh, you lucky thing. You get to hear it for the first time.",
                       "It's where the island keeps the data that it hasn't sorted yet.",
                       "Floor upon floor of little rooms, and they shuffle whenever nobody is looking.",
                       "You can never learn the way. I have a lovely collection of useless maps.",
                       "One room has a chest in it. The next has three sets of teeth. The next has ore, or the way up.",
                       "Yes, up. You go in at the bottom and climb. Don't ask; it's underground and it's upstairs.",
                       "On the top floor there's somebody enormous, sitting on a prize.",
                       "They've been here all along, all over the island. Only the doors have healed over.",
                       "But I've found where this one is ticklish. Stand back!");
  else
    co_await me.say<5>("You do? Oh. I had a whole speech, with gestures.",
                       "Then you know about the rooms that shuffle, and the somebody enormous on the top floor.",
                       "What you don't know is why nobody has been in one for a hundred years.",
                       "The doors have healed over.", "But I've found where this one is ticklish. Stand back!");
  co_return true;
}

Life explorerOfHoles(Actor& body)
{
  Npc me(body, mioxfire);
  while (co_await me.tapped()) {
    if (underYourFeet == 1) break;
    if (!co_await recruit(me)) continue;
    co_await me.play("d676_atk01", 0.4);
    revealDoors();
    underYourFeet = 1;
    co_await me.steps(45);
    break;
  }
  co_await me.say<5>(thrilled, "THERE! First Domain! Isn't it horrible? Isn't it beautiful?", listening,
                     "And did you feel that? They're all connected. Doors have just popped open on half the island.",
                     "This one has four floors; it's a good one to start on. Take medicine.",
                     "I must go and tell somebody. Server City! It's full of somebodies!", thrilled,
                     "Ask me there if you forget anything. Or if you don't! I'll tell you anyway!");
  join(me, underYourFeet, {.step = 1, .closes = true});
}

const Talker mioxfireInCity{
    .who = mioxfire,
    .smallTalk = {
        {thrilled, "Dungeons! I thought that you'd never ask! You didn't? Too late!", listening,
         "They're mazes, full of strong creatures and traps. Find the way up on every floor.",
         "At the top there's somebody special, or something special, or the one sitting on the other.",
         "You don't wander in there. Tap the arrows; they show which ways there are.",
         "Some creatures live only at the top. With the right Keplar skill, a hard win may leave you their data.",
         "Nobody gets better by resting in a dungeon. And if you leave, it's back to the first floor.",
         "So pack medicine. Then pack more, in the place where you were going to put something sensible.",
         "Look for caves and doors with pink sparkles. That's the way in.", thrilled,
         "Then you just tap it! And it EATS you! Oh, I wish that I were going."}}};

// ---- Brypop gives the tour, and has never been inside ----------------------------------------------------------------

constexpr int mansionIsOpen = 5;

Life tourGuide(Actor& body)
{
  Npc me(body, 151);
  co_await me.tapped();
  co_await me.say<6>(
      "Gather round, tour! Is this all of you? It usually is, by the end.",
      "On your right, graves. On your left, graves. And behind me, where you see nothing at all: the mansion!",
      "Jungle Grave. Forty-five floors, all haunted, some of them twice.",
      "Each is a little worse than the one below, so that you can find out exactly how brave you are.",
      "At the top lives the Owner. I'm told that he is dreadfully strong. I'm told by the screaming.",
      "I'll just make the door appear, and you go in, if you dare. The tour ends here. I always end here.");
  save->ExtraVAR[Spare::SeasonQuest] = mansionIsOpen;
  revealDoors();
  me.leave();
}

// Keakrop sells decorations in September and October. A sign keeps the place for the rest of the year.
constexpr int halloweenShop = 48;

bool isHalloweenNear()
{
  using namespace std::chrono;
  month now = year_month_day(floor<days>(platform->now())).month();
  return now == September || now == October;
}

Life signOfShop(Actor& body)
{
  body.sprite = art::propPicture('S');
  body.frameSpeed = 0;
  body.verb = "Read";
  Npc me(body, 0);
  while (co_await me.tapped()) {
    co_await me.until([] { return true; }); // the pop-up holds the room by itself
    tell("Keakrop's Decorations", "Open in September and October. The graves are here all year.");
  }
}

const Cast cast({
    {halloweenShop, Vendor, {room_Profane_Yard, 740, 600, facingLeft}, vendor, isHalloweenNear},
    {halloweenShop, Resident, {room_Profane_Yard, 740, 600}, signOfShop, [] { return !isHalloweenNear(); }},
    {86,
     Giver,
     {room_Profane_Yard, 590, 330},
     tourGuide,
     [] { return underYourFeet.isClosed() && save->ExtraVAR[Spare::SeasonQuest] < mansionIsOpen; }},
    {67, Giver, {room_Village_Origins, 936, 1080}, explorerOfHoles, during(underYourFeet, 0, 1)},
    {82, Resident, town::Spot::Mioxfire, mioxfireInCity, after(underYourFeet)},
});

}
