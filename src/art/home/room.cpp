#include "art/home/room.h"

namespace art {
namespace {

constexpr int dado = 150; // where the wallpaper ends and the boards begin

Colour wallpaperColour(int x, int y)
{
  constexpr int stripe = 22;
  bool light = x / stripe & 1;
  if (light && x % stripe == 10 && y % 14 == 7) return rgb(0xdcbc88); // a dot in every light stripe
  return rgb(light ? 0xf0dcb0 : 0xe9d2a2);
}

// Painted in a dull colour that no creature has, since they all stand before it.
Colour boardColour(int x, int y)
{
  constexpr int board = 40;
  if (y < dado + 6) return rgb(y == dado ? 0xe8b880 : y == dado + 5 ? 0x6a3e28 : 0xc08a56); // rail
  if (y > floorLine - 8) return rgb(y == floorLine - 7 ? 0xd8a468 : 0x8c5c3a); // skirting
  int place = (x + 6) % board;
  if (place == 0) return rgb(0x5a7478);
  if (place == 1) return rgb(0x8ea8a4);
  return rgb(place < 4 || place > board - 3 ? 0x7e9896 : 0x769090);
}

// Planks that run towards the viewer and spread on their way.
Colour floorColour(int x, int y, int middle)
{
  constexpr double plank = 30;
  int depth = y - floorLine;
  double place = (x - middle) / (1 + depth * 0.01) / plank;
  int number = floorOf(place) + 400;
  bool seam = place - floorOf(place) < 0.035, end = (depth * 3 + number * 37) % 61 == 0;
  Colour wood = rgb(seam || end ? 0x8c5c3a : number & 1 ? 0xc8925a : 0xbf8850);
  return depth < 3 ? mix(wood, rgb(0x3a2018), 0.45) : wood;
}

}

void drawRug(Image& image, int x, int y)
{
  constexpr int halfWidth = 92, halfHeight = 14;
  for (int down = -halfHeight; down <= halfHeight; down++)
    for (int right = -halfWidth; right <= halfWidth; right++) {
      double across = double(right) / halfWidth, along = double(down) / halfHeight;
      double middle = across * across + along * along;
      if (middle > 1) continue;
      bool teal = middle > 0.9 || (middle > 0.68 && middle < 0.74), cream = middle >= 0.74;
      image.set(x + right, y + down, rgb(teal ? 0x16807e : cream ? 0xf0dcb0 : middle < 0.3 ? 0x38c4a8 : 0x2cb8a0));
    }
}

void drawHomeFloor(Canvas& canvas, Image& image)
{
  for (int y = floorLine; y < image.height; y++)
    for (int x = 0; x < image.width; x++) image.at(x, y) = floorColour(x, y, image.width / 2);
  drawRug(image, 214, 232);
  drawBasket(canvas, image, 330, 232);
}

void drawHomeFurniture(Canvas& canvas, Image& image)
{
  drawBookshelf(image, 10, 88);
  drawPottedFern(canvas, image, 38, 86);
  drawToyChest(canvas, image, 394, 220);
}

void drawHome(Canvas& canvas, Image& image, const Cutout& portrait)
{
  for (int y = 0; y < floorLine; y++)
    for (int x = 0; x < image.width; x++) image.at(x, y) = y >= dado ? boardColour(x, y) : wallpaperColour(x, y);
  drawHomeFloor(canvas, image);
  drawWindow(canvas, image, 96, 52);
  drawFlowers(canvas, image, 196, 150);
  drawFramedPicture(image, 250, 66, portrait);
  drawDoor(image, 440, 84);
}

}
