// What those share who tell of the little admirer.
#pragma once
#include "story/patterns.h"

namespace admirer {

// The steps of his quest. Before the first of these he is only seen. The step after a duel's says that it was accepted.
constexpr int Friends = 5, FirstDuel = 6, Invited = 8, Visited = 9, SecondDuel = 10, HopeLost = 12, ThirdDuel = 13;

// He is gone, and the village has rumours of him: Poulnev, then Jydova, Brarfova and Melthok.
constexpr int Gone = 15, SeenByPoulnev = 16, HeardOfByJydova = 17, TrackedByBrarfova = 18, Found = 19;

// The guide waits in the village once the giant is seen, and in the city when he has asked forgiveness.
constexpr int FourthDuel = 20, Embittered = 22, RoarHeard = 24, GiantSeen = 25, CalledToCity = 26, GiantFought = 27,
              Forgiven = 28;

constexpr story::Speaker wikpux{66};
constexpr double boost = 7; // of all fights against him
constexpr int rivalLook = 7; // unlocked when his letter has been read

// When his story is over, those who met him speak of him every other time.
inline bool isRemembered() { return quests::ultimateOrganism.isClosed() && save->EnemiesDefeated % 2 == 0; }

}
