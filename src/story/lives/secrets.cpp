// Two who know something that the Keplar doesn't: Leavburk sells it, Mougrul gives it away.
#include "data/rooms/world.h"
#include "story/patterns.h"

using namespace story;
using town::Spot;

namespace {

// ---- Leavburk whispers, and is always hungry ------------------------------------------------------------------------

constexpr Who leavburk{69};
constexpr Goods goldenAcorns{3, 81}, goldenCarps{5, 283};

const Request firstPrice{
    .reminder = {"Psst. Don't look at me. Have you got the three Golden Acorns?"},
    .offer = {goldenAcorns, "Not yet...", "Yes, give"},
    .declined = {"Not yet, says the Keplar. Loudly. In the open.",
                 "Then I'll give you a small secret for nothing, as a taste.",
                 "Acorns grow on trees. And then, this is the clever part, they fall OFF.",
                 "Search the ground in Dina Plains, or in Boot Jungle. We never spoke."},
    .tooFew = {"I may whisper, but I can count.", "Three Golden Acorns first. Dina Plains, Boot Jungle. Eyes down."}};

Act<> sellSecret(Npc& me)
{
  bool isPaid = co_await receive(me, firstPrice);
  if (!isPaid) co_return;
  acornSecret.close();
  co_await me.say<18>(
      Pose{"d571_eat", 0.3}, "Mmf. Golden. You can taste the shine.", Pose{"d571_idle", 0.4},
      "Right. A deal is a deal. Come closer. Closer. That's my foot.",
      "You think that the strong ones of this island stand about in fields, waiting to be tapped.",
      "Those are the ones who couldn't get in.", "There is a club.",
      "No sign, no door. Just a board full of cards, and every card is a dare.",
      "They call them challenges. You pay your fee, and they send in their fighters, one after another.",
      "No rest in between. No bandages. What you have left after the first is what you bring to the second.",
      "And some cards are choosy. Only dragons. Only babies. Only creatures of one element.",
      "So it pays to keep more than one partner in shape. They learn faster with somebody strong to look up to.",
      "Win, and you get a prize that no shop has. And a medal.",
      "People notice medals. One day somebody will want to see Dark Challenge and Pitch Black Mastery, I to IV of "
      "each. Take them as they come.",
      "The board is drawn anew every quarter of an hour. If you don't like the cards, go and have lunch.",
      "Members only, of course. It takes a word from somebody on the inside.", Pose{"d571_win", 0.15},
      "Who do you think pins up the cards?", Pose{"d571_idle", 0.4}, "There. You're in.",
      "At home, go out to fight as you always do. Beside map hunting you'll find the challenges open.",
      "And if anybody asks, I am a shrub.");
}

const Talker secretSeller{
    .who = leavburk,
    .talks = {hint(acornSecret, 0, 1, nullptr,
                   {"Psst.", "No, don't turn round. Act as if you were talking to somebody else.",
                    "Good. You're a natural. The name is Leavburk, but not if anybody asks.",
                    "I know a secret. Not one of your little ones, like who waters the milk.",
                    "A great big one, with fighting in it.",
                    "It would change your life. It would certainly change your afternoons.",
                    "I'd love to tell you. It's pressing on my ribs.",
                    "But a secret that's given away is only news, and I have my pride.",
                    "Bits? Bits clink. Anybody can hear that you've been paid.",
                    "Golden Acorns, now. Those are quiet, and one can eat the evidence.",
                    "Three Golden Acorns. They lie about in Dina Plains and Boot Jungle, if you have the eyes.",
                    "Now walk away. Whistle something."}),
              {.when = [] { return !acornSecret.isClosed(); }, .lines = {}, .isNews = true, .goesOn = sellSecret}},
    .smallTalk = {
        {"Psst. How goes it at the you-know-what? With the cards and the you-know-whom?"},
        {"Whoever has the eight medals of Dark Challenge and Pitch Black Mastery, I to IV, finds no door shut. The "
         "Mastery wants a Pitch Black creature."},
        {"Lost a challenge lately? Your secret is safe with me. Unless somebody has acorns."}}};

bool hasBetterSecret()
{
  return acornSecret.isClosed() && vainChef.isClosed() && bossesReturn.isClosed() && !betterSecret.isClosed();
}

const Request secondPrice{
    .reminder = {"Psst. Five Golden Carp, cooked by Quykrire in Server City. Is that them I smell?"},
    .offer = {goldenCarps, "Not yet...", "Yes, give"},
    .declined = {"Only one chef can cook it: Quykrire, in Server City. The rest just warm a fish.",
                 "Bring me five. I'll be here, not dribbling."},
    .tooFew = {"That is not five. I dream in fives; I would know.",
               "Five Golden Carp, from Quykrire's kitchen in Server City."}};

Life secondDeal(Actor& body)
{
  Npc me(body, leavburk);
  me.balloon(true);
  do {
    co_await me.tapped();
    if (betterSecret == 0) {
      betterSecret = 1;
      co_await me.say<4>(
          "Psst. Me again. I have gone off acorns.",
          "Once, through a window, I saw a dish called Golden Carp. I think of it at night.",
          "Only one chef can cook it: that Quykrire, in Server City. And I can't be seen in a restaurant.",
          "Bring me five Golden Carp, and I'll tell you a secret that makes the last one look like a weather report.");
    } else if (betterSecret == 1) {
      if (co_await receive(me, secondPrice)) betterSecret = 2;
    }
  } while (betterSecret < 2);
  co_await me.say<16>(Pose{"d571_eat", 0.3}, "Oh.", "Oh, it is better than through the window.",
                      "Give me a moment. I want to remember who I was before.", Pose{"d571_idle", 0.4},
                      "Right. You know the club. You know the board. You think you've seen the top of it.",
                      "Have you never wondered why the board has such a long bottom edge?",
                      "There is a club inside the club.", "Five stars. They don't even tell the four-star people.",
                      "The fighters there have been fed on something. I don't know what; I have tried to get some.",
                      "They have so much health that some of them have never seen the end of their own bar.",
                      "I've watched champions go in there and come out as advice.",
                      "But the purses! One could build half a town from those purses.",
                      "I said that you were ready. They laughed. I said it again with my mouth full.",
                      Pose{"d571_win", 0.15}, "You're in.", Pose{"d571_idle", 0.4},
                      "Look at the very bottom of the challenge list. I'm pinning up new cards this minute.",
                      "That was my last secret, you know. I feel quite light.",
                      "I'll go and overhear some more. You never saw me leave.");
  betterSecret.close();
  save->DesafioTimer = 0; // the board is drawn anew
  me.leave();
}

// ---- Mougrul cannot bear to see anything go unspent -----------------------------------------------------------------

constexpr Who mougrul{104};

Life pointCounter(Actor& body)
{
  Npc me(body, mougrul);
  while (co_await me.tapped()) {
    if (save->PlayerLv >= 2) break;
    co_await me.say<1>("A Keplar of level 1? Nothing to spend yet. Win a few fights, and see me at level 2.");
  }
  bool knows = co_await me.say<2>("Stand still. I can hear something rattling in you, and it isn't Bits.",
                                  "Skill points! Loose! Do you even know what they are for?", Choice{"Yes", "No"});
  pointsToSpend = 1;
  if (knows)
    co_await me.say<2>("You KNOW, and you walk about with them like that? Like a jar of buttons?",
                       "Three new ones with every level, and every one of them longing to be a skill.");
  else
    co_await me.say<3>(
        "Oh, you poor full piggy bank. Your creature isn't the only one that grows. You do, too.",
        "Every level of yours brings three points, and points buy skills: better finds, quicker rest, all sorts.",
        "Open your device at home, choose Keplar, then Skills. And SPEND.");
  co_await me.say<2>("No, I can see that you need watching. Where do you keep coming back to? Log-In Village?",
                     Pose{"d233_win", 0.15}, "Then I shall live there, and listen for rattling.");
  join(me, pointsToSpend, {.town = Town::Village, .step = 2, .closes = true});
}

const Talker mougrulInVillage{
    .who = mougrul,
    .smallTalk = {{"Three points for every level that you gain, {name}. I hope that none of them is lying about.",
                   "The skills are in your device: Keplar, then Skills.",
                   "Pick what suits the way you play. A point saved is a point sulking."}}};

const Cast cast({
    {24, Resident, Spot::Leavburk, secretSeller, [] { return save->NPC_count >= 4 && !hasBetterSecret(); }},
    {24.5, Resident, Spot::Leavburk, secondDeal, hasBetterSecret},
    {59,
     Giver,
     {room_Palette_Amazon, 460, 440},
     pointCounter,
     [] { return wayHome.isClosed() && !pointsToSpend.isClosed(); }},
    {66, Resident, Spot::Mougrul, mougrulInVillage, [] { return pointsToSpend.isClosed(); }},
});

}
