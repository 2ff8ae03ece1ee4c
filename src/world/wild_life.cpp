// What wild creatures feel like doing, and what they make of others.
#include "data/sounds/battle.h"
#include "data/sounds/cries.h"
#include "frame/cinematic.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "pet/effects.h"
#include "state/discovery.h"
#include "state/inventory.h"
#include "state/skills.h"
#include "world/clearing.h"
#include "world/land.h"
#include "world/wild.h"
#include "world/wild_gear.h"

#include <cmath>
#include <numbers>

namespace {

constexpr int cheerSteps = 50, crossSteps = 25;

}

void obj_Vekk_HUNT::wander()
{
  wanders = randomWhole(20, 60);
  if (!canWander() || InAnalysis || standsGuard) return;
  if (exists<obj_Cinematic_CTRL>()) { // they listen, too
    if (acao == Wild::Walk) be(Wild::Idle);
    return;
  }
  haste = 1;
  const Wild next = pick({Wild::Idle, Wild::Walk, Wild::Idle, Wild::Walk, Wild::Idle, Wild::Walk, Wild::Idle,
                          Wild::Walk, Wild::Idle, Wild::Walk, Wild::Happy, Wild::Happy, Wild::Angry});
  lado = pick({-1, 1});
  double drift = species().wild.speed / 1.5;
  vspd = randomReal(-drift, drift);
  bool isHeard = oneIn(5);
  if (next == Wild::Happy) {
    if (isHeard) callOut(Mood::Happy, 0.3);
    be(Wild::Happy, cheerSteps);
    cheerWith();
  } else if (next == Wild::Angry) {
    if (isHeard) callOut(Mood::Displeased, 0.3);
    be(Wild::Angry, crossSteps);
    quarrelWith();
  } else {
    be(next);
  }
}

// It leaves a clearing by the straightest way that is open.
void obj_Vekk_HUNT::makeRoom()
{
  constexpr double hurry = 1.7, stride = 20, turn = std::numbers::pi / 4;
  bool isUnderWay = acao == Wild::Walk && haste == hurry;
  bool isBusy = !canWander() && acao != Wild::Happy && acao != Wild::Angry;
  if (isUnderWay || isBusy || standsGuard || selected || ImStoped || !isThere()) return;
  const obj_Clearing* clearing = clearingAt(x, y);
  if (!clearing) return;
  for (int turns : {0, 1, -1, 2, -2, 3, -3}) {
    double way = std::atan2(y - clearing->y, x - clearing->x) + turns * turn;
    double toX = x + std::cos(way) * stride, toY = y + std::sin(way) * stride;
    if (!isBlocked(feetAt(toX, toY))) return strollTo(toX, toY, hurry);
  }
}

// Somebody near who has time.
obj_Vekk_HUNT* obj_Vekk_HUNT::neighbour() const
{
  constexpr double near = 60;
  for (obj_Vekk_HUNT& other : all<obj_Vekk_HUNT>()) {
    bool isFree = other.canWander() && !other.selected && !other.ImStoped && other.isThere();
    if (&other != this && isFree && gapTo(other) < near) return &other;
  }
  return nullptr;
}

// Joy is catching: both hop, or one runs and the other runs after it.
void obj_Vekk_HUNT::cheerWith()
{
  obj_Vekk_HUNT* other = neighbour();
  if (!other) return;
  riseSigns(Sign::Heart, 1, (x + other->x) / 2, std::min(top(), other->top()) - 4);
  lado = other->x < x ? -1 : 1;
  if (oneIn(2)) {
    other->lado = -lado;
    return other->be(Wild::Happy, cheerSteps);
  }
  double goalX = other->x + lado * randomReal(60, 110), goalY = other->y + randomReal(-50, 50);
  other->strollTo(goalX, goalY, 1.6);
  strollTo(goalX - lado * 40, goalY, 1.6);
}

// The weaker one gives way.
void obj_Vekk_HUNT::quarrelWith()
{
  obj_Vekk_HUNT* other = neighbour();
  if (!other || other->iniLv > iniLv) return;
  lado = other->x < x ? -1 : 1;
  other->strollTo(other->x + lado * 70, other->y + randomReal(-30, 30), 1.8);
  riseSigns(Sign::Spike, 1, other->x, other->top());
}

void obj_Vekk_HUNT::callOut(Mood mood, double loudness) const
{
  if (save->VekkanVoice && isInView(*this)) audio->play(voiceSound(species().voice, mood), loudness);
}

// A pointer that rests nearby is worth a look, food in a hand even more.
void obj_Vekk_HUNT::lookAround()
{
  if ((stage->steps() + int(nature * 12)) % 12) return;
  const Scene::View& view = stage->scene().view;
  double across = stage->pointer().x + view.x - x, down = stage->pointer().y + view.y - y, sight = 70;
  if (auto* hand = oldest<obj_Hunt_Tool>(); hand && hand->isLure()) sight = 150;
  if (std::abs(across) > 12 && std::hypot(across, down) < sight) lado = across < 0 ? -1 : 1;
}

