// Those who catch fish, sell them and save them.
#include "art/text/writing.h"
#include "data/rooms/world.h"
#include "story/finds.h"
#include "story/patterns.h"

#include <cmath>

using namespace story;
using town::Spot;

namespace {

// ---- Thairmane's fish grow with every telling -------------------------------------------------------------------------

constexpr Who thairmane{59};
constexpr int fishAsked = 10;
constexpr Goods worms{5, 256};

int fishCaught() { return int(tenFish) - 1; }

Life angler(Actor& body)
{
  Npc me(body, thairmane);
  onFind(me, [](obj_OW_Item_Collect& find) {
    if (!tenFish.isAt(1, fishAsked) || !isFishHere(find.ID)) return;
    tenFish = tenFish + 1;
    find.words += " " + std::to_string(fishCaught()) + "/" + std::to_string(fishAsked);
  });
  me.always([] {
    if (exists<obj_Transition>() && tenFish.isAt(2, fishAsked + 1)) tenFish = 1;
  });
  while (co_await me.tapped()) {
    if (fishCaught() >= fishAsked) break;
    if (tenFish == 0) {
      tenFish = 1;
      co_await me.say<6>(
          "Shh! I once caught a fish in this pond that was so big, the pond was inside IT.",
          "Thairmane, finest angler alive. I've caught ten in a row here. Twenty. Some say sixty.",
          "Think you could do ten? You don't even need a rod. Watch the water for rings.",
          "That's a fish, coming up to look at me. Tap the rings, and you've got it.",
          "Ten fish, here in Village of Origins. But in one sitting! Leave, or start a fight, and it's nought.",
          "Then come straight to me, before they shrink.");
    } else {
      const std::string tally = "That's " + std::to_string(fishCaught()) +
                                " of ten. Tap the rings on the pond! No leaving and no fights, or we start again.";
      co_await me.say<1>(tally);
    }
  }
  co_await me.say<7>(Pose{"d229_win", 0.15}, "Ten! Really ten! I didn't know it could be... done by anybody else.",
                     Pose{"d229_idle", 0.4}, "Between ourselves, my record is four. One of them was a boot.",
                     "You deserve proper tackle. Five of my own worms, on hooks. Each has wrestled a whale.",
                     "Drag one from your gear into the water, and tap when the float goes under.",
                     "The better the bait, the rarer the fish. That part is true.",
                     "Now I must go and tell somebody about this. Log-In Village has heard none of my stories!",
                     "Thirty fish, in a gale, with your teeth. They'll never believe it.");
  join(me, tenFish, {.town = Town::Village, .step = fishAsked + 1, .closes = true, .gift = worms});
}

Act<> countCatches(Npc& me)
{
  const std::string count = "You've caught " + art::grouped(long(save->PeixesPescados)) +
                            " fish in all. I keep the true number in my head, so as to know what to double.";
  co_await me.say<4>("There's my pupil! I was just telling them how you landed that island by mistake.", count,
                     "Every water has its own fish, you know. Oasis, swamp, coast, even under the ice.",
                     "Try them all! And the one that gets away, bring that to me. I'll look after it.");
}
const Talker thairmaneInVillage{.who = thairmane,
                                .talks = {{.when = [] { return true; }, .lines = {}, .goesOn = countCatches}}};

// ---- Lourkith was a sailor, and has only the one voice ----------------------------------------------------------------

constexpr Who lourkith{29};
constexpr Goods goldenLures{10, 259};
constexpr int fishmonger = 18, lureShop = 20;
constexpr int vekkCarp = 264, vekkTilapia = 265, blackVekkTrout = 266;
constexpr Wanted forTheWindow{{1, vekkCarp}, {1, vekkTilapia}, {1, blackVekkTrout}};
constexpr Pose settles{"d45_idle", 0.4};
constexpr const char* whereTheySwim = "Carp and tilapia swim right here. The Black VekkTrout is in Slippery Swamp!";

Life oldSailor(Actor& body)
{
  Npc me(body, lourkith);
  do {
    co_await me.tapped();
    if (threeFish == 1) {
      bool isOffered = co_await me.say<1>("AHOY! What's in the net? One each of carp, tilapia and black trout?",
                                          Offer{forTheWindow, "Not yet..."});
      if (isOffered && me.handOver(forTheWindow)) threeFish = 2;
      else
        co_await me.say<2>(Pose{"d45_angry", 0.15}, "BARNACLES! I can't open a fish shop with a SIGN and a SMELL!",
                           settles, whereTheySwim);
    } else if (threeFish == 0) {
      bool isAgreed =
          co_await me.say<6>("AHOY THERE! ...Oh, you're close. Sorry. Thirty years of talking over storms.",
                             "Lourkith, ship's cook, retired. The ship retired first. It's at the bottom of Net Ocean.",
                             "I hear Server City has nothing to eat but rubble. What it needs is a FISHMONGER!",
                             "I've the voice for it. I've the apron. I have everything but fish.",
                             "It's these claws. Whatever I catch, I catch in two halves.",
                             "Three good ones for the window, that's all I need. Are you any hand with a line?",
                             Choice{"A bunch of fish, coming up!", "I'm not that good at fishing..."});
      if (!isAgreed) {
        co_await me.say<1>("NO SHAME IN THAT! ...No shame in that. Practise on the rings in the water, and hail me.");
        continue;
      }
      threeFish = 1;
      co_await me.say<3>("THAT'S THE SPIRIT! One VekkCarp, one VekkTilapia and one Black VekkTrout.", whereTheySwim,
                         "Tap the rings on the water, or use bait. And bring them WHOLE. I'd like to see one whole.");
    }
  } while (threeFish < 2);
  co_await me.say<4>(Pose{"d45_win", 0.15}, "SO THAT'S WHAT THEY LOOK LIKE! The front goes on to the back!", settles,
                     "Here, ten Golden Lures out of the captain's chest. He's past needing them; he took up gardening.",
                     "They belong with a real fisher, and that's you, shipmate.",
                     "Come and see my shop in Server City. You won't need directions. YOU'LL HEAR IT!");
  join(me, threeFish, {.step = 3, .gift = goldenLures});
}

const Shopkeeper lourkithInCity{
    .who = lourkith,
    .quest = threeFish,
    .store = fishmonger,
    .welcome = {"WELCOME ABOARD, {name}! The newest fishmonger in Server City, and the ONLY one!",
                "It all began with your three. I've had them framed. The neighbours have asked me to stop.",
                "Now I've everything, from the common VekkAnchovy to things that I daren't turn my back on.",
                "Step up to the counter! ...Not that close. I'll deafen you."}};

// ---- Kraentek speaks for a federation, of which he is all the members -------------------------------------------------

constexpr Who kraentek{34};
constexpr Goods seabass{1, 222};
constexpr double rescued = 15, eachFish = 0.5;

const Joiner kraentekAtSea{
    .who = kraentek,
    .quest = saveTheSeabass,
    .lines = {"Halt, in the name of the Wildlife Federation! Are you, or have you ever been, a VekkSeabass?",
              "No. They never are.", "Kraentek: president, treasurer and field staff. We are conducting a count.",
              "In my grandmother's day you could cross this water on their backs. She was fined for it.",
              "Last year we counted nine. This year we counted four, and we suspect that it was two, twice.",
              "They live in Net Ocean and nowhere else. And out here, everything eats them. They are delicious.",
              "We have that from the literature.",
              "What they need is a safe tank, with salt water and no visitors' teeth.",
              "The Federation had such a tank. It was in Server City. You may have heard what stepped on it.",
              "People are going BACK? There is building?",
              "Then we call a vote. All in favour? Carried, by one to none.",
              "The Federation returns to its headquarters in Server City. Do call. We have a leaflet."},
    .talked = 2,
    .joins = {.step = 3}};

Act<> collectDonation(Npc& me)
{
  const long missing = std::lround((rescued - save->VekkSeabass_Spawn) / eachFish);
  const std::string need =
      "For a stable stock we need " + std::to_string(missing) + " more, alive and in good spirits.";
  bool isOffered = co_await me.say<4>(
      "The VekkSeabass remains critically endangered. We have underlined it in the leaflet.", need,
      "They are fished in Net Ocean. They are rare; good bait helps.", "Has the public anything to donate?",
      Choice{"Donate a live VekkSeabass ({222}/1)", "Not now"});
  if (!isOffered) {
    co_await me.say<2>("The Federation notes your sympathy. Every little helps, though fish help more.",
                       "Do come back with a VekkSeabass.");
  } else if (me.handOver(seabass, "You donated 1 VekkSeabass to Kraentek.")) {
    save->VekkSeabass_Spawn += eachFish;
    co_await me.say<3>(Pose{"d227_win", 0.2}, "Oh, look at its little face! Ahem. The Federation is gratified.",
                       "It goes straight into the breeding programme, where it will meet people.",
                       "A vote of thanks is moved, seconded and, with your permission, danced.");
  } else {
    co_await me.say<2>("We have inspected you, and you contain no VekkSeabass.",
                       "Kindly return with one, from Net Ocean.");
  }
}

const Talker kraentekInCity{
    .who = kraentek,
    .talks = {firstTalk(saveTheSeabass,
                        {"Welcome to the headquarters of the Wildlife Federation. The whole staff has turned out.",
                         "Item one: the VekkSeabass. It lives only in Net Ocean, and hardly there.",
                         "Item two: this tank. Salt water, just as they like it. We taste it hourly.",
                         "Here they can breed in peace, with nothing to do but look at one another.",
                         "The young are then returned to the sea, with a short talk on hooks.",
                         "Item three: the fish in it are painted on. We rely on the public to bring live ones.",
                         "You are the public. Meeting closed."}),
              {.when = [] { return save->VekkSeabass_Spawn < rescued; }, .lines = {}, .goesOn = collectDonation},
              {[] { return true; },
               {"We held the count again, {name}. We lost count. We have never been so happy.",
                "The VekkSeabass is saved, and its numbers are stable. It has been taken out of the leaflet.",
                "On behalf of the Federation, thank you. And on behalf of me."},
               [](Npc&) { save->VekkSeabass_Spawn = rescued; }}}};

bool isToBeWon(Quest quest) { return littleAdmirer.isClosed() && quest.isAt(0, 2); }

const Cast cast({
    {12, Giver, {room_Village_Origins, 760, 460}, angler, [] { return wayHome.isClosed() && !tenFish.isClosed(); }},
    {18, Resident, Spot::Thairmane, thairmaneInVillage, [] { return tenFish.isClosed(); }},
    {30, Giver, {room_Clear_Oasis, 680, 572}, oldSailor, [] { return isToBeWon(threeFish); }},
    {36, Resident, Spot::Lourkith, lourkithInCity, [] { return threeFish.hasReached(3); }},
    {lureShop, Vendor, Spot::Hadaxdar, vendor, [] { return luresMoveIn.isClosed(); }},
    {42, Giver, {room_Net_Ocean, 560, 510}, kraentekAtSea, [] { return isToBeWon(saveTheSeabass); }},
    {14, Resident, Spot::Kraentek, kraentekInCity, [] { return saveTheSeabass.hasReached(3); }},
});

}
