/*
 * Checks the layout of the home and keeps a copy of it in the save. checkedDecorations turns text
 * into a layout or throws; rememberLayout writes a layout into ExtraVAR, and matchLayout later
 * corrects a layout by that copy. Slots in use run from 1, and slot 0 has to be empty.
 */
#include "state/decorations.h"

#include "stage/scene.h"
#include "state/fields.h"

#include <stdexcept>

namespace {

// Places of ExtraVAR. Each slot has three in a row: the item, its x, and whether it is mirrored.
constexpr int hasLayout = 160;
// Slot 1 takes the places 161 to 163, slot 12 those from 194 to 196.
constexpr int placeOf(int slot) { return hasLayout + 3 * slot - 2; }

bool canStand(int id, double x)
{
  const Item* item = findItem(id);
  return item && item->kind == ItemKind::Decoration && x >= 0 && x <= viewWidth;
}

}

void countDecorations(Decorations& layout)
{
  layout.DecoCount = int(std::ranges::count_if(layout.Deco, [](int item) { return item > 0; }));
}

Decorations checkedDecorations(std::string_view text)
{
  Decorations layout;
  decorationSchema.read(text, &layout);
  for (int slot = 0; int id : layout.Deco) {
    if (id > 0 && (slot == 0 || !canStand(id, layout.DecoX[slot])))
      throw std::runtime_error("it holds something that cannot stand in the room");
    slot++;
  }
  countDecorations(layout);
  return layout;
}

void rememberLayout(Save& target, const Decorations& layout)
{
  target.ExtraVAR[hasLayout] = 1;
  for (int slot = 1; slot <= mostDecorations; slot++) {
    target.ExtraVAR[placeOf(slot)] = layout.Deco[slot];
    target.ExtraVAR[placeOf(slot) + 1] = layout.DecoX[slot];
    target.ExtraVAR[placeOf(slot) + 2] = layout.DecoX_scale[slot] < 0;
  }
}

void matchLayout(Decorations& layout, const Save& saved)
{
  // Without this mark the save holds no copy, and the layout stays as it is.
  if (!saved.ExtraVAR[hasLayout]) return;
  for (int slot = 1; slot <= mostDecorations; slot++) {
    // The clamp comes before the cast, which could not take a number beyond int.
    int id = int(std::clamp(saved.ExtraVAR[placeOf(slot)], 0.0, double(maxItems)));
    double x = saved.ExtraVAR[placeOf(slot) + 1];
    // The same item keeps the x and the direction that the layout gives it.
    if (id == layout.Deco[slot]) continue;
    layout.Deco[slot] = canStand(id, x) ? id : 0;
    layout.DecoX[slot] = x;
    layout.DecoX_scale[slot] = saved.ExtraVAR[placeOf(slot) + 2] ? -1 : 1;
  }
  countDecorations(layout);
}
