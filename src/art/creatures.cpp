/*
 * Makes the pictures of creatures from their names and keeps them for the rest of the run. The
 * first request for a name reads it, measures the body of that species and guise once, and builds
 * a sprite whose frames are painted by a stored function. All pictures of one set share that
 * measured body and hence canvas, ground point and box. Painting borrows one figure per thread,
 * which keeps its last body so that consecutive frames need not build it again.
 */
#include "art/creatures.h"

#include "art/creature/names.h"
#include "art/creature/sprite.h"
#include "art/props/letter.h"

#include <cassert>
#include <map>
#include <memory>
#include <mutex>

// Guards the known pictures and the measured bodies, which all threads share. A thread that holds
// it may take it again.
static std::recursive_mutex oneAtATime;

namespace art {
namespace {

// What all pictures of one set share.
struct Sitter {
  Anatomy body;
  int width, height, originX, originY;
  ::Box box; // the part that collides
  Face face;
};

// The trunk: columns and rows in which the creature is thick. Wings, capes, horns and thin tails reach further.
::Box trunkOf(const Figure& fig)
{
  auto [left, right] = fig.usedColumns();
  auto [top, bottom] = fig.usedRows();
  std::vector<int> inColumn(size_t(right - left + 1)), inRow(size_t(bottom - top + 1));
  for (int y = top; y <= bottom; y++)
    for (int x = left; x <= right; x++)
      if (fig.surfaceAt(x, y)) inColumn[size_t(x - left)]++, inRow[size_t(y - top)]++;
  auto thick = [](const std::vector<int>& counts, double share) {
    // Thick means at least this share of the fullest line, and never less than 2. Counts of 1, 2,
    // 9, 10, 8, 1 with a share of 0.3 need 3, which gives the range 2 to 5.
    int least = std::max(2, int(*std::ranges::max_element(counts) * share));
    auto isThick = [=](int count) { return count >= least; };
    auto first = std::ranges::find_if(counts, isThick);
    // Searched from the back, so thin lines between two thick ones stay inside. The end of the
    // range lies one past the last thick line.
    auto last = std::find_if(counts.rbegin(), counts.rend(), isThick);
    return Range<double>{double(first - counts.begin()), double(counts.rend() - last)};
  };
  Range<double> across = thick(inColumn, 0.3), down = thick(inRow, 0.25);
  // The box reaches down to the ground at least, even under a body that hovers.
  return {left + across.from, top + down.from, left + across.to, std::max(top + down.to, double(Canvas::groundY))};
}

thread_local const Sitter* seated = nullptr; // whose body the figure has: to take one on lasts as long as a frame

constexpr double fromTheSide = 0.45, fromBehind = -1.3, fromAbove = 0.12;

Figure& studio() // apart from the easel, so that somebody stays seated
{
  thread_local Figure figure;
  // Set anew at each call, so a view from behind does not linger into the next picture.
  figure.setView(fromTheSide, fromAbove);
  return figure;
}

Sitter measured(const Anatomy& body)
{
  Figure& fig = studio();
  fig.become(body);
  // The figure now wears a body that belongs to no sitter yet. Without this, paint could take it
  // for the one seated before and skip become().
  seated = nullptr;
  fig.measuring = true;
  fig.draw({.sway = 0});
  fig.measuring = false;
  ::Box trunk = trunkOf(fig);
  // Drawn again without measuring, since the canvas has to hold the whole creature and not just
  // what counts for the trunk.
  fig.draw({.sway = 0});
  auto [left, right] = fig.usedColumns();
  auto [top, bottom] = fig.usedRows();

  // Room for lunges, swings, leaps and falls, in heights of the creature; a test looks for pictures that are cut.
  double reach = body.height;
  Sitter s{body, 0, 0, 0, 0, {}, {fig.face.centre.x, fig.face.centre.y, fig.face.radius}};
  // With a height of 100 and a body from 40 behind to 60 ahead of the ground point, originX is 40
  // + 56 + 3 = 99 and the width 99 + 60 + 94 + 3 = 256. There is more room ahead, where lunges go.
  s.originX = Canvas::groundX - left + int(reach * 0.56) + 3;
  s.originY = Canvas::groundY - top + int(reach * 0.74) + 3;
  s.width = s.originX + right - Canvas::groundX + int(reach * 0.94) + 3;
  s.height = s.originY + std::max(bottom - Canvas::groundY, 0) + int(reach * 0.42) + 3;
  // Moves the trunk from the coordinates of the easel to those of the picture.
  int right_ = s.originX - Canvas::groundX, down = s.originY - Canvas::groundY;
  s.box = {trunk.left + right_, trunk.top + down, trunk.right + right_, trunk.bottom + down};
  return s;
}

// Call it with the lock held, as creaturePicture and faceOf do. Sitters are never removed, because
// the paint functions keep references to them and seated compares their addresses.
const Sitter& sitterFor(const PictureName& name)
{
  static std::map<std::pair<Id, Guise>, std::unique_ptr<const Sitter>> sitters;
  std::unique_ptr<const Sitter>& sitter = sitters[{name.species.id, name.guise}];
  if (!sitter) sitter = std::make_unique<const Sitter>(measured(design(name.species, name.guise)));
  return *sitter;
}

void fadeOut(Image& picture, double share)
{
  // The opacity sits in the top eight bits: 255 at a share of 0.5 becomes 127, and the colour
  // below stays untouched.
  for (Colour& pixel : picture.pixels) pixel = (pixel & 0xffffff) | uint32_t((pixel >> 24) * (1 - share)) << 24;
}

// The ground swallows the lower part.
void sink(Image& picture, int ground, int depth)
{
  // A second image is needed, as the picture cannot be shifted within itself while it is being
  // read.
  Image sunk(picture.width, picture.height);
  sunk.draw(picture, 0, depth);
  sunk.fill(0, ground, sunk.width, sunk.height - ground, 0);
  picture = sunk;
}

void paint(Image& picture, const Sitter& sitter, const PictureName& name, int frame, int frames)
{
  Figure& fig = studio();
  if (seated != &sitter) fig.become(sitter.body);
  seated = &sitter;

  // Runs from 0 to exactly 1 on the last frame; a single frame stays at 0 instead of dividing by
  // zero.
  double share = frames > 1 ? frame / double(frames - 1) : 0;
  if (name.seen == PictureName::FromBehind) fig.setView(fromBehind, fromAbove);
  if (name.seen == PictureName::TurningRound) fig.setView(mix(fromBehind, fromTheSide, share), fromAbove);
  Cutout drawn = drawFrame(fig, name.action, frame, frames);
  // Lays ground point on ground point, so the differently cut frames do not jitter.
  picture.draw(drawn.image, sitter.originX - drawn.groundX, sitter.originY - drawn.groundY);
  if (name.holdsLetter) // in the mouth
    drawEnvelope(picture, sitter.originX + int(fig.face.centre.x + fig.face.radius) + 4,
                 sitter.originY - int(fig.face.centre.y - fig.face.radius));
  if (name.action == Action::Fade) fadeOut(picture, share);
  // Sinking begins after 0.3 of the time: at 0.65 the creature is 0.75 of its height down, at the
  // end 1.5.
  if (name.action == Action::Burrow && share > 0.3)
    sink(picture, sitter.originY + 1, int((share - 0.3) / 0.7 * sitter.body.height * 1.5));
  if (name.isHalfSunk) sink(picture, sitter.originY + 1, int(sitter.body.height * 0.38));
  if (!name.looksLeft) return;
  Image mirrored(picture.width, picture.height);
  // Mirrors about the ground point. With width 100 and originX 40 the shift is -19, and column 40
  // goes to 59 - 19 = 40. Being last, it turns the letter as well.
  mirrored.draw(picture, 2 * sitter.originX - picture.width + 1, 0, true);
  picture = mirrored;
}

// Both feet of a heavy walker come down; a play with a fast stretch outlasts it.
int framesAtHome(const PictureName& name)
{
  const PetLook& pet = name.species.pet;
  if (name.action == Action::Walk && pet.stamps) return 12;
  return name.action == Action::Attack1 && pet.pace.playFrames4To14 ? 16 : 0;
}

SpriteRow rowOf(const PictureName& name, int frames)
{
  const Sitter& sitter = sitterFor(name);
  // The function outlives this call: it refers to the sitter, which stays, and copies the name and
  // the number of frames.
  return {.size = {sitter.width, sitter.height},
          .origin = {double(sitter.originX), double(sitter.originY)},
          .frames = frames,
          .body = sitter.box,
          .paint = [&sitter, name, frames](Image& picture, int frame) { paint(picture, sitter, name, frame, frames); }};
}

}
}

