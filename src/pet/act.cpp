// How the pet's actions look, sound and move, for every species alike: its row and skin say what differs.
#include "art/creatures.h"
#include "data/sounds/battle.h"
#include "data/sounds/home.h"
#include "frame/camera.h"
#include "frame/sound_switches.h"
#include "pet/effects.h"
#include "pet/pet.h"
#include "stage/queries.h"

#include <cmath>

namespace {

// clang-format off
constexpr struct {
  std::string_view pose; // empty: that of its play
  double pace; // frames a step
  int steps; // 0: it does not end by itself
} actions[] = {
    {},
    {"idle", 0.22, 0},   {"walk", 0.5, 0},    {"eat", 0.4, 30},    {"win", 0.3, 30},
    {"lose", 0.25, 30},  {"lose", 0.25, 0},   {"walk", 0.7, 0},    {"angry", 0.3, 40},
    {"lose", 0.2, 150},  {"win", 0.3, 100},   {"sad", 0.1, 100},   {"", 0.35, 0},
};
// clang-format on
static_assert(std::size(actions) == size_t(Acao::Play) + 1);

// How it feels shows while it stands.
std::string_view standing(Trouble trouble)
{
  return trouble == Trouble::None ? "idle" : trouble == Trouble::Boredom ? "bored" : "sad";
}

double ownPace(const PetLook::Pace& pace, Acao acao, double frame)
{
  switch (acao) {
  case Acao::Eat: return pace.eat;
  case Acao::Happy: return pace.happy;
  case Acao::Angry: return pace.angry;
  case Acao::Praised: return pace.praised;
  case Acao::Scolded: return pace.scolded;
  case Acao::Play: return pace.playFrames4To14 && frame >= 4 && frame < 14 ? pace.playFrames4To14 : pace.play;
  default: return 0;
  }
}

// A little bird that never leaves some creatures alone.
struct obj_Pigeon : Kind<obj_Pigeon> {
  obj_Pigeon()
  {
    sprite = creaturePicture("d12_fly");
    frameSpeed = 0.5;
    depth = -5;
  }
  void onStep() override
  {
    auto* pet = oldest<obj_Vekk>();
    if (!pet || !pet->hasCompanion()) return remove();
    x += (pet->x - 20 * pet->lado - x) / 12;
    y += (pet->y - 48 + 5 * std::sin(stage->steps() * 0.1) - y) / 8;
    xscale = pet->lado;
  }
};

}

void obj_Vekk::be(Acao next)
{
  acao = next;
  frame = 0;
}

bool obj_Vekk::isBusy() const { return actions[int(acao)].steps > 0 || acao == Acao::Play; }

// Species and skin can change while it stands there.
void obj_Vekk::dress()
{
  const Creature& c = creature();
  if (lookOf == c.vekk && skin == c.Skin) return;
  const Species* species = findSpecies(c.vekk);
  if (!species) species = findSpecies(1);
  look = inSkin(*species, c.Skin);
  lookOf = c.vekk;
  skin = c.Skin;
  keptPace = 0;
}

void obj_Vekk::act()
{
  dress();
  const PetLook& own = look.pet;
  const auto& action = actions[int(acao)];
  bool walks = acao == Acao::Walk || acao == Acao::Run;
  std::string_view pose = asleep                ? "sleep"
                          : acao == Acao::Idle  ? standing(feared)
                          : walks && own.glides ? "idle"
                          : action.pose.empty() ? own.play
                                                : action.pose;
  sprite = creaturePicture(pictureName(look, pose));
  if (double pace = ownPace(own.pace, acao, frame)) keptPace = pace;
  frameSpeed = asleep ? 0.1 : keptPace ? keptPace : action.pace;
  if (acao == Acao::Sad || acao == Acao::KnockedOut || acao == Acao::Dead) // down it goes, and stays down
    if (frame + frameSpeed >= sprite->frames) frameSpeed = 0;
  StunStarFront = own.stars;
  AtkFrame = own.kickFrame;
  hspeed = !walks ? 0 : ((acao == Acao::Walk ? own.walk : own.run) + SpdMOD) * lado;
  xscale = lado;
  if (walks && own.stamps) stamp();
  if (own.hasCompanion && !exists<obj_Pigeon>()) create<obj_Pigeon>(x, y - 48);
  if (isBusy() && acao != Acao::Play && !decides.runs()) startAction();
  if (acao == Acao::KnockedOut) {
    double width = box().right - box().left;
    if (!exists<obj_KOd>()) create<obj_KOd>(x + width / 3 * StunStarFront * lado, box().top);
    if (creature().hp > creature().maxhp * 0.1) be(Acao::Idle);
  }
  if (acao == Acao::Play) playOn();
}

void obj_Vekk::startAction()
{
  decides = acao == Acao::Sad ? look.pet.sadSteps : actions[int(acao)].steps;
  if (acao == Acao::Eat) PlaySoundFX(snd_Eat);
  if (acao == Acao::Praised) showInstead(Balloon::Praise);
  if (acao == Acao::Scolded) showInstead(Balloon::Scold);
}

void obj_Vekk::playOn()
{
  double last = look.pet.lastFrame ? look.pet.lastFrame : sprite->frames - 1;
  if (frame > last) endPlay();
}

// At a fast pace the frame may wrap without ever standing beyond the last one.
void obj_Vekk::onAnimationEnd()
{
  if (acao == Acao::Play) endPlay();
}

void obj_Vekk::endPlay()
{
  if (look.pet.endsIdle) sprite = creaturePicture(pictureName(look, "idle"));
  Target = {};
  decides = 1;
  frame = 0;
}

// Heavy feet: it stands while one comes down, and the room shakes.
void obj_Vekk::stamp()
{
  if ((frame >= 3 && frame < 6) || frame >= 9) hspeed = 0;
  if ((frame >= 3 && frame < 3.5) || (frame >= 9 && frame < 9.5)) ScreenShake(2, 2, snd_Walk_Big);
}
