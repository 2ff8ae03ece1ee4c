#include "newcomer.h"

#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/modes.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "data/sources.h"
#include "frame/dialogue.h"
#include "frame/keyboard.h"
#include "pet/ball.h"
#include "pet/balloons.h"
#include "pet/care.h"
#include "pet/dropping.h"
#include "pet/evolution.h"
#include "pet/food.h"
#include "pet/hud.h"
#include "pet/pet.h"
#include "story/lives/guardians.h"
#include "story/lives/guide.h"
#include "world/place.h"
#include "world/stops.h"
#include "world/wild.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

namespace journey {

namespace {

constexpr int aLine = 3 * second / 2;
constexpr double fit = 0.8, battered = 0.5; // shares of health: to set out, to turn back
constexpr double lively = 70; // energy for another training
constexpr double homelyShare = 2. / 3; // of the time, if he had his way
constexpr int shortOuting = 3 * minute, longestStay = 10 * minute; // the latter in one room

const Creature& pet() { return save->active(); }
double health() { return pet().hp / pet().maxhp; }
bool shows(Balloon which) { return exists<obj_Balloon_MASTER>() && oldest<obj_Balloon_MASTER>()->is(which); }

template <class T> T* anyOf(const std::vector<T*>& some)
{
  return some.empty() ? nullptr : some[size_t(drawn(0, int(some.size()) - 1))];
}

std::vector<Button*> usable(std::string_view kind)
{
  std::vector<Button*> found;
  for (Instance* one : seen(kind))
    if (auto* button = static_cast<Button*>(one); button->refusal().empty()) found.push_back(button);
  return found;
}

template <class K> K* inSight(auto isWanted) // any of them, clear of what lies over the land
{
  std::vector<K*> found;
  for (K& one : all<K>())
    if (auto [x, y] = inView(one.x, one.y); x > 30 && x < viewWidth - 60 && y > 70 && y < viewHeight - 15)
      if (isWanted(one)) found.push_back(&one);
  return anyOf(found);
}
template <class K> K* inSight()
{
  return inSight<K>([](const K&) { return true; });
}

class Newcomer {
public:
  explicit Newcomer(Temper temper) : temper(temper) {}

  FirstHour diary;

  void act();
  void keepDiary();

private:
  void read(const std::string& words);
  bool wasTold(std::string_view words) const { return diary.read.find(words) != std::string::npos; }
  bool readAdvice();
  bool daresGuardian() const;
  void listen();
  void closeWindow();
  void useMenu();

  void liveAtHome();
  void potter();
  void setOutFor(const Item&);
  void shop();
  void train();
  void evolve();

  void chooseMap();
  void roam();
  bool talk();
  void hunt(obj_Vekk_HUNT&);
  void fight();

  bool longsForHome() const { return temper == Temper::Homely && diary.atHome < homelyShare * now(); }

