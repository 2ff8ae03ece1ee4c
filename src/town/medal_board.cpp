// The medal board: a page for the achievements, and one for each tier of challenges.
#include "art/parts/window.h"
#include "data/rooms/menus.h"
#include "data/rooms/town.h"
#include "data/sounds/menus.h"
#include "frame/menu_room.h"
#include "modes/challenge_medal.h"
#include "stage/painter.h"
#include "town/achievements.h"

#include <algorithm>

using namespace art;

namespace {

constexpr art::Box board{6, 76, 526, 174};
constexpr int cellHeight = 41, lowerBar = 256;

struct Medal {
  std::string name, condition;
  bool isWon;
  std::function<const Sprite&()> picture; // painted when its page is first shown
};

std::string conditionOf(const Challenge& challenge)
{
  size_t foes = challenge.foes.size();
  std::string words = "Win this challenge: " + (foes == 1 ? "one foe" : std::to_string(foes) + " foes") + ", " +
                      std::string(challenge.OpLevel) + ".";
  if (challenge.isLocked()) return words + " The board offers it once " + challenge.lock.opensOnce + ".";
  return challenge.restriction.admits ? words + " " + challenge.restriction.text : words;
}

std::vector<Medal> medalsOn(int page)
{
  std::vector<Medal> medals;
  if (page == 0)
    for (const Achievement& a : allAchievements())
      medals.push_back({std::string(a.name), a.deed.words, a.isWon(), [&a]() -> const Sprite& { return a.picture(); }});
  for (const Challenge& c : allChallenges())
    if (c.tier == page)
      medals.push_back({c.title, conditionOf(c), c.isWon(), [&c]() -> const Sprite& { return medalOf(c, c.isWon()); }});
  return medals;
}

struct obj_Medal : Kind<obj_Medal, Button> {
  Medal medal;

  obj_Medal() { sound = snd_Click01; }
  void onTap() override
  {
    for (obj_Medal& other : all<obj_Medal>()) other.isChosen = &other == this;
  }
  void onArrival() override { onTap(); }
  void onDraw(Painter&) const override;

  bool isChosen = false;
};

void obj_Medal::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box cell = area();
  if (isChosen) drawCell(view, cell, Cell::Marked);
  painter.sprite(medal.picture(), 0, cell.x + cell.width / 2, cell.y + 23 + isPressed());
  if (!isChosen) return;
  writeTitle(view, 14, lowerBar + 9, medal.name, medal.isWon ? goldTitle : TitleStyle{});
  write(view, 14, lowerBar + 27, medal.condition, asLabel);
  drawLabel(view, 494, lowerBar + 5, medal.isWon ? "Won" : "Not yet", medal.isWon ? Green : Navy,
            medal.isWon ? "check" : "lock");
}

struct obj_Medal_Board : Kind<obj_Medal_Board> {
  obj_Medal_Board() { pinned = true, depth = 10; }
  void onCreate() override;
  void onDraw(Painter&) const override;

private:
  void open(int page);
  std::vector<Ref<obj_Text_Button>> tabs;
};

void obj_Medal_Board::onCreate()
{
  long wonInAll = 0, medalsInAll = 0;
  for (int page = 0, left = board.x; page <= tierCount; page++) {
    std::vector<Medal> medals = medalsOn(page);
    long won = std::ranges::count_if(medals, &Medal::isWon);
    wonInAll += won, medalsInAll += long(medals.size());
    int width = page ? 79 : 111;
    auto& tab = create<obj_Text_Button>(left, 46);
    tab.setSize(width, 25);
    tab.words = (page ? "Rank " + std::string(numeralOf(page)) : "Achievements") + "  " + std::to_string(won) + "/" +
                std::to_string(medals.size());
    tab.action = [this, page] { open(page); };
    tabs.push_back(tab);
    left += width + 4;
  }
  oldest<obj_Menu>()->note = std::to_string(wonInAll) + " of " + std::to_string(medalsInAll);
  open(0);
}

void obj_Medal_Board::open(int page)
{
  for (int i = 0; i < int(tabs.size()); i++) tabs[size_t(i)]->ramp = i == page ? Orange : Navy;
  for (obj_Medal& old : all<obj_Medal>()) old.remove();
  constexpr int rows = 4, cellWidth = 40;
  std::vector<Medal> medals = medalsOn(page);
  int columns = (int(medals.size()) + rows - 1) / rows, across = (board.width - 16) / columns;
  int left = board.x + (board.width - (columns - 1) * across - cellWidth) / 2;
  for (int i = 0; Medal & medal : medals) {
    auto& cell = create<obj_Medal>(left + i % columns * across, board.y + 5 + i / columns * cellHeight);
    cell.setSize(cellWidth, cellHeight);
    cell.medal = std::move(medal);
    i++;
  }
}

void obj_Medal_Board::onDraw(Painter& painter) const
{
  drawPanel(painter.picture(), board);
  for (const obj_Medal& cell : all<obj_Medal>())
    if (cell.isChosen) return;
  write(painter.picture(), 14, lowerBar + 18, "Tap a medal to read its name and what it takes.", asLabel);
}

}

const Room room_Achievements = define<room_Achievements>(
    menuRoom({.title = "Medals", .BackRoom = room_Database, .track = BGM_Bios, .lowerBar = lowerBar},
             {.pieces = {at<obj_Medal_Board>(0, 0)}}));
