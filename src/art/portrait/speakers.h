// Who speaks with which portrait, as the lines of the dialogues number them.
#pragma once
#include "art/portrait/portrait.h"
#include "art/portrait/speaker_pictures.h"
#include "stage/sprite.h"

namespace art {

constexpr int guideSpeaker = 70, unseenSpeaker = 128, radiantSpeaker = 173;

Image drawSpeaker(Figure& fig, int number, Expression mood = Expression::Calm, Features features = Features::Still);

// As the speaker looks in the mood of what it is doing: the name of a picture, which counts if it shows the same body.
const ::Sprite& livingPortrait(int number, std::string_view doing, Features features);

}
