// Who made all this, rolling by. From the options a finger holds the text; at the end of the story it hurries it on.
#include "art/creatures.h"
#include "data/pictures/kernel.h"
#include "data/rooms/menus.h"
#include "data/rooms/story.h"
#include "data/sounds/menus.h"
#include "frame/credits_text.h"
#include "frame/menu_room.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "state/session.h"

namespace {

// At the end of the story they go by beside the names, left and right in turn: the friend as he grew, and whom he met.
constexpr std::string_view parade[] = {"b2_idle",   "d584_idle", "b4_win",    "d583_idle", "b34_idle",
                                       "d107_idle", "b86_idle",  "d682_idle", "b49_idle",  "d202_idle",
                                       "d337_idle", "d776_idle", "d777_idle", "b152_idle", "b2_win"};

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
    if (YY <= -1780 && !exists<obj_Transition>()) RoomTransition(endsStory ? Curtain::Story : Curtain::Menu, next());
  }
  void onStepEnd() override { YY -= spd; }
  void onDraw(Painter&) const override;

private:
  void drawMorningAfter(Painter&) const;
};

void obj_credits::drawMorningAfter(Painter& painter) const
{
  constexpr int first = 130, apart = 124, margin = 84;
  painter.sprite(bg_Chaos_Tower_top, 1, 0, 0);
  painter.sprite(spr_Saeleth_Arms, 0, 286, 220);
  art::dimView(painter.picture());
  for (int place = 0; place < std::ssize(parade); place++) {
    int feet = YY + first + place * apart;
    bool isRight = place % 2;
    if (feet < -10 || feet > viewHeight + apart) continue;
    painter.sprite(creaturePicture(parade[place]), double(stage->steps()) * 0.25, isRight ? viewWidth - margin : margin,
                   feet, {.xscale = isRight ? -1. : 1});
  }
}

void obj_credits::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  if (endsStory) drawMorningAfter(painter);
  Image bar = art::part(view, {0, 0, viewWidth, endsStory ? 0 : 40}); // the text goes by behind it
  art::writeTitle(view, viewWidth / 2, YY, "Zanthor 2", {art::paleGold, art::gold, art::Centre});
  int y = YY + 50;
  for (std::string_view text = creditsText; !text.empty(); y += 10) {
    std::string_view line = text.substr(0, text.find('\n'));
    text.remove_prefix(std::min(line.size() + 1, text.size()));
    if (y < -10 || y > viewHeight) continue;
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
