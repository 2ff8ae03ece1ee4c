// A rescue against the clock in Snow Land, and the hospital and the pharmacy that come of it.
#include "data/rooms/world.h"
#include "data/sources.h"
#include "frame/flourishes.h"
#include "story/patterns.h"

using namespace story;
using town::Spot;

namespace {

// Cool-downs are counted in game steps; 1800 to the minute makes 30 to the second.
constexpr int stepsInMinute = 1800;

// One of the things that this resident has to give, and then a wait.
void giveAway(Npc& me, Id resident, const CoolDown& coolDown)
{
  const std::span<const Gift> gifts = giftsOfResident(resident);
  const Gift& chosen = oneOf(gifts);
  coolDown.begin();
  me.gift({chosen.count, chosen.item});
}

// ---- Doctor Duroubrul says what is so, in as few words as will do ---------------------------------------------------

constexpr Id doctorID = 55, patientID = 50, recoveredID = 75;
constexpr Who duroubrul{53};
constexpr Speaker jaeztez{95};
// The good ending runs 1, 2, 3 and the bad one 14, 15. Since 14 also lies above Saved, a plain
// test for having reached Saved lets TooLate through, and the cast has to exclude it by name.
constexpr int Asked = 1, Treated = 2, Saved = 3, TooLate = 14, Lost = 15;
// The first value is the slot in save->OneTimeActionNPC, so no two cool-downs may share one. The
// second is the length in steps: 120 minutes are 216,000, 30 are 54,000 and 60 are 108,000.
constexpr CoolDown deadline{5, 120 * stepsInMinute}, doctorsGift{6, 30 * stepsInMinute},
    patientsGift{7, 60 * stepsInMinute};
constexpr int froggyThermometer = 446, rainbowSoup = 302, vekkHerb = 183;
// In each pair the count comes before the item. The amounts are repeated in words in the doctor's
// lines.
constexpr Wanted remedies{{1, froggyThermometer}, {1, rainbowSoup}, {20, vekkHerb}};

// Also asked after the quest has been closed, by the nurse, the doctor and the cast, so closing
// twoHours must leave its step readable as Saved.
bool wasSaved() { return twoHours == Saved; }

// Called at step Asked with time still on the clock. Success moves the step to Treated; any other
// outcome leaves it at Asked, and the doctor waits for the next tap.
Act<> askForRemedies(Npc& me)
{
  bool isOffered = co_await me.say<1>("Pulse weaker. Have you got everything?", Offer{remedies, "Not yet..."});
  // The offer is made whether or not the player has everything, so handOver is what decides. The
  // clock is not read again here: an offer opened in time still counts if the two hours run out
  // while it is on the screen.
  if (isOffered && me.handOver(remedies)) {
    twoHours = Treated;
    co_return;
  }
  // If isOffered is true at this point, the player agreed but the hand-over failed; if false, the
  // player declined. The minutes come from a whole-number division of the steps left: 54,000 gives
  // 30, and anything under 1800 gives 0.
  co_await me.say<3>(isOffered ? "That is not all of it. Part of a cure is no cure." : "Then do not stand here.",
                     "Minutes left: " + std::to_string(save->OneTimeActionNPC[deadline.number] / stepsInMinute) +
                         ". I do the counting. You do the running.",
                     "One Froggy Thermometer from Krabish and one Rainbow Soup from Quykrire, in Server City. "
                     "20 VekkHerb, from Dina Plains or Boot Jungle.");
}

// Plays the rescue without touching the step, which is still Treated when it ends; doctorInSnow
// then passes Saved to join.
Act<> treat(Npc& me)
{
  const Other patient = me.other(patientID);
  // Pose and function among the arguments act at their place in the scene and are not counted in
  // the 19 lines. The patient therefore leaves after his own last line and before the doctor
  // remarks on it.
  co_await me.say<19>(
      "Give them here. Thermometer first. Under the tongue. Do not bite the frog.",
      "It has stopped croaking. Lower than I feared. Now the herbs, crushed, on the chest.",
      "Hold his head, {name}. Soup. Red first, it must go down in order.", "Green. Blue. Come on. Come on, you.",
      "Violet.", jaeztez("...Who put a rainbow in me?"), Pose{"d103_idle", 0.4, patient},
      jaeztez("I can feel my tail! It's freezing! Oh, that's wonderful!"),
      jaeztez("I only came up to see the snow. I thought, I'll lie down in it for a moment."),
      jaeztez("Then it was very warm and far away, and somebody kept saying: I forbid it."), jaeztez("So I stayed."),
      "That was medical advice. Thank this Keplar, who did the running.",
      jaeztez("{name}, is it? I'll remember that as long as I live. Which is ages, now! I'm going somewhere warm!"),
      [patient] { patient.leave(); }, "He should not be running. Good.",
      "My paws are shaking. Ignore it. They wait until afterwards.",
      "That was too close. A life should not hang on who happens to walk by.",
      "With a bed and a full cupboard it would have taken four minutes.", "Server City has room, I hear. Mostly room.",
      "I shall build a hospital there, and he shall be its first check-up.",
      "You did well. I do not say that twice. Come and see me in the city.");
}

Act<> mourn(Npc& me)
{
  const Other patient = me.other(patientID);
  twoHours = TooLate;
  // The music stays down for the whole scene, so this needs its counterpart after the last line; a
  // way out in between would leave the game silent.
  fadeMusic(0, 1500);
  // Runs between the first line and the pause. The effect is created before the body vanishes
  // because it needs its position, and the test covers a life that starts at TooLate, where the
  // cast no longer places the patient.
  auto passes = [patient] {
    if (patient) create<obj_Death_FX>(patient.x(), patient.y());
    patient.vanish();
  };
  co_await me.say<7>("You can stop running, {name}. There is no hurry now.", passes, "...",
                     "His name was Jaeztez. He had come to see the snow. He was not alone, and he was not in pain.",
                     "It was a long way, and a long list. I do not blame you.",
                     "I knew what he needed. I knew it for two hours, and I had nothing in my bag.",
                     "That will not happen again. There will be a hospital, with everything in it, always.",
                     "I am going to Server City to build it. I should like to be by myself on the way.");
  fadeMusic(1, 3000);
}

// A tap at step 0 gives the task, and each tap at Asked either finds the time over or asks for the
// remedies. A life that starts at Treated or TooLate waits for one tap, skips both branches and
// goes to its ending.
Life doctorInSnow(Actor& body)
{
  Npc me(body, duroubrul);
  do {
    co_await me.tapped();
    if (twoHours == 0) {
      co_await me.say<8>("You. Keplar. Can you run? Good. Listen, I shall say it once.",
                         "Duroubrul, doctor. This is Jaeztez. Frozen to the core, and his data is coming apart.",
                         "He cannot be moved. I cannot leave him. I need three things.",
                         "One Froggy Thermometer. Krabish sells them in Server City, at the Import Emporium.",
                         "Twenty VekkHerb. They grow in Dina Plains and Boot Jungle.",
                         "One Rainbow Soup. Quykrire cooks it in the city, from 3 Rainbow VekkTrout and a VekkSquid.",
                         "Trout at Palette Amazon, squid at Wave Coast. Fish fast.",
                         "He has two hours. That is not a manner of speaking. Go.");
      twoHours = Asked;
      // The clock starts after the explanation, so reading it costs the player none of the two
      // hours.
      deadline.begin();
    } else if (twoHours == Asked) {
      // Running out of time changes nothing by itself. The step moves to TooLate when the doctor
      // is next tapped, and until then the patient stays where he is.
      if (deadline.isOver()) twoHours = TooLate;
      else co_await askForRemedies(me);
    }
  } while (twoHours == Asked);
  bool isInTime = twoHours == Treated;
  if (isInTime) co_await treat(me);
  else co_await mourn(me);
  // Both endings leave through here with their own final step, 3 or 15. The cast is for double
  // because the choice is made at run time, and braces do not accept an int that is not constant
  // for a floating-point field.
  join(me, twoHours, {.step = double(isInTime ? Saved : Lost), .people = 2});
}

// A body without a will of its own: the doctor's scenes find him by patientID and give him his
// poses, his lines and his exit.
Life patientInSnow(Actor& body)
{
  Npc me(body, jaeztez, "d103_lose");
  // He can be neither tapped nor marked as having news, so the player has to turn to the doctor.
  body.isTappable = body.hasNews = false;
  // Needed although nothing follows, because it is what makes this function a coroutine.
  co_return;
}

// ---- Nurse Kraivkith says "we" --------------------------------------------------------------------------------------

constexpr int centralHospital = 22;
constexpr int WantsAdvice = 1, Advised = 2, Persuaded = 3; // of the pharmacist's quest
constexpr Who kraivkith{94};

// The opening that both versions of the first meeting share. It is not part of the number in
// say<N>, which counts the lines written after it.
const Lines nursesWelcome = {
    "Hello, {name}! And how are we? No, don't tell me, we'll stick out our tongue.",
    "I'm Kraivkith, the nurse. And the dispensary. And, when the doctor has spoken, the translation.",
    "We have pills for when we're poorly, and bandages for when we've been brave.",
    "And Health Drives, which we wear into a fight, since we won't be told to stay out of it."};

// The introduction is played once, until theNurse is closed. After that, and on every later start,
// she goes straight to being a vendor.
Life nurse(Actor& body)
{
  Npc me(body, kraivkith);
  if (!theNurse.isClosed()) {
    me.balloon(true);
    co_await me.tapped();
    if (wasSaved())
      co_await me.say<3>(nursesWelcome, "I've heard how we ran through the snow with the soup. Didn't spill a colour!",
                         "The doctor has told it twice. For the doctor, that's a song and dance.",
                         "So whenever we need anything, we just tap me. Next, please!");
    else
      co_await me.say<2>(nursesWelcome,
                         "I know about Jaeztez. The doctor counts the cupboard every night, and I let him.",
                         "It is always full now. Whatever we need, {name}, we only have to ask.");
    // Closed after the talk, which also opens the way for isAdviceWanted and for the pharmacist in
    // the forest, since both wait for it.
    theNurse.close();
  }
  becomeVendor(me, centralHospital);
}

// A life of its own for the one tap on which she gives advice. It ends as a vendor like the
// ordinary one, so the shop is open again without her being replaced.
Life nurseAdvises(Actor& body)
{
  Npc me(body, kraivkith);
  me.balloon(true);
  co_await me.tapped();
  co_await me.say<7>(
      "We have a face on, {name}. Is it for ourselves, or are we asking for a friend?",
      "Mm-hm. In Modular Forest. Mm-hm. HOW many teeth? And it's he who is frightened?",
      "Poor lamb. We don't tell him that there's nothing to be afraid of. He has a list; he'd win.",
      "We tell him that one may be frightened and come anyway. I was sick on my first day. On the doctor.",
      "The dose is one street, once a day, with somebody beside him. I'll be the somebody.",
      "And we tell him that he's needed. I can mend creatures, but I can't mix a vitamin to save my life.",
      "Off we go, back to Modular Forest. And we speak softly!");
  // This makes isAdviceWanted false and is what lets the pharmacist out of his loop at his next
  // tap.
  afraidOfTheCity = Advised;
  becomeVendor(me, centralHospital);
}

// Decides between the two entries for the nurse, which share one spot: one uses it as it stands,
// the other negated. Both stand in the cast below, and she is never there twice.
bool isAdviceWanted() { return theNurse.isClosed() && afraidOfTheCity.isAt(WantsAdvice); }

// Has a name outside the cast because openHospital brings her in during the scene instead of
// leaving it to the cast.
const Place nurseOnDuty{56, Resident, Spot::Kraivkith, nurse, [] { return twoHours.isClosed() && !isAdviceWanted(); }};

Act<> openHospital(Npc& me)
{
  const bool isGlad = wasSaved();
  // The quest is closed first because nurseOnDuty is meant to be present once twoHours is closed.
  // Then she arrives, appears, and the doctor turns to her, all before the last line introduces
  // her. Closing it also ends the condition for this talk.
  auto nurseComes = [doctor = Other(me)] {
    twoHours.close();
    const Other newcomer(&nurseOnDuty.arrive());
    newcomer.appear();
    doctor.face(newcomer);
  };
  co_await me.say<7>("{name}. Wipe your feet. This is the Central Hospital.",
                     "Twelve beds. Warm ones. Machines that go beep for a reason.",
                     isGlad ? "Jaeztez was the first. I mean him to be the first of thousands."
                            : "It stands a few days too late for Jaeztez. I think of that at every door.",
                     isGlad ? "Nobody will have to run for soup again."
                            : "I cannot help him. I can be ready for the next.",
                     "We make our own medicines now. You may buy them. You will need to; I have seen you fight.",
                     "Every creature that comes here will be cared for. Every one.", nurseComes,
                     "Here is Kraivkith, my nurse. Talk to her. She has the manners for both of us.");
}

// Every tap brings the report, but the gift follows only if the wait of 30 minutes is over.
Act<> makeRounds(Npc& me)
{
  const bool isGlad = wasSaved();
  if (isGlad)
    co_await me.say<2>("All well. The patients adore the nurse. Some have asked to stay ill.",
                       "Nine lives saved this week. Different patients.");
  else co_await me.say<1>("The hospital runs. There is one bed by the window that I do not give to anybody.");
  if (!doctorsGift.isOver()) co_return;
  co_await me.say<1>(isGlad ? "Hold out your hand. It is not an injection."
                            : "Take these. I want you to have them in time.");
  giveAway(me, doctorID, doctorsGift);
  co_await me.say<2>("Health Drive S. Worn in a fight, it restores health once that falls below 30 percent.",
                     "Come back in half an hour for more. In one piece.");
}

const Talker doctorInCity{
    .who = duroubrul,
    .talks = {{.when = [] { return !twoHours.isClosed(); }, .lines = {}, .isNews = true, .goesOn = openHospital},
              service(makeRounds)}};

// Jaeztez finds everything wonderful, being alive.
Act<> giveThanks(Npc& me)
{
  // Read once before the talk, so that words and gift agree even if the wait runs out while she or
  // he is still being read.
  const bool hasGathered = patientsGift.isOver();
  // The count stays at two either way; without a gift the second line is a null pointer in place
  // of text.
  co_await me.say<2>("{name}! I stubbed my toe today, and I FELT it! I owe that to Duroubrul, and to you!",
                     hasGathered ? "I picked these for you. I went out for one, but they were all so lovely."
                                 : nullptr);
  if (!hasGathered) co_return;
  giveAway(me, recoveredID, patientsGift);
  co_await me.say<1>("I'll be grateful to you both for ever. Imagine, for ever! I've got time for that now!");
}

const Talker recovered{.who = {jaeztez}, .talks = {service(giveThanks)}};

// ---- Peaksuvbis has read the small print of everything --------------------------------------------------------------

constexpr int vitaminPharmacy = 40;
constexpr Who peaksuvbis{115};

// Asks for help at step 0, repeats himself at WantsAdvice and leaves the loop from Advised on.
// Both branches end in the scared picture, which is why the calm one is set again at the end of
// each round.
Life pharmacistInForest(Actor& body)
{
  Npc me(body, peaksuvbis);
  const Pose calm{"d642_idle", 0.4}, scared{"d642_scared", 0.2};
  while (co_await me.tapped()) {
    if (afraidOfTheCity >= Advised) break;
    if (afraidOfTheCity == WantsAdvice) {
      co_await me.say<1>(
          scared, "Have you asked the nurse at the hospital in Server City? Was she sharp? I mean, to the touch?");
    } else {
      co_await me.say<14>(
          "Good day. Please keep out of reach. I am Peaksuvbis, and I mix vitamins.",
          "All my life I have wanted a pharmacy. With little drawers. In a place with customers, such as...", scared,
          "Server City?! Don't SAY it! Do not use near open cities!",
          "Have you read what it may contain? Crowds. Stairs. Traces of giant.",
          "Common side effects are being looked at, being spoken to, and doors.",
          "In rare cases somebody says \"you again\".", "And they'd see my teeth, and scream, and then I would scream.",
          "They are only for grinding herbs! I have never bitten anything that had plans!",
          "I did set out once. I got as far as that tree. It was a very long way home.",
          "So I stay here, in a cool, dry place.", "I have four thousand vitamins, and I have to take them all myself.",
          "I am so terribly healthy, and nobody knows.",
          "If symptoms persist, one should consult a professional. They have persisted for six years.",
          "There is a nurse at the hospital in Server City. Would you ask her for me? I can't. It's in the city.");
      afraidOfTheCity = WantsAdvice;
    }
    me.look(calm.picture, calm.speed);
  }
  // Stored before the scene. The cast still places him here at Persuaded, so if the scene is cut
  // short, the next tap passes the test for Advised and plays it again.
  afraidOfTheCity = Persuaded;
  co_await me.say<9>(
      "You're back. What did she say? Is it hopeless? I have prepared for hopeless.",
      "One may be frightened and come anyway? Both at once? That isn't on any label.", scared,
      "One whole STREET? Every DAY?", calm, "With her beside me. And she can't mix vitamins. She said that?",
      "Then there are creatures there who aren't getting their minerals. That is worse than stairs.", scared,
      "I'll do it. Oh no. I'm going to do it.", "My teeth have gone numb. That's normal. It's in the leaflet.",
      "Shake well before use. I am. I am shaking very well.", "See you in Server Ci-i-i-ty!");
  // One past Persuaded is 4, which is beyond the forest entry's range and is the step from which
  // the city entry places him.
  join(me, afraidOfTheCity, {.step = Persuaded + 1});
}

const Shopkeeper pharmacistInCity{
    .who = peaksuvbis,
    .quest = afraidOfTheCity,
    .store = vitaminPharmacy,
    .welcome = {"{name}! Look! The Vitamin Pharmacy! It has sixty little drawers, and I fit behind the counter!",
                "I am up to three streets a day. Yesterday I exceeded the stated dose and saw a fountain.",
                "Somebody did scream. But she had a cough, so I gave her something for it.",
                "Bring me the ingredients, and I'll mix vitamins for your creatures. Read the leaflet.",
                "I am hardly frightened at all any more. What was that noise?", "...", "...",
                "It was my own shop bell. I am told that one gets to like it."}};

// The doctor is in the snow at steps 0 to 2 and at 14, and in the city at 3 and 15. The patient
// leaves the snow entry at 14 already, and his city entry needs the good ending. Each place has
// its own id, and treat and mourn rely on patientID being the one in the snow.
const Cast cast({
    {49,
     Giver,
     {room_Snow_Land, 600, 450},
     doctorInSnow,
     [] {
       return vainChef.isClosed() && falseNews.isClosed() && (twoHours.isAt(0, Treated) || twoHours.isAt(TooLate));
     }},
    {patientID,
     Giver,
     {room_Snow_Land, 668, 454, facingLeft},
     patientInSnow,
     [] { return vainChef.isClosed() && falseNews.isClosed() && twoHours.isAt(0, Treated); }},
    {doctorID, Resident, Spot::Duroubrul, doctorInCity,
     [] { return twoHours.hasReached(Saved) && twoHours != TooLate; }},
    {recoveredID, Resident, Spot::Jaeztez, recovered, [] { return twoHours.isClosed() && wasSaved(); }},
    nurseOnDuty,
    {56.1, Resident, Spot::Kraivkith, nurseAdvises, isAdviceWanted},
    {60,
     Giver,
     {room_Modular_Forest, 430, 250},
     pharmacistInForest,
     [] { return theNurse.isClosed() && afraidOfTheCity.isAt(0, Persuaded); }},
    {76, Resident, Spot::Peaksuvbis, pharmacistInCity, from(afraidOfTheCity, Persuaded + 1)},
});

}
