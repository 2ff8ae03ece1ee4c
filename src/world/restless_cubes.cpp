// A heap of cubes in Modular Forest that has not made up its mind what to be. Every tap changes it.
#include "art/props/sprites.h"
#include "data/pictures/effects.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "frame/flourishes.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/land.h"
#include "world/usable.h"
#include "world/wild_taps.h"

namespace {

struct obj_Restless_Cubes : Kind<obj_Restless_Cubes>, Usable {
  static constexpr int settling = 8, twitchEvery = 120;
  bool CanINTERACT = true;
  Timer settles{this, &obj_Restless_Cubes::settle};

  void onCreate() override
  {
    sprite = art::propPicture('q');
    frameSpeed = 0;
    depth = stage->scene().height - y;
    oldest<obj_Land>()->block(box());
  }
  void onPressAnywhere(Pointer pointer) override
  {
    const Box reach{x - 28, y - 54, x + 28, y + 6};
    bool isMeant = reach.contains(pointer.x, pointer.y) && !isBehindAnother(*this, pointer);
    if (CanINTERACT && !Popup::top() && !session->Chat && isMeant) use();
  }
  std::string_view prompt() const override { return CanINTERACT ? "Touch" : ""; }
  void use() override
  {
    CanINTERACT = false;
    takeTap();
    settles = settling;
    frame = (int(frame) + 1) % art::propLooks;
    for (double across : {-18, 0, 18}) create<obj_CollectItem>(x + across, y - randomReal(10, 44)).sprite = spr_Sparkle;
    PlaySoundFX(snd_magic);
  }
  void settle()
  {
    CanINTERACT = true;
    PlaySoundFX(snd_stomp);
  }
  void onDraw(Painter& painter) const override
  {
    double hop = CanINTERACT ? 0 : settles * (settling - settles) / 2.;
    int twitch = stage->steps() % twitchEvery < 8 ? int(stage->steps() / 2 % 2) : 0; // it wants to be noticed
    painter.ellipse({x - 24, y - 5, x + 24, y + 6}, 0x40201020);
    painter.sprite(*sprite, frame, x + twitch, y - hop);
  }
};

const Guest inTheForest(room_Modular_Forest, [] {
  for (const art::Fixture& place : oldest<obj_Land>()->plan().all("cubes"))
    create<obj_Restless_Cubes>(place.x, place.y);
});

}
