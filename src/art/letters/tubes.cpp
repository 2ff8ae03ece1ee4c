/*
 * Sets a line of text in rounded tubes with a darker rim. tubeWidth and drawTubes both advance by
 * widthOf, so measured and drawn widths agree. Letters go through the canvas one at a time, each
 * cleared, drawn and developed before the next.
 */
#include "art/letters/tubes.h"

#include "art/letters/strokes.h"

namespace art {
namespace {

constexpr double rimWidth = 2, gap = 2, space = 12, eggWidth = 28;
constexpr double depthBehind = -8; // far enough for the rim to lie behind every tube
constexpr double noLine = 99; // no step in depth is that large

double widthOf(char letter, const TubeStyle& style)
{
  if (letter == ' ') return space;
  double drawn = letter == eggLetter ? eggWidth : widthOf(strokesOf(letter));
  return drawn + 2 * style.thickness + gap;
}

void drawTube(Canvas& canvas, const std::vector<Stroke>& strokes, const TubeStyle& style)
{
  int tube = canvas.newSurface(noLine), rim = canvas.newSurface(noLine);
  double radius = style.thickness;
  for (const Stroke& stroke : strokes)
    for (size_t i = 1; i < stroke.points.size(); i++) {
      auto [x1, y1] = stroke.points[i - 1];
      auto [x2, y2] = stroke.points[i];
      canvas.capsule({x1, y1, 0, radius}, {x2, y2, 0, radius}, glossy(style.front), tube);
      // At thickness 5 the front of the rim reaches -8 + 7 = -1, still behind the middle of the
      // tube at 0.
      canvas.capsule({x1, y1 - 0.6, depthBehind, radius + rimWidth}, {x2, y2 - 0.6, depthBehind, radius + rimWidth},
                     matte(style.behind, -1), rim);
    }
}

void drawEgg(Canvas& canvas, const TubeStyle& style)
{
  constexpr double middle = eggWidth / 2;
  const Ball spots[] = {{-7, 27, 9, 3.4}, {6, 31, 8, 3.4},    {8, 14, 9, 3.4},
                        {-4, 9, 10, 3.4}, {1, 20, 12.2, 3.4}, {-11, 15, 6, 3.4}};
  canvas.ellipsoid({.origin = {middle, 20, 0}}, {15.5, 21.5, 12}, glossy(Cream), noLine);
  canvas.ellipsoid({.origin = {middle, 19.4, -12}}, {18.5, 24.2, 10}, matte(style.behind, -1), noLine);
  for (const Ball& spot : spots)
    canvas.ellipsoid({.origin = spot.centre + Vec3{middle, 0, 0}}, {spot.radius, spot.radius + 0.4, 1.6}, glossy(Teal),
                     noLine);
}

}

int tubeWidth(std::string_view letters, const TubeStyle& style)
{
  double width = 0;
  for (char letter : letters) width += widthOf(letter, style) * style.zoom;
  return int(width);
}

void drawTubes(Canvas& canvas, Image& image, int centreX, int baseline, std::string_view letters,
               const TubeStyle& style)
{
  double x = centreX - tubeWidth(letters, style) / 2;
  canvas.setView(0, 0);
  canvas.setZoom(style.zoom);
  for (char letter : letters) {
    canvas.clear();
    if (letter == eggLetter) drawEgg(canvas, style);
    else if (letter != ' ') drawTube(canvas, strokesOf(letter), style);
    // Moves right by one thickness, so that a tube whose middle line is at 0 begins at x.
    canvas.develop(image, int(x + style.thickness * style.zoom), baseline);
    x += widthOf(letter, style) * style.zoom;
  }
}

}
