#include "world/dungeon/bugs.h"

#include "art/parts/window.h"
#include "data/pictures/dungeon.h"
#include "data/sounds/battle.h"
#include "frame/bought_text.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "state/inventory.h"
#include "state/skills.h"
#include "world/dungeon/door.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/run.h"

namespace {

constexpr struct Level {
  int life, bits, memoryPause, returnDelay;
  double health;
} levels[] = {{1800, 100, 90, 270, 0.01}, {4500, 500, 60, 180, 0.02}, {9000, 1200, 30, 90, 0.03}};
constexpr int usualPause = 90, lureSlot = 1;

constexpr struct {
  std::string_view name;
  const Sprite* pictures[3];
} pests[] = {{"Bit Bug", {&spr_Bit_Bug_01, &spr_Bit_Bug_02, &spr_Bit_Bug_03}},
             {"Memory Bug", {&spr_Memory_Bug_01, &spr_Memory_Bug_02, &spr_Memory_Bug_03}},
             {"Energy Bug", {&spr_Energy_Bug_01, &spr_Energy_Bug_02, &spr_Energy_Bug_03}},
             {"Return Bug", {&spr_Return_Bug_01, &spr_Return_Bug_02, &spr_Return_Bug_03}}};

constexpr double clingX = 34, clingY = 112; // on its thread, where no slip hits the back button
constexpr double reach = 34; // of a swatter

// Shows the Bits while a bug is at them.
struct obj_Money_Tab_HUD : Kind<obj_Money_Tab_HUD> {
  obj_Money_Tab_HUD() { pinned = true, depth = -300; }
  void onDraw(Painter& painter) const override
  {
    std::string digits = art::grouped(long(save->Money));
    int width = textFont.width(digits) + 24;
    art::drawPlate(painter.picture(), {art::moneyRight - width, 40, width, 15}, art::badge);
    art::drawAmount(painter.picture(), art::moneyRight - 16, 44, digits, save->Money < 0 ? art::notMetColour : white);
  }
};

}

void obj_Bug::onCreate()
{
  pinned = true;
  depth = -700;
  xscale = yscale = 0;
  angle = 180;
  frameSpeed = 0.2;
  int floor = dungeonRun().D_Dung_Cur_Floor;
  Bug_Level = floor < 15 ? 1 : floor < 30 ? 2 : 3;
  tires = levels[Bug_Level - 1].life;
  for (obj_Bug& other : all<obj_Bug>())
    if (other.Attached) other.leave();
  platform->log(std::to_string(count<obj_Bug>()));
}

void obj_Bug::onStep()
{
  if (Type == Pest::Return && dungeonRun().D_Dung_Cur_Floor == 1 && !Attached) Type = Pest::Bit;
  sprite = *pests[int(Type)].pictures[Bug_Level - 1];
  if (xscale < 1) {
    xscale = yscale = xscale > 0.7 ? 1 : xscale + 0.2;
    if (xscale == 1) PlaySoundFX(snd_Bug_Spawn);
  } else if (!Attached) fly();
}

void obj_Bug::fly()
{
  if (Sobe) {
    y -= 10;
    if (y < -30) x = clingX, y = 0, angle = 0, Sobe = false;
  } else if ((y += 6) >= clingY) {
    y = clingY;
    Attached = true;
    ticks = Type == Pest::Return ? levels[Bug_Level - 1].returnDelay : 1;
  }
}

void obj_Bug::tick()
{
  ticks = usualPause;
  switch (Type) {
  case Pest::Bit: return takeBits();
  case Pest::Memory: return takeLure();
  case Pest::Energy:
    if (save->active().hp <= 0) return leave();
    PlaySoundFX(snd_BugNoise02);
    return hurtCompanion(levels[Bug_Level - 1].health);
  case Pest::Return:
    ticks = goToFloor(dungeonRun().D_Dung_Cur_Floor - 1) ? Timer::off : 3;
    if (!ticks.runs()) PlaySoundFX(snd_BlackHole);
  }
}

