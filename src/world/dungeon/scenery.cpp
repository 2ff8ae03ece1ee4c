#include "world/dungeon/scenery.h"

#include "art/dungeon/chamber.h"
#include "art/props/sprites.h"
#include "data/pictures/dungeon.h"
#include "data/pictures/icons.h"
#include "frame/popups.h"
#include "world/wild_finds.h"

obj_abacaxi::obj_abacaxi() { sprite = spr_Pineapple; }
obj_barril02::obj_barril02() { sprite = spr_Barrel; }

obj_BabyBlocks::obj_BabyBlocks()
{
  sprite = spr_BabyBlocks;
  frame = randomWhole(0, sprite->frames - 1);
}

obj_Banana::obj_Banana()
{
  sprite = spr_Items;
  frame = ID;
  depth = stage->scene().height - (y + aboveFoot);
}

void obj_Banana::use()
{
  if (Popup::top()) return;
  collect(ID, 1, x + 12, y + 24);
  remove();
}

void strewScenery(art::Tiles tiles, double left, double top)
{
  using enum art::Tiles;
  if (!oneIn(3)) return;
  double x = left + viewWidth / 2 + pick({-art::nookAside, art::nookAside}), y = top + art::nookY;
  if (tiles == Mine || tiles == Grotto || tiles == Frost) create<obj_barril02>(x, y);
  else if (tiles == Chaos || tiles == Crypt) create<obj_BabyBlocks>(x, y);
  else if (tiles == Moss && !oneIn(3)) create<obj_abacaxi>(x, y);
  else if (tiles == Moss) {
    create<Scenery_Piece>(x, y - 1).sprite = art::propPicture('P');
    create<obj_Banana>(x - 12, y - obj_Banana::aboveFoot);
  }
}
