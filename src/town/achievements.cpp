#include "town/achievements.h"

#include "art/easel.h"
#include "art/items/item.h"
#include "art/parts/medals.h"
#include "art/parts/window.h"
#include "data/rooms/battle.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/common.h"
#include "frame/cinematic.h"
#include "frame/dialogue.h"
#include "frame/sound_switches.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/quests.h"
#include "state/session.h"
#include "town/store.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/floor.h"
#include "world/dungeon/run.h"
#include "world/map.h"
#include "world/wild_finds.h"

#include <algorithm>
#include <cmath>

namespace {

using Deed = Achievement::Deed;

constexpr Quest firstArc = quests::littleAdmirer, secondArc = quests::bossesReturn, lastArc = quests::ultimateOrganism;
constexpr int seabass = 222;
constexpr int slides = 8, shownFor = 120; // steps

bool isIn(const Room& room) { return &stage->room() == &room; }
bool isIn(Id dungeon) { return session->dungeon && session->dungeon->D_DungID == dungeon; }

bool isAtEndOf(Id dungeon)
{
  return isIn(dungeon) && session->dungeon->isOnTop() && exists<obj_Dungeon_Complete_HUD>();
}

std::string nameOf(Id dungeon) { return std::string(dungeonWith(dungeon).name); }

bool hasCaughtSeabass()
{
  for (const obj_OW_Item_Collect& found : all<obj_OW_Item_Collect>())
    if (found.ID == seabass) return true;
  return false;
}

Deed told(Quest quest, std::string words)
{
  return {std::move(words), art::Crimson, [=] { return quest.isClosed(); }};
}

Deed counted(int Save::*number, int least, std::string words)
{
  return {std::move(words), art::Blue, [=] { return (*save).*number >= least; }};
}

Deed explored(const Room& room)
{
  return {"Spend five minutes in " + std::string(findMap(room)->name) + " in one visit. Fights do not count.",
          art::Green, [&room] {
            const obj_EVENT_CTRL* visit = isIn(room) ? oldest<obj_EVENT_CTRL>() : nullptr;
            return visit && visit->ExpeditionTimer <= 0;
          }};
}

Deed cleared(Id dungeon)
{
  return {"Win on the last floor of the " + nameOf(dungeon) + ".", art::Purple,
          [=] { return isAtEndOf(dungeon) && session->Win; }};
}

// Whoever is at this step has won there, but the banner of another medal kept this one away.
Deed clearedBy(Quest quest, int step, Id dungeon)
{
  Deed deed = cleared(dungeon);
  deed.isDone = [=, isCleared = deed.isDone] { return quest >= step || isCleared(); };
  return deed;
}

// The last floor of these dungeons is a room of the story.
Deed followed(Id dungeon, const Room& room, Quest quest, int step)
{
  return {"Follow the story to the end of the " + nameOf(dungeon) + ".", art::Purple,
          [=, &room] { return isIn(room) && isIn(dungeon) && quest >= step; }};
}

const Guest onEveryMap([] {
  if (findMap(stage->room())) create<obj_EVENT_CTRL>(0, 0);
});

}

std::span<const Achievement> allAchievements()
{
  // clang-format off
  static const Achievement rows[] = {
    {1,  "A Good Friend - Part I",      "heart, pink",         told(firstArc, "See the story of your little admirer through.")},
    {2,  "A Good Friend - Part II",     "heart, red",          told(secondArc, "Stand by your friend when the Bosses return.")},
    {3,  "A Good Friend - Part III",    "heart, cyan",         told(lastArc, "Bring the story to its end.")},
    {4,  "Master Fisherman",            "marlin, blue",        counted(&Save::PeixesPescados, 1000, "Catch 1,000 fish.")},
    {5,  "Village of Origins Explorer", "sprout, green",       explored(room_Village_Origins)},
    {6,  "Dina Plains Explorer",        "daisies, white",      explored(room_DinaPlains)},
    {7,  "Boot Jungle Explorer",        "fern, green",         explored(room_Boot_Jungle)},
    {8,  "Modular Forest Explorer",     "oak, green",          explored(room_Modular_Forest)},
    {9,  "Snow Land Explorer",          "snowflake, white",    explored(room_Snow_Land)},
    {10, "S. Bridge Valley Explorer",   "feather, white",      explored(room_SB_Valey)},
    {11, "Wave Coast Explorer",         "wave, blue",          explored(room_Wave_Coast)},
    {12, "Clear Oasis Explorer",        "palm, green",         explored(room_Clear_Oasis)},
    {13, "Jagged Rocks Explorer",       "boulder, grey",       explored(room_Jagged_Rocks)},
    {14, "Slippery Swamp Explorer",     "toadstools, violet",  explored(room_Slippery_Swamp)},
    {15, "Drive Savanna Explorer",      "sun, orange",         explored(room_Drive_Savanna)},
    {16, "Chrome Mines Explorer",       "crystals, cyan",      explored(room_Chrome_Mines)},
    {17, "Link Ruins Explorer",         "arch, grey",          explored(room_Link_Ruins)},
    {18, "Sewer Road Explorer",         "drop, lime",          explored(room_Sewer_Road)},
    {19, "Mecha Plant Explorer",        "gear, silver",        explored(room_Mecha_Plant)},
    {20, "Sizzling Desert Explorer",    "cactus, green",       explored(room_Sizzling_Desert)},
    {21, "Magma Mountain Explorer",     "mountain, red",       explored(room_Magma_Mountain)},
    {22, "Net Ocean Explorer",          "coral, pink",         explored(room_Net_Ocean)},
    {23, "Endangered Fish!",            "bass, silver green",  {"Find a VekkSeabass. Try fishing in Net Ocean.", art::Blue, hasCaughtSeabass}},
    {24, "Melthok's Pupil",             "lantern, red",        counted(&Save::NPC_count, 10, "Bring 10 residents to Log-In Village.")},
    {25, "Revitalization Project",      "hammer, silver",      counted(&Save::City_NPC_count, 20, "Bring 20 residents to Server City.")},
    {26, "Petit Adventurer",            "dagger, silver",      cleared(17)},
    {27, "Green Adventurer",            "leaf, green",         cleared(0)},
    {28, "Chrome Adventurer",           "ingot, silver",       cleared(10)},
    {29, "Ancient Adventurer",          "hourglass, blue",     followed(7, room_Ancient_Domain_Bottom, secondArc, 12)},
    {30, "Fossil Adventurer",           "bones, white",        cleared(9)},
    {31, "Frigid Adventurer",           "icicle, cyan",        clearedBy(secondArc, 30, 3)},
    {32, "Empyrean Adventurer",         "cloud, white",        cleared(11)},
    {33, "Volcanic Adventurer",         "flame, red",          cleared(15)},
    {34, "Mechanical Adventurer",       "drill, silver",       cleared(13)},
    {35, "Shadow Adventurer",           "moon, violet",        followed(20.5, room_Holgek_Chamber, secondArc, 25)},
    {36, "The Cupid of Quelmaris",      "bow, pink",           cleared(201)},
    {37, "The Master of Ogres",         "mace, grey",          cleared(200)},
    {38, "Palette Amazon Explorer",     "tulips, violet",      explored(room_Palette_Amazon)},
    {39, "The Old Fisherman of the Cold Sea", "hook, silver",  cleared(202)},
    {40, "Trick-or-Treat!",             "pumpkin, orange",     {"Get through the last floor of the Jungle Grave.", art::Purple, [] { return isAtEndOf(203); }}},
    {41, "Computer Technician",         "chip, green",         followed(14, room_Processor_Domain_Final_Floor, lastArc, 10)},
    {42, "The Chaotic Dragon",          "claw, red",           cleared(204)},
    {43, "The Chaotic Sea Serpent",     "eel, blue",           cleared(205)},
    {44, "The Chaotic Clown",           "mask, white",         cleared(206)},
    {45, "The Chaotic Master",          "crown, violet",       cleared(208)},
  };
  // clang-format on
  return rows;
}

