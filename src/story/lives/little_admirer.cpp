// A small Poulnev wants to be like the Keplar, and then to beat the Keplar, and then nothing else. He has no hands, and
// nobody has ever clapped for him. How it ends is told in rampage.cpp.
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sources.h"
#include "story/lives/admirer.h"

using namespace story;
using namespace admirer;

namespace {

// Used as an index into save->MapUnlocked. It gets there through forJoy.opensMap, when the first
// duel has been won.
constexpr int puljellsHouse = 20;
constexpr Who poulnev{64}, puljell{65};
// Poses stand among the lines of a talk and change his picture from that line on, as in forJoy,
// which goes from cheers to calm within one speech.
constexpr Pose calm{"b4_idle", 0.4}, cheers{"b4_win", 0.15}, droops{"b4_sad", 0.15};

// ---- four times he is seen, and runs ----------------------------------------------------------------------------------

const Lines sightings[] = {
    {"That's the one! The Keplar! So strong, so... so looking this way. Hide! To Boot Jungle!"},
    {"A bush. I am a bush. A bush who saw EVERY fight. A bush who just remembered Village of Origins!"},
    {"\"Hello, I think you are wonderful.\" No. \"Hello, nice weather, are you always so wonderful?\" No!",
     "Oh no, that was out loud. I need more practice. Somewhere colourful, where I won't show. Palette Amazon!"},
    {"Did you see that last fight, tree? I clapped so hard. Well, I flapped my wings. It's all I have.",
     "One day I'll be that strong, and then somebody will clap for me. Just once would do.",
     "Next time I'll say hello. At Jagged Rocks. There's nothing to hide behind there, so I'll have to."}};

// The step is both the index into sightings and the value of littleAdmirer at which the cast shows
// him: sighted<2> goes with at<2>, speaks sightings[2] and leaves the counter at 3. Being a
// template, each step becomes a function that takes only the actor, as the cast wants it. The
// counter moves after the talk, so a sighting that is cut short can be met again.
template <int step> Life sighted(Actor& body)
{
  Npc me(body, poulnev);
  co_await me.tapped();
  co_await me.say(sightings[step]);
  littleAdmirer = step + 1;
  me.leave();
}

// ---- four duels -------------------------------------------------------------------------------------------------------

struct Bout {
  Who who;
  const char* name; // in the challenge
  Opponent foe;
  // Kept as a step of littleAdmirer, the counter shared by the whole story, so a duel needs no
  // record of its own. The cast ranges end at offered + 1, which is why winning takes the duel off
  // the stage.
  double offered; // the step; the next one means accepted, the one after that won
  Lines challenge, again, afterLoss, accepted, keplarLost, keplarWon;
  // An index into save->MapUnlocked. Below zero means that winning opens no map, so 0 would still
  // count as a real one.
  int opensMap = -1;
  // The name of an animation, or null for a challenger who simply stands and waits.
  const char* exercise = nullptr; // now and then, until somebody comes

