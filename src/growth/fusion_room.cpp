// Fusion: twenty recipes above, the storage to choose from at the left, and what is needed at the right.
#include "art/creatures.h"
#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/signs/signs.h"
#include "belongings/creature_card.h"
#include "data/items.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "data/rooms/home.h"
#include "data/sounds/menus.h"
#include "frame/menu_room.h"
#include "frame/popups.h"
#include "growth/metamorphosis.h"
#include "pet/evolution.h"
#include "stage/painter.h"
#include "state/save.h"
#include "state/storage.h"

#include <algorithm>

namespace {
using namespace art;

constexpr art::Box shelf{6, 74, 250, 220}, card{262, 74, 270, 220};
constexpr int cellWidth = 24, cellHeight = 22, cellsLeft = 11, cellsTop = 151;

struct obj_Zyndel : Kind<obj_Zyndel> {
  const Fusion* recipe = nullptr;
  Materials materials;

  obj_Zyndel() { pinned = true; }
  void choose(const Fusion& wanted)
  {
    recipe = &wanted;
    materials = materialsFor(wanted);
  }
  bool isComplete() const { return !std::ranges::count(materials, 0); }
  void onStep() override;
  void onDraw(Painter&) const override;
};
obj_Zyndel& leader() { return *oldest<obj_Zyndel>(); }

bool isKnown(Id species) { return save->bios[species.whole()] > 0; }
Image darkShape(Id species, Cell cell = Cell::Filled)
{
  return silhouette(speciesShape(species), cell == Cell::Marked ? night : rgb(0x3a4a94));
}

// The place in the recipe that a creature of this slot could take; the last one when it has none.
size_t placeFor(int slot)
{
  const Fusion& recipe = *leader().recipe;
  size_t place = 0;
  while (place < recipe.materials.size() && recipe.materials.begin()[place] != save->slot[slot].vekk) place++;
  return std::min(place, recipe.materials.size() - 1);
}

// ---- recipes --------------------------------------------------------------------------------------------------------

struct obj_Recipe : Kind<obj_Recipe, Button> {
  const Fusion* recipe = nullptr;
  bool isPossible = false;

  obj_Recipe() { setSize(26, 26); }
  void onStep() override { isMarked = leader().recipe == recipe; }
  void onTap() override { leader().choose(*recipe); }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    Id into = recipe->into;
    Cell look = isMarked || isFocused ? Cell::Marked : Cell::Filled;
    drawCell(view, area(), isKnown(into) ? speciesIcon(into) : darkShape(into, look), 0, look);
    if (isPossible) drawOutlinedSign(view, area().x + 16, area().y + 16, "check", metColour, night);
  }
};

// ---- the storage ----------------------------------------------------------------------------------------------------

struct obj_Material_Cell : Kind<obj_Material_Cell, Button> {
  int StartID = 1;

  obj_Material_Cell() { setSize(cellWidth, cellHeight); }
  int slot() const { return (save->Box - 1) * placesPerBox + StartID; }
  const Creature& creature() const { return save->slot[slot()]; }
  bool isChosen() const { return std::ranges::count(leader().materials, slot()); }

  std::string refusal() const override
  {
    return creature().isNobody() ? "" : whyNotFusion(slot(), *leader().recipe, placeFor(slot()));
  }
  void onPress(Pointer pointer) override
  {
    if (!creature().isNobody()) Button::onPress(pointer);
  }
  void onTap() override { leader().materials[placeFor(slot())] = slot(); }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    const Creature& c = creature();
    if (c.isNobody()) return drawCell(view, area(), Cell::Empty);
    Cell look = isChosen() || isFocused ? Cell::Marked : Cell::Filled;
    if (refusal().empty()) return drawCell(view, area(), headOf(c), 0, look);
    Image head = headOf(c);
    for (Colour& pixel : head.pixels)
      if (pixel >> 24) pixel = mix(pixel, rgb(0x131944), 0.7);
    drawCell(view, area(), head, 0, look);
  }
};

// ---- what is needed -------------------------------------------------------------------------------------------------

