#include "world/wild_gear.h"

#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/signs/signs.h"
#include "art/text/tags.h"
#include "art/things/things.h"
#include "battle/screen/looks.h"
#include "belongings/item_words.h"
#include "data/pictures/effects.h"
#include "data/pictures/icons.h"
#include "data/pictures/masks.h"
#include "data/sounds/battle.h"
#include "data/sounds/common.h"
#include "data/sounds/home.h"
#include "data/sources.h"
#include "frame/cinematic.h"
#include "frame/flourishes.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/unclaimed.h"
#include "pet/effects.h"
#include "stage/painter.h"
#include "state/inventory.h"
#include "state/item_use.h"
#include "state/save.h"
#include "state/session.h"
#include "state/skills.h"
#include "world/dungeon/bugs.h"
#include "world/dungeon/compass.h"
#include "world/dungeon/run.h"
#include "world/land.h"
#include "world/wild_finds.h"
#include "world/wild_taps.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

// ---- what lies on the map -------------------------------------------------------------------------------------------

// Out of the bag, but not used up yet.
struct Laid_Gear : Kind<Laid_Gear>, Unclaimed {
  int ID = 0;

  Laid_Gear() { mask = spr_Thing; }
  void claim() const override
  {
    if (!isGone()) scr_itempick(ID);
  }
  void onRoomEnd() override // nobody forgets it there
  {
    if (!stage->scene().persistent) claim(), remove();
  }
};

struct obj_Hunt_Trap : Kind<obj_Hunt_Trap, Laid_Gear> {
  void onCreate() override { depth = stage->scene().height - y + 6; }
  void onStep() override
  {
    auto* victim = touching<obj_Vekk_HUNT>();
    if (!victim || !victim->isThere()) return;
    blast(findItem(ID)->hunt, x, y);
    remove();
  }
  void onDraw(Painter& painter) const override { painter.sprite(spr_Items, ID, x - 12, y - 12); }
};

struct obj_Gear_Explosion : Kind<obj_Gear_Explosion> {
  obj_Gear_Explosion() { frameSpeed = 0.5, depth = -900; }
  void onAnimationEnd() override { remove(); }
};

int waitForBite() { return int(randomWhole(60, 200) * factorOf(Skill::PatientAngler, 0.5)); }

struct obj_Hunt_Hook : Kind<obj_Hunt_Hook, Laid_Gear>, Usable {
  void onCreate() override
  {
    depth = stage->scene().height - y;
    bites = waitForBite();
    PlaySoundFX(snd_Splash);
  }
  void onPress(Pointer) override { use(); }
  std::string_view prompt() const override { return escapes.runs() ? "Pull" : "Wind in"; }
  bool isUrgent() const override { return escapes.runs() && !session->Chat; }
  void use() override;
  void onDraw(Painter&) const override;

private:
  void bite();
  void escape();
  int chances = 3;
  Timer bites{this, &obj_Hunt_Hook::bite}, escapes{this, &obj_Hunt_Hook::escape};
};

void obj_Hunt_Hook::bite()
{
  escapes = 40;
  PlaySoundFX(snd_water);
}

void obj_Hunt_Hook::escape()
{
  if (--chances == 0) return remove(); // with the bait
  bites = waitForBite();
}

void obj_Hunt_Hook::use()
{
  if (Popup::top()) return;
  if (escapes.runs()) {
    save->PeixesPescados++;
    collect(drawFrom(fishHere(), findItem(ID)->hunt.fishing, factorOf(Skill::LuckyLine, 2)), 1, x, y);
  } else scr_itempick(ID); // wound in too early
  PlaySoundFX(snd_Splash);
  remove();
}

void obj_Hunt_Hook::onDraw(Painter& painter) const
{
  bool isPulled = escapes.runs();
  long steps = stage->steps();
  double dip = isPulled ? 3 + steps / 3 % 2 * 2 : std::sin(steps * 0.1), ring = std::fmod(steps * 0.2, 8);
  painter.ellipse({x - 8 - ring, y - 2, x + 8 + ring, y + 6}, 0x40ffffff);
  painter.ellipse({x - 5, y - 7 + dip, x + 5, y + 3 + dip}, art::night);
  painter.ellipse({x - 4, y - 6 + dip, x + 4, y + 2 + dip}, white);
  painter.box({x - 4, y - 2 + dip, x + 4, y + 1 + dip}, art::colour(art::Red, art::Base));
  if (!isPulled) return;
  painter.sprite(spr_OW_Balloons, 0, x, y - 10);
}

// ---- tools ----------------------------------------------------------------------------------------------------------

// Each answers why it can't be used there; empty when it was.
std::string layFood(const Item& item, double x, double y)
{
  if (isBlocked(feetAt(x, y))) return "Nobody could reach it there.";
  create<obj_Hunt_Food>(x, y).ID = item.id;
  return "";
}

