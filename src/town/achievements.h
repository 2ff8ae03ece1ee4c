// Forty-five things to be proud of. Each has a medal, which is all that is remembered of it. Some conditions hold only
// for a moment, so they are asked on every step.
#pragma once
#include "art/paint/palette.h"
#include "frame/button.h"

#include <span>

struct Achievement {
  struct Deed {
    std::string words; // what it takes
    art::Ramp ribbon;
    std::function<bool()> isDone;
  };
  int id;
  std::string_view name, emblem; // the emblem in the words of an item's icon
  Deed deed;

  int medal() const { return 1999 + id; }
  bool isWon() const;
  const Sprite& picture() const; // of its medal, as won or not
};
std::span<const Achievement> allAchievements(); // by id

// Awards the first one that is due, unless somebody speaks, a curtain falls, a fight runs or the last one still shows.
void scr_PopUp_Achievements();

// Slides in from above, and goes when tapped. It comes along from room to room, and waits out fights, scenes and stores
// above the view.
struct obj_PopUp_Achievement : Kind<obj_PopUp_Achievement, Button> {
  int ID = 1;

  obj_PopUp_Achievement();
  void onTap() override { remove(); }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  const Achievement& shown() const;
  bool waits() const; // for a better moment
  void hang();
  int age = 0;
};

// Counts the time of one visit to a map. The map stands still during fights, and so does this.
struct obj_EVENT_CTRL : Kind<obj_EVENT_CTRL> {
  int ExpeditionTimer = 5 * 60 * 30;

  obj_EVENT_CTRL() { visible = false; }
  void onStep() override { ExpeditionTimer -= ExpeditionTimer > 0; }
};
