// The machine without a window and sound: for tests and rehearsals.
#pragma once
#include "platform/platform.h"

#include <filesystem>
#include <utility>

class SilentPlatform final : public Platform {
public:
  static constexpr Moment usualStart =
      std::chrono::local_days{std::chrono::year{2024} / 6 / 1} + std::chrono::hours{12};

  // Without a folder for saves it has one of its own, which goes with it.
  explicit SilentPlatform(Moment start = usualStart, std::string saves = "") : start(start), saves(std::move(saves)) {}
  ~SilentPlatform() override
  {
    std::error_code ignored;
    if (!ownFolder.empty()) std::filesystem::remove_all(ownFolder, ignored);
  }

  Moment start;
  std::vector<InputEvent> script; // happens at the next step
  Image seen; // the last view shown
  bool screenStaysOn = false;
  bool focused = true;

  bool listen(std::vector<InputEvent>& events) override
  {
    steps++;
    for (const InputEvent& event : std::exchange(script, {})) events.push_back(event);
    return true;
  }
  void show(const Image& view) override { seen = view; }
  Moment now() const override { return start + std::chrono::seconds{steps / 30}; }
  bool hasFocus() const override { return focused; }
  bool isFullscreen() const override { return fullscreen; }
  void setFullscreen(bool on) override { fullscreen = on; }
  std::string clipboard() const override { return copied; }
  bool setClipboard(const std::string& text) override
  {
    copied = text;
    return true;
  }
  void keepScreenOn(bool on) override { screenStaysOn = on; }
  void log(const std::string&) override {}
  std::string savesFolder() const override
  {
    if (!saves.empty()) return saves;
    if (ownFolder.empty()) {
      ownFolder = std::filesystem::temp_directory_path() / "zanthor-XXXXXX";
      if (!mkdtemp(ownFolder.data())) throw std::runtime_error("No temporary folder for saves could be made");
    }
    return ownFolder;
  }

private:
  long steps = 0;
  bool fullscreen = false;
  std::string copied, saves;
  mutable std::string ownFolder;
};
