// The five menus that change the look of the home. Each shows it as it is, below a strip of things to choose from.
#include "art/parts/room.h"
#include "art/signs/signs.h"
#include "data/pictures/decorations.h"
#include "data/rooms/menus.h"
#include "data/rooms/town.h"
#include "data/saved_assets.h"
#include "frame/bounds.h"
#include "frame/likeness.h"
#include "frame/list.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/session.h"
#include "town/decorations.h"

namespace {

constexpr int stripHeight = 96, lowerBar = 254;
// Nine cells 52 apart with gaps of 4 make the visible part 9 * 52 - 4 = 464 wide.
constexpr int cellStep = 52, cellSize = 48, cellsShown = 9;
constexpr double barLength = 480; // what places of the knob are saved in

// Lies in the strip, and opens where it was left.
struct Row : Kind<Row, obj_List> {
  // Keeps the address of savedPlace and writes to it in each step, so the variable must outlive
  // the row. The callers pass fields of the save or the session.
  void open(int count, double& savedPlace)
  {
    place = &savedPlace;
    rows = count, rowStep = cellStep, gap = cellStep - cellSize;
    isLying = true;
    // Silent, since the kinds of row below play their own sounds for a choice.
    rowSound = none;
    setSize(cellsShown * cellStep - gap, cellSize);
    // A notch stands for 20 of the 480 units of the bar, converted into pixels of the list. With
    // 20 rows 572 pixels are hidden, so it measures about 24.
    addBar({16, 80, int(barLength) + 25, 7}).notch = -20 / barLength * hidden();
    // Places are saved as a share of the bar, not in pixels: 240 opens the list halfway, whatever
    // number of rows it has.
    scrollTo(*place / barLength * hidden());
  }
  void onStep() override
  {
    // The list scrolls first, so that the place saved below is the one of this step. The division
    // counts on more than nine rows, because hidden() is 0 at nine.
    obj_List::onStep();
    *place = offset() / hidden() * barLength;
  }
  void onDraw(Painter& painter) const override
  {
    obj_List::onDraw(painter);
    art::write(painter.picture(), int(x + xscale / 2), int(y) + cellSize + 7, caption(), art::inCentre);
  }
  virtual std::string caption() const = 0;

private:
  // The pixels that don't fit into the strip: 20 rows give (20 - 9) * 52 = 572.
  double hidden() const { return (rows - cellsShown) * cellStep; }
  double* place = nullptr;
};

// Walls, floors and the two layers. Options count from 0.
struct Category {
  int options;
  // A pointer to a member, so that a constant Category can name a field of whichever save is
  // loaded.
  double Save::*scrolled;
  int (*current)();
  void (*apply)(int option);
  Sample (*sample)(int option);
  // An empty answer means that the option is free. Null means that the category locks nothing.
  std::string (*whyLocked)(int option) = nullptr;
};

// For fields that hold the option number itself. The field is a template parameter because lambdas
// without captures are needed to fill the plain function pointers. Applying only writes the
// number; the scenery reads it again at the end of each step and changes by itself.
template <int Save::*Value> constexpr Category counted(int options, double Save::*scrolled, Sample (*sample)(int))
{
  return {options, scrolled, [] { return (*save).*Value; }, [](int option) { (*save).*Value = option; }, sample};
}

// Shifts the samples by one to make room for "Nothing": option 0 has an empty picture, option 3
// shows sample 2. The layers draw their saved numbers with the same shift.
template <Sample (*sample)(int)> Sample noneOr(int option)
{
  // Static, because iconOf passes on a reference to the icon after the Sample itself is gone.
  static const Image nothing;
  return option == 0 ? Sample{"Nothing", nothing} : sample(option - 1);
}

// The save holds the number of a picture, not an option, so the walls are compared one by one by
// address. Walls count from 1 and options from 0; a picture that matches none gives the first
// wall.
int currentWall()
{
  for (int number = 1; number <= wallCount; number++)
    if (savedAsset<Sprite>(save->MainRoomBG) == &wallPicture(number)) return number - 1;
  return 0;
}

// Goes through currentWall and not straight to the saved picture, so an unknown number shows the
// first wall, the same one that the strip marks.
void showWall() { stage->scene().backdrop = wallPicture(currentWall() + 1); }

void chooseWall(int option)
{
  save->MainRoomBG = numberInSaves(wallPicture(option + 1).name);
  showWall();
}

std::string whyNoOrnaments(int option)
{
  constexpr int trickOrTreat = 2039;
  // With "Nothing" as option 0, the number ornamentCount is the last option, and the only one that
  // can be locked.
  return option == ornamentCount && !save->medal[trickOrTreat] ? "Win the medal \"Trick-or-Treat!\" first." : "";
}

// Written out by hand instead of with counted, since the save keeps a picture number here that has
// to be translated both ways.
constexpr Category walls{wallCount, &Save::MainRoomBG_Xpos, currentWall, chooseWall,
                         [](int option) { return wallSample(option + 1); }};
// No "Nothing" here: option 0 is itself a floor, the one that belongs to the wall.
constexpr Category floors = counted<&Save::DecoFloor>(floorCount, &Save::DecoFloor_Xpos, floorSample);
constexpr Category furniture =
    counted<&Save::DecoLayer01>(furnitureCount + 1, &Save::DecoLayer01_Xpos, noneOr<furnitureSample>);
// counted leaves whyLocked null, so the lambda adds it to a copy while the constant is being
// built.
constexpr Category ornaments = [] {
  Category all = counted<&Save::DecoLayer02>(ornamentCount + 1, &Save::DecoLayer02_Xpos, noneOr<ornamentSample>);
  all.whyLocked = whyNoOrnaments;
  return all;
}();

// Choosing an option changes the home at once, without a button to confirm it. Drawing is spread
// over several steps through painted and paintedUntil.
struct obj_Deco_Options : Kind<obj_Deco_Options, Row> {
  void offer(const Category& offered)
  {
    // Set before the first drawing, since the caption and the cells go through it.
    category = &offered;
    open(offered.options, (*save).*offered.scrolled);
    // A saved number beyond the list selects the last option instead of a row that doesn't exist.
    chosen = std::min(offered.current(), rows - 1);
    onChoice = onUse = [this](int option) { apply(option); };
    drawRow = [this](Image& view, art::Box box, int option, art::State state) { drawOption(view, box, option, state); };
  }
  std::string caption() const override { return std::string(category->sample(chosen).name); }
  void onDraw(Painter& painter) const override
  {
    Row::onDraw(painter);
    // Uses up what is left of the allowance, so that steps in which nothing new was needed don't
    // add up to a burst later.
    paintedUntil = stage->steps();
  }

private:
  // A sample is cut from a whole room, so each step brings only one more of them.
  const Image& iconOf(int option) const
  {
    static const Image blank(sampleSize, sampleSize);
    if (!painted.contains(option)) {
      // If the last drawing was at step 100 and this one is at 101, the first new icon raises
      // paintedUntil to 101 and the following ones stay blank until the next step. Icons in
      // painted skip this check.
      if (paintedUntil >= stage->steps()) return blank;
      paintedUntil++;
      painted.insert(option);
    }
    return category->sample(option).icon;
  }
  std::string whyLocked(int option) const { return category->whyLocked ? category->whyLocked(option) : ""; }
  void apply(int option)
  {
    std::string reason = whyLocked(option);
    // The row has no sound of its own, so both outcomes are heard from here. A locked option
    // leaves the save as it is and explains itself beside its cell.
    PlaySoundFX(reason.empty() ? snd_Click02 : snd_warning);
    if (reason.empty()) category->apply(option);
    else explain(reason, boxOf(option));
  }
  void drawOption(Image& view, art::Box box, int option, art::State state) const
  {
    bool isInUse = option == category->current(), isLocked = !whyLocked(option).empty();
    const Image& icon = iconOf(option);
    box.y += state == art::State::Pressed ? 2 : 0;
    if (state == art::State::Selected) art::drawGoldFrame(view, box);
    art::drawCell(view, box, isLocked ? art::silhouette(icon, art::night) : icon, 0,
                  isInUse ? art::Cell::Marked : art::Cell::Filled);
    if (isInUse) art::shade(view, art::inner(box, 2), black, 0.5);
    // Lock goes before check, and the cross is for "Nothing", whose picture has no width. An icon
    // still to be painted is blank but has a width, so it isn't taken for "Nothing".
    if (std::string_view sign = isLocked ? "lock" : isInUse ? "check" : icon.width ? "" : "cross"; !sign.empty())
      art::drawOutlinedSign(view, box.x + 19, box.y + 19, sign, isInUse ? art::metColour : art::labelColour,
                            art::night);
  }

