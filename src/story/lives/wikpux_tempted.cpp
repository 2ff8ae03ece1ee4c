// Wikpux learns what he is, and that he can choose. Saishurk, who is soft and amused and always hungry, would rather that
// he had not.
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sounds/story.h"
#include "frame/sound_switches.h"
#include "story/lives/bosses_return.h"
#include "world/dungeon/door.h"
#include "world/dungeon/events.h"

using namespace story;
using namespace boss_arc;

namespace {

constexpr Id wikpuxID = 17.5, trutrekID = 76, frozenDomain = 3;
constexpr Speaker wikpux{66}, jaekwiokyx{132}, saishurk{133}, trutrek{138};
constexpr Pose stands{"b34_idle", 0.4}, droops{"b34_sad", 0.15};
constexpr Pose smiles{"b49_idle", 0.4}, laughs{"b49_laugh", 0.2}, seethes{"b49_angry", 0.1}, looms{"b49_atk05", 0.3};

// ---- he practises on a tree, as he used to --------------------------------------------------------------------------

Life regret(Actor& body)
{
  Npc me(body, wikpux, droops.picture, droops.speed);
  body.verb = "Listen";
  co_await me.tapped();
  co_await me.say<8>(
      "I hit you once, tree. I came to say that I know.",
      "{name} is building it all again. I go and look, at night. They have put back the little bowl.",
      "I thought that would help. It only shows how much there was.",
      "I wanted one thing. I wanted {name} to be my friend. It's such a small thing to break a city for.",
      "I left a question with somebody, to keep. Can a thing like me be forgiven?",
      "I know that you aren't a tree, behind me. Don't say it. I still can't hear it.", "{name}...",
      "Go back to the lady with the books, in Server City. She hears things. She'll hear where I go.");
  bossesReturn = RegretHeard;
  me.leave();
}

// ---- in the desert --------------------------------------------------------------------------------------------------

constexpr struct {
  double x, y;
} crossing{640, 560}, hidingPlace{990, 690};

Act<> doubt(Npc& me, Other friendOfOld)
{
  const Other him = friendOfOld;
  const Pose up{stands.picture, stands.speed, him}, down{droops.picture, droops.speed, him};
  music(BGM_StoryMusic08, 2000);
  co_await pan(him, 7);
  me.speakAs(wikpux);
  co_await me.say<10>(up, "Boss. So there's a word for it.",
                      "I didn't see who said it. But it fitted, all the way down.", down,
                      "Born to grow. Then the post, and the laps, and the waves. Was that me? Or only that?", up,
                      "And the city. Maybe that wasn't when I went wrong. Maybe that was when I worked.", down,
                      "But I was so happy on the rocks. That didn't feel like hunger.",
                      "It doesn't feel like hunger now. It feels like wanting to go home.",
                      "I could walk over there. It's forty steps. I could say: help me.",
                      "And if that face isn't kind any more? Then I'd know. I'd rather not know.", up,
                      "Somebody must have heard who makes us. They hear everything at that salon, in Server City.",
                      down, "But I can't go there. I stepped on it.");
  bossesReturn = DoubtHeard;
  co_await him.leave();
  placeMusic();
}

Act<bool> evolveAndInvite(Npc& me)
{
  const char* grown = smiles.picture;
  co_await me.say<2>(jaekwiokyx("Nine hundred little lives, and every one still warm inside me. What a lot of data."),
                     Pose{"b17_charge", 0.3},
                     jaekwiokyx("Oh. That was the last mouthful. Do stay; I am about to be more."));
  me.look("b17_charge_LOOP", 0.4);
  fadeMusic(0, 600);
  shake(2, 40);
  co_await me.evolve(grown);
  bossesReturn = Evolved;
  music(BGM_StoryMusic02);
  co_return co_await me.say<5>(
      "Ahh. Arms. So many, and all of them empty. I am Saishurk, it seems.",
      "Have you ever evolved? It is like the first bite, only one is the bite.", laughs,
      "And you are the famous human! The one who goes about collecting people, and then doesn't eat them.", smiles,
      "All those fights, all those little chats. You must be simply marbled with data.",
      "I should like to try this body on something good. May I?", Duel{bosses::saishurk, "Not now..."});
}

Act<bool> invite(Npc& me)
{
  const Duel duel{bosses::saishurk, "Not now..."};
  if (bossesReturn == SignalFound) co_return co_await evolveAndInvite(me);
  if (bossesReturn == SaishurkFought)
    co_return co_await me.say<1>("Seconds! How kind. This time I shall finish you.", duel);
  co_return co_await me.say<2>("You came back. Food so seldom does.",
                               "Everything that you have learned, in one sitting. Shall we?", duel);
}

Life gourmet(Actor& body)
{
  Npc me(body, saishurk);
  while (true) {
    me.look(bossesReturn == SignalFound ? "b17_idle" : smiles.picture, 0.4);
    co_await me.tapped();
    if (!co_await invite(me)) {
      placeMusic();
      continue;
    }
    bossesReturn = SaishurkFought;
    co_await me.say<1>("Lovely. Do struggle; it brings out the flavour.");
    Outcome outcome = co_await me.battle(bosses::saishurk);
    if (outcome.isWon) break;
    if (outcome.isLost)
      co_await me.say<1>(laughs,
                         "Underdone. Go and train that creature, and bring it back when it is ripe. I'll wait.");
    placeMusic();
  }
  co_await me.say<10>(
      Pose{"b49_lose"}, "Oh! It bites back. How novel.",
      "And now you stand there, being the hero. Does it feel like something?", laughs,
      "You think that I am wicked. Is the desert wicked, for being dry?", smiles,
      "Good and bad are for creatures who might have been otherwise.",
      "A Boss is born to grow. Past the next one, past the last one, past everything that lives.",
      "We don't choose it. We only find out, some sooner and some later.",
      "Knock one down, and it is a Boss lying down. Be kind to one, and it is a Boss who had a nice day.",
      "It may build a little house. It may be ever so sorry.", "It will still wake up one morning, and be hungry.",
      laughs, "I am speaking rather loudly, aren't I? One never knows who is behind a rock.");
  bossesReturn = SaishurkGone;
  const Other listener = me.bring(wikpuxID, hidingPlace.x - me.x(), hidingPlace.y - me.y(), droops.picture, facingLeft);
  co_await me.leave();
  co_await me.steps(15);
  co_await doubt(me, listener);
}

Life leftBehind(Actor& body)
{
  Npc me(body, wikpux, droops.picture, droops.speed);
  co_await me.arrival();
  co_await doubt(me, me);
}

// ---- in the snow ----------------------------------------------------------------------------------------------------

Life mercy(Actor& body)
{
  constexpr int footRaised = 3;
  Npc me(body, wikpux, "b34_atk02");
  body.verb = "Listen";
  me.hold(footRaised);
  const Other foe = me.bring(trutrekID, -54, 2, "d250_lose");
  co_await me.tapped();
  co_await me.say<11>(trutrek("Please! I only poked you because you were on my ice! I have tadpoles! Four hundred!"),
                      "Be quiet. I won. This is the part that comes next.",
                      "A Boss wins, and then it finishes. It takes the data, and it grows.",
                      "All I have to do is put my foot down.", "It wants to. I can feel it wanting, all along the leg.",
                      "Everybody knows that I will. He does. The voice in the desert did.", "So why is it still up?",
                      "When I wanted to say hello, that time, I felt it here. In the middle.",
                      "This isn't in the middle. It's more like being told.",
                      "If it's only being told, then there's somebody here that it is talking to.",
                      "And he could say no.");
  music(BGM_StoryMusic08, 2000);
  for (int frame = footRaised; frame >= 0; frame--) {
    me.hold(frame);
    co_await me.steps(15);
  }
  me.look(droops.picture, droops.speed);
  foe.look("d250_idle", 0.4);
  foe.moveTo(foe.x() - 12, foe.y());
  const auto runs = [foe] { foe.look("d250_walk", 0.4), foe.walkBy(-400, 0, 3); };
  co_await me.say<7>("No. Go home. Mind the ice, I cracked it.",
                     trutrek("You... Thank you. Thank you! I'll name one after you! I'll name forty!"), runs,
                     "Nothing happened. I didn't do it, and the sky stayed up.",
                     "I wanted to be strong so that I'd have a friend. And I paid for it with the friend.",
                     "But that was me. It's awful, and it's good. If that was me, then this was too.",
                     "Maybe I could hear the answer now. Nearly. One more day.", stands,
                     "First that voice. It's calling from under the ice, north-east of here. I'm going to tell it no.");
  bossesReturn = FoeSpared;
  foe.vanish();
  co_await me.leave();
  placeMusic();
}

const Knight atTheIce{
    .quest = bossesReturn,
    .next = IceOpen,
    .turnedAway = {"The fruit that has just let go of the branch: that is the one that the crow sees.",
                   "The hour that I spoke of has come, {name}. Here is the rope, and somebody is hanging from it.",
                   "He went under the ice to say one word. The one who waits there has thousands."},
    .asHeTurns = [] { bossesReturn = IceOpen, revealDoors(); },
    .facing = {"Frozen Domain. The ninth floor. Go and get your friend."}};

// ---- on the top floor of Frozen Domain ------------------------------------------------------------------------------

struct Friend { // as Saishurk's scenes pose him
  Other body;
  Pose stands{"b34_idle", 0.4, body}, droops{"b34_sad", 0.15, body}, pleads{"b34_scared", 0.15, body};
};

Act<> tempt(Npc& me, const Friend& him)
{
  co_await me.say<36>(
      wikpux("You're the voice. From the desert. Who are you?"),
      wikpux("I've never seen you, and it's like smelling my own straw."), laughs,
      "Naturally. We are out of the same kitchen, you and I. My name is Saishurk.", smiles,
      "Think of me as a friend. I gather that there is a vacancy.", him.droops, wikpux("Don't use that word."),
      wikpux("I had one. A real one, who came to my house."), seethes,
      wikpux("And I broke everything in reach, to be looked at. I lost it myself. Nobody took it."),
      wikpux("I came to tell you no. I'm going to go back, and ask."), smiles,
      "A friend. How sweet. Does it keep, or must one eat it fresh?",
      "I have looked into friendship, you know. I opened several who had it.", laughs, him.pleads,
      "It is what small things do so as to look like one large thing. Herring have it.", smiles, him.droops,
      "You ARE a large thing. What would you want with it?", him.stands,
      "You let a frog go today. I heard. Were you proud?", seethes, "And did the leg stop wanting?", smiles,
      "No. It will want tomorrow, too, and every day, and you must win every time.", "It only has to win once.",
      him.droops, wikpux("...I know."), seethes, "Then go back, by all means. Sit on their nice new square.",
      "They will be so polite. They will hardly move the children at all.",
      "Somebody will drop a plate behind you, and everybody will look to see what you do.",
      "Every day, for as long as you live. That is what they mean by forgiven.",
      "They will never be able to afford to forget, because they are food, and you are not.",
      "We were made to rule them and to eat them. It is not even unkind. It is only the order of the courses.",
      "I am the one creature in the world who will never be afraid of you.", smiles,
      "Stay. You need never be sorry again. Think how restful.", him.stands,
      "You are thinking of it. Good. There is just one little thread still holding, isn't there?", him.pleads,
      "And here it comes up the stairs. Why, it is my lunch from the desert.",
      "You have gone quite pale under your plates. Do you two know each other?",
      wikpux("{name}! No. Not here. Not now, I wasn't ready!"), laughs,
      "THIS is the friend? Oh, but that is delicious.", smiles,
      "The house, the city, the frog. All for this one small, soft thing.",
      "Then I see how to help you. One doesn't argue with a thread.", "One bites it.", looms,
      "It will hurt for a moment, little brother, and then nothing ever will.", "Look away, if you like.",
      wikpux("NO! {name}, RUN!"));
}

Act<> temptAgain(Npc& me, const Friend& him)
{
  co_await me.say<6>(him.droops, "...and then they would put up a fence. Only a low one. For your own sake.",
                     "That is all that a friend is, you see: somebody who has not been frightened yet.", seethes,
                     "Oh, really. Again? We were getting on so well.", him.pleads,
                     "You are like a bit of gristle, Keplar. One keeps finding you.", smiles,
                     wikpux("{name}, don't. Please. I'm not worth {pet} getting hurt."), looms,
                     "There, he agrees with me. I'll chew more thoroughly this time.");
}

Act<> seize(Npc& me, Other victim)
{
  constexpr double reach = 56, lifted = 14;
  const Other him = victim;
  me.play("b49_atk01", 0.4);
  co_await me.walkTo(him.x() + reach, me.y() - 1, 8);
  shake(4, 10, snd_hit01);
  me.look(seethes.picture, seethes.speed);
  him.look("b34_dmg", 0.15);
  him.moveTo(him.x(), him.y() - lifted);
  if (Actor* held = him.find()) held->YY = lifted;
}

Act<> carryOff(Npc& me, const Friend& him)
{
  const Other victim = him.body;
  music(BGM_StoryMusic03);
  co_await me.say<1>(seethes, him.pleads, "He cheered. I was being hit, and my own brother CHEERED.");
  co_await seize(me, victim);
  const Other coils = me.bring(-1, victim.x() - me.x(), victim.y() + 1 - me.y(), "spr_Saishurk_Coils");
  coils.shadow(0);
  co_await me.say<14>(
      "Come here.", "I explained it so nicely. And you are still holding on to that thread, with no hands.",
      "You are a weapon. Somebody took great pains over you.",
      "You were made to break this world and sit on the pieces.", "And you want to be PATTED.",
      wikpux("Forgive me, {name}. For today, I mean. The other one... go on keeping it. Please."),
      "Ugh. It is like finding a hair in something.", "No, Keplar, don't answer. He shan't hear it anyway.",
      "I won't kill him. One doesn't throw out a good knife because there is jam on it.",
      "I shall take him somewhere quiet, and go through his head with a spoon.",
      "The rocks. The little house. The wooden you. Out it all comes, one at a time.",
      "And when he is clean, I'll hold up a mirror, and he will like what he sees.",
      "We shall meet again, all three. Only he won't know you.",
      "Run home to Log-In Village, and tell old Melthok. He is so good at being sorry for people.");
  bossesReturn = CarriedOff;
  bossesReturn.close();
  coils.dissolve(0.2), victim.leave();
  co_await me.leave();
  fadeMusic(0, 2500);
  co_await me.steps(75);
  mournFloor("Wikpux is gone. Melthok should hear of it, in Log-In Village.");
}

Life tempter(Actor& body)
{
  Npc me(body, saishurk, smiles.picture, smiles.speed);
  const Friend him{me.other(wikpuxID)};
  me.expect(bosses::saishurkAgain);
  co_await me.arrival();
  music(BGM_StoryMusic03);
  if (bossesReturn == IceOpen) co_await tempt(me, him);
  else co_await temptAgain(me, him);
  bossesReturn = FoughtOver;
  if (co_await me.battle(bosses::saishurkAgain)) co_return co_await carryOff(me, him);
  co_await me.say<3>(looms, him.droops, "There, little brother. That is what you were leaning on.", seethes,
                     "I shan't eat it in front of you; you would only make a memory of it.", smiles,
                     "Go home, Keplar, and train, if you must. We have such a lot still to talk about.");
  co_await me.travel(Curtain::Back, room_MainRoom);
}

Life tempted(Actor& body)
{
  Npc me(body, wikpux, stands.picture, stands.speed);
  me.balloon(false);
  co_return;
}

const When isTempted = during(bossesReturn, IceOpen, FoughtOver);

const Cast cast({
    {wikpuxID, Giver, {room_Modular_Forest, 672, 404}, regret, during(bossesReturn, MuralSaved, MuralSaved)},
    {74,
     Giver,
     {room_Sizzling_Desert, crossing.x, crossing.y},
     gourmet,
     during(bossesReturn, SignalFound, SaishurkFought)},
    {wikpuxID,
     Giver,
     {room_Sizzling_Desert, hidingPlace.x, hidingPlace.y, facingLeft},
     leftBehind,
     during(bossesReturn, SaishurkGone, SaishurkGone)},
    {wikpuxID,
     Giver,
     {room_Snow_Land, 480, 400, facingLeft},
     mercy,
     during(bossesReturn, SeenInTheSnow, SeenInTheSnow)},
    {70, Giver, {room_Snow_Land, 996, 296}, atTheIce, during(bossesReturn, FoeSpared, FoeSpared), awaited},
    {wikpuxID, Giver, {InDungeon{frozenDomain}, 215, 175}, tempted, isTempted},
    {74.1, Giver, {InDungeon{frozenDomain}, 329, 175, facingLeft}, tempter, isTempted},
});

}
