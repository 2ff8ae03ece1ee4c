// Saves on the disk: none is lost, whatever happens.
#include "frame/saving.h"
#include "battle/battle.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/saved_assets.h"
#include "frame/button.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "no_threads.h"
#include "platform/platform.h"
#include "state/device.h"
#include "state/fields.h"
#include "state/storage.h"
#include "witness.h"

#include <csignal>
#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <random>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {

std::filesystem::path pathOf(const std::string& name) { return std::filesystem::path(platform->savesFolder()) / name; }

struct PlayerOfSlot : Player { // as if the game had been loaded
  explicit PlayerOfSlot(int slot) : Player(room_Empty)
  {
    session->gameSaveSlot = slot;
    session->isPlaying = true;
  }
};

void damage(const std::string& name)
{
  std::filesystem::resize_file(pathOf(name), std::filesystem::file_size(pathOf(name)) / 2);
}

// Puts something in the way of the next save, as a full disk would be.
void block(const std::string& name) { std::filesystem::create_directory(pathOf(name + ".new")); }

std::string whatIsSaid()
{
  if (auto* asked = oldest<obj_Warning_Yes_No>()) return asked->question.words + asked->question.note;
  return exists<obj_Warning>() ? oldest<obj_Warning>()->words : "";
}

void answer(const char* words)
{
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.words == words) return button.tap();
  FAIL() << "nobody asks " << words;
}

TEST(Saving, SurvivesAKilledGameAtAnyMoment)
{
  SilentPlatform machine;
  auto save = std::make_unique<Save>();
  std::string texts[2];
  for (int i = 0; i < 2; i++) save->Money = 100 + i, texts[i] = saveSchema.write(save.get());
  std::string name = files::saveName(0);
  files::write(name, texts[0]);

  auto begin = std::chrono::steady_clock::now();
  for (int i = 0; i < 5; i++) files::write(name, texts[0], savesKept);
  auto oneWrite = std::chrono::duration_cast<std::chrono::microseconds>(std::chrono::steady_clock::now() - begin) / 5;
  std::minstd_rand random;
  std::uniform_int_distribution<long> moments(0, oneWrite.count() * 2);
  for (int round = 0; round < 200; round++) {
    pid_t writer = fork();
    if (writer == 0)
      for (int i = 0;; i++) files::write(name, texts[i % 2], savesKept);
    usleep(useconds_t(moments(random)));
    kill(writer, SIGKILL);
    waitpid(writer, nullptr, 0);
    std::string left = files::read(name);
    ASSERT_TRUE(left == texts[0] || left == texts[1]) << "after " << round << " rounds";
  }
  EXPECT_NO_THROW(files::readSave(name));
  for (const std::string& before : files::savesBefore(0)) EXPECT_NO_THROW(files::readSave(before)) << before;
}

TEST(Saving, AGameKilledAgainAndAgainKeepsItsEarlierSaves)
{
  PlayerOfSlot player{0};
  auto saveAs = [](double money) { save->Money = money, SaveGame(); };
  for (double money : {1, 2, 3, 4}) saveAs(money);
  std::filesystem::remove(pathOf(files::saveName(0, 1)));
  std::filesystem::create_hard_link(pathOf(files::saveName(0)), pathOf(files::saveName(0, 1))); // so far it came
  saveAs(5);
  for (int before = 0; double money : {5, 4, 2, 1})
    EXPECT_EQ(files::readSave(files::saveName(0, before++))->Money, money);
}

TEST(Saving, AGameIsContinuedWhereItWas)
{
  Player player{room_Empty};
  startNewGame(1, "Mirela");
  ASSERT_TRUE(player.waitFor(room_MainRoom));
  save->Money = 77;
  session->decorations.Deco[3] = 79;
  save->slot[2].HeldItem = 148; // adds nothing yet, as if an earlier version had put it on
  const ItemBoost eaten{.percent = {.attack = 40, .specialDefence = 6}, .special = 20, .data = 5, .fruit = true};
  session->nextFight = eaten;
  ASSERT_TRUE(SaveGame());
  save->Money = 0;
  session->XpBooster = 3;
  session->nextFight = {};
  player.game.stage.scene().persistent = true;

  ASSERT_TRUE(LoadGame(1));
  EXPECT_EQ(save->KeplarName, "Mirela");
  EXPECT_EQ(save->Money, 77);
  EXPECT_EQ(save->slot[2].HI_Atk_PLUS, findItem(148)->held.adds.attack);
  EXPECT_EQ(session->gameSaveSlot, 1);
  EXPECT_EQ(session->XpBooster, 1);
  EXPECT_EQ(session->decorations.Deco[3], 79);
  EXPECT_EQ(session->nextFight, eaten);
  EXPECT_FALSE(player.game.stage.scene().persistent);
  EXPECT_TRUE(exists<obj_Transition>());

  EXPECT_FALSE(LoadGame(2));
  EXPECT_EQ(save->Money, 77);
  EXPECT_EQ(slotCard(2).state, SlotCard::Free);
  SlotCard card = slotCard(1);
  EXPECT_EQ(card.KeplarName, "Mirela");
  EXPECT_EQ(card.money, 77);
  EXPECT_EQ(card.placeName, "Home");
}

