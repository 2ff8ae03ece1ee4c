#include "pet/stats_panel.h"

#include "art/parts/gauges.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/signs/tokens.h"
#include "data/sounds/common.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "pet/birth.h"
#include "pet/care.h"
#include "pet/pet.h"
#include "stage/painter.h"

#include <cmath>

namespace {
using namespace art;

constexpr int left = 377, width = 161, height = 225, tab = 24, slide = 25, right = left + width - 9;

struct StatRow {
  std::string_view sign;
  Colour colour;
  std::string_view name;
  double Creature::*base, Creature::*own, Creature::*trained, Creature::*held;
  int Creature::*condition;
};
const StatRow stats[] = {
    {"sword", rgb(0xf4703a), "Attack", &Creature::atkBASE, &Creature::atkIV, &Creature::atkTRAIN,
     &Creature::HI_Atk_PLUS, &Creature::AtkFX},
    {"plus", rgb(0x7cc0f8), "Defense", &Creature::defBASE, &Creature::defIV, &Creature::defTRAIN,
     &Creature::HI_Def_PLUS, nullptr},
    {"orb", rgb(0xf4703a), "Sp.Atk", &Creature::spatkBASE, &Creature::spatkIV, &Creature::spatkTRAIN,
     &Creature::HI_SpAtk_PLUS, &Creature::SpAtkFX},
    {"star", rgb(0x7cc0f8), "Sp.Def", &Creature::spdefBASE, &Creature::spdefIV, &Creature::spdefTRAIN,
     &Creature::HI_SpDef_PLUS, nullptr},
};
constexpr int rowHeight = 16, firstRow = 45;

void drawRow(Image& image, int y, std::string_view sign, Colour colour, std::string_view name)
{
  drawStrip(image, {left + 4, y - 4, width - 8, 14});
  if (!sign.empty()) drawSign(image, left + 7, y - 1, sign, colour);
  write(image, left + (sign.empty() ? 7 : 19), y, name, asLabel);
}

void drawStats(Image& image, int top, const Creature& c)
{
  int y = top + firstRow;
  auto bonus = [&](double value) {
    if (value > 0) write(image, right, y, "+ " + written(value), {bonusColour, Right});
  };
  for (const StatRow& row : stats) {
    drawRow(image, y, row.sign, row.colour, row.name);
    if (row.condition && c.*row.condition > 0) drawTile(image, left + 59, y + 3, Condition(c.*row.condition));
    write(image, left + 105, y, written((c.*row.base + c.*row.own) * c.level), asStat);
    bonus(c.*row.trained + c.*row.held);
    y += rowHeight;
  }
  drawRow(image, y, "bolt", gold, "Spirit");
  write(image, left + 105, y, written(c.spirit), asStat);
  bonus(c.spiritTRAIN);
}

void drawCare(Image& image, int top, const Creature& c)
{
  int y = top + firstRow + 5 * rowHeight;
  drawRow(image, y, "", 0, "Friendship");
  for (int i = 0; i < 5; i++)
    drawFillingHeart(image, left + 84 + i * 14, y - 3, std::clamp(c.Friendship / 20 - i, 0.0, 1.0));

  auto* pet = oldest<obj_Vekk>();
  bool isDead = pet && pet->acao == Acao::Dead;
  constexpr Colour alright = white, warns = gold, alarms = notMetColour;
  Colour hunger = c.fome > care::veryHungry ? alarms : c.fome > care::hungry ? warns : alright;
  Colour health = c.doente >= care::verySick || isDead        ? alarms
                  : c.doente >= care::sick || c.machucado > 0 ? warns
                                                              : alright;
  struct {
    std::string_view sign;
    Colour colour;
    std::string_view name;
    std::string value;
    Colour valueColour;
  } rows[] = {
      {"clock", metColour, "Age", written(std::floor(c.age)) + "/" + written(c.lifespan), white},
      {"food", gold, "Hunger", hungerText(c), hunger},
      {"heart", metColour, "Health", healthText(c, isDead), health},
      {"bolt", metColour, "Energy", c.Energy < 100 ? written(c.Energy) + "/100" : "Full Energy!", white},
  };
  for (const auto& row : rows) {
    y += rowHeight - 1;
    drawRow(image, y, row.sign, row.colour, row.name);
    write(image, right, y, row.value, {row.valueColour, Right});
  }
}

// An egg has no stats yet, only a shell to keep warm.
void drawEggCare(Image& image, int top, const Creature& egg)
{
  write(image, left + 6, top + 13, "Warmth", asLabel);
  drawGauge(image, {left + 48, top + 9, width - 57, 14}, egg.xp / egg.Maxxp, Orange);
  constexpr std::string_view signs[] = {"All is quiet inside.", "Something is moving!", "It knocks from inside!",
                                        "Any moment now!"};
  write(image, left + 6, top + 34, signs[cracksOf(egg)], asLevel);
  writeParagraph(image, left + 6, top + 52, width - 14, "It hatches by itself. Tap it now and then to keep it warm.",
                 asLabel, 12);
}

void drawGauges(Image& image, int top, const Creature& c)
{
  Amount health{int(std::ceil(c.hp)), int(c.maxhp), int(c.hp)}, experience{int(c.xp), int(c.Maxxp), int(c.xp)};
  write(image, left + 6, top + 13, "HP", asLabel);
  drawNumberedGauge(image, {left + 22, top + 9, width - 31, 14}, health, healthRamp(health));
  write(image, left + 6, top + 29, "XP", asLabel);
  drawNumberedGauge(image, {left + 22, top + 25, width - 31, 14}, experience, Cyan);
}

}

