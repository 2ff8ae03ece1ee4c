// The real window, on a screen that nobody sees.
#include "platform/platform.h"
#include "platform/speakers.h"

#include <SDL.h>
#include <atomic>
#include <csignal>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <fstream>
#include <gtest/gtest.h>
#include <thread>
#include <unistd.h>

namespace {

struct Windows : testing::Test {
  std::string home = (std::filesystem::temp_directory_path() / "zanthor-home-XXXXXX").string();
  std::unique_ptr<Platform> machine;
  SDL_Window* window = nullptr;

  Windows()
  {
    EXPECT_TRUE(mkdtemp(home.data()));
    setenv("XDG_DATA_HOME", home.c_str(), true);
    setenv("SDL_VIDEODRIVER", "dummy", true);
    machine = openWindow("Test", 500, 300);
    for (Uint32 id = 1; !window; id++) window = SDL_GetWindowFromID(id);
    hear();
  }
  ~Windows() override { std::filesystem::remove_all(home); }

  std::vector<InputEvent> hear()
  {
    std::vector<InputEvent> events;
    EXPECT_TRUE(machine->listen(events));
    return events;
  }
  InputEvent hearFinger(Uint32 type, SDL_FingerID id, float x, float y)
  {
    SDL_Event event{.type = type};
    event.tfinger.fingerId = id;
    event.tfinger.x = x;
    event.tfinger.y = y;
    SDL_PushEvent(&event);
    auto heard = hear();
    EXPECT_EQ(heard.size(), 1u);
    return heard.empty() ? InputEvent{} : heard[0];
  }
  void press(SDL_Keycode key, Uint16 with = 0, SDL_Scancode place = SDL_SCANCODE_UNKNOWN)
  {
    SDL_Event event{.type = SDL_KEYDOWN};
    event.key.keysym.sym = key;
    event.key.keysym.scancode = place;
    event.key.keysym.mod = with;
    SDL_PushEvent(&event);
  }
};

TEST_F(Windows, PointersMeetWhatTheyShow)
{
  struct Case {
    int wide, high;
    double x, y; // of the window's pixel at 300, 150
  };
  const Case cases[] = {{500, 300, 300, 150}, {1100, 800, 125, 25}, {999, 1000, 150, -25}, {400, 400, 375, 87.5}};
  for (const Case& c : cases) {
    SDL_SetWindowMinimumSize(window, 1, 1);
    SDL_SetWindowSize(window, c.wide, c.high);
    hear();
    InputEvent finger = hearFinger(SDL_FINGERDOWN, 77, 300.0f / float(c.wide), 150.0f / float(c.high));
    EXPECT_EQ(finger.kind, InputEvent::Press);
    EXPECT_EQ(finger.pointer, 1);
    EXPECT_NEAR(finger.x, c.x, 0.51) << c.wide;
    EXPECT_NEAR(finger.y, c.y, 0.51) << c.wide;
    EXPECT_EQ(hearFinger(SDL_FINGERDOWN, 5, 0, 0).pointer, 2);
    EXPECT_EQ(hearFinger(SDL_FINGERUP, 77, 0, 0).pointer, 1);
    EXPECT_EQ(hearFinger(SDL_FINGERUP, 5, 0, 0).pointer, 2);
  }
}

TEST_F(Windows, SwitchToFullscreenByKeyAndLetKeysGoWithTheFocus)
{
  EXPECT_FALSE(machine->isFullscreen());
  press(SDLK_F11);
  EXPECT_TRUE(hear().empty());
  EXPECT_TRUE(machine->isFullscreen());
  press(SDLK_RETURN, KMOD_LALT);
  hear();
  EXPECT_FALSE(machine->isFullscreen());
  hear(); // where the pointer is now, which not every SDL tells

  press(SDLK_RETURN);
  SDL_Event event{.type = SDL_WINDOWEVENT};
  event.window.event = SDL_WINDOWEVENT_FOCUS_LOST;
  SDL_PushEvent(&event);
  auto heard = hear();
  ASSERT_EQ(heard.size(), 2u);
  EXPECT_EQ(heard[0].key, Key::Enter);
  EXPECT_EQ(heard[1].kind, InputEvent::LetGo);
}

TEST_F(Windows, TakeLettersOfOtherScriptsForThoseInTheirPlaces)
{
  press(0x444, 0, SDL_SCANCODE_A); // Cyrillic
  press(SDLK_a, 0, SDL_SCANCODE_Q); // French
  press(0xfc, 0, SDL_SCANCODE_LEFTBRACKET); // German, and no letter of ours
  auto heard = hear();
  ASSERT_EQ(heard.size(), 2u);
  EXPECT_EQ(heard[0].key, Key::A);
  EXPECT_EQ(heard[1].key, Key::A);
}

TEST_F(Windows, HoldTheGameWhileMinimised)
{
  auto tell = [](SDL_WindowEventID what) {
    SDL_Event event{.type = SDL_WINDOWEVENT};
    event.window.event = Uint8(what);
    SDL_PushEvent(&event);
  };
  tell(SDL_WINDOWEVENT_MINIMIZED);
  std::atomic<bool> isBack = false;
  std::jthread player([&] {
    SDL_Delay(30);
    isBack = true;
    tell(SDL_WINDOWEVENT_RESTORED);
  });
  hear();
  EXPECT_TRUE(isBack);
}

TEST_F(Windows, AskToLeaveWhenTheTerminalCloses)
{
  std::signal(SIGHUP, SIG_DFL); // whatever started the tests
  machine.reset();
  machine = openWindow("Test", 500, 300);
  std::raise(SIGHUP);
  std::vector<InputEvent> events;
  EXPECT_FALSE(machine->listen(events));
}

TEST_F(Windows, CopyPasteAndFindTheSaves)
{
  EXPECT_TRUE(machine->setClipboard("part 1"));
  EXPECT_EQ(machine->clipboard(), "part 1");
  EXPECT_EQ(machine->savesFolder(), home + "/zanthor");
  EXPECT_TRUE(std::filesystem::is_directory(machine->savesFolder()));
  EXPECT_TRUE(SDL_IsScreenSaverEnabled());
  machine->keepScreenOn(true);
  EXPECT_FALSE(SDL_IsScreenSaverEnabled());
  machine->show(Image(500, 300, white));
}

TEST_F(Windows, GoOnWhenNobodyReadsTheLog)
{
  int errors = dup(STDERR_FILENO), ends[2];
  ASSERT_EQ(pipe(ends), 0);
  dup2(ends[1], STDERR_FILENO);
  machine->log("first");
  std::string read(6, ' ');
  EXPECT_EQ(::read(ends[0], read.data(), read.size()), 6);
  for (int line = 0; line < 100; line++) machine->log(std::string(1000, '.')); // more than a pipe holds
  close(ends[0]);
  machine->log("last");
  dup2(errors, STDERR_FILENO);
  close(errors), close(ends[1]);
  EXPECT_EQ(read, "first\n");
}

TEST(SpeakersOfTheMachine, PlayLoopPauseAndEndWithoutAClick)
{
  const auto folder = std::filesystem::temp_directory_path() / ("zanthor-sound-" + std::to_string(getpid()));
  const std::string settings = folder / "settings", heard = folder / "heard.wav";
  std::filesystem::create_directory(folder);
  std::ofstream(settings) << "[general]\nsample-type=int16\n[wave]\nfile=" << heard << "\n";
  setenv("ALSOFT_CONF", settings.c_str(), true);
  setenv("ALSOFT_DRIVERS", "wave", true);
  auto speakers = openSpeakers();
  ASSERT_TRUE(speakers);
  constexpr int16_t level = 20'000;
  auto silence = std::make_shared<const Recording>(Recording{.stereo = std::vector<int16_t>(32000 / 10 * 2)});
  auto steady = std::make_shared<const Recording>(Recording{.stereo = std::vector<int16_t>(32000 * 2 * 2, level)});
  auto work = [&] {
    for (int i = 0; i < 10; i++) {
      EXPECT_TRUE(speakers->work());
      SDL_Delay(20);
    }
  };
  speakers->start(1, silence, false, 0);
  speakers->start(2, steady, true, 2.5); // later than its end: somewhere in the second round
  speakers->set(2, 0.5, 0.5, false);
  work();
  speakers->set(2, 0.5, 0.5, true);
  work();
  speakers->set(2, 0.5, 0.5, false);
  work();
  EXPECT_EQ(silence.use_count(), 1); // it has been heard and is let go
  EXPECT_EQ(steady.use_count(), 2);
  speakers->stop(2);
  speakers->stop(2);
  work();
  EXPECT_EQ(steady.use_count(), 1);
  speakers = nullptr;

  std::ifstream file(heard, std::ios::binary);
  std::string bytes{std::istreambuf_iterator<char>(file), {}};
  std::vector<int16_t> stereo((bytes.size() - bytes.find("data") - 8) / 2);
  std::memcpy(stereo.data(), bytes.data() + bytes.find("data") + 8, stereo.size() * 2);
  int begins = 0, fall = 0;
  bool isLoud = false;
  for (size_t i = 2; i < stereo.size(); i++) {
    if (stereo[i] > level / 4 && !std::exchange(isLoud, true)) begins++;
    if (stereo[i] == 0) isLoud = false;
    fall = std::max(fall, stereo[i - 2] - stereo[i]);
  }
  EXPECT_EQ(begins, 2);
  EXPECT_LT(fall, level / 100);
  std::filesystem::remove_all(folder);
}

}
