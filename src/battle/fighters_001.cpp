// Fighters 1 to 100.
#include "battle/tricks.h"

#include <algorithm>

namespace battle {
// clang-format off

static void cryOther(const char* sound, Frames f) { if (otherVoices()) cry(sound, f); }
static void pain(const char* other) { otherVoices() ? cry(other, whole) : cry(2, whole); }

static void breathAndLeapBack(Place mouth) {
  breathe(7, in(8, 16), in(8, 9), mouth);
  kick(8, in(16, 16.3));
  go(-6, past(16, 21));
}

void fighters1to100() {
  // Hatchlings share this one; so does whoever has no entry of its own.
  fighter(1) = Style{
    .far = 30, .near = 10, .temper = baby, .jump = 7,
    .first   = [] { go(5, past(2, 6));  hit(in(4, 4.5)); },
    .special = [] { opening(4);  pace(.3);  burst({25, 0}, in(5, 6)); },
  };

  // Poulnev
  fighter(2) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({5, 9}, in(5, 7), {3, 5}, {1, -3}); },
    .special = [] { breathe(7, in(8, 16), in(8, 9), {5, 9}); },
  };

  // Puljell
  fighter(3) = Style{
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { cryOther("snd_SP_Cry02_04", in(1, 3));  shot({9, 15}, in(5, 7)); },
    .special = [] { cryOther("snd_SP_Cry02_06", in(1, 3));  breathAndLeapBack({10, 15}); },
    .own     = {{hurt, [] { pain("snd_SP_Cry02_05"); }}},
  };
  fighter(3, 2) = fighter(3);
  fighter(3, 2).art = "d3_*_B";
  fighter(3, 2).first  = [] { go(6, past(1, 7));  hit(in(3, 3.5));  hit(in(6, 6.5)); };
  fighter(3, 2).second = [] { cryOther("snd_SP_Cry02_04", in(1, 3));  shot({14, 12}, in(5, 7)); };

  // Puljell (Black)
  fighter(4) = Style{
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { cryOther("snd_SP_Cry03_04", in(1, 3));  shot({9, 15}, in(5, 7)); },
    .special = [] { breathAndLeapBack({10, 15}); },
    .own     = {{hurt, [] { pain("snd_SP_Cry03_05"); }}},
  };
  fighter(4, 2) = fighter(4);
  fighter(4, 2).art = "d4_*_B";
  fighter(4, 2).first  = [] { go(6, past(4, 7));  hit(in(5, 5.5)); };
  fighter(4, 2).second = [] { cryOther("snd_SP_Cry03_04", in(1, 3));  shot({14, 12}, in(5, 7)); };

  fighter(4.1) = Style{
    .art = "b4_*",
    .first   = [] { go(7, past(1, 4));  hit(in(2, 4)); },
    .second  = [] { shot({21, 22}, in(4, 6)); },
    .special = [] { opening(7);  pace(.3);  go(-2, in(9, 22));  stream({12, 25}, in(9, 22));  hit(in(9, 11)); },
  };
  fighter(4, 3) = fighter(4.1);

  // Wikpux
  fighter(5) = Style{
    .first   = [] { cryOther("snd_SP_Cry04_04", in(1, 3));  go(10, past(2, 4));  hit(in(3, 3.5)); },
    .second  = [] { shot({29, 25}, in(5, 7)); },
    .special = [] {
      opening(10);
      pace(.3);
      cryOther("snd_SP_Cry04_06", in(10, 12));
      go(-.2, in(11, 24));
      stream({25, 27}, in(11, 24));
      hit(in(11, 12));
    },
    .own     = {{hurt, [] { pain("snd_SP_Cry04_05"); }}},
  };

  // Vavun: its special rains from above
  fighter(6) = Style{
    .first   = [] { go(6, past(4, 7));  hit(in(5, 5.5)); },
    .second  = [] { shot({17, 15}, in(4, 6)); },
    .special = [] {
      opening(15);
      pace(.6);
      cry(2, in(1, 3));
      cry(2, in(9, 11));
      if (once(every(3, in(16, 24)))) {
        up(4);
        go(-1);
        shot({between(-10, 15), 80}, now, {.up = -between(8, 20)});
      }
    },
  };

  // Shaebek: strikes twice, then leaps
  fighter(7) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { go(6, past(1, 7));  hit(in(1, 2));  hit(in(5, 6)); },
    .second  = [] { go(8, past(4, 10));  up(6.5, past(4, 5));  hit(me->player ? in(4, 5) : in(3, 3.5)); },
    .special = [] {
      opening(8);
      pace(.3);
      pace(.4, in(10, 16));  go(4, in(10, 16));
      pace(.5, in(16, 26));  go(7, in(16, 26));
      hit(in(10, 11));
      carry();
    },
  };

  // Bogrix
  fighter(8) = Style{
    .first   = fighter(3).first,
    .second  = [] { shot({9, 15}, in(5, 7)); },
    .special = [] { breathAndLeapBack({10, 15}); },
  };
  fighter(8, 2) = fighter(8);
  fighter(8, 2).art = "d8_*_B";
  fighter(8, 2).first  = fighter(3, 2).first;
  fighter(8, 2).second = [] { shot({14, 12}, in(5, 7)); };

  // Quithun
  fighter(20) = Style{
    .temper = wary, .hop = {-4, 2},
    .first   = [] { shot({28, 16}, in(6, 8)); },
    .second  = [] { shot({29, 15}, in(7, 9)); },
    .special = [] {
      opening(11);
      pose("atkSP_start", below(12));
      pace(past(27) ? .5 : .3);
      hit(in(13, 14));
      cry(1, in(27, 29));
      lasts(48);
    },
  };

  // Wainful: blasts that march towards the foe
  fighter(28) = Style{
    .first   = [] { go(7, past(3, 9));  hit(in(4, 4.5)); },
    .second  = [] { shot({6, 27}, in(4, 6)); },
    .special = [] {
      opening(6);
      pace(.3);
      for (int i = 0; i < 4; ++i) burst({40 + 35 * i, 0}, in(8 + 2 * i, 9 + 2 * i));
      push(5);
    },
  };

  // Staesheth
  fighter(31) = fighter(28);
  fighter(31).jump   = 9;
  fighter(31).first  = [] { go(6, past(3, 5));  hit(in(4, 4.5)); };
  fighter(31).second = [] { shot({16, 22}, in(4, 6)); };

  // Turthek: drinks from the foe that its special staggers
  fighter(47) = Style{
    .jump = 11, .hop = {-4, 2},
    .first   = [] { go(7, past(3, 7));  hit(in(4, 4.5)); },
    .second  = [] { shot({15, 27}, in(4, 6)); },
    .ability = [] { pose("fade");  lift(.2); },
    .special = [] {
      opening(6);
      pace(below(7) ? .4 : .8);
      if (once(in(1, 2))) stream({0, 0}, now, {0, 0}, {0, 0});
      burst({0, 0}, in(7, 8));
      if (foe->isHurt() && once(in(7, 20))) {
        me->hp += std::clamp(foe->maxHp * .05, 5., 500.);
        prop("obj_sparks1", {0, 0}, now);
        cry(1, now);
      }
    },
  };

  // Krealjev: dashes from wall to wall, faster among trees
  fighter(54) = Style{
    .first   = [] { go(on(natural) ? 10 : 8, in(1, 8));  up(6.5, in(1, 2));  hit(in(3, 3.5)); },
    .second  = [] { shot({40, 34}, in(4, 6)); },
    .special = [] {
      opening(8);
      pace(in(10, 34) ? .8 : .3);
      go(on(natural) ? 30 : 20, in(9, 40));
      if (me->x > 458) me->facing = -1;
      if (me->x < 80) me->facing = 1;
      hit(in(11, 13));
    },
    .own     = {{walk, [] { go(on(natural) ? 6 : 4); }},
          {jump, [] { leap(on(natural) ? 12 : 10); }}},
  };
}

}
