#include "art/things/things.h"

#include <algorithm>
#include <stdexcept>
#include <string>

namespace art {

const Icon& iconCalled(std::string_view name)
{
  for (const auto* icons : {&itemIcons, &battleIcons, &finds, &seafood, &moods}) {
    auto found = std::find_if(icons->begin(), icons->end(), [&](const Icon& icon) { return icon.name == name; });
    if (found != icons->end()) return *found;
  }
  throw std::runtime_error("no thing is called '" + std::string(name) + "'");
}

}
