// Who can become whom, and who fuses into whom.
#pragma once
#include "data/species.h"

#include <initializer_list>
#include <string>
#include <vector>

struct Evolution {
  enum Care {
    Any,
    Well,
    Hungry,
    Hurt,
    Tired
  }; // what its stats panel must show; Well: satisfied, healthy, full of energy

  struct Points {
    Family family = Family::None;
    int least = 0;
  };

  Id from, into;
  int level; // the least, as all numbers below
  Points points[2] = {};
  int friendship = 0, wins = 0;
  Care care = Any;
  int item = 0; // held; it is kept
  bool hidden = false; // shown when all needs but one are met
};
std::span<const Evolution> allEvolutions();
std::span<const Evolution> evolutionsOf(Id species); // in the order of the cards; a form has those of its whole species

struct Fusion {
  Id into;
  int chip; // the item that it uses up
  int level; // of each material at least
  std::initializer_list<Id> materials; // the first lives on, with its name, level and training; the others are gone
};
std::span<const Fusion> allFusions(); // in the order of the screen

// Armour wakes only for some. It turns them into one of its forms while they fight.
struct Armour {
  int item;
  std::initializer_list<Id> holders, forms; // drawn; repeat one to make it likelier
  Family family = Family::None; // in place of the form's own
};
std::span<const Armour> allArmours();
std::vector<Id> holdersOf(int item); // nobody when it isn't armour

std::string namesOf(std::span<const Id> species); // "Biotex, Ruftrez"
