// A picture in memory: rows from the top, colours 0xAARRGGBB, 0 is transparent.
#pragma once
#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

using Colour = uint32_t;
constexpr Colour white = 0xffffffff, black = 0xff000000;
constexpr Colour rgb(uint32_t hex) { return 0xff000000 | hex; }

struct Image {
  int width = 0, height = 0;
  std::vector<Colour> pixels;

  Image() = default;
  Image(int w, int h, Colour fill = 0) : width(w), height(h), pixels(size_t(w) * h, fill) {}

  bool contains(int x, int y) const { return x >= 0 && y >= 0 && x < width && y < height; }
  Colour& at(int x, int y) { return pixels[size_t(y) * width + x]; }
  Colour at(int x, int y) const { return pixels[size_t(y) * width + x]; }

  // These stay inside the image, whatever they are given.
  void set(int x, int y, Colour colour)
  {
    if (contains(x, y)) at(x, y) = colour;
  }
  void fill(int x, int y, int w, int h, Colour colour);
  void draw(const Image& other, int x, int y, bool mirrored = false); // keeps what is under transparent pixels

  bool savePng(const std::string& path, int zoom = 1) const; // false when the file could not be written whole
};
