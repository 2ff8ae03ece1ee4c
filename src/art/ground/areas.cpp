#include "art/ground/areas.h"

#include "art/base/bands.h"
#include "art/ground/hills.h"

namespace art {
namespace {

template <class Test> bool holdsAround(const Grid& grid, int column, int row, int reach, Test test)
{
  for (int j = -reach; j <= reach; j++)
    for (int i = -reach; i <= reach; i++)
      if (!test(grid.at(column + i, row + j))) return false;
  return true;
}

// Who wins a point under a soft brush three letters wide. It looks at the grid only when it comes to another letter.
class Brush {
public:
  explicit Brush(const Grid& grid) : grid(grid) {}

  char strongestAt(double x, double y)
  {
    weighAt(x, y);
    return letters[std::max_element(weights, weights + count) - weights];
  }
  double shareAt(double x, double y, std::string_view group)
  {
    weighAt(x, y);
    double sum = 0;
    for (int i = 0; i < count; i++)
      if (group.find(letters[i]) != group.npos) sum += weights[i];
    return sum;
  }

private:
  void weighAt(double x, double y)
  {
    if (int i = floorOf(x), j = floorOf(y); i != column || j != row) moveTo(i, j);
    weights[0] = 1;
    if (count == 1) return;
    double across[3], down[3];
    weigh(x - column - 0.5, across);
    weigh(y - row - 0.5, down);
    std::ranges::fill(weights, 0);
    for (int i = 0; i < 9; i++) weights[owners[i]] += across[i % 3] * down[i / 3];
  }
  void moveTo(int toColumn, int toRow)
  {
    column = toColumn, row = toRow;
    letters[0] = grid.at(column, row), count = 1; // the first one at equal weights
    for (int i = 0; i < 9; i++) {
      char letter = grid.at(column + i % 3 - 1, row + i / 3 - 1);
      owners[i] = int(std::find(letters, letters + count, letter) - letters);
      if (owners[i] == count) letters[count++] = letter;
    }
  }
  static void weigh(double offset, double weights[3])
  {
    weights[0] = 0.5 * (0.5 - offset) * (0.5 - offset);
    weights[1] = 0.75 - offset * offset;
    weights[2] = 0.5 * (0.5 + offset) * (0.5 + offset);
  }

  const Grid& grid;
  int column = INT_MIN, row = INT_MIN;
  char letters[9] = {}; // each once
  int count = 0;
  int owners[9] = {}; // which of them lies under each part of the brush
  double weights[9] = {};
};

// How far a border strays one way, from -0.5 to 0.5.
class Wander {
public:
  explicit Wander(uint32_t seed) : wide(seed), narrow(seed + 1) {}
  double at(int x, int y) { return wide.at(x * 0.045, y * 0.045) * 0.7 + narrow.at(x * 0.13, y * 0.13) * 0.3 - 0.5; }

private:
  Hills wide, narrow;
};

}

double noise(double x, double y, uint32_t seed) { return Hills(seed).at(x, y); }

Areas::Areas(const Grid& grid, int cellSize, double waviness, uint32_t seed, std::string_view firm)
    : width(grid.columnCount() * cellSize), height(grid.rowCount() * cellSize), places(size_t(height))
{
  std::vector<std::string> kinds(places.size(), std::string(size_t(width), 0));
  inBands(grid.rowCount(), [&](int first, int end) {
    Brush inPlace(grid), astray(grid);
    Wander across(seed + 10), down(seed + 20);
    auto winner = [&](int x, int y, bool isWild) {
      double column = double(x) / cellSize, row = double(y) / cellSize;
      double built = isWild ? 0 : inPlace.shareAt(column, row, firm);
      double reach = 2 * waviness / cellSize * (1 - 2.2 * built);
      if (reach <= 0) return inPlace.strongestAt(column, row);
      return astray.strongestAt(column + across.at(x, y) * reach, row + down.at(x, y) * reach);
    };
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
  std::move(band.begin() + (firstRow - top), band.begin() + (endRow - top), places.begin() + firstRow);
}

}
