#include "story/life.h"

#include "art/creature/names.h"
#include "art/portrait/speakers.h"
#include "art/text/writing.h"
#include "data/sounds/battle_tracks.h"
#include "data/sounds/common.h"
#include "frame/bought_text.h"
#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "state/inventory.h"
#include "world/dungeon/run.h"
#include "world/wild_finds.h"

#include <algorithm>
#include <charconv>
#include <numeric>

namespace story {

namespace {

constexpr int pauseBeforeFight = 20, storageIsFull = 26;

// Whoever isn't called by the species of the portrait.
constexpr struct {
  int portrait;
  std::string_view name;
} names[] = {{art::guideSpeaker, "Ostavel Maelis"}, {art::unseenSpeaker, "???"}};

std::string nameOf(const Opponent& foe)
{
  return *foe.name ? std::string(foe.name) : std::string(findSpecies(foe.species)->name);
}

// The words after a won fight come before the quest's next step. Whoever closes the game among them need not win again:
// when that opponent is faced the next time, the story goes on at once.
class Win final : public Unclaimed {
public:
  explicit Win(const Opponent& foe) : foe(numberOf(foe)) {}
  static bool isKept(const Opponent& foe) { return save->ExtraVAR[Spare::BeatenFoe] == numberOf(foe); }
  static bool take(const Opponent& foe)
  {
    if (!isKept(foe)) return false;
    save->ExtraVAR[Spare::BeatenFoe] = 0;
    return true;
  }

private:
  static double numberOf(const Opponent& foe) { return foe.level * 1'000'000. + foe.species.inThousandths(); }
  static double storySoFar() { return std::accumulate(save->quest.begin(), save->quest.end(), 0.0); }
  void claim() const override
  {
    if (session->Win && storySoFar() == before) save->ExtraVAR[Spare::BeatenFoe] = foe;
  }

  double foe, before = storySoFar();
};

}

// ---- words ----------------------------------------------------------------------------------------------------------

std::string Speaker::label() const
{
  if (!name) return "";
  if (*name) return name;
  for (const auto& row : names)
    if (row.portrait == portrait) return std::string(row.name);
  const char* own = art::speakerPicture(portrait);
  std::string_view species = own ? art::readPictureName(own)->species.name : "";
  return std::string(species.substr(0, species.find(" ("))); // nobody is called by its colour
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
    else if (value == "wins") filled += art::grouped(save->EnemiesDefeated);
    else if (std::from_chars(value.begin(), value.end(), item).ptr == value.end())
      filled += std::to_string(save->Mitem[item]);
    else assert(!"no such value can be filled in");
    text.remove_prefix(close + 1);
  }
}

Npc::Npc(Actor& body, Speaker speaker, const char* picture, double speed) : Other(&body), body(body), speaker(speaker)
{
  if (!picture && !body.sprite && body.role != Role::Narrator) picture = art::speakerPicture(speaker.portrait);
  if (picture) look(picture, speed);
}

void Npc::together(Other partner)
{
  body.beginScene();
  if (Actor* actor = partner.find()) actor->company = body.scene;
  face(partner), partner.face(*this);
}

Npc::Tapped Npc::tapped()
{
  isBeaten = false;
  body.endScene();
  return {};
}

Effect Npc::arrival()
{
  body.beginScene();
  return Effect(isUndisturbed);
}

bool Npc::Read::isOver(Event event)
{
  const auto* text = oldest<obj_Text>();
  return event == Event::Step && (!text || text->isRead);
}

void Npc::add(Pose pose)
{
  add([pose, who = pose.who.value_or(*this)] { who.look(pose.picture, pose.speed); });
}

// "{sad}Oh." has the mood of its portrait before it.
static art::Expression takeMood(std::string_view& text)
{
  constexpr std::pair<std::string_view, art::Expression> moods[] = {
      {"{glad}", art::Expression::Happy}, {"{sad}", art::Expression::Sad}, {"{angry}", art::Expression::Angry}};
  for (auto [mark, mood] : moods)
    if (text.starts_with(mark)) return text.remove_prefix(mark.size()), mood;
  return art::Expression::Calm;
}

