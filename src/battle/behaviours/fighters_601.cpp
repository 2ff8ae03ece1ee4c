// Fighters 601 to 700.
#include "battle/behaviours/tricks.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace battle {
// clang-format off

// A move that may begin again, facing the foe.
static void again(Frames f) { if (f && oneIn(6)) turn(), next(me->running, 1); }

// A first technique that may run into the middle of the second.
static void runOn(Frames f) { if (f && oneIn(6)) turn(), next(second, 2); }

// A hurt foe is driven before the fighter.
static void driveOff(double speed) { if (foe->isHurt()) foe->hspeed = speed * me->facing; }

static void strideOnIce() {
  if (!on(cold)) return go(3);
  pose("run");
  go(5);
}

// Soars backwards, sends a rain of bombs, and comes down again.
static void rainFromAbove(double opens, Frames soars, Frames rains, double goesOn, Frames lands) {
  opening(opens, 30);
  pace(.4);
  go(-2, soars);
  climb(5, 84, soars);
  bombRain(rains);
  replay(4, in(goesOn - 1, goesOn), rains.begin);
  land(lands);
}

// Five ways to strike and four to shoot: it draws one each time.
static void strikeIn(const char* picture, double speed, Frames lunge, Frames strike, double slowUntil = 12) {
  pose(picture);
  pace(past(3, slowUntil) ? .4 : .5);
  go(speed, lunge);
  hit(strike);
}
static void aimIn(const char* picture, double slowUntil = 13) {
  pose(picture);
  pace(past(3, slowUntil) ? .4 : .5);
}

