#include "battle/support.h"

#include "art/parts/lists.h"
#include "battle/screen/room.h"
#include "data/pictures/icons.h"
#include "stage/painter.h"
#include "state/leader_slots.h"
#include "state/skills.h"

#include <cmath>

namespace battle {

namespace {

constexpr int mendEvery = 150; // steps
constexpr double usualCritical = 16; // one hit in so many

std::vector<LeaderEffect> effectsInUse()
{
  std::vector<LeaderEffect> effects;
  for (const LeaderSkill* skill : leadersInUse())
    effects.insert(effects.end(), skill->effects.begin(), skill->effects.end());
  return effects;
}

double shareOf(Knack knack) { return leaderBonus(knack) / 100; }

void healShare(Fighter& own, double share)
{
  double amount = std::min(std::ceil(own.maxHp * share), std::floor(own.maxHp - own.hp));
  if (amount > 0 && own.hp > 0) own.heal(amount);
}

// Each of several takes another of the three places for conditions.
void openWith(Condition what)
{
  for (Fighter::Source source : {Fighter::fromElse, Fighter::fromShots, Fighter::fromBlows})
    if (fight->opponent->fallIll(what, 0, source)) return;
}

// Acts when the countdown ends, and from then on.
struct obj_Leader_Support : Kind<obj_Leader_Support> {
  obj_Leader_Support() { visible = false; }
  void onStep() override
  {
    if (fight->player->waiting || fight->isOver) return;
    if (!std::exchange(hasOpened, true)) open();
    if (fight->stepsFought < nextMend) return;
    nextMend += mendEvery;
    healShare(*fight->player, shareOf(Knack::Mend));
  }

private:
  void open() const
  {
    bool hasField = session->battle->Terrain != plain;
    for (const LeaderEffect& effect : effectsInUse()) {
      if (effect.knack == Knack::Opens) openWith(effect.condition);
      Field field = effect.knack == Knack::Sandstorm ? arid : effect.knack == Knack::Greenhouse ? greenhouse : plain;
      if (field != plain && !std::exchange(hasField, true)) fight->spread(field);
    }
  }
  bool hasOpened = false;
  int nextMend = mendEvery;
};

// Its name slides in below the player's plate while the countdown runs.
struct obj_LeaderSkill : Kind<obj_LeaderSkill> {
  int iAm = 0, Count = 1; // the skill; its place among those shown

  obj_LeaderSkill() { pinned = true, depth = -2001; }
  void onStep() override
  {
    if (++age > stays + 2 * Count) remove();
  }
  void onDraw(Painter& painter) const override
  {
    const LeaderSkill& skill = *findLeaderSkill(iAm);
    int width = textFont.width(skill.name) + 40, shown = std::min(age - 4 * Count, stays + 2 * Count - age);
    art::Box tag{6 - std::max(0, 6 - shown) * (width + 6) / 6, 140 + 26 * Count, width, 24};
    Image& view = painter.picture();
    art::drawPlate(view, tag, art::goldBadge);
    view.draw(speciesIcon(skill.species), tag.x + 3, tag.y - 2);
    art::write(view, tag.x + 32, tag.y + 9, skill.name, {art::paleGold});
  }

private:
  static constexpr int stays = 70;
  int age = 0;
};

void lendLeaders(Fighter& own)
{
  own.gauge = std::min(100., own.gauge + leaderBonus(Knack::Special));
  own.zeal *= 1 + shareOf(Knack::Zeal);
  own.readiness *= 1 + shareOf(Knack::Recharge);
  own.recovery = std::max(3, int(std::lround(own.recovery * (1 - shareOf(Knack::Rest)))));
  own.guardDrain *= 1 - shareOf(Knack::Shield);
  own.pinch = shareOf(Knack::Pinch);
  own.plating = int(leaderBonus(Knack::Armour));
  own.armour += own.plating;
  const BattleRequest& request = *session->battle;
  for (const LeaderEffect& effect : effectsInUse()) {
    if (effect.knack == Knack::Critical) own.focus = std::max(own.focus, usualCritical - effect.amount);
    bool isImposed = request.isChallenge && request.Start_Battle_Cond == effect.condition;
    if (effect.knack == Knack::Immune && !isImposed) own.immunities.push_back(effect.condition);
  }
}

}

double leaderBonus(Knack knack, const Creature& own, const Creature& foe)
{
  double sum = 0;
  for (const LeaderEffect& e : effectsInUse())
    if (e.knack == knack && (e.element == Element::count || e.element == Element(own.ElemAttribute)) &&
        (e.family == Family::None || e.family == Family(own.family)) &&
        (e.against == Attribute::None || e.against == Attribute(foe.atribute)))
      sum += e.amount;
  return sum;
}

void supportPlayer()
{
  fight->DropExtra = 25 * knows(Skill::Shakedown) + 30 * knows(Skill::HardKnocks);
  fight->DropDATAExtra = 40 * knows(Skill::ScrapCollector) + 50 * knows(Skill::HardKnocks);
  if (knows(Skill::PepTalk)) fight->player->charge(15);

  int shown = 0;
  for (const LeaderSkill* skill : leadersInUse()) {
    auto& tag = create<obj_LeaderSkill>(0, 0);
    tag.iAm = skill->id, tag.Count = ++shown;
  }
  if (shown == 0) return;
  lendLeaders(*fight->player);
  create<obj_Leader_Support>(0, 0);
}

void catchBreath() { healShare(*fight->player, (knows(Skill::Breather) ? 0.05 : 0) + shareOf(Knack::AfterWin)); }

}
