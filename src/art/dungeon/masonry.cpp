// The picture of a chamber: floor, pools and walls, then what hangs and lies there, and last of all the light.
#include "art/base/bands.h"
#include "art/dungeon/outline.h"
#include "art/dungeon/tile_set.h"
#include "art/easel.h"
#include "art/paint/stamp.h"
#include "stage/scene.h"

namespace art {

namespace {

// Like mix(), for all pixels of a view; the share is in 256ths.
Colour blend(Colour a, Colour b, uint32_t share)
{
  // Red and blue share one multiplication: a channel times 256 still fits into 16 bits, so blue
  // cannot spill into red. The share must stay within 0 to 256; 64 takes a channel from 200
  // towards 100 as far as 175.
  uint32_t redAndBlue = ((a & 0xff00ff) * (256 - share) + (b & 0xff00ff) * share) >> 8 & 0xff00ff;
  return black | redAndBlue | (((a & 0xff00) * (256 - share) + (b & 0xff00) * share) >> 8 & 0xff00);
}

class Mason {
public:
  // Keeps a reference, so the chamber must outlive the Mason.
  explicit Mason(const Chamber& chamber) : chamber(chamber), set(tileSet(chamber.plan.tiles)), dice(chamber.seed + 1) {}

  Image paint()
  {
    // The drops come first, since the colours are chosen from them. The steps that follow draw
    // from the same dice, so a change in their order or in the number of draws alters what comes
    // after. The light goes last, to fall on ornaments and props too. The image is moved out at
    // the end, so a Mason paints once.
    survey();
    // Bands may be painted in any order: colourAt() only reads, draws no dice, and each pixel is
    // written by itself.
    inBands(viewHeight, [this](int first, int end) {
      for (int y = first; y < end; y++)
        for (int x = 0; x < viewWidth; x++) image.at(x, y) = colourAt(x, y);
    });
    inlayFigure();
    strewLitter();
    hangOrnaments();
    placeProps();
    shine();
    return std::move(image);
  }

private:
  // drop() checks no bounds, so lookups may reach at most margin beyond the view. The extra height
  // lies mostly below, because a floor just under the view still raises a wall into it.
  static constexpr int margin = 8, width = viewWidth + 2 * margin, height = viewHeight + wallHeight + 3 * margin;
  static constexpr int far = 255;

  // How far it is straight down to the floor: 0 on it, up to wallHeight on the face of a wall, more on top of the rock.
  int drop(int x, int y) const { return drops[size_t(y + margin) * width + size_t(x + margin)]; }
  bool isRoof(int x, int y) const { return drop(x, y) > wallHeight; }
  bool isFreeFloor(int x, int y, float room) const
  {
    return outsideHall(chamber, x, y) < -room && outsidePools(chamber, x, y) > room;
  }

  void survey();
  Colour colourAt(int x, int y) const;
  Colour roofColour(int x, int y) const;
  Colour poolColour(int x, int y, float depth) const;
  Colour floorColour(int x, int y) const;
  void inlayFigure();
  void strewLitter();
  void hangOrnaments();
  void placeProps();
  void shine();

