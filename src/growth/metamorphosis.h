// The great moment: light gathers, shapes change faster and faster, and somebody new steps out of it. Everything that it
// changes is changed and saved in the flash, so that nobody loses it by closing the window.
#pragma once
#include "frame/popups.h"
#include "state/save.h"

struct obj_Metamorphosis : Kind<obj_Metamorphosis, Popup> {
  obj_Metamorphosis();
  // The slot holds the one who changes; others may come to join it. `happens` is run in the flash.
  void begin(int slot, std::vector<Id> joining, Id into, Action happens);

  const Creature* newcomer() const { return mayGoOn ? &save->slot[slot] : nullptr; } // once all its gains are counted

  void onHurry() override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void measureNext();
  int newcomerPlace() const;
  int newcomerFloor() const;
  int changingFloor() const;
  void change();
  void tellOfArmour() const;
  void offerToGoOn();
  bool isOver() const { return time >= burst; }
  bool showsNext() const; // which of the two shapes is seen just now
  void drawRays(Image&, int centreX) const;
  void drawGathering(Image&) const;
  void drawConfetti(Image&) const;
  void drawName(Image&) const;
  void drawGains(Image&) const;
  void drawBecoming(Painter&) const;

  struct Shape { // pure light, as large as it is shown
    Image image;
    int left = 0, top = 0; // from the place where it stands
    void drawOn(Image&, int x, int floor) const;
  };
  Shape shapeOf(const Sprite&) const;

  static constexpr int burst = 165;
  int slot = 1, time = 0, zoom = 2, tallest = 0;
  bool turnsDark = false, mayGoOn = false;
  Creature before;
  SpriteRef from, to, cheers;
  Shape old, next;
  std::vector<Shape> others;
  std::string oldName;
  Action happens;
  std::vector<uint8_t> directions; // of every pixel from the middle, for the rays
};
