/*
 * Lets a player wait and draw one step at a time, measures each step and files it under one of two
 * records with limits of their own. A step over its limit is reported at once with its room and
 * front window; sumUp gives the totals at the end.
 */
#include "journey/stopwatch.h"

#include "frame/popups.h"
#include "frame/transition.h"

#include <ctime>

namespace journey {

namespace {

struct MuteSpeakers : Speakers {
  bool work() override { return true; }
  void start(Voice, std::shared_ptr<const Recording>, bool, double) override {}
  void stop(Voice) override {}
  void set(Voice, double, double, bool) override {}
};

double millisecondsOfThread()
{
  timespec time;
  clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
  return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}

}

void Stopwatch::takeStep(Player& player)
{
  // Connected once, before the first measurement, so that sounds have somewhere to go without
  // being heard.
  if (!audio->isHeard()) audio->connect(std::make_unique<MuteSpeakers>());
  double began = millisecondsOfThread();
  player.wait();
  player.draw();
  double taken = millisecondsOfThread() - began;

  auto* curtain = oldest<obj_Transition>();
  // The first two steps behind the closed curtain may take 120 ms. From the third on, the limit
  // for steps in sight holds again.
  stepsCovered = curtain && curtain->hasCovered() ? stepsCovered + 1 : 0;
  Record& record = stepsCovered == 1 || stepsCovered == 2 ? hidden : inSight; // then it opens again
  record.steps++;
  record.longest = std::max(record.longest, taken);
  if (taken <= record.allowed) return;
  record.late++;
  out << "  " << int(taken) << " ms " << record.where << " in " << stage->room().name;
  if (Popup* front = Popup::top()) out << ", under " << front->kind().name;
  out << std::endl;
}

void Stopwatch::sumUp() const
{
  for (const Record& record : {inSight, hidden})
    out << record.steps << " steps " << record.where << ", " << record.late << " of them over " << record.allowed
        << " ms; the longest took " << int(record.longest) << std::endl;
}

}
