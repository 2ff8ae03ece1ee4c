// Abilities that bring shots, traps and companions into the fight, or start a move of their own.
#include "battle/abilities/leftovers.h"
#include "battle/abilities/summoned.h"
#include "battle/screen/room.h"
#include "data/pictures/summoned.h"

#include <cmath>
#include <utility>

namespace battle {
// clang-format off

static bool snaresFoe() { return percent(100. / 6, 2); }

static void passJudgment(Field field, const Sprite& bolt) {
  if (on(field) && percent(2) && surges().empty() && me->state != special) callLightning(bolt);
}

// Each once, when it is new.
static void enlargeSurges(double scale) {
  constexpr double largest = 3.2;       // as great as the blast of the mightiest special
  for (Attack* surge : surges())
    if (surge->age == 0 && scale > 1) surge->with.size = std::min(surge->with.size * scale, largest), tell();
}

// Its bomb is weighed by Attack, so the height tells in the blast that follows.
static void strikeFromOnHigh() {
  if (me->state != second || surges().empty()) return;
  for (Attack* surge : surges())
    if (surge->age == 0) surge->with.bursts = true, tell();
  keepAt(SpAtk, std::floor(5 * me->height()));
  enlargeSurges(std::clamp(me->height() / 150, 1., 3.));
}

static void purgeNearestShot() {
  Attack* nearest = nullptr;
  for (Attack* shot : theirs(Strike::shot))
    if (!shot->isOfSpecial() && gap(*shot) < (nearest ? gap(*nearest) : 180)) nearest = shot;
  if (!nearest || !percent(15)) return;
  show("spr_ItemFlare_FX", nearest->x, nearest->y);
  PlaySoundFX(snd_light);
  nearest->end();
  tell();
}

static void torment() {
  constexpr double comboFor[] = {3, 7, 12};     // the second crystal, the third, the fourth
  auto ring = followers();
  if (ring.empty()) return;
  if (firstTime()) ringFoe(*ring[0]), tell();
  if (ring.size() <= std::size(comboFor) && me->combo >= comboFor[ring.size() - 1]) callCrystal();
}

static void tearRift() {
  bool isDue = me->state == second && me->frame > 3 && me->frame <= 4;
  if (!isDue) me->gift.count = 0;
  else if (me->gift.count == 0 && percent(50) && inArena(portal) + inArena(rift) < 5) openPortal(), me->gift.count = 1;
}

static void grantWishes() {
  auto* leader = oldest<obj_Battle_CTRL>();
  if (!leader) return;
  bool hasDropped = std::exchange(me->gift.count, leader->DropAmount) < leader->DropAmount;
  if (hasDropped && since() > 1) send(Strike::wave, onFoe(0, 10));
}

static void celebrate() {
  auto* leader = oldest<obj_Battle_CTRL>();
  if (leader && Growth(foe->who.EvoStage) <= Growth::Rookie) leader->isDataSure = true, tell();
}

std::vector<Ability> summons()
{
  return {
    // ---- moves of their own
    {"Hit and Away", {251}, "While its HP is high, it slips away from a close foe behind a screen of smoke.",
     {.step = [] { if (me->health() >= .4 && gap() <= 30 && me->state == rest && me->onFloor()) perform(); }}},
    {"Dragon's Roar", {253, 525, 767},
     "After a hit it may roar, which stuns the foe for a moment. Dragon-family foes are not impressed.",
     {.step = [] {
        bool hasStruck = (me->state == first || me->state == second) && isStaggered(*foe);
        if (hasStruck && !isOf(*foe, Family::Dragon) && oneIn(15) && gap() <= 200) perform(); }}},
    {"Disintegration Roar", {346}, "It roars as the battle begins, and again from time to time, to inflict Data Loss.",
     {.step = [] { if (me->state < guard && --me->gift.count <= 0 && !foe->has(DataLoss)) perform(), me->gift.count = 300; }}},
    {"Desperado Shot", {350}, "It shoots each time it has been staggered.",
     {.step = [] { if (isStaggered(*me) && me->timer <= 2) perform(); }}},
    {"Samba Rhythm", {598}, "It spends a combo of five on a dance that stuns the foe for a moment.",
     {.step = [] { if (me->state < jump && me->combo >= 5) perform(), me->combo = 0; }}},
    {"Dirty Party", {539}, "When it staggers the foe, it scatters droppings that deal Sp.Attack damage when stepped in.",
     {.hasHit = [] {
        bool isAble = me->state < ability && me->state != guard && me->state != held && !me->isPinned();
        if (isAble && blow->staggers && blow->attack.strike != Strike::prop) perform(); }}},

    // ---- hits and combos
    {"Piercing Claw", {384, 403, 417, 418, 624}, "Its melee attacks go through the foe's Shield.",
     {.hitting = [] { if (blow->melee() && blow->guarded) blow->guarded = false, tell(); }}},
    {"Frozen Strike", {354}, "It spends a combo of five to freeze a staggered foe.",
     {.step = [] { if (foe->state == hurt && me->combo >= 5 && afflict(Freeze)) me->combo = 0; }}},
    {"Anger Point", {374, 527, 662, 687, 721, 732}, "The longer the combo that strikes it, the higher its critical-hit chance.",
     {.step = [] { if (foe->combo >= 1 && me->focus < foe->combo) sharpen(1); }}},
    {"Immense Power", {353}, "Each critical hit that it lands adds a huge amount of Sp.Attack.",
     {.hasHit = [] { if (answersCritical()) raise(SpAtk, {20, 20, 2000}); }}},
    {"Passionate Fighter", {592}, "Each critical hit that it lands adds a little Sp.Attack and critical-hit chance.",
     {.hasHit = [] { if (answersCritical()) raise(SpAtk, {2, 2, 200}), sharpen(.5); }}},
    {"Regal Blade", {356},
     "A melee hit on a foe under a condition cures that foe, and adds a huge amount of Attack. Its blows may come in "
     "bursts.",
     {.hasHit = [] {
        if (me->state != first || !blow->staggers || !foe->isIll()) return;
        foe->cure();
        show("spr_Heal_FX", foe->x, foe->middle());
        raise(Atk, {20, 20, 4500});
        answersCritical(); }}},
    {"Hellish Gunslinger", {378}, "Its shots may come in bursts, and may inflict Malware.",
     {.hasHit = [] { if (shotStaggers() && percent(20, 2)) afflict(Malware); }}},
    {"Sweet Voice", {599}, "Its song may put a staggered foe to sleep.",
     {.step = [] { if (isStaggered(*foe) && percent(10) && !surges().empty()) afflict(Sleep); }}},
    {"Tenacity", {535, 573, 627}, "At 60% of its HP or less, staggering the foe may lower its Attack a little.",
     {.step = [] {
        if (!begins(isStaggered(*foe)) || me->health() > .6 || foe->steady || !oneIn(2)) return;
        change(*foe, Atk, -Share{3, 3, 300}.of(untrained(*me, Atk))); }}},
    {"Battery Overcharge", {304, 379}, "Each time paralysis stops the foe, it gains a little Sp.Attack.",
     {.step = [] { if (pulsed(Paralysis)) raise(SpAtk, {3, 3, 300}); }}},
    {"Buoyant Bubble", {422},
     "Out of its bomb's reach it blows bubbles, which sap a little of the foe's Attack and Sp.Attack.",
     {.step = [] { if (std::exchange(me->gift.count, 0) > 0 && !foe->steady) weaken(Atk | SpAtk, {.5, 1, 50}); }}},

    // ---- traps
    {"Sticky Web", {245, 632, 702}, "Its ranged hits leave webs on the ground that slow a foe who steps in.",
     {.hasHit = [] {
        if (!shotStaggers()) return;
        for (double forward : {-3, 3}) spinWeb(at(blow->attack), forward);
        PlaySoundFX(snd_web); }}},
    {"Thorny Seed", {701}, "Its ranged hits plant thorns that hurt a foe who steps on them.",
     {.hasHit = [] { if (shotStaggers()) sowThorn(at(blow->attack)); }}},
    {"Fisherman's Catch", {466}, "A melee hit may pin the foe with a harpoon.",
     {.hasHit = [] { if (me->state == first && blow->staggers && snaresFoe() && !inArena(harpoon)) hurlHarpoon(); }}},
    {"Pyramid Power", {211}, "A ranged hit may trap the foe in a pyramid of light.",
     {.hasHit = [] { if (shotStaggers() && snaresFoe() && !inArena(pyramid)) raisePyramid(); }}},
    {"Sweet Pollen", {473, 601}, "When staggered, it may release a spore that makes the foe fall in love.",
     {.step = [] { if (isStaggered(*me) && foe->state != special && percent(10) && !inArena(loveSpore)) releaseSpore(); }}},
    {"Christmas Miracle", {667}, "Its second technique throws a present, too. A foe who steps on it is in for a surprise.",
     {.step = [] { if (begins(me->state == second && me->frame >= 4)) throwPresent(); }}},
    {"Biotoxin", {769}, "As it rests it leaves puddles that hurt a foe who steps in and inflict Strong Poison.",
     {.step = [] { if (--me->gift.count <= 0 && me->state == rest) leavePuddle(), me->gift.count = 60; }}},

    // ---- surges
    {"Verdict of the Skies", {207}, "On the Stormy field it calls down lightning, now here, now there.",
     {.step = [] { passJudgment(stormy, spr_Heavens_Bolt); }}},
    {"Darkness Judgment", {210}, "On the Darkness field it calls down lightning, now here, now there.",
     {.step = [] { passJudgment(darkness, spr_Dark_Bolt); }}},
    {"World Destruction", {343}, "It wipes the first field out. From then on Surge attacks break out all over the arena.",
     {.step = [] {
        if (me->gift.count == 0 && wipeField()) me->gift.count = 1;
        if (me->gift.count > 0 && each(50)) send(Strike::wave, room(between(20, 518), 0)); }}},
    {"Charged Power", {639}, "Its Surge attack grows with its combo.",
     {.step = [] { enlargeSurges(std::min(1 + .2 * me->combo, 2.)); }}},
    {"Rock'n Victory", {697, 734, 737}, "Its Surge attacks and bombs grow with its share of battles won.",
     {.step = [] { enlargeSurges(me->player ? 1 + me->who.vitoria / std::max<double>(1, me->who.TotalBattles) : between(1, 2)); }}},
    {"Highlord's Glory", {362},
     "Its second technique ends in a blast. The higher it fires from, the wider that is and the more Sp.Attack it has.",
     {.step = strikeFromOnHigh}},
    {"Explosive Soup", {752}, "Where its second technique splashes the foe, a Surge attack may break out.",
     {.step = [] { if (touching(Strike::stream) && percent(900. / 99)) send(Strike::wave, room(foe->x, 0)).weaker = 2; }}},

    // ---- shots
    {"Purge Shine", {302}, "Its light may destroy the foe's shots as they come near.",
     {.step = purgeNearestShot}},
    {"Rubber Body", {654}, "Its Shield sends ranged attacks back.",
     {.beingHit = [] { sendBack(); }}},
    {"Assault Bombardier", {559}, "Now and then it fires a missile that homes in on the foe.",
     {.step = [] {
        if (!each(100)) return;
        Attack& missile = send(Strike::shot, air(me->tall() / 2, me->tall() / 2), {.look = "spr_bullet22"});
        missile.moveTowards(foe->x, foe->middle(), 6);
        missile.weaker = 4;
        homeOnFoe(missile, 6); }}},
    {"Endless Trance", {768}, "Its second technique may open a rift for 15 seconds. Each rift adds a shot to that technique.",
     {.step = tearRift}},

    // ---- companions
    {"Familiar Minions", {335, 460, 462, 673, 674, 759},
     "Minions gather round it. When it shields or is staggered, they all hurl themselves at the foe.",
     {.step = keepMinions}},
    {"Dark Army Pact", {526}, "Phantom warriors keep rising beside it. Each strikes the foe once.",
     {.step    = [] { if (each(65)) callPhantom(); },
      .hitting = [] { if (blow->attack.name == phantom) blow->staggers = false; }}},
    {"Tous Pour Un", {370, 488},
     "A growing combo calls up to three companions. As it attacks, one shoots, one raises its Sp.Attack and one heals it.",
     {.step = leadMusketeers}},
    {"Demon's Torment", {660}, "A growing combo rings the foe with up to four crystals. All shoot with its second technique.",
     {.step = torment}},
    {"Two as One", {590}, "Unless it is staggered, its horse's head answers each shot of the foe with one of its own."},

    // ---- finds
    {"Wish Granted", {655}, "Its hits knock items loose more often. Whenever the foe drops one, a Surge attack strikes it.",
     {.start = [] { fight->DropExtra += 30, tell(); }, .step = grantWishes, .playerOnly = true}},
    {"Greedy", {663}, "Hits that stagger the foe knock coins loose. Tap them for extra Bits.",
     {.hasHit = [] {
        if (!blow->staggers) return;
        for (int coins = randomWhole(1, 2); coins > 0; --coins) dropCoin(*foe);
        tell(); },
      .playerOnly = true}},
    {"Happy Birthday", {666}, "A beaten foe of the Rookie stage or lower always leaves its data.",
     {.start = celebrate, .playerOnly = true}},
  };
}

// clang-format on
}
