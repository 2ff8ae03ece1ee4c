// Tells what the characters of a quest say and do at every step: build/explore QUEST [STEPS that it reaches elsewhere]
#include "story/explorer.h"

#include <iostream>

int main(int count, char** words)
{
  if (count < 2) return std::cerr << "Which quest?\n", 2;
  std::vector<double> starts;
  for (int i = 2; i < count; i++) starts.push_back(std::atof(words[i]));
  Explorer explorer;
  if (starts.empty()) starts = {0};
  explorer.explore(std::atoi(words[1]), starts);
  std::cout << explorer.report;
  for (const std::string& fault : explorer.faults) std::cout << "FAULT: " << fault << "\n";
  return !explorer.faults.empty();
}
