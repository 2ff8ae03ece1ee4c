// Drum patterns that many tracks share, from the lightest to the heaviest. Eight cells are eighths, sixteen are
// sixteenths.
#pragma once
#include "sound/score.h"

namespace sound::grooves {

inline constexpr Groove soft = {"kx...x... Vo.....o. Eo.x.o.x."};
inline constexpr Groove brushes = {"kx....x.. sxoxxxoxx Ro...x..."};
inline constexpr Groove brushesFull = {"kx..xx... sxoxxxoxx ro.xoo.xo R..x...x.", "kx..xx... sxoxxxoxx R..x.xxx."};
inline constexpr Groove pop = {"Kx..x.x.. S..x...x. Hxoxoxoxo Jx...x...", "Kx..x.x.. S..x.xxxX Hxoxo.... T....xx.."};
inline constexpr Groove popLight = {"Kx...x... R..x...x. Exoxoxoxo"};
inline constexpr Groove funk = {"Kx.....x...x..... S....X..o.o..X..o Hx.o.x.o.x.o.x.ox P....x.......x...",
                                "Kx.....x...x..... S....X..o....xxxX Hx.o.x.o......... T........xx......"};
inline constexpr Groove march = {"Kx...x..x S..x.oxxx Hx.x.x.x.", "Kx...x..x S..xxxxXX T....xx.."};
inline constexpr Groove gallop = {"Kx..xx.x.x..xx.x. S....X.......X..o Hx.o.x.o.x.o.x.o. J..x...x...x...x.",
                                  "Kx..xx.x......... S....X..xx..xxxxX T........xx.xt..."};
inline constexpr Groove rock = {"Kx..x..x...x..x.. S....X.......X... Hx.x.x.x.x.x.x.x.",
                                "Kx..x..x......... S....X..X.XXx.xx T........xx..t..."};
inline constexpr Groove war = {"Kx.xx..xxx.xx..xx S....X.......X..o Dx.....x.x....... Hx.x.x.x.x.x.x.x.",
                               "Kx.xx..xx........ S....X..xxxxXXXX Dx.....x.x.x.x.x."};
inline constexpr Groove hands = {"bx..xx.xo Bo.x..x.x Ex.x.x.x."};
inline constexpr Groove jungle = {"kx..x..x...x..x.. bx..o..x.x..o.x.. B..x..x...x...x.o Exoxoxoxoxoxoxoxo "
                                  "W..............x."};
inline constexpr Groove caravan = {"kx.......x.x..... bx...o.x...x.x... B...xo.....x..x.o J....x.......x... "};
inline constexpr Groove shuffle = {"kx....x.. W..x..o.x Rx...x... Eo.x.o.xo"};
inline constexpr Groove iron = {"Kx...x...x...x... A....x.......x... Hx.o.x.o.x.oxx.o. R..x..x....x..x.."};
inline constexpr Groove ironFull = {"Kx...x...x...x.x. S....X.......X... A....x..o..x.x... Ho.x.o.x.o.x.o.x.",
                                    "Kx...x...x...x.x. S....X..x.xxXxXX A....x..o........"};
inline constexpr Groove waltz = {"kx..... E..x.x. Go....."};
inline constexpr Groove waltzFull = {"kx..... s..x.x. J..x.x. E.o.o.o"};
inline constexpr Groove waves = {"kx..... E..xo.x Go....."};
inline constexpr Groove sleigh = {"kx...x... Jxoxoxoxo G....x..."};
inline constexpr Groove drip = {"Dx....... W..x..... E....o... V......x."};
inline constexpr Groove creep = {"kx..x..x. b...x..x. E..x...x. W.x......"};
inline constexpr Groove creepFull = {"Kx..x..x. S....x... b...x..x. Exoxoxoxo", "Kx..x..x. S....x.xx t..x..xx."};
inline constexpr Groove bounce = {"Kx...x... P..x...x. Hx.o.x.o. V...x..x."};
inline constexpr Groove pause = {"Dx......."};
inline constexpr Groove tiptoe = {"kx....... W..x..x.o Vo....... E....x..o"};
inline constexpr Groove bossa = {"kx..xx..x Rx..x..x...x..x.. Exoxoxoxo"};
inline constexpr Groove samba = {"kx..xx..xx..xx..x bo.x.oo.xo.x.oo.x Exoxxoxxoxoxxoxxo J..x..x..x..x...x",
                                 "kx..xx..x........ bxxoxxxoxxxoxxxxx Exoxxoxxo........"};
inline constexpr Groove reggae = {"K....x... R....x..o Hx.xox.xo b......xx"};
inline constexpr Groove club = {"Kx...x...x...x... P....x.......x... O..x...x...x...x. Exoxoxoxoxoxoxoxo",
                                "Kx...x...x....... S....x..xx.xxxXxX O..x...x........."};
inline constexpr Groove breaks = {"Kx.x.......xx.... S....X..o.o..X..o Hx.x.x.x.x.x.x.xo",
                                  "Kx.x.......x..... S....X..oxx.xXxxX"};
inline constexpr Groove halfTime = {"Kx.....x...x..... S........X....... Hx.o.x.o.x.o.x.oo",
                                    "Kx.....x...x..... S........X..xXxXX"};
inline constexpr Groove taiko = {"Dx..x..x.x..x.xx. t....x.......x.x. R..x...x...x...xx"};
inline constexpr Groove polka = {"kx...x... P..x...x. J.x.x.x.x"};
inline constexpr Groove train = {"kx...x...x...x... sxoxXxoxXxoxXxoxX W......x.......x."};
inline constexpr Groove tango = {"kx..xx.x. S......xx R..x...x."};
inline constexpr Groove five = {"Kx.....x..x S....X...X. Hxoxoxoxoxo", "Kx.....x... S....X.xXXx t......x.x."};
inline constexpr Groove heartbeat = {"Dxx......"};
inline constexpr Groove parade = {"Kx...x... S..x.xoxx J..x...x. G......o."};

}
