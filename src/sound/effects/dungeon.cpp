// What the dungeons sound like.
#include "data/sounds/dungeon.h"
#include "sound/effect.h"

using namespace sound;

const Sound snd_Dungeon_Steps = define<snd_Dungeon_Steps>(
    effect({tone(150, 90, 0.06f).repeat(4, 0.16f, 0.97f), noise(900, 500, 0.05f).loud(0.4f).repeat(4, 0.16f, 0.95f)},
           {}, 0.3f));
const Sound snd_Chest_Open = define<snd_Chest_Open>(
    effect({bell(900, 0.05f).loud(0.6f), reed(130, 240, 0.24f).after(0.04f).swell(0.05f).flutter(38, 0.8f),
            tone(140, 80, 0.08f).after(0.28f)},
           {}, 0.6f));
const Sound snd_Dungeon_Prize = define<snd_Dungeon_Prize>(effect(
    {bell(2600, 0.08f).loud(0.3f).repeat(7, 0.07f, 1.03f).loose(0.5f)}, {{"harp", "135ace", 0.06f, 67, 0.8f}}, 0.8f));
const Sound snd_Totem = define<snd_Totem>(
    effect({noise(1400, 700, 0.5f).loud(0.4f).swell(0.15f).flutter(9), reed(82, 73, 0.6f).swell(0.1f)}, {}, 0.6f));
const Sound snd_Dungeon_Cleared = define<snd_Dungeon_Cleared>(
    effect({}, {{"brass", "1.35.35a", 0.1f, 65, 1.1f}, {"glockenspiel", "ace", 0.08f, 77, 0.8f, 0.5f, 0.7f}}, 0.9f));
const Sound snd_Dungeon_Failed = define<snd_Dungeon_Failed>(effect({}, {{"clarinet", "a766", 0.22f, 57, 0.7f}}, 0.7f));

const Sound snd_Gather_Metal = define<snd_Gather_Metal>(
    effect({bell(1320, 0.2f).repeat(2, 0.13f, 1.12f), noise(4000, 2500, 0.03f).loud(0.6f).repeat(2, 0.13f)}, {}, 0.7f));
const Sound snd_Gather_Stone = define<snd_Gather_Stone>(
    effect({tone(190, 70, 0.1f), noise(1500, 600, 0.06f).loud(0.7f).repeat(5, 0.055f, 0.88f).loose(0.5f)}, {}, 0.7f));
const Sound snd_Gather_Wood = define<snd_Gather_Wood>(effect(
    {tone(340, 210, 0.06f).repeat(2, 0.14f, 0.85f), noise(1900, 1100, 0.04f).loud(0.6f).repeat(2, 0.14f)}, {}, 0.7f));
