// Those who move to Server City once they have been beaten.
#include "data/rooms/world.h"
#include "data/sounds/battle_tracks.h"
#include "state/medals.h"
#include "story/patterns.h"
#include "world/place.h"

#include <algorithm>

using namespace story;
using town::Spot;

namespace {

// ---- Deathane does sums that don't add up ---------------------------------------------------------------------------

constexpr Who deathane{24};
constexpr int fusionDojo = 13;
const Opponent deathane55{.species = 350, .level = 55, .boost = 5};

const Duellist deathaneInTheRuins{
    .who = deathane,
    .quest = fifthOfStrength,
    .notYet = {isCityFree,
               {"The pupil comes before the school. Return when Server City has fallen and wishes to stand."}},
    .challenge =
        {"Stop. Tell me: what is one and one?", "Two. So says the merchant. So says the child.",
         "I was once two. We disagreed about everything, and neither could lift a gate.",
         "Now I am one, and I have lifted this ruin twice today, to sweep.",
         "That is my teaching: two creatures may become a single greater one.",
         "It is not for everybody. Who would join two lives must know what is left of one when nearly all is gone.",
         "So here is my trial.", "Your creature will face me with one fifth of its health.",
         "I shall have all five fifths of mine. This, too, is mathematics.",
         "The four fifths are not returned afterwards. Bring medicine, and guard as if you meant it.",
         "Is the fifth greater than the whole? Show me."},
    .again = {"You return. The question has not moved.", "One fifth of your creature's health, against all of mine.",
              "Who has little must not be hit. That is the whole of the method."},
    .duel = {deathane55, "Please give me a minute."},
    .declined = {"A minute, a year. Come when you are less, and therefore ready."},
    .accepted = {"Then I take four, and leave you one. Begin."},
    .lastMoment = [] { save->active().hp = save->active().maxhp * 0.2; },
    .keplarLost = {"I miscounted. Today a fifth was only a fifth. Come back when it has grown."},
    .keplarWon =
        {"I have seen it with my own eyes, of which I once had four. The fifth was greater.",
         "Take my teaching, then. Zyndel Evolution is open to you: the fusion of two into one.",
         "Not any two. Each fusion asks for its own pair, as a lock asks for its key.",
         "The fusion menu, beside that of evolution, tells which. Read it as you would a poem.",
         "Each also asks for a Fusion Chip. Those I shall have in Server City. Wisdom is free; chips are not."},
    .joins = {.step = 4}};

const Shopkeeper deathaneInCity{
    .who = deathane,
    .quest = fifthOfStrength,
    .store = fusionDojo,
    .welcome = {"Enter the dojo. Here I teach Zyndel Evolution, and every other way of being fewer.",
                "Each fusion has its own Chip. The wrong Chip joins nothing, but it makes a fine coaster.",
                "I have them all. Give me many Bits, and receive one. You see? Even the shop is a lesson."}};

// ---- Faixtun has one volume -----------------------------------------------------------------------------------------

constexpr Who faixtun{30};
constexpr int cloneKiosk = 19;
constexpr Pose roaring{"d88_angry", 0.15}, cheering{"d88_win", 0.15}, standing{"d88_idle", 0.4};
const Opponent faixtun75{.species = 88, .level = 75, .boost = 7};

const Duellist faixtunInThePlant{
    .who = faixtun,
    .quest = onlyTheStrong,
    .notYet = {[] { return isCityFree() && save->EnemiesDefeated >= 700; },
               {"I DO NOT TALK TO THE WEAK! SAVE A CITY AND WIN 700 FIGHTS! THAT WAS NOT TALKING, THAT WAS A NOTICE!"}},
    .challenge = {"YOU! YOU HAVE WON 700 FIGHTS! I CAN SMELL EVERY ONE!",
                  "I AM FAIXTUN! MY CLAN HAS ONE RULE: ONLY THE STRONG!", "WE HAD A SECOND RULE, BUT IT WAS WEAK!",
                  "I HAVE BEATEN EVERYBODY IN THIS PLANT! THEN I MADE COPIES OF MYSELF, AND BEAT THOSE!",
                  "THEY WERE EXCELLENT! IT WAS A PRIVILEGE!",
                  "BUT I ALWAYS KNOW WHAT THEY WILL DO! IT IS WHAT I WOULD DO!", "SURPRISE ME, KEPLAR!"},
    .again = {"YOU ARE BACK! THE STRONG COME BACK! SO DO THE STUPID!", "LET US FIND OUT WHICH!"},
    .afterLoss = {"I FLATTENED YOU! I REMEMBER IT FONDLY!", "HAVE YOU TRAINED? HAVE YOU EATEN?",
                  "THEN LET US GO AGAIN!"},
    .duel = {faixtun75, "No, thanks..."},
    .accepted = {"YES! HOLD NOTHING BACK!", "I CERTAINLY SHALL NOT! I DO NOT KNOW WHERE BACK IS!"},
    .keplarLost = {"NOT ENOUGH! IT WAS NEARLY SOMETHING, AND THEN IT WAS LYING DOWN!",
                   "TRAIN HARDER! START WITH HEALTH!"},
    .keplarWon = {roaring,
                  "WHAT?",
                  "WHAT IS THIS FLAT THING AGAINST MY BACK?",
                  "THE FLOOR? I HAVE NEVER MET IT!",
                  "I LOST! I, FAIXTUN!",
                  cheering,
                  "HA! HA HA! THAT WAS WONDERFUL!",
                  "I DID NOT KNOW WHAT YOU WOULD DO! NOT ONCE!",
                  "I WANT THAT EVERY DAY!",
                  standing,
                  "BUT THERE IS ONLY ONE OF YOU, AND THE REST ARE PORRIDGE!",
                  "IF ONLY THE WEAK COULD BE MADE STRONG! BUT THEY HAVE NO COPIES TO TRAIN WITH!",
                  "ONLY I KNOW HOW TO MAKE THOSE! IT IS A TRAGEDY!",
                  "...",
                  "WHY ARE YOU LOOKING AT ME LIKE THAT?",
                  "...",
                  "SHARE THE SECRET? HAND OUT CLONES, TO ANYBODY? IN SOME SORT OF KIOSK?",
                  "AND THEN THEY WOULD GET STRONG, AND THEN I COULD FIGHT THEM?",
                  cheering,
                  "I HAVE HAD A BRILLIANT IDEA!",
                  standing,
                  "THANK YOU FOR STANDING NEAR IT!",
                  "SERVER CITY SHALL HAVE A CLONE STORE!",
                  "I GO! TELL THE FLOOR THAT IT WAS AN HONOUR!"},
    .joins = {.step = 4}};

const Shopkeeper faixtunInCity{
    .who = faixtun,
    .quest = onlyTheStrong,
    .store = cloneKiosk,
    .welcome = {"THE VEKKCLONE KIOSK IS OPEN! I SAID, THE VEKKCLONE KIOSK IS OPEN!",
                "NO MORE WAITING FOR A CLONE TO FALL OUT OF SOMEBODY YOU HAVE HIT!",
                "NO MORE PAYING THE SHOP AT YOUR HOME FOR ONES THAT HAVE BEEN IN A CRATE!",
                "MINE ARE FRESH! TAKE THEM TO YOUR TRAINING, AND TRAIN UNTIL THEY ASK TO STOP!",
                "WHEN A SMALL CREATURE GOES PAST ITS LIMIT, SOMETHING HAPPENS IN MY CHEST!",
                "THE DOCTOR SAYS THAT IT IS PRIDE! THERE IS NO CURE!"}};

// ---- Brivquith teaches calm, and has run out ------------------------------------------------------------------------

constexpr int meditationFee = 25000, mostPatience = 5;
constexpr Speaker brivquith{96};
constexpr Pose awake{"d600_idle", 0.4}, meditating{"d600_zen", 0.4};
const Opponent brivquith85{.species = 600, .level = 85, .boost = 6};

const Duellist brivquithInTheSwamp{
    .who = {brivquith, "d600_angry", 0.15},
    .quest = innerPeace,
    .challenge = {"I came here to be ONE with all living things, and most of them are GNATS!",
                  "Thirty years of inner peace, gone in an afternoon! I must hit something! Are you free?"},
    .again = {"Breathe in. Breathe out. Breathe in a GNAT!", "It's no use. Only a fight ever brings me round. Please!"},
    .duel = {brivquith85, "No, thanks..."},
    .accepted = {"Bless you! I am going to knock you into next week!"},
    .keplarLost = {"I won, and I am STILL angry! Now I am angry with myself as well!",
                   "I need to be properly beaten. Come back stronger. You'll find me by the scratching."},
    .keplarWon = {meditating, "Ahh. There it is. The still pond. The falling leaf. The slight concussion.",
                  "Thank you, child. I am myself again.", awake,
                  "This swamp has a bad energy, and most of it has wings. One can sit just as well in Server City."},
    .joins = {.step = 4}};

Act<> meditate(Npc& me)
{
  bool wants = co_await me.say<1>(awake, "Shall I sit a while with {pet}, and make it a little more patient?",
                                  Choice{"Meditate with Brivquith (25000 bits)", "Maybe later...", meditationFee});
  if (!wants) co_return;
  if (save->active().isEgg()) { // patience is drawn when it hatches, whatever was paid before
    co_await me.say<1>("Look at it, {name}. It waits, and wants nothing. Bring it to me when it has begun to fidget.");
  } else if (save->active().MaxPacience >= mostPatience) {
    co_await me.say<2>("Oh, {name}. Sitting by {pet} is like sitting by a mountain that waits for a bus.",
                       "Its patience can grow no further. I may ask it for lessons.");
  } else if (!me.pay(meditationFee)) {
    co_await me.say<1>("You have not the 25,000 Bits. No matter. Waiting is what I am best at.");
  } else {
    save->active().MaxPacience++;
    co_await me.say<11>(meditating, "Sit, {pet}. Close your eyes. All of them.", "Breathe in.", "Breathe out.",
                        "You are a stone at the bottom of a river.", "Supper floats by. You let it pass.",
                        "I said, you let it pass.", "Breathe in.",
                        "Somebody is being slow, and it is no concern of the stone's.", "Breathe out.", awake,
                        "There. Its greatest patience has risen by one.",
                        "You will find friendship easier now. Most of friendship is waiting for the other to finish.");
  }
}

const Talker brivquithInCity{
    .who = {brivquith, "d600_zen"},
    .talks = {
        firstTalk(innerPeace,
                  {awake, "Ah, {name}. I was nowhere, and you have brought me back. Never mind.",
                   "I owe you thanks, and an explanation.",
                   "People suppose that a teacher of calm is calm by nature. Look at my teeth.",
                   "I have a temper like a dropped piano. That is why I had to learn.",
                   "Once in ten years it gets out, and then nothing puts it back but a sound thrashing.",
                   "Yours was the soundest that I can remember.",
                   "If your creature is ever short of patience, bring it to me. I know where the stuff is kept."}),
        service(meditate)}};

// ---- Hutell is dry, and counts everything ---------------------------------------------------------------------------

constexpr Who hutell{100};
constexpr int hardestMedal = 106;
using wishes::hutells;
const Opponent hutell100{.species = 179, .level = 100, .boost = 6, .music = BGM_Chall03, .differs = [](Creature& c) {
                           c.AtkFX = c.SpAtkFX = 3;
                         }};

bool hasMedal(int medal) { return save->medal[medal] != 0; }

// Of a series of four: "II, IV".
std::string missingMedals(size_t first, size_t last)
{
  std::string list;
  for (size_t i = first; i <= last; i++)
    if (!hasMedal(hutells.medals[i]))
      list += (list.empty() ? "" : ", ") + std::string(std::array{"I", "II", "III", "IV"}[i % 4]);
  return list.empty() ? "none" : list;
}

Act<> countMedals(Npc& me)
{
  const char* advice = hasMedal(hardestMedal)
                           ? "I can wait; I am good at it."
                           : "The hardest takes a Pitch Black partner of level 65 or so. Chrome Domain breeds them.";
  const std::string owned =
      "Eight medals. You have " + std::to_string(std::ranges::count_if(hutells.medals, hasMedal)) + ". " + advice;
  const std::string lacking = "Of the Dark Challenge you lack: " + missingMedals(0, 3) +
                              ". Of Pitch Black Mastery, Endurance: " + missingMedals(4, 7) + ".";
  co_await me.say<4>(
      "Stainhop tells me that you want the Dark Area. She took 212 words to say it.",
      "I send nobody there who has not mastered the darkness up here. The challenge board has the test; half "
      "of it admits only Pitch Black creatures.",
      owned, lacking);
}

Act<> openTheDark(Npc& me)
{
  bool goes = co_await me.say<1>("The Dark Area. One way down, no ways up that I would recommend. You are sure?",
                                 Choice{"Yes", "No"});
  if (goes) travelTo(room_Dark_Area);
}

const Talker hutellsTalks{
    .who = hutell,
    .talks =
        {hint(ultimateOrganism, 31, 32, nullptr,
              {"{name}. Two steps a second faster than usual. You want the Dark Area.",
               "You want to ask the angel in chains a question. I have counted the possibilities; there is one.",
               "The answer is no.",
               "That is not my no. I have very few of my own. It was handed to me this morning by a knight.",
               "The order has closed the way. They think that whatever you touch wakes up, and the figures are on "
               "their side.",
               "I said that I would pass it on. I did not say that I agreed.",
               "Her name is Sashez, and she is waiting for you in Link Ruins.",
               "She has lost no duels. I should enjoy writing down a one."}),
         {[] { return ultimateOrganism.isAt(32, 34); },
          {"The Dark Area is still forbidden. That is the second time that I have said so, at least.",
           "It is the knights' no, not mine.", "Sashez waits in Link Ruins. Take it up with her."}},
         hint(bossesReturn, 22, 23, [] { return hutells.isMade() && hutells.isGranted(); },
              {"Stainhop tells me that you want the Dark Area. And you have eight medals. I counted them as you came.",
               "Then you may hear what it is.",
               "Everything that is deleted goes somewhere. People prefer not to do that sum.",
               "It is a pit. No floor has been reported. The data falls, and lies, and some of it wakes up.",
               "Souls that were too wicked to be used again are kept there. One in particular.",
               "I have sent four visitors down. I have welcomed back one and a half.",
               "Tap me when you wish to be the fifth."}),
         {.when = hutells.isMade, .lines = {}, .isNews = true, .goesOn = countMedals},
         {.when = [] { return bossesReturn.hasReached(23); }, .lines = {}, .isNews = true, .goesOn = openTheDark}},
    .smallTalk = {
        {"The tower has no top. People find that restful.",
         "One opponent on each floor, none below level 85, and the higher ones put things on their claws.",
         "A prize for every 15 that you beat. I also count medals: Dark Challenge and Pitch Black Mastery, I to "
         "IV. You will want all eight one day."}}};

Life hutellAtTheTower(Actor& body)
{
  Npc me(body, hutell.speaker);
  me.always([&body] { // the way to the Dark Area is an offer, not news
    body.balloon = bossesReturn.hasReached(23) && !ultimateOrganism.isAt(31) ? 2 : 0;
  });
  co_await hutellsTalks(body);
}

Life towerKeeper(Actor& body)
{
  Npc me(body, hutell);
  const Lines first{"One city, 38 heaps of rubble at the first count, and one Keplar. Good afternoon.",
                    "I am Hutell. I keep the Infinity Tower.",
                    "You see a ruin. The tower stands only while there is somebody worth standing for.",
                    "Inside there is an opponent. Above that, another. I could go on. It does.",
                    "In 300 years I have admitted 61 people. The rest were not worth the stairs.",
                    "There is an examination. It has one question, and I am it.",
                    "Level 100. My attacks carry a condition. I tell everybody that, and it has helped nobody.",
                    "Beat me, and the tower is yours to climb."},
      again{"You are back. That is a figure in your favour.", "The examination has not changed. I have had it dusted."},
      afterLoss{"Another attempt. I have sharpened a pencil."};
  while (co_await me.tapped()) {
    const Lines& opening = infinityTower == 0 ? first : infinityTower == 1 ? again : afterLoss;
    if (infinityTower == 0) infinityTower = 1;
    if (!co_await me.say(opening, Duel{hutell100, "No, thanks..."})) {
      co_await me.say<1>("Sensible. That makes nine sensible people this century.");
      continue;
    }
    infinityTower = 2;
    co_await me.say<1>("You may turn over your paper.");
    Outcome outcome = co_await me.battle(hutell100);
    if (outcome.isWon) break;
    if (outcome.isLost)
      co_await me.say<2>("Failed. You have much to learn; I make it about forty things.",
                         "Guard more, and bring a cure. Come again when you are ready.");
  }
  co_await me.say<13>(Pose{"d179_win", 0.15}, "Ha.", Pose{"d179_idle", 0.4}, "That was a laugh. It is my fourth.",
                      "I lost count in the middle, {name}. I have never lost count. It was like a holiday.",
                      "So: sixty-two. A bargain is a bargain.", "The Infinity Tower is open to you.",
                      "You will meet one opponent after another, and nobody will heal you on the stairs.",
                      "After every fifteenth there is a landing, with a prize that is not to be had elsewhere.",
                      "There you may rest, for a fee, or go on, or go home.",
                      "Sooner or later you will lose. Everybody does; that is what infinity is for.",
                      "I then write down the number, and put it on a board.",
                      "You will find the way in at home, where you go out to fight, next to the challenges.",
                      "I stay here by the door. I believe that this makes me a resident.", "Plus one.");
  infinityTower = 4;
  infinityTower.close();
  save->City_NPC_count++;
  co_await build(me, town::Building::InfinityTower);
  body.ID = 61, body.role = Resident;
  co_await hutellAtTheTower(body);
}

const Cast cast({
    {21, Giver, {room_Link_Ruins, 770, 610}, deathaneInTheRuins, during(fifthOfStrength, 0, 2)},
    {28, Resident, Spot::Deathane, deathaneInCity, from(fifthOfStrength, 4)},
    {34, Giver, {room_Mecha_Plant, 760, 680}, faixtunInThePlant, during(onlyTheStrong, 0, 2)},
    {39, Resident, Spot::Faixtun, faixtunInCity, from(onlyTheStrong, 4)},
    {51,
     Giver,
     {room_Slippery_Swamp, 530, 570},
     brivquithInTheSwamp,
     [] { return cityCounts(16) && innerPeace.isAt(0, 2); }},
    {57, Resident, Spot::Brivquith, brivquithInCity, from(innerPeace, 4)},
    {55, Giver, Spot::Hutell, towerKeeper, [] { return cityCounts(5) && infinityTower.isAt(0, 2); }},
    {61, Resident, Spot::Hutell, hutellAtTheTower, from(infinityTower, 4)},
});

}