void fighters601to700() {
  // Jaixgith: sheds spores on all sides
  fighter(601) = Style{
    .walk = 3.5,
    .first   = [] {
      go(4, in(1, 3));
      stream({14, between(50, 63)}, in(3, 6), {0, 3}, {-2, -4});
      stream({-18, between(50, 63)}, in(3, 6), {-3, 0}, {-2, -4});
      cry("snd_Spore", in(3, 6));
    },
    .second  = [] { shot({29, 30}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      pace(.5);
      sound("snd_Charge02", in(1, 2));
      stream({29, 30}, in(11, 27), {8, 12}, {3, -1});
      stream({31, 30}, in(11, 27), {8, 12}, {1, -3});
      hit({20, 0}, in(11, 13));
    },
    .own     = {{jump, [] { leap(12);  pose("walk"); }}},
  };

  // Vorhire
  fighter(605) = Style{
    .first   = [] { go(8, past(3, 6));  hit(in(3, 5)); },
    .second  = [] { lift(1.5, past(2, 6));  wave({1, 11}, in(5, 7), {.size = 2}); },
    .special = [] {
      opening(8, 25);
      pace(.3);
      sound("snd_Charge", in(1, 1.5));
      lift(.2, past(1, 10));
      burst(ground(0), in(10, 12));
    },
  };

  // Jykshis
  fighter(607) = Style{
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({30, 35}, in(5, 7)); },
    .special = [] {
      opening(10);
      pace(in(10, 22.01) ? .4 : .6);
      cry(1, in(11, 13));
      burst({38, 35}, in(12, 13), beam);
    },
  };

  // Greatul: leaps twice, and throws a bomb from up there
  fighter(614) = Style{
    .first   = fighter(607).first,
    .second  = [] { shot({17, 10}, in(5, 7)); },
    .special = [] {
      opening(11, 40);
      pace(.4);
      go(-1, in(4, 10));
      lift(3, in(4, 10));
      kick(8, in(13, 14));
      bomb({13, 21}, in(13, 15), {.lob = {25, 5, 25}});
      land(past(16, 22));
    },
  };

  // Pekane: a wave spreads above its head; its blasts run out along the ground, to both sides
  fighter(618) = Style{
    .jump = 12,
    .first   = [] { wave({5, 94}, in(3, 5), {.size = 2.6}); },
    .second  = [] { shot({36, 35}, in(5, 7)); },
    .special = [] {
      opening(20, 30);
      pace(below(19) ? .8 : .3);
      for (int f : {22, 25, 28})
        for (int way : {1, -1}) burst(ground(30 * way), in(f, f + 1), {.forward = 6. * way});
      lift(2, past(21, 30));
    },
  };

  // Bygev: at home in the water
  fighter(621) = Style{
    .walkShot = false,
    .first   = fighter(100).first,
    .second  = [] { bomb({-6, 91}, in(4, 6), {.up = between(6, 10), .lob = {25, 2, 8}}); },
    .special = [] {
      opening(9, 25);
      pace(below(5) ? .3 : .4);
      cry(1, in(1, 2));
      burst({28, 45}, in(10, 12), beam);
    },
    .own     = fighter(100).own,
  };

  // Lextez: stomps twice, then fires six times
  fighter(622) = Style{
    .walkShot = false,
    .first   = [] { go(9, past(2, 5));  hit(in(3, 3.5));  chain(second, past(5)); },
    .second  = [] { wave({40, 0}, in(4, 6)); },
    .special = [] {
      opening(12, 25);
      pace(.5);
      shake(10, 6, "snd_stomp", in(4, 5));
      shake(10, 6, "snd_stomp", in(9, 10));
      for (int f = 14; f < 46; f += 6) shot({32, 38}, in(f, f + 2), aimed);
    },
  };

  // Siplez: fast as lightning
  fighter(623) = Style{
    .walk = 4, .knock = 4,
    .first   = [] {
      pace(below(5) ? .9 : .4);
      go(24, past(5, 11));
      up(2, past(5, 11));
      hit(in(6, 8));
      chain(second, past(11));
    },
    .second  = fighter(209).second,
    .special = fighter(209).special,
    .own     = fighter(209).own,
  };

  // Krerpun
  fighter(624) = Style{
    .first   = [] {
      for (int f : {2, 6}) {
        go(6, past(f, f + 3));
        hit(in(f + 1, f + 3));
      }
    },
    .second  = [] { shot({21, 10}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(below(8) ? .4 : .6);
      if (gap() > 20) go(15, past(9, 31));
      hit(in(10, 12));
    },
  };

  // Fyxdez: slashes to and fro, through the foe
  fighter(625) = Style{
    .walk = 4, .jump = 12,
    .first   = [] {
      go(10, past(2, 7));
      up(2.5, past(2, 7));
      if (past(2, 7) && gap() < 25) skip(7);
      hit(in(7, 9));
    },
    .second  = [] { shot({32, 23}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(below(11) ? .3 : .7);
      cry(3, in(1, 3));
      soften(hit(in(11, 12)), 1.6);
      for (int f : {11, 21, 31, 41}) go(48, in(f, f + 2));
      for (int f : {16, 26, 36}) go(-50, in(f, f + 2));
    },
  };

  // Barwost
  fighter(626) = Style{
    .first   = [] { wave({41, 0}, in(4, 6)); },
    .second  = fighter(258).second,
    .special = fighter(258).special,
  };

  // Seabrant: strikes ahead and behind at once
  fighter(627) = Style{
    .first   = [] { wave({38, 0}, in(4, 6));  wave({-22, 0}, in(4, 6)); },
    .second  = [] { shot({43, 29}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      sound("snd_Charge03", in(2, 2.5));
      burst({40, 29}, in(9, 11), {.rides = true, .beam = true, .tied = true});
      go(-.3, in(9, 18));
    },
  };

  // Stainhop: strikes as it walks
  fighter(628) = Style{
    .walkShot = false,
    .first   = [] { go(12, past(3, 6));  hit(in(4, 4.5));  chain(second, from(6)); },
    .second  = fighter(107).second,
    .special = [] {
      opening(13, 25);
      pace(.4);
      cry("snd_Cry36_00", in(14, 15));
      burst({51, 47}, in(15, 17), {.beam = true, .tied = true});
      lasts(26);
    },
    .own     = {{walk, [] { go(3);  if (once(from(2)) && oneIn(3)) next(first); }}},
  };

  // Neaxnobb: slow but in the swamp; fans its fire out from the ground up
  fighter(629) = Style{
    .far = 75, .temper = {{7, 7, 7, 8, 4, 4}, {7, 4, 4, 4}, {7, 7, 8, 8, 8, 4, 4}, 50}, .jump = 8, .armour = 2,
    .first   = [] { go(-2, in(3, 7));  wave({60, 0}, in(3, 5));  hit(in(7, 9)); },
    .second  = [] {
      cry("snd_fire_M", in(5, 6));
      stream({56, 38}, in(5, 6), {2, 3}, {-3, -4});
      stream({59, 49}, in(6, 7), {3, 4}, {-1, -2});
      stream({51, 59}, in(7, 8), {4, 5}, {2, 0});
      stream({45, 69}, in(8, 9), {2, 4}, {4, 2});
    },
    .special = [] {
      opening(7, 25);
      pace(.3);
      cry("snd_Cry61_04", in(8, 9));
      for (int i = 0; i < 6; ++i)
        for (int ahead : {50 + 45 * i, -30 - 45 * i}) soften(burst({ahead, 0}, in(9 + 2 * i, 10 + 2 * i)), 1.3);
      push(5);
    },
    .own     = {{walk, [] { go(on(swampy) ? 3 : 1.5); }}},
  };

  // Theasbul: its discs do not fly far
  fighter(631) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { if (Attack* disc = shot({20, 9}, in(4, 6), {.look = "spr_Theasbul_S_proj"})) disc->life = 12; },
    .special = [] { opening(6);  pace(.3);  go(6, in(7, 15));  hit(in(7, 9));  carry(); },
  };
  fighter(631, 2) = fighter(631);
  fighter(631, 2).art = "d631_*_1";
  fighter(631, 2).first = [] {
    if (Attack* disc = shot({16, 10}, in(4, 6), {.look = "spr_Theasbul_Y_proj"})) disc->life = 12;
  };

  // Hoxsane: seizes the foe and crushes it
  fighter(632) = Style{
    .walk = 2.6,
    .first   = [] { go(7, past(2, 6));  hit(in(2, 4)); },
    .second  = [] { shot({22, 9}, in(5, 7)); },
    .special = leapAndGrip,
  };

  // Mekix: two waves leave it to both sides
  fighter(633) = Style{
    .first   = [] {
      sound("snd_Generic_Magic01", in(4, 6));
      wave(ground(52), in(4, 6), {.forward = 1.5});
      wave(ground(-49), in(4, 6), {.forward = -1.5});
    },
    .second  = [] { go(-3, past(1, 4));  shot({46, 49}, in(4, 6), aimed); },
    .special = [] {
      opening(14, 30);
      pace(.4);
      cry("snd_ChargeBlast01", in(5, 7));
      burst({39, 48}, in(15, 17), {.beam = true, .tied = true});
      lasts(26);
    },
  };

  // Garlira: carries the foe up into the air
  fighter(634) = Style{
    .jump = 12,
    .first   = [] {
      go(8, in(2, 9));
      lift(.5, in(2, 9));
      hit(in(2, 4));
      hit(in(6, 8));
    },
    .second  = [] { shot({19, 0}, in(5, 7)); },
    .special = [] {
      opening(9, 15);
      pace(in(13, 45) ? .6 : .4);
      if (gap() > 10) go(6, in(10, 18));
      hit(in(11, 13));
      up(3, in(18, 49));
      bearUp();
      land(in(52, 60));
    },
  };

  // Nozshyx: faster on ice
  fighter(635) = Style{
    .first   = [] { go(on(cold) ? 8 : 6, past(2, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({18, 16}, in(5, 7), aimed); },
    .special = [] { opening(17, 25);  runDown(past(19, 47), 10, 15, .55);  hit(in(19, 21)); },
    .own     = {{walk, strideOnIce}},
  };

  // Dioquok: blades fly from both wings, ahead and behind
  fighter(636) = Style{
    .walk = 4, .jump = 12,
    .first   = [] {
      lift(.5, in(1, 3));
      go(9, past(3, 7));
      lift(.9, past(3, 7));
      hit(in(4, 6));
    },
    .second  = [] {
      sound("snd_swing", in(4, 6));
      for (double rise : {0., 1.2}) {
        double height = rise > 0 ? 42 : 23;
        shot({22, height}, in(4, 6), {.up = rise});
        shot({-12, height}, in(4, 6), {.forward = -8, .up = rise});
      }
    },
    .special = [] {
      opening(7, 15);
      pace(in(9, 45) ? .6 : .4);
      soften(hit(in(8, 10)), 1.5);
      if (gap() > 2) go(6, in(8, 45));
      up(2, in(8, 53));
      bearUp();
      land(in(55, 62));
    },
  };

  // Tatuvun
  fighter(637) = Style{
    .first   = fighter(607).first,
    .second  = [] { shot({30, 10}, in(5, 7)); },
    .special = [] {
      opening(8, 25);
      pace(below(9) ? .4 : .6);
      cry(1, past(2, 3));
      soften(hit(in(9, 11)), 1.7);
      if (gap() > 8) go(12, past(9, 58));
    },
  };

  // Gernova: digs through stone; dashes and erupts five times
  fighter(638) = Style{
    .first   = [] { go(9, past(3, 9));  hit(in(3, 5)); },
    .second  = [] { wave({35, 0}, in(4, 6)); },
    .special = [] {
      opening(12, 25);
      pace(.4);
      cry(1, below(2));
      rush(in(13, 21));
      turn(past(13, 20));
      soften(burst({0, 0}, in(21, 23)), 1.4);
      loop(5, past(24, 26), 7);
    },
    .own     = {{burrow, [] { dig(); }},
                {tunnel, [] { tunnelOn(71, 1); }}},
    .always  = [] { if (on(stony)) digWhenFar(); },
  };

  // Jovis: leaps back, slams down, and the ground bursts all the way to the foe
  fighter(639) = Style{
    .temper = brawler, .walk = 4, .walkShot = false,
    .first   = [] { go(7, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { wave({-1, 0}, in(4, 6), {.size = 2.4}); },
    .special = fighter(580).special,
  };

  // Kasost: fires from two muzzles in turn
  fighter(640) = Style{
    .temper = {balanced.mid, {7, 7, 8, 4}}, .walk = 3.7, .walkShot = false,
    .first   = [] {
      pace(below(4) ? .5 : .4);
      go(7.5, past(3, 8));
      lift(2, past(3, 6));
      hit(in(4, 6));
    },
    .second  = [] { pace(.4);  go(6, past(2, 4));  hit(in(2, 2.5));  wave({50, 0}, in(4, 6)); },
    .special = [] {
      opening(17, 25);
      pace(.5);
      sound("snd_fire_S", in(5, 6));
      for (int i = 0; i < 8; ++i) shot(i % 2 ? Place{23, 19} : Place{21, 15}, in(19 + 3 * i, 21 + 3 * i), aimed);
    },
  };

  // Bruthok: four dashes, then two bombs from above
  fighter(641) = Style{
    .walk = 4.5,
    .first   = [] { pace(.4);  go(15, past(3, 6));  up(3, past(3, 4));  hit(in(3, 5)); },
    .second  = [] { pace(.4);  shot({24, 16}, in(4, 6)); },
    .special = [] {
      opening(15, 25);
      pace(below(15) ? .4 : .6);
      go(-4, past(3, 8));
      go(-4, past(9, 14));
      soften(hit(in(18, 20)), 1.6);
      if (gap() > 5)
        for (Frames dash : {in(18, 21), in(24, 30), in(32, 34), in(36, 38)}) go(20, dash);
      go(2, past(43, 54));
      up(6, past(43, 54));
      bomb({10, 25}, in(49, 51), {.forward = 15, .up = -6, .midAir = true});
      bomb({10, 25}, in(49, 51), {.forward = 10, .up = -10, .midAir = true});
      land(past(54, 63));
    },
  };

  // Denlok: the longer its combo, the faster it strikes
  fighter(643) = Style{
    .walk = 4,
    .first   = [] {
      pace(std::clamp(me->combo * .1, .4, .8));
      for (int f : {3, 6}) {
        if (gap() > 15) go(std::clamp(me->combo * 2, 8., 20.), in(f, f + 2));
        soften(hit(in(f, f + 2), {.size = 1.3}), 2);
      }
      lasts(10);
      again(in(7, 10));
    },
    .second  = [] {
      pace(.4);
      sound("snd_swoosh", in(4, 5));
      soften(bomb({21, 41}, in(4, 5), {.forward = 3, .up = 6, .midAir = true}), 1.7);
      soften(bomb({6, 54}, in(4, 5), {.forward = 6, .up = 9, .midAir = true}), 1.7);
      soften(bomb({-4, 51}, in(4, 5), {.forward = 9, .up = 11, .midAir = true}), 1.7);
    },
    .special = [] { opening(9, 25);  runDown(in(11, 47), 20, 8, .7);  hit(in(11, 13));  cry(1, in(49, 51)); },
  };

  // Rostira: the ground shakes under its steps; pours fire out of its mouth, from high up down to its feet
  fighter(644) = Style{
    .far = 65, .near = 35, .walkShot = false, .armour = 1, .knock = 2,
    .first   = [] {
      pace(.6);
      go(10, past(2, 5));
      hit(in(3, 5));
      if (me->onFloor()) wave({110, 0}, in(4, 5));
      if (past(5) && oneIn(6)) next(second);
    },
    .second  = [] {
      pace(below(5) ? .6 : .3);
      go(-1, in(5, 12));
      cry("snd_BigFlames01", in(5, 6));
      const struct { Place mouth;  Range forward, up; } jets[] = {
        {{32, 57}, {2, 5}, {-4, -5}}, {{33, 59}, {3, 6}, {-3, -4}}, {{33, 66}, {4, 8}, {-1, -3}}, {{31, 71}, {5, 9}, {0, -2}},
        {{29, 72}, {5, 9}, {1, -1}}, {{28, 77}, {3, 7}, {3, 0}}, {{26, 78}, {1, 4}, {3, 1}},
      };
      double heat = me->gift.count;     // of the battle
      int f = 5;
      for (auto& [mouth, forward, up] : jets) {
        for (double faster : {1., 1.3})
          stream(mouth, in(f, f + 1), {(forward.a + heat) * faster, (forward.b + heat) * faster}, up, {.bounces = true});
        ++f;
      }
    },
    .special = [] {
      opening(17, 40);
      pace(past(18, 41) ? .6 : .4);
      sound("snd_Charge04", in(4, 4.4));
      sound("snd_Fire_Beam", in(19, 22));
      cry(1, in(19, 22));
      if (Attack* fire = burst({38, 76}, in(19, 22), {.beam = true, .tied = true, .size = 1.4})) fire->life = 45;
      driveOff(4);
    },
    .own     = {{walk, [] { stride(4, "snd_Walk_Big"); }},
                {won, [] { pace(.24); }}},
  };

  // Lerfire
  fighter(645) = Style{
    .walk = 3.4,
    .first   = [] { go(6, past(3, 6));  hit(in(3, 5)); },
    .second  = [] { bomb({3, 35}, in(4, 6), {.up = 12, .lob = {35, 4, 15}, .midAir = true}); },
    .special = [] {
      opening(7);
      pace(.4);
      sound("snd_Charge", in(2, 2.4));
      burst({17, 29}, in(8, 9), beam);
    },
  };

  // Stelizgira: never fights the same way twice
  fighter(647) = Style{
    .first   = [] { next(std::array{7.1, 7.2, 7.3, 7.4, 7.5}[size_t(between(0, 4.99))]); },
    .second  = [] { next(std::array{8.1, 8.2, 8.3, 8.4}[size_t(between(0, 3.99))]); },
    .special = [] {
      if (!me->count) me->count = oneIn(2) ? 1 : 2;
      if (me->count == 1) {
        pose("atkSP_01");
        opening(12, 25);
        runDown(in(14, 36), 20, 12);
        hit(in(14, 16));
        return;
      }
      pose("atkSP_02");
      opening(12, 50);
      pace(.4);
      go(-2, in(11, 22));
      lift(2, in(11, 22));
      burst({90, 35}, in(13, 15), {.rides = true, .beam = true});
      if (past(23)) finish();
    },
    .own     = {
      {7.1, [] { strikeIn("atk01_01", 7, past(6, 9), in(7, 9)); }},
      {7.2, [] { strikeIn("atk01_02", 6, past(6, 9), in(7, 9)); }},
      {7.3, [] { strikeIn("atk01_03", 8.5, past(5, 8), in(6, 8)); }},
      {7.4, [] { strikeIn("atk01_04", 12, past(6, 9), in(7, 9)); }},
      {7.5, [] { strikeIn("atk01_05", 7, past(6, 10), in(7, 9), 13); }},
      {8.1, [] { aimIn("atk02_01");  for (double rise : {.8, -.8}) shot({20, 41}, in(7, 9), {.up = rise, .look = "spr_power22"}); }},
      {8.2, [] { aimIn("atk02_02");  shot({30, 22}, in(7, 9), {.look = "spr_fire17"}); }},
      {8.3, [] { aimIn("atk02_03", 15);  for (int f : {7, 10}) shot({24, 26}, in(f, f + 2), {.look = "spr_bullet11"}); }},
      {8.4, [] { aimIn("atk02_04");  shot({11, 16}, in(7, 9), {.look = "spr_Wind01"}); }},
    },
  };

  // Briovpeth: strikes again and again
  fighter(648) = Style{
    .walk = 4.5,
    .first   = [] { go(15, past(2, 5));  hit(in(3, 5));  again(past(4)); },
    .second  = [] { pace(.4);  wave({50, 18}, in(4, 6), {.forward = 10}); },
    .special = [] { opening(12, 25);  runDown(in(13, 39), 20);  hit(in(13, 15)); },
  };

  // Laquost
  fighter(649) = Style{
    .walk = 2.8, .jump = 8, .armour = 1,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5));  wave({45, 0}, in(5, 6)); },
    .second  = [] { shot({9, 68}, in(4, 6), {.up = .8});  shot({49, 65}, in(4, 6), {.up = -.8}); },
    .special = [] {
      opening(11, 30);
      pace(.4);
      cry("snd_Water_Spout", in(1, 2));
      burst({9, 68}, in(12, 14), {.beam = true, .tied = true});
      lasts(23);
    },
  };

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

  // Vaigros: walks heavily, and fires three times with its great gun
  fighter(651) = Style{
    .temper = {{7, 7, 7, 8, 8, 8, 4}, {8, 8, 4, 4}}, .jump = 8, .hop = {-4, 2}, .loads = .475,
    .first   = [] {
      sound("snd_gun", in(4, 6));
      bomb({-10, 78}, in(4, 6), {.forward = 10, .up = -1.5, .weight = 0, .midAir = true});
      bomb({33, 77}, in(4, 6), {.forward = 10, .up = -.5, .weight = 0, .midAir = true});
    },
    .second  = [] {
      for (int f : {5, 11, 17}) {
        go(-1, in(f, f + 2));
        shot({87, 45}, in(f, f + 2));
      }
      if (!me->player) chain(first, past(18));
    },
    .special = [] {
      opening(13, 40);
      pace(in(15, 40) ? .4 : .5);
      cry("snd_Charge", in(1, 2));
      if (Attack* ball = burst({39, 24}, in(15, 17))) ball->life = 100;
      for (Attack* ball : mine(Strike::burst)) ball->with.size = 1 + .05 * (me->frame - 15);
    },
    .own     = {{walk, [] { stride(4, "snd_Walk_Big"); }}},
  };

  // Reakwar: what creeps after the foe lifts it off the ground
  fighter(652) = Style{
    .walk = 4, .jump = 11,
    .first   = fighter(607).first,
    .second  = [] { shot({23, 40}, in(4, 6), aimed); },
    .special = [] {
      opening(9, 25);
      pace(.4);
      cry("snd_ghostAtk", in(4, 5));
      burst(ground(28), in(10, 12), {.seeks = 4});
      updraft(2);
    },
  };

  // Haezrire: two blades, two blows
  fighter(653) = Style{
    .walk = 4.5,
    .first   = [] {
      pace(.4);
      for (int f : {3, 6}) {
        go(12, in(f, f + 2));
        hit(in(f, f + 2));
      }
      lasts(10);
    },
    .second  = [] { shot({44, 40}, in(5, 7)); },
    .special = [] {
      opening(31, 40);
      pace(in(4, 31) ? .6 : .4);
      cry("snd_Charge03", in(4, 5));
      burst(ground(100), in(33, 35), {.size = 1.8});
    },
  };

  // Stexrop
  fighter(654) = Style{
    .walk = 4,
    .first   = fighter(607).first,
    .second  = [] { cry("snd_Cry64_04", in(5, 7));  shot({10, 28}, in(5, 7)); },
    .special = [] { opening(10, 25);  pace(.3);  bomb({27, 30}, in(11, 13), {.up = 5, .lob = {25, 4, 15}}); },
  };

  // Shaikjez: rushes on in a cloud of spray
  fighter(655) = Style{
    .temper = brawler,
    .first   = [] { pace(.4);  go(6, past(1, 5));  hit(in(2, 4)); },
    .second  = [] {
      pace(past(3, 20) ? 1 : .4);
      go(5, past(3, 20));
      stream({between(-15, 15), 10}, past(3, 15), {2, 6}, {2, 2}, {.size = .8});
      hit(in(4, 6));
    },
    .special = [] {
      opening(6, 10);
      pace(.3);
      hit(in(7, 9), {.size = 2});
      if (once(every(5, in(7, 21)))) stream({7, 18}, now, {5, 5}, {-1, -1});
    },
  };

  // Solnek: what it calls comes from behind its back, along the ground
  fighter(656) = Style{
    .jump = 11,
    .first   = fighter(607).first,
    .second  = [] { shot({28, 41}, in(4, 6));  shot({10, 12}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.3);
      lift(1, past(1, 7));
      cry(1, in(2, 3));
      soften(shot(room(me->facing > 0 ? 1 : 537, 0), every(8, in(8, 27))), 1.8);
    },
  };

  // Nybosev: its special sets free a greater form, which stays until it loses a fight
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
      if (Attack* flames = burst(ground(0), in(5, 7), {.size = 2})) flames->single = true;
      if (over()) me->become(657.1);
    },
  };
  fighter(657.1) = Style{
    .art = "d657_*_M", .far = 80, .near = 40, .walk = 6,
    .first   = [] { if (gap() > 25) go(10, past(3, 9));  for (double f : {3, 5, 7}) hit(in(f, f + 1), {.size = 2}); },
    .second  = [] { bomb({42, 45}, in(5, 7), {.forward = 10, .weight = 0, .midAir = true}); },
    .special = [] {
      opening(8, 50);
      pace(below(9) ? .3 : .4);
      cry("snd_Charge04", in(1, 2));
      burst({24, 45}, in(10, 12), {.size = 2});
    },
  };

  // Quywyx: a whirl creeps after the foe and throws it up
  fighter(658) = Style{
    .first   = [] { wave({19, 0}, in(4, 6)); },
    .second  = [] { shot({12, 32}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      cry(1, in(11, 12));
      burst(ground(30), in(11, 13), {.seeks = 4});
      updraft(6);
    },
  };

  // Reaxhis: its blasts linger in the air
  fighter(659) = Style{
    .armour = 1,
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6));  chain(second, past(5)); },
    .second  = [] { shot({31, 61}, in(4, 6), aimed); },
    .special = [] {
      opening(10, 30);
      pace(.3);
      cry(1, in(1, 2));
      With drifting{.forward = between(.5, 3), .up = -between(.5, 1.5), .weight = -.02};
      if (Attack* blast = burst({11, 28}, every(8, in(11, 29)), drifting)) blast->life = 150, blast->weaker = 3;
    },
    .own     = {{won, [] { pace(.24); }}},
  };

  // Laindar: Fallen Mode: its companion shoots for it
  fighter(660) = Style{
    .jump = 11,
    .first   = [] {
      go(10, past(2, 5));
      hit(in(3, 5));
      if (me->onFloor()) wave({90, 0}, in(3, 4));
      if (past(5) && oneIn(6)) next(second);
    },
    .second  = [] { companionsShoot(in(5, 7)); },
    .special = [] {
      opening(15, 40);
      pace(in(16, 31) ? .6 : .4);
      lift(1.5, in(14, 32));
      burst(ground(100), in(16, 18), {.size = 1.8});
      sound("snd_BigFlames01", in(20, 22));
    },
    .own     = {{won, [] { pace(.24); }}},
  };

  // Waelazgez
  fighter(661) = Style{
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({50, 22}, in(4, 6));  hit(in(4, 6)); },
    .special = [] { opening(9, 25);  cry(1, past(1, 2));  runDown(in(10, 51), 15, 10, .5);  hit(in(10, 12)); },
  };

  // Waelazgez: Armed Mode: with a chainsaw
  fighter(662) = Style{
    .first   = [] {
      pace(in(4, 14) ? .8 : .4);
      go(-3, in(1, 3));
      if (gap() > 30) go(7, past(3, 14));
      hit(in(3, 3.5), {.size = 2});
      sound("snd_Chainsaw_short", in(3, 3.5));
    },
    .second  = [] {
      pace(in(4, 17) ? .8 : .4);
      up(-10, in(4, 8));
      wave({32, 0}, in(7, 10));
      wave({82, 0}, in(14, 17));
      wave({-18, 0}, in(14, 17));
    },
    .special = [] {
      opening(15, 40);
      kick(6, in(3, 3.5));
      go(-6, in(3, 7));
      land(in(5, 7));
      cry(1, in(9, 9.5));
      runDown(in(16, 32), 30, 9, .8);
      soften(hit(in(16, 19), {.size = 2}), 2.5);
      lasts(33);
      loop(5, in(31, 33), 16);
    },
  };

  // Piskish: drags the foe along
  fighter(663) = Style{
    .first   = [] { go(12, past(2, 5));  hit(in(2, 4)); },
    .second  = [] { go(-3, past(3, 7));  shot({37, 25}, in(4, 6)); },
    .special = [] {
      opening(11, 25);
      pace(in(12, 32) ? .5 : .4);
      sound("snd_Heart_FX", in(5, 5.5));
      go(8, in(12, 32));
      hit(in(12, 14));
      carry(below(33));
    },
  };

  // Kazwell
  fighter(664) = Style{
    .walk = 5,
    .first   = [] { go(15, past(3, 5));  hit(in(4, 6)); },
    .second  = [] { shot({25, 19}, in(4, 6)); },
    .special = [] { opening(13, 25);  pace(.3);  hit(in(14, 16));  stream({25, 19}, in(14, 27)); },
  };

  // Saxnyx: blasts fly off to both sides
  fighter(665) = Style{
    .walk = 4.5, .jump = 12,
    .first   = [] {
      go(12, past(3, 6));
      hit(in(4, 6));
      wave({60, 0}, in(4, 6), {.forward = 5});
      chain(second, past(5));
    },
    .second  = [] { shot({24, 45}, in(4, 6), aimed); },
    .special = [] {
      opening(8, 30);
      pace(.3);
      for (int f : {9, 12, 15, 18})
        for (int way : {1, -1}) soften(burst(ground(10 * way), in(f, f + 2), {.forward = 10. * way * me->facing}), 1.8);
    },
  };

  // Gaigrane: flies up into the middle of the arena, where nothing staggers it, and lets bombs rain
  fighter(666) = Style{
    .temper = brawler, .walkShot = false, .jump = 12, .hop = {-4, 2}, .armour = 2,
    .first   = [] { go(12, in(2, 8));  hover(in(2, 8));  hit(in(2, 4)); },
    .second  = [] { go(15, in(2, 4));  hit(in(2, 4)); },
    .special = [] {
      me->armour = over() ? 2 : 100;
      opening(12, 30);
      pace(in(16, 36) ? .2 : .4);
      cry(1, in(2, 3));
      flyTo(room(269, 110), 4, in(8, 36));
      bomb(air(between(-42, 42), between(88, 128)), every(10, in(16, 35)), {.forward = between(-6, 6)});
      land(past(30, 37));
    },
  };

  // Kaishel: breathes in a thick jet, tosses stars
  fighter(667) = Style{
    .jump = 9,
    .first   = [] {
      go(6, past(2, 5));
      breatheFire({11, 28}, in(4, 14), "snd_Breath_Atk02", {5, 10});
      stream({11, 28}, in(4, 14), {4, 8}, {1, -3});
    },
    .second  = [] {
      sound("snd_Star01", in(4, 6));
      bomb({24, 54}, in(4, 6), {.up = 6, .lob = {20, 0, 6}});
      bomb({24, 54}, in(4, 6), {.forward = 9, .up = 8});
    },
    .special = [] {
      opening(9, 35);
      pace(.4);
      cry(1, in(10, 11));
      soften(shot({-20, 24}, every(5, in(10, 27)), {.up = between(-1, 4)}), 1.5);
    },
  };

  // Roxzakop
  fighter(668) = Style{
    .first   = [] { pace(below(5) ? .5 : .4);  go(8, past(4, 7));  hit(in(5, 7)); },
    .second  = [] { pace(.4);  shot({15, 18}, in(4, 6), {.look = "spr_fire01"}); },
    .special = [] {
      opening(8, 15);
      pace(.4);
      cry(1, in(9, 10));
      shot({10, 11}, every(3, in(9, 20)), {.up = between(0, 4), .look = "spr_fire01"});
    },
  };

  // Gaimul: leaps and dives; in its special five times, and each time the ground bursts
  fighter(669) = Style{
    .walk = 3.6,
    .first   = [] {
      if (in(2, 2.5)) up(8), turn();
      if (gap() > 2) go(8, in(2, 6));
      up(-10, past(4, 7));
      land(in(4, 6));
      hit(in(6, 8));
    },
    .second  = [] { shot({4, 6}, in(4, 6)); },
    .special = [] {
      opening(10);
      loop(5, past(19, 21), 11);
      pace(past(2, 10) ? .5 : .4);
      go(6, in(11, 16));
      if (me->onFloor() && in(11, 11.5)) up(12), turn();
      up(-15, past(14, 17));
      land(in(14, 16));
      if (me->onFloor()) soften(burst({5, 0}, in(16, 18)), 1.8);
      driveOff(3);
    },
  };

  // Brikpina: fifteen shots
  fighter(670) = Style{
    .first   = [] { go(9, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({36, 19}, in(5, 7), aimed); },
    .special = [] {
      opening(11, 25);
      pace(.4);
      for (int f : {12, 14, 16}) soften(shot({oneIn(2) ? 5 : 37, between(15, 43)}, in(f, f + 1), {.up = between(-1, 2)}), 1.4);
      loop(5, past(17, 19), 12);
    },
  };

  // Zesdikquev
  fighter(671) = Style{
    .temper = {{7, 7, 7, 7, 8, 8, 4, 4}, brawler.close}, .walkShot = false, .jump = 11,
    .first   = [] { go(3, past(2, 5));  lift(1, past(2, 5));  wave({7, 35}, in(4, 6)); },
    .second  = [] { shot({15, 13}, in(4, 6)); },
    .special = [] {
      opening(9, 15);
      pace(.4);
      cry(1, in(10, 11));
      bomb(air(between(-60, 60), 80), every(5, in(11, 24)), {.midAir = true});
    },
  };

  // Hahel
  fighter(672) = Style{
    .jump = 11,
    .first   = fighter(607).first,
    .second  = [] { shot({18, 17}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      pace(.4);
      sound("snd_Charge", past(5, 6));
      burst({16, 30}, in(10, 12), beam);
    },
  };

  // Hahel, grown: two blasts fly after the foe
  fighter(673) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(9, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({22, 43}, in(4, 6), aimed); },
    .special = [] {
      opening(14, 25);
      pace(.4);
      for (Place muzzle : {Place{22, 10}, Place{37, 15}})
        if (Attack* blast = burst(muzzle, in(16, 18))) blast->life = 45, blast->act = homeIn;
      lasts(30);
    },
  };

  // Hahel, full-grown: strikes the foe from above, wherever it is
  fighter(674) = Style{
    .armour = 2,
    .first   = [] { go(6, past(2, 5));  wave(room(foe->x, me->height() + 75), in(3, 3.5), {.size = 2}); },
    .second  = [] { shot({16, 131}, in(4, 6), aimed); },
    .special = [] {
      opening(13, 35);
      pace(past(13, 38) ? .6 : .4);
      sound("snd_Charge02", in(3, 3.4));
      if (Attack* ray = burst({16, 131}, in(14, 18), {.beam = true, .tied = true, .size = 1.4})) ray->life = 45;
      cry(1, in(19, 22));
      driveOff(4);
    },
    .own     = {{walk, [] { pose("idle");  go(3); }}},
  };

  // Puljell, as it leads others: three of them, and a black one
  fighter(677) = fighter(3);
  fighter(677).first = fighter(3, 2).first;
  fighter(678) = fighter(3);
  fighter(678).first   = [] { breatheFire({9, 15}, in(5, 11)); };
  fighter(678).special = [] {
    opening(7, 25);
    pace(.4);
    up(1.5, in(1, 34));
    for (int f : {8, 16, 24, 32}) {
      go(-2, in(f, f + 2));
      shot({10, 15}, in(f, f + 2), {.aimed = true, .look = "spr_fire01"});
    }
    land(past(35, 39));
  };
  fighter(679) = fighter(3);
  fighter(679).special = fighter(678).special;
  fighter(680) = fighter(4);
  fighter(680).second = fighter(678).first;

  // Keakrop: hops back from its own rain
  fighter(681) = Style{
    .jump = 12,
    .first   = [] { go(9, past(2, 8));  lift(2, past(2, 8));  hit(in(3, 3.5)); },
    .second  = [] { for (int rise : {1, -1}) shot({10, 14}, in(4, 6), {.up = double(rise)}); },
    .special = [] {
      opening(7);
      pace(.6);
      cry(1, in(1, 3));
      if (once(every(5, in(8, 22)))) {
        up(5);
        go(-2);
        shot(air(between(-10, 15), 80), now, {.up = -10});
      }
    },
  };

  // Diorshux: leaves embers in the air; draws the foe up to itself
  fighter(685) = Style{
    .walk = 3.5, .jump = 11,
    .first   = [] { wave({17, 0}, in(4, 6)); },
    .second  = [] {
      shot({5, 26}, in(5, 7), {.forward = -.3 * me->facing});
      shot({30, 28}, in(5, 7), {.forward = .3 * me->facing});
      if (in(7, 9) && oneIn(6)) next(second);
    },
    .special = [] {
      opening(17, 80);
      pace(past(4, 49) ? .6 : .4);
      if (gap() > 40) go(7, in(3, 19));
      climb(5, 34, in(3, 48));
      hit(in(18, 20), {.size = 2.5});
      sound("snd_BigFlames01", in(18, 20));
      if (foe->isHurt() && in(18, 40)) foe->moveTowards(me->x, me->y - 40, 10);
      if (foe->isHurt() && in(40, 41)) foe->vspeed = -4;
      land(past(50, 58));
    },
  };

  // Quyxthez
  fighter(686) = Style{
    .first   = [] {
      pace(past(6) ? .6 : .4);
      go(9, past(2, 5));
      hit(in(3, 5));
      hit(in(5, 7));
      wave({83, 0}, in(5, 7));
    },
    .second  = [] {
      pace(below(4) ? .5 : past(8) ? .65 : .4);
      shot({80, 39}, in(6, 8));
      hit(in(6, 8));
    },
    .special = [] { opening(7, 30);  pace(.3);  soften(burst({30, 22}, in(8, 10), beam), 1.3);  loop(3, past(11, 13), 8); },
  };

  // Haezrire: One-Blade Mode: fifteen cuts that keep the foe in the air
  fighter(687) = Style{
    .first   = [] { pace(.6);  go(12, past(2, 5));  hit(in(3, 3.5));  runOn(past(5)); },
    .second  = [] { pace(.5);  hit(in(4, 6));  shot({45, 4}, in(4, 6)); },
    .special = [] {
      opening(13, 40);
      pace(past(13, 20) ? 1 : .4);
      soften(burst({45, 0}, in(15, 17), {.size = 2}), 1.4);
      if (foe->isHurt()) foe->hspeed = 0, foe->vspeed = -me->gravity - 2;
      loop(15, past(20, 22), 13);
    },
  };

  // Plivoxar: hangs back, then pushes the foe across the arena
  fighter(688) = Style{
    .walk = 4.2, .jump = 12,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] {
      lift(1.5, past(2, 6));
      go(-4, past(2, 4));
      go(-3, in(4, 8));
      shot({30, 0}, in(4, 6));
    },
    .special = [] {
      opening(11, 50);
      pace(in(13, 26) ? .4 : .5);
      go(-.5, in(1, 11));
      lift(.5, in(1, 11));
      cry(1, in(12, 14));
      go(15, in(13, 26));
      soften(hit(in(13, 15)), 1.4);
      if (foe->isHurt()) foe->hspeed = .8 * me->hspeed;
    },
  };

  // Faehul: leaps at the foe, farther on ice, and rebounds from it
  fighter(689) = Style{
    .first   = [] {
      up(12, in(5, 6));
      go(std::min(std::abs(foe->x - me->x), on(cold) ? 10. : 6.), in(5, 14));
      hit(in(5, 7));
      if (gap() < 12) {
        if (hit(in(7, 14))) skip(14);
        up(6, in(14, 15));
      }
    },
    .second  = [] { go(-2, past(3, 6));  shot({12, 13}, in(4, 6), aimed); },
    .special = fighter(635).special,
    .own     = {{walk, strideOnIce}},
  };

  // Bruzjoufax
  fighter(690) = Style{
    .first   = [] { go(12, in(2, 4));  hit(in(2, 4));  runOn(past(4)); },
    .second  = [] { for (int rise : {1, -1}) shot({17, 17}, in(4, 6), {.up = double(rise)}); },
    .special = fighter(108).special,
  };

  // Trevfire
  fighter(691) = Style{
    .jump = 11,
    .first   = [] { go(10, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { breatheFire({32, 22}, in(5, 11), "snd_Blizzard"); },
    .special = [] { cry(1, in(5, 6));  rainFromAbove(15, in(14, 25), in(18, 28), 24, past(25, 31)); },
  };

  // Vodraevdun
  fighter(692) = Style{
    .walk = 3.5, .jump = 11,
    .first   = [] { pace(.4);  go(13, past(2, 5));  hit(in(3, 5));  chain(second, past(4)); },
    .second  = [] { pace(.55);  go(-4, past(1, 7));  shot({14, 59}, in(4, 6), aimed); },
    .special = [] { rainFromAbove(7, in(8, 16), in(9, 16), 16, past(16, 22)); },
  };

  // Plilthop: one long blast, to whose beat it shouts
  fighter(693) = Style{
    .far = 65, .near = 35, .temper = {balanced.mid, {7, 7, 4, 4}}, .hop = {-4, 2},
    .first   = [] { roar(3, in(4, 6));  wave({65, 16}, in(4, 6)); },
    .second  = [] { shot({45, 20}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      if (Attack* blast = burst(ground(111), in(10, 12), {.tied = true, .size = 2})) blast->endless = true;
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

  // Grithobb: soars out of sight and dives
  fighter(694) = Style{
    .walk = 4,
    .first   = [] { go(15, past(2, 8));  lift(1, past(2, 8));  hit(in(2, 4)); },
    .second  = [] { shot({31, 17}, in(4, 6), {.up = .8});  shot({19, 15}, in(4, 6), {.up = -.8}); },
    .special = [] {
      opening(8, 25);
      pace(.3);
      go(5, in(9, 19));
      lift(20, in(9, 19));
      if (in(9, 19) && me->y < -10) skip(19);
      up(-35, past(19, 28));
      land(past(19, 28));
      burst({0, 0}, in(28, 30));
    },
    .own     = {{jump, [] { flyWhileWell(); }}},
  };

  // Fuvgant
  fighter(695) = Style{
    .first   = [] {
      go(8, past(2, 6));
      lift(3, past(2, 4));
      hit(in(2, 4));
      sound("snd_fart", in(2, 4));
    },
    .second  = [] { shot({6, 4}, in(4, 6));  shot({29, 6}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      pace(.45);
      go(3, in(11, 24));
      hit(in(11, 13));
      if (gap() < 12) carry(below(24));
    },
  };

  // Zutok (King): its roar is heard far around
  fighter(696) = Style{
    .walk = 4,
    .first   = [] {
      pace(.5);
      for (int f : {2, 6}) {
        go(7, past(f, f + 3));
        hit(in(f + 1, f + 1.5));
      }
    },
    .second  = [] { pace(.5);  cry(1, in(5, 7));  shot({12, 26}, in(5, 7)); },
    .special = [] {
      opening(7, 45);
      pace(.4);
      cry("snd_Cry66_04", in(8, 10));
      burst({12, 26}, in(8, 10), {.size = 2});
    },
    .own     = {{won, [] { pace(.3); }}},
  };

  // Reatith: plays the guitar, and the air bursts to it
  fighter(697) = Style{
    .far = 65, .hop = {-4, 2},
    .first   = [] { cry(3, in(3, 5));  sound("snd_Guitar_FX", in(3, 5));  wave({45, 23}, in(3, 5)); },
    .second  = [] { cry(1, in(4, 6));  shot({34, 33}, in(4, 6)); },
    .special = [] {
      opening(8, 45);
      pace(in(9, 15.01) ? .6 : .26);
      sound("snd_Reatith_AtkSP", in(1, 1.5));
      burst({between(-42, 158), between(15, 120)}, in(10, 12));
      loop(15, past(15, 17), 10);
    },
    .always  = [] { endSong("snd_Reatith_AtkSP"); },
  };

  // Kaelzira: stomps on and on
  fighter(698) = Style{
    .jump = 8,
    .first   = [] {
      go(7, past(2, 4));
      hit(in(3, 5));
      sound("snd_stomp", in(4, 6));
      for (int ahead : {2, 42}) wave({ahead, 0}, in(4, 6));
    },
    .second  = [] {
      for (int jet = 0; jet < 2; ++jet) stream({34, 18}, in(5, 13), {5, 7}, {4, 5}, {.weight = 1, .bounces = true, .size = .6});
      cry("snd_Vomit", in(5, 13));
    },
    .special = [] {
      opening(13, 45);
      pace(in(10, 19.01) ? .6 : .4);
      if (gap() > 5 && !me->opening) go(7, past(11, 20));
      cry(1, in(10, 11));
      for (int f : {10, 14, 18}) sound("snd_stomp", in(f, f + 2));
      soften(burst({48, 0}, in(14, 16)), 1.4);
      soften(burst({-3, 0}, in(18, 20)), 1.4);
      loop(5, past(18, 20), 11);
    },
  };

  // Dryvheafyx
  fighter(699) = Style{
    .walk = 3.5, .jump = 12,
    .first   = [] { go(-6, past(4, 7));  wave({30, 0}, in(5, 7), {.size = 2.1}); },
    .second  = [] { shot({17, 15}, in(5, 7)); },
    .special = [] {
      opening(12, 25);
      pace(.4);
      sound("snd_Charge", in(3, 3.7));
      burst({9, 12}, in(13, 15), {.rides = true, .beam = true});
      go(-.6, in(13, 24));
    },
  };

  // Lizant: hops back and fires six times; every shot bursts
  fighter(700) = Style{
    .walk = 4,
    .first   = [] { go(8, past(3, 7));  up(6, past(3, 4));  hit(in(4, 6)); },
    .second  = [] { shot({26, 35}, in(4, 6)); },
    .special = [] {
      opening(13, 25);
      pace(.4);
      up(4, in(4, 5));
      go(-10, past(3, 9));
      land(past(5, 9));
      for (Frames f : {in(14, 15), in(20, 22)}) shot({25, 35}, f, {.aimed = true, .bursts = true});
      loop(5, past(17, 19), 12);
    },
  };
}

}
