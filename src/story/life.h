// Characters of the story. A life is one function that reads like what happens: it waits where it says co_await,
// freezes with its room, and ends with its actor.
//
//     const Opponent jybun5{.species = 33, .level = 5, .boost = 2};
//
//     Life jybun(Actor& body)
//     {
//       Npc me(body, 23); // always the first line; the number is that of the portrait
//       const Quest q{33};
//       me.look("d33_lose");
//       while (co_await me.tapped()) {
//         if (!co_await me.say<2>("Grrr... so hungry that I could bite a rock.", "Five Vekkstalk, or I bite you!",
//                                 Choice{"Give 5 Vekkstalk ({21}/5)", "Leave it for now..."})) continue;
//         if (!me.handOver({5, 21})) continue;
//         q = 2; // what a saved game should find
//         if (co_await me.battle(jybun5)) break;
//         co_await me.say<1>("Ha! Being this full made me win!");
//       }
//       me.join(Town::City);
//     }
//
// A life begins anew whenever its room is built, so its first lines choose pose and branch by quest step, and a scene
// that can be left half-way has a branch for the step that it reached. Write that step before a battle: the game is
// saved there. See cast.h for who stands where.
//
// Every way through a loop has to wait, or the game freezes. Never keep somebody else's Actor& across a wait: that is
// what Other is for. GCC 12 compiles coroutines wrongly that declare nothing in their outermost block, and closures
// within co_await that hold strings or containers; the first line and two assertions keep both away.
#pragma once
#include "battle/battle.h"
#include "data/items.h"
#include "frame/transition.h"
#include "stage/queries.h"
#include "state/save.h"

#include <coroutine>
#include <vector>

namespace story {

// A coroutine that may await others; a life is the outermost one.
template <class T> struct Result {
  T value{};
  void return_value(T result) { value = result; }
};
template <> struct Result<void> {
  void return_void() {}
};

template <class T = void> class [[nodiscard]] Act {
public:
  struct promise_type : Result<T> {
    std::coroutine_handle<> caller = std::noop_coroutine();
    Act get_return_object() { return Act(Handle::from_promise(*this)); }
    std::suspend_always initial_suspend() noexcept { return {}; }
    struct Return {
      bool await_ready() noexcept { return false; }
      std::coroutine_handle<> await_suspend(std::coroutine_handle<promise_type> done) noexcept
      {
        return done.promise().caller;
      }
      void await_resume() noexcept {}
    };
    Return final_suspend() noexcept { return {}; }
    void unhandled_exception() { throw; }
  };
  Act(Act&& other) noexcept : handle(std::exchange(other.handle, {})) {}
  Act& operator=(Act&& other) noexcept
  {
    std::swap(handle, other.handle);
    return *this;
  }
  ~Act()
  {
    if (handle) handle.destroy();
  }
  void start() { handle.resume(); }
  bool isOver() const { return handle.done(); }

  bool await_ready() { return false; }
  std::coroutine_handle<> await_suspend(std::coroutine_handle<> caller)
  {
    handle.promise().caller = caller;
    return handle;
  }
  T await_resume()
  {
    if constexpr (!std::is_void_v<T>) return handle.promise().value;
  }

private:
  using Handle = std::coroutine_handle<promise_type>;
  explicit Act(Handle handle) : handle(handle) {}
  Handle handle;
};
using Life = Act<>;

enum class Event { Step, Tap, Answer };
class Wait;

// Stands in a room and lives. The player taps it when it has nothing in front and nobody speaks.
struct Actor : Kind<Actor> {
  Id ID; // its number in the story
  bool hasNews = false; // a balloon over its head, as long as it can be tapped
  int balloon = 0; // which one: 0 news, 1 chat, 2 a task
  bool isTappable = true;

  Actor();
  void live(Life (*tell)(Actor&));
  void leave(); // it fades from the feet upwards

  void onRoomStart() override { entrances++; }
  void onPress(Pointer) override;
  void onLeave(Pointer) override { pressed = 0; }
  void onRelease(Pointer) override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  friend class Wait;
  friend class Npc;
  friend class Other;
  bool listens() const;
  void notify(Event);

