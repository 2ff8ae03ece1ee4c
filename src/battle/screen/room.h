// What the pieces of the battle room share.
#pragma once
#include "battle/battle.h"
#include "battle/fighter.h"
#include "battle/rewards.h"
#include "frame/camera.h"
#include "frame/popups.h"
#include "frame/unclaimed.h"

struct obj_birth_light;

namespace battle {

// Leads the fight: sets both creatures against each other, watches the openings of their specials and their health.
struct obj_Battle_CTRL : Kind<obj_Battle_CTRL> {
  std::shared_ptr<const BattleRequest> request = session->battle;
  Fight now;
  std::vector<Found> found; // what the fight has brought so far
  int DropAmount = request->DropAmount;
  double ExtraMONEY = 0; // picked up in this fight
  bool isDataSure = false; // a beaten opponent that can leave its data does
  bool hasDataDropped = false; // the beaten creature is one of the Keplar's now ...
  bool isStorageFull = false; // ... or would be, if there were a free place

  void onCreate() override;
  void onStep() override;
  void onStepEnd() override;
  void onRoomEnd() override;

private:
  void weigh(); // both against each other
  void startCondition();
  void evolve();

  Current<Fight>::Use fightInUse{now};
  Id forms[2]; // that what they hold gives them
  Timer afflicts{this, &obj_Battle_CTRL::startCondition}, evolves{this, &obj_Battle_CTRL::evolve};
};

// Light that grows around a fighter until it stands there in another form.
struct obj_EvoMidBattle_FX : Kind<obj_EvoMidBattle_FX> {
  obj_EvoMidBattle_FX() { depth = -90; }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
};

// Shows the whole arena, and comes close to whoever opens a special.
struct obj_Battle_Camera : Kind<obj_Battle_Camera, obj_Camera> {
  double heightOf(const Instance&) const override;
  void choose() override;

private:
  double aside() const;
  double shift = 0, drop = 0;
};

// Three beats and a start. Until then both fighters wait.
struct obj_Battle_Countdown : Kind<obj_Battle_Countdown> {
  obj_Battle_Countdown() { pinned = true, depth = -2000, frame = 0; }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
};

// A special begins: all goes dark but the one who lets it go.
struct obj_Ultimate_FX : Kind<obj_Ultimate_FX> {
  Ref<Fighter> Target;
  obj_Ultimate_FX() { depth = -99; } // behind the one who opens, before all others
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
};

// The banner at the end. It counts what the fight has brought, and goes on to whatever follows.
struct obj_Battle_Finish : Kind<obj_Battle_Finish> {
  obj_Battle_Finish() { pinned = true, depth = -2000; }
  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
  std::unique_ptr<const Unclaimed> gains; // for whoever closes the game before the result is paid
};

struct obj_Battle_Plates : Kind<obj_Battle_Plates> {
  obj_Battle_Plates() { pinned = true, depth = -500; }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  struct Shown { // health as the plate shows it: what was lost stays white for a moment
    double before = -1, last = 0;
    int waits = 0;
    double combo = 0;
    int comboFor = 0; // steps for which hits in a row are still told
  } shown[2];
  int openFor = 0; // steps for which a special has been opening
};

// Jump, first and second technique, special.
struct obj_Command_Button : Kind<obj_Command_Button> {
  int ID = 1;

  void setCommand(int id);
  void onPress(Pointer) override;
  void onLeave(Pointer) override;
  void onRelease(Pointer) override;
  void onKey(Key) override;
  void onKeyUp(Key) override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  bool mayAct() const;
  void command();
  bool ImClicked = false;
  double TimerAtk = 0; // 100 just used, 0 ready
};

// Held as long as a finger or the key is down.
struct obj_BLOCK_button : Kind<obj_BLOCK_button> {
  obj_BLOCK_button();
  void onPress(Pointer) override;
  void onLeave(Pointer) override;
  void onReleaseAnywhere(Pointer) override;
  void onKey(Key) override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int finger = -1;
  bool isPressed = false, IsBlocking = false, wasOpening = false;
};

// What came of it. It pays when it opens, so nothing is lost by leaving early.
struct obj_Win_Lose_HUD : Kind<obj_Win_Lose_HUD, Popup> {
  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;

protected:
  void onHurry() override;
  static constexpr art::Box window{90, 67, 358, 166};
  static constexpr int column = window.x + 130, columnWidth = 216; // beside the creature

  virtual void pay(); // and notes it in the members below
  virtual void drawOutcome(Painter&) const; // between the experience and the button
  std::string counted(int amount, int from) const; // counts up in 20 steps, from that one on
  std::string_view hint(bool mayEvolve = true) const; // after a defeat

  Gain gain;
  std::vector<Found> more; // finds that have no place in the window: in a row below
  int levelBefore = 1;
  double xpBefore = 0;
  int age = 0;

private:
  bool isLit = false; // a new level is told of
  Ref<obj_birth_light> light;
  void drawCreature(Painter&) const;
  void drawExperience(Image&) const;
  void drawGains(Image&) const;
  void drawFinds(Painter&) const;
  void drawMore(Painter&) const;
};
void leaveBattle();

bool isInputHeld(); // the countdown runs, or the fight is over
void drawBand(Image& view, int middle, int height); // slanted, for big words
std::string nameInFight(const Creature&); // without the colour of a variant
std::string_view fieldName(Field); // as its label has it; empty for the plain one
const Sprite& thing(std::string_view words, int size); // "guard", "banana, yellow": without empty borders

}
