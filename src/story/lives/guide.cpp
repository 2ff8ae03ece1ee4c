#include "story/lives/guide.h"

#include "art/parts/talk.h"
#include "art/portrait/speakers.h"
#include "data/pictures/story.h"
#include "data/rooms/home.h"
#include "frame/dialogue.h"
#include "frame/keyboard.h"
#include "frame/popups.h"
#include "frame/saving.h"
#include "frame/sound_switches.h"
#include "growth/exercise.h"
#include "pet/birth.h"
#include "pet/dropping.h"
#include "pet/effects.h"
#include "pet/evolution.h"
#include "pet/food.h"
#include "pet/hud.h"
#include "pet/pet.h"
#include "pet/stats_panel.h"
#include "stage/painter.h"
#include "state/inventory.h"
#include "story/cast.h"

#include <algorithm>
#include <cmath>

namespace story {

obj_target::obj_target()
{
  pinned = true;
  depth = -1000;
}

void obj_target::onStep()
{
  if (aim.isLost()) aim = {}, x = -500;
  if (!aim) return;
  Box box = aim->box();
  pointsUp = box.top < 12; // no room above it
  x = (box.left + box.right) / 2;
  y = pointsUp ? box.bottom + 3 : box.top - 5 - clearance;
}

void obj_target::onDraw(Painter& painter) const
{
  if (aim && exists<obj_Text>()) return;
  int hop = aim ? int(3 * std::abs(std::sin(double(stage->steps()) * 0.15))) : 0;
  art::drawMarker(painter.picture(), int(x), int(y) + (pointsUp ? hop : -hop), pointsUp);
}

void pointAt(Instance* meant, double clearance)
{
  auto* marker = oldest<obj_target>();
  if (!marker) marker = &create<obj_target>(-500, 0);
  marker->aim = meant ? Ref<Instance>(meant) : Ref<Instance>();
  marker->clearance = clearance;
  if (!meant) marker->x = -500;
}

struct obj_Guide_Sign : Kind<obj_Guide_Sign> { // what E does to her; no ball may hide it
  obj_Guide_Sign() { depth = -5; }
  void onDraw(Painter& painter) const override
  {
    const auto* maelis = oldest<obj_TutorialMaelis>();
    if (!maelis || !isMeantByKeys(*maelis)) return;
    drawPrompt(painter, *maelis, maelis->x, maelis->y + 3, maelis->prompt()); // the panel begins right below
  }
};

obj_TutorialMaelis::obj_TutorialMaelis()
{
  sprite = spr_Guide_idle;
  frameSpeed = 0.4;
  xscale = -1;
  isTappable = false;
}

void obj_TutorialMaelis::onPress(Pointer pointer)
{
  auto* pet = oldest<obj_Vekk>();
  if (!pet || !pet->covers(pointer.x, pointer.y)) Actor::onPress(pointer);
}

void obj_TutorialMaelis::advise(std::string_view words, Instance* meant)
{
  advice = textFont.wrapped(filledIn(words), 128);
  pointAt(meant);
}

void obj_TutorialMaelis::onDraw(Painter& painter) const
{
  Kind::onDraw(painter);
  if (advice.empty() || exists<obj_Text>()) return;
  const Scene::View& view = stage->scene().view;
  art::drawCall(painter.picture(), int(x - view.x) - 4, int(y - view.y) - 100, advice);
}

void Track::reach(double step) const
{
  save->Tutorial[number] = step;
  SaveGame();
}

void present(Goods goods)
{
  for (int i = 0; i < goods.count; i++) scr_itempick(goods.item);
  give_item_NPC("Ostavel Maelis gave you " + Wanted(goods).listed() + ".");
}

namespace {

Creature& pet() { return save->active(); }

// She never waits for ever: whatever else the player does is fine, too.
struct Patience {
  int steps;
  bool isOver() { return --steps <= 0; }
};

Act<> walkTo(obj_TutorialMaelis& maelis, double x)
{
  Npc me(maelis, art::guideSpeaker);
  bool goesLeft = x < maelis.x;
  maelis.xscale = goesLeft ? -1 : 1;
  me.look("spr_Guide_walks", 0.35);
  me.walk(goesLeft ? -2.2 : 2.2);
  co_await me.until([&maelis, x, goesLeft] { return goesLeft ? maelis.x <= x : maelis.x >= x; });
  me.walk(0);
  me.look("spr_Guide_idle", 0.4);
}

Act<> hatchTogether(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  if (pet().isEgg()) {
    if (firstEgg == hasEgg) {
      co_await me.say<3>("There. It looks at home already.",
                         "An egg wants two things: to be warm, and not to be dropped.",
                         "Tap it now and then, that warms it. I'll stay and hold my breath.");
      firstEgg.reach(hasEgg + 1);
    }
    constexpr const char* advice[] = {"Tap the egg to keep it warm.", "There! Something moved!",
                                      "It knocks! Knock back!", "Any moment now!"};
    for (int cracks = 0; pet().isEgg(); cracks = cracksOf(pet())) {
      maelis.advise(advice[cracks], oldest<obj_Vekk>());
      if (cracks == 3) me.look("spr_Guide_worries", 0.2);
      co_await me.until([cracks] { return !pet().isEgg() || cracksOf(pet()) > cracks; });
    }
    me.look("spr_Guide_explains", 0.3);
    maelis.advise("Oh! Oh, look at it!");
    co_await me.steps(110);
    maelis.advise("");
  }
  co_await me.until(isUndisturbed);
  co_await me.say<2>("It's a {creature}! And it looked at you first. That counts.",
                     "Somebody this small needs a name. What will you call it?");
  enterText({.title = "What is its name?", .onDone = [](std::string name) { pet().VekkName = std::move(name); }});
  co_await me.until(isUndisturbed);
  firstEgg.reach(hasHatchling);
  me.look("spr_Guide_idle", 0.4);
  co_await me.say<1>("{pet}! Yes. No other name would go with that face.");
}

// What the first day has shown. Each step counts as soon as its deed is done, so that a break repeats nothing.
constexpr int stroked = 4, isHungry = 5, fed = 8, hasBroom = 9, tidy = 12, played = 17;

Act<> sayHello(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  co_await me.say<1>("Say hello properly. Tap {pet}, and be gentle: it is brand new.");
  maelis.advise("Tap {pet} to stroke it.", oldest<obj_Vekk>());
  double least = std::min(pet().Friendship, 99.0); // none rises above 100, and a scolding by mistake lowers it
  co_await me.until([&least] {
    least = std::min(least, pet().Friendship);
    return pet().Friendship > least;
  });
  home.reach(stroked);
  maelis.advise("");
  co_await me.steps(40);
}

Act<> feed(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  constexpr int meat = 1, portions = 5, sated = 10;
  if (home < isHungry) {
    pet().fome = std::max(pet().fome, care::hungry + 10);
    home.reach(isHungry);
    co_await me.steps(30);
    co_await me.say<2>("Did you hear that? I thought it was thunder. It was a stomach.",
                       "Hatching is hard work. Here, I always carry some meat. Don't ask.");
  }
  while (pet().fome > care::hungry) {
    if (save->Mitem[meat] == 0 && !exists<obj_Food>()) {
      present({portions, meat});
      co_await me.until(isUndisturbed);
    }
    maelis.advise("Tap the meat to feed {pet}.", shelfButton(meat));
    co_await me.until([] { return pet().fome <= care::hungry || (save->Mitem[meat] == 0 && !exists<obj_Food>()); });
  }
  pet().fome = sated; // a newborn's stomach is small
  home.reach(fed);
  maelis.advise("");
  co_await me.steps(30);
  co_await me.say<1>("Gone! It didn't even chew. That is a compliment.");
}

Act<> cleanUp(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  if (home < hasBroom) {
    if (!exists<obj_Coco>()) pet().Belly = std::max(pet().Belly, care::fullBelly);
    maelis.advise("Uh-oh. I know that face.");
    Patience patience{500};
    co_await me.until([&patience] { return exists<obj_Coco>() || patience.isOver(); });
    maelis.advise("");
    co_await me.steps(30);
    me.look("spr_Guide_worries", 0.2);
    co_await me.say<2>("And that is the part that they leave out of the posters.",
                       "Take my broom. No, no, keep it. Please.");
    me.look("spr_Guide_idle", 0.4);
    if (save->Mitem[cleaningItem] == 0) present({1, cleaningItem});
    home.reach(hasBroom);
    co_await me.until(isUndisturbed);
  }
  maelis.advise("Tap the broom to tidy up.", shelfButton(cleaningItem));
  co_await me.until([] { return !exists<obj_Coco>(); });
  home.reach(tidy);
  maelis.advise("");
}

Act<> play(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  if (save->Mitem[ballItem] == 0) scr_itempick(ballItem);
  home.reach(hasBall);
  if (!exists<obj_Ball>()) create<obj_Ball>(330, 100);
  co_await me.say<2>("Spotless! And now the important part: playing.",
                     "This ball is older than I am, and it has never lost.");
  maelis.advise("Tap the ball and see what {pet} does.", oldest<obj_Ball>());
  Patience patience{900};
  co_await me.until([&patience] { return oldest<obj_Vekk>()->isKicking() || patience.isOver(); });
  home.reach(played);
  maelis.advise("");
  co_await me.steps(90);
}

Act<> showPanel(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  home.reach(knowsPanel);
  co_await me.say<1>("One more thing. Up there you can always see how {pet} feels.");
  maelis.advise("Tap \"Stats\" to open it.", oldest<obj_Vekk_Info>());
  Patience patience{900};
  co_await me.until([&patience] { return save->StatsAberto || patience.isOver(); });
  maelis.advise("");
  if (save->StatsAberto) co_await walkTo(maelis, 336);
  co_await me.steps(30);
}

Act<> tellTheRest(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  me.look("spr_Guide_reads", 0.25);
  bool wantsAll = co_await me.say<1>(
      "That is all that you need. I have also prepared a little speech. With notes. Would you like to hear it?",
      Choice{"Tell me everything!", "We'll find out"});
  home.reach(knowsHome);
  if (wantsAll) {
    co_await me.say<24>(
        "You would? Nobody ever... wait, where is page one?", Pose{"spr_Guide_explains", 0.3},
        "Food first. A balloon with a bone in it means: I am hungry. Hungry creatures are slow, and they sulk.",
        "Each has a favourite food, and one that it can't stand. Its face will tell you which is which.",
        "What goes in comes out. Sweep it up, or somebody falls ill. It is never the one who made the mess.",
        "For illness there are pills, for scrapes there are bandages. The shop has both.",
        "Praise it when it has done something well. It knows the difference.",
        "Scold it when it is naughty. But only then, and never because you had a bad day.",
        "A bored creature plays with the ball. A very bored one plays with the furniture.",
        "At night it sleeps. You could try that, too.",
        "Everything that you do for it makes you better friends, and friends fight better side by side.",
        Pose{"spr_Guide_reads", 0.25}, "Page two: fights! \"Battle\" takes you out to the wild ones.",
        "Winning brings experience, Bits, and things that somebody has lost.",
        "Losing brings bruises. Bring it home then, and let it rest.",
        "\"Train\" makes it stronger in what you choose. It gets tired, so stop before it falls over.",
        "It grows older, too. Every creature has its time, and then it begins anew as an egg.",
        save->AgeEnabled ? nullptr
                         : "Oh, you have switched ageing off. Then it has all the time in the world. Lucky thing!",
        Pose{"spr_Guide_explains", 0.3}, "And one day it evolves. It glows, you cry, everybody claps.",
        "What it becomes depends on you: on levels, on friendship, and on whom it has fought.",
        "\"Bag\" holds your things, and a book of everybody you meet. There are more than six hundred!",
        "\"Device\" keeps those for whom there is no room on the rug.",
        "And \"Shop\" has food and medicine. They know me there. Better not mention me.", Pose{"spr_Guide_idle", 0.4},
        "But for now there is only one {creature} that matters.", "It has been trying to eat my notes since page one.",
        "There goes page two. Well! That was the speech.");
  } else {
    co_await me.say<4>(Pose{"spr_Guide_idle", 0.4}, "The best way! I only wrote the speech to look prepared.",
                       "A {creature} is a quick learner. Watch its balloons, they say it all.",
                       "Feed it, tidy up, play. And when you both feel ready: \"Battle\"!", "I'll look in again soon.");
  }
}

Act<> firstDay(obj_TutorialMaelis& maelis)
{
  Npc me(maelis, art::guideSpeaker);
  constexpr struct {
    int until;
    Act<> (*give)(obj_TutorialMaelis&);
  } lessons[] = {{stroked, sayHello}, {fed, feed}, {tidy, cleanUp}, {played, play}, {knowsPanel, showPanel}};
  for (const auto& lesson : lessons) {
    if (home >= lesson.until) continue;
    co_await lesson.give(maelis);
    co_await me.until(isUndisturbed);
  }
  if (home < knowsHome) co_await tellTheRest(maelis);
}

// Later she looks in when there is news, and waits until she is tapped.
struct Visit {
  Track track;
  const Room& room; // where she sends them
  const char* advice;
};
const Visit toTraining{training, room_SelectTraining, "Tap \"Train\"!"};
const Visit toEvolution{evolution, room_Evo_Select, "Tap \"Evolve\"!"};

Act<> sendOff(obj_TutorialMaelis& maelis, const Visit& visit)
{
  Npc me(maelis, art::guideSpeaker);
  me.look("spr_Guide_explains", 0.3);
  if (visit.track.number == training.number)
    co_await me.say<2>("Look at those legs! {pet} is bursting with energy.",
                       "Let it show what it can do! Tap \"Train\", and come back to tell me everything.");
  else
    co_await me.say<3>("Do you see that shimmer around {pet}? No? Look again!",
                       "It is ready to evolve. I get goosebumps every time.",
                       "Tap \"Evolve\" and choose with care. Or with your heart, that works, too.");
  me.look("spr_Guide_idle", 0.4);
  visit.track.reach(1);
  me.balloon(false);
  maelis.advise(visit.advice, homeWay(visit.room));
}

Act<> rejoice(obj_TutorialMaelis& maelis, const Visit& visit)
{
  Npc me(maelis, art::guideSpeaker);
  me.look("spr_Guide_explains", 0.3);
  if (visit.track.number == training.number)
    co_await me.say<3>("So? How was it?", "{pet} is panting, so it has tried. That is how it should look!",
                       "A little every day does more than everything at once. Ask my knees.");
  else
    co_await me.say<4>("A {creature}! And I still remember it with eggshell on its nose.",
                       Pose{"spr_Guide_worries", 0.2}, "No, I'm not crying. It's dusty here. I only dusted half of it.",
                       Pose{"spr_Guide_idle", 0.4}, "Keep fighting, and it will not be the last time.",
                       "I'm never far away. Somebody has to look after the eggs!");
  visit.track.reach(isOver);
  co_await walkTo(maelis, viewWidth + 60);
  maelis.remove();
}

void noticeEvolution()
{
  if (evolution < hasTried && save->TimesEvolved > 0) save->Tutorial[evolution.number] = hasTried;
}

const Visit* dueVisit()
{
  if (!pet().isCreature() || home < knowsHome) return nullptr;
  noticeEvolution();
  if (training == hasTried) return &toTraining;
  if (evolution == hasTried || (evolution < hasTried && canEvolve(pet()))) return &toEvolution;
  return training < hasTried && pet().level > 1 ? &toTraining : nullptr;
}

Life guideLooksIn(Actor& body)
{
  auto& maelis = static_cast<obj_TutorialMaelis&>(body);
  Npc me(body, art::guideSpeaker);
  const Visit* due = dueVisit();
  if (!due) co_return body.remove(); // it has grown too tired to evolve just now
  const Visit& visit = *due;
  maelis.isTappable = true;
  me.balloon(true);
  while (co_await me.tapped()) {
    if (visit.track < hasTried) {
      co_await sendOff(maelis, visit);
    } else {
      maelis.isTappable = false;
      co_await rejoice(maelis, visit);
    }
  }
}

Life guideLeads(Actor& body)
{
  auto& maelis = static_cast<obj_TutorialMaelis&>(body);
  Npc me(body, art::guideSpeaker);
  if (awaitsFirstEgg()) {
    co_await offerEggs(body);
    co_return;
  }
  co_await me.until(isUndisturbed);
  co_await me.steps(20);
  if (firstEgg < hasHatchling) co_await hatchTogether(maelis);
  co_await firstDay(maelis);
  co_await walkTo(maelis, viewWidth + 60);
  maelis.remove();
}

const Guest atHome(room_MainRoom, [] {
  constexpr double usual = 450, besidePanel = 336, line = 214;
  bool isNew = awaitsFirstEgg() || (firstEgg >= hasEgg && home < knowsHome);
  if (!session->isPlaying || (!isNew && !dueVisit())) return;
  if (isNew && home < knowsPanel) save->StatsAberto = false; // it would hide her
  create<obj_Guide_Sign>(0, 0);
  bool leavesRoom = save->StatsAberto || !isNew; // the panel may open while she waits to be tapped
  create<obj_TutorialMaelis>(leavesRoom ? besidePanel : usual, line).live(isNew ? guideLeads : guideLooksIn);
});

const Guest inTraining(room_Training, [] {
  if (session->isPlaying && training < hasTried) training.reach(hasTried);
});

// The way back from there is closed to newcomers until they have tried what is done, unless it cannot be done yet.
const Guest beforeTraining(room_SelectTraining, [] {
  oldest<obj_Back_Button>()->isHeld = [] {
    auto isOpen = [](const Exercise& exercise) { return whyNoTraining(pet(), exercise).empty(); };
    if (training >= hasTried || ::training().BulkTraining || std::ranges::none_of(allExercises(), isOpen)) return false;
    bool isBaby = pet().EvoStage <= int(Growth::Baby2);
    guideSays(isBaby ? "Not so fast! Tap the button of the baby training, and your little one will show you what it "
                       "can do."
                     : "Not so fast! Tap \"Attack\", or any other exercise, and let it show you what it can do.");
    guideSays("I'll wait for you at home. Come and tell me how it went.");
    return true;
  };
});
const Guest atEvolution(room_Evolution, [] {
  noticeEvolution();
  if (evolution >= hasTried || !canEvolve(pet())) return; // who is ready only later finds no open card on this visit
  oldest<obj_Back_Button>()->isHeld = [] {
    guideSays(pet().OGName + " is ready to evolve! Choose what it shall become, then meet me at home.");
    return true;
  };
});

}

}
