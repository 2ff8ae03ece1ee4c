// Melthok, whose village is empty, and the two Jydovas, who take people there and away.
#include "data/rooms/world.h"
#include "data/sounds/home.h"
#include "frame/sound_switches.h"
#include "story/lives/admirer.h"
#include "world/place.h"

using namespace story;
using town::Spot;

namespace {

// Runs two small stories that meet in the village: an old man who is led home, and a traveller who
// opens a ticket counter. Their progress is kept in wayHome and travelAgent, and either one can
// put the village on the map. The first arrival plays a welcome that fits whichever way the player
// came. After that both are residents whose talk is chosen from tables by the state of other
// quests, the number of neighbours and the fights won. The table at the end decides who stands
// where, and when.
constexpr int villageMap = 18;

// ---- Melthok, slow and warm -----------------------------------------------------------------------------------------

constexpr Who melthok{13};
// The second step of wayHome. It goes from 0, not yet met, to 1, introduced, to Led, and welcome
// then closes it.
constexpr int Led = 2; // the way home, by the Keplar

// Waits by the road until the player agrees to walk him home. The introduction belongs to step 0,
// while the question is asked at every tap, so a player who refused can come back and hear the
// question alone.
Life lostElder(Actor& body)
{
  Npc me(body, melthok.speaker, "d584_lose");
  while (co_await me.tapped()) {
    me.look("d584_idle");
    if (wayHome == 0) {
      // Moved on before the talk, not after it, so the introduction counts as heard from its first
      // line.
      wayHome = 1;
      co_await me.say<6>("Ah. Feet. I had begun to think that there were no more feet in the world.",
                         "I am Melthok. I went out for a short walk, and that was three sunsets ago.",
                         "These wings were a fine pair once. Now they mostly keep the rain off.",
                         "My home is Log-In Village. It is not far. It has only become further.",
                         "Nobody there will come looking for me, you see. My neighbours have all moved away.",
                         "But you have a young creature, and a kind way of standing still.");
    }
    // The first option is true and leaves the loop. The second falls to the farewell below, and he
    // sinks back into his first pose to wait for the next tap.
    if (co_await me.say<1>("Would you walk an old fellow home?",
                           Choice{"Sure! How can I help you?", "I have other things to do..."}))
      break;
    co_await me.say<3>("Of course you have. I had other things to do myself, for ninety years.",
                       "The way will turn up. I am only sitting here first to gather speed.",
                       "Go well. You know where I am not going.");
    me.look("d584_lose");
  }
  co_await me.say<3>("Thank you. It is only that a road is shorter with two on it.",
                     "Now wait. Woodsmoke, and a gate that squeaks... Yes. My nose remembers.", "This way. Follow me!");
  // The map and the step are both set before the journey, because welcome reads wayHome as soon as
  // it starts in the village.
  save->MapUnlocked[villageMap] = true;
  wayHome = Led;
  co_await me.travel(Curtain::Action, room_LogIn_Village);
}

// The greeting on the first arrival. It has no figure of its own, so it points the camera at the
// resident Melthok and speaks with his voice.
Life welcome(Actor& body)
{
  Npc me(body, melthok.speaker);
  // With travelAgent at 0 nobody but he can have shown the way, so he counts as having led the
  // player. If wayHome is 1 and Jydova has moved in, he says that the way turned up by itself. If
  // wayHome is Led and she has moved in, he greets as the guide but still speaks of a second
  // chimney.
  const bool livesAlone = travelAgent == 0, wasLed = wayHome == Led || livesAlone; // only she knows another way there
  const char* greeting = wasLed
                             ? "Here we are, {name}. Log-In Village. Wipe your feet, or don't; the dust is used to it."
                             : "Ah. Feet! I am Melthok, and this is Log-In Village. The way home turned up by itself, "
                               "and now so have you.";
  const char* chimneys = livesAlone ? "Eight chimneys, and one of them smokes. Mine."
                                    : "Eight chimneys. One is mine, and lately there is another, which says 'Ding'.";
  // The 3 is the number of Melthok's resident row in the table at the end. The two have to change
  // together.
  lookAt(me.other(3, Resident));
  co_await me.arrival();
  // Comes after the greeting has been chosen, since closing changes the state that the choice was
  // made from. It also ends the conditions of both lostElder and this welcome, so neither turns up
  // again.
  wayHome.close(); // whatever comes between, he is at home
  co_await me.say<8>(greeting, chimneys,
                     "There used to be a market on this square. I had to queue for turnips. How I complained!",
                     "Then the young ones left, one by one, and for years nobody came the other way.",
                     "Yet out on the island there are creatures with no roof at all, and no one to say good night.",
                     "You will know them by the little sign over their heads. Talk to them. Tell them we have room.",
                     "Begin in Village of Origins. Its trolleys go on to Dina Plains and Boot Jungle, "
                     "if the guardians let you.",
                     "Bring me neighbours, {name}. I should so like to complain about a queue again.");
}

// Makes a condition for the talk table. The limit is copied into the lambda, which is called long
// after this function has returned, while the neighbours are counted afresh at each call.
When countsLessThan(int neighbours)
{
  return [neighbours] { return save->NPC_count < neighbours; };
}

// The order matters, with the special cases first and an entry that holds at any time last. With 3
// neighbours the limit of 2 fails and the limit of 5 fits; the other way round, the line for fewer
// than 2 would never come up. A hint stands above the entry for the same step that asks for more
// fights: at step 18 with 389 wins the hint is passed over and the later entry can tell the player
// to return at 390. The limits 390, 700 and 1100 are also written out in the spoken lines, so
// change both.
const Talker elderAtHome{
    .who = melthok,
    .talks = {hint(littleAdmirer, 18, 19, hasBeaten(390),
                   {"I have seen him, {name}. The large young one that they all whisper about.",
                    "I was gathering kindling in Modular Forest. There is a great deal of it, where he has been.",
                    "He struck a tree until it fell. Then he said sorry to it. Then he struck the next.",
                    "So young, and so full already. There is no room left in him for supper or a joke.",
                    "I have known that road. It runs downhill, so it feels like getting somewhere.",
                    "He is in Modular Forest still, north of the middle pond. Go gently. Anger that young is mostly "
                    "sorrow."}),
              hint(bossesReturn, 2, 3, hasBeaten(700),
                   {"Sit a moment, {name}. No, stand. It is standing news.",
                    "A family came in from Dina Plains last night, with their kettle and nothing else.",
                    "Something has moved into Green Domain, the dungeon out there. Something far too large.",
                    "They knew its kind. They have cousins of that kind. But no cousin ever had to duck for a tree.",
                    "It comes out at dusk and takes whatever it likes, and it likes everything.",
                    "Some of their neighbours ran into the dungeon to hide, before they knew whose it was.",
                    "I asked you once to bring me people. Now I must ask you to bring some back.",
                    "The door is in Dina Plains. It will be on the top floor; bullies like a view.",
                    "Take medicine. And come home, both of you."}),
              {[] { return bossesReturn.isAt(3, 5); },
               {"The giant is still on the top floor of Green Domain, in Dina Plains, and so are those poor people.",
                "I have put their kettle on. It seemed the hopeful thing to do."}},
              hint(ultimateOrganism, 0, 1, [] { return bossesReturn.isClosed() && save->EnemiesDefeated >= 1100; },
                   {"I sat up all night for word of your friend, {name}. There was none, and I am so very sorry.",
                    "But my tea has rings in it, and nobody has touched the table. Some great power is welling up.",
                    "It has the taste of those others. Another Boss, I fear.",
                    "Go to Link Ruins and look. Only look, if it lets you."}),
              {[] { return littleAdmirer.isAt(15); },
               {"Your young friend has gone off by himself? The little ones know where the little ones hide.",
                "Ask the Poulnev who sings. If he is not with us yet, he is still crying in Boot Jungle."}},
              {[] { return littleAdmirer.isAt(16) && !travelAgent.isClosed(); },
               {"Jydova would know who rides the forest line. Her counter would be by the rails.",
                "If she has not moved in, she will still be sighing in Village of Origins."}},
              {[] { return littleAdmirer.isAt(17) && !openEyes.isClosed(); },
               {"Brarfova? He does not live here yet, though he knows more about us than we do.",
                "He stands in Village of Origins, staring at the grass. Do fetch him."}},
              {[] { return littleAdmirer.isAt(18); },
               {"I saw something in the forest that I do not like to send you to. Not yet.",
                "Come to me when you have won 390 fights. {wins} so far. Each one is an hour of sleep to me."}},
              {[] { return bossesReturn.isAt(2); },
               {"There is trouble on the plains, {name}, and it is a size too large for you today.",
                "Come to me when you have won 700 fights. I have counted {wins}. It will keep; trouble does."},
               nullptr,
               true},
              {[] { return bossesReturn.isClosed() && ultimateOrganism == 0; },
               {"No word of your friend. I ask every wind, and they are all very sorry.",
                "Grow strong meanwhile. You have won {wins} fights. At 1,100, come and sit with me."}},
              {countsLessThan(2),
               {"I swept the square this morning, in case of company.",
                "Try Village of Origins and Dina Plains. With your help, this place will bloom yet."}},
              {countsLessThan(5),
               {"Somebody slammed a door last night. I lay awake for joy.",
                "Keep looking, {name}. First on Dina Plains, then in Boot Jungle. Many sleep under leaves."}},
              {countsLessThan(10),
               {"I called three people by the wrong name today. Three! What wealth.",
                "But there are dark windows still. The far maps have their wanderers, too."}},
              {admirer::isRemembered,
               {"So young, and I thought that there was no room left in him. There was room for all of us.",
                "I lay one more place at my table now, {name}. Nobody asks. They all pass it the turnips."}},
              {[] { return true; },
               {"I stood in a queue this morning, {name}. For turnips.",
                "It was a disgrace. I went round and stood in it again."}}}};

// ---- Jydova talks like a timetable, and so does her sister in the city ----------------------------------------------

constexpr Who jydova{12}, cityJydova{32};

// One tap plays the whole talk, and there is no choice to refuse. It ends with her on the way to
// the village.
Life wanderer(Actor& body)
{
  Npc me(body, jydova.speaker, "d583_lose");
  co_await me.tapped();
  // Read before the map is unlocked below. It chooses one line: a player whom Melthok has already
  // led home hears that the village is on the map, and others hear that it has just been added.
  const bool isKnown = save->MapUnlocked[villageMap];
  co_await me.say<12>(
      "Attention, please. The Jydova due at this stone is delayed by a lack of purpose.", Pose{"d583_idle"},
      "Oh! A passenger. I mean, a person. Good day.",
      "I have been everywhere, you know. Every line, every station, twice. I know all the connections.",
      "And at each end of the line everybody gets off and goes home, and I get off and read the timetable.",
      "It is all in my head, and no use to anybody. Who wants to know how to get to everywhere?",
      "You do? Really? You would ASK somebody? At a sort of counter?", "A counter. With a little window. And a bell...",
      Pose{"d583_win", 0.2}, "A travel agency! Now arriving: the best idea on this island!", Pose{"d583_idle", 0.4},
      "I need a stop with room to spare. Log-In Village! It has so much room that it has nothing else.",
      isKnown ? "It is on your map already, I see. Change at home for all destinations."
              : "There, it is on your map now. Change at home for all destinations.",
      "This Jydova terminates here, and begins again there.", "Stand clear, please!");
  save->MapUnlocked[villageMap] = true;
  // Step 1 is what the table at the end looks for: it takes her away from the stone and puts her
  // behind the counter. It also tells Melthok's welcome that he no longer lives alone.
  join(me, travelAgent, {.town = Town::Village, .step = 1});
}

// The words and the destination of one ticket window. Both windows run through sellTickets and
// differ in nothing but this data.
struct Counter {
  const char *greeting, *whereTo, *toTheIsland, *toTown, *cheering;
  const char* otherTown;
  // A reference, because sellTickets compares its address with that of the room. It must be bound
  // to the room object itself; a copy would have another address and fail the test.
  const Room& there;
  Lines chat; // one of these
};

// One visit to a window: travel or chat, then where to, then the departure. Chatting says one
// remark picked from the list and ends the visit.
Act<> sellTickets(Npc& me, const Counter& counter)
{
  if (!co_await me.say<1>(counter.greeting, Choice{"I'd like to travel.", "I'd like to chat."})) {
    const Lines remark{oneOf(counter.chat)};
    co_await me.say(remark);
    co_return;
  }
  // The city window leads to the village, so its line runs at any time. The village window leads
  // to Server City, and that line opens when littleAdmirer is closed. Until then the second option
  // reads "Nowhere."
  bool runsToTown = &counter.there == &room_LogIn_Village || littleAdmirer.isClosed();
  const Choice destinations{"To the Vekkenmar.", runsToTown ? counter.otherTown : "Nowhere."};
  bool isToIsland = co_await me.say<1>(counter.whereTo, destinations);
  // Picking "Nowhere." ends the visit without a word. The island needs no such test, since its
  // line is open from both windows.
  if (!isToIsland && !runsToTown) co_return;
  co_await me.say<1>(Pose{counter.cheering, 0.2}, isToIsland ? counter.toTheIsland : counter.toTown);
  // The sound is left alone if the departure does not come about. Once it does, everything is
  // silenced first and the train played after; in the other order stopAll would cut the train off
  // too.
  if (!leaveFor(Curtain::Back, isToIsland ? room_Select_Map : counter.there)) co_return;
  audio->stopAll();
  PlaySoundFX(snd_Train);
}

// The fields keep the order of the struct, as C++ requires of named initializers. The destination
// is given three times, in .there, .otherTown and the words of .toTown, and these have to agree.
const Counter villageCounter{
    .greeting = "Ding! This window is now open. How may we direct you?",
    .whereTo = "We leave on time. I decide what time it is. Where to?",
    .toTheIsland = "Next stop: anywhere! Mind the gap, {name}.",
    .toTown = "The express to Server City is leaving with {name} in it. Greet my sister!",
    .cheering = "d583_win",
    .otherTown = "To Server City.",
    .there = room_Server_City,
    .chat = {"Passengers are reminded that a station's guardian must be beaten once. After that the ride is free.",
             "Did you know? No trolley has ever been late. Some timetables have been early.",
             "The guardians get stronger towards the end of each line. So does the tea."}};

// The room in .there is the one that sellTickets tests for, which is what keeps this line open
// from the start. With a single remark in .chat, oneOf has just that one to give.
const Counter cityCounter{
    .greeting = "Server City, central platform. Please have your wishes ready.",
    .whereTo = "All services are running, which is more than the plumbing is. Where to?",
    .toTheIsland = "Doors closing! Please keep all tails inside the trolley, {name}.",
    .toTown = "The slow train to Log-In Village, {name}. Tell my sister that my bell is bigger.",
    .cheering = "d583_win_B",
    .otherTown = "To Log-In Village.",
    .there = room_LogIn_Village,
    .chat = {
        "Alight here for shops, kitchens, workshops and wet paint. Drag the view: the city is larger than it looks."}};

// The story entries come before the plain counter at the end. At step 16 of littleAdmirer, 370
// wins bring the hint about Brarfova; with 369 the notice is read out instead, and its last field
// opens the counter afterwards, so the player can still travel. As in Melthok's talk, the limit
// stands in both the condition and the words.
const Talker villageAgent{
    .who = jydova,
    .talks = {
        firstTalk(
            travelAgent,
            {"Ding! Did you hear that? That is my bell.", "Welcome back, {name}. You are exactly on time.",
             "The Jydova Travel Agency is pleased to announce that it exists.",
             "I had a customer on the very first day. It was Melthok. He wanted to go to the other side of the square.",
             "We did it in twenty minutes, with one change.", Pose{"d583_win", 0.2},
             "He says that he will travel with us again!", Pose{"d583_idle", 0.4},
             "And in the evening I pulled down my little shutter and went... home.",
             "It is right behind the counter. It is the shortest journey I know, and I like it best.",
             "None of this was in the timetable before you came by.",
             "So the management has decided: you ride free. For life. Yours or mine, whichever is longer.",
             "Ring whenever you want to see the island, and I put you on the next trolley.",
             "Thank you for choosing Jydova. Ding!"}),
        hint(littleAdmirer, 16, 17, hasBeaten(370),
             {"Services through Modular Forest are delayed by trees on the line. Somebody punches them, day and night.",
              "For further information please ask Brarfova, here in the village. He hears everything."}),
        {[] { return littleAdmirer.isAt(16); },
         {"There is a notice about the forest line. Seasoned passengers only: 370 fights won. Yours are {wins}."},
         nullptr,
         false,
         [](Npc& me) { return sellTickets(me, villageCounter); }},
        service([](Npc& me) { return sellTickets(me, villageCounter); })}};

// The sister has no part in a quest here, so the counter is her whole talk.
const Talker cityAgent{.who = cityJydova, .talks = {service([](Npc& me) { return sellTickets(me, cityCounter); })}};

// lostElder and welcome share one condition. A player who comes by Jydova's way meets the welcome,
// which closes wayHome and so removes the old man from Village of Origins too. Jydova's two rows
// exclude each other, step 0 at the stone and step 1 or later in the village, so she is not in two
// places at once. The resident Melthok has no condition, which lets welcome find him on the very
// first arrival.
const Cast cast({
    {1, Giver, {room_Village_Origins, 530, 420}, lostElder, [] { return !wayHome.isClosed(); }},
    {1, Narrator, {room_LogIn_Village}, welcome, [] { return !wayHome.isClosed(); }},
    {3, Resident, Spot::Melthok, elderAtHome},
    {2, Giver, {room_Village_Origins, 660, 340}, wanderer, [] { return travelAgent.isAt(0); }},
    {1, Resident, Spot::Jydova, villageAgent, [] { return travelAgent.hasReached(1); }},
    {11, Resident, Spot::JydovaInCity, cityAgent},
});

}
