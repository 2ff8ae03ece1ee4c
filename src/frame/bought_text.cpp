#include "frame/bought_text.h"

#include "art/parts/gauges.h"
#include "stage/font.h"
#include "stage/painter.h"

#include <cmath>

obj_bought_text::obj_bought_text()
{
  pinned = true;
  depth = -1'000'000;
  fades = 15;
}

void obj_bought_text::fade()
{
  if (--strength == 0) remove();
  else fades = 1;
}

void obj_bought_text::onDraw(Painter& painter) const
{
  std::string text = (isSell ? "+ " : "- ") + art::grouped(long(std::floor(TotalPrice)));
  text += unit;
  Colour faded = Colour(strength * 255 / 10) << 24, colour = isSell ? 0x00d13b : 0xff0000;
  // What is below may have any colour.
  painter.box({x - textFont.width(text) - 5, y + YY - 3, x + 5, y + YY + 11}, 0x0c1030 | Colour(strength * 20) << 24);
  painter.text(x + 1, y + YY + 1, text, faded, Align::Right);
  painter.text(x, y + YY, text, faded | colour, Align::Right);
}

static obj_bought_text& show(double amount, bool isGained, double y)
{
  auto& text = create<obj_bought_text>(525, y);
  text.TotalPrice = amount;
  text.isSell = isGained;
  return text;
}

void showAmount(double amount, bool isGained) { show(amount, isGained, 25); }
void showAmountOutdoors(double amount, bool isGained) { show(amount, isGained, 40).unit = " Bits"; }
