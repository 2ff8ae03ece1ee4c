// Decorations that don't grow: stones, statues and balloons.
#include "art/creature/design.h"
#include "art/creature/sprite.h"
#include "art/decor/decor.h"
#include "art/decor/kit.h"
#include "art/parts/lists.h"
#include "art/people/people.h"
#include "art/props/props.h"

namespace art::decor {
namespace {

// Flat faces between three rings of corners.
void boulder(Canvas& c, Vec3 foot, Vec3 size, Material material, uint32_t seed = 1)
{
  constexpr int corners = 8;
  // From the foot up: the rock is widest at 0.42 of its height, and the last ring has no reach, so
  // its corners all meet in one point at the top.
  constexpr double heights[] = {0, 0.42, 0.84, 1}, reaches[] = {0.85, 1, 0.62, 0};
  auto corner = [&](int ring, int i) {
    // The remainder makes corner 8 the same as corner 0, which closes the ring. Each ring is
    // turned by 0.4 of a step against the one below.
    double angle = (i % corners + ring * 0.4) * fullCircle / corners;
    // The factor, between 0.86 and 1.105, depends only on seed, ring and corner. Neighbouring
    // faces ask for the same corner separately and must get the same point, or the rock would show
    // gaps.
    double ragged = 0.86 + scramble(seed * 97 + uint32_t(ring * corners + i % corners)) % 8 * 0.035;
    return foot + Vec3{std::cos(angle) * reaches[ring] * ragged * size.x,
                       heights[ring] * size.y * (ring < 3 ? ragged : 1), std::sin(angle) * reaches[ring] * size.z};
  };
  int surface = c.newSurface(0.8);
  auto face = [&](Vec3 a, Vec3 b, Vec3 d) {
    // One light value for all three corners keeps the face flat. The order a, b, d decides which
    // way the normal points, so callers must keep it for the normal to face outwards. The light
    // comes from the upper right and the front.
    double light = dot(unit(cross(d - a, b - a)), Vec3{0.45, 0.8, 0.4});
    c.triangle({a, light}, {b, light}, {d, light}, material, surface);
  };
  for (int ring = 0; ring < 3; ring++)
    for (int i = 0; i < corners; i++) {
      face(corner(ring, i), corner(ring, i + 1), corner(ring + 1, i));
      // The top ring is a single point, so a second triangle there would have no area.
      if (ring < 2) face(corner(ring, i + 1), corner(ring + 1, i + 1), corner(ring + 1, i));
    }
}

void pebbles(Canvas& c, double apart, Ramp ramp)
{
  boulder(c, {-apart, 0, 7}, {3.4, 4, 3}, matte(ramp), 5);
  boulder(c, {apart, 0, 6}, {4.6, 5.5, 3}, matte(ramp), 6);
}

// The clumps are centred by integer division and sink by 0.9 for each step from the middle. A
// count of 7 runs from -3 to 3, but 4 runs from -2 to 1 and lies slightly to the left.
void moss(Canvas& c, Vec3 centre, int count)
{
  for (int i = 0; i < count; i++)
    blob(c, centre + Vec3{(i - count / 2) * 3.4, std::sin(i * 2.4) * 1.6 - std::abs(i - count / 2) * 0.9, 0},
         {3.6, 2.4, 4}, matte(Green, i % 2));
}

// Draws a line without an outline. The depth of the points is up to the caller, who has to place
// them in front of the rock's face.
void carving(Canvas& c, const std::vector<Ball>& line, Material material) { c.chain({}, line, material, neverLine); }

// Fits a prop drawer to the table's signature. The fixed seed gives the same prop on every call.
template <PropDrawer* draw> void prop(Canvas& c)
{
  Dice dice(3);
  draw(c, dice);
}

void fossil(Canvas& c)
{
  boulder(c, {}, {21, 29, 6}, matte(Tan, -1), 4);
  Material bone = matte(Bone, 1);
  carving(c, {{-15, 7, 8, 0.5}, {-8, 14, 8, 1}, {0, 17, 8, 1.1}, {7, 15, 8, 1}}, bone);
  for (double x : {-7.0, -3.0, 1.0}) carving(c, {{x, 16 + x / 4, 8, 0.7}, {x + 1, 8, 8, 0.5}}, bone);
  blob(c, {10, 14, 8}, {5.5, 3.8, 2}, bone);
  bead(c, {9.5, 15, 9.6}, 1.2, matte(Brown, -2), neverLine);
}

void steppingStone(Canvas& c)
{
  drum(c, {}, {15, 14}, 5, matte(Steel));
  pebbles(c, 18, Steel);
}

void mossyRock(Canvas& c)
{
  boulder(c, {}, {16, 20, 9}, matte(Grey));
  moss(c, {0, 17, 4}, 7);
  bead(c, {4, 22, 7}, 1.6, matte(Pink, 1));
}

void splitRock(Canvas& c)
{
  boulder(c, {-9, 0, 0}, {9, 27, 8}, matte(Grey), 2);
  boulder(c, {10, 0, 0}, {9, 22, 8}, matte(Grey), 3);
  // The sprout stands at 0.5, midway between the two rocks at -9 and 10.
  for (double way : bothWays) drawLeaf(c, {0.5, 0, 9}, {0.5 + way * 5, 9, 9}, {way, -0.4, 0}, 2, matte(Lime));
}

void sittingStone(Canvas& c)
{
  blob(c, {0, 7, 0}, {15, 8, 10}, matte(Bone));
  blob(c, {0, 15.5, 1}, {10, 3, 8}, matte(Red));
  for (double way : bothWays) bead(c, {way * 10, 14, 6}, 1.4, matte(Gold));
}

void sandBoulder(Canvas& c)
{
  // Layers are 4.4 apart and 8 tall, so they overlap. The second is the widest at 16, and the half
  // widths above it shrink to 13.4, 10.8 and 8.2.
  for (int layer = 0; layer < 5; layer++)
    blob(c, {layer % 2 * 2.0, 3 + layer * 4.4, 0}, {16.0 - std::abs(layer - 1) * 2.6, 4, 9},
         matte(layer % 2 ? Skin : Tan));
  blob(c, {15, 1, 6}, {8, 2.4, 4}, matte(Cream));
}

void lavaRock(Canvas& c)
{
  boulder(c, {}, {16, 23, 8}, matte(Char), 7);
  carving(c, {{0, 21, 7, 1.4}, {-3, 14, 9, 1}, {1, 9, 10, 1.1}, {-2, 1, 10, 1.6}}, matte(Orange, 1));
  // The side cracks start at points of the main crack, {-3, 14, 9} here and {1, 9, 10} below. If
  // the main crack moves, these must move with it.
  carving(c, {{-3, 14, 9, 0.7}, {-10, 10, 9, 0.5}}, matte(Red, 1));
  carving(c, {{1, 9, 10, 0.7}, {8, 12, 9, 0.7}, {11, 6, 9, 0.5}}, matte(Red, 1));
}

void iceBlock(Canvas& c)
{
  // A box is given by its centre and half sizes, so a centre at 11 with a half height of 11 stands
  // on the ground.
  c.box(Frame{.origin = {0, 11, 0}}.turnedToViewer(0.35), {11, 11, 10}, glossy(Ice), 0.4);
  for (double x : {-9.0, -5.0}) carving(c, {{x, 12, 14, 0.5}, {x + 5, 18, 14, 0.5}}, matte(White, 2));
  for (double x : {-13.0, 12.0}) blob(c, {x, 1.4, 9}, {6, 2.6, 4}, matte(White));
}

void stoneArch(Canvas& c)
{
  // Blocks 7 tall at steps of 7.5 leave a joint of 0.5 between them. The bottom one is wider, as a
  // foot.
  for (int i = 0; i < 4; i++)
    for (double way : bothWays) block(c, {way * 17, i * 7.5, i % 2 * 0.8}, {i ? 8.5 : 11, 7, 9}, matte(Grey, -(i % 2)));
  // Seven stones share the half circle, each at the middle of its part. They sit 17 from the
  // centre, which is also where the pillars stand, so both ends meet them. Stone 3 is at a quarter
  // turn, the very top, and is the larger keystone.
  for (int i = 0; i < 7; i++)
    c.box(Frame{.origin = {0, 29, i % 2 * 0.8}}.pitched((i + 0.5) * pi / 7).moved(17, 0), {i == 3 ? 6 : 4.4, 4, 4.5},
          matte(Grey, i % 2), 0.3);
  moss(c, {-15, 2, 5}, 3);
}

void starRock(Canvas& c)
{
  boulder(c, {}, {15, 19, 8}, matte(Navy), 9);
  star(c, {3, 22, 6}, 9, Yellow);
  // The remainder scatters the specks without dice: the heights are 4, 9, 6, 11, 8 and 5.
  for (int i = 0; i < 6; i++) bead(c, {i * 4.0 - 10, 4.0 + i * 5 % 8, 9}, 0.8, matte(Gold, 2), neverLine);
}

void ironBoulder(Canvas& c)
{
  boulder(c, {}, {17, 22, 8}, glossy(Steel, -1), 11);
  for (int i = 0; i < 4; i++) blob(c, {i * 6.0 - 10, 5.0 + i * 7 % 10, 7.4}, {3, 2, 1}, matte(Orange, -1), neverLine);
  rod(c, {8, 17, 5}, {16, 26, 5}, 0.7, glossy(White)); // a spoon could not resist
  blob(c, {17, 27.5, 5}, {2.4, 3, 1}, glossy(White));
}

void stalagmite(Canvas& c)
{
  for (auto [x, height] : {std::pair{0.0, 42.0}, {-9, 22}, {9, 15}})
    for (double y = 0; y < height; y += 6)
      drum(c, {x, y, std::abs(x) / 2}, {(height - y) * 0.16 + 1.6, (height - y - 6) * 0.16 + 1.2}, 6, matte(Tan));
}

void coralRock(Canvas& c)
{
  prop<drawCoral>(c);
  boulder(c, {0, 0, 3}, {12, 7, 6}, matte(Bone), 2);
  star(c, {6, 4, 10}, 3.6, Orange);
}

void cairn(Canvas& c)
{
  double y = 0;
  for (int i = 0; i < 5; i++) {
    double half = 4.4 - i * 0.5;
    blob(c, {i % 2 * 3.0 - 1, y + half, 0}, {13 - i * 2.3, half, 7.0 - i}, matte(i % 2 ? Steel : Grey), 0.2);
    // Moves up by 1.85 half heights instead of 2, so each stone sinks a little into the one below.
    // The first has a half height of 4.4, and the next starts at 8.14.
    y += half * 1.85;
  }
}

void milestone(Canvas& c)
{
  block(c, {}, {16, 20, 7}, matte(Bone));
  blob(c, {0, 20, 0}, {8.2, 7, 3.8}, matte(Red), 0.2);
  // The arrow is one unbroken line, so it returns to its tip at {4, 13} before drawing the second
  // barb.
  carving(c, {{-4, 13, 4, 0.6}, {4, 13, 4, 0.6}, {1.5, 15.5, 4, 0.6}, {4, 13, 4, 0.6}, {1.5, 10.5, 4, 0.6}},
          matte(Char));
  moss(c, {-3, 2, 4}, 4);
}

void geode(Canvas& c)
{
  blob(c, {0, 14, 0}, {15, 14, 4}, matte(Grey));
  blob(c, {0, 14, 4}, {11.5, 10.5, 1}, matte(Purple, -2), 0.2);
  for (int i = 0; i < 11; i++) {
    Vec3 out{std::cos(i * fullCircle / 11), std::sin(i * fullCircle / 11) * 0.92, 0}, middle{0, 14, 6};
    // The crystals grow inwards from the rim and stop 2 or 4 from the middle by turns, which
    // leaves a small hollow.
    drawCrystal(c, middle + out * 11, middle + out * (2.0 + i % 2 * 2), 2.4, i % 2 ? Violet : Purple);
  }
  pebbles(c, 12, Grey);
}

void singingStone(Canvas& c)
{
  blob(c, {0, 12, 0}, {11, 12.5, 8}, glossy(Teal));
  for (double way : bothWays)
    carving(c, {{way * 6, 15, 7, 0.5}, {way * 4, 16.5, 8, 0.5}, {way * 2, 15, 8, 0.5}}, matte(Teal, -3));
  blob(c, {0, 9, 8}, {2, 2.8, 0.6}, matte(Teal, -3), neverLine);
  c.chain({}, {{16, 23, 0, 0.6}, {16, 32, 0, 0.6}, {19.5, 29.5, 0, 0.7}}, matte(Gold, 1), 0.5);
  bead(c, {14.4, 23, 0}, 2.2, matte(Gold, 1));
}

void swampSlab(Canvas& c)
{
  boulder(c, {}, {21, 10, 9}, matte(Olive, -1), 3);
  moss(c, {-5, 8, 4}, 5);
  rod(c, {10, 7, 2}, {10, 13, 2}, 1.1, matte(Cream));
  blob(c, {10, 14, 2}, {4.4, 2.4, 4}, glossy(Violet));
}

// The tables hold four balloons, so count may be at most 4.
template <int count> void balloons(Canvas& c)
{
  constexpr Ramp ramps[] = {Red, Blue, Yellow, Green};
  constexpr Vec3 places[] = {{-7, 42, 3}, {7, 49, 0}, {-9, 57, -4}, {12, 35, 5}};
  block(c, {}, {7, 6, 6}, matte(Gold));
  for (int i = 0; i < count; i++) {
    // The string ends 9 below the balloon's centre, just under its lower edge at 8.4, where the
    // knot is drawn.
    rod(c, {0, 5, 0}, places[i] - Vec3{0, 9, 0}, 0.3, matte(White));
    blob(c, places[i], {7, 8.4, 6}, glossy(ramps[i]));
    bead(c, places[i] - Vec3{0, 9, 0}, 1.2, matte(ramps[i]));
  }
}

// Keeps light and shade, and takes the colour away.
void castIn(Image& picture, Ramp ramp)
{
  for (Colour& pixel : picture.pixels) {
    // The weights 3, 5 and 2 add up to 10, so the result stays within 0 to 255. Parts of 200, 100
    // and 50 give 120, which falls in Base.
    int brightness = int((pixel >> 16 & 255) * 3 + (pixel >> 8 & 255) * 5 + (pixel & 255) * 2) / 10;
    // Empty pixels stay empty; otherwise the whole background would turn into metal.
    if (pixel)
      pixel = colour(ramp, brightness < 42    ? Outline
                           : brightness < 72  ? Deep
                           : brightness < 115 ? Shadow
                           : brightness < 175 ? Base
                                              : Light);
  }
}

// The height has to be changed before the figure takes on the body. The species must exist,
// because the result of the search is used directly.
Cutout posed(Figure& figure, Id species, double height)
{
  Anatomy body = design(*findSpecies(species));
  body.height = height;
  figure.become(body);
  return drawFrame(figure, Action::Idle, 0, 8);
}

}

// The statue items 77, 78 and 633 have no row here, which is how drawDecoration comes to call
// drawStatue. A row with one of these numbers would take their place.
const std::vector<Decoration> stones = {
    {102, fossil},
    {122, steppingStone},
    {123, mossyRock},
    {124, splitRock},
    {125, sittingStone},
    {126, prop<drawIceCrystals>, 1.5},
    {127, sandBoulder},
    {.item = 128, .draw = lavaRock, .shines = true},
    {129, iceBlock},
    {130, stoneArch, 1.5},
    {131, starRock},
    {132, ironBoulder},
    {133, stalagmite},
    {134, coralRock, 1.8},
    {135, cairn},
    {136, milestone},
    {137, geode},
    {138, singingStone},
    {139, swampSlab},
    {630, balloons<2>, 1.3, 0.05},
    {631, balloons<4>, 1.3, 0.05},
    {637, prop<drawGravestone>, 2},
};

Image drawStatue(Figure& figure, int item)
{
  constexpr int hatchling = 77, hero = 78, founder = 633;
  constexpr int hatchlingSitter = 2, heroSitter = 164;
  // Any other number gives an empty picture instead of a statue.
  if (item != hatchling && item != hero && item != founder) return {};
  Character keeper = inventResident(12);
  keeper.build = grown, keeper.outfit = Outfit::Coat, keeper.height = 66, keeper.arms = {1.8, 0.2};
  Cutout sitter = item == founder ? drawPerson(figure, keeper)
                  : item == hero  ? posed(figure, heroSitter, 58)
                                  : posed(figure, hatchlingSitter, 28);
  // The sitter is cast before it is placed, so the plinth keeps its own colours and its gold
  // plate.
  castIn(sitter.image, item == founder ? Gold : Steel);
  Image statue(Canvas::width, Canvas::height);
  built(figure, 1, [](Canvas& c) {
    block(c, {}, {38, 5, 22}, matte(Steel, -1));
    block(c, {0, 5, 0}, {30, 12, 17}, matte(Steel));
    block(c, {0, 17, 0}, {36, 3, 21}, matte(Steel));
    block(c, {0, 8, 9}, {15, 6, 1}, matte(Gold));
  }).drawOn(statue, Canvas::groundX, Canvas::groundY);
  // The plinth is 5 + 12 + 3 = 20 tall, and the sitter is raised by that much to rest on top.
  // Change both together.
  sitter.drawOn(statue, Canvas::groundX, Canvas::groundY - 20);
  return statue;
}

}