void drawResult(Image& view, Id into)
{
  constexpr art::Box place{card.x + 9, card.y + 26, 104, 80};
  Image scene(place.width, place.height, rgb(0x26306a));
  const Species& species = *findSpecies(into);
  const Sprite& idle = creaturePicture(pictureName(species, "idle"));
  for (int y = 0; y < scene.height; y++)
    for (int x = 0; x < scene.width; x++)
      if ((x - scene.width / 2) / 7 % 2 == 0) scene.at(x, y) = rgb(0x2c387a);
  const ::Frame& still = idle.picture(0);
  double width = still.image.width, height = still.image.height;
  double size = std::min({1., (place.width - 8) / width, (place.height - 8) / height}); // wings and all
  double x = place.width / 2 + (idle.origin.x - still.left - width / 2) * size;
  double y = place.height - 4 + (idle.origin.y - still.top - height) * size;
  Painter(scene, 0, 0)
      .sprite(idle, isKnown(into) ? double(stage->steps()) * 0.2 : 0, x, y,
              {.xscale = size, .yscale = size, .tint = isKnown(into) ? white : black});
  view.fill(place.x - 1, place.y - 1, place.width + 2, place.height + 2, night);
  view.draw(scene, place.x, place.y);
}

void drawNeed(Image& view, int x, int y, std::string_view words, bool isMet)
{
  drawSign(view, x, y, isMet ? "check" : "cross", isMet ? metColour : notMetColour);
  write(view, x + 13, y + 1, words, {isMet ? white : labelColour});
}

void obj_Zyndel::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  drawPanel(view, shelf);
  if (!recipe) return;
  drawWindow(view, card, isKnown(recipe->into) ? findSpecies(recipe->into)->name : "???", Magenta);
  drawResult(view, recipe->into);

  int x = card.x + 122, y = card.y + 30;
  std::string all = recipe->materials.size() == 2 ? "Both" : "All " + std::to_string(recipe->materials.size());
  drawNeed(view, x, y, all + " are yours", isComplete());
  drawNeed(view, x, y + 16, "Each at level " + std::to_string(recipe->level), isComplete());
  drawNeed(view, x, y + 32, findItem(recipe->chip)->name, save->Mitem[recipe->chip] > 0);
  drawNeed(view, x, y + 48, "The expert's trick", knowsFusion());

  if (isComplete()) write(view, card.x + 10, card.y + 114, "The first one lives on, the others join it.", asLabel);
  else {
    std::string words = "Missing: " + namesOf(missingFor(*recipe, materials));
    writeParagraph(view, card.x + 10, card.y + 112, card.width - 20, words, {notMetColour}, 10);
  }
}

struct obj_Needed : Kind<obj_Needed, Button> {
  size_t place = 0; // in the recipe

  obj_Needed()
  {
    setSize(26, 26);
    visible = false; // until the recipe is known
  }
  const Fusion& recipe() const { return *leader().recipe; }
  Id wanted() const { return recipe().materials.begin()[place]; }
  int slot() const { return leader().materials[place]; }
  int step() const { return recipe().materials.size() > 6 ? 31 : 34; }
  void onStep() override
  {
    int count = int(recipe().materials.size());
    visible = int(place) < count;
    x = card.x + (card.width - count * step() + step() - 26) / 2 + int(place) * step();
  }
  void onTap() override { explain(about(), area(), std::string(findSpecies(wanted())->name)); }
  int unfit() const; // the slot of the best one that can't go into it yet
  std::string about() const;
  void onDraw(Painter&) const override;
};

int obj_Needed::unfit() const
{
  int best = 0;
  for (int other = 1; other <= slotCount; other++)
    if (save->slot[other].vekk == wanted() && !std::ranges::count(leader().materials, other) &&
        (!best || save->slot[other].level > save->slot[best].level))
      best = other;
  return best;
}

std::string obj_Needed::about() const
{
  if (slot()) return shownName(save->slot[slot()]) + (place ? " goes into it." : " lives on as somebody new.");
  return unfit() ? whyNotFusion(unfit(), recipe(), place) : "You have none.";
}

void obj_Needed::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box cell = area();
  Cell look = slot() || isFocused ? Cell::Marked : Cell::Filled;
  if (slot()) drawCell(view, cell, headOf(save->slot[slot()]), 0, look);
  else drawCell(view, cell, isKnown(wanted()) ? speciesIcon(wanted()) : darkShape(wanted()), 0, look);
  int own = slot() ? slot() : unfit();
  std::string level = own ? "Lv" + std::to_string(save->slot[own].level) : "none";
  write(view, cell.x + 13, cell.y + 30, level, {slot() ? gold : notMetColour, Centre});
  if (place > 0) write(view, cell.x - (step() - 26) / 2, cell.y + 10, "+", inCentre);
}

