// Where a keeper unpacks what an expedition has found.
#include "art/parts/window.h"
#include "data/pictures/effects.h"
#include "data/pictures/icons.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/session.h"
#include "town/expeditions.h"

namespace {

constexpr art::Box window{104, 56, 330, 184};
constexpr int firstPause = 14, pauseBetween = 10, firstRareSlot = 4;

art::Box cellOf(int slot) { return {window.x + 12 + slot % 2 * 156, window.y + 44 + slot / 2 * 34, 30, 30}; }

// Hops out of its cell and falls back.
struct obj_Expedition_Item_Loot : Kind<obj_Expedition_Item_Loot> {
  static constexpr int lasts = 9;
  int item = 0, age = 0;
  obj_Expedition_Item_Loot() { pinned = true; }
  void onStep() override
  {
    if (++age > lasts) remove();
  }
  void onDraw(Painter& painter) const override
  {
    painter.sprite(spr_ItemFlare_FX, age, x + 15, y + 15);
    painter.picture().draw(itemIcon(item), int(x) + 15 - itemIcon(item).width / 2,
                           int(y) + 15 - itemIcon(item).height / 2 - age * (lasts - age) / 2);
  }
};

struct obj_Close_Expedition : Kind<obj_Close_Expedition, obj_Text_Button> {};

}

void obj_Expedition_HUD::open(ExpeditionKind which, std::vector<Gift> found)
{
  kind = which;
  finds = std::move(found);
  wasChatting = std::exchange(session->Chat, true);
  unpacks = firstPause;
  auto& button = add<obj_Close_Expedition>({window.x + window.width - 114, window.y + window.height - 35, 104, 26});
  button.words = "Thanks!";
  button.ramp = art::Green;
  button.isMarked = true;
  button.action = [this] { onHurry(); };
}

bool obj_Expedition_HUD::isUnpacking() const
{
  return unpacked < int(finds.size()) || exists<obj_Expedition_Item_Loot>();
}

void obj_Expedition_HUD::onHurry()
{
  while (unpacked < int(finds.size())) unpack();
  if (isUnpacking()) return;
  session->Chat = wasChatting;
  close();
}

void obj_Expedition_HUD::unpack()
{
  int slot = unpacked++, item = finds[size_t(slot)].item;
  unpacks = unpacked < int(finds.size()) ? pauseBetween : Timer::off;
  if (!item) return PlaySoundFX(snd_Click02);
  auto& loot = create<obj_Expedition_Item_Loot>(cellOf(slot).x, cellOf(slot).y);
  loot.item = item;
  loot.depth = depth - 2;
  PlaySoundFX(slot < firstRareSlot ? snd_ItemDrop_Collect : snd_Give_Item);
}

void obj_Expedition_HUD::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const BusinessRow& business = rowOf(businessOf(kind));
  int level = levelOf(business.business);
  drawWindow(view, window, business.title, art::Gold);
  int top = window.y + rise();
  art::write(view, window.x + 12, top + 28, std::string(business.owner) + " is back. All this is yours:");
  art::write(view, window.x + window.width - 12, top + 28, "Lv " + std::to_string(level), art::asLevelRight);
  for (int slot = 0; slot < int(finds.size()); slot++) {
    art::Box cell = cellOf(slot);
    cell.y += rise();
    const Gift& find = finds[size_t(slot)];
    int left = cell.x + 36;
    if (slot >= unpacked || !find.item) {
      art::drawCell(view, cell, art::Cell::Empty);
      if (slot < unpacked) art::write(view, left, cell.y + 11, "No luck here", art::asLabel);
      else art::write(view, cell.x + 15, cell.y + 11, "?", art::quietInCentre);
      continue;
    }
    bool isRare = slot >= firstRareSlot;
    art::drawCell(view, cell, itemIcon(find.item), 0, isRare ? art::Cell::Marked : art::Cell::Filled);
    art::write(view, left, cell.y + 5, art::fitted(findItem(find.item)->name, 114), {isRare ? art::gold : white});
    art::write(view, left, cell.y + 17, "+" + std::to_string(find.count), {art::metColour});
    art::write(view, left + 26, cell.y + 17, "you have " + art::grouped(save->Mitem[find.item]), art::asLabel);
  }
  if (level < business.topLevel())
    art::write(view, window.x + 12, top + window.height - 26, "A higher level finds more, and sooner.", art::asLabel);
}
