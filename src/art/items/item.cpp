/*
 * Turns a short description into a small picture. findShape looks for a Shape whose words occur in
 * the text, and coloursOf turns the colour words into at least three tints. ItemPainter then draws
 * the parts of the shape into the shared Canvas from back to front. drawItem ties this together:
 * it must set the view and zoom before any part is drawn, and it develops the canvas into the
 * image once, before the emblem and sparkles go on top as plain pixels.
 */
#include "art/items/item.h"

#include "art/items/shapes.h"
#include "art/paint/details.h"
#include "art/signs/signs.h"

#include <algorithm>
#include <cassert>
#include <cstdio>

namespace art {
namespace {

// clang-format off
struct ColourWord {
  std::string_view word;
  Ramp ramp;
  int shade = 0;
  bool isMaterial = false; // counts only where no colour is named
};
// Words such as "dark" and "ice" carry the material flag because they also stand before a colour.
// In "dark blue" the word then only changes the blue, while "dark orb", which names no other
// colour, comes out in Char.
constexpr ColourWord colourWords[] = {
  {"red", Red}, {"scarlet", Red, 1}, {"reddish", Crimson, 1}, {"ruby", Red}, {"ember", Orange, -1}, {"jam", Crimson}, {"strawberry", Pink},
  {"crimson", Crimson}, {"rose", Pink}, {"pink", Pink}, {"pinkish", Skin}, {"coral", Skin}, {"magenta", Magenta},
  {"orange", Orange}, {"amber", Orange, 1}, {"copper", Orange, -1}, {"rusty", Orange, -1}, {"bronze", Tan, -1}, {"clay", Tan, 0, true},
  {"gold", Gold}, {"golden", Gold}, {"brass", Gold, -1}, {"honey", Gold}, {"yellow", Yellow}, {"lemon", Yellow}, {"yellowed", Cream, -1},
  {"lime", Lime}, {"mint", Lime, 1}, {"green", Green}, {"emerald", Green, -1}, {"jade", Teal}, {"moss", Olive}, {"olive", Olive}, {"teal", Teal}, {"sea", Teal, 0, true},
  {"cyan", Cyan}, {"azure", Cyan}, {"neon", Cyan, 1, true}, {"blue", Blue}, {"bluish", Blue, -1}, {"navy", Navy}, {"icy", Ice}, {"ice", Ice, 0, true}, {"frosty", Ice}, {"frosted", Ice},
  {"violet", Violet}, {"purple", Purple}, {"lilac", Violet, 1}, {"plum", Purple, -1}, {"black", Char}, {"dark", Char, 0, true}, {"obsidian", Dark},
  {"white", White}, {"milky", White, 0, true}, {"pearl", White, 1}, {"silver", Steel, 1}, {"mirror", White, 0, true}, {"steel", Steel}, {"iron", Grey, -1}, {"tin", Grey, 0, true}, {"grey", Grey},
  {"clear", Ice, 1}, {"glassy", White}, {"glass", Ice, 0, true}, {"smoked", Brown, -1}, {"glazed", Crimson}, {"brown", Brown}, {"umber", Brown, -1}, {"tan", Tan}, {"sand", Tan}, {"sandy", Tan, 1},
  {"beige", Cream, -1}, {"cream", Cream}, {"straw", Yellow, -1, true}, {"wooden", Brown, 0, true}, {"wood", Brown, 0, true}, {"stone", Grey, 0, true}, {"oak", Brown, 0, true}, {"twigs", Brown, 0, true},
  {"rainbow", Magenta}, {"mixed", Red}, {"colourful", Red}, {"pastel", Pink}, {"swirling", Teal, 0, true}, {"mountain", Brown, 0, true}, {"blossom", Pink, 0, true}, {"drink", Red, 0, true}, {"shining", Yellow, 0, true}};

struct Emblem {
  std::string_view words, sign;
};
// The order matters, since drawItem stops at the first row with a matching word and so draws one
// emblem at most.
constexpr Emblem emblems[] = { // signs are 9 pixels square
  {"flame flames flaming", "fire"}, {"skull", "skull"}, {"snowflake flake", "ice"}, {"zigzag bolt bolts spark lightning electric", "bolt"}, {"wave drops", "water"}, {"heart", "heart"},
  {"moon", "night"}, {"star stars", "star"}, {"swirl fog cloud", "wind"}, {"glitch", "bug"}, {"clover leaf", "leaf"}, {"question arrow", "query"}, {"spikes", "spike"}, {"circuits", "chip"},
  {"petals", "plant"}, {"wings feather feathers", "bird"}, {"cross", "plus"}, {"frog", "fish"}, {"sunrise", "light"}, {"rock", "earth"}, {"lantern ring", "ring"}, {"rivets", "gear"}};
// clang-format on

std::vector<std::string_view> wordsOf(std::string_view text)
{
  std::vector<std::string_view> words;
  while (!text.empty()) {
    size_t end = text.find_first_of(", -");
    // Two separators in a row, as in ", ", leave an empty piece, which is skipped. The pieces are
    // views into the text, so they must not outlive it.
    if (end) words.push_back(text.substr(0, end));
    text.remove_prefix(end == text.npos ? text.size() : end + 1);
  }
  return words;
}
bool has(const std::vector<std::string_view>& words, std::string_view word)
{
  return std::ranges::find(words, word) != words.end();
}
bool hasAny(const std::vector<std::string_view>& words, std::string_view choices)
{
  return std::ranges::any_of(wordsOf(choices), [&](auto choice) { return has(words, choice); });
}

// The longest phrase whose words all occur wins; among equals the one that names the thing, which ends the first half.
const Shape* findShape(std::string_view text)
{
  std::vector<std::string_view> all = wordsOf(text), first = wordsOf(text.substr(0, text.find(',')));
  const Shape* best = nullptr;
  int bestScore = 0;
  for (const auto* shapes : {&foodShapes, &growingShapes, &hardShapes, &madeShapes, &wornShapes, &toolShapes})
    for (const Shape& shape : *shapes)
      for (std::string_view rest = shape.words; !rest.empty();) {
        size_t comma = std::min(rest.find(','), rest.size());
        std::vector<std::string_view> phrase = wordsOf(rest.substr(0, comma));
        // Skips the comma and the one space after it, so the word lists of shapes need exactly ",
        // " between phrases, and no phrase may be empty because its last word is read below.
        rest.remove_prefix(std::min(comma + 2, rest.size()));
        if (!std::ranges::all_of(phrase, [&](auto word) { return has(all, word); })) continue;
        auto place = std::ranges::find(first, phrase.back());
        // For "tall shield" the phrase "shield" scores 20 + 10 + 1 = 31 and "tall shield" 40 + 10
        // + 1 = 51. A phrase whose last word stands only after the comma gets 1 instead of 10 or
        // more, so "orb, purple skull" stays an orb even if a skull has a shape too. On equal
        // scores the earlier table and entry win.
        int score = int(phrase.size()) * 20 + (place == first.end() ? 1 : 10 + int(place - first.begin()));
        if (score > bestScore) bestScore = score, best = &shape;
      }
  return best;
}

struct Tint {
  Ramp ramp;
  int shade;
};

Tint tinted(const ColourWord& colour, std::string_view before)
{
  bool dark = before == "dark" || before == "deep" || before == "midnight";
  bool pale = before == "pale" || before == "light" || before == "bright" || before == "sky" || before == "ice";
  // Blue changes its ramp rather than its shade: "dark blue" is Navy, "deep blue" is Blue one
  // shade down, "pale blue" is Ice, and "ice blue" is Cyan one shade up. Ramps without such a rule
  // just move by one shade, so "dark brown" is Brown at -1.
  if (colour.ramp == Blue && dark) return before == "deep" ? Tint{Blue, -1} : Tint{Navy, 0};
  if (colour.ramp == Blue && pale) return {before == "pale" || before == "light" ? Ice : Cyan, before == "ice"};
  if (colour.ramp == Red && dark) return {Crimson, 0};
  if (colour.ramp == Green && pale) return {Lime, 0};
  if (colour.ramp == Gold && pale) return {Yellow, 1};
  return {colour.ramp, colour.shade + pale - dark};
}

std::vector<Tint> coloursOf(std::string_view text, const Shape& shape)
{
  std::vector<std::string_view> words = wordsOf(text);
  if (has(words, "rainbow") || has(words, "mixed") || has(words, "colourful"))
    return {{Magenta, 0}, {Yellow, 0}, {Cyan, 0}};
  std::vector<Tint> tints;
  // The first round takes real colours and the second, reached only if there were none, takes
  // materials. Thus "wooden shield, red" is painted in Red alone, and "wooden shield" in Brown.
  for (bool materials : {false, true}) {
    if (materials && !tints.empty()) break;
    for (size_t i = 0; i < words.size(); i++) {
      auto colour = std::ranges::find(colourWords, words[i], &ColourWord::word);
      if (colour != std::end(colourWords) && colour->isMaterial == materials)
        tints.push_back(tinted(*colour, i ? words[i - 1] : ""));
    }
  }
  if (tints.empty()) tints.push_back({Tan, 0});
  if (tints.size() == 1)
    tints.push_back(shape.second == Shape::noSecond ? Tint{darkerNeighbour(tints[0].ramp), 0} : Tint{shape.second, 0});
  // This swap has to come after the second tint is filled in and before the third is copied from
  // the first, or a mushroom with dots and one named colour would have no second tint to swap
  // with, or a third that still follows the old order.
  if (has(words, "dots") && has(words, "mushroom")) std::swap(tints[0], tints[1]);
  if (tints.size() == 2) tints.push_back(tints[0]);
  return tints;
}

class ItemPainter {
public:
  ItemPainter(Canvas& canvas, std::vector<Tint> tints) : canvas(canvas), tints(std::move(tints)) {}

