#include "modes/gauntlet.h"

#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/signs/signs.h"
#include "art/signs/tiles.h"
#include "art/signs/tokens.h"
#include "battle/screen/room.h"
#include "data/pictures/backdrops.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "data/rooms/battle.h"
#include "data/rooms/modes.h"
#include "data/sounds/battle_tracks.h"
#include "data/sources.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "modes/challenge_medal.h"
#include "modes/lobby.h"
#include "stage/painter.h"
#include "state/growth.h"

using namespace art;

namespace {

constexpr double experienceBoost = 1.5;

void award(const Challenge& challenge)
{
  save->Money += challenge.reward;
  save->medal[challenge.id] = true;
  if (challenge.SpXpReward != Family::None)
    familyPoints(save->active(), challenge.SpXpReward) += challenge.SpXpMultiplier;
}

// Pays the reward when it opens. The fights have been paid for one by one.
struct obj_Win_Lose_CHALLENGE : Kind<obj_Win_Lose_CHALLENGE, battle::obj_Win_Lose_HUD> {
  void onStep() override;

private:
  void pay() override;
  void drawOutcome(Painter&) const override;
  void drawFoes(Image&) const;
  void drawReward(Painter&) const;

  static constexpr int medalComes = 70; // steps
  const Gauntlet run = *session->gauntlet;
  const Challenge& challenge = run.challenge;
  const bool isFirstMedal = !challenge.isWon();
};

void obj_Win_Lose_CHALLENGE::pay()
{
  gain = run.gain, levelBefore = run.levelBefore, xpBefore = run.xpBefore;
  more = run.found;
  std::erase_if(more, [](const battle::Found& f) { return f.item == challengePrize; }); // has its own place
  session->gauntlet.reset();
  if (session->Win) award(challenge);
  if (save->ExtraVAR[Spare::NoAutosave] == 0) SaveGame();
}

void obj_Win_Lose_CHALLENGE::onStep()
{
  obj_Win_Lose_HUD::onStep();
  if (session->Win && age == medalComes) PlaySoundFX(snd_Give_Item);
}

void obj_Win_Lose_CHALLENGE::drawOutcome(Painter& painter) const
{
  Image& view = painter.picture();
  write(view, column, window.y + 44, fitted(challenge.title, columnWidth), asLevel);
  drawFoes(view);
  if (session->Win) return drawReward(painter);
  write(view, column, window.y + 88,
        fitted("Stopped by " + battle::nameInFight(session->battle->opponent) + ".", columnWidth));
  Creature evolved = save->active();
  evolved.EvoStage++;
  writeParagraph(view, column, window.y + 102, columnWidth, hint(challenge.admits(evolved)), asLabel, 11);
}

// Those beaten are ticked off; those not reached stay shapes.
void obj_Win_Lose_CHALLENGE::drawFoes(Image& view) const
{
  for (int i = 0; i < int(challenge.foes.size()); i++) {
    art::Box cell{column + i * 24, window.y + 55, 24, 26};
    int species = challenge.foes[size_t(i)].species;
    bool isBeaten = i < run.fightsWon;
    if (i > run.fightsWon) drawCell(view, cell, silhouette(speciesShape(species), rim), 0, Cell::Empty);
    else drawCell(view, cell, speciesIcon(species));
    if (i <= run.fightsWon && age > 6 + i * 4)
      drawOutlinedSign(view, cell.x + 13, cell.y + 16, isBeaten ? "check" : "cross",
                       isBeaten ? metColour : notMetColour, night);
  }
}

void obj_Win_Lose_CHALLENGE::drawReward(Painter& painter) const
{
  Image& view = painter.picture();
  auto strip = [&](int x, std::string_view name, int amount, int from) {
    drawStrip(view, {x, window.y + 86, 106, 17});
    write(view, x + 18, window.y + 91, name, asLabel);
    if (age > from) write(view, x + 102, window.y + 91, counted(amount, from), asValue);
  };
  strip(column, "Bits", challenge.reward, 20);
  drawToken(view, column + 4, window.y + 90, Token::Coin);
  if (Family family = challenge.SpXpReward; family != Family::None) {
    strip(column + 110, std::string(nameOf(family)) + " points", challenge.SpXpMultiplier, 40);
    drawTile(view, column + 112, window.y + 88, family);
  }
  if (age > 60) {
    const Image& prize = itemIcon(challengePrize);
    view.draw(prize, column + 108 - prize.width / 2, window.y + 117 - prize.height / 2);
    write(view, column + 122, window.y + 114, findItem(challengePrize)->name);
  }
  if (age < medalComes) return;
  double size = std::max(1., 2.5 - (age - medalComes) * 0.3);
  painter.sprite(medalOf(challenge, true), 0, column + 17, window.y + 134, {size, size});
  writeParagraph(view, column + 39, window.y + 128, 40, isFirstMedal ? "A new medal!" : "Won again", asLevel, 11);
}

// Tells between the plates how far the gauntlet has come.
struct obj_Desafio_CTRL : Kind<obj_Desafio_CTRL> {
  int fights = 1, won = 0;
  obj_Desafio_CTRL() { pinned = true, depth = -500; }
  void onDraw(Painter& painter) const override
  {
    drawProgress(painter.picture(), "Fight " + std::to_string(won + 1) + " of " + std::to_string(fights));
  }
};

const Guest inBattle(room_Battle, [] {
  if (!session->gauntlet || session->gauntlet->challenge.foes.size() == 1) return;
  auto& progress = create<obj_Desafio_CTRL>(0, 0);
  progress.fights = int(session->gauntlet->challenge.foes.size());
  progress.won = session->gauntlet->fightsWon;
});

void afterFight(bool isWon);

void startFight(const Gauntlet& run)
{
  const Challenge& challenge = run.challenge;
  bool isLast = run.fightsWon + 1 == int(challenge.foes.size());
  startBattle({.opponent = challenge.opponent(run.fightsWon),
               .BattleBG = BG_challenge,
               .BattleMusic = pick<SoundRef>({BGM_Chall01, BGM_Chall02, BGM_Chall03, BGM_Chall04}),
               .Start_Battle_Cond = challenge.rule.own,
               .BtlIniExtraCOND = challenge.rule.foes,
               .keepsConditions = true,
               .Terrain = challenge.rule.field,
               .SpBattleXPBoost = experienceBoost,
               .isChallenge = true,
               .fightsInRow = int(challenge.foes.size()),
               .prize = isLast ? challengePrize : 0,
               .PreviousRoom = room_Select_Challenge,
               .afterwards = afterFight,
               .reward = isLast ? [&challenge] { award(challenge); } : std::function<void()>()});
}

void afterFight(bool isWon)
{
  if (!session->gauntlet) return battle::leaveBattle();
  Gauntlet& run = *session->gauntlet;
  battle::Gain gain = battle::payGains(*session->battle, isWon);
  run.gain.xp += gain.xp;
  run.gain.levels += gain.levels;
  run.gain.keplarLevels += gain.keplarLevels;
  for (const battle::Found& find : oldest<battle::obj_Battle_CTRL>()->found) addTo(run.found, find);
  run.fightsWon += isWon;
  if (isWon && run.fightsWon < int(run.challenge.foes.size())) startFight(run);
  else create<obj_Win_Lose_CHALLENGE>(90, 67);
}

}

bool startGauntlet(const Challenge& challenge)
{
  const Creature& own = save->active();
  if (!isFitToEnter() || exists<obj_Transition>()) return false;
  if (!challenge.admits(own)) {
    warn(21, '"' + challenge.restriction.text + '"');
    return false;
  }
  if (!payFee(challenge.fee)) return false;
  session->gauntlet = std::make_shared<Gauntlet>(Gauntlet{challenge, own.level, own.xp});
  startFight(*session->gauntlet);
  return true;
}
