#include "modes/lobby.h"

#include "art/parts/gauges.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "battle/battle.h"
#include "battle/fighter.h"
#include "belongings/creature_card.h"
#include "data/sounds/menus.h"
#include "frame/bought_text.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "pet/care.h"
#include "stage/painter.h"

using namespace art;

namespace {

constexpr int lowerBar = 256;

struct obj_Challenge_Inspect_Menu : Kind<obj_Challenge_Inspect_Menu> {
  obj_Challenge_Inspect_Menu() { pinned = true; }
  void onDraw(Painter&) const override;
};

void drawCareMarks(Image& view, int x, int y, const Creature& c)
{
  const struct {
    bool shows, shakes;
    std::string_view sign, word;
    Colour colour;
  } marks[] = {{c.fome > care::hungry, c.fome > care::starving, "food", "Hungry", gold},
               {c.machucado > 0, false, "plus", "Hurt", notMetColour},
               {c.doente >= care::sick, c.doente >= care::dying, "skull", "Sick", colour(Purple, Highlight)}};
  for (const auto& mark : marks) {
    if (!mark.shows) continue;
    int aside = mark.shakes && !wantsLessMotion() ? pick({-1, 1}) : 0;
    drawSign(view, x + aside, y - 1, mark.sign, mark.colour);
    write(view, x + 12, y, mark.word, {mark.colour});
    y += 11;
  }
}

void obj_Challenge_Inspect_Menu::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const Creature& c = save->active();
  constexpr art::Box panel{430, 50, 102, 88}, window{436, 56, 44, 46};
  drawPanel(view, panel);
  if (c.isNobody()) return write(view, 481, 90, "No creature", quietInCentre);
  write(view, window.x, 108, fitted(shownName(c), panel.width - 12));
  drawLandscape(view, window, landscapeCalled("Arena"), likenessOf(c), double(stage->steps()) * 0.18);
  if (c.isEgg()) return;
  write(view, 484, 58, "Lv " + std::to_string(c.level), asLevel);
  drawCareMarks(view, 483, 71, c);
  Amount health{int(c.hp), int(c.maxhp)};
  drawNumberedGauge(view, {window.x - 1, 119, panel.width - 10, 13}, health, healthRamp(health));
}

}

RoomRow lobby(std::string title, const Room& back, RoomRow row)
{
  row.pieces.push_back(at<obj_Challenge_Inspect_Menu>(0, 0));
  row.build = [] { // a fight has paused the track; it begins anew, and silences that of the fight
    if (audio->isPaused(BGM_BattleSelection_Screen)) audio->stop(BGM_BattleSelection_Screen);
  };
  return menuRoom({.title = std::move(title),
                   .BackRoom = back,
                   .colours = fightRoom,
                   .track = BGM_BattleSelection_Screen,
                   .wallet = Wallet::Bits,
                   .lowerBar = lowerBar},
                  std::move(row));
}

void drawSidePanel(Image& view, art::Box panel, std::string_view sign, std::string_view label, std::string_view value)
{
  drawPanel(view, panel);
  drawSign(view, panel.x + 8, panel.y + 8, sign, colour(Teal, Light));
  write(view, panel.x + 21, panel.y + 9, label, asLabel);
  writeTitle(view, panel.x + panel.width / 2, panel.y + 26, value, {.align = Centre});
}

void writeHint(Image& view, std::string_view first, std::string_view second)
{
  write(view, 24, lowerBar + 12, first);
  write(view, 24, lowerBar + 25, second, asLabel);
}

void drawProgress(Image& view, std::string_view words)
{
  const battle::Fight& now = *battle::fight;
  if (now.player->opening || now.opponent->opening) return;
  drawLabel(view, viewWidth / 2, now.field == battle::plain ? 8 : 29, words, Navy, "flag");
}

bool isFitToEnter(double tooLittle)
{
  const Creature& own = save->active();
  if (!own.isCreature()) tell("Not yet", whyNoBattle());
  else if (own.hp <= tooLittle) warn(20);
  return own.isCreature() && own.hp > tooLittle;
}

bool payFee(double bits)
{
  if (save->Money < bits) {
    warn(1, "you need " + grouped(std::lround(std::ceil(bits - save->Money))) + " more");
    return false;
  }
  save->Money -= bits;
  showAmount(bits);
  PlaySoundFX(snd_buy);
  return true;
}