  void draw(const Shape& shape, double right, double up, double zoom)
  {
    for (const Part& part : shape.parts) draw(part, {right, up, 0}, zoom);
  }

private:
  Material materialOf(Paint paint) const
  {
    if (paint.turn < 0) return glossy(paint.ramp, paint.shade);
    const Tint& tint = tints[size_t(paint.turn)];
    // The shade of the part adds to that of the tint: "dark copper" is already at -2, and an
    // OwnDark part would make it -3, which the clamp brings back to -2. The index is valid because
    // coloursOf returns no fewer than three tints.
    return glossy(tint.ramp, std::clamp(tint.shade + paint.shade, -2, 2));
  }

  void draw(const Part& part, Vec3 shift, double zoom)
  {
    // Only lines are tested, because in a triangle these two fields hold the third corner. Thin
    // details such as seams, with both radii below 1.25 after zooming, keep the surface of the
    // part before them; the limit is in units of the shape, not pixels.
    bool small = part.kind == Part::Line && part.size * zoom < 1.25 && part.size2 * zoom < 1.25;
    if (!part.joined) depth += 16; // in front of everything before
    if (!part.joined && !small) surface = canvas.newSurface(0.3);
    auto at = [&](double x, double y) { return Vec3{x * zoom, y * zoom, depth} + shift; };
    Material material = materialOf(part.paint);
    switch (part.kind) {
    case Part::Line:
      return canvas.capsule({at(part.x, part.y), part.size * zoom}, {at(part.x2, part.y2), part.size2 * zoom}, material,
                            surface);
    case Part::Oval: {
      double across = part.size * zoom, tall = part.size2 * zoom;
      return canvas.ellipsoid({.origin = at(part.x, part.y)}, {across, tall, std::min(across, tall)}, material,
                              surface);
    }
    case Part::Triangle:
      return canvas.triangle({at(part.x, part.y), 0.3}, {at(part.x2, part.y2), 0.6}, {at(part.size, part.size2), 0.85},
                             material, surface);
    case Part::Slab:
      return canvas.box({.origin = at(part.x, part.y)}, {part.size * zoom, part.size2 * zoom, 1}, material, surface);
    case Part::Blade:
      return drawLeaf(canvas, at(part.x, part.y), at(part.x2, part.y2), {-0.4, 1, 0}, part.size * zoom, material);
    case Part::Ring:
      return drawRing(canvas, at(part.x, part.y), {part.size * zoom, 0, 0}, {0, part.size2 * zoom, 0}, part.x2 * zoom,
                      material, surface, 18);
    }
  }

