#include "art/creature/actions.h"

namespace art {
namespace {

Gait gaitOf(const Anatomy& body)
{
  switch (body.plan) {
  case Plan::FourLegged:
  case Plan::Crab:
  case Plan::Caterpillar:
  case Plan::Tank: return Gait::FourLegged;
  case Plan::Insect: return body.wing == NoWings ? Gait::FourLegged : Gait::Flying;
  case Plan::Bird:
  case Plan::Fish:
  case Plan::Orb: return Gait::Flying;
  case Plan::Serpent:
  case Plan::Tentacled: return Gait::Sinuous;
  case Plan::Ball: return Gait::Rolling;
  default: return Gait::Upright;
  }
}

Pose blend(const Pose& a, const Pose& b, double share)
{
  Pose pose;
  for (double Pose::*channel :
       {&Pose::forward, &Pose::rise, &Pose::tilt, &Pose::crouch, &Pose::lean, &Pose::headUp, &Pose::neckBack,
        &Pose::jaw, &Pose::glance, &Pose::swing, &Pose::tail, &Pose::wings, &Pose::sway})
    pose.*channel = mix(a.*channel, b.*channel, share);
  for (Pair Pose::*pair : {&Pose::arms, &Pose::reach, &Pose::stride, &Pose::lift})
    pose.*pair = {mix((a.*pair).near, (b.*pair).near, share), mix((a.*pair).far, (b.*pair).far, share)};
  return pose;
}

Pose betweenKeys(const std::vector<Key>& keys, double time, bool endsInPose)
{
  auto after = std::find_if(keys.begin(), keys.end(), [&](const Key& key) { return key.time > time; });
  bool beyond = after == keys.end();
  const Key &last = *(after - 1), &next = !beyond ? *after : endsInPose ? last : keys[0];
  double share = beyond && endsInPose ? 0 : (time - last.time) / ((beyond ? 1 : next.time) - last.time);
  Pose pose = blend(last.pose, next.pose, share * share * (3 - 2 * share)); // slow in, slow out
  pose.arms.near = std::remainder(pose.arms.near, fullCircle); // it may swing all around
  pose.face = share < 0.5 ? last.face : next.face;
  return pose;
}

Pose breathe(double time, Gait gait, bool blinks)
{
  double s = std::sin(time * fullCircle), c = std::cos(time * fullCircle);
  return {.crouch = 0.14 - 0.14 * c,
          .headUp = 0.03 * s,
          .arms = {0.06 * s, -0.05 * s},
          .stride = gait == Gait::Upright ? Pair{-0.13, 0.15} : Pair{}, // one foot before the other
          .tail = 0.05 * std::sin(time * fullCircle + 1),
          .wings = 0.14 * s,
          .face = blinks ? Expression::Closed : Expression::Calm};
}

Pose walk(double time, Gait gait)
{
  double s = std::sin(time * fullCircle), c = std::cos(time * fullCircle);
  double twice = std::cos(2 * time * fullCircle), passing = std::fabs(s); // highest when the legs pass each other
  Pose pose{.crouch = 0.35 - 0.5 * passing,
            .stride = {0.55 * c, -0.55 * c},
            .lift = {std::max(0.0, -s) * 0.42, std::max(0.0, s) * 0.42},
            .tail = 0.1 * s,
            .wings = 0.2 * s,
            .sway = 0.6};
  switch (gait) {
  case Gait::Upright:
    pose.lean = 0.12;
    pose.headUp = -0.08 + 0.08 * passing;
    pose.arms = {-0.75 * c, 0.75 * c};
    break;
  case Gait::FourLegged:
    pose.lean = 0.05 * twice;
    pose.neckBack = -0.5 + 0.7 * passing;
    break;
  case Gait::Flying:
    pose.tilt = -0.1;
    pose.neckBack = 0.8 * twice; // the head stays, the body catches up
    pose.wings = 0.9 * s * c;
    break;
  case Gait::Rolling: // hops
    pose.rise = 1.6 * passing;
    pose.crouch = 0.9 - 1.5 * passing;
    pose.headUp = 0.1 * twice;
    break;
  case Gait::Sinuous:
    pose.lean = 0.12 + 0.12 * s;
    pose.crouch = 0.2 * twice;
    break;
  }
  return pose;
}

struct Foot {
  double stride, lift;
};
Foot boundingFoot(double time)
{
  constexpr double touches = 0.25, reach = 0.62; // share of the cycle; leg lengths
  time -= std::floor(time);
  if (time < touches) return {reach * (1 - 2 * time / touches), 0};
  double air = (time - touches) / (1 - touches);
  return {-reach * std::cos(air * pi), 0.5 * std::sin(air * pi)};
}

// Short legs do not keep up with the ground in steps: they touch it for a moment, and bound in between.
Pose bound(double time, Gait gait)
{
  Pose pose = walk(time, gait);
  Foot near = boundingFoot(time + 0.125), far = boundingFoot(time + 0.625);
  pose.stride = {near.stride, far.stride};
  pose.lift = {near.lift, far.lift};
  double passing = std::fabs(std::sin(time * fullCircle)); // 0 while a foot is down
  pose.rise = 1.5 * passing * passing;
  pose.crouch = 0.4 - 0.6 * passing;
  return pose;
}

bool hasShortLegs(const Anatomy& body)
{
  if (body.plan != Plan::Upright && body.plan != Plan::FourLegged) return false;
  constexpr double shortLeg = 14; // pixels
  double tall = body.size.leg + 2 * body.size.head + (body.plan == Plan::Upright ? body.size.torso : 0);
  return body.size.leg * body.height / tall < shortLeg;
}

Pose run(double time, Gait gait)
{
  Pose pose = walk(time, gait);
  pose.stride = {pose.stride.near * 1.5, pose.stride.far * 1.5};
  pose.rise = gait == Gait::Rolling ? pose.rise * 1.3 : 0.5 * std::fabs(std::sin(time * fullCircle));
  pose.arms = {pose.arms.near * 1.4, pose.arms.far * 1.4};
  pose.tail += 0.25;
  if (gait == Gait::Upright) pose.lean = 0.32;
  return pose;
}

// Lies forward on the air or in the water; the beats push it up.
Pose fly(double time, Gait gait)
{
  double s = std::sin(time * fullCircle), c = std::cos(time * fullCircle);
  Pose pose{.rise = 2.2 + 0.5 * s,
            .tilt = gait == Gait::Upright ? -0.45 : -0.15,
            .crouch = -0.1,
            .headUp = gait == Gait::Upright ? 0.3 : 0.1,
            .arms = {0.7 + 0.2 * s, 0.5 - 0.2 * s},
            .stride = {-0.45 - 0.12 * s, -0.55 + 0.12 * s},
            .lift = {0.15, 0.15},
            .tail = 0.15 * s,
            .wings = 0.9 * c,
            .sway = 0.9};
  if (gait == Gait::FourLegged) pose.arms = {1.2 + 0.2 * s, 0.9 - 0.2 * s};
  return pose;
}

}

const ActionInfo& infoOf(Action action)
{
  static constexpr ActionInfo infos[] = {
      {"idle", 8, 0},         {"walk", 8, 0.12},        {"jump", 6, 0.45, true}, {"block", 4, 1, true},
      {"hurt", 4, 0, true},   {"attack 1", 8, 0.45},    {"attack 2", 8, 0.52},   {"attack 3", 8, 0.46},
      {"special", 10, 0.5},   {"lose", 6, 1, true},     {"win", 8, 0.3},         {"eat", 6, 0.55},
      {"angry", 6, 0.35},     {"play", 8, 0.25},        {"run", 6, 0.12},        {"fly", 6, 0.2},
      {"roar", 8, 0.4},       {"talk", 6, 0.25},        {"sad", 6, 0.5},         {"stun", 6, 0.25},
      {"seized", 8, 0.25},    {"spent", 8, 0.5},        {"sleep", 6, 0.5},       {"meditate", 8, 0.5},
      {"fade", 8, 0.4, true}, {"burrow", 8, 0.4, true}, {"scared", 6, 0},        {"bored", 12, 0.6},
      {"flex arms", 6, 0.5},  {"flex chest", 6, 0.5},   {"flex back", 6, 0.5}};
  static_assert(std::size(infos) == size_t(Action::count));
  return infos[int(action)];
}

Pose poseAt(Action action, int frame, int frameCount, const Anatomy& body)
{
  bool endsInPose = infoOf(action).endsInPose && frameCount > 1;
  double time = frame / double(endsInPose ? frameCount - 1 : frameCount);
  Gait gait = gaitOf(body);
  Pose pose;
  if (action == Action::Idle) pose = breathe(time, gait, frameCount >= 6 && frame == frameCount - 2);
  else if (action == Action::Walk) pose = hasShortLegs(body) ? bound(time, gait) : walk(time, gait);
  else if (action == Action::Run) pose = run(time, gait);
  else if (action == Action::Fly) pose = fly(time, gait);
  else pose = betweenKeys(keysOf(action, gait), time, endsInPose);
  bool walks = action == Action::Walk || action == Action::Run;
  if (walks && body.plan == Plan::Bird && !body.fourWings) pose.wings *= 0.5; // folded ones only flutter
  if (action == Action::Lose && time > 0.7) pose.crouch -= 0.4 * std::sin((time - 0.7) / 0.3 * pi); // bounces once
  pose.phase = frame / double(frameCount);
  return pose;
}

}
