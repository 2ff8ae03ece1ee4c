// What is heard in a fight.
#include "data/sounds/battle.h"
#include "sound/effect.h"

using namespace sound;

// Blows and steps: body below 200 Hz, a crack above 1500, little between.
const Sound snd_hit01 = define<snd_hit01>(effect({tone(240, 70, 0.13f), noise(2400, 700, 0.08f).loud(0.9f)}));
const Sound snd_hit02 =
    define<snd_hit02>(effect({tone(300, 90, 0.1f), noise(3600, 1200, 0.06f), bell(420, 0.07f).loud(0.3f)}));
const Sound snd_hit03 = define<snd_hit03>(
    effect({tone(190, 48, 0.2f), noise(1700, 350, 0.14f), noise(5000, 3000, 0.02f).loud(0.8f)}, {}, 1.1f));
const Sound snd_jump =
    define<snd_jump>(effect({reed(260, 620, 0.15f).swell(0.01f), noise(800, 1800, 0.1f).loud(0.25f)}, {}, 0.42f));
const Sound snd_stomp = define<snd_stomp>(
    effect({tone(120, 38, 0.28f), noise(500, 120, 0.2f).loud(0.7f), noise(2500, 900, 0.05f).loud(0.3f)}, {}, 1.15f));
const Sound snd_Walk_Big =
    define<snd_Walk_Big>(effect({tone(95, 42, 0.22f), noise(380, 140, 0.16f).loud(0.7f)}, {}, 0.75f));
const Sound snd_Walk_Robot =
    define<snd_Walk_Robot>(effect({tone(130, 60, 0.12f), bell(310, 0.14f).loud(0.45f),
                                   noise(2900, 2200, 0.03f).loud(0.5f), reed(180, 260, 0.09f).after(0.1f).loud(0.2f)},
                                  {}, 0.7f));
const Sound snd_swing = define<snd_swing>(effect({noise(500, 2600, 0.2f).swell(0.09f).wide(0.5f)}, {}, 0.65f));
const Sound snd_swoosh = define<snd_swoosh>(effect(
    {noise(1500, 420, 0.3f).swell(0.1f).wide(0.35f), noise(5200, 2600, 0.2f).swell(0.08f).loud(0.35f)}, {}, 0.65f));
const Sound snd_Chainsaw_short =
    define<snd_Chainsaw_short>(effect({reed(92, 118, 0.55f).flutter(58, 0.5f).swell(0.04f),
                                       reed(187, 236, 0.55f).flutter(58, 0.5f).loud(0.6f).swell(0.04f),
                                       noise(3600, 4200, 0.5f).loud(0.4f).flutter(58, 0.6f)},
                                      {}, 0.95f));
const Sound snd_web = define<snd_web>(
    effect({noise(2800, 5200, 0.12f).swell(0.03f).wide(0.4f), tone(900, 1700, 0.08f).loud(0.5f).repeat(3, 0.04f, 1.1f)},
           {}, 0.7f));

// Guns and missiles.
const Sound snd_gun = define<snd_gun>(
    effect({noise(3800, 500, 0.12f).wide(1.3f), tone(210, 60, 0.09f), noise(1300, 900, 0.25f).loud(0.15f).after(0.05f)},
           {}, 0.95f));
const Sound snd_smlShot =
    define<snd_smlShot>(effect({noise(4600, 1500, 0.06f), tone(520, 180, 0.06f).loud(0.8f)}, {}, 0.7f));
const Sound snd_genericShot01 =
    define<snd_genericShot01>(effect({reed(1150, 330, 0.14f).loud(0.7f), noise(2600, 900, 0.09f)}, {}, 0.8f));
const Sound snd_cannon_S = define<snd_cannon_S>(
    effect({tone(150, 40, 0.34f), noise(1500, 180, 0.3f).wide(1.4f), noise(5200, 2200, 0.03f).loud(0.8f)}, {}, 1.05f));
