// Vuleth has been reborn so often that nothing is new to him. He counts the lives of others, to pass this one.
#include "data/rooms/world.h"
#include "story/patterns.h"

using namespace story;

namespace {

constexpr Who vuleth{118, "d112_bored", 0.15};
constexpr Pose attends{"d112_idle", 0.4};
// He fights at level 69 with a boost of 6. The duel below takes this opponent as it is, together
// with the words for refusing.
const Opponent vuleth69{.species = 112, .level = 69, .boost = 6};

// The swamp meeting is written wholly as data: what he says depends on whether he is met for the
// first time, again, or after a loss. Its progress is kept in manyLives, which the cast reads to
// decide where he stands.
const Duellist inTheSwamp{
    .who = vuleth,
    .quest = manyLives,
    .challenge = {attends, "A Keplar, in a swamp, on a weekday. Yes. I have had this one before.",
                  "I am Vuleth. I have been an egg more often than you have had breakfast.",
                  "Live well, grow old, be reborn: each time a little of the strength stays in. A rebirth bonus.",
                  "I can smell them on a creature. Let me see what yours are worth. It might even be a surprise."},
    .again = {attends, "You again. Or still. One loses track. Shall we?"},
    .afterLoss = {attends, "Back from the dead, or at least from lunch. I know the feeling. Once more?"},
    .duel = {vuleth69, "No, thanks..."},
    .accepted = {"Very well. Wake me if I win."},
    .keplarLost = {"And that is how it went the other times. Whatever bonuses it has, they fell short.",
                   "I cannot help so green a thing. Give it more levels, or more lives. I have plenty of both."},
    .keplarWon = {"Oh. Now THAT has not happened before. You are strong.",
                  "Was it the bonuses? Or only that it fights for you, and I for something to do?",
                  "A question that I cannot answer. I had forgotten how they itch.",
                  "I shall keep you in view. Find me in Server City, as far from the noise as it goes."},
    .joins = {.step = 4}};

// The tests run from low to high and the first that fits answers, so each needs only its upper
// limit: 9 is still too few to notice, 10 begins to show, and 150 is the summit. Putting a higher
// limit earlier would swallow the ones below it.
std::string verdictOn(int bonuses)
{
  const std::string count = std::to_string(bonuses);
  if (bonuses == 0) return "No bonus at all. A fresh life, with everything still to happen. I could almost envy it.";
  if (bonuses == 1) return "1 rebirth bonus. You will not notice it yet, but it is there, like a pea under a mattress.";
  if (bonuses < 10) return count + " rebirth bonuses. Too few to notice, yet they are there. So began we all.";
  if (bonuses < 50) return count + " rebirth bonuses. They should begin to show. It has the look of having been here.";
  if (bonuses < 150) return count + " rebirth bonuses. Many lives have shaped it. It must be among the strongest.";
  return count + " rebirth bonuses. That is the summit. Good day, old one. I thought I knew the face.";
}

// Asks first, and a no ends the talk without a verdict. The number is read after the answer, from
// the creature that is active in the save at that moment.
Act<> countLives(Npc& me)
{
  bool isWanted = co_await me.say<1>(attends, "Curious how many rebirth bonuses {pet} has?", Choice{"Yes", "No"});
  if (!isWanted) co_return;
  const std::string verdict = verdictOn(int(save->active().Revert));
  co_await me.say<2>("Very well. Hold it still. This is done with the nose.", verdict);
}

// The second talk holds at any time, so it stands last, as the one to fall back on. It has no
// lines of its own and goes straight to the counting.
const Talker byTheWall{
    .who = vuleth,
    .talks = {
        firstTalk(manyLives,
                  {attends, "They hammer in there. Cities always do, between fallings down. I shall stay by the wall.",
                   "Bring me any creature, and I will tell you how many rebirth bonuses it has."}),
        {.when = [] { return true; }, .lines = {}, .goesOn = countLives}}};

// In the swamp he waits for littleAdmirer to be closed and for a City_NPC_count of at least 6, and
// he stays through steps 0 to 2 of manyLives. The city entry begins at 4, the step named in joins.
// At 3 neither holds, so he is never in both places.
const Cast cast({
    {62,
     Giver,
     {room_Slippery_Swamp, 360, 570},
     inTheSwamp,
     [] { return littleAdmirer.isClosed() && save->City_NPC_count >= 6 && manyLives.isAt(0, 2); }},
    {81, Resident, town::Spot::Vuleth, byTheWall, [] { return manyLives.hasReached(4); }},
});

}
