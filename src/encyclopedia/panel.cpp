#include "encyclopedia/panel.h"

#include "art/paint/cutout.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "encyclopedia/entries.h"
#include "stage/painter.h"
#include "state/discovery.h"

#include <optional>

namespace {

using namespace art;

constexpr int ground = bookWindow.height - 8;
constexpr int sway = 6; // what other frames may reach beyond the first

// The largest that shows every frame whole; nothing if that is smaller than the least scale.
std::optional<Stance> largestStance(const Sprite& idle, int leastScale, int scale)
{
  int left = 0, right = 0, above = 0, below = 0;
  for (int frame = 0; frame < idle.frames; frame++) {
    const ::Frame& shown = idle.picture(frame);
    int x = shown.left - int(idle.origin.x), y = shown.top - int(idle.origin.y);
    left = std::max(left, -x), right = std::max(right, x + shown.image.width);
    above = std::max(above, -y), below = std::max(below, y + shown.image.height);
    scale = std::min({scale, bookWindow.width / (left + right), ground / above, bookWindow.height / (above + below)});
    if (scale < leastScale) return {};
  }
  return Stance{idle, (bookWindow.width + (left - right) * scale) / 2,
                std::min(ground, bookWindow.height - below * scale), scale};
}

void drawNature(Painter& painter, const Species& entry, int x, int y)
{
  Image& view = painter.picture();
  drawStrip(view, {x + 3, y + 122, obj_Bios::area.width - 6, 16});
  for (int left : {20, 76}) painter.sprite(spr_Family, int(entry.family), x + left, y + 125);
  painter.sprite(spr_ElemAttribute, int(entry.element), x + 76, y + 125);
  painter.sprite(spr_Attribute, int(entry.attribute), x + 147, y + 125);
  write(view, x + 36, y + 126, nameOf(entry.family));
  write(view, x + 92, y + 126, nameOf(entry.element));
  write(view, x + 160, y + 126, nameOf(entry.attribute));
}

// What the marks on the species below mean.
void drawLegend(Image& view, int x, int y)
{
  constexpr int row = 23;
  for (int i = 0; i < 3; i++) drawStrip(view, {x - 12, y - 6 + i * row, 176, 20});
  drawOutlinedSign(view, x, y, "check", metColour, night);
  write(view, x + 22, y + 1, "Has been yours");
  write(view, x + 2, y + 1 + row, "?");
  write(view, x + 22, y + 1 + row, "Met, but never caught");
  view.fill(x, y + 2 * row, 10, 9, rim);
  view.fill(x + 1, y + 1 + 2 * row, 8, 7, rgb(0x0a0c24));
  write(view, x + 22, y + 1 + 2 * row, "Not met yet");
}

void drawCreature(Image& window, const obj_Bios& panel, double frame)
{
  auto [idle, x, y, scale] = stanceOf(panel.Bios);
  Look look{.xscale = double(scale), .yscale = double(scale)};
  if (!panel.isRegistered()) look.tint = rgb(0x00ffff), look.alpha = 0.75;
  drawShadow(window, x, y, idle.picture(0).image.width * scale * 2 / 5, 5);
  Painter(window, 0, 0).sprite(idle, frame, x, y, look);
}

void drawBadge(Image& view, int x, int y, std::string_view words)
{
  drawPlate(view, {x, y, textFont.width(words) + 12, 15}, badge);
  write(view, x + 6, y + 4, words);
}

}

void obj_Bios::choose(int species)
{
  Bios = species;
  oldest<obj_BiosBase>()->img_Ind = 0;
}

bool obj_Bios::isRegistered() const { return Bios && discoveryOf(Bios) == Discovery::Registered; }

std::string obj_Bios::text() const
{
  if (!isRegistered()) return Bios ? "???" : "";
  return showsAbility() ? abilityTextOf(Bios) : std::string(profileOf(Bios));
}

void obj_Bios::onStep() { wantsAbility = showsAbility(); }

void obj_Bios::onDraw(Painter& painter) const
{
  if (!Bios) {
    drawWindow(painter.picture(), area, "What the marks mean");
    return drawLegend(painter.picture(), area.x + 72, area.y + 48);
  }
  drawWindow(painter.picture(), area, entry().name);
  painter.shadowedText(area.x + 8, area.y + 23, textFont.wrapped(text(), textWidth), white, nightShadow);
  if (isRegistered()) drawNature(painter, entry(), area.x, area.y);
}

Stance stanceOf(Id species)
{
  const Sprite& idle = bookPictureOf(species);
  int wanted = findSpecies(species)->size, least = std::min(wanted, 2);
  if (auto usual = largestStance(idle, least, wanted)) return *usual;
  return *largestStance(smallerIdle(idle, bookWindow.width / least - sway, ground / least - sway), 0, least);
}

void obj_BiosBase::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const obj_Bios& panel = *oldest<obj_Bios>();
  Image window(bookWindow.width, bookWindow.height);
  art::Box whole{0, 0, window.width, window.height};
  drawLandscape(window, whole, homeOf(panel.isRegistered() ? panel.entry().element : Element::Neutral));
  if (!panel.isRegistered()) shade(window, whole, night, 0.6);
  if (panel.Bios) {
    drawCreature(window, panel, img_Ind);
    drawBadge(window, 1, 1, "No. " + std::to_string(panel.Bios));
  } else {
    auto isMet = [](int species) { return discoveryOf(species) != Discovery::None; };
    bool hasAny = std::ranges::any_of(panel.page->icons, isMet);
    writeOutlined(window, window.width / 2, 70, hasAny ? "Choose a species below" : "None of these met yet", inCentre);
  }
  drawPanel(view, area);
  view.draw(window, bookWindow.x, bookWindow.y);
}

obj_BIOS_Skill_Button::obj_BIOS_Skill_Button()
{
  setSize(60, 24);
  ramp = Orange;
  sound = none; // the page stays the same
  visible = false;
}

void obj_BIOS_Skill_Button::onTap()
{
  obj_Bios& panel = *oldest<obj_Bios>();
  panel.wantsAbility = !panel.wantsAbility;
}

void obj_BIOS_Skill_Button::onStepEnd()
{
  const obj_Bios& panel = *oldest<obj_Bios>();
  visible = panel.offersAbility();
  words = panel.showsAbility() ? "Info" : "Ability";
}
