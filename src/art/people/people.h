// People on maps and in rooms, seen from the front side. Who they are is told as for portraits, so
// somebody who talks looks like the one who stands there.
#pragma once
#include "art/creature/figure.h"
#include "art/paint/cutout.h"
#include "art/portrait/person.h"

namespace art {

enum class Outfit { Trousers, Coat, Dress };

// Lengths in one unit; the figure is scaled to its height at the end. Children are all head.
struct Build {
  double head, torso, leg, shoulders;
};
constexpr Build small{7.4, 8.5, 7, 4.1}, grown{5.6, 11, 14, 4.4};

struct Character {
  Person person;
  Outfit outfit = Outfit::Trousers;
  Build build = small;
  double height = 38; // in pixels
  Expression mood = Expression::Calm;
  Pair arms{0.25, 0.2}; // forward and up from hanging, while standing
  double nod = 0; // of the head, up
  Pair reach{0.93, 0.93}; // of the hands; a bent arm reaches less far
  double breath = 0; // lifts chest and head, in pixels
};

Character inventResident(uint32_t seed);
Character theGuide();

// `step` runs from 0 to 1 through a pair of steps; below 0 the person stands. Mirror it to look left.
Cutout drawPerson(Figure& fig, const Character& who, double step = -1);

// head.cpp; the frame's scale is the radius of the head
void drawPersonsHead(Figure& fig, const Person& person, const Frame& head);

}
