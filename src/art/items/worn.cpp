/*
 * Supplies two tables of shapes, one for things that are worn and one for weapons and tools, as
 * plain data that the item painter searches and draws. Each entry joins its words to a list of
 * parts, and the order of that list is the order from back to front. The tables are const, so they
 * are visible to other files only because shapes.h declares them extern. They are filled when the
 * program starts, in no fixed order relative to other files, so no other global may read them
 * while it is being set up.
 */
#include "art/items/shapes.h"

// clang-format off
namespace art {

// Own takes the first colour named and Other the second, or the ramp at the end of the entry if
// only one is named: "ring, gold" has a Gold band and a Cyan gem, "ring, gold ruby" a Red gem.
// Entries without that ramp use a darker neighbour of the first colour. A plus sign keeps a part
// on the depth and surface of the one before, which makes a single gem of the two triangles of the
// ring. In the belt the small slab must follow the large one, or the buckle would be a solid
// block.
const std::vector<Shape> wornShapes = {
  {"bracelet, bangle, collar, armband", {ring(0, 6.4, 6, 4.4, 1.4, Own), dot(0, 2.2, 1.7, Other), dot(-4, 3.4, 0.9, Other), dot(4, 3.4, 0.9, Other)}, Gold},
  {"belt", {line(-7, 6, 1.9, 7, 6, 1.9, Own), line(-6, 6.6, 0.4, 6, 6.6, 0.4, OwnLight), slab(0, 6, 2.8, 2.8, Other), slab(0, 6, 1.4, 1.4, Own)}, Gold},
  {"ring", {ring(0, 5.4, 4.2, 4.4, 1.1, Own), triangle(-3, 12, 3, 12, 0, 8.6, Other), +triangle(-3, 12, 3, 12, 0, 14, Other)}, Cyan},
  {"halo", {ring(0, 8, 6.6, 2.6, 1.1, Own), dot(-3, 3, 0.6, White), dot(3, 12.6, 0.6, White)}},
  {"glove, mitten, gauntlet, gloves", {line(0, 2, 2.7, 0, 3, 2.9, Other), line(0, 7, 3.4, 0, 9.4, 3.2, Own), line(-3.4, 7, 1.2, -5.6, 10, 1.2, Own), line(-1.6, 10, 1.1, -1.6, 13, 1.1, Own), line(1.8, 10, 1.1, 1.8, 13, 1.1, Own)}},
  {"cap", {oval(0, 6, 5.6, 5, Own), line(2, 3.6, 1.2, 8, 3, 0.9, Other), dot(0, 11, 1, Other)}},
  {"scarf, sash", {line(-4, 10, 1.8, 4, 10, 1.8, Own), line(2, 9, 1.8, 3.4, 1.4, 1.7, Own), line(2.6, 5, 0.5, 4.6, 5, 0.5, Other), line(2, 0.6, 0.5, 5, 0.6, 0.5, Other), line(-4, 11, 0.5, 4, 11, 0.5, OwnLight)}},
  {"vest, shirt", {line(-2.6, 3, 2.8, -2.6, 8.6, 2.7, Own), +line(2.6, 3, 2.8, 2.6, 8.6, 2.7, Own), +line(0, 3, 3, 0, 8, 3, Own), line(-5, 10, 1.5, -6.6, 7.4, 1.5, Own), line(5, 10, 1.5, 6.6, 7.4, 1.5, Own), triangle(-2, 12, 2, 12, 0, 8.6, Other), line(0, 1.6, 0.4, 0, 8, 0.4, OwnDark)}},
  {"armour, mail scale, breastplate", {line(0, 3, 3.9, 0, 8, 4.6, Own), dot(-5.4, 10, 2.4, Other), dot(5.4, 10, 2.4, Other), line(-3, 6, 0.6, 3, 6, 0.6, Other), line(0, 3, 0.5, 0, 10, 0.5, OwnDark)}},
  {"socks", {line(-3, 12.6, 1.8, -3, 5, 1.8, Own), +line(-3, 3, 1.8, 0, 2.4, 1.6, Own), line(3.6, 12.6, 1.8, 3.6, 5, 1.8, Own), +line(3.6, 3, 1.8, 6.6, 2.4, 1.6, Own), line(-4.4, 9, 0.7, -1.6, 9, 0.7, Other), line(2.2, 9, 0.7, 5, 9, 0.7, Other)}},
  {"slippers, boots", {line(-3.4, 9, 1.9, -3.4, 4, 2, Own), +line(-3.4, 2.4, 2, -0.4, 2.2, 1.8, Own), line(3.4, 9, 1.9, 3.4, 4, 2, Own), +line(3.4, 2.4, 2, 6.6, 2.2, 1.8, Own), line(-5, 10.6, 0.9, -1.8, 10.6, 0.9, Other), line(1.8, 10.6, 0.9, 5, 10.6, 0.9, Other)}, Cream},
  {"cape, cloak, gown", {triangle(-7, 0.4, 7, 0.4, 0, 14, Own), +line(-2.4, 10, 2, 2.4, 10, 2, Own), line(-3, 1.4, 0.5, -1, 9, 0.4, OwnDark), line(3, 1.4, 0.5, 1, 9, 0.4, OwnDark), line(-1.8, 12.6, 0.9, 1.8, 12.6, 0.9, Other)}, Gold},
  {"helmet", {oval(0, 7, 5.8, 6, Own), line(-4, 6, 1, 4, 6, 1, Char), line(0, 2.4, 0.8, 0, 6, 0.8, OwnLight), blade(0, 11, -5.4, 15, 1.8, Other)}, Red},
  {"mask", {oval(0, 7, 5.6, 6.6, Own), oval(-2.2, 8.4, 1.3, 0.9, Char), oval(2.2, 8.4, 1.3, 0.9, Char), line(-2, 4, 0.5, 2, 4, 0.5, Crimson), dot(0, 12, 1.1, Other)}},
  {"eyepatch", {line(-6.6, 11, 0.5, 6.6, 9, 0.5, Brown), oval(0, 7, 4, 4.4, Own), dot(0, 7, 0.9, OwnLight)}},
  {"crown", {line(-5, 2.6, 1.5, 5, 2.6, 1.5, Own), triangle(-6.4, 3, -2, 3, -6, 11, Own), triangle(6.4, 3, 2, 3, 6, 11, Own), triangle(-3, 3, 3, 3, 0, 12.6, Own), dot(0, 13, 1.1, Other), dot(-6, 11.4, 1, Other), dot(6, 11.4, 1, Other)}, Red},
  {"comb", {line(-6, 10, 1.5, 6, 10, 1.5, Own), line(-5, 9, 0.6, -5, 2, 0.5, Own), line(-2.4, 9, 0.6, -2.4, 2, 0.5, Own), line(0, 9, 0.6, 0, 2, 0.5, Own), line(2.4, 9, 0.6, 2.4, 2, 0.5, Own), line(5, 9, 0.6, 5, 2, 0.5, Own)}},
  {"fan", {blade(0, 1, -7.6, 8, 1.8, Own), blade(0, 1, -4, 12, 2, OwnLight), blade(0, 1, 0, 13.6, 2, Own), blade(0, 1, 4, 12, 2, OwnLight), blade(0, 1, 7.6, 8, 1.8, Own), dot(0, 1, 1.1, Gold)}},
  {"beads", {dot(-5, 6, 1.8, Own), dot(5, 6, 1.8, Own), dot(-4, 10, 1.8, Own), dot(4, 10, 1.8, Own), dot(0, 12, 1.8, Own), dot(-3.4, 2.6, 1.8, Own), dot(3.4, 2.6, 1.8, Own), dot(0, 1.2, 2.2, Other)}, Red},
  {"bow", {triangle(-7, 3, -7, 11, 0, 7, Own), triangle(7, 3, 7, 11, 0, 7, Own), line(-1, 6, 1, -3, 0.6, 0.9, OwnDark), line(1, 6, 1, 3, 0.6, 0.9, OwnDark), dot(0, 7, 1.9, OwnLight)}},
};

// Blades point up to the right, as they would be drawn.
constexpr Part grip = line(-6, 0.8, 1, -3, 3.8, 1, Brown);

// Phrases of two words need both, in any order, and beat the single word: "huge sword" scores 51
// against 31 for "sword" and so gets the broader blade. For the same reason "bow" alone does not
// call for the weapon here, but "bow bolts" does. The shield lays its Own oval over a larger Other
// one, so "shield, red" has a Red face and a Steel rim. The ball of the flail comes after its
// spikes to hide where they cross. Each piece of the whip starts where the last one ended; moving
// one point means moving its twin as well.
const std::vector<Shape> toolShapes = {
  {"sword, greatsword", {blade(-2.6, 4.2, 6.6, 14, 2, Own), line(-5, 6.6, 0.9, -0.2, 1.8, 0.9, Other), grip, dot(-6.6, 0.4, 1.1, Other)}, Gold},
  {"dagger", {blade(-1, 5.6, 5, 12.4, 1.9, Own), line(-3.4, 7, 0.9, 0.6, 3, 0.9, Other), line(-5, 1.6, 1.1, -2.4, 4.2, 1.1, Brown)}, Brown},
  {"daggers", {blade(-1, 4, 6, 13, 1.5, Own), blade(1, 4, -6, 13, 1.5, Own), line(-3, 2, 0.9, -5, -0.2, 0.9, Other), line(3, 2, 0.9, 5, -0.2, 0.9, Other), line(-3.4, 4.6, 0.7, 0, 2.6, 0.7, Gold), line(3.4, 4.6, 0.7, 0, 2.6, 0.7, Gold)}, Brown},
  {"huge sword", {blade(-3, 3.6, 7.6, 15, 3.2, Own), line(-5.6, 7, 1.1, 0.4, 1, 1.1, Other), grip}, Gold},
  {"spear, lance", {line(-7, 0, 0.8, 2.6, 9.6, 0.8, Brown), blade(1.6, 8.4, 7.6, 15, 2, Own), dot(2, 9, 1.2, Other)}, Red},
  {"trident", {line(-7, 0, 0.8, 2, 9, 0.8, Brown), blade(2, 9, 7.6, 14.6, 1.1, Own), blade(0, 9.4, 2.4, 16, 1, Own), blade(3, 7, 9.4, 9.6, 1, Own), line(-0.6, 9.8, 0.8, 3.4, 6, 0.8, Own)}},
  {"axe", {line(-6, 0, 0.9, 3, 11, 0.9, Brown), oval(4.4, 9, 3.6, 4.4, Own), line(6.4, 5.4, 0.7, 8, 10, 0.7, OwnLight)}},
  {"hammer, mallet, mace, club", {line(-6.4, 0, 1, 1, 8, 1, Brown), line(-1, 11.4, 3, 5, 7, 3, Own), line(-1.6, 12, 0.8, 0.2, 13.6, 0.6, Other)}},
  {"flail", {line(-7, 0, 0.9, -1, 8, 0.9, Brown), line(-1, 9, 0.5, 3, 11, 0.5, Steel), line(4, 4, 0.9, 4, 12, 0.3, Own), line(0, 8, 0.5, 8, 8, 0.5, Own), dot(4, 8, 3.3, Own), dot(3, 9.4, 0.9, OwnLight)}},
  {"scythe, sickle", {line(-5, 0, 0.9, 1, 12, 0.9, Brown), line(0, 13, 1.4, 5, 12.6, 1.5, Own), +line(5, 12.6, 1.5, 8, 8, 0.4, Own)}},
  {"whip", {line(-6, 0, 1, -3, 4, 0.9, Brown), +line(-3, 4, 0.7, 3, 5, 0.7, Own), +line(3, 5, 0.7, 5, 9, 0.7, Own), +line(5, 9, 0.7, 0, 12, 0.6, Own), +line(0, 12, 0.6, -4, 10, 0.4, Own), dot(4, 6.6, 0.8, Other), dot(2, 11.4, 0.8, Other)}},
  {"staff, wand, rod", {line(-5.4, 0, 0.9, 3, 10.4, 0.9, Own), ring(4.4, 12, 2, 2, 0.8, Own), dot(4.4, 12, 1.5, Other)}, Cyan},
  {"shield", {oval(0, 7, 6, 6.8, Other), oval(0, 7.2, 4.6, 5.4, Own), dot(0, 7.4, 1.6, Other), line(0, 3, 0.5, 0, 11.6, 0.5, OwnDark)}, Steel},
  {"tall shield", {line(0, 3, 2.6, 0, 4, 4.4, Other), +line(0, 4, 4.4, 0, 11, 4.6, Other), line(0, 3.4, 1.6, 0, 4.6, 3.2, Own), +line(0, 4.6, 3.2, 0, 10.8, 3.4, Own), line(0, 3, 0.5, 0, 13.4, 0.5, OwnDark), line(-3, 8.4, 0.5, 3, 8.4, 0.5, OwnDark)}, Steel},
  {"bow bolts", {line(-3, 1, 0.9, 3.4, 4, 1, Own), +line(3.4, 4, 1, 3.4, 10, 1, Own), +line(3.4, 10, 1, -3, 13.4, 0.9, Own), line(-3, 1, 0.3, -3, 13.4, 0.3, White), line(-6.6, 7.2, 0.5, 6, 7.2, 0.5, Other)}, Tan},
  {"drill", {triangle(-4.4, 7, 4.4, 7, 0, -0.4, Own), line(-3, 5, 0.5, 3.4, 6, 0.5, OwnDark), line(-1.6, 2.6, 0.5, 2, 3.6, 0.5, OwnDark), line(0, 8.6, 3.6, 0, 10.6, 3.6, Other)}, Orange},
};

}
