/*
 * Plays the first day in rounds, each of which attends and then answers a question, picks an egg
 * at random or taps what the arrow aims at, until the quest reaches knowsHome or twenty minutes
 * are over.
 */
#include "journey/first_day.h"

#include "frame/popups.h"
#include "journey/ways.h"
#include "story/lives/guide.h"

namespace journey {

void followGuide()
{
  using namespace story;
  goHome();
  for (long end = now() + 20 * minute; home < knowsHome; wait(second)) {
    if (now() > end) throw Stuck("The first day does not end");
    attend();
    auto* arrow = oldest<obj_target>();
    if (auto* asked = oldest<obj_Warning_Yes_No>()) push(asked->question.yes);
    else if (auto eggs = seen("obj_ChooseEgg"); !eggs.empty()) tap(*eggs[size_t(drawn(0, int(eggs.size()) - 1))]);
    else if (arrow && arrow->aim) tap(*arrow->aim), wait(2 * second);
  }
  if (auto* guide = oldest<obj_TutorialMaelis>(); guide && guide->awaitsTap() && guide->hasNews) talkTo(*guide);
}

}