const Sound snd_missile = define<snd_missile>(
    effect({noise(900, 2600, 0.55f).swell(0.06f).wide(0.7f),
            reed(130, 210, 0.5f).swell(0.05f).loud(0.35f).flutter(34, 0.4f), noise(4200, 2000, 0.06f)},
           {}, 0.85f));
const Sound snd_laser =
    define<snd_laser>(effect({reed(2400, 260, 0.28f), tone(1200, 130, 0.28f).loud(0.7f)}, {}, 0.75f));
const Sound snd_laser02 = define<snd_laser02>(
    effect({reed(1500, 1100, 0.42f).flutter(52, 0.7f), tone(3000, 2200, 0.42f).loud(0.5f).flutter(52, 0.7f),
            noise(6000, 4200, 0.3f).loud(0.25f)},
           {}, 0.8f));

// Gathering power, and letting go.
const Sound snd_Charge = define<snd_Charge>(effect({reed(110, 440, 0.9f).loud(0.6f).swell(0.75f).flutter(22),
                                                    noise(600, 5000, 0.9f).loud(0.4f).swell(0.78f).wide(0.3f)},
                                                   {}, 0.8f));
const Sound snd_Charge02 = define<snd_Charge02>(
    effect({tone(165, 990, 0.75f).swell(0.62f).flutter(16, 0.6f), tone(247, 1480, 0.75f).swell(0.62f).loud(0.5f),
            noise(2500, 9000, 0.75f).swell(0.6f).loud(0.25f)},
           {}, 0.8f));
const Sound snd_Charge03 = define<snd_Charge03>(
    effect({reed(62, 124, 1.1f).swell(0.8f).flutter(11, 0.7f), noise(180, 900, 1.1f).swell(0.9f).flutter(11, 0.5f),
            tone(440, 660, 1.1f).swell(0.9f).loud(0.25f)},
           {}, 0.9f));
const Sound snd_Charge04 = define<snd_Charge04>(effect(
    {bell(660, 0.16f).loud(0.5f).repeat(10, 0.085f, 1.09f), noise(900, 7000, 0.95f).swell(0.8f).loud(0.4f).wide(0.3f)},
    {}, 0.8f));
const Sound snd_Charge_Time =
    define<snd_Charge_Time>(effect({bell(1320, 0.06f).repeat(6, 0.16f), bell(990, 0.06f).after(0.08f).repeat(6, 0.16f),
                                    noise(400, 3000, 1.05f).swell(0.9f).loud(0.4f).wide(0.3f)},
                                   {}, 0.75f));
const Sound snd_ChargeBlast01 =
    define<snd_ChargeBlast01>(effect({tone(620, 80, 0.35f), noise(4200, 350, 0.4f).wide(1.2f),
                                      reed(300, 70, 0.3f).loud(0.5f), bell(1250, 0.2f).loud(0.25f)},
                                     {}, 1.05f));

// Fire.
const Sound snd_fire_S = define<snd_fire_S>(effect({noise(700, 1300, 0.3f).swell(0.04f).flutter(21).wide(1.1f),
                                                    noise(3600, 2600, 0.015f).loud(0.5f).repeat(5, 0.05f).loose(0.9f)},
                                                   {}, 0.75f));
const Sound snd_fire_M = define<snd_fire_M>(
    effect({noise(520, 1000, 0.55f).swell(0.06f).flutter(18).wide(1.3f), tone(120, 70, 0.25f).loud(0.5f),
            noise(3200, 2500, 0.02f).loud(0.5f).repeat(9, 0.055f).loose(0.9f)},
           {}, 0.9f));
const Sound snd_fire_L = define<snd_fire_L>(
    effect({noise(380, 820, 0.85f).swell(0.08f).flutter(14).wide(1.5f), tone(95, 45, 0.5f).loud(0.7f),
            noise(3000, 2200, 0.022f).loud(0.5f).repeat(14, 0.055f).loose(0.9f)}));
