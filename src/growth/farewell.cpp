#include "growth/farewell.h"

#include "art/base/geometry.h"
#include "art/home/eggs.h"
#include "art/parts/window.h"
#include "belongings/creature_card.h"
#include "data/eggs.h"
#include "data/items.h"
#include "data/rooms/home.h"
#include "data/sounds/battle.h"
#include "data/sounds/cries.h"
#include "data/sounds/story.h"
#include "frame/dialogue.h"
#include "frame/likeness.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "frame/voice.h"
#include "pet/birth.h"
#include "pet/pet.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "state/inventory.h"
#include "state/session.h"

#include <algorithm>
#include <cmath>

namespace {
using namespace art;

constexpr int ground = 200, middle = 269;
constexpr double soon = 1; // years before the end, somewhat more than an hour of play
constexpr int afterWarning = 5 * 60 * 30; // steps that are left at home

const Egg& eggOf(const Creature& c)
{
  for (const Egg& egg : allEggs())
    if (egg.family == Family(c.family) && !egg.reinforced && egg.only == 0) return egg;
  return allEggs()[0];
}

// The pet lies down at home; what follows is tapped through, line by line.
struct obj_Farewell : Kind<obj_Farewell, Popup> {
  void onCreate() override;
  void onHurry() override { goOn(); }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  static constexpr int turnsToLight = 4, leavesEgg = 5, liesDown = 150, darkens = 30;
  void goOn();
  void drawSky(Image&) const;
  void drawLight(Image&) const;

  std::vector<std::string> lines;
  size_t line = 0;
  int since = -liesDown; // steps in this line
  SpriteRef idle, sleeps;
  double zoom = 2;
  const Egg* egg = nullptr;
  bool isLeaving = false;
};

void obj_Farewell::onCreate()
{
  const Creature& c = save->active();
  idle = likenessOf(c);
  sleeps = likenessOf(c, "sleep");
  if (idle->body.bottom - idle->body.top > 55) zoom = 1;
  egg = &eggOf(c);

  std::string name = shownName(c), won = grouped(c.vitoria);
  bool isOld = isAtItsEnd(c);
  lines = {name + (isOld ? " has grown old at your side." : " has been ill for too long."),
           c.vitoria > 1 ? won + " fights won together, and more meals than anybody has counted."
                         : "So many days together, and more meals than anybody has counted.",
           "It looks at you the way it did when it hatched.",
           isOld ? "It is tired now. It was a good life." : "It is tired now, and nothing hurts any more.",
           "And then " + name + " is nothing but light.",
           "But the light has left something behind. It is still warm.",
           handsOn(c) ? "All your friendship sleeps in there. Whoever hatches will be stronger for it."
                      : "Somebody new is growing in there. Everything begins again."};
  if (const Item* held = findItem(c.HeldItem))
    lines.push_back("What " + name + " held is back in your bag: the " + std::string(held->name) + ".");
  if (auto* pet = oldest<obj_Vekk>()) pet->passAway();
  if (save->music) audio->stopAll(), audio->loop(BGM_StoryMusic09);
}

void obj_Farewell::goOn()
{
  constexpr int pause = 25; // nobody should tap this away by mistake
  if (since < (line == turnsToLight ? 70 : pause) || isLeaving) return;
  if (line + 1 == lines.size()) {
    isLeaving = RoomTransition(Curtain::Story, room_MainRoom);
    return;
  }
  line++;
  since = 0;
  if (line == 2) cry(Mood::Calling);
  if (line == turnsToLight) {
    PlaySoundFX(snd_StoryCrestSoundFX);
    beReborn(save->active());
    SaveGame();
  }
  if (line == leavesEgg) PlaySoundFX(snd_light);
}

void obj_Farewell::onStep() { since++; }

// Evening, in flat bands, with the first stars.
void obj_Farewell::drawSky(Image& view) const
{
  constexpr Colour bands[] = {rgb(0x1a1440), rgb(0x2c1c54), rgb(0x4a2a68), rgb(0x7c3c70), rgb(0xb85c6c), rgb(0xe8946c)};
  for (int band = 0; band < 6; band++) view.fill(0, band * 34, view.width, 34, bands[band]);
  for (int i = 0; i < 40; i++) {
    bool twinkles = (stage->steps() / 12 + i * 7) % 9 == 0;
    view.set(i * 197 % view.width, i * 71 % 110, twinkles ? white : rgb(0x9a8cc8));
  }
  for (int x = 0; x < view.width; x++) {
    int hill = int(12 * std::sin(x * 0.011 + 1) + 6 * std::sin(x * 0.031));
    view.fill(x, 186 - hill, 1, view.height, rgb(0x3a2050));
    view.fill(x, 186 - hill, 1, 1, rgb(0xf0b080));
  }
  view.fill(0, ground - 4, view.width, view.height, rgb(0x24163c));
}

// First it rises from the creature, then it comes back as a ring around the egg.
void obj_Farewell::drawLight(Image& view) const
{
  bool isRising = line == turnsToLight;
  for (int i = 0; i < 90; i++) {
    double x, y;
    if (isRising) {
      double rise = std::max(0.0, since - i % 30 * 1.5) * (1 + i % 5 * 0.25);
      x = middle + (i * 37 % 60 - 30) * zoom * 0.7 + 10 * std::sin(rise * 0.05 + i);
      y = ground - i * 23 % 46 * zoom * 0.8 - rise * 1.2;
      if (rise == 0 && since > 60) continue;
    } else {
      double angle = i * 0.7 + since * 0.02, far = 24 + i % 6 * 7 + 160 * std::exp(-since * 0.08);
      x = middle + std::cos(angle) * far, y = ground - 16 + std::sin(angle) * far * 0.4;
      if (i % 3) continue;
    }
    int size = i % 4 ? 2 : 3;
    view.fill(int(x), int(y), size, size, colour(Gold, i % 2 ? Highlight : Light));
  }
}

void obj_Farewell::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  if (since < 0) return shade(view, {0, 0, viewWidth, viewHeight}, night, std::max(0.0, 1 + since / double(darkens)));
  drawSky(view);
  bool isGone = line >= turnsToLight, hasEgg = line >= leavesEgg;
  painter.ellipse({middle - 50.0, ground - 8.0, middle + 50.0, ground + 8.0}, 0x40ffe0a0);
  if (!isGone) {
    const Sprite& picture = line >= 3 ? *sleeps : *idle;
    painter.sprite(picture, double(stage->steps()) * (line >= 3 ? 0.06 : 0.12), middle, ground, {zoom, zoom});
  } else if (!hasEgg) {
    painter.sprite(*sleeps, 0, middle, ground,
                   {.xscale = zoom, .yscale = zoom, .alpha = std::max(0.0, 1 - since / 50.0)});
  } else {
    const Sprite& picture = eggPicture(egg->picture);
    double frame = since % 120 < 16 ? since % 120 / 2 : 0;
    painter.sprite(picture, frame, middle, ground, {2, 2, 0, std::min(1.0, since / 20.0 + (line > leavesEgg))});
  }
  if (isGone) drawLight(view);

