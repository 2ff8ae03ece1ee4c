// Fighters 101 to 200.
#include "battle/tricks.h"

namespace battle {
// clang-format off

// Frame 2 lasts until the microphone has come down into its hand.
static void catchMicrophone() {
  const char* name = "obj_Taezpire_Microphone";
  prop(name, {24, 199}, below(2), {.up = -6, .weight = 0});
  if (past(2, 5)) skip(2);
  for (Attack* m : mine(Strike::prop, name))
    if (below(5) && (gap(*m) <= 5 || ++me->count > 60)) m->remove(), skip(5);
}

void fighters101to200() {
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
      burst({31, 43}, in(27, 29));
      if (foe->isHurt()) stun(160, in(52, 54));
      prop("obj_Taezpire_Microphone", {31, 20}, in(52, 54), {.forward = 8, .up = 6});
    },
    .always  = [] { if (me->state != special) quiet("snd_Cry52_00"); },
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

  // Wiovshokis, the last guardian. Fights from the air, cures itself, and ends a fight with one blow.
  constexpr State melee2 = 7.1, bombing = 7.2, flames = 8.1, slam = 8.2, cleanse = 8.3;
  fighter(185.1) = Style{
    .art = "b185_*", .far = 100, .near = 40,
    .temper = {{first, first, melee2, melee2, second, second, flames, jump},
         {first, first, first, first, bombing, bombing, slam, flames, flames, flames, jump, jump}},
    .armour = 10,
    .first   = [] {
      pace(.7);
      go(7, past(3, 6));
      hit(in(4, 6));
      if (foe->isHurt()) chain(melee2, past(6), 7);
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
      prop("obj_Boss_OHK_Atk", {5, 90}, in(38, 40), {.size = 1.4, .look = "spr_Wiovshokis_Final"});
      sound("snd_WiovshokisFinal", in(38, 40));
      if (over()) finish(), me->timer = 80;
    },
    .own     = {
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
        if (once(in(2, 4))) me->cure();
      }},
      {won, [] { if (!mine(Strike::prop, "obj_Boss_OHK_Atk").empty()) pose("win02"); }},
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
}

}
