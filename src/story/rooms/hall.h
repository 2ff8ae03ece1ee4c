// A room that only the story leads to. Name, music and the backdrop of its fights are its row in world/maps.cpp, who
// stands there is in a cast, and world/dungeon/events.cpp says for which floor of a dungeon it stands.
//
//     const Room room_Vault = define<room_Vault>(story::hall({.build = [] {
//       story::layChamber(art::Tiles::Temple);
//       story::laySpots({{180, 200}, {360, 200}}, {Gathering::Metal, Gathering::Wood});
//     }}));
#pragma once
#include "art/dungeon/tiles.h"
#include "data/rooms/home.h"
#include "data/sources.h"
#include "stage/room.h"
#include "world/land.h"

namespace story {

struct Hall {
  std::function<void()> build; // the ground first: it gives the room its size
  Spot view = {viewWidth / 2, viewHeight / 2}; // its middle, on arrival
  RoomRef BackRoom = room_MainRoom;
};
RoomRow hall(Hall);

// The ground is one of these, or a land (buildLand), or something that draws itself.
void layChamber(art::Tiles); // as large as the view

// To gather from, each of one of these materials. They give 3 to 5 of what the dungeon holds, or of that item.
void laySpots(std::initializer_list<Spot>, std::initializer_list<Gathering>, int item = 0);

}
