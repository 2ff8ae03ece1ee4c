// What the checks of the arena share. Each names what is wrong through fault().
#pragma once
#include "battle/ring.h"

#include <atomic>
#include <cstdio>
#include <thread>
#include <vector>

inline int faults = 0;
template <class... A> void fault(const char* text, A... a)
{
  ++faults;
  std::printf(text, a...);
  std::puts("");
}

// Calls work(bench, job) for every job, on all cores. Each core has a Bench of its own, such as a Ring.
template <class Bench, class Job, class Work> void onAllCores(std::vector<Job>& jobs, Work work)
{
  std::atomic<size_t> next = 0;
  std::vector<std::jthread> cores;
  for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i)
    cores.emplace_back([&] {
      Bench bench;
      for (size_t at; (at = next++) < jobs.size();) work(bench, jobs[at]);
    });
}

inline constexpr std::initializer_list<Condition> everyCondition{
    Condition::Burn,     Condition::Freeze,      Condition::Poison,     Condition::Paralysis,
    Condition::DataLoss, Condition::LowMemory,   Condition::SevereBurn, Condition::StrongPoison,
    Condition::Love,     Condition::Waterblight, Condition::Sleep,      Condition::Malware};
inline constexpr std::initializer_list<battle::Field> everyField{
    battle::plain,  battle::aquatic, battle::scorched,   battle::cold,     battle::natural,
    battle::stony,  battle::bestial, battle::greenhouse, battle::darkness, battle::stormy,
    battle::sacred, battle::arid,    battle::industrial, battle::swampy,   battle::draconic};

void checkBosses(double leastId, double mostId, unsigned seed);
void checkAbilities(double leastId, double mostId, unsigned seed);
void weighAbilities(double leastId, double mostId, int fights, unsigned seed); // their wins with and without

void balance(double leastId, double mostId, int fightsOfEach, unsigned seed, bool tellsAll);
// Both in their skins, one pair again and again.
void compare(battle::Ring&, std::pair<Id, int> a, std::pair<Id, int> b, int level, int fights, unsigned seed,
             bool watches);
