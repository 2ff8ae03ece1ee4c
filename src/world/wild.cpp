// The rules of a wild creature's life. What it feels like doing stands in wild_life.cpp.
#include "world/wild.h"

#include "art/creatures.h"
#include "battle/battle.h"
#include "data/pictures/effects.h"
#include "data/pictures/home.h"
#include "data/pictures/icons.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/common.h"
#include "frame/flourishes.h"
#include "frame/sound_switches.h"
#include "pet/effects.h"
#include "stage/painter.h"
#include "state/quests.h"
#include "state/skills.h"
#include "world/dungeon/run.h"
#include "world/land.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"
#include "world/wild_taps.h"

#include <cmath>

namespace {

constexpr double uncatchable = 100'000;
constexpr int scrapsAtOnce = 20; // or an hour with a glitch would cover the land with them

// In the order of the states. Forms have no pictures of their own for eating and being angry.
constexpr struct {
  std::string_view pose, poseOfForm;
  double WildLook::Pace::*pace;
} poses[] = {
    {"idle", "idle", nullptr},
    {"walk", "walk", nullptr},
    {"walk", "walk", nullptr},
    {"eat", "idle", &WildLook::Pace::eating},
    {"win", "win", &WildLook::Pace::happy},
    {"angry", "idle", &WildLook::Pace::angry},
    {"dmg", "dmg", nullptr},
    {"lose", "lose", nullptr},
    {"angry", "idle", &WildLook::Pace::hurt},
    {"dmg", "dmg", nullptr},
    {"win", "win", &WildLook::Pace::captured},
};
static_assert(std::size(poses) == int(Wild::Captured) + 1);

std::string pictureOf(const Species& species, int state, int lado)
{
  const WildLook& look = species.wild;
  bool isForm = !species.id.isWhole();
  std::string_view pose = isForm ? poses[state].poseOfForm : poses[state].pose;
  if (isForm && look.pose == WildLook::FormAngry && poses[state].pose == "angry") pose = "angry";
  if (pose == "walk" && look.pose == WildLook::Glides) pose = "idle";
  if (look.pose == WildLook::Single)
    return pictureName(species, pose == "idle" || pose == "walk" ? "idle_walk" : pose) + "_B";
  return pictureName(species, pose) + (look.pose != WildLook::Sided ? "" : lado > 0 ? "_R" : "_L");
}

// Whoever has no row still wanders and can be fought.
const Species& stranger()
{
  static const Species row = [] {
    Species plain = allSpecies().front();
    plain.name = "???";
    return plain;
  }();
  return row;
}

}

const Species& obj_Vekk_HUNT::species() const
{
  if (!kin || kin->id != ini) kin = findSpecies(ini);
  return kin ? *kin : stranger();
}

void obj_Vekk_HUNT::onCreate()
{
  startX = x, startY = y;
  lado = pick({-1, 1});
  nature = chance->share();
  wanders = randomWhole(20, 60);
  glitches = 10;
}

void obj_Vekk_HUNT::halt() { hspd = vspd = hspeed = vspeed = 0; }

void obj_Vekk_HUNT::be(Wild next, int steps)
{
  acao = next;
  ImStoped = false; // whatever held it ends with its spell
  endsSpell = steps;
  rocks = Timer::off;
  angle = 0;
}

void obj_Vekk_HUNT::onStep()
{
  depth = InAnalysis ? -995 : stage->scene().height - y;
  CaptureLevel = std::max(CaptureLevel, 2.);
  frameSpeed = pace;
  xscale = lado;
  if (ImStoped) halt(), frameSpeed = 0, wanders = 10;
  if (!isOrdinary()) MyStats = Condition::None;
  becomeVisible();
  if (isGlitch()) spreadGlitch();
  makeRoom();
  if (canWander()) walkOn();
  if (acao != Wild::Walk) halt();
  if (InAnalysis) acao = Wild::Idle; // and no be(): what holds it goes on holding it
  if (acao == Wild::Walk) hspd = species().wild.speed * haste * lado;
  if (acao == Wild::ToFood) approachFood();
  if (canEat()) feed();
  bearHarm();
  if (acao == Wild::Captured && !endsSpell.runs()) endsSpell = 30;
  if (MyStats == Condition::Freeze) freeze();
  bool isSlow = acao == Wild::Eat || acao == Wild::Happy || acao == Wild::Angry || acao == Wild::Captured;
  pace = isSlow ? 0.2 : 0.4;
  if (canWander()) smellFood();
  if (acao == Wild::Idle && !InAnalysis) lookAround();
  if (selected && isThere()) mark(*this);
  dress();
}

