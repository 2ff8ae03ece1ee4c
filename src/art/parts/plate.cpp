/*
 * Paints the plates, frames, buttons and gauges that other parts are built from. drawPlate does
 * the shape with its cut corners and lit edges, and panels, buttons, gauges and the gold frame
 * call it with their own colours, then fill details over it. Later fills cover earlier ones, so
 * their order matters throughout.
 */
#include "art/parts/plate.h"

#include "art/parts/lists.h"

namespace art {

void drawPlate(Image& image, Box box, const Plate& plate)
{
  for (int y = 0; y < box.height; y++)
    for (int x = 0; x < box.width; x++) {
      int across = std::min(x, box.width - 1 - x), down = std::min(y, box.height - 1 - y);
      // With a cut of 2 the corner pixel gives -2 and its two neighbours -1, so three pixels are
      // left out; those at 0 form the slanted outline and those at 1 the slanted edge.
      int corner = across + down - plate.cut; // steps inwards from the cut
      if (corner < 0) continue;
      bool outline = !across || !down || !corner, edge = across == 1 || down == 1 || corner == 1;
      // Light wins over dark where both would apply. The left edge stops before the last inner
      // row, which belongs to the dark lower edge.
      bool lit = y == 1 || (x == 1 && y < box.height - 2) || (corner == 1 && x + y == plate.cut + 1);
      image.set(box.x + x, box.y + y, outline ? plate.outline : lit ? plate.light : edge ? plate.dark : plate.face);
    }
}

Plate plateOf(Ramp ramp, int cut)
{
  return {colour(ramp, Outline), colour(ramp, Light), colour(ramp, Shadow), colour(ramp, Deep), cut};
}

void drawStrip(Image& image, Box box, Colour colour)
{
  // Two overlapping fills, one narrower and one lower, leave out the four corner pixels.
  image.fill(box.x + 1, box.y, box.width - 2, box.height, colour);
  image.fill(box.x, box.y + 1, box.width, box.height - 2, colour);
}

void shade(Image& image, Box box, Colour colour, double share)
{
  // The box is cut to the image here, so shadows may reach past its borders.
  for (int y = std::max(0, box.y); y < std::min(image.height, box.y + box.height); y++)
    for (int x = std::max(0, box.x); x < std::min(image.width, box.x + box.width); x++)
      image.at(x, y) = mix(image.at(x, y), colour, share);
}

void drawGoldFrame(Image& image, Box around)
{
  const Plate frame{colour(Gold, Outline), colour(Gold, Light), colour(Gold, Light), colour(Gold, Shadow), 4};
  const Box within = inner(around, 2); // round corners show a little gold
  // The frame is a full plate, so what lies inside is saved first and put back afterwards.
  // Otherwise the gold would cover it.
  const Image framed = part(image, within);
  drawPlate(image, inner(around, -3), frame);
  image.draw(framed, within.x, within.y);
}

void drawPanel(Image& image, Box b)
{
  shade(image, {b.x + 2, b.y + 3, b.width - 1, b.height - 1}, black, 0.35);
  drawPlate(image, b, {night, rgb(0x5a80c8), rgb(0x1b2458), rgb(0x34509c), 3});
}

void drawButton(Image& image, Box b, Ramp ramp, State state)
{
  bool pressed = state == State::Pressed, disabled = state == State::Disabled;
  if (state == State::Selected) drawGoldFrame(image, b);
  if (disabled) ramp = Steel;
  // The upper edge drops while the lower one stays, so the button gets shorter instead of moving
  // out of its box.
  if (pressed) b = {b.x, b.y + 2, b.width, b.height - 2};
  Tone tone = pressed || disabled ? Shadow : Base;
  // The neighbours of a tone are reached by counting, so this depends on the order of the Tone
  // values; tone is only Shadow or Base here.
  Colour face = colour(ramp, tone), lower = mix(face, colour(ramp, Tone(tone - 1)), 0.5), lip = colour(ramp, Deep);
  int thickness = pressed ? 1 : 3, middle = b.height / 2;
  drawPlate(image, b, {colour(ramp, Outline), colour(ramp, Tone(tone + 1)), face, colour(ramp, Tone(tone - 1)), 2});
  image.fill(b.x + 2, b.y + middle, b.width - 4, b.height - 1 - middle, lower);
  // Drawn over the lower half: at rest, a button 24 high has that half in rows 12 to 22 and its
  // lip in rows 20 to 22.
  image.fill(b.x + 2, b.y + b.height - 1 - thickness, b.width - 4, thickness, lip);
}

void drawGauge(Image& image, Box b, double share, Ramp ramp, double lost)
{
  drawPlate(image, b, {night, night, rgb(0x111740), rgb(0x34509c), 1});
  int length = b.width - 2, height = b.height - 2, filled = int(length * share + 0.5), upper = height * 5 / 9;
  // The white runs to the end of the lost part and the colour then covers its beginning. With 100
  // pixels, a share of 0.6 and 0.2 lost, white stays visible from 60 to 80.
  image.fill(b.x + 1, b.y + 1, int(length * (share + lost) + 0.5), height, colour(White, Light));
  image.fill(b.x + 1, b.y + 1, filled, height, colour(ramp, Shadow));
  image.fill(b.x + 1, b.y + 1, filled, upper, colour(ramp, Base));
  image.fill(b.x + 1, b.y + 1, filled, 1, colour(ramp, Light));
  for (int quarter = 1; quarter < 4; quarter++) image.fill(b.x + b.width * quarter / 4, b.y + 1, 1, 2, night);
}

}
