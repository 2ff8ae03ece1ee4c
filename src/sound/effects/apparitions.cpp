// What abilities call up.
#include "data/sounds/apparitions.h"

#include "sound/effect.h"

using namespace sound;

const Sound snd_Bat = define<snd_Bat>(
    effect({tone(3400, 2300, 0.09f).flutter(45, 0.7f), noise(900, 500, 0.14f).flutter(22).loud(0.5f)}, {}, 0.45f));
const Sound snd_Plush = define<snd_Plush>(effect(
    {tone(900, 1700, 0.09f).flutter(60, 0.3f), tone(1700, 750, 0.14f).flutter(60, 0.3f).after(0.1f)}, {}, 0.55f));
const Sound snd_Lock =
    define<snd_Lock>(effect({noise(4200, 2600, 0.03f), tone(620, 580, 0.05f).loud(0.5f),
                             noise(2400, 900, 0.06f).after(0.09f), tone(210, 150, 0.16f).after(0.09f)},
                            {}, 0.6f));
const Sound snd_Curse = define<snd_Curse>(
    effect({tone(196, 139, 0.35f).swell(0.06f).flutter(9, 0.5f), tone(277, 185, 0.35f).swell(0.06f).loud(0.6f),
            noise(1200, 400, 0.3f).swell(0.1f).loud(0.35f)},
           {}, 0.5f));
const Sound snd_Heartbreak = define<snd_Heartbreak>(effect(
    {tone(130, 70, 0.1f), tone(115, 60, 0.14f).after(0.14f), tone(1245, 880, 0.3f).loud(0.3f).after(0.14f)}, {}, 0.6f));
const Sound snd_HealBall = define<snd_HealBall>(effect(
    {tone(784, 830, 0.12f), tone(988, 1040, 0.12f).after(0.06f), tone(1319, 1400, 0.22f).after(0.12f)}, {}, 0.45f));