void Npc::add(Said said)
{
  if (!said.text) return;
  std::string_view text = said.text;
  const art::Expression mood = takeMood(text);
  std::function<void()> onOpen;
  if (!body.cues.empty())
    onOpen = [who = Ref<Actor>(body), cues = std::exchange(body.cues, {})] {
      for (const auto& cue : cues)
        if (who) cue();
    };
  NewTextBox({.portrait = said.speaker.portrait,
              .speaker = said.speaker.label(),
              .message = filledIn(text),
              .onOpen = std::move(onOpen),
              .mood = mood,
              .originInstance = AnyRef(&body)});
}

void Npc::add(const Lines& lines)
{
  for (const Beat& beat : lines)
    if (beat.pose.picture) add(beat.pose);
    else if (beat.said.speaker.portrait) add(beat.said);
    else add(beat.said.text);
}

void Npc::ask(std::string first, std::string second, std::string (*refusal)(), int price)
{
  auto onAnswer = [actor = &body, refusal](int answer) {
    std::string reason = answer == 0 && refusal ? refusal() : "";
    if (!reason.empty()) tell("Not now", reason);
    actor->answer = reason.empty() ? answer : 1;
    actor->answeredAt = actor->age;
    actor->notify(Event::Answer);
  };
  NewTextBox({.portrait = speaker.portrait,
              .speaker = speaker.label(),
              .answers = {filledIn(first), filledIn(second)},
              .price = price,
              .onAnswer = onAnswer,
              .originInstance = AnyRef(&body)});
}

void Npc::add(Duel duel)
{
  ask("Face " + nameOf(duel.foe) + " (Lv. " + std::to_string(duel.foe.level) + ")!", duel.second, whyNoBattle);
}

void Npc::add(Offer offer)
{
  std::string answer = offer.lead;
  if (answer.find('{') == answer.npos) answer += " " + offer.goods.listed(true);
  ask(answer, offer.second, nullptr);
}

// ---- fights and journeys --------------------------------------------------------------------------------------------

void Npc::expect(const Opponent& foe) { isBeaten = Win::isKept(foe); }

static SoundRef musicFor(const Opponent& foe)
{
  if (foe.music) return foe.music;
  if (foe.keepsMusic && session->battle) return session->battle->BattleMusic;
  return pick<SoundRef>({BGM_Chall01, BGM_Chall02, BGM_Chall03, BGM_Chall04});
}

BattleRequest requestFor(const Opponent& foe)
{
  BattleRequest request{.opponent = foe.boss ? bossOpponent(foe.species, foe.level, *foe.boss)
                                             : challengeOpponent(foe.species, foe.level),
                        .BattleMusic = musicFor(foe),
                        .SpBattleXPBoost = foe.boost,
                        .WhichMapIsBeingUnlocked = foe.opensMap};
  if (foe.health >= 0) request.HPTrainMulti = foe.health;
  request.opponent.VekkName = nameOf(foe);
  if (foe.differs) foe.differs(request.opponent);
  fightInDungeon(request);
  return request;
}

// The room waits for the Keplar, everybody in it as they are now.
Act<> Npc::comeBack()
{
  bool wasPersistent = std::exchange(stage->scene().persistent, true);
  co_await holdUntil([actor = &body, before = body.entrances] { return actor->entrances > before; });
  stage->scene().persistent = wasPersistent;
}

Act<Outcome> Npc::battle(const Opponent& foe, void (*lastMoment)())
{
  Actor& actor = body;
  isBeaten = false;
  co_await holdUntil([&actor] { return isUndisturbed() && actor.age >= actor.answeredAt + pauseBeforeFight; });
  const bool isWonAlready = Win::take(foe);
  if (isWonAlready) {
    tell("Won already", "You beat " + nameOf(foe) + " just before the game was closed.", art::Green);
  } else if (!startBattle(requestFor(foe))) {
    tell("Not now", whyNoBattle());
    co_await arrival();
    co_return Outcome{};
  } else if (lastMoment) {
    lastMoment();
  }
  session->Win = isWonAlready;
  if (foe.opensMap < 0) actor.win = std::make_unique<Win>(foe); // an open way needs no further win
  if (!isWonAlready) co_await comeBack();
  if (!audio->isPlaying(session->MapMusic)) music(session->MapMusic); // it was that of the fight, too
  Outcome outcome{session->Win, !session->Win};
  co_await arrival();
  co_return outcome;
}

