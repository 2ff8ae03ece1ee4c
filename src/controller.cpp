#include "controller.h"

#include "data/rooms/battle.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/modes.h"
#include "data/saved_assets.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "modes/board.h"
#include "pet/care.h"
#include "platform/platform.h"
#include "state/session.h"
#include "state/skills.h"
#include "town/achievements.h"
#include "world/dungeon/run.h"

namespace {

constexpr int minute = 30 * 60; // steps
constexpr int healthPause = 12, energyPause = 35, patiencePause = 5 * minute;
constexpr double ageing = 5'000'000;

int shortenedHealthPause()
{
  double skill = rankOf(Skill::GoodRest);
  return skill == 0.5 ? 10 : skill == 0.75 ? 8 : skill == 1 ? 6 : healthPause;
}

double healthGain(const Creature& creature)
{
  auto share = [&](double part, double least, double most) {
    return std::floor(std::clamp(creature.maxhp * part, least, most));
  };
  if (&stage->room() != &room_MainRoom) return share(0.001, 1, 100);
  if (creature.fome >= care::hungry) return share(0.005, 2, 250);
  if (creature.machucado > 0 || creature.doente >= care::sick) return share(0.003, 1, 150);
  return share(0.01, 3, 500);
}

void countDown(int& steps)
{
  if (steps > 0) steps--;
}

}

void obj_CTRL_persistent::onCreate()
{
  health = healthPause;
  energy = energyPause;
  choosePlayedLast();
}

void obj_CTRL_persistent::onRoomStart()
{
  session->Chat = false;
  endActivities();
  if (&stage->room() == &room_MainMenu) session->isPlaying = false; // there the player may choose another slot
  int room = numberInSaves(stage->room().name);
  if (!assetOfNumber(room).place.empty()) save->ExtraVAR[Spare::LastPlace] = room;
}

// Errands, talks and fishing can go on for a quarter of an hour without a fight, and the power may fail. A fight saves by
// itself. While nobody plays, the file is left alone: the game may go on at another device.
void obj_CTRL_persistent::saveNowAndThen()
{
  if (&stage->room() == &room_Battle || save->ExtraVAR[Spare::NoAutosave] != 0) return;
  bool isPlayed = session->isPlaying && stage->lastPress().step > session->savedAt;
  if (isPlayed && stage->steps() - session->savedAt > 3 * minute) saveAgain();
}

void obj_CTRL_persistent::regainHealth()
{
  health = shortenedHealthPause();
  Creature& active = save->active();
  if (session->CanRecover && active.hp < active.maxhp)
    active.hp = std::min(active.hp + healthGain(active), active.maxhp);
}

void obj_CTRL_persistent::regainEnergy()
{
  energy = energyPause;
  Creature& active = save->active();
  bool isWell = active.machucado == 0 && active.fome < care::hungry && active.doente < care::sick;
  if (session->CanRecover && isWell && active.Energy < 100)
    active.Energy = std::min(active.Energy + (knows(Skill::PowerNap) ? 3 : 1), 100.0);
}

void obj_CTRL_persistent::onStep()
{
  boundActive();
  runCountdowns();
  watchWindow();
  scr_PopUp_Achievements();
  hearOfSaving();
  if (&stage->room() != &room_Battle) tellNews();
}

void obj_CTRL_persistent::boundActive()
{
  Creature& active = save->active();
  active.level = std::min(active.level, 100);
  if (active.level == 100) active.xp = 0;
  active.Friendship = std::min(active.Friendship, 100.0);
  active.fome = std::max(active.fome, 0.0);
  if (save->AgeEnabled) active.age += double(platform->now().time_since_epoch().count() % 60) / ageing;
  else active.age = 0, active.lifespan = 50;
}

void obj_CTRL_persistent::runCountdowns()
{
  if (session->isPlaying) save->ExtraVAR[Spare::StepsPlayed]++;
  for (Expedition* away : {&save->Wood, &save->Stone, &save->Loot, &save->Fisher}) countDown(away->Timer);

  keepBoardFresh();

  int& patience = save->active().Pacience;
  if (patience <= 0 && --session->pacienceTimer <= 0) patience = 1;
  if (patience > 0) session->pacienceTimer = patiencePause;

  if (session->XpBoosterTimer <= 0) session->XpBoosterTimer = 0, session->XpBooster = 1;
  countDown(session->XpBoosterTimer);

  for (int person = 0; person < 50; person++) {
    int& coolDown = save->OneTimeActionNPC[person];
    coolDown = std::max(coolDown - 1, 0);
  }
}

void obj_CTRL_persistent::watchWindow()
{
  double mode = platform->isFullscreen() ? 0 : 1;
  if (save->ExtraVAR[Spare::Windowed] == mode) return;
  save->ExtraVAR[Spare::Windowed] = mode;
  SaveOptions();
}

// However it came: a creature is too dear to wait for the next fight. By now whoever gave it has been paid.
void obj_CTRL_persistent::onStepEnd()
{
  int owned = slotCount - int(std::ranges::count_if(save->slot, &Creature::isNobody));
  if (owned > creatures && save->ExtraVAR[Spare::NoAutosave] == 0) SaveGame();
  saveNowAndThen();
  creatures = session->isPlaying ? owned : slotCount;
}

// Whatever way led out of an activity, nothing of it comes along.
void obj_CTRL_persistent::endActivities()
{
  const Room* here = &stage->room();
  if (here != &room_SelectTraining && here != &room_Training) session->training.reset();
  if (here != &room_Battle) session->gauntlet.reset();
  if (here != &room_Battle && here != &room_Infinity_PitStop) session->endless.reset();
  if (!isPartOfDungeon(*here)) session->dungeon.reset();
  if (here == &room_MainRoom) stage->forgetRooms(); // no map waits for somebody who has gone home
}
