// Those who have brought a hobby to Server City, or only an opinion.
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sources.h"
#include "frame/sound_switches.h"
#include "story/patterns.h"
#include "world/wild_finds.h"

using namespace story;
using town::Spot;

namespace {

// ---- Hadryx can turn any talk to fish -------------------------------------------------------------------------------

constexpr Who hadryx{33};
constexpr int fishingFee = 250;

struct Riddle {
  Lines lines;
  Choice answers;
  bool isFirstRight;
};
const Riddle quiz[] = {
    {{"Splendid! Six questions, two answers each. One slip and we begin again.",
      "I have been preparing these for nine years.", "Question one. A little one, to wet your fins.",
      "Which of these is so small and so common that it comes by the tin?"},
     {"VekkAnchovy", "VekkCoelacanth"},
     true},
    {{Pose{"d252_win", 0.15}, "Correct! Oh, it is nice to hear somebody else say it.", Pose{"d252_idle", 0.4},
      "Question two takes us to the swamp.",
      "It has whiskers. It likes mud. Now and then it jumps too far, and one finds it flopping in the grass.",
      "Who is it?"},
     {"VekkCatfish", "VekkSnapper"},
     true},
    {{"Right again! I once had one as a lodger.",
      "Question three. This fish is older than the island, and everybody thought that it had died out.",
      "It had only been very deep, and not answering."},
     {"VekkMinnow", "VekkCoelacanth"},
     false},
    {{"Three! Nobody has ever got to three. Nobody has ever stayed for two.", "Now they get slippery.",
      "Question four. It glides about in oases and swamps, looking wise.", "It is not wise. I have talked to several.",
      "A great chef can turn it golden, and then people whisper about it behind their hands.", "Its name, please?"},
     {"VekkCarp", "VekkMedaka"},
     true},
    {{Pose{"d252_win", 0.15}, "Yes! My flippers are trembling.", Pose{"d252_idle", 0.4}, "Question five is a sad one.",
      "This fish has become so rare that it is found wild in Net Ocean only.",
      "There are people who give their lives to bringing it back.", "Which is it?"},
     {"VekkTilapia", "VekkSeabass"},
     false},
    {{"Five. I hardly dare go on.", "The last question. Think of cold water. Think of Snow Land.",
      "One of these two is happy under the ice, and has a cousin who dresses in black.", "Which?"},
     {"VekkSnapper", "VekkTrout"},
     false}};

Act<bool> takeQuiz(Npc& me)
{
  const char* wrong =
      pick({"Oh, no. No, no. Not even the same number of fins.", "Wrong! And it would be so hurt to hear it.",
            "I'm afraid not. A natural mistake, if one has never seen a fish."});
  for (const Riddle& riddle : quiz) {
    bool isFirst = co_await me.say(riddle.lines, riddle.answers);
    if (isFirst == riddle.isFirstRight) continue;
    co_await me.say<3>(Pose{"d252_sad", 0.2}, wrong, "That one got away. The round is over.", Pose{"d252_idle", 0.4},
                       "But the questions stay the same. I only have the six. Do try again!");
    co_return false;
  }
  co_return true;
}

Life quizMaster(Actor& body)
{
  Npc me(body, hadryx);
  const Choice offer{"That sounds fun!", "I have other things to do."};
  while (co_await me.tapped()) {
    bool plays = false;
    if (fishQuiz == 0) {
      fishQuiz = 1;
      if (!co_await me.say<4>(
              "Lovely weather. For fish.", "Lovely beach, too. It is where the fish stop.",
              "I'm told that I bring every talk round to one subject, but I have never found out which.",
              "Tell me honestly: do you like fish?", Choice{"Yes!", "No..."})) {
        co_await me.say<1>("Ah. Then we have had all our conversation, I think.");
        continue;
      }
      plays = co_await me.say<4>(Pose{"d252_win", 0.15}, "You DO? Somebody does! I knew that there must be two of us!",
                                 Pose{"d252_idle", 0.4},
                                 "Forgive me, but I have been let down before. Some say fish and mean chips.",
                                 "There is one way to be sure.", "Would you care for a small quiz?", offer);
    } else if (fishQuiz == 1)
      plays = co_await me.say<3>("You again! I was just thinking about you. Well, about fish.",
                                 "I have a small quiz, for true enthusiasts.", "Would you care to try it?", offer);
    else
      plays = co_await me.say<1>("Have you been revising? Shall we go again?",
                                 Choice{"Yes, I will try again!", "Not now..."});
    if (!plays) {
      co_await me.say<2>("Other things. Yes, I have heard of those.", "The quiz will keep. Unlike fish.");
      continue;
    }
    fishQuiz = 2;
    if (co_await takeQuiz(me)) break;
  }
  co_await me.say<3>(Pose{"d252_win", 0.15}, "SIX! Six out of six! Oh, {name}, there may be others like us out there!",
                     Pose{"d252_idle", 0.4},
                     "They need a place to meet. Server City had a fishing hole once. It only wants water, and fish.",
                     "Come and find me there. I'll be the one by the fish.");
  join(me, fishQuiz, {.step = 3});
}

Act<> rentRod(Npc& me)
{
  bool wants = co_await me.say<2>("They are biting today. I have been in and asked.",
                                  "Try your luck? It is 250 Bits a fish, whichever comes up.",
                                  Choice{"Catch a fish! (250 bits)", "Maybe later.", fishingFee});
  if (!wants) co_return;
  if (!me.pay(fishingFee)) {
    co_await me.say<1>("That is not quite 250 Bits. I would let you off, but the fish have expenses.");
    co_return;
  }
  const town::Point hole = town::pointOf(Spot::CaughtFish);
  collect(drawFrom(fishIn(room_Server_City.name)), 1, hole.x, hole.y);
  save->PeixesPescados++;
  PlaySoundFX(snd_Splash);
  co_await me.say<1>("A bite! And what a beauty. I knew its mother.");
}

const Talker hadryxAtTheHole{
    .who = hadryx,
    .talks = {
        firstTalk(
            fishQuiz,
            {"{name}! Look! Water!", "It was a hole full of bricks and one bicycle. I cleaned every drop myself.",
             "Then I brought in fish from all over the island. I carried them one at a time, so that we could chat.",
             "And people come! They sit on the edge and say nothing about fish for hours. It is bliss.",
             "Anybody may catch one, for 250 Bits. It all goes to the fish.",
             "There are some rare ones down there. I shan't say which; it would go to their heads."}),
        service(rentRod)}};

// ---- Zylhux has a project, and you are not to ask -------------------------------------------------------------------

constexpr Who zylhux{99};
constexpr Goods blackVekktron{1, 80};
constexpr int vekktronPrice = 1350;

const Joiner zylhuxInTheSewer{
    .who = zylhux,
    .quest = secretProject,
    .lines = {"You did not see me measuring that pipe.",
              "I have a project. It is going very well, and it is none of your business.",
              "All that it lacks is room, daylight, a great deal of money, and neighbours who don't ask questions.",
              "Server City? Where everybody is too busy with their own rubble to look over a fence?",
              "Interesting. I am moving there, for no reason."},
    .talked = 1,
    .joins = {.step = 2}};

Act<> sellVekktron(Npc& me)
{
  bool wants = co_await me.say<2>("Black Vekktron. Genuine. Left over from... something.",
                                  "1,350 Bits apiece, and every Bit goes to a good cause. Mine.",
                                  Choice{"Buy 1 Black Vekktron (1350 bits)", "No, thanks!", vekktronPrice});
  if (!wants) co_return;
  if (save->Money < vekktronPrice) {
    co_await me.say<1>("I can't give it away. The project would never forgive me.");
    co_return;
  }
  save->Money -= vekktronPrice; // there is no receipt, nor any sound of it
  me.gift(blackVekktron);
  co_await me.say<2>("Here it is. It has hardly been used.",
                     "You were about to ask what the project is. Thank you for stopping.");
}

const Talker zylhuxInCity{
    .who = zylhux,
    .talks = {firstTalk(secretProject,
                        {"Ah. The one who didn't see me.",
                         "I like this city. One can carry a very long pipe through it, and nobody turns round.",
                         "The project has entered its second phase.",
                         "It will be marvellous. People will say: so THAT is what the humming was.", "No.",
                         "You hadn't asked yet, but I could see it coming.",
                         "However, marvels cost money, and I need a little help to begin.",
                         "I happen to have a quantity of Black Vekktron that turned out to be the wrong shape.",
                         "Tap me again, and we can discuss a price. Only the price."}),
              service(sellVekktron)}};

// ---- those who only talk --------------------------------------------------------------------------------------------

const Talker styksez{
    .who = {116},
    .smallTalk = {{"I sat in Shuzrant's oven for an hour, for a bet. Nothing! You can't burn a fire creature.",
                   "It's the same all round. Water folk never catch Waterblight; they just get wetter.",
                   "So look at a foe's element before you try a condition on it. Some simply won't stick."}}};

const Talker hoxsane{
    .who = {113},
    .smallTalk = {{"I once fed a Leader a dozen sirloins, to get its data. It said thank you, and left.",
                   "Save your food. A Leader gives up its data in battle, or not at all."}}};

const Talker theasbul{
    .who = {112},
    .smallTalk = {
        {"My mum says that a glitch is just old data that has piled up in the shape of somebody.",
         "It can look like anyone, and be any element or attribute. Even the wrong ones!",
         "If it touches you, you get hurt or you stop. And the hurt ones are too scrambled to leave their data.",
         "I'm glad that there are Keplars. I used to sleep with the light on. Now it's only on a bit."}}};

const Talker jaifina{
    .who = {{78, "Jaifina No. 3"}},
    .smallTalk = {
        {"Number Three. There were four of us, and our Keplar could not be bothered with names.",
         "He never trained us, either. He just pointed. I have forgotten what he was called, and I worked at it.",
         "We lost, of course. He walked off, and Faixtun's clan picked me out of the ditch.",
         "She shouts, but she shouts your NAME. I would follow her into the sea.",
         "One day I shall be strong enough to find that Keplar. I only want to point at him."}}};

const Cast cast({
    {26, Giver, {room_Wave_Coast, 530, 730}, quizMaster, [] { return isCityFree() && fishQuiz.isAt(0, 2); }},
    {12, Resident, Spot::Hadryx, hadryxAtTheHole, from(fishQuiz, 3)},
    {53,
     Giver,
     {room_Sewer_Road, 440, 240},
     zylhuxInTheSewer,
     [] { return cityCounts(2) && secretProject.isAt(0, 1); }},
    {59, Resident, Spot::Zylhux, zylhuxInCity, from(secretProject, 2)},
    {78, Resident, Spot::Styksez, styksez, [] { return fineMushrooms.isClosed() && tooBusy.isClosed(); }},
    {73, Resident, Spot::Hoxsane, hoxsane, after(twentyLemons)},
    {72, Resident, Spot::Theasbul, theasbul, after(firstGlitch)},
    {40, Resident, Spot::Jaifina, jaifina, [] { return onlyTheStrong.isClosed() && randomWhole(1, 3) == 1; }},
});

}
