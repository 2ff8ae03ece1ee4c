// What data/pictures/decorations.h names.
#include "art/creatures.h"
#include "art/decor/decor.h"
#include "art/decor/kit.h"
#include "art/easel.h"
#include "art/home/room.h"
#include "art/parts/lists.h"
#include "data/pictures/decorations.h"
#include "stage/scene.h"

namespace art::decor {
namespace {

// Turns the room and decoration drawings into sprites and square sample icons. A sprite is
// described by its size, frame count and a paint function that receives the picture and the frame
// number. Walls, floors, furniture and ornaments fill the whole view, while a decoration is looked
// up by item number, drawn on a canvas and cut down to what it covers. Icons are cut from a
// painted room, drawn to fit or taken from a finished picture, and are then kept by name.
template <auto draw> SpriteRow layers(int count)
{
  return {.size = {viewWidth, viewHeight}, .frames = count, .paint = [](Image& room, int frame) {
            draw(easel(), room, frame);
          }};
}

// Counts walls from 0, while the public functions count from 1 and subtract. Wall 0 is the
// complete home by day; for the others the floor is drawn after the wall.
void paintWall(Image& room, int wall)
{
  if (wall == 0) return paintHomeByDay(room);
  drawWall(easel(), room, wall);
  drawHomeFloor(easel(), room);
}

// Names are padded to two digits: wall 8 becomes BG09 and wall 9 becomes BG10.
const std::vector<const ::Sprite*> walls = [] {
  std::vector<const ::Sprite*> all;
  for (int wall = 0; wall < wallCount; wall++)
    all.push_back(&::Sprite::keep(
        (wall < 9 ? "BG0" : "BG") + std::to_string(wall + 1),
        SpriteRow{.size = {viewWidth, viewHeight}, .paint = [wall](Image& room, int) { paintWall(room, wall); }}));
  return all;
}();

// Each pixel is the mean of those that it stands for.
Image shrunk(const Image& picture, int times)
{
  Image small(picture.width / times, picture.height / times);
  for (int y = 0; y < small.height; y++)
    for (int x = 0; x < small.width; x++) {
      // A running mean: the nth drawn pixel is mixed in with weight 1 / n, so the third counts for
      // a third. Empty pixels are skipped and don't tint the result.
      Colour mean = 0;
      int drawn = 0;
      for (int i = 0; i < times * times; i++)
        if (Colour pixel = picture.at(x * times + i % times, y * times + i / times))
          mean = drawn++ ? mix(mean, pixel, 1.0 / drawn) : pixel;
      // A pixel stays empty unless at least half of its square was drawn, for example 2 of 4 when
      // halving.
      if (drawn * 2 >= times * times) small.at(x, y) = mean;
    }
  return small;
}

// A square out of a whole room.
template <class Paint> Image cutFrom(int x, int y, int times, Paint paint)
{
  // The painters work in room coordinates, so the whole room is painted before the square is cut
  // out.
  Image room(viewWidth, viewHeight);
  paint(room);
  return shrunk(part(room, {x, y, sampleSize * times, sampleSize * times}), times);
}

// The name is the key, so it must differ for each icon. The prefix "sample of" keeps an icon apart
// from the full picture that decorationPicture keeps under the same "decoration" name.
const Image& keptIcon(const std::string& name, std::function<Image()> draw)
{
  auto describe = [&] {
    // The paint function holds its own copy of draw, because it may run after this call has ended.
    return SpriteRow{.size = {sampleSize, sampleSize}, .paint = [draw](Image& icon, int) { icon.draw(draw(), 0, 0); }};
  };
  return keptSprite("sample of " + name, describe).picture(0).image;
}

// Searches plants before stones and returns null for items in neither, such as the statues and the
// hopping creature.
const Decoration* decorationOf(int item)
{
  for (const auto* table : {&plants, &stones})
    for (const Decoration& decoration : *table)
      if (decoration.item == item) return &decoration;
  return nullptr;
}

constexpr int swayFrames = 24;

// On a picture of the canvas' size.
Image drawDecoration(int item, int frame)
{
  const Decoration* decoration = decorationOf(item);
  if (!decoration) return drawStatue(easel(), item);
  Image picture(Canvas::width, Canvas::height);
  built(easel(), decoration->zoom, [&](Canvas& c) {
    // Frame 0 is upright, frame 6 leans fully one way and frame 18 the other. Frame 24 would equal
    // frame 0, so the loop closes without a jump.
    c.setPosture(decoration->sway * std::sin(frame * fullCircle / swayFrames), {}, {});
    decoration->draw(c);
  }).drawOn(picture, Canvas::groundX, Canvas::groundY);
  return picture;
}

// Measures the upright frame once and cuts every frame with that same box, so a swaying plant
// doesn't shift inside its sprite. A larger sway may need a larger margin.
SpriteRow describeDecoration(int item)
{
  constexpr int margin = 6; // to sway in
  Image whole = drawDecoration(item, 0);
  // Starting at the ground point keeps it inside the box and gives an empty picture a valid box of
  // 12 by 12.
  int left = Canvas::groundX, right = left, top = Canvas::groundY;
  for (int y = 0; y < whole.height; y++)
    for (int x = 0; x < whole.width; x++)
      if (whole.at(x, y)) left = std::min(left, x), right = std::max(right, x + 1), top = std::min(top, y);
  // The lower edge is fixed at 6 below the ground line instead of being measured.
  Box box{left - margin, top - margin, right - left + 2 * margin, Canvas::groundY - top + 2 * margin};
  const Decoration* decoration = decorationOf(item);
  return {.size = {box.width, box.height},
          .origin = {double(Canvas::groundX - box.x), double(Canvas::groundY - box.y)},
          .frames = decoration && decoration->sway > 0 ? swayFrames : 1,
          .body = {margin, margin, double(box.width - margin), double(box.height - margin)},
          .paint = [=](Image& picture, int frame) { picture = part(drawDecoration(item, frame), box); }};
}

constexpr int wispFrames = 12;

void paintWisp(Image& picture, int frame)
{
  built(easel(), 1, [frame](Canvas& c) {
    // The tip moves by up to 4 each way and the middle by 0.4 of that, so the flame bends from a
    // still base.
    double flicker = std::sin(frame * fullCircle / wispFrames) * 4;
    c.chain({}, {{0, 6, 0, 5.5}, {flicker * 0.4, 12, 0, 3.4}, {flicker, 19, 0, 0.5}}, matte(Violet, -1), neverLine);
    for (double way : bothWays) blob(c, {way * 2.2, 7, 5}, {0.9, 1.5, 1}, matte(White, 2), neverLine);
  }).drawOn(picture, 10, 22);
}

}

bool doesShine(int item)
{
  const Decoration* decoration = decorationOf(item);
  return decoration && decoration->shines;
}

}

