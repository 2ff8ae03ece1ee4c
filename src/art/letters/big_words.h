// Words that fill the view: countdowns, grades, the end of a fight.
#pragma once
#include "stage/sprite.h"

namespace art {

const Sprite& bigWord(std::string_view letters, double zoom); // in tube letters, its origin in the middle

}