const Sound snd_BigFlames01 =
    define<snd_BigFlames01>(effect({noise(300, 1100, 1.3f).swell(0.25f).flutter(9, 0.4f).wide(1.6f),
                                    tone(70, 38, 1.0f).swell(0.1f), noise(1600, 3000, 1.2f).swell(0.4f).loud(0.35f),
                                    noise(2800, 2200, 0.025f).loud(0.45f).repeat(20, 0.06f).loose(0.9f)},
                                   {}, 1.05f));
const Sound snd_Fire_Beam = define<snd_Fire_Beam>(
    effect({noise(900, 1500, 1.0f).swell(0.05f).flutter(27, 0.4f).wide(1.0f),
            reed(140, 180, 1.0f).swell(0.05f).flutter(27, 0.5f).loud(0.6f), noise(5000, 3500, 0.8f).loud(0.3f)}));
const Sound snd_Breath_Atk02 = define<snd_Breath_Atk02>(
    effect({noise(650, 1900, 0.7f).swell(0.18f).wide(0.8f), noise(350, 700, 0.7f).swell(0.12f).flutter(15, 0.6f),
            reed(98, 78, 0.6f).swell(0.1f).loud(0.35f).flutter(24, 0.7f)},
           {}, 0.95f));

// Explosions, each with its own size and debris.
const Sound snd_exp01 = define<snd_exp01>(
    effect({tone(150, 45, 0.35f), noise(2600, 300, 0.45f).wide(1.5f), noise(5500, 2500, 0.06f).loud(0.8f)}, {}, 1.05f));
const Sound snd_exp02 = define<snd_exp02>(effect(
    {tone(110, 28, 0.7f), noise(1800, 90, 1.0f).flutter(13, 0.3f).wide(1.6f), noise(4500, 1500, 0.12f).loud(0.7f)}, {},
    1.15f));
const Sound snd_exp03 =
    define<snd_exp03>(effect({tone(130, 36, 0.5f), noise(2200, 160, 0.6f).wide(1.4f),
                              noise(1500, 800, 0.05f).after(0.25f).loud(0.6f).repeat(9, 0.07f, 0.94f).loose(0.9f)},
                             {}, 1.1f));
const Sound snd_exp04 = define<snd_exp04>(effect({tone(85, 24, 1.2f), noise(900, 60, 1.5f).flutter(7, 0.4f).wide(1.8f),
                                                  noise(3500, 500, 0.35f).wide(1.5f), tone(180, 60, 0.2f).after(0.16f)},
                                                 {}, 1.2f));
const Sound snd_Light_exp =
    define<snd_Light_exp>(effect({tone(880, 220, 0.4f), noise(6500, 1400, 0.5f).wide(1.2f), bell(1760, 0.6f).loud(0.5f),
                                  bell(2640, 0.5f).loud(0.3f).after(0.04f)}));
const Sound snd_Guardian_Bomb_FX = define<snd_Guardian_Bomb_FX>(
    effect({tone(1700, 480, 0.4f).swell(0.03f).loud(0.4f), tone(100, 28, 0.9f).after(0.4f),
            noise(2000, 110, 1.0f).after(0.4f).wide(1.6f), bell(330, 0.8f).after(0.4f).loud(0.4f)},
           {}, 1.15f));
const Sound snd_DraconicImpact_FX = define<snd_DraconicImpact_FX>(
    effect({noise(500, 2400, 0.3f).swell(0.22f).loud(0.6f), reed(140, 46, 0.9f).after(0.26f).flutter(23, 0.6f),
            tone(105, 27, 0.8f).after(0.26f), noise(3000, 140, 0.9f).after(0.26f).wide(1.6f)},
           {}, 1.2f));
const Sound snd_Rock_Collapse = define<snd_Rock_Collapse>(
    effect({noise(700, 260, 0.14f).repeat(11, 0.09f, 0.97f).loose(0.9f),
            tone(130, 60, 0.12f).repeat(8, 0.12f).loose(0.9f), noise(220, 90, 1.1f).swell(0.2f).loud(0.7f).flutter(11)},
           {}, 1.1f));

