#include "art/creatures.h"
#include "art/parts/stall.h"
#include "frame/dialogue.h"
#include "stage/painter.h"
#include "town/store_window.h"

#include <algorithm>

namespace {

constexpr int remarkLasts = 30, poseLasts = 40; // and a step for each letter of the remark

}

obj_Store_Keeper::obj_Store_Keeper()
{
  pinned = true;
  frameSpeed = 0.25;
}

void obj_Store_Keeper::listen()
{
  auto* text = oldest<obj_Text>();
  if (!text) return;
  const Keeper* speaker = speakerWith(text->line.portrait);
  text->visible = !speaker; // everybody else has the usual box
  if (!speaker) return;
  waiting.clear();
  show({speaker, text->line.message});
}

const Keeper* obj_Store_Keeper::speakerWith(int portrait) const
{
  return own->portrait == portrait ? own : keeperWith(portrait);
}

void obj_Store_Keeper::remark(std::vector<Remark> lines)
{
  waiting = std::move(lines);
  if (waiting.empty()) last.words.clear();
  goOn();
}

void obj_Store_Keeper::goOn()
{
  if (waiting.empty()) return;
  show(std::move(waiting.front()));
  waiting.erase(waiting.begin());
  goesOn = remarkLasts + int(last.words.size());
}

void obj_Store_Keeper::show(Remark said)
{
  bool isAnother = !last.keeper || last.keeper->portrait != said.keeper->portrait;
  last = std::move(said);
  if (isAnother) rest();
}

void obj_Store_Keeper::act(std::string_view pose)
{
  takePose(pose);
  rests = poseLasts;
}

void obj_Store_Keeper::takePose(std::string_view pose)
{
  std::string name = last.keeper->picture;
  sprite = creaturePicture(name.substr(0, name.find('_') + 1).append(pose));
  frame = 0;
}

bool obj_Store_Keeper::waitsForTap() const
{
  const auto* text = oldest<obj_Text>();
  return text && text->isWhole();
}

void obj_Store_Keeper::onDraw(Painter& painter) const
{
  const auto* text = oldest<obj_Text>();
  // Big ones step back out of the view, rather than into the window.
  painter.sprite(*sprite, frame, std::min(x, 62 - reachOf(creaturePicture(last.keeper->picture))), y);

  if (last.words.empty() || (text && text->visible)) return;
  std::string signature = std::string(last.keeper->name).append(", ").append(last.keeper->calling);
  std::string words = textFont.wrapped(last.words, art::dialogueWidth);
  art::drawKeepersBalloon(painter.picture(), {signature, words, text ? text->wordsSoFar() : words, waitsForTap()});
}
