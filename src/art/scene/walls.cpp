// What closes off caves, sewers, factories and stranger places.
#include "art/base/dice.h"
#include "art/ground/areas.h"
#include "art/scene/scenery.h"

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

// Light falls from a few places and is seen as rings of flat tones.
void shineFrom(const Wall& w, int spacing, int y, int radius)
{
  for (int i = 0; i * spacing < w.image.width + spacing; i++) {
    int x = i * spacing + int(w.chance(i) % 40) - 20;
    for (int row = std::max(0, y - radius); row < std::min(w.horizon + 6, y + radius); row++)
      for (int column = std::max(0, x - radius); column < std::min(w.image.width, x + radius); column++) {
        double distance = std::hypot(column - x, (row - y) * 1.2) / radius;
        if (distance > 1) continue;
        Colour& pixel = w.image.at(column, row);
        pixel = mix(pixel, w.light, distance < 0.35 ? 0.24 : distance < 0.65 ? 0.15 : 0.07);
      }
  }
}

void drawRock(const Wall& w)
{
  for (int y = 0; y < w.horizon + 8; y++)
    for (int x = 0; x < w.image.width; x++) {
      double lumps = noise(x / 38.0, y / 22.0, w.seed) * 0.65 + noise(x / 15.0, y / 10.0, w.seed + 1) * 0.35;
      w.image.at(x, y) = w.toned(lumps > 0.66 ? 0.08 : lumps > 0.5 ? 0 : lumps > 0.36 ? -0.16 : -0.32);
    }
  shineFrom(w, 190, w.horizon - 60, 90);
  for (int x = 0; x < w.image.width; x++) { // two rows of what hangs from the roof
    int far = int(ridge(x * 0.06, w.seed + 5) * 70), near = int(ridge(x * 0.045, w.seed + 8) * 62 - 12);
    w.image.fill(x, 0, 1, far, w.toned(-0.42));
    w.image.fill(x, std::max(0, far - 2), 1, 2, w.toned(-0.2));
    w.image.fill(x, 0, 1, near, w.toned(-0.66));
  }
}

void drawBricks(const Wall& w)
{
  for (int y = 0; y < w.horizon + 8; y++)
    for (int x = 0; x < w.image.width; x++) {
      int row = y / 11, shifted = x + row % 2 * 13, column = shifted / 26;
      bool joint = y % 11 == 0 || shifted % 26 == 0, upper = y % 11 == 1;
      uint32_t kind = w.chance(column, row) % 9;
      w.image.at(x, y) = w.toned(joint ? -0.45 : upper ? 0.05 : kind == 0 ? -0.22 : kind < 3 ? -0.02 : -0.12);
    }
  shineFrom(w, 176, 92, 84);
  for (int x = 70; x < w.image.width; x += 176) { // arches that lead away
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
    w.image.fill(x, y, 2, length, mix(w.light, w.base, 0.35));
    for (int step = 0; step < 14; step++)
      w.image.fill(x + way * step, y + length + step, 2, 1, mix(w.light, w.base, 0.35));
    w.image.fill(x - 2, y - 4, 6, 6, w.light);
    w.image.fill(x, y - 2, 2, 2, white);
  }
  shineFrom(w, 230, w.horizon - 40, 110);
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
  case Behind::Void: return drawVoid(wall);
  case Behind::Deep: return drawDeep(wall, landscape.sky);
  default: return drawRock(wall);
  }
}

}
