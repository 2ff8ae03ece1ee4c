// Saves name rooms, sounds and backgrounds by number. The number is the place in this list for ever: add at the end,
// take nothing out, leave the order alone.
#pragma once
#include <span>
#include <string_view>

struct SavedAsset {
  std::string_view name;
  std::string_view place = {}; // of rooms in the world: what players call it
};

std::span<const SavedAsset> savedAssets(); // the first one is none

int numberInSaves(std::string_view name); // 0 when it is not listed
const SavedAsset& assetOfNumber(int number); // none when there is none

// For those whose name leads to them: savedAsset<Room>(save->LastEquipRoom)
template <class T> const T* savedAsset(int number) { return T::find(assetOfNumber(number).name); }

bool isFirstWall(int number); // of the home: BG01, or none that was ever chosen

// Cry 1 happy, 2 calling, 3 displeased of a voice; 0 stands for no voice.
constexpr int cryInSaves(int voice, int cry) { return voice ? 10'000 + voice * 10 + cry : 0; }