  const Category* category = nullptr;
  // Mutable, as they change during drawing, which is const.
  mutable std::set<int> painted;
  mutable long paintedUntil = stage->steps();
};

// Dragging along the shelf scrolls it; dragging away from it takes a decoration.
struct obj_Placeable_Decos : Kind<obj_Placeable_Decos, Row> {
  void onCreate() override
  {
    for (const Item& item : allItems())
      if (item.kind == ItemKind::Decoration) items.push_back(&item);
    // Done once on entering, so cells don't change places while decorations come and go. Within
    // both groups the order of the item table is kept.
    std::ranges::stable_partition(items, [](const Item* item) { return isOwned(item->id); });
    open(int(items.size()), session->decorations.Deco_Xpos);
    // A choice only changes the caption; taking an item needs a drag or Enter.
    onChoice = [](int) { PlaySoundFX(snd_Click01); };
    drawRow = [this](Image& view, art::Box box, int row, art::State state) { drawItem(view, box, row, state); };
  }
  void onTap() override // by Enter
  {
    if (chosen < 0) return Row::onTap();
    take(chosen, obj_Decoration_MOVABLE::byKeys);
  }
  void onPress(Pointer pointer) override
  {
    // While a decoration is being carried, a second finger can't start another drag here.
    if (!canBeTapped() || exists<obj_Decoration_MOVABLE>()) return;
    Row::onPress(pointer);
    pressed = pointer;
  }
  void onReleaseAnywhere(Pointer pointer) override
  {
    Row::onReleaseAnywhere(pointer);
    pressed.reset();
  }
  void onStep() override
  {
    constexpr double pull = 10;
    Pointer now = stage->pointer();
    // Only the finger that began the press counts. Moved 12 down and 20 along, it takes the
    // decoration, as 12 is more than both 10 and half of 20. Moved 12 down and 30 along, it
    // scrolls, and the press is forgotten so that a later move downwards takes nothing.
    if (pressed && pressed->id == now.id) {
      double along = std::abs(now.x - pressed->x), away = std::abs(now.y - pressed->y);
      if (away > pull && away > along / 2) {
        // Goes by where the press began, not by where the finger is now. With the row at 58, a
        // press at 200 and an offset of 104, it is 246 / 52, row 4.
        chosen = std::min(rows - 1, int(pressed->x - x + offset()) / rowStep);
        // Ends the press for the list before the decoration is handed over, so that the same
        // finger doesn't go on scrolling. It also clears pressed, which is why now is used
        // afterwards.
        onReleaseAnywhere(now);
        take(chosen, now.id);
      } else if (along > 2 * pull) pressed.reset();
    }
    Row::onStep();
  }
  std::string caption() const override
  {
    return chosen < 0
               ? ""
               : std::string(items[size_t(chosen)]->name) + ": " + std::string(items[size_t(chosen)]->description);
  }

private:
  // A decoration leaves the bag when it is set down, so the room has to be searched as well.
  static bool isOwned(int item) { return save->Mitem[item] > 0 || std::ranges::count(session->decorations.Deco, item); }
  void take(int row, int finger)
  {
    int item = items[size_t(row)]->id;
    std::string reason = whyNotFromShelf(item);
    if (reason.empty()) return takeFromShelf(item, finger);
    PlaySoundFX(snd_warning);
    explain(reason, boxOf(row));
  }
  void drawItem(Image& view, art::Box box, int row, art::State state) const
  {
    int item = items[size_t(row)]->id, left = onShelf(item);
    const Image& icon = decorationIcon(item);
    art::Cell cell = state != art::State::Rest ? art::Cell::Marked : left ? art::Cell::Filled : art::Cell::Empty;
    art::drawCell(view, box, isOwned(item) ? icon : art::silhouette(icon, rgb(0x26387e)), left, cell);
    // Owned, but with none left to take: they stand in the room or one is in hand. Those not owned
    // appear as silhouettes instead.
    if (isOwned(item) && !left) art::shade(view, art::inner(box, 2), art::night, 0.55);
  }

