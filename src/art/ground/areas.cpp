#include "art/ground/areas.h"

#include "art/base/bands.h"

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

template <class Test> bool holdsAround(const Grid& grid, int column, int row, int reach, Test test)
{
  for (int j = -reach; j <= reach; j++)
    for (int i = -reach; i <= reach; i++)
      if (!test(grid.at(column + i, row + j))) return false;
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
    : width(grid.columnCount() * cellSize), height(grid.rowCount() * cellSize), places(size_t(height))
{
  std::vector<std::string> kinds(places.size(), std::string(size_t(width), 0));
  auto wander = [&](int x, int y, uint32_t way) {
    return noise(x * 0.045, y * 0.045, seed + way) * 0.7 + noise(x * 0.13, y * 0.13, seed + way + 1) * 0.3 - 0.5;
  };
  auto winner = [&](int x, int y, bool isWild) {
    double column = double(x) / cellSize, row = double(y) / cellSize;
    double built = isWild ? 0 : Pull(grid, column, row).of(firm);
    double reach = 2 * waviness / cellSize * std::max(0.0, 1 - 2.2 * built);
    return Pull(grid, column + wander(x, y, 10) * reach, row + wander(x, y, 20) * reach).strongest();
  };
  inBands(grid.rowCount(), [&](int first, int end) {
    for (int row = first; row < end; row++)
      for (int column = 0; column < grid.columnCount(); column++) {
        // Most of it lies far from every border, or at least from all that is built.
        char own = grid.at(column, row);
        bool isPlain = holdsAround(grid, column, row, 2, [=](char letter) { return letter == own; });
        bool isWild = holdsAround(grid, column, row, 1, [=](char letter) { return firm.find(letter) == firm.npos; });
        for (int y = row * cellSize; y < (row + 1) * cellSize; y++)
          for (int x = column * cellSize; x < (column + 1) * cellSize; x++)
            kinds[size_t(y)][size_t(x)] = isPlain ? own : winner(x, y, isWild);
      }
  });
  inBands(height, [&](int first, int end) { measureBorders(kinds, first, end); });
}

// Two sweeps hand the distances on from neighbour to neighbour.
void Areas::measureBorders(const std::vector<std::string>& kinds, int firstRow, int endRow)
{
  constexpr float diagonal = 1.41f;
  int top = std::max(0, firstRow - int(exactUpTo)), bottom = std::min(height, endRow + int(exactUpTo));
  std::vector<std::vector<Place>> band; // it overlaps its neighbours
  for (int row = top; row < bottom; row++) {
    std::vector<Place>& line = band.emplace_back(size_t(width));
    for (size_t x = 0; x < line.size(); x++) line[x].kind = kinds[size_t(row)][x];
  }
  auto learn = [](Place& place, const Place& neighbour, float step) {
    bool other = neighbour.kind != place.kind;
    float border = other ? step : neighbour.border + step;
    if (border >= place.border) return;
    place.border = border;
    place.beyond = other ? neighbour.kind : neighbour.beyond;
  };
  int rows = bottom - top;
  for (int sweep : {1, -1})
    for (int i = 0; i < rows; i++) {
      int row = sweep > 0 ? i : rows - 1 - i;
      Place *line = band[size_t(row)].data(), *before = i ? band[size_t(row - sweep)].data() : nullptr;
      for (int j = 0; j < width; j++) {
        int x = sweep > 0 ? j : width - 1 - j;
        if (j) learn(line[x], line[x - sweep], 1);
        if (!before) continue;
        learn(line[x], before[x], 1);
        if (x > 0) learn(line[x], before[x - 1], diagonal);
        if (x + 1 < width) learn(line[x], before[x + 1], diagonal);
      }
    }
  std::move(band.begin() + firstRow - top, band.begin() + endRow - top, places.begin() + firstRow);
}

}
