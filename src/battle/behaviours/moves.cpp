// Runs the entries, one step at a time, and the verbs that they are made of.
#include "battle/behaviours/moves.h"

#include "art/effects/flying.h"
#include "battle/behaviours/ranges.h"
#include "battle/screen/effects.h"
#include "battle/screen/looks.h"
#include "data/sounds/battle.h"
#include "frame/camera.h"
#include "frame/sound_switches.h"
#include "platform/platform.h"

#include <cmath>
#include <utility>

namespace battle {

const Temper balanced{{7, 7, 7, 8, 8, 8, 4, 4}, {7, 7, 7, 4}};
const Temper brawler{{7, 7, 7, 8, 8, 4, 4}, {7, 8, 8, 4}}; // both techniques strike
const Temper wary{{7, 7, 8, 8, 8, 4, 4}, {7, 7, 7, 3, 3, 4}}; // hesitates when the foe is near
const Temper baby{{7, 7, 7, 7, 4, 4}, {7, 4, 4, 4}}; // has one technique

// ---- the entries ----------------------------------------------------------------------------------------------------

using Key = std::pair<Id, int>; // species and skin

static std::map<Key, Entry>& entries()
{
  static std::map<Key, Entry> all;
  return all;
}
static int mistaken = 0;

// Written when somebody first asks for one.
static const std::map<Key, Entry>& roster()
{
  static const bool written = [] {
    for (auto write : {fighters1to100, fighters101to200, fighters201to300, fighters301to400, fighters401to500,
                       fighters501to600, fighters601to700, fighters701to800})
      write();
    return true;
  }();
  return (void)written, entries();
}

Entry& fighter(Id id, int skin) { return entries()[{id, skin}]; }
int mistakes() { return roster(), mistaken; }

Entry& Entry::operator=(Style style)
{
  if (written) ++mistaken;
  written = true;
  static_cast<Style&>(*this) = std::move(style);
  return *this;
}
Entry& Entry::operator=(const Entry& other)
{
  if (!other.written) ++mistaken;
  return *this = static_cast<const Style&>(other);
}

const Style* findFighter(Id id, int skin)
{
  for (Key key : {Key{id, skin}, Key{id, 1}, Key{id.whole(), 1}})
    if (auto entry = roster().find(key); entry != roster().end()) return &entry->second;
  return &roster().at({1, 1});
}

std::vector<std::pair<Id, int>> allFighters()
{
  std::vector<Key> all;
  for (auto& [key, entry] : roster()) all.push_back(key);
  return all;
}

static Move moveOf(const Style& style, State state)
{
  for (const Own& own : style.own)
    if (own.state == state) return own.move;
  if (state == first) return style.first;
  if (state == second) return style.second ? style.second : style.first;
  if (state == ability) return style.ability;
  if (state == special) return style.special;
  return nullptr;
}

std::vector<State> movesOf(const Style& style)
{
  std::vector<State> moves{first, second, special};
  if (style.ability) moves.push_back(ability);
  for (const Own& own : style.own)
    if (own.state > first && own.state < special) moves.push_back(own.state);
  return moves;
}

// ---- frames ---------------------------------------------------------------------------------------------------------

// A move's length follows from its lines. To learn it, the move is played aside a few times, with every question
// answered yes or no, against a foe that is hurt or well, near or far.
struct Survey {
  bool answer = false;
  double last = 0, contact = noEnd;
  int fixed = 0;
};
static thread_local Survey* survey = nullptr;

struct Length {
  int frames = 8;
  double contact = 0;
};

static Length measure(Move move, Id id, int skin, State state)
{
  Stage aside;
  Fighter *wasMe = std::exchange(me, &create<Fighter>(150, floorLine)), *wasFoe = std::exchange(foe, nullptr);
  foe = &create<Fighter>(388, floorLine);
  me->id = id;
  me->skin = skin;
  me->foe = foe;
  foe->foe = me;
  Survey notes;
  survey = &notes;
  for (int run = 0; run < 16; ++run) {
    notes.answer = run & 1;
    me->enter(state);
    me->running = state;
    me->y = run & 2 ? 100 : floorLine;
    foe->state = run & 4 ? hurt : idle;
    foe->x = run & 8 ? 400 : 160;
    move();
  }
  survey = nullptr;
  me = wasMe;
  foe = wasFoe;
  int frames = int(std::ceil(notes.last)) + 1;
  if (state < first || state > special) frames = std::max(frames, Length().frames); // walks, guards and cheers as usual
  return {notes.fixed ? notes.fixed : frames, notes.contact < noEnd ? notes.contact : 0};
}

static Length lengthOf(Id id, int skin, State state)
{
  static thread_local std::map<Move, Length> known;
  Move move = moveOf(*findFighter(id, skin), state);
  if (!move) return {};
  auto length = known.find(move);
  return length != known.end() ? length->second : known[move] = measure(move, id, skin, state);
}
int frameCount(Id id, int skin, State state) { return lengthOf(id, skin, state).frames; }
double contactFrame(Id id, int skin, State state) { return lengthOf(id, skin, state).contact; }

static Watch* watched() { return watch && watch->fighter == me && me->running == watch->move ? watch : nullptr; }

Frames::operator bool() const
{
  if (survey) {
    survey->last = std::max(survey->last, end < noEnd ? end : std::floor(begin) + 1);
    return survey->answer;
  }
  if (me->running < 0) return false; // it has just turned into another move
  if (Watch* w = watched(); w && end < noEnd) w->longest = std::max(w->longest, end);
  return begin <= me->frame && me->frame < end;
}

// Whether a line that acts once acts now: on the first step that finds it in its frames, or on the beat.
static bool comes(const Frames& frames, const void* what)
{
  bool open(frames);
  if (Watch* w = watched()) w->lines[{frames.begin, frames.end}] |= open;
  if (!open || survey) return open;
  for (const Fighter::Mark& mark : me->marks)
    if (mark.begin == frames.begin && mark.end == frames.end && mark.what == what)
      return mark.step == me->steps || (frames.beat && (me->steps - mark.step) % frames.beat == 0);
  me->marks.push_back({frames.begin, frames.end, what, me->steps});
  return true;
}

// ---- questions ------------------------------------------------------------------------------------------------------

static bool diceAreLoaded() { return watch && watch->loadedDice; }

bool once(Frames f)
{
  static const char tag = 0;
  return comes(f, &tag);
}
bool over() { return survey ? survey->answer : me->frame > me->length - 1; }
bool oneIn(int n)
{
  if (survey) return survey->answer;
  return !diceAreLoaded() && ::oneIn(n);
}
double between(double a, double b) { return survey || diceAreLoaded() ? (a + b) / 2 : randomReal(a, b); }
double gap() { return me->gapTo(*foe); }
double gap(const Attack& a) { return me->box().gapTo(a.reach()); }
bool on(Field f) { return survey ? survey->answer : fight->field == f; }
bool otherVoices() { return survey ? survey->answer : save->AnimeVoice; }
int hour()
{
  if (survey) return survey->answer ? 0 : 12;
  return int(std::chrono::floor<std::chrono::hours>(platform->now()).time_since_epoch().count() % 24);
}
bool touching(Strike strike)
{
  for (Attack* a : mine(strike))
    if (a->reach().overlaps(foe->box())) return true;
  return false;
}

// ---- motion ---------------------------------------------------------------------------------------------------------

void pace(double v, Frames f)
{
  if (f) me->pace = v;
}
void go(double v, Frames f)
{
  if (!f) return;
  double ahead = (foe->x - me->x) * me->facing;
  bool isToStrike = me->state >= first && me->state < special && me->made == 0;
  me->hspeed = (isToStrike && ahead >= 0 ? std::min(v, ahead) : v) * me->facing; // and not run past it
}
void up(double v, Frames f)
{
  if (f) me->vspeed = -v;
}
void kick(double v, Frames f)
{
  if (f) me->vspeed -= v;
}
void lift(double v, Frames f)
{
  if (f) me->vspeed = -me->gravity - v;
}
void hover(Frames f) { lift(0, f); }
void climb(double v, double height, Frames f) { me->height() <= height ? up(v, f) : hover(f); }
void turn(Frames f)
{
  if (f) me->facing = me->x < foe->x ? 1 : -1;
}
void chase(double v, Frames f)
{
  if (!f) return;
  me->hspeed = std::clamp(foe->x - me->x, -v, v);
  me->vspeed = 0;
}
void low(Frames f)
{
  if (f) me->low = true;
}
void ghost(Frames f)
{
  if (f) me->ghost = true;
}

// ---- objects --------------------------------------------------------------------------------------------------------

static Place place(double x, double y, decltype(Place::of) of)
{
  Place p{x, y};
  p.of = of;
  return p;
}
Place ground(double forward) { return place(forward, 0, Place::ground); }
Place air(double forward, double up) { return place(forward, up, Place::air); }
Place onFoe(double forward, double aboveMiddle) { return place(forward, aboveMiddle, Place::foe); }
Place room(double x, double height) { return place(x, height, Place::room); }

static void launch(Attack& a)
{
  const With& w = a.with;
  double forward = w.forward || a.strike != Strike::shot ? w.forward : 8;
  if (w.lob.gapBy) {
    Box target = foe->box();
    double distance = std::max({0., target.left - a.x, a.x - target.right});
    forward = std::clamp(distance / w.lob.gapBy, w.lob.least, w.lob.most);
    if (a.gravity > 0) { // never over the head of a near foe
      double inAir = (w.up + std::sqrt(w.up * w.up + 2 * a.gravity * std::max(0., floorLine - a.y))) / a.gravity;
      forward = std::min(forward, (distance + 10) / inAir);
    }
  }
  a.hspeed = forward * me->facing;
  a.vspeed = -w.up;
  if (w.aimed) return a.moveTowards(foe->x, foe->middle() - w.above, 10);
  if (a.strike != Strike::shot || w.up > 0 || w.weight) return;
  double over = foe->box().top + 6 - a.y, ahead = (foe->x - a.x) * me->facing;
  if (over > 0 && std::abs(ahead) < 20) return a.moveTowards(foe->x, foe->middle(), 8); // right below the muzzle
  if (over <= 0 || ahead <= 0) return;
  a.vspeed = std::max(a.vspeed, std::min(over * forward / ahead, 6.)); // else it would pass above a small foe
}

static Attack& born(Strike strike, bool strong, double x, double y)
{
  switch (strike) {
  case Strike::hit: return strong ? create<obj_Player_ULT_Mask>(x, y) : (Attack&)create<obj_Player_Mask>(x, y);
  case Strike::shot: return strong ? create<obj_Player_ULT_SpAtk>(x, y) : (Attack&)create<obj_Player_SPAtk>(x, y);
  case Strike::stream: return create<obj_Player_BarrageFX>(x, y);
  case Strike::wave: return create<obj_Player_SurgeAtk>(x, y);
  case Strike::bomb: return strong ? create<obj_Player_ULT_Bomb>(x, y) : (Attack&)create<obj_Player_Bomb>(x, y);
  case Strike::burst: return create<obj_Player_ULT_BurstAtk>(x, y);
  case Strike::prop: break;
  }
  return create<Attack>(x, y);
}

// How far the trunk reaches from the feet: forward, or to the back.
static double girth(bool forward)
{
  Box body = me->box();
  return forward == (me->facing > 0) ? body.right - me->x : me->x - body.left;
}

// What a fighter lets fly leaves its body, however small that is, and not behind a foe that stands inside it.
static Place muzzleAt(Place p)
{
  constexpr double snout = 16;
  if (p.of != Place::fighter) return p;
  double forward = std::clamp(p.x, -girth(false) - snout, girth(true) + snout);
  double ahead = (foe->x - me->x) * me->facing;
  if (ahead >= 0 && gap() == 0) forward = std::min(forward, ahead);
  return {forward, std::min(p.y, me->tall())};
}

// A blast that stands beside its maker grows until it reaches a foe at the usual distance.
static double sizeToReach(Strike strike, const Place& p, const With& with)
{
  bool stands = !with.forward && !with.seeks && !with.aimed && !with.lob.gapBy;
  if (!stands || (p.of != Place::fighter && p.of != Place::ground)) return with.size;
  double reach = strike == Strike::burst ? 46 : me->hspeed * me->facing > 0 ? 32 : 42; // a run brings it nearer
  double needed = girth(p.x >= 0) + reach - std::abs(p.x);
  return with.size < 1 ? with.size : std::max(with.size, std::min(needed / blastRadius, 2.6));
}

// Those of one element share a few.
static const char* usualShot()
{
  const Species* species = findSpecies(me->id);
  const std::vector<art::Shot>& suiting = art::shotsOf(species ? species->element : Element::Neutral);
  return suiting[size_t(me->id.whole()) % suiting.size()].look;
}

static Attack* make(Strike strike, Place p, With with, std::string_view name = "", State move = me->state)
{
  if (survey) return nullptr;
  bool flies = strike == Strike::shot || strike == Strike::stream || strike == Strike::bomb;
  bool isBlast = !with.beam && (strike == Strike::burst || strike == Strike::wave);
  if (flies || with.beam) p = muzzleAt(p);
  if (isBlast) with.size = sizeToReach(strike, p, with);
  double x = me->x + p.x * me->facing, y = me->y - p.y;
  if (p.of == Place::ground) y = floorLine;
  if (p.of == Place::foe) x = foe->x + p.x * me->facing, y = foe->middle() - p.y;
  if (p.of == Place::room) x = p.x, y = floorLine - p.y;
  Attack& a = born(strike, move == special, x, y);
  a.strike = strike;
  a.name = name;
  a.maker = me;
  a.move = move;
  a.with = with;
  if (strike == Strike::shot && !with.look) a.with.look = usualShot();
  a.ahead = p.x;
  a.xscale = me->facing;
  if (isBlast && with.size > 1.2) a.depth = 135; // behind the fighters, whom it would hide
  if (me->opening) a.depth = -100; // bright in the dark, like its maker
  bool atFeet = p.of == Place::fighter && p.y == 0;
  bool falls =
      strike == Strike::stream || (strike == Strike::bomb && !with.aimed) || (strike == Strike::wave && atFeet);
  a.gravity = with.weight.value_or(!falls ? 0 : strike == Strike::stream ? .3 : strike == Strike::bomb ? .5 : 1);
  launch(a);
  a.harms = strike != Strike::prop && !(strike == Strike::stream && a.isOfSpecial());
  if (strike == Strike::hit) a.life = me->state == special ? 200 : me->hspeed == 0 ? 10 : 4;
  if (strike == Strike::shot || strike == Strike::bomb || strike == Strike::prop) a.life = 90;
  if (std::string_view look = a.with.look ? a.with.look : name; watch && !look.empty() && !isKnownLook(look))
    watch->unknown.insert(look);
  playLaunch(a);
  if (move != noMove) a.number = me->made++;
  return &a;
}

Attack& makeLoose(Strike strike, Place p, With with, std::string_view name)
{
  assert(strike != Strike::hit && !with.tied && "these end with their move");
  return *make(strike, p, with, name, noMove);
}

static Attack* makeOnce(Strike strike, const Place& p, const Frames& f, const With& with)
{
  static const char tags[7] = {};
  if (survey) survey->contact = std::min(survey->contact, f.begin);
  return comes(f, &tags[int(strike)]) ? make(strike, p, with) : nullptr;
}
Attack* hit(Frames f, With w) { return makeOnce(Strike::hit, {0, 0}, f, w); }
Attack* hit(Place p, Frames f, With w) { return makeOnce(Strike::hit, p, f, w); }
Attack* shot(Place p, Frames f, With w) { return makeOnce(Strike::shot, p, f, w); }
Attack* bomb(Place p, Frames f, With w) { return makeOnce(Strike::bomb, p, f, w); }
Attack* wave(Place p, Frames f, With w) { return makeOnce(Strike::wave, p, f, w); }
Attack* burst(Place p, Frames f, With w) { return makeOnce(Strike::burst, p, f, w); }
Attack* prop(const char* name, Place p, Frames f, With w)
{
  return comes(f, name) ? make(Strike::prop, p, w, name) : nullptr;
}
Attack* stream(Place p, Frames f, Range forward, Range up, With w)
{
  if (survey) survey->contact = std::min(survey->contact, f.begin);
  if (!f) return nullptr;
  w.forward = between(forward.a, forward.b);
  w.up = between(up.a, up.b);
  return make(Strike::stream, p, w);
}

void stun(int steps, Frames f)
{
  Attack* stars = prop("obj_Stun", {0, 0}, f);
  if (!stars) return;
  stars->life = steps;
  stars->act = [](Attack& a) {
    a.x = foe->x;
    a.y = foe->y - foe->tall();
    if (foe->state < beaten && foe->state != held) foe->pin(2);
  };
}

std::vector<Attack*> mine(Strike strike, const char* name)
{
  std::vector<Attack*> found;
  for (Attack& a : all<Attack>())
    if (a.maker.get() == me && a.strike == strike && (!name || a.name == name)) found.push_back(&a);
  return found;
}

// ---- the foe --------------------------------------------------------------------------------------------------------

// Whoever staggers; the frozen and the sleeping stay where they are until the move has struck them.
static bool canBeDriven() { return foe->isHurt() && (!foe->isPinned() || me->landed > 0); }
void carry(Frames f)
{
  if (f && canBeDriven()) foe->hspeed = me->hspeed;
}
void push(double v, Frames f)
{
  if (f && canBeDriven()) foe->hspeed = -v * foe->facing;
}
void hold(double forward, double up, Frames f)
{
  if (!f || !foe->isHurt()) return;
  if (foe->state != held) foe->enter(held);
  foe->heldFor = 2; // renewed on every step, so it ends however the move ends
  foe->x = std::clamp(me->x + forward * me->facing, arenaLeft, arenaRight);
  foe->y = std::min(me->y - up, floorLine);
}

// ---- conditions and fields ------------------------------------------------------------------------------------------

void cure(Frames f)
{
  static const char tag = 0;
  if (comes(f, &tag)) me->cure();
}
void spread(Field field, Frames f)
{
  static const char tag = 0;
  if (comes(f, &tag) && !survey && fight->field != field) fight->spread(field);
}

// ---- sound ----------------------------------------------------------------------------------------------------------

static SoundRef soundCalled(std::string_view name)
{
  const Sound* found = Sound::find(name);
  if (!found && watch) watch->unknown.insert(name);
  return found ? SoundRef(*found) : SoundRef(none);
}
void sound(const char* name, Frames f)
{
  if (comes(f, name) && !survey) PlaySoundFX(soundCalled(name));
}
void cry(const char* name, Frames f)
{
  if (comes(f, name) && !survey && save->VekkanVoice) audio->play(soundCalled(name));
}
void cry(int which, Frames f)
{
  static const char tags[4] = {};
  if (comes(f, &tags[which]) && !survey) me->shout(which);
}
void roar(int which, Frames f)
{
  static const char tags[4] = {};
  if (comes(f, &tags[which]) && !survey) me->shout(which, true);
}
void endSong(const char* name)
{
  if (!survey && me->state != special && foe->state != special) audio->stop(soundCalled(name));
}
void shake(double power, int steps, const char* name, Frames f)
{
  if (!comes(f, name) || survey) return;
  ScreenShake(power, steps, name ? soundCalled(name) : SoundRef(none));
}

// ---- the course of a move -------------------------------------------------------------------------------------------

void opening(double frame, double camera)
{
  me->camera = camera;
  if (from(frame)) me->opening = false;
}
void next(State move, double atFrame)
{
  int landed = move == me->state ? me->landed : 0; // who strikes again and again strikes weaker and weaker
  me->enter(move, atFrame);
  me->landed = landed;
  me->running = -1;
}
void chain(State move, Frames f, int odds)
{
  if (!f || !oneIn(odds)) return;
  turn();
  next(move);
}
void replay(int passes, Frames f, double back)
{
  if (!f || me->pass >= passes) return;
  ++me->pass;
  me->frame = back;
}
void loop(int passes, Frames f, double back)
{
  int pass = me->pass;
  replay(passes, f, back);
  if (me->pass != pass) me->marks.clear();
}
void skip(double toFrame) { me->frame = toFrame; }
void land(Frames f)
{
  if (f && me->onFloor()) skip(f.end);
}
void finish()
{
  int left = me->restLeft > 0 ? me->restLeft : me->recovery;
  next(rest);
  me->timer = left;
}
void lasts(int frames)
{
  if (survey) survey->fixed = frames;
}
void pose(const char* action, Frames f)
{
  if (f) me->pose = action;
}

void stride(double v, const char* step)
{
  if (!in(3, 6) && !from(9)) go(v);
  shake(2, 2, step, in(3, 3.5));
  shake(2, 2, step, in(9, 9.5));
  lasts(12);
}
void leap(double power, double oneWay, double orOther)
{
  me->vspeed -= std::clamp(power - me->heavy, 6., 20.);
  double way = oneIn(2) ? oneWay : orOther;
  if (std::exchange(me->isTold, false)) way = std::max(4., std::abs(way));
  me->hspeed = way * me->facing;
}

// ---- one step -------------------------------------------------------------------------------------------------------

static void choose(const Style& style)
{
  if (me->state >= rest || me->waiting) return;
  double distance = gap();
  if (distance >= style.far) {
    if (me->state != walk) me->marks.clear();
    me->state = walk; // the picture runs on
    return;
  }
  const Temper& temper = style.temper;
  const Picks& picks = distance >= temper.outerGap ? temper.outer : distance >= style.near ? temper.mid : temper.close;
  me->enter(oneOf(picks));
}

static void runMove(const Style& style, State state, Move move)
{
  me->pose = state == special ? "atkSP" : state == second && style.second ? "atk02" : "atk01";
  if (move) move();
  if (me->running > 0 && over()) finish();
}

static void runJump(const Style& style, Move own) // once, when it leaves the ground
{
  me->timer = Timer::off;
  if (!std::exchange(me->mayJump, false)) return;
  own ? own() : leap(style.jump, style.hop.a, style.hop.b);
  PlaySoundFX(snd_jump);
}

static void runWalk(const Style& style, Move own)
{
  me->pose = "walk";
  own ? own() : go(style.walk);
  if (style.walkShot && once(from(2)) && oneIn(3)) next(second);
}

static void runHurt(const Style& style, Move own)
{
  me->pose = "dmg";
  me->armour = std::max(me->armour, style.armour + me->plating); // a stun takes none
  own ? own() : cry(2, whole);
}

// A winner first walks off whom it has beaten, or it would hide it.
static bool stepsAside()
{
  Box own = me->box(), other = foe->box();
  double apart = (own.right - own.left + other.right - other.left) * .5;
  if (me->count > 0 || std::abs(me->x - foe->x) >= apart) {
    if (me->count++ == 0) turn();
    return false;
  }
  int way = me->x < foe->x ? -1 : 1;
  if (double there = foe->x + way * apart; there < arenaLeft || there > arenaRight) way = -way;
  me->facing = way;
  go(3);
  return true;
}

static void run(const Style& style, State state)
{
  Move move = moveOf(style, state);
  me->running = state;
  me->length = frameCount(me->id, me->skin, state);
  if (state == jump) return runJump(style, move);
  if (state != hurt) me->hspeed = 0; // who is hurt keeps the speed of the blow
  if (state >= first && state <= special) return runMove(style, state, move);
  if (state == walk) return runWalk(style, move);
  if (state == hurt || state == held) return runHurt(style, move);
  if (state == rest) me->pace = .4;
  if (state == won && stepsAside()) return (void)(me->pace = .4, me->pose = "walk");
  if (state == won) me->pace = .15;
  me->pose = state == guard ? "block" : state == beaten ? "lose" : state == won ? "win" : "idle";
  if (move) move();
}

void fightOn(Fighter& fighter)
{
  const Style* style = findFighter(fighter.id, fighter.skin);
  me = &fighter;
  foe = fighter.foe.get();
  if (!me->isStill()) {
    ++me->steps;
    choose(*style);
    for (State ran = 0; me->state > ran;) { // a move entered on the way runs in the same step
      ran = me->state;
      run(*style, ran);
    }
  }
  me->running = me->state;
  if (style->always) style->always();
}

}
