// Those who see more in a creature than its Keplar does, and the angel who keeps the cathedral.
#include "data/rooms/world.h"
#include "story/patterns.h"

using namespace story;
using town::Spot;

namespace {

constexpr int Asked = 1, Given = 2, Joined = 3;

constexpr int acceleratorItem = 207, spareBandageItem = 87, holyRodItem = 402;

// ---- Pivlaemax sees at a glance, and is always ahead of the talk ----------------------------------------------------

constexpr Who pivlaemax{87};
const Request forAccelerator{
    .reminder = {},
    .offer = {Goods{1, acceleratorItem}, "Good luck on your search!"},
    .tooFew = {"You haven't one. I saw that, but I hoped. One Accelerator: try the chest atop Mechanical Domain."}};

Life readerInRocks(Actor& body)
{
  Npc me(body, pivlaemax);
  do {
    co_await me.tapped();
    if (accelerator == 0) {
      co_await me.say<9>("Fine, thanks. Pivlaemax. No, I'm looking for something. Sorry, you hadn't asked yet.",
                         "I see things at a glance. It's the horn. I saw all of you while you were still a dot.",
                         "And then I have to wait for my legs.",
                         "Look at them. Four thumbs of fluff. And these wings are a garnish.",
                         "In my head I have been to every place on this island. In fact I have been to this rock.",
                         "Yes, exactly, an Accelerator. You were about to think of it.",
                         "One would do. They turn up in the chest at the top of Mechanical Domain, in Mecha Plant.",
                         "And in that of Volcanic Domain. I set out for it last spring. I was over there, then.",
                         "You're wondering whether you have one. Go on, I'll pretend that I don't know.");
      accelerator = Asked;
    } else if (accelerator == Asked) {
      co_await me.say<4>("No, not far. You were going to ask if I'd got far.", "I did pass that pebble. It was close.",
                         "One Accelerator, from the top of Mechanical Domain or of Volcanic Domain.",
                         "And now you're going to look in your bag.");
    }
    if (accelerator == Asked && co_await receive(me, forAccelerator)) accelerator = Given;
  } while (accelerator < Given);
  co_await me.say<5>("You're welcome. No, that's your line. Thank you! I'm all out of order!",
                     "Oh, it tingles. I'm over there! I'm back! Did you see? You didn't!",
                     "My legs have caught up with my eyes. So this is what \"now\" is like. It's roomy.",
                     "I must repay you, and for once I don't see how. How exciting.",
                     "I'll think of it in Server City. I'm there already. Nearly. Now.");
  join(me, accelerator, {.step = Joined});
}

std::string rating(const char* stat, double power)
{
  constexpr struct {
    double from;
    const char* words;
  } bands[] = {{35, "beyond perfection. I didn't see THAT coming."},
               {30, "flawless. I looked twice, and I never look twice."},
               {25, "almost perfect. You'd need my horn to find the gap."},
               {20, "outstanding. Quite impressive, yes, you may smile."},
               {15, "very good. Above the average, and the average has noticed."},
               {10, "relatively good. To what? No, you would be sorry that you asked."},
               {5, "ok. Nothing special, nothing wrong."},
               {1, "bad. It could be worse, though."}};
  const std::string lead = "Its NP for " + std::string(stat) + " is ";
  for (const auto& band : bands)
    if (power >= band.from) return lead + band.words;
  return lead + "pretty bad. No, there's no mistake. Sorry.";
}

Act<> readPowers(Npc& me)
{
  bool wants = co_await me.say<1>("You want your creature's NPs read. Sorry. DO you?", Choice{"Yes", "No"});
  if (!wants) co_return;
  const Creature& pet = save->active();
  if (!pet.isCreature()) // most get their powers when they hatch
    co_return co_await me.say<1>("It hasn't hatched. NPs come when the shell goes. Yes, do bring it back then.");
  co_await me.say<7>("Hold still, {pet}. Done. The rest is just telling you.", rating("HP", pet.hpIV),
                     rating("Attack", pet.atkIV), rating("Sp.Attack", pet.spatkIV), rating("Defense", pet.defIV),
                     rating("Sp.Defense", pet.spdefIV),
                     "Yes, any time. You were going to ask if you may bring another.");
}

const Talker readerInTent{
    .who = pivlaemax,
    .talks = {firstTalk(accelerator, {"Thank you, I chose the stripes myself. Hello, {name}.",
                                      "I've seen how to repay you for the Accelerator. It was on the end of my nose.",
                                      "Every creature hatches with natural powers. NPs. No two have the same.",
                                      "You can't see them. I can't NOT see them. It makes parties difficult.",
                                      "So bring me any partner, and I'll size it up at a glance.",
                                      "Nothing. You were about to ask what it costs."}),
              service(readPowers)}};

// Shevire is the apprentice, and has it all by heart.
const Talker shevire{
    .who = {88},
    .smallTalk = {{"Lesson one! There are five natural powers: HP, Attack, Sp.Attack, Defense and, and... Sp.Defense!",
                   "Lesson two! Each works together with the base stat of the species. Spirit hasn't got one!",
                   "I don't know lesson three. Master says that I've already passed it, next week."}}};

// Newel was somebody, once, and is a baby again.
Act<> recallGlory(Npc& me)
{
  const bool ages = save->AgeEnabled;
  co_await me.say<8>(
      "Kneel, mortal! ...A bit lower. I'm down here.",
      "I was the angel at the gates between the worlds. Six wings. A sword that was also a sunrise.",
      "Then my span ran out, and I was an egg, and now I have naps.",
      "Yet I feel mightier than ever I did at this size. Miss Ostavel calls it a rebirth bonus.",
      "Be reborn above level 15, dearly loved by your Keplar, and something stays. Even the natural powers rise.",
      "So tremble! And then could you lift me onto that bench?",
      ages ? nullptr : "But what is this? Your creatures do not age? Then they can never be reborn!",
      ages ? nullptr : "They will never be all that they could be. They will also never be dribbled on, I grant you.");
}

const Talker newel{.who = {105}, .talks = {service(recallGlory)}};

// ---- Muvgel tastes everything, words included -----------------------------------------------------------------------

constexpr Speaker muvgel{97};

const Errand tasterInDesert{
    .who = {muvgel, "d570_lose"},
    .quest = spareBandage,
    .asks =
        {"Ow. Don't mind me. I'm only lying here, marinating.",
         "I wanted to know what cactus tastes like. Green, with a note of needles. Then I fell into the rest of it.",
         "Now my wing has a hole in it, and the sand is getting in. Dry. Overdone.",
         "Could you find me one Spare Bandage? People drop them in Jagged Rocks and Drive Savanna."},
    .request = {.reminder = {"Is that you? I've been licking the wind for news.", "I'm nearly done on this side.",
                             "Have you one Spare Bandage for me?"},
                .offer = {Goods{1, spareBandageItem}, "I don't have."},
                .declined = {"Mm. Bitter, with a long finish.",
                             "One Spare Bandage, from Jagged Rocks or Drive Savanna. I'll be here, basting."},
                .tooFew = {"That's your empty hand. Salty, kind, but not a bandage.",
                           "I have had a little of it all the same. Sorry.",
                           "One Spare Bandage, from Jagged Rocks or Drive Savanna."}},
    .thanks = {"Ahh. Cotton, lightly dusted. A very good year. No, I know, it goes on the wing.",
               "Thank you, {name}. Do you know, your name tastes of toast.",
               "I have had enough of eating the scenery. I want to be where somebody cooks.", Pose{"d570_idle", 0.4},
               "I'm Muvgel, and I'm off to Server City. Come and find me; follow the chewing."},
    .joins = {.step = Joined}};

Act<> readTastes(Npc& me)
{
  Creature& pet = save->active();
  pet.knowFAVE = pet.knowHATE = true;
  if (pet.isEgg()) // tastes come with hatching, too
    co_return co_await me.say<2>("Let me see what your partner likes. Just a tiny lick of the shell.",
                                 "Chalky. Bring it to me again once it has hatched, and has an ear.");
  auto naming = [](const char* before, int food, const char* after) {
    const Item* item = food ? findItem(food) : nullptr;
    return item ? before + std::string(item->name) + after : "";
  };
  const std::string loved = naming("Mmm! {pet} dreams of ", pet.FavoriteFood, ". That's the favourite, right through."),
                    hated = naming("Pfah! And there's the aftertaste. {pet} can't abide ", pet.HatedFood, ".");
  co_await me.say<4>("Let me see what your partner likes. Just a tiny lick of the ear.",
                     loved.empty() ? nullptr : loved.c_str(), hated.empty() ? nullptr : hated.c_str(),
                     "Serve the one, spare it the other, and your friendship will rise like a bun.");
}

const Talker tasterInCity{
    .who = {muvgel},
    .talks = {
        firstTalk(
            spareBandage,
            {"{name}! The wing has healed. I kept the bandage, for stock.",
             "What a city! They've all been so kind. Somebody gave me a pillow, and didn't ask for it back after.",
             "It tastes of plaster and fresh starts.", "And I thought: what can I do for the one who found me?",
             "Well. There are twelve basic foods. Fish, fruit, cake, burgers, even Vekkstalk.",
             "Every creature loves one of the twelve above all.",
             "And every creature has one that makes its tail curl.", "You could try all twelve, and be glared at.",
             "Or I could lick it. One lick, and I know.",
             "Bring me any partner that you like. It's free. Honestly, I'd pay you."}),
        service(readTastes)}};

// ---- Krioxwina, an angel of low rank with earthly expenses ----------------------------------------------------------

constexpr Speaker krioxwina{117};
constexpr int holyCathedral = 41, SwordWanted = 1, SwordOrdered = 2;

const Errand angelInRuins{
    .who = {krioxwina, "d51_idle02"},
    .quest = holyRod,
    .asks =
        {"Be not afraid! ...You weren't. No, they seldom are.",
         "I am Krioxwina, an angel of the Kernel. Ninth rank. There are nine.",
         "I was sent down to bless these ruins, and was issued one Holy Rod for the purpose. I signed for it.",
         "And lo, I laid it on a wall, that I might eat my sandwich.", "And lo.",
         "I have looked beneath every stone. I have blessed several by accident.",
         "Without it I may not consecrate so much as a shed. And I had so hoped for a cathedral.",
         "If I report the loss, it will be taken from my wages for four hundred years.",
         "It need not be the same rod. Heaven does not check the numbers.",
         "One Holy Rod turns up now and then here in Link Ruins. Wild ones of my kind drop them, too, when smitten.",
         "Bring me one, and your reward shall be great. Spiritually."},
    .request =
        {.reminder = {"Hail, {name}. I have been praying, and also looking behind things.",
                      "Do you bear one Holy Rod, of those that lie about in Link Ruins?"},
         .offer = {Goods{1, holyRodItem}, "Not yet..."},
         .declined = {"Patience is a virtue, and free. One Holy Rod; seek, here in Link Ruins, and you may find."},
         .tooFew = {"I have faith in things unseen, but the quartermaster has not.",
                    "One Holy Rod. Search the ground of Link Ruins; it is rare, so search it again."}},
    .thanks = {Pose{"d51_idle", 0.4}, "Hallelujah! And hardly a scratch!",
               "There is mustard on it. Why, it IS the same rod!", "Bless you, {name}. There, that one was official.",
               "Now I may found my cathedral. I hear that Server City has been humbled, and that land is cheap.",
               "It shall have a spire, and bells, and a small counter near the door.",
               "Seek me there. All are welcome, and those with change especially."},
    .joins = {.step = Joined}};

Life angelInCity(Actor& body)
{
  Npc me(body, krioxwina);
  if (knightsSword.isAt(0) && holyRod.isClosed() && underYourFeet.isClosed()) knightsSword = SwordWanted;
  me.balloon(true);
  if (!holyRod.isClosed()) {
    co_await me.tapped();
    co_await me.say<12>("Enter, {name}, and be at peace. Not that pew, the paint is wet.",
                        "Behold The Holy Cathedral! I asked Heaven for the means to build it.",
                        "And Heaven answered, and said that it was a lovely idea.", "So I have borrowed.",
                        "Do you know what a roof costs? I have seen eternity, and I had to sit down.",
                        "I put out a box for offerings. I have received a button and a very kind note.",
                        "Then it was revealed to me that the vestry is full of sacred equipment.",
                        "Blessed arms and holy ornaments, such as a creature may bear into battle.",
                        "It would be a sin to sell them. I looked it up.",
                        "But I may give them freely, to anybody who at that same moment gives freely a certain sum.",
                        "I even have Holy Rods now. A whole crate came, the day after you found mine.",
                        "The ways of Heaven are mysterious. The counter is this way.");
    holyRod.close();
  } else if (knightsSword.isAt(SwordWanted)) {
    co_await me.tapped();
    co_await me.say<12>(
        "{name}! You are the answer to a prayer. I was not specific, but you will do.",
        "A knight has been here. A real one; he had to come in sideways.",
        "He desired a holy sword, and asked whether I had one.",
        "And I beheld the roof, and I beheld his purse, and I said: verily.", "I have not got one.",
        "It was not a lie. It was a prophecy.",
        "My supplier has it ready. But she does not deliver, being above such things. Thirteen floors above.",
        "She dwells at the top of Empyrean Domain, the D-Dungeon in Link Ruins.",
        "I would fly up myself, but I owe her for the candles.",
        "Go to her, I beseech you, and ask for the knight's sword.",
        "She is generous to couriers. It is only colleagues that she sends letters to.",
        "Empyrean Domain, the very top. And if she asks, you have not seen me looking well.");
    knightsSword = SwordOrdered;
  }
  becomeVendor(me, holyCathedral);
}

const Cast cast({
    {44,
     Giver,
     {room_Jagged_Rocks, 680, 600},
     readerInRocks,
     [] { return underYourFeet.isClosed() && accelerator.isAt(0, Given); }},
    {49, Resident, Spot::Pivlaemax, readerInTent, from(accelerator, Joined)},
    {50, Resident, Spot::Shevire, shevire, after(accelerator)},
    {79, Resident, Spot::Newel, newel, after(accelerator)},
    {54,
     Giver,
     {room_Sizzling_Desert, 700, 420},
     tasterInDesert,
     [] { return isCityFree() && spareBandage.isAt(0, Given); }},
    {60, Resident, Spot::Muvgel, tasterInCity, from(spareBandage, Joined)},
    {61, Giver, {room_Link_Ruins, 510, 610}, angelInRuins, [] { return isCityFree() && holyRod.isAt(0, Given); }},
    {80, Resident, Spot::Krioxwina, angelInCity, from(holyRod, Joined)},
});

}
