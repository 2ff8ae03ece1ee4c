// Builds houses on the canvas from walls, roofs and fittings. x runs to the right, y up and z towards the street; the
// front wall stands at z 0. Boards and wares are flat pictures, which lie over the finished house.
#pragma once
#include "art/base/dice.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"

#include <functional>
#include <string>

namespace art {

using Reach = Range<double>;
using Wares = std::vector<std::string_view>; // in the words of art/items

enum class Finish { Plaster, Timbered, Bricks, Boards, Logs, Panels };
struct Wall {
  Ramp ramp = Cream;
  Finish finish = Finish::Plaster;
};
enum class Roof { Hipped, Gable, Flat, Pagoda, Dome };

struct House {
  double half = 38; // of its width
  int storeys = 1;
  Wall wall = {};
  Roof roof = Roof::Hipped;
  Ramp tiles = Red;
  Ramp trim = Brown; // door, awnings and board
  std::string_view name = "", emblem = "";
  Wares wares = {}; // in two shop windows; without them the windows are plain
};

struct Stall {
  double half = 32;
  Ramp cloth = Red, stripes = White, counter = Tan;
  std::string_view name = "";
  Wares wares = {};
};

class Mason {
public:
  Mason(Canvas& canvas, uint32_t seed, int level);
  void finish(Image& picture); // of the size of the canvas

  Canvas& c;
  Dice dice;
  const int level; // of a business, from 1; 0 for everything else

  // Whole buildings. A business gets a wing at level 2, a storey at 3, gold and flags at 4.
  double house(House); // how high it has become
  void stall(const Stall&);

  // Shapes
  void block(Reach x, Reach y, Reach z, const Material&, Surface = 0.5);
  void coat(Reach x, Reach y, double z, const Material&); // paint on a wall
  void sheet(Vec3 a, Vec3 b, Vec3 c, Vec3 d, const Material&, Surface, double light = 0.5);
  void drum(Vec3 foot, double height, Reach radius, Ramp, Ramp stripes = rampCount); // a cylinder or a cone
  void post(double x, double z, double height, Ramp = Brown, double radius = 1.3);

  // Parts of houses
  void walls(Reach x, Reach y, Wall, Reach z = {-30, 0});
  double roof(Roof, Reach x, double eaves, Ramp tiles, Wall, Reach z = {-30, 0}); // how high it reaches
  void window(double x, double y, bool isLit = true, double z = 0);
  void shopWindow(Reach x, Ramp awning, const Wares&);
  void door(double x, Ramp, double z = 0);
  void awning(Reach x, double y, Ramp cloth, Ramp stripes = White, Reach z = {0, 9});
  void chimney(double x, double top);

  // What stands about
  void barrel(double x, double z, Ramp = Brown);
  void crate(double x, double z, double y = 0);
  void logs(double x, double z, int rows, Ramp cut = Tan);
  void stones(double x, double z, double spread, int count, Ramp = Grey);
  void shrub(double x, double z, Ramp blossoms = rampCount);
  void weeds(Reach x, Reach z, int count);
  void fence(Reach x, double z, Ramp = Cream);
  void flag(Vec3 foot, Ramp, double height = 16);
  void bunting(Vec3 from, Vec3 to);
  void lantern(Vec3 place, Ramp = Yellow);

  // Flat, and in front of everything
  void board(Vec3 middle, std::string_view words, Ramp); // with a star for each level
  void ware(Vec3 foot, std::string_view words, int size = 16);
  void wares(Reach x, double y, double z, const Wares&, int size = 16);
  void atop(Vec3 place, std::function<void(Image&, int x, int y)> paint);

private:
  void pattern(Reach x, Reach y, double z, Wall);
  void slope(Reach eaves, Reach ridge, Reach y, Reach z, Ramp tiles);
  void gable(Reach x, Reach y, Reach z, Ramp tiles, Wall);
  void storefront(const House&);
  void grow(const House&, double eaves);

  int paint; // the surface of all coats
  std::vector<std::function<void(Image&)>> flats;
};

}
