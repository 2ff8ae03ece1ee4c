#include "art/ground/layout.h"

#include "art/ground/ground.h"
#include "art/ground/soils.h"

#include <fstream>
#include <sstream>
#include <stdexcept>

namespace art {
namespace {

bool isPlant(char letter) { return (letter >= 'A' && letter <= 'Z') || (letter >= '0' && letter <= '9'); }

// Under a tree lies what lies around it.
char soilAround(const Grid& grid, int column, int row)
{
  for (int reach = 1; reach < 4; reach++) {
    int counts[128] = {}, best = 0;
    for (int down = -reach; down <= reach; down++)
      for (int right = -reach; right <= reach; right++) {
        char letter = grid.at(column + right, row + down);
        if (!isPlant(letter) && ++counts[int(letter)] > counts[best]) best = letter;
      }
    if (counts[best]) return char(best);
  }
  throw std::runtime_error("no ground near the " + std::string(1, grid.at(column, row)));
}

void liftPlants(Layout& layout)
{
  Grid bare = layout.ground;
  for (int row = 0; row < bare.rowCount(); row++)
    for (int column = 0; column < bare.columnCount(); column++) {
      char letter = layout.ground.at(column, row);
      if (isPlant(letter)) {
        uint32_t seed = scramble(column * 91 + row * 977 + layout.seed);
        Dice dice(seed); // rows of trees should not look drilled
        int x = column * cellSize + cellSize / 2 + dice.below(7) - 3, y = (row + 1) * cellSize - dice.below(5);
        layout.plants.push_back({letter, x, y, seed});
        bare.rows[row][column] = soilAround(layout.ground, column, row);
      } else if (!isSoil(letter)) throw std::runtime_error(std::string("unknown ground ") + letter);
    }
  layout.ground = bare;
}

std::string restOf(std::istream& words)
{
  std::string rest;
  std::getline(words >> std::ws, rest);
  return rest;
}

Layout parse(std::istream& file)
{
  Layout layout;
  std::string line;
  while (std::getline(file, line) && !line.empty()) {
    std::istringstream words(line);
    std::string key;
    words >> key;
    if (key == "name") layout.name = restOf(words);
    else if (key == "seed") words >> layout.seed;
    else throw std::runtime_error("unknown heading " + key);
  }
  while (std::getline(file, line) && !line.empty()) layout.ground.rows.push_back(line);
  for (const std::string& row : layout.ground.rows)
    if (row.size() != layout.ground.rows[0].size()) throw std::runtime_error("rows of different length: " + row);
  if (layout.ground.rows.empty()) throw std::runtime_error("no ground");
  while (std::getline(file, line)) {
    if (line.empty()) continue;
    std::istringstream words(line);
    Fixture fixture;
    if (!(words >> fixture.kind >> fixture.x >> fixture.y)) throw std::runtime_error("no place in: " + line);
    fixture.words = restOf(words);
    layout.fixtures.push_back(fixture);
  }
  return layout;
}

}

Layout readLayout(const std::string& path)
{
  std::ifstream file(path);
  if (!file) throw std::runtime_error("cannot read " + path);
  try {
    return parse(file);
  } catch (const std::runtime_error& error) {
    throw std::runtime_error(path + ": " + error.what());
  }
}

Layout readMap(const std::string& path)
{
  Layout layout = readLayout(path);
  try {
    liftPlants(layout);
  } catch (const std::runtime_error& error) {
    throw std::runtime_error(path + ": " + error.what());
  }
  return layout;
}

}
