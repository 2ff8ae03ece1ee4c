#include "art/elements/stuff.h"

namespace art::elements {

Ink solid(Ramp ramp) { return {colour(ramp, Outline), colour(ramp, Shadow), colour(ramp, Base), colour(ramp, Light)}; }
Ink pale(Ramp ramp) { return {colour(ramp, Base), colour(ramp, Light), colour(ramp, Highlight), white}; }

namespace {

Ink hot(Ramp ramp)
{
  return {colour(ramp, Shadow), colour(ramp, Base), colour(ramp, Light), colour(Yellow, Highlight)};
}
Ink bright(Ramp ramp) { return {colour(ramp, Shadow), colour(ramp, Base), colour(ramp, Highlight), white}; }
Ink clear(Ramp ramp) { return {colour(ramp, Deep), colour(ramp, Base), colour(ramp, Light), colour(ramp, Highlight)}; }
Ink hollow(Ramp ramp) { return {colour(ramp, Light), colour(ramp, Shadow), colour(Dark, Deep), colour(Dark, Outline)}; }

struct Row {
  const Stuff& stuff;
  Ink (*ink)(Ramp);
  std::array<Ramp, 3> ramps;
};
// In the order of Element.
const Row rows[] = {{fire, hot, {Orange, Red, Orange}},          {ice, clear, {Ice, Cyan, Ice}},
                    {earth, solid, {Tan, Brown, Bone}},          {light, bright, {Yellow, Gold, Yellow}},
                    {shadow, hollow, {Purple, Violet, Crimson}}, {steel, clear, {Steel, Grey, Steel}},
                    {thunder, bright, {Yellow, Gold, Cyan}},     {water, clear, {Blue, Cyan, Blue}},
                    {wind, bright, {Teal, Ice, Teal}},           {wood, solid, {Green, Lime, Olive}},
                    {force, bright, {Pink, Magenta, Violet}}};
static_assert(std::size(rows) == size_t(Element::count));

}

const Stuff& stuffOf(Element element) { return rows[int(element)].stuff; }

Paint paintOf(const Cast& cast)
{
  const Row& row = rows[int(cast.element)];
  return {cast, row.ink(row.ramps[size_t(cast.manner / 2) % row.ramps.size()])};
}

}
