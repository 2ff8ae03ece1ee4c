// What opens above a room. While a Popup is there, only its own buttons answer. Notices hold nobody up.
#pragma once
#include "frame/button.h"

struct Popup : Kind<Popup> {
  Popup();
  static Popup* top(); // the youngest one, or null
};

// A few words on paper, next to what they are about. They go with the next press, or by themselves.
void explain(std::string words, art::Box nearTo);
