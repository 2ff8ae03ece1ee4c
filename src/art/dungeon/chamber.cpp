// Where things stand in a chamber, and what moves there. The picture itself is made in masonry.cpp.
#include "art/dungeon/chamber.h"

#include "art/dungeon/outline.h"
#include "art/dungeon/tile_set.h"
#include "art/easel.h"
#include "data/pictures/dungeon.h"
#include "stage/painter.h"

namespace art {

namespace {

// Each corner is left as it is, cut off by rock, or flooded.
void shapeCorners(Chamber& chamber, Dice& dice)
{
  bool isSeaside = chamber.plan.tiles == Tiles::Grotto;
  // Lots below rocky give rock, those from flooded on give a pool, and the rest leave the corner
  // alone. Of ten lots, turn 0 has 5, 2 and 3 for rock, nothing and pool, turn 1 has 3, 4 and 3,
  // and turn 2 has 3, 2 and 5. By the sea there are four more lots, all pools.
  int turn = chamber.plan.floor % 3, rocky = turn == 0 ? 5 : 3, flooded = turn == 2 ? 5 : 7;
  for (float side : {-1.f, 1.f})
    for (bool isBack : {true, false}) {
      // Values in braces are reckoned from left to right, so the dice fall in a fixed order.
      // Another order of rolls would reshape the chambers.
      auto between = [&](double low, double high) { return float(dice.between(low, high)); };
      int lot = dice.below(isSeaside ? 14 : 10);
      if (lot < rocky && isBack)
        chamber.buttresses.push_back({hall.x + side * hall.halfWidth, 60, between(50, 100), between(44, 54)});
      else if (lot < rocky)
        chamber.buttresses.push_back({hall.x + side * hall.halfWidth, 280, between(50, 110), between(40, 64)});
      else if (lot >= flooded && isBack)
        chamber.pools.push_back({hall.x + side * 150, 102, between(28, 42), between(13, 16)});
      else if (lot >= flooded)
        chamber.pools.push_back({hall.x + side * between(146, 164), 234, between(40, 60), between(18, 27)});
    }
}

// A lord's hall is the same on both sides. By the sea it is a pier.
void shapeLordsHall(Chamber& chamber)
{
  for (float side : {-1.f, 1.f}) {
    if (chamber.plan.tiles == Tiles::Grotto) {
      chamber.pools.push_back({hall.x + side * 240, 180, 90, 140});
      chamber.pools.push_back({hall.x + side * 140, 290, 84, 28});
    } else chamber.pools.push_back({hall.x + side * 178, 180, 26, 56});
    // The two rows spread towards the viewer: 92 from the middle at y 128, about 102 at 190 and
    // 113 at 252.
    for (int y : {128, 190, 252}) chamber.lamps.push_back({int(hall.x + side * (92 + float(y - 128) / 6)), y});
  }
}

// Two at every way out, so that one sees from afar where it goes on.
void lightWays(Chamber& chamber)
{
  const Ways& ways = chamber.plan.ways;
  for (int side : {-1, 1}) {
    int x = int(hall.x) + side * 50;
    if (ways.up) chamber.lamps.push_back({x, 96});
    if (ways.down) chamber.lamps.push_back({x, 258});
    if (side < 0 ? ways.left : ways.right)
      for (int y : {132, 186}) chamber.lamps.push_back({int(hall.x) + side * 204, y});
  }
}

bool isRoomFor(const Chamber& chamber, char letter, int x, int y)
{
  float aside = std::abs(float(x) - hall.x);
  if (aside < 122 && y > 116 && y < 246) return false; // the stage
  if (aside < (y < 200 ? nookAside + 26 : 70)) return false;
  if (std::abs(y - 162) < 40 && (x < hall.x ? chamber.plan.ways.left : chamber.plan.ways.right)) return false;
  // Both measures are negative inside. The foot must be at least 7 within the hall and 12 away
  // from a pool; the ends of the shadow need only be on dry floor.
  if (outsideHall(chamber, x, y) > -7 || outsidePools(chamber, x, y) < 12) return false;
  const int half = furnitureOf(letter).shadow;
  for (int end : {x - half, x + half})
    if (outsideHall(chamber, end, y) > 0 || outsidePools(chamber, end, y) < 0) return false;
  auto isNear = [=](const Chamber::Item& other) { return std::abs(other.x - x) < 24 && std::abs(other.y - y) < 17; };
  // A lamp at y 132 bars y 116 to 175, more in front than behind, since furniture in front of it
  // would be painted over.
  auto coversLamp = [=](const Chamber::Item& lamp) { // they are drawn above all furniture
    return std::abs(lamp.x - x) < 24 && y > lamp.y - 17 && y < lamp.y + 44;
  };
  return std::ranges::none_of(chamber.props, isNear) && std::ranges::none_of(chamber.lamps, coversLamp);
}

// On each floor some sorts are missing.
std::string propsOn(const ChamberPlan& plan)
{
  std::string_view all = tileSet(plan.tiles).props;
  std::string letters;
  int sort = -1;
  for (size_t i = 0; i < all.size(); i++) {
    // A run of equal letters is one sort, and a longer run makes it likelier. With "aabc" on floor
    // 1, c is the third sort and (2 + 1) % 3 drops it, leaving "aab". A tile set needs two sorts
    // or more, or some floor would leave placeProps nothing to pick from.
    sort += i == 0 || all[i] != all[i - 1];
    if ((sort + plan.floor) % 3) letters += all[i];
  }
  return letters;
}

// Along the walls. Each chamber has a favourite, by which one knows it again.
void placeProps(Chamber& chamber, Dice& dice)
{
  std::string letters = propsOn(chamber.plan);
  auto any = [&] { return letters[size_t(dice.below(int(letters.size())))]; };
  char favourite = any();
  size_t wanted = size_t(8 + dice.below(7));
  for (int tries = 0; tries < 220 && chamber.props.size() < wanted; tries++) {
    int x = 40 + dice.below(458), y = 88 + dice.below(180);
    char letter = dice.chance(3) ? favourite : any();
    // Keeps furniture within 34 of a wall or 22 of a pool. In a crowded chamber the tries may run
    // out before wanted is reached.
    if (isRoomFor(chamber, letter, x, y) && (outsideHall(chamber, x, y) > -34 || outsidePools(chamber, x, y) < 22))
      chamber.props.push_back({x, y, letter, uint32_t(dice.below(1 << 20))});
  }
  std::ranges::sort(chamber.props, {}, &Chamber::Item::y);
}

const Sprite& lampPicture(Tiles tiles, Ramp flame)
{
  // The name must hold everything the picture depends on, or two kinds of lamp would share one
  // sprite. The origin is given twice, and both must agree.
  return keptSprite("dungeon lamp " + std::to_string(int(tiles)) + " " + std::to_string(int(flame)), [=] {
    return SpriteRow{.size = {40, 60}, .origin = {20, 52}, .frames = 4, .paint = [=](Image& picture, int frame) {
                       drawBuilt(easel(), picture, {0, 0.4}, 20, 52,
                                 [&](Canvas& c) { drawLampPost(c, tileSet(tiles).lamp, flame, frame); });
                     }};
  });
}

void drawGlitter(Painter& painter, const Chamber& chamber, long step)
{
  constexpr int cycle = 14, lasts = 7;
  // Seeded afresh at every step, so the glints keep their places and step changes only their age.
  // All rolls come before the skip below, or one hidden glint would shift the others.
  Dice dice(chamber.seed);
  for (const Chamber::Patch& pool : chamber.pools)
    for (int i = 0; i < int(pool.halfWidth * pool.halfHeight / 70); i++) {
      int x = int(pool.x + pool.halfWidth * dice.between(-1, 1)),
          y = int(pool.y + pool.halfHeight * dice.between(-1, 1));
      // Seen for 7 of 14 ages, with half going 1, 2, 3, 4, 3, 2, 1.
      int age = int((step / 4 + dice.below(cycle)) % cycle), half = 1 + std::min(age, lasts - 1 - age);
      if (age >= lasts || outsidePools(chamber, x, y - 4) > -6 || outsideHall(chamber, x, y) > -6) continue;
      double left = chamber.plan.left + x, top = chamber.plan.top + y;
      painter.box({left - half, top, left + half, top + 1}, tileSet(chamber.plan.tiles).pool.glitter & 0xc0ffffff);
    }
}

// Each drifts for a while, and then begins anew somewhere else.
void drawMotes(Painter& painter, const Chamber& chamber, long step)
{
  const TileSet::Motes& motes = tileSet(chamber.plan.tiles).motes;
  // Long enough to drift about 70 pixels, but 150 steps at most, which also serves motes that
  // stand still.
  int life = int(std::min(150., 70 / std::hypot(motes.across, motes.down)));
  for (int i = 0; i < motes.count; i++) {
    long time = step + i * 37;
    // The seed changes with each life, so place and haste hold until the mote begins anew. The
    // factor 64 keeps the seeds of motes apart as long as there are no more than 64.
    Dice dice(chamber.seed + uint32_t(time / life * 64 + i));
    double age = double(time % life), haste = dice.between(0.7, 1.3);
    double x = chamber.plan.left + dice.between(40, 498) + (age - life / 2) * motes.across * haste;
    double y = chamber.plan.top + dice.between(60, 260) + (age - life / 2) * motes.down * haste;
    if (motes.height <= motes.width) x += 3 * std::sin(age * 0.07 + i);
    double strength = std::min({1., age / 12, (life - age) / 12});
    Colour colour = (motes.colour & 0xffffff) | Colour((motes.colour >> 24) * strength) << 24;
    painter.box({x, y, x + motes.width, y + motes.height}, colour);
  }
}

}

Chamber furnish(const ChamberPlan& plan)
{
  Chamber chamber;
  chamber.plan = plan;
  chamber.seed = scramble(plan.seed + uint32_t(plan.left * 31 + plan.top * 1009));
  Dice dice(chamber.seed);
  // Pools and lamps must be there before placeProps, which keeps clear of both.
  if (plan.ways.any()) shapeCorners(chamber, dice), lightWays(chamber);
  else shapeLordsHall(chamber);
  placeProps(chamber, dice);
  return chamber;
}

void drawLife(Painter& painter, const Chamber& chamber, long step)
{
  drawGlitter(painter, chamber, step);
  Ramp flame = tileSet(chamber.plan.tiles).flameOn(chamber.plan.floor);
  const Sprite& picture = lampPicture(chamber.plan.tiles, flame);
  Colour light = colour(flame, Light);
  for (const Chamber::Item& lamp : chamber.lamps) {
    // The place of a lamp shifts its beat, so that they do not all flicker together.
    long beat = step / 4 + lamp.x + lamp.y / 2;
    double x = chamber.plan.left + lamp.x, y = chamber.plan.top + lamp.y, size = 0.34 + 0.02 * double(beat / 2 % 2);
    painter.sprite(spr_Dungeon_Glow, 0, x, y - 22, {size, size * 1.4, 0, 0.7, light, true});
    painter.sprite(picture, double(beat % 4), x, y);
  }
  drawMotes(painter, chamber, step);
}

}
