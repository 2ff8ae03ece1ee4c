#include "pet/hud.h"

#include "art/parts/lists.h"
#include "art/parts/window.h"
#include "art/signs/tiles.h"
#include "art/things/things.h"
#include "data/items.h"
#include "data/pictures/icons.h"
#include "data/rooms/belongings.h"
#include "data/rooms/home.h"
#include "data/rooms/menus.h"
#include "data/rooms/modes.h"
#include "data/rooms/town.h"
#include "data/sources.h"
#include "frame/bounds.h"
#include "frame/button.h"
#include "frame/dialogue.h"
#include "frame/news.h"
#include "frame/transition.h"
#include "pet/dropping.h"
#include "pet/evolution.h"
#include "pet/food.h"
#include "pet/pet.h"
#include "pet/stats_panel.h"
#include "stage/painter.h"
#include "state/medals.h"

#include <algorithm>
#include <cmath>

namespace {
using namespace art;

constexpr art::Box bar{2, 233, 534, 65};

struct Way {
  std::string_view icon, name;
  RoomRef room;
  art::Ramp ramp = Blue;
  bool (*hasNews)() = nullptr;
};

struct obj_Home_Way : Kind<obj_Home_Way, Button> {
  Way way;
  obj_Home_Way() { setSize(38, 38); }
  void onTap() override { RoomTransition(Curtain::Menu, way.room); }
  void onDraw(Painter& painter) const override
  {
    Image& image = painter.picture();
    art::Box place = area();
    int down = isPressed() ? 2 : 0, centre = place.x + place.width / 2;
    drawButton(image, place, way.ramp, state());
    painter.sprite(thingPicture(way.icon), 0, centre - iconSize / 2, place.y + 1 + down);
    write(image, centre, place.y + 26 + down, way.name, {white, Centre, colour(way.ramp, Outline)});
  }
};

// Money, and who lives here.
struct obj_Home_Card : Kind<obj_Home_Card> {
  obj_Home_Card()
  {
    pinned = true;
    depth = 10;
  }
  void onDraw(Painter& painter) const override
  {
    Image& image = painter.picture();
    int next = drawMoney(image, 6, long(save->Money), Money::Bits);
    drawMoney(image, next, long(save->VekkCore), Money::Gems);
    drawPanel(image, bar);
    image.fill(204, bar.y + 5, 1, bar.height - 10, rim);
    const Creature& c = save->active();
    if (!c.isNobody()) drawName(image, c);
  }
  static int drawMoney(Image& image, int x, long amount, Money money)
  {
    std::string number = grouped(amount);
    int width = textFont.width(number) + 22;
    drawPlate(image, {x, 47, width, 15}, badge);
    drawAmount(image, x + width - 16, 51, number, white, money);
    return x + width + 4;
  }
  static void drawName(Image& image, const Creature& c)
  {
    if (c.isEgg()) return writeTitle(image, 11, 238, fitted(c.VekkName, 186, titleFont));
    std::string level = "Lv " + std::to_string(c.level);
    int signs = 25 + (c.family ? 15 : 0) + (c.atribute ? 15 : 0);
    std::string name = fitted(c.VekkName, 166 - textFont.width(level) - signs, titleFont);
    writeTitle(image, 11, 238, name);
    int x = 11 + titleFont.width(name) + 12;
    write(image, x, 241, level, asLevel);
    x += textFont.width(level) + 8;
    drawStage(image, x, 239, Growth(c.EvoStage));
    x += 12;
    if (c.family) drawTile(image, x, 238, Family(c.family)), x += 15;
    drawTile(image, x, 238, Element(c.ElemAttribute));
    if (c.atribute) drawTile(image, x + 15, 238, Attribute(c.atribute));
  }
};

// Tapped, its thing flies to the pet; dragged, it goes where it is taken.
struct obj_Home_Item : Kind<obj_Home_Item, Button> {
  int ID = 1;
  art::Ramp ramp = Green;

  obj_Home_Item() { setSize(28, 28); }
  bool isKept() const { return ID == cleaningItem || ID == ballItem; }
  int owned() const { return leftOnShelf(ID); }