  std::vector<const Item*> items; // those that the Keplar has come first
  std::optional<Pointer> pressed;
};

// Lets keys reach the decoration of one slot.
struct obj_Deco_Handle : Kind<obj_Deco_Handle, Button> {
  int slot = 0;

  obj_Deco_Handle() { sound = none; }
  // Left empty because the decoration underneath handles pointers itself, with its own double tap.
  void onPress(Pointer) override {}
  void onTap() override
  {
    if (obj_Decoration* own = decoration()) own->pickUp(obj_Decoration_MOVABLE::byKeys);
  }
  bool steer(Key key) override
  {
    if (key == Key::M && decoration()) decoration()->mirror();
    return key == Key::M;
  }
  void onStepEnd() override
  {
    // At the end of the step, when the decoration has moved, so the handle fits its present box.
    // It is hidden while the slot has no decoration in the room.
    obj_Decoration* own = decoration();
    if (!(visible = own)) return;
    Box body = own->box();
    x = body.left, y = body.top;
    setSize(body.right - body.left, body.bottom - body.top);
  }

private:
  obj_Decoration* decoration() const
  {
    // Searched anew each time, since picking up removes the object and setting down creates
    // another one for the slot.
    for (obj_Decoration& one : all<obj_Decoration>())
      if (one.iAm == slot) return &one;
    return nullptr;
  }
};

// The strip, the lower bar and the keys.
struct obj_Deco_Menu : Kind<obj_Deco_Menu, obj_Focus> {
  std::string Room_Name, hint;