TEST(Saving, TheLastWordOnOptionsIsTheirOwnFile)
{
  Player player{room_Empty};
  startNewGame(0, "Tobias");
  save->music = false;
  SaveOptions();
  save->music = true;
  player.machine.setFullscreen(true); // noticed at the next step
  player.wait();
  LoadGame(0);
  EXPECT_TRUE(save->music);
  player.machine.setFullscreen(false);
  LoadGame(0);
  EXPECT_TRUE(player.machine.isFullscreen());

  device->slotLock.reset();
  Game next{1, room_Empty}; // the program starts again
  save->soundFX = false;
  SaveOptions(); // in the main menu
  LoadGame(0);
  EXPECT_FALSE(save->soundFX);

  damage(files::optionsName(0));
  Game last{1, room_MainMenu};
  for (int i = 0; i < 3; i++) stage->step();
  EXPECT_NE(whatIsSaid().find("goes on without it"), std::string::npos) << whatIsSaid();
}

TEST(Saving, TheSaveBeforeStandsInForAnUnreadableOne)
{
  PlayerOfSlot player{0};
  for (double money : {1, 2, 3, 4}) save->Money = money, SaveGame();
  damage(files::saveName(0));
  damage(files::saveName(0, 1));
  save->Money = 50;
  EXPECT_EQ(slotCard(0).state, SlotCard::Unreadable);
  EXPECT_FALSE(LoadGame(0));
  EXPECT_EQ(save->Money, 50);
  EXPECT_NE(whatIsSaid().find("cut off"), std::string::npos) << whatIsSaid();
  EXPECT_NE(whatIsSaid().find("ZNT_save0_unreadable.sav"), std::string::npos) << whatIsSaid();
  EXPECT_TRUE(std::filesystem::exists(pathOf("ZNT_save0_unreadable.sav")));

  answer("Not now"); // the offer stands
  EXPECT_FALSE(LoadGame(0));
  block(files::saveName(0)); // a full disk may be what has cut them off
  answer("Go on");
  EXPECT_EQ(save->Money, 2);
}

TEST(Saving, TheCopyOfTheFirstSlotStaysGoodAndIsOfferedWhenItIsNewer)
{
  PlayerOfSlot player{0};
  for (double money : {4, 5}) save->Money = money, save->ExtraVAR[Spare::StepsPlayed] += 100, SaveGame();
  for (int slot : {0, 1}) {
    ASSERT_TRUE(LoadGame(slot)); // makes a copy
    ASSERT_TRUE(player.waitUntil([] { return !session->CreateBackup && !exists<obj_Transition>(); }));
    damage(files::saveName(0));
    session->gameSaveSlot = 1;
    SaveGame();
  }
  EXPECT_EQ(files::readSave(files::firstSlotCopy)->Money, 5);
  std::filesystem::last_write_time(pathOf(files::firstSlotCopy), {}); // dates get lost when a folder is moved
  EXPECT_FALSE(LoadGame(0));
  answer("Go on");
  EXPECT_EQ(save->Money, 5);
}

TEST(Saving, ASlotWithNothingLeftToReadIsFreeAgain)
{
  Player player{room_Empty};
  std::ofstream(pathOf(files::saveName(0))) << R"({"Money":)";
  stage->enter(room_MainMenu);
  player.wait(2);
  answer("Continue");
  oldest<obj_Warning>()->remove();
  player.wait();
  answer("New game");
  EXPECT_TRUE(player.waitFor(room_Intro_Screen));
}