  std::string refusal() const override
  {
    if (owned() == 0)
      return "You have no " + std::string(findItem(ID)->name) +
             (std::ranges::count(homeShelf(), ID) ? ". The shop sells it." : ".");
    if (!save->active().isCreature()) return "It has to hatch first.";
    if (ID == cleaningItem && !exists<obj_Coco>()) return "All clean already.";
    return "";
  }
  void onTap() override
  {
    auto* pet = oldest<obj_Vekk>();
    if (!pet) return;
    if (ID == ballItem) return bringBall(pet->x, 120);
    obj_Food& food = take(x + 14, floorLine - 20);
    constexpr int airborne = 20;
    double target = std::clamp(pet->x + 34 * pet->lado, 30.0, rightEdge());
    food.hspeed = (target - food.x) / airborne;
    food.vspeed = -airborne / 2.0;
  }
  void onStep() override { isSkipped = owned() == 0; }
  void onLeave(Pointer pointer) override
  {
    bool isDragged = isPressed() && refusal().empty() && stage->pointer().y < y;
    Button::onLeave(pointer);
    if (!isDragged) return;
    if (ID == ballItem) return bringBall(pointer.x, pointer.y);
    take(pointer.x, pointer.y).carry(pointer);
  }
  obj_Food& take(double fromX, double fromY)
  {
    obj_Food& food = create<obj_Food>(fromX, fromY);
    food.set(ID);
    return food;
  }
  static void bringBall(double toX, double toY)
  {
    auto* ball = oldest<obj_Ball>();
    if (!ball) create<obj_Ball>(toX, toY);
    else ball->toss(toX);
  }
  void onDraw(Painter& painter) const override
  {
    Image& image = painter.picture();
    art::Box place = area();
    bool isThere = owned() > 0;
    Plate plate{night, colour(ramp, Shadow), mix(colour(ramp, Deep), night, 0.25), colour(ramp, Deep), 2};
    if (!isThere) plate = {night, rgb(0x2c3c80), rgb(0x141a46), rgb(0x2c3c80), 2};
    if (isPressed()) plate.face = colour(ramp, Shadow);
    drawPlate(image, place, plate);
    int left = place.x + 2, top = place.y + 2 + isPressed();
    if (!isThere) {
      const auto& thing = spr_Items.picture(ID);
      return image.draw(silhouette(thing.image, rgb(0x26336c)), left + thing.left, top + thing.top);
    }
    painter.sprite(spr_Items, ID, left, top);
    if (!isKept())
      writeOutlined(image, place.x + place.width - 2, place.y + 19, std::to_string(owned()), {white, Right});
  }
};

art::Ramp rampOf(const Item& item)
{
  if (item.id == cleaningItem || item.id == ballItem) return Purple;
  return item.kind == ItemKind::Food ? Green : item.kind == ItemKind::Medicine ? Blue : Tan;
}

Piece shelfPlace(const Item& item)
{
  constexpr int anchorX = viewWidth, anchorY = 180, half = 14;
  return at<obj_Home_Item>(anchorX + item.home[0] - half, anchorY + item.home[1] - half,
                           [&item](obj_Home_Item& button) {
                             button.ID = item.id;
                             button.ramp = rampOf(item);
                             button.opensUnderHand = !button.isKept(); // a meal too many is gone
                           });
}

Piece careButton(art::Box box, std::string words, std::string sign, art::Ramp ramp, void (obj_Vekk::*act)())
{
  return at<obj_Text_Button>(box.x, box.y, [=](obj_Text_Button& button) {
    button.setSize(box.width, box.height);
    button.words = words;
    button.sign = sign;
    button.ramp = ramp;
    button.opensUnderHand = true; // below the words of whoever has spoken
    button.refuses = [] { return std::string(save->active().isCreature() ? "" : "It has to hatch first."); };
    button.action = [=] {
      if (auto* pet = oldest<obj_Vekk>()) (pet->*act)();
    };
  });
}

}

Button* shelfButton(int item)
{
  for (obj_Home_Item& button : all<obj_Home_Item>())
    if (button.ID == item) return &button;
  return nullptr;
}

Button* homeWay(const Room& room)
{
  for (obj_Home_Way& button : all<obj_Home_Way>())
    if (button.way.room == RoomRef(room)) return &button;
  return nullptr;
}

std::vector<Piece> homeControls()
{
  const Way ways[] = {{"device", "Device", room_VekkVice},
                      {"butterfly", "Evolve", room_Evo_Select, Blue, [] { return canEvolve(save->active()); }},
                      {"dumbbell", "Train", room_SelectTraining},
                      {"pouch", "Bag", room_Database},
                      {"swords", "Battle", room_Select_Battle_Mode, Red, hasBoardWishes},
                      {"shield", "Equip", room_Battle_Items},
                      {"bag", "Shop", room_Loja},
                      {"core", "Cores", room_Loja_Core},
                      {"gear", "Options", room_options}};
  std::vector<Piece> pieces{at<obj_Home_Card>(0, 0)};
  int x = 6;
  for (const Way& way : ways) {
    pieces.push_back(at<obj_Home_Way>(x, 5, [=](obj_Home_Way& button) {
      button.way = way;
      if (way.hasNews) showNews(&button, way.hasNews);
    }));
    x += 41;
  }
  pieces.push_back(careButton({10, 256, 57, 33}, "Praise", "heart", Green, &obj_Vekk::praise));
  pieces.push_back(careButton({72, 256, 57, 33}, "Scold", "hand", Purple, &obj_Vekk::scold));
  pieces.push_back(careButton({134, 256, 65, 33}, "Play", "star", Orange, &obj_Vekk::play));
  for (const Item& item : allItems())
    if (item.home[0]) pieces.push_back(shelfPlace(item));
  return pieces;
}
