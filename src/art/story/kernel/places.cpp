// The Kernel Zone and the top of the tower: under the machine, and free of it.
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"
#include "art/scene/heights.h"
#include "data/pictures/kernel.h"

namespace {

using namespace art;

// Paints two backdrops of two frames each. The frame number arrives as isFree and picks the
// colours: it indexes the sky and cloud tables directly, so it must be 0 or 1, and it chooses
// between stones, lamps and plants. Both painters work from back to front, sky, clouds, terraces,
// stairs and then the things standing on them, because later strokes cover earlier ones. What
// stands on the ground goes through stand, which lays the shadow first and then builds the model
// on the shared easel.
constexpr Stonework atDawn{Grey, Grey, Tan, Gold};

template <class Build> void stand(Image& image, int x, int y, int shadow, Build build)
{
  // A shadow of 0 means none, as for the gate. The height is a whole-number third of the width, so
  // 12 and 13 both give 4.
  if (shadow) drawShadow(image, x, y, shadow, shadow / 3);
  drawBuilt(easel(), image, {0, 0.3}, x, y, build);
}

void standLamp(Image& image, int x, int y, Ramp flame)
{
  stand(image, x, y, 12, [=](Canvas& c) { buildLamp(c, flame); });
}

void standGate(Image& image, int x, int y)
{
  stand(image, x, y, 0, [](Canvas& c) {
    for (double way : {-1.0, 1.0}) {
      buildColumn(c, way * 42, 58);
      for (int feather = 0; feather < 6; feather++) {
        // The six feathers fan from 1.15 radians, steeply up and 44 long, down to -0.2, just below
        // level and 24 long. The factor way mirrors the fan for the other column.
        double angle = 1.15 - feather * 0.27, reach = 44 - feather * 4;
        drawLeaf(c, {way * 44, 62, -2.0 + feather},
                 {way * (46 + std::cos(angle) * reach), 62 + std::sin(angle) * reach, 0}, {0, 1, 0}, 5, matte(White),
                 {0.4, 0.9});
      }
    }
    int arch = c.newSurface(0.5);
    // Fourteen pieces make the half circle. The slack of 0.05 is less than one step of about 0.22,
    // so rounding in the running sum cannot add a fifteenth piece. The ends land on the columns at
    // 42 either side, and the crown at 63 + 24 = 87 carries the ball.
    for (double angle = 0; angle < pi - 0.05; angle += pi / 14)
      c.capsule({{std::cos(angle) * 42, 63 + std::sin(angle) * 24, 6}, 4},
                {{std::cos(angle + pi / 14) * 42, 63 + std::sin(angle + pi / 14) * 24, 6}, 4}, glossy(Gold), arch);
    c.ball({{0, 88, 10}, 6}, glossy(Cyan), 0.4);
  });
}

void paintKernelZone(Image& image, int isFree)
{
  constexpr uint32_t skies[2][6] = {{0x1e1432, 0x32204e, 0x4c2864, 0x703478, 0x9c4884, 0xc86c8c},
                                    {0x4890dc, 0x64a8e4, 0x88c0ec, 0xb0d8f0, 0xdcecec, 0xfcf0d0}};
  constexpr uint32_t clouds[2][6] = {{0xc878a0, 0x9c5c90, 0x7c4c84, 0x603c74, 0x4a3064, 0x382454},
                                     {0xffffff, 0xf0ecf4, 0xdce0f4, 0xc4d0f0, 0xacc0e8, 0x98b0e0}};
  constexpr int middle = 430;
  constexpr Pixel kernel{622, 196};
  drawSkyBands(image, 300, skies[isFree]);
  if (!isFree) drawStars(image, 190, 120);
  drawKernel(image, kernel, 44, isFree);
  // The square term spreads the banks towards the viewer: they lie at 262, 316, 398, 508 and 646.
  // Each takes two neighbouring colours, so five banks use up the six entries, and another bank
  // needs another colour.
  for (int bank = 0; bank < 5; bank++)
    drawCloudBank(image, 262 + bank * 40 + bank * bank * 14, 16 + bank * 6, rgb(clouds[isFree][bank]),
                  rgb(clouds[isFree][bank + 1]));
  for (Oval islet :
       {Oval{92, 250, 40, 12}, {214, 196, 26, 8}, {790, 286, 36, 11}, {110, 610, 52, 16}, {752, 630, 46, 14}}) {
    drawTerrace(image, islet, marble, 2);
    standLamp(image, islet.x, islet.y, isFree ? Cyan : Dark);
  }

  const Stonework& court = isFree ? marble : tarnished;
  drawTerrace(image, {middle, 640, 176, 52}, marble, 3);
  drawTerrace(image, {middle, 424, 330, 76}, marble, 3);
  drawTerrace(image, {middle, 266, 168, 44}, court, 2);
  // Stairs come after the terraces because they overlap both ends. This flight starts at 306, just
  // above the upper terrace's front edge at 266 + 44 = 310, and ends at 362, below the middle
  // one's back edge at 424 - 76 = 348.
  drawStairs(image, middle, 306, 362, 26, court);
  drawStairs(image, middle, 496, 600, 22, marble);
  drawShaft(image, {middle, 240, 66, 16}, 0, isFree ? marble : chaos);
  if (!isFree)
    for (int cable = 0; cable < 3; cable++)
      drawCable(image, {middle + 64, 70 + cable * 52}, {kernel.x - 22, kernel.y - 20 + cable * 18}, 22, 3, Char, Gold);

  for (int way : {-1, 1}) {
    // Positions are offsets from the middle, used once for each side. Only the pair at 634 passes
    // the test on 600, so those two lamps are Cyan in both frames.
    for (Pixel at : {Pixel{132, 254}, {150, 366}, {296, 412}, {146, 634}})
      standLamp(image, middle + way * at.x, at.y, isFree || at.y > 600 ? Cyan : Magenta);
    for (Pixel at : {Pixel{80, 256}, {58, 364}, {232, 384}, {42, 494}})
      stand(image, middle + way * at.x, at.y, 13, isFree ? buildFlowers : buildCrystals);
  }
  standGate(image, middle, 606);
}

void standSpire(Image& image, int x, int y, double height, bool isBroken)
{
  // Points from the spire towards the middle of the picture, so that both halves mirror each
  // other.
  double way = x < image.width / 2 ? 1 : -1;
  stand(image, x, y, 12, [=](Canvas& c) {
    if (!isBroken) return buildSpire(c, way, height);
    // What is left when broken: a stump about a third as high that leans outwards, and a block
    // lying 17 away on the inner side.
    c.box({.origin = {0, 4, 0}}, {10, 4, 8}, matte(Grey), 0.5);
    drawSpike(c, {{0, 8, 0}, 7}, {-way * 3, height * 0.35, 0}, glossy(Grey));
    c.box(art::Frame{.origin = {way * 17, 3, 5}}.pitched(0.4), {6, 3, 4}, matte(Grey), 0.5);
  });
}

void paintSummit(Image& image, int isFree)
{
  constexpr uint32_t skies[2][6] = {{0x0c0814, 0x160c28, 0x24103c, 0x3a1650, 0x5c1e5c, 0x8c2c68},
                                    {0x5c78c4, 0x8490d4, 0xb4a4d8, 0xe8b4c8, 0xfcccac, 0xfce8b0}};
  constexpr uint32_t clouds[2][5] = {{0xa8447c, 0x54245c, 0x3a1c4c, 0x28163c, 0x1a102c},
                                     {0xfff6d8, 0xf8c8bc, 0xdca8c0, 0xb490bc, 0x8c7cb4}};
  // The middle is half the width of 538. The cables start around engine, 21 to the right of it,
  // and end at 269 - 280 = -11 and 549, just outside the picture, so no loose end shows.
  constexpr int middle = 269, engine = 290;
  const Stonework& stone = isFree ? atDawn : chaos;
  drawSkyBands(image, 190, skies[isFree]);
  if (isFree) {
    drawRays(image, {middle, 150}, 330, colour(Gold, Highlight), 0.6);
    fillOval(image, {middle, 150, 38, 38}, colour(Gold, Highlight));
    // The smaller white disc covers all but a rim of 6 pixels of the golden one.
    fillOval(image, {middle, 150, 32, 32}, white);
  } else drawStars(image, 150, 90);
  for (int bank = 0; bank < 4; bank++)
    drawCloudBank(image, 156 + bank * 30 + bank * bank * 26, 13 + bank * 7, rgb(clouds[isFree][bank]),
                  rgb(clouds[isFree][bank + 1]));
  if (!isFree)
    for (int way : {-1, 1})
      for (int cable = 0; cable < 3; cable++)
        drawCable(image, {engine + way * 36, 74 + cable * 20}, {middle + way * 280, 10 + cable * 46}, 26, 4 - cable,
                  Char, Magenta);

  drawShaft(image, {middle, image.height, 196, 40}, 240, stone);
  drawTerrace(image, {middle, 226, 240, 56}, stone, 2);
  drawTerrace(image, {middle, 494, 164, 42}, stone, 3);
  drawStairs(image, middle, 278, 462, 24, stone);
  for (int way : {-1, 1}) {
    // The spires break in the frame where isFree is 1. The pairs go from the far one at 186 to the
    // near one at 490, to overlap properly.
    standSpire(image, middle + way * 150, 186, 70, isFree);
    standSpire(image, middle + way * 220, 218, 96, isFree);
    standSpire(image, middle + way * 140, 490, 60, isFree);
  }
}

}

const Sprite bg_Kernel_Zone = define<bg_Kernel_Zone>({.size = {860, 760}, .frames = 2, .paint = paintKernelZone});
const Sprite bg_Chaos_Tower_top = define<bg_Chaos_Tower_top>({.size = {538, 600}, .frames = 2, .paint = paintSummit});
