// Turns solid shapes into pixel art. Shapes are drawn in any order into a depth buffer at the final
// size; develop() then reduces their light to a few flat tones and adds the lines.
#pragma once
#include "art/base/geometry.h"
#include "art/paint/material.h"
#include "art/paint/palette.h"

#include <array>

namespace art {

// Pixels of one surface blend with each other. Where a nearer surface covers another one by a step in
// depth, a dark line separates them. A shape joins a surface (a whole number), or it gets one of its
// own by naming that step in pixels (a fraction, or one of these).
constexpr double usualLine = 1.6, limbLine = 0.9, alwaysLine = 0.1, neverLine = 9;

struct Surface {
  int number = 0;
  double lineStep = 0;
  Surface(int number) : number(number) {}
  Surface(double lineStep) : lineStep(lineStep) {}
};

// A corner of a flat triangle, with its light from -1 to 1.
struct Corner {
  Vec3 point;
  double light = 0;
};

class Canvas {
public:
  static constexpr int width = 224, height = 200;
  static constexpr int groundX = width / 2, groundY = height - 24; // the pixel of point {0, 0, 0}

  Canvas();

  // Removes the figure; the view stays. Surfaces below `firstFree` are the caller's to name.
  void clear(int firstFree = 1);
  void setView(double turnToViewer, double tiltDown);
  void setZoom(double pixelsPerUnit) { zoom = pixelsPerUnit; }
  double pixels(double length) const { return length * zoom; }
  // Tilts the whole figure backwards around a point and moves it, as jumps and falls do.
  void setPosture(double tilt, Vec3 pivot, Vec3 shift);

  int newSurface(double lineStep = usualLine);
  int numberOf(Surface s) { return s.lineStep > 0 ? newSurface(s.lineStep) : s.number; }
  void setLine(int surface, double lineStep) { lineSteps[surface] = float(lineStep); }

  void ellipsoid(const Frame& frame, Vec3 radii, const Material& material, Surface surface);
  void ball(Ball ball, const Material& material, Surface surface);
  // A limb from ball to ball; patterns run along it over the given range.
  void capsule(Ball from, Ball to, const Material& material, Surface surface, Range<double> along = {0, 1});
  void triangle(Corner a, Corner b, Corner c, const Material& material, Surface surface);
  void box(const Frame& frame, Vec3 halfSizes, const Material& material, Surface surface);

  // The same with places measured inside a frame.
  void ellipsoid(const Frame& frame, Vec3 centre, Vec3 radii, const Material& material, Surface surface);
  void ball(const Frame& frame, Ball ball, const Material& material, Surface surface);
  void capsule(const Frame& frame, Ball from, Ball to, const Material& material, Surface surface);
  void chain(const Frame& frame, const std::vector<Ball>& balls, const Material& material, Surface surface);

  // Single pixels on top of everything, shown only where the given surface is visible (0: anywhere).
  void mark(Vec3 point, Colour colour, int only = 0, int right = 0, int down = 0);
  void pixel(int x, int y, Colour colour, int only = 0);

  Vec3 towardsViewer() const { return postureZ; } // in the figure's space
  Vec3 seen(Vec3 direction) const; // as on the picture, z towards the viewer
  Vec3 project(Vec3 point) const; // the same in pixels from the ground point

  Range<int> usedColumns() const { return columns; }
  Range<int> usedRows() const { return rows; }
  int surfaceAt(int x, int y) const { return int(inks[y * width + x] & 0xff); }

  // Writes the finished figure with its ground point at the given pixel.
  void develop(Image& target, int x, int y);

private:
  struct RowPainter;
  bool clip(Range<double> across, Range<double> up, Range<int>& x, Range<int>& y);
  void removeSpecks(int y);
  void flattenLight(int y);
  int commonTone(int cell) const;
  void writeRow(Image& target, int y, int left, int top) const;

  double zoom = 1;
  Vec3 viewX, viewY, viewZ; // rows of the view matrix
  Vec3 postureX, postureY, postureZ; // the same after setPosture
  Vec3 postureShift;

  struct Dot {
    int x, y;
    Colour colour;
    int only;
  };

  std::vector<float> depths, lights;
  std::vector<float> lineDepths; // what lies behind these gets a line
  std::vector<uint32_t> inks; // see ink.h
  std::vector<int32_t> tones;
  Range<int> columns, rows; // around all shapes
  std::array<Range<int>, height> rowColumns; // the same for each row
  std::array<float, 256> lineSteps;
  int nextSurface = 1;
  std::vector<Dot> dots;
};

}
