// Wandering merchants. One at a time comes to a hunting ground, spreads a rug, and moves on when its store is closed.
#pragma once
#include "world/map.h"
#include "world/wild_taps.h"

#include <array>
#include <vector>

// Nine store numbers, of which one is drawn. Those who have news stand there twice.
std::array<int, 9> merchantsOf(const MapRow&);

struct obj_Vendedor : Kind<obj_Vendedor, obj_Landmark> {
  int ID = 0; // its store

  obj_Vendedor() { frameSpeed = 0.3; }
  void settle(int store);
  void onReleaseAnywhere(Pointer) override;
  void onStep() override;
  std::string_view prompt() const override { return "Browse"; }
  void use() override;
  void onDraw(Painter&) const override;

private:
  void moveOn();
  std::vector<int> shown; // items on the rug
};

struct obj_Wild_Seller_Spawner : Kind<obj_Wild_Seller_Spawner> {
  static constexpr int firstAfter = 30 * 30, nextAfter = 5 * 60 * 30;
  Timer comes{this, &obj_Wild_Seller_Spawner::bring};

  obj_Wild_Seller_Spawner() { visible = false, comes = firstAfter; }
  void onStep() override;

private:
  void bring();
};
