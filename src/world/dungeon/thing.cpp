#include "world/dungeon/thing.h"

#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "world/wild_finds.h"

void Dungeon_Thing::onRelease(Pointer)
{
  if (!std::exchange(ImClicked, false) || !isKeplarFree() || prompt().empty()) return;
  takeTap(); // a creature beside it was not meant
  use();
}

void Dungeon_Thing::give(const std::vector<Gift>& gifts) const
{
  constexpr double apart = 126; // room for the longest names
  double at = x - apart * double(gifts.size() - 1) / 2;
  for (const Gift& gift : gifts) {
    collect(gift.item, gift.count, at, y - 12);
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
  if (!prompt().empty() && isKeplarFree()) drawPrompt(painter, *this, x, y + 13 + bob, prompt());
}
