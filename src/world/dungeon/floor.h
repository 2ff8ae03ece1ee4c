// The room of all floors. It is built anew for each of them, and kept only while a fight is fought.
#pragma once
#include "frame/popups.h"
#include "world/dungeon/contents.h"

// Watches over a floor: its creatures, the fights that leave from it, and whether it is cleared.
struct D_Dungeon_CTRL : Kind<D_Dungeon_CTRL> {
  std::vector<AnyRef> visitors; // whom the story has sent

  D_Dungeon_CTRL() { visible = false; }
  void onRoomStart() override;
  void onKey(Key) override;
  void onStep() override;
  void onRoomEnd() override;

private:
  void comeBackFromFight();
  void watchCreatures();
  bool isDone() const;
  void offerWayOut();

  std::vector<int> bagBeforeFight; // empty: there is none
  bool isFailed = false, knowsOfFainting = false;
  int calm = 0; // steps for which nothing has been going on
};

// How the run went. Its one button leads out.
struct obj_Dungeon_Complete_HUD : Kind<obj_Dungeon_Complete_HUD, Popup> {
  void open(bool isWon);
  void mourn(const char* words); // won, but without fanfare
  bool mourns() const { return sorrow; }
  void onDraw(Painter&) const override;

private:
  void addWayOut();

  bool isWon = true;
  const char* sorrow = nullptr;
};

// The name of the dungeon, the floor, and what a totem has laid on the creature.
struct obj_Floor_Sign : Kind<obj_Floor_Sign> {
  obj_Floor_Sign();
  void onStep() override { age++; }
  void onDraw(Painter&) const override;

private:
  int floor, age = 0; // the run's changes as the curtain falls
};

void hurtCompanion(double share); // of its full health, down to 0

// Words that sink and fade, at a place of the view.
void showLoss(std::string words, double right, double y);
void showGain(std::string words, double right, double y);
