#include "state/decorations.h"

#include "stage/scene.h"
#include "state/fields.h"

#include <stdexcept>

void countDecorations(Decorations& layout)
{
  layout.DecoCount = int(std::ranges::count_if(layout.Deco, [](int item) { return item > 0; }));
}

Decorations checkedDecorations(std::string_view text)
{
  Decorations layout;
  decorationSchema.read(text, &layout);
  for (int slot = 0; int id : layout.Deco) {
    const Item* item = findItem(id);
    bool isSound = slot > 0 && item && item->kind == ItemKind::Decoration && layout.DecoX[slot] >= 0 &&
                   layout.DecoX[slot] <= viewWidth;
    if (id > 0 && !isSound) throw std::runtime_error("it holds something that cannot stand in the room");
    slot++;
  }
  countDecorations(layout);
  return layout;
}
