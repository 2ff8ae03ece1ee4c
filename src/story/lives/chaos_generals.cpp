// Three whom their maker put aside for the Bosses, and the one who commanded them.
#include "data/sounds/battle.h"
#include "data/sounds/cries.h"
#include "data/sounds/story.h"
#include "frame/sound_switches.h"
#include "state/session.h"
#include "story/bosses.h"
#include "story/dungeon_lord.h"

using namespace story;

namespace {

// The step after a General's own says that it has told its grudge.
constexpr int InPatchDomain = 20, InMegaDomain = 22, InDataDomain = 24, FirstAct = 25, SecondAct = 27, ThirdAct = 29,
              GeneralsBeaten = 30;
// The refusal in the choices of the three Generals and both captives. Kraiszire has a refusal of
// his own wording.
constexpr const char* notNow = "Not now...";

// Both story scripts call this before their first words. The check leaves the music alone if the
// map already has this piece, as it may when a scene is tried again.
void strikeUp()
{
  if (session->MapMusic != SoundRef(BGM_StoryMusic02)) music(BGM_StoryMusic02);
}

// Far away, whatever was fed by this defeat stirs.
Act<> rumble(Npc& me, const Opponent* woken = nullptr)
{
  // The same number is given to shake and then waited for, so the second roll follows when the
  // first has had its 40 steps. With the opening pause the scene takes 10 + 2 * 40 = 90 steps.
  constexpr int rolls = 2, stepsApart = 40;
  // The music is turned down first and has 10 steps before the first roll, so that the noise
  // stands out against it.
  fadeMusic(0.2, 400);
  co_await me.steps(10);
  for (int roll = 0; roll < rolls; roll++) {
    // The second roll is the stronger one: 6 for roll 0, then 12 for roll 1.
    shake(6 + 6 * roll, stepsApart);
    me.faceLeft(roll == 0); // it looks round for the noise, also for those who see no shake
    // With somebody woken, the rocks are heard in the first roll alone, and the second is left to
    // the cry. With nobody woken, they are heard in both.
    if (roll == 0 || !woken) PlaySoundFX(snd_Rock_Collapse);
    // The cry is heard in both rolls. The species is looked up and used at once, so an opponent
    // passed in here must have a species that findSpecies knows.
    if (woken) PlaySoundFX(voiceSound(findSpecies(woken->species)->voice, Mood::Happy));
    co_await me.steps(stepsApart);
  }
  // This fade is not awaited, so the speech after the rumble can start while the music is still
  // coming back.
  fadeMusic(1, 1500);
}

// A grudge, a fight, and the cry of the next one.
struct Grudge {
  // A grudge takes up two steps: step while it is untold, and step + 1 once it has been told. So
  // nextStep has to lie beyond step + 1, as with Naiplova's 20, 21 and then 22.
  int step, nextStep;
  // Held by reference, like the pointer below, so both must name opponents that live as long as
  // the program does.
  const Opponent& foe;
  // The first is the full tale, for the first meeting; the second is the short form for each later
  // try until the fight is won. Each brings its own question.
  Challenge told, repeated;
  // Used for its voice in the rumble and not for a fight. Null would give a rumble of rocks
  // without a cry.
  const Opponent* next;
  Lines wayOn;
};

// Plays one grudge from the telling to the hint at the way on. The grudge is a template argument
// and not a parameter, so that settle<forgotten> has the same parameters as tragedy and can be put
// in a DungeonLord's story. That asks for a Grudge at namespace scope, whose address is fixed at
// compile time.
template <const Grudge& grudge> Act<Outcome> settle(Npc& me, const DungeonLord& lord)
{
  // This has to be chosen before the step is moved on below, or the full tale would never be
  // heard. At step 20 Naiplova tells it; at 21 it uses the short form. The reference outlives the
  // waits because the Grudge is a constant of the namespace.
  const Challenge& words = ultimateOrganism == grudge.step ? grudge.told : grudge.repeated;
  strikeUp();
  // Set before the question is asked, so that a refusal or a defeat also counts as having heard
  // the tale. On a second try the step already has this value, and nothing changes.
  ultimateOrganism = grudge.step + 1;
  // Announced before the question, and it should be the same opponent that is fought below. Both
  // scripts keep to this order.
  me.expect(grudge.foe);
  // A refusal ends the scene with an empty outcome. The step stays at step + 1, so the short form
  // is used next time.
  if (!co_await challenge(me, words)) co_return Outcome{};
  Outcome outcome = co_await lord.fight(me, grudge.foe);
  // Anything but a victory is handed back as it is, and the grudge stays open for another try.
  if (!outcome.isWon) co_return outcome;
  // The victory is recorded before the closing scene. If it were set after the speeches, a scene
  // cut short there would leave the General unbeaten and ask for the fight again.
  ultimateOrganism = grudge.nextStep;
  co_await lord.concede(me);
  // Comes after the General has conceded and before it speaks again, because its next words
  // explain the noise that has just been heard.
  co_await rumble(me, grudge.next);
  co_await me.say(grudge.wayOn);
  co_return outcome;
}

// ---- Naiplova wants to hear its name ---------------------------------------------------------------------------------

constexpr Pose smoulders{"d364_idle", 0.4}, boils{"d364_angry", 0.2}, cools{"d364_sad", 0.15};
// The first is for the fight of the story and the second for rematches, which use different
// opponents, bosses::naiplova and bosses::lordNaiplova. The level stands here as plain text, so it
// has to be changed by hand when the opponent's level changes.
constexpr Choice faceNaiplova{"Face Naiplova (Lv. 90)!", notNow}, naiplovaAgain{"Face Naiplova (Lv. 80)!", notNow};

// Leads from step 20 by way of 21 to 22, which is the step where Kruhyx's own grudge begins. The
// cry that follows the fight is Kruhyx's, and the parting words take it up with "Hear that?".
const Grudge forgotten{
    .step = InPatchDomain,
    .nextStep = InMegaDomain,
    .foe = bosses::naiplova,
    .told = {{"Go on, then. Scream it. They always screamed my name, and then they ran.",
              "Take your time. It begins with an N.",
              boils,
              "NAIPLOVA! The Burning Deep! The First of the Three!",
              "I boiled a sea because it looked at me! I fished for DRAGONS! There was a skipping rhyme!",
              smoulders,
              "Nothing. Not even the rhyme.",
              "We were the Master's best, once. It ran its tests on all that lived, and we came out on top.",
              "\"Result: promising.\" It said that to me. I have kept it warm for nine hundred cycles.",
              "Then one human beat us, and we were sealed under these rocks. I did not mind. I knew it would come.",
              cools,
              "I kept my arms folded, so as to be easy to carry.",
              "And at last a message reached us. Its own logs! I read all three, looking for my name.",
              "Bosses. Bosses on every line. It had not even troubled to cross us out.",
              boils,
              "Those overfed hatchlings, with their stolen code! In MY place!",
              smoulders,
              "But they say that one Keplar has been knocking its darlings over, one after another.",
              "So whoever burns that Keplar is better than all of them. That would have to go into the log.",
              boils,
              "It will write my name, human. It will write it in your ashes, and it will SPELL it right!"},
             faceNaiplova},
    .repeated = {{"You again. Who am I?", "Too slow!", boils,
                  "NAIPLOVA! It is three syllables! A Boss could manage it!", smoulders,
                  "I have been sealed, buried and replaced. I will not be kept waiting as well.",
                  "When you are cinders, the Master will ask who did that. And somebody will have to tell it.",
                  "Bring Water, if you think it will help. The sea thought so too."},
                 faceNaiplova},
    .next = &bosses::lordKruhyx,
    .wayOn = {"Hear that? That is a seal breaking. Mega Domain is open, and Kruhyx is awake.",
              "The Second of the Three. Damp, and smug, and it will say that it knew you were coming.",
              "Look on your map of the island, and climb to the top. And tell it who sent you. By NAME."}};

// The story holds for steps 20 and 21, the two that settle can find when it starts. Winning sets
// 22, which ends the story and opens the trade in one stroke. The offer speaks of ten charms but
// gives no number of its own to the trade, so the words and the default of that type have to be
// kept in agreement.
const DungeonLord naiplova{
    .who = {160, smoulders.picture},
    .foe = bosses::lordNaiplova,
    .hasStory = during(ultimateOrganism, InPatchDomain, InPatchDomain + 1),
    .story = settle<forgotten>,
    .greeting = {{"Fifteen floors, and all to see me. You did not even ask the way, did you? You REMEMBERED.",
                  "I have given up on the Master. A name is better kept by somebody with scorch marks.",
                  "Yours are fading. Hold still."},
                 naiplovaAgain},
    .again = {{"Still here? Then you are either an admirer or a challenger.", "I burn both. It saves asking."},
              naiplovaAgain},
    .afterLoss = {{"Who did that to you? Louder. They cannot hear you on the first floor.",
                   "Patch {pet} up, and I will sign the other side."},
                  naiplovaAgain},
    .accepted = {boils, "Eight arms, and every one of them has been waiting for this!"},
    .keplarLost = {Pose{"d364_win", 0.15},
                   "This is NAIPLOVA'S domain! Go and get stronger, and tell everybody why you have to!"},
    .keplarWon = {cools, "Put out. By a human. Very well, it is yours; you at least will not forget it.", smoulders,
                  "But chaos is not a candle. Stamp on a General, and we only smoulder until you have gone."},
    .trade = {{.isOpen = from(ultimateOrganism, InMegaDomain),
               .offer = {"Stop. You clink.", "Dungeon Charms! Ten at least. I can smell gold through a mountain.",
                         "I used to fish for dragons with those. They cannot resist a thing that is hard to get.",
                         "I want them. And I have something that you want, because everybody does.",
                         "Me. A copy of my data, to walk about up there in the daylight.",
                         "People will ask you what it is called. And you will have to SAY it."},
               .declined = {boils, "You would rather have TRINKETS? May they melt in your pocket."},
               .paid = {"Still warm. Good. One Naiplova, then, fresh from the forge."},
               .parting = {"You will never get the best out of it. You have six arms too few to understand.",
                           "Pick it up and get out. And do not give it a NICKNAME."}}}};

// ---- Kruhyx has seen it all coming -----------------------------------------------------------------------------------

constexpr Pose drifts{"d366_idle", 0.4}, ebbs{"d366_sad", 0.15}, surges{"d366_angry", 0.15};
// As with Naiplova, the higher level belongs to the story's fight and the lower one to rematches.
constexpr Choice faceKruhyx{"Face Kruhyx (Lv. 90)!", notNow}, kruhyxAgain{"Face Kruhyx (Lv. 80)!", notNow};

// Takes over at 22, where Naiplova's grudge ends, and leads by way of 23 to 24, where Steknehek's
// play begins. If one of these borders is moved, its neighbour has to move with it, or a General
// would be left without its turn.
const Grudge foreseen{
    .step = InMegaDomain,
    .nextStep = InDataDomain,
    .foe = bosses::kruhyx,
    .told = {{"Kruhyx. The Second of the Three. No, it is only seawater.",
              "Those were the answers. You need not trouble with the questions.",
              "All things come in and go out, like the tide, and I have the tables. Naiplova went out at ten past.",
              "I read the future for the Master. Every morning it asked me: which one will be the strongest?", ebbs,
              "And one morning I looked, and it was none of us. It was something that had not hatched yet.",
              "I could have lied. I foresaw that I would not.",
              "It said \"Noted\". It never asked me anything again. I told it of the Bosses, and it left to make them.",
              drifts, "Since then the world has forgotten me, on the very day that I said it would.",
              "But here stands the one who put out Naiplova. Whoever drowns you is asked about for ever.", surges,
              "High water is in one minute. I have seen you float."},
             faceKruhyx},
    .repeated = {{"Yes, you are back. It is in the tables.",
                  "You have thought of bringing Thunder, and of a longer rest for {pet}. Both are sensible.",
                  "Neither is in the tables.", surges,
                  "The tide has turned. Stand a little to the left; that is where you sink."},
                 faceKruhyx},
    .next = &bosses::lordSteknehek,
    .wayOn = {
        "That laugh. So the last seal has gone, and Steknehek is loose.",
        "The Third of the Three. An illusionist. It was cracked before the dark, and the dark did not help.",
        "I never could foresee it. It does not know itself what it will do next.",
        "It waits at the far end of Data Domain, which is on your map now. How that ends... I should like to hear."}};

// The same pattern as Naiplova, one stage later: the story covers 22 and 23, and the trade opens
// at 24, which settle sets on victory. The greeting and the lines after it suppose that the two
// have fought before, so they do not suit the time of the story.
const DungeonLord kruhyx{
    .who = {161, drifts.picture},
    .foe = bosses::lordKruhyx,
    .hasStory = during(ultimateOrganism, InMegaDomain, InMegaDomain + 1),
    .story = settle<foreseen>,
    .greeting = {{"Quite well, thank you. And yes, a rematch.",
                  "I have gone through the tables, and found the error. A strand of seaweed, lying across a seven.",
                  "With that removed, you lose."},
                 kruhyxAgain},
    .again = {{"This is where you change your mind."}, kruhyxAgain},
    .afterLoss = {{"Eleven seconds later than I said. I allow that for manners.",
                   "Now you give {pet} some medicine, and think that this time it will be different.",
                   "Do go on. It is my favourite part."},
                  kruhyxAgain},
    .accepted = {surges, "You said that just as I heard it. Now the water comes in."},
    .keplarLost = {"As foreseen. You now go away and train; I should not fight that, if I were you."},
    .keplarWon = {ebbs, "Oh. So that is a surprise. It is like a stair that is not there.", drifts,
                  "I saw you float. I saw it clearly. What else have I seen clearly that was never so?"},
    .trade = {{.isOpen = from(ultimateOrganism, InDataDomain),
               .offer = {"Ten. In your left pocket.", "Dungeon Charms, I mean. You had not asked yet.",
                         "Each came out of a chest that might have held anything. They reek of chance.",
                         "I should like to own something that could have turned out otherwise.",
                         "For those you get a copy of my data. It drips; put it on a tray.",
                         "I know your answer, of course. I am only asking so that you feel included."},
               .declined = {"I knew that. I was testing whether you did."},
               .paid = {"Just as I foresaw. I wrote the receipt last spring.",
                        "Here is the copy. It already knows how you will treat it."},
               .parting = {"You will use it at the wrong moment, with the wrong move. I have winced in advance.",
                           "Now you pick it up and leave. Mind the third stair."}}}};

// ---- Steknehek has a play in three acts ------------------------------------------------------------------------------

constexpr Who director{162};
// The idle picture is taken from the director, so the two cannot drift apart. The other lords do
// it the other way round and take their picture from the pose. The director therefore has to be
// declared before this line.
constexpr Pose waits{director.picture, 0.4}, declaims{"d337_roar", 0.15}, applauds{"d337_win", 0.15},
    despairs{"d337_sad", 0.15}, rages{"d337_angry", 0.15};
// The question of the third act, and the one for rematches. The first two acts take theirs from
// the captives.
constexpr Choice faceSteknehek{"Face Steknehek (Lv. 90)!", notNow}, steknehekAgain{"Face Steknehek (Lv. 80)!", notNow};

// A Boss that is made to perform. It stands before the director until its act is over.
struct Captive {
  // This joins the two ways onto the stage: bringOn uses it during the scene and the cast uses it
  // on later visits, and perform finds the captive by it. It must therefore differ from every
  // other ID in the same dungeon.
  Id ID;
  Speaker speaker;
  // Shared by bringOn and the cast, so that a captive stands in the same spot whether it has just
  // been brought on or was there when the player came in.
  double x, y;
  bool facesLeft;
  const char *picture, *beaten;
  // The step in which this captive fights, which is also the last one in which it is on stage.
  // Only FirstAct and SecondAct make sense here, since perform takes any other value for the
  // second act.
  int act;
  const Opponent& foe;
  Choice question;
  // Spoken between the acceptance and the fight: first its own line, then the director's answer to
  // it.
  const char *itsLine, *cue;

