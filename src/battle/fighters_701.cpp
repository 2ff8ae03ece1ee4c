// Fighters 701 to 800.
#include "battle/tricks.h"

#include <algorithm>

namespace battle {
// clang-format off

// Rises, hovers a moment, then darts at the foe.
static void dart(Attack& paper) {
  if (paper.age < 10) paper.vspeed *= .85;
  if (paper.age == 14) paper.moveTowards(foe->x, foe->middle(), 11);
}
static void paper(Place where, double up) {
  Attack* sheet = prop("obj_Lasvire_Paper", where, in(4, 6), {.up = up});
  if (sheet) sheet->harms = true, sheet->act = dart;
}

void fighters701to800() {
  // Veatorn, grown wild
  fighter(731.1) = fighter(233.2);
  fighter(731.1).art    = "b731_*";
  fighter(731.1).first  = [] { pace(.4);  go(6, past(2, 5));  hit(in(2, 4));  chain(second, past(6)); };
  fighter(731.1).second = [] { pace(.55);  shot({17, 24}, in(4, 6)); };

  // Lasvire, holy: whoever its light touches is a hatchling for a while
  fighter(764) = Style{
    .far = 90, .near = 50, .temper = {{7, 8, 8, 8, 4, 4}, {8, 8, 7, 4}},
    .jump = 12, .hop = {-4, 2}, .armour = 1,
    .first   = [] { shot({8, 45}, in(4, 6), me->player ? aimed : With{}); },
    .second  = [] {
      go(-2, in(1, 4));
      lift(.2, in(1, 4));
      go(me->frame - 8, in(4, 7));
      hover(in(4, 7));
      cry(1, in(4, 6));
      paper({0, 84}, 4);
      paper({27, 74}, 1);
      paper({42, 54}, -1);
    },
    .special = [] {
      opening(16, 30);
      pace(in(5, 17) ? .5 : in(17, 41) ? .6 : .4);
      sound("snd_Charge02", in(5, 5.5));
      burst({26, 32}, in(17, 19), {.rides = true, .tied = true});
      go(-.6, in(17, 41));
      push(5);
      if (foe->isHurt() && touching(Strike::burst)) foe->become(2, 150);
    },
  };

  // Overlord DIDI
  constexpr State blast = 7.5;
  fighter(777) = Style{
    .armour = 6, .knock = 6,
    .first   = [] { pose("atk03");  go(12, past(2, 5));  hit(in(3, 5));  chain(blast, past(5), 3); },
    .second  = [] {
      bomb({-23, 136}, in(4, 6), {.up = 6, .lob = {30, 2, 12}});
      bomb({21, 142}, in(4, 6), {.up = 6, .lob = {15, 6, 20}});
    },
    .special = [] {
      opening(26, 50);
      pace(past(6, 32) ? .7 : .4);
      cry("snd_ChargeBlast01", in(7, 8));
      burst({47, 66}, in(27, 29), {.beam = true});
    },
    .own     = {
      {blast, [] {
        pose("atk01");
        go(7, past(1, 4));
        hit(in(2, 4));
        if (once(in(3, 5))) stream({79, 63}, now, {0, 0}, {0, 0});
        sound("snd_exp03", in(3, 5));
        chain(second, past(4));
      }},
      {jump, [] { me->vspeed -= 4;  go(-6); }},
      {hurt, [] { cry(2, whole);  me->gauge = std::max(0., me->gauge - .1); }},
    },
  };
}

}
