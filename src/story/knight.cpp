#include "story/knight.h"

namespace story {

namespace {

constexpr double turning = 0.4;

void turn(Npc& teller, Other knight, double speed, const Who& afterwards)
{
  auto settles = [=, &afterwards, turned = knight.play("d682_turn_around", speed), isDone = false]() mutable {
    if (isDone || !turned.isOver(Event::Step)) return;
    isDone = true;
    knight.look(afterwards.picture, afterwards.speed);
  };
  teller.always(settles);
}

}

void turnRound(Npc& teller, Other knight) { turn(teller, knight, turning, paipyxgant); }
void turnAway(Npc& teller, Other knight) { turn(teller, knight, -turning, paipyxgantTurnedAway); }

Life Knight::operator()(Actor& body) const
{
  Npc me(body, paipyxgant.speaker, paipyxgantTurnedAway.picture, paipyxgantTurnedAway.speed);
  co_await me.tapped();
  const auto turns = [this, &me] {
    turnRound(me, me);
    if (asHeTurns) asHeTurns();
  };
  co_await me.say(turnedAway, turns, facing);
  quest = next;
  co_await me.leave();
  co_await me.say(parting);
}

}
