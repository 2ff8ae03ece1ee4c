// What conditions do to a fighter, and how they show.
#include "art/things/things.h"
#include "battle/behaviours/tricks.h"
#include "battle/screen/auras.h"
#include "battle/screen/effects.h"
#include "battle/screen/looks.h"
#include "battle/screen/room.h"
#include "data/pictures/effects.h"
#include "data/sounds/battle.h"
#include "data/sounds/home.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"

#include <cmath>

namespace battle {

namespace {

struct Around { // small shapes that move over the body
  int count = 0;
  Shape shape = Shape::Puff;
  art::Ramp ramp = art::White;
  double size = 0.8;
  bool fall = false;
};

struct Rule {
  Condition what;
  const char* word; // said when it strikes
  const Sound* sound;
  int steps; // how long it usually lasts
  Colour tint;
  Element immune = Element::count; // nobody is
  Around around{};
  const Sprite* on = nullptr; // over the whole body
  const char* over = nullptr; // above the head: a thing in words, or a letter

  int every = 0; // it acts every so many steps:
  double harm = 0; // takes this share of full health
  int stops = 0; // holds the fighter for so many steps
  double attack = 1, defence = 1; // what is left of its strength,
  double speed = 1; // and of the speed of its moves
  bool tires = false; // rests take twice as long, and so do the commands to recharge
  int hangs = 0; // one technique in so many gets stuck
  int eases = 0; // each hit makes it so many steps shorter
  double ends = 0; // takes this share of full health when its time has run out
  Condition worse = Condition::None; // takes its place
};

// clang-format off
constexpr Rule rules[] = {
  {.what = Condition::Burn, .word = "Burning!", .sound = &snd_fire_S, .steps = 300,
   .tint = rgb(0xf87800), .immune = Element::Fire, .around = {4, Shape::Puff, art::Orange},
   .every = 30, .harm = .008, .attack = .9, .worse = Condition::SevereBurn},
  {.what = Condition::SevereBurn, .word = "Badly burnt!", .sound = &snd_fire_L, .steps = 300,
   .tint = rgb(0xf84000), .immune = Element::Fire, .around = {9, Shape::Puff, art::Red},
   .every = 30, .harm = .014, .attack = .8},
  {.what = Condition::Poison, .word = "Poisoned!", .sound = &snd_Poison, .steps = 360,
   .tint = rgb(0x8a3cae), .around = {5, Shape::Orb, art::Purple, .5},
   .every = 20, .harm = .0045, .worse = Condition::StrongPoison},
  {.what = Condition::StrongPoison, .word = "Badly poisoned!", .sound = &snd_Poison, .steps = 360,
   .tint = rgb(0x6a9c3e), .around = {9, Shape::Orb, art::Lime, .5},
   .every = 20, .harm = .008},
  {.what = Condition::Freeze, .word = "Frozen!", .sound = &snd_ice, .steps = 75,
   .tint = rgb(0x40bbd5), .immune = Element::Ice, .on = &spr_Frozen_FX,
   .every = 1, .stops = 2, .eases = 20},
  {.what = Condition::Paralysis, .word = "Paralysed!", .sound = &snd_shock, .steps = 300,
   .tint = rgb(0xf8d800), .immune = Element::Thunder, .on = &spr_Paralysis_FX,
   .every = 60, .stops = 12, .speed = .85},
  {.what = Condition::Sleep, .word = "Asleep!", .sound = &snd_Snore, .steps = 120,
   .tint = rgb(0x9090c0), .over = "Z",
   .every = 1, .stops = 2, .eases = 40},
  {.what = Condition::Love, .word = "In love!", .sound = &snd_Heart_FX, .steps = 240,
   .tint = rgb(0xff90c8), .over = "heart, pink",
   .every = 80, .stops = 20, .attack = .85},
  {.what = Condition::Waterblight, .word = "Drenched!", .sound = &snd_Splash, .steps = 800,
   .tint = rgb(0x5080f0), .immune = Element::Water, .around = {8, Shape::Orb, art::Blue, .45, true},
   .tires = true},
  {.what = Condition::DataLoss, .word = "Data loss!", .sound = &snd_BugNoise02, .steps = 400,
   .tint = rgb(0xa0a0a0), .around = {6, Shape::Spark, art::Grey}, .over = "?",
   .defence = .75},
  {.what = Condition::LowMemory, .word = "Low memory!", .sound = &snd_BugNoise02, .steps = 1500,
   .tint = rgb(0x90a0c0), .over = "gear, silver",
   .hangs = 6},
  {.what = Condition::Malware, .word = "Malware!", .sound = &snd_Bug_Spawn, .steps = 250,
   .tint = rgb(0x70c070), .around = {4, Shape::Spark, art::Magenta},
   .every = 50, .ends = .12},
};
// clang-format on

constexpr int stuckFor = 30; // steps, when a technique hangs
constexpr double lowHealth = 0.3;

const Rule* ruleOf(Condition what)
{
  for (const Rule& rule : rules)
    if (rule.what == what) return &rule;
  return nullptr;
}

// Where love lasts the whole fight, only the abilities that prey on it tell: it neither halts nor weakens.
bool isHarmless(Condition what, const Fighter& whose) { return what == Condition::Love && whose.always == what; }

}

bool helpsAgainst(Condition remedy, Condition what)
{
  const Rule* rule = ruleOf(remedy);
  return rule && (what == remedy || what == rule->worse);
}

void Fighter::wearDown(double damage)
{
  if (damage <= 0 || fight->isOver || hp <= 1) return;
  damage = std::min(std::max(1., std::floor(damage)), hp - 1);
  suffer(damage);
  showLoss(*this, int(std::ceil(damage)));
}

bool Fighter::has(Condition what) const
{
  return std::ranges::find(illnesses, what, &Illness::what) != illnesses.end();
}
bool Fighter::isIll() const
{
  return std::ranges::any_of(illnesses, [](const Illness& i) { return i.what != Condition::None; });
}

bool Fighter::fallIll(Condition what, int forSteps, Source source)
{
  const Rule* rule = ruleOf(what);
  if (!rule || has(what) || hp <= 0) return false;
  Illness& own = illnesses[source];
  const Rule* before = ruleOf(own.what);
  auto holds = [&](Condition immunity) { return helpsAgainst(immunity, what); };
  bool isImmune = element == rule->immune || std::ranges::any_of(immunities, holds);
  bool isFree = !before || before->worse == what;
  if (what != always && (isImmune || !isFree)) return false;
  own = {what, forSteps > 0 ? forSteps : rule->steps};
  return true;
}

bool Fighter::supplant(Condition what, int forSteps)
{
  Illness &own = illnesses[fromElse], before = own;
  if (own.what != what && own.what != always) own = {};
  bool hasStruck = fallIll(what, forSteps);
  if (!hasStruck) own = before;
  return hasStruck;
}

bool Fighter::worsen(Condition what)
{
  auto illness = std::ranges::find(illnesses, what, &Illness::what);
  if (illness == illnesses.end() || what == always) return false;
  Condition worse = ruleOf(what)->worse;
  assert(worse != Condition::None && "it has no worse kind");
  *illness = has(worse) ? Illness{} : Illness{worse, illness->steps};
  return true;
}

bool Fighter::cure()
{
  bool isCured = false;
  for (const Illness& illness : illnesses) isCured |= cure(illness.what);
  return isCured;
}

bool Fighter::cure(Condition what)
{
  auto illness = std::ranges::find(illnesses, what, &Illness::what);
  if (what == Condition::None || what == always || illness == illnesses.end()) return false;
  *illness = {};
  return true;
}

void Fighter::feelIll()
{
  const Fighter& maker = player ? *fight->opponent : *fight->player;
  double might = maker.giant ? std::min(1., maker.might) : 1; // what holds back its blows holds back its poison, too
  tint = white;
  if (always != Condition::None && hp > 0) fallIll(always);
  for (Illness& illness : illnesses) {
    if (illness.what == Condition::None) continue;
    const Rule& rule = *ruleOf(illness.what);
    tint = art::mix(white, rule.tint, .45 + .2 * std::sin(stage->steps() * .15));
    if (illness.lasted++ == 0) {
      showWord(*this, rule.word);
      PlaySoundFX(*rule.sound);
    }
    if (waiting) continue;
    if (--illness.steps <= 0 || hp <= 0) {
      if (hp > 0) wearDown(maxHp * rule.ends);
      illness = {};
      continue;
    }
    rate *= rule.speed;
    if (rule.tires && state == rest && illness.steps % 2) timer.hold();
    bool isTechnique = state >= first && state < special;
    if (rule.hangs && isTechnique && std::exchange(illness.move, moves) != moves && ::oneIn(rule.hangs)) {
      pin(stuckFor);
      showWord(*this, "Stuck!");
      create<obj_Confused_FX>(x, y - tall() - 10).Target = *this;
    }
    if (rule.every == 0 || illness.steps % rule.every != 0) continue;
    illness.pulses++;
    wearDown(maxHp * rule.harm * might);
    if (rule.stops > 0 && !isHarmless(illness.what, *this) && onFloor() && state != special) pin(rule.stops);
  }
}

void Fighter::shakeOff()
{
  for (Illness& illness : illnesses)
    if (const Rule* rule = ruleOf(illness.what); rule && !(icebound && illness.what == Condition::Freeze))
      illness.steps = std::max(1, illness.steps - rule->eases);
}

Strength Fighter::presentStrength() const
{
  Strength left = strength;
  for (const Strength& more : {gained, extra}) {
    left.attack += more.attack, left.specialAttack += more.specialAttack;
    left.defence += more.defence, left.specialDefence += more.specialDefence;
  }
  for (const Illness& illness : illnesses)
    if (const Rule* rule = ruleOf(illness.what); rule && !isHarmless(illness.what, *this)) {
      left.attack *= rule->attack, left.specialAttack *= rule->attack;
      left.defence *= rule->defence, left.specialDefence *= rule->defence;
    }
  if (health() < lowHealth) left.attack *= 1 + pinch, left.specialAttack *= 1 + pinch;
  return left;
}

// ---- how they show --------------------------------------------------------------------------------------------------

static double fraction(double v) { return v - std::floor(v); }

static void drawAround(Painter& painter, const Around& around, const Box& body)
{
  const Sprite& sprite = shapeIn(around.shape, around.ramp);
  double wide = body.right - body.left, tall = body.bottom - body.top;
  for (int i = 0; i < around.count; ++i) {
    double life = stage->steps() * .028 + i * .37, way = fraction(life);
    double x = body.left + wide * fraction(i * .618 + std::floor(life) * .31);
    double y = around.fall ? body.top + tall * way : body.bottom - tall * way;
    painter.sprite(sprite, way * sprite.frames, x, y, {around.size, around.size, 0, 1 - way * way});
  }
}

static void drawOver(Painter& painter, std::string_view what, double x, double y)
{
  double sway = std::sin(stage->steps() * .12);
  if (what.size() > 1) {
    const Sprite& picture = thing(what, 16);
    painter.sprite(picture, 0, x - picture.size.width / 2., y - picture.size.height + sway * 2);
    return;
  }
  for (int i = 0; i < 3; ++i) { // letters rise one after the other
    double way = fraction(stage->steps() * .015 + i / 3.);
    painter.shadowedText(x + way * 16, y - 4 - way * 18, what, white, rgb(0x303070), Align::Centre);
  }
}

void Fighter::drawIllness(Painter& painter) const
{
  Box body = box();
  double over = x - 9 * (std::ranges::count_if(illnesses, [](const Illness& i) { return ruleOf(i.what); }) - 1);
  for (const Illness& illness : illnesses) {
    const Rule* rule = ruleOf(illness.what);
    if (!rule) continue;
    double head = std::max(body.top - 4, 78.);
    drawAround(painter, rule->around, body);
    if (rule->over) drawOver(painter, rule->over, over, head);
    if (rule->ends > 0) // it counts down
      painter.shadowedText(over, head - 8, std::to_string((illness.steps + 49) / 50), rgb(0xff80ff), rgb(0x301040),
                           Align::Centre);
    if (rule->on) { // as large as the body, on the same ground
      const Sprite& picture = *rule->on;
      double high = (body.bottom - body.top + 14) / picture.size.height;
      painter.sprite(picture, stage->steps() / 4, x, y - (picture.size.height - picture.origin.y - 4) * high,
                     {((body.right - body.left) * 1.3 + 14) / picture.size.width, high});
    }
    over += 18;
  }
}

}
