#include "frame/clock.h"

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
