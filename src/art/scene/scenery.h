// Backgrounds: flat bands of sky, two rows of hills, props drawn like the creatures and the ground.
#pragma once
#include "art/paint/canvas.h"

namespace art {

enum class Biome { Forest, Desert, Ocean, Snow, City, Tower, count };

Image drawScenery(Canvas& canvas, Biome biome, int width, int height);

// The same in layers, for views that move. The clouds go on at the other side.
Image drawEmptySky(Biome biome, int width, int height);
Image drawClouds(Biome biome, int width, int height);
Image drawLand(Canvas& canvas, Biome biome, int width, int height);

// The row on which creatures stand.
constexpr int floorOfScene(int height) { return height * 3 / 4 - 1; }

enum class Prop { Tree, CactusOrRocks, Palm, Fir, Building, Pillar };

// Draws one on the canvas, standing on the origin and about 40 units tall. No two are alike.
void drawProp(Canvas& canvas, Prop prop, uint32_t seed);

}
