#include "world/dungeon/thing.h"

#include "art/parts/window.h"
#include "frame/dialogue.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/dungeon/run.h"
#include "world/wild_finds.h"

bool isKeplarFree() { return !exists<obj_Transition>() && !exists<obj_Text>() && !Popup::top() && !session->Chat; }

bool isInView(const Instance& instance)
{
  const Scene::View& view = stage->scene().view;
  return Box{view.x, view.y, view.x + viewWidth, view.y + viewHeight}.contains(instance.x, instance.y);
}

bool isUseKey(Key key) { return key == Key::E || key == Key::Enter || key == Key::Space; }

void drawPrompt(Painter& painter, double x, double y, std::string_view words)
{
  const Scene::View& view = stage->scene().view;
  int cap = stage->hasKeyboard() ? art::keyCapWidth("E") + 3 : 0, width = textFont.width(words) + cap + 12;
  int left = int(std::round(x) - std::round(view.x)) - width / 2, top = int(std::round(y) - std::round(view.y));
  art::drawPlate(painter.picture(), {left, top, width, 15}, art::badge);
  if (cap) art::drawKeyCap(painter.picture(), left + 4, top + 2, "E");
  art::write(painter.picture(), left + 6 + cap, top + 4, words, {art::paleGold});
}

void Dungeon_Thing::onRelease(Pointer)
{
  if (std::exchange(ImClicked, false) && isKeplarFree() && !prompt().empty()) use();
}

void Dungeon_Thing::onKey(Key key)
{
  if (isUseKey(key) && isInView(*this) && isKeplarFree() && !prompt().empty()) use();
}

void Dungeon_Thing::give(const std::vector<Gift>& gifts) const
{
  constexpr double apart = 108;
  double at = x - apart * double(gifts.size() - 1) / 2;
  for (const Gift& gift : gifts) {
    collect(gift.item, gift.count, at, y - 12);
    dungeonRun().remember(gift);
    at += apart;
  }
}

void Dungeon_Thing::refuse(std::string reason) const
{
  const Scene::View& view = stage->scene().view;
  PlaySoundFX(snd_warning);
  explain(std::move(reason), {int(x - view.x) - 12, int(box().top - view.y), 24, 24});
}

void Dungeon_Thing::onDraw(Painter& painter) const
{
  painter.ellipse({x - shadow, y - shadow / 3, x + shadow, y + shadow / 3}, 0x50100820);
  painter.sprite(*sprite, frame, x, y + ImClicked, {.alpha = alpha});
  double bob = wantsLessMotion() ? 0 : stage->steps() / 15 % 2;
  if (!prompt().empty() && isKeplarFree()) drawPrompt(painter, x, y + 13 + bob, prompt());
}
