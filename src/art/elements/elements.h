// What fighters make of their element. Each element has a few shapes of its own (stuff.h); the figures here are put
// together from them. They move, and come in every size, so they are painted anew for each picture.
#pragma once
#include "art/elements/brush.h"
#include "data/species.h"

namespace art::elements {

// Whose it is, and how far it has come.
struct Cast {
  Element element;
  int manner; // any number: it picks colours and figures, so that two makers of one element differ
  double time = 0; // steps since it began
  double left = 1e6; // steps until it ends

  double grown() const { return std::min(1., 0.35 + time / 6); }
  double fading() const { return std::clamp(left / 8, 0., 1.); } // 1 until shortly before the end
  double strength() const { return grown() * fading(); }
};

void drawEruption(const Brush&, const Cast&, double radius); // out of the ground
void drawBlast(const Brush&, const Cast&, double radius);
void drawBeam(const Brush&, const Cast&, double length, double radius);
void drawSplash(const Brush&, const Cast&, double radius); // where a beam meets the floor
void drawMissile(const Brush&, const Cast&, double radius);
void drawWake(const Brush&, const Cast&, double length, double radius); // behind what flies or runs
void drawScatter(const Brush&, const Cast&, double radius); // bits that fly from a hit

struct Drop { // of a breath
  Point at;
  double radius, angle, time;
  int number;
};
void drawSpray(const Brush&, const Cast&, const std::vector<Drop>&);

// Around a body; the brush stands at its middle.
void drawArc(const Brush&, const Cast&, double reach, double high); // one stroke, in `arcSteps`
constexpr int arcSteps = 10;
void drawSwing(const Brush&, const Cast&, double reach, double high); // the same, slight, of an ordinary blow
void drawBow(const Brush&, const Cast&, double radius); // the wave before whoever charges
void drawAura(const Brush&, const Cast&, double wide, double high);
void drawGathering(const Brush&, const Cast&, double radius);

void drawMenace(const Brush& atFeet, double time, double wide, double tall); // the dark fire around a boss

}
