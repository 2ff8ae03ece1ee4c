// The movements of the creatures as keyed poses, for any number of frames.
#pragma once
#include "art/creature/anatomy.h"
#include "art/creature/pose.h"

#include <string_view>
#include <vector>

namespace art {

enum class Action {
  Idle,
  Walk,
  Jump,
  Block,
  Hurt,
  Attack1,
  Attack2,
  Attack3,
  Special,
  Lose,
  Win,
  Eat,
  Angry,
  Play,
  Run,
  Fly,
  Roar,
  Talk,
  Sad,
  Stun,
  Seized,
  Spent,
  Sleep,
  Meditate,
  Fade,
  Burrow,
  Scared,
  Bored,
  FlexArms,
  FlexChest,
  FlexBack,
  count
};

struct ActionInfo {
  std::string_view name;
  int frames; // that it looks good with
  double peak; // time of the most telling pose
  bool endsInPose = false; // the last frame shows the last key; the others return to the first one
};
const ActionInfo& infoOf(Action action);

Pose poseAt(Action action, int frame, int frameCount, const Anatomy& body);

// Bodies that move alike share their key poses. What a gait lacks it takes from the upright one.
enum class Gait { Upright, FourLegged, Flying, Rolling, Sinuous };

struct Key {
  double time; // 0 to 1
  Expression face;
  Pose pose;
};
const std::vector<Key>& keysOf(Action action, Gait gait);

}
