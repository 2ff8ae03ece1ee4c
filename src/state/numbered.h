// An array whose first index is the one that the rest of the game counts from.
#pragma once
#include <array>
#include <cassert>
#include <cstddef>
#include <cstdio>

template <class T, int first, int last> class Numbered {
public:
  static constexpr int from = first, to = last;

  T& operator[](int i) { return values[place(i)]; }
  const T& operator[](int i) const { return values[place(i)]; }
  auto begin() { return values.begin(); }
  auto end() { return values.end(); }
  auto begin() const { return values.begin(); }
  auto end() const { return values.end(); }

private:
  static size_t place(int i)
  {
    bool isInside = i >= first && i <= last;
    if (!isInside) std::fprintf(stderr, "%d is asked for, of %d to %d\n", i, first, last);
    assert(isInside);
    return size_t(i - first);
  }
  std::array<T, last - first + 1> values{};
};
