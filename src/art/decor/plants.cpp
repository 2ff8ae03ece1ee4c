// Decorations that grow.
#include "art/decor/decor.h"
#include "art/decor/kit.h"
#include "art/props/props.h"

#include <tuple>

namespace art::decor {
namespace {

// Builds plants from simple solids on a canvas where y rises from the ground at 0 and larger z
// lies nearer the viewer. The helpers at the top make pots, stems, blossoms, leaf fans and tree
// parts, and one function for each plant places them by small formulas over a loop index. Nothing
// is kept between calls and the dice have fixed seeds, so a plant can be drawn again for another
// frame or an icon. The table at the end ties item numbers to these functions, and the sprite code
// looks them up there.
void pot(Canvas& c, double radius, double height, Ramp ramp)
{
  drum(c, {}, {radius * 0.72, radius}, height, matte(ramp));
  // The rim starts 2.6 below the top and is 2.8 tall, so it ends 0.2 above the body and covers its
  // edge.
  drum(c, {0, height - 2.6, 0}, {radius + 0.9, radius + 0.9}, 2.8, matte(ramp));
}

void planter(Canvas& c, double width, Ramp ramp)
{
  block(c, {}, {width, 7, 9}, matte(ramp));
  // The lip spans 6 to 8 and overlaps the body, which ends at 7. Stems that start at 7 therefore
  // have their cut ends hidden inside it.
  block(c, {0, 6, 0}, {width + 2, 2, 11}, matte(ramp));
}

void turf(Canvas& c, double half, Ramp ramp = Green)
{
  // The step of 4.5 is less than a clump's full width of 9.2, so the clumps merge. With half = 13
  // they stand at -13, -8.5, -4, 0.5, 5 and 9.5, and the last one reaches to 14.1.
  for (double x = -half; x <= half; x += 4.5) blob(c, {x, 1.2, std::sin(x) * 2}, {4.6, 2.6, 4}, matte(ramp, -1));
}

void stem(Canvas& c, Vec3 from, Vec3 to) { rod(c, from, to, 0.55, matte(Green)); }

void blossom(Canvas& c, Vec3 centre, double radius, int petals, Ramp ramp, Ramp heart)
{
  int ring = c.newSurface(0.6);
  // A petal covers 0.2 to 1.04 of the radius and gets thinner as the count grows: radius 4.6 with
  // 7 petals gives a half width of about 1.1.
  for (int i = 0; i < petals; i++)
    c.ellipsoid(Frame{.origin = centre}.pitched(i * fullCircle / petals), {radius * 0.62, 0, 0},
                {radius * 0.42, radius * 1.7 / petals, 0.6}, matte(ramp, 1), ring);
  // The heart reaches 0.4 of the radius and sits nearer the viewer, so it hides the inner ends of
  // the petals.
  blob(c, centre + Vec3{0, 0, 0.8}, {radius * 0.4, radius * 0.4, 1}, matte(heart), neverLine);
}

// Blades that fan out from one point.
void rosette(Canvas& c, Vec3 root, double length, double halfWidth, int count, double spread, Material material)
{
  for (int i = 0; i < count; i++) {
    // Spaces the blades evenly from -spread to +spread, measured from straight up. Five blades
    // with a spread of 0.65 stand at -0.65, -0.325, 0, 0.325 and 0.65. It divides by count - 1, so
    // count must be at least 2.
    double angle = (i / (count - 1.0) * 2 - 1) * spread;
    Vec3 out{std::sin(angle), std::cos(angle), i % 2 * 0.3};
    // Overwrites whatever shade the caller chose, in this function's own copy: even blades get -1
    // and odd ones 0, which tells neighbours apart.
    material.shade = i % 2 - 1;
    // The vector {out.y, -out.x, 0} is the blade's direction turned a quarter circle in the
    // picture plane, so the leaf's width lies across its length.
    drawLeaf(c, root, root + out * length, {out.y, -out.x, 0}, halfWidth, material);
  }
}

// Tufts of leaves over the front of an oval.
void crown(Canvas& c, Vec3 centre, double across, double up, double tuft, Ramp ramp)
{
  constexpr int count = 26;
  for (int i = 0; i < count; i++) {
    // The square root spreads the tufts evenly over the area instead of crowding the middle. A
    // turn of 2.4 radians is close to the golden angle, so they don't line up in spokes.
    double out = std::sqrt(i / (count - 1.0)), angle = i * 2.4, y = std::sin(angle) * out;
    // The z term makes a dome: the middle tuft stands 0.6 * across forward and those at the edge
    // stand at 0.
    Vec3 place{std::cos(angle) * out * across, y * up, (1 - out * out) * across * 0.6};
    bead(c, centre + place, tuft * (1 + i % 3 * 0.12), matte(ramp, y < -0.4 ? -1 : 0), 1.6);
  }
}

// The branches leave the trunk at its bend, at 0.6 of the height, and end 11 to each side and 3
// above the top whatever the radius. A crown has to be placed low and wide enough to cover those
// tips; for the oak they are at y = 31.
void trunk(Canvas& c, double height, double radius, Ramp bark = Brown)
{
  int wood = c.newSurface(1.2);
  c.chain({}, {{0, radius, 0, radius * 1.15}, {1, height * 0.6, 0, radius * 0.85}, {0, height, 0, radius * 0.7}},
          matte(bark), wood);
  for (double way : bothWays) {
    c.capsule({{0, 4, 0}, radius * 0.7}, {{way * radius * 2.2, 0.8, 1}, 1}, matte(bark), wood);
    c.capsule({{1, height * 0.6, 0}, radius * 0.6}, {{way * 11, height + 3, 0}, 1.2}, matte(bark), wood);
  }
}

// Gives a prop drawer, which also wants dice, the plain canvas signature that the table takes. The
// dice start afresh from the same seed on each call, so separately drawn frames agree.
template <PropDrawer* draw, uint32_t seed = 3> void prop(Canvas& c)
{
  Dice dice(seed);
  draw(c, dice);
}

void meatField(Canvas& c)
{
  planter(c, 34, Brown);
  for (int i = -1; i <= 1; i++) {
    double x = i * 11, size = i ? 3.6 : 5.4;
    rod(c, {x, 8, 0}, {x, 15 + size * 2.4, 0}, 1.1, matte(Bone));
    blob(c, {x, 12 + size, 0}, {size, size * 1.15, size}, glossy(Red, -1));
    for (double way : bothWays) bead(c, {x + way * 1.3, 15.6 + size * 2.4, 0}, 1.6, matte(Bone));
    rosette(c, {x, 8, 3}, 7, 1.8, 2, 1.1, matte(Lime));
  }
}

void fern(Canvas& c)
{
  pot(c, 7, 11, Orange);
  for (int frond = -3; frond <= 3; frond++)
    for (int i = 1; i <= 6; i++) {
      // The drop grows with the square of both frond and i, which bends the outer fronds over. At
      // i = 6 the middle frond is at 35.2, while frond 3 has come down to about 17.4.
      Vec3 place{frond * i * 1.0, 10 + i * 4.2 - frond * frond * i * i * 0.055, 3.0 - std::abs(frond)};
      blob(c, place, {3.6 - i * 0.36, 1.8, 1}, matte(frond % 2 ? Green : Lime), 0.3);
    }
}

void daisies(Canvas& c)
{
  turf(c, 13);
  for (int i = -2; i <= 2; i++) {
    // Odd flowers are tall and stand at the back, even ones short and in front, so the heads don't
    // cover each other.
    Vec3 head{i * 7.0, i % 2 ? 18.0 : 11.0, i % 2 ? 0.0 : 4.0};
    stem(c, {i * 5.0, 2, 0}, head - Vec3{0, 0, 1});
    blossom(c, head, 4.6, 7, White, Yellow);
  }
}

void tulips(Canvas& c)
{
  planter(c, 34, White);
  for (int i = -2; i <= 2; i++) {
    // This groups as ((i % 2 * i) % 2) * 3. Multiplying by i cancels the negative remainder of -1,
    // so both odd tulips reach 26 and the others 23.
    Vec3 head{i * 7.0, 23.0 + i % 2 * i % 2 * 3, 0};
    Material petals = matte(i % 2 ? Pink : Red);
    stem(c, {head.x, 7, 0}, head);
    rosette(c, {head.x, 7, 1}, 11, 1.5, 2, 0.3, matte(Lime));
    for (double x : {-1.4, 1.4, 0.0})
      c.capsule({head + Vec3{x * 0.6, 0, x ? 0.0 : 1.0}, 2.1}, {head + Vec3{x * 1.6, 5, 0}, 0.6}, petals, 0.4);
  }
}

void sunflower(Canvas& c)
{
  pot(c, 6.5, 10, Blue);
  rod(c, {0, 9, 0}, {1, 44, 0}, 1.1, matte(Green));
  for (int i = 0; i < 4; i++)
    drawLeaf(c, {0, 15 + i * 5.0, 1}, {i % 2 ? 13.0 : -13.0, 20 + i * 5.0, 2}, {0, 1, 0}, 3.6, matte(Green));
  blossom(c, {1, 48, 3}, 12, 13, Gold, Brown);
}

void cactus(Canvas& c)
{
  pot(c, 9, 8, Tan);
  for (double x : {-6.0, 6.0, -3.0, 3.0, 0.0})
    blob(c, {x, 16, 4 - std::abs(x) * 0.7}, {4.4, 10 - std::abs(x) * 0.3, 6}, matte(Green), 0.2);
  // The integer division i / 4 picks one of three rows and i % 4 one of four columns. For i = 5
  // that gives x = -2.4 and y = 11 + 4.4 + 1 = 16.4. Depth 10 is the front of the middle rib, 4 +
  // 6.
  for (int i = 0; i < 12; i++) c.mark({i % 4 * 4.6 - 7, 11.0 + i / 4 * 4.4 + i % 2, 10}, colour(Cream, Light));
  blossom(c, {3, 27, 6}, 4.6, 6, Magenta, Yellow);
}

void bamboo(Canvas& c)
{
  pot(c, 8, 10, Navy);
  for (int i = -1; i <= 1; i++)
    for (int joint = 0; joint < (i ? 5 + i : 7); joint++) {
      Vec3 foot{i * (4 + joint * 0.3), 10 + joint * 7.0, 0};
      drum(c, foot, {1.7, 1.5}, 6.2, matte(Lime));
      // Joints are 7 apart but only 6.2 tall; this ring from 6 to 7 closes the gap.
      drum(c, foot + Vec3{0, 6, 0}, {2, 2}, 1, matte(Green));
      if (joint > 1)
        drawLeaf(c, foot + Vec3{0, 6, 2}, foot + Vec3{(joint + i) % 2 ? 11.0 : -11.0, 10, 3}, {0, 1, 0}, 1.7,
                 matte(Green));
    }
}

void toadstools(Canvas& c)
{
  turf(c, 16);
  // The first entry fixes the type for the bare braces after it, so its numbers must stay written
  // as doubles.
  for (auto [x, z, size] : {std::tuple{-15.0, 2.0, 0.8}, {-6, -4, 1.4}, {8, -3, 1.1}, {16, 3, 0.7}, {0, 6, 0.65}}) {
    rod(c, {x, 2, z}, {x, 10 * size, z}, 1.8 * size, matte(Cream));
    blob(c, {x, 10 * size, z}, Vec3{6, 5, 6} * size, cut(patterned(matte(Red), Spots, White, 1.2), {{0, 1, 0}, -0.1}));
  }
}

void reeds(Canvas& c)
{
  for (int i = -3; i <= 3; i++) {
    Vec3 top{i * 3.0, 38.0 - std::abs(i) * 3 + i % 2 * 2, 0};
    // The stalks start on the opposite side from their tops and cross near y = 12, like a sheaf.
    // The red band at 10 to 13 goes round that narrow waist.
    c.chain({}, {{-i * 1.4, 0, 0, 0.8}, {i * 0.4, 12, 0, 0.8}, {top, 0.5}}, matte(i % 2 ? Olive : Green), 0.4);
    rod(c, top, top + Vec3{i * 0.5, 5, 0}, 1.4, matte(Brown));
  }
  drum(c, {0, 10, 0}, {2.8, 2.8}, 3, matte(Red));
}

void roses(Canvas& c)
{
  crown(c, {0, 13, 0}, 12, 8, 4.4, Green);
  for (int i = 0; i < 7; i++) {
    Vec3 place{std::cos(i * 2.4) * (3 + i * 1.6), 15 + std::sin(i * 2.4) * (2 + i * 1.1), 13};
    bead(c, place, 3, matte(Crimson));
    bead(c, place + Vec3{0, 0.4, 2.4}, 1.3, matte(Red, 1), 0.2);
  }
}

void ivyArch(Canvas& c)
{
  for (int i = 0; i <= 44; i++) {
    // The bend reaches a quarter circle at |share| = 1 / 2.2, about 0.45. Up to there the path is
    // the curved top, and beyond it x stays at 19 while y falls straight. So i = 22 is the peak at
    // y = 50, and i = 44 the right foot at about 2.2.
    double share = i / 22.0 - 1, bend = std::min(1.0, std::abs(share) * 2.2) * pi / 2;
    Vec3 place{std::copysign(std::sin(bend) * 19, share),
               33 + std::cos(bend) * 17 - std::max(0.0, std::abs(share) - 0.45) * 56, 0};
    bead(c, place + Vec3{std::sin(i * 2.4) * 2, 0, i % 3 * 1.0}, 3.2, matte(Green, -(i % 2)), 1.0);
    if (i % 5 == 2) bead(c, place + Vec3{0, 0, 6}, 1.4, matte(White, 1));
  }
}

void lavender(Canvas& c)
{
  planter(c, 30, Tan);
  for (int i = -5; i <= 5; i++) {
    Vec3 tip{i * 3.0, 21.0 + (i * i * 7) % 6, i % 2 * 2.0};
    stem(c, {i * 2.3, 7, 0}, tip);
    for (int bud = 0; bud < 3; bud++) bead(c, tip + Vec3{0, bud * 2.4 - 2, 1}, 1.7 - bud * 0.3, matte(Violet, bud % 2));
  }
}

void clover(Canvas& c)
{
  turf(c, 13);
  for (int i = -2; i <= 2; i++) {
    Vec3 head{i * 7.0, i ? 8.0 + std::abs(i) % 2 * 3 : 19.0, 4.0 + i % 2};
    stem(c, {i * 5.0, 1, 2}, head - Vec3{0, 0, 1});
    for (int leaf = 0, count = i ? 3 : 4; leaf < count; leaf++) {
      // Four leaves are turned by an eighth of a circle to sit on the diagonals; with three, the
      // first points straight up.
      double angle = leaf * fullCircle / count + (i ? 0 : pi / 4);
      blob(c, head + Vec3{std::sin(angle) * 2.9, std::cos(angle) * 2.9, leaf * 0.3}, {2.3, 2.3, 1},
           matte(i ? Green : Lime), 0.2);
    }
  }
}

void snowdrops(Canvas& c)
{
  turf(c, 10, Ice);
  for (int i = -1; i <= 1; i++) {
    // The stems are shifted 2 to the left because their heads hang 4.5 to the right.
    double x = i * 9 - 2, top = i ? 18 : 24;
    c.chain({}, {{x, 2, 0, 0.6}, {x, top - 2, 0, 0.6}, {x + 2, top, 0, 0.6}, {x + 4.5, top - 2, 0, 0.9}}, matte(Green),
            0.5);
    rosette(c, {x, 2, 1}, 10, 1.3, 2, 0.35, matte(Green));
    for (double way : {-1.0, 1.0, 0.0})
      c.capsule({{x + 4.5, top - 3, 1}, 1}, {{x + 4.5 + way * 2, top - 7, 2}, 1.4}, matte(White, 1), 0.5);
  }
}

void thistle(Canvas& c)
{
  rosette(c, {0, 1, 2}, 15, 2.4, 7, 1.35, matte(Teal));
  for (int i = -1; i <= 1; i++) {
    Vec3 head{i * 9.0, i ? 22.0 : 31.0, 0};
    stem(c, {}, head);
    rosette(c, head + Vec3{0, 1.5, 0}, 8, 1.6, 5, 0.65, matte(Purple));
    bead(c, head + Vec3{0, 0, 1}, 3.2, patterned(matte(Green), Spots, Lime, 2));
  }
}

void aloe(Canvas& c)
{
  pot(c, 7.5, 9, Cream);
  for (int i = -3; i <= 3; i++)
    c.capsule({{i * 1.2, 10, i % 2 * 2.0}, 2.6}, {{i * 5.2, 33 - i * i * 1.6, i % 2 * 4.0}, 0.3},
              patterned(matte(Teal), Spots, White, 3), 0.5);
}

void palm(Canvas& c)
{
  prop<drawPalm>(c);
  pot(c, 8, 10, Red);
}

void lilyBowl(Canvas& c)
{
  drum(c, {}, {9, 17}, 9, glossy(Blue));
  blob(c, {0, 9, 0}, {15, 1.6, 15}, matte(Cyan, 1), 0.2);
  blob(c, {-4, 11, 4}, {9, 1.2, 7}, matte(Green));
  rosette(c, {-4, 11, 6}, 10, 2.8, 7, 1.2, matte(Pink));
  bead(c, {-4, 14, 9}, 1.8, matte(Yellow));
  blob(c, {10, 12, 6}, {3.6, 2.6, 3}, glossy(Lime)); // the frog has come
  for (double x : {8.4, 11.6}) bead(c, {x, 15, 7}, 1.3, matte(Lime)), c.mark({x, 15, 9}, colour(Char, Outline));
}

void oak(Canvas& c)
{
  trunk(c, 28, 4.4);
  crown(c, {0, 44, 0}, 19, 14, 7.4, Green);
}

void pine(Canvas& c)
{
  trunk(c, 12, 3);
  for (int tier = 0; tier < 6; tier++)
    for (int twig = -2; twig <= 2; twig++) {
      // Tiers are 9.5 apart but their twigs meet 19 higher, so each tier overlaps the one above.
      double reach = 9.5 - tier * 1.4, y = 10 + tier * 9.5;
      c.capsule({{twig * reach, y + std::abs(twig), 9.0 - tier - std::abs(twig) * 3}, 4.4 - tier * 0.4},
                {{0, y + 19, 0}, 1}, matte(Teal, -1), 1.0);
    }
}

void cherry(Canvas& c)
{
  trunk(c, 30, 3.4, Dark);
  crown(c, {0, 45, 0}, 23, 11, 6.4, Pink);
  for (int i = 0; i < 6; i++) blob(c, {i * 9.0 - 23, i % 2 ? 0.8 : 12.0 + i * 3, 8}, {1.6, 1, 1}, matte(Pink, 1));
}

void willow(Canvas& c)
{
  trunk(c, 36, 4.2);
  crown(c, {0, 50, 0}, 16, 7, 6, Lime);
  for (int i = -7; i <= 7; i++) {
    // The five middle strands end around 32 and leave the trunk in view. The outer ones hang to
    // between 11 and 14.
    double x = i * 3.6, end = std::abs(i) < 3 ? 32 + i % 2 * 3 : 10 + (i * i * 5) % 11;
    c.chain({}, {{x * 0.7, 54.0 - std::abs(i), 13, 2.2}, {x, 42, 14.0 + i % 2, 2}, {x * 1.05, end, 14, 0.8}},
            matte(i % 2 ? Lime : Green), 0.6);
  }
}

void ghostTree(Canvas& c)
{
  prop<drawDeadTree>(c);
  for (double x : {-1.0, 1.2}) blob(c, {x, 12, 3}, {0.5, 0.9, 0.5}, matte(Yellow, 2), neverLine);
}

void pumpkins(Canvas& c)
{
  pumpkin(c, {-10, 0, -4}, 11);
  pumpkin(c, {12, 0, -2}, 9);
  pumpkin(c, {2, 0, 10}, 5.5);
}

constexpr double breeze = 0.025;

}

// After the item number and the drawer come the optional zoom and sway. A sway above 0 is what
// makes the picture animated.
const std::vector<Decoration> plants = {
    {79, meatField},
    {103, fern},
    {104, daisies},
    {105, tulips},
    {106, sunflower, 1.3, breeze},
    {107, cactus},
    {108, bamboo},
    {109, toadstools},
    {110, reeds, 1.3, breeze},
    {111, roses},
    {112, ivyArch, 1.5},
    {113, lavender},
    {114, clover},
    {115, snowdrops},
    {116, thistle},
    {117, aloe},
    {118, palm, 1.5},
    {119, lilyBowl},
    {120, oak, 1.6},
    {121, pine, 1.5},
    {203, cherry, 1.6},
    {204, willow, 1.6},
    {.item = 634, .draw = [](Canvas& c) { pumpkin(c, {}, 13); }, .shines = true},
    {.item = 635, .draw = pumpkins, .shines = true},
    {636, ghostTree, 2.6, breeze},
};

}
