#include "story/partner.h"

#include "art/creatures.h"
#include "frame/likeness.h"

namespace story {

namespace {

Other bringCreature(Npc& teller, Spot at)
{
  constexpr Id partnerID = 0;
  if (save->active().isNobody()) return Other();
  return teller.bring(partnerID, at.x - teller.x(), at.y - teller.y(), "d1_idle");
}

}

Partner::Partner(Npc& teller, Spot at) : Other(bringCreature(teller, at)) { show("idle"); }

void Partner::show(const char* action) const
{
  if (!*this) return;
  const Creature& own = save->active();
  if (own.isEgg()) find()->sprite = likenessOf(own);
  else look(pictureName(inSkin(*findSpecies(own.vekk), own.Skin), action).c_str(), 0.4);
}

double Partner::reach() const { return *this ? reachOf(likenessOf(save->active())) : 0; }

Act<> Partner::goTo(Spot to, double speed) const
{
  const Partner walker = *this;
  walker.show("walk");
  co_await walker.walkTo(to.x, to.y, speed);
  walker.faceLeft(false);
  walker.show("idle");
}

}