void obj_Vekk_HUNT::strollTo(double toX, double toY, double hurry)
{
  be(Wild::Walk);
  haste = hurry;
  double across = toX - x, speed = species().wild.speed * haste;
  lado = across < 0 ? -1 : 1;
  double steps = std::clamp(std::abs(across) / speed, 8., 60.);
  vspd = std::clamp((toY - y) / steps, -speed, speed);
  wanders = steps;
}

// Whoever is much weaker than the creature at the Keplar's side keeps away; much stronger ones feel disturbed.
void obj_Vekk_HUNT::notice(double atX, double atY)
{
  if (!canWander() || selected || !isThere() || ImStoped) return;
  const Creature& own = save->active();
  double boldness = nature + (iniLv - (own.isCreature() ? own.level : 1)) / 20.;
  if (standsGuard || boldness > 1.1) {
    lado = atX < x ? -1 : 1;
    be(Wild::Angry, crossSteps);
    if (boldness > 1.1) riseSigns(Sign::Cross, 1, x, top());
  } else if (boldness < 0.45) {
    strollTo(2 * x - atX + (atX < x ? 60 : -60), 2 * y - atY, 2);
    riseSigns(Sign::Spike, 1, x, top());
  } else {
    strollTo(atX + (atX < x ? 16 : -16), atY, 1);
  }
}

// ---- what the Keplar does -------------------------------------------------------------------------------------------

void obj_Vekk_HUNT::use()
{
  if (!selected) return select();
  if (!oldest<obj_Use_Key>()->isLandSeen()) return;
  if (std::string reason = fight(); !reason.empty()) tell("Not yet", reason);
}

void obj_Vekk_HUNT::select()
{
  for (obj_Vekk_HUNT& other : all<obj_Vekk_HUNT>()) other.letGo();
  oldest<obj_Use_Key>()->turnTo(*this); // a tap may be followed by E
  selected = true;
  discover(ini, Discovery::Seen);
  if (acao == Wild::Captured) scr_itempick(net), PlaySoundFX(snd_web); // out of it again
  if ((canEat() && !ImStoped) || acao == Wild::Captured) be(Wild::Idle);
  rocks = Timer::off;
  angle = 0;
  callOut(iniLv > save->active().level + 5 ? Mood::Displeased : Mood::Calling, 0.6);
}

void obj_Vekk_HUNT::letGo()
{
  if (selected && !wanders.runs()) wanders = 20;
  selected = InAnalysis = false;
}

void obj_Vekk_HUNT::suffer(const ItemHunt& with)
{
  if (!isThere()) return;
  letGo();
  int harm = with.harmAtLeast ? randomWhole(with.harmAtLeast, with.harm) : with.harm;
  MyDamage += harm / 100. * factorOf(Skill::BigBang, 1.25);
  if (with.freezes && isOrdinary()) MyStats = Condition::Freeze;
  else if (with.holdsSeconds > 0) {
    be(Wild::Hit, with.holdsSeconds * 30);
    ImStoped = true;
    rocks = 2;
  } else if (with.bleeds) be(Wild::Hurt);
  else be(Wild::Hit, 20);
}

double obj_Vekk_HUNT::gripOf(int strength) const { return strength * trust / factorOf(Skill::SteadyHand, 0.8); }

double obj_Vekk_HUNT::oddsOf(int strength) const { return std::max(1., std::max(CaptureLevel, 2.) / gripOf(strength)); }

std::string obj_Vekk_HUNT::oddsInWords(const Item& net) const
{
  if (MyStats == Condition::Freeze) return "Frozen";
  if (acao == Wild::Captured) return "Netted";
  if (tearsNets()) return "Tears nets";
  return "Catch " + std::to_string(std::max(1, int(std::lround(100 / oddsOf(net.hunt.capture))))) + "%";
}

std::string obj_Vekk_HUNT::throwPrompt() const
{
  const auto* gear = oldest<obj_Hunt_Gear>();
  const Item* net = gear ? findItem(gear->item()) : nullptr;
  bool canBeThrown = net && net->hunt.capture > 0 && save->Mitem[net->id] > 0;
  return canBeThrown && isThere() && acao != Wild::Captured ? oddsInWords(*net) : "";
}

void obj_Vekk_HUNT::beCaught(const Item& with)
{
  letGo();
  net = with.id;
  ease = gripOf(with.hunt.capture);
  be(Wild::Captured, 30);
  rocks = 2;
}

void obj_Vekk_HUNT::enjoyMeal(const ItemHunt& meal)
{
  bool isFavourite = meal.lure == favouriteOf(species().family) || meal.lure == Lure::Any;
  trust = std::max(trust, 1 + meal.strength * (isFavourite ? 1 : 0.5));
  riseSigns(Sign::Heart, isFavourite ? 4 : 1, x, top());
  be(Wild::Happy, cheerSteps);
}
