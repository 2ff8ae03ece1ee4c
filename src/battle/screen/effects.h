// What is seen and heard of a fight. Only the spheres matter to it: they carry strength to the special.
#pragma once
#include "battle/fighter.h"

#include <string>

namespace battle {

void playLaunch(const Attack&); // of its own kind, in the voice of its element
void showHit(const Fighter& target, const Attack&, int damage, bool isCritical);
void showGuard(const Fighter&); // as it is raised
void showGuarded(const Fighter& target, const Attack&);
void showLoss(const Fighter&, int damage); // from a condition
void showGain(const Fighter&, int amount);
void showWord(const Fighter&, std::string);
void showItem(const Fighter&, int item); // that it uses
void showBurst(const Attack&); // where a shot or bomb ends
void showSmoke(double x, double y);
void raiseDust(double x, int puffs);

void dropItem(const Fighter& from, int item); // hops out and stays on the ground
void dropData(const Fighter& from);

// Spheres fly from the one who was hit to the other; together they are worth so many points of its gauge.
void releaseSpheres(const Fighter& from, Fighter& to, int count, double points);

// Floats above the room, sharp at any zoom. Its place is one of the room all the same.
struct obj_DmgMarker : Kind<obj_DmgMarker> {
  std::string text;
  bool CRITICAL = false;
  uint8_t ramp = 0;
  double rest = 0; // the height that it rises to
  Ref<Fighter> scorched; // who stands in the breath that it counts ...
  int total = 0; // ... and what that has taken so far

  obj_DmgMarker() { pinned = true, depth = -300; }
  ::Box place() const; // of the letters, once it has risen
  void count(int damage); // more of the same breath
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
};

}
