#include "journey/attention.h"

#include "battle/fingers.h"
#include "battle/screen/room.h"
#include "data/rooms/battle.h"
#include "data/rooms/menus.h"
#include "frame/keyboard.h"
#include "frame/transition.h"
#include "world/wild_finds.h"

namespace journey {

namespace {

void takeTimeFor(const std::string& words)
{
  constexpr double lettersPerSecond = 22;
  wait(int(double(words.size()) * second / lettersPerSecond));
}

void readLine(const Answer& answer, Heard& heard)
{
  const Line line = oldest<obj_Text>()->line;
  auto isOpen = [&] { return exists<obj_Text>() && oldest<obj_Text>()->line.message == line.message; };
  if (heard.lines.empty() || heard.lines.back() != line.message) {
    heard.lines.push_back(line.message);
    takeTimeFor(line.message);
  }
  waitUntil([&] { return !isOpen() || oldest<obj_Text>()->isWhole(); });
  think();
  if (!isOpen() || Popup::top()) return;
  person->takePicture(stage->room().name);
  if (heard.lines.size() % 12 == 2) person->takePicture(line.speaker + "-" + line.message.substr(0, 20));
  const obj_Text& text = *oldest<obj_Text>();
  if (!text.line.isQuestion()) hitKey(Key::Space);
  else if (text.waitsForAnswer()) hitKey(Key('1' + answer(text.line)));
}

void readNotice(obj_Notice& notice, Heard& heard)
{
  Ref<obj_Notice> shown(notice);
  heard.lines.push_back(notice.words);
  wait(second);
  if (shown) hitKey(Key::Space);
}

void typeName()
{
  for (char letter : std::string_view(session->isPlaying ? "PIP" : "ROBIN")) think(), hitKey(Key(letter));
  think();
  hitKey(Key::Enter);
}

std::string standing(const battle::Fighter& fighter)
{
  return fighter.who.OGName + " (" + std::to_string(long(fighter.hp)) + " of " + std::to_string(long(fighter.maxHp)) +
         ")";
}

// With every loss one knows its moves better, and tries the other way: from near, or from afar.
battle::Fingers fingersAgainst(const Creature& foe)
{
  auto isLoss = [&](const StoryFight& fight) { return fight.species == foe.vekk && !fight.isWon; };
  auto losses = std::ranges::count_if(person->storyFights, isLoss);
  double oversights = std::max(0.08, 0.25 * std::pow(0.7, losses));
  return {person->player(), person->whim.draw(), oversights, losses % 2 == 1};
}

void fightOne(Heard& heard, bool isOfStory)
{
  constexpr int longest = 20 * minute;
  const auto request = session->battle;
  const Creature& foe = request->opponent;
  battle::Fingers fingers = fingersAgainst(foe);
  StoryFight fought{foe.vekk, foe.VekkName, foe.level, save->active().level, now()};
  auto isOn = [&] { return isIn(room_Battle) && session->battle == request; };
  for (; isOn() && !battle::fight->isOver; fought.steps++, wait()) {
    if (fought.steps == longest)
      throw Stuck(standing(*battle::fight->player) + " and " + standing(*battle::fight->opponent) + " fight for ever");
    if (fought.steps == 10 * second && isOfStory) person->takePicture("fight-" + fought.foe);
    if (!battle::isInputHeld()) fingers.playWell();
  }
  fingers.letGo();
  waitUntil([&] { return !isOn() || Popup::top() || exists<obj_Transition>() || exists<obj_Text>(); });
  fought.isWon = session->Win;
  (fought.isWon ? heard.wins : heard.losses)++;
  if (isOfStory) person->storyFights.push_back(fought);
}

void watchCredits()
{
  wait(20 * second);
  person->takePicture(stage->room().name);
  if (!waitUntil([] { return !isIn(room_EndGameCredits); }, 5 * minute)) throw Stuck("The credits do not end");
  person->sawCreditsAt = now();
}

// Whatever only wants to be watched, and gone on from.
bool isShow(const Popup& popup)
{
  constexpr std::string_view shows[] = {"obj_Metamorphosis", "obj_Farewell", "obj_Leader_Craft_FX"};
  return dynamic_cast<const battle::obj_Win_Lose_HUD*>(&popup) || std::ranges::count(shows, popup.kind().name);
}

void watchShow(Popup& popup)
{
  Ref<Popup> shown(popup);
  wait(drawn(2 * second, 3 * second));
  if (!shown) return;
  person->takePicture(shown->kind().name);
  hitKey(Key::Enter);
}

}

Heard attend(const Answer& answer)
{
  constexpr int calmEnough = 3, longest = 2 * hour; // a scene may begin a step after another has ended
  Heard heard;
  bool isInScene = false;
  long end = now() + longest;
  for (int calm = 0; calm < calmEnough; calm++) {
    if (now() > end) throw Stuck("A scene does not end");
    if (!isIn(room_Battle)) isInScene = exists<obj_Cinematic_CTRL>();
    Popup* front = Popup::top();
    if (exists<obj_Transition>()) wait();
    else if (auto* notice = dynamic_cast<obj_Notice*>(front)) readNotice(*notice, heard);
    else if (dynamic_cast<obj_Teclado_Virtual*>(front)) typeName();
    else if (front && isShow(*front)) watchShow(*front);
    else if (front) break;
    else if (exists<obj_Text>()) readLine(answer, heard);
    else if (isIn(room_Battle) && !battle::fight->isOver) fightOne(heard, isInScene);
    else if (auto* data = oldest<obj_Data_Drop_Map>(); data && data->isGift) tap(*data);
    else if (isIn(room_EndGameCredits)) watchCredits();
    else if (isIn(room_Battle) || exists<obj_Cinematic_CTRL>()) wait();
    else {
      wait();
      continue;
    }
    calm = -1;
  }
  person->takePicture(stage->room().name);
  return heard;
}

void closeWindows()
{
  attend();
  for (int tries = 0; Popup::top(); tries++) {
    if (tries == 10) throw Stuck("Escape does not close a window");
    think();
    person->takePicture(Popup::top() ? Popup::top()->kind().name : stage->room().name);
    hitKey(Key::Escape);
    attend(decline);
  }
}

// Some decide by chance whether they are there, and remember it; so they are asked in a copy of the game.
std::vector<const story::Place*> whoIsThere()
{
  auto copy = std::make_unique<Save>(*save);
  Current<Save>::Use inCopy(*copy);
  Current<Chance>::Use byWhim(person->whim);
  std::vector<const story::Place*> there;
  for (const story::Place& place : story::Cast::all())
    if (place.isThere()) there.push_back(&place);
  return there;
}

story::Actor* actor(story::Role role, Id ID)
{
  for (story::Actor& one : all<story::Actor>())
    if (one.role == role && one.ID == ID && one.awaitsTap()) return &one;
  return nullptr;
}

Heard talkTo(story::Actor& meant, const Answer& answer)
{
  Ref<story::Actor> somebody(meant);
  for (int tries = 0; tries < 4 && somebody && somebody->awaitsTap(); tries++) {
    tap(*somebody);
    if (exists<obj_Cinematic_CTRL>() || exists<obj_Text>() || Popup::top() || exists<obj_Transition>()) break;
  }
  return attend(answer);
}

}
