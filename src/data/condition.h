// What an attack can leave behind. The numbers are those of the save file and of the pictures in spr_Status_Cond.
#pragma once

enum class Condition {
  None,
  Burn,
  Freeze,
  Poison,
  Paralysis,
  DataLoss = 9,
  LowMemory,
  SevereBurn = 13,
  StrongPoison,
  Love,
  Waterblight,
  Sleep,
  Malware
};
