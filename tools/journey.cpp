// Plays the game from the first egg on, with nothing but pointer and keys. The player lives in tests/journey.
#include "journey/first_day.h"
#include "journey/partner.h"
#include "journey/ways.h"

#include <iostream>

int main()
{
  using namespace journey;
  Person somebody({});
  try {
    beginPlaying();
    followGuide();
    takeBreak(std::chrono::hours{20});
    Result earned = earn(1000);
    std::cout << "After " << now() / minute << " minutes: level " << partner().level << ", " << save->EnemiesDefeated
              << " wins, " << save->Money << " Bits. " << earned.waitsFor << "\n";
  } catch (const Stuck& stuck) {
    return std::cout << stuck.what() << "\n", 1;
  }
}
