// Some players get dizzy: no shake, flash or drift for them.
#pragma once
#include "state/save.h"

inline bool wantsLessMotion() { return save->ExtraVAR[Spare::LessMotion] != 0; }
