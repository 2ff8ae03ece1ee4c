#include "frame/popups.h"

#include "art/parts/talk.h"
#include "data/sounds/common.h"
#include "frame/dialogue.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/device.h"

#include <algorithm>

namespace {

constexpr double popupDepth = -9'999'995; // above lines of talk, below transitions

struct {
  int code;
  std::string_view title, words;
} constexpr warnings[] = {
    {1, "Not yet", "Not enough Bits"},
    {2, "Not yet", "Not enough cores"},
    {17, "No room", "Three leader skills are in use already. Take one away first"},
    {20, "Too weak", "Your creature can hardly stand. Let it rest or heal it first"},
    {21, "Not yet", "This challenge asks for another kind of creature"},
    {24, "Wait", "You still hold a creature. Put it down first"},
    {26, "No room", "All 720 places of the storage are taken. Convert somebody first"},
    {30, "Copied", "Part 1 of 5 is in the clipboard. Paste it on the other device"},
    {31, "Copied", "Part 2 of 5 is in the clipboard. Paste it on the other device"},
    {32, "Copied", "Part 3 of 5 is in the clipboard. Paste it on the other device"},
    {33, "Copied", "Part 4 of 5 is in the clipboard. Paste it on the other device"},
    {34, "Copied", "Part 5 of 5 is in the clipboard. Paste it on the other device"},
};

struct obj_Hint : Kind<obj_Hint> {
  std::string title, words; // in lines
  art::Box box;
  bool endsOnRelease = false;
  Timer ends{this, &obj_Hint::remove};

  obj_Hint()
  {
    pinned = true;
    depth = popupDepth - 2;
  }
  void onPressAnywhere(Pointer) override { remove(); }
  void onKey(Key) override { remove(); }
  void onStep() override
  {
    const auto* text = oldest<obj_Text>();
    if (text && text->visible && !Popup::top()) remove(); // it would lie across the talk
  }
  void onReleaseAnywhere(Pointer) override
  {
    if (endsOnRelease) remove();
  }
  void onDraw(Painter& painter) const override
  {
    art::drawPlate(painter.picture(), box, art::paper);
    painter.text(box.x + 8, box.y + 6, title, art::colour(art::Red, art::Shadow));
    painter.text(box.x + 8, box.y + (title.empty() ? 6 : 19), words, art::colour(art::Cream, art::Outline));
  }
};

struct Size {
  int width = 0, rows = 0;
};
Size sizeOf(std::string_view lines)
{
  Size size;
  for (size_t from = 0; from <= lines.size(); size.rows++) {
    size_t end = std::min(lines.find('\n', from), lines.size());
    size.width = std::max(size.width, textFont.width(lines.substr(from, end - from)));
    from = end + 1;
  }
  return size;
}

obj_Hint& addHint(std::string title, std::string words, art::Box nearTo)
{
  for (obj_Hint& other : all<obj_Hint>()) other.remove();
  obj_Hint& hint = create<obj_Hint>(0, 0);
  hint.words = textFont.wrapped(words, 190);
  hint.title = std::move(title);
  Size size = sizeOf(hint.words);
  int width = std::max(size.width, textFont.width(hint.title)) + 16;
  int height = size.rows * 10 + 11 + (hint.title.empty() ? 0 : 13);
  int above = nearTo.y - height - 4;
  hint.box = {std::clamp(nearTo.x + (nearTo.width - width) / 2, 4, viewWidth - 4 - width),
              above < 4 ? nearTo.y + nearTo.height + 4 : above, width, height};
  return hint;
}

template <class K> K& notify(std::string title, std::string words, art::Ramp header, SoundRef sound)
{
  K& notice = create<K>(viewWidth / 2, viewHeight / 2);
  notice.title = std::move(title);
  notice.words = std::move(words);
  notice.header = header;
  PlaySoundFX(sound);
  return notice;
}

}

Popup::Popup()
{
  pinned = true;
  depth = popupDepth;
  for (obj_Hint& hint : all<obj_Hint>()) hint.remove(); // it would lie across the window
}

Popup* Popup::top()
{
  Popup* youngest = nullptr;
  for (Popup& popup : all<Popup>())
    if (!popup.yieldsToTalk || !exists<obj_Text>()) youngest = &popup;
  return youngest;
}

void Popup::adopt(Button& button, int y)
{
  button.window = AnyRef(this);
  button.depth = depth - 1;
  parts.push_back({button, y});
}

void Popup::close()
{
  for (Part& part : parts)
    if (part.button) part.button->remove();
  remove();
}

void Popup::onKey(Key key)
{
  if (top() != this || isTapTaken()) return;
  std::vector<Button*> own;
  for (Button& button : all<Button>())
    if (button.window.instance() == this) own.push_back(&button);
  const bool hasOneWayOn = own.size() == 1 && own[0]->isMarked;
  if (hasOneWayOn) own[0]->cancels = true;
  if (hasOneWayOn && (key == Key::Space || key == Key::E)) key = Key::Enter;
  const bool hurries = key == Key::Enter || key == Key::Space || key == Key::Escape || key == Key::E;
  if (!focus.hear(key) && hurries) onHurry();
}

