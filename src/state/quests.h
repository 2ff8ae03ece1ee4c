// The quests by name. What each step means is told where its characters live, in story/lives.
#pragma once
#include "state/save.h"

struct Quest {
  int number = 0;
  operator double() const { return save->quest[number]; }
  void operator=(double step) const { save->quest[number] = step; }
  bool isClosed() const { return save->quest_finished[number]; }
  void close() const { save->quest_finished[number] = true; }
  bool isAt(double first, double last) const { return !isClosed() && *this >= first && *this <= last; }
  bool isAt(double step) const { return isAt(step, step); }
  bool hasReached(double step) const { return isClosed() || *this >= step; }
};

namespace quests {

// The three arcs
inline constexpr Quest littleAdmirer{17}, bossesReturn{48}, ultimateOrganism{65};
inline constexpr Quest desertFragment{101}, rocksFragment{102}, ruinsFragment{103}; // of the last; closed when taken

// Log-In Village
inline constexpr Quest wayHome{1}, travelAgent{2}, twoSisters{3}, firstStore{4}, woodcutter{5}, meatFarm{6},
    shyBuilder{7}, runawayFruit{8}, friendOfStones{9}, stuckInSand{10}, sadLittleOne{11}, openEyes{12}, tenFish{13},
    upForAFight{14}, lostFriends{15}, acornSecret{16}, scatteredBananas{53}, pointsToSpend{64}, shaebeksEggs{73},
    heajirasEggs{74}, ringsOnTheWater{77}, betterSecret{91};

// Server City
inline constexpr Quest fineMushrooms{18}, tooBusy{19}, neverAsked{20}, soberByDay{21}, fifthOfStrength{22},
    twentyLemons{23}, blackPearl{24}, muscleOil{25}, firstGlitch{26}, badGirls{27}, bakeryComesHome{28}, cooksSpark{29},
    vainChef{30}, missingIngredient{31}, fruitMarket{32}, hungryAndAngry{33}, saveTheSeabass{34}, fishQuiz{35},
    threeFish{36}, luresMoveIn{37}, oldDebt{38}, emporium{39}, gotALight{40}, onlyTheStrong{41}, lostArmour{42},
    brothersSecret{43}, twoHours{44}, oneLastJob{45}, sculptorsDragon{47}, spareBandage{49}, innerPeace{51},
    accelerator{52}, cleanStones{55}, secretProject{56}, falseNews{58}, holyRod{59}, notSuspicious{60}, theNurse{61},
    infinityTower{62}, afraidOfTheCity{63}, manyLives{66}, anotherWorld{90};

// Dungeons
inline constexpr Quest builderWhoGaveUp{72}, underYourFeet{76}, ogreHunter{81}, hotDelivery{82}, knightsSword{83},
    loveLetter{84}, extremeTraining{86}, stuckInALoop{87}, cunningCod{88};

}
