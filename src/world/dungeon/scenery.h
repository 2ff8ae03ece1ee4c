// Odds and ends that others have left lying about. Only the fruit answers.
#pragma once
#include "art/dungeon/tiles.h"
#include "world/usable.h"

struct Scenery_Piece : Kind<Scenery_Piece> {
  void onCreate() override { depth = stage->scene().height - y; }
};

struct obj_abacaxi : Kind<obj_abacaxi, Scenery_Piece> { // a pineapple
  obj_abacaxi();
};
struct obj_BabyBlocks : Kind<obj_BabyBlocks, Scenery_Piece> {
  obj_BabyBlocks();
};
struct obj_barril02 : Kind<obj_barril02, Scenery_Piece> { // a barrel
  obj_barril02();
};

struct obj_Banana : Kind<obj_Banana>, Usable { // hangs on its plant, whose foot is lower
  static constexpr int ID = 23, aboveFoot = 45;
  obj_Banana();
  void onPress(Pointer) override { use(); }
  std::string_view prompt() const override { return "Pick"; }
  void use() override;
};

void strewScenery(art::Tiles, double left, double top); // now and then a piece, in the cell with this corner
