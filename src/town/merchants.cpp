#include "town/merchants.h"

#include "art/creatures.h"
#include "art/easel.h"
#include "art/parts/stall.h"
#include "art/text/tags.h"
#include "data/pictures/icons.h"
#include "data/rooms/world.h"
#include "frame/button.h"
#include "frame/dialogue.h"
#include "frame/flourishes.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/quests.h"
#include "town/deals.h"
#include "town/keeper_lines.h"
#include "town/store.h"
#include "world/clearing.h"
#include "world/dungeon/dungeons.h"
#include "world/land.h"
#include "world/place.h"

#include <cmath>

namespace {

constexpr int rugWidth = 64, rugDepth = 18;
constexpr double elbowRoom = 28;

// Where a tap means him: his rug, his body, and the coin over his head.
const Sprite& shapeOf(const Sprite& merchant)
{
  return art::keptSprite("shape of " + merchant.name, [&] {
    constexpr int balloon = 24, least = 48;
    const int high = std::max(least, int(merchant.origin.y) - merchant.picture(0).top + balloon);
    auto paint = [&merchant, high](Image& shape, int) {
      const Frame& body = merchant.picture(0);
      const int middle = rugWidth / 2, left = middle - int(merchant.origin.x), top = high - int(merchant.origin.y);
      shape.fill(0, high - least, rugWidth, least + rugDepth, white);
      shape.fill(middle - balloon / 2, 0, balloon, high, white);
      shape.draw(body.image, left + body.left, top + body.top);
    };
    return SpriteRow{.size = {rugWidth, high + rugDepth},
                     .origin = {rugWidth / 2, double(high)},
                     .mask = Mask::Pixels,
                     .paint = paint};
  });
}

bool anywhere(const MapRow&) { return true; }
bool underTrees(const MapRow& map)
{
  return map.room == room_Boot_Jungle || map.room == room_Modular_Forest || map.room == room_Palette_Amazon;
}
bool amongTheStrong(const MapRow& map) { return map.levels().least >= 15; }
bool byADungeon(const MapRow& map) { return std::ranges::count(dungeons(), map.room, &Dungeon::entrance) > 0; }
bool byWater(const MapRow& map) { return !fishIn(map.room->name).empty(); }
bool awayFromDinaPlains(const MapRow& map) { return !(map.room == room_DinaPlains); } // there he waits with his quest

constexpr struct {
  int store;
  bool (*comesTo)(const MapRow&);
  std::optional<Quest> settlesAfter = {}; // the quest that gives it a place in town
} rounds[] = {
    {stores::pastries, anywhere},
    {stores::silks, underTrees},
    {3, anywhere},
    {4, amongTheStrong},
    {stores::emporium, anywhere, quests::emporium},
    {6, anywhere},
    {stores::tools, awayFromDinaPlains, quests::firstStore},
    {stores::lures, byWater, quests::luresMoveIn},
    {28, anywhere},
    {42, amongTheStrong},
    {44, byADungeon},
    {45, amongTheStrong},
};

Box rugAt(double x, double y) { return {x - rugWidth / 2, y - 12, x + rugWidth / 2, y + rugDepth}; }

bool isRoomy(Spot spot)
{
  auto isDry = [&](double across) { return !isWater(spot.x + across, spot.y + rugDepth); };
  Box place = rugAt(spot.x, spot.y);
  auto isInTheWay = [&](const auto& other) {
    if (!(other->sprite || other->mask) || other->pinned) return false;
    return dynamic_cast<const obj_Prop*>(other.get()) ? other->box().overlaps(place)
                                                      : other->box().gapTo(place) < elbowRoom;
  };
  return !isBlocked(place) && isDry(-rugWidth / 2) && isDry(rugWidth / 2) &&
         std::ranges::none_of(stage->scene().everyone(), isInTheWay);
}

// With room for the rug and in nobody's way, and as near as can be to where the Keplar looks.
std::optional<Spot> pitch()
{
  const Scene::View& view = stage->scene().view;
  auto gap = [&](Spot spot) {
    constexpr double flatness = 2.2, middle = 170; // of what is seen between the heads and the rug
    return std::hypot(spot.x - view.x - viewWidth / 2, (spot.y - view.y - middle) * flatness);
  };
  std::optional<Spot> best;
  for (int tries = 0; tries < 400; tries++)
    if (auto spot = freeSpot(); spot && (!best || gap(*spot) < gap(*best)) && isRoomy(*spot)) best = spot;
  return best;
}

void flashAt(double x, double y)
{
  create<obj_TeleportFX>(x, y + 1);
  PlaySoundFX(snd_Teleport);
}

const Guest spawner([] {
  if (const MapRow* map = findMap(stage->room()); map && map->isHunted()) create<obj_Wild_Seller_Spawner>(0, 0);
});

}

