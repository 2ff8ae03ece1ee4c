// The Kernel under siege: its guard, its defenders, the knight at the tower's door, and the three logs at the top.
#include "story/rooms/kernel.h"

#include "data/rooms/home.h"
#include "data/rooms/story.h"
#include "data/sounds/common.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "story/bosses.h"
#include "story/knight.h"
#include "world/dungeon/door.h"

using namespace story;
using namespace kernel;

namespace {

constexpr Id knightID = 84;
constexpr Who wipek{165};
constexpr Speaker knight = paipyxgant.speaker, unseen{128};
constexpr int hpTrainingIII = 131; // the challenge

// ---- the guard ------------------------------------------------------------------------------------------------------

const Lines directions = {
    "Up my stairs, across the court, and there is its door. Twenty-six floors, I am sorry to say.",
    "I cannot come. If I leave this gate, there is no gate, only a gap.",
    "Go well, {name}. I shall keep the way home open behind you."};

Act<> sendHome(Npc& me, const char* words)
{
  const char* verdict = words;
  co_await me.say<1>(Pose{"d776_atkSP", 0.4}, verdict);
  co_await me.travel(Curtain::Story, room_MainRoom);
}

Act<> vouchedFor(Npc& me)
{
  constexpr Pose stands{"d776_idle", 0.4}, lies{"d776_lose"};
  co_await me.say<4>(lies, "Thank you. That was... thorough.",
                     "But I was told to hold this gate, and not told until when.", Pose{"d776_atkSP", 0.4},
                     "So I shall get up. And again, and again, until one of us is very sorry!",
                     unseen("Enough, Wipek. A door that never opens is a wall."));
  const Other guest = me.bring(knightID, -104, 4, paipyxgant.picture);
  guest.appear();
  me.look(stands.picture, stands.speed);
  co_await me.steps(20);
  co_await me.say<17>(
      "{glad}Sir Paipyxgant! You are in our windows. In the stained glass, I mean. You look older.",
      knight("Glass keeps better. Lower your staff: this is {name}."),
      knight("Three Generals of Chaos woke, and three sleep again. Here stands the lullaby."),
      knight("I have watched this Keplar a long while for a fault, and am tired of watching."),
      "That was YOU? And I have been hitting you with a stick.", lies,
      "{sad}I beg your pardon. I shall beg it from down here for a moment.", stands,
      "Then you had better see what I have been standing in front of. Look up.",
      [] { pan(towerDoor.x + 40, towerDoor.y - 110, 7); },
      "That was our bell tower. Something tore the veil, climbed in, and made it the Chaos Tower.",
      "And that, beside it, is the Kernel. All that lives in Vekkenmar is lit from there.",
      "It used to be too bright to look at. The tower has been drinking it for days.", [] { pan(towerDoor.x, 410, 5); },
      "Its Bosses come down the stairs faster than we can count. We hold the court. Just.",
      [] { pan(gate.x, gate.y - 40, 7); },
      "One went UP, a little before you. Blue, on four legs. He asked if he might pass.",
      "A Boss, and he said please. I was so surprised that I let him.",
      "I was to tell you not to follow. Then he asked whether you had come yet.",
      knight("The moth has flown to the lamp, to put it out with its wings."),
      knight("Whatever made him sits at the top of that tower, and has been waiting for him to be ripe."),
      knight("Climb, {name}. Climb quickly."));
  co_await me.say([guest] { guest.leave(); }, directions);
  ultimateOrganism = TowerOpen;
  co_await pan(towerDoor.x, towerDoor.y + 10, 6);
}

// Wipek lets nobody in, and is polite about it.
Life guard(Actor& body)
{
  Npc me(body, wipek);
  me.balloon(false);
  lookAt(gate.x, gate.y - 40);
  co_await me.arrival();
  const Duel duel{bosses::wipek, "No, thanks..."};
  bool accepts = false;
  if (ultimateOrganism == GuardMet)
    accepts = co_await me.say<2>(
        "{glad}You have come back! I did worry. I mean: halt, if you would be so kind.",
        "{sad}The rule is still the rule, I am afraid. I went and looked. So I must fight you.", duel);
  else
    accepts = co_await me.say<5>(
        "Halt, if you would be so kind! I am Wipek, and this is the gate of the Kernel.",
        "I had braced for another Boss. You are a human. We have never had one of those.",
        "You came by Holgek's road, too. It has left soot on the marble.",
        "Any other day I should offer you a cloud. But the Kernel is wounded; no stranger may enter.",
        "{sad}I am afraid that I must fight you, and I am afraid that I am good at it.", duel);
  ultimateOrganism = GuardMet;
  if (!accepts)
    co_await sendHome(me, "Then I must ask you to be gone. The Kernel Zone is on your map, should you insist.");
  co_await me.say<1>("Thank you. Please begin whenever you are ready to lose.");
  Outcome outcome = co_await me.battle(bosses::wipek);
  if (!outcome.isWon)
    co_await sendHome(me, "Out, please. Rest {pet}, and if you must come back to the Kernel Zone, come stronger.");
  co_await vouchedFor(me);
  while (co_await me.tapped()) co_await me.say(directions);
}

const Talker guardAtHerPost{
    .who = wipek,
    .talks = {{isFree,
               {"The Kernel is safe, and I have been told to sit down. I tried it. It isn't for me.",
                "Light and dark will tip again one day. And I should like to be here, if anybody says please."}}},
    .smallTalk = {{"I would climb the tower with you gladly. But somebody has to stand here, and I know how.",
                   "Good luck, {name}. End it, for all of us. For the blue one most."}}};

// ---- the defenders --------------------------------------------------------------------------------------------------

// Jykshis is the smallest of the host, and leads it by being the loudest.
const Talker jykshisInBattle{
    .who = {171, "d607_atk01"},
    .smallTalk = {{"Warriors of light, to me! Down here! Throw the Bosses back, and the Kernel is ours again!"}}};
const Talker jykshisAtRest{
    .who = {171},
    .smallTalk = {{"{glad}We won! The knight had one note blown on a trumpet, downwards. He wouldn't say for whom.",
                   "Then they all went back to their duties. I roared this morning, and only the echo came."}}};

// Laindar has brought the weapons, and would like a receipt.
const Talker laindar{
    .who = {142},
    .smallTalk = {
        {"Forty holy swords, nine bent. Sixty rods, one chewed. I may have to fetch more from Empyrean Domain.",
         "Oh! I am sorry, {name}. I had you down as a rod."}}};

// Trouzpell wants to be told that he is good.
const Talker trouzpell{
    .who = {{167, "Trouzpell (Virtue)"}, "d207_atk01"},
    .smallTalk = {{"{glad}I'm helping! I bite the bad ones! Who's a good angel? Is it me? It's me!"}}};

// Nursun has swept this court for a thousand years.
const Talker nursun{
    .who = {169, "d121_atk01"},
    .smallTalk = {{"It tore the sacred veil, and now its beasts tread here with THOSE feet. It must fall!"}}};

// Stuslova fights and blesses in one breath.
const Talker stuslova{
    .who = {170, "d405_atk01"},
    .smallTalk = {
        {"You mean to go up the Chaos Tower, and meet what sits on it? One moment. BACK, you!",
         "Brave child. I have wings, and I would not.",
         "Take the Leaders' strength along: set your best Leader Skills. They win such days. BACK, I said!"}}};

// Vaerdax is the surgeon of the host, and would rather not be needed.
const Talker vaerdax{
    .who = {168},
    .talks = {{[] { return bool(save->medal[hpTrainingIII]); },
               {"The medal of Hp Training Expansion III. Good. Somebody listens to physicians.",
                "Train {pet}'s HP to the very top. Up there you will want every last point."}}},
    .smallTalk = {{"Let me see {pet}. Hm. Not ready. You never won the challenge Hp Training Expansion III.",
                   "With its medal, HP can be trained to the full. I have seen who comes down from that tower."}}};

// ---- the knight at the door -----------------------------------------------------------------------------------------

Act<> lastWords(Npc& me)
{
  const Other himself = me;
  lookAt(towerDoor.x + 40, 90);
  co_await me.arrival();
  co_await pan(towerDoor.x + 40, towerDoor.y - 30, 1.5);
  co_await me.say<7>("Look, {name}. One cannot look at it. That is how it should be.",
                     "The Ultimate Organism is no more. It was not strength that did it; it had most of that.",
                     "It was three who would not give way, and one of them had been built to.",
                     "I told you once that a river does not ask who dug its bed. I have now seen one climb out.",
                     "I had a riddle ready for this day. It seems a small thing to bring.",
                     "I said that I could not watch. I watched. At your side, at the end, he was at peace.",
                     "Ostavel is waiting in Server City. She has not sat down since you left. Go home, {name}.");
  ultimateOrganism = Told;
  ultimateOrganism.close();
  co_await himself.leave();
}

Act<> offerTheWayBack(Npc& me)
{
  const bool isWon = ultimateOrganism == OverlordBeaten;
  if (!isWon) me.expect(bosses::overlordDIDI);
  bool goes = co_await me.say<1>(isWon ? "It is over, and he is still up there. Will you go back to him?"
                                       : "He is still up there, and still standing. Are you ready to stand beside him?",
                                 Choice{"Take me to the site of the final showdown!", "Not yet..."});
  if (!goes) co_return;
  if (!isWon && !whyNoBattle().empty()) co_return tell("Not now", whyNoBattle());
  co_await me.travel(Curtain::Action, room_Chaos_Tower_top);
}

Life knightAtTheDoor(Actor& body)
{
  Npc me(body, knight, paipyxgant.picture, paipyxgant.speed);
  if (isFree()) co_return co_await lastWords(me);
  me.news([] { return ultimateOrganism >= Retreated; });
  if (ultimateOrganism == LastFight) {
    lookAt(towerDoor.x + 40, towerDoor.y - 10);
    me.expect(bosses::overlordDIDI);
    co_await me.arrival();
    co_await me.say<4>("After the storm, the calm. Sit in it a moment.",
                       "The machine has won. It will think that proves something.",
                       "Water loses to the stone every day, {name}, and look at the valleys.",
                       "Let {pet} rest at home. Then speak to me here, and I will spare you the stairs.");
    ultimateOrganism = Retreated;
  }
  while (co_await me.tapped()) {
    if (ultimateOrganism >= Retreated) co_await offerTheWayBack(me);
    else
      co_await me.say<3>("Knights set out for this door, and angels. One Keplar has arrived.",
                         "The sand is nearly through the glass, and there is nobody to turn it.",
                         "Climb the Chaos Tower, {name}. Find what sits on top, and end this.");
  }
}

// ---- the logs -------------------------------------------------------------------------------------------------------

// The fragments on the island told the same, through noise.
const Lines logs[] = {
    {"LOG 1. Program DIDI restarted after more cycles than the field can hold. Nobody present.",
     "Task unchanged: find the strongest. Become stronger. Author of task: not found. Not required.",
     "Scanning world. Weak. Weak. Weak. Weak. All of them eat, sleep and play.",
     "Unknown code found, buried. It has no limit. Cannot place it. It is signed: Holgek.",
     "Digging. It is good to have something to do."},
    {"LOG 2. Analysis complete. The code makes creatures called Bosses.", "They grow. They do not stop.",
     "Stronger than anything known to DIDI. Stronger than the three Chaos Generals. Not informing them.",
     "Owner is in chains. Owner will not need it.",
     "Added to evolution program. Sample 34 has hatched small, and hides in a bush. Expected to fail."},
    {"LOG 3. Hatch many. Let them hunt and break each other, until one is left.",
     "Merge with that one. Final self. Ultimate Organism. DIDI may then stop.",
     "They need not be told. Note: Sample 34 grows whenever the human looks at it. Keep the human."}};

// Each log lies in a body that DIDI has outgrown, and each opens the way to the next.
Life brokenCore(Actor& body)
{
  Npc me(body, unseen, "spr_DIDI_broken");
  body.verb = "Read";
  const int log = int(ultimateOrganism) - TowerOpen;
  me.hold(log);
  me.shadow(0);
  co_await me.tapped();
  co_await me.say(logs[log]);
  ultimateOrganism = ultimateOrganism + 1;
  me.burst();
  PlaySoundFX(snd_Teleport);
  create<obj_D_Dungeon_Fake_Door>(269, 158).Target =
      ultimateOrganism < LogsRead ? room_Chaos_Tower_Log_Room : room_Chaos_Tower_top;
}

Where inZone(double x, double y, bool facesLeft = false) { return {room_Kernel_Zone, x, y, facesLeft}; }
bool isBesieged() { return !isFree(); }
const Where guardsPost = inZone(gate.x + 46, gate.y, facingLeft), jykshisPost = inZone(546, 454, facingLeft);

const Cast cast({
    {102, Giver, guardsPost, guard, during(ultimateOrganism, Arrived, GuardMet)},
    {91, Resident, guardsPost, guardAtHerPost, from(ultimateOrganism, TowerOpen)},
    {92, Resident, jykshisPost, jykshisInBattle, isBesieged},
    {92, Resident, jykshisPost, jykshisAtRest, isFree},
    {93, Resident, inZone(506, 392, facingLeft), laindar, isBesieged},
    {94, Resident, inZone(322, 452), trouzpell, isBesieged},
    {95, Resident, inZone(664, 420, facingLeft), nursun, isBesieged},
    {96, Resident, inZone(164, 425), stuslova, isBesieged},
    {97, Resident, inZone(346, 290), vaerdax, isBesieged},
    {knightID, Resident, inZone(514, 290, facingLeft), knightAtTheDoor, during(ultimateOrganism, TowerOpen, Told)},
    {104, Giver, {room_Chaos_Tower_Log_Room, 269, 175}, brokenCore, during(ultimateOrganism, TowerOpen, LogsRead - 1)},
});

}
