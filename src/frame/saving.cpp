// How the running game gets onto the disk. loading.cpp has the way back.
#include "frame/saving.h"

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

namespace {

const std::string notSaved = "Not saved", strangerCame = "Another save";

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
    tellSoon(notSaved, files::reasonOf(error) + " Saves go to " + shownFolder() +
                           (isNew ? ". This game has none yet." : ". Your last one is still there."));
    return false;
  }
}

// What was to be told of the last save, for whoever tells it at once.
std::string takeNews(const std::string& title) { return device->news.extract(title).mapped(); }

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
  platform->log("Game Saved!");
  session->saveOnFile = mark;
  if (stranger.empty()) return;
  tellSoon(strangerCame, "While this game was open, another save came into its place, perhaps from another device. "
                         "That one is kept as " +
                             stranger + ".");
}

static bool saveKeeping(int earlierOnes)
{
  if (!session->isPlaying) return true;
  finishSaving(); // one at a time
  session->savedAt = stage->steps();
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

void SaveOptions()
{
  int slot = session->gameSaveSlot;
  auto lock = session->isPlaying ? nullptr : std::make_unique<files::SlotLock>(slot);
  if (lock && !lock->isHeld()) return;
  std::string name = files::optionsName(slot);
  if (hasWritten(name, [&] { files::write(name, optionsSchema.write(&*save)); })) platform->log("Music Saved!");
}

static bool copyFirstSlot(int ownSlot)
{
  std::string text;
  try {
    text = files::read(files::saveName(0));
    files::checkedSave(text);
  } catch (const std::runtime_error&) { // the player hears of it on choosing that slot, and may need the older copy
    return false;
  }
  files::write(files::firstSlotCopy, text, 0, std::to_string(ownSlot)); // another window may come home just now
  return true;
}

void backUpFirstSlot()
{
  if (!std::exchange(session->CreateBackup, false) || !files::exists(files::saveName(0))) return;
  finishSaving();
  writeBeside([slot = session->gameSaveSlot] {
    return [isCopied = copyFirstSlot(slot)] {
      if (isCopied) platform->log("backup criado com sucesso!");
    };
  });
  if (!device->savesBeside) finishSaving();
}
