#include "world/wild_finds.h"

#include "art/text/writing.h"
#include "battle/battle.h"
#include "data/items.h"
#include "data/pictures/effects.h"
#include "data/pictures/icons.h"
#include "data/pictures/masks.h"
#include "data/rooms/battle.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sounds/common.h"
#include "frame/dialogue.h"
#include "frame/flourishes.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/device.h"
#include "state/inventory.h"
#include "state/skills.h"
#include "state/storage.h"
#include "world/dungeon/run.h"
#include "world/land.h"
#include "world/wild.h"
#include "world/wild_gear.h"
#include "world/wild_taps.h"

#include <algorithm>
#include <cmath>

namespace {

obj_OW_Item_Collect& show(std::string words, double x, double y)
{
  takeTap(); // whoever stands there as well was not meant
  create<obj_CollectItem>(x, y - 10);
  auto& shown = create<obj_OW_Item_Collect>(x, y - 14);
  shown.words = std::move(words);
  return shown;
}

obj_OW_Item_Collect& showItem(int item, std::string words, double x, double y)
{
  auto& shown = show(std::move(words), x, y);
  shown.sprite = spr_Items;
  shown.frame = item;
  PlaySoundFX(snd_ItemDrop_Collect);
  return shown;
}

// Above all, and never cut off at the edge of the view or by the signs along its top.
void writeWhole(Painter& painter, double x, double y, std::string_view words, Colour colour)
{
  const Scene::View& view = stage->scene().view;
  int half = textFont.width(words) / 2 + 4, middle = std::clamp(int(x - view.x), half, viewWidth - half);
  constexpr int signs = 38;
  art::writeOutlined(painter.picture(), middle, std::max(int(y - view.y), signs), words, {colour, art::Centre});
}

}

void collect(int item, int quantity, double x, double y)
{
  for (int i = 0; i < quantity; i++) scr_itempick(item);
  takeAlong(item);
  if (session->dungeon) session->dungeon->remember({item, quantity});
  const Item& row = *findItem(item);
  showItem(item, std::string(row.name) + (quantity > 1 ? " x" + std::to_string(quantity) : ""), x, y).ID = item;
}

void showFind(int looksLike, std::string words, double x, double y) { showItem(looksLike, std::move(words), x, y); }

// ---- what was found -------------------------------------------------------------------------------------------------

obj_OW_Item_Collect::obj_OW_Item_Collect()
{
  depth = -950; // above the flash
  ends = 60;
}

void obj_OW_Item_Collect::onStep()
{
  age++;
  y -= age < 12 ? 2 : 0.2;
}

void obj_OW_Item_Collect::onDraw(Painter& painter) const
{
  if (ends < 8 && ends % 2) return;
  if (sprite) painter.sprite(*sprite, frame, x - 12, y - 14);
  writeWhole(painter, x, y + 13, words, art::paleGold);
}

// ---- what lies there ------------------------------------------------------------------------------------------------

constexpr double forTheFinger = 1.4;

obj_Wild_Item::obj_Wild_Item()
{
  mask = spr_Thing;
  xscale = yscale = forTheFinger;
}
void obj_Wild_Item::onCreate() { depth = stage->scene().height - y - 8; }

void obj_Wild_Item::onPress(Pointer finger)
{
  const obj_Vekk_HUNT* creature = creatureAt(finger.x, finger.y);
  if (!creature || creature->depth >= depth) use(); // else whoever stands in front is meant
}

void obj_Wild_Item::use()
{
  if (Popup::top() || session->Chat) return;
  collect(ID, knows(Skill::Forager) && oneIn(4) ? 2 : 1, x, y);
  remove();
}

void obj_Wild_Item::onDraw(Painter& painter) const
{
  painter.ellipse({x - 9, y + 5, x + 9, y + 11}, 0x50201020);
  painter.sprite(spr_Items, ID, x - 12, y - 14);
  int glint = int(stage->steps() + long(x)) % 70; // catches the eye
  if (glint < 8) painter.sprite(spr_Sparkle, glint * 0.75, x + 6, y - 8);
}

constexpr int hopSteps = 14, restSteps = 24;

