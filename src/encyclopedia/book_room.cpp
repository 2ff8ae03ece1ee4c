// One room for all pages: shortcuts above, the entry and the arrows in the middle, the row of species below.
#include "art/signs/signs.h"
#include "data/pictures/encyclopedia.h"
#include "data/rooms/encyclopedia.h"
#include "data/rooms/menus.h"
#include "data/saved_assets.h"
#include "data/sounds/menus.h"
#include "encyclopedia/panel.h"
#include "encyclopedia/tooltips.h"
#include "frame/list.h"
#include "frame/menu_room.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/device.h"
#include "state/discovery.h"

#include <algorithm>

namespace {

using art::State;

constexpr int iconStep = 48, iconGap = 5, iconsShown = 10, notchesOfBar = 24;
constexpr art::Box iconRow{32, 228, iconsShown*iconStep - iconGap, 39}, barTrough{27, 281, 485, 7};
constexpr int titleX = 365, titleY = 194;

struct Tally {
  int registered = 0, entries = 0;

  void add(const BookPage& page)
  {
    for (int id : page.icons) {
      const Species* species = findSpecies(id);
      if (species && species->inBook) entries++, registered += discoveryOf(id) == Discovery::Registered;
    }
  }
  std::string words() const { return std::to_string(registered) + "/" + std::to_string(entries); }
};

void drawIcon(Image& view, art::Box cell, int species, State state)
{
  constexpr art::Plate unknown{art::night, art::rim, rgb(0x2a3270), rgb(0x2a3c80)};
  constexpr art::Plate known{art::night, rgb(0x5a80c8), art::rim, rgb(0x2a3c80)};
  constexpr Colour shape = rgb(0x0a0c24);
  Discovery discovery = discoveryOf(species);
  if (state == State::Pressed) cell.y += 2;
  if (state == State::Selected) art::drawCell(view, cell, art::Cell::Marked);
  else art::drawPlate(view, cell, discovery == Discovery::None ? unknown : known);

  Look look;
  if (discovery == Discovery::None) look.tint = black;
  if (discovery == Discovery::Seen) look.tint = rgb(0x00ffff), look.alpha = 0.8;
  Painter(view, 0, 0).sprite(spr_Bios_Icons, species, cell.x + 3, cell.y + 3, look);
  if (!findSpecies(species)) art::drawSign(view, cell.x + 17, cell.y + 15, "query", shape, 0);

  int cornerX = cell.x + cell.width - 12, cornerY = cell.y + cell.height - 12;
  if (discovery == Discovery::Registered) art::drawOutlinedSign(view, cornerX, cornerY, "check", art::metColour, shape);
  if (discovery == Discovery::Seen) art::writeOutlined(view, cornerX + 4, cornerY + 1, "?", art::asLabel);
}

struct obj_Bios_Icons : Kind<obj_Bios_Icons, obj_List> {
  void show(const BookPage& shown)
  {
    page = &shown;
    setSize(iconRow.width, iconRow.height);
    isLying = true;
    rows = int(shown.icons.size()), rowStep = iconStep, gap = iconGap;
    rowSound = snd_Click05;
    drawRow = [this](Image& view, art::Box cell, int row, State state) { drawIcon(view, cell, speciesAt(row), state); };
    canChoose = [this](int row) { return discoveryOf(speciesAt(row)) != Discovery::None; };
    onChoice = [this](int row) { oldest<obj_Bios>()->choose(speciesAt(row)); };
    onUse = [this](int row) { PlaySoundFX(rowSound), onChoice(row); };
    onRefusal = [](int) { PlaySoundFX(snd_warning); };
    obj_Scroll_Bar& knob = addBar(barTrough);
    scrollTo(device->bookPlaces[int(shown.stage)]);
    knob.notch = -knob.most / notchesOfBar; // the wheel turned up goes on towards the end
  }
  void onStepEnd() override { device->bookPlaces[int(page->stage)] = offset(); }

private:
  int speciesAt(int row) const { return page->icons[size_t(row)]; }
  const BookPage* page = nullptr;
};

// An arrow or a shortcut.
struct obj_BiosSeta : Kind<obj_BiosSeta, obj_Text_Button> {
  RoomRef Destiny;

