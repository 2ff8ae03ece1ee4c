// The pet while it is still an egg: it rocks now and then, cracks, and hatches.
#include "art/home/eggs.h"
#include "data/eggs.h"
#include "data/sounds/common.h"
#include "data/sounds/cries.h"
#include "frame/bounds.h"
#include "frame/cinematic.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/voice.h"
#include "pet/birth.h"
#include "pet/effects.h"
#include "pet/pet.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "stage/queries.h"
#include "state/session.h"

namespace {

constexpr int lightComesFirst = 25;

// One half of the shell, thrown off.
struct obj_Shell : Kind<obj_Shell> {
  bool upper = true;
  double landsAt = floorLine;
  Timer ends{this, &obj_Shell::remove};
  obj_Shell()
  {
    depth = -35;
    gravity = 0.35;
    ends = 90;
  }
  void onStep() override
  {
    if (y + vspeed > landsAt) y = landsAt, vspeed = gravity = hspeed = 0;
    if (ends < 12) alpha = ends / 12.0;
  }
  void onDraw(Painter& painter) const override
  {
    const auto& [width, height] = sprite->size;
    const auto& [middle, foot] = sprite->origin;
    double crack = foot - 9; // low enough to look over it
    Box half = upper ? Box{0, 0, double(width), crack} : Box{0, crack, double(width), double(height)};
    painter.part(*sprite, 0, half, x - middle, y - foot + half.top, {.alpha = alpha});
  }
};

void throwShell(const Sprite& egg, double x, double y)
{
  for (bool upper : {true, false}) {
    auto& shell = create<obj_Shell>(x, y);
    shell.sprite = egg;
    shell.upper = upper;
    if (upper) shell.landsAt += 12;
    shell.vspeed = upper ? -5 : -1.5;
    shell.hspeed = upper ? 1.6 : -1.2;
  }
  scatterCrumbs(14, x, y - 16, 2);
}

}

void obj_Vekk::restAsEgg()
{
  Creature& c = creature();
  const Egg* egg = findEgg(c.vekk);
  if (egg) c.OGName = egg->name;
  int cracks = cracksOf(c);
  if (cracks < 3 || platform->hasFocus()) warm(c, 1); // the last of it waits for whoever looks elsewhere
  bool hatching = hatches.runs();
  sprite = eggPicture(egg ? egg->picture : 1, hatching ? 3 : cracks);
  hspeed = 0;
  if (!rocks.runs() && !hatching && oneIn(150 - 40 * cracks)) {
    rocks = 16 + 8 * cracks;
    if (cracks) PlaySoundFX(snd_Click03);
  }
  frameSpeed = hatching ? 0.9 : rocks.runs() ? 0.5 : 0;
  if (frameSpeed == 0) frame = 0;
  if (!isReadyToHatch(c) || hatching || !isKeplarFree()) return;
  auto& light = create<obj_birth_light>(x, y);
  create<obj_Cinematic_CTRL>(0, 0).teller = AnyRef(&light); // nobody is led away from this
  hatches = lightComesFirst;
}

void obj_Vekk::hatchNow()
{
  Creature& c = creature();
  if (!c.isEgg()) return;
  throwShell(*sprite, x, y);
  hatch(c);
  be(Acao::Idle);
  wakeUp(); // also at night
  act();
  riseSigns(Sign::Star, 10, x, y - 20);
  announce(c.OGName + " hatched!");
  cry(Mood::Calling);
  SaveGame();
}