std::string castHook(const Item& item, double x, double y)
{
  bool arePoolsEmpty = !exists<obj_Land>() && !exists<obj_water>(); // those of most dungeons
  if (fishHere().empty() || arePoolsEmpty) return "No fish live here.";
  if (!isWater(x, y)) return "It belongs in the water.";
  if (exists<obj_Hunt_Hook>()) return "One line is in the water already.";
  auto& hook = create<obj_Hunt_Hook>(x, y);
  hook.ID = item.id;
  oldest<obj_Use_Key>()->turnTo(hook); // E pulls it in
  return "";
}

// Keys aim at somebody's very feet, and then a net goes past whoever stands in front.
obj_Vekk_HUNT* creatureUnderNet(double x, double y)
{
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (creature.isThere() && std::hypot(creature.x - x, creature.y - y) < 1) return &creature;
  return creatureAt(x, y, netSize);
}

std::string throwNet(const Item& item, double x, double y)
{
  obj_Vekk_HUNT* creature = creatureUnderNet(x, y);
  if (!creature) return "Drop it on a creature.";
  if (creature->MyStats == Condition::Freeze) return "A net slips off the ice.";
  if (creature->acao == Wild::Captured) return "One net is over it already.";
  creature->beCaught(item);
  PlaySoundFX(snd_web);
  return "";
}

// Rivals are strangers, the stronger the finer the whistle. The glitch looks like somebody who lives here.
std::string whistle(const Item& item, double x, double y)
{
  auto* spawner = oldest<obj_Wild_ItemCreator>();
  if (isBlocked(feetAt(x, y))) return "Nobody could stand there.";
  for (const obj_Vekk_HUNT& other : all<obj_Vekk_HUNT>())
    if (!other.isOrdinary()) return "One of that kind is enough.";
  struct Rank {
    Id grade;
    Growth stage;
    int level;
  };
  constexpr Rank ranks[] = {{1, Growth::Rookie, 15},     {2, Growth::Champion, 30}, {3, Growth::Ultimate, 50},
                            {3.5, Growth::Ultimate, 60}, {4, Growth::Mega, 75},     {Id(), Growth::Champion, 40}};
  const Rank& rank = *std::ranges::find(ranks, item.hunt.rival, &Rank::grade);
  std::vector<Id> fit;
  for (const Species& species : allSpecies())
    if (species.stage == rank.stage && species.wild.met && species.id.isWhole()) fit.push_back(species.id);
  obj_Vekk_HUNT& caller = create<obj_Vekk_HUNT>(x, y);
  caller.ini = oneOf(fit);
  caller.iniLv = rank.level + randomWhole(0, 5);
  caller.IniType = item.hunt.glitch ? Id(obj_Vekk_HUNT::glitch) : rank.grade;
  if (item.hunt.glitch && spawner) spawner->HaveGlitch = true;
  caller.appear();
  create<obj_TeleportFX>(x, y).sprite = spr_summonFX;
  PlaySoundFX(snd_Summon);
  return "";
}

std::string raiseSmoke(const Item& item, double x, double y)
{
  create<obj_SmokeBomb>(x, y).ends = item.hunt.smokeSeconds * 30;
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.letGo();
  PlaySoundFX(snd_smoke);
  return "";
}

std::string setTrap(const Item& item, double x, double y)
{
  if (isBlocked(feetAt(x, y)) || isWater(x, y)) return "It needs firm ground.";
  create<obj_Hunt_Trap>(x, y).ID = item.id;
  PlaySoundFX(snd_Click03);
  return "";
}

std::string explode(const Item& item, double x, double y)
{
  blast(item.hunt, x, y);
  return "";
}

std::string care(const Item& item, double, double)
{
  Creature& own = save->active();
  if (std::string reason = whyNot(item, own); !reason.empty()) return reason;
  useItem(item);
  const Scene::View& view = stage->scene().view;
  riseSigns(Sign::Plus, 5, view.x + 420, view.y + 44);
  PlaySoundFX(snd_light);
  return "";
}

// The first row that fits makes the tool.
struct Tool {
  bool (*fits)(const ItemHunt&);
  int slot;
  std::string_view name;
  std::string (*use)(const Item&, double x, double y);
  bool usesItself = false; // takes the item out of the bag
};
constexpr Tool tools[] = {
    {[](const ItemHunt& h) { return h.lure != Lure::None; }, 1, "Lure", layFood},
    {[](const ItemHunt& h) { return h.fishing > 0; }, 1, "Bait", castHook},
    {[](const ItemHunt& h) { return h.capture > 0; }, 2, "Net", throwNet},
    {[](const ItemHunt& h) { return h.glitch || h.rival != Id(); }, 2, "Whistle", whistle},
    {[](const ItemHunt& h) { return h.smokeSeconds > 0; }, 2, "Smoke", raiseSmoke},
    {[](const ItemHunt& h) { return h.waits; }, 2, "Trap", setTrap},
    {[](const ItemHunt& h) { return h.harm > 0 || h.holdsSeconds > 0; }, 2, "Bomb", explode},
    {[](const ItemHunt& h) { return h.zap > 0; }, 3, "Swatter", swatBugs},
    {[](const ItemHunt& h) { return h.compass; }, 4, "Compass", releaseZeanel},
    {[](const ItemHunt&) { return true; }, 5, "Care", care, true},
};
const Tool& toolOf(const Item& item)
{
  return *std::ranges::find_if(tools, [&](const Tool& tool) { return tool.fits(item.hunt); });
}

