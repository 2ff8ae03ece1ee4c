// What gear does where it is dropped.
#include "world/wild_gear.h"

#include "battle/screen/looks.h"
#include "data/pictures/effects.h"
#include "data/pictures/icons.h"
#include "data/pictures/masks.h"
#include "data/sounds/battle.h"
#include "data/sounds/common.h"
#include "data/sounds/home.h"
#include "frame/flourishes.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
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

namespace {

// ---- what lies on the map -------------------------------------------------------------------------------------------

// Out of the bag, but not used up yet.
struct Laid_Gear : Kind<Laid_Gear, Own_Thing> {
  int ID = 0;

  Laid_Gear() { mask = spr_Thing; }
  void claim() const override
  {
    if (!isGone()) scr_itempick(ID);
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

const Sprite biting("float with its balloon", {.size = {28, 46}, .origin = {14, 34}});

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
  mask = biting;
  PlaySoundFX(snd_water);
}

void obj_Hunt_Hook::escape()
{
  if (--chances == 0) return remove(); // with the bait
  mask = spr_Thing;
  bites = waitForBite();
}

void obj_Hunt_Hook::use()
{
  if (Popup::top()) return;
  if (escapes.runs()) {
    save->PeixesPescados++;
    collect(drawFrom(fishHere(), findItem(ID)->hunt.fishing, factorOf(Skill::LuckyLine, 2)), 1, x, y);
  } else scr_itempick(ID); // wound in too early
  takeTap();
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

bool isInBlast(const obj_Vekk_HUNT& creature, double x, double y)
{
  return creature.isThere() && creature.gapTo(x, y) < 44;
}

// Whoever stands guard in a dungeon neither leaves its place nor stays in a net.
bool isAmongGuards() { return exists<obj_D_Rooms>(); }

// Two functions each: why it is of no use at a place, empty if it is; and what it does there.
std::string whyNoFood(const Item&, double x, double y)
{
  if (isAmongGuards()) return "Nobody leaves its post for that.";
  return isBlocked(feetAt(x, y)) ? "Nobody could reach it there." : "";
}
void layFood(const Item& item, double x, double y) { create<obj_Hunt_Food>(x, y).ID = item.id; }

std::string whyNoHook(const Item&, double x, double y)
{
  bool arePoolsEmpty = !exists<obj_Land>() && !exists<obj_water>(); // those of most dungeons
  if (fishHere().empty() || arePoolsEmpty) return "No fish live here.";
  if (!isWater(x, y)) return "It belongs in the water.";
  return exists<obj_Hunt_Hook>() ? "One line is in the water already." : "";
}
void castHook(const Item& item, double x, double y)
{
  auto& hook = create<obj_Hunt_Hook>(x, y);
  hook.ID = item.id;
  oldest<obj_Use_Key>()->turnTo(hook); // E pulls it in
}

std::string whyNoNet(const Item&, double x, double y)
{
  const obj_Vekk_HUNT* creature = creatureUnderNet(x, y);
  if (!creature) return "Drop it on a creature.";
  if (creature->MyStats == Condition::Freeze) return "A net slips off the ice.";
  if (creature->tearsNets()) return "It would tear every net.";
  return creature->acao == Wild::Captured ? "One net is over it already." : "";
}
void throwNet(const Item& item, double x, double y)
{
  creatureUnderNet(x, y)->beCaught(item);
  PlaySoundFX(snd_web);
}

std::string whyNoWhistle(const Item&, double x, double y)
{
  if (isBlocked(feetAt(x, y))) return "Nobody could stand there.";
  for (const obj_Vekk_HUNT& other : all<obj_Vekk_HUNT>())
    if (!other.isOrdinary()) return "One of that kind is enough.";
  return "";
}
// Rivals are strangers, the stronger the finer the whistle. The glitch looks like somebody who lives here.
void whistle(const Item& item, double x, double y)
{
  constexpr std::pair<Id, Growth> stages[] = {{1, Growth::Rookie},     {2, Growth::Champion}, {3, Growth::Ultimate},
                                              {3.5, Growth::Ultimate}, {4, Growth::Mega},     {Id(), Growth::Champion}};
  Growth grown = std::ranges::find(stages, item.hunt.rival, &std::pair<Id, Growth>::first)->second;
  std::vector<Id> fit;
  for (const Species& species : allSpecies())
    if (species.stage == grown && species.wild.met && species.id.isWhole() &&
        species.wild.absentFrom != stage->room().name)
      fit.push_back(species.id);
  obj_Vekk_HUNT& caller = create<obj_Vekk_HUNT>(x, y);
  caller.ini = oneOf(fit);
  caller.iniLv = item.hunt.level + randomWhole(0, 5);
  caller.IniType = item.hunt.glitch ? Id(obj_Vekk_HUNT::glitch) : item.hunt.rival;
  if (auto* spawner = oldest<obj_Wild_ItemCreator>(); spawner && item.hunt.glitch) spawner->HaveGlitch = true;
  caller.appear();
  create<obj_TeleportFX>(x, y).sprite = spr_summonFX;
  PlaySoundFX(snd_Summon);
}

std::string whyNoSmoke(const Item&, double, double)
{
  if (!isAmongGuards()) return "It is of use in dungeons only.";
  if (dungeonRun().isOnTop()) return "There is no way on from here.";
  return exists<obj_SmokeBomb>() ? "Nobody sees anything as it is." : "";
}
void raiseSmoke(const Item& item, double x, double y)
{
  create<obj_SmokeBomb>(x, y).ends = item.hunt.smokeSeconds * 30;
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>()) creature.letGo();
  PlaySoundFX(snd_smoke);
}

std::string whyNoHarm(const Item& item)
{
  if (!isAmongGuards()) return "";
  if (dungeonRun().isOnTop()) return "This one takes no notice. Only a fight helps.";
  return item.hunt.harm == 0 && !item.hunt.freezes ? "Nobody moves here anyway." : "";
}

std::string whyNoBomb(const Item& item, double x, double y)
{
  for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (isInBlast(creature, x, y)) return whyNoHarm(item);
  return "Nobody is near enough.";
}
void explode(const Item& item, double x, double y) { blast(item.hunt, x, y); }

std::string whyNoTrap(const Item& item, double x, double y)
{
  if (std::string reason = whyNoHarm(item); !reason.empty()) return reason;
  if (isBlocked(feetAt(x, y)) || isWater(x, y)) return "It needs firm ground.";
  if (!isAmongGuards()) return "";
  constexpr double half = 10; // of a trap
  for (const obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (!creature.standsGuard || creature.gapTo(x, y) < half) return "";
  return "Nobody walks here. Lay it under somebody.";
}
void setTrap(const Item& item, double x, double y)
{
  create<obj_Hunt_Trap>(x, y).ID = item.id;
  PlaySoundFX(snd_Click03);
}

std::string whyNoCare(const Item& item, double, double) { return whyNot(item, save->active()); }
void care(const Item& item, double, double)
{
  useItem(item);
  const Scene::View& view = stage->scene().view;
  riseSigns(Sign::Plus, 5, view.x + 420, view.y + 44);
  PlaySoundFX(snd_light);
}

// The first row that fits makes the tool.
struct Tool {
  bool (*fits)(const ItemHunt&);
  int slot;
  std::string_view name;
  std::string (*whyNot)(const Item&, double x, double y);
  void (*use)(const Item&, double x, double y);
  bool usesItself = false; // takes the item out of the bag
};
constexpr Tool tools[] = {
    {[](const ItemHunt& h) { return h.lure != Lure::None; }, 1, "Lure", whyNoFood, layFood},
    {[](const ItemHunt& h) { return h.fishing > 0; }, 1, "Bait", whyNoHook, castHook},
    {[](const ItemHunt& h) { return h.capture > 0; }, 2, "Net", whyNoNet, throwNet},
    {[](const ItemHunt& h) { return h.glitch || h.rival != Id(); }, 2, "Whistle", whyNoWhistle, whistle},
    {[](const ItemHunt& h) { return h.smokeSeconds > 0; }, 2, "Smoke", whyNoSmoke, raiseSmoke},
    {[](const ItemHunt& h) { return h.waits; }, 2, "Trap", whyNoTrap, setTrap},
    {[](const ItemHunt& h) { return h.harm > 0 || h.holdsSeconds > 0; }, 2, "Bomb", whyNoBomb, explode},
    {[](const ItemHunt& h) { return h.zap > 0; }, 3, "Swatter", whyNoSwatter, swatBugs},
    {[](const ItemHunt& h) { return h.compass; }, 4, "Compass", whyNoZeanel, releaseZeanel},
    {[](const ItemHunt&) { return true; }, 5, "Care", whyNoCare, care, true},
};
const Tool& toolOf(const Item& item)
{
  return *std::ranges::find_if(tools, [&](const Tool& tool) { return tool.fits(item.hunt); });
}

constexpr std::string_view slotNames[] = {"Lure", "Net, bomb", "Swatter", "Compass", "Care"};

}

int gearSlotOf(const Item& item) { return item.huntFrame < 0 ? 0 : toolOf(item).slot; }
std::string_view gearName(int slot) { return slotNames[slot - 1]; }
std::string_view toolName(const Item& item) { return toolOf(item).name; }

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

std::string whyNoGear(const Item& item, double x, double y)
{
  const Scene::View& view = stage->scene().view;
  return save->Mitem[item.id] > 0 ? toolOf(item).whyNot(item, x + view.x, y + view.y) : "None is left.";
}

void useGear(const Item& item, double x, double y)
{
  if (std::string reason = whyNoGear(item, x, y); !reason.empty()) {
    PlaySoundFX(snd_warning);
    return explain(reason, {int(x) - 12, int(y) - 12, 24, 24});
  }
  const Scene::View& view = stage->scene().view;
  const Tool& tool = toolOf(item);
  tool.use(item, x + view.x, y + view.y);
  if (!tool.usesItself) scr_item_remove(item.id);
}

void blast(const ItemHunt& with, double x, double y)
{
  create<obj_Gear_Explosion>(x, y - 10).sprite = battle::shapeIn(battle::Shape::Blast, with.freezes  ? art::Ice
                                                                                       : with.bleeds ? art::Purple
                                                                                                     : art::Orange);
  PlaySoundFX(with.harm > 40 ? snd_exp03 : snd_exp01);
  for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
    if (isInBlast(creature, x, y)) creature.suffer(with);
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
