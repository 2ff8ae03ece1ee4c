// Who speaks with which portrait, as the lines of the dialogues number them.
#pragma once
#include "art/creature/figure.h"

namespace art {

constexpr int speakerCount = 174; // from 1
constexpr int guideSpeaker = 70, unseenSpeaker = 128, radiantSpeaker = 173;

Image drawSpeaker(Figure& fig, int number);
std::string_view speakerPicture(int number); // "d33_idle"; empty for people

}
