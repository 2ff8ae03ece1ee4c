// Server City as its people rebuild it, each after their own taste.
#include "art/creatures.h"
#include "art/town/looks.h"

namespace art {
namespace {

using enum Finish;

// Food

void restaurant(Mason& m)
{
  // Two storeys put the eaves at 40 + 22 = 62; from level 3 house() adds another and they stand at
  // 84. The four wares are shared out two to a shop window.
  m.house({.half = 52,
           .storeys = 2,
           .wall = {Red, Bricks},
           .tiles = Teal,
           .trim = Crimson,
           .name = "Vekk Cuisine",
           .emblem = "stew pot, green",
           .wares = {"whole roast, golden", "skewers, silver brown", "golden fish, plate", "soup bowl, rainbow"}});
  // The lanterns hang 4 outside the walls. From level 2 a wing stands on the right, at level 4 on
  // both sides, with its front at z -5; z 3 keeps the lanterns before it.
  for (double side : {-1, 1}) m.lantern({side * 56, 34, 3}, Orange);
}

void bakery(Mason& m)
{
  m.house({.half = 42,
           .wall = {Cream, Timbered},
           .tiles = Pink,
           .trim = Magenta,
           .name = "Bakery",
           .emblem = "pretzel, golden",
           .wares = {"cake slice, strawberry", "doughnut, pink", "tiered cake, white", "tart, red jam"}});
}

void burgerStand(Mason& m)
{
  m.stall({.half = 34,
           .cloth = Red,
           .stripes = Yellow,
           .counter = White,
           .wares = {"burger, brown green", "cup, red drink", "burger, brown green"}});
  // The big burger stands on the awning, which slopes from 47 at the back to 38.25 at its front
  // edge.
  m.ware({0, 42, -14}, "burger, brown green", 44);
  // The stall was given no name, so stall() hangs no board of its own and this one can sit low,
  // before the counter.
  m.board({0, 6, 3}, "Burgers", Red);
}

void fruitMarket(Mason& m)
{
  m.stall({.half = 44,
           .cloth = Orange,
           .stripes = Cream,
           .name = "Fruit Market",
           .wares = {"banana, bright orange", "cherries, white pink", "mango, rainbow", "star fruit, yellow",
                     "plum, red black", "lemon, electric yellow"}});
  for (double x : {14.0, 28.0, 42.0}) m.crate(x, 12);
  // Three wares spread over 7 to 49 land at 14, 28 and 42, the middles of the three crates above.
  // The two lines must change together. Height 9 is below the crates' upper edge at 11, so the
  // fruit seems to lie in them.
  m.wares({7, 49}, 9, 12, {"kiwi, dark green", "peach, glowing orange", "round melon, red black"}, 14);
}

void mushroomHut(Mason& m)
{
  m.drum({0, 0, -24}, 42, {25, 22}, Cream);
  m.door(0, Red);
  // The cap's middle is 2 below the top of the stem, which ends at 42, so the two overlap and
  // leave no gap.
  Frame cap{.origin = {0, 40, -24}};
  m.c.ellipsoid(cap, {42, 30, 30}, cut(matte(Red), {.direction = {0, 1, 0}, .from = 0}), 0.7);
  for (Vec3 way : {Vec3{-0.7, 0.4, 0.6}, {-0.2, 0.8, 0.55}, {0.4, 0.6, 0.7}, {0.85, 0.3, 0.45}, {-0.15, 0.3, 0.95}}) {
    way = unit(way);
    // The spots sit at about 95% of the cap's radii (40 of 42, 28.4 of 30), so each is half sunk
    // in the cap and bulges out of it. This holds only because way was first brought to length 1.
    m.c.ellipsoid(cap.moved(way.x * 40, way.y * 28.4, way.z * 28.4), {6, 4, 4}, matte(White, 1), neverLine);
  }
  m.wares({-46, -18}, 0, 6, {"toadstools, red white", "mushroom, glassy white"}, 18);
  m.board({0, 34, 3}, "Mushrooms", Brown);
}

// Trade

void huntShop(Mason& m)
{
  m.house({.half = 42,
           .wall = {Brown, Logs},
           .tiles = Crimson,
           .trim = Red,
           .name = "Scarlet Carapace",
           .emblem = "beetle horn, yellow",
           .wares = {"hand net, tan", "whistle, dull tin", "swatter, yellow", "brass compass, round"}});
}

void importEmporium(Mason& m)
{
  m.house({.half = 42,
           .storeys = 2,
           .wall = {Blue, Boards},
           .roof = Roof::Gable,
           .tiles = Steel,
           .trim = Navy,
           .name = "Imports",
           .emblem = "balance, brass",
           .wares = {"teacup, green", "folding fan, red", "music box, blue gem", "hourglass, blue sand"}});
  // A crate is 11 high, so the second, raised by 11, stands exactly on the first.
  m.crate(50, -4), m.crate(50, -4, 11);
}

void exoticEmporium(Mason& m)
{
  double top = m.house({.half = 42,
                        .wall = {Violet, Plaster},
                        .roof = Roof::Dome,
                        .tiles = Gold,
                        .trim = Purple,
                        .name = "Exotica",
                        .wares = {"huge pearl, black", "mask, white gold", "censer, silver", "bangle, green snake"}});
  // house() returns the height of the roof's top, so the flag climbs along when level 3 adds a
  // storey. Its foot is 2 lower, inside the dome, where the surface already curves away.
  m.flag({0, top - 2, -15}, Magenta);
}

void cloneKiosk(Mason& m)
{
  m.house({.half = 38,
           .wall = {Steel, Panels},
           .roof = Roof::Flat,
           .tiles = Char,
           .trim = Teal,
           .name = "VEKKCLONES",
           .wares = {"wooden doll, blue", "tin doll, violet"}});
  for (double x : {-22.0, 0.0, 22.0}) { // tanks
    m.drum({x, 43, -14}, 20, {8, 8}, Cyan);
    // The lid starts where the tank ends, at 43 + 20 = 63, and overlaps it by 1 all round.
    m.drum({x, 63, -14}, 3, {9, 7}, Steel);
    // z -6 is the front of the tank, -14 + 8. The doll is painted over the finished picture, so it
    // shows although the tank is solid.
    m.ware({x, 45, -6}, "straw doll, beige");
  }
}

void bombShop(Mason& m)
{
  m.house({.half = 34,
           .wall = {Char, Bricks},
           .roof = Roof::Flat,
           .tiles = Yellow,
           .trim = Red,
           .name = "Boom!",
           .emblem = "bomb, black fuse",
           .wares = {"rocket, red white", "barrel, red black"}});
  // One barrel for each level, in two staggered rows: the four of level 4 stand at x 24, 35, 46
  // and 57, with z 12, 17, 12 and 17.
  for (int i = 0; i < m.level; i++) m.barrel(24 + i * 11, 12 + i % 2 * 5, Red);
}

void mustacheStall(Mason& m)
{
  m.stall({.half = 28,
           .cloth = Dark,
           .stripes = Purple,
           .counter = Char,
           .name = "NOT Suspicious",
           .wares = {"key, rusty", "patched doll, question mark", "eyepatch, black"}});
  // One half of the moustache is drawn twice, mirrored by side. At z 4 it lies before the counter,
  // whose front is at z 2.
  for (double side : {-1, 1})
    m.c.chain({}, {{side * 2, 7, 4, 2.2}, {side * 7, 6, 4, 2.6}, {side * 13, 6, 4, 1.4}, {side * 16, 10, 4, 0.7}},
              matte(Orange), 0.5);
}

void trinketStall(Mason& m)
{
  m.stall({.half = 30,
           .cloth = Blue,
           .stripes = Gold,
           .name = "Zero to Hero",
           .wares = {"horseshoe, iron", "white die, dots", "ring, gold ruby", "small bell, copper"}});
  m.barrel(39, 0);
}

void junkStall(Mason& m)
{
  m.stall({.half = 28,
           .cloth = Olive,
           .stripes = Tan,
           .counter = Steel,
           .name = "Bey-est Item",
           .wares = {"boots, brown", "bolt, grey", "can, orange stripes"}});
  m.stones(-42, -4, 8, 6, Steel);
  m.ware({-42, 8, -4}, "clay cog, silver");
}

// Crafts

void armory(Mason& m)
{
  m.house({.half = 42,
           .wall = {Grey, Bricks},
           .tiles = Navy,
           .trim = Crimson,
           .name = "Equipment",
           .emblem = "shield, red scales",
           .wares = {"helmet, steel", "breastplate, silver", "huge sword, blue white", "axe, iron brown"}});
}

void carpentry(Mason& m)
{
  m.house({.half = 36,
           .wall = {Tan, Boards},
           .roof = Roof::Gable,
           .tiles = Orange,
           .trim = Green,
           .name = "Woodwork",
           .emblem = "mallet, grey brown",
           .wares = {"planks, tan", "wooden heart, red"}});
  // Whole-number division makes the pile grow at every other level: two rows (three logs) at
  // levels 1 and 2, three rows (six logs) at levels 3 and 4.
  m.logs(46, 18, 1 + (m.level + 1) / 2);
}

void chimeraCorner(Mason& m)
{
  double top = m.house({.half = 36,
                        .wall = {Purple, Panels},
                        .roof = Roof::Flat,
                        .tiles = Lime,
                        .trim = Green,
                        .name = "Chimera",
                        .emblem = "brass heart, cogs",
                        .wares = {"claw, orange black", "fin, ice blue"}});
  // The horns start from the returned top, so they stay on the roof when a storey is added. Every
  // sideways part is multiplied by side, which makes the pair mirror images.
  for (double side : {-1, 1})
    drawHorn(m.c, {}, {{side * 26, top, -8}, {side, 0.7, 0}, {-side * 0.4, 0.3, 0}, 26, 4.5}, glossy(Bone));
}

void orbShop(Mason& m)
{
  m.house({.half = 36,
           .wall = {Navy, Bricks},
           .roof = Roof::Flat,
           .tiles = Gold,
           .trim = Violet,
           .name = "Melee Orbs",
           .wares = {"orb, red flame", "glass orb, clear"}});
  m.drum({0, 43, -15}, 5, {12, 9}, Gold);
  // The ball's lowest point, 61 - 15 = 46, lies 2 under the top of its stand at 43 + 5 = 48, so it
  // seems to rest in a cup.
  m.c.ball({{0, 61, -15}, 15}, glossy(Cyan), 0.6);
  for (double side : {-1, 1}) m.c.ball({{side * 25, 49, -12}, 6.5}, glossy(side < 0 ? Red : Lime), 0.6);
}

void stoneCleaning(Mason& m)
{
  m.house({.half = 34,
           .wall = {Ice, Bricks},
           .tiles = Cyan,
           .trim = Blue,
           .name = "Stone Cleaning",
           .emblem = "cut gem, blazing red",
           .wares = {"muddy gem, reddish", "brush, wooden"}});
  m.drum({36, 0, 10}, 8, {9, 10}, Steel);
  // Six bubbles at x 30 to 43 stay within the tub, which is 26 to 46 wide at the top. Their
  // heights go 9, 11, 13 and round again, so they don't form a line.
  for (int i = 0; i < 6; i++) m.c.ball({{30.0 + i * 2.6, 9.0 + i % 3 * 2, 10}, 3}, glossy(White), 0.8); // suds
}

void leaderStation(Mason& m)
{
  double top = m.house({.half = 36,
                        .wall = {Yellow, Panels},
                        .roof = Roof::Dome,
                        .tiles = Orange,
                        .trim = Char,
                        .name = "Leaders",
                        .wares = {"card, bronze", "star gear, gold"}});
  m.ware({0, top - 6, -10}, "banner, gold violet", 24);
}

void engineersShed(Mason& m)
{
  // Without wares storefront() sets plain windows in place of the shop windows, here at (34 + 8) /
  // 2 = 21 to either side.
  m.house({.half = 34,
           .wall = {Steel, Boards},
           .roof = Roof::Gable,
           .tiles = Orange,
           .trim = Orange,
           .name = "Street Works",
           .emblem = "drill, steel"});
  for (double x : {28.0, 42.0}) m.drum({x, 0, 12}, 12, {5, 1}, Orange);
}

void constructionSite(Mason& m)
{
  buildBrokenWall(m, {-40, 20}, {22, 40}, {Red, Bricks}, {-20, -10});
  for (double x : {-44.0, -12.0, 24.0}) m.post(x, -4, 50, Steel);
  // The scaffold's boards reach from the wall's front at z -10 to z -2, and so rest on the posts
  // at z -4.
  for (double y : {24.0, 46.0}) m.block({-47, 27}, {y, y + 2}, {-10, -2}, matte(Tan));
  for (double x : {44.0, 54.0}) m.post(x, -14, 112, Gold);
  // Even steps climb from the left post to the right and odd ones back, so each brace starts where
  // the last one ended. Nine steps of 12 reach 108, where the arm begins.
  for (int i = 0; i < 9; i++) // the crane
    drawBeam(m.c, {i & 1 ? 54.0 : 44.0, i * 12.0, -14}, {i & 1 ? 44.0 : 54.0, i * 12.0 + 12, -14}, 0.7, matte(Gold));
  m.block({-34, 72}, {108, 113}, {-17, -11}, matte(Gold));
  m.block({60, 74}, {98, 108}, {-19, -9}, matte(Grey));
  m.block({36, 52}, {94, 107}, {-12, -6}, glossy(Cyan));
  // The rope hangs at x -22, the middle of the red load below it (-40 to -4), and ends on the
  // load's top at 76. Moving one means moving the other.
  m.c.capsule({{-22, 108, -12}, 0.5}, {{-22, 76, -12}, 0.5}, matte(Char), 0.5);
  m.block({-40, -4}, {72, 76}, {-15, -9}, matte(Red));
  m.stones(36, 6, 10, 6, Red);
  m.board({-10, 34, 0}, "Upgrades", Orange);
}

// Body and mind

void hospital(Mason& m)
{
  double top = m.house({.half = 56,
                        .storeys = 3,
                        .wall = {White, Panels},
                        .roof = Roof::Flat,
                        .tiles = Teal,
                        .trim = Teal,
                        .name = "Hospital",
                        .wares = {"white roll, red cross", "round flask, green", "two-tone pill, blue", "vial, red"}});
  m.block({-13, 13}, {top, top + 25}, {-8, -4}, matte(White, 1));
  m.coat({-3, 3}, {top + 3, top + 22}, -4, matte(Green));
  // Both bars of the cross have their middle at top + 12.5, which is also the middle of the white
  // sign. They lie at the same depth and share one colour, so where they cross no edge is visible.
  m.coat({-9, 9}, {top + 9.5, top + 15.5}, -4, matte(Green));
}

void pharmacy(Mason& m)
{
  m.house({.half = 38,
           .storeys = 2,
           .wall = {Cream, Bricks},
           .tiles = Green,
           .trim = Green,
           .name = "Pharmacy",
           .emblem = "two-tone pill, blue",
           .wares = {"capsule, red", "tall flask, gold green"}});
}

void beautySalon(Mason& m)
{
  m.house({.half = 42,
           .storeys = 2,
           .wall = {Pink, Plaster},
           .roof = Roof::Flat,
           .tiles = White,
           .trim = Magenta,
           .name = "Beauty Salon",
           .emblem = "bow, crimson",
           .wares = {"comb, green jade", "gown, white silver", "scarf, rose", "slippers, violet"}});
  m.shrub(-50, 2, Pink);
}

void gym(Mason& m)
{
  double top =
      m.house({.half = 48, .wall = {Orange, Bricks}, .roof = Roof::Flat, .tiles = Steel, .trim = Blue, .name = "Gym"});
  m.c.capsule({{-36, top + 14, -10}, 2}, {{36, top + 14, -10}, 2}, glossy(Steel), 0.5);
  // Two weights for each end of the bar. The inner ones have radius 14, the height of the bar
  // above the roof, so they just touch it; the outer ones are 3.5 smaller.
  for (double side : {-1, 1})
    for (double out : {0.0, 7.0})
      m.c.ellipsoid({.origin = {side * (20 + out), top + 14, -10}}, {4, 14 - out * 0.5, 14 - out * 0.5}, glossy(Char),
                    0.5);
}

void dojo(Mason& m)
{
  double top = m.house(
      {.half = 46, .wall = {White, Timbered}, .roof = Roof::Pagoda, .tiles = Dark, .trim = Red, .name = "Fusion Dojo"});
  // The upper storey starts 4 below the top of the lower roof, so its foot is hidden in the slope.
  // As it doesn't start at 0, walls() gives it no stone footing.
  m.walls({-24, 24}, {top - 4, top + 18}, {Red, Boards}, {-24, -10});
  // The empty wall is enough here, as roof() looks at the wall only for a gable.
  m.roof(Roof::Pagoda, {-24, 24}, top + 18, Dark, {}, {-24, -10});
  m.ware({0, top - 1, -9}, "chip, blue red", 18);
  for (double side : {-1, 1}) m.lantern({side * 51, 32, 5}, Red);
}

void zenGarden(Mason& m)
{
  m.block({-44, 44}, {0, 2}, {-44, 0}, matte(Brown));
  m.block({-41, 41}, {2, 2.4}, {-41, -3}, matte(Cream), 0.3);
  // Five raked lines, at z -36, -29, -22, -15 and -8. They rise 0.1 above the sand, because at
  // equal height the two surfaces would compete for the same pixels.
  for (double z = -36; z < -5; z += 7) m.block({-37, 37}, {2.4, 2.5}, {z, z + 2}, matte(Cream, -1), neverLine);
  for (double side : {-1, 1}) m.post(side * 17, -38, 44, Red, 2.4);
  m.block({-21, 21}, {34, 37}, {-40, -36}, matte(Red));
  m.block({-28, 28}, {43, 47}, {-41, -35}, matte(Char));
  m.ware({-33, 2, -24}, "tree, pink blossom", 44);
  m.ware({31, 2, -14}, "stone stack, grey", 22);
  m.ware({37, 2, -36}, "bamboo, light green", 32);
}

void readersTent(Mason& m)
{
  m.drum({0, 0, -28}, 28, {29, 27}, Navy, Violet);
  // The roof takes the two colours the other way round, so a violet stripe stands over each navy
  // one. It starts at 28, where the wall ends, and juts out 6 beyond it.
  m.drum({0, 28, -28}, 34, {33, 0.5}, Violet, Navy);
  // The tent's wall reaches z -28 + 29 = 1 in front, so the opening is laid at z 2 to be seen.
  m.c.triangle({{-11, 0, 2}, 0.5}, {{11, 0, 2}, 0.5}, {{0, 27, 2}, 0.5}, matte(Gold, 1), neverLine);
  m.ware({0, 1, 3}, "glass orb, clear");
  m.ware({0, 58, -28}, "clay moon, violet", 20);
  m.board({0, 35, 4}, "Readings", Violet);
}

void cathedral(Mason& m)
{
  constexpr Wall stone{White, Bricks};
  m.walls({-32, 32}, {0, 72}, stone);
  m.roof(Roof::Gable, {-32, 32}, 72, Blue, stone);
  for (double side : {-1, 1}) {
    // The towers stand at x 32 to 56, right against the nave. Their front is at z 3, which is why
    // their windows are given that depth too.
    m.walls({side * 44 - 12, side * 44 + 12}, {0, 88}, stone, {-22, 3});
    // A spire is a drum that narrows to almost nothing. Its foot has radius 17, nearly enough to
    // cover the corners of the square tower, about 17.3 from the middle.
    m.drum({side * 44, 88, -10}, 36, {17, 0.5}, Blue);
    m.c.ball({{side * 44, 126, -10}, 2.6}, glossy(Gold), 0.5);
    for (double y : {20.0, 62.0}) m.window(side * 44, y, true, 3);
  }
  drawRing(m.c, {0, 60, 1}, {12, 0, 0}, {0, 12, 0}, 1.8, glossy(Gold), 0.5, 24);
  constexpr Ramp panes[] = {Red, Cyan, Yellow, Violet};
  for (int i = 0; i < 8; i++) {
    auto rim = [](int step) { return Vec3{std::cos(step * pi / 4) * 12, 60 + std::sin(step * pi / 4) * 12, 1}; };
    // Eight panes of 45 degrees share the middle of the ring. With four colours, panes facing each
    // other match; the last one ends at step 8, the same point as step 0, and closes the circle.
    m.c.triangle({{0, 60, 1}, 0.9}, {rim(i), 0.5}, {rim(i + 1), 0.5}, matte(panes[i % 4]), neverLine);
  }
  m.door(0, Gold);
  m.board({0, 35, 1}, "Cathedral", Blue);
}

void infinityTower(Mason& m)
{
  for (int floor = 0; floor < 5; floor++) {
    // Each floor is 5 narrower and starts where the one below ended: floor 1 runs from 36 to 58,
    // floor 2 from 58 to 80. The ground floor is the exception, starting at 0.
    double radius = 34 - floor * 5, y = floor ? 14 + floor * 22 : 0, top = 36 + floor * 22;
    m.drum({0, y, -34}, top - y, {radius, radius - 1}, floor & 1 ? Navy : Dark);
    m.drum({0, top - 3, -34}, 3, {radius + 2, radius + 2}, Gold);
    // The ground floor gets no windows, as the door and the board are there.
    for (double share : {-0.5, 0.0, 0.5})
      if (floor) m.coat({share * radius - 2, share * radius + 2}, {y + 4, y + 14}, -34 + radius, matte(Cyan, 1));
  }
  // Two rings of half width 6.5, set 6.5 to either side, touch in the middle and make a lying
  // eight. They float above the top floor, which ends at 124.
  for (double side : {-1, 1}) drawRing(m.c, {side * 6.5, 133, -34}, {6.5, 0, 0}, {0, 5, 0}, 1.5, glossy(Cyan), 0.5);
  m.door(0, Violet);
  m.board({0, 34, 2}, "Infinity Tower", Dark);
}

void laboratory(Mason& m)
{
  double top = m.house({.half = 42,
                        .wall = {White, Panels},
                        .roof = Roof::Dome,
                        .tiles = Ice,
                        .trim = Teal,
                        .name = "Ostavel Lab",
                        .wares = {"book, red gold", "glass flask, clear", "small drive, grey", "notebook, green"}});
  m.c.capsule({{6, top - 10, -8}, 3.6}, {{28, top + 8, -4}, 4.8}, glossy(Gold), 0.6); // a telescope
  m.c.capsule({{-34, 42, -10}, 0.8}, {{-34, 76, -10}, 0.6}, matte(Steel), 0.5);
  m.lantern({-34, 78, -10}, Red);
}

void bountyOffice(Mason& m)
{
  m.house({.half = 38,
           .wall = {Navy, Panels},
           .roof = Roof::Flat,
           .tiles = White,
           .trim = Blue,
           .name = "Glitch Bounty",
           .emblem = "black cube, violet glow",
           .wares = {"paper, pencil marks", "code scrap, red"}});
  for (double side : {-1, 1}) m.lantern({side * 30, 47, -4}, side < 0 ? Red : Blue);
}

// The harbour

void fishmonger(Mason& m)
{
  m.house({.half = 40,
           .wall = {White, Boards},
           .tiles = Blue,
           .trim = Blue,
           .name = "Fish",
           .emblem = "tuna, steel blue",
           .wares = {"wide fish, red", "crab, red", "salmon, pink silver", "squid, violet white"}});
}

void lureShop(Mason& m)
{
  m.stall({.half = 30,
           .cloth = Teal,
           .name = "Lures",
           .wares = {"hook, pink worm", "feather hook, red", "spinner, silver", "shrimp, pink"}});
  for (double x : {37.0, 42.0}) m.c.capsule({{x, 0, 0}, 1}, {{x + 5, 50, -6}, 0.5}, matte(Gold), 0.5); // rods
}

void fishSanctuary(Mason& m)
{
  m.block({-44, 44}, {0, 9}, {-30, 0}, matte(White));
  m.block({-40, 40}, {9, 46}, {-28, -2}, matte(Cyan), 0.4);
  m.coat({-40, 40}, {9, 13}, -2, matte(Yellow));
  for (double x : {-41.0, 41.0}) m.post(x, -1, 46, White, 2);
  m.block({-44, 44}, {46, 49}, {-4, 0}, matte(White));
  // The water is a solid block. Plants and fish seem to be inside because goods are painted over
  // the finished model, whatever stands before them.
  m.wares({-38, 38}, 11, -1, {"coral, pink orange", "fern, green", "shell, cream coral", "aloe, green white"});
  for (Vec3 at : {Vec3{-22, 24, -1}, {2, 29, -1}, {24, 23, -1}}) m.ware(at, "bass, silver green", 18);
  m.board({0, 57, -10}, "Save the Seabass", Teal);
}

void fishingHole(Mason& m)
{
  m.house({.half = 28,
           .wall = {Teal, Boards},
           .roof = Roof::Gable,
           .tiles = Gold,
           .trim = Teal,
           .name = "Fishing",
           .emblem = "trout, rainbow"});
  m.barrel(35, 2);
  m.c.chain({}, {{38, 10, 4, 1}, {58, 30, 8, 0.8}, {74, 34, 10, 0.5}, {76, 2, 12, 0.4}}, matte(Tan), 0.5);
  // The float sits at the end of the line, the last point of the chain above.
  m.c.ball({{76, 1, 12}, 2.2}, glossy(Red), 0.5);
}

void cityWall(Mason& m)
{
  m.walls({-76, 76}, {0, 36}, {Bone, Bricks}, {-14, 0});
  // Eight battlements, 12 wide with gaps of 8. The first begins at -76 and the last ends at 76,
  // flush with the wall; another length of wall would need another start or step.
  for (double x = -70; x < 76; x += 20) m.block({x - 6, x + 6}, {36, 44}, {-5, 0}, matte(Bone));
  for (double x : {-50.0, 50.0}) {
    // 50 and -50 are middles of battlements, so the flags stand on their tops at 44.
    m.flag({x, 44, -3}, Teal, 20);
    m.shrub(x, 4, White);
  }
}
void brokenCityWall(Mason& m)
{
  // Width, depth and stone are those of cityWall(), so the frames line up when the wall is
  // rebuilt.
  buildBrokenWall(m, {-76, 76}, {10, 38}, {Bone, Bricks}, {-14, 0});
  for (double x : {-50.0, 56.0}) m.stones(x, 5, 14, 6, Bone);
}

// The square

void plinth(Mason& m)
{
  m.block({-30, 30}, {0, 5}, {-30, 0}, matte(Grey));
  m.walls({-23, 23}, {5, 20}, {White}, {-26, -4});
  m.block({-26, 26}, {20, 23}, {-28, -2}, matte(Grey));
}

void uncarvedBlock(Mason& m)
{
  plinth(m);
  // Half height 18 around 41 puts the block's foot at 23, on top of the plinth. Both frames of the
  // statue share that plinth.
  m.c.box(Frame{.origin = {0, 41, -15}}.turnedToViewer(0.4), {14, 18, 8}, matte(Bone), 0.6);
}

void dragonStatue(Mason& m)
{
  plinth(m);
  m.coat({-11, 11}, {9, 16}, -4, glossy(Gold));
  // The dragon is a ready-made sprite, so it is laid flat over the model when the picture is
  // finished, with its origin on the plinth's top.
  m.atop({0, 23, -13}, [](Image& picture, int x, int y) {
    const Sprite& dragon = creaturePicture("d362_idle");
    const ::Frame& model = dragon.picture(0);
    // The image is copied, since gilding the sprite itself would change the creature wherever else
    // it is shown.
    Image cast = model.image;
    for (Colour& pixel : cast.pixels) {
      int brightness = int((pixel >> 16 & 255) * 2 + (pixel >> 8 & 255) * 3 + (pixel & 255)) / 6;
      // Brightness becomes a tone of gold: 120 gives (120 - 10) / 52 = 2, and the clamp keeps the
      // ends within the ramp. Pixels of value 0 are empty and must stay so, or the whole rectangle
      // would turn gold.
      if (pixel) pixel = colour(Gold, Tone(std::clamp((brightness - 10) / 52, 0, toneCount - 1)));
    }
    picture.draw(cast, x - int(dragon.origin.x) + model.left, y - int(dragon.origin.y) + model.top);
  });
}

// The names are what buildingPicture() is asked for, and must match exactly. Only the restaurant
// and the bakery give a chimney; the others keep a top of 0 and get neither chimney nor smoke. The
// village's table is searched first, so a name found in both would yield the village's drawing.
constexpr BuildingLook looks[] = {
    {"restaurant", restaurant, buildRuin, {36, 92}},
    {"bakery", bakery, buildRuin, {28, 70}},
    {"burger stand", burgerStand, buildBrokenStall},
    {"fruit market", fruitMarket, buildBrokenStall},
    {"mushroom hut", mushroomHut, buildRuin},
    {"hunting shop", huntShop, buildRuin},
    {"import emporium", importEmporium, buildRuin},
    {"exotic emporium", exoticEmporium, buildRuin},
    {"clone kiosk", cloneKiosk, buildRuin},
    {"bomb shop", bombShop, buildRuin},
    {"mustache stall", mustacheStall, buildBrokenStall},
    {"trinket stall", trinketStall, buildBrokenStall},
    {"junk stall", junkStall, buildBrokenStall},
    {"armory", armory, buildRuin},
    {"carpentry", carpentry, buildRuin},
    {"chimera corner", chimeraCorner, buildRuin},
    {"orb shop", orbShop, buildRuin},
    {"stone cleaning", stoneCleaning, buildRuin},
    {"leader station", leaderStation, buildRuin},
    {"engineer's shed", engineersShed, buildRuin},
    {"construction site", constructionSite, buildRuin},
    {"hospital", hospital, buildRuin},
    {"pharmacy", pharmacy, buildRuin},
    {"beauty salon", beautySalon, buildRuin},
    {"gym", gym, buildRuin},
    {"dojo", dojo, buildRuin},
    {"zen garden", zenGarden, buildBrokenStall},
    {"reader's tent", readersTent, buildBrokenStall},
    {"cathedral", cathedral, buildRuin},
    {"infinity tower", infinityTower, buildRuin},
    {"laboratory", laboratory, buildRuin},
    {"bounty office", bountyOffice, buildRuin},
    {"fishmonger", fishmonger, buildRuin},
    {"lure shop", lureShop, buildBrokenStall},
    {"fish sanctuary", fishSanctuary, buildRuin},
    {"fishing hole", fishingHole, buildBrokenStall},
    {"city wall", cityWall, brokenCityWall},
    {"dragon statue", dragonStatue, uncarvedBlock},
};

}

// The span points into an array that lasts as long as the program, so buildingPicture() may keep a
// reference to one of its rows.
std::span<const BuildingLook> cityLooks() { return looks; }

}
