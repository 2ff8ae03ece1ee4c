/*
 * Works out the stats afresh from their parts, so that calling it twice changes nothing: (10 + 2)
 * * 5 + 3 + 4 gives 67.
 */
#include "state/creature.h"

#include <algorithm>

void recompute(Creature& c)
{
  c.maxhp = (c.maxhpBASE + c.hpIV) * c.level + c.hpTRAIN + c.HI_HP_PLUS;
  c.atk = (c.atkBASE + c.atkIV) * c.level + c.atkTRAIN + c.HI_Atk_PLUS;
  c.spatk = (c.spatkBASE + c.spatkIV) * c.level + c.spatkTRAIN + c.HI_SpAtk_PLUS;
  c.def = (c.defBASE + c.defIV) * c.level + c.defTRAIN + c.HI_Def_PLUS;
  c.spdef = (c.spdefBASE + c.spdefIV) * c.level + c.spdefTRAIN + c.HI_SpDef_PLUS;
  // Needs the new maximum, so it comes last; a higher maximum does not heal.
  c.hp = std::min(c.hp, c.maxhp);
}
