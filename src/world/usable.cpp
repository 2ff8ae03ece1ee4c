#include "world/usable.h"

#include "art/parts/window.h"
#include "frame/button.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "stage/room.h"
#include "state/device.h"
#include "state/session.h"

#include <cmath>

namespace {

const Guest everywhere(at<obj_Use_Key>(0, 0));

}

bool mayGoIn() { return isKeplarFree() && oldest<obj_Use_Key>()->isLandSeen(); }

bool isInView(const Instance& instance)
{
  const Scene::View& view = stage->scene().view;
  return Box{view.x, view.y, view.x + viewWidth, view.y + viewHeight}.contains(instance.x, instance.y);
}

// Whoever reads on in a hurry must not begin anything on a map by Enter or Space.
bool Usable::hears(Key key) const
{
  return key == Key::E || (session->dungeon && (key == Key::Enter || key == Key::Space));
}

bool isMeantByKeys(const Instance& instance)
{
  const auto* key = oldest<obj_Use_Key>();
  return key && key->meant.get() == &instance;
}

void drawPrompt(Painter& painter, const Instance& thing, double x, double y, std::string_view words)
{
  const Scene::View& view = stage->scene().view;
  int cap = isMeantByKeys(thing) ? art::keyCapWidth("E") + 3 : 0, width = textFont.width(words) + cap + 12;
  std::string thrown = cap ? dynamic_cast<const Usable&>(thing).throwPrompt() : "";
  int next = width;
  if (!thrown.empty()) width += art::keyCapWidth("G") + textFont.width(thrown) + 10;
  int left = int(std::round(x) - std::round(view.x)) - width / 2, top = int(std::round(y) - std::round(view.y));
  if (cap) left = std::clamp(left, 2, viewWidth - width - 2), top = std::min(top, viewHeight - 17);
  for (const Button& button : all<Button>()) { // none hides what a key does
    const Box box = button.box(), plate{double(left), double(top), double(left + width), double(top + 15)};
    if (cap && button.visible && button.pinned && plate.overlaps(box))
      left = int(box.left > viewWidth / 2. ? box.left - 3 - width : box.right + 3);
  }
  art::drawPlate(painter.picture(), {left, top, width, 15}, art::badge);
  if (cap) art::drawKeyCap(painter.picture(), left + 4, top + 2, "E");
  art::write(painter.picture(), left + 6 + cap, top + 4, words, {art::paleGold});
  if (thrown.empty()) return;
  art::drawKeyCap(painter.picture(), left + next, top + 2, "G");
  art::write(painter.picture(), left + next + art::keyCapWidth("G") + 3, top + 4, thrown, {art::paleGold});
}

Instance* obj_Use_Key::choose(Key key) const
{
  constexpr double eagerness = 0.6;
  constexpr double upperPlates = 40;
  constexpr Box midst{24, upperPlates, viewWidth - 24, viewHeight - 24};
  auto loyaltyTo = [&](double x, double y) { // others must be nearer by this; whoever walks past is not meant
    return looksAround || !land.isOver() || !midst.contains(x, y) ? 8 : 900;
  };
  const Scene::View& view = stage->scene().view;
  Instance* best = nullptr;
  double least = 1e9;
  for (const auto& one : stage->scene().everyone()) {
    const auto* usable = dynamic_cast<const Usable*>(one.get());
    if (!usable || one->isGone() || !one->visible || !isInView(*one) || !usable->hears(key)) continue;
    if (!(usable->isUrgent() ? isUndisturbed() : isKeplarFree()) || usable->prompt().empty()) continue;
    const double x = one->x - view.x, y = one->y - view.y;
    double gap = std::hypot(x - aimX, y - aimY) * (usable->isEager() ? eagerness : 1) - usable->isUrgent() * 1000;
    if (one.get() == meant.get()) gap -= loyaltyTo(x, y);
    if (one.get() == used.get() && !land.isOver()) gap -= 60;
    if (y < upperPlates) gap += 200; // half hidden
    if (gap < least) least = gap, best = one.get();
  }
  return best;
}

void obj_Use_Key::turnTo(Instance& instance)
{
  const Scene::View& view = stage->scene().view;
  meant = instance;
  aimX = instance.x - view.x, aimY = instance.y - view.y;
}

// Who only reads on, goes back, types a name or fights, where there is nobody to turn to, has a pointer for all else.
void obj_Use_Key::onKey(Key key)
{
  notePress();
  bool readsOn = key == Key::Space || key == Key::Enter || key == Key::Escape;
  if (!readsOn && isKeplarFree() && choose(Key::E)) device->turnsByKeys = true;
  Instance* chosen = choose(key);
  auto* usable = dynamic_cast<Usable*>(chosen);
  if (!usable) return;
  const bool isLate = misses.runs() && usable->prompt() != offered;
  if (!usable->isUrgent() && !land.isOver() && chosen == used.get()) land.putOff(); // reading on begins no talk anew
  if (!usable->isUrgent() && (isLate || !land.isOver())) return;
  used = *chosen;
  const bool isHasty = usable->isUrgent(); // a hand in such a hurry presses twice, and means nobody else
  usable->use();
  if (meant.isLost() && !isHasty) meant = {}; // taken, not missed
}

void obj_Use_Key::notePress()
{
  if (isKeplarFree() && land.heeds(0)) land.end();
}

// Where the view can't follow the arrows any further, they lead on to those beside its middle.
void obj_Use_Key::onStep()
{
  constexpr double keySpeed = 9, glides = 0.5;
  const Scene& scene = stage->scene();
  const Scene::View now = scene.view, before = std::exchange(seen, now);
  const double moved = std::max(std::abs(now.x - before.x), std::abs(now.y - before.y));
  looksAround = moved > glides;
  auto lean = [&](double& aim, double from, double corner, double length, double shown, Key less, Key more) {
    const int way = stage->isHeld(more) - stage->isHeld(less);
    looksAround |= way != 0;
    const bool isAtEdge = aim < shown / 2 ? corner <= 0 : corner >= length - shown;
    if (corner != from || (way == 0 && moved > 0 && !isAtEdge)) aim += (shown / 2 - aim) / 4;
    else if (isKeplarFree()) aim = std::clamp(aim + way * keySpeed, 0., shown);
  };
  lean(aimX, before.x, now.x, scene.width, viewWidth, Key::Left, Key::Right);
  lean(aimY, before.y, now.y, scene.height, viewHeight, Key::Up, Key::Down);
}

void obj_Use_Key::onStepEnd()
{
  constexpr int late = 15;
  if (meant.isLost()) misses = late;
  meant = device->turnsByKeys ? Ref<Instance>(choose(Key::E)) : Ref<Instance>();
  const auto* usable = dynamic_cast<const Usable*>(meant.get());
  if (!misses.runs()) offered = usable ? usable->prompt() : "";
  if (isKeplarFree()) land.pass();
  else if (!exists<obj_Transition>() || !land.isOver()) land.begin(); // a way from place to place holds nobody up
}

void obj_Use_Key::onDraw(Painter& painter) const
{
  const auto* usable = dynamic_cast<const Usable*>(meant.get());
  if (!usable || usable->showsPrompt()) return;
  drawPrompt(painter, *meant, meant->x, std::max(meant->y + 10, meant->box().bottom + 3), usable->prompt());
}
