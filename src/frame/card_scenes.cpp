#include "frame/card_scenes.h"

#include "art/creatures.h"
#include "art/parts/lists.h"
#include "art/parts/medals.h"
#include "art/scene/landscape.h"
#include "art/things/things.h"
#include "data/leaders.h"
#include "data/pictures/home.h"
#include "data/pictures/icons.h"
#include "data/pictures/story.h"
#include "data/saved_assets.h"
#include "frame/keplar_info.h"
#include "frame/likeness.h"
#include "stage/painter.h"
#include "stage/queries.h"
#include "state/discovery.h"
#include "state/leader_slots.h"

using namespace art;

namespace scenes {
namespace {

double breath() { return double(stage->steps()) * 0.18; }

// As many as fit, in the middle.
template <class DrawCell> void drawCells(Image& view, art::Box window, DrawCell drawOne)
{
  constexpr int step = 25;
  drawPlate(view, window, trough);
  int across = window.width / step, down = window.height / step;
  int left = window.x + (window.width - across * step + 1) / 2, top = window.y + (window.height - down * step + 1) / 2;
  for (int i = 0; i < across * down; i++)
    drawOne(art::Box{left + i % across * step, top + i / across * step, step - 1, step - 1});
}

// A part of the home.
void drawRoom(Image& view, art::Box window, const Sprite& wall, int left, int top, SpriteRef who = none)
{
  Image room(window.width, window.height);
  Painter painter(room, left, top);
  painter.sprite(wall, 0, 0, 0);
  if (who) painter.sprite(*who, breath() / 2, left + window.width / 2, top + window.height - 8);
  view.fill(window.x - 1, window.y - 1, window.width + 2, window.height + 2, art::night);
  view.draw(room, window.x, window.y);
}

}

void storage(Image& view, art::Box window)
{
  auto next = save->slot.begin();
  drawCells(view, window, [&](art::Box cell) {
    next = std::ranges::find_if_not(next, save->slot.end(), &Creature::isNobody);
    if (next == save->slot.end()) return drawCell(view, cell, Cell::Empty);
    drawCell(view, cell, headOf(*next++));
  });
}

void keplar(Image& view, art::Box window)
{
  drawLandscape(view, window, landscapeCalled("Village_Origins"), keplarPicture());
}

// The first one who helps, or a stranger.
void leader(Image& view, art::Box window)
{
  auto inUse = leadersInUse();
  const LeaderSkill& shown = inUse.empty() ? allLeaderSkills().front() : *inUse.front();
  const Species& species = *findSpecies(shown.species);
  drawLandscape(view, window, homeOf(species.element), creaturePicture(pictureName(species, "idle")), breath());
}

void night(Image& view, art::Box window)
{
  const Creature& c = save->active();
  drawRoom(view, window, bg_Home_Night, 250, 232 - window.height, likenessOf(c, "sleep"));
  shade(view, window, art::night, 0.3);
}

void growth(Image& view, art::Box window) { drawOnRays(view, window, Violet, likenessOf(save->active()), breath()); }

// Two who come towards each other.
void fusion(Image& view, art::Box window)
{
  drawOnRays(view, window, Magenta);
  Image pair(window.width, window.height);
  Painter painter(pair, 0, 0);
  int middle = window.width / 2, floor = window.height - 8;
  painter.sprite(creaturePicture(Id(13), "walk"), breath(), middle - 27, floor);
  painter.sprite(creaturePicture(Id(3), "walk"), breath(), middle + 27, floor, {-1, 1});
  view.draw(pair, window.x, window.y);
}

// All that are known, one after the other. Before the first egg, who gives it.
void species(Image& view, art::Box window)
{
  constexpr int stay = 90;
  std::vector<const Species*> known;
  for (const Species& one : allSpecies())
    if (one.inBook && discoveryOf(one.id) != Discovery::None) known.push_back(&one);
  if (known.empty()) return drawLandscape(view, window, landscapeCalled("Village_Origins"), spr_Maelis_idle, breath());
  const Species& shown = *known[size_t(stage->steps() / stay) % known.size()];
  drawLandscape(view, window, homeOf(shown.element), creaturePicture(pictureName(shown, "idle")), breath());
}

void belongings(Image& view, art::Box window)
{
  int item = 0;
  drawCells(view, window, [&](art::Box cell) {
    do item++;
    while (item <= maxItems && save->Mitem[item] <= 0);
    if (item > maxItems) return drawCell(view, cell, Cell::Empty);
    drawCell(view, cell, itemIcon(item), int(save->Mitem[item]));
  });
}

// As bright as there are medals.
void medals(Image& view, art::Box window)
{
  constexpr struct {
    Ramp metal, ribbon;
    std::string_view thing;
  } looks[] = {{Gold, Red, "star"},      {Steel, Blue, "shield"}, {Gold, Green, "heart"},
               {Steel, Magenta, "core"}, {Gold, Purple, "egg"},   {Tan, Teal, "swords"}};
  constexpr int perRow = 3, firstNumber = 1000; // beyond those of the board
  long won = std::ranges::count_if(save->medal, [](int m) { return m > 0; });
  drawPlate(view, window, trough);
  Painter painter(view, 0, 0);
  for (int i = 0; i < int(std::size(looks)); i++) {
    auto emblem = [thing = looks[i].thing] { return thingPicture(thing, 20).picture(0).image; };
    const MedalLook look{looks[i].metal, looks[i].ribbon, emblem};
    const Sprite& medal = medalPicture(firstNumber + i, i < won, look);
    painter.sprite(medal, 0, window.x + window.width / 2 + (i % perRow - 1) * 33, window.y + 30 + i / perRow * 44);
  }
}

void walls(Image& view, art::Box window)
{
  bool isFirst = isFirstWall(save->MainRoomBG);
  drawRoom(view, window, isFirst ? bg_Home : *savedAsset<Sprite>(save->MainRoomBG), 104, 50);
}

}
