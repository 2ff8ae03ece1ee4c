// The great opponents of the story. Their health and strength are rows of battle/opponents.cpp, which hold where and
// when the story puts them; build/arena --bosses fights these very ones.
#pragma once
#include "data/sounds/battle_tracks.h"
#include "story/life.h"

namespace story::bosses {

// clang-format off
// The Bosses return
inline const Opponent quithun{.species = 20.1, .level = 65, .boost = 5, .music = BGM_Boss01, .boss = {{38, 25, 5}}};
inline const Opponent gernova{.species = 579.1, .level = 67, .boost = 5, .music = BGM_Boss01, .boss = {{40, 15, 5}}};
inline const Opponent saishurk{.species = 49.1, .level = 69, .boost = 8, .music = BGM_Boss01, .boss = {{42, 95, 75}}};
inline const Opponent mougrul{.species = 233.1, .level = 72, .boost = 5, .music = BGM_Boss01, .boss = {{40, 90, 80}}};
inline const Opponent ploudez{.species = 211, .level = 75, .boost = 1.1};
inline const Opponent saishurkAgain{.species = 49.1, .level = 85, .boost = 5, .music = BGM_Boss01};

// The Ultimate Organism
inline const Opponent zaedrek{.species = 87.1, .level = 87, .boost = 10, .music = BGM_Boss03,
                              .boss = {{200'000, 30, 30}}};
inline const Opponent wiovshokis{.species = 185.1, .level = 89, .boost = 15, .music = BGM_Boss03,
                                 .boss = {{200'000, 30, 30}}};
inline const Opponent fionane{.species = 775, .level = 95, .boost = 10};
inline const Opponent naiplova{.species = 364.1, .level = 90, .boost = 10, .music = BGM_Boss04};
inline const Opponent kruhyx{.species = 366.1, .level = 90, .boost = 10, .music = BGM_Boss04};
inline const Opponent jofane{.species = 69.1, .level = 70, .boost = 5, .music = BGM_Boss01};
inline const Opponent blackJofane{.species = 58.1, .level = 80, .boost = 5, .music = BGM_Boss01};
inline const Opponent steknehek{.species = 337.1, .level = 90, .boost = 10, .music = BGM_Boss04};
inline const Opponent sashez{.species = 202, .level = 92, .boost = 8};
inline const Opponent wipek{.species = 776, .level = 95, .boost = 5};
inline const Opponent overlordDIDI{.species = 777, .level = 99, .boost = 30, .music = BGM_Overlord_DIDI_02};

// Lords of dungeons, who fight as often as one likes
inline const Opponent lordNaiplova{.species = 364, .level = 80, .music = BGM_Boss04};
inline const Opponent lordKruhyx{.species = 366, .level = 80, .music = BGM_Boss04};
inline const Opponent lordSteknehek{.species = 337, .level = 80, .music = BGM_Boss04};
inline const Opponent kraiszire{.species = 778, .level = 80, .music = BGM_Boss04};
inline const Opponent mekix{.species = 633, .level = 80, .music = BGM_Boss01};
inline const Opponent shosturk{.species = 749, .level = 80, .music = BGM_Boss01};
inline const Opponent haezrire{.species = 687, .level = 100, .boost = 10, .music = BGM_Boss01,
                               .differs = [](Creature& hunter) { hunter.atribute = 2; }};
// clang-format on

}
