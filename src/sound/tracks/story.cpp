// Scenes of the story.
#include "data/sounds.h"
#include "sound/grooves.h"
#include "sound/mixer.h"

using namespace sound;

// clang-format off
const Sound BGM_StoryMusic08 = define<BGM_StoryMusic08>(track({
  .tonic = 63, .beatsPerMinute = 69, .echo = 0.2f, .room = 0.72f, .form = "AZBZ", .dynamics = "mmfm",
  .sections = {
    {'A', "I V/7 vi7 iii IV I/3 iv V", "5---3-2- 2---..5- 6---5-3- 3------. 4---6-a- a---5-6- 6---5-4- 5------."},
    {'Z', "I V/7 vi7 iii IV I/3 ii7,V7 I", "5---3-2- 2---..5- 6---5-3- 3------. 4---6-a- a---5-3- 4---3-2- 1------."},
    {'B', "vi7 iii7 IV I ii7 vi7 IV V", "c---b-a- b---7-5- a---7-6- 5------. 6---a--- c---b-a- a---6--- 7------."},
  },
  .parts = {
    {"piano", "mmhv", -0.05f},
    {"violin", "..mu", 0.15f, 62},
    {"softPiano", "ffff", 0.1f, 53, "13534353"},
    {"cello", ".ccc", 0.2f, 52},
    {"strings", ".ppp"},
    {"softPiano", "bbbb", 0, 41, "1-------", -4},
  },
}));
// clang-format on
