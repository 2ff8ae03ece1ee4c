// Those who come to Server City long after the others.
#include "story/patterns.h"
#include "town/store.h"

#include <cmath>

using namespace story;

namespace {

// ---- Hopova checks everything once more ------------------------------------------------------------------------------

constexpr Speaker hopova{127};

const Joiner hopovaInHiding{
    .who = {hopova, "d675_lose"},
    .quest = builderWhoGaveUp,
    .lines = {"Don't lean on that wall. I haven't checked it. I don't check things any more.",
              "Well, I have checked it. Twice. But not professionally.",
              "Yes, Hopova. The engineer. I built half of Server City, and you have seen which half: the flat one.",
              "I stood in the square that day and watched my towers go, in the order in which I had put them up.",
              "I must have cut a corner somewhere. I have been through all the sums again, down here, in the dark.",
              "I can't find it. That is what frightens me. If I can't find it, I would do it again.",
              "Kivtheklel sent you? To say that I am soft, I suppose. He said it very clearly the first time.",
              Pose{"d675_idle"},
              "The joints? What about the joints?",
              "Say that again, slowly. With the numbers.",
              "All of them? The beams bent double, and the joints HELD?",
              "But then the load was over forty times the plan. Nobody builds for forty.",
              "Let me do that sum again. ...Yes. Forty, and a bit left over.",
              "Then it wasn't a mistake. It was just a giant.",
              "How does he even know? He would have had to dig out every one, and look.",
              "...Behind the shed.",
              "He kept them. That great lump kept them, and he couldn't walk over here and say so.",
              "No, he couldn't, could he? No more than I could walk over there.",
              "One moment. I am checking whether I am happy. Yes. Once more. Yes.",
              "There is a city to be put up, {name}, and this time I shall build for fifty.",
              "Come to the construction site in Server City. Bring a hard hat."},
    .joins = {.step = 4}};

const Shopkeeper hopovaOnSite{
    .who = {hopova},
    .quest = builderWhoGaveUp,
    .store = constructionSite,
    .welcome = {"{name}! Mind the string. It took me all morning to be sure of that string.",
                "I have seen Kivtheklel. We stood behind his shed and looked at the joints for a while.",
                "He said 'good joints'. I said 'good digging'. I have never known him so emotional.",
                "We are sharing a lunch box again.",
                "Now, to business. The shops of this city were put up in a hurry. So were those of Log-In Village.",
                "They stand. I have checked. But they could be so much more than standing.",
                "Bring me Bits and materials, and I upgrade any business in either town.",
                "A better building holds more and better goods, and sends out better expeditions.",
                "The plan shows what each step costs and what it brings. It is correct.",
                "I'll just run through it once more while you read."}};

// ---- Drouspira runs her laps ----------------------------------------------------------------------------------------

constexpr int RunnerSought = 2, RunnerCaught = 3;

Life drouspiraOnLaps(Actor& body)
{
  Npc me(body, 145, "d708_run", 0.5);
  bool isRunning = true;
  me.balloon(true);
  me.always([&body, &isRunning, middleX = body.x, middleY = body.y, turn = 0.0]() mutable {
    if (!isRunning) return;
    turn += 0.028;
    body.x = middleX + std::sin(turn) * 110, body.y = middleY + std::cos(turn) * 26;
    body.xscale = std::cos(turn) < 0 ? -1 : 1;
  });
  co_await me.tapped();
  isRunning = false;
  me.balloon(false);
  co_await me.say<7>(
      Pose{"d708_walk", 0.6}, "Caught me, well done, nobody has since spring, don't mind if I keep the knees going,",
      "Drouspira, endurance, and you're {name}, and that was eleven floors, and you're hardly purple,",
      Pose{"d708_show01", 0.12},
      "Zouvsel sent you, the big shiny one, ready for the next level, is he, he said that about a step once,",
      "but he admitted the stairs, did he, out loud, oh, that's different, that's the hardest lift there is,",
      Pose{"d708_show02", 0.12},
      "and I have been thinking that it might be nice to arrive somewhere, just to see what it's like,",
      Pose{"d708_win", 0.12}, "so yes, I'll do it, his gym, Server City, last one there carries the mats,",
      "and I'll give you a head start, there, that was it!");
  extremeTraining = RunnerCaught;
  co_await me.leave();
}

// ---- Hyshire is never quite where it meant to be --------------------------------------------------------------------

constexpr int Proposed = 1, Duelled = 2, Returned = 4;
constexpr int dataLevel = 5, guardianBanner = 564;
const Opponent hyshire50{.species = 766, .level = 50, .boost = 10, .health = 1500, .differs = [](Creature& it) {
                           it.HeldItem = guardianBanner;
                         }};

Act<> testWill(Npc& me)
{
  const Duel duel{hyshire50, "No, thanks..."};
  while (co_await me.tapped()) {
    bool accepts = false;
    if (anotherWorld == 0) {
      anotherWorld = Proposed;
      accepts = co_await me.say<3>(
          "Excuse me, which world is this? The one with the trolleys? Bother. I was aiming next door.",
          "I am Hyshire. I have a difficulty, and it's probably too far away for you.",
          "It takes a strong will even to hear about it. May I test yours? It's only a battle.", duel);
    } else accepts = co_await me.say<1>("You again, or somebody very like you. Shall we test that will?", duel);
    if (!accepts) continue;
    anotherWorld = Duelled;
    co_await me.say<1>("Good. Do say if I start fighting in the wrong direction.");
    Outcome outcome = co_await me.battle(hyshire50);
    if (outcome) break;
    if (outcome.isLost)
      co_await me.say<1>("Not enough will. I last a long time, you see. Bring medicine, and outlast me.");
  }
  co_await me.say<12>(
      "Oh! That went right through me, and out into two other worlds. Yes, you'll do.",
      "I am looking for somebody. A Puljell. No, not yours; I knocked there, and it was very embarrassing.",
      "This one is black. Black all over, like a Puljell cut out of the night.",
      "We were travelling together. I said, 'It's left here.'", "It was not left there.",
      "That was nine worlds ago. I get its signal in my antlers, and the signal says: not this one.",
      "It comes from a world right beside yours. So close that people there sometimes sneeze when you do.",
      "There is somebody there with a will just like yours. I think that it may simply be you.",
      "So I only need you to want to find it. Hard. It will come to the same thing, over there.",
      "There! I felt that. How kind.",
      "I'll go and see. There will be a reward, and we must meet for it. Meet me at the...",
      "Oh, there's my gap. Never mind. Come back to Server City another time; I generally land here by mistake!");
  anotherWorld = Returned;
}

Life hyshire(Actor& body)
{
  Npc me(body, 153);
  if (anotherWorld != Returned) co_await testWill(me);
  else {
    while (co_await me.tapped()) {
      co_await me.say<3>("{name}! You came! This is the right you, isn't it? Good.",
                         "I never said where to meet. So I went next door to tell you, and you were most surprised.",
                         "But you had found my Puljell, under a hedge. It is doing the directions now. Your reward!");
      if (me.hasRoomForData()) break;
      co_await me.say<1>("Oh. You have no room for another partner. I'll keep it until your storage has a free place.");
    }
    co_await me.say<1>("A copy of my own data, with thanks. Now I can be in the wrong place twice.");
    co_await me.giveData(hyshire50.species, dataLevel);
    anotherWorld.close();
  }
  co_await me.leave();
}

const Cast cast({
    {87, Resident, InDungeon{15, 11}, drouspiraOnLaps, during(extremeTraining, RunnerSought, RunnerSought)},
    {88, Giver, town::Spot::Hyshire, hyshire, [] { return cityCounts(20) && !anotherWorld.isClosed(); }},
    {69, Giver, InDungeon{10}, hopovaInHiding, during(builderWhoGaveUp, 2, 2)},
    {83, Resident, town::Spot::Hopova, hopovaOnSite, from(builderWhoGaveUp, 4)},
});

}
