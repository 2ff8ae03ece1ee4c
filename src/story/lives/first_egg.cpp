// The first egg: a question, ten eggs to choose from, and the chosen one in all its glory.
#include "art/easel.h"
#include "art/home/eggs.h"
#include "art/home/room.h"
#include "art/portrait/speakers.h"
#include "art/signs/tiles.h"
#include "data/eggs.h"
#include "data/rooms/home.h"
#include "data/sounds/common.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "pet/birth.h"
#include "pet/effects.h"
#include "stage/painter.h"
#include "story/lives/guide.h"

namespace story {

namespace {

constexpr int cellWidth = 70, cellHeight = 74;

struct Offer {
  int x, y; // of the egg, from the corner of the panel
  Id code;
  const char *label, *looks, *suits;
};
// clang-format off
const Offer offers[] = {
    {40, 71, 0, "Regular Vekkova",
     "A Regular Vekkova! No horns, no wings, no hints. Any baby at all can hatch from it.",
     "It is for people who shake their presents and still guess wrong."},
    {114, 71, 0.1, "Dragon Vekkova",
     "A Dragon Vekkova! Warm to the touch, and it growls when it sleeps. The little ones that hatch from it are proud, hungry and very loyal.",
     "Take it if you like to win, and if you have no curtains that you care about."},
    {188, 71, 0.2, "Beast Vekkova",
     "A Beast Vekkova! Something in there is wagging. Its little ones are quick, furry and happy to see you, always.",
     "Just right for long walks, and for those who don't mind hair on their jacket."},
    {262, 71, 0.3, "Insect Vekkova",
     "An Insect Vekkova! Hold it to your ear: it hums. Small ones with hard shells and plans of their own come out of it.",
     "Good for patient people. They hold out long, and they never forget who fed them."},
    {336, 71, 0.4, "Holy Vekkova",
     "A Holy Vekkova! It floats a little when it thinks that nobody looks. Gentle creatures with a lot of light inside.",
     "They like to help. You will never have to search for your keys in the dark again."},
    {40, 151, 0.5, "Bird Vekkova",
     "A Bird Vekkova! The egg is older than the bird, if you ask me. Light, fast and musical, at five in the morning.",
     "For those who strike first and get up early. You will get up early."},
    {114, 151, 0.6, "Aquatic Vekkova",
     "An Aquatic Vekkova! It gurgles. Don't worry, its little ones walk on land just as well, only a little wetter.",
     "Calm partners who take their time and keep a cool head. Keep a towel."},
    {188, 151, 0.7, "Machine Vekkova",
     "A Machine Vekkova! It ticks, and I have checked: that is normal. Sturdy little ones with very good manners.",
     "Perfect if you like a plan and strong armour. They count your steps for you."},
    {262, 151, 0.8, "Dark Vekkova",
     "A Dark Vekkova! It followed me home, and I mean the egg. Its little ones love shadows, pranks and bedtime stories.",
     "For brave people with a soft spot. They only look as if they were planning something."},
    {336, 151, 0.9, "Plant Vekkova",
     "A Plant Vekkova! I watered it once by accident, and it burped. Sweet, stubborn little ones who love the sun.",
     "They grow on you. Ideal for those who heal first and hit later."},
};
// clang-format on

const Sprite& eggInSize(Id code, double zoom)
{
  const Egg* egg = findEgg(code);
  return eggPicture(egg ? egg->picture : 1, 0, zoom);
}

const Sprite
    table("table with eggs",
          {.size = {240, 90}, .origin = {120, 76}, .paint = [](Image& picture, int) {
             art::drawTable(art::easel(), picture, 120, 76);
             constexpr Family laid[] = {Family::None, Family::Beast, Family::Holy, Family::Aquatic, Family::Dark};
             for (int i = 0; i < 5; i++) art::drawEgg(art::easel(), picture, laid[i], 120 + (i - 2) * 38, 47, 1.5);
           }});

struct obj_Egg_Table : Kind<obj_Egg_Table> {
  obj_Egg_Table() { sprite = table, depth = 200; }
  void onDraw(Painter& painter) const override
  {
    painter.ellipse({x - 102, y - 5, x + 102, y + 5}, 0x50201020);
    Kind::onDraw(painter);
  }
};

void clearTable()
{
  for (obj_Egg_Table& laid : all<obj_Egg_Table>()) laid.remove();
}

struct obj_ChooseEgg_HUD : Kind<obj_ChooseEgg_HUD> {
  Id chosenEGG = -1; // waits to be confirmed
  std::string EggName;

