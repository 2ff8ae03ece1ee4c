// What a home can be furnished with. Each sort is a table in the file of its name; sprites.cpp makes pictures of them.
#pragma once
#include "art/creature/figure.h"
#include "stage/sprite.h"

#include <string_view>

namespace art::decor {

// All count from 0. The first wall and the first floor are those of art/home.
std::string_view wallName(int wall), floorName(int floor), furnitureName(int set), ornamentName(int set);
void drawWall(Canvas& canvas, Image& room, int wall);
void drawFloor(Canvas& canvas, Image& room, int floor);
void drawFurniture(Canvas& canvas, Image& room, int set);
std::vector<::Box> lightsOfFurniture(int set); // the parts of the room that shine in the dark
bool doOrnamentsShine(int set);
Image drawShowpiece(Canvas& canvas, int set, int size); // of a set of furniture
void drawOrnaments(Canvas& canvas, Image& room, int set);
constexpr int ornamentOnShow = 202; // every set has one of its things at this x, on a short thread

struct Decoration {
  int item;
  void (*draw)(Canvas& canvas); // standing on the origin
  double zoom = 1.3;
  double sway = 0; // to either side, in radians
  bool shines = false; // in the dark
};
extern const std::vector<Decoration> plants, stones;
bool doesShine(int item);

// These are no work of the easel alone: somebody sits for them.
Image drawStatue(Figure& figure, int item); // empty for all other items

}