  Canvas& canvas;
  std::vector<Tint> tints;
  // Runs on from one copy of a shape to the next, so a copy drawn later lies wholly in front. Seen
  // straight on, depth decides only what hides what and does not move anything in the picture.
  double depth = -200;
  int surface = 0;
};

void sparkle(Image& image, int x, int y, int length)
{
  for (int i = -length; i <= length; i++) {
    Colour colour = std::abs(i) == length ? rgb(0xfff6b0) : white;
    image.set(x + i, y, colour);
    image.set(x, y + i, colour);
  }
}

}

bool canDrawItem(std::string_view words) { return findShape(words); }

Image drawItem(Canvas& canvas, std::string_view text, int size)
{
  const Shape* shape = findShape(text);
  // The text is printed before the assertion stops the program, so that the words at fault are
  // known. Callers with doubtful words ask canDrawItem first.
  if (!shape) std::fprintf(stderr, "no shape of an item fits \"%.*s\"\n", int(text.size()), text.data());
  assert(shape);
  std::vector<std::string_view> words = wordsOf(text),
                                details = wordsOf(text.substr(std::min(text.find(','), text.size())));
  double scale = has(words, "tiny") ? 0.72 : has(words, "small") ? 0.86 : hasAny(words, "big huge large") ? 1.08 : 1;

  canvas.clear();
  canvas.setView(0, 0);
  canvas.setZoom(size / 19.0 * scale);
  ItemPainter painter(canvas, coloursOf(text, *shape));
  // Copies are drawn from the back to the front: the higher one comes first and is partly covered
  // by the lower ones.
  if (hasAny(words, "double barrels")) {
    painter.draw(*shape, -3, 4, 0.7);
    painter.draw(*shape, 3, 0, 0.78);
  } else if (has(words, "three")) {
    painter.draw(*shape, 0, 6, 0.58);
    painter.draw(*shape, -4, 0, 0.58);
    painter.draw(*shape, 4, 0, 0.58);
  } else painter.draw(*shape, 0, 0, 1);

  Image image(size, size);
  // Smaller items are lifted a little so that they don't sit at the bottom edge. At size 24 the
  // ground is row 24 - 3 = 21, and for a tiny item 21 - int(0.28 * 24 * 0.35) = 19.
  int ground = size - size / 8 - int((1 - scale) * size * 0.35);
  canvas.develop(image, size / 2, ground);
  for (const Emblem& emblem : emblems)
    if (hasAny(details, emblem.words)) {
      // With the usual emblemY of 7, size 24 and scale 1, this is 21 - int(8.84) = 13. Taking 4
      // off both coordinates puts the middle of the sign on that point.
      int y = ground - int(shape->emblemY * size / 19.0 * scale);
      drawOutlinedSign(image, size / 2 - 4, y - 4, emblem.sign, white, rgb(0x1a1c3a));
      break;
    }
  if (hasAny(words, "glow glowing shining shiny blazing glitter neon gems sparks mirror glassy glint")) {
    sparkle(image, size - 5, 4, 2);
    sparkle(image, 3, size / 2 - 1, 1);
  }
  return image;
}

}
