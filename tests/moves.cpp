#include "ring.h"

#include <gtest/gtest.h>
#include <iterator>

using namespace battle;

static std::vector<std::string> words(const std::string& text)
{
  std::istringstream in(text);
  return {std::istream_iterator<std::string>(in), {}};
}
static bool isAlike(const std::string& a, const std::string& b) // numbers up to a rounding
{
  double number = std::atof(a.c_str());
  return a == b || (number != 0 && std::abs(number - std::atof(b.c_str())) < 0.11);
}

// What the moves make, worked out apart from the code: "id skin move foe: kind step x y ..."
TEST(Moves, MakeWhatTheyShouldWhenAndWhereTheyShould)
{
  std::istringstream known(
#include "known_moves.inc"
  );
  Ring ring;
  for (std::string line; std::getline(known, line);) {
    if (line.empty()) continue;
    size_t colon = line.find(':');
    std::vector<std::string> head = words(line.substr(0, colon)), wanted = words(line.substr(colon + 1));
    double id = std::stod(head[0]), move = std::stod(head[2]);
    std::string text = ring.tryMove(id, std::stoi(head[1]), move, {.foeHurt = head[3] == "hurt"});
    std::vector<std::string> made = words(text);
    EXPECT_TRUE(std::ranges::equal(wanted, made, isAlike)) << line << "\ngives" << text;
  }
}