bool isCreaturePicture(std::string_view name) { return art::readPictureName(name).has_value(); }

const Sprite& creaturePicture(std::string_view name)
{
  // std::less<> allows a search by string_view without building a string. The sprites are held by
  // pointer and never erased, so the references returned stay valid.
  static std::map<std::string, std::unique_ptr<const Sprite>, std::less<>> known;
  std::lock_guard lock(oneAtATime);
  auto place = known.find(name);
  if (place != known.end()) return *place->second;
  auto wanted = art::readPictureName(name);
  assert(wanted && "nobody can draw that creature");
  // Reached where assertions are compiled out; the name is not remembered.
  if (!wanted) return Sprite::nothing();
  // The larger demand wins, and 0 from both means the usual number of the action. The result is
  // fixed once the sprite is known.
  int asked = std::max(framesAskedFor(name), art::framesAtHome(*wanted));
  int usual = art::infoOf(wanted->action).frames;
  std::string key(name);
  auto sprite = std::make_unique<const Sprite>(key, art::rowOf(*wanted, asked > 0 ? asked : usual));
  return *known.emplace(key, std::move(sprite)).first->second;
}

double reachOf(const Sprite& creature)
{
  const Frame& first = creature.picture(0);
  // A picture that starts at column 10, is 80 wide and has its origin at 50 reaches 40 ahead.
  return first.left + first.image.width - creature.origin.x;
}

Face faceOf(const Sprite& creature)
{
  std::lock_guard lock(oneAtATime);
  auto name = art::readPictureName(creature.name);
  // Comes from the measured resting pose, so all actions of one set give the same face.
  return name ? art::sitterFor(*name).face : Face{};
}

const Sprite& creaturePicture(Id id, std::string_view action)
{
  const Species* species = findSpecies(id);
  return creaturePicture(species ? pictureName(*species, action)
                                 : "d" + std::to_string(id.whole()) + "_" + std::string(action));
}