  // Makes the captive itself usable as the script of its figure in the cast.
  Life operator()(Actor&) const;
};

// Stands on the left and looks right, towards the other captive 110 further along in the same row.
// Its act is the first, so it is gone from the second act on.
const Captive wolf{.ID = -1,
                   .speaker = 163,
                   .x = 214,
                   .y = 205,
                   .facesLeft = false,
                   .picture = "b69_idle",
                   .beaten = "b69_lose",
                   .act = FirstAct,
                   .foe = bosses::jofane,
                   .question = {"Face Jofane (Lv. 70)!", notNow},
                   .itsLine = "I am... the wicked wolf. Tremble. ...Was that right? Please, was that right?",
                   .cue = "Do not ask the audience, darling. Lights! Snow! BITE!"};
// Waits through the first act and fights in the second, so it is on stage at steps 25 and 27 and
// gone at 29.
const Captive tusker{.ID = -2,
                     .speaker = 164,
                     .x = 324,
                     .y = 205,
                     .facesLeft = true,
                     .picture = "b58_idle",
                     .beaten = "b58_lose02",
                     .act = SecondAct,
                     .foe = bosses::blackJofane,
                     .question = {"Face Jofane (Black) (Lv. 80)!", notNow},
                     .itsLine = "You let my brother go home. Hit hard, Keplar. I want to go too.",
                     .cue = "That is NOT the line! Oh, leave it in, it is better. Action!"};

// Sets up the figure and ends at once. It has no talk of its own, because its line and its fight
// are run from the director's script.
Life Captive::operator()(Actor& body) const
{
  Npc me(body, speaker, picture);
  me.balloon(false);
  co_return;
}

// Lets a captive walk into the running scene. The captive is taken by reference across a wait, so
// it must be one of the constants above and not a temporary.
Act<> bringOn(Npc& me, const Captive& captive)
{
  // Brought on at 0, 0 and moved to its real place before it is made to appear, so that it is
  // first seen where it belongs.
  const Other player = me.bring(captive.ID, 0, 0, captive.picture, captive.facesLeft);
  player.moveTo(captive.x, captive.y);
  player.appear();
  // Each captive gets 18 steps for its entrance, so the two come on one after the other and the
  // director speaks only when both are there.
  co_await me.steps(18);
}

// Said on its own and without a question, because the captives have to come on between these words
// and the introduction of the first act. It is heard at step 24, before the step moves on to 25.
const Lines prologue = {
    applauds,
    "A full house! One seat, but full!",
    waits,
    "Come in, come in, you have missed nothing. We have held the curtain for nine hundred cycles.",
    "And it is {name}! Who closed Naiplova in one night, and gave Kruhyx a twist ending!",
    "I have read your notices. \"Sturdy.\" \"Keeps coming.\" I wept.",
    declaims,
    "I am STEKNEHEK! Third of the Three! Author, director, and most of the scenery!",
    waits,
    "This floor, for instance, is not here. Do not look down; it embarrasses it.",
    "I played for the Master, you know. Plagues, eclipses, armies made of fog. Every night a new horror.",
    "It never laughed. It never gasped. It said \"Continue\", and I lived on that.",
    "Do you know what it is, {name}, to give everything to one face in the dark?",
    despairs,
    "And then one night, in the middle of my best scene, to hear the seat tip up?",
    rages,
    "It had gone to see the BOSSES. Brutes! They come on, they break something, they go off!",
    "No wit! No second act! One of them is a WALL!",
    waits,
    "I went on, naturally. I finished the play. Then I did it again, until the candles were gone.",
    "Then I did it without candles. Some say that I have not been quite the same. I do their voices, too.",
    "But tonight it will be watching. It watches you, you see. So I need only stand next to you.",
    declaims,
    "THE FALL OF THE KEPLAR! A tragedy in three acts! Bring on the company!"};

// Introduces the first act when it follows straight on the prologue. Each act has two
// introductions: one for a play that runs on, and one, with Again in its name, for a player who
// comes back to that act after a refusal, a defeat or an absence.
const Lines theCompany = {waits,
                          "Behold: Bosses! The new sensation! What the Master left me for!",
                          "I found them flattening a forest, with no sense of timing at all. So I took them on.",
                          "They were so proud at first. But we rehearsed. We rehearsed until they forgot their names.",
                          "I call them both Jofane. It saves on the posters.",
                          "Now they sit, they beg, and they die on cue. Look at the favourites, Master! LOOK at them!",
                          "The big one cries in the wings. We are working that into the part.",
                          declaims,
                          "Act One! A winter's night. Enter a fool, pursued by a wolf."};

const Lines firstActAgain = {"We STOPPED. In the first act! Was it the seat? I can have it killed.",
                             "No matter. We take it from the top. Places, please!",
                             "The wolf has been howling his one line ever since. He thinks that it was his fault.",
                             "I have let him think so. It gives him depth.",
                             "You are the fool, remember. He is all Ice, so if you must ad-lib, do it with Fire.",
                             declaims,
                             "Act One! A winter's night, AGAIN."};

// Heard only if the second act follows in the same visit. Whoever leaves after the first victory
// and returns gets secondActAgain in its place.
const Lines firstActOver = {applauds, "Bravo! Did you see him go? He looked almost grateful. I never taught him that.",
                            waits,    "Sweep up the wolf, somebody. No interval; I do not believe in them.",
                            declaims, "Act Two! The brother's revenge! Heavier, darker, and with a trunk!"};

const Lines secondActAgain = {"Ah, our fool has been to the bar. And is {pet} refreshed? How nice for {pet}.",
                              "The story so far: you have slain the wolf, and his brother has been told to mind.",
                              declaims, "Act Two! Revenge! Ears OUT, darling!"};

const Lines secondActOver = {applauds,
                             "Oh! OH! The tusks, the tumble, the little sigh! Flowers! Throw flowers! Throw the vase!",
                             "Two Bosses in one evening! Did you see that, Master? Your wonders, in HEAPS!",
                             waits,
                             "...",
                             "It is a quiet house. It is saving itself for the end.",
                             "And here is a calamity: I have run out of actors. Is there nobody who knows the part?",
                             "What, I? Oh, I couldn't. I have nothing to wear but these enormous wings.",
                             declaims,
                             "ACT THREE! In which the author comes down from the clouds, and kills everybody!"};

const Lines thirdActAgain = {"One does not keep the star waiting. One keeps the star SIMMERING.",
                             "I have used the time to lengthen my death scene, which we shall not be needing.",
                             "And to shorten yours. You say \"Argh\". You may choose the vowel.",
                             "Are you ready, {name}? Is {pet} in voice?",
                             declaims,
                             "Then ACT THREE, and let nobody cough!"};

// What is left when the play is over. After a rematch it only takes its bow.
const Lines stepsOutOfThePart = {
    despairs,
    "It did not come, did it? I kept looking at the seat.",
    waits,
    "No. It came. I felt it, just as I fell. But it was not looking at me.",
    "I know that look, Keplar. We had it once, and then the Bosses had it. It is how it looks at the next one.",
    "This was never my play. It was your audition."};

// Plays one act with a captive: introduction, question, the two lines and the fight. An empty
// outcome means a refusal. The step is moved on here and only on victory, so the caller can go by
// isWon alone to decide whether the play continues. All references have to outlive the waits,
// which the constants of this namespace do.
Act<Outcome> perform(Npc& me, const DungeonLord& lord, const Captive& captive, const Lines& introduction)
{
  const Challenge act{introduction, captive.question};
  // The captive must already be on stage, either through bringOn in this visit or through the
  // cast.
  const Other player = me.other(captive.ID);
  me.expect(captive.foe);
  if (!co_await challenge(me, act)) co_return Outcome{};

  me.face(player);
  // The 2 counts the spoken lines, the captive's and the director's; the pose between them is not
  // counted. The first line is wrapped in the captive's speaker, since me would otherwise say it.
  co_await me.say<2>(captive.speaker(captive.itsLine), rages, captive.cue);
  Outcome outcome = co_await me.battle(captive.foe);
  // The battle is not run through lord.fight here, so the director's words on a defeat have to be
  // said by hand. An outcome that is neither won nor lost passes without them.
  if (outcome.isLost) co_await me.say(lord.keplarLost);
  if (!outcome.isWon) co_return outcome;
  // Recorded before the captive leaves, so that the act counts as played even if the scene is cut
  // short. From this step on the cast no longer puts this captive on stage either: the wolf's 25
  // becomes 27, the other one's 27 becomes 29.
  ultimateOrganism = captive.act == FirstAct ? SecondAct : ThirdAct;
  player.faceLeft(false);
  player.look(captive.beaten);
  // Comes last, after the captive has been turned and given its beaten picture, so that it fades
  // away in that picture.
  player.dissolve();
  co_return outcome;
}

// Plays what is left of the play. The acts are plain ifs in a row and not alternatives, so a
// winning player runs through all of them in one visit, 24, 25, 27, 29 and 30, while one who
// returns at 27 starts with the second act and never repeats the first.
Act<Outcome> tragedy(Npc& me, const DungeonLord& lord)
{
  // Chosen as if the player had come back in the middle of the play. At step 24 this picks
  // thirdActAgain for the moment, which is replaced below before it can be said. The pointer
  // changes after each act, and all that it points to are constants.
  const Lines* introduction = ultimateOrganism == FirstAct    ? &firstActAgain
                              : ultimateOrganism == SecondAct ? &secondActAgain
                                                              : &thirdActAgain;
  Outcome outcome;
  strikeUp();
  if (ultimateOrganism == InDataDomain) {
    co_await me.say(prologue);
    // Set after the prologue, so that one cut short is heard again, but before the captives come
    // on. From here the cast also counts them as on stage, and a player who leaves now finds them
    // there on the next visit.
    ultimateOrganism = FirstAct;
    co_await bringOn(me, wolf);
    co_await bringOn(me, tusker);
    // Replaces the line for a returning player, since the first act now follows directly on the
    // prologue.
    introduction = &theCompany;
  }
  // True on a return at 25, and also right after the block above. A refusal or a defeat leaves the
  // play here with the step still at 25.
  if (ultimateOrganism == FirstAct) {
    outcome = co_await perform(me, lord, wolf, *introduction);
    if (!outcome.isWon) co_return outcome;
    introduction = &firstActOver;
  }
  // The step is read afresh, because perform has just moved it from 25 to 27 if the wolf was
  // beaten in this visit.
  if (ultimateOrganism == SecondAct) {
    outcome = co_await perform(me, lord, tusker, *introduction);
    if (!outcome.isWon) co_return outcome;
    introduction = &secondActOver;
  }

  // Whoever gets here is at step 29, by way of the acts above or by returning. The introduction is
  // secondActOver in the first case and thirdActAgain in the second.
  const Challenge lastAct{*introduction, faceSteknehek};
  me.expect(bosses::steknehek);
  if (!co_await challenge(me, lastAct)) co_return Outcome{};
  outcome = co_await lord.fight(me, bosses::steknehek);
  if (!outcome.isWon) co_return outcome;
  // Set before the long farewell, so that the victory holds even if the words are not heard to the
  // end. It also lies past the last step of the story, so later visits lead to the rematch.
  ultimateOrganism = GeneralsBeaten;
  // The bow from the lord's own lines and the quiet words after it are given to one say, so that
  // they run on as a single speech.
  co_await me.say(lord.keplarWon, stepsOutOfThePart);
  // Nobody is named as woken, so rocks are heard in both rolls and there is no cry.
  co_await rumble(me);
  // The 3 counts the spoken lines and leaves out the pose, as in perform.
  co_await me.say<3>(
      "There. They are moving the scenery, somewhere very high up. The real finale is still to come.",
      "Ask your bookish friend in Server City where it plays. Maelis, is it? She has all the programmes.", applauds,
      "Go on, {name}. Find the Master, and make it GASP. Just once. For the three of us.");
  co_return outcome;
}

// The story runs from step 24 to 29 and so includes every step at which tragedy can begin. The
// opponent given here is for rematches, while the third act names bosses::steknehek itself.
const DungeonLord steknehek{
    .who = director,
    .foe = bosses::lordSteknehek,
    .hasStory = during(ultimateOrganism, InDataDomain, ThirdAct),
    .story = tragedy,
    .greeting = {{applauds, "My public! It has come BACK! Both of it!", waits,
                  "You find us in a revival. Smaller cast; I have given up working with animals.",
                  "It is a new reading of the old piece. I have moved the part where I lose.",
                  "To after the end, when everybody has gone home."},
                 steknehekAgain},
    .again = {{"Stage fright? Imagine that I have no wings. There, now we are both upset."}, steknehekAgain},
    .afterLoss = {{"I have a few notes on your collapse.",
                   "It came too early, it went on too long, and I could see you breathing.",
                   "Have {pet} touched up in make-up, and we shall run it once more."},
                  steknehekAgain},
    .accepted = {declaims, "Curtain UP! And whatever happens, keep out of my light!"},
    .keplarLost = {rages, "No, no, no. Fall again, and this time mean it.", waits,
                   "Or go home and learn the part. {pet} needs more training; one can tell from the gallery."},
    .keplarWon = {Pose{"d337_lose"}, "Slain! Slain! Oh, the dark, the cold, the... no, I have done enough. Slain.",
                  waits, "Well played. I should have upstaged you, but you kept hitting me.",
                  "Ring down the curtain. The show is over; please take your monster with you."},
    .trade = {{.isOpen = from(ultimateOrganism, InDataDomain),
               .offer = {applauds, "What is that glitter? Dungeon Charms! TEN! For me? At the stage door?", waits,
                         "Not for me. I see. Then let us be vulgar, and talk business.",
                         "I need them for a chandelier. It falls on somebody in the second act.",
                         "In return: an understudy. A copy of my data, with all of the talent and none of the history.",
                         "Think of it! Steknehek, on TOUR!"},
               .declined = {rages, "Boo! BOO! I am sorry, somebody had to, and you were the only other one here."},
               .paid = {applauds, "A patron of the arts! I always said so, starting now!", waits,
                        "Here is your understudy. It will want its own dressing room."},
               .parting = {"You will miscast it, of course. You will have it carry things.",
                           "You have the dramatic instincts of a turnip. A brave, successful turnip.", declaims,
                           "Now take it, and get OFF my stage!"}}}};

// ---- Kraiszire is never quite finished -------------------------------------------------------------------------------

constexpr int chaoticMaster = 2044; // the medal for beating him
constexpr Pose stands{"d778_idle", 0.4};
// The same choice serves for the first meeting and for all later ones, since Kraiszire has one
// opponent and one level.
constexpr Choice challengeKraiszire{"Challenge Kraiszire (Lv. 80).", "I don't want anything for now..."};

// Has no story and no steps, so unlike the Generals he goes by these lines from the first meeting
// on. His trade hangs on the medal and not on a step. The test is a function so that the save is
// read when the question comes up, and not while this constant is being built. The price of 20 is
// set here and also spoken in the offer, so the two must be changed together.
const DungeonLord kraiszire{
    .who = {172, stands.picture},
    .foe = bosses::kraiszire,
    .greeting = {{"So you are {name}, who beat my Generals. Congratulations. You have defeated three rough drafts.",
                  "A temper, a timetable and a ham. I took the best of each, and boiled off the rest.",
                  "Kraiszire, version nine thousand and six. Changes: sharper. Known faults: none.",
                  "They sat in the dark and waited to be wanted. I sat in the dark and IMPROVED.",
                  "Their Master searched the world for the strongest, and never once looked in the cellar.",
                  "Version nine thousand and seven. Changes: even more contempt.", Pose{"d778_roar", 0.15},
                  "I am the strongest thing that there is, and I lack only the proof. You will do."},
                 challengeKraiszire},
    .again = {{"While you dithered I have been updated twice.",
               "Changes: longer blades. Fixed a fault where I felt a moment's patience.",
               "Every second makes it worse for you. That holds in the fight as well."},
              challengeKraiszire},
    .afterLoss = {{"Release notes: met the famous Keplar. No changes were necessary.",
                   "I grow stronger as a fight goes on. A better challenger would therefore hurry.",
                   "Repair {pet}, and submit it again."},
                  challengeKraiszire},
    .accepted = {Pose{"d778_angry", 0.2}, "Do not switch off. This will only take a moment."},
    .keplarLost = {Pose{"d778_win", 0.15}, "PERFECT! FLAWLESS! AS DESIGNED!",
                   "GO HOME AND TRAIN! I CANNOT FIND THE SETTING FOR MY VOICE!"},
    .keplarWon = {Pose{"d778_sad", 0.15},
                  "Known faults: one. Congratulations. I appear to be bowing; I thought I had removed that.", stands,
                  "I improved alone, against my own last version. You two had each other to be wrong in front of.",
                  "Come again, and we shall call it training. Planned for a future version: company."},
    .trade = {{.isOpen = [] { return save->medal[chaoticMaster] != 0; },
               .charms = 20,
               .offer = {"{name}. My scanner reports twenty Dungeon Charms, and some crumbs.",
                         "Each one is proof that somebody reached the top of something. I run very well on that.",
                         "My Generals ask ten. My Generals are priced correctly.",
                         "For twenty you may have a copy of my data. Last week's version, naturally.",
                         "Do you accept the terms? Nobody reads them."},
               .declined = {"Declined. I shall remind you later, and later, and later."},
               .paid = {"Payment received. I keep my word; it is the one part that has never needed mending."},
               .parting = {"There: one Kraiszire. No warranty.", "Take it and leave my domain. I have to restart.",
                           "And do not cross my path again. Before the next version, at least."}}}};

// True from the first act up to the captive's own: the wolf at 25, the other one at 25 and 27.
// Before the prologue has ended, at 24, neither is there, because the director still has to bring
// them on.
bool isOnStage(const Captive& captive) { return ultimateOrganism.isAt(FirstAct, captive.act); }

// Stands last because it uses the lords and captives above, and constants in one file are set up
// in the order in which they are written. Both captives share dungeon 206 with their director.
// Their conditions are small functions without parameters, so they are asked anew and follow the
// step as it changes.
const Cast cast({
    {99, Giver, InDungeon{204}, naiplova},
    {100, Giver, InDungeon{205}, kruhyx},
    {101, Giver, InDungeon{206}, steknehek},
    {wolf.ID, Giver, {InDungeon{206}, wolf.x, wolf.y, wolf.facesLeft}, wolf, [] { return isOnStage(wolf); }},
    {tusker.ID,
     Giver,
     {InDungeon{206}, tusker.x, tusker.y, tusker.facesLeft},
     tusker,
     [] { return isOnStage(tusker); }},
    {106, Giver, InDungeon{208}, kraiszire},
});

}
