// The poses of every action, by gait.
#include "art/creature/actions.h"

#include <array>
#include <map>

// clang-format off
namespace art {
namespace {

using enum Expression;

using Movements = std::map<Action, std::vector<Key>>;

// A good blow has three poses: anticipation the other way, a stretched hit, and a moment of rest.
const Movements upright = {
  {Action::Jump, {
    {0, Calm, {.crouch = 0.9, .headUp = -0.15, .arms = {-0.5, -0.5}}},
    {0.3, Calm, {.crouch = -0.5, .lean = 0.1, .arms = {-1.1, 1.3}, .stride = {0.1, -0.35}, .lift = {0.25, 0.1},
      .tail = -0.2, .wings = 0.5}},
    {0.7, Calm, {.crouch = -0.2, .arms = {-1.4, 1.7}, .stride = {0.25}, .lift = {0.45, 0.35}, .tail = 0.35,
      .wings = -0.5}},
    {1, Calm, {.crouch = 0.7, .arms = {0.3, 0.3}}}}},
  {Action::Block, {
    {0, Calm, {.crouch = 0.2, .lean = -0.08}},
    {0.35, Closed, {.crouch = 0.5, .lean = -0.18, .headUp = -0.25, .arms = {1.25, 1.1}, .reach = {-0.25, -0.2},
      .stride = {0.15, -0.25}, .wings = -0.5}},
    {1, Closed, {.forward = -0.3, .crouch = 0.45, .lean = -0.2, .headUp = -0.25, .arms = {1.25, 1.1},
      .reach = {-0.25, -0.2}, .stride = {0.15, -0.25}, .wings = -0.5}}}},
  {Action::Hurt, {
    {0, Hurt, {.forward = -1.2, .lean = -0.5, .headUp = 0.45, .jaw = 0.8, .arms = {1.5, 1.1}, .stride = {0.3},
      .lift = {0.12}, .tail = -0.2, .wings = 0.4}},
    {0.5, Hurt, {.forward = -0.9, .crouch = 0.3, .lean = -0.3, .headUp = 0.2, .jaw = 0.4, .arms = {1, 0.7}}},
    {1, Hurt, {.forward = -0.3, .crouch = 0.2, .lean = -0.1}}}},
  {Action::Attack1, { // a swing of the near arm
    {0, Calm, {}},
    {0.3, Angry, {.forward = -1.4, .crouch = 0.8, .lean = -0.34, .headUp = 0.12, .arms = {-1.7, 0.7}, .swing = -0.8,
      .stride = {-0.15}, .tail = 0.2, .wings = 0.35}},
    {0.42, Angry, {.forward = 3.4, .crouch = -0.5, .lean = 0.5, .jaw = 1, .arms = {1.3, -0.6}, .reach = {0.3},
      .swing = 1, .stride = {0.5, -0.45}, .wings = -0.4}},
    {0.62, Angry, {.forward = 2.3, .crouch = 0.2, .lean = 0.32, .jaw = 0.6, .arms = {0.9, -0.3}, .reach = {0.2},
      .swing = 0.8, .stride = {0.45, -0.4}}}}},
  {Action::Attack2, { // something spat or thrown
    {0, Calm, {}},
    {0.35, Closed, {.forward = -0.8, .crouch = 0.3, .lean = -0.22, .headUp = 0.45, .neckBack = -0.4,
      .arms = {-0.4, -0.3}, .tail = 0.2, .wings = 0.55}},
    {0.48, Angry, {.forward = 0.8, .lean = 0.22, .neckBack = 0.5, .jaw = 1.1, .arms = {0.9, 0.8}, .reach = {0.2, 0.2},
      .stride = {0, -0.3}}},
    {0.75, Angry, {.forward = 0.2, .lean = 0.12, .jaw = 1, .arms = {0.75, 0.65}, .reach = {0.15, 0.15},
      .stride = {0, -0.3}}}}},
  {Action::Attack3, { // both arms from above
    {0, Calm, {}},
    {0.32, Angry, {.forward = -0.6, .rise = 0.8, .crouch = -0.45, .lean = -0.3, .headUp = 0.2, .arms = {2.7, 2.4},
      .swing = -0.7, .stride = {0.2}, .lift = {0.25}, .wings = 0.6}},
    {0.45, Angry, {.forward = 2.8, .crouch = 0.9, .lean = 0.55, .jaw = 1, .arms = {0.95, 0.8}, .reach = {0.3, 0.3},
      .swing = 1, .stride = {0.5, -0.4}, .tail = 0.3, .wings = -0.5}},
    {0.65, Angry, {.forward = 2.4, .crouch = 0.7, .lean = 0.45, .jaw = 0.6, .arms = {0.8, 0.7}, .reach = {0.2, 0.2},
      .swing = 0.9, .stride = {0.45, -0.35}}}}},
  {Action::Roar, {
    {0, Closed, {.crouch = 0.6, .lean = 0.15, .headUp = -0.25, .wings = -0.4}},
    {0.25, Angry, {.crouch = -0.3, .lean = -0.18, .headUp = 0.4, .jaw = 1.2, .arms = {-1.3, 1.5}, .reach = {0.2, 0.2},
      .tail = 0.4, .wings = 0.6, .sway = 0.9}},
    {0.8, Angry, {.crouch = -0.2, .lean = -0.12, .headUp = 0.34, .jaw = 1.1, .arms = {-1.2, 1.3}, .reach = {0.2, 0.2},
      .tail = 0.35, .wings = 0.5, .sway = 0.9}}}},
  {Action::Talk, {
    {0, Calm, {.headUp = 0.04, .arms = {0.8}, .reach = {-0.2}}},
    {0.2, Calm, {.headUp = 0.08, .jaw = 0.6, .arms = {1.3, 0.2}, .reach = {-0.2}}},
    {0.45, Happy, {.crouch = 0.2, .arms = {0.9, 0.5}, .reach = {-0.2, -0.2}}},
    {0.7, Calm, {.headUp = 0.06, .jaw = 0.6, .arms = {0.5, 1.1}, .reach = {0, -0.2}}}}},
  {Action::Sad, {
    {0, Closed, {.crouch = 0.35, .lean = 0.2, .headUp = -0.4, .tail = -0.25, .wings = -0.5, .sway = 0.1}},
    {0.5, Sad, {.crouch = 0.5, .lean = 0.24, .headUp = -0.46, .tail = -0.28, .wings = -0.55, .sway = 0.1}}}},
  {Action::Scared, { // shrinks back and trembles
    {0, Hurt, {.forward = -1, .tilt = 0.16, .crouch = -0.4, .lean = -0.3, .headUp = 0.15, .jaw = 1.1,
      .arms = {2.2, 1.9}, .reach = {-0.3, -0.3}, .lift = {0.25}, .tail = 0.5, .wings = 0.6}},
    {0.33, Hurt, {.forward = -1.5, .tilt = 0.08, .crouch = 0.3, .lean = -0.25, .jaw = 0.8, .arms = {2, 1.8},
      .reach = {-0.35, -0.35}, .lift = {0.15}, .tail = 0.4, .wings = 0.4}},
    {0.66, Calm, {.forward = -0.7, .tilt = 0.14, .crouch = -0.1, .lean = -0.3, .headUp = 0.1, .jaw = 1,
      .arms = {2.1, 2}, .reach = {-0.3, -0.3}, .lift = {0.25}, .tail = 0.5, .wings = 0.55}}}},
  {Action::Bored, { // slouches and yawns
    {0, Calm, {.crouch = 0.4, .lean = 0.1, .headUp = -0.15, .tail = -0.2, .wings = -0.4, .sway = 0.1}},
    {0.35, Closed, {.crouch = 0.5, .lean = 0.12, .headUp = -0.22, .tail = -0.2, .wings = -0.45, .sway = 0.1}},
    {0.55, Closed, {.crouch = -0.1, .lean = -0.12, .headUp = 0.35, .jaw = 1.1, .arms = {1.6}, .reach = {-0.35}}},
    {0.8, Closed, {.crouch = 0.1, .lean = -0.05, .headUp = 0.2, .jaw = 0.6, .arms = {1.4}, .reach = {-0.35}}}}},
  {Action::FlexArms, {
    {0, Calm, {.crouch = 0.3, .arms = {1.3, -1.3}, .reach = {-0.2, -0.2}, .stride = {-0.3, 0.3}}},
    {0.5, Happy, {.crouch = 0.5, .headUp = 0.15, .jaw = 0.6, .arms = {1.9, -1.9}, .reach = {-0.35, -0.35},
      .stride = {-0.3, 0.3}, .tail = 0.3, .wings = 0.5}}}},
  {Action::FlexChest, {
    {0, Calm, {.crouch = -0.2, .lean = -0.2, .headUp = 0.15, .arms = {-0.7, -0.6}, .reach = {-0.3, -0.3}}},
    {0.5, Happy, {.crouch = -0.45, .lean = -0.38, .headUp = 0.3, .jaw = 0.6, .arms = {-1, -0.9}, .reach = {-0.35, -0.35},
      .tail = 0.3, .wings = 0.3}}}},
  {Action::FlexBack, {
    {0, Calm, {.crouch = 0.5, .lean = 0.35, .arms = {0.5, 0.6}, .reach = {-0.2, -0.2}, .stride = {0.35, -0.45}}},
    {0.5, Angry, {.crouch = 0.8, .lean = 0.55, .headUp = -0.2, .arms = {0.8, 0.9}, .reach = {-0.35, -0.35},
      .stride = {0.35, -0.45}, .tail = 0.4, .wings = 0.6}}}},
  {Action::Stun, {
    {0, Hurt, {.tilt = 0.06, .crouch = 0.3, .lean = -0.12, .headUp = 0.25, .arms = {0.3, 0.1}}},
    {0.25, Hurt, {.crouch = 0.45, .headUp = -0.2, .jaw = 0.4, .arms = {0.1, 0.3}}},
    {0.5, Hurt, {.tilt = -0.06, .crouch = 0.35, .lean = 0.15, .headUp = -0.3, .arms = {0.2, 0.4}}},
    {0.75, Hurt, {.crouch = 0.45, .headUp = 0.1, .jaw = 0.4, .arms = {0.4, 0.2}}}}},
  {Action::Seized, { // held off the ground, and kicking
    {0, Hurt, {.rise = 3, .tilt = 0.2, .crouch = -0.5, .lean = -0.3, .headUp = 0.45, .jaw = 1.1, .arms = {1.9, 1.4},
      .stride = {0.4, -0.4}, .lift = {0.2}, .tail = -0.3, .wings = 0.6, .sway = 1}},
    {0.5, Hurt, {.rise = 3.3, .tilt = 0.1, .crouch = -0.4, .lean = -0.15, .headUp = 0.2, .jaw = 0.6, .arms = {1.3, 2},
      .stride = {-0.4, 0.4}, .lift = {0, 0.2}, .wings = 0.2, .sway = 1}}}},
  {Action::Spent, { // down, but the head is up
    {0, Hurt, {.crouch = 2.1, .lean = 0.5, .headUp = 0.1, .jaw = 0.4, .arms = {0.3, 0.6}, .stride = {0.3, -0.5},
      .tail = -0.3, .wings = -0.7, .sway = 0}},
    {0.5, Closed, {.crouch = 1.9, .lean = 0.42, .headUp = 0.16, .arms = {0.3, 0.6}, .stride = {0.3, -0.5}, .tail = -0.3,
      .wings = -0.6, .sway = 0}}}},
  {Action::Sleep, {
    {0, Closed, {.crouch = 1.9, .lean = 0.62, .headUp = -0.45, .neckBack = 0.2, .arms = {-0.45, -0.35},
      .reach = {-0.3, -0.3}, .tail = -0.3, .wings = -0.7, .sway = 0}},
    {0.5, Closed, {.crouch = 1.65, .lean = 0.55, .headUp = -0.4, .neckBack = 0.2, .arms = {-0.45, -0.35},
      .reach = {-0.3, -0.3}, .tail = -0.3, .wings = -0.65, .sway = 0}}}},
  {Action::Meditate, {
    {0, Closed, {.rise = 0.8, .crouch = 1.3, .arms = {0.8, 0.8}, .reach = {-0.35, -0.35}, .lift = {0.3, 0.3}}},
    {0.5, Closed, {.rise = 1.7, .crouch = 1.2, .headUp = 0.05, .arms = {0.85, 0.85}, .reach = {-0.35, -0.35},
      .lift = {0.3, 0.3}, .wings = 0.2}}}},
  {Action::Fade, {
    {0, Calm, {}},
    {1, Closed, {.crouch = 0.3, .headUp = -0.1}}}},
  {Action::Burrow, {
    {0, Angry, {.crouch = 0.8, .lean = 0.2, .headUp = -0.2, .arms = {0.8, 0.2}}},
    {0.2, Angry, {.rise = 1, .crouch = -0.4, .arms = {2.2, 2}, .stride = {0, -0.2}}},
    {0.4, Angry, {.crouch = 0.4, .lean = 0.3, .headUp = -0.3, .arms = {2.4, 1.2}}},
    {0.7, Angry, {.crouch = 0.4, .lean = 0.3, .headUp = -0.3, .arms = {1.2, 2.4}}},
    {1, Angry, {.crouch = 0.4, .lean = 0.3, .headUp = -0.3, .arms = {2.4, 1.2}}}}},
  {Action::Special, { // the near arm comes up and goes down behind the back: before the face it would hide the roar
    {0, Calm, {}},
    {0.25, Closed, {.crouch = 0.9, .lean = 0.2, .headUp = -0.35, .arms = {-0.9, -0.2}, .wings = -0.7}},
    {0.42, Angry, {.rise = 1, .crouch = -0.3, .lean = -0.2, .headUp = 0.35, .jaw = 1.1, .arms = {-3.43, 1.9},
      .reach = {0.25, 0.25}, .stride = {-0.4, 0.45}, .tail = 0.35, .wings = 0.6, .sway = 0.8}},
    {0.8, Angry, {.forward = 0.8, .crouch = 0.1, .lean = 0.14, .jaw = 1.1, .arms = {-3.33, 0.95}, .reach = {0.2, 0.25},
      .stride = {-0.45, 0.5}, .sway = 0.8}}}},
  {Action::Lose, { // a blow, then down with one small bounce
    {0, Hurt, {.forward = -0.8, .crouch = -0.2, .lean = -0.45, .headUp = 0.4, .jaw = 0.7, .arms = {1.4, 1}}},
    {0.4, Hurt, {.forward = -0.5, .crouch = 0.9, .lean = 0.2, .headUp = -0.2, .arms = {0.1}}},
    {0.7, Hurt, {.crouch = 2.3, .lean = 0.75, .headUp = -0.25, .neckBack = 0.5, .arms = {-0.1, 0.3}, .swing = 1.2,
      .stride = {0.3, -0.5}, .tail = -0.3, .wings = -0.7, .sway = 0}}}},
  {Action::Win, {
    {0, Happy, {.crouch = 0.6, .arms = {0.3, 0.2}}},
    {0.13, Happy, {.rise = 1.8, .crouch = -0.4, .headUp = 0.2, .jaw = 0.8, .glance = 0.7, .arms = {2.9, 2.2},
      .reach = {0.2, 0.2}, .stride = {0, -0.2}, .lift = {0.2, 0.25}, .tail = 0.3, .wings = 0.5}},
    {0.6, Happy, {.crouch = 0.5, .jaw = 0.5, .glance = 0.7, .arms = {2.75, 1.9}}},
    {0.85, Happy, {.headUp = 0.2, .jaw = 0.8, .glance = 0.7, .arms = {2.9, 2.2}, .tail = 0.3}}}},
  {Action::Eat, {
    {0, Calm, {.lean = 0.12, .headUp = -0.35, .neckBack = 0.6, .jaw = 0.9, .arms = {0.9}, .reach = {-0.3}}},
    {0.3, Happy, {.crouch = 0.2, .headUp = -0.2, .neckBack = 0.3, .arms = {0.9}, .reach = {-0.3}}},
    {0.55, Happy, {.jaw = 0.5, .arms = {0.8}, .reach = {-0.3}}},
    {0.8, Happy, {.crouch = 0.2, .arms = {0.8}, .reach = {-0.3}}}}},
  {Action::Angry, {
    {0, Angry, {.crouch = 0.4, .lean = 0.18, .arms = {-0.7, -0.5}, .tail = 0.35}},
    {0.3, Angry, {.headUp = 0.15, .jaw = 0.9, .arms = {-0.9, -0.7}, .lift = {0.3}, .tail = 0.5, .wings = 0.4}},
    {0.5, Angry, {.crouch = 0.5, .lean = 0.22, .jaw = 0.4, .arms = {-0.7, -0.5}, .tail = 0.35}}}},
  {Action::Play, {
    {0, Happy, {.crouch = 0.5, .lean = 0.15, .arms = {0.4}, .tail = 0.3}},
    {0.25, Calm, {.rise = 1.4, .tilt = -0.14, .crouch = -0.35, .jaw = 0.8, .arms = {1.6, 0.2}, .stride = {0.3, -0.3},
      .lift = {0.2, 0.1}, .wings = 0.4}},
    {0.5, Happy, {.crouch = 0.5, .lean = -0.1, .arms = {0, 0.8}, .tail = 0.3}},
    {0.75, Calm, {.rise = 1.4, .tilt = 0.14, .crouch = -0.35, .jaw = 0.8, .arms = {0.4, 1.8}, .stride = {-0.3, 0.3},
      .lift = {0.1, 0.2}, .wings = 0.4}}}},
};

// Forelegs reach through the arm channels; strides below zero push the hind legs back.
const Movements fourLegged = {
  {Action::Jump, {
    {0, Calm, {.crouch = 1, .lean = -0.1, .tail = 0.2}},
    {0.3, Calm, {.rise = 1, .crouch = -0.3, .lean = 0.4, .arms = {1.6, 1.3}, .stride = {-0.45, -0.55}, .tail = -0.2,
      .wings = 0.5}},
    {0.7, Calm, {.rise = 0.8, .lean = -0.2, .arms = {0.9, 0.7}, .lift = {0.35, 0.3}, .tail = 0.4, .wings = -0.5}},
    {1, Calm, {.crouch = 0.8, .headUp = -0.15}}}},
  {Action::Hurt, {
    {0, Hurt, {.forward = -1.4, .lean = 0.3, .headUp = 0.4, .neckBack = 0.8, .jaw = 0.8, .arms = {0.9, 0.4},
      .tail = -0.2, .wings = 0.4}},
    {0.5, Hurt, {.forward = -1, .crouch = 0.5, .lean = 0.1, .neckBack = 0.4, .jaw = 0.4}},
    {1, Hurt, {.forward = -0.3, .crouch = 0.3}}}},
  {Action::Attack1, { // a pounce
    {0, Calm, {}},
    {0.3, Angry, {.forward = -1.8, .crouch = 1.1, .lean = -0.14, .headUp = 0.2, .neckBack = -0.5, .tail = 0.4,
      .wings = 0.5}},
    {0.42, Angry, {.forward = 3.2, .rise = 1.5, .crouch = -0.3, .lean = 0.36, .jaw = 1.1, .arms = {2, 1.6},
      .stride = {-0.5, -0.6}, .wings = -0.4}},
    {0.6, Angry, {.forward = 3.8, .crouch = 0.5, .lean = -0.1, .jaw = 0.7, .arms = {0.5}, .tail = 0.3}}}},
  {Action::Attack2, { // rears up, then breathes or stamps
    {0, Calm, {}},
    {0.35, Closed, {.forward = -0.8, .crouch = 0.3, .lean = 0.5, .headUp = 0.2, .neckBack = 0.8, .arms = {1.3, 0.8},
      .wings = 0.6}},
    {0.48, Angry, {.forward = 1, .crouch = 0.5, .lean = -0.1, .neckBack = -1.1, .jaw = 1.2, .stride = {0.2},
      .tail = 0.4}},
    {0.75, Angry, {.forward = 0.7, .crouch = 0.35, .neckBack = -0.8, .jaw = 1.1, .stride = {0.15}, .tail = 0.35}}}},
  {Action::Attack3, { // a charge that ends in a toss of the head
    {0, Calm, {}},
    {0.3, Angry, {.forward = -2.2, .crouch = 0.7, .lean = -0.12, .headUp = -0.2, .neckBack = -0.9, .arms = {0.5},
      .tail = 0.4}},
    {0.42, Angry, {.forward = 3.4, .lean = 0.06, .headUp = -0.3, .neckBack = -1.2, .jaw = 0.5, .arms = {1.4, 1},
      .stride = {-0.6, -0.5}, .tail = 0.2}},
    {0.6, Angry, {.forward = 4.2, .crouch = 0.2, .lean = 0.3, .headUp = 0.45, .neckBack = 0.7, .jaw = 1, .arms = {0.7},
      .tail = -0.1}}}},
  {Action::Roar, {
    {0, Closed, {.crouch = 0.7, .lean = -0.1, .headUp = -0.25, .neckBack = -0.8, .wings = -0.4}},
    {0.25, Angry, {.crouch = 0.1, .lean = 0.14, .headUp = 0.42, .neckBack = 0.4, .jaw = 1.2, .arms = {0.2, -0.1},
      .tail = 0.45, .wings = 0.6, .sway = 0.9}},
    {0.8, Angry, {.crouch = 0.15, .lean = 0.12, .headUp = 0.36, .neckBack = 0.3, .jaw = 1.1, .tail = 0.4, .wings = 0.5,
      .sway = 0.9}}}},
  {Action::Talk, {
    {0, Calm, {.neckBack = 0.2}},
    {0.2, Calm, {.headUp = 0.08, .neckBack = 0.5, .jaw = 0.6, .tail = 0.2}},
    {0.45, Happy, {.crouch = 0.15, .neckBack = 0.1}},
    {0.7, Calm, {.headUp = 0.06, .neckBack = 0.4, .jaw = 0.6, .arms = {0.5}, .tail = 0.3}}}},
  {Action::Sad, {
    {0, Closed, {.crouch = 0.35, .headUp = -0.4, .neckBack = -1.3, .tail = -0.3, .wings = -0.5, .sway = 0.1}},
    {0.5, Sad, {.crouch = 0.5, .headUp = -0.45, .neckBack = -1.5, .tail = -0.32, .wings = -0.55, .sway = 0.1}}}},
  {Action::Seized, { // hauled up by the chest, the legs run on nothing
    {0, Hurt, {.rise = 4.6, .tilt = 0.42, .crouch = -0.5, .headUp = 0.35, .neckBack = 0.9, .jaw = 1.2, .arms = {1.7, 0.5},
      .stride = {-0.5, 0.1}, .tail = -0.4, .wings = 0.6, .sway = 1}},
    {0.25, Hurt, {.rise = 5, .tilt = 0.36, .crouch = -0.5, .headUp = 0.1, .neckBack = 0.3, .jaw = 0.8, .arms = {1, 1.1},
      .stride = {-0.2, -0.2}, .tail = -0.2, .sway = 1}},
    {0.5, Angry, {.rise = 4.7, .tilt = 0.3, .crouch = -0.5, .headUp = -0.2, .neckBack = -0.4, .jaw = 0.3,
      .arms = {0.4, 1.7}, .stride = {0.1, -0.5}, .tail = 0.1, .wings = 0.2, .sway = 1}},
    {0.75, Hurt, {.rise = 5.1, .tilt = 0.38, .crouch = -0.5, .headUp = 0.2, .neckBack = 0.5, .jaw = 1, .arms = {1.1, 1},
      .stride = {-0.2, -0.3}, .tail = -0.2, .sway = 1}}}},
  {Action::Spent, {
    {0, Calm, {.crouch = 2.3, .lean = 0.1, .headUp = -0.05, .neckBack = 0.3, .arms = {0.7, 0.5}, .stride = {0.3, -0.5},
      .tail = -0.3, .wings = -0.7, .sway = 0}},
    {0.6, Calm, {.crouch = 2.1, .lean = 0.13, .neckBack = 0.4, .arms = {0.7, 0.5}, .stride = {0.3, -0.5}, .tail = -0.3,
      .wings = -0.65, .sway = 0}},
    {0.85, Closed, {.crouch = 2.25, .lean = 0.1, .headUp = -0.1, .neckBack = 0.2, .arms = {0.7, 0.5},
      .stride = {0.3, -0.5}, .tail = -0.3, .wings = -0.7, .sway = 0}}}},
  {Action::Sleep, {
    {0, Closed, {.crouch = 2.1, .headUp = -0.3, .neckBack = -1, .arms = {0.5, 0.6}, .stride = {0.2, -0.2}, .tail = -0.3,
      .wings = -0.7, .sway = 0}},
    {0.5, Closed, {.crouch = 1.85, .headUp = -0.26, .neckBack = -0.9, .arms = {0.5, 0.6}, .stride = {0.2, -0.2},
      .tail = -0.3, .wings = -0.65, .sway = 0}}}},
  {Action::Special, {
    {0, Calm, {}},
    {0.25, Closed, {.crouch = 1, .lean = -0.1, .headUp = -0.3, .neckBack = -0.6, .wings = -0.7}},
    {0.45, Angry, {.rise = 0.4, .crouch = -0.3, .lean = 0.6, .headUp = 0.2, .neckBack = 0.6, .jaw = 1.2,
      .arms = {1.6, 1.2}, .tail = 0.4, .wings = 0.7, .sway = 0.8}},
    {0.8, Angry, {.forward = 1, .crouch = 0.3, .neckBack = -0.7, .jaw = 1.1, .tail = 0.4, .wings = 0.4, .sway = 0.8}}}},
  {Action::Lose, { // the legs give way
    {0, Hurt, {.forward = -1, .lean = 0.3, .headUp = 0.4, .neckBack = 0.7, .jaw = 0.7, .arms = {0.8}}},
    {0.4, Hurt, {.forward = -0.6, .crouch = 1}},
    {0.7, Hurt, {.crouch = 2.4, .headUp = -0.3, .neckBack = -1, .stride = {0.3, -0.5}, .tail = -0.3, .wings = -0.7,
      .sway = 0}}}},
  {Action::Win, {
    {0, Happy, {.crouch = 0.6, .tail = 0.2}},
    {0.3, Happy, {.rise = 1.2, .crouch = -0.2, .lean = 0.45, .headUp = 0.2, .neckBack = 0.5, .jaw = 0.9,
      .glance = 0.7, .arms = {1.5, 1.1}, .tail = 0.4, .wings = 0.5}},
    {0.6, Happy, {.crouch = 0.6, .jaw = 0.5, .glance = 0.7, .tail = 0.2}},
    {0.8, Happy, {.rise = 0.5, .lean = 0.3, .headUp = 0.2, .neckBack = 0.4, .jaw = 0.8, .glance = 0.7,
      .arms = {0.9, 1.3}, .tail = 0.4}}}},
  {Action::Eat, { // from the ground
    {0, Calm, {.crouch = 0.3, .lean = -0.12, .headUp = -0.5, .neckBack = -2.2, .jaw = 0.9}},
    {0.3, Happy, {.crouch = 0.3, .lean = -0.1, .headUp = -0.45, .neckBack = -2}},
    {0.55, Happy, {.crouch = 0.2, .lean = -0.08, .headUp = -0.35, .neckBack = -1.6, .jaw = 0.6}},
    {0.8, Happy, {.crouch = 0.2, .lean = -0.08, .headUp = -0.35, .neckBack = -1.6}}}},
  {Action::Angry, { // scrapes the ground with one foot
    {0, Angry, {.crouch = 0.5, .lean = -0.08, .neckBack = -0.7, .tail = 0.4}},
    {0.3, Angry, {.crouch = 0.3, .neckBack = -0.5, .jaw = 0.9, .arms = {1.2}, .tail = 0.55, .wings = 0.4}},
    {0.5, Angry, {.crouch = 0.6, .lean = -0.1, .neckBack = -0.8, .jaw = 0.4, .stride = {-0.3}, .tail = 0.4}}}},
  {Action::Play, { // a bow with the tail up, then a leap
    {0, Happy, {.crouch = 0.7, .lean = -0.25, .headUp = 0.3, .tail = 0.5, .sway = 1}},
    {0.25, Happy, {.crouch = 0.8, .lean = -0.28, .headUp = 0.35, .jaw = 0.7, .tail = 0.55, .sway = 1}},
    {0.5, Calm, {.rise = 1.6, .crouch = -0.2, .lean = 0.25, .jaw = 0.8, .arms = {1.3, 1}, .stride = {-0.3, -0.4},
      .wings = 0.4}},
    {0.75, Happy, {.crouch = 0.7, .lean = -0.1, .tail = 0.4}}}},
};

const Movements flying = {
  {Action::Hurt, {
    {0, Hurt, {.forward = -1.6, .rise = 0.8, .tilt = 0.35, .headUp = 0.2, .jaw = 0.8, .arms = {1},
      .stride = {0.4, 0.2}, .tail = -0.2, .wings = 0.7}},
    {0.5, Hurt, {.forward = -1, .tilt = 0.15, .crouch = 0.3, .jaw = 0.4}},
    {1, Hurt, {.forward = -0.3, .crouch = 0.2}}}},
  {Action::Attack1, { // a dive from above, feet or stings first
    {0, Calm, {}},
    {0.3, Angry, {.forward = -1.6, .rise = 3.2, .tilt = 0.25, .headUp = -0.2, .arms = {-0.6}, .lift = {0.3, 0.3},
      .wings = 0.8}},
    {0.42, Angry, {.forward = 3.4, .rise = 0.9, .tilt = -0.4, .jaw = 1, .arms = {1.4, 1.2}, .stride = {0.7, 0.5},
      .lift = {0.2, 0.3}, .tail = 0.2}},
    {0.6, Angry, {.forward = 3, .rise = 0.5, .tilt = -0.15, .jaw = 0.6, .arms = {0.9, 0.7}, .stride = {0.5, 0.3},
      .wings = 0.5}}}},
  {Action::Attack2, { // beats up a gust
    {0, Calm, {}},
    {0.3, Closed, {.forward = -0.8, .rise = 2, .tilt = 0.2, .headUp = 0.2, .arms = {0.8, 0.6}, .wings = 1}},
    {0.42, Angry, {.forward = 0.4, .rise = 2.4, .tilt = -0.1, .jaw = 1.1, .arms = {1.5, 1.3}, .stride = {0.2},
      .wings = -0.8}},
    {0.56, Angry, {.forward = 0.2, .rise = 2, .tilt = 0.05, .jaw = 0.8, .arms = {1.2, 1}, .wings = 0.9}},
    {0.7, Angry, {.forward = 0.4, .rise = 2.2, .tilt = -0.1, .jaw = 1.1, .arms = {1.5, 1.3}, .stride = {0.2},
      .wings = -0.8}}}},
  {Action::Lose, { // tumbles out of the air; the ground stops the fall
    {0, Hurt, {.forward = -1, .rise = 1.5, .tilt = 0.5, .headUp = 0.3, .jaw = 0.7, .arms = {1}, .wings = 0.8}},
    {0.4, Hurt, {.forward = -0.6, .tilt = 0.2, .crouch = 0.8, .arms = {0.4}}},
    {0.7, Hurt, {.rise = -4, .tilt = -0.45, .crouch = 2.2, .headUp = -0.2, .neckBack = 0.5, .arms = {-0.3},
      .tail = -0.2, .wings = -0.8, .sway = 0}}}},
};

const Movements rolling = {
  {Action::Jump, {
    {0, Closed, {.crouch = 1.3}},
    {0.35, Calm, {.rise = 2.5, .crouch = -0.7, .headUp = 0.2, .arms = {1.2, 1}, .tail = -0.2, .wings = 0.5}},
    {0.7, Calm, {.rise = 2, .crouch = -0.3, .arms = {1.2, 1}, .tail = 0.4, .wings = -0.4}},
    {1, Closed, {.crouch = 1.2}}}},
  {Action::Attack1, { // throws itself
    {0, Calm, {}},
    {0.3, Angry, {.forward = -2, .tilt = 0.25, .crouch = 1.3, .wings = 0.5}},
    {0.42, Angry, {.forward = 4, .rise = 1.5, .tilt = -0.55, .crouch = -0.6, .jaw = 1, .arms = {1, 1}}},
    {0.6, Angry, {.forward = 3.6, .tilt = -0.1, .crouch = 0.9, .jaw = 0.6}}}},
  {Action::Lose, {
    {0, Hurt, {.forward = -1, .rise = 0.8, .tilt = 0.3, .crouch = -0.3, .jaw = 0.7}},
    {0.5, Hurt, {.forward = -0.8, .tilt = -0.2, .crouch = 1}},
    {1, Hurt, {.forward = -0.8, .tilt = -0.5, .crouch = 0.9, .sway = 0}}}},
};

const Movements sinuous = {
  {Action::Attack1, { // coils back and strikes
    {0, Calm, {}},
    {0.3, Angry, {.forward = -0.6, .crouch = 0.9, .lean = -0.6, .arms = {-0.6, -0.4}, .wings = 0.5}},
    {0.42, Angry, {.forward = 2, .crouch = 0.6, .lean = 1.3, .headUp = -0.15, .jaw = 1.2, .arms = {1.5, 1.2}}},
    {0.6, Angry, {.forward = 1.6, .crouch = 0.5, .lean = 1, .jaw = 0.7, .arms = {1, 0.8}}}}},
  {Action::Lose, {
    {0, Hurt, {.forward = -0.8, .lean = -0.5, .headUp = 0.4, .jaw = 0.7}},
    {0.4, Hurt, {.crouch = 1.2}},
    {0.7, Hurt, {.crouch = 3, .lean = 0.5, .headUp = -0.4, .wings = -0.7, .sway = 0}}}},
};

}

const std::vector<Key>& keysOf(Action action, Gait gait)
{
  const Movements& own = *std::array{&upright, &fourLegged, &flying, &rolling, &sinuous}[int(gait)];
  return own.contains(action) ? own.at(action) : upright.at(action);
}

}
