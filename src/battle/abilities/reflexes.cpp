// Abilities that answer to low health, to hits, to the guard and to time.
#include "battle/abilities/leftovers.h"
#include "battle/abilities/signs.h"
#include "battle/abilities/summoned.h"
#include "state/session.h"

#include <algorithm>
#include <cmath>

namespace battle {
// clang-format off

static bool isInPinch() { return me->health() <= .3; }
static bool guardsInTouch() { return me->state == guard && touchesFoe(); }
static bool firstHasStaggered() { return me->state == first && blow->staggers; }

static void scrape() {
  if (!guardsInTouch()) return;
  harm({.05, 1, 10}, unseen);
  show("spr_DataLoss", foe->x + between(-8, 8), foe->middle() + between(-8, 8));
}

// However weak, it throws whom no armour holds.
static void slipOnDropping() {
  blow->critical = false;
  blow->staggers |= foe->armour < 0 && foe->state != held && foe->state != special;
}

static void setArmour(int hits) {
  if (me->armour != hits) me->armour = hits, tell();
}

// ---- dodges --------------------------------------------------------------------------------------------------------

static bool isThreatened() {
  for (Strike kind : {Strike::hit, Strike::shot, Strike::stream})
    for (Attack* a : theirs(kind))
      if (!a->isOfSpecial() && gap(*a) < 140) return true;
  return false;
}

// Leaves a doll behind and is above the foe, at that y.
static bool slipsAway(double y) {
  bool isAble = me->state < jump || (me->state >= first && me->state < special);
  if (!isAble || !isThreatened() || !oneIn(7)) return false;
  leaveDecoy(*me);
  PlaySoundFX(snd_smoke);
  me->enter(jump);
  me->mayJump = true;
  me->vspeed = 0;
  me->x = foe->x, me->y = y;
  tell();
  return true;
}

static void fadeFromBlows() {
  bool strikes = foe->state == first || (foe->state == second && !theirs(Strike::hit).empty());
  bool isAble = me->state < jump || (me->state > first && me->state < ability && me->state != second);
  if (!strikes || !isAble || foe->frame >= 4 || gap() >= 140) return;
  int left = me->state == rest ? int(me->timer) : 0;
  perform();
  me->restLeft = left; // with a new rest each time it would never strike back
  me->mayJump = false;
  me->shout(2);
}

static bool isOfBomb() { return blow->attack.strike == Strike::bomb || blow->attack.strike == Strike::burst; }

// ---- the guard -----------------------------------------------------------------------------------------------------

static bool steersShots() {
  if (me->state != guard) return false;
  bool steers = false;
  for (Attack* shot : mine(Strike::shot))
    if (!shot->isOfSpecial()) shot->moveTowards(foe->x, foe->middle(), 10), steers = true;
  if (steers && firstTime()) markTarget();
  if (steers) tell();
  return steers;
}

// A bomb leaves a blast, and a blast that is about to die down flares up again.
static void prolongSurges() {
  constexpr int flaresUp = 3, diesDown = 17;
  if (me->state != guard) return;
  for (Attack* surge : surges()) {
    if (surge->strike == Strike::bomb) surge->with.bursts = true, tell();
    else if (surge->age == diesDown) surge->age = flaresUp, mendShield(-1);
  }
}

// ---- time ----------------------------------------------------------------------------------------------------------

enum Calm { unchanged, dawns, fades };

// Three seconds unhurt bring ten golden ones. The count rises while it waits, and is below 0 while it shines.
static Calm keepCalm() {
  constexpr int waits = 90, lasts = 300;
  double& count = me->gift.count;
  if (count < 0) return ++count == 0 ? fades : unchanged;
  count = me->isHurt() ? 0 : count + 1;
  if (count < waits) return unchanged;
  count = 1 - lasts;
  shine(lasts);
  return dawns;
}

static void swingMoods() {
  constexpr Share more{2, 2, 200};
  if (++me->gift.count >= 150) {
    me->gift.count = 0;
    keepAt(Atk, me->extra.attack + more.of(untrained(*me, Atk)));
    keepAt(SpAtk, me->extra.specialAttack + more.of(untrained(*me, SpAtk)));
    me->gift.rose |= Atk | SpAtk;
  }
  if (me->isHurt() && me->extra.attack > 0) drop(Atk | SpAtk), me->gift.count = 0;
}

static void coilSerpent() {
  if (me->state == first && me->frame < 1 && gap() > 120 && !hasCompanion()) perform();
  if (!me->isHurt()) return;
  for (Attack* aura : followers()) {
    for (int i = 0; i < 6; ++i) healingSphere(at(*aura));
    PlaySoundFX(snd_Generic_Magic01);
    aura->remove();
  }
}

std::vector<Ability> reflexes()
{
  return {
    // ---- when health runs low
    {"Burning Spirit", {3, 4, 4.1, 5, 32, 34, 34.1, 367, 516, 596, 739, 773}, "Its Sp.Attack rises when its HP runs low.",
     {.step = [] { if (isInPinch() && firstTime()) raise(SpAtk, {5, 5, 5000}); }}},
    {"Warrior's Fervor", {7, 23, 64, 66, 139, 524, 714, 761, 762}, "Its Attack rises when its HP runs low.",
     {.step = [] { if (isInPinch() && firstTime()) raise(Atk, {5, 5, 5000}); }}},
    {"Iron Hide", {31, 569, 695}, "Its Defense rises when its HP runs low.",
     {.step = [] { if (isInPinch() && firstTime()) raise(Def, {5, 5, 5000}); }}},
    {"Power Overdrive", {42, 385}, "When its HP runs low, it gives up much Defense for much Attack.",
     {.step = [] { if (isInPinch() && firstTime()) raise(Atk, {12, 12, 1200}), lower(Def, {12, 12, 1200}); }}},
    {"Advent of the Ancient Angel", {351},
     "When its HP runs low, it gives up much Defense and Sp.Defense to win back a quarter of its HP.",
     {.step = [] {
        if (!isInPinch() || !firstTime()) return;
        for (Stat stat : {Def, SpDef}) change(*me, stat, -Share{12, 12, 1200}.of(present(*me, stat)));
        heal({25, 35, 3450}); }}},
    {"Stamina Boost", {463},
     "Below half its HP it gives up a little Defense and Sp.Defense. For that it moves faster, recovers twice as fast "
     "and lands far more critical hits.",
     {.step = [] {
        if (me->health() >= .5 || !firstTime()) return;
        me->gift.count = 1; // its moves go by that
        lower(Def | SpDef, {2, 2, 200});
        me->recovery = std::max(3, me->recovery / 2);
        me->focus = std::max(me->focus, 10.); }}},
    {"Berserker", {375, 438}, "With a fifth of its HP or less, it gains much Attack and Sp.Attack.",
     {.step = [] { if (me->health() <= .2 && firstTime()) raise(Atk | SpAtk, {15, 15, 1500}); }}},

    // ---- hits
    {"Feral Fury", {18, 21, 26, 35, 65, 220, 233, 515}, "Each critical hit on it adds a little Attack.",
     {.wasHit = [] { if (answersCritical()) raise(Atk, {4, 4, 400}); }}},
    {"Furious Shooter", {14, 50, 517, 699}, "Each critical hit on it adds a little Sp.Attack.",
     {.wasHit = [] { if (answersCritical()) raise(SpAtk, {4, 4, 400}); }}},
    {"Crybaby", {22}, "Each critical hit on it costs it a little Attack.",
     {.wasHit = [] { if (answersCritical()) lower(Atk, {3, 3, 300}); }, .isBurden = true}},
    {"Anarchist Soul", {730},
     "Each critical hit on it adds much Attack and Sp.Attack. After the first it ignores all commands but the guard "
     "and the special.",
     {.wasHit = [] { if (answersCritical()) raise(Atk | SpAtk, {10, 15, 8000}), me->deaf = true; }}},
    {"Byte Eater", {57, 136, 265}, "Its critical hits inflict Low Memory.",
     {.hasHit = [] { if (blow->critical) afflict(LowMemory, 1500); }}},
    {"Wind Rider", {306, 634, 636, 688, 724}, "Each hit that its first technique lands in mid-air adds a little Attack.",
     {.hasHit = [] { if (firstHasStaggered() && me->height() > 4) raise(Atk, {2, 2, 200}); }}},
    {"Warrior Spirit", {485}, "Each melee hit adds Attack and critical-hit chance, and costs a little Defense.",
     {.hasHit = [] {
        if (!firstHasStaggered() || (me->player && blow->ranged())) return;
        raise(Atk, {8, 8, 800});  lower(Def, {3, 3, 300});  sharpen(2); }}},
    {"Wyvern", {202}, "Hits of its first technique may add a little Sp.Attack. On the Draconic field they always do.",
     {.hasHit = [] { if (firstHasStaggered() && (on(draconic) || percent(40, 2))) raise(SpAtk, {2, 2, 300}); }}},
    {"Calming Force", {740, 741}, "Each hit that it lands drains a little of the foe's special gauge.",
     {.hasHit = [] { if (blow->staggers || blow->melee()) drain(2); }}},
    {"Dirty Accident", {33, 59, 440, 441, 442, 443, 444, 445},
     "When hurt, it leaves droppings that deal Sp.Attack damage to a foe who steps in.",
     {.step    = [] { if (begins(me->isHurt())) leaveDropping(); },
      .hitting = [] { if (blow->attack.name == dropping) slipOnDropping(); }}},
    {"Stunning Star", {38, 95, 113, 726}, "After a hit it may flash, which stuns the foe for a moment.",
     {.step = [] {
        bool isEnding = (me->state == first || me->state == second) && me->frame > me->length - 4;
        if (isEnding && isStaggered(*foe) && oneIn(10) && gap() <= 200) perform(), PlaySoundFX(snd_light); }}},
    {"Hypnotic Glare", {55}, "After a ranged attack at close range, its glare may stun the foe for a moment.",
     {.step = [] { if (me->state == second && me->made > 0 && oneIn(15) && gap() <= 150) perform(); }}},
    {"Onibi Manifestation", {53}, "It spends a short combo to call a fire spirit, which burns a foe who comes close.",
     {.step = [] {
        if (!foeIsOpen() || me->state >= jump || me->combo < 2) return;
        me->combo = 0, tell();
        if (!hasCompanion()) callFireSpirit(); }}},
    {"Serpent Cure", {358},
     "Far from the foe, its first technique raises a healing aura. When it is staggered, the aura bursts into "
     "healing spheres.",
     {.step = coilSerpent}},

    // ---- dodges and armour
    {"Substitution Jutsu", {27, 224, 641, 718}, "It may dodge an attack by swapping places with a decoy.",
     {.step = [] { slipsAway(me->y - foe->tall()); }}},
    {"Substitution Jutsu II", {195},
     "It may dodge an attack by swapping places with a decoy, and strike back from above with a Surge attack.",
     {.step = [] { if (slipsAway(110)) send(Strike::wave, room(me->x, 0)).weaker = 2; }}},
    {"Incorporeal Soul", {47, 106, 753}, "If it sees a blow coming while it is at ease, it fades and lets it pass.",
     {.step = fadeFromBlows}},
    {"Rearguard Resolve", {545},
     "Only bombs and specials can harm it in the first 5 seconds; then it loses some Defense and Sp.Defense.",
     {.step     = [] {
        if (firstTime()) flash(*me, true);
        if (since() == 150) lower(Def | SpDef, {7, 7, 700}); },
      .beingHit = [] { if (since() < 150 && !isOfBomb() && !blow->attack.isOfSpecial()) blow->misses = true, tell(); }}},
    {"Terabyte Size", {323, 651, 751}, "It is so massive that hits cannot stagger it.",
     {.step = [] { setArmour(50); }}},
    {"Immobility", {614}, "Melee attacks cannot stagger it, and others only when two strike at once.",
     {.step = [] { setArmour(theirs(Strike::hit).empty() ? 0 : 100); }}},

    // ---- touch
    {"Static", {28}, "A foe who touches it may be paralysed.",
     {.step = [] { if (touchesFoe() && oneIn(100)) afflict(Paralysis); }}},
    {"Flaming Body", {37, 80, 232, 589}, "A foe who touches it may be burned.",
     {.step = [] { if (touchesFoe() && oneIn(120)) afflict(Burn); }}},
    {"Cold Body", {84, 115, 669}, "A foe who touches it while it shields may freeze.",
     {.step = [] { if (guardsInTouch() && !me->has(Freeze) && oneIn(60)) afflict(Freeze, 0, overAny); }}},
    {"Sharp Edge", {58, 69, 144, 595, 784, 785}, "A foe who touches it while it shields takes damage.",
     {.step = scrape}},
    {"Razor Edge Skin", {376, 786}, "A foe who touches it while it shields takes damage, and its Shield gauge lasts longer.",
     {.step = [] { scrape(), easeGuard(1.2); }}},

    // ---- the guard
    {"Security Protocol", {6, 39, 112, 146, 225, 230, 312, 404, 436, 594, 605, 738, 774},
     "Blocking drains much less of its Shield gauge.",
     {.step = [] { easeGuard(1.2); }}},
    {"God's Shield", {776},
     "Each hit that it blocks refills its Shield gauge, and against Dark-family or Pitch Black foes a little of its "
     "special gauge.",
     {.beingHit = [] {
        if (!blow->guarded) return;
        mendShield(30);
        if (isOf(*foe, Family::Dark) || isOf(*foe, Element::PitchBlack)) charge(10); }}},
    {"Lock-on Radar", {352}, "While it shields, its shots home in on the foe.",
     {.step = [] { steersShots(); }}},
    {"Aerial Aim", {547}, "While it shields in mid-air, its shots home in on the foe and it sinks slowly.",
     {.step = [] { if (!me->onFloor() && steersShots()) me->vspeed = -me->gravity / 2; }}},
    {"Extended Destruction", {355, 360}, "While it shields, the blasts of its bombs keep burning, at a small cost of Shield.",
     {.step = prolongSurges}},

    // ---- conditions and food
    {"Freezing Aura", {8, 48, 205, 415, 426, 755}, "Its Sp.Attack rises when the foe first freezes.",
     {.step = [] { if (foe->has(Freeze) && firstTime()) raise(SpAtk, {8, 8, 4000}); }}},
    {"Pure Body", {25, 568, 618}, "Sooner or later it shakes off its conditions by itself.",
     {.step = [] { if (me->isIll() && oneIn(100)) getWell(); }}},
    {"Ocean Gift", {509}, "It washes its conditions off with a Surge attack, and heals a little as it does.",
     {.step = [] {
        bool isAble = me->state < jump || (me->isPinned() && me->has(Sleep));
        if (isAble && foe->state != special && getWell()) heal({10, 10, 1000}), perform(); }}},
    {"Herbivorous Strength", {421}, "A fruit eaten before the battle gives it much Defense and Sp.Defense.",
     {.step = [] { if (session->nextFight.fruit && firstTime()) raise(Def | SpDef, {15, 15, 1500}); }, .playerOnly = true}},

    // ---- fields
    {"Nimble Assassin", {61, 307, 432}, "Once it has set foot on the Natural field, every other hit is critical.",
     {.step = [] { if (on(natural) && firstTime()) sharpen(14); }}},
    {"Robotic Assassin", {781}, "Once it has set foot on the Industrial field, every other hit is critical.",
     {.step = [] { if (on(industrial) && firstTime()) sharpen(14); }}},
    {"Overgrowth", {593, 600, 626}, "Its Sp.Attack rises on the Greenhouse field.",
     {.step = [] { if (on(greenhouse) && firstTime()) raise(SpAtk, {5, 5, 500}); }}},
    {"Holy Dragon", {177}, "It gains much Sp.Attack on the Sacred field.",
     {.step = [] { if (on(sacred) && firstTime()) raise(SpAtk, {15, 5, 5000}); }}},
    {"Beast Cyclone", {380}, "On the Bestial field, its freezing attacks freeze the foe far more often.",
     {.step = [] {
        if (!on(bestial) || !firstTime()) return;
        for (auto source : {Fighter::fromBlows, Fighter::fromShots})
          if (me->carries[source] == Freeze) {
            me->carryOdds[source] = 50, tell();
            return flash(*me, true);
          } }}},
    {"Sovereign Presence", {381}, "It wipes the first field out, and gains a massive amount of Attack and Sp.Attack from it.",
     {.step = [] { if (!on(plain) && firstTime()) wipeField(), raise(Atk | SpAtk, {40, 40, 10000}); }}},
    {"Desert Hunter", {431}, "On the Arid field it digs its way to a distant foe and bursts out with a Surge attack."},
    {"Abyssal Trapper", {429}, "On the Aquatic field it dives its way to a distant foe and bursts out with a Surge attack."},
    {"Stony Stalker", {638}, "On the Stony field it digs its way to a distant foe and bursts out with a Surge attack."},
    {"Digging Blow", {579, 585}, "It may dig its way to a distant foe and burst out with a Surge attack."},

    // ---- as the fight goes on
    {"Predatory Instinct", {597}, "Its Attack grows as the foe's HP falls.",
     {.step = [] { keepAt(Atk, std::floor(15 * me->level * (foe->maxHp - foe->hp) / foe->maxHp)); }}},
    {"Trash Hoarder", {645, 750}, "Its Attack grows with every dropping that lies in the arena.",
     {.step = [] { keepAt(Atk, (inArena(dropping) + inArena("obj_PlatinumPoop")) * untrained(*me, Atk) * .02); }}},
    {"Terrible Stench", {359, 709}, "Its stench keeps dealing Sp.Attack damage to a foe close by.",
     {.step = [] { if (each(50, me->state != special)) reek(); }}},
    {"Storm Gazer", {665}, "Every 3 seconds a Surge attack storms round it.",
     {.step = [] { if (each(90)) send(Strike::wave, {0, 0}).weaker = 2; }}},
    {"Heat of the Battle", {644},
     "Every 4 seconds, and oftener on the Scorched field, it gains a little Attack and special gauge, and its second "
     "technique reaches farther.",
     {.step = [] {
        if (!each(on(scorched) ? 85 : 120)) return;
        charge(15);
        me->gift.count = std::min(me->gift.count + 2, 20.);
        raise(Atk, {me->player ? 2 : .2, 2, 200}); }}},
    {"Moody", {658, 746}, "Every 5 seconds it gains a little Attack and Sp.Attack. Being staggered takes it all away.",
     {.step = swingMoods}},
    {"Emotional Energy", {787}, "Now and then it gains Attack and Sp.Attack: the greater its friendship, the more.",
     {.step = [] {
        if (!each(100)) return;
        double friendship = std::max(0., me->who.Friendship);
        for (Stat stat : {SpAtk, Atk})
          change(*me, stat, std::floor(me->player ? 5 * friendship : between(me->level, 5 * me->level))); }}},
    {"Keen Destiny", {313},
     "After 3 seconds unhurt it shines for 10: its Sp.Attack rises, and both techniques recharge twice as fast.",
     {.step = [] {
        Calm calm = keepCalm();
        if (calm == dawns) keep(SpAtk, {10, 10, 10000}), me->readiness *= 2;
        if (calm == fades) drop(SpAtk), me->readiness /= 2; }}},
    {"Miraculous Body", {305},
     "After 3 seconds unhurt it is cured of its conditions and shines for 10, with more Sp.Attack and Sp.Defense.",
     {.step = [] {
        Calm calm = keepCalm();
        if (calm == dawns) {
          keep(SpAtk | SpDef, {10, 10, 10000});
          for (const Fighter::Illness& illness : me->illnesses) getWell(illness.what);
        }
        if (calm == fades) drop(SpAtk | SpDef); }}},
    {"Miasma Charge", {657, 657.1, 703}, "Its special gauge fills by itself, and faster on the Darkness field.",
     {.step = [] { if (since() >= 6) charge(on(darkness) ? .35 : .25); }}},
    {"Gauge Restraint", {185.1}, "Its special gauge drains slowly until it is full.",
     {.step = [] { if (me->gauge > 0 && me->gauge < 100) charge(-.1); }, .isBurden = true}},
    {"God's Will", {789, 790}, "Now and then it heals a little, as soon as it is not attacking.",
     {.step = [] { if (each(200, me->state < first)) heal({5, 5, 500}); }}},
  };
}

// clang-format on
}
