#include "story/rooms/kernel.h"

#include "art/parts/roles.h"
#include "art/text/writing.h"
#include "battle/battle.h"
#include "data/pictures/dungeon.h"
#include "data/pictures/kernel.h"
#include "data/rooms/battle.h"
#include "data/rooms/story.h"
#include "data/sounds/battle.h"
#include "data/sounds/cries.h"
#include "data/sounds/story.h"
#include "frame/dialogue.h"
#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/session.h"
#include "story/rooms/hall.h"
#include "story/staging.h"
#include "world/dungeon/door.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/events.h"
#include "world/dungeon/run.h"
#include "world/map.h"
#include "world/place.h"

#include <cmath>

namespace kernel {

namespace {

constexpr Id chaosTower = 207;
constexpr Colour rose = rgb(0xfa86ac), sunlight = rgb(0xfff6b0);

long motionSteps() { return wantsLessMotion() ? 0 : long(stage->steps()); }

void explode(double x, double y) { create<obj_D_Dungeon_FX>(x, y).sprite = *Sprite::find("spr_exp22"); }

struct obj_Clap : Kind<obj_Clap> {
  bool isKeplars = false;
  obj_Clap() { pinned = true, vspeed = -1.2, friction = 0.04; }
  void onStep() override
  {
    if ((alpha -= 0.04) <= 0) remove();
  }
  void onDraw(Painter& painter) const override
  {
    Colour seen = Colour(std::min(1., alpha * 2) * 255) << 24 | 0xffffff;
    if (!isKeplars) painter.shadowedText(x, y, "clap", sunlight & seen, art::night & seen, Align::Centre);
    else if (alpha > 0.6) art::writeTitle(painter.picture(), int(x), int(y), "Clap!", {white, art::gold, art::Centre});
  }
};

void clap(double x, double y, bool isKeplars)
{
  create<obj_Clap>(x, y).isKeplars = isKeplars;
  double gain = isKeplars ? 1 : randomReal(0.2, 0.5), pitch = randomReal(0.8, 1.25);
  if (save->soundFX) audio->play(snd_Clap, gain, isKeplars ? 1 : pitch);
}

void clapBelow() { clap(viewWidth / 2 + randomReal(-16, 16), viewHeight - 40, true); }

// Whoever comes back to the empty summit may look for a while before the run is over.
struct obj_Quiet_Summit : Kind<obj_Quiet_Summit> {
  obj_Quiet_Summit() { clears = 120; }
  void clear()
  {
    if (isKeplarFree()) clearFloor();
    else clears = 30; // not above a question about leaving
  }
  Timer clears{this, &obj_Quiet_Summit::clear};
};

void placeRaiders()
{
  constexpr struct {
    const char* picture;
    Spot at;
    bool facesLeft;
    double speed;
  } raiders[] = {{"b579_atk01", {236, 425}, true, 0.4},
                 {"b58_atk01", {402, 452}, true, 0.4},
                 {"b17_atk01", {492, 454}, false, 0.6},
                 {"b731_atk01", {608, 420}, false, 0.4}};
  for (const auto& raider : raiders) {
    story::Actor& body = story::createActor(story::Role::Giver, -1, raider.at.x, raider.at.y);
    body.isTappable = body.hasNews = false;
    story::Other(&body).look(raider.picture, raider.speed);
    story::Other(&body).faceLeft(raider.facesLeft);
    body.frame = body.sprite->frames / 2; // they strike when the defenders draw back
  }
}

void buildZone()
{
  create<obj_Heavens>(0, 0).show(bg_Kernel_Zone);
  create<obj_DungeonDoor>(towerDoor.x, towerDoor.y).leadTo(chaosTower);
  session->HPTrainMulti = 500;
  if (!isFree()) placeRaiders();
}

// The knight's short cut ends where the stairs do, so that the last fight is the same by both ways.
void buildSummit()
{
  const int top = dungeonWith(chaosTower).floors;
  if (!session->dungeon || session->dungeon->D_DungID != chaosTower)
    dungeonRun() = {.D_DungID = chaosTower, .D_DungTopFloor = top, .D_Dung_Cur_Floor = top, .highestFloor = top};
  create<obj_Heavens>(0, 0).show(bg_Chaos_Tower_top);
  if (!isFree()) return void(create<obj_DIDI_Engine>(engineEye.x, engineEye.y));
  leaveArms();
  create<obj_Quiet_Summit>(0, 0);
}

// It watches the last fight, too.
const Guest engineOverTheFight(room_Battle, [] {
  if (session->battle->PreviousRoom != RoomRef(room_Chaos_Tower_top)) return;
  auto& engine = create<obj_DIDI_Engine>(viewWidth / 2, 98);
  engine.depth = 990'000, engine.alpha = 0.86;
  if (wantsLessMotion()) engine.frameSpeed = 0;
});

void buildLogRoom() { story::layChamber(art::Tiles::Chaos); }

}

bool isFree() { return isAtPeace(); }

void obj_Heavens::show(const Sprite& place)
{
  sprite = place;
  frame = isFree();
  depth = 10'000;
  stage->scene().width = place.size.width;
  stage->scene().height = place.size.height;
}

void obj_Heavens::onDraw(Painter& painter) const
{
  constexpr int motes = 70;
  if (exists<obj_DIDI_Engine>()) sprite->picture(1); // painted behind the curtain: the dawn comes in mid-scene
  painter.sprite(*sprite, frame, 0, 0);
  for (int mote = 0; mote < motes; mote++) {
    double risen = double(motionSteps()) * (0.15 + mote % 5 * 0.06) + mote * 211;
    double left = mote * 137 % sprite->size.width + std::sin(risen / 20) * 6, side = mote % 3 ? 1 : 2;
    double top = sprite->size.height - std::fmod(risen, sprite->size.height);
    painter.box({left, top, left + side, top + side}, frame > 0 ? white : rose);
  }
}

obj_DIDI_Engine::obj_DIDI_Engine()
{
  sprite = spr_DIDI_Engine;
  frameSpeed = 0.25;
  depth = 9'000;
}

void obj_BlackScreen::onDraw(Painter& painter) const
{
  constexpr int bottom = 280, bands = 6, band = 14;
  constexpr Colour dark = 0x06040c;
  painter.box({0, 0, viewWidth, bottom}, rgb(dark));
  for (int i = 0; i < bands; i++)
    painter.box({0, bottom + i * band * 1., viewWidth, bottom + (i + 1.) * band}, dark | Colour(220 - i * 38) << 24);
  double open = std::clamp((summitView.y - stage->scene().view.y - 50) / 100, 0., 1.) * 19;
  auto [left, top] = engineEye;
  if (open < 1) return;
  painter.sprite(spr_Dungeon_Glow, 0, left, top, {.alpha = open / 30, .tint = rose, .glows = true});
  painter.ellipse({left - 19, top - open, left + 19, top + open}, rgb(0xdc4a88));
  painter.ellipse({left - 12, top - open * 0.6, left + 12, top + open * 0.6}, rgb(0xffcad8));
  painter.ellipse({left - 3, top - open * 0.6, left + 3, top + open * 0.6}, rgb(dark));
}

obj_DIDI_Claw::obj_DIDI_Claw() { sprite = spr_DIDI_Claw, depth = -100; }

void obj_DIDI_Claw::onStep()
{
  constexpr double aboveFeet = 66, pace = 9;
  y = letsGo ? y - pace : std::min(y + pace, prey.y() - aboveFeet);
  isShut = !letsGo && y == prey.y() - aboveFeet;
  if (letsGo && y < -aboveFeet) remove();
}

void obj_DIDI_Claw::onDraw(Painter& painter) const
{
  for (double link = y; link > 0; link -= 8) painter.sprite(spr_DIDI_Chain, 0, x, link);
  painter.sprite(*sprite, isShut, x, y);
}

void obj_Last_Beam::onDraw(Painter& painter) const
{
  constexpr std::pair<double, Colour> layers[] = {{1, 0x70dc4a88}, {0.7, 0xc0fa86ac}, {0.36, white}};
  constexpr int sparks = 26, sparkLife = 12;
  const long now = motionSteps();
  for (double down = -46; down < 46; down += 2) { // a fan of streaks, which bend round the shield
    double tip = endsAt - down * down / 70 + double((now * 7 + long(down * down * 13 + down * 5)) % 9);
    for (auto [share, colour] : layers) {
      double width = std::abs(down + 1) / (46 * share);
      if (width < 1) painter.box({tip, y + down, x - (x - tip) * width * 0.96, y + down + 2}, colour);
    }
  }
  for (int spark = 0; spark < sparks; spark++) {
    double flown = double((now + spark * 5) % sparkLife), up = (spark % 2 ? 1 : -1) * (2.2 + spark % 5 * 0.5);
    double left = endsAt - flown * (0.8 + spark % 7 * 0.7), top = y + up * (5 + flown);
    painter.box({left, top, left + 3, top + 2}, spark % 3 ? rose : white);
  }
}

obj_Puljell_Memories::obj_Puljell_Memories()
{
  sprite = spr_Puljell_Memories;
  pinned = true;
  depth = -998;
}

void obj_Puljell_Memories::onStep()
{
  w_fade = std::max(0., w_fade - 0.02);
  if (exists<obj_Text>()) return;
  story::flash(snd_magic02);
  remove();
}

void obj_Puljell_Memories::onDraw(Painter& painter) const
{
  bool isDark = save->ExtraVAR[Spare::DarkMemoryVeil] != 0 || wantsLessMotion();
  painter.sprite(*sprite, frame, 0, 0);
  painter.box({0, 0, viewWidth, viewHeight}, (isDark ? 0 : 0xffffff) | Colour(w_fade * 255) << 24);
}

obj_Puljell_Memory_Sphere::obj_Puljell_Memory_Sphere()
{
  sprite = spr_Puljell_Memory_Sphere;
  frameSpeed = 0.2;
  depth = -200;
}

void obj_Puljell_Memory_Sphere::onStep()
{
  if (Move) moveTowards(heart.x, heart.y, std::min(3., std::hypot(heart.x - x, heart.y - y)));
  else y += std::sin(++timer * 0.12) * 1.5;
}

static void cryOut() // with the voice that the friend has had since he was a Wikpux
{
  PlaySoundFX(voiceSound(findSpecies(34)->voice, Mood::Happy));
}

void obj_Final_Room_Explosions::onCreate()
{
  for (obj_DIDI_Engine& engine : all<obj_DIDI_Engine>()) engine.sprite = spr_DIDI_Engine_broken;
  if (save->soundFX) audio->loop(snd_Rock_Collapse, 0.6);
  cryOut();
  story::shake(2, story::endless);
}

void obj_Final_Room_Explosions::onStep()
{
  constexpr int secondCry = 40;
  if (++age == secondCry) cryOut();
  if (age % (wantsLessMotion() ? 16 : 4)) return;
  if (oneIn(3)) explode(wreck.x + randomReal(-44, 60), wreck.y - randomReal(0, 100));
  else explode(engineEye.x + randomReal(-40, 220), engineEye.y + randomReal(-80, 30));
  if (age % 32 == 0) PlaySoundFX(pick<SoundRef>({snd_exp01, snd_exp02, snd_exp03}));
}

void obj_Final_Room_Explosions::finish()
{
  audio->stop(snd_Rock_Collapse);
  story::stopShaking();
  story::flash(snd_EndBattle, 7);
  for (obj_DIDI_Engine& engine : all<obj_DIDI_Engine>()) engine.remove();
  for (obj_D_Dungeon_FX& blast : all<obj_D_Dungeon_FX>()) blast.remove();
  oldest<obj_Heavens>()->frame = 1;
  remove();
}

void obj_Applause::onPressAnywhere(Pointer pointer) { clap(pointer.x, pointer.y - 8, true); }
void obj_Applause::onKey(Key) { clapBelow(); }

void obj_Applause::onStep()
{
  constexpr int aloneFor = 100, apart = 12;
  if (age % apart == 0 && !diesAway) clapBelow();
  if (++age > aloneFor) crowd = std::clamp(crowd + (diesAway ? -0.012 : 0.008), 0., 0.9);
  if (randomReal(0, 1) < crowd) clap(randomReal(12, viewWidth - 12), randomReal(viewHeight - 50, viewHeight), false);
}

void leaveArms()
{
  auto& left = create<obj_Prop>(arms.x, arms.y);
  left.sprite = spr_Saeleth_Arms;
  left.depth = stage->scene().height - left.y;
}

}

const Room room_Kernel_Zone =
    define<room_Kernel_Zone>(story::hall({.build = kernel::buildZone, .view = {kernel::towerDoor.x, 312}}));
const Room room_Chaos_Tower_Log_Room = define<room_Chaos_Tower_Log_Room>(story::hall({.build = kernel::buildLogRoom}));
const Room room_Chaos_Tower_top =
    define<room_Chaos_Tower_top>(story::hall({.build = kernel::buildSummit, .view = kernel::summitView}));
