// Enter, Space and Escape reach whoever lies in front, and nobody else.
#include "battle/battle.h"
#include "data/rooms/battle.h"
#include "data/rooms/belongings.h"
#include "data/rooms/encyclopedia.h"
#include "data/rooms/menus.h"
#include "data/rooms/modes.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "data/sources.h"
#include "frame/dialogue.h"
#include "frame/keyboard.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "growth/metamorphosis.h"
#include "pet/birth.h"
#include "pet/hud.h"
#include "player.h"
#include "state/quests.h"
#include "story/life.h"
#include "story/lives/guardians.h"
#include "story/lives/guide.h"
#include "world/ripples.h"
#include "world/wild.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

#include <gtest/gtest.h>

namespace {

constexpr int net = 60, bomb = 63;

void hatchIn(int slot)
{
  layEgg(save->slot[slot], 0);
  hatch(save->slot[slot]);
}

TEST(Keys, CloseANoticeAndLeaveTheTalkBehindIt)
{
  for (Key key : {Key::Enter, Key::Space, Key::Escape}) {
    Player player{room_VekkVice};
    tell("Not yet", "Wait.");
    guideSays("Hm.");
    player.wait(10);
    player.tap(key);
    EXPECT_FALSE(Popup::top());
    EXPECT_TRUE(exists<obj_Text>());
  }
}

TEST(Keys, EscapeGivesTheHarmlessAnswer)
{
  Player player{room_VekkVice};
  std::string done;
  Action yes = [&] { done += "yes"; }, no = [&] { done += "no"; };
  for (auto [onYes, onNo] : {std::pair<Action, Action>{yes, nullptr}, {nullptr, no}, {yes, no}}) {
    ask({.title = "Well?", .words = "", .onYes = onYes, .onNo = onNo});
    player.wait();
    player.tap(Key::Escape);
    EXPECT_FALSE(Popup::top() || exists<obj_Transition>());
    done += ",";
  }
  EXPECT_EQ(done, ",,no,");
}

TEST(Keys, LeadFromHomeAndBackFromAMap)
{
  Player player;
  player.tap(Key::Right);
  player.tap(Key::Enter);
  EXPECT_TRUE(player.waitFor(room_VekkVice));

  Player hunter{room_DinaPlains};
  openGear();
  hunter.wait();
  for (int i = 0; i < 2; i++) { // one too many
    hunter.tap(Key::Escape);
    EXPECT_FALSE(Popup::top() || exists<obj_Transition>());
  }
  hunter.tap(Key::Down); // only looks around
  hunter.tap(Key::Enter);
  EXPECT_FALSE(Popup::top() || exists<obj_Transition>());
  hunter.wait(Unread::glance);
  hunter.tap(Key::Escape);
  EXPECT_TRUE(hunter.waitFor(room_MainRoom));
}

// One arrow towards it, or Enter when it is chosen.
void approach(Player& player, const Button& goal)
{
  if (goal.isFocused) return player.tap(Key::Enter);
  Key key = Key::Down;
  for (const Button& from : all<Button>()) {
    if (!from.isFocused) continue;
    ::Box here = from.box(), there = goal.box();
    key = there.top >= here.bottom   ? Key::Down
          : there.bottom <= here.top ? Key::Up
          : goal.x < from.x          ? Key::Left
                                     : Key::Right;
  }
  player.tap(key);
}

TEST(Keys, AreEnoughForAWholeFirstDay)
{
  Player player{room_MainMenu};
  auto wanted = []() -> const Button* {
    auto* marker = oldest<story::obj_target>();
    if (!marker || !marker->aim) return nullptr;
    if (auto* button = dynamic_cast<Button*>(marker->aim.get())) return button;
    for (const obj_Text_Button& button : all<obj_Text_Button>()) // instead of a stroke, or a tap on the ball
      if (button.words == (story::home < story::hasBall ? "Praise" : "Play")) return &button;
    return nullptr;
  };
  ASSERT_TRUE(player.waitUntil(
      [&] {
        if (exists<obj_Teclado_Virtual>()) player.tap(Key::A);
        if (Popup::top() || exists<obj_Text>() || &stage->room() == &room_MainMenu) player.accept();
        else if (awaitsFirstEgg()) player.tap(Key::Right), player.tap(Key::Enter);
        else if (const Button* button = wanted()) approach(player, *button), player.wait(15);
        return story::home >= story::knowsHome;
      },
      10'000))
      << "the guide stands at " << story::firstEgg << " and " << story::home;
  EXPECT_TRUE(save->StatsAberto);
}

// Looks around until E would reach it.
bool turnTo(Player& player, const Instance& goal)
{
  auto look = [&](double way, Key back, Key on) {
    if (std::abs(way) > 8) player.tap(way < 0 ? back : on);
  };
  return player.waitUntil([&] {
    const Scene::View& view = stage->scene().view;
    const auto& aim = *oldest<obj_Use_Key>();
    look(goal.x - view.x - aim.aimX, Key::Left, Key::Right);
    look(goal.y - view.y - aim.aimY, Key::Up, Key::Down);
    return isMeantByKeys(goal);
  });
}

TEST(Keys, ChooseWithArrowsAndActWithEnter)
{
  Player shopper{room_Loja};
  save->Money = 1000;
  int second = homeShelf()[1];
  for (Key key : {Key::Right, Key::Right, Key::Enter, Key::Enter}) shopper.tap(key), shopper.wait();
  EXPECT_EQ(save->Mitem[second], 1);

  hatchIn(1), hatchIn(2);
  stage->enter(room_SelectVekk);
  shopper.wait();
  for (Button& button : all<Button>())
    if (button.box().contains(94, 136)) oldest<obj_Focus>()->focus.turnTo(button); // the second place
  for (Key key : {Key::Enter, Key::Enter}) shopper.wait(), shopper.tap(key);
  EXPECT_EQ(save->VekkInBattle, 2);
  for (Key key : {Key::Left, Key::Enter, Key::Enter}) shopper.wait(), shopper.tap(key);
  EXPECT_EQ(save->VekkInBattle, 1);

  stage->enter(room_SelectTraining); // the wide button for babies is the only one open to them
  shopper.wait();
  for (Key key : {Key::Right, Key::Down, Key::Down, Key::Enter}) shopper.tap(key), shopper.wait();
  EXPECT_TRUE(shopper.waitFor(room_Training));

  stage->enter(room_Select_Map);
  shopper.wait(2);
  for (Key key : {Key::Right, Key::Enter}) // at once, to a place that is still locked
    for (auto kind : {InputEvent::KeyPress, InputEvent::KeyRelease})
      shopper.machine.script.push_back({.kind = kind, .key = key});
  shopper.wait(40);
  EXPECT_EQ(&stage->room(), &room_Select_Map);

  for (bool& isUnlocked : save->MapUnlocked) isUnlocked = true;
  stage->enter(room_Select_Map);
  shopper.wait(2);
  shopper.tap(Key::Right), shopper.wait(), shopper.tap(Key::Enter);
  EXPECT_TRUE(shopper.waitUntil([] { return &stage->room() != &room_Select_Map; }));
  EXPECT_NE(&stage->room(), &room_Village_Origins);

  Player beginner{room_MainMenu};
  beginner.tap(Key::Right);
  EXPECT_EQ(session->gameSaveSlot, 1);
  for (Key key : {Key::Right, Key::Right, Key::Enter}) beginner.tap(key); // one too many leads nowhere
  EXPECT_TRUE(beginner.waitFor(room_Intro_Screen));
}

TEST(Keys, ComeBackToTheButtonThatHasLedAway)
{
  for (const Room* start : {&room_MainRoom, &room_MainMenu}) {
    Player player;
    hatchIn(1);
    stage->enter(*start);
    player.wait(30);
    Button& way = start == &room_MainRoom ? *homeWay(room_Loja) : *topmostAt<Button>(240, 275);
    const double x = way.x;
    oldest<obj_Focus>()->focus.turnTo(way);
    player.tap(Key::Enter);
    ASSERT_TRUE(player.waitUntil([&] { return &stage->room() != start; }));
    player.wait(40);
    for (Key key : {Key::Right, Key::Down, Key::Escape}) player.tap(key), player.wait();
    ASSERT_TRUE(player.waitFor(*start));
    player.wait(30);
    player.tap(Key::Right); // to the one beside it
    int chosen = 0;
    for (const Button& button : all<Button>())
      if (button.isFocused) {
        chosen++;
        EXPECT_TRUE(button.x > x && button.x < x + 120) << button.x;
      }
    EXPECT_EQ(chosen, 1);
  }
}

TEST(Keys, LeaveNoFrameForWhoeverComesBackByFinger)
{
  Player player;
  hatchIn(1);
  player.wait(30);
  oldest<obj_Focus>()->focus.turnTo(*homeWay(room_Loja));
  player.tap(Key::Enter);
  ASSERT_TRUE(player.waitFor(room_Loja));
  player.wait(40);
  player.tap<obj_Back_Button>();
  ASSERT_TRUE(player.waitFor(room_MainRoom));
  player.wait(30);
  for (const Button& button : all<Button>()) EXPECT_FALSE(button.isFocused) << button.x;
}

TEST(Keys, BeginNothingAnewWhileAHandStillClosesTheResult)
{
  struct Case {
    const Room *menu, *activity;
    std::vector<Key> way;
  };
  for (const auto& [menu, activity, way] :
       {Case{&room_Select_Challenge, &room_Battle, {Key::Down}}, Case{&room_Infinity_Mode, &room_Battle, {}},
        Case{&room_SelectTraining, &room_Training, {Key::Right, Key::Down, Key::Down}}}) { // open to babies
    Player player;
    hatchIn(1);
    save->Money = 1'000'000;
    stage->enter(*menu);
    player.wait(40);
    for (Key key : way) player.tap(key), player.wait();
    player.tap(Key::Enter);
    ASSERT_TRUE(player.waitFor(*activity));
    stage->enter(*menu);
    player.wait();
    for (int i = 0; i < 60; i++) player.tap(Key::Enter), player.wait(3);
    EXPECT_EQ(&stage->room(), menu);
    player.wait(Unread::notice);
    player.tap(Key::Enter);
    EXPECT_TRUE(player.waitFor(*activity));
  }
}

TEST(Keys, PassOverEmptyPlacesOfTheShelf)
{
  constexpr int meat = 1;
  Player player;
  hatchIn(1);
  save->Mitem[meat] = 1;
  stage->enter(room_MainRoom);
  player.wait(40);
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.words == "Play") oldest<obj_Focus>()->focus.turnTo(button);
  player.tap(Key::Right);
  EXPECT_TRUE(shelfButton(meat)->isFocused);
}

TEST(Keys, KeepToARowOfButtons)
{
  Player player;
  hatchIn(1);
  struct Row {
    const Room& room;
    std::string_view from, to;
  };
  for (auto [room, from, to] : {Row{room_Achievements, "Achievements", "Rank I "},
                                {room_Keplar_Skills, "Hunting", "Care"},
                                {room_SelectVekk, "Move", "Favourite"},
                                {room_Inventory, "Use", "Hold"}}) {
    stage->enter(room);
    player.wait();
    auto find = [](std::string_view words) -> obj_Text_Button* {
      for (obj_Text_Button& button : all<obj_Text_Button>())
        if (button.words.starts_with(words)) return &button;
      return nullptr;
    };
    ASSERT_TRUE(find(from) && find(to)) << from;
    oldest<obj_Focus>()->focus.turnTo(*find(from));
    player.tap(Key::Right);
    EXPECT_TRUE(find(to)->isFocused) << from;
  }
}

TEST(Keys, StayWhereTheyAreWithOneArrowTooMany)
{
  struct Edge {
    const Room& room;
    double x, y; // on a button
    Key key;
  };
  for (auto [room, x, y, key] :
       {Edge{room_MainRoom, 30, 270, Key::Down}, // "Praise", and not a fruit in the shelf beside it
        {room_MainRoom, 30, 270, Key::Left},
        {room_SelectVekk, 66, 240, Key::Left}, // the first creature of the last row
        {room_options, 300, 130, Key::Right},
        {room_Loja, 25, 230, Key::Left},
        {room_Loja, 25, 230, Key::Down}}) {
    Player player;
    hatchIn(1);
    stage->enter(room);
    player.wait(30);
    Button* edge = topmostAt<Button>(x, y);
    ASSERT_TRUE(edge) << room.name;
    oldest<obj_Focus>()->focus.turnTo(*edge);
    player.tap(key);
    EXPECT_TRUE(edge->isFocused) << room.name << " " << int(key);
    if (room.name == "room_MainRoom") continue;
    for (int i = 0; i < 12; i++) player.tap(Key::Up);
    EXPECT_TRUE(topmostAt<Button>(20, 20)->isFocused) << "the way back from " << room.name;
  }
}

TEST(Keys, ReachAShorterRowBelowButNothingFarAsideOfALongOne)
{
  Player player{Room::nothing()};
  auto place = [](int column, int row) -> Button& { return create<obj_Cell>(20 + column * 27, 100 + row * 27); };
  Button& below = place(0, 1);
  for (int column = 0; column < 8; column++) place(column, 0);
  oldest<obj_Focus>()->focus.turnTo(*topmostAt<Button>(20 + 7 * 27 + 9, 109));
  player.tap(Key::Down);
  EXPECT_TRUE(below.isFocused);

  stage->enter(room_Bios_BabyI);
  player.wait(30);
  const Button& species = *topmostAt<Button>(250, 240);
  for (Key key : {Key::Down, Key::Right}) { // the first one shows where it is
    player.tap(key);
    EXPECT_TRUE(species.isFocused) << int(key);
  }
}

TEST(Keys, LeadOnWhileTheyAreHeldButNotToSomethingElse)
{
  Player player;
  hatchIn(1);
  stage->enter(room_SelectVekk);
  player.wait(30);
  auto at = [](double x, double y) { return topmostAt<Button>(x, y); };
  oldest<obj_Focus>()->focus.turnTo(*at(94, 136)); // the second place
  player.press(Key::Right);
  player.wait(90);
  EXPECT_TRUE(at(272, 136)->isFocused);
  player.release(Key::Right);
  player.press(Key::Up);
  player.wait(90);
  EXPECT_FALSE(at(20, 20)->isFocused) << "the way back";
  player.release(Key::Up);

  std::string name;
  enterText({.title = "Name?", .text = "Pip", .onDone = [&](const std::string& typed) { name = typed; }});
  player.wait(40);
  player.press(Key::Backspace);
  player.wait(40);
  player.release(Key::Backspace);
  for (Key key : {Key::B, Key::O, Key::Enter}) player.tap(key), player.wait();
  EXPECT_EQ(name, "Bo");
}

TEST(Keys, PassOverNoNearerPlace)
{
  Player player;
  for (bool& isUnlocked : save->MapUnlocked) isUnlocked = true;
  stage->enter(room_Select_Map);
  player.wait();
  auto at = [](double x, double y) -> Button* {
    for (Button& button : all<Button>())
      if (button.box().contains(x, y)) return &button;
    return nullptr;
  };
  Button *from = at(320, 212), *near = at(268, 180); // a little aslant; another lies straight ahead, twice as far
  ASSERT_TRUE(from && near);
  oldest<obj_Focus>()->focus.turnTo(*from);
  player.tap(Key::Left);
  EXPECT_TRUE(near->isFocused);

  Button *gear = at(460, 230), *travel = at(460, 270);
  ASSERT_TRUE(gear && travel);
  oldest<obj_Focus>()->focus.turnTo(*gear); // Enter opens it, and travels nowhere
  player.tap(Key::Down);
  EXPECT_TRUE(travel->isFocused);
}

TEST(Keys, ChooseGearAndAreDoneByEnter)
{
  for (bool takesNext : {false, true}) {
    Player hunter{room_Village_Origins};
    save->Mitem[net] = save->Mitem[bomb] = 1, save->HuntGear[2] = net;
    openGear(2);
    hunter.wait(40);
    if (takesNext) hunter.tap(Key::Right);
    hunter.tap(Key::Enter);
    EXPECT_FALSE(Popup::top());
    EXPECT_EQ(save->HuntGear[2], takesNext ? bomb : net);

    openGear(2);
    hunter.wait(40);
    for (Key key : {Key::Up, Key::Enter}) hunter.tap(key), hunter.wait(); // another kind
    EXPECT_TRUE(Popup::top());
    hunter.tap(Key::Enter);
    EXPECT_FALSE(Popup::top());
  }
}

TEST(Keys, ThatReadOnInAHurryWriteNoName)
{
  Player player{room_VekkVice};
  std::string name;
  guideSays("Hello.");
  player.wait(10);
  auto press = [&](Key key) { player.tap(key), player.wait(8); };
  while (exists<obj_Text>()) press(Key::E);
  enterText({.title = "Name?", .onDone = [&](const std::string& typed) { name = typed; }});
  for (int i = 0; i < 8; i++) press(Key::E);
  for (Key key : {Key::L, Key::E, Key::E, Key::Enter}) press(key);
  EXPECT_EQ(name, "Lee");
}

TEST(Keys, EndANameByEnterWhateverArrowsChoseBefore)
{
  Player player;
  std::string name;
  enterText({.title = "Name?", .onDone = [&](const std::string& typed) { name = typed; }});
  player.wait(40);
  for (Key key : {Key::B, Key::Up, Key::O, Key::Enter}) player.tap(key), player.wait();
  EXPECT_EQ(name, "Bo");
}

TEST(Keys, PressedForRingsThatHaveGoneMeanNobodyElse)
{
  for (bool areCaught : {false, true}) { // by the first press of two
    Player player{room_Village_Origins};
    save->active() = wildOpponent(28, 60);
    quests::tenFish = 1;
    player.wait(40);
    const Scene::View& view = stage->scene().view;
    Ref<obj_Ripple> rings = create<obj_Ripple>(view.x + viewWidth / 2., view.y + viewHeight / 2.);
    Ref<obj_Wild_Item> other = create<obj_Wild_Item>(rings->x + 10, rings->y);
    other->ID = 1;
    player.tap(Key::Shift); // no longer by mouse
    ASSERT_TRUE(isMeantByKeys(*rings));
    if (areCaught) player.tap(Key::E);
    else rings->remove();
    player.wait();
    EXPECT_FALSE(rings);
    player.tap(Key::E);
    EXPECT_TRUE(other) << areCaught;
    player.wait(Unread::notice);
    player.tap(Key::E);
    EXPECT_FALSE(other);
  }
}

struct LonelyPlayer : Player { // on a land where nobody and nothing waits
  LonelyPlayer() : Player(room_Village_Origins)
  {
    wait(40);
    tap(Key::Shift); // no longer by mouse
    for (const auto& one : stage->scene().everyone())
      if (dynamic_cast<Usable*>(one.get())) one->remove();
  }
};

TEST(Keys, StayWithWhomTheyMeanAndHeedWhoeverHasNews)
{
  LonelyPlayer player;
  auto bring = [&](double across) {
    const Scene::View& view = stage->scene().view;
    Ref<obj_Wild_Item> find = create<obj_Wild_Item>(view.x + viewWidth / 2. + across, view.y + viewHeight / 2.);
    find->ID = 1;
    player.wait(2);
    return find;
  };
  auto first = bring(90), nearer = bring(-50);
  EXPECT_TRUE(isMeantByKeys(*first));

  story::Actor& guard = story::createActor(story::Role::Passer, 1, first->x - 20, first->y);
  guard.live([](story::Actor& body) -> story::Life {
    story::Npc me(body, 23);
    co_await me.tapped();
  });
  for (bool hasNews : {true, false}) {
    guard.hasNews = hasNews;
    session->Chat = true; // a scene
    player.wait(10);
    session->Chat = false;
    player.wait(2);
    EXPECT_TRUE(hasNews ? isMeantByKeys(guard) : isMeantByKeys(*nearer));
  }
}

TEST(Keys, LeadOnFromTheEdgeWhileTheViewStillGlides)
{
  Player player{room_Village_Origins};
  player.wait(40);
  player.press(Key::Left);
  ASSERT_TRUE(player.waitUntil([] { return stage->scene().view.x <= 0; }));
  player.release(Key::Left);
  player.tap(Key::Up);
  const double aim = oldest<obj_Use_Key>()->aimX;
  player.press(Key::Left);
  player.wait(10);
  EXPECT_LT(oldest<obj_Use_Key>()->aimX, aim - 80);
}

TEST(Keys, WaitForWhoeverTakesAMomentAfterATalk)
{
  LonelyPlayer player;
  const Scene::View& view = stage->scene().view;
  auto& near = create<obj_Wild_Item>(view.x + viewWidth / 2., view.y + viewHeight / 2.);
  near.ID = create<obj_Wild_Item>(near.x + 150, near.y).ID = 1;
  session->Chat = true;
  near.visible = false;
  player.wait(10);
  session->Chat = false;
  player.wait(5);
  near.visible = true;
  player.wait(2);
  EXPECT_TRUE(isMeantByKeys(near));
}

TEST(Keys, ReadOnWithTheOneThatBeganTheTalkButDoNotBeginItAnew)
{
  LonelyPlayer player;
  const Scene::View& view = stage->scene().view;
  auto& talker = story::createActor(story::Role::Resident, 1, view.x + viewWidth / 2. + 50, view.y + viewHeight / 2.);
  static int talks;
  talks = 0;
  talker.live([](story::Actor& body) -> story::Life {
    story::Npc me(body, 23);
    while (co_await me.tapped()) {
      talks++;
      co_await me.say<2>("Hello.", "Goodbye.");
    }
  });
  player.wait(10);
  Ref find = create<obj_Wild_Item>(talker.x - 90, talker.y); // nearer to the middle, but who is meant stays so
  find->ID = 1;
  auto press = [&] { player.tap(Key::E), player.wait(6); };
  press();
  ASSERT_TRUE(exists<obj_Text>());
  for (int i = 0; i < 20 && exists<obj_Text>(); i++) press();
  EXPECT_FALSE(exists<obj_Text>());
  for (int i = 0; i < 12; i++) press();
  EXPECT_EQ(talks, 1);
  EXPECT_TRUE(isMeantByKeys(talker));
  player.wait(Unread::pause);
  press();
  EXPECT_EQ(talks, 2);
  while (exists<obj_Text>()) press();
  talker.remove();
  for (int i = 0; i < 6; i++) press();
  EXPECT_FALSE(find) << "nobody has to pause for something else";
}

TEST(Keys, AreEnoughForAJourney)
{
  Player player;
  save->active() = wildOpponent(28, 60);
  save->Tutorial[1] = 99;
  for (int i = 0; i < 60 && homeWay(room_Select_Battle_Mode); i++)
    approach(player, *homeWay(room_Select_Battle_Mode)), player.wait();
  ASSERT_TRUE(player.waitFor(room_Select_Battle_Mode));
  player.wait(30);
  player.tap(Key::Down), player.tap(Key::Enter);
  ASSERT_TRUE(player.waitFor(room_Select_Map));
  player.wait(30);
  player.tap(Key::Enter);
  ASSERT_TRUE(player.waitFor(room_Village_Origins));
  player.wait(40);

  // In the corner, where the view can't follow, with something nearer to its middle.
  const Scene& land = stage->scene();
  Ref<obj_Wild_Item> corner = create<obj_Wild_Item>(20, land.height - 20);
  Ref<obj_Wild_Item> nearer = create<obj_Wild_Item>(200, land.height - 120);
  corner->ID = nearer->ID = 1;
  ASSERT_TRUE(turnTo(player, *corner));
  player.tap(Key::E);
  EXPECT_TRUE(!corner && nearer);

  Ref<obj_Vekk_HUNT> wild = oldest<obj_Vekk_HUNT>();
  ASSERT_TRUE(turnTo(player, *wild));
  player.tap(Key::E);
  EXPECT_TRUE(wild->selected && !exists<obj_Transition>());
  save->HuntGear[2] = net, save->Mitem[net] = 99;
  player.wait();
  auto isCaught = [] { return exists<obj_Data_Drop_Map>(); };
  for (int i = 0; i < 50 && !isCaught(); i++) { // it may slip out, and run
    ASSERT_TRUE(turnTo(player, *oldest<obj_Vekk_HUNT>()));
    player.tap(Key::G), player.waitUntil(isCaught, 40);
  }
  player.tap(Key::E); // at once
  EXPECT_TRUE(save->slot[2].isCreature());

  ASSERT_TRUE(turnTo(player, *oldest<obj_Vekk_HUNT>()));
  player.tap(Key::E), player.tap(Key::E);
  ASSERT_TRUE(player.waitFor(room_Battle));
  stage->enter(room_Village_Origins);
  player.wait(40);

  const auto& guardian = *oldest<obj_Track_Guardian>();
  save->MapUnlocked[int(guardian.ID.whole())] = true;
  ASSERT_TRUE(turnTo(player, guardian));
  player.tap(Key::E);
  EXPECT_TRUE(player.waitUntil([&] {
    const auto* line = oldest<obj_Text>();
    if (line) player.tap(line->waitsForAnswer() ? Key('1') : Key::Space);
    return &stage->room() != &room_Village_Origins;
  }));
}

TEST(Keys, OfAFightBringNoSignsOntoTheLand)
{
  Player player{room_Village_Origins};
  save->active() = wildOpponent(28, 60);
  player.wait(40);
  ASSERT_EQ(oldest<obj_Vekk_HUNT>()->fight(), "");
  ASSERT_TRUE(player.waitFor(room_Battle));
  player.wait(40);
  player.tap(Key::Z);
  stage->enter(room_Village_Origins);
  player.wait(40);
  EXPECT_FALSE(oldest<obj_Use_Key>()->meant);
  player.tap(Key::Left);
  EXPECT_TRUE(oldest<obj_Use_Key>()->meant);
}

TEST(Keys, AndTapsMayHurryAnEvolutionAtAnyMoment)
{
  for (int moment : {30, 164, 170, 250, 280}) {
    Player player{room_VekkVice};
    hatchIn(1);
    create<obj_Metamorphosis>(0, 0).begin(1, {}, 2, [] {});
    player.wait(moment);
    player.tap(269, 150);
    player.wait(300);
    player.tap(Key::Enter);
    EXPECT_TRUE(exists<obj_Transition>()) << moment;
  }
}

TEST(Fingers, TwoInOneStepTapOneButton)
{
  Player player{room_SelectVekk};
  hatchIn(1), hatchIn(2);
  player.tap(94, 136); // the second place
  player.press(380, 270, 1); // Make active
  player.press(490, 270, 2); // Rename
  player.machine.script = {{InputEvent::Release, 1, 380, 270}, {InputEvent::Release, 2, 490, 270}};
  player.wait();
  EXPECT_EQ(save->VekkInBattle, 2);
  EXPECT_FALSE(Popup::top());
}

}
