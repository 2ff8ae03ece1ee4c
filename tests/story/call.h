// One call on one character, for tests of what the explorer does not look at.
#pragma once
#include "story/explorer.h"

namespace explorer {

// Pockets are full, the first answer is given and every fight is won, unless the decisions say otherwise (see Visit).
struct Call {
  QuestRow row;
  std::vector<int> decisions;
  std::optional<Visit> visit;

  Call(std::string who, const char* needs, void (*prepare)(Player&) = nullptr, std::vector<int> decided = {})
      : row{.name = "call", .cast = who, .prepare = prepare, .givesAgain = true}, decisions(std::move(decided))
  {
    State state;
    fulfil(state, needs);
    visit.emplace(row, state, decisions);
    for (const story::Place& place : story::Cast::all())
      if (nameOf(place) == who && place.isThere()) {
        visit->meet(place);
        break;
      }
  }
  bool heard(std::string_view words) const
  {
    return std::ranges::any_of(visit->events,
                               [&](const std::string& event) { return event.find(words) != event.npos; });
  }
};

}
