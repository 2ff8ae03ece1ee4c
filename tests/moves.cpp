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

TEST(Moves, BeamsStrikeAllAlongTheirWayAndNoFarther)
{
  Ring ring;
  for (auto [ahead, height, isHit] : {std::tuple{60, 0, true}, {200, 0, true}, {200, 60, true}, {300, 0, false}}) {
    ring.match(209, 1, 28, 1, 20, 1);
    Fighter &siplez = *ring.now.player, &target = *ring.now.opponent;
    double whole = target.hp;
    ring.now.startSpecial(siplez);
    for (int step = 0; step < 80; ++step) {
      target.enter(rest);
      target.timer = 9;
      target.x = siplez.x + ahead;
      target.y = floorLine - height;
      ring.step();
    }
    EXPECT_EQ(target.hp < whole, isHit) << ahead << " ahead, " << height << " up";
  }
}
