// What lasts until another save is loaded or a new game starts.
#pragma once
#include "platform/current.h"
#include "state/numbered.h"

struct Decorations { // of the home; they have a file of their own
  Numbered<int, 0, 12> Deco; // the item placed, 0 for none
  Numbered<double, 0, 12> DecoX, DecoX_scale, DecoDepth;
  double Deco_Xpos = 0;
  int DecoCount = 0;

  Decorations()
  {
    for (double& scale : DecoX_scale) scale = 1;
    for (double& depth : DecoDepth) depth = 50;
  }
};

struct Session {
  int gameSaveSlot = 0;
  bool isPlaying = false; // a save is loaded or a new game has begun; false in the menus before that
  bool CanRecover = false; // the room lets the active creature regain health and energy
  bool Chat = false; // a window or scene holds everything else still; cleared when a room starts
  int pacienceTimer = 9000;
  double XpBooster = 1;
  int XpBoosterTimer = 0;
  Decorations decorations;
};

inline constexpr Current<Session> session;
