// At home, too, E touches whoever is there: it warms the egg and strokes the creature, as a finger does.
#include "data/rooms/home.h"
#include "pet/pet.h"
#include "pet/stats_panel.h"
#include "stage/room.h"
#include "world/usable.h"

namespace {

struct obj_Caress : Kind<obj_Caress>, Usable {
  std::string_view prompt() const override
  {
    const auto* pet = oldest<obj_Vekk>();
    if (!pet || !pet->visible || pet->acao == Acao::Dead) return "";
    return pet->isEgg() ? "Warm" : "Stroke";
  }
  void use() override { oldest<obj_Vekk>()->pat(); }
  bool showsPrompt() const override { return true; }
  void onStepEnd() override
  {
    if (const auto* pet = oldest<obj_Vekk>()) x = pet->x, y = pet->y;
  }
  void onDraw(Painter& painter) const override // beside it: the panel lies below, and its wishes hang above
  {
    const auto* pet = oldest<obj_Vekk>();
    if (!pet || !isMeantByKeys(*this)) return;
    const Box body = pet->box();
    const bool isLeft = body.right + 42 > rightEdge(); // where the stats would cover it
    drawPrompt(painter, *this, isLeft ? body.left - 42 : body.right + 42, y - 16, prompt());
  }
};

const Guest atHome(room_MainRoom, at<obj_Caress>(0, 0));

}
