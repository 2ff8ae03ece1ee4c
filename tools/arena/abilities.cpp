// Plays the same fight in the battle room twice, with an ability and without, to see that it does something.
#include "battle/abilities/abilities.h"
#include "battle/abilities/leftovers.h"
#include "battle/screen/room.h"
#include "checks.h"
#include "data/rooms/battle.h"
#include "player.h"
#include "state/skills.h"

#include <algorithm>
#include <bit>
#include <variant>

using namespace battle;

namespace {

constexpr unsigned mostSeeds = 3000; // some wait for a rare foe on a rare field
// A dud that never changes anything goes through all its seeds with two fights each, so a small
// number keeps the self-test quick.
constexpr unsigned seedsOfDuds = 20;
// Five minutes at 30 steps a second, 9000 steps; a fight still undecided by then counts as one
// that does not end.
constexpr int mostSteps = 5 * 60 * 30;

// Everything that an ability may wait for comes up sooner or later. It has dice of its own, so both fights get the same.
class Stirrer {
public:
  explicit Stirrer(unsigned seed) : dice(seed) {}

  // Half of the foes are of the same stage, so that fights last.
  void prepare(Player& player, Id species, bool asPlayer)
  {
    // While this lives, the random calls below draw from the stirrer's dice. It ends with the
    // method, so what the fight rolls in its own steps cannot shift the next stirring.
    Current<Chance>::Use own{dice};
    int level = randomWhole(20, 90);
    Creature owner = raised(species, level), other = raised(foeOf(species), level + randomWhole(-3, 3));
    player.machine.start += std::chrono::hours{randomWhole(0, 23)};
    for (int id = randomWhole(0, 400); id > 0; --id) save->bios[id] = 2;
    save->ExtraVAR[Spare::NoAutosave] = 1;
    save->KeplarSkill[int(Skill::DataKeeper)] = 1;
    session->nextFight.fruit = ::oneIn(2);
    save->active() = asPlayer ? owner : other;
    startBattle({.opponent = asPlayer ? other : owner, .BattleMusic = none});
  }

  void stir(Player& player, int step)
  {
    Current<Chance>::Use own{dice};
    auto send = [&](InputEvent::Kind kind, Key key) { player.machine.script.push_back({.kind = kind, .key = key}); };
    if (step % 300 == 200) fight->spread(pick(everyField));
    if (step % 150 == 120) (::oneIn(2) ? fight->player : fight->opponent)->fallIll(pick(everyCondition));
    // A guard is held for about 20 steps on average and left down for about 90. The key event
    // follows the new value of guards, so presses and releases take turns.
    if (::oneIn(guards ? 20 : 90)) send((guards = !guards) ? InputEvent::KeyPress : InputEvent::KeyRelease, Key::Shift);
    urge(*fight->opponent, step);
    if (!::oneIn(25)) return;
    Key key = pick({Key::Z, Key::X, Key::C, Key::V});
    send(InputEvent::KeyPress, key), send(InputEvent::KeyRelease, key);
  }

private:
  // What a player may command, but an opponent hardly thinks of: a technique in mid-air, a guard right after a shot.
  static void urge(Fighter& opponent, int step)
  {
    if (opponent.waiting || opponent.isStill()) return;
    if (opponent.state == jump && ::oneIn(40)) opponent.enter(pick({first, second}));
    if (opponent.state == second && opponent.made > 0 && ::oneIn(30)) opponent.block(true);
    // Lowers the guard again at steps 0, 40, 80 and so on, so that one raised by the line above
    // does not last for the rest of the fight.
    if (step % 40 == 0) opponent.block(false);
    if (step % 240 == 200) opponent.gauge = 100; // some strike with a strength in their special alone
  }

  // One foe in twenty is 33, one in twelve of the rest is 85, and the others are drawn again and
  // again until one fits. Ids with a fraction are passed over.
  static Id foeOf(Id species)
  {
    constexpr int leavesDroppings = 33;
    if (::oneIn(20)) return leavesDroppings;
    bool isPeer = ::oneIn(2);
    constexpr int lowersStats = 85;
    if (::oneIn(12)) return lowersStats;
    for (auto all = allSpecies();;) {
      const Species& other = all[size_t(randomWhole(0, int(all.size()) - 1))];
      bool isOrdinary = other.id.number() == other.id.whole() && other.id != 777;
      if (isOrdinary && (!isPeer || other.stage == findSpecies(species)->stage)) return other.id;
    }
  }

