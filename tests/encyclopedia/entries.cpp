// What is printed in the encyclopedia: all of it is there, fits its place, and is said once.
#include "encyclopedia/entries.h"
#include "battle/abilities/catalogue.h"
#include "encyclopedia/panel.h"

#include <gtest/gtest.h>
#include <map>
#include <set>

namespace {

int linesOf(std::string_view text)
{
  return 1 + int(std::ranges::count(textFont.wrapped(text, obj_Bios::textWidth), '\n'));
}

std::vector<std::string_view> sentencesOf(std::string_view text)
{
  std::vector<std::string_view> sentences;
  for (size_t from = 0; from < text.size();) {
    size_t end = std::min(text.find_first_of(".?!", from), text.size());
    sentences.push_back(text.substr(from, end - from));
    from = text.find_first_not_of(".?! #", end);
  }
  return sentences;
}

TEST(BookEntries, EveryOneStandsOnOnePageFitsThePanelAndIsItsOwn)
{
  std::multiset<int> placed;
  for (const BookPage& page : bookPages()) placed.insert(page.icons.begin(), page.icons.end());
  std::map<std::string_view, int> saidOf;
  for (const Species& species : allSpecies()) {
    if (!species.inBook) continue;
    int id = species.id.whole();
    SCOPED_TRACE(id);
    EXPECT_EQ(placed.erase(id), 1u);
    EXPECT_LE(titleFont.width(inBook(species).name), obj_Bios::area.width - 16);

    std::string_view profile = profileOf(id);
    EXPECT_GE(profile.size(), 90u) << "its profile is in encyclopedia/profiles_*.inc";
    EXPECT_LE(profile.size(), 540u);
    EXPECT_LT(linesOf(profile), obj_Bios::textLines) << "the last line runs behind the button";
    EXPECT_TRUE(std::ranges::all_of(profile, [](char letter) { return letter >= ' ' && letter <= '~'; }));
    EXPECT_EQ(profile.find("#*") != profile.npos, inBook(species).name.ends_with('*')) << "a star wants a footnote";
    for (std::string_view sentence : sentencesOf(profile))
      EXPECT_EQ(saidOf.emplace(sentence, id).first->second, id) << sentence;
  }
  EXPECT_EQ(placed, (std::multiset{148, 386, 474})) << "icons without an entry";

  for (const battle::Ability& ability : battle::allAbilities())
    for (Id species : ability.species) EXPECT_LT(linesOf(abilityTextOf(species)), obj_Bios::textLines) << ability.name;
}

TEST(BookEntries, TheTallestAndWidestStayInThePictureWhileTheyMove)
{
  for (int id : {1, 3, 137, 158, 161, 179, 296, 346, 356, 362, 440, 541, 651, 759}) {
    auto [idle, x, y, scale] = stanceOf(id);
    EXPECT_GE(scale, std::min(findSpecies(id)->size, 2)) << id;
    for (int frame = 0; frame < idle.frames; frame++) {
      const Frame& shown = idle.picture(frame);
      int left = x + (shown.left - int(idle.origin.x)) * scale, top = y + (shown.top - int(idle.origin.y)) * scale;
      EXPECT_TRUE(left >= 0 && left + shown.image.width * scale <= bookWindow.width) << id;
      EXPECT_TRUE(top >= 0 && top + shown.image.height * scale <= bookWindow.height) << id;
    }
  }
}

}
