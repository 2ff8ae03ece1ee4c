// The window after a fight: how the creature feels about it, and what it has brought.
#include "art/letters/big_words.h"
#include "art/parts/gauges.h"
#include "art/parts/window.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/signs/tokens.h"
#include "battle/screen/effects.h"
#include "battle/screen/room.h"
#include "data/pictures/home.h"
#include "data/pictures/icons.h"
#include "data/rooms/battle.h"
#include "data/rooms/home.h"
#include "data/sounds/battle_tracks.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "pet/effects.h"
#include "stage/painter.h"
#include "state/growth.h"
#include "state/skills.h"

#include <cmath>

namespace battle {

using namespace art;
using art::Box;

namespace {

// Rays behind the creature, a disc under its feet.
void drawStage(Image& view, Box box, int floor, bool isWon, int age)
{
  Colour dark = isWon ? rgb(0x2f5fb8) : rgb(0x2a3050), light = isWon ? rgb(0x3e74cc) : rgb(0x323a60);
  int centre = box.x + box.width / 2;
  for (int y = box.y; y < box.y + box.height; y++)
    for (int x = box.x; x < box.x + box.width; x++) {
      double angle = std::atan2(y - box.y - 82, x - centre) + age * 0.004;
      view.set(x, y, std::fmod(angle + 10, 0.5236) < 0.2618 ? dark : light);
    }
  Ramp ground = isWon ? Green : Navy;
  for (int y = -10; y <= 10; y++)
    for (int x = -46; x <= 46; x++)
      if (double r = std::hypot(x / 46., y / 10.); r <= 1)
        view.set(centre + x, floor - 2 + y, colour(ground, r > 0.92 ? Light : Base));
}

constexpr std::string_view hints[] = {
    "Guard when the foe begins to strike, and answer with a command as you let go.",
    "Every hit fills the special. Let it go while the foe rests.",
    "Does the foe stay out of reach? A jump brings your creature nearer.",
    "Was there a red arrow beside your creature's name? Another creature may do better against this foe.",
    "Care and training at home make the next fight easier.",
};
// Empty cells where nothing was found. They come one after another.
void drawCells(Painter& painter, std::span<const Found> found, int x, int y, size_t cells, int age)
{
  for (size_t i = 0; i < cells; i++) {
    Box cell{x + int(i) * 27, y, 26, 26};
    bool isThere = i < found.size() && age > int(i) * 5;
    drawCell(painter.picture(), cell, isThere ? Cell::Filled : Cell::Empty);
    if (!isThere) continue;
    painter.sprite(spr_Items, found[i].item, cell.x + 1, cell.y + 1);
    if (found[i].count > 1)
      writeOutlined(painter.picture(), cell.x + 24, cell.y + 17, std::to_string(found[i].count), {white, Right});
  }
}

constexpr size_t cellsAbove = 8;
constexpr int rowBelow = 31; // its height

constexpr std::string_view doomHint = "No guard stops that blow. Its gauge fills with time: win before it is full.";
constexpr std::string_view youngHint = "That foe has evolved further. Once yours has, too, it stands a better chance.";
constexpr std::string_view weakHint = "That foe is far above your level. Grow a little, then try again.";

}

std::string obj_Win_Lose_HUD::counted(int amount, int from) const
{
  return "+ " + grouped(std::lround(amount * std::clamp((age - from) / 20., 0., 1.)));
}

std::string_view obj_Win_Lose_HUD::hint(bool mayEvolve) const
{
  if (fight->isDoomed) return doomHint;
  const Creature& foe = session->battle->opponent;
  if (foe.level > levelBefore * 1.5 + 2) return weakHint; // no skill makes up for that
  const bool isYoung = foe.EvoStage <= int(Growth::Mega) && foe.EvoStage > save->active().EvoStage;
  if (isYoung && mayEvolve) return youngHint;
  return hints[size_t(save->active().TotalBattles) % std::size(hints)];
}

void obj_Win_Lose_HUD::pay()
{
  const Creature& own = save->active();
  levelBefore = own.level;
  xpBefore = own.xp;
  gain = payGains(*session->battle, session->Win);
  more = oldest<obj_Battle_CTRL>()->found;
  if (session->Win) more.erase(more.begin(), more.begin() + long(std::min(more.size(), cellsAbove)));
}

void obj_Win_Lose_HUD::onCreate()
{
  pinned = true;
  depth = -3000;
  pay();
  if (save->music) audio->loop(session->Win ? BGM_Win : BGM_Lose);

  auto& next = create<obj_Text_Button>(column + 96, window.y + 132);
  next.setSize(120, 28);
  next.words = "Continue";
  next.key = "Enter";
  next.ramp = Green;
  next.isMarked = true;
  next.depth = depth - 1;
  next.window = AnyRef(this);
  next.action = leaveBattle;
}

void leaveBattle()
{
  RoomRef back = session->battle->PreviousRoom;
  if (!back || back == RoomRef(room_Battle)) back = room_MainRoom;
  RoomTransition(Curtain::Action, back);
}

void obj_Win_Lose_HUD::onStep()
{
  age++;
  if (gain.levels == 0 || age <= 24 || isLit) return;
  isLit = true;
  light = create<obj_birth_light>(x, y);
  light->visible = false; // it shines within the window
}
void obj_Win_Lose_HUD::onHurry() { age = std::max(age, 140); }

void obj_Win_Lose_HUD::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  dimView(view);
  drawPanel(view, {window.x, window.y, window.width, window.height + (more.empty() ? 0 : rowBelow)});
  drawCreature(painter);
  drawExperience(view);
  drawOutcome(painter);
  drawMore(painter);
  double size = age < 7 ? 2 - age * 0.14 : 1;
  painter.sprite(art::bigWord(session->Win ? "VICTORY!" : "DEFEAT", 0.85), 0, viewWidth / 2, 42, {size, size});
}

