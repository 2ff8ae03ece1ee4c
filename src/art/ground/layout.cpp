#include "art/ground/layout.h"

#include "art/ground/ground.h"
#include "art/ground/soils.h"
#include "art/props/props.h"

#include <functional>
#include <iterator>
#include <set>
#include <sstream>
#include <stdexcept>

namespace art {
namespace {

struct Point {
  double x = 0, y = 0;
};

// A soft bend through all points, in steps of a few pixels.
std::vector<Point> bend(const std::vector<Point>& points)
{
  auto at = [&](int i) { return points[size_t(std::clamp(i, 0, int(points.size()) - 1))]; };
  std::vector<Point> line{points.front()};
  for (int i = 0; i + 1 < int(points.size()); i++) {
    Point a = at(i - 1), b = at(i), c = at(i + 1), d = at(i + 2);
    int steps = std::max(1, int(std::hypot(c.x - b.x, c.y - b.y) / 4));
    for (int step = 1; step <= steps; step++) {
      double t = double(step) / steps;
      auto along = [t](double a, double b, double c, double d) {
        return b + t / 2 * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
      };
      line.push_back({along(a.x, b.x, c.x, d.x), along(a.y, b.y, c.y, d.y)});
    }
  }
  return line;
}

class Sketch {
public:
  Layout draw(std::string_view text)
  {
    std::istringstream lines{std::string(text)};
    for (std::string line; std::getline(lines, line);) {
      words.clear();
      words.str(line);
      std::string kind;
      if (!(words >> kind)) continue;
      try {
        stroke(kind);
      } catch (const std::exception& error) {
        throw std::runtime_error(line + ": " + error.what());
      }
    }
    auto byHand = std::ptrdiff_t(layout.plants.size());
    for (const auto& plant : later) plant();
    auto isInTheWay = [&](const Plant& p) { return paths.contains({p.x / cellSize, p.y / cellSize}); };
    layout.plants.erase(std::remove_if(layout.plants.begin() + byHand, layout.plants.end(), isInTheWay),
                        layout.plants.end());
    std::ranges::stable_sort(layout.plants, {}, &Plant::y);
    return std::move(layout);
  }

private:
  void stroke(const std::string& kind)
  {
    if (kind == "seed") layout.seed = next<uint32_t>(), dice = Dice(layout.seed);
    else if (kind == "size") layout.width = next<int>(), layout.height = next<int>();
    else if (kind == "ground") spread(soil());
    else if (kind == "patch") patch(soil());
    else if (kind == "block") block(soil());
    else if (kind == "way") way(soil());
    else if (kind == "grove") grove(plants());
    else if (kind == "rim") rim(plants());
    else if (kind == "row") row(plants());
    else if (kind == "one") one(plants());
    else { // a place with a meaning
      Fixture fixture{kind, next<int>(), next<int>(), ""};
      std::getline(words >> std::ws, fixture.words);
      layout.fixtures.push_back(fixture);
    }
  }

  template <class T> T next()
  {
    T value{};
    if (!(words >> value)) throw std::runtime_error("something is missing");
    return value;
  }
  char soil()
  {
    char letter = next<char>();
    soilOf(letter);
    return letter;
  }
  std::string plants()
  {
    std::string letters = next<std::string>();
    for (char letter : letters) propOf(letter);
    return letters;
  }
  std::vector<Point> points()
  {
    std::vector<Point> points;
    char comma;
    for (Point p; words >> p.x >> comma >> p.y;) points.push_back(p);
    if (points.empty()) throw std::runtime_error("no points");
    return points;
  }

  template <class Test> void paint(char letter, Test isInside)
  {
    for (int row = 0; row < layout.ground.rowCount(); row++)
      for (int column = 0; column < layout.ground.columnCount(); column++)
        if (isInside((column + 0.5) * cellSize, (row + 0.5) * cellSize)) layout.ground.rows[row][column] = letter;
  }

  void spread(char letter)
  {
    if (layout.width % cellSize || layout.height % cellSize || !layout.width) throw std::runtime_error("no whole size");
    layout.ground.rows.assign(layout.height / cellSize, std::string(layout.width / cellSize, letter));
  }

  void patch(char letter)
  {
    double x = next<double>(), y = next<double>(), across = next<double>(), down = next<double>();
    uint32_t shape = layout.seed + uint32_t(x * 7 + y);
    paint(letter, [&](double atX, double atY) { // nothing that grew is quite round
      double right = (atX - x) / across, below = (atY - y) / down, far = std::hypot(right, below);
      return far <
             0.82 + 0.36 * noise(right / std::max(far, 0.1) * 1.7 + 9, below / std::max(far, 0.1) * 1.7 + 9, shape);
    });
  }

  void block(char letter)
  {
    double x = next<double>(), y = next<double>(), width = next<double>(), height = next<double>();
    paint(letter, [&](double atX, double atY) { return atX > x && atX < x + width && atY > y && atY < y + height; });
  }

  void way(char letter)
  {
    double half = next<double>() / 2;
    for (Point p : bend(points())) {
      auto cell = [](double at) { return int(std::floor(at / cellSize)); };
      for (int row = cell(p.y - half); row <= cell(p.y + half); row++)
        for (int column = cell(p.x - half); column <= cell(p.x + half); column++) {
          double right = (column + 0.5) * cellSize - p.x, down = (row + 0.5) * cellSize - p.y;
          if (std::hypot(right, down) <= half && row >= 0 && column >= 0 && row < layout.ground.rowCount() &&
              column < layout.ground.columnCount()) {
            layout.ground.rows[row][column] = letter;
            if (half <= widestPath / 2) paths.insert({column, row});
          }
        }
    }
  }

