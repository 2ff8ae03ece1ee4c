#include "state/medals.h"

#include <algorithm>

bool MedalWish::isGranted() const
{
  return std::ranges::all_of(medals, [](int medal) { return save->medal[medal] != 0; });
}

const MedalWish* wishFor(int medal)
{
  for (const MedalWish* wish : {&wishes::mioxfires, &wishes::hutells, &wishes::stohytreths})
    if (std::ranges::count(wish->medals, medal)) return wish->isMade() && !save->medal[medal] ? wish : nullptr;
  return nullptr;
}

bool hasBoardWishes()
{
  return quests::acornSecret.isClosed() &&
         std::ranges::any_of(save->Chal_Lv, [](const auto& pair) { return std::ranges::any_of(pair, wishFor); });
}
