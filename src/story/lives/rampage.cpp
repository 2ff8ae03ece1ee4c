// The little admirer has had himself rebuilt as the giant Rasthilpop, and wrecks Server City.
#include "data/pictures/effects.h"
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sounds/cries.h"
#include "data/sounds/story.h"
#include "frame/flourishes.h"
#include "story/lives/admirer.h"
#include "story/partner.h"

using namespace story;
using namespace admirer;

namespace {

constexpr Id giantID = 18, guideID = 25, brarfovaID = 2;
constexpr Speaker guide{70}, rasthilpop{67}, brarfova{9};
const Opponent giant50{.species = 86.1, .level = 50, .boost = boost, .music = BGM_StoryMusic02};

constexpr auto roar = [] { shake(5, 30, voiceSound(findSpecies(giant50.species)->voice, Mood::Displeased)); };

Life distantRoar(Actor& body)
{
  Npc me(body, brarfova);
  co_await me.arrival();
  fadeMusic(0, 600);
  co_await me.steps(25);
  roar();
  co_await me.steps(45);
  co_await pan(me.other(brarfovaID, Resident), 10);
  co_await me.say<1>("That was no trolley, {name}! That came from beyond Sewer Road. Come here, I'm looking into it!");
  littleAdmirer = RoarHeard;
  fadeMusic(1, 1500);
}

// Every blow of his raises dust, until he is beaten.
Life rampaging(Actor& body)
{
  Npc me(body, rasthilpop, "b86_atk04", 0.25);
  const SpriteRef striking = body.sprite;
  body.isTappable = body.hasNews = false;
  while (true) {
    co_await me.until([&] { return body.sprite == striking && body.frame < 1; });
    co_await me.until([&] { return body.sprite == striking && body.frame >= striking->frames / 2.; });
    for (int puff = 0; puff < 3; puff++)
      create<obj_CollectItem>(body.x + body.xscale * (24 + 14 * puff), body.y - puff % 2 * 6).sprite = spr_Dust;
    shake(1.5, 5, snd_stomp);
  }
}

Act<> showTheRuins(Npc& me, Other giant)
{
  const town::Point ruins = town::pointOf(town::Building::Restaurant), square = town::pointOf(town::Spot::Maelis);
  lookAt(ruins.x - viewWidth / 2.0, ruins.y);
  music(BGM_StoryMusic03);
  co_await me.arrival();
  pan(ruins.x, ruins.y - 30, 0.5);
  co_await me.say<3>("{name}! You came. Mind the glass. It is mostly glass, here.",
                     "This was the street of kitchens. At this hour you could not hear yourself think for frying.",
                     "{sad}Everybody got out. I counted them onto the trolleys, and then I counted again.");
  co_await pan(square.x + viewWidth / 3.0, square.y - 20, 9);
  co_await me.say<3>("It takes nothing, and it eats nothing. It knocks a house down, and then it looks round.",
                     "As if it were waiting for something. Then it does the next one.",
                     "It does not tire, and it will not stop by itself. There, on the square!");
  music(BGM_StoryMusic02);
  co_await pan(giant, 12);
  co_await me.say<11>("Rasthilpop. I know it from one drawing, in a book that I had taken for a fairy tale.", roar,
                      rasthilpop("GRRRAAAOOOHHH!"),
                      "Those plates are from Mecha Plant. They are bolted on. Somebody ASKED for that.",
                      "And there is a creature underneath. I get a reading, very faint. Very young.",
                      "It matches a Wikpux. Before that a Puljell, and before that... Why are you looking like that?",
                      "You know him.", "{sad}Oh, {name}. It is you that he keeps looking round for.",
                      "I have tried talking. I don't think that words get through the armour any more.",
                      "But it feeds on his strength. Wear that down, and the plates should come off him.",
                      "He is a Virus, so a Vaccine would hit him hardest. Keep moving, and guard when he rears up.",
                      "{sad}Stop him. And if there is any way at all, bring him back.");
  littleAdmirer = GiantFought;
  co_await me.say<1>(roar, rasthilpop("LOOOOK... AT... MEEEEE!"));
}

Act<> backForMore(Npc& me, Other giant)
{
  const Other sight = giant;
  lookAt(sight);
  music(BGM_StoryMusic02);
  co_await me.arrival();
  co_await me.say<3>("{sad}{name}, thank goodness. He stopped when you left. Then he began again, harder.",
                     "He is still in there. Wear the armour down!", roar, rasthilpop("GRRRAAAOOOHHH!"));
}

Act<> confession(Npc& me, Other giant)
{
  const Other himself = giant;
  co_await me.say<3>(roar, Pose{"b86_lose", -1, himself}, rasthilpop("GRAAAOOH! GRRAAH!"),
                     rasthilpop("GRRH... KRRK... KLANK..."), rasthilpop("...rrh... ow..."));
  fadeMusic(0, 1000);
  co_await me.steps(20);
  co_await himself.evolve("b34_lose");
  co_await me.steps(45);
  me.speakAs(wikpux);
  music(BGM_StoryMusic08, 3000);
  co_await me.say<13>(
      "...", "It's quiet. It was so loud in there.", "{name}? Is that you? You're all dusty.",
      Pose{"b34_sad", 0.15, himself}, "I did that. I did all of that. Don't tell me that it was the machine.",
      "I went to Mecha Plant. I lay down on the belt, and I said: take out whatever loses.",
      "They asked if I was sure. They're only machines, and even they asked.",
      "Then I was big, and nothing hurt. I thought, now I only need somewhere with lots of people to see.",
      "I pushed one tower. Just to show that I could. And they all ran.",
      "So I thought it must have been too small a tower.", "I won, {name}. Everything fell down. Nobody clapped.",
      "There was a kitchen with the table laid. Five bowls. One was a little one.",
      "I know how long it takes to build a house. I KNOW that.",
      "And I kept looking round. Even in there. I wanted you to see.");
  const Spot outOfView{himself.x() + 10, himself.y() + 246}; // where the street lies between the hedges
  const Partner partner(me, outOfView);
  const Spot beside{himself.x() + 60 + partner.reach(), himself.y() + 6};
  co_await partner.goTo(beside, 5);
  partner.faceLeft();
  co_await me.steps(30);
  co_await me.say<13>(
      "It wasn't ever the winning, was it?", "It was how you look at {pet}. I thought one had to win to get that.",
      "But {pet} loses sometimes. I watched. And you look just the same.",
      "You looked at me like that on the very first day. On the rocks, when I flew so far.",
      "I had it already. I had it, and I went off to earn it.",
      "I'm sorry. It's too small a word. I used to have so many.",
      "Can you forgive me? No, don't answer. You would. You'd do it right now, and I couldn't bear it.",
      "Keep it for me. I'll come and ask when I'm somebody who can hear it.",
      "Something in me liked the breaking, {name}. It was there before the bolts. I have to find out what it is.",
      "Far away from houses.", "The lady with the books stayed, when everybody ran. She kept calling to me.",
      "Go to her, over by the laboratory. She'll know how a city is put back.",
      "{glad}Thank you for stopping me. You're still wonderful.");
  littleAdmirer = Forgiven;
  co_await himself.leave();
  co_await me.steps(30);
  partner.show("walk");
  co_await partner.walkTo(outOfView.x, outOfView.y, 5);
  partner.vanish();
}

Life rampage(Actor& body)
{
  Npc me(body, guide);
  const Other giant = me.other(giantID), watching = me.other(guideID, Resident);
  watching.face(giant);
  me.expect(giant50);
  if (littleAdmirer == CalledToCity) co_await showTheRuins(me, giant);
  else co_await backForMore(me, giant);

  Outcome outcome = co_await me.battle(giant50);
  if (!outcome.isWon) {
    co_await me.say<3>(roar, rasthilpop("GRRAAAOOH! AGAIN! AGAAAIN!"),
                       "Get back! {pet} can't stand up to him like this. Go home, {name}, and heal.",
                       "Train, and bring a Vaccine if you have one. I'll keep him on the square until you're back.");
    co_await me.travel(Curtain::Back, room_MainRoom);
  }
  co_await confession(me, giant);
  placeMusic();
  co_await pan(watching);
}

bool isUnderAttack() { return littleAdmirer.isAt(CalledToCity, GiantFought); }

const Cast cast({
    {17, Narrator, {room_LogIn_Village}, distantRoar, [] { return littleAdmirer.isAt(Embittered, RoarHeard - 1); }},
    {giantID, Giver, town::Spot::Rasthilpop, rampaging, isUnderAttack},
    {giantID, Narrator, {room_Server_City}, rampage, isUnderAttack},
});

}
