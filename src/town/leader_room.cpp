// Leader skills: all 64 as cells, a card for the chosen one, and the three pen drives that carry them into fights.
#include "art/creatures.h"
#include "art/scene/landscape.h"
#include "art/signs/signs.h"
#include "data/pictures/encyclopedia.h"
#include "data/pictures/icons.h"
#include "data/rooms/menus.h"
#include "data/rooms/town.h"
#include "data/sounds/menus.h"
#include "frame/choice.h"
#include "frame/menu_room.h"
#include "frame/popups.h"
#include "stage/painter.h"
#include "state/leader_slots.h"
#include "state/save.h"
#include "state/skills.h"
#include "world/dungeon/dungeons.h"
#include "world/map.h"

using namespace art;

namespace {

constexpr art::Box shelf{6, 46, 232, 248}, card{244, 46, 288, 156}, drives{244, 208, 288, 86};
constexpr int perRow = 8, cellStep = 27, driveWidth = 92;
constexpr int allSlotsFull = 17; // the warning

bool isOwned(int id) { return save->LeadSkillUnlocked[id] > 0; }

bool isEquipped(int id) { return std::ranges::count(leadersInUse(), id, &LeaderSkill::id) > 0; }

std::string whereabouts(const LeaderSkill& skill)
{
  for (const MapRow& map : maps())
    if (map.room->name == skill.visits) return "Visits " + std::string(map.name) + ".";
  for (const Dungeon& dungeon : dungeons())
    if (std::ranges::count(dungeon.bosses, skill.species, &Dweller::species))
      return "Waits at the top of the " + std::string(dungeon.name) + ".";
  return "Waits at the top of a dungeon.";
}

std::string noteOn(const LeaderSkill& skill)
{
  bool keepsData = knows(Skill::DataKeeper);
  for (const Dungeon& dungeon : dungeons())
    if (dungeon.trader == skill.species && !isOwned(skill.id))
      return "Not crafted yet. Trades its data for Dungeon Charms at the top of the " + std::string(dungeon.name) + ".";
  if (!isOwned(skill.id))
    return "Not crafted yet. " + whereabouts(skill) + (keepsData ? "" : " To keep its data, learn Data Keeper.");
  if (!keepsData && std::ranges::count(skill.effects, Knack::Data, &LeaderEffect::knack))
    return "It acts only once you have learned Data Keeper.";
  return isEquipped(skill.id) ? "It acts in all your fights." : "Apply it to take it into fights.";
}

// A tap pulls it out.
struct obj_USB : Kind<obj_USB, Button> {
  int slot = 1;
  double h = 0; // how far it is from being plugged in

  obj_USB() { setSize(driveWidth, drives.height), sound = snd_ClickBack; }
  std::string refusal() const override { return leaderSlot(slot) ? "" : "Choose a skill, and apply it."; }
  void onTap() override { leaderSlot(slot) = 0; }
  void onStep() override { h = std::min(0., h + 4); }
  void onDraw(Painter&) const override;
};

void obj_USB::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  art::Box place = area();
  drawPanel(view, place);
  int middle = place.x + place.width / 2, port = place.y + 52;
  const LeaderSkill* skill = findLeaderSkill(leaderSlot(slot));
  if (skill) {
    int top = port - 45 + int(h) - 2 * isPressed();
    drawPlate(view, {middle - 10, top + 34, 20, 14}, plateOf(Steel, 1));
    for (int hole : {-6, 2}) view.fill(middle + hole, top + 39, 4, 3, night);
    drawPlate(view, {middle - 18, top, 36, 36}, plateOf(repeatsLeader(slot) ? Grey : Orange));
    drawCell(view, {middle - 13, top + 5, 26, 26}, speciesIcon(skill->species));
  } else writeTitle(view, middle, place.y + 24, std::to_string(slot), {rim, rim, Centre});
  drawPlate(view, {middle - 22, port, 44, 8}, trough);
  view.fill(middle + 15, port + 3, 3, 2, skill && h == 0 ? metColour : rim);
  write(view, middle, port + 12, skill ? fitted(skill->name, driveWidth - 8) : "Empty",
        {skill ? gold : labelColour, Centre});
  if (skill) write(view, middle, port + 22, repeatsLeader(slot) ? "Counts once" : "Tap to remove", quietInCentre);
}

struct obj_Apply_Leader_Button : Kind<obj_Apply_Leader_Button, obj_Text_Button> {
  int iAm = 0; // the chosen skill

