// What hangs on the back wall of a chamber, or comes out of it.
#include "art/dungeon/tile_set.h"
#include "art/paint/stamp.h"

namespace art {

namespace {

// A plank or a plate: outlined, and lit from the upper left.
void slab(Image& image, int x, int y, int width, int height, Ramp ramp, Tone face = Shadow)
{
  // The outline lies one pixel outside the given box. The second fill is one tone up and shows
  // only in the top row and left column, so face must have a tone after it.
  image.fill(x - 1, y - 1, width + 2, height + 2, colour(ramp, Outline));
  image.fill(x, y, width, height, colour(ramp, Tone(face + 1)));
  image.fill(x + 1, y + 1, width - 1, height - 1, colour(ramp, face));
}

// The digits of the picture are tones of the ramp.
void stamp(Image& image, int x, int y, std::string_view picture, Ramp ramp)
{
  // Only x is centred; y stays the top row of the picture.
  x -= sizeOf(picture).width / 2;
  forEachPixel(picture,
               [&](int right, int down, char tone) { image.set(x + right, y + down, colour(ramp, Tone(tone - '0'))); });
}

// An opening that is round above.
void arch(Image& image, int x, int y, int half, int height, Colour colour)
{
  for (int row = 0; row < height; row++) {
    // Follows a quarter circle until row reaches half, then runs straight down. With half 10, row
    // 0 is empty, row 2 reaches 6 to each side and row 10 the full 10. The lowest row is y - 1.
    int rest = std::max(0, half - row), wide = int(std::round(std::sqrt(half * half - rest * rest)));
    image.fill(x - wide, y - height + row, 2 * wide, 1, colour);
  }
}

// Comes out of a cleft, and gathers at the foot of the wall.
void fall(Image& image, int x, int y, Dice& dice, Ramp ramp)
{
  int height = 30 + dice.below(8);
  // The cleft goes first, so that the stream covers its lower part and seems to come out of it.
  arch(image, x, y - height + 6, 9, 9, colour(Char, Outline));
  for (int row = -3; row <= 3; row++) {
    // The pool is an ellipse, 15 to each side in its middle row and 7 in its first and last.
    int half = int(15 * std::sqrt(1 - row * row / 12.));
    image.fill(x - half, y + 2 + row, 2 * half, 1, colour(ramp, row > 1 ? Shadow : Base));
  }
  for (int column = -6; column < 6; column++) {
    bool isEdge = column == -6 || column == 5;
    // The two outer columns start and end 2 pixels lower, which rounds the stream at the top.
    image.fill(x + column, y - height + isEdge * 2, 1, height, colour(ramp, isEdge ? Shadow : Base));
    // A streak is 7 long and starts between 7 and height - 1 above the foot, so it stays within
    // the stream.
    for (int streak = 0; streak < 2 && !isEdge; streak++)
      image.fill(x + column, y - 7 - dice.below(height - 7), 1, 7, colour(ramp, streak ? Light : Highlight));
  }
  // The foam comes last, to hide where the stream meets the pool.
  stamp(image, x, y - 2, ".5..55..5.55..5./5555455555455555/.44.44444.44444.", ramp);
}

constexpr std::string_view skull = "..33333../.3444443./344444443/300444003/300444003/.3440443./..34443../..32323..";

}

void paintTimbers(Image& image, int x, int y, Dice& dice)
{
  // Loose planks first: the posts, then the beam, then the steel plates cover what lies beneath
  // them.
  if (dice.chance(5))
    for (int plank = 0; plank < 3; plank++)
      slab(image, x - 14, y - 33 + plank * 11 + dice.below(3), 28, 4, Brown, Deep);
  for (int side : {-18, 13}) slab(image, x + side, y - 40, 5, 42, Brown);
  slab(image, x - 22, y - 43, 44, 6, Brown);
  for (int side : {-17, 14}) stamp(image, x + side + 1, y - 41, "43/32", Steel);
}

void paintOre(Image& image, int x, int y, Dice& dice)
{
  // One ramp for all lumps, drawn before the loop, so a vein is of a single ore. Large and small
  // lumps alternate.
  Ramp ore = dice.pick({Gold, Violet, Cyan});
  for (int i = 0; i < 6; i++)
    stamp(image, x - 14 + dice.below(28), y - 38 + dice.below(26),
          i % 2 ? ".00./0540/0320/.00." : "..00../.0540./054320/043220/.0000.", ore);
}

void paintVines(Image& image, int x, int y, Dice& dice)
{
  // The gap to the next strand is drawn anew after each one, 5 to 8 pixels.
  for (int strand = -16; strand <= 16; strand += 5 + dice.below(4)) {
    int length = 14 + dice.below(28), at = x + strand, row = y - wallHeight;
    for (int i = 0; i < length; i += 4) {
      // The sideways steps add up, so the strand wanders, and a flower hangs where it ended up.
      // Leaves are 4 rows high, like the step, and leave no gaps.
      at += dice.below(3) - 1;
      stamp(image, at, row + i, i / 4 % 2 ? "..1../.1343/.1122/..1.." : "..1../3431./2211./..1..", Green);
    }
    if (dice.chance(3)) stamp(image, at, row + length, ".4./454/.3.", dice.pick({Pink, Yellow}));
  }
}

void paintRoots(Image& image, int x, int y, Dice& dice)
{
  for (double way : {-1., 1., 0.2}) {
    double wave = dice.between(0, 6);
    for (int row = 0; row < wallHeight + 3; row++) {
      // The bend grows with the square of the row, so a root leaves the top almost straight: at
      // row 40 an outer one is 12 pixels off, before the sway. One pixel of thickness goes every
      // ten rows, so it would be used up at row 70.
      int at = x + int(way * row * row / 130 + 2 * std::sin(row * 0.2 + wave)), thick = 7 - row / 10;
      image.fill(at - 1, y - wallHeight + row, thick + 2, 1, colour(Brown, Outline));
      image.fill(at, y - wallHeight + row, thick, 1, colour(Brown, Shadow));
      image.fill(at, y - wallHeight + row, thick / 2, 1, colour(Brown, Base));
    }
  }
}

void paintLavaFall(Image& image, int x, int y, Dice& dice) { fall(image, x, y, dice, Orange); }
void paintWaterfall(Image& image, int x, int y, Dice& dice) { fall(image, x, y, dice, Cyan); }
void paintFrozenFall(Image& image, int x, int y, Dice& dice) { fall(image, x, y, dice, White); }

// A coiled shell, or a fish of long ago.
void paintFossil(Image& image, int x, int y, Dice& dice)
{
  y -= 20 + dice.below(8);
  if (dice.chance(5)) {
    // Winds inwards from a radius of about 10, so the inner coils lie on top of the outer ones.
    for (double turn = 15; turn > 0; turn -= 0.42)
      stamp(image, x + int(std::cos(turn) * turn * 0.66), y + int(std::sin(turn) * turn * 0.66), ".22./2432/1321/.11.",
            Bone);
    return;
  }
  image.fill(x - 14, y, 24, 2, colour(Bone, Base));
  // The ribs grow from 6 to 14 pixels towards the head, each centred on the two rows of the spine.
  for (int rib = 0; rib < 5; rib++) image.fill(x - 9 + rib * 4, y - 2 - rib, 1, 6 + 2 * rib, colour(Bone, Shadow));
  stamp(image, x + 14, y - 4, "333...../34433.../344043../3444443./33333333/32.2.2../33333...", Bone);
  stamp(image, x - 15, y - 3, "3.../.3../..33/..33/.3../3...", Bone);
}

void paintEyes(Image& image, int x, int y, Dice& dice)
{
  int height = 24 + dice.below(12);
  // The larger arch shows as a rim of 2 pixels around the darker one, which has to come second.
  arch(image, x, y, 15, height + 2, colour(Dark, Shadow));
  arch(image, x, y, 13, height, colour(Dark, Outline));
  Ramp eyes = dice.pick({Yellow, Magenta, Red});
  stamp(image, x, y - height + 10, "44.......44/4544...4454/.343...343.", eyes);
  // The first eyes sit 10 below the top and so sink with a low opening; a second pair needs one of
  // at least 30.
  if (height > 29) stamp(image, x + dice.pick({-5, 5}), y - 9, "4..4/3..3", eyes);
}

void paintChains(Image& image, int x, int y, Dice& dice)
{
  for (int side : {-9, 9}) {
    // The row outlives the loop and ends right below the last link, where the ring hangs: 22 under
    // the top of the wall for 4 links.
    int links = 4 + dice.below(3), row = y - wallHeight + 2;
    for (int link = 0; link < links; link++, row += 5) stamp(image, x + side, row, ".3./3.2/3.2/.2./.3.", Steel);
    stamp(image, x + side, row, "..333../.3...2./3.....2/3.....2/.2...2./..222..", Steel);
  }
}

void paintIcicles(Image& image, int x, int y, Dice& dice)
{
  for (int at = x - 20; at < x + 20; at += 4 + dice.below(4)) {
    int length = 9 + dice.below(20);
    // Starts 8 rows above the wall at full thickness; hangOrnaments() restores the rock there, so
    // the ice seems to grow out from under the edge.
    for (int row = -8; row < length; row++) {
      // Tapers from 5 to 1: with length 20, row 10 is 3 thick and row 19 is 1.
      int thick = 1 + 4 * (length - std::max(row, 0)) / length;
      image.fill(at - thick / 2, y - wallHeight + row, thick + 1, 1, colour(Ice, Deep));
      image.fill(at - thick / 2, y - wallHeight + row, thick, 1, colour(Ice, Light));
      image.set(at - thick / 2, y - wallHeight + row, white);
    }
  }
}

void paintBanner(Image& image, int x, int y, Dice& dice)
{
  Ramp cloth = dice.pick({Teal, Crimson, Navy});
  for (int column = -9; column <= 9; column++) {
    // Longer at the sides, 30 against 24 in the middle, which cuts a notch into the lower edge.
    int length = 24 + std::abs(column) * 2 / 3;
    // Each fill is shorter than the one before, leaving a hem of gold and a line of outline below
    // the cloth.
    image.fill(x + column, y - 39, 1, length + 3, colour(Gold, Outline));
    if (std::abs(column) == 9) continue;
    image.fill(x + column, y - 39, 1, length + 2, colour(Gold, Base));
    if (std::abs(column) < 8) image.fill(x + column, y - 39, 1, length, colour(cloth, column > 3 ? Shadow : Base));
  }
  slab(image, x - 12, y - 41, 25, 2, Gold);
  stamp(image, x, y - 33, "....4..../.4.444.4./..45554../444545444/..45554../.4.444.4./....4....", Gold);
}

void paintGlyphs(Image& image, int x, int y, Dice& dice)
{
  slab(image, x - 15, y - 37, 30, 26, Tan, Base);
  // Four columns by three rows, 7 pixels apart; the signs are at most 5 by 5, so 2 remain between
  // them.
  for (int i = 0; i < 12; i++)
    stamp(image, x - 10 + i % 4 * 7, y - 34 + i / 4 * 7,
          dice.pick<std::string_view>({".111./1.1.1/.111./...../11111", "..1../11111/..1../.1.1./1...1",
                                       "1.1.1/.1.1./...../1.1.1/.1.1.", "111../1.1../1111./..1.1/..111"}),
          dice.chance(2) ? Teal : Brown);
}

void paintNet(Image& image, int x, int y, Dice& dice)
{
  // The upper edge sags from 1 at the sides to 5 in the middle, the lower from 15 to 28. Threads
  // run along both diagonals, every fifth pixel.
  for (int across = -17; across <= 17; across++)
    for (int down = across * across / -60 + 5; down < 28 - across * across / 22; down++)
      if ((across + down + 40) % 5 == 0 || (across - down + 80) % 5 == 0)
        image.set(x + across, y - 40 + down, colour(Cream, Base));
  // The floats come after the net and cover its corners.
  for (int side : {-18, 18}) stamp(image, x + side, y - 42, ".000./04430/04330/03220/.000.", Orange);
  stamp(image, x - 6 + dice.below(12), y - 28, "...4.../...3.../4434334/.33333./.32.23./32...23", Pink);
}

void paintNiche(Image& image, int x, int y, Dice& dice)
{
  arch(image, x, y - 9, 12, 29, colour(Grey, Shadow));
  arch(image, x, y - 10, 10, 26, colour(Char, Outline));
  slab(image, x - 14, y - 11, 28, 3, Grey);
  // The skulls end just above the shelf. In a heap the third is set 7 rows higher and drawn last,
  // resting on the other two.
  if (dice.chance(5)) return stamp(image, x, y - 20, skull, Bone);
  for (int side : {-5, 5}) stamp(image, x + side, y - 20, skull, Bone);
  stamp(image, x, y - 27, skull, Bone);
}

void paintCobweb(Image& image, int x, int y, Dice& dice)
{
  int top = y - wallHeight + 5;
  // Half a circle below the top, as y grows downwards. The fine step moves less than half a pixel
  // at the rim, so the threads have no holes.
  for (double turn = 0.1; turn < pi; turn += 0.02)
    for (int radius = 0; radius < 24; radius++) {
      double between = std::fmod(turn, 0.6) / 0.6;
      // Spokes stand 0.6 radians apart. Between two of them a ring runs up to 2 pixels nearer the
      // centre, at 5 instead of 7, and so seems to sag.
      bool isThread = between < 0.04 || (radius + int(2.5 * std::sin(between * pi))) % 7 == 0;
      if (isThread)
        image.set(x + int(std::cos(turn) * radius), top + int(std::sin(turn) * radius), colour(White, Shadow));
    }
  stamp(image, x + dice.below(12) - 6, top + 22, "...4.../...4.../1.000.1/.10001./1.000.1/.1...1.", Char);
}

void paintScreen(Image& image, int x, int y, Dice& dice)
{
  Ramp light = dice.pick({Cyan, Lime, Gold});
  slab(image, x - 17, y - 37, 34, 25, Steel);
  image.fill(x - 15, y - 35, 30, 18, colour(light, Outline));
  // Thrown once for the whole screen: either bars standing on a common base, or lines of text of
  // uneven length.
  bool hasBars = dice.chance(5);
  for (int i = 0; i < 7; i++) {
    int size = 3 + dice.below(12);
    if (hasBars) image.fill(x - 13 + i * 4, y - 18 - size, 2, size, colour(light, i % 2 ? Base : Light));
    else image.fill(x - 13, y - 33 + i * 2, size * 2 - 3, 1, colour(light, i % 2 ? Shadow : Light));
  }
  for (int i = 0; i < 4; i++) image.fill(x - 14 + i * 4, y - 15, 2, 2, colour(dice.pick({Red, Lime, Gold}), Light));
}

void paintCables(Image& image, int x, int y, Dice& dice)
{
  for (int side : {-10, -2, 6}) slab(image, x + side, y - wallHeight, 4, wallHeight, dice.pick({Teal, Orange, Steel}));
  // The clamps come last, so they run across all three cables.
  for (int high : {14, 33}) slab(image, x - 13, y - high, 26, 3, Steel, Base);
}

// The wall has come apart, and slipped sideways.
void paintRift(Image& image, int x, int y, Dice& dice)
{
  for (int row = 0; row < 40; row += 2) {
    // Narrow at both ends and widest halfway, 8 to each side at row 20; each strip of 2 rows slips
    // sideways on its own.
    int half = 1 + int(7 * std::sin(row * pi / 40)), at = x + dice.below(9) - 4, line = y - 43 + row;
    image.fill(at - half - 2, line, 2 * half + 2, 2, colour(Cyan, Light));
    image.fill(at - half, line, 2 * half + 2, 2, colour(Magenta, Base));
    // Covers the middle of the two fills before it, which leaves 2 pixels of cyan on the left and
    // 2 of magenta on the right.
    image.fill(at - half, line, 2 * half, 2, colour(Dark, Outline));
    if (dice.chance(2)) image.fill(at + dice.below(30) - 20, line, 9, 1, colour(Magenta, Light));
  }
}

// Outside there is nothing but a red night.
void paintWindow(Image& image, int x, int y, Dice& dice)
{
  arch(image, x, y - 9, 12, 31, colour(Purple, Base));
  arch(image, x, y - 10, 10, 28, colour(Crimson, Deep));
  // Two lighter bands under the deep red make the sky glow towards the horizon.
  image.fill(x - 10, y - 21, 20, 6, colour(Crimson, Shadow));
  image.fill(x - 10, y - 15, 20, 5, colour(Crimson, Base));
  // The ranges keep the stars inside the curve of the arch and above the bands.
  for (int i = 0; i < 5; i++) image.set(x - 7 + dice.below(14), y - 33 + dice.below(12), colour(Pink, Highlight));
  image.fill(x - 1, y - 38, 2, 28, colour(Purple, Outline));
  image.fill(x - 10, y - 24, 20, 1, colour(Purple, Outline));
}

}
