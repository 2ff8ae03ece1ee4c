// Plays an arc of the story from a table of its stops, by taps and first answers. Every fight is lost first, then won.
//
// It does so twice. Straight through, it listens whether each stop names the next. Then once more with the game closed
// and loaded as soon as a step is written, also in the middle of a scene.
#pragma once
#include "art/text/writing.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "frame/saving.h"
#include "story/visiting.h"

#include <gtest/gtest.h>
#include <map>
#include <set>

namespace arc {

// Whom the Keplar seeks at these steps, wherever the cast has them then. Of several stops for one step, each holds until
// it has been gone through without a loss.
struct Stop {
  double first, last;
  Id who;
  story::Role role = story::Giver;
  const char* names = ""; // the next place or person
  int wins = 0; // that it waits for; with one less it has to say so
  const Room* room = nullptr; // if it stands in several
  void (*prepare)() = nullptr; // whatever else it waits for
};

struct Fight {
  std::string foe; // "Quithun 65"
  double health = 0; // in the ring; left out: not looked at
};

struct Arc {
  Quest quest;
  void (*prepare)(); // its needs
  std::vector<Stop> stops;
  std::vector<Fight> fights; // in their order
};

enum class Closing { Never, AtEveryStep };

class Playthrough {
public:
  Playthrough(const Arc& arc, Closing closing) : arc(arc), closing(closing)
  {
    session->isPlaying = true;
    save->KeplarName = "Wilhelmina";
    save->textSpeed = 3;
    save->active() = wildOpponent(3, 50);
    arc.prepare();
    seen = {arc.quest};
  }

  void play() // until the quest is closed
  {
    constexpr int mostVisits = 200;
    for (int visits = 0; !arc.quest.isClosed(); visits++) {
      SCOPED_TRACE(testing::Message() << "at step " << double(arc.quest));
      ASSERT_LT(visits, mostVisits) << "it goes round in circles";
      const Stop* stop = nextStop();
      ASSERT_TRUE(stop) << "the table has no stop here";
      ASSERT_NO_FATAL_FAILURE(call(*stop));
    }
    ASSERT_EQ(fought.size(), arc.fights.size());
    for (size_t i = 0; i < fought.size(); i++) {
      EXPECT_EQ(fought[i].foe, arc.fights[i].foe);
      EXPECT_TRUE(beaten.contains(fought[i].foe)) << fought[i].foe << " was never beaten";
      EXPECT_EQ(arc.fights[i].health ? fought[i].health : 0, arc.fights[i].health) << fought[i].foe;
    }
  }

  Player player{room_Credits};

private:
  const Stop* nextStop() const
  {
    const Stop* last = nullptr;
    for (const Stop& stop : arc.stops)
      if (arc.quest.isAt(stop.first, stop.last) && !passed.contains(last = &stop)) break;
    return last;
  }

  void call(const Stop& stop)
  {
    if (stop.prepare) stop.prepare();
    if (save->EnemiesDefeated < stop.wins) {
      const double step = arc.quest;
      save->EnemiesDefeated = stop.wins - 1;
      ASSERT_NO_FATAL_FAILURE(visit(stop));
      ASSERT_EQ(arc.quest, step) << "it does not wait for its wins";
      expectHeard(art::grouped(stop.wins));
      save->EnemiesDefeated = stop.wins;
    }
    ASSERT_NO_FATAL_FAILURE(visit(stop));
    if (!isCutShort) passed.insert(&stop);
    if (closing == Closing::Never) expectNewGreeting();
    if (closing == Closing::Never && !arc.quest.isAt(stop.first, stop.last)) expectHeard(stop.names);
    if (isTimeToClose()) closeAndLoad();
  }

  void expectHeard(const std::string& words) const
  {
    EXPECT_NE(heard.find(words), heard.npos) << "nobody says \"" << words << "\" in:\n" << heard;
  }

  void expectNewGreeting() // nobody who has been fought is met as a stranger again
  {
    const std::string greeting = heard.substr(0, heard.find('\n') + 1);
    const bool isOld = !greeting.empty() && toldBefore.find("\n" + greeting) != greeting.npos;
    EXPECT_FALSE(isOld) << "says again: " << greeting;
    toldBefore += heard;
  }

