/*
 * Paints medals and the round stamp for what is done. medalPicture gives keptSprite a key and a
 * way to paint: the emblem is trimmed, the ribbon is laid down, the disc goes over its ends, and a
 * medal that is not won is recoloured at the end. Both kinds go through the same steps and so have
 * the same outline.
 */
#include "art/parts/medals.h"

#include "art/easel.h"
#include "art/parts/lists.h"
#include "art/signs/signs.h"

#include <cmath>

namespace art {

namespace {

constexpr int medalWidth = 32, medalHeight = 38, discY = 22;
constexpr double discRadius = 15.5, faceRadius = 12;

// Two ends that meet behind the disc.
void drawRibbon(Image& image, Ramp ramp)
{
  // Ten tones make the width of one end. The left end starts at x = 3 and the right one at 19, and
  // both move one pixel inwards every two rows, until they overlap with the right one on top.
  constexpr Tone across[] = {Outline, Light, Base, Base, Highlight, Highlight, Base, Base, Shadow, Outline};
  for (int y = 0; y < 12; y++)
    for (int i = 0; i < int(std::size(across)); i++) {
      Colour tone = colour(ramp, y == 0 ? Outline : across[i]);
      image.set(3 + y / 2 + i, y, tone);
      image.set(medalWidth - 13 - y / 2 + i, y, tone);
    }
}

void drawDisc(Image& image, Ramp metal, const Image& emblem)
{
  Image face(medalWidth, medalHeight);
  face.draw(emblem, (medalWidth - emblem.width) / 2, discY - emblem.height / 2);
  for (int y = 0; y < medalHeight; y++)
    for (int x = 0; x < medalWidth; x++) {
      // Measured from pixel centres, so far is never below 0.7 and the division below cannot meet
      // zero.
      double across = x + 0.5 - medalWidth / 2, down = y + 0.5 - discY, far = std::hypot(across, down);
      if (far > discRadius) continue;
      // Runs from about 1.41 at the upper left to -1.41 at the lower right.
      double lit = -(across + down) / far; // from above and left
      Tone ring = lit > 1.25 ? Highlight : lit > 0.3 ? Light : lit > -0.8 ? Base : Shadow;
      // A darker rim on the lit side makes the face look sunk into the ring.
      Tone inside = far > faceRadius - 1.2 && lit > 0 ? Deep : Shadow;
      Tone tone = far > discRadius - 1 ? Outline : far > faceRadius ? ring : inside;
      image.at(x, y) = far <= faceRadius && face.at(x, y) ? face.at(x, y) : colour(metal, tone);
    }
}

}

const Sprite& medalPicture(int number, bool isWon, const MedalLook& look)
{
  // The key holds the number and whether it is won, but not the look, so a number should stand for
  // one look.
  return keptSprite("medal " + std::to_string(number) + (isWon ? " won" : ""), [&] {
    // Capturing by value copies the look, so painting does not depend on the caller's object still
    // being there.
    auto paint = [=](Image& image, int) {
      Image emblem = trimmed(look.emblem());
      drawRibbon(image, isWon ? look.ribbon : Navy);
      drawDisc(image, isWon ? look.metal : Navy, emblem);
      if (isWon) return;
      // Green stands in for brightness: 95 lands halfway between night and rim, and 190 or more
      // gives the full rim colour. Empty pixels stay empty.
      for (Colour& pixel : image.pixels)
        if (pixel) pixel = mix(night, rim, std::min(1., (pixel >> 8 & 255) / 190.));
    };
    return SpriteRow{.size = {medalWidth, medalHeight}, .origin = {medalWidth / 2, discY}, .paint = paint};
  });
}

void drawDoneStamp(Image& image, int centreX, int centreY)
{
  for (int y = -16; y <= 16; y++)
    for (int x = -16; x <= 16; x++) {
      // The cosine goes round twelve times, which gives twelve teeth between radius 13 and 15; the
      // loops to 16 leave room for them.
      double far = std::hypot(x, y), edge = 14 + std::cos(std::atan2(y, x) * 12);
      if (far > edge) continue;
      Colour tone = far > edge - 1.1 ? colour(Red, Outline)
                    : far > 11.2     ? colour(Red, Highlight)
                    : far > 10.2     ? colour(Red, Deep)
                                     : colour(Red, Base);
      image.set(centreX + x, centreY + y, tone);
    }
  drawSign(image, centreX - 4, centreY - 4, "check", white, colour(Red, Outline));
}

}
