#include "battle/screen/looks.h"

#include "battle/ring.h"
#include "battle/screen/auras.h"
#include "data/rooms/battle.h"
#include "data/sounds/battle.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/common.h"
#include "player.h"

#include <gtest/gtest.h>

using namespace battle;

TEST(Looks, EverySortOfSpecialShowsAndStaysAboveTheFloor)
{
  Ring ring;
  for (int id : {82, 588, 634, 258, 3, 778, 303, 128, 151}) { // blows, breath, a beam, a pillar, blasts, a bomb
    ring.match(id, 1, 28, 1, 20, 1);
    Fighter& maker = *ring.now.player;
    maker.wearPicture();
    ring.now.opponent->x = maker.box().right + 40;
    ring.now.opponent->post = true;
    ring.now.startSpecial(maker);
    Image view(viewWidth, viewHeight);
    Painter painter(view, 0, 0);
    for (int step = 0; step < 200 && maker.state == special; ++step, ring.step())
      for (const Attack& a : all<Attack>())
        if (step % 4 == 0) drawAttack(painter, a);
    auto below = view.pixels.begin() + (int(floorLine) + 3) * viewWidth;
    auto isPainted = [](Colour pixel) { return pixel != 0; };
    EXPECT_GT(std::count_if(view.pixels.begin(), below, isPainted), 800) << id;
    EXPECT_EQ(std::count_if(below, view.pixels.end(), isPainted), 0) << id;
  }
}

TEST(Looks, AFightOpensWithFlashesAndTakesUpItsSounds)
{
  Player player;
  save->active() = challengeOpponent(3, 10);
  audio->loop(BGM_Battle01);
  audio->pause(BGM_Battle01);
  audio->play(snd_World_Battle_Start);
  ASSERT_TRUE(startBattle({.opponent = challengeOpponent(3, 10), .BattleMusic = BGM_Battle01}));
  ASSERT_TRUE(player.waitFor(room_Battle));
  for (SoundRef sound : {SoundRef(snd_World_Battle_Start), SoundRef(BGM_Battle01)})
    EXPECT_TRUE(audio->isPlaying(sound) && !audio->isPaused(sound)) << sound->name;
  EXPECT_TRUE(exists<obj_summonFX>());
  player.wait(30);
  EXPECT_FALSE(exists<obj_summonFX>());
}

TEST(Looks, ShotsAndBombsAreHeardWhereTheyBurst)
{
  struct {
    Strike strike;
    const char* look;
    SoundRef heard;
  } cases[] = {{Strike::shot, "spr_Ice03", snd_ice02},
               {Strike::shot, "spr_ball40", snd_Light_exp},
               {Strike::bomb, nullptr, snd_exp02}};
  Ring ring;
  for (auto [strike, look, heard] : cases) {
    ring.prepare(3, 1, 28, 1, 1);
    me = ring.now.player.get(), foe = ring.now.opponent.get();
    Attack& flying = makeLoose(strike, {0, 20}, {.look = look});
    audio->stopAll();
    flying.end();
    EXPECT_TRUE(audio->isPlaying(heard)) << heard->name;
  }
}

TEST(Looks, LowMemoryHangsTechniquesThatNobodyHasCommandedAndShowsIt)
{
  Ring ring;
  ring.match(28, 1, 28, 1, 40, 1);
  for (Fighter* f : {ring.now.player.get(), ring.now.opponent.get()}) f->hp = f->maxHp *= 100;
  for (int step = 0; step < 6000 && !exists<obj_Confused_FX>(); ++step) {
    if (!ring.now.opponent->isIll()) ring.now.opponent->fallIll(Condition::LowMemory);
    ring.step();
  }
  ASSERT_TRUE(exists<obj_Confused_FX>());
  EXPECT_TRUE(ring.now.opponent->isPinned());
}
