// Under the desert Saishurk makes a weapon of the friend, swallows him, and finds something in him that it has no name for.
#include "art/portrait/speakers.h"
#include "data/rooms/home.h"
#include "data/rooms/story.h"
#include "data/sounds/battle.h"
#include "data/sounds/common.h"
#include "data/sounds/cries.h"
#include "data/sounds/story.h"
#include "story/bosses.h"
#include "story/lives/admirer.h"
#include "story/lives/knights.h"
#include "story/partner.h"
#include "story/rooms/processor_domain.h"
#include "world/dungeon/door.h"

using namespace story;
using namespace knights;
using namespace processor;
using admirer::wikpux;

namespace {

constexpr Id friendID = 94, saishurkID = 95;
constexpr Speaker saishurk{133}, zaedrek{157}, wiovshokis{158}, recording{art::unseenSpeaker, nullptr};
constexpr Spot saishurkSpot{392, 172}, doorway{269, 400}, inTheKnightsWay{338, 214};

// ---- Kraizdost has followed the trail ---------------------------------------------------------------------------------

Life onTheTrail(Actor& body)
{
  Npc me(body, kraizdost);
  constexpr auto plays = [] { playRecorder(true); };
  constexpr auto stops = [] { playRecorder(false); };
  constexpr Said plea = recording("...keep it for me...");
  co_await me.tapped();
  co_await me.say<22>(
      "Stop. Mind your feet, you are standing on the evidence.",
      "Kraizdost, of the order. Fact: you are {name}. Guess: Paipyxgant told you, eventually.",
      "Two came this way. One has no feet to speak of. The other has four, and dug in all of them.",
      "Somebody has wiped the trail, very neatly. But this machine hears everything, and I saved one scrap.",
      [] { fadeMusic(0, 400); }, plays,
      recording("...kkhhh... won't... kkh... can't make me like it... khh... if anybody hears this..."), stops,
      "The rest is damaged. It catches on the last four words. Listen.", plays, plea, plea, plea, stops,
      [] { fadeMusic(1, 3000); }, "It goes on like that. I have listened for two days.",
      "Keep what? I have searched the whole floor. Fact: he left nothing here.",
      "Guess: he left it somewhere else, some time ago.", "Ah. You have the face of somebody who has it in a pocket.",
      "I shall not ask, {name}. It would only be a fact, and I think that it is more.",
      "Here is what I do know. This dungeon is a processor. It takes data in, and something else comes out.",
      "Below us nothing is left alive. They were not fought, they were tasted. You will see.",
      "And since this morning all the power in these walls has been flowing to the last floor.",
      "Guess: it is not for the lamps.",
      "My orders are to report what I have found, so that Sashez can come and end it.",
      "She would end both of them. She would not notice that there were two.",
      "Fact: it is a long way, and I am known to walk slowly. There, I have opened the way on.",
      "The ninth floor, {name}. Be quicker than my report.");
  ultimateOrganism = FriendHeld;
  co_await me.leave();
  create<obj_D_Dungeon_Portal>(portalSpot.x, portalSpot.y);
  flash(snd_Summon);
}

// ---- the last floor ---------------------------------------------------------------------------------------------------

void roar(const Opponent& boss) { shake(5, 30, voiceSound(findSpecies(boss.species)->voice, Mood::Displeased)); }

// These two pictures gather themselves once, and then stay at their height.
constexpr const char *conjuring = "b49_atkSP_02", *towering = "b185_evolve";

void keepAtHeight(Actor& body)
{
  constexpr double from = 0.45, to = 0.75;
  bool isHeld = body.sprite == pictureCalled(conjuring) || body.sprite == pictureCalled(towering);
  if (isHeld && body.frame >= to * body.sprite->frames) body.frame = from * body.sprite->frames;
}

const Pose amused{"b49_idle", 0.4}, cross{"b49_angry", 0.2}, lecturing{"b49_atk05", 0.25}, conjures{conjuring, 0.3};

Act<> turnHim(Npc& me, Other captive)
{
  const Other him = captive;
  music(BGM_StoryMusic02);
  co_await me.say<29>(
      wikpux("{name}... no. Go back. It wanted you to come."),
      "{name}! At last. We have been keeping ourselves for you.",
      "Do come in. You'll have seen the staff on your way. I am afraid that I was nervous, and I nibbled.",
      "I have had your friend for weeks now, and I have been so patient.", cross,
      "I showed him villages. Ripe ones. He shut his eyes.",
      "I starved him. He said that he had been hungrier for other things.",
      "I hurt him, a little, as one pinches a loaf. He APOLOGISED.",
      "A Boss! The finest that ever hatched! Lying on the floor, being sorry!", lecturing,
      "We are made to grow, and to eat whatever stops us, until only one is left.",
      "It is written in every line of us. I did not choose it. I merely have the manners to enjoy it.", amused,
      "And he says no. On account of a human who once looked at him.", Pose{"b34_lose02", 0.15, him},
      wikpux("Twice. On the rocks. And in the city, after. When I'd done the worst that I could."), lecturing,
      "You hear? It is like that all day.",
      "So I thought: it is not his fault. He has something stuck in him, like a stone in a plum.",
      "And I found this lovely old machine. It takes data in, and leaves out whatever one likes.",
      "I have been through him twice. The stone is quite small. It is about your size.", amused,
      "One cannot cut it out, it has roots everywhere. But one can turn everything else up.",
      "The hunger. The temper. That part which liked the breaking; he told you about that?",
      "So loud that he will never hear you again.", wikpux("I chose. I let the frog go. I CAN choose."), conjures,
      [] { setMachine(Machine::Awake), shake(2, 30, snd_Charge); }, Pose{"b34_worried", 0.2, him},
      "Yes, and it was sweet. One should try everything once.", "Hold still, now. This is what you are for.",
      [] { setMachine(Machine::Gripping), shake(4, 20); }, Pose{"b34_being_controlled", 0.4, him}, wikpux("AAAH!"),
      wikpux("It's loud. It's the city again, it's so LOUD..."),
      wikpux("{name}! Whatever comes out, don't go easy on it! It won't be me! Stop it! PROMISE!"),
      "There goes the house that he built.", "There goes the little wooden Keplar.",
      "There goes your name. Oh, he is holding on to that one.", "And... there.");
  co_await him.evolve("b87_idle", Light::Purple);
  setMachine(Machine::Awake);
  co_await me.say<5>(
      Pose{"b87_atk03", 0.3, him}, [] { roar(bosses::zaedrek); }, zaedrek("HHHRRRAAAAAAHHH!"), lecturing,
      Pose{"b87_idle", 0.4, him}, "Zaedrek. Isn't he tall, without all that loyalty?",
      "And look: hands. He always did want some.", "Call him, do. Call him anything. It is all the same to him now.",
      "Zaedrek, dear, this is nobody. Finish it.");
}

void becomeOne(Npc& me, Other him)
{
  him.hide();
  me.moveTo(socketSpot.x, socketSpot.y);
  me.look(towering, 0.3);
  me.speakAs(wiovshokis);
}

Act<> swallowHim(Npc& me, Other captive)
{
  const Other him = captive;
  him.look("b87_lose");
  me.look(cross.picture, cross.speed);
  co_await me.steps(35);
  co_await him.evolve("b34_lose02");
  co_await me.say<5>(
      lecturing, "He pulled that last blow. With nothing left in his head, he PULLED it.",
      "All that work, and it comes out a friend again. You are a spoiled dish, little brother.", cross,
      "No use as a Boss. No use as a weapon.", amused,
      "Still, it is such good data. And I was brought up not to leave anything.", conjures,
      [] { setMachine(Machine::Gripping); }, Pose{"b34_being_controlled", 0.4, him},
      "If you will not be strong, then I shall be strong with you. Stone and all.");
  shake(3, 60, snd_BlackHole);
  co_await me.walkTo(socketSpot.x + 1, socketSpot.y - 8, 2);
  flash(none, 3, black);
  him.hide();
  me.moveTo(socketSpot.x, socketSpot.y);
  co_await me.evolve(towering, Light::Dark);
  becomeOne(me, him);
  setMachine(Machine::Awake);
  co_await me.say<6>([] { roar(bosses::wiovshokis); }, "Ohhh. So THAT is what he was sitting on.",
                     "Two Bosses in one skin. Every line of him is mine. I am Wiovshokis.",
                     "You may stop listening for him. There is no hope in here, and no friend. I have looked.",
                     "There is only fear left in the world, and all of it is other people's.",
                     "Nobody shall ever tell me again what to do. Not even whoever it is that always has.",
                     "And I find that I have room for something small. Come here, {name}.");
}

Act<> letHimGo(Npc& me, Other captive)
{
  const Other him = captive;
  me.look("b185_lose02", 0.2);
  co_await me.say<9>(
      "No. I am two Bosses. You are a pet and a person. This does not add up, and I won't have it.",
      "I shall simply go deeper. There must be more in him. There is that stone; I'll crack it.",
      [] { fadeMusic(0, 2500); }, "What is this? It's a rock. Somebody is sitting on a rock, being asked his name.",
      "That is all? That is not strength. No Boss was made with this. Why is it so WARM? Take it out!",
      [] { roar(bosses::wiovshokis); }, "AAAAAAAAAHHH!", "...", "......", "...",
      "Oh. It stops, when he thinks of that. So the hunger can stop.");
  co_await curtainFalls(Curtain::Story);
  setMachine(Machine::Asleep);
  me.moveTo(saishurkSpot.x, saishurkSpot.y);
  me.look(amused.picture, 0.2);
  me.speakAs(saishurk);
  him.look("b34_lose");
  him.hide(false);
  co_await curtainRises();
  music(BGM_StoryMusic08, 3000);
  co_await me.steps(30);
  co_await me.say<10>(
      "There. Have him back. He disagrees with me.",
      "I have eaten nine hundred creatures, {name}, and I never once tasted any.",
      "He had one afternoon on some rocks, and it has lasted him all his life.",
      "I thought that the hunger was me. One does. It was there when I woke, and it knew my name.",
      "But for a moment I was in there without it, and there was still somebody. Quite a small person.",
      "{sad}So it was put on. Like a collar. And I have been going about, showing off the buckle.",
      "Grow, and eat, until only one is left. I never asked who is waiting for that one.",
      "{sad}I was made to be hungry. Who was it that never asked me?",
      "I have a maker, and we have not been introduced. I think that I shall go and be rude to it.",
      "Take him home. And if it keeps, this thing of yours... perhaps one day you might put a little by.");
  co_await me.steps(15);
  co_await me.say<1>(Pose{"b49_laugh", 0.25}, "{glad}Ha! Your face! No, no. I should only eat it. Goodbye, {name}.");
  co_await me.leave();
}

Act<> rescue(Npc& me, Other captive)
{
  const Other him = captive;
  co_await me.steps(40);
  const Other knight = me.bring(kraizdostID, 24, 36, kraizdost.picture, facingLeft);
  knight.appear();
  me.speakAs(kraizdost.speaker);
  co_await me.steps(20);
  co_await me.say<8>("Fact: I am late.", "I meant to be. I had not meant to be quite so good at it.",
                     "One Boss has gone off by itself, laughing. I have no column for that.", "And one is here.",
                     "My orders are very clear about this one. They have his picture on them.",
                     "He has no strength left at all. It would take one stroke. He would not even wake.",
                     "Fact: he flattened a city. Fact: an hour ago he was Zaedrek. Fact: he can be made so again.",
                     "Any knight would do it. It would be done before you had crossed the floor.");
  const Partner partner(me, doorway);
  co_await partner.goTo({doorway.x, inTheKnightsWay.y + 36}, 6);
  co_await partner.goTo(inTheKnightsWay, 5);
  co_await me.say<14>(
      "...", "You have crossed the floor.", "So has {pet}, who can hardly stand.",
      "Guess: I should have to go through both of you, and you would make it take all day.",
      [=] { him.look("b34_lose02", 0.15); },
      "And now he is trying to get up, so as to be in front of YOU. Do lie down.",
      "I have followed that trail for nine floors. I have never seen anybody dig in his feet for nine floors.",
      "Fact: this is a Boss.", "Guess: no, it isn't.",
      "I have never put a guess in a report. I shall write that I found no monster here.",
      "Sashez will be furious. She will say it once, and it will last a month.",
      "If I am wrong, I shall come back, and then I shall be early.",
      "He needs rest, somewhere that he knows. There is a house, I believe. With a hole.",
      "Keep an eye on him, {name}. And see your scholar in Server City; this is not over.",
      "Stand close, all three. I shall take you there.");
  ultimateOrganism = FriendRests;
  co_await me.steps(40);
  knight.leave();
  partner.leave();
  co_await him.leave();
  co_await me.travel(Curtain::Story, room_Puljell_House);
}

Act<> faceZaedrek(Npc& me, Other captive)
{
  const Other him = captive;
  if (ultimateOrganism == FriendHeld) {
    co_await me.tapped();
    ultimateOrganism = FriendTurned;
    co_await turnHim(me, him);
  } else {
    setMachine(Machine::Awake);
    me.expect(bosses::zaedrek);
    co_await me.arrival();
    music(BGM_StoryMusic02);
    co_await me.say<3>("{name}! Back for seconds. I do admire an appetite.",
                       "He has not asked after you. I mention it in case you were going to.",
                       "Zaedrek, dear. It's nobody again.");
  }
  ultimateOrganism = ZaedrekFought;
  if (co_await me.battle(bosses::zaedrek)) co_return;
  co_await me.say<2>([] { roar(bosses::zaedrek); }, zaedrek("HHHRRRAAAAHHH!"), Pose{"b49_laugh", 0.2},
                     "{glad}He is all mine now. Run home and train, and bring a Vaccine. "
                     "We shall be on the ninth floor.");
  co_await me.travel(Curtain::Back, room_MainRoom);
}

Life captor(Actor& body)
{
  Npc me(body, saishurk, amused.picture, amused.speed);
  const Other him = me.other(friendID);
  me.always([&body] { keepAtHeight(body); });
  if (ultimateOrganism < FriendSwallowed) {
    co_await faceZaedrek(me, him);
    ultimateOrganism = FriendSwallowed;
    music(BGM_StoryMusic02);
    co_await swallowHim(me, him);
  } else {
    becomeOne(me, him);
    setMachine(Machine::Awake);
    me.expect(bosses::wiovshokis);
    co_await me.arrival();
    music(BGM_StoryMusic02);
    co_await me.say<3>("Still listening for him? That is only my stomach.",
                       "I told you what is left. It is fear, and you have carried yours down nine floors for me.",
                       "How thoughtful, {name}. Give it here.");
  }
  ultimateOrganism = WiovshokisFought;
  if (!co_await me.battle(bosses::wiovshokis)) {
    co_await me.say<3>(
        "There. Did a friend come? Did anything?", "Only fear is left. I did say.",
        "Go home and grow some more. And be quicker next time. Once my special is ready, nobody gets up.");
    co_await me.travel(Curtain::Back, room_MainRoom);
  }
  co_await letHimGo(me, him);
  co_await rescue(me, him);
}

Life captive(Actor& body)
{
  Npc me(body, wikpux, ultimateOrganism == FriendHeld ? "b34_lose" : "b87_idle");
  me.balloon(false);
  while (co_await me.tapped()) co_await me.say<1>("I'm sorry. I dug in my feet, all the way. It wasn't enough.");
}

// ---- at home again ----------------------------------------------------------------------------------------------------

const Talker resting{
    .who = {wikpux, "b34_lose02", 0.12},
    .talks =
        {{.when = at(FriendRests),
          .lines =
              {"You came all the way down. I heard you. Even in there, even when it was loud.",
               "After the city, and the snow, and that thing with my face in it. You never once gave up on me.",
               "What I asked you, under the ice: tell me when I can stand up for it. Thank you, {name}. My friend."},
          .isNews = true}},
    .smallTalk = {{"I've been lying here, counting what I broke. I'll make up for it, {name}. There has to be a way.",
                   "It would have to be something big. I'll know it when it comes. I have to."}}};

const Cast cast({
    {kraizdostID, Giver, {room_Processor_Domain_Mid_Floor, portalSpot.x, portalSpot.y}, onTheTrail, at(TrailFound)},
    {friendID,
     Giver,
     {room_Processor_Domain_Final_Floor, socketSpot.x, socketSpot.y},
     captive,
     at(FriendHeld, WiovshokisFought)},
    {saishurkID,
     Giver,
     {room_Processor_Domain_Final_Floor, saishurkSpot.x, saishurkSpot.y, facingLeft},
     captor,
     at(FriendHeld, WiovshokisFought)},
    {90, Resident, {room_Puljell_House, 335, 144, facingLeft}, resting, at(FriendRests, FionaneFought)},
});

}
