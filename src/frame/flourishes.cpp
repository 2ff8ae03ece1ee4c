#include "frame/flourishes.h"

#include "data/pictures/effects.h"
#include "data/rooms/home.h"
#include "stage/queries.h"

obj_CollectItem::obj_CollectItem()
{
  sprite = spr_ItemFlare_FX;
  frameSpeed = 0.8;
  depth = -900;
}

obj_Death_FX::obj_Death_FX()
{
  sprite = spr_Dust;
  frameSpeed = 0.3;
}

void obj_Death_FX::onStep()
{
  if (Target) x = Target->x, y = Target->y, hspeed = Target->hspeed, vspeed = Target->vspeed;
  if (&stage->room() != &room_MainRoom) depth = stage->scene().height - y;
}

obj_TeleportFX::obj_TeleportFX()
{
  sprite = spr_TeleportFX;
  frameSpeed = 0.5;
  depth = stage->scene().height - y - 1;
}

obj_Sp_Spawn_Particle::obj_Sp_Spawn_Particle()
{
  sprite = spr_Sparkle;
  tint = rgb(0x80f0ff);
  frameSpeed = 0.4;
  vspeed = -randomReal(0, 1);
}

obj_GlitchFX::obj_GlitchFX() : XX(randomReal(-0.5, 0.5)), YY(randomReal(0.1, 0.9))
{
  sprite = spr_GlitchFX;
  frameSpeed = 0.6;
  xscale = randomReal(0.3, 1.2);
  yscale = randomReal(0.5, 1.8);
}

void obj_GlitchFX::onStep()
{
  if (!Master) return remove();
  Box body = Master->box();
  x = Master->x + XX * (body.right - body.left);
  y = body.top + YY * (body.bottom - body.top);
  depth = Master->depth - 1;
}
