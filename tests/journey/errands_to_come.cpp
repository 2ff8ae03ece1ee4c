// Errands that the player has not learned yet. Whoever writes one deletes its line here.
#include "journey/errands.h"

namespace journey {

// The text must not be empty: an empty waitsFor means done, and the caller would go on as if the
// errand had succeeded.
static const Result notLearned{"an errand that is not learned yet"};

Result obtain(int, int) { return notLearned; }
// False, with no time spent, is how errands.h says that there was nothing to do or to get.
bool buyAtHome(int, int) { return false; }
void pickUpFinds() {}
Result fish(const Room&, int) { return notLearned; }
Result searchRipple() { return notLearned; }
Result meetMerchant(int) { return notLearned; }
void tendExpeditions() {}
bool throwGear(int, Instance&) { return false; }

int levelFor(Id) { return 1; }
Result climb(Id, int, const Answer&) { return notLearned; }
Result clear(Id) { return notLearned; }

Result winMedal(int) { return notLearned; }
bool isOnBoard(int) { return false; }
bool tryChallenge() { return false; }
Result runEndless() { return notLearned; }

bool learnSkills() { return false; }
bool upgradeBuilding(double) { return false; }

}
