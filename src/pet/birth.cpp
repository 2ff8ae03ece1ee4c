#include "pet/birth.h"

#include "data/eggs.h"
#include "stage/chance.h"
#include "state/discovery.h"
#include "state/growth.h"
#include "state/save.h"
#include "state/session.h"
#include "state/storage.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace {

const Species& speciesFrom(const Egg& egg)
{
  if (egg.only != 0) return *findSpecies(egg.only);
  Growth stage = egg.reinforced ? Growth::Baby2 : Growth::Baby1;
  std::vector<const Species*> pool;
  for (const Species& species : allSpecies())
    if (species.stage == stage && species.egg != Family::None &&
        (egg.family == Family::None || species.egg == egg.family))
      pool.push_back(&species);
  return *oneOf(pool);
}

}

void layEgg(Creature& slot, Id egg, double Revert)
{
  slot = Creature();
  slot.vekk = egg;
  slot.Revert = Revert;
  if (const Egg* row = findEgg(egg)) slot.VekkName = slot.OGName = row->name;
}

bool awaitsFirstEgg()
{
  constexpr int hasEgg = 8; // from this step of the guide on
  return session->isPlaying && save->Tutorial[0] < hasEgg && save->active().isNobody();
}

void warm(Creature& egg, double steps) { egg.xp = std::min(egg.Maxxp, egg.xp + egg.Maxxp * steps / eggSteps); }

bool isReadyToHatch(const Creature& egg) { return egg.xp >= egg.Maxxp - 1e-6; }

int cracksOf(const Creature& egg)
{
  double share = egg.xp / egg.Maxxp;
  return share > 0.92 ? 3 : share > 0.7 ? 2 : share > 0.4 ? 1 : 0;
}

void drawIndividualValues(Creature& c)
{
  double low = std::clamp(c.Revert / 15, 0.0, 30.0);
  for (double* value : {&c.hpIV, &c.atkIV, &c.spatkIV, &c.defIV, &c.spdefIV})
    *value = std::floor(randomReal(low, 31) + c.Revert / 10);
}

void hatch(Creature& c)
{
  const Egg* egg = findEgg(c.vekk);
  if (!egg) egg = &allEggs()[0]; // out of a damaged save: still somebody to love
  const Species& species = speciesFrom(*egg);
  const Creature shell = c;
  become(c, species);
  c.VekkName = c.OGName;
  bool isPlain = !egg->reinforced && egg->only == 0;
  if (isPlain) {
    c.family = shell.family, c.atribute = shell.atribute;
    c.ElemAttribute = shell.ElemAttribute, c.EvoStage = shell.EvoStage;
  }
  if (egg->reinforced) c.family = int(egg->family);
  // The other eggs hand on the values that they hold. One that was laid without any gets them now.
  bool holdsValues = c.hpIV + c.atkIV + c.spatkIV + c.defIV + c.spdefIV > 0;
  if (isPlain || (egg->reinforced && egg->family == Family::Dragon) || !holdsValues) drawIndividualValues(c);
  drawTastes(c);
  c.level = 1;
  c.xp = 0;
  c.Maxxp = 125;
  recompute(c);
  c.hp = c.maxhp;
  discover(species.id, Discovery::Registered);
}
