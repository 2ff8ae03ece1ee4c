// What is seen at home.
#include "art/solid.h"
#include "data/assets.h"
#include "stage/painter.h"

#include <cmath>

namespace {

void paintBall(Image& picture, int)
{
  drawBlob(picture, 8, 8, 7, 7, red);
  for (int x = 1; x < 15; x++)
    for (int y = 7; y < 9; y++)
      if (picture.at(x, y)) picture.set(x, y, cream.light);
  drawBlob(picture, 8, 8, 2.5, 2.5, cream);
  drawOutline(picture, red.outline);
}

void paintDropping(Image& picture, int frame)
{
  double lean = std::sin(frame * 1.26);
  drawBlob(picture, 9, 14, 7, 3.5, brown);
  drawBlob(picture, 9 + lean * 0.4, 10.5, 5, 3, brown);
  drawBlob(picture, 9 + lean, 7, 3, 2.6, brown);
  drawOutline(picture, brown.outline);
}

void paintBroom(Image& picture, int frame)
{
  double swing = std::sin(frame * 0.8) * 5;
  for (int i = 0; i < 18; i++)
    for (int wide = 0; wide < 2; wide++) picture.set(int(14 + swing * (1 - i / 18.0)) + wide, 2 + i, brown.light);
  drawBlob(picture, 14, 23, 6, 4, gold);
  drawOutline(picture, gold.outline);
}

struct Posture {
  double squash = 0, lift = 0, lean = 0, step = 0, kick = 0;
  bool isSmiling = false;
};

void paintPet(Image& picture, const Posture& p)
{
  double x = 24 + p.lean, floor = 43;
  drawBlob(picture, x - 14, floor - 10 - p.lift, 7, 3.5, green); // tail
  drawBlob(picture, x - 6 - p.step, floor - 2.5, 4.5, 3, green);
  drawBlob(picture, x - 2, floor - 12 - p.lift, 12 + p.squash, 11 - p.squash, green);
  drawBlob(picture, x + 1, floor - 9 - p.lift, 7, 7, cream);
  drawBlob(picture, x + 6 + p.step + p.kick, floor - 2.5 - p.kick * 0.5, 4.5, 3, green);
  drawBlob(picture, x + 3, floor - 26 - p.lift + p.squash, 12, 10, green);
  drawBlob(picture, x + 9, floor - 22 - p.lift + p.squash, 6, 4, cream);
  drawBlob(picture, x - 2, floor - 36 - p.lift + p.squash, 2.5, 4.5, gold);
  drawOutline(picture, green.outline);
  int eyeY = int(floor - 30 - p.lift + p.squash);
  for (int eye : {int(x + 2), int(x + 10)})
    for (int row = 0; row < 6; row++)
      for (int column = 0; column < 3; column++)
        if (!p.isSmiling || row == 3 || (row == 4 && column != 1))
          picture.set(eye + column, eyeY + row, row < 2 && column == 2 && !p.isSmiling ? white : green.outline);
}

double wave(int frame, int count) { return std::sin(frame * 2 * 3.14159265 / count); }

void paintView(Image& picture, int x, int y, int width, int height)
{
  Image view(width, height, rgb(0x8aeaf0));
  Painter p(view, 0, 0);
  p.ellipse({78, 14, 98, 34}, rgb(0xfff6b0));
  p.ellipse({-20, 34, 70, 120}, rgb(0x8ade62));
  p.ellipse({30, 46, 180, 140}, rgb(0x46b454));
  p.ellipse({-40, 58, 60, 140}, rgb(0x25824a));
  picture.draw(view, x, y);
}

void paintHome(Image& picture, int)
{
  Painter p(picture, 0, 0);
  constexpr Colour wall[] = {0x2f8f94, 0x2c868e, 0x287c87, 0x24727f, 0x206877, 0x1c5e6e};
  for (int i = 0; i < 6; i++) p.box({0, i * 34.0, 538, (i + 1) * 34.0}, rgb(wall[i]));
  p.box({200, 50, 338, 138}, rgb(0x0f4c58));
  paintView(picture, 205, 55, 128, 78);
  p.box({266, 55, 271, 133}, rgb(0x0f4c58));
  p.box({196, 133, 342, 152}, rgb(0x206877));
  p.box({196, 133, 342, 139}, rgb(0xcc9c64));
  p.box({0, 196, 538, 204}, rgb(0x143a4c));
  p.box({0, 204, 538, 300}, rgb(0xa06a40));
  for (int i = 0; i < 6; i++) p.box({0, 204 + i * i * 3.0, 538, 205 + i * i * 3.0}, rgb(0x74422a));
  for (int i = 0; i < 24; i++) p.box({i * 47.0 - (i % 3) * 15, 207, i * 47.0 - (i % 3) * 15 + 1, 300}, rgb(0x8a562f));
  p.ellipse({140, 212, 400, 246}, rgb(0x9c1f2e));
  p.ellipse({148, 214, 392, 243}, rgb(0xd63a2f));
  p.ellipse({172, 219, 368, 238}, rgb(0xf4703a));
}

// All sprites of a creature have one body, or distances would jump with its pose.
SpriteRow petRow(int frames, Posture (*at)(int frame))
{
  auto paint = [at](Image& picture, int frame) { paintPet(picture, at(frame)); };
  return {.size = {48, 44}, .origin = {24, 44}, .frames = frames, .body = {10, 6, 38, 44}, .paint = paint};
}

Posture idle(int frame) { return {.squash = wave(frame, 8)}; }
Posture walk(int frame) { return {.lift = std::abs(wave(frame, 8)) * 1.5, .step = wave(frame, 8) * 4}; }
Posture happy(int frame) { return {.lift = std::abs(wave(frame, 6)) * 3, .isSmiling = true}; }
Posture kick(int frame) { return frame < 3 ? Posture{.lean = -double(frame)} : Posture{.kick = frame < 6 ? 7.0 : 0}; }

}

const Sprite bg_Home = define<bg_Home>({.size = {538, 300}, .paint = paintHome});

const Sprite spr_Ball =
    define<spr_Ball>({.size = {16, 16}, .origin = {8, 8}, .body = {1, 1, 15, 15}, .paint = paintBall});
const Sprite spr_Coco = define<spr_Coco>(
    {.size = {18, 19}, .origin = {9, 18}, .frames = 5, .body = {1, 4, 17, 18}, .paint = paintDropping});
const Sprite spr_Vassoura =
    define<spr_Vassoura>({.size = {28, 29}, .origin = {14, 28}, .frames = 8, .paint = paintBroom});
const Sprite spr_Floor = define<spr_Floor>({.size = {1, 100}}), spr_Wall = define<spr_Wall>({.size = {16, 1}});
const Sprite spr_Area = define<spr_Area>({.size = {1, 1}});

const Sprite spr_pet_idle = define<spr_pet_idle>(petRow(8, idle));
const Sprite spr_pet_walk = define<spr_pet_walk>(petRow(8, walk));
const Sprite spr_pet_happy = define<spr_pet_happy>(petRow(6, happy));
const Sprite spr_pet_play = define<spr_pet_play>(petRow(8, kick));
