// The guide as new players meet her: close by, at home.
#include "art/easel.h"
#include "art/people/people.h"
#include "data/pictures/story.h"

namespace {
using namespace art;

struct Bearing {
  Pair arms{0.25, 0.2}, reach{0.93, 0.93};
  double nod = 0, breath = 0;
};
struct Doing {
  Expression mood = Expression::Calm;
  Bearing from = {}, to = {}; // and back, once in its frames
  int frames = 12;
};

SpriteRow guide(std::function<Cutout(Figure&, int frame)> draw, int frames)
{
  auto paint = [=](Image& picture, int frame) { draw(easel(), frame).drawOn(picture, 60, 122); };
  return {.size = {120, 130}, .origin = {60, 122}, .frames = frames, .body = {38, 26, 82, 122}, .paint = paint};
}

SpriteRow guide(Doing doing)
{
  auto draw = [=](Figure& figure, int frame) {
    double share = 0.5 - 0.5 * std::cos(frame * fullCircle / doing.frames);
    auto between = [=](Pair a, Pair b) {
      return Pair{std::lerp(a.near, b.near, share), std::lerp(a.far, b.far, share)};
    };
    Character who = theGuide();
    bool blinks = doing.mood == Expression::Calm && frame == doing.frames - 3;
    who.mood = blinks ? Expression::Closed : doing.mood;
    who.arms = between(doing.from.arms, doing.to.arms);
    who.reach = between(doing.from.reach, doing.to.reach);
    who.nod = std::lerp(doing.from.nod, doing.to.nod, share);
    who.breath = std::lerp(doing.from.breath, doing.to.breath, share);
    return drawPerson(figure, who);
  };
  return guide(draw, doing.frames);
}

}

const Sprite spr_Guide_idle =
    define<spr_Guide_idle>(guide({.to = {.arms = {0.3, 0.24}, .breath = 0.35}, .frames = 40}));
const Sprite spr_Guide_explains =
    define<spr_Guide_explains>(guide({.mood = Expression::Happy,
                                      .from = {.arms = {0.95, 0.5}, .reach = {0.85, 0.7}},
                                      .to = {.arms = {1.25, 0.6}, .reach = {0.95, 0.7}, .nod = -0.06, .breath = 0.3}}));
const Sprite spr_Guide_reads =
    define<spr_Guide_reads>(guide({.from = {.arms = {1, 1.2}, .reach = {0.6, 0.7}, .nod = -0.16},
                                   .to = {.arms = {1.15, 1.2}, .reach = {0.63, 0.7}, .nod = -0.2},
                                   .frames = 24}));
const Sprite spr_Guide_worries =
    define<spr_Guide_worries>(guide({.mood = Expression::Sad,
                                     .from = {.arms = {1.35, 1.5}, .reach = {0.5, 0.55}, .nod = -0.05},
                                     .to = {.arms = {1.45, 1.6}, .reach = {0.5, 0.55}, .nod = -0.1, .breath = 0.2},
                                     .frames = 8}));
const Sprite spr_Guide_walks = define<spr_Guide_walks>(
    guide([](Figure& figure, int frame) { return drawPerson(figure, theGuide(), frame / 12.0); }, 12));
