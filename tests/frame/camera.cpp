// What the camera shows while it follows, comes close and shakes.
#include "frame/camera.h"
#include "data/rooms/world.h"
#include "data/sounds/common.h"
#include "player.h"

#include <gtest/gtest.h>

#include <cmath>

namespace {

struct Hero : Kind<Hero> {};

struct CloseCamera : Kind<CloseCamera, obj_Camera> {
  bool isGreatMoment = false;
  double heightOf(const Instance& hero) const override { return zoom == 1 ? hero.y : hero.y - 25; }
  void choose() override { zoom = isGreatMoment ? 2 : 1; }
};

const Room room_Wide = define<room_Wide>({.width = 1000, .height = 600});

TEST(Camera, FollowsHalfTheWayAndStaysInside)
{
  Player player{room_Wide};
  obj_Camera& camera = create<obj_Camera>(400, 300);
  camera.follow = create<Hero>(600, 300);
  player.wait(2);
  EXPECT_EQ(camera.x, 550);
  EXPECT_EQ(stage->scene().view.x, 550 - 269);
  camera.follow->x = 2000;
  player.wait(10);
  EXPECT_EQ(camera.x, 1000 - 269);
}

TEST(Camera, ShakesWeakerWithEachStep)
{
  Player player{room_Wide};
  obj_Camera& camera = create<obj_Camera>(500, 300);
  camera.follow = create<Hero>(500, 300);
  ScreenShake(10, 6, none);
  ScreenShake(9, 90, none); // weaker
  for (double most : {10.0, 8.34, 6.67, 5.0, 3.34, 1.67}) {
    double rest = 500 + (camera.x - 500) / 2;
    player.wait();
    EXPECT_LE(std::abs(camera.x - rest), most);
    EXPECT_GT(std::abs(camera.x - rest), 0);
  }
  EXPECT_NEAR(camera.shakeRemain, 0, 1e-9);
}

TEST(Camera, AShakeShowsNoEdgeOfTheRoom)
{
  Player player{room_MainRoom};
  ScreenShake(10, 60, none);
  for (int step = 0; step < 30; step++) {
    player.wait();
    const Image& view = player.draw();
    EXPECT_NE(view.at(0, 150), black);
    EXPECT_NE(view.at(viewWidth - 1, 150), black);
  }
}

TEST(Camera, QuakesOnAMapAreHeardOnlyWhenTheyBegin)
{
  Player player{room_DinaPlains};
  player.wait(80); // the first look at the land is over
  double calm = stage->scene().view.y;
  ScreenShake_Map(20, 50, none);
  ScreenShake_Map(2, 1e20, snd_warning);
  EXPECT_FALSE(audio->isPlaying(snd_warning));
  player.wait();
  EXPECT_NE(stage->scene().view.y, calm);
  player.wait(55);
  EXPECT_EQ(stage->scene().view.y, calm);
}

TEST(Camera, ComesCloseFromTheNextStepOn)
{
  Player player{room_Wide};
  CloseCamera& camera = create<CloseCamera>(269, 300);
  camera.follow = create<Hero>(20, 300);
  camera.isGreatMoment = true;
  player.wait();
  EXPECT_EQ(camera.x, 269); // still held by the wide view
  player.wait(20);
  EXPECT_EQ(camera.x, 67.25);
  EXPECT_NEAR(camera.y, 275, 0.01);
  EXPECT_EQ(stage->scene().view.zoom, 2);
}

}
