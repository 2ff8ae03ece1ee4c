// Menus that only lead to other menus.
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/sounds/menus.h"
#include "frame/menu_cards.h"
#include "frame/menu_room.h"
#include "state/session.h"

const Room room_VekkVice = define<room_VekkVice>(
    menuRoom({.title = "Device", .BackRoom = room_MainRoom, .track = BGM_Menu, .wallet = Wallet::Bits},
             {.pieces = menuCards({5, 0, 9, 13}), .start = [] { session->CanRecover = true; }}));

const Room room_Evo_Select = define<room_Evo_Select>(menuRoom(
    {.title = "Evolution", .BackRoom = room_MainRoom, .colours = art::evolutionRoom, .track = BGM_Evolution_Menu},
    {.pieces = menuCards({6, 7})}));

const Room room_Database = define<room_Database>(
    menuRoom({.title = "Bag", .BackRoom = room_MainRoom, .track = BGM_Menu}, {.pieces = menuCards({3, 4, 2, 8})}));
