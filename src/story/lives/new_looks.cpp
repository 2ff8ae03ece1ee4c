// Those who have a skin to give, once the salon is open.
#include "data/rooms/world.h"
#include "story/patterns.h"

using namespace story;

namespace {

struct Skin {
  int flag;
  void unlock() const { save->SkinUnlocked[flag] = true; }
  bool isToBeHad() const { return badGirls.isClosed() && !save->SkinUnlocked[flag]; }
};
constexpr Skin fineFeathers{0}, showStopper{2}, oldPuljell{3}, oldBlackPuljell{4}, oldBogrix{5}, royal{6};

When hasStill(Skin skin)
{
  return [=] { return skin.isToBeHad(); };
}

// ---- Hezaexpax still believes what he reads -------------------------------------------------------------------------

Life amends(Actor& body)
{
  Npc me(body, 90);
  co_await me.tapped();
  co_await me.say<5>("{name}! Don't run, I am not arresting you. I have come to print a correction.",
                     "You are not an egg thief. Krabish made it up, and I swallowed it whole. I regret the error.",
                     "I check everything now. I looked up how to say sorry, and it said: with a present.",
                     "So here is a skin, Fine Feathers. It is the best in the world. I read that in two places!",
                     "Take a Hezaexpax or a Krouxthith to Douzjyx, at the salon in Server City. She will fit it.");
  fineFeathers.unlock();
  me.leave();
}

// ---- for a duel -----------------------------------------------------------------------------------------------------

struct Examiner {
  Who who;
  Opponent foe;
  Skin skin;
  Lines challenge, accepted, keplarLost, keplarWon;

  Life operator()(Actor& body) const
  {
    Npc me(body, who.speaker);
    while (true) {
      me.look(who.picture, who.speed);
      co_await me.tapped();
      if (!co_await me.say(challenge, Duel{foe, "No, thanks..."})) continue;
      co_await me.say(accepted);
      Outcome outcome = co_await me.battle(foe);
      if (outcome.isWon) break;
      if (outcome.isLost) co_await me.say(keplarLost);
    }
    co_await me.say(keplarWon);
    skin.unlock();
    me.leave();
  }
};

Opponent examining(Id species)
{
  return {.species = species, .level = 80, .boost = 7, .health = 2200, .differs = [](Creature& c) { c.hpIV = 25; }};
}

// Stuslova does nothing without its proper ceremony.
const Examiner stuslova{
    .who = {120},
    .foe = examining(164),
    .skin = showStopper,
    .challenge = {"Approach by three steps, and bow. No, that was a nod. We shall enter it as a bow.",
                  "I am Stuslova, Keeper of the Festal Robe. It has lain in lavender since these ruins had a roof.",
                  "It may go only to one who is both strong and noble. I can test the first, and guess the second."},
    .accepted = {"Then we salute, we turn, and I fall on you from a height. It is all in the order of service."},
    .keplarLost = {"Nobly fallen! Resolve, full marks; strength, see me again. Train, and we begin from the bow."},
    .keplarWon = {"I am defeated, and in the correct order. You even waited while I found my place.",
                  "That is strength, and that is manners. A bargain is a bargain.",
                  "Receive the skin called Show Stopper. It was cut for a Wodop, and let out for a Stuslova.",
                  "Douzjyx, in Server City, will do the robing. Tell her that there is meant to be a gong."}};

// Faifop reports everything to a queen who is not there.
const Examiner faifop{
    .who = {152},
    .foe = examining(463),
    .skin = royal,
    .challenge = {"Halt! Faifop, Royal Commando, Third Wing. Do not admire the colours. They are camouflage.",
                  "Her Majesty Queen Faelpuzeth has felt a hum in her left feeler. It is her own royal signal.",
                  "I have traced the hum. It is you. Majesty, it's a sort of tall grub, over.",
                  "My orders are to find out whether you deserve to hum. By force."},
    .accepted = {"Engaging the grub, Majesty. If I do not return, somebody water my flower. Over."},
    .keplarLost = {"Majesty, the hum has stopped. Grub: train harder, and report back here. Out."},
    .keplarWon = {"Majesty, I have been sat on. Repeat, sat on. Over.", "...She says that she could have told me so.",
                  "You are worthy. By her order I issue you two skins from the royal wardrobe: Swift Moves, and Gala.",
                  "They fit a Faelpuzeth only. Take one to Douzjyx, the beautician in Server City.",
                  "This meeting did not take place. You saw a butterfly. Out."}};

// ---- for fifty of something -----------------------------------------------------------------------------------------

struct Glutton {
  Who who;
  Skin skin;
  Goods wants;
  Lines asks, tooFew, thanks;