void obj_Bug::takeBits()
{
  if (save->Money <= 0) return leave();
  if (!exists<obj_Money_Tab_HUD>()) create<obj_Money_Tab_HUD>(0, 0);
  int amount = levels[Bug_Level - 1].bits;
  save->Money -= amount;
  create<obj_bought_text>(525, 58).TotalPrice = amount;
  PlaySoundFX(snd_Coin);
}

void obj_Bug::takeLure()
{
  const Item* lure = findItem(save->HuntGear[lureSlot]);
  if (!lure || save->Mitem[lure->id] <= 0) return leave();
  scr_item_remove(lure->id);
  showLoss("- 1 " + std::string(lure->name), 532, 170);
  PlaySoundFX(snd_Give_Item);
  ticks = levels[Bug_Level - 1].memoryPause;
}

void obj_Bug::die() { vanish("spr_exp51", snd_shock03); }
void obj_Bug::leave() { vanish("spr_exp50", snd_Teleport); }

void obj_Bug::vanish(std::string_view burst, SoundRef sound)
{
  auto& effect = create<obj_D_Dungeon_FX>(x, y - 8);
  effect.sprite = *Sprite::find(burst);
  effect.pinned = true;
  PlaySoundFX(sound);
  for (obj_Money_Tab_HUD& tab : all<obj_Money_Tab_HUD>()) tab.remove();
  remove();
}

std::string obj_Bug::warning() const
{
  switch (Type) {
  case Pest::Bit: return "eats your Bits";
  case Pest::Memory: return "eats your bait";
  case Pest::Energy: return "drinks health";
  default: return "a floor down in " + std::to_string((ticks + 29) / 30);
  }
}

void obj_Bug::onDraw(Painter& painter) const
{
  if (!sprite) return;
  double sway = Attached && !wantsLessMotion() ? std::round(2 * std::sin(stage->steps() * 0.12)) : 0;
  if (!Sobe) painter.box({x - 1, 0, x, y - 10 + sway}, 0xc0ffffff);
  painter.sprite(spr_Dungeon_Glow, 0, x, y - 8 + sway, {0.35, 0.45, 0, 1, rgb(0xff6050), true});
  painter.sprite(*sprite, frame, x, y + sway, {xscale, yscale, angle});
  if (!Attached) return;
  std::string name(pests[int(Type)].name);
  if (Bug_Level > 1) name += " " + std::to_string(Bug_Level);
  art::writeOutlined(painter.picture(), int(x) + 20, int(y) - 19, name, {art::notMetColour});
  art::writeOutlined(painter.picture(), int(x) + 20, int(y) - 8, warning());
}

obj_BugNest::obj_BugNest() : HasBug(!knows(Skill::BugSpray) || oneIn(2))
{
  sprite = spr_BugNest;
  frame = !HasBug;
  depth = stage->scene().height - y;
}

void obj_BugNest::onStep()
{
  if (!HasBug || !oldest<obj_D_Dungeon_Camera>()->restsAt(*this)) return;
  const Scene::View& view = stage->scene().view;
  create<obj_Bug>(x - view.x, y - view.y - 24).Type = pick({Pest::Bit, Pest::Memory, Pest::Energy, Pest::Return});
  HasBug = false;
  frame = 1;
}

static const obj_Bug* bugNear(double x, double y)
{
  const Scene::View& view = stage->scene().view;
  return nearest<obj_Bug>(x - view.x, y - view.y);
}

std::string whyNoSwatter(const Item&, double x, double y)
{
  const Scene::View& view = stage->scene().view;
  const obj_Bug* target = bugNear(x, y);
  if (!target) return exists<obj_D_Rooms>() ? "No bug is here." : "It is of use in dungeons only.";
  if (!CanMove()) return "Wait until it sits still.";
  return target->gapTo(x - view.x, y - view.y) > reach ? "Drop it on the bug." : "";
}

void swatBugs(const Item& swatter, double x, double y)
{
  const obj_Bug* target = bugNear(x, y);
  for (obj_Bug& bug : all<obj_Bug>())
    if (bug.Bug_Level <= swatter.hunt.zap) bug.die();
  if (target->isGone()) return;
  PlaySoundFX(snd_swing);
  explain("This one only laughs. It takes a stronger swatter.", {int(clingX) - 12, int(clingY) - 24, 24, 28});
}
