// The complete description of one creature's body: what design() decides and the body plans draw.
#pragma once
#include "art/paint/material.h"

#include <optional>

namespace art {

enum class Plan {
  Ball,
  Upright,
  FourLegged,
  Serpent,
  Bird,
  Insect,
  Caterpillar,
  Fish,
  Crab,
  Tentacled,
  Robed,
  Tree,
  Orb,
  Tank
};
enum class Head {
  BabyHead,
  BabyScreen,
  RoundHead,
  Muzzle,
  LongJaw,
  WolfHead,
  CatHead,
  Beak,
  InsectHead,
  HumanHead,
  Helmet,
  RobotHead,
  Skull,
  Hood,
  FlowerHead,
  MushroomHead,
  FrogHead,
  BoarHead,
  ElephantHead,
  HorseHead,
  TurtleHead,
  SharkHead,
  ApeHead,
  PumpkinHead,
  FlytrapHead,
  CactusFlower,
  LeafCrown,
  EyeStalks
};
using enum Head;
enum class RobotFace { Visor, Screen, Lens, Jaw };
enum class EyeStyle { Cute, Keen, Fierce, Glowing, Ringed, Wide };
enum class Mouth { Smile, Fang, Kitten, Bill, Snout }; // of babies
enum class Mane { NoMane, Ruff, FullMane, LongHair, SpikyHair };
using enum Mane;
enum class Horn {
  NoHorns,
  SweptHorns,
  UprightHorns,
  NoseHorn,
  ThreeHorns,
  RamHorns,
  Antlers,
  UnicornHorn,
  BeetleHorn,
  StagJaws,
  Crown,
  Halo,
  Feelers,
  Sprout,
  FireCrest,
  CrystalCrest,
  BladeCrest,
  Tuft,
  Bolts,
  DropTip,
  Aerial,
  Bloom,
  Spout,
  Toadstool,
  Eggshell
};
using enum Horn;
enum class Ear {
  NoEars,
  PointedEars,
  LongEars,
  RoundEars,
  FloppyEars,
  FinEars,
  ElfEars,
  FeatherEars,
  BatEars,
  DiscEars,
  Gills
};
using enum Ear;
enum class Hand {
  Claws,
  Paws,
  Fists,
  Mittens,
  LeafHands,
  Blades,
  Scythes,
  CannonArms,
  Drills,
  Pincers,
  Sword,
  Staff,
  Spear,
  Hammer,
  Shield
};
using enum Hand;
enum class Foot { ClawFeet, PawFeet, Hooves, Boots, Talons, StubFeet, BlockFeet, RootFeet };
using enum Foot;
enum class Tail {
  NoTail,
  ThickTail,
  FoxTail,
  ThreeTails,
  TuftedTail,
  ClubTail,
  FeatherTail,
  FlameTail,
  LeafTail,
  FinTail,
  BunnyTail,
  SpadeTail,
  ScorpionTail,
  SteelTail,
  HorseTail
};
using enum Tail;
enum class Wing { NoWings, BatWings, FeatherWings, InsectWings, ButterflyWings, BladeWings, LeafWings };
using enum Wing;
enum class Feathers { Plain, ColouredTips, ColouredArm };
enum class Back {
  BareBack,
  BackSpikes,
  BackPlates,
  Shell,
  Cannons,
  Sail,
  Crystals,
  Rocks,
  Blossom,
  BackMane,
  Thrusters,
  BackFlames,
  SunRing
};
using enum Back;
enum class Dress { NoDress, SkirtStrips, Gown };
using enum Dress;
enum class Gem { NoGem, AccentGem, RedGem, CyanGem };
using enum Gem;
enum class Armour { NoArmour, LimbArmour, FullArmour, SpikedArmour };
using enum Armour; // FullArmour covers chest and shoulders as well

constexpr Ramp noRamp = rampCount;

// Everything that can be chosen piece by piece. An archetype is mostly one of these.
struct Look {
  Head head = Muzzle;
  double headTurn = 0.25; // towards the viewer, in radians
  Mane mane = NoMane;
  Horn horn = NoHorns;
  double hornSize = 1;
  Ear ear = NoEars;
  double earSize = 1;

  double stature = 1; // against others of the stage
  double lean = 0; // of the body, forward
  Hand hand = Claws;
  std::optional<Hand> farHand{}; // where it differs
  Foot foot = ClawFeet;
  Tail tail = NoTail;
  Wing wing = NoWings;
  double wingSpan = 0;
  bool fourWings = false;
  Back back = BareBack;
  double backSize = 1;

  Armour armour = NoArmour;
  Dress dress = NoDress;
  bool belt = false, cape = false, furry = false, robotic = false;
  bool paleFace = false, scalyBelly = false;
  Gem gem = NoGem;
  Pattern pattern = Plain;
  double patternScale = 2;
};

// Lengths and thicknesses in one common unit; the whole figure is scaled to its height at the end.
// The same list serves as factors on such lengths, which are usually 1.
template <int usual> struct Measures {
  double head = usual; // radius
  double torso = usual; // from hip to chest
  double hips = usual, chest = usual; // radii
  double leg = usual, legThickness = usual;
  double arm = usual, armThickness = usual; // no arms at 0
  double neck = usual, neckThickness = usual;
  double neckAngle = usual; // forward from upright, in radians
  double tail = usual;
};
using Proportions = Measures<0>;
using Scale = Measures<1>;

struct BodyColours {
  Ramp main = noRamp, belly = noRamp, accent = noRamp, horn = noRamp, membrane = noRamp, armour = noRamp;
  Ramp marking = noRamp; // stripes, spots, saddle
  Ramp flame = noRamp;
  Ramp socks = noRamp; // the lower limbs, where they differ
  Colour iris = 0;
};

struct Anatomy : Look {
  Plan plan = Plan::Upright;
  double height = 34; // in pixels
  Proportions size;
  BodyColours colour;
  EyeStyle eyes = EyeStyle::Cute;
  Mouth mouth = Mouth::Smile;
  Feathers feathers = Feathers::Plain;
  RobotFace robotFace = RobotFace::Visor;
  bool boxyShoulders = false; // of robots
  bool spottedShell = false; // of insects
  int faceScale = 1; // eyes and mouth grow by this where a head is painted much larger than usual
  double kneeBend = 1.14; // length of the leg bones against the standing height
};

}
