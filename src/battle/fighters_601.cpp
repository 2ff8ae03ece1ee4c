// Fighters 601 to 700.
#include "battle/tricks.h"

namespace battle {
// clang-format off

void fighters601to700() {
  // Kokkilobb: catches the foe and crushes it before it lets go
  fighter(650) = Style{
    .first   = [] { go(12, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({2, 44}, in(4, 6)); },
    .special = [] {
      opening(12, 25);
      cry("snd_Charge", in(1, 2));
      go(12, in(13, 15));
      if (Attack* grip = hit(in(13, 15))) grip->single = true;
      if (in(16, 17)) foe->isHurt() ? skip(18) : finish();
      pace(below(12) ? .5 : in(18, 54) ? .25 : .4);
      hold(40, 0, in(13, 52));
      for (double f : {26, 36, 46}) if (Attack* crush = hit(in(f, f + 1))) crush->single = true;
      if (from(52) && foe->isHurt()) foe->hspeed = 10 * me->facing;
    },
  };

  // Nybosev: its special sets free a greater form, which stays until the fight is over
  fighter(657) = Style{
    .walk = 5,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] {
      pace(in(4, 17) ? .5 : .55);
      go(-1, in(4, 17));
      stream({25, 50}, in(4, 17), {4, 8}, {1, -3});
      stream({25, 40}, in(4, 17), {4, 8}, {1, -3});
      cry("snd_fire_L", in(4, 17));
    },
    .special = [] {
      opening(5, 120);
      pace(.4);
      sound("snd_BigFlames01", in(3, 3.5));
      cry(3, in(5, 7));
      hit(in(5, 7));
      if (over()) me->become(657.1);
    },
  };
  fighter(657.1) = Style{
    .art = "d657_*_M", .far = 80, .near = 40, .walk = 6,
    .first   = [] { if (gap() > 25) go(10, past(3, 9));  for (double f : {3, 5, 7}) hit(in(f, f + 1)); },
    .second  = [] { bomb({42, 45}, in(5, 7), {.forward = 10, .weight = 0, .midAir = true}); },
    .special = [] {
      opening(8, 50);
      pace(below(9) ? .3 : .4);
      cry("snd_Charge04", in(1, 2));
      burst({24, 45}, in(10, 12));
    },
  };

  // Plilthop: one long blast, to whose beat it shouts
  fighter(693) = Style{
    .far = 65, .near = 35, .temper = {balanced.mid, {7, 7, 4, 4}}, .hop = {-4, 2},
    .first   = [] { cry(3, in(4, 6));  wave({65, 16}, in(4, 6)); },
    .second  = [] { shot({45, 20}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      if (Attack* blast = burst(ground(111), in(10, 12), {.tied = true})) blast->endless = true;
      for (double f : {18, 28, 38, 48}) cry(1, in(f, f + 1));
      for (double f : {23, 33, 43}) cry(2, in(f, f + 1));
      for (Attack* blast : mine(Strike::burst)) {
        blast->frameSpeed = blast->frame < 7 || blast->frame > 91 ? .3 : 1;
        const double beats[][2] = {{8, 18}, {21, 23}, {35, 28}, {49, 33}, {63, 38}, {77, 43}};
        for (auto [ofBlast, own] : beats)
          if (blast->frame >= ofBlast && me->frame < own) skip(own);
      }
      pace(past(17, 48) ? .3 : .4);
    },
    .always  = [] { if (me->isHurt()) for (Attack* w : mine(Strike::wave)) w->remove(); },
  };
}

}
