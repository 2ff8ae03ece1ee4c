// The switches: from home with those of the running game, from the main menu with those for the next one.
#include "art/signs/signs.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/sounds/menus.h"
#include "frame/menu_room.h"
#include "frame/motion.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "state/device.h"
#include "state/fields.h"
#include "state/session.h"

#include <span>

namespace {

struct Option {
  std::string_view sign, label, help;
  std::vector<std::string_view> values; // a switch has Off and On
  int (*get)();
  void (*set)(int);
  std::string stored = ""; // its name in the save, for those that the options file does not hold
  bool isSwitch() const { return values.size() == 2 && values[0] == "Off"; }
};

std::string spare(int place) { return "ExtraVAR[" + std::to_string(place) + "]"; }

void setMusic(int on)
{
  save->music = on;
  audio->stopAll();
  playRoomTrack(BGM_Lab);
}

// clang-format off
const Option sounds[] = {
    {"note", "Music", "Every place has its tune.", {"Off", "On"},
        [] { return int(save->music); }, setMusic},
    {"speaker", "Effects", "Steps, clicks and blows.", {"Off", "On"},
        [] { return int(save->soundFX); }, [](int on) { save->soundFX = on; }},
    {"voice", "Creature voices", "They call at home and in fights.", {"Off", "On"},
        [] { return int(save->VekkanVoice); }, [](int on) { save->VekkanVoice = on; }},
    {"star", "Other voices", "Some species know two.", {"Off", "On"},
        [] { return int(save->AnimeVoice); }, [](int on) { save->AnimeVoice = on; }},
};
const Option play[] = {
    {"screen", "Window", "Alt and Enter do the same.", {"Fullscreen", "Window"},
        [] { return int(!platform->isFullscreen()); }, [](int windowed) { platform->setFullscreen(!windowed); }},
    {"letters", "Text", "How fast people talk.", {"Slow", "Normal", "Fast", "At once"},
        [] { return save->textSpeed; }, [](int speed) { save->textSpeed = speed; }, "textSpeed"},
    {"disk", "Save before fights", "Without it, save with the device.", {"Off", "On"},
        [] { return int(save->ExtraVAR[Spare::NoAutosave] == 0); }, [](int on) { save->ExtraVAR[Spare::NoAutosave] = !on; },
        spare(Spare::NoAutosave)},
    {"hourglass", "Creatures grow old", "And are born again, stronger.", {"Off", "On"},
        [] { return int(save->AgeEnabled); }, [](int on) { save->AgeEnabled = on; }, "AgeEnabled"},
    {"waves", "Less motion", "No shaking, flashing and drifting.", {"Off", "On"},
        [] { return int(wantsLessMotion()); }, [](int on) { save->ExtraVAR[Spare::LessMotion] = on; },
        spare(Spare::LessMotion)},
};
// clang-format on

// Those that stand in the save alone wait, when they are turned in the main menu, until their game is loaded.
void keep(const Option& option)
{
  if (option.stored.empty()) SaveOptions();
  else if (!session->isPlaying)
    device->switched[session->gameSaveSlot][option.stored] = savedNumber(option.stored).value();
}

constexpr int rowHeight = 28, panelWidth = 252, panelTop = 48;

// A row with what it is about and, at the right, how it stands.
struct obj_Option : Kind<obj_Option, Button> {
  const Option* option = nullptr;

  obj_Option() { setSize(panelWidth - 12, rowHeight - 2); }
  void onTap() override
  {
    option->set((option->get() + 1) % int(option->values.size()));
    keep(*option);
  }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    art::Box row = area();
    art::drawStrip(view, row);
    art::drawSign(view, row.x + 7, row.y + 8, option->sign, art::colour(art::Teal, art::Light));
    art::write(view, row.x + 23, row.y + 5, option->label);
    art::write(view, row.x + 23, row.y + 15, option->help, {art::colour(art::Blue, art::Light)});
    int value = std::clamp(option->get(), 0, int(option->values.size()) - 1);
    art::Ramp ramp = !option->isSwitch() ? art::Blue : value ? art::Green : art::Navy;
    art::drawTextButton(view, {row.x + row.width - 62, row.y + 2, 60, 22}, option->values[size_t(value)], ramp,
                        state());
  }
};

struct obj_Option_Panels : Kind<obj_Option_Panels> {
  obj_Option_Panels() { depth = 1000; }
  void onDraw(Painter& painter) const override
  {
    auto height = [](std::span<const Option> options) { return int(options.size()) * rowHeight + 28; };
    art::drawWindow(painter.picture(), {12, panelTop, panelWidth, height(sounds)}, "Sound");
    art::drawWindow(painter.picture(), {274, panelTop, panelWidth, height(play)}, "Game");
  }
};

void leaveGame()
{
  ask({.title = "Main menu", .words = "Save and leave this game?", .note = "You can go on at any time.", .onYes = [] {
         saveAndLeave([] { RoomTransition(Curtain::Story, room_MainMenu); });
       }});
}

void showCredits() { RoomTransition(Curtain::Menu, room_Credits); }

void showThoseOfChosenSlot()
{
  auto chosen = std::make_unique<Save>();
  try {
    chosen = files::readSave(files::saveName(session->gameSaveSlot));
  } catch (const std::runtime_error&) {} // then as in a new game
  std::map<std::string, double> values = device->switched[session->gameSaveSlot];
  for (const Option& option : play) {
    if (option.stored.empty()) continue;
    Current<Save>::Use use(*chosen);
    values.emplace(option.stored, savedNumber(option.stored).value());
  }
  for (const auto& [name, value] : values) setSavedNumber(name, value);
  oldest<obj_Menu>()->menu.title = "Options of " + slotName(session->gameSaveSlot);
}

RoomRow optionsRoom(const Room& back, std::vector<Piece> more)
{
  std::vector<Piece> pieces{at<obj_Option_Panels>(0, 0)};
  auto add = [&](std::span<const Option> options, int x) {
    int y = panelTop + 22;
    for (const Option& option : options) {
      pieces.push_back(at<obj_Option>(x + 6, y, [&option](obj_Option& row) { row.option = &option; }));
      y += rowHeight;
    }
  };
  add(sounds, 12);
  add(play, 274);
  pieces.push_back(textButton({402, 262, 124, 30}, "Credits", art::Blue, showCredits));
  pieces.insert(pieces.end(), more.begin(), more.end());
  return menuRoom({.title = "Options", .BackRoom = back, .track = BGM_Lab, .lowerBar = 254}, {.pieces = pieces});
}

}

const Room room_options = define<room_options>(
    optionsRoom(room_MainRoom, {textButton({12, 262, 124, 30}, "Main menu", art::Orange, leaveGame)}));
const Room room_options_MainMenu = define<room_options_MainMenu>(optionsRoom(room_MainMenu, {showThoseOfChosenSlot}));
