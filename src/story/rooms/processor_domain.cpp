// The two floors of Processor Domain that belong to the story: where the trail ends, and the core itself.
#include "story/rooms/processor_domain.h"

#include "art/base/dice.h"
#include "art/paint/palette.h"
#include "data/pictures/dungeon.h"
#include "data/pictures/processor.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "story/lives/knights.h"
#include "story/rooms/hall.h"
#include "world/dungeon/door.h"
#include "world/dungeon/moving.h"
#include "world/dungeon/scenery.h"

namespace processor {

namespace {

constexpr double onTheFloor = 900'000; // a depth
constexpr int capacitor = 606;

struct obj_Recorder : Kind<obj_Recorder, Scenery_Piece> {
  obj_Recorder() { sprite = spr_Recorder, frameSpeed = 0.3; }
};

struct obj_Processor_Core : Kind<obj_Processor_Core, Scenery_Piece> {
  Machine state = Machine::Asleep;

  void onStep() override
  {
    sprite = state == Machine::Asleep ? spr_Processor_Core : spr_Processor_Core_Seized;
    frameSpeed = state == Machine::Gripping ? 0.6 : state == Machine::Awake ? 0.25 : 0.1;
  }
  void onDraw(Painter& painter) const override
  {
    Instance::onDraw(painter);
    Colour light = art::colour(state == Machine::Asleep ? art::Cyan : art::Magenta, art::Base);
    painter.sprite(spr_Dungeon_Glow, 0, x, y - 46, {1.2, 1.4, 0, state == Machine::Gripping ? 0.9 : 0.45, light, true});
  }
};

// Reaches for the socket, and holds who lies there in its lightning.
struct obj_Processor_Arm : Kind<obj_Processor_Arm> {
  obj_Processor_Arm() { sprite = spr_Processor_Arm, frameSpeed = 0; }
  void onStep() override
  {
    bool grips = oldest<obj_Processor_Core>()->state == Machine::Gripping;
    frame = std::clamp(frame + (grips ? 0.5 : -0.25), 0., sprite->frames - 1.);
    depth = stage->scene().height - y;
  }
  void onDraw(Painter& painter) const override
  {
    Instance::onDraw(painter);
    if (frame == sprite->frames - 1) drawLightning(painter);
  }

private:
  void drawLightning(Painter& painter) const
  {
    constexpr int bolts = 3, kinks = 5, pieces = 9;
    const double fromX = x + xscale * 37, fromY = y - 42;
    art::Dice dice(art::scramble(uint32_t(x) + uint32_t(wantsLessMotion() ? 0 : stage->steps() / 3)));
    for (int bolt = 0; bolt < bolts; bolt++) {
      const double toY = socketSpot.y - 50 + bolt * 14;
      Spot last{fromX, fromY};
      for (int kink = 1; kink <= kinks; kink++) {
        Spot next{std::lerp(fromX, socketSpot.x, double(kink) / kinks),
                  std::lerp(fromY, toY, double(kink) / kinks) + dice.between(-6, 6)};
        for (int piece = 0; piece < pieces; piece++) {
          double atX = std::round(std::lerp(last.x, next.x, double(piece) / pieces)),
                 atY = std::round(std::lerp(last.y, next.y, double(piece) / pieces));
          painter.box({atX, atY - 1, atX + 1, atY + 2}, art::colour(art::Magenta, art::Base));
          painter.box({atX, atY, atX + 1, atY + 1}, white);
        }
        last = next;
      }
    }
  }
};

void layHall(uint32_t seed, const Sprite& onFloor, Spot where)
{
  create<obj_D_Rooms>(0, 0).build({.tiles = art::Tiles::Processor, .ways = {.down = true}, .seed = seed});
  auto& marks = create<Scenery_Piece>(where.x, where.y);
  marks.sprite = onFloor;
  marks.depth = onTheFloor;
}

void buildMidFloor()
{
  layHall(6, spr_Wiped_Trail, portalSpot);
  create<obj_Recorder>(340, 134);
  if (!quests::ultimateOrganism.hasReached(knights::FriendHeld)) return;
  create<obj_D_Dungeon_Portal>(portalSpot.x, portalSpot.y);
  story::laySpots({{180, 200}, {360, 212}}, {Gathering::Metal});
}

void buildFinalFloor()
{
  constexpr double armsAside = 80;
  layHall(9, spr_Processor_Socket, socketSpot);
  create<obj_Processor_Core>(socketSpot.x, 104);
  for (double side : {-1, 1})
    create<obj_Processor_Arm>(socketSpot.x + side * armsAside, socketSpot.y + 2).xscale = -side;
  if (!quests::ultimateOrganism.hasReached(knights::FriendRests)) return;
  create<obj_D_Dungeon_Fake_Door>(socketSpot.x, socketSpot.y).Target = room_Sizzling_Desert;
  story::laySpots({{122, 152}, {424, 176}}, {Gathering::Metal}, capacitor);
}

}

void playRecorder(bool isOn)
{
  auto* recorder = oldest<obj_Recorder>();
  recorder->sprite = isOn ? spr_Recorder_Playing : spr_Recorder;
  if (isOn) PlaySoundFX(snd_BugNoise02);
}

void setMachine(Machine state)
{
  Machine before = std::exchange(oldest<obj_Processor_Core>()->state, state);
  if (state == Machine::Gripping && before != state) PlaySoundFX(snd_shock03);
}

}

const Room room_Processor_Domain_Mid_Floor = define<room_Processor_Domain_Mid_Floor>(
    story::hall({.build = processor::buildMidFloor, .BackRoom = room_Sizzling_Desert}));
const Room room_Processor_Domain_Final_Floor =
    define<room_Processor_Domain_Final_Floor>(story::hall({.build = processor::buildFinalFloor}));
