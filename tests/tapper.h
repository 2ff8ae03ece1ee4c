// Somebody who plays by whim: buttons, creatures, two fingers, drags and keys. After a while in a room they want to get
// out, and a room that does not let them is a lock. The same wish gives the same game; tools/endure.cpp repeats one.
#pragma once
#include "battle/battle.h"
#include "data/rooms/battle.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "growth/metamorphosis.h"
#include "in_front.h"
#include "pet/birth.h"
#include "player.h"
#include "state/growth.h"
#include "state/inventory.h"
#include "state/storage.h"
#include "town/store.h"
#include "town/store_table.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/run.h"
#include "world/dungeon/thing.h"
#include "world/land.h"

#include <csignal>
#include <unistd.h>

class Tapper : public Player {
public:
  struct Wish {
    std::string start = "late"; // "new": nothing yet; "early": a hatchling; "late": much of everything
    const Room* room = &room_MainRoom;
    uint64_t seed = 1;
    bool leavesByKeys = false; // alone
  };
  struct Fault : std::runtime_error { // says what, where, and how to see it again
    using runtime_error::runtime_error;
  };

  explicit Tapper(Wish wished) : Player(Room::nothing(), wished.seed), wish(std::move(wished)), whim(wish.seed + 77)
  {
    machine.start += std::chrono::hours(wish.seed * 977 % (24 * 365));
    session->isPlaying = true;
    save->KeplarName = "Tapper";
    if (wish.start != "new") raiseHatchling();
    if (wish.start == "late") gatherEverything();
    creatures = owned();
    describeCrash();
    for (int signal : {SIGABRT, SIGSEGV}) sigaction(signal, &onCrash, &handlerBefore(signal));
    stage->enter(*wish.room);
    step();
  }
  ~Tapper()
  {
    for (int signal : {SIGABRT, SIGSEGV}) sigaction(signal, &handlerBefore(signal), nullptr);
  }

  // At least so many steps, and on until the room is left. Throws a Fault.
  void play(long steps)
  {
    while (stage->steps() < steps) act();
    for (long visit = visits; visit == visits;) act();
  }

  std::set<std::string_view> met; // rooms, and windows that lay in front

private:
  static constexpr int minute = 30 * 60;

  // ---- where it begins ----

  void raiseHatchling()
  {
    Creature& own = save->active();
    layEgg(own, 0);
    hatch(own);
    gainLevels(own, 4);
    save->Tutorial[0] = 10, save->Tutorial[1] = 19;
    save->Money = 500;
    for (int item = 1; item <= 4; item++) scr_itempick(item);
  }

  void gatherEverything()
  {
    save->Tutorial[2] = save->Tutorial[3] = 5;
    save->Money = 5'000'000, save->VekkCore = 5000, save->EnemiesDefeated = 900, save->TimesEvolved = 20;
    save->PlayerLv = 40, save->TS_Points = 30;
    for (bool& open : save->MapUnlocked) open = true;
    for (int quest = 1; quest <= 200; quest++) save->quest_finished[quest] = wish.seed % 2;
    for (const Item& item : allItems())
      for (int i = draw(4); i > 0 && !(item.kept && save->Mitem[item.id]); i--) scr_itempick(item.id);
    for (int place = wish.seed % 5 == 4 ? slotCount : 80; place > 1; place--) {
      const Species& species = allSpecies()[size_t(draw(allSpecies().size()))];
      Creature& c = save->slot[recruit(wildOpponent(species.id, 30 + draw(70)))];
      c.Friendship = 100, c.age = draw(52), c.TotalBattles = c.vitoria = 200;
      for (int family = 1; family < int(Family::count); family++) familyPoints(c, Family(family)) = 900;
    }
    save->VekkInBattle = 2;
  }

  // ---- what it does ----

  int draw(size_t count) { return std::min(int(whim.share() * double(count)), int(count) - 1); }
  bool wantsOut() const { return stage->steps() - cameAt > stays; }
  Spot anywhere() { return {whim.share() * viewWidth, whim.share() * viewHeight}; }

  template <class K> Spot spotOfOne(auto isFit)
  {
    std::vector<const Instance*> fit;
    for (const auto& instance : stage->scene().everyone())
      if (const K* one = dynamic_cast<const K*>(instance.get()); one && !one->isGone() && isFit(*one))
        fit.push_back(one);
    for (int tries = 0; tries < 6 && !fit.empty(); tries++)
      if (auto spot = spotOf(*fit[size_t(draw(fit.size()))])) return *spot;
    return anywhere();
  }
  Spot aButton()
  {
    bool prefersWayOut = wantsOut() && draw(2);
    return spotOfOne<Button>([&](const Button& button) {
      if (!button.canBeTapped()) return false;
      return prefersWayOut ? button.cancels || button.isMarked : wantsOut() || !button.cancels || Popup::top();
    });
  }
  Spot aThing()
  {
    return spotOfOne<Instance>([](const Instance& thing) { return thing.visible && (thing.sprite || thing.mask); });
  }

