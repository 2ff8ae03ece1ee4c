// Tries every way through the story; see tests/story/explorer.h. Exits with 1 when it has found a fault.
//
//     build/explore 33 17                    tells all that is said and done in these quests
//     build/explore 33 --pictures DIR        and saves the view at every line
//     build/explore --all                    only the faults, of all quests; names whoever is never met
#include "story/explorer.h"

#include <atomic>
#include <filesystem>
#include <iostream>
#include <thread>

using namespace explorer;

namespace {

auto picturesIn(const std::string& folder)
{
  std::filesystem::create_directories(folder);
  return [folder, seen = std::make_shared<std::set<std::string>>()](Player& player, const std::string& line) {
    if (!seen->insert(line).second) return;
    player.wait(3);
    player.picture(folder + "/" + std::to_string(1000 + seen->size()).substr(1) + ".png");
  };
}

std::set<std::string> exploreAll()
{
  std::vector<Explorer> explorers(std::clamp(std::thread::hardware_concurrency() / 2, 1U, 4U));
  std::atomic<size_t> next = 0;
  {
    std::vector<std::jthread> threads;
    for (Explorer& explorer : explorers)
      threads.emplace_back([&] {
        for (size_t i; (i = next++) < rows.size();)
          if (rows[i].stretches.empty()) explorer.explore(rows[i]);
      });
  }
  std::set<std::string> faults;
  for (Explorer& explorer : explorers) faults.merge(explorer.faults);
  for (const story::Place& place : story::Cast::all())
    if (std::ranges::none_of(explorers, [&](const Explorer& explorer) { return explorer.met.contains(&place); }))
      faults.insert(nameOf(place) + " in " + std::string(place.where.room.name) +
                    " is met in no row of tests/story/quests.h");
  return faults;
}

}

int main(int count, char** words)
{
  Explorer explorer;
  std::vector<const QuestRow*> chosen;
  bool isAll = false;
  for (int i = 1; i < count; i++) {
    std::string word = words[i];
    if (word == "--all") isAll = true;
    else if (word == "--pictures" && i + 1 < count) explorer.onLine = picturesIn(words[++i]);
    else if (const QuestRow* quest = findQuest(word)) chosen.push_back(quest);
    else return std::cerr << "No quest is called " << word << ".\n", 2;
  }
  if (!isAll && chosen.empty()) return std::cerr << "Which quest?\n", 2;
  for (const QuestRow* quest : chosen) {
    if (quest->stretches.empty()) explorer.explore(*quest);
    for (const std::string& stretch : wordsOf(quest->stretches)) explorer.explore(*findQuest(stretch));
  }
  if (isAll) explorer.faults.merge(exploreAll());
  std::cout << explorer.report;
  for (const std::string& fault : explorer.faults) std::cout << "FAULT: " << fault << "\n";
  return !explorer.faults.empty();
}
