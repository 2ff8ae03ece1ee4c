// What the pet chooses to do.
#include "data/sounds/battle.h"
#include "data/sounds/cries.h"
#include "data/sounds/home.h"
#include "frame/clock.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/voice.h"
#include "pet/dropping.h"
#include "pet/effects.h"
#include "pet/pet.h"
#include "pet/stats_panel.h"
#include "stage/queries.h"
#include "state/item_use.h"
#include "state/save.h"
#include "state/session.h"

#include <cmath>

namespace {

// What it feels like doing when nothing calls, by what troubles it; larger numbers are likelier.
struct Pastime {
  Acao acao;
  int shortest, longest; // steps; 0: as long as the action takes
  int likely[7]; // in the order of Trouble: belly, sick, hurt, hungry, mess, bored, none
};
// clang-format off
constexpr Pastime pastimes[] = {
    {Acao::Idle,  40, 110, {3, 7, 6, 4, 4, 3, 4}},
    {Acao::Walk,  25,  90, {3, 1, 1, 4, 4, 4, 5}},
    {Acao::Run,   20,  45, {2, 0, 0, 0, 0, 1, 2}},
    {Acao::Happy,  0,   0, {0, 0, 0, 0, 0, 0, 2}},
    {Acao::Sad,    0,   0, {0, 5, 4, 3, 1, 2, 0}},
    {Acao::Angry,  0,   0, {1, 0, 0, 2, 2, 1, 0}},
    {Acao::Play,   0,   0, {0, 0, 0, 0, 0, 3, 2}}, // if there is a ball
};
// clang-format on

constexpr double leftEdge = 30, mouthReach = 6, kickReach = 8;
constexpr double basket = 330, basketHolds = 48, basketLength = 64; // who is larger sleeps on the rug
constexpr double rug = 214;

Balloon balloonOf(Trouble trouble)
{
  constexpr Balloon balloons[] = {Balloon::Belly,  Balloon::Sickness, Balloon::Injury,
                                  Balloon::Hunger, Balloon::Mess,     Balloon::Boredom};
  return balloons[int(trouble)];
}

const Pastime& choose(Trouble trouble)
{
  int all = 0;
  for (const Pastime& pastime : pastimes) all += pastime.likely[int(trouble)];
  int drawn = randomWhole(1, all);
  for (const Pastime& pastime : pastimes)
    if ((drawn -= pastime.likely[int(trouble)]) <= 0) return pastime;
  return pastimes[0];
}

}

void obj_Vekk::live()
{
  Creature& c = creature();
  ::live(c, count<obj_Coco>(), asleep);
  bond.pass();
  recompute(c);
  Trouble trouble = troubleOf(c, count<obj_Coco>());
  SpdMOD = trouble == Trouble::Sickness || trouble == Trouble::Injury ? -1.5 : trouble == Trouble::Hunger ? -0.8 : 0;
  if (isBusy() || acao == Acao::KnockedOut || standsInLight.runs()) return;
  if (c.hp <= c.maxhp * 0.1) return be(Acao::KnockedOut);
  if (wish != Acao::Idle) {
    wakeUp();
    be(std::exchange(wish, Acao::Idle));
    return;
  }
  showFeeling(trouble);
  if (followNeeds()) return;
  if (!sleepIfNight()) roam();
}

// Each trouble has a balloon, all in the same place. They take turns in front, the worst first, and wait while the pet
// tells of something else.
void obj_Vekk::showFeeling(Trouble worst)
{
  constexpr int turn = 120;
  if (asleep) return;
  for (const obj_Balloon_MASTER& balloon : all<obj_Balloon_MASTER>())
    if (!balloon.isNeed()) return;
  const bool shown = exists<obj_Balloon_MASTER>();
  bool isWorse = worst < std::exchange(feared, worst);
  if (worst == Trouble::None || (shown && !isWorse && tells.runs())) return;
  Trouble next = told < Trouble::Boredom ? Trouble(int(told) + 1) : Trouble::None;
  next = troubleOf(creature(), count<obj_Coco>(), next);
  told = !shown || isWorse || next == Trouble::None ? worst : next;
  tells = turn;
  if (bringForward(balloonOf(told))) return;
  showBalloon(balloonOf(told));
  if (told != Trouble::Belly) return;
  be(Acao::Run); // looks for a quiet corner
  relieves = 60;
}

