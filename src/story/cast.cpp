#include "story/cast.h"

#include "data/rooms/world.h"
#include "world/dungeon/events.h"

namespace story {

namespace {

std::vector<Place>& places()
{
  static std::vector<Place> known;
  return known;
}

const Guest everybody([] {
  for (const Place& place : places())
    if (&place.where.room == &stage->room() && !place.where.within && place.isThere()) place.arrive();
});

Where at(town::Point point) { return {point.room, point.x, point.y, point.facesLeft}; }

}

Where::Where(const Room& room, double x, double y, bool facesLeft) : room(room), x(x), y(y), facesLeft(facesLeft) {}
Where::Where(town::Spot spot) : Where(at(town::pointOf(spot))) {}

Where::Where(InDungeon floor, double x, double y, bool facesLeft) : Where(room_D_Dungeon, x, y, facesLeft)
{
  within = floor;
}

Actor& Place::arrive() const
{
  Actor& actor = createActor(role, ID, where.x, where.y);
  actor.xscale = where.facesLeft ? -1 : 1;
  actor.live([this](Actor& body) { return life(body); });
  return actor;
}

Cast::Cast(std::initializer_list<Place> more)
{
  for (const Place& place : more) {
    auto arrive = [number = places().size()](double left, double top) {
      Actor& actor = places()[number].arrive();
      actor.x += left, actor.y += top;
    };
    if (const auto& within = place.where.within) OnFloor({within->dungeon, within->floor, place.isThere, arrive});
    places().push_back(place);
  }
}

const std::vector<Place>& Cast::all() { return places(); }

}
