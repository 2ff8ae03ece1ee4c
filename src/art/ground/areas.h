// Turns a coarse grid of letters into areas with natural borders. Maps seen from above and the island
// of the map selection are both painted from it.
#pragma once
#include "art/base/dice.h"
#include "art/base/geometry.h"

#include <string>
#include <string_view>
#include <vector>

namespace art {

struct Grid {
  std::vector<std::string> rows;

  int columnCount() const { return int(rows.at(0).size()); }
  int rowCount() const { return int(rows.size()); }
  // Outside, the nearest letter goes on.
  char at(int column, int row) const
  {
    return rows[std::clamp(row, 0, rowCount() - 1)][std::clamp(column, 0, columnCount() - 1)];
  }
};

// Smooth noise over a surface, from 0 to 1; one hill per unit.
double noise(double x, double y, uint32_t seed);

// Distances beyond this one may come out longer than they are.
constexpr float exactUpTo = 36, farFromAll = 999;

struct Place {
  char kind = 0; // letter of the grid
  char beyond = 0; // the nearest other letter
  float border = farFromAll; // pixels to there
};

class Areas {
public:
  // `waviness` is how many pixels the borders wander from the grid. Those of the `firm` letters, which
  // people have built, stay where they are.
  Areas(const Grid& grid, int cellSize, double waviness, uint32_t seed, std::string_view firm = "");

  int width, height;
  const Place& at(int x, int y) const
  {
    return places[size_t(std::clamp(y, 0, height - 1))][size_t(std::clamp(x, 0, width - 1))];
  }

private:
  void measureBorders(const std::vector<std::string>& kinds, int firstRow, int endRow);

  std::vector<std::vector<Place>> places; // row by row, so that each hand fills its own
};

}
