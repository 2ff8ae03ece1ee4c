#include "art/ground/layout.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

TEST(Ground, BearsPlantsWhereItIsNoFloor)
{
  auto treesOn = [](const std::string& soil) {
    return art::readSketch("size 600 600\nground " + soil + "\ngrove T 10 300 300 200 200\n").plants.size();
  };
  for (const char* soil : {".", ",", ":", "*", "^"}) EXPECT_GT(treesOn(soil), 0u) << soil;
  for (const char* soil : {"~", "=", "#"}) EXPECT_EQ(treesOn(soil), 0u) << soil;
}

TEST(Ground, LeavesPathsFreeOnWhateverElseWouldGrowThere)
{
  for (std::string soil : {"=", "^", "b"}) {
    art::Layout yard = art::readSketch("size 600 600\nground .\nway " + soil +
                                       " 40 0,300 600,300\ngrove T 40 300 300 250 90\none T 300 300\n");
    EXPECT_GT(yard.plants.size(), 9u);
    EXPECT_EQ(std::ranges::count_if(yard.plants, [](const art::Plant& p) { return std::abs(p.y - 300) < 15; }), 1)
        << soil << ": only what was put there by hand";
  }
}
