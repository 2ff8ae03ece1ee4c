// Small favours and friendly fights, after which somebody moves to Log-In Village.
#include "data/rooms/world.h"
#include "data/sources.h"
#include "state/medals.h"
#include "story/finds.h"
#include "story/lives/admirer.h"

using namespace story;
using town::Spot;

namespace {

constexpr int bandage = 3, healingSyrup = 57;

// ---- Poulnev feels everything at full size, and sings about it --------------------------------------------------------

constexpr Who poulnev{57};
constexpr Goods cheerfulApple{1, 247}, multiGrape{1, 22};

Life cryingPoulnev(Actor& body)
{
  Npc me(body, poulnev.speaker);
  if (sadLittleOne == 2) co_await me.tapped(); // the apple was handed over, and then the game closed
  while (sadLittleOne < 2) {
    me.look("d2_lose");
    co_await me.tapped();
    me.look(poulnev.picture, poulnev.speed);
    if (sadLittleOne == 0) {
      sadLittleOne = 1;
      co_await me.say<7>("Waaaaah! ...Oh. Hello. Could you wait? I'm nearly at the chorus. WAAAAAH!",
                         "I used to sing, you know. Now it all comes out as this.",
                         "I've got nobody to sing to, and nothing to eat, and I sat on something wet.",
                         "My mother said there is a fruit that makes you happy, whether you like it or not.",
                         "It's round and red, and it SMILES at you. Not the purple sort that comes in bunches.",
                         "They twinkle in the grass here in Boot Jungle, and in Palette Amazon. I can't see for tears.",
                         "Would you find me one? One is enough. I'm only small.");
      continue;
    }
    bool isGrape = co_await me.say<2>("Sniff. Did you find it? One red fruit that smiles, from Boot Jungle?",
                                      "Don't be wrong. I couldn't take it.",
                                      Choice{"Give 1 Multi Grape ({22}/1)", "Give 1 Cheerful Apple ({247}/1)"});
    if (!isGrape && me.handOver(cheerfulApple)) sadLittleOne = 2;
    else if (isGrape && Wanted(multiGrape).areOwned())
      co_await me.say<1>("That's a GRAPE! It isn't even trying to smile! It has to be a Cheerful Apple!");
    else co_await me.say<1>("You haven't GOT one! That's just your hand! A Cheerful Apple, from this jungle! Waaah!");
  }
  co_await me.say<9>("It's looking at me. It's so pleased to see me. I can't possibly... (crunch)",
                     "Nothing. I knew it. I shall be sad for ev... hee.", "Hee hee. Oh no, it's got into my wings!",
                     "La. La la? LA LA LAAA! It's back! That's my note!",
                     "Everything is wonderful! Even the wet thing! I forgive it!",
                     "Only, it will wear off, and then there'll still be nobody to sing to.",
                     "A village? With people in it? Who can't easily get away?",
                     "I'm going to Log-In Village, and I'm going to make a song about you on the way.",
                     "What rhymes with {name}? Never mind, I'll hold the note!");
  join(me, sadLittleOne, {.town = Town::Village, .step = 2, .closes = true});
}

const Talker poulnevInVillage{
    .who = poulnev,
    .talks =
        {hint(littleAdmirer, admirer::Gone, admirer::SeenByPoulnev, hasBeaten(360),
              {"I went to sing in the forest, {name}, and I saw somebody there who made me stop.",
               "Only a child, but so big. He looked mean, and underneath he looked the way I did before the apple.",
               "I ran. Jydova's trolleys go that way. Ask her, she must have seen him too."}),
         {[] { return littleAdmirer.isAt(admirer::Gone); },
          {"Your friend with the antlers? I could look for him, next time I go singing in the forest.",
           "But it's scary there. I'll dare when I know somebody who has won 360 fights. "
           "You've won {wins}. Be quick!"}},
         {admirer::isRemembered,
          {"I've made a song about the big one from the forest. I ran from him, and he only wanted somebody to clap.",
           "So it has a clapping bit, {name}. Everybody here knows when. La la la... now!"}}},
    .smallTalk = {{"I've made four friends! Five, if the trolley bell counts. It does the high notes.",
                   "We sing every evening. Melthok says that he can hear it right through his pillow!",
                   "Does {pet} sing? Look for the little note over its head, at home. That means it's happy.",
                   "Give it a pat just then! A tap, right in the middle of the tune.",
                   "There's nothing like being patted while you sing. It goes straight to the friendship.",
                   "You may try it on me. La la laaa? ...La?"}}};

// ---- Brarfova notices things, and cannot keep them to himself ---------------------------------------------------------

constexpr Who brarfova{9};
constexpr int goldenAcorn = 81;

Life sharpEyes(Actor& body)
{
  Npc me(body, brarfova);
  onFind(me, [](obj_OW_Item_Collect& find) {
    if (openEyes == 1 && find.ID != goldenAcorn && !isFishHere(find.ID)) openEyes = 2;
  });
  while (co_await me.tapped()) {
    if (openEyes == 2) break;
    if (openEyes == 1) {
      co_await me.say<2>(
          "Nothing yet. I can tell by your pockets. Fish don't count, nor do acorns: too easy to spot.",
          "Anything else that twinkles on the ground, here in Village of Origins. Tap it and come back!");
      continue;
    }
    openEyes = 1;
    co_await me.say<6>("Stop! Don't move. You were about to walk past something. You've walked past eleven, so far.",
                       "Brarfova. I notice things. It's a gift, and my family says that it's a curse.",
                       "Meat, herbs, bandages, all just lying in the grass! And everybody looks at the sky.",
                       "I can't bear it any longer. I need one other person in this world who looks DOWN.",
                       "So: find one thing on the ground, here in Village of Origins, and tap it. They twinkle.",
                       "Keep it, I don't want it. Just come back and let me see your face.");
  }
  co_await me.say<3>(
      Pose{"d29_win", 0.15}, "I saw! I saw you see it! Oh, that was beautiful.",
      "So it CAN be taught. Then there's no time to lose. Where are the most people not noticing things?",
      "Log-In Village! I'll spread the word there. And any other words that I come across.");
  me.look(brarfova.picture, brarfova.speed);
  join(me, openEyes, {.town = Town::Village, .step = 2, .closes = true});
}

const Lines eyesOpen = {
    "You've a leaf on your shoulder, and you had soup. Also, you're still walking past things.",
    "Every map has its own. On the ground, under the trees, and rings on the water where a fish is.",
    "If it twinkles, tap it. Eyes open, {name}!"};

// Whoever read past where the little admirer ran hears it here.
Act<> noticeAdmirer(Npc& me)
{
  const char* words =
      littleAdmirer == 1   ? "And somebody small and red keeps watching you. He was last noticed in Boot Jungle."
      : littleAdmirer == 2 ? "And somebody small and red keeps watching you. He was last noticed in Village of Origins."
      : littleAdmirer == 3 ? "And somebody small and red keeps watching you. He was last noticed in Palette Amazon."
                           : "And somebody red in Jagged Rocks is waiting for you. He isn't even hiding any more.";
  co_await me.say<1>(words);
}

const Talker brarfovaInVillage{
    .who = brarfova,
    .talks = {{.when = during(littleAdmirer, 1, admirer::Invited - 1), .lines = eyesOpen, .goesOn = noticeAdmirer},
              hint(littleAdmirer, admirer::HeardOfByJydova, admirer::TrackedByBrarfova, hasBeaten(380),
                   {"The one in the forest? I've noticed three things, and I don't like any of them.",
                    "One: he trains day and night. The thumping never stops, not even at mealtimes.",
                    "Two: the tracks going in were a slither. The tracks in there now have four feet.",
                    "Three: Melthok came back from there yesterday, and left his tea standing. Ask him why."}),
              hint(littleAdmirer, admirer::RoarHeard, admirer::GiantSeen, hasBeaten(470),
                   {"I've got it, {name}, and I wish I hadn't. It's that angry giant they're all talking about.",
                    "He was seen on the way to Mecha Plant, where the big machines live. And they build, there.",
                    "His tracks go in. What comes out has two feet, and bolts. It's heading for Server City.",
                    "A lady with books is on her way here, asking for you. She'll be by Melthok when you next come."}),
              {[] { return littleAdmirer.isAt(admirer::HeardOfByJydova); },
               {"The thumping in the forest? I've noticed plenty. I've also noticed that you aren't ready for it.",
                "Win 380 fights, and I'll tell you. Don't bother to say when. I've noticed {wins}."}},
              {[] { return littleAdmirer.isAt(admirer::RoarHeard); },
               {"I'm on the track of that roar. It's a big track. I fell into it twice.",
                "Whatever made it, you'll want 470 wins behind you, not {wins}. Come then, and I'll have the rest."}},
              {admirer::isRemembered,
               {"There's a dent in the straw at your friend's house, just his size. I go and notice it now and then.",
                "Somebody should, {name}. It's the one thing that nobody is to tidy up."}}},
    .smallTalk = {eyesOpen}};

// ---- Rixrova enjoys a fight as others do a chat -----------------------------------------------------------------------

constexpr Who rixrova{60};
const Opponent rixrova30{.species = 41, .level = 30, .boost = 5};

const Duellist rixrovaInValley{
    .who = rixrova,
    .quest = upForAFight,
    .challenge = {"Lovely morning! Fancy a fight? Lovely afternoon, whichever. Fancy a fight?",
                  "No hard feelings in it. It's just how I get to know people."},
    .again = {"Well, look who it is! How are you keeping? Fancy a fight?"},
    .afterLoss = {"Up and about again! I was going to send flowers. Fancy a fight instead?"},
    .duel = {rixrova30, "No, thanks..."},
    .accepted = {"Oh, how kind! After you. No, really, hit first, you're the guest."},
    .keplarLost = {"That was delightful! You fall over so nicely. Do try guarding, it makes it last longer.",
                   "We must do this again. Have a little lie-down, and then let's do this again."},
    .keplarWon = {Pose{"d41_win", 0.15}, "Ow! Marvellous! Right on the horn!",
                  "I feel that I've known you all my life. Some of it went past my eyes just now.",
                  Pose{"d41_idle", 0.4}, "Another? Right now?", "I'm joking. I can't feel my tail.",
                  "You know, everybody in this valley has got to know me. They see me coming, and climb things.",
                  "But Log-In Village is full of people whom I've never hit!",
                  "I'll move there. I'll ask first, of course. I always ask."},
    .joins = {.town = Town::Village, .step = 4, .closes = true}};

const Talker rixrovaInVillage{
    .who = rixrova,
    .smallTalk = {
        {"Nothing cheers me up like a good fight. I had two before breakfast, and I'm beaming!",
         "Mind you, a good mood doesn't make anybody stronger. I lose just as often. I only enjoy it more."}}};

// ---- Stohytreth is brave for two, and Heajira sensible for two; both are babies ---------------------------------------

constexpr Speaker stohytreth{61}, shaebek{147}, heajira{62};
constexpr int shaebeksNest = 46, heajirasNest = 47;

struct Patient {
  Speaker speaker;
  const char *lying, *standing;
  double asked; // the step; the next one means treated
  Lines found;
  Request request;
  Lines thanks;
  Joining joins;

