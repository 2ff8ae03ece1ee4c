// Large pictures are painted by several hands, each a band of rows; by one alone where no thread can be had.
#pragma once
#include <algorithm>
#include <future>
#include <thread>
#include <vector>

namespace art {

// Calls paint(from, end) for bands that cover all rows.
template <class Paint> void inBands(int rows, Paint paint)
{
  int hands = std::clamp(int(std::thread::hardware_concurrency()), 1, 8);
  std::vector<std::future<void>> others;
  for (int i = 1; i < hands; i++) others.push_back(std::async(paint, rows * i / hands, rows * (i + 1) / hands));
  paint(0, rows / hands);
  for (auto& other : others) other.get();
}

}
