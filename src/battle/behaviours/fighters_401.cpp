// Fighters 401 to 500.
#include "battle/behaviours/tricks.h"
#include "battle/screen/effects.h"

#include <algorithm>

namespace battle {
// clang-format off

static void lunge() { go(6, past(2, 6));  hit(in(3, 5)); }

// Leaps, the farther the foe the farther, and comes down on it.
static void dive() {
  go(1 + gap() / 20, past(1, 6));
  up(8, past(1, 3));
  up(-15, past(5, 7));
  hit(in(5, 7));
}

// A thick jet that splashes down before the foe.
static void spout(Place mouth, Place lip, Frames f, const char* look) {
  stream(mouth, f, {0, 12}, {-2, -6}, {.bounces = true, .look = look});
  stream(lip, f, {-2, 14}, {-3, -8}, {.bounces = true, .look = look});
}

// Its beam drifts back with it, and goes out when it is interrupted.
static void driftBehindBeam(Place muzzle, Frames f, Frames drift) {
  burst(muzzle, f, {.rides = true, .beam = true, .tied = true});
  go(-.6, drift);
}

// Dashes through the air, wrapped in a blast.
static void hoverDash(double speed) {
  if (me->onFloor()) up(10, in(1, 2));
  go(-2, in(1, 2.01));
  go(speed, past(2, 8));
  hover(past(2, 8));
  wave({16, 17}, in(3, 5), {.rides = true});
  cry(1, in(3, 5));
}

// Pushes a blast before it, and the foe with it.
static void pushBlast(double speed) {
  opening(6, 25);
  pace(.4);
  sound("snd_Charge", in(1, 2));
  go(speed, in(7, 16));
  burst({14, 9}, in(7, 9), {.rides = true, .tied = true});
  carry();
}

// Rises on a hail of shots that scatter.
static void hail(Place muzzle, Frames f, double scatter) {
  if (shot(muzzle, every(4, f), {.up = between(-scatter, scatter)})) go(-2);
}

// Its claw has flown so far, and holds whom it has caught.
constexpr const char* claw = "obj_Stavgorn_Claw";
static void reachOut(double far, Frames f) {
  hold(far, 0, f);
  if (f)
    for (Attack* c : mine(Strike::prop, claw)) c->x = me->x + far * me->facing;
}

// Since its health first fell below half. Its ability notes that.
static bool isDesperate() { return me->gift.count > 0; }

// A bubble hangs in the air, rising slowly, until the foe runs into it. The ability hears of that.
static void wait(Attack& bubble) {
  if (fight->isOver) return bubble.remove();
  bool hasCaught = bubble.reach().overlaps(foe->box());
  if (!hasCaught && bubble.age < bubble.life) return;
  if (hasCaught) me->gift.count = 1;
  showBurst(bubble);
  bubble.remove();
}
static void blowBubbles(Place mouth) {
  for (int i = 0; i < 3; ++i)
    if (Attack* bubble = prop("obj_NeaxnobbBubble", mouth, now, {.forward = between(2, 6), .up = -between(1, 4), .weight = -.1})) {
      bubble->friction = .2;
      bubble->life = 900;
      bubble->act = wait;
    }
}

void fighters401to500() {
  // Kriokorn: leaps onto the foe, pins it to the ground and breathes on it
  fighter(403) = Style{
    .temper = {wary.mid, {7, 7, 8, 4}}, .walk = 5, .jump = 11,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] {
      go(15, past(2, 6));
      up(10, in(3, 4));
      up(-20, past(4, 8));
      hit(in(3, 5));
      chain(first, past(6));
    },
    .special = [] {
      opening(17, 30);
      pace(below(12) ? .4 : .5);
      cry(1, in(2, 3));
      if (gap() > 20) go(6 + gap() / 20, past(15, 20));
      up(8, past(16, 17));
      up(-15, past(20, 23));
      hit(in(20, 22));
      if (past(23, 25) && !foe->isHurt()) skip(54);
      if (me->onFloor()) up(6, in(26, 27));
      go(-8, in(26, 30));
      spout({52, 28}, {54, 28}, in(31, 48), "spr_FireBarr01");
      hit(in(31, 33));
      sound("snd_BigFlames01", in(31, 33));
      hold((foe->x - me->x) * me->facing, me->y - foe->y, below(48));
      lasts(56);
    },
  };

  // Kraizdost
  fighter(404) = Style{
    .walk = 4,
    .first   = [] { go(8, in(1, 3));  lift(.3, in(1, 5));  wave({2, 0}, in(3, 3.5), {.weight = 0}); },
    .second  = [] { shot({18, 18}, in(4, 6)); },
    .special = [] {
      opening(6, 30);
      pace(.4);
      sound("snd_Charge02", in(2, 2.5));
      cry(1, in(7, 9));
      burst({29, 25}, in(7, 9), beam);
      replay(3, in(11, 12), 7);
    },
  };