  static Creature raised(Id species, int level)
  {
    constexpr int harmlessItem = 304; // heals a little, once
    Creature c = challengeOpponent(species, level);
    c.TotalBattles = randomWhole(0, 4000);
    // Drawn up to TotalBattles, so that no creature has won more often than it has fought.
    c.vitoria = randomWhole(0, c.TotalBattles);
    c.Friendship = randomWhole(0, 100);
    c.dr = randomWhole(0, 30000);
    c.HeldItem = ::oneIn(2) ? harmlessItem : 0;
    for (int* carried : {&c.AtkFX, &c.SpAtkFX})
      if (!::oneIn(3)) *carried = int(pick({Burn, Freeze, Poison, Paralysis}));
    return c;
  }

  Chance dice;
  bool guards = false;
};

// What is left of one fight for faultOf to compare. A fight that never reached the battle room
// leaves it as it stands here, with print 0 and not ended.
struct Course {
  uint64_t print = 0; // of all that can be seen to happen, step by step
  int told = 0;
  bool hasEnded = false;

  // Each value is mixed into the print so far and stirred by one draw, so order counts: 1 then 2
  // gives another print than 2 then 1. Bits are compared, not numbers, so even 0.0 and -0.0
  // differ.
  void note(double value) { print = Chance(print ^ std::bit_cast<uint64_t>(value)).draw(); }
  // An effect on anything not listed here stays unseen until it moves one of these values, so a
  // new kind of effect may need a line of its own.
  void noteStep()
  {
    for (const Fighter* f : {fight->player.get(), fight->opponent.get()}) {
      for (double value : {f->hp, f->x, f->y, f->state, f->gauge, f->shield}) note(value);
      for (const Fighter::Illness& illness : f->illnesses) note(int(illness.what));
    }
    const obj_Battle_CTRL& leader = *oldest<obj_Battle_CTRL>();
    for (int value : {int(fight->field), leader.DropAmount, int(leader.hasDataDropped), count<obj_Coin_Drop>()})
      note(value);
  }
};

// One ability, tried on one species on one side. The ability is only pointed to and must outlive
// the sweep; fault stays null if all is well.
struct Sweep {
  const Ability* ability;
  Id species;
  bool asPlayer;
  unsigned seeds = mostSeeds;
  const char* fault = nullptr;
};

// Room and stirrer get the same seed in both fights, so the switch in the gift is the only
// difference between them.
Course play(const Sweep& sweep, unsigned seed, bool isOn)
{
  Player player(Room::nothing(), seed);
  Stirrer stirrer(seed);
  stirrer.prepare(player, sweep.species, sweep.asPlayer);
  Course course;
  if (!player.waitFor(room_Battle)) return course;
  Gift& gift = (sweep.asPlayer ? fight->player : fight->opponent)->gift;
  gift.isOff = !isOn;
  // Lent in both fights, even where it is switched off, and before the first step, so that a dud
  // can be tried on a species that does not own it.
  gift.lent = sweep.ability;
  for (int step = 0; step < mostSteps && !fight->isOver; ++step) {
    stirrer.stir(player, step);
    player.wait();
    course.noteStep();
  }
  course.told = gift.told;
  course.hasEnded = fight->isOver;
  return course;
}

// Goes from seed to seed until the two prints differ, and that first difference decides. Equal
// prints prove nothing yet, so the search goes on.
const char* faultOf(const Sweep& sweep, unsigned firstSeed)
{
  bool hasTold = false;
  for (unsigned seed = firstSeed; seed < firstSeed + sweep.seeds; ++seed) {
    Course with = play(sweep, seed, true), without = play(sweep, seed, false);
    // Comes before the prints, because an endless fight differs in its print too and would pass as
    // a working ability if it had told.
    if (without.hasEnded && !with.hasEnded) return "its fight does not end";
    if (with.print != without.print) return with.told ? nullptr : "changes something without telling";
    hasTold |= with.told > 0;
  }
  return hasTold ? "tells, and changes nothing" : "never fires";
}

// Rows that are wrong on purpose: a sweep that lets one of them pass proves nothing.
const std::vector<Ability> duds = {
    {"never fires", {3}, "", {.step = [] {}}},
    {"tells, and changes nothing",
     {3},
     "",
     {.step =
          [] {
            // If this roll alone moved anything that Course notes, the prints would differ, the
            // dud would pass as sound, and checkAbilities would complain.
            if (percent(50)) tell();
          }}},
    {"changes something without telling", {3}, "", {.start = [] { me->shield = 0; }}},
    {"its fight does not end", {3}, "", {.beingHit = [] { me->hp = foe->hp = 1e9, tell(); }}},
};

// With 101-200, a form numbered 200.5 is included and 100.5 is not, since the upper bound looks at
// the whole number alone.
void addSweeps(std::vector<Sweep>& sweeps, const Ability& ability, double leastId, double mostId)
{
  for (Id species : ability.species)
    for (bool asPlayer : {true, false})
      if (ability.acts() && (asPlayer || !ability.does.playerOnly) && species.number() >= leastId &&
          species.whole() <= mostId)
        sweeps.push_back({&ability, species, asPlayer});
}

}