  void send(std::initializer_list<InputEvent> events, int steps = 1)
  {
    machine.script = events;
    while (steps-- > 0) step();
  }
  void drag(Spot from, Spot to, int held)
  {
    send({{InputEvent::Press, 0, from.x, from.y}}, held);
    if (from.x != to.x) send({{InputEvent::Move, 0, to.x, to.y}}, held);
    send({{InputEvent::Release, 0, to.x, to.y}});
  }
  void tapAt(Spot spot) { drag(spot, spot, 1); }
  void tapBoth(Spot one, Spot other)
  {
    send({{InputEvent::Press, 1, one.x, one.y}, {InputEvent::Press, 2, other.x, other.y}});
    send({{InputEvent::Release, 1, one.x, one.y}, {InputEvent::Release, 2, other.x, other.y}});
  }
  void pressAKey()
  {
    using enum Key;
    constexpr Key keys[] = {Left, Right, Up, Down, Enter, Enter, Space, Z, X, C, V, Shift, Escape, Escape};
    Key key = keys[draw(std::size(keys) - (wantsOut() || Popup::top() ? 0 : 2))];
    if (constexpr Key outdoors[] = {E, E, E, E, G, B, W, A, S, D, F, H}; exists<obj_Land>() && !wantsOut() && draw(2))
      key = outdoors[draw(std::size(outdoors))];
    send({{.kind = InputEvent::KeyPress, .key = key}}, draw(4) ? 1 : 1 + draw(20));
    send({{.kind = draw(30) ? InputEvent::KeyRelease : InputEvent::LetGo, .key = key}});
  }

  // Keepers and doors are too few and too far apart to be found by whim, so now and then it is simply there.
  void takeShortCut()
  {
    if (!exists<obj_Land>() || session->dungeon || !isKeplarFree() || wantsOut() || draw(60)) return;
    if (draw(3)) openStore(allStores()[size_t(draw(allStores().size()))].number);
    else enterDungeon(dungeons()[size_t(draw(dungeons().size()))].ID);
  }

  void act()
  {
    takeShortCut();
    int lot = draw(20);
    Spot first = lot < 12 ? aButton() : aThing();
    if (lot < 4 || (wish.leavesByKeys && wantsOut())) pressAKey();
    else if (lot < 10) tapAt(first);
    else if (lot < 11) tapBoth(first, aButton());
    else if (lot < 13) drag(first, aThing(), 2);
    else if (lot < 15) tapAt(first);
    else if (lot < 17) tapAt(first), tapAt(first);
    else if (lot < 18) drag(first, anywhere(), 3);
    else if (lot < 19) tapAt(anywhere());
    else send({{.kind = InputEvent::Wheel, .turns = draw(2) ? 1 : -1}}, 1 + draw(30));
    send({}, draw(4));
  }

  // ---- what it watches ----

  static int owned() { return slotCount - int(std::ranges::count_if(save->slot, &Creature::isNobody)); }

  void step()
  {
    double cores = save->VekkCore;
    bool wasPlaying = session->isPlaying;
    wait();
    if (here != &stage->room() || fight != session->battle.get()) arrive();
    if (Popup* front = Popup::top()) met.insert(front->kind().name);
    if (stage->steps() % 97 == 0) Player::draw(), checkBag();

    int before = std::exchange(creatures, owned());
    bool isMeant = save->VekkCore > cores || exists<obj_Metamorphosis>() || !wasPlaying;
    if (creatures < before && !isMeant) fail("A creature is gone, though none was converted or fused");
    int minutes = here == &room_Battle ? 15 : 5;
    if (stage->steps() - cameAt > stays + minutes * minute)
      fail("No way out for " + std::to_string(minutes) + " minutes" + (wish.leavesByKeys ? " by keys" : ""));
  }

  void arrive()
  {
    cameFrom = std::exchange(here, &stage->room());
    fight = session->battle.get();
    met.insert(here->name);
    cameAt = stage->steps();
    stays = 100 + draw(500);
    visits++;
    describeCrash();
  }

  void checkBag()
  {
    if (save->Money < 0 || save->VekkCore < 0) fail("More was spent than there was");
    for (int item : save->inventory)
      if (item && save->Mitem[item] <= 0) fail("Item " + std::to_string(item) + " has a cell, but none is owned");
  }

  std::string howToRepeat(long steps) const
  {
    return "To repeat: ninja -C build endure && build/endure --start " + wish.start + " --room " +
           std::string(wish.room->name) + " --seed " + std::to_string(wish.seed) + " --steps " + std::to_string(steps) +
           (wish.leavesByKeys ? " --keys" : "") + " --picture stuck.png\n";
  }

  [[noreturn]] void fail(const std::string& what)
  {
    std::string words = what + " in " + std::string(here->name) + " (step " + std::to_string(stage->steps()) +
                        "; came from " + std::string(cameFrom->name) + " at step " + std::to_string(cameAt) + ").\n";
    throw Fault(words + whatLiesInFront() + "\n" + howToRepeat(stage->steps()));
  }

  // A crash leaves no time to find words.
  void describeCrash() const
  {
    lastWords = "\nThe tapper crashed in " + std::string(here->name) + ", or on the way out of it.\n" +
                howToRepeat(stage->steps() + 1000);
  }
  static struct sigaction& handlerBefore(int signal)
  {
    static struct sigaction handlers[2];
    return handlers[signal == SIGSEGV];
  }
  static inline std::string lastWords;
  static inline const struct sigaction onCrash = [] {
    struct sigaction action {};
    action.sa_handler = [](int signal) { // the fault comes again, and goes to whoever would have had it
      [[maybe_unused]] auto written = write(STDERR_FILENO, lastWords.data(), lastWords.size());
      sigaction(signal, &handlerBefore(signal), nullptr);
    };
    return action;
  }();

  Wish wish;
  Chance whim;
  const Room *here = &Room::nothing(), *cameFrom = here;
  const void* fight = nullptr; // the next one of a row counts as another room
  long cameAt = 0, visits = 0;
  int stays = 0, creatures = 0;
};