bool obj_Vekk::followNeeds()
{
  if (relieves.runs()) {
    if (acao != Acao::Run) be(Acao::Run);
    turnAtEdges();
    return true;
  }
  if (obj_Food* meal = nearestMeal(x)) {
    wakeUp();
    if (!exists<obj_Balloon_MASTER>()) showBalloon(Balloon::Food);
    double mouth = reach() * (meal->x < x ? -1 : 1);
    if (std::abs(meal->x - x) > std::abs(mouth) + mouthReach) goTo(meal->x - mouth, creature().fome > care::hungry);
    else if (meal->isWithinReach()) eat(*meal);
    else be(Acao::Idle);
    return true;
  }
  if (!Target) return false;
  if (asleep) wakeUp();
  double beside = Target->x + (Target->x < x ? reach() : -reach());
  double wall = std::max(0.0, reach() - 20); // where more than its paws would be in it
  if (beside < wall || beside > viewWidth - wall) beside = 2 * Target->x - beside;
  double nearer = Target->x > beside ? x - beside : beside - x; // than it need be
  if (nearer < -kickReach || nearer > std::max(kickReach, reach() * 0.6)) {
    goTo(beside, true);
  } else if (Target->speed() < 4) {
    lado = Target->x < x ? -1 : 1;
    be(Acao::Play);
  }
  return true;
}

// As far as its mouth and paws get.
double obj_Vekk::reach() const { return (box().right - box().left) / 2 + 5; }

// The long turn early, or their heads would be in the wall. True where the floor can't be seen any more.
bool obj_Vekk::turnAtEdges()
{
  double early = std::max(0.0, reach() - leftEdge);
  bool beyond = x > rightEdge() - early;
  if ((x < leftEdge + early && lado < 0) || (beyond && lado > 0)) lado = -lado;
  return beyond;
}

void obj_Vekk::goTo(double where, bool hurries)
{
  Acao gait = hurries ? Acao::Run : Acao::Walk;
  if (acao != gait) be(gait);
  lado = where < x ? -1 : 1;
}

// Whatever happens nearby is more interesting than the wall.
void obj_Vekk::lookAround()
{
  Pointer pointer = stage->pointer();
  double aside = pointer.x - x;
  if (stage->steps() % 12 == 0 && std::abs(aside) > 20 && std::abs(aside) < 170 && pointer.y > 60 && pointer.y < y)
    lado = aside < 0 ? -1 : 1;
}

// A tantrum without any reason. True when it throws one.
bool obj_Vekk::misbehave()
{
  const Creature& c = creature();
  if (troubleOf(c, count<obj_Coco>()) != Trouble::None || Popup::top() || !feelsNaughty(c)) return false;
  bond.mischief = 1;
  be(Acao::Angry);
  roams = 60;
  create<obj_Bad_Mood>(x, box().top);
  if (!exists<obj_Balloon_MASTER>()) showBalloon(Balloon::Cross);
  if (auto* ball = oldest<obj_Ball>(); ball && gapTo(*ball) < 40) ball->toss(x);
  explain(c.VekkName + " is being naughty!", {int(x) - 10, int(box().top) - 34, 20, 20});
  return true;
}

void obj_Vekk::roam()
{
  if (acao == Acao::Idle) lookAround();
  bool beyond = turnAtEdges(), walks = acao == Acao::Walk || acao == Acao::Run;
  if (beyond && !walks) be(Acao::Walk);
  if (roams.runs() || beyond || misbehave()) return;
  const Pastime& pastime = choose(troubleOf(creature(), count<obj_Coco>()));
  if (pastime.acao == Acao::Play) {
    Target = oldest<obj_Ball>();
    roams = 10;
    return;
  }
  be(pastime.acao);
  roams = randomWhole(pastime.shortest, pastime.longest);
  constexpr int room = 40; // or the wall would turn it back at once
  if (oneIn(2) && (lado > 0 ? x > leftEdge + room : x < rightEdge() - room)) lado = -lado;
  if (exists<obj_Balloon_MASTER>()) return;
  if (acao == Acao::Happy) showBalloon(Balloon::Song);
  if (acao == Acao::Sad) showBalloon(oneIn(2) ? Balloon::Tears : Balloon::Hm);
  if (acao == Acao::Angry) showBalloon(Balloon::Cross), create<obj_Bad_Mood>(x, box().top);
  if (acao == Acao::Idle && creature().Friendship > 20 && oneIn(4)) showBalloon(Balloon::Hey);
}

