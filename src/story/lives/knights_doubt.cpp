// The knights of the old order take the Bosses in hand, and would rather do it without the Keplar.
#include "art/portrait/speakers.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sounds/story.h"
#include "story/bosses.h"
#include "story/knight.h"
#include "story/lives/knights.h"

using namespace story;
using namespace knights;

namespace {

constexpr Id sealhobbID = 89, sashezID = 91, fallenID = 92, fionaneID = 98;
constexpr Who sealhobb{154}; // leads them, and is tired
constexpr Who sashez{156}; // says everything once
constexpr Who fionane{159}; // has played it all through on a board
constexpr Speaker unseen{art::unseenSpeaker};

Act<> leaveInTurn(Npc& me, Other knight)
{
  const Other leaving = knight;
  co_await leaving.leave();
  co_await me.steps(14);
}

// ---- three knights in council ---------------------------------------------------------------------------------------

// Whichever of them is tapped tells it for all.
template <const Who& who> Life inCouncil(Actor& body)
{
  Npc me(body, sashez.speaker, who.picture, who.speed);
  co_await me.tapped();
  const auto knight = [&](Id ID) { return body.ID == ID ? Other(me) : me.other(ID); };
  const Other leader = knight(sealhobbID), scout = knight(kraizdostID), proud = knight(sashezID);
  pan(scout);
  co_await me.say<9>(
      sealhobb.speaker(
          "Four more villages since the new moon. The Bosses spread like a stain, and we cannot find the spill."),
      kraizdost.speaker("Fact: they hatch faster than we arrive. Guess: somebody is laying the eggs."),
      kraizdost.speaker("So far we have left it to this Keplar, {name}. Is it not time that the knights stepped in?"),
      Pose{"d202_angry", 0.15, proud}, "It was time at the first one.",
      "A human. With a pet. Who had a Boss within reach, and made friends with it.", [=] { scout.face(proud); },
      kraizdost.speaker("Fact: that human is standing right here, and has been since 'stain'."),
      Pose{sashez.picture, sashez.speed, proud}, "I know. I say things once. So I waited.",
      "Your elder felt a great power in these ruins? That was us. Tell him to drink his tea.",
      "There is a real Boss in Drive Savanna. Stand aside. This is work for knights.");
  co_await leaveInTurn(me, proud);
  scout.face(leader);
  co_await me.say<2>(
      kraizdost.speaker("My lady, do you still trust {name} with all this? A guess will do."),
      sealhobb.speaker("Trust needs some idea of tomorrow. I have only hope. Go after her, Keplar: Drive Savanna."));
  ultimateOrganism = BossFelled;
  co_await leaveInTurn(me, leader);
  scout.leave();
}

// ---- Sashez shows how it is done --------------------------------------------------------------------------------------

Life fallenBoss(Actor& body)
{
  Npc me(body, 0, "b731_lose");
  body.isTappable = body.hasNews = false;
  co_return;
}

Life overHerPrey(Actor& body)
{
  Npc me(body, sashez);
  co_await me.tapped();
  me.other(fallenID).dissolve();
  co_await me.say<12>(
      "Late.", "One Boss. One stroke. Look quickly; it does not keep.",
      "Small, yes. It hatched this morning. By tonight it would have been a hill.",
      "It said something. I did not stop to hear what.", Pose{"d202_angry", 0.15},
      "Do not look at me like that. You stopped to hear one. Ask Server City how that went.",
      "And where is he now, your friend? With his own kind. Where else?", Pose{sashez.picture, sashez.speed},
      "A thing is what it was made for. A sword cuts. A Boss breaks. I end Bosses.",
      "It is restful. You should try it.", "That is my ninth. They come from somewhere.",
      "I shall find the place, and then there will be no place.", "If I meet your friend on the way, he is the tenth.",
      "Paipyxgant wants you in Jagged Rocks. He collects lost causes. Go and be riddled at.");
  ultimateOrganism = RiddleWaits;
  me.leave();
}

// ---- Paipyxgant has two riddles ---------------------------------------------------------------------------------------

const Knight whoseHands{
    .quest = ultimateOrganism,
    .next = TrailFound,
    .turnedAway =
        {"The clay asked to be a cup. But who asks the clay, once it is on the wheel?",
         "Your friend chose, and it was well chosen. Now he is in other hands again, and the wheel is turning."},
    .facing = {"Sashez seeks him with her claws, {name}. It would be well if he were found by something else.",
               "Sizzling Desert. The door of Processor Domain is open. Hurry."}};

const Knight letItLie{
    .quest = ultimateOrganism,
    .next = Warned,
    .turnedAway =
        {"Let him rest. It is you that I came for. What is broken on purpose, and thanks nobody for mending it?",
         "A seal. Not all that is buried was lost. Some of it was put there, by people who ran afterwards.",
         "Ages ago Holgek hid his source code. I know now whose spade dug it up. I have smelt it on your hands.",
         "Three beings of chaos lie under this island, and they have been waiting for a word from that one."},
    .facing = {"You have carried the word to the best reader in the world, {name}.",
               "When those logs are whole, the three will hear them, and remember whom they owe a vengeance.",
               "Server City. Stop Miss Ostavel. Run."}};

// ---- Sashez brings news, and Fionane a theory -------------------------------------------------------------------------

Life withNews(Actor& body)
{
  Npc me(body, sashez);
  co_await me.tapped();
  co_await me.say<13>(
      "You again. Like a burr.", "Kraizdost let your Boss live. I have stopped speaking to him. He has not noticed.",
      "And your scholar read somebody's letters aloud. Well done. Listen.", [] { shake(3, 40, snd_Rock_Collapse); },
      "That is not the mountain.", "Three powers. Older than the order. We called them the Chaos Generals.",
      "They had armies once. They had most of the map.", "They were put down, and we built on top, and hoped.",
      "Now they are awake. All three, in one hour. Nobody wakes like that. They were called.",
      "I have cut open fourteen Bosses. The same smell is on these.",
      "Whoever breeds the one commands the other. So there is a throat. Good.", Pose{"d202_angry", 0.15},
      "I shall find it. You will go home and brush your pet.", Pose{sashez.picture, sashez.speed},
      "Fionane knows where the first one hides. He will not tell me. He says that I lose in nine moves.",
      "That is him, pretending not to listen. Do not let him start explaining.");
  ultimateOrganism = FionaneMet;
  me.leave();
}

const Lines termsOfTheGame = {
    "The first General's hiding place goes to whoever can take it from me.",
    "I have played you through twice on my board. You lose both times, the second rather nicely.",
    "Still, a board is only a board. Shall we put the pieces on the mountain?"};

Act<> walkIn(Npc& me, double x, double y)
{
  const double toX = x, toY = y;
  co_await me.arrival();
  co_await me.steps(20);
  me.look("d206_walk", 0.5);
  co_await me.walkTo(toX, toY, 4);
  me.look(fionane.picture, fionane.speed);
}

const Lines introduction = {
    "Eight moves, in fact. I was being kind.",
    "Fionane. I do the thinking for the order. It is not a crowded post.",
    "Sashez is pride with wings on. She moves in straight lines, and one always knows where she will be.",
    "I have no pride. It weighs something, and I could not find what it was for.",
    "I have a board, and a piece for everybody on this island. Yours is a button; I had run out.",
    "And the button keeps turning up on squares that it cannot reach.",
    "You should have lost to Rasthilpop. To Saishurk, twice. To Wiovshokis I had you losing by a mile.",
    "I add up {pet}. I add you, who do no damage at all. The total is always too large.",
    "I have not been so interested since I was a kitten and found the mirror.",
    "So I shall not send you to the Chaos Generals on the strength of a sum that I do not understand.",
    "Beat me, and I tell you where the first one hides. Lose, and my board is right again.",
    "You see? I win either way. I do like an opening like that."};

constexpr double ledgeX = 690, ledgeY = 660; // where Sashez stands, and he after her

Life strategist(Actor& body)
{
  Npc me(body, fionane);
  const Opponent unchanged{.species = bosses::fionane.species, .level = bosses::fionane.level, .name = "Fionane"};
  const Duel duel{unchanged, "Not now."};
  bool isOn = false;
  if (ultimateOrganism == ChaosWoken) {
    me.moveTo(ledgeX + 135, ledgeY - 14);
    co_await me.until([] { return ultimateOrganism == FionaneMet; });
    co_await walkIn(me, ledgeX, ledgeY);
    isOn = co_await me.say(introduction, duel);
  }
  while (true) {
    while (!isOn) {
      co_await me.tapped();
      const char* greeting = ultimateOrganism == FionaneMet
                                 ? "You walked away and came back. I had that down for move three."
                                 : "A rematch? I doubt that the figures have changed. But I have doubted you before.";
      isOn = co_await me.say<1>(greeting, termsOfTheGame, duel);
    }
    ultimateOrganism = FionaneFought;
    co_await me.say<1>("Then I open with Leopard Mode. Forgive me if I stand up for it.");
    co_await me.evolve("d775_idle");
    Outcome outcome = co_await me.battle(bosses::fionane);
    if (outcome.isWon) break;
    me.look(fionane.picture, fionane.speed);
    if (outcome.isLost) co_await me.say<1>("As on the board. How dull. Train {pet}'s HP, and come and surprise me.");
    isOn = false;
  }
  co_await me.say<14>(
      Pose{"d206_lose"}, "Wait. Put everything back where it was. I want to see that again.",
      "No. It would come out the same, wouldn't it?", Pose{fionane.picture, fionane.speed},
      "At move thirty {pet} was finished. I had it in writing.", "Then it looked round at you. That is not a move.",
      "It gains no ground, it costs half a second, and afterwards it hit me harder than it can.",
      "I have studied humans and their creatures for years. I had the human down as luggage.",
      "I have been giving you two pieces. You are one piece, with a rather odd shape.",
      "I shall have to carve a whole new set. What a lovely winter it is going to be.",
      "Now, your winnings. The first of the Chaos Generals is called Naiplova.",
      "It has crept into a place where the world was once mended, and is picking at the stitches.",
      "When it falls, the second will stir, and then the third. They never could bear to go on together.",
      "On my board you lose to all three.", "I cannot tell you how much that cheers me up.",
      "Patch Domain, at the very top. I have put it on your map of the island. Your move.");
  ultimateOrganism = FirstGeneral;
  me.leave();
}

// ---- Sashez bars the way --------------------------------------------------------------------------------------------

const Lines prohibition = {
    "Stop there.",
    "You want the Dark Area. Then the traitor. Then the Kernel.",
    "No, {name}. To all three.",
    "I have learned your name. Do not make anything of it.",
    "Three Chaos Generals. The order fought them for an age. I lost my teacher to the smallest.",
    "You did it between breakfast and supper.",
    "Did you never wonder, {name}, why it was so easy?",
    "I went to look at the places. No walls. No traps to speak of. The doors were oiled.",
    "They were not guarding anything. They were being served.",
    "Each one that you broke, something drank. It is in the Kernel now, on the strength of your victories.",
    "It wanted the fragments found. You found them. It wanted the Generals dead. You obliged.",
    "It has wanted you to get exactly this far.",
    Pose{"d202_angry", 0.15},
    "And now you would go to Holgek. HOLGEK. And ask him for the key to Heaven.",
    "What do you suppose that it wants next?",
    Pose{sashez.picture, sashez.speed},
    "I do not think that you are wicked. I think that you are kind, and that it has a handle on it.",
    "I was made to stand in front of things. I have never had to decide which.",
    "Behind me is all that is left. So I am standing here.",
    "The way is closed. By the order, and by me.",
    "There is one form of appeal."};

Act<> orderGathers(Npc& me)
{
  co_await me.say<3>(Pose{"d202_angry", 0.15},
                     "No. The sun was in my eyes. The ground was uneven. That was not a duel.",
                     "A pet and its luggage! It counts for nothing! Again! AGAIN!",
                     unseen("You have begun to say things twice, Sashez."));
  music(BGM_StoryMusic08, 2000);
  me.look(sashez.picture, sashez.speed);
  me.faceLeft(false);
  pan(me.x() + 30, me.y() - 40, 3);
  const Other leader = me.bring(sealhobbID, 95, -8, sealhobb.picture, facingLeft);
  leader.appear();
  const Other scout = me.bring(kraizdostID, -115, 14, kraizdost.picture);
  scout.appear();
  const Other thinker = me.bring(98.1, 190, 18, fionane.picture, facingLeft);
  thinker.appear();
  co_await me.steps(25);
  me.speakAs(sealhobb.speaker);
  co_await me.say<9>("Lower your wings. It is no shame to lose to this human. It is getting to be a tradition.",
                     "Fionane has lost, and has been unbearably happy ever since. Kraizdost did not even draw.",
                     "You may be right that the enemy laid this road. I think that you are.",
                     "But I have read every report. A village, lit again. A city, raised. Three Generals.",
                     "And one Boss, who broke nothing for weeks, and made his bed before he left. Nobody laid that.",
                     "We end things, Sashez, and we do it well. Wherever {name} has been, something has begun.",
                     "I said in this place that I had only hope. I should like to correct the record: it is trust.",
                     "The order withdraws its no. We shall hold the island while you are gone, Keplar.",
                     "Hutell will send you down to the Dark Area. Go to Holgek's chamber, at the very bottom.");
  for (Other knight : {leader, thinker, scout}) co_await leaveInTurn(me, knight);
  me.speakAs(sashez.speaker);
  co_await me.say<1>("I lost, {name}. I shall say it once. ...The small one said 'wait'. Go. Do better than I did.");
}

Life barringTheWay(Actor& body)
{
  Npc me(body, sashez);
  const Duel duel{bosses::sashez, "Not now..."};
  const Lines again = {"Still closed.", "Through me, or not at all."};
  const Lines afterLoss = {"Again? Most people need it explained only once.",
                           "You get up more often than anybody I have knocked down.", "It is not a compliment. Yet."};
  while (co_await me.tapped()) {
    const Lines& opening = ultimateOrganism == WayBarred   ? prohibition
                           : ultimateOrganism == SashezMet ? again
                                                           : afterLoss;
    if (ultimateOrganism == WayBarred) ultimateOrganism = SashezMet;
    if (!co_await me.say(opening, duel)) continue;
    ultimateOrganism = SashezFought;
    co_await me.say<1>("Good. No more talk.");
    Outcome outcome = co_await me.battle(duel.foe);
    if (outcome.isWon) break;
    if (outcome.isLost) co_await me.say<1>("Obey the knights, and keep out of our way. Or train, and learn to guard.");
  }
  co_await orderGathers(me);
  ultimateOrganism = WayFree;
  co_await me.leave();
  placeMusic();
}

const Cast cast({
    {sealhobbID, Giver, {room_Link_Ruins, 560, 466}, inCouncil<sealhobb>, at(InCouncil)},
    {kraizdostID, Giver, {room_Link_Ruins, 640, 478, facingLeft}, inCouncil<kraizdost>, at(InCouncil)},
    {sashezID, Giver, {room_Link_Ruins, 720, 470, facingLeft}, inCouncil<sashez>, at(InCouncil)},
    {sashezID, Giver, {room_Drive_Savanna, 640, 440}, overHerPrey, at(BossFelled)},
    {fallenID, Giver, {room_Drive_Savanna, 705, 442, facingLeft}, fallenBoss, at(BossFelled)},
    {93, Giver, {room_Jagged_Rocks, 770, 460}, whoseHands, at(RiddleWaits)},
    {93, Giver, {room_Puljell_House, 250, 232}, letItLie, at(Restoring)},
    {sashezID, Giver, {room_Magma_Mountain, ledgeX, ledgeY}, withNews, at(ChaosWoken)},
    {fionaneID, Giver, {room_Magma_Mountain, ledgeX, ledgeY, facingLeft}, strategist, at(ChaosWoken, FionaneFought)},
    {91.1, Giver, {room_Link_Ruins, 640, 470}, barringTheWay, at(WayBarred, SashezFought)},
});

}
