// The last hall of Ancient Domain. Its wall tells in two panels how the first Bosses were made, and who stopped them.
#include "art/creature/design.h"
#include "art/creature/names.h"
#include "art/creature/sprite.h"
#include "art/dungeon/tile_set.h"
#include "art/easel.h"
#include "art/paint/stamp.h"
#include "art/people/people.h"
#include "data/pictures/ancient.h"

#include <algorithm>

namespace {

using namespace art;

// Paints one still picture of a hall with two painted panels on its back wall. paintHeaven and
// paintWar each compose a small image in which creatures and people, drawn by the usual figure
// code, are reduced to three tones of one pigment. paintHall first lays the stone, then hangs the
// panels with hang, which lets the wall show through where paint has fallen off, and adds pillars,
// fossils and furniture. The darkening comes last so that it covers everything alike.
constexpr int hallWidth = 538, hallHeight = 528, wallFoot = 372;

// The painted area within the hall, without the border that hang adds around it.
struct Panel {
  int x, y, width, height;
};
// Both are centred on 269. With its border of 7 the lower panel reaches from 39 to 499, which just
// clears the pillars, whose blocks end at 36 and begin at 502.
constexpr Panel heaven{104, 36, 330, 146}, war{46, 208, 446, 132};

// All that the painter had: each from its darkest to its lightest.
struct Pigment {
  Colour line, deep, light;
};
constexpr Pigment soot{rgb(0x24141c), rgb(0x40283a), rgb(0x74505a)}, rust{rgb(0x5c1c18), rgb(0xa03c24), rgb(0xd8743c)},
    ochre{rgb(0x7a4414), rgb(0xd09a30), rgb(0xfae08c)}, woad{rgb(0x1c3450), rgb(0x386c88), rgb(0x8cc0c0)},
    chalk{rgb(0x7c6050), rgb(0xe8dcc0), rgb(0xfffaec)};
constexpr Pigment nightfall{soot.line, soot.light, chalk.deep}; // of one who has only just begun to darken
constexpr Colour plaster = rgb(0xdcbc88), dusk = rgb(0xc8905c);

// ---- painting -------------------------------------------------------------------------------------------------------

void disc(Image& image, int x, int y, double halfWidth, double halfHeight, Colour colour)
{
  // One row at a time. The 1 added below the fraction keeps the root above zero in the outermost
  // rows, and allows a height of 0: a disc of 25 by 25 ends in rows three pixels wide instead of
  // single points.
  for (int down = -int(halfHeight); down <= halfHeight; down++) {
    int half = int(std::round(halfWidth * std::sqrt(1 - down * down / (halfHeight * halfHeight + 1))));
    image.fill(x - half, y + down, 2 * half + 1, 1, colour);
  }
}

// Flat, in the three tones of one pigment: about a third of the figure in each, however dark or light it is.
void figure(Image& image, Cutout cutout, int x, int y, const Pigment& pigment, bool looksLeft = false)
{
  // Weighs red, green and blue by 3, 6 and 1. Only the order of the results matters, so they are
  // not scaled back.
  auto lightOf = [](Colour pixel) { return (pixel >> 16 & 255) * 3 + (pixel >> 8 & 255) * 6 + (pixel & 255); };
  // Empty pixels are left out, or they would drag the limits down. The cutout must hold at least
  // one painted pixel, because the limits are read from this list.
  std::vector<uint32_t> lights;
  for (Colour pixel : cutout.image.pixels)
    if (pixel) lights.push_back(lightOf(pixel));
  std::ranges::sort(lights);
  // Limits by rank, not by fixed brightness. Of 1200 pixels with distinct lights, 300 become line,
  // 500 deep and 400 light. Equal lights go to the lighter tone.
  const uint32_t dark = lights[lights.size() / 4], bright = lights[lights.size() * 2 / 3];
  for (Colour& pixel : cutout.image.pixels)
    if (pixel) pixel = lightOf(pixel) < dark ? pigment.line : lightOf(pixel) < bright ? pigment.deep : pigment.light;
  // A painting on a wall casts no shadow from its figures.
  cutout.shadow = 0;
  cutout.drawOn(image, x, y, looksLeft);
}

Cutout creature(std::string_view picture, double height)
{
  const PictureName name = readPictureName(picture).value();
  Anatomy body = design(name.species, name.guise);
  // Must be set before become takes the body over; the height is the mural's own, not that of the
  // species.
  body.height = height;
  Figure& fig = easel();
  fig.setView(0.25, 0);
  fig.become(body);
  const ActionInfo& action = infoOf(name.action);
  // Picks the single frame where the action is at its peak. The peak is a share of the way, so
  // with nine frames a peak of 0.5 gives frame 4, and a peak of 1 the last one.
  return drawFrame(fig, name.action, int(action.peak * (action.frames - 1)), action.frames);
}

Cutout keplar(uint32_t seed)
{
  Character who = inventResident(seed);
  // These traits are fixed so that the people look alike in size and stance; the rest follows from
  // the seed.
  who.build = small, who.height = 40, who.arms = {1.5, 0.3}, who.person.beard = false;
  Figure& fig = easel();
  fig.setView(0.5, 0);
  return drawPerson(fig, who);
}

void egg(Image& image, int x, int y, double size, const Pigment& pigment)
{
  // Both discs are drawn in the line colour first and only then filled, so the outline runs round
  // their union with no line across the inside. The upper disc is narrower and shifted up, which
  // gives the tapering top.
  for (auto [rim, colour] : {std::pair{1., pigment.line}, {0., pigment.deep}}) {
    disc(image, x, y, size + rim, size + rim, colour);
    disc(image, x, y - int(size * 0.4), size * 0.82 + rim, size + rim, colour);
  }
  disc(image, x - int(size * 0.3), y - int(size * 0.6), size * 0.22, size * 0.3, pigment.light);
}

// Every other wedge of a ring.
void rays(Image& image, int x, int y, double from, double to, int count, Colour colour)
{
  for (int down = -int(to); down <= to; down++)
    for (int across = -int(to); across <= to; across++) {
      // The angle is measured in rays, so whole numbers are the middles of the rays.
      double radius = std::hypot(across, down), turn = std::atan2(down, across) * count / fullCircle;
      // The permitted distance from the middle is 0.4 at the inner edge and shrinks to 0 at the
      // outer one, so the rays end in points. Beyond the outer edge it is negative and nothing
      // passes, which is why no further test is needed.
      bool isInRay = std::abs(turn - std::round(turn)) < 0.4 * (to - radius) / (to - from);
      if (radius >= from && isInRay) image.set(x + across, y + down, colour);
    }
}

void stamp(Image& image, int x, int y, std::string_view picture, const Pigment& pigment)
{
  forEachPixel(picture, [&](int right, int down, char tone) {
    // Each letter becomes a square of two by two pixels. The height is subtracted so that y is the
    // ground under the picture: a house of seven rows fills the 14 rows above it.
    image.fill(x + 2 * right, y + 2 * (down - sizeOf(picture).height), 2, 2,
               tone == 'a'   ? pigment.line
               : tone == 'b' ? pigment.deep
                             : pigment.light);
  });
}

Image paintHeaven()
{
  Image image(heaven.width, heaven.height, plaster);
  for (int y = 0; y < image.height; y++) { // the edge of heaven, and the night beyond it
    // The border wavers by 7 and drifts left by one pixel in six rows. The second border runs 84
    // further right, so the figure at 208 stands in the dusk between the two.
    int edge = 176 + int(7 * std::sin(y * 0.16)) - y / 6;
    image.fill(edge, y, image.width, 1, dusk);
    image.fill(edge + 84, y, image.width, 1, rust.deep);
  }
  // The rays start at 27, just outside the disc of 25 that follows.
  rays(image, 66, 50, 27, 50, 16, ochre.deep);
  disc(image, 66, 50, 25, 25, ochre.line), disc(image, 66, 50, 24, 24, ochre.light);
  disc(image, 66, 50, 16, 16, ochre.deep), disc(image, 66, 50, 14, 14, chalk.light),
      disc(image, 66, 50, 5, 5, woad.deep);
  // Each cloud is outlined and filled before the next, and they overlap by 20 steps against a half
  // width of 15, so every outline stays visible on its neighbour. The figures come later and stand
  // on them.
  for (int x = 4; x < 150; x += 20) disc(image, x, 142, 15, 10, chalk.line), disc(image, x, 142, 14, 9, chalk.light);
  for (int x : {24, 66, 108}) figure(image, creature("d176_idle", 36), x, 134, woad);
  for (int x : {122, 138, 154}) egg(image, x, 22, 5, chalk);

  figure(image, creature("d683_fly", 62), 208, 138, nightfall);
  rays(image, 286, 70, 22, 40, 12, ochre.deep);
  egg(image, 286, 74, 15, soot);
  for (int x : {264, 286, 308}) egg(image, x, 132, 6, soot);
  return image;
}

Image paintWar()
{
  constexpr int ground = 120;
  constexpr std::string_view house = "...a.../..aba../.abbba./aaaaaaa/.accca./.acaca./.acaca.",
                             flame = "..b../..bb./.bbb./.bcbb/bbccb/bcccb/.bcb.";
  Image image(war.width, war.height, plaster);
  for (int y = 0; y < ground; y++) image.fill(0, y, 214 + int(7 * std::sin(y * 0.16)), 1, dusk);
  // Centred on the ground line and drawn before the ground, which then covers the lower half and
  // leaves a rising fan.
  rays(image, 350, ground, 30, 112, 22, mix(plaster, ochre.light, 0.7));
  image.fill(0, ground, image.width, image.height, rust.line);

  figure(image, creature("b86_roar", 66), 50, ground - 8, soot);
  figure(image, creature("b579_atk02", 58), 112, ground - 6, rust);
  figure(image, creature("b49_atkSP", 54), 176, ground - 8, soot);
  // Seven pairs, painted over the feet of the giants behind. A house is 14 pixels wide and its
  // flame 10, so at 15 and 27 there is a narrow gap after each.
  for (int x = 6; x < 190; x += 27) stamp(image, x, ground, house, chalk), stamp(image, x + 15, ground, flame, ochre);
  figure(image, creature("d682_lose", 38), 228, ground, woad, true);

  int x = 280;
  // Each pair stands 48 further right, with the partner 24 pixels ahead of the person on the side
  // they face.
  for (auto [seed, partner] : {std::pair{3u, "d3_angry"}, {8u, "d21_angry"}}) {
    figure(image, keplar(seed), x + 20, ground, woad, true);
    figure(image, creature(partner, 24), x - 4, ground, rust, true);
    x += 48;
  }
  figure(image, keplar(6), 374, ground, woad, true);
  figure(image, creature("b34_idle", 32), 412, ground, soot, true);
  return image;
}

// ---- the hall -------------------------------------------------------------------------------------------------------

// In a band of zigzags. A thousand cycles have dulled it in patches, and brought down some of the plaster.
void hang(Image& hall, const Panel& panel, const Image& painting)
{
  constexpr int band = 7;
  for (int y = -band; y < panel.height + band; y++)
    for (int x = -band; x < panel.width + band; x++) {
      // How far the pixel lies outside the panel: negative within, 0 on the first pixel beyond
      // either edge and 6 on the last of the border.
      int across = std::max(-1 - x, x - panel.width), down = std::max(-1 - y, y - panel.height);
      // The larger distance gives square rings. The position along the ring gets 14 added, so it
      // is at least 7 and the remainder below never turns negative.
      int out = std::max(across, down), along = (across > down ? y : x) + 2 * band;
      Colour colour = out < 0                          ? painting.at(x, y)
                      : out == 0 || out == band - 1    ? soot.line
                      : std::abs(along % 10 - 5) < out ? ochre.deep
                                                       : rust.deep;
      // Wear comes from noise in hall coordinates, so the two panels do not share their patches.
      // From 12 pixels inside the edge outwards it increases by 0.008 a pixel, up to 0.144, so the
      // rims crumble first.
      float age = swell(3 * (panel.x + x) / 2, 2 * (panel.y + y)) + float(std::max(0, out + 12)) * 0.008f;
      // Above 0.84 nothing is painted and the bricks remain, so the wall must be there already.
      // The thin range from 0.82 shows as a pale broken edge around the hole, and from 0.62 the
      // colour is only dulled.
      if (age > 0.84f) continue;
      hall.at(panel.x + x, panel.y + y) = age > 0.82f ? chalk.deep : age > 0.62f ? mix(colour, plaster, 0.16) : colour;
    }
}

void buildPillar(Image& hall, int middle)
{
  constexpr Tone flutes[] = {Outline, Shadow, Base,   Light, Base,   Shadow, Base,
                             Light,   Base,   Shadow, Deep,  Shadow, Deep,   Outline};
  // Fourteen strips of two pixels fill the shaft of 28, lit from the left.
  for (int i = 0; i < int(std::size(flutes)); i++)
    hall.fill(middle - 14 + 2 * i, 0, 2, wallFoot, colour(Tan, flutes[i]));
  // The lowest block starts 6 above the foot of the wall and reaches 8 below it, so the pillar
  // stands on the floor.
  for (int y : {14, 188, wallFoot - 6}) {
    hall.fill(middle - 18, y, 36, 14, colour(Tan, Outline));
    hall.fill(middle - 17, y + 1, 34, 12, colour(Tan, Shadow));
    hall.fill(middle - 17, y + 1, 34, 3, colour(Tan, Light));
  }
}

void buildStone(Image& hall, const TileSet& set)
{
  const Stuff bricks{Grain::Bricks, set.wall.light, set.wall.usual, set.wall.dark, set.wall.joint};
  const Stuff slabs{Grain::Slabs, set.path.light, set.path.usual, set.path.dark, set.path.joint};
  for (int y = 0; y < hallHeight; y++)
    for (int x = 0; x < hallWidth; x++) {
      // Negative on the paving. Below row 450 it loses two pixels on each side per row: with noise
      // of 0.5 it reaches 200 from the middle at first, but only 46 in the last row.
      int beyond = std::abs(x - hallWidth / 2) - 190 + std::max(0, y - 450) * 2; // of the paving
      const Stuff& stuff = y < wallFoot ? bricks : beyond < swell(x, y) * 60 - 20 ? slabs : set.floor;
      Colour colour = colourOf(stuff, x, y);
      // The wall throws a shadow of seven rows on the floor, the first two of them darker.
      hall.at(x, y) =
          y >= wallFoot && y < wallFoot + 7 ? mix(colour, set.gloom, y < wallFoot + 2 ? 0.7 : 0.35) : colour;
    }
}

// In flat steps, from the middle of the wall outwards.
void dim(Image& hall, Colour gloom)
{
  for (int y = 0; y < hallHeight; y++)
    for (int x = 0; x < hallWidth; x++) {
      double away = std::hypot((x - hallWidth / 2) / 290., (y - 270) / 330.) + (swell(x, y) - 0.5) * 0.08;
      // The cast to int makes the steps: none up to about 0.67, then 11 percent more gloom for
      // each, and 44 at most. Without the upper limit the corners would go further, as their
      // distance of about 1.24 comes to five steps.
      hall.at(x, y) = mix(hall.at(x, y), gloom, std::clamp(int((away - 0.55) * 8), 0, 4) * 0.11);
    }
}

void paintHall(Image& hall, int)
{
  constexpr struct {
    char letter;
    int x, y;
  } props[] = {{']', 62, 388},  {']', 478, 390}, {'Y', 22, 440},  {'Y', 516, 440}, {'R', 44, 474},
               {'K', 492, 486}, {')', 96, 508},  {'R', 440, 514}, {']', 20, 504}};
  const TileSet& set = tileSet(Tiles::Ember);
  buildStone(hall, set);
  hang(hall, heaven, paintHeaven());
  hang(hall, war, paintWar());
  for (int x : {18, hallWidth - 18}) buildPillar(hall, x);
  // Both fossils draw from the same dice, so the second one depends on the first.
  Dice dice(48);
  for (int x : {68, hallWidth - 68}) paintFossil(hall, x, 150, dice);
  for (auto [letter, x, y] : props) {
    const Prop& prop = furnitureOf(letter);
    drawShadow(hall, x, y, prop.shadow, 4);
    // The seed comes from x, so props with the same letter need not look the same, and moving one
    // sideways can change its look.
    drawProp(easel(), hall, prop, x, y, scramble(uint32_t(x)));
  }
  dim(hall, set.gloom);
}

}

const Sprite bg_Ancient_Mural = define<bg_Ancient_Mural>({.size = {hallWidth, hallHeight}, .paint = paintHall});
