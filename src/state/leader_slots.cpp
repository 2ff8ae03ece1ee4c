#include "state/leader_slots.h"

#include "state/save.h"

int& leaderSlot(int number)
{
  return number == 1 ? save->LeaderSkill_01 : number == 2 ? save->LeaderSkill_02 : save->LeaderSkill_03;
}

int equipLeader(int id)
{
  for (int slot = 1; slot <= leaderSlotCount; slot++)
    if (leaderSlot(slot) == 0) {
      leaderSlot(slot) = id;
      return slot;
    }
  return 0;
}

bool repeatsLeader(int slot)
{
  for (int earlier = 1; earlier < slot; earlier++)
    if (leaderSlot(earlier) == leaderSlot(slot)) return true;
  return false;
}

std::vector<const LeaderSkill*> leadersInUse()
{
  std::vector<const LeaderSkill*> skills;
  for (int slot = 1; slot <= leaderSlotCount; slot++)
    if (const LeaderSkill* skill = findLeaderSkill(leaderSlot(slot)); skill && !repeatsLeader(slot))
      skills.push_back(skill);
  return skills;
}
