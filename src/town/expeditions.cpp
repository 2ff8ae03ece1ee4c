#include "town/expeditions.h"

#include "data/items.h"
#include "data/rooms/world.h"
#include "frame/bought_text.h"
#include "frame/sound_switches.h"
#include "state/inventory.h"
#include "state/save.h"
#include "state/skills.h"

namespace {

constexpr int slots = 6, stepsPerSecond = 30;
using ByLevel = std::array<int, 4>;

struct Terms {
  ByLevel fee, duration;
  ByLevel commonCap, rareCap; // of the rolls for slots up to 4, and for the last two: the lower, the luckier
};
constexpr Terms gathering{{1000, 2000, 3500, 5000}, {27000, 24300, 21600, 18000}, {100, 85, 70, 60}, {100, 90, 80, 70}};
constexpr Terms looting{{5000, 6000, 7000, 8000}, {54000, 48600, 41400, 36000}, {100, 90, 80, 70}, {100, 95, 90, 85}};

struct SlotRow {
  int least;
  ByLevel most;
  int paidBelow;
};
constexpr SlotRow slotRows[slots] = {{3, {8, 10, 14, 17}, 100}, {3, {6, 8, 11, 14}, 80}, {2, {5, 7, 10, 12}, 65},
                                     {2, {3, 5, 7, 9}, 50},     {1, {2, 3, 5, 7}, 35},   {1, {1, 1, 2, 4}, 20}};

struct Row {
  Expedition Save::*state;
  Business business;
  const Terms& terms;
  bool capsFirstSlot;
};
constexpr Row rows[] = {{&Save::Wood, Business::Logging, gathering, false}, // by ExpeditionKind
                        {&Save::Stone, Business::Quarry, gathering, true},
                        {&Save::Fisher, Business::Diving, gathering, true},
                        {&Save::Loot, Business::Loot, looting, false}};

const Row& rowFor(ExpeditionKind kind) { return rows[size_t(kind)]; }
Expedition& stateOf(ExpeditionKind kind) { return (*save).*rowFor(kind).state; }
int atLevel(ExpeditionKind kind, const ByLevel& values, int above = 0)
{
  return values[size_t(levelOf(businessOf(kind)) + above - 1)];
}

void start(ExpeditionKind kind)
{
  const Row& row = rowFor(kind);
  Expedition& away = stateOf(kind);
  away.Ongoing = true;
  away.Timer = durationOf(kind);
  for (int slot = 1; slot <= slots; slot++) {
    const SlotRow& amounts = slotRows[slot - 1];
    std::span<const int> items = expeditionFinds(kind, slot);
    away.item[slot] = oneOf(items);
    away.Quantity[slot] = kind == ExpeditionKind::Loot ? 1 : randomWhole(amounts.least, atLevel(kind, amounts.most));
    int cap =
        slot == 1 && !row.capsFirstSlot ? 100 : atLevel(kind, slot <= 4 ? row.terms.commonCap : row.terms.rareCap);
    away.ODD[slot] = randomReal(0, cap);
  }
}

// Nobody waits for an expedition that has nothing to bring.
const Guest repairs(room_LogIn_Village, [] {
  for (const Row& row : rows)
    if (Expedition& away = (*save).*row.state; away.item[1] <= 0) away.Ongoing = false, away.Timer = 0;
});

}

Business businessOf(ExpeditionKind kind) { return rowFor(kind).business; }

Progress progressOf(ExpeditionKind kind)
{
  const Expedition& away = stateOf(kind);
  if (!away.Ongoing || away.item[1] <= 0) return Progress::Idle;
  return away.Timer > 0 ? Progress::Running : Progress::Finished;
}

int feeOf(ExpeditionKind kind, int above) { return atLevel(kind, rowFor(kind).terms.fee, above); }
int durationOf(ExpeditionKind kind, int above) { return atLevel(kind, rowFor(kind).terms.duration, above); }

std::string timeLeftOf(ExpeditionKind kind)
{
  int seconds = (stateOf(kind).Timer + stepsPerSecond - 1) / stepsPerSecond;
  int count = seconds < 60 ? seconds : (seconds + 59) / 60;
  return std::to_string(count) + (seconds < 60 ? " second" : " minute") + (count == 1 ? "" : "s");
}

bool hire(ExpeditionKind kind)
{
  int fee = feeOf(kind);
  if (save->Money < fee) return false;
  save->Money -= fee;
  showAmountOutdoors(fee);
  PlaySoundFX(snd_buy);
  start(kind);
  return true;
}

void endExpedition(ExpeditionKind kind) { stateOf(kind) = {}; }

void openExpedition(ExpeditionKind kind)
{
  if (progressOf(kind) != Progress::Finished) return;
  const Expedition& back = stateOf(kind);
  std::vector<Gift> finds(slots, Gift{0, 0});
  for (int slot = 1; slot <= slots; slot++) {
    const SlotRow& amounts = slotRows[slot - 1];
    if (back.ODD[slot] >= amounts.paidBelow + (knows(Skill::Foreman) ? 10 : 0) || !findItem(back.item[slot])) continue;
    Gift& find = finds[size_t(slot - 1)] = {back.item[slot], std::clamp(back.Quantity[slot], 1, amounts.most.back())};
    for (int unit = 0; unit < find.count; unit++) scr_itempick(find.item);
  }
  endExpedition(kind);
  create<obj_Expedition_HUD>(0, 0).open(kind, std::move(finds));
}
