// What a player sets out to do between two talks. Each of these may be asked for anywhere and at any time, ends in any
// room, and looks after the partner on the way. None takes much more than a quarter of an hour, or one dungeon: what is
// not done by then is asked for again later, and other things are done meanwhile.
#pragma once
#include "journey/attention.h"

namespace journey {

struct [[nodiscard]] Result {
  std::string waitsFor = {}; // "3 more Golden Acorn", "the way to Snow Land"; empty: it is done
  explicit operator bool() const { return waitsFor.empty(); }
};

constexpr int longestErrand = 15 * minute;

// ---- goods ----------------------------------------------------------------------------------------------------------

// So many in the bag, from the handiest source that is open. Takes no time when there is none.
Result obtain(int item, int count);
bool buyAtHome(int item, int count); // so many more, as far as the Bits go; false: not one
void pickUpFinds(); // what lies about on this map
Result fish(const Room& water, int catches); // in one visit, without a fight
Result searchRipple(); // until one has given something
Result meetMerchant(int number); // and say farewell
Result buyWholeRug(int merchant, int ofEach); // until so many of all its goods are in the bag
void tendExpeditions(); // those that are back, or have not left
bool throwGear(int item, Instance& at); // on this map; takes it in hand first

// ---- dungeons -------------------------------------------------------------------------------------------------------

constexpr int topFloor = 0;
int levelFor(Id dungeon); // with which a partner has good hopes of reaching the top
// From the door, or from where the run stands. Ends on that floor, or in the room of the story that stands for it, and
// touches nobody there. Scenes that begin by themselves on the way get these answers.
Result climb(Id dungeon, int floor = topFloor, const Answer& = agree);
bool patchUp(double health); // with medicine, to this share; false: it should not fight like that
Result clear(Id dungeon); // with boss and prize

// ---- contests -------------------------------------------------------------------------------------------------------

Result winMedal(int challenge); // takes no time while it is not on the board, or the partner does not fit
bool isOnBoard(int challenge);
bool tryChallenge(); // one of the board that is new or pays well; false, and no time: there is none
Result runEndless();

// ---- what makes life easier -----------------------------------------------------------------------------------------

bool learnSkills(); // false, and no time: nothing to learn
double spareBits(); // for what is merely nice to have
bool upgradeBuilding(double bitsToKeep); // one; false, and no time: none is open and affordable

}
