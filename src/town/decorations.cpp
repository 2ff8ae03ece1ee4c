/*
 * Builds the scenery of the home from the save and lets decorations be carried, set down, turned
 * and put away. homeScenery serves both the main room and the menus; its creator reads the layout
 * in the session and settles an obj_Decoration for each filled slot. Picking one up swaps it for
 * an obj_Decoration_MOVABLE, and the layout stays as it was until letGo writes the slot, moves the
 * item in or out of the bag, counts and saves. A decoration fresh from the shelf is therefore
 * still counted in the bag while in hand, which onShelf and decorationsInUse correct through
 * newInHand.
 */
#include "town/decorations.h"

#include "art/creatures.h"
#include "art/decor/decor.h"
#include "art/signs/signs.h"
#include "data/pictures/decorations.h"
#include "data/pictures/effects.h"
#include "data/pictures/home.h"
#include "data/pictures/masks.h"
#include "data/rooms/home.h"
#include "data/rooms/town.h"
#include "data/saved_assets.h"
#include "frame/bounds.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/decorations.h"
#include "state/inventory.h"
#include "state/session.h"

namespace {

constexpr int hoppingGaesel = 632, whisperingGravestone = 637, gaesel = 266;

Decorations& layout() { return session->decorations; }

// The first wall has a window on the time of day.
Colour roomLight()
{
  // Judged by the backdrop in the scene and not by the save, so whoever furnishes the room has to
  // set it first.
  SpriteRef wall = stage->scene().backdrop;
  return wall == bg_Home_Night ? rgb(0x989cb8) : wall == bg_Home_Dusk ? rgb(0xfce8e0) : white;
}

struct Scenery : Kind<Scenery> {
  // Applies the saved look before the first step, so that nothing is drawn with its defaults.
  void onRoomStart() override { onStepEnd(); }
  void onStepEnd() override
  {
    // Tint first, because show may replace it, as shining ornaments do.
    tint = roomLight();
    show();
  }
  virtual void show() = 0;

protected:
  // 0 stands for nothing, so number 3 shows frame 2.
  void showLayer(int number) { visible = number > 0, frame = number - 1; }
};

struct obj_Floor_Deco : Kind<obj_Floor_Deco, Scenery> {
  obj_Floor_Deco() { sprite = spr_Floor_Deco, depth = 900; }
  void show() override { frame = save->DecoFloor, visible = frame > 0; } // every wall comes with the first floor
  void onDraw(Painter& painter) const override
  {
    Instance::onDraw(painter);
    if (stage->scene().view.y > 0) // it goes on below
      painter.part(*sprite, frame, {0, 260, viewWidth, viewHeight}, 0, viewHeight, {.tint = tint});
  }
};

// Bookshelf and toy chest belong to the first wall, and make way for other furniture.
struct obj_First_Furniture : Kind<obj_First_Furniture, Scenery> {
  obj_First_Furniture() { sprite = spr_First_Furniture, depth = 800; }
  void show() override { visible = isFirstWall(save->MainRoomBG) && save->DecoLayer01 == 0; }
};

struct obj_DecoLayer01 : Kind<obj_DecoLayer01, Scenery> {
  obj_DecoLayer01() { sprite = spr_DecoLayer01, depth = 800; }
  void show() override { showLayer(save->DecoLayer01); }
  void onDraw(Painter& painter) const override
  {
    Instance::onDraw(painter);
    // Draws the lights once more without a tint, so lamps stay bright while the rest darkens in
    // the evening.
    for (Box light : art::decor::lightsOfFurniture(int(frame)))
      painter.part(*sprite, frame, light, light.left, light.top);
  }
};

struct obj_DecoLayer02 : Kind<obj_DecoLayer02, Scenery> {
  obj_DecoLayer02() { sprite = spr_DecoLayer02, depth = 700; }
  void show() override
  {
    showLayer(save->DecoLayer02);
    if (visible && art::decor::doOrnamentsShine(int(frame))) tint = white;
  }
};

struct obj_Deco_CREATOR : Kind<obj_Deco_CREATOR> {
  void onCreate() override
  {
    for (int slot = 0; slot <= mostDecorations; slot++)
      if (layout().Deco[slot] > 0) create<obj_Decoration>(layout().DecoX[slot], decorationLine).settle(slot);
    remove();
  }
};

struct obj_Deco_Gaesel : Kind<obj_Deco_Gaesel> {
  int lado = 1;
  double grav = 0.4;
  Timer turns{this, &obj_Deco_Gaesel::turn};

