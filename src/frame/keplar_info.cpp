// Who the player is: name, level, belongings and deeds.
#include "frame/keplar_info.h"

#include "art/easel.h"
#include "art/parts/gauges.h"
#include "art/people/people.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "data/rooms/menus.h"
#include "data/rooms/town.h"
#include "frame/keyboard.h"
#include "frame/menu_room.h"
#include "frame/transition.h"
#include "stage/painter.h"
#include "state/save.h"

#include <algorithm>

// Nobody asks the player's age or sex, so whoever it is must be young and suit any name.
static art::Character inventKeplar(uint32_t seed)
{
  art::Character who = art::inventResident(seed);
  art::Person& face = who.person;
  if (face.hair == art::Grey || face.hair == art::White) face.hair = face.skin == art::Brown ? art::Char : art::Brown;
  if (face.eyes == art::Eyes::Narrow) face.eyes = art::Eyes::Bright;
  face.brows = art::Brows::Arched;
  face.lips = art::Lips::Smiling;
  face.beard = false;
  if (face.length != art::HairLength::Short) face.length = art::HairLength::Chin;
  if (face.fringe == art::Fringe::SweptBack) face.fringe = art::Fringe::SideParting;
  if (who.outfit == art::Outfit::Dress) who.outfit = art::Outfit::Trousers;
  who.height = 74;
  return who;
}

// The same name always has the same face.
const Sprite& keplarPicture()
{
  const std::string& name = save->KeplarName;
  return art::keptSprite("Keplar " + name, [&] {
    uint32_t seed = 7;
    for (char letter : name) seed = seed * 31 + uint8_t(letter);
    auto paint = [seed](Image& picture, int) {
      art::drawPerson(art::easel(), inventKeplar(seed)).drawOn(picture, 50, 92);
    };
    return SpriteRow{.size = {100, 100}, .origin = {50, 92}, .paint = paint};
  });
}

namespace {

struct Deed {
  std::string_view sign, label;
  art::Ramp ramp;
  long (*count)();
};
const Deed deeds[] = {
    {"beast", "Creatures", art::Green, [] { return long(std::ranges::count_if(save->slot, &Creature::isCreature)); }},
    {"map", "Species owned", art::Teal, [] { return long(std::ranges::count(save->bios, 2)); }},
    {"sword", "Fights won", art::Red, [] { return long(save->EnemiesDefeated); }},
    {"star", "Evolutions", art::Gold, [] { return long(save->TimesEvolved); }},
    {"flag", "Medals", art::Orange,
     [] { return long(std::ranges::count_if(save->medal, [](int m) { return m > 0; })); }},
    {"plus", "Skill points", art::Blue, [] { return long(save->TS_Points); }},
};

struct obj_Keplar_Card : Kind<obj_Keplar_Card> {
  obj_Keplar_Card() { pinned = true; }
  void onDraw(Painter& painter) const override
  {
    Image& view = painter.picture();
    art::drawWindow(view, {30, 52, 180, 190}, save->KeplarName, art::Orange);
    art::drawLandscape(view, {40, 80, 160, 112}, art::landscapeCalled("Village_Origins"), keplarPicture());
    art::write(view, 40, 204, "Keplar level", art::asLabel);
    art::write(view, 200, 204, std::to_string(save->PlayerLv), art::asLevelRight);
    art::Amount experience{int(save->PlayerXp), std::max(1, int(save->PlayerXpMax))};
    art::drawNumberedGauge(view, {40, 218, 160, 14}, experience, art::Blue);

    art::drawWindow(view, {222, 52, 286, 190}, "Deeds");
    int y = 80;
    for (const Deed& deed : deeds) {
      art::drawStrip(view, {232, y, 266, 22});
      art::drawSign(view, 240, y + 7, deed.sign, art::colour(deed.ramp, art::Light));
      art::write(view, 258, y + 8, deed.label, art::asLabel);
      art::write(view, 490, y + 8, art::grouped(deed.count()), art::asStat);
      y += 25;
    }
  }
};

void changeName()
{
  enterText({.title = "New name, new look", .text = save->KeplarName, .onDone = [](std::string name) {
               save->KeplarName = std::move(name);
             }});
}

void showSkills() { RoomTransition(Curtain::Menu, room_Keplar_Skills); }

}

const Room room_Keplar_Info = define<room_Keplar_Info>(
    menuRoom({.title = "Keplar", .BackRoom = room_VekkVice, .wallet = Wallet::Bits, .lowerBar = 252},
             {.pieces = {
                  at<obj_Keplar_Card>(0, 0),
                  textButton({30, 260, 124, 30}, "Change name", art::Blue, changeName),
                  textButton({384, 260, 124, 30}, "Skills", art::Green, showSkills),
              }}));