TEST(Saving, AFileThatCannotBeOpenedStaysWhereItIs)
{
  PlayerOfSlot player{1};
  SaveGame();
  ASSERT_EQ(mknod(pathOf(files::saveName(0)).c_str(), S_IFSOCK | 0644, 0), 0); // closed even to whoever may do anything
  EXPECT_EQ(slotCard(0).state, SlotCard::Closed);
  EXPECT_FALSE(LoadGame(0));
  EXPECT_NE(whatIsSaid().find("cannot be opened"), std::string::npos) << whatIsSaid();
  EXPECT_TRUE(files::exists(files::saveName(0)));
  EXPECT_TRUE(LoadGame(1)); // the home would like to copy the first slot
  EXPECT_TRUE(player.waitFor(room_MainRoom));
  ASSERT_EQ(mkfifo(pathOf(files::saveName(2)).c_str(), 0644), 0); // nobody will ever write to it
  EXPECT_EQ(slotCard(2).state, SlotCard::Unreadable);
  files::remove(files::saveName(2));
  std::filesystem::create_symlink(files::saveName(2), pathOf(files::saveName(2))); // leads to itself
  EXPECT_EQ(slotCard(2).state, SlotCard::Closed) << "no new game may begin where a save is only out of reach";
  session->gameSaveSlot = 2;
  block(files::saveName(2));
  EXPECT_FALSE(SaveGame());
  EXPECT_TRUE(files::exists(files::saveName(2))) << "nothing has taken its place";
}

TEST(Saving, TwoGamesNeverShareASlot)
{
  Player first{room_Empty};
  startNewGame(0, "Mirela");
  ASSERT_TRUE(first.waitFor(room_MainRoom));
  {
    Game second{1, room_Empty};
    EXPECT_FALSE(LoadGame(0));
    EXPECT_NE(whatIsSaid().find("another window"), std::string::npos) << whatIsSaid();
    startNewGame(0, "Tobias");
    askToDelete(0, nullptr);
    answer("Delete it"), answer("Delete it");
    EXPECT_EQ(slotCard(0).KeplarName, "Mirela");
    EXPECT_TRUE(claimSlot(1));
  }
  stage->enter(room_MainMenu);
  first.wait(40);
  Game second{1, room_Empty};
  EXPECT_TRUE(LoadGame(0));
}

TEST(Saving, ASaveThatComesFromElsewhereIsKeptAndTold)
{
  PlayerOfSlot player{0};
  SaveGame();
  for (bool isNew : {false, true}) { // a new game has found its slot empty, as the disk was not there yet
    ASSERT_TRUE(isNew || LoadGame(0));
    if (isNew) startNewGame(1, "Mirela");
    SaveGame();
    player.wait(40);
    EXPECT_EQ(whatIsSaid(), "");
    auto other = std::make_unique<Save>();
    other->Money = 99;
    std::string name = files::saveName(session->gameSaveSlot), kept = name.substr(0, 9) + "_replaced.sav";
    files::write(name, saveSchema.write(other.get()));
    for (int i = 0; i < 5; i++) SaveGame();
    EXPECT_EQ(files::readSave(kept)->Money, 99);
    EXPECT_FALSE(saveOnLeaving());
    EXPECT_NE(whatIsSaid().find(kept), std::string::npos) << whatIsSaid();
    EXPECT_TRUE(saveOnLeaving());
    EXPECT_EQ(files::readSave(name)->Money, save->Money);
    oldest<obj_Warning>()->remove();
  }
}

TEST(Saving, AFolderThatHasGoneIsMadeAgain)
{
  PlayerOfSlot player{0};
  SaveGame();
  std::filesystem::remove_all(player.machine.savesFolder());
  save->Money = 7;
  EXPECT_TRUE(SaveGame());
  EXPECT_EQ(slotCard(0).money, 7);
}

TEST(Saving, ANewCreatureIsSavedAtOnce)
{
  PlayerOfSlot player{0};
  player.wait();
  recruit(wildOpponent(28, 3));
  player.wait();
  EXPECT_EQ(slotCard(0).creature.vekk, Id(28));
  save->ExtraVAR[Spare::NoAutosave] = 1;
  recruit(wildOpponent(28, 3));
  player.wait();
  EXPECT_TRUE(files::readSave(files::saveName(0))->slot[2].isNobody());
}

