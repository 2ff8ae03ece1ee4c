// Landscapes above the clouds: the Kernel with its stairs, and the top of the tower over it.
#include "art/props/props.h"
#include "art/scene/heights.h"
#include "art/scene/scenery.h"

namespace art {
namespace {

// Measured from the middle of the horizon.
struct Height {
  Image& image;
  const Landscape& land;
  int horizon;
  double scale = std::min(1., horizon / 190.); // low pictures show it whole, too

  int sized(double length) const { return int(length * scale); }
  Pixel at(double right, double up) const { return {image.width / 2 + sized(right), horizon - sized(up)}; }
  Oval oval(double right, double up, double halfWidth, double halfHeight) const
  {
    return {at(right, up).x, at(right, up).y, sized(halfWidth), sized(halfHeight)};
  }
};

constexpr View fromTheSide{0, 0.12};
constexpr double kernelAside = 142, kernelUp = 96, eyeUp = 112;

template <class Build> void stand(const Height& h, Canvas& canvas, Pixel foot, double zoom, Build build)
{
  drawBuilt(canvas, h.image, fromTheSide, foot.x, foot.y, build, zoom * h.scale);
}

template <class Build>
void standOnBothSides(const Height& h, Canvas& canvas, double aside, double up, double zoom, Build build)
{
  for (int way : {-1, 1}) stand(h, canvas, h.at(way * aside, up), zoom, [&](Canvas& c) { build(c, way); });
}

void drawBanks(const Height& h, std::initializer_list<int> heights)
{
  const Colour banks[] = {rgb(h.land.haze), rgb(h.land.farHills), rgb(h.land.nearHills)};
  int bank = 0;
  for (int up : heights) {
    drawCloudBank(h.image, h.at(0, up).y, h.sized(11 + bank * 5), mix(banks[bank], white, 0.28), banks[bank]);
    bank++;
  }
}

// Whatever has been drawn so far is a long way off.
void recede(const Height& h, double share)
{
  for (Colour& pixel : h.image.pixels)
    if (pixel) pixel = mix(pixel, rgb(h.land.haze), share);
}

void drawCourt(const Height& h, Canvas& canvas, bool isFree)
{
  const Stonework& court = isFree ? marble : tarnished;
  auto lamp = [&](Canvas& c, int) { buildLamp(c, isFree ? Cyan : Magenta); };
  drawBanks(h, {74, 52, 26});
  for (Oval islet : {h.oval(-236, 92, 26, 6), h.oval(-150, 116, 16, 4), h.oval(246, 62, 30, 7)}) {
    drawTerrace(h.image, islet, marble, 2);
    stand(h, canvas, {islet.x, islet.y}, 0.6, [&](Canvas& c) { buildLamp(c, isFree ? Cyan : Dark); });
  }
  drawTerrace(h.image, h.oval(0, 54, 128, 13), court, 2);
  drawShaft(h.image, h.oval(0, 57, 44, 5), 0, isFree ? marble : chaos);
  stand(h, canvas, h.at(0, 52), 0.55, [](Canvas& c) { drawDungeonDoor(c, Door::Marble); });
  if (!isFree)
    for (int cable = 0; cable < 3; cable++)
      drawCable(h.image, h.at(42, 190 - cable * 34), h.at(kernelAside - 27, kernelUp + 12 - cable * 12), h.sized(14), 2,
                Char, Gold);
  standOnBothSides(h, canvas, 104, 54, 0.7, lamp);
  drawStairs(h.image, h.at(0, 0).x, h.at(0, 42).y, h.horizon + 8, h.sized(26), court);
  recede(h, 0.2);
  for (double aside : {56., 152., 262.})
    standOnBothSides(h, canvas, aside, -5, 1.2, [&](Canvas& c, int) { (isFree ? buildFlowers : buildCrystals)(c); });
  standOnBothSides(h, canvas, 206, -5, 1.3, lamp);
  recede(h, 0.08);
}

// The cables lead to the engine that hangs there, if it does.
void drawSummit(const Height& h, Canvas& canvas)
{
  auto spire = [](Canvas& c, int way) { buildSpire(c, -way, 96); };
  drawBanks(h, {48, 26, 8});
  for (int way : {-1, 1})
    for (int cable = 0; cable < 3; cable++)
      drawCable(h.image, h.at(way * 36, 138 - cable * 22), h.at(way * 350, 206 - cable * 52), h.sized(30), 4 - cable,
                Char, Magenta);
  recede(h, 0.2);
  standOnBothSides(h, canvas, 116, -4, 0.9, spire);
  standOnBothSides(h, canvas, 232, -6, 1.35, spire);
  recede(h, 0.1);
}

}

void drawHeavens(Image& image, const Landscape& land, int horizon)
{
  const Height h{image, land, horizon};
  const bool isFree = land.behind == Behind::Court;
  drawSkyBands(image, horizon, land.sky);
  if (!isFree) drawStars(image, horizon * 2 / 3, image.width / 5);
  if (land.behind == Behind::Summit) drawRays(image, h.at(0, eyeUp), h.sized(210), colour(Magenta, Light), 0.34);
  else drawKernel(image, h.at(kernelAside, kernelUp), h.sized(30), isFree);
}

void drawHeights(Canvas& canvas, Image& image, const Landscape& land, int horizon)
{
  const Height h{image, land, horizon};
  if (land.behind == Behind::Summit) drawSummit(h, canvas);
  else drawCourt(h, canvas, land.behind == Behind::Court);
}

}
