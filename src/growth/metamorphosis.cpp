#include "growth/metamorphosis.h"

#include "art/base/geometry.h"
#include "art/creatures.h"
#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "belongings/creature_card.h"
#include "data/evolutions.h"
#include "data/items.h"
#include "data/outfits.h"
#include "data/rooms/home.h"
#include "data/sounds/battle.h"
#include "data/sounds/common.h"
#include "data/sounds/cries.h"
#include "data/species.h"
#include "frame/motion.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "frame/voice.h"
#include "stage/painter.h"

#include <cmath>

namespace {
using namespace art;

constexpr int middle = 269, stageFloor = 208, lowestFloor = 264, appears = 24, gathered = 40;
constexpr art::Box gainsBox{300, 84, 222, 132};
constexpr int newcomerX = gainsBox.x / 2, farthestLeft = 110; // it makes room for the list of its gains
constexpr int raysWidth = viewWidth + middle - farthestLeft;
constexpr int gainsFrom = 45, stepsPerGain = 12, allGains = gainsFrom + 6 * stepsPerGain; // after the flash

double eased(double share)
{
  share = std::clamp(share, 0.0, 1.0);
  return share * share * (3 - 2 * share);
}

double flash() { return wantsLessMotion() ? 0.3 : 1; }

Ramp rampOf(Family family)
{
  constexpr Ramp ramps[] = {Violet, Red, Orange, Green, Gold, Cyan, Blue, Steel, Purple, Lime};
  return ramps[int(family)];
}

const Sprite& pictureOf(const Species& species, int skin, std::string_view pose)
{
  return creaturePicture(pictureName(inSkin(species, skin), pose));
}

// With raised wings.
int tallnessOf(const Sprite& sprite, int frame = 0) { return int(sprite.origin.y) - sprite.picture(frame).top; }

}

obj_Metamorphosis::obj_Metamorphosis()
{
  directions.resize(size_t(raysWidth) * viewHeight);
  for (int y = 0; y < viewHeight; y++)
    for (int x = 0; x < raysWidth; x++) {
      double angle = std::atan2(y - stageFloor + 40, x - middle) / fullCircle + 1;
      directions[size_t(y * raysWidth + x)] = uint8_t(int(angle * 256));
    }
}

void obj_Metamorphosis::begin(int changing, std::vector<Id> joining, Id into, Action then)
{
  slot = changing;
  happens = std::move(then);
  before = save->slot[slot];
  oldName = shownName(before);
  const Species& becomes = *findSpecies(into);
  from = pictureOf(*findSpecies(before.vekk), before.Skin, "idle");
  int skin = skinAfter(before.vekk, before.Skin, into);
  to = pictureOf(becomes, skin, "idle");
  cheers = pictureOf(becomes, skin, "win");
  double height = std::max(from->body.bottom - from->body.top, to->body.bottom - to->body.top);
  int tallness = std::max(tallnessOf(*from), tallnessOf(*to));
  zoom = std::clamp(std::min(int(150 / height), (lowestFloor - 4) / tallness), 1, 3);
  turnsDark = becomes.family == Family::Dark && before.family != int(Family::Dark);
  old = shapeOf(*from);
  next = shapeOf(*to);
  for (Id other : joining) others.push_back(shapeOf(pictureOf(*findSpecies(other), 1, "idle")));
  PlaySoundFX(snd_Charge);
}

// White with a golden rim.
obj_Metamorphosis::Shape obj_Metamorphosis::shapeOf(const Sprite& sprite) const
{
  const ::Frame& frame = sprite.picture(0);
  int rim = 2, width = frame.image.width * zoom + 2 * rim, height = frame.image.height * zoom + 2 * rim;
  Shape shape{Image(width, height), (frame.left - int(sprite.origin.x)) * zoom - rim,
              (frame.top - int(sprite.origin.y)) * zoom - rim};
  auto isBody = [&](int x, int y) {
    x = x < 0 ? -1 : x / zoom, y = y < 0 ? -1 : y / zoom;
    return frame.image.contains(x, y) && frame.image.at(x, y) >> 24;
  };
  for (int y = -rim; y < height - rim; y++)
    for (int x = -rim; x < width - rim; x++) {
      if (isBody(x, y)) shape.image.at(x + rim, y + rim) = white;
      else if (isBody(x - rim, y) || isBody(x + rim, y) || isBody(x, y - rim) || isBody(x, y + rim))
        shape.image.at(x + rim, y + rim) = gold;
    }
  return shape;
}