void obj_Win_Lose_HUD::drawOutcome(Painter& painter) const
{
  Image& view = painter.picture();
  if (session->Win) {
    drawGains(view);
    drawFinds(painter);
  } else {
    writeParagraph(view, column, window.y + 52, columnWidth, hint(), {labelColour}, 12);
    write(view, column, window.y + 104, nameInFight(save->active()) + " needs some rest now.");
  }
}

void obj_Win_Lose_HUD::drawCreature(Painter& painter) const
{
  Image& view = painter.picture();
  const Creature& own = save->active();
  bool isWon = session->Win;
  Box scene{window.x + 9, window.y + 11, 110, 115};
  int centre = scene.x + scene.width / 2, floor = scene.y + 99;
  view.fill(scene.x - 1, scene.y - 1, scene.width + 2, scene.height + 2, night);
  drawStage(view, scene, floor, isWon, age);
  const Sprite& creature = pictureOf(fight->player->id, fight->player->skin, isWon ? "win" : "lose");
  double frame = isWon ? age * 0.15 : std::min(age * 0.2, creature.frames - 1.);
  if (light) painter.part(spr_Birth_Light, light->frame, ::Box{5, 97, 115, 200}, scene.x, scene.y);
  painter.sprite(creature, frame, centre - 2, floor);
  if (isLit) drawLabel(view, centre, window.y + 115, "Level up!", Orange);
  write(view, centre, window.y + 134, nameInFight(own), inCentre);
  std::string level = "Lv " + std::to_string(levelBefore);
  if (isLit) level += "  →  " + std::to_string(own.level);
  write(view, centre, window.y + 147, level, {gold, Centre});
}

void obj_Win_Lose_HUD::drawExperience(Image& view) const
{
  const Creature& own = save->active();
  Box gauge{column, window.y + 24, columnWidth, 13};
  write(view, column, window.y + 14, "Experience", asLabel);
  std::string learned = levelBefore < highestLevel ? counted(gain.xp, 0) : "Highest level";
  write(view, column + columnWidth, window.y + 14, learned, {colour(Cyan, Light), Right});
  double from = gain.levels > 0 ? 0 : xpBefore / own.Maxxp, to = std::min(1., own.xp / own.Maxxp);
  double grown = from + (to - from) * std::clamp(age / 20., 0., 1.);
  drawGauge(view, gauge, grown, Cyan);
  drawStrip(view,
            {gauge.x + 1 + int((columnWidth - 2) * from), gauge.y + 1, int((columnWidth - 2) * (grown - from)), 11},
            colour(Cyan, Light));
  writeGaugeNumbers(view, gauge, {int(own.xp), int(own.Maxxp)});
}

void obj_Win_Lose_HUD::drawGains(Image& view) const
{
  Family family = Family(session->battle->opponent.family);
  struct {
    std::string name;
    int amount;
  } gains[] = {{"Bits", gain.bits + int(oldest<obj_Battle_CTRL>()->ExtraMONEY)},
               {"Friendship", gain.friendship},
               {"Keplar", gain.keplarXp},
               {std::string(nameOf(family)) + " points", gain.points}};
  bool hasFamily = family != Family::None; // babies have none, and give no points
  for (int i = 0; i < 3 + hasFamily; i++) {
    int x = column + i % 2 * 110, y = window.y + 44 + i / 2 * 19;
    drawStrip(view, {x, y, 106, 17});
    write(view, x + 18, y + 5, gains[i].name, asLabel);
    if (age > 20 + i * 20) write(view, x + 102, y + 5, counted(gains[i].amount, 20 + i * 20), asValue);
  }
  drawToken(view, column + 4, window.y + 48, Token::Coin);
  drawToken(view, column + 114, window.y + 48, Token::Heart);
  drawSign(view, column + 4, window.y + 67, "star", gold);
  if (hasFamily) drawTile(view, column + 112, window.y + 65, family);
}

void obj_Win_Lose_HUD::drawFinds(Painter& painter) const
{
  Image& view = painter.picture();
  const obj_Battle_CTRL& leader = *oldest<obj_Battle_CTRL>();
  std::string name = nameInFight(session->battle->opponent), found = "Found";
  bool isNothing = leader.found.empty();
  if (leader.hasDataDropped) found += (isNothing ? " the data of " : ", and the data of ") + name;
  if (leader.isStorageFull) found = (isNothing ? "No place for " : "Found. No place for ") + name;
  write(view, column, window.y + 88, found, asLabel);
  drawCells(painter, leader.found, column, window.y + 98, cellsAbove, age - 100);
}

// Beneath all else, and beneath the window that the Keplar has risen.
void obj_Win_Lose_HUD::drawMore(Painter& painter) const
{
  constexpr size_t cells = 11;
  Image& view = painter.picture();
  int y = window.y + window.height;
  if (!more.empty()) {
    write(view, window.x + 12, y + 5, session->Win ? "Also" : "Found", asLabel);
    drawCells(painter, more, window.x + 52, y - 4, std::min(more.size(), cells), age - 140);
    y += rowBelow;
  }
  if (gain.keplarLevels == 0 || age < 80) return;
  int points = gain.keplarLevels * pointsForLevel;
  std::string news = "You are a level " + std::to_string(save->PlayerLv) + " Keplar now: " + std::to_string(points);
  drawLabel(view, viewWidth / 2, y + 9, news + " new skill points!", Gold, "star");
}

}
