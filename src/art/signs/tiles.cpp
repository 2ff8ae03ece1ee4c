#include "art/signs/tiles.h"

#include "art/parts/plate.h"
#include "art/signs/signs.h"
#include "art/text/writing.h"

#include <map>

namespace art {
using enum Growth;
namespace {

struct Look {
  std::string_view name, sign;
  Ramp ramp;
};
// In the order of the enumerations.
constexpr Look elements[] = {{"Fire", "fire", Red},       {"Ice", "ice", Cyan},           {"Earth", "earth", Brown},
                             {"Light", "light", Gold},    {"Pitch Black", "night", Dark}, {"Steel", "steel", Steel},
                             {"Thunder", "bolt", Yellow}, {"Water", "water", Blue},       {"Wind", "wind", Teal},
                             {"Wood", "leaf", Green},     {"Neutral", "ring", Tan}};
constexpr Look families[] = {{"None", "ring", Grey},     {"Dragon", "dragon", Crimson}, {"Beast", "beast", Orange},
                             {"Insect", "insect", Lime}, {"Holy", "holy", Gold},        {"Bird", "bird", Cyan},
                             {"Aquatic", "fish", Blue},  {"Machine", "gear", Steel},    {"Dark", "bat", Purple},
                             {"Plant", "plant", Green}};
constexpr Look attributes[] = {{"None", "ring", Grey},
                               {"Vaccine", "shield", Green},
                               {"Virus", "spike", Magenta},
                               {"Data", "chip", Blue},
                               {"Unknown", "query", Violet}};

const Look& lookOf(Condition condition)
{
  static const std::map<Condition, Look> looks{{Condition::Burn, {"Burn", "fire", Red}},
                                               {Condition::Freeze, {"Freeze", "ice", Cyan}},
                                               {Condition::Poison, {"Poison", "skull", Purple}},
                                               {Condition::Paralysis, {"Paralysis", "bolt", Yellow}},
                                               {Condition::DataLoss, {"Data loss", "chip", Blue}},
                                               {Condition::LowMemory, {"Low memory", "gear", Steel}},
                                               {Condition::SevereBurn, {"Severe burn", "fire", Char}},
                                               {Condition::StrongPoison, {"Strong poison", "skull", Green}},
                                               {Condition::Love, {"Love", "heart", Pink}},
                                               {Condition::Waterblight, {"Waterblight", "water", Blue}},
                                               {Condition::Sleep, {"Sleep", "sleep", Violet}},
                                               {Condition::Malware, {"Malware", "bug", Magenta}}};
  static const Look nobody{"None", "ring", Grey};
  auto look = looks.find(condition);
  return look == looks.end() ? nobody : look->second;
}

static_assert(std::size(elements) == size_t(Element::count) && std::size(families) == size_t(Family::count));

// The cut of the corners makes a tile square, eight-sided or round.
enum Shape { Square = 1, EightSided = 3, Round = 4 };

void drawTile(Image& image, int x, int y, const Look& look, Shape shape)
{
  Box box{x, y, tileSize, tileSize};
  Colour face = colour(look.ramp, Shadow);
  drawPlate(image, box, {colour(look.ramp, Outline), face, face, face, shape});
  for (int row = 1; row < 6; row++) { // the upper half is lighter
    int inset = std::max(1, shape - row + 1);
    image.fill(x + inset, y + row, tileSize - 2 * inset, 1, colour(look.ramp, row == 1 ? Light : Base));
  }
  drawSign(image, x + 2, y + 2, look.sign, white, colour(look.ramp, Outline));
}

}

std::string_view nameOf(Element element) { return elements[int(element)].name; }
std::string_view nameOf(Family family) { return families[int(family)].name; }
std::string_view nameOf(Attribute attribute) { return attributes[int(attribute)].name; }

void drawTile(Image& image, int x, int y, Element element) { drawTile(image, x, y, elements[int(element)], Round); }
void drawTile(Image& image, int x, int y, Family family) { drawTile(image, x, y, families[int(family)], Square); }
void drawTile(Image& image, int x, int y, Attribute attribute)
{
  const Look& look = attributes[int(attribute)];
  drawOutlinedSign(image, x + 2, y + 2, look.sign, colour(look.ramp, Light), colour(look.ramp, Outline));
}
void drawTile(Image& image, int centreX, int centreY, Condition condition)
{
  drawTile(image, centreX - 6, centreY - 6, lookOf(condition), EightSided);
}

void drawStage(Image& image, int x, int y, Growth stage)
{
  drawPlate(image, {x, y, 9, 11}, {rgb(0x0a0c24), rgb(0x7080c0), rgb(0x2a2f5c), rgb(0x1a1e44), 1});
  write(image, x + 3, y + 2, std::to_string(int(stage)), {.colour = gold, .shadow = noShadow});
}

}
