#include "battle/screen/effects.h"

#include "art/easel.h"
#include "art/effects/flying.h"
#include "art/letters/tubes.h"
#include "art/text/writing.h"
#include "battle/screen/looks.h"
#include "battle/screen/room.h"
#include "data/pictures/effects.h"
#include "data/pictures/icons.h"
#include "data/sounds/battle.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"

#include <cmath>

namespace battle {

static void playSoftly(SoundRef sound, double gain, double pitch = 1)
{
  if (save->soundFX) audio->play(sound, gain, pitch);
}

void playLaunch(const Attack& a)
{
  static const SoundRef shots[] = {snd_fire_S, snd_ice,   snd_cannon_S, snd_light,  snd_Evil_Shot,    snd_smlShot,
                                   snd_shock,  snd_water, snd_wind,     snd_swoosh, snd_genericShot01};
  const Species* species = findSpecies(a.maker->id);
  SoundRef shot = shots[int(species ? species->element : Element::Neutral)];
  switch (a.strike) {
  case Strike::hit: return playSoftly(snd_swing, 0.5);
  case Strike::shot: {
    const art::Shot* row = art::findShot(a.with.look);
    SoundRef launch = row ? row->launch : none;
    bool wavers = launch == SoundRef(snd_wind);
    return playSoftly(launch, 0.8, wavers ? 1 + 0.05 * std::sin(stage->steps()) : 1);
  }
  case Strike::bomb: return playSoftly(shot, 0.8);
  case Strike::stream: return a.maker->made == 0 ? playSoftly(shot, 0.6, 0.8) : void();
  case Strike::wave: return playSoftly(snd_exp02, 0.6);
  case Strike::burst: return playSoftly(snd_exp01, 0.8);
  case Strike::prop: return;
  }
}

namespace {

// A picture that plays once.
struct obj_Hit_FX : Kind<obj_Hit_FX> {
  obj_Hit_FX() { frameSpeed = 0.5, depth = -50; }
  void onAnimationEnd() override { remove(); }
};

obj_Hit_FX& flash(Shape shape, art::Ramp ramp, double x, double y)
{
  obj_Hit_FX& effect = create<obj_Hit_FX>(x, y);
  effect.sprite = shapeIn(shape, ramp);
  return effect;
}

// The same for a figure of an element.
struct obj_Element_FX : Kind<obj_Element_FX> {
  void (*figure)(const art::elements::Brush&, const art::elements::Cast&, double radius) = nullptr;
  art::elements::Cast cast{};
  double radius = 0;

