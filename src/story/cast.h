// Who stands where, and when. A file of characters holds their lives and ends with its cast:
//
//     const Cast cast({
//         {13, Giver, {room_SB_Valey, 620, 580}, rixrova, [] { return !upForAFight.isClosed(); }},
//         {19, Resident, town::Spot::Rixrova, rixrovaInTown, [] { return upForAFight.isClosed(); }},
//         {77, Giver, InDungeon{200}, haezrire},
//     });
//
// It is looked up whenever the room is built, and all the while for those who are awaited.
#pragma once
#include "stage/room.h"
#include "story/life.h"

namespace story {

using enum Role;
constexpr bool facingLeft = true, awaited = true;

struct InDungeon { // see world/dungeon/events.h; places there are measured from the corner of the cell
  Id dungeon;
  int floor = 0; // left out: the top floor, in place of the boss
};

struct Where {
  const Room& room;
  double x = 0, y = 0; // of the feet
  bool facesLeft = false;
  std::optional<InDungeon> within;

  Where(const Room& room, double x = 0, double y = 0, bool facesLeft = false);
  Where(town::Spot);
  Where(InDungeon, double x = 269, double y = 175, bool facesLeft = false);
};

struct Place {
  Id ID;
  Role role;
  Where where;
  Script life;
  std::function<bool()> isThere = [] { return true; };
  bool isAwaited = false; // comes as soon as that is so, even while the Keplar looks on

  Actor& arrive() const;
};

struct Cast {
  Cast(std::initializer_list<Place>);
  static const std::vector<Place>& all();
};

}
