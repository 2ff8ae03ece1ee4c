// The rooms of all places that have a land of their own.
#include "art/props/sprites.h"
#include "data/rooms/story.h"
#include "data/rooms/world.h"
#include "frame/clock.h"
#include "frame/dialogue.h"
#include "frame/motion.h"
#include "state/session.h"
#include "world/land.h"
#include "world/map.h"
#include "world/place.h"
#include "world/station.h"
#include "world/wild.h"

#include <algorithm>
#include <cmath>

namespace {

// clang-format off
constexpr std::string_view villageOrigins =
#include "world/layouts/village_origins.txt"
;
constexpr std::string_view dinaPlains =
#include "world/layouts/dina_plains.txt"
;
constexpr std::string_view bootJungle =
#include "world/layouts/boot_jungle.txt"
;
constexpr std::string_view modularForest =
#include "world/layouts/modular_forest.txt"
;
constexpr std::string_view snowLand =
#include "world/layouts/snow_land.txt"
;
constexpr std::string_view sbValley =
#include "world/layouts/sb_valley.txt"
;
constexpr std::string_view waveCoast =
#include "world/layouts/wave_coast.txt"
;
constexpr std::string_view clearOasis =
#include "world/layouts/clear_oasis.txt"
;
constexpr std::string_view jaggedRocks =
#include "world/layouts/jagged_rocks.txt"
;
constexpr std::string_view slipperySwamp =
#include "world/layouts/slippery_swamp.txt"
;
constexpr std::string_view driveSavanna =
#include "world/layouts/drive_savanna.txt"
;
constexpr std::string_view chromeMines =
#include "world/layouts/chrome_mines.txt"
;
constexpr std::string_view linkRuins =
#include "world/layouts/link_ruins.txt"
;
constexpr std::string_view sewerRoad =
#include "world/layouts/sewer_road.txt"
;
constexpr std::string_view mechaPlant =
#include "world/layouts/mecha_plant.txt"
;
constexpr std::string_view sizzlingDesert =
#include "world/layouts/sizzling_desert.txt"
;
constexpr std::string_view magmaMountain =
#include "world/layouts/magma_mountain.txt"
;
constexpr std::string_view netOcean =
#include "world/layouts/net_ocean.txt"
;
constexpr std::string_view deepNetOcean =
#include "world/layouts/deep_net_ocean.txt"
;
constexpr std::string_view paletteAmazon =
#include "world/layouts/palette_amazon.txt"
;
constexpr std::string_view landOfHoliday =
#include "world/layouts/land_of_holiday.txt"
;
constexpr std::string_view darkArea =
#include "world/layouts/dark_area.txt"
;
constexpr std::string_view profaneYard =
#include "world/layouts/profane_yard.txt"
;
constexpr std::string_view puljellHouse =
#include "world/layouts/puljell_house.txt"
;
constexpr std::string_view loginVillage =
#include "world/layouts/login_village.txt"
;
constexpr std::string_view serverCity =
#include "world/layouts/server_city.txt"
;
// clang-format on

void buildStations(obj_Land& land)
{
  const MapRow& here = *findMap(stage->room());
  for (const art::Fixture& gate : land.plan().all("gate")) {
    const MapRow& destination = mapWithIndex(std::stoi(gate.words));
    if (!hasTrolley(here, destination)) continue;
    auto& station = create<obj_Station>(gate.x, gate.y);
    station.leadTo(destination);
    Box taken = station.box();
    taken.top -= 24; // nobody hides behind the trolley
    land.block(taken);
  }
  for (const art::Fixture& stop : land.plan().all("stop")) {
    auto& station = create<obj_Station>(stop.x, stop.y);
    station.leadEverywhere();
    land.block(station.box());
  }
}

// Rests on the best side of a land, and glides to where the trolley has stopped, unless somebody turns the view.
struct obj_First_Sight : Kind<obj_First_Sight> {
  Ref<obj_hunt_Camera> camera = oldest<obj_hunt_Camera>();
  double toX = camera->x, toY = camera->y, shownX = 0, shownY = 0;
  int age = 0;

