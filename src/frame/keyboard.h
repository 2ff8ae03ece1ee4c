// Asks for a short text, such as a name: keys on the screen for fingers, and those of a real keyboard.
#pragma once
#include "frame/popups.h"

struct TextWish {
  std::string title, text = ""; // the text to begin with
  size_t most = 12;
  std::string ifBlank = "";                // what an empty field means; if nothing, something has to be typed
  std::function<void(std::string)> onDone; // without spaces at the ends, never empty
};
void enterText(TextWish wish);

struct obj_Teclado_Virtual : Kind<obj_Teclado_Virtual, Popup> {
  void open(TextWish);
  void onKey(Key) override;
  void onStep() override;
  void onDraw(Painter&) const override;

private:
  void type(char letter);
  void rubOut();
  void finish();
  void relabel(); // capitals at the beginning of each word

  TextWish wish;
  bool capitals = true;
  Unread opening; // E may have led here, and writes nothing until it has rested
};