TEST(Saving, WhoeverPlaysForMinutesInOnePlaceIsSavedMeanwhile)
{
  PlayerOfSlot player{0};
  SaveGame();
  save->Money = 7;
  auto moneyOnFileAfter = [&](int minutes, bool isThere) {
    player.wait(minutes * 60 * 30);
    if (isThere) player.tap(0, 0);
    return slotCard(0).money;
  };
  EXPECT_EQ(moneyOnFileAfter(1, true), 0);
  EXPECT_EQ(moneyOnFileAfter(3, true), 7);
  SaveGame();
  save->Money = 8;
  EXPECT_EQ(moneyOnFileAfter(4, false), 7);
  EXPECT_EQ(moneyOnFileAfter(0, true), 8);
  save->Money = 9, save->ExtraVAR[Spare::NoAutosave] = 1;
  EXPECT_EQ(moneyOnFileAfter(4, true), 8);
}

TEST(Saving, SwitchesOfTheMainMenuStayWithTheChosenSlot)
{
  Player player{room_Empty};
  Save stored;
  for (int slot : {0, 1}) files::write(files::saveName(slot), saveSchema.write(&stored));
  stage->enter(room_MainMenu);
  player.wait(2);
  player.tap(270, 130);
  stage->enter(room_options_MainMenu);
  player.wait(2);
  for (auto [x, row] : {std::pair{100, 0}, {400, 3}}) player.tap(x, 80 + 28 * row); // music and ageing
  stage->enter(room_MainMenu);
  player.wait(2);
  player.tap(100, 130);
  player.machine.setFullscreen(true);
  player.wait();
  for (int slot : {0, 1}) {
    LoadGame(slot);
    EXPECT_EQ(save->music && save->AgeEnabled, slot == 0);
    EXPECT_EQ(save->music || save->AgeEnabled, slot == 0);
  }
}

TEST(Saving, SwitchesOfTheMainMenuHoldForTheNextGame)
{
  for (bool isNew : {true, false}) {
    Player player{room_Empty};
    Save stored;
    stored.textSpeed = 2;
    if (!isNew) files::write(files::saveName(0), saveSchema.write(&stored));
    stage->enter(room_options_MainMenu);
    player.wait(2);
    for (auto [x, row] : {std::pair{100, 0}, {400, 2}, {400, 3}, {400, 4}}) player.tap(x, 80 + 28 * row);
    {
      Game restarted{1, room_Empty};
      EXPECT_FALSE(save->music);
    }
    if (isNew) startNewGame(0, "Mirela");
    else LoadGame(0);
    EXPECT_FALSE(save->music || save->AgeEnabled);
    EXPECT_TRUE(save->ExtraVAR[Spare::NoAutosave] && save->ExtraVAR[Spare::LessMotion]);
    EXPECT_EQ(save->textSpeed, isNew ? 1 : 2);
  }
}

TEST(Saving, FailureIsAdmittedAndLosesNothing)
{
  for (bool isBeside : {false, true}) { // the second time as in a window
    PlayerOfSlot player{0};
    device->savesBeside = isBeside;
    save->Money = 1;
    ASSERT_TRUE(SaveGame() && finishSaving());
    block(files::saveName(0));
    save->Money = 2;
    EXPECT_EQ(SaveGame(), isBeside);
    if (isBeside) device->saving.wait();
    player.wait();
    EXPECT_NE(whatIsSaid().find("still there"), std::string::npos);
    EXPECT_EQ(files::readSave(files::saveName(0))->Money, 1);
  }

  PlayerOfSlot player{0};
  block(files::saveName(0));
  SaveGame();
  player.wait();
  EXPECT_NE(whatIsSaid().find("none yet"), std::string::npos);
  std::ofstream(pathOf("ZNT_save1.sav")) << "x";
  std::filesystem::resize_file(pathOf("ZNT_save1.sav"), 500 << 20);
  EXPECT_THROW(files::readSave(files::saveName(1)), std::runtime_error);
}

TEST(Saving, NeedsNoThread)
{
  PlayerOfSlot player{0};
  device->savesBeside = true;
  NoThreads here;
  save->Money = 5;
  SaveGame();
  player.wait();
  EXPECT_EQ(files::readSave(files::saveName(0))->Money, 5);
}

