#include "belongings/creature_card.h"

#include "art/parts/gauges.h"
#include "art/parts/window.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/signs/tokens.h"
#include "data/items.h"
#include "stage/queries.h"
#include "state/save.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace art;

void drawAtHome(Image& view, int x, int y, const Creature& c)
{
  Element element = Element(std::clamp(c.ElemAttribute, 0, int(Element::count) - 1));
  drawLandscape(view, {x, y, 104, 86}, homeOf(element), likenessOf(c), double(stage->steps()) * 0.2);
}

void drawNature(Image& view, int x, int y, const Creature& c)
{
  drawStage(view, x + 2, y + 1, Growth(c.EvoStage));
  write(view, x + 16, y + 3, "Stage " + std::to_string(c.EvoStage));
  drawTile(view, x, y + 17, Family(c.family));
  write(view, x + 16, y + 20, nameOf(Family(c.family)));
  drawTile(view, x, y + 33, Element(c.ElemAttribute));
  write(view, x + 16, y + 36, nameOf(Element(c.ElemAttribute)));
  drawTile(view, x, y + 49, Attribute(c.atribute));
  write(view, x + 16, y + 52, nameOf(Attribute(c.atribute)));
}

void drawStats(Image& view, int x, int y, const Creature& c)
{
  struct Stat {
    std::string_view sign, name;
    std::string value;
    Ramp ramp;
  };
  auto whole = [](double n) { return grouped(long(n)); };
  const Stat stats[] = {{"sword", "Attack", whole(c.atk), Red},
                        {"shield", "Defense", whole(c.def), Blue},
                        {"orb", "Sp.Atk", whole(c.spatk), Red},
                        {"star", "Sp.Def", whole(c.spdef), Blue},
                        {"bolt", "Spirit", whole(c.spirit + c.spiritTRAIN), Gold},
                        {"flag", "Wins", whole(c.vitoria) + "/" + whole(c.TotalBattles), Green}};
  for (const Stat& stat : stats) {
    int i = int(&stat - stats), left = x + i % 2 * 107, top = y + i / 2 * 17;
    drawStrip(view, {left, top, 102, 14});
    drawSign(view, left + 3, top + 2, stat.sign, colour(stat.ramp, Light));
    write(view, left + 15, top + 4, stat.name, asLabel);
    write(view, left + 98, top + 4, stat.value, asStat);
  }
}

}

std::string shownName(const Creature& c)
{
  if (!c.VekkName.empty()) return c.VekkName;
  const Species* species = c.isCreature() ? findSpecies(c.vekk) : nullptr;
  return species ? std::string(species->name) : "Egg";
}

void drawCreatureCard(Image& view, art::Box card, const Creature& c)
{
  int x = card.x, y = card.y, right = card.x + card.width - 10;
  std::string level = c.isEgg() ? "" : "Lv " + std::to_string(c.level);
  drawWindow(view, card, fitted(shownName(c), card.width - 24 - textFont.width(level), titleFont), Orange);
  drawAtHome(view, x + 8, y + 25, c);
  if (c.isEgg()) {
    writeParagraph(view, x + 118, y + 28, 98, "Somebody is growing in there.", asLabel, 12);
    writeParagraph(view, x + 9, y + 122, card.width - 18,
                   "Eggs hatch in the home room, sooner if you keep them company.", {}, 12);
    return;
  }
  write(view, right, y + 7, level, {paleGold, Right, colour(Orange, Outline)});
  drawNature(view, x + 117, y + 25, c);
  write(view, x + 118, y + 93, "Friendship", asLabel);
  for (int i = 0; i < 5; i++)
    drawToken(view, x + 167 + i * 10, y + 92, Token::Heart, c.Friendship >= i * 20 + 10 ? Pink : Navy);
  const Item* held = findItem(c.HeldItem);
  write(view, x + 118, y + 105, held ? held->name : "Holds nothing", held ? TextStyle{} : asLabel);
  write(view, x + 9, y + 121, "HP");
  Amount health{int(std::ceil(c.hp)), std::max(int(c.maxhp), 1), int(std::ceil(c.hp))};
  drawNumberedGauge(view, {x + 26, y + 117, card.width - 35, 14}, health, healthRamp(health));
  drawStats(view, x + 8, y + 136, c);
  std::string fate =
      &c == &save->active() ? "Lives in the home room" : "Would take " + shownName(save->active()) + "'s place";
  write(view, x + card.width / 2, y + 193, fate, quietInCentre);
}
