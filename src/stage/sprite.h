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

  const Frame& picture(double frame) const; // wraps around, also below 0

private:
  static Row completed(Row row)
  {
    if (row.body.left == 0 && row.body.right == 0) row.body = row.whole();
    return row;
  }

  mutable std::vector<std::atomic<const Frame*>> pictures{size_t(frames)}; // each painted when first shown, then kept
};
using SpriteRef = AssetRef<Sprite>;
