// Buttons that tell something for as long as they are held: the techniques of an entry, and its credits.
#pragma once
#include "data/species.h"
#include "frame/button.h"

// A sheet of paper that follows the pointer, and stays within the view.
struct obj_Tooltip : Kind<obj_Tooltip> {
  std::string heading, words;
  Technique technique = Technique::None; // its sign stands beside the words
  int aside = 0, lower = 0; // its corner, from the pointer
  bool followsPointer = true;

  obj_Tooltip() { pinned = true, depth = -2000; }
  art::Box area() const;
  void onStep() override;
  void onDraw(Painter&) const override;
};

// Keys cannot hold a button, so Enter opens and closes the tooltip; it also goes when the button is left.
struct Telling_Button : Kind<Telling_Button, Button> {
  virtual void tell(obj_Tooltip&) const = 0;

  void onPress(Pointer) override;
  void onRelease(Pointer pointer) override { onLeave(pointer); }
  void onLeave(Pointer) override;
  void onTap() override;
  void onStep() override;

private:
  obj_Tooltip& open(double atX, double atY);
  void close();
  Ref<obj_Tooltip> tooltip;
};

struct obj_AtkTypes_Button : Kind<obj_AtkTypes_Button, Telling_Button> {
  int iAm = 1; // the first or the second technique

  obj_AtkTypes_Button() { setSize(23, 24), visible = false; }
  Technique technique() const; // None unless the panel shows the ability
  void tell(obj_Tooltip&) const override;
  void onStepEnd() override { visible = technique() != Technique::None; }
  void onDraw(Painter&) const override;
};

struct obj_Artist_Button : Kind<obj_Artist_Button, Telling_Button> {
  obj_Artist_Button() { setSize(24, 24), visible = false; }
  void tell(obj_Tooltip&) const override;
  void onStepEnd() override;
  void onDraw(Painter&) const override;
};
