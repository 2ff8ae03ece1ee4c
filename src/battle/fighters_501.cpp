// Fighters 501 to 600.
#include "battle/tricks.h"

namespace battle {
// clang-format off

constexpr State rising = 7.7;

static void rushBelow() {                   // underground, towards the foe
  opening(12, 25);
  pace(.4);
  cry(1, below(2));
  low(below(21));
  rush(in(13, 21));
  turn(past(13, 20));
  burst({0, 0}, in(21, 23));
}

void fighters501to600() {
  // Gernova: its ability takes it underground
  fighter(579) = Style{
    .first   = [] { go(7, past(3, 7));  hit(in(3, 5)); },
    .second  = [] {
      sound("snd_swing", in(5, 7));
      bomb({15, 10}, in(5, 7), {.up = 8, .lob = {30, 2, 12}, .midAir = true});
      bomb({15, 10}, in(5, 7), {.up = 6, .lob = {25, 4, 15}, .midAir = true});
    },
    .special = [] { rushBelow();  loop(3, past(24, 26), 7); },
    .own     = {
      {burrow, [] { dig(); }},
      {tunnel, [] { tunnelOn(); }},
    },
  };

  // Gernova, grown wild: burrows by itself and comes up striking
  fighter(579.1) = Style{
    .art = "b579_*", .far = 80, .near = 30,
    .temper = {{7, 7, 8, 8, 8, 8, burrow, 4, 4}, balanced.close},
    .armour = 4,
    .first   = [] { go(8, past(3, 5));  hit(in(3, 5));  if (past(5) && oneIn(6)) turn(), next(oneIn(3) ? burrow : second); },
    .second  = [] {
      hit(in(4, 6));
      shot({33, 11}, in(4, 6), {.up = 1});
      shot({14, 15}, in(4, 6), {.up = 5});
      chain(burrow, past(6));
    },
    .special = [] {
      rushBelow();
      if (past(22, 24) && me->pass < 6) me->y = floorLine;
      loop(6, past(22, 24), 9);
      go(6, in(22, 25));
      up(12, in(22, 23));
      land(past(25, 30));
    },
    .own     = {
      {burrow, [] { pose("atk03_01");  hover();  if (over()) next(tunnel); }},
      {tunnel, [] { pose("walk02");  go(6);  hover();  turn();  if (gap() <= 91 && past(1)) next(rising); }},
      {rising, [] { pose("atk03_02");  go(6, in(1, 4));  up(12, in(1, 2));  hit(in(1, 3));  land(past(4, 8)); }},
    },
    .always  = [] {
      if (me->state < guard && !me->waiting && me->onFloor() && gap() >= 50 && oneIn(20)) {
        cry(2, now);
        next(burrow);
      }
    },
  };

  // Forwop: seizes the foe, shakes it and throws it over its shoulder
  fighter(597) = Style{
    .temper = brawler, .walk = 4.5, .walkShot = false, .hop = {-4, 4},
    .first   = [] { pace(.55);  if (gap() > 40) go(15, past(3, 6));  hit(in(4, 6));  chain(second, past(6)); },
    .second  = [] { pace(.5);  if (gap() > 20) go(8, past(3, 6));  hit(in(4, 6)); },
    .special = [] {
      opening(12, 30);
      pace(in(20, 63) ? .6 : .4);
      cry(1, in(4, 6));
      if (in(18, 19) && !foe->isHurt()) skip(71);
      go(7, in(14, 18));
      hit(in(14, 16));
      hit(in(21, 23));
      turn(in(21, 23));
      hold(70, 0, below(67));
      if (foe->isHurt()) {
        cry(2, in(68, 69));
        if (in(68, 69)) foe->vspeed = -8;
        push(5, from(68));
      }
      lasts(73);
    },
  };
}

}
