#include "art/ground/areas.h"

namespace art {
namespace {

// Who wins a point under a soft brush three letters wide.
struct Pull {
  char letters[9];
  double weights[9];
  int count = 0;

  Pull(const Grid& grid, double x, double y)
  {
    int column = floorOf(x), row = floorOf(y);
    double across[3], down[3];
    weigh(x - column - 0.5, across);
    weigh(y - row - 0.5, down);
    add(grid.at(column, row), 0); // the first one at equal weights
    for (int j = 0; j < 3; j++)
      for (int i = 0; i < 3; i++) add(grid.at(column + i - 1, row + j - 1), across[i] * down[j]);
  }

  char strongest() const { return letters[std::max_element(weights, weights + count) - weights]; }
  double of(std::string_view group) const
  {
    double sum = 0;
    for (int i = 0; i < count; i++)
      if (group.find(letters[i]) != group.npos) sum += weights[i];
    return sum;
  }

private:
  void add(char letter, double weight)
  {
    int i = 0;
    while (i < count && letters[i] != letter) i++;
    if (i == count) letters[count] = letter, weights[count++] = 0;
    weights[i] += weight;
  }
  static void weigh(double offset, double weights[3])
  {
    weights[0] = 0.5 * (0.5 - offset) * (0.5 - offset);
    weights[1] = 0.75 - offset * offset;
    weights[2] = 0.5 * (0.5 + offset) * (0.5 + offset);
  }
};

// Far from every border there is nothing to weigh.
bool isPlain(const Grid& grid, int column, int row)
{
  constexpr int reach = 3;
  for (int j = -reach; j <= reach; j++)
    for (int i = -reach; i <= reach; i++)
      if (grid.at(column + i, row + j) != grid.at(column, row)) return false;
  return true;
}

}

double noise(double x, double y, uint32_t seed)
{
  int column = floorOf(x), row = floorOf(y);
  double right = x - column, down = y - row;
  right *= right * (3 - 2 * right);
  down *= down * (3 - 2 * down);
  auto height = [&](int i, int j) {
    return (scramble((column + i) * 7919u + (row + j) * 104729u + seed) & 0xffff) / 65535.0;
  };
  return mix(mix(height(0, 0), height(1, 0), right), mix(height(0, 1), height(1, 1), right), down);
}

Areas::Areas(const Grid& grid, int cellSize, double waviness, uint32_t seed, std::string_view firm)
    : width(grid.columnCount() * cellSize), height(grid.rowCount() * cellSize), places(size_t(width) * height)
{
  auto wander = [&](int x, int y, uint32_t way) {
    return noise(x * 0.045, y * 0.045, seed + way) * 0.7 + noise(x * 0.13, y * 0.13, seed + way + 1) * 0.3 - 0.5;
  };
  auto winner = [&](int x, int y) {
    double column = double(x) / cellSize, row = double(y) / cellSize;
    double built = firm.empty() ? 0 : Pull(grid, column, row).of(firm);
    double reach = 2 * waviness / cellSize * std::max(0.0, 1 - 2.2 * built);
    return Pull(grid, column + wander(x, y, 10) * reach, row + wander(x, y, 20) * reach).strongest();
  };
  for (int row = 0; row < grid.rowCount(); row++)
    for (int column = 0; column < grid.columnCount(); column++) {
      bool plain = isPlain(grid, column, row);
      for (int y = row * cellSize; y < (row + 1) * cellSize; y++)
        for (int x = column * cellSize; x < (column + 1) * cellSize; x++)
          places[size_t(y) * width + x].kind = plain ? grid.at(column, row) : winner(x, y);
    }
  measureBorders();
}

void Areas::learnFrom(Place& place, int x, int y, float step)
{
  if (x < 0 || y < 0 || x >= width || y >= height) return;
  const Place& neighbour = places[size_t(y) * width + x];
  bool other = neighbour.kind != place.kind;
  float border = other ? step : neighbour.border + step;
  if (border >= place.border) return;
  place.border = border;
  place.beyond = other ? neighbour.kind : neighbour.beyond;
}

// Two sweeps over the picture hand the distances on from neighbour to neighbour.
void Areas::measureBorders()
{
  constexpr float diagonal = 1.41f;
  for (int sweep : {1, -1})
    for (int i = 0; i < width * height; i++) {
      int cell = sweep > 0 ? i : width * height - 1 - i, x = cell % width, y = cell / width;
      Place& place = places[cell];
      learnFrom(place, x - sweep, y, 1);
      learnFrom(place, x, y - sweep, 1);
      learnFrom(place, x - sweep, y - sweep, diagonal);
      learnFrom(place, x + sweep, y - sweep, diagonal);
    }
}

}
