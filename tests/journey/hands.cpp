#include "journey/hands.h"

#include "frame/saving.h"
#include "in_front.h"
#include "world/place.h"

#include <cmath>

namespace journey {

namespace {

uint64_t peekAtDice() { return Chance(*chance).draw(); }

void send(InputEvent event, int steps)
{
  person->player().machine.script.push_back(event);
  wait(steps);
}

bool isUnderButton(Spot spot, const Instance* but = nullptr)
{
  for (const Button& button : all<Button>())
    if (&button != but && button.pinned && button.canBeTapped() && button.covers(spot.x, spot.y)) return true;
  return false;
}

}

Stuck::Stuck(const std::string& what)
    : runtime_error(what + " (in " + std::string(stage->room().name) + ").\n" + whatLiesInFront())
{}

Person::Person(Wish wished) : whim(wished.seed * 7919), wish(std::move(wished))
{
  if (wish.saves.empty()) wish.saves = keeperOfSaves.emplace().savesFolder();
  if (!wish.pictures.empty()) std::filesystem::create_directories(wish.pictures);
  sitting.emplace(wish.seed, SilentPlatform::usualStart, wish.saves);
}

void Person::step()
{
  if (nextCast && nextCast != peekAtDice()) throw Stuck("The player has cast the game's dice");
  takeStep(*sitting);
  nextCast = peekAtDice();
  if (++steps % second == 0 && watch) watch();
}

void Person::closeAndOpen(std::chrono::seconds away)
{
  if (!saveOnLeaving()) throw Stuck("The game could not be saved as its window closed");
  Moment back = platform->now() + away;
  sitting.emplace(whim.draw(), back, wish.saves);
  nextCast.reset();
  sittings++;
}

void Person::takePicture(std::string_view name)
{
  if (wish.pictures.empty() || !taken.emplace(name).second) return;
  std::string number = std::to_string(10'000 + taken.size()).substr(1);
  std::string file = number + "-" + std::string(name);
  std::erase_if(file, [](unsigned char letter) { return !std::isalnum(letter) && letter != '-' && letter != '_'; });
  sitting->picture(wish.pictures + "/" + file + ".png");
}

void wait(int steps)
{
  for (; steps > 0; steps--) person->step();
}

int drawn(int least, int most) { return least + int((most - least + 1) * person->whim.share()); }

std::vector<Instance*> seen(std::string_view name)
{
  const KindInfo* kind = KindInfo::find(name);
  if (!kind) throw Stuck("No kind is called " + std::string(name));
  std::vector<Instance*> found = stage->scene().of(*kind);
  std::erase_if(found, [](const Instance* one) { return one->isGone(); });
  return found;
}

Button* buttonSaying(std::string_view words)
{
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.words.starts_with(words) && button.canBeTapped()) return &button;
  return nullptr;
}

void think() { wait(drawn(10, 22)); }

void tapAtOnce(Spot spot)
{
  send({InputEvent::Press, 0, spot.x, spot.y}, 2);
  send({InputEvent::Release, 0, spot.x, spot.y}, 1);
}

void tap(Spot spot)
{
  think();
  tapAtOnce(spot);
}

bool tap(Instance& meant)
{
  Ref<Instance> target(&meant);
  if (Box body = meant.box(); !meant.pinned) lookAt((body.left + body.right) / 2, (body.top + body.bottom) / 2);
  think();
  if (auto* button = dynamic_cast<Button*>(target.get()))
    waitUntil([&] { return !target || button->isRead(); }, 2 * second);
  std::optional<Spot> spot = target ? person->player().spotOf(*target) : std::nullopt;
  if (!spot || (!target->pinned && isUnderButton(*spot, target.get()))) return false;
  tapAtOnce(*spot);
  return true;
}

bool tryToPush(std::string_view words)
{
  return waitUntil([&] { return buttonSaying(words); }, 10 * second) && tap(*buttonSaying(words));
}

void push(std::string_view words)
{
  if (!tryToPush(words)) throw Stuck("No button says \"" + std::string(words) + '"');
}

void push(std::string_view kind, int which)
{
  std::vector<Instance*> buttons = seen(kind);
  if (which >= int(buttons.size()) || !tap(*buttons[size_t(which)]))
    throw Stuck("There is no " + std::string(kind) + " number " + std::to_string(which));
}

void drag(Spot from, const std::function<Spot()>& to)
{
  constexpr int strokes = 8;
  send({InputEvent::Press, 0, from.x, from.y}, 2);
  Spot at = from;
  for (int left = strokes; left > 0; left--) {
    Spot goal = to();
    at = {at.x + (goal.x - at.x) / left, at.y + (goal.y - at.y) / left};
    send({InputEvent::Move, 0, at.x, at.y}, 1);
  }
  wait(); // or the land would glide on
  send({InputEvent::Release, 0, at.x, at.y}, 1);
}

Spot inView(double x, double y)
{
  const Scene::View& view = stage->scene().view;
  return {(x - view.x) * view.zoom, (y - view.y) * view.zoom};
}

void lookAt(double x, double y)
{
  constexpr Spot middle{viewWidth / 2, viewHeight / 2},
      reach{180, 80}; // of one stroke to either side; clear of buttons
  constexpr double shortest = 12; // less would be a tap
  for (int strokes = 0; strokes < 12; strokes++) {
    auto* camera = oldest<obj_hunt_Camera>();
    Spot spot = inView(x, y);
    if (!camera || camera->Trava_Manual) return;
    if (std::abs(spot.x - middle.x) < reach.x && std::abs(spot.y - middle.y) < reach.y) return;
    const Scene& scene = stage->scene();
    double across = std::clamp(x, middle.x, std::max(middle.x, scene.width - middle.x)) - camera->x;
    double down = std::clamp(y, middle.y, std::max(middle.y, scene.height - middle.y)) - camera->y;
    if (std::hypot(across, down) < shortest) return;
    Spot half{std::clamp(across / 2, -reach.x, reach.x), std::clamp(down / 2, -reach.y, reach.y)};
    wait(drawn(4, 8));
    drag({middle.x + half.x, middle.y + half.y}, [&] { return Spot{middle.x - half.x, middle.y - half.y}; });
  }
}

void holdKey(Key key) { send({.kind = InputEvent::KeyPress, .key = key}, 1); }
void liftKey(Key key) { send({.kind = InputEvent::KeyRelease, .key = key}, 1); }

void hitKey(Key key)
{
  holdKey(key);
  wait();
  liftKey(key);
}

}
