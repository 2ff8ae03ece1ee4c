#include "story/knight.h"

namespace story {

namespace {

constexpr double turning = 0.4;

Act<> turn(Other who, double speed, const Who& afterwards)
{
  const Other knight = who;
  co_await knight.play("d682_turn_around", speed);
  knight.look(afterwards.picture, afterwards.speed);
}

}

Act<> turnRound(Other knight) { return turn(knight, turning, paipyxgant); }
Act<> turnAway(Other knight) { return turn(knight, -turning, paipyxgantTurnedAway); }

Life Knight::operator()(Actor& body) const
{
  Npc me(body, paipyxgant.speaker, paipyxgantTurnedAway.picture, paipyxgantTurnedAway.speed);
  co_await me.tapped();
  co_await me.say(turnedAway);
  if (asHeTurns) asHeTurns();
  co_await turnRound(me);
  co_await me.say(facing);
  quest = next;
  co_await me.leave();
  co_await me.say(parting);
}

}
