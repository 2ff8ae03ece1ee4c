// Who lives on the maps without an owner.
#pragma once
#include "stage/kind.h"

// Peoples a map when it is built.
struct obj_Wild_ItemCreator : Kind<obj_Wild_ItemCreator> {
  bool HaveGlitch = false; // one at a time
  int itemCount = 0; // pick-ups that lie there
};
