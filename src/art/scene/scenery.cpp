#include "art/scene/scenery.h"

#include "art/base/dice.h"

namespace art {
namespace {

enum class Distance { Hills, SnowyHills, Sea, Skyline };

struct BiomeColours {
  uint32_t sky[5]; // from the top
  uint32_t farHills, nearHills, haze;
  Ramp ground, soil;
  Distance distance;
  Prop prop;
  bool night;
};

constexpr BiomeColours biomes[] = {
    /* Forest */ {{0x6fb6d8, 0x8fcbe0, 0xb0dce4, 0xcfe9e0, 0xe6f3dc},
                  0x8fc0a8,
                  0x5f9c7c,
                  0xcfe9e0,
                  Green,
                  Brown,
                  Distance::Hills,
                  Prop::Tree,
                  false},
    /* Desert */
    {{0x5fa8d8, 0x92c4dc, 0xc8dcd0, 0xf0e0b0, 0xfad8a0},
     0xe0b080,
     0xc88c5c,
     0xf4dcb0,
     Tan,
     Brown,
     Distance::Hills,
     Prop::CactusOrRocks,
     false},
    /* Ocean */
    {{0x4f9cdc, 0x78b8e8, 0xa4d4f0, 0xcceaf4, 0xe8f6f4},
     0x6cb0d8,
     0x4890c4,
     0xcceaf4,
     Tan,
     Tan,
     Distance::Sea,
     Prop::Palm,
     false},
    /* Snow */
    {{0x7c98c8, 0x9cb4d8, 0xbccce4, 0xd8e2f0, 0xecf0f8},
     0xb8c8e0,
     0x94a8cc,
     0xe4ecf6,
     White,
     Ice,
     Distance::SnowyHills,
     Prop::Fir,
     false},
    /* City */
    {{0x2c3460, 0x444878, 0x685c90, 0x9878a0, 0xd09ca0},
     0x5c5c8c,
     0x444870,
     0xa888a8,
     Grey,
     Steel,
     Distance::Skyline,
     Prop::Building,
     true},
    /* Tower */
    {{0x181430, 0x241c40, 0x342852, 0x483664, 0x5c4474},
     0x3c3058,
     0x2c2444,
     0x584870,
     Steel,
     Dark,
     Distance::Skyline,
     Prop::Pillar,
     true},
};

struct Scene {
  Image& image;
  const BiomeColours& colours;
  uint32_t seed;
  int horizon; // where the ground begins
};

// Smooth noise along a line, from 0 to 1.
double noise(double x, uint32_t seed)
{
  int cell = floorOf(x);
  double share = x - cell;
  auto height = [&](int i) { return (scramble(i * 7919u + seed) & 0xffff) / 65535.0; };
  return mix(height(cell), height(cell + 1), share * share * (3 - 2 * share));
}

double ridge(double x, uint32_t seed)
{
  return noise(x, seed) * 0.55 + noise(x * 2.1, seed + 1) * 0.28 + noise(x * 4.3, seed + 2) * 0.17;
}

void drawSky(const Scene& s)
{
  for (int y = 0; y < s.image.height; y++) {
    double height = y / (s.horizon * 0.92) * 5;
    int band = std::min(4, int(height));
    s.image.fill(0, y, s.image.width, 1, rgb(s.colours.sky[band]));
    if (band == 4 || height - band < 0.86) continue;
    for (int x = y & 1; x < s.image.width; x += 2) s.image.at(x, y) = rgb(s.colours.sky[band + 1]); // a woven border
  }
}

void drawStars(const Scene& s)
{
  for (int i = 0; i < 60; i++)
    s.image.at(scramble(s.seed + i) % s.image.width, scramble(s.seed * 3 + i) % (s.horizon / 2)) = rgb(0xf0e8ff);
}

void drawCloud(const Scene& s, int x, int y, int index)
{
  for (int puff = -2; puff <= 2; puff++) {
    int radius = 6 + int(scramble(index * 5 + puff + 2) & 7) - std::abs(puff) * 2;
    for (int row = -radius; row <= 0; row++)
      for (int column = -radius; column <= radius; column++)
        if (column * column + row * row * 2 <= radius * radius)
          s.image.set((x + puff * 9 + column + s.image.width) % s.image.width, y + row,
                      row > -2 ? mix(white, rgb(s.colours.sky[1]), 0.35) : white);
  }
}

void drawSea(const Scene& s)
{
  for (int y = s.horizon - 34; y < s.horizon + 8; y++)
    for (int x = 0; x < s.image.width; x++) {
      bool glitter = scramble((x / 6) * 31 + y * 977) % 9 == 0;
      uint32_t water = y < s.horizon - 22 ? 0x5ca4d4 : y < s.horizon - 10 ? 0x4890c8 : 0x3c80bc;
      s.image.at(x, y) = rgb(glitter ? 0xa8dcf0 : water);
    }
}

int heightOfHills(const Scene& s, int x, bool nearRow)
{
  if (s.colours.distance == Distance::Skyline) {
    uint32_t block = x / (nearRow ? 17 : 26);
    return int(((scramble(block * 77 + nearRow * 5 + s.seed) & 63) + 20) * (nearRow ? 0.8 : 1.35));
  }
  return int(ridge(x * (nearRow ? 0.018 : 0.01) + s.seed * 0.07, s.seed + nearRow * 50) * (nearRow ? 52 : 92));
}

void drawHills(const Scene& s)
{
  for (bool nearRow : {false, true}) {
    Colour hill = rgb(nearRow ? s.colours.nearHills : s.colours.farHills), rim = mix(hill, white, 0.22);
    for (int x = 0; x < s.image.width; x++) {
      int top = std::max(0, s.horizon - 8 - heightOfHills(s, x, nearRow));
      s.image.fill(x, top, 1, s.horizon + 8 - top, hill);
      s.image.fill(x, top, 1, 2, rim);
      if (s.colours.distance == Distance::SnowyHills && !nearRow) // snow caps
        s.image.fill(x, top, 1, std::min(9 + int(scramble(x / 3) & 5), s.horizon - top), rgb(0xf0f4fc));
    }
  }
}

// Far props are small and drowned in haze, near ones larger and clear.
void drawProps(const Scene& s, Canvas& canvas, bool nearRow)
{
  int count = nearRow ? 5 : 9, room = nearRow ? 40 : 24, spacing = s.image.width / (count - 1);
  canvas.setView(0.45, 0.12);
  for (int i = 0; i < count; i++) {
    double size = !nearRow ? 1 + 0.2 * (i & 1) : s.colours.prop == Prop::Pillar ? 2 : 1.7;
    canvas.setZoom(size);
    canvas.clear();
    drawProp(canvas, s.colours.prop, s.seed + i + (nearRow ? 40 : 0));
    Image prop(Canvas::width, Canvas::height);
    canvas.develop(prop, Canvas::groundX, Canvas::groundY);
    for (Colour& colour : prop.pixels)
      if (colour) colour = mix(colour, s.colours.haze, nearRow ? 0.16 : 0.42);
    int x = i * spacing + int(scramble(s.seed + i * (nearRow ? 5 : 3)) % room) - room / 2;
    s.image.draw(prop, x - Canvas::groundX, s.horizon + (nearRow ? 7 : 1) - Canvas::groundY);
  }
}

Colour groundColour(const Scene& s, int x, int depth)
{
  int edge = int(noise(x * 0.2, s.seed + 9) * 5);
  if (depth < 2) return colour(s.colours.ground, Light);
  if (depth < 22 + edge) return colour(s.colours.ground, depth < 16 + edge ? Base : Shadow);
  return colour(s.colours.soil, depth < 46 ? Shadow : Deep);
}

void drawGround(const Scene& s)
{
  for (int x = 0; x < s.image.width; x++) {
    int top = s.horizon + 4 + int(noise(x * 0.35, s.seed) * 3);
    for (int y = top; y < s.image.height; y++) {
      bool grassy = y - top < 18;
      Ramp ramp = grassy ? s.colours.ground : s.colours.soil;
      Colour tone = groundColour(s, x, y - top);
      uint32_t speck = y - top > 3 ? scramble((x / 5) * 131 + (y / 2) * 7177 + s.seed) : 1;
      if (speck % 13 == 0) tone = mix(tone, colour(ramp, grassy ? Light : Base), 0.5);
      if (speck % 17 == 3) tone = mix(tone, colour(ramp, grassy ? Shadow : Deep), 0.6);
      s.image.at(x, y) = mix(tone, s.colours.haze, 0.12);
    }
  }
}

}

static Scene sceneOf(Image& image, Biome biome)
{
  return {image, biomes[int(biome)], uint32_t(biome) * 99 + 5, image.height * 7 / 10};
}

Image drawEmptySky(Biome biome, int width, int height)
{
  Image image(width, height);
  Scene scene = sceneOf(image, biome);
  drawSky(scene);
  if (scene.colours.night) drawStars(scene);
  return image;
}

Image drawClouds(Biome biome, int width, int height)
{
  Image image(width, height);
  Scene scene = sceneOf(image, biome);
  for (int i = 0; i < 5 && !scene.colours.night; i++)
    drawCloud(scene, int(scramble(scene.seed + i) % width), 20 + int(scramble(scene.seed + i * 7) % 60), i);
  return image;
}

Image drawLand(Canvas& canvas, Biome biome, int width, int height)
{
  Image image(width, height);
  Scene scene = sceneOf(image, biome);
  if (scene.colours.distance == Distance::Sea) drawSea(scene);
  else drawHills(scene);
  drawProps(scene, canvas, false);
  drawProps(scene, canvas, true);
  drawGround(scene);
  return image;
}

Image drawScenery(Canvas& canvas, Biome biome, int width, int height)
{
  Image image = drawEmptySky(biome, width, height);
  image.draw(drawClouds(biome, width, height), 0, 0);
  image.draw(drawLand(canvas, biome, width, height), 0, 0);
  return image;
}

}
