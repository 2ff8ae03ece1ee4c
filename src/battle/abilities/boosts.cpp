// Abilities that make their owner stronger or the foe weaker, from the start or as the fight goes, and those that live in moves.
#include "battle/abilities/abilities.h"
#include "battle/abilities/apparitions.h"

#include <algorithm>
#include <cmath>

namespace battle {
// clang-format off

namespace {

template <class... Kinds> bool foeIs(Kinds... kinds) { return (isOf(*foe, kinds) || ...); }
bool outranksFoe() { return me->who.EvoStage > foe->who.EvoStage; }
double ownStage() { return me->who.EvoStage; }

void riseWithTheMoon(Share share) {
  if (!isNight()) return;
  raise(Atk | SpAtk, share);
  showMoon();
}

// An opponent has no record: so much for each of its levels stands in for one.
void gainByRecord(Stat stat, double record, Range perLevel, double most) {
  auto [a, b] = std::minmax(perLevel.a, perLevel.b);
  change(*me, stat, std::floor(std::clamp(me->player ? record : me->level * between(a, b), 0., most)), unseen);
}
void gainByWins(Stat stat) { gainByRecord(stat, me->who.vitoria * .05, {.05, 5}, 500); }
void gainByFriendship(Stat stat) { gainByRecord(stat, me->who.Friendship * 5, {1, 5}, 1e9); }

int speciesOwned() {
  constexpr int owned = 2, lastEntry = 4999;
  int count = 0;
  for (int id = 1; id <= lastEntry; ++id) count += save->bios[id] == owned;
  return count;
}

void armourUp(int hits) { me->armour = std::max(me->armour, hits + me->plating), tell(); }
void setFactor(Fighter& f, double factor) { setAdvantage(f, {factor, f.advantage.bonus}); }
void dropElementBonus(Fighter& f) { setAdvantage(f, {f.advantage.factor, 0}); }
void absorbOn(Field field) { if (on(field) && answersCritical()) heal({10, 10, 1000}); }

// The first technique counts once, however often it strikes.
void mechanize() {
  if (!blow->melee() || me->gift.count) return;
  me->gift.count = me->state == first;
  raise(Atk, {.3, 3, 300});
  if (!foe->steady) change(*foe, Def, -Share{.1, 1, 100}.of(untrained(*me, Atk)));
}

void followWarInstinct() {
  constexpr double haste = 1.35, heavy = 8;
  bool isRoused = me->health() <= .5;
  if (isRoused == bool(me->gift.count)) return;
  me->gift.count = isRoused;
  me->haste *= isRoused ? haste : 1 / haste;
  me->heavy += isRoused ? heavy : -heavy;
  tell();
}

void ruleTheStreet() {
  static const Id rivals[] = {394, 397, 398, 399, 400, 401};
  if (me->gift.count) return;
  if (std::ranges::count(rivals, foe->id)) raise(Atk | SpAtk, {30, 30, 6500});
  else if (wipeField()) raise(Def | SpDef, {10, 5, 2500});
  else return;
  me->gift.count = 1;
}

std::vector<Ability> fromTheStart() {
  return {
    // ---- against kinds of foe ----------------------------------------------------------------------------------------

    {"Darkness Buster", {13, 51, 73, 117, 248, 256, 310, 311, 607}, "Has more Attack and Sp.Attack against Pitch Black foes.",
     {.start = [] { if (foeIs(Element::PitchBlack)) raise(Atk | SpAtk, {8, 8, 800}); }}},
    {"Twisted Disciple", {17}, "Has a little more Attack and Sp.Attack against foes of the Dark family.",
     {.start = [] { if (foeIs(Family::Dark)) raise(Atk | SpAtk, {4, 4, 400}); }}},
    {"Dubious Nature", {15, 158, 338, 342, 406, 561}, "Has more Attack and Sp.Attack against foes of the Dark or the Holy family.",
     {.start = [] { if (foeIs(Family::Dark, Family::Holy)) raise(Atk | SpAtk, {8, 8, 800}); }}},
    {"Rivalry", {82, 373, 448, 475, 677}, "Has a little more Attack and Sp.Attack against foes of its own family.",
     {.start = [] { if (foeIs(Family(me->who.family))) raise(Atk | SpAtk, {4, 4, 400}); }}},
    {"Fallen Angel", {107, 345}, "Has more Attack and Sp.Attack against foes of the Holy family.",
     {.start = [] { if (foeIs(Family::Holy)) raise(Atk | SpAtk, {6, 6, 600}); }}},
    {"Anti-Ground", {88}, "Has more Attack and Sp.Attack against Earth or Steel foes.",
     {.start = [] { if (foeIs(Element::Earth, Element::Steel)) raise(Atk | SpAtk, {8, 8, 800}); }}},
    {"Anti-Air", {546, 736}, "Has more Attack and Sp.Attack against Wind foes and those of the Bird family.",
     {.start = [] { if (foeIs(Element::Wind, Family::Bird)) raise(Atk | SpAtk, {8, 8, 800}); }}},
    {"Wyrm Hunter", {151, 152, 364, 364.1}, "Has much more Attack and Sp.Attack against foes of the Dragon family.",
     {.start = [] { if (foeIs(Family::Dragon)) raise(Atk | SpAtk, {15, 6, 6000}); }}},
    {"Hero of Justice", {163, 399, 497, 728},
     "Has far more Attack and Sp.Attack against Pitch Black foes, Virus foes and those of the Dark family.",
     {.start = [] { if (foeIs(Element::PitchBlack, Family::Dark, Attribute::Virus)) raise(Atk | SpAtk, {30, 50, 8000}); }}},

    // ---- by the hour, the stage and the record -----------------------------------------------------------------------

    {"Moon Warrior", {191, 331, 743}, "At night it is faster and has more Attack and Sp.Attack.",
     {.start = [] { riseWithTheMoon({5, 5, 5000}); }}},
    {"Night Fighter", {742, 744}, "At night it has much more Attack and Sp.Attack.",
     {.start = [] { riseWithTheMoon({10, 10, 10000}); }}},
    {"Bully", {20, 56, 93, 186, 247, 419}, "Has more Sp.Attack against foes of a lower stage.",
     {.start = [] { if (outranksFoe()) raise(SpAtk, {ownStage(), ownStage(), ownStage() * 100}); }}},
    {"Lost Innocence", {656, 659}, "The higher its own stage, the more Attack it gains when the battle starts.",
     {.start = [] { raise(Atk, {ownStage() * 8, ownStage(), 10000}); }}},
    {"Strategy Master", {206, 357, 775}, "Has far more Attack and more Defense against a foe whose attribute beats its own.",
     {.start = [] { if (me->advantage.factor < foe->advantage.factor) raise(Atk, {35, 50, 5000}), raise(Def, {15, 15, 1500}); }}},
    {"''V'' for Victory", {41, 78}, "Every twentieth battle that it has won adds to its Attack.",
     {.start = [] { gainByWins(Atk); }}},
    {"Victorious ''V''", {119, 255, 514, 696}, "Every twentieth battle that it has won adds to its Sp.Attack.",
     {.start = [] { gainByWins(SpAtk); }}},
    {"Mastery", {92, 622}, "Every twentieth battle that it has won adds to its Defense.",
     {.start = [] { gainByWins(Def); }}},
    {"Might of the Victorious", {653}, "Every battle that it has won adds to its Attack.",
     {.start = [] { gainByRecord(Atk, me->who.vitoria, {double(me->level), 60}, 6000); }}},
    {"Trial of the Dragon", {201}, "Its Attack grows with its Dragon family points beyond 12,000.",
     {.start = [] { gainByRecord(Atk, (me->who.dr - 12000) * .05, {.05, 15}, 12 * me->level); }}},
    {"Infinite Wisdom", {126}, "Its Sp.Attack grows with every species registered in the encyclopedia.",
     {.start = [] { gainByRecord(SpAtk, speciesOwned() * 2, {.08, 5}, 800); }}},
    {"Saint Amethyst", {577}, "Its Defense grows with its friendship.", {.start = [] { gainByFriendship(Def); }}},
    {"Power of Emotion", {722}, "Its Sp.Attack grows with its friendship.", {.start = [] { gainByFriendship(SpAtk); }}},
    {"Encouraging Soul", {748}, "Its Attack grows with its friendship.", {.start = [] { gainByFriendship(Atk); }}},

    // ---- the foe is weaker -------------------------------------------------------------------------------------------

    {"Divine Presence", {44, 105, 121, 176, 192}, "Pitch Black foes and those of the Dark family lose Attack and Sp.Attack.",
     {.start = [] { if (foeIs(Element::PitchBlack, Family::Dark) && !foe->steady) weaken(Atk | SpAtk, {8, 8, 800}); }}},
    {"Imposing Presence", {49}, "A foe of a lower stage loses a little Attack.",
     {.start = [] { if (outranksFoe() && !foe->steady) change(*foe, Atk, -Share{3, 3, 300}.of(untrained(*foe, Atk))); }}},
    {"Intimidation", {103, 420, 423, 531, 625, 678, 706, 716}, "Every foe loses a little Attack when the battle starts.",
     {.start = [] { weaken(Atk, {3, 3, 3000}); }}},

    // ---- fields ------------------------------------------------------------------------------------------------------

    {"Flood", {366, 366.1}, "The battle starts on the Aquatic field.", {.start = [] { summon(aquatic); }}},
    {"Tide Bearer", {621}, "The battle starts on the Aquatic field.", {.start = [] { summon(aquatic); }}},
    {"Heatwave Strike", {372}, "The battle starts on the Scorched field.", {.start = [] { summon(scorched); }}},
    {"Frigid Front", {46, 199, 637, 670, 691, 711, 749}, "The battle starts on the Cold field.", {.start = [] { summon(cold); }}},
    {"Forest Seeder", {412}, "The battle starts on the Natural field.", {.start = [] { summon(natural); }}},
    {"Rough Terrain", {308}, "The battle starts on the Stony field.", {.start = [] { summon(stony); }}},

    // ---- other rules -------------------------------------------------------------------------------------------------

    {"Loot Master", {16, 19, 664, 668}, "Its hits knock items loose a little more often.",
     {.start = [] { fight->DropExtra += 30, tell(); }, .playerOnly = true}},
    {"Hollow Soul", {87, 87.1, 337, 337.1, 628}, "Many abilities that would lower its stats have no hold on it.",
     {.start = [] { me->steady = true, tell(); }}},
    {"Dot", {757, 758}, "Many abilities that would lower stats have no hold on either fighter.",
     {.start = [] { me->steady = foe->steady = true, tell(); }}},
    {"Protective Pelt", {175, 218, 219, 221}, "No hit on it is ever a critical hit.",
     {.beingHit = [] { if (blow->critical) blow->critical = false, tell(); }}},
    {"Infliction Master", {254, 433, 681}, "The conditions that its melee and Surge attacks carry take hold more often.",
     {.start = [] { me->carryOdds[Fighter::fromBlows] = 8, tell(); }}},
    {"Battle Armor", {249, 437, 717}, "The first hits of a battle cannot stagger it: the higher its stage, the more.",
     {.start = [] { armourUp(int(ownStage())); }}},
    {"Body Shield", {581}, "The first 13 hits of a battle cannot stagger it.", {.start = [] { armourUp(12); }}},
    {"Prototype Vekkan", {24, 70, 71, 96, 482, 483, 484}, "Advantages of attribute and element count for neither side.",
     {.start = [] { setAdvantage(*me, {}), setAdvantage(*foe, {}); }}},
    {"Super Virus", {123}, "Vaccine foes have no advantage over it.",
     {.start = [] { if (foeIs(Attribute::Vaccine) && !foe->steady) setFactor(*me, 1), setFactor(*foe, 1); }}},
    {"Serene Battler", {416, 570}, "No element has an advantage over it.",
     {.start = [] { if (foe->advantage.bonus > me->advantage.bonus) dropElementBonus(*me), dropElementBonus(*foe); }}},
  };
}

std::vector<Ability> asTheFightGoes() {
  return {
    // ---- on a field --------------------------------------------------------------------------------------------------

    {"Sturdy Feet", {36, 63, 77, 125, 316, 377, 479}, "On the Stony field it moves faster and gains Defense.",
     {.step = [] { if (on(stony) && firstTime()) raise(Def, {4, 4, 400}); }}},
    {"Snow Strider", {635, 689}, "On the Cold field it moves faster and gains Sp.Attack.",
     {.step = [] { if (on(cold) && firstTime()) raise(SpAtk, {4, 4, 400}); }}},
    {"Swamp Guardian", {629}, "On the Swampy field it moves faster and gains some Sp.Attack and much Defense.",
     {.step = [] { if (on(swampy) && firstTime()) raise(SpAtk, {4, 4, 400}), raise(Def, {15, 15, 1500}); }}},
    {"Field Synthesis", {118}, "On the Natural field it gains much Sp.Attack.",
     {.step = [] { if (on(natural) && firstTime()) raise(SpAtk, {10, 10, 1000}); }}},
    {"Environmental Adaptation", {154}, "Gains Defense and Sp.Defense as soon as any field is active.",
     {.step = [] { if (!on(plain) && firstTime()) raise(Def | SpDef, {10, 5, 2500}); }}},
    {"Arctic Swimmer", {104, 172, 250},
     "Gains a little Attack and Sp.Attack on the Aquatic field, or a little Defense and Sp.Defense on the Cold field, whichever comes first.",
     {.step = [] { if ((on(aquatic) || on(cold)) && firstTime()) raise(on(aquatic) ? Atk | SpAtk : Def | SpDef, {2, 2, 2000}); }}},
    {"Oceanic Behemoth", {100}, "Once it is on the Aquatic field, the next six hits cannot stagger it.",
     {.step = [] { if (on(aquatic) && !me->isHurt() && firstTime()) armourUp(5); }}}, // a stagger would take the armour back
    {"Bewitched Bird", {149}, "On the Darkness field the foe loses a little Attack and Defense.",
     {.step = [] { if (on(darkness) && firstTime()) weaken(Atk | Def, {2, 2, 200}); }}},
    {"Codename: Street Boss", {159},
     "Gains far more Attack and Sp.Attack against a rival street boss. Against any other foe it clears the field once, and gains Defense and Sp.Defense.",
     {.step = ruleTheStreet}},

    // ---- critical hits -----------------------------------------------------------------------------------------------

    {"Lion Heart", {67, 145, 204, 704}, "The first critical hit on it adds much Attack.",
     {.wasHit = [] { if (blow->critical && firstTime()) answersCritical(), raise(Atk, {ownStage() * 3.4, ownStage(), ownStage() * 1000}); }}},
    {"Furious Striker", {142, 368, 369, 586, 715, 731, 733}, "Each critical hit on it adds a little Attack and critical-hit chance.",
     {.wasHit = [] { if (answersCritical()) raise(Atk, {2, 2, 2000}), sharpen(1); }}},
    {"Deceased Core", {110}, "The first critical hit on it adds much Sp.Attack.",
     {.wasHit = [] { if (blow->critical && firstTime()) answersCritical(), raise(SpAtk, {10, 10, 1000}); }}},
    {"Vanguard Resolve", {164, 405, 489},
     "A critical hit on it gives back a third of its HP, adds Attack and Sp.Attack, charges its special gauge and locks the foe in place for a while.",
     {.wasHit = [] { if (answersCritical()) raise(Atk | SpAtk, {3, 3, 300}), heal({33}), charge(33), lockFoe(); },
      .restores = true}},
    {"Violently Unstable", {188}, "Each critical hit that it lands adds Attack and critical-hit chance.",
     {.hasHit = [] { if (answersCritical()) raise(Atk, {4, 4, 400}), sharpen(.5); }}},
    {"Natural Absorption", {111}, "On the Natural field its critical hits heal it a little.", {.hasHit = [] { absorbOn(natural); }}},
    {"Bestial Absorption", {133}, "On the Bestial field its critical hits heal it a little.", {.hasHit = [] { absorbOn(bestial); }}},
    {"Darkness Absorption", {588, 652, 725, 727}, "On the Darkness field its critical hits heal it a little.",
     {.hasHit = [] { absorbOn(darkness); }}},

    // ---- hits, combos and burdens ------------------------------------------------------------------------------------

    {"Mechanization Process", {85, 86, 548, 710}, "Each melee hit adds a little Attack and takes a little Defense from the foe.",
     {.step = [] { if (me->state != first) me->gift.count = 0; }, .hasHit = mechanize}},
    {"Death Scissors", {183}, "Hits of its first technique may lower the foe's Defense a little. On the Natural field they always do.",
     {.hasHit = [] {
        if (blow->attack.move == first && blow->staggers && (on(natural) || percent(40, 2)))
          change(*foe, Def, -Share{2, 2, 200}.of(untrained(*foe, Def))); }}},
    {"Unstoppable", {168}, "When staggered it may strike back at once, and gains a little Attack and Sp.Attack.",
     {.step = [] {
        bool reels = isStaggered(*me) && me->frame < 1, isStopped = false;
        for (const Fighter* f : {me, foe}) isStopped |= f->has(Freeze) || f->has(Paralysis);
        if (reels && !isStopped && gap() < 400 && percent(30)) raise(Atk | SpAtk, {1, 1, 100}), perform(); }}},
    {"Lunar Howl", {131, 135}, "Late at night it howls after a combo, and gains a little Attack.",
     {.step = [] {
        bool isLate = hour() > 19 || hour() < 5;
        if (me->combo >= 2 && me->state < jump && isStaggered(*foe) && isLate)
          perform(), raise(Atk, {2, 2, 200}), me->combo = 0; }}},
    {"War Instinct", {91, 735}, "At half HP or less it moves and attacks faster, but jumps far worse.", {.step = followWarInstinct}},
    {"Rage in Sorrow", {189},
     "The first condition that it suffers raises its Attack. Under any condition it attacks faster and is harder to stagger.",
     {.step = [] { if (me->isIll() && firstTime()) raise(Atk, {5, 5, 500}), me->knock += 2, me->armour++; }}},
    {"Massive Armor", {161, 166, 340, 464, 698}, "Each hit that it lands lets it take one more without being staggered.",
     {.step = [] { if (me->combo >= 1) me->armour++, me->combo--, tell(); }}},
    {"Boundless Reactor", {156}, "Its Sp.Attack grows with its combo of landed hits.",
     {.step = [] { keepAt(SpAtk, std::floor(std::clamp(me->combo * me->level, me->player ? 2. : 1., 2000.))); }}},
    {"Weightlifter", {137, 140, 150}, "The weight of a held item adds to its Defense.",
     {.step = [] { if (weight() > 0 && firstTime()) change(*me, Def, Share{50, 5, 500}.of(weight() * me->level)); }}},
  };
}

std::vector<Ability> inTheMoves() {
  return {
    {"Swift Swim", {30, 45, 309, 424}, "Moves faster and jumps higher on the Aquatic field."},
    {"Jungle Dweller", {54, 430}, "Moves faster and jumps higher on the Natural field."},
    {"Sky Ace", {29, 60, 62, 68, 120, 124, 226, 694}, "While its HP is high, its jump becomes a forward flight."},
    {"Energetic Runner", {75, 132, 478, 578, 705}, "The more HP it has left, the faster it moves."},
    {"Gunslinger", {89, 182, 467, 487, 541, 685, 723}, "Its ranged attack may turn into a burst of several."},
    {"Brawler", {262, 347, 496, 648, 763}, "Its melee attack may turn into a burst of several."},
    {"Super Brawler", {643}, "Its melee attack may turn into a burst of several, and quickens as its combo grows."},
    {"Strategist", {572, 591}, "At close range its ranged attack becomes a Surge attack."},
    {"Master of Disguises", {647}, "Each of its attacks is a technique picked at random."},
    {"Savage Nature", {788}, "When it staggers the foe it takes on one of two other sets of moves, chosen by its last attack."},
    {"Illusion Mist", {294},
     "When it fights for you, each attack leaves a dark fog that may strongly poison the foe, stun it, or drop healing spheres."},
    {"Velocity Valor", {194}, "It moves and strikes faster as its combo of landed hits grows."},
    {"Rain of Bullets", {348}, "Its first technique fires more projectiles as its combo grows."},
    {"Echoed Voice", {425}, "Its Surge attack grows wider with its combo."},
    {"Squad Star", {747},
     "Its projectiles grow stronger and reach farther with its combo. A long combo turns its second technique from Multishot into Ranged Bomb."},
  };
}

}

std::vector<Ability> boosts()
{
  std::vector<Ability> rows;
  for (auto some : {fromTheStart, asTheFightGoes, inTheMoves}) std::ranges::move(some(), std::back_inserter(rows));
  return rows;
}

// clang-format on
}
