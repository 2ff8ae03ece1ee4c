// Those who come to Server City after making a scene: a liar, two bad girls, and a hunter who lets something loose.
#include "art/text/writing.h"
#include "data/rooms/town.h"
#include "data/rooms/world.h"
#include "story/patterns.h"
#include "world/wild.h"

using namespace story;
using town::Spot;

namespace {

// These scenes cost a wait when they end without a win, so they don't begin while the creature cannot fight.
Act<> tappedByFighter(Npc& me, const char* otherwise)
{
  bool canFight = false;
  while (!canFight) {
    co_await me.tapped();
    canFight = whyNoBattle().empty();
    if (!canFight) co_await me.say<1>(otherwise);
  }
}

// ---- Krabish has it on good authority; Hezaexpax believes what he reads ---------------------------------------------

constexpr Who krabish{89};
constexpr Speaker hezaexpax{90};
constexpr CoolDown lyingLow{3, 18000};
constexpr int importEmporium = 36;
const Opponent hezaexpax50{.species = 527, .level = 50, .boost = 6, .keepsMusic = true};

const Lines rumours{"This just in: the moon is a lid.",
                    "It's true. A friend of mine has seen the handle.",
                    "And Melthok, in the village? Three Poulnevs in a coat.",
                    "I'm Krabish. I do the news for this part of the sea.",
                    "Nothing ever happens here, so I have to get up very early and make it.",
                    "It does no harm! People like to be told things. Their little faces!",
                    "Last week I said that the tide had been cancelled. Some of them are still waiting.",
                    "But my best one is new today. It has a villain in it.",
                    "The most wanted criminal on the island! Steals eggs! Pushes over old ladies' houses!",
                    "Reward: one million Bits. I thought of the figure myself.",
                    "I needed a description, so I put down the first person I saw.",
                    "About so high. Travels with one {creature}.",
                    "Answers to the name of {name}.",
                    "Oh. Oh, how funny.",
                    "Don't worry, nobody ever acts on these things. I only told the one bounty hunter.",
                    "Is it me, or has it got darker just above us?"};
const Lines moreRumours{"You're alive! I had already run the obituary. It was very moving.",
                        "I've put things right, you'll be glad to hear. I issued a correction.",
                        "I said that the reward was NOT one million Bits.",
                        "I said that it was two.",
                        "Well, one can't just print the same story again.",
                        "And I added that you had called him a chicken.",
                        "Readers like a bit of poultry.",
                        "He took it very well. He bit through an anchor.",
                        "So if you would just stand a little further from me...",
                        "A bit more. There. Lovely."};

Life rumourMonger(Actor& body)
{
  Npc me(body, krabish);
  Other hunter;
  Outcome outcome;
  while (!outcome.isWon && !outcome.isLost) {
    co_await tappedByFighter(
        me, "I have such news for you! But your creature must be fit to fight when you hear it. No reason.");
    me.expect(hezaexpax50);
    const Lines& news = falseNews == 0 ? rumours : moreRumours;
    falseNews = 2;
    co_await me.say(news);
    hunter = me.bring(45.5, 78, -6, "d527_angry", facingLeft);
    hunter.look("d527_angry", 0.15);
    hunter.appear();
    shake(3, 12);
    co_await me.steps(20);
    co_await me.say<2>(
        hezaexpax("Stand still in the name of the reward! I am Hezaexpax, and I have read ALL about you!"),
        hezaexpax("Egg thief! Pusher of houses! Prepare to be crushed and handed in!"));
    outcome = co_await me.battle(hezaexpax50);
  }
  if (outcome.isLost) {
    lyingLow.begin();
    hunter.look("d527_idle");
    co_await me.say<1>(
        "Well, you two have a lot to talk about. I'll be back in ten minutes or so, when it has blown over.");
    co_await me.leave();
    co_await me.say<1>(Pose{"d527_angry", 0.15, hunter},
                       hezaexpax("Justice is done! Now, about my million... Hello? Where has the press gone?"));
  } else {
    co_await me.say<6>(
        Pose{"d527_lose", 0.15, hunter}, hezaexpax("Beaten. By a common criminal. Go on, then, steal my eggs."),
        hezaexpax("You are helping me up. Why are you helping me up?"), Pose{"d527_angry", 0.15, hunter},
        hezaexpax(
            "You have never pushed over a house? Then the article... And the moon? I have been AVOIDING the moon!"),
        hezaexpax("He makes it all up. About everybody. There is no reward, is there?"),
        hezaexpax("Oh, but there is going to be a payment."),
        "This just in: local reporter goes too far, moves to Server City very suddenly.");
    join(me, falseNews, {.step = 4});
    co_await me.arrival();
    co_await me.say<1>(hezaexpax("Come back, you liar! I'll give you a headline! I'll give you a whole SUPPLEMENT!"));
  }
  hunter.leave();
}

const Shopkeeper krabishInCity{
    .who = krabish,
    .quest = falseNews,
    .store = importEmporium,
    .welcome = {
        "Shh! Is he with you? Large, yellow, beak moves when he reads?",
        "Please don't tell Hezaexpax where I am. I have told him that I'm dead, but he has stopped believing things.",
        "I've given up the news, {name}. That's the truth. It feels very odd in the mouth.",
        "One little story, and there were feathers everywhere and somebody nearly got handed in.",
        "I never thought of them as happening TO anybody.", "So now I import things. From far across the sea!",
        "I've been to all the places myself, of course. I wrestled a...",
        "No. No, I haven't. They come in a crate. Do have a look."}};

// ---- Douzjyx and Stainhop are trying to be bad; Pekane is a natural -------------------------------------------------

constexpr Speaker douzjyx{86}, stainhop{92}, pekane{93};
constexpr CoolDown flouncedOff{4, 9000};
const Opponent stainhop99{.species = 107, .level = 99, .boost = 7};

// Either one speaks for both.
Life badGirl(Actor& body)
{
  Npc me(body, stainhop, body.ID == Id(46) ? "d615_idle" : "d107_idle");
  co_await tappedByFighter(me, "We can't be horrible to THAT, it's in no state. Bring a creature that can fight.");
  const Other bird = body.ID == Id(46) ? me : me.other(46), brawler = body.ID == Id(47) ? me : me.other(47);
  const Pose preens{"d615_win", 0.15, bird}, struts{"d107_win", 0.15, brawler}, birdRests{"d615_idle", 0.4, bird},
      brawlerRests{"d107_idle", 0.4, brawler};
  const Duel duel{stainhop99, "No, thanks..."};
  bool accepts = false;
  if (badGirls == 0) {
    badGirls = 1;
    accepts = co_await me.say<14>(
        preens, douzjyx("Ugh. Stainhop, don't look, there's a person."), struts, "I looked. It's wearing LAST YEAR.",
        douzjyx("And look at the {creature}. I had one of those. As a bath mat."),
        "Oh, that's good. That's really nasty. Did you practise?",
        douzjyx("All morning. I mean: no. It just comes to me."),
        "We're bad girls, in case you were wondering. You didn't hear it from me. Well, you did.",
        douzjyx("We're horrible to everybody. It's exhausting."), "Yesterday I didn't hold a door.",
        douzjyx("She went back afterwards, but the damage was done."), brawlerRests,
        "You said that you wouldn't TELL that part.", birdRests,
        douzjyx("Anyway. This is our savanna, and you're making it look cheap."),
        douzjyx("So either you leave, or Stainhop rearranges you."), douzjyx("She's level 99. I do her nails."),
        Pose{"d107_angry", 0.15, brawler}, "They're very good nails. Want to see them close up?", duel);
  } else
    accepts = co_await me.say<4>(preens, douzjyx("Oh look, it's back. And it hasn't changed. In either sense."), struts,
                                 "I've told everybody about you. I had to make most of it up.", birdRests,
                                 douzjyx("Shall we be horrible again?"), brawlerRests, "Let's. I've warmed up.", duel);
  Outcome outcome;
  if (accepts) {
    badGirls = 2;
    co_await me.say<6>(
        douzjyx("It said yes. Stainhop, it said YES. They never say yes."), Pose{"d615_gossip", 0.15, bird},
        Pose{"d107_gossip", 0.15, brawler}, "(What do we do? Is there a next part?)",
        douzjyx("(You hit it, I think. I stand here and look bored.)"), "(What if I hurt it?)",
        douzjyx("(Then we send flowers. Anonymously.)"), birdRests, brawlerRests, "Ahem. You are SO finished.");
    outcome = co_await me.battle(stainhop99);
  } else
    co_await me.say<4>(birdRests, brawlerRests, douzjyx("That's right. Run along."), "Was that it? Did we win?",
                       douzjyx("We won. Now we flounce off for five minutes. Chin up."), "I love the flouncing.");
  if (outcome.isLost)
    co_await me.say<2>(preens, douzjyx("Well, of course she won. Come, Stainhop, we'll be elsewhere for five minutes."),
                       struts, "Not worth our time. (Put some ice on that. And do guard, next time.)");
  if (outcome.isWon) {
    co_await me.say<15>(Pose{"d107_lose", 0.4, brawler},
                        douzjyx("Stainhop? Get up. This isn't the part where you lie down."), "I think it is, Douz.",
                        douzjyx("But we can't LOSE. We were so unpleasant!"), douzjyx("She said that it always works!"),
                        brawlerRests, "We'd better tell it. I can't keep a secret lying down. Or standing up.",
                        douzjyx("We're not really bad. I cry at weddings. I cry at wedding CAKES."),
                        "We only wanted people to look at us the way they look at Pekane.",
                        douzjyx("She's perfect. She has a halo. She had it FITTED."),
                        "And she took us aside, us, and said that if we were nasty enough we'd be respected.",
                        douzjyx("We've been at it since spring, and now nobody speaks to us at all."),
                        "Except Pekane. She gets all our invitations now, so she tells us what the parties were like.",
                        "...Huh.", douzjyx("We're sorry, {name}. Your {creature} is lovely. I never had a bath mat."),
                        "She's at Wave Coast most days, being looked at. You didn't hear it from me.",
                        douzjyx("Come on. We need to go and have a think. I'll do your nails."));
    badGirls = 4;
  } else flouncedOff.begin();
  bird.leave();
  brawler.leave();
}

Life idol(Actor& body)
{
  Npc me(body, pekane, "d618_win", 0.15);
  constexpr Pose radiant{"d618_win", 0.15}, poised{"d618_idle", 0.4}, spiteful{"d618_angry", 0.15};
  co_await me.tapped();
  badGirls = 5;
  co_await me.say<14>(
      radiant, "Yes, it's really me. You may have a moment.", poised,
      "Douzjyx and Stainhop? Those poor things. I hear that they've become quite impossible.",
      "Such a shame. They used to be so popular.", "More popular than me, some said. One or two. I have their names.",
      radiant, "The bird has taste, you see, and the big one is funny. It was terribly unfair.", poised,
      "So I gave them a little advice.", "I only said: be cruel, darlings, it's what everybody admires.", radiant,
      "And they wrote it DOWN.", poised,
      "Three months, and they haven't a friend left. I didn't have to lift a feather.",
      "I can tell you this because nobody would believe you. Look at you, and look at me.", radiant,
      "It's the halo that does it.", spiteful, "Those two ninnies will go on snarling at strangers until they're old.",
      "And they'll thank me for it!", poised, "Why do you keep looking over my shoulder?");
  const Other bird = me.bring(46, 66, 14, "d615_idle", facingLeft),
              brawler = me.bring(47, 136, 0, "d107_angry", facingLeft);
  brawler.look("d107_angry", 0.15);
  bird.appear();
  brawler.appear();
  pan(me.x() + 66, me.y() - 30);
  co_await me.steps(25);
  co_await me.say<8>(
      stainhop("NINNIES? I heard that! For once I heard something first-hand!"), Pose{"d107_idle", 0.4, brawler},
      douzjyx("You did it on purpose. I lent you my good comb."), spiteful, "Oh, how tiresome. Yes. On purpose.",
      poised, "You should be flattered. I don't ruin just anybody.", stainhop("We were horrible to a BABY for you!"),
      douzjyx("We only wanted to be like you."), radiant,
      "And that's the joke, darling. You could be as nasty as you liked, and you'd still be nice underneath.", poised,
      "Now I've wasted nearly four minutes of this light. Goodbye.");
  co_await me.leave();
  co_await me.say<2>(Pose{"d107_angry", 0.15, brawler},
                     stainhop("She LEFT? I hadn't got to the shouting! Come back here and be shouted at!"),
                     douzjyx("Stainhop! Not the face! Well... not the whole face!"));
  co_await brawler.leave();
  me.speakAs(douzjyx);
  co_await me.say<4>(
      "She'll be all right. Stainhop, I mean.",
      "'Nice underneath.' She meant it to hurt, and it's the best thing that anybody has said to me all year.",
      "I'm sorry for the trouble, {name}. Without you we'd never have seen through her.",
      "I'm good at making people look wonderful. I think that I'll do that instead, in Server City.");
  bird.leave();
  me.look("d615_idle"); // the one who joins
  join(me, badGirls, {.step = 6});
}

Act<> offerLooks(Npc& me)
{
  bool wants = co_await me.say<1>("Well, darling? Is somebody ready for a change of look?",
                                  Choice{"Enter Skin Salon", "Maybe later..."});
  if (!wants) co_return;
  co_await me.say<1>("Into the chair, {pet}. You are going to be FABULOUS.");
  co_await me.visit(room_Skin_Selection);
}

bool knowsTheCity() { return holyRod.isClosed() && infinityTower.isClosed() && save->EnemiesDefeated >= 1000; }

Act<> fret(Npc& me)
{
  const char* first =
      !holyRod.isClosed() ? "First we should have Krioxwina here, for a blessing. He is in Link Ruins, missing his rod."
      : !infinityTower.isClosed() ? "First show me that you can beat Hutell, just west of here. Then I'd dare to ask."
                                  : "First win 1,000 fights, darling. It's {wins}, I hear. Then I'd dare to ask.";
  co_await me.say<2>("I have a favour to ask, about Stainhop, but it's too dangerous as you are.", first);
  co_await offerLooks(me);
}

const Talker douzjyxInSalon{
    .who = {douzjyx},
    .talks = {
        firstTalk(
            badGirls,
            {"{name}! Come here, let me be nice to you. I've got such a lot saved up.",
             "Thank you, darling. Truly. I said good morning to ten people today, and nine said it back.",
             "And this is the Skin Salon!",
             "A skin gives a creature a whole new look. Some even change the way it fights; confidence does that.",
             "I can only fit the ones that you have unlocked. People out on the island give them, for favours and "
             "duels.",
             "So go and be lovely to strangers, and then come and sit in my chair."}),
        hint(bossesReturn, 18, 19, knowsTheCity,
             {"{name}, I need a favour, and it isn't about feathers.",
              "It's Stainhop. She has missed two appointments. She has NEVER missed her nails.",
              "She heard something about those Boss creatures, and you know how she is. She had to go and get the "
              "details.",
              "Hutell saw her go. Well, he counted her.",
              "She went into a D-Dungeon called Fossil Domain, in Drive Savanna. Three days ago.",
              "She's level 99, I keep telling myself. But she does stop to chat.",
              "Please go to the top of it and bring her back. She's my only ninny."}),
        {.when = [] { return bossesReturn.isAt(18); }, .lines = {}, .goesOn = fret},
        service(offerLooks)}};

// ---- Thioplire files a report on everything -------------------------------------------------------------------------

constexpr Who thioplire{98};
constexpr int mechaPlant = 13;

obj_Vekk_HUNT& letGlitchLoose(double x, double y)
{
  if (auto* spawner = oldest<obj_Wild_ItemCreator>()) spawner->HaveGlitch = true;
  auto& glitch = create<obj_Vekk_HUNT>(x, y);
  glitch.IniType = obj_Vekk_HUNT::glitch;
  glitch.ini = 253;
  glitch.iniLv = 70;
  glitch.CaptureLevel = 10000;
  glitch.appear();
  return glitch;
}

Life glitchHunter(Actor& body)
{
  Npc me(body, thioplire);
  co_await me.tapped();
  firstGlitch = 2;
  const Ref<obj_Vekk_HUNT> glitch(letGlitchLoose(me.x() - 100, me.y() + 14));
  glitch->standsGuard = true; // while it is talked about, and before it is noticed
  auto noticesIt = [self = Other(me)] {
    self.faceLeft();
    shake(4, 15);
  };
  co_await me.say<14>(
      "Halt. Thioplire, Data Safety. This area is perfectly safe, and I must ask you to leave it.",
      "I have in this container one glitch, the first ever taken alive.",
      "The container is rated for nine hours. It has now been... let me see. I wrote it on the lid.",
      "The lid is over there. That is irregular.", noticesIt, "For the record: that is a glitch.",
      "Broken data, heaped up until it thinks that it is somebody. It can take any shape, and any element.",
      "Item: it is as tough as whoever it copies.", "Item: whatever it touches falls ill. Item: no net will hold it.",
      "Item: they multiply. By this evening there will be one on any map that you care to name.",
      "My report will state that it was nobody's fault, and that his name was Thioplire.",
      "I cannot catch them all. But I can do what the service does best: pay somebody else.",
      "There will be a bounty on every glitch that you defeat.",
      "I am opening an office in Server City. Claims in person, please.",
      "You may begin with that one. I would stay, but I have a form to fill in.");
  if (glitch) glitch->standsGuard = false;
  join(me, firstGlitch, {.step = 3});
}

Act<> payBounty(Npc& me)
{
  const std::string count = "Glitches defeated since your last claim: " + std::to_string(save->GlitchesDerrotados) +
                            ". I have checked it against the stains.";
  const std::string sum = art::grouped(long(save->RecompensaGlitch)) + " Bits!";
  co_await me.say<4>("Good day, claimant. One moment.", count,
                     "The service is therefore obliged to pay you, and does so with a stamp:", sum);
  me.earn(int(std::exchange(save->RecompensaGlitch, 0)));
  save->GlitchesDerrotados = 0;
  co_await me.say<1>("The island thanks you. That is a printed phrase, but I have underlined it.");
}

const Talker thioplireInOffice{
    .who = thioplire,
    .talks = {firstTalk(firstGlitch,
                        {"Welcome to the Glitch Bounty Office, Server City branch. There are no other branches.",
                         "The procedure is as follows. You defeat a glitch.",
                         "I find out. Never mind how; there is a form.",
                         "For each one I set aside 2,000 Bits, times its stage of evolution.",
                         "You come here and are paid. No receipt is needed.",
                         "I did ask for receipts at first, but they kept biting the clerk."}),
              hint(stuckInALoop, 0, 1,
                   [] { return save->PlayerLv >= 60 && save->MapUnlocked[mechaPlant] && underYourFeet.isClosed(); },
                   {"Off the record, {name}. I have never said that before. Is one supposed to whisper?",
                    "Have you heard of Stiogost? A great scientist. Terrible at paperwork.",
                    "He went looking for parts for a device that resets the formatting of data. He has not come back.",
                    "Now I am picking up a signal from under the old machines of Mecha Plant.",
                    "It is the same four seconds, over and over. It begins with 'Oops'.",
                    "It comes from the top of a D-Dungeon called Mechanical Domain.",
                    "There is no bounty. I should just like to close his file the right way. Would you look?"}),
              {.when = [] { return save->GlitchesDerrotados > 0; }, .lines = {}, .goesOn = payBounty}},
    .smallTalk = {{"Claims outstanding: none.",
                   "Glitches outstanding: I would rather not say. They turn up on any map where creatures are hunted.",
                   "Defeat some, come back, and I will be delighted, within the regulations."}}};

bool areLoitering() { return cityCounts(6) && badGirls.isAt(0, 2) && flouncedOff.isOver(); }

const Cast cast({
    {45,
     Giver,
     {room_Net_Ocean, 710, 500},
     rumourMonger,
     [] { return cityCounts(2) && falseNews.isAt(0, 2) && lyingLow.isOver(); },
     awaited},
    {53, Resident, Spot::Krabish, krabishInCity, from(falseNews, 4)},
    {46, Giver, {room_Drive_Savanna, 450, 676}, badGirl, areLoitering, awaited},
    {47, Giver, {room_Drive_Savanna, 522, 678, facingLeft}, badGirl, areLoitering, awaited},
    {48, Giver, {room_Wave_Coast, 770, 640}, idol, during(badGirls, 4, 5)},
    {54, Resident, Spot::Douzjyx, douzjyxInSalon, from(badGirls, 6)},
    {52, Giver, {room_Mecha_Plant, 490, 620}, glitchHunter, [] { return cityCounts(10) && firstGlitch.isAt(0, 2); }},
    {58, Resident, Spot::Thioplire, thioplireInOffice, from(firstGlitch, 3)},
});

}
