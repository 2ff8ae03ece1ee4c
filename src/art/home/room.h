// The room where the pet lives. Everything in it is a function of its own, to be moved and changed
// freely; drawHome() puts it together.
#pragma once
#include "art/creature/sprite.h"
#include "art/paint/cutout.h"

namespace art {

constexpr int floorLine = 212; // where the wall ends

// The window with the land outside, then the furniture.
void drawWindow(Canvas& canvas, Image& image, int x, int y);
void drawRug(Image& image, int x, int y);
void drawBookshelf(Image& image, int x, int y);
void drawFramedPicture(Image& image, int x, int y, const Cutout& portrait);
void drawDoor(Image& image, int x, int y);

// These stand with their foot at (x, y).
void drawPottedFern(Canvas& canvas, Image& image, int x, int y);
void drawFlowers(Canvas& canvas, Image& image, int x, int y);
void drawBasket(Canvas& canvas, Image& image, int x, int y);
void drawToyChest(Canvas& canvas, Image& image, int x, int y);
void drawTable(Canvas& canvas, Image& image, int x, int y); // without its shadow

// As the player first knows it: the room, and what makes way for other floors and furniture.
void drawHomeFloor(Canvas& canvas, Image& image);
void drawHomeFurniture(Canvas& canvas, Image& image);
void drawHome(Canvas& canvas, Image& image, const Cutout& portrait); // with its floor
void paintHomeByDay(Image& picture);

}