using namespace art::decor;

const Sprite spr_Floor_Deco = define<spr_Floor_Deco>(layers<drawFloor>(floorCount));
const Sprite spr_DecoLayer01 = define<spr_DecoLayer01>(layers<drawFurniture>(furnitureCount));
const Sprite spr_DecoLayer02 = define<spr_DecoLayer02>(layers<drawOrnaments>(ornamentCount));
const Sprite spr_Wisp =
    define<spr_Wisp>({.size = {20, 24}, .origin = {10, 16}, .frames = wispFrames, .paint = paintWisp});

// Numbers start at 1, and the wall with number 1 is the first in the list.
const Sprite& wallPicture(int number) { return *walls[size_t(number - 1)]; }

Sample wallSample(int number)
{
  auto draw = [=] { return cutFrom(52, 36, 4, [=](Image& room) { paintWall(room, number - 1); }); };
  return {wallName(number - 1), keptIcon("wall " + std::to_string(number), draw)};
}

Sample floorSample(int frame)
{
  auto draw = [=] {
    return cutFrom(290, art::floorLine + 3, 1, [=](Image& room) { drawFloor(art::easel(), room, frame); });
  };
  return {floorName(frame), keptIcon("floor " + std::to_string(frame), draw)};
}

Sample furnitureSample(int frame)
{
  auto draw = [=] { return drawShowpiece(art::easel(), frame, sampleSize); };
  return {furnitureName(frame), keptIcon("furniture " + std::to_string(frame), draw)};
}

Sample ornamentSample(int frame)
{
  auto draw = [=] {
    return cutFrom(ornamentOnShow - sampleSize / 2, 63, 1,
                   [=](Image& room) { drawOrnaments(art::easel(), room, frame); });
  };
  return {ornamentName(frame), keptIcon("ornaments " + std::to_string(frame), draw)};
}

const Sprite& decorationPicture(int item)
{
  constexpr int hoppingGaesel = 632, gaesel = 266;
  if (item == hoppingGaesel) return creaturePicture(gaesel, "idle");
  return art::keptSprite("decoration " + std::to_string(item), [=] { return describeDecoration(item); });
}

const Image& decorationIcon(int item)
{
  const Decoration* decoration = decorationOf(item);
  std::string name = "decoration " + std::to_string(item);
  if (decoration)
    return keptIcon(name, [=] { return fitted(art::easel(), decoration->zoom, sampleSize, decoration->draw); });
  // Items outside the tables use the first frame of their picture, halved if it is more than 8
  // pixels taller than an icon.
  Image whole = decorationPicture(item).picture(0).image;
  return keptIcon(name, [=] { return whole.height > sampleSize + 8 ? shrunk(whole, 2) : whole; });
}
