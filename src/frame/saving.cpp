#include "frame/saving.h"

#include "data/rooms/home.h"
#include "data/saved_assets.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "frame/unclaimed.h"
#include "frame/voice.h"
#include "platform/platform.h"
#include "state/decorations.h"
#include "state/device.h"
#include "state/fields.h"
#include "state/item_use.h"

#include <cstdio>
#include <cstdlib>
#include <system_error>

namespace {

const std::string notSaved = "Not saved", strangerCame = "Another save";

// "it is cut off" becomes "It is cut off."
std::string sentence(const std::exception& error)
{
  std::string words = dynamic_cast<const std::bad_alloc*>(&error) ? "the memory is full" : error.what();
  words[0] = char(std::toupper(words[0]));
  return words + ".";
}

void tellSoon(std::string title, const std::exception& error, std::string more = "")
{
  ::tellSoon(std::move(title), sentence(error) + std::move(more));
}

std::string shownFolder()
{
  std::string folder = platform->savesFolder(), home = std::getenv("HOME") ? std::getenv("HOME") : "";
  return !home.empty() && folder.starts_with(home + "/") ? "~" + folder.substr(home.size()) : folder;
}

// False when it failed, which the player will hear of.
bool hasWritten(const std::string& name, const std::function<void()>& write)
{
  try {
    write();
    return true;
  } catch (const std::exception& error) {
    std::fprintf(stderr, "%s could not be written: %s\n", name.c_str(), error.what());
    bool isNew = files::isFree(session->gameSaveSlot);
    tellSoon(notSaved, error,
             " Saves go to " + shownFolder() +
                 (isNew ? ". This game has none yet." : ". Your last one is still there."));
    return false;
  }
}

bool write(const std::string& name, std::string_view text)
{
  return hasWritten(name, [&] { files::write(name, text); });
}

// What was to be told of the last save, for whoever tells it at once.
std::string takeNews(const std::string& title) { return device->news.extract(title).mapped(); }

// An unreadable one counts as missing, but is kept.
void readIfThere(const std::string& name, const std::function<void(std::string_view text)>& use)
{
  if (!files::exists(name)) return;
  try {
    use(files::read(name));
  } catch (const std::system_error& error) {
    tellSoon("Not opened", error, " The game goes on without " + name + ".");
  } catch (const std::runtime_error& error) {
    tellSoon("A file cannot be read", error,
             " The game goes on without it. It is kept as " + files::setAside(name) + ".");
  }
}

void copyOptions(const Save& from, Save& to) { optionsSchema.read(optionsSchema.write(&from), &to); }

void readOptions(int slot, Save& target)
{
  readIfThere(files::optionsName(slot), [&](std::string_view text) {
    auto read = std::make_unique<Save>(target);
    optionsSchema.read(text, read.get());
    target = std::move(*read);
  });
}

void loadDecorations(int slot)
{
  readIfThere(files::decorationsName(slot),
              [](std::string_view text) { session->decorations = checkedDecorations(text); });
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
  session->nextFight = storedBoost(*save);
  loadDecorations(slot);
  stage->forgetRooms();
  useWindowMode();
  RoomTransition(Curtain::Action, room_MainRoom);
}

// The text of the newest good one, or nothing. How new the copy of the first slot is, only the time played there tells.
std::string goodSaveBefore(int slot)
{
  std::string newest;
  double played = -1;
  for (const std::string& name : files::savesBefore(slot)) {
    if (!newest.empty() && name != files::firstSlotCopy) continue;
    try {
      std::string text = files::read(name);
      double steps = files::checkedSave(text)->ExtraVAR[Spare::StepsPlayed];
      if (steps > played) newest = std::move(text), played = steps;
    } catch (const std::runtime_error&) {}
  }
  return newest;
}

void offerSaveBefore(int slot, const std::string& title, const std::string& words, const std::string& note)
{
  std::string text = goodSaveBefore(slot);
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

// The work returns what the game has to do when it is over.
template <class Work> static void writeBeside(Work work)
{
  auto run = [work = std::move(work), &machine = *platform]() -> std::function<void()> {
    Current<Platform>::Use use(machine);
    return work();
  };
  auto when = std::launch::deferred; // also where no thread can be had
  if (device->savesBeside) when |= std::launch::async;
  device->saving = std::async(when, run); // not moved: a thread that fails to start would take the text with it
}

static void learnOfSave(size_t mark, const std::string& stranger)
{
  session->saveOnFile = mark;
  if (stranger.empty()) return;
  tellSoon(strangerCame, "While this game was open, another save came into its place, perhaps from another device. "
                         "That one is kept as " + stranger + ".");
}

static bool saveKeeping(int earlierOnes)
{
  if (!session->isPlaying) return true;
  finishSaving(); // one at a time
  int voice = voiceOf(save->active());
  save->Sound01 = cryInSaves(voice, 1), save->Sound02 = cryInSaves(voice, 2), save->Sound03 = cryInSaves(voice, 3);
  rememberLayout(*save, session->decorations);
  rememberBoost(*save, session->nextFight);
  std::string name = files::saveName(session->gameSaveSlot);
  bool hasBegun = hasWritten(name, [&] {
    std::string layout = decorationSchema.write(&session->decorations);
    writeBeside([=, slot = session->gameSaveSlot, known = session->saveOnFile,
                 isNewLayout = layout != session->decorationsOnFile,
                 text = saveSchema.write(Unclaimed::addedTo(*save).get())] {
      if (isNewLayout) files::write(files::decorationsName(slot), layout);
      std::string stranger = files::copyStrangerAside(name, known);
      files::write(name, text, earlierOnes);
      return [=, mark = files::markOf(text)] { learnOfSave(mark, stranger); };
    });
    session->decorationsOnFile = layout;
  });
  return hasBegun && (device->savesBeside || finishSaving());
}

bool SaveGame() { return saveKeeping(savesKept); }
bool saveAgain() { return saveKeeping(0); }

bool finishSaving()
{
  if (!device->saving.valid()) return true;
  device->leavesUnsaved = false;
  bool went = hasWritten(files::saveName(session->gameSaveSlot), [] { device->saving.get()(); });
  if (!went) session->decorationsOnFile.clear(); // they may be what is missing
  return went;
}

void hearOfSaving()
{
  if (device->saving.valid() && device->saving.wait_for(std::chrono::seconds(0)) != std::future_status::timeout)
    finishSaving();
}

bool saveOnLeaving()
{
  bool mayLeave = device->leavesUnsaved, went = SaveGame() && finishSaving();
  const std::string& title = went ? strangerCame : notSaved;
  if (mayLeave || !device->news.contains(title)) return true;
  if (exists<obj_Transition>()) return false; // nobody could read it yet
  tell(title, takeNews(title) + " To leave, close the window again.");
  device->leavesUnsaved = true;
  return false;
}

void saveAndLeave(const std::function<void()>& leave)
{
  if (SaveGame() && finishSaving()) return leave();
  ask({.title = notSaved,
       .words = takeNews(notSaved) + " Do you want to leave all the same?",
       .yes = "Stay",
       .no = "Leave",
       .onNo = leave});
}

bool claimSlot(int slot)
{
  finishSaving(); // it may be this very one
  if (device->slotLock && device->slotLock->slot == slot) return true;
  auto lock = std::make_shared<files::SlotLock>(slot);
  if (!lock->isHeld()) {
    tell("In use", "The game of " + slotName(slot) + " is open in another window. Close that one first.");
    return false;
  }
  device->slotLock = std::move(lock);
  return true;
}

bool LoadGame(int slot)
{
  if (!claimSlot(slot)) return false;
  std::string name = files::saveName(slot);
  if (!files::exists(name)) {
    session->gameSaveSlot = slot;
    if (!files::isFree(slot)) offerSaveBefore(slot, "The save of " + slotName(slot) + " is missing", "", "");
    return false;
  }
  try {
    std::string text = files::read(name);
    begin(slot, files::checkedSave(text));
    session->saveOnFile = files::markOf(text);
    session->CreateBackup = true;
    return true;
  } catch (const std::system_error& error) {
    tell("Not opened",
         "The save of " + slotName(slot) + " cannot be opened. " + sentence(error) + " It is left as it is.");
    return false;
  } catch (const std::runtime_error& error) {
    std::string kept = "The file is kept as " + files::setAside(name) + ".";
    offerSaveBefore(slot, "Cannot read " + slotName(slot), sentence(error) + " ", kept);
    return false;
  }
}

void startNewGame(int slot, const std::string& KeplarName)
{
  if (!claimSlot(slot)) return;
  auto fresh = std::make_unique<Save>();
  fresh->KeplarName = KeplarName;
  copyOptions(*save, *fresh); // as they are now
  if (files::exists(files::decorationsName(slot))) files::setAside(files::decorationsName(slot));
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

void SaveOptions()
{
  int slot = session->gameSaveSlot;
  auto lock = session->isPlaying ? nullptr : std::make_unique<files::SlotLock>(slot);
  if (!lock || lock->isHeld()) write(files::optionsName(slot), optionsSchema.write(&*save));
}

void keepSwitch(std::string_view name)
{
  if (!session->isPlaying) device->switched[session->gameSaveSlot][std::string(name)] = savedNumber(name).value();
}

void recallSwitches(const std::vector<std::string_view>& names)
{
  auto chosen = std::make_unique<Save>();
  try {
    chosen = files::readSave(files::saveName(session->gameSaveSlot));
  } catch (const std::runtime_error&) {} // then as in a new game
  std::map<std::string, double> values = device->switched[session->gameSaveSlot];
  for (std::string_view name : names) {
    Current<Save>::Use use(*chosen);
    values.emplace(name, savedNumber(name).value());
  }
  for (const auto& [name, value] : values) setSavedNumber(name, value);
}

static void copyFirstSlot(int ownSlot)
{
  std::string text;
  try {
    text = files::read(files::saveName(0));
    files::checkedSave(text);
  } catch (const std::runtime_error&) { // the player hears of it on choosing that slot, and may need the older copy
    return;
  }
  files::write(files::firstSlotCopy, text, 0, std::to_string(ownSlot)); // another window may come home just now
}

void backUpFirstSlot()
{
  if (!std::exchange(session->CreateBackup, false) || !files::exists(files::saveName(0))) return;
  finishSaving();
  writeBeside([slot = session->gameSaveSlot] {
    copyFirstSlot(slot);
    return [] {};
  });
  if (!device->savesBeside) finishSaving();
}

std::string slotName(int slot) { return "slot " + std::to_string(slot + 1); }

SlotCard slotCard(int slot)
{
  if (files::isFree(slot)) return {};
  std::string name = files::saveName(slot);
  SlotCard card{.state = SlotCard::Good};
  try {
    auto saved = files::exists(name) ? files::readSave(name) : files::checkedSave(goodSaveBefore(slot));
    card.KeplarName = saved->KeplarName;
    card.creature = saved->active();
    card.money = saved->Money;
    card.minutesPlayed = long(saved->ExtraVAR[Spare::StepsPlayed] / 30 / 60);
    int place = int(std::clamp(saved->ExtraVAR[Spare::LastPlace], 0.0, 1e6));
    if (const Room* room = savedAsset<Room>(place)) card.place = *room;
    card.placeName = assetOfNumber(place).place;
  } catch (const std::system_error&) {
    card.state = SlotCard::Closed;
  } catch (const std::runtime_error&) {
    card.state = SlotCard::Unreadable;
  }
  return card;
}

void askToDelete(int slot, std::function<void()> whenDone)
{
  auto remove = [=] {
    if (!claimSlot(slot)) return;
    std::vector<std::string> names = files::savesBefore(slot);
    names.insert(names.end(), {files::saveName(slot), files::optionsName(slot), files::decorationsName(slot)});
    try {
      for (const std::string& name : names) files::remove(name);
    } catch (const std::runtime_error& error) {
      tellSoon("Not deleted", error);
    }
    device->switched.erase(slot);
    if (whenDone) whenDone();
  };
  std::string KeplarName = slotCard(slot).KeplarName;
  Question sure{.title = "Are you sure?",
                .words = "Nothing can bring this game back.",
                .yes = "Keep it",
                .no = "Delete it",
                .onNo = remove,
                .isTurned = true};
  ask({.title = "Delete " + slotName(slot) + "?",
       .words =
           "The game " + (KeplarName.empty() ? "" : "of " + KeplarName + " ") + "will be gone, with all creatures.",
       .yes = "Keep it", // what Enter chooses
       .no = "Delete it",
       .onNo = [=] { ask(sure); }});
}