  std::optional<Life> life;
  bool begun = false;
  Wait* waiting = nullptr;
  std::coroutine_handle<> here;
  std::vector<std::function<void()>> watches, cues; // cues wait for the next line
  long number; // unlike its ID, nobody else has it
  int age = 0, entrances = 0; // steps lived; they stand still with the room
  int pressed = 0, quiet = 0; // steps until a press is forgotten; steps since somebody spoke
  Pointer pressedAt{}; // in the view
  int answer = -1, answeredAt = -100;
  double shown = 1; // less and less of it when it leaves
};
struct obj_Vekk_QUEST_NPC : Kind<obj_Vekk_QUEST_NPC, Actor> { // has a quest, and goes when that is done
  obj_Vekk_QUEST_NPC() { hasNews = true, balloon = 2; }
};
struct obj_Vekk_NPC : Kind<obj_Vekk_NPC, Actor> {}; // lives in town

class Wait { // stands in the coroutine while it waits
public:
  explicit Wait(Actor& actor) : actor(actor) {}
  virtual bool isOver(Event) = 0;
  bool await_ready() { return isOver(Event::Step); }
  void await_suspend(std::coroutine_handle<> here)
  {
    actor.waiting = this;
    actor.here = here;
  }

protected:
  ~Wait() = default;
  Actor& actor;
};

struct Quest {
  int number;
  operator double() const { return save->quest[number]; }
  void operator=(double step) const { save->quest[number] = step; }
  bool isClosed() const { return save->quest_finished[number]; }
  void close() const { save->quest_finished[number] = true; }
};

// Somebody else in the room. When it has gone, this does nothing.
class Other {
public:
  explicit Other(const Actor* actor = nullptr) : number(actor ? actor->number : 0) {}
  explicit operator bool() const { return find(); }
  void look(const char* picture, double speed = -1) const;
  void walk(double speed) const;
  void leave() const;
  void vanish() const;

private:
  Actor* find() const;
  long number;
};

// What a talk is made of, besides plain texts.
struct Said {
  int portrait;
  const char* text;
};
struct Speaker {
  int portrait;
  constexpr Said operator()(const char* text) const { return {portrait, text}; }
};
struct Pose { // taken as the next line opens
  const char* picture;
  double speed = -1; // as before
  std::optional<Other> who{};
};
struct Choice {
  const char *first, *second;
};

struct Opponent {
  Id species;
  int level;
  double boost = 1; // of the experience
  SoundRef music = none; // one of four
  const char* name = ""; // if it isn't that of its species
  std::optional<BossTraining> boss = {};
  double health = -1; // more of it for each level; left out: as usual in this place
  int opensMap = -1; // when it is beaten
};
struct Duel { // "Face X (Lv. N)!" or the second answer
  const Opponent& foe;
  const char* second;
};
struct Goods {
  int count = 0, item = 0;
};
enum class Town { Village, City };

template <class B> constexpr bool isQuestion = std::is_same_v<B, Choice> || std::is_same_v<B, Duel>;
template <class B> constexpr bool isLine = std::is_convertible_v<B, const char*> || std::is_same_v<B, Said>;

std::string_view speakerName(int portrait);
std::string filledIn(std::string_view text); // see Npc::say
SpriteRef pictureCalled(const char* name); // "d33_lose", "spr_Maelis_idle"

class Npc {
public:
  Npc(Actor& body, int portrait) : body(body), portrait(portrait) {}
  Npc(const Npc&) = delete;

  struct [[nodiscard]] Tapped final : Wait {
    using Wait::Wait;
    bool isOver(Event event) override { return event == Event::Tap; }
    bool await_resume() { return true; }
  };
  struct [[nodiscard]] Read final : Wait {
    using Wait::Wait;
    bool isOver(Event event) override;
    void await_resume() {}
  };
  struct [[nodiscard]] Chosen final : Wait {
    using Wait::Wait;
    bool isOver(Event event) override { return event == Event::Answer; }
    bool await_resume() { return actor.answer == 0; }
  };
  template <class F> struct [[nodiscard]] Until final : Wait {
    F condition;
    Until(Actor& actor, F condition) : Wait(actor), condition(condition) {}
    bool isOver(Event event) override { return event == Event::Step && condition(); }
    void await_resume() {}
  };

  // These wait, and want a co_await.

  Tapped tapped() { return Tapped(body); } // goes on within the tap

  // So many lines, queued at once: texts, those of other speakers, and what happens as the next line opens: poses and
  // closures. Goes on when all are read. With a question at the end it goes on within the answer; true for the first.
  // {name} is the Keplar, {creature} and {pet} are species and name of the active creature, {21} is how many of item
  // 21 are owned. A text that is null is left out, but counts.
  template <int lines, class... Beats> auto say(Beats... beats)
  {
    static_assert((isLine<Beats> + ... + 0) == lines, "another number of lines was meant here");
    (add(beats), ...);
    if constexpr ((isQuestion<Beats> || ...)) return Chosen(body);
    else return Read(body);
  }
  template <class F> Until<F> until(F condition)
  {
    static_assert(std::is_trivially_destructible_v<F>, "hold no strings, containers or Refs here");
    return {body, condition};
  }
  auto steps(int count)
  {
    return until([actor = &body, end = body.age + count] { return actor->age >= end; });
  }
  Act<bool> battle(const Opponent&); // true: the Keplar won
  Act<> travel(Curtain, const Room&); // the room left is built anew next time

  // These happen at once.

  void look(const char* picture, double speed = -1) { Other(&body).look(picture, speed); }
  void balloon(bool isShown) { body.hasNews = isShown; }
  void walk(double speed) { body.hspeed = speed; }
  bool handOver(Goods, Goods = {}, Goods = {}); // all or nothing; false when something is missing
  bool pay(int price); // false, and nothing happens, without enough Bits
  void gift(int count, int item);
  void leave() { body.leave(); }
  void join(Town, int people = 1); // and leaves for it
  Other bring(Id ID, double across, double down, const char* picture, bool facesLeft = false);
  Other other(Id ID) const; // the first one with this number
  template <class F> void always(F watch) { body.watches.push_back(watch); } // each step, as long as the actor lives

private:
  template <class F> void add(F cue)
  {
    static_assert(std::is_trivially_destructible_v<F>, "hold no strings, containers or Refs here");
    addCue(cue);
  }
  void add(Pose pose)
  {
    addCue([pose, who = pose.who.value_or(Other(&body))] { who.look(pose.picture, pose.speed); });
  }
  void add(const char* text) { add(Said{portrait, text}); }
  void add(Said);
  void add(Choice choice) { ask(choice.first, choice.second, nullptr); }
  void add(Duel);
  void addCue(std::function<void()>);
  void ask(std::string first, std::string second, std::string (*refusal)());

  Actor& body;
  int portrait;
};

}
