// A canvas together with the creature on it and its pose. Everything under creature/ draws on one.
#pragma once
#include "art/creature/anatomy.h"
#include "art/creature/pose.h"
#include "art/paint/canvas.h"

namespace art {

// Surfaces that several drawing functions share; all others are made where they are needed.
enum NamedSurface { BodySurface = 1, TailSurface, HeadSurface, FarArm, NearArm, FarLeg, NearLeg, firstFreeSurface };

class Figure : public Canvas {
public:
  Anatomy body;
  Pose pose;
  bool measuring = false; // wings and capes do not count for the size
  double headTop = 0; // pixels above the ground, after drawing; 0 for bodies without a head
  Ball face; // on the picture, in pixels from the ground point

  // Takes a body and chooses the zoom at which it reaches its height.
  void become(const Anatomy& anatomy);
  void draw(const Pose& newPose); // then develop() writes the picture
  // Draws the head at the given size for an icon or a portrait; `face` tells where it is.
  void drawCloseUp(double headRadius, Expression mood = Expression::Calm, double jaw = 0);
  void noteFace(const Frame& head) { face = {project(head.origin), pixels(head.scale)}; }

  // Materials in the creature's colours; a shade of -1 is one tone darker.
  Material main(int shade = 0) const { return matte(body.colour.main, shade); }
  Material belly(int shade = 0) const { return matte(body.colour.belly, shade); }
  Material accent(int shade = 0) const { return matte(body.colour.accent, shade); }
  Material horn(int shade = 0) const { return matte(body.colour.horn, shade); }
  Material membrane(int shade = 0) const { return matte(body.colour.membrane, shade); }
  Material armour(int shade = 0) const { return matte(body.colour.armour, shade); }
  Material lowerLimb(int shade = 0) const
  {
    return matte(body.colour.socks == noRamp ? body.colour.main : body.colour.socks, shade);
  }
  Material skin() const; // main with the creature's pattern
  Material skinWithBelly(Vec3 towards, double from) const; // see Belly
  Material shell(Vec3 direction, double from, double rim, int shade = 0) const; // armour, see Cut
  // The edge of armour: the accent colour, or gold where that would not show.
  Ramp trim() const { return body.colour.accent == body.colour.armour ? Gold : body.colour.accent; }
};

}
