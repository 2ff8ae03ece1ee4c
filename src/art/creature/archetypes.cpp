// Whom each family has at each stage: a skeleton and its traits. design() deals them out in turn.
#include "art/creature/traits.h"

// clang-format off
namespace art {
using enum Growth;

namespace {

// Names that keep the tables short.

constexpr Stages rookies{Rookie, Rookie}, champions{Champion, Champion};
constexpr Stages young{Rookie, Champion}, grown{Champion, Mega};
constexpr Stages late{Ultimate, Mega}, always{Rookie, Mega};
constexpr Stages nobody{Mega, Baby1}; // for those that are not dealt, but asked for by name
constexpr Scale slender{.leg = 1.25, .legThickness = 0.85, .neck = 2.1};
constexpr Scale bony{.hips = 0.75, .chest = 0.85, .legThickness = 0.65, .armThickness = 0.7};
constexpr Scale heavy{.hips = 1.25, .chest = 1.25, .leg = 0.85, .legThickness = 1.35};
constexpr Scale huge{.hips = 1.4, .chest = 1.35, .legThickness = 1.5, .tail = 0.55};
constexpr Scale hunched{.head = 0.85, .hips = 1.15, .chest = 1.2, .leg = 1.4, .arm = 1.4}; // in a robe
constexpr auto Belt = &Look::belt, Cape = &Look::cape, Furry = &Look::furry;
constexpr auto PaleFace = &Look::paleFace, FourWings = &Look::fourWings;
constexpr auto Lean = &Look::lean, Stature = &Look::stature, HornSize = &Look::hornSize;
constexpr auto ArmLength = &Proportions::arm;
using enum Skeleton;

const std::vector<Archetype> dragons = {
  {"winged whelp", rookies, Upright, {SweptHorns, BatWings * 9}},
  {"little serpent", rookies, Serpent, {Antlers * 0.8, FinTail, BackMane}},
  {"horned hatchling", rookies, FourLegged, {Muzzle, ThreeHorns * 0.8}},
  {"finned hatchling", rookies, Upright, {Muzzle, FinEars, Sail * 0.7}},
  {"plated hatchling", rookies, Upright, {Muzzle, NoseHorn, BackPlates * 0.75}},
  {"club-tail", rookies, Upright, {UprightHorns, ClubTail, LimbArmour, Scale{.tail = 0.78}}},
  {"blade dragon", champions, Upright, {BladeCrest, Blades, BackSpikes, LimbArmour}},
  {"wyvern", champions, Upright, {SweptHorns, BatWings * 20, {Lean, 0.35}, Scale{.head = 0.9, .arm = 0, .neck = 2.86}}},
  {"long-neck", champions, FourLegged, {FinEars, Sail * 0.6, Scale{.head = 0.8, .neck = 3.75, .neckAngle = 0.5}}},
  {"biter", champions, Upright, {LongJaw, SweptHorns, BackSpikes, {Lean, 0.5},
    Scale{.head = 1.1, .arm = 0.7, .neckAngle = 2}}},
  {"river serpent", champions, Serpent, {Antlers, FlameTail, BackMane}},
  {"plate-back", champions, FourLegged, {Muzzle, ClubTail, BackPlates * 1.1,
    Scale{.head = 0.85, .hips = 1.2, .legThickness = 1.3}}},
  {"three-horn", champions, FourLegged, {Muzzle, ThreeHorns, FinEars, heavy}},
  {"winged dragon", champions, Upright, {UprightHorns, BatWings * 17}},
  {"great dragon", late, Upright, {SweptHorns * 1.2, BatWings * 20, BackSpikes}},
  {"dragon knight", late, Person, {Helmet, SweptHorns, Sword, Far{Shield}, Boots, BatWings * 18, SpikedArmour,
    Scale{.hips = 1.15}}},
  {"old knight", nobody, Person, {Helmet, SweptHorns * 1.4, Sword, Far{Shield}, Boots,
    BatWings * 18, FullArmour, Cape, Scale{.head = 1.1, .hips = 1.2, .chest = 1.15},
    BodyColours{.main = Navy, .accent = Crimson, .horn = Gold, .membrane = Gold, .armour = White}}},
  {"great serpent", late, Serpent, {Ruff, Antlers * 1.2, FinTail, BackMane, AccentGem}},
  {"cannon dragon", late, Upright, {LongJaw, NoseHorn, Cannons, FullArmour, {Lean, 0.45},
    Scale{.head = 1.15, .arm = 0.8}}},
  {"walking dragon", late, FourLegged, {Muzzle, SweptHorns, BatWings * 19, BackSpikes,
    Scale{.legThickness = 1.15, .neck = 2.33, .neckAngle = 0.64}}},
  {"rock-back", late, FourLegged, {Muzzle, ThreeHorns * 1.3, ClubTail, Rocks, FullArmour, heavy}},
  {"steel dragon", late, Upright, {BladeCrest, Blades, SteelTail, BladeWings * 19, SpikedArmour}},
  {"feathered dragon", late, Upright, {LongHair, Crown, FeatherWings * 22, FourWings, AccentGem}},
  {"crystal giant", late, Upright, {RamHorns, Fists, ClubTail, Crystals, Scale{.arm = 1.15, .armThickness = 1.35}}},
};

const std::vector<Archetype> beasts = {
  {"fox cub", rookies, FourLegged, {WolfHead, PointedEars, PawFeet, FoxTail}},
  {"lion cub", rookies, FourLegged, {CatHead, Ruff, RoundEars, PawFeet, TuftedTail}},
  {"three-tailed cat", rookies, FourLegged, {CatHead, BatEars, PawFeet, ThreeTails}},
  {"standing fox", rookies, Upright, {WolfHead, PointedEars, PawFeet, FoxTail, Furry}},
  {"hare", rookies, Upright, {CatHead, LongEars, Paws, PawFeet, BunnyTail}},
  {"monkey", rookies, Upright, {ApeHead, RoundEars, Paws, PawFeet, TuftedTail, Scale{.arm = 1.2}}},
  {"piglet", rookies, FourLegged, {BoarHead, {HornSize, 0.7}, PointedEars * 0.6, Hooves, BunnyTail}},
  {"foal", rookies, FourLegged, {HorseHead, Tuft, PointedEars * 0.5, Hooves, HorseTail, BackMane, Scale{.leg = 1.15}}},
  {"wolf", champions, FourLegged, {WolfHead, Ruff, PointedEars, PawFeet, FoxTail, Furry}},
  {"deer", champions, FourLegged, {HorseHead, Antlers * 1.3, PointedEars * 0.5, Hooves, BunnyTail, slender}},
  {"hare boxer", champions, Upright, {CatHead, LongEars, Fists, PawFeet, BunnyTail, Belt, Scale{.legThickness = 1.2}}},
  {"lion", champions, FourLegged, {CatHead, FullMane, RoundEars * 0.8, PawFeet, TuftedTail}},
  {"unicorn", champions, FourLegged, {HorseHead, UnicornHorn, PointedEars * 0.5, Hooves, HorseTail, BackMane, slender}},
  {"elephant", champions, FourLegged, {ElephantHead, {HornSize, 1.3}, FloppyEars * 1.3, Hooves, TuftedTail, huge}},
  {"boar", champions, FourLegged, {BoarHead, PointedEars * 0.6, Hooves, TuftedTail, BackMane, heavy}},
  {"ape", champions, Upright, {ApeHead, Fists, PawFeet, Furry, {Lean, 0.25}, Scale{.arm = 1.3, .armThickness = 1.5}}},
  {"fox warrior", champions, Upright, {WolfHead, PointedEars, PawFeet, FoxTail, Belt, Furry, {Lean, 0.2}}},
  {"cannon cat", late, FourLegged, {CatHead, BatEars, PawFeet, SteelTail, Cannons, FullArmour}},
  {"hammer bull", late, Upright, {HorseHead, RamHorns, Hammer, Far{Fists}, Hooves, HorseTail, {Lean, 0.12},
    Scale{.armThickness = 1.3}}},
  {"flame wolf", late, FourLegged, {WolfHead, Ruff, PointedEars, PawFeet, ThreeTails, BackFlames}},
  {"winged lion", late, FourLegged, {CatHead, FullMane, PointedEars * 0.7, PawFeet, TuftedTail, FeatherWings * 21,
    LimbArmour}},
  {"wolf warrior", late, Upright, {WolfHead, PointedEars, Blades, PawFeet, FoxTail, SpikedArmour, Furry, {Lean, 0.15}}},
  {"war elephant", late, FourLegged, {ElephantHead, {HornSize, 1.5}, FloppyEars * 1.4, Hooves, TuftedTail, FullArmour,
    huge}},
  {"ape king", late, Upright, {ApeHead, Crown, Fists, PawFeet, TuftedTail, Cape, {Lean, 0.2},
    Scale{.arm = 1.25, .armThickness = 1.6}}},
  {"lion champion", late, Upright, {CatHead, FullMane, RoundEars * 0.7, Fists, PawFeet, TuftedTail, FullArmour, Belt}},
};

const std::vector<Archetype> insects = {
  {"caterpillar", rookies, Caterpillar, {RoundHead, Feelers, BackMane, {Stature, 0.8}}},
  {"wasp", always, Insect, {Feelers, InsectWings * 16, Bands * 2.2, {Lean, 0.55}, {Stature, 0.88}, Scale{.leg = 0.8},
    BodyColours{.accent = Char, .membrane = Ice}}},
  {"insect knight", late, Upright, {{HornSize, 1.3}, InsectWings * 17, FullArmour, AnyOf{BeetleHorn, StagJaws},
    AnyOf{Blades, Fists, Spear}}},
  {"spiny caterpillar", grown, Caterpillar, {RoundHead, Feelers, SpadeTail, BackSpikes, {Stature, 0.8}}},
  {"stag beetle", always, Insect, {StagJaws * 1.3, Pincers, Shell, {Stature, 0.84}, {ArmLength, 8}}},
  {"mantis", always, Insect, {Feelers, Scythes, InsectWings * 13, {Lean, 0.85}, {Stature, 0.96}, {ArmLength, 10},
    Scale{.hips = 0.85}}},
  {"beetle", always, Insect, {BeetleHorn * 1.2, Shell, {Stature, 0.8}}},
  {"butterfly", always, Insect, {RoundHead, Feelers, ButterflyWings * 17, {Lean, 0.6}, {Stature, 0.84},
    Scale{.head = 1.05, .hips = 0.7, .chest = 0.85}}},
  {"scorpion", always, Insect, {Pincers, ScorpionTail, {Stature, 0.88}, {ArmLength, 8},
    Scale{.head = 0.8, .tail = 1.46}}},
};

const std::vector<Archetype> holyOnes = {
  {"winged hare", rookies, FourLegged, {CatHead, LongEars, PawFeet, FoxTail, FeatherWings * 10, AccentGem}},
  {"cherub", rookies, Robe, {HumanHead, Halo, Mittens, FeatherWings * 9}},
  {"light orb", rookies, Orb, {RoundHead, Halo, FeatherWings * 13, {Stature, 0.9}, Scale{.arm = 0}}},
  {"winged cat", rookies, Upright, {CatHead, FeatherEars, Paws, PawFeet, TuftedTail, FeatherWings * 10, Belt}},
  {"sun priest", champions, Robe, {Hood, Mittens, Far{Staff}, SunRing * 0.9, Belt}},
  {"winged lion", champions, FourLegged, {CatHead, FullMane, PointedEars * 0.6, PawFeet, TuftedTail, FeatherWings * 16,
    LimbArmour}},
  {"temple knight", champions, Person, {Helmet, Sword, Far{Shield}, Boots, FeatherWings * 14, FullArmour}},
  {"winged unicorn", champions, FourLegged, {HorseHead, UnicornHorn, Hooves, HorseTail, FeatherWings * 17, BackMane,
    slender}},
  {"angel", champions, Person, {HumanHead, LongHair, Halo, Staff, Far{Mittens}, Boots, FeatherWings * 17, Gown}},
  {"seraph knight", late, Person, {Helmet, BladeCrest, Spear, Far{Shield}, Boots, FeatherWings * 22, FourWings,
    SpikedArmour}},
  {"paladin", late, Person, {Helmet, SweptHorns, Sword, Far{Shield}, Boots, SpikedArmour, Cape}},
  {"holy dragon", late, Upright, {Ruff, UnicornHorn, ThickTail, FeatherWings * 23, AccentGem}},
  {"winged wolf", late, FourLegged, {WolfHead, FeatherEars, PawFeet, ThreeTails, FeatherWings * 22, FullArmour,
    AccentGem}},
  {"high priestess", late, Robe, {HumanHead, Crown, Mittens, Far{Staff}, FeatherWings * 18, SunRing, FullArmour, Belt}},
  {"young king", late, Person, {HumanHead, SpikyHair, Crown * 0.7, Sword, Far{Mittens}, Boots, FullArmour, Cape}},
  {"archangel", late, Person, {HumanHead, LongHair, Halo, Spear, Far{Mittens}, Boots, FeatherWings * 20, FourWings,
    LimbArmour, SkirtStrips}},
};

const std::vector<Archetype> birds = {
  {"songbird", grown, Bird, {Tuft * 1.2, FeatherWings * 18, FourWings}},
  {"bird warrior", grown, Upright, {Tuft, Far{Claws}, Talons, FeatherWings * 19, LimbArmour, AnyOf{Spear, Claws, Fists},
    Scale{.hips = 0.85, .legThickness = 0.8, .armThickness = 0.85, .tail = 0.64}}},
  {"chick", rookies, Bird, {Tuft * 1.2, FeatherWings * 10}},
  {"runner", always, Bird, {Tuft, FeatherWings * 0, {Lean, 0.15},
    Scale{.head = 0.85, .leg = 1.7, .neck = 1.25, .neckThickness = 0.8}}},
  {"phoenix", always, Bird, {FireCrest, FeatherWings * 18, FourWings, Scale{.tail = 1.3}}},
  {"feathered boxer", rookies, Upright, {Tuft, Mittens, Talons, FeatherWings * 13, Scale{.tail = 0.78}}},
  {"owl", always, Bird, {PointedEars * 0.5, FeatherWings * 14, Spots * 1.3, {Lean, -0.1}, EyeStyle::Ringed,
    Scale{.head = 1.2, .neck = 0}}},
  {"eagle", always, Bird, {Ruff, SweptHorns * 0.8, FeatherWings * 18, FourWings, {Lean, 0.25}}},
};

const std::vector<Archetype> waterFolk = {
  {"sea serpent", grown, Serpent, {LongJaw, SweptHorns, FinEars, FinTail, Sail, Scale{.arm = 0}}},
  {"armoured narwhal", late, Fish, {UnicornHorn, FullArmour, AnyOf{Stripes, Spots, Plain}, {Stature, 0.75}}},
  {"turtle", always, FourLegged, {TurtleHead, ThickTail, Shell, {Stature, 0.8},
    Scale{.hips = 1.1, .leg = 0.7, .legThickness = 1.25, .tail = 0.5}}},
  {"octopus king", grown, Tentacled, {RoundHead, Crown, AnyOf{Spots, Saddle}, {&Look::patternScale, 1.2}, Belt,
    PaleFace, {Stature, 0.9}}},
  {"armed crab", grown, Crab, {EyeStalks, Pincers, AnyOf{BackSpikes, Crystals, Rocks}, {Stature, 0.72}}},
  {"octopus", rookies, Tentacled, {RoundHead, AnyOf{Spots, Saddle}, {&Look::patternScale, 1.2}, {Stature, 0.9}}},
  {"young sea serpent", rookies, Serpent, {LongJaw, FinEars, FinTail, Sail,
    Scale{.torso = 0.93, .hips = 1.12, .tail = 1.27}}},
  {"frog", rookies, Upright, {FrogHead, Paws, Spots * 1.3, Scale{.hips = 1.15, .leg = 0.8}}},
  {"crab", rookies, Crab, {EyeStalks, Pincers, {Stature, 0.72}}},
  {"water dragon", always, Upright, {FinEars, FinTail, Sail}},
  {"fish", young, Fish, {AnyOf{Stripes, Spots, Plain}, AnyOf{NoHorns, UnicornHorn, Feelers}, {Stature, 0.75}}},
  {"frog hunter", grown, Upright, {FrogHead, Spear, Far{Paws}, Spots * 1.3, Scale{.hips = 1.15, .leg = 0.8}}},
  {"armoured shark", late, Upright, {SharkHead, FinTail, Sail, FullArmour}},
  {"shark", young, Upright, {SharkHead, FinTail, Sail}},
  {"seal", always, FourLegged, {CatHead, StubFeet, FinTail, AnyOf{Tuft, DropTip}, {Stature, 0.85},
    Scale{.hips = 1.1, .chest = 1.1, .leg = 0.45, .legThickness = 1.1, .neck = 1.25, .neckAngle = 0.57}}},
};

const std::vector<Archetype> machines = {
  {"metal biter", young, Upright, {LongJaw, CannonArms, SteelTail, BackSpikes, SpikedArmour, {Lean, 0.25},
    EyeStyle::Fierce}},
  {"robot", rookies, Robot, {RobotHead, BladeCrest, Fists, LimbArmour}},
  {"steel hound", always, FourLegged, {RobotHead, PointedEars * 0.8, SteelTail, Cannons}},
  {"gun knight", always, Upright, {Helmet, SweptHorns, CannonArms, SpikedArmour, BodyColours{.main = Steel}}},
  {"blade flier", always, Upright, {Helmet, BladeCrest, Blades, Boots, BladeWings * 19, FullArmour,
    Scale{.hips = 0.85, .legThickness = 0.85}}},
  {"tank", always, Tank, {RobotHead, CannonArms, Cannons * 0.8, {Stature, 0.85}}},
  {"fighting robot", champions, Robot, {RobotHead, BladeCrest, Fists, FullArmour}},
  {"steel spider", always, Crab, {RobotHead, Drills, {Stature, 0.8},
    Scale{.leg = 1.43, .legThickness = 1.25, .arm = 0}}},
  {"drone", always, Orb, {Helmet, Pincers, {Stature, 0.95}}},
  {"driller", always, Robot, {RobotHead, UprightHorns, Drills, LimbArmour, Scale{.armThickness = 1.2}}},
  {"flying robot", late, Robot, {RobotHead, BladeCrest, Fists, Thrusters, FullArmour}},
  {"strider", always, Bird, {RobotHead, BladeCrest, CannonArms, {ArmLength, 6},
    Scale{.head = 1.1, .torso = 0.27, .hips = 1.3, .chest = 1.15, .leg = 1.7, .legThickness = 1.5, .neck = 0}}},
  {"cannon biter", late, Upright, {LongJaw, CannonArms, SteelTail, Cannons, SpikedArmour, {Lean, 0.25},
    EyeStyle::Fierce}},
};

const std::vector<Archetype> darkOnes = {
  {"ghost", rookies, Robe, {Hood, hunched}},
  {"bone lizard", rookies, Upright, {Skull, SweptHorns, ThickTail, BackSpikes, bony}},
  {"hellhound", always, FourLegged, {WolfHead, RamHorns * 0.8, PointedEars, PawFeet, SpadeTail, BackFlames}},
  {"demon", always, Upright, {RamHorns, SpadeTail, BatWings * 22, EyeStyle::Glowing,
    Scale{.arm = 1.15, .armThickness = 1.2, .tail = 0.9}}},
  {"pumpkin", always, Upright, {PumpkinHead, Cape,
    Scale{.head = 1.15, .hips = 0.75, .chest = 0.8, .legThickness = 0.75},
    AnyOf{BodyColours{.main = Orange, .accent = Green}, BodyColours{.main = White, .accent = Purple},
      BodyColours{.main = Lime, .accent = Crimson}, BodyColours{.main = Violet, .accent = Orange}}}},
  {"lich", grown, Robe, {Skull, Crown, Claws, Far{Staff}, FullArmour, Scale{.head = 1.08}}},
  {"vampire", always, Person, {HumanHead, LongHair, RamHorns * 0.8, Boots, BatWings * 21, LimbArmour,
    BodyColours{.belly = Ice}}},
  {"young lich", rookies, Robe, {Skull, Crown, Claws, Far{Staff}, hunched}},
  {"night kraken", grown, Tentacled, {RoundHead, UprightHorns, {ArmLength, 7}, Scale{.leg = 0.8}}},
  {"reaper", grown, Robe, {Hood, Scythes, Scale{.head = 1.08}}},
  {"skeleton", grown, Upright, {Skull, SweptHorns, Sword, Far{Claws}, BackSpikes, Cape, bony,
    BodyColours{.main = Bone}}},
  {"imp", always, Upright, {RoundHead, UprightHorns, ElfEars, SpadeTail, BatWings * 18,
    Scale{.hips = 0.85, .tail = 0.64}}},
  {"black knight", always, Person, {Helmet, SweptHorns * 1.2, Far{Fists}, Boots, SpikedArmour,
    AnyOf{Sword, Spear, Hammer}, Cape}},
  {"rebel angel", nobody, Person, {HumanHead, LongHair, Crown, ElfEars, Boots, FeatherWings * 22, FourWings, Gown,
    BodyColours{.main = Dark, .belly = Ice, .accent = White, .horn = Gold, .membrane = Char, .iris = rgb(0xff3c8c)}}},
  {"night jelly", rookies, Tentacled, {RoundHead, UprightHorns, Scale{.leg = 0.8}}},
};

const std::vector<Archetype> plants = {
  {"mushroom", always, Tree, {MushroomHead, Paws, StubFeet,
    Scale{.torso = 0.75, .leg = 0.8, .arm = 0.75, .armThickness = 0.87}, BodyColours{.main = Cream}}},
  {"flower child", always, Upright, {FlowerHead, LeafHands, RootFeet, LeafTail, SkirtStrips,
    Scale{.head = 0.95, .hips = 0.8, .chest = 0.75, .legThickness = 0.8}}},
  {"vine", always, Serpent, {FlowerHead, LeafTail, LeafWings * 10, BackSpikes * 0.7,
    Scale{.head = 1.15, .hips = 0.65, .arm = 0}}},
  {"flower-back", always, FourLegged, {Sprout * 0.7, PointedEars, LeafTail, Blossom * 1.2}},
  {"fairy", always, Person, {HumanHead, LongHair, Sprout, Mittens, Boots, LeafWings * 15, Gown,
    BodyColours{.accent = Magenta}}},
  {"flytrap", always, Serpent, {FlytrapHead, LeafHands, LeafTail, Scale{.head = 1.3, .torso = 0.75, .hips = 0.67},
    BodyColours{.accent = Magenta}}},
  {"forest stag", always, FourLegged, {HorseHead, Antlers * 1.3, PointedEars * 0.5, Hooves, LeafTail, BackMane, slender,
    BodyColours{.accent = Green, .horn = Brown}}},
  {"walking tree", always, Tree, {LeafCrown, RootFeet, Scale{.arm = 1.12},
    BodyColours{.main = Brown, .membrane = Green}}},
  {"cactus", always, Tree, {CactusFlower, Fists, StubFeet, Segments * 4, Scale{.torso = 1.08, .armThickness = 1.25}}},
  {"forest knight", always, Person, {Helmet, Sprout, Spear, Far{Shield}, Boots, FullArmour, Cape,
    BodyColours{.armour = Green}}},
};

// Townspeople whose words want a certain body of their family.
constexpr struct {
  int townsperson;
  std::string_view archetype;
} parts[] = {
  {469, "ape"},
  {604, "mantis"},
  {606, "mushroom"},
  {613, "ape"},
  {617, "crab"},
  {682, "old knight"},
  {683, "rebel angel"},
  {708, "runner"},
};

const std::vector<Archetype>& tableOf(const Species& species)
{
  switch (species.family) {
  case Family::Beast: return beasts;
  case Family::Insect: return insects;
  case Family::Holy: return holyOnes;
  case Family::Bird: return birds;
  case Family::Aquatic: return waterFolk;
  case Family::Machine: return machines;
  case Family::Dark: return darkOnes;
  case Family::Plant: return plants;
  default: return dragons;
  }
}

}

const Archetype& dealArchetype(const Species& species)
{
  if (bodyStage(species) < Rookie) return babyArchetype(species);
  for (const auto& part : parts)
    if (species.id == part.townsperson) return *std::ranges::find(tableOf(species), part.archetype, &Archetype::name);
  // Each stage starts elsewhere in the table, so that no creature grows up into its own likeness.
  int start = 3 * std::max(int(bodyStage(species)) - int(Rookie), 0);
  std::vector<const Archetype*> fitting;
  for (const Archetype& archetype : tableOf(species))
    if (archetype.stages.include(bodyStage(species))) fitting.push_back(&archetype);
  return *fitting[(turnsOf(species).archetype + start) % fitting.size()];
}

}
