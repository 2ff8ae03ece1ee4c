#include "town/keeper_lines.h"

#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "state/quests.h"
#include "town/plan.h"
#include "town/store.h"

#include <algorithm>
#include <cctype>

namespace {

// One line. {name} is the Keplar, {lack} what is missing; {LACK} for those who shout.
struct Said {
  std::vector<const char*> wordings; // one of them, by chance
  const Keeper* keeper = nullptr; // left out: that of the store

  Said(const char* words) : wordings{words} {}
  Said(const Keeper& keeper, const char* words) : wordings{words}, keeper(&keeper) {}
  explicit Said(std::vector<const char*> wordings, const Keeper* keeper) : wordings(wordings), keeper(keeper) {}
};
using Talk = std::vector<Said>;
Talk oneOf(std::vector<const char*> wordings, const Keeper* keeper = nullptr) { return {Said(wordings, keeper)}; }

// A store may have several rows. For each moment, the first one counts that holds and has something to say.
struct Voice {
  std::vector<int> stores;
  bool (*holds)() = [] { return true; };
  Talk greeting = {}, farewell = {}, noBits = {}, noMaterials = {}, thanks = {};
  void (*onFarewell)() = nullptr;
};

constexpr int silkSkin = 1;

bool isInCity() { return &stage->room() == &room_Server_City; }
bool hasNoStoreYet() { return !quests::firstStore.isClosed(); }

bool bakeryCanReturn()
{
  return quests::littleAdmirer.isClosed() && save->City_NPC_count >= 6 && quests::bakeryComesHome == 0;
}
bool plotIsFree() { return !isInCity() && quests::littleAdmirer.isClosed() && quests::emporium == 0; }
bool fishmongerHasOpened() { return quests::threeFish.isClosed() && !quests::luresMoveIn.isClosed(); }
bool ownsAllSilks()
{
  return !save->SkinUnlocked[silkSkin] && quests::badGirls.isClosed() &&
         std::ranges::all_of(shelfOfMerchant(stores::silks), [](int item) { return save->Mitem[item] >= 5; });
}

const std::vector<Voice>& voices()
{
  // clang-format off
  static const std::vector<Voice> rows = {
#include "town/keeper_lines.inc"
  };
  // clang-format on
  return rows;
}

const Voice* voiceFor(int store, Talk Voice::*moment)
{
  for (const Voice& voice : voices())
    if (std::ranges::count(voice.stores, store) && !(voice.*moment).empty() && voice.holds()) return &voice;
  return nullptr;
}

void fillIn(std::string& words, std::string_view gap, std::string_view value)
{
  if (size_t at = words.find(gap); at != words.npos) words.replace(at, gap.size(), value);
}

std::string shouted(std::string_view words)
{
  std::string loud(words);
  for (char& letter : loud) letter = char(std::toupper(static_cast<unsigned char>(letter)));
  return loud;
}

std::vector<Remark> remarks(int store, Talk Voice::*moment, std::string_view missing = "")
{
  std::vector<Remark> all;
  if (const Voice* voice = voiceFor(store, moment))
    for (const Said& said : voice->*moment) {
      std::string words = ::oneOf(said.wordings);
      fillIn(words, "{lack}", missing);
      fillIn(words, "{LACK}", shouted(missing));
      fillIn(words, "{name}", save->KeplarName);
      all.push_back({said.keeper ? said.keeper : &findStore(store)->keeper, words});
    }
  return all;
}

void say(const std::vector<Remark>& lines)
{
  for (const auto& [keeper, words] : lines)
    NewTextBox({.portrait = keeper->portrait, .speaker = std::string(keeper->name), .message = words});
}

}

void Amb_Open_Store(int store) { say(remarks(store, &Voice::greeting)); }

void Amb_Close_Menu(int store)
{
  const Voice* voice = voiceFor(store, &Voice::farewell);
  say(remarks(store, &Voice::farewell));
  if (voice && voice->onFarewell) voice->onFarewell();
}

void Amb_No_Money(int store, std::string_view missing) { say(remarks(store, &Voice::noBits, missing)); }

void Amb_No_Craft_Materials(int store, std::string_view missing) { say(remarks(store, &Voice::noMaterials, missing)); }

void announceUpgrade(Business business)
{
  bool isHere = &town::buildingOf(business).place.room == &stage->room();
  std::string words = std::string(rowOf(business).title) + " will be upgraded shortly. " +
                      (isHere ? "Stand well back! It will hold. I have checked."
                              : "That is in Log-In Village. I shall be back before you have blinked twice.");
  say({{&findStore(constructionSite)->keeper, words}});
}

std::vector<Remark> Amb_Bought_Item(int store) { return remarks(store, &Voice::thanks); }

bool hasNewsOnLeaving(int store)
{
  const Voice* voice = voiceFor(store, &Voice::farewell);
  return voice && voice->onFarewell && store != stores::silks;
}
