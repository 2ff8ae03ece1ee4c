// Lets creatures fight without a window.
//
//   arena 28 7:2 --level 30 --fights 100 --seed 1
//                        lets species 28 fight against skin 2 of species 7, and tells who wins, how fast, and by what
//                        with --watch the first one never guards or lets go its special, as if nobody played
//                        with --pictures DIR it shows one fight instead; --from 80 --every 3 choose its steps,
//                        --from special waits for the first one; --ill 13 and --field 3 give both a condition and
//                        the ground another look, --held 607 gives the first one an item, all by their numbers
//   arena 28             prints the moves of fighter 28: their frames, and what they make in which step and where
//   arena --all          tries every move of every entry, also on standing foes, then lets each meet a handful of others
//                        on either side, and names what is wrong; exits with 1 if anything is
//   arena --all --ids 101-200 --seed 7
//   arena --balance      lets species of the same stage and level fight, each --fights times, on all cores: how long fights
//                        last, which techniques decide them, and who wins too often or too rarely; exits with 1 if the
//                        whole is out of balance; --ids 101-200 tells about each of these
//   arena --bosses       lets every Mega of ordinary training meet every boss of the story in the battle room, played well
//                        and played blindly; exits with 1 if one is too hard, too easy, too short or too long
//   arena --abilities    plays stirred fights with each ability and without, for each of its species on either side; exits
//                        with 1 if one never fires, changes nothing or keeps a fight from ending; --ids chooses species
#include "arena/checks.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/home.h"
#include "player.h"

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <filesystem>

using namespace battle;

using Who = std::pair<Id, int>;
static std::vector<Who> roster(Id least, Id most)
{
  std::vector<Who> all = allFighters();
  std::erase_if(all, [&](const Who& who) { return who.first < least || who.first.whole() > most.whole(); });
  return all;
}

// By its number in the book, not by its place in the list: so a new creature leaves the others their partners.
static Who partner(const std::vector<Who>& all, size_t number)
{
  constexpr size_t numbers = 790;
  auto found = std::ranges::lower_bound(all, Id(double(number % numbers)), {}, &Who::first);
  return found == all.end() ? all.front() : *found;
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
      for (std::string_view name : notes.unknown)
        fault("%g: move %g: nobody has drawn or composed \"%s\"", id.number(), move, std::string(name).c_str());
      if (endless) fault("%g: move %g never ends", id.number(), move);
      if (int count = frameCount(id, skin, move); notes.longest > count)
        fault("%g: move %g asks for frame %g of %d", id.number(), move, notes.longest, count);
      for (auto& [frames, came] : notes.lines)
        if (!came)
          fault("%g: move %g: nothing ever comes in frames %g to %g", id.number(), move, frames.first, frames.second);
    }
  }
}

