// Training and evolution.
#include "data/rooms/world.h"
#include "data/sources.h"
#include "frame/popups.h"
#include "growth/training.h"
#include "journey/partner.h"
#include "journey/ways.h"
#include "pet/evolution.h"
#include "state/quests.h"

namespace journey {

namespace {

// ---- evolution ------------------------------------------------------------------------------------------------------

// The strongest that it can become by levels alone.
double promiseOf(Id species)
{
  const BaseStats& base = findSpecies(species)->base;
  // A product, so one weak value weighs on the whole: 100, 100 and 100 give 100, while 180, 100
  // and 20, with the same sum, give about 71.
  double best = std::cbrt(double(base.hp) * (base.attack + base.specialAttack) * (base.defence + base.specialDefence));
  // Follows the first way alone, and only to a higher stage. As the stage rises with each call,
  // the recursion comes to an end.
  if (auto ways = evolutionsOf(species);
      !ways.empty() && findSpecies(ways[0].into)->stage > findSpecies(species)->stage)
    best = std::max(best, promiseOf(ways[0].into));
  return best;
}

// ---- training -------------------------------------------------------------------------------------------------------

// A raiser keeps pace with the levels, and has done all that can be done by the sixtieth.
double shareDone(const Exercise& exercise)
{
  constexpr double done = 60;
  // The pace grows with the square of the level: at level 30 a quarter of the limit is due. With a
  // limit of 200 that is 50, so 40 trained gives 0.8. Below 1 means behind.
  return partner().*exercise.trained / (limitOf(exercise) * std::pow(std::min(1., partner().level / done), 2));
}

const Exercise* exerciseDue()
{
  if (partner().EvoStage <= int(Growth::Baby2)) return &allExercises()[0];
  // The first exercise is the babies' and trains no value that shareDone could read, so it stays
  // out.
  auto grown = allExercises().subspan(1);
  auto weakest = std::ranges::min_element(grown, {}, shareDone);
  // If the one furthest behind keeps the pace, the others do too, and nothing is due.
  return shareDone(*weakest) < 1 ? &*weakest : nullptr;
}

// Sees the arrow come, and is a step or two early or late.
void stopArrow(const obj_Training& leader, bool charges)
{
  auto gap = [&] { return leader.aimOnShow().zone - leader.aimOnShow().arrow; };
  // The sum of two shares makes small errors likelier than large ones. With shares from 0 to 1 it
  // lies between 2.5 steps early and 2.5 late.
  double early = (person->whim.share() + person->whim.share() - 1) * 2.5;
  if (charges) holdKey(Key::Space);
  for (int steps = 0; leader.isAiming() && steps < 10 * second; steps++) {
    double before = gap();
    wait();
    // The distance left over the distance of the last step: from 15 to 12 leaves 12 / 3 = 4 steps.
    // An arrow that stands still gives no finite number, and the test below fails.
    double stepsLeft = gap() / (before - gap());
    if (steps > 4 && stepsLeft < early + 0.5 && stepsLeft > early - 1.5) break;
  }
  // A charge is held from the start and let go at the right moment; otherwise the press itself is
  // what counts.
  if (!charges) holdKey(Key::Space);
  liftKey(Key::Space);
}

void exercise(const Exercise& chosen)
{
  std::vector<Instance*> cards = seen("obj_Exercise_Button"); // as one reads them, the babies' comes last
  std::ranges::sort(cards, {}, [](const Instance* card) { return std::pair(card->y, card->x); });
  tap(chosen.trained ? *cards.at(size_t(chosen.frame - 1)) : *cards.back());
  if (!waitUntil([] { return isIn(room_Training); })) throw Stuck("The training does not begin");
  for (bool goesOn = true; goesOn;) {
    const obj_Training& leader = *oldest<obj_Training>();
    while (waitUntil([&] { return leader.isAiming() || Popup::top(); }) && !Popup::top())
      stopArrow(leader, chosen.motion == Motion::Charge);
    wait(2 * second);
    person->takePicture("training-" + std::string(chosen.name));
    Button* again = buttonSaying("Once more");
    // Measured by the full limit, not by the pace of the level, so one visit may train well ahead.
    // The babies' exercise has no limit and goes on until the button is gone or refuses.
    goesOn = again && again->refusal().empty() && (!chosen.trained || partner().*chosen.trained < limitOf(chosen));
    if (goesOn) tap(*again);
  }
  closeWindows();
}

bool enterGym()
{
  constexpr int zouvsel = 47, sessions = 7, reserve = 100'000; // for the town
  if (!quests::muscleOil.isClosed() || spareBits() < sessions * gymFee + reserve) return false;
  goTo(room_Server_City);
  if (story::Actor* coach = actor(story::Role::Resident, zouvsel)) talkTo(*coach);
  // The room decides: without the coach, or if the talk leads elsewhere, train falls back on the
  // clones.
  return isIn(room_SelectTraining);
}

// The best that is owned, or that a tenth of the Bits buys for a whole visit.
void enterWithClone()
{
  constexpr int sessions = 5;
  int best = 0, place = -1, bestPlace = 0;
  for (const Item& clone : allItems()) {
    if (clone.page != ItemPage::Training) continue;
    // Counts every item of the page before any is ruled out, because the place is later used to
    // push the matching button.
    place++;
    // At a price of 100 this asks for 100 * 5 * 10 = 5000 spare Bits.
    bool isAffordable = std::ranges::count(homeShelf(), clone.id) && clone.price * sessions * 10 <= spareBits();
    if (!clone.luckyTrainingFactor && (save->Mitem[clone.id] || isAffordable)) best = clone.id, bestPlace = place;
  }
  if (best && save->Mitem[best] == 0) buyAtHome(best, sessions);
  goTo(room_SelectTraining);
  if (best && save->Mitem[best]) push("obj_Training_Item", bestPlace);
}

}

bool evolveIfReady()
{
  return save->VekkInBattle == favourite() && evolveInto([](Id) { return true; });
}

bool evolveInto(const std::function<bool(Id)>& isWelcome)
{
  if (!canEvolve(partner())) return false;
  auto promise = [&](const Evolution* way) {
    // A way that is not open yet counts for four fifths: a closed 100 stands at 80, so it is
    // waited for rather than taking an open 75, but not an open 85.
    return isWelcome(way->into) ? promiseOf(way->into) * (isOpen(*way, partner()) ? 1 : 0.8) : 0;
  };
  auto bestOf = [&](const auto& ways) { return std::ranges::max_element(ways, {}, promise); };
  auto isDue = [&](const Evolution* way) { return isWelcome(way->into) && isOpen(*way, partner()); };
  if (!isDue(*bestOf(evolutionsShownTo(partner())))) return false; // something better is worth the wait
  goTo(room_Evolution);
  // Asked again, since the walk takes time and the ways may have changed. The index pushed below
  // must come from this list.
  auto ways = evolutionsShownTo(partner());
  if (!isDue(*bestOf(ways))) return false; // it is in another mood by now
  push("obj_EvoCards", int(bestOf(ways) - ways.begin()));
  push("Evolve!");
  attend();
  return true;
}

bool train()
{
  if (!partner().isCreature() || !exerciseDue()) return false;
  recover();
  goHome();
  waitUntil([] { return partner().Energy >= 100; }, 2 * minute);
  attend();
  // The partner may have changed during the rest, so what is due is worked out anew. True is
  // returned even without training, because time has passed.
  const Exercise* due = partner().isCreature() ? exerciseDue() : nullptr;
  if (!due || !isFit() || partner().Energy < 100) return true;
  if (!due->trained || !enterGym()) enterWithClone();
  exercise(*due);
  return true;
}

}
