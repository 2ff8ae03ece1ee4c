// The four keepers of the village go out for the Keplar. What they will find is drawn when they are hired; it waits in
// the save, and so does their clock. A keeper's life goes by progressOf: it offers the hire, tells the time left, or
// opens the window.
#pragma once
#include "frame/popups.h"
#include "town/businesses.h"

enum class Progress { Idle, Running, Finished };
Progress progressOf(ExpeditionKind);

Business businessOf(ExpeditionKind);
int feeOf(ExpeditionKind, int above = 0); // in Bits, at the level of its business or so many above it
int durationOf(ExpeditionKind, int above = 0); // in steps, likewise
std::string timeLeftOf(ExpeditionKind); // for a line of talk: "12 minutes", "40 seconds"

bool hire(ExpeditionKind); // takes the fee and shows it; false, and nothing changes, without enough Bits
void endExpedition(ExpeditionKind); // whatever it has found is forgotten

// Hands over the finds of a finished expedition, all at once, and shows them one by one. The keeper is idle again.
void openExpedition(ExpeditionKind);

struct obj_Expedition_HUD : Kind<obj_Expedition_HUD, Popup> {
  void open(ExpeditionKind, std::vector<Gift> finds); // one for each slot; item 0 where the search was in vain
  void onDraw(Painter&) const override;

private:
  void onHurry() override;
  void unpack();
  bool isUnpacking() const;

  ExpeditionKind kind{};
  std::vector<Gift> finds;
  int unpacked = 0;
  bool wasChatting = false;
  Timer unpacks{this, &obj_Expedition_HUD::unpack};
};