std::array<int, 9> merchantsOf(const MapRow& map)
{
  std::vector<int> places, others;
  for (const auto& round : rounds) {
    if (!round.comesTo(map) || (round.settlesAfter && round.settlesAfter->isClosed())) continue;
    if (hasNewsOnLeaving(round.store)) places.insert(places.end(), 2, round.store);
    else others.insert(others.begin() + randomWhole(0, int(others.size())), round.store);
  }
  std::array<int, 9> ven;
  for (size_t i = 0; i < ven.size(); i++)
    ven[i] = i < places.size() ? places[i] : others[(i - places.size()) % others.size()];
  return ven;
}

// Nobody spreads a rug on the spot where somebody has just said farewell.
void obj_Wild_Seller_Spawner::onStep()
{
  constexpr int respectfulPause = 12 * 30;
  if (comes.runs() && exists<obj_Text>()) comes = std::max<int>(comes, respectfulPause);
}

void obj_Wild_Seller_Spawner::bring()
{
  std::optional<Spot> spot = pitch();
  if (!spot || !isKeplarFree()) {
    comes = 30;
    return;
  }
  auto ven = merchantsOf(*findMap(stage->room()));
  create<obj_Vendedor>(spot->x, spot->y).settle(oneOf(ven));
  flashAt(spot->x, spot->y);
}

void obj_Vendedor::settle(int store)
{
  ID = store;
  shown = itemsOnRug(*findStore(store));
  sprite = creaturePicture(keeperPicture(store));
  mask = shapeOf(*sprite);
  depth = stage->scene().height - y;
}

void obj_Vendedor::moveOn()
{
  flashAt(x, y);
  for (obj_Wild_Seller_Spawner& spawner : all<obj_Wild_Seller_Spawner>()) spawner.comes = spawner.nextAfter;
  remove();
}

void obj_Vendedor::onReleaseAnywhere(Pointer finger)
{
  constexpr int tapLasts = 10;
  const bool isResting = pressed && stage->steps() - *pressed > tapLasts; // a finger that means nothing by it
  if (isResting || isUnderWayBack(*this)) pressed.reset();
  Kind::onReleaseAnywhere(finger);
}

void obj_Vendedor::onStep()
{
  const obj_Clearing* taken = clearingAt(x, y);
  const Instance* newcomer = taken ? taken->owner.instance() : nullptr;
  if (newcomer && newcomer->box().overlaps(rugAt(x, y))) moveOn();
}

void obj_Vendedor::use()
{
  PlaySoundFX(snd_Click06);
  openStall(ID, [merchant = Ref(*this)] {
    if (merchant) merchant->moveOn();
  });
}

void obj_Vendedor::onDraw(Painter& painter) const
{
  const Scene::View& view = stage->scene().view;
  Image& picture = painter.picture();
  int middle = int(x - std::round(view.x)), feet = int(y - std::round(view.y));
  art::drawRug(picture, {middle - rugWidth / 2, feet - 6, rugWidth, rugDepth + 6}, findStore(ID)->awning);
  painter.sprite(*sprite, frame, x, y);
  for (size_t place = 0; place < shown.size(); place++) {
    Image goods = art::shelfSized(itemIcon(shown[place]));
    picture.draw(goods, middle + (int(place) - 1) * 19 - goods.width / 2, feet + rugDepth - 2 - goods.height);
  }
  int top = int(sprite->picture(0).top - sprite->origin.y);
  if (isKeplarFree()) art::drawNewsBalloon(picture, middle, feet + top - 3, "coin", art::gold);
}
