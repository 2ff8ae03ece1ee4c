// The battle room: from the countdown to the banner at the end.
#include "battle/screen/room.h"

#include "art/easel.h"
#include "art/letters/big_words.h"
#include "art/letters/tubes.h"
#include "art/text/writing.h"
#include "battle/ally.h"
#include "battle/equipment.h"
#include "battle/opponents.h"
#include "battle/rewards.h"
#include "battle/screen/auras.h"
#include "battle/screen/backdrop.h"
#include "battle/screen/effects.h"
#include "battle/screen/looks.h"
#include "battle/support.h"
#include "data/pictures/backdrops.h"
#include "data/rooms/battle.h"
#include "data/rooms/home.h"
#include "data/sounds/battle.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/common.h"
#include "data/sounds/menus.h"
#include "frame/clock.h"
#include "frame/dialogue.h"
#include "frame/motion.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/discovery.h"
#include "state/save.h"

#include <cmath>
#include <map>

std::string whyNoBattle()
{
  const Creature& own = save->active();
  if (!own.isCreature()) return own.isEgg() ? "An egg cannot fight." : "You have no creature to fight with.";
  if (own.hp < 1) return own.VekkName + " is worn out and needs rest at home.";
  return "";
}

bool startBattle(BattleRequest request)
{
  if (!whyNoBattle().empty() && !request.isInfinityMode && !request.isChallenge) return false;
  bool goesOn = &stage->room() == &room_Battle;
  if (!goesOn && !RoomTransition(Curtain::Action, room_Battle)) return false;
  if (goesOn) {
    if (auto* leader = oldest<battle::obj_Battle_CTRL>()) request.DropAmount = leader->DropAmount;
    stage->enter(room_Battle);
    if (session->battle) request.PreviousRoom = session->battle->PreviousRoom;
  }
  if (!request.BattleMusic) request.BattleMusic = pick<SoundRef>({BGM_Battle01, BGM_Battle02, BGM_Battle03});
  battle::settleOpponent(request);
  discover(request.opponent.vekk, Discovery::Seen);
  session->Win = false;
  session->battle = std::make_shared<const BattleRequest>(std::move(request));
  return true;
}

