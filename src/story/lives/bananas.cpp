// Vaknost lives for play, and has juggled his lunch all over Clear Oasis.
#include "story/lives/bananas.h"

#include "data/pictures/effects.h"
#include "data/pictures/icons.h"
#include "data/pictures/masks.h"
#include "data/rooms/world.h"
#include "frame/popups.h"
#include "stage/painter.h"
#include "state/session.h"
#include "story/patterns.h"
#include "world/wild_finds.h"

using namespace story;

namespace {

constexpr int orangeBanana = 23;
constexpr Goods boosters{3, 343};
constexpr struct {
  double x, y;
} landings[] = {{988, 545}, {180, 889}, {142, 527}, {174, 363}, {427, 701}};
constexpr int bunches = std::size(landings);

std::string tally() { return std::to_string(bunches - count<obj_Vaknost_Bananas>()) + "/" + std::to_string(bunches); }

void scatter()
{
  for (auto [x, y] : landings) create<obj_Vaknost_Bananas>(x, y);
}

Act<> askForBunches(Npc& me)
{
  const Pose romps{"d469_win02", 0.15}, rests{"d469_idle", 0.4};
  co_await me.say<12>(
      "Hup! Hup! Did you see? No? Good. Then it went perfectly.", "Vaknost is the name, and playing is the job.",
      "I was juggling my lunch. One bunch of Orange Bananas: easy. Two: easy. Three: a bit dull.", romps,
      "So I did FIVE. With a somersault! And I threw them really, really high.", rests,
      "That was this morning. I've stopped holding my hands out.",
      "They must have come down somewhere. Things do. It's all here in Clear Oasis, I heard five thumps.",
      "I'd look myself, but looking is work. Unless... it's a game. It's a game! You're it!",
      "Rule one: find five Orange Banana Bunches, and tap each. They twinkle.",
      "Rule two: three thumps came from far out west, high, middle and low. One from the south-west shore.",
      "And one from the path to the east. That was the somersault.",
      "Rule three: no leaving the oasis. If you do, I get bored and throw them all again.",
      "There's a prize! Ready, steady, bananas!");
  scatteredBananas = 1;
  scatter();
}

Life vaknost(Actor& body)
{
  Npc me(body, 77);
  if (scatteredBananas == 1) scatter();
  do {
    co_await me.tapped();
    if (scatteredBananas == 0) {
      co_await askForBunches(me);
    } else if (scatteredBananas == 1) {
      const std::string offer = "Give 5 Orange Banana Bunches (" + tally() + ")";
      bool isOffered = co_await me.say<1>("Time out! Have you got all five?", Choice{offer.c_str(), "Not yet..."});
      if (isOffered && !exists<obj_Vaknost_Bananas>()) break;
      co_await me.say<2>(isOffered ? "Cheat! Lovely try, though. I can still smell some lying about."
                                   : "Then time in again! My stomach is keeping the score.",
                         "Three far out west, one on the south-west shore, one on the east path. All in Clear Oasis!");
    }
  } while (scatteredBananas < 2);

  if (scatteredBananas == 1) {
    co_await me.say<3>(Pose{"d469_win02", 0.15}, "One, two, three, four, lunch! You win!",
                       "And hardly bruised. Well, evenly bruised.", Pose{"d469_idle", 0.4},
                       "Now the prize. Shut your eyes. No, open them, you'll drop it.");
    scatteredBananas = 2;
    me.gift(boosters);
  }
  co_await me.say<5>("Three of the Amplification Booster +200%! I got them for balancing on somebody.",
                     "Use one, and for ten minutes every fight teaches your creature three times as much.",
                     "So it's done with its lessons in a third of the time. And you know what the rest is for?",
                     "PLAYING. Promise me. {pet} has the look of somebody who needs to fall off a thing.",
                     "I'm off to find a higher sky. I think I could do six!");
  scatteredBananas.close();
  me.leave();
}

const Cast cast({
    {29,
     Giver,
     {room_Clear_Oasis, 962, 800, facingLeft},
     vaknost,
     [] { return wayHome.isClosed() && !scatteredBananas.isClosed(); }},
});

}

obj_Vaknost_Bananas::obj_Vaknost_Bananas() { mask = spr_Thing; }

void obj_Vaknost_Bananas::onCreate() { depth = -100; } // no palm may hide it

void obj_Vaknost_Bananas::use()
{
  if (Popup::top() || session->Chat) return;
  remove();
  showFind(orangeBanana, "Orange Banana Bunch " + tally(), x, y);
}

void obj_Vaknost_Bananas::onDraw(Painter& painter) const
{
  painter.ellipse({x - 13, y + 5, x + 13, y + 12}, 0x50201020);
  for (int i = 0; i < 3; i++) painter.sprite(spr_Items, orangeBanana, x - 16 + 4 * i, y - 19 + 4 * i);
  int glint = int(stage->steps() + long(x)) % 30;
  if (glint < 8) painter.sprite(spr_Sparkle, glint * 0.75, x + 8, y - 10);
}