TEST(Saving, AGameMovesThroughTheClipboard)
{
  PlayerOfSlot player{0};
  save->KeplarName = "Łucja";
  save->Money = 5;
  SaveGame();
  std::string text = files::read(files::saveName(0)), parts[5];
  player.game.stage.enter(room_Transfer_Save);
  player.wait();
  std::vector<Button*> buttons;
  for (Button& button : all<Button>()) buttons.push_back(&button); // the way back, five to copy, five to paste
  ASSERT_EQ(buttons.size(), 11u);
  for (int part = 0; part < 5; part++) {
    buttons[size_t(1 + part)]->tap();
    oldest<obj_Warning>()->remove();
    parts[part] = player.machine.clipboard();
    EXPECT_NE(buttons[size_t(1 + part)]->refusal(), "");
  }
  EXPECT_TRUE(parts[0] + parts[1] + parts[2] + parts[3] + parts[4] == text);
  EXPECT_EQ(parts[3].size(), text.size() / 5 + 1);

  auto paste = [&](int part, const std::string& what) {
    player.machine.setClipboard(what);
    buttons[size_t(6 + part)]->tap();
  };
  save->Money = 6;
  for (int slot : {0, 1, 2}) session->gameSaveSlot = slot, SaveGame(); // no slot is free
  for (int part : {4, 2, 0, 1}) paste(part, parts[part].insert(998, "\r\n") + "\n"); // by mail
  paste(3, "shopping: milk");
  paste(3, parts[2]);
  EXPECT_EQ(whatIsSaid(), "");
  paste(3, parts[3].substr(9));
  EXPECT_NE(whatIsSaid().find("do not fit together"), std::string::npos);
  oldest<obj_Warning>()->remove();
  for (int part : {0, 1, 4}) paste(part, parts[part]);
  paste(2, parts[3]), paste(3, parts[2]);
  EXPECT_NE(whatIsSaid().find("paste them again"), std::string::npos);
  oldest<obj_Warning>()->remove();
  files::write(files::decorationsName(2), "{}");
  for (int part : {2, 3, 0, 1, 4}) paste(part, parts[part]);
  answer("Keep it");
  EXPECT_TRUE(files::read(files::saveName(2)) == text);
  EXPECT_EQ(files::readSave("ZNT_save2_replaced.sav")->Money, 6);
  EXPECT_TRUE(files::exists("ZNT_DecoSave2_replaced.sav"));
}

TEST(Saving, LeavingSavesTheGameThatIsPlayed)
{
  Player player{room_Empty};
  saveOnLeaving();
  EXPECT_EQ(slotCard(0).state, SlotCard::Free);
  startNewGame(0, "Mirela");
  ASSERT_TRUE(player.waitFor(room_MainRoom));
  save->Money = 5;
  saveOnLeaving();
  EXPECT_EQ(slotCard(0).money, 5);
  block(files::saveName(0));
  EXPECT_FALSE(saveOnLeaving() || saveOnLeaving()) << "while the curtain opens";
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Warning>(); }));
  oldest<obj_Warning>()->remove();
  ASSERT_TRUE(player.waitUntil([] { return exists<obj_Text>(); }));
  EXPECT_FALSE(saveOnLeaving()); // stay and read why, whoever talks
  EXPECT_NE(whatIsSaid().find("again"), std::string::npos);
  SaveGame();
  EXPECT_FALSE(saveOnLeaving()) << "more would be lost than was told";
  EXPECT_TRUE(saveOnLeaving());
  player.game.stage.enter(room_options);
  player.wait();
  for (const char* words : {"Main menu", "Yes", "Leave"}) answer(words);
  ASSERT_TRUE(player.waitFor(room_MainMenu));
  session->gameSaveSlot = 1; // looked at in the menu
  saveOnLeaving();
  EXPECT_EQ(slotCard(1).state, SlotCard::Free);
}

TEST(Saving, DeletionAsksTwice)
{
  PlayerOfSlot player{0};
  SaveGame(), SaveGame();
  bool isDone = false;
  askToDelete(0, [&] { isDone = true; });
  answer("Delete it");
  EXPECT_EQ(slotCard(0).state, SlotCard::Good);
  answer("Delete it");
  EXPECT_EQ(slotCard(0).state, SlotCard::Free);
  EXPECT_TRUE(isDone);
}

TEST(Saving, NumbersOfAssetsAreKeptForEver)
{
  EXPECT_EQ(numberInSaves("room_MainRoom"), 1);
  EXPECT_EQ(numberInSaves("room_Palette_Amazon"), 35);
  EXPECT_EQ(numberInSaves("BG30"), 73);
  EXPECT_EQ(savedAsset<Room>(1), &room_MainRoom);
  EXPECT_EQ(savedAsset<Room>(-5), nullptr);
  std::set<std::string_view> names;
  for (const SavedAsset& asset : savedAssets()) EXPECT_TRUE(names.insert(asset.name).second) << asset.name;
}

}
