// The machine without a window and sound: for tests and rehearsals.
#pragma once
#include "platform/platform.h"

#include <utility>

class SilentPlatform final : public Platform {
public:
  Moment start = std::chrono::local_days{std::chrono::year{2024} / 6 / 1} + std::chrono::hours{12};
  std::vector<InputEvent> script; // happens at the next step
  Image seen; // the last view shown

  bool listen(std::vector<InputEvent>& events) override
  {
    steps++;
    for (const InputEvent& event : std::exchange(script, {})) events.push_back(event);
    return true;
  }
  void show(const Image& view) override { seen = view; }
  Moment now() const override { return start + std::chrono::seconds{steps / 30}; }
  bool isFullscreen() const override { return fullscreen; }
  void setFullscreen(bool on) override { fullscreen = on; }
  std::string clipboard() const override { return copied; }
  bool setClipboard(const std::string& text) override
  {
    copied = text;
    return true;
  }
  std::unique_ptr<Speakers> openSpeakers() override { return nullptr; }

private:
  long steps = 0;
  bool fullscreen = false;
  std::string copied;
};
