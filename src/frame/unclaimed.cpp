#include "frame/unclaimed.h"

#include "stage/stage.h"

namespace {

// A chain and no container: it must still stand for the save that is written while the thread ends.
thread_local Unclaimed* first = nullptr;

}

Unclaimed::Unclaimed() : next(std::exchange(first, this)) {}

Unclaimed::~Unclaimed()
{
  Unclaimed** link = &first;
  while (*link != this) link = &(*link)->next;
  *link = next;
}

std::unique_ptr<Save> Unclaimed::addedTo(const Save& running)
{
  auto copy = std::make_unique<Save>(running);
  Chance dice{uint64_t(stage->steps())};
  Current<Save>::Use useCopy(*copy);
  Current<Chance>::Use useDice(dice);
  for (const Unclaimed* thing = first; thing; thing = thing->next)
    if (thing->owner == &running) thing->claim();
  return copy;
}
