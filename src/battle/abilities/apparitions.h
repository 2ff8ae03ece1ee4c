// What abilities call up on the foe or send after it. Like the rows, these speak of `me` and `foe`.
#pragma once

namespace battle {

void raiseGreatWave(); // rolls through the arena; throws and stuns the foe, whatever its guard or armour
bool isWaveRolling(); // of either side
void callBat(); // circles the foe for the rest of the fight, and bites
int batsCalled();
void throwPlush(); // lies in wait with a condition or a blast inside
bool isPlushOut(); // of either side
void lockFoe(); // holds it for a while
void dropHealingSpheres(int count); // out of the foe

// These only show.
enum class Curse { hatred, fire, frost };
void showCurse(Curse); // over the foe
void showHearts();
void showMoon(); // over the fighter

}
