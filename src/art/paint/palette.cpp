#include "art/paint/palette.h"

#include <iterator>

// clang-format off
namespace art {
namespace {

struct RampRow {
  Ramp ramp;
  Ramp darker;
  uint32_t tones[toneCount];
};

//   ramp     darker     outline   deep      shadow    base      light     highlight
constexpr RampRow ramps[] = {
  {Red,     Crimson, {0x2a0a1e, 0x5c1230, 0x9c1f2e, 0xd63a2f, 0xf4703a, 0xffc07a}},
  {Crimson, Dark,    {0x1e0614, 0x440c26, 0x741430, 0xa82438, 0xd84c44, 0xf89070}},
  {Orange,  Crimson, {0x3a1016, 0x7a2418, 0xb8441a, 0xee7a22, 0xffb03c, 0xffe68a}},
  {Gold,    Brown,   {0x3a1c10, 0x7a4414, 0xb87a1a, 0xecb22a, 0xffd95a, 0xfff6b0}},
  {Yellow,  Orange,  {0x3c2410, 0x86581a, 0xc89224, 0xf6cf3a, 0xffec70, 0xfffcc8}},
  {Lime,    Green,   {0x16301a, 0x2c5e26, 0x559a2a, 0x93cc36, 0xcdec60, 0xf4ffb0}},
  {Green,   Teal,    {0x0e2a22, 0x17523a, 0x25824a, 0x46b454, 0x8ade62, 0xd4f89a}},
  {Olive,   Brown,   {0x1c1e10, 0x3c3e1c, 0x62642a, 0x908e3e, 0xc0ba64, 0xe8e4a0}},
  {Teal,    Navy,    {0x0a2630, 0x0f4c58, 0x16807e, 0x2cb8a0, 0x70e2bc, 0xc4fcdc}},
  {Cyan,    Blue,    {0x0e2440, 0x164c7c, 0x1f84b4, 0x3cc0dc, 0x8aeaf0, 0xdcffff}},
  {Ice,     Blue,    {0x1a2a50, 0x3a5a94, 0x6c9ccc, 0xa4d2ec, 0xd6f2fa, 0xffffff}},
  {Blue,    Navy,    {0x121a44, 0x1e3280, 0x2a58b8, 0x3e8ae6, 0x7cc0f8, 0xc8ecff}},
  {Navy,    Dark,    {0x0c1030, 0x182054, 0x26387e, 0x3a58a8, 0x6088cc, 0xa0c0ec}},
  {Violet,  Purple,  {0x1c1040, 0x3c2274, 0x6238a8, 0x9058d4, 0xc08cf0, 0xecc8ff}},
  {Purple,  Dark,    {0x220c34, 0x4a1a5c, 0x7a2c88, 0xac48ac, 0xdc80cc, 0xfcc4ec}},
  {Magenta, Purple,  {0x320a2c, 0x6e164c, 0xa8286a, 0xdc4a88, 0xfa86ac, 0xffcad8}},
  {Pink,    Magenta, {0x3c1634, 0x803458, 0xc05e80, 0xf294a4, 0xffc4c4, 0xffecea}},
  {Brown,   Char,    {0x24120e, 0x4a261a, 0x74422a, 0xa06a40, 0xcc9c64, 0xf0d09c}},
  {Tan,     Brown,   {0x30201a, 0x664432, 0x9a7250, 0xcca478, 0xecd0a2, 0xfff0d0}},
  {Cream,   Tan,     {0x3c2c28, 0x7c6050, 0xb49a7c, 0xe6d2a8, 0xfcf0d0, 0xffffff}},
  {White,   Grey,    {0x2c3050, 0x5e6890, 0x98a4c4, 0xd0daec, 0xf2f6fc, 0xffffff}},
  {Grey,    Steel,   {0x1c1e2c, 0x3c4254, 0x646e80, 0x98a2ae, 0xc8d0d4, 0xf2f6f6}},
  {Steel,   Char,    {0x161c30, 0x33405c, 0x586c8c, 0x8aa0b8, 0xc0d2de, 0xf4fcff}},
  {Char,    Dark,    {0x0a0812, 0x1c1a2a, 0x302e44, 0x4a4a66, 0x70748e, 0xa8aec0}},
  {Dark,    Char,    {0x0c0814, 0x1e1432, 0x32244e, 0x4c3a72, 0x72609c, 0xa898cc}},
  {Bone,    Tan,     {0x2e2420, 0x6a5a4c, 0xa69478, 0xdccea8, 0xf8f0d4, 0xffffff}},
  {Skin,    Brown,   {0x3a1a1a, 0x7e4434, 0xc07a58, 0xf0b48a, 0xffdcb8, 0xfff4e0}},
  {Throat,  Char,    {0x24060e, 0x4a0c1a, 0x701828, 0x9c2c38, 0xd86060, 0xffb0a0}},
};

constexpr bool rowsFollowTheEnum()
{
  for (int i = 0; i < rampCount; i++)
    if (ramps[i].ramp != Ramp(i)) return false;
  return std::size(ramps) == rampCount;
}
static_assert(rowsFollowTheEnum());

constexpr auto opaqueColours()
{
  std::array<std::array<Colour, toneCount>, rampCount> colours{};
  for (size_t ramp = 0; ramp < colours.size(); ramp++)
    for (size_t tone = 0; tone < toneCount; tone++) colours[ramp][tone] = rgb(ramps[ramp].tones[tone]);
  return colours;
}

}

constexpr std::array<std::array<Colour, toneCount>, rampCount> rampColours = opaqueColours();

Ramp darkerNeighbour(Ramp ramp) { return ramps[ramp].darker; }

Colour mix(Colour a, Colour b, double share)
{
  Colour mixed = black;
  for (int shift = 0; shift < 24; shift += 8) {
    double channel = (a >> shift & 255) * (1 - share) + (b >> shift & 255) * share;
    mixed |= Colour(channel + 0.5) << shift;
  }
  return mixed;
}

}
