// Who fights, and how they are: name, health, special, guard and conditions, mirrored for the opponent.
#include "art/creature/names.h"
#include "art/easel.h"
#include "art/items/item.h"
#include "art/letters/big_words.h"
#include "art/parts/gauges.h"
#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/portrait/portrait.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/things/icons.h"
#include "art/things/things.h"
#include "battle/equipment.h"
#include "battle/screen/room.h"
#include "data/pictures/icons.h"
#include "stage/painter.h"
#include "state/save.h"

#include <map>

namespace battle {

using namespace art;
using art::Box;

namespace {

// Both look at each other.
const Image& headOf(const Fighter& f, bool looksLeft)
{
  static std::map<std::pair<const Sprite*, bool>, Image> heads;
  Image& head = heads[{&pictureOf(f.id, f.skin, "idle"), looksLeft}];
  if (head.width) return head;
  const ::Frame& seen = headIn(pictureOf(f.id, f.skin, "idle").name).picture(0);
  head = Image(24, 24);
  head.draw(seen.image, looksLeft ? 24 - seen.left - seen.image.width : seen.left, seen.top, looksLeft);
  return head;
}

const Sprite& roaringFace(const Fighter& f)
{
  const std::string& picture = pictureOf(f.id, f.skin, "idle").name;
  return keptSprite("roars " + picture, [&] {
    PictureName seen = *readPictureName(picture);
    auto paint = [body = design(seen.species, seen.guise)](Image& image, int) {
      image = drawPortrait(easel(), body, Expression::Angry);
    };
    return SpriteRow{.size = {portraitSize, portraitSize}, .origin = {portraitSize / 2., 24}, .paint = paint};
  });
}

// The stage belongs to the special: who uses it roars beside its name. The large letters know few characters.
void drawOpening(Image& view, const Fighter& f, std::string name, int since)
{
  constexpr int middle = 274, face = 40, word = 74;
  drawBand(view, middle, std::min(since * 8, 42));
  if (since < 4) return;
  int slide = std::max(0, 8 - since) * 30, side = f.player ? 1 : -1, tilt = f.player ? -9 : 4; // of the band
  auto fromEdge = [&](double x) { return f.player ? x - slide : viewWidth - x + slide; };
  Painter above(view, 0, 0);
  above.sprite(roaringFace(f), 0, fromEdge(face), middle + tilt - 4, {double(side)});
  std::string capitals = name + "!";
  std::ranges::transform(capitals, capitals.begin(), [](char c) { return char(std::toupper(c)); });
  if (std::ranges::all_of(capitals, [](char c) { return std::isalnum(c) || c == ' ' || c == '!'; })) {
    const Sprite& letters = bigWord(capitals, 0.62);
    above.sprite(letters, 0, fromEdge(word + letters.size.width / 2.), middle + tilt + 1);
  } else {
    writeTitle(view, int(fromEdge(word)), middle + tilt - 6, name + "!", {paleGold, gold, f.player ? Left : Right});
  }
}

// Places count from the outer edge, so that the right plate is the mirror image of the left one.
class Plate {
public:
  Plate(Image& image, bool onRight)
      : image(image), onRight(onRight), box{onRight ? viewWidth - 6 - width : 6, 6, width, 46}
  {
    drawPanel(image, box);
  }

  void drawWho(const Creature& creature, const Fighter& f)
  {
    Box cell = at(5, 5, 26, 25);
    drawCell(image, cell, Cell::Filled);
    drawWithin(image, inner(cell, 2), headOf(f, onRight), cell.x + 1, cell.y + 1);
    write(image, at(18, 0, 1, 0).x, box.y + 34, "Lv " + std::to_string(creature.level), {gold, Centre});

    constexpr int wide = 141; // up to the tiles
    std::string name = nameInFight(creature);
    if (titleFont.width(name) > wide) name = fitted(name.substr(0, name.find(':')), wide, titleFont);
    writeTitle(image, at(38, 0, 0, 0).x, box.y + 6, name, {.lower = rgb(0xd0e8ff), .align = onRight ? Right : Left});
    Box element = at(180, 4, tileSize, tileSize), attribute = at(195, 4, tileSize, tileSize);
    drawTile(image, element.x, element.y, Element(creature.ElemAttribute));
    if (creature.atribute > 0) drawTile(image, attribute.x, attribute.y, Attribute(creature.atribute));
  }

  // Whether the attributes are for or against this fighter.
  void drawAdvantage(const Fighter& f)
  {
    if (f.advantage.factor == 1) return;
    bool isBetter = f.advantage.factor > 1;
    Ramp ramp = isBetter ? Green : Red;
    Box arrow = at(207, 6, signSize, signSize);
    drawOutlinedSign(image, arrow.x, arrow.y, isBetter ? "up" : "down", colour(ramp, Light), colour(ramp, Outline));
  }

  void drawGauges(const Fighter& f, double healthBefore)
  {
    Amount health{int(std::ceil(f.hp)), int(f.maxHp), int(healthBefore)};
    drawNumberedGauge(image, at(38, 20, 174, 12), health, healthRamp(health), onRight);
    bool isFull = f.gauge >= 100;
    bool shines = isFull && stage->steps() / 8 % 2;
    drawSmallGauge(38, 85, "star", shines ? white : gold, f.gauge / 100, isFull ? Magenta : Gold);
    drawSmallGauge(141, 58, "shield", colour(Ice, Base), f.shield / 100, f.shield > 25 ? Cyan : Red);
    if (isFull) writeOutlined(image, at(93, 0, 0, 0).x, box.y + 35, "Full", {white, Centre, colour(Magenta, Outline)});
  }

