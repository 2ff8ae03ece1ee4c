// What a cell can hold.
#pragma once
#include "frame/unclaimed.h"
#include "world/dungeon/plan.h"
#include "world/dungeon/thing.h"
#include "world/wild.h"

obj_Vekk_HUNT& create_dungeon_oponent(const Dweller&, double x, double y);

// Opens frame by frame, and gives what it holds when the lid is up.
struct Dungeon_Box : Kind<Dungeon_Box, Dungeon_Thing> {
  static constexpr int opened = 3;
  std::string_view prompt() const override { return frame == 0 ? "Open" : ""; }
  void use() override;
  void onStep() override;

private:
  virtual void yield() = 0;
};

struct obj_Dungeon_Chest : Kind<obj_Dungeon_Chest, Dungeon_Box> {
  bool isTrapped;
  obj_Dungeon_Chest();

private:
  void yield() override;
};

struct obj_Dungeon_Prize_Chest : Kind<obj_Dungeon_Prize_Chest, Dungeon_Box>, Unclaimed {
  Ref<obj_Vekk_HUNT> guard;
  bool isEarned = false;
  obj_Dungeon_Prize_Chest();
  std::string_view prompt() const override { return isEarned ? Dungeon_Box::prompt() : ""; }
  void onDraw(Painter&) const override;

private:
  void yield() override;
  void claim() const override;
};

struct obj_Hatchery : Kind<obj_Hatchery, Dungeon_Thing> { // gives the data of a baby, once
  obj_Hatchery();
  std::string_view prompt() const override { return frameSpeed > 0 ? "Hatch" : ""; }
  void use() override;
};

struct obj_Status_Totem : Kind<obj_Status_Totem, Dungeon_Thing> { // trades gifts for a curse, once
  obj_Status_Totem();
  std::string_view prompt() const override { return frameSpeed > 0 ? "Listen" : ""; }
  void use() override;

private:
  void strikeBargain();
  Condition curse;
};

struct obj_GatheringSpot : Kind<obj_GatheringSpot, Dungeon_Thing> {
  Gathering material;
  int Quantity = 0, SetReward = 0; // left out: by chance
  obj_GatheringSpot();
  void be(Gathering kind) { material = kind, frame = int(kind); }
  std::string_view prompt() const override;
  void use() override;
  void onDraw(Painter&) const override;
};
int GatheringTier(double roll); // 1, common, to 4

// Sends the next opponent when the Keplar lingers.
struct obj_Infinite_Spawner : Kind<obj_Infinite_Spawner> {
  static constexpr int pause = 300; // enough to look around, and to go on
  Ref<obj_Vekk_HUNT> guard;
  obj_Infinite_Spawner();
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int waited = 0;
};

// Lies where an opponent would have stood. A touch lets its data go.
struct obj_Dead_Vekk : Kind<obj_Dead_Vekk, Dungeon_Thing> {
  void be(Id species);
  std::string_view prompt() const override { return isWiped ? "" : "Touch"; }
  void use() override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  bool isWiped = false;
  double Despawn = 1; // how much is left, from the top
};
