#include "art/scene/landscape.h"

#include "art/creatures.h"
#include "art/easel.h"
#include "stage/painter.h"

#include <algorithm>
#include <cmath>

namespace art {

static const Image& pictureOf(const Landscape& landscape, SceneSize size)
{
  auto describe = [&] {
    return SpriteRow{.size = {size.width, size.height}, .paint = [&landscape, size](Image& picture, int) {
                       picture = drawScenery(easel(), landscape, size);
                     }};
  };
  return keptSprite("landscape " + std::string(landscape.name) + " " + std::to_string(size.height), describe)
      .picture(0)
      .image;
}

// Of those who are too large, the head matters, also when they jump.
static void drawHeadFirst(Image& view, const Sprite& creature, double frame)
{
  const Face face = faceOf(creature);
  const double margin = face.radius * 1.5 + 2, floor = view.height - 8.;
  const double tall = creature.origin.y - creature.body.top + 4;
  double x = std::clamp(view.width - reachOf(creature) - 2, view.width * 0.2, view.width * 0.5);
  x = std::min(x, view.width - face.ahead - margin);
  double y = std::clamp(view.height + face.up - margin, floor, std::max(floor, tall));
  auto feet = [&](double when) { return creature.picture(when).top + creature.picture(when).image.height; };
  const double jump = feet(0) - feet(frame);
  Painter(view, 0, 0).sprite(creature, frame, x, std::max(y, std::min(y, tall) + jump));
}

static void drawWindow(Image& image, Box window, Image view, SpriteRef creature, double frame)
{
  if (creature) drawHeadFirst(view, *creature, frame);
  image.fill(window.x - 1, window.y - 1, window.width + 2, window.height + 2, night);
  image.draw(view, window.x, window.y);
}

void drawLandscape(Image& image, Box window, const Landscape& landscape, SpriteRef creature, double frame)
{
  const SceneSize size = window.height > 70 ? SceneSize{320, 200, 149} : SceneSize{240, 150, 112};
  const int soil = std::min(8, window.height / 16); // low windows need their height for roofs and trees
  Image view(window.width, window.height);
  view.draw(pictureOf(landscape, size), -(size.width - window.width) / 3, window.height - soil - size.floor);
  drawWindow(image, window, std::move(view), creature, frame);
}

void drawRays(Image& image, Colour dark, Colour light)
{
  for (int y = 0; y < image.height; y++)
    for (int x = 0; x < image.width; x++) {
      double angle = std::atan2(y - image.height * 0.8, x - image.width / 2.0) + pi;
      image.at(x, y) = int(angle / fullCircle * 16) % 2 ? dark : light;
    }
}

void drawOnRays(Image& image, Box window, Ramp ramp, SpriteRef creature, double frame)
{
  Image view(window.width, window.height);
  drawRays(view, colour(ramp, Shadow), mix(colour(ramp, Shadow), colour(ramp, Base), 0.35));
  drawWindow(image, window, std::move(view), creature, frame);
}

}
