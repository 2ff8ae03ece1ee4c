// Heads and faces. The frame's origin is the middle of the skull and its scale the head's radius, so
// every number in a head is in head radii.
#pragma once
#include "art/creature/figure.h"
#include "art/paint/details.h"

#include <string_view>

namespace art {

// The whole head with ears, horns and mane.
void drawHead(Figure& fig, const Frame& head);
void drawEars(Figure& fig, const Frame& head);
void drawHorns(Figure& fig, const Frame& head);
void drawMane(Figure& fig, const Frame& head);

// The bare heads; drawHead() chooses.
using HeadDrawer = void(Figure& fig, const Frame& head);
HeadDrawer drawBabyHead, drawBabyScreen;
HeadDrawer drawRoundHead, drawMuzzleHead, drawLongJawHead, drawWolfHead, drawCatHead, drawHorseHead, drawBoarHead,
    drawElephantHead, drawApeHead, drawBeakHead, drawInsectHead, drawFrogHead, drawTurtleHead, drawSharkHead,
    drawHumanHead, drawHelmet, drawHood, drawSkull, drawPumpkinHead, drawRobotHead, drawFlowerHead, drawFlytrapHead;

struct EyePlace {
  double aside = 0.7; // angle from the nose, in radians
  double up = 0.2;
  double size = 1;
};

// A skull with both eyes; only those that look towards the viewer show.
void drawFace(Figure& fig, const Frame& head, Vec3 radii, const Material& skin, EyePlace eyes);
void drawEyes(Figure& fig, const Frame& head, Vec3 radii, EyePlace place, int surface, Ramp skin);
inline void drawEyes(Figure& fig, const Frame& head, Vec3 radii, EyePlace place, int surface = HeadSurface)
{
  drawEyes(fig, head, radii, place, surface, fig.body.colour.main);
}

// One eye at a point, for heads with eyes on stalks or bumps. `headPixels` chooses its size.
void drawEye(Figure& fig, Vec3 point, Vec3 outward, double headPixels, int surface, Ramp skin, Side side);

// Lights in the dark of a helmet, hood or skull.
void drawGlowingEyes(Figure& fig, const Frame& head, Vec3 radii, EyePlace place);

// A mouth or nose; row `anchorRow` lies on the point. K outline, W white, R and r mouth, P blush.
void drawMouth(Figure& fig, std::string_view stamp, Vec3 point, int only, Ramp skin, int anchorRow = 0);

}
