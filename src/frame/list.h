// What is longer than its place: a scroll bar, and a list of rows with a chosen one.
//
//     auto& shelf = create<obj_List>(60, 50);           // in a pop-up: add<obj_List>(box)
//     shelf.setSize(200, 160);
//     shelf.rows = int(goods.size());
//     shelf.drawRow = [](Image& view, art::Box box, int row, art::State state) { art::drawListRow(...); };
//     shelf.onChoice = [](int row) { ... };
//     shelf.addBar({266, 50, 7, 160});
#pragma once
#include "frame/button.h"

#include <optional>

// Upright or lying, as its trough is. Its knob is dragged; the wheel and, while it is chosen, arrows move it a notch.
struct obj_Scroll_Bar : Kind<obj_Scroll_Bar, Button> {
  double offset = 0, most = 0; // pixels of the content that lie before what is shown; at the far end
  double notch = 16;
  AnyRef owner; // it goes when that one does

  obj_Scroll_Bar() { sound = none; }
  void setTrough(art::Box); // 7 across; fingers get more
  void scrollTo(double offset);

  bool steer(Key) override;
  void onPress(Pointer) override;
  void onReleaseAnywhere(Pointer) override;
  void onWheel(int turnsUp) override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  art::Box trough() const;
  bool isUpright() const { return yscale > xscale; }
  double share() const { return most > 0 ? offset / most : 0; }
  double along(Pointer pointer) const { return isUpright() ? pointer.y : pointer.x; }

  std::optional<int> finger;
  double grip = 0; // where it holds the knob
};

// A tap chooses a row, a drag scrolls. Arrows along it choose the next row; Enter acts on the chosen one.
struct obj_List : Kind<obj_List, Button> {
  int rows = 0, rowStep = 16, gap = 0; // from one row to the next, and how much of that is empty
  bool isLying = false;
  int chosen = -1;
  std::function<void(Image& view, art::Box, int row, art::State)> drawRow; // Rest, Pressed, or Selected when chosen
  std::function<void(int row)> onChoice; // by tap or arrow
  std::function<void(int row)> onUse; // by Enter, or by a tap on the row that was chosen already
  std::function<bool(int row)> canChoose; // left out: all. Arrows pass over the others,
  std::function<void(int row)> onRefusal; // and a tap on one of them does only this
  bool actsAtOnce = false; // every tap is a use
  SoundRef rowSound = snd_Click01; // of a choice

  obj_List() { sound = none; }
  obj_Scroll_Bar& addBar(art::Box trough); // as the list stands now; it rises and goes with it
  void choose(int row); // and shows it; after -1, arrows go on from the row that was chosen
  double offset() const { return bar ? bar->offset : 0; }
  void scrollTo(double offset);
  art::Box boxOf(int row) const; // in the view, also where it is not shown

  bool steer(Key) override;
  void onArrival() override;
  void onTap() override;
  void onPress(Pointer) override;
  void onRelease(Pointer) override;
  void onReleaseAnywhere(Pointer) override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  double length() const { return isLying ? xscale : yscale; }
  double along(Pointer pointer) const { return isLying ? pointer.x - x : pointer.y - y; }
  void pick(int row);

  struct Touch {
    int finger, row;
    double from, offset;
    bool isDrag = false, isOver = false;
  };
  std::optional<Touch> touch;
  Ref<obj_Scroll_Bar> bar;
  int left = -1; // the row that was chosen last
  double barBelow = 0; // from the list's upper edge
};
