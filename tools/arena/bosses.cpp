// Plays the bosses of the story in the real battle room, by keys: once as somebody who guards, once blindly.
#include "story/bosses.h"
#include "battle/fingers.h"
#include "battle/screen/room.h"
#include "checks.h"
#include "data/rooms/battle.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "player.h"
#include "state/growth.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/run.h"

#include <algorithm>
#include <variant>

using namespace battle;

namespace {

// A fight as the story asks for it. Where and when decides how strong a boss is.
struct Meeting {
  story::Opponent foe;
  RoomRef from = room_D_Dungeon;
  std::optional<Id> dungeon = {}; // on its top floor
  int bossesReturn = 30, ultimateOrganism = 0; // their steps
};

std::vector<Meeting> meetings()
{
  using namespace story::bosses;
  return {
      {.foe = quithun, .dungeon = 0, .bossesReturn = 5},
      {.foe = gernova, .from = room_Ancient_Domain_Bottom, .dungeon = 7, .bossesReturn = 11},
      {.foe = saishurk, .from = room_Sizzling_Desert, .bossesReturn = 16},
      {.foe = mougrul, .dungeon = 9, .bossesReturn = 21},
      {.foe = ploudez, .from = room_Dark_Area, .bossesReturn = 24},
      {.foe = saishurkAgain, .dungeon = 3, .bossesReturn = 29},
      {.foe = zaedrek, .from = room_Processor_Domain_Final_Floor, .dungeon = 14, .ultimateOrganism = 7},
      {.foe = wiovshokis, .from = room_Processor_Domain_Final_Floor, .dungeon = 14, .ultimateOrganism = 9},
      {.foe = fionane, .from = room_Magma_Mountain, .ultimateOrganism = 19},
      {.foe = naiplova, .dungeon = 204, .ultimateOrganism = 21},
      {.foe = kruhyx, .dungeon = 205, .ultimateOrganism = 23},
      {.foe = jofane, .dungeon = 206, .ultimateOrganism = 25},
      {.foe = blackJofane, .dungeon = 206, .ultimateOrganism = 27},
      {.foe = steknehek, .dungeon = 206, .ultimateOrganism = 29},
      {.foe = sashez, .from = room_Link_Ruins, .ultimateOrganism = 34},
      {.foe = wipek, .from = room_Kernel_Zone, .ultimateOrganism = 37},
      {.foe = overlordDIDI, .from = room_Chaos_Tower_top, .dungeon = 207, .ultimateOrganism = 42},
      {.foe = mekix, .dungeon = 201},
      {.foe = shosturk, .dungeon = 202},
      {.foe = haezrire, .dungeon = 200},
      {.foe = lordNaiplova, .dungeon = 204, .ultimateOrganism = 47},
      {.foe = lordKruhyx, .dungeon = 205, .ultimateOrganism = 47},
      {.foe = lordSteknehek, .dungeon = 206, .ultimateOrganism = 47},
      {.foe = kraiszire, .dungeon = 208, .ultimateOrganism = 47},
  };
}

// Raised as most are by then: neither neglected nor perfect, and without items.
Creature ordinary(const Species& species, int level)
{
  Creature c;
  become(c, species);
  c.level = level;
  c.hpIV = c.atkIV = c.spatkIV = c.defIV = c.spdefIV = 20;
  c.atkTRAIN = c.spatkTRAIN = c.defTRAIN = c.spdefTRAIN = 3000;
  c.hpTRAIN = 5000;
  c.spiritTRAIN = 20;
  c.Friendship = 100;
  recompute(c);
  c.hp = c.maxhp;
  return c;
}

struct Try {
  const Meeting* meeting;
  const Species* who;
  bool isBlind;
  unsigned seed;
  bool isWon = false, isDoomed = false;
  double minutes = 0;
};

void play(Try& attempt)
{
  const Meeting& m = *attempt.meeting;
  Player player(Room::nothing(), attempt.seed);
  save->ExtraVAR[Spare::NoAutosave] = 1;
  quests::bossesReturn = m.bossesReturn;
  quests::ultimateOrganism = m.ultimateOrganism;
  save->active() = ordinary(*attempt.who, m.foe.level);
  if (m.dungeon) {
    int floors = dungeonWith(*m.dungeon).floors;
    dungeonRun() = {*m.dungeon, floors, floors};
  }
  BattleRequest request = story::requestFor(m.foe);
  request.PreviousRoom = m.from;
  startBattle(request);
  if (!player.waitFor(room_Battle)) return;
  Fingers fingers(player, chance->draw());
  constexpr int minute = 60 * 30;
  int step = 0;
  for (; !fight->isOver && step < 10 * minute; ++step) {
    attempt.isBlind ? fingers.playBlindly() : fingers.playWell();
    player.wait();
  }
  attempt.isWon = fight->isOver && fight->player->hp > 0;
  attempt.isDoomed = fight->isDoomed;
  attempt.minutes = double(step) / minute;
}

// Every Mega tries it twice guarding, and twice blindly.
void meet(const Meeting& m, std::vector<Try>& tries, unsigned& seed)
{
  for (const Species& species : allSpecies())
    if (species.stage == Growth::Mega && species.id.number() == species.id.whole())
      for (bool isBlind : {false, false, true, true}) tries.push_back({&m, &species, isBlind, seed++});
}

void playAll(std::vector<Try>& tries)
{
  onAllCores<std::monostate>(tries, [](auto&, Try& attempt) { play(attempt); });
}

struct Score {
  double good, blind, minutes; // percent won, and how long a win of the good takes
  int doomed; // percent
};

Score scoreOf(const Meeting& m, const std::vector<Try>& tries)
{
  int played[2] = {}, won[2] = {}, doomed = 0;
  std::vector<double> minutes;
  for (const Try& attempt : tries) {
    if (attempt.meeting != &m) continue;
    ++played[attempt.isBlind];
    won[attempt.isBlind] += attempt.isWon;
    doomed += attempt.isDoomed && !attempt.isBlind;
    if (attempt.isWon && !attempt.isBlind) minutes.push_back(attempt.minutes);
  }
  std::ranges::sort(minutes);
  return {100. * won[0] / played[0], 100. * won[1] / played[1], minutes.empty() ? 0 : minutes[minutes.size() / 2],
          100 * doomed / played[0]};
}

const char* faultOf(const Score& score)
{
  if (score.good < 40 || score.good > 90) return "whoever guards should win 40 to 90 of 100";
  if (score.minutes < 0.95 || score.minutes > 5) return "a win should take 1 to 5 minutes"; // as it is printed
  if (score.blind > score.good / 2) return "pressing keys blindly should win at most half as often";
  return nullptr;
}

}

void checkBosses(double leastId, double mostId, unsigned seed)
{
  std::vector<Meeting> chosen = meetings();
  std::erase_if(chosen,
                [&](const Meeting& m) { return m.foe.species.number() < leastId || m.foe.species.whole() > mostId; });
  std::vector<Try> tries;
  for (const Meeting& m : chosen) meet(m, tries, seed);
  playAll(tries);
  for (const Meeting& m : chosen) {
    Score score = scoreOf(m, tries);
    if (faultOf(score)) { // among so many, one looks odd by chance now and then: it is met four times as often again
      std::vector<Try> more;
      for (int i = 0; i < 4; ++i) meet(m, more, seed);
      playAll(more);
      score = scoreOf(m, more);
    }
    double id = m.foe.species.number();
    std::printf("%5g, level %d: guarding wins %3.0f%% in %.1f minutes, blindly %3.0f%%", id, m.foe.level, score.good,
                score.minutes, score.blind);
    std::printf(score.doomed ? "; its finisher ends %d%%\n" : "\n", score.doomed);
    if (const char* what = faultOf(score)) fault("%g: %s", id, what);
  }
}
