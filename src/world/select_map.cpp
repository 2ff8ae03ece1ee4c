// The island with all places that a trolley reaches. A tap on one shows who lives there; the green button goes there.
#include "art/creatures.h"
#include "art/island/island.h"
#include "art/island/stops.h"
#include "art/parts/talk.h"
#include "art/parts/window.h"
#include "art/scene/landscape.h"
#include "art/text/tags.h"
#include "art/text/writing.h"
#include "data/pictures/backdrops.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "data/rooms/modes.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "data/sounds/cries.h"
#include "data/sounds/menus.h"
#include "frame/choice.h"
#include "frame/likeness.h"
#include "frame/menu_room.h"
#include "frame/motion.h"
#include "stage/painter.h"
#include "state/session.h"
#include "world/dungeon/dungeons.h"
#include "world/dungeon/run.h"
#include "world/map.h"
#include "world/place.h"
#include "world/stops.h"
#include "world/wild_gear.h"

#include <algorithm>
#include <set>

namespace {

constexpr std::string_view islandGrid =
#include "world/layouts/island.txt"
    ;

const Stop& stopIn(const MapRow& map) { return *std::ranges::find(stops(), map.room, &Stop::room); }
bool isOpen(const Stop& stop) { return stop.map() ? isOpen(*stop.map()) : dungeonWith(stop.dungeon).isRevealed(); }

// A guardian who can be reached is all that stands in the way.
bool comesNext(const Stop& stop)
{
  const MapRow* map = stop.map();
  auto leadsThere = [&](const MapRow& from) { return isOpen(from) && hasTrolley(from, *map); };
  return map && map->guardian.level > 0 && std::ranges::any_of(maps(), leadsThere);
}
art::Reach reachOf(const Stop& stop)
{
  return isOpen(stop) ? art::Reach::Open : comesNext(stop) ? art::Reach::Next : art::Reach::Far;
}

void paintIsland(Image& view, int)
{
  art::Layout island = art::readGrid(islandGrid, 7);
  for (const Stop& stop : stops()) island.fixtures.push_back({"stop", stop.x, stop.y, ""});
  view.draw(art::drawIsland(island), 0, 0);
}
const Sprite& island()
{
  static const Sprite picture("island", {.size = {viewWidth, viewHeight}, .paint = paintIsland});
  return picture;
}

const art::Landscape& landscapeOf(const Stop& stop) // what is behind a fight there
{
  const SpriteRef behind = stop.map() ? stop.map()->backdrop() : dungeonWith(stop.dungeon).storey(1).BattleBG;
  constexpr std::string_view backdrop = "bg_Btl_";
  return art::landscapeCalled(backdropIn(*stop.room, *behind).name.substr(backdrop.size()));
}

std::vector<Id> speciesOf(const MapRow& map) // each once
{
  std::vector<Id> found;
  for (const SpawnGroup& group : map.wild)
    for (Id species : group.species)
      if (std::ranges::find(found, species) == found.end()) found.push_back(species);
  return found;
}

// How a locked place opens; the nearest open station that leads there is the best one to name.
std::string wayTo(const MapRow& map)
{
  if (map.guardian.level == 0) return "Somebody will show you the way when the time has come.";
  std::string found;
  for (const MapRow& from : maps())
    if (hasTrolley(from, map) && (found.empty() || isOpen(from))) found = from.name;
  return "Beat the guardian of its station. The trolley leaves from " + found + ".";
}

struct obj_Map_Button : Kind<obj_Map_Button, Choice> {
  const Stop* stop = nullptr;
  obj_Map_Button() { setSize(24, 24); }
  void choose() override;
  bool isChosen() const override;
  void onDraw(Painter&) const override;
};

struct obj_Map_Panel : Kind<obj_Map_Panel> {
  const Stop* chosen = nullptr;
  obj_Map_Panel() { depth = 100; }
  void onDraw(Painter&) const override;

private:
  void drawInhabitants(Painter&, const MapRow&) const;
};

const Stop& chosenStop() { return *oldest<obj_Map_Panel>()->chosen; }

void obj_Map_Button::choose() { oldest<obj_Map_Panel>()->chosen = stop; }
bool obj_Map_Button::isChosen() const { return stop == &chosenStop(); }

void obj_Map_Button::onDraw(Painter& painter) const
{
  art::Box b = area();
  art::drawStop(painter.picture(), b.x + 12, b.y + 12, stop->ramp, stop->sign, reachOf(*stop), isChosen());
}

void obj_Map_Panel::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  for (const MapRow& from : maps())
    for (int gate : from.gates)
      if (const MapRow& to = mapWithIndex(gate); from.index < to.index) {
        const Stop &a = stopIn(from), &b = stopIn(to);
        art::drawRail(view, a.x, a.y, b.x, b.y, isOpen(from) && isOpen(to));
      }
  constexpr std::string_view title = "Where to?";
  art::drawMapName(view, 62 + titleFont.width(title) / 2, 9, title);
  art::drawWallet(view, long(save->Money));
  const MapRow* map = chosen->map();
  std::string_view name = map ? map->name : dungeonWith(chosen->dungeon).name;
  art::drawWindow(view, {390, 44, 142, 250}, name, isOpen(*chosen) ? art::Teal : art::Steel);
  art::Box window{397, 68, 128, 62};
  SpriteRef somebody;
  for (Id id : map ? speciesOf(*map) : dungeonWith(chosen->dungeon).bands[0].species)
    if (!somebody && save->bios[id.whole()]) somebody = creaturePicture(id, "idle");
  art::drawLandscape(view, window, landscapeOf(*chosen), somebody, double(stage->steps()) * 0.2);
  auto say = [&](std::string_view words) { art::writeParagraph(view, 398, 140, 126, words, {}, 12); };
  if (!isOpen(*chosen)) art::shade(view, window, art::night, 0.6);
  if (!map) {
    const Dungeon& dungeon = dungeonWith(chosen->dungeon);
    say("A dungeon with " + std::to_string(dungeon.floors) + " floors, from level " +
        std::to_string(dungeon.levelOn(1)) + " to " + std::to_string(dungeon.highestLevel()) + ".");
  } else if (!isOpen(*map)) say(wayTo(*map));
  else if (map->isHunted()) drawInhabitants(painter, *map);
  else say("Nobody hunts here.");
}

