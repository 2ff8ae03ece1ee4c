#include "world/dungeon/door.h"

#include "art/props/sprites.h"
#include "art/text/writing.h"
#include "data/pictures/dungeon.h"
#include "data/pictures/effects.h"
#include "data/sounds/battle.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/run.h"
#include "world/land.h"
#include "world/place.h"

namespace {

// Whoever comes out of a dungeon stands before its door.
void buildDoor()
{
  auto* land = oldest<obj_Land>();
  auto dungeon = std::ranges::find(dungeons(), RoomRef(stage->room()), &Dungeon::entrance);
  if (!land || dungeon == dungeons().end()) return;
  for (const art::Fixture& place : land->plan().all("door")) {
    auto& door = create<obj_DungeonDoor>(place.x, place.y);
    door.leadTo(dungeon->ID);
    land->block({door.x - 36, door.y - 14, door.x + 36, door.y + 2});
    auto* camera = oldest<obj_hunt_Camera>();
    if (camera && session->dungeon && session->dungeon->D_DungID == dungeon->ID) camera->lookAt(door.x, door.y - 20);
  }
}
const Guest doors(buildDoor);

}

void obj_DungeonDoor::leadTo(Id ID)
{
  dungeon = &dungeonWith(ID);
  floors = std::to_string(dungeon->floors) + " floors, Lv " + std::to_string(dungeon->levelOn(1)) + " - " +
           std::to_string(dungeon->highestLevel());
  sprite = art::doorPicture(dungeon->door);
  visible = dungeon->isRevealed();
  alpha = visible;
}

void obj_DungeonDoor::onStep()
{
  depth = stage->scene().height - y;
  visible = visible || dungeon->isRevealed();
  if (visible) alpha = std::min(1., alpha + 0.04);
}

void obj_DungeonDoor::use()
{
  if (enterDungeon(dungeon->ID)) PlaySoundFX(snd_TravelQW);
}

void obj_DungeonDoor::onDraw(Painter& painter) const
{
  Instance::onDraw(painter);
  if (alpha < 1) return;
  const Scene::View& view = stage->scene().view;
  for (int ahead : {0, 14}) {
    long age = stage->steps() + ahead, glint = age % 28, turn = age / 28 % 5;
    double across = (turn * 2 % 5 - 2) * 9, up = 12 + (turn + ahead) % 4 * 9;
    if (glint < 8) painter.sprite(spr_Sparkle, glint * 0.75, x + across, y - up, {.tint = rgb(0xff90d0)});
  }
  art::writeOutlined(painter.picture(), int(x - std::round(view.x)), int(box().top - std::round(view.y)), dungeon->name,
                     art::inCentre);
  if (isKeplarFree()) drawPrompt(painter, *this, x, y + 8, floors);
}

void revealDoors()
{
  for (obj_DungeonDoor& door : all<obj_DungeonDoor>()) {
    door.visible = true;
    door.alpha = 0;
    for (double across : {-24, 0, 28})
      create<obj_D_Dungeon_FX>(door.x + across, door.y - (across ? 14 : 34)).sprite = *Sprite::find("spr_exp22");
    ScreenShake(4, 20, snd_exp02);
  }
}

obj_D_Dungeon_Portal::obj_D_Dungeon_Portal()
{
  sprite = spr_Dungeon_Portal;
  frameSpeed = 0.25;
  shadow = 30;
}

void obj_D_Dungeon_Portal::use()
{
  if (goToFloor(dungeonRun().D_Dung_Cur_Floor + 1)) PlaySoundFX(snd_TravelQW);
}

void obj_D_Dungeon_Portal::onDraw(Painter& painter) const
{
  painter.sprite(spr_Dungeon_Glow, 0, x, y - 8, {.alpha = 0.7, .tint = rgb(0x50d0ff), .glows = true});
  Dungeon_Thing::onDraw(painter);
}

void obj_D_Dungeon_Fake_Door::use()
{
  if (!leaveFor(Curtain::Action, Target)) return;
  dungeonRun().Start_Battle_Cond = Condition::None;
  PlaySoundFX(snd_TravelQW);
}

void obj_Dungeon_Exit::onTap()
{
  if (!session->dungeon || session->dungeon->D_Dung_Cur_Floor == 1) return Kind::onTap();
  PlaySoundFX(snd_Click06);
  ask({.title = "Leave the dungeon?",
       .words = "You keep all that you have found. The next visit begins on the first floor.",
       .yes = "Stay",
       .no = "Leave",
       .onNo = [room = BackRoom] { leaveFor(Curtain::Back, room); }});
}