namespace battle {

namespace {

constexpr int releaseStep = 80;

struct obj_Battle_BG : Kind<obj_Battle_BG> {
  obj_Battle_BG() { depth = 1'000'000; }
  void onDraw(Painter& painter) const override
  {
    SpriteRef chosen = session->battle->BattleBG;
    drawBackdrop(painter, backdropIn(*session->battle->PreviousRoom, chosen ? *chosen : bg_Btl_Village_Origins),
                 atNight, fight->age);
  }

private:
  bool atNight = ::isNight(); // as on the land; some fighters know an earlier night
};

}

// ---- the leader -----------------------------------------------------------------------------------------------------

void obj_Battle_CTRL::onCreate()
{
  const Creature &own = save->active(), &other = request->opponent;
  now.begin(own.isCreature() ? own.vekk : Id(1), own.Skin, other.vekk, other.Skin);
  now.player->embody(own, other);
  now.opponent->embody(other, own);
  weigh();
  now.player->charge(session->nextFight.special);
  now.handOverToPlayer();
  supportPlayer();
  now.player->waiting = now.opponent->waiting = true;
  if (other.vekk == 777) callAlly();
  afflicts = 30;
  for (Fighter* fighter : {now.player.get(), now.opponent.get()}) {
    const Creature& creature = fighter->player ? own : other;
    Id form = formInFight(creature);
    forms[fighter->player ? 0 : 1] = form == creature.vekk ? fighter->id : form;
    if (form != creature.vekk) evolves = 35;
    if (shinesInFight(creature)) create<obj_EvoMidBattle_FX>(fighter->x, fighter->y);
  }
}

void obj_Battle_CTRL::weigh()
{
  now.player->weighAgainst(now.opponent->who);
  now.opponent->weighAgainst(now.player->who);
  Strength& strength = now.player->strength;
  settleStrength(*now.opponent, *request);
  double luck = beginnersLuck(*request);
  now.player->might *= luck, now.opponent->might /= luck;
  const BaseStats& eaten = session->nextFight.percent;
  auto factor = [&](int percent, Knack knack) {
    return 1 + (percent + leaderBonus(knack, now.player->who, now.opponent->who)) / 100;
  };
  strength.attack *= factor(eaten.attack, Knack::Attack);
  strength.specialAttack *= factor(eaten.specialAttack, Knack::SpecialAttack);
  strength.defence *= factor(eaten.defence, Knack::Defence);
  strength.specialDefence *= factor(eaten.specialDefence, Knack::SpecialDefence);
}

void obj_Battle_CTRL::startCondition()
{
  if (request->keepsConditions)
    now.player->always = request->Start_Battle_Cond, now.opponent->always = request->BtlIniExtraCOND;
  now.player->fallIll(request->Start_Battle_Cond);
  now.opponent->fallIll(request->BtlIniExtraCOND);
}

// For this fight only: the creature itself stays what it is.
void obj_Battle_CTRL::evolve()
{
  Fighter* both[] = {now.player.get(), now.opponent.get()};
  for (int i : {0, 1}) {
    if (forms[i] == both[i]->id) continue;
    both[i]->evolve(forms[i]);
    both[i]->shout(1);
    discover(forms[i], i == 0 ? Discovery::Registered : Discovery::Seen);
  }
  weigh();
  for (Fighter* fighter : both) {
    fighter->might *= forceInForm(fighter->who);
    Strength &all = fighter->strength, more = armourOf(fighter->equipment, all, save->PlayerLv);
    all.attack += more.attack, all.specialAttack += more.specialAttack;
    all.defence += more.defence, all.specialDefence += more.specialDefence;
  }
}

void obj_EvoMidBattle_FX::onStep()
{
  if (age++ == 0) PlaySoundFX(snd_EvoSoundFX);
  if (age > 50) remove();
}

void obj_EvoMidBattle_FX::onDraw(Painter& painter) const
{
  constexpr int change = 35;
  double glow = age < change ? age / double(change) : (50 - age) / 15., half = 6 + 34 * std::min(1., age / 30.);
  for (int i = 0; i < 5; i++) { // a column of light, brightest in the middle
    double wide = half * (1 - i * 0.12);
    Colour light = Colour(std::clamp(glow, 0., 1.) * (i == 4 && age > change - 6 ? 255 : 60)) << 24 | 0xfff8d8;
    painter.box4({x - wide, 0, x + wide, floorLine}, light & 0x40ffffff, light & 0x40ffffff, light, light);
  }
  painter.ellipse({x - half * 1.2, floorLine - 5, x + half * 1.2, floorLine + 4}, Colour(glow * 150) << 24 | 0xffffff);
}

void obj_Battle_CTRL::onStep()
{
  now.step();
  if (request->Terrain != now.field && request->Terrain != plain) now.spread(request->Terrain);

  const Fighter* opens = now.player->opening ? now.player.get() : now.opponent->opening ? now.opponent.get() : nullptr;
  if (opens && !exists<obj_Ultimate_FX>())
    create<obj_Ultimate_FX>(opens->x, opens->y).Target = now.player->opening ? now.player : now.opponent;
}

double obj_Battle_Camera::heightOf(const Instance& followed) const
{
  constexpr double half = viewHeight / 4., sole = 6;
  const auto& fighter = static_cast<const Fighter&>(followed);
  double raised = fighter.sprite->origin.y * 0.85; // heads, arms and wings reach so high above the feet
  double height = std::min(fighter.middle() + fighter.camera / 2, fighter.y + std::max(half - raised, sole - half));
  return height + 2 * std::min(0., fighter.vspeed); // ahead of whoever leaps, or it would fall behind
}

// How far it looks past a wall, where the land goes on: whoever is driven there keeps wings and tail in view.
double obj_Battle_Camera::aside() const
{
  constexpr double margin = 5;
  double left = viewWidth, right = 0;
  for (const Fighter* fighter : {fight->player.get(), fight->opponent.get()}) {
    if (!fighter->sprite) return 0;
    const ::Frame& picture = fighter->sprite->picture(0);
    double behind = fighter->sprite->origin.x - picture.left + margin;
    double ahead = picture.image.width + 2 * margin - behind;
    bool looksLeft = fighter->facing < 0;
    left = std::min(left, fighter->x - (looksLeft ? ahead : behind));
    right = std::max(right, fighter->x + (looksLeft ? behind : ahead));
  }
  double least = right - viewWidth, most = left;
  return least > most ? (least + most) / 2 : std::clamp(0., least, most);
}

void obj_Battle_Camera::choose()
{
  Ref<Fighter> opens = fight->player->opening     ? fight->player
                       : fight->opponent->opening ? fight->opponent
                                                  : Ref<Fighter>();
  if (opens && !follow) x = opens->x, y = heightOf(*opens); // at once: on the way there nobody would be in view
  if (opens) { // the land ends a little beyond the walls
    x = std::clamp(x, viewWidth / 8., viewWidth * 7 / 8.);
    y = std::clamp(y, viewHeight / 8., viewHeight * 7 / 8.);
  }
  if (!opens && follow) x = viewWidth / 2., y = viewHeight / 2.;
  constexpr double aboveTalk = 38;
  shift += (aside() - shift) / 8;
  drop += ((exists<obj_Text>() ? aboveTalk : 0) - drop) / 8;
  if (!opens) x += shift, y += drop;
  follow = opens.get();
  zoom = opens ? 2 : 1;
}

void obj_Battle_CTRL::onStepEnd()
{
  save->active().hp = now.player->hp;
  if (now.isOver) return;
  bool isWon = now.opponent->hp <= 0, isLost = now.player->hp <= 0;
  if (!isWon && !isLost) return;
  for (Fighter* fighter : {now.player.get(), now.opponent.get()}) fighter->turnBack(); // who falls, falls as himself
  if (isWon && !isLost && refusesToLose(*now.opponent)) return;
  now.isOver = true;
  session->Win = isWon && !isLost;
  create<obj_Battle_Finish>(viewWidth / 2., 126);
}

void obj_Battle_CTRL::onRoomEnd()
{
  Creature& own = save->active();
  own.hp = std::clamp(std::ceil(now.player->hp), 0., own.maxhp); // who is left standing can fight on
  for (SoundRef track :
       {request->isInfinityMode ? SoundRef(none) : request->BattleMusic, SoundRef(BGM_Win), SoundRef(BGM_Lose)})
    audio->stop(track);
}

// ---- the countdown --------------------------------------------------------------------------------------------------

void drawBand(Image& view, int middle, int height)
{
  for (int x = 0; x < viewWidth; x++) {
    int top = middle - height / 2 + (x - viewWidth / 2) / 24;
    art::shade(view, {x, top, 1, height}, rgb(0x1b2458), 0.78);
    if (height < 4) continue;
    for (int edge : {top, top + height - 2}) view.fill(x, edge, 1, 2, art::gold);
    for (int edge : {top - 1, top + height}) view.fill(x, edge, 1, 1, art::night);
  }
}

void obj_Battle_Countdown::onStep()
{
  age++;
  if (age == 20 || age == 35 || age == 50) PlaySoundFX(snd_CountDown_Beep);
  if (age == 65) PlaySoundFX(snd_CountDown_Go);
  if (age < releaseStep) return;
  fight->player->waiting = fight->opponent->waiting = false;
  remove();
}

// Pictures are painted when first shown. While the countdown runs there is time for those that the fight will need.
static void prepare(int turn)
{
  const Fighter& fighter = turn % 2 ? *fight->player : *fight->opponent;
  turn /= 2;
  for (const char* pose : {"walk", "atk01", "atk02", "jump", "dmg", "block", "atkSP"}) {
    const Sprite& sprite = pictureOf(fighter.id, fighter.skin, pose);
    if (turn < sprite.frames) {
      sprite.picture(turn);
      return;
    }
    turn -= sprite.frames;
  }
}

void obj_Battle_Countdown::onDraw(Painter& painter) const
{
  for (int i : {0, 1}) prepare(age * 2 + i);
  int height = std::min({age * 5, 64, (releaseStep - age) * 12});
  if (height < 2) return;
  drawBand(painter.picture(), 124, height);
  if (height < 60) return;
  for (int x : {149, 389}) art::writeTitle(painter.picture(), x, 119, "Get ready", {.align = art::Centre});
  if (age < 20) return;
  constexpr std::string_view words[] = {"3", "2", "1", "GO!"};
  int beat = std::min((age - 20) / 15, 3), since = age - 20 - beat * 15;
  double size = since < 4 ? 1.5 - since * 0.125 : 1;
  painter.sprite(art::bigWord(words[beat], 1.3), 0, 269, 125, {size, size});
}

// ---- a special begins -----------------------------------------------------------------------------------------------

void obj_Ultimate_FX::onStep()
{
  if (age++ == 0) PlaySoundFX(snd_Charge02);
  if (!Target || !Target->opening) return remove();
}

// Darkness with rays of light that run towards the fighter.
void obj_Ultimate_FX::onDraw(Painter& painter) const
{
  if (!Target) return;
  constexpr Box everything{-viewWidth, -viewHeight, 2 * viewWidth,
                           2 * viewHeight}; // the camera may look past the walls
  painter.box(everything, Colour(std::min(190, age * 40)) << 24 | 0x0a0c30);
  art::Ramp ramp = rampOf(findSpecies(Target->id) ? findSpecies(Target->id)->element : Element::Neutral);
  double centreY = Target->middle();
  for (int i = 0; i < 26; i++) {
    double angle = i * 2.4 + i % 3, far = 150 - (age * 7 + i * 37) % 120, length = 12 + i % 4 * 6;
    for (double step = 0; step < length; step += 0.7) {
      double x = Target->x + std::cos(angle) * (far + step), y = centreY + std::sin(angle) * (far + step) * 0.8;
      Colour tone = art::colour(ramp, step < length / 3 ? art::Highlight : art::Light);
      painter.box({x, y, x + 1, y + 1}, tone);
    }
  }
  art::elements::drawGathering(brushAt(painter, Target->x, centreY), castOf(*Target, age), 50 + Target->tall() / 2);
  if (age < 3 && !wantsLessMotion()) painter.box(everything, 0xc0ffffff);
}

// ---- the end --------------------------------------------------------------------------------------------------------

// Some stay in their greater form, at home and in the next fights, until they lose one.
static void keepForm()
{
  Id& own = save->active().vekk;
  own = usualFormOf(own);
  if (session->Win && usualFormOf(fight->player->id) == own) own = fight->player->id;
}

namespace {

struct Gains final : Unclaimed {
  void claim() const override
  {
    const BattleRequest& request = *session->battle;
    if (!request.isInfinityMode) payGains(request, session->Win);
    if (session->Win && request.reward) request.reward();
  }
};

}

void obj_Battle_Finish::onCreate()
{
  const BattleRequest& request = *session->battle;
  if (request.BattleMusic && (!request.isInfinityMode || !session->Win)) audio->stop(request.BattleMusic);
  PlaySoundFX(snd_EndBattle);
  for (Fighter* fighter : {fight->player.get(), fight->opponent.get()}) {
    fighter->always = Condition::None;
    fighter->cure();
    fighter->opening = false; // no close-up hides the fallen
  }
  if (session->Win) catchBreath();
  keepForm();
  payFinds(*oldest<obj_Battle_CTRL>());
  session->nextFight = {};
  if (request.isInfinityMode && session->Win) save->EnemiesDefeated++;
  if (request.IsGlitch) {
    save->GlitchesDerrotados++;
    save->RecompensaGlitch += 2000 * request.opponent.EvoStage;
  }
  gains = std::make_unique<Gains>();
}

constexpr int bannerLasts = 44; // steps

void obj_Battle_Finish::onStep()
{
  if (++age < bannerLasts) return;
  remove();
  gains.reset();
  for (Fighter* fighter : {fight->player.get(), fight->opponent.get()})
    if (fighter->state == special) fighter->enter(won); // a long one would rage on behind the result
  const auto& afterwards = session->battle->afterwards;
  if (afterwards) afterwards(session->Win);
  else create<obj_Win_Lose_HUD>(90, 67);
}

void obj_Battle_Finish::onDraw(Painter& painter) const
{
  int since = age - 6, height = std::min({since * 10, 64, (bannerLasts - age) * 14}); // the last blow is seen first
  if (height < 2) return;
  drawBand(painter.picture(), 126, height);
  double size = since < 7 ? 2 - since * 0.14 : 1;
  if (height > 40) painter.sprite(art::bigWord(session->Win ? "KNOCK OUT!" : "KO!", 1), 0, 269, 126, {size, size});
}

}

