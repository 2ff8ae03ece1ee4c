#include "platform/image.h"

#include <algorithm>
#include <png.h>

void Image::fill(int x, int y, int w, int h, Colour colour)
{
  int left = std::clamp(x, 0, width), right = std::clamp(x + w, left, width);
  for (int line = std::max(0, y); line < std::min(height, y + h); line++)
    for (int column = left; column < right; column++) at(column, line) = colour;
}

void Image::draw(const Image& other, int x, int y, bool mirrored)
{
  int first = std::max(0, -x), count = std::min(other.width, width - x) - first;
  if (count <= 0) return;
  for (int line = std::max(0, -y); line < std::min(other.height, height - y); line++) {
    const Colour* from = &other.pixels[size_t(line) * other.width + (mirrored ? other.width - 1 - first : first)];
    Colour* to = &at(x + first, y + line);
    if (mirrored)
      for (int i = 0; i < count; i++) to[i] = from[-i] ? from[-i] : to[i];
    else
      for (int i = 0; i < count; i++) to[i] = from[i] ? from[i] : to[i];
  }
}

bool Image::savePng(const std::string& path, int zoom) const
{
  Image large(width * zoom, height * zoom);
  for (int y = 0; y < large.height; y++)
    for (int x = 0; x < large.width; x++) large.at(x, y) = at(x / zoom, y / zoom);
  png_image file{};
  file.version = PNG_IMAGE_VERSION;
  file.format = PNG_FORMAT_BGRA;
  file.flags = PNG_IMAGE_FLAG_FAST;
  file.width = png_uint_32(large.width), file.height = png_uint_32(large.height);
  return png_image_write_to_file(&file, path.c_str(), false, large.pixels.data(), 0, nullptr);
}