  // Stuslova: lights flare up all around the foe
  fighter(405) = Style{
    .walk = 4,
    .first   = [] { pace(.4);  go(12, past(2, 7));  soften(hit(in(3, 4)), 1.6);  soften(hit(in(5, 7)), 1.6); },
    .second  = [] { pace(.4);  shot({22, 45}, in(4, 6)); },
    .special = [] {
      opening(14, 35);
      pace(.4);
      sound("snd_Charge02", in(1, 2));
      shot(air(between(46, 104), between(10, 72)), every(6, in(15, 23)), {.up = between(-1, 2)});
      replay(5, past(22, 24), 15);
    },
  };

  // Sealhobb (Black): runs the foe down, then fires at it from close by
  fighter(406) = Style{
    .walk = 4,
    .first   = [] { go(14, past(2, 4.01));  go(14, in(6, 8));  hit(in(3, 5));  hit(in(6, 8)); },
    .second  = [] { go(-3, in(1, 4));  shot({45, 57}, in(4, 6), aimed); },
    .special = [] {
      opening(6, 25);
      pace(below(6) ? .3 : in(8, 37) ? .6 : .4);
      hit(in(8, 10));
      if (gap() > 20) go(12, in(8, 37));
      burst({45, 58}, in(36, 38), {.rides = true, .beam = true});
      go(-6, in(36, 50));
      hover(in(36, 50));
    },
  };

  // Kaishel: slow and sturdy
  fighter(412) = Style{
    .walk = 2.5, .jump = 8, .armour = 1,
    .first   = [] { go(4, in(2, 5));  hit(in(2, 4), {.size = 1.6});  sound("snd_smoke", in(2, 4)); },
    .second  = [] { bomb({6, 45}, in(5, 7), {.up = 6, .lob = {30, 2, 10}}); },
    .special = [] {
      opening(6, 30);
      pace(below(8.01) ? .3 : .5);
      stream({12, 18}, in(8, 24), {8, 12}, {.5, -1});
      stream({12, 18}, in(8, 24), {10, 14}, {0, -2});
      hit({10, 0}, in(8, 9));
    },
  };

  // Thounev: bombs from afar; its blast creeps after the foe while it leaps away
  fighter(413) = Style{
    .temper = {balanced.mid, {8, 8, 4, 4}}, .jump = 12, .hop = {-4, 2},
    .first   = [] { bomb({34, 31}, in(4, 6), aimed); },
    .second  = fighter(44).second,
    .special = [] { creepingBlast(40, 25, 3); },
  };

