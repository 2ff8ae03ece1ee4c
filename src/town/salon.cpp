// The salon: the active creature tries on its looks, beside a list of all that there are.
#include "art/creatures.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "data/leaders.h"
#include "data/outfits.h"
#include "data/pictures/effects.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "data/sounds/story.h"
#include "frame/list.h"
#include "frame/menu_room.h"
#include "frame/sound_switches.h"
#include "frame/voice.h"
#include "stage/painter.h"
#include "state/save.h"

using namespace art;

namespace {

const std::span<const Outfit> outfits = allOutfits();

bool isUnlocked(const Outfit& outfit)
{
  if (outfit.leaderSkill) return save->LeadSkillUnlocked[outfit.leaderSkill] > 0;
  return outfit.flag < 0 || save->SkinUnlocked[outfit.flag];
}

std::string whence(const Outfit& outfit)
{
  if (!outfit.leaderSkill) return "Somebody on the island has this look to give.";
  return "Comes with the leader skill " + std::string(findLeaderSkill(outfit.leaderSkill)->name) + ".";
}

constexpr art::Box mirror{6, 46, 300, 248}, wardrobe{312, 46, 220, 248};
constexpr art::Box glass{mirror.x + 42, mirror.y + 26, 216, 148};

// The usual one first.
std::vector<Outfit> outfitsFor(const Creature& c)
{
  if (!c.isCreature()) return {};
  std::vector<Outfit> own{{c.vekk}};
  for (const Outfit& outfit : outfits)
    if (outfit.species == c.vekk && isUnlocked(outfit)) own.push_back(outfit);
  return own;
}

void drawOutfitRow(Image& view, art::Box row, int number, State state)
{
  const Outfit& outfit = outfits[number];
  bool isChosen = state == State::Selected, isOpen = isUnlocked(outfit);
  drawCell(view, row, isChosen ? Cell::Marked : isOpen ? Cell::Filled : Cell::Empty);
  Image who = isOpen ? headIn(pictureName(inSkin(*findSpecies(outfit.species), outfit.skin), "idle")).picture(0).image
                     : silhouette(speciesShape(outfit.species), isChosen ? night : rim);
  view.draw(who, row.x + 15 - who.width / 2, row.y + 13 - who.height / 2);
  write(view, row.x + 32, row.y + 4, outfit.name, {isOpen || isChosen ? white : labelColour});
  write(view, row.x + 32, row.y + 15, findSpecies(outfit.species)->name, {isChosen ? paleGold : labelColour});
  if (!isOpen) drawSign(view, row.x + row.width - 15, row.y + 9, "lock", labelColour);
}

struct obj_Salon : Kind<obj_Salon> {
  obj_Salon() { pinned = true, depth = 10; }
  void onCreate() override;
  void onDraw(Painter&) const override;

private:
  void show(Outfit);
  void turn(int by);
  void wear();
  std::string whyNotWear() const;
  bool isWorn() const { return shown.species == save->active().vekk && shown.skin == save->active().Skin; }

  Outfit shown = outfits[0];
  Ref<obj_List> list;
  Ref<Button> wearing;
  Timer cheers{this};
};

void obj_Salon::onCreate()
{
  list = create<obj_List>(wardrobe.x + 8, wardrobe.y + 25);
  list->setSize(wardrobe.width - 34, 216);
  list->rows = int(outfits.size()), list->rowStep = 27, list->gap = 1;
  list->drawRow = drawOutfitRow;
  list->onChoice = [this](int row) { shown = outfits[row]; };
  list->addBar({wardrobe.x + wardrobe.width - 17, wardrobe.y + 25, 7, 215});

  for (int by : {-1, 1}) {
    auto& arrow = create<obj_Text_Button>(by < 0 ? glass.x - 33 : glass.x + glass.width + 7, glass.y + 44);
    arrow.setSize(26, 60);
    arrow.words = by < 0 ? toLeft : toRight;
    arrow.action = [this, by] { turn(by); };
    arrow.refuses = [] { return outfitsFor(save->active()).size() > 1 ? "" : "You have no other look for this one."; };
  }
  auto& wears = create<obj_Text_Button>(glass.x, mirror.y + mirror.height - 38);
  wears.setSize(glass.width, 28);
  wears.words = "Wear", wears.ramp = Green, wears.isMarked = true;
  wears.action = [this] { wear(); };
  wears.refuses = [this] { return whyNotWear(); };
  wearing = wears;
  list->onUse = [this](int) { wearing->tap(); };
  list->actor = wears;

  std::vector<Outfit> own = outfitsFor(save->active());
  auto worn = std::ranges::find(own, save->active().Skin, &Outfit::skin);
  show(worn != own.end() ? *worn : own.empty() ? outfits[0] : own[0]);
}

void obj_Salon::show(Outfit outfit)
{
  shown = outfit;
  list->chosen = -1;
  for (int row = 0; row < list->rows; row++)
    if (outfits[row].species == outfit.species && outfits[row].skin == outfit.skin) list->choose(row);
}

void obj_Salon::turn(int by)
{
  std::vector<Outfit> own = outfitsFor(save->active());
  int count = int(own.size()), now = int(std::ranges::find(own, shown.skin, &Outfit::skin) - own.begin());
  bool isAmongThem = shown.species == own[0].species && now < count;
  show(own[size_t(isAmongThem ? (now + by + count) % count : 0)]);
}

std::string obj_Salon::whyNotWear() const
{
  if (isWorn()) return "It wears this look already.";
  if (!isUnlocked(shown)) return whence(shown);
  if (shown.species == save->active().vekk) return "";
  return "Come with a " + std::string(findSpecies(shown.species)->name) + " at your side.";
}

void obj_Salon::wear()
{
  save->active().Skin = shown.skin;
  cheers = 40;
  PlaySoundFX(snd_Join);
  cry(Mood::Happy);
}

void obj_Salon::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  Species dressed = inSkin(*findSpecies(shown.species), shown.skin);
  drawWindow(view, wardrobe, "All looks");
  drawWindow(view, mirror, std::string(dressed.name) + ": " + std::string(shown.name), Orange);
  const Sprite& figure = creaturePicture(pictureName(dressed, cheers.runs() && isWorn() ? "win" : "idle"));
  int middle = glass.x + glass.width / 2, floor = glass.y + glass.height - 8;
  if (isUnlocked(shown)) drawLandscape(view, glass, homeOf(dressed.element), figure, stage->steps() * 0.2);
  else {
    const ::Frame& still = figure.picture(0);
    drawPlate(view, glass, trough);
    drawWithin(view, inner(glass, 1), silhouette(still.image, rim), middle - int(figure.origin.x) + still.left,
               floor - int(figure.origin.y) + still.top);
  }
  if (cheers.runs() && isWorn())
    for (int i = 0; i < 7; i++)
      painter.sprite(spr_Sparkle, (cheers + i * 3) / 3., middle - 48 + i * 16, floor - i * 23 % 40 - (40 - cheers));
  std::string why = whyNotWear();
  write(view, middle, glass.y + glass.height + 14, why.empty() ? "It suits it! And it costs nothing." : why,
        {isWorn() ? metColour : labelColour, Centre});
}

}

const Room room_Skin_Selection = define<room_Skin_Selection>(
    menuRoom({.title = "Looks", .BackRoom = room_Server_City, .colours = evolutionRoom, .track = BGM_ThaerturkTheme},
             {.pieces = {at<obj_Salon>(0, 0)}}));
