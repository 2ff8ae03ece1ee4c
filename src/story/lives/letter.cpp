// What the friend left at his house, on the morning when he went to the Kernel.
#include "data/rooms/story.h"
#include "data/sounds/story.h"
#include "data/sources.h"
#include "state/skills.h"
#include "story/lives/admirer.h"
#include "story/rooms/kernel.h"
#include "world/place.h"

using namespace story;

namespace {

// The letter speaks of a black gauntlet left for the pet. This constant is that one piece, and it
// is handed over at the end, when every page has been read.
constexpr Goods gauntlet{1, letterGift};

// Nothing lasting is granted until the last page has been heard: the look and the gauntlet come
// after both talks. A reading broken off halfway therefore gives nothing, and nothing done here
// has made the letter's own condition false.
Life letter(Actor& body)
{
  Npc me(body, admirer::wikpux, "spr_Letter");
  body.verb = "Read";
  me.shadow(0);
  co_await me.tapped();
  music(BGM_StoryMusic08, 3000);
  co_await me.say<20>(
      "Dear {name},",
      "I'm writing this with the pencil in my mouth, so it's slow. That's good. I have to mean every word.",
      "Today I'm going to the angel, and after that to wherever this all comes from.",
      "If I come back, I'll eat this before you see it. So if you're reading, I didn't.",
      "I hope that it was for something. I hope you weren't hurt.",
      "I've swept. The pot is clean. I never did mend the hole.",
      "I've had a lot of time to think here, lying in the straw. Mostly about the city.",
      "I went back one night. The kitchen with the five bowls has a roof again. I listened to them have supper.",
      "You did that. You went round the whole island and put back what I knocked down, one person at a time.",
      "And then you came and did it for me. Twice.",
      "You've been keeping something for me. I nearly asked for it once, in the ice, and lost my nerve.",
      "I mean to ask again today, properly. In case there isn't time, here it is in pencil.",
      "I'm sorry, {name}. For the houses, and the running away, and for making you fight me when you wanted to talk.",
      "Can you forgive me?", "If you've told me already, tell me again. I'd have liked hearing it twice.", "...",
      "Thank you. I knew that you'd still have it.",
      "They tell me I was made to grow and to break things. I expect that's true. I can feel it, like being hungry.",
      [] {
        // This function sits among the spoken lines, so the memories appear at this point in the
        // letter and not at its start.
        create<kernel::obj_Puljell_Memories>(0, 0);
        // The back button is hidden while the memories are shown. The line after this talk brings
        // it back, so the two must stay paired, or the button would remain hidden for the second
        // talk.
        oldest<obj_Back_Button_VekkWorld>()->visible = false;
      },
      "But nobody made me hide in that bush. Nobody made me say hello. I thought of that all by myself.",
      "So I think that's the part that is me. It's the part I'm taking with me today.");
  oldest<obj_Back_Button_VekkWorld>()->visible = true;
  co_await me.steps(45);
  co_await me.say<8>(
      "I'm leaving you my old colours, from when I was a Puljell and a Wikpux. Douzjyx at the salon can put them on.",
      "Let somebody wear them who loses a lot, and look at them the way you do.",
      "Behind this there's a black gauntlet. I got it long ago, for when I'd have hands.",
      "I had it all planned. The very first thing, I was going to clap for you.",
      "Give it to {pet}. Then I'll be at all the fights, right at the front, and not behind anything.",
      "Don't stay here long. It's only a house. Go home and play ball.",
      "You were wonderful. I knew it before I knew your name.", "Your friend,\nWikpux");
  // The same look is tested in the cast below, where the letter lies in the house only while that
  // look is still locked.
  unlockLook(admirer::rivalLook);
  me.gift(gauntlet);
  me.burst();
}

// The letter is there once ultimateOrganism is closed and for as long as rivalLook is locked.
const Cast cast({
    {105,
     Giver,
     {room_Puljell_House, 265, 210},
     letter,
     [] { return ultimateOrganism.isClosed() && !save->SkinUnlocked[admirer::rivalLook]; }},
});

}
