// Characters of the story. A life is one function that reads like what happens: it waits where it says co_await,
// freezes with its room, and ends with its actor.
//
//     constexpr Goods stalks{5, 21};
//     const Opponent jybun5{.species = 33, .level = 5, .boost = 2};
//
//     Life jybun(Actor& body)
//     {
//       Npc me(body, 23, "d33_lose"); // always the first line: portrait, and picture if that shows another
//       while (co_await me.tapped()) {
//         if (hungryAndAngry == 0) {
//           if (!co_await me.say<2>("Grrr... so hungry that I could bite a rock.", "Five Vekkstalk, or I bite you!",
//                                   Offer{stalks, "Leave it for now..."})) continue;
//           if (!me.handOver(stalks)) continue;
//           hungryAndAngry = 2; // what a saved game should find
//         }
//         if (co_await me.battle(jybun5)) break;
//         co_await me.say<1>(Pose{"d33_win"}, "Ha! Being this full made me win!");
//       }
//       hungryAndAngry = 4;
//       me.join(Town::City);
//     }
//
// A life begins anew whenever its room is built, so its first lines choose pose and branch by quest step. The game may
// be saved at any wait: write a step together with what it takes and gives, and have a branch that goes on from it.
//
// From a tap, or from its first line, a life holds every way out of the room, until it waits for the player again.
//
// See actor.h for what bodies do, staging.h for view and music, patterns.h for lives that are only a row of lines, and
// cast.h for who stands where.
//
// Every way through a loop has to wait, or the game freezes. Never keep somebody else's Actor& across a wait: that is
// what Other is for. GCC 12 compiles coroutines wrongly that declare nothing in their outermost block, and braces or
// closures within co_await that hold strings or containers; give those a name in the line before.
#pragma once
#include "art/portrait/speaker_pictures.h"
#include "battle/battle.h"
#include "data/items.h"
#include "frame/transition.h"
#include "state/quests.h"
#include "story/staging.h"
#include "town/towns.h"

namespace story {

using namespace quests;

// Time that has to pass before somebody does something again.
struct CoolDown {
  int number, steps;
  bool isOver() const { return save->OneTimeActionNPC[number] <= 0; }
  void begin() const { save->OneTimeActionNPC[number] = steps; }
};

struct Goods {
  int count = 0, item = 0;
};
struct Wanted { // up to three kinds
  Goods kinds[3];
  constexpr Wanted(Goods first = {}, Goods second = {}, Goods third = {}) : kinds{first, second, third} {}
  bool areOwned() const;
  std::string listed(bool withOwned = false) const; // "10 VekkWood (4/10) and 3 VekkHardwood (0/3)"
};

struct Opponent {
  Id species;
  int level = 1;
  double boost = 1; // of the experience
  SoundRef music = none; // one of four
  bool keepsMusic = false; // that of the last fight goes on
  const char* name = ""; // if it isn't that of its species
  std::optional<BossTraining> boss = {};
  double health = -1; // more of it for each level; left out: as usual in this place
  int opensMap = -1; // when it is beaten
  void (*differs)(Creature&) = nullptr; // from others of its kind: held item, attribute, what its attacks carry
};
BattleRequest requestFor(const Opponent&); // here and now
struct Outcome {
  bool isWon = false, isLost = false; // neither: the Keplar's creature could not fight, and the Keplar was told why
  operator bool() const { return isWon; }
};

// What a talk is made of, besides plain texts.
struct Said;
struct Speaker {
  int portrait;
  const char* name; // if it isn't that of the portrait; null: none at all
  constexpr Speaker(int portrait = 0, const char* name = "") : portrait(portrait), name(name) {}
  constexpr Said operator()(const char* text) const;
  std::string label() const;
};
struct Said {
  Speaker speaker;
  const char* text;
};
constexpr Said Speaker::operator()(const char* text) const { return {*this, text}; }
struct Who {
  Speaker speaker;
  const char* picture = art::speakerPicture(speaker.portrait); // taken again after every talk; null: as it is
  double speed = 0.4;
};
struct Pose { // taken as the next line opens
  const char* picture;
  double speed = -1; // as before
  std::optional<Other> who{};
};
// The same as data, for rows and for lines that are said more than once.
struct Beat {
  Said said{{}, nullptr};
  Pose pose{nullptr};
  Beat(const char* text) : said{{}, text} {}
  Beat(Said said) : said(said) {}
  Beat(Pose pose) : pose(pose) {}
};
using Lines = std::vector<Beat>;

// Questions. The first answer goes on, the second is safe.
struct Choice {
  const char *first, *second;
  int price = 0; // of the first, in Bits
};
struct Duel { // "Face X (Lv. N)!"; counts as the second answer when the Keplar's creature cannot fight
  const Opponent& foe;
  const char* second;
};
struct Offer { // "Give 5 Vekkstalk (2/5)"
  Wanted goods;
  const char* second;
  const char* lead = "Give"; // or the whole answer, when it counts the {items} itself
};

template <class B>
constexpr bool isQuestion = std::is_same_v<B, Choice> || std::is_same_v<B, Duel> || std::is_same_v<B, Offer>;
template <class B> constexpr bool isLine = std::is_convertible_v<B, std::string> || std::is_same_v<B, Said>;

std::string filledIn(std::string_view text); // see Npc::say
using town::Town;

// The voice and the hands of an actor. As an Other it moves its own body.
class Npc : public Other {
public:
  Npc(Actor& body, Speaker speaker, const char* picture = nullptr, double speed = -1); // usually that of the portrait
  Npc(Actor& body, const Who& who) : Npc(body, who.speaker, who.picture, who.speed) {}
  Npc(const Npc&) = delete;

