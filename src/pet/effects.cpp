#include "pet/effects.h"

#include "art/text/writing.h"
#include "data/pictures/home.h"
#include "data/rooms/battle.h"
#include "data/rooms/home.h"
#include "data/sounds/common.h"
#include "data/sounds/home.h"
#include "frame/sound_switches.h"
#include "pet/pet.h"
#include "stage/painter.h"
#include "stage/queries.h"

#include <algorithm>
#include <cmath>

namespace {

struct obj_Sign : Kind<obj_Sign> {
  obj_Sign()
  {
    sprite = spr_Feeling;
    depth = -60;
    vspeed = -randomReal(0.6, 1.6);
    hspeed = randomReal(-1.2, 1.2);
  }
  void onStep() override
  {
    hspeed += 0.08 * std::sin(++age * 0.25);
    if (age > 18) alpha -= 0.08;
    if (alpha <= 0) remove();
  }
  int age = 0;
};

struct obj_Crumb : Kind<obj_Crumb> {
  Timer ends{this, &obj_Crumb::remove};
  obj_Crumb()
  {
    sprite = spr_Crumb;
    depth = -20;
    gravity = 0.4;
    hspeed = randomReal(-2, 2);
    vspeed = -randomReal(1, 3.5);
    ends = 14 + randomWhole(0, 8);
  }
};

struct obj_Announcement : Kind<obj_Announcement> {
  std::string words;
  Timer ends{this, &obj_Announcement::remove};
  int age = 0;
  obj_Announcement()
  {
    pinned = true;
    depth = -900;
    ends = 110;
  }
  void onStep() override { age++; }
  void onDraw(Painter& painter) const override
  {
    int in = std::min(age, 8), drop = (8 - in) * (8 - in) / 2;
    if (ends < 6 && ends % 2) return;
    art::writeTitle(painter.picture(), 190, 92 - drop, words, {art::paleGold, art::gold, art::Centre});
  }
};

}

void riseSigns(Sign sign, int count, double x, double y)
{
  double spread = 8 + 2 * count;
  for (; count > 0; count--)
    create<obj_Sign>(x + randomReal(-spread, spread), y + randomReal(-spread, 6)).frame = int(sign);
}

void scatterCrumbs(int count, double x, double y, int colour)
{
  for (; count > 0; count--) create<obj_Crumb>(x, y).frame = colour;
}

void announce(std::string words) { create<obj_Announcement>(0, 0).words = std::move(words); }

obj_birth_light::obj_birth_light()
{
  sprite = spr_Birth_Light;
  frameSpeed = 0.2;
  depth = 10;
}

void obj_birth_light::onCreate()
{
  if (&stage->room() == &room_MainRoom) PlaySoundFX(snd_EggCrack);
  if (&stage->room() == &room_Battle) PlaySoundFX(snd_LevelUp);
}

// At home, the room falls dark around it.
void obj_birth_light::onDraw(Painter& painter) const
{
  double left = sprite->frames - frame, dark = std::min({1.0, frame / 2, left / 4});
  if (&stage->room() == &room_MainRoom)
    painter.box({0, 0, viewWidth, viewHeight}, Colour(std::max(0.0, dark) * 150) << 24 | 0x101438);
  Instance::onDraw(painter);
}

void obj_birth_light::onStep()
{
  auto* pet = touching<obj_Vekk>();
  if (!pet) return;
  pet->acao = Acao::Idle;
  pet->hspeed = 0;
  pet->standsInLight = 10;
}

obj_KOd::obj_KOd()
{
  sprite = spr_KOd;
  frameSpeed = 0.4;
  depth = -10;
}

void obj_KOd::onStep()
{
  auto* pet = oldest<obj_Vekk>();
  if (!pet || pet->acao != Acao::KnockedOut) remove();
}