void obj_Zyndel::onStep()
{
  for (obj_Tab& tab : all<obj_Tab>()) {
    tab.isMarked = tab.number == save->Box;
    int first = (tab.number - 1) * placesPerBox + 1, fitting = 0;
    for (int slot = first; slot < first + placesPerBox; slot++)
      fitting += save->slot[slot].isCreature() && whyNotFusion(slot, *recipe, placeFor(slot)).empty();
    tab.filling = fitting ? 1 : 0; // somebody for this recipe is there
  }
}

struct obj_Fuse_Button : Kind<obj_Fuse_Button, obj_Text_Button> {
  obj_Fuse_Button()
  {
    setSize(126, 28);
    words = "Fuse!";
    ramp = Magenta;
  }
  std::string refusal() const override { return whyNotFuse(*leader().recipe, leader().materials); }
  void onTap() override
  {
    const Fusion& recipe = *leader().recipe;
    Materials materials = leader().materials;
    std::vector<Id> joining;
    std::string others;
    for (size_t i = 1; i < materials.size(); i++) {
      const Creature& other = save->slot[materials[i]];
      joining.push_back(other.vekk);
      const char* joint = i == 1 ? "" : i + 1 == materials.size() ? " and " : " ";
      others += joint + shownName(other) + ", level " + std::to_string(other.level) + ",";
    }
    std::string first = shownName(save->slot[materials[0]]);
    const bool comesHome = std::ranges::count(materials, save->VekkInBattle);
    auto go = [=, &recipe] {
      create<obj_Metamorphosis>(0, 0).begin(materials[0], joining, recipe.into,
                                            [=, &recipe] { fuse(recipe, materials); });
    };
    ask({.title = "Fusion",
         .words = first + " lives on as somebody new. " + others + (joining.size() == 1 ? " goes" : " go") +
                  " into it for ever.",
         .note = "It uses up a " + std::string(findItem(recipe.chip)->name) + "." +
                 (comesHome ? "" : " The newcomer waits in the storage."),
         .yes = "Not yet", // what Enter and a hasty tap choose
         .no = "Fuse!",
         .onNo = go});
  }
};

std::vector<Piece> pieces()
{
  std::vector<Piece> pieces{at<obj_Zyndel>(0, 0, [](obj_Zyndel& all) {
    auto recipes = allFusions();
    auto possible = std::ranges::find_if(
        recipes, [](const Fusion& recipe) { return !std::ranges::count(materialsFor(recipe), 0); });
    all.choose(possible == recipes.end() ? recipes[0] : *possible);
  })};
  for (int i = 0; i < int(allFusions().size()); i++)
    pieces.push_back(at<obj_Recipe>(9 + i * 26, 44, [i](obj_Recipe& button) {
      button.recipe = &allFusions()[size_t(i)];
      button.isPossible = !std::ranges::count(materialsFor(*button.recipe), 0);
    }));
  for (int box = 1; box <= boxCount; box++)
    pieces.push_back(at<obj_Tab>(40 + (box - 1) % 6 * 31, 82 + (box - 1) / 6 * 32, [box](obj_Tab& tab) {
      tab.number = box;
      tab.action = [box] { save->Box = box; };
    }));
  for (int cell = 0; cell < placesPerBox; cell++)
    pieces.push_back(at<obj_Material_Cell>(cellsLeft + cell % 10 * cellWidth, cellsTop + cell / 10 * cellHeight,
                                           [cell](obj_Material_Cell& place) { place.StartID = cell + 1; }));
  for (size_t place = 0; place < 8; place++)
    pieces.push_back(at<obj_Needed>(card.x, card.y + 134, [place](obj_Needed& cell) { cell.place = place; }));
  pieces.push_back(at<obj_Fuse_Button>(card.x + 72, card.y + 184));
  return pieces;
}

}

const Room room_Zyndel = define<room_Zyndel>(
    menuRoom({.title = "Fusion", .BackRoom = room_Evo_Select, .colours = evolutionRoom, .track = BGM_Evolution_Menu},
             {.pieces = pieces()}));
