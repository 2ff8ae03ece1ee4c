// Those who hold the stations. Until somebody beats the guardian of a way, the trolley waits; after that the guardian
// sees travellers off, and remembers who won.
#include "story/lives/guardians.h"
#include "art/creatures.h"
#include "world/clearing.h"
#include "world/place.h"
#include "world/station.h"

#include <algorithm>
#include <cassert>

using namespace story;

namespace {

struct Lines {
  int map;
  const char* greeting; // before the question
  const char *accepts, *second; // the fight; a second line only where it is needed
  const char *beaten, *wins, *farewell;
  const char* warning = nullptr; // after the greeting, for those whom a low level would mislead
};
// clang-format off
constexpr Lines lines[] = {
    {0, "Halt! This trolley goes to Dina Plains, and I hold its station.",
     "Remember, Champions are stronger than Rookies.",
     "Face me all the same, and the station is yours!",
     "Ha! So courage does count for more than size. The plains are open to you.",
     "Eat well, train, evolve, and come again. I like you.", "Mind the wind wheels. They never mind you.",
     "Don't trust my level: I am a Champion. Only those who have evolved twice stand a chance."},
    {1, "Shhh... The jungle is listening. It lets nobody in who tramples it.",
     "Then show me how light your feet are.", nullptr,
     "You danced like a leaf in the rain. The jungle will know your name.",
     "Too loud, too heavy. Listen to the trees and try again.", "Follow the river if you get lost. It always knows.",
     "I am a Champion, and far stronger than my level. Grow on the plains before you try me."},
    {7, "Up there the paths are as narrow as my patience.", "Good! Keep your eyes on the sky.", nullptr,
     "Well flown, for somebody without wings! Up to the rocks with you.",
     "You looked at your feet. Never look at your feet.", "Walk in the middle of the bridges, little one."},
    {6, "The oasis is clear because nobody muddies it. Do you wipe your feet?",
     "Then let me wash them for you!", nullptr,
     "What a splash! Go and drink as much as you like.", "All wet, and still thirsty. Come back dry.",
     "The tree on the island gives the best shade."},
    {10, "Down in the mines it is dark. I like it dark. Do you?",
     "Then close your eyes, it makes no difference.", nullptr,
     "You found me without a light. The mines will not scare you.", "The dark has many corners, and I know them all.",
     "Keep to the lamps, and leave the purple stones alone."},
    {9, "I race the trolley every morning. I win every morning.", "Ready? Set? I have started already!", nullptr,
     "Out of breath... me! The savanna is wide enough for both of us.",
     "Too slow! The grass is still asleep behind you.",
     "At noon even I lie down by the water."},
    {14, "The desert burns everything that is not made for it. As I do.",
     "Warm enough? We are only beginning!", nullptr,
     "You do not melt. The desert will respect that.", "Hot, is it not? Cool down and come again.",
     "There is water where the palms are. Only there."},
    {11, "These stones were a city once. I keep them from being taken away.", "Strength alone will not impress me.",
     "Show me that you fight with a clean heart.", "Clean and clear. Walk among the columns, and touch them softly.",
     "Your heart was in a hurry. Let it rest.", "If the old stones whisper, answer politely."},
    {2, "Everything in my forest has its place. Where is yours?", "We will find out, step by step.", nullptr,
     "So your place is in front of me. Very well, go in.", "Out of place. Try another order.",
     "Every tree stands where it was planned. Do not count them, it takes years."},
    {12, "Pfff. The road below the plains? It smells of me down there.", "Hold your nose!", nullptr,
     "Ugh, washed away! Take the road, and take a deep breath before.", "Slipped, did you? Everybody does.",
     "The green water is not lemonade. I have asked."},
    {13, "The Mecha Plant never stops, and neither do I.", "Full power, then!", nullptr,
     "Power down... You may pass the gate. Mind the belts.", "You are overheated. Let your fans run.",
     "Red is hot, blue is cold. It is quite simple in there."},
    {8, "One wrong step, and the swamp keeps your shoes. Two, and it keeps you.", "Come closer... closer...", nullptr,
     "You kept your feet on the planks. Nobody ever does!", "Slippery, is it not? Try again when you are dry.",
     "Stay on the planks. What bubbles is not always me."},
    {5, "You hear the waves? They say: not today.", "But I say: let us see!", nullptr,
     "Now they say: welcome. The coast is yours.", "Low tide for you. It turns twice a day.",
     "At the end of the pier one can see the islands."},
    {3, "It is cold where this trolley goes. Are you sure that you can bear it?", "I will warm you up, then.", nullptr,
     "Your eyes are burning like a stove. Go and enjoy the snow.", "Frozen already? Take a scarf next time.",
     "If you build a snowman, give it a friend."},
    {4, "The valley belongs to the wind, and the wind is a friend of mine.", "Hold on to your hat!", nullptr,
     "The wind has turned. It blows your way now.", "Blown away! It was nothing personal.",
     "Listen to the wheels: when they sing, rain is near."},
    {15, "Beyond lies the mountain that never sleeps. It is my bed.", "Then do not wake me for nothing!", nullptr,
     "Hot blood! You will feel at home up there.", "A spark, no more. Feed your fire.",
     "The grey ground is cool. The red one is not ground."},
    {16, "Can you hold your breath? The ocean does not ask twice.", "Take a deep one, now!", nullptr,
     "You swim like somebody who wants to see the bottom. See it.",
     "Bubbles, nothing but bubbles. Breathe, then return.",
     "Greet the old columns from me. They were dry once."},
    {22, "Every tree over there has a colour, and I know every one by name.",
     "What colour are you? Let me see!", nullptr,
     "A new one! I have no name for it yet. Go and find it among the trees.",
     "Pale, quite pale. Come back with more colour.",
     "Pick no flowers. They pick you, if they like you."},
};
// clang-format on

const Lines& linesAbout(const MapRow& guarded)
{
  auto found = std::ranges::find(lines, guarded.index, &Lines::map);
  assert(found != std::end(lines) && "the guardian of a new place wants a row of words");
  return *found;
}

// Whoever has no guardian to beat is seen off by the one who was beaten for this place.
const MapRow& guardedBy(const MapRow& destination)
{
  return destination.guardian.level ? destination : *findMap(stage->room());
}

const Opponent& opponentFor(const MapRow& map)
{
  static const std::vector<Opponent> all = [] {
    std::vector<Opponent> found;
    for (const MapRow& row : maps())
      found.push_back(
          {.species = row.guardian.species, .level = row.guardian.level, .boost = 1.2, .opensMap = row.index});
    return found;
  }();
  return all[size_t(&map - maps().data())];
}

Life guard(Actor& body)
{
  const MapRow& destination = mapWithIndex(body.ID.whole());
  const MapRow& guarded = guardedBy(destination);
  Npc me(body, guarded.guardian.portrait);
  const Lines& said = linesAbout(guarded);
  auto isHeld = [&destination] { return destination.guardian.level && !isOpen(destination); };
  while (true) {
    me.balloon(isHeld());
    co_await me.tapped();
    if (isHeld()) {
      const Opponent& foe = opponentFor(destination);
      if (!co_await me.say<2>(said.greeting, said.warning, Duel{foe, "Maybe later"})) continue;
      if (said.second) co_await me.say<2>(said.accepts, said.second);
      else co_await me.say<1>(said.accepts);
      bool isWon = co_await me.battle(foe);
      me.balloon(false);
      co_await me.say<1>(isWon ? said.beaten : said.wins);
      if (!isWon) continue;
    }
    const char* farewell = destination.guardian.level ? said.farewell : "Back to the village? Greet everybody from me!";
    if (co_await me.say<1>(farewell, Choice{"All aboard!", "I stay here"})) travelTo(destination.room);
  }
}

void takePosts()
{
  constexpr double belowBoard = 60; // above the foot of a station
  for (obj_Station& station : all<obj_Station>()) {
    if (!station.destination) continue;
    const int inwards = station.x < stage->scene().width / 2 ? 1 : -1; // they look over their land
    auto& guardian = create<obj_Track_Guardian>(station.x + 46 * inwards, station.y + 14);
    guardian.xscale = inwards;
    guardian.role = Role::StationGuard;
    guardian.ID = station.destination->index;
    guardian.sprite = creaturePicture(guardedBy(*station.destination).guardian.species, "idle");
    double height = guardian.sprite->origin.y - guardian.sprite->picture(0).top;
    guardian.y = std::max(guardian.y, station.y - belowBoard + height); // a tall one would hide where it goes
    guardian.frameSpeed = 0.2;
    guardian.live(guard);
    station.keeper = Ref<Actor>(guardian);
    create<obj_Clearing>(guardian.x, guardian.y).owner = AnyRef(&guardian);
  }
}

const Guest guardians(takePosts);

}
