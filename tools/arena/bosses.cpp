// Plays the bosses of the story in the real battle room, by keys: once as somebody who guards, once blindly.
#include "battle/behaviours/moves.h"
#include "battle/screen/room.h"
#include "checks.h"
#include "data/rooms/battle.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "player.h"
#include "state/growth.h"
#include "world/dungeon/run.h"

#include <algorithm>
#include <variant>

using namespace battle;

namespace {

// A fight as the story asks for it.
struct Meeting {
  Id species;
  int level;
  std::optional<BossTraining> training{};
  RoomRef from = room_MainRoom;
  int quest = 0, step = 0;
  bool inDungeon = false;
};

std::vector<Meeting> meetings()
{
  constexpr int firstArc = 48, lastArc = 65;
  return {
      {20.1, 65, {{38, 25, 5}}},
      {579.1, 67, {{40, 15, 5}}},
      {49.1, 69, {{42, 95, 75}}, room_MainRoom, firstArc, 16},
      {233.1, 72, {{40, 90, 80}}},
      {49.1, 69, {{42, 95, 75}}, room_MainRoom, firstArc, 29},
      {211, 75, {}, room_Dark_Area},
      {87.1, 87, {{0, 30, 30}}, room_Processor_Domain_Final_Floor, lastArc, 7},
      {185.1, 89, {{0, 30, 30}}, room_Processor_Domain_Final_Floor, lastArc, 9},
      {775, 95, {}, room_Magma_Mountain, lastArc, 19},
      {.species = 364.1, .level = 90, .inDungeon = true},
      {.species = 366.1, .level = 90, .inDungeon = true},
      {.species = 69.1, .level = 70, .inDungeon = true},
      {.species = 58.1, .level = 80, .inDungeon = true},
      {.species = 337.1, .level = 90, .inDungeon = true},
      {202, 92, {}, room_Link_Ruins, lastArc, 34},
      {776, 95, {}, room_Kernel_Zone, lastArc, 37},
      {777, 99, {}, room_MainRoom, lastArc, 42},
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

class Hands {
public:
  explicit Hands(Player& player) : player(player) {}

  // Five keys a second, whatever happens.
  void playBlindly()
  {
    constexpr Key keys[] = {Key::Z, Key::V, Key::X, Key::C};
    if (++steps % 6 == 0) tap(keys[steps / 6 % 4]);
  }

  // Guards against what it has seen coming for a quarter of a second, and strikes out of its rests. Like anybody,
  // it overlooks an attack now and then.
  void playWell()
  {
    const Fighter &own = *fight->player, &foe = *fight->opponent;
    bool isDue = isAboutToBeHit(own, foe);
    seenFor = isDue || foe.isAttacking() ? seenFor + 1 : 0;
    if (seenFor == 1) overlooks = dice.share() < 0.25;
    if ((isDue && seenFor >= reaction && !overlooks && own.shield > 0) != guards) {
      guards = !guards;
      send(guards ? InputEvent::KeyPress : InputEvent::KeyRelease, Key::Shift);
    }
    if (guards || ++steps % 7 != 0) return;
    if (own.gauge >= 100 && own.gapTo(foe) < 50) tap(Key::V);
    else if (own.state <= rest) tap(own.gapTo(foe) < 50 && steps % 2 ? Key::Z : Key::X);
  }

private:
  static constexpr int reaction = 8; // steps

  static bool isAboutToBeHit(const Fighter& own, const Fighter& foe)
  {
    bool windsUp = foe.isAttacking() && foe.made == 0 && foe.frame > contactFrame(foe.id, foe.skin, foe.state) - 1.5;
    if (windsUp && own.gapTo(foe) < 70) return true;
    for (const Attack& a : all<Attack>())
      if (a.maker.get() == &foe && a.harms && a.canHit && own.box().gapTo(a.reach()) < 30) return true;
    return false;
  }
  void send(InputEvent::Kind kind, Key key) { player.machine.script.push_back({.kind = kind, .key = key}); }
  void tap(Key key) { send(InputEvent::KeyPress, key), send(InputEvent::KeyRelease, key); }

  Player& player;
  int steps = 0, seenFor = 0;
  bool guards = false, overlooks = false;
  Chance dice{chance->draw()};
};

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
  if (m.quest) save->quest[m.quest] = m.step;
  save->active() = ordinary(*attempt.who, m.level);
  BattleRequest request{.opponent = m.training ? bossOpponent(m.species, m.level, *m.training)
                                               : challengeOpponent(m.species, m.level),
                        .PreviousRoom = m.from};
  if (m.inDungeon) { // on its top floor
    dungeonRun().D_Dung_Cur_Floor = dungeonRun().D_DungTopFloor;
    fightInDungeon(request);
  }
  startBattle(request);
  if (!player.waitFor(room_Battle)) return;
  Hands hands(player);
  constexpr int minute = 60 * 30;
  int step = 0;
  for (; !fight->isOver && step < 10 * minute; ++step) {
    attempt.isBlind ? hands.playBlindly() : hands.playWell();
    player.wait();
  }
  attempt.isWon = fight->isOver && fight->player->hp > 0;
  attempt.isDoomed = fight->isDoomed;
  attempt.minutes = double(step) / minute;
}

void judge(const Meeting& m, const std::vector<Try>& tries)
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
  double good = 100. * won[0] / played[0], blind = 100. * won[1] / played[1], id = m.species.number();
  double length = minutes.empty() ? 0 : minutes[minutes.size() / 2];
  std::printf("%5g, level %d: guarding wins %3.0f%% in %.1f minutes, blindly %3.0f%%", id, m.level, good, length,
              blind);
  std::printf(doomed ? "; its finisher ends %d%%\n" : "\n", 100 * doomed / played[0]);
  if (good < 40 || good > 90) fault("%g: whoever guards should win 40 to 90 of 100", id);
  if (length < 1 || length > 5) fault("%g: a win should take 1 to 5 minutes", id);
  if (blind > good / 2) fault("%g: pressing keys blindly should win at most half as often", id);
}

}

void checkBosses(double leastId, double mostId, unsigned seed)
{
  std::vector<Meeting> chosen = meetings();
  std::erase_if(chosen, [&](const Meeting& m) { return m.species.number() < leastId || m.species.whole() > mostId; });
  std::vector<Try> tries;
  for (const Meeting& m : chosen)
    for (const Species& species : allSpecies())
      if (species.stage == Growth::Mega && species.id.number() == species.id.whole())
        for (bool isBlind : {false, false, true, true}) tries.push_back({&m, &species, isBlind, seed++});
  onAllCores<std::monostate>(tries, [](auto&, Try& attempt) { play(attempt); });
  for (const Meeting& m : chosen) judge(m, tries);
}