  // The timer is started here and again in each turn, so it never runs out for good. A turn may
  // pick the same direction again.
  obj_Deco_Gaesel()
  {
    sprite = creaturePicture(gaesel, "walk");
    frameSpeed = 0.2;
    depth = 20;
    turns = randomWhole(30, 60);
  }
  void turn()
  {
    lado = pick({-1, 1});
    turns = randomWhole(30, 60);
  }
  void onStep() override
  {
    // Falls harder once it is above 90, and keeps doing so until it is below 200 again.
    if (y < 90) grav = 0.6;
    if (y > 200) grav = 0.4;
    vspeed = int(frame) == 1 ? -2 : 0;
    gravity = y < floorLine ? grav : 0;
    hspeed = xscale = lado;
  }
  void onTouch() override
  {
    y = std::min(y, floorLine);
    if (auto* wall = touching<obj_Wall>()) {
      // Turns away from the wall and steps off it at once, so it isn't caught touching it again.
      lado = wall->x < x ? 1 : -1;
      x += lado;
    }
  }
};

struct obj_Deco_Wisp : Kind<obj_Deco_Wisp> {
  static constexpr int lifetime = 120;
  int age = 0;

  obj_Deco_Wisp() { sprite = spr_Wisp, frameSpeed = 0.4, vspeed = -0.3, alpha = 0, depth = 30; }
  void onStep() override
  {
    if (++age == lifetime) return remove();
    hspeed = std::cos(age * 0.08) * 0.7;
    // The smallest of the three wins: it fades in at first, stays at 0.9, then fades out. At age 9
    // it is 0.6, at age 105 it is 15 / 30 = 0.5.
    alpha = std::min({0.9, age / 15.0, (lifetime - age) / 30.0});
  }
};

struct obj_Deco_Dust : Kind<obj_Deco_Dust> {
  obj_Deco_Dust() { sprite = spr_Dust, frameSpeed = 0.5, depth = 40; }
  void onAnimationEnd() override { remove(); }
};

const Guest scenery(room_MainRoom, [] {
  for (const Piece& piece : homeScenery()) piece();
});

// 1 or 0, to be used as a count. Without an item it asks for any decoration from the shelf; one
// picked up in the room doesn't count.
int newInHand(int item = 0)
{
  auto* held = oldest<obj_Decoration_MOVABLE>();
  return held && held->isNew && (item == 0 || held->MyID == item);
}

int freeSlot() // 0 when there is none
{
  for (int slot = 1; slot <= mostDecorations; slot++)
    if (layout().Deco[slot] == 0) return slot;
  return 0;
}

}

std::vector<Piece> homeScenery()
{
  return {at<obj_Floor_Deco>(0, 0), at<obj_First_Furniture>(0, 0), at<obj_DecoLayer01>(0, 0), at<obj_DecoLayer02>(0, 0),
          at<obj_Deco_CREATOR>(0, 0)};
}

// Takes everything but the position from the slot, so Deco must be filled in before the call.
void obj_Decoration::settle(int slot)
{
  iAm = slot;
  MyID = layout().Deco[slot];
  sprite = decorationPicture(MyID);
  frame = slot * 5; // neighbours don't sway as one
  frameSpeed = wantsLessMotion() ? 0 : 0.3;
  xscale = layout().DecoX_scale[slot] < 0 ? -1 : 1;
  // Taller ones lie further back, and the slot settles ties: 60 high in slot 3 gives 109.7.
  depth = 50 + (sprite->body.bottom - sprite->body.top) - slot * 0.1;
  // Only at home. In the menus the decoration stays as it is, so it can be seen and moved.
  if (&stage->room() == &room_MainRoom) stirs = 1;
}

