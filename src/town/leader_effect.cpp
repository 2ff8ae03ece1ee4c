#include "town/leader_effect.h"

#include "art/creatures.h"
#include "data/leaders.h"
#include "data/pictures/effects.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"

#include <cmath>
#include <numbers>

namespace {

constexpr int turnsAt = 45, canGoAt = 60, goesAt = 170, sparks = 10;
constexpr art::Box window{144, 40, 250, 208};
constexpr int middle = viewWidth / 2, ground = window.y + 140;

}

void obj_Leader_Craft_FX::onCreate() { PlaySoundFX(snd_CraftLeader_FX01); }

void obj_Leader_Craft_FX::hurry()
{
  if (age >= canGoAt) age = goesAt;
}

void obj_Leader_Craft_FX::onStep()
{
  Popup::onStep();
  if (age == turnsAt) PlaySoundFX(snd_Give_Item);
  if (age >= goesAt) remove();
}

void obj_Leader_Craft_FX::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  bool isDone = age >= turnsAt;
  drawWindow(view, window, isDone ? "A new leader skill" : "Diztilling...", isDone ? art::Gold : art::Purple);
  int feet = ground + rise();
  painter.ellipse({middle - 44.0, feet - 7.0, middle + 44.0, feet + 7.0}, art::trough.face);
  const Species& species = *findSpecies(isDone ? skill->recipe.becomes : skill->species);
  const Sprite& creature = creaturePicture(pictureName(species, isDone ? "win" : "idle"));
  painter.sprite(creature, age * 0.3, middle, feet);
  double glow = 1 - std::abs(age - turnsAt) / (isDone ? 12.0 : 30.0);
  for (int pass = 0; pass < 2 && glow > 0; pass++)
    painter.sprite(creature, age * 0.3, middle, feet, {.alpha = glow, .glows = true});

  if (isDone) {
    art::writeTitle(view, middle, feet + 15, skill->name, {art::paleGold, art::gold, art::Centre});
    painter.text(middle, feet + 31, textFont.wrapped(skill->text, window.width - 20), white, Align::Centre);
    art::write(view, middle, window.y + window.height - 13 + rise(), "Apply it in your device: Leader skills.",
               art::quietInCentre);
  }
  // The sparks wind up round it, and gather over its head.
  double share = double(age) / turnsAt;
  for (int spark = 0; spark < sparks && !isDone; spark++) {
    double turn = 2 * std::numbers::pi * (double(spark) / sparks + 1.5 * share), reach = 60 * (1 - share * share);
    painter.sprite(spr_Sparkle, spark + age / 2, middle + reach * std::cos(turn),
                   feet - 100 * share + reach / 5 * std::sin(turn));
  }
  if (isDone && age < turnsAt + 24) painter.sprite(spr_ItemFlare_FX, age / 2, middle, feet - 100);
}
