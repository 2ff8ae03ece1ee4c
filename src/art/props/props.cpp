#include "art/props/props.h"

#include <stdexcept>

namespace art {

constexpr View square{0, 0.5}, steep{0.35, 0.62}, low{0.35, 0.5}, frontal{0.15, 0.45};
constexpr Range<double> alwaysAlike{1, 1};

const std::vector<Prop> props = {
    {'T', "leafy tree", drawLeafyTree, 19, steep},
    {'F', "fir", drawFir, 14, low, {1, 1.2}},
    {'N', "snowy fir", drawSnowyFir, 14, low, {1, 1.2}},
    {'B', "bush", drawBush, 12, low},
    {'P', "palm", drawPalm, 14, low, {1, 1.2}},
    {'C', "cactus", drawCactus, 9, frontal},
    {'D', "mangrove", drawMangrove, 17, steep, {1, 1.25}},
    {'E', "reeds", drawReeds, 10, frontal},
    {'Q', "giant mushroom", drawGiantMushroom, 12, low},
    {'R', "rock", drawRock, 11, low},
    {'M', "table mountain", drawMesa, 24, square, {1, 1.35}},
    {'I', "ice crystals", drawIceCrystals, 12, frontal},
    {'K', "bones", drawBones, 14, low, alwaysAlike},
    {'W', "snowman", drawSnowman, 9, frontal, alwaysAlike},
    {'S', "signpost", drawSignpost, 7, frontal, alwaysAlike},
    {'L', "lamp", drawLamp, 5, frontal, alwaysAlike},
    {'X', "fence", drawFence, 8, square, alwaysAlike},
    {'G', "gate", drawGate, 27, square, alwaysAlike},
    {'Z', "fountain", drawFountain, 26, square, alwaysAlike},
    {'U', "sunshade", drawSunshade, 15, low, alwaysAlike},
    {'V', "vending machine", drawVendingMachine, 10, square, alwaysAlike},
    {'H', "house", drawHouse, 31, square, alwaysAlike},
    {'A', "tower", drawTower, 31, square, alwaysAlike},
    {'O', "acacia", drawAcacia, 20, steep, {1, 1.25}},
    {'Y', "column", drawColumn, 9, frontal, alwaysAlike},
    {'J', "generator", drawGenerator, 20, square, alwaysAlike},
    {'0', "vent", drawVent, 17, square},
    {'1', "violet crystals", drawVioletCrystals, 12, frontal},
    {'2', "coral", drawCoral, 12, frontal},
    {'3', "seaweed", drawSeaweed, 8, frontal},
    {'4', "crates", drawCrates, 14, frontal, alwaysAlike},
    {'5', "mine cart", drawMineCart, 14, frontal, alwaysAlike},
    {'7', "gravestone", drawGravestone, 9, frontal, alwaysAlike},
    {'8', "dead tree", drawDeadTree, 13, low, {1, 1.2}},
    {'9', "gifts", drawGifts, 13, frontal, alwaysAlike},
    {'6', "tent", drawTent, 20, frontal, alwaysAlike},
    {'h', "hut", drawHut, 34, square, alwaysAlike},
    {'d', "straw bed", drawStrawBed, 24, square, alwaysAlike},
    {'k', "cooking pot", drawCookingPot, 12, square, alwaysAlike},
    {'t', "punching post", drawPunchingPost, 9, frontal, alwaysAlike},
    {'i', "wooden Keplar", drawWoodenKeplar, 10, frontal, alwaysAlike},
    {'q', "restless cubes", drawRestlessCubes, 24, frontal, alwaysAlike},
    {'j', "jungle tree", drawJungleTree, 21, steep, {1, 1.2}},
    {'c', "cube tree", drawCubeTree, 18, low, {1, 1.15}},
    {'y', "painted tree", drawPaintTree, 17, steep, {1, 1.2}},
    {'e', "fern", drawFern, 12, steep},
    {'f', "tropical flowers", drawTropicalFlowers, 12, frontal},
    {'s', "spire", drawSpire, 20, frontal, {0.9, 1.35}},
    {'l', "log", drawLog, 16, low},
    {'p', "pipe", drawPipe, 13, frontal, alwaysAlike},
    {'w', "wind wheel", drawWindWheel, 8, frontal, alwaysAlike},
    {'o', "obelisk", drawObelisk, 12, frontal, alwaysAlike},
    {'b', "flower bed", drawFlowerBed, 16, frontal, alwaysAlike},
    {'n', "bench", drawBench, 13, frontal, alwaysAlike},
    {'m', "market stall", drawStall, 21, frontal, alwaysAlike},
};

const Prop& propOf(char letter)
{
  for (const Prop& prop : props)
    if (prop.letter == letter) return prop;
  throw std::runtime_error(std::string("nothing to draw has the letter ") + letter);
}

void drawProp(Canvas& canvas, Image& image, const Prop& prop, int x, int y, uint32_t seed)
{
  Dice dice(seed);
  double size = dice.between(prop.size.from, prop.size.to);
  drawBuilt(
      canvas, image, prop.view, x, y, [&](Canvas& c) { prop.draw(c, dice); }, size);
}

}
