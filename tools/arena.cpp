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
#include "battle/ring.h"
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
    std::vector<Id> peers;
    for (const Species& other : allSpecies())
      if (!own || other.stage == own->stage) peers.push_back(other.id);
    for (State move : {first, second, special}) {
      int tries = 0, hits = 0;
      for (size_t i = 0; i < 6; ++i)
        for (double gap : {10, 25, 40})
          hits += ring.strikes(id, skin, move, peers[(size_t(id.whole()) + i * 17) % peers.size()], gap, ++tries);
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
      Who foe = others[(seed * 31 + size_t(i) * 7919 + size_t(who.first.inThousandths())) % others.size()];
      fightOut(ring, who, foe, seed + unsigned(i));
      fightOut(ring, foe, who, seed + unsigned(i));
    }
}

struct Outcome {
  double seconds = 0;
  int winner = -1; // 0 or 1; neither, if time runs out or both fall
  std::map<State, double> damage[2]; // that each side has done, by its moves; 0 is all else
  std::map<State, int> uses[2];
};

static Outcome fightOnce(Ring& ring, Who a, Who b, int level, unsigned seed, bool watches = false)
{
  ring.match(a.first, a.second, b.first, b.second, level, seed);
  Fighter* both[] = {ring.now.player.get(), ring.now.opponent.get()};
  if (watches) ring.now.handOverToPlayer();
  Outcome result;
  int step = 0;
  for (; step < 5400 && both[0]->hp > 0 && both[1]->hp > 0; ++step) {
    double hp[] = {both[0]->hp, both[1]->hp};
    long hitAt[] = {both[0]->hitAt, both[1]->hitAt};
    State state[] = {both[0]->state, both[1]->state};
    ring.step();
    for (int side : {0, 1}) {
      result.uses[side][both[side]->state] += state[side] != both[side]->state;
      if (double loss = hp[!side] - both[!side]->hp; loss > 0)
        result.damage[side][hitAt[!side] != both[!side]->hitAt ? both[side]->lastHitBy : 0] +=
            loss / both[!side]->maxHp;
    }
  }
  result.seconds = step / 30.;
  if ((both[0]->hp > 0) != (both[1]->hp > 0)) result.winner = both[0]->hp > 0 ? 0 : 1;
  return result;
}

static double sumOf(const std::map<State, double>& damage)
{
  double sum = 0;
  for (auto [move, loss] : damage) sum += loss;
  return sum;
}

// Who wins, how long it takes, and which moves decide it.
static void compare(Ring& ring, Who a, Who b, int level, int fights, unsigned seed, bool watches)
{
  int wins[2] = {}, open = 0;
  std::map<State, double> damage[2];
  std::vector<double> seconds;
  for (int i = 0; i < fights; ++i) {
    Outcome result = fightOnce(ring, a, b, level, seed + unsigned(i), watches);
    seconds.push_back(result.seconds);
    open += result.seconds == 180;
    if (result.winner >= 0) ++wins[result.winner];
    for (int side : {0, 1})
      for (auto [move, loss] : result.damage[side]) damage[side][move] += loss;
  }
  std::ranges::sort(seconds);
  std::printf("%g %d : %d %g, %.0f seconds (%.0f to %.0f), %d open\n", a.first.number(), wins[0], wins[1],
              b.first.number(), seconds[seconds.size() / 2], seconds.front(), seconds.back(), open);
  for (int side : {0, 1}) {
    std::printf("  %g:", (side ? b : a).first.number());
    for (auto [move, loss] : damage[side]) std::printf(" move %g %.0f%%", move, loss / sumOf(damage[side]) * 100);
    std::puts("");
  }
}

// ---- the balance of all ---------------------------------------------------------------------------------------------

struct Record {
  const Species* who;
  int fights = 0, wins = 0;
  double seconds = 0;
  std::map<State, double> damage{}; // in healths of its foes
  std::map<State, int> uses{};
};

struct Bout {
  size_t a, b;
  int level;
  unsigned seed;
  Outcome result{};
};

// Leaders come from all stages: each meets those that are about as strong. The golden among the armoured meet Megas.
static bool arePeers(const Species& a, const Species& b)
{
  auto strength = [](const Species& s) {
    return s.base.hp + s.base.attack + s.base.specialAttack + s.base.defence + s.base.specialDefence;
  };
  auto stage = [&](const Species& s) { return s.stage == Growth::Armor && strength(s) > 600 ? Growth::Mega : s.stage; };
  return stage(a) == stage(b) && (a.stage != Growth::Leader || std::abs(strength(a) - strength(b)) < 100);
}

static std::vector<Bout> drawBouts(const std::vector<Record>& all, double least, double most, int each, unsigned seed)
{
  Chance dice(seed);
  Current<Chance>::Use inUse{dice};
  std::vector<Bout> bouts;
  for (size_t a = 0; a < all.size(); ++a) {
    if (all[a].who->id.number() < least || all[a].who->id.whole() > most) continue;
    std::vector<size_t> peers;
    for (size_t b = 0; b < all.size(); ++b)
      if (b != a && arePeers(*all[a].who, *all[b].who)) peers.push_back(b);
    for (int i = 0; i < each && !peers.empty(); ++i) {
      Bout bout{a, peers[size_t(randomWhole(0, int(peers.size()) - 1))], pick({5, 15, 30, 50, 75, 100}), ++seed};
      if (i % 2) std::swap(bout.a, bout.b);
      bouts.push_back(bout);
    }
  }
  return bouts;
}

