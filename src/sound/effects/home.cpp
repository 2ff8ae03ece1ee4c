// What menus, home, shops and roads sound like.
#include "data/sounds/home.h"
#include "data/sounds/common.h"
#include "data/sounds/story.h"
#include "data/sounds/talk.h"
#include "sound/effect.h"

using namespace sound;

// Menus. Short and soft, with a little pitch, so that they never tire.
const Sound snd_Click01 =
    define<snd_Click01>(effect({tone(980, 760, 0.045f), bell(1960, 0.06f).loud(0.2f)}, {}, 0.26f));
const Sound snd_Click02 =
    define<snd_Click02>(effect({tone(620, 640, 0.035f), tone(930, 945, 0.05f).after(0.035f)}, {}, 0.31f));
const Sound snd_Click03 =
    define<snd_Click03>(effect({noise(2200, 5200, 0.07f).loud(0.5f).wide(0.4f), tone(520, 840, 0.05f)}, {}, 0.29f));
const Sound snd_Click05 = define<snd_Click05>(effect({bell(1480, 0.095f), tone(740, 740, 0.03f).loud(0.5f)}, {}, 0.3f));
const Sound snd_Click06 = define<snd_Click06>(
    effect({tone(784, 784, 0.04f), tone(1175, 1175, 0.06f).after(0.038f), bell(2350, 0.05f).after(0.04f).loud(0.2f)},
           {}, 0.33f));
const Sound snd_Click07 = define<snd_Click07>(
    effect({noise(4200, 2600, 0.05f).loud(0.8f).wide(0.5f), tone(1250, 1100, 0.03f).loud(0.6f)}, {}, 0.22f));
const Sound snd_ClickBack =
    define<snd_ClickBack>(effect({tone(760, 700, 0.04f), tone(560, 470, 0.055f).after(0.042f)}, {}, 0.33f));
const Sound snd_Page =
    define<snd_Page>(effect({noise(2600, 4800, 0.05f).loud(0.5f).wide(0.5f), tone(660, 700, 0.025f)}, {}, 0.2f));
const Sound snd_warning = define<snd_warning>(effect({reed(233, 220, 0.11f).swell(0.006f).repeat(2, 0.14f)}, {}, 0.6f));
const Sound snd_VekkPad_ON = define<snd_VekkPad_ON>(
    effect({noise(900, 4200, 0.13f).loud(0.4f).wide(0.4f), tone(440, 660, 0.07f), tone(880, 900, 0.08f).after(0.07f)},
           {}, 0.45f));
const Sound snd_VekkPad_OFF = define<snd_VekkPad_OFF>(
    effect({noise(4200, 900, 0.12f).loud(0.4f).wide(0.4f), tone(880, 660, 0.07f), tone(440, 400, 0.08f).after(0.06f)},
           {}, 0.45f));
const Sound snd_Vekkvice_ON = define<snd_Vekkvice_ON>(effect(
    {reed(330, 990, 0.18f).swell(0.05f).flutter(40, 0.4f), bell(1760, 0.25f).after(0.14f).loud(0.7f)}, {}, 0.6f));
const Sound snd_Vekkvice_OFF = define<snd_Vekkvice_OFF>(
    effect({reed(880, 260, 0.2f).flutter(40, 0.4f), bell(880, 0.18f).after(0.02f).loud(0.4f)}, {}, 0.6f));
const Sound snd_CountDown_Beep = define<snd_CountDown_Beep>(effect({reed(587, 587, 0.16f).swell(0.005f)}, {}, 0.7f));
const Sound snd_CountDown_Go = define<snd_CountDown_Go>(
    effect({reed(1175, 1175, 0.45f).swell(0.005f), reed(880, 880, 0.45f).loud(0.6f)}, {}, 0.8f));

// Money and things.
const Sound snd_buy =
    define<snd_buy>(effect({noise(5000, 6500, 0.04f).loud(0.3f)}, {{"glockenspiel", "358", 0.055f, 84, 0.35f}}, 0.65f));
const Sound snd_Coin = define<snd_Coin>(
    effect({bell(1568, 0.09f).loud(0.8f), bell(2349, 0.1f).after(0.05f).loud(0.7f), bell(1976, 0.36f).after(0.105f)},
           {}, 0.57f));
const Sound snd_ItemDrop = define<snd_ItemDrop>(effect(
    {tone(1500, 500, 0.16f).loud(0.4f), bell(1250, 0.14f).loud(0.5f).after(0.16f).repeat(3, 0.09f, 0.97f)}, {}, 0.7f));
