// What closes off caves, sewers, factories and stranger places.
#include "art/base/bands.h"
#include "art/base/dice.h"
#include "art/ground/areas.h"
#include "art/scene/scenery.h"

#include <climits>

namespace art {
namespace {

struct Wall {
  Image& image;
  Colour base, light; // of the material, of what shines on it
  int horizon;
  uint32_t seed;

  Colour toned(double amount) const
  {
    return amount < 0 ? mix(base, rgb(0x0a0816), -amount) : mix(base, white, amount);
  }
  uint32_t chance(int a, int b = 0) const { return scramble(uint32_t(a) * 7919u + uint32_t(b) * 104729u + seed); }
};

// A lamp's light is seen as rings of flat tones.
void shineFrom(const Wall& w, int middleX, int middleY, int radius)
{
  for (int y = std::max(0, middleY - radius); y < std::min(w.horizon + 6, middleY + radius); y++)
    for (int x = std::max(0, middleX - radius); x < std::min(w.image.width, middleX + radius); x++) {
      double distance = std::hypot(x - middleX, (y - middleY) * 1.2) / radius;
      if (distance > 1) continue;
      Colour& pixel = w.image.at(x, y);
      pixel = mix(pixel, w.light, distance < 0.35 ? 0.24 : distance < 0.65 ? 0.15 : 0.07);
    }
}

// Day comes down through gaps in the roof: pairs of slanting beams, woven where they fade.
void shineThroughGaps(const Wall& w, int spacing)
{
  for (int i = 0; i * spacing < w.image.width + spacing; i++)
    for (int y = 0; y < w.horizon + 6; y++) {
      int left = i * spacing + int(w.chance(i) % 70) - y / 2, wide = 20 + y / 6, gap = 12;
      for (int x = std::max(0, left); x < std::min(w.image.width, left + wide + gap + wide / 2); x++) {
        if (x >= left + wide && x < left + wide + gap) continue;
        Colour& pixel = w.image.at(x, y);
        pixel = mix(pixel, w.light, y < w.horizon * 2 / 3 || (x + y) % 2 ? 0.13 : 0.06);
      }
    }
}

// To which block of the rock a pixel belongs: the one whose middle is nearest. Some are as long as two.
class Blocks {
public:
  explicit Blocks(const Wall& w) : wide(w.image.width + 4), high(w.horizon + 12), blocks(size_t(wide) * high)
  {
    inBands(high, [&](int from, int end) {
      for (int y = from; y < end; y++)
        for (int x = 0; x < wide; x++) blocks[size_t(y) * wide + x] = nearest(w, x, y);
    });
  }
  int at(int x, int y) const { return blocks[size_t(std::clamp(y, 0, high - 1)) * wide + std::clamp(x, 0, wide - 1)]; }

private:
  static constexpr int across = 42, down = 27;

  static int nearest(const Wall& w, int x, int y)
  {
    int block = 0, least = INT_MAX;
    for (int row = y / down - 1; row <= y / down + 1; row++)
      for (int column = x / across - 2; column <= x / across + 1; column++) {
        int right = column * across + (row & 1) * across / 2 + int(w.chance(column, row) % 22) - x;
        int below = row * down + int(w.chance(row, column) % 13) - y, far = 4 * right * right + 9 * below * below;
        if (far < least) least = far, block = (column + 2) * 64 + row + 2 - (w.chance(column, row + 99) % 3 ? 0 : 64);
      }
    return block;
  }

