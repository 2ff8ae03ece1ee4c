// The files of the three save slots, in the player's own folder. A file is replaced in one go, so that a complete one
// stands there at every moment, whatever happens to the power, the disk or the game. Everything here throws
// std::runtime_error, with a reason to show to the player; a std::system_error says nothing about what the file holds.
#pragma once
#include "state/save.h"

#include <filesystem>
#include <memory>
#include <string>
#include <vector>

constexpr int saveSlots = 3; // 0, 1 and 2
constexpr int savesKept = 3; // of each slot, besides the newest

namespace files {

std::string reasonOf(const std::exception&); // as a sentence: "It is cut off."

std::string saveName(int slot, int before = 0); // ZNT_save0.sav; before that came ZNT_save0.1.sav, ZNT_save0.2.sav...
std::string optionsName(int slot);
std::string decorationsName(int slot);
constexpr const char* firstSlotCopy = "ZNT_save0_backup.sav";
std::vector<std::string> savesBefore(int slot); // those that exist, newest first; then the copy of the first slot
std::string goodSaveBefore(int slot); // the text of the newest one that can be read; empty without any
bool isFree(int slot); // it has no save at all

bool exists(const std::string& name); // also when it is out of reach just now
std::string read(const std::string& name); // without the zero byte at its end
// Adds it, and keeps so many earlier ones. Games that may write the same file at once differ in the writer.
void write(const std::string& name, std::string_view text, int keep = 0, const std::string& writer = "");
void remove(const std::string& name);
constexpr const char* replaced = "_replaced";
// All return the name under which the file is kept: ZNT_save0_unreadable.sav, ZNT_save0_replaced.sav.
std::string setAside(const std::string& name, const std::string& why = "_unreadable");
std::string copyAside(const std::string& name);
// Unless it is the one with this mark, which the game knows: others come from a synchronised folder, or with a disk
// that was mounted late. Empty when there is nothing else.
std::string copyStrangerAside(const std::string& name, size_t known);
size_t markOf(std::string_view text);
std::filesystem::file_time_type timeOf(const std::string& name);

std::unique_ptr<Save> readSave(const std::string& name); // checked whole
std::unique_ptr<Save> checkedSave(std::string_view text);
std::unique_ptr<Save> joinedSave(std::string_view text); // of parts, which may have been mixed up

// Keeps other running games away from a slot, until it is destroyed or the process ends.
class SlotLock {
public:
  explicit SlotLock(int slot);
  ~SlotLock();
  SlotLock(const SlotLock&) = delete;

  const int slot;
  bool isHeld() const { return held; } // false: somebody else has it

private:
  int file;
  bool held;
};

}
