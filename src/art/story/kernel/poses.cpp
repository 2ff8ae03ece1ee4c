// The friend and the machine on top of the tower, in poses that nobody else has.
#include "art/creature/actions.h"
#include "art/creature/design.h"
#include "art/creature/radiance.h"
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "art/paint/details.h"
#include "data/pictures/kernel.h"

namespace {

using namespace art;

// Turns small pose functions into rows of sprite frames. For each frame, poses makes the shared
// figure into the wanted species, lets the pose function draw it and whatever flies around it, and
// cuts the result out with the feet at the origin. The pose functions compute everything from the
// frame number and keep nothing between frames. Changes to fig.body must come before fig.draw, and
// flat effects after it, since drawFlat replaces view, zoom and posture.
constexpr Id didi = 777, wikpux = 34, saeleth = 152;
constexpr double usualTurn = 0.45;

using Posing = void(Figure&, int frame);

// Whoever dissolves has no empty rows above the head: they would take their time, too.
SpriteRow poses(Id species, int frames, Posing* pose, int y = Canvas::groundY, double turn = usualTurn)
{
  constexpr int x = Canvas::groundX;
  // The feet stand at (x, y) with 12 rows below them, so a smaller y trims rows above the head:
  // 102 gives a picture 114 high. The body box is 44 wide, and 44 high for wikpux against 92 for
  // the other two.
  return {.size = {Canvas::width, y + 12},
          .origin = {x, double(y)},
          .frames = frames,
          .body = {x - 22, y - (species == wikpux ? 44. : 92), x + 22, double(y)},
          .paint = [=](Image& picture, int frame) {
            Figure& fig = easel();
            // The species is put on under the usual turn, and the row's own turn applies only from
            // the pose onwards. Only looksAway asks for a different one.
            fig.setView(usualTurn, 0.12);
            fig.become(design(*findSpecies(species), species == didi ? Guise::Usual : Guise::Boss));
            fig.setView(turn, 0.12);
            pose(fig, frame);
            cutOut(fig).drawOn(picture, x, y);
          }};
}

double eased(double share)
{
  // Callers count on the clamp, as they pass shares beyond both ends. Frame 12 of fires gives 12 /
  // 5 = 2.4, which must stay at 1; the bare curve would yield about -10. Within the range it
  // starts and stops gently: 0.2 becomes 0.104, and 0.5 stays 0.5.
  share = std::clamp(share, 0., 1.);
  return share * share * (3 - 2 * share);
}

// What is added after this is measured in pixels from the feet, and does not turn with the body.
void drawFlat(Figure& fig)
{
  fig.setView(0, 0);
  fig.setZoom(1);
  fig.setPosture(0, {}, {});
}

void drawSparks(Figure& fig, int frame, Vec3 from, double reach, Ramp ramp)
{
  for (int spark = 0; spark < 4; spark++) {
    // No dice are needed: the angle jumps by 2.3 radians from frame to frame, and the reach goes
    // through 0.5, 0.75 and 1 times the full one. The same frame thus gives the same sparks.
    double angle = spark * 1.7 + frame * 2.3, far = reach * (0.5 + 0.25 * ((spark + frame) % 3));
    // At right angles to the spark's way; it pushes the middle point aside by 3 to make a kink.
    Vec3 way{std::cos(angle), std::sin(angle), 0}, aside{-way.y, way.x, 0};
    fig.chain({},
              {{from + way * (far * 0.3), 0.9}, {from + way * (far * 0.6) + aside * 3, 0.9}, {from + way * far, 0.6}},
              glossy(ramp, 2), neverLine);
  }
}

// ---- the machine ----------------------------------------------------------------------------------------------------

void commands(Figure& fig, int frame)
{
  // Full at frame 5, the last of the six. The whole pose is scaled by it, so frame 0 is the plain
  // stance.
  double up = eased(frame / 5.);
  fig.draw({.lean = -0.14 * up,
            .headUp = 0.15 * up,
            .arms = {-0.4 * up, 2.1 * up},
            .reach = {0, 0.2 * up},
            .wings = 0.6 * up});
}

void slumps(Figure& fig, int frame)
{
  double twitch = frame == 2 ? 0.12 : 0;
  fig.draw({.crouch = 1.5,
            .lean = 0.5,
            .headUp = -0.6 + 2 * twitch,
            .arms = {-0.3 + twitch, -0.1},
            .stride = {-0.4, 0.35},
            .wings = -0.9,
            .face = Expression::Hurt});
  drawFlat(fig);
  for (int puff = 0; puff < 3; puff++) {
    // The three puffs share one path, each a third further along. After six frames a puff is where
    // the next one began, so the smoke loops without a jump. The sine makes it swell from 1.5 to
    // 6.5 halfway up and shrink again.
    double risen = (puff + frame / 6.) / 3;
    fig.ball({{-6 - risen * 10, 62 + risen * 42, 40}, 1.5 + 5 * std::sin(risen * pi)}, matte(Grey), 2.0);
  }
  // Frames 1 and 4 have no sparks. In the first half of the loop they fly from low on the body, in
  // the second from higher up.
  if (frame % 3 != 1) drawSparks(fig, frame, {frame < 3 ? 4. : 16, frame < 3 ? 36. : 54, 60}, 17, Yellow);
}

// It takes aim, gathers all that it has, and from the thirteenth frame on it fires.
void fires(Figure& fig, int frame)
{
  bool isFiring = frame >= 12;
  // Once it fires, the recoil switches between 0.5 and 0.75 on alternate frames, which shakes the
  // body.
  double aimed = eased(frame / 5.), recoil = isFiring ? 0.5 + 0.25 * (frame % 2) : 0;
  fig.draw({.forward = -recoil,
            .crouch = 0.9 * aimed,
            .lean = 0.12 * aimed - recoil * 0.2,
            .arms = {1.15 * aimed, 1.15 * aimed},
            .reach = {0.2 * aimed, 0.2 * aimed},
            .stride = {-0.45 * aimed, 0.4 * aimed},
            .wings = aimed,
            .face = Expression::Angry});
  if (frame < 4) return;
  drawFlat(fig);
  const Vec3 muzzle{52, 50, 60};
  // The charge grows from 1.6 at frame 4 to 12.8 at frame 11, then jumps to 15 and 17 by turns
  // while firing.
  double radius = isFiring ? 15 + frame % 2 * 2 : (frame - 3) * 1.6;
  fig.ball({muzzle, radius}, glossy(Magenta, 1), neverLine);
  // Moved forward by a full radius, because at the same depth the larger ball would swallow it.
  fig.ball({muzzle + Vec3{0, 0, radius}, radius * 0.6}, glossy(White, 2), neverLine);
  drawSparks(fig, frame, muzzle, radius + 18, Magenta);
}

void bursts(Figure& fig, int frame)
{
  double jolt = frame % 2 * 0.08;
  fig.draw({.crouch = 1.1,
            .lean = -0.4 - jolt,
            .headUp = 0.55,
            .jaw = 1,
            .arms = {-0.9 + jolt, 1.9 - jolt},
            .stride = {-0.35, 0.4},
            .wings = -0.6,
            .face = Expression::Hurt});
  drawFlat(fig);
  const Vec3 heart{-4, 48, 60};
  for (int ray = 0; ray < 6; ray++) {
    // Lengths are 26, 33, 40 or 47. Each ray takes the next one in every frame, so after the four
    // frames it has had all of them.
    double angle = ray * 1.07 + 0.3, far = 26 + (ray * 3 + frame) % 4 * 7;
    drawSpike(fig, {heart, 2.4}, heart + Vec3{std::cos(angle), std::sin(angle), 0} * far, glossy(Gold, 2), neverLine);
  }
  fig.ball({heart + Vec3{0, 0, 5}, 5. + frame % 2}, glossy(White, 2), neverLine);
}

// ---- the friend -----------------------------------------------------------------------------------------------------

void dangles(Figure& fig, int frame)
{
  // One full swing in seven frames, the length of the row, so the loop closes. Arms and legs of
  // the two sides swing against each other.
  double kick = std::sin(frame * fullCircle / 7);
  fig.draw({.tilt = 0.1 + 0.05 * kick,
            .crouch = -0.4,
            .headUp = 0.35,
            .jaw = 0.8,
            .arms = {0.5 * kick, -0.5 * kick},
            .stride = {0.45 * kick, -0.45 * kick},
            .tail = -0.5,
            .face = Expression::Hurt,
            .phase = frame / 7.});
}

// A share of 1 is the full brace and 0 lets go of it, while sway and face stay as they are.
// shields holds it at 1 and rises eases it from 1 to 0, so the second starts in the stance of the
// first.
Pose braced(double share, double tremble = 0)
{
  return {.forward = -tremble,
          .crouch = 1.2 * share,
          .lean = 0.3 * share,
          .headUp = -0.2 * share,
          .arms = {-0.5 * share, 1.15 * share},
          .reach = {0, 0.25 * share},
          .stride = {-0.65 * share, 0.5 * share},
          .tail = 0.3 * share,
          .wings = 0.5 * share + tremble,
          .sway = 1,
          .face = Expression::Hurt};
}

void shields(Figure& fig, int frame)
{
  Pose pose = braced(1, frame % 2 * 0.18);
  pose.phase = frame / 4.;
  fig.draw(pose);
}

// The black of the Bosses falls off him. The red stripes were always his own.
// A sun with the long ears of a Poulnev.
void drawCrest(Figure& fig, double size, double shimmer)
{
  // rises calls this from its first frame, with a size of 0 until the change of colour.
  if (size <= 0) return;
  drawFlat(fig);
  // The negative depth puts the crest behind the body; effects in front of it use 60.
  const Vec3 centre{2, 84, -80};
  double radius = 30 * size;
  drawRing(fig, centre, {radius, 0, 0}, {0, radius, 0}, 2, glossy(Gold, 1), fig.newSurface(), 28);
  for (int ray = 0; ray < 12; ray++) {
    Vec3 way{std::cos(ray * fullCircle / 12), std::sin(ray * fullCircle / 12), 0};
    // The twelve rays stand 30 degrees apart, so these two point to 60 and 120 degrees, evenly on
    // both sides of straight up.
    bool isEar = ray == 2 || ray == 4;
    // The ears keep their length. The other rays vary between 8 and 14, neighbours in opposite
    // directions because of ray * pi. With a shimmer of 0 they all rest at 11.
    double length = isEar ? 34 : 11 + 3 * std::sin(shimmer * fullCircle + ray * pi);
    drawSpike(fig, {centre + way * (radius + 3), (isEar ? 5 : 2.4) * size}, centre + way * (radius + length * size),
              glossy(Gold, 1));
  }
}

// The crest needs 20 frames to open after turnsWhiteAt, so that must be 38 at most for it to be
// complete in the last frame, 58.
constexpr int crestFrames = 59, turnsWhiteAt = saelethTurnsWhite;

void rises(Figure& fig, int frame)
{
  double risen = eased(frame / 26.), opened = eased((frame - turnsWhiteAt) / 20.);
  Pose pose = braced(1 - risen);
  pose.arms.far = mix(1.15, 0.9, risen);
  pose.arms.near += 0.5 * opened;
  // The wings sink from 0.5 to -0.7 and then spread to 0.5 again. The halves meet without a jump
  // only if the rising, which takes 26 frames, is over by turnsWhiteAt.
  pose.wings = frame < turnsWhiteAt ? 0.5 - 1.2 * risen : mix(-0.7, 0.5, opened);
  pose.face = frame < turnsWhiteAt + 8 ? Expression::Closed : Expression::Calm;
  pose.phase = frame / 16.;
  if (frame >= turnsWhiteAt) turnWhite(fig.body);
  fig.draw(pose);
  drawCrest(fig, opened, 0);
  // Needed although drawCrest does it too, since that returns early while there is no crest.
  drawFlat(fig);
  // The halved frame number holds each set of sparks for two frames. Their reach grows from 30 to
  // 55, and the last eight frames have none.
  if (frame < crestFrames - 8) drawSparks(fig, frame / 2, {2, 56, -60}, 30 + frame / 2, Gold);
}

void liftsHisSword(Figure& fig, int frame)
{
  // The species is put on afresh for every frame, so the white has to be applied again each time.
  turnWhite(fig.body);
  fig.draw({.lean = -0.1,
            .headUp = 0.15,
            .arms = {1.05, -0.3},
            .reach = {0.25, 0},
            .swing = 0.35,
            .stride = {-0.3, 0.3},
            .wings = 0.5 + 0.1 * std::sin(frame * fullCircle / 6),
            .sway = 1,
            .phase = frame / 6.});
  drawCrest(fig, 1, frame / 6.);
}

void looksAway(Figure& fig, int frame)
{
  turnWhite(fig.body);
  fig.body.hand = Fists, fig.body.farHand = Fists;
  // Frame 0 looks ahead and calm; in frame 1 the head alone turns far round, with a happy face.
  fig.body.headTurn = frame ? 2.5 : -0.3;
  fig.draw({.arms = {-0.3, -0.3}, .wings = -0.75, .face = frame ? Expression::Happy : Expression::Calm});
}

void paintArms(Image& picture, int)
{
  drawBuilt(easel(), picture, {0, 0.2}, 30, 56, [](Canvas& c) {
    c.ellipsoid({.origin = {0, 0, 0}}, {13, 2.6, 7}, matte(Grey), 0.6);
    // The blade runs down to -6, below the top of the stone, so its point is hidden and it looks
    // stuck in.
    drawLeaf(c, {5, 36, 0}, {2, -6, 0}, {-1, 0, 0}, 3.4, glossy(White), {0.3, 0.95});
    c.capsule({{-2, 35, 1}, 1.5}, {{12, 34, 1}, 1.5}, glossy(Gold), 0.4);
    c.capsule({{5, 36, 0}, 1.3}, {{5.7, 44, 0}, 1.3}, matte(Red), 0.4);
    c.ball({{5.8, 46, 0}, 2.2}, glossy(Gold), 0.4);
    art::Frame shield = art::Frame{.origin = {-6, 12, 6}}.pitched(-0.25);
    c.ellipsoid(shield, {9, 12, 2}, glossy(Gold), 0.4);
    // Smaller than the golden shield and 1.4 in front of it, which leaves a golden rim. The emblem
    // is placed through the same frame, so it tilts along.
    c.ellipsoid(shield.moved(0, 0, 1.4), {6.6, 9.4, 1.6}, glossy(White), 0.3);
    c.ball({shield.at(0, -1.5, 2), 3.4}, matte(Red), neverLine);
    for (double way : {-1.0, 1.0})
      drawSpike(c, {shield.at(way * 1.6, 1, 3), 1.4}, shield.at(way * 3, 7, 3), matte(Red), neverLine);
  });
}

}

// The frame counts belong to the pose functions, which divide by them or by their last frame.
// Changing a count here means changing the function too.
const Sprite d777_grab_Wikpux = define<d777_grab_Wikpux>(poses(didi, 6, commands));
const Sprite d777_broken = define<d777_broken>(poses(didi, 6, slumps));
const Sprite d777_atk_FINAL = define<d777_atk_FINAL>(poses(didi, 19, fires));
const Sprite d777_broken_2 = define<d777_broken_2>(poses(didi, 4, bursts, 102));

const Sprite b34_Grabbed_DIDI = define<b34_Grabbed_DIDI>(poses(wikpux, 7, dangles));
const Sprite b152_block_B = define<b152_block_B>(poses(saeleth, 4, shields));
const Sprite b152_crest_born = define<b152_crest_born>(poses(saeleth, crestFrames, rises));
const Sprite b152_win02 = define<b152_win02>(poses(saeleth, 6, liftsHisSword));
const Sprite b152_back = define<b152_back>(poses(saeleth, 2, looksAway, 96, -0.7));
const Sprite spr_Saeleth_Arms = define<spr_Saeleth_Arms>({.size = {60, 62}, .origin = {30, 56}, .paint = paintArms});
