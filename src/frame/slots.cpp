// The slots themselves: whose turn it is there, what their cards show, and how one is emptied.
#include "data/saved_assets.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "state/device.h"

#include <system_error>

std::string slotName(int slot) { return "slot " + std::to_string(slot + 1); }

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

SlotCard slotCard(int slot)
{
  if (files::isFree(slot)) return {};
  std::string name = files::saveName(slot);
  SlotCard card{.state = SlotCard::Good};
  try {
    auto saved = files::exists(name) ? files::readSave(name) : files::checkedSave(files::goodSaveBefore(slot));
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
      tellSoon("Not deleted", files::reasonOf(error));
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
