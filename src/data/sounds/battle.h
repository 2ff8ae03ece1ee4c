// What blows, shots and blasts sound like.
#pragma once
#include "stage/audio.h"

// sound/effects/battle.cpp
extern const Sound snd_hit01, snd_hit02, snd_hit03, snd_jump, snd_stomp, snd_Walk_Big, snd_Walk_Robot, snd_swing;
extern const Sound snd_swoosh, snd_Chainsaw_short, snd_web, snd_gun, snd_smlShot, snd_genericShot01, snd_cannon_S;
extern const Sound snd_missile, snd_laser, snd_laser02, snd_Charge, snd_Charge02, snd_Charge03, snd_Charge04;
extern const Sound snd_Charge_Time, snd_ChargeBlast01, snd_fire_S, snd_fire_M, snd_fire_L, snd_BigFlames01;
extern const Sound snd_Fire_Beam, snd_Breath_Atk02, snd_exp01, snd_exp02, snd_exp03, snd_exp04, snd_Light_exp;
extern const Sound snd_Guardian_Bomb_FX, snd_DraconicImpact_FX, snd_Rock_Collapse, snd_Splash, snd_water;
extern const Sound snd_Water_Spout, snd_acid_spray01, snd_Steam, snd_ice, snd_ice02, snd_IceBreath, snd_Blizzard;
extern const Sound snd_wind, snd_Sand_Attack, snd_smoke, snd_Smokescreen, snd_Spore, snd_Poison, snd_PetalBloom;
extern const Sound snd_BugNoise02, snd_Bug_Spawn, snd_shock, snd_shock03, snd_light, snd_Magna_LIGHT, snd_magic;
extern const Sound snd_magic02, snd_magic_shot, snd_Mysticmagic, snd_Generic_Magic01, snd_Star01, snd_Evil_Shot;
extern const Sound snd_ghostAtk, snd_BlackHole, snd_Heart_FX, snd_Guitar_FX, snd_Guitar_FX_02, snd_Music01, snd_Song01;
extern const Sound snd_Song02;
