// Fighters 101 to 200.
#include "battle/behaviours/tricks.h"

#include <algorithm>

namespace battle {
// clang-format off

static void hideInBook(Frames f) {
  low(f);
  prop("notebook, purple", {0, 10}, f, {.tied = true, .size = 1.5});
}

static void spin(Attack& a) { a.angle -= 10 * me->facing; }

// A bomb that bursts in the air at once, out of a cloud.
static void burstOut(Place where, Frames f, double size = 1) {
  if (!once(f)) return;
  stream(where, now, {0, 0}, {0, 0}, {.weight = 0});
  if (Attack* b = bomb(where, now, {.weight = 0, .bursts = true, .size = size}))
    b->single = true, b->life = 0, b->depth = 135;        // behind the fighters, whom it would hide
}

// Nine dashes, to and fro.
static void dashAbout() {
  pace(below(13) ? .3 : .8);
  hit(in(14, 16));
  for (int f : {14, 26, 38, 50, 62}) go(50, in(f, f + 4));
  for (int f : {20, 32, 44, 56}) go(-50, in(f, f + 4));
}

// A blow or a shot of its master makes every card on the field shoot, too.
constexpr const char* card = "obj_QuinostCard";

// Two bombs, one for a near foe and one for a far one.
static void twinThrow(Frames f, double height, double speed, Lob near = {30, 2, 12}, Lob far = {15, 6, 20}) {
  bomb({-17, height}, f, {.up = speed, .lob = near});
  bomb({37, height - 2}, f, {.up = speed, .lob = far});
}

static void cling(Attack& a) {
  a.x = foe->x;
  a.y = foe->middle();
}

// Frame 2 lasts until the microphone has come down into its hand.
static void catchMicrophone() {
  const char* name = "obj_Taezpire_Microphone";
  prop(name, {24, 199}, below(2), {.up = -6, .weight = 0});
  if (past(2, 5)) skip(2);
  for (Attack* m : mine(Strike::prop, name))
    if (below(5) && (gap(*m) <= 5 || ++me->count > 60)) m->remove(), skip(5);
}

void fighters101to200() {
  // Jaeztez: carries the foe along, then blasts it away
  fighter(103) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { pace(.4);  go(8, past(1, 4));  hit(in(2, 2.5)); },
    .second  = [] { pace(past(1, 12) ? .6 : .4);  go(7, past(1, 12));  hit(in(2, 2.5)); },
    .special = [] {
      opening(6);
      pace(.4);
      cry(1, in(1, 3));
      hit(in(7, 8));
      go(12, in(8, 12));
      burst({57, 0}, in(13, 14));
      carry(below(13));
      push(6, from(13));
    },
  };

  // Pluzvire: keeps a little distance for its wave
  fighter(104) = Style{
    .jump = 9,
    .first   = [] { go(gap() < 15 ? -2 : 3, past(2, 4));  wave({53, 0}, in(4, 6)); },
    .second  = [] { shot({58, 23}, in(5, 7)); },
    .special = [] { opening(17);  pace(below(16) ? .8 : .3);  march(5, 19); },
  };

  // Pekane: blows hearts; its blasts run outwards to both sides
  fighter(105) = Style{
    .jump = 12,
    .first   = [] {
      stream({24, between(10, 50)}, in(2, 6), {4, 8}, {-2, 2}, {.weight = 0});
      cry("snd_Heart_FX", in(2, 6));
    },
    .second  = [] { shot({36, 35}, in(5, 7)); },
    .special = [] {
      opening(20, 30);
      pace(below(19) ? .8 : .3);
      lift(2, past(21, 30));
      for (int f : {22, 25, 28}) {
        burst(ground(30), in(f, f + 1), {.forward = 4});
        burst(ground(-30), in(f, f + 1), {.forward = -4});
      }
    },
  };