  Life operator()(Actor& body) const
  {
    Npc me(body, speaker, lying);
    do {
      co_await me.tapped();
      if (lostFriends > asked) break;
      if (lostFriends < asked) {
        lostFriends = asked;
        co_await me.say(found);
      }
      if (co_await receive(me, request)) lostFriends = asked + 1;
    } while (lostFriends == asked);
    me.look(standing);
    co_await me.say(thanks);
    join(me, lostFriends, joins);
  }
};

const Patient bruised{
    .speaker = stohytreth,
    .lying = "d237_lose",
    .standing = "d237_idle",
    .asked = 1,
    .found = {"Stay back! I'm extremely dangerous! Ow. I'm extremely dangerous from down here.",
              "Eight of them came at us. I held them off with my face, so that my friend could run."},
    .request =
        {.reminder = {"It's just a scratch. But one Bandage, from the shop at your home, would stop the crying."},
         .offer = {Goods{1, bandage}, "Do nothing..."},
         .tooFew = {"That's no Bandage. That's kindness, and it doesn't stick on.",
                    "It hurts a bit. A lot. They have Bandages in your shop, and about Village of Origins."}},
    .thanks = {"There! Good as new. Better: now I look like somebody with a past.",
               "Now, where's Heajira? She's red, with leaves on top, and usually right.",
               "I told her, run and don't stop. She does what she's told. She may still be running.",
               "She went towards Boot Jungle. I'll go after her this inst... the ground is going round.",
               "We have a rule. If we get lost, one of us stays put where there are houses.",
               "So I'll wait in Log-In Village. Bravely. It's much harder than fighting.",
               "Find her, {name}. The south-west of Boot Jungle. Tell her that I won."},
    .joins = {.town = Town::Village, .step = 3}};

const Patient exhausted{
    .speaker = heajira,
    .lying = "d280_lose",
    .standing = "d280_idle",
    .asked = 4,
    .found = {"Is this... far enough? He said not to stop. I've done three days. My leaves have gone limp.",
              "I've taken my own temperature, and I disapprove of it."},
    .request =
        {.reminder = {"I prescribe one Healing Syrup. The shop at your home has it. I'd go, but I'm the patient."},
         .offer = {Goods{1, healingSyrup}, "Do nothing..."},
         .tooFew = {"I don't see any syrup. I see two of you, but no syrup.",
                    "One Healing Syrup, from the shop at your home. I'll lie here and be sensible."}},
    .thanks = {"One spoonful, after running. Mm. And one for the spoon.", "There. All my leaves are up again.",
               "Now I must go back for Stohytreth. He stayed behind to be brave, and he's so bad at it.",
               "He's safe? In a village? With a Bandage on?", "He says that he WON?",
               "Then he's quite himself. Oh, good. Oh, I think I'm going to be unsensible for a moment.",
               "Those eight are still about. They put themselves on the challenge board, as \"Orvenite, Go!\"",
               "Somebody ought to beat them. But first I'm going to Log-In Village, to tell him off."},
    .joins = {.town = Town::Village, .step = 5, .closes = true}};

const Talker waitingFriend{
    .who = {stohytreth, "d237_lose"},
    .smallTalk = {{"I'm not moping, I'm lying in wait. Is there any sign of Heajira, down in Boot Jungle?"}}};

const Talker happyFriend{
    .who = {stohytreth, "d237_win", 0.15},
    .smallTalk = {{"You found her! She told me off for a whole hour. It was the best hour of my life.",
                   "We're staying here, where I can protect everybody.",
                   "If only somebody won the medal of \"Orvenite, Go!\" I feel that it would make me grow."}}};

const Talker gratefulFriend{
    .who = {heajira, "d280_win", 0.15},
    .smallTalk = {{"I slept a whole night without running in it. The nightmare is over.",
                   "I shall be grateful for ever, {name}. I've worked out that I can fit it in.",
                   "We'll stay until we're strong enough to leave. For him, I'm allowing about sixty years."}}};

const Shopkeeper grownFriend{
    .who = {shaebek},
    .quest = shaebeksEggs,
    .store = shaebeksNest,
    .welcome = {"{name}! It's me, Stohytreth! I'm Shaebek now. I heard that you'd beaten those eight, and I went pop!",
                "I really am a bit dangerous now. I find I don't need to mention it so often.",
                "You stopped for me when I was a lump in the grass. My family doesn't forget such things.",
                "It's a very old family. I've dug up the eggs of my ancestors, with all their ancient power inside.",
                "From today you may have them. Talk to me whenever you want to meet the relatives."}};

const Shopkeeper keeperOfEggs{
    .who = {heajira},
    .quest = heajirasEggs,
    .store = heajirasNest,
    .welcome = {"Have you seen him? He evolved! Horns and all. I'm still the one who knows where his blanket is.",
                "It was your win that did it, and we wish to thank you properly.",
                "I have ancestors too. Mine are very old, very powerful, and not hatched yet.",
                "I've never let anybody near them. But you have good hands, and you carry syrup.",
                "Talk to me when you'd like one. Quietly, please."}};

bool haveGrown() { return lostFriends.isClosed() && wishes::stohytreths.isGranted(); }

// ---- two who talk once, and go ----------------------------------------------------------------------------------------

constexpr Goods flameRelic{1, diggerFind};

Life digger(Actor& body)
{
  Npc me(body, 8);
  co_await me.tapped();
  me.balloon(false);
  co_await me.say<2>("Three days' digging for a decent bone, and what do I get? This. It's warm, and it BEATS.",
                     "You can't chew it, and it won't stay buried. You have it. I'm going back down.");
  me.gift(flameRelic);
  me.shadow(0);
  co_await me.play("d579_dig_Down", 0.3);
  me.vanish();
}

Life traveller(Actor& body)
{
  Npc me(body, brarfova);
  co_await me.tapped();
  co_await me.say<3>("Ho, fellow traveller! Have we met, or was that my cousin? He notices; I collect.",
                     "I set out with an empty bag, and I haven't bought a thing since. It's all lying by the road!",
                     "If it looks out of place, tap it, and it's yours. I got this hat that way. It's a comb? Ah.");
  me.leave();
}

const Cast cast({
    {10,
     Giver,
     {room_Boot_Jungle, 540, 710},
     cryingPoulnev,
     [] { return wayHome.isClosed() && sadLittleOne.isAt(0, 2); }},
    {16, Resident, Spot::Poulnev, poulnevInVillage, [] { return sadLittleOne.isClosed(); }},
    {11, Giver, {room_Village_Origins, 380, 450}, sharpEyes, [] { return wayHome.isClosed() && openEyes.isAt(0, 2); }},
    {2, Resident, Spot::Brarfova, brarfovaInVillage, [] { return openEyes.isClosed(); }},
    {13,
     Giver,
     {room_SB_Valey, 620, 580},
     rixrovaInValley,
     [] { return wayHome.isClosed() && upForAFight.isAt(0, 2); }},
    {19, Resident, Spot::Rixrova, rixrovaInVillage, [] { return upForAFight.isClosed(); }},

    {14, Giver, {room_DinaPlains, 700, 280}, bruised, [] { return wayHome.isClosed() && lostFriends.isAt(0, 2); }},
    {15, Giver, {room_Boot_Jungle, 340, 900}, exhausted, [] { return lostFriends.isAt(3, 5); }},
    {20, Resident, Spot::Stohytreth, waitingFriend, [] { return lostFriends.isAt(3, 5); }},
    {20, Resident, Spot::Stohytreth, happyFriend, [] { return lostFriends.isClosed() && !haveGrown(); }},
    {21, Resident, Spot::Heajira, gratefulFriend, [] { return lostFriends.isClosed() && !haveGrown(); }},
    {20, Resident, Spot::ShaebekAtNest, grownFriend, haveGrown},
    {21, Resident, Spot::HeajiraAtNest, keeperOfEggs, haveGrown},

    {1, Passer, {room_Jagged_Rocks, 720, 800}, digger, [] { return oneIn(20); }},
    {2, Passer, {room_Sewer_Road, 800, 490}, traveller},
    {2, Passer, {room_Land_of_Holiday, 730, 620}, traveller},
});

}