  obj_Deco_Menu() { pinned = true, depth = 100; }
  void onKey(Key key) override
  {
    // A carried decoration gets the keys first; otherwise the arrows would move the focus as well.
    if (auto* held = oldest<obj_Decoration_MOVABLE>()) held->steer(key);
    else obj_Focus::onKey(key);
  }
  void onPressAnywhere(Pointer) override { focus.forget(), usesKeys = false; }
  void onKeyUp(Key) override { usesKeys = true; }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    view.fill(0, 0, viewWidth, stripHeight, rgb(0x7b94ad));
    view.fill(0, stripHeight - 2, viewWidth, 1, rgb(0x586c8c));
    view.fill(0, stripHeight - 1, viewWidth, 1, art::night);
    art::drawPlate(view, {48, 3, 484, 70}, art::badge);
    art::drawLowerBar(view, lowerBar, art::homeRoom);
    art::writeTitle(view, 77, 270, Room_Name, {.align = Align::Centre});
    // The four pages of scenery show just their hint. The hint for keys and the count of
    // decorations belong to the shelf.
    if (&stage->room() != &room_Decorations) return art::write(view, 164, 273, hint, {art::paleGold});
    art::writeParagraph(view, 164, 267, 270, usesKeys ? hintForKeys() : hint, {art::paleGold}, 12);
    art::write(view, 24, 50, std::to_string(decorationsInUse()) + "/" + std::to_string(mostDecorations), art::inCentre);
  }

private:
  static std::string hintForKeys()
  {
    return exists<obj_Decoration_MOVABLE>()
               ? "Arrows move it. Enter sets it down, Escape puts it away."
               : "Enter takes a decoration from the shelf or the room. M turns one around.";
  }

