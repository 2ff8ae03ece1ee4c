// Out on the first map the guide speaks through the device. She explains each thing once, when it is first needed, and
// nothing to those who have found it out by themselves.
#include "art/portrait/speakers.h"
#include "art/text/tags.h"
#include "art/text/writing.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/world.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "pet/evolution.h"
#include "stage/painter.h"
#include "story/lives/guide.h"
#include "world/place.h"
#include "world/station.h"
#include "world/wild.h"
#include "world/wild_finds.h"
#include "world/wild_gear.h"

#include <algorithm>
#include <cmath>

namespace story {

obj_Guide_Call::obj_Guide_Call()
{
  pinned = true;
  depth = -700;
}

void obj_Guide_Call::onDraw(Painter& painter) const
{
  // The advice stays stored while a text or a popup is up, so the plate comes back unchanged once
  // they are gone.
  if (advice.empty() || exists<obj_Text>() || Popup::top()) return;
  constexpr std::string_view name = "Maelis:";
  // The indent is a margin of 9, the name and a gap of 5; another 9 closes the plate on the right.
  // A name 40 wide and advice 100 wide give an indent of 54 and a width of 163.
  int indent = textFont.width(name) + 14, width = indent + textFont.width(advice) + 9;
  art::Box plate{(viewWidth - width) / 2, int(y), width, 19};
  art::drawPlate(painter.picture(), plate, art::tealSign);
  art::write(painter.picture(), plate.x + 9, plate.y + 6, name, {art::paleGold});
  art::write(painter.picture(), plate.x + indent, plate.y + 6, advice);
}

namespace {

// Writes into the oldest obj_Guide_Call, so one must exist before the first call. Empty words hide
// the plate, and the button is passed on anew with each call, as null when none is given.
void advise(std::string_view words, Instance* button = nullptr)
{
  constexpr int label = 9; // gear has its name above it, a command its key
  oldest<obj_Guide_Call>()->advice = filledIn(words);
  pointAt(button, label);
}

const Creature& pet() { return save->active(); }

// Asked when a room's guest is set up and again for each lesson, so new lessons stop with the 40th
// win even in the middle of a visit.
bool isBeginner()
{
  constexpr int seasoned = 40; // wins
  return session->isPlaying && firstEgg >= hasHatchling && save->EnemiesDefeated < seasoned && pet().isCreature();
}

// ---- on the map -----------------------------------------------------------------------------------------------------

bool hasCompany() { return std::ranges::count_if(save->slot, &Creature::isCreature) > 1; }
// Also serves as a condition, where a null pointer means that no wild one is selected. leadToFight
// and leadHome take a selection as a sign that the player has moved on.
const obj_Vekk_HUNT* chosenOne()
{
  for (const obj_Vekk_HUNT& wild : all<obj_Vekk_HUNT>())
    if (wild.selected) return &wild;
  return nullptr;
}

// Advice stands until it is followed, or until the player sets out to do something else.
template <class F> Act<> adviseUntil(Npc& me, const char* words, Instance* button, F isDone)
{
  advise(words, button);
  // Leaving the map ends the wait too. Without that, advice whose condition never comes true would
  // hold up the act for good.
  co_await me.until([isDone] { return isDone() || exists<obj_Transition>(); });
  advise("");
}

Act<> showLand(Npc& me)
{
  co_await me.say<4>("{name}? Can you hear me? It's Maelis, in your device. I may have left it switched on.",
                     "This land is much larger than what you see. Drag it about, or use the arrow keys.",
                     "Tap a wild one to size it up, and again to fight it. Begin with somebody small.",
                     "{pet} runs and strikes by itself. You call out the big moves, with the buttons.");
}

Act<> leadToFight(Npc& me)
{
  // A copy, not a reference: it has to keep the old position while the view moves, or the distance
  // below would stay 0.
  const Scene::View from = stage->scene().view;
  auto hasLooked = [from] {
    const Scene::View& view = stage->scene().view;
    // The distance is measured in a straight line from the start. 30 across and 30 down make about
    // 42 and are enough; exactly 40 is not.
    return std::hypot(view.x - from.x, view.y - from.y) > 40 || chosenOne();
  };
  co_await adviseUntil(me, "Drag the land to look around.", nullptr, hasLooked);
  // The condition is never true, so this advice stands until a transition begins.
  co_await adviseUntil(me, "Tap a wild creature, and tap it again to fight.", nullptr, [] { return false; });
}

constexpr Goods firstNets{5, 59}; // of silk

// Shared by the first two catching steps. Empty stock alone is not enough: a captured creature, a
// drop or a tool still on the map means that the last try may not be settled. Nets the player
// already owns put the lesson off until they are used up.
bool needsNets()
{
  for (const obj_Vekk_HUNT& wild : all<obj_Vekk_HUNT>())
    if (wild.acao == Wild::Captured) return false;
  return save->EnemiesDefeated >= 2 && !hasCompany() && save->Mitem[firstNets.item] == 0 &&
         !exists<obj_Data_Drop_Map>() && !exists<obj_Hunt_Tool>();
}

// Runs at the end of the telling, before leadToCatch, whose wait is over as soon as the stock is
// 0. The slot is filled before it is chosen, and whatever gear it held is replaced.
void giveNets()
{
  present(firstNets);
  int slot = gearSlotOf(*findItem(firstNets.item));
  save->HuntGear[slot] = firstNets.item;
  oldest<obj_Hunt_Gear>()->choose(slot);
}

Act<> leadToCatch(Npc& me)
{
  auto isOver = [] { return exists<obj_Data_Drop_Map>() || save->Mitem[firstNets.item] == 0; };
  co_await adviseUntil(me, "Drag a net from its button onto a wild creature.", oldest<obj_Hunt_Gear>(), isOver);
}

Act<> showCatching(Npc& me)
{
  co_await me.say<3>("You two are getting good! But one needn't fight everybody. Some would rather come along.",
                     "Drag a net from the corner onto one that you like. It shows your chance before you let go.",
                     "Here, take mine. I only ever catch my own hair with them.");
  giveNets();
}

Act<> giveSpareNets(Npc& me)
{
  co_await me.say<1>("All five? That is still better than my record. Try these, and pick a high chance.");
  giveNets();
}

Act<> showStorage(Npc& me)
{
  co_await me.say<2>("A new friend! It waits in \"Device\" at home. There you choose who goes out with you.",
                     "The shop has more nets. And do talk to those with a sign over their heads: they need somebody.");
}

Act<> leadHome(Npc& me)
{
  co_await adviseUntil(me, "The orange button in the corner leads home.", oldest<obj_Back_Button_VekkWorld>(),
                       chosenOne);
}

// Due below half health: with a maxhp of 100, at 49 but not at 50.
Act<> showRest(Npc& me)
{
  co_await me.say<1>("{pet} has taken a beating, and nothing heals out here. Come home! It mends in no time.");
}

Act<> showShimmer(Npc& me)
{
  // One act serves both shimmering steps; the count of evolutions picks the words.
  co_await me.say<1>(save->TimesEvolved == 0 ? "My screen says that {pet} is glowing. Come home and tap \"Evolve\"!"
                                             : "{pet} is glowing again! Come home, it is ready for its next shape.");
}

Act<> showStation(Npc& me)
{
  co_await me.say<1>("Off to Dina Plains next, says Melthok? Then let me show you something.");
  const obj_Station& station = *oldest<obj_Station>();
  const obj_hunt_Camera& camera = *oldest<obj_hunt_Camera>();
  // Kept as plain numbers because camera is a reference and its position changes during the pan.
  const double fromX = camera.x, fromY = camera.y;
  co_await pan(station.x + 20, station.y - 20, 12);
  co_await me.say<3>("That is a station, in the north-west. Its trolley goes there. Every land has a few.",
                     "And that is its guardian. Beat him once, and you can travel there whenever you like.",
                     pet().EvoStage < int(Growth::Rookie)
                         ? "He is far tougher than his level says. Wait until {pet} has evolved twice."
                         : "He is far tougher than his level says. Give {pet} a few levels more, and full health.");
  co_await pan(fromX, fromY - 40, 16);
}

// A lesson is due while its track is below its step and isDue holds. Reaching a step also rules
// out the lower ones on that track. Catching steps 1 and 2 share needsNets, so step 1 must come
// first in the table: at 0 it wins, at 1 the spare nets follow, and from 2 on no more are given.
struct Lesson {
  Track track;
  int step;
  bool (*isDue)();
  Act<> (*tell)(Npc&);
  Act<> (*lead)(Npc&) = nullptr; // afterwards, while the player tries it
};
// These are constants, so the progress itself is kept elsewhere and the number is all that tells
// one track from another. Two topics with the same number would share their progress.
constexpr Track land{4}, catching{5}, resting{6}, shimmering{7}, stations{8};
constexpr int dinaPlains = 0, bootJungle = 1;

// clang-format off
constexpr Lesson lessons[] = { // the first that is due
    {land,       1, [] { return pet().TotalBattles == 0 && save->EnemiesDefeated == 0; },  showLand,      leadToFight},
    {shimmering, 1, [] { return save->TimesEvolved == 0 && canEvolve(pet()); },            showShimmer,   leadHome},
    {shimmering, 2, [] { return save->TimesEvolved == 1 && canEvolve(pet()); },            showShimmer,   leadHome},
    {resting,    1, [] { return pet().hp < 0.5 * pet().maxhp; },                           showRest,      leadHome},
    {catching,   1, needsNets,                                                             showCatching,  leadToCatch},
    {catching,   2, needsNets,                                                             giveSpareNets, leadToCatch},
    {catching,   3, [] { return catching > 0 && hasCompany(); },                           showStorage},
    {stations,   1, [] { return wayHome.isClosed() && save->TimesEvolved > 0 &&
                                !save->MapUnlocked[dinaPlains] && !save->MapUnlocked[bootJungle]; }, showStation},
};
// clang-format on

const Lesson* dueLesson()
{
  // Null means that nothing is due, which keeps guideCalls waiting.
  if (!isBeginner() || !isKeplarFree()) return nullptr;
  for (const Lesson& lesson : lessons)
    if (lesson.track < lesson.step && lesson.isDue()) return &lesson;
  return nullptr;
}

Life guideCalls(Actor& body)
{
  Npc me(body, art::guideSpeaker);
  // Must come before any lesson, since advise writes into this object. 42 is the height at which
  // the plate is drawn.
  create<obj_Guide_Call>(0, 42);
  while (true) {
    co_await me.until(dueLesson);
    co_await me.steps(20); // one thing at a time
    // Asked again because things may have changed during the pause: another lesson may now come
    // first, or none may be due, and then the wait starts over.
    const Lesson* lesson = dueLesson();
    if (!lesson) continue;
    for (obj_Vekk_HUNT& wild : all<obj_Vekk_HUNT>()) wild.letGo();
    co_await lesson->tell(me);
    // Recorded after the telling and before the leading. A telling that is cut short can come
    // again, while a player who leaves during the advice will not hear the same words twice.
    lesson->track.reach(lesson->step);
    // Awaited, so no other lesson starts until the advice is followed or a transition begins.
    if (lesson->lead) co_await lesson->lead(me);
  }
}

const Guest onFirstMap(room_Village_Origins, [] {
  if (isBeginner()) createActor(Role::Narrator, art::guideSpeaker, 0, 0).live(guideCalls);
});

// ---- in the first fights --------------------------------------------------------------------------------------------

struct obj_Guide_Coach : Kind<obj_Guide_Coach, obj_Guide_Call> {
  // Chooses the advice afresh at each step, and the first case that fits wins. A full gauge
  // therefore goes before the hints on ordinary commands and on guarding.
  void onStep() override
  {
    using namespace battle;
    const Fighter& own = *fight->player;
    // Stays 0 until the first command, then goes up by one each step, whether or not isTold still
    // holds. The hint about the buttons shows from 0 to 179, the one about guarding from 180 on.
    commanded += commanded > 0 || own.isTold;
    y = isInputHeld() ? 64 : 78; // above the countdown, then below the hits in a row
    if (fight->isOver || own.opening || fight->opponent->opening) advise("");
    else if (isInputHeld()) advise("{pet} moves and attacks by itself. You add to that!");
    else if (own.gauge >= 100) advise("The special is ready! Tap it, or press V.", command(special));
    else if (commanded < 6 * 30) advise("Tap the red or the orange button when it is ready, or press Z or X.");
    else advise("Hold Guard, or Shift, when the other one strikes.");
  }

private:
  static constexpr int special = 4;
  // Null if no button has this ID; the advice is then shown without pointing at one.
  static Instance* command(int ID)
  {
    for (battle::obj_Command_Button& button : all<battle::obj_Command_Button>())
      if (button.ID == ID) return &button;
    return nullptr;
  }

  int commanded = 0; // steps since the first command
};

// The wins are counted on entering the room, so the coach is there at 0 and 1 wins and returns
// after a lost fight. At 2 wins needsNets can take over on the map.
const Guest inFirstFights(room_Battle, [] {
  if (isBeginner() && save->EnemiesDefeated < 2) create<obj_Guide_Coach>(0, 0);
});

}

}
