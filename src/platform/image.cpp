#include "platform/image.h"

#include <algorithm>
#include <fstream>
#include <zlib.h>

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
  std::string file = "\x89PNG\r\n\x1a\n";
  auto number = [](uint32_t n) { return std::string{char(n >> 24), char(n >> 16), char(n >> 8), char(n)}; };
  auto chunk = [&](const std::string& typeAndData) {
    uLong sum = crc32(0, reinterpret_cast<const Bytef*>(typeAndData.data()), uInt(typeAndData.size()));
    file += number(uint32_t(typeAndData.size() - 4)) + typeAndData + number(uint32_t(sum));
  };

  std::string lines;
  for (int y = 0; y < height * zoom; y++) {
    lines += '\0'; // this line is stored as it is
    for (int x = 0; x < width * zoom; x++)
      for (int shift : {16, 8, 0, 24}) lines += char(at(x / zoom, y / zoom) >> shift);
  }
  uLongf size = compressBound(uLong(lines.size()));
  std::string packed(size, '\0');
  if (compress(reinterpret_cast<Bytef*>(packed.data()), &size, reinterpret_cast<const Bytef*>(lines.data()),
               uLong(lines.size())) != Z_OK)
    return false;
  packed.resize(size);

  constexpr char eightBitsWithAlpha[] = {8, 6, 0, 0, 0};
  chunk("IHDR" + number(uint32_t(width * zoom)) + number(uint32_t(height * zoom)) + std::string(eightBitsWithAlpha, 5));
  chunk("IDAT" + packed);
  chunk("IEND");
  std::ofstream out(path, std::ios::binary);
  return bool(out.write(file.data(), std::streamsize(file.size())).flush());
}
