/*
 * Picks the challenges whose medals are worth trying for by now and acts on them in two ways: it
 * enters one whose card is on the board, or it takes along a partner who may enter. Both go by the
 * same list and the same description of a contender, so a change to either shows in both.
 */
#include "journey/medals.h"

#include "journey/walkthrough.h"

namespace journey {

namespace {

int levelOf(const Challenge& challenge) { return std::ranges::max(challenge.foes, {}, &Challenge::Foe::level).level; }

// The test holds a reference to the challenge, which therefore has to outlive the Sought.
Sought contenderFor(const Challenge& challenge)
{
  return {challenge.restriction.text, [&](const Creature& c) { return challenge.admits(c); }, levelOf(challenge) + 3};
}

}

std::vector<const Challenge*> medalsWanted()
{
  std::vector<const Challenge*> wanted;
  for (const MedalTip& tip : medalTips())
    if (const Challenge* challenge = findChallenge(tip.challenge); tip.from.isClosed() && !challenge->isWon())
      if (quests::acornSecret.isClosed() && !challenge->isLocked()) wanted.push_back(challenge);
  return wanted;
}

// A card may not come back for hours, so it is tried even when that is bold.
void seizeMedal()
{
  // With a strongest foe of level 40 the bar is 34.4, so a contender of level 35 may try and one
  // of 34 may not.
  constexpr double bold = 0.86; // of the foes' level
  constexpr int feesAtHand = 4;
  for (const Challenge* challenge : medalsWanted()) {
    int slot = isOnBoard(challenge->id) ? bestOwned(contenderFor(*challenge)) : 0;
    if (!slot || save->slot[slot].level < levelOf(*challenge) * bold) continue;
    if (save->Money < challenge->fee * feesAtHand) continue;
    makeActive(slot);
    equipBest();
    if (winMedal(challenge->id)) return;
  }
}

void raiseContender()
{
  for (const Challenge* challenge : medalsWanted()) {
    Sought sought = contenderFor(*challenge);
    int slot = bestOwned(sought);
    bool isAtHand = slot && (slot == favourite() || save->slot[slot].level >= sought.level);
    if (isAtHand || !isReadyFor(sought.level)) continue;
    // Time that has passed counts as an attempt, even a failed one. A failure that took no time
    // leads on to the next challenge.
    long began = now();
    if (takeAlong(sought) || now() > began) return;
  }
}

bool watchesBoard()
{
  constexpr int medalsAskedFor = 22;
  return (quests::bossesReturn == medalsAskedFor || person->sawCreditsAt) && !medalsWanted().empty();
}

}
