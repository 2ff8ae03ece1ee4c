// Those who come to Server City to make things.
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sounds/battle_tracks.h"
#include "frame/bought_text.h"
#include "story/patterns.h"

using namespace story;
using town::Spot;

namespace {

// ---- Jurquyx is a conjuror who has no time for an audience ----------------------------------------------------------

constexpr Who jurquyx{25};
constexpr int orbShop = 14, lastStop = 5;

Life busyConjuror(Actor& body)
{
  Npc me(body, jurquyx);
  constexpr const char* excuses[] = {
      "Not now! I have very nearly got the wind into this jar. Next: the waves of Wave Coast. Poof!",
      "You again? Can't stop, the water is getting away. On to Snow Land, for the kind that holds still. Poof!",
      "No autographs! My sickles are frozen to the ice. A little lightning from Mecha Plant will help. Poof!",
      "Do NOT shake hands, I am fully charged. Only fire is missing. Magma Mountain! Poof!",
      "Yes, my sleeve is alight, it is part of the act. Meet me in Link Ruins, for the interval. Poof!"};
  co_await me.tapped();
  if (tooBusy < lastStop) {
    const char* excuse = excuses[int(tooBusy)];
    co_await me.say<1>(excuse);
    tooBusy = tooBusy + 1;
    me.leave();
    co_return;
  }
  tooBusy = lastStop + 1;
  co_await me.say<6>("Six places you have followed me. That is no longer an interruption; that is a public.",
                     Pose{"d52_win", 0.15}, "Behold, then: the Great Jurquyx!", Pose{"d52_idle", 0.4},
                     "Any fool can pull a rabbit from a hat. I have been learning to put a thunderstorm INTO one.",
                     "The hat was a failure. But a glass orb holds any element, and lets it out through a fist!",
                     "The research is finished. What it needs now is a stage, and somebody at the door taking money.",
                     "Server City, {name}! Front row! And this time I mean it: poof!");
  join(me, tooBusy, {.step = 7});
}

const Shopkeeper jurquyxInCity{
    .who = jurquyx,
    .quest = tooBusy,
    .store = orbShop,
    .welcome = {"Roll up, roll up! Oh, it's my public. Do come closer.",
                "Here I make orbs that put the power of an element into any creature's melee attacks.",
                "I require two things from the audience. First: one Empty Orb. Examine it; no false bottom.",
                "Second: Scrap Data of the element that you fancy. It lies about all over Vekkenmar.",
                "Bring me both, and before your very eyes: infusion!"}};

// ---- Lunketh measures twice; Nearzish has never paid for anything ---------------------------------------------------

constexpr Who lunketh{54}, nearzish{75};
constexpr int carpentry = 23, debt = 5000;
const Opponent nearzish65{.species = 221, .level = 65, .boost = 5, .music = BGM_Battle01};

const Lines whoOwes{"His name is Nearzish. Small, yellow, large opinion. He loafs about in Server City.",
                    "Get my 5,000 Bits from him, and bring them here. Count them twice."};

Life creditor(Actor& body)
{
  Npc me(body, lunketh);
  while (co_await me.tapped()) {
    if (oldDebt == 0 && !cityCounts(3)) {
      co_await me.say<2>(
          "Forty-one and a quarter. Forty-one and a quarter. One moment; I always measure twice.",
          "I have business in Server City, but not until it is a city again. Three residents, at the least.");
    } else if (oldDebt == 0) {
      oldDebt = 1;
      co_await me.say<5>("You have been to Server City. I can tell; that is its plaster on your shoulder.",
                         "I am a carpenter. I should be there, with so much to mend. But a workshop costs 5,000 Bits.",
                         "I had 5,000 Bits. That is to say, I made a bed worth 5,000 Bits, with lions on it.",
                         "The customer said that he would sleep on it and let me know. That was two years ago.",
                         "I would go myself, but when I am cross my hands open and shut, and things fall in half.",
                         whoOwes);
    } else if (oldDebt < 5) {
      co_await me.say(whoOwes);
    } else if (oldDebt == 6) {
      break;
    } else if (!co_await me.say<1>("You have the look of somebody who has been paid. Have you?",
                                   Choice{"Yes! Give 5000 Bits", "No...", debt})) {
      co_await me.say<2>("Hm. I measured that answer, and it came out a little crooked.",
                         "5,000 Bits. I have waited two years; I can do another afternoon.");
    } else if (save->Money >= debt) {
      save->Money -= debt;
      showAmountOutdoors(debt);
      break;
    } else
      co_await me.say<2>("That is short. I don't need to count it twice, though I shall.",
                         "You have spent my bed, haven't you? Earn it back: 5,000 Bits.");
  }
  oldDebt = 6;
  co_await me.say<4>("Five thousand. And again: five thousand.", Pose{"d604_win", 0.15},
                     "It comes out the same! You would be surprised how rarely that happens.", Pose{"d604_idle", 0.4},
                     "You are straight as a plumb line, {name}.",
                     "Now I can have my workshop in Server City. Payment in advance.");
  join(me, oldDebt, {.step = 7});
}

Life debtor(Actor& body)
{
  Npc me(body, nearzish);
  const Lines first{"If it's about the soup, I was only holding it for a friend.",
                    "No? The umbrella, then? The other umbrella?",
                    "Oh, the BED. Lovely bed. Lions on it.",
                    "Five thousand Bits, yes. I've been meaning to mean to pay that.",
                    "The thing is, I've got it right here. And I've grown fond of it.",
                    "And old Lunketh has managed so well without. It would only unsettle him.",
                    Pose{"d221_angry", 0.3},
                    "Still here? You think that because I'm small, I'll be easy to shake?",
                    "I have been chased by every shopkeeper on this island. It's wonderful training.",
                    "Come and get it, then!"},
      again{"Collecting again? My purse is right behind these claws."},
      afterLoss{"Back for more? I should charge you for the lessons.", "Not that I believe in paying for things."};
  while (co_await me.tapped()) {
    const Lines& opening = oldDebt == 1 ? first : oldDebt == 2 ? again : afterLoss;
    if (oldDebt == 1) oldDebt = 2;
    bool accepts = co_await me.say(opening, Duel{nearzish65, "No, thanks..."});
    me.look(nearzish.picture, nearzish.speed);
    if (!accepts) continue;
    oldDebt = 3;
    co_await me.say<1>("Winner keeps my money!");
    Outcome outcome = co_await me.battle(nearzish65);
    if (outcome.isWon) break;
    if (outcome.isLost)
      co_await me.say<1>("Ha! Tell Lunketh that I pay nobody. And get some training; put it on my bill.");
  }
  co_await me.say<2>(Pose{"d221_angry", 0.3}, "Ow! All right! All right! I was going to pay today anyway!",
                     "Goodbye, my darlings. Daddy loved you.");
  oldDebt = 5;
  me.earn(debt);
  co_await me.say<1>(Pose{"d221_idle", 0.4},
                     "There: 5,000 Bits. Take them to Lunketh in Modular Forest, and tell him that we're even.");
  me.leave();
}

const Shopkeeper lunkethInCity{
    .who = lunketh,
    .quest = oldDebt,
    .store = carpentry,
    .welcome = {"Welcome to my workshop. It is exactly square. I am told that it needn't have been.",
                "My trade is making good material out of poor. Many pebbles, one stone. Many twigs, one plank.",
                "It takes a little VekkGlue and a great deal of not hurrying.",
                "When a builder asks you for better than you have, come to me."}};

// ---- Vorhire has stood too near too many bangs, and answers what he thinks he heard ---------------------------------

constexpr Who vorhire{55};
constexpr int regularTorch = 346, explosivesCorner = 24;

Life blaster(Actor& body)
{
  Npc me(body, vorhire);
  while (co_await me.tapped()) {
    if (gotALight == 0) {
      gotALight = 1;
      co_await me.say<5>("Half past two, I think. Oh, 'hello'? Hello. Got a light?",
                         "I've laid a lovely charge in this rock, and now it's too dark to find the end of the fuse.",
                         "I'm not allowed to hold a torch myself. There was a hearing. I didn't catch much of it.",
                         "So have your creature hold a Regular Torch, and bring it here. Held, mind, not in the bag.",
                         "Porch? No, torch. Traendant makes them, in Log-In Village. Quiet chap. But then, who isn't?");
    } else if (save->active().HeldItem == regularTorch) break;
    else
      co_await me.say<2>("No, thanks, I've eaten. It's still dark, you know.",
                         "Your creature must hold a Regular Torch. From Traendant, in Log-In Village.");
  }
  co_await me.say<7>("Ah, light! That's better. Now, where's that fuse?", "A bit to the left, {pet}.", "A bit lower.",
                     "Kissing? Who's kissing? Oh, HISSING.", "Then you've found it. Well done!",
                     "Bun? Not while I'm working. Run? Whatever for?", "We have ages. It's a three-second fuse.");
  flash(snd_exp03);
  shake(9, 30);
  co_await me.steps(35);
  co_await me.say<4>(Pose{"d605_win", 0.15}, "Beautiful. I very nearly heard that one.", Pose{"d605_idle", 0.4},
                     "And that was the last rock worth doing. A pity? Oh, a city. Half knocked down?",
                     "And nobody has done the other half?",
                     "Server City, here I come. Don't tell them. Let it be a surprise.");
  join(me, gotALight, {.step = 2});
}

const Shopkeeper vorhireInCity{
    .who = vorhire,
    .quest = gotALight,
    .store = explosivesCorner,
    .welcome = {"{name}! Guess what I found in a cellar. Combs? Close. Bombs! Crates of them!",
                "I had them all wired together by teatime.",
                "Then Miss Ostavel came out and moved her mouth for a long time.",
                "She wrote it down in the end. It said 'Not so near my books'.",
                "So I'm selling them instead. You can set them off for me, out on the maps.",
                "Think of me when you do, and tell me what it sounded like."}};

// ---- Bredrurk is all for the weight, his brother Hokryx all for the edge --------------------------------------------

constexpr Speaker gladBredrurk{80}, hokryx{81}, sadBredrurk{82};
constexpr int weaponHall = 30, armourHall = 31;

const Joiner bredrurkSearching{
    .who = {sadBredrurk, "d565_sad", 0.2},
    .quest = lostArmour,
    .lines = {"Have you seen an armour? About my size. Heavy. Heavier than that.",
              "Six winters I worked on it. I put it down by the anvil, and in the morning it was gone.",
              "It cannot have blown away.",
              "My brother Hokryx went off the same night. He does not even know. He will be so upset for me.",
              "I have looked under everything here. Next, Server City; lost things end up in cities.",
              "If you meet Hokryx, break it to him gently. He likes the deep corners of Chrome Mines."},
    .joins = {.step = 1}};

const Joiner hokryxHiding{
    .who = {hokryx},
    .quest = brothersSecret,
    .lines = {"Whoever you are, I haven't got it.", "You hadn't asked. Blast.",
              "Bredrurk sent you. To break it to me GENTLY? Oh, that is just like him!", Pose{"d564_sad", 0.2},
              "Yes. I took the armour. It's behind that rock. It took me four days to drag it here.",
              "I make blades, you see. The best there are. There was nothing that they couldn't cut.",
              "And then he finished that thing. And I thought: just one little try, while he's asleep.",
              "I broke nineteen swords on it. It hasn't a scratch.",
              "I couldn't bear him to know. He wouldn't even have gloated. He'd have said 'good swords, though'.",
              Pose{"d564_idle", 0.4}, "He's been looking for it all this time? Under things?",
              "And worrying about how I would take it?", "Ouch. That went in deeper than any of mine.",
              "All right. A clean cut heals best. I'll tell him.",
              "Server City, you said? Then I had better start dragging.",
              "Come by, would you? In case I need somebody to stand behind."},
    .joins = {.step = 1}};

// Either brother speaks for both.
Life smith(Actor& body)
{
  const bool isArmourer = body.ID == Id(42);
  Npc me(body, sadBredrurk, !isArmourer ? "d564_idle" : brothersSecret == 0 ? "d565_sad" : "d565_idle");
  me.balloon(true);
  while (!lostArmour.isClosed()) {
    co_await me.tapped();
    if (brothersSecret == 0) {
      co_await me.say<3>(
          "No armour here either. Please keep your eyes open.",
          "I have searched Village of Origins, Dina Plains, Boot Jungle, Wave Coast, Clear Oasis and Snow Land.",
          "I cannot think where else. And still no word from Hokryx, down in Chrome Mines.");
      continue;
    }
    me.together(me.other(isArmourer ? 43 : 42, Resident));
    co_await me.say<12>(gladBredrurk("{name}. It is back. So is my brother."),
                        gladBredrurk("Thank you for both. The brother especially."),
                        hokryx("I told him everything. The nineteen swords, the rock, all of it."),
                        hokryx("I said sorry. It came out rather sharp, but he knew what it was."),
                        gladBredrurk("They were good swords, though."),
                        hokryx("You SEE? You see what I have to live with?"),
                        hokryx("Anyway, we've decided to open a shop. Together, where I can keep an eye on myself."),
                        gladBredrurk("I make armour, and all that keeps a blow out."),
                        hokryx("And I make weapons, and all that gets one in."),
                        gladBredrurk("Every evening we try the one on the other."),
                        hokryx("So whatever you buy has been through a family quarrel. There's no harder test."),
                        gladBredrurk("For you, only our best. Bring materials."));
    for (Quest quest : {lostArmour, brothersSecret}) quest = 2, quest.close();
    becomeVendor(me.other(isArmourer ? 43 : 42, Resident), isArmourer ? weaponHall : armourHall);
  }
  becomeVendor(me, isArmourer ? armourHall : weaponHall);
}

// ---- Jiovwish was built for war, and would rather build -------------------------------------------------------------

constexpr Who jiovwish{26};
constexpr CoolDown sulking{0, 9000};
constexpr int chimeraCorner = 32;
constexpr Pose sad{"d447_sad", 0.15}, level{"d447_idle", 0.4};

Life warMachine(Actor& body)
{
  Npc me(body, jiovwish);
  co_await me.tapped();
  if (neverAsked == 0) {
    if (co_await me.say<6>(
            Pose{"d447_angry", 0.15}, "Another one. Come on, then. Have a good look at the armour.",
            "They bolted me together in this plant, out of three other things, to flatten whatever stood in front.",
            "And ever since, whoever sees me wants to find out if I can.",
            "No good morning. No 'what are you making there'.", "Just: ooh, level 90, think of the experience.",
            "So get on with it. That is what you came for, isn't it?",
            Choice{"Face Jiovwish (Lv. 90)!", "I don't wanna fight you."})) {
      co_await me.say<4>("Of course it is.", level, "I had a small bet with myself that you might be different.",
                         "I am not going to fight you. I am going to go and stand somewhere else.", sad,
                         "Leave me alone for five minutes. It is all that I have ever asked for.");
      sulking.begin();
      me.leave();
      co_return;
    }
    neverAsked = 1;
  }
  co_await me.say<15>(level, "You don't... Say that again? I have no part that understands it.",
                      "Then what DO you want? To know what I want?", sad, "Nobody has ever asked.",
                      "Give me a moment. It is at the very back, behind the ammunition.", level,
                      "At night I take the scrap from the belts, and I join bits together.",
                      "A claw to a spring, {name}. A wing to a kettle. Things that were never meant to meet.",
                      "And sometimes they turn out to be good at something that nobody planned.",
                      "I should like to do that all day. With a counter. And a sign that says OPEN.",
                      "There. That is the dream.", sad, "It is stupid. Who would walk into a shop with me in it?",
                      "I was made to be run away from.", level, "You didn't run, though.",
                      "And Server City has been flattened already, so nobody could say that it was me.",
                      Pose{"d447_win", 0.15}, "I'll do it! I'll be good at something that nobody planned!", level,
                      "Come and see the sign, {name}.");
  join(me, neverAsked, {.step = 2});
}

const Shopkeeper jiovwishInCity{
    .who = jiovwish,
    .quest = neverAsked,
    .store = chimeraCorner,
    .welcome = {
        "Look. It says OPEN.", "On the back it says CLOSED, but I haven't had the heart to try that side.",
        "I never thought that I would do such a thing, {name}.",
        "For so long it went round and round. They were afraid, so they hit me. I hit back, so they were afraid.",
        "I thought that the wheel was what I was.", "Yesterday a child came in and asked what I was making.",
        "I said, I don't know yet. And she said, can I hold the other end?",
        "I have been hit by cannon, and it was nothing like that.", Pose{"d447_win", 0.15},
        "So! This is my purpose now. I made it myself, out of leftovers.", level,
        "Bring me odd parts, and I'll join them into something that has never been.",
        "Quick, before I get another idea!"}};

// ---- Wybina sees dirt everywhere ------------------------------------------------------------------------------------

constexpr Who wybina{101};
constexpr Goods toothbrush{1, 211};
constexpr int stoneCleaning = 37;

Life stoneCleaner(Actor& body)
{
  Npc me(body, wybina);
  while (co_await me.tapped()) {
    if (cleanStones == 1) break;
    if (!cityCounts(8)) {
      co_await me.say<1>(
          "Too busy. An entire mine, and ALL of it is dirt. Ask me again when Server City has eight residents.");
      continue;
    }
    co_await me.say<3>(
        "Stop! You are shedding. Stand on that newspaper.",
        "There is a jewel in this stone, under a million years of filth, and my wire brush only scratches it.",
        "I need to see something small, soft and bristly. One Toothbrush, say. Paizeth sells them, wherever she is.");
    if (Wanted(toothbrush).areOwned()) break;
  }
  cleanStones = 1;
  co_await me.say<12>("Wait. What is that in your bag? Take it out. Slowly. By the clean end.",
                      "A handle... and a tiny, tiny broom.", "What is it FOR?",
                      "Teeth? You people clean the INSIDE as well?", Pose{"d620_win", 0.15}, "Oh, what a civilisation!",
                      Pose{"d620_idle", 0.4}, "May I? Just one stroke, on this corner...",
                      "It's blue. It was blue all along. It has been blue in the dark since before there were eyes.",
                      "No, keep it. It has been in a bag. I am ordering four hundred.",
                      "Do you know how many grimy stones there are, with somebody beautiful shut up inside?",
                      "People kick them. People throw them at ducks.",
                      "A business in Server City! With a basin! I'll get every one of them out.",
                      "I hear that the place is very dusty. I can hardly wait.");
  join(me, cleanStones, {.step = 2});
}

const Shopkeeper wybinaInCity{
    .who = wybina,
    .quest = cleanStones,
    .store = stoneCleaning,
    .welcome = {"Mat. Feet. Thank you.",
                "The business is open, and it is the only clean thing in this city, so don't lean on it.",
                "Now and then you will come by a grimy stone. It looks like nothing. It is screaming.",
                "Bring it here with a fresh Toothbrush, and I scrub until the jewel can breathe.",
                "You have a smudge. No, don't, you'll only move it."}};

// ---- Baekbax buzzes -------------------------------------------------------------------------------------------------

constexpr Who baekbax{103};
constexpr Goods conductorLemons{20, 249};
constexpr int leaderCrafting = 38;

const Errand baekbaxInTheValley{
    .who = baekbax,
    .quest = twentyLemons,
    .notYet = {[] { return cityCounts(10); },
               {"Bzz. Ztill calculating. Come back when Zerver City haz ten rezidentz; I need a zample of that zize."}},
    .asks = {"Bzz! A Keplar! Tell me: have you ever wondered why zome creaturez are Leaderz, and the rezt juzt ztand "
             "there?",
             "It iz a zubztance! I am zure of it! Bozzinezz can be diztilled!",
             "I have built the ztill. But it wantz a great deal of current, of a zour kind.",
             "Twenty Conductor Lemonz. They lie about in Boot Jungle, Palette Amazon and Mecha Plant.",
             "Do not lick them. I uzed to be able to zay the letter after R."},
    .request = {.reminder = {"{name}! Twenty Conductor Lemonz, from Boot Jungle or Palette Amazon. Have you got them?"},
                .offer = {conductorLemons, "Not yet..."},
                .declined = {"Zcience can wait. It doezn't like it, but it can.",
                             "Twenty Conductor Lemonz. Boot Jungle, Palette Amazon, Mecha Plant."},
                .tooFew = {"That would barely light my noze.",
                           "Twenty Conductor Lemonz. Boot Jungle, Palette Amazon, Mecha Plant."}},
    .thanks = {"Twenty! Zo yellow! Zo dangerouz!", "Ztand back, {name}. I am wiring them in zeriez.", "BZZZZZZT.",
               Pose{"d433_win", 0.15}, "It workz! One drop! Pure bozzinezz!", Pose{"d433_idle", 0.4},
               "It haz already told the other dropz where to ztand.",
               "With thiz I can turn the gift of any Leader into a zkill for your whole team.",
               "But not in a field. I need wallz, and a zink.", "To Zerver City! Buzz by!"},
    .joins = {.step = 3}};

const Shopkeeper baekbaxInCity{
    .who = baekbax,
    .quest = twentyLemons,
    .store = leaderCrafting,
    .welcome = {"{name}! Welcome to the ztation. Zit down, thiz iz the lecture.",
                "Out on the mapz, now and then, you will meet a Leader. Bigger. Crozzer. Often a hat.",
                "Every kind of Leader haz one gift that it givez to thoze who follow it.",
                "Firzt you muzt own that Leader. Netz are no uze; it would juzt take charge of the net.",
                "Beat it in battle, and with luck it leavez itz data.",
                "Zecond, you need Leader Ezzence. Beaten Leaderz leave that, too.",
                "Bring me both, and I diztil a Leader Zkill.",
                "Quezztionz zo far? No? You look az if you had been lizztening to a fridge.",
                "A Leader Zkill doez not belong to one creature. It workz for whoever iz fighting for you.",
                "You may have three at work at a time. More, and they hold meetingz.",
                "To chooze them, open your device at home.",
                "There iz a card for Leader zkillz there. It waz locked. I have juzt unlocked it.",
                "Change them az often az you like. They don't zulk.", "End of lecture! Tap me for the practical."}};

template <int step> bool hasFledTo() { return isCityFree() && tooBusy.isAt(step, step == lastStop ? step + 1 : step); }

const Cast cast({
    {20, Giver, {room_SB_Valey, 820, 240}, busyConjuror, hasFledTo<0>},
    {20, Giver, {room_Wave_Coast, 420, 370}, busyConjuror, hasFledTo<1>},
    {20, Giver, {room_Snow_Land, 980, 420}, busyConjuror, hasFledTo<2>},
    {20, Giver, {room_Mecha_Plant, 440, 300}, busyConjuror, hasFledTo<3>},
    {20, Giver, {room_Magma_Mountain, 800, 300}, busyConjuror, hasFledTo<4>},
    {20, Giver, {room_Link_Ruins, 280, 810}, busyConjuror, hasFledTo<lastStop>},
    {27, Resident, Spot::Jurquyx, jurquyxInCity, from(tooBusy, 7)},

    {27, Giver, {room_Modular_Forest, 620, 680}, creditor, during(oldDebt, 0, 6)},
    {28, Giver, Spot::Nearzish, debtor, during(oldDebt, 1, 3)},
    {34, Resident, Spot::Lunketh, lunkethInCity, from(oldDebt, 7)},

    {32,
     Giver,
     {room_Chrome_Mines, 590, 440},
     blaster,
     [] { return isCityFree() && shyBuilder.isClosed() && gotALight.isAt(0, 1); }},
    {38, Resident, Spot::Vorhire, vorhireInCity, from(gotALight, 2)},

    {36, Giver, {room_Village_Origins, 370, 300}, bredrurkSearching, [] { return isCityFree() && lostArmour.isAt(0); }},
    {37,
     Giver,
     {room_Chrome_Mines, 200, 690},
     hokryxHiding,
     [] { return lostArmour.hasReached(1) && brothersSecret.isAt(0); }},
    {42, Resident, Spot::Bredrurk, smith, from(lostArmour, 1)},
    {43, Resident, Spot::Hokryx, smith, from(brothersSecret, 1)},

    {38,
     Giver,
     {room_Mecha_Plant, 640, 580},
     warMachine,
     [] { return cityCounts(8) && neverAsked.isAt(0, 1) && sulking.isOver(); },
     awaited},
    {44, Resident, Spot::Jiovwish, jiovwishInCity, from(neverAsked, 2)},

    {56, Giver, {room_Chrome_Mines, 740, 430}, stoneCleaner, during(cleanStones, 0, 1)},
    {62, Resident, Spot::Wybina, wybinaInCity, from(cleanStones, 2)},

    {57, Giver, {room_SB_Valey, 770, 560}, baekbaxInTheValley, during(twentyLemons, 0, 2)},
    {63, Resident, Spot::Baekbax, baekbaxInCity, from(twentyLemons, 3)},
});

}
