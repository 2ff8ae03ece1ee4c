// Three pieces of an old log lie about the desert. Whichever is touched first tells the beginning.
#include "art/portrait/speakers.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "frame/sound_switches.h"
#include "story/lives/knights.h"

using namespace story;
using namespace knights;

namespace {

// They are read whole at the top of the tower.
const Lines logs[] = {
    {"L-G 1. Pr-gram ---- rest-rted after ...kkh... cycles. Nob-dy pr-sent.",
     "T-sk unch-nged: f-nd the str-ngest. Bec-me ...kkhh...", "Sc-nning w-rld. W-ak. W-ak. W-ak. W-ak.",
     "Unkn-wn c-de found, bur-ed. It has n- limit. C-nnot pl-ce it.", "D-gging. [1 of 3. The rest is noise.]"},
    {"L-G 2. An-lysis c-mplete. The c-de makes ...kkh... called B-sses.", "They gr-w. They d- not st-p.",
     "Str-nger than anyth-ng kn-wn to ----. Str-nger than ...kkhh...", "Owner -s in ch-ins. Owner w-ll not n-ed it.",
     "Add-d to evol-tion pr-gram. [2 of 3. The rest is noise.]"},
    {"L-G 3. H-tch many. Let th-m ...kkh... each -ther, until one -s left.",
     "M-rge with th-t one. F-nal self. Ult-mate Org...kkhhh...",
     "They n-ed not be t-ld. [3 of 3. Maelis, in Server City, may make more of it.]"}};

// Each place closes a quest of its own, while the text follows the count they share in
// ultimateOrganism. That is how the log is told in order, whichever piece is touched first.
template <const Quest& taken> Life fragment(Actor& body)
{
  Npc me(body, art::unseenSpeaker, "spr_GlitchFX", 0.8);
  body.verb = "Read";
  body.xscale = body.yscale = 1.5;
  me.shadow(0);
  me.balloon(false);
  co_await me.tapped();
  PlaySoundFX(snd_BugNoise02);
  // With the count at FirstFragment + 1 the index is 1, the second piece. The three logs suffice
  // only while LastFragment is FirstFragment + 2.
  const Lines& log = logs[int(ultimateOrganism) - FirstFragment];
  co_await me.say(log);
  // Closed together with the step below, after the reading, so an interrupted piece can be read
  // again with the same text.
  taken.close();
  ultimateOrganism = ultimateOrganism + 1;
  PlaySoundFX(snd_Bug_Spawn);
  me.burst();
}

template <const Quest& taken> Place lying(Where where)
{
  // A piece lies there while the count is within the fragments and its own quest is open. After
  // the third reading the count has passed LastFragment.
  return {97, Giver, where, fragment<taken>,
          [] { return ultimateOrganism.isAt(FirstFragment, LastFragment) && !taken.isClosed(); }};
}

// Every place needs a different quest, or reading one piece would remove another as well.
const Cast cast({
    lying<desertFragment>({room_Sizzling_Desert, 440, 880}),
    lying<rocksFragment>({room_Jagged_Rocks, 260, 710}),
    lying<ruinsFragment>({room_Link_Ruins, 540, 220}),
});

}
