// Colours of creatures, by element.
#include "art/creature/choices.h"

#include <utility>

// clang-format off
namespace art {
namespace {

struct Scheme {
  Ramp main, belly, accent, membrane, armour, horn;
  uint32_t iris; // bright against the main colour
};
struct ElementColours {
  Ramp flame;
  Scheme schemes[6];
};

//    main     belly   accent   membrane armour  horn    iris
constexpr ElementColours elements[] = {
  /* Fire */ {Orange, {
    {Red,     Cream,  Gold,    Orange,  Steel,  Bone,   0x30c070},
    {Char,    Orange, Red,     Crimson, Grey,   Bone,   0xff9020},
    {Crimson, Tan,    Orange,  Yellow,  Char,   Bone,   0xffd040},
    {Gold,    Cream,  Crimson, Red,     Brown,  White,  0x3060d0},
    {Orange,  White,  Navy,    Cyan,    Navy,   White,  0x6030c0},
    {Brown,   Orange, Red,     Yellow,  Char,   Bone,   0x60d0ff}}},
  /* Ice */ {Cyan, {
    {Ice,     White,  Blue,    Cyan,    Steel,  Blue,   0x3050d0},
    {Blue,    Ice,    White,   Cyan,    White,  Ice,    0xffe060},
    {White,   Ice,    Violet,  Ice,     Steel,  Cyan,   0x8040d0},
    {Navy,    Ice,    Cyan,    Ice,     Steel,  White,  0x60f0ff},
    {Cyan,    White,  Magenta, White,   Navy,   White,  0xc03070},
    {Grey,    White,  Cyan,    Blue,    Navy,   Ice,    0x2080e0}}},
  /* Earth */ {Gold, {
    {Tan,     Cream,  Crimson, Brown,   Brown,  Bone,   0xc04030},
    {Crimson, Tan,    Grey,    Brown,   Grey,   Bone,   0xffe060},
    {Grey,    Tan,    Orange,  Brown,   Brown,  White,  0xff9020},
    {Brown,   Tan,    Green,   Olive,   Grey,   Bone,   0x50c040},
    {Olive,   Tan,    Brown,   Gold,    Grey,   Bone,   0xffc030},
    {Green,   Cream,  Brown,   Tan,     Tan,    Bone,   0xd08020}}},
  /* Light */ {Yellow, {
    {White,   Cream,  Gold,    White,   Gold,   Gold,   0x3080e0},
    {Cream,   White,  Crimson, White,   Gold,   Gold,   0xc03040},
    {Gold,    White,  Violet,  Cream,   White,  White,  0x7030c0},
    {White,   Ice,    Teal,    Ice,     Gold,   Gold,   0x20b090},
    {Pink,    White,  Gold,    White,   Gold,   White,  0xd04080},
    {Yellow,  White,  Blue,    White,   White,  White,  0x2060d0}}},
  /* Pitch black */ {Purple, {
    {Dark,    Grey,   Crimson, Purple,  Steel,  Bone,   0xff4040},
    {Dark,    Purple, Cyan,    Navy,    Navy,   White,  0x50f0ff},
    {Purple,  Char,   Lime,    Dark,    Char,   Bone,   0xb0ff40},
    {Crimson, Char,   Bone,    Char,    Char,   Bone,   0xffe080},
    {Navy,    Violet, Gold,    Purple,  Char,   Gold,   0xffd040},
    {Char,    Grey,   Magenta, Crimson, Grey,   Bone,   0xff50a0}}},
  /* Steel */ {Orange, {
    {White,   Steel,  Blue,    Cyan,    Steel,  Blue,   0x40c0ff},
    {Olive,   Grey,   Yellow,  Orange,  Grey,   White,  0xff5030},
    {Grey,    Char,   Red,     Red,     Steel,  White,  0xff4040},
    {Steel,   Grey,   Orange,  Orange,  Char,   Gold,   0xffa020},
    {Gold,    Steel,  Crimson, Gold,    Brown,  White,  0x50ff80},
    {Navy,    Steel,  Gold,    Cyan,    Steel,  Gold,   0x60f0ff}}},
  /* Thunder */ {Yellow, {
    {Navy,    Yellow, Cyan,    Yellow,  Steel,  Yellow, 0xffe840},
    {Gold,    Cream,  Violet,  Violet,  Char,   White,  0x7040d0},
    {Char,    Yellow, Cyan,    Yellow,  Steel,  Yellow, 0x50ffff},
    {Violet,  Cream,  Yellow,  Yellow,  Char,   Yellow, 0xffe840},
    {Yellow,  Cream,  Navy,    Cyan,    Navy,   White,  0x3060d0},
    {Blue,    White,  Yellow,  Yellow,  Gold,   Yellow, 0xffd030}}},
  /* Water */ {Cyan, {
    {Blue,    Ice,    Orange,  Cyan,    Steel,  White,  0xffa020},
    {Magenta, Cream,  Teal,    Pink,    Teal,   White,  0x20a090},
    {Cyan,    White,  Navy,    Blue,    White,  White,  0x2040a0},
    {Teal,    Cream,  Magenta, Magenta, Gold,   White,  0xd04080},
    {Grey,    White,  Blue,    Cyan,    Navy,   White,  0x3080ff},
    {Navy,    Cyan,   Yellow,  Teal,    Steel,  White,  0xffe040}}},
  /* Wind */ {Teal, {
    {Teal,    White,  Gold,    White,   Gold,   Gold,   0xe09020},
    {Cyan,    Cream,  Red,     White,   Navy,   White,  0xd03030},
    {Lime,    White,  Blue,    Cyan,    Steel,  White,  0x3060d0},
    {Green,   Cream,  Violet,  Lime,    Brown,  Bone,   0x8040d0},
    {Violet,  White,  Lime,    Cyan,    Steel,  White,  0x80ff60},
    {White,   Ice,    Green,   Lime,    Steel,  Gold,   0x30b050}}},
  /* Wood */ {Lime, {
    {Green,   Lime,   Magenta, Lime,    Brown,  Bone,   0xd03070},
    {Olive,   Lime,   Purple,  Purple,  Brown,  Bone,   0xa040c0},
    {Brown,   Tan,    Green,   Green,   Olive,  Bone,   0x60d040},
    {Teal,    Cream,  Yellow,  Green,   Brown,  Bone,   0xf0b020},
    {Pink,    Cream,  Green,   Green,   Brown,  White,  0x309040},
    {Lime,    Cream,  Pink,    Pink,    Brown,  Bone,   0xd04080}}},
  /* Neutral */ {Orange, {
    {Brown,   Cream,  Teal,    Tan,     Grey,   Bone,   0x20b0a0},
    {Pink,    White,  Yellow,  Cream,   Gold,   White,  0x4060d0},
    {Tan,     Cream,  Crimson, Brown,   Steel,  Bone,   0xc03030},
    {Violet,  Cream,  Orange,  Magenta, Steel,  Bone,   0xffa030},
    {Grey,    White,  Blue,    Navy,    Steel,  Bone,   0x3070e0},
    {Cream,   White,  Orange,  Orange,  Brown,  Bone,   0xe07020}}},
};
static_assert(std::size(elements) == size_t(Element::count));

}

BodyColours schemeFor(Element element, int turn)
{
  const ElementColours& colours = elements[int(element)];
  int count = int(std::size(colours.schemes));
  Scheme s = colours.schemes[turn % count];
  if (turn / count % 2) std::swap(s.accent, s.membrane); // the second time round
  return {.main = s.main, .belly = s.belly, .accent = s.accent, .horn = s.horn, .membrane = s.membrane,
      .armour = s.armour, .flame = colours.flame, .iris = rgb(s.iris)};
}

}