  int wide, high;
  std::vector<int> blocks;
};

// Each block is lit on its upper edge and dark where it meets the next.
double toneOfRock(const Wall& w, const Blocks& blocks, int x, int y)
{
  int own = blocks.at(x, y);
  double tone = -0.14 - w.chance(own) % 4 * 0.05 - 0.1 * y / w.horizon;
  auto ends = [&](int right, int down) { return blocks.at(x + right, y + down) != own; };
  if (ends(1, 0) || ends(0, 1)) return -0.5;
  if (ends(0, -1) || ends(0, -2)) return tone + 0.16;
  if (ends(2, 0) || ends(3, 0) || ends(0, 3)) return tone - 0.1;
  return w.chance(x / 3, y / 2) % 41 ? tone : tone - 0.09;
}

void drawRock(const Wall& w)
{
  const Blocks blocks(w);
  for (int y = 0; y < w.horizon + 8; y++)
    for (int x = 0; x < w.image.width; x++) w.image.at(x, y) = w.toned(toneOfRock(w, blocks, x, y));
  shineThroughGaps(w, 230);
  for (int x = 0; x < w.image.width; x++) { // two rows of what hangs from the roof
    int far = int(ridge(x * 0.06, w.seed + 5) * 70), near = int(ridge(x * 0.045, w.seed + 8) * 62 - 12);
    w.image.fill(x, 0, 1, far, w.toned(-0.42));
    w.image.fill(x, std::max(0, far - 2), 1, 2, w.toned(-0.2));
    w.image.fill(x, 0, 1, near, w.toned(-0.66));
  }
}

void layBricks(const Wall& w)
{
  for (int y = 0; y < w.horizon + 8; y++)
    for (int x = 0; x < w.image.width; x++) {
      int row = y / 11, shifted = x + row % 2 * 13, column = shifted / 26;
      bool joint = y % 11 == 0 || shifted % 26 == 0, upper = y % 11 == 1;
      uint32_t kind = w.chance(column, row) % 9;
      w.image.at(x, y) = w.toned(joint ? -0.45 : upper ? 0.05 : kind == 0 ? -0.22 : kind < 3 ? -0.02 : -0.12);
    }
}

void drawBricks(const Wall& w)
{
  layBricks(w);
  for (int x = -106; x < w.image.width; x += 176) { // arches that lead away
    shineFrom(w, x + 88, 58, 84);
    for (int y = w.horizon - 74; y < w.horizon + 6; y++)
      for (int column = -30; column <= 30; column++) {
        double up = std::max(0, w.horizon - 44 - y), distance = std::hypot(column, up);
        if (distance < 30) w.image.set(x + column, y, distance > 25 ? w.toned(0.14) : w.toned(-0.7));
      }
    w.image.fill(x + 86, 60, 5, 12, w.toned(-0.5)); // a lamp between them
    w.image.fill(x + 84, 50, 9, 10, w.light);
    w.image.fill(x + 86, 52, 5, 6, white);
  }
}

// A frame, a sill, and bars before bands of a sky that glows from below.
void drawWindow(const Wall& w, int middle, int head, int foot)
{
  constexpr int half = 21;
  for (int y = head - half; y < foot; y++)
    for (int across = -half - 4; across <= half + 4; across++) {
      double distance = std::hypot(across, std::max(0, head - y) * 0.8),
             bright = double(y - head + half) / (foot - head + half);
      bool isBar = std::abs(across) < 2 || (y - head) % 34 == 0 || distance > half;
      if (distance <= half + 4)
        w.image.set(middle + across, y,
                    distance > half + 2 ? w.toned(0.12)
                    : isBar             ? w.toned(-0.6)
                                        : mix(rgb(0x1c0c30), w.light, std::floor(bright * 6) * 0.1));
    }
  w.image.fill(middle - half - 8, foot, 2 * half + 17, 4, w.toned(0.16));
  w.image.fill(middle - half - 8, foot + 4, 2 * half + 17, 2, w.toned(-0.5));
  shineFrom(w, middle, foot - 30, 76);
}

// The wall has come apart, and slipped sideways.
void drawRift(const Wall& w, int middle, int top, int high)
{
  for (int row = 0; row < high; row += 2) {
    int half = 1 + int(high * 0.12 * std::sin(row * pi / high)),
        left = middle - half + int(w.chance(middle, row) % 9) - 4;
    w.image.fill(left - 2, top + row, 2, 2, mix(colour(Cyan, Light), w.base, 0.35));
    w.image.fill(left, top + row, 2 * half, 2, w.toned(-0.85));
    w.image.fill(left + 2 * half, top + row, 3, 2, mix(w.light, w.base, 0.35));
  }
}

void drawWindows(const Wall& w)
{
  constexpr int apart = 113, sill = 44, high = 104;
  layBricks(w);
  const int first = w.image.width / 2 % apart, foot = w.horizon - sill;
  for (int x = first; x < w.image.width + apart; x += apart) drawWindow(w, x, std::max(24, foot - high), foot);
  for (int x = first + apart * 3 / 2; x < w.image.width; x += 3 * apart) {
    int size = 46 + int(w.chance(x) % 40);
    drawRift(w, x, foot - 16 - size - int(w.chance(x, 1) % 50), size);
  }
}

void drawPanels(const Wall& w)
{
  for (int y = 0; y < w.horizon + 8; y++)
    for (int x = 0; x < w.image.width; x++) {
      int column = x / 62, row = y / 46, across = x % 62, down = y % 46;
      bool joint = across < 2 || down < 2, rim = across == 2 || down == 2,
           rivet = (across == 7 || across == 56) && (down == 7 || down == 40);
      double tone = w.chance(column, row) % 4 * 0.05 - 0.2;
      w.image.at(x, y) = w.toned(joint ? -0.55 : rim ? tone + 0.14 : rivet ? 0.2 : tone);
    }
  for (int i = 0; i * 31 < w.image.width; i++) { // lines that carry light, with a bend and a knot
    int x = i * 31 + 15, y = 14 + int(w.chance(i, 3) % uint32_t(std::max(1, w.horizon - 90)));
    if (w.chance(i, 9) % 3 == 0) continue;
    int length = 24 + int(w.chance(i, 4) % 50), way = w.chance(i, 5) % 2 ? 1 : -1;
    shineFrom(w, x + 1, y - 1, 15);
    w.image.fill(x, y, 2, length, mix(w.light, w.base, 0.35));
    for (int step = 0; step < 14; step++)
      w.image.fill(x + way * step, y + length + step, 2, 1, mix(w.light, w.base, 0.35));
    w.image.fill(x - 2, y - 4, 6, 6, w.light);
    w.image.fill(x, y - 2, 2, 2, white);
  }
}

// Slow bands of cloud without a horizon, and fragments that drift.
void drawVoid(const Wall& w)
{
  for (int y = 0; y < w.horizon + 8; y++)
    for (int x = 0; x < w.image.width; x++) {
      double smoke = noise(x / 90.0 + noise(x / 40.0, y / 30.0, w.seed + 2) * 0.9, y / 26.0, w.seed);
      Colour tone = w.toned(smoke > 0.5 ? 0.03 : -0.3);
      w.image.at(x, y) = smoke > 0.7 ? mix(tone, w.light, 0.3) : smoke > 0.6 ? mix(tone, w.light, 0.16) : tone;
    }
  for (int i = 0; i < w.image.width / 14; i++) {
    int x = int(w.chance(i) % uint32_t(w.image.width)), y = int(w.chance(i, 1) % uint32_t(w.horizon - 30));
    int size = 1 + int(w.chance(i, 2) % 5);
    w.image.fill(x, y, size, size, mix(w.light, i % 3 ? w.base : white, i % 3 ? 0.5 : 0.4));
  }
}

// Light comes down in slanting beams; bubbles rise.
void drawDeep(const Wall& w, const uint32_t* water)
{
  for (int y = 0; y < w.horizon + 8; y++)
    for (int x = 0; x < w.image.width; x++) {
      double band = y * 5.0 / (w.horizon + 8);
      Colour tone = rgb(water[4 - std::min(4, int(band + noise(x / 60.0, y / 14.0, w.seed) * 0.5))]);
      bool beam = (x + y * 2 / 3 + int(ridge(x * 0.01, w.seed) * 30)) % 150 < 34 - y / 9;
      w.image.at(x, y) = beam ? mix(tone, white, 0.13) : tone;
    }
  for (int row = 0; row < 2; row++)
    for (int x = 0; x < w.image.width; x++) {
      int top = w.horizon - 6 - int(ridge(x * (row ? 0.03 : 0.016), w.seed + row * 9) * (row ? 40 : 84));
      w.image.fill(x, top, 1, w.horizon + 8 - top, rgb(water[row ? 0 : 1]));
    }
  for (int i = 0; i < w.image.width / 12; i++) {
    int x = int(w.chance(i) % uint32_t(w.image.width)), y = int(w.chance(i, 1) % uint32_t(w.horizon));
    w.image.set(x, y, rgb(0xdcffff));
    if (i % 3 == 0) w.image.fill(x, y, 2, 2, rgb(0xaae0f0)), w.image.set(x, y, white);
  }
}

}

void drawWall(Image& image, const Landscape& landscape, int horizon, uint32_t seed)
{
  Wall wall{image, rgb(landscape.sky[0]), rgb(landscape.sky[4]), horizon, seed};
  switch (landscape.behind) {
  case Behind::Bricks: return drawBricks(wall);
  case Behind::Panels: return drawPanels(wall);
  case Behind::Windows: return drawWindows(wall);
  case Behind::Void: return drawVoid(wall);
  case Behind::Deep: return drawDeep(wall, landscape.sky);
  default: return drawRock(wall);
  }
}

}
