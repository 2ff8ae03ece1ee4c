// The gym of Server City: its coach, and the partner with whom he takes it further.
#include "data/rooms/home.h"
#include "data/rooms/world.h"
#include "growth/exercise.h"
#include "story/patterns.h"

#include <algorithm>

using namespace story;
using town::Spot;

namespace {

// ---- Zouvsel counts repetitions, and everybody is his bro -----------------------------------------------------------

constexpr Id coachID = 47, partnerID = 87;
constexpr Who zouvsel{84}, drouspira{145};
// The count comes first, then the item number. The same item number sits in the {422} placeholder
// in askForOil, and twenty is spelled out in the spoken lines, so a change here has to be carried
// into the text as well.
constexpr Goods frogOil{20, 422};
// Steps of muscleOil; 0 means that he has not been spoken to yet. Their order matters, because
// coachInSavanna loops while the step is below Oiled and the cast places him by ranges of steps.
constexpr int Asked = 1, Oiled = 2, Joined = 3;
// A pose among the arguments of say takes effect at its place between the lines and is not
// counted: N in say<N> is the number of spoken lines. The scene that ends coachInSavanna is
// say<15>, with fifteen lines and seven poses.
const Pose rests{"d613_idle", 0.4}, cheers{"d613_win", 0.12}, sags{"d613_sad", 0.15}, arms{"d613_show01", 0.12},
    chest{"d613_show02", 0.12}, back{"d613_show03", 0.12};

// One attempt at the hand-over, started by a tap while the step is Asked. Unless the oil really
// changes hands the step stays as it is, so the loop in coachInSavanna comes round and the next
// tap tries again.
Act<> askForOil(Npc& me)
{
  const Offer offer{frogOil, "No...!"};
  co_await me.say<2>("Nine hundred and nine... Bro! You're back!",
                     "Tell me that's Frog Oil I smell, and not just you.");
  // Ownership is tested before anything is offered: with 19 Frog Oil the player just hears how
  // many are needed, with 20 the offer is made.
  if (!offer.goods.areOwned()) {
    co_await me.say<3>("You've got {422}. That's a warm-up, bro. A set is twenty.",
                       "Twenty Frog Oil. It lies about in Slippery Swamp; that's why it's called that.",
                       "Go on! Knees up! You've got one more swamp in you!");
    co_return;
  }
  bool gives =
      co_await me.say<4>("It IS! Eighteen, nineteen... a full set!", "Look at it, bro. Look how it catches the light.",
                         "My shoulders are crying. That's not sweat, that's joy.",
                         "Hand it over. Slowly, and with a straight back.", offer);
  // The && keeps handOver from being tried after a refusal, and its result is checked too, so the
  // step cannot reach Oiled without the oil being taken. A refusal and a failed hand-over share
  // the same answer.
  if (gives && me.handOver(frogOil)) muscleOil = Oiled;
  else co_await me.say<1>(sags, "Bro. You carried it all this way, just for the exercise? I respect that. It hurts.");
}

// Taps drive the loop from step 0 through Asked to Oiled, and then the scene plays without another
// tap. The cast also admits him at Oiled, so a life that starts there passes through the loop
// once: it waits for one tap, matches neither branch and goes straight to the scene.
Life coachInSavanna(Actor& body)
{
  Npc me(body, zouvsel.speaker);
  do {
    // Repeated on each round because a talk can leave him in another pose, such as sags after a
    // refusal.
    me.look(rests.picture, rests.speed);
    co_await me.tapped();
    if (muscleOil == 0) {
      co_await me.say<10>(
          "Four hundred and six, four hundred and... {name}, right? I've heard of your calves.",
          "Zouvsel. Coach. Go ahead and look, it's what they're for.", "You see it too, huh? You're just too polite.",
          "They don't SHINE, bro.", "Eleven years I've built this body, and it's matt. Like a potato.",
          "It's the savanna. The dust gets in the definition.",
          "I can't open a gym like this. A coach has to be seen from across the street.",
          "There's one cure: Frog Oil. One for each muscle that I'm on first-name terms with.",
          "That's twenty Frog Oil, from Slippery Swamp. The frogs are done with it, nobody gets squeezed.",
          "Spot me on this, bro. Now, where was I? ...One. Two.");
      // Written after the last line, so the request counts as made once it has been heard to the
      // end.
      muscleOil = Asked;
    } else if (muscleOil == Asked) co_await askForOil(me);
  } while (muscleOil < Oiled);
  co_await me.say<15>("Okay. Okay. Deep breath. Left arm first, he's the jealous one.", "Rub, two, three, four.",
                      "And the back, two, three, four. Can't reach. Too much back.", "Thanks, bro. You're a real one.",
                      "Is it working? I daren't look.", "Why are you shielding your eyes?", cheers,
                      "OHHH! There he IS!", arms, "THE ARMS!", chest, "THE CHEST!", back,
                      "THE BIT AT THE BACK THAT HASN'T GOT A NAME!", cheers,
                      "A bird just flew into me! It thought I was a lake!", rests,
                      "You know, I was the runt of the troop. Nobody showed me how. I lifted rocks and guessed.",
                      "No little guy should have to guess, bro.",
                      "I hear Server City is lying about in heavy pieces. That's free weights!", cheers,
                      "I'm opening a gym there! Bring {pet}! Bring a towel!");
  // Joined is outside the savanna entry's range of 0 to Oiled and is where the city entry begins,
  // so this step is what moves him from one place to the other.
  join(me, muscleOil, {.step = Joined});
}

// The checks run from cheap to specific: the player's wish, then whether there is a creature at
// all, then its energy. Each failure ends the talk before anything has been changed.
Act<> offerTraining(Npc& me)
{
  constexpr int rested = 100;
  bool wants = co_await me.say<1>(chest, "Bro! Is today the day? It's always the day. Ready to train?",
                                  Choice{"Enter Zouvsel's Training Gym", "Maybe later..."});
  if (!wants) co_return;
  // This has to come before the energy test, which makes sense for a hatched creature alone. The
  // co_return passes on the result of an Act<> that yields nothing, so it speaks the line and
  // leaves in one statement.
  if (!save->active().isCreature())
    co_return co_await me.say<1>(rests, "Bro. That's an egg. It has one rep to do, and that's getting out.");
  // Energy of 100 is enough and 99 is not.
  if (save->active().Energy < rested) {
    co_await me.say<2>(rests, "Whoa. {pet} isn't at full energy. Home, nap, then come back.",
                       "One good rep beats ten sleepy ones. Rest is a muscle too, bro.");
    co_return;
  }
  co_await me.say<1>(rests, "That's the look! In you go, {pet}. Make the floor remember you!");
  co_await me.arrival();
  // Set before the visit starts, so that the record is already in place when the selection room
  // opens.
  training() = TrainingVisit(true);
  co_await me.visit(room_SelectTraining);
}

// ---- extreme training -----------------------------------------------------------------------------------------------

constexpr int Offered = 1, Accepted = 2, PartnerFound = 3, Merged = 4;
// Indexes into save->medal. coachInCity wants all three to be non-zero, and askForPartner names
// them in its third line.
constexpr int healthMedals[] = {129, 130, 131};

// This talk cannot end in a refusal. It is offered at step Offered and always leaves the quest at
// Accepted.
Act<> askForPartner(Npc& me)
{
  bool agrees = co_await me.say<13>(
      "Bro. Put that down, whatever it is. We have to talk.", "Are those what I think they are?",
      "Hp Training Expansion I. Hp Training Expansion II. Hp Training Expansion III.", cheers, "The full SET!", rests,
      "Then {pet} has hit the ceiling. And so have I. There's a dent.",
      "Ten times the gains is all I've got, and for HP it isn't enough.", arms,
      "See, I know how to be strong. I can lift anything, once.", rests, "But lasting? Going on and on?", sags,
      "I get puffed on stairs, bro. I've never told anybody.", back,
      "There's one who knows. Drouspira, the endurance trainer. Went for a jog four years ago and is still on it.",
      rests, "Lives in Volcanic Domain, under Magma Mountain. For the warm-up.", arms,
      "My power and that stamina, in one gym! We'd leave ten times in the dust!", chest,
      "Find Drouspira and win that bird over. Are you in?", Choice{"I'm in, ''Bro''!", "Maybe another time..."});
  // Asks again until the answer is yes; the first choice in each list is the one that counts as
  // agreement.
  while (!agrees)
    agrees = co_await me.say<1>(rests, "That was a bad rep, bro. We don't count those. Again!",
                                Choice{"Ok, I'll help.", "Maybe another time..."});
  // Stored as soon as the player agrees, ahead of the closing lines, so the promise does not
  // depend on their being read.
  extremeTraining = Accepted;
  co_await me.say<3>(cheers, "THAT'S my bro!", rests,
                     "Volcanic Domain, in Magma Mountain. This time of day it's laps, round about floor 11.",
                     "You'll have to catch up first. Then say: Zouvsel is ready for the next level.");
}

// Either of the two may be tapped for it.
Act<> joinGyms(Npc& me)
{
  // Works out who is who from the one that was tapped. If it was Drouspira, the search finds the
  // coach and me is the partner. If it was the coach, the search for coachID must come back empty;
  // then me is the coach and the partner is looked up instead.
  const Other found = me.other(coachID, Resident), coach = found ? found : Other(me);
  const Other partner = found ? Other(me) : me.other(partnerID, Resident);
  // Passes whichever of the two was not tapped.
  me.together(found ? coach : partner);
  // The pose is taken by value, so binding it to a body changes a copy and the shared constants
  // above stay unbound. The comma expression sets the owner and then returns that copy.
  auto posing = [](Other who, Pose pose) { return pose.who = who, pose; };
  const Speaker he = zouvsel.speaker, she = drouspira.speaker;
  const Pose jogs{"d708_idle", 0.4, partner}, stretches{"d708_show01", 0.12, partner}, hops{"d708_win", 0.12, partner};
  // Two characters speak in one scene, so each line is wrapped in he or she to name its speaker,
  // and each pose names the body that it belongs to.
  co_await me.say<13>(posing(coach, cheers), Pose{"d708_show02", 0.12, partner},
                      he("BRO! You did it! Look who ran in!"), posing(coach, rests),
                      he("Ran in, ran round me, ran out, ran in again."), posing(coach, back), jogs,
                      he("As of today this gym is on the next level!"), posing(coach, arms), stretches,
                      she("Hello again, {name}, don't mind me, I talk on the out-breath,"), jogs,
                      she("I had a gym of my own, you know, but I was never in it, I was always just passing,"),
                      she("so we've put the two together, he picks things up and I don't put them down,"), stretches,
                      she("and he did a whole staircase this morning, we were all very proud,"), jogs,
                      she("and we call it the Extreme HP Training Method, and that's a full stop, my first this week."),
                      hops, he("It blows the roof off, bro. {pet} can train up way more HP than before."),
                      posing(coach, rests), he("Six times as much! I counted it on a friend!"), posing(coach, chest),
                      he("And HP training in this gym pays double on top!"), posing(coach, rests), jogs,
                      she("So whenever you're ready, we're ready, I was ready on the way here,"), posing(coach, arms),
                      stretches, she("and in, and out, and in you go!"));
  // Leaving PartnerFound makes the condition of joiningGyms false for both residents at once, so
  // the scene cannot be started a second time from the other one.
  extremeTraining = Merged;
  extremeTraining.close();
  // The scene ends with the coach in arms and the partner in stretches, so both are put back into
  // their standing pictures.
  coach.look(zouvsel.picture, zouvsel.speed);
  partner.look(drouspira.picture, drouspira.speed);
}

// One object shared by both talkers, which is how either can start the scene. The lines are empty
// because joinGyms does all the talking.
const Talk joiningGyms{
    .when = during(extremeTraining, PartnerFound, PartnerFound), .lines = {}, .isNews = true, .goesOn = joinGyms};

const Talker coachAtWork{
    .who = zouvsel,
    .talks = {
        firstTalk(muscleOil,
                  {"{name}! Bro! Did you see me from across the street? Say you did.",
                   "The gym is OPEN! I carried the walls here myself. Three sets of four.",
                   "Now, you've been training at home. That's cute. I had a rug once.",
                   "One workout here counts for ten of those. TEN, bro. I've run out of fingers just saying it.",
                   "Rule one: no clones. Nobody does your reps for you, not even you.",
                   "Rule two: {pet} comes in at full energy, or doesn't come in.", "Rule three: 7,000 Bits a workout.",
                   "That's not greed. You've no idea what I get through in oil.",
                   "Tap me when you want to start. Anywhere. It's all solid."}),
        {.when = during(extremeTraining, Offered, Offered), .lines = {}, .isNews = true, .goesOn = askForPartner},
        joiningGyms,
        service(offerTraining)}};

// The medals are looked at once, when this life starts and before the talker takes over. A medal
// won later is noticed when the life next starts.
Life coachInCity(Actor& body)
{
  bool hasMedals = std::ranges::all_of(healthMedals, [](int medal) { return save->medal[medal] != 0; });
  // The test for step 0 keeps a quest that is already under way from being thrown back to Offered.
  if (extremeTraining.isAt(0) && muscleOil.isClosed() && underYourFeet.isClosed() && hasMedals)
    extremeTraining = Offered;
  co_await coachAtWork(body);
}

// Drouspira never stops, and neither do her sentences.
Act<> spurOn(Npc& me)
{
  const Pose pose{pick({"d708_show01", "d708_show02", "d708_win"}), 0.12};
  co_await me.say<3>(pose, "The new method, {name}, it sends the numbers through the roof, we've had to open the roof,",
                     "you'll see it the moment that {pet} trains HP, just ask Zouvsel to let you in,",
                     "and if it burns, that's good, I lived in a volcano, I know a good burn, go, go, go!");
}

const Talker partnerAtWork{.who = drouspira, .talks = {joiningGyms, service(spurOn)}};

// Used as it stands for the partner and for the coach's place beside her, and negated for his
// place alone. The two city entries for the coach therefore exclude each other.
bool hasPartner() { return extremeTraining.hasReached(PartnerFound); }

// The coach has three entries, and their conditions do not overlap: steps 0 to 2 of muscleOil put
// him in the savanna, and from 3 on hasPartner chooses between his two spots in the city.
const Cast cast({
    {41,
     Giver,
     {room_Drive_Savanna, 640, 590},
     coachInSavanna,
     [] { return cityCounts(4) && muscleOil.isAt(0, Oiled); }},
    {coachID, Resident, Spot::Zouvsel, coachInCity, [] { return muscleOil.hasReached(Joined) && !hasPartner(); }},
    {coachID, Resident, Spot::ZouvselWithPartner, coachInCity, hasPartner},
    {partnerID, Resident, Spot::Drouspira, partnerAtWork, hasPartner},
});

}
