#include "town/skill_tree.h"

#include <algorithm>

namespace {

using enum Skill;

// clang-format off
constexpr SkillNode nodes[] = {
    {TastyBait, 0, 1, 0, 1, 40, 17, "Tasty Bait", "steak, red",
     "Your lures last for five meals, not three."},
    {SteadyHand, 0, 1, 0, 1, 128, 17, "Steady Hand", "net",
     "Your nets hold more often."},
    {PatientAngler, 0, 1, 0, 1, 217, 17, "Patient Angler", "hourglass, blue",
     "Fish bite twice as soon."},
    {BusyLands, 0, 1, 0, 2, 40, 80, "Busy Lands", "horseshoe, silver",
     "New wild creatures turn up twice as soon."},
    {BigBang, 0, 1, 0, 2, 128, 80, "Big Bang", "bomb, black",
     "Your bombs and traps do a quarter more harm."},
    {SecondThrow, 0, 1, 0, 3, 40, 143, "Second Throw", "net, gold star",
     "Every other net that fails comes back to you."},
    {RareCompany, 0, 1, 0, 3, 128, 143, "Rare Company", "crown, gold red",
     "Leaders and other rare visitors come twice as often."},
    {LuckyLine, 0, 1, 0, 3, 217, 143, "Lucky Line", "marlin, gold",
     "Rare fish bite twice as often."},
    {KindHand, 0, 1, 1, 1, 40, 17, "Kind Hand", "heart, pink",
     "Strokes, praise, meals and play bring half as much friendship again."},
    {GoodCook, 0, 1, 1, 1, 128, 17, "Good Cook", "pot, orange",
     "Meals last longer: hunger grows a quarter slower."},
    {Playmate, 0, 1, 1, 1, 217, 17, "Playmate", "balloons, red blue",
     "Your creature gets bored half as fast, in training too."},
    {CoachsEye, 0, 1, 1, 2, 40, 80, "Coach's Eye", "lens, green",
     "The green field in training is a quarter wider."},
    {SecondWind, 0, 1, 1, 2, 128, 80, "Second Wind", "fan, cyan",
     "A training takes 15 energy, not 20."},
    {Drill, 0, 1, 1, 2, 217, 80, "Drill", "belt, red",
     "Training brings a quarter more."},
    {PowerNap, 0, 1, 1, 3, 40, 143, "Power Nap", "moon, yellow",
     "Energy comes back three times as fast."},
    {Mentor, 0, 1, 1, 3, 128, 143, "Mentor", "whistle, silver",
     "Fights bring a tenth more experience."},
    {Kinship, 0, 1, 1, 3, 217, 143, "Kinship", "knot, red",
     "Every win brings one more family point."},
    {Forager, 0, 1, 2, 1, 60, 17, "Forager", "cherries, red",
     "One find in four on the maps is a double one."},
    {FirstAid, 0, 1, 2, 1, 128, 17, "First Aid", "bandage, white",
     "Medicine heals a quarter more HP."},
    {TreasureNose, 0, 1, 2, 1, 197, 17, "Treasure Nose", "gem, cyan",
     "New finds turn up on the maps twice as soon."},
    {GoodRest, 1, 0.25, 2, 2, 60, 80, "Good Rest I", "round flask, green",
     "A worn-out creature comes home with a quarter of its HP."},
    {Breather, 0, 1, 2, 2, 128, 80, "Breather", "cloud, white",
     "After a win your creature regains a twentieth of its HP."},
    {PepTalk, 0, 1, 2, 2, 197, 80, "Pep Talk", "star, gold",
     "Every fight begins with some of the special filled."},
    {Foreman, 0, 1, 2, 3, 26, 143, "Foreman", "helmet, yellow",
     "Expeditions bring their rarer goods more often."},
    {GoodRest, 2, 0.5, 2, 3, 94, 143, "Good Rest II", "round flask, green",
     "HP comes back a fifth faster."},
    {GoodRest, 3, 0.75, 2, 3, 162, 143, "Good Rest III", "round flask, green",
     "HP comes back half as fast again."},
    {GoodRest, 4, 1, 2, 3, 230, 143, "Good Rest IV", "round flask, green",
     "HP comes back twice as fast."},
    {DeepPockets, 1, 0.5, 3, 1, 40, 17, "Deep Pockets I", "bag, gold",
     "Wins bring a tenth more Bits."},
    {DeepPockets, 2, 0.75, 3, 1, 128, 17, "Deep Pockets II", "bag, gold",
     "Wins bring a fifth more Bits."},
    {DeepPockets, 3, 1, 3, 1, 217, 17, "Deep Pockets III", "bag, gold",
     "Wins bring a third more Bits."},
    {Shakedown, 0, 1, 3, 2, 40, 80, "Shakedown", "flail, steel",
     "Now and then a hit knocks an item loose."},
    {KeenLooter, 0, 1, 3, 2, 128, 111, "Keen Looter", "die, white",
     "Beaten opponents leave things more often, and some very rare ones."},
    {HardKnocks, 0, 1, 3, 2, 217, 80, "Hard Knocks", "axe, steel",
     "Hits knock loose both items and Scrap Data."},
    {ScrapCollector, 0, 1, 3, 3, 40, 143, "Scrap Collector", "scrap, orange",
     "Now and then a hit knocks Scrap Data loose."},
    {DataKeeper, 0, 1, 3, 3, 217, 143, "Data Keeper", "chip, green",
     "One beaten opponent in four leaves its data and joins you."},
    {Lockpick, 0, 1, 4, 1, 26, 17, "Lockpick", "key, gold",
     "Half as many chests blow up in your face."},
    {Prospector, 0, 1, 4, 1, 128, 17, "Prospector", "lens, gold",
     "Empty dungeon rooms hold something to gather far more often."},
    {CarefulDigger, 0, 1, 4, 1, 230, 17, "Careful Digger", "drill, steel orange",
     "Every gathering spot gives one more."},
    {FalseBottom, 0, 1, 4, 2, 26, 80, "False Bottom", "bag, brown",
     "Every chest holds one more item."},
    {Campfire, 0, 1, 4, 2, 128, 80, "Campfire", "flame, orange",
     "On each new floor your creature regains a tenth of its HP."},
    {RichVeins, 0, 1, 4, 2, 230, 80, "Rich Veins", "ingot, gold",
     "Gathering spots hold rare materials more often."},
    {BugSpray, 0, 1, 4, 3, 26, 143, "Bug Spray", "shaker, green",
     "Every other bug nest is empty."},
    {QuietFeet, 0, 1, 4, 3, 128, 143, "Quiet Feet", "socks, pink white",
     "Never more than two opponents wait in one room."},
    {Charmer, 0, 1, 4, 3, 230, 143, "Charmer", "beads, purple",
     "Every prize chest holds one more Dungeon Charm."},
};
// clang-format on

}

std::span<const SkillNode> allSkillNodes() { return nodes; }

bool isRowOpen(int page, int row)
{
  auto opensIt = [&](const SkillNode& node) { return node.Page == page && node.row == row - 1 && node.isLearned(); };
  return row == 1 || std::ranges::any_of(nodes, opensIt);
}

std::string SkillNode::waitsFor() const
{
  for (const SkillNode& before : nodes)
    if (before.ID == ID && before.Div == Div - 1 && !before.isLearned()) return std::string(before.name);
  return isRowOpen(Page, row) ? "" : "a skill of the row above";
}

std::string SkillNode::whyNot() const
{
  if (isLearned()) return "You know this one already.";
  if (std::string first = waitsFor(); !first.empty()) return "Learn " + first + " first.";
  int lack = price() - save->TS_Points;
  if (lack <= 0) return "";
  return "You need " + std::to_string(lack) + (lack == 1 ? " more point." : " more points.") +
         " Each Keplar level brings " + std::to_string(pointsForLevel) + ".";
}

void SkillNode::learn() const
{
  save->TS_Points -= price();
  save->KeplarSkill[int(ID)] = stores;
}
