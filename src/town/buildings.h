// What is built in the towns, and what lies in the way there.
#pragma once
#include "art/town/buildings.h"
#include "town/plan.h"
#include "world/land.h"

namespace town {

// Gives light and smoke once it is built. While the giant rages, some ruins burn.
struct obj_Structure : Kind<obj_Structure, obj_Prop> {
  static constexpr int Built = 0, Unbuilt = 1; // frames; those of the levels from 2 on follow
  bool isBuilt() const { return frame != Unbuilt; }
  void setUp(art::TownPicture, bool isBuilt);
  void show(bool isBuilt);
  void onDraw(Painter&) const override;

private:
  std::optional<art::TownPicture::Outlet> smoke;
};

struct obj_Home : Kind<obj_Home, obj_Structure> {}; // a cottage or a tower

struct obj_Building : Kind<obj_Building, obj_Structure> {
  const BuildingRow* row = nullptr;
  void showLevel(); // of its business
  void onPress(Pointer) override;
  void onRelease(Pointer) override;

private:
  Ref<Instance> keeper; // has heard the press
};

struct obj_CityEscobros_01 : Kind<obj_CityEscobros_01> { // a pile of debris
  int ID = 0;
  void onStep() override;
};

}
