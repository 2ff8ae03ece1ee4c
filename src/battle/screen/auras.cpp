#include "battle/screen/auras.h"

#include "battle/screen/looks.h"
#include "data/pictures/effects.h"

#include <cmath>
#include <numbers>

namespace battle {

using namespace art::elements;

void obj_Auras::onDraw(Painter& painter) const
{
  if (const Fighter& boss = *fight->opponent; meetsBoss && boss.hp > 0 && !boss.low && !boss.ghost) {
    Box body = boss.box();
    drawMenace(brushAt(painter, (body.left + body.right) / 2, boss.y), double(stage->steps()),
               (body.right - body.left) / 2, boss.tall());
  }
  for (const Fighter* fighter : {fight->player.get(), fight->opponent.get()}) {
    const Attack* blow = leadingBlow(*fighter);
    if (!blow) continue;
    Box body = fighter->box();
    double high = fighter->tall() / 2;
    Brush middle = brushAt(painter, (body.left + body.right) / 2, fighter->middle(), fighter->facing);
    if (std::optional<double> way = chargeOf(*fighter)) drawWake(middle.at({}, *way), castOf(*blow), 45 + high, high);
    else drawAura(middle, castOf(*blow), (body.right - body.left) / 2, high);
  }
}

obj_summonFX::obj_summonFX() { sprite = spr_summonFX, frameSpeed = 0.7, depth = -50; }

void obj_Confused_FX::onStep()
{
  if (!Target || !Target->isHurt() || Target->opening || Target->foe->opening) return remove();
  ++age;
  x = Target->x;
  y = Target->y - Target->tall() - 10;
}

void obj_Confused_FX::onDraw(Painter& painter) const
{
  for (int i = 0; i < 3; i++) {
    double angle = age * 0.2 + i * 2 * std::numbers::pi / 3;
    painter.shadowedText(x + std::cos(angle) * 12, y + std::sin(angle) * 3, "?", art::colour(art::Yellow, art::Light),
                         art::colour(art::Violet, art::Outline), Align::Centre);
  }
}

}
