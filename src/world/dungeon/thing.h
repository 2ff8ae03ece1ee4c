// Whatever stands in a cell and can be used.
#pragma once
#include "data/sources.h"
#include "world/usable.h"

#include <optional>

struct Dungeon_Thing : Kind<Dungeon_Thing>, Usable {
  bool showsPrompt() const override { return true; }

  void onCreate() override { depth = stage->scene().height - y; }
  void onPress(Pointer) override { ImClicked = isKeplarFree(); }
  void onLeave(Pointer) override { ImClicked = false; }
  void onRelease(Pointer) override;
  void onDraw(Painter&) const override;

protected:
  void give(const std::vector<Gift>&) const; // side by side
  void refuse(std::string reason) const;
  double shadow = 18; // half its width

private:
  bool ImClicked = false;
};