constexpr std::string_view slotNames[] = {"Lures", "Nets, bombs", "Swatters", "Compass", "Care"};
constexpr std::string_view whereToGet[] = {
    "The meat farm of Log-In Village sells lures, once it is built.", "The shop at home sells nets.",
    "Zeanel sells them, a merchant who wanders where dungeons have their doors.",
    "Zeanel sells it, a merchant who wanders where dungeons have their doors.", "The shop at home sells medicine."};
constexpr art::Box corner{492, 254, 40, 40};
constexpr int apart = 44;

}

int gearSlotOf(const Item& item) { return item.huntFrame < 0 ? 0 : toolOf(item).slot; }
std::string_view gearName(int slot) { return slotNames[slot - 1]; }

std::span<const Find> fishHere()
{
  // A run begins while the curtain still falls over the map.
  if (!session->dungeon || !isPartOfDungeon(stage->room())) return fishIn(stage->room().name);
  return fishIn("dungeon " + std::to_string(session->dungeon->D_DungID.whole()));
}

void takeAlong(int id)
{
  int slot = gearSlotOf(*findItem(id));
  if (slot && (save->HuntGear[slot] == 0 || save->Mitem[save->HuntGear[slot]] == 0)) save->HuntGear[slot] = id;
}

void blast(const ItemHunt& with, double x, double y)
{
  constexpr double reach = 44;
  create<obj_Gear_Explosion>(x, y - 10).sprite = battle::shapeIn(battle::Shape::Blast, with.freezes  ? art::Ice
                                                                                       : with.bleeds ? art::Purple
                                                                                                     : art::Orange);
  PlaySoundFX(with.harm > 40 ? snd_exp03 : snd_exp01);
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (creature.gapTo(x, y) < reach) creature.suffer(with);
}

// ---- lures ----------------------------------------------------------------------------------------------------------

obj_Hunt_Food::obj_Hunt_Food() : allMeals(knows(Skill::TastyBait) ? 5 : 3) { mask = spr_Thing; }
void obj_Hunt_Food::onCreate()
{
  depth = stage->scene().height - y + 1;
  PlaySoundFX(snd_ItemDrop);
}

bool obj_Hunt_Food::canBeSmelledFrom(double fromX, double fromY) const
{
  double across = x - fromX, down = y - fromY, far = std::hypot(across, down);
  if (far > 120 + 40 * findItem(ID)->hunt.strength) return false;
  for (double gone = 12; gone < far; gone += 12)
    if (isBlocked(feetAt(fromX + across * gone / far, fromY + down * gone / far))) return false;
  return true;
}

// Who eats together, shares a meal.
void obj_Hunt_Food::onStep()
{
  constexpr int mealSteps = 75;
  if (!touching<obj_Vekk_HUNT>()) return;
  if (++eaten % 15 == 0) scatterCrumbs(3, x, y - 4);
  if (eaten % 30 == 1) PlaySoundFX(snd_Eat);
  if (eaten < mealSteps) return;
  eaten = 0;
  for (obj_Vekk_HUNT& guest : all<obj_Vekk_HUNT>())
    if (guest.acao == Wild::Eat && touches(guest)) guest.enjoyMeal(findItem(ID)->hunt);
  if (--meals == 0) remove();
}

void obj_Hunt_Food::onDraw(Painter& painter) const
{
  painter.ellipse({x - 9, y + 4, x + 9, y + 10}, 0x50201020);
  Box rest{0, 24 - std::round(24. * meals / allMeals), 24, 24};
  painter.part(spr_Items, ID, rest, x - 12, y - 14 + rest.top);
}

void obj_SmokeBomb::onDraw(Painter& painter) const
{
  double thick = std::min(1., ends / 30.), time = stage->steps() * 0.01;
  for (int layer = 0; layer < 2; layer++) // light above, shade below
    for (int i = 0; i < 16; i++) {
      double turn = i * 2.4 + time, far = 6 + i * 5.2, size = (22 - i * 0.5) * thick;
      double middle = x + std::cos(turn) * far, floor = y - 12 + std::sin(turn) * far * 0.55 - layer * 5;
      painter.ellipse({middle - size, floor - size * 0.7, middle + size, floor + size * 0.7},
                      layer ? 0x70f4f8ff : 0x60a8b8d0);
    }
}