// Water, ice and wind.
const Sound snd_Splash = define<snd_Splash>(effect(
    {noise(2600, 800, 0.35f).swell(0.012f).wide(1.3f),
     tone(380, 900, 0.05f).after(0.08f).loud(0.5f).repeat(5, 0.05f, 1.1f).loose(0.8f), tone(160, 70, 0.1f).loud(0.6f)},
    {}, 0.85f));
const Sound snd_water = define<snd_water>(
    effect({noise(2200, 900, 0.45f).swell(0.02f).wide(1.2f),
            tone(420, 1050, 0.06f).after(0.08f).loud(0.6f).swell(0.008f).repeat(7, 0.055f, 1.08f).loose(0.8f)},
           {}, 0.8f));
const Sound snd_Water_Spout =
    define<snd_Water_Spout>(effect({noise(500, 3200, 0.8f).swell(0.25f).wide(1.1f),
                                    tone(260, 700, 0.07f).loud(0.5f).repeat(12, 0.06f, 1.05f).loose(0.8f),
                                    tone(110, 190, 0.6f).swell(0.2f).loud(0.5f)},
                                   {}, 0.95f));
const Sound snd_acid_spray01 =
    define<snd_acid_spray01>(effect({noise(3800, 5200, 0.5f).swell(0.04f).flutter(33, 0.5f),
                                     tone(700, 1500, 0.035f).after(0.1f).loud(0.45f).repeat(10, 0.05f).loose(0.95f)},
                                    {}, 0.75f));
const Sound snd_Steam = define<snd_Steam>(effect(
    {noise(5200, 3600, 0.75f).swell(0.06f).wide(0.9f), noise(1500, 1100, 0.7f).swell(0.12f).loud(0.4f)}, {}, 0.7f));
const Sound snd_ice = define<snd_ice>(
    effect({bell(2200, 0.3f).repeat(4, 0.045f, 1.16f).loose(0.3f), noise(7000, 4500, 0.08f).loud(0.7f)}, {}, 0.75f));
const Sound snd_ice02 =
    define<snd_ice02>(effect({noise(6200, 2200, 0.16f).wide(1.2f),
                              bell(1650, 0.25f).repeat(7, 0.05f, 0.93f).loose(0.6f), tone(240, 90, 0.12f).loud(0.6f)},
                             {}, 0.9f));
const Sound snd_IceBreath =
    define<snd_IceBreath>(effect({noise(3800, 6500, 0.8f).swell(0.2f).wide(0.6f).flutter(6, 0.4f),
                                  bell(2500, 0.16f).loud(0.3f).repeat(9, 0.085f, 1.02f).loose(0.8f)},
                                 {}, 0.8f));
const Sound snd_Blizzard = define<snd_Blizzard>(effect({noise(700, 1700, 1.4f).swell(0.4f).flutter(2.7f).wide(0.25f),
                                                        noise(4800, 6800, 1.3f).swell(0.3f).loud(0.5f).flutter(5),
                                                        bell(2900, 0.12f).loud(0.25f).repeat(14, 0.09f).loose(0.9f)},
                                                       {}, 0.95f));
const Sound snd_wind = define<snd_wind>(effect({noise(450, 1100, 1.5f).swell(0.6f).flutter(2.3f).wide(0.25f),
                                                noise(900, 500, 1.5f).loud(0.5f).swell(0.4f).flutter(1.4f).wide(0.3f)},
                                               {}, 0.8f));
const Sound snd_Sand_Attack =
    define<snd_Sand_Attack>(effect({noise(4200, 2600, 0.45f).swell(0.09f).wide(1.0f),
                                    noise(6500, 5200, 0.012f).loud(0.6f).repeat(22, 0.02f).loose(0.95f)},
                                   {}, 0.75f));

// Smoke, spores, poison.
const Sound snd_smoke = define<snd_smoke>(
    effect({noise(1100, 420, 0.5f).swell(0.05f).wide(1.1f), tone(150, 80, 0.12f).loud(0.6f)}, {}, 0.65f));
