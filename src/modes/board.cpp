#include "modes/board.h"

#include "platform/platform.h"
#include "stage/chance.h"
#include "state/medals.h"

#include <algorithm>

namespace {

// The challenges of a tier lie in groups, which begin at these ids. A draw picks the group first, so those of a small
// group come up more often.
constexpr std::initializer_list<int> groupStarts[tierCount] = {{1, 19}, {33, 49}, {61, 77}, {93, 106, 118}, {131}};

const Challenge& drawOne(int tier)
{
  const auto& starts = groupStarts[tier - 1];
  const int* start = starts.begin() + randomWhole(0, int(starts.size()) - 1);
  std::vector<const Challenge*> group;
  for (const Challenge& challenge : allChallenges())
    if (challenge.tier == tier && challenge.id >= *start && (start + 1 == starts.end() || challenge.id < start[1]))
      group.push_back(&challenge);
  return *oneOf(group);
}

// Chance must not hold up the story: a card that it waits for comes with one of the next two draws.
const Challenge& drawFirst(int tier)
{
  const Challenge* due = nullptr;
  for (const Challenge& challenge : allChallenges()) {
    const MedalWish* wish = challenge.tier == tier ? wishFor(challenge.id) : nullptr;
    bool hasHungThere = due && due->id == save->Chal_Lv[size_t(tier - 1)][1];
    if (wish && wish->holdsStory && (!due || hasHungThere)) due = &challenge;
  }
  return due ? *due : drawOne(tier);
}

void drawTier(int tier)
{
  for (;;) {
    const Challenge &first = drawFirst(tier), &second = drawOne(tier);
    if (&first == &second || first.isLocked() || second.isLocked()) continue;
    save->Chal_Lv[size_t(tier - 1)][1] = first.id;
    save->Chal_Lv[size_t(tier - 1)][2] = second.id;
    if (tier == 1) platform->log(std::to_string(first.id));
    return;
  }
}

bool isBoardFull()
{
  return std::ranges::all_of(std::span(save->Chal_Lv).first(tierCount),
                             [](const auto& pair) { return std::ranges::all_of(pair, findChallenge); });
}

}

void drawBoardAnew()
{
  save->DesafioTimer = boardPause;
  for (int tier = 1; tier <= tierCount; tier++) drawTier(tier);
}

void keepBoardFresh()
{
  if (save->DesafioTimer > 0) save->DesafioTimer--;
  if (save->DesafioTimer <= 0 || !isBoardFull()) drawBoardAnew();
}

std::vector<const Challenge*> challengesOnOffer()
{
  if (!isBoardFull()) drawBoardAnew();
  std::vector<const Challenge*> offered;
  int tiers = quests::betterSecret.isClosed() ? tierCount : tierCount - 1;
  for (const auto& pair : std::span(save->Chal_Lv).first(size_t(tiers)))
    for (int id : pair) offered.push_back(findChallenge(id));
  return offered;
}
