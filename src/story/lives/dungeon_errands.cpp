// Three whom the people of Server City send the Keplar to, each at the top of a dungeon.
#include "data/sounds/common.h"
#include "frame/sound_switches.h"
#include "state/session.h"
#include "state/skills.h"
#include "story/patterns.h"

using namespace story;

namespace {

// ---- Mesjul frosts snowfields for a living, and has never had a hot meal ---------------------------------------------

constexpr Who mesjul{141};
constexpr Goods cyanPatties{5, 353};
constexpr int PattiesFetched = 3, Delivered = 4;

Life customer(Actor& body)
{
  Npc me(body, mesjul.speaker);
  const Pose calm{mesjul.picture, mesjul.speed}, delighted{"d115_win", 0.2};
  while (true) {
    me.look(mesjul.picture, mesjul.speed);
    co_await me.tapped();
    co_await me.say<4>("Delivery? From the Quyzrire Burger Place? You have no little hat, but I'll overlook it.",
                       "The sign said 'anywhere'. I thought: we shall see about that.",
                       "I have been sitting here with a napkin on ever since. It has caught fire twice.",
                       "Quick, now. I am so empty that my tank has an echo.");
    co_await me.steps(5);
    if (me.handOver(cyanPatties)) break;
    co_await me.say<3>(Pose{"d115_angry", 0.2},
                       "Thirteen floors, and you haven't got my order? Is that a crumb on {pet}?",
                       "FIVE Cyan Pretty Burga Patty! I have been thinking about each of them separately!",
                       "The Burger Place in Server City sells them. Go back, and this time eat first.");
  }
  hotDelivery = Delivered;
  hotDelivery.close();
  co_await me.say<6>("Cyan. Pretty. And look at that: steam!", delighted,
                     "Mmf. Oh. It's warm in the MIDDLE. So that is what people have been talking about.", calm,
                     "I don't really live here, you know. I do the frost, up in Snow Land.",
                     "Whatever I lift to my beak is frozen before it gets there. I have chipped it on soup.",
                     delighted, "But in a volcano it comes out exactly even! It took me nine years to think of it.",
                     calm, "I'll have the other four at home. They make quite good lollies.");
  me.leave();
}

// ---- Laindar forgives everybody, and keeps a list of it --------------------------------------------------------------

constexpr Who laindar{142};
constexpr Goods opal{1, 574};
constexpr int SwordOrdered = 2, Consoled = 3;

Life supplier(Actor& body)
{
  Npc me(body, laindar);
  co_await me.tapped();
  co_await me.say<15>(
      "Six halos, medium. Two harps, one of them left-handed. A crate of trumpets for the Kernel...",
      "Forty candles to Server City, unpaid. I forgive him. Forty more, unpaid. I forgive him.",
      "One human, slightly singed. I don't remember ordering that.", "Oh! You are a visitor. I beg your pardon.",
      "I am Laindar. This dungeon is so near to Heaven that it gets whatever the angels drop.",
      "You would not believe how much that is. They have no pockets, you see.",
      "I gather it up, I take out the dents, and I sell it to those who can give it a good home.",
      "And what may I find for you? A sword? For a knight?", "A holy sword, for a knight who had to come in sideways?",
      "Krioxwina sent you.",
      "Oh dear. He prayed about it this morning, rather loudly, and I answered. I said that I would bring it myself.",
      "He said, 'Then I need send nobody.' And then he was quiet, like somebody remembering something.",
      "Thirteen floors. And all those stairs are made for people with wings.",
      "I am so sorry. I shall forgive him for it tonight; he has a page of his own.",
      "But you shall not go down again with nothing. Let me see what fell this week.");
  co_await me.steps(5);
  knightsSword = Consoled;
  knightsSword.close();
  me.gift(opal);
  co_await me.say<4>("There: a VekkOpal, for your trouble. I think that it is off a gate.",
                     "No, leave the sword to me. I want to hand it to him personally.",
                     "The bill is wrapped round the hilt, where he cannot let go of it.",
                     "Go in peace, {name}. It is all downhill from here.");
  me.leave();
}

// ---- Stiogost says "Oops", and writes nothing down -------------------------------------------------------------------

constexpr Who stiogost{146};
constexpr const char* glitching = "d122_error";
constexpr Goods capacitors{10, 606};
constexpr int Missing = 1, Rescued = 3;
constexpr int processorDomainFound = 4; // in the last arc

struct Unit {
  Opponent foe;
  const char* picture;
  double panic; // how fast its master twitches
  Lines announced, lost;
};
const Unit units[] = {
    {{.species = 154, .level = 80, .boost = 6, .keepsMusic = true},
     "d154_idle",
     0.2,
     {"DEFENSE ROUTINE BEGUN. PLEASE REMAIN WHERE YOU ARE BEING CONTAINED.", "CONTAINMENT UNIT ONE: ZOLWAX. FETCH."},
     {"UNIT ONE IS LYING DOWN. IT WAS NOT TOLD TO.", "Oops. Is somebody there? Keep going, I felt that! It loosened a-",
      "BACKUP PLAN BEGUN."}},
    {{.species = 349, .level = 90, .boost = 7, .keepsMusic = true},
     "d349_idle",
     0.3,
     {"CONTAINMENT UNIT TWO: THIOSBANT. DO NOT SWITCH IT OFF WHILE IT IS HITTING YOU."},
     {"UNIT TWO HAS STOPPED RESPONDING.", "Oops. One more! I'm so sorry about the next one, I was showing off when I-",
      "LAST PLAN BEGUN. THERE IS NO PLAN BEHIND THIS PLAN."}},
    {{.species = 651, .level = 100, .boost = 8, .keepsMusic = true},
     "d651_idle",
     0.4,
     {"CONTAINMENT UNIT THREE: VAIGROS. SILENCE IN THE LIBRARY."},
     {}}};

Act<bool> isContained(Npc& me)
{
  constexpr Id unitID = -1;
  for (const Unit& unit : units) {
    me.look(glitching, unit.panic);
    const Other summoned = me.bring(unitID, 30, 62, unit.picture, facingLeft);
    summoned.appear();
    co_await me.steps(20);
    co_await me.say(unit.announced);
    Outcome outcome = co_await me.battle(unit.foe);
    co_await summoned.dissolve(0.04);
    if (!outcome.isWon) co_return true;
    co_await me.say(unit.lost);
  }
  co_return false;
}

Life inHisLoop(Actor& body)
{
  constexpr Id noiseID = -2;
  Npc me(body, stiogost.speaker);
  const Other noise = me.bring(noiseID, 0, -26, "spr_GlitchFX");
  noise.shadow(0);
  noise.find()->xscale = 1.8, noise.find()->yscale = 1.3;
  while (true) {
    me.look(glitching, 0.2);
    co_await me.tapped();
    if (save->active().hp > 0) me.expect(units[0].foe);
    co_await me.say<3>("Oops. Oops. Oops. Oo- ALARM. ALARM. SOMEBODY HAS COME IN.",
                       "OWN DATA: CORRUPTED. CULPRIT: UNKNOWN. NEAREST PERSON: YOU.",
                       "SCANNING HUMAN. SCANNING {pet}.");
    if (save->active().hp <= 0) {
      co_await me.say<2>("{pet} HAS NO HP. SCANNING AGAIN, IN CASE THAT IS A TRICK.",
                         "THREAT: NONE. PLEASE HEAL, AND INTRUDE LATER.");
      continue;
    }
    co_await me.say<1>("THREAT: YES. THREE UNITS WILL BE WITH YOU SHORTLY, ONE AFTER ANOTHER.");
    if (!co_await isContained(me)) break;
    co_await me.say<3>("INTRUDER CONTAINED. IT WAS NO TROUBLE.",
                       "Oops. Bring medicine, and HP! Lots! Ask Zouvsel, the coach! It takes all three in a row to-",
                       "DEFENSE ROUTINE ENDED. RETURNING TO: Oops. Oops. Oops.");
  }
  co_await me.say<20>(
      Pose{glitching, 0.5}, "UNIT ONE: DOWN. UNIT TWO: DOWN. UNIT THREE: DOWN.", "CALLING UNIT FOUR.",
      "THERE IS NO UNIT FOUR. CALLING IT ANYWAY.", "CALLING UNIT F-F-F-F-F", [] { shake(3, 25); },
      "OVERLOAD. OVERLOAD.", "OOOOOOOOOOO", Pose{"d122_lose"}, [noise] { noise.vanish(), flash(snd_CraftLeader_FX01); },
      "...ps.", "...", "It's a different second. I can tell; it has a draught in it.",
      "And here comes another! They go ON!", Pose{stiogost.picture, stiogost.speed},
      "Stiogost, scientist. Thank you. How long was I saying that?", "Don't tell me. I left a kettle on.",
      "I came up here for parts. I am building a device that sets data back to how it began.",
      "And I thought, why carry it all the way home to try it? There's some data right here. Me.",
      "It set me back four seconds. To the moment at which I pressed the button.",
      "Then my own defenses noticed that somebody kept tampering with me, and you have met them.",
      "But do you see what this means? It WORKS! It worked two million times!",
      "Thioplire sent you? He has a file on me? How kind. I have never managed to keep one.",
      "I must get back to my bench before I forget what I did. I didn't write it down, of course.",
      "Visit me in Server City. You shall be the first to try it on purpose!");
  join(me, stuckInALoop, {.step = Rescued});
}

Act<> offerReset(Npc& me)
{
  const char* price =
      ultimateOrganism.hasReached(processorDomainFound)
          ? "It burns 10 Catalytic Capacitors. They lie on the last floor of Processor Domain; you have {606}."
          : "It burns 10 Catalytic Capacitors, from deep under Sizzling Desert. Nobody has found the door yet.";
  bool agrees = co_await me.say<3>(
      "My device makes you forget all of your skills, and pays back three points for each of your levels.", price,
      "Shall I reset you? The button is much further from my elbow now.",
      Choice{"Yes, I want to reset my skills and TP", "No, I don't want to reset my skills and TP"});
  if (!agrees) co_return;
  if (!me.handOver(capacitors, "")) {
    co_await me.say<2>("Oops. You have {606} of the 10 Catalytic Capacitors. With fewer it would only do your legs.",
                       "Reset protocol terminated. Processor Domain, under Sizzling Desert: try the very last floor.");
    co_return;
  }
  resetSkills();
  co_await me.say<4>("Stand still and breathe. In, ideally, and then out.",
                     "There will be a slight discharge of temporary data. It is perfectly safe, mostly.", "...",
                     "......");
  co_await curtainFalls();
  PlaySoundFX(snd_CraftLeader_FX01);
  co_await curtainRises();
  const std::string balance =
      "You have " + std::to_string(long(save->TS_Points)) + " points to spend. Open your device: Keplar, then Skills.";
  co_await me.say<3>("Protocol completed! And did you hear what I didn't say?",
                     "Every skill is gone, with no residual distortion. You always had that ear.", balance);
}

const Talker stiogostInCity{
    .who = stiogost,
    .talks = {firstTalk(stuckInALoop,
                        {"{name}! My laboratory is running again. The kettle had boiled through to the cellar.",
                         "I've had so many ideas since you knocked me down. They had been queuing.",
                         "I kept thinking how you went at my units. You tried one thing, and then you tried ANOTHER.",
                         "Everybody should get to do that. So I have tuned the device to the skills of Keplars.",
                         "If you ever regret how you spent your points, I can give you every one of them back.",
                         "All my research is yours. It isn't written down, so just ask."}),
              service(offerReset)}};

const Cast cast({
    {79, Giver, InDungeon{15}, customer, during(hotDelivery, PattiesFetched, PattiesFetched)},
    {80, Giver, InDungeon{11}, supplier, during(knightsSword, SwordOrdered, SwordOrdered)},
    {83, Giver, {InDungeon{13}, 269, 145}, inHisLoop, during(stuckInALoop, Missing, Missing)},
    {88, Resident, town::Spot::Stiogost, stiogostInCity, from(stuckInALoop, Rescued)},
});

}
