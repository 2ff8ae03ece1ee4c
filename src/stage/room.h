// A room is a row: its size, its pieces and two hooks.
//
//     const Room room_Garden = define<room_Garden>({
//         .backdrop = bg_Garden,
//         .pieces = {at<obj_Floor>(0, 224), at<obj_Sign>(80, 224, [](obj_Sign& sign) { sign.ID = 4; })},
//         .build = [] { loadDecorations(); },
//     });
#pragma once
#include "stage/queries.h"

#include <functional>

// A placed instance: its create handler runs, then its own settings.
using Piece = std::function<void()>;

template <class K> Piece at(double x, double y, std::function<void(K&)> settings = nullptr)
{
  return [=] {
    K& piece = create<K>(x, y);
    if (settings) settings(piece);
  };
}

struct RoomRow {
  double width = viewWidth, height = viewHeight;
  bool persistent = false; // freezes when it is left, and resumes
  SpriteRef backdrop = none;
  std::vector<Piece> pieces = {};
  std::function<void()> build = nullptr; // runs before the pieces come
  std::function<void()> start = nullptr; // runs after them; neither runs when a persistent room resumes
};

class Room : public Asset<Room>, public RoomRow {
public:
  using Row = RoomRow;
  Room(std::string_view name, const Room* self, Row row) : Asset(name, self), RoomRow(std::move(row)) {}
  static const Room& nothing()
  {
    static const Room room;
    return room;
  }

private:
  Room() : Asset("none") {}
};
using RoomRef = AssetRef<Room>;

// A piece that somebody else adds to a room. It comes after the room's own, whenever that is built:
//
//     const Guest fisher(room_Wave_Coast, at<obj_Fisher>(300, 200));
struct Guest {
  Guest(const Room& room, Piece piece) { list().emplace_back(&room, std::move(piece)); }
  explicit Guest(Piece piece) { list().emplace_back(nullptr, std::move(piece)); } // of every room
  static void arrive(const Room& room)
  {
    for (const auto& [where, piece] : list())
      if (!where || where == &room) piece();
  }

private:
  static std::vector<std::pair<const Room*, Piece>>& list()
  {
    static std::vector<std::pair<const Room*, Piece>> guests;
    return guests;
  }
};
