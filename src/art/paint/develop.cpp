// From light to pixel art: a few flat tones, a dark line where one surface covers another, an
// outline in the colour it surrounds.
#include "art/paint/canvas.h"
#include "art/paint/ink.h"

namespace art {
namespace {
constexpr int above = -Canvas::width, below = Canvas::width; // neighbouring cells
constexpr int neighbours[] = {below, 1, -1, above};
}

// Pixels that touch no other: tips thinner than a pixel leave them.
void Canvas::removeSpecks(int y)
{
  uint32_t* ink = &inks[y * width];
  for (int x = rowColumns[y].from; x <= rowColumns[y].to; x++) {
    uint32_t around = ink[x - 1] | ink[x + 1];
    for (int row : {above, below}) around |= ink[x + row - 1] | ink[x + row] | ink[x + row + 1];
    if (!around) ink[x] = 0;
  }
}

// Averages the light with the neighbours on the same surface, darkens what lies just under a nearer
// surface, and cuts the result into tones.
ART_WIDE void Canvas::flattenLight(int y)
{
  const uint32_t* ink = &inks[y * width];
  const float *light = &lights[y * width], *depth = &depths[y * width];
  int32_t* __restrict tone = &tones[y * width];
  int last = rowColumns[y].to;
  for (int x = rowColumns[y].from; x <= last; x++) { // no branches: several pixels at once
    float sum = 2 * light[x], weight = 2;
    for (int step : neighbours) {
      int together = int(sameSurface(ink[x + step], ink[x])) & (std::fabs(depth[x + step] - depth[x]) < 2.5f);
      sum += light[x + step] * together;
      weight += together;
    }
    int near = !sameSurface(ink[x + above], ink[x]) & (depth[x + above] > depth[x] + 1.2f);
    int far = !sameSurface(ink[x + 2 * above], ink[x]) & (depth[x + 2 * above] > depth[x] + 1.2f);
    float value = sum / weight - 0.5f * near - 0.3f * (far & ~near);
    int shining = (value > 0.955f) & glossOf(ink[x]);
    int lit = 1 + (value >= -0.28f) + (value >= 0.1f) + (value >= 0.8f) + shining + shadeOf(ink[x]);
    tone[x] = lit < Deep ? Deep : lit > Highlight ? Highlight : lit;
  }
}

// The most frequent tone among the neighbours of the same colour.
int Canvas::commonTone(int cell) const
{
  int counts[toneCount] = {}, best = 0;
  for (int step : neighbours)
    if (inks[cell + step] && sameRamp(inks[cell + step], inks[cell])) counts[tones[cell + step]]++;
  for (int tone = 1; tone < toneCount; tone++)
    if (counts[tone] > counts[best]) best = tone;
  return best;
}

// Removes stray pixels, draws the inner lines and the outline, and looks up the colours.
ART_WIDE void Canvas::writeRow(Image& target, int y, int left, int top) const
{
  const uint32_t* ink = &inks[y * width];
  const float *depth = &depths[y * width], *line = &lineDepths[y * width];
  const int32_t* tone = &tones[y * width];
  uint32_t shownInk[width];
  int32_t covered[width], stray[width];
  Range<int> over = rowColumns[y - 1], here = rowColumns[y], under = rowColumns[y + 1];
  int first = std::min({over.from, here.from, under.from}) - 1, last = std::max({over.to, here.to, under.to}) + 1;
  for (int x = first; x <= last; x++) { // no branches: several pixels at once
    int sameColour = 0, agreeing = 0, lines = 0;
    for (int step : neighbours) {
      int alike = sameRamp(ink[x + step], ink[x]) & (ink[x + step] != 0);
      sameColour += alike;
      agreeing += alike & (tone[x + step] == tone[x]);
      lines |= !sameSurface(ink[x + step], ink[x]) & (line[x + step] > depth[x]);
    }
    covered[x] = lines;
    stray[x] = (sameColour >= 3) & (agreeing == 0);
    uint32_t beside = ink[x + 1] ? ink[x + 1] : ink[x - 1] ? ink[x - 1] : ink[x + above];
    uint32_t around = ink[x + below] ? ink[x + below] : beside;
    shownInk[x] = ink[x] ? ink[x] : around;
  }
  if (y + top < 0 || y + top >= target.height) return;
  for (int x = std::max(first, -left); x <= std::min(last, target.width - 1 - left); x++) {
    if (!shownInk[x]) continue;
    int shown = ink[x] ? tone[x] : Outline;
    if (ink[x] && stray[x]) shown = commonTone(y * width + x);
    if (ink[x] && covered[x]) shown = shown >= Base ? Deep : Outline;
    target.at(x + left, y + top) = colour(rampOf(shownInk[x]), Tone(shown));
  }
}

void Canvas::develop(Image& target, int x, int y)
{
  if (rows.from > rows.to) return;
  for (int row = rows.from; row <= rows.to; row++) removeSpecks(row);
  for (int row = rows.from; row <= rows.to; row++) flattenLight(row);
  int left = x - groundX, top = y - groundY;
  for (int row = rows.from - 1; row <= rows.to + 1; row++) writeRow(target, row, left, top);
  for (const Dot& dot : dots)
    if (!dot.only || surfaceAt(dot.x, dot.y) == dot.only) target.set(dot.x + left, dot.y + top, dot.colour);
}

}
