// The guide at her desk and in the village, smaller than in guide.cpp.
#include "art/easel.h"
#include "art/people/people.h"
#include "data/pictures/story.h"

namespace {

using namespace art;

enum class Doing { Waits, LooksAway, Types, Thinks, Starts, Warns };

struct Gesture {
  Pair arms;
  Expression mood = Expression::Calm;
  double nod = 0;
};
Gesture gestureAt(Doing doing, int frame)
{
  double wave = std::sin(frame * fullCircle / 8);
  switch (doing) {
  case Doing::Types: return {{1.15 + 0.12 * wave, 1.15 - 0.12 * wave}, Expression::Calm, -0.12};
  case Doing::Thinks: return {{0.4, 2.1 + 0.05 * wave}, frame < 5 ? Expression::Calm : Expression::Closed, 0.08 * wave};
  case Doing::Starts: return {{-0.5 + 0.1 * wave, 1.8 - 0.2 * wave}, Expression::Hurt, 0.2};
  case Doing::Warns: return {{1.45 + 0.08 * wave, 0.3}, Expression::Angry, 0.05};
  default:
    return {{0.25 + 0.05 * wave, 0.2 - 0.04 * wave}, frame == 6 ? Expression::Closed : Expression::Calm, 0.02 * wave};
  }
}

SpriteRow guide(Doing doing)
{
  return {.size = {48, 64},
          .origin = {24, 60},
          .frames = 8,
          .body = {14, 12, 34, 60},
          .paint = [doing](Image& picture, int frame) {
            Figure& figure = easel();
            figure.setView(doing == Doing::LooksAway ? 0.5 + pi : 0.6, 0.12);
            Character who = theGuide();
            Gesture gesture = gestureAt(doing, frame);
            who.height = 50, who.arms = gesture.arms, who.mood = gesture.mood, who.nod = gesture.nod;
            drawPerson(figure, who).drawOn(picture, 24, 60);
          }};
}

}

const Sprite spr_Maelis_idle = define<spr_Maelis_idle>(guide(Doing::Waits));
const Sprite spr_Maelis_idle_B = define<spr_Maelis_idle_B>(guide(Doing::LooksAway));
const Sprite spr_Maelis_act01 = define<spr_Maelis_act01>(guide(Doing::Types));
const Sprite spr_Maelis_act02 = define<spr_Maelis_act02>(guide(Doing::Thinks));
const Sprite spr_Maelis_act04 = define<spr_Maelis_act04>(guide(Doing::Starts));
const Sprite spr_Maelis_act05 = define<spr_Maelis_act05>(guide(Doing::Warns));
