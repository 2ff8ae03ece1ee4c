// Whatever stands in a cell and can be used: by a tap, or by a key while it is in view.
#pragma once
#include "data/sources.h"
#include "stage/queries.h"

#include <optional>

bool isKeplarFree(); // no curtain, talk, scene or pop-up holds things still
bool isInView(const Instance&);
bool isUseKey(Key);
void drawPrompt(Painter&, double x, double y, std::string_view words); // in the room; with its key, once one was used

struct Dungeon_Thing : Kind<Dungeon_Thing> {
  virtual std::string_view prompt() const = 0; // what using it does; empty when nothing
  virtual void use() = 0;

  void onCreate() override { depth = stage->scene().height - y; }
  void onPress(Pointer) override { ImClicked = isKeplarFree(); }
  void onLeave(Pointer) override { ImClicked = false; }
  void onRelease(Pointer) override;
  void onKey(Key) override;
  void onDraw(Painter&) const override;

protected:
  void give(const std::vector<Gift>&) const; // side by side
  void refuse(std::string reason) const;
  double shadow = 18; // half its width

private:
  bool ImClicked = false;
};
