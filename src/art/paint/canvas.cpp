/*
 * Keeps the buffers of the canvas and the view through which points reach them. Points pass
 * through posture, view and zoom in project; clip and pixel then limit them to the buffers and
 * widen the used area, which clear empties again.
 */
#include "art/paint/canvas.h"

namespace art {
namespace {
constexpr float nothing = -1e9f; // depth of an unpainted pixel
constexpr int margin = 2; // kept free, so that neighbours can be read without checks
constexpr int cells = Canvas::width * Canvas::height;
}

Canvas::Canvas()
    : depths(cells, nothing), lights(cells), lineDepths(cells, nothing), inks(cells),
      tones(cells), columns{width, 0}, rows{height, 0}
{
  rowColumns.fill(columns);
  lineSteps.fill(usualLine);
  setView(0.45, 0.12);
}

void Canvas::clear(int firstFree)
{
  // Wipes only the spans noted in rowColumns, so whatever paints must note its pixels there. On an
  // unused canvas rows runs from height to 0 and the loop does nothing.
  for (int y = rows.from; y <= rows.to; y++) {
    int from = y * width + rowColumns[y].from, end = y * width + rowColumns[y].to + 1;
    if (from < end) {
      std::fill(&depths[from], &depths[end], nothing);
      std::fill(&lineDepths[from], &lineDepths[end], nothing);
      std::fill(&inks[from], &inks[end], 0);
    }
    rowColumns[y] = {width, 0};
  }
  columns = {width, 0};
  rows = {height, 0};
  dots.clear();
  nextSurface = firstFree;
}

void Canvas::setView(double turnToViewer, double tiltDown)
{
  double c = std::cos(turnToViewer), s = std::sin(turnToViewer);
  double ct = std::cos(tiltDown), st = std::sin(tiltDown);
  viewX = {c, 0, -s};
  viewY = {-s * st, ct, -c * st};
  viewZ = {s * ct, st, c * ct};
  // Drops any posture, so setPosture has to come after setView.
  setPosture(0, {}, {});
}

void Canvas::setPosture(double tilt, Vec3 pivot, Vec3 shift)
{
  double c = std::cos(tilt), s = std::sin(tilt);
  auto tilted = [&](Vec3 axis) { return Vec3{axis.x * c + axis.y * s, axis.y * c - axis.x * s, axis.z}; };
  postureX = tilted(viewX);
  postureY = tilted(viewY);
  postureZ = tilted(viewZ);
  // The tilted axes must be set before seen is called. The shift then makes the pivot land on
  // pivot + shift, whatever the tilt.
  Vec3 target = pivot + shift, turned = seen(pivot);
  postureShift = Vec3{dot(target, viewX), dot(target, viewY), dot(target, viewZ)} - turned;
}

Vec3 Canvas::seen(Vec3 direction) const
{
  return {dot(direction, postureX), dot(direction, postureY), dot(direction, postureZ)};
}

Vec3 Canvas::project(Vec3 point) const { return (seen(point) + postureShift) * zoom; }

int Canvas::newSurface(double lineStep)
{
  // From 255 on, surfaces share one number, and the latest line step holds for all of them.
  int surface = std::min(nextSurface++, 255);
  setLine(surface, lineStep);
  return surface;
}

bool Canvas::clip(Range<double> across, Range<double> up, Range<int>& x, Range<int>& y)
{
  // Takes pixels whose middle lies in the range: 10.2 to 12.6 gives 10 to 12.
  x = {std::max(margin, ceilOf(groundX + across.from - 0.5)),
       std::min(width - 1 - margin, floorOf(groundX + across.to - 0.5))};
  y = {std::max(margin, ceilOf(groundY - up.to - 0.5)),
       std::min(height - 1 - margin, floorOf(groundY - up.from - 0.5))};
  if (x.from > x.to || y.from > y.to) return false;
  columns = {std::min(columns.from, x.from), std::max(columns.to, x.to)};
  rows = {std::min(rows.from, y.from), std::max(rows.to, y.to)};
  return true;
}

void Canvas::mark(Vec3 point, Colour colour, int only, int right, int down)
{
  Vec3 p = project(point);
  pixel(floorOf(groundX + p.x) + right, floorOf(groundY - p.y) + down, colour, only);
}

void Canvas::pixel(int x, int y, Colour colour, int only)
{
  if (x < margin || y < margin || x >= width - margin || y >= height - margin) return;
  dots.push_back({x, y, colour, only});
  columns = {std::min(columns.from, x), std::max(columns.to, x)};
  rows = {std::min(rows.from, y), std::max(rows.to, y)};
}

}
