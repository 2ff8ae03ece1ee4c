// Server City is dug out of its rubble: the engineer, who turns up under the piles, and a statue for the square.
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "story/patterns.h"
#include "town/plan.h"

#include <algorithm>

using namespace story;
using town::Building;
using town::Spot;

namespace {

// ---- Kivtheklel finishes what he has begun, and gives estimates for everything --------------------------------------

constexpr Who kivtheklel{31};
constexpr int priceOfPile = 15000;
constexpr int Worried = 1, FriendSought = 2; // of his friend's quest

Life engineerInValley(Actor& body)
{
  Npc me(body, kivtheklel.speaker, "d125_atk02", 0.2);
  co_await me.tapped();
  co_await me.say<6>(Pose{"d125_idle", 0.4},
                     "Stand back of the line. There's no line yet. Stand back of where it's going.",
                     "Kivtheklel. Roads, drains, and things that are lying where they shouldn't.",
                     "Server City? The whole of it? Tsss. Who did that for you? That's not a job, that's a career.",
                     "I'd love to. But I never start one before I've finished the last, and I have one more booked.",
                     "A blocked pipe in Sewer Road. Ten minutes, the customer says. So, two days.",
                     "That's this boulder done. Look me up in Sewer Road, and we'll talk rubble.");
  oneLastJob = 1;
  me.leave();
}

const Joiner engineerInSewer{
    .who = kivtheklel,
    .quest = oneLastJob,
    .lines = {"There. Hear that gurgle? That's the sound of a finished job.",
              "It was a door. A front door from Server City, with the knocker on. That's how far the bits flew.",
              "I stood here holding it, and I thought: somebody's still got the key to this.",
              "So my book is empty, and I'm writing you in. One city. Estimate: a while.",
              "I'll put up a shed in Server City. Come by, and bring your wallet."},
    .talked = 2,
    .joins = {.step = 3}};

Act<> clearDebris(Npc& me)
{
  bool isOrdered = co_await me.say<2>("Piles still lying about: " + std::to_string(save->escombros) +
                                          ". I've given them all names. It makes it personal.",
                                      "15,000 Bits a pile. That's labour, carting, and sucking my teeth.",
                                      Choice{"Remove debris. (15000 bits)", "Maybe later.", priceOfPile});
  if (!isOrdered) co_return;
  if (save->Money < priceOfPile) {
    co_await me.say<1>("No Bits, no shovel. Come back with 15,000; the pile will wait. It's good at that.");
    co_return;
  }
  co_await me.say<1>(Pose{"d125_atk02", 0.3}, "Right. Fingers in your ears. Estimate: now.");
  co_await curtainFalls();
  const town::PileRow pile = town::piles()[std::min(size_t(save->escombros), town::piles().size()) - 1];
  lookAt(pile.x, pile.y);
  co_await curtainRises();
  co_await me.steps(12);
  if (me.pay(priceOfPile)) save->escombros--;
  shake(4, 10, snd_stomp);
  co_await me.steps(35);
  co_await pan(me, 16);
}

const Talker engineerAtWork{
    .who = kivtheklel,
    .talks =
        {firstTalk(oneLastJob, {"Shed's up. Only thing in town with four walls, so I'm calling it the palace.",
                                "I've walked the site. Tsss. One Rasthilpop did this? In a day?",
                                "Lovely work, in its way. Never missed a load-bearing wall.",
                                "There's debris in every street, and I'd swear that one pile by the alley coughed.",
                                "I can shift it, one pile at a time. Tap me when you want one gone."}),
         hint(builderWhoGaveUp, Worried, FriendSought, nullptr,
              {"Got a minute, {name}? Real one. Not one of mine.",
               "I found this in the last pile. Corner of a beam. See the little paw, stamped in?",
               "That's Hopova's mark. We were apprentices together. Shared a lunch box.",
               "I clear things away. Anybody can do that, with a tail like mine. Hopova puts things UP.",
               "Best engineer on the island. Could look at a field and tell you where the stairs went.",
               "The big tower on the square was his. Six years. He knew every rivet.", "And it came down.",
               "He stood in front of it all night, going through his sums.",
               "In the morning he said: I must have got one wrong. And he put down his pencil and walked off.",
               "I shouted something after him. I said, don't be so soft. That was my contribution.",
               "Now look at this beam. Go on, look. It's bent double, and the joint has held.",
               "They've ALL held. Every one that I've dug out. I've been keeping them behind the shed.",
               "That tower stood a good ten minutes longer than it had any right to. That's how everybody got out.",
               "There was nothing wrong with his sums. Nobody has a column for giants.",
               "I can make this city flat, {name}. I can't make it tall. Not the shops, not the village either.",
               "And I've nobody to have lunch with.",
               "They say he's gone down Chrome Domain, the D-Dungeon in Chrome Mines. Right to the far end.",
               "He won't listen to me. Tell him about the joints.", "What I'd owe you, I couldn't give an estimate."}),
         {.when = [] { return save->escombros > 0; }, .lines = {}, .goesOn = clearDebris}},
    .smallTalk = {{"Not a pebble left. I went round twice, hoping.",
                   "I'll put my tail up until the next big mess. Estimate, with you about: teatime."}}};

Life engineerInCity(Actor& body)
{
  bool hasFoundBeam = oneLastJob.isClosed() && underYourFeet.isClosed() && town::stands(Building::MustacheStall);
  if (builderWhoGaveUp.isAt(0) && hasFoundBeam) builderWhoGaveUp = Worried;
  co_await engineerAtWork(body);
}

// ---- Krolful denies everything --------------------------------------------------------------------------------------

constexpr int mustacheStall = 35;

const Shopkeeper krolful{
    .who = {15, "d585_idleB"},
    .quest = notSuspicious,
    .store = mustacheStall,
    .welcome = {"Psst! You! No, I was not hiding under that rubble. I was keeping it up.",
                "Come closer, and feast your eyes on the finest rubb... rarities in Server City.",
                "Every piece was dug out of a dit... a distinguished collection.",
                "Nothing here is broken. Some of it is merely sold in instalments.",
                "Seen my face on a farm? That one has no mustache. Whereas mine is only at the cleaner's.",
                "Welcome to The NOT Suspicious Mustache. No refu... No refusing such prices!"}};

// ---- Vaibul the sculptor suffers, and would like it noticed ---------------------------------------------------------

constexpr int Told = 1, Inspired = 2, neighboursForArt = 14;
constexpr Id youngDragon = 21;

// The line of Brainpez, and what he sees in each of them.
const struct Model {
  std::vector<Id> species;
  Lines praise;
} models[] = {
    {{234, 235},
     {"So small! So round! It has never had a thought, and it shows.",
      "And yet the whole dragon is in there, folded up, like a statue in a stone."}},
    {{youngDragon},
     {"It will not keep still! Every fidget is another dragon that it might become.",
      "All those roads ahead, and it is looking at a beetle. THAT is youth."}},
    {{62, 63},
     {"Blue or green, on legs or on wings: what does it matter? Look at that shoulder!",
      "Such strength, and it has only just found out. Do not let it lean on anything."}},
    {{124},
     {"Those wings! It is standing on the ground purely as a favour.", "I must carve height. I must carve AIR."}},
    {{125},
     {"It stands as if the island had been built round it afterwards.",
      "Such weight! Such silence! It is practically sculpture already."}},
    {{201},
     {"A warrior! See how it holds itself: a fencer, one beat before the music.",
      "It could cut me in half, and I should only ask to see it again."}},
    {{168},
     {"A fortress with a pulse! Wherever it goes there will be ruins.", "And how well it will look among them."}},
    {{362},
     {"It is he. It is the very dragon. The crown, the wings, the light...",
      "I have no words. I, Vaibul. Somebody note the time."}},
};

const Model* modelAtHand()
{
  for (const Model& model : models)
    if (std::ranges::count(model.species, save->active().vekk)) return &model;
  return nullptr;
}

const Lines onTheStatue = {"Brainpez, as I saw him. Only somewhat stiller.",
                           "A giant knocked this city down, so I have given it one that stands guard.",
                           "The children climb on the tail. I was outraged, until I saw that it improves the line.",
                           "I shall never do anything so good again. Ah, it is lovely to be miserable about THAT."};

Act<> lookForModel(Npc& me)
{
  const Model* model = modelAtHand();
  co_await me.say<2>("It was Brainpez, I am certain of it. If I could only see one of his line, however young!",
                     "They say that little " + std::string(findSpecies(youngDragon)->name) +
                         " of Magma Mountain is of that blood. Bring one as your partner.");
  if (!model) co_return;
  co_await me.say<4>("Wait. Do not move. Is that a {creature}?", "Turn it to the light. A {creature}! It has the BROW!",
                     model->praise, "It is coming back! My claws itch! Stone, somebody, I need stone!",
                     "Thank you, {name}. Now look away. Nobody may see me being happy.");
  sculptorsDragon = Inspired;
  co_await build(me, Building::BrainpezStatue);
}

Life sculptor(Actor& body)
{
  Npc me(body, 91, sculptorsDragon == 0 ? "d149_lose" : "d149_idle");
  me.news([] { return !sculptorsDragon.isClosed(); });
  while (co_await me.tapped()) {
    if (sculptorsDragon.isClosed()) {
      co_await me.say(onTheStatue);
    } else if (sculptorsDragon == 0) {
      co_await me.say<7>("Step over me. Everybody does. To think that I was once in the way of the very best people!",
                         Pose{"d149_idle", 0.4},
                         "You stopped? Then you have heard of Vaibul! No? Then you have taste by instinct.",
                         "I am a sculptor. I did landscapes, life size. I did heroic deeds, with the noise.",
                         "This square cries out for a monument, and I have made eleven heaps of gravel.",
                         "Inspiration has left me. She did not even take her things.",
                         "Once, as a chick, I saw a crowned dragon cross the sunset, red from nose to tail with it.",
                         "All that I ever carved was an attempt at that dragon. And now I have forgotten his face.");
      sculptorsDragon = Told;
    } else if (sculptorsDragon == Told) {
      co_await lookForModel(me);
    } else {
      co_await me.say<2>("It is finished. You may gasp. Take your time, I can wait for a better one.",
                         "Your dragon is in it, round the eyes. It need not thank me.", onTheStatue);
      sculptorsDragon.close();
    }
  }
}

bool isSculptorAbout()
{
  return save->City_NPC_count >= neighboursForArt && (!sculptorsDragon.isClosed() || randomWhole(1, 3) == 1);
}

// ---- neighbours -----------------------------------------------------------------------------------------------------

// Another Wikpux, who takes everything personally.
const Talker lookAlike{
    .who = {114},
    .smallTalk = {{"No, I'm not THAT Wikpux. I have never knocked down so much as a skittle.",
                   "And now it's happened again! I met one just like me, only more orange. A Leader, he said.",
                   "Same horns, same coils. I thought, well, this will be a draw.", "He tied me in a bow, {name}.",
                   "Are all Leaders tougher than the rest of their kind? Or was it something I said?"}}};

// Dryrnek cannot leave a room as it is.
const Lines onDecorating{
    "Do you decorate at home? Tap a decoration twice, with nothing in front of it, and it turns round!",
    "That's two looks for the price of one. I turned my lamp all night. I still can't decide."};

Act<> admire(Npc& me)
{
  const char* view = save->escombros > 0
                         ? "Ooh, ruins! So airy! Though I'd have put that heap a little more to the left."
                         : "Ooh, a whole city! So tidy! Though I'd have put that tower a little more to the left.";
  co_await me.say<1>(view, onDecorating);
}

const Talker dryrnek{.who = {107}, .talks = {service(admire)}};

const Cast cast({
    {33, Giver, {room_SB_Valey, 480, 520}, engineerInValley, [] { return isCityFree() && oneLastJob.isAt(0); }},
    {33, Giver, {room_Sewer_Road, 470, 560}, engineerInSewer, during(oneLastJob, 1, 2)},
    {13, Resident, Spot::Kivtheklel, engineerInCity, from(oneLastJob, 3)},
    {51, Resident, Spot::Krolful, krolful,
     [] { return oneLastJob.isClosed() && town::stands(Building::MustacheStall); }},
    {52, Resident, Spot::Vaibul, sculptor, isSculptorAbout},
    {74, Resident, Spot::WikpuxLookAlike, lookAlike, [] { return save->City_NPC_count >= 12; }},
    {77, Resident, Spot::Dryrnek, dryrnek, [] { return save->City_NPC_count >= 3; }},
});

}