void obj_Metamorphosis::Shape::drawOn(Image& view, int x, int floor) const { view.draw(image, x + left, floor + top); }

// Those who have seen it before may hurry.
void obj_Metamorphosis::onHurry()
{
  if (!isOver() && save->TimesEvolved > 0 && time > appears) time = std::max(time, burst - 30);
  else if (isOver()) time = std::max(time, burst + allGains);
}

bool obj_Metamorphosis::showsNext() const
{
  double run = std::max(0, time - gathered) / double(burst - gathered);
  double turns = wantsLessMotion() ? 5 * run : 3 * run + 16 * run * run * run; // faster and faster
  return std::fmod(turns, 1) > 0.5;
}

void obj_Metamorphosis::onStep()
{
  Popup::onStep();
  bool wasNext = showsNext();
  time++;
  if (!isOver()) measureNext();
  constexpr int soundLeads = 28; // it swells before it bursts
  if (time == burst - soundLeads) PlaySoundFX(turnsDark ? snd_Dark_Evolution_FX : snd_EvoSoundFX);
  if (time < burst - soundLeads && wasNext != showsNext()) PlaySoundFX(snd_Click07);
  if (time == burst) change();
  if (time == burst + 14) cry(save->slot[slot], Mood::Calling);
  for (int i = 0; i < 6; i++)
    if (time == burst + gainsFrom + i * stepsPerGain) PlaySoundFX(snd_Coin);
  if (time >= burst + allGains && !std::exchange(mayGoOn, true)) offerToGoOn();
}

// One picture after the other, so that no step has to paint them all.
void obj_Metamorphosis::measureNext()
{
  for (SpriteRef pose : {to, cheers}) tallest = std::max(tallest, tallnessOf(*pose, time));
}

// Long horns and tails need room, too.
int obj_Metamorphosis::newcomerPlace() const
{
  int behind = int(to->origin.x - to->picture(0).left) * zoom, ahead = int(reachOf(*to)) * zoom;
  return std::clamp(std::min(std::max(newcomerX, behind), gainsBox.x - ahead), farthestLeft, middle);
}

// Raised wings need room.
int obj_Metamorphosis::newcomerFloor() const
{
  const ::Frame& still = to->picture(0);
  int below = (still.top + still.image.height - int(to->origin.y)) * zoom;
  return std::clamp(tallest * zoom + 4, stageFloor, viewHeight - 6 - std::max(below, 4));
}

// So do the wings of pure light.
int obj_Metamorphosis::changingFloor() const
{
  int top = std::min(old.top, next.top);
  for (const Shape& other : others) top = std::min(top, other.top);
  return std::clamp(2 - top, stageFloor, lowestFloor);
}

// An Ancestral Egg wakes only for some.
void obj_Metamorphosis::tellOfArmour() const
{
  const Creature& now = save->slot[slot];
  std::vector<Id> holders = holdersOf(now.HeldItem);
  if (!std::ranges::count(holders, before.vekk) || std::ranges::count(holders, now.vekk)) return;
  tellSoon(std::string(findItem(now.HeldItem)->name),
           shownName(now) +
               " still holds it, but cannot wake it any more. It waits for one of these: " + namesOf(holders) + ".");
}

void obj_Metamorphosis::change()
{
  happens();
  tellOfArmour();
  SaveGame();
}

void obj_Metamorphosis::offerToGoOn()
{
  PlaySoundFX(snd_LevelUp);
  auto& next = add<obj_Text_Button>({351, 221, 120, 30});
  next.words = "Hello, you!";
  next.ramp = Green;
  next.isMarked = true;
  next.action = [] { RoomTransition(Curtain::Menu, room_MainRoom); };
}

