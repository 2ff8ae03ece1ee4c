// What lasts until another save is loaded or a new game starts.
#pragma once
#include "platform/current.h"

struct Session {
  int gameSaveSlot = 0;
  bool CanRecover = false; // the room lets the active creature regain health and energy
  bool Chat = false; // a window or scene holds everything else still; cleared when a room starts
  int pacienceTimer = 9000;
  double XpBooster = 1;
  int XpBoosterTimer = 0;
};

inline constexpr Current<Session> session;
