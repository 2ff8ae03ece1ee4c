#include "art/creatures.h"

#include "art/creature/design.h"
#include "art/creature/sprite.h"

#include <cassert>
#include <map>
#include <memory>
#include <mutex>
#include <optional>

namespace {

struct Wanted {
  const Species& species;
  art::Action action;
};

std::optional<Wanted> read(std::string_view name)
{
  size_t bar = name.find('_');
  if (name.empty() || (name[0] != 'd' && name[0] != 'b') || bar == name.npos) return {};
  const Species* species = findSpecies(std::atof(std::string(name.substr(1, bar - 1)).c_str()));
  std::string_view action = name.substr(bar + 1);
  if (!species) return {};
  for (int i = 0; i < int(art::Action::count); i++)
    if (action.starts_with(art::infoOf(art::Action(i)).name)) return Wanted{*species, art::Action(i)};
  return {};
}

SpriteRow rowOf(const Wanted& wanted)
{
  constexpr double x = art::Canvas::groundX, y = art::Canvas::groundY;
  art::Anatomy body = art::design(wanted.species);
  int frames = art::infoOf(wanted.action).frames;
  auto paint = [body, frames, action = wanted.action](Image& picture, int frame) {
    static art::Figure figure; // only one picture is painted at a time
    figure.setView(0.45, 0.12);
    figure.become(body);
    art::Cutout drawn = art::drawFrame(figure, action, frame, frames);
    picture.draw(drawn.image, int(x) - drawn.groundX, int(y) - drawn.groundY);
  };
  return {.size = {art::Canvas::width, art::Canvas::height},
          .origin = {x, y},
          .frames = frames,
          .body = {x - body.height * 0.3, y - body.height, x + body.height * 0.3, y},
          .paint = paint};
}

}

bool isCreaturePicture(std::string_view name) { return read(name).has_value(); }

const Sprite& creaturePicture(std::string_view name)
{
  static std::map<std::string, std::unique_ptr<const Sprite>, std::less<>> known;
  static std::mutex oneAtATime;
  std::lock_guard lock(oneAtATime);
  auto place = known.find(name);
  if (place != known.end()) return *place->second;
  std::optional<Wanted> wanted = read(name);
  assert(wanted && "nobody can draw that creature");
  if (!wanted) return Sprite::nothing();
  std::string key(name);
  return *known.emplace(key, std::make_unique<const Sprite>(key, rowOf(*wanted))).first->second;
}

const Sprite& creaturePicture(Id species, std::string_view action)
{
  return creaturePicture("d" + std::to_string(species.whole()) + "_" + std::string(action));
}
