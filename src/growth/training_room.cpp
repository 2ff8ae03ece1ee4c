// The training itself: three tries, then the window that counts what they were worth. Whoever hits again and again, also
// from one training to the next, gains more.
#include "art/letters/big_words.h"
#include "art/parts/gauges.h"
#include "art/parts/window.h"
#include "art/props/training.h"
#include "art/signs/signs.h"
#include "data/items.h"
#include "data/rooms/home.h"
#include "data/sounds/battle.h"
#include "data/sounds/common.h"
#include "data/sounds/cries.h"
#include "data/sounds/menus.h"
#include "frame/bounds.h"
#include "frame/camera.h"
#include "frame/dialogue.h"
#include "frame/menu_room.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "frame/voice.h"
#include "growth/training.h"
#include "pet/care.h"
#include "pet/effects.h"
#include "stage/painter.h"
#include "state/inventory.h"
#include "state/save.h"
#include "state/session.h"

#include <algorithm>
#include <cmath>

namespace {
using namespace art;

constexpr int beat = 13;
constexpr art::Box bar{59, 250, 420, 18};
constexpr Ramp gradeRamps[] = {Navy, Green, Cyan, Gold};

const Exercise& chosenExercise() { return allExercises()[size_t(training().TrainingExercise)]; }

// ---- the result -----------------------------------------------------------------------------------------------------

struct obj_Training_Result : Kind<obj_Training_Result, Popup> {
  Result result;
  Gain gain;
  int hits[4] = {};

  void open();
  void onHurry() override { age = std::max(age, 60); }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  static constexpr art::Box window{139, 62, 260, 160};
  bool isReady = false;
};

void obj_Training_Result::open()
{
  auto button = [&](art::Box place, std::string words, Ramp ramp) -> obj_Text_Button& {
    auto& added = add<obj_Text_Button>(place);
    added.words = std::move(words);
    added.ramp = ramp;
    return added;
  };
  auto whyNoMore = [] { return whyNoTraining(save->active(), chosenExercise()); };
  bool canGoOn = whyNoMore().empty(), goesHome = !canGoOn && !training().BulkTraining;
  auto& again = button({window.x + 134, window.y + 122, 112, 28},
                       training().BulkTraining ? "Once more: " + grouped(gymFee) : "Once more!", Green);
  again.isMarked = canGoOn;
  again.refuses = whyNoMore;
  again.action = [this] {
    close();
    oldest<obj_Training>()->begin();
  };
  auto& leave = button({window.x + 14, window.y + 122, 112, 28}, goesHome ? "Go home" : "Something else", Blue);
  leave.isMarked = !canGoOn;
  leave.cancels = true;
  leave.action = [goesHome] { RoomTransition(Curtain::Menu, goesHome ? room_MainRoom : room_SelectTraining); };
}

void obj_Training_Result::onStep()
{
  Popup::onStep();
  if (age >= 14 && age < 34 && age % 3 == 0 && result.points > 0) PlaySoundFX(snd_Coin);
  if (age < 36 || std::exchange(isReady, true)) return;
  PlaySoundFX(gain.levels > 0 ? snd_LevelUp : gain.isHurt ? snd_warning : snd_Click02);
}

void obj_Training_Result::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const Exercise& exercise = chosenExercise();
  constexpr std::string_view titles[] = {"Oops!", "A start!", "Well done!", "Brilliant!"};
  drawWindow(view, window, titles[(result.points + 2) / 3], result.points > 6 ? Gold : result.points ? Teal : Red);
  int x = window.x + 14, y = window.y + 26 + rise(), right = window.x + window.width - 14;

  for (int i = 0; i < 3; i++) {
    int grade = training().Step[i + 1];
    constexpr std::string_view names[] = {"Miss", "Good", "Great", "Perfect"};
    drawPlate(view, {x + i * 79, y, 74, 17}, plateOf(gradeRamps[grade], 2));
    write(view, x + i * 79 + 37, y + 5, names[grade], {white, Centre, colour(gradeRamps[grade], Outline)});
  }
  double counted = std::clamp((age - 14) / 20.0, 0.0, 1.0);
  std::string name = exercise.trained ? std::string(exercise.name) + " training" : "Experience";
  write(view, x, y + 29, name, asLabel);
  long grown = std::lround((gain.after - gain.before) * counted);
  std::string value = exercise.trained ? grouped(std::lround(gain.before) + grown) : "";
  write(view, right - 60, y + 29, value, asValue);
  writeTitle(view, right, y + 27, "+" + grouped(grown), {.lower = rgb(0xc8ffb0), .align = Right});

