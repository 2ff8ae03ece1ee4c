#include "story/actor.h"

#include "art/creature/names.h"
#include "art/creatures.h"
#include "data/pictures/effects.h"
#include "data/sounds/common.h"
#include "data/sounds/talk.h"
#include "frame/dialogue.h"
#include "frame/flourishes.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/session.h"
#include "story/staging.h"
#include "world/clearing.h"
#include "world/land.h"
#include "world/place.h"
#include "world/wild.h"

#include <cmath>
#include <stdexcept>

namespace story {

namespace {

constexpr int pressLasts = 10, quietBefore = 4;
constexpr double teleporting = 0.06, falling = 0.3, dragFrom = 6, fingerSize = 28, balloonHeight = 22;

Pointer inView(Pointer finger)
{
  const Scene::View& view = stage->scene().view;
  return {finger.id, (finger.x - view.x) * view.zoom, (finger.y - view.y) * view.zoom};
}

bool isUnderButton(Pointer inView)
{
  for (const Button& button : all<Button>())
    if (button.visible && button.covers(inView.x, inView.y)) return true;
  return false;
}

bool does(const char* picture, art::Action action)
{
  auto name = art::readPictureName(picture);
  return name && name->action == action;
}

// The top of the head, from the ground point; wings and spears may reach higher.
Spot crownOf(const Sprite& sprite)
{
  const Face face = faceOf(sprite);
  const Frame& standing = sprite.picture(0);
  const double narrowest = 7, half = std::max(narrowest, face.radius * 0.8), middle = sprite.origin.x + face.ahead;
  int highest = face.radius > 0 ? int(sprite.origin.y - face.up - face.radius * 1.8) : 0;
  for (int y = std::max(standing.top, highest); y < sprite.origin.y; y++)
    for (int x = int(middle - half); x <= middle + half; x++)
      if (standing.isDrawnAt(x, y)) return {face.ahead, y - sprite.origin.y};
  return {0, standing.top - sprite.origin.y};
}

struct obj_Story_Evolution : Kind<obj_Story_Evolution> {
  static constexpr int brightest = 15; // of its frames
  obj_Story_Evolution() { depth = -950, frameSpeed = 0.6, alpha = wantsLessMotion() ? 0.5 : 1; }
  void onAnimationEnd() override { remove(); }
};

}

SpriteRef pictureCalled(const char* name)
{
  if (const Sprite* sprite = Sprite::find(name)) return *sprite; // also a pose that was painted for one scene
  if (isCreaturePicture(name)) return creaturePicture(name);
  throw std::invalid_argument(std::string("no picture is called ") + name);
}

Actor& createActor(Role role, Id ID, double x, double y)
{
  Actor& actor =
      role == Role::Giver ? static_cast<Actor&>(create<obj_Vekk_QUEST_NPC>(x, y)) : create<obj_Vekk_NPC>(x, y);
  actor.ID = ID;
  actor.role = role;
  actor.frameSpeed = 0.4;
  actor.isTappable = role != Role::Narrator;
  actor.hasNews = role == Role::Giver || role == Role::Passer;
  if (role != Role::Narrator && exists<obj_Wild_ItemCreator>()) create<obj_Clearing>(x, y).owner = AnyRef(&actor);
  return actor;
}

// ---- living ---------------------------------------------------------------------------------------------------------

thread_local Actor* Actor::telling = nullptr;

Actor::Actor()
{
  static thread_local long last = 0;
  number = ++last;
  depth = stage->scene().height - y;
  frame = randomWhole(0, 5); // no crowd breathes as one
}

void Actor::live(Script tell)
{
  life.reset();
  script = std::move(tell);
  life.emplace(script(*this));
  begun = false;
  waiting = nullptr;
}

void Actor::goOn(std::coroutine_handle<> from)
{
  Actor* before = std::exchange(telling, this);
  waiting = nullptr;
  if (from) from.resume();
  else life->start();
  telling = before;
  if (life->isOver()) endScene();
}

void Actor::notify(Event event)
{
  if (!waiting || !waiting->isOver(event)) return;
  if (event == Event::Tap) PlaySoundFX(snd_Page), beginScene(), bringIntoView(*this);
  goOn(here);
}

void Actor::beginScene()
{
  if (scene) return;
  scene = create<obj_Cinematic_CTRL>(0, 0);
  scene->teller = AnyRef(this);
}

void Actor::endScene()
{
  if (scene) scene->end();
  scene = {};
  win.reset();
}

void Actor::onStep()
{
  age++;
  const bool isPatient = role != Role::Resident && role != Role::Vendor; // with slow fingers
  if (pressed > 0 && !isPatient) pressed--;
  if (isTapTaken()) pressed = 0; // by what lay there, or jumped
  quiet = exists<obj_Text>() ? 0 : quiet + 1;
  move();
  animate();
  fade();
  if (Despawn <= 0 && !scene) return remove();
  for (size_t i = 0; i < watches.size(); i++) watches[i]();
  if (!life) return;
  if (std::exchange(begun, true)) notify(Event::Step);
  else goOn(nullptr);
}

void Actor::move()
{
  if (goal) {
    double across = goal->x - x, down = goal->y - y, way = std::hypot(across, down);
    double share = way <= goal->speed ? 1 : goal->speed / way;
    x += across * share, y += down * share;
    if (share == 1) goal.reset();
  }
  depth = stage->scene().height - y;
}

void Actor::animate()
{
  if (playing == 0) return;
  frame += playing;
  if (frame >= 0 && frame < sprite->frames) return;
  frame = playing < 0 ? 0 : sprite->frames - 1;
  playing = 0;
}

void Actor::fade()
{
  if (DespawnSpd == 0 || Despawn <= 0) return;
  Despawn = std::max(0., Despawn - DespawnSpd);
  if (!crumbles || age % 4 || !sprite) return;
  Box body = box();
  double edge = y - sprite->origin.y * (1 - Despawn);
  for (double at = body.left; at <= body.right && edge > body.top - 12; at += 14) {
    auto& crumb = create<obj_Sp_Spawn_Particle>(at + randomReal(-4, 4), edge);
    crumb.sprite = spr_DataLoss;
    crumb.tint = white;
    crumb.depth = depth - 1;
  }
}

void Actor::lightUp()
{
  constexpr double columnWidth = 55;
  light = create<obj_TeleportFX>(x, y + 1);
  if (sprite) light->xscale = std::clamp(sprite->picture(0).image.width / columnWidth, 1., 2.);
  PlaySoundFX(snd_Teleport);
}

// ---- taps -----------------------------------------------------------------------------------------------------------

bool Actor::awaitsTap() const
{
  return isTappable && visible && DespawnSpd == 0 && waiting && waiting->isOver(Event::Tap);
}

bool Actor::listens() const
{
  return quiet >= quietBefore && !session->Chat && !exists<obj_Transition>() && !Popup::top() && awaitsTap();
}

bool Actor::isMeantAt(double atX, double atY) const
{
  Box body = box(),
      reach{std::min(body.left, x - fingerSize / 2), std::min(body.top, y - fingerSize) - (hasNews ? balloonHeight : 0),
            std::max(body.right, x + fingerSize / 2), std::max(body.bottom, y + 4)};
  return reach.contains(atX, atY) || (sprite && sprite->isDrawnAt(frame, (atX - x) / xscale, atY - y));
}

bool Actor::isHiddenAt(Pointer pointer) const
{
  auto rank = [&](const Actor& one) { return std::tuple(!one.covers(pointer.x, pointer.y), one.depth, one.number); };
  for (const Actor& other : all<Actor>())
    if (other.isMeantAt(pointer.x, pointer.y) && other.awaitsTap() && rank(other) < rank(*this)) return true;
  return false;
}

void Actor::onPress(Pointer pointer)
{
  pressedAt = inView(pointer);
  const bool isFree = !isUnderButton(pressedAt) && !isUnderWayBack(*this) && !isHiddenAt(pointer);
  pressed = listens() && isFree ? pressLasts : 0;
}

void Actor::onPressAnywhere(Pointer pointer)
{
  if (!covers(pointer.x, pointer.y) && isMeantAt(pointer.x, pointer.y)) onPress(pointer);
}

void Actor::onRelease(Pointer pointer)
{
  if (pointer.id != pressedAt.id) return;
  Pointer now = inView(pointer);
  bool isDragged = std::hypot(now.x - pressedAt.x, now.y - pressedAt.y) > dragFrom; // the land goes along
  if (!std::exchange(pressed, 0) || stage->isLettingGo() || isDragged || !listens() || isTapTaken()) return;
  if (!oldest<obj_Use_Key>()->isLandSeen()) return; // one tap too many, by a hand that still reads
  takeTap(); // of two people under two fingers, one talks
  notify(Event::Tap);
}

void Actor::onReleaseAnywhere(Pointer pointer)
{
  if (!covers(pointer.x, pointer.y)) onRelease(pointer); // a wing may have beaten on meanwhile
}

// ---- looks ----------------------------------------------------------------------------------------------------------

void Actor::drawShadow(Painter& painter) const
{
  Box body = box();
  double half = (shadow_size >= 1 ? shadow_size : body.right - body.left) / 2 + 1, ground = y + YY;
  if (exists<obj_Land>() && isWater(x, y)) painter.sprite(spr_water_ripple, age / 5, x, ground, {0.4, 0.4, 0, 0.8});
  else painter.ellipse({x - half, ground - 3, x + half, ground + 2}, 0x80000000);
}

void Actor::onDraw(Painter& painter) const
{
  if (!sprite) return;
  if (light) { // covers them when it is widest
    const bool isLeaving = DespawnSpd > 0, isOpening = light->frame < light->sprite->frames / 2.;
    if (isLeaving != isOpening) return;
  }
  if (Despawn < 1 && !light) {
    Box top = sprite->whole();
    top.bottom = sprite->origin.y * Despawn;
    painter.part(*sprite, frame, top, x - sprite->origin.x * xscale, y - sprite->origin.y, {.xscale = xscale});
    return;
  }
  if (HasShadow) drawShadow(painter);
  Kind::onDraw(painter);
  if (!hasNews || company || !(role == Role::Giver ? listens() : awaitsTap())) return;
  const Spot crown = crownOf(*sprite);
  const double bob = wantsLessMotion() ? 0 : age / 12 % 2;
  painter.sprite(spr_OW_Balloons, balloon, x + crown.x * xscale, y + crown.y * yscale - 2 - bob);
}

// ---- others ---------------------------------------------------------------------------------------------------------

Actor* Other::find() const
{
  for (Actor& actor : all<Actor>())
    if (actor.number == number) return &actor;
  return nullptr;
}

bool Other::Ending::isOver(Event event)
{
  if (event != Event::Step) return false;
  for (const Actor& actor : all<Actor>())
    if (actor.number == number) return !isBusy(actor);
  return true;
}

void Other::look(const char* picture, double speed) const
{
  Actor* actor = find();
  if (!actor) return;
  SpriteRef next = pictureCalled(picture);
  const bool wasSeen = actor->sprite && actor->age != 1; // a life may choose in its first step
  if (wasSeen ? next != actor->sprite : !does(picture, art::Action::Idle)) actor->frame = 0;
  actor->sprite = next;
  actor->playing = 0;
  if (does(picture, art::Action::Lose)) // nobody falls over and over: once, or they are found lying
    actor->frameSpeed = 0, actor->playing = wasSeen ? falling : next->frames;
  else if (speed >= 0) actor->frameSpeed = speed;
  else if (actor->frameSpeed == 0) actor->frameSpeed = 0.4;
}

Other::Ending Other::play(const char* picture, double speed) const
{
  look(picture, 0);
  if (Actor* actor = find()) actor->playing = speed, actor->frame = speed < 0 ? actor->sprite->frames - 0.01 : 0;
  return {number, [](const Actor& actor) { return actor.playing != 0; }};
}

void Other::hold(int frame) const
{
  if (Actor* actor = find()) actor->frame = frame, actor->frameSpeed = actor->playing = 0;
}

void Other::faceLeft(bool isLeft) const
{
  if (Actor* actor = find()) actor->xscale = std::abs(actor->xscale) * (isLeft ? -1 : 1);
}

void Other::face(Other whom) const
{
  if (whom) faceLeft(whom.x() < x());
}

void Other::moveTo(double toX, double toY) const
{
  if (Actor* actor = find()) actor->x = toX, actor->y = toY, actor->goal.reset();
}

void Other::walk(double speed) const
{
  if (Actor* actor = find()) actor->hspeed = speed;
}

Other::Ending Other::walkTo(double toX, double toY, double speed) const
{
  if (toX != x()) faceLeft(toX < x());
  if (Actor* actor = find()) actor->goal = {toX, toY, speed};
  return {number, [](const Actor& actor) { return actor.goal.has_value(); }};
}

Other::Ending Other::walkBy(double across, double down, double speed) const
{
  return walkTo(x() + across, y() + down, speed);
}

double Other::x() const { return find() ? find()->x : 0; }
double Other::y() const { return find() ? find()->y : 0; }

void Other::balloon(bool isShown) const
{
  if (Actor* actor = find()) actor->hasNews = isShown;
}

void Other::shadow(double width) const
{
  if (Actor* actor = find()) actor->HasShadow = width > 0, actor->shadow_size = width;
}

void Other::hide(bool isHidden) const
{
  if (Actor* actor = find()) actor->visible = !isHidden;
}

void Other::appear() const
{
  Actor* actor = find();
  if (!actor) return;
  actor->visible = true;
  actor->Despawn = 1, actor->DespawnSpd = 0;
  actor->lightUp();
}

static Act<> changeIn(Light light, Other who, const char* picture)
{
  constexpr Colour purple = 0xff800080;
  const Actor* actor = who.find();
  if (!actor) co_return;
  const bool isDark = light == Light::Dark;
  auto& glow = create<obj_Story_Evolution>(actor->x, (actor->box().top + actor->y) / 2);
  glow.sprite = isDark ? spr_Dark_Evolution_FX : spr_Evolution_FX;
  if (light == Light::Purple) glow.tint = purple;
  PlaySoundFX(isDark ? snd_Dark_Evolution_FX : snd_EvoSoundFX);
  co_await Until([] { return oldest<obj_Story_Evolution>()->frame >= obj_Story_Evolution::brightest; });
  who.look(picture, 0.4);
  co_await Until([] { return !exists<obj_Story_Evolution>(); });
}

Act<> Other::evolve(const char* picture, Light light) const { return changeIn(light, *this, picture); }

Other::Ending Other::wipe(double speed) const
{
  if (Actor* actor = find()) actor->DespawnSpd = speed;
  return {number, [](const Actor& actor) { return actor.Despawn > 0; }};
}

Other::Ending Other::leave() const
{
  if (Actor* actor = find(); actor && actor->DespawnSpd == 0) actor->lightUp();
  return wipe(teleporting);
}

Other::Ending Other::dissolve(double speed) const
{
  if (Actor* actor = find()) actor->crumbles = true;
  return wipe(speed);
}

void Other::burst() const
{
  for (double across : {-14, 0, 14}) {
    auto& lump = create<obj_Sp_Spawn_Particle>(x() + across, y() - (across ? 0 : 14));
    lump.sprite = spr_DataLoss;
    lump.tint = white;
    lump.xscale = lump.yscale = 2;
  }
  vanish();
}

void Other::vanish() const
{
  if (Actor* actor = find()) actor->Despawn = 0, actor->DespawnSpd = 1;
}

}
