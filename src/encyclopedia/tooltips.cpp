#include "encyclopedia/tooltips.h"

#include "data/pictures/encyclopedia.h"
#include "encyclopedia/entries.h"
#include "encyclopedia/panel.h"
#include "stage/painter.h"

#include <algorithm>

namespace {

using namespace art;

constexpr int tooltipWidth = 216, margin = 6, headingHeight = 16, signWidth = 24;

int indentOf(const obj_Tooltip& tooltip) { return margin + (tooltip.technique == Technique::None ? 0 : signWidth); }
std::string linesOf(const obj_Tooltip& tooltip)
{
  return textFont.wrapped(tooltip.words, tooltipWidth - indentOf(tooltip) - margin);
}

}

art::Box obj_Tooltip::area() const
{
  int lines = 1 + int(std::ranges::count(linesOf(*this), '\n'));
  int height = headingHeight + lines * 10 + margin;
  return {std::clamp(int(x) + aside, 0, viewWidth - tooltipWidth), std::clamp(int(y) + lower, 0, viewHeight - height),
          tooltipWidth, height};
}

void obj_Tooltip::onStep()
{
  if (followsPointer) x = stage->pointer().x, y = stage->pointer().y;
}

void obj_Tooltip::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box sheet = area();
  int top = sheet.y + headingHeight + 2;
  drawPlate(view, sheet, paper);
  write(view, sheet.x + margin, sheet.y + 5, heading, {colour(Red, Deep), Left, noShadow});
  view.fill(sheet.x + margin, sheet.y + headingHeight - 2, sheet.width - 2 * margin, 1, paper.dark);
  painter.text(sheet.x + indentOf(*this), top, linesOf(*this), rgb(0x101a28));
  if (technique == Technique::None) return;
  drawPlate(view, {sheet.x + margin, top, 19, 19}, badge);
  painter.sprite(spr_AtkTypes_icon, int(technique), sheet.x + margin + 3, top + 3);
}

obj_Tooltip& Telling_Button::open(double atX, double atY)
{
  for (obj_Tooltip& other : all<obj_Tooltip>()) other.remove();
  tooltip = create<obj_Tooltip>(atX, atY);
  tell(*tooltip);
  return *tooltip;
}

void Telling_Button::close()
{
  if (tooltip) tooltip->remove();
}

void Telling_Button::onPress(Pointer pointer)
{
  Button::onPress(pointer);
  if (isPressed()) open(pointer.x, pointer.y);
}

void Telling_Button::onLeave(Pointer pointer)
{
  Button::onLeave(pointer);
  close();
}

void Telling_Button::onTap()
{
  if (tooltip) close();
  else open(x, y).followsPointer = false;
}

void Telling_Button::onStep()
{
  if (!visible || !(isPressed() || isFocused)) close();
}

Technique obj_AtkTypes_Button::technique() const
{
  const obj_Bios& panel = *oldest<obj_Bios>();
  return panel.showsAbility() ? panel.entry().techniques[iAm - 1] : Technique::None;
}

void obj_AtkTypes_Button::tell(obj_Tooltip& sheet) const
{
  const TechniqueWords& told = wordsFor(technique());
  sheet.heading = (iAm == 1 ? "First Technique: " : "Second Technique: ") + std::string(told.name);
  sheet.words = told.text;
  sheet.technique = technique();
  sheet.aside = -tooltipWidth;
}

void obj_AtkTypes_Button::onDraw(Painter& painter) const
{
  drawButton(painter.picture(), area(), Blue, state());
  painter.sprite(spr_AtkTypes_icon, int(technique()), x + 6, y + 5 + 2 * isPressed(), {.tint = night});
  painter.sprite(spr_AtkTypes_icon, int(technique()), x + 5, y + 4 + 2 * isPressed());
}

void obj_Artist_Button::tell(obj_Tooltip& sheet) const
{
  sheet.heading = "Picture";
  sheet.words = creditsOf(oldest<obj_Bios>()->Bios);
  sheet.lower = -48;
}

void obj_Artist_Button::onStepEnd() { visible = oldest<obj_Bios>()->Bios != 0; }

void obj_Artist_Button::onDraw(Painter& painter) const
{
  drawSignButton(painter.picture(), area(), "query", Blue, state());
}