void obj_Vekk_HUNT::becomeVisible()
{
  if (render >= 1) return;
  render += 0.01;
  wanders = 30;
}

// Whoever touches a glitch loses health and, when it breaks down, its data.
void obj_Vekk_HUNT::spreadGlitch()
{
  for (obj_Vekk_HUNT& other : all<obj_Vekk_HUNT>())
    if (&other != this && !other.selected && touches(other)) {
      other.MyDamage += 0.02;
      other.GlitchInfected = true;
    }
}

bool obj_Vekk_HUNT::isOutOfPlace() const { return isWater(x, y) && species().family != Family::Aquatic; }

void obj_Vekk_HUNT::walkOn()
{
  bool swims = isWater(x, y), keepsToElement = haste == 1 && !isOutOfPlace();
  auto stops = [&](double across, double down) {
    return isBlocked(feetAt(x + across, y + down)) || (keepsToElement && isWater(x + across, y + down) != swims);
  };
  if (hspd != 0 && stops(hspd, 0) && !stops(0, 0)) {
    constexpr int strides = 8;
    if (stops(-strides * hspd, 0)) { // too narrow to walk to and fro
      if (std::abs(vspd) < 0.5) return be(Wild::Idle);
      hspd = 0;
    } else {
      if (double one = hspd < 0 ? -1 : 1; !stops(one, 0)) x += one;
      hspd = -hspd;
      lado = -lado;
    }
  }
  x += hspd;
  if (vspd != 0 && stops(0, vspd) && !stops(0, 0)) vspd = -vspd;
  y += vspd;
}

void obj_Vekk_HUNT::approachFood()
{
  endsSpell = Timer::off;
  if (!Target) return be(Wild::Idle);
  moveTowards(Target->x, Target->y, species().wild.speed / 1.3);
  lado = hspeed > 0 ? 1 : -1;
}

void obj_Vekk_HUNT::feed()
{
  const auto* food = touching<obj_Hunt_Food>();
  if (!food) return;
  if (acao != Wild::Eat) be(Wild::Eat), lado = food->x < x ? -1 : 1;
  halt();
}

void obj_Vekk_HUNT::bearHarm()
{
  if (acao == Wild::Hit || acao == Wild::Defeated) halt(), Target = {};
  if (MyDamage >= 1) {
    MyDamage = 1;
    if (acao != Wild::Defeated) {
      letGo();
      be(Wild::Defeated);
      MyStats = Condition::None;
      leaves = 50;
    }
  }
  if (acao != Wild::Hurt && acao != Wild::Frozen) return;
  halt();
  wanders = Timer::off;
  MyDamage += acao == Wild::Hurt ? 0.0002 : 0.0001;
}

void obj_Vekk_HUNT::freeze()
{
  be(Wild::Frozen);
  frameSpeed = 0;
  tint = rgb(0x40bbd5);
}

void obj_Vekk_HUNT::smellFood()
{
  if (Target || ImStoped || standsGuard || !exists<obj_Hunt_Food>()) return;
  obj_Hunt_Food* food = nearest<obj_Hunt_Food>(x, y);
  if (!food->canBeSmelledFrom(x, y) || !oneIn(20)) return;
  Target = food;
  be(Wild::ToFood);
}

