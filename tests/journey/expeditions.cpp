#include "journey/expeditions.h"

#include "journey/shopping.h"
#include "town/plan.h"

namespace journey {

void tend(ExpeditionKind kind, double bitsToKeep)
{
  auto canPay = [&] { return save->Money >= feeOf(kind) + bitsToKeep; };
  auto talk = [&] {
    if (story::Actor* keeper = whoStandsAt(*town::buildingOf(businessOf(kind)).keeper)) talkTo(*keeper);
  };
  if (!isUnlocked(businessOf(kind))) return;
  if (progressOf(kind) == Progress::Finished) talk();
  if (exists<obj_Expedition_HUD>()) wait(4 * second), push("Thanks!"), attend(canPay() ? agree : decline);
  if (progressOf(kind) == Progress::Idle && canPay()) talk();
}

// Wood and stone are what the towns are built of; the rest can wait for better days.
void tendExpeditions()
{
  for (ExpeditionKind kind : allExpeditions)
    tend(kind, kind <= ExpeditionKind::Quarry ? feeOf(kind) : save->Money - spareBits() + 10 * feeOf(kind));
}

}
