/*
 * Turns one moment of an action into a picture cut to its own size. drawFrame poses the figure,
 * adds the trace of light for the first attack, measures what is covered and develops that part,
 * noting where the ground point lies in it.
 */
#include "art/creature/sprite.h"

namespace art {
namespace {

// The trace of light that a blow leaves for two frames, thickest where it is newest.
void drawSwing(Figure& fig, double time)
{
  bool thrusts = fig.body.hand == Spear || fig.body.hand == Staff;
  if (fig.body.plan != Plan::Upright || thrusts || time < 0.37 || time > 0.6) return;
  // Of eight frames, frame 3 (0.375) gets the upper arc and frame 4 (0.5) the lower one.
  bool early = time < 0.48;
  Range<double> angles = early ? Range<double>{-0.4, 1.5} : Range<double>{-1.1, 0.6}; // from straight ahead upwards
  double radius = fig.body.height * 0.68;
  int left = Canvas::groundX + 5, top = Canvas::groundY - int(fig.body.height * 0.45);
  for (int y = int(-radius); y <= radius; y++)
    for (int x = 0; x <= radius; x++) {
      // Rows count downwards, so y is negated to make angles grow upwards.
      double distance = std::sqrt(double(x * x + y * y)), angle = std::atan2(double(-y), double(x));
      if (angle < angles.from || angle > angles.to || distance > radius) continue;
      double share = (angle - angles.from) / (angles.to - angles.from);
      double width = radius * 0.3 * std::sin(share * pi) * (0.35 + 0.65 * (1 - share));
      if (distance < radius - width) continue;
      fig.pixel(left + x, top + y, distance > radius - width * 0.55 ? white : colour(fig.body.colour.accent, Light));
    }
}

}

Cutout drawFrame(Figure& fig, Action action, int frame, int frameCount)
{
  fig.draw(poseAt(action, frame, frameCount, fig.body));
  // Has to come before the measuring, or the arc would be cut off.
  if (action == Action::Attack1) drawSwing(fig, frame / double(frameCount));
  Range<int> columns = fig.usedColumns(), rows = fig.usedRows();
  // Both ends count: columns 100 to 140 are 41 wide, 43 with the margin.
  Cutout sprite{Image(columns.to - columns.from + 3, rows.to - rows.from + 3), Canvas::groundX - columns.from + 1,
                Canvas::groundY - rows.from + 1, int(fig.body.height * 0.33)};
  fig.develop(sprite.image, sprite.groundX, sprite.groundY);
  if (action == Action::Lose)
    sprite.groundY = std::max(sprite.groundY, sprite.image.height - 6); // nobody sinks into the ground
  return sprite;
}

}