// ---- in the hand ----------------------------------------------------------------------------------------------------

bool obj_Hunt_Tool::isLure() const { return findItem(ID)->hunt.lure != Lure::None; }

void obj_Hunt_Tool::onStep()
{
  if (stage->pointer().id != finger) return;
  x = stage->pointer().x;
  y = stage->pointer().y;
}

void useGear(const Item& item, double x, double y)
{
  const Scene::View& view = stage->scene().view;
  const Tool& tool = toolOf(item);
  std::string reason = save->Mitem[item.id] > 0 ? tool.use(item, x + view.x, y + view.y) : "None is left.";
  if (reason.empty()) {
    if (!tool.usesItself) scr_item_remove(item.id);
    return;
  }
  PlaySoundFX(snd_warning);
  explain(reason, {int(x) - 12, int(y) - 12, 24, 24});
}

void obj_Hunt_Tool::onReleaseAnywhere(Pointer pointer)
{
  if (pointer.id != finger) return;
  remove();
  if (topmostAt<Button>(pointer.x, pointer.y) || !isKeplarFree()) return; // put back
  useGear(*findItem(ID), pointer.x, pointer.y);
}

std::string obj_Vekk_HUNT::oddsInWords(const Item& net) const
{
  if (MyStats == Condition::Freeze) return "Frozen";
  if (acao == Wild::Captured) return "Netted";
  if (!canBeKept() || CaptureLevel >= hopeless) return "Too strong";
  return "Catch " + std::to_string(std::max(1, int(std::lround(100 / oddsOf(net.hunt.capture))))) + "%";
}

std::string obj_Vekk_HUNT::throwPrompt() const
{
  const auto* gear = oldest<obj_Hunt_Gear>();
  const Item* net = gear ? findItem(gear->item()) : nullptr;
  bool canBeThrown = net && net->hunt.capture > 0 && save->Mitem[net->id] > 0;
  return canBeThrown && isThere() && acao != Wild::Captured ? oddsInWords(*net) : "";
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
  painter.sprite(spr_Items, ID, x - 12, y - 16);
}

// ---- buttons --------------------------------------------------------------------------------------------------------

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
  bool isPulled = isPressed();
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
  std::string_view name = gear ? toolOf(*gear).name : hasNothing ? "Gear" : gearName(slot);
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

// Onto the chosen creature, or where E would look for one. A net goes for whomever E means, a hook for the water.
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
  if (meant && gear.hunt.capture > 0) aimAt(*meant);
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

// ---- the window -----------------------------------------------------------------------------------------------------

namespace {

constexpr int perRow = 12, rows = 4;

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
    int width = textFont.width(slotNames[i]) + 22;
    auto& tab = add<obj_Text_Button>({x, window.y + 22, width, 24});
    tab.words = slotNames[i];
    tab.action = [this, i] { open(i + 1); };
    tabs[i] = tab;
    x += width + 4;
  }
  for (int i = 0; i < perRow * rows; i++) {
    auto& cell = add<obj_Cell>({window.x + 13 + i % perRow * 27, window.y + 54 + i / perRow * 27, 26, 26});
    cell.action = [this, i] { choose(i); };
    cells[i] = cell;
  }
  auto& done = add<obj_Text_Button>({window.x + window.width - 92, window.y + window.height - 34, 82, 26});
  done.words = "Done";
  done.ramp = art::Green;
  done.isMarked = done.cancels = true;
  done.action = [this] { close(); };
}

void obj_Gear_Window::open(int chosen)
{
  slot = chosen;
  items.clear();
  for (const Item& item : allItems())
    if (gearSlotOf(item) == slot && save->Mitem[item.id] > 0) items.push_back(item.id);
  for (int i = 0; i < gearSlots; i++) tabs[i]->ramp = i + 1 == slot ? art::Orange : art::Blue;
  for (size_t i = 0; i < std::size(cells); i++) {
    bool isThere = i < items.size();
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
    art::writeParagraph(view, x, y + 18, 226, gear->description, art::asLabel, 11);
    int line = y + 44;
    for (const std::string& effect : effectsOf(*gear)) art::write(view, x, line, effect), line += 10;
  } else {
    if (gear) art::write(view, x, y + 4, "No " + std::string(gear->name) + " is left.", art::asLevel);
    art::write(view, x, y + (gear ? 18 : 4), "Tap what you want to have at hand.", art::asLabel);
  }
}

}

void openGear(int slot)
{
  if (auto* button = oldest<obj_Hunt_Gear>()) button->fold();
  if (!exists<obj_Gear_Window>()) create<obj_Gear_Window>(0, 0).open(slot);
}
