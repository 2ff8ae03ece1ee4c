#include "art/creatures.h"
#include "art/creature/choices.h"
#include "art/creature/names.h"
#include "art/easel.h"
#include "art/paint/cutout.h"
#include "art/scene/landscape.h"

#include <gtest/gtest.h>
#include <set>

TEST(CreaturePictures, AreThereForEverySpeciesAndItsLifeAtHome)
{
  for (const Species& species : allSpecies())
    for (std::string_view pose : {std::string_view("idle"), std::string_view("lose"), species.pet.play})
      EXPECT_TRUE(isCreaturePicture(pictureName(species, pose))) << pictureName(species, pose);
}

TEST(CreaturePictures, ShowEveryBabyLargeEnoughForAFaceAndLikeNoOther)
{
  std::set<std::vector<Colour>> seen;
  for (const Species& species : allSpecies()) {
    if (species.stage > Growth::Baby2) continue;
    const Sprite& idle = creaturePicture(species.id, "idle");
    EXPECT_GE(idle.body.bottom - idle.body.top, 20) << species.name;
    EXPECT_TRUE(seen.insert(idle.picture(0).image.pixels).second) << species.name << " needs a look of its own";
  }
}

TEST(CreaturePictures, HideNoFaceBehindArmsAndArmour)
{
  art::Figure& figure = art::easel();
  auto looks = [&](art::Expression mood) {
    Image picture(art::Canvas::groundX * 2, art::Canvas::groundY * 2);
    figure.draw({.sway = 0, .face = mood});
    figure.develop(picture, art::Canvas::groundX, art::Canvas::groundY);
    return picture.pixels;
  };
  for (const Species& species : allSpecies()) {
    const art::Anatomy body = art::design(species);
    if (!species.id.isWhole() || body.head == art::InsectHead) continue; // their eyes never close
    figure.become(body);
    const auto calm = looks(art::Expression::Calm), hurt = looks(art::Expression::Hurt);
    int changed = 0;
    for (size_t i = 0; i < calm.size(); i++) changed += calm[i] != hurt[i];
    EXPECT_GE(changed, 2) << species.name << " " << species.id.number();
  }
}

TEST(CreaturePictures, StayWhenSpeciesAreAddedInBetween)
{
  std::vector<Species> more;
  for (const Species& species : allSpecies()) {
    more.push_back(species);
    for (Species relative = species; !findSpecies(relative.id.whole() + 1) && relative.id.whole() < 800;) {
      relative.id = relative.id.whole() + 1;
      more.push_back(relative);
    }
  }
  ASSERT_GT(more.size(), allSpecies().size() + 100);
  auto after = art::dealTurns(more);
  for (auto [species, turns] : art::dealTurns(allSpecies())) {
    EXPECT_EQ(after[species].archetype, turns.archetype) << species.whole();
    EXPECT_EQ(after[species].colour, turns.colour) << species.whole();
  }
}

TEST(CreaturePictures, AreSharedWithNobodyInTown)
{
  for (const Species& species : allSpecies())
    EXPECT_FALSE(art::findTownsperson(species.id.whole())) << species.id.whole() << " is somebody in town";
}

TEST(CreaturePictures, HaveNames)
{
  for (const char* name : {"d3_idle_B", "b4_idle", "d788_atk01_02", "d657_jump_M", "d759_idle_walk_B", "d79_angry",
                           "d651_idle_L", "d588_atkSP_590_02", "d126_book_MASK", "b185_evolve", "d100_GoAway"})
    EXPECT_TRUE(isCreaturePicture(name)) << name;
  for (const char* name : {"", "d5", "d5_", "d5_idel", "d5_idle_X", "d9999_idle", "x5_idle", "d5x_idle", "5_idle"})
    EXPECT_FALSE(isCreaturePicture(name)) << name;
}

