// The places of the island. A row says all that is particular about one: who lives there and how strong, what fights
// look and sound like, where its trolleys go and who guards the way to it. The land itself is painted from its layout
// (land.h). What can be picked up and fished there stands in data/sources.h under the name of the room.
#pragma once
#include "data/id.h"
#include "stage/audio.h"
#include "stage/room.h"

#include <string_view>
#include <vector>

struct Span { // whole numbers, both ends included
  int least = 0, most = 0;
};

struct SpawnGroup {
  int count; // when the room is built
  std::vector<Id> species; // one that stands twice is twice as likely
  Span levels, difficulty; // a capture succeeds once in so many
};

// Holds the station of the way to a map until it is beaten.
struct Guardian {
  Id species;
  int level = 0, portrait = 0;
};

struct MapRow {
  int index = -1; // of MapUnlocked; without one, no trolley goes there
  RoomRef room;
  std::string_view name;
  SoundRef day = none, night = none; // without a track for the night, the day's goes on
  SpriteRef BattleBG = none;
  Colour veil = 0; // dim places lie under it at all hours
  int MaxMonsOnMap = 0; // wild creatures at one time
  double HPTrainMulti = 0; // health that they have more, for each level
  std::vector<SpawnGroup> wild = {};
  std::vector<int> gates = {}; // where trolleys go, by index
  Guardian guardian = {};
  bool isOpenToAll = false; // nobody guards the way
  int overgrown = -1; // one of its gates, until somebody has come from there
  struct {
    SoundRef day = none;
    SpriteRef BattleBG = none;
  } untilPeace = {}; // the same before the last war of the story is over
  bool isUnderSea = false; // nobody needs a pool to swim
  bool hasTameFish = false; // that belong to somebody, and leave no ripples
  bool keepsRest = false; // whoever regained health before coming goes on with it

  bool isHunted() const { return !wild.empty(); }
  Span levels() const; // of everybody who lives there
  SpriteRef backdrop() const; // of fights there, as things are
};

const std::vector<MapRow>& maps();
constexpr Id wanderers[] = {655, 669}; // two Rookies who live nowhere, and pass through all lands now and then
bool isAtPeace(); // that war is over
const MapRow* findMap(const Room&); // null for rooms that are no place of the island
const MapRow& mapWithIndex(int index);
bool isOpen(const MapRow&); // one can travel there
bool hasTrolley(const MapRow& from, const MapRow& to); // though a guardian may stand before it
