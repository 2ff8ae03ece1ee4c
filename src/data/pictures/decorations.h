// All that a home can be furnished with. Walls, floors and the two layers are as large as the view.
#pragma once
#include "stage/sprite.h"

// art/decor/sprites.cpp
constexpr int wallCount = 30, floorCount = 20, furnitureCount = 20, ornamentCount = 18;
const Sprite& wallPicture(int number); // BG01 to BG30; the first is the wall that every home begins with
extern const Sprite spr_Floor_Deco, spr_DecoLayer01, spr_DecoLayer02; // floors, furniture, ornaments

struct Sample { // how a menu offers one of these
  std::string_view name;
  const Image& icon; // up to sampleSize square; good until the step ends
};
constexpr int sampleSize = 44;
Sample wallSample(int number), floorSample(int frame), furnitureSample(int frame), ornamentSample(int frame);

const Sprite& decorationPicture(int item); // stands on its origin
const Image& decorationIcon(int item); // up to sampleSize square
extern const Sprite spr_Wisp;
