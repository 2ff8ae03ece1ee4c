// What makes two creatures of one archetype differ.
#include "art/creature/choices.h"

namespace art {
using enum Growth;
namespace {

// Multiplies the present sizes, so a second call would add to the spread. Sizes of ornaments vary
// even where the body has none yet, because addOrnaments may still add a back that uses them.
void varyProportions(Anatomy& a, Dice& dice)
{
  a.size.head *= dice.between(0.94, 1.12);
  a.size.leg *= dice.between(0.92, 1.1);
  a.size.tail *= dice.between(0.85, 1.2);
  a.wingSpan *= dice.between(0.92, 1.1);
  a.hornSize *= dice.between(0.8, 1.3);
  a.earSize *= dice.between(0.85, 1.2);
  a.backSize *= dice.between(0.85, 1.2);
  a.size.arm *= dice.between(0.95, 1.08);
}

template <class Kind> bool isOneOf(Kind kind, std::initializer_list<Kind> kinds)
{
  return std::find(kinds.begin(), kinds.end(), kind) != kinds.end();
}

// Horns that may be exchanged without changing what the creature is.
bool hasCommonHorns(const Anatomy& a)
{
  return isOneOf(a.horn, {SweptHorns, UprightHorns, RamHorns, NoseHorn, ThreeHorns, Tuft});
}

// People, knights, robots and trees are not wild enough for fins, flames and stripes.
bool isWild(const Anatomy& a) { return !isOneOf(a.head, {HumanHead, Helmet, RobotHead, Hood}) && a.plan != Plan::Tree; }

// Changes only what is free or easily exchanged, so the creature stays recognisable. An element
// may find no place: Fire leaves a body alone that has neither a thick or tufted tail nor a bare
// back.
void wearElement(Anatomy& a, Element element, bool commonHorns, Dice& dice)
{
  switch (element) {
  case Element::Fire:
    if (a.tail == ThickTail || a.tail == TuftedTail) a.tail = FlameTail;
    else if (a.back == BareBack) a.back = BackFlames;
    break;
  case Element::Ice:
    if (a.back == BareBack || a.back == BackSpikes) a.back = Crystals;
    else if (commonHorns) a.horn = CrystalCrest;
    // Holds for every creature that wears ice, whether or not crystals found a place.
    a.colour.horn = dice.pick({Ice, Cyan, White});
    break;
  case Element::Earth:
    if (a.back == BareBack) a.back = Rocks;
    break;
  case Element::Light:
    a.gem = AccentGem;
    if (a.horn == NoHorns) a.horn = dice.pick({UnicornHorn, Halo});
    break;
  case Element::PitchBlack:
    if (a.ear == NoEars && a.plan == Plan::Upright) a.ear = BatEars;
    if (a.tail == TuftedTail) a.tail = SpadeTail;
    break;
  // The maximum keeps armour that is already heavier.
  case Element::Steel: a.armour = std::max(a.armour, FullArmour); break;
  case Element::Thunder:
    if (commonHorns || a.horn == NoHorns) a.horn = Bolts;
    break;
  case Element::Water:
    if (a.ear == NoEars) a.ear = FinEars;
    break;
  case Element::Wind:
    if (a.ear == NoEars) a.ear = FeatherEars;
    break;
  case Element::Wood:
    if (commonHorns || a.horn == NoHorns) a.horn = Sprout;
    else if (a.back == BareBack) a.back = Blossom;
    break;
  default: break;
  }
}

int countOrnaments(const Anatomy& a)
{
  // Each comparison or flag adds 0 or 1. A thing in the hand counts once, and the far hand is not
  // looked at.
  return (a.horn != NoHorns) + (a.ear != NoEars) + (a.wing != NoWings) + (a.back != BareBack) +
         (a.armour >= FullArmour) + (a.gem != NoGem) + a.cape + (a.mane != NoMane) +
         isOneOf(a.hand, {Sword, Staff, Spear, Hammer, Shield, Drills, Blades, CannonArms}) + a.belt;
}

// Detail grows with the stage.
void addOrnaments(Anatomy& a, Growth stage, Dice& dice)
{
  // The number includes what the archetype brings along: a Champion with horns and ears already
  // has its two and gets nothing more.
  int wanted = stage <= Champion ? 2 : stage == Ultimate ? 4 : 5;
  bool upright = a.plan == Plan::Upright;
  // A throw can be wasted, such as a cape for a body that is not upright or a gem that merely
  // replaces another. Eight tries bound the loop, so a creature may end up with fewer ornaments
  // than wanted.
  for (int tries = 0; tries < 8 && countOrnaments(a) < wanted; tries++) switch (dice.below(6)) {
    case 0: a.armour = std::max(a.armour, FullArmour); break;
    case 1: a.gem = dice.pick({AccentGem, RedGem, CyanGem}); break;
    case 2:
      if (a.back == BareBack && a.plan != Plan::Tree) a.back = dice.pick({BackSpikes, BackMane, Crystals});
      break;
    case 3:
      if (upright && stage >= Ultimate && a.wing == NoWings) a.cape = true;
      break;
    case 4:
      if (upright) a.belt = true;
      break;
    case 5:
      if (stage > Rookie && a.mane == NoMane && a.head == WolfHead) a.mane = Ruff;
      break;
    }
}

void tidyUp(Anatomy& a, Dice& dice)
{
  // Otherwise the far hand would hold the same weapon as the near one.
  if (isOneOf(a.hand, {Sword, Staff, Spear, Hammer}) && !a.farHand) a.farHand = Mittens;
  // Has to follow addOrnaments, which hands out capes without looking at the lean.
  if (a.lean > 0.2) a.cape = false; // it would hang through the body
  if (a.head == Skull && a.colour.main == Bone) {
    // Set before addPattern runs, which then finds the body no longer Plain and leaves the ribs
    // alone.
    a.pattern = Ribs;
    a.colour.marking = Char;
    a.colour.belly = Bone;
  }
  if (a.head == HumanHead) {
    // Comes after the counting, so people can have one ornament more than their stage asks for.
    a.belt = true;
    if (a.dress == NoDress && dice.below(2)) a.dress = SkirtStrips;
  }
}

void addPattern(Anatomy& a, Growth stage, Dice& dice)
{
  if (a.pattern != Plain || !isWild(a) || !dice.chance(3)) return;
  // Saddle fills two places to come up more often; Spots are kept from rookies.
  a.pattern = stage == Rookie ? dice.pick({Stripes, Saddle, Saddle}) : dice.pick({Stripes, Spots, Saddle, Saddle});
  a.patternScale = a.pattern == Spots ? 1.3 : 2.2;
}

}

// The order of the steps matters, since each one looks at what the earlier ones left and all draw
// from the same dice. Another order or an extra throw gives other creatures for the same dice.
void addVariation(Anatomy& a, const Species& species, Dice& dice)
{
  varyProportions(a, dice);
  // Taken before the exchange but still true after it, as the lot below holds common horns only.
  bool commonHorns = hasCommonHorns(a);
  if (commonHorns && dice.chance(4))
    a.horn = dice.pick({SweptHorns, UprightHorns, RamHorns, ThreeHorns, NoseHorn, SweptHorns});
  // The die is thrown before isWild is asked, so tame bodies use up a throw too.
  if (dice.chance(5) && isWild(a)) wearElement(a, species.element, commonHorns, dice);
  addOrnaments(a, bodyStage(species), dice);
  tidyUp(a, dice);
  addPattern(a, bodyStage(species), dice);

  // Short faces turn further towards the viewer while they are young.
  if (bodyStage(species) == Rookie && isOneOf(a.head, {CatHead, Muzzle, ApeHead, HumanHead})) a.headTurn = 0.42;
}

}
