// What is built in the towns, and what lies in the way there.
#pragma once
#include "stage/kind.h"
#include "town/plan.h"

namespace town {

// Has a frame for each state, and gives light and smoke once it is built.
struct obj_Structure : Kind<obj_Structure> {
  static constexpr int Built = 0, Unbuilt = 1; // frames; those of the levels from 2 on follow
  bool isBuilt() const { return frame != Unbuilt; }
};

struct obj_Building : Kind<obj_Building, obj_Structure> {
  const BuildingRow* row = nullptr;
  void show(bool isBuilt) { frame = isBuilt ? Built : Unbuilt; }
};

}
