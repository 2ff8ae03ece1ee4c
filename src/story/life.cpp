#include "story/life.h"

#include "art/creature/names.h"
#include "art/creatures.h"
#include "art/portrait/speakers.h"
#include "data/pictures/effects.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/common.h"
#include "frame/dialogue.h"
#include "frame/flourishes.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/inventory.h"

#include <charconv>
#include <cmath>

namespace story {

namespace {

constexpr int pressLasts = 10, quietBefore = 5, pauseBeforeFight = 20;
constexpr double fading = 0.06, dragFrom = 6;

// Whoever isn't called by the species of the portrait.
constexpr struct {
  int portrait;
  std::string_view name;
} names[] = {{art::guideSpeaker, "Ostavel Maelis"}, {128, "???"}};

bool isUnderButton()
{
  Pointer inView = stage->pointer();
  for (const Button& button : all<Button>())
    if (button.pinned && button.covers(inView.x, inView.y)) return true;
  return false;
}

}

std::string_view speakerName(int portrait)
{
  for (const auto& row : names)
    if (row.portrait == portrait) return row.name;
  auto picture = art::readPictureName(art::speakerPicture(portrait));
  return picture ? picture->species.name : "";
}

std::string filledIn(std::string_view text)
{
  std::string filled;
  while (true) {
    size_t open = text.find('{'), close = text.find('}', open);
    filled += text.substr(0, open);
    if (close == text.npos) return filled;
    std::string_view value = text.substr(open + 1, close - open - 1);
    int item = 0;
    if (value == "name") filled += save->KeplarName;
    else if (value == "creature") filled += save->active().OGName;
    else if (value == "pet") filled += save->active().VekkName;
    else if (std::from_chars(value.begin(), value.end(), item).ptr == value.end())
      filled += std::to_string(save->Mitem[item]);
    else assert(!"no such value can be filled in");
    text.remove_prefix(close + 1);
  }
}

SpriteRef pictureCalled(const char* name)
{
  if (!std::string_view(name).starts_with("spr_")) return creaturePicture(name);
  const Sprite* sprite = Sprite::find(name);
  assert(sprite && "no such picture");
  return sprite ? SpriteRef(*sprite) : none;
}

Actor::Actor()
{
  static thread_local long last = 0;
  number = ++last;
}

void Actor::live(Life (*tell)(Actor&))
{
  life.emplace(tell(*this));
  begun = false;
  waiting = nullptr;
}

void Actor::leave()
{
  if (shown < 1) return;
  shown -= fading;
  create<obj_TeleportFX>(x, y + 1);
  PlaySoundFX(snd_Teleport);
}

bool Actor::listens() const
{
  return isTappable && shown == 1 && quiet >= quietBefore && !session->Chat && !exists<obj_Transition>() &&
         !Popup::top();
}

void Actor::onPress(Pointer)
{
  pressed = listens() && !isUnderButton() ? pressLasts : 0;
  pressedAt = stage->pointer();
}

void Actor::onRelease(Pointer)
{
  Pointer now = stage->pointer();
  bool isDragged = std::hypot(now.x - pressedAt.x, now.y - pressedAt.y) > dragFrom; // the land goes along
  if (std::exchange(pressed, 0) && !isDragged && listens()) notify(Event::Tap);
}

void Actor::notify(Event event)
{
  if (!waiting || !waiting->isOver(event)) return;
  waiting = nullptr;
  here.resume();
}

void Actor::onStep()
{
  age++;
  depth = stage->scene().height - y;
  if (pressed > 0) pressed--;
  quiet = exists<obj_Text>() ? 0 : quiet + 1;
  if (shown < 1 && (shown -= fading) <= 0) return remove();
  for (size_t i = 0; i < watches.size(); i++) watches[i]();
  if (!life) return;
  if (begun) return notify(Event::Step);
  begun = true;
  life->start();
}

void Actor::onDraw(Painter& painter) const
{
  if (!sprite) return;
  Box body = box();
  if (shown < 1) {
    Box top = sprite->whole();
    top.bottom *= shown;
    double left = xscale < 0 ? x - (top.right - sprite->origin.x) : x - sprite->origin.x;
    painter.part(*sprite, frame, top, left, y - sprite->origin.y, {.xscale = xscale});
    return;
  }
  painter.ellipse({body.left - 1, y - 3, body.right + 1, y + 2}, 0x60000000);
  Kind::onDraw(painter);
  if (hasNews && listens()) painter.sprite(spr_OW_Balloons, balloon, x, body.top - 3);
}

Actor* Other::find() const
{
  for (Actor& actor : all<Actor>())
    if (actor.number == number) return &actor;
  return nullptr;
}

void Other::look(const char* picture, double speed) const
{
  Actor* actor = find();
  if (!actor) return;
  actor->sprite = pictureCalled(picture);
  actor->frame = 0;
  if (speed >= 0) actor->frameSpeed = speed;
}
void Other::walk(double speed) const
{
  if (Actor* actor = find()) actor->hspeed = speed;
}
void Other::leave() const
{
  if (Actor* actor = find()) actor->leave();
}
void Other::vanish() const
{
  if (Actor* actor = find()) actor->remove();
}

bool Npc::Read::isOver(Event event) { return event == Event::Step && !exists<obj_Text>(); }

void Npc::addCue(std::function<void()> cue) { body.cues.push_back(std::move(cue)); }

void Npc::add(Said said)
{
  if (!said.text) return;
  std::function<void()> onOpen;
  if (!body.cues.empty())
    onOpen = [who = Ref<Actor>(body), cues = std::exchange(body.cues, {})] {
      for (const auto& cue : cues)
        if (who) cue();
    };
  NewTextBox({.portrait = said.portrait,
              .speaker = std::string(speakerName(said.portrait)),
              .message = filledIn(said.text),
              .onOpen = std::move(onOpen),
              .originInstance = AnyRef(&body)});
}

void Npc::ask(std::string first, std::string second, std::string (*refusal)())
{
  auto onAnswer = [actor = &body, refusal](int answer) {
    std::string reason = answer == 0 && refusal ? refusal() : "";
    if (!reason.empty()) tell("Not now", reason);
    actor->answer = reason.empty() ? answer : 1;
    actor->answeredAt = actor->age;
    actor->notify(Event::Answer);
  };
  NewTextBox({.portrait = portrait,
              .speaker = std::string(speakerName(portrait)),
              .answers = {filledIn(first), filledIn(second)},
              .onAnswer = onAnswer,
              .originInstance = AnyRef(&body)});
}

static std::string nameOf(const Opponent& foe)
{
  return *foe.name ? std::string(foe.name) : std::string(findSpecies(foe.species)->name);
}

void Npc::add(Duel duel)
{
  ask("Face " + nameOf(duel.foe) + " (Lv. " + std::to_string(duel.foe.level) + ")!", duel.second, whyNoBattle);
}

Act<bool> Npc::battle(const Opponent& foe)
{
  Actor& actor = body;
  co_await until([&actor] {
    return !exists<obj_Text>() && !exists<obj_Transition>() && actor.age >= actor.answeredAt + pauseBeforeFight;
  });
  BattleRequest request{.opponent = foe.boss ? bossOpponent(foe.species, foe.level, *foe.boss)
                                             : challengeOpponent(foe.species, foe.level),
                        .BattleMusic = foe.music ? foe.music
                                                 : pick<SoundRef>({BGM_Chall01, BGM_Chall02, BGM_Chall03, BGM_Chall04}),
                        .SpBattleXPBoost = foe.boost,
                        .WhichMapIsBeingUnlocked = foe.opensMap};
  if (foe.health >= 0) request.HPTrainMulti = foe.health;
  request.opponent.VekkName = nameOf(foe);
  if (!startBattle(std::move(request))) co_return false;

  // The room waits for the end of the fight, everybody in it as they are now.
  bool wasPersistent = std::exchange(stage->scene().persistent, true);
  co_await until([&actor, before = actor.entrances] { return actor.entrances > before; });
  stage->scene().persistent = wasPersistent;
  bool isWon = session->Win;
  co_await until([] { return !exists<obj_Transition>() && !exists<obj_Text>(); });
  co_return isWon;
}

Act<> Npc::travel(Curtain curtain, const Room& room)
{
  const Room& target = room;
  co_await until([] { return !exists<obj_Transition>(); });
  stage->scene().persistent = false;
  RoomTransition(curtain, target);
}

bool Npc::handOver(Goods first, Goods second, Goods third)
{
  const Goods all[] = {first, second, third};
  int kinds = 0;
  for (const Goods& goods : all) {
    if (save->Mitem[std::max(1, goods.item)] < goods.count) return false;
    if (goods.count) kinds++;
  }
  std::string list;
  for (int i = 0; i < kinds; i++) {
    for (int n = 0; n < all[i].count; n++) scr_item_remove(all[i].item);
    if (i) list += kinds == 2 ? " and " : i == kinds - 1 ? ", and " : ", ";
    list += std::to_string(all[i].count) + " " + std::string(findItem(all[i].item)->name);
  }
  give_item_NPC("You gave " + list + " to " + std::string(speakerName(portrait)) + ".");
  return true;
}

bool Npc::pay(int price)
{
  if (save->Money < price) return false;
  save->Money -= price;
  PlaySoundFX(snd_buy);
  return true;
}

void Npc::gift(int count, int item)
{
  for (int i = 0; i < count; i++) scr_itempick(item);
  give_item_NPC(std::string(speakerName(portrait)) + " gave you " + std::to_string(count) + " " +
                std::string(findItem(item)->name) + ".");
}

void Npc::join(Town town, int people)
{
  bool isCity = town == Town::City;
  (isCity ? save->City_NPC_count : save->NPC_count) += people;
  join_city_NPC(std::string(speakerName(portrait)) + " joins " + (isCity ? "Server City!" : "Log-In Village!"));
  leave();
}

Other Npc::bring(Id ID, double across, double down, const char* picture, bool facesLeft)
{
  Actor& newcomer = create<obj_Vekk_QUEST_NPC>(body.x + across, body.y + down);
  newcomer.ID = ID;
  newcomer.hasNews = newcomer.isTappable = false;
  newcomer.xscale = facesLeft ? -1 : 1;
  Other other(&newcomer);
  other.look(picture);
  return other;
}

Other Npc::other(Id ID) const
{
  for (Actor& actor : all<Actor>())
    if (actor.ID == ID && &actor != &body) return Other(&actor);
  return Other();
}

}
