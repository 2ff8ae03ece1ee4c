#include "encyclopedia/panel.h"

#include "art/paint/cutout.h"
#include "art/scene/landscape.h"
#include "art/signs/tiles.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "encyclopedia/entries.h"
#include "stage/painter.h"
#include "state/discovery.h"

namespace {

using namespace art;

constexpr int ground = bookWindow.height - 8;
constexpr int sway = 3; // what other frames may reach beyond the first

Stance largestStance(const Sprite& idle, int mostScale)
{
  const ::Frame& first = idle.picture(0);
  int left = int(idle.origin.x) - first.left, right = first.image.width - left;
  int above = int(idle.origin.y) - first.top, below = std::max(first.image.height - above, 0);
  int fitting = std::min(bookWindow.width / (left + right + 2 * sway), ground / (above + below + sway));
  int scale = std::clamp(fitting, 1, mostScale);
  return {idle, (bookWindow.width + (left - right) * scale) / 2,
          std::min(ground, bookWindow.height - 4 - below * scale), scale};
}

void drawNature(Painter& painter, const Species& entry, int x, int y)
{
  Image& view = painter.picture();
  drawStrip(view, {x + 3, y + 122, obj_Bios::area.width - 6, 16});
  for (int left : {20, 76}) painter.sprite(spr_Family, int(entry.family), x + left, y + 125);
  painter.sprite(spr_ElemAttribute, int(entry.element), x + 76, y + 125);
  painter.sprite(spr_Attribute, int(entry.attribute), x + 148, y + 127);
  write(view, x + 36, y + 126, nameOf(entry.family));
  write(view, x + 92, y + 126, nameOf(entry.element));
  write(view, x + 160, y + 126, nameOf(entry.attribute));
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
  drawWindow(painter.picture(), area, Bios ? entry().name : "");
  painter.shadowedText(area.x + 8, area.y + 23, textFont.wrapped(text(), textWidth), white, nightShadow);
  if (isRegistered()) drawNature(painter, entry(), area.x, area.y);
}

Stance stanceOf(Id species)
{
  int wanted = findSpecies(species)->size;
  Stance usual = largestStance(bookPictureOf(species), wanted);
  if (usual.scale > 1 || wanted == 1) return usual;
  return largestStance(smallerIdle(usual.idle, bookWindow.width / 2 - 2 * sway, ground / 2 - sway), 2);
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
