// Who speaks with which portrait, as the lines of the dialogues number them.
#pragma once
#include "art/portrait/portrait.h"
#include "art/portrait/speaker_pictures.h"
#include "stage/sprite.h"

#include <optional>

namespace art {

constexpr int guideSpeaker = 70, unseenSpeaker = 128, radiantSpeaker = 173;

Image drawSpeaker(Figure& fig, int number, Expression mood = Expression::Calm, Features features = Features::Still);

// The mood of a speaker whose body is seen in this picture; empty if that shows somebody else.
std::optional<Expression> moodShown(int speaker, std::string_view doing);
const ::Sprite& livingPortrait(int number, Expression mood, Features features);

}
