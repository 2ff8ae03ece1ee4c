// What abilities bring into a fight. All of it stays below the blows.
#include "data/sounds/summoned.h"
#include "sound/effect.h"

using namespace sound;

// On the floor.
const Sound snd_Thorn_Prick =
    define<snd_Thorn_Prick>(effect({noise(6000, 3500, 0.03f), tone(1500, 2300, 0.05f).loud(0.6f)}, {}, 0.5f));
const Sound snd_Web_Stick = define<snd_Web_Stick>(
    effect({tone(190, 420, 0.2f).swell(0.04f).flutter(26, 0.7f), noise(900, 1500, 0.12f).loud(0.3f)}, {}, 0.5f));
const Sound snd_Puddle = define<snd_Puddle>(effect(
    {tone(170, 380, 0.07f).repeat(4, 0.07f, 1.15f).loose(0.3f), noise(5200, 3800, 0.35f).swell(0.08f).loud(0.25f)}, {},
    0.6f));
const Sound snd_Present_Pop =
    define<snd_Present_Pop>(effect({tone(260, 900, 0.05f), noise(3000, 1500, 0.05f),
                                    bell(2100, 0.12f).loud(0.5f).after(0.06f).repeat(5, 0.05f, 1.06f)},
                                   {}, 0.75f));
const Sound snd_Harpoon = define<snd_Harpoon>(effect(
    {tone(170, 55, 0.12f), noise(3800, 1200, 0.04f), reed(230, 205, 0.4f).flutter(24, 0.9f).loud(0.45f).after(0.03f)},
    {}, 0.9f));
const Sound snd_Pyramid = define<snd_Pyramid>(
    effect({bell(587, 0.5f).repeat(3, 0.09f, 1.335f), tone(147, 147, 0.8f).swell(0.2f).flutter(7, 0.4f).loud(0.6f)}, {},
           0.7f));

// In the air.
const Sound snd_Love_Spore = define<snd_Love_Spore>(effect(
    {noise(1400, 2600, 0.2f).swell(0.06f).loud(0.6f), tone(880, 1175, 0.14f).after(0.08f).repeat(2, 0.12f, 1.26f)}, {},
    0.5f));
const Sound snd_Thunderclap =
    define<snd_Thunderclap>(effect({noise(6500, 1500, 0.07f).wide(1.3f),
                                    noise(600, 90, 0.7f).after(0.04f).flutter(13, 0.6f), tone(90, 40, 0.4f).loud(0.6f)},
                                   {}, 0.9f));
const Sound snd_Portal = define<snd_Portal>(effect(
    {tone(110, 520, 0.45f).swell(0.3f).flutter(18, 0.8f), noise(4000, 700, 0.45f).swell(0.25f).wide(0.3f).loud(0.4f)},
    {}, 0.65f));
const Sound snd_LockOn = define<snd_LockOn>(
    effect({reed(1320, 1320, 0.04f).repeat(3, 0.07f), reed(1760, 1760, 0.2f).after(0.21f)}, {}, 0.5f));

// Companions.
const Sound snd_Onibi = define<snd_Onibi>(effect(
    {noise(400, 1700, 0.3f).swell(0.1f).flutter(20, 0.4f), tone(620, 930, 0.4f).swell(0.15f).flutter(8).loud(0.5f)}, {},
    0.6f));
const Sound snd_Phantom = define<snd_Phantom>(
    effect({tone(150, 235, 0.5f).swell(0.25f).flutter(6), tone(212, 330, 0.5f).swell(0.25f).loud(0.5f),
            noise(700, 1100, 0.45f).swell(0.25f).wide(0.3f).loud(0.35f)},
           {}, 0.45f));
const Sound snd_Minion = define<snd_Minion>(effect({reed(520, 780, 0.05f).repeat(3, 0.05f, 1.25f)}, {}, 0.4f));
const Sound snd_Crystal =
    define<snd_Crystal>(effect({bell(1865, 0.35f), bell(1319, 0.45f).after(0.07f).loud(0.8f)}, {}, 0.55f));
