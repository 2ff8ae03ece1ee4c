// Somebody sits before the game. These are the eyes, the pointer and the keys, and the only way in which a journey
// changes anything. Everything takes as long as it takes a person, so the steps that pass are hours of play.
//
// Any wait may end a room: keep a Ref, never a reference, across one.
#pragma once
#include "frame/button.h"
#include "player.h"

namespace journey {

constexpr int second = 30, minute = 60 * second, hour = 60 * minute; // steps

// These hide the game's own two, so that a journey can set nothing.
template <class T> struct ToRead {
  const T* operator->() const { return &**this; }
  const T& operator*() const { return *Current<T>(); }
};
inline constexpr ToRead<Save> save;
inline constexpr ToRead<Session> session;

// The game has not done what any player would expect, or leads nowhere. Says what, where, and what lies in front.
struct Stuck : std::runtime_error {
  explicit Stuck(const std::string& what);
};

struct StoryFight {
  Id species;
  std::string foe;
  int level, ownLevel;
  long began, steps = 0;
  bool isWon = false;
};

// One of these has to live while any function of a journey runs. The game opens in its main menu.
class Person {
public:
  struct Wish {
    uint64_t seed = 1;
    std::string saves = {}; // a folder to go on from; left out: an empty one
    std::string pictures = {}; // a folder; left out: nothing is drawn
  };
  explicit Person(Wish);

  Player& player() { return *sitting; }
  void step(); // throws when the game's dice were cast since the last one
  void closeAndOpen(std::chrono::seconds away); // the window; the game is in its main menu then
  void takePicture(std::string_view name); // each name once
  bool hasPictureOf(std::string_view name) const { return taken.contains(name); }
  const std::string& saves() const { return wish.saves; }

  long steps = 0; // through all sittings
  Chance whim; // the game's own dice are not to be touched
  std::function<void()> watch; // runs every second
  std::function<void(Player&)> takeStep = [](Player& player) { player.wait(); };

  // What no save tells
  std::vector<StoryFight> storyFights;
  std::optional<long> sawCreditsAt;
  int sittings = 1, caught = 0;

private:
  Wish wish;
  std::optional<SilentPlatform> keeperOfSaves;
  std::optional<Player> sitting;
  std::optional<uint64_t> nextCast; // as the last step left the game's dice
  std::set<std::string, std::less<>> taken;
  Current<Person>::Use inUse{*this};
};
inline constexpr Current<Person> person;

// ---- time -----------------------------------------------------------------------------------------------------------

inline long now() { return person->steps; }
void wait(int steps = 1);
template <class Condition> bool waitUntil(Condition condition, int mostSteps = 30 * second) // false: it didn't come
{
  for (long end = now() + mostSteps; !condition(); wait())
    if (now() >= end) return false;
  return true;
}
int drawn(int least, int most); // by whim

// ---- eyes -----------------------------------------------------------------------------------------------------------

inline bool isIn(const Room& room) { return &stage->room() == &room; }
std::vector<Instance*> seen(std::string_view kind); // for kinds that no header knows; in order of creation
Button* buttonSaying(std::string_view words); // begins with them, and lies in front; null when there is none

// ---- pointer and keys -----------------------------------------------------------------------------------------------

using Spot = Player::Spot; // in the view

void think(); // the moment before a finger moves
void tapAtOnce(Spot);
void tap(Spot);
bool tap(Instance&); // drags the land to it first; false when it has gone or lies under a button
bool tryToPush(std::string_view words); // false: no such button comes
void push(std::string_view words); // one that must be there
void push(std::string_view kind, int which); // from 0
void drag(Spot from, const std::function<Spot()>& to); // the goal may move meanwhile
void lookAt(double x, double y); // a place of the room, by dragging the land
Spot inView(double x, double y);

void holdKey(Key);
void liftKey(Key);
void hitKey(Key);

}
