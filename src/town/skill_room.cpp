// The skill tree: a tab for each page, its nodes, and a card for the chosen one.
#include "art/easel.h"
#include "art/items/item.h"
#include "art/signs/signs.h"
#include "data/pictures/effects.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/town.h"
#include "frame/choice.h"
#include "frame/menu_cards.h"
#include "frame/menu_room.h"
#include "frame/news.h"
#include "frame/sound_switches.h"
#include "pet/hud.h"
#include "stage/painter.h"
#include "town/skill_tree.h"

#include <algorithm>
#include <ranges>

using namespace art;

namespace {

constexpr art::Box tree{6, 76, 296, 218}, card{308, 76, 224, 218};
constexpr int nodeSize = 32, treeLeft = tree.x + 4, treeTop = tree.y + 6;
constexpr int rowStep = 63, firstRail = 70; // rails join the rows

const Image& pictureOf(const SkillNode& node, int size)
{
  auto describe = [&] {
    return SpriteRow{.size = {size, size},
                     .paint = [&node, size](Image& image, int) { image = drawItem(easel(), node.picture, size); }};
  };
  return keptSprite("skill " + std::string(node.picture) + " " + std::to_string(size), describe).picture(0).image;
}

void drawCentred(Image& view, art::Box box, const Image& picture)
{
  view.draw(picture, box.x + (box.width - picture.width) / 2, box.y + (box.height - picture.height) / 2);
}

struct obj_Skill_Tree : Kind<obj_Skill_Tree> {
  const SkillNode* chosen = nullptr;

  obj_Skill_Tree() { pinned = true, depth = 10; }
  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void open(int page);
  void learn();
  void drawRails(Image&) const;
  void drawCard(Painter&) const;

  std::vector<Ref<obj_Text_Button>> tabs;
  Ref<obj_Text_Button> learns;
  Timer sparkles{this};
};

struct obj_Skill_Node : Kind<obj_Skill_Node, Choice> {
  const SkillNode* node = nullptr;

  obj_Skill_Node() { setSize(nodeSize, nodeSize); }
  void choose() override { oldest<obj_Skill_Tree>()->chosen = node; }
  bool isChosen() const override { return oldest<obj_Skill_Tree>()->chosen == node; }
  void onDraw(Painter&) const override;
};

void obj_Skill_Node::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box place = area();
  bool isLearned = node->isLearned(), isLocked = !isLearned && !node->waitsFor().empty();
  if (isChosen()) drawGoldFrame(view, place);
  write(view, place.x + nodeSize / 2, place.y + nodeSize + 5, node->name,
        {isChosen() ? gold
         : isLocked ? labelColour
                    : white,
         Centre});
  place.y += isPressed();
  drawPlate(view, place, isLearned ? plateOf(Teal) : isLocked ? trough : plateOf(Navy));
  const Image& picture = pictureOf(*node, 26);
  drawCentred(view, place, isLocked ? silhouette(picture, rim) : picture);
  int right = place.x + nodeSize, foot = place.y + nodeSize - 10;
  if (isLearned) drawOutlinedSign(view, right - 9, foot, "check", metColour, night);
  else if (isLocked) drawOutlinedSign(view, right - 10, foot, "lock", labelColour, night);
  else
    writeOutlined(view, right - 2, foot + 1, std::to_string(node->price()),
                  {node->whyNot().empty() ? gold : notMetColour, Right});
}

void obj_Skill_Tree::onCreate()
{
  for (int page = 0; page < int(std::size(skillPages)); page++) {
    auto& tab = create<obj_Text_Button>(tree.x + page * 106, 46);
    tab.setSize(102, 25);
    tab.action = [this, page] { open(page); };
    tabs.push_back(tab);
  }
  learns = create<obj_Text_Button>(card.x + 10, card.y + card.height - 40);
  learns->setSize(card.width - 20, 30);
  learns->ramp = Green;
  Choice::makeActor(*learns);
  learns->opensUnderHand = true; // where the way to the skills was
  learns->refuses = [this] { return chosen->whyNot(); };
  learns->action = [this] { learn(); };
  open(0);
  onStep();
}

void obj_Skill_Tree::open(int page)
{
  for (obj_Skill_Node& old : all<obj_Skill_Node>()) old.remove();
  chosen = nullptr;
  for (const SkillNode& node : allSkillNodes()) {
    if (node.Page != page) continue;
    auto& button = create<obj_Skill_Node>(treeLeft + node.XX, treeTop + node.YY);
    button.node = &node;
    button.actor = *learns;
    if (!chosen || (chosen->isLearned() && !node.isLearned())) chosen = &node;
  }
}

void obj_Skill_Tree::learn()
{
  chosen->learn();
  sparkles = 24;
  PlaySoundFX(snd_LevelUp);
}

