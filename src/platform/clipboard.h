#pragma once
#include <string>

// The clipboard of an X screen, also when its owner hands it over in pieces, as most programs do beyond 256 KB and SDL
// does not understand. Empty when there is no text, or no answer.
std::string clipboardInPieces();
