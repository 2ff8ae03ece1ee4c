// Fighters 401 to 500.
#include "battle/tricks.h"

namespace battle {
// clang-format off

void fighters401to500() {
  // Stavgorn: hurls the foe away and shoots after it
  fighter(467) = Style{
    .far = 80, .near = 40, .hop = {-4, 2},
    .first   = [] { go(3, past(2, 5));  hit(in(3, 5)); },
    .second  = [] {
      shot({67, 43}, in(5, 7), aimed);
      if (in(7, 9) && oneIn(6)) next(second);
    },
    .special = [] {
      opening(8, 25);
      pace(below(9) ? .3 : .5);
      go(-12, in(2, 6));
      up(7, in(2, 2.8));
      hit(in(9, 11));
      hold(243, 0, in(9, 10));
      hold(262, 0, in(10, 11));
      hold(155, 0, in(11, 12));
      hold(66, 0, in(12, 13));
      if (past(14, 15) && !foe->isHurt()) skip(50);
      for (double f : {16., 21., 26., 31., 36., 37.5, 41., 46.}) shot({67, 43}, in(f, f + 1), aimed);
      lasts(52);
    },
  };
}

}
