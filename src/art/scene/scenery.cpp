#include "art/scene/scenery.h"

#include "art/base/dice.h"
#include "art/props/props.h"

namespace art {
namespace {

struct Scene {
  Image& image;
  const Landscape& land;
  uint32_t seed;
  int horizon; // where the ground begins
};

double noise(double x, uint32_t seed)
{
  int cell = floorOf(x);
  double share = x - cell;
  auto height = [&](int i) { return (scramble(i * 7919u + seed) & 0xffff) / 65535.0; };
  return mix(height(cell), height(cell + 1), share * share * (3 - 2 * share));
}

constexpr uint32_t nightSky[] = {0x0c1434, 0x141e48, 0x20305c, 0x304874, 0x48648c};

void drawSky(Image& image, const uint32_t (&sky)[5], int horizon)
{
  double reach = std::min(193.0, horizon * 0.92); // small pictures have the whole sky, larger ones more of its top
  for (int y = 0; y < image.height; y++) {
    double height = std::max(0.0, 5 - (horizon * 0.92 - y) / reach * 5);
    image.fill(0, y, image.width, 1, rgb(sky[std::min(4, int(height))]));
  }
}

void drawStarsAndMoon(Image& image, int horizon, uint32_t seed)
{
  for (int i = 0; i < image.width / 6; i++) {
    int x = int(scramble(seed + i) % image.width), y = int(scramble(seed * 3 + i) % (horizon * 3 / 5));
    image.at(x, y) = rgb(i % 4 ? 0x98a8d4 : 0xf0e8ff);
  }
  int x = image.width / 5 + int(seed * 37 % (image.width * 3 / 5)), y = horizon - 165 + int(seed % 40);
  for (int row = -13; row <= 13; row++)
    for (int column = -13; column <= 13; column++) {
      if (column * column + row * row > 170) continue;
      bool crater = std::hypot(column + 4, row - 3) < 3 || std::hypot(column - 4, row + 5) < 2.2;
      bool shaded = std::hypot(column + 4, row + 4) > 14.5;
      image.set(x + column, y + row, rgb(crater || shaded ? 0xc8cce8 : 0xf8f4e0));
    }
}

void drawCloud(const Scene& s, int x, int y, int index, int size)
{
  const bool isDark = s.land.behind == Behind::DarkCourt || s.land.behind == Behind::Summit;
  const Colour lit = isDark ? rgb(s.land.haze) : white;
  for (int puff = -2; puff <= 2; puff++) {
    int radius = (6 + int(scramble(index * 5 + puff + 2) & 7) - std::abs(puff) * 2) * size;
    for (int row = -radius; row <= 0; row++)
      for (int column = -radius; column <= radius; column++)
        if (column * column + row * row * 2 <= radius * radius)
          s.image.set((x + puff * (7 * size + 2) + column + s.image.width) % s.image.width, y + row,
                      row > -2 * size ? mix(lit, rgb(s.land.sky[1]), 0.35) : lit);
  }
}

void drawSea(const Scene& s)
{
  for (int y = s.horizon - 34; y < s.horizon + 8; y++)
    for (int x = 0; x < s.image.width; x++) {
      bool glitter = scramble((x / 6) * 31 + (y - s.horizon) * 977) % 9 == 0;
      uint32_t water = y < s.horizon - 22 ? 0x5ca4d4 : y < s.horizon - 10 ? 0x4890c8 : 0x3c80bc;
      s.image.at(x, y) = rgb(glitter ? 0xa8dcf0 : water);
    }
}

int heightOfHills(const Scene& s, int x, bool nearRow)
{
  double smooth = ridge(x * (nearRow ? 0.018 : 0.01) + s.seed * 0.07, s.seed + nearRow * 50);
  switch (s.land.behind) {
  case Behind::Skyline: {
    uint32_t block = x / (nearRow ? 17 : 26);
    return int(((scramble(block * 77 + nearRow * 5 + s.seed) & 63) + 20) * (nearRow ? 0.8 : 1.35));
  }
  case Behind::Peaks: { // sharp tops between straight slopes
    double spacing = nearRow ? 74 : 108, place = x / spacing + s.seed * 0.37, share = place - floorOf(place);
    double top = 0.55 + 0.45 * ((scramble(uint32_t(floorOf(place)) + s.seed) & 255) / 255.0);
    double rugged = noise(x * 0.14, s.seed + 4) * 0.1;
    return int(((1 - std::fabs(share * 2 - 1)) * top * 0.8 + smooth * 0.35 + rugged) * (nearRow ? 58 : 112));
  }
  case Behind::Mesas: {
    double step = std::floor(smooth * 5 + 0.5) / 5;
    return int(mix(smooth, step, 0.9) * (nearRow ? 60 : 120));
  }
  case Behind::Valley: // cliffs on the far side, a meadow before them
    return nearRow ? int(16 + smooth * 12) : int(mix(smooth, std::floor(smooth * 4 + 0.5) / 4, 0.8) * 96);
  case Behind::Dunes: return int(smooth * (nearRow ? 34 : 58));
  default: return int(smooth * (nearRow ? 52 : 92));
  }
}

void drawHills(const Scene& s)
{
  double scale = std::min(1.0, s.horizon / 170.0);
  for (bool nearRow : {false, true}) {
    Colour hill = rgb(nearRow ? s.land.nearHills : s.land.farHills), rim = mix(hill, white, 0.22);
    for (int x = 0; x < s.image.width; x++) {
      int high = int(heightOfHills(s, x, nearRow) * scale), top = std::max(0, s.horizon - 8 - high);
      s.image.fill(x, top, 1, s.horizon + 8 - top, hill);
      s.image.fill(x, top, 1, 2, rim);
      if (s.land.behind == Behind::Peaks &&
          heightOfHills(s, x + 3, nearRow) * scale < high) // the slope away from the light
        s.image.fill(x, top + 2, 1, std::max(0, high / 2 - 2), mix(hill, rgb(0x1c1834), 0.12));
      if (s.land.snows && !nearRow)
        s.image.fill(x, top, 1, std::min(9 + int(scramble(x / 3) & 5), s.horizon - top), rgb(0xf0f4fc));
      if (s.land.behind == Behind::Skyline && x % 5 > 1 && x % (nearRow ? 17 : 26) > 3) // windows
        for (int y = top + 6; y < s.horizon - 4; y += 6)
          if (scramble(x / 5 * 91 + y * 13) % 5 < 2)
            s.image.fill(x, y, 1, 2, mix(hill, rgb(0xffd98a), nearRow ? 0.7 : 0.4));
    }
  }
}

void drawRiver(const Scene& s)
{
  for (int x = 0; x < s.image.width; x++) {
    int bank = s.horizon - 17 + int(ridge(x * 0.012, s.seed + 3) * 9), wide = 5 + int(ridge(x * 0.02, s.seed + 6) * 5);
    s.image.fill(x, bank - 1, 1, 1, mix(rgb(s.land.nearHills), black, 0.25));
    for (int y = bank; y < bank + wide; y++)
      s.image.set(x, y, rgb(scramble((x / 7) * 31 + y * 977) % 7 == 0 ? 0xc4ecf4 : y == bank ? 0x3c88c0 : 0x58acd8));
    s.image.fill(x, bank + wide, 1, 1, mix(rgb(s.land.nearHills), white, 0.4));
  }
}

// Far props are small and drowned in haze, near ones larger and clear.
void drawProps(const Scene& s, Canvas& canvas, bool nearRow)
{
  std::string_view letters = nearRow ? s.land.nearProps : s.land.farProps;
  if (letters.empty()) return;
  const double scale = std::min(1.0, s.horizon / 135.0); // low pictures show them whole, too
  const int spacing = int((nearRow ? 134 : 68) * scale), room = int((nearRow ? 40 : 26) * scale);
  canvas.setView(0.45, 0.12);
  for (int i = 0; i * spacing < s.image.width + spacing; i++) {
    Dice dice(s.seed + i + (nearRow ? 40 : 0));
    char letter = letters[i % letters.size()];
    bool large = letter == 'A' || letter == 'H' || letter == 'M' || letter == 'J' || letter == 'G';
    canvas.setZoom((nearRow ? large ? 1.05 : 1.45 : large ? 0.62 : 0.85) * scale * dice.between(0.92, 1.12));
    canvas.clear();
    propOf(letter).draw(canvas, dice);
    Cutout prop = cutOut(canvas);
    for (Colour& colour : prop.image.pixels)
      if (colour) colour = mix(colour, rgb(s.land.haze), nearRow ? 0.14 : 0.42);
    int x = i * spacing + dice.below(room) - room / 2;
    prop.drawOn(s.image, x, s.horizon + (nearRow ? 8 : 2));
  }
}

// Slabs and plates lie in rows that grow towards the viewer, with joints that run away from him.
// Round ones have a rim, and light in every other joint.
Colour builtFloor(const Scene& s, int x, int depth)
{
  const bool isRound = s.land.floor == Floor::Round;
  if (isRound && depth < 5) return colour(s.land.trim, depth < 1 ? Highlight : depth < 4 ? Light : Deep);
  constexpr int rows[] = {0, 6, 14, 25, 39, 57, 80, 110, 150, 999};
  int row = 0;
  while (depth >= rows[row + 1]) row++;
  double away = (x - s.image.width / 2.0) / (1 + depth * 0.018);
  int column = floorOf(away / 46 + (s.land.floor == Floor::Slabs ? row * 0.5 : 0));
  double inColumn = away / 46 + (s.land.floor == Floor::Slabs ? row * 0.5 : 0) - column;
  if (depth < 2) return colour(s.land.ground, Light);
  if (isRound && depth == rows[row] && row % 2 == 0) return colour(s.land.glow, Base);
  if (depth == rows[row] || inColumn < 0.035) return colour(s.land.ground, Deep);
  if (depth == rows[row] + 1) return mix(colour(s.land.ground, Base), colour(s.land.ground, Light), 0.5);
  bool odd = scramble(uint32_t(column * 31 + row * 7) + s.seed) % 3 == 0;
  Colour tone = mix(colour(s.land.ground, Base), colour(s.land.ground, Shadow), (odd ? 0.75 : 0.45) - isRound * 0.35);
  bool scratch = s.land.floor == Floor::Slabs && scramble((x / 4) * 131 + depth * 7177 + s.seed) % 37 == 0;
  return mix(scratch ? colour(s.land.ground, Shadow) : tone, colour(s.land.soil, Deep), std::min(0.5, depth / 190.0));
}

Colour softGround(const Scene& s, int x, int y, int depth)
{
  int edge = int(noise(x * 0.2, s.seed + 9) * 5);
  bool grassy = depth < 18;
  Ramp ramp = grassy ? s.land.ground : s.land.soil;
  Colour tone = depth < 2           ? colour(s.land.ground, Light)
                : depth < 22 + edge ? colour(s.land.ground, depth < 16 + edge ? Base : Shadow)
                                    : colour(s.land.soil, depth < 46 ? Shadow : Deep);
  uint32_t speck = depth > 3 ? scramble((x / 5) * 131 + (y / 2) * 7177 + s.seed) : 1;
  if (speck % 13 == 0) tone = mix(tone, colour(ramp, grassy ? Light : Base), 0.5);
  if (speck % 17 == 3) tone = mix(tone, colour(ramp, grassy ? Shadow : Deep), 0.6);
  return tone;
}

void drawGround(const Scene& s)
{
  for (int x = 0; x < s.image.width; x++) {
    bool built = s.land.floor != Floor::Soil;
    int top = s.horizon + 4 + (built ? 1 : int(noise(x * 0.35, s.seed) * 3));
    if (s.land.floor == Floor::Round) top += (x - s.image.width / 2) * (x - s.image.width / 2) / 12'000;
    for (int y = top; y < s.image.height; y++) {
      Colour tone = built ? builtFloor(s, x, y - top) : softGround(s, x, y, y - top);
      s.image.at(x, y) = mix(tone, rgb(s.land.haze), 0.12);
    }
  }
}

void drawFlakes(const Scene& s)
{
  for (int i = 0; i < s.image.width / 5; i++) {
    int x = int(scramble(s.seed + i * 3) % s.image.width), y = int(scramble(s.seed + i * 5) % s.horizon);
    s.image.set(x, y, white);
    if (i % 3 == 0) s.image.set(x + 1, y, white);
  }
}

// Everything turns blue but lamps and windows.
Colour byNight(Colour colour, bool mayShine)
{
  int red = colour >> 16 & 255, green = colour >> 8 & 255, blue = colour & 255;
  if (mayShine && red > 235 && green > 195 && blue < 150) return colour;
  return rgb(uint32_t(red * 0.36 + 8) << 16 | uint32_t(green * 0.42 + 10) << 8 | uint32_t(blue * 0.62 + 26));
}

void fallNight(Image& image, SceneSize size)
{
  for (int y = 0; y < size.height; y++)
    for (int x = 0; x < size.width; x++)
      if (Colour& colour = image.at(x, y)) colour = byNight(colour, y < size.floor - 10);
}

}

double ridge(double x, uint32_t seed)
{
  return noise(x, seed) * 0.55 + noise(x * 2.1, seed + 1) * 0.28 + noise(x * 4.3, seed + 2) * 0.17;
}

static Scene sceneIn(Image& image, const Landscape& land, SceneSize size)
{
  return {image, land, seedFrom(land.name) % 1000, size.floor - 14};
}

Image drawEmptySky(const Landscape& land, SceneSize size, bool atNight)
{
  Image image(size.width, size.height);
  Scene scene = sceneIn(image, land, size);
  if (isAboveClouds(land.behind)) return drawHeavens(image, land, scene.horizon), image;
  drawSky(image, atNight ? nightSky : land.sky, scene.horizon);
  if (atNight) drawStarsAndMoon(image, scene.horizon, scene.seed);
  return image;
}

Image drawClouds(const Landscape& land, SceneSize size, bool atNight)
{
  Image image(size.width, size.height);
  Scene scene = sceneIn(image, land, size);
  int top = std::max(scene.horizon - 190, 12), span = std::clamp(scene.horizon / 2 - top, 8, 60);
  for (int i = 0; i < size.width / 100 && land.clouds; i++)
    drawCloud(scene, int(scramble(scene.seed + i) % size.width), top + int(scramble(scene.seed + i * 7) % span), i, 1);
  if (land.clouds && scene.horizon > 150) // a wide sky has great ones, too, half way down
    for (int i = 0; i < 3; i++)
      drawCloud(scene, size.width * i / 3 + int(scramble(scene.seed + 9 + i) % 90),
                scene.horizon / 2 - 14 + 11 * int((scene.seed + i) % 3), 7 + i, 2);
  if (atNight) fallNight(image, size);
  return image;
}

Image drawLand(Canvas& canvas, const Landscape& land, SceneSize size, bool atNight)
{
  Image image(size.width, size.height);
  Scene scene = sceneIn(image, land, size);
  if (isIndoors(land.behind)) drawWall(image, land, scene.horizon, scene.seed);
  else if (isAboveClouds(land.behind)) drawHeights(canvas, image, land, scene.horizon);
  else if (land.behind == Behind::Sea) drawSea(scene);
  else drawHills(scene);
  if (land.behind == Behind::Valley) drawRiver(scene);
  drawProps(scene, canvas, false);
  drawProps(scene, canvas, true);
  drawGround(scene);
  if (land.snows) drawFlakes(scene);
  if (atNight) fallNight(image, size);
  return image;
}

Image drawScenery(Canvas& canvas, const Landscape& land, SceneSize size, bool atNight)
{
  if (isIndoors(land.behind)) return drawLand(canvas, land, size);
  Image image = drawEmptySky(land, size, atNight);
  image.draw(drawClouds(land, size, atNight), 0, 0);
  image.draw(drawLand(canvas, land, size, atNight), 0, 0);
  return image;
}

}
