// The upper half of a page: the chosen species alive in its landscape, and beside it what is known of it. All is read
// from `Bios` and the save when it is needed, so nothing can be out of date.
#pragma once
#include "encyclopedia/pages.h"
#include "frame/button.h"

struct obj_Bios : Kind<obj_Bios> {
  static constexpr art::Box area{226, 46, 296, 142};
  static constexpr int textWidth = 262, textLines = 10;

  const BookPage* page = nullptr;
  int Bios = 0; // the chosen species; 0 for none
  bool wantsAbility = false;

  obj_Bios() { pinned = true; }
  void choose(int species); // and starts its picture anew
  Species entry() const { return inBook(*findSpecies(Bios)); } // once somebody is chosen
  bool isRegistered() const;
  bool offersAbility() const { return isRegistered() && page->techniques > 0; }
  bool showsAbility() const { return wantsAbility && offersAbility(); }
  std::string text() const;

  void onStep() override;
  void onDraw(Painter&) const override;
};

struct obj_BiosBase : Kind<obj_BiosBase> {
  static constexpr art::Box area{16, 46, 202, 160};
  double img_Ind = 0;

  obj_BiosBase() { pinned = true; }
  void onStep() override { img_Ind += 0.4; }
  void onDraw(Painter&) const override;
};

// Where a species stands in the picture, and how large: at the scale of its size, or at the largest that shows all of
// it. Only giants are shown at single size; others that are too tall for double size are painted a little smaller.
struct Stance {
  const Sprite& idle;
  int x, y, scale;
};
Stance stanceOf(Id species);
constexpr art::Box bookWindow = art::inner(obj_BiosBase::area, 3);

// Changes between profile and ability.
struct obj_BIOS_Skill_Button : Kind<obj_BIOS_Skill_Button, obj_Text_Button> {
  obj_BIOS_Skill_Button();
  void onTap() override;
  void onStepEnd() override;
};