void Popup::onPressAnywhere(Pointer)
{
  focus.forget();
  onHurry();
}

void Popup::onStep()
{
  age++;
  focus.pass();
  for (Part& part : parts)
    if (part.button) part.button->y = part.y + rise();
}

void Popup::drawWindow(Image& view, art::Box window, std::string_view title, art::Ramp header, bool dims) const
{
  if (dims) art::dimView(view);
  window.y += rise();
  art::drawWindow(view, window, title, header);
}

void obj_Notice::onCreate() { ends = 150; }

void obj_Notice::onStep()
{
  Popup::onStep();
  if (isTapped && age > 5) remove();
  isTapped = false;
}

void obj_Notice::onDraw(Painter& painter) const
{
  std::string lines = textFont.wrapped(words, width - 20);
  int height = sizeOf(lines).rows * 12 + 46;
  art::Box window{int(x) - width / 2, int(y) - height / 2, width, height};
  drawWindow(painter.picture(), window, title, header, false);
  int top = window.y + rise();
  painter.text(x + 1, top + 28, lines, art::nightShadow, Align::Centre, 12);
  painter.text(x, top + 27, lines, white, Align::Centre, 12);
  art::write(painter.picture(), int(x), top + height - 14, stage->hasKeyboard() ? "Tap or press Enter" : "Tap to close",
             art::quietInCentre);
}

void warn(int code, std::string_view details)
{
  auto row = std::ranges::find(warnings, code, [](const auto& warning) { return warning.code; });
  assert(row != std::end(warnings) && "no such warning");
  std::string words(row->words);
  if (!details.empty()) words.append(": ").append(details);
  bool isNews = code >= 30;
  notify<obj_Warning>(std::string(row->title), words + ".", isNews ? art::Teal : art::Red,
                      isNews ? snd_Click06 : snd_warning);
}

void tell(std::string title, std::string words, art::Ramp header)
{
  notify<obj_Warning>(std::move(title), std::move(words), header, header == art::Red ? snd_warning : snd_Click06).ends =
      Timer::off;
}

void tellSoon(std::string title, std::string words) { device->news[std::move(title)] = std::move(words); }

void tellNews()
{
  bool isStarting = &stage->room() == &Room::nothing();
  if (device->news.empty() || isStarting || exists<obj_Text>() || exists<obj_Transition>() || exists<Popup>()) return;
  auto first = device->news.extract(device->news.begin());
  tell(first.key(), first.mapped());
}

void give_item_NPC(std::string text)
{
  notify<obj_Give_Item_HUD>("Handed over", std::move(text), art::Gold, snd_Give_Item).width = 236;
}

void ask(Question question) { create<obj_Warning_Yes_No>(question.middle, viewHeight / 2).open(std::move(question)); }

void obj_Warning_Yes_No::open(Question asked)
{
  question = std::move(asked);
  auto answer = [&](art::Box place, std::string words, art::Ramp ramp, Action Question::*effect) {
    obj_Text_Button& button = add<obj_Text_Button>(place);
    button.words = std::move(words);
    button.ramp = ramp;
    button.action = [this, effect] {
      Action chosen = std::move(question.*effect);
      close();
      if (chosen) chosen();
    };
    return &button;
  };
  art::Box left{question.middle - 106, 164, 102, 28}, right{question.middle + 4, 164, 102, 28};
  if (question.isTurned) std::swap(left, right);
  Button* yes = answer(left, question.yes, art::Green, &Question::onYes);
  Button* no = answer(right, question.no, art::Blue, &Question::onNo);
  yes->isMarked = true;
  (question.onNo && !question.onYes ? yes : no)->cancels = true;
}

void obj_Warning_Yes_No::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  int room = 222 - (question.picture ? 70 : 14);
  int lines = sizeOf(textFont.wrapped(question.words, room)).rows;
  if (!question.note.empty()) lines += sizeOf(textFont.wrapped(question.note, room)).rows;
  int more = std::max(0, lines - 3) * 11; // long ones grow upwards
  art::Box window{question.middle - 118, 100 - more, 236, 100 + more};
  drawWindow(view, window, question.title, art::Teal);
  int left = window.x + 14, top = window.y + rise();
  if (question.picture) {
    const Image& picture = question.picture->picture(question.pictureFrame).image;
    view.draw(picture, left + (44 - picture.width) / 2, top + 20 + (44 - picture.height) / 2);
    left += 56;
  }
  int y = art::writeParagraph(view, left, top + 27, window.x + window.width - 8 - left, question.words, {}, 11);
  art::writeParagraph(view, left, y + 1, window.x + window.width - 8 - left, question.note, art::asLabel);
}

void explain(std::string words, art::Box nearTo, std::string title)
{
  addHint(std::move(title), std::move(words), nearTo).ends = 90;
}

void explainWhilePressed(std::string title, std::string words, art::Box nearTo)
{
  addHint(std::move(title), std::move(words), nearTo).endsOnRelease = true;
}
