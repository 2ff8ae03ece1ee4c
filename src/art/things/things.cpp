/*
 * Finds a thing by name and hands out its picture. The lists are searched in order and the first
 * match wins; an unknown name throws. Pictures are keyed by name and size, such as "gem 24", so
 * each size is its own sprite.
 */
#include "art/things/things.h"

#include "art/easel.h"

#include <algorithm>
#include <stdexcept>
#include <string>

namespace art {

const Icon& iconCalled(std::string_view name)
{
  for (const auto* icons : {&itemIcons, &battleIcons, &finds, &menuIcons, &seafood, &moods}) {
    auto found = std::find_if(icons->begin(), icons->end(), [&](const Icon& icon) { return icon.name == name; });
    if (found != icons->end()) return *found;
  }
  throw std::runtime_error("no thing is called '" + std::string(name) + "'");
}

const ::Sprite& thingPicture(std::string_view name, int size)
{
  return keptSprite(std::string(name) + " " + std::to_string(size), [=] {
    auto paint = [size, icon = &iconCalled(name)](Image& picture, int) {
      picture.draw(drawIcon(easel(), *icon, size), 0, 0);
    };
    return SpriteRow{.size = {size, size}, .paint = paint};
  });
}

}
