// Fighters 501 to 600.
#include "battle/behaviours/tricks.h"

#include <algorithm>

namespace battle {
// clang-format off

// The end of a special that hangs behind its own blast: both drift back until it is over.
static void driftBehind(Place muzzle, Frames blast, double back, double until) {
  if (Attack* b = burst(muzzle, blast, {.rides = true, .beam = true, .tied = true})) b->endless = true;
  go(-back, in(blast.begin, until));
}

// Blasts run outwards on both sides, a pair every other frame.
static void spreadOut(int pairs, double begins, double nearest) {
  for (int i = 0; i < pairs; ++i)
    for (int way : {1, -1}) burst(ground(way * (nearest + 35 * i)), in(begins + 2 * i, begins + 2 * i + 1));
  push(5);
}

static void dash(double speed, std::initializer_list<Frames> when) { for (Frames f : when) go(speed, f); }

// It cries out as it hops.
static void hopAndCry(int which, double height, std::initializer_list<double> when) {
  for (double f : when) {
    up(height, in(f, f + 1));
    cry(which, in(f, f + 1));
  }
}

static Place anywhereOnFloor() { return room(between(40, 498), 0); }

constexpr State rising = 7.7;

static void rushBelow() {                   // underground, towards the foe
  opening(12, 25);
  pace(.4);
  cry(1, below(2));
  low(me->pass == 1 ? in(12, 21) : below(21));   // one sees who opens it
  rush(in(13, 21));
  turn(past(13, 20));
  burst({0, 0}, in(21, 23));
}

// ---- what species 539 leaves behind --------------------------------------------------------------------------------

static void lieThere(Attack& a) {
  if (a.y >= floorLine) a.hspeed *= .7;
  if (!a.canHit) a.remove();
}
static void lieAndBurst(Attack& a) {
  if (a.y >= floorLine) a.hspeed *= .7;
  if (a.age < 45 && !a.reach().overlaps(foe->box())) return;
  a.act  = nullptr;
  a.name = "";
  a.with.bursts = a.harms = true;
  a.end();
}
static void drop(int howMany, Range scatter, Range up, bool isExplosive) {
  for (; howMany > 0; --howMany) {
    double way = between(scatter.a, scatter.b) * me->facing;    // whichever way it looks
    Attack* piece = prop("obj_PlatinumPoop", {0, 43}, now, {.forward = way, .up = between(up.a, up.b), .weight = .5});
    if (!piece) return;
    piece->life   = 150;
    piece->harms  = !isExplosive;
    piece->single = true;
    piece->act    = isExplosive ? lieAndBurst : lieThere;
  }
}

// ---- the horse's head of species 590: floats beside its rider and answers every shot of the foe ---------------------

constexpr const char* horseHead = "obj_Pioquyrhux_Horse_Head";

static void answerShots(Attack& head) {
  head.hspeed = (me->x - 24 * me->facing - head.x) * .2;
  head.vspeed = (me->y - .8 * me->tall() - head.y) * .2;
  head.xscale = me->facing;
  if (me->gift.isOff || me->isHurt() || me->state >= beaten) return;
  for (Attack& a : all<Attack>())
    if (a.maker.get() == foe && a.strike == Strike::shot && !a.isOfSpecial() && a.age == 1) {
      if (Attack* answer = shot(placeOf(head), now, aimed)) answer->weaker = 2;
      return;
    }
}
static void rideAlong() {
  if (!mine(Strike::prop, horseHead).empty()) return;
  Attack* head = prop(horseHead, {16, 36}, now);
  if (!head) return;
  head->endless = true;
  head->act     = answerShots;
}

// Its pillars still follow the foe while they break through the ground.
static void closeIn(Attack& pillar) {
  if (pillar.age < 3) pillar.x += foe->hspeed;
  pillar.harms = pillar.age > 3;
}

static void runAway(Attack& wave) { wave.hspeed = wave.x > me->x ? 3 : -3; }    // also from a maker that has passed it

void fighters501to600() {
  // Gistant: makes the arena its sea, and shots come in from behind
  fighter(509) = Style{
    .temper = wary, .hop = {-4, 2},
    .first   = [] { bomb({10, 27}, in(4, 6), aimed); },
    .second  = [] { shot({42, 22}, in(5, 7)); },
    .ability = [] { pose("cure");  pace(.3);  wave({0, 20}, in(2, 4)); },
    .special = [] {
      opening(8);
      pace(.3);
      spread(aquatic, in(1, 3));
      cry(2, in(1, 2));
      go(-3, in(10, 30));
      shot(room(me->facing > 0 ? 1 : 537, me->height() + between(10, 50)), every(5, in(10, 30)));
    },
  };

  // Zutok: two lunges; its charge stays at the foe
  fighter(514) = Style{
    .first   = [] { dash(7, {past(2, 5), past(6, 9)});  hit(in(3, 3.5));  hit(in(7, 7.5)); },
    .second  = [] { shot({30, 18}, in(5, 7)); },
    .special = [] {
      opening(8, 25);
      pace(past(9, 42) ? .6 : .4);
      cry(1, in(1, 2));
      hit(in(9, 11));
      if (gap() > 12) go(15, past(9, 42));
      up(5, in(40, 41));
    },
    .own     = {{won, [] { pace(.4); }}},
  };

  // Zutok B, Zutok (Blue), Zutok (Yellow)
  for (int id : {515, 516, 517}) fighter(id) = fighter(514);

  // Beanpok: the further away the foe, the faster it lunges
  fighter(518) = Style{
    .far = 75, .near = 35, .hop = {-4, 2},
    .first   = [] { go(std::clamp(2 + gap() / 10, 0., 12.), past(2, 5));  hit(in(2, 4));  chain(second, past(5)); },
    .second  = [] {
      go(std::clamp(4 + gap() / 10, 0., 12.), past(2, 5));
      hit(in(3, 5));
      shot({79, 37}, in(3, 5));
    },
    .special = [] {
      opening(11, 25);
      pace(below(12) ? .4 : .5);
      up(8, in(2, 3));
      go(-7, in(2, 9));
      land(in(4, 9));
      stream({100, 33}, in(12, 28), {8, 12}, {2, -4});
      stream({102, 33}, in(12, 28), {10, 14}, {4, -6});
      hit({90, 0}, in(12, 14));
    },
  };

  // Tivsev: hovers in the storm that it calls, and lightning strikes below it and anywhere
  fighter(521) = Style{
    .walk = 4.2,
    .first   = [] {
      pace(.55);
      go(-5, in(1, 3));
      go(18, in(3, 8));
      lift(1, in(3, 8));
      hit(in(3, 3.5));
      if (past(8) && oneIn(6)) turn(), next(second, 2);
    },
    .second  = [] {
      pace(.6);
      go(10, past(5, 7));
      hit(in(2, 4));
      for (int x : {45, -45}) wave({x, 0}, in(7, 9));
    },
    .special = [] {
      opening(12, 30);
      pace(below(14) ? .55 : .4);
      if (!on(stormy)) sound("snd_Charge", in(2, 4));
      spread(stormy, in(2, 4));
      up(2, in(10, 33));
      burst(ground(0), every(5, in(14, 33)));
      burst(anywhereOnFloor(), every(5, in(14, 33)));
      replay(2, past(31, 33), 18);
    },
  };

  // Fulhux: carries the foe into its own row of blasts
  fighter(524) = Style{
    .first   = [] { go(8, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { go(5, past(1, 3));  cry(1, in(3, 5));  wave({6, 24}, in(3, 5)); },
    .special = [] {
      opening(9, 25);
      pace(.3);
      sound("snd_Charge", in(1, 2));
      go(8, past(9, 13));
      hit(in(10, 12));
      march(4, 13);
      carry(below(13));
    },
  };

  // Staiplel: runs until it has reached the foe; its roar stuns
  fighter(525) = Style{
    .first   = [] {
      pace(past(1, 7) ? .55 : .4);
      if (gap() >= 10) go(15, in(2, 7));
      else if (past(2, 6)) skip(6);
      hit(in(6, 8));
    },
    .second  = [] { pace(.4);  shot({43, 29}, in(4, 6), aimed); },
    .ability = [] { pose("roar");  pace(.4);  roar(1, in(3, 5));  stun(80, in(3, 5)); },
    .special = [] {
      opening(11, 30);
      pace(.3);
      cry(1, past(1, 3));
      burst(ground(40), in(13, 14));
      spreadOut(4, 15, 75);
    },
  };

  // Duvnek: the ground bursts far ahead of its blow, and the foe wherever it stands
  fighter(526) = Style{
    .first   = [] { go(5, past(3, 6));  hit(in(4, 6));  if (me->mayJump) wave({127, 0}, in(4, 6)); },
    .second  = [] { shot({23, 46}, in(4, 6), aimed); },
    .special = [] {
      opening(12, 50);
      pace(.4);
      sound("snd_Charge03", in(3, 3.5));
      Box body = foe->box();
      double half = (body.right - body.left) / 2;
      burst(onFoe(between(-half, half), between(-foe->tall(), 0)), in(14, 16));
      loop(8, in(18, 20), 14);
    },
  };

  // Hezaexpax: four blasts below the foe, each with a shout
  fighter(527) = Style{
    .jump = 12,
    .first   = [] {
      pace(past(2, 7) ? .5 : .4);
      go(16, past(2, 7));
      lift(1, past(2, 7));
      hit(in(2, 4));
      cry(1, in(2, 4));
    },
    .second  = [] { pace(.4);  shot({39, 35}, in(4, 6), aimed);  cry(3, in(4, 6)); },
    .special = [] {
      opening(9, 30);
      pace(below(10) ? .4 : .3);
      cry(3, in(1, 2));
      sound("snd_Charge", in(2, 3));
      for (int f : {10, 15, 20, 25}) {
        cry(1, in(f, f + 2));
        burst(room(foe->x, 0), in(f, f + 2));
      }
    },
  };
  fighter(527, 2) = fighter(527);
  fighter(527, 2).art = "d527_*_B";

  // Jodevfova: sixteen blasts, anywhere along the floor
  fighter(528) = Style{
    .walk = 4,
    .first   = [] { pace(.5);  go(16, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { pace(.4);  shot({14, 51}, in(4, 6)); },
    .special = [] {
      opening(8, 40);
      pace(.4);
      cry(3, in(2, 4));
      burst(anywhereOnFloor(), in(9, 11));
      burst(anywhereOnFloor(), in(11, 13));
      loop(8, past(13, 14), 9);
    },
  };

  // Seabrant
  fighter(531) = Style{
    .first   = [] { wave({8, 0}, in(4, 6)); },
    .second  = [] { go(7, past(3, 6));  shot({50, 29}, in(4, 6));  hit(in(4, 6)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      sound("snd_Charge03", in(2, 2.5));
      driftBehind({40, 29}, in(9, 11), .3, 18);
    },
  };

  // Guxbira
  fighter(535) = Style{
    .jump = 12,
    .first   = [] { wave({26, 52}, in(4, 6), {.weight = 1});  cry(1, in(4, 6)); },
    .second  = [] { shot({42, 20}, in(4, 6)); },
    .special = [] {
      opening(10, 25);
      pace(.5);
      cry(1, in(4, 5));
      stream({37, 20}, in(12, 27), {8, 12}, {3, -1});
      stream({39, 20}, in(12, 27), {8, 12}, {1, -3});
      hit({20, 0}, in(11, 13));
    },
  };

  // Babell: throws its companion, once in a fight; its special bursts all over the arena and ends with a heart
  fighter(536) = Style{
    .hop = {-4, 2},
    .first   = [] {
      if (!hasCompanion() && below(1)) return next(second);
      pace(.4);
      throwCompanion(in(4, 6));
    },
    .second  = [] {
      bool facesFoe = (me->x < foe->x) == (me->facing > 0);
      bomb({34, 34}, in(4, 6), facesFoe ? aimed : With{.forward = 10, .weight = 0, .midAir = true});
    },
    .special = [] {
      opening(7, 30);
      pace(below(7) ? .3 : .4);
      cry(1, in(9, 10));
      burst(room(between(100, 438), between(20, 144)), every(6, in(9, 27)));
      prop("obj_Love_Condition_FX", {34, 34}, in(32, 34), {.up = 1});
    },
  };

  // Theazbun: what it drops, it drops on purpose
  fighter(539) = Style{
    .jump = 12, .armour = 1,
    .first   = [] {
      go(4, past(1, 5));
      go(3, from(5));
      up(6, past(1));
      bomb({5, 0}, in(5, 7));
      if (over()) next(jump), me->mayJump = false;
    },
    .second  = [] { shot({24, 9}, in(4, 6)); },
    .ability = [] {
      pose("atk03");
      if (once(in(3, 5))) drop(std::clamp(int(playersOwn().combo) + 1, 1, 4), {-4, 5}, {3, 5}, false);
    },
    .special = [] {
      opening(8, 25);
      pace(.3);
      for (int f : {9, 15, 21, 27}) {
        cry(3, in(f, f + 2));
        if (once(in(f, f + 2))) drop(2, {-8, 8}, {5, 9}, true);
      }
    },
    .own     = {{won, [] { pace(.35);  climb(1.5, 44); }}},
  };

  // Theakhira: leaps back and shoots eight times, from two muzzles in turn
  fighter(541) = Style{
    .hop = {-4, 2},
    .first   = [] { go(8, in(3, 5));  hit(in(3, 5)); },
    .second  = [] {
      pace(.5);
      shot({11, 46}, in(4, 6), {.up = .5});
      shot({34, 31}, in(4, 6), {.up = -.5});
      if (in(6, 8) && oneIn(6)) next(second);
    },
    .special = [] {
      opening(6, 25);
      pace(below(5) ? .3 : .4);
      go(-12, in(2, 5));
      if (me->onFloor()) up(6, in(2, 3));
      for (int f = 8; f < 32; f += 6) {
        shot({14, 48}, in(f, f + 2), aimed);
        shot({45, 35}, in(f + 3, f + 5), aimed);
      }
    },
  };

  // Noltek: its charge takes the foe along
  fighter(545) = Style{
    .walk = 4.5,
    .first   = [] { pace(in(1, 10) ? .6 : .4);  go(13, in(1, 10));  hit(in(1, 3)); },
    .second  = [] { pace(.4);  shot({24, 19}, in(4, 5));  shot({24, 19}, in(7, 9)); },
    .special = [] {
      opening(11, 25);
      pace(past(12, 47) ? .6 : .4);
      cry(1, in(4, 5));
      hit(in(13, 15));
      if (gap() > 0 || me->made > 0) go(15, past(12, 47));
      carry();
    },
  };

  // Touvquar
  fighter(546) = Style{
    .walk = 2.5,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] {
      bomb({12, 35}, in(4, 6), {.up = between(3, 5), .lob = {25, 2, 6}});
      bomb({22, 35}, in(4, 6), {.up = between(3, 5), .lob = {20, 5, 9}});
    },
    .special = [] { opening(8);  pace(.4);  cry(1, in(1, 2));  driftBehind({17, 45}, in(9, 11), .6, 18); },
  };

  // Zaestell: takes off, draws back and bombs the ground as it flies over the foe
  fighter(547) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(-4, in(1, 3));  go(13, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({43, 33}, in(4, 6), aimed); },
    .special = [] {
      opening(14, 30);
      pace(.4);
      cry(1, in(5, 6));
      climb(5, 84, in(12, 26));
      go(-8, in(12, 15));
      go(10, in(16, 27));
      bomb({2, 22}, every(5, in(16, 26)));
      land(past(27, 32));
    },
  };

  // Rasthilpop: three shots that cross
  fighter(548) = Style{
    .jump = 12,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 3.5)); },
    .second  = [] {
      shot({-2, 39}, in(5, 7), {.up = 1.2});
      shot({22, 54}, in(5, 7));
      shot({48, 39}, in(5, 7), {.up = -1});
    },
    .special = [] {
      opening(10, 25);
      pace(below(10) ? .3 : .4);
      cry("snd_ChargeBlast01", in(3, 3.4));
      burst({5, 34}, in(11, 12), beam);
    },
  };

  // Sealhobb Onyx Fall: two lunges; blasts while it leaps back
  fighter(557) = Style{
    .walk = 4,
    .first   = [] {
      pace(past(2, 5) || past(6, 9) ? .6 : .4);
      dash(15, {past(2, 5), past(6, 9)});
      hit(in(3, 5));
      hit(in(7, 9));
    },
    .second  = [] { pace(.4);  go(-3, in(1, 4));  shot({72, 64}, in(4, 6), aimed); },
    .special = [] {
      opening(5, 40);
      pace(below(7) ? .3 : .4);
      go(-12, in(1, 5));
      up(7, in(1, 1.8));
      burst({46, 38}, in(7, 9), {.beam = true, .size = 1.5});
    },
  };

  // Haeplis: stops at sword's length
  fighter(559) = Style{
    .walk = 5, .hop = {-4, 2},
    .first   = [] { if (gap() > 30) go(6, past(2, 6));  sound("snd_laser02", in(2, 4));  hit(in(2, 4)); },
    .second  = [] { go(-4, in(1, 3));  shot({77, 30}, in(5, 7), aimed); },
    .special = [] {
      opening(15, 30);
      pace(.4);
      sound("snd_Charge02", in(3, 3.5));
      go(-1, in(2, 15));
      driftBehind({77, 30}, in(16, 18), .6, 32);
    },
  };

  // Quabeartel: waves run away from it on both sides; it rises over twenty-four blasts
  fighter(561) = Style{
    .jump = 12,
    .first   = [] {
      for (int way : {1, -1})
        if (Attack* w = wave(ground(25 * way), in(4, 6), {.forward = 3. * way})) w->act = runAway;
    },
    .second  = [] { if (gap() < 40) go(-5, in(1, 4));  shot({42, 46}, in(4, 6), aimed); },
    .special = [] {
      opening(8, 40);
      pace(.4);
      sound("snd_Charge02", in(1, 1.4));
      for (int i = 0; i < 2; ++i) burst(anywhereOnFloor(), in(9, 14));
      lift(.65, past(9, 14));
      loop(12, past(12, 14), 9);
    },
  };

  // Gryxsant: shoots up out of sight and comes down like a rock
  fighter(563) = Style{
    .walk = 3.5, .jump = 11,
    .first   = [] { go(9, past(3, 9));  lift(1, past(3, 9));  hit(in(3, 5)); },
    .second  = [] { shot({26, 19}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(.3);
      go(5, past(7, 14));
      lift(20, past(7, 14));
      if (past(7, 14) && me->y < -10) skip(14);
      up(-35, past(14, 23));
      land(past(14, 23));
      spreadOut(5, 23, 40);
    },
  };

  // Jidrell: walks on and takes the foe along
  fighter(567) = Style{
    .jump = 11,
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({10, 21}, in(5, 7)); },
    .special = [] {
      opening(7, 15);
      pace(below(7) ? .4 : .5);
      go(3, in(9, 27));
      hit(in(9, 11));
      carry(below(27));
    },
  };

  // Vetun
  fighter(568) = Style{
    .first   = [] { pace(.6);  go(10, past(4, 7));  hit(in(5, 5.5)); },
    .second  = [] { pace(.4);  shot({17, 15}, in(4, 6)); },
    .special = [] {
      opening(19);
      pace(below(15) ? .6 : in(21, 30) ? .2 : .45);
      cry(2, in(1, 3));
      cry(2, in(9, 11));
      shot({7, 13}, every(6, in(21, 30)), {.up = between(-1, 2)});
    },
  };

  // Vavun (Black): hops back under a hail of its own
  fighter(569) = fighter(6);
  fighter(569).first = [] { go(5, past(3, 6));  hit(in(4, 6)); };

  // Muvgel: strikes and backs off
  fighter(570) = Style{
    .first   = [] { go(4, past(1, 4));  go(-7, past(7, 12));  hit(in(3, 3.5)); },
    .second  = [] { shot({13, 23}, in(4, 6)); },
    .special = [] { opening(6);  pace(.3);  march(4, 8);  go(-7, past(16, 21)); },
  };

  // Leavburk: hops back under what it throws up
  fighter(571) = Style{
    .walk = 3.4, .hop = {-4, 2},
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({-10, 14}, in(4, 6), {.up = .5});  shot({6, 14}, in(4, 6), {.up = -.5}); },
    .special = [] {
      opening(7);
      pace(.35);
      if (shot(air(between(-10, 15), 80), every(8, in(9, 23)), {.up = -10})) up(4), go(-1);
      cry(1, in(26, 28));
    },
  };