// Its picture follows what it does.
void obj_Vekk_HUNT::dress()
{
  if (acao == Wild::Eat && !touching<obj_Hunt_Food>()) be(Wild::Idle);
  int state = int(acao);
  if (worn != state || species().wild.pose == WildLook::Sided)
    sprite = creaturePicture(pictureOf(species(), state, lado));
  if (worn != state) {
    Wild shape = species().wild.pose == WildLook::IdleShape ? Wild::Idle : Wild::Walk; // whatever it does
    mask = creaturePicture(pictureOf(species(), int(shape), 1));
    if (worn < 0 && species().wild.absentFrom == stage->room().name) remove();
    if (species().wild.experienceBoost != 1) XP_Boost = species().wild.experienceBoost;
    worn = state;
    frame = 0;
  }
  if (auto own = poses[state].pace; own && !ImStoped) frameSpeed = species().wild.pace.*own;
  if (acao == Wild::Defeated && frame + frameSpeed >= sprite->frames) frameSpeed = 0; // stays down
}

bool obj_Vekk_HUNT::canBeKept() const
{
  Growth stage = species().stage;
  return isOrdinary() && (stage < Growth::Mega || stage > Growth::Leader);
}

void obj_Vekk_HUNT::endSpell()
{
  if (acao == Wild::Captured) {
    bool isCaught = oneIn(CaptureLevel / ease);
    if (isCaught && canBeKept()) {
      leaveData();
      create<obj_Death_FX>(x, y);
      return remove();
    }
    if (isCaught) CaptureLevel = uncatchable;
    create<obj_OW_Item_Collect>(x, top() - 4).words = "Got away!";
    PlaySoundFX(snd_swoosh);
    if (knows(Skill::SecondThrow) && oneIn(2)) collect(net, 1, x, top());
  }
  be(Wild::Idle);
  Target = {};
  if (!wanders.runs()) wanders = 30;
}

void obj_Vekk_HUNT::rock()
{
  angle = angle <= 0 ? 10 : -10;
  rocks = 2;
}

void obj_Vekk_HUNT::leaveData() const
{
  obj_Data_Drop_Map& data = create<obj_Data_Drop_Map>(x, y - 12);
  data.species = findSpecies(ini) ? ini : species().id;
  data.iniLv = iniLv;
  data.isCaught = acao == Wild::Captured;
}

void obj_Vekk_HUNT::leave()
{
  if (acao == Wild::Defeated && MyDamage >= 1) {
    int stage = int(species().stage);
    if (oneIn(2 * stage) && isOrdinary() && stage < int(Growth::Mega) && !GlitchInfected) leaveData();
    if (GlitchInfected) create<obj_ScrapData>(x, y);
    if (count<obj_ScrapData>() > scrapsAtOnce) oldest<obj_ScrapData>()->remove();
  }
  auto* spawner = oldest<obj_Wild_ItemCreator>();
  if (isGlitch() && spawner) spawner->HaveGlitch = false;
  create<obj_Death_FX>(x, y);
  PlaySoundFX(snd_smoke);
  remove();
}

void obj_Vekk_HUNT::appear()
{
  render = 0;
  appears = 1;
}

void obj_Vekk_HUNT::showPlace()
{
  Box body = box();
  double row = body.top + render * (body.bottom - body.top);
  for (double at = body.left; at < body.right; at += 10) create<obj_Sp_Spawn_Particle>(at, row).depth = depth - 1;
  if (render < 1) appears = 4;
}

// Once in its life it may turn; from then on it flickers.
void obj_Vekk_HUNT::turnGlitch()
{
  auto* spawner = oldest<obj_Wild_ItemCreator>();
  bool isFree = spawner && !spawner->HaveGlitch && quests::firstGlitch.isClosed() && &stage->room() != &room_D_Dungeon;
  if (isOrdinary() && isFree && XP_Boost == 1 && species().stage != Growth::Leader && oneIn(100)) {
    spawner->HaveGlitch = true;
    IniType = glitch;
  }
  if (!isGlitch()) return;
  create<obj_GlitchFX>(x, y).Master = *this;
  glitches = randomWhole(5, 15);
}

void obj_Vekk_HUNT::onOutside()
{
  if (!isGlitch()) return remove();
  x = startX, y = startY;
  create<obj_TeleportFX>(x, y + 1);
}

