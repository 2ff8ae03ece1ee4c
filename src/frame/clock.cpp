#include "frame/clock.h"

#include <algorithm>
#include <cstdio>

void obj_Temporeal::look()
{
  Moment now = platform->now();
  hora = int(std::chrono::floor<std::chrono::hours>(now - std::chrono::floor<std::chrono::days>(now)).count());
  night_ = hora > 19 || hora < 5;
}

bool isNight()
{
  auto* clock = oldest<obj_Temporeal>();
  return clock && clock->night_;
}

std::string string_countdown(long long microseconds)
{
  long long seconds = std::max(0LL, microseconds / 1'000'000);
  char text[40];
  std::snprintf(text, sizeof text, "%lld:%02lld:%02lld", seconds / 3600, seconds / 60 % 60, seconds % 60);
  return text;
}
