// Who made all this, rolling by. From the options a finger holds the text; at the end of the story it hurries it on.
#include "data/rooms/menus.h"
#include "data/rooms/story.h"
#include "data/sounds/menus.h"
#include "frame/card_scenes.h"
#include "frame/credits_text.h"
#include "frame/looking_back.h"
#include "frame/menu_room.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "state/save.h"
#include "state/session.h"

namespace {

struct obj_credits : Kind<obj_credits> {
  int spd = 1, YY = viewHeight;
  bool endsStory = false;

  obj_credits() { pinned = true; }
  const Room& next() const
  {
    return endsStory ? room_Kernel_Zone : session->isPlaying ? room_options : room_options_MainMenu;
  }
  void onPressAnywhere(Pointer) override { spd = endsStory ? 4 : 0; }
  void onReleaseAnywhere(Pointer) override { spd = 1; }
  void onKey(Key) override { spd = endsStory ? 4 : spd; }
  void onKeyUp(Key) override { spd = endsStory ? 1 : spd; }
  void onStep() override
  {
    if (YY <= viewHeight - creditsLength && !exists<obj_Transition>()) RoomTransition(Curtain::Menu, next());
  }
  void onStepEnd() override { YY -= spd; }
  void onDraw(Painter&) const override;
};

void obj_credits::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  if (endsStory) {
    drawTheWayHere(painter, viewHeight - YY);
  } else {
    scenes::species(view, {14, 110, 112, 110});
    scenes::keplar(view, {412, 110, 112, 110});
  }
  Image bar = art::part(view, {0, 0, viewWidth, endsStory ? 0 : 40}); // the text goes by behind it
  art::writeTitle(view, viewWidth / 2, YY, "Zanthor 2", {art::paleGold, art::gold, art::Centre});
  const std::string lastThanks = "And to you, " + save->KeplarName;
  int y = YY + 50;
  for (std::string_view text = creditsText; !text.empty(); y += 10) {
    std::string_view line = text.substr(0, text.find('\n'));
    text.remove_prefix(std::min(line.size() + 1, text.size()));
    if (y < -10 || y > viewHeight) continue;
    if (endsStory && text.empty()) line = lastThanks;
    bool isHeading = line.starts_with('-');
    art::write(view, viewWidth / 2, y, line, {isHeading ? art::gold : white, art::Centre});
  }
  view.draw(bar, 0, 0);
}

}

const Room room_Credits = define<room_Credits>(
    menuRoom({.title = "Credits", .BackRoom = room_options, .colours = art::evolutionRoom, .track = BGM_Intro_music},
             {.pieces = {at<obj_credits>(0, 0)},
              .start = [] { oldest<obj_Back_Button>()->BackRoom = oldest<obj_credits>()->next(); }}));

const Room room_EndGameCredits = define<room_EndGameCredits>({
    .pieces = {at<obj_credits>(0, 0, [](obj_credits& credits) { credits.endsStory = true; })},
    .build = [] { platform->keepScreenOn(true); },
    .start = [] { playRoomTrack(BGM_Intro_music); },
});