void obj_Decoration::comeAlive()
{
  if (MyID == hoppingGaesel) {
    create<obj_Deco_Gaesel>(randomWhole(50, 488), 200);
    visible = false;
  } else if (MyID == whisperingGravestone) {
    // During a transition the wisp is left out, but the timer below still starts again.
    if (!exists<obj_Transition>()) create<obj_Deco_Wisp>(x, y - 64);
    stirs = randomWhole(300, 1500);
  }
}

void obj_Decoration::mirror()
{
  // Turns the object and its slot together; settle later reads only the sign.
  xscale = layout().DecoX_scale[iAm] = -xscale;
  PlaySoundFX(snd_Click03);
  saveAgain();
}

void obj_Decoration::pickUp(int finger)
{
  if (exists<obj_Decoration_MOVABLE>() || exists<obj_Transition>()) return;
  // The slot keeps its entry while the decoration is carried, so a carry that is broken off can be
  // undone from it.
  create<obj_Decoration_MOVABLE>(x, y).carry(MyID, iAm, finger);
  remove();
}

void obj_Decoration::onPress(Pointer pointer)
{
  if (&stage->room() != &room_Decorations || Popup::top() || exists<obj_Decoration_MOVABLE>()) return;
  // Where decorations overlap, each may hear the press, but only the topmost acts on it.
  if (topmostAt<obj_Decoration>(pointer.x, pointer.y) != this) return;
  // A second press within eight steps turns it around and stops the pending pick-up; a first press
  // merely starts both timers.
  if (doubleTap.runs()) {
    doubleTap = picksUp = Timer::off;
    return mirror();
  }
  pressedBy = pointer.id;
  picksUp = 6;
  doubleTap = 8;
}

void obj_Decoration::onStep() { gravity = y < decorationLine ? 1 : 0; }

void obj_Decoration::onStepEnd()
{
  tint = art::decor::doesShine(MyID) ? white : roomLight();
  // Gravity is 0 for one that already stands on the line, so those placed on entering the room
  // stay silent. One that falls is caught from less than 5 above the line, then lands with sound
  // and dust.
  if (y <= decorationLine - 5 || gravity == 0) return;
  y = decorationLine, vspeed = gravity = 0;
  PlaySoundFX(snd_ItemDrop);
  for (double side : {box().left, box().right}) create<obj_Deco_Dust>(side, y).hspeed = side < x ? -0.6 : 0.6;
}

void obj_Decoration::onDraw(Painter& painter) const
{
  // The shadow stays on the line while the decoration falls, and is drawn first to lie beneath it.
  painter.ellipse({box().left, decorationLine - 2, box().right, decorationLine + 4}, 0x38101838);
  Instance::onDraw(painter);
}

void obj_Decoration_MOVABLE::carry(int item, int slot, int by)
{
  MyID = item, iAm = slot, finger = by;
  // An empty slot means that it comes from the shelf. This decides in letGo whether the bag
  // changes.
  isNew = layout().Deco[slot] == 0;
  sprite = decorationPicture(item);
  pinned = true;
  depth = -100;
  PlaySoundFX(snd_Click01);
  if (finger == byKeys) y = decorationLine - 14;
  else follow(stage->pointer());
}

void obj_Decoration_MOVABLE::follow(Pointer pointer)
{
  // Other fingers are ignored. The decoration hangs 25 below the pointer.
  if (pointer.id == finger) x = pointer.x, y = std::min(pointer.y, double(viewHeight) - 1) + 25;
}

bool obj_Decoration_MOVABLE::isOutOfPlace() const
{
  return touching<obj_Floor>() || touching<obj_Wall>() || touching<obj_Remove_Deco_Button>() || x < 10 || x > 528;
}