  // With speaksFirst he begins the first round without being tapped. Later rounds wait for a tap
  // in either case.
  Act<> fight(Npc&, bool speaksFirst) const;
  // Lets a Bout stand in the cast where the other entries have a function. It runs as a coroutine
  // that reads the members through this, so the Bout must outlive the scene.
  Life operator()(Actor&) const;
};

// Each turn of the loop is one offer: wait for a tap, choose the opening by the story step, ask,
// and fight if accepted. Refusal or defeat leads back to the top, and only a victory leaves the
// loop. The step is stored as things happen, so whoever comes back later gets the words that fit
// how far it went.
Act<> Bout::fight(Npc& me, bool speaksFirst) const
{
  // The challenge carries the species, level and name, but not the boost. The battle below is
  // given foe itself, with its boost.
  const Opponent challenger{.species = foe.species, .level = foe.level, .name = name};
  while (true) {
    me.look(who.picture, who.speed);
    // The exchange reads speaksFirst and clears it in one go, so the tap is skipped in the first
    // round at most. Without the clearing, a refusal would bring the same question straight back.
    if (!std::exchange(speaksFirst, false)) co_await me.tapped();
    // Set once more, because the exercise may have changed his picture while he waited for the
    // tap.
    me.look(who.picture, who.speed);
    // If offered were 10, step 9 would give challenge, step 10 again, and step 11 afterLoss. This
    // has to be chosen before the next line raises the step, or the challenge would never be
    // heard.
    const Lines& opening = littleAdmirer < offered ? challenge : littleAdmirer == offered ? again : afterLoss;
    // Stored before he speaks, so a refused or interrupted challenge is followed by the shorter
    // again. The test keeps the step from falling back from offered + 1 after a lost battle.
    if (littleAdmirer < offered) littleAdmirer = offered;
    if (!co_await me.say(opening, Duel{challenger, "No, thanks..."})) continue;
    // Stored before the battle, so that a loss is met with afterLoss at the next tap, even if the
    // player leaves in between.
    littleAdmirer = offered + 1;
    co_await me.say(accepted);
    Outcome outcome = co_await me.battle(foe);
    if (outcome.isWon) break;
    // A battle that ends neither won nor lost gets no remark. He goes back to waiting, with the
    // step still at offered + 1.
    if (outcome.isLost) co_await me.say(keplarLost);
  }
  co_await me.say(keplarWon);
  // Comes after the closing speech, so until that has been heard to its end the duel still counts
  // as accepted and not as won. Offered + 2 lies just past the range in which the cast keeps this
  // duel.
  littleAdmirer = offered + 2;
  if (opensMap >= 0) save->MapUnlocked[opensMap] = true;
  me.leave();
}

// Sets up the challenger and his waiting habits, then hands over to fight. The introduction calls
// fight directly instead, because there he is already on stage and in the middle of talking.
Life Bout::operator()(Actor& body) const
{
  // Counted in stage steps. Of each round of 80, the first 44 are rest and the other 36 are
  // exercise.
  constexpr int breath = 44, round = 80;
  Npc me(body, who.speaker);
  me.always([this, &body, self = Other(me)] {
    // He exercises only while waiting for a tap, so the animation can't disturb his poses during a
    // talk.
    if (!exercise || !body.awaitsTap()) return;
    // The remainder starts over every 80 steps: step 124 gives 44 and starts the exercise, step
    // 160 gives 0 and ends it. Nothing is done on the steps between.
    const auto passed = stage->steps() % round;
    if (passed == breath) self.play(exercise, 0.3);
    if (passed == 0) self.look(who.picture, who.speed);
  });
  co_await fight(me, false);
}

// The fraction is part of the id. Cut down to whole numbers, these two would become 4 and 34 and
// name something else.
constexpr Id blackPuljell = 4.1, blueWikpux = 34.1;

// There are two ways into this duel: straight from the introduction, where he speaks first, or
// from the cast if the player left before it was won. It is the only one of the four that opens a
// map.
const Bout forJoy{
    .who = puljell,
    .name = "Puljell",
    .foe = {.species = blackPuljell, .level = 15, .boost = boost},
    .offered = FirstDuel,
    .challenge = {cheers, "I'm LONG! {name}, look how long I am! It goes on and on!",
                  "I was so happy that it didn't fit any more, and then there was more of me!",
                  "You saw that? I did that! With my own tail! I'm a Puljell!", calm,
                  "Only, the happy is still coming. It's fizzing right up into my antlers.",
                  "If I don't jump on something soon I think I'll go off.",
                  "Would you fight me? A real fight, like the ones I watched? Oh, please say yes!"},
    .again = {"I've been going round this rock to use up the fizz. It's made it worse.",
              "One fight, {name}? Just a small enormous one?"},
    .afterLoss = {"Again! And this time do it properly, the way you do when you don't know I'm watching."},
    .accepted = {cheers, "Yes? YES! This is the best day I've had, and I've had nearly forty!"},
    .keplarLost = {"Hey, you held back! You must have. Give {pet} a meal and a rest, and then REALLY try!"},
    .keplarWon = {cheers, "I lost! To YOU! Did you see how far I flew?",
                  "That last hit! I'm never washing this side again!", calm,
                  "I'll train every day, and next time I'll win. Then you'll have to clap. That's the rule.",
                  "I'm going to build a house to do the training in. It'll be done by the time you get there.",
                  "There, I drew it on your map of the island: Puljell's House. Come and visit! Come today!"},
    .opensMap = puljellsHouse};

// The same opponent as in forJoy, ten levels higher. It can be fought only after the visit to his
// house, since its range in the cast begins at Visited.
const Bout inHope{
    .who = puljell,
    .name = "Puljell",
    .foe = {.species = blackPuljell, .level = 25, .boost = boost},
    .offered = SecondDuel,
    .challenge = {cheers, "{name}! Over here! I swam round this oasis three hundred times! I can't even swim!", calm,
                  "I've worked out why I lost. I had my eyes shut, for joy. Today they stay open.",
                  "So get your hands ready. You'll be needing them afterwards."},
    .again = {"Is it now, {name}? I did ten more laps in case it wasn't now.", "Say it's now."},
    .afterLoss = {"I've been thinking about my win, and I don't believe in it.",
                  "You looked tired. It only counts if you're at your very best.", "Are you at your very best?"},
    .accepted = {"Watch the tail. I've been saving up things to show you with it!"},
    .keplarLost = {"I... won? No. No, that was too easy. The sun was in your eyes.",
                   "That one doesn't count. Train {pet} a bit, and I'll wait right here."},
    .keplarWon = {droops, "Oh.", "It's funny. Last time it didn't hurt.",
                  "I kept my eyes open and everything. So I saw it all.",
                  "Three hundred laps, and you got stronger too. I hadn't thought of that.", calm,
                  "Well, then six hundred. With waves. Waves must count double.",
                  "Come to Wave Coast, {name}. I'll be there day and night, so any time is good.", cheers,
                  "Third time lucky! That's a real rule. I didn't even make it up!"}};

// The first duel with an exercise, so he hits the waves while nobody talks to him. Its opening
// lines set no pose and leave him in his resting picture.
const Bout inNeed{
    .who = puljell,
    .name = "Puljell",
    .foe = {.species = blackPuljell, .level = 30, .boost = boost},
    .offered = ThirdDuel,
    .challenge = {"{name}. You came. Good. What day is it?",
                  "I hit every wave that comes in. They keep coming, so I haven't slept much.",
                  "{sad}I gave up supper, too. It took so long.",
                  "But it's all right, because today I win. I have to."},
    .again = {"I don't mind waiting. I'll hit some more waves.", "Only I can't stop until we've done it, you see.",
              "So could we do it, please?"},
    .afterLoss = {"You didn't clap. So you know it too: that wasn't your best.", "Again. With everything you have."},
    .accepted = {"{angry}This time. This time. This time."},
    .keplarLost = {"{sad}Get up. Please get up. That can't have been it.",
                   "{sad}It was supposed to feel like something. You weren't trying. You felt sorry for me.",
                   "Make {pet} stronger, and come back. I want to beat the real you."},
    .keplarWon = {droops, "No.", "No, that's wrong. It was the third time.",
                  "I did all of it. I did more than all of it.",
                  "You go home at night. You feed {pet}, and you play ball. I've seen it through the window.",
                  "And you still win. You aren't even angry, and you win.",
                  "So it isn't the training. Then it must be me.",
                  "Don't say that it was close. You have your kind face on. I used to like that face.",
                  "A friend of yours ought to be somebody. I only wanted to be somebody.",
                  "Don't come to the house. I won't be there.",
                  "And don't ask about me in Log-In Village. They only talk.", "Goodbye, {name}."},
    .exercise = "b4_atk01"};

// Here the species, the speaker and the pictures all change to Wikpux, so the poses are b34 ones.
// The shared calm, cheers and droops are b4 pictures and would show the old body.
const Bout inAnger{
    .who = {wikpux},
    .name = "Wikpux",
    .foe = {.species = blueWikpux, .level = 40, .boost = boost},
    .offered = FourthDuel,
    .challenge = {"{name}.", "Yes. It's me. Wikpux, now.", "It happened one night. Nobody was there. I wasn't happy.",
                  "So it works without that.", "I used to talk a lot. It wasted breath.",
                  "{angry}I hit trees. When they fall, I hit the next. I don't stop.",
                  "{angry}There is nothing left of me that isn't for this.", "{angry}Fight me, {name}."},
    .again = {"{angry}I'm not going anywhere. Fight me."},
    .afterLoss = {"That wasn't all you have. Bring all of it."},
    .accepted = {"{angry}No mercy. Not from me. Don't you dare show any."},
    .keplarLost = {"{sad}Nothing. I feel nothing. So it wasn't real.",
                   "Go. Train {pet}. Come back when it will count."},
    .keplarWon = {Pose{"b34_angry02", 0.18}, "NO!", "NOT AGAIN!", "I GAVE IT EVERYTHING!", Pose{"b34_angry", 0.15},
                  "My house. My sleep. My friend. What else is there? What else does it WANT?",
                  "It's this body. It gets tired. It flinches.", "It still wants you to like it.",
                  "Soft. All soft, under the plates.", "If the soft parts could be taken out...", Pose{"b34_idle", 0.4},
                  "There is a place where they do that. I've seen its smoke.",
                  "Go back to your village, {name}. You'll hear from me."},
    .exercise = "b34_atk02"};

// ---- he says hello ----------------------------------------------------------------------------------------------------

Life introduction(Actor& body)
{
  // He starts as a Poulnev and ends the scene as the challenger of forJoy, without leaving the
  // stage in between.
  Npc me(body, poulnev);
  co_await me.tapped();
  // Set before the talk, yet the cast keeps this scene at Friends as well. Leaving halfway means
  // that he introduces himself again.
  littleAdmirer = Friends;
  co_await me.say<15>(
      "Right. No bushes. When the Keplar comes, I'll stand up tall. As tall as I go.",
      "I'll be calm. I'll say, \"Oh, it's you,\" as if I hadn't been waiting since Tuesday.",
      "And the Keplar will be standing just about where that Keplar is standing.", Pose{"b2_scared", 0.15}, "EEEEE!",
      "It's you! Oh, it's you! That's not how I practised it!", Pose{"b2_idle", 0.4},
      "I'm not running. Look. My whole self wants to, and I'm not.",
      "{sad}I'm Poulnev. I'm the wrong colour for a Poulnev, and a bit big. The others don't play with me.",
      "So I watch things. And one day I watched you and {pet}, and I forgot to go home.",
      "You never shout at {pet}. And when it's over you always look so proud.",
      "I thought: I'd like to be looked at like that.", "What's your name? I only know you as Wonderful.",
      Pose{"b2_win", 0.15}, "{name}! That's even better!",
      "{name}, {name}, {name}. You told me, and I didn't even have to hide. That's what friends do!",
      "So we're friends! I have a FRIEND!", "Oh. Oh, I feel all fizzy. Is that normal? Is that what it's like?");
  co_await me.evolve(puljell.picture);
  // The evolution is given only the new picture, so the speaker has to be changed separately
  // before he talks on.
  me.speakAs(puljell.speaker);
  // He is in the middle of speaking, so true spares the player another tap. Once the challenge
  // begins, the step becomes FirstDuel, and on a later visit the cast's forJoy entry stands in the
  // same spot.
  co_await forJoy.fight(me, true);
}

// ---- at home, while he still has one ----------------------------------------------------------------------------------

constexpr CoolDown forPresents{8, 54'000};
// Stands both for his entry in the cast and for the list of gifts that givePresent looks up, so
// the two can't drift apart.
constexpr Id puljellAtHome = 23;

struct Pastime {
  double x, y;
  const char* picture;
  double speed;
  bool facesLeft;
};
// One is picked at random whenever his scene in the house begins. The first must stay first: the
// cast places him there, and he walks there after giving a present.
constexpr Pastime pastimes[] = {{265, 210, "b4_idle", 0.4, false}, // before his door
                                {328, 144, "b4_lose", 0.15, true}, // in the straw
                                {200, 224, "b4_atk01", 0.4, true}, // at the post
                                {288, 256, "b4_win", 0.15, false}, // before the wooden Keplar
                                {218, 166, "b4_eat", 0.15, true}}; // at the pot

const Lines gladOfCompany[] = {
    {"We could just sit here. I like it when we sit. And after the sitting: Clear Oasis!"},
    {"It's more of a house when you're in front of it. Don't forget our fight at Clear Oasis!"}};
// Heard from HopeLost on, in place of gladOfCompany. Both lists hold two remarks, and atHome draws
// an index from 0 to 1, so a third would never be heard unless that range grew too.
const Lines thinksOfWinning[] = {{"I only came back for a minute. I'll win at Wave Coast. You'll see. You will."},
                                 {"As strong as you, that's all. It isn't much to ask. Meet me at Wave Coast."}};

// The present is chosen at random from the gifts listed for this resident, so that list must not
// be empty.
Act<> givePresent(Npc& me)
{
  const std::span<const Gift> presents = giftsOfResident(puljellAtHome);
  co_await me.say<1>("{glad}I was just thinking of you! I mostly am. Wait, I've got something for you!");
  co_await me.steps(5);
  const Gift& present = oneOf(presents);
  // The waiting time begins in the same breath as the gift, with no pause between them. If the
  // player leaves during the greeting, neither has happened and the present is still to come.
  forPresents.begin();
  me.gift({present.count, present.item});
  co_await me.say<1>("I found them in the forest. There were four, and half of four is what a friend gets!");
}

// He goes about his pastime until tapped, then answers by story step: the welcome at Invited, a
// present when one is due, or else a remark. Afterwards the loop puts him back to his pastime.
Life atHome(Actor& body)
{
  Npc me(body, puljell.speaker);
  me.news([] { return littleAdmirer == Invited; });
  // A pointer, because he changes his pastime after giving a present.
  const Pastime* pastime = &oneOf(pastimes);
  me.moveTo(pastime->x, pastime->y);
  while (true) {
    me.look(pastime->picture, pastime->speed);
    me.faceLeft(pastime->facesLeft);
    co_await me.tapped();
    // He stops what he was doing and stands normally for the talk. The top of the loop restores
    // the pastime's picture and direction.
    me.look(puljell.picture, puljell.speed);
    if (littleAdmirer == Invited) {
      co_await me.say<5>(
          "{glad}You CAME! To my HOUSE! I said today, but I didn't think that you'd think I meant it!",
          "I built it all myself, with my face. That's the bed. That's the pot. That's a hole, ignore it.",
          "And the wooden one is you! I ran out of wood before the wonderful part.",
          "I hit that post a thousand times each morning, to get as strong as you.",
          "Come to Clear Oasis, beyond Boot Jungle, and I'll show you! That's where I do my laps.");
      // Moves on only after the whole welcome. From Visited the cast also has him waiting at Clear
      // Oasis for the second duel.
      littleAdmirer = Visited;
    } else if (littleAdmirer < HopeLost && forPresents.isOver()) {
      co_await givePresent(me);
      // Changed before the walk, so that when he arrives the loop shows the picture that belongs
      // to the new place.
      pastime = &pastimes[0];
      co_await me.walkTo(pastime->x, pastime->y, 3);
    } else {
      const Lines& remark = (littleAdmirer < HopeLost ? gladOfCompany : thinksOfWinning)[randomWhole(0, 1)];
      co_await me.say(remark);
    }
  }
}

// Both ends belong to the range, and one argument means a single step: at<0> asks for 0 to 0.
// Nothing of this story shows before wayHome is closed.
template <int first, int last = first> bool at() { return wayHome.isClosed() && littleAdmirer.isAt(first, last); }

// The ranges decide who is on stage, so a change of steps in the scenes above must be matched
// here. Jagged Rocks has two entries on one spot, introduction up to Friends and forJoy from
// FirstDuel, and their ranges must not overlap or he would stand there twice.
const Cast cast({
    {16, Giver, {room_DinaPlains, 490, 460}, sighted<0>, at<0>},
    {16, Giver, {room_Boot_Jungle, 800, 590, facingLeft}, sighted<1>, at<1>},
    {16, Giver, {room_Village_Origins, 600, 610}, sighted<2>, at<2>},
    {16, Giver, {room_Palette_Amazon, 550, 560}, sighted<3>, at<3>},
    {16, Giver, {room_Jagged_Rocks, 620, 460}, introduction, at<Friends - 1, Friends>},
    {17, Giver, {room_Jagged_Rocks, 620, 460}, forJoy, at<FirstDuel, FirstDuel + 1>},
    {puljellAtHome, Resident, {room_Puljell_House, pastimes[0].x, pastimes[0].y}, atHome, at<Invited, Gone - 1>},
    {17.1, Giver, {room_Clear_Oasis, 660, 800}, inHope, at<Visited, SecondDuel + 1>},
    {17.2, Giver, {room_Wave_Coast, 810, 745}, inNeed, at<HopeLost, ThirdDuel + 1>},
    {17.3, Giver, {room_Modular_Forest, 672, 404}, inAnger, at<Found, FourthDuel + 1>},
});

}
