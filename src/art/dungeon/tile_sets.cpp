#include "art/dungeon/tile_set.h"

namespace art {

namespace {

constexpr Stuff stuff(Grain grain, uint32_t light, uint32_t usual, uint32_t dark, uint32_t joint)
{
  return {grain, rgb(light), rgb(usual), rgb(dark), rgb(joint)};
}
constexpr TileSet::Pool pool(uint32_t edge, uint32_t shallow, uint32_t deep, uint32_t glitter)
{
  return {rgb(edge), rgb(shallow), rgb(deep), rgb(glitter)};
}

constexpr std::string_view pebble = ".aaa/abbb/.ccc", crack = "a..../.aa../...aa/..a..", tuft = "..a../.a.a./a.aaa",
                           flower = ".a./aba/.a./.c.", gem = ".a./ab./ab./.b.", bone = "a...a/.aaa./abbba",
                           drift = "aaaaa../..bbaaa", stud = "ab/bc", trace = "aaaa./...a./...ab";

}

const TileSet& tileSet(Tiles tiles)
{
  using enum Grain;
  // clang-format off
  static const TileSet rows[] = {
      {.roughness = 13, // a mine
       .floor = stuff(Earth, 0x9c8068, 0x8e735e, 0x806654, 0x5c4844), .path = stuff(Earth, 0xb8987a, 0xb09072, 0xa8886c, 0x80664e),
       .wall = stuff(Boulders, 0x7c7088, 0x645a74, 0x504862, 0x2e2840), .roof = rgb(0x262036), .rim = rgb(0x8c80a0),
       .inlay = rgb(0x6c5448), .pool = pool(0x3c3044, 0x221c36, 0x120e22, 0x8c68d0),
       .lamp = LampKind::Lantern, .flames = {Gold, Cyan, Orange}, .gloom = rgb(0x201430), .props = "114R5((",
       .ornaments = {paintTimbers, paintTimbers, paintOre},
       .litter = {{pebble, {rgb(0xc4b098), rgb(0x98846c), rgb(0x58463c)}}, {crack, {rgb(0x64504a)}},
                  {gem, {rgb(0xffe68a), rgb(0xb87a1a)}}},
       .motes = {16, 0.1, 0.15, 0x90ffe0a0}},
      {.roughness = 11, // overgrown
       .floor = stuff(Earth, 0x6cb060, 0x5ea258, 0x529450, 0x2c6c44), .path = stuff(Cobbles, 0xb8c0a0, 0xa8b294, 0x98a488, 0x5c8450),
       .wall = stuff(Boulders, 0x7c9480, 0x62796c, 0x4e645c, 0x263c38), .roof = rgb(0x16382c), .rim = rgb(0x58b054),
       .inlay = rgb(0xd8e0b0), .pool = pool(0xc8f0e0, 0x58c8c0, 0x2c98a8, 0xffffff),
       .lamp = LampKind::Toadstool, .flames = {Cyan, Gold, Pink}, .gloom = rgb(0x0c2830), .props = "QQeeBfl",
       .ornaments = {paintVines, paintVines, paintRoots},
       .litter = {{tuft, {rgb(0x3c8048)}}, {tuft, {rgb(0x98d878)}}, {flower, {white, rgb(0xffd95a), rgb(0x2c6c44)}},
                  {flower, {rgb(0xfa86ac), rgb(0xffec70), rgb(0x2c6c44)}}},
       .motes = {14, 0.15, -0.12, 0xe0e8ff90, 2, 2}},
      {.roughness = 14, // embers
       .floor = stuff(Sheets, 0x80585a, 0x745052, 0x68484c, 0x482c36), .path = stuff(Cobbles, 0xb88060, 0xa87458, 0x986850, 0x5c3434),
       .wall = stuff(Pillars, 0x98503c, 0x783c34, 0x5c2e30, 0x301420), .roof = rgb(0x28121c), .rim = rgb(0xb86444),
       .inlay = rgb(0xf48834), .pool = pool(0xffec70, 0xffa038, 0xe8582c, 0xfff6b0),
       .lamp = LampKind::Brazier, .flames = {Orange, Cyan, Magenta}, .gloom = rgb(0x300c1c), .props = "00KK))",
       .ornaments = {paintLavaFall, paintFossil, paintFossil},
       .litter = {{"a.../.ab./..ba", {rgb(0xee7a22), rgb(0xffb03c)}}, {crack, {rgb(0x40282e)}},
                  {pebble, {rgb(0xa07c74), rgb(0x74545c), rgb(0x3c242c)}}},
       .motes = {26, 0.2, -0.8, 0xe0ff9838, 1, 2}},
      {.roughness = 17, // shadows
       .floor = stuff(Earth, 0x6c5ca0, 0x625294, 0x584888, 0x382c64), .path = stuff(Cobbles, 0x9484c0, 0x8878b4, 0x7c6ca8, 0x483878),
       .wall = stuff(Pillars, 0x544080, 0x403068, 0x302454, 0x140c2c), .roof = rgb(0x100a22), .rim = rgb(0x7c58b8),
       .inlay = rgb(0xdc80cc), .pool = pool(0xac48ac, 0x38145c, 0x0c0618, 0xfa86ac),
       .lamp = LampKind::Brazier, .flames = {Magenta, Cyan, Lime}, .gloom = rgb(0x0c0424), .props = "88811K",
       .ornaments = {paintEyes, paintEyes, paintChains},
       .litter = {{gem, {rgb(0xdcc8ff), rgb(0x483878)}}, {crack, {rgb(0x40306c)}}, {tuft, {rgb(0x382c64)}}},
       .motes = {18, -0.25, -0.3, 0xa0d090ff, 2, 2}},
      {.roughness = 12, // frost
       .floor = stuff(Earth, 0xe8f0fc, 0xd8e4f6, 0xc8d8f0, 0x90a8d4), .path = stuff(Sheets, 0xb0e0f4, 0xa0d4ee, 0x90c8e8, 0xe4f8fc),
       .wall = stuff(Pillars, 0x98d8f0, 0x68acdc, 0x4c88c4, 0x28508c), .roof = rgb(0x2c4880), .rim = rgb(0xf0f8ff),
       .inlay = rgb(0xffffff), .pool = pool(0xffffff, 0x48a0d8, 0x2060ac, 0xd6f2fa),
       .lamp = LampKind::Crystal, .flames = {Cyan, Violet, Gold}, .gloom = rgb(0x284890), .props = "IIII[[NW",
       .ornaments = {paintIcicles, paintIcicles, paintFrozenFall},
       .litter = {{drift, {rgb(0xb4c4e4), rgb(0xc4d4ec)}}, {".a./aba/.a.", {rgb(0xa4c4ec), white}}},
       .motes = {36, -0.3, 0.6, 0xf0ffffff, 2, 2}},
      {.roughness = 0, // a temple
       .floor = stuff(Slabs, 0xdcc498, 0xd0b88c, 0xc4aa80, 0x9c8060), .path = stuff(Chequer, 0x48a8a0, 0x3c9898, 0x348890, 0xecc860),
       .wall = stuff(Bricks, 0xd0a870, 0xbc9060, 0xa47c54, 0x684830), .roof = rgb(0x483028), .rim = rgb(0xf0d8a0),
       .inlay = rgb(0xecb22a), .pool = pool(0xfff0d0, 0x68d0dc, 0x38a0c8, 0xffffff),
       .lamp = LampKind::Brazier, .flames = {Orange, Magenta, Lime}, .gloom = rgb(0x482030), .props = "YY]]{o",
       .ornaments = {paintBanner, paintGlyphs},
       .litter = {{crack, {rgb(0xa08460)}}, {drift, {rgb(0xe8d4a4), rgb(0xdcc490)}}},
       .motes = {16, 0.25, 0.1, 0xa0fff0b0}},
      {.roughness = 15, // a grotto by the cold sea
       .floor = stuff(Earth, 0xa4c8c4, 0x98bcbc, 0x8cb0b4, 0x587c90), .path = stuff(Planks, 0xbc9468, 0xac845c, 0x987450, 0x5c3c2c),
       .wall = stuff(Boulders, 0x5c94a4, 0x447890, 0x34607c, 0x18304c), .roof = rgb(0x122840), .rim = rgb(0xa8dce4),
       .inlay = rgb(0xfce8e0), .pool = pool(0xe0fcfc, 0x48b4d4, 0x2878b4, 0xffffff),
       .lamp = LampKind::Shell, .flames = {Ice, Gold, Pink}, .gloom = rgb(0x0c2850), .props = "22233R4",
       .ornaments = {paintNet, paintWaterfall, paintIcicles},
       .litter = {{".a.a./ababa/.aaa.", {rgb(0xfce8e0), rgb(0xf294a4)}}, {drift, {rgb(0x749cac), rgb(0x84a8b0)}},
                  {"..a../aabaa/.a.a.", {rgb(0xf4703a), rgb(0xffb03c)}}},
       .motes = {9, 0, 2.6, 0xb0c8f4ff, 1, 3}},
      {.roughness = 0, // a crypt
       .floor = stuff(Slabs, 0x74808c, 0x687482, 0x5c6878, 0x3c4458), .path = stuff(Earth, 0x8c2c48, 0x842844, 0x7c243e, 0xc89440),
       .wall = stuff(Bricks, 0x606880, 0x4e566e, 0x40465e, 0x202238), .roof = rgb(0x14142a), .rim = rgb(0x8890a8),
       .inlay = rgb(0x8ade62), .pool = pool(0x9cc868, 0x4c8c50, 0x285c48, 0xd4f89a),
       .lamp = LampKind::Candles, .flames = {Lime, Violet, Orange}, .gloom = rgb(0x0c1424), .props = "777}}<<8",
       .ornaments = {paintNiche, paintNiche, paintCobweb, paintChains},
       .litter = {{bone, {rgb(0xdccea8), rgb(0x484c5c)}}, {crack, {rgb(0x40485c)}}, {tuft, {rgb(0x5c8458)}}},
       .motes = {9, 0.35, 0, 0x28c8ffe0, 46, 3}},
      {.roughness = 0, // inside a processor
       .floor = stuff(Plates, 0x446c98, 0x3c608c, 0x345480, 0x203860), .path = stuff(Plates, 0x88a4c4, 0x7c98b8, 0x708cb0, 0x48e0f0),
       .wall = stuff(Plates, 0x586c98, 0x465884, 0x384870, 0x141c3c), .roof = rgb(0x0c1430), .rim = rgb(0x48c8e8),
       .inlay = rgb(0x70f0e0), .pool = pool(0xdcffff, 0x30d8c8, 0x109898, 0xffffff),
       .lamp = LampKind::Beacon, .flames = {Cyan, Magenta, Gold}, .gloom = rgb(0x081030), .props = ">>>J??",
       .ornaments = {paintScreen, paintScreen, paintCables},
       .litter = {{trace, {rgb(0x48a8c8), rgb(0xffd95a)}}, {stud, {rgb(0x98b8d8), rgb(0x587ca8), rgb(0x203860)}}},
       .motes = {14, 0, -1.2, 0xc070f0ff, 1, 4}},
      {.roughness = 0, // where all comes apart
       .floor = stuff(Chequer, 0x784880, 0x643870, 0x502c60, 0x38184c), .path = stuff(Plates, 0x3c2c54, 0x342448, 0x2c1e40, 0xf05c9c),
       .wall = stuff(Plates, 0x7c3868, 0x602858, 0x481c48, 0x200828), .roof = rgb(0x140418), .rim = rgb(0xdc4a88),
       .inlay = rgb(0xfa86ac), .pool = pool(0xfa86ac, 0x300838, 0x080210, 0x8aeaf0),
       .lamp = LampKind::Beacon, .flames = {Magenta, Cyan, Gold}, .gloom = rgb(0x180420), .props = "///1/o",
       .ornaments = {paintRift, paintWindow},
       .litter = {{"aaaa../..bbbb", {rgb(0x48e0f0), rgb(0xf05c9c)}}, {crack, {rgb(0x280c38)}}},
       .motes = {16, 1.4, -0.4, 0xb0ff70b8, 4, 1}},
  };
  // clang-format on
  static_assert(std::size(rows) == size_t(Tiles::count));
  return rows[int(tiles)];
}

}
