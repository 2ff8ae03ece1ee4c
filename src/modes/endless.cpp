#include "modes/endless.h"

#include "art/parts/window.h"
#include "battle/screen/room.h"
#include "data/items.h"
#include "data/pictures/backdrops.h"
#include "data/rooms/battle.h"
#include "data/rooms/modes.h"
#include "data/sounds/battle_tracks.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "modes/leaderboard.h"
#include "modes/lobby.h"
#include "modes/roster.h"
#include "stage/painter.h"
#include "state/inventory.h"
#include "state/save.h"

namespace {

constexpr int usualFee = 5000;
constexpr int choiceOfFoes = 6; // each wave brings one of the so many weakest that are left
constexpr int cleanWaves = 15; // after these, the foes' techniques carry a condition

// Tells between the plates how far the run has come, and before the fight what the last one has left.
struct obj_Infinity_CTRL : Kind<obj_Infinity_CTRL> {
  int wave = session->endless->InfinityWaves + 1;
  std::string finds = std::exchange(session->endless->finds, "");

  obj_Infinity_CTRL() { pinned = true, depth = -500; }
  void onDraw(Painter& painter) const override
  {
    drawProgress(painter.picture(), "Wave " + std::to_string(wave));
    if (!finds.empty() && exists<battle::obj_Battle_Countdown>())
      art::drawLabel(painter.picture(), viewWidth / 2, 62, finds, art::Gold);
  }
};

const Guest inBattle(room_Battle, [] {
  if (session->endless) create<obj_Infinity_CTRL>(0, 0);
});

Creature nextOpponent(EndlessRun& run)
{
  if (run.waiting.empty()) run.waiting = infinityRoster();
  auto chosen = run.waiting.begin() + randomWhole(0, std::min(choiceOfFoes, int(run.waiting.size())) - 1);
  Creature foe = infinity_call_opponent(*chosen, run.InfinityWaves);
  run.waiting.erase(chosen);
  if (run.InfinityWaves >= cleanWaves)
    foe.AtkFX = foe.SpAtkFX = int(pick({Condition::Burn, Condition::Freeze, Condition::Poison, Condition::Paralysis}));
  return foe;
}

SpriteRef hallOf(int wavesWon) // another one after each rest stop
{
  const SpriteRef halls[] = {bg_Btl_D_Dungeon11, bg_Btl_D_Dungeon07, bg_Btl_D_Dungeon12, bg_Btl_D_Dungeon10};
  return halls[size_t(wavesWon / WavesTilPrize) % std::size(halls)];
}

void takePrize()
{
  const Gift& gift = session->endless->gift;
  for (int i = 0; i < gift.count; i++) scr_itempick(gift.item);
  save->Money += bitsForEachWave * WavesTilPrize;
}

std::string findsOf(const battle::obj_Battle_CTRL& wave)
{
  std::string words;
  auto add = [&](std::string_view find) { words.append(words.empty() ? "Found: " : ", ").append(find); };
  for (const auto& found : wave.found) add(findItem(found.item)->name);
  if (wave.hasDataDropped) add("the data of " + wave.request->opponent.VekkName);
  return words;
}

struct Score final : Unclaimed {
  void claim() const override
  {
    const bool isWaveWon = exists<battle::obj_Battle_Finish>() && session->Win; // it counts when the banner has gone
    if (session->endless) enterScore(session->endless->InfinityWaves + isWaveWon);
  }
};

void afterWave(bool isWon)
{
  if (!session->endless) return battle::leaveBattle();
  if (!isWon) return endRun();
  EndlessRun& run = *session->endless;
  const auto& wave = *oldest<battle::obj_Battle_CTRL>();
  run.finds = findsOf(wave);
  run.DropAmount = wave.DropAmount;
  run.InfinityWaves++;
  if (!session->battle->reward) return startWave();
  takePrize();
  RoomTransition(Curtain::Back, room_Infinity_PitStop);
}

}

void openTower()
{
  if (save->InfinityFee <= 0) save->InfinityFee = usualFee;
  fillEmptyLeaderboard();
}

bool startEndlessRun()
{
  const double canHardlyStand = save->active().maxhp / 10; // as at home
  if (!isFitToEnter(canHardlyStand) || exists<obj_Transition>() || !payFee(save->InfinityFee)) return false;
  SoundRef track = pick<SoundRef>({BGM_Infinity_01, BGM_Infinity_02, BGM_Infinity_04});
  session->endless = std::make_shared<EndlessRun>(EndlessRun{.BattleMusic = track, .score = std::make_shared<Score>()});
  startWave();
  return true;
}

void startWave()
{
  EndlessRun& run = *session->endless;
  bool leadsToRest = (run.InfinityWaves + 1) % WavesTilPrize == 0;
  if (leadsToRest) run.gift = oneOf(restStopGifts());
  startBattle({.opponent = nextOpponent(run),
               .BattleBG = hallOf(run.InfinityWaves),
               .BattleMusic = run.BattleMusic,
               .isInfinityMode = true,
               .DropAmount = run.DropAmount,
               .PreviousRoom = room_Infinity_Mode,
               .afterwards = afterWave,
               .reward = leadsToRest ? takePrize : nullptr});
}

void endRun()
{
  create<obj_Leaderboards_HUD>(105, 30).enter(session->endless->InfinityWaves);
  session->endless.reset();
  if (save->ExtraVAR[Spare::NoAutosave] == 0) SaveGame();
}