const Sound snd_Smokescreen =
    define<snd_Smokescreen>(effect({noise(2600, 700, 0.9f).swell(0.1f).wide(1.2f),
                                    noise(600, 300, 0.9f).swell(0.25f).loud(0.7f), tone(210, 70, 0.14f)},
                                   {}, 0.8f));
const Sound snd_Spore =
    define<snd_Spore>(effect({noise(2400, 3600, 0.09f).loud(0.7f).repeat(6, 0.075f, 1.05f).loose(0.6f),
                              tone(700, 1250, 0.06f).loud(0.4f).repeat(6, 0.075f, 1.07f).loose(0.5f)},
                             {}, 0.65f));
const Sound snd_Poison = define<snd_Poison>(effect({tone(210, 480, 0.08f).repeat(8, 0.08f, 1.04f).loose(0.7f),
                                                    noise(900, 500, 0.65f).swell(0.1f).loud(0.45f).flutter(12, 0.7f),
                                                    reed(116, 82, 0.6f).loud(0.35f).swell(0.1f)},
                                                   {}, 0.75f));
const Sound snd_PetalBloom = define<snd_PetalBloom>(
    effect({noise(2800, 6000, 0.6f).swell(0.3f).loud(0.3f)},
           {{"harp", "1356ac", 0.06f, 72, 0.6f}, {"flute", "5", 0, 77, 0.5f, 0.5f, 0.3f}}, 0.75f));
const Sound snd_BugNoise02 =
    define<snd_BugNoise02>(effect({reed(190, 240, 0.45f).swell(0.05f).flutter(64, 0.9f),
                                   reed(384, 470, 0.45f).swell(0.08f).flutter(47, 0.9f).loud(0.6f),
                                   noise(5200, 6000, 0.4f).loud(0.25f).flutter(64, 0.9f)},
                                  {}, 0.75f));
const Sound snd_Bug_Spawn =
    define<snd_Bug_Spawn>(effect({reed(300, 760, 0.16f).flutter(55, 0.8f), tone(520, 1300, 0.08f).after(0.14f),
                                  noise(3500, 5000, 0.05f).after(0.14f).loud(0.5f)},
                                 {}, 0.7f));

// Lightning and light.
const Sound snd_shock =
    define<snd_shock>(effect({noise(4200, 2300, 0.35f).flutter(43, 0.9f).wide(1.1f),
                              reed(120, 110, 0.35f).flutter(43, 0.8f).loud(0.7f), noise(5500, 4000, 0.04f)},
                             {}, 0.9f));
const Sound snd_shock03 = define<snd_shock03>(effect(
    {noise(6500, 900, 0.2f).wide(1.6f), noise(260, 80, 0.9f).after(0.06f).swell(0.03f).flutter(9, 0.7f).wide(1.2f),
     reed(98, 92, 0.5f).loud(0.5f).flutter(38, 0.9f)},
    {}, 1.05f));
const Sound snd_light =
    define<snd_light>(effect({tone(880, 1760, 0.3f).swell(0.08f).loud(0.6f), bell(2640, 0.5f).after(0.1f).loud(0.6f),
                              noise(6000, 10000, 0.4f).swell(0.2f).loud(0.2f)},
                             {}, 0.75f));
const Sound snd_Magna_LIGHT = define<snd_Magna_LIGHT>(effect(
    {noise(2000, 10000, 1.3f).swell(0.9f).loud(0.25f), tone(330, 1320, 1.0f).swell(0.7f).loud(0.4f).flutter(8, 0.4f)},
    {{"choir", "15ac", 0, 69, 1.6f, 1, 0.3f}}, 0.95f));

// Magic.
const Sound snd_magic = define<snd_magic>(
    effect({noise(2500, 9000, 0.8f).loud(0.1f).swell(0.4f)}, {{"glassBell", "135abc", 0.06f, 77, 0.6f}}, 0.75f));
const Sound snd_magic02 = define<snd_magic02>(
    effect({noise(7000, 2500, 0.6f).loud(0.12f).swell(0.1f)}, {{"celesta", "c6a4512", 0.05f, 76, 0.55f}}, 0.75f));
