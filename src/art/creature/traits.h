// The words of the tables of archetypes, and what each changes about a body.
#pragma once
#include "art/creature/choices.h"

#include <algorithm>
#include <tuple>

// clang-format off
namespace art {

// Fits only the kinds that have an overload of give for it: horns, ears, wings, backs and
// patterns.
template <class Kind> struct Sized {
  Kind kind;
  double size;
};
// Lets a table write SweptHorns * 1.3 for horns of size 1.3.
template <class Kind>
  requires std::is_enum_v<Kind>
Sized<Kind> operator*(Kind kind, double size) { return {kind, size}; }

template <class Kind> struct AnyOf { // by lot
  std::vector<Kind> kinds;
  AnyOf(std::initializer_list<Kind> list) : kinds(list) {}
};
struct Far { // in the far hand, where that differs
  Hand hand;
};

struct Coat { // all colours anew, whatever the element
  Ramp main, belly, accent;
  uint32_t iris;
};

template <class Kind>
  requires std::is_enum_v<Kind>
void give(Anatomy& a, Kind kind, Dice&) // to the member of that type
{
  // The tuple holds references, so the assignment reaches the body itself. std::get by type
  // compiles only where the type occurs once, so each member listed needs an enum of its own.
  auto members = std::tie(a.mane, a.horn, a.ear, a.hand, a.foot, a.tail, a.back, a.dress, a.gem, a.eyes, a.pattern,
      a.mouth);
  std::get<Kind&>(members) = kind;
}
inline void give(Anatomy& a, Head head, Dice&)
{
  a.head = head;
  // A later head of another sort takes this back, while the skin and the turn set below stay.
  a.robotic = head == RobotHead;
  if (head == HumanHead) a.colour.belly = Skin;
  if (head == RoundHead) a.headTurn = 0.4; // both eyes show
}
// The higher value wins, so the order of the words in a table does not matter here.
inline void give(Anatomy& a, Armour armour, Dice&) { a.armour = std::max(a.armour, armour); }
inline void give(Anatomy& a, Far far, Dice&) { a.farHand = far.hand; }
inline void give(Anatomy& a, Sized<Horn> horn, Dice&) { a.horn = horn.kind, a.hornSize = horn.size; }
inline void give(Anatomy& a, Sized<Ear> ear, Dice&) { a.ear = ear.kind, a.earSize = ear.size; }
inline void give(Anatomy& a, Sized<Wing> wing, Dice&) { a.wing = wing.kind, a.wingSpan = wing.size; }
inline void give(Anatomy& a, Sized<Back> back, Dice&) { a.back = back.kind, a.backSize = back.size; }
inline void give(Anatomy& a, Sized<Pattern> marks, Dice&) { a.pattern = marks.kind, a.patternScale = marks.size; }
inline void give(Anatomy& a, bool Look::*feature, Dice&) { a.*feature = true; }
// Multiplies what is there: two scales of 1.2 for the head make 1.44.
inline void give(Anatomy& a, const Scale& by, Dice&)
{
  Proportions& size = a.size;
  size = {size.head * by.head, size.torso * by.torso, size.hips * by.hips, size.chest * by.chest, size.leg * by.leg,
    size.legThickness * by.legThickness, size.arm * by.arm, size.armThickness * by.armThickness, size.neck * by.neck,
    size.neckThickness * by.neckThickness, size.neckAngle * by.neckAngle, size.tail * by.tail};
}
// A part left at noRamp keeps its present colour.
inline void give(Anatomy& a, const BodyColours& colours, Dice&)
{
  for (Ramp BodyColours::*part : {&BodyColours::main, &BodyColours::belly, &BodyColours::accent, &BodyColours::horn,
           &BodyColours::membrane, &BodyColours::armour})
    if (colours.*part != noRamp) a.colour.*part = colours.*part;
}
// Replaces the whole set, so BodyColours given before it are lost and those given after it still
// count.
inline void give(Anatomy& a, Coat coat, Dice&)
{
  a.colour = {.main = coat.main, .belly = coat.belly, .accent = coat.accent, .horn = Cream, .membrane = coat.accent,
    .armour = Steel, .marking = coat.accent, .flame = Orange, .iris = rgb(coat.iris)};
}
// What is picked goes through give again and so meets the overload of its own type. No other
// overload here draws from the dice.
template <class Kind>
void give(Anatomy& a, const AnyOf<Kind>& lot, Dice& dice) { give(a, dice.pick(lot.kinds), dice); }

}
