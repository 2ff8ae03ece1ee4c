// Every track, effect and cry by name. What is declared here and nowhere composed does not link.
#pragma once
#include "stage/audio.h"

// sound/tracks/menus.cpp
extern const Sound BGM_MainMenu02, BGM_Menu, BGM_Store, BGM_Win, BGM_Lose;

// sound/tracks/rooms.cpp
extern const Sound BGM_Lab, BGM_Intro_music, BGM_Evolution_Menu, BGM_Bios, BGM_BattleSelection_Screen, BGM_LeaderLab;
extern const Sound BGM_VillageOrigins;

// sound/tracks/home.cpp
extern const Sound BGM_Main_Lobby, BGM_LogIn_Village, BGM_ServerCity_Day, BGM_ServerCity_Night;

// sound/tracks/lands.cpp
extern const Sound BGM_Dina_Plains_day, BGM_Dina_Plains_night, BGM_Modular_Forest_day, BGM_Modular_Forest_night;
extern const Sound BGM_Sizzling_Desert_day, BGM_Sizzling_Desert_night, BGM_Snow_Land_day, BGM_Snow_Land_night;
extern const Sound BGM_Net_Ocean, BGM_Net_Ocean_Deep, BGM_Slippery_Swamp_day, BGM_Slippery_Swamp_night;
extern const Sound BGM_Mecha_Plant_day, BGM_Mecha_Plant_night;

// sound/tracks/journeys.cpp
extern const Sound BGM_Boot_Jungle_day, BGM_Boot_Jungle_night, BGM_Drive_Savanna_day, BGM_Drive_Savanna_night;
extern const Sound BGM_SB_Valley_day, BGM_SB_Valley_night, BGM_Wave_Coast, BGM_Clear_Oasis, BGM_Palette_Amazon;
extern const Sound BGM_Land_of_Holiday, BGM_Kernel_Zone, BGM_Jagged_Rocks, BGM_Magma_Mountain;

// sound/tracks/dungeons.cpp
extern const Sound BGM_Link_Ruins, BGM_D_Dungeon, BGM_Chrome_Mines, BGM_Dark_Area, BGM_Jungle_Grave, BGM_Patch_Domain;
extern const Sound BGM_Profane_Yard, BGM_Sewer_Road;

// sound/tracks/battles.cpp
extern const Sound BGM_Battle01, BGM_Boss01, BGM_Overlord_DIDI_02;

// sound/tracks/duels.cpp
extern const Sound BGM_Battle02, BGM_Battle03, BGM_Battle04, BGM_Battle05, BGM_Boss03, BGM_Boss04;
extern const Sound BGM_Overlord_DIDI_01, BGM_Leader_Battle, BGM_MonsterCard_Battle, BGM_Chall01, BGM_Chall02;
extern const Sound BGM_Chall03, BGM_Chall04, BGM_Infinity_01, BGM_Infinity_02, BGM_Infinity_03, BGM_Infinity_04;

// sound/tracks/story.cpp
extern const Sound BGM_StoryMusic08, BGM_StoryMusic02, BGM_StoryMusic03, BGM_StoryMusic07, BGM_StoryMusic09;
extern const Sound BGM_ThaerturkTheme;

// sound/effects/home.cpp
extern const Sound snd_Click01, snd_Click02, snd_Click03, snd_Click05, snd_Click06, snd_Click07, snd_ClickBack;
extern const Sound snd_warning, snd_VekkPad_ON, snd_VekkPad_OFF, snd_Vekkvice_ON, snd_Vekkvice_OFF;
extern const Sound snd_CountDown_Beep, snd_CountDown_Go, snd_buy, snd_Coin, snd_ItemDrop, snd_Multi_ItemDrop;
extern const Sound snd_ItemDrop_Collect, snd_Give_Item, snd_Join, snd_DataDrop, snd_Ball, snd_Eat, snd_poop, snd_fart;
extern const Sound snd_Vomit, snd_Snore, snd_EggCrack, snd_LevelUp, snd_EvoSoundFX, snd_Dark_Evolution_FX;
extern const Sound snd_Teleport, snd_TravelQW, snd_Train, snd_Pigeon, snd_Summon, snd_World_Battle_Start;
extern const Sound snd_EndBattle, snd_StoryCrestSoundFX, snd_CraftLeader_FX01;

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
extern const Sound snd_ghostAtk, snd_BlackHole, snd_Heart_FX, snd_Guitar_FX, snd_Guitar_FX_02, snd_Music01;
extern const Sound snd_Song01, snd_Song02;

// sound/cries.cpp. Voices 1 to 81 are those in the table of species; 0 and unknown ones are silent.
enum class Mood { Happy, Calling, Displeased };
const Sound& voiceSound(int voice, Mood);
constexpr int alternativeVoice(int set) { return 81 + set; } // sets 1 to 4