  obj_ChooseEgg_HUD() { depth = 100; } // the guide stands before it
  void onCreate() override;
  void onStep() override;
  void onDraw(Painter&) const override;
  void choose(const Offer&);

private:
  void refuse();
  void accept();
};

struct obj_ChooseEgg : Kind<obj_ChooseEgg, Button> {
  int ID = 0;

  obj_ChooseEgg() { setSize(cellWidth, cellHeight); }
  const Offer& offer() const { return offers[ID]; }
  void onTap() override { oldest<obj_ChooseEgg_HUD>()->choose(offer()); }
  void onDraw(Painter&) const override;
};

void obj_ChooseEgg_HUD::onCreate()
{
  oldest<obj_TutorialMaelis>()->x = 450;
  for (const Offer& offer : offers) {
    auto& egg = create<obj_ChooseEgg>(x + offer.x - cellWidth / 2, y + offer.y - 37);
    egg.ID = int(&offer - offers);
  }
}

void obj_ChooseEgg_HUD::choose(const Offer& offer)
{
  for (obj_ChooseEgg& egg : all<obj_ChooseEgg>()) egg.isMarked = &egg.offer() == &offer;
  auto& marker = *oldest<obj_target>();
  marker.aim = {};
  marker.x = x + offer.x;
  marker.y = y + offer.y - 29;
  chosenEGG = offer.code;
  EggName = offer.label;
  guideSays(offer.looks);
  guideSays(offer.suits);
}

void obj_ChooseEgg_HUD::onStep()
{
  if (chosenEGG < 0 || exists<obj_Text>() || Popup::top()) return;
  // A finger that still taps another egg means that one, and must not find "This one!" in its place.
  const Press& last = stage->lastPress();
  bool meansAnother = false;
  for (const obj_ChooseEgg& egg : all<obj_ChooseEgg>())
    meansAnother |= egg.offer().code != chosenEGG && egg.covers(last.x, last.y);
  ask({.title = "Is this the one?",
       .words = EggName + " comes with you.",
       .note = "The others will find somebody, too.",
       .yes = "This one!",
       .no = "Not yet",
       .picture = eggInSize(chosenEGG, 1.9),
       .onYes = [this] { accept(); },
       .onNo = [this] { refuse(); },
       .isTurned = meansAnother && last.x < viewWidth / 2.});
}

void obj_ChooseEgg_HUD::refuse()
{
  chosenEGG = -1;
  for (obj_ChooseEgg& egg : all<obj_ChooseEgg>()) egg.isMarked = false;
  oldest<obj_target>()->x = -500;
}

void obj_ChooseEgg_HUD::accept()
{
  layEgg(save->slot[1], chosenEGG);
  firstEgg.reach(hasEgg);
  oldest<obj_target>()->x = -500;
  for (obj_ChooseEgg& egg : all<obj_ChooseEgg>()) egg.remove();
  remove();
}

void obj_ChooseEgg_HUD::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::shade(view, {0, 0, viewWidth, viewHeight}, rgb(0x1b2458), 0.22);
  art::Box window{int(x), int(y), 378, 200};
  art::drawWindow(view, window, "Choose your first egg");
  art::write(view, window.x + window.width - 9, window.y + 7, EggName, {art::paleGold, art::Right});
}

void obj_ChooseEgg::onDraw(Painter& painter) const
{
  constexpr art::Plate resting{rgb(0x0a0e2c), rgb(0x34509c), rgb(0x202b66), rgb(0x1e2a60), 3},
      chosen{rgb(0x3a1c10), rgb(0xffd95a), rgb(0x34509c), rgb(0xb87a1a), 3};
  Image& view = painter.picture();
  art::Box b = area();
  if (isPressed()) b.y += 2;
  art::drawPlate(view, b, isMarked || isFocused ? chosen : resting);
  int middle = b.x + b.width / 2, foot = b.y + 53;
  painter.ellipse({middle - 15.0, foot - 4.0, middle + 15.0, foot + 3.0}, 0x60000000);
  painter.sprite(eggInSize(offer().code, 1.9), double(stage->steps()) * 0.3 + 3 * ID, middle, foot);

  std::string_view label = offer().label;
  label = label.substr(0, label.find(' '));
  Family family = findEgg(offer().code)->family;
  if (family != Family::None) art::drawTile(view, b.x + 6, b.y + 59, family);
  art::write(view, middle + (family == Family::None ? 0 : 7), b.y + 62, label,
             {isMarked ? art::paleGold : white, art::Centre});
}

struct obj_Chosen_Egg : Kind<obj_Chosen_Egg> {
  obj_Chosen_Egg()
  {
    pinned = true;
    depth = -10;
    sprite = eggInSize(save->slot[1].vekk, 4.8);
    frameSpeed = 0.3;
    alpha = 0;
  }
  void onStep() override
  {
    if (alpha >= 1) return;
    alpha += 0.02;
    if (alpha > 1) alpha = 1, frame = 1;
  }
  void onDraw(Painter& painter) const override
  {
    for (int ring = 6; ring > 0; ring--) { // it shines
      double size = 12.0 * ring + 2 * std::sin(double(stage->steps()) * 0.15);
      painter.ellipse({x - size, y - 45 - size, x + size, y - 45 + size}, Colour(alpha * 30) << 24 | 0xfff2b0);
    }
    painter.ellipse({x - 40, y - 6, x + 40, y + 6}, Colour(alpha * 90) << 24);
    Kind::onDraw(painter);
  }
};

}

