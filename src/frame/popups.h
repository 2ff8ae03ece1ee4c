// What opens above a room. While a Popup is there, only its own buttons answer.
#pragma once
#include "frame/button.h"

#include <vector>

// Rises by a few pixels when it opens, above a darkened view. Its buttons rise and go with it. Enter taps the one that
// is marked, Escape the one that cancels, or the only one.
struct Popup : Kind<Popup> {
  Popup();
  static Popup* top(); // the youngest one, or null

  void onKey(Key) override;
  void onPressAnywhere(Pointer) override;
  void onStep() override;

protected:
  virtual void onHurry() {} // a press anywhere; or Enter, Space or Escape, unless a button takes them
  template <class K> K& add(art::Box place)
  {
    K& button = create<K>(place.x, place.y + rise());
    button.setSize(place.width, place.height);
    adopt(button, place.y);
    return button;
  }
  int rise() const { return std::max(0, 12 - age * 12 / 5); } // pixels still to go
  void drawWindow(Image& view, art::Box window, std::string_view title, art::Ramp header, bool dims = true) const;
  void close(); // the buttons, too

  int age = 0;
  bool yieldsToTalk = false; // while a line is open, that one is in front
  Focus focus;

private:
  struct Part {
    Ref<Button> button;
    int y;
  };
  void adopt(Button&, int y);
  std::vector<Part> parts;
};

// Notices go when tapped anywhere, by a key, or by themselves.
struct obj_Notice : Kind<obj_Notice, Popup> {
  std::string title, words;
  art::Ramp header = art::Red;
  int width = 212;
  Timer ends{this, &obj_Notice::remove};

  void onCreate() override;
  void onHurry() override { isTapped = true; }
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  bool isTapped = false;
};
struct obj_Warning : Kind<obj_Warning, obj_Notice> {};
struct obj_Give_Item_HUD : Kind<obj_Give_Item_HUD, obj_Notice> {};

// What is missing, by code; see the table in popups.cpp. Details follow the words: "you need 310 more".
void warn(int code, std::string_view details = "");
void tell(std::string title, std::string words, art::Ramp header = art::Red); // stays until it is tapped
void tellSoon(std::string title, std::string words); // as soon as nothing else is going on
void tellNews(); // now, if this is such a moment
void give_item_NPC(std::string text); // something was handed over

// Escape gives the answer that does nothing, or "No" when both do something.
struct Question {
  std::string title, words, note = "", yes = "Yes", no = "No";
  SpriteRef picture = none; // up to 44 pixels square
  double pictureFrame = 0;
  Action onYes = nullptr, onNo = nullptr;
  bool isTurned = false; // "Yes" stands to the right: one finger can't give the same answer as before
  int middle = viewWidth / 2; // beside what it asks about, where taps on that might go on
};
struct obj_Warning_Yes_No : Kind<obj_Warning_Yes_No, Popup> {
  Question question;
  void open(Question);
  void onDraw(Painter&) const override;
};
void ask(Question question);

// A few words on paper, next to what they are about. They stay until the next press, or as long as this one lasts.
void explain(std::string words, art::Box nearTo, std::string title = "");
void explainWhilePressed(std::string title, std::string words, art::Box nearTo);
