// What files hold: written, read back, and refused when anything is wrong.
#include "state/fields.h"
#include "state/files.h"
#include "witness.h"

#include <climits>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>

namespace {

// Every field of the schema holds a value of its own.
std::unique_ptr<Save> fullSave()
{
  // Fields not set here keep what Save starts with; each is still written, so the count of names
  // in the text does not depend on this function.
  auto save = std::make_unique<Save>();
  save->KeplarName = "Mirela \"M\\\" Łoś \t 🥚";
  for (int n = 1; n <= slotCount; n++) {
    Creature& creature = save->slot[n];
    creature.VekkName = "Sheandell " + std::to_string(n);
    // Each third slot shares one species; the others get one of their own, such as 719.1 in slot
    // 719, which the test looks up after reading.
    creature.vekk = n % 3 ? Id(n + 0.1) : Id(0.201);
    // Runs through 1 to 100, the highest level that a checked save lets stand.
    creature.level = 1 + n % 100;
    creature.age = n / 7.0;
    creature.Friendship = -n / 3.0;
    creature.Disponivel = n % 2;
  }
  // The comma makes both assignments one loop body. Quests count from 1, so index 0 is left alone,
  // and it cannot be reached by name either.
  for (int i = 1; i <= 3000; i++) save->quest[i] = i / 10.0, save->quest_finished[i] = i % 2;
  // Mitem counts from 1 but inventory from 0, hence the shifted index.
  for (int i = 1; i <= maxItems; i++) save->Mitem[i] = i * 3, save->inventory[i - 1] = i;
  // Takes 15 significant digits and more than 32 bits, so neither a float nor an int could hold
  // it.
  save->Money = 1e12 + 0.25;
  save->Chal_Lv[5][2] = 77;
  save->Wood.ODD[6] = 99.5;
  save->VekkSeabass_Spawn = 7.5;
  save->WinnerName[10] = "Tobias";
  return save;
}

TEST(Stored, SavesComeBackWhole)
{
  auto save = fullSave(), loaded = std::make_unique<Save>();
  std::string text = saveSchema.write(save.get());
  // JSON puts one colon after each name, so this counts the fields written. It holds only while no
  // text in the save contains a colon, and the sum has to follow when the schema gains or loses a
  // field.
  EXPECT_EQ(std::count(text.begin(), text.end(), ':'), 85'077 + 2 * maxItems + WorldMaps);
  saveSchema.read(text, loaded.get());
  EXPECT_EQ(loaded->KeplarName, save->KeplarName);
  EXPECT_EQ(loaded->slot[719].vekk, Id(719.1));
  // 161 / 10.0 rounds to the same double as the literal 16.1, so an exact comparison is right and
  // a digit lost in the text would show.
  EXPECT_EQ(loaded->quest[161], 16.1);
  EXPECT_EQ(loaded->VekkSeabass_Spawn, 7.5);
  // Covers the fields not compared above. Two equal texts alone would not reveal a value that is
  // shortened the same way both times, hence the direct checks before. EXPECT_TRUE keeps a failure
  // from printing both texts.
  EXPECT_TRUE(saveSchema.write(loaded.get()) == text);
}

TEST(Stored, OnlyWholeTextsAreRead)
{
  struct Case {
    const char *text, *reason; // empty: it can be read
  };
  const Case cases[] = {
      {R"({"Money":1})", ""},
      {" { \"Money\" : 1e3 , \"not known\" : \"\\u00e9\\n\" }\n", ""},
      {R"({"Money":1)", "cut off"},
      {R"({"PlayerName":"Mire)", "cut off"},
      {R"({"Money":1}{)", "follows"},
      {"", "cut off"},
      {"ZANTHOR", "garbled"},
      {"{}", "nothing"},
      {R"({"not known":1})", "nothing"},
      {R"({"Money":[1]})", "garbled"},
      {R"({"Money":true})", "garbled"},
      {R"({"Money":01})", "garbled"},
      {R"({"Money":1.})", "garbled"},
      {R"({"Money":1e999})", "measure"},
      {R"({"Money":1,"Money":1})", "Money twice"},
      {R"({"Money":"1"})", "Money cannot"},
      {R"({"vekk5":148})", "species"},
      {"{\"PlayerName\":\"\xC0\x80\"}", "garbled"},
      {R"({"PlayerName":"\ud800"})", "garbled"},
  };
  for (const Case& test : cases) {
    // Stays empty when checkedSave returns normally. Only a std::runtime_error counts as a
    // refusal; another exception would fail the test.
    std::string reason;
    try {
      files::checkedSave(test.text);
    } catch (const std::runtime_error& error) {
      reason = error.what();
    }
    // An empty text is found in any string, so this line cannot fail for the readable cases. The
    // next one does that work: it wants an error exactly where a reason is given.
    EXPECT_NE(reason.find(test.reason), reason.npos) << test.text << ": " << reason;
    EXPECT_EQ(reason.empty(), *test.reason == 0) << test.text << ": " << reason;
  }
}

TEST(Stored, WhatIsMissingOrFaultyTakesASoundValue)
{
  // IsDisponivel4 decides slot 4, although Disponivel4 follows it with a 0. Slot 1 and map 17 are
  // not named at all and get their values from loading.
  auto loaded = files::checkedSave(R"({"IsDisponivel4":1,"Disponivel4":0,"level2":7,"Items641":3})");
  EXPECT_TRUE(loaded->slot[4].Disponivel);
  EXPECT_EQ(loaded->slot[2].level, 7);
  EXPECT_TRUE(loaded->slot[1].isNobody());
  EXPECT_TRUE(loaded->MapUnlocked[17]);

  // Refers into the save that loaded holds. It is written out before the assignment below replaces
  // that save, and must not be used afterwards.
  Save& faulty = *loaded;
  faulty.slot[1].level = 104;
  // JSON has no number for NaN, so it cannot come back as it was; 0 takes its place.
  faulty.slot[1].hp = std::nan("");
  // The two-byte letter would fill bytes 200 and 201, and FF is not valid UTF-8 anywhere. The
  // letter has to go whole: keeping only its first byte would leave a broken text.
  faulty.KeplarName = std::string(199, 'x') + "\xC5\x81\xFF"; // its last letter does not fit any more
  loaded = files::checkedSave(saveSchema.write(&faulty));
  EXPECT_EQ(loaded->slot[1].level, 100);
  EXPECT_EQ(loaded->slot[1].hp, 0);
  EXPECT_EQ(loaded->KeplarName, std::string(199, 'x'));
}

TEST(Stored, NoSingleValueRefusesASave)
{
  auto loaded = files::checkedSave(R"({"EvoStage9":0,"level9":0,"maxhp9":0,"vekk9":-0.5,"hp1":-3,"Energy1":101,
      "level1":1.6,"hpTRAIN1":-3e9,"EnemiesDefeated":2e9,"LobbyMusic":-1,"music":2,"VekkInBattle":721,
      "WinnerName1":0,"WinnerName2":"Ada","VekkName1":100000})");
  // Values out of range move to the nearest bound (-3 to 0, 101 to 100), 1.6 is rounded to 2, and
  // a number given for a name becomes its digits, not 1e+05.
  const Creature& first = loaded->slot[1];
  EXPECT_TRUE(loaded->slot[9].isNobody());
  EXPECT_EQ(std::tuple(first.hp, first.Energy, first.level, first.VekkName), std::tuple(0, 100, 2, "100000"));
  // Passes only if the -3e9 was raised above -536,870,912, a quarter of INT_MIN.
  EXPECT_GT(first.hpTRAIN * 4, INT_MIN); // gauges and opponents reckon with multiples
  // 2e9 fits an int by itself but not three times over. The factor is a double so that the product
  // cannot overflow in the check.
  EXPECT_LT(loaded->EnemiesDefeated * 3., INT_MAX);
  EXPECT_EQ(loaded->VekkInBattle, slotCount);
  EXPECT_EQ(loaded->WinnerName[1] + loaded->WinnerName[2], "0Ada");
}

TEST(Stored, PartsInTheWrongOrderAreRefused)
{
  auto save = std::make_unique<Save>();
  // Each round lengthens the text by three bytes, so the cuts fall on other places within names
  // and values.
  for (int length = 0; length < 24; length++) { // moves the seams
    save->KeplarName = std::string(size_t(length) * 3, 'x');
    std::string text = saveSchema.write(save.get());
    // The untouched text has to be accepted once, or the refusals below would prove nothing.
    if (length == 0) files::joinedSave(text);
    size_t part = text.size() / 5 + 1;
    // Swaps the second piece with the third in even rounds and with the fourth in odd ones. With
    // 1000 bytes a piece is 201 long: bytes 201 to 401 change places with 402 to 602, or with 603
    // to 803. The length stays the same, so only the order can give it away.
    std::swap_ranges(&text[part], &text[2 * part], &text[(2 + length % 2) * part]);
    EXPECT_THROW(files::joinedSave(text), std::runtime_error) << length;
  }
  // Valid JSON is not enough here: one odd name is refused, while checkedSave passes over names it
  // does not know.
  EXPECT_THROW(files::joinedSave(R"({"Money":1,"Monore":1})"), std::runtime_error);
  EXPECT_NO_THROW(files::joinedSave(R"({"Money":1})")); // of a time when there was less to keep
}

TEST(Stored, ValuesAreFoundByName)
{
  Player player{room_Empty};
  // Elements go by an index in brackets or by a name with the number in it, as in the files.
  for (const char* name : {"Money", "quest[16]", "level[2]", "KeplarSkill[0]", "HabilidadeDomador1", "Wood_Timer",
                           "Chal_Lv06_2", "IsDisponivel[3]", "ExtraVAR[199]"}) {
    EXPECT_TRUE(setSavedNumber(name, 1)) << name;
    EXPECT_EQ(savedNumber(name), 1) << name;
  }
  // Setting and getting could agree on the wrong place, so the fields themselves are checked too.
  // This save is the program's own, not a local one as in the tests above.
  EXPECT_EQ(save->quest[16], 1);
  EXPECT_EQ(save->slot[2].level, 1);
  // An index on a single value, a list without one, the numbers just outside 1 to 3000, an index
  // that is no number, and a text field all find nothing.
  for (const char* name : {"", "Money[1]", "quest", "quest[0]", "quest[3001]", "quest[x]", "KeplarName", "nothing"})
    EXPECT_FALSE(savedNumber(name)) << name;
  EXPECT_FALSE(setSavedNumber("Box", 13));
}

// The entry point that libFuzzer calls, used here to run the corpus as an ordinary test.
extern "C" int LLVMFuzzerTestOneInput(const uint8_t* data, size_t size);

TEST(Stored, NoTextUpsetsTheReader)
{
  // Counted because an empty folder would otherwise pass without a single text being read. The
  // loop has no checks of its own: a crash or an escaping exception is the failure.
  int texts = 0;
  for (const auto& entry : std::filesystem::directory_iterator(TEST_FOLDER "/corpus")) {
    // Binary, so that no line ending is converted and the reader gets the exact bytes.
    std::ifstream file(entry.path(), std::ios::binary);
    std::string text{std::istreambuf_iterator<char>(file), {}};
    LLVMFuzzerTestOneInput(reinterpret_cast<const uint8_t*>(text.data()), text.size());
    texts++;
  }
  EXPECT_GT(texts, 0);
}

}
