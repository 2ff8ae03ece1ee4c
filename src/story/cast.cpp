#include "story/cast.h"

namespace story {

namespace {

std::vector<Place>& places()
{
  static std::vector<Place> known;
  return known;
}

const Guest everybody([] {
  for (const Place& place : places())
    if (&place.where.room == &stage->room() && place.isThere()) place.arrive();
});

Where at(town::Point point) { return {point.room, point.x, point.y, point.facesLeft}; }

}

Where::Where(const Room& room, double x, double y, bool facesLeft) : room(room), x(x), y(y), facesLeft(facesLeft) {}
Where::Where(town::Spot spot) : Where(at(town::pointOf(spot))) {}

Actor& Place::arrive() const
{
  Actor& actor = createActor(role, ID, where.x, where.y);
  actor.xscale = where.facesLeft ? -1 : 1;
  actor.live([this](Actor& body) { return life(body); });
  return actor;
}

Cast::Cast(std::initializer_list<Place> more)
{
  for (const Place& place : more) places().push_back(place);
}

const std::vector<Place>& Cast::all() { return places(); }

}
