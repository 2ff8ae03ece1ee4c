// What a player does.
#pragma once
#include <cstdint>
#include <iterator>
#include <string_view>

enum class Key : uint8_t {
  None,
  Left,
  Right,
  Up,
  Down,
  Shift,
  Enter,
  Escape,
  Backspace,
  Space,
  Digit0 = '0', // and the others up to '9'
  A = 'A',
  B,
  C,
  D,
  E,
  F,
  G,
  H,
  I,
  J,
  K,
  L,
  M,
  N,
  O,
  P,
  Q,
  R,
  S,
  T,
  U,
  V,
  W,
  X,
  Y,
  Z
};

// By the name that the list above gives it; None when there is no such key.
constexpr Key keyNamed(std::string_view name)
{
  constexpr std::string_view named[] = {"Left",  "Right",  "Up",        "Down", "Shift",
                                        "Enter", "Escape", "Backspace", "Space"};
  if (name.size() == 1 && name[0] >= 'A' && name[0] <= 'Z') return Key(name[0]);
  for (size_t i = 0; i < std::size(named); i++)
    if (named[i] == name) return Key(i + 1);
  return Key::None;
}

struct InputEvent {
  enum Kind { Move, Press, Release, Wheel, KeyPress, KeyRelease, LetGo };
  Kind kind; // LetGo: the window lost the keyboard, so every key and finger counts as lifted
  int pointer = 0; // 0 is the mouse, fingers follow
  double x = 0, y = 0; // in pixels of the view
  int turns = 0; // of the wheel, upwards positive
  Key key = Key::None;
};
