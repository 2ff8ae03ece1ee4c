// Lets creatures fight without a window.
//
//   arena 28             prints the moves of fighter 28: their frames, and what they make in which step and where
//   arena --all          tries every move of every entry, then lets each meet a handful of others on either side, and
//                        names what is wrong; exits with 1 if anything is
//   arena --all --ids 101-200 --seed 7
#include "ring.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

using namespace battle;

static int faults = 0;
template <class... A> static void fault(const char* text, A... a)
{
  ++faults;
  std::printf(text, a...);
  std::puts("");
}

using Who = std::pair<Id, int>;
static std::vector<Who> roster(Id least, Id most)
{
  std::vector<Who> all = allFighters();
  std::erase_if(all, [&](const Who& who) { return who.first < least || who.first.whole() > most.whole(); });
  return all;
}

static void everyMove(Ring& ring, const std::vector<Who>& all)
{
  for (auto [id, skin] : all) {
    const Style& style = *findFighter(id, skin);
    if (!style.first || !style.special) {
      fault("%g lacks a first or a special move", id.number());
      continue;
    }
    for (State move : movesOf(style)) {
      Watch notes;
      int endless = 0;
      for (unsigned i = 0; i < 96; ++i) {
        ring.tryMove(id, skin, move, {bool(i & 1), bool(i & 2), bool(i & 4), bool(i & 8), bool(i & 16), false, i},
                     &notes);
        endless += ring.steps == 600;
      }
      if (endless) fault("%g: move %g never ends", id.number(), move);
      if (int count = frameCount(id, skin, move); notes.longest > count)
        fault("%g: move %g asks for frame %g of %d", id.number(), move, notes.longest, count);
      for (auto& [frames, came] : notes.lines)
        if (!came)
          fault("%g: move %g: nothing ever comes in frames %g to %g", id.number(), move, frames.first, frames.second);
    }
  }
}

// Whoever holds the foe is staggered at a random moment: the foe must get free.
static void everyGrip(Ring& ring, const std::vector<Who>& all)
{
  for (auto [id, skin] : all)
    for (unsigned seed = 0; seed < 40; ++seed) {
      ring.prepare(id, skin, 2, 1, seed);
      Fighter &holder = *ring.now.player, &victim = *ring.now.opponent;
      victim.x = 190;
      victim.stagger(90);
      ring.now.startSpecial(holder);
      for (unsigned i = 0; i < 20 + seed * 5; ++i) ring.step();
      holder.enter(hurt);
      holder.timer = 15;
      int steps = 0;
      while (victim.state == held && ++steps < 100) ring.step();
      if (steps == 100) {
        fault("%g never lets go", id.number());
        break;
      }
    }
}

static void fightOut(Ring& ring, Who a, Who b, unsigned seed)
{
  ring.prepare(a.first, a.second, b.first, b.second, seed);
  Fighter &one = *ring.now.player, &other = *ring.now.opponent;
  int heldFor = 0, step = 0;
  for (; step < 5400 && one.state != won && other.state != won; ++step) {
    if (step % 200 == 150) ring.now.startSpecial(oneIn(2) ? one : other);
    ring.step();
    heldFor = one.state == held || other.state == held ? heldFor + 1 : 0;
    if (heldFor == 300) fault("%g against %g: held for 300 steps", a.first.number(), b.first.number());
    for (Fighter* f : {&one, &other})
      if (!(f->x >= arenaLeft && f->x <= arenaRight && f->y <= floorLine))
        fault("%g against %g: left the arena", a.first.number(), b.first.number());
  }
  if (step == 5400) fault("%g against %g: undecided after three minutes", a.first.number(), b.first.number());
}

static void everyFight(Ring& ring, const std::vector<Who>& all, unsigned seed)
{
  const std::vector<Who> others = allFighters();
  for (const Who& who : all)
    for (int i = 0; i < 5; ++i) {
      Who foe = others[(seed * 31 + size_t(i) * 7919 + size_t(who.first.inThousandths())) % others.size()];
      fightOut(ring, who, foe, seed + unsigned(i));
      fightOut(ring, foe, who, seed + unsigned(i));
    }
}

static void printMoves(Ring& ring, Id id)
{
  for (auto [species, skin] : roster(id, id)) {
    if (species != id) continue;
    for (State move : movesOf(*findFighter(id, skin))) {
      std::printf("skin %d, move %g, %d frames\n", skin, move, frameCount(id, skin, move));
      for (bool foeHurt : {false, true}) {
        std::string made = ring.tryMove(id, skin, move, {.foeHurt = foeHurt});
        std::printf("   foe %s, %d steps:%s\n", foeHurt ? "hurt" : "well", ring.steps, made.c_str());
      }
    }
  }
}

int main(int count, char** arguments)
{
  bool checksAll = false;
  unsigned seed = 1;
  double least = 0, most = 1000, id = 0;
  for (int i = 1; i < count; ++i) {
    const char* word = arguments[i];
    const char* value = i + 1 < count ? arguments[i + 1] : "";
    if (!std::strcmp(word, "--all")) checksAll = true;
    else if (!std::strcmp(word, "--ids") && ++i) std::sscanf(value, "%lf-%lf", &least, &most);
    else if (!std::strcmp(word, "--seed") && ++i) seed = unsigned(std::atoi(value));
    else id = std::atof(word);
  }

  Ring ring;
  if (!checksAll) {
    printMoves(ring, id);
    return 0;
  }
  if (mistakes()) fault("%d entries are written twice, or copied before they are written", mistakes());
  std::vector<Who> all = roster(least, most);
  everyMove(ring, all);
  everyGrip(ring, all);
  everyFight(ring, all, seed);
  std::printf("%zu fighters: %s\n", all.size(), faults ? "not fine" : "fine");
  return faults != 0;
}
