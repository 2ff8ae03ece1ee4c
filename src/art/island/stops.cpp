#include "art/island/stops.h"

#include "art/paint/cutout.h"
#include "art/paint/stamp.h"

#include <map>
#include <sstream>

namespace art {
namespace {

const std::map<std::string_view, std::string_view> pictures = {
    {"leaf", "......##./...#####./..####.#./.####.##./.###.###./.##.###../..#####../.#......./#........"},
    {"plant", ".##...##./####.####/#########/.#######./....#..../....#..../....#..../..#####.."},
    {"ice", "....#..../.#..#..#./..#.#.#../...###.../#########/...###.../..#.#.#../.#..#..#./....#...."},
    {"earth", "........./...#...../..###..../..###.#../.#######./.#######./#########/#########"},
    {"water", "....#..../....#..../...###.../..#####../..#####../.##.####./.##.####./.###.###./..#####.."},
    {"beast", "...#.#.../.#.#.#.#./.#.....#./...###.../..#####../.#######./.#######./..##.##.."},
    {"heart", ".##...##./####.####/#########/#########/.#######./..#####../...###.../....#...."},
    {"bag", "...###.../..#...#../.#######./#########/####.####/###...###/####.####/#########/.#######."},
    {"star", "....#..../....#..../...###.../#########/.#######./..#####../..#####../.###.###./.#.....#."},
    {"lock", "...###.../..#...#../..#...#../.#######./.###.###./.###.###./.#######./.#######."},
};

Ramp rampNamed(const std::string& name)
{
  static const std::map<std::string, Ramp> ramps = {{"green", Green}, {"ice", Ice},       {"blue", Blue},
                                                    {"gold", Gold},   {"steel", Steel},   {"brown", Brown},
                                                    {"red", Red},     {"violet", Violet}, {"orange", Orange}};
  return ramps.at(name);
}

StopState stateNamed(const std::string& name)
{
  static const std::map<std::string, StopState> states = {{"locked", StopState::Locked},
                                                          {"open", StopState::Open},
                                                          {"here", StopState::Here},
                                                          {"chosen", StopState::Chosen}};
  return states.at(name);
}

void drawPicture(Image& image, int x, int y, std::string_view name, Colour ink, Colour shadow)
{
  auto found = pictures.find(name);
  if (found == pictures.end()) found = pictures.find("star");
  for (int pass : {1, 0})
    forEachPixel(found->second,
                 [&](int right, int down, char) { image.set(x + right + pass, y + down + pass, pass ? shadow : ink); });
}

// Two golden rings around the button.
void drawHalo(Image& image, int x, int y)
{
  for (int row = -18; row <= 18; row++)
    for (int column = -18; column <= 18; column++) {
      double distance = std::hypot(column, row);
      if (distance >= 14.4 && distance < 17.4)
        image.set(x + column, y + row, rgb(distance > 16.4 || distance < 15.2 ? 0x3a1c10 : 0xffd95a));
    }
}

}

std::vector<Stop> stopsOf(const Layout& island)
{
  std::vector<Stop> stops;
  for (const Fixture& fixture : island.fixtures) {
    if (fixture.kind != "stop") continue;
    std::istringstream words(fixture.words);
    std::string state, ramp, picture, name;
    words >> state >> ramp >> picture >> std::ws;
    std::getline(words, name);
    stops.push_back({fixture.x, fixture.y, stateNamed(state), rampNamed(ramp), picture, name});
  }
  return stops;
}

void drawRails(Image& image, const Layout& island, const std::vector<Stop>& stops)
{
  auto isOpen = [&](int x, int y) {
    for (const Stop& stop : stops)
      if (stop.x == x && stop.y == y) return stop.state != StopState::Locked;
    return false;
  };
  for (const Fixture& rail : island.fixtures) {
    if (rail.kind != "rail") continue;
    int endX = 0, endY = 0;
    std::istringstream(rail.words) >> endX >> endY;
    bool open = isOpen(rail.x, rail.y) && isOpen(endX, endY);
    double length = std::hypot(endX - rail.x, endY - rail.y);
    for (double way = stopRadius + 3; way < length - stopRadius - 1; way += open ? 5 : 7) {
      int x = rail.x + int((endX - rail.x) * way / length), y = rail.y + int((endY - rail.y) * way / length);
      image.fill(x - 1, y - 1, open ? 4 : 3, open ? 4 : 3, rgb(0x0c1030));
      image.fill(x, y, open ? 2 : 1, open ? 2 : 1, rgb(open ? 0xfff6b0 : 0x8898c0));
    }
  }
}

void drawStop(Image& image, const Stop& stop)
{
  bool locked = stop.state == StopState::Locked;
  Ramp ramp = locked ? Char : stop.ramp;
  int radius = locked ? stopRadius - 2 : stopRadius;
  drawShadow(image, stop.x, stop.y + 11, 12, 4, 0.35);
  auto inside = [](int x, int y, int r) { return x * x + y * y <= r * r + 3; };
  for (int row = -radius; row <= radius + 2; row++)
    for (int column = -radius; column <= radius; column++) {
      bool top = inside(column, row, radius), lip = inside(column, row - 2, radius);
      if (!top && !lip) continue;
      bool rim = !inside(column, top ? row : row - 2, radius - 1);
      Tone face = row < -8 ? Light : row < 1 ? Base : Shadow;
      image.set(stop.x + column, stop.y + row, colour(ramp, rim ? Outline : top ? face : Deep));
    }
  drawPicture(image, stop.x - 4, stop.y - 4, locked ? "lock" : stop.picture, rgb(locked ? 0xa8aec0 : 0xffffff),
              colour(ramp, Outline));
  if (stop.state == StopState::Chosen) drawHalo(image, stop.x, stop.y);
}

}