  // Thyfux: has one answer for a near foe and one for a far one; if its leap misses, it leaves out the rest
  fighter(572) = Style{
    .temper = {balanced.mid, {7, 7, 7, 8, 4}},
    .first   = [] { pace(below(7) ? .4 : .55);  go(6, past(3, 7));  hit(in(4, 6)); },
    .second  = [] {
      bool isNear = gap() <= 40;
      pose(isNear ? "atk02_02" : "atk02_01");
      pace(.4);
      if (me->made) return;
      isNear ? wave({23, 0}, in(4, 6)) : shot({22, 10}, in(4, 6), {.look = "spr_fire01"});
    },
    .special = [] {
      opening(7);
      pace(in(12, 33) ? .5 : .35);
      up(5, in(5, 5.5));
      go(4, in(5, 8));
      up(-12, in(8, 10));
      hit(in(7, 9));
      if (in(9, 11) && !foe->isHurt()) {
        for (Attack* blow : mine(Strike::hit)) blow->remove();
        skip(33);
      }
    },
  };

  // Gankish: jumps at the foe, and the air above it bursts
  fighter(573) = Style{
    .temper = brawler, .walkShot = false,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { pace(past(5) ? .45 : .4);  go(12, past(3, 6));  hit(in(4, 6)); },
    .special = [] {
      opening(6, 25);
      pace(below(8) ? .3 : .4);
      if (me->onFloor()) up(5, in(2, 3));
      go(6 + gap() / 20, in(2, 5));
      burst({0, 50}, in(8, 10));
      for (int f : {8, 17, 25}) cry(1, in(f, f + 2));
    },
  };

