#include "world/dungeon/contents.h"

#include "art/creatures.h"
#include "art/text/writing.h"
#include "battle/screen/looks.h"
#include "data/pictures/dungeon.h"
#include "data/pictures/effects.h"
#include "data/pictures/masks.h"
#include "data/sounds/battle.h"
#include "data/sounds/dungeon.h"
#include "data/sounds/home.h"
#include "frame/flourishes.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/discovery.h"
#include "state/inventory.h"
#include "state/quests.h"
#include "state/session.h"
#include "state/skills.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/moving.h"
#include "world/dungeon/run.h"
#include "world/wild_finds.h"

namespace {

std::vector<Gift> drawChestItems(int count)
{
  std::vector<Gift> gifts;
  for (; count > 0; count--) gifts.push_back({oneOf(chestItems(dungeonRun().D_DungID))});
  return gifts;
}

struct obj_Chest_Explosion : Kind<obj_Chest_Explosion, Dungeon_Delay> {
  void onCreate() override
  {
    sprite = battle::shapeIn(battle::Shape::Blast, art::Orange);
    frameSpeed = 0.4;
    depth = -900;
    ScreenShake(5, 14, snd_exp03);
    hurtCompanion(0.1);
  }
  void onAnimationEnd() override { remove(); }
};

}

obj_Vekk_HUNT& create_dungeon_oponent(const Dweller& dweller, double x, double y)
{
  bool isBoss = dungeonRun().isOnTop();
  auto& creature = create<obj_Vekk_HUNT>(x, y);
  creature.ini = dweller.species;
  creature.iniLv = dweller.level;
  creature.HeldItem = dweller.HeldItem;
  creature.CaptureLevel = obj_Vekk_HUNT::hopeless;
  creature.KeepAfterBattle = !isBoss;
  creature.XP_Boost = isBoss ? 1 : 1.1;
  creature.standsGuard = true;
  return creature;
}

// ---- chests ---------------------------------------------------------------------------------------------------------

void Dungeon_Box::use()
{
  frame = frameSpeed = 0.34;
  PlaySoundFX(snd_Chest_Open);
}

void Dungeon_Box::onStep()
{
  if (frameSpeed == 0 || frame < opened) return;
  frame = opened, frameSpeed = 0;
  yield();
}

obj_Dungeon_Chest::obj_Dungeon_Chest() : isTrapped(oneIn(knows(Skill::Lockpick) ? 6 : 3))
{
  sprite = spr_Dungeon_Chest;
}

void obj_Dungeon_Chest::yield()
{
  if (!isTrapped) return give(drawChestItems(1 + knows(Skill::FalseBottom)));
  create<obj_Chest_Explosion>(x, y - 14);
  sprite = spr_Dungeon_Chest_Burnt;
}

obj_Dungeon_Prize_Chest::obj_Dungeon_Prize_Chest()
{
  sprite = spr_Dungeon_Prize_Chest;
  shadow = 26;
}

static std::vector<Gift> drawPrizes()
{
  return {oneOf(chestPrizes(dungeonRun().D_DungID)), {dungeonCharm, randomWhole(1, 3) + knows(Skill::Charmer)}};
}

void obj_Dungeon_Prize_Chest::yield()
{
  give(drawPrizes());
  PlaySoundFX(snd_Dungeon_Prize);
}

void obj_Dungeon_Prize_Chest::claim() const
{
  const bool hasGuardFallen = guard && !guard->isThere() && session->Win; // the result of that fight may still be shown
  if (frame == opened || !(isEarned || hasGuardFallen)) return;
  for (const Gift& gift : drawPrizes())
    for (int i = 0; i < gift.count; i++) scr_itempick(gift.item);
}

void obj_Dungeon_Prize_Chest::onDraw(Painter& painter) const
{
  if (isEarned) painter.sprite(spr_Dungeon_Glow, 0, x, y - 12, {.alpha = 0.8, .tint = art::gold, .glows = true});
  Dungeon_Box::onDraw(painter);
  if (!isEarned) painter.sprite(spr_Dungeon_Chains, 0, x, y);
}

// ---- hatchery and totem ---------------------------------------------------------------------------------------------

obj_Hatchery::obj_Hatchery()
{
  sprite = spr_Hatchery;
  frameSpeed = 0.15;
  shadow = 24;
}

// Somebody new, as long as there is one. Most of the smallest hatch here only, or from what those leave who grow old.
static Id drawBaby()
{
  constexpr Id tevzova = 782; // nobody leaves its egg
  std::vector<Id> known, others;
  for (const Species& species : allSpecies()) {
    const bool hatchesHere = species.wild.met || species.egg != Family::None || species.id == tevzova;
    if (species.stage <= Growth::Baby2 && species.id.isWhole() && hatchesHere)
      (discoveryOf(species.id) == Discovery::Registered ? known : others).push_back(species.id);
  }
  return oneOf(others.empty() ? known : others);
}

void obj_Hatchery::use()
{
  constexpr int level = 5;
  if (std::ranges::none_of(save->slot, &Creature::isNobody)) return refuse("It stays closed: your storage is full.");
  auto& data = create<obj_Data_Drop_Map>(x, y + 44);
  data.species = drawBaby();
  data.iniLv = level;
  sprite = spr_Hatchery_Open;
  frameSpeed = 0;
  create<obj_CollectItem>(x, y - 24);
  PlaySoundFX(snd_EggCrack);
}

