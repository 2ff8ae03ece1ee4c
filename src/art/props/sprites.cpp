#include "art/props/sprites.h"

#include "art/easel.h"
#include "art/props/props.h"
#include "art/props/station.h"
#include "data/pictures/story.h"

namespace art {

const Sprite& propPicture(char letter)
{
  const Prop& prop = propOf(letter);
  double half = prop.shadow * 0.8;
  return keptSprite("prop " + std::string(prop.name), [&] {
    return SpriteRow{
        .size = {Canvas::width, Canvas::height},
        .origin = {Canvas::groundX, Canvas::groundY},
        .frames = propLooks,
        .body = {Canvas::groundX - half, Canvas::groundY - 8.0, Canvas::groundX + half, Canvas::groundY + 3.0},
        .paint = [&prop](Image& picture, int look) {
          constexpr uint32_t first = 8; // from here on, four seeds differ at once
          drawProp(easel(), picture, prop, Canvas::groundX, Canvas::groundY, scramble(uint32_t(look) + first));
        }};
  });
}

const Sprite& doorPicture(Door door)
{
  return keptSprite("dungeon door " + std::to_string(int(door)), [door] {
    return SpriteRow{
        .size = {Canvas::width, Canvas::height},
        .origin = {Canvas::groundX, Canvas::groundY},
        // with the words above and below it
        .body = {Canvas::groundX - 38.0, Canvas::groundY - 58.0, Canvas::groundX + 38.0, Canvas::groundY + 23.0},
        .paint = [door](Image& picture, int) {
          auto build = [door](Canvas& c) { drawDungeonDoor(c, door); };
          drawBuilt(easel(), picture, {0, 0.3}, Canvas::groundX, Canvas::groundY, build);
        }};
  });
}

const Sprite& stationPicture(std::string_view destination, char soil)
{
  static constexpr int above = 36;
  std::string words(destination);
  return keptSprite("station " + words + soil, [&] {
    return SpriteRow{
        .size = {stationWidth, above + stationFoot},
        .origin = {stationWidth / 2.0, above + stationFoot},
        .body = {20, above + 21.0, stationWidth - 20.0, above + double(stationFoot)},
        .paint = [=](Image& picture, int) { drawStation(easel(), picture, 0, above, words, soilOf(soil)); }};
  });
}

}

const Sprite spr_DarkArea_Gate = define<spr_DarkArea_Gate>(
    {.size = {art::Canvas::width, art::Canvas::height},
     .origin = {art::Canvas::groundX, art::Canvas::groundY},
     .frames = 6,
     .body = {art::Canvas::groundX - 46, art::Canvas::groundY - 10, art::Canvas::groundX + 46,
              art::Canvas::groundY + 4},
     .paint = [](Image& picture, int layer) {
       auto build = [layer](art::Canvas& c) { art::drawDarkGate(c, layer); };
       art::drawBuilt(art::easel(), picture, {0, 0.25}, art::Canvas::groundX, art::Canvas::groundY, build);
     }});
