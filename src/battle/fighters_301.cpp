// Fighters 301 to 400.
#include "battle/tricks.h"

namespace battle {
// clang-format off

void fighters301to400() {
  // Thykporn: vanishes, strikes from both sides and from above, and ends where it began
  fighter(307) = Style{
    .walk = 4.2,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({44, 39}, in(4, 6)); },
    .special = [] {
      opening(7, 30);
      pace(.5);
      go(-12, in(2, 5));
      go(30, past(9, 12));
      hit(in(10, 12));
      if (in(16, 18)) go(-4), me->y = 100;
      go(20, past(20, 23));
      up(-20, past(20, 23));
      hit(in(21, 23));
      go(-35, in(26, 28));
      if (in(29, 30)) me->x = me->home;
      turn(in(16, 16.5));
      turn(in(26, 26.5));
      for (double f : {2, 16, 26}) prop("obj_Leader_fail", {0, 20}, in(f, f + .5), {.size = .4});
      me->shadow = !in(2, 5) && !in(16, 18) && !in(26, 29);
      if (foe->isHurt()) foe->hspeed = 0;
      loop(6, in(28, 29), 8);
    },
  };

  // Kedrulfurk: five hops, each ending in a stomp that throws up the ground on both sides
  fighter(340) = Style{
    .walkShot = false, .jump = 8,
    .first   = [] { pace(.5);  go(8, past(2, 8));  hit(in(3, 4));  hit(in(6, 7)); },
    .second  = [] {
      pace(.5);
      bomb({5, 29}, in(4, 6), {.forward = 5, .up = 8});
      bomb({-4, 27}, in(4, 6), {.up = 10});
      bomb({6, 21}, in(4, 6), {.forward = -5, .up = 8});
    },
    .special = [] {
      opening(5, 25);
      pace(below(6) ? .25 : .4);
      turn(in(5, 5.3));
      for (int hop = 0; hop < 5; ++hop) {
        double f = 6 + 10 * hop;
        up(6, in(f, f + .5));
        turn(in(f, f + .5));
        go(8, in(f, f + 6));
        up(-25, in(f + 4, f + 7));
        if (me->count == hop) hit(in(f + 5, f + 6));
        if (me->onFloor() && once(in(f + 5, f + 6))) {
          burst({30, 0}, now);
          burst({-30, 0}, now);
          me->count = hop + 1;                // a stomp in the air spoils the next one
        }
      }
      if (foe->isHurt() && touching(Strike::burst)) foe->vspeed = -5;
    },
    .own     = {{walk, [] { stride(3, "snd_Walk_Robot"); }}},
  };

  // Brainpez: dives onto the foe and drags it along; its special falls from far above
  fighter(362) = Style{
    .far = 90, .near = 50,
    .jump = 12, .hop = {-4, 3}, .armour = 3, .knock = 4,
    .first   = [] {
      go(-10, in(1, 3));
      lift(10, in(1, 3));
      go(25, past(3, 6));
      if (me->height() > 4) up(-20, past(3, 6)); else hover(past(3, 6));
      hit(in(3, 5));
      if (foe->x > 100 && foe->x < 438) hold(132, 0, in(4, 6));
      if (once(in(5, 7))) stream({132, 17}, now, {0, 0}, {0, 0});
      sound("snd_exp03", in(5, 7));
      if (past(5) && oneIn(6)) {
        leap(12, 0, 0);
        turn();
        next(second, 2);
      }
    },
    .second  = [] {
      up(8, in(1, 5));
      up(10, in(5, 7));
      bomb({33, -8}, in(5, 7), {.up = -12, .weight = 0});
    },
    .special = [] {
      opening(8, 50);
      pace(below(8) ? .3 : .4);
      cry(1, in(9, 10));
      up(25, in(9, 18));
      if (in(9, 18) && me->height() > 724) skip(18);
      go(4, in(18, 26));
      up(-80, in(18, 26));
      land(past(18, 26));
      burst({61, -6}, in(26, 28));
      sound("snd_DraconicImpact_FX", in(26, 28));
      sound("snd_stomp", in(26, 28));
    },
    .own     = {{walk, [] { pose("idle");  go(3); }}},
  };
}

}
