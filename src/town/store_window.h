// The window behind store.h. Up and down choose a row, left and right the amount; Enter takes it and Escape leaves.
#pragma once
#include "frame/list.h"
#include "frame/popups.h"
#include "town/deals.h"
#include "town/keeper_lines.h"

// The keeper in the lower left corner. What it says stands in a balloon beside it, and the last words stay.
struct obj_Store_Keeper : Kind<obj_Store_Keeper> {
  const Keeper* own = nullptr; // of this store; others may speak here, too

  obj_Store_Keeper();
  void listen(); // to the open line, if there is one
  void remark(std::vector<Remark> lines); // one after the other, without waiting for a tap
  void act(std::string_view pose); // for a moment
  bool waitsForTap() const; // the store does, too

  void onDraw(Painter&) const override;

private:
  const Keeper* speakerWith(int portrait) const; // null for everybody else
  void show(Remark);
  void takePose(std::string_view pose);
  void goOn();
  void rest() { takePose("idle"); }

  Remark last{};
  std::vector<Remark> waiting;
  Timer goesOn{this, &obj_Store_Keeper::goOn}, rests{this, &obj_Store_Keeper::rest};
};

struct obj_Close_Shop : Kind<obj_Close_Shop, obj_Back_Button> {
  void onTap() override { action(); }
  void onDraw(Painter&) const override;
};

struct obj_Store_HUD : Kind<obj_Store_HUD, Popup> {
  std::vector<Offer> offers;
  int amountToBuy = 1;
  Action onClose;
  std::function<void(Business)> onUpgrade;

  obj_Store_HUD();
  void open(const StoreRow&, Trade);
  Offer* chosen();
  const Offer* chosen() const;

  void onKey(Key) override;
  void onStep() override;
  void onStepEnd() override { keeper->listen(); }
  void onRoomEnd() override { shut(); }
  void onDraw(Painter&) const override;

private:
  bool sellsMany() const { return trade == Trade::Selling || trade == Trade::Wandering; }
  std::string whyNoChoice() const;
  void addShelf();
  void addButtons();
  void confirm();
  void askForTraits(const Offer&);
  void deal();
  void sayFarewell();
  void shut();
  void drawFrame(Image& view) const;
  void drawFoot(Image& view) const;

  const StoreRow* store = nullptr;
  Trade trade{};
  Ref<obj_List> shelf;
  Ref<Button> confirms, closes, less, more;
  Ref<obj_Store_Keeper> keeper;
  std::vector<Ref<Instance>> hidden; // what the room had pinned
  bool CanClose = false; // as soon as the farewell is read
};
