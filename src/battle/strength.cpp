#include "battle/strength.h"

#include <algorithm>
#include <cmath>

namespace battle {

double attributeFactor(Attribute own, Attribute foe)
{
  using enum Attribute;
  auto beats = [](Attribute a, Attribute b) {
    return (a == Vaccine && b == Virus) || (a == Virus && b == Data) || (a == Data && b == Vaccine);
  };
  if (own == foe) return 1;
  if (own == Unknown) return 1.1;
  if (foe == Unknown) return 0.9;
  if (beats(own, foe)) return 1.2;
  if (beats(foe, own)) return 0.9;
  return own == None ? 0.7 : 1;
}

int elementSign(Element own, Element foe)
{
  // clang-format off
  static constexpr const char* table[] = { // own element down, the foe's across
    //Fire Ice Earth Light Dark Steel Thunder Water Wind Wood Neutral
    "0+--++0--+0", // Fire
    "-0+-0-0+-+0", // Ice
    "+-00-++-+-0", // Earth
    "++00+-0-0-0", // Light
    "-0+-00-00++", // Pitch black
    "-+-+00+-+00", // Steel
    "00-0+-0++-0", // Thunder
    "+-++0+-0--0", // Water
    "++-00--+000", // Wind
    "--++-0++000", // Wood
    "0000-000000", // Neutral
  };
  // clang-format on
  char sign = table[int(own)][int(foe)];
  return sign == '+' ? 1 : sign == '-' ? -1 : 0;
}

double elementBonus(Element own, Element foe, int level)
{
  return elementSign(own, foe) * std::floor(25 * (level * 0.3));
}

Advantage advantageOver(const Creature& own, const Creature& foe)
{
  return {attributeFactor(Attribute(own.atribute), Attribute(foe.atribute)),
          elementBonus(Element(own.ElemAttribute), Element(foe.ElemAttribute), own.level)};
}

Strength strengthWith(const Creature& own, Advantage advantage)
{
  auto [factor, bonus] = advantage;
  double injury = std::floor(own.machucado * own.level * 0.5);
  return {own.atk * factor + bonus, own.spatk * factor + bonus, own.def - injury, own.spdef - injury};
}

}
