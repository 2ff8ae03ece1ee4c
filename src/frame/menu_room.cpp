#include "frame/menu_room.h"

#include "frame/motion.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"

RoomRow menuRoom(Menu menu, RoomRow row)
{
  std::vector<Piece> frame{
      [=] { create<obj_Menu>(0, 0).menu = menu; },
      at<obj_Back_Button>(6, 6, [=](auto& button) { button.BackRoom = menu.BackRoom; }),
      at<obj_Focus>(0, 0),
  };
  row.pieces.insert(row.pieces.begin(), frame.begin(), frame.end());
  row.start = [track = menu.track, start = std::move(row.start)] {
    if (track) playRoomTrack(track);
    if (start) start();
  };
  return row;
}

void obj_Menu::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::drawBackdrop(view, menu.colours, wantsLessMotion() ? 0 : int(stage->steps() / 6));
  art::drawUpperBar(view, menu.title, menu.colours, note);
  if (menu.wallet == Wallet::Bits) art::drawWallet(view, long(save->Money));
  if (menu.wallet == Wallet::Cores) art::drawWallet(view, long(save->VekkCore), art::Money::Gems);
  if (menu.lowerBar) art::drawLowerBar(view, menu.lowerBar, menu.colours);
  if (!menu.hint.empty()) art::write(view, 14, menu.lowerBar ? menu.lowerBar + 20 : 280, menu.hint, art::asLabel);
}
