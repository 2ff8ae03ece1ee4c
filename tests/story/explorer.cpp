// What the explorer says about a quest that is sound, and about those that are not.
#include "story/explorer.h"

#include "story/patterns.h"

#include <gtest/gtest.h>

namespace {
using namespace story;

const Quest trial{105};
constexpr Goods stalks{5, 21};
const Opponent rixrova30{.species = 41, .level = 30, .boost = 5};

const Duellist duellist{.who = {60},
                        .quest = trial,
                        .challenge = {"You smell like somebody who fights."},
                        .again = {"Again?"},
                        .duel = {rixrova30, "No, thanks..."},
                        .accepted = {"Good."},
                        .keplarLost = {"Ha!"},
                        .keplarWon = {Pose{"d41_sad"}, "Oof."},
                        .joins = {.town = Town::Village, .step = 4, .closes = true}};
const Errand errand{.who = {60},
                    .quest = trial,
                    .asks = {"Stalks, please."},
                    .request = {{"Five of them."}, {stalks, "Not yet..."}, {"A pity."}},
                    .thanks = {"Thank you.", "I move in."},
                    .joins = {.town = Town::Village, .step = 3, .closes = true, .gift = {2, 1}}};

// Each forgets something.
template <int flaw> Life careless(Actor& body)
{
  Npc me(body, 13, flaw == 1 ? "d584_juggles" : "d584_idle");
  while (co_await me.tapped()) {
    if (trial == 1) continue;
    if (flaw == 2) trial = 1;
    if (flaw == 3) me.gift(stalks);
    const std::string words(flaw == 4 ? 60 : 1, 'W');
    co_await me.say<1>(words + " " + words + " " + words);
    while (flaw == 5) co_await me.steps(1);
    trial.close();
    if (flaw != 6) me.join(Town::Village);
  }
}

const Room room_Trial = define<room_Trial>({});
Script tried; // nobody, while other tests walk through this room
const Cast cast({{900,
                  Giver,
                  {room_Trial, 200, 200},
                  [](Actor& body) { return tried(body); },
                  [] { return tried && !trial.isClosed(); }}});

TEST(Explorer, PassesSoundQuestsAndNamesWhatOthersForgot)
{
  const struct {
    Script life;
    std::string fault;
  } cases[] = {{duellist, ""},
               {errand, ""},
               {careless<1>, "no picture is called d584_juggles"},
               {careless<2>, "no way leads to the end from q105=1"},
               {careless<3>, "before its step is written: +5 Vekkstalk"},
               {careless<4>, "more than two rows"},
               {careless<5>, "never ends"},
               {careless<6>, "another number of people"}};
  for (const auto& [life, fault] : cases) {
    tried = life;
    explorer::Explorer explorer;
    explorer.explore({.name = "105", .cast = "900", .village = 1});
    tried = nullptr;
    std::string found;
    for (const std::string& one : explorer.faults) found += one + "\n";
    if (fault.empty()) EXPECT_EQ(found, "") << explorer.report;
    else EXPECT_NE(found.find(fault), found.npos) << fault << " is not among:\n" << found;
  }
}

}
