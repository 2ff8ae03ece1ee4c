#include "frame/likeness.h"

#include "art/creatures.h"
#include "art/home/eggs.h"
#include "data/eggs.h"
#include "data/pictures/icons.h"

static int eggOf(const Creature& c)
{
  const Egg* egg = findEgg(c.vekk);
  return egg ? egg->picture : 1;
}

const Sprite& likenessOf(const Creature& c, std::string_view pose)
{
  if (c.isNobody()) return Sprite::nothing();
  const Species* species = findSpecies(c.vekk);
  return species ? creaturePicture(pictureName(inSkin(*species, c.Skin), pose)) : eggPicture(eggOf(c));
}

const Image& headOf(const Creature& c)
{
  if (!c.isCreature()) return eggPicture(eggOf(c), 0, 1).picture(0).image;
  return c.Skin == 1 ? speciesIcon(c.vekk) : headIn(likenessOf(c).name).picture(0).image;
}
