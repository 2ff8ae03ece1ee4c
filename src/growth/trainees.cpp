// How everybody in the training rooms moves.
#include "art/creatures.h"
#include "art/props/training.h"
#include "data/pictures/masks.h"
#include "frame/bounds.h"
#include "growth/training.h"
#include "stage/painter.h"
#include "stage/queries.h"
#include "state/save.h"
#include "state/session.h"

static TraineePose poseOf(const obj_Vekk_in_Training& trainee)
{
  using enum obj_Vekk_in_Training::Acao;
  using enum TraineePose;
  if (trainee.acao == Dash) return Strikes;
  if (trainee.acao != Rest) return Floats;
  return trainee.vspeed < -3 ? Crouches : trainee.vspeed < 0 ? Rises : trainee.vspeed < 3 ? Floats : Sinks;
}

obj_Vekk_in_Training::obj_Vekk_in_Training()
{
  pinned = true, depth = -110; // no "PERFECT!" hides who has earned it
  const Creature& c = save->active();
  if (c.isCreature()) sprite = traineePicture(inSkin(*findSpecies(c.vekk), c.Skin));
  else sprite = spr_Area, visible = false;
}

void obj_Vekk_in_Training::onStep()
{
  xscale = lado;
  gravity = onSolid() ? 0 : 1;
  frame = int(poseOf(*this));
  switch (acao) {
  case Acao::Rest:
    friction = 0;
    CanJump = true;
    hspeed = x > home + 10 ? -10 : 0;
    return;
  case Acao::Dash: {
    hspeed = 35;
    friction = 1;
    vspeed = -2;
    auto* target = oldest<obj_Training_Vekk_TARGET>();
    if (target && x < target->x && !touches(*target)) return;
    acao = Acao::Rest;
    create<obj_Training_AtkFX>(x + 20, y);
    return;
  }
  case Acao::Leap:
    if (std::exchange(CanJump, false)) vspeed = -12;
    hspeed = 15;
    angle -= 18.6;
    if (x < 380 || rises.runs()) return;
    acao = Acao::Landed;
    rises = 30;
    hspeed = 0;
    return;
  case Acao::Landed: return;
  }
}

void obj_Vekk_in_Training::getUp()
{
  if (acao != Acao::Landed) return;
  acao = Acao::Rest;
  angle = 0;
  vspeed = -10;
}

void obj_Vekk_in_Training::onTouch()
{
  if (!blockedBy<obj_Floor>()) return;
  moveToContact();
  vspeed = -5; // it can't stand still
}

void obj_Vekk_in_Training::onDraw(Painter& painter) const
{
  double half = std::max(14., 34 - (matLine - box().bottom) / 4); // smaller while it is in the air
  painter.ellipse({x - half, matLine - 4, x + half, matLine + 4}, 0x60101030);
  Kind::onDraw(painter);
}

obj_Training_Vekk_TARGET::obj_Training_Vekk_TARGET() { sprite = spr_Area; }

void obj_ATK_Train_prop::swing() { frameSpeed = 0.3; }

void obj_ATK_Train_prop::onTouch()
{
  auto* creature = touching<obj_Vekk_in_Training>();
  if (creature && creature->acao == obj_Vekk_in_Training::Acao::Dash) swing();
}

void obj_ATK_Train_prop::onAnimationEnd() { frame = frameSpeed = 0; }

void obj_ATK_Train_prop::onDraw(Painter& painter) const
{
  constexpr double chain = 118; // from its feet to the end of the chain that is part of its picture
  if (hangs) painter.box4({x - 1, 39, x + 3, y - chain}, 0xff586c8c, 0xff33405c, 0xff586c8c, 0xff33405c);
  painter.ellipse({x - 24, matLine - 3, x + 24, matLine + 5}, 0x60101030);
  Kind::onDraw(painter);
}

obj_Training_AtkFX::obj_Training_AtkFX()
{
  sprite = spr_Training_Hit;
  frameSpeed = 0.6;
  pinned = true, depth = -120;
}

void obj_Bulk_Gym_Coach::onCreate()
{
  if (!training().BulkTraining) remove();
  onStep();
}

void obj_Bulk_Gym_Coach::onStep()
{
  constexpr struct {
    const char* picture;
    double pace;
    bool bar;
  } poses[] = {{"d613_idle", 0.4, true},  {"d613_Exercise", 0.1, false}, {"d613_lose", 0.1, true},
               {"d613_win", 0.1, true},   {"d613_show01", 0.1, true},    {"d613_show02", 0.1, true},
               {"d613_show03", 0.1, true}};
  static_assert(std::size(poses) == size_t(Acao::Shows03) + 1);
  const auto& pose = poses[int(acao)];
  sprite = creaturePicture(pose.picture);
  frameSpeed = pose.pace;
  Show_Bar = pose.bar;
  bool mustWait = exists<obj_Training_Countdown>();
  if (acao == Acao::Waits && !mustWait) acao = Acao::Exercises;
  else if (acao > Acao::Exercises && mustWait) acao = Acao::Waits;
}

void obj_Bulk_Gym_Coach::onDraw(Painter& painter) const
{
  Kind::onDraw(painter);
  if (Show_Bar) painter.sprite(spr_Barra_Peso, 0, x - 15, y, {-1, 1});
}