  // Plulrith: fades away from a blow
  fighter(106) = Style{
    .jump = 11, .hop = {-4, 2},
    .first   = [] { go(8, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({31, 32}, in(4, 6)); },
    .ability = fighter(47).ability,
    .special = [] { opening(7, 25);  pace(past(8, 36) ? 1 : .4);  rage(in(9, 10), in(9, 34)); },
  };

  // Stainhop: strikes and shoots at once
  fighter(107) = Style{
    .walkShot = false,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 4.5));  shot({43, 25}, in(4, 4.5)); },
    .second  = [] {
      go(-.3, in(4, 10));
      stream({4, 26}, in(4, 10), {4, 8}, {1, -3});
      cry("snd_Generic_Magic01", in(4, 10));
    },
    .special = [] {
      opening(13, 25);
      pace(below(15) ? .5 : .3);
      cry("snd_Cry36_00", in(14, 15));
      doubleBreath({32, between(5, 95)}, {30, between(5, 95)}, in(15, 27));
    },
    .own     = {{walk, [] { go(3);  if (once(from(2)) && oneIn(3)) next(first); }}},
  };

  // Bruzjoufax
  fighter(108) = Style{
    .first   = [] { go(8, in(2, 4));  hit(in(2, 4)); },
    .second  = [] { shot({17, 17}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(below(8) ? .4 : .3);
      cry(3, in(9, 10));
      doubleBreath({16, 22}, {16, 24}, in(9, 23));
    },
  };

  // Trinzedrek: drops bombs as it flies over the foe
  fighter(110) = Style{
    .jump = 10.5,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({40, 24}, in(4, 6)); },
    .special = [] {
      opening(7, 30);
      pace(.3);
      up(4, in(9, 22));
      go(3, in(9, 22));
      for (int f = 10; f < 20; f += 2) bomb({31, 17}, in(f, f + 1), {.forward = 5});
      if (over()) next(jump), me->mayJump = false;
    },
  };

  // Kaishel: slow, and hard to stagger
  fighter(111) = Style{
    .walk = 2.5, .jump = 8, .armour = 1,
    .first   = [] {
      if (me->skin == 2) pose("atk03");
      go(3, past(3, 6));
      hit(in(4, 5));
      hit(in(6, 7));
    },
    .second  = [] { bomb({6, 45}, in(5, 7), {.up = 6, .lob = {30, 2, 10}}); },
    .special = [] {
      opening(6, 30);
      pace(past(8) ? .5 : .3);
      stream({12, 18}, in(8, 24), {8, 12}, {.5, -1});
      stream({12, 18}, in(8, 24), {10, 14}, {0, -2});
      hit({10, 0}, in(8, 9));
    },
  };
  fighter(111, 2) = fighter(111);
  fighter(111, 2).art = "d412_*";

  // Vuleth: breathes out of its back
  fighter(112) = Style{
    .first   = [] { go(7, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { shot({18, 23}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(.5);
      cry("snd_Evil_Shot", in(4, 6));
      stream({-10, 21}, in(8, 23), {8, 12});
      stream({-8, 21}, in(8, 23), {10, 14}, {6, -5});
      hit(in(8, 9));
    },
  };

  // Brylvev: takes off in a spinning blast, and the foe with it; can stun the foe
  fighter(113) = Style{
    .walk = 4,
    .first   = fighter(95).first,
    .second  = fighter(95).second,
    .ability = fighter(95).ability,
    .special = [] {
      opening(6);
      pace(below(5) ? .3 : .6);
      lift(4, in(7, 16));
      if (Attack* blast = burst({8, 28}, in(8, 9), {.rides = true, .size = 2})) blast->act = spin;
      land(past(18, 23));
      bearUp();
    },
  };

  // Mesjul: frost on all sides
  fighter(115) = Style{
    .first   = [] { go(7, past(3, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({32, 21}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(.3);
      stream({-10, 33}, in(8, 19), {-12, -8});
      stream({10, 33}, in(8, 19), {10, 14}, {6, -5});
      stream({0, 33}, in(8, 19), {-5, 5}, {-10, 10});
      hit(in(8, 10));
    },
  };

  // Ruxquymova: drives the foe across the arena
  fighter(117) = Style{
    .walk = 3.7,
    .first   = [] { pace(past(2, 7) ? .55 : .4);  go(10, past(2, 7));  hit(in(3, 4.5)); },
    .second  = [] { shot({36, 19}, in(5, 7)); },
    .special = [] {
      opening(7);
      pace(below(8) ? .3 : .8);
      go(7, in(7, 36));
      hit(in(8, 9));
      carry();
    },
  };

  // Vizvire: a fountain of bombs
  fighter(118) = Style{
    .first   = [] { go(7, past(1, 5));  hit(in(4, 4.5)); },
    .second  = [] { bomb({12, 25}, in(4, 6), {.up = 6, .lob = {25, 4, 15}}); },
    .special = [] {
      opening(8);
      pace(below(10) ? .3 : .6);
      bomb({-5, 25}, every(5, in(11.8, 26)), {.forward = between(-6, 6), .up = 10, .size = 1.6});
    },
  };

  // Plivoxar: its wings cut far ahead
  fighter(119) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5));  shot({72, 29}, in(3, 3.5), {.look = "spr_power11"}); },
    .second  = [] { go(-3, in(4, 8));  shot({36, 30}, in(4, 6), {.look = "spr_Wide_Breath"}); },
    .special = [] {
      opening(11, 50);
      pace(in(13, 26) ? .4 : .5);
      lift(.5, in(1, 11));
      go(-.5, in(1, 11));
      cry(1, in(12, 14));
      hit(in(13, 15));
      go(15, in(13, 26));
      if (foe->isHurt()) foe->hspeed = .8 * me->hspeed;
    },
  };

  // Kekzobb: creeps up to the foe and rises with it on a pillar of fire
  fighter(120) = Style{
    .walk = 3.5,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { pace(below(6) ? .6 : .4);  shot({23, 43}, in(6, 8)); },
    .special = [] {
      opening(12, 25);
      pace(below(13) ? .5 : .4);
      if (gap() > 15) chase(2, below(13));
      lift(4, in(13, 25));
      burst(ground(0), in(14, 15), {.size = 2.2});
      land(past(29, 34));
      bearUp(2);
    },
    .own     = {{jump, [] { flyWhileWell(); }}},
  };

  // Nursun: flies above the foe and lets the light fall
  fighter(121) = Style{
    .jump = 12,
    .first   = [] { pace(.4);  go(8, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { pace(below(7) ? .9 : .4);  go(-2, in(8, 11));  shot({34, 42}, in(8, 10)); },
    .special = [] {
      opening(16);
      bool isAbove = flyTo(room(foe->x, 114), 8, in(1, 16));
      pace(isAbove ? .3 : .05, in(1, 16));
      if (isAbove && below(7)) skip(7);
      pace(.4, past(9, 29));
      hover(past(9, 29));
      if (once(in(8, 10))) stream(room(me->x, 146), now, {0, 0}, {0, 0}, {.weight = 0});
      burst(ground(0), in(17, 19));
      land(past(28, 37));
    },
  };

  // Stiogost: a bolt that does not end
  fighter(122) = Style{
    .first   = [] { go(8, past(1, 3));  wave({11, 41}, in(3, 5)); },
    .second  = [] { shot({28, 17}, in(4, 6)); },
    .special = [] {
      opening(13, 25);
      pace(.4);
      sound("snd_Charge", in(3, 3.5));
      if (Attack* bolt = burst({10, 46}, in(15, 17), beam)) bolt->life = 60;
      replay(3, in(22, 24), 14);
    },
  };

  // Wulfost: flies on and drops bombs in pairs, each pair wider than the last
  fighter(123) = Style{
    .jump = 12,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({24, 23}, in(4, 6));  shot({56, 26}, in(4, 6)); },
    .special = [] {
      opening(8);
      pace(below(8) ? .3 : .6);
      lift(4, in(1, 10));
      lift(.3, in(10, 22));
      go(.8, in(10, 22));
      double wide = me->frame / 2 - 4 + me->facing;
      bomb({6, 14}, every(6, in(10.4, 22)), {.forward = -wide});
      bomb({29, 19}, every(6, in(10.4, 22)), {.forward = wide});
    },
  };

  // Kylwul: breathes fire, and strikes out of its flight
  fighter(124) = Style{
    .temper = {balanced.mid, {7, 7, 8, 4}}, .walk = 5, .walkShot = false,
    .first   = [] {
      pace(past(3, 10) ? .8 : .4);
      if (!me->onFloor()) go(8);
      go(15, past(3, 10));
      hit(in(3, 3.5));
    },
    .second  = [] {
      pace(.4);
      go(-1, in(5, 10));
      stream({45, 23}, in(5, 10), {4, 8}, {1, -3});
      cry("snd_fire_M", in(5, 10));
    },
    .special = [] { opening(12, 25);  cry(1, in(2, 4));  go(-3, past(9, 12));  dashAbout(); },
    .own     = {{jump, [] { flyWhileWell(); }}},
  };

  // Kivtheklel: faster on stone
  fighter(125) = Style{
    .temper = brawler, .walkShot = false, .jump = 9,
    .first   = [] { pace(.4);  go(on(stony) ? 10 : 8, past(2, 5));  hit(in(3, 4)); },
    .second  = [] { pace(below(3) ? .4 : .3);  go(on(stony) ? 6 : 3, past(1, 4));  hit(in(2, 2.5)); },
    .special = [] { opening(8, 15);  pace(.3);  cry(1, in(1, 3));  march(5, 10); },
    .own     = {{walk, [] { go(on(stony) ? 5 : 4); }}},
  };

  // Plyjix: hides in its book while that does the work
  fighter(126) = Style{
    .first   = [] { go(8, past(1, 3));  wave({0, -10}, in(3, 5));  hideInBook(in(3, 10)); },
    .second  = [] { shot({23, 36}, in(4, 6)); },
    .special = [] {
      opening(7);
      pace(below(8) ? .4 : .6);
      hideInBook(in(9, 17));
      burst({0, 75}, in(9, 11), {.size = 2.6});
      updraft(5);
    },
  };

  // Kasdun: five blasts in the air, further and further away
  fighter(128) = Style{
    .walk = 4,
    .first   = [] { go(8, past(3, 6));  hit(in(4, 5.5)); },
    .second  = [] { shot({37, 31}, in(4, 6)); },
    .special = [] {
      opening(5);
      pace(below(6) ? .3 : .5);
      for (auto [ahead, f] : {std::pair{0, 7}, {140, 11}, {-140, 16}, {280, 20}, {-280, 24}})
        burstOut(air(ahead, 47), in(f, f + 1), 2.2);
    },
  };

  // Wisdane: rises between crossing blasts, and the foe with it
  fighter(129) = Style{
    .first   = [] { go(8, past(1, 4));  go(8, past(5, 8));  hit(in(2, 4));  hit(in(6, 8)); },
    .second  = [] { shot({7, 20}, in(4, 6)); },
    .special = [] {
      opening(7);
      pace(below(8) ? .3 : .4);
      lift(1, in(8, 18));
      for (int f : {9, 16}) {
        burst({40, 22}, in(f, f + 1));
        burst({-40, -22}, in(f, f + 1));
      }
      burst({-40, 22}, in(13, 14));
      burst({40, -22}, in(13, 14));
      land(past(18, 25));
      bearUp(2);
      push(0);
    },
  };

  // Dreltar: howls at night
  fighter(131) = Style{
    .temper = brawler, .walk = 4.5, .walkShot = false,
    .first   = [] { pace(.4);  go(8, past(2, 7));  up(6.5, past(2, 3));  hit(in(3, 4)); },
    .second  = [] { pace(.4);  go(8, past(1, 5));  hit(in(2, 3)); },
    .ability = [] { pose("atk03");  pace(.6);  cry(1, in(2, 4));  lasts(10); },
    .special = [] { opening(11);  pace(.5);  cry(1, in(2, 4));  doubleBreath({25, 13}, {28, 13}, in(13, 29)); },
  };

  // Krouxthith: the healthier, the faster
  fighter(132) = Style{
    .temper = {{7, 7, 8, 8, 8, 4, 4}, {7, 7, 4, 3, 4, 4}},
    .first   = [] { pace(.4);  shot({32, 38}, in(4, 6), {.aimed = true, .look = "spr_bullet24"}); },
    .second  = [] { pace(.4);  shot({20, 40}, in(4, 6), {.look = "spr_power43"}); },
    .special = [] {
      opening(13, 25);
      pace(.4);
      burst({3, 41}, in(14, 16), {.rides = true, .beam = true});
      go(-.4, in(14, 17));
      hover(in(14, 17));
      replay(2, in(17, 18), 14);
    },
    .own     = {
      {walk, [] { go(std::clamp(me->health() * 7, 3., 7.)); }},
      {jump, [] {
        double far = std::clamp(me->health() * 8, 4., 8.);
        leap(10, me->player || me->facing > 0 ? -far : far, 2);
      }},
    },
  };
  fighter(132, 2) = fighter(132);
  fighter(132, 2).art     = "d132_*_1";
  fighter(132, 2).first   = [] { pace(.4);  shot({35, 27}, in(5, 7), {.look = "spr_LaserGREEN"}); };
  fighter(132, 2).second  = [] { pace(below(9) ? .6 : .4);  shot({1, 27}, in(9, 11), {.look = "spr_power12"}); };
  fighter(132, 2).special = [] {
    opening(9, 25);
    pace(.4);
    burst({23, 23}, in(11, 12), {.rides = true, .beam = true});
    go(-.4, in(11, 17));
    hover(in(11, 17));
  };

  // Draizkorn (Warden): runs the foe down
  fighter(133) = Style{
    .temper = brawler, .walk = 4.5, .walkShot = false, .jump = 11,
    .first   = [] { pace(.4);  go(10, past(3, 7));  up(5.5, past(4, 5));  hit(in(4, 5)); },
    .second  = [] { pace(below(4) ? .6 : .4);  go(12, past(3, 6));  hit(in(4, 6));  lasts(8); },
    .special = [] {
      opening(7, 25);
      pace(below(10) ? .3 : .6);
      if (gap() > 20) chase(8, in(10, 30));
      hit(in(10, 11));
      push(8.5);
    },
  };

  // Tokgish: leaps back, and hangs in the air behind its blast
  fighter(134) = Style{
    .walk = 3.7, .jump = 12,
    .first   = [] {
      pace(past(4, 8) ? .6 : .4);
      go(12, past(4, 8));
      up(2.5, past(4, 8));
      hit(in(4, 4.5));
    },
    .second  = [] { pace(.4);  shot({33, 35}, in(4, 6)); },
    .special = [] {
      opening(8);
      pace(.4);
      up(9, in(1, 2));
      go(-12, in(1, 8));
      cry(1, in(9, 11));
      burst({24, 32}, in(10, 11), {.rides = true, .beam = true, .size = 1.5});
      go(-.4, in(10, 23));
      hover(in(10, 23));
    },
  };

  // Dreltar (Black)
  fighter(135) = fighter(131);

  // Dykworn: steps back before it charges
  fighter(136) = Style{
    .walk = 4,
    .first   = [] {
      pace(below(4) || past(9) ? .4 : .6);
      go(-3, in(1, 4));
      go(15, past(4, 10));
      go(6, past(9, 13));
      if (Attack* blow = hit(in(3, 3.5))) blow->life = 12;    // on into the lunge
    },
    .second  = [] { pace(.4);  shot({38, 15}, in(4, 6)); },
    .special = [] { opening(7, 10);  pace(.5);  doubleBreath({42, 10}, {50, 10}, in(10, 33), {.5, -3}, {1, -5}); },
  };

  // Weazhirop (Blue): charges, and takes the foe along
  fighter(137) = Style{
    .jump = 12,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({38, 31}, in(5, 7)); },
    .special = [] {
      opening(6, 25);
      pace(below(8) ? .3 : .4);
      hit(in(8, 10));
      go(16, in(8, 24));
      go(4, in(24, 27));
      carry();
    },
  };

  // Staelmova: a wall of darkness
  fighter(138) = Style{
    .near = 30,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 4.5)); },
    .second  = [] { for (Place muzzle : {Place{32, 31}, Place{23, 54}, Place{23, 14}}) shot(muzzle, in(5, 7)); },
    .special = [] {
      opening(8, 25);
      pace(below(15) ? .5 : .3);
      cry(2, in(8, 9));
      doubleBreath({9, between(18, 108)}, {13, between(18, 108)}, in(8, 24));
    },
  };

  // Puquop
  fighter(139) = Style{
    .walk = 4,
    .first   = [] { go(8.5, past(2, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({19, 26}, in(4, 6)); },
    .special = [] {
      opening(8, 10);
      pace(.4);
      burst({53, 25}, in(10, 11), {.rides = true, .beam = true});
      go(-.4, in(10, 23));
    },
  };

  // Zoulhop: dashes through the air
  fighter(140) = Style{
    .temper = {{7, 7, 8, 8, 8, 4, 4}, {7, 7, 8, 4}}, .walkShot = false,
    .first   = [] { go(7, past(3, 6));  hit(in(4, 5)); },
    .second  = [] { go(10, past(3, 9));  up(3, past(3, 9));  hit(in(4, 5)); },
    .special = [] {
      opening(12, 25);
      for (int f = 14; f < 66; f += 6) lift(1, in(f, f + 4));
      dashAbout();
    },
    .own     = {{jump, [] { pose("walk");  leap(12); }}},
  };

  // Draizkorn
  fighter(142) = fighter(133);

  // Hioznith: dives three times and bursts out of the water below the foe
  fighter(144) = Style{
    .first   = [] { go(9, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] { shot({26, 18}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(.4);
      low(in(6, 17));
      rush(in(9, 18));
      turn(past(9, 16));
      burst({0, 0}, in(18, 20));
      loop(3, past(19, 21), 2);
    },
  };

  // Wuswaigros
  fighter(145) = Style{
    .first   = [] { pace(.55);  go(9, past(3, 6));  hit(in(3, 5)); },
    .second  = [] { pace(.4);  shot({22, 22}, in(5, 7)); },
    .special = [] {
      opening(6, 25);
      pace(.5);
      cry("snd_Roar01", in(8, 10));
      doubleBreath({35, 27}, {40, 27}, in(8, 24), {-3, 3}, {6, -6});
    },
  };

  // Lazpant: rocks fall, each further ahead
  fighter(146) = Style{
    .jump = 9,
    .first   = [] { pace(.55);  go(7, past(3, 5));  hit(in(4, 4.5)); },
    .second  = [] {
      pace(past(3, 9) ? .65 : .4);
      go(8, past(2, 11));
      hit(in(3, 5));
    },
    .special = [] {
      opening(6);
      pace(.3);
      for (int i = 0; i < 4; ++i)
        bomb(air(0, 120), in(8 + 2 * i, 9 + 2 * i), {.forward = 3. + 9 * i, .up = -3, .weight = 2, .size = 1.6});
    },
  };

  // Vaibul: takes off in a great spinning blast, and the foe with it
  fighter(149) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { pace(past(3, 8) ? .6 : .5);  go(12, past(3, 8));  hit(in(3, 3.5)); },
    .second  = [] { pace(.4);  shot({-2, 40}, in(4, 6));  shot({47, 40}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(below(5) ? .3 : .6);
      lift(4, in(7, 16));
      if (Attack* blast = burst({8, 72}, in(8, 9), {.rides = true, .size = 2.4})) blast->act = spin;
      land(past(18, 23));
      bearUp();
    },
  };

  // Weazhirop (Red)
  fighter(150) = fighter(137);
  fighter(150).walk  = 4;
  fighter(150).first = [] { go(7, past(2, 5));  hit(in(3, 3.5)); };

  // Briolsok: climbs high and hurls a fireball down towards the middle
  fighter(151) = Style{
    .first   = [] { pace(past(3, 10) ? .6 : .5);  go(15, past(3, 10));  hit(in(4, 5.5)); },
    .second  = [] { pace(.5);  shot({38, 24}, in(5, 7));  lasts(9); },
    .special = hurlFromAbove,
  };

  // Saeleth
  fighter(152) = fighter(151);
  fighter(152.1) = fighter(152);
  fighter(152.1).second = [] { pace(.5);  shot({38, 24}, in(5, 7), {.look = "spr_ball33"});  lasts(9); };

  // Draezost: a blow, then a spread of three shots
  fighter(153) = Style{
    .first   = [] { pace(.5);  go(13, past(2, 6));  hit(in(3, 3.5)); },
    .second  = [] {
      pace(below(15) ? 1 : .4);
      hit(in(7, 9));
      shot({38, 47}, in(8, 10));
      shot({30, 47}, in(8, 10), {.up = 3});
      shot({30, 47}, in(8, 10), {.up = -3});
      lasts(17);
    },
    .special = [] {
      opening(12, 25);
      pace(.4);
      cry(1, in(14, 16));
      burst({0, 33}, in(14, 15), {.rides = true, .beam = true});
      go(-.4, in(14, 25));
    },
  };

  // Zolwax: a heavy machine with a flamethrower
  fighter(154) = Style{
    .far = 65, .near = 35, .walkShot = false, .armour = 1, .knock = 4,
    .first   = [] { pace(.55);  go(8, past(3, 6));  hit(in(4, 5));  if (past(6) && oneIn(6)) next(second); },
    .second  = [] {
      pace(.4);
      go(-1, in(5, 13));
      stream({55, 30}, in(5, 13), {6, 10}, {-1, -4});
      stream({57, 30}, in(5, 13), {8, 12}, {-.5, -4.5});
      cry("snd_fire_L", in(5, 13));
    },
    .special = [] {
      opening(23, 25);
      pace(past(11, 25) ? .9 : .4);
      shake(10, 6, "snd_stomp", in(5, 6));
      cry("snd_ChargeBlast01", in(8, 9));
      burst({83, 47}, in(25, 26), beam);
    },
    .own     = {{walk, [] { stride(2.5, "snd_Walk_Robot"); }}},
  };

  // Riobax: flies at the foe
  fighter(155) = Style{
    .first   = [] { go(12, past(2, 9));  up(1.2, past(2, 9));  hit(in(3, 3.5)); },
    .second  = [] { shot({50, 27}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(below(8) ? .4 : .6);
      lift(1, in(2, 9));
      if (gap() > 40) go(12, in(9, 44));
      hit(in(10, 12));
    },
  };

  // Beazun
  fighter(156) = Style{
    .far = 65, .near = 35,
    .first   = [] { go(8, past(1, 5));  hit(in(2, 3.5)); },
    .second  = [] { shot({5, 56}, in(4, 6));  shot({30, 56}, in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(below(6) ? .3 : .4);
      cry("snd_ChargeBlast01", in(1, 2));
      burst({17, 61}, in(8, 10), beam);
    },
  };

  // Thaeshis: blasts while it leaps back
  fighter(158) = Style{
    .first   = [] {
      pace(.55);
      go(10, past(1, 5));
      hit(in(2, 3));
      if (past(5) && oneIn(6)) next(second);
      if (past(6.5)) finish();
    },
    .second  = [] { pace(.4);  shot({6, 31}, in(4, 6)); },
    .special = [] {
      opening(5, 25);
      pace(below(7) ? .3 : .4);
      go(-12, in(1, 5));
      up(7, in(1, 1.8));
      burst({23, 30}, in(7, 9), {.beam = true, .size = 1.5});
    },
  };

  // Rearoudrok: climbs, and the ground bursts open below it
  fighter(159) = Style{
    .walk = 3.5,
    .first   = [] { go(12, past(3, 6));  hit(in(4, 5));  chain(second, past(5)); },
    .second  = [] { shot({30, 32}, in(4, 6)); },
    .special = [] {
      opening(11, 25);
      pace(.4);
      climb(8, 116, in(4, 24));
      burst(ground(11), in(13, 15), {.size = 2});
      land(past(26, 32));
    },
  };

  // Hailpyx: sings; its bombs leave bananas
  fighter(160) = Style{
    .walk = 4, .armour = 1,
    .first   = [] { pace(below(6) ? .6 : .4);  go(15, past(4, 7));  hit(in(5, 7));  chain(second, past(7)); },
    .second  = [] {
      pace(.4);
      bomb({50, 21}, in(4, 6), {.up = 6, .lob = {25, 4, 15}, .midAir = true});
      bomb({50, 21}, in(4, 6), {.up = 5, .lob = {20, 10, 25}, .midAir = true});
      for (Attack* b : mine(Strike::bomb)) b->leaves = "obj_TaezpireBanana";
    },
    .special = [] {
      opening(25, 25);
      pace(below(17) ? .2 : .3);
      catchMicrophone();
      cry("snd_Cry52_00", in(6, 7));
      burst({31, 43}, in(27, 29), beam);
      if (foe->isHurt()) stun(160, in(52, 54));
      prop("obj_Taezpire_Microphone", {31, 20}, in(52, 54), {.forward = 8, .up = 6});
    },
    .always  = [] { endSong("snd_Cry52_00"); },
  };

  // Kesjos: a walking fortress, sixteen bombs in four volleys
  fighter(161) = Style{
    .first   = [] {
      pace(.4);
      go(-6, past(4, 15));
      lift(.8, past(4, 12));
      shot({38, 52}, in(4, 6), {.up = -12});
      shot({43, 65}, in(8, 10), {.up = -6});
      shot({52, 75}, in(12, 14), {.up = -2});
    },
    .second  = [] { pace(.4);  twinThrow(in(4, 6), 96, 6); },
    .special = [] {
      opening(8, 50);
      pace(below(10) ? .4 : 1);
      twinThrow(in(10, 13), 101, 7);
      twinThrow(in(25, 28), 96, 12, {30, 2, 15}, {15, 6, 25});
      loop(4, in(39, 40), 7);
    },
    .own     = {{walk, [] { stride(4, "snd_Walk_Big"); }}},
  };

  // Quinost: deals cards that join in whenever it strikes
  fighter(162) = Style{
    .walk = 4,
    .first   = [] { go(12, past(1, 4));  hit(in(2, 2.5));  companionsShoot(in(2, 2.5), card); },
    .second  = [] {
      go(-6, past(1, 7));
      shot({50, 47}, in(4, 6), {.up = 3});
      shot({37, 45}, in(4, 6));
      shot({25, 36}, in(4, 6), {.up = -3});
      companionsShoot(in(4, 6), card);
    },
    .special = [] {
      opening(7, 25);
      pace(.4);
      cry(1, in(1, 3));
      for (Place corner : {room(32, 54), room(506, 116)})
        if (Attack* dealt = prop(card, corner, in(9, 11), {.size = 1.5})) dealt->endless = true;
      companionsShoot(in(11, 13), card);
    },
  };

  // Brojuxthix: blasts that march towards the foe, then a charge
  fighter(163) = Style{
    .walk = 4.3,
    .first   = [] { up(12, in(1, 2));  go(15, past(3, 8));  up(-12, past(3, 8));  hit(in(4, 6)); },
    .second  = [] { shot({33, 38}, in(4, 6)); },
    .special = [] {
      opening(5, 25);
      pace(past(19, 38) ? .6 : from(38) ? .4 : .3);
      for (int i = 0; i < 4; ++i) burst({40 + 35 * i, 0}, in(7 + 2 * i, 8 + 2 * i));
      push(3, below(19.01));
      if (below(19.01)) toss(5);
      if (gap() > 5) go(25, past(19, 38));
      hit(in(20, 22));
    },
  };

  // Stuslova: calls a dragon to its side
  fighter(164) = Style{
    .walk = 4,
    .first   = [] {
      pace(.4);
      go(12, past(3, 6));
      hit(in(4, 6));
      shot({85, 45}, in(4, 6), {.look = "spr_power05"});
    },
    .second  = [] { pace(.4);  shot({22, 45}, in(4, 6), {.look = "spr_fire14"}); },
    .special = [] { opening(14, 35);  pace(.4);  lift(1, in(1, 14));  callDragon(50, in(5, 7)); },
  };
  fighter(164, 2) = fighter(164);
  fighter(164, 2).art     = "d164_*_B";
  fighter(164, 2).first   = [] { pace(past(3, 8) ? .6 : .4);  go(-6, in(1, 3));  go(15, past(3, 8));  hit(in(4, 5)); };
  fighter(164, 2).second  = [] { pace(.4);  shot({44, 42}, in(4, 6), {.look = "spr_fire14"}); };
  fighter(164, 2).special = [] {
    opening(6, 25);
    pace(in(1, 20) ? .4 : .3);
    go(-4, in(1, 20));
    up(2.5, in(1, 20));
    if (Attack* s = shot(air(between(-50, 50), between(0, 100)), every(5, in(8.8, 21)))) s->act = homeIn;
  };

  // Tivzezjux: throws bombs by the handful
  fighter(166) = Style{
    .temper = wary, .jump = 8, .hop = {-4, 2},
    .first   = [] { shot({27, 26}, in(4, 6)); },
    .second  = [] {
      bomb({31, 36}, in(5, 7), {.forward = 3, .up = 3});
      bomb({35, 47}, in(5, 7), {.forward = 6, .up = 4});
      bomb({47, 39}, in(5, 7), {.forward = 9, .up = 5});
    },
    .special = [] {
      opening(8, 25);
      pace(.4);
      cry("snd_ChargeBlast01", in(1, 2));
      burst({30, 41}, in(10, 12), beam);
    },
  };

  // Tisjurk: hovers in bloom, while blasts run apart below it
  fighter(167) = Style{
    .first   = [] { pace(.45);  go(8, past(2, 6));  hit(in(3, 3.5)); },
    .second  = [] { pace(.55);  shot({23, 40}, in(6, 8)); },
    .special = [] {
      opening(6, 25);
      pace(in(1, 8) ? .3 : .4);
      cry("snd_PetalBloom", in(1, 2));
      lift(2, in(1, 8));
      hover(in(8, 24));
      for (int f = 8; f < 24; f += 2) {
        burst(ground(20), in(f, f + 1), {.forward = 10});
        burst(ground(-20), in(f, f + 1), {.forward = -10});
      }
      toss(5);
    },
    .own     = {{won, [] { pace(.3); }}},
  };

  // Mufek: answers a blow with a harder one; its special comes down on the foe and shakes the ground on both sides
  fighter(168) = Style{
    .walkShot = false, .jump = 8,
    .first   = [] {
      if (me->skin == 2) pose("play");
      pace(.4);
      go(8, past(2, 5));
      hit(in(3, 3.5));
      if (past(5) && oneIn(6)) pace(.65), next(second, 2);
    },
    .second  = [] {
      if (me->skin == 2) pose("atk03");
      bomb({5, 29}, in(5, 8), {.forward = 5, .up = 8, .weight = 1.3});
      bomb({-4, 27}, in(5, 8), {.up = 10, .weight = 1.3});
      bomb({6, 21}, in(5, 8), {.forward = -5, .up = 8, .weight = 1.3});
    },
    .ability = [] {
      pose("counter");
      pace(.4);
      me->armour = over() ? 0 : 3;
      if (gap() > 20) chase(8, past(1, 4));
      if (Attack* counter = hit(in(2, 3))) counter->push = 10;
      lasts(8);
    },
    .special = [] {
      if (me->skin == 2) pose("atkSP_02");
      opening(5, 25);
      pace(below(6) ? .25 : .4);
      turn(in(5, 5.5));
      up(14, in(6, 6.5));
      if (gap() > 15) go(10, in(6, 12));
      up(-25, in(10, 13));
      hit(in(11, 12));
      for (int way : {1, -1}) {
        if (me->onFloor()) burst({40 * way, 0}, in(11, 12));
        for (int i = 1; i < 4; ++i) burst({way * (40 + 35 * i), 0}, in(11 + 2 * i, 12 + 2 * i));
      }
      toss(5);
    },
    .own     = {{walk, [] { stride(3, "snd_Walk_Robot"); }}},
  };
  fighter(168, 2) = fighter(168);
  fighter(168, 2).art = "d340_*";

  // Laevop: lashes out from afar
  fighter(170) = Style{
    .walk = 4,
    .first   = [] {
      pace(1);
      sound("snd_genericShot01", in(3, 4));
      hit({55, 0}, in(3, 4), {.size = 2});
      if (gap() > 100) flyTo(room(foe->x - 100 * me->facing, foe->height()), 7, past(4, 11));
      lasts(18);
    },
    .second  = [] { pace(.5);  go(-4, past(3, 6));  shot({73, 38}, in(5, 7)); },
    .special = [] {
      opening(7, 25);
      pace(below(8) ? .3 : .4);
      cry("snd_ChargeBlast01", in(1, 2));
      go(-6, past(7, 10));
      burst({43, 54}, in(9, 11), beam);
    },
  };

  // Mikkell: its shots never lose their way
  fighter(171) = Style{
    .first   = [] { go(15, past(2, 6));  hit(in(3, 3.5)); },
    .second  = [] { if (Attack* s = shot({39, 33}, in(4, 6), aimed)) s->act = homeIn; },
    .special = [] {
      opening(10, 25);
      pace(past(12, 48) ? .6 : .35);
      cry(1, past(1, 3));
      hit(in(13, 15));
      if (gap() > 5) go(25, past(12, 48));
    },
  };

  // Zunez: a spout of water; its special stuns whom it hits
  fighter(172) = Style{
    .walk = 3.5,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 4)); },
    .second  = [] {
      pace(.4);
      go(-4, in(4, 13));
      stream({54, 31}, in(4, 13), {4, 6}, {-2, 2});
      cry("snd_Water_Spout", in(4, 13));
    },
    .special = [] {
      opening(10, 25);
      pace(below(8) ? .3 : .32);
      cry("snd_Zunez_AtkSP", in(.2, 2));
      for (int f : {12, 22, 32})
        if (Attack* jet = burst({41, 61}, in(f, f + 2), beam)) jet->weaker = 2;
      if (foe->isHurt()) stun(160, in(12, 34));
    },
  };

  // Shosturk: two crossing beams
  fighter(175) = Style{
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5));  chain(second, past(7)); },
    .second  = [] {
      go(5, in(1, 3));
      sound("snd_swing", in(3, 5));
      wave({-5, 64}, in(3, 5), {.above = 15, .rides = true, .beam = true, .tied = true});
      wave({25, 63}, in(3, 5), {.above = -15, .rides = true, .beam = true, .tied = true});
    },
    .special = [] {
      opening(11, 25);
      pace(in(11, 26.1) ? .5 : .4);
      cry(3, in(2, 2.5));
      stream({27, 33}, in(12, 27), {8, 12}, {0, -4});
      stream({29, 33}, in(12, 27), {10, 14}, {-2, -6});
      hit({20, 0}, in(12, 14));
    },
  };

  // Laindar: rises while seven blasts march across the arena
  fighter(176) = Style{
    .jump = 11,
    .first   = [] { go(12, past(1, 4));  hit(in(2, 3)); },
    .second  = [] { shot({37, 37}, in(4, 6)); },
    .special = [] {
      opening(11, 25);
      pace(below(14) ? .45 : .3);
      lift(2, past(13, 29));
      for (int i = 0; i < 7; ++i) {
        bool risesAlong = i == 1 && me->player;
        burst(risesAlong ? Place{75, 0} : ground(40 + 35 * i), in(13 + 2 * i, 14 + 2 * i));
      }
      land(past(30, 38));
      push(7);
      toss(6);
    },
  };

  // Soxvurk: glows like a sun while the sky bursts around the foe
  fighter(177) = Style{
    .jump = 12, .hop = {-4, 2},
    .first   = [] {
      go(-1, in(5, 12));
      stream({38, 40}, in(5, 12), {6, 10}, {-1, -4});
      stream({40, 40}, in(5, 12), {8, 12}, {-.5, -4.5});
      cry("snd_IceBreath", in(5, 12));
    },
    .second  = [] { shot({44, 24}, in(4, 6)); },
    .special = [] {
      opening(8, 60);
      pace(.5);
      sound("snd_Charge02", in(1, 2));
      climb(5, 84, in(3, 20));
      cry(1, in(9, 11));
      if (Attack* sun = prop("obj_Soxvurk_Apocalypse", {0, 40}, in(9, 11), {.rides = true, .tied = true, .size = 2.5}))
        sun->endless = true, sun->alpha = .4;
      if (Attack* blast = burst(onFoe(0, 0), every(5, in(9, 19)), {.size = 2})) {
        blast->act = cling;
        blast->single = true;
        blast->weaker = 2;                                  // none of them can miss
      }
      replay(4, in(19, 20), 9);
    },
  };

  // Hutell: shoots from its shoulders
  fighter(179) = Style{
    .jump = 11, .armour = 1, .knock = 5,
    .first   = [] { pace(.4);  if (gap() > 70) go(10, past(3, 6));  hit(in(4, 5), {.size = 1.4}); },
    .second  = [] {
      pace(.4);
      shot({-9, 48}, in(5, 6), aimed);
      shot({3, 48}, in(5, 6), {.aimed = true, .above = 30});
    },
    .special = [] {
      opening(6, 50);
      pace(below(8) ? .3 : .5);
      cry(3, in(2, 3));
      cry("snd_Cry06_01", in(5, 6));
      doubleBreath({3, 42}, {5, 40}, in(8, 24), {0, -4}, {-2, -6});
    },
    .own     = {{walk, [] { pace(.3);  go(3); }}},
  };

  // Peanquost
  fighter(180) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 3.5));  chain(second, past(5)); },
    .second  = [] { bomb({20, 25}, in(4, 6), {.aimed = true, .midAir = true}); },
    .special = [] {
      opening(12, 25);
      pace(below(12) ? .3 : .5);
      cry("snd_Cry36_00", in(.2, 2));
      double mouth = me->skin == 2 ? 27 : 14, height = me->skin == 2 ? 30 : 22;
      doubleBreath({mouth, height}, {mouth - 2, height}, in(14, 30), {0, -4}, {-2, -6});
    },
  };
  fighter(180, 2) = fighter(180);
  fighter(180, 2).art    = "d180_*_1";
  fighter(180, 2).second = [] {
    if (gap() > 30) go(8, past(3, 6));
    wave({11, 37}, in(4, 6), {.rides = true, .size = 1.5});
    if (!mine(Strike::wave).empty()) push(0);
  };

  // Gavmel: its bird flies once in each fight; blasts in the air on all sides
  fighter(181) = Style{
    .walk = 4,
    .first   = [] { pace(.5);  go(12, past(1, 5));  hit(in(2, 4)); },
    .second  = [] {
      pace(.4);
      go(-3, past(1, 5));
      up(3, past(1, 5));
      throwCompanion(in(5, 7));
      if (below(1) && !hasCompanion()) next(first);
    },
    .special = [] {
      opening(14, 25);
      pace(below(14) ? .3 : .5);
      burst({0, 47}, in(16, 17));
      for (int i = 0; i < 4; ++i)
        for (Place where : {air(70 + 70 * i, 47), air(-70 - 70 * i, 47), air(0, 80 + 70 * i)})
          burstOut(where, in(16 + 4 * i, 17 + 4 * i));
    },
  };

  // Tioslurk: shoots as often as it likes
  fighter(182) = Style{
    .hop = {-4, 2},
    .first   = [] { pace(below(5) ? .6 : .5);  go(15, past(4, 8));  hit(in(4, 6)); },
    .second  = [] { pace(.5);  shot({58, 36}, in(5, 7), aimed);  if (in(7, 9) && oneIn(6)) next(second); },
    .special = [] {
      opening(6, 25);
      pace(below(5) ? .3 : .4);
      for (int i = 0; i < 8; ++i) shot(i % 2 ? Place{2, 41} : Place{9, 38}, in(8 + 3 * i, 10 + 3 * i), aimed);
    },
  };

  // Polant: hops back before it charges; its blast whirls the foe up
  fighter(183) = Style{
    .far = 80, .temper = {{7, 8, 8, 8, 4, 4}, {7, 7, 8, 4}}, .walkShot = false, .jump = 12, .armour = 1,
    .first   = [] { pace(.5);  go(10, past(3, 6));  hit(in(4, 5)); },
    .second  = [] {
      pace(past(3, 13) ? .6 : .7);
      up(4, past(1, 3));
      go(-8, past(1, 3));
      go(18, past(3, 13));
      hit(in(4, 5));
    },
    .special = [] {
      opening(22, 25);
      pace(past(1, 21) ? .6 : .4);
      if (Attack* blast = burst({25, 39}, in(24, 26), {.size = 1.7})) blast->act = spin;
      updraft(2);
    },
  };

  // Grykost: at home in the water; keeps the foe at the end of its jet
  fighter(184) = Style{
    .walkShot = false, .knock = 2,
    .first   = [] { go(on(aquatic) ? 12 : 8, past(2, 5));  hit(in(3, 4)); },
    .second  = [] {
      wave({22, 23}, in(4, 6), {.rides = true, .beam = true, .tied = true, .size = .5});
      if (gap() < 20) go(-2, in(4, 13));
      if (gap() > 100) go(4, in(4, 13));
    },
    .special = [] {
      opening(13, 50);
      pace(past(2, 12) ? .55 : past(24) ? .3 : .45);
      burst(ground(80), in(16, 18), {.seeks = 4});
      cry(1, in(24, 25));
      updraft(6);
    },
    .own     = {
      {walk, [] {
        if (on(aquatic)) pose("swim"), go(5);
        else if (!in(3, 6) && !from(9)) go(3);
        lasts(12);
      }},
      {jump, [] { leap(on(aquatic) ? 12 : 10); }},
    },
  };

  // Wiovshokis, the last guardian. Fights from the air, cures itself, and ends a fight with one blow.
  constexpr State melee2 = 7.1, bombing = 7.2, flames = 8.1, slam = 8.2, cleanse = 8.3;
  fighter(185.1) = Style{
    .art = "b185_*", .far = 100, .near = 40,
    .temper = {{first, first, melee2, melee2, second, second, flames, jump},
         {first, first, first, first, bombing, bombing, slam, flames, flames, flames, jump, jump}},
    .walkShot = false, .armour = 10,
    .first   = [] {
      pace(.7);
      go(7, past(3, 6));
      hit(in(4, 6));
      if (foe->isHurt()) chain(me->isIll() ? cleanse : melee2, past(6), 7);
      if (me->isIll() && below(1)) next(cleanse);
    },
    .second  = [] {
      pace(.4);
      shot({68, 50}, in(4, 6));
      if (me->isIll() && below(1)) next(cleanse);
    },
    .special = [] {
      opening(34, 50);
      pace(below(34) ? .8 : .3);
      sound("snd_Charge03", in(5, 7));
      doom({5, 90}, in(38, 40), {.size = 1.4, .look = "spr_Wiovshokis_Final"}, 17);
      sound("snd_WiovshokisFinal", in(38, 40));
      if (over()) finish(), me->timer = 80;
    },
    .own     = {
      {walk, strideAndThrow},
      {melee2, [] {
        pose("atk03");
        pace(.7);
        go(7, past(3, 7));
        hit(in(5, 7));
        if (foe->isHurt()) chain(second, past(6), 8);
      }},
      {bombing, [] {
        pose("atk04");
        pace(.4);
        up(3, past(1));
        bomb({-37, 65}, in(4, 5), {.forward = -3});
        bomb({-37, 65}, in(6, 7), {.forward = 3});
        bomb({37, 65}, in(8, 9), {.forward = -3});
        bomb({37, 65}, in(10, 11), {.forward = 3});
        chain(slam, past(10));
        if (over()) next(jump), me->mayJump = false;       // drops from where it is
      }},
      {flames, [] {
        pose("atk06");
        pace(in(5, 8) ? .3 : .4);
        hover(below(1));
        up(5, in(1, 4));
        go(5, in(5, 8));
        up(1.5, in(5, 8));
        stream({-37, 74}, in(5, 8), {-2, -5}, {-4, -6}, {.weight = -1, .size = 1.5});
        stream({37, 74}, in(5, 8), {2, 5}, {-4, -6}, {.weight = -1, .size = 1.5});
        cry("snd_fire_L", in(5, 8));
      }},
      {slam, [] {
        pose("atk05");
        pace(.4);
        hover(below(1));
        up(25, in(1, 2));
        up(-30, past(2, 8));
        land(past(2, 5));
        hit(in(5, 7));
        wave(ground(-60), in(6, 8), {.look = "spr_FireBurst03"});
        wave(ground(60), in(6, 8), {.look = "spr_FireBurst03"});
      }},
      {cleanse, [] {
        pose("debuff");
        pace(.5);
        wave({10, 0}, in(2, 4), {.size = 1.2, .look = "spr_FireBurst09"});
        prop("obj_sparks1", {0, 0}, in(2, 4));
        cure(in(2, 4));
      }},
      {won, [] {
        if (!mine(Strike::prop, finisher).empty()) me->count = 1;    // and goes on to show it
        if (me->count) pose("win02"), pace(.3);
      }},
    },
    .always  = awaitDoom,
  };

  // Reangek: a fan of shots; comes down hard, and blasts march on from there
  fighter(186) = Style{
    .first   = [] {
      pace(below(5) ? .55 : .4);
      go(12, past(3, 6));
      hit(in(4, 5));
      chain(second, past(6));
    },
    .second  = [] {
      pace(.4);
      go(-6, past(2, 4));
      for (int i = -1; i < 2; ++i) shot({40, 44 + 5 * i}, in(4, 6), {.aimed = true, .above = 15. * i});
    },
    .special = [] {
      opening(6, 25);
      pace(below(6) ? .4 : .3);
      up(12, past(3, 4));
      up(-20, past(6, 10));
      march(7, 8);
    },
  };

  // Wiojix
  fighter(187) = Style{
    .jump = 11,
    .first   = [] { go(10, past(2, 5));  hit(in(3, 4)); },
    .second  = [] { shot({28, 15}, in(4, 6)); },
    .special = [] {
      opening(12, 25);
      pace(below(12) ? .4 : .5);
      doubleBreath({27, 15}, {25, 15}, in(14, 30), {0, -4}, {-2, -6});
    },
  };

  // Stigova: sends waves along the ground, and runs the foe down
  fighter(188) = Style{
    .walk = 4.5, .knock = 4,
    .first   = [] { pace(below(2) ? .4 : .6);  go(7, past(1, 5));  hit(in(2, 3));  chain(second, past(5), 8); },
    .second  = [] { pace(.4);  wave({59, 0}, in(4, 6), {.forward = 6}); },
    .special = [] {
      opening(8, 25);
      pace(below(8) ? .4 : .6);
      cry(1, in(1, 2));
      cry("snd_Cry49_00", in(10, 11));
      hit(in(10, 12));
      if (gap() > 20) go(12, in(10, 46));
    },
  };

  // Tyltane: throws a blade that comes back; an illness makes it faster and harder to stop
  fighter(189) = Style{
    .temper = brawler, .walkShot = false, .knock = 3,
    .first   = [] {
      bool sick = me->isIll();
      pace(sick ? .5 : .4);
      go(sick ? 12 : 10, past(3, 6));
      hit(in(4, 5));
      chain(second, past(5));
    },
    .second  = [] {
      bool sick = me->isIll();
      pace(sick ? .6 : .5);
      go(sick ? 9 : 7, past(2, 5));
      go(sick ? 9 : 7, past(7, 10));
      hit(in(3, 5));
      hit(in(8, 9));
    },
    .special = [] {
      opening(16, 40);
      pace(in(1, 5) ? .3 : .6);
      up(6, in(1, 2));
      go(-12, in(1, 5));
      if (Attack* blade = burst({67, 26}, in(18, 20), {.tied = true})) blade->endless = true;
      if (past(16)) awaitBlade({.out = 90, .from = 18, .to = 21, .then = 23});
      go(me->frame - 33, past(23, 30));
    },
    .own     = {{hurt, [] { cry(2, whole);  if (me->isIll()) me->armour = 1; }}},
  };

  // Pleshar: faster at night; dashes from wall to wall
  fighter(191) = Style{
    .first   = [] {
      pace(past(3, 7) ? .5 : .63);
      go(isNight() ? 22 : 15, past(3, 6));
      hit(in(4, 6));
      shot({51, 29}, in(4, 6), {.look = "spr_power05"});
    },
    .second  = [] { pace(.4);  go(-4, in(1, 6));  shot({21, 44}, in(4, 6), {.look = "spr_power39"}); },
    .special = [] {
      opening(6, 40);
      pace(below(8) ? .3 : .4);
      hit(in(8, 9));
      double speed = isNight() ? 70 : 55;
      for (int i = 0; i < 11; ++i) {
        go(i % 2 ? -speed : speed, in(8 + 4 * i, 10 + 4 * i));
        pace(.8, in(8 + 4 * i, 10 + 4 * i));
      }
    },
    .own     = {{walk, [] { go(isNight() ? 6 : 4.2); }}},
  };

  // Graivdira: hovers over three pillars of light
  fighter(192) = Style{
    .jump = 12,
    .first   = [] { pace(.5);  go(15, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { pace(.65);  shot({23, 36}, in(6, 8)); },
    .special = [] {
      opening(10, 25);
      pace(in(12, 20.01) ? .2 : .4);
      climb(4, 114, in(1, 21));
      burst(ground(10), in(12, 13));
      burst(ground(60), in(14, 15));
      burst(ground(-40), in(16, 17));
      land(past(21, 28));
    },
  };

  // Tendruvik: each hit in a row makes it faster
  fighter(194) = Style{
    .first   = [] {
      pace(std::clamp(me->combo * .1, .4, .8));
      go(std::clamp(me->combo * 5., 8., 50.), past(2, 6));
      hit(in(3, 5));
    },
    .second  = [] { pace(.5);  go(-6, past(3, 9));  shot({20, 39}, in(5, 7)); },
    .special = [] {
      opening(11, 25);
      pace(.4);
      cry("snd_ChargeBlast01", in(2, 4));
      burst({5, 46}, in(13, 14), beam);
    },
    .own     = {{walk, [] { go(std::clamp(me->combo * .5 + 3, 4., 8.)); }}},
  };

  // Breldeth: throws three blades as it hops away
  fighter(195) = Style{
    .walk = 5,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] {
      go(-6, past(4, 8));
      up(6, in(5, 6));
      shot({35, 28}, in(5, 6), {.up = 2});
      shot({26, 28}, in(5, 6));
      shot({35, 12}, in(5, 6), {.up = -2});
      sound("snd_swoosh", in(5, 6));
    },
    .special = [] { opening(13, 25);  pace(.4);  burst({28, 15}, in(15, 17), beam); },
  };

  // Drealgos: breathes fire; hovers while bombs rain on the whole arena
  fighter(197) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { pace(in(4, 11.01) ? .8 : .5);  go(-6, in(1, 3));  go(15, past(2, 13));  hit(in(3, 5)); },
    .second  = [] {
      pace(.4);
      go(-2, in(5, 13));
      stream({38, 18}, in(5, 13), {6, 10}, {-1, -4});
      cry("snd_fire_L", in(5, 13));
    },
    .special = [] {
      opening(12, 30);
      pace(.4);
      climb(5, 84, in(4, 29));
      bomb(room(between(40, 498), 204), every(5, in(14, 28)), {.forward = between(-3, 3.1)});
      replay(2, in(26, 27), 14);
      land(past(30, 37));
    },
  };

  // Myxduvrop: a charge that does not tire
  fighter(198) = Style{
    .walk = 4,
    .first   = [] { pace(in(3, 8.01) ? .7 : .5);  go(15, past(2, 9));  up(1.5, past(2, 9));  hit(in(2, 4)); },
    .second  = [] { shot({34, 34}, in(4, 6)); },
    .special = [] {
      opening(13, 25);
      pace(below(16) ? .4 : .6);
      cry(1, in(1, 3));
      hit(in(15, 17));
      if (gap() > 40) go(20, in(15, 45));
    },
  };

  // Lekthop (Black): a flame in its fist; nine missiles that turn after the foe
  fighter(199) = Style{
    .walk = 4,
    .first   = [] {
      pace(.4);
      if (gap() > 40) go(5, in(3, 6));
      wave({25, 25}, in(3, 5), {.rides = true, .tied = true, .size = 1.4});
    },
    .second  = [] { pace(.5);  shot({9, 29}, in(5, 7), aimed); },
    .special = [] {
      opening(10, 25);
      pace(below(9) ? .3 : .5);
      go(-5, past(1, 5));
      up(4, past(1, 2));
      for (int f : {12, 15, 18}) {
        sound("snd_missile", in(f, f + 2));
        shot({22, 18}, in(f, f + 2));
        shot({9, 23}, in(f, f + 2), {.up = 5});
        shot({3, 33}, in(f, f + 2), {.up = 10});
      }
      cry(1, past(24, 26));
      for (Attack* missile : mine(Strike::shot)) {
        missile->weaker = 2;
        if (past(24)) missile->act = homeIn;
      }
    },
  };

  // Naekfez, asleep: its snoring is dangerous
  fighter(200) = Style{
    .walk = 2.8, .armour = 1,
    .first   = [] { go(8, past(3, 5));  wave({10, 0}, in(5, 7)); },
    .second  = [] { shot({27, 33}, in(5, 7)); },
    .special = [] {
      opening(12, 25);
      pace(below(36) ? .28 : .4);
      cry("snd_Cry51_00", in(1, 2));
      for (int f : {14, 22, 30}) {
        burst({11, 40}, in(f, f + 2), {.size = 2});
        sound("snd_Snore", in(f, f + 2));
      }
      push(0);
    },
  };
}

}