obj_Status_Totem::obj_Status_Totem() : curse(pick({Condition::Burn, Condition::Poison, Condition::Paralysis}))
{
  sprite = spr_Status_Totem;
  frameSpeed = 0.15;
}

void obj_Status_Totem::use()
{
  std::string state = curse == Condition::Burn ? "burnt" : curse == Condition::Poison ? "poisoned" : "paralysed";
  PlaySoundFX(snd_Totem);
  ask({.title = "The totem whispers",
       .words = "Two gifts, now. For them your creature begins its next fight " + state + ".",
       .yes = "Take them",
       .no = "Walk on",
       .onYes = [this] { strikeBargain(); }});
}

void obj_Status_Totem::strikeBargain()
{
  dungeonRun().Start_Battle_Cond = curse;
  give(drawChestItems(2));
  sprite = spr_Status_Totem_Spent;
  frameSpeed = 0;
  ScreenShake(2, 12, snd_Evil_Shot);
}

// ---- gathering ------------------------------------------------------------------------------------------------------

namespace {

constexpr struct {
  std::string_view verb;
  const Sound& sound;
} trades[] = {{"Draw", snd_Splash}, {"Mine", snd_Gather_Metal}, {"Break", snd_Gather_Stone}, {"Chop", snd_Gather_Wood}};

}

int GatheringTier(double roll) { return roll < 50 ? 1 : roll < 80 ? 2 : roll < 95 ? 3 : 4; }

obj_GatheringSpot::obj_GatheringSpot()
{
  sprite = spr_Gathering_Spot;
  be(Gathering(randomWhole(0, int(std::size(trades)) - 1)));
  shadow = 24;
}

std::string_view obj_GatheringSpot::prompt() const { return trades[int(material)].verb; }

void obj_GatheringSpot::use()
{
  int tier = GatheringTier(randomReal(0, 100) + (knows(Skill::RichVeins) ? 10 : 0));
  int item = SetReward ? SetReward : oneOf(gatheredIn(dungeonRun().D_DungID, material, tier));
  give({{item, (Quantity ? Quantity : randomWhole(1, 3)) + knows(Skill::CarefulDigger)}});
  for (double across : {-14, 0, 14}) create<obj_Death_FX>(x + across, y - (across ? 0 : 10));
  PlaySoundFX(trades[int(material)].sound);
  remove();
}

void obj_GatheringSpot::onDraw(Painter& painter) const
{
  Dungeon_Thing::onDraw(painter);
  long glint = stage->steps() % 40, turn = stage->steps() / 40 % 3;
  if (glint < 8) painter.sprite(spr_Sparkle, glint * 0.75, x - 11 + turn * 11, y - 12 - turn % 2 * 10);
}

// ---- the spawner ----------------------------------------------------------------------------------------------------

obj_Infinite_Spawner::obj_Infinite_Spawner()
{
  sprite = spr_Infinite_Spawner;
  frameSpeed = 0.2;
  depth = 900'000; // in the floor
}

void obj_Infinite_Spawner::onStep()
{
  if (!oldest<obj_D_Dungeon_Camera>()->restsAt(*this)) waited = 0;
  else if (!guard && isKeplarFree()) waited++;
  if (waited < pause) return;
  const DungeonRun& run = dungeonRun();
  waited = 0;
  guard = create_dungeon_oponent(drawDweller(run.dungeon(), run.D_Dung_Cur_Floor, quests::ultimateOrganism), x, y);
  create<obj_TeleportFX>(x, y).sprite = spr_summonFX;
  PlaySoundFX(snd_Summon);
}

void obj_Infinite_Spawner::onDraw(Painter& painter) const
{
  double heat = 0.3 + 0.7 * waited / pause;
  painter.sprite(spr_Dungeon_Glow, 0, x, y, {.alpha = heat, .tint = rgb(0xff50a0), .glows = true});
  Instance::onDraw(painter);
  if (guard) return;
  std::string words = "The next one in " + std::to_string((pause - waited + 29) / 30);
  const Scene::View& view = stage->scene().view;
  art::writeOutlined(painter.picture(), int(x - view.x), int(y - view.y) + 26, words, {art::paleGold, art::Centre});
}

// ---- the fallen -----------------------------------------------------------------------------------------------------

void obj_Dead_Vekk::be(Id species)
{
  sprite = creaturePicture(species, "lose");
  frame = sprite->frames - 1;
  shadow = (box().right - box().left) / 2 + 4;
  mask = spr_Fallen;
}

void obj_Dead_Vekk::use()
{
  isWiped = true;
  PlaySoundFX(snd_ghostAtk);
}

void obj_Dead_Vekk::onStep()
{
  if (!isWiped) return;
  if ((Despawn -= 0.01) <= 0) return remove();
  const Frame& shown = sprite->picture(frame);
  double left = x - sprite->origin.x + shown.left,
         edge = y - sprite->origin.y + shown.top + Despawn * shown.image.height;
  for (double at = 0; at < shown.image.height + 20; at += 20) {
    auto& crumb = create<obj_Sp_Spawn_Particle>(left + at, edge);
    crumb.sprite = spr_DataLoss;
    crumb.depth = depth - 1;
  }
}

void obj_Dead_Vekk::onDraw(Painter& painter) const
{
  if (!isWiped) return Dungeon_Thing::onDraw(painter);
  const Frame& shown = sprite->picture(frame);
  Box rest{0, 0, double(sprite->size.width), shown.top + Despawn * shown.image.height};
  painter.part(*sprite, frame, rest, x - sprite->origin.x, y - sprite->origin.y);
}