void obj_Map_Panel::drawInhabitants(Painter& painter, const MapRow& map) const
{
  std::vector<Id> species = speciesOf(map);
  auto isMet = [](Id id) { return save->bios[id.whole()] > 0; };
  Span levels = map.levels();
  constexpr int farAbove = 5;
  bool isDangerous = levels.least >= save->active().level + farAbove;
  painter.text(398, 137, isDangerous ? "Far stronger!" : "Wild Vekkan",
               isDangerous ? art::notMetColour : art::labelColour);
  painter.text(524, 137, "Lv " + std::to_string(levels.least) + " - " + std::to_string(levels.most),
               isDangerous ? art::notMetColour : art::gold, Align::Right);
  painter.text(398, 151,
               "Met " + std::to_string(std::ranges::count_if(species, isMet)) + " of " + std::to_string(species.size()),
               art::labelColour);
  // Five fit the strip; more pass through it, one after the other.
  constexpr int cell = 26, cells = 5, rest = 45;
  int count = int(species.size()), time = count > cells ? int(stage->steps() % (count * rest)) : 0;
  int passed = time / rest * cell + (wantsLessMotion() ? 0 : std::max(0, cell - 2 * (rest - time % rest)));
  Image strip(cell * cells, 28);
  for (int i = passed / cell; i <= passed / cell + cells && (i < count || count > cells); i++) {
    Id id = species[size_t(i % count)];
    art::drawStrip(strip, {i * cell - passed, 0, cell - 1, strip.height}, rgb(0x34509c));
    Image who = isMet(id) ? speciesIcon(id) : art::silhouette(speciesShape(id), art::night);
    strip.draw(who, i * cell - passed + 12 - who.width / 2, 14 - who.height / 2);
  }
  painter.picture().draw(strip, 396, 162);
  for (const Dungeon& dungeon : dungeons())
    if (dungeon.entrance == map.room && dungeon.isRevealed())
      painter.text(398, 194, art::fitted("Dungeon: " + std::string(dungeon.name), 126), art::gold);
}

// The creature is there already.
struct obj_Map_Here : Kind<obj_Map_Here> {
  obj_Map_Here() { depth = -10; }
  void onDraw(Painter& painter) const override
  {
    const Creature& own = save->active();
    const Stop& stop = stopIn(mapWithIndex(session->lastMap));
    if (own.isCreature()) art::drawBalloon(painter.picture(), stop.x, stop.y - 13, headOf(own), art::Thought::Mood);
  }
};

void travel()
{
  const Stop& stop = chosenStop();
  if (stop.map()) travelTo(stop.room);
  else enterDungeon(stop.dungeon);
}
std::string whyNotThere() { return isOpen(chosenStop()) ? "" : wayTo(*chosenStop().map()); }

RoomRef wayBack()
{
  const bool cameByStation = std::exchange(session->isAtStation, false);
  return cameByStation ? mapWithIndex(session->lastMap).room : RoomRef(room_Select_Battle_Mode);
}

void begin()
{
  playBesideTrolley(BGM_BattleSelection_Screen);
  create<obj_Map_Panel>(0, 0).chosen = &stopIn(mapWithIndex(session->lastMap));
  auto& go = create<obj_Text_Button>(398, 258);
  go.setSize(126, 29);
  go.words = "Travel", go.ramp = art::Green;
  go.action = travel;
  go.refuses = whyNotThere;
  Choice::makeActor(go);
  for (const Stop& stop : stops()) {
    const MapRow* map = stop.map(); // some places, and all dungeons, are unknown before their time
    bool isAlwaysThere = map && stop.room != RoomRef(room_Kernel_Zone);
    if (isAlwaysThere || isOpen(stop)) {
      auto& button = create<obj_Map_Button>(stop.x - 12, stop.y - 12);
      button.stop = &stop;
      button.actor = go;
    }
  }
  create<obj_Map_Here>(0, 0);
  create<obj_Gear_Overview>(396, 206);
}

}

const Room room_Select_Map = define<room_Select_Map>(
    {.backdrop = island(),
     .pieces = {at<obj_Back_Button>(6, 6, [](auto& back) { back.BackRoom = wayBack(); }),
                at<obj_Focus>(0, 0)},
     .start = begin});
