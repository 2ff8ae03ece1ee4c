// The bodies of the story: somebody who stands in a room and lives, and the handle by which a life moves anybody.
#pragma once
#include "data/id.h"
#include "frame/cinematic.h"
#include "frame/unclaimed.h"
#include "story/act.h"
#include "world/usable.h"

#include <functional>
#include <optional>
#include <vector>

struct obj_TeleportFX;

namespace story {

struct Actor;
class Wait;
using Script = std::function<Life(Actor&)>;
enum class Event { Step, Tap, Answer };

// Each role counts its people for itself: giver 13 and resident 13 are not the same.
enum class Role {
  Giver, // has a quest, and goes when that is done
  Resident, // lives in town
  Keeper, // of an expedition
  Passer, // talks once
  Narrator, // tells what happens in a room, without standing there
  Vendor, // has the number of its store
  StationGuard // has that of the map that it leads to
};

SpriteRef pictureCalled(const char* name); // "d33_lose", "spr_Maelis_idle"; throws when there is none

// The player taps it when it has nothing in front and nobody speaks.
struct Actor : Kind<Actor>, Usable {
  Id ID; // its number in the story
  Role role = Role::Giver;
  bool hasNews = false; // a balloon over its head; that of a giver goes while anybody speaks
  int balloon = 0; // which one: 0 news, 1 chat, 2 a task
  bool isTappable = true;
  std::string_view verb = "Talk"; // what a tap does
  bool HasShadow = true;
  double shadow_size = 0; // left out: as wide as the body
  double YY = 0; // whoever hovers has its shadow so far below

  Actor();
  void live(Script);
  bool awaitsTap() const;

  void onRoomStart() override { entrances++; }
  void onPress(Pointer) override;
  void onPressAnywhere(Pointer) override;
  void onLeave(Pointer) override { pressed = 0; }
  void onRelease(Pointer) override;
  void onReleaseAnywhere(Pointer) override;
  std::string_view prompt() const override { return listens() ? verb : ""; }
  void use() override { notify(Event::Tap); }
  bool isEager() const override { return hasNews; }
  bool hears(Key key) const override { return key == Key::E; } // who reads on in a hurry would begin anew
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  friend class Wait;
  friend class Npc;
  friend class Other;
  bool listens() const;
  bool isMeantAt(double x, double y) const; // small ones are larger than they look; balloon, wings and tail count
  bool isHiddenAt(Pointer) const; // by somebody else who could be meant
  void notify(Event);
  void goOn(std::coroutine_handle<>);
  void beginScene();
  void endScene();
  void move();
  void animate();
  void fade();
  void lightUp();
  void drawShadow(Painter&) const;

  static thread_local Actor* telling; // whose life runs right now

  Script script;
  std::optional<Life> life;
  bool begun = false;
  Wait* waiting = nullptr;
  std::coroutine_handle<> here;
  Ref<obj_Cinematic_CTRL> scene, company; // its own, and that of somebody else in which it has a part
  std::unique_ptr<const Unclaimed> win; // of this scene
  std::vector<std::function<void()>> watches, cues; // cues wait for the next line
  long number; // unlike its ID, nobody else has it
  int age = 0, entrances = 0; // steps lived; they stand still with the room
  int pressed = 0, quiet = 0; // steps until a press is forgotten; steps since somebody spoke
  Pointer pressedAt{}; // in the view
  int answer = -1, answeredAt = -100;

  struct Goal {
    double x, y, speed;
  };
  std::optional<Goal> goal; // where it walks
  double playing = 0; // frames a step, of a picture that runs only once
  double Despawn = 1, DespawnSpd = 0; // less and less of it is shown when it goes
  Ref<obj_TeleportFX> light; // in which it comes or goes
  bool crumbles = false;
};
struct obj_Vekk_QUEST_NPC : Kind<obj_Vekk_QUEST_NPC, Actor> {
  obj_Vekk_QUEST_NPC() { hasNews = true, balloon = 2; }
};
struct obj_Vekk_NPC : Kind<obj_Vekk_NPC, Actor> {
  obj_Vekk_NPC() { role = Role::Resident; }
};
Actor& createActor(Role, Id ID, double x, double y);

// Stands in a life while that waits.
class Wait {
public:
  virtual bool isOver(Event) = 0;
  bool await_ready() { return isOver(Event::Step); }
  void await_suspend(std::coroutine_handle<> here)
  {
    Actor::telling->waiting = this;
    Actor::telling->here = here;
  }

protected:
  ~Wait() = default;
};

template <class F> struct Until final : Wait {
  static_assert(std::is_trivially_destructible_v<F>, "hold no strings, containers or Refs here");
  F condition;
  explicit Until(F condition) : condition(condition) {}
  bool isOver(Event event) override { return event == Event::Step && condition(); }
  void await_resume() {}
};

enum class Light { Clear, Purple, Dark }; // in which somebody evolves

// Anybody in the room. When it has gone, this does nothing.
class Other {
public:
  explicit Other(const Actor* actor = nullptr) : number(actor ? actor->number : 0) {}
  explicit operator bool() const { return find(); }
  Actor* find() const; // good until the next wait

  // What takes time begins at once. With co_await the life goes on when it is over.
  struct Ending final : Wait {
    long number;
    bool (*isBusy)(const Actor&);
    Ending(long number, bool (*isBusy)(const Actor&)) : number(number), isBusy(isBusy) {}
    bool isOver(Event) override;
    void await_resume() {}
  };

  void look(const char* picture, double speed = -1) const; // over and over; without a speed, as fast as before
  Ending play(const char* picture, double speed) const; // once, and its last frame stays; below 0: backwards
  void hold(int frame) const;
  void faceLeft(bool isLeft = true) const;
  void face(Other) const;

  void moveTo(double x, double y) const;
  void walk(double speed) const; // sideways, until it is told otherwise
  Ending walkTo(double x, double y, double speed = 2) const; // looks where it goes
  Ending walkBy(double across, double down, double speed = 2) const;
  double x() const;
  double y() const;

  void balloon(bool isShown) const;
  void shadow(double width) const; // 0: none
  void hide(bool isHidden = true) const;
  void appear() const; // in a column of light
  Act<> evolve(const char* picture, Light = Light::Clear) const; // wants a co_await

  // Whoever goes in the middle of its own scene tells that to the end, unseen.
  Ending leave() const; // in a column of light
  Ending dissolve(double speed = 0.01) const; // into crumbs of data, from the feet upwards
  void burst() const; // into three lumps of data
  void vanish() const;

private:
  Ending wipe(double speed) const;
  long number;
};

}