std::string written(double value)
{
  double rounded = std::round(value * 100) / 100;
  if (rounded == std::floor(rounded)) return art::grouped(long(rounded));
  std::string text = std::to_string(rounded);
  text.erase(text.find_last_not_of('0') + 1);
  return text;
}

std::string hungerText(const Creature& c)
{
  return c.fome <= care::hungry       ? "Satisfied"
         : c.fome <= care::veryHungry ? "Hungry"
         : c.fome <= care::starving   ? "Very Hungry"
                                      : "Starving!";
}

std::string healthText(const Creature& c, bool isDead)
{
  if (isDead) return "Dead...";
  if (c.doente >= care::dying) return "Dying!";
  if (c.doente >= care::verySick) return "Very Sick";
  if (c.doente >= care::sick) return "Sick";
  if (isLosingItsWill(c)) return "Losing its will...";
  return c.machucado > 0 ? "Hurt" : "Healthy";
}

double rightEdge()
{
  auto* panel = oldest<obj_Vekk_Info>();
  return panel && panel->YY > 0 ? left - 30 : viewWidth - 30;
}

obj_Vekk_Info::obj_Vekk_Info()
{
  depth = -500;
  sound = none;
  setSize(width, height);
  if (save->StatsAberto) YY = openAt;
  onStep();
}

bool obj_Vekk_Info::isUsable() const
{
  constexpr int usable = 18; // from this step of the guide on
  return save->Tutorial[1] >= usable;
}

std::string obj_Vekk_Info::refusal() const { return isUsable() ? "" : "Ostavel Maelis shows you this in a moment."; }

void obj_Vekk_Info::onTap()
{
  save->StatsAberto = !save->StatsAberto;
  PlaySoundFX(save->StatsAberto ? snd_VekkPad_ON : snd_VekkPad_OFF);
}

void obj_Vekk_Info::onStep()
{
  isSkipped = !isUsable();
  YY = std::clamp(YY + (save->StatsAberto ? slide : -slide), 0, openAt);
  keepFloorClear();
  x = left;
  y = YY - 201;
  recompute(save->active());
}

// Nothing rolls behind the open panel, where nobody would see it.
void obj_Vekk_Info::keepFloorClear()
{
  if (YY < openAt && wall) wall->remove();
  if (YY < openAt || wall) return;
  wall = create<obj_Wall>(left - 4, -500);
  wall->yscale = 800;
  for (obj_Ball& ball : all<obj_Ball>()) ball.x = std::min(ball.x, left - 18.0);
}

void obj_Vekk_Info::onDraw(Painter& painter) const
{
  Image& image = painter.picture();
  int top = int(y), foot = top + height - tab;
  const Creature& c = save->active();
  if (YY > 0) {
    drawPanel(image, {left, top, width, height - tab + 2});
    if (c.isEgg()) drawEggCare(image, top, c);
    if (c.isCreature()) {
      drawGauges(image, top, c);
      drawStats(image, top, c);
      drawCare(image, top, c);
    }
  }
  drawPlate(image, {left, foot, width, tab}, plateOf(Teal));
  write(image, left + width / 2, foot + 8, YY > 0 ? "▲  Stats" : "▼  Stats", inCentre);
}
