// A bare ring: two fighters without pictures, to try moves and whole fights in.
#pragma once
#include "battle/behaviours/moves.h"
#include "battle/opponents.h"
#include "game.h"
#include "platform/silent.h"

#include <cmath>
#include <sstream>

namespace battle {

struct Trial {
  bool foeHurt = false, near = false, ill = false, air = false, asOpponent = false, loadedDice = true;
  unsigned seed = 1;
};

class Ring {
public:
  // Everything begins anew; both wear a body of 20 by 40 pixels.
  void prepare(Id a, int skinA, Id b, int skinB, unsigned seed)
  {
    static const Sprite body("body", {.size = {20, 40}, .origin = {10, 40}});
    game.stage.enter(Room::nothing());
    game.stage.step();
    dice = Chance(seed);
    now = Fight();
    now.begin(a, skinA, b, skinB);
    now.player->mask = now.opponent->mask = body;
  }
  // Both as strong as their species is at that level, in their own bodies.
  void match(Id a, int skinA, Id b, int skinB, int level, unsigned seed)
  {
    prepare(a, skinA, b, skinB, seed);
    now.player->mask = now.opponent->mask = none;
    Creature one = challengeOpponent(a, level), other = challengeOpponent(b, level);
    now.player->embody(one, other);
    now.opponent->embody(other, one);
  }
  void step()
  {
    now.step();
    game.stage.step();
  }

  // One move against a post. What it makes comes back as text: kind, step and place of each object. Streams are
  // summed up: how many, first and last step, middle place.
  std::string tryMove(Id id, int skin, State move, Trial t, Watch* notes = nullptr)
  {
    static const char* const names[] = {"hit", "shot", "stream", "wave", "bomb", "burst", ""};
    prepare(id, skin, 1, 1, t.seed);
    Fighter &f = *now.player, &foe = *now.opponent;
    Watch plain;
    watch = notes ? notes : &plain;
    watch->fighter = &f;
    watch->move = move;
    watch->loadedDice = t.loadedDice;
    foe.post = true;
    foe.state = t.foeHurt ? hurt : idle;
    foe.x = t.near ? 175 : t.foeHurt ? 230 : 388;
    f.player = !t.asOpponent;
    if (t.ill) f.fallIll(Condition::Burn);
    if (t.air) f.y = 150;
    f.enter(move);
    f.opening = move == special;

    std::ostringstream text;
    int streams = 0, from = 0, to = 0;
    double x = 0, y = 0;
    struct {
      State state;
      double x, y;
    } asPut{foe.state, foe.x, foe.y};
    for (steps = 0; steps < 600 && f.state == move; ++steps) {
      step();
      foe.state = asPut.state, foe.x = asPut.x, foe.y = asPut.y, foe.hspeed = foe.vspeed = 0;
      for (Attack& a : all<Attack>()) {
        if (a.age > 0 || (a.strike == Strike::burst && !a.harms)) continue; // the latter are mere looks
        if (a.strike == Strike::stream) {
          if (!streams++) from = steps;
          to = steps, x += a.x, y += a.y;
        } else
          text << ' ' << (a.name.empty() ? names[int(a.strike)] : a.name) << ' ' << steps << ' ' << tenths(a.x) << ' '
               << tenths(a.y);
      }
    }
    watch = nullptr;
    if (streams) text << " streams " << streams << ' ' << from << ' ' << to << ' ' << x / streams << ' ' << y / streams;
    return text.str();
  }

  // Whether one use of a move hurts a foe that stands so many pixels away and does nothing. Both are in their own bodies.
  bool strikes(Id id, int skin, State move, Id peer, double gap, unsigned seed)
  {
    match(id, skin, peer, 1, 40, seed);
    Fighter &f = *now.player, &target = *now.opponent;
    f.hasOwnWill = target.hasOwnWill = false;
    target.gift.isOff = true; // some dodge, or shoot down what comes
    f.wearPicture(), target.wearPicture();
    f.x = 220;
    target.x += f.box().right + gap - target.box().left;
    f.enter(move);
    f.opening = move == special;
    for (int after = 0, all = 0; after < 120 && all < 600 && target.hp == target.maxHp; ++all, step()) {
      after += !f.isAttacking();
      target.mayJump = f.mayJump = false;
      for (Fighter* waits : {&f, &target})
        if (waits->state < jump) waits->enter(rest), waits->timer = 9;
    }
    return target.hp < target.maxHp;
  }

  int steps = 0; // of the last move tried

private:
  static double tenths(double v) { return std::round(v * 10) / 10; }

  SilentPlatform machine;

public:
  Game game{1, Room::nothing()};
  Fight now;

private:
  Chance dice{1};
  Current<Chance>::Use diceInUse{dice};
  Current<Fight>::Use fightInUse{now};
};

}
