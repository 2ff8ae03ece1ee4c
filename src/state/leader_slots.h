// The three leader skills that the Keplar has equipped.
#pragma once
#include "data/leaders.h"

constexpr int leaderSlotCount = 3;

int& leaderSlot(int number); // 1 to 3: the skill in it, 0 for none
int equipLeader(int id); // into the first empty slot; returns that, 0 when all are full
bool repeatsLeader(int slot); // an earlier slot holds the same, so this one adds nothing
std::vector<const LeaderSkill*> leadersInUse(); // in the order of the slots, each once
