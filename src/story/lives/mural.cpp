// More Bosses appear, and Paipyxgant shows the Keplar where the first one came from.
#include "data/pictures/effects.h"
#include "data/rooms/home.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sounds/story.h"
#include "frame/flourishes.h"
#include "story/lives/bosses_return.h"
#include "world/dungeon/door.h"

using namespace story;
using namespace boss_arc;

namespace {

constexpr Id knightID = 70, guideID = 72, gernovaID = 73;
constexpr Speaker maelis{70}, unseen{128}, knight = paipyxgant.speaker, gernova{131};
constexpr const char *calm = "spr_Maelis_idle", *gazes = "spr_Maelis_idle_B", *starts = "spr_Maelis_act04";

// ---- nobody is at home ----------------------------------------------------------------------------------------------

const Knight atTheHouse{
    .quest = bossesReturn,
    .next = KnightMet,
    .turnedAway = {unseen("You are expected, {name}. Not by the one whom you came for.")},
    .facing = {"The pot is cold, and the straw has forgotten his shape. Wikpux has not been here since the city fell.",
               "Yet he carved you before he made his bed. I have been wondering what that weighs.",
               "There is a night in him. Some nights end a day, and some are only on their way to morning.",
               "A rope is not known until somebody hangs from it. You two will be known.",
               "But not today. His road and yours do not cross yet."},
    .parting = {
        "One more thing, {name}: hail does not fall by the stone. There are others. Ask Melthok, in Log-In Village."}};

// ---- Quithun sorts the world into the weak and himself --------------------------------------------------------------

constexpr Id greenDomain = 0;

const Lines quithunsBoast = {
    "Oh, look. Kindling that climbs stairs by itself.", "I sort things. Weak, weak, weak, me. It's a simple system.",
    "The weak go on the fire. That's not cruel, that's just where they go.",
    "I've got a whole family of them behind that wall, keeping for supper.",
    "And you? Soft shell, no horns, needs a pet to do its biting. I've a place for you on top."};
const Lines sortedAlready = {
    "You? I've sorted you already. Nobody gets sorted twice. It's a simple system.",
    "That family behind the wall keeps saying that you'll be back. Now I have to hear about it."};

Life bully(Actor& body)
{
  Npc me(body, 130);
  while (true) {
    me.look("b20_idle", 0.4);
    co_await me.tapped();
    const Lines& opening = bossesReturn == ElderAsked ? quithunsBoast : sortedAlready;
    const bool accepts = co_await me.say(opening, Duel{bosses::quithun, "Not now..."});
    const char* delight = bossesReturn == QuithunFought
                              ? "And hold still this time. You keep moving about, and it spoils the system."
                              : "It agreed! Kindling never agrees! Hold still, this is the best part.";
    bossesReturn = accepts ? QuithunFought : std::max<double>(bossesReturn, QuithunMet);
    if (!accepts) continue;
    co_await me.say<1>(Pose{"b20_win", 0.2}, delight);
    Outcome outcome = co_await me.battle(bosses::quithun);
    if (outcome.isWon) break;
    if (outcome.isLost)
      co_await me.say<2>("Weak! I KNEW it! The system works!",
                         "You're too damp to burn. Go and train, or fetch a Vaccine. I hate those. Don't fetch one.");
  }
  co_await me.say<5>(Pose{"b20_lose02"}, "No. Do it again. I wasn't being big properly.",
                     "I was the smallest of nine, you know. Then one morning I woke up, and I didn't stop.",
                     "Something said: grow, and nobody will ever sit on you again.",
                     "That's the family, running off down the stairs. They didn't even look scared.",
                     "Weak, weak, weak... me. Oh. It's the same list.");
  bossesReturn = QuithunBeaten;
  me.dissolve();
  co_await me.say<1>("Go and tell them in Server City, then. Tell that Maelis. Say that I was enormous.");
  co_await me.dissolve();
}

// ---- the door in the north ------------------------------------------------------------------------------------------

const Talker knightAtTheDoor{.who = paipyxgantTurnedAway, .smallTalk = {{"..."}}};

Life guideAtTheDoor(Actor& body)
{
  Npc me(body, maelis, calm, 0.4);
  if (bossesReturn == KnightCalled) {
    co_await me.tapped();
    const Other opener = me.other(knightID);
    co_await me.say<5>("{name}! I've been here an hour. He has been looking at that grass for all of it.",
                       Pose{starts, 0.2}, "I asked him eleven questions! I think that a beetle answered one!",
                       Pose{gazes, 0.4}, knight("The scholar knocks on the knight. The knight is not the door."),
                       knight("What is shut for a thousand cycles, and has never once been locked?"),
                       knight("A thing that nobody asks about. Stand back."));
    bossesReturn = DoorOpen;
    revealDoors();
    co_await me.steps(30);
    co_await me.say<1>(knight("Ancient Domain. Six floors. Follow me to the last."));
    opener.leave();
    co_await me.say<2>(knight("Mind the third step. It was loose when I was young."), Pose{calm, 0.4},
                       "After you, {name}. It's not fear. I simply take better notes from behind somebody.");
  }
  bossesReturn = LetIn;
  me.balloon(false);
  while (co_await me.tapped())
    co_await me.say<1>("In you go, {name}, to the sixth floor. I'll follow the trail of things that you have beaten.");
}

// ---- the mural ------------------------------------------------------------------------------------------------------

constexpr double middle = 269, gernovaX = 208, gernovaY = 432;
constexpr auto showAngel = [] { pan(middle, 110, 6); };
constexpr auto showWar = [] { pan(middle, 274, 6); };
constexpr auto showFloor = [] { pan(middle, 338, 6); };

const Talker guideAtTheWall{
    .who = {maelis, gazes},
    .smallTalk = {{"Don't breathe on it. Don't let {pet} breathe on it. I have been breathing sideways.",
                   "Talk to Paipyxgant. He won't begin without you, and I have tried crying."}}};

Act<> tellThePast(Npc& me, Other guide)
{
  const Other scholar = guide;
  music(BGM_StoryMusic03, 2000);
  co_await me.say<21>(
      maelis("It's all by hand. Every line. There isn't a word of this in any database, and I have read them all."),
      maelis("Somebody stood here with a brush, and knew, and didn't publish!"),
      "Paper is for what one means to lose. Stand close. This paint is older than your alphabet.", showWar,
      "Here is the end of the tale: horns, and fire, and small roofs. Everybody begins by looking here.",
      "But rain does not start in the puddle. Look up.", showAngel,
      "That sun is the Kernel, where the world is thought of. The high angels keep it.",
      "The one who has turned his back on it was the brightest of them. His name is Holgek.",
      "It was his work to write one line into every egg: this big, and no bigger.",
      "He wrote it ten million times. Then he asked what would happen if he did not.",
      "They told him that it was not his to ask. So he took an egg, and stepped off the edge of heaven.",
      "He poured in data, and more data, and left out the line. That is the black egg before him.", showWar,
      "What hatched was hungry. It ate, and grew. Being larger, it was hungrier.",
      "He made a hundred, and called them Bosses. He thought that they would rule the world for him.",
      "Does a fire work for the one who lit it? See what is under their feet.",
      "My order rode out, forty knights. I am the one lying down, in the middle. It is a good likeness.",
      "Strength could not end them. Whatever we struck them with, they ate.",
      "Then came those on the right. No claws, no wings. They were from outside, and mostly lost.",
      "The first Keplars. Each had raised one small creature from the egg, and would not be parted from it.",
      "A Boss is one, however large. They were always two. The Bosses fell, and Holgek was cast into the dark.",
      "Now see the horned one at the far end. It is a Boss, and it stands among the Keplars.",
      "Some say that the painter ran out of room on the left. I knew her. She measured twice.");
  co_await me.say<7>(
      showFloor, [&me] { turnRound(me, me); }, Pose{calm, 0.4, scholar},
      "You have that same lost look, {name}. It is why I waited.",
      "For a thousand cycles this has been a story about other people.",
      "Those who had seen it became those who had heard of it. Then the door healed over.",
      "I come once a year, and dust.", "But a seed does not know that it is buried. It thinks that it is early.",
      "What Holgek made was put away. It was never unmade.", "Your friend came out of an egg like that one.");
}

Act<> warnOfThePresent(Npc& me, Other guide)
{
  const Pose composed{calm, 0.4, guide}, startled{starts, 0.2, guide};
  co_await me.say<18>(
      maelis("A line left out on purpose. I had thought of every kind of accident, and never once of a question."),
      maelis("I would have asked it too. That is a nasty thing to learn from a wall."),
      maelis("It's the find of my life, and I shall be unbearable about it for years."),
      maelis("But how does it help? That was a hundred Bosses, and a war."),
      maelis("We have two. One is beaten, and the other one is sorry."),
      "When the war was over I swore to watch, and never again to put my hand into the river.",
      "I am breaking that oath now, so listen quickly.",
      "You have counted two, scholar. You have counted those who were loud.", startled, maelis("There are MORE?"),
      composed, "Under the sand. Under the ice. They are coming up like mushrooms.", startled,
      maelis("Then he is out! Holgek has got out, and he's making them again!"), composed,
      maelis("Isn't he? Please say something with a yes or a no in it."),
      "I see the smoke. I do not see who is cooking.",
      "Perhaps the prisoner has found a door. Perhaps somebody has found his spoon.",
      "My order will come, when it has finished agreeing. It will bring swords.",
      "And a sword cannot tell a Boss who is sorry from a Boss who is not.",
      "It takes two to end this. It always did. One of them is beside you, having a scratch.",
      "So you will have to be quicker than my brothers and sisters.");
  co_await me.say<1>([&me] { me.leave(); }, "Find out who is making them, {name}.");
}

Act<> defendTheWall(Npc& me, Other boss, Other guide)
{
  const Other stag = boss, scholar = guide;
  Outcome outcome = co_await me.battle(bosses::gernova);
  me.speakAs(maelis);
  if (!outcome.isWon) {
    co_await me.say<3>(gernova("So the wall is wrong. I'll scrape it off, from the left, and take my time."),
                       "{name}, get {pet} home and healed! And train; this one is level 67!",
                       "I'll keep it busy. I shall explain the picture to it, with footnotes. But hurry back!");
    co_await me.travel(Curtain::Back, room_MainRoom);
  }
  co_await me.say<5>(
      Pose{"b579_lose", -1, stag}, Pose{calm, 0.4, scholar},
      gernova("One, and two. And the one falls down. Just like in the picture."), [stag] { stag.dissolve(); },
      gernova("I only wanted... to be in a different picture..."),
      "It came up out of the floor. Like a mushroom. He wasn't even being poetic.",
      "I must find that angel, {name}. I'll be at my laboratory in Server City, not sleeping.",
      "Your friend was seen in Modular Forest. Go by. Somebody should know that he's on this wall too.");
  bossesReturn = MuralSaved;
  co_await scholar.leave();
}

Act<> springUp(Other boss)
{
  const Other stag = boss;
  shake(4, 30, snd_stomp);
  for (int across = -36; across <= 36; across += 12)
    create<obj_CollectItem>(stag.x() + across, stag.y() - across % 24 / 3).sprite = spr_Dust;
  co_await stag.play("b579_burry", -0.4);
  co_await stag.play("b579_spawn", 0.3);
  stag.look("b579_angry", 0.3);
}

Life keeperOfTheWall(Actor& body)
{
  Npc me(body, knight, paipyxgantTurnedAway.picture);
  co_await me.tapped();
  bossesReturn = MuralShown;
  const Other guide = me.other(guideID);
  co_await tellThePast(me, guide);
  co_await warnOfThePresent(me, guide);
  me.speakAs(maelis);
  co_await me.say<4>("And he's gone. He does it on the important word, have you noticed?",
                     "Well, {name}, there is your next errand. It's only the world.",
                     "I'll go back to Server City and look up angels. I just want to copy this corner first.",
                     "How quiet it is. To think that nothing has disturbed this room in a thousand...");
  music(BGM_StoryMusic02);
  guide.look(starts, 0.2);
  const Other boss = me.bring(gernovaID, gernovaX - me.x(), gernovaY - me.y(), "b579_burry");
  co_await springUp(boss);
  co_await me.say<4>("A Gernova! A Boss Gernova! Look at the size of those antlers, and where it is pointing them!",
                     "It's going for the wall! {name}, there is no COPY!",
                     "Stop it! I'll stand in front of the best bit!",
                     gernova("That wall says that I lose. I'll take down the wall, and then whoever has read it."));
  bossesReturn = GernovaFought;
  placeMusic();
  co_await defendTheWall(me, boss, guide);
}

Life stillAtTheWall(Actor& body)
{
  Npc me(body, maelis, "b579_angry", 0.3);
  const Other guide = me.other(guideID);
  guide.look(starts, 0.2);
  me.expect(bosses::gernova);
  co_await me.arrival();
  co_await me.say<3>("{name}! At last! I had got to the pigments, and it has stopped pretending to listen.",
                     "The wall is still whole. Quickly, before it remembers why it came!",
                     gernova("No more footnotes. First the Keplar, then the wall."));
  co_await defendTheWall(me, me, guide);
}

const Cast cast({
    {knightID, Giver, {room_Puljell_House, 262, 236}, atTheHouse, during(bossesReturn, SentToHouse, SentToHouse)},
    {71, Giver, {InDungeon{greenDomain}}, bully, during(bossesReturn, ElderAsked, QuithunFought)},
    {knightID, Giver, {room_Jagged_Rocks, 580, 336}, knightAtTheDoor, during(bossesReturn, KnightCalled, KnightCalled)},
    {guideID,
     Giver,
     {room_Jagged_Rocks, 700, 350, facingLeft},
     guideAtTheDoor,
     during(bossesReturn, KnightCalled, LetIn)},
    {guideID,
     Giver,
     {room_Ancient_Domain_Bottom, 397, 427, facingLeft},
     guideAtTheWall,
     during(bossesReturn, LetIn, GernovaFought)},
    {knightID,
     Giver,
     {room_Ancient_Domain_Bottom, middle, 424},
     keeperOfTheWall,
     during(bossesReturn, LetIn, MuralShown)},
    {gernovaID,
     Giver,
     {room_Ancient_Domain_Bottom, gernovaX, gernovaY},
     stillAtTheWall,
     during(bossesReturn, GernovaFought, GernovaFought)},
});

}
