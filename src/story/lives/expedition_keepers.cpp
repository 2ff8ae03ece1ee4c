// The four who go out for the Keplar: how each is won for Log-In Village, and how it is hired there.
#include "art/text/writing.h"
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "frame/sound_switches.h"
#include "story/patterns.h"
#include "town/expeditions.h"

using namespace story;
using town::Spot;

namespace {

using Texts = std::vector<const char*>; // in which % stands for the fee, or for the time that is left

struct Hireling {
  Who who;
  const char* working; // its picture meanwhile
  Quest quest;
  ExpeditionKind kind;
  Lines welcome;
  const char *offer, *hires;
  Texts paid, tooPoor, busy;
  const char* back;

  Life operator()(Actor&) const;
};

Act<> sayWith(Npc& me, const Texts& texts, const std::string& value)
{
  std::vector<std::string> filled(texts.begin(), texts.end());
  Lines lines;
  for (std::string& text : filled) {
    if (size_t gap = text.find('%'); gap != text.npos) text.replace(gap, 1, value);
    lines.push_back(text.c_str());
  }
  co_await me.say(lines);
}

Life Hireling::operator()(Actor& body) const
{
  Npc me(body, who.speaker);
  me.news([this] { return !quest.isClosed() || progressOf(kind) == Progress::Finished; });
  me.always([this, &body, self = Other(me)] {
    if (body.awaitsTap()) self.look(progressOf(kind) == Progress::Running ? working : who.picture, who.speed);
  });
  me.look(who.picture, who.speed);
  while (co_await me.tapped()) {
    me.look(who.picture);
    if (!quest.isClosed()) {
      co_await me.say(welcome);
      quest.close();
      continue;
    }
    if (progressOf(kind) == Progress::Running) {
      const std::string left = timeLeftOf(kind);
      co_await sayWith(me, busy, left);
      continue;
    }
    if (progressOf(kind) == Progress::Finished) {
      co_await me.say<1>(back);
      co_await me.until([] { return true; }); // the window holds the room by itself
      openExpedition(kind);
      co_await me.until([] { return !exists<obj_Expedition_HUD>(); });
    }
    const std::string fee = art::grouped(feeOf(kind)), order = hires + (" (" + std::to_string(feeOf(kind)) + " bits)");
    if (!co_await me.say<1>(offer, Choice{order.c_str(), "Maybe later.", feeOf(kind)})) continue;
    const Texts& reply = hire(kind) ? paid : tooPoor;
    co_await sayWith(me, reply, fee);
  }
}

// ---- Fyxdez saws, and is the worst loser on the island ----------------------------------------------------------------

constexpr Who fyxdez{16};
const Opponent fyxdez12{.species = 586, .level = 12, .boost = 5};

const Duellist fyxdezInJungle{
    .who = fyxdez,
    .quest = woodcutter,
    .challenge = {"Timber! ...That was a warning. You're standing where I put my trees.",
                  "Fyxdez. Four thousand trees fought, four thousand trees beaten. Undefeated.",
                  "I've run out of worthy trunks. You look like you'd fall over nicely."},
    .again = {"Still upright? I can mend that."},
    .afterLoss = {"Grown back, have you? That's the trouble with saplings."},
    .duel = {fyxdez12, "No, thanks..."},
    .accepted = {"Good. Stand still and think of leaves."},
    .keplarLost = {"Four thousand and one! Come back when you've grown a few more rings."},
    .keplarWon = {Pose{"d586_angry", 0.15}, "That doesn't count! You MOVED!",
                  "Nobody said they could move! It's not natural!",
                  "And I had sawdust in my eye. And a splinter. And I let you.", Pose{"d586_idle", 0.4},
                  "Hmph. I'm going back to trees. Trees have manners.",
                  "Only there's nobody here to see me win. I just leave it all lying about.",
                  "What do you mean, a village NEEDS wood? They'd ask me to? They'd pay? And watch?",
                  "Well. If they're begging. Log-In Village has got itself a woodcutter.",
                  "We'll say that this was a draw.", "Which I won."},
    .joins = {.town = Town::Village, .step = 4}};

const Hireling logger{
    .who = fyxdez,
    .working = "d586_atk01",
    .quest = woodcutter,
    .kind = ExpeditionKind::Logging,
    .welcome = {"Ah, the one I drew with. This is my logging camp. The trees round here are terrified.",
                "Pay my fee, and I'll go a few rounds with them. You get whatever's left: twigs, VekkWood, hardwood.",
                "It takes a while. Go and do something, and come back for it."},
    .offer = "Want some trees beaten?",
    .hires = "Cut wood for me!",
    .paid = {"You'll have the finest wood that ever lost to me.",
             "Now go away. I can't do it if you're not impressed."},
    .tooPoor = {"That's not % Bits. I can count, I do rings.", "No Bits, no wood."},
    .busy = {"Don't distract me, I'm winning! Another %."},
    .back = "All down. Not one of them laid a twig on me. Here's your share."};

// ---- Paesfux loves stones, and has never been asked about it ----------------------------------------------------------

constexpr Who paesfux{14};

struct Question {
  Lines lines;
  Choice answers;
  bool isFirstRight;
  const char* backToDigging; // after the other one
};
const Question smallTalkOfStones[] = {
    {{"Hm? You're in my light. What are you doing there?"},
     {"I am admiring the magnificent rocky scenery.", "I am admiring your impressive collection of stones"},
     false,
     "Scenery. That's what people call stones they haven't met. I'm busy, come back later."},
    {{"You noticed! They talk to me, you know. Slowly. This one has been saying hello since spring.",
      "And you? What's your story, with rocks?"},
     {"Do you have a favourite stone?", "Why would anybody dig up stones?"},
     true,
     "WHY? Anybody who cared for them wouldn't have to ask. Excuse me. I'm wanted below."},
    {{"Oh, I love them all the same. Cover the pebbles' ears. It's granite.", "Can you guess why?"},
     {"It's solid and dependable.", "It's harsh and coarse."},
     true,
     "Coarse! It's right HERE, it can HEAR you! I think you had better go."},
    {{"Yes. Yes! Where you leave it, there it is. You can't say that of people.",
      "You understand, {name}. Nobody ever got as far as granite before.",
      "I have so much to tell about stones, and only stones to tell it to."},
     {"One day you'll find a Keplar like me.", "Maybe there is a way."},
     false,
     "One day. Yes. That's what the slate says, too. Well, back to work."},
    {{"A way? What do you mean, a way?"},
     {"Log-In Village needs a quarry.", "Shout your love of stones to the world!"},
     true,
     "I tried that. There was an avalanche. No, I don't think so."},
    {{"A quarry. In that lovely bare mountain of theirs. With customers, who'd ask what things are...",
      "But why would they want ME?"},
     {"For your strength.", "For your knowledge and your passion."},
     false,
     "If it's muscle they want, let them hire an ox. I'd rather stay where I'm understood."}};

Act<bool> talkOfStones(Npc& me)
{
  const Question* slip = nullptr;
  for (const Question& question : smallTalkOfStones) {
    bool isFirst = co_await me.say(question.lines, question.answers);
    if (isFirst == question.isFirstRight) continue;
    slip = &question;
    break;
  }
  if (slip) co_await me.say<1>(slip->backToDigging);
  co_return !slip;
}

Life digging(Actor& body)
{
  Npc me(body, paesfux.speaker);
  do {
    me.look("d402_atk01");
    co_await me.tapped();
    me.look(paesfux.picture);
  } while (!co_await talkOfStones(me));
  co_await me.say<2>("{name}, you are granite. I have never said that to anyone who could walk away.",
                     "Come along, everybody, into the bag! We're moving to Log-In Village!");
  join(me, friendOfStones, {.town = Town::Village, .step = 1});
}

const Hireling quarrier{
    .who = paesfux,
    .working = "d402_atk01",
    .quest = friendOfStones,
    .kind = ExpeditionKind::Quarry,
    .welcome = {"{name}! Come and meet the mountain. We've been up all night talking.",
                "It has stones that would like to see the world. For a fee I'll dig them out and introduce you.",
                "Pebbles, VekkStones, now and then a boulder. They can't be hurried, so come back for them."},
    .offer = "Some of them have been asking after you. Shall I dig?",
    .hires = "Dig stones for me!",
    .paid = {"Only the finest, and only those that want to come. Give us a while."},
    .tooPoor = {"Oh dear. It's % Bits. I'd do it for love, but the picks won't.", "No Bits, no digging. They'll keep."},
    .busy = {"Hush, I'm coaxing a shy one. About % more."},
    .back = "Here they are! I've told them all about you. Do use them for something nice."};

// Staesheth decorates, and has no opinion of anybody who does not.
const Talker staesheth{
    .who = {6},
    .smallTalk = {
        {"For years I crossed all of Jagged Rocks for one decent ornamental pebble. And now he opens HERE.",
         "Paesfux is a genius. My mantelpiece has never been so grey. I'm only waiting for him to wrap one."}}};

// ---- Gernova is a great explorer, to whom things keep happening -------------------------------------------------------

constexpr int deluxeMushroom = 197, vekkWater = 254;
constexpr Who gernova{8};

const Request forASnack{
    .reminder = {"Day five. The rescuer returns. Does the rescuer carry one VekkWater and one Deluxe Mushroom?",
                 "Water lies about Clear Oasis and Village of Origins; the mushroom, in Palette Amazon."},
    .offer = {{{1, deluxeMushroom}, {1, vekkWater}}, "Not yet..."},
    .declined = {"Day five, later. Still no snack. Have begun to look at own antlers in a new way."},
    .tooFew = {"Day five. Hopes raised, then counted.", "All that is needed: one VekkWater AND one Deluxe Mushroom."}};

Life stuck(Actor& body)
{
  Npc me(body, gernova.speaker, stuckInSand == 0 ? "d579_stuck" : "d579_lose", 0.15);
  do {
    co_await me.tapped();
    if (stuckInSand == 0) {
      stuckInSand = 1;
      co_await me.say<7>(
          "Expedition diary, day four. Have discovered quicksand. Continue to discover it.",
          "A native approaches! Will attempt one last heave, for dignity.", Pose{gernova.picture, 0.4},
          "Out! Gernova, explorer and finder of treasures. Please excuse the legs, they've gone to sleep.",
          "Provisions ran out on day one. Had packed mostly flags.",
          "Cannot take a step without a snack. Nothing fancy: one VekkWater and one Deluxe Mushroom.",
          "Water is found in Clear Oasis and Village of Origins. The mushroom, in Palette Amazon.",
          "Shall wait here. Have little choice. Shall name the spot after you.");
    } else if (stuckInSand == 1) {
      me.look(gernova.picture, gernova.speed);
      if (co_await receive(me, forASnack)) stuckInSand = 2;
    }
    me.look(stuckInSand < 2 ? "d579_lose" : gernova.picture);
  } while (stuckInSand < 2);
  co_await me.say<5>("Day five. SAVED. Legs reporting in, one after another. All four!",
                     "Note: an explorer needs a base. Somewhere that notices when one doesn't come back.",
                     "Have selected Log-In Village. Shall set out from there, and bring back rare things.",
                     "The rescuer gets first pick, for expenses only.",
                     "End of entry. Mind the sand, it's everywhere.");
  join(me, stuckInSand, {.town = Town::Village, .step = 3});
}

const Hireling looter{
    .who = gernova,
    .working = "d579_walk",
    .quest = stuckInSand,
    .kind = ExpeditionKind::Loot,
    .welcome = {"Diary, day one of the new base. Ground firm. Have checked it twice.",
                "The rescuer visits! Shall explain: for travel expenses, I go far away and bring back curiosities.",
                "Fewer things than the others bring, and it takes twice as long. But such things!"},
    .offer = "Bags packed. Fewer flags this time. Does the rescuer wish to fund an expedition?",
    .hires = "Go exploring for me!",
    .paid = {"Funded! Shall bring back something special, and, if possible, myself."},
    .tooPoor = {"Diary: expedition called off, for lack of travel expenses.", "Rescuer to return with % Bits."},
    .busy = {"Am not here. Am far away, in great danger. Expect to be back in %."},
    .back = "Returned! Fell into only two things. Behold the finds!"};

// ---- Bygev is large and calm, and says no more than fits into one breath ----------------------------------------------

constexpr Who bygev{126, "d100_idle_NPC"};

const Lines aboutRipples{"Watch the water. Now and then it makes rings, and something jumps.",
                         "Tap the rings before they fade. No hook, no bait. What's under them is yours.",
                         "Do it once, here or anywhere. Then come and tell me. I'll be wet."};

Life diver(Actor& body)
{
  Npc me(body, bygev);
  me.shadow(0);
  while (co_await me.tapped()) {
    if (ringsOnTheWater == 2) break;
    if (ringsOnTheWater == 0) {
      ringsOnTheWater = 1;
      co_await me.say<4>("Pffffff. Hello. I come up once an hour. You're lucky.",
                         "Bygev. I dive. Everything that ever fell in is still down there.",
                         "Land folk see the top of the sea and think that's it. Like judging a soup by the lid.",
                         "I'd like to show somebody. But it must be somebody who can look.");
    }
    co_await me.say(aboutRipples);
  }
  auto dives = [whale = Other(me)] {
    PlaySoundFX(snd_Splash);
    whale.play("d100_GoAway", 0.5);
  };
  co_await me.say<4>("Pffffff. Your sleeve is wet. You did it.", "That was only the lid. I'll fetch you the soup.",
                     "There's a pond in Log-In Village. Deeper than they think. Find me there.", dives,
                     "I'll take the short way. Under.");
  co_await me.holdUntil([&body] { return body.frame >= body.sprite->frames - 1; });
  endExpedition(ExpeditionKind::Diving);
  ringsOnTheWater = 4;
  me.look(bygev.picture); // as the news shows him
  me.vanish(); // under water, and not in a column of light
  me.join(Town::Village);
}

const Hireling deepDiver{
    .who = bygev,
    .working = "d100_idle_NPC",
    .quest = ringsOnTheWater,
    .kind = ExpeditionKind::Diving,
    .welcome = {"Pffffff. Good pond. It goes down to the sea, if you know the turning.",
                "Pay the fee, and I dive. Fish, mostly. Sometimes things that the fish were keeping.",
                "Come back when I've had time."},
    .offer = "Pffffff. Shall I go down?",
    .hires = "Dive for me!",
    .paid = {"Deep breath. See you."},
    .tooPoor = {"% Bits. You're short. Happens to tides, too."},
    .busy = {"Pffffff. Only up for air. % more."},
    .back = "Pffffff. Hold out your arms. It's cold."};

bool isToBeWon(Quest quest, double lastStep) { return wayHome.isClosed() && quest.isAt(0, lastStep); }

const Cast cast({
    {5, Giver, {room_Boot_Jungle, 530, 510}, fyxdezInJungle, [] { return isToBeWon(woodcutter, 2); }},
    {1, Keeper, Spot::Fyxdez, logger, [] { return woodcutter.hasReached(4); }},
    {7, Giver, {room_Jagged_Rocks, 460, 440}, digging, [] { return isToBeWon(friendOfStones, 0); }},
    {2, Keeper, Spot::Paesfux, quarrier, [] { return friendOfStones.hasReached(1); }},
    {4, Resident, Spot::Staesheth, staesheth, [] { return friendOfStones.isClosed() && save->Stone.Timer <= 0; }},
    {9, Giver, {room_Sizzling_Desert, 790, 560}, stuck, [] { return isToBeWon(stuckInSand, 2); }},
    {3, Keeper, Spot::Gernova, looter, [] { return stuckInSand.hasReached(3); }},
    {68, Giver, {room_Wave_Coast, 700, 815}, diver, [] { return isToBeWon(ringsOnTheWater, 2); }},
    {4, Keeper, Spot::Bygev, deepDiver, [] { return ringsOnTheWater.hasReached(4); }},
});

}