  bool usesKeys = false;
};

// The pet comes to see what it is given.
void addOnlooker()
{
  struct obj_Onlooker : Kind<obj_Onlooker> {};
  const Creature& pet = save->active();
  if (!pet.isCreature()) return;
  auto& onlooker = create<obj_Onlooker>(220, floorLine);
  onlooker.sprite = likenessOf(pet);
  onlooker.frameSpeed = 0.25;
}

struct Page {
  std::string title, hint;
  // References, because the five rooms form a ring and each names some that are defined further
  // down.
  RoomRef before, after;
  const Category* category = nullptr; // without one it is the shelf
  int lowered = 0; // so that what hangs high is seen below the strip
};

RoomRow page(Page page)
{
  auto arrow = [](int x, std::string_view words, RoomRef to) {
    return textButton({x, 261, 24, 30}, std::string(words), art::Blue, [to] { RoomTransition(Curtain::Back, to); });
  };
  // Captures the page by value, as it runs when the room is furnished, long after page() has
  // returned.
  auto furnish = [page] {
    // The backdrop has to be set before the scenery, which takes its light from it.
    showWall();
    stage->scene().view.y = -page.lowered;
    for (const Piece& piece : homeScenery()) piece();
    auto& menu = create<obj_Deco_Menu>(0, 0);
    menu.Room_Name = page.title, menu.hint = page.hint;
    if (page.category) {
      addOnlooker();
      return create<obj_Deco_Options>(58, 8).offer(*page.category);
    }
    create<obj_Placeable_Decos>(58, 8);
    create<obj_Remove_Deco_Button>(440, 262);
    // One handle for each slot that freeSlot can give out, filled or not, so a decoration set down
    // later has its handle already.
    for (int slot = 1; slot <= mostDecorations; slot++) create<obj_Deco_Handle>(0, 0).slot = slot;
  };
  // The walls stand just outside the view and reach far above it, so a decoration carried past the
  // side touches one and counts as out of place.
  return {.pieces = {
              at<obj_Floor>(0, lowerBar, [](auto& floor) { floor.xscale = viewWidth; }), // what is dropped higher stays
              at<obj_Wall>(-16, -500, [](auto& wall) { wall.yscale = 900; }),
              at<obj_Wall>(viewWidth, -500, [](auto& wall) { wall.yscale = 900; }),
              furnish,
              at<obj_Back_Button>(6, 6, [](auto& button) { button.BackRoom = room_Database; }),
              arrow(4, art::toLeft, page.before),
              arrow(126, art::toRight, page.after),
          }};
}

}

// The arrows lead around in a ring: Background, Floor, Scenery 01, Scenery 02, Decorations and
// back to Background. A new page has to be linked in by both of its neighbours.
const Room room_Deco_BG = define<room_Deco_BG>(
    page({"Background", "Choose the walls and the view of your home.", room_Decorations, room_Deco_Floor, &walls, 24}));
const Room room_Deco_Floor = define<room_Deco_Floor>(
    page({"Floor", "Choose what your creature walks on.", room_Deco_BG, room_Deco_Layer01, &floors}));
const Room room_Deco_Layer01 = define<room_Deco_Layer01>(
    page({"Scenery 01", "Choose the furniture along the wall.", room_Deco_Floor, room_Deco_Layer02, &furniture}));
const Room room_Deco_Layer02 = define<room_Deco_Layer02>(
    page({"Scenery 02", "Choose what hangs across the room.", room_Deco_Layer01, room_Decorations, &ornaments, 48}));
// Without a category this page gets the shelf, the tray for putting away and the handles, but no
// onlooker.
const Room room_Decorations = define<room_Decorations>(
    page({"Decorations", "Drag a decoration down into the room. Hold one to move it, tap it twice to turn it around.",
          room_Deco_Layer02, room_Deco_BG}));