const Sound snd_magic_shot =
    define<snd_magic_shot>(effect({tone(1700, 620, 0.2f).flutter(36, 0.5f), noise(4500, 2200, 0.12f).loud(0.4f)},
                                  {{"glassBell", "a5", 0.06f, 80, 0.35f, 0.6f}}, 0.8f));
const Sound snd_Mysticmagic =
    define<snd_Mysticmagic>(effect({tone(392, 415, 1.0f).swell(0.3f).flutter(5, 0.6f).loud(0.4f)},
                                   {{"glassBell", "1@$6b", 0.1f, 70, 0.9f}, {"hum", "15", 0, 58, 1.3f, 0.7f}}, 0.8f));
const Sound snd_Generic_Magic01 = define<snd_Generic_Magic01>(effect(
    {reed(440, 1320, 0.35f).swell(0.12f).loud(0.4f).flutter(19, 0.5f), noise(3000, 8000, 0.4f).loud(0.3f).swell(0.2f)},
    {{"vibraphone", "15b", 0.07f, 74, 0.5f, 0.8f}}, 0.8f));
const Sound snd_Star01 = define<snd_Star01>(
    effect({tone(2600, 1300, 0.22f).loud(0.35f)}, {{"glockenspiel", "ec5", 0.045f, 84, 0.5f}}, 0.7f));
const Sound snd_Evil_Shot = define<snd_Evil_Shot>(
    effect({reed(520, 95, 0.4f).flutter(17, 0.6f), reed(551, 99, 0.4f).loud(0.8f), noise(1800, 500, 0.3f).loud(0.5f)},
           {}, 0.9f));
const Sound snd_ghostAtk = define<snd_ghostAtk>(
    effect({tone(300, 720, 0.45f).swell(0.2f).flutter(7, 0.5f), tone(318, 690, 0.7f).swell(0.25f).flutter(6, 0.5f),
            noise(900, 1600, 0.7f).swell(0.3f).loud(0.4f).wide(0.3f)},
           {}, 0.8f));
const Sound snd_BlackHole = define<snd_BlackHole>(
    effect({reed(48, 34, 1.8f).swell(0.6f).flutter(4, 0.5f), noise(3000, 120, 1.8f).swell(0.8f).wide(0.4f),
            tone(880, 55, 1.8f).swell(0.9f).loud(0.4f)},
           {}, 1.05f));
const Sound snd_Heart_FX = define<snd_Heart_FX>(
    effect({tone(95, 55, 0.12f).repeat(2, 0.17f, 0.94f)}, {{"harp", "35a", 0.07f, 74, 0.6f, 0.8f, 0.2f}}, 0.75f));

// Weapons of musicians.
const Sound snd_Guitar_FX = define<snd_Guitar_FX>(
    effect({noise(3500, 1500, 0.04f).loud(0.3f)}, {{"guitarDrive", "15a", 0.09f, 52, 0.7f}}, 0.95f));
const Sound snd_Guitar_FX_02 = define<snd_Guitar_FX_02>(
    effect({noise(4500, 1800, 0.05f).loud(0.3f)}, {{"guitarDrive", "a^5$@1", 0.07f, 57, 0.8f}}, 0.95f));
const Sound snd_Music01 = define<snd_Music01>(
    effect({}, {{"sawLead", "5a5bac", 0.085f, 69, 0.5f}, {"synthBass", "1.1.1.", 0.085f, 45, 0.4f}}, 0.9f));
const Sound snd_Song01 = define<snd_Song01>(
    effect({}, {{"choir", "5.6.a", 0.13f, 65, 0.8f}, {"choir", "3.4.5", 0.13f, 65, 0.8f, 0.7f}}, 0.85f));
const Sound snd_Song02 = define<snd_Song02>(
    effect({tone(110, 50, 0.18f)}, {{"choir", "15a", 0, 62, 0.6f}, {"harp", "a", 0, 74, 0.5f, 0.8f}}, 0.9f));