  obj_BiosSeta() { sound = snd_Click01; }
  void onTap() override { RoomTransition(Curtain::Back, Destiny); }
  void onDraw(Painter& painter) const override
  {
    if (words.empty()) art::drawSignButton(painter.picture(), area(), sign, ramp, state());
    else obj_Text_Button::onDraw(painter);
  }
};

art::Box shortcutPlace(const BookPage& page) { return {254 + int(&page - bookPages().data()) * 28, 6, 26, 26}; }
std::string numberOf(const BookPage& page) { return page.sign.empty() ? std::to_string(int(page.stage)) : ""; }

// The name of the open page between its arrows, and its place among the shortcuts.
struct obj_Bios_Title : Kind<obj_Bios_Title> {
  const BookPage* page = nullptr;

  obj_Bios_Title() { pinned = true; }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    Tally tally;
    tally.add(*page);
    art::writeTitle(view, titleX, titleY, page->title, {art::paleGold, art::gold, art::Centre});
    art::write(view, titleX, titleY + 15, tally.words(), art::inCentre);
    if (page->sign.empty()) art::drawTextButton(view, shortcutPlace(*page), numberOf(*page), art::Orange);
    else art::drawSignButton(view, shortcutPlace(*page), page->sign, art::Orange);
  }
};

obj_BiosSeta& addWayTo(const BookPage& page, art::Box place, std::string_view words)
{
  auto& button = create<obj_BiosSeta>(place.x, place.y);
  button.setSize(place.width, place.height);
  button.words = words;
  button.Destiny = page.room;
  return button;
}

void addWaysFrom(const BookPage& page)
{
  const std::vector<BookPage>& pages = bookPages();
  size_t here = size_t(&page - pages.data());
  addWayTo(pages[(here + pages.size() - 1) % pages.size()], {titleX - 77, 192, 30, 25}, art::toLeft);
  addWayTo(pages[(here + 1) % pages.size()], {titleX + 47, 192, 30, 25}, art::toRight);
  for (const BookPage& other : pages) {
    if (&other == &page) continue;
    obj_BiosSeta& shortcut = addWayTo(other, shortcutPlace(other), numberOf(other));
    shortcut.sign = other.sign;
    shortcut.ramp = art::Navy;
  }
}

void openPage()
{
  const BookPage& page = *std::ranges::find(bookPages(), RoomRef(stage->room()), &BookPage::room);
  save->BiosLastPage = numberInSaves(page.room->name);

  Tally all;
  for (const BookPage& each : bookPages()) all.add(each);
  oldest<obj_Menu>()->note = all.words();

  create<obj_Bios>(0, 0).page = &page;
  create<obj_BiosBase>(0, 0);
  create<obj_Bios_Title>(0, 0).page = &page;
  create<obj_BIOS_Skill_Button>(457, 160);
  for (int slot = 1; slot <= page.techniques; slot++) create<obj_AtkTypes_Button>(496, 41 + slot * 27).iAm = slot;
  create<obj_Artist_Button>(190, 178);
  addWaysFrom(page);

  auto& icons = create<obj_Bios_Icons>(iconRow.x, iconRow.y);
  icons.show(page);
  icons.isMarked = true; // keys begin here
}

RoomRow pageRoom()
{
  return menuRoom({.title = "Encyclopedia", .BackRoom = room_Database, .track = BGM_Bios, .lowerBar = 222},
                  {.start = openPage});
}

// The hub's card leads to the page shown last, so that has to be one.
const Guest bookmark(room_Database, [] {
  auto isLast = [](const BookPage& page) { return numberInSaves(page.room->name) == save->BiosLastPage; };
  if (std::ranges::none_of(bookPages(), isLast)) save->BiosLastPage = numberInSaves(room_Bios_BabyI.name);
});

}

const Room room_Bios_BabyI = define<room_Bios_BabyI>(pageRoom());
const Room room_Bios_BabyII = define<room_Bios_BabyII>(pageRoom());
const Room room_Bios_Rookie = define<room_Bios_Rookie>(pageRoom());
const Room room_Bios_Champion = define<room_Bios_Champion>(pageRoom());
const Room room_Bios_Armor = define<room_Bios_Armor>(pageRoom());
const Room room_Bios_Ultimate = define<room_Bios_Ultimate>(pageRoom());
const Room room_Bios_Mega = define<room_Bios_Mega>(pageRoom());
const Room room_Bios_Ultra = define<room_Bios_Ultra>(pageRoom());
const Room room_Bios_NoLevel = define<room_Bios_NoLevel>(pageRoom());
const Room room_Bios_Leaders = define<room_Bios_Leaders>(pageRoom());
