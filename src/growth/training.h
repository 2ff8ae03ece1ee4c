// What the pieces of the training rooms share.
#pragma once
#include "growth/exercise.h"
#include "stage/kind.h"

// Leads the three tries.
struct obj_Training : Kind<obj_Training> {
  int combo = 0;

  obj_Training() { pinned = true, depth = -50; }
  void onCreate() override { begin(); }
  void begin(); // the first of three tries
  bool isAiming() const;
  const Aim& aimOnShow() const { return aim; }
  void onStep() override;
  void onPressAnywhere(Pointer) override;
  void onReleaseAnywhere(Pointer) override { letGo(); }
  void onKey(Key) override;
  void onKeyUp(Key) override { letGo(); }
  void onDraw(Painter&) const override;

private:
  void pay();
  void press();
  void letGo();
  void judge();
  void react(Grade);
  void goOn();
  void finish();

  const Exercise& exercise = allExercises()[size_t(training().TrainingExercise)];
  Try now;
  Aim aim;
  int step = 0;
  bool isHeld = false, isPaid = false;
  Grade last = Grade::Miss;
  int shown = 999; // steps since the last result
  Timer continues{this, &obj_Training::goOn};
};

constexpr int matLine = 216; // where all stand

// While one exists, nobody may begin.
struct obj_Training_Countdown : Kind<obj_Training_Countdown> {
  int beats = 3; // before "GO!"
  obj_Training_Countdown();
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  int age = 0;
};

// The creature hops where it waits, dashes at the prop or leaps over the mat.
struct obj_Vekk_in_Training : Kind<obj_Vekk_in_Training> {
  enum class Acao { Rest, Dash, Leap, Landed };
  Acao acao = Acao::Rest;
  int lado = 1;
  bool CanJump = true;

  obj_Vekk_in_Training();
  void onStep() override;
  void onTouch() override;
  void onDraw(Painter&) const override;

private:
  void getUp();
  double home = x;
  Timer rises{this, &obj_Vekk_in_Training::getUp};
};

struct obj_Training_Vekk_TARGET : Kind<obj_Training_Vekk_TARGET> {
  obj_Training_Vekk_TARGET();
};

struct obj_ATK_Train_prop : Kind<obj_ATK_Train_prop> {
  bool hangs = false; // from the ceiling
  obj_ATK_Train_prop() { depth = 5; }
  void swing();
  void onTouch() override;
  void onAnimationEnd() override;
  void onDraw(Painter&) const override;
};

struct obj_Training_AtkFX : Kind<obj_Training_AtkFX> {
  obj_Training_AtkFX();
  void onAnimationEnd() override { remove(); }
};

// Trains along in the gym, and thinks highly of whoever hits.
struct obj_Bulk_Gym_Coach : Kind<obj_Bulk_Gym_Coach> {
  enum class Acao { Waits, Exercises, Loses, Wins, Shows01, Shows02, Shows03 };
  Acao acao = Acao::Waits;
  bool Show_Bar = true;

  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;
};
