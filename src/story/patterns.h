// Lives that many lead, each a row of lines. A row stands in a cast like any life:
//
//     const Errand pliodrova{.who = {71}, .quest = mushrooms, .asks = {"...", "..."}, ...};
//
// Each goes on from every step that it writes, and takes and gives nothing twice. Whoever does not fit a row gets a life
// of its own, which may still use the pieces at the end of this file.
#pragma once
#include "story/cast.h"

namespace story {

using When = std::function<bool()>;
When during(Quest, double firstStep, double lastStep);
When from(Quest, double step); // also when it is closed
When after(Quest);
When hasBeaten(int opponents);
bool isCityFree(); // of the giant: now its quests begin
bool cityCounts(int residents); // at least, and is free

// For those who stand there early, and send the Keplar away.
struct NotYet {
  When isReady = nullptr;
  Lines lines = {};
};

// The end of a giver: it writes a step, gives what it has to give, and leaves for a town.
struct Joining {
  Town town = Town::City;
  double step = 0;
  bool closes = false; // the quest; otherwise the first talk in town does
  Goods gift = {};
  int people = 1;
  const char* words = nullptr; // see Npc::join
};

// ---- talker: the first talk that applies, or small talk -------------------------------------------------------------

struct Talk {
  When when;
  Lines lines;
  std::function<void(Npc&)> then = nullptr; // when all is read
  bool isNews = false; // shows the balloon
  std::function<Act<>(Npc&)> goesOn = nullptr; // a question, a service, a scene
};
Talk firstTalk(Quest, Lines, int store = 0); // of a newcomer: closes its quest, and opens its store if it has one
Talk hint(Quest, double step, double next, When isDue, Lines); // moves an arc on
Talk service(std::function<Act<>(Npc&)>); // whenever nothing before it applies

struct Talker {
  Who who;
  std::vector<Talk> talks = {};
  std::vector<Lines> smallTalk = {}; // one of these, by chance
  When stays = nullptr; // gone as soon as this is over
  Life operator()(Actor&) const;
};

// ---- shopkeeper: a first talk, and its store from then on -----------------------------------------------------------

struct Shopkeeper {
  Who who;
  Quest quest;
  int store;
  Lines welcome;
  Life operator()(Actor&) const;
};

// ---- joiner: one talk, and off to town ------------------------------------------------------------------------------

struct Joiner {
  Who who;
  Quest quest;
  NotYet notYet = {};
  Lines lines;
  std::optional<double> talked = {}; // the step that the tap writes
  Joining joins;
  Life operator()(Actor&) const;
};

// ---- errand: step 1 asked, 2 given ----------------------------------------------------------------------------------

struct Request {
  Lines reminder; // before the question; says again what, how many and where
  Offer offer;
  Lines declined = {}, tooFew = {}; // without words of its own, too few is like declined
};

struct Errand {
  Who who;
  Quest quest;
  NotYet notYet = {};
  Lines asks;
  Request request;
  Lines thanks;
  Joining joins;
  Life operator()(Actor&) const;
};

// ---- duellist: step 1 offered, 2 accepted ---------------------------------------------------------------------------

struct Duellist {
  Who who;
  Quest quest;
  NotYet notYet = {};
  Lines challenge; // before the first question
  Lines again; // before every later one
  Lines afterLoss = {}; // instead, once they have fought
  Duel duel;
  Lines declined = {}, accepted;
  void (*lastMoment)() = nullptr; // before the fight
  Lines keplarLost, keplarWon;
  Joining joins;
  Life operator()(Actor&) const;
};

// ---- founder: first talk, materials, building, store ----------------------------------------------------------------

struct Founder {
  Who who;
  Quest quest;
  double asked; // the step after the first talk; the next one means built
  Lines asks;
  Request request;
  Lines thanks;
  Goods gift = {};
  town::Building building;
  Lines opening;
  int store;
  bool isUrgent = false; // keeps its balloon all the while
  Life operator()(Actor&) const;
};

// ---- pieces ---------------------------------------------------------------------------------------------------------

// For the balloon of whoever asks for goods: it goes for the rest of the visit in which it has asked.
inline auto needsGoods(Quest quest, double asked)
{
  return [=, reminds = quest == asked] { return reminds || quest != asked; };
}

Act<bool> receive(Npc&, const Request&); // true within the answer that hands it over: write the step at once
void join(Npc&, Quest, const Joining&);
Act<> build(Npc&, town::Building); // behind a curtain; the save says already that it stands

// Stands before a store of any kind, and opens it when tapped. Its ID is the number of the store. That of the
// construction site also builds what has been paid for.
struct obj_Vendedor_Cidade : Kind<obj_Vendedor_Cidade, Actor> {
  obj_Vendedor_Cidade() { role = Vendor; }
};
Life vendor(Actor&); // for a cast, in the role of a Vendor
void becomeVendor(Other, int store); // the one who lived is gone with this scene

}
