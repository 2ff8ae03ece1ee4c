// Things from the shelf, on their way to the pet: carried by the pointer, or thrown to the floor. They stay in the
// inventory until the pet bites, so that nothing can lose them.
#pragma once
#include "stage/kind.h"
#include "state/creature.h"

constexpr int cleaningItem = 10, ballItem = 56;

struct obj_Food : Kind<obj_Food> {
  int ID = 1; // the item

  obj_Food();
  void set(int item);
  void carry(Pointer); // until the finger is lifted
  bool isCarried() const { return finger >= 0; }
  bool isBeingEaten() const { return bites.runs(); }
  bool isWithinReach() const; // of a mouth
  void beEaten(); // it leaves the inventory, and shrinks bite by bite
  void giveBack(); // to the shelf

  void onStep() override;
  void onStepEnd() override;
  void onReleaseAnywhere(Pointer) override;
  void onDraw(Painter&) const override;

private:
  void sweep();
  int finger = -1;
  Timer bites{this, &obj_Food::remove};
};

int leftOnShelf(int item); // owned, and not on its way
obj_Food* nearestMeal(double x); // that lies there for the pet; null when there is none

bool isFood(int item); // all else is medicine
bool isWelcome(const Creature&, int item); // it would take it now