  // Maelshux: six shots
  fighter(415) = Style{
    .jump = 11,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({16, 14}, in(4, 6)); },
    .special = [] {
      opening(13);
      pace(in(10, 46.01) ? .5 : .3);
      cry(1, in(4, 6));
      for (int f = 15; f <= 45; f += 6) shot({23, 14}, in(f, f + 2), {.up = between(-1, 2)});
    },
  };

  // Treazolpar: shoots twice; carries the foe away
  fighter(416) = Style{
    .temper = wary, .jump = 11, .hop = {-4, 2},
    .first   = [] { shot({26, 12}, in(4, 6), {.look = "spr_fire07"}); },
    .second  = [] { shot({32, 14}, in(5, 7), {.look = "spr_power10"}); },
    .special = [] {
      opening(9);
      pace(in(9, 30.01) ? .6 : .3);
      cry(1, in(4, 6));
      go(4, in(11, 33));
      hit(in(11, 12));
      carry();
      cry(1, in(37, 39));
    },
  };

  // Jakquek
  fighter(417) = Style{
    .first   = [] { go(9, past(2, 6));  hit(in(3, 5)); },
    .second  = [] {
      if (me->skin == 2) pose("atk03");
      shot({45, 30}, in(4, 6));
      go(-2, in(4, 7));
    },
    .special = [] {
      opening(8, 25);
      cry(1, in(1, 2));
      runDown(in(10, 62), 10);
      hit(in(10, 12));
    },
  };
  fighter(417, 2) = fighter(417);
  fighter(417, 2).art = "d418_*";

  // Jakquek: breathes water
  fighter(418) = fighter(417);
  fighter(418).first = [] { go(12, past(2, 6));  hit(in(3, 5)); };
  fighter(418).second = [] { breatheFire({45, 30}, in(4, 9), "snd_Splash", {4, 8}, {1, -3}, "spr_WaterBarr01"); };

  // Truwell: hops onto the foe; sends its blast after it
  fighter(419) = Style{
    .first   = [] {
      go(2.5 + gap() / 20, past(2, 6));
      up(8, past(2, 3));
      up(-20, past(5, 8));
      hit(in(5, 5.5));
    },
    .second  = [] { shot({45, 32}, in(4, 6)); },
    .special = [] { opening(8, 25);  pace(.4);  burst(ground(37), in(9, 11), {.forward = 4});  push(5); },
  };

  // Mikek: where it lands, the ground breaks open
  fighter(420) = fighter(419);
  fighter(420).special = [] {
    opening(9);
    pace(.3);
    go(1 + gap() / 20, past(10, 14));
    up(8, past(10, 11));
    up(-20, past(13, 17));
    march(5, 13);
  };

  // Neaxnobb
  fighter(421) = Style{
    .walk = 2.8, .jump = 8,
    .first   = [] { go(7, past(3, 5));  hit(in(4, 6));  wave({27, 0}, in(5, 7)); },
    .second  = [] { shot({44, 68}, in(4, 6), aimed); },
    .special = [] { opening(7, 25);  pace(.3);  march(6, 9, 50, 45);  cry("snd_Cry61_04", in(8, 9)); },
  };

  // Neaxnobb: blows bubbles, unless the foe is in reach of its bomb
  fighter(422) = Style{
    .far = 70, .near = 30, .temper = {wary.mid, {7, 7, 4, 4}}, .walk = 2.8, .jump = 8,
    .first   = [] {
      go(5, past(3, 5));
      hit(in(4, 6));
      if (once(in(5, 7)))
        for (int x : {46, 23}) stream(air(x, 10), now, {0, 0}, {0, 0});
      sound("snd_stomp", in(5, 7));
    },
    .second  = [] {
      if (!once(in(4, 6))) return;
      if (gap() > 80 || gap() < 25) blowBubbles({55, 46});
      else bomb({55, 46}, now, {.lob = {10, 0, 4}});
    },
    .special = [] {
      opening(8, 25);
      pace(.3);
      cry("snd_Cry61_04", in(9, 11));
      spout({57, 40}, {57, 40}, in(10, 27), "spr_WaterBarr01");
      hit({20, 0}, in(10, 12));
      sound("snd_Water_Spout", in(10, 12));
    },
  };

  // Styplurk
  fighter(423) = Style{
    .walk = 4, .walkShot = false,
    .first   = [] { go(8, past(3, 6));  hit(in(3, 3.5)); },
    .second  = [] { breatheFire({21, 28}, in(5, 10), "snd_Breath_Atk02"); },
    .special = [] { opening(7, 25);  pace(.3);  march(6, 9, 50, 45); },
  };

  // Widax: at home in the water
  fighter(424) = Style{
    .first   = [] { if (gap() > 10) go(on(aquatic) ? 6 : 2, past(2, 4));  wave({51, 0}, in(4, 6)); },
    .second  = [] { shot({34, 24}, in(4, 6)); },
    .special = fighter(423).special,
    .own     = {{walk, [] { go(on(aquatic) ? 6 : 4); }},
                {jump, [] { leap(on(aquatic) ? 12 : 10); }}},
  };

  // Naivobb: its waves grow with every hit in a row
  fighter(425) = Style{
    .first   = [] {
      go(1 + gap() / 15, past(1, 6));
      up(8, past(1, 3));
      up(-15, past(5, 8));
      hit(in(4, 6));
    },
    .second  = [] { wave({18, 44}, in(5, 7));  cry("snd_Cry57_atk02", in(5, 7)); },
    .special = [] {
      opening(9, 25);
      pace(.4);
      for (int f = 11; f <= 41; f += 6) {
        sound("snd_Cry57_atk02", in(f, f + 2));
        for (Place muzzle : {Place{-3, 39}, Place{37, 38}})
          if (Attack* s = shot(muzzle, in(f, f + 2), aimed)) s->weaker = 1.6;
      }
    },
    .always  = [] { for (Attack* w : mine(Strike::wave)) w->with.size = 1.8 * std::clamp(.75 + .25 * me->combo, 1., 3.); },
  };

  // Draizkorn: charges, and hurls the foe before it
  fighter(426) = Style{
    .temper = brawler, .walk = 4.5, .walkShot = false, .jump = 11,
    .first   = [] { pace(.4);  go(14, past(3, 7));  up(5.5, past(4, 5));  hit(in(4, 5));  chain(second, past(5)); },
    .second  = [] { shot({53, 29}, in(5, 7)); },
    .special = [] {
      opening(7, 25);
      pace(below(10) ? .3 : .6);
      if (gap() > 20) chase(8, in(10, 30));
      hit(in(10, 11));
      push(8.5);
    },
  };

  // Louzkith
  fighter(427) = Style{
    .first   = [] { go(12, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { breatheFire({32, 27}, in(4, 10), "snd_fire_M", {4, 8}, {3, -3}, "spr_FireBarr01"); },
    .special = [] { opening(11, 25);  pace(in(13, 45.01) ? 1 : .6);  go(4, in(13, 46));  hit(in(13, 15)); },
  };

  // Jaeztez: carries the foe along, then blasts it away
  fighter(428) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { pace(past(1, 12) ? .6 : .4);  go(9, past(1, 12));  hit(in(2, 4)); },
    .second  = [] { pace(past(2, 8) ? .6 : .4);  go(7, past(2, 8));  hit(in(2, 4));  wave({56, 0}, in(7, 9)); },
    .special = [] {
      opening(6);
      pace(.4);
      cry(1, in(1, 3));
      hit(in(7, 8));
      go(8, in(8, 12));
      burst({57, 0}, in(13, 14));
      carry(below(13));
      push(6, from(13));
    },
  };

  // Hioznith: in the water it attacks from below
  fighter(429) = Style{
    .first   = [] { go(12, past(1, 4));  hit(in(2, 4)); },
    .second  = [] { breatheFire({26, 18}, in(4, 9), "snd_Sand_Attack", {4, 8}, {3, -3}, "spr_SandBarr01"); },
    .special = [] {
      opening(6, 25);
      pace(.4);
      low(in(6, 17));
      rush(in(9, 16));
      if (in(9, 16) && gap() <= 20) skip(16);
      turn(past(9, 16));
      burst({0, 0}, in(18, 20));
      loop(5, past(19, 21), 2);
    },
    .own     = {{burrow, [] { dig(); }},
                {tunnel, [] { tunnelOn(71, 29); }}},
    .always  = [] { if (on(aquatic)) digWhenFar(); },
  };

  // Staivel: faster among trees
  fighter(430) = Style{
    .first   = [] { hoverDash(on(natural) ? 10 : 7); },
    .second  = [] { shot({18, 6}, in(4, 6)); },
    .special = [] { pushBlast(on(natural) ? 5 : 3); },
    .own     = {{walk, [] { go(on(natural) ? 6.5 : 4.5); }},
                {jump, [] { leap(on(natural) ? 14 : 12); }},
                {won, [] { pace(.35); }}},
  };

  // Heazmeth: in the desert it attacks from below
  fighter(431) = Style{
    .walk = 4.5,
    .first   = [] { go(9, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({8, 17}, in(5, 7)); },
    .special = [] {
      opening(8, 25);
      pace(.4);
      sound("snd_exp04", in(1, 1.4));
      burst({11, 0}, in(10, 12), {.tied = true});
      lasts(20);
    },
    .own     = {{jump, [] { on(arid) ? leap(12, -5, 3) : leap(12); }},
                {burrow, [] { dig(); }},
                {tunnel, [] { tunnelOn(71, 1); }},
                {won, [] { pace(.35); }}},
    .always  = [] { if (on(arid)) digWhenFar(); },
  };

  // Staivel
  fighter(432) = Style{
    .walk = 6.5, .jump = 13,
    .first   = [] { hoverDash(10); },
    .second  = [] { shot({15, 16}, in(4, 6)); },
    .special = [] { pushBlast(5); },
    .own     = {{won, [] { pace(.35); }}},
  };

  // Baekbax: flies to and fro across the arena and drops bombs
  fighter(433) = Style{
    .jump = 12,
    .first   = [] {
      up(3.6, past(2, 4.01));
      go(10, past(4, 9));
      up(3, past(4, 9));
      wave({18, 46}, in(4, 6), {.rides = true});
      cry("snd_BugNoise02", in(4, 6));
    },
    .second  = [] { shot({16, 7}, in(4, 6), aimed); },
    .special = [] { bombingRun(16, 5); },
    .own     = {{walk, [] { pose("idle");  go(3.7); }},
                {won, [] { pace(.3); }}},
  };

  // Laevop: sends shocks along the ground
  fighter(434) = Style{
    .walk = 4,
    .first   = [] {
      pace(.45);
      hit(in(3, 3.5));
      sound("snd_genericShot01", in(3, 3.5));
      for (int i = 0; i < 3; ++i) soften(wave({45 + 60 * i, 0}, in(4 + 2 * i, 5 + 2 * i)), 1.8);
      lasts(18);
    },
    .second  = [] { pace(.5);  go(-4, past(3, 6));  shot({73, 38}, in(5, 7)); },
    .special = fighter(366).special,
  };

  // Boukpop (Gold)
  fighter(435) = Style{
    .temper = wary, .walk = 2.8, .jump = 8.5, .hop = {-4, 2},
    .first   = lunge,
    .second  = [] { shot({35, 35}, in(5, 7)); },
    .special = [] {
      opening(7);
      pace(.4);
      driftBehindBeam({17, 21}, in(9, 11), in(9, 19));
      sound("snd_Steam", in(19, 21));
    },
  };

  // Boukpop: rises on its own fire
  fighter(436) = Style{
    .temper = wary, .walk = 2.8, .jump = 8.5,
    .first   = [] { go(8, past(1, 7));  up(1.8, past(1, 6));  hit(in(2, 4));  sound("snd_fire_S", in(2, 4)); },
    .second  = lunge,
    .special = fighter(435).special,
  };

  // Boukpop: two cannons
  fighter(437) = fighter(39);
  fighter(437).first = [] {
    sound("snd_cannon_S", in(5, 7));
    bomb({-2, 31}, in(5, 7), {.forward = 3, .up = between(3, 5)});
    bomb({25, 34}, in(5, 7), {.forward = 6, .up = between(3, 5)});
  };
  fighter(437).second = [] { shot({9, 21}, in(4, 6)); };

  // Plyvop: leaps back, then dashes through the foe
  fighter(438) = Style{
    .temper = brawler, .walkShot = false, .jump = 12,
    .first   = [] { pace(.5);  go(8, past(3, 6));  hit(in(4, 4.5));  chain(second, past(6)); },
    .second  = [] { pace(.5);  go(-12, in(1, 4));  up(4, in(1, 4));  go(24, in(5, 10));  hit(in(5, 6)); },
    .special = fighter(82).special,
  };

  // Brousfix; its kin hop back from their bomb, too
  fighter(440) = Style{
    .walk = 2.7,
    .first   = lunge,
    .second  = [] { shot({20, 11}, in(7, 9)); },
    .special = fighter(59).special,
  };

  // Leaxkok: a flame that goes out when it stops
  fighter(441) = Style{
    .walk = 2.7, .hop = {-4, 2},
    .first   = [] { pace(.4);  wave({9, 12}, in(4, 6), {.tied = true});  lasts(11); },
    .second  = [] { shot({10, 15}, in(5, 7)); },
    .special = fighter(59).special,
    .own     = {{won, [] { pace(.2); }}},
  };

  // Leaxkok: a breath of frost that ends when it stops
  fighter(442) = Style{
    .temper = brawler, .walk = 2.7, .walkShot = false, .hop = {-4, 2},
    .first   = lunge,
    .second  = [] { pace(.4);  wave({9, 12}, in(5, 7), {.tied = true});  lasts(12); },
    .special = fighter(59).special,
  };

  // Leaxkok: wraps itself in smoke; two shots
  fighter(443) = Style{
    .walk = 2.7,
    .first   = [] { breatheFire({9, 14}, in(5, 11), "snd_smoke", {4, 8}, {3, -3}, "spr_Smoke01"); },
    .second  = [] { shot({20, 11}, in(5, 7));  shot({20, 11}, in(9, 11)); },
    .special = fighter(59).special,
  };

  // Leaxkok
  fighter(444) = Style{
    .temper = brawler, .walk = 2.7,
    .first   = lunge,
    .second  = dive,
    .special = fighter(59).special,
  };

  // Leaxkok
  fighter(445) = Style{
    .temper = wary, .walk = 2.7, .hop = {-4, 2},
    .first   = dive,
    .second  = fighter(440).second,
    .special = fighter(59).special,
  };

  // Sunjiplez: three shots at once; three blasts at the foe's feet
  fighter(448) = Style{
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { for (Place muzzle : {Place{23, 36}, Place{37, 20}, Place{-2, 20}}) shot(muzzle, in(5, 7)); },
    .special = [] {
      opening(12, 25);
      pace(.4);
      cry("snd_Charge", in(4, 5));
      burst(ground(78), in(14, 16));
      for (int x : {50, 104}) burst(ground(x), in(18, 20));
    },
  };

  // Byntek
  fighter(452) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(5, past(2, 5));  hit(in(3, 5)); },
    .special = [] { breathe(7, in(9, 17), in(9, 11), {14, 7}); },
  };

  // Mykdix
  fighter(453) = Style{
    .first   = [] { go(7, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({18, 14}, in(4, 6)); },
    .special = [] {
      opening(9, 25);
      pace(.3);
      stream({18, 14}, in(10, 19));
      hit(in(10, 12));
      cry(1, in(21, 23));
    },
  };

  // Janrish
  fighter(455) = Style{
    .far = 30, .near = 10, .temper = baby,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .special = [] { opening(6, 25);  pace(.3);  stream({21, 11}, in(8, 16));  hit(in(8, 9)); },
  };

  // Rervith: sweeps through the arena, from wall to wall
  fighter(457) = Style{
    .far = 30, .near = 10, .temper = baby, .walk = 4,
    .first   = [] { pace(past(2, 7) ? .5 : .4);  go(8, past(2, 7));  lift(2, past(2, 7));  hit(in(3, 5)); },
    .special = [] {
      opening(6, 25);
      pace(.3);
      go(18, in(7, 18));
      lift(.5, in(7, 18));
      if (in(7, 18)) turnNearWall(30);
      hit(in(7, 9));
    },
  };

  // Gezis: calls a swarm
  fighter(460) = Style{
    .walk = 3.2, .jump = 11,
    .first   = [] { pace(past(2, 8) ? .5 : .4);  go(6, past(2, 8));  hit(in(3, 5)); },
    .second  = [] { sound("snd_swoosh", in(4, 6));  shot({15, 11}, in(4, 6)); },
    .special = [] {
      opening(8);
      pace(.3);
      cry("snd_BugNoise02", in(2, 3));
      go(-6, in(10, 20));
      sound("snd_BugNoise02", every(5, in(10, 20)));
      Place edge = room(me->facing > 0 ? 1 : 537, me->height() + between(5, 50));
      if (Attack* s = shot(edge, every(5, in(10, 20)))) s->weaker = 1.8;
    },
  };

  // Jiosant
  fighter(461) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { pace(past(3, 10) ? .6 : .4);  go(8, past(3, 10));  hit(in(3, 3.5)); },
    .second  = [] { shot({36, 26}, in(4, 6));  go(-4, in(4, 7)); },
    .special = [] {
      opening(11, 25);
      pace(.5);
      sound("snd_Charge", in(1, 2));
      driftBehindBeam({36, 26}, in(12, 14), in(12, 23));
    },
  };

  // Poupeasina: three bombs, for near, middling and far foes
  fighter(462) = Style{
    .jump = 12, .hop = {-4, 2},
    .first   = [] {
      sound("snd_missile", in(4, 6));
      bomb({18, 61}, in(4, 6), {.up = between(3, 6), .lob = {30, 1, 3}});
      bomb({8, 54}, in(4, 6), {.up = between(3, 6), .lob = {25, 4, 7}});
      bomb({27, 54}, in(4, 6), {.up = between(3, 6), .lob = {20, 6, 10}});
    },
    .second  = [] { go(-4, in(1, 5));  shot({41, 19}, in(5, 7), aimed); },
    .special = [] {
      opening(12, 25);
      pace(.4);
      sound("snd_Charge", in(1, 2));
      driftBehindBeam({41, 16}, in(13, 15), in(12, 22));
    },
  };

  // Faifop: the second half of its health makes it faster
  fighter(463) = Style{
    .jump = 12,
    .first   = [] {
      pace(isDesperate() ? .65 : .45);
      go(isDesperate() ? 18 : 14, past(2, 7));
      hit(in(3, 5));
      hit(in(5, 7));
    },
    .second  = [] { pace(isDesperate() ? .6 : .4);  shot({21, 31}, in(4, 6)); },
    .special = [] {
      opening(10, 25);
      cry(1, in(2, 3));
      runDown(past(11, 43), 35, 20, .7);
      hit(in(12, 14));
    },
    .own     = {{walk, [] { go(isDesperate() ? 6 : 5); }}},
  };

  // Brouzvyx: three blows, three bombs; hard to stop
  fighter(464) = Style{
    .jump = 8, .armour = 2,
    .first   = [] {
      if (gap() > 5) go(7, past(5, 12));
      for (int f : {5, 7, 9}) hit(in(f, f + 1));
    },
    .second  = [] {
      for (int f : {4, 7, 10}) sound("snd_gun", in(f, f + 1));
      bomb({22, 49}, in(4, 5), {.forward = 4, .up = -2});
      bomb({24, 55}, in(7, 8), {.forward = 10, .up = -2});
      bomb({26, 60}, in(10, 11), {.forward = 15, .up = -2});
    },
    .special = [] {
      opening(8, 40);
      pace(below(12) ? .3 : .5);
      stream({19, 39}, in(9, 25), {8, 12}, {-3, -6});
      stream({21, 39}, in(9, 25), {10, 14}, {-4, -10});
      hit({30, 0}, in(9, 10));
    },
  };

  // Kiovwish
  fighter(466) = Style{
    .temper = {{7, 7, 7, 7, 8, 8, 4, 4}, {7, 7, 4, 4, 4}}, .hop = {-4, 2},
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({33, 21}, in(4, 6)); },
    .special = [] { opening(9, 20);  pace(.4);  cry("snd_Splash", in(4, 6));  burst({21, 22}, in(10, 12), beam); },
  };

  // Stavgorn: leaps back, throws its claw, draws the foe in with it and shoots
  fighter(467) = Style{
    .far = 80, .near = 40, .hop = {-4, 2},
    .first   = [] { go(3, past(2, 5));  hit(in(3, 5), {.size = 1.6}); },
    .second  = [] {
      shot({67, 43}, in(5, 7), aimed);
      if (in(7, 9) && oneIn(6)) next(second);
    },
    .special = [] {
      opening(8, 25);
      pace(below(9) ? .3 : .5);
      go(-12, in(2, 6));
      up(7, in(2, 2.8));
      if (Attack* grip = hit(in(9, 11), {.size = 9})) grip->single = true;     // across half the arena
      if (Attack* c = prop(claw, {243, 24}, in(9, 10), {.tied = true, .size = 1.5})) c->angle = 90 * me->facing, c->life = 8;
      reachOut(243, in(9, 10));
      reachOut(262, in(10, 11));
      reachOut(155, in(11, 12));
      reachOut(66, in(12, 13));
      if (past(14, 15) && !foe->isHurt()) skip(50);
      for (double f : {16., 21., 26., 31., 36., 37.5, 41., 46.}) shot({67, 43}, in(f, f + 1), aimed);
      lasts(52);
    },
  };

  // Maestez: leaps up and back and throws two bombs from there
  fighter(471) = Style{
    .walk = 4.2,
    .first   = [] { pace(.6);  go(15, past(2, 5));  hit(in(3, 3.5));  chain(second, past(6)); },
    .second  = [] { pace(.4);  shot({28, 42}, in(4, 6), aimed); },
    .special = [] {
      opening(10, 30);
      pace(.4);
      cry(1, in(1, 1.5));
      go(-16, in(10, 12));
      up(15 - me->gravity, in(10, 12));
      up(.8, past(13, 16));
      bomb({23, 25}, in(13, 15), {.forward = 4, .size = 1.5});
      bomb({50, 34}, in(13, 15), {.forward = 10, .size = 1.5});
      land(past(19, 25));
    },
  };

  // Shuxkozfar: runs the foe down, and hops for joy
  fighter(473) = Style{
    .first   = [] { pace(below(6) ? .6 : .4);  go(6, past(4, 7));  hit(in(5, 7)); },
    .second  = [] { pace(.4);  shot({17, 14}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      runDown(past(7, 29), 25);
      hit(in(7, 9));
      for (int f : {33, 37}) {
        up(3.5, in(f, f + 1));
        cry(1, in(f, f + 1));
      }
    },
  };

  // Taekjop
  fighter(475) = Style{
    .walk = 4,
    .first   = [] { go(9, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { wave({30, 9}, in(3, 3.5));  wave({40, 48}, in(5, 6.5)); },
    .special = [] { opening(6, 25);  runDown(past(8, 46), 12);  hit(in(7, 9)); },
  };

  // Braedell: as fast as it is well; five times through the foe and back
  fighter(478) = Style{
    .first   = [] {
      go(-std::clamp(me->health() * 4, 1., 5.), in(1, 4));
      go(std::clamp(me->health() * 15, 5., 15.), in(6, 11));
      hit(in(6, 8));
    },
    .second  = [] { shot({10, 10}, in(5, 7)); },
    .special = [] {
      opening(8);
      pace(in(9, 59) ? .8 : .35);
      cry(1, in(1, 2));
      hit(in(9, 11));
      double speed = std::clamp(me->health() * 50, 10., 50.);
      for (int f = 9; f <= 49; f += 10) {
        go(speed, in(f, f + 2.01));
        go(-speed, in(f + 5, f + 7.01));
      }
      cry(1, in(59, 60));
    },
    .own     = {{walk, [] { go(std::clamp(me->health() * 7, 3., 7.)); }}},
  };

  // Brionzux: faster on stone; four blasts roll out along the ground
  fighter(479) = Style{
    .temper = brawler,
    .first   = [] { go(on(stony) ? 15 : 10, past(4, 9));  hit(in(4, 6)); },
    .second  = [] { go(on(stony) ? 8 : 6, in(2, 4));  hit(in(2, 4)); },
    .special = [] {
      opening(8, 30);
      pace(.4);
      for (int f : {9, 12, 15, 18}) burst(ground(25), in(f, f + 2), {.forward = 10});
    },
    .own     = {{walk, [] { go(on(stony) ? 5 : 3); }}},
  };

  // Dytrosvok: rises, spraying shots
  fighter(482) = Style{
    .first   = [] { go(-4, past(3, 5));  wave({28, 9}, in(5, 7), {.size = 2.5}); },
    .second  = [] { shot({13, 16}, in(4, 6)); },
    .special = [] {
      opening(6);
      pace(.4);
      cry(1, in(1, 3));
      up(2, in(1, 15));
      hail({8, 15}, in(7, 15), 3);
      land(past(16, 21));
    },
  };

  // Zeavtez
  fighter(483) = Style{
    .first   = [] { go(-2, in(1, 3));  go(10, past(3, 9));  hover(past(3, 9));  hit(in(4, 6)); },
    .second  = [] { shot({40, 19}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      cry(1, in(7, 8));
      up(1.5, in(2, 19));
      hail({46, 24}, in(8, 19), 1.5);
    },
  };

  // Syjoukrurk: leaps high and dives at the foe
  fighter(484) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { go(8, past(3, 8));  hit(in(4, 6)); },
    .second  = [] {
      go(10, past(4, 7));
      up(0, below(1));
      up(15, past(1, 2));
      up(-30, past(5, 8));
      hit(in(6, 8));
    },
    .special = [] { opening(10, 40);  runDown(past(11, 45), 10);  hit(in(12, 14)); },
    .own     = {{won, [] { pace(.4); }}},
  };

  // Feangira: runs through its own explosions
  fighter(485) = Style{
    .walk = 4, .jump = 11,
    .first   = [] { pace(past(3) ? .55 : .45);  go(-5, in(1, 3));  go(18, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { pace(.5);  shot({50, 25}, in(4, 6));  chain(first, past(6)); },
    .special = [] {
      opening(10, 30);
      cry(1, in(4, 5));
      runDown(past(10, 45), 10);
      hit(in(11, 13));
      for (int i = 0; i < 9; ++i) burst({i % 2 ? 69 : 53, 0}, in(11 + 4 * i, 13 + 4 * i));
    },
  };

  // Kiovwish: may shoot again and again
  fighter(487) = fighter(466);
  fighter(487).first = [] { pace(.5);  go(9, past(3, 6));  hit(in(4, 6)); };
  fighter(487).second = [] {
    pace(.4);
    shot({33, 21}, in(4, 6));
    if (in(7, 9) && oneIn(6)) next(second);
  };

  // Briostek
  fighter(488) = Style{
    .walk = 4.2,
    .first   = [] { pace(past(2, 8) ? .5 : .4);  go(20, past(2, 8));  hit(in(3, 5));  chain(second, from(8)); },
    .second  = [] { pace(.55);  go(-5, in(1, 6));  shot({32, 55}, in(5, 7), aimed); },
    .special = [] {
      opening(14, 50);
      pace(below(15) ? .55 : .4);
      cry("snd_ChargeBlast01", in(1, 2));
      burst({27, 46}, in(15, 17), beam);
    },
    .own     = {{won, [] { pace(.4); }}},
  };

  // Stuslova: Drimvask: calls a dragon that stays and fights beside it
  fighter(489) = Style{
    .walk = 4, .jump = 12,
    .first   = [] {
      if (gap() > 20) go(12, past(1, 3)), go(12, past(3, 5));
      hit(in(2, 3));
      hit(in(4, 5));
    },
    .second  = [] { shot({21, 46}, in(4, 6), aimed); },
    .special = [] {
      opening(12, 40);
      pace(in(14, 43) ? .5 : .3);
      callDragon(50, in(3, 5));
      hit(in(14, 16));
      if (gap() > 20) go(15, in(14, 43));
    },
  };

  // Fonvobb: its blast hunts the foe and keeps it in the air
  fighter(496) = Style{
    .first   = [] {
      pace(.4);
      for (int f : {3, 6}) {
        go(10, in(f, f + 2));
        hit(in(f, f + 2));
      }
      if (in(7, 9) && oneIn(6)) turn(), next(first, 1);
      lasts(10);
    },
    .second  = [] {
      go(2 + gap() / 20, in(3, 5));
      up(0, below(1));
      up(25, past(2, 3));
      up(-30, past(4, 8));
      land(past(4, 7));
      wave({4, 0}, in(7, 9));
    },
    .special = [] {
      opening(8, 40);
      pace(in(10, 33.01) ? .6 : .4);
      cry(1, in(1, 3));
      if (gap() > 20) go(20, in(10, 33));
      hit(in(10, 12));
      if (burst(ground(65), in(36, 38), {.seeks = 4})) up(14);
      land(in(41, 50));
      lasts(52);
    },
    .own     = {{won, [] { pace(.3); }}},
    .always  = [] { updraft(6); },
  };

  // Saxrina: fire springs from its sword
  fighter(497) = Style{
    .temper = {{7, 7, 7, 7, 8, 8, 4, 4}, brawler.close}, .walkShot = false,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { wave({12, 0}, in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.5);
      stream({54, 48}, in(9, 25), {8, 12}, {3, -1});
      stream({54, 34}, in(9, 25), {8, 12}, {1, -3});
      hit({20, 0}, in(9, 11));
    },
    .own     = {{won, [] { pace(.35); }}},
  };
}

}
