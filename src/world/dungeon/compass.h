// A Zeanel knows the way to the next floor. Once let out it sits at the edge of the view for the rest of the run, and
// points; where the portal is, it spins for joy.
#pragma once
#include "data/items.h"
#include "world/dungeon/moving.h"

struct obj_Zeanel : Kind<obj_Zeanel, Dungeon_Delay> { // lives in the view
  bool Sobe = false; // it is still on its way up
  double bearing = 0; // of its arrow

  obj_Zeanel();
  bool holdsKeplar() const override { return Sobe; }
  void onStep() override;
  void onDraw(Painter&) const override;
};

std::string whyNoZeanel(const Item&, double x, double y); // comes out now; empty if it does
void releaseZeanel(const Item&, double x, double y);
