#include "art/portrait/person.h"

#include "art/base/dice.h"

namespace art {

Person inventPerson(uint32_t seed)
{
  Dice dice(seed);
  Person p;
  p.skin = dice.pick({Skin, Skin, Skin, Tan, Brown});
  p.hair = dice.pick({Brown, Gold, Char, Crimson, Grey, Orange, Navy, Pink, Teal, White});
  p.clothes = dice.pick({Red, Blue, Green, Purple, Steel, Gold, Navy, Teal, White, Brown});
  p.trim = dice.pick({Gold, White, Char, Crimson, Cream});
  if (p.skin == Brown && p.hair == Brown) p.hair = Char; // hair must stand out
  if (p.skin == Tan && p.hair == Gold) p.hair = Brown;

  bool woman = dice.below(2), old = dice.below(5) == 0;
  if (old) p.hair = dice.pick({Grey, White});
  p.headwear = Headwear(std::min(dice.below(8), int(Headwear::None)));
  if (dice.below(3) == 0) p.shoulders = Shoulderwear::Armour;
  else if (dice.below(2)) p.shoulders = Shoulderwear::Lapels;

  p.eyes = old     ? Eyes::Narrow
           : woman ? dice.pick({Eyes::Round, Eyes::Large})
                   : dice.pick({Eyes::Bright, Eyes::Bright, Eyes::Round});
  p.iris = rgb(dice.pick({0x3070d0, 0x30a060, 0x905020, 0x8040c0, 0xc08020, 0x404858}));
  p.brows = Brows(dice.below(3));
  p.lips = woman ? dice.pick({Lips::Red, Lips::RedSmile, Lips::Smiling})
                 : dice.pick({Lips::Straight, Lips::Smiling, Lips::RedSmile, Lips::Wry});
  p.blush = woman && !old;
  p.fringe = Fringe(dice.below(6));
  p.length = woman ? dice.pick({HairLength::Long, HairLength::Long, HairLength::Chin, HairLength::Bun})
                   : dice.pick({HairLength::Short, HairLength::Short, HairLength::Chin});
  p.beard = !woman && (old || dice.below(5) == 0);
  p.backdrop = dice.pick({Blue, Teal, Purple, Green, Orange, Steel});
  return p;
}

}