Act<> Npc::travel(Curtain curtain, const Room& room)
{
  const Room& target = room;
  co_await arrival();
  stage->scene().persistent = false;
  RoomTransition(curtain, target);
  co_await holdUntil([] { return false; });
}

Act<> Npc::visit(const Room& room)
{
  const Room& target = room;
  co_await arrival();
  RoomTransition(Curtain::Menu, target);
  co_await comeBack();
  placeMusic();
  co_await arrival();
}

// ---- goods ----------------------------------------------------------------------------------------------------------

bool Wanted::areOwned() const
{
  return std::ranges::all_of(kinds, [](Goods goods) { return !goods.count || save->Mitem[goods.item] >= goods.count; });
}

std::string Wanted::listed(bool withOwned) const
{
  auto count = std::ranges::count_if(kinds, [](Goods goods) { return goods.count > 0; });
  std::string list;
  for (int i = 0; i < count; i++) {
    std::string asked = std::to_string(kinds[i].count);
    if (i) list += count == 2 ? " and " : i == count - 1 ? ", and " : ", ";
    list += asked + " " + std::string(findItem(kinds[i].item)->name);
    if (withOwned) list += " (" + std::to_string(save->Mitem[kinds[i].item]) + "/" + asked + ")";
  }
  return list;
}

bool Npc::handOver(Wanted wanted, const char* words)
{
  if (!wanted.areOwned()) return false;
  for (Goods goods : wanted.kinds)
    for (int n = 0; n < goods.count; n++) scr_item_remove(goods.item);
  if (!words) give_item_NPC("You gave " + wanted.listed() + " to " + speaker.label() + ".");
  else if (*words) give_item_NPC(words);
  return true;
}

bool Npc::pay(int price)
{
  if (save->Money < price) return false;
  save->Money -= price;
  showAmountOutdoors(price);
  PlaySoundFX(snd_buy);
  return true;
}

void Npc::earn(int bits)
{
  save->Money += bits;
  showAmountOutdoors(bits, true);
  PlaySoundFX(snd_buy);
}

void Npc::gift(Goods goods) { collect(goods.item, goods.count, body.x, (body.box().top + body.y) / 2); }

bool Npc::hasRoomForData() const
{
  if (std::ranges::any_of(save->slot, &Creature::isNobody)) return true;
  warn(storageIsFull);
  return false;
}

Act<> Npc::giveData(Id species, int level)
{
  constexpr double apart = 36; // from the trunk, so that it is clear of snout and paws
  const Box trunk = body.box();
  auto& data = create<obj_Data_Drop_Map>(body.xscale < 0 ? trunk.left - apart : trunk.right + apart, body.y - 6);
  data.species = species;
  data.iniLv = level;
  data.isGift = true;
  data.hspeed = data.vspeed = 0;
  const Ref<obj_Data_Drop_Map> lying(data);
  co_await holdUntil([&lying] { return !lying; });
}

void Npc::join(Town town, int people, const char* words)
{
  bool isCity = town == Town::City;
  (isCity ? save->City_NPC_count : save->NPC_count) += people;
  std::string news = words ? words : speaker.label() + " joins " + (isCity ? "Server City!" : "Log-In Village!");
  if (!news.empty()) town::join_city_NPC(news, town, body.sprite);
  leave();
}

// ---- others ---------------------------------------------------------------------------------------------------------

Other Npc::bring(Id ID, double across, double down, const char* picture, bool facesLeft)
{
  Actor& newcomer = createActor(Role::Giver, ID, body.x + across, body.y + down);
  newcomer.hasNews = newcomer.isTappable = false;
  Other guest(&newcomer);
  guest.faceLeft(facesLeft);
  guest.look(picture);
  return guest;
}

Other Npc::other(Id ID, Role role) const
{
  for (Actor& actor : all<Actor>())
    if (actor.ID == ID && actor.role == role && &actor != &body) return Other(&actor);
  return Other();
}

}
