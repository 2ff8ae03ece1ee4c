// One creature or egg that the Keplar owns. Moving it is an assignment. The names are those of the save file, which is
// how everybody finds them.
#pragma once
#include "data/id.h"

#include <string>

struct Creature {
  static constexpr int nobody = -1;

  std::string VekkName, OGName; // nickname; name of the species or egg
  Id vekk = nobody; // species; an egg's kind lies from 0 up to 1; nobody: the slot is free, and all else means nothing
  int EvoStage = 1, family = 0, atribute = 0, ElemAttribute = 10; // see data/species.h
  int Skin = 1;
  double Size = 0;
  bool IsSoukar = false, IsFavorite = false, Disponivel = true, CanEVOLVE = true;

  // Care
  double fome = 0; // hunger: above 100 hungry, 300 very hungry, 650 starving
  double doente = 0; // sickness: from 20 sick, 40 very sick, 60 dying
  double machucado = 0; // injury: above 0 injured
  double Belly = 0, Energy = 100, Bored = 0;
  double Friendship = 0; // up to 100; scolding can take it below 0
  double Xingo = 30; // times scolded
  int MaxPacience = 1, Pacience = 1;
  int FavoriteFood = 0, HatedFood = 0; // items
  bool knowFAVE = false, knowHATE = false;
  double age = 0, lifespan = 50;
  double Revert = 0; // rebirths
  double chanceToHurt = 50;

  // Strength. A stat is (base + individual value) * level + training + held item.
  int level = 1;
  double xp = 0, Maxxp = 125;
  double maxhpBASE = 0, atkBASE = 0, spatkBASE = 0, defBASE = 0, spdefBASE = 0, spirit = 0;
  double hpIV = 0, atkIV = 0, spatkIV = 0, defIV = 0, spdefIV = 0;
  double hpTRAIN = 0, atkTRAIN = 0, spatkTRAIN = 0, defTRAIN = 0, spdefTRAIN = 0, spiritTRAIN = 0;
  int HeldItem = 0;
  double HI_HP_PLUS = 0, HI_Atk_PLUS = 0, HI_SpAtk_PLUS = 0, HI_Def_PLUS = 0, HI_SpDef_PLUS = 0;
  double maxhp = 1, atk = 0, spatk = 0, def = 0, spdef = 0;
  double hp = 1;
  int AtkFX = 0, SpAtkFX = 0; // conditions that its attacks carry

  // Family points and battles
  double dr = 0, bt = 0, in = 0, hl = 0, br = 0, aq = 0, mc = 0, dk = 0, pl = 0;
  int TotalBattles = 0, vitoria = 0, derrota = 0;

  bool isNobody() const { return vekk == nobody; }
  bool isEgg() const { return vekk >= 0 && vekk < 1; }
  bool isCreature() const { return vekk >= 1; }
};

// Brings its stats in step with level, training and held item. Health never stands above its maximum.
void recompute(Creature&);
