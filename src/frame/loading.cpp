// How a game gets from the disk into the room at home, and its options into the main menu.
#include "data/rooms/home.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/transition.h"
#include "platform/platform.h"
#include "state/decorations.h"
#include "state/device.h"
#include "state/fields.h"
#include "state/item_use.h"

#include <system_error>

namespace {

// An unreadable one counts as missing, but is kept.
void readIfThere(const std::string& name, const char* missing, const std::function<void(std::string_view text)>& use)
{
  if (!files::exists(name)) return platform->log(missing);
  try {
    use(files::read(name));
  } catch (const std::system_error& error) {
    tellSoon("Not opened", files::reasonOf(error) + " The game goes on without " + name + ".");
  } catch (const std::runtime_error& error) {
    tellSoon("A file cannot be read",
             files::reasonOf(error) + " The game goes on without it. It is kept as " + files::setAside(name) + ".");
  }
}

void copyOptions(const Save& from, Save& to) { optionsSchema.read(optionsSchema.write(&from), &to); }

void readOptions(int slot, Save& target)
{
  readIfThere(files::optionsName(slot), "No music here...", [&](std::string_view text) {
    auto read = std::make_unique<Save>(target);
    optionsSchema.read(text, read.get());
    target = std::move(*read);
  });
}

void loadDecorations(int slot)
{
  readIfThere(files::decorationsName(slot), "No decoration here...", [](std::string_view text) {
    session->decorations = checkedDecorations(text);
    platform->log("Decoration loaded!");
  });
  session->decorationsOnFile = decorationSchema.write(&session->decorations);
  matchLayout(session->decorations, *save);
}

void useWindowMode()
{
  bool isFullscreen = save->ExtraVAR[Spare::Windowed] == 0;
  if (platform->isFullscreen() != isFullscreen) platform->setFullscreen(isFullscreen);
}

void begin(int slot, std::unique_ptr<Save> next)
{
  readOptions(slot, *next);
  *save = std::move(*next);
  for (Creature& c : save->slot)
    if (c.HeldItem) wear(c, c.HeldItem); // it may add more than on the day when it was put on
  for (const auto& [name, value] : std::exchange(device->switched[slot], {})) setSavedNumber(name, value);
  *session = Session{};
  session->gameSaveSlot = slot;
  session->isPlaying = true;
  session->savedAt = stage->steps();
  session->nextFight = storedBoost(*save);
  loadDecorations(slot);
  stage->forgetRooms();
  useWindowMode();
  RoomTransition(Curtain::Action, room_MainRoom);
}

void offerSaveBefore(int slot, const std::string& title, const std::string& words, const std::string& note)
{
  std::string text = files::goodSaveBefore(slot);
  if (text.empty()) return tell(title, words + "There is no good save before it. " + note);
  ask({.title = title,
       .words = words + "Do you want to go on from the save before it?",
       .note = note,
       .yes = "Go on",
       .no = "Not now",
       .onYes = [=] {
         begin(slot, files::checkedSave(text));
         SaveGame();
       }});
}

}

bool LoadGame(int slot)
{
  if (!claimSlot(slot)) return false;
  std::string name = files::saveName(slot);
  if (!files::exists(name)) {
    platform->log("No save in this slot...");
    session->gameSaveSlot = slot;
    if (!files::isFree(slot)) offerSaveBefore(slot, "The save of " + slotName(slot) + " is missing", "", "");
    return false;
  }
  try {
    std::string text = files::read(name);
    begin(slot, files::checkedSave(text));
    session->saveOnFile = files::markOf(text);
    session->CreateBackup = true;
    platform->log("Game Loaded??");
    return true;
  } catch (const std::system_error& error) {
    tell("Not opened",
         "The save of " + slotName(slot) + " cannot be opened. " + files::reasonOf(error) + " It is left as it is.");
    return false;
  } catch (const std::runtime_error& error) {
    std::string kept = "The file is kept as " + files::setAside(name) + ".";
    offerSaveBefore(slot, "Cannot read " + slotName(slot), files::reasonOf(error) + " ", kept);
    return false;
  }
}

void startNewGame(int slot, const std::string& KeplarName)
{
  if (!claimSlot(slot)) return;
  auto fresh = std::make_unique<Save>();
  fresh->KeplarName = KeplarName;
  copyOptions(*save, *fresh); // as they are now
  files::setAside(files::decorationsName(slot), files::replaced); // if there are any
  begin(slot, std::move(fresh));
  SaveOptions();
  SaveGame();
}

void chooseSlot(int slot)
{
  session->gameSaveSlot = slot;
  try {
    copyOptions(*files::readSave(files::saveName(slot)), *save);
  } catch (const std::runtime_error&) {} // an empty slot leaves them as they are
  readOptions(slot, *save);
}

void choosePlayedLast()
{
  int last = 0;
  for (int slot = 1; slot < saveSlots; slot++)
    if (files::timeOf(files::saveName(slot)) > files::timeOf(files::saveName(last))) last = slot;
  save->ExtraVAR[Spare::Windowed] = platform->isFullscreen() ? 0 : 1;
  chooseSlot(last);
  useWindowMode();
}
