#include "art/ground/layout.h"

#include <gtest/gtest.h>

TEST(Ground, BearsPlantsWhereItIsNoFloor)
{
  auto treesOn = [](const std::string& soil) {
    return art::readSketch("size 600 600\nground " + soil + "\ngrove T 10 300 300 200 200\n").plants.size();
  };
  for (const char* soil : {".", ",", ":", "*", "^"}) EXPECT_GT(treesOn(soil), 0u) << soil;
  for (const char* soil : {"~", "=", "#"}) EXPECT_EQ(treesOn(soil), 0u) << soil;
}