void checkAbilities(double leastId, double mostId, unsigned seed)
{
  std::vector<Sweep> sweeps;
  // The duds must come first: the report below tells them from real abilities by their index.
  for (const Ability& dud : duds) sweeps.push_back({&dud, dud.species[0], true, seedsOfDuds});
  for (const Ability& ability : allAbilities()) addSweeps(sweeps, ability, leastId, mostId);
  // Each worker writes only into its own sweep, and play builds its own Player, so nothing needs
  // to be kept for each core.
  onAllCores<std::monostate>(sweeps, [&](auto&, Sweep& sweep) { sweep.fault = faultOf(sweep, seed); });
  for (size_t i = 0; i < sweeps.size(); ++i) {
    const Sweep& sweep = sweeps[i];
    std::string name(sweep.ability->name);
    if (i < duds.size()) {
      // A dud must be caught for exactly the reason it is named after, so its name has to match
      // the text in faultOf word for word.
      if (!sweep.fault || name != sweep.fault) fault("the sweep overlooks a row of the kind \"%s\"", name.c_str());
    } else if (sweep.fault)
      fault("%s, %g as %s: %s", name.c_str(), sweep.species.number(), sweep.asPlayer ? "player" : "opponent",
            sweep.fault);
  }
  std::printf("%zu abilities, %zu sweeps: %s\n", allAbilities().size(), sweeps.size() - duds.size(),
              faults ? "not fine" : "fine");
}

// ---- with and without -----------------------------------------------------------------------------------------------

namespace {

struct Weighing {
  const Ability* ability;
  int wins[2] = {}; // without, with
  int gained = 0, lost = 0; // fights that went the other way for it
};

// Odd seeds put the owner on the player's side, even ones opposite. A fight that is undecided, or
// in which both fall, is no win.
bool wins(Ring& ring, Id species, Id other, unsigned seed, bool isOn)
{
  bool asPlayer = seed % 2;
  ring.match(asPlayer ? species : other, 1, asPlayer ? other : species, 1, 40, seed);
  Fighter& own = asPlayer ? *ring.now.player : *ring.now.opponent;
  own.gift.isOff = !isOn;
  for (int step = 0; step < mostSteps && own.hp > 0 && own.foe->hp > 0; ++step) ring.step();
  return own.hp > 0 && own.foe->hp <= 0;
}

void weigh(Ring& ring, Weighing& weighing, int fights, unsigned seed)
{
  const std::vector<Id>& owners = weighing.ability->species;
  Chance dice(seed);
  for (int i = 0; i < fights; ++i) {
    // Halving i gives each owner two seeds in a row, thus one fight on either side: fights 0 and 1
    // go to the first owner, 2 and 3 to the second.
    const Species& own = *findSpecies(owners[size_t(i / 2) % owners.size()]);
    std::vector<Id> peers;
    for (const Species& other : allSpecies())
      if (other.id.number() == other.id.whole() && other.stage == own.stage) peers.push_back(other.id);
    Id other = peers[dice.draw() % peers.size()];
    bool without = wins(ring, own.id, other, seed + unsigned(i), false);
    bool with = wins(ring, own.id, other, seed + unsigned(i), true);
    weighing.wins[0] += without, weighing.wins[1] += with;
    weighing.gained += with && !without, weighing.lost += without && !with;
  }
}

}

void weighAbilities(double leastId, double mostId, int fights, unsigned seed)
{
  std::vector<Weighing> weighings;
  auto isChosen = [&](Id id) { return id.number() >= leastId && id.whole() <= mostId; };
  // One chosen owner is enough to weigh an ability, and then all its owners fight, also those
  // outside the range.
  for (const Ability& ability : allAbilities())
    if (ability.acts() && std::ranges::any_of(ability.species, isChosen)) weighings.push_back({&ability});
  onAllCores<Ring>(weighings, [&](Ring& ring, Weighing& weighing) { weigh(ring, weighing, fights, seed); });
  for (const Weighing& w : weighings) {
    std::string name(w.ability->name);
    std::printf("%-28s wins %3d%% without, %3d%% with\n", name.c_str(), 100 * w.wins[0] / fights,
                100 * w.wins[1] / fights);
    // Only fights that the ability turned count. If it were mere luck, the difference would spread
    // by about the root of their number: of 100 turned fights, 70 lost and 30 gained is a fault,
    // as 40 exceeds 33, but 60 and 40 is not. With none turned, 0 > 0 is false.
    bool isBeyondChance = w.lost - w.gained > 3.3 * std::sqrt(w.lost + w.gained);
    if (isBeyondChance && !w.ability->does.isBurden) fault("%s makes its owner lose more often", name.c_str());
  }
}