bool Achievement::isWon() const { return save->medal[medal()]; }

const Sprite& Achievement::picture() const
{
  return art::medalPicture(medal(), isWon(),
                           {art::Gold, deed.ribbon, [this] { return art::drawItem(art::easel(), emblem, 20); }});
}

void scr_PopUp_Achievements()
{
  if (isIn(room_Battle) || exists<obj_Text>() || exists<obj_Transition>() || exists<obj_PopUp_Achievement>()) return;
  double& unseen = save->ExtraVAR[Spare::UnseenMedal]; // when the game was closed before its banner came
  for (const Achievement& achievement : allAchievements()) {
    bool isDue = unseen ? unseen == achievement.id : !achievement.isWon() && achievement.deed.isDone();
    if (!isDue) continue;
    save->medal[achievement.medal()] = true;
    unseen = achievement.id;
    create<obj_PopUp_Achievement>(0, 0).ID = achievement.id;
    return;
  }
  unseen = 0;
}

obj_PopUp_Achievement::obj_PopUp_Achievement()
{
  stays = isSkipped = true;
  hang();
}

bool obj_PopUp_Achievement::waits() const
{
  auto* end = oldest<obj_Dungeon_Complete_HUD>();
  const bool isStoryTold = (exists<obj_Cinematic_CTRL>() && !end) || isIn(room_EndGameCredits);
  return isIn(room_Battle) || isStoreOpen() || (end && end->mourns()) || (age == 0 && isStoryTold);
}

void obj_PopUp_Achievement::onStep()
{
  if (!waits()) {
    if (age == 0) PlaySoundFX(snd_LevelUp), save->ExtraVAR[Spare::UnseenMedal] = 0;
    if (++age >= shownFor) return remove();
  }
  hang();
}

const Achievement& obj_PopUp_Achievement::shown() const
{
  return *std::ranges::find(allAchievements(), ID, &Achievement::id);
}

void obj_PopUp_Achievement::hang()
{
  constexpr int height = 46;
  const int width = std::max(titleFont.width(shown().name), 100) + 58;
  const bool isAtHome = isIn(room_MainRoom); // it comes out from behind the ways that lead elsewhere
  const int top = isAtHome ? 48 : 6;
  const double inView = waits() ? 0 : std::min({age, slides, shownFor - age}) / double(slides);
  depth = isAtHome ? 1 : -9'999'999;
  setSize(width, height);
  x = isAtHome ? 374 - width : (viewWidth - width) / 2;
  y = std::round((top + height) * inView) - height;
  if (exists<obj_Dungeon_Complete_HUD>()) y = viewHeight - y - height; // its big word stands up there
}

void obj_PopUp_Achievement::onDraw(Painter& painter) const
{
  const Achievement& achievement = shown();
  const art::Box place = area();
  Image& view = painter.picture();
  art::drawPlate(view, place, art::goldBadge);
  painter.sprite(achievement.picture(), 0, place.x + 23, place.y + 26);
  art::write(view, place.x + 46, place.y + 10, "Achievement earned", art::asLabel);
  art::writeTitle(view, place.x + 46, place.y + 24, achievement.name, art::goldTitle);
}
