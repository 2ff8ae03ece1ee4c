// Taps on a map: the first marks a creature, the second on the same one starts a fight, one beside it lets it go and is
// noticed by everybody near.
#pragma once
#include "world/usable.h"
#include "world/wild.h"

#include <optional>

void mark(obj_Vekk_HUNT&); // shows who it is, for as long as it is selected
// As fingers mean it: small ones are larger than they look. A net reaches further.
constexpr double fingerSize = 28, netSize = 56;
obj_Vekk_HUNT* creatureAt(double x, double y, double size = fingerSize);
obj_Vekk_HUNT* creatureUnderNet(double x, double y);
bool isBehindAnother(const Instance&, Pointer); // that a tap could mean, too

// Stands on the land, and is large. A tap uses it, unless it pulls the land or means somebody else: whoever is in front
// and, beside its picture, whoever is behind.
struct obj_Landmark : Kind<obj_Landmark>, Usable {
  void onPressAnywhere(Pointer) override;
  void onReleaseAnywhere(Pointer) override;

protected:
  bool isMeantBy(Pointer) const;
  std::optional<long> pressed; // in this step

private:
  Pointer pressedAt{}; // in the view
};

struct obj_Target_Opponent : Kind<obj_Target_Opponent> {
  Ref<obj_Vekk_HUNT> creature;

  obj_Target_Opponent() { pinned = true, depth = -290; } // behind the buttons
  void onStep() override;
  void onDraw(Painter&) const override;
};

struct obj_Hunt_Pointer : Kind<obj_Hunt_Pointer> {
  obj_Hunt_Pointer() { visible = false; }
  void onPressAnywhere(Pointer) override;
  void onReleaseAnywhere(Pointer) override;
  void onStep() override;

private:
  struct Place {
    double x = 0, y = 0;
  };
  Place pressed; // in the view: the land may move under a finger that pulls it
  std::optional<Place> tapped; // on the land, in this step
  Ref<obj_Vekk_HUNT> meant; // since the press: it may turn round or walk on under the finger
  int finger = -1;
};