TEST(CreaturePictures, ShareOneBodyAndNothingIsCutOff)
{
  for (Id species : {Id(1), Id(3), Id(9), Id(55), Id(99), Id(197), Id(624), Id(740)}) {
    const Sprite& idle = creaturePicture(species, "idle");
    EXPECT_GT(idle.body.right - idle.body.left, 8);
    EXPECT_GE(idle.body.left, 0);
    for (const char* action : {"jump", "atk01", "atk02", "atk03", "atkSP", "lose", "fly", "sleep"}) {
      const Sprite& sprite = creaturePicture(species, action);
      EXPECT_EQ(sprite.size.width, idle.size.width);
      EXPECT_EQ(sprite.origin.y, idle.origin.y);
      EXPECT_EQ(sprite.body.top, idle.body.top);
      for (int frame = 0; frame < sprite.frames; frame++) {
        const Frame& drawn = sprite.picture(frame);
        EXPECT_TRUE(drawn.left > 0 && drawn.top > 0 && drawn.left + drawn.image.width < sprite.size.width &&
                    drawn.top + drawn.image.height < sprite.size.height)
            << sprite.name << " frame " << frame;
      }
    }
  }
}

TEST(CreaturePictures, StandOnTheGroundWithTailsHandsAndSpears)
{
  for (const Species& species : allSpecies())
    for (const char* action : {"idle", "walk", "sleep"}) {
      const Sprite& sprite = creaturePicture(species.id, action);
      const Frame& drawn = sprite.picture(4);
      EXPECT_LE(drawn.top + drawn.image.height - sprite.origin.y, 12) << sprite.name;
    }
}

TEST(CreaturePictures, EndWithoutSpecksBeyondThinTips)
{
  auto drawn = [](double radius) {
    art::Canvas canvas;
    canvas.ball({{0.5, 0.5, 0}, radius}, art::matte(art::Red), 1);
    return art::cutOut(canvas).image.pixels;
  };
  EXPECT_EQ(std::ranges::count(drawn(0.4), 0u), std::ssize(drawn(0.4)));
  EXPECT_NE(std::ranges::count(drawn(1.5), 0u), std::ssize(drawn(1.5)));
}

TEST(CreaturePictures, KeepFoldedWingsFoldedOnAWalk)
{
  for (Id bird : {Id(27), Id(197)}) {
    const Sprite& walk = creaturePicture(bird, "walk");
    EXPECT_NEAR(walk.picture(1).top, walk.picture(2).top, 4) << walk.name;
  }
}

TEST(CreaturePictures, StayThemselvesWhenSomebodyNewIsMet)
{
  const Sprite& walk = creaturePicture(3, "walk");
  std::vector<Colour> alone = walk.picture(1).image.pixels;
  Sprite::keepPicturesBelow(0);
  walk.picture(0);
  creaturePicture(431, "walk"); // nobody else asks for it
  EXPECT_EQ(walk.picture(1).image.pixels, alone);
}

TEST(CreaturePictures, ShowTheirHeadsInSmallWindows)
{
  constexpr int half = 4;
  for (const Species& species : allSpecies()) {
    const Sprite& idle = creaturePicture(species.id, "idle");
    const Frame& still = idle.picture(0);
    const Face face = faceOf(idle);
    const int faceX = int(idle.origin.x + face.ahead) - still.left, faceY = int(idle.origin.y - face.up) - still.top;
    Image view(44, 46);
    art::drawLandscape(view, {0, 0, view.width, view.height}, art::landscapeCalled("Arena"), idle);
    auto isFaceAt = [&](int x, int y) {
      for (int dy = -half; dy <= half; dy++)
        for (int dx = -half; dx <= half; dx++) {
          const bool isDrawn = still.image.contains(faceX + dx, faceY + dy);
          const Colour pixel = isDrawn ? still.image.at(faceX + dx, faceY + dy) : 0;
          if (pixel >> 24 == 255 && pixel != view.at(x + dx, y + dy)) return false;
        }
      return true;
    };
    bool isSeen = false;
    for (int y = half; y < view.height - half && !isSeen; y++)
      for (int x = half; x < view.width - half && !isSeen; x++) isSeen = isFaceAt(x, y);
    EXPECT_TRUE(isSeen) << species.name << " " << species.id.number();
  }
}
