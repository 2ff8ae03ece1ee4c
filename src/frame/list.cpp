#include "frame/list.h"

#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"

#include <cmath>

namespace {

constexpr int reach = 8; // of the bar, to either side of its trough
constexpr double slip = 5; // a finger that moves less is tapping

// +1 or -1 for the arrows that point along something, else 0.
int wayOf(Key key, bool isUpright)
{
  return (key == (isUpright ? Key::Down : Key::Right)) - (key == (isUpright ? Key::Up : Key::Left));
}

}

void obj_Scroll_Bar::setTrough(art::Box box)
{
  bool stands = box.height > box.width;
  x = box.x - (stands ? reach : 0), y = box.y - (stands ? 0 : reach);
  setSize(box.width + (stands ? 2 * reach : 0), box.height + (stands ? 0 : 2 * reach));
}

art::Box obj_Scroll_Bar::trough() const
{
  if (isUpright()) return {int(x) + reach, int(y), int(xscale) - 2 * reach, int(yscale)};
  return {int(x), int(y) + reach, int(xscale), int(yscale) - 2 * reach};
}

void obj_Scroll_Bar::scrollTo(double wanted) { offset = std::clamp(wanted, 0.0, std::max(most, 0.0)); }

bool obj_Scroll_Bar::steer(Key key)
{
  double before = offset;
  scrollTo(offset + wayOf(key, isUpright()) * notch);
  return offset != before;
}

void obj_Scroll_Bar::onPress(Pointer pointer)
{
  if (!canBeTapped() || most <= 0) return;
  art::Box knob = art::knobOf(trough(), share());
  double size = isUpright() ? knob.height : knob.width;
  grip = along(pointer) - (isUpright() ? knob.y : knob.x);
  if (grip < 0 || grip > size) grip = size / 2; // beside the knob: it comes to the finger
  finger = pointer.id;
}

void obj_Scroll_Bar::onReleaseAnywhere(Pointer pointer)
{
  if (finger == pointer.id) finger.reset();
}

void obj_Scroll_Bar::onWheel(int turnsUp)
{
  if (canBeTapped()) scrollTo(offset - turnsUp * notch);
}

void obj_Scroll_Bar::onStep()
{
  if (owner.isLost()) return remove();
  if (!canBeTapped()) finger.reset();
  if (finger != stage->pointer().id) return scrollTo(offset);
  art::Box first = art::knobOf(trough(), 0), last = art::knobOf(trough(), 1);
  double from = isUpright() ? first.y : first.x, to = isUpright() ? last.y : last.x;
  scrollTo(std::round((along(stage->pointer()) - grip - from) / (to - from) * most));
}

void obj_Scroll_Bar::onDraw(Painter& painter) const
{
  art::drawScrollBar(painter.picture(), trough(), share(),
                     most <= 0 ? art::State::Disabled
                     : finger  ? art::State::Pressed
                               : state());
  if (most <= 0 || finger || wantsLessMotion()) return;
  art::Box knob = art::inner(art::knobOf(trough(), share()), 2); // now and then it gleams
  if (int gleam = int(stage->steps() / 5 % 32); gleam < knob.width - 1)
    art::shade(painter.picture(), {knob.x + gleam, knob.y, 2, knob.height - 2}, white, 0.3);
}

obj_Scroll_Bar& obj_List::addBar(art::Box trough)
{
  bar = create<obj_Scroll_Bar>(0, 0);
  bar->setTrough(trough);
  bar->window = window;
  bar->depth = depth;
  bar->notch = rowStep;
  bar->isSkipped = true;
  barBelow = bar->y - y;
  bar->owner = AnyRef(this);
  return *bar;
}

void obj_List::scrollTo(double wanted)
{
  if (!bar) return;
  bar->most = rows * rowStep - gap - length();
  bar->scrollTo(wanted);
}

void obj_List::choose(int row)
{
  if (row < 0) left = chosen;
  chosen = row;
  double begin = row * rowStep, end = begin + rowStep - gap;
  if (row >= 0) scrollTo(std::min(begin, std::max(offset(), end - length())));
}

art::Box obj_List::boxOf(int row) const
{
  art::Box own = area();
  int begin = row * rowStep - int(offset());
  if (isLying) return {own.x + begin, own.y, rowStep - gap, own.height};
  return {own.x, own.y + begin, own.width, rowStep - gap};
}

void obj_List::pick(int row)
{
  takeTap();
  PlaySoundFX(rowSound);
  choose(row);
  if (onChoice) onChoice(row);
}

bool obj_List::steer(Key key)
{
  int way = wayOf(key, !isLying);
  int first = int(std::ceil(offset() / rowStep)), last = int((offset() + length() + gap) / rowStep) - 1; // in view
  int next = chosen < 0 ? std::max(first, std::min(left, last)) : chosen + way;
  if (way == 0) return false;
  while (canChoose && next >= 0 && next < rows && !canChoose(next)) next += way;
  if (next < 0 || next >= rows) return false;
  pick(next);
  return true;
}

void obj_List::onArrival()
{
  if (chosen < 0) steer(isLying ? Key::Right : Key::Down);
}

void obj_List::onTap()
{
  if (chosen < 0) onArrival();
  else if (onUse && chosen < rows) onUse(chosen);
}

void obj_List::onPress(Pointer pointer)
{
  if (!canBeTapped()) return;
  touch = Touch{pointer.id, int((along(pointer) + offset()) / rowStep), along(pointer), offset()};
}

void obj_List::onReleaseAnywhere(Pointer pointer)
{
  if (touch && touch->finger == pointer.id) touch->isOver = true;
}

void obj_List::onRelease(Pointer pointer)
{
  if (!touch || touch->finger != pointer.id) return;
  Touch ended = *std::exchange(touch, {});
  if (ended.isDrag || std::abs(along(pointer) - ended.from) > slip || ended.row >= rows || !canBeTapped()) return;
  if (actsAtOnce && !heeds()) return;
  if (canChoose && !canChoose(ended.row)) return onRefusal ? onRefusal(ended.row) : void();
  bool wasChosen = ended.row == chosen;
  if (!wasChosen) pick(ended.row);
  if ((wasChosen || actsAtOnce) && onUse) onUse(ended.row);
}

void obj_List::onStep()
{
  if (touch && (touch->isOver || !canBeTapped())) touch.reset();
  if (touch && touch->finger == stage->pointer().id) {
    double moved = along(stage->pointer()) - touch->from;
    touch->isDrag |= std::abs(moved) > slip;
    if (touch->isDrag) scrollTo(touch->offset - moved);
  }
  scrollTo(offset());
  if (bar) bar->y = y + barBelow, bar->visible = visible;
}

void obj_List::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box own = area();
  // Rows at both ends are drawn whole; what they cover outside the list is put back afterwards.
  art::Box before = isLying ? art::Box{own.x - rowStep, own.y - 4, rowStep, own.height + 8}
                            : art::Box{own.x - 4, own.y - rowStep, own.width + 8, rowStep};
  art::Box after = before;
  (isLying ? after.x : after.y) += rowStep + int(length());
  Image first = art::part(view, before), last = art::part(view, after);
  for (int row = int(offset()) / rowStep; row < rows && row * rowStep < offset() + length(); row++) {
    bool isPressed = touch && !touch->isDrag && touch->row == row;
    drawRow(view, boxOf(row), row,
            isPressed       ? art::State::Pressed
            : row == chosen ? art::State::Selected
                            : art::State::Rest);
  }
  view.draw(first, before.x, before.y);
  view.draw(last, after.x, after.y);
  if (isFocused && chosen < 0) art::drawGoldFrame(view, own);
}
