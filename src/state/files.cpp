#include "state/files.h"

#include "data/species.h"
#include "platform/platform.h"
#include "state/fields.h"

#include <algorithm>
#include <cerrno>
#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <system_error>
#include <unistd.h>

namespace files {

namespace {

constexpr off_t mostBytes = 16 << 20; // a full save has a tenth of it

std::string pathOf(const std::string& name) { return platform->savesFolder() + "/" + name; }

[[noreturn]] void fail() { throw std::system_error(errno, std::generic_category()); }
void check(bool went)
{
  if (!went) fail();
}

class File {
public:
  // A pipe in its place does not hold up the game.
  File(const std::string& path, int flags) : number(open(path.c_str(), flags | O_CLOEXEC | O_NONBLOCK, 0644))
  {
    check(number >= 0);
  }
  ~File()
  {
    if (number >= 0) ::close(number);
  }
  File(const File&) = delete;

  void write(std::string_view text)
  {
    while (!text.empty()) {
      ssize_t written = ::write(number, text.data(), text.size());
      if (written < 0 && errno == EINTR) continue;
      check(written > 0);
      text.remove_prefix(size_t(written));
    }
  }
  std::string read()
  {
    struct stat about;
    check(fstat(number, &about) == 0);
    if (!S_ISREG(about.st_mode)) throw std::runtime_error("it is no ordinary file");
    if (about.st_size > mostBytes) throw std::runtime_error("it is far too large");
    std::string text(size_t(about.st_size), '\0');
    size_t filled = 0;
    while (filled < text.size()) {
      ssize_t got = ::read(number, text.data() + filled, text.size() - filled);
      if (got < 0 && errno == EINTR) continue;
      check(got >= 0);
      if (got == 0) break;
      filled += size_t(got);
    }
    text.resize(filled);
    return text;
  }
  void flush() { check(fsync(number) == 0); }
  void close() { check(::close(std::exchange(number, -1)) == 0); }

private:
  int number;
};

// Makes the new name last, too. Some disks cannot be asked that; the text itself is safe already.
void flushFolder()
{
  try {
    File(platform->savesFolder(), O_RDONLY | O_DIRECTORY).flush();
  } catch (const std::runtime_error&) {}
}

// name.sav, before it name.1.sav
std::string earlier(std::string name, int before)
{
  return before ? name.insert(name.rfind('.'), "." + std::to_string(before)) : name;
}

// One that is free, or is the same file already.
std::string nameAside(const std::string& name, const std::string& why)
{
  std::string stem = name.substr(0, name.rfind('.')) + why, aside = stem + ".sav";
  auto isTaken = [&] {
    std::error_code ignored;
    return access(pathOf(aside).c_str(), F_OK) == 0 &&
           !std::filesystem::equivalent(pathOf(aside), pathOf(name), ignored);
  };
  for (int number = 2; isTaken(); number++) aside = stem + std::to_string(number) + ".sav";
  return aside;
}

// Moves the earlier files on by one. The newest keeps its place as well until the next one replaces it; if the game ended
// just then, all of them have moved already.
void keepEarlier(const std::string& name, int keep)
{
  std::string current = pathOf(name), last = pathOf(earlier(name, 1));
  std::error_code ignored;
  if (!exists(name) || std::filesystem::equivalent(current, last, ignored)) return;
  for (int before = keep; before > 1; before--)
    std::rename(pathOf(earlier(name, before - 1)).c_str(), pathOf(earlier(name, before)).c_str());
  if (link(current.c_str(), last.c_str()) == 0) return;
  // some disks know no links
  std::filesystem::copy_file(current, last, std::filesystem::copy_options::overwrite_existing, ignored);
}

void checkCreatures(Save& save)
{
  for (Creature& creature : save.slot) {
    if (creature.vekk < 0) creature.vekk = Creature::nobody;
    if (creature.isCreature() && !findSpecies(creature.vekk))
      throw std::runtime_error("nobody knows the species of " + creature.VekkName);
  }
}

}

std::string reasonOf(const std::exception& error)
{
  std::string words = dynamic_cast<const std::bad_alloc*>(&error) ? "the memory is full" : error.what();
  words[0] = char(std::toupper(words[0]));
  return words + ".";
}

std::string saveName(int slot, int before) { return earlier("ZNT_save" + std::to_string(slot) + ".sav", before); }
std::string optionsName(int slot) { return "ZNT_MusicSave" + std::to_string(slot) + ".sav"; }
std::string decorationsName(int slot) { return "ZNT_DecoSave" + std::to_string(slot) + ".sav"; }

std::vector<std::string> savesBefore(int slot)
{
  std::vector<std::string> found;
  for (int before = 1; before <= savesKept; before++) found.push_back(saveName(slot, before));
  if (slot == 0) found.push_back(firstSlotCopy);
  std::erase_if(found, [](const std::string& name) { return !exists(name); });
  return found;
}

// How new the copy of the first slot is, only the time played there tells.
std::string goodSaveBefore(int slot)
{
  std::string newest;
  double played = -1;
  for (const std::string& name : savesBefore(slot)) {
    if (!newest.empty() && name != firstSlotCopy) continue;
    try {
      std::string text = read(name);
      double steps = checkedSave(text)->ExtraVAR[Spare::StepsPlayed];
      if (steps > played) newest = std::move(text), played = steps;
    } catch (const std::runtime_error&) {}
  }
  return newest;
}

bool isFree(int slot) { return !exists(saveName(slot)) && savesBefore(slot).empty(); }

bool exists(const std::string& name)
{
  return access(pathOf(name).c_str(), F_OK) == 0 || (errno != ENOENT && errno != ENOTDIR);
}

std::string read(const std::string& name)
{
  std::string text = File(pathOf(name), O_RDONLY).read();
  if (text.ends_with('\0')) text.pop_back();
  return text;
}

void write(const std::string& name, std::string_view text, int keep, const std::string& writer)
{
  std::string path = pathOf(name), fresh = path + writer + ".new";
  std::error_code ignored;
  std::filesystem::create_directories(platform->savesFolder(), ignored); // should it have gone meanwhile
  try {
    File file(fresh, O_WRONLY | O_CREAT | O_TRUNC);
    file.write(text);
    file.write({"", 1});
    file.flush();
    file.close();
    if (keep) keepEarlier(name, keep);
    check(std::rename(fresh.c_str(), path.c_str()) == 0);
  } catch (...) {
    unlink(fresh.c_str());
    throw;
  }
  flushFolder();
}

void remove(const std::string& name) { check(unlink(pathOf(name).c_str()) == 0 || errno == ENOENT); }

std::string setAside(const std::string& name, const std::string& why)
{
  std::string aside = nameAside(name, why);
  return std::rename(pathOf(name).c_str(), pathOf(aside).c_str()) == 0 ? aside : name;
}

std::string copyAside(const std::string& name)
{
  std::string aside = nameAside(name, replaced);
  if (link(pathOf(name).c_str(), pathOf(aside).c_str()) != 0 && errno != EEXIST) write(aside, read(name));
  return aside;
}

std::string copyStrangerAside(const std::string& name, size_t known)
{
  if (!exists(name)) return "";
  try {
    if (markOf(read(name)) == known) return "";
  } catch (const std::system_error&) { // out of reach just now: whose it is shows later
  } catch (const std::runtime_error&) {
    return setAside(name);
  }
  return copyAside(name);
}

size_t markOf(std::string_view text) { return std::hash<std::string_view>()(text); }

std::filesystem::file_time_type timeOf(const std::string& name)
{
  std::error_code missing;
  return std::filesystem::last_write_time(pathOf(name), missing);
}

std::unique_ptr<Save> readSave(const std::string& name) { return checkedSave(read(name)); }

std::unique_ptr<Save> checkedSave(std::string_view text)
{
  auto save = std::make_unique<Save>();
  saveSchema.read(text, save.get());
  checkCreatures(*save);
  return save;
}

// A seam in the wrong place cuts a name in two and joins it to another, or brings creatures out of their order.
std::unique_ptr<Save> joinedSave(std::string_view text)
{
  auto save = std::make_unique<Save>();
  Schema::Findings found = saveSchema.read(text, save.get());
  if ((found.lacksKeys && found.hasUnknownKeys) || found.mixesSlots) throw std::runtime_error("they are mixed up");
  checkCreatures(*save);
  return save;
}

// Where nothing can be written, or the disk knows no locks, everybody may play.
SlotLock::SlotLock(int slot)
    : slot(slot),
      file(open(pathOf("ZNT_save" + std::to_string(slot) + ".lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644)),
      held(file < 0 || flock(file, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK)
{}

SlotLock::~SlotLock()
{
  if (file >= 0) close(file);
}

}
