// The window where gear is chosen.
#include "world/wild_gear.h"

#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/text/tags.h"
#include "belongings/item_words.h"
#include "data/pictures/icons.h"
#include "frame/choice.h"
#include "frame/popups.h"
#include "stage/painter.h"
#include "state/save.h"

#include <vector>

namespace {

constexpr std::string_view whereToGet[gearSlots] = {
    "The meat farm of Log-In Village sells lures, once it is built.", "The shop at home sells nets.",
    "Zeanel sells them, a merchant who wanders where dungeons have their doors.",
    "Zeanel sells it, a merchant who wanders where dungeons have their doors.", "The shop at home sells medicine."};

constexpr int perRow = 12, rows = 4;

struct obj_Gear_Cell : Kind<obj_Gear_Cell, obj_Cell> { // a Choice in all but its looks
  void onArrival() override { action(); }
  void onTap() override
  {
    action();
    if (isFocused) actor->onTap();
  }
};

struct obj_Gear_Window : Kind<obj_Gear_Window, Popup> {
  static constexpr art::Box window{94, 26, 350, 246};
  int slot = 1;

  void onCreate() override;
  void open(int);
  void choose(int cell);
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  std::vector<int> items; // that the Keplar has
  Ref<obj_Text_Button> tabs[gearSlots];
  Ref<obj_Cell> cells[perRow * rows];
};

void obj_Gear_Window::onCreate()
{
  int x = window.x + 10;
  for (int i = 0; i < gearSlots; i++) {
    int width = textFont.width(gearName(i + 1)) + 22;
    auto& tab = add<obj_Text_Button>({x, window.y + 22, width, 24});
    tab.words = gearName(i + 1);
    tab.action = [this, i] { // on the open one Enter is "Done", too
      if (tabs[i]->isFocused && tabs[i]->actor) close();
      else open(i + 1);
    };
    tabs[i] = tab;
    x += width + 4;
  }
  auto& done = add<obj_Text_Button>({window.x + window.width - 92, window.y + window.height - 34, 82, 26});
  done.words = "Done";
  done.ramp = art::Green;
  done.cancels = true;
  Choice::makeActor(done);
  done.action = [this] { close(); };
  for (int i = 0; i < perRow * rows; i++) {
    auto& cell = add<obj_Gear_Cell>({window.x + 13 + i % perRow * 27, window.y + 54 + i / perRow * 27, 26, 26});
    cell.action = [this, i] { choose(i); };
    cell.actor = done;
    cells[i] = cell;
  }
}

void obj_Gear_Window::open(int chosen)
{
  slot = chosen;
  items.clear();
  for (const Item& item : allItems())
    if (gearSlotOf(item) == slot && save->Mitem[item.id] > 0) items.push_back(item.id);
  for (int i = 0; i < gearSlots; i++) {
    bool isOpen = i + 1 == slot;
    tabs[i]->ramp = isOpen ? art::Orange : art::Blue;
    tabs[i]->actor = isOpen ? cells[0]->actor : Ref<Button>();
  }
  for (size_t i = 0; i < std::size(cells); i++) {
    bool isThere = i < items.size();
    cells[i]->isSkipped = !isThere;
    cells[i]->picture = isThere ? SpriteRef(spr_Items) : none;
    cells[i]->pictureFrame = isThere ? items[i] : 0;
    cells[i]->amount = isThere ? save->Mitem[items[i]] : 0;
  }
}

void obj_Gear_Window::choose(int cell)
{
  if (size_t(cell) < items.size()) save->HuntGear[slot] = items[size_t(cell)];
  if (auto* button = oldest<obj_Hunt_Gear>()) button->choose(slot);
}

void obj_Gear_Window::onStep()
{
  Popup::onStep();
  for (size_t i = 0; i < std::size(cells); i++)
    cells[i]->isMarked = i < items.size() && items[i] == save->HuntGear[slot];
}

void obj_Gear_Window::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  drawWindow(view, window, "Hunting gear", art::Teal);
  const Item* gear = findItem(save->HuntGear[slot]);
  int x = window.x + 13, y = window.y + 168 + rise();
  view.fill(x, y - 3, window.width - 26, 1, art::rim);
  if (items.empty()) {
    art::writeParagraph(view, x, y + 4, 320, "You have nothing of this kind. " + std::string(whereToGet[slot - 1]),
                        art::asLabel, 12);
  } else if (gear && save->Mitem[gear->id] > 0) {
    art::write(view, x, y + 4, gear->name, art::asLevel);
    int line = art::writeParagraph(view, x, y + 16, 226, gear->description, art::asLabel) + 2;
    for (const std::string& effect : effectsOf(*gear)) line = art::writeParagraph(view, x, line, 226, effect);
  } else {
    if (gear) art::write(view, x, y + 4, "You have no " + std::string(gear->name) + " left.", art::asLevel);
    art::write(view, x, y + (gear ? 18 : 4), "Tap what you want to have at hand.", art::asLabel);
  }
}

}

void openGear(int slot)
{
  if (auto* button = oldest<obj_Hunt_Gear>()) button->fold();
  if (!exists<obj_Gear_Window>()) create<obj_Gear_Window>(0, 0).open(slot);
}