static void fightAll(std::vector<Bout>& bouts, const std::vector<Record>& all)
{
  onAllCores<Ring>(bouts, [&](Ring& ring, Bout& bout) {
    bout.result = fightOnce(ring, {all[bout.a].who->id, 1}, {all[bout.b].who->id, 1}, bout.level, bout.seed);
  });
}

// Each move's share of all damage, and what one use of it takes of a foe's health.
static std::string sharesOf(const std::map<State, double>& damage, const std::map<State, int>& uses)
{
  std::string text;
  for (auto [move, loss] : damage) {
    char piece[60];
    int length = move ? std::snprintf(piece, sizeof piece, "  move %g %2.0f%%", move, loss / sumOf(damage) * 100) : 0;
    auto used = uses.find(move);
    if (move && used != uses.end() && used->second)
      std::snprintf(piece + length, sizeof piece - size_t(length), " (%.1f)", 100 * loss / used->second);
    if (length) text += piece;
  }
  return text;
}

struct Lengths {
  std::vector<double> seconds;

  double at(double share) const { return seconds[size_t(share * double(seconds.size() - 1))]; }
  void print(const char* what, int number)
  {
    std::ranges::sort(seconds);
    auto isFair = [](double s) { return s >= 15 && s <= 120; };
    std::printf("%s %-3d %6zu fights last %3.0f seconds, 1%% below %2.0f, 1%% above %3.0f; %.1f%% from 15 to 120\n",
                what, number, seconds.size(), at(.5), at(.01), at(.99),
                100. * double(std::ranges::count_if(seconds, isFair)) / double(seconds.size()));
  }
};

static bool isOdd(double shareOfWins) { return shareOfWins < 0.2 || shareOfWins > 0.8; }

// Among six hundred, a few always look odd by chance: whoever does fights ten times as often again.
static void lookAgain(Record& suspect, const std::vector<Record>& all, int each, unsigned seed)
{
  double id = suspect.who->id.number();
  std::vector<Bout> bouts = drawBouts(all, id, id, 10 * each, seed + 1'000'000);
  fightAll(bouts, all);
  auto isWon = [&](const Bout& b) { return b.result.winner >= 0 && &all[b.result.winner ? b.b : b.a] == &suspect; };
  suspect.wins += int(std::ranges::count_if(bouts, isWon));
  suspect.fights += int(bouts.size());
  for (const Bout& bout : bouts) suspect.seconds += bout.result.seconds;
}

static void balance(double least, double most, int each, unsigned seed, bool tellsAll)
{
  std::vector<Record> all;
  for (const Species& species : allSpecies())
    if (species.id.number() == species.id.whole()) all.push_back({&species});
  std::vector<Bout> bouts = drawBouts(all, least, most, each, seed);
  fightAll(bouts, all);

  Lengths lengths;
  std::map<int, Lengths> byStage, byLevel;
  std::map<State, double> damage, decided; // first, second, special; odd moves count as the technique they belong to
  for (const Bout& bout : bouts) {
    const Outcome& result = bout.result;
    for (Lengths* list : {&lengths, &byStage[int(all[bout.a].who->stage)], &byLevel[bout.level]})
      list->seconds.push_back(result.seconds);
    for (int side : {0, 1}) {
      Record& own = all[side ? bout.b : bout.a];
      ++own.fights;
      own.wins += result.winner == side;
      own.seconds += result.seconds;
      std::map<State, double> byTechnique;
      for (auto [move, loss] : result.damage[side]) {
        State technique = move < first ? 0 : std::floor(move);
        own.damage[technique] += loss;
        byTechnique[technique] += loss / sumOf(result.damage[side]);
      }
      for (auto [move, times] : result.uses[side])
        if (move >= first) own.uses[std::floor(move)] += times;
      for (auto [move, share] : byTechnique) {
        damage[move] += share * sumOf(result.damage[side]);
        if (result.winner == side && share > 0.5) ++decided[move];
      }
    }
  }
  for (auto& [stage, some] : byStage) some.print("stage", stage);
  for (auto& [level, some] : byLevel) some.print("level", level);
  lengths.print("all", int(all.size()));
  std::map<State, int> uses;
  for (const Record& r : all)
    for (auto [move, times] : r.uses) uses[move] += times;
  std::printf("damage by technique, and of one use: %s\n", sharesOf(damage, uses).c_str());
  std::printf("more than half of the winner's damage came from");
  for (auto [move, count] : decided) {
    std::printf("  %g: %.0f%%", move, 100 * count / double(bouts.size()));
    if (count * 2 > double(bouts.size())) fault("\ntechnique %g decides most fights alone", move);
  }
  std::puts("");

  for (Record& r : all)
    if (double id = r.who->id.number(); id >= least && id <= most && isOdd(r.wins / (r.fights + 1e-9)))
      lookAgain(r, all, each, seed);
  std::ranges::sort(all, {}, [](const Record& r) { return std::pair(r.who->stage, r.wins / (r.fights + 1e-9)); });
  for (const Record& r : all) {
    double share = r.wins / (r.fights + 1e-9), number = r.who->id.number();
    if (number < least || number > most || !(tellsAll || isOdd(share))) continue;
    faults += isOdd(share);
    std::printf("%5g %-22s stage %-2d wins %3.0f%% in %3.0f s %s\n", number, std::string(r.who->name).c_str(),
                int(r.who->stage), share * 100, r.seconds / r.fights, sharesOf(r.damage, r.uses).c_str());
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
