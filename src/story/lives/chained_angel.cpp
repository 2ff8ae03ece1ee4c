// A rumour leads Stainhop to the angel who made the first Bosses. Much later he opens the way to the Kernel.
#include "data/pictures/chained_angel.h"
#include "data/pictures/effects.h"
#include "data/rooms/story.h"
#include "data/sounds/apparitions.h"
#include "data/sounds/common.h"
#include "data/sounds/story.h"
#include "frame/flourishes.h"
#include "frame/sound_switches.h"
#include "story/lives/bosses_return.h"
#include "story/lives/knights.h"
#include "story/patterns.h"
#include "story/rooms/kernel.h"
#include "world/dungeon/run.h"
#include "world/map.h"
#include "world/place.h"

using namespace story;
using namespace boss_arc;
using namespace art::prison;
using knights::WayFree;

namespace {

constexpr Speaker stainhop{92}, mougrul{174}, holgek{135}, wikpux{66}, unseen{128};
constexpr Id mougrulID = 75, holgekID = 86, wikpuxID = 94;

// ---- Stainhop tells what she has heard, even while she is being bitten -----------------------------------------------

const Pose stands{"d107_idle", 0.4}, whispers{"d107_gossip02", 0.15}, triumphs{"d107_win", 0.15},
    preens{"d107_charm", 0.1}, fumes{"d107_angry", 0.15}, gapes{"d107_surprised", 0.2};

Act<> passOnRumour(Npc& me)
{
  const Other beast = me.other(mougrulID);
  beast.look("b233_lose", 0.4);
  beast.dissolve();
  me.look("d107_walk", 0.4);
  co_await me.walkBy(30, 0, 3);
  me.look("d107_idle", 0.4);
  me.faceLeft();
  co_await me.say<20>(
      mougrul("Grrrhh... hhh..."), triumphs, "And STAY off! That was a new tail ribbon!", stands,
      "Thanks, {name}. I had him exactly where he wanted me.",
      "Now sit. Is it true that you and the professor are after where the Bosses come from?",
      "Because I've seen six this month. Huge, most of them, and not one of them would stop for a chat.",
      "They don't even want anything. I asked this one for three days. He just bit.", whispers,
      "Well. You didn't hear it from me. Well, you did. Closer.",
      "My cousin knows a ghost who does the sweeping in the Dark Area.",
      "And SHE says that there's a door down there that nobody may sweep behind.",
      "And behind it, somebody talks to himself. In a lovely voice. About trumpets.",
      "She stayed for the whole speech. She says that he bows at the end, to nobody.",
      "An angel, {name}. A fallen one. The one from the old war, who made the first Bosses.",
      "Everybody thinks that he was deleted. But who saw it? Nobody! I've asked!",
      "So: he's down there, and they're up here, and I'm not saying anything. I'm just putting it side by side.",
      "Don't tell a soul. I want to.", stands,
      "You can't walk to the Dark Area, mind. Hutell sends people, at the tower in Server City.",
      "He'll want to see medals. He wanted to see medals when I asked him the time.",
      "But he can't bear an open question. It's like a stone in his shoe.",
      "I'll warm him up for you. I'll keep it short.", preens, "But nails first. Douz is going to scream. Toodles!");
}

Life stainhopBitten(Actor& body)
{
  Npc me(body, stainhop, "d107_underAtk", 0.1);
  me.faceLeft();
  me.bring(mougrulID, -40, 1, "b233_atk01").look("b233_atk01", 0.25);
  const Choice help{"Help Stainhop! Face Mougrul (Lv. 72)!", "I'm not ready yet!"};
  while (co_await me.tapped()) {
    me.expect(bosses::mougrul);
    bool helps = false;
    if (bossesReturn == StainhopMissed) {
      bossesReturn = StainhopFound;
      helps = co_await me.say<3>("{name}! Fancy meeting you - OW - here! Love what you've done with {pet}.",
                                 "Did Douzjyx send you? Is she worried? Did she cry? Which eye first?",
                                 "No, tell me after. Busy! Being bitten! A little help?", help);
    } else helps = co_await me.say<1>("Still being bitten! It's the same leg, if you were wondering!", help);
    if (!helps) {
      co_await me.say<2>("Not READY? I wasn't ready! He started in the middle of a sentence!",
                         "I need a hand, {name}. He's had most of mine.");
      continue;
    }
    bossesReturn = MougrulFought;
    co_await me.say<1>(mougrul("GRRRAAAHH!"));
    Outcome outcome = co_await me.battle(bosses::mougrul);
    if (outcome) break;
    if (outcome.isLost)
      co_await me.say<2>("Ooh, that looked nasty. I shall tell everybody that it was close.",
                         "Get {pet} patched up, and guard when he winds up. I'll keep him busy. He likes me.");
  }
  co_await passOnRumour(me);
  bossesReturn = RumourHeard;
  co_await me.leave();
}

// ---- Holgek, a king in chains ---------------------------------------------------------------------------------------

enum Mood { Broods, Looks, Rages, Laughs }; // the frames of his picture

auto shows(Other angel, Mood mood)
{
  return [=] {
    angel.hold(mood);
    if (mood == Rages) shake(3, 14, snd_Lock);
  };
}

constexpr double audienceY = angelY - 40; // what the view looks at

Act<> hearVoice(Npc& me)
{
  const auto darkens = [] { music(BGM_StoryMusic02); };
  co_await me.say<16>(
      "{name}! There you are. I've been standing here for ages with nobody to tell.", preens,
      "Surprised? I know. I look even better in the dark.", "It's the horns. They catch what light there is.", stands,
      "You'll never guess what I heard. There's a fallen angel in the Dark Area!",
      "I had it from Douzjyx, who had it from the professor, who had it from you.",
      "Who had it from me. I only noticed on the way down. It had improved so much.", whispers,
      "But a rumour that has gone all the way round has to be looked at. It's a matter of standards.",
      "Now, this place. Even the things that LIVE in the Dark Area aren't allowed in here.",
      "There's a lump with a hammer at the gate, who weighs your soul. Well, not after lunch, he doesn't.",
      "So while he was busy with you, I strolled through behind.", stands,
      "Then I took the stairs. Did you know there are stairs?",
      "And here we are, and what is there? Rocks. Fog. Somebody's ribs.",
      "Not so much as a feather. I shall have to go home and say that it wasn't true. I've never done that.", triumphs,
      "Or I could say that he was out!", gapes, darkens,
      unseen("Visitors. Do come up. I would meet you at the door, but I am detained."),
      "...That wasn't you, was it? Please say that {pet} does voices.");
}

Act<> accuse(Npc& me)
{
  const Other angel = me.other(holgekID, Resident);
  const auto broods = shows(angel, Broods), looks = shows(angel, Looks), rages = shows(angel, Rages);
  co_await me.say<32>(
      gapes, "Oh my claws. Oh, my actual claws. Six wings. It was only four when I told it.", looks,
      "{name}, he's real! He's the fallen angel!", stands,
      holgek("Fallen? I jumped. The word is rebel, madam, and the name is Holgek."),
      "Stainhop. Charmed. Right. Well, Holgek, people are talking.",
      "Bosses are hatching all over the island. One flattened a city. One had my leg for three days.",
      "And there's a mural with you on it, making them, and looking very pleased.", fumes,
      "So you can stop hanging there as if butter wouldn't melt!",
      "You've started again, haven't you? You're breeding an army, to come and get you out!",
      "Own up! I've come thirteen floors, and I am not going home with 'no comment'!", stands, broods, holgek("..."),
      looks,
      holgek("I have not moved this arm since before your island had a coast. Tell me more of what I have been doing."),
      holgek("Yes, I made the Bosses. Heaven gives each egg its measure, and says: so much, and no more."),
      holgek("I asked why. Nobody knew. So I left that out, and wrote a few lines that pour in more."), broods,
      holgek("They were magnificent. They were also unable to stop. I noticed that rather late."), looks,
      holgek("But this? Eggs left under hedges? A bitten leg? You take this for my return?"),
      holgek("When I return there will be trumpets. Did you hear trumpets?"), whispers,
      "Well, no. But he would say that, {name}, wouldn't he?",
      "It's your handwriting, dear. If you aren't holding the pen, who is?", stands, broods,
      holgek(
          "When I lost, my lines were swept up with the rest, into the database of the world. Nothing is thrown away."),
      looks, holgek("Once in an age they run by mistake, and some poor egg hatches a Boss. One. Like a hiccup."), fumes,
      "Six! This MONTH!", stands, "And they all go for the strongest thing in sight, as if they had a list.",
      "That's no hiccup. That's somebody with a plan. Believe me, I know what spite looks like.", broods,
      holgek("Six."), looks, holgek("Then they do not run by mistake. Somebody has found them."),
      holgek("Somebody has taken the one thing that I ever made, for which I gave the sky,"),
      holgek("and is turning its handle like a sausage machine."), broods,
      holgek("And has not even put my name on it."), gapes, rages,
      holgek("THIEF! CLERK! LET ME HAVE ONE HAND FREE, FOR ONE HOUR!"), stands, broods,
      holgek("...No. They hold. They always hold."),
      holgek("I do not know who it is. Nobody tells me anything; it is the chief part of the sentence."),
      holgek("The audience is over. Go, and find him, and tell him that he has misunderstood it."));
}

Life stainhopInChamber(Actor& body)
{
  Npc me(body, stainhop);
  obj_hunt_Camera& camera = *oldest<obj_hunt_Camera>();
  camera.Trava_Manual = true; // nobody sees him before he has spoken
  co_await me.tapped();
  me.balloon(false);
  co_await hearVoice(me);

  me.look("d107_walk", 0.4);
  pan(angelX, audienceY, 5);
  co_await me.walkTo(angelX + 14, angelY + 76, 3.5);
  co_await me.walkTo(angelX + 90, angelY + 44, 3.5);
  me.faceLeft();
  co_await accuse(me);

  me.look("d107_walk", 0.4);
  co_await me.walkTo(angelX + 8, angelY + 76, 2);
  pan(angelX, landingY, 3);
  co_await me.walkTo(angelX + 8, landingY - 30, 2);
  me.faceLeft();
  co_await me.say<8>(fumes, "'The audience is over'! I've been thrown out of better pits than this!", stands,
                     "It isn't him, though. You can't fake being that insulted.",
                     "Did you see his wrists? All that time, and he still pulls. I shan't tell that part.",
                     Pose{"d107_gossip", 0.15},
                     "So you've no culprit, {name}, and no way to stop the Bosses. Bad luck.", stands,
                     "You had better break it to the professor in Server City. Gently. She was so sure.", triumphs,
                     "But I have got to the bottom of a rumour! The actual bottom! There's nothing under it but fog!",
                     stands, "Douzjyx is going to drop her file.", preens,
                     "I'm off to the salon, {name}. If anybody asks, he had eight wings.");
  bossesReturn = HolgekMet;
  camera.Trava_Manual = false;
  placeMusic();
  co_await me.leave();
}

// Either of the two may be tapped for it.
Act<> openKernel(Npc& me, Other angel, Other boss)
{
  const auto broods = shows(angel, Broods), looks = shows(angel, Looks), rages = shows(angel, Rages),
             laughs = shows(angel, Laughs);
  const Pose hangsHead{"b34_sad", 0.4, boss}, trembles{"b34_worried", 0.15, boss}, waits{"b34_idle", 0.4, boss};
  angel.balloon(false), boss.balloon(false);
  co_await pan(angelX, audienceY);
  co_await me.say<11>(
      looks, hangsHead, wikpux("Please. I'm asking again. Send me to the Kernel."), waits,
      wikpux("The one who made me is in there. It made all of us. It's still making more."),
      wikpux("{name} always comes and gets me. Every time. And every time {pet} gets hurt."),
      wikpux("This once I want to get there first."), trembles,
      holgek("You are the very dish that it ordered, child. And you wish to carry yourself to the table?"), hangsHead,
      rages, holgek("My lines! Mine, in every scale of you, and it begs! They were never meant to beg!"), waits, broods,
      holgek("...They were never meant to do anything for somebody else, either. I did not write that."), looks,
      holgek("You were told what you are for, and you propose to go and say no. To its face."), laughs,
      holgek("Ha! Why, it takes after me!"), looks,
      holgek("They took my sky and my sword. It occurred to nobody to take my rank. Stand in the ring."), broods,
      holgek("It went badly for me, you know. I would do it again. Go."));

  boss.look("b34_walk", 0.3);
  co_await boss.walkTo(angelX - 40, angelY + 18, 1);
  boss.look(waits.picture, waits.speed);
  co_await me.steps(20);
  auto& light = create<obj_TeleportFX>(boss.x(), boss.y());
  light.sprite = spr_summonFX, light.yscale = 1.4;
  PlaySoundFX(snd_Summon);
  boss.vanish();
  co_await me.holdUntil([] { return !exists<obj_TeleportFX>(); });

  co_await me.say<15>(
      looks, holgek("You may come out from behind the brazier. An age of silence, and now I have a queue."),
      holgek("He did not see you. I thought it kinder. He had practised that speech."),
      holgek("And what do you want of me? No, let me. I so seldom get to be right."),
      holgek("You want the Kernel, too."), broods,
      holgek("So that is where my thief has gone. The heart of light. I was born on those steps."), rages,
      holgek("I BROUGHT AN ARMY, AND I NEVER GOT PAST THE GATE! AND IT SITS THERE, WITH MY WORK, IN THE WARM!"), looks,
      holgek("No human has stood in the Kernel. It is forbidden by every law that they read out to me."),
      holgek("And you have knocked down a knight of the order, merely to come and ask."),
      holgek("For an island? For justice? No. You are looking at the place where he stood."),
      holgek("You would defy the whole sacred order because a friend has gone out without you."), laughs,
      holgek("And they called ME unreasonable! Oh, I must see how far this goes."), looks,
      holgek("Hear me, {name}. I, Holgek, first of the morning, vouch for you. It will impress nobody, but it works."),
      holgek("I shall send you after him, and mark the Kernel Zone on your map, that you may go and come."),
      holgek("Be quick. He is brave, and that is exactly what it needs him to be."),
      holgek("And if there should be a trumpet anywhere about... one note would do."));
  save->MapUnlocked[findMap(room_Kernel_Zone)->index] = 1;
  ultimateOrganism = kernel::Arrived;
  dungeonRun().UsingZeanel = false;
  audio->stopAll();
  PlaySoundFX(snd_Teleport);
  co_await me.travel(Curtain::Story, room_Kernel_Zone);
}

Life holgekInChains(Actor& body)
{
  Npc me(body, holgek, "d683_Locked");
  me.shadow(0);
  me.hold(ultimateOrganism == WayFree ? Looks : Broods);
  me.balloon(ultimateOrganism == WayFree);
  co_await me.until([] { return bossesReturn != GatePassed; }); // Stainhop goes first
  while (co_await me.tapped()) {
    if (ultimateOrganism == WayFree) co_await openKernel(me, me, me.other(wikpuxID));
    me.hold(Looks);
    if (ultimateOrganism.isClosed())
      co_await me.say<2>(
          "There was a trumpet. One note, from above, and a little flat. You will tell nobody that I listened.",
          "He stood there, and said no to its face. I did not write that line. I should have liked to.");
    else
      co_await me.say<2>("Out of my presence. I did not ring.",
                         "I need no lesser being to torment me. I have my own mistakes, and they are excellent at it.");
    me.hold(Broods);
  }
}

Life wikpuxPleading(Actor& body)
{
  Npc me(body, wikpux, "b34_sad", 0.4);
  lookAt(angelX, audienceY);
  co_await me.tapped();
  co_await openKernel(me, me.other(holgekID, Resident), me);
}

const Cast cast({
    {47.1, Giver, InDungeon{9}, stainhopBitten, during(bossesReturn, StainhopMissed, MougrulFought)},
    {holgekID, Resident, {room_Holgek_Chamber, angelX, angelY}, holgekInChains},
    {47.2,
     Giver,
     {room_Holgek_Chamber, angelX + 8, landingY - 10, facingLeft},
     stainhopInChamber,
     during(bossesReturn, GatePassed, GatePassed)},
    {wikpuxID,
     Giver,
     {room_Holgek_Chamber, angelX - 66, angelY + 36},
     wikpuxPleading,
     during(ultimateOrganism, WayFree, WayFree)},
});

}
