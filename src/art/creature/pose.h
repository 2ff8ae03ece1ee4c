// One moment of a movement. The same channels move every body plan; a plan ignores what it lacks.
#pragma once
#include "art/base/geometry.h"

namespace art {

enum class Expression { Calm, Closed, Happy, Hurt, Angry, Sad };
constexpr bool putsEyesOut(Expression face) // those that glow
{
  return face == Expression::Closed || face == Expression::Hurt;
}

struct Pair { // of limbs
  double near = 0, far = 0;
  double operator[](Side side) const { return side.isNear() ? near : far; }
};

// Angles are in radians, strides and lifts in leg lengths; zero everywhere is standing still.
struct Pose {
  double forward = 0, rise = 0; // of the whole figure, in tenths of leg plus torso
  double tilt = 0; // of the whole figure, backwards
  double crouch = 0; // 1 is a deep crouch; negative stretches
  double lean = 0; // upright bodies bend forward, long ones raise their front
  double headUp = 0, neckBack = 0, jaw = 0;
  double glance = 0; // at the viewer; 1 looks straight out of the picture
  Pair arms{}; // forward and up from hanging
  Pair reach{}; // stretches the elbows
  double swing = 0; // turns weapons from the shoulder towards the foe
  Pair stride{}, lift{};
  double tail = 0, wings = 0; // raised
  double sway = 0.3; // of tail, cape and cloth
  Expression face = Expression::Calm;
  double phase = 0; // 0 to 1 through the action: breathing, flames and waves follow it

  double wave(double offset = 0, double speed = 1) const { return std::sin(phase * speed * fullCircle + offset); }
};

}