  obj_Element_FX() { depth = -40; }
  void onStep() override
  {
    ++cast.time;
    if (--cast.left <= 0) remove();
  }
  void onDraw(Painter& painter) const override { figure(brushAt(painter, x, y, int(xscale)), cast, radius); }
};

void play(decltype(obj_Element_FX::figure) figure, const Attack& from, double x, double y, double radius)
{
  auto& effect = create<obj_Element_FX>(x, y);
  effect.figure = figure;
  effect.cast = castOf(*from.maker, 0);
  effect.cast.left = 15;
  effect.radius = radius;
  effect.xscale = from.maker->facing;
}

obj_DmgMarker& showText(const Fighter& over, std::string text, art::Ramp ramp, bool isCritical = false)
{
  obj_DmgMarker& marker = create<obj_DmgMarker>(over.x + randomWhole(-6, 6), over.y - over.tall() - 5);
  marker.text = std::move(text);
  marker.CRITICAL = isCritical;
  marker.ramp = ramp;
  if (over.waiting) marker.depth = -2100; // before the band of the countdown
  constexpr double rises = 12, most = 52, sky = 54, belowBand = 178; // sky: below the plates
  double highest = over.waiting ? belowBand : sky + 45; // room for some, however high it flies
  double lowest = marker.rest = std::max(marker.y - rises, highest);
  auto covered = [&] {
    for (obj_DmgMarker& other : all<obj_DmgMarker>())
      if (&other != &marker && other.place().overlaps(marker.place())) return &other;
    return static_cast<obj_DmgMarker*>(nullptr);
  };
  while (obj_DmgMarker* below = covered()) // youngest on top
    marker.rest += below->place().top - marker.place().bottom - 1;
  if (marker.rest < lowest - most || marker.place().top < sky) { // and from below again, in place of the oldest
    marker.rest = lowest;
    while (obj_DmgMarker* oldest = covered()) oldest->remove();
  }
  marker.y = marker.rest + (marker.rest < lowest ? 2 : rises); // never through the one below
  return marker;
}

// The digits of critical hits, 0 to 9.
const Sprite& critDigits()
{
  static constexpr art::TubeStyle style{.zoom = 0.42, .thickness = 5.6};
  static const Sprite digits("spr_Crit_Digits",
                             {.size = {24, 30}, .origin = {12, 26}, .frames = 10, .paint = [](Image& image, int digit) {
                                char letter = char('0' + digit);
                                art::drawTubes(art::easel(), image, 12, 24, {&letter, 1}, style);
                              }});
  return digits;
}

}

::Box obj_DmgMarker::place() const
{
  double wide = CRITICAL ? std::max(46., 15. * double(text.size())) : titleFont.width(scorched ? "0000" : text) + 8;
  return {x - wide / 2, rest - (CRITICAL ? 31 : 12), x + wide / 2, rest + (CRITICAL ? 6 : 0)};
}

void obj_DmgMarker::count(int damage)
{
  total += damage;
  text = std::to_string(total);
  age = std::min(age, 14);
}

// Up 12 pixels in 10 steps, a rest, and a little down again.
void obj_DmgMarker::onStep()
{
  age++;
  vspeed = age > 22 ? 0.7 : std::max(-1.2, rest - y);
  if (age > 28) remove();
}

void obj_DmgMarker::onDraw(Painter& painter) const
{
  if (exists<obj_Ultimate_FX>()) return; // it would lie on the face that is shown so near
  const Scene::View& view = stage->scene().view;
  double atX = std::clamp((x - view.x) * view.zoom, 20., viewWidth - 20.), atY = (y - view.y) * view.zoom;
  if (!CRITICAL) {
    auto colours = art::Ramp(ramp);
    art::writeTitle(painter.picture(), int(atX), int(atY) - 10, text,
                    {white, art::colour(colours, art::Light), art::Centre, art::colour(colours, art::Outline)});
    return;
  }
  double grow = age < 4 ? 1.6 - age * 0.15 : 1, step = 15 * grow;
  for (size_t i = 0; i < text.size(); i++)
    painter.sprite(critDigits(), text[i] - '0', atX + (double(i) - (double(text.size()) - 1) / 2) * step, atY + 4,
                   {grow, grow});
  art::writeOutlined(painter.picture(), int(atX), int(atY) - 29, "Critical!",
                     {art::colour(art::Yellow, art::Light), art::Centre, art::colour(art::Red, art::Deep)});
}

void showHit(const Fighter& target, const Attack& a, int damage, bool isCritical)
{
  Box body = target.box();
  double x = std::clamp(a.strike == Strike::hit ? a.x + 18 * a.maker->facing : a.x, body.left + 4, body.right - 4);
  double y = std::clamp(a.strike == Strike::hit ? target.middle() : a.y, body.top + 6, body.bottom - 8);
  bool isLight = a.strike == Strike::stream;
  if (isLight) flash(Shape::Spark, rampOf(a), x, y);
  else if (a.isOfSpecial()) {
    obj_Hit_FX& star = flash(Shape::Star, isCritical ? art::Gold : rampOf(a), x, y);
    star.frameSpeed = 1; // soon out of the way: the special is what one should see
    play(art::elements::drawScatter, a, x, y, 34);
  } else {
    flash(Shape::Star, isCritical ? art::Gold : a.strike == Strike::hit ? art::Orange : rampOf(a), x, y);
    if (a.strike == Strike::hit) flash(Shape::Slash, art::White, x - 16 * a.maker->facing, y).xscale = a.maker->facing;
  }
  obj_DmgMarker* counter = nullptr; // the sparks of a breath make one number, which grows
  if (isLight)
    for (obj_DmgMarker& marker : all<obj_DmgMarker>())
      if (marker.scorched.get() == &target) counter = &marker;
  if (!counter) {
    counter = &showText(target, std::to_string(damage), target.player ? art::Red : art::Orange, isCritical);
    if (isLight) counter->scorched = a.maker->foe, counter->total = damage;
  } else counter->count(damage);
  if (isLight) return;
  SoundRef sound = isCritical || a.isOfSpecial() ? snd_hit03 : randomWhole(0, 1) ? snd_hit01 : snd_hit02;
  playSoftly(sound, audio->isPlaying(sound) ? 0.5 : 1); // a hail of blows must not drown all else
}

void showGuard(const Fighter& who)
{
  double size = std::clamp(who.tall() / 45, 0.5, 1.6);
  obj_Hit_FX& arc = flash(Shape::Shield, art::Cyan, who.x + 14 * size * who.facing, who.middle());
  arc.xscale = size * who.facing;
  arc.yscale = size;
}

void showGuarded(const Fighter& target, const Attack& a)
{
  if (a.strike != Strike::stream || !audio->isPlaying(snd_hit01)) playSoftly(snd_hit01, 0.5, 1.7);
  showGuard(target);
}

void showWord(const Fighter& who, std::string word) { showText(who, std::move(word), art::Pink); }
void showLoss(const Fighter& who, int damage) { showText(who, std::to_string(damage), art::Purple); }
void showGain(const Fighter& who, int amount) { showText(who, "+" + std::to_string(amount), art::Green); }

void showBurst(const Attack& a)
{
  if (a.strike == Strike::bomb || a.isOfSpecial()) {
    double gain = 0.7 / (1 + count<obj_Element_FX>()); // a rain of bombs must not drown all else
    playSoftly(a.strike == Strike::bomb && a.isOfSpecial() ? snd_exp03 : snd_exp02, gain);
    double radius = a.strike != Strike::bomb ? 20 : (a.isOfSpecial() ? 34 : 22) * a.with.size;
    return play(a.y < floorLine ? art::elements::drawBlast : art::elements::drawEruption, a, a.x, a.y, radius);
  }
  const art::Shot* shot = a.with.look ? art::findShot(a.with.look) : nullptr;
  if (shot && shot->burst) {
    playSoftly(shot->burst->sound, 0.5);
    create<obj_Hit_FX>(a.x, a.y).sprite = *Sprite::find(shot->burst->picture);
    return;
  }
  obj_Hit_FX& burst = flash(Shape::Star, rampOf(a), a.x, a.y);
  burst.xscale = burst.yscale = 0.7;
}

void showSmoke(double x, double y)
{
  for (int i : {-1, 0, 1}) {
    obj_Hit_FX& puff = flash(Shape::Puff, art::White, x + i * 9, y + (i ? 4 : -4));
    puff.xscale = puff.yscale = 2;
    puff.hspeed = i;
  }
}

void raiseDust(double x, int puffs)
{
  for (int i = 0; i < puffs; i++) {
    obj_Hit_FX& dust = flash(Shape::Dust, art::Tan, x + (i % 2 ? 10 : -10), floorLine);
    dust.hspeed = i % 2 ? 1 : -1;
    dust.frameSpeed = 0.4;
  }
}

namespace {

struct obj_Used_Item : Kind<obj_Used_Item> {
  obj_Used_Item() { depth = -50, vspeed = -0.6; }
  void onStep() override
  {
    if (++age > 30) remove();
  }

private:
  int age = 0;
};

struct obj_Item_Drop : Kind<obj_Item_Drop> {
  obj_Item_Drop()
  {
    sprite = spr_Items;
    depth = -40;
    hspeed = randomReal(-3, 3);
    vspeed = -randomReal(5, 9);
    gravity = 0.6;
  }
  void onTouch() override
  {
    constexpr double size = 24, most = arenaRight - size;
    if (x < arenaLeft || x > most) x = std::clamp(x, arenaLeft, most), hspeed = 0;
    double floor = floorLine - 22;
    if (y < floor || vspeed < 0) return;
    y = floor;
    vspeed = vspeed > 2 ? -vspeed * bounce : 0;
    hspeed *= 0.6;
    if (vspeed == 0) gravity = 0;
  }

protected:
  double bounce = 0.5;
};

struct obj_Data_Drop : Kind<obj_Data_Drop, obj_Item_Drop> { // flies to its new Keplar's creature
  obj_Data_Drop() { gravity = 1, bounce = 0.75, friction = randomReal(0.05, 0.15); }
  void onCreate() override
  {
    hspeed = randomReal(1, 8) * (fight->player->x < x ? -1 : 1);
    vspeed = -randomReal(2, 12);
  }
  void onDraw(Painter& painter) const override
  {
    painter.sprite(spr_ItemFlare_FX, stage->steps() / 4, x + 12, y + 12, {0.8, 0.8, 0, 0.8});
    painter.sprite(spr_Icons, frame, x, y, {.tint = rgb(0x82ffff)});
  }
};

}

void showItem(const Fighter& who, int item)
{
  flash(Shape::Star, art::Gold, who.x, who.middle());
  obj_Used_Item& used = create<obj_Used_Item>(who.x, std::max(70., who.y - who.tall() - 44));
  used.sprite = spr_Items;
  used.frame = item;
  used.x -= used.sprite->size.width / 2. - used.sprite->origin.x;
}

void dropItem(const Fighter& from, int item)
{
  create<obj_Item_Drop>(from.x - 12, from.y - from.tall() * 0.8).frame = item;
}

void dropData(const Fighter& from) { create<obj_Data_Drop>(from.x - 12, from.y - 25).frame = from.id.whole(); }

// ---- spheres --------------------------------------------------------------------------------------------------------

namespace {

struct obj_SpecialBall_Player : Kind<obj_SpecialBall_Player> {
  Ref<Fighter> owner;
  double worth = 1;

  obj_SpecialBall_Player()
  {
    sprite = shapeIn(Shape::Spark, art::Gold);
    frameSpeed = 0.3;
    depth = -60;
    setMotion(randomReal(20, 160), randomReal(3, 6));
  }
  // Springs up, then flies home, faster and faster.
  void onStep() override
  {
    if (!owner) return remove();
    if (++age < 8) return;
    double distance = std::hypot(owner->x - x, owner->middle() - y), speed = 4 + (age - 8) * 0.8;
    moveTowards(owner->x, owner->middle(), std::min(speed, distance + 0.1));
    if (distance > speed + 4 && age < 60) return;
    owner->charge(worth * owner->zeal);
    remove();
  }

private:
  int age = 0;
};

}

void releaseSpheres(const Fighter& from, Fighter& to, int count, double points)
{
  for (int i = 0; i < count; i++) {
    auto& ball = create<obj_SpecialBall_Player>(from.x, from.middle());
    ball.owner = to;
    ball.worth = points / count;
  }
}

}
