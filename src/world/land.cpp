#include "world/land.h"

#include "art/ground/ground.h"
#include "art/ground/soils.h"
#include "art/props/props.h"
#include "art/props/sprites.h"
#include "art/props/station.h"
#include "stage/painter.h"
#include "stage/queries.h"

#include <cmath>
#include <map>

namespace {

constexpr int square = art::cellSize / 2;

// Planting takes longer than all else that an arrival does, and always comes out the same.
const art::Layout& layoutOf(std::string_view text)
{
  static thread_local std::map<std::string, art::Layout, std::less<>> known;
  auto found = known.find(text);
  return (found != known.end() ? found : known.emplace(text, art::readSketch(text)).first)->second;
}

// How far behind it nobody would be seen any more.
int hiddenBehind(char prop)
{
  switch (prop) {
  case 'A': return 56;
  case 'H':
  case 'M': return 30;
  default: return 0;
  }
}

Image paintLand(const art::Layout& layout)
{
  Image image = art::drawGround(layout.ground, layout.seed);
  for (const art::Fixture& track : layout.all("rails")) art::drawRails(image, track.x, std::stoi(track.words), track.y);
  for (const art::Plant& plant : layout.plants) {
    int half = art::propOf(plant.letter).shadow;
    art::drawShadow(image, plant.x, plant.y, half, std::max(3, half * 5 / 12));
  }
  return image;
}

}

obj_Land::obj_Land() { depth = 1'000'000; }

void obj_Land::build(std::string_view text)
{
  place = text.data();
  layout = layoutOf(text);
  measure();
  for (const art::Plant& plant : layout.plants) {
    auto& prop = create<obj_Prop>(plant.x, plant.y);
    prop.letter = plant.letter;
    prop.sprite = art::propPicture(plant.letter);
    prop.frame = plant.seed % art::propLooks;
    prop.depth = layout.height - plant.y;
    Box taken = prop.box();
    taken.top -= hiddenBehind(plant.letter);
    block(taken);
  }
}

void obj_Land::measure()
{
  columns = layout.width / square;
  rows = layout.height / square;
  squares.resize(size_t(columns) * rows);
  for (int row = 0; row < rows; row++)
    for (int column = 0; column < columns; column++) {
      char soil = layout.ground.at(column * square / art::cellSize, row * square / art::cellSize);
      squares[size_t(row) * columns + column] = !art::canBeWalked(soil) ? Block : art::isLiquid(soil) ? Water : Free;
    }
}

void obj_Land::block(const Box& box)
{
  for (int row = std::max(0, int(box.top / square)); row < std::min(rows, int(std::ceil(box.bottom / square))); row++)
    for (int column = std::max(0, int(box.left / square));
         column < std::min(columns, int(std::ceil(box.right / square))); column++)
      squares[size_t(row) * columns + column] = Block;
}

void obj_Land::onDraw(Painter& painter) const
{
  static thread_local struct {
    const char* place;
    Image picture;
  } last;
  if (last.place != place) {
    last = {}; // its memory serves the next one
    last = {place, paintLand(layout)};
  }
  const Scene::View& view = stage->scene().view;
  painter.picture().draw(last.picture, -int(std::round(view.x)), -int(std::round(view.y)));
  drawGlitter(painter);
}

// Light that comes and goes on the water.
void obj_Land::drawGlitter(Painter& painter) const
{
  const Scene::View& view = stage->scene().view;
  constexpr int oneIn = 7, cycle = 24, lasts = 7;
  for (int row = int(view.y) / square; row <= int(view.y + viewHeight) / square; row++)
    for (int column = int(view.x) / square; column <= int(view.x + viewWidth) / square; column++) {
      uint32_t lot = art::scramble(uint32_t(column * 131 + row * 7919));
      if (lot % oneIn || at(column, row) != Water) continue;
      int age = int((stage->steps() / 5 + (lot >> 8)) % cycle), length = 2 + 2 * std::min(age, lasts - 1 - age);
      double x = column * square, y = row * square;
      if (age < lasts) painter.box({x - length / 2, y, x + length / 2, y + 1}, 0xa0ffffff);
    }
}

bool isBlocked(const Box& box)
{
  const obj_Land* land = oldest<obj_Land>();
  if (!land) return false;
  auto squareOf = [](double place) { return int(std::floor(place / square)); };
  for (int row = squareOf(box.top); row <= squareOf(box.bottom); row++)
    for (int column = squareOf(box.left); column <= squareOf(box.right); column++)
      if (land->at(column, row) == obj_Land::Block) return true;
  return false;
}

bool isWater(double x, double y)
{
  for (const obj_water& water : all<obj_water>())
    if (water.area.contains(x, y)) return true;
  const obj_Land* land = oldest<obj_Land>();
  return land && x >= 0 && y >= 0 && land->at(int(x) / square, int(y) / square) == obj_Land::Water;
}

std::optional<Spot> freeSpot(bool inWater)
{
  constexpr double edge = 60, room = 24, farFromWaysOut = 110;
  const Scene& scene = stage->scene();
  for (int tries = 0; tries < 200; tries++) {
    Spot spot{randomReal(edge, scene.width - edge), randomReal(edge + 30, scene.height - edge)};
    if (isWater(spot.x, spot.y) != inWater) continue;
    if (isBlocked({spot.x - room, spot.y - room / 2, spot.x + room, spot.y + room / 2})) continue;
    auto isNear = [&](const art::Fixture& way) { return std::hypot(way.x - spot.x, way.y - spot.y) < farFromWaysOut; };
    const obj_Land* land = oldest<obj_Land>();
    if (land && std::ranges::any_of(land->plan().fixtures, isNear)) continue;
    return spot;
  }
  return {};
}

obj_Land& buildLand(std::string_view layout)
{
  auto& land = create<obj_Land>(0, 0);
  land.build(layout);
  stage->scene().width = land.plan().width;
  stage->scene().height = land.plan().height;
  return land;
}
