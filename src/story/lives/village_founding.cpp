// The first shops of Log-In Village, and those who come to keep them.
#include "data/rooms/world.h"
#include "data/sounds/battle.h"
#include "frame/clock.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "story/patterns.h"

using namespace story;
using town::Building;
using town::Spot;

namespace {

constexpr int vekkWood = 180, vekkHardwood = 181;
constexpr int toolStore = 7, cardboardCorner = 8, taswanesField = 9, wysjaxsField = 10, fruitStand = 11;

// ---- Taswane is the sensible sister, Wysjax the small one; Keakrop would like to be feared --------------------------

constexpr Speaker taswane{18}, wysjax{19}, keakrop{21};
constexpr Goods fencePosts{5, vekkWood};
const Opponent keakrop10{.species = 19, .level = 10, .boost = 3};

const Lines lookForHer{"She went towards Boot Jungle. The trolley goes there from Village of Origins.",
                       "Her name is Wysjax. She is round and green, and she thinks that everybody is her friend."};

Life worriedSister(Actor& body)
{
  Npc me(body, taswane, "d246_sad");
  while (co_await me.tapped()) {
    if (twoSisters == 0) {
      twoSisters = 1;
      co_await me.say<5>("Wysjax? Wysjax! If you are hiding, you have won, and you can come out now!",
                         Pose{"d246_idle"}, "Oh. I'm sorry. You are much too tall to be my sister.",
                         "I turned round for one moment, to fold a napkin. One napkin!",
                         "She saw a butterfly. She always sees a butterfly.",
                         "I must stay here in case she comes back. Would you look for her? Please?", lookForHer);
    } else co_await me.say(lookForHer);
    me.look("d246_sad");
  }
}

Life bulliedSister(Actor& body)
{
  Npc me(body, keakrop, "d241_sad");
  me.faceLeft();
  const Other bully = me.bring(19, -42, -2, "d19_angry");
  bully.look("d19_angry", 0.15);
  while (co_await me.tapped()) {
    me.expect(keakrop10);
    if (twoSisters == 1) {
      twoSisters = 2;
      co_await me.say<5>("I said, tremble! I am Keakrop, Terror of the Undergrowth!",
                         "This is my path. It costs one lunch to pass, and you have brought no lunch.",
                         wysjax("I had one, but I gave it to the butterfly..."),
                         "Then you stay until you have trembled properly. That was only a wobble.",
                         "And who is this? Another one without a lunch?");
    }
    const Said plea = twoSisters == 2 ? wysjax("I want my sister. This isn't a fun game any more.")
                                      : keakrop("Back again? Good. Watch this, little one: THAT is how one trembles.");
    if (!co_await me.say<1>(plea, Choice{"Face Keakrop (Lv. 10)?", "Sorry, I can't help now..."})) {
      co_await me.say<1>("That's right, run! Did you see that? I made somebody run!");
      continue;
    }
    if (!whyNoBattle().empty()) {
      tell("Not now", whyNoBattle());
      continue;
    }
    twoSisters = 3;
    co_await me.say<2>("You want to fight? Me? Nobody has ever... I mean: ha!", "Prepare to be terrorised!");
    Outcome outcome = co_await me.battle(keakrop10);
    if (outcome.isWon) break;
    if (outcome.isLost)
      co_await me.say<2>("I won? I won! Terror of the Undergrowth, and now of you!",
                         "Go home and train. And learn to guard; even I guard.");
  }
  bully.look("d19_run", 0.6);
  co_await bully.walkBy(-70, -8, 5);
  bully.leave();
  const Other sister = me.bring(3, -50, 0, "d246_win");
  sister.look("d246_win", 0.15);
  sister.appear();
  me.look("d241_win", 0.15);
  co_await me.steps(20);
  co_await me.say<7>(
      taswane("Wysjax! I heard the noise from the plains. Are you hurt? Have you eaten?"),
      wysjax("Taswane! I was a prisoner! And then there was a FIGHT!"), Pose{"d246_idle", 0.4, sister},
      Pose{"d241_idle", 0.4}, taswane("Thank you, {name}. I don't like to think how that might have ended."),
      taswane("We can't go on like this. She needs a fence. A fence with a home inside it."),
      taswane("Log-In Village has room? And an elder who sweeps? That sounds very sensible."),
      wysjax("Can the butterfly come?"), taswane("If it wipes its feet. Come and see us there, {name}!"));
  sister.leave();
  join(me, twoSisters,
       {.town = Town::Village, .step = 5, .people = 2, .words = "Taswane and Wysjax join Log-In Village!"});
}

const Lines woodcutterHint{
    taswane("Wood is a job for the beetle with the saw for a nose. If he isn't our neighbour yet, try Boot Jungle."),
    wysjax("Don't rub noses with him!")};
const Request fence{
    .reminder = {taswane("Did you find our 5 VekkWood? It lies about in Modular Forest, and woodcutters bring it.")},
    .offer = {fencePosts, "No", "Yes, give"},
    .declined = {taswane("There is no hurry. 5 VekkWood, whenever you can."), wysjax("There is a LITTLE hurry."),
                 woodcutterHint[0], woodcutterHint[1]},
    .tooFew = {taswane("I'm afraid that is not 5 VekkWood. It would be a very short fence."),
               wysjax("I could get out of that one!"), woodcutterHint[0], woodcutterHint[1]}};

// Either sister speaks for both.
Life farmer(Actor& body)
{
  const int store = body.ID.whole(), sisters = taswanesField + wysjaxsField - store; // their stores have their numbers
  Npc me(body, taswane, store == taswanesField ? "d246_idle" : "d241_idle");
  me.balloon(true);
  while (!meatFarm.isClosed()) {
    co_await me.tapped();
    me.together(me.other(sisters, Resident));
    if (meatFarm == 0) {
      twoSisters.close();
      meatFarm = 1;
      co_await me.say<9>("{name}! We have unpacked. It did not take long; we own a napkin.",
                         wysjax("And I have a BED! It's a bucket!"), "Now we must earn our keep, and I have a plan.",
                         "The soil here is just right for meat.", wysjax("You plant the bone, and then you wait!"),
                         "But a meat farm needs a fence, and we have no wood at all.",
                         wysjax("The fence is for the meat. And a bit for me."), "Could you bring us 5 VekkWood?",
                         wysjax("That's this many! Oh. I haven't got fingers. But it's that many."));
    } else if (meatFarm >= 3) {
      co_await me.say<4>("There. Every post straight, and the first drumsticks are up already.",
                         wysjax("I hit a nail! On the fourth try!"),
                         "Come to us whenever {pet} is hungry. We grow more kinds as the field grows.",
                         wysjax("We're a SHOP!"));
      meatFarm.close();
      becomeVendor(me.other(sisters, Resident), sisters);
    } else {
      if (meatFarm == 1) {
        if (!co_await receive(me, fence)) continue;
        meatFarm = 2;
      }
      co_await me.say<2>("Five, and not a knot among them. Thank you! Now we can build.", wysjax("I get the hammer!"));
      meatFarm = 3;
      PlaySoundFX(snd_stomp);
      co_await build(me, Building::Farm_House);
    }
  }
  becomeVendor(me, store);
}

const Talker keakropByNight{
    .who = {keakrop},
    .smallTalk = {{"Don't look at me like that. I only come at night, when it's calm and nobody needs terrorising.",
                   "Lots of us keep hours. Some wild ones are up only in the dark, and some only by day."}},
    .stays = isNight};

// ---- Paizeth has counted every Bit ----------------------------------------------------------------------------------

constexpr Who paizeth{11};

const Joiner paizethOnTheRoad{
    .who = paizeth,
    .quest = firstStore,
    .lines = {"Nine hundred and ninety-nine... Don't speak, {name}, don't breathe... clink!", Pose{"d36_win", 0.15},
              "That's it! That's the last Bit! Half my life with a pack on my back, and I've saved enough!",
              "A store. With a floor. With shelves that are in the same place every morning!",
              "Do you know what a rucksack does to a pair of wings?",
              "Log-In Village has a corner going cheap. No passing trade, but then nobody passes it by, either.",
              "Come and see me there. Bring your purse; it looks as if it needs the exercise."},
    .joins = {.town = Town::Village, .step = 1}};

const Shopkeeper paizethInStore{
    .who = paizeth,
    .quest = firstStore,
    .store = toolStore,
    .welcome = {"Well? Well? Four walls! I've counted them twice.",
                "It holds ten times what my back did: flasks, brushes, glue! Nets I leave to the shop at your home.",
                "Last night I put a toothbrush on a shelf, and this morning it was STILL THERE.",
                "Tap me again, and have a good long look. Looking is free until further notice."}};

// ---- Traendant would rather be in a box -----------------------------------------------------------------------------

constexpr Who traendant{17};

const Joiner traendantInHiding{
    .who = traendant,
    .quest = shyBuilder,
    .lines = {"Oh! Oh no. You're {name}. I've heard of you. I usually have a box on, for meeting people.",
              "It got wet. Everything gets wet down here. It's a terrible place for somebody who loves cardboard.",
              "I make things, you see. I take one thing, and another thing, and I fold, tuck, glue...",
              "And then I hide it, in case somebody says something.", "You'd like to SEE one? On purpose?",
              "Would other people? Not many people. Is there a place with not many people?", Pose{"d587_win", 0.15},
              "Log-In Village! Hardly anybody! Oh, that sounds lovely. I could have a crafting shop.",
              "I'm going now, before I think about it. Don't watch."},
    .joins = {.town = Town::Village, .step = 1}};

const Founder traendantInVillage{
    .who = traendant,
    .quest = shyBuilder,
    .asked = 2,
    .asks = {"I came! I've said hello to two people and a post.",
             "I wanted to build the whole shop of cardboard, but Melthok explained about weather.",
             "So it needs a frame. 10 VekkWood and 3 VekkHardwood, if that isn't forward of me.",
             "The woodcutter's expeditions bring both. He lives in Boot Jungle until somebody wins him over."},
    .request = {.reminder = {"Sorry. It's only me. I wondered about the 10 VekkWood and 3 VekkHardwood?"},
                .offer = {{{10, vekkWood}, {3, vekkHardwood}},
                          "No",
                          "Yes, give 10 VekkWood ({180}/10) - 3 VekkHardwood ({181}/3)"},
                .declined = {"No, of course. Sorry for asking.",
                             "It's 10 VekkWood and 3 VekkHardwood, from the woodcutter's expeditions. Sorry."},
                .tooFew = {"I've measured twice, and it comes out short both times.",
                           "It's 10 VekkWood and 3 VekkHardwood, from the woodcutter's expeditions. Sorry."}},
    .thanks = {Pose{"d587_win", 0.15}, "Oh, it's beautiful! It's almost as good as cardboard!",
               "Thank you. Nobody has ever carried anything for me.", "Now shut your eyes. Fold... tuck... glue..."},
    .building = Building::Crafting_House01,
    .opening = {"There. That's my shop. You may say something, if it's nice.",
                "You bring two kinds of things, enough of each, and I make a new one out of them.",
                "It's funny. Behind a counter I'm not shy at all. It's like a box with one side open!",
                "Well, come on! Tap me, and let's make something!"},
    .store = cardboardCorner,
    .isUrgent = true};

// ---- Sotrant believes in fruit; the fruit has doubts ----------------------------------------------------------------

constexpr Who sotrant{20}, braivlek{56};
constexpr Pose fuming{"d79_angry", 0.15}, calm{"d79_idle", 0.4};
constexpr int allMet = 4;

const char* lastSeen()
{
  return runawayFruit == 1   ? "The first one bolted towards Village of Origins, the south of it. Go!"
         : runawayFruit == 2 ? "One was seen in the north of Boot Jungle, ripening at people. Go!"
                             : "The last is hiding in Palette Amazon, among all those colours. Go!";
}

Life fruitSeller(Actor& body)
{
  Npc me(body, sotrant.speaker, runawayFruit == 0 ? fuming.picture : calm.picture, runawayFruit == 0 ? 0.15 : 0.4);
  while (co_await me.tapped()) {
    if (runawayFruit == 0) {
      runawayFruit = 1;
      co_await me.say<9>(fuming, "Gone! My whole stock! Up and GONE!", "Three prize fruits. The finest I ever picked.",
                         "Firm, glossy, and they could whistle. You don't get that from a tin.",
                         "I turn round to polish a price tag, and they walk off. On their own stalks!", calm,
                         "You there. You look as if you eat too few greens, so you owe the trade something.",
                         "Find all three, and send them back to me.", fuming,
                         "Don't listen to anything they say. Fruit will say anything.", lastSeen(), calm,
                         "And don't bruise them.");
      continue;
    }
    bool hasMetAll = runawayFruit == allMet;
    const Choice report{hasMetAll ? "Yes, but things went not exactly how expected..." : "Yes... For sure!",
                        "Not yet..."};
    bool claims = co_await me.say<1>(calm, "Well? Have you found my three fruits?", report);
    if (claims && hasMetAll) break;
    co_await me.say<2>(fuming,
                       claims ? "Don't you try that on me. I can tell an unripe story by the smell. All THREE."
                              : "Then why are you standing here? They are going soft by the minute!",
                       hasMetAll ? "Well, come back when you can look me in the petals." : lastSeen());
    me.look(calm.picture, calm.speed);
  }
  co_await me.say<17>(
      "Not as expected. I see. Go on.", "You found them. Good. All three. Good. And then you...", fuming,
      "LET THEM GO?", "Do you know what I paid for that basket? It had a LID!",
      "Captive! They said CAPTIVE? I kept them cool and dry! I turned them twice a day!", "I read to them!",
      "They are not fruit? Of course they are fruit! They are red and they grow on a stalk!",
      "So do I? That is entirely different! I am GREEN!", "One of them has a mother? What sort of fruit has a...",
      "Writes to her every week, you say.", calm, "So that is what the stamps were for.",
      "I did think it odd that they screamed when I showed them the jam jars.",
      "Well. I have been a turnip, and there is no more to be said.",
      "From now on I sell only fruit that has nothing to say for itself.",
      "A plain stand, somewhere quiet, where the people look pale and need it.",
      "Log-In Village, eh? I've seen that elder. Not a vitamin in him.",
      "Find me there. Don't thank me, and I won't thank you.");
  join(me, runawayFruit, {.town = Town::Village, .step = 5});
}

Script runaway(Lines lines)
{
  return [lines = std::move(lines)](Actor& body) -> Life {
    Npc me(body, braivlek);
    co_await me.tapped();
    co_await me.say(lines);
    runawayFruit = runawayFruit + 1;
    me.leave();
  };
}

const Script firstRunaway = runaway({"I am a flower. I am an ordinary flower, and I have always stood here.",
                                     Pose{"d593_angry", 0.2}, "She sent you, didn't she? You smell of price tags!",
                                     "You'll never take me! Nor my brother, who is not in the north of Boot Jungle!"});
const Script secondRunaway =
    runaway({Pose{"d593_sad", 0.2}, "Oh. You found me. My sister told you where I wasn't, I suppose.",
             "I won't run. I have only the one stalk, and it's tired.",
             "But please don't take me back. It's so dark under that lid.",
             "Every morning she squeezes us, and says 'Friday'.", Pose{"d593_idle", 0.4},
             "You aren't grabbing me. Is that on purpose? Then talk to our eldest. She is good at explaining.",
             "She is in the south of Palette Amazon, past Dina Plains. I'll just... go, shall I? Thank you!"});
const Script thirdRunaway =
    runaway({"So you are the one who doesn't grab. Good. Let us clear something up.", "We are not fruit.",
             "We are Braivleks. We were having a nap in the sun, and we woke up in a basket with a price on us.",
             "We told her. She said that it was a sign of freshness.", Pose{"d593_angry", 0.2},
             "Three weeks she kept us! I have a mother! I have a library book!", Pose{"d593_idle", 0.4},
             "I don't think that she is wicked. She just loves fruit so much that she sees it everywhere.",
             "You will let us go? All three?", Pose{"d593_win", 0.15},
             "Then you are the first sensible thing on legs that I have met.",
             "Tell her, please; she is in Dina Plains. Stand well back when you do."});

const Shopkeeper sotrantAtStand{
    .who = sotrant,
    .quest = runawayFruit,
    .store = fruitStand,
    .welcome = {"Oh, it's you. Yes, this is the stand. No, none of it talks. I asked each one.",
                "The customers, now, THEY talk. 'Is it ripe?' 'Is it local?' 'Have you anything in a pie?'",
                "One of them squeezed a banana. I squeezed him. He didn't care for it either.",
                "But they come back. The elder has some colour in his wings already.",
                "I suppose that it's a living. I suppose that I like it. That is not to get about.",
                "Now buy something or move along. You are standing in the melons' light."}};

const Cast cast({
    {3, Giver, {room_DinaPlains, 640, 420}, worriedSister, [] { return wayHome.isClosed() && twoSisters.isAt(0, 3); }},
    {3.5, Giver, {room_Boot_Jungle, 750, 590}, bulliedSister, [] { return twoSisters.isAt(1, 3); }},
    {9, Resident, Spot::Taswane, farmer, [] { return twoSisters.hasReached(5); }},
    {10, Resident, Spot::Wysjax, farmer, [] { return twoSisters.hasReached(5); }},
    {5, Resident, Spot::Keakrop, keakropByNight, [] { return save->NPC_count >= 2 && isNight(); }},

    {4, Giver, {room_DinaPlains, 790, 420}, paizethOnTheRoad, [] { return wayHome.isClosed() && firstStore.isAt(0); }},
    {7, Resident, Spot::Paizeth, paizethInStore, [] { return firstStore.hasReached(1); }},

    {6, Giver, {room_Sewer_Road, 710, 610}, traendantInHiding, [] { return wayHome.isClosed() && shyBuilder.isAt(0); }},
    {8, Resident, Spot::Traendant, traendantInVillage, [] { return shyBuilder.hasReached(1); }},

    {8,
     Giver,
     {room_DinaPlains, 530, 310},
     fruitSeller,
     [] { return wayHome.isClosed() && runawayFruit.isAt(0, allMet); }},
    {8.1, Giver, {room_Village_Origins, 760, 740}, firstRunaway, [] { return runawayFruit.isAt(1); }},
    {8.2, Giver, {room_Boot_Jungle, 440, 270}, secondRunaway, [] { return runawayFruit.isAt(2); }},
    {8.3, Giver, {room_Palette_Amazon, 800, 840}, thirdRunaway, [] { return runawayFruit.isAt(3); }},
    {15, Resident, Spot::Sotrant, sotrantAtStand, [] { return runawayFruit.hasReached(5); }},
});

}