  void drawConditions(const Fighter& f)
  {
    int fromEdge = 14;
    for (const Fighter::Illness& illness : f.illnesses)
      if (illness.what != Condition::None)
        drawTile(image, at(fromEdge, 0, 1, 0).x, box.y + 57, illness.what), fromEdge += 18;
  }

private:
  Box at(int fromEdge, int down, int w, int h) const
  {
    return {onRight ? box.x + width - fromEdge - w : box.x + fromEdge, box.y + down, w, h};
  }
  void drawSmallGauge(int fromEdge, int length, std::string_view sign, Colour colour, double share, Ramp ramp)
  {
    drawSign(image, at(fromEdge, 0, signSize, 0).x, box.y + 34, sign, colour);
    drawSidedGauge(image, at(fromEdge + 13, 35, length, 7), share, ramp, onRight);
  }

  static constexpr int width = 218;
  Image& image;
  bool onRight;
  Box box;
};

struct FieldLabel {
  Field field;
  std::string_view name;
  Ramp ramp;
};
constexpr FieldLabel fields[] = {
    {aquatic, "Aquatic field", Blue},  {scorched, "Scorched field", Orange}, {cold, "Cold field", Teal},
    {natural, "Natural field", Green}, {stony, "Stony field", Brown},        {bestial, "Bestial field", Crimson},
    {greenhouse, "Greenhouse", Green}, {darkness, "Darkness", Purple},       {stormy, "Stormy field", Navy},
    {sacred, "Sacred field", Gold},    {arid, "Arid field", Orange},         {industrial, "Industrial field", Navy},
    {swampy, "Swampy field", Teal},    {draconic, "Draconic field", Crimson}};

}

std::string nameInFight(const Creature& creature) { return creature.VekkName.substr(0, creature.VekkName.find(" (")); }

std::string_view fieldName(Field field)
{
  auto label = std::ranges::find(fields, field, &FieldLabel::field);
  return label == std::end(fields) ? "" : label->name;
}

void obj_Battle_Plates::onStep()
{
  const Fighter* sides[] = {fight->player.get(), fight->opponent.get()};
  openFor = sides[0]->opening || sides[1]->opening ? openFor + 1 : 0;
  for (int i : {0, 1}) {
    Shown& s = shown[i];
    double hp = sides[i]->hp;
    if (s.before < hp) s.before = hp;
    if (hp < s.last) s.waits = 15;
    s.last = hp;
    if (sides[i]->combo > s.combo) s.comboFor = 45;
    s.combo = sides[i]->combo;
    if (s.comboFor > 0) s.comboFor--;
    if (s.waits > 0) s.waits--;
    else s.before = std::max(hp, s.before - sides[i]->maxHp * 2 / 174);
  }
}

void obj_Battle_Plates::onDraw(Painter& painter) const
{
  const Fighter* sides[] = {fight->player.get(), fight->opponent.get()};
  Image& view = painter.picture();
  for (int i : {0, 1})
    if (sides[i]->opening)
      return drawOpening(view, *sides[i], nameInFight(i ? session->battle->opponent : save->active()), openFor);
  for (int i : {0, 1}) {
    const Fighter& f = *sides[i];
    Plate plate(view, i == 1);
    plate.drawWho(inForm(f.player ? save->active() : session->battle->opponent, f.id), f);
    if (f.player) plate.drawAdvantage(f);
    plate.drawGauges(f, shown[i].before);
    plate.drawConditions(f);
    int hits = int(f.combo);
    if (hits > 1 && shown[i].comboFor > 0)
      writeTitle(view, i ? 340 : 198, 62, std::to_string(hits) + " hits", {white, colour(Cyan, Light), Centre});
  }
  for (const Fighter* f : sides) { // an arrow leads to whoever leapt above the view
    constexpr int below = 58; // the plates
    if (f->y > below || f->hp <= 0) continue;
    int x = std::clamp(int(f->x - stage->scene().view.x), 14, viewWidth - 14);
    drawOutlinedSign(view, x - signSize / 2, below + int(stage->steps() / 6 % 2), "up", paleGold, night);
    view.draw(headOf(*f, f->facing < 0), x - 12, below + signSize + 2);
  }
  for (const FieldLabel& label : fields)
    if (label.field == fight->field) drawLabel(view, 269, 8, label.name, label.ramp);
}

const Sprite& thing(std::string_view words, int size)
{
  return keptSprite("in battle: " + std::string(words) + " " + std::to_string(size), [=] {
    bool isCommand = std::ranges::find(battleIcons, words, &Icon::name) != battleIcons.end();
    Image picture = trimmed(isCommand ? drawIcon(easel(), iconCalled(words), size) : drawItem(easel(), words, size));
    return SpriteRow{.size = {std::max(1, picture.width), std::max(1, picture.height)},
                     .paint = [picture](Image& image, int) { image = picture; }};
  });
}

}
