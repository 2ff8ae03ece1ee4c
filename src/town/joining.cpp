// The pop-up that welcomes somebody to a town.
#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "data/pictures/effects.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "town/plan.h"

#include <cmath>

namespace town {
namespace {

constexpr art::Box window{124, 88, 290, 112};

// A row of little houses: one for everybody who can live in the town, lit for those who do.
void drawNeighbours(Image& view, int left, int top, int lit, int all, bool newestShines)
{
  constexpr int inRow = 21, step = 9;
  for (int i = 0; i < all; i++) {
    bool isLit = i < lit, shines = i == lit - 1 && newestShines;
    int x = left + i % inRow * step, y = top + i / inRow * step;
    Colour roof = shines ? white : isLit ? art::colour(art::Red, art::Light) : art::rim;
    Colour wall = shines ? white : isLit ? art::paleGold : art::rim;
    for (int row = 0; row < 4; row++) view.fill(x + 3 - row, y + row, 1 + 2 * row, 1, roof);
    view.fill(x + 1, y + 4, 5, 3, wall);
    view.fill(x + 3, y + 5, 1, 2, art::night);
  }
}

struct obj_Joining_HUD : Kind<obj_Joining_HUD, obj_Give_Item_HUD> {
  SpriteRef newcomer;
  int neighbours = 0, homes = 0;

  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    drawWindow(view, window, title, header, false);
    int top = window.y + rise(), left = window.x + 94;
    art::Box cell{window.x + 9, top + 24, 78, 78};
    art::drawCell(view, cell, art::Cell::Filled);
    if (newcomer) {
      const Image& body = newcomer->picture(age * 0.4).image;
      int hop = int(std::abs(std::sin(age * 0.22)) * std::max(0, 7 - age / 7));
      int y = std::max(3, (cell.height - body.height) / 2 + 4) - hop;
      art::drawWithin(view, art::inner(cell, 2), body, cell.x + (cell.width - body.width) / 2, cell.y + y);
    }
    art::writeParagraph(view, left, top + 28, window.x + window.width - 8 - left, words, {}, 11);
    art::write(view, left, top + 58, std::to_string(neighbours) + " of " + std::to_string(homes) + " have moved in",
               art::asLevel);
    drawNeighbours(view, left, top + 70, neighbours, homes, age / 6 % 2 == 0);
    art::write(view, left, top + window.height - 17, "Tap to close", art::asLabel);
    if (age < 2 * spr_Confetti.frames)
      for (int side : {0, window.width}) painter.sprite(spr_Confetti, age / 2, window.x + side, top + 10);
  }
};

}

void join_city_NPC(std::string text, Town town, SpriteRef newcomer)
{
  constexpr int villagers = 17, citizens = 42;
  auto& notice = create<obj_Joining_HUD>(viewWidth / 2, viewHeight / 2);
  notice.title = "A new neighbour";
  notice.header = art::Green;
  notice.words = std::move(text);
  notice.newcomer = newcomer;
  notice.neighbours = neighboursIn(town);
  notice.homes = std::max(notice.neighbours, town == Town::City ? citizens : villagers);
  PlaySoundFX(snd_Join);
}

}
