// An envelope with a red seal, for whoever carries one.
#pragma once
#include "stage/sprite.h"

namespace art {

void drawEnvelope(Image&, int x, int y); // round this point

}
