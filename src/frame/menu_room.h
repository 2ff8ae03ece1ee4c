// Menu rooms look alike: six bands with drifting eggs, a bar with the way back, the title and the money. Such a room
// says only what is its own:
//
//     const Room room_Store = define<room_Store>(menuRoom(
//         {.title = "Store", .BackRoom = room_MainRoom, .track = BGM_Store, .wallet = Wallet::Bits},
//         {.pieces = {textButton({402, 260, 116, 30}, "Buy", art::Green, buy)}}));
//
// Its content lies between y 46 and 250, or 292 without a lower bar. Music starts before the row's own start hook.
#pragma once
#include "art/parts/room.h"
#include "frame/button.h"

enum class Wallet { None, Bits, Cores };

struct Menu {
  std::string title;
  RoomRef BackRoom = none;
  art::RoomColours colours = art::homeRoom; // also art::evolutionRoom and art::fightRoom
  SoundRef track = none; // without one the music goes on
  Wallet wallet = Wallet::None;
  int lowerBar = 0; // its upper edge, usually 252
  std::string hint = ""; // in the lower bar, or below the content
};

RoomRow menuRoom(Menu menu, RoomRow row = {});

struct obj_Menu : Kind<obj_Menu> {
  Menu menu;
  std::string note; // beside the title
  obj_Menu() { depth = 1'000'000; }
  void onDraw(Painter&) const override;
};
