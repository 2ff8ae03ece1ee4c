/*
 * Runs one game: step moves it on, and draw paints its present state. Within a step the timers and
 * the input come first, then each phase passes over the instances before the next phase begins.
 * Instances removed on the way stay in memory until the sweep near the end, so pointers to them
 * hold while handlers run. A wanted room is entered only after that sweep, when the phases are
 * over.
 */
#include "stage/stage.h"

#include "stage/painter.h"
#include "stage/room.h"

#include <algorithm>
#include <cmath>

namespace {
constexpr size_t mostPictures = 32 << 20; // bytes
std::atomic<int> gamesRunning = 0;
}

Stage::Stage(uint64_t seed)
    : running(std::make_unique<Scene>(Room::nothing())), dice(seed), stageInUse(*this), chanceInUse(dice),
      audioInUse(sounds)
{
  gamesRunning++;
}

Stage::~Stage() { gamesRunning--; }

void Stage::forgetRooms()
{
  frozen.clear();
  // So the running room is not frozen when it is left, and going to it again builds it anew.
  running->persistent = false;
}

void Stage::add(std::unique_ptr<Instance> newcomer, const KindInfo& kind)
{
  assert(!isDrawing && "drawing must not change the game");
  Instance& instance = *newcomer;
  // Scene::add walks the kinds from info, and onCreate may already query, so the handler comes
  // last.
  instance.info = &kind;
  instance.serial = nextSerial++;
  running->add(std::move(newcomer));
  instance.onCreate();
}

void Stage::step(const std::vector<InputEvent>& events)
{
  // Whatever is created from here on lies behind this count, so its timers start counting in the
  // next step.
  present = running->instances.size();
  runTimers();
  for (auto& [id, finger] : std::map(fingers)) movePointer(id, finger.x, finger.y); // things may have moved
  for (const InputEvent& event : events) hear(event);
  each([](Instance& i) { i.onStep(); });
  each([this](Instance& i) { move(i); });
  each([](Instance& i) { i.onTouch(); });
  each([this](Instance& i) {
    bool isOutside = (i.sprite || i.mask) && !i.box().overlaps({0, 0, running->width, running->height});
    // The new state is stored in either case, so the handler runs once on the way out and again
    // only after a return.
    if (!std::exchange(i.outside, isOutside) && isOutside) i.onOutside();
  });
  each([](Instance& i) { i.onStepEnd(); });
  each([this](Instance& i) { advanceFrame(i); });
  running->sweep();
  if (wanted) changeRoom();
  if (gamesRunning == 1) Sprite::keepPicturesBelow(mostPictures);
  sounds.step();
  stepsDone++;
}

// All count before the first one fires, so that a timer set by another one's handler lasts as long as it says.
void Stage::runTimers()
{
  due.clear();
  // Set to 3, a timer falls to 2, 1 and 0 and is due in the third step. A held one misses a single
  // count.
  for (size_t i = 0; i < present; i++)
    for (Timer* timer = running->instances[i]->timers; timer; timer = timer->next)
      if (!std::exchange(timer->held, false) && timer->runs() && --timer->left == 0) due.push_back(timer);
  for (Timer* timer : due) {
    if (timer->left != 0 || timer->owner->gone) continue; // an earlier handler has changed it
    timer->left = Timer::off;
    if (timer->handler) (timer->owner->*timer->handler)();
  }
}

void Stage::move(Instance& i)
{
  i.xBefore = i.x;
  i.yBefore = i.y;
  if (i.friction != 0)
    if (double speed = i.speed(); speed > 0) {
      // One factor for both parts keeps the direction: 3 and 4 with friction 1 go from speed 5 to
      // 4, thus to 2.4 and 3.2. The lower bound of 0 stops the motion from turning round.
      double kept = std::max(0.0, speed - i.friction) / speed;
      i.hspeed *= kept;
      i.vspeed *= kept;
    }
  i.vspeed += i.gravity;
  i.x += i.hspeed;
  i.y += i.vspeed;
}

void Stage::advanceFrame(Instance& i)
{
  if (i.frameSpeed == 0 || !i.sprite) return;
  auto snapped = [](double frame) { return std::nearbyint(frame * 10000) / 10000; }; // so that 0.4 * 5 is 2
  double count = i.sprite->frames;
  i.frame = snapped(i.frame + i.frameSpeed);
  if (i.frame >= 0 && i.frame < count) return;
  // With 4 frames, 4.2 becomes 0.2, and -0.5 becomes 3.5, as floor gives -1 there.
  i.frame = snapped(i.frame - std::floor(i.frame / count) * count);
  i.onAnimationEnd();
}

void Stage::changeRoom()
{
  // Emptied before the handlers run, so that a room wanted by one of them is kept for the next
  // step.
  const Room& next = *std::exchange(wanted, nullptr);
  present = running->instances.size();
  each([](Instance& i) { i.onRoomEnd(); });
  running->sweep();

  // Going to the persistent room that is already running keeps its scene; only the end and start
  // handlers run.
  if (&next != running->room || !running->persistent) {
    // Taken out before the freeze, or they would be left behind in the old room.
    auto staying = running->takeThoseWhoStay();
    if (running->persistent) frozen[running->room] = std::move(running);
    if (auto kept = frozen.extract(&next)) {
      running = std::move(kept.mapped());
      running->adopt(std::move(staying));
    } else {
      running = std::make_unique<Scene>(next); // the old one is gone before the new one is built
      // Comes before build and the pieces, whose handlers can then find those who stayed.
      running->adopt(std::move(staying));
      if (next.build) next.build();
      for (const Piece& piece : next.pieces) piece();
      if (next.start) next.start();
      Guest::arrive(next);
    }
  }
  present = running->instances.size();
  each([](Instance& i) { i.onRoomStart(); });
}

void Stage::draw(Image& picture)
{
  isDrawing = true;
  Chance other{uint64_t(stepsDone)}; // flickering flames don't change the game
  Current<Chance>::Use use(other);

  struct Layer {
    bool pinned;
    double depth;
    const Instance* instance;
  };
  std::vector<Layer> layers;
  for (const auto& i : running->instances)
    if (i->visible && !i->gone) layers.push_back({i->pinned, i->depth, i.get()});
  // Pinned ones come last, and within each group the smallest depth does, so it is painted over
  // the others. Equals keep their order in the scene.
  std::ranges::stable_sort(
      layers, [](const Layer& a, const Layer& b) { return a.pinned != b.pinned ? b.pinned : a.depth > b.depth; });

  const Scene::View& view = running->view;
  bool zoomed = view.zoom > 1;
  // The extra column and row take the remainder: at zoom 3, a view 10 wide reads columns 0 to 3.
  if (zoomed) closeUp = Image(viewWidth / view.zoom + 1, viewHeight / view.zoom + 1);
  Image& room = zoomed ? closeUp : picture;
  room.fill(0, 0, room.width, room.height, black);
  Painter roomPainter(room, std::round(view.x), std::round(view.y)), viewPainter(picture, 0, 0);
  roomPainter.sprite(*running->backdrop, 0, 0, 0);

  auto layer = layers.begin();
  for (; layer != layers.end() && !layer->pinned; ++layer) layer->instance->onDraw(roomPainter);
  if (zoomed)
    for (int y = 0; y < picture.height; y++)
      for (int x = 0; x < picture.width; x++) picture.at(x, y) = room.at(x / view.zoom, y / view.zoom);
  for (; layer != layers.end(); ++layer) layer->instance->onDraw(viewPainter);
  isDrawing = false;
}
