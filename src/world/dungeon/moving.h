// From cell to cell: the view glides, and an arrow shows wherever there is a way.
#pragma once
#include "art/dungeon/chamber.h"
#include "frame/button.h"
#include "frame/camera.h"

// One cell, with its corner at x and y. Its picture exists only while it is seen.
struct obj_D_Rooms : Kind<obj_D_Rooms> {
  obj_D_Rooms() { depth = 1'000'000; }
  void build(const art::ChamberPlan&);
  const art::Ways& ways() const { return chamber.plan.ways; }
  Box area() const { return {x, y, x + viewWidth, y + viewHeight}; }
  void onDraw(Painter&) const override;

private:
  art::Chamber chamber;
  mutable Image picture;
};

struct obj_D_Dungeon_Camera : Kind<obj_D_Dungeon_Camera, obj_Camera> {
  void onCreate() override { placeX = TargetX = x, placeY = TargetY = y; }
  void onStep() override;

  void go(int across, int down); // so many cells
  bool isAtRest() const { return placeX == TargetX && placeY == TargetY; }
  bool restsAt(const Instance&) const; // in its cell
  const obj_D_Rooms& cell() const; // where it is, or will be

private:
  double placeX = 0, placeY = 0; // without the shaking
  double TargetX = 0, TargetY = 0;
};

// While one of these is there and says so, the Keplar cannot leave the cell, nor use swatter or compass.
struct Dungeon_Delay : Kind<Dungeon_Delay> {
  virtual bool holdsKeplar() const { return true; }
};
bool CanMove();

struct obj_D_Dungeon_Arrow : Kind<obj_D_Dungeon_Arrow, Button> {
  int way = 0; // up, right, down, left

  obj_D_Dungeon_Arrow() { sound = none, visible = false, depth = -200; } // heard only when it leads somewhere
  void onStepEnd() override;
  void onPress(Pointer) override;
  void onTap() override;
  void onKey(Key) override;
  void onKeyUp(Key) override;
  void onDraw(Painter&) const override;

private:
  bool hasWay() const;
  bool canBeUsed() const; // shown, it may still be held up
  bool isKeyDown = false;
};
void createArrows();
