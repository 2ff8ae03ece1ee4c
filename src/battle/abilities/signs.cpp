#include "battle/abilities/signs.h"

#include "battle/abilities/abilities.h"
#include "data/pictures/effects.h"
#include "stage/painter.h"
#include "state/save.h"

#include <cmath>

namespace battle {

namespace {

struct Sign {
  Stats rose, fell;
  int frame; // of spr_Stat_FX
};
// clang-format off
constexpr Sign signs[] = { // pairs first
  {Atk | SpAtk, 0, 8}, {0, Atk | SpAtk, 9}, {Def | SpDef, 0, 10}, {0, Def | SpDef, 11},
  {Atk | Focus, 0, 20}, {SpAtk | Focus, 0, 21}, {Atk | Def, 0, 16}, {0, Atk | Def, 17},
  {SpAtk | Def, 0, 23}, {0, SpAtk | Def, 22}, {Atk, Def, 12}, {Def, Atk, 13}, {SpAtk, SpDef, 14}, {SpDef, SpAtk, 15},
  {Atk, 0, 0}, {0, Atk, 1}, {SpAtk, 0, 2}, {0, SpAtk, 3}, {Def, 0, 4}, {0, Def, 5}, {SpDef, 0, 6}, {0, SpDef, 7},
  {Focus, 0, 18}, {0, Focus, 19}};
// clang-format on

// Over the head of its fighter, beside the numbers of damage.
struct obj_StatDmgMarker : Kind<obj_StatDmgMarker> {
  static constexpr int life = 40;
  Ref<Fighter> Target;
  int row = 0, age = 0;

  obj_StatDmgMarker() { sprite = spr_Stat_FX, depth = -70; }
  void onStepEnd() override
  {
    if (!Target || ++age > life) return remove();
    x = Target->x - 14 * Target->facing;
    y = std::max(84., Target->y - Target->tall() - 26 - std::min(age, 8)) - 20 * row;
    alpha = std::min(1., (life - age) / 8.);
  }
};

// Streaks of light that run up the body, or down.
struct obj_powerUp_fx : Kind<obj_powerUp_fx> {
  static constexpr int life = 20;
  Ref<Fighter> Target;
  bool isUp = true;
  int age = 0;

  obj_powerUp_fx() { depth = -48; }
  void onStep() override
  {
    if (!Target || ++age > life) remove();
  }
  void onDraw(Painter& painter) const override
  {
    if (!Target) return;
    constexpr int streaks = 7;
    Box body = Target->box();
    double strength = std::sin(std::min(1., double(age) / life) * 3.14), high = body.bottom - body.top + 10;
    Colour head = Colour(230 * strength) << 24 | (isUp ? 0xffe890 : 0x8070f0), tail = head & 0xffffff;
    for (int i = 0; i < streaks; ++i) {
      double way = std::fmod(age * 0.06 + i * 0.38, 1),
             left = body.left - 5 + (body.right - body.left + 8) * i / (streaks - 1);
      double top = body.bottom - 14 - high * (isUp ? way : 1 - way) * 0.8;
      if (isUp) painter.box4({left, top, left + 2, top + 14}, head, head, tail, tail);
      else painter.box4({left, top, left + 2, top + 14}, tail, tail, head, head);
    }
  }
};

struct obj_Ability_FX : Kind<obj_Ability_FX> {
  obj_Ability_FX() { frameSpeed = 0.4, depth = -50; }
  void onAnimationEnd() override { remove(); }
};

// A sign that is still there is renewed, so that frequent gains don't pile up.
void showSign(Fighter& over, int frame)
{
  int row = 0;
  for (obj_StatDmgMarker& marker : all<obj_StatDmgMarker>()) {
    if (marker.Target.get() != &over) continue;
    if (marker.frame == frame) return void(marker.age = std::min(marker.age, 8));
    row = std::max(row, marker.row + 1);
  }
  auto& marker = create<obj_StatDmgMarker>(over.x, over.y);
  marker.Target = over;
  marker.frame = frame;
  marker.row = row % 3;
}

}

void flash(Fighter& over, bool isUp)
{
  for (obj_powerUp_fx& running : all<obj_powerUp_fx>())
    if (running.Target.get() == &over && running.isUp == isUp) return;
  auto& light = create<obj_powerUp_fx>(over.x, over.y);
  light.Target = over;
  light.isUp = isUp;
  if (save->soundFX) audio->play(snd_magic02, 0.45, isUp ? 1.25 : 0.7);
}

void showChanges(Fighter& fighter)
{
  Gift& gift = fighter.gift;
  if (!gift.rose && !gift.fell) return;
  flash(fighter, gift.rose != 0);
  for (const Sign& sign : signs) {
    if ((gift.rose & sign.rose) != sign.rose || (gift.fell & sign.fell) != sign.fell) continue;
    gift.rose &= ~sign.rose, gift.fell &= ~sign.fell;
    showSign(fighter, sign.frame);
  }
}

void showOnce(const Sprite& picture, double x, double y) { create<obj_Ability_FX>(x, y).sprite = picture; }

void showArrival(double x, double y)
{
  for (int i = 0; i < 4; ++i) showOnce(spr_DataLoss, x + (i % 2 ? 6 : -6), y + (i / 2 ? 6 : -6));
}

}
