// Little pictures of things and of creatures' heads, without a frame.
#pragma once
#include "art/creature/figure.h"

#include <string_view>
#include <vector>

namespace art {

struct Icon {
  std::string_view name;
  void (*draw)(Canvas& canvas); // about 14 units wide and 15 tall, standing on the origin
};
extern const std::vector<Icon> itemIcons;

constexpr int iconSize = 24;
Image drawIcon(Canvas& canvas, const Icon& icon, int size = iconSize);
Image drawSpeciesIcon(Figure& fig, const Anatomy& anatomy);

}