void obj_Metamorphosis::drawRays(Image& view, int centreX) const
{
  Ramp ramp = isOver() ? rampOf(Family(save->slot[slot].family)) : Violet;
  Colour dark = mix(colour(ramp, Deep), night, 0.45), light = mix(colour(ramp, Deep), night, 0.1);
  int turn = wantsLessMotion() ? 0 : isOver() ? time : time + time * time / 160; // faster and faster
  for (int y = 0; y < viewHeight; y++) {
    const uint8_t* row = &directions[size_t(y * raysWidth + middle - centreX)];
    for (int x = 0; x < viewWidth; x++) view.at(x, y) = (row[x] + turn) & 16 ? light : dark;
  }
}

// Sparks run to the middle, denser and denser.
void obj_Metamorphosis::drawGathering(Image& view) const
{
  int sparks = std::min(time / 2, 80);
  for (int i = 0; i < sparks; i++) {
    double angle = i * 2.39996, phase = std::fmod(time / (34.0 - i % 9) + i * 0.37, 1), far = 230 * (1 - phase);
    int x = middle + int(std::cos(angle) * far), y = stageFloor - 40 + int(std::sin(angle) * far * 0.7);
    int size = phase > 0.7 ? 2 : 3;
    view.fill(x, y, size, size, colour(i % 3 ? Gold : Ice, phase > 0.5 ? Highlight : Light));
  }
}

void obj_Metamorphosis::drawConfetti(Image& view) const
{
  constexpr Ramp colours[] = {Red, Gold, Green, Cyan, Magenta, White};
  int age = time - burst;
  for (int i = 0; i < 110; i++) {
    double angle = i * 2.39996, power = 3 + i % 7, fall = age * age * 0.035 * (0.6 + i % 5 * 0.12);
    double spread = power * 30 * (1 - std::exp(-age * 0.06));
    int x = middle + int(std::cos(angle) * spread * 1.3 + 6 * std::sin(age * 0.1 + i));
    int y = stageFloor - 50 + int(std::sin(angle) * spread * 0.7 - spread * 0.25 + fall);
    bool isEdge = (age / 4 + i) % 4 == 0; // it turns while it falls
    view.fill(x, y, isEdge ? 1 : 3, 2, colour(colours[i % 6], i % 2 ? Base : Light));
  }
}

void obj_Metamorphosis::drawGains(Image& view) const
{
  const Creature& now = save->slot[slot];
  int age = time - burst - gainsFrom;
  if (age < -12) return;
  art::Box box = gainsBox;
  box.x += std::max(0, -age) * 20;
  drawPanel(view, box);
  drawStage(view, box.x + 9, box.y + 8, Growth(now.EvoStage));
  drawTile(view, box.x + 23, box.y + 7, Family(now.family));
  drawTile(view, box.x + 39, box.y + 7, Element(now.ElemAttribute));
  if (now.atribute) drawTile(view, box.x + 55, box.y + 7, Attribute(now.atribute));
  write(view, box.x + box.width - 10, box.y + 10, "Lv " + std::to_string(now.level), asLevelRight);
  view.fill(box.x + 4, box.y + 25, box.width - 8, 1, rim);

  struct Stat {
    std::string_view sign, name;
    double Creature::*value;
  };
  constexpr Stat stats[] = {{"heart", "Health", &Creature::maxhp},         {"sword", "Attack", &Creature::atk},
                            {"orb", "Special attack", &Creature::spatk},   {"shield", "Defense", &Creature::def},
                            {"star", "Special defense", &Creature::spdef}, {"bolt", "Spirit", &Creature::spirit}};
  for (int i = 0; i < 6; i++) {
    const Stat& stat = stats[i];
    int y = box.y + 30 + i * 16, since = age - i * stepsPerGain;
    double old = before.*stat.value, gain = now.*stat.value - old;
    double counted = old + gain * std::clamp(since / double(stepsPerGain), 0.0, 1.0);
    drawStrip(view, {box.x + 8, y, box.width - 16, 14});
    drawSign(view, box.x + 11, y + 2, stat.sign, labelColour);
    write(view, box.x + 25, y + 4, stat.name, asLabel);
    write(view, box.x + 158, y + 4, grouped(std::lround(counted)), asValue);
    if (since < 0 || std::lround(gain) == 0) continue;
    std::string change = (gain > 0 ? "+" : "-") + grouped(std::abs(std::lround(gain)));
    write(view, box.x + box.width - 12, y + 4, change, {gain > 0 ? metColour : notMetColour, Right});
  }
}

