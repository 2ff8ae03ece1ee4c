#include "frame/list.h"

#include "player.h"

#include <gtest/gtest.h>

namespace {

const Room room_Listed = define<room_Listed>({.pieces = {at<obj_Focus>(0, 0)}});

struct List : testing::TestWithParam<bool> { // true: it lies
  Player player{room_Listed};
  obj_List& list = create<obj_List>(100, 100);
  std::vector<int> used;

  List()
  {
    list.setSize(80, 80); // five of its twenty rows
    list.isLying = GetParam();
    list.rows = 20;
    list.drawRow = [](Image& view, art::Box box, int, art::State state) {
      art::drawListRow(view, box, {}, "Row", "1", state);
    };
    list.onUse = [this](int row) { used.push_back(row); };
    list.addBar(list.isLying ? art::Box{100, 200, 80, 7} : art::Box{200, 100, 7, 80});
    player.wait();
  }
  void hand(InputEvent::Kind kind, double along, double across = 140)
  {
    player.hand({kind, 0, list.isLying ? along : across, list.isLying ? across : along});
  }
  void drag(double from, double to, double across = 140)
  {
    hand(InputEvent::Press, from, across), hand(InputEvent::Move, to, across), hand(InputEvent::Release, to, across);
  }
};

TEST_P(List, TapsChooseAndDragsScroll)
{
  drag(170, 138);
  EXPECT_EQ(list.offset(), 32);
  EXPECT_EQ(list.chosen, -1);
  drag(105, 105);
  EXPECT_EQ(list.chosen, 2);
  EXPECT_TRUE(used.empty());
  drag(105, 105);
  EXPECT_EQ(used, std::vector{2});

  drag(115, 290, 203); // the knob, beyond its end
  EXPECT_EQ(list.offset(), 240);
  player.hand({.kind = InputEvent::Wheel, .turns = 2});
  EXPECT_EQ(list.offset(), 208);
  list.rows = 3;
  player.wait();
  EXPECT_EQ(list.offset(), 0);
  drag(175, 175); // where no row is
  EXPECT_EQ(list.chosen, 2);
}

TEST_P(List, StrokesFromOnePlaceScrollOn)
{
  list.actsAtOnce = list.opensUnderHand = true; // a tap has to wait, a stroke has not
  for (int strokes = 1; strokes <= 3; strokes++) {
    drag(170, 138);
    EXPECT_EQ(list.offset(), 32 * strokes);
  }
  EXPECT_TRUE(used.empty());
}

TEST_P(List, KeysKeepTheChosenRowInSight)
{
  for (int i = 0; i < 30; i++) player.tap(list.isLying ? Key::Right : Key::Down);
  EXPECT_EQ(list.chosen, 19);
  EXPECT_EQ(list.offset(), 240);
  player.tap(Key::Enter);
  EXPECT_EQ(used, std::vector{19});

  list.choose(-1); // as after a purchase
  player.tap(list.isLying ? Key::Left : Key::Up);
  EXPECT_EQ(list.chosen, 19);

  list.scrollTo(8); // half a row at either end
  const Image& view = player.draw();
  EXPECT_EQ(view.at(99, 101), view.at(20, 20));
  EXPECT_EQ(view.at(101, 99), view.at(20, 20));
  list.remove();
  player.wait();
  EXPECT_FALSE(exists<obj_Scroll_Bar>());
}

INSTANTIATE_TEST_SUITE_P(UprightAndLying, List, testing::Bool());

}
