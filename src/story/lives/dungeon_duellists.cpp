// Three errands that begin on a map, and end with a duel on top of a dungeon.
#include "data/rooms/world.h"
#include "story/bosses.h"
#include "story/dungeon_lord.h"

using namespace story;

namespace {

constexpr const char* nothingForNow = "I don't want anything for now...";

// ---- Haezrire is made of the blades that he has won, and learns to do with one ----------------------------------------

constexpr int HunterMet = 1, HunterBeaten = 2, HunterChallenged = 3, darkAreaEntered = 24;
constexpr Speaker hunter{140};
constexpr Pose onGuard{"d653_idle", 0.4}, swings{"d653_atk01", 0.6};
constexpr Goods oneBlade{1, 576};

Life hunterSetsOut(Actor& body)
{
  Npc me(body, hunter, onGuard.picture);
  co_await me.tapped();
  co_await me.say<3>(
      "You opened the Dark Area. I felt it in my left elbow, which was once an ogre's axe. They are all waking.",
      "Where ogres walk, nothing is left taller than a spoon. I am Haezrire. I have four hundred blades, all won.",
      swings, "They are gathering on Magma Mountain. I shall meet them there, if it costs me every one!");
  ogreHunter = HunterMet;
  me.leave();
}

Life hunterInTheAshes(Actor& body)
{
  Npc me(body, hunter, "d653_lose");
  co_await me.tapped();
  co_await me.say<9>(
      "Do not step on that. It is my shoulder.",
      "Four hundred blades. And while I was choosing the right one, an ogre hit me with a tree.",
      "He had only the one tree. He did not have to think about it at all.", onGuard,
      "I have been lying here, considering that tree.", swings,
      "Up! They have gone to ground, and I know where. I shall follow them to the very top!", onGuard,
      "It is called Ogre Domain. One hundred floors, and each worse tempered than the last.",
      "I shall drop a few blades on every stair. We shall see what arrives.",
      "Follow me when {pet} is at its strongest. Bring medicine, and hours: whoever breaks off begins at the bottom.",
      "There: I have scratched it on your map of the island. Forgive the hole.");
  ogreHunter = HunterBeaten;
  me.leave();
}

const std::vector<Lines> sayings = {
    {"Whoever carries a blade for every foe arrives too tired for the first.", "Pack less. Eat before you climb."},
    {"A young warrior asked me how to win without ever being hit.", "I hit him.",
     "He guards very well now. Guard, Keplar; it is cheaper than medicine."},
    {"I remember every foe that I beat, and have learned nothing from any of them.", "I think of the tree daily."}};
constexpr Choice duelOrWords{"I seek a new duel - Face Haezrire: One-Blade Mode (Lv. 100).",
                             "I seek some words of an old warrior."};
constexpr Pose keepsWatch{"d687_idle", 0.4};

const Challenge hunterChanged{
    {"Lower your guard. Yes, green, and horned. It is Haezrire all the same.",
     "I dropped the last blade but one on the ninetieth floor. By then I was thinking like them, and it showed.",
     "Ogres heed nobody but a bigger ogre. So I have become one, and I have told them all to stay indoors.",
     "It holds as long as I stand here. I shall therefore stand here always. It is lighter work than the blades were.",
     "The danger is over, then, and you knew it by the quiet. Why have you climbed a hundred floors?"},
    {"I want to prove I am worthy by challenging you - Face Haezrire: One-Blade Mode (Lv. 100).", nothingForNow}};

Act<Outcome> proveWorth(Npc& me, const DungeonLord& lord)
{
  bool isAccepted = co_await challenge(me, hunterChanged);
  if (!isAccepted) co_return Outcome{};
  ogreHunter = HunterChallenged;
  Outcome outcome = co_await lord.fight(me, lord.foe);
  if (outcome.isWon) co_await lord.concede(me);
  co_return outcome;
}

const DungeonLord haezrire{
    .who = {139, keepsWatch.picture},
    .foe = bosses::haezrire,
    .hasStory = during(ogreHunter, HunterBeaten, HunterBeaten),
    .story = proveWorth,
    .greeting = {{"I heard you on the fortieth floor. The ogres have been complaining ever since.",
                  "I have one blade and a few sayings. Which have you come for?"},
                 duelOrWords,
                 sayings},
    .again = {{"The blade, or a saying? Both are short."}, duelOrWords, sayings},
    .afterLoss = {{"You are standing again. That is the whole art; the rest is ironmongery.",
                   "See to {pet}'s wounds. Then, if you wish, once more."},
                  {"Face Haezrire: One-Blade Mode (Lv. 100)!", "No, thanks..."}},
    .accepted = {"Good. It is the only reason that is worth the stairs.",
                 "Once I would have asked which weapon you preferred to lose to. It took most of an afternoon.",
                 "Now there is one. You will not see it; nobody has. And long flurries only make it keener.",
                 Pose{"d687_roar", 0.15}, "Come, then! All that you have, against all that I have left!"},
    .keplarLost = {"Enough. Lie still a moment; the floor is good for thinking.",
                   "You saw the third cut coming. On the first floor you would not have seen the first.",
                   "That is what the stairs are for. Train {pet} further, above all in health: I take long to fell.",
                   "Come at any hour. I shall not have stepped out."},
    .keplarWon =
        {Pose{"d687_sad", 0.15}, "Hah. There was no gap. I looked for one between you and {pet}, to put the blade in.",
         keepsWatch, "You think, {name}, and it has already moved. It tires, and you have already seen.",
         "I needed four hundred blades to learn that one is enough. You knew it from the egg.",
         "I am beaten, and proud to have been there. The winner takes the loser's weapon: that is my own rule."},
    .prize = oneBlade,
    .withPrize = {"The One-Blade. It has the force of all the others in it, so mind where {pet} puts it down.",
                  "Draw it for somebody, never merely against somebody.",
                  "I stay, and keep the ogres in. Do not fret: whatever I pick up next will be the one blade."}};

// ---- Bruzjoufax cannot leave a sentence alone, and Mekix hardly begins one --------------------------------------------

constexpr int LetterTaken = 1, LetterRead = 2, SuitorGone = 3, MeetingTold = 4, LadyBeaten = 5;
constexpr Pose withLetter{"d108_idle_letter", 0.3}, emptyHanded{"d108_idle", 0.4};

Act<> askForDelivery(Npc& me)
{
  bool isOffered = co_await me.say<10>(
      "Mmf! Oh. {name}, the Keplar. I was just airing this envelope. Strike that. I was loitering.",
      "Bruzjoufax. I have broken a heart in every fight of my life. It is the cannon; I hardly come into it.",
      "And now, at my age, with the plush coming off my ears, it has happened to me.",
      "Her name is Mekix. She is tall and silent, and things wilt as she goes by. Strike \"wilt\". They bow.",
      "They say that she is all darkness. They say that she smells of old leaves.",
      "But I saw her once, at night, propping up a seedling that nobody else would have noticed.",
      "So I have written her a few lines. It took eleven years. This is the six hundredth draft.",
      "Each morning I carry it as far as this spot.",
      "Then I imagine her looking at me, and my cannon goes off, and I go home.",
      "It is a good system. Strike that. It is no life at all.",
      Choice{"Offer to deliver the letter.", "Better leave him alone..."});
  if (!isOffered) co_return;
  loveLetter = LetterTaken;
  co_await me.say<5>("You would? Then take it, quickly, before I see a comma.", emptyHanded,
                     "Do not say who wrote it. I have signed it \"A Friend\". It was \"A Fiend\" until draft ninety.",
                     "She lives in Hidden Domain, the flowery dungeon beside this forest. On the very last floor.",
                     "I have marked it on your map of the island. With a heart. Strike that; it is a leaf.",
                     "Thank you. There, that one needs no changes.");
}

Life suitor(Actor& body)
{
  Npc me(body, 143);
  while (true) {
    me.look(loveLetter == 0 ? withLetter.picture : emptyHanded.picture, withLetter.speed);
    co_await me.tapped();
    if (loveLetter == LetterRead) break;
    if (loveLetter == 0) co_await askForDelivery(me);
    else
      co_await me.say<3>("Has she read it? No, don't tell me. Strike that. Has she?",
                         "Not yet. Good. Dreadful. I keep thinking of a better word for \"stem\".",
                         "Do take it to her: Hidden Domain, on your map of the island, on the last of its 13 floors.");
  }
  co_await me.say<7>(Pose{"d108_scared", 0.15},
                     "You are back, and you have not got it. She has burnt it. She has had it composted.", emptyHanded,
                     "She READ it? To the end? Even the part with the trellis?",
                     "And she is waiting. For the writer. But that is me.", Pose{"d108_win", 0.15},
                     "She is waiting for ME! Oh, my stuffing!", emptyHanded,
                     "I must prepare some remarks. I shall need a year, two at the... No. Strike that.",
                     "I shall go now, as I am, and say whatever comes out. A first draft!",
                     "Look in on her afterwards, {name}, in Hidden Domain. One of us should know how it went.");
  loveLetter = SuitorGone;
  loveLetter.close();
  me.leave();
}

constexpr Who lady{144};
constexpr Pose sways{lady.picture, 0.4};
constexpr Choice challengeMekix{"Challenge Mekix (Lv. 80).", nothingForNow};

const Lines ladyWaits = {"Do not tell me the name, {name}. I want to see who comes round the corner.",
                         "Go back to the writer, in Modular Forest. Say: she read it. Say: she is waiting.",
                         "I shall be here. Behind the ferns, at first."};

Life ladyReads(Actor& body)
{
  Npc me(body, lady);
  while (co_await me.tapped()) {
    if (loveLetter == LetterTaken) break;
    co_await me.say(ladyWaits);
  }
  co_await me.say<21>(
      "...", "A visitor. You may breathe through your mouth. They all do.",
      "{name}. I have heard of you. The roots talk.", "A letter. For whom? There is only me.",
      Pose{"d633_idle_letter", 0.2}, "Oh.",
      "It is damp at one corner. Somebody has carried this a long way. Or a short way, often.",
      "\"Madam. Dear Madam. Dear Mekix.\" The first two are crossed out.",
      "\"You do not know me, and I have taken great pains over that.\"",
      "\"People say that things die where you pass. I have followed, at a distance, and I have checked.\"",
      "\"They were dying already. You are the only one who stops for them.\"", "...",
      "\"And in spring, wherever you stopped, it is greener than anywhere. Nobody else seems to have looked twice.\"",
      "\"They call it rot. I think it is how one thing is kind to the next.\"",
      "\"I am old and worn, and have been called a cushion. I should be glad to be your trellis.\"",
      "\"You need not answer. I only thought that somebody ought to tell you that you are a sunflower.\"",
      "\"A Friend.\"", "...", "I came up here so that nobody would have to be polite.",
      "I thought that the dark was all there was to see. I had stopped looking, myself.", "Somebody looked twice.",
      "It is dew. I am a plant. We get it.", sways, ladyWaits);
  loveLetter = LetterRead;
  me.leave();
}

const Lines ladyNods = {"{name}. Mind the seedlings."};
const Lines ladyInvites = {"I have more sap than I know what to do with, these days.",
                           "Fight me. It is how I say thank you."};
const Lines howItWent = {"He came.",
                         "I heard him first. Thirteen floors, and a cannon shot on each.",
                         "Then nothing, for an hour. Then an ear, round the corner.",
                         "Bruzjoufax.",
                         "I know him. I have always known him. The grey cat who is behind every tree.",
                         "I thought that he liked trees.",
                         "He used to leave a saucer of water by my path. In dry summers. I thought that it was his.",
                         "He was my only friend, and we had never spoken. It suited us both.",
                         "He stood there. He said: \"Madam.\" He said: \"Strike that.\"",
                         "Then he said nothing for a long time.",
                         "It was very well put.",
                         "So I answered. For about as long.",
                         "...",
                         "I asked about the smell. One has to.",
                         "He said that his nose is a button. It has been sewn on twice. It has never worked.",
                         Pose{"d633_win", 0.15},
                         "I made a noise. He tells me that it was a laugh.",
                         sways,
                         "We looked at the moss. He leaned on me. Or I on him; he did offer to be a trellis.",
                         "When it grew dark he stayed. Most leave then.",
                         "He is coming again on Thursday.",
                         "I have never had a Thursday.",
                         "He has promised me the other five hundred and ninety-nine drafts. One each week.",
                         "That is eleven years. I have worked it out several times.",
                         "Look. There, by my neck. That is a bud."};

Lines oneAfterAnother(std::initializer_list<Lines> talks)
{
  Lines all;
  for (const Lines& talk : talks) all.insert(all.end(), talk.begin(), talk.end());
  return all;
}

const Challenge ladyTells{oneAfterAnother({ladyNods, howItWent, ladyInvites}), challengeMekix};

Act<Outcome> tellOfMeeting(Npc& me, const DungeonLord& lord)
{
  const Challenge& words = ladyTells;
  loveLetter = MeetingTold;
  co_return co_await lord.duel(me, words);
}

const DungeonLord mekix{
    .who = lady,
    .foe = bosses::mekix,
    .hasStory = [] { return loveLetter == SuitorGone; },
    .story = tellOfMeeting,
    .greeting = {oneAfterAnother({ladyNods, ladyInvites}), challengeMekix},
    .again = {{"Still here. You will take root.", "Shall we?"}, challengeMekix},
    .afterLoss = {{"What is cut back grows thicker. Again?"}, challengeMekix},
    .accepted = {"Good.", "Whatever sickens you feeds me. It is not personal.", Pose{"d633_angry", 0.15}, "Wilt."},
    .keplarLost = {"Down. Like leaves.", "You lasted well. Most are mulch by the second minute.",
                   "Water {pet}. Train it. Or bring Light; I am not used to it.",
                   "Come back when it is ready. I do not hurry."},
    .keplarWon = {Pose{"d633_sad", 0.15}, "Oh. I have lost.", "I did not expect that. I was not attending.", sways,
                  "I was wondering whether he likes ferns.", "Next time I shall think of you. You will not enjoy it."},
    .onWin = [] { loveLetter = LadyBeaten; },
    .trade =
        {{.isOpen = [] { return loveLetter >= LadyBeaten; },
          .offer = {"Wait.", "Those. In your bag. Dungeon Charms.",
                    "They are... pretty. I have not needed that word before.",
                    "He brings me something every week. A pebble. A button. Once, by mistake, a shell for the cannon.",
                    "I have given him nothing but mildew.", "Ten of those would make a collar.",
                    "I have no Bits. I have only myself. But I am a plant; one can take a cutting.",
                    "A copy of my data. A Leader, like me. One Baekbax could distil a skill from it.",
                    "Ten charms. It does not hurt. Much."},
          .declined = {"No. Well. He says that he likes the mildew."},
          .paid = {"Thank you. Hold still. There: a cutting of my own data."},
          .parting = {"It will bring the dark to your fights. And, I am told, some beauty.",
                      "Keep it out of the wind. Do not remark on the smell.", "Look at it twice."}}}};

// ---- Fovquobb does not like to be a bother, and Shosturk feeds whoever comes ------------------------------------------

constexpr int CodWished = 1, SailorChallenged = 2, SailorBeaten = 3, CodGiven = 4, BirdJoined = 5;
constexpr Who bird{149};
constexpr Pose flutters{"d222_win", 0.2}, perches{bird.picture, 0.4};
constexpr Goods cod{1, 629};
constexpr int firstLiquid = 536, lastLiquid = 541, liquidsForCod = 3;

const Request codRequest{
    {"Sorry. Is that a Cunning Cod from Fishing Domain that I smell, or am I only hoping?"},
    {cod, "Not yet...", "Yes, give"},
    {},
    {"Oh. You haven't one. That's my fault, for looking. Shosturk has them, on top of Fishing Domain."}};

Life birdOnTheIce(Actor& body)
{
  Npc me(body, bird);
  while (co_await me.tapped()) {
    if (cunningCod == 0) {
      cunningCod = CodWished;
      co_await me.say<7>(
          "Oh! Sorry. Am I on your snow? I can stand on some other snow.",
          "I'm Fovquobb. I melt every spring, and freeze again in autumn. It's no trouble. I just miss things.",
          "Like the Cunning Cod. It's the rarest fish in these icy seas, and they say that it tastes like being awake.",
          "I've wanted one for nine winters. I did meet one. It asked me to hold its hook, and I held it until March.",
          "Only old Shosturk knows how to catch them. He lives beyond Fishing Domain, on top of its 13 floors.",
          "I would go and ask, but he might be in.",
          "It's on your map of the island now. Just one Cunning Cod, if you're passing. Please don't go specially.");
    } else if (cunningCod == CodWished) {
      co_await me.say<2>("It was one Cunning Cod, from Shosturk, on top of Fishing Domain. Sorry to repeat myself.",
                         "There's no hurry. I'm only dripping a little.");
    } else if (co_await receive(me, codRequest)) {
      break;
    }
  }
  cunningCod = BirdJoined;
  save->City_NPC_count++;
  co_await me.say<2>(
      flutters, "It's real! It's looking at me as if this were its idea! Oh, thank you! Sorry! THANK you!",
      "I'll have it cooked properly, in Server City. I'll walk right in and ASK. Do come and hear how it was.");
  me.join(Town::City, 0);
}

Act<> tradeForCod(Npc& me)
{
  const Offer trade{cod, "Not yet...", "Let's trade! Give"};
  if (!trade.goods.areOwned()) {
    co_await me.say<1>(
        "If you ever had a Cunning Cod spare, from Fishing Domain, I'd give 3 rare liquids for it. No need.");
    co_return;
  }
  bool isOffered =
      co_await me.say<2>("You have another Cunning Cod. I wasn't staring. I was, sorry.",
                         "Odd things collect in my puddle over the summer. Three bottles, for one cod?", trade);
  if (!isOffered || !me.handOver(cod)) co_return;
  me.gift({liquidsForCod, randomWhole(firstLiquid, lastLiquid)});
  co_await me.say<2>(flutters, "Another one! That's more than I'd planned for my whole life!",
                     "Here are your three, as agreed. I hope it's a kind that you like. I don't get to choose.");
}

const Talker birdInCity{
    .who = bird,
    .talks = {
        firstTalk(cunningCod,
                  {"{name}! I had it grilled. I sat a long way from the grill.", flutters,
                   "It was the most delicious thing that has ever happened. I asked for MORE LEMON. Out loud!", perches,
                   "They let me sleep in the cold store here, so I needn't melt. I'm going to see a June.",
                   "I wanted to thank you, and not say sorry in the middle. Thank you.",
                   "And if you catch more, I'll trade: 3 rare liquids for each Cunning Cod. Sorry. Oh, bother."}),
        service(tradeForCod)}};

constexpr Pose atEase{"d749_idle", 0.4}, laughs{"d749_win", 0.15};
constexpr const char* challengeShosturk = "Challenge Shosturk (Lv. 80).";
constexpr Choice duelOrFishing{challengeShosturk, "I came just to fish for Cunning Cod"};
const std::vector<Lines> fishingTip = {
    {"Then pull up a rock. Watch the sea on either side of me, and when a fish jumps, tap it.",
     "Don't think first; they can hear that. Stay as long as you like. There's soup."}};

const Challenge sailorsTerms{
    {"Come in out of the wet. Have you eaten? No, you've climbed. It's not the same.",
     "Shosturk. Best fisherman these seas ever had, until I got too many passengers to sit still.",
     "Lost climbers, in the mane. About forty. They voted me the crown, and I see to the soup.",
     "Cunning Cod, is it? For the little puddle who won't knock? Well, I don't teach just anybody.",
     "That fish fights with its head. Show me that you can, too. Beat me, and I'll tell you how."},
    {challengeShosturk, nothingForNow}};
const Challenge sailorsTermsAgain{{"Warmed through? The terms stand: put me on my back, and you'll have your cod."},
                                  {challengeShosturk, nothingForNow}};

Act<Outcome> earnTheCod(Npc& me, const DungeonLord& lord)
{
  const Challenge& terms = cunningCod == CodWished ? sailorsTerms : sailorsTermsAgain;
  if (cunningCod < SailorBeaten) {
    if (!co_await challenge(me, terms)) co_return Outcome{};
    cunningCod = SailorChallenged;
    Opponent teacher = lord.foe;
    teacher.boost = 3;
    Outcome outcome = co_await lord.fight(me, teacher);
    if (!outcome.isWon) co_return outcome;
    cunningCod = SailorBeaten;
  }
  co_await me.say<7>(
      laughs, "Ho! I've not been keelhauled like that in thirty winters! All well in the mane? Count off!", atEase,
      "Sit down, you've earned a bowl. And you'll get my life with it, like it or not.",
      "I was born in a hot country, would you believe. Shipped out as a cub, to get away from the flies.",
      "First time I saw ice, I hated it. Sixty years I sailed these seas, hating it every morning.",
      "Then I'd saved enough to go home. Lay in the sun for a week, and nobody needed warming.",
      "That's what the cold is for, see. It makes folk sit close. I took the next boat back.",
      "Been here since, and I'd not swap it for a hundred summers. Now, where did I put that fish?");
  cunningCod = CodGiven;
  me.gift(cod);
  co_await me.say<5>(
      "There: a Cunning Cod. No charge. Take it to Fovquobb in Snow Land, and don't let it talk you round.",
      "The trick is that there's no trick. It's ready for every trick. It's never ready for a grab.",
      "They've gone deep for today, with all our noise. But come up again, and watch the sea beside me.",
      "When one jumps, tap it. That's sixty years of learning, and you're welcome to it.",
      "You'll find me here. The sea and I are old friends; we've long since run out of things to say.");
  co_return Outcome{.isWon = true};
}

const DungeonLord shosturk{
    .who = {150, atEase.picture},
    .foe = bosses::shosturk,
    .hasStory = during(cunningCod, CodWished, SailorBeaten),
    .story = earnTheCod,
    .greeting = {{"{name}! Shove up, you lot, we've company. You look thin. So does {pet}.",
                  "The cod are jumping and the pot's on. Is it a scrap today, or a quiet line?"},
                 duelOrFishing,
                 fishingTip},
    .again = {{"Biting, are they? Or only laughing?", "If your feet are getting cold, I know a way to warm them."},
              duelOrFishing,
              fishingTip},
    .afterLoss = {{"Get that down you. It's mostly barley.", "Now then. Is there another round in {pet}?"},
                  {challengeShosturk, nothingForNow}},
    .accepted = {Pose{"d749_roar", 0.15},
                 "All passengers hold on to a hair! Lids on the pots! Here comes the weather!"},
    .keplarLost = {laughs, "Still some salt in the old cat! Feed {pet} up, and bring Fire: it's cold where I fight."},
    .keplarWon = {laughs, "Ho, that was a good one! It's stirred the soup right to the bottom!", atEase,
                  "I do like our scraps. The passengers take bets, and it gets them talking.",
                  "Come again soon, for the fish or for the fight. There's always a bowl."},
    .trade = {{.isOpen = from(cunningCod, CodGiven),
               .offer = {"Hold hard. Are those Dungeon Charms? Ten of them?",
                         "Best sinkers there are. A cod will come up just to see who's so rich.",
                         "And the passengers want something to play draughts with. They've been using my teeth.",
                         "I've no money. Never found a use for it that soup wouldn't do.",
                         "But I could ladle you out a copy of my data. A Leader, mind, crown and all.",
                         "That Baekbax knows how to boil one down to a skill, if you'd rather have the stock.",
                         "Ten charms, one old sailor. What do you say?"},
               .declined = {"Ah, well. Teeth it is."},
               .paid = {"Done, and thank you kindly. One copy of an old sailor's data, piping cold."},
               .parting = {
                   "That's the whole strength of the cold sea you've got there. Let it loose in a fight, and wrap up.",
                   "It comes without passengers. It'll pick some up.",
                   "Feed it twice a day, and let it think that it's feeding you.",
                   "Fair winds, {name}. Pick it up before it freezes to the floor."}}}};

const Cast cast({
    {78,
     Giver,
     {room_Chrome_Mines, 370, 370},
     hunterSetsOut,
     [] { return bossesReturn.hasReached(darkAreaEntered) && ogreHunter == 0; }},
    {78, Giver, {room_Magma_Mountain, 500, 720}, hunterInTheAshes, during(ogreHunter, HunterMet, HunterMet)},
    {77, Giver, InDungeon{200}, haezrire},

    {81,
     Giver,
     {room_Modular_Forest, 640, 450},
     suitor,
     [] { return bossesReturn.isClosed() && loveLetter.isAt(0, LetterRead); }},
    {82, Giver, InDungeon{201}, ladyReads, during(loveLetter, LetterTaken, LetterRead)},
    {82.5, Giver, InDungeon{201}, mekix, from(loveLetter, SuitorGone)},

    {84,
     Giver,
     {room_Snow_Land, 460, 540},
     birdOnTheIce,
     [] { return bossesReturn.isClosed() && cunningCod.isAt(0, CodGiven); }},
    {85, Giver, InDungeon{202}, shosturk},
    {89, Resident, town::Spot::Fovquobb, birdInCity, from(cunningCod, BirdJoined)},
});

}
