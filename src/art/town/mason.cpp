/*
 * Builds one building from simple solids on a borrowed canvas and turns it into a picture. Large
 * methods such as house() and stall() are put together from smaller ones, down to block(), coat()
 * and sheet(), which place their shapes at once. Boards and goods are flat: atop() finds their
 * spot at once but keeps the drawing in flats until finish(), which must come last. All share one
 * set of dice, so an added roll changes whatever is drawn after it. Larger z is nearer the viewer.
 */
#include "art/town/mason.h"

#include "art/easel.h"
#include "art/items/item.h"
#include "art/paint/stamp.h"
#include "art/parts/plate.h"
#include "art/text/writing.h"

namespace art {
namespace {

constexpr double groundFloor = 40, storey = 22, coating = 0.15;

double middle(Reach reach) { return (reach.from + reach.to) / 2; }
double half(Reach reach) { return (reach.to - reach.from) / 2; }
Reach around(double middle, double half) { return {middle - half, middle + half}; }
// A negative amount narrows the reach: 0 to 10 widened by -2 is 2 to 8.
Reach widened(Reach reach, double by) { return {reach.from - by, reach.to + by}; }
Reach between(Reach a, Reach b, double share) { return {mix(a.from, b.from, share), mix(a.to, b.to, share)}; }

}

Mason::Mason(Canvas& canvas, uint32_t seed, int level) : c(canvas), dice(seed), level(level)
{
  // The canvas is used for one drawing after another, so view, zoom and contents are set anew for
  // each.
  c.setView(0, 0.45);
  c.setZoom(1);
  c.clear();
  paint = c.newSurface(neverLine);
}

void Mason::finish(Image& picture)
{
  cutOut(c).drawOn(picture, Canvas::groundX, Canvas::groundY);
  // The flat pictures go on after the model and in the order they were asked for, so a later one
  // covers an earlier one.
  for (const auto& flat : flats) flat(picture);
}

double Mason::house(House house)
{
  // house is a copy, so the added storey stays within this call. It has to come before the eaves
  // are reckoned: one storey gives 40, two give 62, and two at level 3 give 84.
  if (level >= 3) house.storeys++;
  Reach x = around(0, house.half);
  double eaves = groundFloor + (house.storeys - 1) * storey;
  walls(x, {0, eaves}, house.wall);
  storefront(house);
  for (int floor = 1; floor < house.storeys; floor++) {
    double y = groundFloor + (floor - 1) * storey;
    block(widened(x, 1), {y - 1, y + 1}, {0, 1.5}, matte(house.trim), 0.4);
    for (double share : {-0.62, 0.0, 0.62}) window(house.half * share, y + 6);
  }
  double top = roof(house.roof, x, eaves, house.tiles, house.wall);
  grow(house, eaves);
  if (!house.emblem.empty()) {
    // A gable has a wall under its peak, so the emblem is hung there, smaller. On other roofs it
    // stands above the eaves.
    bool isInGable = house.roof == Roof::Gable;
    ware({0, eaves + (isInGable ? -1 : 3), 0}, house.emblem, isInGable ? 22 : 32);
  }
  if (!house.name.empty()) board({0, 34, 1}, house.name, house.trim);
  return top;
}

void Mason::storefront(const House& house)
{
  door(0, house.trim);
  // Rounded up, so the left window gets the odd one: three wares are split into two and one, a
  // single ware leaves the right window bare.
  size_t onTheLeft = (house.wares.size() + 1) / 2;
  if (house.wares.empty()) {
    for (double side : {-1, 1}) window(side * (house.half + 8) / 2, 11);
    return;
  }
  // The shop windows keep 11 from the middle, clear of the doorstep's 10. The house must be more
  // than 15 to each side, or these reaches would turn round.
  shopWindow({-house.half + 4, -11}, house.trim, {house.wares.begin(), house.wares.begin() + onTheLeft});
  shopWindow({11, house.half - 4}, house.trim, {house.wares.begin() + onTheLeft, house.wares.end()});
}

void Mason::grow(const House& house, double eaves)
{
  auto wing = [&](Reach x) {
    constexpr Reach z{-26, -5};
    walls(x, {0, 25}, house.wall, z);
    window(middle(x), 7, true, z.to);
    roof(house.roof == Roof::Flat ? Roof::Flat : Roof::Hipped, x, 25, house.tiles, house.wall, z);
  };
  // Levels build on each other: nothing is added below 2, the right wing at 2, and the left wing,
  // gold band, flags and lanterns at 4. The extra storey of level 3 comes from house().
  if (level >= 2) wing({house.half, house.half + 22});
  if (level < 4) return;
  wing({-house.half - 22, -house.half});
  block(around(0, house.half + 4), {eaves - 2.5, eaves}, {0, 5}, glossy(Gold), 0.4);
  for (double side : {-1, 1}) {
    flag({side * (house.half + 2), eaves, 3}, house.trim, 26);
    lantern({side * (house.half + 22), 22, -1});
  }
}

void Mason::stall(const Stall& stall)
{
  Reach x = around(0, stall.half);
  walls(x, {0, 34}, {Brown, Finish::Boards}, {-22, -16});
  walls(x, {0, 12}, {stall.counter, Finish::Boards}, {-6, 2});
  block(widened(x, 2), {12, 14}, {-8, 4}, matte(Brown), 0.4);
  // The posts end at 38, just under the cloth, which has come down to about 39 at their depth.
  for (double side : {x.from, x.to}) post(side, 2, 38, Cream);
  awning(widened(x, 4), 47, stall.cloth, stall.stripes, {-22, 5});
  wares(widened(x, -2), 12, 0, stall.wares);
  if (!stall.name.empty()) board({0, 53, -20}, stall.name, stall.cloth);
}

void Mason::block(Reach x, Reach y, Reach z, const Material& material, Surface surface)
{
  c.box({.origin = {middle(x), middle(y), middle(z)}}, {half(x), half(y), half(z)}, material, surface);
}

void Mason::coat(Reach x, Reach y, double z, const Material& material)
{
  // Lifts the paint a little off the face it covers, since at equal depth the two would compete.
  // Paint on top of paint needs a further step from the caller, as in door().
  z += coating;
  sheet({x.from, y.from, z}, {x.to, y.from, z}, {x.to, y.to, z}, {x.from, y.to, z}, material, paint, 0.3);
}

void Mason::sheet(Vec3 a, Vec3 b, Vec3 far, Vec3 d, const Material& material, Surface surface, double light)
{
  // The number is taken once so that both triangles belong to one surface; otherwise the diagonal
  // between them could be treated as an edge. The corners must be given in order around the sheet.
  int one = c.numberOf(surface);
  c.triangle({a, light}, {b, light}, {far, light}, material, one);
  c.triangle({a, light}, {far, light}, {d, light}, material, one);
}

void Mason::drum(Vec3 foot, double height, Reach radius, Ramp ramp, Ramp stripes)
{
  constexpr int sides = 20;
  int mantle = c.newSurface(0.7), lid = c.newSurface(0.7);
  auto at = [&](int side, double y, double far) {
    double angle = side * fullCircle / sides;
    return foot + Vec3{std::cos(angle) * far, y, std::sin(angle) * far};
  };
  // The sine of the wall's slope: 0 for a straight drum, positive when it narrows upwards and so
  // faces the sky more. Height and difference of radii must not both be 0.
  double lean = (radius.from - radius.to) / std::hypot(height, radius.from - radius.to);
  for (int i = 0; i < sides; i++) {
    // The sine peaks at an angle of about 0.97, to the front right, where a straight drum gets
    // about 0.64. The max() below keeps the far side from falling under -0.1.
    double light = 0.1 + 0.7 * lean + 0.75 * std::sin((i + 0.5) * fullCircle / sides + 0.6) - 0.2;
    Vec3 top = at(i, height, radius.to), next = at(i + 1, height, radius.to);
    // rampCount stands for no stripes. As the number of sides is even, the colours alternate all
    // the way round.
    sheet(at(i, 0, radius.from), at(i + 1, 0, radius.from), next, top,
          matte(stripes != rampCount && i & 1 ? stripes : ramp), mantle, std::max(-0.1, light));
    c.triangle({foot + Vec3{0, height, 0}, 0.9}, {top, 0.9}, {next, 0.9}, matte(ramp), lid);
  }
}

void Mason::post(double x, double z, double height, Ramp ramp, double radius)
{
  c.capsule({{x, 0, z}, radius}, {{x, height, z}, radius}, matte(ramp), 0.6);
}

void Mason::walls(Reach x, Reach y, Wall wall, Reach z)
{
  block(x, y, z, matte(wall.ramp), 0.6);
  pattern(x, y, z.to, wall);
  // Only walls that stand on the ground and are higher than 20 get a stone footing, which leaves
  // out counters and upper storeys.
  if (y.from == 0 && y.to > 20) block(widened(x, 0.6), {0, 3}, {z.to - 1, z.to + 0.8}, matte(Grey), 0.3);
}

void Mason::pattern(Reach x, Reach y, double z, Wall wall)
{
  Material darker = matte(wall.ramp, -1), lighter = matte(wall.ramp, 1);
  switch (wall.finish) {
  case Finish::Plaster:
    // The number of flecks follows the area: a wall 84 wide and 40 high gets 42 * 20 / 90, so 9.
    for (int i = int(half(x) * half(y) / 90); i > 0; i--)
      coat(around(dice.between(x.from + 4, x.to - 4), 2.5), around(dice.between(y.from + 2, y.to - 2), 1), z, lighter);
    break;
  case Finish::Timbered:
    for (double share : {0.0, 0.36, 0.64, 1.0})
      coat(around(mix(x.from + 1.2, x.to - 1.2, share), 1.2), y, z, matte(Brown));
    for (double at = y.from + 28; at < y.to - 4; at += 11) coat(x, {at, at + 2}, z, matte(Brown));
    break;
  case Finish::Bricks:
    for (double at = y.from; at + 4 <= y.to; at += 4.45)
      for (double left = x.from + dice.between(0, 8); left + 7 < x.to; left += dice.between(10, 20))
        coat({left, left + 7}, {at + 1, at + 3.8}, z, dice.chance(5) ? lighter : darker);
    break;
  case Finish::Boards:
    for (double at = x.from + 5; at < x.to - 2; at += 6) coat({at, at + 1}, y, z, darker);
    break;
  case Finish::Logs:
    // With radius 2.9 around z - 2 the logs bulge 0.9 out of the wall.
    for (double at = y.from + 2.5; at < y.to; at += 5.5)
      c.capsule({{x.from, at, z - 2}, 2.9}, {{x.to, at, z - 2}, 2.9}, matte(wall.ramp), 0.6);
    break;
  case Finish::Panels:
    for (double at = x.from + 13; at < x.to - 4; at += 14) coat({at, at + 1}, y, z, darker);
    for (double at = y.from + 13; at < y.to - 4; at += 13.3) coat(x, {at, at + 1.1}, z, darker);
    break;
  }
}

// Rows of tiles that rise from the eaves in front to the ridge behind.
void Mason::slope(Reach eaves, Reach ridge, Reach y, Reach z, Ramp tiles)
{
  // Here z runs from front to back, so z.from is the larger. A wing's hipped roof rises 7.7 over a
  // depth of 13.5, which gives (7.7 + 6.75) / 5, so 2 rows.
  int rows = std::max(2, int((y.to - y.from + (z.from - z.to) / 2) / 5)), surface = c.newSurface(0.6);
  // share is the part of the slope to cover, from 0 at the eaves to 1 at the ridge; left and right
  // hold the x at its lower and upper edge. lift sets details above the tiles below them.
  auto strip = [&](Reach share, Reach left, Reach right, double lift, const Material& material) {
    auto at = [&](double x, double up) { return Vec3{x, mix(y.from, y.to, up) + lift, mix(z.from, z.to, up) + lift}; };
    sheet(at(left.from, share.from), at(right.from, share.from), at(right.to, share.to), at(left.to, share.to),
          material, surface);
  };
  for (int row = 0; row < rows; row++) {
    Reach share{double(row) / rows, (row + 1.0) / rows}, lip{share.from, share.from + 0.24 / rows};
    Reach low = between(eaves, ridge, share.from), high = between(eaves, ridge, share.to);
    strip(share, {low.from, high.from}, {low.to, high.to}, 0, matte(tiles));
    strip(lip, {low.from, low.from}, {low.to, low.to}, 0.2, matte(tiles, -1));
    // Odd rows are shifted by half a tile. Counting starts from the row's upper edge, the narrower
    // one on these roofs, so no tile sticks out over the slanting side.
    for (double x = high.from + 2 + row % 2 * 4; x + 7 < high.to; x += 8) {
      if (dice.chance(2)) strip({lip.to, share.to}, {x + 1, x + 1}, {x + 7, x + 7}, 0.1, matte(tiles, 1));
      strip({share.from, middle(share) + 0.1 / rows}, {x, x}, {x + 1, x + 1}, 0.2, matte(tiles, -1));
    }
  }
  c.capsule({{ridge.from, y.to + 0.5, z.to}, 1.7}, {{ridge.to, y.to + 0.5, z.to}, 1.7}, matte(tiles), 0.5);
}

void Mason::gable(Reach x, Reach y, Reach z, Ramp tiles, Wall wall)
{
  double centre = middle(x);
  c.triangle({{x.from, y.from, z.to}, 0.3}, {{x.to, y.from, z.to}, 0.3}, {{centre, y.to, z.to}, 0.3}, matte(wall.ramp),
             paint);
  constexpr int rows = 7;
  for (double side : {-1, 1}) {
    // The roof juts out 5 to the side, 2 downwards and 3 to the front, so it covers the edges of
    // the wall.
    Vec3 eaves{centre + side * (half(x) + 5), y.from - 2, z.to + 3}, ridge{centre, y.to + 1, z.to + 3};
    Vec3 back{0, 0, z.from - z.to - 3};
    int surface = c.newSurface(0.6);
    for (int row = 0; row < rows; row++) {
      Vec3 low = mix(eaves, ridge, double(row) / rows), high = mix(eaves, ridge, (row + 1.0) / rows);
      Vec3 lip = mix(low, high, 0.22);
      double light = side > 0 ? 0.9 : 0.4;
      sheet(low, lip, lip + back, low + back, matte(tiles, -1), surface, light);
      sheet(lip, high, high + back, lip + back, matte(tiles), surface, light);
    }
    c.capsule({eaves, 1.6}, {ridge, 1.6}, matte(tiles, -1), 0.5);
  }
}

double Mason::roof(Roof kind, Reach x, double eaves, Ramp tiles, Wall wall, Reach z)
{
  // Narrow roofs are lower: a wing, 11 to each side, rises 7.7, while from about 31.4 on the rise
  // stays at 22.
  double rise = std::min(22.0, half(x) * 0.7);
  switch (kind) {
  case Roof::Hipped:
    slope(widened(x, 4), widened(x, -rise / 2), {eaves, eaves + rise}, {z.to + 3, middle(z)}, tiles);
    return eaves + rise;
  case Roof::Gable: gable(x, {eaves, eaves + rise + 4}, z, tiles, wall); return eaves + rise + 4;
  case Roof::Pagoda:
    // The ridge is 14 shorter at each end, so a pagoda has to be more than 14 to each side.
    slope(widened(x, 9), widened(x, -14), {eaves, eaves + 14}, {z.to + 5, middle(z)}, tiles);
    for (double side : {-1, 1}) {
      double corner = middle(x) + side * (half(x) + 7);
      drawSpike(c, {{corner, eaves + 1, z.to + 5}, 2.4}, {corner + side * 7, eaves + 8, z.to + 5}, matte(tiles), 0.6);
    }
    return eaves + 14;
  case Roof::Dome:
    c.ellipsoid({.origin = {middle(x), eaves + 2, middle(z)}}, {half(x) * 0.68, rise + 2, half(z) * 0.9},
                cut(glossy(tiles), {.direction = {0, 1, 0}, .from = 0}), 0.6);
    // A dome stands on the same slab as a flat roof. Its top is 2 + rise + 2 above the eaves, the
    // rise + 4 returned below.
    [[fallthrough]];
  case Roof::Flat:
    block(widened(x, 2), {eaves, eaves + 3}, widened(z, 2), matte(tiles), 0.4);
    block(widened(x, -2), {eaves + 3, eaves + 3.2}, widened(z, -2), matte(Steel, -1), paint);
    return eaves + (kind == Roof::Dome ? rise + 4 : 3);
  }
  return eaves;
}

void Mason::window(double x, double y, bool isLit, double z)
{
  block(around(x, 6), {y, y + 13}, {z, z + 1.2}, matte(White), 0.3);
  for (double left : {x - 4.5, x + 0.5}) {
    coat({left, left + 4}, {y + 1.6, y + 6}, z + 1.2, isLit ? matte(Gold, 1) : matte(Char, -1));
    coat({left, left + 4}, {y + 7, y + 11.6}, z + 1.2, isLit ? matte(Yellow, 1) : matte(Char, -1));
  }
  block(around(x, 7), {y - 1, y + 0.4}, {z, z + 2.4}, matte(Brown), 0.3);
}

void Mason::shopWindow(Reach x, Ramp cloth, const Wares& shown)
{
  block(x, {6, 25}, {0, 1.2}, matte(Brown), 0.3);
  coat(widened(x, -1.2), {7, 24}, 1.2, matte(Cream, 1));
  block(widened(x, 1), {4.5, 6.5}, {0, 3.4}, matte(Brown), 0.3);
  // The cloth's fringe ends at 32 - 3.5 - 3.2 = 25.3, just over the window's upper edge at 25, so
  // the goods stay in view.
  awning(widened(x, 2), 32, cloth, White, {0, 6});
  wares(x, 5.5, 1, shown, 14);
}

void Mason::door(double x, Ramp ramp, double z)
{
  block(around(x, 8), {0, 26}, {z, z + 1.4}, matte(Tan, -1), 0.3);
  coat(around(x, 6.2), {1, 24}, z + 1.4, matte(ramp));
  // 0.2 further out than the door's own coat, which it would otherwise share its depth with.
  coat(around(x, 4), {15, 21.5}, z + 1.6, matte(Yellow, 1));
  coat(around(x, 4), {4, 10}, z + 1.6, matte(ramp, -1));
  c.ball({{x + 4, 12.4, z + 2}, 1.1}, glossy(Gold, 1), paint);
  block(around(x, 10), {0, 1.4}, {z, z + 7}, matte(Grey), 0.3);
}

void Mason::awning(Reach x, double y, Ramp cloth, Ramp stripes, Reach z)
{
  // The count is odd, so both outer strips have the cloth's colour. For a half width of 38 it is 6
  // * 2 + 1 = 13 strips, each about 5.8 wide.
  int count = int(half(x) / 5.5) * 2 + 1, surface = c.newSurface(0.6);
  double width = half(x) * 2 / count, low = y - 2 - half(z) * 0.5;
  for (int i = 0; i < count; i++) {
    double left = x.from + i * width, right = left + width;
    Material material = matte(i & 1 ? stripes : cloth);
    sheet({left, y, z.from}, {right, y, z.from}, {right, low, z.to}, {left, low, z.to}, material, surface, 0.9);
    sheet({left, low, z.to}, {right, low, z.to}, {right - 1, low - 3.2, z.to}, {left + 1, low - 3.2, z.to}, material,
          surface, 0.3);
  }
}

void Mason::chimney(double x, double top)
{
  walls(around(x, 4.5), {top - 26, top - 2}, {Crimson}, {-14, -6});
  block(around(x, 5.5), {top - 2, top}, {-15, -5}, matte(Grey), 0.4);
  block(around(x, 3), {top, top + 0.2}, {-12.5, -7.5}, matte(Char, -2), paint);
}

void Mason::barrel(double x, double z, Ramp ramp)
{
  drum({x, 0, z}, 13, {5.6, 5.6}, ramp);
  for (double y : {2.5, 9.0}) drum({x, y, z}, 1.4, {6, 6}, Steel);
}

void Mason::crate(double x, double z, double y)
{
  block(around(x, 6), {y, y + 11}, around(z, 5), matte(Tan));
  coat(around(x, 4), {y + 2, y + 9}, z + 5, matte(Tan, -1));
  coat(around(x, 4), {y + 4.8, y + 6.2}, z + 5.2, matte(Tan));
}

void Mason::logs(double x, double z, int rows, Ramp cut)
{
  for (int row = 0; row < rows; row++)
    for (int i = 0; i < rows - row; i++) {
      // Each row has one log fewer and is centred, so its logs lie over the gaps below. With two
      // rows they are at x - 3.7 and x + 3.7, then at x. Rows rise 6.2, less than a log's width of
      // 7.4, so they nest.
      Vec3 end{x + (i - (rows - row - 1) / 2.0) * 7.4, 3.6 + row * 6.2, z};
      c.capsule({end - Vec3{0, 0, 3}, 3.7}, {end - Vec3{0, 0, 18}, 3.7}, matte(Brown), 0.6);
      c.ellipsoid({.origin = end + Vec3{0, 0, 0.6}}, {2.8, 2.8, 0.6}, matte(cut, 1), paint);
    }
}

void Mason::stones(double x, double z, double spread, int count, Ramp ramp)
{
  for (int i = 0; i < count; i++) {
    double far = dice.between(-1, 1), size = dice.between(2, 4.4);
    // Stones near the middle may lie higher, those at the rim stay on the ground, which makes a
    // heap: with ten stones the middle rises by up to 5.5.
    Vec3 place{x + far * spread, size * 0.6 + (1 - std::abs(far)) * dice.between(0, count * 0.55),
               z + dice.between(-1, 1) * spread * 0.3};
    Frame lying = Frame{.origin = place}.pitched(dice.between(-0.6, 0.6)).turnedToViewer(dice.between(0, 1.5));
    c.box(lying, {size * 1.3, size * 0.75, size}, matte(ramp, -dice.below(2)), 0.6);
  }
}

void Mason::shrub(double x, double z, Ramp blossoms)
{
  int leaves = c.newSurface(0.9);
  for (Vec3 off : {Vec3{-4, 3.5, 0}, {4, 3.5, 0}, {0, 6.5, 0}}) {
    c.ball({Vec3{x, 0, z} + off, 4.6}, matte(Green), leaves);
    if (blossoms != rampCount) c.ball({Vec3{x, 2, z + 4} + off, 1.6}, matte(blossoms, 1), paint);
  }
}

void Mason::weeds(Reach x, Reach z, int count)
{
  int blades = c.newSurface(0.9);
  for (int i = 0; i < count; i++) {
    Vec3 root{dice.between(x.from, x.to), 0, dice.between(z.from, z.to)};
    for (double lean : {-3.5, 0.0, 3.5})
      c.capsule({root, 1.1}, {root + Vec3{lean, dice.between(5, 9), 0}, 0.5}, matte(i & 1 ? Lime : Green), blades);
  }
}

void Mason::fence(Reach x, double z, Ramp ramp)
{
  int slats = c.newSurface(0.6);
  for (double at = x.from; at <= x.to; at += 7) block(around(at, 1.4), {0, 11}, {z, z + 1}, matte(ramp), slats);
  block(x, {6, 8}, {z - 1, z}, matte(ramp, -1), slats);
}

void Mason::flag(Vec3 foot, Ramp ramp, double height)
{
  Vec3 top = foot + Vec3{0, height, 0};
  c.capsule({foot, 0.8}, {top, 0.8}, matte(Cream), 0.5);
  c.triangle({top, 0.9}, {top - Vec3{0, 9, 0}, 0.4}, {top + Vec3{13, -4, 0}, 0.6}, matte(ramp), 0.5);
  c.ball({top, 1.5}, glossy(Gold), 0.5);
}

void Mason::bunting(Vec3 from, Vec3 to)
{
  constexpr Ramp colours[] = {Red, Yellow, Cyan, Pink, Lime};
  // A line shorter than 7 gets no pennants, and at() is then not called, so nothing is divided by
  // 0. A line of 70 gets ten and sags by 7 in the middle.
  int count = int(length(to - from) / 7), cloth = c.newSurface(neverLine);
  auto at = [&](double i) { return mix(from, to, i / count) - Vec3{0, std::sin(i / count * pi) * count * 0.7, 0}; };
  for (int i = 0; i < count; i++)
    c.triangle({at(i), 0.6}, {at(i + 1), 0.6}, {at(i + 0.5) - Vec3{0, 7, 0}, 0.6}, matte(colours[i % 5]), cloth);
}

void Mason::lantern(Vec3 place, Ramp ramp)
{
  c.ellipsoid({.origin = place}, {3.2, 3.8, 3.2}, glossy(ramp, 1), 0.5);
  block(around(place.x, 2), around(place.y + 4, 0.8), around(place.z, 2), matte(Char), 0.5);
}

void Mason::atop(Vec3 place, std::function<void(Image&, int x, int y)> draw)
{
  // Projected now, while the view is the building's own. The picture's y grows downwards, so
  // height is subtracted.
  Vec3 seen = c.project(place);
  int x = Canvas::groundX + int(std::round(seen.x)), y = Canvas::groundY - int(std::round(seen.y));
  flats.push_back([=](Image& picture) { draw(picture, x, y); });
}

void Mason::board(Vec3 centre, std::string_view words, Ramp ramp)
{
  // The drawing runs only in finish() and holds a view of the words, not a copy, so their
  // characters must last until then; string literals do.
  atop(centre, [words, ramp, stars = level](Image& picture, int x, int y) {
    // Each star takes 6 pixels and the group 2 more, so level 3 adds 20. Without stars the words
    // keep an even margin of 5.
    int width = textFont.width(words) + 10 + (stars ? stars * 6 + 2 : 0), left = x - width / 2;
    Colour line = colour(ramp, Outline);
    drawPlate(picture, {left, y - 7, width, 13}, {line, colour(ramp, Base), colour(ramp, Deep), colour(ramp, Deep)});
    write(picture, left + 5, y - 4, words, {paleGold, Left, line});
    for (int i = 0; i < stars; i++)
      forEachPixel("..a../aaaaa/.aaa./.a.a.", [&](int right, int down, char) {
        picture.set(left + width - 9 - i * 6 + right, y - 3 + down, gold);
      });
  });
}

void Mason::ware(Vec3 foot, std::string_view words, int size)
{
  atop(foot, [=](Image& picture, int x, int y) {
    // An eighth of the picture lies below the foot: at size 32 it starts 28 above and ends 4
    // below. The item is drawn on easel(), which buildings.cpp also gives to the Mason, so this
    // has to wait until the model has been copied off it.
    picture.draw(drawItem(easel(), words, size), x - size / 2, y - size + size / 8);
  });
}

void Mason::wares(Reach x, double y, double z, const Wares& shown, int size)
{
  // Each ware gets the middle of an equal share: four of them stand at 1/8, 3/8, 5/8 and 7/8 of
  // the reach. With none, nothing is drawn.
  for (size_t i = 0; i < shown.size(); i++) ware({mix(x.from, x.to, (i + 0.5) / shown.size()), y, z}, shown[i], size);
}

}