const Sound snd_Multi_ItemDrop =
    define<snd_Multi_ItemDrop>(effect({tone(1500, 500, 0.14f).loud(0.35f).repeat(4, 0.07f, 1.12f),
                                       bell(1180, 0.14f).loud(0.5f).after(0.15f).repeat(8, 0.06f, 1.03f).loose(0.5f)},
                                      {}, 0.75f));
const Sound snd_ItemDrop_Collect = define<snd_ItemDrop_Collect>(
    effect({tone(700, 1400, 0.06f).loud(0.5f)}, {{"glassBell", "15a", 0.05f, 79, 0.35f}}, 0.65f));
const Sound snd_Give_Item = define<snd_Give_Item>(
    effect({noise(1400, 900, 0.09f).loud(0.4f).swell(0.03f)}, {{"marimba", "135", 0.07f, 76, 0.3f}}, 0.65f));
const Sound snd_Join = define<snd_Join>(
    effect({}, {{"accordion", "135.5a", 0.09f, 72, 0.5f}, {"glockenspiel", "....ce", 0.09f, 84, 0.4f, 0.6f}}, 0.75f));
const Sound snd_DataDrop = define<snd_DataDrop>(effect({reed(1800, 900, 0.05f).loud(0.25f).repeat(6, 0.05f, 0.9f)},
                                                       {{"glassBell", "a535a", 0.07f, 74, 0.7f}}, 0.75f));

// Life at home.
const Sound snd_Ball = define<snd_Ball>(effect({tone(330, 120, 0.11f), noise(1400, 500, 0.025f).loud(0.6f)}, {}, 0.6f));
const Sound snd_Eat = define<snd_Eat>(effect({noise(1900, 900, 0.05f).repeat(3, 0.16f).loose(0.2f),
                                              noise(4200, 2500, 0.018f).loud(0.7f).repeat(9, 0.05f).loose(0.9f),
                                              tone(240, 130, 0.05f).loud(0.6f).repeat(3, 0.16f).loose(0.2f)},
                                             {}, 0.65f));
const Sound snd_poop =
    define<snd_poop>(effect({tone(420, 110, 0.12f).swell(0.01f), tone(140, 330, 0.06f).after(0.11f).loud(0.8f),
                             noise(900, 300, 0.05f).after(0.1f).loud(0.4f)},
                            {}, 0.6f));
const Sound snd_fart = define<snd_fart>(
    effect({reed(105, 72, 0.42f).flutter(31, 0.8f).swell(0.02f), noise(500, 240, 0.42f).flutter(31, 0.8f).loud(0.8f)},
           {}, 0.65f));
const Sound snd_Vomit = define<snd_Vomit>(
    effect({noise(700, 380, 0.5f).swell(0.08f).flutter(19, 0.7f), reed(170, 95, 0.35f).loud(0.6f).flutter(13, 0.6f),
            tone(300, 620, 0.05f).after(0.3f).loud(0.6f).repeat(6, 0.05f, 1.06f).loose(0.8f)},
           {}, 0.75f));
const Sound snd_Snore = define<snd_Snore>(effect({noise(260, 420, 0.7f).swell(0.35f).flutter(27, 0.85f),
                                                  reed(82, 96, 0.7f).swell(0.3f).flutter(27, 0.8f).loud(0.5f),
                                                  tone(1250, 760, 0.45f).after(0.75f).swell(0.12f).loud(0.25f)},
                                                 {}, 0.6f));
const Sound snd_EggCrack = define<snd_EggCrack>(effect({noise(2600, 1500, 0.025f).repeat(7, 0.07f).loose(0.9f),
                                                        tone(900, 300, 0.03f).loud(0.7f).repeat(5, 0.1f).loose(0.9f),
                                                        noise(3500, 1200, 0.18f).loud(0.8f).after(0.55f)},
                                                       {}, 0.8f));
const Sound snd_LevelUp = define<snd_LevelUp>(
    effect({noise(3000, 9000, 0.6f).loud(0.12f).swell(0.3f)},
           {{"brass", "135a", 0.09f, 67, 0.7f}, {"glockenspiel", "..ace", 0.09f, 79, 0.5f, 0.5f}}, 0.95f));
const Sound snd_EvoSoundFX = define<snd_EvoSoundFX>(
    effect({noise(600, 9000, 1.1f).swell(0.95f).loud(1.2f).wide(0.35f),
            tone(220, 880, 1.0f).swell(0.9f).flutter(14, 0.4f).loud(1.1f)},
           {{"choir", "135a", 0, 65, 1.4f, 1, 0.95f}, {"glassBell", "135ace", 0.07f, 77, 0.9f, 0.7f, 0.95f}}));