  // Kasost: stays on the foe, then slams it down
  fighter(575) = Style{
    .walk = 3.7,
    .first   = [] { go(7.5, past(2, 6));  hit(in(2, 2.5)); },
    .second  = [] { pace(below(7) ? .5 : .3);  shot({21, 15}, in(8, 10));  shot({23, 19}, in(11, 13)); },
    .special = [] {
      opening(17);
      pace(below(16) ? .45 : .4);
      chase(5, in(19, 36));
      go(6, in(38, 43));
      hit(in(19, 20));
      push(5);
      if (past(39, 40) && foe->isHurt()) foe->vspeed = 8;
    },
  };

  // Daegyx: seven blasts from the air
  fighter(576) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(9, in(2, 9));  lift(1.5, in(2, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({22, 12}, in(5, 7)); },
    .special = [] {
      opening(15, 25);
      pace(.4);
      lift(2, in(4, 9));
      if (gap() > 25) go(6, in(4, 11));
      for (int f = 17; f < 52; f += 5) burst({42, 44}, in(f, f + 2), beam);
    },
  };

  // Hiozmobb: seven dashes, to and fro
  fighter(577) = Style{
    .walk = 3.5,
    .first   = [] { pace(.5);  go(13, past(3, 7));  hit(in(4, 4.5)); },
    .second  = [] { pace(.4);  shot({18, 24}, in(4, 6)); },
    .special = [] {
      opening(18);
      pace(below(19) || past(52) ? .5 : 1);
      hit(in(20, 21));
      dash(50, {in(20, 23), in(32, 36), in(44, 47), in(56, 59)});
      dash(-50, {in(26, 29), in(38, 41), in(50, 53)});
    },
  };