// At night it goes to bed unless somebody keeps it company. True: nothing else matters now.
bool obj_Vekk::sleepIfNight()
{
  if (!isNight()) wakeUp();
  if (asleep) {
    if (stage->steps() % 45 == 0) riseSigns(Sign::Sleep, 1, x + 12 * lado, box().top);
    if (stage->steps() % 180 == 0) PlaySoundFX(snd_Snore);
  }
  if (asleep || staysAwake.runs() || !isNight()) return asleep;
  const Box body = box();
  bool isLarge = body.bottom - body.top > basketHolds || body.right - body.left > basketLength;
  double bed = isLarge ? rug : basket;
  if (std::abs(x - bed) > 4) {
    goTo(bed, false);
  } else {
    be(Acao::Idle);
    asleep = true;
  }
  return true;
}

void obj_Vekk::wakeUp()
{
  staysAwake = 90 * 30;
  if (!asleep) return;
  asleep = false;
  roams = 30;
  if (!exists<obj_Balloon_MASTER>()) showBalloon(Balloon::Hm);
}

void obj_Vekk::eat(obj_Food& meal)
{
  Creature& c = creature();
  lado = meal.x < x ? -1 : 1;
  if (save->Mitem[meal.ID] == 0 || !isWelcome(c, meal.ID)) { // not now, thank you
    meal.giveBack();
    be(Acao::Idle);
    roams = 30;
    if (!bringForward(Balloon::Hm)) showBalloon(Balloon::Hm), bringForward(Balloon::Hm);
    return;
  }
  int item = meal.ID;
  Taste taste = isFood(item) ? tasteOf(c, item) : Taste::Usual;
  swallowed = {isFood(item), c.doente >= care::sick || c.machucado > 0, taste};
  takeIn(c, findItem(item)->use);
  session->nextFight.fruit |= findItem(item)->fruit;
  if (isFood(item)) enjoyMeal(c, taste, bond);
  meal.beEaten();
  be(Acao::Eat);
}

void obj_Vekk::swallow()
{
  Creature& c = creature();
  auto [wasFood, wasIll, taste] = *std::exchange(swallowed, {});
  if (!wasFood) riseSigns(wasIll ? Sign::Plus : Sign::Star, 5, x, y - 20), PlaySoundFX(snd_light);
  if (taste == Taste::Hated) {
    c.knowHATE = true;
    create<obj_Bad_Mood>(x, box().top);
    return be(Acao::Angry);
  }
  if (taste == Taste::Loved) {
    c.knowFAVE = true;
    riseSigns(Sign::Heart, 7, x, box().top);
  }
  if (nearestMeal(x)) return be(Acao::Idle); // there is more
  be(Acao::Happy);
  if (!exists<obj_Balloon_MASTER>()) showBalloon(Balloon::Song);
}

void obj_Vekk::decide()
{
  Acao done = acao;
  if (done == Acao::Dead) return;
  if (done == Acao::Eat && swallowed) return swallow();
  be(Acao::Idle);
  roams = randomWhole(10, 40);
  if (done == Acao::Praised) {
    riseSigns(Sign::Heart, bond.pride > 0.3 ? 8 : 2, x, box().top);
    ::praise(creature(), bond);
  }
  if (done == Acao::Scolded && takeScolding(creature(), bond)) riseSigns(Sign::Star, 4, x, box().top);
  if (done == Acao::Play) {
    enjoyPlay(creature(), bond);
    be(oneIn(3) ? Acao::Happy : Acao::Idle);
  }
}

void obj_Vekk::relieve()
{
  creature().Belly = 0; // only for a moment: its balloon would miss that
  for (auto& balloon : all<obj_Balloon_MASTER>())
    if (balloon.is(Balloon::Belly)) balloon.remove();
  dropOne(std::clamp(x - reach() * lado, 14.0, viewWidth - 14.0));
  be(Acao::Idle);
  roams = 40;
}

void obj_Vekk::stepOutOfLight()
{
  if (isEgg()) return;
  be(Acao::Happy);
  cry(Mood::Happy);
  riseSigns(Sign::Heart, 6, x, box().top);
}