// ---- the room -------------------------------------------------------------------------------------------------------

using namespace battle;

static void buildBattle()
{
  if (!session->battle) { // nobody has asked for this fight: a friendly one
    BattleRequest friendly{.opponent = wildOpponent(1, 1), .PreviousRoom = room_MainRoom};
    session->battle = std::make_shared<const BattleRequest>(std::move(friendly));
  }
  session->CanRecover = false;
  create<obj_Battle_CTRL>(0, 0);
  create<obj_Temporeal>(0, 0);
  create<obj_Battle_BG>(0, 0);
  create<obj_Auras>(0, 0).meetsBoss = !session->battle->opponent.vekk.isWhole() || meetsNamedBoss(*session->battle);
  create<obj_Battle_Camera>(viewWidth / 2., viewHeight / 2.);
}

static void openBattle()
{
  const BattleRequest& request = *session->battle;
  for (const Fighter* fighter : {fight->player.get(), fight->opponent.get()})
    create<obj_summonFX>(fighter->x, fighter->y);
  audio->pauseAll();
  audio->stop(BGM_BattleSelection_Screen);
  if (save->music && request.BattleMusic)
    audio->isPlaying(request.BattleMusic) ? audio->resume(request.BattleMusic) : audio->loop(request.BattleMusic);
  PlaySoundFX(snd_Summon);
  if (save->ExtraVAR[Spare::NoAutosave] == 0) SaveGame();
}

template <int id> static void numbered(obj_Command_Button& button) { button.setCommand(id); }

const Room room_Battle = define<room_Battle>(
    {.pieces = {at<obj_Command_Button>(0, 0, numbered<1>), at<obj_Command_Button>(0, 0, numbered<2>),
                at<obj_Command_Button>(0, 0, numbered<3>), at<obj_Command_Button>(0, 0, numbered<4>),
                at<obj_BLOCK_button>(0, 0), at<obj_Battle_Plates>(0, 0), at<obj_Battle_Countdown>(0, 0)},
     .build = buildBattle,
     .start = openBattle});
