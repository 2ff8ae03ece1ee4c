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

bool isInThisRoom(const Place& place) { return &place.where.room == &stage->room() && !place.where.within; }

bool isHere(const Place& place)
{
  for (const Actor& actor : all<Actor>())
    if (actor.ID == place.ID && actor.role == place.role) return true;
  return false;
}

struct obj_Awaited : Kind<obj_Awaited> {
  const Place* place = nullptr;

  obj_Awaited() { visible = false; }
  void onStep() override
  {
    bool isDisturbing = exists<obj_Cinematic_CTRL>() || exists<obj_Transition>();
    if (!isDisturbing && place->isThere() && !isHere(*place)) Other(&place->arrive()).appear();
  }
};

const Guest everybody([] {
  for (const Place& place : places()) {
    if (!isInThisRoom(place)) continue;
    if (place.isThere()) place.arrive();
    if (place.isAwaited) create<obj_Awaited>(0, 0).place = &place;
  }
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
