// No skill can be had that does nothing: the same game is played with and without each, and something is measured.
#include "battle/behaviours/moves.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "growth/exercise.h"
#include "pet/care.h"
#include "player.h"
#include "state/item_use.h"
#include "state/leader_slots.h"
#include "state/quests.h"
#include "town/expeditions.h"
#include "town/skill_tree.h"
#include "world/dungeon/bugs.h"
#include "world/dungeon/contents.h"
#include "world/dungeon/run.h"
#include "world/land.h"
#include "world/map.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

#include <gtest/gtest.h>
#include <map>
#include <numeric>
#include <set>

namespace {

using battle::fight;
using Measure = std::function<double(Player&)>; // the more, the better for the Keplar

// Looks the creature up at each call, so a change made through it reaches the save itself.
Creature& own() { return save->active(); }
// Starts from 0. and not 0, so the sum is a double as a Measure returns.
double itemsOwned() { return std::accumulate(save->Mitem.begin(), save->Mitem.end(), 0.); }

// At least one item must fit, since the result is dereferenced unchecked.
template <class Fits> const Item& firstItem(Fits fits) { return *std::ranges::find_if(allItems(), fits); }

// Adds up what the calls return. Given a yes or no it counts the yeses, and callers that only want
// the repetition let it add zeros.
template <class Try> double sumOf(int times, Try one)
{
  double sum = 0;
  while (times-- > 0) sum += one();
  return sum;
}

// Plays one game from a fresh start and returns its figure. A test calls it twice, with and
// without the skill, and compares. Measures for which less is better return the negative, so the
// higher figure is the better one throughout.
double measured(const Measure& measure, const std::function<void()>& prepare)
{
  Player player(room_Keplar_Skills);
  own() = challengeOpponent(3, 30);
  // Out of reach, so no level gained on the way can blur the comparison.
  own().Maxxp = 1e9;
  save->ExtraVAR[Spare::NoAutosave] = 1;
  // Comes after the creature is set up, as some preparations change the creature and would
  // otherwise be overwritten.
  prepare();
  return measure(player);
}

// ---- fights ---------------------------------------------------------------------------------------------------------

// Up to the end of the countdown. The opponent only stands there.
battle::Fighter& enterFight(Player& player, BattleRequest request = {.opponent = challengeOpponent(28, 30)})
{
  // EXPECT and not ASSERT, because a fatal assertion can only be used in a function that returns
  // void.
  EXPECT_TRUE(startBattle(std::move(request)));
  EXPECT_TRUE(player.waitFor(room_Battle));
  fight->opponent->post = true;
  player.waitUntil([] { return !fight->player->waiting; });
  player.wait(2);
  return *fight->player;
}

void strike(battle::Fighter& hitter)
{
  // Hands the foe a finished blow of damage 1, with no move played and no collision needed. It is
  // removed straight after, so it cannot land a second time.
  auto& blow = create<battle::obj_Player_Mask>(0, 0);
  blow.strike = battle::Strike::hit, blow.maker = hitter, blow.damage = 1;
  hitter.foe->takeHit(blow);
  blow.remove();
}

// Reads one field of the gains, chosen by the member pointer. It calls the payment directly, so no
// battle has to be entered.
template <auto what> double gained(Player&) { return battle::payGains({.opponent = own()}, true).*what; }
double gauge(Player& player) { return enterFight(player).gauge; }

double knockedLoose(Player& player)
{
  battle::Fighter& fighter = enterFight(player);
  // What a single blow knocks loose depends on chance, so many are struck before the bag is
  // counted.
  for (int i = 0; i < 400; i++) strike(fighter);
  return itemsOwned();
}

double healthAfterWin(Player& player)
{
  // The fighter is set low and the foe to 0, which ends the fight as a win. The result is read
  // from the creature, so it shows what the fight hands back.
  enterFight(player).hp = 10;
  fight->opponent->hp = 0;
  player.wait(2);
  return own().hp;
}

void payManyFinds(Player& player)
{
  enterFight(player);
  session->Win = true;
  auto& leader = *oldest<battle::obj_Battle_CTRL>();
  // DropAmount is put back to 0 each time, so that every payment starts like the first one.
  for (int i = 0; i < 200; i++) leader.DropAmount = 0, battle::payFinds(leader);
}
double spoils(Player& player) { return payManyFinds(player), itemsOwned(); }
double recruits(Player& player)
{
  // Creatures that were there before count in both games alike and do not sway the comparison.
  return payManyFinds(player), std::ranges::count_if(save->slot, &Creature::isCreature);
}

// ---- maps -----------------------------------------------------------------------------------------------------------

template <class K> void removeAll()
{
  for (K& one : all<K>()) one.remove();
}

void enterEmptyMap(Player& player, const Room& room = room_Clear_Oasis)
{
  stage->enter(room);
  // One step lets the room put out its first creatures and items. They are then cleared away, so
  // that only later arrivals are counted.
  player.wait();
  removeAll<obj_Vekk_HUNT>();
  removeAll<obj_Wild_Item>();
}

// All of a kind that turn up, each taken away at once.
template <class K, class Worth> double arrivals(Player& player, int steps, Worth worth)
{
  return sumOf(steps, [&] {
    player.wait();
    double sum = 0;
    for (K& one : all<K>()) sum += worth(one);
    // Both kinds are cleared whichever one is counted, so the map stays empty and nothing that
    // stands around holds up the next arrival.
    removeAll<obj_Vekk_HUNT>();
    removeAll<obj_Wild_Item>();
    return sum;
  });
}
template <class K> double newOnes(Player& player)
{
  enterEmptyMap(player);
  return arrivals<K>(player, 30'000, [](K&) { return 1; });
}

// Sets a creature by hand on a free spot on land, so a test need not wait for one to turn up.
obj_Vekk_HUNT& wildOne(Player& player)
{
  enterEmptyMap(player);
  Spot spot = *freeSpot(false);
  auto& creature = create<obj_Vekk_HUNT>(spot.x, spot.y);
  // The huge CaptureLevel keeps it from being caught during the tests, and ImStoped keeps it where
  // it was put.
  creature.ini = 28, creature.CaptureLevel = 1e6, creature.ImStoped = true;
  player.wait();
  return creature;
}

// Casts a line and waits for the bite; returns how long that took.
int angle(Player& player)
{
  const Item& bait = firstItem([](const Item& item) { return item.hunt.fishing == 1; });
  Spot spot = *freeSpot(true);
  const Scene::View& view = stage->scene().view;
  // Exactly one bait for each cast, whatever the last cast left over.
  save->Mitem[bait.id] = 1;
  // The spot is in room coordinates and useGear takes them relative to the view, so the view's
  // corner is subtracted.
  useGear(bait, spot.x - view.x, spot.y - view.y);
  // The hook was created by the call above, so it is the newest instance and the last in the list.
  Instance& hook = *stage->scene().everyone().back();
  // The bite is recognised by its splash. A sound still playing from before would pass for it and
  // make the wait look like nothing.
  audio->stopAll();
  long cast = stage->steps();
  player.waitUntil([] { return audio->isPlaying(snd_water); });
  hook.onPress({});
  // Takes away what was pulled out, so the next cast finds the map as empty as this one did.
  removeAll<obj_Vekk_HUNT>();
  return int(stage->steps() - cast);
}

// ---- dungeons -------------------------------------------------------------------------------------------------------

template <class Box> double outOfBoxes(Player&)
{
  for (int i = 0; i < 30; i++) {
    auto& box = create<Box>(0, 0);
    // Starts at the opened frame, so a single step hands out the contents without the opening
    // being played.
    box.frame = Box::opened, box.frameSpeed = 1;
    box.onStep();
  }
  return itemsOwned();
}

void gather()
{
  // Each spot is fresh and used once; what they yield lands in the bag and in the run's finds.
  for (int i = 0; i < 200; i++) create<obj_GatheringSpot>(0, 0).use();
}

template <class K> double onFloors(Player& player)
{
  // Enters the dungeon room twelve times over and adds up how many of the kind stand there one
  // step after each entry.
  dungeonRun().D_DungTopFloor = 9;
  return sumOf(12, [&] {
    stage->enter(room_D_Dungeon);
    player.wait();
    return count<K>();
  });
}

// ---- what each skill is measured by ---------------------------------------------------------------------------------

double healthAtHome(Player& player)
{
  // From 0, so the figure is just what 120 steps at home give back. PowerNap uses the same stay
  // but reads Energy afterwards.
  own().hp = 0;
  stage->enter(room_MainRoom);
  player.wait(120);
  return own().hp;
}

// clang-format off
const std::map<Skill, Measure> skillMeasures = {
  {Skill::BusyLands, newOnes<obj_Vekk_HUNT>},
  {Skill::TreasureNose, newOnes<obj_Wild_Item>},
  {Skill::RareCompany, [](Player& p) {
     // As long as this quest is open no leader turns up, and both games would measure 0.
     quests::littleAdmirer.close();
     enterEmptyMap(p);
     // A leader is worth 1 and any other creature 0, which makes the sum a count of leaders. They
     // are rare, hence twice the steps that newOnes takes.
     return arrivals<obj_Vekk_HUNT>(p, 60'000, [](auto& c) { return c.species().stage == Growth::Leader; }); }},
  {Skill::PatientAngler, [](Player& p) { enterEmptyMap(p); return -sumOf(10, [&] { return angle(p); }); }},
  {Skill::LuckyLine, [](Player& p) {
     enterEmptyMap(p);
     sumOf(300, [&] { return angle(p); });
     // Finds with a smaller weight are rarer, so this counts how often the rarest fish of this map
     // was landed.
     return save->Mitem[std::ranges::min(fishHere(), {}, &Find::weight).item]; }},
  {Skill::SecondThrow, [](Player& p) {
     obj_Vekk_HUNT& creature = wildOne(p);
     // The creature cannot be caught, so all ten throws are made at the same one; the steps
     // between let each throw play out.
     for (int i = 0; i < 10; i++) creature.beCaught(firstItem([](auto& item) { return item.hunt.capture > 0; })), p.wait(32);
     return itemsOwned(); }},
  {Skill::SteadyHand, [](Player& p) { return -wildOne(p).oddsOf(1); }},
  {Skill::BigBang, [](Player& p) { obj_Vekk_HUNT& c = wildOne(p); blast({.harm = 20}, c.x, c.y); return c.MyDamage; }},
  {Skill::TastyBait, [](Player& p) {
     obj_Vekk_HUNT& guest = wildOne(p);
     auto& lure = create<obj_Hunt_Food>(guest.x, guest.y);
     lure.ID = firstItem([](auto& item) { return item.hunt.lure != Lure::None; }).id;
     // Counts the steps the food lasts: if it is gone after 250, the other 350 calls add nothing.
     // The most it can reach is 600.
     return sumOf(600, [&] { return !lure.isGone() && (lure.onStep(), true); }); }},
  {Skill::Forager, [](Player&) { sumOf(40, [] { return create<obj_ScrapData>(0, 0).onPress({}), 0; }); return itemsOwned(); }},
  {Skill::Foreman, [](Player&) {
     save->Money = 1e6;
     hire(ExpeditionKind::Logging);
     // The trip is over at once, and the roll of slot 6 is fixed so that this slot does not hang
     // on chance.
     save->Wood.Timer = 0, save->Wood.ODD[6] = 25;
     openExpedition(ExpeditionKind::Logging);
     return itemsOwned(); }},

  {Skill::GoodCook, [](Player&) { live(own(), 0, false); return -own().fome; }},
  {Skill::Playmate, [](Player&) { live(own(), 0, false); return -own().Bored; }},
  {Skill::KindHand, [](Player&) { Bond bond; stroke(own(), bond); return own().Friendship; }},
  {Skill::CoachsEye, [](Player&) { return aimAt(allExercises()[2], {}, 0).half; }},
  {Skill::Drill, [](Player&) { return reward(own(), allExercises()[2], {.points = 8}).after; }},
  {Skill::SecondWind, [](Player&) { payEffort(own()); return own().Energy; }},
  {Skill::PowerNap, [](Player& p) { own().Energy = 0; healthAtHome(p); return own().Energy; }},
  {Skill::GoodRest, healthAtHome},
  {Skill::FirstAid, [](Player&) { own().hp = 1; takeIn(own(), {.hp = 100}); return own().hp; }},

  {Skill::DeepPockets, gained<&battle::Gain::bits>},
  {Skill::Mentor, gained<&battle::Gain::xp>},
  {Skill::Kinship, gained<&battle::Gain::points>},
  {Skill::Shakedown, knockedLoose},
  {Skill::ScrapCollector, knockedLoose},
  {Skill::HardKnocks, knockedLoose},
  {Skill::KeenLooter, spoils},
  {Skill::DataKeeper, recruits},
  {Skill::Breather, healthAfterWin},
  {Skill::PepTalk, gauge},

  {Skill::Campfire, [](Player& p) { own().hp = 1; dungeonRun().D_Dung_Cur_Floor = 2; onFloors<obj_BugNest>(p); return own().hp; }},
  {Skill::Lockpick, [](Player&) { return -sumOf(200, [] { return create<obj_Dungeon_Chest>(0, 0).isTrapped; }); }},
  {Skill::FalseBottom, outOfBoxes<obj_Dungeon_Chest>},
  {Skill::Charmer, outOfBoxes<obj_Dungeon_Prize_Chest>},
  {Skill::CarefulDigger, [](Player&) { gather(); return itemsOwned(); }},
  {Skill::RichVeins, [](Player&) {
     gather();
     double worth = 0;
     // Weighs finds by price, because better finds need not be more finds: 3 pieces at 200 count
     // 600, while 5 at 100 count only 500.
     for (auto [item, count] : dungeonRun().finds) worth += findItem(item)->price * count;
     return worth; }},
  {Skill::Prospector, onFloors<obj_GatheringSpot>},
  {Skill::QuietFeet, [](Player& p) { return -onFloors<obj_Vekk_HUNT>(p); }},
  {Skill::BugSpray, [](Player&) { return -sumOf(20, [] { return create<obj_BugNest>(0, 0).HasBug; }); }},
};
// clang-format on

// Whoever the effect is meant for meets whom it is meant against.
double measureLeader(Player& player, const LeaderEffect& effect)
{
  using namespace battle;
  using enum Knack;
  // Element::count and Family::None mean that the effect asks for no particular one. Otherwise the
  // creature is made to fit, or the effect would not be meant for it.
  if (effect.element != Element::count) own().ElemAttribute = int(effect.element);
  if (effect.family != Family::None) own().family = int(effect.family);
  own().spirit = 0;
  // These knacks bring their own setting, so they return before the common fight below is set up.
  switch (effect.knack) {
  case Experience: return gained<&battle::Gain::xp>(player);
  case Bits: return gained<&battle::Gain::bits>(player);
  case Drops: return spoils(player);
  // The skill is set in both games, so the leader's effect remains the only difference.
  case Data: return save->KeplarSkill[int(Skill::DataKeeper)] = 1, recruits(player);
  case AfterWin: return healthAfterWin(player);
  default: break;
  }
  BattleRequest request{.opponent = challengeOpponent(28, 30)};
  // The opponent gets the attribute that the effect works against. With a neutral element on both
  // sides, elements have no say in the figures.
  request.opponent.atribute = int(effect.against);
  request.opponent.ElemAttribute = int(Element::Neutral);
  Fighter& f = enterFight(player, request);
  // Changed only after the fight has begun: own() needs the element on entering, for the effect to
  // be meant for it.
  f.element = Element::Neutral;
  switch (effect.knack) {
  case Knack::Attack: return f.presentStrength().attack;
  case SpecialAttack: return f.presentStrength().specialAttack;
  case Defence: return f.presentStrength().defence;
  case SpecialDefence: return f.presentStrength().specialDefence;
  // The attack is read at 1 health, where this effect comes in.
  case Pinch: return f.hp = 1, f.presentStrength().attack;
  case Special: return f.gauge;
  case Zeal: return strike(f), player.wait(60), f.gauge;
  // Goes back to rest and tries the first move again in each round, counting the rounds in which
  // it starts. The sooner a move is ready again, the higher the count.
  case Recharge: return sumOf(1500, [&] { return f.enter(rest), player.tap(Key::Z), f.state == first; });
  // Raising and dropping the block brings on the rest. The steps spent in it are counted, 90 at
  // most, and a rest of 30 gives -30, so the shorter one wins.
  case Rest: return f.block(true), f.block(false), -sumOf(90, [&] { return f.state == rest && (player.wait(), true); });
  case Shield: return player.press(Key::Shift), player.wait(20), f.shield;
  // strike hits the foe of whoever is passed, so passing the foe makes the blow land on f. Counted
  // are the blows of six that leave him unhurt 8 steps later.
  case Armour: return sumOf(6, [&] { return f.enter(rest), strike(*f.foe), player.wait(8), !f.isHurt(); });
  // Each blow has damage 1, so only critical ones can make a difference in what the foe has left.
  case Critical: return sumOf(400, [&] { return strike(f), 0; }), -f.foe->hp;
  case Mend: return f.hp = 10, player.wait(160), f.hp;
  // Gives 1 if the illness does not take hold and 0 if it does.
  case Immune: return !f.fallIll(effect.condition);
  case Opens: return f.foe->has(effect.condition);
  case Sandstorm: return fight->field == arid;
  case Greenhouse: return fight->field == greenhouse;
  // A knack without a measure gives 0 in both games, and the strict comparison then fails, so a
  // new one cannot slip by unmeasured.
  default: return 0;
  }
}

// The parameter is a page of the tree, and for leader skills a station level, so each is reported
// as a test of its own.
struct EachSkill : testing::TestWithParam<int> {};
struct EachLeaderSkill : testing::TestWithParam<int> {};

}

TEST_P(EachSkill, ChangesTheGameForTheBetter)
{
  for (const SkillNode& node : allSkillNodes()) {
    if (node.Page != GetParam()) continue;
    const SkillNode* before = nullptr; // a step must do better than the one that it replaces
    for (const SkillNode& other : allSkillNodes())
      if (other.ID == node.ID && other.Div == node.Div - 1) before = &other;
    // at throws for a skill that has no entry, so one added to the tree without a measure fails
    // here.
    const Measure& measure = skillMeasures.at(node.ID);
    EXPECT_GT(measured(measure, [&] { node.learn(); }), measured(measure, [&] { before ? before->learn() : void(); }))
        << node.name;
  }
}
// Range leaves out its end: the pages run from 0 to one less than their number.
INSTANTIATE_TEST_SUITE_P(OnPage, EachSkill, testing::Range(0, int(std::size(skillPages))));

TEST_P(EachLeaderSkill, ChangesTheFightForTheBetter)
{
  for (const LeaderSkill& skill : allLeaderSkills()) {
    // Skills of other station levels are skipped here. The range below gives 1 to 4, so a skill of
    // level 5 would be measured only after widening it.
    if (skill.recipe.stationLevel != GetParam()) continue;
    for (const LeaderEffect& effect : skill.effects) {
      auto measure = [&](Player& player) { return measureLeader(player, effect); };
      // The whole skill is worn, but each effect is measured by itself, so a strong one cannot
      // cover for one that does nothing.
      EXPECT_GT(measured(measure, [&] { equipLeader(skill.id); }), measured(measure, [] {})) << skill.name;
    }
  }
}
INSTANTIATE_TEST_SUITE_P(OfStationLevel, EachLeaderSkill, testing::Range(1, 5));

TEST(LeaderSkills, AddUpButOnceEachAndOnlyForWhomTheyAreMeant)
{
  constexpr int dragonPride = 3, tyrantsJaw = 36, littleFist = 51;
  auto attackWith = [](std::vector<int> skills) {
    return measured([](Player& player) { return enterFight(player).strength.attack; },
                    [&] { own().family = int(Family::Beast), std::ranges::for_each(skills, equipLeader); });
  };
  double plain = attackWith({});
  // littleFist is passed twice but counts once. From a plain 100, both skills together must give
  // 122.
  EXPECT_NEAR(attackWith({littleFist, tyrantsJaw, littleFist}), plain * 1.22, 0.01);
  // This one is not meant for a Beast, so the strength stays exactly as it was.
  EXPECT_EQ(attackWith({dragonPride}), plain);
}

TEST(LeaderSkills, YieldToTheRulesOfAChallenge)
{
  constexpr int wetBlanket = 24, dustDevil = 33, hothouse = 40;
  for (bool isChallenge : {false, true}) {
    Player player;
    own() = challengeOpponent(28, 30);
    for (int skill : {hothouse, dustDevil, wetBlanket}) equipLeader(skill);
    battle::Fighter& fighter = enterFight(player, {.opponent = own(),
                                                   .Start_Battle_Cond = Condition::Burn,
                                                   .Terrain = isChallenge ? battle::cold : battle::plain,
                                                   .isChallenge = isChallenge});
    // Outside a challenge the leader skills replace the plain field with the greenhouse; in a
    // challenge the cold field that was asked for stays.
    EXPECT_EQ(fight->field, isChallenge ? battle::cold : battle::greenhouse);
    // The burn asked for at the start is kept off by a worn skill, except in a challenge. The same
    // goes for the illness that strikes later.
    EXPECT_EQ(fighter.has(Condition::Burn), isChallenge);
    EXPECT_EQ(fighter.fallIll(Condition::SevereBurn), isChallenge);
  }
}

TEST(Leaders, VisitTheirMapOneAtATimeOnceTheCityIsSaved)
{
  for (const LeaderSkill& skill : allLeaderSkills()) {
    auto isItsMap = [&](const MapRow& map) { return map.isHunted() && map.room->name == skill.visits; };
    // A skill may name no map at all, but a map that is named has to exist and be open for
    // hunting.
    EXPECT_TRUE(skill.visits.empty() || std::ranges::any_of(maps(), isItsMap)) << skill.name;
    EXPECT_EQ(findSpecies(skill.species)->stage, Growth::Leader) << skill.name;
  }
  Player player;
  enterEmptyMap(player, room_DinaPlains);
  auto isLeader = [](const obj_Vekk_HUNT& creature) { return creature.species().stage == Growth::Leader; };
  // With the quest still open, not one leader may be among the arrivals of 30'000 steps.
  EXPECT_EQ(arrivals<obj_Vekk_HUNT>(player, 30'000, isLeader), 0);

  quests::littleAdmirer.close();
  save->EnemiesDefeated = 100;
  // 40'000 steps in all. Other creatures are cleared away so they take up no room, while a leader
  // is left standing, so that a second one would show in the count.
  for (int i = 0; i < 100; i++) {
    player.wait(400);
    for (obj_Vekk_HUNT& creature : all<obj_Vekk_HUNT>())
      if (!isLeader(creature)) creature.remove();
  }
  ASSERT_EQ(count<obj_Vekk_HUNT>(), 1);
  const obj_Vekk_HUNT& leader = *oldest<obj_Vekk_HUNT>();
  // Ten above the strongest that the map has: if its levels end at 12, the leader is 22.
  EXPECT_EQ(leader.iniLv, findMap(room_DinaPlains)->levels().most + 10);
  EXPECT_FALSE(leader.canBeKept());
}

TEST(SkillTree, OpensRowByRowAndStepByStepAndCanBeLearnedWhole)
{
  Player player;
  auto called = [](std::string_view name) { return *std::ranges::find(allSkillNodes(), name, &SkillNode::name); };
  // The exact price of the whole tree, as the 0 at the end confirms.
  save->TS_Points = 264;
  // whyNot gives the reason a node cannot be learned yet, and an empty text means that it can.
  // These three are closed at the start in spite of the points.
  for (auto name : {"Busy Lands", "Deep Pockets II", "Good Rest I"}) EXPECT_NE(called(name).whyNot(), "") << name;
  for (auto name : {"Forager", "Breather"}) called(name).learn();
  EXPECT_EQ(called("Foreman").whyNot(), "");
  EXPECT_EQ(called("Good Rest II").whyNot(), "Learn Good Rest I first.");
  // One pass must be enough, so the list has to name each node after the ones that it needs.
  for (const SkillNode& node : allSkillNodes())
    if (node.whyNot().empty()) node.learn();
  EXPECT_EQ(save->TS_Points, 0);
  EXPECT_TRUE(std::ranges::all_of(allSkillNodes(), &SkillNode::isLearned));
}
