// What fighters shoot, and how it bursts, by the names that moves use. All fly to the right.
#include "art/base/geometry.h"
#include "art/easel.h"
#include "art/effects/heat.h"
#include "art/items/item.h"
#include "stage/sprite.h"

#include <initializer_list>

namespace art {
namespace {

struct Size {
  double radius;
  int frame, frames;
  double turn() const { return frame * fullCircle / frames; }
  double age() const { return frame / double(frames); }
};
using Heat = double(double x, double y, Size s);

// What trails behind a flying thing: narrower and colder towards its end.
double trail(double x, double y, double length, double width)
{
  double left = 1 + x / length;
  return x > 0 || left <= 0 ? 0 : left * (1 - std::fabs(y) / (width * (0.3 + 0.7 * left)));
}

double fireball(double x, double y, Size s)
{
  double wave = std::sin(x * 0.45 + s.turn()) * std::min(3.0, -x * 0.12);
  return std::max(1.15 - std::hypot(x, y) / s.radius, 0.75 * trail(x, y - wave, s.radius * 2.6, s.radius));
}
double orb(double x, double y, Size s)
{
  double distance = std::hypot(x, y) / s.radius, swirl = std::sin(std::atan2(y, x) * 2 + distance * 5 - s.turn());
  return distance > 1 ? 0
                      : 0.2 + 0.6 * std::max(0.0, 1 - std::hypot(x + s.radius / 4, y + s.radius / 3) / s.radius * 2) +
                            0.14 * swirl;
}
double darkOrb(double x, double y, Size s) // a bright rim around nothing
{
  double distance = std::hypot(x, y) / s.radius, angle = std::atan2(y, x);
  double rim = 0.84 + 0.1 * std::sin(angle * 5 + s.turn());
  return distance > rim + 0.2 ? 0 : distance < rim - 0.18 ? 0.05 : 0.75 - std::fabs(distance - rim) * 3;
}
double bolt(double x, double y, Size s) // a core that throws zigzags
{
  double heat = 1.1 - std::hypot(x, y) / (s.radius * 0.7);
  for (int arm = 0; arm < 5; arm++) {
    double angle = arm * fullCircle / 5 + s.frame * 0.7, along = x * std::cos(angle) + y * std::sin(angle);
    double aside = -x * std::sin(angle) + y * std::cos(angle), zigzag = (floorOf(along / 3) % 2 ? 1.6 : -1.6);
    if (along > 0 && along < s.radius * 1.5)
      heat = std::max(heat, 0.95 - std::fabs(aside - zigzag) / 2 - along / s.radius * 0.3);
  }
  return heat;
}
double bullet(double x, double y, Size s)
{
  double length = s.radius * (2.4 + 0.3 * std::sin(s.turn()));
  return std::max(1.2 - std::hypot(x / 1.5, y) / (s.radius * 0.55), 0.6 * trail(x, y, length, s.radius * 0.5));
}
double laser(double x, double y, Size s)
{
  if (std::fabs(x) > s.radius * 2.6) return 0;
  return 1.2 - std::fabs(y) / (s.radius * 0.4) - std::max(0.0, std::fabs(x) / s.radius - 2) * 1.6 +
         0.06 * std::sin(x - s.turn());
}
double crossed(double x, double y, Size s) // two beams
{
  return std::max(laser((x + y) * 0.7, (x - y) * 0.7, s), laser((x - y) * 0.7, (x + y) * 0.7, s));
}
double breath(double x, double y, Size s) // widens away from the mouth
{
  double along = x / s.radius + 1.6, width = s.radius * (0.25 + along * 0.3);
  if (along < 0 || along > 3.2) return 0;
  return 1.1 - std::fabs(y - std::sin(along * 3 - s.turn()) * 2) / width - along * 0.16;
}
double crescent(double x, double y, Size s)
{
  double outer = std::hypot(x + s.radius * 0.4, y) / s.radius, inner = std::hypot(x + s.radius * 0.95, y) / s.radius;
  if (outer > 1.15 || inner < 1.02) return 0;
  return 0.3 + (1.15 - outer) * 2.6 + 0.06 * std::sin(y + s.turn());
}
double rings(double x, double y, Size s) // a roar, a song
{
  double distance = std::hypot(x + s.radius * 1.5, y), angle = std::fabs(std::atan2(y, x + s.radius * 1.5));
  double wave = std::fmod(distance / (s.radius * 0.55) - s.age() + 8, 1.0);
  return angle > 0.62 || distance > s.radius * 2.5 ? 0 : 0.85 - std::fabs(wave - 0.5) * 2.9 - angle * 0.3;
}
double smoke(double x, double y, Size s)
{
  double heat = 0;
  for (int i = 0; i < 5; i++) {
    double angle = i * fullCircle / 5 + s.turn() * 0.2, far = s.radius * 0.45;
    heat = std::max(heat, 0.62 - std::hypot(x - far * std::cos(angle), y - far * std::sin(angle)) / (s.radius * 0.95));
  }
  return heat;
}
double ghost(double x, double y, Size s) // a flame with two eyes
{
  double body = 1 - std::hypot(x, y) / s.radius;
  double tail =
      x < 0 ? 0.7 * (1 + x / (s.radius * 2.4)) - std::fabs(y - 3 * std::sin(x * 0.3 + s.turn())) / (s.radius * 0.7) : 0;
  for (double eye : {-0.35, 0.35})
    if (std::hypot(x - s.radius * 0.35, y - eye * s.radius) < s.radius * 0.2) return 0.05;
  return std::min(0.7, std::max(body + 0.2, tail));
}
double twister(double x, double y, Size s)
{
  double up = (s.radius - y) / (2 * s.radius), width = s.radius * (0.2 + up * 0.8);
  if (up < 0 || up > 1 || std::fabs(x) > width) return 0;
  return 0.4 + 0.3 * std::sin(up * 16 + x / width * 2 + s.turn()) - std::fabs(x) / width * 0.2;
}
double web(double x, double y, Size s)
{
  double distance = std::hypot(x, y) / s.radius, angle = std::atan2(y, x);
  if (distance > 1) return 0;
  double spoke = std::fabs(std::sin(angle * 4)) * distance * s.radius, ring = std::fmod(distance * 3.4, 1.0);
  return spoke < 1.1 || ring < 0.22 ? 0.6 : 0;
}
double wave(double x, double y, Size s) // rolls along the ground
{
  double crest = s.radius * (0.75 - std::fabs(x / s.radius - 0.2) * 0.8) + std::sin(x * 0.5 + s.turn());
  return y < -crest || std::fabs(x) > s.radius * 1.3 || y > s.radius * 0.7
             ? 0
             : 0.25 + (y + crest < 2.5 ? 0.6 : 0) + 0.12 * std::sin(x * 0.6 + y);
}

// Bursts play once: they grow, tear open and fade.
double blast(double x, double y, Size s)
{
  double radius = s.radius * std::min(1.0, 0.35 + s.age() * 1.7), distance = std::hypot(x, y), angle = std::atan2(y, x);
  double edge = radius * (0.82 + 0.1 * std::sin(angle * 7 + s.frame) + 0.08 * std::sin(angle * 11 - s.frame * 1.7));
  if (s.age() > 0.45 && distance < radius * (s.age() - 0.45) * 1.9 * (0.9 + 0.2 * grain(int(angle * 4), 3))) return 0;
  return distance < edge ? (1 - distance / edge) * (1.7 - s.age() * 1.1) + 0.1 : 0;
}
double starburst(double x, double y, Size s)
{
  double heat = starHeat(x, y, s.radius * (0.6 + 0.4 * std::sin(s.age() * pi)), 9, s.frame * 0.3) * (1.5 - s.age());
  for (int i = 0; i < 10 && s.frame > 0; i++) {
    double angle = i * fullCircle / 10 + grain(i), far = s.radius * (0.3 + s.age() * (0.5 + 0.4 * grain(i, 7)));
    heat =
        std::max(heat, starHeat(x - far * std::cos(angle), y - far * std::sin(angle), 4 - s.age() * 3, 4, 0.8) * 1.4);
  }
  return heat;
}
double shockwave(double x, double y, Size s)
{
  double radius = s.radius * (0.25 + 0.75 * s.age()), distance = std::fabs(std::hypot(x, y) - radius);
  double inner = 1 - std::hypot(x, y) / (s.radius * 0.5 * (1 - s.age()) + 0.1);
  return std::max((1 - s.age() * 0.7) * (1 - distance / (s.radius * 0.22 * (1.1 - s.age()))), inner);
}
double shards(double x, double y, Size s) // splinters of ice, stone or light
{
  double heat = s.frame < 2 ? 1.1 - std::hypot(x, y) / (s.radius * 0.5) : 0;
  for (int i = 0; i < 9; i++) {
    double angle = i * fullCircle / 9 + grain(i) * 0.5, far = s.radius * (0.2 + 0.8 * s.age());
    double along = x * std::cos(angle) + y * std::sin(angle) - far, aside = -x * std::sin(angle) + y * std::cos(angle);
    double length = s.radius * 0.26 * (1.2 - s.age());
    heat = std::max(heat, 0.9 - std::fabs(along) / length - std::fabs(aside) / (length * 0.4));
  }
  return heat;
}
double splash(double x, double y, Size s)
{
  double heat = 0;
  for (int i = 0; i < 11; i++) {
    double angle = pi * (0.08 + 0.084 * i), speed = s.radius * (1.1 + 0.5 * grain(i)), time = s.age();
    double dropX = std::cos(angle) * speed * time,
           dropY = -std::sin(angle) * speed * time * 1.5 + s.radius * 1.5 * time * time;
    heat = std::max(heat, 0.95 - std::hypot(x - dropX, y - dropY) / (s.radius * 0.2 * (1.25 - time)));
  }
  return std::max(heat, s.age() < 0.6 ? 0.8 - std::hypot(x, y * 2.6) / (s.radius * (0.3 + s.age())) : 0);
}
double cloudburst(double x, double y, Size s)
{
  return smoke(x, y, {s.radius * (0.5 + 0.5 * s.age()), s.frame, s.frames}) * (1.3 - s.age()) -
         (s.age() > 0.5 ? (s.age() - 0.5) * grain(int(x / 2) + 50, int(y / 2)) : 0);
}

// Each name takes the next of the colours and one of three sizes.
struct Glowing {
  std::string_view names; // after "spr_"
  Heat* heat;
  double radius;
  std::initializer_list<Ramp> ramps;
  bool bursts = false;
};
struct Thrown {
  std::string_view names, thing; // see art/items
  bool spins = false;
  int size = 22;
};

// clang-format off
const Glowing glowing[] = {
  {"fire01 fire02 fire03 fire04 fire05 fire06 fire07 fire08 fire09 fire10 fire11 fire12 fire13 fire14 fire15 fire16 fire17 fire18 fire19 fire20 "
   "fire21 fire22 fire23 fire24 fire25 fire26 fire27 fire28 fire29 fire30 toyFlame fire_DOT01 ball39 ball35 ball42 ball32 ball25 ball33 ball44 power25 "
   "power33 power06 power02 power18 FireBarr05", fireball, 8, {Orange, Green, Blue, Yellow, Red, Purple, Cyan, Crimson, Gold, Magenta, Teal}},
  {"ball02 ball12 ball13 ball21 ball27 ball29 ball30 ball40 ball43 ball51 ball52 ball53 ball54 ball45 power07 power12 power39 power47 power50 power51 power22 "
   "power40 power41 power10 power48", orb, 9, {Cyan, Yellow, Violet, Green, Pink, Blue, Orange, White, Teal, Gold}},
  {"ball01 ball26 power36 power42 spirit05 spirit06 power49 power28", darkOrb, 10, {Purple, Crimson, Violet, Magenta, Blue}},
  {"shock01 shock02 shock03 shock04 shock05 shock07 shock08 shock09 shock10 shock11 shock12", bolt, 9, {Yellow, Cyan, Blue, Violet, Gold, White}},
  {"bullet01 bullet02 bullet04 bullet05 bullet06 bullet11 bullet16 bullet18 bullet19 bullet23 bullet25 power35 power27 power46 Air01 Air02", bullet, 8,
   {Gold, Cyan, White, Red, Lime, Orange, Violet, Blue}},
  {"LaserRED", laser, 9, {Red}}, {"LaserGREEN LaserGREEN02", laser, 9, {Green, Lime}}, {"LaserBLUE", laser, 9, {Blue}}, {"LaserPINK", laser, 9, {Pink}},
  {"LaserBLACK", laser, 9, {Dark}}, {"BigLaserPURPLE", laser, 18, {Purple}}, {"X_laser", crossed, 12, {Red}},
  {"Wide_Breath Wide_Breath02 Wide_Breath03", breath, 20, {Orange, Cyan, Purple}},
  {"power05 power11 power15 power38 power44 wave01 Wind01 Wind02 Wind_DOT01", crescent, 13, {White, Cyan, Red, Purple, Yellow, Blue, Teal, Lime}},
  {"power09 power14 power45 MusicAtk01 MusicAtk02", rings, 13, {Orange, Cyan, Red, Magenta, Yellow}},
  {"Smoke01 Smoke02 Smoke03 Smoke04 ball18", smoke, 11, {Grey, Purple, Green, Brown, Dark}},
  {"spirit01 spirit02 spirit03 spirit04 spirit07 power31 NightSynd", ghost, 9, {Cyan, Violet, Green, White, Purple, Blue, Dark}},
  {"TornadoBurst02 SpiralTwister", twister, 22, {Teal, White}},
  {"Web01 Web02 ball22", web, 12, {White, Yellow, Ice}},
  {"power30", wave, 14, {Blue}},
  {"exp01 exp02 exp03 exp04 exp05 exp06 exp08 exp09 exp11 exp27 exp30 exp32 exp52", blast, 22, {Orange, Green, Blue, Yellow, Purple, Dark, White, Red, Gold, Orange, Green, Cyan, Violet}, true},
  {"exp22 exp26 exp36 exp41 exp53 FireBurst03 FireBurst09 EvilBurst02 Wiovshokis_Final", blast, 38, {Orange, Gold, Cyan, Purple, Red, Orange, Crimson, Violet, Magenta}, true},
  {"exp07 exp10 exp33 exp37 exp19", shards, 24, {Ice, Cyan, White, Ice, Tan}, true},
  {"exp13 exp14 exp21 exp25 exp35 exp38 exp42 exp43 exp45 exp50 exp51 exp46 Shot_Burst_01", starburst, 26, {Violet, Yellow, Gold, Cyan, Yellow, Purple, White, Lime, Teal, Cyan, Yellow, Blue, Gold}, true},
  {"exp20 exp28 exp39 exp40 exp44 exp49 exp12 exp18 exp23 NoiseBurst03", shockwave, 26, {White, Pink, Teal, Magenta, Pink, Magenta, White, Red, Blue, Cyan}, true},
  {"exp15 exp29", splash, 24, {Blue, Cyan}, true},
  {"exp16 exp24 exp31 exp34 exp17 exp47 PoopBurst01 GroundShake05", cloudburst, 24, {Grey, Dark, Violet, Green, Brown, White, Brown, Tan}, true},
};

const Thrown thrown[] = {
  {"Ice01 Ice02 Ice03", "icicle, pale blue"}, {"Ice04 Ice05 Ice06", "icicle, azure", false, 30}, {"Ice07 Ice08 Ice09", "snowflake, azure", true, 28},
  {"Water01", "water drop, blue"}, {"Bubble01", "glass orb, clear"}, {"Rock_Atk01", "rock, grey", true, 26},
  {"magic01 magic02 StarBarr01 StarBarr02", "star, yellow", true}, {"power37 ball15 ball17 power16 power43", "heart, pink"},
  {"Arrow01 Arrow02 Arrow04", "spear, silver"}, {"Arrow05 Arrow06 Arrow07", "dagger, steel", true}, {"Arrow08 Arrow09 Arrow10", "lance, gold", false, 28},
  {"shuriken01", "star, silver", true}, {"shuriken02", "cog, steel", true}, {"Feather01", "feather, white", true}, {"Feather02", "feather, black", true},
  {"Feather03", "feather, gold", true}, {"Nut04", "acorn, brown", true}, {"Nut05", "coconut, brown", true}, {"Leaf01", "leaf, green", true}, {"Thorn", "claw, green"},
  {"MusicAtk03", "bell, gold", true}, {"MusicAtk04", "drum, red", true}, {"TatuvunAxe", "axe, steel", true, 30},
  {"Theasbul_S_proj", "disc, silver", true}, {"Theasbul_Y_proj", "disc, gold", true}, {"Theasbul_01_proj", "wheel, steel", true}, {"Theasbul_02_proj", "wheel, red", true},
  {"bullet03 bullet10 bullet13 bullet20", "rocket, red white", false, 26}, {"bullet21 bullet22 bullet24 bullet29", "rocket, steel blue", false, 26},
  {"poop_proj01 poop_proj02 poop_proj03 poop_proj04 poop", "spiral bun, brown", true}, {"BatBarrage power32", "small creature, black"}, {"power26", "bomb, black", true, 30},
};
// clang-format on

template <class Use> void forEach(std::string_view names, Use use)
{
  for (int i = 0; !names.empty(); i++) {
    size_t end = std::min(names.find(' '), names.size());
    use("spr_" + std::string(names.substr(0, end)), i);
    names.remove_prefix(std::min(end + 1, names.size()));
  }
}

Image turned(const Image& picture, int quarters)
{
  Image result(picture.width, picture.height);
  int last = picture.width - 1;
  for (int y = 0; y <= last; y++)
    for (int x = 0; x <= last; x++) {
      int toX = quarters == 0 ? x : quarters == 1 ? last - y : quarters == 2 ? last - x : y;
      int toY = quarters == 0 ? y : quarters == 1 ? x : quarters == 2 ? last - y : last - x;
      result.at(toX, toY) = picture.at(x, y);
    }
  return result;
}

// Things stand upright; those that fly point first lie on their side.
void paintThrown(Image& picture, const Thrown& row, int frame)
{
  bool rocket = row.thing.starts_with("rocket");
  picture = turned(drawItem(easel(), row.thing, row.size), rocket ? 1 : row.spins ? frame : 0);
  if (rocket) // its fire flickers
    for (int y = -2; y <= 2; y++)
      for (int x = 0; x < 3 + frame % 2 * 2 - std::abs(y); x++)
        picture.set(3 - x, row.size / 2 + y, colour(Orange, x < 2 ? Highlight : Light));
}

const bool isEverythingKept = [] {
  for (const Glowing& row : glowing)
    forEach(row.names, [&](const std::string& name, int place) {
      double radius = row.radius * (place % 3 == 0 ? 1 : place % 3 == 1 ? 1.2 : 0.9);
      Ramp ramp = row.ramps.begin()[size_t(place) % row.ramps.size()];
      int half = int(radius * (row.bursts ? 1.25 : 2.8)) + 2, frames = row.bursts ? 8 : 4;
      Sprite::keep(name, SpriteRow{.size = {2 * half, 2 * half},
                                   .origin = {double(half), double(half)},
                                   .frames = frames,
                                   .body = {half - radius, half - radius, half + radius, half + radius},
                                   .paint = [&row, radius, ramp, half, frames](Image& picture, int frame) {
                                     paintHeat(picture, half, half, ramp, [&](double x, double y) {
                                       return row.heat(x, y, {radius, frame, frames});
                                     });
                                   }});
    });
  for (const Thrown& row : thrown)
    forEach(row.names, [&](const std::string& name, int) {
      Sprite::keep(name, SpriteRow{.size = {row.size, row.size},
                                   .origin = {row.size / 2.0, row.size / 2.0},
                                   .frames = 4,
                                   .paint = [&row](Image& picture, int frame) { paintThrown(picture, row, frame); }});
    });
  return true;
}();

}
}
