// Those who come to Server City to feed it.
#include "data/rooms/world.h"
#include "data/species.h"
#include "story/patterns.h"

using namespace story;
using town::Building;
using town::Spot;

namespace {

constexpr int vekkStone = 177, vekkBoulder = 178, vekkWood = 180, vekkHardwood = 181;

// ---- Pliodrova has no patience with anything that is not a mushroom -------------------------------------------------

constexpr Goods deluxeMushrooms{5, 197};
constexpr int mushroomHut = 25;
constexpr Who pliodrova{71};

const Errand pliodrovaInJungle{
    .who = pliodrova,
    .quest = fineMushrooms,
    .asks = {"Mind your feet! That was very nearly a cousin of mine.",
             "I am Pliodrova, and I know mushrooms. Most of what grows here is an insult with a hat on.",
             "But the Deluxe Mushroom! Gills like silk. A smell like rain on a birthday.",
             "Bring me five Deluxe Mushrooms. Modular Forest has them, and so has Palette Amazon.",
             "I would go myself, but I am in the middle of growing."},
    .request = {.reminder = {"Five Deluxe Mushrooms, from Modular Forest. I smell... well? Do I?"},
                .offer = {deluxeMushrooms, "Not yet..."},
                .declined = {Pose{"d606_angry", 0.15}, "Not yet! A mushroom comes up overnight. What is your excuse?",
                             "Five Deluxe Mushrooms. Modular Forest, under the trees. Off you go."},
                .tooFew = {Pose{"d606_angry", 0.15}, "No tricks! I can count to five with my cap pulled down.",
                           "Five Deluxe Mushrooms. Modular Forest, under the trees. Off you go."}},
    .thanks = {Pose{"d606_win", 0.15}, "Oh. Oh, look at you. Look at all five of you!", Pose{"d606_idle", 0.4},
               "Not you, {name}. Though you carried them nicely.",
               "Give me a week, and these five are five hundred. All I lack is somewhere damp and ruined.",
               "What? A whole city, wrecked? With cellars? With LEAKS?", "How dreadful for everybody. How perfect.",
               "Server City is getting a mushroom business, and it will spread.", "Come and see me there. Bring mud."},
    .joins = {.step = 3}};

const Shopkeeper pliodrovaInCity{
    .who = pliodrova,
    .quest = fineMushrooms,
    .store = mushroomHut,
    .welcome = {"There you are. Hush! The little ones have only just come up.",
                "Welcome to the Special Mushroom Hut. I did not build it. I watered it.",
                "Now listen, for I hate to say a thing twice.",
                "Any mushroom can be special, if somebody has a stern word with it.",
                "The stern word is a Catalyst Mushroom.",
                "Three of those, five mushrooms of the right kind, and up comes a special one.",
                "My list tells you which kind becomes what. Do not nibble the list.", "It is a mushroom, too."}};

// ---- Shuzrant cooks at full blast -----------------------------------------------------------------------------------

constexpr Who shuzrant{28};
constexpr int hotKitchen = 17;
const Opponent shuzrant40{.species = 37, .level = 40, .boost = 3};

const Duellist shuzrantOnTheMountain{
    .who = shuzrant,
    .quest = cooksSpark,
    .notYet =
        {isCityFree,
         {"Not now! I am roasting on a VOLCANO and it is still underdone! Come back when Server City needs a cook!"}},
    .challenge =
        {"Taste this! No, don't! It is lukewarm in its SOUL!",
         "I have cooked on every vent of this mountain, and something is missing. The spark! I have lost my spark!",
         "You! You look flammable! Fight me, and perhaps something will catch!"},
    .again = {"Still no spark! Strike me, {name}! Like a match!"},
    .duel = {shuzrant40, "Please give me a minute."},
    .declined = {"One minute! That is a soft egg! Fine! My spark and I will wait, but LOUDLY!"},
    .accepted = {"Order up! One Keplar, well done!"},
    .keplarLost = {"I have won, and I feel like cold soup!",
                   "No spark. Not a glimmer. You were taken off the heat too soon.",
                   "Go and simmer until you are stronger. I keep looking!"},
    .keplarWon = {Pose{"d37_win", 0.15}, "THERE! There it is! I am alight from the tracks up!",
                  "That last blow! The crust on it! The timing!", Pose{"d37_idle", 0.4},
                  "I must get this into a pan before it goes out.",
                  "Server City has no restaurant, they say. It has hardly a roof. Good! More room for the flames!",
                  "Come and taste, {name}! Bring water!"},
    .joins = {.step = 4}};

const Founder shuzrantInCity{
    .who = shuzrant,
    .quest = cooksSpark,
    .asked = 5,
    .asks = {"Keplar! I came to set this city's cooking on fire, and somebody has been here before me!",
             "This was the restaurant. That was the kitchen. I am parked in the dessert trolley.",
             "It must be built again, and not of wood. We have tried me with wood.",
             "Stone! Great lumps of it! Will you fetch them?",
             "30 VekkBoulder will do. The quarry of Log-In Village sends for them, if it has a keeper."},
    .request = {.reminder = {"Where is my order? 30 VekkBoulder, from the village quarry! Table one is waiting!"},
                .offer = {{{30, vekkBoulder}}, "No", "Yes, give"},
                .declined = {"Then I wait for my 30 VekkBoulder! On a low flame! I HATE a low flame!"},
                .tooFew = {"That is a starter! Come back with the whole 30 VekkBoulder!"}},
    .thanks = {"Thirty! Firm, fresh, no soft spots! Thank you!", "Now I can build. Walls, ten minutes. Roof, to taste.",
               "Stand back! Hot building coming through!"},
    .building = Building::Restaurant,
    .opening = {"Vekk Cuisine is OPEN! And it is your doing, {name}!",
                "The ovens are hot, the walls are hot, the menu is slightly singed.",
                "You bring the right ingredients, and I frighten them into a dish!",
                "A good dish does more for a creature than a week of plain meat.",
                "Come any time! We never close! The door melted!"},
    .store = hotKitchen};

// ---- Quykrire is gentle as a simmer, and knows it -------------------------------------------------------------------

constexpr Who quykrire{52};
constexpr int fishKitchen = 21;

Life chefAtThePond(Actor& body)
{
  Npc me(body, quykrire);
  while (co_await me.tapped()) {
    if (vainChef == 2) break;
    auto family = Family(save->active().family);
    if (vainChef == 0 && family != Family::Bird && family != Family::Aquatic) {
      co_await me.say<2>(
          "Forgive me; I cannot look at your companion. It has no plumage, and it does not even glisten.",
          "I converse with the beautiful only. Come with a Bird or an Aquatic creature, and we shall see.");
      continue;
    }
    vainChef = 1;
    if (co_await me.say<3>(
            "Oh. What a line that {creature} has. One could serve it just as it is, on a plain white plate.",
            "It is almost like looking into the pond, which is my other pleasure.",
            "You may address me. What did you wish to say?",
            Choice{"Tell me more about yourself!", "Nothing, sorry for taking your time."}))
      break;
    vainChef = 0;
    co_await me.say<2>(Pose{"d602_angry", 0.15}, "Nothing? One stands before ME, and nothing comes to mind?",
                       "You are in my reflection. Kindly step out of it.");
    me.look(quykrire.picture, quykrire.speed);
  }
  vainChef = 2;
  co_await me.say<9>(
      "My favourite subject. I am Quykrire, the finest chef of fish who ever lived.",
      "I do not cook, exactly. I speak softly to a carp until it wishes to be delicious.",
      "The crown? It grew. These things do.", "Naturally I have no restaurant. There is nobody to be better than.",
      "Shuzrant? That stove on wheels has a restaurant? In Server City?", Pose{"d602_angry", 0.15}, "And people QUEUE?",
      Pose{"d602_idle", 0.4}, "How sad for them. They think that food is supposed to smoke.",
      "I had no wish to be famous. But one cannot stand by.",
      "I shall take the other half of his kitchen. The better half; it will be, once I am in it.");
  join(me, vainChef, {.step = 3});
}

const Talker quykrireInCity{
    .who = quykrire,
    .talks = {{[] { return true; },
               {"Ah. You have found your way to the quiet end of the restaurant. That shows promise.",
                "Yes, I grace this place now. The mirror was not up to it, so I have sent for a larger one.",
                "My colleague and I have divided the work. He makes noise, and I make dinner.",
                "Yesterday he flambeed a salad. It had done nothing to him.",
                "If you have meat, by all means let him shout at it.",
                "But bring your fish to me, {name}. A fish remembers how it was treated."},
               [](Npc& me) {
                 vainChef = 4;
                 vainChef.close();
                 becomeVendor(me, fishKitchen);
               },
               true}}};

// ---- the Quyzrires: the younger begins a sentence, the elder ends it ------------------------------------------------

constexpr Speaker elder{72}, younger{73};
constexpr Goods onionJuice{1, 301}, patties{5, 353};
constexpr int eldersTill = 26, youngersGrill = 27, magmaMountain = 15;

bool isElder(const Actor& body) { return body.ID == Id(24) || body.ID == Id(31); }

Life burgerCook(Actor& body)
{
  Npc me(body, younger, isElder(body) ? "d608_idle" : "d609_idle");
  while (co_await me.tapped()) {
    if (missingIngredient == 2) break;
    if (missingIngredient == 0) {
      missingIngredient = 1;
      co_await me.say<13>("We had the best burger on the island, and the secret was...", elder("...we have forgotten."),
                          "We wrote it down, and put the paper somewhere...", elder("...between two halves of a bun."),
                          "So now there is something missing in the sauce. It was wet, and it came from...",
                          elder("...a vegetable. A round one, with a great many coats."),
                          "Whenever we made it we stood side by side, and we...",
                          elder("...cried. Every morning. They were happy days."), "We didn't chop it, we sort of...",
                          elder("...squeezed. Until it was a juice."),
                          "If only somebody could guess what it was, and...",
                          elder("...have it made. Shuzrant in Server City can make anything that stings."),
                          "Look at our poor dry eyes, {name}. Bring us one!");
    } else if (!Wanted(onionJuice).areOwned()) {
      co_await me.say<3>(
          "Have you guessed? Round, many coats, makes you...", elder("...weep. Squeezed to a juice. One bottle."),
          "Ask at Shuzrant's restaurant in Server City. Take some Weepy Onions. I don't know why I said that.");
    } else if (co_await me.say<3>("Wait. My eyes. They are...", elder("...running! Mine too! It's in the bag!"),
                                  "Squeezed Onions Juice! THAT is what it was! May we have it?",
                                  Offer{onionJuice, "No!"})) {
      me.handOver(onionJuice);
      break;
    } else
      co_await me.say<2>(elder("But we have already started crying for it."),
                         "Please think again. We'll be here, dripping.");
  }
  missingIngredient = 2;
  co_await me.say<6>(elder("One drop on the bun, and..."), "...oh. Oh, it's US. It tastes of us again!",
                     elder("Did you hear that? I began, and you..."), "...finished! We're all upside down with joy!",
                     elder("We are saved, {name}. And a burger like this must not be wasted on a meadow."),
                     "To Server City! Come and find us where the crying is!");
  me.other(isElder(body) ? 25 : 24).leave();
  join(me, missingIngredient, {.step = 3, .people = 2, .words = "The Quyzrire couple joins Server City!"});
}

const Request standMaterials{
    .reminder = {younger("Have you brought the..."), elder("...5 VekkHardwood and 15 VekkStone?")},
    .offer = {{{5, vekkHardwood}, {15, vekkStone}}, "Not yet...", "Yes, give"},
    .declined = {younger("That's all right, we can..."),
                 elder("...wait. The village sends out for both wood and stone."),
                 younger("We'll practise flipping. We have a roof tile.")},
    .tooFew = {elder("I have counted, and it is..."),
               younger("...a very small stand. For one burger. Without the lid."),
               elder("5 VekkHardwood and 15 VekkStone, dear. Expeditions bring both.")}};

Act<> buildStand(Npc& me)
{
  const double step = missingIngredient;
  if (step == 3) {
    missingIngredient = 4;
    co_await me.say<11>(younger("{name}! We have found the perfect place. It has everything except..."),
                        "...a building.",
                        younger("We thought that we could manage without, but the first customer asked for..."),
                        "...the door.", "He wanted to come in through something. People are particular.",
                        younger("So we need a counter, of good hard..."), "...wood. 5 VekkHardwood.",
                        younger("And an oven, of plain..."), "...stone. 15 VekkStone.",
                        younger("We hate to ask, when you have already made us..."),
                        "...cry once. A woodcutter and a quarry can get them, if Log-In Village has found any.");
  } else if (step > 4) {
    co_await me.say<4>("The stand is finished, {name}, and it is all thanks to...",
                       younger("...you! That was an easy one."), "From today we serve the best burgers in the city.",
                       younger("Also the only ones! But they'd be the best anyway!"));
    missingIngredient.close();
  } else if (co_await receive(me, standMaterials)) {
    missingIngredient = 5;
    co_await me.say<4>(younger("It's all here! Every last..."), "...splinter. Thank you, {name}.",
                       younger("Stone at the bottom, wood in the middle, and on top..."), "...sesame. Stand clear!");
    co_await build(me, Building::BurgerStand);
  }
}

Act<> askForDelivery(Npc& me)
{
  const Choice whether{"Yes, I'll do the delivery!", "No, I won't do the delivery..."};
  bool agrees = co_await me.say<11>(
      younger("{name}! Thank goodness! We have a..."), "...situation.",
      "We put up a sign. It says 'We deliver anywhere'.", younger("We thought that anywhere meant..."),
      "...the next street.", younger("And now there's an order, from a gentleman who lives in..."), "...a volcano.",
      younger("Not on it. IN it. The Volcanic Domain!"), younger("And we can't go, because I'm afraid of the dark,"),
      younger("and she is..."), "...flammable. Would you take it to him?", whether);
  while (!agrees)
    agrees = co_await me.say<2>(younger("{name} said something, but I had the fryer on. I think that it was..."),
                                "...'yes'. Do say it again, dear.", whether);
  co_await me.say<6>(younger("{name}, you are a hero with extra cheese!"), "One moment. They must be fresh.",
                     "(sizzle)", "(flip)", "(quiet weeping)", "There.");
  hotDelivery = 3;
  me.gift(patties);
  co_await me.say<4>("Five patties for Mr Mesjul. Keep them level, and don't let {pet} see them.",
                     younger("He lives at the very top of the Volcanic Domain. The door is on Magma Mountain."),
                     "The good name of the Quyzrire Burger Place goes with you.",
                     younger("Good luck! At least they won't get cold!"));
}

// Either one speaks for both.
Life burgerSeller(Actor& body)
{
  Npc me(body, elder, isElder(body) ? "d608_idle" : "d609_idle");
  bool hasOrder = missingIngredient.isClosed() && underYourFeet.isClosed() && save->MapUnlocked[magmaMountain];
  if (hotDelivery == 0 && hasOrder) hotDelivery = 1;
  me.news([asks = needsGoods(missingIngredient, 4)] { return missingIngredient.isClosed() || asks(); });
  while (!missingIngredient.isClosed() || hotDelivery.isAt(1, 2)) {
    co_await me.tapped();
    me.together(me.other(isElder(body) ? 32 : 31, Resident));
    if (missingIngredient.isClosed()) co_await askForDelivery(me);
    else co_await buildStand(me);
  }
  if (Other partner = me.other(isElder(body) ? 32 : 31, Resident); partner && partner.find()->awaitsTap())
    becomeVendor(partner, isElder(body) ? youngersGrill : eldersTill);
  becomeVendor(me, isElder(body) ? eldersTill : youngersGrill);
}

// ---- Testhun has five jokes -----------------------------------------------------------------------------------------

constexpr Who testhun{74};
constexpr Goods rainbowMangoes{10, 196};
constexpr int juicyMarket = 29;

const Joiner testhunInTheForest{
    .who = testhun,
    .quest = fruitMarket,
    .lines = {"Why did the mango stop in the middle of the road? It ran out of juice!",
              "Nothing? The parrots didn't laugh either.",
              "I am Testhun. I grow the finest fruit in this forest, and I have five jokes.",
              "The trouble is that the same old parrots come by every day. They know all five. They say them BACK.",
              "What I need is a crowd. New people, every morning, who have never heard the one about the grape.",
              "Server City is filling up again, you say? With folk who could do with a laugh?", Pose{"d610_win", 0.15},
              "A market! With a queue! They can't leave a queue!", Pose{"d610_idle", 0.4},
              "I'll pack the mangoes. You and I will make a lovely pear.", "That was number two.",
              "See you in Server City. Three to go!"},
    .joins = {.step = 1}};

const Founder testhunInCity{
    .who = testhun,
    .quest = fruitMarket,
    .asked = 2,
    .asks = {"Welcome to my market! What do you call a market without walls? A currant affair!",
             "Number three. It needs the building, really.",
             "I had the timber and the stone all counted. Then I traded them for a funnier hat, and the hat blew away.",
             "So this is an empty lot with a comedian on it.", "I need 10 VekkBoulder and 15 VekkHardwood.",
             "A quarry and a woodcutter send out for those. Log-In Village is the place for both.",
             "Bring them, and I'll be berry grateful. Four!"},
    .request =
        {.reminder = {"Knock knock! Is it 10 VekkBoulder and 15 VekkHardwood? That isn't a joke, I am just asking."},
         .offer = {{{10, vekkBoulder}, {15, vekkHardwood}}, "No", "Yes, give"},
         .declined = {"A pity. I had a face ready.", "10 VekkBoulder and 15 VekkHardwood. Expeditions bring them."},
         .tooFew = {"Ha! Empty hands! That's good, may I use it? It would make six.",
                    "But do come back with 10 VekkBoulder and 15 VekkHardwood."}},
    .thanks = {Pose{"d610_win", 0.15}, "All of it! I'm speechless. It won't last.", Pose{"d610_idle", 0.4},
               "These are for you: Rainbow Mangoes, the best that I have.",
               "And now I build the finest market in the city. Wait for it... wait for it..."},
    .gift = rainbowMangoes,
    .building = Building::FruitMarket,
    .opening = {"Ladies, gentlemen and {name}: the Juicy Fruity Market!",
                "Fruit from every corner of the island, and none of it older than my material.",
                "I have saved the fifth joke for this day. Ready?",
                "What did the grape say when somebody stood on it? Nothing. It just let out a little whine.",
                "You smiled. I saw it. That's all that I ever wanted. Buy a plum."},
    .store = juicyMarket};

// ---- Hailzost is short with everybody; Thylbobb says things twice ---------------------------------------------------

constexpr Speaker hailzost{102}, thylbobb{1};
constexpr int bakery = 39;

const Joiner hailzostInTheSnow{
    .who = {hailzost},
    .quest = bakeryComesHome,
    .lines = {"Closed. Go away. Mind the butter.", "Thylbobb sent you? Is he hurt? Did he drop a tray?",
              "No? Then what?", "People. In the city.", "With breakfast.", Pose{"d630_sad", 0.2},
              "Forty years I had that bakery. I told everybody that I was glad to be rid of it.",
              "That's snow in my eye. It's a snowy place.", Pose{"d630_idle", 0.4},
              "Right. Enough. Six hundredweight of butter won't carry itself.",
              "You did well, dumpling. Don't let it rise to your head.", "Server City. The old corner. Be there."},
    .joins = {.step = 2}};

const Request bakeryMaterials{
    .reminder = {"25 VekkWood. 15 VekkStone. Got them?"},
    .offer = {{{25, vekkWood}, {15, vekkStone}}, "Not yet...", "Yes, give"},
    .declined = {"You will, {name}. You're slow dough, that's all.",
                 thylbobb("25 VekkWood, 15 VekkStone! Expeditions bring them, expeditions bring them!")},
    .tooFew = {"Short. I like my pastry short, not my deliveries.",
               thylbobb("It's 25 VekkWood and 15 VekkStone. Nearly, nearly!")}};

const Lines gladToBeHome{
    thylbobb("Home, home! And the boss hummed this morning. She says that it was the oven."),
    thylbobb("I still do my rounds, of course. But you'll find me here between trays, between trays!")};

// Either one speaks for both.
Life baker(Actor& body)
{
  const bool isBoss = body.ID == Id(64);
  Npc me(body, hailzost, isBoss ? "d630_idle" : "d574_idle");
  me.news([asks = needsGoods(bakeryComesHome, 3)] { return !bakeryComesHome.isClosed() && asks(); });
  while (!isBoss || !bakeryComesHome.isClosed()) {
    co_await me.tapped();
    me.together(me.other(isBoss ? 65 : 64, Resident));
    if (bakeryComesHome.isClosed()) {
      co_await me.say(gladToBeHome);
    } else if (bakeryComesHome == 2) {
      bakeryComesHome = 3;
      co_await me.say<9>(
          "So. That's what is left.", "Flat as a pancake. I never cared for pancakes.", "We build it again. Bigger.",
          thylbobb("Bigger, bigger! With twelve ovens!"),
          thylbobb("Only, boss... what with? What with? We have butter."), "Hm. {name}.", "25 VekkWood. 15 VekkStone.",
          "Log-In Village has a woodcutter and a quarry. If not, find some.", "Please. There, I said it.");
    } else if (bakeryComesHome > 3) {
      co_await me.say<3>("It's prettier than the old one. Unforgivable.",
                         thylbobb("And a bigger bakery means a bigger menu! Cakes, cakes, cakes!"),
                         "Try one, dumpling. Paying.");
      bakeryComesHome.close();
      if (isBoss) break;
      becomeVendor(me.other(64, Resident), bakery);
      co_await me.say(gladToBeHome);
    } else if (co_await receive(me, bakeryMaterials)) {
      bakeryComesHome = 4;
      co_await me.say<2>("Full measure. Thank you, {name}.", thylbobb("To work, to work! Somebody hold the butter!"));
      co_await build(me, Building::Bakery);
    }
  }
  becomeVendor(me, bakery);
}

const Cast cast({
    {19,
     Giver,
     {room_Boot_Jungle, 690, 750},
     pliodrovaInJungle,
     [] { return isCityFree() && fineMushrooms.isAt(0, 2); }},
    {26, Resident, Spot::Pliodrova, pliodrovaInCity, from(fineMushrooms, 3)},

    {22, Giver, {room_Magma_Mountain, 490, 570}, shuzrantOnTheMountain, during(cooksSpark, 0, 2)},
    {29, Resident, Spot::Shuzrant, shuzrantInCity, from(cooksSpark, 4)},

    {23,
     Giver,
     {room_Clear_Oasis, 430, 720},
     chefAtThePond,
     [] { return cooksSpark.isClosed() && vainChef.isAt(0, 2); }},
    {30, Resident, Spot::Quykrire, quykrireInCity, during(vainChef, 3, 3)},
    {fishKitchen, Vendor, Spot::Quykrire, vendor, after(vainChef)},

    {24,
     Giver,
     {room_DinaPlains, 830, 280},
     burgerCook,
     [] { return cooksSpark.isClosed() && missingIngredient.isAt(0, 2); }},
    {25,
     Giver,
     {room_DinaPlains, 898, 282, facingLeft},
     burgerCook,
     [] { return cooksSpark.isClosed() && missingIngredient.isAt(0, 2); }},
    {31, Resident, Spot::Quyzrire, burgerSeller, from(missingIngredient, 3)},
    {32, Resident, Spot::SecondQuyzrire, burgerSeller, from(missingIngredient, 3)},

    {35,
     Giver,
     {room_Palette_Amazon, 730, 440},
     testhunInTheForest,
     [] { return isCityFree() && fruitMarket.isAt(0); }},
    {41, Resident, Spot::Testhun, testhunInCity, from(fruitMarket, 1)},

    {58, Giver, {room_Snow_Land, 320, 450}, hailzostInTheSnow, during(bakeryComesHome, 1, 1)},
    {64, Resident, Spot::Hailzost, baker, from(bakeryComesHome, 2)},
    {65, Resident, Spot::Thylbobb, baker, from(bakeryComesHome, 2)},
});

}
