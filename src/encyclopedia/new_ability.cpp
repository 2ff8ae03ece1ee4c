// Whoever has just evolved or been fused shows its ability, beneath all else that it has gained.
#include "art/parts/plate.h"
#include "art/parts/window.h"
#include "battle/abilities/catalogue.h"
#include "data/rooms/home.h"
#include "growth/metamorphosis.h"
#include "stage/painter.h"

#include <algorithm>

namespace {

struct obj_New_Ability : Kind<obj_New_Ability> {
  obj_New_Ability() { pinned = true; }
  void onStep() override
  {
    if (auto* scene = oldest<obj_Metamorphosis>()) depth = scene->depth - 1;
  }
  void onDraw(Painter& painter) const override
  {
    auto* scene = oldest<obj_Metamorphosis>();
    const Creature* newcomer = scene ? scene->newcomer() : nullptr;
    const battle::Ability* ability = newcomer ? battle::abilityOf(newcomer->vekk) : nullptr;
    if (!ability) return;
    constexpr int left = 296, width = 238, lineStep = 10;
    std::string words = "Ability: " + std::string(ability->name) + ". " + std::string(ability->text);
    int lines = int(std::ranges::count(textFont.wrapped(words, width - 12), '\n')) + 1, height = lines * lineStep + 7;
    int top = std::min(260, viewHeight - 2 - height); // close to what else has been gained
    art::drawPanel(painter.picture(), {left, top, width, height});
    art::writeParagraph(painter.picture(), left + 7, top + 5, width - 12, words, {}, lineStep);
  }
};

const Guest atEvolution(room_Evolution, at<obj_New_Ability>(0, 0)), atFusion(room_Zyndel, at<obj_New_Ability>(0, 0));

}
