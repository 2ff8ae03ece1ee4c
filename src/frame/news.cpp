#include "frame/news.h"

#include "art/text/writing.h"
#include "stage/painter.h"

namespace {

struct obj_News : Kind<obj_News> {
  Ref<Button> on;
  std::function<bool()> hasNews;

  obj_News() { pinned = true; }
  void onDraw(Painter& painter) const override
  {
    if (!on || !on->visible || !hasNews()) return;
    Image& image = painter.picture();
    int right = int(on->box().right), top = int(on->box().top) - 2 + int(stage->steps() / 15 % 2) * 2;
    art::Box badge{right - 11, top, 13, 14};
    art::drawPlate(image, badge, art::plateOf(art::Magenta, 2));
    art::write(image, badge.x + 6, badge.y + 4, "!", {white, art::Centre, art::colour(art::Magenta, art::Outline)});
  }
};

}

void showNews(Button* button, std::function<bool()> hasNews)
{
  if (!button) return;
  auto& news = create<obj_News>(0, 0);
  news.depth = button->depth - 1;
  news.on = *button;
  news.hasNews = std::move(hasNews);
}
