/*
 * Enlarges a stamp of letters by a whole factor. The old letters go into a map by position, then
 * each new pixel is traced back to old coordinates, where the four old pixels around that point
 * vote by closeness. The rows of the result are joined by '/'.
 */
#include "art/paint/stamp.h"

#include <algorithm>
#include <cmath>
#include <map>

namespace art {

// Each new pixel takes the letter that weighs most among the old ones near it.
std::string enlarged(std::string_view stamp, int times)
{
  std::map<std::pair<int, int>, char> letters;
  forEachPixel(stamp, [&](int x, int y, char letter) { letters[{x, y}] = letter; });
  auto letterAt = [&](double x, double y) {
    std::map<char, double> weights;
    for (int row : {int(std::floor(y)), int(std::floor(y)) + 1})
      for (int column : {int(std::floor(x)), int(std::floor(x)) + 1}) {
        auto old = letters.find({column, row});
        bool isEmpty = old == letters.end();
        double weight = (1 - std::abs(x - column)) * (1 - std::abs(y - row));
        weights[isEmpty ? '.' : old->second] += isEmpty ? weight * 0.75 : weight; // thin lines hold together
      }
    return std::ranges::max_element(weights, {}, [](const auto& entry) { return entry.second; })->first;
  };
  auto [width, height] = sizeOf(stamp);
  std::string large;
  for (int y = 0; y < height * times; y++) {
    if (y > 0) large += '/';
    // Pixel centres are matched, not corners: with times 2, x = 0 becomes -0.25, so old column 0
    // weighs 0.75 and the empty column -1 weighs 0.25.
    for (int x = 0; x < width * times; x++) large += letterAt((x + 0.5) / times - 0.5, (y + 0.5) / times - 0.5);
  }
  return large;
}

}
