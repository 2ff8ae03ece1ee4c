#include "frame/popups.h"

#include "stage/painter.h"

#include <algorithm>

namespace {

constexpr double popupDepth = -9'000'000;

struct obj_Hint : Kind<obj_Hint> {
  std::string words; // broken into lines already
  art::Box box;
  Timer ends{this, &obj_Hint::remove};

  obj_Hint()
  {
    pinned = true;
    depth = popupDepth - 2;
    ends = 90;
  }
  void onPressAnywhere(Pointer) override { remove(); }
  void onDraw(Painter& painter) const override
  {
    art::drawPlate(painter.picture(), box, art::paper);
    painter.text(box.x + 8, box.y + 6, words, art::colour(art::Cream, art::Outline));
  }
};

}

Popup::Popup()
{
  pinned = true;
  depth = popupDepth;
}

Popup* Popup::top()
{
  Popup* youngest = nullptr;
  for (Popup& popup : all<Popup>()) youngest = &popup;
  return youngest;
}

void explain(std::string words, art::Box nearTo)
{
  for (obj_Hint& other : all<obj_Hint>()) other.remove();
  obj_Hint& hint = create<obj_Hint>(0, 0);
  hint.words = textFont.wrapped(words, 180);
  int lines = int(std::ranges::count(hint.words, '\n')) + 1, width = 0;
  for (size_t from = 0; from <= hint.words.size();) {
    size_t end = std::min(hint.words.find('\n', from), hint.words.size());
    width = std::max(width, textFont.width(std::string_view(hint.words).substr(from, end - from)));
    from = end + 1;
  }
  art::Box& box = hint.box = {0, 0, width + 16, lines * 10 + 10};
  box.x = std::clamp(nearTo.x + (nearTo.width - box.width) / 2, 4, viewWidth - 4 - box.width);
  box.y = nearTo.y - box.height - 4 < 4 ? nearTo.y + nearTo.height + 4 : nearTo.y - box.height - 4;
}
