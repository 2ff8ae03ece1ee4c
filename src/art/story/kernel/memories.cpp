// What the friend remembers of the Keplar, whom he always saw against the light.
#include "art/creature/design.h"
#include "art/easel.h"
#include "art/paint/details.h"
#include "art/people/people.h"
#include "art/props/props.h"
#include "art/scene/heights.h"
#include "art/scene/scenery.h"
#include "data/pictures/kernel.h"

namespace {

using namespace art;

constexpr int ground = 200; // above the box of the lines
constexpr SceneSize scene{viewSize.width, viewSize.height, ground - 4};

// Suns and moons are larger than they were.
Image drawPlace(std::string_view landscape, std::array<uint32_t, 4> sky, Oval light, Ramp ramp, double dusk)
{
  Image image(scene.width, scene.height), land = drawLand(easel(), landscapeCalled(landscape), scene);
  drawSkyBands(image, 150, sky);
  if (ramp == Ice) drawStars(image, 130, 110);
  drawRays(image, {light.x, light.y}, light.halfWidth * 6, colour(ramp, Highlight), 0.5);
  fillOval(image, light, colour(ramp, Highlight));
  for (Colour& pixel : land.pixels)
    if (pixel) pixel = mix(pixel, rgb(sky[0]), dusk);
  image.draw(land, 0, 0);
  return image;
}

void drawFriend(Image& image, Id species, double height, const Pose& pose, int x, int y = ground)
{
  Figure& fig = easel();
  fig.setView(0.6, 0.12);
  Anatomy body = design(*findSpecies(species), Guise::Boss);
  body.height = height;
  body.eyes = EyeStyle::Cute;
  fig.become(body);
  fig.draw(pose);
  drawShadow(image, x, ground, int(height * 0.45), 6);
  cutOut(fig).drawOn(image, x, y);
}

// Only a shape with a bright edge: it could be anybody who plays.
void drawKeplar(Image& image, int x, Pair arms, double nod)
{
  Figure& fig = easel();
  fig.setView(0.2, 0.05);
  Character who = inventResident(3);
  who.build = {5.4, 10, 12, 4.2}, who.outfit = Outfit::Coat, who.height = 132, who.arms = arms, who.nod = nod;
  Cutout shape = drawPerson(fig, who);
  const Image lit = shape.image;
  auto isEmpty = [&](int atX, int atY) { return !lit.contains(atX, atY) || !lit.at(atX, atY); };
  for (int y = 0; y < lit.height; y++)
    for (int across = 0; across < lit.width; across++) {
      if (isEmpty(across, y)) continue;
      bool isEdge = isEmpty(across - 2, y) || isEmpty(across, y - 2) || isEmpty(across + 1, y);
      shape.image.at(across, y) = isEdge ? colour(Gold, Light) : mix(lit.at(across, y), colour(Dark, Shadow), 0.9);
    }
  drawShadow(image, x, ground, 28, 6);
  shape.drawOn(image, x, ground, true);
}

void drawLarge(Image& image, PropDrawer* draw, int x, int y, double zoom)
{
  Dice dice(7);
  drawShadow(image, x, y, int(zoom * 11), 5);
  drawBuilt(
      easel(), image, {0.1, 0.2}, x, y, [&](Canvas& c) { draw(c, dice); }, zoom);
}

Image firstHello()
{
  Image image = drawPlace("Jagged_Rocks", {0x78a8d8, 0xa4c4dc, 0xdcd8c8, 0xfce0a8}, {336, 80, 50, 50}, Gold, 0.1);
  drawLarge(image, drawRock, 214, ground, 3.4);
  drawFriend(image, 2, 56, {.tilt = 0.15, .crouch = -0.3, .headUp = 0.2, .jaw = 0.8, .face = Expression::Happy}, 232,
             152);
  drawKeplar(image, 330, {1.35, 0.1}, -0.05);
  return image;
}

Image trainingByNight()
{
  Image image = drawPlace("Village_Origins", {0x182054, 0x26306c, 0x344488, 0x4c5ca4}, {372, 92, 46, 46}, Ice, 0.6);
  drawLarge(image, drawHut, 106, ground - 2, 1.7);
  drawLarge(image, drawWoodenKeplar, 372, ground, 2.3);
  drawLarge(image, drawPunchingPost, 196, ground, 2);
  drawFriend(image, 4, 84, {.lean = 0.2, .headUp = 0.35, .tail = 0.8}, 284);
  return image;
}

Image amongTheRuins()
{
  Image image =
      drawPlace("ServerCity_Ruins", {0x5c4880, 0x945888, 0xd07880, 0xf8a878}, {290, 84, 56, 56}, Orange, 0.45);
  for (Pixel at : {Pixel{84, ground - 4}, {440, ground - 2}, {476, ground + 6}})
    drawLarge(image, drawRock, at.x, at.y, 2);
  drawFriend(image, 34, 88, {.crouch = 1.5, .headUp = -0.15, .tail = -0.4, .face = Expression::Closed}, 218);
  drawKeplar(image, 300, {1.05, 0.2}, -0.35);
  return image;
}

// Warm, and paler towards the edges.
void paintMemory(Image& picture, int which)
{
  constexpr Image (*memories[])() = {firstHello, trainingByNight, amongTheRuins};
  picture = memories[which]();
  for (int y = 0; y < picture.height; y++)
    for (int x = 0; x < picture.width; x++) {
      double across = (x - picture.width / 2.) / 262, down = (y - 128) / (y < 128 ? 128. : 150);
      int faded = std::clamp(int((across * across * across * across + down * down * down * down - 0.45) * 5), 0, 4);
      picture.at(x, y) = mix(picture.at(x, y), colour(Cream, Light), 0.1 + faded * 0.2);
    }
}

void paintSphere(Image& picture, int frame)
{
  int swell = frame < 4 ? frame / 2 : (7 - frame) / 2;
  fillOval(picture, {16, 16, 13 + swell, 13 + swell}, colour(Gold, Light) & 0x50ffffff);
  fillOval(picture, {16, 16, 9, 9}, colour(Gold, Base));
  fillOval(picture, {16, 16, 8, 8}, colour(Gold, Highlight));
  fillOval(picture, {15, 15, 5 + swell, 5 + swell}, white);
  for (int mote = 0; mote < 3; mote++) {
    double angle = (mote + frame / 8.) * fullCircle / 3;
    picture.fill(15 + int(std::cos(angle) * 13), 15 + int(std::sin(angle) * 13), 2, 2, white);
  }
}

}

const Sprite spr_Puljell_Memories =
    define<spr_Puljell_Memories>({.size = {scene.width, scene.height}, .frames = 3, .paint = paintMemory});
const Sprite spr_Puljell_Memory_Sphere =
    define<spr_Puljell_Memory_Sphere>({.size = {32, 32}, .origin = {16, 16}, .frames = 8, .paint = paintSphere});
