// Who wins how often, how long it takes, and which moves decide it.
#include "checks.h"

#include <algorithm>
#include <map>

using namespace battle;

namespace {

using Who = std::pair<Id, int>;

struct Outcome {
  double seconds = 0;
  int winner = -1; // 0 or 1; neither, if time runs out or both fall
  std::map<State, double> damage[2]; // that each side has done, by its moves; 0 is all else
  std::map<State, int> uses[2];
};

Outcome fightOnce(Ring& ring, Who a, Who b, int level, unsigned seed, bool watches = false)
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

double sumOf(const std::map<State, double>& damage)
{
  double sum = 0;
  for (auto [move, loss] : damage) sum += loss;
  return sum;
}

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
bool arePeers(const Species& a, const Species& b)
{
  auto strength = [](const Species& s) {
    return s.base.hp + s.base.attack + s.base.specialAttack + s.base.defence + s.base.specialDefence;
  };
  auto stage = [&](const Species& s) { return s.stage == Growth::Armor && strength(s) > 600 ? Growth::Mega : s.stage; };
  return stage(a) == stage(b) && (a.stage != Growth::Leader || std::abs(strength(a) - strength(b)) < 100);
}

std::vector<Bout> drawBouts(const std::vector<Record>& all, double least, double most, int each, unsigned seed)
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
      Bout bout{a, oneOf(peers), pick({5, 15, 30, 50, 75, 100}), ++seed};
      if (i % 2) std::swap(bout.a, bout.b);
      bouts.push_back(bout);
    }
  }
  return bouts;
}

void fightAll(std::vector<Bout>& bouts, const std::vector<Record>& all)
{
  onAllCores<Ring>(bouts, [&](Ring& ring, Bout& bout) {
    bout.result = fightOnce(ring, {all[bout.a].who->id, 1}, {all[bout.b].who->id, 1}, bout.level, bout.seed);
  });
}

// Each move's share of all damage, and what one use of it takes of a foe's health.
std::string sharesOf(const std::map<State, double>& damage, const std::map<State, int>& uses)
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

bool isOdd(double shareOfWins) { return shareOfWins < 0.2 || shareOfWins > 0.8; }

// Among six hundred, a few always look odd by chance: whoever does fights ten times as often again.
void lookAgain(Record& suspect, const std::vector<Record>& all, int each, unsigned seed)
{
  double id = suspect.who->id.number();
  std::vector<Bout> bouts = drawBouts(all, id, id, 10 * each, seed + 1'000'000);
  fightAll(bouts, all);
  auto isWon = [&](const Bout& b) { return b.result.winner >= 0 && &all[b.result.winner ? b.b : b.a] == &suspect; };
  suspect.wins += int(std::ranges::count_if(bouts, isWon));
  suspect.fights += int(bouts.size());
  for (const Bout& bout : bouts) suspect.seconds += bout.result.seconds;
}

struct Totals {
  Lengths lengths;
  std::map<int, Lengths> byStage, byLevel;
  std::map<State, double> damage, decided; // first, second, special; odd moves count as the technique they belong to
};

// Also notes in its record what each has done.
Totals addUp(const std::vector<Bout>& bouts, std::vector<Record>& all)
{
  Totals sums;
  for (const Bout& bout : bouts) {
    const Outcome& result = bout.result;
    for (Lengths* list : {&sums.lengths, &sums.byStage[int(all[bout.a].who->stage)], &sums.byLevel[bout.level]})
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
        sums.damage[move] += share * sumOf(result.damage[side]);
        if (result.winner == side && share > 0.5) ++sums.decided[move];
      }
    }
  }
  return sums;
}

void judge(Totals& sums, const std::vector<Record>& all, size_t fights)
{
  for (auto& [stage, some] : sums.byStage) some.print("stage", stage);
  for (auto& [level, some] : sums.byLevel) some.print("level", level);
  sums.lengths.print("all", int(all.size()));
  std::map<State, int> uses;
  for (const Record& r : all)
    for (auto [move, times] : r.uses) uses[move] += times;
  std::printf("damage by technique, and of one use: %s\n", sharesOf(sums.damage, uses).c_str());
  std::printf("more than half of the winner's damage came from");
  for (auto [move, count] : sums.decided) {
    std::printf("  %g: %.0f%%", move, 100 * count / double(fights));
    if (count * 2 > double(fights)) fault("\ntechnique %g decides most fights alone", move);
  }
  std::puts("");
}

}

void balance(double least, double most, int each, unsigned seed, bool tellsAll)
{
  std::vector<Record> all;
  for (const Species& species : allSpecies())
    if (species.id.number() == species.id.whole()) all.push_back({&species});
  std::vector<Bout> bouts = drawBouts(all, least, most, each, seed);
  fightAll(bouts, all);
  Totals sums = addUp(bouts, all);
  judge(sums, all, bouts.size());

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

void compare(Ring& ring, Who a, Who b, int level, int fights, unsigned seed, bool watches)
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