  std::string why;
  if (result.combo > 2)
    why = std::to_string(result.combo) + " hits in a row: +" +
          std::to_string(std::lround(100 * comboBonus(result.combo))) + "%";
  if (result.factor > 1)
    why += (why.empty() ? "Counts " : ", counts ") + grouped(std::lround(result.factor)) + " times";
  write(view, x, y + 45, why, {gold});

  const Creature& c = save->active();
  std::string news = gain.isHurt             ? c.VekkName + " fell over its own feet. Ouch!"
                     : gain.levels           ? c.VekkName + " has reached level " + std::to_string(c.level) + "!"
                     : gain.isAtMost         ? "It cannot get any better at this."
                     : c.Bored > care::bored ? c.VekkName + " is getting bored."
                     : result.points < 4     ? "It will go better next time."
                     : !exercise.trained     ? "All its strengths have grown a little, too."
                                             : "";
  if (age > 36) write(view, x, y + 61, news, {gain.isHurt ? notMetColour : metColour});
  write(view, x, y + 78, "Energy", asLabel);
  drawNumberedGauge(view, {x + 40, y + 75, window.width - 68, 13}, {int(c.Energy), 100, int(c.Energy)},
                    c.Energy < energyPerTraining() ? Red : Gold);
}

}

// ---- the tries ------------------------------------------------------------------------------------------------------

void obj_Training::begin()
{
  isPaid = false;
  for (int& result : training().Step) result = -1;
  now = drawTry(exercise, 0);
  step = 0;
  aim = aimAt(exercise, now, 0);
  shown = 999;
  create<obj_Training_Countdown>(0, 0);
}

bool obj_Training::isAiming() const
{
  return !continues.runs() && !exists<obj_Training_Countdown>() && !Popup::top() && !exists<obj_Transition>() &&
         !exists<obj_Text>();
}

void obj_Training::onStep()
{
  shown++;
  if (!isAiming()) return;
  pay();
  if (exercise.motion == Motion::Charge && !isHeld) return;
  aim = aimAt(exercise, now, ++step);
  if (exercise.motion == Motion::Charge && step % 6 == 1) PlaySoundFX(snd_Click07);
  if (aim.isOver) judge();
}

// Once for each training. Whoever leaves before it begins loses nothing; clone and fee go only with the result.
void obj_Training::pay()
{
  if (!std::exchange(isPaid, true)) payEffort(save->active());
}

void obj_Training::onPressAnywhere(Pointer pointer)
{
  constexpr int upperBar = 39;
  if (pointer.y > upperBar) press();
}

void obj_Training::onKey(Key key)
{
  if (key == Key::Space || key == Key::Enter) press();
}

void obj_Training::press()
{
  if (!isAiming() || isHeld) return;
  if (exercise.motion == Motion::Charge) isHeld = true;
  else judge();
}

void obj_Training::letGo()
{
  if (!std::exchange(isHeld, false) || !isAiming()) return;
  if (!stage->isLettingGo()) return judge();
  step = 0; // it gathers power anew
  aim = aimAt(exercise, now, 0);
}

void obj_Training::judge()
{
  pay(); // a finger can be quicker than the first step
  last = aim.isOver ? Grade::Miss : gradeOf(aim);
  isHeld = false;
  training().Step[now.number + 1] = int(last);
  combo = last == Grade::Miss ? 0 : combo + 1;
  shown = 0;
  react(last);
  bool runsOn = exercise.motion == Motion::Run && now.number < 2;
  if (runsOn) return goOn();
  continues = last == Grade::Miss ? 24 : 30;
}

