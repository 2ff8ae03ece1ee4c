// The babies, one by one: nobody is looked at more. They have no family yet, but show the egg that they come from, and
// wear clear colours that no floor or wall has.
#include "art/creature/traits.h"

// clang-format off
namespace art {
namespace {

using enum Mouth;
constexpr auto PaleFace = &Look::paleFace;
constexpr Scale noArms{.arm = 0}, noLegs{.leg = 0}, swimmer{.leg = 0, .arm = 0, .neck = 0};
constexpr BodyColours whiteWings{.membrane = White}, glassWings{.membrane = Ice}, goldHorns{.horn = Gold};
constexpr uint32_t amber = 0xffb03c, sky = 0x58b0ff, leaf = 0x50d070, rose = 0xff6a9c, plum = 0xb070f0, lamp = 0x70f8ff;

struct Baby {
  Id id;
  Archetype archetype;
};
Baby newborn(Id id, const char* name, std::vector<Trait> traits)
{
  return {id, {name, {Growth::Baby1, Growth::Baby1}, Skeleton::Newborn, std::move(traits)}};
}
Baby toddler(Id id, const char* name, std::vector<Trait> traits)
{
  return {id, {name, {Growth::Baby2, Growth::Baby2}, Skeleton::Toddler, std::move(traits)}};
}

const Baby babies[] = {
  // Dragon
  newborn(1, "dragonet", {Coat{Red, Cream, Gold, leaf}, Snout, UprightHorns * 0.5, BatWings * 8, ThickTail}),
  newborn(234, "dragonet", {Coat{Violet, Cream, Orange, amber}, Snout, SweptHorns * 0.55, BatWings * 8, SpadeTail}),
  newborn(236, "dragonet", {Coat{Blue, Cream, Yellow, amber}, Snout, UprightHorns * 0.55, BatWings * 7, ThickTail}),
  newborn(276, "dragonet", {Coat{Yellow, Cream, Red, leaf}, Snout, SweptHorns * 0.55, BatWings * 8, FlameTail}),
  toddler(2, "whelp", {Coat{Red, Cream, Gold, leaf}, Snout, UprightHorns * 0.55, ElfEars * 0.45, BatWings * 9,
    FlameTail, noArms}),
  toddler(235, "whelp", {Coat{Purple, Cream, Orange, amber}, Snout, SweptHorns * 0.75, BatWings * 10, FlameTail}),
  toddler(237, "whelp", {Coat{Blue, Cream, Yellow, amber}, Snout, UprightHorns * 0.65, BatWings * 9, BackSpikes,
    ThickTail}),
  toddler(277, "whelp", {Coat{Yellow, Cream, Red, leaf}, Snout, SweptHorns * 0.75, BatWings * 10, FlameTail}),

  // Beast
  newborn(213, "puppy", {Coat{Yellow, White, Orange, sky}, Kitten, PaleFace, FloppyEars * 0.55, FoxTail}),
  newborn(274, "hedgehog", {Coat{Ice, White, Blue, sky}, Kitten, PaleFace, RoundEars * 0.6, SpikyHair, BackSpikes}),
  newborn(287, "bunny", {Coat{Pink, White, Magenta, sky}, Kitten, PaleFace, LongEars * 0.55, BunnyTail}),
  newborn(289, "fox kit", {Coat{Orange, White, White, leaf}, Kitten, PaleFace, PointedEars * 0.7, FoxTail}),
  newborn(293, "kitten", {Coat{White, Pink, Orange, leaf}, Kitten, PointedEars * 0.5, FlameTail}),
  toddler(11, "hare", {Coat{Teal, White, White, amber}, Kitten, PaleFace, LongEars * 0.7, BunnyTail}),
  toddler(214, "puppy", {Coat{Yellow, White, Orange, sky}, Kitten, PaleFace, FloppyEars * 0.8, FoxTail}),
  toddler(215, "bear cub", {Coat{White, Yellow, Yellow, sky}, Kitten, RoundEars * 0.85, BunnyTail}),
  toddler(267, "mouse", {Coat{Ice, Pink, Pink, plum}, Kitten, RoundEars * 1.25, TuftedTail}),
  toddler(275, "fox cub", {Coat{Orange, White, White, leaf}, Kitten, PaleFace, PointedEars * 0.9, FoxTail}),
  toddler(288, "kitten", {Coat{Pink, White, Magenta, sky}, Kitten, PaleFace, PointedEars * 0.6, FoxTail}),

  // Insect
  newborn(238, "grub", {Coat{Lime, Cream, Magenta, rose}, Feelers * 0.5, InsectWings * 9, glassWings}),
  newborn(278, "bee", {Coat{Yellow, Cream, Char, sky}, Feelers * 0.5, InsectWings * 10, glassWings, SpadeTail}),
  toddler(239, "moth", {Coat{Pink, White, Violet, plum}, PaleFace, Feelers * 0.6, ButterflyWings * 12,
    BodyColours{.membrane = Cyan}}),
  toddler(280, "leaf beetle", {Coat{Red, Cream, Char, leaf}, PaleFace, Sprout * 0.8, InsectWings * 12, glassWings,
    Spots * 0.9}),

  // Holy
  newborn(454, "cherub", {Coat{White, White, Gold, sky}, Halo, FeatherWings * 9, BodyColours{.membrane = Yellow}}),
  toddler(9, "winged bunny", {Coat{Pink, White, Yellow, sky}, Kitten, PaleFace, LongEars * 0.7, FeatherWings * 10,
    whiteWings}),
  toddler(455, "lamb", {Coat{White, Cream, Gold, sky}, Kitten, Halo, FloppyEars * 0.45, FeatherWings * 10, BunnyTail,
    glassWings}),

  // Bird
  newborn(283, "chick", {Coat{Cyan, White, Blue, amber}, Bill, Talons, PaleFace, Tuft * 0.7, FeatherWings * 7}),
  newborn(285, "chick", {Coat{Yellow, Cream, Gold, sky}, Bill, Talons, Eggshell, FeatherWings * 7}),
  toddler(12, "nestling", {Coat{Cyan, White, Blue, amber}, Bill, Talons, PaleFace, Tuft, FeatherWings * 9, FeatherTail,
    noArms}),
  toddler(284, "nestling", {Coat{Lime, Yellow, Red, sky}, Bill, Talons, PaleFace, Tuft * 1.1, FeatherWings * 9,
    FeatherTail, noArms, BodyColours{.membrane = Cyan}}),

  // Aquatic
  newborn(266, "catfish", {Coat{Violet, White, Cyan, lamp}, Kitten, PaleFace, FinEars * 0.7, FinTail, noLegs}),
  newborn(282, "whale calf", {Coat{Blue, Ice, Cyan, lamp}, PaleFace, Spout, FinTail, noLegs}),
  newborn(291, "fry", {Coat{Cyan, White, Orange, amber}, PaleFace, Tuft * 0.7, Gills * 0.5, FinTail, noLegs}),
  toddler(216, "sea whelp", {Coat{Blue, Ice, Cyan, amber}, Fang, PaleFace, UprightHorns * 0.5, FinEars * 0.8, FinTail}),
  toddler(290, "axolotl", {Coat{Pink, White, Magenta, sky}, Gills, FinTail}),
  toddler(452, "seal pup", {Coat{White, Ice, Cyan, sky}, Kitten, Spout * 0.8, FinTail}),

  // Machine
  newborn(268, "pilot light", {Coat{White, Steel, Orange, amber}, BabyScreen, FireCrest * 0.55, DiscEars}),
  newborn(270, "toy robot", {Coat{Steel, White, Red, lamp}, BabyScreen, Aerial, RoundEars * 0.75}),
  newborn(271, "toy robot", {Coat{Cyan, White, Yellow, lamp}, BabyScreen, Bolts * 0.45, DiscEars}),
  newborn(456, "toy robot", {Coat{Pink, White, Red, lamp}, BabyScreen, Aerial, DiscEars}),
  toddler(217, "little stove", {Coat{Red, Steel, Gold, amber}, BabyScreen, FireCrest * 0.7, DiscEars, Thrusters * 0.7}),
  toddler(269, "little robot", {Coat{White, Steel, Blue, lamp}, BabyScreen, Aerial, DiscEars, SteelTail}),
  toddler(457, "little robot", {Coat{Lime, Steel, Orange, lamp}, BabyScreen, Bolts * 0.55, DiscEars, BladeWings * 11}),

  // Dark
  newborn(263, "little bat", {Coat{Violet, White, Magenta, rose}, Fang, PaleFace, PointedEars * 0.75, BatWings * 8}),
  newborn(272, "imp", {Coat{Purple, Pink, Yellow, amber}, Fang, PaleFace, UprightHorns * 0.5, SpadeTail, goldHorns}),
  toddler(10, "night owlet", {Coat{Navy, Ice, Red, amber}, Bill, Talons, PaleFace, Tuft, BatWings * 9, noArms}),
  toddler(264, "imp", {Coat{Dark, White, Magenta, rose}, Fang, PaleFace, UprightHorns * 0.7, ElfEars * 0.5, SpadeTail}),
  toddler(273, "bat", {Coat{Violet, White, Magenta, rose}, Fang, PaleFace, PointedEars, BatWings * 11}),

  // Plant
  newborn(281, "seedling", {Coat{Lime, Cream, Green, leaf}, PaleFace, Sprout * 0.85}),
  newborn(292, "bud", {Coat{Green, Cream, Pink, rose}, PaleFace, Bloom, LeafTail}),
  toddler(240, "toadstool", {Coat{Cream, White, Red, leaf}, Toadstool}),
  toddler(241, "flower child", {Coat{Lime, Cream, Magenta, rose}, PaleFace, Bloom * 1.25, LeafWings * 10,
    BodyColours{.membrane = Green}}),

  // Of eggs that nobody sells twice, or of none
  newborn(712, "drop", {Coat{Dark, White, Violet, plum}, PaleFace, DropTip}),
  newborn(719, "egg", {Coat{Cream, White, Orange, amber}, Feelers * 0.6}),
  newborn(745, "switch", {Coat{Gold, Cream, Teal, leaf}, PaleFace, Aerial}),
  newborn(782, "fruit", {Coat{Pink, Cream, Yellow, leaf}, SpikyHair, LeafTail}),
  toddler(631, "cub", {Coat{Tan, Cream, Steel, sky}, Kitten, PaleFace, PointedEars * 0.8, SteelTail}),
  toddler(713, "bunny", {Coat{Purple, Pink, Lime, leaf}, Kitten, PaleFace, LongEars * 0.8, BunnyTail}),
  toddler(720, "nestling", {Coat{Red, Cream, Grey, amber}, Bill, Talons, PaleFace, Tuft, FeatherWings * 8, noArms}),
  toddler(760, "seedling", {Coat{Teal, Cream, Green, amber}, PaleFace, Sprout}),
  toddler(783, "tadpole", {Coat{Grey, White, Brown, amber}, PaleFace, FinEars * 0.7, FinTail, swimmer}),
  toddler(904, "little robot", {Coat{Yellow, White, Blue, lamp}, BabyScreen, Aerial, DiscEars}),
};

}

// Who has no row looks like the first baby of its egg and stage.
const Archetype& babyArchetype(const Species& species)
{
  auto isSibling = [&](const Baby& baby) {
    const Species* other = findSpecies(baby.id);
    return other && other->egg == species.egg && other->stage == species.stage;
  };
  auto row = std::ranges::find(babies, Id(species.id.whole()), &Baby::id);
  if (row == std::end(babies)) row = std::ranges::find_if(babies, isSibling);
  return row->archetype; // every egg has babies of both stages
}

}
