#include "art/ground/areas.h"

namespace art {
namespace {

// How much each letter around a point pulls, under a soft brush three letters wide.
struct Pull {
  double of[128] = {};
  char strongest;

  Pull(const Grid& grid, double x, double y)
  {
    int column = floorOf(x), row = floorOf(y);
    double across[3], down[3];
    weigh(x - column - 0.5, across);
    weigh(y - row - 0.5, down);
    strongest = grid.at(column, row);
    for (int j = 0; j < 3; j++)
      for (int i = 0; i < 3; i++) {
        char letter = grid.at(column + i - 1, row + j - 1);
        of[int(letter)] += across[i] * down[j];
        if (of[int(letter)] > of[int(strongest)]) strongest = letter;
      }
  }

  static void weigh(double offset, double weights[3])
  {
    weights[0] = 0.5 * (0.5 - offset) * (0.5 - offset);
    weights[1] = 0.75 - offset * offset;
    weights[2] = 0.5 * (0.5 + offset) * (0.5 + offset);
  }
};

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
  for (int y = 0; y < height; y++)
    for (int x = 0; x < width; x++) {
      double column = double(x) / cellSize, row = double(y) / cellSize, built = 0;
      if (!firm.empty()) {
        Pull pull(grid, column, row);
        for (char letter : firm) built += pull.of[int(letter)];
      }
      double reach = 2 * waviness / cellSize * std::max(0.0, 1 - 2.2 * built);
      Pull pull(grid, column + wander(x, y, 10) * reach, row + wander(x, y, 20) * reach);
      places[size_t(y) * width + x].kind = pull.strongest;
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
