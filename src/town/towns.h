// The two towns: where everybody has their place, and what is built there. Buildings and debris need nobody's help:
// they stand as the save says whenever a town is entered. All places are in plan.cpp.
#pragma once
#include "stage/room.h"

namespace town {

enum class Town { Village, City };

// Named after who stands there, with the number of the resident. Whoever opens a store keeps it on the same spot.
// clang-format off
enum class Spot {
  // Log-In Village
  Jydova /*1*/, Brarfova /*2*/, Melthok /*3*/, Staesheth /*4*/, Keakrop /*5*/, Paizeth /*7*/, Traendant /*8*/,
  Taswane /*9*/, Wysjax /*10*/, Sotrant /*15*/, Poulnev /*16*/, Quaqueth /*17*/, Thairmane /*18*/, Rixrova /*19*/,
  Stohytreth /*20*/, Heajira /*21*/, Kiosmezgix /*22*/, Leavburk /*24, 24.5*/, Mioltel /*35*/, Mougrul /*66*/,
  Naquorn /*67*/, Braelsek /*68*/, Razshish /*69*/, Nuxkos /*70*/, Nypux /*71*/,
  MaelisInVillage /*25*/, ShaebekAtNest /*20*/, HeajiraAtNest /*21*/,
  Fyxdez, Paesfux, Gernova, Bygev, // the keepers of the expeditions

  // Server City
  JydovaInCity /*11*/, Hadryx /*12*/, Kivtheklel /*13*/, Kraentek /*14*/, Maelis /*25*/, Pliodrova /*26*/,
  Jurquyx /*27*/, Deathane /*28*/, Shuzrant /*29*/, Quykrire /*30*/, Quyzrire /*31*/, SecondQuyzrire /*32*/,
  Plyvop /*33*/, Lunketh /*34*/, Lourkith /*36*/, Jybun /*37*/, Vorhire /*38*/, Faixtun /*39*/, Jaifina /*40*/,
  Testhun /*41*/, Bredrurk /*42*/, Hokryx /*43*/, Jiovwish /*44*/, Wainful /*45*/, Zouvsel /*47*/, Greatul /*48*/,
  Pivlaemax /*49*/, Shevire /*50*/, Krolful /*51*/, Vaibul /*52*/, Krabish /*53*/, Douzjyx /*54*/, Duroubrul /*55*/,
  Kraivkith /*56, 56.1*/, Brivquith /*57*/, Thioplire /*58*/, Zylhux /*59*/, Muvgel /*60*/, Hutell /*61, giver 55*/,
  Wybina /*62*/, Baekbax /*63*/, Hailzost /*64*/, Thylbobb /*65*/, Theasbul /*72*/, Hoxsane /*73*/,
  WikpuxLookAlike /*74*/, Jaeztez /*75*/, Peaksuvbis /*76*/, Dryrnek /*77*/, Styksez /*78*/, Newel /*79*/,
  Krioxwina /*80*/, Vuleth /*81*/, Mioxfire /*82*/, Hopova /*83*/, Drouspira /*87*/, Stiogost /*88*/, Fovquobb /*89*/,
  Hadaxdar, // store 20
  ZouvselWithPartner /*47*/, GreatulDrunk /*48*/, GuestOfMaelis /*80, 84*/,
  Rasthilpop /*givers 18, 17.4*/, Nearzish /*giver 28*/, Hyshire /*giver 88*/,
  CaughtFish, // in the water of the fishing hole
};

enum class Building {
  // Log-In Village
  Melthok_House, TravelAgency, ToolStore, Crafting_House01, Farm_House, FruitStand, LoggingCamp, Quarry, LootCamp,
  DivingJetty, ShaebeksNest, HeajirasNest, Maypole,

  // Server City
  Armory, Bakery, BeautySalon, BombShop, BurgerStand, Catedral, Construction_Site, Crafting_House02, Restaurant,
  HuntShop, FruitMarket, BrainpezStatue, FishingHole, FishConservationist, CityWall_02, Hospital, Pharmacy, Gym, Dojo,
  ZenGarden, ReadersTent, InfinityTower, Laboratory, BountyOffice, CloneKiosk, MushroomHut, ImportEmporium,
  ExoticEmporium, Carpentry, OrbShop, StoneCleaning, LeaderStation, EngineersShed, MustacheStall, TrinketStall,
  JunkStall, Fishmonger, LureShop,
};
// clang-format on

struct Point {
  const Room& room;
  double x, y; // of the feet, or the foot of the front wall
  bool facesLeft = false;
};
// Both may be asked at any time, also before main.
Point pointOf(Spot);
Point pointOf(Building);

bool stands(Building); // by the save

// The building shows at once what the save says of it now, and settles with a cloud of dust. For the moment when the
// curtain of a scene is down: write the step that builds it first. Does nothing in another room.
void raise(Building);

// "Fyxdez joins Log-In Village!", with the newcomer's picture and how many live there now: count the newcomer first.
void join_city_NPC(std::string text, Town, SpriteRef newcomer = none);

}
