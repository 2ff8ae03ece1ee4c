// A save moves to another device as text through the clipboard, in five parts, each with its own button. What arrives is
// checked whole before anything is written.
#include "art/signs/signs.h"
#include "data/rooms/menus.h"
#include "frame/menu_room.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "platform/platform.h"
#include "stage/painter.h"
#include "state/device.h"
#include "state/session.h"

namespace {

constexpr int parts = 5;
constexpr art::Box copyPanel{30, 50, 232, 196}, pastePanel{276, 50, 232, 196};

// All parts are of one length but the last, which holds the rest.
std::string partOf(const std::string& text, int part)
{
  size_t length = text.size() / parts + 1;
  return text.substr(std::min(length * size_t(part), text.size()), length);
}

struct Chunk_Button : Kind<Chunk_Button, obj_Text_Button> {
  int iAm = 0;

  void onCreate() override { setSize(120, 26); }
  virtual bool isDone() const = 0;
  void say(std::string message) const { explain(std::move(message), area()); }
  void onDraw(Painter& painter) const override
  {
    obj_Text_Button::onDraw(painter);
    if (isDone()) art::drawSign(painter.picture(), area().x + 132, area().y + 8, "check", rgb(0x8ade62));
  }
};

struct obj_Copy_Save_Chunk : Kind<obj_Copy_Save_Chunk, Chunk_Button> {
  bool Clicked = false;

  bool isDone() const override { return Clicked; }
  std::string refusal() const override
  {
    if (Clicked) return "This part is copied already.";
    bool isThere = files::exists(files::saveName(session->gameSaveSlot));
    return isThere ? "" : "There is no save in " + slotName(session->gameSaveSlot) + ".";
  }
  void onTap() override
  {
    try {
      std::string text = files::read(files::saveName(session->gameSaveSlot));
      platform->log("Total length: " + std::to_string(text.size()));
      Clicked = platform->setClipboard(partOf(text, iAm));
      if (Clicked) warn(30 + iAm);
      else say("The clipboard did not take it.");
    } catch (const std::runtime_error& error) {
      say(std::string("The save cannot be read: ") + error.what() + ".");
    }
  }
};

int slotToFill()
{
  int chosen = session->gameSaveSlot;
  for (int slot = 0; slot < saveSlots && !files::isFree(chosen); slot++)
    if (files::isFree(slot)) return slot;
  return chosen;
}

void keepArrived(int slot, const std::string& text)
{
  if (!claimSlot(slot)) return;
  try {
    std::string kept;
    if (files::exists(files::saveName(slot)))
      kept = " The game that was there is kept as " + files::copyAside(files::saveName(slot)) + ".";
    files::write(files::saveName(slot), text);
    files::setAside(files::decorationsName(slot), files::replaced); // if there are any
    device->SaveChunk = {};
    chooseSlot(slot);
    tell("The game has arrived", "It waits in " + slotName(slot) + "." + kept, art::Teal);
  } catch (const std::runtime_error& error) {
    tell("Not saved", std::string(error.what()) + ". Nothing has changed.");
  }
  device->slotLock.reset();
}

void askAboutArrived()
{
  std::string text;
  for (const std::string& chunk : device->SaveChunk) text += chunk;
  try {
    for (int part = 0; part < parts; part++) // a cut one may make sense by chance
      if (device->SaveChunk[size_t(part)] != partOf(text, part)) throw std::runtime_error("they do not fit together");
    auto arrived = files::joinedSave(text);
    int slot = slotToFill();
    std::string whose = arrived->KeplarName.empty() ? "a game" : "the game of " + arrived->KeplarName;
    ask({.title = "A game has arrived",
         .words = "It is " + whose + ", with " + art::grouped(long(arrived->Money)) + " Bits. Do you want it in " +
                  slotName(slot) + "?",
         .note = files::exists(files::saveName(slot)) ? "A copy of the game that is there will be kept." : "",
         .yes = "Keep it",
         .no = "Not now",
         .onYes = [=] { keepArrived(slot, text); }});
  } catch (const std::runtime_error& error) {
    device->SaveChunk = {};
    tell("This is no save", std::string("Something is wrong with the parts: ") + error.what() +
                                ". Copy and paste them again, each with the button of its own number.");
  }
}

struct obj_Paste_Save_Chunk : Kind<obj_Paste_Save_Chunk, Chunk_Button> {
  bool isDone() const override { return !device->SaveChunk[size_t(iAm)].empty(); }
  void onTap() override
  {
    std::string text = platform->clipboard();
    std::erase_if(text, [](char letter) { return letter == '\n' || letter == '\r'; }); // mail is broken into lines
    auto& chunks = device->SaveChunk;
    if (text.empty()) return say("No text came out of the clipboard.");
    if (text.find("\":") == text.npos || text.starts_with('{') != (iAm == 0))
      return say("This is not part " + std::to_string(iAm + 1) + " of a save.");
    for (int other = 0; other < parts; other++)
      if (other != iAm && chunks[size_t(other)] == text) return say("This is part " + std::to_string(other + 1) + ".");
    chunks[size_t(iAm)] = text;
    if (std::ranges::none_of(chunks, &std::string::empty)) askAboutArrived();
  }
};

struct obj_Transfer_Panels : Kind<obj_Transfer_Panels> {
  obj_Transfer_Panels() { pinned = true, depth = 1000; }
  void onDraw(Painter& painter) const override
  {
    art::drawWindow(painter.picture(), copyPanel, "Take " + slotName(session->gameSaveSlot) + " with you");
    art::drawWindow(painter.picture(), pastePanel, "Bring a game here");
  }
};

template <class K> Piece chunkButton(int part, art::Box panel, const char* words, art::Ramp ramp)
{
  return at<K>(panel.x + 44, panel.y + 26 + part * 33, [=](K& button) {
    button.iAm = part;
    button.words = words + std::to_string(part + 1);
    button.ramp = ramp;
  });
}

std::vector<Piece> pieces()
{
  std::vector<Piece> all{at<obj_Transfer_Panels>(0, 0)};
  for (int part = 0; part < parts; part++)
    all.push_back(chunkButton<obj_Copy_Save_Chunk>(part, copyPanel, "Copy part ", art::Blue));
  for (int part = 0; part < parts; part++)
    all.push_back(chunkButton<obj_Paste_Save_Chunk>(part, pastePanel, "Paste part ", art::Green));
  return all;
}

}

const Room room_Transfer_Save =
    define<room_Transfer_Save>(menuRoom({.title = "Move a save",
                                         .BackRoom = room_MainMenu,
                                         .hint = "Copy a part, paste it on the other device, then the next."},
                                        {.pieces = pieces(), .start = [] { audio->stopAll(); }}));