void obj_Training::react(Grade grade)
{
  constexpr const Sound* sounds[] = {&snd_swing, &snd_hit01, &snd_hit02, &snd_hit03};
  PlaySoundFX(*sounds[int(grade)]);
  if (grade == Grade::Perfect) ScreenShake(2, 6, snd_Star01);
  auto& creature = *oldest<obj_Vekk_in_Training>();
  bool leaps = exercise.frame == 0 || (now.number == 2 && grade == Grade::Perfect);
  if (grade != Grade::Miss) creature.acao = leaps ? obj_Vekk_in_Training::Acao::Leap : obj_Vekk_in_Training::Acao::Dash;
  auto& prop = *oldest<obj_ATK_Train_prop>();
  if (leaps && grade != Grade::Miss) prop.swing();
  riseSigns(Sign::Star, 4 * int(grade), prop.x, prop.y - 60);
  if (auto* coach = oldest<obj_Bulk_Gym_Coach>()) {
    using enum obj_Bulk_Gym_Coach::Acao;
    coach->acao = grade == Grade::Miss ? Loses : grade == Grade::Perfect ? Wins : pick({Shows01, Shows02, Shows03});
  }
}

void obj_Training::goOn()
{
  if (now.number == 2) return finish();
  now = drawTry(exercise, now.number + 1);
  if (exercise.motion == Motion::Run) return;
  step = 0;
  aim = aimAt(exercise, now, 0);
  create<obj_Training_Countdown>(0, 0).beats = 0;
}

void obj_Training::finish()
{
  Result result{.combo = combo, .factor = training().BulkTraining ? 10 : training().TrainBoost};
  for (int points : training().Step) result.points += std::max(points, 0);
  if (training().BulkTraining) save->Money -= gymFee;
  if (training().TrainingItemInUse) scr_item_remove(training().TrainingItemInUse);
  auto& window = create<obj_Training_Result>(0, 0);
  window.result = result;
  window.gain = reward(save->active(), exercise, result);
  window.open();
  cry(result.points > 4 ? Mood::Happy : result.points ? Mood::Calling : Mood::Displeased);
  if (training().TrainingItemInUse && save->Mitem[training().TrainingItemInUse] == 0)
    training().TrainingItemInUse = 0, training().TrainBoost = 1; // the last clone has gone home
  SaveGame();
}

// ---- what is seen ---------------------------------------------------------------------------------------------------

static void drawArrow(Image& view, double at, Colour face, double seen)
{
  int x = bar.x + int(at * bar.width);
  if (seen < 0.15) return;
  for (int row = 0; row < 9; row++) {
    int half = 8 - row;
    shade(view, {x - half - 1, bar.y - 11 + row, 2 * half + 3, 1}, night, seen);
    shade(view, {x - half, bar.y - 11 + row, 2 * half + 1, 1}, face, seen);
  }
  shade(view, {x - 1, bar.y - 2, 3, bar.height + 4}, night, seen);
  shade(view, {x, bar.y - 2, 1, bar.height + 4}, face, seen);
}

static void drawZone(Image& view, double centre, double half, bool isNext)
{
  auto part = [&](double width, Colour face) {
    int left = bar.x + std::max(1, int((centre - width) * bar.width));
    int right = bar.x + std::min(bar.width - 1, int((centre + width) * bar.width));
    view.fill(left, bar.y + 2, right - left, bar.height - 4, isNext ? face : mix(face, night, 0.6));
    view.fill(left, bar.y + 2, right - left, 1, isNext ? white : mix(face, night, 0.4));
  };
  part(half, colour(Green, Shadow));
  part(half * 0.62, colour(Green, Base));
  part(0.03, colour(Gold, Base));
}

