// The twenty dungeons. A row says all that is particular about one. What its chests hold and what is gathered there
// stands with all other sources of items, under its ID (data/sources.h).
#pragma once
#include "art/dungeon/tiles.h"
#include "data/id.h"
#include "stage/audio.h"
#include "stage/room.h"

#include <vector>

struct Dweller { // of a cell
  Id species;
  int level = 1, HeldItem = 0;
};

struct Dungeon {
  struct Storey {
    int from; // this floor on
    art::Tiles tiles;
    SpriteRef BattleBG;
  };
  struct Levels {
    double base, perFloor;
    int least;
  };
  struct Band { // the first one that fits a floor peoples it; what stands twice is twice as likely
    int upTo; // this floor
    std::vector<Id> species;
    std::vector<int> heldItems;
    double beforeStep = 0; // of the last arc; 0: at all times
  };

  Id ID;
  std::string_view name;
  int floors = 1;
  RoomRef entrance = none; // where its door stands; without one it is entered from the map of the island
  art::Door door{};
  bool (*isRevealed)();
  RoomRef BackRoom;
  SoundRef music;
  std::vector<Storey> storeys;

  Levels levels;
  std::vector<Band> bands;
  std::vector<Dweller> bosses = {}; // one of them waits on the top floor; without any, the story fills it
  Id trader = 0; // the species of a Leader up there who gives its data for charms
  double hpFactor = 0; // health that its dwellers have more, for every second floor ...
  double HPTrainMulti = 0; // ... or else for each level
  bool (*isFallen)(int floor) = nullptr; // somebody has been there first, and left nobody standing

  const Storey& storey(int floor) const;
  const Band& band(int floor, double stepOfLastArc) const;
  int levelOn(int floor) const;
  int highestLevel() const;
  double hpTraining(int floor, int level) const; // of those below the top floor
};

const std::vector<Dungeon>& dungeons();
const Dungeon& dungeonWith(Id);
