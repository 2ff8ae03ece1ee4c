// The board of challenges: a column of cards, and beside it the time to the next draw and the medals won.
#include "art/parts/medals.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/signs/tokens.h"
#include "battle/screen/room.h"
#include "data/pictures/encyclopedia.h"
#include "data/rooms/modes.h"
#include "frame/list.h"
#include "modes/board.h"
#include "modes/challenge_medal.h"
#include "modes/gauntlet.h"
#include "modes/lobby.h"
#include "stage/painter.h"
#include "state/medals.h"

#include <algorithm>

using namespace art;

namespace {

constexpr int cardWidth = 376, cardHeight = 48, cardStep = 51, cardsInView = 4;
constexpr double notchesOfBar = 189 / 20.; // of the wheel, from end to end

void drawShapes(Image& view, art::Box band, const Challenge& challenge, Ramp ramp)
{
  Image row(band.width, band.height);
  int x = 26;
  for (int species : challenge.shapes()) { // each has a light edge, which parts it from the one behind
    const Image& body = speciesShape(species);
    int left = x - body.width / 2, top = band.height - body.height;
    Image edge = silhouette(body, colour(ramp, Light));
    for (auto [right, down] : {std::pair{-1, 0}, {1, 0}, {0, -1}}) row.draw(edge, left + right, top + down);
    row.draw(silhouette(body, night), left, top);
    x += 17;
  }
  view.draw(row, band.x, band.y);
}

void drawCardHead(Image& view, art::Box card, const Challenge& challenge, Colour shadow)
{
  drawSign(view, card.x + 7, card.y + 4, "flag", white, shadow);
  write(view, card.x + 20, card.y + 5, challenge.title, {.shadow = shadow});
  int width = textFont.width(challenge.OpLevel) + 8;
  drawStrip(view, {card.x + 240 - width, card.y + 3, width, 11});
  write(view, card.x + 236, card.y + 5, challenge.OpLevel, asLevelRight);
  writeTitle(view, card.x + 304, card.y + 3, grouped(challenge.reward), {paleGold, gold, Right});
  drawToken(view, card.x + 308, card.y + 4, Token::Coin);
}

void drawCardFoot(Image& view, art::Box card, const Challenge& challenge, Colour shadow)
{
  constexpr Colour missing = rgb(0xffb090);
  int y = card.y + 37;
  bool isAdmitted = challenge.admits(save->active());
  write(view, card.x + 7, y, "Entry fee", {.shadow = shadow});
  write(view, card.x + 104, y, grouped(challenge.fee),
        {save->Money >= challenge.fee ? paleGold : missing, Right, shadow});
  write(view, card.x + 120, y, "Restriction", {.shadow = shadow});
  drawSign(view, card.x + 178, y - 1, isAdmitted ? "check" : "cross", isAdmitted ? metColour : missing, shadow);
  write(view, card.x + 191, y, challenge.restriction.text, {isAdmitted ? white : missing, Left, shadow});
  if (challenge.SpXpReward == Family::None) return;
  write(view, card.x + 355, y, "+" + std::to_string(challenge.SpXpMultiplier), {paleGold, Right, shadow});
  drawTile(view, card.x + 358, y - 4, challenge.SpXpReward);
}

// The field that always comes back, and what makes a row of fights hard.
std::string ruleOf(const Challenge& challenge)
{
  std::string words(battle::fieldName(challenge.rule.field));
  if (challenge.foes.size() > 1) words += words.empty() ? "No healing in between" : ", no healing in between";
  return words;
}

void drawCard(Image& view, art::Box card, const Challenge& challenge, State state)
{
  Ramp ramp = rampOfTier(challenge.tier);
  Colour shadow = colour(ramp, Outline);
  Plate plate = plateOf(ramp);
  if (state == State::Selected) plate.outline = plate.light = plate.dark = gold;
  drawPlate(view, card, plate);
  art::Box band{card.x + 2, card.y + 15, card.width - 4, 19};
  view.fill(band.x, band.y, band.width, band.height, colour(ramp, Base));
  view.fill(band.x, band.y, band.width, 1, colour(ramp, Light));
  view.fill(band.x, band.y + band.height, band.width, 12, colour(ramp, Deep));
  drawShapes(view, band, challenge, ramp);
  write(view, card.x + 274, card.y + 21, ruleOf(challenge), {white, Right, colour(ramp, Deep)});
  drawPlate(view, {card.x + 281, card.y + 17, 26, 15}, goldBadge);
  write(view, card.x + 294, card.y + 21, numeralOf(challenge.tier), {gold, Centre});
  drawCardHead(view, card, challenge, shadow);
  drawCardFoot(view, card, challenge, shadow);
  if (challenge.isWon()) drawDoneStamp(view, card.x + 337, card.y + 18);
  if (const MedalWish* wish = wishFor(challenge.id)) {
    write(view, card.x + 342, card.y + 16, "Medal for", {white, Centre, colour(ramp, Deep)});
    writeOutlined(view, card.x + 342, card.y + 26, wish->whose, {gold, Centre});
  }
  if (state == State::Pressed) shade(view, inner(card, 1), night, 0.35);
}

// The cards stay as they were when the room was entered, also if the board is drawn anew meanwhile.
struct obj_ChallengeHUD : Kind<obj_ChallengeHUD, obj_List> {
  const std::vector<const Challenge*> cards = challengesOnOffer();

