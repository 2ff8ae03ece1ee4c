// Buttons. Green goes on, orange goes back or marks the open tab, red fights or closes, blue is for
// everything else, navy is quiet.
#pragma once
#include "art/parts/window.h"

namespace art {

// A sign or a key cap stands left of the words.
struct Extra {
  std::string_view sign = "", key = "";
};
void drawTextButton(Image& image, Box box, std::string_view words, Ramp ramp, State state = State::Rest,
                    Extra extra = {});
void drawSignButton(Image& image, Box box, std::string_view sign, Ramp ramp, State state = State::Rest);

// Words of buttons that turn pages or change a number.
constexpr std::string_view toLeft = "◀", toRight = "▶";

// A numbered tab that shows how full its page is.
void drawTab(Image& image, int x, int y, int number, double filling, bool open);

struct Command {
  std::string_view name, key;
  Ramp ramp;
  double waiting = 0; // share of the waiting time that is left
};
void drawCommand(Image& image, Box box, const Command& command, const Image& picture, State state = State::Rest);

}
