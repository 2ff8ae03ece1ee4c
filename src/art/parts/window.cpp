#include "art/parts/window.h"

#include "art/signs/signs.h"
#include "art/signs/tokens.h"

namespace art {

void drawWindow(Image& image, Box b, std::string_view title, Ramp header)
{
  drawPanel(image, b);
  image.fill(b.x + 2, b.y + 2, b.width - 4, 8, colour(header, Base));
  image.fill(b.x + 2, b.y + 2, b.width - 4, 1, colour(header, Light));
  image.fill(b.x + 2, b.y + 10, b.width - 4, 7, colour(header, Shadow));
  image.fill(b.x + 2, b.y + 17, b.width - 4, 1, colour(header, Deep));
  image.fill(b.x + 1, b.y + 18, b.width - 2, 1, night);
  writeTitle(image, b.x + 8, b.y + 5, fitted(title, b.width - 16, titleFont),
             {.lower = rgb(0xe0fff4), .outline = colour(header, Outline)});
}

void dimView(Image& image) { shade(image, {0, 0, image.width, image.height}, night, 0.5); }

void drawLabel(Image& image, int centreX, int y, std::string_view text, Ramp ramp, std::string_view sign)
{
  int signWidth = sign.empty() ? 0 : signSize + 5, width = textFont.width(text) + signWidth + 16;
  int left = centreX - width / 2;
  drawPlate(image, {left, y, width, 18}, plateOf(ramp));
  if (signWidth) drawSign(image, left + 7, y + 5, sign, colour(ramp, Highlight), colour(ramp, Outline));
  write(image, left + 8 + signWidth, y + 6, text, {.shadow = colour(ramp, Outline)});
}

void drawWallet(Image& image, long amount, Money money, int top)
{
  std::string digits = grouped(amount);
  int width = textFont.width(digits) + 23;
  drawPlate(image, {moneyRight - width, top, width, 15}, badge);
  drawAmount(image, moneyRight - 16, top + 4, digits, rgb(0xe7ffff), money);
}

void drawAmount(Image& image, int x, int y, std::string_view amount, Colour colour, Money money)
{
  write(image, x, y, amount, {colour, Right});
  drawToken(image, x + 3, y - 1, money == Money::Gems ? Token::Gem : Token::Coin);
}

int keyCapWidth(std::string_view key) { return textFont.width(key) + 6; }

void drawKeyCap(Image& image, int x, int y, std::string_view key)
{
  constexpr Plate cap{rgb(0x1a1e34), white, rgb(0xe8ecf8), rgb(0x98a4c4), 1};
  int width = keyCapWidth(key);
  drawPlate(image, {x, y, width, 11}, cap);
  image.fill(x + 1, y + 9, width - 2, 1, rgb(0x7080a8));
  write(image, x + 3, y + 1, key, {rgb(0x2a2f5c), Left, noShadow});
}

}