  obj_Apply_Leader_Button() { words = "Apply", ramp = Green, sound = snd_Click02, Choice::makeActor(*this); }
  std::string refusal() const override
  {
    if (isOwned(iAm)) return "";
    return "Bring a " + std::string(findSpecies(findLeaderSkill(iAm)->species)->name) +
           " Leader to Baekbax in Server City, who crafts its skill.";
  }
  void onTap() override
  {
    int filled = equipLeader(iAm);
    if (!filled) warn(allSlotsFull);
    for (obj_USB& drive : all<obj_USB>())
      if (drive.slot == filled) drive.h = -20;
  }
};

int& chosenSkill() { return oldest<obj_Apply_Leader_Button>()->iAm; }

struct obj_Leader_Cell : Kind<obj_Leader_Cell, Choice> {
  int MyID = 1;

  obj_Leader_Cell() { setSize(26, 26); }
  void choose() override { chosenSkill() = MyID; }
  bool isChosen() const override { return chosenSkill() == MyID; }
  void onDraw(Painter& painter) const override
  {
    Id species = findLeaderSkill(MyID)->species;
    art::Box place = area();
    Colour shade = isChosen() ? night : mix(rim, night, 0.35);
    Image shown = isOwned(MyID) ? speciesIcon(species) : silhouette(speciesShape(species), shade);
    drawCell(painter.picture(), place, shown, 0,
             isChosen()      ? Cell::Marked
             : isOwned(MyID) ? Cell::Filled
                             : Cell::Empty);
    if (isEquipped(MyID)) drawOutlinedSign(painter.picture(), place.x + 16, place.y + 16, "check", metColour, night);
  }
};

struct obj_Leader_HUD : Kind<obj_Leader_HUD> {
  obj_Leader_HUD() { pinned = true, depth = 10; }
  void onCreate() override;
  void onDraw(Painter&) const override;
};

void obj_Leader_HUD::onCreate()
{
  auto& apply = create<obj_Apply_Leader_Button>(card.x + 124, card.y + card.height - 38);
  apply.setSize(card.width - 134, 28);
  int owned = 0;
  for (const LeaderSkill& skill : allLeaderSkills()) {
    int place = skill.id - 1;
    auto& cell =
        create<obj_Leader_Cell>(shelf.x + 8 + place % perRow * cellStep, shelf.y + 25 + place / perRow * cellStep);
    cell.MyID = skill.id;
    cell.actor = apply;
    if (isOwned(skill.id) && owned++ == 0) apply.iAm = skill.id;
  }
  apply.iAm = std::max(apply.iAm, 1);
  for (int slot = 1; slot <= leaderSlotCount; slot++)
    create<obj_USB>(drives.x + (slot - 1) * (drives.width - driveWidth) / 2, drives.y).slot = slot;
  oldest<obj_Menu>()->note = std::to_string(owned) + " of " + std::to_string(allLeaderSkills().size());
}

void obj_Leader_HUD::onDraw(Painter& painter) const
{
  Image& view = painter.picture();
  const LeaderSkill& skill = *findLeaderSkill(chosenSkill());
  const Species& leader = *findSpecies(skill.species);
  drawWindow(view, shelf, "Leaders");
  drawWindow(view, card, skill.name, isOwned(skill.id) ? Orange : Navy);

  art::Box scene{card.x + 10, card.y + 26, 106, 120};
  if (isOwned(skill.id))
    drawLandscape(view, scene, homeOf(leader.element), creaturePicture(pictureName(leader, "idle")),
                  stage->steps() * 0.2);
  else {
    const Sprite& idle = creaturePicture(pictureName(leader, "idle"));
    const ::Frame& still = idle.picture(0);
    int feet = std::max(scene.height - 8, int(idle.origin.y - idle.body.top) + 4);
    drawPlate(view, scene, trough);
    drawWithin(view, inner(scene, 1), silhouette(still.image, rim),
               scene.x + scene.width / 2 - int(idle.origin.x) + still.left,
               scene.y + feet - int(idle.origin.y) + still.top);
  }
  int x = card.x + 124, width = card.width - 134;
  write(view, x, card.y + 28, fitted(leader.name, width), asLevel);
  int y = writeParagraph(view, x, card.y + 44, width, skill.text, {}, 12) + 6;
  writeParagraph(view, x, y, width, noteOn(skill), asLabel, 11);
}

}

const Room room_Leader_Select = define<room_Leader_Select>(
    menuRoom({.title = "Leader skills", .BackRoom = room_VekkVice, .colours = fightRoom, .track = BGM_LeaderLab},
             {.pieces = {at<obj_Leader_HUD>(0, 0)}}));
