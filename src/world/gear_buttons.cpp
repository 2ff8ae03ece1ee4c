// Gear on its way onto the map: the button in the corner, those that it unfolds, and what a finger pulls out of them.
#include "world/wild_gear.h"

#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/text/tags.h"
#include "art/things/things.h"
#include "data/pictures/icons.h"
#include "frame/cinematic.h"
#include "frame/popups.h"
#include "stage/painter.h"
#include "state/save.h"
#include "state/session.h"
#include "world/land.h"
#include "world/wild_taps.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

constexpr art::Box corner{492, 254, 40, 40};
constexpr int apart = 44;

}

bool obj_Hunt_Tool::isLure() const { return findItem(ID)->hunt.lure != Lure::None; }

void obj_Hunt_Tool::onStep()
{
  if (stage->pointer().id != finger) return;
  x = stage->pointer().x;
  y = stage->pointer().y;
}

void obj_Hunt_Tool::onReleaseAnywhere(Pointer pointer)
{
  if (pointer.id != finger) return;
  remove();
  bool isInWindow = Box{0, 0, viewWidth, viewHeight}.contains(pointer.x, pointer.y);
  if (stage->isLettingGo() || !isInWindow || topmostAt<Button>(pointer.x, pointer.y) || !isKeplarFree())
    return; // put back
  useGear(*findItem(ID), pointer.x, pointer.y);
}

void obj_Hunt_Tool::onDraw(Painter& painter) const
{
  const Item& item = *findItem(ID);
  const Scene::View& view = stage->scene().view;
  if (item.hunt.capture > 0)
    if (const obj_Vekk_HUNT* creature = creatureUnderNet(x + view.x, y + view.y))
      art::writeOutlined(painter.picture(), int(x), int(std::min(creature->top() - view.y, y - 16)) - 13,
                         creature->oddsInWords(item), {art::gold, art::Centre});
  painter.ellipse({x - 10, y + 12, x + 10, y + 18}, 0x60201020);
  bool isOfUse = !topmostAt<Button>(x, y) && whyNoGear(item, x, y).empty();
  painter.sprite(spr_Items, ID, x - 12, y - 16, {.tint = isOfUse ? white : rgb(0xff0000)});
}

Gear_Button::Gear_Button()
{
  setSize(corner.width, corner.height);
  depth = -600;
}

int Gear_Button::item() const
{
  const Item* gear = findItem(save->HuntGear[slot]);
  return gear && gearSlotOf(*gear) == slot ? gear->id : 0; // whatever the save says
}

void Gear_Button::onLeave(Pointer pointer)
{
  bool isPulled = isPressed() && !stage->isLettingGo();
  Button::onLeave(pointer);
  if (!isPulled || item() == 0) return;
  if (save->Mitem[item()] == 0) return explain("None is left.", area());
  auto& tool = create<obj_Hunt_Tool>(pointer.x, pointer.y);
  tool.ID = item();
  tool.finger = pointer.id;
}

void Gear_Button::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box place = area();
  art::drawButton(view, place, art::Teal, state());
  int sunk = isPressed() ? 2 : 0;
  const Item* gear = findItem(item());
  bool hasNothing = std::ranges::count(save->HuntGear, 0) == gearSlots;
  std::string_view name = gear ? toolName(*gear) : hasNothing ? "Gear" : gearName(slot);
  if (!gear) {
    const Image& pouch = art::thingPicture("pouch", 26).picture(0).image;
    view.draw(pouch, place.x + (place.width - pouch.width) / 2, place.y + (place.height - pouch.height) / 2 - 2 + sunk);
  } else {
    int left = save->Mitem[gear->id];
    Image picture = left ? itemIcon(gear->id) : art::silhouette(itemIcon(gear->id), art::colour(art::Teal, art::Deep));
    view.draw(picture, place.x + (place.width - picture.width) / 2, place.y + 5 + sunk);
    art::writeOutlined(view, place.x + 37, place.y + 28 + sunk, "x" + std::to_string(left), {white, art::Right});
  }
  art::writeOutlined(view, place.x + place.width / 2, place.y - 10, name, art::inCentre);
}

namespace {

struct Gear_Choice : Kind<Gear_Choice, Gear_Button> {
  void onTap() override
  {
    if (item()) oldest<obj_Hunt_Gear>()->choose(slot);
    else openGear(slot);
  }
};

struct Gear_Change : Kind<Gear_Change, obj_Text_Button> {};

}