  std::string words = textFont.wrapped(lines[line], 400);
  size_t letters = std::min(words.size(), size_t(since));
  painter.text(middle - textFont.width(words) / 2, 240, words.substr(0, letters), rgb(0xfff0d0), Align::Left, 13);
  if (since > 45 && since / 15 % 2) write(view, viewWidth - 24, 280, "▶", asLevel);
  if (line == 0 && since < darkens) shade(view, {0, 0, viewWidth, viewHeight}, night, 1 - since / double(darkens));
}

}

bool isAtItsEnd(const Creature& c) { return save->AgeEnabled && c.isCreature() && c.age >= c.lifespan; }

bool handsOn(const Creature& c) { return c.level > 15 && c.Friendship >= 80; }

void beReborn(Creature& c)
{
  if (c.HeldItem) scr_itempick(c.HeldItem);
  bool isFavourite = c.IsFavorite;
  layEgg(c, eggOf(c).code, c.Revert + handsOn(c));
  c.IsFavorite = isFavourite;
}

void obj_Farewell_Watch::onStep()
{
  const Creature& c = save->active();
  bool isBusy = exists<obj_Text>() || exists<obj_Transition>() || exists<Popup>();
  if (isBusy || !c.isCreature() || !platform->hasFocus()) return;
  bool isOld = save->AgeEnabled && c.age > c.lifespan - soon, isTold = session->toldOfAge == save->VekkInBattle;
  const bool isAtEnd = isAtItsEnd(c);
  if (isTold && !isOld) session->toldOfAge = 0; // it has been given more years
  if (isTold && !isAtEnd) session->lastSteps = 0;
  if (isOld && (!isTold || (isAtEnd && session->lastSteps == 0))) {
    session->toldOfAge = save->VekkInBattle;
    session->lastSteps = isAtEnd ? afterWarning : 0;
    std::string when = isAtEnd ? "In a few minutes" : "One day soon";
    return tell("Old and happy",
                shownName(c) + " has grown old. " + when + " it will leave an egg, and begin a new life.", art::Gold);
  }
  if (isAtEnd && --session->lastSteps == 0) create<obj_Farewell>(0, 0);
  else watchIllness(c);
}

void obj_Farewell_Watch::watchIllness(const Creature& c)
{
  constexpr double worst = 100;
  if (c.doente < care::dying) {
    warnings = failing = 0;
  } else if (warnings == 0) {
    warnings++;
    tell("Very ill", shownName(c) + " is dying! It needs a pill, food and a clean floor. The shop has pills.");
  } else if (c.doente >= worst && warnings == 1) {
    warnings++;
    tell("Last warning", shownName(c) + " has only minutes left. Without a pill it will die, and leave only an egg.");
  } else if (c.doente >= worst && ++failing == afterWarning) {
    create<obj_Farewell>(0, 0);
  }
}

const Guest farewellWatch(room_MainRoom, at<obj_Farewell_Watch>(0, 0));