  // Zastire: the healthier the player's creature, the faster; circles around the foe
  fighter(578) = Style{
    .first   = [] { pace(.5);  go(std::clamp(playersOwn().health() * 15, 8., 15.), in(2, 9));  hit(in(2, 4)); },
    .second  = [] { pace(.4);  shot({30, 25}, in(5, 7)); },
    .special = [] {
      opening(12, 15);
      pace(in(5, 55) ? .65 : .4);
      kick(5, in(5, 6));
      if (gap() > 30) go(std::clamp(playersOwn().health() * 15, 5., 15.), in(5, 15));
      hit(in(14, 16));
      go(std::clamp(playersOwn().health() * 16, 10., 16.), past(14, 54));
      go(64 - me->frame, in(54, 60));
      for (int f : {18, 22, 26, 30, 36, 40, 44, 48}) turn(past(f, f + 2));
      turn(past(33, 34));
    },
    .own     = {{walk, [] { go(std::clamp(playersOwn().health() * 8, 4., 8.)); }}},
  };

  // Gernova: goes under the ground when the foe is far away
  fighter(579) = Style{
    .first   = [] { go(7, past(3, 7));  hit(in(3, 5)); },
    .second  = [] {
      sound("snd_swing", in(5, 7));
      soften(bomb({15, 10}, in(5, 7), {.up = 8, .lob = {30, 2, 12}, .midAir = true}), 1.6);
      soften(bomb({15, 10}, in(5, 7), {.up = 6, .lob = {25, 4, 15}, .midAir = true}), 1.6);
    },
    .special = [] { rushBelow();  loop(3, past(24, 26), 7); },
    .own     = {
      {burrow, [] { dig(); }},
      {tunnel, [] { tunnelOn(); }},
    },
    .always  = [] { if (oneIn(20)) digWhenFar(); },
  };