void obj_Hunt_Gear::onCreate()
{
  x = corner.x;
  y = corner.y;
  opensUnderHand = true; // below the little arrow of whoever has spoken
  slot = session->gearAtHand;
  auto isLeft = [](int which) { return save->HuntGear[which] && save->Mitem[save->HuntGear[which]] > 0; };
  if (isLeft(slot)) return;
  for (int other = gearSlots; other >= 1; other--) // the first of which something is left
    if (isLeft(other)) slot = other;
}

void obj_Hunt_Gear::onStep()
{
  visible = !exists<obj_Cinematic_CTRL>();
  if (item()) return;
  for (int other = gearSlots; other >= 1; other--)
    if (save->HuntGear[other]) slot = other;
}

void obj_Hunt_Gear::onTap()
{
  if (exists<Gear_Choice>()) return fold();
  if (std::ranges::count(save->HuntGear, 0) == gearSlots) return openGear();
  int place = 0;
  for (int other = 1; other <= gearSlots; other++) {
    if (other == slot) continue;
    create<Gear_Choice>(corner.x - ++place * apart, corner.y).slot = other;
  }
  auto& change = create<Gear_Change>(corner.x - 5 * apart - 16, corner.y + 8);
  change.setSize(56, 26);
  change.words = "Change";
  change.action = [this] { openGear(slot); };
  change.depth = depth;
}

void obj_Hunt_Gear::onDraw(Painter& painter) const
{
  Gear_Button::onDraw(painter);
  if (stage->hasKeyboard()) art::drawKeyCap(painter.picture(), area().x + 3, area().y + 3, "G");
}

void obj_Hunt_Gear::choose(int chosen)
{
  slot = session->gearAtHand = chosen;
  fold();
}

void obj_Hunt_Gear::fold()
{
  for (Gear_Choice& choice : all<Gear_Choice>()) choice.remove();
  for (Gear_Change& change : all<Gear_Change>()) change.remove();
}

namespace {

// The place of the view where a hook finds water, as near to this one as can be.
Spot waterNear(Spot aim)
{
  constexpr double edge = 24, plates = 44;
  const Scene::View& view = stage->scene().view;
  for (double far = 0; far < viewWidth; far += 12)
    for (double turn = 0; turn < 2 * std::numbers::pi; turn += std::numbers::pi / 8) {
      Spot spot{aim.x + far * std::cos(turn), aim.y + far * std::sin(turn)};
      bool isSeen = Box{edge, plates, viewWidth - edge, viewHeight - edge}.contains(spot.x, spot.y) &&
                    !topmostAt<Button>(spot.x, spot.y);
      auto isWet = [&](double aside, double up) { return isWater(spot.x + view.x + aside, spot.y + view.y - up); };
      if (isSeen && isWet(0, 0) && isWet(-10, 6) && isWet(10, 6) && isWet(0, 14)) return spot;
    }
  return aim;
}

}

// Onto the chosen creature, or where E would look for one. Nets and bombs go for whom E means, a hook for water.
void obj_Hunt_Gear::onKey(Key key)
{
  if (!canBeTapped() || (key != Key::G && key != Key::B)) return;
  if (key == Key::B || !item()) return openGear(slot);
  const Item& gear = *findItem(item());
  const Scene::View& view = stage->scene().view;
  const auto& turned = *oldest<obj_Use_Key>();
  Spot aim{turned.aimX, turned.aimY};
  auto aimAt = [&](const Instance& creature) { aim = {creature.x - view.x, creature.y - view.y}; };
  for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (creature.selected && isInView(creature)) aimAt(creature);
  const auto* meant = dynamic_cast<const obj_Vekk_HUNT*>(turned.meant.get());
  bool isBomb = (gear.hunt.harm > 0 || gear.hunt.holdsSeconds > 0) && !gear.hunt.waits;
  if (meant && (gear.hunt.capture > 0 || isBomb)) aimAt(*meant);
  if (gear.hunt.fishing > 0) aim = waterNear({turned.aimX, turned.aimY});
  useGear(gear, aim.x, aim.y);
}

void obj_Hunt_Gear::onPressAnywhere(Pointer pointer)
{
  if (!topmostAt<Button>(pointer.x, pointer.y)) fold();
}

void obj_Gear_Overview::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box place = area();
  art::write(view, place.x + 2, place.y, "Hunting gear", art::asLabel);
  for (int i = 0; i < gearSlots; i++) {
    art::Box cell{place.x + i * 26, place.y + 11, 26, 26};
    int item = save->HuntGear[i + 1], left = item ? save->Mitem[item] : 0;
    if (left) art::drawCell(view, cell, itemIcon(item), left, isPressed() ? art::Cell::Marked : art::Cell::Filled);
    else art::drawCell(view, cell, isPressed() ? art::Cell::Marked : art::Cell::Empty);
  }
}
