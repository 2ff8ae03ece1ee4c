/*
 * Tells how far a pixel lies outside the hall, the pools or the paths of a chamber; below zero it
 * is inside. The shapes are rounded boxes and strips, joined by taking the smaller distance and
 * cut out by taking the larger. A wobble read from swell() then roughens their edges by as much as
 * the tile set asks. Nothing is stored between calls, so the same chamber and pixel give the same
 * answer.
 */
#include "art/dungeon/outline.h"

#include "art/dungeon/tile_set.h"

namespace art {

namespace {

float outside(const Chamber::Patch& patch, int x, int y, float rounding)
{
  rounding = std::min({rounding, patch.halfWidth, patch.halfHeight});
  // Measured from the box shrunk by the rounding. With half sizes 40 and 20 and rounding 10, the
  // middle of the right side gives 10 - 10 = 0, but the sharp corner 14.1 - 10 = 4.1, so it is cut
  // off.
  float across = std::abs(float(x) - patch.x) - patch.halfWidth + rounding;
  float down = std::abs(float(y) - patch.y) - patch.halfHeight + rounding;
  return (across > 0 && down > 0 ? std::sqrt(across * across + down * down) : std::max(across, down)) - rounding;
}

// Strips from the middle to far beyond each open side.
float outsideWays(const Ways& ways, int x, int y, float halfWidth, float halfHeight)
{
  constexpr float middleY = 157;
  float right = float(x) - hall.x, down = float(y) - middleY, least = 1e6;
  float besideUpright = std::abs(right) - halfWidth, besideLevel = std::abs(down) - halfHeight;
  if (ways.up) least = std::min(least, std::max(besideUpright, down));
  if (ways.down) least = std::min(least, std::max(besideUpright, -down));
  if (ways.left) least = std::min(least, std::max(besideLevel, right));
  if (ways.right) least = std::min(least, std::max(besideLevel, -right));
  return least;
}

float roughnessOf(const Chamber& chamber) { return float(tileSet(chamber.plan.tiles).roughness); }

float wobble(const Chamber& chamber, int x, int y, float roughness)
{
  const ChamberPlan& plan = chamber.plan;
  // Heights from 0 to 1 become -roughness to +roughness, so at roughness 0 the edges stay exact.
  return (swell(x + plan.left + int(plan.seed & 255), y + plan.top + int(plan.seed >> 8 & 255)) - 0.5f) * 2 * roughness;
}

}

float outsideHall(const Chamber& chamber, int x, int y)
{
  float roughness = roughnessOf(chamber), distance = outside(hall, x, y, roughness * 3.5f);
  for (const Chamber::Patch& rock : chamber.buttresses)
    distance = std::max(distance, -outside(rock, x, y, roughness * 3));
  // The ways are joined after the buttresses are cut out, so no rock can block a way.
  return std::min(distance, outsideWays(chamber.plan.ways, x, y, 38, 31)) + wobble(chamber, x, y, roughness);
}

float outsidePools(const Chamber& chamber, int x, int y)
{
  float roughness = roughnessOf(chamber), distance = 1e6;
  for (const Chamber::Patch& pool : chamber.pools)
    distance = std::min(distance, outside(pool, x, y, 2 + roughness * 2));
  // Far from the water the wobble is skipped: it could not bring the distance below 20.
  return distance > roughness + 20 ? distance : distance + wobble(chamber, x + 70, y + 130, roughness * 0.8f);
}

float outsidePaths(const Chamber& chamber, int x, int y)
{
  const TileSet& set = tileSet(chamber.plan.tiles);
  float roughness = set.path.grain == Grain::Planks ? 0 : float(set.roughness);
  Ways ways = chamber.plan.ways;
  bool isLordsHall = !ways.any();
  // A hall without ways still gets a path downwards; ways is a copy, so the plan is unchanged.
  ways.down = ways.down || isLordsHall;
  Chamber::Patch square{hall.x, isLordsHall ? 160.f : 168.f, isLordsHall ? 70.f : 62.f, isLordsHall ? 68.f : 40.f};
  float distance = std::min(outside(square, x, y, 6 + roughness * 3), outsideWays(ways, x, y, 21, 15));
  return distance + wobble(chamber, x + 150, y + 20, roughness * 0.7f);
}

}
