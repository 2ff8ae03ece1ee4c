// What grows and stands on the maps. Every kind is a row in props.cpp with a capital letter or
// digit for the layouts; the drawing is in the file of its sort.
#pragma once
#include "art/base/dice.h"
#include "art/dungeon/tiles.h"
#include "art/paint/cutout.h"

namespace art {

// Draws one on the canvas, standing on the origin. The dice make no two alike.
using PropDrawer = void(Canvas& canvas, Dice& dice);

struct Prop {
  char letter;
  std::string_view name;
  PropDrawer* draw;
  int shadow; // half its width
  View view{};
  Range<double> size{0.95, 1.15};
};
extern const std::vector<Prop> props;
const Prop& propOf(char letter);

void drawProp(Canvas& canvas, Image& image, const Prop& prop, int x, int y, uint32_t seed);

// trees.cpp
PropDrawer drawLeafyTree, drawFir, drawSnowyFir, drawBush, drawPalm, drawCactus, drawMangrove, drawReeds,
    drawGiantMushroom, drawAcacia, drawCoral, drawSeaweed, drawDeadTree;
// stones.cpp
PropDrawer drawRock, drawMesa, drawIceCrystals, drawVioletCrystals, drawBones, drawSnowman, drawVent, drawColumn,
    drawGravestone;
// street.cpp
PropDrawer drawSignpost, drawLamp, drawFence, drawGate, drawFountain, drawSunshade, drawVendingMachine, drawCrates,
    drawMineCart, drawGenerator, drawTent, drawGifts;
// buildings.cpp
PropDrawer drawHouse, drawTower;
// homestead.cpp
PropDrawer drawHut, drawStrawBed, drawCookingPot, drawPunchingPost, drawWoodenKeplar;
// wonders.cpp
PropDrawer drawJungleTree, drawCubeTree, drawPaintTree, drawFern, drawTropicalFlowers, drawSpire, drawLog, drawPipe,
    drawWindWheel, drawObelisk, drawFlowerBed, drawBench, drawStall, drawRestlessCubes;
void drawDarkGate(Canvas& canvas, int layer);
// doors.cpp
void drawDungeonDoor(Canvas& canvas, Door door);

}
