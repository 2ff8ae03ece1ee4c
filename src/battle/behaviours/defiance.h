// An opponent that will not lose. Beaten, it stands up again and threatens; then a friend comes to help, and only that
// ends the fight.
#pragma once
#include "battle/behaviours/moves.h"

namespace battle {

bool defy(); // Style::refuses
bool isDefiant(); // the story has come so far
bool isEnraged(); // and further: it chains fiercer moves

// What it does meanwhile.
constexpr State threatening = 11.1, bracing = 11.2, glaring = 11.3;
void threaten();
void brace();
void glare();

}
