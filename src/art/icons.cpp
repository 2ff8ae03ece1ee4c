// Items, heads, speakers and tiles as sprites: what data/pictures/icons.h names.
#include "data/pictures/icons.h"
#include "art/easel.h"

#include "art/creature/names.h"
#include "art/items/item.h"
#include "art/portrait/speakers.h"
#include "art/signs/tiles.h"
#include "art/things/icons.h"
#include "data/items.h"

namespace {

void paintItem(Image& picture, int number)
{
  const Item* item = findItem(number);
  if (item) picture = art::drawItem(art::easel(), item->icon);
}

void paintHead(Image& picture, int number)
{
  const Species* species = findSpecies(number);
  if (!species) species = findSpecies(number + 0.1); // known in a form only
  if (!species) species = art::findTownsperson(number);
  if (species) picture = art::drawSpeciesIcon(art::easel(), art::design(*species));
}

void paintSpeaker(Image& picture, int number)
{
  if (number > 0) picture = art::drawSpeaker(art::easel(), number);
}

template <class Kind> void paintTile(Image& picture, int code) { art::drawTile(picture, 0, 0, Kind(code)); }

constexpr int lastSpecies = 904;

}

const Sprite spr_Items = define<spr_Items>({.size = {24, 24}, .frames = allItems().back().id + 1, .paint = paintItem});
const Sprite spr_Icons = define<spr_Icons>({.size = {24, 24}, .frames = lastSpecies + 1, .paint = paintHead});
const Sprite spr_Portraits =
    define<spr_Portraits>({.size = {48, 48}, .frames = art::speakerCount + 1, .paint = paintSpeaker});

const Sprite spr_Family =
    define<spr_Family>({.size = {13, 13}, .origin = {1, 1}, .frames = int(Family::count), .paint = paintTile<Family>});
const Sprite spr_ElemAttribute = define<spr_ElemAttribute>(
    {.size = {13, 13}, .origin = {1, 1}, .frames = int(Element::count), .paint = paintTile<Element>});
const Sprite spr_Attribute =
    define<spr_Attribute>({.size = {13, 13}, .origin = {1, 1}, .frames = 5, .paint = paintTile<Attribute>});
const Sprite spr_Status_Cond = define<spr_Status_Cond>(
    {.size = {13, 13}, .origin = {6, 6}, .frames = int(Condition::Malware) + 1, .paint = [](Image& picture, int code) {
       if (code > 0) art::drawTile(picture, 6, 6, Condition(code));
     }});

const Sprite& headIn(std::string_view creaturePicture)
{
  return art::keptSprite("head in " + std::string(creaturePicture), [&] {
    art::PictureName seen = *art::readPictureName(creaturePicture);
    auto paint = [=](Image& picture, int) {
      picture = art::drawSpeciesIcon(art::easel(), art::design(seen.species, seen.guise));
    };
    return SpriteRow{.size = {24, 24}, .paint = paint};
  });
}
