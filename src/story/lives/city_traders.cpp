// Those who come to Server City to sell things, and the one at the bottom of the sea who gives them away.
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "frame/clock.h"
#include "story/patterns.h"

using namespace story;
using town::Building;
using town::Spot;

namespace {

// ---- Jybun needs his own medicine -----------------------------------------------------------------------------------

constexpr Who jybun{23};
constexpr Goods stalks{5, 21};
constexpr int beyestItem = 12;
const Opponent jybun5{.species = 33, .level = 5, .boost = 2};

const Request snack{.reminder = {Pose{"d33_idle"},
                                 "Grrr... I'm so hungry that I could bite a rock. I HAVE bitten a rock.",
                                 "Five Vekkstalk! They grow in Dina Plains and Boot Jungle! Or I bite YOU!"},
                    .offer = {stalks, "Leave it for now..."},
                    .tooFew = {"That's not FIVE! I can't even count when I'm this hungry, and I can tell!"}};

Life hungryOne(Actor& body)
{
  Npc me(body, jybun.speaker);
  while (true) {
    me.look(hungryAndAngry == 0 ? "d33_lose" : jybun.picture, jybun.speed);
    co_await me.tapped();
    if (hungryAndAngry == 0) {
      if (!co_await receive(me, snack)) continue;
      hungryAndAngry = 2;
      co_await me.say<3>("(crunch) (crunch) (crunch) (crunch) (crunch)",
                         "Ahh. That's better. Now I have the strength...",
                         "To be REALLY ANGRY! GRRR! Defend yourself!");
    } else if (!co_await me.say<1>(Pose{"d33_win", 0.15}, "Still full! Still furious! Want another go?",
                                   Duel{jybun5, "No, thanks..."}))
      continue;
    Outcome outcome = co_await me.battle(jybun5);
    if (outcome.isWon) break;
    if (outcome.isLost)
      co_await me.say<1>(Pose{"d33_win", 0.15}, "Ha! I rolled on you! That's what five stalks can do!");
  }
  co_await me.say<2>(Pose{"d33_idle", 0.4},
                     "Oof. Too full to dodge. But do you know, I feel almost... what's the word? Not grrr.",
                     "Sorry that I bit the hand that fed me. I'll go to Server City, and be near a kitchen.");
  join(me, hungryAndAngry, {.step = 4});
}

const Shopkeeper jybunInCity{
    .who = jybun,
    .quest = hungryAndAngry,
    .store = beyestItem,
    .welcome = {"I didn't know what to DO here! Everybody has a TRADE! Grrr! Then I tripped over a crate of something.",
                "So now I sell that. I'm staying. Don't make me say that I like it."}};

// ---- Plyvop thinks big ----------------------------------------------------------------------------------------------

constexpr Who plyvop{7};
constexpr Goods beams{25, 181};
constexpr int scarletEmporium = 5, priceOfBeams = 5500;

const Request timber{.reminder = {"{name}! My esteemed supplier! Does the timber approach?",
                                  "The terms stand: 25 VekkHardwood, from any woodcutter, for 5,500 Bits."},
                     .offer = {beams, "No", "Yes, sell 25 VekkHardwood ({181}/25) for 5500 Bits"},
                     .declined = {"Then search on! Great works were ever delayed by planks."},
                     .tooFew = {"Alas, I perceive a shortfall. One cannot roof an empire with that.",
                                "25 VekkHardwood, and the 5,500 Bits are yours."}};

Life emporiumFounder(Actor& body)
{
  Npc me(body, plyvop);
  me.news(needsGoods(emporium, 2));
  while (!emporium.isClosed()) {
    co_await me.tapped();
    if (emporium == 1) {
      emporium = 2;
      co_await me.say<8>(
          "Hail, {name}! You find me in the grand entrance hall. Mind the puddle.",
          "Here shall rise The Scarlet Carapace Emporium! There, the staircase. There, the other staircase.",
          "I have the plot, the vision and the bell.",
          "There remains the trifling matter of something to screw the bell to.",
          "I do not beg, of course. I purchase! 25 VekkHardwood, for 5,500 Bits.",
          "It is below the market, I confess. I must keep something back for the chandeliers.",
          "The woodcutter of Log-In Village sends out for such timber. If it has none, appoint one!",
          "Will you be the plank on which history stands?");
    } else if (emporium > 2) {
      co_await me.say<5>(
          "{name}! Did you hear it? You came near, and I rang the bell myself, for joy.",
          "The Emporium stands still at last! It has an ADDRESS!", "Only the one floor, in the end. But what a floor!",
          "And a stock of hunting gear such as no rug could ever have carried.", "Enter, browse, be dwarfed!");
      emporium.close();
    } else if (co_await receive(me, timber)) {
      emporium = 3;
      me.earn(priceOfBeams);
      co_await me.say<4>("Magnificent! Every beam a monument!",
                         "And there are your 5,500 Bits. Observe that I hardly wept.", "Now let the ages look on.",
                         "Somebody hold the bell!");
      co_await build(me, Building::HuntShop);
    }
  }
  becomeVendor(me, scarletEmporium);
}

// ---- Greatul counts repetitions by day, and rounds by night ---------------------------------------------------------

constexpr Who greatul{85}, drunkGreatul{85, "d614_drunk", 0.15};
constexpr CoolDown drunkSpell{2, 9000};
constexpr int zeroToHero = 34;

const Joiner soberOnTheBeach{
    .who = greatul,
    .quest = soberByDay,
    .lines =
        {"...ninety-eight, ninety-nine, and ONE hundred! Morning! Have we met? If it was after dark, I apologise.",
         "Greatul. I'm not from this world, you know. I fell into it off a bar stool.",
         "Back there I did nothing, and I did it lying down.",
         "Then I woke up here, and a thing with nine legs was putting salt on me.",
         "So I ran. And ONE more day I ran. And one day I noticed that I had calves.",
         "Now I lift rocks from sunrise on. Only in the evenings the old me comes to visit, and he brings a bottle.",
         "It's too quiet here at night, that's the trouble. Nothing to do but remember songs.",
         "A shop, now. A shop would keep my hands full. Things for training, for other zeroes like me.",
         "Server City has room? And neighbours who'd complain about singing?", "Perfect. And ONE more resident! Hup!"},
    .talked = 2,
    .joins = {.step = 3}};

const Talker drunkOnTheBeach{.who = drunkGreatul,
                             .smallTalk = {{"Shhh. Hic. The sea's going up and down. I'm keeping it company.",
                                            "You're my best friend. Both of you.",
                                            "Come back by daylight, once the big city wants folk again. There's a very "
                                            "sensible fellow here then. Can't stand him."}}};

const Shopkeeper greatulInCity{
    .who = greatul,
    .quest = soberByDay,
    .store = zeroToHero,
    .welcome = {"And ONE shop, open! Feel that counter. I bench it every morning.",
                "If they could see me back home! They'd have to look up. I was mostly under the table.",
                "I had one talent there: I could tell what time it was by which bottle I'd got to.",
                "Then this wild world got hold of me, and it didn't care how I felt.",
                "Adapt or be lunch. It's a fine motto. It gets you out of bed.",
                "So I trained. Badly, then less badly. That's the whole secret; I sell the accessories.",
                "From zero to hero, {name}! I'm at about four.",
                "And I never touch a drop now. Hardly. Not while it's looking."}};

const Talker singing{.who = drunkGreatul,
                     .smallTalk = {{"Ohhh, I lifted a barrel, I lifted it high, and ONE more, and TWO more, and "
                                    "now it is dry! Hic. Shop's shut."}}};

// Now and then he has a bad day. It lasts until the next visit, and five minutes at least.
bool isAtHisShop()
{
  if (!soberByDay.isClosed()) return soberByDay >= 3;
  if (drunkSpell.isOver() && randomWhole(1, 6) == 1) drunkSpell.begin();
  return drunkSpell.isOver();
}

// ---- Wainful hates to part with anything; Hasquell cannot see what the fuss is about --------------------------------

constexpr Who wainful{{83, "Wainful (Violet)"}};
constexpr Speaker hasquell{79};
constexpr Goods pearl{1, 436}, clones{20, 9};
constexpr CoolDown pearlGrows{1, 72000};
constexpr int exoticEmporium = 33, deepOcean = 21;

const Request thePearl{
    .reminder = {"The pearl! One Giant Black Pearl, from the far east of Net Ocean. Is it here? Is it near?"},
    .offer = {pearl, "Not yet..."},
    .declined = {"No. Well. I have kept a place for it, between the moon rock and the other moon rock.",
                 "Net Ocean, far to the east. Look for something that is asleep."},
    .tooFew = {"That is your hand. It is a nice hand, but I have several.",
               "Net Ocean, far to the east. Look for something that is asleep."}};

Life collector(Actor& body)
{
  Npc me(body, wainful);
  while (co_await me.tapped()) {
    if (blackPearl == 2) break;
    if (blackPearl > 0) {
      if (co_await receive(me, thePearl)) break;
      continue;
    }
    blackPearl = 1;
    co_await me.say<11>("Careful! That is my sand. I have counted it as far as your left foot.",
                        "I am Wainful, the violet one. I collect.",
                        "What? Oh, no particular thing. It would be unkind to the other things.",
                        "I have a feather from a fish. I have the echo of a very famous cough.",
                        "I have buried it all here in the desert, where it's dry and nobody asks to borrow.",
                        "But there is a gap in the collection. I lie awake and feel its edges.", "A Giant Black Pearl.",
                        "They say that one lies in Net Ocean, far to the east, with somebody asleep on it.",
                        "I can't go. Who would mind the sand?",
                        "Bring me that one pearl, and I'll give you... I'll give you... something.",
                        "There, I've said it. I feel faint.");
  }
  blackPearl = 2;
  co_await me.say<8>("Oh. It's so black. It's like looking into a cupboard.",
                     "That's it, then. The collection is complete.", "...", "How horrible. What do I do tomorrow?",
                     "Unless I made some gaps. If people took things away, and left money, I could go looking again!",
                     "A shop! Of exotic goods! In Server City! With this pearl in the window, NOT for sale.",
                     "And I promised you something. Twenty VekkClone S. I only have them double.",
                     "Take them quickly, and don't let me see which pocket.");
  join(me, blackPearl, {.step = 3, .gift = clones});
}

const Shopkeeper wainfulInCity{
    .who = wainful,
    .quest = blackPearl,
    .store = exoticEmporium,
    .welcome = {"{name}! Welcome to the Exotic Emporium, the newest shop in the city, and the fullest.",
                "I sold something yesterday. I only followed the customer for an hour.",
                "Do look round. Take as long as you like. There is really no need to buy."}};

void doze(Npc& me)
{
  me.look("d611_sleep");
  me.hold(1);
}

Life sleeper(Actor& body)
{
  Npc me(body, hasquell);
  me.shadow(0);
  doze(me);
  co_await me.tapped();
  co_await me.say<10>(
      "Mm. Five more tides.", Pose{"d611_idle", 0.3}, "Oh. A visitor. From the dry side, by the look of the legs.",
      "I am Hasquell. I came up here for a nap, some years ago.", "A pearl? Giant, and black?",
      "I don't think so. I have only this lump.", "It starts as a grain of sand, under the crown, where I can't reach.",
      "It itches, so I wrap it up. Then it is bigger, so it itches more. You know how it is.",
      "That is a PEARL? People WANT them?", "Somebody is lying awake in a desert for want of my itch.",
      "Well, lift the edge of the crown, then. Ahh. Oh, that's better.");
  blackPearl = 1.5;
  save->MapUnlocked[deepOcean] = true;
  me.gift(pearl);
  co_await me.say<4>("No, don't thank me. At home we use them to hold the door.",
                     "And home is where I am going: the Deep Net Ocean. It is on your map now.",
                     "I have enjoyed this. It is my second conversation.",
                     "Come and see me. I dare say that I shall be itching again.");
  me.leave();
}

Life sleeperAtHome(Actor& body)
{
  Npc me(body, hasquell);
  me.shadow(0);
  for (bool ChatedOnce = false;;) {
    doze(me);
    co_await me.tapped();
    if (co_await me.say<1>(Pose{"d611_idle", 0.3},
                           "Mm? The one with the legs! Hardly anybody sinks this far. What brings you?",
                           Choice{"I came to chat.", "I'm looking for Giant Black Pearls!"})) {
      if (std::exchange(ChatedOnce, true))
        co_await me.say<4>("Again? You spoil me. Then you must hear about the ship.",
                           "It came down one evening, quite slowly, with all its lamps lit.",
                           "I thought that it was the moon, come to see me at last. I tidied up.",
                           "It was a ship. But it has stayed, and that is more than the moon would have done.");
      else
        co_await me.say<7>("To chat! Let me think. I had a subject once.",
                           "Ah, yes. Us. There were thousands of Hasquells, when the sea was new.",
                           "Each one was king of as far as he could reach. It was a very peaceful system.",
                           "Then one of us woke up, and went to see what was beyond that.",
                           "He came back and said: more sea.",
                           "The others all went to check. They are slow swimmers; I expect them any century.",
                           "Meanwhile I am king of everything. It is mostly dusting.");
    } else if (pearlGrows.isOver()) {
      co_await me.say<2>("As it happens, I have been scratching all week.",
                         "Under the crown, at the back. Left a bit. There!");
      pearlGrows.begin();
      me.gift(pearl);
      co_await me.say<1>("And up there they put it on a cushion. I do love to hear about the dry side.");
    } else
      co_await me.say<3>("So soon? It is only a tickle as yet.", "One cannot hurry an irritation.",
                         "Give me two thirds of an hour from the last one, and I should be suffering nicely.");
  }
}

const Cast cast({
    {31, Giver, {room_Sewer_Road, 650, 470}, hungryOne, [] { return isCityFree() && hungryAndAngry.isAt(0, 2); }},
    {37, Resident, Spot::Jybun, jybunInCity, from(hungryAndAngry, 4)},

    {33, Resident, Spot::Plyvop, emporiumFounder, from(emporium, 1)},

    {43,
     Giver,
     {room_Wave_Coast, 470, 590},
     soberOnTheBeach,
     [] { return soberByDay.isAt(0, 2) && isCityFree() && !isNight(); }},
    {43,
     Giver,
     {room_Wave_Coast, 470, 590},
     drunkOnTheBeach,
     [] { return soberByDay.isAt(0, 2) && (!isCityFree() || isNight()); }},
    {48, Resident, Spot::Greatul, greatulInCity, isAtHisShop},
    {48, Resident, Spot::GreatulDrunk, singing, [] { return soberByDay.isClosed() && !drunkSpell.isOver(); }},

    {39, Giver, {room_Sizzling_Desert, 490, 530}, collector, [] { return isCityFree() && blackPearl.isAt(0, 2); }},
    {40, Giver, {room_Net_Ocean, 1080, 500}, sleeper, during(blackPearl, 1, 1)},
    {45, Resident, Spot::Wainful, wainfulInCity, from(blackPearl, 3)},
    {46, Resident, {room_Net_Ocean_Deep, 400, 250, facingLeft}, sleeperAtHome},
});

}
