// How a species fights: one entry serves both sides of a fight.
//
//     fighter(28) = Style{
//         .first   = [] { go(7, past(3, 9));  hit(in(4, 4.5)); },
//         .second  = [] { shot({6, 27}, in(4, 6)); },
//         .special = [] { opening(6);  pace(.3);  burst({40, 0}, in(8, 9));  push(5); },
//     };
//
// A move is read from top to bottom on every step while it lasts. Most lines are a verb, its numbers and the frames
// of the animation in which it acts. Motion acts on every step of its frames; objects and sounds come once, on the
// first. Everything else is plain C++: if, for, and `me` and `foe`, the two fighters. docs/moves.md tells more.
// Forward and up are positive and follow the facing; speeds are pixels per step, times are steps.
#pragma once
#include "battle/fighter.h"

#include <map>
#include <set>
#include <vector>

namespace battle {

inline constinit thread_local Fighter* me = nullptr; // the fighter whose entry is running
inline constinit thread_local Fighter* foe = nullptr;

// clang-format off

// ---- frames --------------------------------------------------------------------------------------------------------

constexpr double noEnd = 1e6;
class Frames {                                          // also a test: if (in(4, 6)) ...
public:
  explicit operator bool() const;
  double begin, end;
  int beat;
private:
  constexpr Frames(double begin, double end, int beat = 0) : begin(begin), end(end), beat(beat) {}
  friend constexpr Frames in(double, double), past(double, double), from(double), below(double), every(int, Frames);
};
constexpr Frames in(double a, double b) { return {a, b}; }                      // from a up to b, without b
constexpr Frames past(double a, double b = noEnd) { return {a + 5e-5, b}; }     // after a, before b
constexpr Frames from(double a) { return {a, noEnd}; }
constexpr Frames below(double b) { return {-1, b}; }
constexpr Frames every(int steps, Frames f) { return {f.begin, f.end, steps}; } // objects come again every so many steps
constexpr Frames whole = from(-1);                      // the whole move
constexpr Frames now = every(1, whole);                 // whenever the line is reached: for objects inside an if

// ---- questions -----------------------------------------------------------------------------------------------------

bool once(Frames);                      // true on their first step only: for several lines that belong together
bool over();                            // the last frame is through: the move ends in this step
bool oneIn(int n);                      // a chance, drawn anew on every step
double between(double a, double b);     // any number between the two
double gap();                           // pixels between the two bodies, 0 when they touch
double gap(const Attack&);
bool on(Field);                         // this battle field is active
bool touching(Strike);                  // one of the fighter's objects touches the foe
bool otherVoices();                     // the player has chosen the other set of voices
int hour();                             // of the day

// ---- motion: on every step of the frames, by default of the whole move. Without go, the fighter stands -------------

void pace(double framesPerStep, Frames = whole);        // from the next step on; a move that names none keeps the last
void go(double speed, Frames = whole);                  // forward; negative is backwards
void up(double speed, Frames = whole);                  // sets the vertical speed; negative is downwards
void kick(double speed, Frames);                        // adds to it, on each step
void lift(double speed, Frames = whole);                // rises evenly, as if without weight
void hover(Frames = whole);                             // neither rises nor falls
void climb(double speed, double height, Frames = whole);    // up to that height above the floor, then hovers
void chase(double speed, Frames = whole);               // level, towards the foe, whichever way the fighter faces
void turn(Frames = whole);                              // faces the foe
void low(Frames = whole);                               // pressed to the ground: what flies passes above it
void ghost(Frames = whole);                             // cannot be hit

// ---- objects: once, on the first step of the frames. In a special they are its stronger kinds ----------------------
// They return the new object, or null when none came in this step, for what is too rare to be in With.

struct Place {                                          // {forward, up} from the feet of the fighter
  template <class A, class B> constexpr Place(A forward, B up) : x(double(forward)), y(double(up)) {}
  double x, y;
  enum { fighter, ground, air, foe, room } of = fighter;
};
Place ground(double forward);                           // on the floor line
Place air(double forward, double up);                   // just there, and not drawn in to the body: rain, a companion
Place onFoe(double forward, double aboveMiddle);
Place room(double x, double height);                    // a point of the arena, whichever way the fighter faces
constexpr With aimed{.aimed = true}, beam{.beam = true};

Attack* hit(Frames, With = {});                         // strikes with the body
Attack* hit(Place, Frames, With = {});
Attack* shot(Place, Frames, With = {});
Attack* bomb(Place, Frames, With = {});                 // bursts on the floor
Attack* wave(Place, Frames, With = {});                 // a blast that stands; made at the feet, it sinks to the floor
Attack* burst(Place, Frames, With = {});                // the great blast or beam of a special
Attack* prop(const char* name, Place, Frames, With = {});   // anything that has a kind of its own
struct Range { double a, b; };
Attack* stream(Place, Frames, Range forward = {6, 8}, Range up = {-3, 3}, With = {});   // a particle on every step
void stun(int steps, Frames);
std::vector<Attack*> mine(Strike, const char* name = nullptr);  // the fighter's objects that still exist

// ---- the foe: only while it is hurt --------------------------------------------------------------------------------

void carry(Frames = whole);                             // it moves as the fighter does
void push(double speed, Frames = whole);                // it slides backwards
void hold(double forward, double up, Frames);           // it hangs there; when this line no longer runs, it recovers

// ---- conditions and fields: once, hurt or not ----------------------------------------------------------------------

void cure(Frames);                                      // the fighter gets well
void spread(Field, Frames);                             // the battle field changes

// ---- sound: once, like objects -------------------------------------------------------------------------------------

void cry(int which, Frames);                            // 1 attack, 2 pain, 3 the third one
void cry(const char* sound, Frames);                    // a sound of the mouth: silent with the voices
void roar(int which, Frames);                           // a cry that is heard like a blow, with the voices off, too
void sound(const char* name, Frames);
void endSong(const char* name);                         // for always: what is sung in a special ends with it
void shake(double power, int steps, const char* sound, Frames);     // nullptr: without a sound

// ---- the course of the move ----------------------------------------------------------------------------------------

void opening(double frame, double camera = 0);          // of a special: from this frame on the foe is free; until then
                                                        // the camera is close and looks so far below the fighter's middle
void chain(State, Frames, int odds = 6);                // may turn into another move, facing the foe: one in six per step
void next(State, double atFrame = 0);                   // turns into it at once; the lines below are left out
void loop(int passes, Frames, double back);             // back to that frame until so many passes are played; all comes anew
void replay(int passes, Frames, double back);           // the same, but what came once does not come again
void skip(double toFrame);
void land(Frames);                                      // once on the floor, on to the end of these frames
void finish();                                          // the move ends now
void lasts(int frames);                                 // by default a move ends one frame after its last line
void pose(const char* action, Frames = whole);          // shows another picture than the move's own: "atk03"

void stride(double speed, const char* step);            // the walk of the heavy: they halt, and the ground shakes
void leap(double power, double oneWay = -2, double orOther = 4);    // the start of a jump

// ---- an entry ------------------------------------------------------------------------------------------------------

using Move = void (*)();
using Picks = std::vector<State>;       // one of them is drawn; repeat a state to make it likelier
struct Temper {                         // what a fighter does within `far` and within `near`
  Picks mid, close;
  Picks outer{};                        // a third band, from `outerGap` up to `far`: {.outer = {7, 8, 8, 4}, .outerGap = 50}
  double outerGap = noEnd;
};
extern const Temper balanced, brawler, wary, baby;
struct Own { State state; Move move; };

struct Style {                          // only what differs, in this order
  const char* art = nullptr;            // its pictures, * standing for the action; else "d28_*" for species 28
  double far = 50, near = 20;           // it walks up to the foe until `far`
  Temper temper = balanced;
  double walk = 3;
  bool walkShot = true;                 // the walk may turn into the second technique
  double jump = 10;
  struct { double a, b; } hop{-2, 4};   // a jump goes one of these ways
  int armour = -1;                      // n: after each stagger n + 1 hits do not stagger it again; for the start see data/species
  int knock = 0;                        // its hits push so much harder
  double loads = 0;                     // its second command recharges at this pace, however fond it is of the player
  Move first = nullptr, second = nullptr, ability = nullptr, special = nullptr;     // without second, first serves as both
  std::vector<Own> own{};               // further moves, or its own walk, jump or hurt: {{7.5, [] { ... }}}
  Move always = nullptr;                // on every step, after the rest
  bool (*refuses)() = nullptr;          // asked when it is beaten: true, and the fight goes on
};

class Entry : public Style {            // notices when it is written twice, or copied before it is written
public:
  Entry& operator=(Style);
  Entry& operator=(const Entry&);
private:
  bool written = false;
};
Entry& fighter(Id, int skin = 1);

// clang-format on

// ---- for the rest of the game --------------------------------------------------------------------------------------

const Style*
findFighter(Id, int skin = 1); // a form or skin without an entry fights as its species, and that as a hatchling
std::vector<std::pair<Id, int>> allFighters(); // id and skin
std::vector<State> movesOf(const Style&);
int mistakes(); // entries written twice or copied too early

Attack& makeLoose(Strike, Place, With, std::string_view name = ""); // by `me`, at once, as part of no move

void fightOn(Fighter&); // one step of the fighter's entry
int frameCount(Id, int skin, State); // how many frames a move lasts
double contactFrame(Id, int skin, State); // the one of its first blow; 0 without any

// For the checks: watches the moves of one fighter.
struct Watch {
  const Fighter* fighter = nullptr;
  State move = first;
  bool loadedDice = false; // every draw is its middle, no chance ever comes
  double longest = 0; // the last frame that the move has asked for
  std::map<std::pair<double, double>, bool> lines{}; // frames of its objects and sounds: did they come?
  std::set<std::string_view> unknown{}; // sounds and pictures that nobody has made
};
inline constinit thread_local Watch* watch = nullptr;

}
