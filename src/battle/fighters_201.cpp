// Fighters 201 to 300.
#include "battle/tricks.h"

namespace battle {
// clang-format off

void fighters201to300() {
  // Biolfop, grown wild: six dashes in a row
  fighter(218.1) = Style{
    .art = "b218_*",
    .first   = [] { pace(.6);  go(9, past(3, 6));  hit(in(2, 4));  chain(second, past(8)); },
    .second  = [] { pace(.4);  shot({24, 20}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(in(11, 16.01) ? .6 : .4);
      go(8, in(11, 17));
      hit(in(11, 13));
      carry();
      loop(6, in(17, 18), 11);
    },
  };

  // Pensyxtop, grown wild
  fighter(219.1) = fighter(218.1);
  fighter(219.1).art    = "b219_*";
  fighter(219.1).second = [] {
    pace(.4);
    go(-1, in(4, 11));
    stream({24, 20}, in(4, 11), {4, 8}, {1, -3});
    cry("snd_fire_M", in(4, 11));
  };

  // Bruthok, grown wild: rises and fires volleys of three
  fighter(224.1) = Style{
    .art = "b224_*", .walk = 4,
    .first   = [] {
      go(7, past(2, 5.01));
      hit(in(3, 5));
      go(7, past(6, 8.01));
      hit(in(7, 9));
      chain(second, past(10));
    },
    .second  = [] { shot({35, 35}, in(4, 6), aimed); },
    .special = [] {
      opening(10);
      pace(.4);
      lift(1, in(2, 24));
      go(-2, in(12, 24));
      for (double above : {50, 0, -50}) shot({30, 38}, every(4, in(12, 22)), {.aimed = true, .above = above});
      land(past(27, 33));
    },
  };

  // Mougrul, grown wild
  fighter(233.2) = Style{
    .art = "b233_*", .walk = 3.3, .armour = 3,
    .first   = [] { pace(.4);  go(7, past(2, 6));  hit(in(3, 5));  chain(second, past(6)); },
    .second  = [] { pose("atk04");  pace(.55);  bomb({14, 35}, in(4, 6), {.up = 6, .lob = {25, 4, 15}}); },
    .special = [] {
      opening(11, 25);
      pace(.3);
      go(-2, in(12, 24));
      stream({17, 24}, in(12, 24));
      hit(in(12, 14));
    },
  };
}

}
