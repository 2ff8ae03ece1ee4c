// What files hold: written, read back, and refused when anything is wrong.
#include "state/fields.h"

#include <gtest/gtest.h>

namespace {

// Every field of the schema holds a value of its own.
std::unique_ptr<Save> fullSave()
{
  auto save = std::make_unique<Save>();
  save->KeplarName = "Mirela \"M\\\" Łoś \t 🥚";
  for (int n = 1; n <= slotCount; n++) {
    Creature& creature = save->slot[n];
    creature.VekkName = "Sheandell " + std::to_string(n);
    // Slots divisible by three share 0.201, while 719 leaves a remainder of 2 and so gets 719.1.
    creature.vekk = n % 3 ? Id(n + 0.1) : Id(0.201);
    creature.level = 1 + n % 100;
    creature.age = n / 7.0;
    creature.Friendship = -n / 3.0;
    creature.Disponivel = n % 2;
  }
  for (int i = 1; i <= 3000; i++) save->quest[i] = i / 10.0, save->quest_finished[i] = i % 2;
  // Item i lies at index i of Mitem but at i - 1 of inventory.
  for (int i = 1; i <= maxItems; i++) save->Mitem[i] = i * 3, save->inventory[i - 1] = i;
  save->Money = 1e12 + 0.25;
  save->Chal_Lv[5][2] = 77;
  save->Wood.ODD[6] = 99.5;
  save->WinnerName[10] = "Tobias";
  return save;
}

TEST(Stored, SavesComeBackWhole)
{
  auto save = fullSave(), loaded = std::make_unique<Save>();
  std::string text = saveSchema.write(save.get());
  // Counts names by their colons, so none of the texts set above may contain one.
  EXPECT_EQ(std::count(text.begin(), text.end(), ':'), 85'077 + 2 * maxItems + WorldMaps);
  saveSchema.read(text, loaded.get());
  EXPECT_EQ(loaded->KeplarName, save->KeplarName);
  EXPECT_EQ(loaded->slot[719].vekk, Id(719.1));
  EXPECT_EQ(loaded->quest[161], 16.1);
  // Compares all written fields at once; the checks before it catch values that both writings
  // would distort alike.
  EXPECT_TRUE(saveSchema.write(loaded.get()) == text);
}

}
