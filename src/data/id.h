// Numbers of species, eggs, dungeons and characters. Some have variants with a fraction (species 657.1, egg 0.201), so
// an Id counts thousandths: exact to compare, exact as a key. Files and tables write the decimal.
#pragma once
#include <cmath>
#include <compare>
#include <functional>

class Id {
public:
  constexpr Id() = default;
  constexpr Id(int number) : thousandths(number * 1000) {}
  constexpr Id(double number) : thousandths(int(number * 1000 + (number < 0 ? -0.5 : 0.5))) {}

  constexpr int whole() const { return thousandths / 1000; } // species 657.1 shares most with 657
  constexpr double number() const { return thousandths / 1000.0; }
  constexpr int inThousandths() const { return thousandths; }
  constexpr bool isWhole() const { return thousandths % 1000 == 0; }
  constexpr auto operator<=>(const Id&) const = default;

private:
  int thousandths = 0;
};

template <> struct std::hash<Id> {
  size_t operator()(Id id) const { return std::hash<int>()(id.inThousandths()); }
};
