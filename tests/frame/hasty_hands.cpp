// Somebody reads on without reading: taps one place again and again, or presses Enter. Whatever is asked on the way
// leaves the time to notice it.
#include "battle/battle.h"
#include "data/rooms/battle.h"
#include "data/rooms/belongings.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/modes.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "frame/keyboard.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "growth/training.h"
#include "modes/board.h"
#include "modes/endless.h"
#include "pet/birth.h"
#include "story/explorer.h"
#include "story/lives/guide.h"
#include "world/dungeon/contents.h"
#include "world/land.h"
#include "world/wild_gear.h"
#include "world/wild_taps.h"

#include <gtest/gtest.h>

namespace {

using Spot = Player::Spot;
constexpr int notice = 22; // steps, by when a hand has stopped
constexpr Spot littleArrow{509, 281}, besideIt{340, 281}, leftAnswer{214, 178}, rightAnswer{324, 178};

struct Hand {
  std::optional<Spot> place; // left out: it presses Enter
  int every; // steps
  bool isRestless = false; // a thumb that spreads, or two keys by turns
  int presses = 0;

  void press(Player& player)
  {
    constexpr Spot spread[] = {{0, 0}, {14, -6}, {-12, 8}, {6, 12}, {-14, -8}};
    Spot aside = isRestless ? spread[presses % 5] : Spot{};
    if (place) player.tap(place->x + aside.x, place->y + aside.y);
    else player.tap(isRestless && presses % 2 ? Key::Space : Key::Enter);
    presses++;
  }
};

// By whom, and the words before it. What lies there all day, at home or on the land, asks nothing.
std::string asked()
{
  const bool isEveryday = &stage->room() == &room_MainRoom || exists<obj_Hunt_Gear>();
  for (const Button& button : all<Button>()) {
    if (!button.canBeTapped() || !(button.window || (button.opensUnderHand && !isEveryday))) continue;
    const Instance* asks = button.window ? button.window.instance() : &button;
    auto* talk = dynamic_cast<const obj_Text*>(asks);
    auto* question = dynamic_cast<const obj_Warning_Yes_No*>(asks);
    return std::string(asks->kind().name) + " " + (talk ? talk->line.message : question ? question->question.words : "");
  }
  return "";
}

// By Enter, if the hand that will go on pressing lies there.
void choose(Player& player, Button& button)
{
  if (!stage->hasKeyboard()) return void(player.tap(button));
  if (!button.window) oldest<obj_Focus>()->focus.turnTo(button);
  while (button.window && !button.isFocused) player.tap(Key::Right);
  player.tap(Key::Enter);
}

void push(Player& player, std::string_view words)
{
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.words == words && button.canBeTapped()) return choose(player, button);
  ADD_FAILURE() << "no button says " << words;
}

struct Scene {
  const char* name;
  std::vector<Spot> places;
  size_t questions; // on the way
  void (*begin)(Player&);
  void (*goOn)(Player&) = [](Player&) {}; // where nothing is asked and nobody speaks
};

void beginFirstDay(Player&) { startNewGame(0, "Mia"); }

void followMarker(Player& player)
{
  for (Button& button : all<Button>())
    if (button.kind().name == "obj_ChooseEgg" && button.canBeTapped()) return void(player.tap(button));
  auto* marker = oldest<story::obj_target>();
  if (marker && marker->aim) player.tap(*marker->aim), player.wait(10);
}

void visitCity(Player& player, int resident, const char* needs)
{
  explorer::State state;
  explorer::fulfil(state, needs);
  explorer::restore(state, true);
  save->active() = wildOpponent(3, 50);
  save->Money = 1e6, save->escombros = 20, save->Mitem[606] = 10, save->KeplarSkill[3] = 1;
  stage->enter(room_Server_City);
  player.wait(30);
  for (story::Actor& actor : all<story::Actor>())
    if (actor.ID == resident && actor.role == story::Resident) return void(visiting::accost(player, actor));
}

