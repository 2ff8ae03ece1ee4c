// The two who fight, and what they throw at each other. One kind serves both sides: whatever holds for one of them is
// written once, as (own, foe).
//
// A fighter's frame belongs to its move and not to its picture: pictures are stretched to the length of the move.
#pragma once
#include "battle/abilities/gift.h"
#include "battle/strength.h"
#include "data/condition.h"
#include "frame/bounds.h"
#include "stage/queries.h"

#include <array>
#include <optional>

namespace battle {

constexpr double arenaLeft = 30, arenaRight = 508;

// What a fighter is doing. Numbers in between are moves that only some species have.
using State = double;
constexpr State idle = 1, walk = 2, rest = 3, jump = 4, guard = 5, hurt = 6, held = 6.5, first = 7, second = 8,
                ability = 9, special = 10, beaten = 11, won = 12;
constexpr State noMove = 0; // what abilities send belongs to none

enum Field : int {
  plain,
  aquatic,
  scorched,
  cold,
  natural,
  stony,
  bestial,
  greenhouse,
  darkness = 9,
  stormy,
  sacred,
  arid,
  industrial,
  swampy,
  draconic
};

// Ways to hit. In a special each has a stronger kind.
enum class Strike { hit, shot, stream, wave, bomb, burst, prop };

constexpr double blastRadius = 28; // of a wave or burst of size 1

// What a move may say about a new object besides its place: only what differs, in this order.
struct Lob {
  double gapBy = 0, least = 0, most = 0;
};
struct With {
  double forward = 0, up = 0; // its speed; a shot flies ahead by itself
  Lob lob{}; // thrown harder at a distant foe: forward speed gap / gapBy, within limits
  bool aimed = false; // flies at the middle of the foe ...
  double above = 0; // ... or so much above it
  std::optional<double> weight{}; // its fall; without it, bombs, streams and waves at the feet fall
  bool bounces = false; // off the floor
  bool midAir = false; // a bomb that bursts on the foe, too, not only on the floor
  bool bursts = false; // a shot that turns into a burst where it ends
  bool rides = false; // moves along with its maker
  double seeks = 0; // drifts towards the foe, so fast
  bool beam = false; // turns towards the foe, between 15 degrees up and 50 down
  bool tied = false; // vanishes when its maker leaves the move
  double size = 1;
  const char* look = nullptr; // "spr_Ice03", "d12_walk" for a creature, or a thing in words: "banana, yellow"
};

struct Motion {
  double x, y;
};

// While the game holds its breath, in the opening of a special or at the moment of a hit, motion is put aside.
class Stillness {
public:
  bool keeps(Instance&, bool isStill); // true while it holds still
  explicit operator bool() const { return on; }
  Motion motionOf(const Instance& i) const { return on ? Motion{hspeed, vspeed} : Motion{i.hspeed, i.vspeed}; }

private:
  bool on = false;
  double hspeed = 0, vspeed = 0, gravity = 0;
};

struct obj_Vekk_Battle;
using Fighter = obj_Vekk_Battle;

struct Attack : Kind<Attack> {
  Strike strike = Strike::prop;
  std::string_view name; // of a prop
  Ref<Fighter> maker;
  State move = noMove; // what its maker was doing
  With with;
  double ahead = 0; // of its maker, for a blow of the body; behind it, for a follower
  int life = 25, age = 0, rearm = 0; // steps
  int number = 0; // among the objects of its move
  double weaker = 1; // divides its damage
  double damage = 0; // if there is one, it takes just that, whatever the strengths
  double push = 4; // drives back whom it staggers
  bool endless = false; // does not end by itself
  bool single = false; // of a special, and yet hits only once
  const char* leaves = nullptr; // what remains where it bursts
  bool canHit = true;
  bool harms = true; // props do not, unless told to
  void (*act)(Attack&) = nullptr; // a life of its own: runs on every step, with `me` and `foe` set
  void (*touched)(Attack&) = nullptr; // of a trap

  bool isOfSpecial() const { return move == special; }
  Motion motion() const { return still.motionOf(*this); } // also while the game holds its breath
  bool isSurge() const // the blast of a bomb counts as one
  {
    return !isOfSpecial() && (strike == Strike::wave || strike == Strike::bomb || strike == Strike::burst);
  }
  Box reach() const; // where it hits
  double beamLength() const; // up to where it meets the floor
  void end(); // bursts, if it is of that kind, and is gone

  void onStep() override;
  void onTouch() override;
  void onDraw(Painter&) const override;

private:
  bool reaches(const Fighter& target) const;

