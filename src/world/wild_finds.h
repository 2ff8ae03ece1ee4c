// What the Keplar takes along from a map: things that lie there, fish out of the water, and the data of creatures.
#pragma once
#include "data/sources.h"
#include "frame/unclaimed.h"
#include "world/usable.h"

#include <string>

// Puts it into the bag and shows it where it was. The first gear of its kind is at hand at once, and in a dungeon it
// counts among what was found.
void collect(int item, int quantity, double x, double y);
void showFind(int looksLike, std::string words, double x, double y); // of what goes into no bag

struct obj_OW_Item_Collect : Kind<obj_OW_Item_Collect> { // rises and goes
  int ID = 0; // the item
  std::string words;
  Timer ends{this, &obj_OW_Item_Collect::remove};

  obj_OW_Item_Collect();
  bool isNew() const { return age == 1; } // for one step, whoever asks
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
};

struct obj_Wild_Item : Kind<obj_Wild_Item>, Usable {
  int ID = 0;

  obj_Wild_Item();
  void onCreate() override;
  void onPress(Pointer) override;
  std::string_view prompt() const override { return "Take"; }
  void use() override;
  void onDraw(Painter&) const override;
};

struct obj_ScrapData : Kind<obj_ScrapData, obj_Wild_Item> { // all that is left of infected creatures
  obj_ScrapData() { ID = glitchDrop; }
};

struct obj_Catfish : Kind<obj_Catfish, obj_Wild_Item> { // has jumped too far, and looks for its water
  obj_Catfish() { ID = 18; }
  void onPress(Pointer) override { use(); } // it hops: a finger that hits it means it
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  double height() const;
  int age = 0, side = 1;
};

// Lies on the land and is the Keplar's already. The land waits while a fight lasts; whoever leaves it otherwise takes
// this along.
struct Own_Thing : Kind<Own_Thing>, Unclaimed {
  void onRoomEnd() override;
};

struct obj_Data_Drop_Map : Kind<obj_Data_Drop_Map, Own_Thing>, Usable { // a tap brings it to the others
  Id species;
  int iniLv = 1;
  bool isCaught = false; // in a net
  bool isGift = false; // whoever gives it does so again if the game ends before it is taken

  obj_Data_Drop_Map();
  void onCreate() override;
  void onStep() override;
  void onRoomEnd() override;
  void onPress(Pointer) override;
  void onRelease(Pointer) override { use(); }
  std::string_view prompt() const override { return "Keep"; }
  void use() override;
  bool isUrgent() const override { return true; } // it would be lost, and who gives it waits until it is taken
  void onDraw(Painter&) const override;

private:
  Creature creature() const;
  void claim() const override;

  int bestIV = 10;
  bool foundNoPlace = false; // when it fell; a storage that fills up later lets it lie
};
