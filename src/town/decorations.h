// A furnished home: its floor, two layers of scenery, and up to twelve decorations that stand on one line. The home shows
// them; the menus in decoration_menus.cpp change them.
//
// The inventory and the layout change only in the moment when a decoration is let go, and are saved together then. What
// is in the hand when the game ends is therefore still where it came from.
#pragma once
#include "frame/button.h"
#include "state/decorations.h"

constexpr double decorationLine = 220;

std::vector<Piece> homeScenery(); // floor, layers and decorations, for a room that shows the home

struct obj_Decoration : Kind<obj_Decoration> {
  int iAm = 0, MyID = 0; // its slot and its item

  void settle(int slot);
  void mirror();
  void pickUp(int finger); // see obj_Decoration_MOVABLE

  void onPress(Pointer) override;
  void onReleaseAnywhere(Pointer) override { picksUp = Timer::off; }
  void onStep() override;
  void onStepEnd() override;
  void onDraw(Painter&) const override;

private:
  void hold() { pickUp(pressedBy); }
  void comeAlive();

  int pressedBy = 0;
  Timer picksUp{this, &obj_Decoration::hold};
  Timer doubleTap{this};
  Timer stirs{this, &obj_Decoration::comeAlive};
};

// The one in the hand.
struct obj_Decoration_MOVABLE : Kind<obj_Decoration_MOVABLE> {
  static constexpr int byKeys = -1;
  int iAm = 0, MyID = 0;
  int finger = byKeys;
  bool isNew = false; // from the shelf

  void carry(int item, int slot, int finger);
  void steer(Key); // arrows move it, Enter sets it down, Escape puts it away

  void onPressAnywhere(Pointer) override;
  void onReleaseAnywhere(Pointer) override;
  void onStep() override;

private:
  void follow(Pointer);
  bool isOutOfPlace() const;
  void letGo(bool putsAway);
};

// What is let go over it returns to the shelf.
struct obj_Remove_Deco_Button : Kind<obj_Remove_Deco_Button> {
  obj_Remove_Deco_Button();
  void onDraw(Painter&) const override;
};

int onShelf(int item); // owned, but for the one in the hand
int decorationsInUse(); // with the one in the hand
std::string whyNotFromShelf(int item); // empty when it can be taken
void takeFromShelf(int item, int finger);
