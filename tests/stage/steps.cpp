// The rules of a step: its order, timers, frames, motion and who is found when.
#include "witness.h"

#include <gtest/gtest.h>

const Room room_Empty = define<room_Empty>({}), room_Kept = define<room_Kept>({.persistent = true});

namespace {

struct Steps : testing::Test {
  Player player{room_Empty};
  Steps() { told.clear(); }
};

struct Derived : Kind<Derived, Witness> {};

const Sprite spr_Eight = define<spr_Eight>({.size = {10, 10}, .frames = 8});
const Sprite spr_Three = define<spr_Three>({.size = {10, 10}, .frames = 3});

TEST_F(Steps, RunInOneOrderForEverybody)
{
  for (const char* name : {"a", "b"}) {
    Witness& w = witness(name);
    w.late = w.early = 1;
    w.sprite = spr_Three;
    w.frame = 2;
    w.frameSpeed = 1;
  }
  player.press(105, 105);
  EXPECT_EQ(takeTold(), "a.early a.late b.early b.late a.press b.press a.step b.step a.touch b.touch "
                        "a.stepEnd b.stepEnd a.animationEnd b.animationEnd");
}

TEST_F(Steps, NewcomersWaitForTheNextOneAndRemovedOnesFinishTheirHandler)
{
  Witness& a = witness("a");
  a.onNextStep = [&] {
    EXPECT_EQ(count<Witness>(), 1);
    witness("b").early = 1;
    EXPECT_EQ(count<Witness>(), 2);
    Ref<Witness> self = a;
    a.remove();
    EXPECT_EQ(count<Witness>(), 1);
    EXPECT_FALSE(self);
    a.tell("stillHere");
  };
  player.wait();
  EXPECT_EQ(takeTold(), "a.step a.stillHere");
  player.wait();
  EXPECT_EQ(takeTold(), "b.early b.step b.touch b.stepEnd");
}

TEST_F(Steps, TimersLastAsLongAsTheySay)
{
  struct Case {
    const char* name;
    std::function<void(Witness&)> set;
    int firesAfter; // steps; 0: never
  };
  const Case cases[] = {
      {"one", [](Witness& w) { w.early = 1; }, 1},
      {"ten", [](Witness& w) { w.early = 10; }, 10},
      {"fractions are cut", [](Witness& w) { w.early = 5 / 2.0; }, 2},
      {"below one is off", [](Witness& w) { w.early = 0.9; }, 0},
      {"zero is off", [](Witness& w) { w.early = 0; }, 0},
      {"off", [](Witness& w) { w.early = 3, w.early = Timer::off; }, 0},
      {"held for a step", [](Witness& w) { w.early = 3, w.early.hold(); }, 4},
      {"held while off", [](Witness& w) { w.early.hold(); }, 0},
      {"set by a step", [](Witness& w) { w.onNextStep = [&w] { w.early = 2; }; }, 3},
      {"set by another timer", [](Witness& w) { w.late = 1, w.onNextStep = [&w] { w.early = 1; }; }, 2},
  };
  for (const Case& c : cases) {
    Witness& w = witness("w");
    c.set(w);
    int fired = 0;
    for (int i = 1; i <= 20; i++) {
      player.wait();
      if (takeTold().find("early") != std::string::npos) fired = i;
    }
    EXPECT_EQ(fired, c.firesAfter) << c.name;
    w.remove();
  }
}

struct Chain : Kind<Chain> { // each link sets the timer of the next one, which comes later in the order
  Ref<Chain> next;
  int firedAt = 0;
  Timer link{this, &Chain::fire};
  void fire()
  {
    EXPECT_EQ(link, Timer::off);
    firedAt = int(stage->steps());
    if (next) next->link = 5;
    else link = 1; // may be set again here
  }
};

TEST_F(Steps, ATimerSetByAnEarlierInstancesTimerIsNotShortened)
{
  Chain &a = create<Chain>(0, 0), &b = create<Chain>(0, 0);
  a.next = b;
  a.link = 1;
  player.wait(6);
  EXPECT_EQ(b.firedAt - a.firedAt, 5);
  EXPECT_EQ(b.link, 1);
}

TEST_F(Steps, FramesAreExactAndWrapBySubtraction)
{
  struct Case {
    double start, speed;
    int steps;
    double expected;
    int ends;
  };
  const Case cases[] = {{0, 0.4, 5, 2, 0},    {0, 0.1, 30, 3, 0},   {7, 0.4, 3, 0.2, 1}, {7, 1, 1, 0, 1},
                        {1, -0.4, 4, 7.4, 1}, {12.5, 0.5, 1, 5, 1}, {0, 0, 9, 0, 0}};
  for (const Case& c : cases) {
    Witness& w = witness("w");
    w.sprite = spr_Eight;
    w.frame = c.start;
    w.frameSpeed = c.speed;
    player.wait(c.steps);
    EXPECT_EQ(w.frame, c.expected);
    std::string said = takeTold();
    int ends = 0;
    for (size_t at = 0; (at = said.find("animationEnd", at)) != said.npos; at++) ends++;
    EXPECT_EQ(ends, c.ends) << c.start << " + " << c.steps << " * " << c.speed;
    w.remove();
  }
}

TEST_F(Steps, QueriesKnowDerivedKindsAndTheirOrder)
{
  witness("a");
  create<Derived>(300, 100).name = "b";
  witness("c", 200);
  EXPECT_EQ(count<Witness>(), 3);
  EXPECT_EQ(count<Derived>(), 1);
  EXPECT_EQ(nearest<Witness>(260, 100)->name, "b");
  std::string names;
  for (Witness& w : all<Witness>()) { // safe while they come and go
    names += w.name;
    witness("new");
    if (w.name == "a") oldest<Derived>()->remove();
  }
  EXPECT_EQ(names, "ac");
  EXPECT_EQ(count<Witness>(), 4);
  EXPECT_FALSE(exists<Derived>());
}

struct Leaf : Kind<Leaf> {}; // has no handler, and yet

TEST_F(Steps, EverybodyMovesAndIsAnimated)
{
  Leaf& leaf = create<Leaf>(5, 5);
  leaf.sprite = spr_Eight;
  leaf.hspeed = leaf.frameSpeed = 1;
  player.wait(3);
  EXPECT_EQ(leaf.x, 8);
  EXPECT_EQ(leaf.frame, 3);
}

TEST_F(Steps, MotionTakesFrictionThenGravity)
{
  Witness& w = witness("w", 0, 0);
  w.hspeed = 3;
  w.vspeed = 4;
  w.friction = 2.5; // half of the speed of 5
  w.gravity = 1;
  player.wait();
  EXPECT_DOUBLE_EQ(w.x, 1.5);
  EXPECT_DOUBLE_EQ(w.y, 3);
  w.setMotion(90, 2);
  EXPECT_NEAR(w.hspeed, 0, 1e-12);
  EXPECT_DOUBLE_EQ(w.vspeed, -2);
}

TEST_F(Steps, SolidsStopAndTurnBack)
{
  create<obj_Floor>(0, floorLine).xscale = 500;
  create<obj_Wall>(400, 0).yscale = 300;
  Witness& w = witness("w", 100, 200); // its body reaches 7 pixels in each direction
  EXPECT_FALSE(w.onSolid());
  w.vspeed = 30;
  w.moveToContact();
  EXPECT_DOUBLE_EQ(w.y, 216); // 16 at most
  w.moveToContact();
  EXPECT_NEAR(w.y, 217, 0.01);
  EXPECT_TRUE(w.onSolid());
  EXPECT_FALSE(w.touching<Solid>());
  EXPECT_NEAR(w.gapTo(*oldest<obj_Wall>()), 293, 0.01);

  w.hspeed = 5;
  w.bounce();
  EXPECT_EQ(w.hspeed, 5);
  EXPECT_EQ(w.vspeed, -30);
  w.x = 390;
  w.bounce();
  EXPECT_EQ(w.hspeed, -5);
  EXPECT_EQ(w.vspeed, -30);
}

const Sprite spr_Corner = define<spr_Corner>({.size = {10, 10}, .mask = Mask::Pixels, .paint = [](Image& picture, int) {
                                                picture.fill(0, 0, 10, 3, white);
                                                picture.fill(0, 0, 3, 10, white);
                                              }});

TEST_F(Steps, MasksAreBoxesOrWhatIsDrawn)
{
  Witness &a = witness("a", 0, 0), &b = witness("b", 5, 5);
  a.sprite = spr_Corner;
  b.sprite = spr_Eight;
  EXPECT_FALSE(a.covers(6, 6));
  EXPECT_FALSE(a.touches(b));
  EXPECT_TRUE(a.touchesAt(3, 3, b));
  a.mask = spr_Eight;
  EXPECT_TRUE(a.touches(b));
  a.mask = none;
  a.xscale = -1; // mirrored around its x
  EXPECT_TRUE(a.covers(-1, 8));
  EXPECT_FALSE(a.covers(1, 1));
  a.sprite = none;
  EXPECT_FALSE(a.touches(b));
}

TEST_F(Steps, PicturesShownLongAgoGoFirst)
{
  static int painted;
  painted = 0;
  auto paint = [](Image& picture, int) { painted++, picture.fill(0, 0, 100, 100, white); };
  Sprite early("early", {.size = {100, 100}, .frames = 3, .paint = paint});
  Sprite late("late", {.size = {100, 100}, .frames = 2, .paint = paint});
  auto show = [](const Sprite& sprite) {
    for (int frame = 0; frame < sprite.frames; frame++) sprite.picture(frame);
  };
  Sprite::keepPicturesBelow(0);
  show(early), show(late);
  Sprite::keepPicturesBelow(1 << 20); // all fit
  show(late);
  EXPECT_EQ(painted, 5);
  Sprite::keepPicturesBelow(160'000); // four do
  EXPECT_LT(Sprite::bytesOfPictures(), 90'000u);
  show(late);
  EXPECT_EQ(painted, 5);
  show(early);
  EXPECT_EQ(painted, 8);
  Sprite::keepPicturesBelow(0);
  EXPECT_EQ(Sprite::bytesOfPictures(), 0u);
}

}