  void onCreate() override;
  void onRoomEnd() override { session->ChalBar_Y = offset(); }
};

void obj_ChallengeHUD::onCreate()
{
  rows = int(cards.size()), rowStep = cardStep, gap = cardStep - cardHeight;
  setSize(cardWidth, cardsInView * cardStep - gap);
  actsAtOnce = opensUnderHand = true; // whoever still taps where the menu or a result was would pay a fee
  drawRow = [this](Image& view, art::Box box, int row, State state) {
    drawCard(view, box, *cards[size_t(row)], state);
  };
  onUse = [this](int row) { startGauntlet(*cards[size_t(row)]); };
  obj_Scroll_Bar& bar = addBar({411, int(y), 7, int(yscale)});
  scrollTo(session->ChalBar_Y);
  bar.notch = bar.most / notchesOfBar;
}

struct obj_Board_Notes : Kind<obj_Board_Notes> {
  obj_Board_Notes() { pinned = true; }
  void onDraw(Painter&) const override;
};

void drawMedalCount(Image& view, art::Box panel)
{
  auto table = allChallenges();
  long won = std::ranges::count_if(table, &Challenge::isWon);
  long fresh = std::ranges::count(oldest<obj_ChallengeHUD>()->cards, false, &Challenge::isWon);
  drawPanel(view, panel);
  write(view, panel.x + 8, panel.y + 9, "Medals", asLabel);
  write(view, panel.x + panel.width - 8, panel.y + 9, std::to_string(won) + "/" + std::to_string(table.size()),
        asLevelRight);
  drawGauge(view, {panel.x + 7, panel.y + 21, panel.width - 14, 9}, double(won) / double(table.size()), Gold);
  write(view, panel.x + 8, panel.y + 35, fresh ? std::to_string(fresh) + " new on offer" : "None new on offer",
        asLabel);
}

void obj_Board_Notes::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  int seconds = (save->DesafioTimer + 29) / 30;
  std::string time = std::to_string(seconds / 60) + (seconds % 60 < 10 ? ":0" : ":") + std::to_string(seconds % 60);
  if (challengesOnOffer() == oldest<obj_ChallengeHUD>()->cards)
    drawSidePanel(view, upperSidePanel, "clock", "New board in", time);
  else drawSidePanel(view, upperSidePanel, "clock", "New cards:", "Come in again");
  drawMedalCount(view, lowerSidePanel);
  writeHint(view, "You fight every foe of a card in a row, without a rest between them.",
            "Tap a card to pay its fee. A win brings Bits, a medal and often points for evolving.");
}

}

const Room room_Select_Challenge =
    define<room_Select_Challenge>(lobby("Challenges", room_Select_Battle_Mode,
                                        {.pieces = {at<obj_ChallengeHUD>(24, 49), at<obj_Board_Notes>(0, 0)},
                                         .start = [] { session->CanRecover = false; }}));
