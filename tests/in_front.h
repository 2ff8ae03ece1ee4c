// For the message of a scripted player who cannot go on.
#pragma once
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "stage/queries.h"
#include "state/session.h"

#include <map>

// Whatever holds the game, and the buttons that can be tapped.
inline std::string whatLiesInFront()
{
  std::string words;
  if (Popup* front = Popup::top()) words += "In front lies " + std::string(front->kind().name) + ".\n";
  if (auto* talk = oldest<obj_Text>()) words += "Somebody says: " + talk->line.message + "\n";
  if (session->Chat) words += "session->Chat is set.\n";
  if (exists<obj_Transition>()) words += "A transition runs.\n";
  std::map<std::string, int> buttons;
  for (const Button& button : all<Button>()) {
    auto* labelled = dynamic_cast<const obj_Text_Button*>(&button);
    std::string name = labelled ? '"' + labelled->words + '"' : std::string(button.kind().name);
    if (button.canBeTapped()) buttons[button.refusal().empty() ? name : name + " (" + button.refusal() + ")"]++;
  }
  words += buttons.empty() ? "No button can be tapped." : "These can be tapped:";
  for (const auto& [name, count] : buttons) words += " " + name + (count > 1 ? " x" + std::to_string(count) : "");
  return words;
}