// Above the gains, clear of the newcomer's head; twice as large as other titles.
void obj_Metamorphosis::drawName(Image& view) const
{
  const Creature& now = save->slot[slot];
  int age = time - burst, drop = std::max(0, 18 - age) * 4;
  if (age <= 10) return;
  std::string news = shownName(now) == oldName ? oldName + " has become" : oldName + " is now";
  Image small(titleFont.width(now.OGName) + 4, 18);
  writeTitle(small, 2, 3, now.OGName, goldTitle);
  int centre = std::min(gainsBox.x + gainsBox.width / 2, viewWidth - 4 - small.width);
  int left = centre - small.width, top = 31 - drop;
  write(view, centre, 20 - drop, news, inCentre);
  for (int y = 0; y < small.height * 2; y++)
    for (int x = 0; x < small.width * 2; x++)
      if (Colour pixel = small.at(x / 2, y / 2); pixel >> 24) view.set(left + x, top + y, pixel);
}

void obj_Metamorphosis::drawBecoming(Painter& painter) const
{
  Image& view = painter.picture();
  drawGathering(view);
  int floor = changingFloor();
  double joined = eased((time - appears) / double(gathered + 40 - appears));
  for (size_t i = 0; i < others.size() && joined < 1; i++) {
    double angle = pi / 2 * double(i / 2) / double((others.size() + 1) / 2), side = i % 2 ? 1 : -1;
    int beside = int(std::cos(angle) * 230 * side * (1 - joined)), above = int(std::sin(angle) * 60 * (1 - joined));
    others[i].drawOn(view, middle + beside, floor - above);
  }
  int shiver = wantsLessMotion() ? 0 : (time % 4 / 2 * 2 - 1) * (time / 50);
  if (time < gathered) painter.sprite(*from, time * 0.2, middle, floor, {double(zoom), double(zoom)});
  else (showsNext() ? next : old).drawOn(view, middle + shiver, floor);
  std::string words = "Something wonderful stirs in " + oldName + "...";
  size_t letters = std::min(words.size(), size_t(time - appears) * 2);
  writeTitle(view, middle - titleFont.width(words) / 2, 276, words.substr(0, letters));
  int glare = time - burst + 12;
  if (glare > 0) shade(view, {0, 0, viewWidth, viewHeight}, white, glare / 13.0 * flash());
}

void obj_Metamorphosis::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  if (!from) return;
  if (time < appears) return shade(view, {0, 0, viewWidth, viewHeight}, night, time / double(appears));
  int age = time - burst;
  int x = middle + int((newcomerPlace() - middle) * eased((age - 30) / 20.0));
  int floor = isOver() ? newcomerFloor() : changingFloor();
  drawRays(view, x);
  double half = 30 * zoom + 20;
  painter.ellipse({x - half, floor - 12.0, x + half, floor + 14.0}, 0x50ffffff);
  painter.ellipse({x - half + 12, floor - 8.0, x + half - 12, floor + 10.0}, 0x70ffffff);
  if (!isOver()) return drawBecoming(painter);

  bool isCheering = age < 90 || age / 60 % 3 == 0;
  double hop = age < 40 ? std::abs(std::sin(age * 0.2)) * (40 - age) * 0.5 : 0;
  painter.sprite(isCheering ? *cheers : *to, age * 0.2, x, floor - hop, {double(zoom), double(zoom)});
  drawConfetti(view);
  drawName(view);
  drawGains(view);
  if (age < 16) shade(view, {0, 0, viewWidth, viewHeight}, white, (1 - age / 16.0) * flash());
}
