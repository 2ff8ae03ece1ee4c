// People and creatures speak: dialogue box, answers, balloons, and questions in a pop-up.
#pragma once
#include "art/parts/buttons.h"
#include "art/parts/lists.h"
#include "data/sounds/cries.h"

#include <vector>

namespace art {

struct Line {
  std::string_view speaker, words;
};
constexpr Box dialogueBox{6, 220, 526, 74};
constexpr Box lowDialogueBox{2, 233, 534, 66}; // at home, in the place of the shelf
constexpr int dialogueLeft = 74, dialogueWidth = 426; // of the words, which stand beside the portrait

// The words are broken into lines already. For long ones the box grows upwards. An arrow asks to go on.
void drawDialogue(Image& image, Box box, const Image& portrait, const Line& line, bool canGoOn, int growth = 0);

// Wants last and are cream; moods pass and are white. The tail ends at the given point.
enum class Thought { Want, Mood };
void drawBalloon(Image& image, int tailX, int tailY, const Image& picture, Thought thought);

// A few words, in lines already, over the head of who calls them out. It stays within the view.
void drawCall(Image& image, int tailX, int tailY, std::string_view lines);

// Points down at something with its tip, or up.
void drawMarker(Image& image, int tipX, int tipY, bool up = false);

}
