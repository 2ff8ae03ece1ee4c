#include "modes/challenge_medal.h"

#include "art/parts/medals.h"
#include "art/signs/tiles.h"
#include "data/pictures/icons.h"

using namespace art;

namespace {

constexpr struct {
  Ramp card, metal;
} tiers[tierCount] = {{Green, Brown}, {Blue, Steel}, {Orange, Gold}, {Crimson, Ice}, {Purple, Magenta}};

Image emblemOf(const Challenge& challenge)
{
  Image emblem(tileSize, tileSize);
  auto draw = [&]<class Subject>(Subject subject) {
    if constexpr (std::is_enum_v<Subject>) drawTile(emblem, 0, 0, subject);
    else emblem = speciesIcon(challenge.foes.back().species);
  };
  std::visit(draw, challenge.series);
  return emblem;
}

}

Ramp rampOfTier(int tier) { return tiers[tier - 1].card; }

const Sprite& medalOf(const Challenge& challenge, bool isWon)
{
  auto [ribbon, metal] = tiers[challenge.tier - 1];
  return medalPicture(challenge.id, isWon, {metal, ribbon, [&challenge] { return emblemOf(challenge); }});
}
