// Ostavel Maelis at her laboratory, where she follows all three arcs. She wants to know, and learns what that costs.
#include "data/sounds/battle.h"
#include "data/sounds/cries.h"
#include "data/sounds/story.h"
#include "frame/sound_switches.h"
#include "story/bosses.h"
#include "story/lives/admirer.h"
#include "story/partner.h"

using namespace story;
using namespace admirer;

namespace {

constexpr Id guideID = 25, knightID = 84, angelID = 80, cathedral = 41;
constexpr int cityMap = 19;
constexpr Speaker melthok{13}, unseen{128}, knight{129}, angel{117};
constexpr Who maelis{70, "spr_Maelis_idle"};
const Pose calm{"spr_Maelis_idle", 0.4}, types{"spr_Maelis_act01", 0.25}, starts{"spr_Maelis_act04", 0.2},
    warns{"spr_Maelis_act05", 0.4};

// Her steps of the second arc and of the third, and how many wins each of her findings waits for.
constexpr int SentToHouse = 1, SecondBoss = 6, KnightCalled = 7, DoorOpen = 8, MuralSeen = 12, Listening = 13,
              SignalFound = 14, DesertLeft = 18, HolgekMet = 25, Searching = 26;
constexpr int FriendRests = 10, FragmentsWanted = 11, FragmentsFound = 14, Restoring = 15, Crashed = 16,
              ChaosWoken = 17, GeneralsBeaten = 30, AngelHeard = 31, KernelOpen = 36, Parted = 45, Ended = 46,
              Thanked = 47;
constexpr double Tremors = 16.1;
constexpr int winsForCall = 480, winsForTheory = 650, winsForStranger = 720, winsForSignal = 900,
              winsForFragments = 1600, winsForAngel = 2000;

When between(Quest quest, double first, double end)
{
  return [=] { return quest >= first && quest < end; };
}

Other bringGuest(Npc& me, Id ID, const char* picture)
{
  const town::Point spot = town::pointOf(town::Spot::GuestOfMaelis);
  const Other guest = me.bring(ID, spot.x - me.x(), spot.y - me.y(), picture);
  guest.appear();
  me.face(guest);
  return guest;
}

// ---- the little admirer ---------------------------------------------------------------------------------------------

const Lines callToCity = {
    "{name}! Oh, good, it's you. I ran all the way, and I am not built for it.",
    "And {pet}! How you have... no. No time. I shall be moved later.",
    melthok("Sit, child. Breathe first. The news will not spoil."),
    melthok("So you two know each other. She was my guest once, {name}. She labelled my spoons."),
    melthok("These days she studies in Server City, and she has never left a book open to come visiting."),
    melthok("There is plaster in your hair, Maelis. What was that roar?"),
    "A giant. Red wings, bolted plates, as tall as a house. Taller than mine, while I had one.",
    "It walked into Server City at dawn, and it has been taking it apart ever since. Street by street.",
    "Our guards lasted a minute. I tried reasoning with it. I lasted less.",
    "I went through every Keplar that I ever gave an egg to, {name}. It has to be you.",
    melthok("Then go. But go gently. Anger that young is mostly sorrow."),
    "Young? What makes you say that it's... Later. I have a whole list for later.",
    "There: Server City is on your map of the island now.",
    "I'll run ahead and see everybody onto the trolleys. Meet me there!"};

const Lines afterTheGiant = {
    "He's gone? I had a blanket ready. I don't know what I thought a blanket would do.",
    "I expected a monster, {name}. I had a page headed \"Monster\". That was a lost child.",
    "You did it right. You stopped him, and you left somebody there to be sorry.",
    "But no Wikpux grows into that, bolts or no bolts. The numbers don't add up, and I added them angrily.",
    types,
    "I caught some of the giant's data as it came off him. I'm going to read every bit of it.",
    "That will take a while. My laboratory has a skylight now, where the filing cabinet left.",
    calm,
    "Which leaves the city. Listen to it. I never knew that it had an echo.",
    "They're scattered all over the island: cooks, smiths, doctors. And some who never lived here, and might.",
    "You found Melthok his neighbours. Would you do it again, with more chimneys?",
    "Some will want a favour, and some a fight. Whoever comes will build, and open shop.",
    "Try Boot Jungle, and Sewer Road. And there's an engineer in SB Valley who could shift this rubble.",
    "Bring them home, {name}. I work so much better with somebody to tell to be quiet."};

// ---- the Bosses return ----------------------------------------------------------------------------------------------

const Lines toTheHouse = {"We have to find him before he finds out alone. He has a home, hasn't he?",
                          "Puljell's House, on your map. People go back to where they were last happy."};
const Lines seekingTheAngel = {
    "I have to find that angel from the mural. Holgek. He isn't in the directory; I did look.",
    "If he made the first Boss, he is our best hope of stopping the next."};
const Lines toTheDesert = {"Go to Sizzling Desert, {name}. You take the Boss, I'll keep after the angel."};
const Lines stillSearching = {"I'll keep searching. Somebody has Holgek's code, and everybody leaves footnotes.",
                              "The moment I find anything, you'll hear of it. Probably from across the square."};

Act<> theory(Npc& me)
{
  const Lines& whereHeLives = toTheHouse;
  music(BGM_StoryMusic03);
  co_await me.say<12>("{name}. I have finished with the giant's data. I did it three times, hoping to be bad at sums.",
                      "I have a theory. It has no holes at all, and I hate it.",
                      "Every creature has a line in its code that says: this big, and no bigger.",
                      "Your friend hasn't. It wasn't cut out in Mecha Plant, either. It was never there.",
                      "The old books have a name for such creatures. They call them Bosses.",
                      "Very rare. Very large. They grow, and they break whatever is near, and that makes them grow.",
                      "Nobody has seen one for so many cycles that I had them shelved under Fairy Tales.",
                      "He was one when he hid behind trees to look at you. He was one in the egg.",
                      "He said that something in him liked the breaking. He was right, and he doesn't know why.",
                      "I don't know whether one can be a Boss and not do it. The books never asked one.",
                      "And if one has hatched after all this time, I doubt that it is the only one.", whereHeLives,
                      "Tell him gently, {name}. I would do it with a diagram.");
  bossesReturn = SentToHouse;
  placeMusic();
}

Act<> stranger(Npc& me)
{
  co_await me.say<9>("{name}, I've read your report from Green Domain. Well, I've read the mud on {pet}.",
                     "I was so hoping that it would turn out to be a large ordinary creature in a mood.", starts,
                     "It was a Boss! Another! No limit in its code, just like your friend!",
                     "None for a thousand cycles, and then two in one season!", types,
                     "If I draw a line through that, then by next spring we have... no, that can't be right.",
                     "Oh. It is right. It's only gone off the paper.", calm,
                     "Something is making them, and I don't know what. Every book stops just before that page.",
                     "There is nobody alive who is old enough to ask.",
                     unseen("The well is not dry because the rope is short."));
  const Other guest = bringGuest(me, knightID, "d682_idle");
  co_await me.say<6>(starts, knight("What stands behind the scholar, and is in none of her books?"),
                     knight("I do. Paipyxgant, knight of the old order. Forgive the flower bed."),
                     "Paipyxgant! But you're a legend! I have you on a bookmark!", calm,
                     knight("A river does not ask who dug its bed. Yet somebody held the spade."),
                     knight("What paper has forgotten of the Bosses, stone remembers."), starts,
                     "There's a SOURCE? A primary source? Where?");
  co_await me.say<5>(
      calm, [guest] { guest.leave(); }, knight("Jagged Rocks. The door in the north. Come."),
      "He's gone. I had eleven more questions, and one was about the wings.",
      "Knowledge of the Bosses, from those who saw them! {name}, this is the missing page.",
      "Go to Jagged Rocks and hear him out. Nod at the riddles; the last sentence is the one that counts.", types,
      "I'll follow when I have freed some memory. I mean to take a great many notes.");
  bossesReturn = KnightCalled;
}

const Lines strongSignal = {
    "{name}! I built a machine for finding angels, and it has found something else entirely.",
    "A Boss. The needle went right round and came off. It's under that bench somewhere.",
    "It is far stronger than the others. And the others flickered, like tempers.",
    "This one is steady. It isn't raging, {name}. It is waiting for something.",
    "The signal comes from Sizzling Desert. There's a small one beside it that I think we know.",
    "I can't come. If I switch off now I lose a week of not finding Holgek.",
    toTheDesert[0]};

const Lines despair = {starts,
                       "In chains? All this time? Then he can't have made them!",
                       "And his code was stolen, and he doesn't even know by whom?",
                       calm,
                       "So the Dark Area was the last page, and it's blank.",
                       starts,
                       "I sent you there. I sent {pet} there, into that, because I was so sure.",
                       "Every lead that I had went to Holgek. I threw the others away to make room.",
                       "And all the while they keep hatching, and your friend is out there, turning into one.",
                       "I can't fight. I can't build. I find things out. It's the one thing that I am for.",
                       "If I can't do that, what is standing here? A coat?",
                       "Perhaps I only ever liked being the one who knows."};
const Lines comfort = {calm,
                       "... {pet} is leaning on my leg.",
                       warns,
                       "You lose sometimes, don't you, {pet}? And then you have supper, and you go again.",
                       "Right. RIGHT. A wrong answer is a result. I've told students so; they cried, too.",
                       "We know that it isn't Holgek. Yesterday nobody in the world knew that.",
                       "We know that there is a thief. And a thief was somewhere, at some time, and touched things.",
                       "I shall start again from the first shelf, and this time I'll read the dull ones.",
                       calm,
                       "Thank you for not saying anything, {name}. It was very well put.",
                       stillSearching[0],
                       "One thing already: a small, sad signal in Snow Land. Go to him; the dull shelf is mine."};

// The Keplar's creature comes to her from outside the view, and goes back there.
Spot outsideFrom(const Npc& me) { return {me.x() - 60, me.y() + 240}; }

Act<> goBack(Partner visitor, Spot outside)
{
  const Partner partner = visitor;
  partner.show("walk");
  co_await partner.walkTo(outside.x, outside.y, 5);
  partner.vanish();
}

Act<> doubt(Npc& me)
{
  const Lines &before = despair, &after = comfort;
  const Partner partner(me, outsideFrom(me));
  const Spot atHerLeg{me.x() - 5 - partner.reach(), me.y() - 1};
  co_await me.say(before);
  co_await partner.goTo(atHerLeg, 5);
  me.face(partner);
  co_await me.say(after);
  bossesReturn = Searching;
  co_await goBack(partner, outsideFrom(me));
}

// ---- the Ultimate Organism ------------------------------------------------------------------------------------------

const Lines threeFragments = {"Three data fragments: one in Sizzling Desert, one in Jagged Rocks, one in Link Ruins.",
                              "I'll be waiting here. I have cleared a whole corner of the desk."};
const Lines lastHope = {
    "Every high angel went home to the Kernel. All but one, who wasn't asked.",
    "And yet I think that Krioxwina is right, and so does he, or he wouldn't have run.",
    "Only Holgek can take you into the Kernel. For the way down, ask Hutell. His tower is north of here."};
const Lines farewell = {"The needles are all lying still. Vekkenmar is going to be here tomorrow.",
                        "That is your doing, {name}. Yours, and {pet}'s, and his.",
                        "I gave you an egg once, and told you not to drop it. You never dropped anybody.",
                        "Come by now and then, even if nothing is wrong. I should like to find out what that's like."};

const Lines askForFragments = {"{name}! The dull shelf! It was on the dull shelf! I need a favour.",
                               "When Saishurk fell, something old broke loose near Sizzling Desert, and blew about.",
                               "Its signature is pure source code. The kind that Holgek had, before it was stolen.",
                               "It may be the thief's own handwriting. Would you fetch it, before somebody eats it?",
                               threeFragments[0],
                               threeFragments[1]};

Act<> tremors(Npc& me)
{
  constexpr int stepsApart = 60;
  const Opponent* const generals[] = {&bosses::lordNaiplova, &bosses::lordKruhyx, &bosses::lordSteknehek};
  co_await me.say<5>("He told you to stop me? Well, there's no need. I had got to ninety-nine percent.", starts,
                     "And it crashed! My program! It has never crashed, I knitted it myself!", calm,
                     "The messages opened, all three. Then they sent themselves somewhere.", starts,
                     "And now they're gone! The copies, too! Even the one on my sleeve!", calm,
                     "Logs don't do that, {name}. Letters do. Who have I just written to?");
  ultimateOrganism = Tremors;
  fadeMusic(0, 100);
  me.look(starts.picture, starts.speed);
  for (const Opponent* general : generals) {
    lookAt(me);
    shake(20, 50, snd_Rock_Collapse);
    PlaySoundFX(voiceSound(findSpecies(general->species)->voice, Mood::Happy));
    co_await me.steps(stepsApart);
  }
  music(BGM_StoryMusic02);
  const Other guest = bringGuest(me, knightID, "d682_idle");
  co_await me.say<11>(
      knight("Too late. The bell cannot be unrung, and three have heard it."),
      knight("The beings of chaos. Rotten as they are, they knew those messages, and they know who wrote them."),
      knight("The one they call the Ultimate Organism has woken their thirst: for power, and for revenge. They come."),
      calm, "Paipyxgant, what does that mean? What have I done?", warns,
      "I wanted to help. There was a thing that could be known, and I... it's what I am for.",
      "It said \"sealed\" on every one. I noticed that. I thought: how interesting.",
      "I only wanted to know. I never asked what it would cost.",
      knight("Peace, Ostavel. The lamp is not guilty of what it shows."), calm,
      knight("In all the lives that I have lived, I did not foresee that so old an evil still had a voice."),
      knight("It was beaten many cycles ago. It has not stayed beaten, and we cannot look away."),
      knight("One human subdued the three then. One, with a partner, and no more than that."));
  co_await me.say<4>([guest] { guest.leave(); }, knight("Now it is you, {name}. Magma Mountain first. Go."), warns,
                     "I'm sorry, {name}. I meant to bring you an answer, and I have brought you three monsters.", calm,
                     "They are hiding somewhere in Vekkenmar. They have to be found, and deleted.",
                     "Everybody is counting on you. I know that it isn't fair. I am, too.");
  ultimateOrganism = ChaosWoken;
  placeMusic();
}

Act<> angelsVisit(Npc& me)
{
  const Other atPrayer = me.other(angelID, Resident), atCounter = me.other(cathedral, Vendor);
  co_await me.say<8>(
      "{name}, we need to talk. This time I'm telling you before I touch anything.", warns,
      "All three Chaos Generals are beaten, and the world should be settling. It is getting worse.", calm,
      "The instability jumped each time that one of them fell. Three falls, three steps up.",
      "This morning it rained upwards in Dina Plains. Only a little. It looked embarrassed.",
      "And I took your friend some soup, and he has gone. He smoothed his straw first. I like that less than the rain.",
      [] { music(BGM_StoryMusic03); }, "The Generals' power didn't vanish. It went somewhere.", types,
      "If I follow all three lines, they meet... not on the island. Not under it, either.",
      "Above it. But there is nothing above it, except...");
  const Other guest = bringGuest(me, angelID, "d51_idle");
  for (Other himself : {atPrayer, atCounter}) himself.hide();
  co_await me.say<19>(
      calm, angel("Except the Kernel, milady. Your sums are without sin."),
      angel("The celestial realm. The pure heart of light, and the home of all angels."),
      angel("Nothing unclean can enter there. It is the first thing that we are taught."),
      angel("And the trembling comes from within it. I felt it in my feathers, at morning prayers."),
      "Then it fits. What the Generals let go of fed one single frequency.",
      "The same that was in the log messages. I'd know it anywhere; I hear it when I try to sleep.",
      "Something grew strong on their defeat. Strong enough to tear the veil of the Kernel and climb in.",
      "The Bosses, the Generals, the stolen code: it is all one handwriting.",
      "Follow that frequency, {name}, and at the end of it is whoever did all this.",
      angel("There is, alas, a grave complication."),
      angel("None may enter the Kernel but in the company of an angel of high rank."),
      angel("I cannot send {name} and {pet} there. I am permitted to light candles."),
      "Then where do we find a high one?", angel("Nowhere, milady. All were called home to defend the gates."),
      angel("..."), angel("That is, all who were called. There is one who, strictly, never lost his rank..."),
      angel("No! Hol... No. That is blasphemy, and I have nearly said it in the street."),
      angel("I beg your pardon, both. I have thought nothing."),
      angel("I must return to my cathedral. Something will need polishing."));
  const auto goesHome = [=] {
    guest.leave();
    for (Other himself : {atPrayer, atCounter}) himself.hide(false);
  };
  co_await me.say<7>(goesHome, "{name}, did you understand what he had in mind?",
                     "Because I did, and I'm trying to stop.",
                     "Let me go through it slowly, in case it comes out differently.", lastHope[0].said.text,
                     "Every reasoning routine that I have says that this is a bad idea.", lastHope[1].said.text,
                     lastHope[2].said.text);
  ultimateOrganism = AngelHeard;
  placeMusic();
}

Act<> homecoming(Npc& me)
{
  const Lines& goodbye = farewell;
  const char* house =
      save->SkinUnlocked[rivalLook]
          ? "You have been to his house. There is straw on your sleeve. He had tidied up for you, hadn't he?"
          : "But go to his house, when you can bear to. I think that he would have tidied up for you.";
  const Partner partner(me, outsideFrom(me));
  const Spot beside{me.x() - 45 - partner.reach(), me.y() + 12};
  music(BGM_StoryMusic08, 2000);
  co_await me.say<1>("{name}. You're back. Come here, both of you. Let me count you.");
  co_await partner.goTo(beside, 5);
  me.face(partner);
  co_await me.say<11>("I saw it all, as numbers. I have never wished so much that I couldn't read them.",
                      "DIDI was a program. It was told to find the strongest, and nobody ever told it to stop.",
                      "It bred the Bosses with Holgek's code, one after another, to join itself to the best.",
                      "It had allowed for everything. Your level, your medals, what {pet} had for breakfast.",
                      "It had not allowed for somebody stepping in front of you.",
                      "I have looked at that moment a hundred times. Nothing in his code could have done it.",
                      "He was made to grow and to break things. There is no line for what he did.", "So he wrote one.",
                      "I once told you that the books had never asked a Boss. I am writing one that does.", types,
                      "I've searched for his data, {name}. I'll go on searching. I won't tell you that it's likely.",
                      calm, house);
  co_await me.steps(30);
  co_await me.say(goodbye);
  ultimateOrganism = Thanked;
  co_await goBack(partner, outsideFrom(me));
  placeMusic();
}

// ---- between her scenes ---------------------------------------------------------------------------------------------

// Whatever else she repeats, she ends with where the story goes on, or with what it waits for.
constexpr struct {
  Quest quest;
  double first, last;
  const char* words;
} pointers[] = {
    {bossesReturn, 2, 2,
     "Nobody home? Then ask Melthok in Log-In Village. He saves his worries for 700 wins, and you have {wins}."},
    {bossesReturn, 3, 5, "But first Melthok's trouble: Green Domain, in Dina Plains. Go right to the top."},
    {bossesReturn, 6, 6,
     "Meanwhile I'm measuring what you met in Green Domain. Ask me when you have 720 wins. It's {wins} now."},
    {bossesReturn, 12, 12, "Oh, and your friend was seen in Modular Forest. He may want somebody to not talk to."},
    {bossesReturn, 13, 13,
     "My machine listens while you fight: {wins} wins so far. Ask me at 900. And win the medals of Dark Challenge and "
     "Pitch Black Mastery. We may need to go somewhere dark."},
    {bossesReturn, 17, 17, "You have? Then it's the small signal that I'd worry about. It's still out there."},
    {bossesReturn, 18, 18, "Douzjyx at the salon hears everything. If she isn't in town yet, look in Drive Savanna."},
    {bossesReturn, 19, 21, "Stainhop went after the same rumour. Look for her in Fossil Domain, in Drive Savanna."},
    {bossesReturn, 22, 22, "Hutell would know. He is at his tower, just north of here. Bring your medals."},
    {bossesReturn, 23, 24, "Hutell will let you down? I mean that literally. His tower is north of here. Take a lamp."},
    {bossesReturn, 26, 27, "One thing already: a small, sad signal in Snow Land. I think that it's your friend."},
    {bossesReturn, 28, 29, "But your friend can't wait for me. Frozen Domain, in Snow Land. Hurry!"},
    {ultimateOrganism, 1, 1, "Those knights that Melthok spoke of are in Link Ruins. Do be polite."},
    {ultimateOrganism, 2, 2, "The knights have gone on to Drive Savanna, by the dents."},
    {ultimateOrganism, 3, 3, "Paipyxgant was seen in Jagged Rocks, being mysterious at a boulder."},
    {ultimateOrganism, 4, 9, "Your friend is under Sizzling Desert, in Processor Domain. Bring him back."},
    {ultimateOrganism, 10, 10, "I'm close to something. Give me until you have 1,600 wins. I make it {wins}."},
    {ultimateOrganism, 15, 15, "Look in on your friend meanwhile, at Puljell's House. I'm poor company."},
    {ultimateOrganism, 17, 19,
     "The knights have picked up a trail on Magma Mountain. Begin there. If they want a duel, guard! By my sums a good "
     "guard counts for more than ten levels."},
    {ultimateOrganism, 20, 21, "The first is at the top of Patch Domain. It's on your map of the island."},
    {ultimateOrganism, 22, 23, "The second is at the top of Mega Domain. It's on your map of the island."},
    {ultimateOrganism, 24, 29, "The last is at the top of Data Domain. It's on your map of the island."},
    {ultimateOrganism, 32, 34, "But first the knights, who are barring the way. You'll find them in Link Ruins."},
    {ultimateOrganism, 35, 35, "He is in his chamber, at the bottom of the Dark Area, and hardly going to be out."},
};

// Where the next people for the city are, while it has fewer than so many.
constexpr struct {
  int residents;
  const char* words;
} streets[] = {
    {4, "And the city needs people. Try Boot Jungle, Sewer Road and SB Valley."},
    {9, "Somebody hung out washing today! For more neighbours, try Drive Savanna, Wave Coast and Magma Mountain."},
    {16, "I ran out of good mornings today. More people are in Link Ruins, Net Ocean, Clear Oasis and Mecha Plant."},
    {26, "There are still dark windows here. Try Sizzling Desert, Chrome Mines, Slippery Swamp and Snow Land."},
};

const char* whoIsMissing()
{
  if (ultimateOrganism >= ChaosWoken) return nullptr; // she has other worries then
  for (const auto& street : streets)
    if (save->City_NPC_count < street.residents) return street.words;
  return nullptr;
}

Act<> pointTheWay(Npc& me)
{
  const char* words = nullptr;
  if (bossesReturn.isClosed() && ultimateOrganism == 0)
    words = "Melthok has been asking for you in Log-In Village. He won't say why before you have 1,100 wins. You have "
            "{wins}.";
  for (const auto& pointer : pointers)
    if (pointer.quest.isAt(pointer.first, pointer.last)) words = pointer.words;
  co_await me.say<2>(words, whoIsMissing());
}

Talk reminder(When when, Lines lines) { return {.when = when, .lines = std::move(lines), .goesOn = pointTheWay}; }

Talk scene(When when, Act<> (*play)(Npc&), bool isNews = true)
{
  return {.when = when, .lines = {}, .isNews = isNews, .goesOn = play};
}

When due(Quest quest, double step, int wins = 0)
{
  return [=] { return quest == step && save->EnemiesDefeated >= wins; };
}

// Unlike a hint it is also due when its quest is closed: her last one is.
Talk finding(Quest quest, double step, double next, Lines lines, int wins = 0)
{
  return {due(quest, step, wins), std::move(lines), [=](Npc&) { quest = next; }, true};
}

Act<> muse(Npc& me)
{
  const char* waitsFor =
      underYourFeet.isClosed()
          ? "I need ordinary fights to hold it against. Come back when you have 650 wins. You have {wins}."
          : "The old records lie in D-Dungeons. Mioxfire in Village of Origins knows how to find those.";
  co_await me.say<5>(
      "That giant. I keep turning its data round, and it's the wrong shape from every side.",
      "There were such things once, says the sort of book that has pictures. The hero always has a Pitch Black "
      "partner, and all the medals for it.",
      "What if they are coming back? No. One is an accident. I refuse to draw a line through one dot.", waitsFor,
      whoIsMissing());
}

const Talker talks{
    .who = {maelis.speaker},
    .talks =
        {{due(littleAdmirer, GiantSeen, winsForCall), callToCity,
          [](Npc&) { littleAdmirer = CalledToCity, save->MapUnlocked[cityMap] = true; }, true},
         {due(littleAdmirer, GiantSeen),
          {"{name}! Something terrible is loose in Server City, and I won't send you at it as you are.",
           "I've done the sum. You have {wins} wins. With 480 you both come home. Grow stronger, and do it quickly."}},
         {between(littleAdmirer, CalledToCity, Forgiven),
          {"Why are we both still here? I'm catching my breath. What's your reason?",
           "Server City, {name}! It's on your map. Stop that giant while there is a city to put on one.",
           "I'll be there before you. I know a short cut; it's through what used to be a wall."}},
         {due(littleAdmirer, Forgiven), afterTheGiant,
          [](Npc&) { littleAdmirer = Forgiven + 1, littleAdmirer.close(); }, true},

         scene([] { return bossesReturn == 0 && underYourFeet.isClosed() && save->EnemiesDefeated >= winsForTheory; },
               theory),
         scene(due(bossesReturn, 0), muse, false),
         scene(due(bossesReturn, SecondBoss, winsForStranger), stranger),
         reminder(between(bossesReturn, SentToHouse, KnightCalled), toTheHouse),
         {between(bossesReturn, DoorOpen, MuralSeen),
          {"I have only run back for more paper. I know a short cut, and I'll be there before you.",
           "Ancient Domain, behind that door in Jagged Rocks, right to the sixth floor. Hurry, {name}!"}},
         reminder(due(bossesReturn, KnightCalled),
                  {"Jagged Rocks, the door in the north. I want every word that Paipyxgant says, even the rivers.",
                   "Go ahead, I'm still freeing memory. I have just forgotten all my birthdays."}),
         finding(bossesReturn, Listening, SignalFound, strongSignal, winsForSignal),
         reminder(between(bossesReturn, MuralSeen, SignalFound), seekingTheAngel),
         reminder(between(bossesReturn, SignalFound, DesertLeft), toTheDesert),
         reminder(between(bossesReturn, DesertLeft, HolgekMet),
                  {"Holgek was cast into the Dark Area. Suppose that he is simply still there?",
                   "But how does one get in? My map has a blot at that place, and the blot is to scale."}),
         scene(due(bossesReturn, HolgekMet), doubt),

         finding(ultimateOrganism, FriendRests, FragmentsWanted, askForFragments, winsForFragments),
         reminder(between(ultimateOrganism, 0, FragmentsWanted), stillSearching),
         reminder(between(ultimateOrganism, FragmentsWanted, FragmentsFound),
                  {"Any luck? I'm not hurrying you. I am only standing here, vibrating.", threeFragments[0],
                   threeFragments[1]}),
         finding(ultimateOrganism, FragmentsFound, Restoring,
                 {"All three! And hardly chewed! {name}, you are the best instrument that I have.",
                  "Look at this. They're log messages. Older than the city. Older than the sea, I think.",
                  "Somebody broke them on purpose, and sealed each piece. How interesting!",
                  "I can restore them. It's only a jigsaw with nine million pieces, all grey.",
                  "It will take time, and every scrap of memory that I own.",
                  "Go and see your friend at Puljell's House meanwhile. What could happen?"}),
         reminder(due(ultimateOrganism, Restoring),
                  {"Still restoring. Four percent! It was five, but I sneezed.",
                   "I do hope that my memory holds. If I call you Melthok, come back later."}),
         scene(between(ultimateOrganism, Crashed, ChaosWoken), tremors),
         reminder(between(ultimateOrganism, ChaosWoken, GeneralsBeaten),
                  {"I keep thinking: if I had stopped at ninety-eight.",
                   "It doesn't help. I have tested that thoroughly.",
                   "The three creatures of chaos must be found, {name}. That would help."}),
         scene(due(ultimateOrganism, GeneralsBeaten, winsForAngel), angelsVisit),
         scene(due(ultimateOrganism, GeneralsBeaten), angelsVisit, false),
         reminder(between(ultimateOrganism, AngelHeard, KernelOpen), lastHope),
         {due(ultimateOrganism, Parted),
          {"All my needles stopped at once, {name}. No, don't tell me yet. I should have to sit down.",
           "Paipyxgant is waiting for you at that tower, in the Kernel Zone. Hear him first. I'll be here."}},
         {between(ultimateOrganism, KernelOpen, Parted),
          {"So this is the last chapter, {name}. I usually peek. I can't, this time.",
           "No more Bosses, made to be used up. No more towns with echoes. We can end it.",
           "Go into the Kernel Zone, find what began all this, and stop it. Then come back. That part is not "
           "optional."}},
         scene(due(ultimateOrganism, Ended), homecoming)},
    .smallTalk = {farewell}};

bool hasWork()
{
  if (bossesReturn == 0) return littleAdmirer.isClosed();
  if (bossesReturn >= Searching) return ultimateOrganism < FriendRests || ultimateOrganism == Restoring;
  if (bossesReturn == Listening) return save->EnemiesDefeated < winsForSignal;
  return bossesReturn == KnightCalled || (bossesReturn >= MuralSeen && bossesReturn < HolgekMet);
}

// While she has work she types and thinks by turns, also when she is spoken to.
Life guideAtWork(Actor& body)
{
  Npc me(body, maelis);
  me.always([&body, herself = Other(me), atWork = SpriteRef(none)]() mutable {
    if (!hasWork()) {
      if (body.awaitsTap()) herself.look(maelis.picture, maelis.speed);
    } else if (body.sprite != atWork || body.frame + body.frameSpeed >= body.sprite->frames) {
      herself.look(pick({"spr_Maelis_act01", "spr_Maelis_act02"}), 0.25);
      atWork = body.sprite;
    }
  });
  co_await talks(body);
}

const Cast cast({
    {guideID, Resident, town::Spot::MaelisInVillage, guideAtWork, [] { return littleAdmirer.isAt(GiantSeen); }},
    {guideID, Resident, town::Spot::Maelis, guideAtWork, from(littleAdmirer, CalledToCity)},
});

}
