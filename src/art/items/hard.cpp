#include "art/items/shapes.h"

// clang-format off
namespace art {

// Stones, metals, gems, and everything in a bottle or an egg.
const std::vector<Shape> hardShapes = {
  {"egg", {oval(0, 7, 5.8, 7, Own), dot(-2.4, 9.8, 1.5, Other), dot(2.8, 6, 1.8, Other), dot(-1.6, 3, 1.3, Other)}},
  {"half shell", {oval(0, 4.6, 6.2, 5, Own), triangle(-6, 5.4, -2.6, 5.4, -4.4, 9.4, Own), triangle(-2.6, 5.4, 1.4, 5.4, -0.6, 9.8, Own), triangle(1.4, 5.4, 6, 5.4, 4, 9.4, Own), line(-3, 2.6, 0.8, 2.6, 3.4, 0.8, Other)}},
  {"shell", {line(0, 1.4, 1, -5.6, 8, 1.8, Own), line(0, 1.4, 1, 5.6, 8, 1.8, Own), line(0, 1.4, 1, -3, 10.4, 2, Other), line(0, 1.4, 1, 3, 10.4, 2, Other), line(0, 1.4, 1, 0, 11.4, 2.1, Own), line(-2, 1, 1.2, 2, 1, 1.2, Own)}},
  {"spiral shell", {oval(0, 6, 6.4, 5.4, Own), ring(0.6, 6.4, 3.8, 3.2, 0.8, OwnDark), dot(1, 6.4, 1.2, OwnLight), line(-5, 2, 1.6, 5, 1.4, 1.2, OwnLight)}},
  {"flask, bottle", {line(0, 4.4, 4.9, 0, 5, 4.5, Own), line(0, 8, 2, 0, 11.4, 1.8, Ice), dot(0, 13.4, 1.9, Brown), dot(-2, 6.4, 1.1, OwnLight)}, Brown, 5},
  {"small flask, tall flask, vial", {line(0, 3, 2.9, 0, 9, 2.9, Own), line(0, 10, 2, 0, 12, 1.8, Ice), dot(0, 13.8, 1.7, Brown), line(-1.2, 4, 0.5, -1.2, 8.6, 0.5, OwnLight)}, Brown, 6},
  {"crystal flask", {triangle(-6.4, 1, 6.4, 1, 0, 11, Own), line(0, 8.4, 1.6, 0, 12, 1.6, Ice), dot(0, 14, 1.7, Gold), line(-3, 2.6, 0.6, -0.4, 7, 0.5, White)}, Gold, 4},
  {"jar", {line(0, 3.6, 4.4, 0, 8, 4.4, Own), line(-3.4, 12, 1.3, 3.4, 12, 1.3, Other), line(-2.8, 4, 0.6, -2.8, 8, 0.6, White)}, Brown},
  {"shaker", {line(0, 3, 3.2, 0, 9, 3.9, Own), line(-2.8, 11.8, 1.4, 2.8, 11.8, 1.4, Char), line(1.6, 12.6, 0.8, 3, 14.4, 0.8, Char), line(-2, 5, 0.6, 2, 5, 0.6, White)}, White},
  {"capsule, pill, tablet", {line(-3.6, 4.4, 3, 0, 7, 3, Own), line(0, 7, 3, 3.6, 9.8, 3, White), line(-3.6, 5.8, 0.6, -1.6, 7.4, 0.6, OwnLight)}, White},
  {"mint, round stone, button", {oval(0, 6.4, 6, 5.2, Own), oval(0, 7.4, 4.2, 3.2, OwnLight), dot(-1.4, 7.6, 0.7, Other), dot(1.6, 7.6, 0.7, Other)}, White},
  {"orb, pearl, ball, beads", {dot(0, 6.6, 6.2, Own), dot(-2.2, 9.4, 1.4, White)}, White, 6},
  {"hollow orb, glass orb", {ring(0, 6.6, 5.4, 5.4, 0.9, Own), dot(0, 6.6, 4.6, Ice), dot(-2, 8.8, 1.3, White)}},
  {"ball red", {dot(0, 6.6, 6.2, Own), line(-5, 6.6, 1.4, 5, 6.6, 1.4, Other), dot(0, 6.6, 2.2, Other)}, White},
  {"gem", {triangle(-6.4, 9, 6.4, 9, 0, 0, Own), triangle(-6.4, 9, -3.4, 13.4, 0, 9, OwnLight), +triangle(6.4, 9, 3.4, 13.4, 0, 9, Own), +triangle(-3.4, 13.4, 3.4, 13.4, 0, 9, OwnLight), triangle(-2.2, 9, 2.2, 9, 0, 2, OwnLight)}},
  {"tear gem", {triangle(-4.6, 7, 4.6, 7, 0, 15, Own), +dot(0, 5.4, 5.2, Own), dot(-1.8, 5.4, 1.4, White)}},
  {"drop", {triangle(-4.4, 6.6, 4.4, 6.6, 0, 14.6, Own), +dot(0, 5.2, 5, Own), dot(-2, 5.6, 1.1, White), dot(2, 3.6, 0.9, Other)}, White},
  {"crystal, shard, spike", {blade(0, 0, 1, 15, 3.4, Own), blade(-2, 0, -5, 9, 2, OwnLight), blade(3, 0, 6, 8, 1.9, Own)}},
  {"icicle", {blade(-7, 7, 8, 7, 4.4, Own), line(-5, 7.6, 0.5, 4, 7.4, 0.4, White)}},
  {"crystals, geode", {oval(0, 3, 7.4, 3.2, Grey), blade(-3, 3, -5, 10, 2, Own), blade(0, 3, 0.4, 14, 2.5, OwnLight), blade(3.4, 3, 6, 10.4, 2, Own)}},
  {"muddy", {dot(-3, 4.4, 4, Brown), +dot(3, 4.6, 4, Brown), +dot(0, 7.4, 4, Brown), blade(-1.6, 5, 2, 11, 2, Own), dot(-4.4, 3.6, 0.7, OwnLight), dot(4, 4, 0.8, Own)}},
  {"muddy star", {triangle(-7, 8.6, 7, 8.6, 0, 3, Own), +triangle(0, 15, -4, 4, 3, 7, Own), +triangle(0, 15, 4, 4, -3, 7, Own), dot(-3, 3.4, 2.6, Brown), dot(3.4, 3, 2.4, Brown), dot(0, 2.4, 2, Brown)}},
  {"star", {triangle(-7, 9, 7, 9, 0, 3.6, Own), +triangle(0, 15, -4.6, 1.6, 2.6, 7, Own), +triangle(0, 15, 4.6, 1.6, -2.6, 7, Own), dot(-1, 9, 1.2, White)}},
  {"rock, boulder, lump, flint, fossil", {dot(-3.4, 4.2, 4, Own), +dot(3, 4, 3.9, Own), +dot(-0.4, 7.6, 4.2, Own), line(1, 9, 0.4, 2.6, 5, 0.4, OwnDark), dot(-3.6, 7.4, 1.1, Other), dot(4, 5.4, 0.9, Other)}},
  {"stone, slab, gravestone", {line(-3, 2, 2.2, -3, 10, 2.2, Own), +line(3, 2, 2.2, 3, 10, 2.2, Own), +line(0, 2, 3, 0, 11, 3, Own), line(-2, 9, 0.5, 2, 9, 0.5, OwnDark), line(-2, 6.6, 0.5, 2, 6.6, 0.5, OwnDark), dot(-4, 1.4, 1.4, Other)}, Olive},
  {"cracked", {dot(-3.4, 4.2, 4, Own), +dot(3, 4, 3.9, Own), +dot(-0.4, 7.6, 4.2, Own), line(-1, 11, 0.5, 1, 7.4, 0.5, Char), line(1, 7.4, 0.5, -1.4, 4.6, 0.5, Char), line(-1.4, 4.6, 0.5, 0.6, 1.4, 0.5, Char)}},
  {"stack", {oval(0, 2, 6.6, 2.2, Own), oval(0.6, 5.8, 5, 2, OwnLight), oval(-0.4, 9.2, 3.8, 1.8, Own), oval(0.4, 12.2, 2.4, 1.5, OwnLight)}},
  {"arch", {line(-5, 1.4, 1.7, -5, 7, 1.7, Own), +line(5, 1.4, 1.7, 5, 7, 1.7, Own), +line(-5, 8, 1.7, -2, 11.6, 1.8, Own), +line(5, 8, 1.7, 2, 11.6, 1.8, Own), +line(-2, 11.6, 1.8, 2, 11.6, 1.8, Own)}},
  {"cube, block", {slab(0, 6, 5.6, 5.6, Own), line(-5, 11.6, 0.7, 5, 11.6, 0.7, OwnLight), line(-3, 8, 0.7, -1, 10, 0.5, Other)}, White, 6},
  {"cobbles, pebbles, gravel", {dot(-4.6, 2.2, 2.4, Own), dot(0, 2, 2.5, Other), dot(4.6, 2.2, 2.4, Own), dot(-2.2, 5.6, 2.3, Other), dot(2.4, 5.6, 2.4, Own), dot(0, 8.8, 2.1, Own)}},
  {"sand heap", {triangle(-8, 0.6, 8, 0.6, 0, 9.6, Own), +oval(0, 2.6, 6.6, 2.6, Own), dot(-2, 4, 0.5, OwnDark), dot(2.4, 3, 0.5, OwnDark), dot(0.4, 6, 0.5, OwnDark)}},
  {"ingot", {line(-4.6, 3.4, 2.8, 4.6, 3.4, 2.8, Own), +line(-3.4, 6, 1.6, 3.4, 6, 1.6, OwnLight), line(-2.4, 6.6, 0.5, 0.6, 6.6, 0.5, White)}, White, 4},
  {"planks, beam", {line(-6, 1.6, 1.6, 6, 4.4, 1.6, Own), line(-6, 5, 1.6, 6, 7.8, 1.6, Other), line(-6, 8.4, 1.6, 6, 11.2, 1.6, Own), dot(6.4, 4.6, 0.7, OwnLight), dot(6.4, 11.4, 0.7, OwnLight)}},
  {"log, trunk, bamboo", {line(-4.6, 4, 3.4, 3.6, 8.4, 3.4, Own), oval(5, 9, 2.6, 3.3, Cream), oval(5.2, 9, 1.2, 1.7, Other), line(-4, 5.4, 0.5, 1, 8, 0.5, OwnDark)}, Brown, 5},
  {"scale", {oval(0, 7, 5.6, 6, Own), triangle(-5, 5, 5, 5, 0, -0.6, Own), line(0, 2, 0.5, 0, 11, 0.5, Other), line(-3, 8.4, 0.5, 0, 5, 0.5, Other), line(3, 8.4, 0.5, 0, 5, 0.5, Other)}},
  {"claw, tooth, horn", {line(-4, 2.4, 2.8, -1.6, 7.6, 2.4, Own), +line(-1.6, 7.6, 2.4, 3, 11.6, 1.5, Own), +line(3, 11.6, 1.5, 7, 13, 0.3, Other), line(-5.4, 1.8, 0.8, -1.6, 0.6, 0.8, Other)}},
  {"tuft", {blade(-3, 1, -6, 9, 1.9, Own), blade(3, 1, 6.4, 9, 1.9, Own), blade(-1, 1, -2.4, 13, 2, OwnLight), blade(1.4, 1, 3, 13, 2, Own), blade(0, 1, 0.4, 11, 1.8, OwnLight)}},
  {"tail", {line(-5, 2, 0.9, -1, 3, 1.6, Own), +line(-1, 3, 1.6, 2.6, 7, 2.6, Own), +line(2.6, 7, 2.6, 2, 11.6, 2, Own), +line(2, 11.6, 2, -1, 14, 0.4, Other)}},
  {"whisker", {line(-6, 2, 0.8, 0, 6, 0.7, Own), +line(0, 6, 0.7, 3, 11, 0.5, Own), +line(3, 11, 0.5, 2, 14.6, 0.3, Own), dot(2, 14, 0.9, Yellow)}},
  {"insect shell, beetle horn", {line(-2, 1, 2.2, 0, 8, 2, Own), +line(0, 8, 2, 4.6, 11.6, 1.3, Own), +line(0, 8, 2, -4.6, 12, 1.2, Own), dot(0, 5, 0.8, OwnLight)}},
  {"fountain", {oval(0, 2, 7.4, 2.2, Grey), line(0, 2.6, 1.4, 0, 7, 1.1, Grey), oval(0, 7.4, 4.6, 1.3, Grey), line(0, 8, 0.8, 0, 13.4, 0.8, Own), line(0, 13, 0.8, -4.6, 9, 0.7, Own), line(0, 13, 0.8, 4.6, 9, 0.7, Own),
    oval(0, 2.8, 5.6, 1.2, Own)}},
};

}
