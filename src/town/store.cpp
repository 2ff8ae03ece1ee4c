#include "town/store.h"

#include "frame/popups.h"

void openStore(int) { tell("Closed", "The shelves are still being filled.", art::Teal); }
void openUpgrades(std::optional<Business>, std::function<void()>) { openStore(constructionSite); }
bool isStoreOpen() { return false; }
const char* keeperPicture(int) { return "d587_idle"; }
