#include "art/creature/design.h"

#include "art/base/dice.h"
#include "art/creature/choices.h"

#include <map>
#include <string_view>

namespace art {
using enum Growth;
namespace {

bool isBaby(const Species& species) { return bodyStage(species) <= Baby2; }

EyeStyle chooseEyes(const Species& species, Dice& dice)
{
  bool young = bodyStage(species) == Rookie;
  if (isBaby(species)) return EyeStyle::Wide;
  if (species.attribute == Attribute::Virus)
    return young ? dice.pick({EyeStyle::Fierce, EyeStyle::Keen}) : EyeStyle::Fierce;
  if (species.attribute == Attribute::Unknown) return dice.pick({EyeStyle::Glowing, EyeStyle::Keen});
  return young ? dice.pick({EyeStyle::Cute, EyeStyle::Cute, EyeStyle::Keen}) : EyeStyle::Keen;
}

double chooseHeight(const Species& species, Dice& dice)
{
  constexpr Range<double> heights[] = {{28, 29}, {32, 33}, {37, 41}, {40, 50}, {50, 60}, {60, 74}};
  Range<double> usual = heights[int(bodyStage(species)) - 1];
  double height = dice.between(usual.from, usual.to);
  if (species.size == 1) return dice.between(78, 90);
  if (species.size == 2 && bodyStage(species) == Champion) return height + 8;
  if (species.size == 3 && bodyStage(species) >= Ultimate) return height * 0.84;
  return height;
}

// What the members of a family share whatever their archetype.
void addFamilyTraits(Anatomy& a, const Species& species, Dice& dice)
{
  BodyColours& colour = a.colour;
  switch (species.family) {
  case Family::Dragon:
    a.scalyBelly = true;
    a.tail = ThickTail;
    if (dice.below(3) == 2) a.head = LongJaw;
    break;
  case Family::Beast:
    a.pattern = dice.pick({Plain, Plain, Stripes, Saddle});
    a.patternScale = 2.2;
    if (dice.below(3) == 0) colour.socks = dice.below(2) ? colour.marking : colour.belly;
    break;
  case Family::Insect:
    a.head = InsectHead;
    if (colour.horn == Bone) colour.horn = Char;
    break;
  case Family::Holy:
    if (colour.membrane != Cream && colour.membrane != Ice) colour.membrane = White;
    break;
  case Family::Bird:
    a.head = Beak;
    a.tail = FeatherTail;
    if (bodyStage(species) < Ultimate) break;
    a.armour = std::max(a.armour, FullArmour);
    a.gem = AccentGem;
    break;
  case Family::Machine:
    if (colour.horn == Bone) colour.horn = White;
    a.eyes = EyeStyle::Glowing;
    a.foot = BlockFeet;
    break;
  case Family::Plant:
    if (colour.membrane == colour.main) colour.membrane = Lime;
    break;
  default: break;
  }
}

void addBabyTraits(Anatomy& a)
{
  a.head = BabyHead;
  a.headTurn = 0.76; // it looks at whoever looks at it
  a.mouth = Mouth::Smile;
  a.foot = StubFeet;
}

void becomeArchetype(Anatomy& a, const Species& species, Dice& dice)
{
  const Archetype& archetype = dealArchetype(species);
  a.plan = planOf(archetype.skeleton);
  a.size = proportionsOf(archetype.skeleton, bodyStage(species));
  a.kneeBend = archetype.skeleton == Skeleton::Person ? 1.03 : 1.14;
  if (isBaby(species)) addBabyTraits(a);
  else addFamilyTraits(a, species, dice);
  for (const Trait& trait : archetype.traits) trait.applyTo(a, dice);

  a.height *= a.stature;
  bool alsoGrown = archetype.stages.to > Rookie;
  if (bodyStage(species) == Rookie && alsoGrown) a.wingSpan *= 0.54;
}

// "Tromvel (Black)" is Tromvel in another main colour.
void addVariantColour(BodyColours& colour, std::string_view variant)
{
  struct Variant {
    std::string_view word;
    Ramp main, belly; // noRamp keeps the belly
  };
  constexpr Variant variants[] = {
      {"Black", Char, Grey},    {"Blue", Blue, Ice},        {"Green", Green, Lime},     {"Red", Red, noRamp},
      {"Gold", Gold, Cream},    {"Orange", Orange, noRamp}, {"Yellow", Yellow, noRamp}, {"Virus", Purple, noRamp},
      {"Vice", Purple, noRamp}, {"Ash", Grey, noRamp},
  };
  for (const Variant& v : variants)
    if (variant.find(v.word) != variant.npos) {
      colour.main = v.main;
      if (v.belly != noRamp) colour.belly = v.belly;
      return;
    }
}

// The same body in other colours of its element.
void repaint(Anatomy& a, const Species& species, int turns)
{
  int turn = turnsOf(species).colour + turns;
  BodyColours other = schemeFor(species.element, turn);
  bool hasFeathers = a.wing == FeatherWings || a.plan == Plan::Bird;
  while (hasFeathers && other.membrane == a.colour.membrane) other = schemeFor(species.element, ++turn);
  other.horn = a.colour.horn;
  other.flame = a.colour.flame;
  other.marking = darkerNeighbour(other.main);
  if (a.head == HumanHead) other.belly = a.colour.belly;
  a.colour = other;
}

// A head taller than its kind, horned and spiked, in black and gold; its own colour is left as stripes.
void becomeBoss(Anatomy& a, const Species& species)
{
  a.height = std::max(a.height, std::min(a.height * (bodyStage(species) <= Champion ? 1.4 : 1.25), 90.));
  if (a.horn == NoHorns || a.horn == Tuft || a.horn == Sprout || a.horn == Halo) a.horn = SweptHorns;
  a.hornSize *= 1.4;
  if (a.back == BareBack) a.back = BackSpikes;
  a.eyes = EyeStyle::Fierce;
  a.armour = isBaby(species) ? NoArmour : SpikedArmour;
  a.gem = RedGem;
  a.cape = a.plan == Plan::Upright && a.lean <= 0.2 && a.wing == NoWings;

  BodyColours& colour = a.colour;
  bool isDark = colour.main == Char || colour.main == Dark || colour.main == Navy;
  colour.marking = isDark ? Red : colour.main;
  colour.main = Char;
  if (a.head != HumanHead) colour.belly = colour.marking;
  colour.armour = colour.horn = Gold;
  colour.accent = colour.membrane = Crimson;
  colour.iris = rgb(0xffd95a);
  a.pattern = Stripes;
  a.patternScale = 2.2;
}

void putOn(Anatomy& a, const Species& species, Guise guise)
{
  if (guise == Guise::Boss) becomeBoss(a, species);
  else if (guise != Guise::Usual) repaint(a, species, guise == Guise::Second ? 2 : 4);
}

constexpr Id overlord = 777, twoInOne = 185.1, swallower = 49, swallowed = 34;

// The last enemy has made its own body, and stands taller than all that it has bred.
void becomeOverlord(Anatomy& a)
{
  a.height = 92;
  a.robotFace = RobotFace::Lens;
  a.head = RobotHead;
  a.robotic = a.boxyShoulders = a.fourWings = true;
  a.horn = Crown;
  a.wing = BladeWings;
  a.wingSpan = 17;
  a.armour = SpikedArmour;
  a.colour.main = a.colour.belly = White;
  a.colour.armour = a.colour.horn = Steel;
  a.colour.accent = a.colour.membrane = Magenta;
  a.colour.iris = rgb(0xff5aa0);
}

// Two Bosses in one skin: the face of the one who has eaten, the colour and the tail of the one who was eaten.
void becomeTwoInOne(Anatomy& a)
{
  const Anatomy outer = design(*findSpecies(swallower)), inner = design(*findSpecies(swallowed));
  a.head = outer.head;
  a.horn = outer.horn;
  a.hornSize = outer.hornSize;
  a.ear = outer.ear;
  a.mane = outer.mane;
  a.tail = inner.tail;
  a.colour = inner.colour;
}

// Leaders are the great ones among creatures that everybody knows.
const Species* namesakeOf(const Species& species)
{
  for (const Species& other : allSpecies())
    if (other.name == species.name && other.stage < Leader && other.id.isWhole()) return &other;
  return nullptr;
}

bool isFirstLeaderOfItsName(const Species& species)
{
  auto isLeader = [&](const Species& other) { return other.stage == Leader && other.name == species.name; };
  return std::ranges::find_if(allSpecies(), isLeader)->id == species.id;
}

void wearRank(Anatomy& a, Growth stage)
{
  bool couldWearCape = a.plan == Plan::Upright && a.lean <= 0.2 && a.wing == NoWings;
  switch (stage) {
  case Leader:
    a.gem = AccentGem;
    a.armour = std::max(a.armour, FullArmour);
    a.cape |= couldWearCape;
    if (a.horn == NoHorns) a.horn = Crown;
    break;
  case Ultra:
    a.gem = a.gem == NoGem ? CyanGem : a.gem;
    a.wingSpan *= 1.08;
    if (a.back == BareBack && a.wing == NoWings && !a.cape) a.back = SunRing;
    break;
  case NoLevel: a.eyes = EyeStyle::Glowing; break;
  case Armor:
    a.armour = SpikedArmour;
    a.colour.armour = a.colour.main == Gold || a.colour.main == Yellow ? Crimson : Gold;
    break;
  default: break;
  }
}

// Looks were dealt when these numbers were free. Whoever takes one, or one after the last, gets its look by its number
// alone, so that nobody else changes.
bool isLatecomer(int number)
{
  constexpr int last = 790;
  constexpr short free[] = {
      40,  43,  72,  74,  76,  79,  81,  83,  90,  94,  98,  101, 102, 109, 114, 116, 127, 130, 141, 143, 147,
      148, 157, 165, 169, 173, 174, 178, 185, 190, 193, 196, 212, 228, 279, 286, 295, 297, 298, 301, 314, 315,
      317, 318, 319, 320, 321, 322, 324, 325, 326, 327, 328, 329, 332, 336, 339, 341, 344, 361, 363, 365, 371,
      382, 383, 386, 389, 390, 391, 392, 393, 394, 395, 396, 397, 398, 400, 401, 402, 407, 408, 409, 410, 411,
      414, 439, 446, 447, 449, 450, 451, 458, 459, 465, 468, 469, 470, 472, 474, 476, 477, 480, 481, 486, 490,
      491, 492, 493, 494, 495, 498, 499, 500, 501, 502, 503, 504, 505, 506, 507, 508, 510, 511, 512, 513, 519,
      520, 522, 523, 529, 530, 532, 533, 534, 537, 538, 540, 542, 543, 544, 549, 550, 551, 552, 553, 554, 555,
      556, 558, 560, 562, 564, 565, 566, 574, 582, 583, 584, 587, 602, 603, 604, 606, 608, 609, 610, 611, 612,
      613, 615, 616, 617, 619, 620, 630, 642, 646, 675, 676, 682, 683, 684, 708, 770, 771, 772};
  return number > last || std::ranges::binary_search(free, number);
}

}

Growth bodyStage(const Species& species)
{
  if (species.stage == Armor) return Ultimate;
  return std::min(species.stage, Mega);
}

std::map<Id, Turns> dealTurns(std::span<const Species> all)
{
  std::map<Id, Turns> turns;
  std::map<std::pair<Family, Growth>, int> archetypes;
  std::map<std::pair<Family, Element>, int> colours;
  for (const Species& s : all)
    if (s.id.isWhole() && !isLatecomer(s.id.whole()))
      turns[s.id] = {archetypes[{s.family, bodyStage(s)}]++, colours[{s.family, s.element}]++};
  return turns;
}

Turns turnsOf(const Species& species)
{
  static const std::map<Id, Turns> turns = dealTurns(allSpecies());
  auto row = turns.find(species.id.whole());
  if (row != turns.end()) return row->second;
  return {species.id.whole(), species.id.whole() / 3}; // latecomers and townspeople
}

std::string_view archetypeNameOf(const Species& species)
{
  const Species* known = species.stage == Leader ? namesakeOf(species) : nullptr;
  return dealArchetype(known ? *known : species).name;
}

Anatomy design(const Species& species, Guise guise)
{
  std::string_view name = species.name;
  size_t bracket = name.find(" (");
  uint32_t seed = seedFrom(name.substr(0, bracket));
  Dice dice(seed);
  if (const Species* known = species.stage == Leader ? namesakeOf(species) : nullptr) {
    Anatomy a = design(*known, guise);
    a.height = chooseHeight(species, dice);
    if (!isFirstLeaderOfItsName(species)) repaint(a, species, species.id.whole());
    wearRank(a, Leader);
    return a;
  }

  Anatomy a;
  BodyColours& colour = a.colour;
  colour = schemeFor(species.element, turnsOf(species).colour);
  colour.marking = dice.chance(6) ? darkerNeighbour(colour.main) : dice.below(2) ? colour.accent : colour.belly;
  a.feathers = Feathers(dice.below(3));
  int robotBuild = dice.below(16);
  a.robotFace = RobotFace(robotBuild & 3);
  a.boxyShoulders = robotBuild & 4;
  a.spottedShell = seed % 3 == 0;
  a.eyes = chooseEyes(species, dice);
  a.height = chooseHeight(species, dice);

  becomeArchetype(a, species, dice);
  if (!isBaby(species)) addVariation(a, species, dice);
  if (bracket != name.npos) addVariantColour(colour, name.substr(bracket));
  wearRank(a, species.stage);
  if (species.id == overlord) becomeOverlord(a);
  if (species.id == twoInOne) becomeTwoInOne(a);
  putOn(a, species, guise);
  return a;
}

}