  Life operator()(Actor& body) const
  {
    Npc me(body, who);
    const Request request{.reminder = asks, .offer = {wants, "No..."}, .tooFew = tooFew};
    do co_await me.tapped();
    while (!co_await receive(me, request));
    skin.unlock();
    co_await me.say(thanks);
    me.leave();
  }
};

constexpr Goods bigMeat{50, 2}, sirloin{50, 202}, cubeMeat{50, 201};

// He is four, and everything was better when he was three.
const Glutton puljell{
    .who = {122, "d3_idle"},
    .skin = oldPuljell,
    .wants = bigMeat,
    .asks = {"You young people. I remember when all this was fields.",
             "It is still fields. But they were BETTER fields.",
             "And Puljells were a proper red. You could warm your hands on one.",
             "I've kept my old skin. Old Times, I call it. They don't make that red any more.",
             "Nor the portions. I'd part with it for one meal like we used to have.",
             "That's 50 Big Meat. We called that a snack. "
             "Log-In Village has a Meat Field, or Taswane of Dina Plains is late with it."},
    .tooFew = {"In my day fifty had more in it. 50 Big Meat, straight from the field."},
    .thanks = {Pose{"d3_win", 0.15}, "Now THAT is a plate! That takes me right back to last spring!",
               Pose{"d3_eat", 0.15}, "Mmf. Grmf. Not as good as it was. Mmf. Is there more?", Pose{"d3_idle", 0.4},
               "The skin is yours. Don't put it on anything but a Puljell.",
               "Douzjyx in Server City will fit it. I knew her when she was an egg. It was the egg next to mine.",
               "Now I must have my nap. I'm nearly five, you know."}};

// He is a creature of the night, and would like that to be noticed.
const Glutton blackPuljell{
    .who = {{123, "Puljell (Black)"}},
    .skin = oldBlackPuljell,
    .wants = sirloin,
    .asks = {"Go away. I am brooding.", "Not that far. You can't see it from there.",
             "I am darkness. I have always been darkness. Anybody who says that I used to be yellow is lying.",
             "There is no skin called Old Times under this rock, and my mother did not sew my name in it.",
             "But if there were, I would want it taken a long way off.",
             "For a price. The void within me must be fed, and it is fussy.",
             "50 Sirloin. Log-In Village has a field of them, or is fated to. No gristle; the void doesn't like it."},
    .tooFew = {"The void has counted. It wants 50 Sirloin, and it was looking forward to them."},
    .thanks = {Pose{"d4_win", 0.15}, "YIPPEE! I mean: it is as I foresaw.", Pose{"d4_eat", 0.15},
               "Nom. Nom nom. Such bleakness. Nom.", Pose{"d4_idle", 0.4},
               "Take the thing. It is like a buttercup. I was so happy in it, it was horrible.",
               "Douzjyx in Server City can put it on any black Puljell who has no shame.",
               "I return now to the shadows. I have to be in by six."}};

// Bogrix slides off everything, and loves whatever has corners.
const Glutton bogrix{
    .who = {124},
    .skin = oldBogrix,
    .wants = cubeMeat,
    .asks = {"Careful, I'm not parked! I stopped here by luck.",
             "Everything's round in Snow Land. The hills, the snowballs, me.",
             "I put my dinner down, and it's in the next valley. I've been a dinner behind for weeks.",
             "But I have heard of a meat with CORNERS.", "You put it down, and it stays where it is. Imagine!",
             "I'd give my old skin for that. Old Times, with the violet back. It's hardly been skidded on.",
             "50 Cube Meat. It grows in Log-In Village, unless those sisters in Dina Plains haven't got round to it."},
    .tooFew = {"That's not enough corners. 50 Cube Meat, please. I'd go myself, but it's uphill."},
    .thanks = {Pose{"d8_win", 0.15}, "Look at them! They STACK!", Pose{"d8_eat", 0.15},
               "Ow. Mmm. Ow. Mmm. You can feel each corner go down!", Pose{"d8_idle", 0.4},
               "I'll eat ten, and build a little wall with the rest, to stop against.",
               "The skin's yours. Take a Bogrix to Douzjyx in Server City, and hold on to it while she works.",
               "Oh. I've leaned. Here I go. Goodbyeeee!"}};

const Cast cast({
    {45.6, Giver, {room_SB_Valey, 500, 670}, amends, [] { return falseNews.isClosed() && fineFeathers.isToBeHad(); }},
    {63, Giver, {room_Link_Ruins, 640, 750}, stuslova, hasStill(showStopper)},
    {64, Giver, {room_DinaPlains, 380, 720}, puljell, hasStill(oldPuljell)},
    {65, Giver, {room_Drive_Savanna, 840, 280}, blackPuljell, hasStill(oldBlackPuljell)},
    {66, Giver, {room_Snow_Land, 260, 740}, bogrix, hasStill(oldBogrix)},
    {87, Giver, {room_Slippery_Swamp, 450, 290}, faifop, hasStill(royal)},
});

}
