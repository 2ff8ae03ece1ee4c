// The medals that somebody asks for, by the numbers of their challenges.
#pragma once
#include "state/quests.h"

#include <span>
#include <string_view>

struct MedalWish {
  std::string_view whose;
  std::span<const int> medals;
  bool (*isMade)();
  bool holdsStory = true; // which goes on only when all are won
  bool isGranted() const;
};

namespace wishes {

inline constexpr int dungeonDweller[] = {128}, orveniteGo[] = {132};
inline constexpr int ofTheDark[] = {8, 40, 68, 100, 24, 46, 74, 106}; // two series of four

inline constexpr MedalWish mioxfires{
    "Mioxfire", dungeonDweller, [] { return quests::littleAdmirer.isClosed() && !quests::underYourFeet.isClosed(); }};
inline constexpr MedalWish hutells{"Hutell", ofTheDark,
                                   [] { return quests::bossesReturn.isAt(22) && save->EnemiesDefeated >= 1000; }};
inline constexpr MedalWish stohytreths{"Stohytreth", orveniteGo, [] { return quests::lostFriends.isClosed(); }, false};

}

const MedalWish* wishFor(int medal); // null when it is won, or nobody waits for it now
bool hasBoardWishes(); // one of these hangs there