  const Chamber& chamber;
  const TileSet& set;
  Dice dice;
  const int left = chamber.plan.left, top = chamber.plan.top;
  std::vector<uint8_t> drops = std::vector<uint8_t>(size_t(width) * height, far);
  Image image{viewWidth, viewHeight};
};

void Mason::survey()
{
  // From the bottom up, as each pixel off the floor is one more than the pixel beneath it. The
  // lowest row keeps far, as if rock went on below. Without the cap, 255 + 1 would wrap to 0 and
  // turn rock into floor.
  for (int row = height - 2; row >= 0; row--)
    for (int column = 0; column < width; column++) {
      size_t at = size_t(row) * width + size_t(column);
      bool isFloor = outsideHall(chamber, column - margin, row - margin) < 0;
      drops[at] = isFloor ? 0 : uint8_t(std::min(drops[at + width] + 1, far));
    }
}

Colour Mason::colourAt(int x, int y) const
{
  int high = drop(x, y);
  if (high > wallHeight) return roofColour(x, y);
  if (high == 0) {
    Colour colour = floorColour(x, y);
    // Shade reaches 7 pixels below a wall, 5 to the right of one and 2 to the left.
    bool isShaded = drop(x, y - 7) || drop(x - 5, y) || drop(x + 2, y);
    return isShaded ? blend(colour, set.gloom, drop(x, y - 2) ? 130 : 70) : colour;
  }
  bool isBuilt = set.roughness == 0;
  if (high == 1 || high == wallHeight || (isBuilt && (high == 7 || high == wallHeight - 5))) return set.wall.joint;
  // A built wall has a plinth, dark from 2 to 5 and light at 6, and a light cornice above the
  // upper joint.
  if (isBuilt && (high < 7 || high > wallHeight - 5)) return high == 6 || high > 7 ? set.wall.light : set.wall.dark;
  // Built courses are counted from the foot of the wall and stay level with it wherever it stands.
  // Rough rock takes its place in the whole dungeon instead, so the grain runs on into the roof.
  Colour colour = colourOf(set.wall, left + x, isBuilt ? wallHeight + 14 - high : top + y);
  return high < 12 ? blend(colour, set.gloom, 50) : colour;
}

// A light rim all round the hall, and from there into the dark.
Colour Mason::roofColour(int x, int y) const
{
  // Looks at eight points only. Built halls keep square corners; the shorter slant of rough ones
  // rounds them off.
  auto isEdgeWithin = [&](int reach) {
    int slant = set.roughness == 0 ? reach : reach * 3 / 4;
    return !isRoof(x - reach, y) || !isRoof(x + reach, y) || !isRoof(x, y - reach) || !isRoof(x, y + reach) ||
           !isRoof(x - slant, y - slant) || !isRoof(x + slant, y - slant) || !isRoof(x - slant, y + slant) ||
           !isRoof(x + slant, y + slant);
  };
  Colour grain = colourOf(set.wall, left + x, top + y);
  if (!isEdgeWithin(margin)) return blend(set.roof, grain, 22);
  if (isEdgeWithin(1)) return set.wall.joint;
  if (isEdgeWithin(3)) return set.rim;
  return isEdgeWithin(5) ? blend(set.roof, set.rim, 130) : blend(set.roof, set.rim, 50);
}

// One sees the wall of the far bank, but not that of the near one.
Colour Mason::poolColour(int x, int y, float depth) const
{
  constexpr int bank = 6;
  // Within 6 pixels below the far shore one sees the bank. Past it the depth counts from the foot
  // of the bank: 8 pixels below that shore it is 2, so the water starts shallow there as well.
  if (outsidePools(chamber, x, y - bank) > 0) return blend(colourOf(set.wall, left + x, top + y), set.gloom, 70);
  depth = std::min(depth, -outsidePools(chamber, x, y - bank));
  return depth < 1.6f ? set.pool.edge : depth < 6 ? set.pool.shallow : set.pool.deep;
}

Colour Mason::floorColour(int x, int y) const
{
  float shore = outsidePools(chamber, x, y);
  if (shore < 0) return poolColour(x, y, -shore);
  if (shore < 1.2f) return set.floor.joint;
  if (shore < 4) return blend(set.floor.light, white, 30);
  float beside = outsidePaths(chamber, x, y);
  if (beside < -1.5f) return colourOf(set.path, left + x, top + y);
  if (beside < 0) return set.path.joint;
  Colour colour = colourOf(set.floor, left + x, top + y);
  return beside < 1.5f ? blend(colour, set.floor.joint, 110) : colour;
}

// A ring, a star or a wheel in the middle of some floors; always in a lord's hall.
void Mason::inlayFigure()
{
  bool isLordsHall = !chamber.plan.ways.any();
  // Without ways the figure is 0 to 2, so there is one for certain; otherwise half the throws give
  // none. The points are drawn before the return, so both outcomes use up equally many throws
  // here.
  int figure = dice.below(isLordsHall ? 3 : 6), points = 4 + dice.below(5);
  if (figure > 2) return;
  int middleY = isLordsHall ? 190 : 168;
  for (int down = -30; down <= 30; down++)
    for (int across = -54; across <= 54; across++) {
      // The factor 1.75 flattens the circle: radius 50 ends about 29 rows from the middle, inside
      // the loop's 30. The turn counts in points, so whole numbers lie on a point.
      double radius = std::hypot(across, down * 1.75), turn = std::atan2(down * 1.75, across) * points / fullCircle;
      double spoke = std::abs(turn - std::round(turn)) * 2; // 0 on a point, 1 between two
      bool isInk = std::abs(radius - 50) < 1.4;
      if (figure == 0) isInk |= std::abs(radius - 43) < 3 && spoke < 0.4;
      if (figure == 1) isInk |= std::abs(radius - (47 - 25 * spoke)) < 1.8;
      // Multiplying by the radius keeps the spokes equally wide from hub to rim.
      if (figure == 2) isInk |= std::abs(radius - 24) < 1.2 || (radius > 24 && radius < 50 && spoke * radius < 3);
      Colour& pixel = image.at(int(hall.x) + across, middleY + down);
      if (isInk) pixel = blend(pixel, set.inlay, 170);
    }
}

void Mason::strewLitter()
{
  for (int tries = set.roughness > 0 ? 190 : 70; tries > 0; tries--) {
    int x = dice.below(viewWidth), y = dice.below(viewHeight), sorts = int(set.litter.size());
    // The lower of two throws favours the front of the list: of three sorts, the first comes up 5
    // times in 9, the last once.
    const TileSet::Litter& litter = set.litter[size_t(std::min(dice.below(sorts), dice.below(sorts)))];
    if (!isFreeFloor(x, y, 9) || outsidePaths(chamber, x, y) < 6) continue;
    forEachPixel(litter.picture,
                 [&](int right, int down, char ink) { image.set(x + right, y + down, litter.inks[ink - 'a']); });
  }
}

// Wherever the back wall is straight enough; never beyond its face.
void Mason::hangOrnaments()
{
  constexpr int half = 16;
  // Starts at row 70 and adds the drop. Floor already there gives far, which the limit of 140
  // rejects.
  auto footAt = [&](int x) {
    int y = 70;
    return drop(x, y) == 0 ? far : y + drop(x, y);
  };
  // Kept to put the top of the rock back afterwards, as ornaments may reach above the wall.
  const Image bare = image;
  for (int x = 66 + dice.below(20); x < viewWidth - 60; x += 44 + dice.below(30)) {
    int foot = footAt(x);
    if (foot > 140 || std::abs(footAt(x - half) - foot) > 9 || std::abs(footAt(x + half) - foot) > 9) continue;
    dice.pick(set.ornaments)(image, x, foot, dice);
  }
  for (int y = 0; y < 150; y++)
    for (int x = 0; x < viewWidth; x++)
      if (isRoof(x, y)) image.at(x, y) = bare.at(x, y);
}

void Mason::placeProps()
{
  for (const Chamber::Item& lamp : chamber.lamps) drawShadow(image, lamp.x, lamp.y, 9, 3);
  for (const Chamber::Item& item : chamber.props) {
    const Prop& prop = furnitureOf(item.letter);
    drawShadow(image, item.x, item.y, prop.shadow, std::max(3, prop.shadow * 5 / 12));
    // Seeded by the item itself, so earlier throws of the dice do not change how it looks.
    drawProp(easel(), image, prop, item.x, item.y, scramble(item.seed));
  }
}

// In flat steps: brightest in the middle and around each lamp. All chambers are equally dark where they meet.
void Mason::shine()
{
  constexpr float reach = 74;
  Ramp lamps = set.flameOn(chamber.plan.floor);
  Colour flame = colour(lamps, Light), haze = colour(lamps, Base);
  uint32_t hazy = lamps == set.flames[0] ? 0 : 30; // the first floor shows the stone as it is
  std::vector<float> warmth(viewWidth);
  for (int y = 0; y < viewHeight; y++) {
    std::ranges::fill(warmth, 0.f);
    for (const Chamber::Item& lamp : chamber.lamps) {
      // Centred 8 pixels above the lamp's place and flattened: the light reaches 74 pixels
      // sideways but about 49 up and down.
      float down = float(y - lamp.y + 8) * 1.5f;
      if (std::abs(down) >= reach) continue;
      for (int x = std::max(0, lamp.x - int(reach)); x < std::min(viewWidth, lamp.x + int(reach)); x++) {
        // Fades smoothly to nothing at the rim, with 0.56 left at half the reach. Lamps that
        // overlap add up.
        float across = float(x - lamp.x), near = std::max(0.f, 1 - (across * across + down * down) / (reach * reach));
        warmth[size_t(x)] += near * near;
      }
    }
    for (int x = 0; x < viewWidth; x++) {
      float across = (float(x) - hall.x) / 270, down = float(y - 160) / 150, lit = warmth[size_t(x)];
      float dark =
          std::min(1.f, across * across + down * down) - lit * 0.6f + (swell(left + x, top + y) - 0.5f) * 0.12f;
      Colour& pixel = image.at(x, y);
      if (hazy) pixel = blend(pixel, haze, hazy);
      // A dark of 0.5 gives step 2, a share of 42. The clamp matters, since strong lamps push dark
      // below zero and a negative share would become huge as unsigned.
      pixel = blend(pixel, set.gloom, uint32_t(std::clamp(int(dark * 4.4f), 0, 4) * 21));
      if (lit > 0.35f && !isRoof(x, y)) pixel = blend(pixel, flame, lit > 0.75f ? 34 : 16);
    }
  }
}

}

Image paintChamber(const Chamber& chamber) { return Mason(chamber).paint(); }

}
