// The shapes that make an element what it is. One that is new needs a row in stuff.cpp and nothing else.
#pragma once
#include "art/base/geometry.h"
#include "art/effects/heat.h"
#include "art/elements/elements.h"

namespace art::elements {

struct Paint : Cast {
  Ink ink;
  int seed = 0; // tells several of one kind apart

  Paint numbered(int number) const { return {*this, ink, seed * 31 + number + 1}; }
  double dice(int which) const { return grain(seed * 17 + which, manner); } // from 0 to 1
  double around(int which) const { return 2 * dice(which) - 1; }
  // From 0 to 1 in so many steps, again and again; number `i` of `count` has its own start.
  double round(int i, int count, double steps) const { return std::fmod(time / steps + i / double(count), 1); }
};

// All begin at the origin of the brush and point ahead; pillars point up.
struct Stuff {
  void (*mote)(const Brush&, const Paint&, double radius); // a flame, a leaf, a drop
  void (*streak)(const Brush&, const Paint&, double length, double radius); // a tongue, a vine, a bolt
  void (*ball)(const Brush&, const Paint&, double radius);
  void (*pillar)(const Brush&, const Paint&, double radius, double height);
  void (*beam)(const Brush&, const Paint&, double length, double radius);
  double haze; // how much of a breath is cloud rather than motes
};

extern const Stuff fire, ice, earth, light, shadow, steel, thunder, water, wind, wood, force;

const Stuff& stuffOf(Element);
Paint paintOf(const Cast&);
Ink solid(Ramp); // with a dark outline
Ink pale(Ramp); // foam and mist

}