  obj_First_Sight() { visible = false; }
  void onRoomStart() override // the wild ones have gathered where one arrives
  {
    if (age == 0) show(x, y), camera->onRoomStart();
  }
  void onPressAnywhere(Pointer) override { remove(); }
  void onStep() override
  {
    constexpr double rests = 25, glides = 50; // steps
    if (!camera || camera->x != shownX || camera->y != shownY || exists<obj_Text>()) return remove();
    double share = std::clamp((age++ - rests) / glides, 0.0, 1.0), eased = share * share * (3 - 2 * share);
    show(std::lerp(x, toX, eased), std::lerp(y, toY, eased));
    if (share >= 1) remove();
  }
  void show(double atX, double atY)
  {
    camera->lookAt(atX, atY);
    shownX = camera->x, shownY = camera->y;
  }
};

bool isNew(const MapRow& map)
{
  if (map.index < 0) return false;
  double& seen = save->ExtraVAR[Spare::LandsSeen];
  constexpr long all = (1L << WorldMaps) - 1;
  long lands = long(std::clamp(seen, 0.0, double(all))), land = 1L << map.index;
  seen = double(lands | land);
  return !(lands & land);
}

void lookAround(const obj_Land& land)
{
  art::Fixture start = land.plan().all("view").at(0);
  for (const art::Fixture& gate : land.plan().all("gate")) // where the trolley arrives
    if (std::stoi(gate.words) == session->lastMap) start = gate;
  create<obj_hunt_Camera>(0, 0).lookAt(start.x, start.y);
}

void showBestSide(const obj_Land& land)
{
  art::Fixture best = land.plan().all("view").at(0);
  create<obj_First_Sight>(best.x, best.y);
}

RoomRow place(std::string_view layout)
{
  return {.persistent = true, .build = [=] {
            const MapRow& map = *findMap(stage->room());
            obj_Land& land = buildLand(layout);
            buildStations(land);
            create<obj_Temporeal>(0, 0);
            create<obj_BG_World_mus>(0, 0);
            create<obj_Veil>(0, 0);
            create<obj_Place_HUD>(0, 0);
            create<obj_Back_Button_VekkWorld>(6, 6);
            lookAround(land);
            if (map.index >= 0) session->lastMap = map.index;
            session->BattleBG = map.BattleBG;
            if (map.HPTrainMulti > 0 || map.isHunted()) session->HPTrainMulti = map.HPTrainMulti;
            if (map.isHunted()) create<obj_Wild_ItemCreator>(0, 0);
            if (map.isHunted() && !map.keepsRest) session->CanRecover = false;
            platform->keepScreenOn(true);
            if (isNew(map) && !wantsLessMotion()) showBestSide(land);
          }};
}

}

// clang-format off
#define PLACE(room, layout) const Room room = define<room>(place(layout))
PLACE(room_Village_Origins, villageOrigins);
PLACE(room_DinaPlains, dinaPlains);
PLACE(room_Boot_Jungle, bootJungle);
PLACE(room_Modular_Forest, modularForest);
PLACE(room_Snow_Land, snowLand);
PLACE(room_SB_Valey, sbValley);
PLACE(room_Wave_Coast, waveCoast);
PLACE(room_Clear_Oasis, clearOasis);
PLACE(room_Jagged_Rocks, jaggedRocks);
PLACE(room_Slippery_Swamp, slipperySwamp);
PLACE(room_Drive_Savanna, driveSavanna);
PLACE(room_Chrome_Mines, chromeMines);
PLACE(room_Link_Ruins, linkRuins);
PLACE(room_Sewer_Road, sewerRoad);
PLACE(room_Mecha_Plant, mechaPlant);
PLACE(room_Sizzling_Desert, sizzlingDesert);
PLACE(room_Magma_Mountain, magmaMountain);
PLACE(room_Net_Ocean, netOcean);
PLACE(room_Net_Ocean_Deep, deepNetOcean);
PLACE(room_Palette_Amazon, paletteAmazon);
PLACE(room_Land_of_Holiday, landOfHoliday);
PLACE(room_Dark_Area, darkArea);
PLACE(room_Profane_Yard, profaneYard);
PLACE(room_Puljell_House, puljellHouse);
PLACE(room_LogIn_Village, loginVillage);
PLACE(room_Server_City, serverCity);
// clang-format on