  void visit(const Stop& stop)
  {
    const auto& cast = story::Cast::all();
    auto place = std::ranges::find_if(cast, [&](const story::Place& one) {
      return one.ID == stop.who && one.role == stop.role && (!stop.room || stop.room == &one.where.room) &&
             one.isThere();
    });
    ASSERT_TRUE(place != cast.end()) << stop.who.number() << " is nowhere";
    ASSERT_NO_FATAL_FAILURE(enter(place->where));
    heard.clear();
    isCutShort = false;
    const double step = arc.quest;
    ASSERT_NO_FATAL_FAILURE(playOut());
    if (isCutShort || arc.quest != step || &stage->room() != &place->where.room) return;
    for (story::Actor& actor : all<story::Actor>())
      if (actor.ID == stop.who && actor.role == stop.role && actor.awaitsTap()) return talkTo(actor);
  }

  void enter(const story::Where& where)
  {
    stage->forgetRooms();
    stage->scene().persistent = false;
    if (auto floor = visiting::floorOf(where)) {
      const Dungeon& dungeon = dungeonWith(floor->dungeon);
      ASSERT_TRUE(dungeon.isRevealed()) << dungeon.name << " has no door yet";
    }
    visiting::arriveAt(where);
    player.wait(2);
  }

  void talkTo(story::Actor& actor)
  {
    ASSERT_TRUE(visiting::accost(player, actor));
    playOut();
  }

  void playOut()
  {
    constexpr int longest = 20'000, calm = 8;
    for (int steps = 0, idle = 0; idle < calm; steps++) {
      ASSERT_LT(steps, longest) << "the scene never ends:\n" << heard;
      if (isTimeToClose()) return void(isCutShort = true);
      idle = act() ? 0 : idle + 1;
      player.wait();
    }
  }

  // False when there is nothing to do and nothing to wait for.
  bool act()
  {
    if (exists<obj_Transition>()) return true;
    if (&stage->room() == &room_Battle) decideFight();
    else if (auto* notice = oldest<obj_Notice>()) notice->remove();
    else if (auto* text = oldest<obj_Text>()) read(*text);
    else if (auto* data = oldest<obj_Data_Drop_Map>()) player.tap(*data);
    else return exists<obj_Cinematic_CTRL>() && !Popup::top(); // the end of a dungeon leads out of it
    return true;
  }

  void decideFight()
  {
    const Creature& opponent = session->battle->opponent;
    const std::string foe = opponent.VekkName + " " + std::to_string(int(opponent.level));
    session->Win = std::ranges::count(fought, foe, &Fight::foe) > 0;
    if (session->Win) beaten.insert(foe);
    else fought.push_back({foe, oldest<battle::obj_Battle_CTRL>()->now.opponent->maxHp}), isCutShort = true;
    battle::leaveBattle();
  }

  void read(obj_Text& text)
  {
    if (!heard.ends_with(text.line.message + "\n")) heard += text.line.message + "\n";
    visiting::readOn(player);
  }

  bool isTimeToClose() const { return closing == Closing::AtEveryStep && !seen.contains(arc.quest); }

  void closeAndLoad()
  {
    const double step = arc.quest;
    seen.insert(step);
    ASSERT_TRUE(saveOnLeaving());
    for (obj_Transition& curtain : all<obj_Transition>()) curtain.remove();
    stage->enter(room_MainMenu);
    player.wait();
    arc.quest = -1;
    ASSERT_TRUE(LoadGame(0));
    ASSERT_TRUE(player.waitUntil([] { return &stage->room() == &room_MainRoom && !exists<obj_Transition>(); }));
    ASSERT_EQ(arc.quest, step);
  }

  const Arc& arc;
  const Closing closing;
  std::set<double> seen; // steps
  std::set<const Stop*> passed;
  std::vector<Fight> fought;
  std::set<std::string> beaten;
  std::string heard; // on this visit
  std::string toldBefore = "\n"; // on all earlier ones
  bool isCutShort = false; // by a loss, or by the end of the game
};

inline void playThrough(const Arc& arc)
{
  for (Closing closing : {Closing::Never, Closing::AtEveryStep}) {
    SCOPED_TRACE(closing == Closing::Never ? "straight through" : "closed at every step");
    ASSERT_NO_FATAL_FAILURE(Playthrough(arc, closing).play());
  }
}

}
