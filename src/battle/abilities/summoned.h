// What abilities lay in the arena and whom they call. Each is made by `me`, lives by itself and acts on the foe only.
#pragma once
#include "battle/abilities/abilities.h"

namespace battle {
// clang-format off

constexpr const char *dropping = "obj_Ability_Poop", *harpoon = "obj_HookHarpoon", *pyramid = "obj_Pyramid_Ability",
                     *loveSpore = "obj_LoveSpore", *portal = "obj_Parallel_Portal", *rift = "obj_Parallel_Rift",
                     *phantom = "obj_Duvnek_Phantom";

int inArena(std::string_view name);                     // how many there are, of both sides
Attack& dress(Attack&, const Sprite&, double frameSpeed = .25);     // in a picture of its own

// ---- traps.cpp -----------------------------------------------------------------------------------------------------

void leaveDropping();                                   // once ripe, it hits
void spinWeb(Place, double forward);                    // slows
void sowThorn(Place);                                   // pricks again and again
void leavePuddle();                                     // eats at the foe and poisons it badly
void throwPresent();                                    // holds a surprise
void hurlHarpoon();                                     // these two hold the foe where it stands
void raisePyramid();
void releaseSpore();                                    // drifts after the foe, who falls in love
void reek();                                            // a cloud all round the fighter
void callLightning(const Sprite&);                      // a surge, anywhere

// ---- companions.cpp ------------------------------------------------------------------------------------------------

void callFireSpirit();                                  // leaps at a foe who comes close, and burns it
void callPhantom();                                     // strikes once
void callCrystal();
void ringFoe(Attack& crystal);                          // it takes its place among those that circle the foe
void openPortal();                                      // a `rift` while it opens and closes
void markTarget();                                      // sights that show while shots home in
void shine(int steps);                                  // the fighter is golden
void homeOnFoe(Attack& shot, double speed);             // from now on, until it is close

// These are whole abilities: for every step.
void keepMinions();
void leadMusketeers();

// clang-format on
}