  // Gernova, grown wild: burrows by itself and comes up striking
  fighter(579.1) = Style{
    .art = "b579_*", .far = 80, .near = 30,
    .temper = {{7, 7, 8, 8, 8, 8, burrow, 4, 4}, balanced.close},
    .armour = 4,
    .first   = [] {
      go(8, past(3, 5));
      hit(in(3, 5));
      if (past(5) && oneIn(6)) turn(), next(oneIn(3) ? burrow : second);
    },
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
      {burrow, [] { dig("atk03_01"); }},
      {tunnel, [] {
        pose("walk02");
        go(6);
        hover();
        turn();
        low();
        lasts(8);
        if (past(7)) skip(1.1);
        if (gap() <= 91 && past(1)) next(rising);
      }},
      {rising, [] { pose("atk03_02");  go(6, in(1, 4));  up(12, in(1, 2));  hit(in(1, 3));  land(past(4, 8)); }},
    },
    .always  = fighter(579).always,
  };

  // Jovis: leaps back and slams the ground
  fighter(580) = Style{
    .temper = brawler, .walk = 4, .walkShot = false,
    .first   = [] { go(7, past(3, 7));  hit(in(3, 3.5)); },
    .second  = [] { go(gap() < 15 ? -2 : 3, past(1, 4));  wave({30, 0}, in(4, 6)); },
    .special = [] {
      opening(8);
      pace(.3);
      go(-4, past(10, 16));
      up(9, past(10, 11));
      up(-20, past(14, 17));
      march(5, 16);
      toss(2);
    },
  };

  // Laenel: seven bombs, and each pushes it back
  fighter(581) = Style{
    .first   = [] { pace(below(7) ? .4 : .5);  go(8, in(2, 6));  hit(in(2, 4)); },
    .second  = [] { pace(.4);  shot({-8, 15}, in(5, 7));  shot({24, 18}, in(5, 7)); },
    .special = [] {
      opening(7, 25);
      pace(.4);
      for (int f = 8; f < 50; f += 6) {
        bomb({24, 30}, in(f, f + 2), {.up = 8, .lob = {25, 4, 15}, .midAir = true});
        go(-3, in(f, f + 3));
      }
    },
  };

  // Krolful: digs, too, and throws one bomb more
  fighter(585) = fighter(579);
  fighter(585).second = [] {
    sound("snd_swing", in(5, 7));
    soften(bomb({15, 10}, in(5, 7), {.up = 12, .lob = {35, 2, 12}, .midAir = true}), 2);
    soften(bomb({15, 10}, in(5, 7), {.up = 8, .lob = {30, 2, 12}, .midAir = true}), 2);
    soften(bomb({15, 10}, in(5, 7), {.up = 6, .lob = {25, 4, 15}, .midAir = true}), 2);
  };

  // Fyxdez: five dashes, to and fro
  fighter(586) = Style{
    .walk = 4, .jump = 12,
    .first   = [] { go(10, past(3, 6));  hit(in(3, 3.5)); },
    .second  = [] { shot({32, 23}, in(4, 6)); },
    .special = [] {
      opening(9);
      pace(below(11) ? .3 : .7);
      cry(3, in(1, 3));
      hit(in(11, 12));
      dash(48, {in(11, 13), in(23, 25), in(35, 37)});
      dash(-50, {in(17, 19), in(29, 31)});
    },
  };

  // Thorzurk
  fighter(588) = Style{
    .first   = [] { go(7, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { go(5, past(2, 4));  hit(in(3, 5));  shot({35, 24}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(.4);
      cry(1, in(1, 2));
      hit(in(10, 12));
      if (gap() > 10) go(15, in(10, 41));
    },
  };

  // Naikquel: its flames sink from its head to the ground
  fighter(589) = Style{
    .walkShot = false,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { breatheFire({10, 8}, in(4, 10));  go(-.3, in(4, 10)); },
    .special = [] {
      opening(10, 25);
      pace(.5);
      stream({8, 26 - me->frame}, in(12, 23), {8, 12});
      stream({8, 29 - me->frame}, in(12, 23), {10, 14}, {6, -5});
      hit({20, 0}, in(12, 14));
    },
    .own     = {{won, [] { pace(.3); }}},
  };

  // Pioquyrhux: two pillars close in on the foe
  fighter(590) = Style{
    .walk = 5,
    .first   = [] { go(12, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { hit(in(5, 7));  shot({33, 31}, in(5, 7)); },
    .special = [] {
      opening(8, 25);
      pace(below(8) ? .3 : .4);
      cry(1, in(9, 11));
      for (int way : {-1, 1})
        if (Attack* pillar = burst(room(foe->x + 50 * way, 0), in(9, 11), {.size = 1.6}))
          pillar->life = 90, pillar->act = closeIn;
    },
    .always  = rideAlong,
  };

  // Wezux: rages, and does not stop
  fighter(591) = Style{
    .far = 70, .near = 35, .temper = {balanced.mid, {7, 7, 7, 8, 4}},
    .first   = [] { pace(.4);  go(12, past(2, 5));  hit(in(3, 5));  chain(second, past(4)); },
    .second  = [] {
      bool isNear = gap() <= 55;
      pose(isNear ? "atk03" : "atk02");
      pace(isNear ? .55 : .4);
      if (me->made) return;
      if (isNear) wave({26, 0}, in(4, 6));
      else shot({1, 48}, in(4, 6), {.up = .5}), shot({18, 48}, in(4, 6), {.up = -.5});
    },
    .special = [] {
      opening(16, 65);
      pace(in(15, 113) ? 1 : .4);
      sound("snd_fire_L", in(9, 9.5));
      cry(1, in(17, 20));
      rage(in(17, 20), in(17, 113), 2);
      lasts(114);
    },
  };

  // Fytheth
  fighter(592) = Style{
    .first   = [] { breatheFire({14, 12}, in(4, 8), "snd_fire_M", {3, 6}); },
    .second  = [] { shot({15, 11}, in(4, 6), {.look = "spr_fire01"}); },
    .special = [] { breathe(7, in(9, 18), in(9, 11), {10, 15}); },
  };

  // Braivlek: two hops, seven shots
  fighter(593) = Style{
    .walk = 3.6,
    .first   = [] { go(6, in(1, 7));  hit(in(2, 4)); },
    .second  = [] { shot({22, 7}, in(4, 6)); },
    .special = [] {
      opening(15);
      pace(.4);
      for (int f : {3, 10}) {
        cry(1, in(f, f + 1));
        kick(2, in(f, f + 1));
      }
      for (int f = 17; f < 38; f += 3) shot({19, 8}, in(f, f + 1));
    },
  };

  // Trixtell: rams the foe to and fro
  fighter(594) = Style{
    .first   = [] { go(6, past(3, 6));  hit(in(3, 5)); },
    .second  = [] { bomb({1, 20}, in(4, 6), {.up = 12, .lob = {35, 4, 15}, .midAir = true}); },
    .special = [] {
      opening(8, 25);
      pace(below(8) ? .3 : .8);
      hit(in(8, 9));
      dash(12, {in(9, 16), in(23, 28), in(35, 39)});
      dash(-12, {in(17, 22), in(29, 34)});
      go(6, in(39, 41));
    },
  };

  // Krerpun
  fighter(595) = Style{
    .first   = [] { go(6, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({21, 10}, in(4, 6)); },
    .special = [] {
      opening(8, 25);
      pace(below(8) ? .4 : .6);
      hit(in(10, 12));
      if (gap() > 20) go(15, past(9, 31));
    },
  };

  // Bobrok: strikes, then hops
  fighter(596) = Style{
    .walk = 3.5,
    .first   = [] { hit(in(3, 3.5));  go(5, in(4, 8));  up(4.5, in(4, 5)); },
    .second  = [] { shot({14, 14}, in(4, 6)); },
    .special = [] { breathe(7, in(8, 18), in(8, 9), {12, 17});  opening(7, 10); },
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

  // Nealrek: its cries stun
  fighter(598) = Style{
    .walk = 2.4,
    .first   = [] { go(6, past(3, 6));  hit(in(4, 6)); },
    .second  = [] { shot({12, 20}, in(4, 6), {.look = "spr_fire01"}); },
    .ability = [] { pose("atk03");  hopAndCry(1, 4.2, {4, 10});  stun(70, in(4, 5)); },
    .special = [] {
      breathe(6, in(7, 15), in(7, 9), {10, 23});
      pace(in(7, 15) ? .3 : .4);
      hopAndCry(1, 4.5, {19, 25, 31});
    },
  };

  // Dylane
  fighter(599) = Style{
    .first   = [] { go(5, past(2, 4));  cry(1, in(4, 6));  wave({4, 23}, in(4, 6)); },
    .second  = [] { shot({8, 15}, in(4, 6)); },
    .special = [] {
      opening(8);
      pace(past(7, 19) ? .4 : .25);
      if (shot({10, 20}, every(3, in(9, 15)), {.up = between(-3, 3)})) go(-1);
      hopAndCry(2, 4, {19, 23, 27});
    },
  };

  // Brivquith
  fighter(600) = Style{
    .jump = 11,
    .first   = [] { go(8, past(2, 5));  hit(in(3, 5)); },
    .second  = [] { shot({4, 31}, in(4, 6)); },
    .special = [] {
      opening(10);
      pace(.4);
      sound("snd_Charge02", in(1, 2));
      driftBehind({10, 31}, in(11, 13), .6, 20);
    },
  };
}

}
