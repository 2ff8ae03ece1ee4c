// The wild creatures of the maps. They wander, rest, eat, quarrel and play by themselves, take notice of whoever taps
// nearby, and fight when they are tapped twice. Whoever creates one says who it is before its first step:
//
//     auto& creature = create<obj_Vekk_HUNT>(x, y);
//     creature.ini = 28, creature.iniLv = 7, creature.CaptureLevel = 12;
//
// A fight is over when its room opens again: the beaten creature goes, and everybody else stands where he was.
#pragma once
#include "data/condition.h"
#include "data/items.h"
#include "data/sounds/cries.h"
#include "world/usable.h"

#include <optional>

struct obj_Hunt_Food;

enum class Wild { Idle, Walk, ToFood, Eat, Happy, Angry, Hit, Defeated, Hurt, Frozen, Captured };

struct obj_Vekk_HUNT : Kind<obj_Vekk_HUNT>, Usable {
  static constexpr int glitch = 10;
  static constexpr double hopeless = 1e10; // to catch

  Id ini; // species
  int iniLv = 1;
  double CaptureLevel = 2; // a net holds it once in so many throws
  Id IniType; // 0 ordinary, 10 a glitch, in between a rival of that grade
  int HeldItem = 0;
  double XP_Boost = 1;
  bool KeepAfterBattle = false; // it stays when it wins
  bool standsGuard = false; // nothing makes it leave its place
  std::optional<Attribute> ForcedAtt; // instead of its own

  Wild acao = Wild::Idle;
  int lado = 1; // facing: 1 right, -1 left
  Condition MyStats = Condition::None; // here only Freeze means anything
  double MyDamage = 0; // share of its health that is lost
  bool GlitchInfected = false;
  bool selected = false, InAnalysis = false; // marked by a tap
  bool ImStoped = false; // held by something sticky or loud
  double render = 1; // how much of it is there yet, from the top
  Ref<obj_Hunt_Food> Target;

  bool isOrdinary() const { return IniType == Id(); }
  bool isGlitch() const { return IniType == Id(glitch); }
  bool isRival() const { return !isOrdinary() && !isGlitch(); }
  bool isThere() const { return render >= 1 && acao != Wild::Defeated && !fights && !leaves.runs(); }
  const Species& species() const;
  Attribute attribute() const { return ForcedAtt.value_or(species().attribute); }
  double top() const { return box().top; }
  bool isDrawnAt(double x, double y) const; // with wings and tail, which touch nothing

  // What the Keplar does.
  std::string_view prompt() const override { return !isThere() ? "" : selected ? "Fight" : "Look"; }
  void use() override; // the first time it is only selected
  bool showsPrompt() const override { return selected; } // below its name
  std::string throwPrompt() const override; // how well the net at hand would hold it
  void select();
  void letGo();
  std::string fight(); // why not; empty when it begins
  void strollTo(double x, double y, double haste);
  void notice(double x, double y); // a tap nearby: some flee, some come to see, some are cross
  void suffer(const ItemHunt&);
  void beCaught(const Item& net);
  bool canBeKept() const;
  bool tearsNets() const { return !canBeKept() || CaptureLevel >= hopeless; }
  double oddsOf(int strength) const; // a throw holds it once in so many
  std::string oddsInWords(const Item& net) const;
  void enjoyMeal(const ItemHunt&); // it trusts nets more after that
  void appear(); // row by row

  void onCreate() override;
  void onRoomStart() override;
  void onStep() override;
  void onOutside() override;
  void onDraw(Painter&) const override;

private:
  bool canWander() const { return acao <= Wild::Walk; }
  bool canEat() const { return acao <= Wild::Angry; }
  double gripOf(int strength) const; // of a net: it divides the difficulty
  void halt();
  void be(Wild, int steps = 0); // until its spell ends

  // wild.cpp: the rules, in the order of a step
  void becomeVisible();
  void spreadGlitch();
  bool isOutOfPlace() const; // in the water, and no swimmer
  void walkOn();
  void approachFood();
  void feed();
  void bearHarm();
  void freeze();
  void smellFood();
  void dress();
  void endSpell();
  void rock();
  void leave();
  void leaveData() const;
  void showPlace(); // of the next row while it appears
  void turnGlitch();
  void comeBack();

  // wild_life.cpp: what it feels like doing
  void wander();
  void makeRoom();
  obj_Vekk_HUNT* neighbour() const;
  void cheerWith();
  void quarrelWith();
  void callOut(Mood, double loudness) const;
  void lookAround();

  double hspd = 0, vspd = 0, pace = 0.4; // frames a step
  double startX = 0, startY = 0;
  double haste = 1, nature = 0;
  double trust = 1, ease = 1; // divide the difficulty: what it ate lately; and the net over it
  bool fights = false;
  mutable const Species* kin = nullptr;
  int worn = -1; // the picture it has on
  int net = 0; // the item that holds it

  Timer wanders{this, &obj_Vekk_HUNT::wander}, endsSpell{this, &obj_Vekk_HUNT::endSpell};
  Timer rocks{this, &obj_Vekk_HUNT::rock}, leaves{this, &obj_Vekk_HUNT::leave};
  Timer appears{this, &obj_Vekk_HUNT::showPlace}, glitches{this, &obj_Vekk_HUNT::turnGlitch};
};

// Peoples a map when it is built, and goes on doing so: creatures, things to pick up and fish on the shore.
struct obj_Wild_ItemCreator : Kind<obj_Wild_ItemCreator> {
  bool HaveGlitch = false; // one at a time

  obj_Wild_ItemCreator() { visible = false; }
  void onCreate() override;
  void onRoomStart() override;
  void onStep() override;

private:
  void bringCreature();
  void bringFind();
  Timer comes{this, &obj_Wild_ItemCreator::bringCreature}, finds{this, &obj_Wild_ItemCreator::bringFind};
};
