// Moves and habits that several species share, made of the verbs in moves.h. Look here before you write a function of
// your own; what only one range needs stands above its entries.
#pragma once
#include "battle/behaviours/moves.h"

namespace battle {
// clang-format off

bool isNight();                                                 // some are faster then
inline const Fighter& playersOwn() { return me->player ? *me : *foe; }    // the player's creature, whoever asks
inline void soften(Attack* a, double weaker) { if (a) a->weaker = weaker; }    // one of many that strike in a row

// ---- breath --------------------------------------------------------------------------------------------------------

// The special of the young: rises on its own breath. The body strikes once, in `strike`.
void breathe(double opens, Frames blow, Frames strike, Place mouth);
// The breath of the grown: two jets, and a blow right ahead when they begin.
void doubleBreath(Place mouth, Place throat, Frames, Range up = {-3, 3}, Range throatUp = {6, -5});

// A second technique: breathes fire, or whatever the noise is of, and leans back.
void breatheFire(Place mouth, Frames, const char* noise = "snd_fire_M", Range forward = {4, 8}, Range up = {1, -3},
                 const char* look = nullptr);

// ---- under the ground: {burrow, [] { dig(); }}, {tunnel, [] { tunnelOn(); }} ---------------------------------------

constexpr State burrow = 7.5, tunnel = 7.6;
void dig(const char* picture = "burry");                        // goes on to tunnel
void tunnelOn(double surfacesAt = 71, double waveAhead = 15, const char* picture = "walk02");   // comes up with a jump
void digWhenFar();                                              // for always: goes under as soon as the foe is far away
void rush(Frames, double speed = 7, double nearEnough = 20);    // at the foe; once near, straight ahead

// ---- in the air ----------------------------------------------------------------------------------------------------

void takeWing(double power = 10, double forward = 8);           // a long jump in the picture "fly": {jump, [] { takeWing(); }}
void flyWhileWell(const char* picture = "fly");                 // a hurt one only hops
bool flyTo(Place, double speed, Frames);                        // to room(269, 75) or onFoe(0, 60); there it hovers: true

// ---- what comes back -----------------------------------------------------------------------------------------------

// A burst flies to the foe and comes home. The fighter plays `from` to `to` again until it catches it, then goes on
// at `then`. Make the burst endless and tied; ask this on every step after that.
struct Flight { int out; double from, to, then; int flies = 30; double near = 45, speed = 8; };
void awaitBlade(Flight);

// While a burst of its own lasts, or the shot that becomes one, these frames lead back; never for more than so many steps.
void awaitBurst(Frames, double back, int most = 90);

// ---- blasts --------------------------------------------------------------------------------------------------------

// They march towards the foe, one every other frame, and drive it back.
void march(int blasts, double begins, double nearest = 40, double apart = 35);
void toss(double speed);                                        // a hurt foe that touches a burst is thrown up
void updraft(double speed);                                     // a hurt foe is blown upwards as long as a burst lasts
// Stands and rages: fire breaks out all around, as far as the blow reaches.
void rage(Frames blow, Frames fire, double wide = 1);
void homeIn(Attack&);                                           // s->act = homeIn: flies after the foe
// The whole special: a blast creeps after the foe while the fighter leaps away from it.
void creepingBlast(double ahead, double camera = 0, double speed = 2);

// ---- rain ----------------------------------------------------------------------------------------------------------

// Bombs fall in from the edge of the arena behind the fighter, two or three every five steps.
void bombRain(Frames);
// The whole special: flies to and fro across the arena and drops a bomb every so many steps.
void bombingRun(double speed, int steps);
// The whole special: climbs high and hurls one great ball down towards the middle.
void hurlFromAbove();
void turnNearWall(double distance);                             // flies back into the arena

// ---- companions: data/species says who has one from the start ------------------------------------------------------

constexpr const char* bird = "obj_Player_Bird";
Place placeOf(const Attack& helper, double forward = 0, double up = 0);     // for what comes from there
bool hasCompanion();
void callCompanion(Place, Frames, const char* look = nullptr);  // a new one, if there is none; left out: a bird
void bringCompanion(Fighter&, Companion);                       // at the start of a fight
Attack* throwCompanion(Frames);                                 // it flies at the foe and is gone for this fight
void companionsShoot(Frames, const char* name = bird);          // each of them, aimed

// A dragon that fights beside its maker until either side calls the next one.
void callDragon(double ahead, Frames);

// ---- charges -------------------------------------------------------------------------------------------------------

void runDown(Frames, double near, double speed = 15, double faster = .6);   // runs at the foe until it is so near
void bearUp(double faster = 0);                                 // a hurt foe rises and falls with the fighter

// Knocks the foe out, whatever health it has left and however it guards.
constexpr const char* finisher = "obj_Boss_OHK_Atk";
constexpr int finisherGlows = 15;                               // steps, once it has struck
void doom(Place, Frames, With, int steps);                      // that it takes to strike
void awaitDoom();                                               // for always: time fills the gauge, and hits hardly do
void strideAndThrow();                                          // the walk of bosses that would rather throw

// ---- grips ---------------------------------------------------------------------------------------------------------

// Holds a hurt foe so far ahead; so many blows fall meanwhile, evenly spaced, then it is thrown.
void crush(double forward, Frames, int blows = 3, double thrown = 8);
// The whole special: leaps at the foe, seizes it, shakes it, crushes it.
void leapAndGrip();

}
