// The pests of the dungeons. A nest lets one out when the Keplar comes; it flies up, lets itself down into the corner of
// the view, and from there keeps taking something until it tires or is swatted.
#pragma once
#include "data/items.h"
#include "world/dungeon/moving.h"

enum class Pest { Bit, Memory, Energy, Return }; // takes Bits, lures, health, a floor

struct obj_Bug : Kind<obj_Bug, Dungeon_Delay> { // lives in the view
  Pest Type = Pest::Bit;
  int Bug_Level = 1;
  bool Attached = false;

  void onCreate() override;
  bool holdsKeplar() const override { return !Attached; }
  void die();
  void leave();
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void fly();
  void tick();
  void takeBits();
  void takeLure();
  void vanish(std::string_view burst, SoundRef);
  std::string warning() const;

  bool Sobe = true; // on its way up
  Timer ticks{this, &obj_Bug::tick}, tires{this, &obj_Bug::leave};
};

struct obj_BugNest : Kind<obj_BugNest> {
  bool HasBug;
  obj_BugNest();
  void onStep() override;
};

// A swatter, dropped at a place of the room.
std::string whyNoSwatter(const Item&, double x, double y); // is of use there; empty if it is
void swatBugs(const Item&, double x, double y);