const Sound snd_Dark_Evolution_FX = define<snd_Dark_Evolution_FX>(effect(
    {noise(5000, 160, 1.2f).swell(0.95f).loud(1.3f).wide(0.5f), reed(330, 55, 1.2f).swell(0.95f).flutter(9, 0.6f)},
    {{"choir", "1@%", 0, 50, 1.5f, 1, 1.0f}, {"tubularBell", "1", 0, 50, 1.4f, 0.8f, 1.0f}}));

// The world.
const Sound snd_Teleport = define<snd_Teleport>(
    effect({tone(300, 2400, 0.3f).swell(0.1f).flutter(30, 0.6f),
            noise(1500, 9000, 0.35f).loud(0.4f).swell(0.2f).wide(0.3f), bell(2200, 0.35f).after(0.28f).loud(0.5f)},
           {}, 0.8f));
const Sound snd_TravelQW = define<snd_TravelQW>(
    effect({noise(400, 2800, 0.4f).swell(0.2f).wide(0.4f), tone(196, 392, 0.35f).swell(0.15f).loud(0.5f)},
           {{"marimba", "1513", 0.09f, 69, 0.35f, 0.7f, 0.1f}}, 0.75f));
const Sound snd_Train = define<snd_Train>(
    effect({noise(1300, 700, 0.13f).after(0.75f).repeat(10, 0.15f, 1.01f).wide(1.2f),
            tone(90, 60, 0.1f).after(0.75f).loud(0.7f).repeat(10, 0.15f)},
           {{"harmonica", "135", 0, 74, 0.35f, 1.2f}, {"harmonica", "135", 0, 74, 0.6f, 1.2f, 0.38f}}, 0.9f));
const Sound snd_Pigeon = define<snd_Pigeon>(effect({tone(430, 520, 0.14f).swell(0.04f).flutter(26, 0.6f),
                                                    tone(500, 390, 0.3f).swell(0.06f).after(0.17f).flutter(26, 0.6f),
                                                    noise(900, 1300, 0.05f).after(0.5f).loud(0.5f).repeat(6, 0.055f)},
                                                   {}, 0.65f));
const Sound snd_Summon = define<snd_Summon>(
    effect({noise(300, 5200, 0.5f).swell(0.4f).wide(0.5f).loud(0.7f), tone(98, 392, 0.5f).swell(0.35f),
            tone(160, 42, 0.45f).after(0.5f), noise(2800, 400, 0.3f).after(0.5f)},
           {{"glassBell", "15a", 0.05f, 70, 0.6f, 0.7f, 0.5f}}, 0.95f));
// A fight's own track begins under these two, in whatever key it has: they are drums, steel and air.
const Sound snd_World_Battle_Start = define<snd_World_Battle_Start>(
    effect({noise(500, 7000, 0.75f).swell(0.7f).wide(0.5f), tone(190, 62, 0.2f).repeat(3, 0.14f, 0.92f),
            noise(2200, 600, 0.07f).repeat(3, 0.14f), tone(170, 36, 0.55f).after(0.72f),
            noise(6500, 3000, 1.1f).after(0.72f).wide(1.5f), bell(233, 0.9f).after(0.72f).loud(0.35f),
            bell(329, 0.7f).after(0.72f).loud(0.25f)}));
const Sound snd_EndBattle = define<snd_EndBattle>(
    effect({tone(140, 36, 0.8f), noise(2600, 200, 0.9f).wide(1.5f), noise(7000, 4000, 1.4f).loud(0.35f).wide(1.2f),
            bell(98, 1.6f).loud(0.6f), bell(147, 1.5f).loud(0.4f), bell(208, 1.2f).loud(0.3f)}));
const Sound snd_Clap = define<snd_Clap>(effect({noise(1500, 1100, 0.02f).wide(1.1f).repeat(2, 0.008f),
                                                noise(1300, 900, 0.13f).after(0.016f).wide(1.2f).loud(0.7f)},
                                               {}, 0.7f));
const Sound snd_StoryCrestSoundFX =
    define<snd_StoryCrestSoundFX>(effect({noise(4000, 10000, 1.6f).swell(0.9f).loud(0.1f)},
                                         {{"choir", "135a", 0, 62, 1.9f},
                                          {"tubularBell", "5.a", 0.3f, 62, 1.2f, 0.8f},
                                          {"harp", "135ace", 0.08f, 74, 0.9f, 0.7f, 0.5f}},
                                         0.9f));
const Sound snd_CraftLeader_FX01 = define<snd_CraftLeader_FX01>(
    effect({bell(820, 0.5f).repeat(3, 0.28f, 1.02f), noise(4500, 2500, 0.03f).repeat(3, 0.28f),
            tone(190, 110, 0.09f).loud(0.7f).repeat(3, 0.28f)},
           {}, 0.85f));