  Stillness still;
};
struct obj_Player_Mask : Kind<obj_Player_Mask, Attack> {};
struct obj_Player_SPAtk : Kind<obj_Player_SPAtk, Attack> {};
struct obj_Player_BarrageFX : Kind<obj_Player_BarrageFX, Attack> {};
struct obj_Player_SurgeAtk : Kind<obj_Player_SurgeAtk, Attack> {};
struct obj_Player_Bomb : Kind<obj_Player_Bomb, Attack> {};
struct obj_Player_ULT_Mask : Kind<obj_Player_ULT_Mask, Attack> {};
struct obj_Player_ULT_SpAtk : Kind<obj_Player_ULT_SpAtk, Attack> {};
struct obj_Player_ULT_Bomb : Kind<obj_Player_ULT_Bomb, Attack> {};
struct obj_Player_ULT_BurstAtk : Kind<obj_Player_ULT_BurstAtk, Attack> {};

bool helpsAgainst(Condition remedy, Condition what); // also against its worse kind

struct obj_Vekk_Battle : Kind<obj_Vekk_Battle> {
  Ref<Fighter> foe;
  bool player = true;
  Id id; // whose moves it has
  int skin = 1;
  Element element = Element::Neutral;
  int level = 1;
  Creature who; // as it came into the fight, in its present form: family, stage, record, untrained stats
  Strength strength; // as it was weighed against the foe ...
  Advantage advantage; // ... with this
  bool hasFixedStrength = false; // whoever it meets
  Condition carries[2] = {}; // what blows and shots can leave behind
  int equipment = 0; // the item that it holds
  bool hasUsedEquipment = false; // to heal: once a fight
  bool hasOwnWill = true; // guards and lets go its special by itself; a player's creature waits to be told
  bool isTold = false; // the player has asked for this move: jumps go forward
  bool wantsSpecial = false; // as soon as it can
  double zeal = 1; // how fast its special charges
  double focus = 0; // one of its hits in 16 - focus is critical, one in two at best
  double might = 1; // of all its blows: by luck, by a relic, or as a giant has it
  double craft = 1; // of its techniques: the might of its species
  bool giant = false; // has so much health that blows take a share of it

  // What abilities make of it.
  Gift gift;
  Strength gained, extra; // for good; for as long as an ability keeps it up
  double carryOdds[2] = {}; // percent more that blows and shots leave their condition
  double haste = 1; // quickens its walk and its techniques
  double heavy = 0; // lowers its jumps
  double readiness = 1; // how fast the commands of its techniques recharge
  bool steady = false; // others shall not lower its stats
  bool stunted = false; // it gains none
  bool deaf = false; // the commands stay locked
  bool icebound = false; // hits don't break its ice

  // What the Keplar's leader skills make of it.
  double pinch = 0; // its attacks grow by this share while its health is low
  double guardDrain = 2; // of the shield, in each step of guarding
  int plating = 0; // more hits that it takes without staggering, anew after each stagger
  std::vector<Condition> immunities; // and to their worse kinds

  double home = 150; // where it stood when the fight began
  int facing = 1;
  State state = idle;
  Timer timer{this, &obj_Vekk_Battle::recover}; // ends a rest or a stagger
  int recovery = 30; // steps of rest after a move
  int restLeft = 0; // steps that it owes once a pin or a fade ends: of a rest, or after a technique that had struck
  double pace = 0.4; // frames per step, from the next step on
  std::string_view pose = "idle";
  bool mayJump = true, waiting = false; // waiting: the countdown still runs
  bool opening = false; // its special opens: the foe is frozen, the camera close
  double camera = 0; // how far the camera then looks below its middle
  int armour = -1, knock = 0, heldFor = 0;
  double hp = 600, maxHp = 600;
  double gauge = 0, shield = 100; // the special and the guard, full at 100
  double combo = 0; // hits in a row
  bool shadow = true;
  bool low = false; // pressed to the ground: what flies passes above it
  bool ghost = false; // cannot be hit
  bool post = false; // stays as it was put: for trying moves

  struct Mark {
    double begin, end;
    const void* what;
    int step;
  };
  std::vector<Mark> marks; // lines of the move that have acted in this pass
  int steps = 0; // steps lived, without frozen ones
  int pass = 1; // which pass of a loop is playing
  int made = 0; // objects that the move has made so far
  int landed = 0; // how often it has hit
  int landedBySpecial = 0; // the same for its last special, whose creatures and bombs may outlast it
  State lastHitBy = 0; // the move that hit last
  long hitAt = -1; // the step of the stage in which it was hit
  int count = 0; // scratch number of a move, 0 when it begins
  State running = 0; // the move whose lines are being read
  int length = 8; // its frames

