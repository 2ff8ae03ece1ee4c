// Lets a random tapper play, and tells of crashes, locks and lost creatures:
//
//     build/endure --games 200          so many games of 50,000 steps, from new, early and late ones by turns
//     build/endure --start late --room room_Loja --seed 3 --steps 900 --picture stuck.png      one that a message named
//
// With --keys, rooms are left by keys alone.
#include "tapper.h"

#include <iostream>

int main(int count, char** words)
{
  std::map<std::string, std::string> options{{"--start", ""},  {"--room", "room_MainRoom"},
                                             {"--seed", "1"},  {"--steps", "50000"},
                                             {"--games", "1"}, {"--picture", ""}};
  Tapper::Wish wish;
  for (int i = 1; i < count; i++) {
    std::string word = words[i];
    if (word == "--keys") wish.leavesByKeys = true;
    else if (options.contains(word) && i + 1 < count) options[word] = words[++i];
    else return std::cerr << "Nobody knows " << word << "; see the head of tools/endure.cpp.\n", 2;
  }
  wish.room = Room::find(options["--room"]);
  if (!wish.room) return std::cerr << "There is no " << options["--room"] << ".\n", 2;

  long steps = 0, faults = 0;
  std::set<std::string_view> met;
  for (int game = 0; game < std::stoi(options["--games"]); game++) {
    constexpr const char* starts[] = {"late", "early", "late", "new", "late"};
    wish.seed = std::stoul(options["--seed"]) + uint64_t(game);
    wish.start = options["--start"].empty() ? starts[wish.seed / 2 % std::size(starts)] : options["--start"];
    Tapper tapper(wish);
    try {
      tapper.play(std::stol(options["--steps"]));
    } catch (const Tapper::Fault& fault) {
      faults++;
      std::cout << fault.what() << std::endl;
    }
    if (!options["--picture"].empty()) tapper.picture(options["--picture"]);
    steps += stage->steps();
    met.merge(tapper.met);
  }
  std::cout << steps << " steps, " << faults << " faults. Seen:";
  for (std::string_view name : met) std::cout << " " << name;
  std::cout << "\n";
  return faults > 0;
}
