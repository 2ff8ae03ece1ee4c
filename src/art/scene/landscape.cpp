#include "art/scene/landscape.h"

#include "art/easel.h"
#include "stage/painter.h"

#include <algorithm>
#include <map>

namespace art {

static const Image& pictureOf(const Landscape& landscape, SceneSize size)
{
  static std::map<std::string_view, Image> pictures;
  Image& picture = pictures[landscape.name];
  if (!picture.width) picture = drawScenery(easel(), landscape, size);
  return picture;
}

void drawLandscape(Image& image, Box window, const Landscape& landscape, SpriteRef creature, double frame)
{
  constexpr SceneSize size{320, 200, 149};
  Image view(window.width, window.height);
  view.draw(pictureOf(landscape, size), -(size.width - window.width) / 3, window.height - 8 - size.floor);
  double tall = creature ? creature->origin.y - creature->body.top + 4 : 0; // of giants, the head matters
  Painter(view, 0, 0).sprite(*creature, frame, window.width / 2.0, std::max(window.height - 8., tall));
  image.fill(window.x - 1, window.y - 1, window.width + 2, window.height + 2, night);
  image.draw(view, window.x, window.y);
}

}