// Each technique and special is used on six of its own stage that stand still, from three ordinary distances.
static void everyReach(Ring& ring, const std::vector<Who>& all)
{
  for (auto [id, skin] : all) {
    const Species* own = findSpecies(id) ? findSpecies(id) : findSpecies(id.whole());
    std::vector<Who> peers;
    for (const Species& other : allSpecies())
      if (!own || other.stage == own->stage) peers.push_back({other.id, 1});
    for (State move : {first, second, special}) {
      int tries = 0, hits = 0;
      for (size_t i = 0; i < 6; ++i)
        for (double gap : {10, 25, 40})
          hits += ring.strikes(id, skin, move, partner(peers, size_t(id.whole()) + i * 131).first, gap, ++tries);
      if (hits * 3 <= tries)
        fault("%g, skin %d: move %g hits a standing foe in %d of %d tries", id.number(), skin, move, hits, tries);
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
  ring.match(a.first, a.second, b.first, b.second, 40, seed);
  Fighter &one = *ring.now.player, &other = *ring.now.opponent;
  int heldFor = 0, step = 0;
  for (; step < 5400 && one.hp > 0 && other.hp > 0; ++step) {
    if (step % 200 == 150) ring.now.startSpecial(oneIn(2) ? one : other);
    if (step % 200 == 50) (oneIn(2) ? one : other).fallIll(pick(everyCondition));
    if (step % 400 == 100) ring.now.spread(pick(everyField));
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
      Who foe = partner(others, seed * 31 + size_t(i) * 7919 + size_t(who.first.inThousandths()));
      fightOut(ring, who, foe, seed + unsigned(i));
      fightOut(ring, foe, who, seed + unsigned(i));
    }
}

struct Staging {
  int held = 0, ill = 0, field = 0;
};

// One fight as the player sees it, in sheets of twelve pictures.
static int film(Who a, Who b, int level, unsigned seed, const std::string& folder, int from, int every,
                const Staging& with)
{
  std::filesystem::create_directories(folder);
  Player player(room_MainRoom, seed);
  Creature& own = save->active();
  own = challengeOpponent(a.first, level);
  own.Skin = a.second;
  own.Maxxp = 125 * level;
  own.HeldItem = with.held;
  Creature other = challengeOpponent(b.first, level);
  other.Skin = b.second;
  if (!startBattle({.opponent = other,
                    .Start_Battle_Cond = Condition(with.ill),
                    .BtlIniExtraCOND = Condition(with.ill),
                    .Terrain = Field(with.field)}) ||
      !player.waitFor(room_Battle))
    return 1;
  fight->player->hasOwnWill = true;
  std::vector<Image> views;
  int sheets = 0, after = 0;
  bool isSaved = true;
  auto save = [&] {
    int wide = std::min(3, int(views.size())), high = (int(views.size()) + 2) / 3;
    Image sheet(viewWidth * wide, viewHeight * high);
    for (int i = 0; i < int(views.size()); ++i) sheet.draw(views[size_t(i)], i % 3 * viewWidth, i / 3 * viewHeight);
    char name[32];
    std::snprintf(name, sizeof name, "/%02d.png", sheets++);
    isSaved &= views.empty() || sheet.savePng(folder + name);
    views.clear();
  };
  for (int step = 0; after < 200 && step < 5400; ++step) {
    player.wait();
    after += exists<obj_Win_Lose_HUD>();
    if (from < 0) { // begins with the first special
      fight->player->gauge = 100;
      if (fight->player->opening) from = step;
    }
    if (from < 0 || step < from || (step - from) % every != 0) continue;
    views.emplace_back(viewWidth, viewHeight);
    stage->draw(views.back());
    if (views.size() == 12) save();
  }
  save();
  return isSaved ? 0 : 1;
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
  bool checksAll = false, checksBalance = false, checksBosses = false, checksAbilities = false;
  unsigned seed = 1;
  double least = 0, most = 1000;
  int level = 20, fights = 20;
  bool watches = false;
  std::string pictures;
  int from = 0, every = 30;
  Staging with;
  std::vector<Who> named;
  for (int i = 1; i < count; ++i) {
    const char* word = arguments[i];
    const char* value = i + 1 < count ? arguments[i + 1] : "";
    if (!std::strcmp(word, "--all")) checksAll = true;
    else if (!std::strcmp(word, "--balance")) checksBalance = true;
    else if (!std::strcmp(word, "--bosses")) checksBosses = true;
    else if (!std::strcmp(word, "--abilities")) checksAbilities = true;
    else if (!std::strcmp(word, "--ids") && ++i) std::sscanf(value, "%lf-%lf", &least, &most);
    else if (!std::strcmp(word, "--seed") && ++i) seed = unsigned(std::atoi(value));
    else if (!std::strcmp(word, "--pictures") && ++i) pictures = value;
    else if (!std::strcmp(word, "--from") && ++i) from = std::strcmp(value, "special") ? std::atoi(value) : -1;
    else if (!std::strcmp(word, "--every") && ++i) every = std::max(1, std::atoi(value));
    else if (!std::strcmp(word, "--held") && ++i) with.held = std::atoi(value);
    else if (!std::strcmp(word, "--ill") && ++i) with.ill = std::atoi(value);
    else if (!std::strcmp(word, "--field") && ++i) with.field = std::atoi(value);
    else if (!std::strcmp(word, "--watch")) watches = true;
    else if (!std::strcmp(word, "--level") && ++i) level = std::atoi(value);
    else if (!std::strcmp(word, "--fights") && ++i) fights = std::atoi(value);
    else if (const char* skin = std::strchr(word, ':')) named.push_back({std::atof(word), std::atoi(skin + 1)});
    else named.push_back({std::atof(word), 1});
  }

  if (!pictures.empty() && named.size() == 2) return film(named[0], named[1], level, seed, pictures, from, every, with);
  if (checksBalance) balance(least, most, fights, seed, least > 0), weighAbilities(least, most, 4 * fights, seed);
  if (checksBosses) checkBosses(least, most, seed);
  if (checksAbilities) checkAbilities(least, most, seed);
  if (checksBalance || checksBosses || checksAbilities) return faults != 0;
  Ring ring;
  if (!checksAll) {
    if (named.size() == 1) printMoves(ring, named[0].first);
    if (named.size() == 2) compare(ring, named[0], named[1], level, fights, seed, watches);
    return 0;
  }
  if (mistakes()) fault("%d entries are written twice, or copied before they are written", mistakes());
  std::vector<Who> all = roster(least, most);
  everyMove(ring, all);
  everyReach(ring, all);
  everyGrip(ring, all);
  everyFight(ring, all, seed);
  std::printf("%zu fighters: %s\n", all.size(), faults ? "not fine" : "fine");
  return faults != 0;
}
