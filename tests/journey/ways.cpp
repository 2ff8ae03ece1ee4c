#include "journey/ways.h"

#include "data/rooms/belongings.h"
#include "data/rooms/menus.h"
#include "data/rooms/modes.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "frame/popups.h"
#include "journey/partner.h"
#include "pet/hud.h"
#include "state/quests.h"
#include "world/dungeon/dungeons.h"
#include "world/place.h"
#include "world/stops.h"

namespace journey {

namespace {

struct MenuWay {
  const Room &room, &from;
  std::string_view button = {}; // its kind or its words; those of the home know where they lead
  int which = 0;
};
const MenuWay menuWays[] = {
    {room_VekkVice, room_MainRoom},
    {room_Evo_Select, room_MainRoom},
    {room_SelectTraining, room_MainRoom},
    {room_Database, room_MainRoom},
    {room_Select_Battle_Mode, room_MainRoom},
    {room_Battle_Items, room_MainRoom},
    {room_Loja, room_MainRoom},
    {room_Loja_Core, room_MainRoom},
    {room_options, room_MainRoom},
    {room_SelectVekk, room_VekkVice, "obj_Menu_Card", 0},
    {room_Keplar_Info, room_VekkVice, "obj_Menu_Card", 1},
    {room_Leader_Select, room_VekkVice, "obj_Menu_Card", 2},
    {room_Keplar_Skills, room_Keplar_Info, "Skills"},
    {room_Evolution, room_Evo_Select, "obj_Menu_Card", 0},
    {room_Zyndel, room_Evo_Select, "obj_Menu_Card", 1},
    {room_Inventory, room_Database, "obj_Menu_Card", 1},
    {room_Achievements, room_Database, "obj_Menu_Card", 2},
    {room_Decorations, room_Database, "obj_Menu_Card", 3},
    {room_PowerUpItems, room_Battle_Items, "obj_Items_Card", 0},
    {room_Special_Food, room_Battle_Items, "obj_Items_Card", 1},
    {room_Equipments, room_Battle_Items, "obj_Items_Card", 2},
    {room_Select_Map, room_Select_Battle_Mode, "obj_Big_Button", 0},
    {room_Select_Challenge, room_Select_Battle_Mode, "obj_Big_Button", 1},
    {room_Infinity_Mode, room_Select_Battle_Mode, "obj_Big_Button", 2},
};

const MenuWay* menuWayTo(const Room& room)
{
  auto found = std::ranges::find(menuWays, &room, [](const MenuWay& way) { return &way.room; });
  return found == std::end(menuWays) ? nullptr : found;
}

void follow(const MenuWay& way)
{
  goTo(way.from);
  if (!isIn(way.from)) return;
  if (way.button.starts_with("obj_")) push(way.button, way.which);
  else if (!way.button.empty()) push(way.button);
  else if (Button* button = homeWay(way.room)) tap(*button);
}

void travelTo(const Stop& stop)
{
  goTo(room_Select_Map);
  tap(Spot{double(stop.x), double(stop.y)});
  push("Travel");
}

// The angel of the tower knows the way down, and at the gate there is a test each time. False: it is failed.
bool askWayToDarkArea()
{
  constexpr int hutell = 61, ploudez = 85;
  recover();
  goTo(room_Server_City);
  story::Actor* angel = actor(story::Role::Resident, hutell);
  if (!angel) throw Stuck("Hutell is not in the city");
  talkTo(*angel);
  story::Actor* keeper = actor(story::Role::Resident, ploudez);
  return !keeper || !oldest<obj_hunt_Camera>()->Trava_Manual || talkTo(*keeper).losses == 0;
}

}

void beginPlaying()
{
  attend();
  think();
  hitKey(Key::Enter);
  for (long end = now() + 5 * minute; !isIn(room_MainRoom); attend())
    if (now() > end) throw Stuck("The game does not begin");
}

void takeBreak(std::chrono::hours away)
{
  person->closeAndOpen(away);
  beginPlaying();
}

bool canGoTo(const Room& room)
{
  constexpr int wayGranted = 23, firstBarred = 31, lastBarred = 34; // steps of the second and third arc
  if (&room == &room_Select_Challenge) return quests::acornSecret.isClosed();
  if (&room == &room_Infinity_Mode) return quests::infinityTower.isClosed();
  if (&room == &room_Leader_Select) return quests::twentyLemons.isClosed();
  if (&room == &room_Dark_Area)
    return quests::bossesReturn.hasReached(wayGranted) && !quests::ultimateOrganism.isAt(firstBarred, lastBarred);
  const MapRow* map = findMap(room);
  return map ? isOpen(*map) : &room == &room_MainRoom || menuWayTo(room);
}

bool canEnter(const Dungeon& dungeon)
{
  return dungeon.isRevealed() && (!dungeon.entrance || canGoTo(*dungeon.entrance));
}

void goTo(const Room& room, const Answer& onArrival)
{
  closeWindows();
  for (int tries = 0; !isIn(room); tries++) { // a scene may take the player elsewhere
    if (tries == 4 || !canGoTo(room)) throw Stuck("No way leads to " + std::string(room.name));
    if (&room == &room_MainRoom) goHome();
    else if (&room == &room_Dark_Area) {
      if (!askWayToDarkArea()) return;
    } else if (const MenuWay* way = menuWayTo(room)) follow(*way);
    else travelTo(*std::ranges::find(stops(), RoomRef(room), &Stop::room));
    if (attend(onArrival).losses) break;
  }
}

void goHome()
{
  closeWindows();
  for (int rooms = 0; !isIn(room_MainRoom); rooms++) {
    if (rooms == 12) throw Stuck("No way leads home");
    think();
    hitKey(Key::Escape);
    attend();
    if (exists<obj_Warning_Yes_No>()) push("Leave"); // the dungeon
    closeWindows();
  }
}

void setOutFor(Id dungeon)
{
  travelTo(*std::ranges::find(stops(), dungeon, &Stop::dungeon));
  attend();
}

}
