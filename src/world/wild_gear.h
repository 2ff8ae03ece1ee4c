// Hunting gear. The Keplar has five kinds of it at hand, an item each (HuntGear), and drags it from its button onto the
// map. What an item does there, its row says (ItemHunt); which tool that makes it, the table in wild_gear.cpp.
#pragma once
#include "data/items.h"
#include "data/sources.h"
#include "frame/button.h"

constexpr int gearSlots = 5;
int gearSlotOf(const Item&); // 1 to 5, 0 for everything else
std::string_view gearName(int slot);
std::string_view toolName(const Item&); // on its button
void takeAlong(int item); // when nothing else of its kind is at hand
std::string whyNoGear(const Item&, double x, double y); // is of use at this place of the view; empty if it is
void useGear(const Item&, double x, double y); // as if it were dropped there; tells why not
void openGear(int slot = 1); // the window where gear is chosen
std::span<const Find> fishHere(); // in the water of this map, town or dungeon

struct obj_Hunt_Tool : Kind<obj_Hunt_Tool> { // in the hand
  int ID = 0, finger = 0;

  obj_Hunt_Tool() { pinned = true, depth = -1000; }
  bool isLure() const;
  void onStep() override;
  void onReleaseAnywhere(Pointer) override;
  void onRoomEnd() override { remove(); } // put back
  void onDraw(Painter&) const override;
};

struct Gear_Button : Kind<Gear_Button, Button> {
  int slot = 1;

  Gear_Button();
  int item() const;
  void onLeave(Pointer) override; // still pressed: it is pulled out
  void onDraw(Painter&) const override;
};

// The one in the corner. A tap shows the others.
struct obj_Hunt_Gear : Kind<obj_Hunt_Gear, Gear_Button> {
  void onCreate() override;
  void onTap() override;
  void onKey(Key) override;
  void onPressAnywhere(Pointer) override;
  void onStep() override;
  void onDraw(Painter&) const override;
  void choose(int slot);
  void fold();
};

// For those who plan a journey: what is at hand, and the way to the window.
struct obj_Gear_Overview : Kind<obj_Gear_Overview, Button> {
  obj_Gear_Overview() { setSize(130, 46); }
  void onTap() override { openGear(); }
  void onDraw(Painter&) const override;
};

// What lies on the map.
struct obj_Hunt_Food : Kind<obj_Hunt_Food> {
  int ID = 0;

  obj_Hunt_Food();
  bool canBeSmelledFrom(double x, double y) const; // and reached straight on
  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int allMeals, meals = allMeals, eaten = 0; // steps of the running one
};

struct obj_SmokeBomb : Kind<obj_SmokeBomb> { // nobody finds anybody while it lasts
  Timer ends{this, &obj_SmokeBomb::remove};
  void onDraw(Painter&) const override;
};

void blast(const ItemHunt&, double x, double y); // everybody near suffers from it
