// Who stands where, and when. A file of characters holds their lives and ends with its cast:
//
//     const Cast savanna({
//         {.ID = 13, .room = room_Drive_Savanna, .x = 500, .y = 380, .life = rixrova,
//          .isThere = [] { return !Quest{14}.isClosed(); }},
//     });
//
// It is looked up whenever the room is built. Whoever tells a scene of a room without standing there has `unseen`.
#pragma once
#include "stage/room.h"
#include "story/life.h"

namespace story {

struct Place {
  Id ID;
  const Room& room;
  double x = 0, y = 0;
  Life (*life)(Actor&);
  bool (*isThere)() = [] { return true; };
  enum Role { Giver, Resident } role = Giver;
  bool facesLeft = false, unseen = false;
};

struct Cast {
  Cast(std::initializer_list<Place> places)
  {
    for (const Place& place : places) {
      Guest(place.room, [place] { arrive(place); });
      all().push_back(place);
    }
  }
  static std::vector<Place>& all()
  {
    static std::vector<Place> places;
    return places;
  }

private:
  static void arrive(const Place& place)
  {
    if (!place.isThere()) return;
    Actor& actor = place.role == Place::Resident ? static_cast<Actor&>(create<obj_Vekk_NPC>(place.x, place.y))
                                                 : create<obj_Vekk_QUEST_NPC>(place.x, place.y);
    actor.ID = place.ID;
    actor.xscale = place.facesLeft ? -1 : 1;
    if (place.unseen) actor.isTappable = actor.hasNews = false;
    actor.live(place.life);
  }
};

}
