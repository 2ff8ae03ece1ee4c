// Abilities that give, pass on, worsen or cure conditions, those that feed on them, and those that wear the foe down.
#include "battle/abilities/abilities.h"
#include "battle/abilities/apparitions.h"

#include <algorithm>

namespace battle {
// clang-format off

namespace {

Condition foesIllness(Fighter::Source source) { return foe->illnesses[source].what; }
void shedBurns() { getWell(Burn), getWell(SevereBurn); }

// Two burns at once, in the places of blows and of shots; the second outlasts the first.
void burnTwice() {
  if (isOf(*foe, Element::Fire) || foe->always == Burn) return;
  Fighter::Illness &one = foe->illnesses[Fighter::fromBlows], &other = foe->illnesses[Fighter::fromShots];
  one = other = {};
  foe->cure(Burn);
  if (foe->fallIll(Burn, 0, Fighter::fromBlows)) other = {.what = Burn, .steps = one.steps + 50, .lasted = 1};
}

void shockOrCharm() {
  if (me->state != first || foe->state != hurt) return;
  int draw = randomWhole(0, 59);
  if (draw < 2) afflict(draw ? Paralysis : Love);
}

void curseWithLove() {
  bool suffers = foesIllness(Fighter::fromBlows) != None || foesIllness(Fighter::fromShots) != None;
  if (suffers && firstTime()) afflict(Love, 0, overAny);
  if (!foe->has(Love) || !each(45) || gap() >= 180) return;
  harmBy(*foe, std::clamp(foe->maxHp * .05, 5., 5000.));
  showHearts();
}

void goSupernova() {
  if (foeIsOpen() && gap() < 60 && oneIn(120)) afflict(SevereBurn);
  double& burnsFor = me->gift.count;
  burnsFor = foe->has(Burn) || foe->has(SevereBurn) ? burnsFor + 1 : 0;
  if (burnsFor < 50) return;
  burnsFor = 0;
  if (gap() < 100) harmBy(*foe, std::clamp(foe->maxHp * .02, 2., 2000.)), showCurse(Curse::fire);
}

// One bolt at most, at some moment while the paralysis holds the foe.
void strikeTheParalysed() {
  double& stepsLeft = me->gift.count;
  if (pulsed(Paralysis)) stepsLeft = 12;
  if (stepsLeft <= 0) return;
  stepsLeft--;
  if (oneIn(3)) stepsLeft = 0, send(Strike::wave, room(foe->x, 0));
}

void feedOnFoe() { healBy(Share{.1, 1, 250}.of(foe->maxHp)); }

void recoverBySpecial() {
  double& hasHealed = me->gift.count;
  if (me->state != special) hasHealed = false;
  if (me->state != special || foe->state != hurt) return;
  if (me->player) {
    if (!hasHealed) heal({16});
    hasHealed = true;
    return;
  }
  for (Strike kind : {Strike::hit, Strike::burst})
    for (const Attack* a : mine(kind))
      if (a->isOfSpecial() && a->canHit) heal({1, 35, 350});
}

void keepChivalry() {
  if (me->level > foe->level) {
    if (firstTime()) raise(Atk | SpAtk, {10, 10, 1000});
    return;
  }
  if (!begins(me->state == guard)) return;
  Attack& ward = send(Strike::wave, {0, 0});
  ward.endless = true;
  ward.weaker = 2;
  ward.act = [](Attack& a) {
    if (me->state != guard) return a.remove();
    a.x = me->x, a.y = me->y;
    if (!a.canHit && a.rearm == 0) a.rearm = a.life;
  };
}

void overload() {
  bool strikes = begins(me->state == first);
  if (!isOf(*foe, Family::Dark) && !on(sacred)) return;
  if (firstTime()) raise(Atk, {25, 25, 2500});
  if (strikes) harmBy(*me, Share{4}.of(me->maxHp));
}

void harden() { if (answersCritical()) raise(Def | SpDef, {15, 15, 1500}); }

std::vector<Ability> afflictions() {
  return {
    // ---- by a hit ----------------------------------------------------------------------------------------------------

    {"Poison Strike", {243, 461, 661}, "Its melee hits often poison the foe.",
     {.hasHit = [] { if (meleeStaggers() && percent(40, 2)) afflict(Poison); }}},
    {"Intoxicating Strike", {387, 707}, "Its melee hits often inflict Strong Poison.",
     {.hasHit = [] { if (meleeStaggers() && foeIsOpen() && percent(40, 2)) afflict(StrongPoison); }}},
    {"Infection Injection", {729}, "Its melee hits often inflict Malware.",
     {.hasHit = [] { if (meleeStaggers() && percent(40, 2)) afflict(Malware); }}},
    {"Infected Program", {427}, "Its critical hits inflict Malware.", {.hasHit = [] { if (blow->critical) afflict(Malware); }}},
    {"Heart Breaker", {108}, "Once a battle, a ranged hit may inflict Malware.",
     {.hasHit = [] { if (shotStaggers() && percent(20, 2) && firstTime()) afflict(Malware, 0, overAny); }}},
    {"Built-in Virus", {242}, "Once a battle, a ranged hit may inflict Data Loss, which also raises the foe's Attack a little.",
     {.hasHit = [] {
        if (shotStaggers() && percent(20, 2) && firstTime())
          change(*foe, Atk, Share{2, 2, 200}.of(present(*foe, Atk))), afflict(DataLoss, 400, overAny); }}},
    {"Paralyzing Points", {567}, "Its hits may paralyse the foe.",
     {.hasHit = [] { if (blow->staggers && percent(15, 2)) afflict(Paralysis); }}},
    {"Paralyzing Spores", {671, 672}, "Its ranged hits may paralyse the foe.",
     {.hasHit = [] { if (shotStaggers() && percent(15, 2)) afflict(Paralysis); }}},
    {"Internal Battery", {229}, "A critical hit on it paralyses the foe.", {.wasHit = [] { if (blow->critical && afflict(Paralysis)) answersCritical(); }}},
    {"Torrential Lord", {649}, "Its hits often inflict Waterblight.",
     {.hasHit = [] { if (blow->staggers && percent(50, 2)) afflict(Waterblight, 800); }}},
    {"Aqua Pressure", {754}, "Its ranged hits may inflict Waterblight.",
     {.hasHit = [] { if (shotStaggers() && percent(20, 2)) afflict(Waterblight, 800, overAny); }}},
    {"Abyssal Demon", {184},
     "The battle starts on the Aquatic field, where it is stronger and faster and jumps higher. There its second technique often inflicts Waterblight.",
     {.start  = [] { summon(aquatic); },
      .step   = [] { on(aquatic) ? keep(Atk, {5, 5, 5000}) : drop(Atk); },
      .hasHit = [] { if (on(aquatic) && blow->attack.move == second && blow->staggers && percent(75, 2)) afflict(Waterblight, 800); }}},
    {"Sleeping Projectile", {779}, "Its ranged hits may put the foe to sleep.",
     {.hasHit = [] { if (shotStaggers() && percent(10, 2)) afflict(Sleep); }}},
    {"Cold Gag", {693}, "Its first technique may freeze a staggered foe.",
     {.step = [] { if (me->state == first && isStaggered(*foe) && percent(5) && afflict(Freeze)) me->combo = 0; }}},
    {"Shocking Love", {167}, "Its first technique may paralyse a staggered foe, or make it fall in love.", {.step = shockOrCharm}},
    {"Time Lord", {764, 765},
     "A foe that it staggers soon suffers Low Memory. Its special turns the foe into a hatchling for a while, and takes away its ability.",
     {.step = [] { if (isStaggered(*foe) && percent(20)) afflict(LowMemory, 3000); }}},

    // ---- by being near -----------------------------------------------------------------------------------------------

    {"Lovely Presence", {129, 333, 536, 700, 756}, "Foes close to it fall in love with it.",
     {.step = [] { if (gap() <= 180 && percent(2)) afflict(Love); }}},
    {"Cursed Love", {180},
     "The first condition that its attacks inflict brings Love as well. A foe in love takes damage while it is near.",
     {.step = curseWithLove}},
    {"Hatred Presence", {187, 200, 334, 528, 557, 690, 780}, "Foes that come too close take damage now and then.",
     {.step = [] { if (gap() < 30 && percent(2)) harm({1}), showCurse(Curse::hatred); }}},
    {"Supernova", {296, 388}, "Foes that come too close may get a Severe Burn. A burning foe nearby takes extra damage.",
     {.step = goSupernova}},

    // ---- on top of a condition ---------------------------------------------------------------------------------------

    {"Magic Reflect", {52, 128, 766}, "Its Burn, Freeze, Poison or Paralysis passes to the foe as well.",
     {.step = [] { for (auto c : {Burn, Freeze, Poison, Paralysis}) if (caught(c)) afflict(c, 0, overAny); }}},
    {"Fire Warrior", {303, 575, 576, 640}, "Every Burn on its foe becomes a Severe Burn.", {.step = [] { worsen(Burn); }}},
    {"Venom Vampirism", {179},
     "Every Poison on its foe becomes Strong Poison. At night or on the Darkness field it feeds on a poisoned foe and heals a little.",
     {.step = [] {
        worsen(Poison);
        if (foe->has(StrongPoison) && (on(darkness) || isNight()) && percent(2)) feedOnFoe(); }}},
    {"Love Poison", {518}, "A foe poisoned by its attacks also falls in love.",
     {.step = [] {
        if (foesIllness(Fighter::fromBlows) == Poison || foesIllness(Fighter::fromShots) == Poison) afflict(Love, 0, overAny); }}},
    {"Sheer Cold", {471, 692}, "Hits break no ice in its battles, and a frozen foe takes damage over time.",
     {.start = [] { me->icebound = foe->icebound = true, tell(); },
      .step  = [] { if (each(30, foe->has(Freeze) || me->has(Freeze)) && foe->has(Freeze)) harm({5, 2, 2500}), showCurse(Curse::frost); }}},
    {"Ice Veil", {222, 227, 453, 563}, "Gains Sp.Defense when the foe freezes, or when it is frozen itself on the Cold field.",
     {.step = [] { if ((foe->has(Freeze) || (me->has(Freeze) && on(cold))) && firstTime()) raise(SpDef, {8, 8, 800}); }}},
    {"Thunderstrike", {99, 257, 521, 580, 623, 650}, "A Surge attack strikes the foe when Paralysis stops it.", {.step = strikeTheParalysed}},
    {"Virus Download", {208, 633}, "Healing spheres drop each time the countdown of a foe under Malware falls.",
     {.step = [] { if (pulsed(Malware)) dropHealingSpheres(4); }}},
  };
}

std::vector<Ability> remedies() {
  return {
    // ---- cures and heals ---------------------------------------------------------------------------------------------

    {"Fireproof", {97, 428, 680}, "Immune to Burn and Severe Burn. Gains a little Attack on the Scorched field.",
     {.step = [] {
        shedBurns();
        if (on(scorched) && firstTime()) raise(Atk, {4, 4, 400}); }}},
    {"Burning Sun", {155, 330, 679}, "Immune to Burn and Severe Burn. Every Burn on its foe becomes a Severe Burn.",
     {.step = [] { shedBurns(), worsen(Burn); }}},
    {"Purification Ritual", {181, 203, 413}, "Cures its own conditions at once. Each cure burns a foe of the Dark family twice.",
     {.step = [] { if (getWell() && isOf(*foe, Family::Dark)) burnTwice(); }}},
    {"Purification Fire", {197, 686}, "Once a battle it cures its own conditions and gives the foe a Severe Burn.",
     {.step = [] { if (!me->gift.count && getWell()) me->gift.count = 1, afflict(SevereBurn, 0, overAny); }}},
    {"Slippery Skin", {231, 252, 260}, "On the Swampy field it heals a little now and then.",
     {.step = [] { if (on(swampy) && --me->gift.count <= 0) me->gift.count = 200, feedOnFoe(); }}},
    {"Floral Vitality", {134, 244}, "The Greenhouse field heals it twice as much.", {.step = [] { if (on(greenhouse)) weather(2); }}},
    {"Desert Dweller", {259}, "The sandstorm of the Arid field does it no harm.", {.step = [] { if (on(arid)) weather(0); }}},
    {"All Recover", {299, 300},
     "Its special attack gives back a sixth of its HP when it hits. It also has the upper hand over foes of the attribute Unknown.",
     {.start = [] {
        if (isOf(*foe, Attribute::Unknown) && !foe->steady)
          setAdvantage(*me, {1.2, me->advantage.bonus}), setAdvantage(*foe, {.9, foe->advantage.bonus}); },
      .step = recoverBySpecial}},

    // ---- stats -------------------------------------------------------------------------------------------------------

    {"Metallic Body", {160, 434, 435}, "Gains much Defense and Sp.Defense with every critical hit, dealt or taken.",
     {.hasHit = harden, .wasHit = harden}},
    {"Colossus Strength", {209}, "The weight of a held item adds to its Attack and makes blocking drain less of its Shield.",
     {.step = [] {
        if (weight() <= 0) return;
        if (firstTime()) change(*me, Atk, Share{50, 5, 500}.of(weight() * me->level));
        easeGuard(std::min(weight() * .1, 1.8)); }}},
    {"Photosynthesis", {246, 258}, "On the Greenhouse field it gains Attack.",
     {.step = [] { if (on(greenhouse) && firstTime()) raise(Atk, {5, 5, 500}); }}},
    {"Update Download", {349, 778}, "Every few seconds its Attack or its Sp.Attack rises.",
     {.step = [] { if (each(100)) raise(percent(50) ? SpAtk : Atk, {5, 5, 500}); }}},
    {"Chivalry Lord", {198},
     "Gains much Attack and Sp.Attack against a foe of a lower level. Against any other, a Surge attack surrounds it while it shields.",
     {.step = keepChivalry}},
    {"Holy Power Overload", {223},
     "Gains far more Attack on the Sacred field or against a foe of the Dark family. The power is a burden: each use of its first technique then costs HP.",
     {.step = overload, .isBurden = true}},
    {"Stats Trickster", {122, 261, 571}, "Once the countdown is over, it cancels every lasting stat gain of the foe.",
     {.step = [] { if (firstTime()) foe->stunted = true, tell(); }}},

    // ---- what it calls -----------------------------------------------------------------------------------------------

    {"God Bless", {153}, "Its Shield sends ranged attacks back, and each adds a little Attack and Sp.Attack.",
     {.beingHit = [] { if (sendBack()) raise(Atk | SpAtk, {2, 2, 200}); }}},
    {"Familiar Bat", {138}, "A combo calls up to two bats that circle the foe and drain its HP into their master.",
     {.step = [] {
        if (me->state >= jump || me->combo < 2) return;
        me->combo = 0, tell();
        if (batsCalled() < 2) callBat(); }}},
    {"Clown Trick", {162}, "While it shields it now and then throws a toy with a nasty surprise for the foe.",
     {.step = [] { if (me->state == guard && oneIn(40) && !isPlushOut()) throwPlush(); }}},
    {"Poseidon's Tormenta", {170, 171},
     "On the Aquatic field a great wave now and then sweeps the foe away and stuns it. Each wave adds a little critical-hit chance.",
     {.step = [] { if (each(300, on(aquatic) && !isWaveRolling())) raiseGreatWave(), sharpen(.5); }}},
  };
}

}

std::vector<Ability> ailments()
{
  std::vector<Ability> rows = afflictions();
  std::ranges::move(remedies(), std::back_inserter(rows));
  return rows;
}

// clang-format on
}
