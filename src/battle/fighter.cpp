#include "battle/fighter.h"

#include "art/creatures.h"
#include "battle/behaviours/tricks.h"
#include "battle/equipment.h"
#include "battle/screen/effects.h"
#include "data/sounds/cries.h"
#include "stage/painter.h"
#include "state/save.h"

#include <cmath>

namespace battle {

// ---- the fight ------------------------------------------------------------------------------------------------------

void Fight::begin(Id playerId, int playerSkin, Id opponentId, int opponentSkin)
{
  player = create<Fighter>(150, floorLine);
  opponent = create<Fighter>(388, floorLine);
  opponent->player = false;
  opponent->facing = -1;
  opponent->xscale = -1;
  auto settle = [](Fighter& fighter, Id id, int skin, Fighter& foe) {
    fighter.foe = foe;
    fighter.home = fighter.x;
    fighter.gift.dice = Chance(Chance(*chance).draw() + fighter.player);
    fighter.evolve(id, skin);
  };
  settle(*player, playerId, playerSkin, *opponent);
  settle(*opponent, opponentId, opponentSkin, *player);
}

void Fight::handOverToPlayer()
{
  player->hasOwnWill = false;
  opponent->recovery = opponent->giant ? 20 : opponent->recovery + 16; // no stagger holds a giant for long
  opponent->zeal = opponent->giant ? 1 : 0.7; // a short fight turns on a single special
}

bool Fight::startSpecial(Fighter& fighter)
{
  if (isOver || player->opening || opponent->opening || !fighter.onFloor()) return false;
  if (fighter.state > rest || fighter.isBlocking() || !findFighter(fighter.id, fighter.skin)->special) return false;
  fighter.enter(special);
  fighter.facing = fighter.x < fighter.foe->x ? 1 : -1;
  fighter.gauge = 0;
  fighter.landedBySpecial = 0;
  return fighter.opening = true;
}

void Fight::step()
{
  if (hitStop > 0) hitStop--;
  age++;
  stepAbilities();
}

bool Stillness::keeps(Instance& instance, bool isStill)
{
  if (isStill != on) {
    std::swap(hspeed, instance.hspeed);
    std::swap(vspeed, instance.vspeed);
    std::swap(gravity, instance.gravity);
    if (!isStill) hspeed = vspeed = gravity = 0;
  } else if (isStill) instance.hspeed = instance.vspeed = instance.gravity = 0;
  return on = isStill;
}

// ---- a fighter ------------------------------------------------------------------------------------------------------

void Fighter::embody(const Creature& own, const Creature& other)
{
  who = own;
  level = own.level;
  element = Element(own.ElemAttribute);
  maxHp = std::max(1., own.maxhp);
  hp = std::clamp(own.hp, 0., maxHp);
  weighAgainst(other);
  double bored = std::clamp(own.Bored - 50, 0., 50.);
  recovery = int(std::max(3., 60 - own.spirit - own.spiritTRAIN + bored));
  equipment = own.HeldItem;
  carries[0] = Condition(own.AtkFX);
  carries[1] = Condition(own.SpAtkFX);
}

void Fighter::weighAgainst(const Creature& other)
{
  advantage = advantageOver(who, other);
  strength = strengthWith(who, advantage);
  const Species* own = findSpecies(id);
  might = 1;
  craft = own && own->id == id ? inSkin(*own, skin).might : 1;
}

bool Fighter::isStill() const { return foe->opening || fight->hitStop > 0; }

void Fighter::enter(State next, double atFrame)
{
  state = next;
  if (state == jump) pose = "jump"; // unless the leap names another one
  if (isHurt()) pose = "dmg"; // at once: the blow holds everything still
  frame = atFrame;
  pass = 1;
  made = landed = count = 0;
  marks.clear();
  isTold = isHeldFast = false;
  restLeft = 0;
  moves++;
}

void Fighter::evolve(Id form, int look)
{
  id = form;
  skin = look;
  who = inForm(who, form);
  knock = findFighter(id, skin)->knock;
  const Species* species = findSpecies(id);
  armour = (species ? inSkin(*species, skin).armour : -1) + plating;
  element = species ? species->element : Element::Neutral;
  if (species) bringCompanion(*this, species->companion);
}

void Fighter::become(Id other, int forSteps)
{
  if (forSteps && !changedFor) ownId = id;
  changedFor = forSteps;
  id = other;
}

void Fighter::turnBack()
{
  if (!changedFor) return;
  changedFor = 0;
  id = ownId;
  showSmoke(x, y - 20);
}

void Fighter::suffer(double damage) { hp = std::max(0., hp - damage); }
void Fighter::heal(double amount)
{
  hp = std::min(maxHp, hp + amount);
  showGain(*this, int(amount));
}
void Fighter::charge(double amount) { gauge = std::clamp(gauge + amount, 0., 100.); }

void Fighter::stagger(int forSteps)
{
  if (state != hurt) enter(hurt);
  timer = forSteps;
  isHeldFast = false;
  restLeft = 0;
}

void Fighter::pin(int forSteps)
{
  bool hasStruck = isAttacking() && made > 0; // if not, it may try again at once
  int left = state == rest ? int(timer) : hasStruck ? recovery : restLeft;
  if (!isPinned()) hspeed = 0;
  stagger(forSteps);
  isHeldFast = true;
  restLeft = left;
}

void Fighter::recover()
{
  if (state == guard || state >= held) return;
  int left = restLeft;
  enter(left > 0 ? rest : idle);
  if (left > 0) timer = left;
}

// ---- guard ----------------------------------------------------------------------------------------------------------

constexpr int shieldRest = 20; // steps from the last one of a guard until the shield grows

// Can be raised out of a technique, but not while hurt or in a special. Once the shield is gone it does not grow
// again before the guard is let go.
void Fighter::block(bool on)
{
  if (on && shield <= 0) shieldRests = shieldRest;
  if (on == blocks) return;
  if (on && (isHurt() || state >= special || shield <= 0 || waiting || fight->hitStop > 0)) return;
  blocks = on;
  if (on) enter(guard), showGuard(*this);
  else if (state == guard) enter(rest), timer = recovery;
}

void Fighter::keepGuard()
{
  if (blocks) {
    shield = std::max(0., shield - guardDrain);
    shieldRests = shieldRest - 1;
    if (shield == 0 || isHurt() || state >= special) {
      blocks = false;
      if (state == guard) enter(rest), timer = recovery;
    } else if (state != guard) enter(guard);
  } else if (shieldRests > 0) shieldRests--;
  else shield = std::min(100., shield + 0.5);
}

// ---- its own will ---------------------------------------------------------------------------------------------------

// Sees an attack coming, and makes up its mind once for each: the stronger it is, the oftener it guards. It takes a
// moment to raise the guard, so a quick blow from close by gets through.
void Fighter::decide()
{
  bool isUnderFire = false;
  for (const obj_Player_SPAtk& shot : all<obj_Player_SPAtk>())
    isUnderFire |= shot.maker == foe && gapTo(shot.x, shot.y) < 140;
  if (isUnderFire && state < guard && mayJump && onFloor() && ::oneIn(10)) {
    enter(jump);
    timer = Timer::off;
    return;
  }
  if (wantsSpecial && (gauge < 100 || fight->startSpecial(*this))) wantsSpecial = false; // it may be drained meanwhile
  if (!hasOwnWill) return;
  bool isNear = gapTo(*foe) < findFighter(id, skin)->far; // from afar, many specials would strike the air
  if (gauge >= 100 && state <= rest && ::oneIn(isNear ? 20 : 150)) fight->startSpecial(*this);

  if (guardsFor > 0 && --guardsFor == 0) block(false);
  if (guardsIn > 0 && --guardsIn == 0) {
    block(true);
    guardsFor = randomWhole(20, 32);
  }
  if (seenMove == foe->moves || !foe->isAttacking() || foe->opening || gapTo(*foe) > 90) return;
  seenMove = foe->moves;
  double care = findFighter(id, skin)->temper.close.size() > 5 ? 0.08 : 0; // the hesitant ones
  if (state < guard && shield > 30 && chance->share() < 0.1 + level * 0.003 + care) guardsIn = randomWhole(3, 7);
}

// ---- rules ----------------------------------------------------------------------------------------------------------

// What holds for every fighter before its entry runs.
void Fighter::keepRules()
{
  rate = pace;
  gravity = onFloor() ? 0 : 1;
  shadow = true;
  low = ghost = false;
  bool isPassing = state >= rest && std::abs(x - foe->x) <= 8; // or it would turn to and fro
  if (state < hurt && !isPassing) facing = x < foe->x ? 1 : -1;
  if (state == hurt) pace = 0.4, combo = 0;
  if (onFloor() ? vspeed == 0 : state != jump) mayJump = onFloor();

  auto become = [&](State next, int steps) {
    enter(next);
    timer = steps;
  };
  if (state == held && --heldFor < 0) become(hurt, recovery);
  if (state == hurt && !timer.runs()) timer = recovery / 2; // nobody stays hurt
  if (changedFor == 1) turnBack(), become(rest, recovery);
  else if (changedFor) changedFor--;
  if (state == rest && !timer.runs()) timer = 3;
  if (state == walk && std::abs(x - foe->x) - (box().right - box().left) / 2 < 5) become(jump, Timer::off);
  if (state == jump && (x <= edge() || x >= viewWidth - edge())) hspeed = x < 269 ? 4 : -4; // away from the wall
  if (hp <= 0 && state != beaten) become(beaten, Timer::off);
  if (foe->hp <= 0 && state < jump) become(won, Timer::off);
  if (waiting) state = idle;
}

// A technique gains whole steps and not a faster pace, which would carry it over the frames in which it acts.
void Fighter::hurry()
{
  auto isInTechnique = [&] { return state >= first && state < special; };
  if (isInTechnique())
    for (headStart += haste - 1; headStart >= 1 && isInTechnique(); headStart--) {
      frame = std::round((frame + rate) * 1e4) / 1e4;
      fightOn(*this);
    }
  if (isInTechnique() || state == walk) hspeed *= haste;
}

void Fighter::onStep()
{
  if (post) return;
  if (flash > 0) flash--;
  if (still.keeps(*this, isStill())) {
    timer.hold();
    fightOn(*this); // finds itself frozen
    hspeed = vspeed = gravity = 0;
    return;
  }
  keepRules();
  feelIll();
  useEquipment(*this);
  if (!waiting && hp > 0 && !fight->isOver) decide();
  fightOn(*this);
  if (haste > 1) hurry();
  if (low && (sunk < 1 || stage->steps() % 4 == 0)) raiseDust(x, 2); // earth is thrown up above it
  sunk = state != special || !onFloor() ? low : std::clamp(sunk + (low ? 0.12 : -0.3), 0., 1.); // others dig first
  keepGuard();
  if (state != special) opening = false;
  if (state == held) hspeed = vspeed = gravity = 0;
  if (state == hurt && onFloor() && has(Condition::Sleep)) pose = "lose";
}

// Two who rest at the same place step out of one another. Whoever opens its special backs off from the foe.
void Fighter::makeRoom()
{
  auto isCalm = [](const Fighter& f) { return (f.state <= rest || f.state == guard) && f.onFloor() && !f.isStill(); };
  if (waiting || post || foe->post || !(opening || (isCalm(*this) && isCalm(*foe)))) return;
  Box own = box(), other = foe->box();
  double shared = std::min(own.right, other.right) - std::max(own.left, other.left);
  if (shared < (opening ? 0 : std::min(own.right - own.left, other.right - other.left) / 2)) return;
  bool isLeft = opening ? facing > 0 : x < foe->x || (x == foe->x && player);
  double step = opening ? 3 : 1.5; // as fast as two who part
  x += isLeft ? -step : step;
}

double Fighter::edge() const { return std::max({arenaLeft, box().right - x, x - box().left}); }

void Fighter::onTouch()
{
  xscale = facing; // its body turns with it
  makeRoom();
  x = std::clamp(x, edge(), viewWidth - edge());
  if (box().top < 0 && state != special) y -= box().top, vspeed = std::max(vspeed, 0.); // only specials leave the view
  if (y < floorLine || vspeed < 0) return;
  if (vspeed > 6) raiseDust(x, 2);
  y = floorLine;
  vspeed = 0;
  if (state == jump && !mayJump) hspeed = 0, enter(idle); // and not before it has left the ground
}

void Fighter::onStepEnd()
{
  if (post) return;
  if (!still) { // a blow in this very step only stops the next one
    frame = std::round((frame + rate) * 1e4) / 1e4;
    bool stays = state == beaten || state == guard || isHurt();
    if (stays) frame = std::min(frame, length - 0.5);
    else if ((state < first || state > special) && frame >= length) frame -= length, marks.clear();
    if (isPinned() && onFloor()) hspeed *= 0.8; // comes to rest, unless it is pushed on
  }
  wearPicture();
  depth = opening ? -100 : std::min(tall(), 130.); // the tall stand behind
}

// ---- pictures and voice ---------------------------------------------------------------------------------------------

void Fighter::shout(int which, bool asEffect)
{
  const Species* species = findSpecies(id);
  if (!(asEffect ? save->soundFX : save->VekkanVoice) || !species) return;
  Species own = inSkin(*species, skin);
  bool isOther = save->AnimeVoice && own.animeVoice;
  audio->play(voiceSound(isOther ? alternativeVoice(own.animeVoice) : own.voice, Mood(which - 1)));
}

bool refusesToLose(Fighter& fighter)
{
  const Style& style = *findFighter(fighter.id, fighter.skin);
  me = &fighter;
  foe = fighter.foe.get();
  return style.refuses && style.refuses();
}

const Sprite& pictureOf(Id id, int skin, std::string_view pose)
{
  const Species* species = findSpecies(id);
  const char* pattern = findFighter(id, skin)->art;
  auto named = [&](std::string_view action) {
    if (!pattern) return species ? pictureName(inSkin(*species, skin), action) : std::string();
    std::string name = pattern;
    return name.replace(name.find('*'), 1, action);
  };
  std::string_view usual = pose.starts_with("atk") ? "atk01" : pose == "fly" ? "jump" : pose == "run" ? "walk" : "idle";
  for (std::string_view action : {pose, usual})
    if (std::string name = named(action); isCreaturePicture(name)) return creaturePicture(name);
  return creaturePicture(id, usual);
}

void Fighter::wearPicture()
{
  if (mask || (worn == id && wornPose == pose)) return;
  worn = id;
  wornPose = pose;
  sprite = pictureOf(id, skin, pose);
}

// The most telling moment of the picture comes with the first blow of the move. In the air, the speed tells it:
// stretched on the way up, tucked at the top, and the feet first on the way down.
double Fighter::pictureFrame() const
{
  double frames = sprite->frames;
  constexpr double leap = 10.5; // pixels a step, as it begins
  if (pose == "jump" && height() > 0) return frames * (0.58 + 0.25 * std::clamp(vspeed / leap, -1.0, 0.99));
  double shown = fight->hitStop > 0 ? std::max(0., frame - rate) : frame; // a blow holds the picture in which it lands
  if (frames == length) return shown;
  double now = std::clamp(shown, 0., length - 0.01), contact = isAttacking() ? contactFrame(id, skin, state) : 0;
  if (contact <= 0 || contact >= length) return now / length * frames;
  constexpr double peak = 0.48;
  double share = now < contact ? now / contact * peak : peak + (now - contact) / (length - contact) * (1 - peak);
  return share * frames;
}

bool Fighter::isDrawnAt(const ::Frame& picture, int atX, int atY) const
{
  int fromMiddle = facing < 0 ? int(std::round(x)) - 1 - atX : atX - int(std::round(x));
  return picture.isDrawnAt(int(sprite->origin.x) + fromMiddle, int(sprite->origin.y) + atY - int(std::round(y)));
}

// Two who stand inside each other would melt into one: a dark line runs around this one where the foe lies behind.
void Fighter::drawRim(Painter& painter) const
{
  if (!foe->sprite || std::abs(x - foe->x) > viewWidth / 3. || sunk > 0 || foe->sunk > 0 || ghost || foe->ghost) return;
  const ::Frame &own = sprite->picture(pictureFrame()), &other = foe->sprite->picture(foe->pictureFrame());
  int reach = std::max<int>(sprite->origin.x - own.left, own.left + own.image.width - sprite->origin.x) + 1;
  int top = int(std::round(y) - sprite->origin.y) + own.top - 1, bottom = top + own.image.height + 2;
  for (int atY = top; atY < bottom; atY++)
    for (int atX = int(x) - reach; atX <= int(x) + reach; atX++) {
      if (!foe->isDrawnAt(other, atX, atY) || isDrawnAt(own, atX, atY)) continue;
      bool isBeside = isDrawnAt(own, atX - 1, atY) || isDrawnAt(own, atX + 1, atY) || isDrawnAt(own, atX, atY - 1) ||
                      isDrawnAt(own, atX, atY + 1);
      if (isBeside) painter.box({double(atX), double(atY), atX + 1., atY + 1.}, 0xff181428);
    }
}

void Fighter::onDraw(Painter& painter) const
{
  if (!sprite) return;
  Box body = box();
  double half = std::max(6., (body.right - body.left) * 0.6), narrower = std::clamp(height() / 10, 0., half - 2);
  double middle = (body.left + body.right) / 2;
  Colour shade = player && id == foe->id ? 0x80ff0000 : 0x80000000; // red tells the own one from its double
  if (shadow) painter.ellipse({middle - half + narrower, 221, middle + half - narrower, 225}, shade);
  Look look{double(facing), 1, 0, ghost ? 0.4 : alpha, tint};
  double shown = pictureFrame(), shiver = fight->hitStop > 0 && isHurt() ? (stage->steps() % 2 ? 1 : -1) : 0;
  if (sunk > 0) {
    double deep = sunk * sprite->origin.y;
    return painter.part(*sprite, shown, {0, 0, double(sprite->size.width), sprite->origin.y - deep},
                        x - sprite->origin.x * facing, y - sprite->origin.y + deep, look);
  }
  if (state == special && std::abs(hspeed) >= 3) // a charge leaves a trail
    for (int back : {3, 2, 1}) {
      double apart = std::clamp(hspeed * 1.6, -12., 12.) * back;
      painter.sprite(*sprite, shown, x - apart, y, {double(facing), 1, 0, 0.45 - 0.12 * back, tint, true});
    }
  drawRim(painter);
  painter.sprite(*sprite, shown, x + shiver, y, look);
  if (flash > 0) {
    look.glows = true;
    painter.sprite(*sprite, shown, x + shiver, y, look);
  }
  drawIllness(painter);
}

}

// Specials last long; they move smoothly when they have a drawing for each frame.
int framesAskedFor(std::string_view picture)
{
  size_t bar = picture.find("_atkSP");
  if (bar == picture.npos) return 0;
  double id = std::atof(std::string(picture.substr(1, bar - 1)).c_str());
  return std::clamp(battle::frameCount(id, 1, battle::special), 10, 24);
}