const Scene scenes[] = {
    {"the first day", {littleArrow, besideIt, leftAnswer}, 4, beginFirstDay, followMarker},
    {"Brivquith", {littleArrow, besideIt}, 1, [](Player& player) { visitCity(player, 57, "q17 q51"); }},
    {"Kivtheklel", {littleArrow, besideIt}, 1, [](Player& player) { visitCity(player, 13, "q17 q45"); }},
    {"Stiogost", {littleArrow, besideIt}, 1, [](Player& player) { visitCity(player, 88, "q17 q87 q65=10"); }},
    {"Zylhux", {littleArrow, besideIt}, 1, [](Player& player) { visitCity(player, 59, "q17 q56"); }},
    {"the storage", {{278, 180}}, 1,
     [](Player& player) {
       layEgg(save->slot[30], 0), hatch(save->slot[30]);
       stage->enter(room_SelectVekk);
       player.wait(3);
       push(player, "Convert");
       for (Button& button : all<Button>())
         if (button.covers(278, 180)) return choose(player, button);
     }},
    {"a deletion", {rightAnswer}, 1,
     [](Player& player) {
       session->isPlaying = true;
       SaveGame();
       askToDelete(0, nullptr);
       player.wait(10);
       push(player, "Delete it");
     }},
    {"a training", {{330, 198}}, 1,
     [](Player& player) {
       save->active() = wildOpponent(3, 50);
       training().TrainingExercise = 2;
       stage->enter(room_Training);
       player.wait(3);
     }},
    {"an evolution", {}, 1,
     [](Player& player) {
       save->active() = wildOpponent(3, 50);
       stage->enter(room_Evolution);
       player.wait(3);
       player.tap(Key::Right);
     }},
    {"the skills", {{446, 275}}, 1, [](Player&) { RoomTransition(Curtain::Menu, room_Keplar_Skills); }},
    {"the board of challenges", {{250, 150}}, 1,
     [](Player&) {
       save->active() = wildOpponent(3, 50);
       save->Money = 1e6;
       drawBoardAnew();
       RoomTransition(Curtain::Action, room_Select_Challenge);
     }},
    {"the foot of the tower", {{474, 278}}, 1,
     [](Player&) {
       save->active() = wildOpponent(3, 50);
       save->Money = 1e6;
       RoomTransition(Curtain::Action, room_Infinity_Mode);
     }},
    {"a rest in the tower", {{445, 272}}, 1,
     [](Player&) {
       session->endless = std::make_shared<EndlessRun>();
       RoomTransition(Curtain::Action, room_Infinity_PitStop);
     }},
    {"a lost fight in a dungeon", {{376, 213}, leftAnswer, rightAnswer}, 2,
     [](Player& player) {
       enterDungeon(203);
       player.waitUntil([] { return exists<obj_Land>() && !exists<obj_Transition>(); });
       save->active() = wildOpponent(3, 1);
       auto& foe = create_dungeon_oponent({189, 56}, stage->scene().view.x + 376, stage->scene().view.y + 213);
       player.wait(5);
       foe.fight(); // it stays where the finger is
     }},
};

TEST(PractisedHands, NeedNotWait)
{
  Player player;
  constexpr int glance = 9;
  int done = 0;
  for (bool isTooEarly : {false, false, true}) { // to another place than before
    player.tap(50, 150);
    player.move(leftAnswer.x, leftAnswer.y); // it knows where the answer will be
    ask({.title = "Well?", .words = "", .onYes = [&] { done++; }});
    if (isTooEarly) player.wait(3), player.tap(leftAnswer.x, leftAnswer.y);
    player.wait(glance);
    player.tap(leftAnswer.x, leftAnswer.y);
  }
  EXPECT_EQ(done, 3);
  NewTextBox({.message = "Well?", .answers = {"Yes", "No"}, .onAnswer = [&](int answer) { done -= answer; }});
  player.waitUntil([] { return oldest<obj_Text>()->waitsForAnswer(); });
  player.tap(Key('2'));
  EXPECT_EQ(done, 2);

  NewTextBox({.message = "Hello!"});
  NewTextBox({.message = "Well?", .answers = {"Yes", "No"}, .onAnswer = [&](int answer) { done -= answer; }});
  player.wait(30);
  player.tap(littleArrow.x, littleArrow.y);
  player.waitUntil([] { return oldest<obj_Text>()->waitsForAnswer(); });
  player.wait(glance);
  player.tap(470, 280); // "No", not far from the arrow
  EXPECT_EQ(done, 1);

  save->active() = wildOpponent(3, 50);
  startBattle({.opponent = wildOpponent(3, 1)});
  ASSERT_TRUE(player.waitUntil([&] { return player.tap(Key::Z), Popup::top(); }, 3000));
  player.wait(glance);
  player.tap(Key::Enter); // after other keys
  EXPECT_TRUE(exists<obj_Transition>());
}

TEST(PractisedHands, MayPressBeforeTheCurtainIsOpen)
{
  Player player;
  save->active() = wildOpponent(3, 50);
  save->Money = 1e6;
  drawBoardAnew();
  save->Chal_Lv[0][1] = 10; // for everybody
  player.tap(50, 150);
  RoomTransition(Curtain::Action, room_Select_Challenge);
  player.wait(20);
  player.tap(250, 60);
  player.waitUntil([] { return !exists<obj_Transition>(); });
  player.tap(250, 60);
  EXPECT_LT(save->Money, 1e6);
}

