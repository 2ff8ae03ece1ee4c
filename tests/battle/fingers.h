// Fights by keys, as a person would. Call it before every step of a fight.
#pragma once
#include "battle/behaviours/moves.h"
#include "player.h"

namespace battle {

class Fingers {
public:
  Fingers(Player& player, uint64_t seed, double oversights = 0.25, bool closesIn = false)
      : player(player), oversights(oversights), closesIn(closesIn), dice(seed)
  {}

  // Five keys a second, whatever happens.
  void playBlindly()
  {
    constexpr Key keys[] = {Key::Z, Key::V, Key::X, Key::C};
    if (++steps % 6 == 0) tap(keys[steps / 6 % 4]);
  }

  // Guards against what it has seen coming for a quarter of a second, and strikes out of its rests. Like anybody,
  // it overlooks an attack now and then. A foe who dodges everything is lured by a guard, and struck as it comes.
  void playWell()
  {
    const Fighter &own = *fight->player, &foe = *fight->opponent;
    bool isDue = isAboutToBeHit(own, foe);
    seenFor = isDue || foe.isAttacking() ? seenFor + 1 : 0;
    if (seenFor == 1) overlooks = dice.share() < oversights;
    inVainFor = std::exchange(foeHad, foe.hp) > foe.hp ? 0 : inVainFor + 1;
    bool bides = inVainFor > patience, lures = bides && inVainFor % 150 < 45 && !foe.isAttacking();
    bool canGuard = own.shield > 0 && !own.isHurt() && !foe.opening; // presses again after a stagger
    if ((((isDue && seenFor >= reaction && !overlooks) || lures) && canGuard) != guards) {
      guards = !guards;
      send(guards ? InputEvent::KeyPress : InputEvent::KeyRelease, Key::Shift);
    }
    if (guards || ++steps % 7 != 0) return;
    if (bides && (!foe.isAttacking() || foe.state == ability)) return;
    double gap = own.gapTo(foe);
    if (own.gauge >= 100 && gap < 50) tap(Key::V);
    else if (own.state > rest) return;
    else if (!closesIn || gap < 60) tap(gap < 50 && steps % 2 ? Key::Z : Key::X);
    else if (gap > 90) tap(Key::C);
  }

  void letGo()
  {
    if (std::exchange(guards, false)) send(InputEvent::KeyRelease, Key::Shift);
  }

private:
  static constexpr int reaction = 8, patience = 600; // steps

  static bool isAboutToBeHit(const Fighter& own, const Fighter& foe)
  {
    bool windsUp = foe.isAttacking() && foe.made == 0 && foe.frame > contactFrame(foe.id, foe.skin, foe.state) - 1.5;
    if (windsUp && own.gapTo(foe) < 70) return true;
    for (const Attack& a : all<Attack>())
      if (a.maker.get() == &foe && a.harms && a.canHit && own.box().gapTo(a.reach()) < 30) return true;
    return false;
  }
  void send(InputEvent::Kind kind, Key key) { player.machine.script.push_back({.kind = kind, .key = key}); }
  void tap(Key key) { send(InputEvent::KeyPress, key), send(InputEvent::KeyRelease, key); }

  Player& player;
  double oversights; // share of the attacks
  bool closesIn; // leaps at a foe that stays away, instead of shooting from afar
  int steps = 0, seenFor = 0, inVainFor = 0;
  double foeHad = 0;
  bool guards = false, overlooks = false;
  Chance dice;
};

}
