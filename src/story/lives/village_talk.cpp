// Those who come to Log-In Village by themselves, each with one thing that it knows.
#include "frame/clock.h"
#include "story/patterns.h"

using namespace story;
using town::Spot;

namespace {

// Quaqueth has had every illness, and is proud of it.
const Talker quaqueth{
    .who = {58},
    .smallTalk = {
        {"Don't come too close, I've had everything. Attacks leave things behind, you know. Shall I tell you?",
         "Burning! It bites every second, and you hit more feebly. I had that on my birthday.",
         "Poison! It takes smaller bites than burning, but quicker ones, and it stays longer. I went a lovely purple.",
         "Paralysis! You are just about to do something, and then you... don't. On and off.",
         "And freezing. You can't stir at all until the ice melts, or is knocked off. I caught up on my thinking.",
         "Those are only the four common ones. There are lots more. I'm collecting them."}}};

// Kiosmezgix wishes that it had a shorter name.
const Talker kiosmezgix{
    .who = {63},
    .smallTalk = {{"Kiosmezgix. K, I, O... never mind. By the time they've called me to supper, it's breakfast.",
                   "Your creatures needn't suffer so. Choose one in your storage and tap Rename.",
                   "If the new name doesn't suit, do it again. As often as you like!",
                   "And if nothing fits, leave it blank. It gets its species' name back, and that was made to measure.",
                   "I'd be Bo. I've thought about it a great deal."}}};

// Mioltel thinks of the next meal.
const Talker mioltel{
    .who = {76},
    .smallTalk = {{"When the larder is empty, look round Village of Origins for Multi Grapes. They drop off the trees.",
                   "Every grape tastes of another dish. I'm past the soup, and I can feel the pudding coming."}}};

// Naquorn has not landed since it learned to fly.
const Talker naquornAloft{
    .who = {109, "d226_fly", 0.25},
    .smallTalk = {{"Can't stop! Well, I can, but then I'd be down there. You should SEE it from here, all the places!",
                   "Open the map of the island and tap one. It tells you who lives there, and Travel takes you.",
                   "Tap the shut ones too! They tell you where their trolley leaves from.",
                   "And when you get there, drag the view about. It all goes on much further than it looks. Wheee!"}}};

Life naquorn(Actor& body)
{
  body.YY = 20;
  return naquornAloft(body);
}

bool isDay() { return !isNight(); }

// Braelsek gives advice without waking up.
const Talker braelsek{
    .who = {106, "d288_sleep", 0.3},
    .smallTalk = {{"Zzz... some folk won't talk to you... mmh... nothing personal... they want to be impressed...",
                   "Help others first... win a few challenges... then ask again... zzz... five more minutes..."}},
    .stays = isDay};

// Razshish was wild once, and was bought with a meal.
const Talker razshish{
    .who = {110},
    .smallTalk = {
        {"I was wild once. Untamable! The terror of a whole flower bed. Do you know what did it? Lunch.",
         "Take a lure from your hunting gear and drag it onto the map, where a wild one can smell it.",
         "Then stand back and let it eat. Nobody trusts a face that watches them chew.",
         "Beasts and dragons want meat. Water folk want fish, birds fruit, and we plants have our own.",
         "If you've guessed right, there'll be hearts all over the place. We can't help it.",
         "Now drop a net on it. A fed creature is far more likely to leave you its data. Tap that, and it's yours.",
         "I've no regrets. It was a very good lunch."}}};

// Nuxkos would have liked to be a schoolmaster.
Act<> lesson(Npc& me)
{
  bool isWanted =
      co_await me.say<1>("Bzz! You there, at the back. Do you know your Attributes, or do you just hit things?",
                         Choice{"Tell me about Attributes!", "Maybe later..."});
  if (!isWanted) co_return;
  co_await me.say<10>(
      "A volunteer! Sit up. There are five: Vaccine, Virus, Data, Unknown and None.",
      "Vaccine beats Virus. It is what medicine is for.", "Virus beats Data. It gets in and spoils the sums.",
      "Data beats Vaccine. It has read the label. So the three go round in a ring, like me at a jam pot.",
      "Whoever has the better of the other hits a fifth harder. Whoever has the worse, a tenth softer.",
      "Unknown has a small edge over all the rest. Nobody knows why. That is rather the point.",
      "And None is feeble against all four. We do not laugh at None.",
      "In a fight, mind the arrow beside your partner's attribute, on top. Green and up: good. Red and down: oh dear.",
      "If the ring runs against you, come back with another partner. That is not cheating, it is homework.",
      "There will be a test. It will have teeth. Dismissed!");
}
const Talker nuxkos{.who = {108}, .talks = {{.when = [] { return true; }, .lines = {}, .goesOn = lesson}}};

// Nypux cannot wait to grow up.
const Talker nypux{
    .who = {111},
    .smallTalk = {
        {"It's not fair. At the very same level, whoever has evolved further is stronger. I counted it on my legs:",
         "Mega > Ultimate > Champion > Rookie > Baby II > Baby I",
         "So evolving MUST make you stronger. I've been holding my breath since noon, to hurry it up."}}};

template <int neighbours> bool with() { return save->NPC_count >= neighbours; }

constexpr int dinaPlains = 0, bootJungle = 1, jaggedRocks = 7, elementalBabies = 32;
bool isOpen(int map) { return save->MapUnlocked[map]; }

const Cast cast({
    {17, Resident, Spot::Quaqueth, quaqueth, [] { return bool(save->medal[elementalBabies]); }},
    {22, Resident, Spot::Kiosmezgix, kiosmezgix, with<10>},
    {35, Resident, Spot::Mioltel, mioltel, with<3>},
    {67, Resident, Spot::Naquorn, naquorn,
     [] { return isOpen(dinaPlains) && isOpen(bootJungle) && isOpen(jaggedRocks); }},
    {68, Resident, Spot::Braelsek, braelsek, [] { return with<4>() && isDay(); }},
    {69, Resident, Spot::Razshish, razshish, [] { return isOpen(dinaPlains) || meatFarm.isClosed(); }},
    {70, Resident, Spot::Nuxkos, nuxkos, [] { return save->EnemiesDefeated >= 50; }},
    {71, Resident, Spot::Nypux, nypux, with<14>},
});

}