TEST(HastyHands, BeginNoOtherFightOnTheLand)
{
  for (int every : {7, 10, 15, 17, 20, 30}) { // 17: as the curtain begins to open
    Player player(room_Village_Origins);
    save->Tutorial[1] = 99;
    save->active() = wildOpponent(3, 50);
    player.wait(30);
    const auto view = stage->scene().view;
    constexpr Spot onward{376, 213}; // "Continue"
    for (double x : {100., onward.x}) {
      auto& creature = create<obj_Vekk_HUNT>(view.x + x, view.y + onward.y + 8);
      creature.ini = 28, creature.ImStoped = creature.selected = true; // one more tap begins a fight
    }
    player.wait(60);
    creatureAt(view.x + 100, view.y + onward.y)->fight();
    ASSERT_TRUE(player.waitUntil([] { return Popup::top(); }, 3000));
    player.wait(40);
    player.tap(onward.x, onward.y);
    ASSERT_TRUE(exists<obj_Transition>());
    for (int seen = 0, steps = 1; seen < notice; steps++, seen += !exists<obj_Transition>())
      steps % every ? player.wait() : player.tap(onward.x, onward.y);
    EXPECT_EQ(&stage->room(), &room_Village_Origins) << "taps every " << every << " steps";
    EXPECT_TRUE(creatureAt(view.x + onward.x, view.y + onward.y));
    player.waitUntil([] { return !exists<obj_Transition>(); });
    for (int taps = 0; taps < 3 && !exists<obj_Transition>(); taps++) player.wait(12), player.tap(onward.x, onward.y);
    EXPECT_TRUE(exists<obj_Transition>()) << "whoever goes on every " << every << " steps is heard";
  }
}

TEST(HastyHands, BeginNothingBelowATalk)
{
  for (Spot place : {littleArrow, besideIt}) { // gear, and a creature that one more tap would fight
    Player player(room_Village_Origins);
    save->Tutorial[1] = 99;
    save->active() = wildOpponent(3, 50);
    player.wait(30);
    const auto view = stage->scene().view;
    auto& creature = create<obj_Vekk_HUNT>(view.x + besideIt.x, view.y + besideIt.y + 8);
    creature.ini = 28, creature.ImStoped = creature.selected = true;
    NewTextBox({.message = "Hello!"});
    player.wait(60);
    auto hasBegun = [] { return exists<obj_Transition>() || Popup::top(); };
    player.tap(place.x, place.y);
    EXPECT_FALSE(exists<obj_Text>());
    for (int seen = 7; seen < notice; seen += 7) player.wait(5), player.tap(place.x, place.y);
    EXPECT_FALSE(hasBegun());
    player.wait(12), player.tap(place.x, place.y), player.wait();
    EXPECT_TRUE(hasBegun()) << "whoever goes on is heard";
  }
}

TEST(HastyHands, ADoubleTapIsOneAnswer)
{
  Player player(room_options); // "Creatures grow old" lies below "No"
  const double before = save->AgeEnabled;
  ask({.title = "Well?", .words = ""});
  player.read();
  for (int taps = 0; taps < 2; taps++) player.tap(rightAnswer.x, rightAnswer.y), player.wait(3);
  EXPECT_FALSE(Popup::top());
  EXPECT_EQ(save->AgeEnabled, before);
  player.wait(5), player.tap(rightAnswer.x, rightAnswer.y);
  EXPECT_NE(save->AgeEnabled, before) << "whoever goes on is heard";
}

TEST(PractisedHands, GoOnThroughTheDeviceAtOnceButNotByADoubleClick)
{
  for (const Room* start : {&room_Keplar_Info, &room_MainRoom}) { // the way there and the way on lie in one place
    SCOPED_TRACE(start->name);
    Player player(*start);
    save->Tutorial[1] = 99;
    for (int clicks = 0; clicks < 2; clicks++) player.tap(24, 18), player.wait(10);
    ASSERT_TRUE(player.waitUntil([] { return &stage->room() == &room_VekkVice && !exists<obj_Transition>(); }, 60));
    player.tap(24, 18);
    EXPECT_TRUE(exists<obj_Transition>());
  }
}

TEST(HastyHands, AnswerNothing)
{
  constexpr int longest = 4000;
  for (const Scene& scene : scenes) {
    std::vector<std::optional<Spot>> places(scene.places.begin(), scene.places.end());
    places.push_back({});
    for (auto place : places)
      for (int every : {7, 10, 15, 20, -15}) {
        const bool isRestless = every < 0;
        every = std::abs(every);
        SCOPED_TRACE(std::string(scene.name) + (place ? ", taps at " + std::to_string(int(place->x)) : ", Enter") +
                     (isRestless ? ", restless," : "") + " every " + std::to_string(every) + " steps");
        Player player(room_Credits);
        save->Tutorial[1] = 99;
        Hand hand{place, every, isRestless};
        hand.press(player); // what led here
        scene.begin(player);
        std::set<std::string> questions;
        for (int i = 0; i < longest && questions.size() < scene.questions; i++) {
          std::string question = asked();
          hand.press(player);
          if (question.empty()) {
            player.wait(every - 2);
            if (!Popup::top() && !exists<obj_Text>() && !exists<obj_Transition>()) scene.goOn(player);
            continue;
          }
          for (int seen = every; (seen += every) < notice && asked() == question;)
            player.wait(every - 2), hand.press(player);
          ASSERT_EQ(asked(), question);
          questions.insert(question);
          if (exists<obj_Teclado_Virtual>()) player.tap(Key::A);
          player.wait(notice);
          for (Button& button : all<Button>())
            if (button.isMarked && button.canBeTapped()) {
              place ? void(player.tap(button)) : player.accept();
              break;
            }
        }
        EXPECT_EQ(questions.size(), scene.questions);
      }
  }
}

}
