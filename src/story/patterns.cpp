#include "story/patterns.h"

#include "data/sounds/battle.h"
#include "frame/sound_switches.h"
#include "town/plan.h"
#include "town/store.h"

#include <algorithm>

namespace story {

namespace {

Act<> nextTap(Npc& me, const Who& who, const NotYet& notYet)
{
  while (true) {
    if (who.picture) me.look(who.picture, who.speed);
    co_await me.tapped();
    if (!notYet.isReady || notYet.isReady()) break;
    co_await me.say(notYet.lines);
  }
}

const NotYet ready;

// The engineer cheers and builds behind a curtain. What has grown in his own town is shown, then the view comes back.
Act<> celebrate(Npc& me, Business business)
{
  const town::BuildingRow& site = town::buildingOf(business);
  const bool isHere = &site.place.room == &stage->room();
  me.look("d675_win", 0.15);
  co_await me.arrival();
  co_await curtainFalls();
  PlaySoundFX(snd_stomp);
  me.look(keeperPicture(constructionSite), 0.4);
  if (isHere) lookAt(site.place.x, site.place.y - 20);
  town::raise(site.building);
  co_await curtainRises();
  if (!isHere) co_return;
  co_await me.steps(35);
  co_await pan(me, 30);
}

Act<> offerUpgrades(Npc& me)
{
  std::optional<Business> grown;
  openUpgrades([&grown](Business business) { grown = business; });
  co_await me.until([] { return !isStoreOpen(); });
  if (grown) co_await celebrate(me, *grown);
}
}

When during(Quest quest, double firstStep, double lastStep)
{
  return [=] { return quest.isAt(firstStep, lastStep); };
}

When from(Quest quest, double step)
{
  return [=] { return quest.hasReached(step); };
}

When after(Quest quest)
{
  return [=] { return quest.isClosed(); };
}

When hasBeaten(int opponents)
{
  return [=] { return save->EnemiesDefeated >= opponents; };
}

bool isCityFree() { return littleAdmirer.isClosed(); }
bool cityCounts(int residents) { return isCityFree() && save->City_NPC_count >= residents; }

Act<bool> receive(Npc& me, const Request& request)
{
  bool isOffered = co_await me.say(request.reminder, request.offer);
  if (isOffered && me.handOver(request.offer.goods)) co_return true;
  const Lines& reply = isOffered && !request.tooFew.empty() ? request.tooFew : request.declined;
  co_await me.say(reply);
  co_return false;
}

void join(Npc& me, Quest quest, const Joining& joins)
{
  quest = joins.step;
  if (joins.closes) quest.close();
  if (joins.gift.count) me.gift(joins.gift);
  me.join(joins.town, joins.people, joins.words);
}

Act<> build(Npc& me, town::Building building)
{
  const town::Point site = town::pointOf(building);
  co_await me.arrival();
  co_await curtainFalls();
  lookAt(site.x, site.y - 45); // below the name of the town
  town::raise(building);
  co_await curtainRises();
  co_await me.steps(20);
}

Life vendor(Actor& body)
{
  Npc me(body, 0, keeperPicture(body.ID.whole()), 0.4);
  body.verb = "Browse";
  while (co_await me.tapped()) {
    co_await me.until([] { return true; }); // the window holds the room by itself
    if (body.ID == Id(constructionSite)) co_await offerUpgrades(me);
    else openStore(body.ID.whole());
  }
}

void becomeVendor(Other me, int store)
{
  if (!me) return;
  auto& keeper = create<obj_Vendedor_Cidade>(me.x(), me.y());
  keeper.ID = store;
  keeper.xscale = me.find()->xscale;
  keeper.frame = me.find()->frame;
  keeper.sprite = pictureCalled(keeperPicture(store));
  keeper.live(vendor);
  me.vanish();
}

Talk firstTalk(Quest quest, Lines lines, int store)
{
  auto then = [quest, store](Npc& me) {
    quest.close();
    if (store) becomeVendor(me, store);
  };
  return {[quest] { return !quest.isClosed(); }, std::move(lines), then, true};
}

Talk hint(Quest quest, double step, double next, When isDue, Lines lines)
{
  auto when = [=] { return quest.isAt(step, step) && (!isDue || isDue()); };
  return {when, std::move(lines), [=](Npc&) { quest = next; }, true};
}

Talk service(std::function<Act<>(Npc&)> goesOn)
{
  return {.when = [] { return true; }, .lines = {}, .goesOn = std::move(goesOn)};
}

Life Talker::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  auto dueTalk = [this] { return std::ranges::find_if(talks, [](const Talk& talk) { return talk.when(); }); };
  me.news([this, dueTalk] { return dueTalk() != talks.end() && dueTalk()->isNews; });
  if (stays)
    me.always([this, &body, self = Other(me)] {
      if (!stays() && body.awaitsTap()) self.vanish();
    });
  while (true) {
    co_await nextTap(me, who, ready);
    if (auto talk = dueTalk(); talk != talks.end()) {
      if (!talk->lines.empty()) co_await me.say(talk->lines);
      if (talk->then) talk->then(me);
      if (talk->goesOn) co_await talk->goesOn(me);
    } else if (!smallTalk.empty()) {
      const Lines& lines = oneOf(smallTalk);
      co_await me.say(lines);
    }
  }
}

Life Shopkeeper::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  if (!quest.isClosed()) {
    me.balloon(true);
    co_await nextTap(me, who, ready);
    co_await me.say(welcome);
    quest.close();
  }
  becomeVendor(me, store);
}

Life Joiner::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  co_await nextTap(me, who, notYet);
  if (talked) quest = *talked;
  co_await me.say(lines);
  join(me, quest, joins);
}

Life Errand::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  do {
    co_await nextTap(me, who, notYet);
    if (quest == 0) {
      quest = 1;
      co_await me.say(asks);
    } else if (quest == 1) {
      if (co_await receive(me, request)) quest = 2;
    }
  } while (quest < 2);
  co_await me.say(thanks);
  join(me, quest, joins);
}

Life Duellist::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  while (true) {
    co_await nextTap(me, who, notYet);
    const Lines& opening = quest == 0 ? challenge : quest == 1 || afterLoss.empty() ? again : afterLoss;
    if (quest == 0) quest = 1;
    if (!co_await me.say(opening, duel)) {
      co_await me.say(declined);
      continue;
    }
    quest = 2;
    co_await me.say(accepted);
    Outcome outcome = co_await me.battle(duel.foe, lastMoment);
    if (outcome.isWon) break;
    if (outcome.isLost) co_await me.say(keplarLost);
  }
  co_await me.say(keplarWon);
  join(me, quest, joins);
}

Life Founder::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  me.news([this, asks = needsGoods(quest, asked)] { return isUrgent || asks(); });
  while (!quest.isClosed()) {
    co_await nextTap(me, who, ready);
    if (quest < asked) {
      quest = asked;
      co_await me.say(asks);
    } else if (quest > asked) {
      co_await me.say(opening);
      quest.close();
    } else if (co_await receive(me, request)) {
      quest = asked + 1;
      if (gift.count) me.gift(gift);
      co_await me.say(thanks);
      co_await build(me, building);
    }
  }
  becomeVendor(me, store);
}

}
