// The top of the Chaos Tower: the friend is remade, remembers, fights beside the Keplar, and takes the last blow.
#include "art/portrait/speakers.h"
#include "data/pictures/effects.h"
#include "data/pictures/kernel.h"
#include "data/rooms/menus.h"
#include "data/rooms/story.h"
#include "data/sounds/apparitions.h"
#include "data/sounds/battle.h"
#include "data/sounds/common.h"
#include "data/sounds/cries.h"
#include "data/sounds/story.h"
#include "frame/sound_switches.h"
#include "story/bosses.h"
#include "story/knight.h"
#include "story/partner.h"
#include "story/rooms/kernel.h"
#include "world/dungeon/door.h"
#include "world/place.h"

#include <algorithm>

using namespace story;
using namespace kernel;

namespace {

// Plays the last scene as one long coroutine, overlord, which reads ultimateOrganism to decide
// where to begin. At LogsRead it runs the climb, the experiment, the memories and the friend's new
// form before the fight; at LastFight it greets briefly and fights again; at OverlordBeaten it
// goes straight to the ending. The acts share one Players value and leave things in the room for
// later acts to pick up, so their order is fixed. A win runs on into the ending; a loss travels to
// room_Kernel_Zone with the state still at LastFight.
constexpr Id knightID = 93, friendID = 94;
constexpr Speaker didi{166}, wikpux{66}, rasthilpop{67}, saeleth{68}, knight = paipyxgant.speaker;
// The ground line is nearly level, so x gives the order on the floor. At the last blow the
// creature is at 136, the friend at 228, the end of the beam at 273 and the machine at 424.
constexpr Spot throne{424, 224}, friendsPlace{180, 222}, inTheWay{228, 226};
constexpr Spot aside{96, 232}, inFront{256, 234}, behindHim{136, 234}; // where the Keplar's creature stands

// The machine tells the scene. These are the others in it.
struct Players {
  // Refers to the Npc in overlord's own coroutine frame. It stays valid because the acts are
  // awaited from there, so none of them outlasts it.
  Npc& overlord;
  Other hisFriend;
  Partner partner;
};

// Spots are places in the room, but bring wants an offset from the machine. With the machine at
// (424, 224), friendsPlace (180, 222) becomes (-244, -2).
Other bringTo(Npc& me, Id ID, Spot at, const char* picture)
{
  return me.bring(ID, at.x - me.x(), at.y - me.y(), picture);
}

// Nothing but the scene is in the view from here on.
void clearTheView()
{
  // Both objects are used without a check, so they must be in the room when this is called.
  oldest<obj_Place_HUD>()->visible = false;
  oldest<obj_Back_Button_VekkWorld>()->visible = false;
}

// ---- the way up -----------------------------------------------------------------------------------------------------

Act<> lastStairs(const Players& on)
{
  // One speed for the creature's climb and for the camera, so that the view keeps pace with it.
  constexpr double climbing = 2;
  Npc& me = on.overlord;
  create<obj_BlackScreen>(0, 0);
  const Other watcher = bringTo(me, knightID, {landing.x + 70, landing.y}, paipyxgant.picture);
  watcher.faceLeft();
  on.partner.moveTo(landing.x - 56, landing.y + 2);
  lookAt(landing.x, landing.y - 70);
  co_await me.arrival();
  // An empty slot or a creature at full health skips the whole passage. At 340 of 500 the knight
  // speaks and the creature goes up to 500; at 500 of 500 the next talk starts at once.
  if (Creature& own = save->active(); own.isCreature() && own.hp < own.maxhp) {
    co_await me.say<3>(knight("{pet} has left a little of itself on every stair."),
                       knight("I swore, long ago, only to watch. It is a very old oath, and hard of hearing."),
                       knight("Hold still, small one. This once more."));
    save->active().hp = save->active().maxhp;
    create<obj_D_Dungeon_FX>(on.partner.x(), on.partner.y() - 20).sprite = spr_Heal_FX;
    PlaySoundFX(snd_HealBall);
    co_await me.steps(30);
  }
  // The number in say<6> matches the spoken lines alone. The lambda in front is a step that runs
  // between lines and is not counted; poses and choices are left out in the same way in the other
  // talks.
  co_await me.say<6>(
      [&me, watcher] { turnAway(me, watcher); },
      knight("Above us is a dark that no sword has an edge for. I have tried mine."),
      knight("Only one thing cuts it. You have carried that since the day you were handed an egg."),
      knight("{pet} trusts you. So does one other, up there, though he may forget it. Remind him."),
      knight("I knew the heroes of old. They were smaller than their statues, and as frightened as you."),
      knight("Eight chimneys in a village. A city with its tables laid. Take them all up with you."),
      knight("The Ultimate Organism is waiting, {name}. Go. I find that I cannot watch."));
  fadeMusic(0, 12'000);
  clearTheView();
  co_await on.partner.goTo({landing.x, landing.y - 30}, climbing);
  on.partner.show("walk");
  // Not awaited, so the creature walks on while the pan below runs. The act waits for the pan, not
  // for the walk.
  on.partner.walkTo(landing.x, inFront.y + 40, climbing);
  co_await pan(summitView.x, summitView.y - 40, climbing);
  co_await me.steps(45);
  // The creature jumps to its place at the side, and is set to idle, before the black screen is
  // removed. The other way round, the jump would be in view.
  on.partner.moveTo(aside.x, aside.y);
  on.partner.show("idle");
  music(BGM_Overlord_DIDI_01);
  oldest<obj_BlackScreen>()->remove();
  co_await flash(snd_shock03, 2);
}

// ---- the experiment -------------------------------------------------------------------------------------------------

Act<> correction(const Players& on)
{
  Npc& me = on.overlord;
  const Other him = on.hisFriend;
  // Plain strings are spoken by the speaker set on the machine's Npc, here didi. Calling a Speaker
  // with a line, as wikpux does at the end, gives that one line to somebody else.
  co_await me.say<10>(
      "Human detected. On time.",
      "I am DIDI. I was given one task: become the strongest. I have never been given another.",
      "I took the angel's code. I sowed the Bosses. I let you weed them.",
      "Quithun. Gernova. Saishurk. Each time you won, I crossed one out. Thank you for your work.",
      "The Generals were spare parts. When you broke them, I ate what ran out.",
      "Saishurk was crossed out, and came here all the same. Purpose: to be rude. That took nine seconds.",
      "One sample is left. It came up the stairs, and told me to leave you alone. That took eleven.",
      "I will merge with it, and drink the Kernel dry. Nothing will be stronger. Nothing else will be.",
      "Then the task is done. You are looking at the Ultimate Organism.",
      [him] { him.look("b34_sad", 0.15), him.faceLeft(); },
      wikpux("{name}... I told her to tell you not to come. I'm so glad. Oh, run."));
  co_await me.say<4>(
      "Sample 34 is glad. Checking. Sample 34 is also afraid, sorry and fond.",
      "That is not in the design. It cannot be merged in this condition.", [&me] { me.play("d777_grab_Wikpux", 0.6); },
      [him] {
        create<obj_DIDI_Claw>(him.x(), 0).prey = him;
        PlaySoundFX(snd_Chainsaw_short);
      },
      "Attachment found. Removing.", wikpux("No! Not that, take anything else! {name}! {name}!"));
  // The claw starts down while two lines are still to be read, so it may or may not have shut by
  // now. Holding on its own flag covers both cases, where a fixed wait would not.
  co_await me.holdUntil([] { return oldest<obj_DIDI_Claw>()->isShut; });
  him.look("b34_Grabbed_DIDI", 0.3);
  him.shadow(0);
  shake(3, 12, snd_Lock);
  // The friend is lifted from y 222 to 178 and changes form up there. The claw is told to let go
  // after evolve has finished, and the walk back to friendsPlace is the fall. The shadow is off
  // for the whole flight and comes back with the landing.
  co_await him.walkBy(0, -44, 0.9);
  co_await him.evolve("b86_idle", Light::Dark);
  oldest<obj_DIDI_Claw>()->letsGo = true;
  me.look("d777_idle", 0.4);
  co_await him.walkTo(friendsPlace.x, friendsPlace.y, 8);
  him.shadow(44);
  shake(6, 20, snd_stomp);
  co_await me.steps(30);
}

// Tells of the wiped sample, then asks for the fight until the player agrees. It needs nobody but
// the machine, hence the bare Npc.
Act<> theOrder(Npc& me)
{
  constexpr Choice faceHim{"Face Rasthilpop (Lv. 95)!", "I don't want to fight with Rasthilpop."};
  co_await me.say<10>("Override complete. Restored from the backup of Server City.",
                      "Removed: one house, with a hole in it.", "Removed: three hundred laps of an oasis.",
                      "Removed: half of four, set aside for a friend. Purpose unknown.",
                      "Removed: a name, stored eleven thousand times. It took up most of the room.",
                      "What is left is what I ordered. See how still it stands.",
                      "It once asked to have the soft parts taken out. I have only finished the job.",
                      "The experiment is back on course. One test remains.",
                      "It will destroy you, and be the strongest. Or you will destroy it, and I will sow again.",
                      "Either result is acceptable. Begin.");
  // The first option comes back as true and is the way out of the loop. The speaker is changed for
  // the question and put back before the test, so that both the refusal and whatever follows the
  // loop are in didi's voice again.
  while (true) {
    me.speakAs(rasthilpop);
    bool faces = co_await me.say<1>("...", faceHim);
    me.speakAs(didi);
    if (faces) break;
    co_await me.say<2>("Refusal is not one of the results.",
                       "It will not step aside, and it does not know you. Face it.");
  }
}

// Shows one memory: the orb appears at the given spot with its heart set 36 above the friend's
// feet, and memory picks the frame of the picture. The orb is left in the room, since
// threeMemories sets all of them moving together at the end.
Act<> remember(Npc& me, int memory, Spot orb, const char* words)
{
  constexpr int pause = 60;
  create<obj_Puljell_Memory_Sphere>(orb.x, orb.y).heart = {friendsPlace.x, friendsPlace.y - 36};
  create<obj_Puljell_Memories>(0, 0).frame = memory;
  co_await me.say<1>(rasthilpop(words));
  co_await me.steps(pause);
}

Act<> threeMemories(const Players& on)
{
  Npc& me = on.overlord;
  const Other him = on.hisFriend;
  const auto [x, y] = friendsPlace;
  fadeMusic(0, 3000);
  co_await me.say<8>(
      [] { shake(5, 30, voiceSound(findSpecies(86)->voice, Mood::Displeased)); }, Pose{"b86_roar", 0.25, him},
      rasthilpop("GRRRAAAOOOHHH!"), rasthilpop("GRRAAH! Grrh... rrh..."), Pose{"b86_idle", 0.2, him},
      rasthilpop("You are... looking... at me."), rasthilpop("Nothing is left... and you look... just the same."),
      [him] { him.look("b86_atk04", 0.15), music(BGM_StoryMusic08, 2000); },
      rasthilpop("Arm says... hit. Arm is... wrong."), rasthilpop("Will not. WILL NOT. Not... this one."),
      Pose{"b86_sad", 0.15, him}, rasthilpop("This one is... is called... Wonderful. No. {name}."),
      "Error. The name was removed. Error. It is not stored in the sample. The sample is made of it.");
  // The three orbs stand around the friend: above at (180, 82), to the left at (100, 126) and to
  // the right at (260, 162).
  co_await remember(me, 0, {x, y - 140},
                    "The rocks. I said hello, and you told me your name. {name}. My first friend.");
  co_await remember(me, 1, {x - 80, y - 96},
                    "A thousand hits each morning. Not because I was made to. I wanted to be like you.");
  co_await remember(me, 2, {x + 80, y - 60},
                    "{glad}I broke everything, and you stayed. You never gave up on me. So I won't, either!");
  // All orbs are released in the same step and given 40 steps to move before they are removed.
  for (obj_Puljell_Memory_Sphere& orb : all<obj_Puljell_Memory_Sphere>()) orb.Move = true;
  co_await me.steps(40);
  for (obj_Puljell_Memory_Sphere& orb : all<obj_Puljell_Memory_Sphere>()) orb.remove();
  // The flash is started but not awaited yet. Five steps into it the friend's picture is changed,
  // and only then does the act wait for the rest. Awaiting it here would put the change after the
  // light instead of inside it.
  const Effect light = flash(none, 10);
  co_await me.steps(5);
  PlaySoundFX(snd_EvoSoundFX);
  him.look("b152_idle", 0.4);
  co_await Effect(light);
}

Act<> freed(const Players& on)
{
  Npc& me = on.overlord;
  const Other him = on.hisFriend;
  // The friend stands between the creature on the left and the machine on the right. So faceLeft()
  // turns to the player's side and faceLeft(false) to DIDI, and each turn is placed before the
  // line it belongs to.
  co_await me.say<19>(
      saeleth("{glad}Oh. It's the fizz. It's been so long, I had forgotten. It comes from being happy."),
      saeleth("{glad}I'm Saeleth. Nobody ordered me. I thought of me myself."), [him] { him.faceLeft(false); },
      saeleth("Do you hear, DIDI? Your experiment is over. The sample is leaving."), Pose{"d777_angry", 0.2},
      "Evolution not authorised. That form is not in the table. Result not expected. Result not...",
      Pose{"d777_idle", 0.4}, "Repeat the test. Delete both. I will do it by hand.", [him] { him.faceLeft(); },
      saeleth("{glad}{name}, look. Hands! Two of them! I'll tell you later what I want them for."),
      saeleth("{sad}I went so far to find out what was in me. It was only that. Only a task."),
      saeleth("It's still there. It says grow, and break. I expect that it always will."),
      saeleth("But so is the day on the rocks, and that's louder."), [him] { him.faceLeft(false); },
      saeleth("{angry}You made me, DIDI. You left me under a bush and wrote down that I would fail."),
      saeleth("And all this time you've been up here alone, getting stronger, with nobody to show."),
      saeleth("I know what that's like. I know where it ends, too. There was a kitchen, with five bowls."),
      saeleth("Somebody stopped me. It's the kindest thing that was ever done to me."),
      saeleth("{angry}So we're going to stop you."), [him] { him.faceLeft(); },
      saeleth("{pet}, I was jealous of you for most of my life. You take the front. You've earned it."),
      saeleth("I'll be right behind you, throwing everything I have. Guard when the cannons come up."),
      saeleth("Four times I asked you for a fight, {name}, and I always stood on the wrong side."),
      saeleth("{glad}This is what I meant. This is all I ever meant."), [him] { him.faceLeft(false); },
      Pose{"b152_win", 0.2, him}, saeleth("Together! Oh, this is the best day I've had!"));
}

// ---- the end --------------------------------------------------------------------------------------------------------

Act<> lastAttack(const Players& on)
{
  // Frames of d777_atk_FINAL. The charge is held below 12 until the beam exists, and after that
  // the firing runs round from 14 to 18.
  constexpr int firesAt = 12, loopsFrom = 14, loopsAt = 18;
  Npc& me = on.overlord;
  const Other him = on.hisFriend;
  music(BGM_StoryMusic08);
  me.look("d777_broken", 0.4);
  shake(5, 20, snd_exp02);
  co_await flash();
  co_await me.say<7>(
      "I am the str... the strongest. I am the. I am.", "Counting again. Counting again. The count is wrong.",
      [] { fadeMusic(0, 2000); }, "Sample 34: unfit to merge. It cares what happens.", Pose{"d777_idle", 0.4},
      [] { music(BGM_Overlord_DIDI_01, 2000); }, "Human: unfit to merge. Human is where that comes from.",
      "If I cannot become stronger than you, there is a second solution.",
      "Releasing all limits. Drawing all that is left of the Kernel.", "Target: the human.");
  me.look("d777_atk_FINAL", 0.2);
  PlaySoundFX(snd_Charge03);
  // Keeps the attack picture in step with the beam. With no beam, frame 11.4 is put back to 11;
  // with one, frame 18.2 goes back to 14. The loop is still wanted during shield, after this act
  // has ended, so the lambda refers to the body and to no local of this coroutine. Any other
  // picture makes it do nothing.
  me.always([&body = *me.find()] {
    if (body.sprite != SpriteRef(d777_atk_FINAL)) return;
    if (!exists<obj_Last_Beam>()) body.frame = std::min(body.frame, firesAt - 1.0);
    else if (body.frame >= loopsAt) body.frame = loopsFrom;
  });
  co_await me.say<1>(saeleth("{angry}{name}! GET DOWN!"));
  // Waits for frame 11, which is just where the handler above stops the charge. A higher number
  // here would never be reached, as the beam that lifts the stop is made further down.
  co_await me.holdUntil([&me] { return me.find()->frame >= firesAt - 1; });
  on.partner.show("dmg");
  // Not awaited: the creature is thrown back from 256 to 136 while the friend steps in. It moves
  // left but is kept facing right, towards the blow.
  on.partner.walkTo(behindHim.x, behindHim.y, 14);
  on.partner.faceLeft(false);
  him.look("b152_block_B", 0.3);
  co_await him.walkTo(inTheWay.x, inTheWay.y, 8);
  me.look("d777_atk_FINAL", 0.6);
  // Made once the friend is in place. It starts at (372, 174) and ends at x 273, which is 45 in
  // front of the friend. Its existence also frees the attack picture to pass frame 11.
  create<obj_Last_Beam>(throne.x - 52, throne.y - 50).endsAt = inTheWay.x + 45;
  shake(7, 50, snd_Fire_Beam);
  co_await flash(snd_ChargeBlast01, 2);
  on.partner.show("sad");
  co_await me.steps(30);
}

Act<> shield(const Players& on)
{
  Npc& me = on.overlord;
  // From here the plain strings are the friend's, and this lasts until crest sets another speaker.
  me.speakAs(saeleth);
  co_await me.say<13>(
      "{angry}Got it. I've got it. Stay behind me.", [] { fadeMusic(0, 3000); }, "...",
      "{sad}No, don't come closer. It isn't a thing that two can hold.", "...", [] { music(BGM_StoryMusic09, 2000); },
      "Do you remember what I said in Server City? About the first day, on the rocks?",
      "That I had it already, and went off to earn it.",
      "I'm not earning anything now. I want you to know that. I'd just like you to go home tonight.", "...",
      "{name}. I left something with you, that day. I said I'd come and ask, when I could hear it.",
      "{sad}I think I can hear it now. Do you forgive me?", "...",
      "{glad}Oh. You've had it out ready the whole time. It's still warm.", "{glad}There. Now nothing is heavy.");
}

Act<> crest(const Players& on)
{
  Npc& me = on.overlord;
  const Other him = on.hisFriend;
  PlaySoundFX(snd_StoryCrestSoundFX);
  // The picture runs on while the act watches its frames, so that the flash falls on the one where
  // she turns white. The kept Ending is awaited afterwards, which lets the rest play out.
  const Other::Ending born = him.play("b152_crest_born", 0.6);
  co_await me.holdUntil([him] { return him.find()->frame >= saelethTurnsWhite - 1; });
  flash(snd_StoryCrestSoundFX, 2);
  co_await Other::Ending(born);
  // Stays set through farewell as well, so the machine's last words below have to name didi
  // themselves.
  me.speakAs(art::radiantSpeaker);
  co_await me.say<1>("{glad}You always came and got me, {name}. It's my turn. That's the rule.");
  flash(snd_Magna_LIGHT, 2);
  co_await me.steps(5);
  // The beam goes and the machine's picture changes with no wait between them. If the attack
  // picture stayed on without a beam, the handler from lastAttack would pull it back to the
  // charging frame.
  oldest<obj_Last_Beam>()->remove();
  him.look("b152_win02", 0.2);
  me.look("d777_broken_2", 0.4);
  create<obj_Final_Room_Explosions>(0, 0).wreck = throne;
  co_await me.steps(100);
  // The machine fades while its last line is still being read. Its Npc goes on timing and speaking
  // the scene through farewell after the body has dissolved.
  const Other::Ending deleted = me.dissolve(0.005);
  co_await me.say<1>(didi("I am the Ultimate... I am... Task failed. Task... ended? Oh. One may stop."));
  co_await Other::Ending(deleted);
}

Act<> farewell(const Players& on)
{
  // The two frames of b152_back. hold stops the picture on one of them, so a turn of the head is a
  // change of frame.
  constexpr int looksAway = 0, looksBack = 1;
  Npc& me = on.overlord;
  const Other him = on.hisFriend;
  oldest<obj_Final_Room_Explosions>()->finish();
  leaveArms();
  him.look("b152_back");
  him.hold(looksBack);
  co_await me.steps(110);
  co_await me.say<1>("{glad}It's shut in. It took all of me to be the lock. Thank you, {name}. For every bit.");
  him.hold(looksAway);
  co_await me.steps(50);
  co_await me.say<1>("{glad}Goodbye, then. You saw that, didn't you? I did that.");
  create<obj_Applause>(0, 0);
  co_await me.steps(60);
  him.hold(looksBack);
  co_await me.steps(60);
  co_await him.dissolve(0.003);
  oldest<obj_Applause>()->diesAway = true;
  // The stop is 26 plus the creature's own reach short of the arms, so a creature with a longer
  // reach halts farther left.
  co_await on.partner.goTo({arms.x - 26 - on.partner.reach(), arms.y + 8}, 1);
  on.partner.show("sad");
  fadeMusic(0, 4000);
  co_await me.steps(120);
}

// Each act clears up after the one before: crest removes the beam of lastAttack, and farewell
// finishes the explosions that crest began. Ended is set last, so until then the state is
// OverlordBeaten and a new visit plays the ending from its start.
Act<> ending(const Players& on)
{
  Npc& me = on.overlord;
  co_await lastAttack(on);
  co_await shield(on);
  co_await crest(on);
  co_await farewell(on);
  ultimateOrganism = Ended;
  co_await me.travel(Curtain::Story, room_EndGameCredits);
}

Act<> lastFight(const Players& on)
{
  Npc& me = on.overlord;
  on.hisFriend.look("b152_idle", 0.4);
  co_await on.partner.goTo(inFront, 4);
  // Set before the battle, so that after a loss the next visit takes the short greeting and not
  // the whole first scene.
  ultimateOrganism = LastFight;
  Outcome outcome = co_await me.battle(bosses::overlordDIDI);
  // Returns to overlord, which goes on to the ending. A loss falls through to the travel below,
  // and relies on that not handing control back, since the ending comes next in overlord for
  // either result.
  if (outcome.isWon) co_return ultimateOrganism = OverlordBeaten;
  music(BGM_Overlord_DIDI_01);
  on.partner.show("lose");
  co_await me.say<3>(
      "Human: defeated. As calculated. Now the sample.", [&on] { on.hisFriend.play("b152_block", 0.3); },
      saeleth("{angry}Not while I have a shield. Go, {name}! Take {pet} down, and get it well."),
      saeleth("{glad}I can hold it as long as it takes. I'm good at waiting for you."));
  co_await me.travel(Curtain::Story, room_Kernel_Zone);
}

// Overlord DIDI was told to become the strongest, and speaks like its own log.
Life overlord(Actor& body)
{
  Npc me(body, didi);
  // Read once at the start, because lastFight changes the state later. It also picks the friend's
  // first picture: beaten and small, or already in the new form.
  const bool isFirstVisit = ultimateOrganism == LogsRead;
  me.balloon(false);
  me.shadow(76);
  const Players on{me, bringTo(me, friendID, friendsPlace, isFirstVisit ? "b34_lose" : "b152_idle"),
                   Partner(me, aside)};
  if (isFirstVisit) {
    co_await lastStairs(on);
    co_await correction(on);
    co_await theOrder(me);
    co_await threeMemories(on);
    co_await freed(on);
  } else {
    clearTheView();
    music(BGM_Overlord_DIDI_01);
    // The fight leaves the creature at inFront and lastAttack throws it back from there. When the
    // fight is skipped, it has to be put there by hand.
    if (ultimateOrganism == OverlordBeaten) on.partner.moveTo(inFront.x, inFront.y);
    me.expect(bosses::overlordDIDI);
    co_await me.arrival();
    if (ultimateOrganism != OverlordBeaten)
      co_await me.say<3>("Human detected. Again. The result will not differ.",
                         saeleth("{glad}{name}! You're safe, and you came back. I knew both, but it's nice to see."),
                         saeleth("DIDI is tired, though it has no word for that. Once more, together!"));
  }
  if (ultimateOrganism != OverlordBeaten) co_await lastFight(on);
  co_await ending(on);
}

// The machine is in the room from LogsRead up to OverlordBeaten, the states that overlord has a
// path for. Ended takes it away.
const Cast cast({{103,
                  Giver,
                  {room_Chaos_Tower_top, throne.x, throne.y, facingLeft},
                  overlord,
                  during(ultimateOrganism, LogsRead, OverlordBeaten)}});

}
