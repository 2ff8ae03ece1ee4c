// A picture with its frames, drawn by code when it is first shown, and the shape that collides.
#pragma once
#include "platform/image.h"
#include "stage/asset.h"

#include <atomic>
#include <functional>
#include <limits>

struct Box {
  double left = 0, top = 0, right = 0, bottom = 0;

  bool overlaps(const Box& o) const { return left < o.right && o.left < right && top < o.bottom && o.top < bottom; }
  bool contains(double x, double y) const { return x >= left && x < right && y >= top && y < bottom; }
  double gapTo(const Box&) const; // 0 when they touch
};

enum class Mask { Box, Pixels }; // a box stays upright; drawn pixels turn with the picture

struct SpriteRow {
  struct {
    int width = 1, height = 1;
  } size = {};
  struct {
    double x = 0, y = 0;
  } origin = {}; // the pixel that lies at the instance's x and y
  int frames = 1;
  Box body = {}; // the part that collides; left out: all of it
  Mask mask = Mask::Box;
  std::function<void(Image& picture, int frame)> paint = nullptr; // left out: invisible

  Box whole() const { return {0, 0, double(size.width), double(size.height)}; }
};

// One painted frame without its empty borders.
struct Frame {
  Image image;
  int left = 0, top = 0; // where the rest begins

  bool isDrawnAt(int x, int y) const { return image.contains(x - left, y - top) && image.at(x - left, y - top) >> 24; }
};

class Sprite : public Asset<Sprite>, public SpriteRow {
public:
  using Row = SpriteRow;
  Sprite(std::string name, Row row) : Asset(std::move(name)), SpriteRow(completed(std::move(row))) {}
  Sprite(std::string_view name, const Sprite* self, Row row) : Asset(name, self), SpriteRow(completed(std::move(row)))
  {}
  ~Sprite();
  static const Sprite& nothing();

  const Frame& picture(double frame) const; // wraps around, also below 0; good until the running step ends
  bool isDrawnAt(double frame, double across, double down) const; // from the origin

  // Lets go of the sprites shown least recently until the others fit. The stage calls it between steps, if no other
  // game runs beside it.
  static void keepPicturesBelow(size_t bytes);
  static size_t bytesOfPictures();

private:
  static Row completed(Row row)
  {
    if (row.body.left == 0 && row.body.right == 0) row.body = row.whole();
    return row;
  }

  void letGo() const;

  mutable std::vector<std::atomic<const Frame*>> pictures{size_t(frames)}; // each painted when first shown
  mutable std::atomic<uint64_t> lastShown = 0;
  mutable size_t bytes = 0;
};
using SpriteRef = AssetRef<Sprite>;