  bool isHurt() const { return state == hurt || state == held; }
  bool isPinned() const { return state == hurt && isHeldFast; } // by a condition or a stun, and not by a blow
  bool isAttacking() const { return state >= first && state <= special; }
  bool isFree() const { return state <= jump || (state >= first && state < ability); } // can be told what to do
  bool isStill() const; // frozen by the foe's special, or by a blow
  Motion motion() const { return still.motionOf(*this); } // also while it is frozen
  bool onFloor() const { return y >= floorLine; }
  double height() const { return floorLine - y; }
  double edge() const; // so near it comes to the edges of the view
  double tall() const { return box().bottom - box().top; }
  double middle() const { return y - tall() / 2; }
  double health() const { return hp / maxHp; }

  // One condition can come from blows, one from shots and one from anything else, all at the same time.
  enum Source { fromBlows, fromShots, fromElse };
  struct Illness {
    Condition what = Condition::None;
    int steps = 0, lasted = 0;
    int pulses = 0; // how often it has acted
    int move = 0; // the last of its bearer's moves that it has tried to hang
  };
  std::array<Illness, 3> illnesses;
  Condition always = Condition::None; // one that the fight forces on it: no cure helps against that

  bool isIll() const;
  bool mayCureItself() const { return !player || always == Condition::None; } // the player's then cures nothing else
  bool has(Condition) const;
  // These are true if anything came of it.
  bool fallIll(Condition, int steps = 0, Source = fromElse); // without a number, as long as usual
  bool supplant(Condition, int steps = 0); // takes the place of what it suffers from
  bool worsen(Condition); // turns into its worse kind, and runs on
  bool cure();
  bool cure(Condition);
  Strength presentStrength() const; // with what abilities have added, and conditions have left of it

  void embody(const Creature& own, const Creature& other); // takes over level, health and strength
  void weighAgainst(const Creature& other);
  void evolve(Id form, int skin = 1); // fights on as that
  void enter(State, double atFrame = 0);
  void become(Id other, int steps = 0); // another species or form: for good, or for so many steps
  void turnBack(); // before these are over
  void suffer(double damage); // never below 0
  void wearDown(double damage); // slowly, by land or illness: never beats it
  void heal(double amount);
  void takeHit(Attack&); // see hit.h
  void stagger(int steps);
  void pin(int steps);
  void charge(double amount); // of the special
  void shout(int which, bool asEffect = false); // 1 attack, 2 pain, 3 the third one
  void block(bool on);
  bool isBlocking() const { return blocks; }
  void wearPicture(); // of its pose

  void onStep() override;
  void onTouch() override;
  void onStepEnd() override;
  void onDraw(Painter&) const override;

private:
  void recover();
  void keepRules();
  void keepGuard();
  void makeRoom();
  void hurry();
  void feelIll();
  void shakeOff(); // a hit breaks ice, and wakes
  bool isDrawnAt(const ::Frame&, int atX, int atY) const;
  void drawRim(Painter&) const;
  void drawIllness(Painter&) const;
  void decide();
  double pictureFrame() const;

  double rate = 0.4; // frames in this step
  Stillness still;
  Id ownId; // while it is turned into another species, for so many steps
  int changedFor = 0;

  bool isHeldFast = false; // its stagger is a pin
  double headStart = 0; // of a step, from haste
  bool blocks = false;
  int shieldRests = 0; // steps until the shield grows again
  int moves = 0, seenMove = 0; // counts its moves; the foe's move that it has made up its mind about
  int guardsIn = 0, guardsFor = 0; // steps
  int flash = 0; // steps for which it shines from a hit
  double sunk = 0; // the share of it that is under the ground
  Id worn; // whose picture it wears
  std::string_view wornPose;
};

// What holds for one fight. It is made anew for each.
struct Fight {
  Field field = plain;
  Ref<Fighter> player, opponent;
  bool isOver = false; // nobody can be hurt any more
  bool isDoomed = false; // a finisher has struck the player's creature down
  int hitStop = 0; // steps for which a heavy blow holds everything still
  int age = 0, stepsFought = 0; // all steps; those after the countdown in which the fighters moved
  bool haveAbilitiesStarted = false;
  double DropExtra = 0, DropDATAExtra = 0; // of a thousand hits by the player, so many knock loose an item; Scrap Data

  void begin(Id playerId, int playerSkin, Id opponentId, int opponentSkin); // they stand opposite each other
  void handOverToPlayer(); // the opponent leaves more time to answer
  void spread(Field); // changes the field; the same one opens once more
  bool startSpecial(Fighter&); // false while either special opens, or when it has none
  void step();
};
inline constexpr Current<Fight> fight;

bool refusesToLose(Fighter&);
const Sprite& pictureOf(Id, int skin, std::string_view pose); // of a fighter; the nearest usual one, if nobody drew it

}
