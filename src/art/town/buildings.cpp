/*
 * Turns the name or number of a building into a kept sprite of several frames. The public
 * functions hand a piece of masonry to built(), which for each frame sets up a Mason, runs the
 * work, finishes the picture and then adds the shadow; only the fire is drawn without a Mason. The
 * name is both the sprite's key and the seed of its dice, so two buildings must not share one.
 */
#include "art/town/buildings.h"

#include "art/easel.h"
#include "art/town/looks.h"

#include <stdexcept>

namespace art {
namespace {

constexpr int unbuilt = 1;

// What the house takes from the light lies under and beside it.
void castShadow(Image& picture)
{
  constexpr int right = 4, down = 3, reaches = 20;
  // The shadow is read from this copy, since pixels newly written to picture would otherwise cast
  // shadows of their own and run on to the lower right.
  const Image house = picture;
  for (int y = Canvas::groundY - reaches; y + down < picture.height; y++)
    for (int x = 0; x + right < picture.width; x++)
      if (house.at(x, y) && !house.at(x + right, y + down)) picture.at(x + right, y + down) = 0x42101838;
}

using Work = std::function<void(Mason&, int frame)>;

const Sprite& built(const std::string& name, int frames, bool isBusiness, Work work)
{
  return keptSprite("town " + name, [&] {
    return SpriteRow{.size = {Canvas::width, Canvas::height},
                     .origin = {Canvas::groundX, Canvas::groundY},
                     .frames = frames,
                     .mask = Mask::Pixels,
                     .paint = [=](Image& picture, int frame) {
                       // Each frame starts from the same seed. A business gets level 1 for frame
                       // 0, level 0 for frame 1 and levels 2 to 4 for frames 2 to 4; the others
                       // stay at 0.
                       Mason mason(easel(), seedFrom(name), isBusiness && frame != unbuilt ? std::max(1, frame) : 0);
                       work(mason, frame);
                       mason.finish(picture);
                       castShadow(picture);
                     }};
  });
}

TownPicture withSmoke(const Sprite& sprite, Chimney chimney)
{
  if (chimney.top == 0) return {sprite};
  return {sprite, {{chimney.x, -chimney.top * 0.9 - 5}}}; // as it is seen from above
}

const BuildingLook& lookCalled(std::string_view name)
{
  for (auto looks : {villageLooks(), cityLooks()})
    for (const BuildingLook& look : looks)
      if (look.name == name) return look;
  throw std::runtime_error("nobody can draw the " + std::string(name));
}

}

TownPicture buildingPicture(std::string_view name, bool isBusiness)
{
  const BuildingLook& look = lookCalled(name);
  auto work = [&look](Mason& mason, int frame) {
    if (frame == unbuilt) return look.unbuilt(mason);
    look.built(mason);
    if (look.chimney.top > 0) mason.chimney(look.chimney.x, look.chimney.top);
  };
  return withSmoke(built(std::string(name), isBusiness ? 5 : 2, isBusiness, work), look.chimney);
}

TownPicture cottagePicture(int number)
{
  auto work = [](Mason& mason, int frame) { buildCottage(mason, frame != unbuilt); };
  return withSmoke(built("cottage " + std::to_string(number), 2, false, work), cottageChimney);
}

TownPicture towerPicture(int number)
{
  auto work = [](Mason& mason, int frame) { buildTower(mason, frame != unbuilt); };
  return {built("tower " + std::to_string(number), 2, false, work)};
}

const Sprite& debrisPicture()
{
  return built("debris", 7, false, [](Mason& mason, int pile) {
    // The name gives the same seed in each frame, so the pile number reseeds the dice to make the
    // piles differ.
    mason.dice = Dice(uint32_t(pile));
    buildDebris(mason);
  });
}

const Sprite& firePicture()
{
  constexpr int frames = 6;
  return keptSprite("town fire", [] {
    return SpriteRow{.size = {48, 56}, .origin = {24, 48}, .frames = frames, .paint = [](Image& picture, int frame) {
                       drawBuilt(easel(), picture, {0, 0.2}, 24, 48, [frame](Canvas& c) {
                         for (int i = -1; i <= 1; i++) {
                           // One whole turn over the six frames leads the last back into the
                           // first; 2.1, about a third of a turn, keeps the three flames out of
                           // step.
                           double turn = frame * fullCircle / frames + i * 2.1;
                           Vec3 tip{i * 10 + std::sin(turn) * 3, (i ? 19 : 30) + std::cos(turn) * 5, 0};
                           drawFlame(c, {{i * 7.0, 3, i ? 0.0 : 3.0}, i ? 5.0 : 7.0}, tip, i ? Red : Orange);
                         }
                       });
                     }};
  });
}

}
