// What the checks of the arena share. Each names what is wrong through fault().
#pragma once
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

void checkBosses(double leastId, double mostId, unsigned seed);