void obj_Training::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  drawPanel(view, {6, 226, viewWidth - 12, 70});
  drawPlate(view, bar, trough);
  if (exercise.motion == Motion::Run)
    for (int i = 2; i > now.number; i--) drawZone(view, drawTry(exercise, i).zone, aim.half, false);
  drawZone(view, aim.zone, aim.half, true);
  if (exercise.motion == Motion::Charge)
    shade(view, {bar.x + 1, bar.y + 5, int(std::min(aim.arrow, 1.0) * (bar.width - 2)), bar.height - 10}, white, 0.75);
  Colour face = shown < 30 ? colour(gradeRamps[int(last)], Light) : white;
  double seen = continues.runs() ? 1 : aim.seen;
  drawArrow(view, std::min(aim.arrow, 1.0), face, seen);
  if (exercise.motion == Motion::Meet) drawArrow(view, 1 - std::min(aim.arrow, 1.0), face, seen);
  write(view, viewWidth / 2, 278, exercise.words, inCentre);

  for (int i = 0; i < 3; i++) {
    int result = training().Step[i + 1];
    art::Box lamp{237 + i * 23, 46, 18, 18};
    drawPlate(view, lamp, result < 0 ? badge : plateOf(gradeRamps[result], 2));
    if (result >= 0) drawSign(view, lamp.x + 5, lamp.y + 5, result == 3 ? "star" : result ? "check" : "cross", white);
  }
  if (combo > 1) {
    std::string words = std::to_string(combo) + " in a row!";
    int hop = shown < 8 ? 8 - shown : 0;
    writeTitle(view, viewWidth - 16, 50 - hop, words, {paleGold, gold, Right});
  }
  if (shown < 28) {
    constexpr std::string_view words[] = {"MISS", "GOOD", "GREAT!", "PERFECT!"};
    double size = shown < 5 ? 1.5 - shown * 0.1 : 1;
    int wanders = last == Grade::Miss && !wantsLessMotion() ? (shown < 10 ? shown % 4 - 2 : 0) : 0;
    painter.sprite(art::bigWord(words[int(last)], 0.8), 0, viewWidth / 2 + wanders, 98, {size, size});
  }
}

namespace {

// The wall climbs, the mat lies still.
struct obj_Training_Hall : Kind<obj_Training_Hall> {
  obj_Training_Hall() { depth = 900'000; }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    int climb = wantsLessMotion() ? 0 : int(stage->steps() % trainingTile);
    painter.part(bg_Training, training().BulkTraining, ::Box{0, double(climb), double(viewWidth), climb + 261.0}, 0,
                 39);
    view.fill(0, matLine - 16, viewWidth, viewHeight - matLine + 16, colour(Blue, Shadow));
    view.fill(0, matLine - 16, viewWidth, 2, colour(Blue, Light));
  }
};

std::vector<Piece> pieces()
{
  return {at<obj_Training_Hall>(0, 0),
          at<obj_Floor>(0, matLine, [](auto& floor) { floor.xscale = viewWidth; }),
          at<obj_Camera>(0, 0),
          at<obj_Training_Vekk_TARGET>(425, matLine - 60),
          at<obj_ATK_Train_prop>(440, matLine + 4,
                                 [](auto& prop) {
                                   constexpr TrainingProp props[] = {TrainingProp::Toy, TrainingProp::Bag,
                                                                     TrainingProp::Bag, TrainingProp::Crystal,
                                                                     TrainingProp::Bag, TrainingProp::Crystal,
                                                                     TrainingProp::Gong};
                                   const Exercise& exercise = chosenExercise();
                                   prop.sprite = trainingProp(props[exercise.frame], exercise.ramp);
                                   prop.hangs = props[exercise.frame] == TrainingProp::Bag;
                                 }),
          at<obj_Bulk_Gym_Coach>(270, matLine - 2, [](auto& coach) { coach.depth = 20; }),
          at<obj_Vekk_in_Training>(100, matLine - 62),
          at<obj_Training>(0, 0)};
}

void prepare()
{
  const Creature& c = save->active();
  training().TrBarExtraSize = c.Bored > care::bored ? -c.Bored / 10 : 0;
}

}

obj_Training_Countdown::obj_Training_Countdown() { pinned = true, depth = -100; }

void obj_Training_Countdown::onStep()
{
  if (exists<obj_Transition>()) return;
  if (age % beat == 0 && age / beat < beats) PlaySoundFX(snd_CountDown_Beep);
  if (age == beats * beat) PlaySoundFX(snd_CountDown_Go);
  if (++age > beats * beat + 10) remove();
}

void obj_Training_Countdown::onDraw(Painter& painter) const
{
  int left = beats - age / beat, since = age % beat;
  double size = since < 4 ? 1.4 - since * 0.1 : 1;
  std::string word = left > 0 ? std::to_string(left) : "GO!";
  painter.sprite(art::bigWord(word, 1), 0, viewWidth / 2, 110, {size, size});
}

const Room room_Training = define<room_Training>(menuRoom(
    {.title = "Training", .BackRoom = room_SelectTraining, .colours = fightRoom, .track = BGM_Lab},
    {.pieces = pieces(), .build = prepare, .start = [] { oldest<obj_Menu>()->menu.title = chosenExercise().name; }}));
