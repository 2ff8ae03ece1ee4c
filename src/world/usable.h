// Whatever waits for a tap on the land or in a dungeon. Who plays by keys turns to the one nearest to the middle of the
// view, and stays with it until it has gone or the view moves on; a small plate below it tells what E does.
#pragma once
#include "frame/cinematic.h"
#include "frame/unread.h"
#include "stage/queries.h"

#include <string>

bool mayGoIn(); // the Keplar is free, and this is no tap too many by a hand that still reads or fights on
bool isInView(const Instance&);

struct Usable {
  virtual std::string_view prompt() const = 0; // what a tap does; empty when nothing
  virtual void use() = 0; // the tap
  virtual bool hears(Key) const; // E does everywhere
  virtual bool isUrgent() const { return false; } // comes before all others, also within a scene
  virtual bool isEager() const { return false; } // to be used: it is noticed from further away
  virtual bool showsPrompt() const { return false; } // by itself, to pointers too
  virtual std::string throwPrompt() const { return ""; } // what G does to it
};

bool isMeantByKeys(const Instance&);
void drawPrompt(Painter&, const Instance&, double x, double y, std::string_view words); // in the room

struct obj_Use_Key : Kind<obj_Use_Key> {
  Ref<Instance> meant;
  double aimX = 0, aimY = 0; // in the view

  obj_Use_Key() { pinned = true, depth = -250; } // behind the buttons of a map
  void turnTo(Instance&);
  bool isLandSeen() const { return land.isOver(); } // else a hand still reads or fights on, and begins nothing
  void onRoomStart() override { aimX = viewWidth / 2., aimY = viewHeight / 2.; }
  void onRoomEnd() override { land.begin(); }
  void onPressAnywhere(Pointer) override { notePress(); }
  void onKey(Key) override;
  void onStep() override;
  void onStepEnd() override;
  void onDraw(Painter&) const override;

private:
  Instance* choose(Key) const;
  void notePress();
  Ref<Instance> used; // by E: whoever leaves a shop means it rather than the one next door
  Scene::View seen;
  bool looksAround = false;
  Unread land;
  Timer misses{this}; // whoever was meant has just gone: a late press does nothing else to somebody else
  std::string offered; // what E does, or did to whoever has gone
};