  struct [[nodiscard]] Tapped final : Wait {
    bool isOver(Event event) override { return event == Event::Tap; }
    bool await_resume() { return true; }
  };
  struct [[nodiscard]] Read final : Wait {
    bool isOver(Event event) override;
    void await_resume() {}
  };
  struct [[nodiscard]] Chosen final : Wait {
    const Actor& actor;
    bool isSettled;
    Chosen(const Actor& actor, bool isSettled) : actor(actor), isSettled(isSettled) {}
    bool isOver(Event event) override { return isSettled || event == Event::Answer; }
    bool await_resume() { return isSettled || actor.answer == 0; }
  };

  // These wait for the player, who is free meanwhile.

  Tapped tapped(); // goes on within the tap
  template <class F> [[nodiscard]] Until<F> until(F condition)
  {
    body.endScene();
    return Until(condition);
  }

  // These wait within a scene.

  // So many lines, queued at once: texts, those of other speakers, and what happens as the next line opens: poses and
  // closures. Goes on when all are read. With a question at the end it goes on within the answer; true for the first.
  // {name} is the Keplar, {creature} and {pet} are species and name of the active creature, {wins} is how many fights
  // are won, {21} how many of item 21 are owned. A text that is null is left out, but counts; named Lines do not count.
  // {glad}, {sad} or {angry} before a text is how the portrait looks; without them it feels what its body shows.
  template <int lines = 0, class... Beats> auto say(const Beats&... beats)
  {
    static_assert((isLine<Beats> + ... + 0) == lines, "another number of lines was meant here");
    body.beginScene();
    (foresee(beats), ...);
    if (!isBeaten) (add(beats), ...);
    if constexpr ((isQuestion<Beats> || ...)) return Chosen(body, isBeaten);
    else return Read();
  }
  [[nodiscard]] Effect arrival(); // begins a scene without a tap, and waits until the curtain is up and nobody speaks
  template <class F> [[nodiscard]] Until<F> holdUntil(F condition)
  {
    body.beginScene();
    return Until(condition);
  }
  [[nodiscard]] auto steps(int count)
  {
    return Until([actor = &body, end = body.age + count] { return actor->age >= end; });
  }
  // A win is kept until the story has gone on, also when the game is closed. The last moment is for handicaps.
  Act<Outcome> battle(const Opponent&, void (*lastMoment)() = nullptr);
  Act<> travel(Curtain, const Room&); // the room left is built anew next time
  Act<> visit(const Room&); // goes on when the Keplar is back
  Act<> giveData(Id species, int level); // goes on when it is taken; ask hasRoomForData() before anything is paid

  // These happen at once.

  void speakAs(Speaker next) { speaker = next; }
  void together(Other); // has a part in this scene, and no balloon meanwhile; the two face each other
  template <class F> void always(F watch) { body.watches.push_back(watch); } // each step, as long as the actor lives
  template <class F> void news(F isDue) // the balloon
  {
    always([actor = &body, isDue] { actor->hasNews = isDue(); });
  }

  // All or nothing; false when something is missing. Words replace "You gave ... to ...", empty ones show nothing.
  bool handOver(Wanted, const char* words = nullptr);
  bool handOver(Goods goods, const char* words = nullptr) { return handOver(Wanted(goods), words); }
  bool pay(int price); // false, and nothing happens, without enough Bits
  void earn(int bits); // the Keplar does
  void gift(Goods);
  bool hasRoomForData() const; // tells the Keplar when there is none
  void settle() { body.win.reset(); } // the win, for those who are fought again and again
  // Who is faced next; a Duel tells it by itself. Whoever was beaten just before the game was closed says nothing until
  // that fight is over.
  void expect(const Opponent&);
  void join(Town, int people = 1, const char* words = nullptr); // and leaves for it; words as above

  // A guest stands so far from here, and cannot be tapped.
  Other bring(Id ID, double across, double down, const char* picture, bool facesLeft = false);
  Other other(Id ID, Role = Role::Giver) const; // the first one with this number, but never oneself

private:
  template <std::invocable F> void add(const F& cue)
  {
    static_assert(std::is_trivially_destructible_v<F>, "hold no strings, containers or Refs here");
    body.cues.push_back(cue);
  }
  void add(Pose);
  void add(const char* text) { add(Said{speaker, text}); }
  void add(const std::string& text) { add(text.c_str()); }
  void add(Said);
  void add(const Lines&);
  void add(Choice choice) { ask(choice.first, choice.second, nullptr, choice.price); }
  void add(Duel);
  void foresee(const Duel& duel) { expect(duel.foe); }
  template <class B> void foresee(const B&) {}
  void add(Offer);
  void ask(std::string first, std::string second, std::string (*refusal)(), int price = 0);
  Act<> comeBack();

  Actor& body;
  Speaker speaker;
  bool isBeaten = false; // by a win that was kept
};

}
