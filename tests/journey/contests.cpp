// The board of challenges, and the Infinity Tower.
#include "battle/strength.h"
#include "data/rooms/modes.h"
#include "frame/list.h"
#include "frame/popups.h"
#include "journey/partner.h"
#include "journey/ways.h"
#include "modes/board.h"
#include "modes/endless.h"

namespace journey {

namespace {

// How much of its health the partner would lose, as one guesses it from the numbers on both sides.
double tollOf(const Challenge& challenge)
{
  auto blow = [](const Creature& hitter, const Creature& target, double least) {
    constexpr double perLevel = 50;
    const battle::Strength own = battle::strengthWith(hitter, battle::advantageOver(hitter, target));
    double attack = (own.attack + own.specialAttack) / 2 + perLevel * hitter.level;
    double defence = (target.def + target.spdef) / 2 + perLevel * target.level;
    return std::max(attack / 10, least) * attack / (attack + defence);
  };
  constexpr double blowsAgainstGiant = 34; // at most
  constexpr double blowsTaken = 1. / 6; // for each that is dealt
  double toll = 0;
  for (int fight = 0; fight < int(challenge.foes.size()); fight++) {
    const Creature foe = challenge.opponent(fight);
    toll += foe.maxhp / blow(partner(), foe, foe.maxhp / blowsAgainstGiant) * blow(foe, partner(), 0) / partner().maxhp;
  }
  return toll * blowsTaken;
}

void tapCard(int row)
{
  const Ref<obj_List> board = oldest<obj_List>();
  const Box frame = board->box();
  const Spot middle{(frame.left + frame.right) / 2, (frame.top + frame.bottom) / 2};
  auto gap = [&] { return board->boxOf(row).y + board->boxOf(row).height / 2 - middle.y; };
  const double reach = (frame.bottom - frame.top) / 2 - 10;
  for (int strokes = 0; std::abs(gap()) > reach; strokes++) {
    if (strokes == 10) throw Stuck("The board does not scroll");
    const double stroke = std::clamp(gap() / 2, -reach, reach);
    drag({middle.x, middle.y + stroke}, [&] { return Spot{middle.x, middle.y - stroke}; });
  }
  tap(Spot{middle.x, middle.y + gap()});
}

void enter(const Challenge& challenge)
{
  recover();
  if (isIn(room_Select_Challenge)) goHome(); // its cards may be old ones
  goTo(room_Select_Challenge);
  const std::vector<const Challenge*> cards = challengesOnOffer();
  const auto card = std::ranges::find(cards, &challenge);
  if (card == cards.end() || save->DesafioTimer > boardPause - 3 * second) return; // it has just been drawn anew
  tapCard(int(card - cards.begin()));
  attend();
}

}

bool isOnBoard(int challenge)
{
  return canGoTo(room_Select_Challenge) && std::ranges::count(challengesOnOffer(), challenge, &Challenge::id);
}

Result winMedal(int id)
{
  constexpr int tries = 3;
  const Challenge& challenge = *findChallenge(id);
  for (int tried = 0; !challenge.isWon(); tried++) {
    if (!isOnBoard(id)) return {challenge.title + " on the board"};
    if (!challenge.admits(partner())) return {"a partner for " + challenge.title + ": " + challenge.restriction.text};
    if (save->Money < challenge.fee) return {"the fee for " + challenge.title};
    if (tried == tries) return {"a win in " + challenge.title};
    enter(challenge);
  }
  return {};
}

bool tryChallenge()
{
  constexpr double bearable = 0.5, bitsForEachLevel = 60; // of a fight that is worth the while
  if (!canGoTo(room_Select_Challenge) || !partner().isCreature()) return false;
  const Challenge* best = nullptr;
  auto worth = [](const Challenge& one) { return std::pair(!one.isWon(), one.reward - one.fee); };
  for (const Challenge* card : challengesOnOffer()) {
    bool paysWell = card->reward - card->fee > bitsForEachLevel * partner().level * double(card->foes.size());
    if (!card->admits(partner()) || card->fee > save->Money / 2 || (card->isWon() && !paysWell)) continue;
    if (tollOf(*card) < bearable && (!best || worth(*card) > worth(*best))) best = card;
  }
  if (best) enter(*best);
  return best;
}

Result runEndless()
{
  constexpr double firstFee = 5000;
  if (!canGoTo(room_Infinity_Mode)) return {"the Infinity Tower"};
  if (save->Money < std::max(save->InfinityFee, firstFee)) return {"the fee of the Infinity Tower"};
  recover();
  goTo(room_Infinity_Mode);
  const long end = now() + longestErrand;
  push("Climb!");
  for (attend(); isIn(room_Infinity_PitStop) && !Popup::top(); attend()) {
    wait(3 * second);
    if (now() > end) {
      push("Leave");
      push("Leave"); // for sure
      continue;
    }
    if (partner().hp < 0.8 * partner().maxhp && save->Money >= healingPrice) push("Heal for");
    push("Go on");
  }
  wait(4 * second); // the leaderboard
  closeWindows();
  return {};
}

}
