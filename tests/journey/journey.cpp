#include "journey/journey.h"

#include "journey/first_day.h"
#include "journey/leads.h"
#include "journey/medals.h"
#include "journey/ways.h"
#include "world/dungeon/dungeons.h"

namespace journey {

namespace {

constexpr long patience = 20 * hour; // without a step of the story; the draw of a medal can take half of that
constexpr int creditsRoll = 45; // of the last arc

// Not among those who are far weaker, once there are dungeons.
void hunt()
{
  if (!dungeonThatSuits()) huntOn(huntingGround(), drawn(5, 10) * minute);
}

void runDungeon()
{
  constexpr int few = 9, any = 50; // floors
  if (const Dungeon* dungeon = dungeonThatSuits(watchesBoard() ? few : any)) std::ignore = clear(dungeon->ID);
}

void tryEndless()
{
  constexpr int itsLevel = 90;
  if (isReadyFor(itsLevel)) std::ignore = runEndless();
}

void listenToGuide()
{
  if (isIn(room_MainRoom)) followGuide();
}

void upgrade() { upgradeBuilding(25'000); }
void takeFavourite() { makeActive(favourite()); }

// Mostly until tomorrow. Once there are dungeons to be found, sometimes for months.
void stopForToday()
{
  using namespace std::chrono;
  local_days back = floor<days>(platform->now()) + days{1};
  if (quests::underYourFeet.isClosed() && drawn(1, 3) == 1) back += days{drawn(40, 200)};
  auto belongings = [] { return std::tuple(storySoFar(), save->Money, save->EnemiesDefeated, partner().level); };
  auto before = belongings();
  takeBreak(ceil<hours>(back + hours{drawn(9, 20)} - platform->now()));
  if (belongings() != before) throw Stuck("The game is not as it was when its window closed");
}

// One that has nothing to do takes no time. One that has taken time waits until its pause is over.
struct Habit {
  const char* name;
  std::function<void()> doIt;
  int pause = 0;
  long doneAt = 0;
};

class Journey {
public:
  Journey(std::ostream& out, Diary::Wish wish) : out(out), diary(out, std::move(wish)) {}

  bool play()
  {
    bool isThrough = true;
    try {
      person->watch = [this] {
        if (diary.stepsWithoutProgress() > patience) throw Stuck("The story has not moved for twenty hours");
      };
      while (!isOver()) takeTurn();
      while (leads.followOne()) continue; // what belongs to no quest that closes
    } catch (const Stuck& stuck) {
      tellWhereItStands(stuck);
      isThrough = false;
    }
    person->watch = nullptr;
    diary.tellStanding("the end");
    diary.sumUp();
    return isThrough;
  }

private:
  static bool isOver() { return person->sawCreditsAt && std::ranges::all_of(questsThatClose(), &Quest::isClosed); }

  void takeTurn()
  {
    if (leads.followOneHere() || keepUp(chores) || leads.followOne()) return;
    std::ranges::stable_sort(pastimes, {}, &Habit::doneAt);
    if (!keepUp(pastimes)) throw Stuck("There is nothing to do");
  }

  bool keepUp(std::vector<Habit>& habits)
  {
    for (Habit& habit : habits) {
      long began = now();
      if (began < habit.doneAt + habit.pause) continue;
      habit.doIt();
      if (now() == began) continue;
      habit.doneAt = now();
      diary.spend(habit.name, began);
      return true;
    }
    return false;
  }

  void tellWhereItStands(const Stuck& stuck)
  {
    person->takePicture("stuck");
    out << "\n" << stuck.what() << "\nOpen quests, with their steps:";
    for (Quest quest : questsThatClose())
      if (!quest.isClosed()) out << " " << quest.number << ":" << double(quest);
    out << "\n";
    for (const std::string& line : leads.waiting()) out << "  " << line << "\n";
    for (const Challenge* challenge : medalsWanted()) out << "  the medal of " << challenge->title << " is not won\n";
  }

  std::ostream& out;
  Diary diary;
  Leads leads{diary};
  // clang-format off
  // Chores come before the story, in this order. Pastimes fill the time while it waits, by turns.
  std::vector<Habit> chores = {
      {"medals", seizeMedal, 2 * minute},
      {"care", takeFavourite},
      {"care", evolveIfReady},
      {"care", listenToGuide, 5 * minute},
      {"care", learnSkills, 20 * minute},
      {"care", tidyStorage},
      {"care", equipBest, 30 * minute},
      {"breaks", stopForToday, 100 * minute},
      {"expeditions", tendExpeditions, 20 * minute},
      {"upgrades", upgrade, 30 * minute},
      {"catching", collect, 2 * hour},
      {"training", train, 15 * minute},
      {"raising", raiseContender, 30 * minute},
      {"hunting", hunt, 40 * minute},
  };
  std::vector<Habit> pastimes = {
      {"hunting", hunt},
      {"challenges", tryChallenge},
      {"dungeons", runDungeon},
      {"raising", raiseContender},
      {"endless", tryEndless, 4 * hour},
  };
  // clang-format on
};

}

bool playThrough(std::ostream& out, Diary::Wish wish)
{
  try {
    beginPlaying();
    followGuide();
  } catch (const Stuck& stuck) {
    return out << stuck.what() << "\n", false;
  }
  person->steps = long(save->ExtraVAR[Spare::StepsPlayed]); // when it goes on from a save
  if (quests::ultimateOrganism.hasReached(creditsRoll)) person->sawCreditsAt = now();
  return Journey(out, std::move(wish)).play();
}

}
