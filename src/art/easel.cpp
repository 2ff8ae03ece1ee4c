#include "art/easel.h"

#include <map>
#include <memory>
#include <mutex>

namespace art {

Figure& easel()
{
  thread_local Figure figure;
  figure.clear();
  figure.body = {}; // or people would get the eyes of the creature painted last
  figure.setView(0.45, 0.12);
  figure.setZoom(1);
  return figure;
}

const ::Sprite& keptSprite(const std::string& name, const std::function<SpriteRow()>& describe)
{
  static std::map<std::string, std::unique_ptr<const ::Sprite>> kept;
  static std::mutex oneAtATime; // games run side by side
  {
    std::lock_guard lock(oneAtATime);
    if (auto known = kept.find(name); known != kept.end()) return *known->second;
  }
  auto sprite = std::make_unique<const ::Sprite>(name, describe()); // may ask for others
  std::lock_guard lock(oneAtATime);
  return *kept.try_emplace(name, std::move(sprite)).first->second;
}

}
