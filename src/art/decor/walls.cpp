// Walls for the home: rooms with paper, panelling and windows, and verandas that look out over the island.
#include "art/decor/decor.h"
#include "art/decor/kit.h"
#include "art/home/room.h"
#include "art/paint/stamp.h"
#include "art/parts/plate.h"
#include "art/scene/scenery.h"

namespace art::decor {
namespace {

// Paints the wall of a home, chosen by number from one table. The landscape outside is painted
// first; a room lays paper, motifs and panelling and then copies parts of that landscape into its
// windows, while a veranda lays down the landscape itself and sets railing, posts and awning
// before it. Nothing here knows depth: what is drawn later hides what lies beneath, so the calls
// must run from back to front. The paper is reckoned pixel by pixel as a number for lighter or
// darker, which is then turned into a colour of the wall's ramp.
enum class Paper {
  Stripes,
  Flowers,
  Stars,
  Hearts,
  Lattice,
  Waves,
  Bricks,
  Logs,
  Tiles,
  Screens,
  Plates,
  Blocks,
  Open
};
enum class Opening { Arches, Squares, Portholes, Panorama };
enum class Railing { Pickets, Balusters, Ropes, Glass };

// The table fills these fields by position, so a new one belongs at the end. A row that stops
// after land gets arches by day. In a room, trim colours panelling and window frames, and cloth
// the curtains.
struct Wall {
  std::string_view name;
  Paper paper; // Open: a veranda
  Ramp main, trim, cloth; // of a veranda: posts, railing, awning
  std::string_view land;
  Opening opening = Opening::Arches;
  Railing railing = Railing::Pickets;
  bool atNight = false;
};

constexpr Wall veranda(std::string_view name, std::string_view land, Railing railing, Ramp wood, Ramp awning,
                       bool atNight = false)
{
  // The opening stays at its default, since drawVeranda does not read it.
  return {name, Paper::Open, wood, wood, awning, land, {}, railing, atNight};
}

// clang-format off
constexpr Wall walls[] = {
    {"First Home",     Paper::Stripes, Cream,   Brown, Teal,    "Modular_Forest"},
    {"Mint Parlour",   Paper::Stripes, Teal,    White, Pink,    "Dina_Plains"},
    {"Rose Garden",    Paper::Flowers, Pink,    White, Crimson, "Village_Origins", Opening::Squares},
    {"Starry Nursery", Paper::Stars,   Navy,    Blue,  Gold,    "Dina_Plains", Opening::Arches, {}, true},
    {"Log Cabin",      Paper::Logs,    Brown,   Tan,   Red,     "Snow_Land", Opening::Squares},
    {"Brick Loft",     Paper::Bricks,  Skin,    Char,  Cream,   "ServerCity_Ruins", Opening::Panorama},
    {"Seaside Hut",    Paper::Waves,   Ice,     White, Blue,    "Wave_Coast", Opening::Squares},
    {"Tea House",      Paper::Screens, Cream,   Brown, Green,   "Palette_Amazon", Opening::Portholes},
    {"Castle Hall",    Paper::Blocks,  Grey,    Steel, Crimson, "Jagged_Rocks"},
    {"Submarine",      Paper::Plates,  Steel,   Gold,  Navy,    "Net_Ocean", Opening::Portholes},
    {"Sunny Kitchen",  Paper::Tiles,   Yellow,  White, Green,   "Drive_Savanna", Opening::Squares},
    {"Sweetheart",     Paper::Hearts,  Magenta, Pink,  White,   "Land_of_Holiday"},
    {"Royal Salon",    Paper::Lattice, Violet,  Gold,  Purple,  "Link_Ruins"},
    {"Ice Palace",     Paper::Blocks,  Ice,     Cyan,  Violet,  "Snow_Land", Opening::Arches, {}, true},
    {"Great Aquarium", Paper::Tiles,   Cyan,    Navy,  Teal,    "Net_Ocean", Opening::Panorama},
    {"Haunted Manor",  Paper::Lattice, Dark,    Char,  Crimson, "Profane_Yard", Opening::Arches, {}, true},
    veranda("Village Porch",  "Village_Origins",  Railing::Pickets,   White, Red),
    veranda("Forest Deck",    "Modular_Forest",   Railing::Pickets,   Brown, Green),
    veranda("Tree House",     "Boot_Jungle",      Railing::Ropes,     Brown, Lime),
    veranda("Beach Terrace",  "Wave_Coast",       Railing::Ropes,     Tan,   Blue),
    veranda("Oasis Court",    "Clear_Oasis",      Railing::Balusters, Cream, Teal),
    veranda("Safari Lodge",   "Drive_Savanna",    Railing::Ropes,     Brown, Orange),
    veranda("Canyon Ranch",   "SB_Valley",        Railing::Pickets,   Tan,   Crimson),
    veranda("Ski Chalet",     "Snow_Land",        Railing::Pickets,   Brown, Red),
    veranda("Temple Walk",    "Link_Ruins",       Railing::Balusters, White, Gold),
    veranda("City Rooftop",   "ServerCity_Ruins", Railing::Glass,     Steel, Magenta),
    veranda("Volcano View",   "Magma_Mountain",   Railing::Balusters, Char,  Orange),
    veranda("Crystal Cave",   "D_Dungeon01",      Railing::Ropes,     Dark,  Violet),
    veranda("Desert Night",   "Sizzling_Desert",  Railing::Balusters, Tan,   Purple, true),
    veranda("Holiday Eve",    "Land_of_Holiday",  Railing::Pickets,   White, Green, true),
};
// clang-format on

constexpr int dado = 164; // where paper ends and panelling begins

// Walls stay paler than whoever stands before them; dark ones stay dark.
Colour pale(Ramp ramp, double shade = 0)
{
  // The ramps named here keep their own Base, slightly shadowed; all others are mixed from Light
  // and cream. A dark ramp missing from this list would turn pale.
  bool isDark = ramp == Navy || ramp == Dark || ramp == Brown || ramp == Grey || ramp == Steel || ramp == Skin;
  Colour ground =
      isDark ? mix(colour(ramp, Base), colour(ramp, Shadow), 0.3) : mix(colour(ramp, Light), rgb(0xf4ead8), 0.45);
  // The sign picks the direction and the size the amount: -0.45 goes 45 hundredths of the way to
  // Deep, 0.2 a fifth of the way to Highlight.
  return shade < 0 ? mix(ground, colour(ramp, Deep), -shade) : mix(ground, colour(ramp, Highlight), shade);
}

// How much lighter or darker than its ground the paper is here.
double shadeOf(Paper paper, int x, int y)
{
  // Odd rows are shifted by half a stone: bricks of 24 by 10 have their upright joints in row 1 (y
  // 10 to 19) at x 12, 36 and so on. The shade is scrambled from row and stone number, so all of
  // one stone agrees and stays the same at every painting.
  auto masonry = [&](int width, int height) {
    int row = y / height, along = x + row % 2 * width / 2;
    if (y % height == 0 || along % width == 0) return -0.45;
    return y % height == 1 ? 0.2 : int(scramble(uint32_t(along / width * 31 + row * 977)) % 4) * -0.06;
  };
  switch (paper) {
  case Paper::Stripes: return x % 24 < 10 ? 0.4 : x % 24 == 16 || x % 24 == 17 ? -0.08 : 0;
  // Two sets of diagonals, with a dot in every second lozenge. 560 is 20 times 28, so adding it
  // moves no line.
  case Paper::Lattice:
    return (x + y) % 28 == 0 || (x - y + 560) % 28 == 0 ? -0.2 : x % 28 == 14 && y % 28 < 2 ? 0.6 : 0;
  // Adding 3.5 keeps the swing above zero, so the cut to int gives shifts of 0 to 6. One wave is
  // 28 columns long.
  case Paper::Waves: return (y + int(3.5 + std::sin(x * pi / 14) * 3)) % 20 < 6 ? -0.1 : 0.1;
  case Paper::Bricks: return masonry(24, 10);
  case Paper::Blocks: return masonry(44, 22);
  case Paper::Logs:
    return y % 16 == 0 ? -0.7 : y % 16 < 5 ? 0.2 : y % 16 > 12 ? -0.3 : scramble(x / 9 + y * 71) % 9 ? 0 : -0.14;
  case Paper::Tiles: return x % 16 == 0 || y % 16 == 0 ? 0.7 : (x / 16 + y / 16) % 2 ? -0.06 : 0.1;
  case Paper::Screens: return x % 90 < 4 ? -0.95 : x % 90 % 22 == 3 || y % 28 == 0 ? -0.5 : 0.2;
  // Rivets of two by two pixels: the remainders let through columns 4, 5, 61 and 62 of a plate, a
  // pair near either upright edge.
  case Paper::Plates: return x % 67 == 0 || y % 55 == 0 ? -0.6 : x % 67 % 57 / 2 == 2 && y % 11 / 2 == 2 ? 0.4 : 0;
  default: return 0;
  }
}

void drawMotifs(Image& room, const Wall& wall)
{
  std::string_view stamp = wall.paper == Paper::Flowers
                               ? "..a.a../.aaaaa./..aba../.aaaaa./..a.a../...c.../.ccc.../...c..."
                           : wall.paper == Paper::Stars  ? "...b.../...b.../bbbbbbb/.bbbbb./..bbb../.bb.bb."
                           : wall.paper == Paper::Hearts ? ".aa.aa./aaaaaaa/aaaaaaa/.aaaaa./..aaa../...a..."
                                                         : "";
  // The letters of a stamp count into this list from a, so a stamp with a d needs a fourth ink.
  Colour inks[] = {colour(wall.main, Base), colour(Gold, Light), colour(Green, Base)};
  // The last row begins at 7 * 22 + 8 = 162 and runs past dado at 164. The panelling cuts it off,
  // and so has to be drawn afterwards.
  for (int row = 0; row * 22 < dado; row++)
    for (int x = row % 2 * 18; x < room.width; x += 36)
      forEachPixel(stamp, [&](int right, int down, char ink) {
        room.set(x + right, row * 22 + 8 + down, mix(pale(wall.main), inks[ink - 'a'], 0.55));
      });
}

void drawBoard(Image& room, Box box, Ramp ramp)
{
  drawPlate(room, box, {colour(ramp, Deep), colour(ramp, Light), colour(ramp, Base), colour(ramp, Shadow), 0});
}

void drawPanelling(Image& room, Ramp ramp)
{
  Colour face = mix(colour(ramp, Base), colour(ramp, Shadow), 0.35), light = mix(face, colour(ramp, Light), 0.6);
  room.fill(0, dado, room.width, floorLine - dado, face);
  // Dark and light have changed places against drawBoard, so these panels look sunken where the
  // boards look raised.
  for (int x = 5; x < room.width; x += 45)
    drawPlate(room, {x, dado + 11, 36, 24}, {face, colour(ramp, Shadow), mix(face, light, 0.3), light, 0});
  drawBoard(room, {-2, dado - 1, room.width + 4, 7}, ramp);
  drawBoard(room, {-2, floorLine - 8, room.width + 4, 8}, ramp);
  drawBoard(room, {-2, -2, room.width + 4, 10}, ramp);
}

void drawCurtains(Image& room, Box window, Ramp cloth)
{
  for (int way : {1, -1})
    for (int row = -9; row < window.height + 8; row++) {
      int tie = window.height * 2 / 3, edge = way > 0 ? window.x - 12 : window.x + window.width + 11;
      // In a window 84 high the tie is at row 56. The cloth narrows along a curve from 26 columns
      // at row -9 to 11 just above the tie, then goes on with 9 and gains one every 5 rows. The 9
      // added to row and tie starts the fraction at 0 and keeps the root from going negative.
      int reach = row < tie ? 9 + int(17 * std::sqrt(1 - (row + 9.0) / (tie + 9))) : 9 + (row - tie) / 5;
      for (int column = 0; column < reach; column++) {
        // Whatever the reach, its columns are stretched over 16 steps, so the folds draw together
        // at the tie.
        int fold = column * 16 / reach % 5;
        Tone tone = column == 0 || column == reach - 1 ? Deep : fold == 0 ? Shadow : fold == 2 ? Light : Base;
        room.set(edge + way * column, window.y + row,
                 std::abs(row - tie) < 2 ? colour(Gold, Base) : colour(cloth, tone));
      }
    }
  drawBoard(room, {window.x - 17, window.y - 13, window.width + 34, 5}, Gold);
}

void drawOpening(Image& room, const Image& land, const Wall& wall, Box box)
{
  bool isRound = wall.opening == Opening::Portholes, isWide = wall.opening == Opening::Panorama;
  // Measures from the middle of the pixel. An arch is a circle above and a rectangle below; both
  // measures agree at the height of the circle's centre, so the frame runs on without a step.
  auto beyondGlass = [&](int x, int y) { // in pixels; below 0 inside
    double across = std::abs(x + 0.5 - box.width / 2.0), radius = box.width / 2.0;
    if (isRound || (wall.opening == Opening::Arches && y < radius))
      return std::hypot(across, y + 0.5 - radius) - radius;
    return std::max(across - radius, std::abs(y + 0.5 - box.height / 2.0) - box.height / 2.0);
  };
  // From the glass outwards, one tone per pixel. The number of entries, the limit of 6 below and
  // the margins of both loops must change together.
  constexpr Tone frame[] = {Deep, Shadow, Base, Base, Light, Deep};
  // The lower edge of the glass thus shows row floorLine + 18 of the land, wherever the window
  // hangs. The frame reads 5 rows further, so the land needs at least floorLine + 24 rows. Columns
  // are not moved: two windows show two parts of one view.
  int lower = floorLine + 18 - box.y - box.height; // so that the land shows, not only its sky
  for (int y = -6; y < box.height + 6; y++)
    for (int x = -6; x < box.width + 6; x++) {
      double beyond = beyondGlass(x, y);
      if (beyond >= 6) continue;
      // A panorama of 416 has a bar every 104 columns and no crossbar; arches and squares have one
      // cross in the middle.
      int upright = isWide ? (x + 2) % (box.width / 4) : x - box.width / 2 + 1,
          level = isWide ? -1 : y - box.height / 2;
      bool isBar = !isRound && ((upright >= 0 && upright < 3) || (level >= 0 && level < 3));
      Colour seen = land.at(box.x + x, box.y + y + lower);
      if ((x + y) % 70 < 5 && y < 34) seen = mix(seen, white, 0.18);
      room.set(box.x + x, box.y + y,
               beyond >= 0 ? colour(wall.trim, frame[int(beyond)])
               : isBar     ? colour(wall.trim, upright == 2 || level == 2 ? Shadow : Base)
                           : seen);
    }
  if (isRound) return;
  drawBoard(room, {box.x - 10, box.y + box.height + 3, box.width + 20, 6}, wall.trim);
  if (!isWide) drawCurtains(room, box, wall.cloth);
}

void drawSconce(Canvas& canvas, Image& room, int x, int y)
{
  // The glow comes before the lamp, so that it tints the wall alone. Inside the smaller circle it
  // is laid on twice, which makes about 0.24. The pixel is fetched before the circle is tested, so
  // the whole square must lie on the picture.
  for (int radius : {24, 15})
    for (int down = -radius; down <= radius; down++)
      for (int right = -radius; right <= radius; right++)
        if (Colour& pixel = room.at(x + right, y - 12 + down); right * right + down * down < radius * radius)
          pixel = mix(pixel, rgb(0xfff0b0), 0.13);
  built(canvas, 1, [](Canvas& c) {
    blob(c, {0, 0, 0}, {3, 6, 1}, glossy(Gold));
    rod(c, {0, 0, 3}, {0, 8, 4}, 1.2, glossy(Gold));
    drum(c, {0, 8, 4}, {7, 4}, 10, matte(Yellow, 1));
  }).drawOn(room, x, y);
}

void drawRoom(Canvas& canvas, Image& room, const Image& land, const Wall& wall)
{
  for (int y = 0; y < floorLine; y++)
    for (int x = 0; x < room.width; x++) room.at(x, y) = pale(wall.main, shadeOf(wall.paper, x, y));
  drawMotifs(room, wall);
  drawPanelling(room, wall.trim);
  if (wall.opening == Opening::Panorama) return drawOpening(room, land, wall, {61, 58, 416, 92});
  bool isRound = wall.opening == Opening::Portholes;
  for (int x : {96, 356}) drawOpening(room, land, wall, {x, isRound ? 62 : 64, 86, isRound ? 86 : 84});
  for (int x : {36, 502}) drawSconce(canvas, room, x, 118);
}

void drawRailing(Image& room, const Wall& wall)
{
  constexpr int top = floorLine - 32;
  switch (wall.railing) {
  case Railing::Pickets:
    drawBoard(room, {-2, top + 9, room.width + 4, 5}, wall.trim);
    for (int x = 3; x < room.width; x += 14) drawPlate(room, {x, top + 2, 8, 32}, plateOf(wall.trim, 2));
    break;
  case Railing::Balusters:
    for (int x = 8; x < room.width; x += 16)
      for (int y = 0; y < 26; y++) {
        // The cut towards zero gives steps: 2 for y 0 to 6, 4 for y 12 to 20, and 3 between them
        // and at the foot.
        int half = 3 + int(1.9 * std::sin((y - 9) * 0.22));
        room.fill(x - half - 1, top + 4 + y, 2 * half + 2, 1, colour(wall.trim, Deep));
        room.fill(x - half, top + 4 + y, 2 * half, 1, colour(wall.trim, Shadow));
        room.fill(x - half + 1, top + 4 + y, 2 * half - 1, 1, colour(wall.trim, Base));
      }
    drawBoard(room, {-2, top, room.width + 4, 7}, wall.trim);
    break;
  case Railing::Ropes:
    for (int x = 0; x < room.width; x++)
      for (int rope : {5, 16}) {
        // Half a sine over 67 columns: the rope sags by up to 4 pixels and is level again at the
        // posts, which stand equally far apart.
        int y = top + rope + int(5 * std::sin(x % 67 * pi / 67));
        room.fill(x, y, 1, 3, colour(Tan, Deep));
        room.fill(x, y, 1, 2, colour(Tan, x % 4 ? Light : Shadow));
      }
    // The last 20 columns are left to the corner post of drawVeranda.
    for (int x = 63; x < room.width - 20; x += 67) drawPlate(room, {x, top, 8, 34}, plateOf(wall.trim, 2));
    break;
  case Railing::Glass:
    shade(room, {0, top, room.width, 32}, colour(Ice, Light), 0.3);
    for (int x = 65; x < room.width; x += 67) drawBoard(room, {x, top, 5, 32}, wall.trim);
    drawBoard(room, {-2, top - 2, room.width + 4, 5}, wall.trim);
  }
  drawBoard(room, {-2, floorLine - 6, room.width + 4, 6}, wall.trim);
}

void drawVeranda(Image& room, const Image& land, const Wall& wall)
{
  room.draw(land, 0, -22);
  drawRailing(room, wall);
  for (int x : {4, room.width - 18}) {
    drawBoard(room, {x, 0, 14, floorLine}, wall.main);
    room.fill(x + 10, 0, 2, floorLine - 2, colour(wall.main, Shadow));
    for (int y : {62, floorLine - 10}) drawBoard(room, {x - 3, y, 20, 10}, wall.main);
  }
  constexpr int stripe = 22;
  for (int x = 0; x < room.width; x++) { // the awning reaches below the buttons of the home
    // Runs from -1 to 1 across a stripe, so that the root makes a scallop of it: hem is 48 at the
    // sides and 53 in the middle.
    double across = (x % stripe + 0.5) / stripe * 2 - 1;
    int hem = 46 + int(8 * std::sqrt(1 - across * across));
    Ramp cloth = x / stripe % 2 ? Cream : wall.cloth;
    room.fill(x, 0, 1, hem + 1, colour(cloth, Deep));
    room.fill(x, 0, 1, hem, colour(cloth, wall.atNight ? Shadow : Base));
    room.fill(x, 0, 1, 40, colour(cloth, wall.atNight ? Base : Light));
  }
}

}

// Walls are numbered by their row, from 0, and the number must lie within the table. A row put in
// the middle renumbers those after it.
std::string_view wallName(int wall) { return walls[wall].name; }

void drawWall(Canvas& canvas, Image& room, int number)
{
  const Wall& wall = walls[number];
  Image land = drawScenery(canvas, landscapeCalled(wall.land), viewSize, wall.atNight);
  if (wall.paper == Paper::Open) drawVeranda(room, land, wall);
  else drawRoom(canvas, room, land, wall);
}

}
