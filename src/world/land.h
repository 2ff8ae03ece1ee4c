// The ground of a place with all that stands on it, made from its layout when the room is built. Everybody who moves
// there asks what is in the way:
//
//     if (isBlocked(feetAt(x + hspeed, y))) turnBack();
//
// The ground is painted when it is first seen, while the curtain is still down. Only the last one is kept: they are
// large.
#pragma once
#include "art/ground/layout.h"
#include "stage/kind.h"

#include <cstdint>

#include <optional>

bool isBlocked(const Box&); // by rocks, trunks, walls, abysses or the end of the world; give it the feet only
inline Box feetAt(double x, double y) { return {x - 7, y - 4, x + 7, y + 2}; }
bool isWater(double x, double y);

struct Spot {
  double x = 0, y = 0;
};
// A free place for somebody new, away from ways out; empty when none was found.
std::optional<Spot> freeSpot(bool inWater = false);

// Stands on the land. Its place in front of others is that of its foot.
struct obj_Prop : Kind<obj_Prop> {
  char letter = 0; // see art/props/props.h
};

struct obj_water : Kind<obj_water> { // in a room without land
  Box area;
};

struct obj_Land : Kind<obj_Land> {
  obj_Land();
  void build(std::string_view layout);
  const art::Layout& plan() const { return layout; }
  void block(const Box&); // something stands there that is not in the layout
  void onDraw(Painter&) const override;

private:
  friend bool isBlocked(const Box&);
  friend bool isWater(double x, double y);
  friend std::optional<Spot> freeSpot(bool inWater);
  enum Square : uint8_t { Free, Water, Block };
  Square at(int column, int row) const
  {
    return column < 0 || row < 0 || column >= columns || row >= rows ? Block : squares[size_t(row) * columns + column];
  }
  void measure();
  void drawGlitter(Painter&) const;

  art::Layout layout;
  int columns = 0, rows = 0;
  std::vector<Square> squares;
  const char* place = nullptr; // the text of its layout
};

// The land of the room that is being built, in its size.
obj_Land& buildLand(std::string_view layout);