// ---- fights ---------------------------------------------------------------------------------------------------------

std::string obj_Vekk_HUNT::fight()
{
  if (std::string reason = whyNoBattle(); !reason.empty()) return reason;
  if (exists<obj_SmokeBomb>()) return "Nobody can see anything in this smoke.";
  BattleRequest request{.opponent = wildOpponent(findSpecies(ini) ? ini : species().id, iniLv),
                        .OW_dmg = MyDamage,
                        .BtlIniExtraCOND = MyStats,
                        .SpBattleXPBoost = isGlitch() ? 2 : XP_Boost,
                        .IsGlitch = isGlitch()};
  request.opponent.atribute = int(attribute());
  request.opponent.HeldItem = HeldItem;
  if (isRival()) request.MonsterCardLv = IniType;
  fightAsDweller(request);
  request.BattleMusic = !isOrdinary() ? SoundRef(BGM_MonsterCard_Battle)
                        : species().stage == Growth::Leader
                            ? SoundRef(BGM_Leader_Battle)
                            : pick<SoundRef>({BGM_Battle01, BGM_Battle02, BGM_Battle03, BGM_Battle04, BGM_Battle05});
  if (!startBattle(std::move(request))) return "Not now.";
  PlaySoundFX(snd_World_Battle_Start);
  fights = true;
  return "";
}

void obj_Vekk_HUNT::onRoomStart()
{
  if (fights) comeBack();
}

void obj_Vekk_HUNT::comeBack()
{
  fights = false;
  if (KeepAfterBattle && !session->Win) return;
  letGo();
  MyStats = Condition::None;
  tint = white;
  MyDamage = std::min(MyDamage, 0.99); // its data went, if at all, when it was beaten
  be(session->Win ? Wild::Defeated : Wild::Happy);
  wanders = Timer::off;
  leaves = 20;
}

// ---- what is seen ---------------------------------------------------------------------------------------------------

static int facing(const obj_Vekk_HUNT& creature) // some have pictures to the left, turned already
{
  return creature.species().wild.pose == WildLook::Sided ? 1 : creature.lado;
}

bool obj_Vekk_HUNT::isDrawnAt(double atX, double atY) const
{
  return sprite && sprite->isDrawnAt(frame, (atX - x) * facing(*this), atY - y);
}

void obj_Vekk_HUNT::onDraw(Painter& painter) const
{
  if (!sprite) return;
  Box body = box();
  double half = (body.right - body.left) / 2, height = body.bottom - body.top;
  if (render < 1) {
    Box shown{0, 0, double(sprite->size.width), sprite->body.top + height * render};
    return painter.part(*sprite, frame, shown, x - sprite->origin.x, y - sprite->origin.y);
  }
  Look look{double(facing(*this)), 1, angle, alpha, tint};
  long steps = stage->steps();
  if (isWater(x, y)) {
    constexpr double deep = 5;
    double size = species().stage < Growth::Champion ? 0.25 : 0.4;
    Box dry{0, 0, double(sprite->size.width), sprite->origin.y - deep};
    painter.part(*sprite, frame, dry, x - sprite->origin.x * facing(*this), y + deep - sprite->origin.y, look);
    painter.sprite(spr_water_ripple, steps / 5, x, y, {size, size, 0, 0.8});
  } else {
    painter.ellipse({x - half - 1, y - 3, x + half + 1, y + 2}, isRival() ? 0x80ffb331 : 0x80000000);
    painter.sprite(*sprite, frame, x, y, look);
  }
  if (MyStats == Condition::Freeze) painter.sprite(spr_Frozen_FX, 1, x, y, {half / 24, height / 48});
  if (acao == Wild::Captured) painter.sprite(spr_Items, net, x - 12 + angle / 5, y - height / 2 - 12);
  else if (rocks.runs()) painter.sprite(spr_Paralysis_FX, steps / 2, x, y - height / 2, {half / 20, height / 40});
  if (isRival()) painter.sprite(spr_Feeling, int(Sign::Star), x, body.top - 9);
}
