// How the surface of a solid shape is coloured.
#pragma once
#include "art/base/geometry.h"
#include "art/paint/palette.h"

namespace art {

enum class Pattern { Plain, Stripes, Spots, Saddle, Bands, Segments, Ribs };
using enum Pattern;

// The side of a shape that faces `direction` wears another ramp.
struct Belly {
  Ramp ramp = Cream;
  Vec3 direction{0, -1, 0};
  double from = 2; // cosine of the angle to the direction; 2 is nowhere
  int lineEvery = 0; // rows between the darker lines of a scaly belly
};

// Keeps only the part of an ellipsoid that lies beyond a plane: armour shells, helmets, hair.
struct Cut {
  Vec3 direction{}; // in the ellipsoid's own frame
  double from = -9; // place of the plane, -1 to 1; -9 keeps everything
  double rim = 0; // width of the coloured edge along the plane
  Ramp rimRamp = Gold;
};

struct Material {
  Ramp ramp = Grey;
  int shade = 0; // tones added: -1 for the far limbs
  bool glossy = false; // metal, horn and gems may show the highlight tone
  Pattern pattern = Plain;
  Ramp patternRamp = Grey;
  double patternScale = 1; // repeats per length of the shape
  Belly belly{};
  Cut cut{};
};

inline Material matte(Ramp ramp, int shade = 0) { return {.ramp = ramp, .shade = shade}; }
inline Material glossy(Ramp ramp, int shade = 0) { return {.ramp = ramp, .shade = shade, .glossy = true}; }
inline Material glossy(Material material)
{
  material.glossy = true;
  return material;
}
inline Material patterned(Material material, Pattern pattern, Ramp marks, double scale = 1)
{
  material.pattern = pattern;
  material.patternRamp = marks;
  material.patternScale = scale;
  return material;
}
inline Material cut(Material material, Cut plane)
{
  material.cut = plane;
  return material;
}

struct Mark {
  Ramp ramp;
  int shade;
};

// False for materials that look the same everywhere, bellies aside.
inline bool hasPattern(const Material& material) { return material.pattern != Plain || material.cut.rim > 0; }

// What a material shows at one place, which runs along, up and across the shape.
Mark markAt(const Material& material, Vec3 place);

}