void obj_Skill_Tree::onStep()
{
  for (int page = 0; Ref<obj_Text_Button> tab : tabs) {
    int nodes = 0, learned = 0;
    for (const SkillNode& node : allSkillNodes())
      if (node.Page == page) nodes++, learned += node.isLearned();
    tab->words = std::string(skillPages[page]) + "  " + std::to_string(learned) + "/" + std::to_string(nodes);
    tab->ramp = page++ == chosen->Page ? Orange : Navy;
  }
  learns->words = chosen->isLearned() ? "Learned" : "Learn for " + std::to_string(chosen->price()) + " points";
}

// Any node above a rail opens all below it.
void obj_Skill_Tree::drawRails(Image& view) const
{
  for (int row : {2, 3}) {
    int rail = treeTop + firstRail + (row - 2) * rowStep, left = viewWidth, right = 0;
    Colour tone = isRowOpen(chosen->Page, row) ? gold : rim;
    for (const SkillNode& node : allSkillNodes()) {
      if (node.Page != chosen->Page || node.row < row - 1 || node.row > row) continue;
      int middle = treeLeft + node.XX + nodeSize / 2 - 1, top = treeTop + node.YY, belowName = top + nodeSize + 15;
      left = std::min(left, middle), right = std::max(right, middle);
      if (node.row == row) view.fill(middle, rail, 2, top - rail, tone);
      else if (belowName < rail) view.fill(middle, belowName, 2, rail - belowName, node.isLearned() ? gold : rim);
    }
    view.fill(left, rail, right - left + 2, 2, tone);
  }
}

void obj_Skill_Tree::drawCard(Painter& painter) const
{
  Image& view = painter.picture();
  bool isLearned = chosen->isLearned();
  drawWindow(view, card, chosen->name, isLearned ? Teal : Orange);
  art::Box shelf{card.x + 10, card.y + 26, 72, 72};
  drawPlate(view, shelf, isLearned ? plateOf(Teal) : trough);
  drawCentred(view, {shelf.x, shelf.y - int(stage->steps() / 15 % 2) * 2, 72, 72}, pictureOf(*chosen, 56));
  writeParagraph(view, shelf.x + 80, shelf.y + 4, card.width - 100, chosen->text, {}, 12);
  if (sparkles.runs() && isLearned)
    for (int i = 0; i < 8; i++) {
      double far = 44 - sparkles * 1.4, turn = i * 0.785;
      painter.sprite(spr_Sparkle, (24 - sparkles) / 4., shelf.x + 36 + std::cos(turn) * far,
                     shelf.y + 36 + std::sin(turn) * far);
    }

  int y = card.y + 112;
  auto line = [&](std::string_view words, bool isMet) {
    drawStrip(view, {card.x + 10, y, card.width - 20, 22});
    drawSign(view, card.x + 17, y + 7, isMet ? "check" : "cross", isMet ? metColour : notMetColour);
    write(view, card.x + 33, y + 8, words, asLabel);
    y += 26;
  };
  if (isLearned) return line("Always at work, for all your creatures", true);
  std::string first = chosen->waitsFor();
  line(first.empty() ? "Open to you" : "Needs " + first, first.empty());
  line("Takes " + std::to_string(chosen->price()) + " points, you have " + grouped(save->TS_Points),
       save->TS_Points >= chosen->price());
}

void obj_Skill_Tree::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  std::string points = grouped(save->TS_Points) + (save->TS_Points == 1 ? " skill point" : " skill points");
  int width = textFont.width(points) + 24;
  drawPlate(view, {moneyRight - width, moneyTop, width, 15}, badge);
  write(view, moneyRight - 17, moneyTop + 4, points, asLevelRight);
  drawSign(view, moneyRight - 14, moneyTop + 3, "star", gold);
  drawPanel(view, tree);
  drawRails(view);
  drawCard(painter);
}

// Since the Keplar has first risen. Whoever saves up for a dearer skill is left in peace.
bool awaitsLearning()
{
  auto isOpen = [](const SkillNode& node) { return !node.isLearned() && node.waitsFor().empty(); };
  auto isInReach = [](const SkillNode& node) { return node.whyNot().empty(); };
  auto open = allSkillNodes() | std::views::filter(isOpen);
  return save->PlayerLv > 1 && !open.empty() && std::ranges::all_of(open, isInReach);
}

// The way there, from the home on.
const Guest atHome(room_MainRoom, [] { showNews(homeWay(room_VekkVice), awaitsLearning); });
const Guest inDevice(room_VekkVice, [] { showNews(buttonCalled("Keplar"), awaitsLearning); });
const Guest atKeplar(room_Keplar_Info, [] { showNews(buttonCalled("Skills"), awaitsLearning); });

}

const Room room_Keplar_Skills = define<room_Keplar_Skills>(
    menuRoom({.title = "Skills", .BackRoom = room_Keplar_Info}, {.pieces = {at<obj_Skill_Tree>(0, 0)}}));
