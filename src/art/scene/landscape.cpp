#include "art/scene/landscape.h"

#include "stage/painter.h"

namespace art {

void drawLandscape(Image& image, Box window, Biome biome, SpriteRef creature, double frame)
{
  constexpr int width = 320, height = 200, floor = floorOfScene(height);
  static const ::Sprite scenes("landscapes", {.size = {width, height},
                                              .frames = int(Biome::count),
                                              .paint = [](Image& picture, int which) {
                                                static Canvas canvas;
                                                picture.draw(drawScenery(canvas, Biome(which), width, height), 0, 0);
                                              }});
  Image view(window.width, window.height);
  view.draw(scenes.picture(int(biome)).image, -(width - window.width) / 3, window.height - 8 - floor);
  Painter(view, 0, 0).sprite(*creature, frame, window.width / 2.0, window.height - 8);
  image.fill(window.x - 1, window.y - 1, window.width + 2, window.height + 2, night);
  image.draw(view, window.x, window.y);
}

}
