// Fighters 1 to 100.
#include "battle/behaviours/defiance.h"
#include "battle/behaviours/tricks.h"

#include <algorithm>
#include <cmath>

namespace battle {
// clang-format off

static void cryOther(const char* sound, Frames f) { if (otherVoices()) cry(sound, f); }
static void pain(const char* other) { otherVoices() ? cry(other, whole) : cry(2, whole); }

static void driftingBreath(Place mouth, Frames f) {
  go(-.2, f);
  stream(mouth, f);
}

// The weaker it gets, the more bombs it throws.
static void throwVolley() {
  pose("atk03");
  go(-2, in(2, 10));
  go(-4, in(6, 8));
  int bombs = 5 - int(std::ceil(me->health() * 4));
  if (once(in(6, 8)))
    for (int i = 0; i < bombs; ++i) bomb({19, 31}, now, {.forward = between(1, 9), .up = between(3, 6)});
}

static void threeShots() {
  for (Place muzzle : {Place{11, 9}, Place{26, 20}, Place{11, 32}}) shot(muzzle, in(5, 7));
  cry("snd_swing", in(4, 5));
}

static void twoPartOpening() {
  opening(16);
  pose("atkSP_start", below(16));
  pace(.6);
  cry("snd_fire_S", in(1, 3));
  cry(1, in(18, 20));
}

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
    .second  = [] { cryOther("snd_SP_Cry02_04", in(1, 3));  shot({9, 15}, in(5, 7), {.look = "spr_fire01"}); },
    .special = [] { cryOther("snd_SP_Cry02_06", in(1, 3));  breathAndLeapBack({10, 15}); },
    .own     = {{hurt, [] { pain("snd_SP_Cry02_05"); }}},
  };
  fighter(3, 2) = fighter(3);
  fighter(3, 2).art = "d3_*_B";
  fighter(3, 2).first  = [] { go(6, past(1, 7));  hit(in(3, 3.5));  hit(in(6, 6.5)); };
  fighter(3, 2).second = [] {
    cryOther("snd_SP_Cry02_04", in(1, 3));
    shot({14, 12}, in(5, 7), {.look = "spr_fire01"});
  };

  // Puljell (Black)
  fighter(4) = Style{
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { cryOther("snd_SP_Cry03_04", in(1, 3));  shot({9, 15}, in(5, 7), {.look = "spr_fire02"}); },
    .special = [] { breathAndLeapBack({10, 15}); },
    .own     = {{hurt, [] { pain("snd_SP_Cry03_05"); }}},
  };
  fighter(4, 2) = fighter(4);
  fighter(4, 2).art = "d4_*_B";
  fighter(4, 2).first  = [] { go(6, past(4, 7));  hit(in(5, 5.5)); };
  fighter(4, 2).second = [] {
    cryOther("snd_SP_Cry03_04", in(1, 3));
    shot({14, 12}, in(5, 7), {.look = "spr_fire02"});
  };

  fighter(4.1) = Style{
    .art = "b4_*",
    .first   = [] { go(7, past(1, 4));  hit(in(2, 4)); },
    .second  = [] { shot({21, 22}, in(4, 6), {.look = "spr_fire18"}); },
    .special = [] { opening(7);  pace(.3);  go(-2, in(9, 22));  stream({12, 25}, in(9, 22));  hit(in(9, 11)); },
  };
  fighter(4, 3) = fighter(4.1);

  // Puljell, grown wild
  fighter(3.1) = fighter(4.1);
  fighter(3.1).art    = "b3_*";
  fighter(3.1).first  = [] { go(7, past(1, 4));  hit(in(2, 4));  chain(second, past(5)); };
  fighter(3.1).second = [] { shot({21, 22}, in(4, 6)); };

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
        shot(air(between(-10, 15), 80), now, {.up = -between(8, 20)});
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
      kick(8, in(16, 16.4));
    },
  };

  // Shaebek, grown wild: three dashes in a row
  fighter(7.1) = Style{
    .art = "b7_*", .temper = brawler,
    .first   = [] { go(12, past(2, 6));  hit(in(3, 5));  chain(second, past(5)); },
    .second  = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .special = [] {
      opening(7);
      pace(below(8) ? .3 : past(18) ? .4 : .6);
      go(8, in(9, 20));
      hit(in(9, 11));
      carry();
      loop(3, in(17, 18), 9);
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

  // Bogrix, grown wild
  fighter(8.1) = fighter(3.1);
  fighter(8.1).art = "b8_*";

  // Baikjeth
  fighter(9) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({8, 7}, in(4, 6), {3, 5}, {1, -3}); },
    .special = [] { opening(6);  pace(.3);  stream({9, 7}, in(7, 15));  hit(in(8, 8.5)); },
  };

  // Louxkek
  fighter(10) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { stream({5, 7}, in(5, 7), {3, 5}, {1, -3}); },
    .special = [] {
      cry(1, in(1, 3));
      breathe(10, in(12, 20), in(12, 13), {13, 7});
      cry(1, in(22, 24));
    },
  };

  // Razshish
  fighter(11) = Style{
    .far = 30, .near = 10, .temper = baby, .walkShot = false,
    .first   = [] { go(6, past(3, 7));  hit(in(5, 5.5)); },
    .special = [] { breathe(9, in(12, 20), in(12, 13), {5, 6}); },
  };

  // Zislobb
  fighter(12) = Style{
    .far = 30, .near = 10, .temper = baby, .walk = 4.5, .walkShot = false,
    .first   = [] { go(7, past(2, 4));  hit(in(4, 4.5)); },
    .special = [] {
      opening(7);
      pose("atkSP_start", below(7));
      pace(.3);
      cry(3, in(1, 3));
      rage(in(8, 9), in(8, 20));
      sound("snd_shock", in(8, 9));
      cry(1, in(18, 20));
    },
  };

  // Dryrnek
  fighter(13) = Style{
    .jump = 12,
    .first   = [] { go(6, past(1, 7));  hit(in(1, 2.5));  hit(in(5, 6.5)); },
    .second  = [] { shot({18, 7}, in(6, 8)); },
    .special = [] {
      opening(14);
      pace(.45);
      go(-1, in(16, 25));
      stream({20, 9}, in(16, 25));
      hit(in(17, 18));
    },
  };

  // Dryrnek, grown wild: up to nine blows, as long as it keeps close
  fighter(13.1) = Style{
    .art = "b13_*",
    .first   = [] { pace(.6);  go(12, past(4, 8));  hit(in(4, 6));  chain(second, past(10)); },
    .second  = [] { pace(.4);  shot({5, 21}, in(5, 7)); },
    .special = [] {
      opening(12);
      pace(below(12) ? .3 : .5);
      if (gap() > 10) go(7, in(12, 26));
      for (int f : {14, 17, 20}) hit(in(f, f + 2));
      loop(3, in(24, 25), 13);
    },
  };

  // Sheandell: rises as it strikes, and flies through the foe
  fighter(14) = Style{
    .jump = 11,
    .first   = [] { go(6, past(2, 8));  up(1.3, past(2, 8));  hit(in(3, 3.5)); },
    .second  = [] { shot({8, 9}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(below(9) ? .3 : .6);
      kick(8, in(2, 2.5));
      go(3, in(11, 36));
      hit(in(11, 12));
      carry();
    },
  };

  // Quathek
  fighter(15) = Style{
    .temper = wary, .hop = {-4, 2},
    .first   = [] { shot({26, 28}, in(4, 6), {.look = "spr_LaserGREEN"}); },
    .second  = [] { shot({25, 30}, in(5, 7), {.look = "spr_magic02"}); },
    .special = [] { opening(7);  pace(.4);  burst({30, 0}, in(9, 10)); },
  };

  // Daiksez: its special goes below ground and bursts out at the foe
  fighter(16) = Style{
    .first   = [] { go(6, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({12, 14}, in(5, 7)); },
    .special = [] {
      opening(6);
      low(in(9, 17));
      pace(.4);
      rush(in(9, 17));
      burst({0, 0}, in(17, 19));
      kick(12, in(17, 17.5));
    },
  };

  // Jaekwiokyx
  fighter(17) = fighter(13);
  fighter(17.1) = fighter(13.1);
  fighter(17.1).art = "b17_*";

  // Wairzeth
  fighter(18) = Style{
    .jump = 11,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({26, 12}, in(5, 7), {.look = "spr_fire01"}); },
    .special = [] {
      opening(9);
      pace(in(9, 30) ? .6 : .3);
      cry(1, in(4, 6));
      go(4, in(11, 33));
      hit(in(11, 12));
      carry();
      cry(1, in(37, 39));
    },
  };

  // Keakrop: its special rains from above, drop by drop
  fighter(19) = Style{
    .jump = 12,
    .first   = [] { go(7, past(2, 8));  hit(in(3, 3.5)); },
    .second  = [] { shot({10, 14}, in(4, 6)); },
    .special = [] {
      opening(7);
      pace(.6);
      cry(1, in(1, 3));
      if (once(every(8, in(10.5, 22)))) {
        up(4);
        go(-1);
        shot(air(between(-10, 15), 80), now, {.up = -10});
      }
    },
  };

  // Quithun
  fighter(20) = Style{
    .temper = wary, .hop = {-4, 2},
    .first   = [] { shot({28, 16}, in(6, 8), {.look = "spr_fire07"}); },
    .second  = [] { shot({29, 15}, in(7, 9), {.look = "spr_ball01"}); },
    .special = [] {
      opening(11);
      pose("atkSP_start", below(12));
      pace(past(27) ? .5 : .3);
      rage(in(13, 14), in(13, 40));
      cry(1, in(27, 29));
      lasts(48);
    },
  };

  constexpr State flames = 7.5, volley = 8.5;
  // Quithun, crowned: its special flies, and the ground bursts open under the foe
  fighter(20.1) = Style{
    .art = "b20_*", .far = 90,
    .temper = {{7, flames, 8, 8, volley, 4, 4}, {7, flames, flames, 4, 4, 4}, {volley, volley, 8, 4, 4}, 50},
    .hop = {-4, 2}, .armour = 3,
    .first   = [] {
      go(6, past(6, 9));
      hit(in(3, 3.5));
      hit(in(7, 7.5));
      chain(oneIn(2) ? flames : volley, past(10));
    },
    .second  = [] { shot({42, 15}, in(5, 7));  chain(volley, past(6)); },
    .special = [] {
      opening(10, 25);
      pace(.4);
      cry(3, in(2, 2.5));
      lift(1.5, past(11, 25));
      burst(room(foe->x, 0), in(12, 14));
      land(past(25, 31));
    },
    .own     = {
      {flames, [] {
        pose("atk04");
        go(-1, in(5, 11));
        stream({2, 14}, in(5, 11), {3, 6}, {-2, 2});
        stream({19, 15}, in(5, 11), {3, 6}, {-2, 2});
        cry("snd_fire_M", in(5, 11));
      }},
      {volley, [] { throwVolley(); }},
    },
  };

  // Quithun, grown wild
  fighter(20.2) = fighter(20.1);
  fighter(20.2).temper = {{7, 7, 8, 8, 8, 4, 4}, {7, 7, 7, 4, 4, 4}, {8, 8, 8, 4, 4}, 50};
  fighter(20.2).first  = [] { go(6, past(6, 9));  hit(in(3, 3.5));  hit(in(7, 7.5));  chain(second, past(10)); };
  fighter(20.2).second = [] { throwVolley(); };

  // Gixthar
  fighter(21) = Style{
    .first   = [] { go(6, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({16, 17}, in(5, 7)); },
    .special = [] {
      breathe(7, in(8, 18), in(8, 9), {10, 15});
      kick(6, in(18, 18.2));
      go(-6, past(18, 21));
    },
  };

  // Thikjek
  fighter(22) = Style{
    .first   = [] { go(6, past(3, 9));  hit(in(4, 5));  hit(in(8, 9)); },
    .second  = [] { shot({15, 8}, in(5, 7)); },
    .special = [] {
      opening(7);
      pace(.3);
      go(-2, in(8, 16));
      stream({10, 15}, in(8, 16));
      hit(in(8, 10));
      kick(11, in(19, 19.3));
    },
  };

  // Posfek
  fighter(23) = Style{
    .first   = [] { go(7.5, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({14, 15}, in(4, 6)); },
    .special = [] {
      opening(5);
      pace(below(5) ? .3 : .6);
      hit(in(7, 8));
      go(3, in(8, 32));
      carry(below(32));
    },
  };

  // Vaixfira: leaps at the foe, and away from its own blast
  fighter(24) = Style{
    .first   = [] { go(8, past(2, 8));  hit(in(3, 3.5)); },
    .second  = [] { shot({18, 13}, in(5, 7)); },
    .special = [] {
      opening(8);
      pace(.3);
      kick(8, in(1, 1.3));
      go(3, in(1, 8));
      kick(.4, in(1, 10));
      turn(in(8, 11));                                      // it may have leapt over the foe
      burst({30, 0}, in(10, 11));
      kick(12, in(10, 10.3));
      go(-8, in(11, 18));
    },
  };

  // Muvgel
  fighter(25) = Style{
    .first   = [] { go(4, past(1, 4));  hit(in(3, 3.5));  go(-7, past(7, 12)); },
    .second  = [] { shot({13, 23}, in(4, 6)); },
    .special = [] { opening(6);  pace(.3);  march(4, 8);  go(-7, past(16, 21)); },
  };

  // Zefar
  fighter(26) = Style{
    .temper = brawler, .walk = 4, .walkShot = false,
    .first   = [] { go(8, past(3, 9));  up(6.5, past(3, 4));  hit(in(4, 5)); },
    .second  = [] { go(8, past(3, 6));  hit(in(4, 5)); },
    .special = [] {
      opening(7);
      pose("atkSP_start", below(8));
      pace(below(8) ? .3 : .6);
      go(8, in(7, 33));
      hit(in(8, 9));
      carry();
    },
  };

  // Ruvwax: a fountain of bombs, two to each side
  fighter(27) = Style{
    .jump = 12,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({17, 14}, in(5, 7)); },
    .special = [] {
      opening(8);
      pace(.3);
      kick(10, in(9, 9.2));
      for (int way : {1, -1}) {
        bomb({7, 20}, in(10, 11), {.forward = 2. * way, .up = 5, .midAir = true});
        bomb({7, 20}, in(10, 11), {.forward = 4. * way, .up = 4, .midAir = true});
      }
    },
  };

  // Wainful: blasts that march towards the foe
  fighter(28) = Style{
    .first   = [] { go(7, past(3, 9));  hit(in(4, 4.5)); },
    .second  = [] { shot({6, 27}, in(4, 6)); },
    .special = [] { opening(6);  pace(.3);  march(4, 8); },
  };

  // Brarfova: flies far while it is well; its blast creeps after the foe
  fighter(29) = Style{
    .first   = [] { go(7, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({13, 17}, in(4, 6)); },
    .special = [] { creepingBlast(30); },
    .own     = {{jump, [] { flyWhileWell(); }}},
  };

  // Nypux: at home in the water
  fighter(30) = Style{
    .first   = [] { go(on(aquatic) ? 8 : 6, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({21, 19}, in(4, 6)); },
    .special = [] { opening(10);  pace(.4);  burst({14, 25}, in(12, 13), beam); },
    .own     = {{walk, [] { pose("idle");  go(on(aquatic) ? 5 : 3); }},
          {jump, [] { leap(on(aquatic) ? 12 : 10); }}},
  };

  // Staesheth
  fighter(31) = fighter(28);
  fighter(31).jump   = 9;
  fighter(31).first  = [] { go(6, past(3, 5));  hit(in(4, 4.5)); };
  fighter(31).second = [] { shot({16, 22}, in(4, 6)); };

  // Gonbix: stamps twice, then breathes
  fighter(32) = Style{
    .first   = [] { go(8, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({21, 20}, in(4, 6)); },
    .special = [] {
      opening(13);
      pace(.5);
      shake(10, 6, "snd_stomp", in(5, 6));
      shake(10, 6, "snd_stomp", in(11, 12));
      stream({26, 21}, in(15, 28), {8, 12});
      hit(in(15, 16));
      cry(1, in(28, 29));
    },
  };

  // Jybun: hops back, leaps, and throws from above
  fighter(33) = Style{
    .first   = [] { go(6, past(3, 8));  hit(in(4, 4.5)); },
    .second  = [] { shot({26, 9}, in(5, 7)); },
    .special = [] {
      opening(12);
      pace(.3);
      kick(5, in(1, 1.2));
      go(-6, past(1, 4));
      kick(10, in(14, 14.4));
      bomb({25, 36}, in(15, 16), {.up = 5, .lob = {25, 4, 15}, .midAir = true});
    },
  };

  // Wikpux (Blue)
  fighter(34) = Style{
    .first   = [] { go(10, past(2, 4));  hit(in(3, 3.5)); },
    .second  = [] { shot({29, 25}, in(5, 7), {.look = "spr_fire18"}); },
    .special = [] { opening(10);  pace(.3);  driftingBreath({25, 27}, in(11, 24));  hit(in(11, 12)); },
  };

  // Wikpux (Blue), grown up: flames at close quarters
  fighter(34.1) = Style{
    .art = "b34_*", .far = 70, .near = 35, .temper = {balanced.mid, {7, 7, 9, 9, 4}},
    .first   = [] { go(12, past(2, 4));  hit(in(3, 5)); },
    .second  = [] { shot({25, 49}, in(4, 6), {.aimed = true, .look = "spr_fire23"}); },
    .ability = [] {
      pose("atk03");
      go(-1, in(4, 10));
      stream({45, 38}, in(4, 10), {4, 8});
      cry("snd_fire_M", in(4, 10));
    },
    .special = [] {
      opening(10);
      pace(below(12) ? .3 : .5);
      go(-.2, in(12, 29));
      stream({45, 38}, in(12, 29), {8, 12}, {-2, 2});
      stream({47, 38}, in(12, 29), {10, 14}, {-4, 4});
      hit(in(12, 14));
    },
  };
  fighter(34, 2) = fighter(34.1);

  // Nysrynjina: four stamps, then a breath
  fighter(35) = Style{
    .first   = [] { go(8, past(3, 9));  hit(in(3, 3.5)); },
    .second  = [] { shot({33, 25}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(.3);
      cry(1, in(1, 2));
      for (int f : {2, 4, 6, 8}) shake(8, 4, "snd_stomp", in(f, f + 1));
      driftingBreath({25, 27}, in(11, 24));
      hit(in(11, 12));
    },
  };

  // Paizeth: faster on stone
  fighter(36) = Style{
    .first   = [] {
      pace(past(1, 12) ? .6 : .4);
      go(on(stony) ? 8 : 6, past(1, 12));
      hit(in(2, 2.5));
    },
    .second  = [] { shot({33, 17}, in(4, 6)); },
    .special = [] {
      opening(7);
      pace(in(9, 30) ? .8 : .3);
      cry(1, in(1, 3));
      go(7, in(9, 33));
      hit(in(9, 10));
      carry();
    },
    .own     = {{walk, [] { go(on(stony) ? 4 : 3); }}},
  };

  // Shuzrant
  fighter(37) = Style{
    .first   = [] { go(7, past(3, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({32, 21}, in(4, 6)); },
    .special = [] { opening(7);  pace(.4);  burst({2, 0}, in(9, 10), {.size = 2.4});  cry(1, in(8, 10)); },
  };

  // Thioplire: can stun the foe
  fighter(38) = Style{
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({29, 19}, in(4, 6)); },
    .ability = [] { pose("stun");  stun(80, in(1, 3)); },
    .special = [] {
      opening(6);
      pace(below(8) ? .3 : .6);
      go(3, in(8, 31));
      hit(in(8, 9));
      carry();
    },
  };

  // Boukpop: marching blasts, then it lets off steam
  fighter(39) = Style{
    .temper = wary, .walk = 2.8, .jump = 8.5, .hop = {-4, 2},
    .first   = [] { shot({9, 21}, in(4, 6), {.look = "spr_LaserRED"}); },
    .second  = [] { shot({35, 35}, in(5, 7), {.look = "spr_bullet03"}); },
    .special = [] {
      opening(7);
      pace(below(17) ? .3 : .6);
      march(4, 9);
      cry("snd_Steam", in(17, 18));
    },
  };

  // Rixrova: hangs in the air behind its own beam
  fighter(41) = Style{
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({26, 23}, in(4, 6)); },
    .special = [] {
      opening(8);
      pace(.4);
      cry(1, in(9, 11));
      go(-.4, in(10, 23));
      hover(in(10, 23));
      burst({2, 29}, in(10, 11), {.rides = true, .beam = true});
    },
  };

  // Souzful
  fighter(42) = Style{
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5));  cryOther("snd_SP_Cry01_04", in(3, 3.5)); },
    .second  = [] { shot({12, 20}, in(5, 7)); },
    .special = [] {
      opening(6);
      pace(.4);
      burst({10, 20}, in(8, 9), {.size = 2.4});
      if (otherVoices()) cry("snd_SP_Cry01_06", in(1, 3));
      else cry(1, in(8, 10));
    },
    .own     = {{hurt, [] { pain("snd_SP_Cry01_05"); }}},
  };

  // Thounev: three shots at once
  fighter(44) = Style{
    .jump = 12,
    .first   = [] { go(8, past(2, 7));  hit(in(3, 3.5)); },
    .second  = [] { threeShots(); },
    .special = [] { creepingBlast(40, 25); },
  };
  fighter(44, 2) = fighter(44);
  fighter(44, 2).art   = "d413_*";
  fighter(44, 2).first = [] { pose("play");  go(8, past(2, 7));  hit(in(3, 3.5)); };

  // Lourkith: at home in the water
  fighter(45) = Style{
    .first   = [] { go(on(aquatic) && me->player ? 8 : 7, past(1, 4));  hit(in(2, 2.5)); },
    .second  = [] { shot({38, 19}, in(5, 7)); },
    .special = [] { opening(11);  pace(.3);  march(5, 13); },
    .own     = {{walk, [] { go(on(aquatic) ? 6 : 4); }},
          {jump, [] { leap(on(aquatic) ? 12 : 10); }}},
  };

  // Shylpun
  fighter(46) = Style{
    .jump = 9,
    .first   = [] { go(8, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({38, 18}, in(5, 7)); },
    .special = [] { opening(10);  pace(.3);  driftingBreath({18, 21}, in(12, 25));  hit(in(12, 13)); },
  };

  // Turthek: drinks from the foe that its special staggers
  fighter(47) = Style{
    .jump = 11, .hop = {-4, 2},
    .first   = [] { go(7, past(3, 7));  hit(in(4, 4.5)); },
    .second  = [] { shot({15, 27}, in(4, 6)); },
    .ability = [] { pose("fade");  ghost();  lift(.2);  lasts(5); }, // short: it has to strike back
    .special = [] {
      opening(6);
      pace(below(7) ? .4 : .8);
      if (once(in(1, 2))) stream({0, 0}, now, {0, 0}, {0, 0});
      burst({0, 0}, in(7, 8), {.size = 2.4});
      if (foe->isHurt() && once(in(7, 20))) {
        me->heal(std::clamp(foe->maxHp * .05, 5., 500.));
        prop("obj_sparks1", {0, 0}, now);
        cry(1, now);
      }
    },
  };

  // Dorhish: rises on its own breath
  fighter(48) = Style{
    .jump = 11,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({6, 30}, in(4, 6)); },
    .special = [] {
      opening(6);
      pace(.3);
      lift(.5, in(1, 6));
      lift(.2, in(8, 21));
      driftingBreath({10, 27}, in(8, 21));
      hit(in(8, 9));
    },
  };

  // Saishurk
  fighter(49) = Style{
    .jump = 11,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({6, 30}, in(4, 6)); },
    .special = [] {
      opening(6);
      pace(in(17, 22) ? .3 : .4);
      burst({28, 31}, in(8, 9), {.size = 1.7});
      kick(8, in(17, 17.25));
      go(-6, in(17, 22));
    },
  };

  // Saishurk, which will not lose: each blow leads to the next
  constexpr State claws = 7.5, surge = 8.5, blaze = 8.6;
  fighter(49.1) = Style{
    .art = "b49_*", .jump = 11, .armour = 4,
    .first   = [] {
      go(6, past(2, 5));
      hit(in(3, 5));
      chain(isEnraged() ? claws : oneIn(2) ? second : surge, past(5));
    },
    .second  = [] {
      shot({-35, 51}, in(4, 6), {.aimed = true, .above = -1.5});
      shot({15, 51}, in(4, 6), {.aimed = true, .above = 1.5});
    },
    .special = [] {
      opening(7);
      pace(from(15) ? .35 : .4);
      if (Attack* grip = hit({55, 0}, in(9, 11), {.size = 2})) grip->single = true;    // its arms are long
      hold(113, 0, in(9, 10));
      hold(107, 0, in(10, 11));
      hold(79, 0, in(11, 13));
      if (in(12, 13) && foe->isHurt()) skip(15);
      if (in(14, 15) && !foe->isHurt()) skip(32);
      crush(79, in(15, 31));
    },
    .own     = {
      {claws, [] {
        pose("atk03");
        go(7, past(2, 5));
        hit(in(3, 5));
        chain(oneIn(3) ? first : oneIn(2) ? second : surge, past(4));
      }},
      {surge, [] { pose("atk04");  wave({60, 0}, in(3, 5));  chain(isEnraged() ? blaze : surge, past(7)); }},
      {blaze, [] {
        pose("atk05");
        go(-2, in(4, 13));
        stream({-35, 51 + between(-10, 10)}, in(4, 13), {6, 10}, {-4, 4});
        stream({15, 51 + between(-10, 10)}, in(4, 13), {6, 10}, {-4, 4});
        cry("snd_fire_L", in(4, 13));
      }},
      {beaten, [] { if (isDefiant()) pose("angry"); }},
      {threatening, threaten},
      {bracing, brace},
      {glaring, glare},
    },
    .refuses = defy,
  };

  // Jonire: fires from two muzzles in turn
  fighter(50) = Style{
    .first   = [] { go(5, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] {
      shot({30, 19}, in(4, 5.5));
      shot({28, 27}, in(4, 5.5));
      shot({11, 17}, in(7, 9));
      shot({9, 25}, in(7, 9));
    },
    .special = [] {
      opening(10);
      pace(below(10) ? .25 : .4);
      for (int f : {13, 17, 21}) {
        shot({28, 23}, in(f, f + .5));
        shot({9, 21}, in(f + 2, f + 2.5));
      }
    },
  };

  // Krioxwina: two blows, the second one fast
  fighter(51) = Style{
    .first   = [] {
      go(7, past(2, 5));
      hit(in(3, 3.5));
      go(7, past(6, 9));
      hit(in(7, 7.5));
      pace(.7, from(9));
    },
    .second  = [] { shot({30, 35}, in(5, 7)); },
    .special = [] {
      opening(10);
      pace(in(10, 22) ? .4 : .6);
      burst({38, 35}, in(12, 13), beam);
      cry(1, in(11, 13));
    },
  };

  // Jurquyx: an electric jolt that throws it back
  fighter(52) = Style{
    .first   = [] { go(-3, past(2, 4));  hit(in(4, 4.5), {.size = 2.5});  cry("snd_shock", in(4, 4.5)); },
    .second  = [] { shot({33, 20}, in(4, 6)); },
    .special = [] { opening(11);  pace(past(11) ? .3 : .5);  march(5, 13); },
  };

  // Tykmaisjis: shoots from all around itself
  fighter(53) = Style{
    .walk = 4.5,
    .first   = [] { go(7, in(1, 9));  hit(in(3, 3.5)); },
    .second  = [] {
      for (Place muzzle : {Place{-7, 47}, Place{-22, 22}, Place{10, 37}}) shot(muzzle, in(5, 7));
      cry("snd_genericShot01", in(4, 5));
    },
    .special = [] {
      opening(12);
      pace(below(12) ? .6 : .3);
      cry(1, in(12, 14));
      shot({between(-15, 15), 38}, every(7, in(14, 27)), {.aimed = true, .above = between(-30, 30)});
      push(4);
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
      if (me->x > 468) me->facing = -1;
      if (me->x < 70) me->facing = 1;
      hit(in(11, 13));
    },
    .own     = {{walk, [] { go(on(natural) ? 6 : 4); }},
          {jump, [] { leap(on(natural) ? 12 : 10); }}},
  };

  // Wodop: a flurry of eight double dashes; can stun the foe
  fighter(55) = Style{
    .walk = 3.7,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({19, 17}, in(4, 6), {.look = "spr_power48"}); },
    .ability = [] { pose("atk02");  pace(below(4) ? .5 : .3);  stun(80, in(4, 6)); },
    .special = [] {
      opening(10, 25);
      cry(1, in(3, 3.5));
      hit(in(12, 13));
      bool dashes = past(11, 14) || past(15, 18);
      pace(dashes ? .6 : .4);
      if (dashes && gap() > 5) go(8);
      loop(8, in(19, 20), 11);
    },
  };
  fighter(55, 2) = fighter(55);
  fighter(55, 2).art     = "d55_*_1";
  fighter(55, 2).first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); };
  fighter(55, 2).second  = [] { shot({10, 14}, in(4, 6), {.look = "spr_Air01"}); };
  fighter(55, 2).special = [] {
    opening(9);
    pace(.8);
    cry(1, in(1, 3));
    kick(8, in(10, 10.5));
    go(gap() / 20 + 3, in(10, 36));
    hit(in(12, 13));
    carry();
  };

  // Triquel: comes down on the foe
  fighter(56) = Style{
    .first   = [] {
      go(2.5 + gap() / 20, past(2, 6));
      up(8, past(2, 3));
      up(-20, past(5, 8));
      hit(in(5, 5.5));
    },
    .second  = [] { shot({45, 32}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(.3);
      up(8, past(10, 11));
      up(-20, past(13, 17));
      march(5, 13);
    },
  };

  // Louzkith
  fighter(57) = Style{
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({43, 27}, in(5, 7)); },
    .special = [] {
      opening(11);
      pace(me->player || in(13, 46) ? 1 : .6);
      go(4, in(13, 46));
      hit(in(13, 15));
    },
  };

  // Jofane (Black)
  fighter(58) = Style{
    .walk = 3.6,
    .first   = [] { go(8, in(1, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({22, 19}, in(4, 6)); },
    .special = [] { opening(5);  pace(.3);  driftingBreath({22, 19}, in(7, 20));  hit(in(7, 8)); },
  };

  // Jofane (Black), grown wild
  fighter(58.1) = Style{
    .art = "b58_*", .walk = 4.3,
    .first   = [] { go(8, past(2, 6));  hit(in(2, 4));  chain(second, past(5)); },
    .second  = [] { shot({37, 39}, in(4, 6)); },
    .special = [] { opening(7);  pace(.3);  stream({37, 39}, in(8, 22), {8, 12}, {0, -4});  hit(in(9, 11)); },
  };

  // Leaxkok
  fighter(59) = Style{
    .temper = wary, .walk = 2.7, .hop = {-4, 2},
    .first   = [] { shot({11, 13}, in(6, 8), {.look = "spr_Smoke02"}); },
    .second  = [] { shot({20, 11}, in(7, 9), {.look = "spr_poop_proj01"}); },
    .special = [] {
      opening(6);
      pace(.3);
      kick(8, in(8, 8.3));
      go(-6, past(8, 12));
      bomb({9, 26}, in(8, 9), {.up = 5, .lob = {25, 4, 15}, .midAir = true, .bursts = true});
    },
  };

  // Fiknax: takes off and pours fire downwards
  fighter(60) = Style{
    .walk = 3.2,
    .first   = [] { go(7, past(1, 8));  hit(in(2, 2.5)); },
    .second  = [] { shot({24, 24}, in(4, 6)); },
    .special = [] {
      twoPartOpening();
      up(2, in(1, 18));
      if (once(every(2, in(18, 26)))) {
        up(5);
        go(-4);
        shot({between(-20, 15), 43}, now, {.up = between(-10, 5)});
      }
    },
    .own     = {{jump, [] { flyWhileWell("walk"); }}},
  };

  // Thofith: seven dashes, to and fro
  fighter(61) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(9, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({22, 26}, in(4, 6));  shot({37, 30}, in(4, 6)); },
    .special = [] {
      opening(6);
      pace(below(8) ? .3 : .8);
      hit(in(8, 9));
      for (int f : {8, 18, 28, 38}) go(60, in(f, f + 2));
      for (int f : {13, 23, 33}) go(-60, in(f, f + 2));
    },
  };

  // Thaisrina (Blue): breathes fire
  fighter(62) = Style{
    .walkShot = false,
    .first   = [] { go(9, past(1, 3));  hit(in(2, 2.5)); },
    .second  = [] {
      go(-1, in(5, 9));
      stream({24, 26}, in(5, 9), {4, 8}, {1, -3});
      cry("snd_fire_M", in(5, 9));
    },
    .special = [] {
      opening(9);
      pace(.4);
      shake(10, 6, nullptr, in(1, 2));
      roar(1, in(1, 2));
      go(-.6, in(11, 20));
      burst({27, 27}, in(11, 12), {.rides = true, .beam = true});
    },
    .own     = {{jump, [] { flyWhileWell(); }}},
  };

  // Thaisrina (Green): breathes fire; faster on stone
  fighter(63) = Style{
    .walkShot = false, .jump = 9.3,
    .first   = [] { go(on(stony) ? 10 : 8, past(1, 3));  hit(in(2, 2.5)); },
    .second  = [] { stream({24, 26}, in(5, 9), {3, 5}, {1, -3});  cry("snd_fire_M", in(5, 9)); },
    .special = [] {
      opening(9);
      pace(.4);
      shake(10, 6, nullptr, in(1, 2));
      roar(1, in(1, 2));
      burst({27, 27}, in(11, 12), {.size = 1.8});
    },
    .own     = {{walk, [] { go(on(stony) ? 4.2 : 3.2); }}},
  };

  // Staemux: drives the foe before it, then hops back
  fighter(64) = Style{
    .temper = brawler, .walk = 4, .walkShot = false,
    .first   = [] { go(10, past(1, 4));  hit(in(2, 2.5)); },
    .second  = [] { go(18, past(2, 5));  hit(in(3, 3.5)); },
    .special = [] {
      opening(9);
      pace(below(12) ? .3 : in(12, 28) ? .7 : .4);
      hit(in(11, 12));
      go(3, in(12, 28));
      carry();
      kick(11, in(29, 29.5));
      go(-4, in(29, 38));
    },
  };

  // Haejazshar: leaps, slams, and the ground bursts open
  fighter(65) = Style{
    .first   = [] { go(8, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({12, 20}, in(4, 6)); },
    .special = [] {
      opening(11);
      pace(.3);
      cry(1, in(3, 4));
      up(8, past(13, 14));
      up(-20, past(15, 19));
      march(5, 15);
    },
  };

  // Lanfar
  fighter(66) = Style{
    .walk = 3.5,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({22, 22}, in(5, 7)); },
    .special = [] {
      opening(8);
      pace(.4);
      cry(3, in(1, 3));
      go(-.4, in(10, 23));
      burst({22, 22}, in(10, 11), {.rides = true, .size = 1.7});
    },
  };

  // Riozhost
  fighter(67) = Style{
    .first   = [] { go(7, past(3, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({22, 22}, in(5, 7)); },
    .special = [] { opening(6, 25);  pace(.4);  burst({37, 27}, in(8, 9));  cry("snd_Roar01", in(8, 10)); },
  };

  // Dryhish: flies through the foe at head height
  fighter(68) = Style{
    .walk = 3.5,
    .first   = [] { pace(.5);  go(10, past(3, 9));  hit(in(3, 3.5)); },
    .second  = [] { shot({22, 33}, in(4, 6)); },
    .special = [] {
      opening(7);
      pace(in(9, 26) ? .6 : .3);
      cry(1, in(4, 6));
      go(10, in(9, 28));
      hover(in(9, 28));
      hit(in(9, 10));
      carry();
    },
    .own     = {{jump, [] { flyWhileWell("walk"); }}},
  };

  // Jofane
  fighter(69) = fighter(58);
  fighter(69.1) = fighter(58.1);
  fighter(69.1).art = "b69_*";

  // Vaerlux: three throws, each with a step back
  fighter(70) = Style{
    .walk = 4,
    .first   = [] { go(10, past(4, 8));  hit(in(4, 4.5)); },
    .second  = [] { shot({20, 22}, in(4, 6)); },
    .special = [] {
      opening(6);
      pace(.3);
      for (int f : {8, 14, 20}) {
        bomb({20, 22}, in(f, f + 1), {.up = 5, .lob = {25, 4, 15}, .midAir = true});
        go(-3, in(f, f + 2));
      }
    },
  };

  // Dread Vaerlux
  fighter(71) = Style{
    .walk = 4,
    .first   = [] { go(7, past(3, 8));  hit(in(4, 4.5)); },
    .second  = [] { shot({30, 16}, in(5, 7)); },
    .special = [] {
      opening(8);
      pace(.4);
      go(3, in(9, 11));
      rage(in(11, 12), in(11, 18));
      cry("snd_shock", in(11, 12));
    },
  };

  // Lazneth
  fighter(73) = Style{
    .walk = 4.2,
    .first   = [] { go(10, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({24, 21}, in(4, 6)); },
    .special = [] { opening(7);  pace(.4);  cry(1, in(2, 4));  burst({27, 14}, in(10, 11), beam); },
  };

  // Wizbux: the healthier, the faster
  fighter(75) = Style{
    .jump = 12,
    .first   = [] {
      go(std::clamp(gap() / 20, 3., 8.), past(2, 8));
      up(std::clamp(me->health() * 12, 6., 12.), past(2, 3));
      up(-15, past(6, 9));
      hit(in(6, 6.5));
    },
    .second  = [] { threeShots(); },
    .special = [] {
      opening(10);
      pace(in(12, 28) ? .5 : .3);
      cry(1, in(2, 3));
      go(std::clamp(me->health() * 8, 3., 8.), in(12, 28));
      hit(in(12, 13));
      carry();
    },
    .own     = {{walk, [] { go(std::clamp(me->health() * 7, 3., 7.)); }}},
  };

  // Winhire: three strikes; faster on stone
  fighter(77) = Style{
    .first   = [] {
      for (int f : {2, 6, 10}) {
        go(on(stony) ? 8 : 4, past(f, f + 3));
        hit(in(f + 1, f + 1.5));
      }
    },
    .second  = [] {
      for (Place muzzle : {Place{-8, 38}, Place{-10, 20}, Place{22, 38}, Place{24, 20}}) shot(muzzle, in(4, 6));
      cry("snd_swing", in(4, 5));
    },
    .special = [] { opening(10);  pace(.4);  cry(1, in(3, 5));  burst({26, 30}, in(12, 13), {.size = 1.8}); },
    .own     = {{walk, [] { go(on(stony) ? 5.5 : 3.8); }}},
  };

  // Red Rixrova
  fighter(78) = fighter(41);

  // Thoumux
  fighter(80) = Style{
    .walk = 3.2, .jump = 12,
    .first   = fighter(60).first,
    .second  = [] { shot({24, 24}, in(5, 7)); },
    .special = [] { twoPartOpening();  burst({2, 0}, in(18, 19), {.size = 2.2}); },
  };

  // Plyvop: five dashes, to and fro
  fighter(82) = Style{
    .temper = brawler, .walkShot = false, .jump = 12,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { go(7, past(3, 9));  hit(in(4, 4.5)); },
    .special = [] {
      opening(7);
      pace(below(9) ? .3 : .8);
      kick(7, in(1, 1.2));
      go(-3, past(1, 6));
      hit(in(9, 10));
      for (int f : {9, 21, 33}) go(30, in(f, f + 4));
      for (int f : {15, 27}) go(-30, in(f, f + 4));
    },
  };

  // Fypish
  fighter(84) = fighter(31);
  fighter(84).second = [] { shot({16, 17}, in(4, 6)); };

  // Rasthilpop
  fighter(85) = Style{
    .jump = 12,
    .first   = [] { pace(below(7) ? .4 : .7);  go(6, past(3, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({9, 26}, in(4, 6));  shot({27, 28}, in(4, 6)); },
    .special = [] { opening(11);  pace(.4);  cry(3, in(2, 3));  burst({-4, 26}, in(13, 14), beam); },
  };

  // Rasthilpop (Virus): blasts that march across the whole arena
  fighter(86) = Style{
    .jump = 12,
    .first   = [] { go(8, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({14, 23}, in(4, 6));  shot({33, 28}, in(4, 6)); },
    .special = [] {
      opening(10);
      pace(in(2, 9) ? .45 : .3);
      cry(1, in(2, 4));
      stream({19, 41}, in(2, 9), {6, 8}, {5, 2}, {.weight = 0});
      march(5, 13, 55, 70);
    },
  };

  constexpr State slash = 7.5, barrage = 8.5;
  // Rasthilpop (Virus), grown wild: pairs of aimed shots
  fighter(86.1) = Style{
    .art = "b86_*", .far = 80, .near = 30,
    .temper = {{slash, slash, 7, 8, 8, 8, 4, 4}, {7, 7, barrage, barrage, 4}}, .jump = 12,
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6));  chain(slash, past(6)); },
    .second  = [] { shot({13, 39}, in(4, 6), {.up = .4});  shot({34, 41}, in(4, 6), {.up = -.4}); },
    .special = [] {
      opening(9, 25);
      pace(in(11, 40) ? .5 : .4);
      for (int f = 11; f < 40; f += 5) {
        shot({13, 39}, in(f, f + 2), {.aimed = true, .above = -1});
        shot({34, 41}, in(f, f + 2), {.aimed = true, .above = 1});
      }
      cry(1, in(43, 44));
    },
    .own     = {
      {slash, [] { pose("atk03");  go(3, past(1, 4));  hit(in(2, 4)); }},
      {barrage, [] {
        pose("atk04");
        go(-1, in(4, 12));
        stream({45, 41}, in(4, 12), {4, 8}, {1, -4});
        cry("snd_fire_L", in(4, 12));
      }},
    },
  };

  // Zaedrek: lobs bombs
  fighter(87) = Style{
    .first   = [] { go(7, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { bomb({8, 43}, in(4, 6), {.up = 6, .lob = {25, 4, 15}}); },
    .special = [] {
      opening(10);
      pace(.3);
      bomb({21, 58}, in(13, 14), {.up = 8, .lob = {25, 4, 15}, .size = 1.6});
      if (once(in(15, 16))) stream({13, 51}, now, {.5, .5}, {.5, .5}, {.weight = 0});
    },
  };

  // Zaedrek, grown wild: ten bombs in a row
  constexpr State smash = 7.1, twinFlames = 8.1;
  fighter(87.1) = Style{
    .art = "b87_*", .far = 100, .near = 40,
    .temper = {{7, 7, twinFlames, 8, 8, 8, twinFlames, 4}, {7, 7, smash, twinFlames, twinFlames, 4}},
    .walkShot = false, .armour = 6,
    .first   = [] { pace(.6);  go(8, past(2, 5));  hit(in(3, 5));  chain(smash, past(5)); },
    .second  = [] {
      pace(.4);
      soften(bomb({25, 112}, in(4, 6), {.up = 6, .lob = {25, 4, 15}, .midAir = true}), 2); // hard to guard against
      chain(twinFlames, past(6));
    },
    .special = [] {
      opening(14, 50);
      pace(below(14) ? .4 : .3);
      cry(3, in(5, 7));
      if (in(5, 12)) foe->x += 4 * me->facing;             // blown away, frozen as it is
      bomb({36, 105}, in(15, 17), {.up = 8, .lob = {25, 4, 20}});
      loop(10, in(19, 20), 14);
    },
    .own     = {
      {walk, strideAndThrow},
      {smash, [] { pose("atk04");  pace(.5);  go(7, past(2, 5));  hit(in(3, 5));  chain(twinFlames, past(5)); }},
      {twinFlames, [] {
        pose("atk03");
        pace(.4);
        go(-1, in(5, 12));
        stream({51, 39}, in(5, 12), {4, 8}, {1, -3});
        stream({51, 37}, in(5, 12), {4, 8}, {1, -3});
        cry("snd_fire_L", in(5, 12));
      }},
    },
  };

  // Faixtun: its beam pushes it back
  fighter(88) = Style{
    .first   = [] { go(-3, past(4, 7));  hit(in(4, 4.5), {.size = 2.5});  cry("snd_laser", in(4, 4.5)); },
    .second  = [] { shot({45, 30}, in(4, 6)); },
    .special = [] {
      opening(6);
      pace(.4);
      cry(1, in(7, 9));
      go(-.2, in(8, 17));
      burst({28, 34}, in(8, 9), {.rides = true, .beam = true});
    },
  };

  // Vaivpun: bombs from the air; its special ends in a fall
  fighter(89) = Style{
    .jump = 12, .hop = {-4, 2},
    .first   = [] {
      go(-2, past(0));
      lift(3, past(0, 5));
      bomb({13, 76}, in(5, 7), {.up = -2, .lob = {25, 4, 15}});
    },
    .second  = [] { shot({66, 22}, in(4, 6));  if (in(7, 9) && oneIn(6)) next(second); },
    .special = [] {
      opening(7);
      pace(.4);
      cry(1, in(9, 11));
      go(-1, past(4, 8.01));
      lift(4, past(4, 8.01));
      go(-3, in(9, 19));
      lift(2, in(9, 19));
      burst({32, 20}, in(9, 10), {.rides = true, .beam = true});
      if (foe->isHurt()) foe->hspeed = 2 * me->facing;
      if (over()) next(jump), me->mayJump = false;
    },
  };

  // Boulish
  fighter(91) = Style{
    .walk = 2.8, .jump = 10.5,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 6.5)); },
    .second  = [] { shot({10, 37}, in(4, 6));  shot({40, 37}, in(4, 6)); },
    .special = [] { opening(11, 25);  pace(.4);  burst({14, 39}, in(13, 14), beam);  cry(1, in(13, 15)); },
  };

  // Lextez: stamps and breathes fire
  fighter(92) = Style{
    .walkShot = false,
    .first   = [] { go(9, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] {
      if (me->skin == 2) pose("atk03");
      go(-.3, in(4, 10));
      stream({30, 36}, in(4, 10), {4, 8}, {1, -3});
      cry("snd_fire_M", in(4, 10));
    },
    .special = [] {
      if (me->skin == 2) pose("atkSP_02");
      opening(13, 25);
      pace(.5);
      shake(10, 6, "snd_stomp", in(4, 5));
      shake(10, 6, "snd_stomp", in(9, 10));
      doubleBreath({32, 37}, {30, 37}, in(15, 30));
    },
  };
  fighter(92, 2) = fighter(92);
  fighter(92, 2).art = "d622_*";

  // Taezpire: sings while it charges
  fighter(93) = Style{
    .walk = 4,
    .first   = [] { pace(past(3, 8) ? .6 : .4);  go(10, past(3, 8));  hit(in(4, 5)); },
    .second  = [] { pace(.4);  shot({31, 20}, in(5, 7)); },
    .special = [] {
      opening(12, 25);
      pace(below(14) ? .2 : .3);
      cry("snd_Cry52_00_short", in(2, 3));
      burst({-7, 41}, in(14, 16), beam);
    },
    .always  = [] { endSong("snd_Cry52_00_short"); },
  };

  // Viothane: takes off, and bombs rain from the sky; can stun the foe
  fighter(95) = Style{
    .walk = 4,
    .first   = [] { go(6, past(1, 7));  hit(in(2, 3));  hit({-8, 0}, in(5, 6)); },
    .second  = [] { shot({37, 23}, in(4, 6)); },
    .ability = [] { pose("stun");  pace(.45);  stun(80, in(1, 3)); },
    .special = [] {
      opening(6);
      pace(below(5) ? .3 : .6);
      lift(4, in(7, 16));
      bomb(room(me->x + between(-100, 100), 204), every(5, in(7, 18)));
      land(past(18, 23));
      carry();
    },
  };

  // Stuvop: two salvos of three, each throw higher than the last
  fighter(96) = Style{
    .jump = 12,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { go(-2, in(4, 6));  shot({55, 17}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(.3);
      const Place muzzles[] = {{55, 17}, {52, 28}, {49, 37}};
      for (int i = 0; i < 6; ++i) {
        double f = 8 + 5 * i, harder = 1 + i % 3;
        if (Attack* b = bomb(muzzles[i % 3], in(f, f + 1), {.up = 3 + 2 * harder, .lob = {25, 4, 15}}))
          b->hspeed += harder * me->facing;
      }
    },
  };

  // Steztobb
  fighter(97) = Style{
    .walk = 3.2,
    .first   = [] { pace(past(1, 12) ? .6 : .4);  go(8, past(1, 12));  hit(in(2, 3.5)); },
    .second  = [] { shot({33, 17}, in(4, 6)); },
    .special = [] { opening(8);  pace(.5);  cry(1, in(1, 3));  doubleBreath({22, 17}, {19, 17}, in(10, 26)); },
  };

  // Widax
  fighter(99) = Style{
    .walk = 4,
    .first   = [] { go(8, past(3, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({42, 33}, in(5, 7)); },
    .special = [] { opening(7);  pace(.5);  doubleBreath({33, 21}, {31, 21}, in(9, 25)); },
  };

  // Bygev: leaps and slams, spouts water, and stands firm in it
  fighter(100) = Style{
    .first   = [] {
      pace(below(3) ? .25 : .6);
      go(std::clamp(gap() / 20, 4., 20.), past(1, 6));
      up(12, past(1, 2));
      up(-25, past(3, 8));
      if (me->height() <= 2) shake(10, 6, "snd_stomp", past(3, 7));
      land(past(3, 7));
      hit(in(5, 8));
    },
    .second  = [] {
      if (me->skin == 2) pose("atk03");
      pace(.4);
      go(-1, in(4, 8));
      stream({34, 34}, in(4, 8), {4, 8}, {-1.5, 1.5}, {.weight = 0});
      cry("snd_Water_Spout", in(4, 8));
    },
    .special = [] {
      if (me->skin == 2) pose("atkSP_02");
      opening(6, 25);
      pace(below(5) ? .3 : .6);
      cry(1, in(1, 2));
      cry("snd_Water_Spout", in(8, 18));
      bomb({-6, 88}, every(3, in(8, 18)), {.forward = between(-6, 6), .up = 10, .size = 1.6});
    },
    .own     = {{walk, [] { pose("idle");  go(3); }},
          {hurt, [] { cry(2, whole);  if (on(aquatic)) me->armour = 1; }}},
  };
  fighter(100, 2) = fighter(100);
  fighter(100, 2).art = "d621_*";
}

}