double obj_Catfish::height() const
{
  int hop = age % (hopSteps + restSteps);
  return hop < hopSteps ? 9 * std::sin(hop * 3.14159 / hopSteps) : 0;
}

void obj_Catfish::onStep()
{
  if (++age % (hopSteps + restSteps) == 0) side = isWater(x + 50, y) ? 1 : isWater(x - 50, y) ? -1 : pick({-1, 1});
  if (height() > 0) x += side * 1.2;
  depth = stage->scene().height - y - 8;
  if (isWater(x, y)) { // home again
    PlaySoundFX(snd_Splash);
    remove();
  } else if (isBlocked(feetAt(x, y))) remove();
}

void obj_Catfish::onDraw(Painter& painter) const
{
  painter.ellipse({x - 9, y + 5, x + 9, y + 10}, 0x50201020);
  painter.sprite(spr_Items, ID, x + 12 * -side, y - 14 - height(), {double(side)});
}

// ---- what is the Keplar's already ------------------------------------------------------------------------------------

void Own_Thing::onRoomEnd()
{
  const auto* curtain = oldest<obj_Transition>();
  bool waits = stage->scene().persistent && (!curtain || curtain->target == RoomRef(room_Battle));
  if (!waits) claim(), remove();
}

// ---- data -----------------------------------------------------------------------------------------------------------

obj_Data_Drop_Map::obj_Data_Drop_Map()
{
  mask = spr_Thing;
  xscale = yscale = forTheFinger;
  hspeed = randomReal(-5, 5);
  vspeed = randomReal(-5, 5);
  friction = 0.8;
  depth = -910; // bright, also at night
}

void obj_Data_Drop_Map::onCreate()
{
  if (&stage->room() == &room_D_Dungeon) bestIV = 30;
  foundNoPlace = std::ranges::none_of(save->slot, &Creature::isNobody);
  if (!foundNoPlace) PlaySoundFX(snd_DataDrop);
}

void obj_Data_Drop_Map::onStep()
{
  if (isBlocked(feetAt(x + hspeed, y + vspeed))) hspeed = vspeed = 0;
  if (!foundNoPlace) return;
  warn(26);
  remove();
}

Creature obj_Data_Drop_Map::creature() const
{
  Creature c = wildOpponent(species, iniLv);
  for (double* value : {&c.hpIV, &c.atkIV, &c.spatkIV, &c.defIV, &c.spdefIV}) *value = randomWhole(0, bestIV);
  return c;
}

void obj_Data_Drop_Map::claim() const
{
  if (!isGone() && !isGift) recruit(creature());
}

void obj_Data_Drop_Map::onRoomEnd()
{
  bool hasPlace = isGift || std::ranges::any_of(save->slot, &Creature::isNobody);
  Own_Thing::onRoomEnd();
  if (isGone() && !hasPlace)
    tellSoon("Left behind", "All 720 places of the storage are taken. There was none for " + creature().VekkName + ".");
}

void obj_Data_Drop_Map::onPress(Pointer)
{
  if (!Popup::top()) takeTap(); // whoever stands there as well is not meant
}

void obj_Data_Drop_Map::use()
{
  if (Popup::top()) return;
  Creature c = creature();
  if (!recruit(c)) return warn(26);
  show(c.VekkName + " joins you!", x, y);
  PlaySoundFX(snd_ItemDrop_Collect);
  remove();
}

void obj_Data_Drop_Map::onDraw(Painter& painter) const
{
  double lift = 3 * std::sin(stage->steps() * 0.15);
  painter.ellipse({x - 8, y + 14, x + 8, y + 18}, 0x50201020);
  painter.sprite(spr_ItemFlare_FX, stage->steps() / 4, x, y - lift, {0.8, 0.8, 0, 0.8});
  painter.sprite(spr_Icons, species.whole(), x - 12, y - 12 - lift, {.tint = rgb(0x82ffff)});
  const Scene::View& view = stage->scene().view;
  bool isInView = x > view.x - 12 && x < view.x + viewWidth + 12 && y > view.y - 12;
  if (isInView && !exists<obj_Text>())
    writeWhole(painter, x, y - 28, isCaught ? "Caught! Tap to keep it" : "Tap to keep it", art::gold);
}