  const Temper temper;
  const Room* lastRoom = nullptr;
  const Item* shopsFor = nullptr;
  std::string lastAdvice;
  long cameAt = 0, setOutAt = 0; // into this room; from home
  long tappedAt = 0; // whoever he fights
  int beatenAtLevel = 0; // by the guardian
  bool isCalledHome = false;
  std::set<Id> met; // on this outing
};

void Newcomer::keepDiary()
{
  auto note = [](long& when, bool hasHappened) { when = hasHappened ? std::min(when, now()) : when; };
  note(diary.firstFight, isIn(room_Battle));
  note(diary.firstCatch, save->slot[2].isCreature());
  note(diary.firstEvolution, save->TimesEvolved > 0);
  note(diary.firstResident, save->NPC_count > 0);
  note(diary.secondMap, isIn(room_DinaPlains));
  if (isIn(room_MainRoom)) {
    diary.atHome += second;
    if (pet().fome > care::hungry) diary.hungry += second; // also behind the balloon of a worse trouble
  }
  if (now() % minute == 0) person->takePicture("minute-" + std::to_string(now() / minute));
}

// ---- whatever lies in front -----------------------------------------------------------------------------------------

void Newcomer::act()
{
  if (exists<obj_Transition>()) return wait();
  if (std::exchange(lastRoom, &stage->room()) != &stage->room()) return cameAt = now(), wait(aLine); // he looks round
  if (now() - cameAt > longestStay) throw Stuck("He finds no way on");
  if (isIn(room_Battle)) return fight();
  if (Popup::top()) return closeWindow();
  if (exists<obj_Text>()) return listen();
  if (session->Chat) return wait();
  if (readAdvice()) return;
  if (isIn(room_MainRoom)) return liveAtHome();
  if (isIn(room_Loja)) return shop();
  if (isIn(room_Training)) return train();
  if (isIn(room_Select_Map)) return chooseMap();
  if (exists<obj_hunt_Camera>()) return roam();
  useMenu();
}

void Newcomer::read(const std::string& words)
{
  diary.read += std::to_string(now() / minute) + "' " + words + '\n';
  isCalledHome |= words.find("Come home") != words.npos;
  wait(aLine);
}

bool Newcomer::readAdvice() // in the guide's balloon, or on her strip; false: nothing new stands there
{
  auto* guide = oldest<story::obj_TutorialMaelis>();
  auto* strip = oldest<story::obj_Guide_Call>();
  std::string advice = guide ? guide->advice : strip ? strip->advice : "";
  std::ranges::replace(advice, '\n', ' ');
  if (std::exchange(lastAdvice, advice) == advice || advice.empty()) return false;
  read(advice);
  return true;
}

bool Newcomer::daresGuardian() const
{
  return wasTold("that is its guardian") && save->TimesEvolved >= 2 && pet().level > beatenAtLevel;
}

void Newcomer::listen()
{
  const Line line = oldest<obj_Text>()->line;
  read(line.message);
  if (!exists<obj_Text>()) return;
  if (!oldest<obj_Text>()->isWhole()) hitKey(Key::Space);
  const Line& open = oldest<obj_Text>()->line;
  if (!open.isQuestion()) return hitKey(Key::Space);
  bool declines = open.answers[0].starts_with("Face ") && !daresGuardian();
  wait(aLine); // the answers want reading, too
  hitKey(declines ? Key('2') : Key('1'));
  tappedAt = now();
}

void Newcomer::closeWindow()
{
  wait(aLine);
  if (exists<obj_Teclado_Virtual>())
    for (char letter : {'M', 'I', 'A'}) think(), hitKey(Key(letter));
  bool hasHadEnough = isIn(room_Training) ? pet().Energy < lively : exists<obj_hunt_Camera>(); // he buys nothing
  if (Popup::top()) hitKey(hasHadEnough ? Key::Escape : Key::Enter);
}

void Newcomer::useMenu()
{
  if (isIn(room_SelectTraining) && pet().Energy >= lively)
    if (Button* exercise = anyOf(usable("obj_Exercise_Button"))) return void(tap(*exercise));
  if (isIn(room_Evolution) && canEvolve(pet())) return evolve();
  if (isIn(room_Evo_Select) && canEvolve(pet())) return push("obj_Menu_Card", 0);
  if (isIn(room_Select_Battle_Mode)) return push("obj_Big_Button", 0);
  think();
  if (!exists<obj_Text>()) hitKey(session->isPlaying ? Key::Escape : Key::Enter);
}

// ---- at home --------------------------------------------------------------------------------------------------------

bool answersBalloon(const Item& item)
{
  return item.home[0] &&
         ((shows(Balloon::Hunger) && item.use.hunger < 0) || (shows(Balloon::Injury) && item.use.healsInjury) ||
          (shows(Balloon::Sickness) && item.use.healsSickness));
}

Button* remedy()
{
  if (exists<obj_Coco>()) return shelfButton(cleaningItem);
  for (const Item& item : allItems())
    if (answersBalloon(item) && leftOnShelf(item.id) > 0) return shelfButton(item.id);
  return nullptr;
}

const Item* lacking() // the plainest thing on the shelf that would help, if there were any left
{
  auto found = std::ranges::find_if(allItems(), answersBalloon);
  return found == allItems().end() ? nullptr : &*found;
}

void Newcomer::liveAtHome()
{
  if (Button* egg = anyOf(usable("obj_ChooseEgg"))) return void(tap(*egg));
  if (auto* guide = oldest<story::obj_TutorialMaelis>()) {
    auto* arrow = oldest<story::obj_target>();
    if (arrow && arrow->aim) tap(*arrow->aim), wait(second);
    else if (guide->awaitsTap()) tap(*guide);
    return wait();
  }
  if (exists<obj_Food>()) return wait();
  if (Button* thing = remedy()) return void(tap(*thing));
  if (canEvolve(pet())) return void(tap(*homeWay(room_Evo_Select)));
  const Item* needed = lacking();
  if (needed && save->Money >= needed->price) return setOutFor(*needed);
  if (longsForHome() && !needed) return potter();
  if (health() >= fit) return void(tap(*homeWay(room_Select_Battle_Mode)));
  wait();
  diary.waiting++;
}

// Trains whenever the creature is rested, and strokes it, plays with it and watches it in between.
void Newcomer::potter()
{
  if (wasTold("Tap \"Train\"") && pet().Energy >= 100) return void(tap(*homeWay(room_SelectTraining)));
  if (auto* ball = oldest<obj_Ball>(); ball && drawn(0, 1)) tap(*ball);
  else tap(*oldest<obj_Vekk>());
  wait(drawn(3, 12) * second);
}

void Newcomer::setOutFor(const Item& needed) // he tries its empty place first
{
  tap(*shelfButton(needed.id));
  read(shelfButton(needed.id)->refusal());
  if (!wasTold("The shop sells it")) throw Stuck("Nobody says where to get " + std::string(needed.name));
  shopsFor = &needed;
  tap(*homeWay(room_Loja));
}

void Newcomer::shop()
{
  constexpr int supply = 3;
  if (save->Mitem[shopsFor->id] >= supply || save->Money < shopsFor->price) return useMenu();
  push("obj_Good", int(std::ranges::find(homeShelf(), shopsFor->id) - homeShelf().begin()));
  push("Buy");
}

// He watches the arrow cross the bar, and is a little late. Where he can't follow it, he guesses.
void Newcomer::train()
{
  constexpr int middleOfBar = 259;
  const Image& view = person->player().draw();
  auto isGreen = [&](int x) { return (view.at(x, middleOfBar) >> 8 & 0xff) > (view.at(x, middleOfBar) & 0xff) + 30; };
  for (int x = 3; x < viewWidth - 3; x++)
    if (view.at(x, middleOfBar) == white && isGreen(x - 3) && isGreen(x + 3))
      return wait(drawn(0, 4)), hitKey(Key::Space), wait(second);
  if (drawn(1, 60) == 1) hitKey(Key::Space);
  wait(3);
}

void Newcomer::evolve()
{
  constexpr int show = 11 * second;
  tap(*anyOf(usable("obj_EvoCards")));
  wait(aLine);
  if (Button* yes = anyOf(usable("obj_Evo_Yes"))) tap(*yes), wait(show);
}

// ---- out of doors ---------------------------------------------------------------------------------------------------

void Newcomer::chooseMap()
{
  RoomRef farthest = diary.secondMap < now() ? room_DinaPlains : room_Village_Origins;
  const Stop& stop = *std::ranges::find(stops(), farthest, &Stop::room);
  tap(Spot{double(stop.x), double(stop.y)});
  push("Travel");
  met.clear();
  setOutAt = now();
}

void Newcomer::roam()
{
  auto goHome = [] { tap(*oldest<obj_Back_Button_VekkWorld>()); };
  if (auto* data = oldest<obj_Data_Drop_Map>()) return wait(aLine), void(tap(*data));
  if (health() < battered || std::exchange(isCalledHome, false)) return goHome();
  if (longsForHome() && now() - setOutAt > shortOuting) return goHome();
  if (!diary.fights.empty() && talk()) return;
  if (!exists<obj_Wild_ItemCreator>()) return goHome(); // a town
  if (auto* find = inSight<obj_Wild_Item>()) return void(tap(*find));
  if (isIn(room_Village_Origins) && daresGuardian() && wasTold("Drag it"))
    return health() < fit ? goHome() : (tap(*oldest<obj_Track_Guardian>()), think());
  if (auto* wild = inSight<obj_Vekk_HUNT>([](const obj_Vekk_HUNT& one) { return one.isThere(); })) return hunt(*wild);
  if (wasTold("Drag it")) lookAt(drawn(0, int(stage->scene().width)), drawn(0, int(stage->scene().height)));
  wait(second);
}

bool Newcomer::talk() // to whoever has a sign over the head
{
  auto* somebody = inSight<story::Actor>([this](const story::Actor& one) {
    return one.hasNews && one.awaitsTap() && one.role != story::Role::StationGuard && !met.contains(one.ID);
  });
  if (somebody) met.insert(somebody->ID), tap(*somebody), think();
  return somebody;
}

void Newcomer::hunt(obj_Vekk_HUNT& meant)
{
  Ref<obj_Vekk_HUNT> wild(meant);
  obj_Hunt_Gear& button = *oldest<obj_Hunt_Gear>();
  const Item* gear = findItem(button.item());
  bool hasNet = gear && gear->hunt.capture > 0 && save->Mitem[gear->id] > 0;
  if (hasNet && wasTold("Drag a net") && diary.firstCatch > now()) {
    think();
    drag(*person->player().spotOf(button), [&] { return wild ? inView(wild->x, wild->y - 8) : Spot{}; });
    return wait(2 * second);
  }
  tap(meant);
  wait(second);
  if (wild && wild->selected) tap(*wild), tappedAt = now();
}

void Newcomer::fight()
{
  for (int turn = 0; !exists<battle::obj_Win_Lose_HUD>(); turn++) {
    readAdvice();
    hitKey(Key("ZXV"[turn % 3]));
    wait(4);
  }
  if (!session->Win && session->battle->WhichMapIsBeingUnlocked >= 0) beatenAtLevel = pet().level;
  wait(2 * aLine);
  hitKey(Key::Enter);
  if (!waitUntil([] { return !isIn(room_Battle); })) throw Stuck("Enter does not end a fight");
  diary.fights.push_back({session->Win, now() - tappedAt});
}

}

FirstHour playFirstHour(Person::Wish wish, Temper temper)
{
  Person sitting(std::move(wish));
  Newcomer newcomer(temper);
  sitting.watch = [&] { newcomer.keepDiary(); };
  while (now() < hour) newcomer.act();
  return newcomer.diary;
}

}