  void grove(std::string letters)
  {
    int count = next<int>();
    double x = next<double>(), y = next<double>(), across = next<double>(), down = next<double>();
    later.push_back([=, this] {
      for (int left = count, tries = count * 12; left > 0 && tries > 0; tries--) {
        double way = dice.between(0, fullCircle), far = std::sqrt(dice.between(0, 1));
        if (tryPlant(letters, x + std::cos(way) * far * across, y + std::sin(way) * far * down)) left--;
      }
    });
  }

  void rim(std::string letters)
  {
    double depth = next<double>();
    later.push_back([=, this] {
      auto strew = [&](double left, double top, double width, double height) {
        for (int tries = int(width * height / 180); tries > 0; tries--)
          tryPlant(letters, left + dice.between(0, width), top + dice.between(0, height));
      };
      strew(-8, 18, layout.width + 16, depth);
      strew(-8, layout.height - depth + 24, layout.width + 16, depth);
      strew(-8, 0, depth, layout.height);
      strew(layout.width - depth + 8, 0, depth, layout.height);
    });
  }

  void row(std::string letters)
  {
    double step = next<double>(), way = 0;
    std::vector<Point> corners = points();
    for (size_t i = 0; i + 1 < corners.size(); i++) {
      Point from = corners[i], to = corners[i + 1];
      double length = std::hypot(to.x - from.x, to.y - from.y);
      for (; way <= length; way += step) {
        double share = length > 0 ? way / length : 0; // a corner may stand twice
        plant(letters, mix(from.x, to.x, share), mix(from.y, to.y, share));
      }
      way -= length;
    }
  }

  void one(std::string letters)
  {
    int x = next<int>();
    plant(letters, x, next<int>());
  }

  void plant(const std::string& letters, double x, double y)
  {
    uint32_t seed = scramble(uint32_t(x * 91 + y * 977) + layout.seed);
    layout.plants.push_back({letters[size_t(dice.below(int(letters.size())))], int(x), int(y), seed});
    widestShadow = std::max(widestShadow, propOf(layout.plants.back().letter).shadow);
  }

  // Only where there is room, and nothing to walk or swim on.
  bool tryPlant(const std::string& letters, double x, double y)
  {
    char letter = letters[size_t(dice.below(int(letters.size())))];
    int half = propOf(letter).shadow;
    for (int side : {-half, 0, half})
      for (int down : {-6, 2})
        if (!bearsPlants(layout.ground.at(floorOf((x + side) / cellSize), floorOf((y + down) / cellSize))))
          return false;
    for (const Plant& other : layout.plants) {
      if (std::abs(other.x - x) >= half + widestShadow || std::abs(other.y - y) >= half + widestShadow) continue;
      double room = (half + propOf(other.letter).shadow) * 0.85;
      if (std::abs(other.x - x) < room && std::abs(other.y - y) < room * 0.7) return false;
    }
    for (const Fixture& fixture : layout.fixtures) {
      bool isTrack = fixture.kind == "rails";
      double left = fixture.x - (isTrack ? 0 : 70), right = isTrack ? std::stod(fixture.words) : fixture.x + 70;
      double top = fixture.y - (isTrack ? 4 : 70), bottom = fixture.y + (isTrack ? 30 : 70);
      if (fixture.kind != "view" && x + half > left && x - half < right && y > top && y < bottom) return false;
    }
    plant(std::string(1, letter), x, y);
    return true;
  }

  std::istringstream words;
  Layout layout;
  Dice dice{1};
  int widestShadow = 0; // of the plants so far
  static constexpr double widestPath = 48; // wider ways are land of their own
  std::set<std::pair<int, int>> paths; // their cells
  std::vector<std::function<void()>> later; // once all ground is known
};

}

std::vector<Fixture> Layout::all(std::string_view kind) const
{
  std::vector<Fixture> found;
  std::ranges::copy_if(fixtures, std::back_inserter(found), [&](const Fixture& f) { return f.kind == kind; });
  return found;
}

Layout readSketch(std::string_view text) { return Sketch().draw(text); }

Layout readGrid(std::string_view text, uint32_t seed)
{
  Layout layout;
  layout.seed = seed;
  std::istringstream lines{std::string(text)};
  for (std::string line; std::getline(lines, line);) {
    std::istringstream words(line);
    Fixture fixture;
    if (line.find(' ') == line.npos) {
      if (!line.empty()) layout.ground.rows.push_back(line);
    } else if (words >> fixture.kind >> fixture.x >> fixture.y) {
      std::getline(words >> std::ws, fixture.words);
      layout.fixtures.push_back(fixture);
    } else throw std::runtime_error("no place in: " + line);
  }
  for (const std::string& row : layout.ground.rows)
    if (row.size() != layout.ground.rows[0].size()) throw std::runtime_error("rows of different length: " + row);
  layout.width = layout.ground.columnCount() * cellSize;
  layout.height = layout.ground.rowCount() * cellSize;
  return layout;
}

}
