// The entrance of the Infinity Tower, and the rest stop on the way up.
#include "art/scene/landscape.h"
#include "art/scene/tower.h"
#include "art/signs/tokens.h"
#include "battle/fighter.h"
#include "data/items.h"
#include "data/pictures/icons.h"
#include "data/rooms/modes.h"
#include "data/sounds/battle.h"
#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "modes/endless.h"
#include "modes/leaderboard.h"
#include "modes/lobby.h"
#include "stage/painter.h"
#include "state/session.h"

using namespace art;

namespace {

constexpr art::Box towerPanel{6, 50, 150, 198}, middlePanel{162, 50, 262, 198};

void drawTowerPanel(Image& view, int floor)
{
  drawPanel(view, towerPanel);
  drawTower(view, inner(towerPanel, 5), floor, wantsLessMotion() ? 0 : int(stage->steps()));
}

// ---- the entrance ---------------------------------------------------------------------------------------------------

struct obj_Tower_Entrance : Kind<obj_Tower_Entrance> {
  obj_Tower_Entrance() { pinned = true, depth = 10; }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    drawTowerPanel(view, 0);
    drawWindow(view, middlePanel, "Who climbed highest");
    drawLeaderboard(view, middlePanel.x + 6, middlePanel.y + 23, middlePanel.width - 12);
    drawSidePanel(view, upperSidePanel, "bag", "A prize every", std::to_string(WavesTilPrize) + " waves");
    drawSidePanel(view, lowerSidePanel, "flag", "Entry fee", grouped(long(save->InfinityFee)) + " Bits");
    writeHint(view, "Foes of level 85 and more, one after another, without healing.",
              "The first defeat ends the run. Prizes are yours to keep.");
  }
};

void openEntrance()
{
  session->CanRecover = true;
  openTower();
  auto& start = create<obj_Text_Button>(416, 263);
  start.setSize(116, 30);
  start.words = "Climb!", start.sign = "sword", start.ramp = Red;
  start.isMarked = true;
  start.opensUnderHand = true; // one Enter too many on the way here would pay the fee
  start.action = startEndlessRun;
}

// ---- the rest stop --------------------------------------------------------------------------------------------------

struct obj_Rest_Stop : Kind<obj_Rest_Stop> {
  const EndlessRun run = *session->endless; // as it came here
  const int place = placeFor(run.InfinityWaves);
  const std::string goal = nextGoal();

  obj_Rest_Stop() { pinned = true, depth = 10; }
  void onDraw(Painter&) const override;

private:
  std::string nextGoal() const;
  void drawPrize(Image&) const;
};

std::string obj_Rest_Stop::nextGoal() const
{
  if (place == 1) return "Nobody has ever climbed this high.";
  int above = place ? place - 1 : leaderboardPlaces;
  long more = long(save->Leaderboard[above]) - run.InfinityWaves + 1;
  const std::string& name = save->WinnerName[above];
  return "Win " + grouped(more) + " more to pass " + (name == save->KeplarName ? "yourself" : name) + ".";
}

void obj_Rest_Stop::drawPrize(Image& view) const
{
  int left = middlePanel.x + 8, width = middlePanel.width - 16, y = middlePanel.y + 130;
  const Item& gift = *findItem(run.gift.item);
  drawStrip(view, {left, y, width, 40});
  drawCell(view, {left + 2, y + 7, 26, 26}, itemIcon(gift.id), run.gift.count > 1 ? run.gift.count : 0, Cell::Marked);
  write(view, left + 34, y + 5, gift.name, asLevel);
  writeParagraph(view, left + 34, y + 17, width - 38, gift.description, asLabel);
  drawStrip(view, {left, y + 43, width, 17});
  drawToken(view, left + 10, y + 47, Token::Coin);
  write(view, left + 34, y + 48,
        grouped(bitsForEachWave) + " Bits for each of " + std::to_string(WavesTilPrize) + " waves", asLabel);
  write(view, left + width - 6, y + 48, "+ " + grouped(bitsForEachWave * WavesTilPrize), asPrice);
}

void obj_Rest_Stop::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const Creature& own = save->active();
  drawTowerPanel(view, run.InfinityWaves);
  drawWindow(view, middlePanel, std::to_string(run.InfinityWaves) + " waves won. Here is your prize!", Gold);
  const Sprite& cheering = battle::pictureOf(own.vekk, own.Skin, "win");
  drawLandscape(view, {middlePanel.x + 9, middlePanel.y + 26, middlePanel.width - 18, 98},
                landscapeCalled("D_Dungeon03"), cheering, double(stage->steps()) * 0.15);
  drawPrize(view);
  drawSidePanel(view, upperSidePanel, "bag", "Next prize", "Wave " + std::to_string(run.InfinityWaves + WavesTilPrize));
  drawSidePanel(view, lowerSidePanel, "flag", "Your place", place ? std::to_string(place) : "None yet");
  writeParagraph(view, 14, 268, 150, goal, asLabel, 12);
}

void askToLeave()
{
  ask({.title = "Leave the tower?",
       .words = "The run ends here, and its waves are counted.",
       .note = "You keep your prizes.",
       .yes = "Leave",
       .no = "Stay",
       .onYes = endRun});
}

void heal()
{
  if (!payFee(healingPrice)) return;
  save->active().hp = save->active().maxhp;
  PlaySoundFX(snd_magic);
}

std::string whyNoHealing()
{
  return save->active().hp < save->active().maxhp ? "" : "Your creature is in full health.";
}

struct obj_Tower_Exit : Kind<obj_Tower_Exit, obj_Back_Button> {
  obj_Tower_Exit() { sound = snd_Click06; }
  void onTap() override { askToLeave(); }
};

void openRestStop()
{
  if (!session->endless) return stage->enter(room_Infinity_Mode);
  oldest<obj_Back_Button>()->remove();
  create<obj_Tower_Exit>(6, 6);
  create<obj_Rest_Stop>(0, 0);
  textButton({178, 263, 76, 30}, "Leave", Orange, askToLeave)();
  textButton({262, 263, 146, 30}, "Heal for " + grouped(healingPrice) + " Bits", Blue, heal, whyNoHealing)();
  auto& onward = create<obj_Text_Button>(416, 263);
  onward.setSize(116, 30);
  onward.words = "Go on", onward.sign = "sword", onward.ramp = Green;
  onward.isMarked = true;
  onward.opensUnderHand = true; // where the attacks were: a hand that is still fighting would leave nobody healed
  onward.action = startWave;
  PlaySoundFX(snd_Give_Item);
}

}

const Room room_Infinity_Mode = define<room_Infinity_Mode>(lobby(
    "Infinity Tower", room_Select_Battle_Mode, {.pieces = {at<obj_Tower_Entrance>(0, 0)}, .start = openEntrance}));

const Room room_Infinity_PitStop =
    define<room_Infinity_PitStop>(lobby("Rest stop", room_Infinity_Mode, {.start = openRestStop}));
