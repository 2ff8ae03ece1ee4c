// Those who come to Server City to feed it.
#include "data/rooms/world.h"
#include "story/patterns.h"

using namespace story;
using town::Spot;

namespace {

// ---- Pliodrova has no patience with anything that is not a mushroom ---------------------------------------------------

constexpr Goods deluxeMushrooms{5, 197};
constexpr int mushroomHut = 25;
constexpr Who pliodrova{71, "d606_idle"};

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
               "From these five I shall raise five hundred. All I lack is somewhere damp and ruined.",
               "What? A whole city, wrecked? With cellars? With LEAKS?", "How dreadful for everybody. How perfect.",
               "I shall open a mushroom business in Server City, and it will spread.",
               "Come and see me there. Wipe your feet, or better, don't."},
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
                "Bring me one of those and a mushroom of the right kind, and I make a special one of the two.",
                "My list tells you which kind becomes what. Do not nibble the list.", "It is a mushroom, too."}};

const Cast cast({
    {19,
     Giver,
     {room_Boot_Jungle, 690, 750},
     pliodrovaInJungle,
     [] { return littleAdmirer.isClosed() && fineMushrooms.isAt(0, 2); }},
    {26, Resident, Spot::Pliodrova, pliodrovaInCity, [] { return fineMushrooms.hasReached(3); }},
});

}
