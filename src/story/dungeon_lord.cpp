#include "story/dungeon_lord.h"

#include "data/sources.h"
#include "frame/popups.h"
#include "frame/unclaimed.h"
#include "state/inventory.h"
#include "world/dungeon/events.h"
#include "world/wild_finds.h"

namespace story {

namespace {

constexpr int levelOfCopy = 50;

// A game that is closed meanwhile finds these in the bag: the price of data not yet taken, the prize of a won duel.
class Owed final : Unclaimed {
public:
  explicit Owed(Goods goods) : goods(goods) {}

private:
  void claim() const override
  {
    for (int i = 0; i < goods.count; i++) scr_itempick(goods.item);
  }
  Goods goods;
};

Act<bool> barter(Npc& me, const DungeonLord& lord)
{
  const CharmTrade& trade = *lord.trade;
  const Goods price{trade.charms, dungeonCharm};
  const std::string deal = std::to_string(price.count) + " Dungeon Charms for a " + lord.who.speaker.label() + " Data";
  const Choice question{deal.c_str(), "I'm not interested."};
  bool isAgreed = co_await me.say(trade.offer, question);
  if (!isAgreed) co_await me.say(trade.declined);
  if (!isAgreed || !me.hasRoomForData() || !me.handOver(price)) co_return false;

  const Owed deposit(price);
  co_await me.say(trade.paid);
  co_await me.say(trade.parting);
  co_await me.giveData(lord.foe.species, levelOfCopy);
  co_return true;
}

}

Act<bool> challenge(Npc& me, const Challenge& words)
{
  bool isAccepted = co_await me.say(words.lines, words.question);
  if (isAccepted && whyNoBattle().empty()) co_return true;
  if (isAccepted) {
    tell("Not now", whyNoBattle());
  } else if (!words.instead.empty()) {
    const Lines& reply = oneOf(words.instead);
    co_await me.say(reply);
  }
  co_return false;
}

Act<Outcome> DungeonLord::fight(Npc& me, const Opponent& opponent) const
{
  const Opponent& form = opponent;
  co_await me.say(accepted);
  Outcome outcome = co_await me.battle(form);
  if (outcome.isLost) co_await me.say(keplarLost);
  co_return outcome;
}

Act<> DungeonLord::concede(Npc& me) const
{
  me.settle();
  if (onWin) onWin();
  std::optional<Owed> promise(prize);
  co_await me.say(keplarWon);
  promise.reset();
  if (!prize.count) co_return;
  me.gift(prize);
  co_await me.say(withPrize);
}

Act<Outcome> DungeonLord::duel(Npc& me, const Challenge& words) const
{
  me.expect(foe);
  bool isAccepted = co_await challenge(me, words);
  if (!isAccepted) co_return Outcome{};
  Outcome outcome = co_await fight(me, foe);
  if (outcome.isWon) co_await concede(me);
  co_return outcome;
}

Life DungeonLord::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  bool offersTrade = trade && trade->isOpen() && save->Mitem[dungeonCharm] >= trade->charms;
  const Challenge* due = &greeting;
  Outcome outcome;
  while (!outcome.isWon) {
    me.look(who.picture, who.speed);
    co_await me.tapped();
    if (hasStory && hasStory()) {
      outcome = co_await story(me, *this);
    } else if (std::exchange(offersTrade, false)) {
      if (co_await barter(me, *this)) break;
      continue;
    } else {
      outcome = co_await duel(me, *due);
    }
    if (outcome.isLost) due = &afterLoss;
    else if (due == &greeting) due = &again;
  }

  me.look(who.picture, who.speed);
  me.balloon(false);
  co_await me.holdUntil([] { return !exists<obj_OW_Item_Collect>(); });
  clearFloor();
}

}