Act<> offerEggs(Actor& body)
{
  Npc me(body, art::guideSpeaker);
  create<obj_Egg_Table>(214, 216);
  create<obj_target>(-500, 0);
  co_await me.until([] { return !exists<obj_Transition>(); });
  if (firstEgg < choosesEgg) {
    co_await me.steps(15);
    bool chooses = co_await me.say<2>("Here we are: your new home! I even dusted. Well, the half that one can see.",
                                      Pose{"spr_Guide_explains", 0.3},
                                      "These eggs came in this morning, and one of them is yours. Would you like to "
                                      "choose it, or shall I pick a surprise?",
                                      Choice{"Let me choose", "Surprise me!"});
    if (chooses) {
      firstEgg.reach(choosesEgg);
      co_await me.say<5>(
          "Good idea! Nobody knows you better than you do.", Pose{"spr_Guide_idle", 0.4},
          "Each egg holds the data of certain species.",
          "From a Dragon Vekkova hatches a little dragon, from a Plant Vekkova something that needs watering.",
          "Tap them as often as you like. They are used to being stared at.",
          "I will tell you what I know about each of them!");
    } else {
      layEgg(save->slot[1], 0);
      firstEgg.reach(hasEgg);
      co_await me.say<4>("A surprise! Oh, I like you.", Pose{"spr_Guide_idle", 0.4},
                         "Then take the Regular Vekkova. It looks plain, but anybody could be in there.",
                         "A dragon. A fish. Something with too many legs. I honestly don't know!",
                         "That is the best part of my job.");
    }
  }
  if (firstEgg < hasEgg) {
    me.look("spr_Guide_idle", 0.4);
    clearTable();
    create<obj_ChooseEgg_HUD>(22, 8);
    co_await me.until([] { return firstEgg >= hasEgg; });
  }
  clearTable();
  create<obj_Chosen_Egg>(190, 214);
  announce(save->slot[1].VekkName + "!");
  PlaySoundFX(snd_LevelUp);
  me.look("spr_Guide_explains", 0.3);
  co_await me.steps(80);
  co_await me.say<2>("It moved! Did you see? I think it likes you.",
                     "Now let us put it down somewhere soft, before one of us gets nervous.");
  co_await me.travel(Curtain::Story, room_MainRoom);
}

}
