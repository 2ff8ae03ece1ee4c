// What lies over a floor: where one is, what is lost, and how the run went.
#include "art/letters/big_words.h"
#include "art/parts/lists.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/text/tags.h"
#include "data/pictures/backdrops.h"
#include "data/pictures/icons.h"
#include "data/rooms/world.h"
#include "data/sounds/dungeon.h"
#include "frame/likeness.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/run.h"

namespace {

struct obj_Floating_Words : Kind<obj_Floating_Words> {
  std::string words;
  Colour colour = white;
  Timer ends{this, &obj_Floating_Words::remove};

  obj_Floating_Words() { pinned = true, depth = -950, vspeed = 0.4, ends = 45; }
  void onDraw(Painter& painter) const override
  {
    if (ends > 8 || ends % 2) art::writeOutlined(painter.picture(), int(x), int(y), words, {colour, art::Right});
  }
};

void showWords(std::string words, Colour colour, double right, double y)
{
  auto& shown = create<obj_Floating_Words>(right, y);
  shown.words = std::move(words);
  shown.colour = colour;
}

constexpr art::Box panel{90, 68, 358, 176}; // leaves room for a medal below

// The last cell says how many more there are.
void drawFinds(Image& view, int x, int y, const std::vector<Gift>& finds)
{
  constexpr size_t perRow = 8, cells = 2 * perRow;
  for (size_t i = 0; i < cells; i++) {
    art::Box cell{x + int(i % perRow) * 27, y + int(i / perRow) * 27, 26, 26};
    if (i == cells - 1 && finds.size() > cells) {
      art::drawCell(view, cell, art::Cell::Filled);
      art::write(view, cell.x + 13, cell.y + 9, "+" + std::to_string(finds.size() - i), art::inCentre);
    } else if (i < finds.size()) {
      const Gift& find = finds[finds.size() - 1 - i]; // the prize first
      art::drawCell(view, cell, itemIcon(find.item), find.count > 1 ? find.count : 0);
    } else art::drawCell(view, cell, art::Cell::Empty);
  }
}

void drawFigure(Image& view, art::Box strip, std::string_view sign, std::string_view label, const std::string& value)
{
  art::drawStrip(view, strip);
  art::drawSign(view, strip.x + 4, strip.y + 4, sign, art::gold);
  art::write(view, strip.x + 17, strip.y + 5, label, art::asLabel);
  art::write(view, strip.x + strip.width - 5, strip.y + 5, value, art::asValue);
}

}

void showLoss(std::string words, double right, double y) { showWords(std::move(words), art::notMetColour, right, y); }
void showGain(std::string words, double right, double y) { showWords(std::move(words), art::metColour, right, y); }

obj_Floor_Sign::obj_Floor_Sign() : floor(dungeonRun().D_Dung_Cur_Floor) { pinned = true, depth = -300; }

void obj_Floor_Sign::onDraw(Painter& painter) const
{
  constexpr int heraldSteps = 50, fading = 10;
  if (!session->dungeon) return;
  const DungeonRun& run = *session->dungeon;
  Image& view = painter.picture();
  if (!exists<obj_Dungeon_Complete_HUD>()) art::drawMapName(view, 269, 6, run.dungeon().name);

  std::string number = "Floor " + std::to_string(floor), all = "of " + std::to_string(run.D_DungTopFloor);
  int width = titleFont.width(number);
  art::drawPlate(view, {48, 6, width + textFont.width(all) + 19, 20}, art::goldBadge);
  art::writeTitle(view, 55, 11, number, art::goldTitle);
  art::write(view, 60 + width, 14, all, art::asLabel);
  if (run.Start_Battle_Cond != Condition::None) art::drawTile(view, 380, 21, run.Start_Battle_Cond);

  if (age >= heraldSteps) return;
  const Sprite& herald =
      art::bigWord(floor == run.D_DungTopFloor ? "TOP FLOOR" : "FLOOR " + std::to_string(floor), 0.8);
  painter.sprite(herald, 0, 269, 272, {.alpha = double(heraldSteps - age) / fading});
}

void obj_Dungeon_Complete_HUD::open(bool won)
{
  isWon = won;
  addWayOut();
  PlaySoundFX(won ? snd_Dungeon_Cleared : snd_Dungeon_Failed);
}

void obj_Dungeon_Complete_HUD::mourn(const char* words)
{
  sorrow = words;
  addWayOut();
}

void obj_Dungeon_Complete_HUD::addWayOut()
{
  auto& out = add<obj_Text_Button>({panel.x + 228, panel.y + 139, 120, 28});
  out.words = "Leave", out.key = "Enter", out.ramp = art::Green;
  out.isMarked = true;
  out.action = leaveDungeon;
}

void obj_Dungeon_Complete_HUD::onDraw(Painter& painter) const
{
  if (!session->dungeon) return;
  const DungeonRun& run = *session->dungeon;
  Image& view = painter.picture();
  drawWindow(view, panel, run.dungeon().name, isWon && !sorrow ? art::Gold : art::Steel);
  int top = panel.y + rise(), left = panel.x + 133;
  if (!sorrow) painter.sprite(art::bigWord(isWon ? "CLEARED!" : "DEFEAT", 1.1), 0, 269, top - 26);

  const char* mood = sorrow ? "sad" : isWon ? "win" : "lose";
  SpriteRef pose = likenessOf(save->active(), mood);
  std::string_view backdrop = backdropIn(room_D_Dungeon, *run.dungeon().storey(run.D_Dung_Cur_Floor).BattleBG).name;
  art::drawLandscape(view, {panel.x + 10, top + 24, 114, 110},
                     art::landscapeCalled(backdrop.substr(std::string_view("bg_Btl_").size())), pose,
                     isWon ? age * (sorrow ? 0.1 : 0.3) : pose->frames - 1);

  drawFigure(view, {left, top + 24, 116, 17}, "jump", "Floors",
             std::to_string(run.highestFloor) + " of " + std::to_string(run.D_DungTopFloor));
  drawFigure(view, {left + 120, top + 24, 95, 17}, "sword", "Wins", std::to_string(run.wins));
  art::write(view, left, top + 51, "Found", art::asLabel);
  drawFinds(view, left, top + 63, run.finds);
  const char* verdict = isWon ? "You have made it to the top. Next time all its ways will lie differently."
                        : run.finds.empty() ? "The run has failed, and the chest stays shut."
                                            : "The run has failed, and the chest stays shut. You keep what you found.";
  art::writeParagraph(view, panel.x + 10, top + 143, 208, sorrow ? sorrow : verdict, art::asLabel, 11);
}
