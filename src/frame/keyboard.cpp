#include "frame/keyboard.h"

#include "data/sounds/common.h"
#include "frame/button.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"

namespace {
constexpr std::string_view rows[] = {"1234567890", "QWERTYUIOP", "ASDFGHJKL'", "ZXCVBNM-.!"};
constexpr art::Box window{127, 46, 284, 202}, field{139, 72, 260, 24};
constexpr int keyStep = 26;
constexpr art::TitleStyle faint{rgb(0x7c88a8), rgb(0x5c6888)};

bool beginsWord(std::string_view typed) { return typed.empty() || typed.back() == ' '; }

std::string trimmed(const std::string& typed)
{
  size_t from = typed.find_first_not_of(' ');
  return from == typed.npos ? "" : typed.substr(from, typed.find_last_not_of(' ') - from + 1);
}
}

void enterText(TextWish wish) { create<obj_Teclado_Virtual>(0, 0).open(std::move(wish)); }

void obj_Teclado_Virtual::open(TextWish wished)
{
  wish = std::move(wished);
  opening.begin();
  int y = field.y + field.height + 8;
  for (std::string_view row : rows) {
    for (int column = 0; column < int(row.size()); column++) {
      obj_Text_Button& key = add<obj_Text_Button>({field.x + column * keyStep, y, keyStep - 2, 24});
      key.words = row[size_t(column)];
      key.ramp = art::Navy;
      key.sound = snd_Click07;
      key.action = [this, &key] { type(key.words[0]); };
    }
    y += keyStep;
  }
  auto command = [&](int x, int width, std::string_view words, art::Ramp ramp, Action action) {
    obj_Text_Button& button = add<obj_Text_Button>({field.x + x, y + 2, width, 28});
    button.words = words;
    button.ramp = ramp;
    button.action = std::move(action);
    return &button;
  };
  obj_Text_Button& cancel = *command(0, 58, "Cancel", art::Orange, [this] { close(); });
  cancel.sound = snd_ClickBack;
  cancel.cancels = true;
  command(62, 66, "Space", art::Blue, [this] { type(' '); });
  command(132, 52, "Rub out", art::Blue, [this] { rubOut(); });
  obj_Text_Button& done = *command(188, 70, "Done", art::Green, [this] { finish(); });
  done.isMarked = true;
  done.refuses = [this] { return trimmed(wish.text + wish.ifBlank).empty() ? "Type something first." : ""; };
  relabel();
}

void obj_Teclado_Virtual::type(char letter)
{
  if (letter == ' ' && beginsWord(wish.text)) return; // whoever hurries through talk is still pressing it
  takeTap(); // whoever types has read the window
  if (wish.text.size() < wish.most) wish.text += letter;
  else PlaySoundFX(snd_warning);
  relabel();
}

void obj_Teclado_Virtual::rubOut()
{
  if (!wish.text.empty()) wish.text.pop_back();
  relabel();
}

void obj_Teclado_Virtual::relabel()
{
  capitals = beginsWord(wish.text);
  for (obj_Text_Button& key : all<obj_Text_Button>())
    if (key.window.instance() == this && key.words.size() == 1)
      key.words[0] = char(capitals ? std::toupper(key.words[0]) : std::tolower(key.words[0]));
}

void obj_Teclado_Virtual::finish()
{
  TextWish done = std::move(wish);
  close();
  std::string typed = trimmed(done.text);
  done.onDone(typed.empty() ? done.ifBlank : typed);
}

void obj_Teclado_Virtual::onStep()
{
  Popup::onStep();
  opening.pass();
  if (stage->repeats(Key::Backspace)) rubOut();
}

void obj_Teclado_Virtual::onKey(Key key)
{
  if (key == Key::E && !opening.heeds(0)) return opening.putOff();
  bool isLetter = key >= Key::A && key <= Key::Z, isShifted = stage->isHeld(Key::Shift);
  if (key >= Key('\'') && key <= Key::Z) focus.forget(); // whoever types a name ends it by Enter
  if (isLetter) type(char(capitals || isShifted ? char(key) : std::tolower(char(key))));
  else if (key == Key('1') && isShifted) type('!');
  else if (key >= Key('\'') && key < Key::A) type(char(key)); // digits and signs
  else if (key == Key::Space) type(' ');
  else if (key == Key::Backspace) rubOut();
  else Popup::onKey(key);
}

void obj_Teclado_Virtual::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  drawWindow(view, window, wish.title, art::Teal);
  art::Box line = field;
  line.y += rise();
  art::drawPlate(view, line, art::trough);
  if (wish.text.empty()) art::writeTitle(view, line.x + 8, line.y + 7, wish.ifBlank, faint);
  art::writeTitle(view, line.x + 8, line.y + 7, wish.text, art::goldTitle);
  if (wish.text.size() < wish.most && age / 15 % 2 == 0)
    view.fill(line.x + 9 + titleFont.width(wish.text), line.y + 6, 2, 12, art::paleGold);
}
