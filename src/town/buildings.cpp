#include "town/buildings.h"

#include "stage/queries.h"

namespace town {

void raise(Building which)
{
  for (obj_Building& building : all<obj_Building>())
    if (building.row->building == which) building.show(stands(which));
}

}