void obj_Decoration_MOVABLE::onStep()
{
  follow(stage->pointer());
  if (finger == byKeys) {
    x += 4 * (stage->isHeld(Key::Right) - stage->isHeld(Key::Left));
    // Keeps the whole box in view: if it reaches 40 to the left of x, x can't go below 40.
    x = std::clamp(x, std::max(10.0, x - box().left), std::min(528.0, viewWidth - (box().right - x)));
  }
  // Red warns that letting go here puts it away.
  tint = isOutOfPlace() ? rgb(0xff0000) : white;
}

void obj_Decoration_MOVABLE::steer(Key key)
{
  if (finger == byKeys && (key == Key::Enter || key == Key::Escape)) letGo(key == Key::Escape || isOutOfPlace());
}

void obj_Decoration_MOVABLE::onPressAnywhere(Pointer pointer)
{
  // A touch takes over from the keys, and the next step moves the decoration to it.
  if (finger == byKeys) finger = pointer.id;
}

void obj_Decoration_MOVABLE::onReleaseAnywhere(Pointer pointer)
{
  if (pointer.id != finger) return;
  // When it is the stage that lets go, the carry is undone: the layout is untouched, so the old
  // decoration returns to its slot, and a new one has never left the bag.
  if (!stage->isLettingGo()) {
    follow(pointer);
    return letGo(isOutOfPlace());
  }
  remove();
  if (!isNew) create<obj_Decoration>(layout().DecoX[iAm], decorationLine).settle(iAm);
}

void obj_Decoration_MOVABLE::letGo(bool putsAway)
{
  remove();
  Decorations& placed = layout();
  // Moving a decoration also undoes its turning around.
  placed.DecoX_scale[iAm] = 1;
  if (putsAway) {
    // A new one is still in the bag and must not be added twice; for the same reason only a new
    // one is taken out below.
    if (!isNew) scr_itempick(MyID);
    placed.Deco[iAm] = 0;
    placed.DecoDepth[iAm] = 50;
    PlaySoundFX(snd_ItemDrop_Collect);
  } else {
    if (isNew) scr_item_remove(MyID);
    placed.Deco[iAm] = MyID;
    placed.DecoX[iAm] = x = std::round(x);
    // At least one above the line, so that it falls and lands audibly. The slot is written before
    // this, as settle reads it.
    create<obj_Decoration>(x, std::min(y, decorationLine - 1)).settle(iAm);
  }
  // Counted before saving, so the saved number fits the slots.
  countDecorations(placed);
  saveAgain();
}

obj_Remove_Deco_Button::obj_Remove_Deco_Button()
{
  pinned = true;
  mask = spr_Area;
  xscale = 92, yscale = 30;
}

void obj_Remove_Deco_Button::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box tray{int(x), int(y), int(xscale), int(yscale)};
  bool waits = exists<obj_Decoration_MOVABLE>();
  Colour colour = waits ? art::gold : art::labelColour;
  art::drawPlate(view, tray, waits ? art::goldBadge : art::trough);
  art::drawSign(view, tray.x + 12, tray.y + 10, "bag", colour);
  art::write(view, tray.x + 28, tray.y + 11, "Put away", {colour});
}

// With three in the bag and one of them in hand, two are left to take.
int onShelf(int item) { return save->Mitem[item] - newInHand(item); }

int decorationsInUse() { return layout().DecoCount + newInHand(); }

std::string whyNotFromShelf(int item)
{
  // Checked before the room, so an item that can't be taken anyway gives its own reason even when
  // the room is full.
  if (onShelf(item) < 1)
    return std::ranges::count(layout().Deco, item) ? "All that you own of these stand in the room already."
                                                   : "You own none of these yet. Look around in the stores.";
  if (decorationsInUse() >= mostDecorations) return "Twelve decorations fill the room. Put one away first.";
  return "";
}

void takeFromShelf(int item, int finger)
{
  // The check also covers the slot: freeSlot gives 0 for a full room, and that must not reach
  // carry.
  if (!exists<obj_Decoration_MOVABLE>() && whyNotFromShelf(item).empty())
    create<obj_Decoration_MOVABLE>(viewWidth / 2, decorationLine).carry(item, freeSlot(), finger);
}
