// What goes by behind the credits at the end of the story: the way that the Keplar's creature has come, and whom it met.
#pragma once
#include "stage/painter.h"

constexpr int creditsLength = 2080; // pixels of text, which is as many steps without hurry

void drawTheWayHere(Painter&, int passed); // so much of the text
