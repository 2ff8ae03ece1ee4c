// Saving and loading, as everybody else calls them. Whatever goes wrong changes nothing in the running game and is told
// to the player.
#pragma once
#include "stage/room.h"
#include "state/files.h"

#include <functional>

// ---- saving.cpp: the running game, onto the disk --------------------------------------------------------------------

// At the start of a fight, after hatching, training and evolution, when the last save is some minutes old, and when the
// player asks for it. False when it failed. Before a game is loaded or begun there is nothing to save. The decorations
// are written with it, as they come out of its inventory. In a window the disk works beside the game: whoever has to
// know waits for it.
bool SaveGame();
bool saveAgain(); // for what is done many times in a row: replaces the last save, and leaves those before it alone
bool finishSaving(); // false when it failed
void hearOfSaving(); // whether that is over already; the player is told of a failure
// When the window closes; of a fight that is not decided only the lost health counts. False if that fails, or another
// save was there, so that the player hears of it instead. The next time the window may close anyway, unless the game has
// been saved meanwhile.
bool saveOnLeaving();
void saveAndLeave(const std::function<void()>& leave); // the same within the game: asks first if that fails
void SaveOptions(); // the switches of sound and window; call it after each change
void backUpFirstSlot(); // when session->CreateBackup asks for it

// ---- loading.cpp: from there into the game --------------------------------------------------------------------------

// Opens the home of the game in that slot. False when there is none, when the slot is in use or its file cannot be
// opened, or when it cannot be read: then the player is asked about the save before it.
bool LoadGame(int slot);
void startNewGame(int slot, const std::string& KeplarName);

// In the main menu, whose options are those of the chosen game.
void chooseSlot(int slot);
void choosePlayedLast(); // at the start of the program, with its window

// ---- slots.cpp: the slots themselves --------------------------------------------------------------------------------

std::string slotName(int slot); // in a sentence

// For this game alone, until it returns to the main menu. False, and the player is told, while another one plays there.
bool claimSlot(int slot);

struct SlotCard {
  enum { Free, Good, Unreadable, Closed } state = Free;
  std::string KeplarName = {};
  Creature creature = {}; // the active one, if it is somebody
  double money = 0;
  long minutesPlayed = 0;
  RoomRef place = {}; // where the Keplar was last seen
  std::string_view placeName = {};
};
SlotCard slotCard(int slot); // reads the whole file, so keep it

// Asks twice, then deletes the save with all that came before it.
void askToDelete(int slot, std::function<void()> whenDone);
