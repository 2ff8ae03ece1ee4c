/*
 * Turns a picture name into a species, a set, an action and a few flags, or into nothing when a
 * part is unknown. The reader works inwards: letter, number, action word and digits come off the
 * front, then the ending for the set comes off the back, and what is left must stand in the list
 * of phases. Constant tables drive each step, so a new word or ending is mostly a matter of adding
 * a row. The table of townspeople is the last resort when a number is not found among the other
 * species.
 */
#include "art/creature/names.h"

#include <algorithm>
#include <charconv>

// clang-format off
namespace art {
namespace {

using enum Growth;
using F = Family;
using A = Attribute;
using E = Element;

// Look rows up by number, not by name: 608 and 609 are both called Quyzrire. Numbers must stay
// unique, since the search stops at the first match.
constexpr Species townspeople[] = {
  {79, "Sotrant", Champion, F::Plant, A::Data, E::Wood},
  {402, "Paesfux", Rookie, F::Beast, A::Data, E::Earth},
  {447, "Jiovwish", Ultimate, F::Beast, A::Data, E::Steel},
  {469, "Vaknost", Champion, F::Beast, A::Data, E::Wood},
  {564, "Hokryx", Champion, F::Dragon, A::Vaccine, E::Fire},
  {565, "Bredrurk", Champion, F::Machine, A::Vaccine, E::Steel},
  {574, "Thylbobb", Champion, F::Dark, A::Data, E::Fire},
  {583, "Jydova", Rookie, F::Machine, A::Data, E::Light},
  {584, "Melthok", Ultimate, F::Holy, A::Vaccine, E::Wind, 3},
  {587, "Traendant", Rookie, F::Machine, A::Data, E::Earth},
  {602, "Quykrire", Champion, F::Aquatic, A::Data, E::Water},
  {603, "Duroubrul", Champion, F::Holy, A::Vaccine, E::Neutral},
  {604, "Lunketh", Champion, F::Insect, A::Data, E::Wood},
  {606, "Pliodrova", Rookie, F::Plant, A::Data, E::PitchBlack},
  {608, "Quyzrire", Rookie, F::Beast, A::Data, E::Fire},
  {609, "Quyzrire", Rookie, F::Beast, A::Data, E::Neutral},
  {610, "Testhun", Champion, F::Plant, A::Vaccine, E::Light},
  {611, "Hasquell", Champion, F::Aquatic, A::Data, E::PitchBlack, 2},
  {612, "Wainful (Violet)", Rookie, F::Beast, A::Data, E::PitchBlack},
  {613, "Zouvsel", Champion, F::Beast, A::Vaccine, E::Thunder},
  {615, "Douzjyx", Champion, F::Bird, A::Data, E::Light},
  {616, "Pivlaemax", Rookie, F::Holy, A::Data, E::Light},
  {617, "Krabish", Champion, F::Aquatic, A::Virus, E::Earth},
  {619, "Kraivkith", Rookie, F::Holy, A::Vaccine, E::Light},
  {620, "Wybina", Champion, F::Machine, A::Data, E::Water},
  {630, "Hailzost", Rookie, F::Bird, A::Data, E::Ice},
  {642, "Peaksuvbis", Champion, F::Plant, A::Data, E::Water},
  {675, "Hopova", Champion, F::Beast, A::Vaccine, E::Earth, 2},
  {676, "Mioxfire", Champion, F::Dragon, A::Data, E::Fire},
  {682, "Paipyxgant", Mega, F::Dragon, A::Vaccine, E::Light, 2},
  {683, "Holgek", Mega, F::Dark, A::Virus, E::PitchBlack, 1},
  {708, "Drouspira", Champion, F::Bird, A::Vaccine, E::Water},
  {901, "Feavnev", Rookie, F::Dark, A::Data, E::Wind},
  {902, "Hadaxdar", Champion, F::Aquatic, A::Data, E::Water},
  {903, "Foujos", Rookie, F::Insect, A::Unknown, E::PitchBlack},
  {904, "Zeanel", Baby2, F::Machine, A::Data, E::Light},
};

struct Word {
  std::string_view word; // as in the names, without its number
  Action action;
};
// The first row that begins the text wins, so a longer word must stand before its own beginning:
// "atkSP" and "atk_FINAL" before "atk", "lose02" before "lose", "show01" before "show". With "atk"
// first, "atkSP" would become a plain attack and its leftover "SP" would be refused.
constexpr Word words[] = {
  {"idle", Action::Idle},
  {"walk", Action::Walk}, {"run", Action::Run}, {"flee", Action::Run},
  {"fly", Action::Fly}, {"swim", Action::Fly},
  {"jump", Action::Jump}, {"turn_around", Action::Idle},
  {"block", Action::Block}, {"counter", Action::Block},
  {"dmg", Action::Hurt}, {"underAtk", Action::Hurt}, {"Grabbed", Action::Hurt}, {"error", Action::Hurt},
  {"atkSP", Action::Special}, {"atk_FINAL", Action::Special}, {"charge", Action::Special}, {"Ability", Action::Special},
  {"atk", Action::Attack1}, {"Atk", Action::Attack1}, {"grab", Action::Attack1},
  {"lose02", Action::Spent}, {"lose", Action::Lose}, {"broken", Action::Lose},
  {"win", Action::Win}, {"cure", Action::Win}, {"surprised", Action::Win},
  {"eat", Action::Eat},
  {"angry", Action::Angry}, {"bully", Action::Angry},
  {"show01", Action::FlexArms}, {"show02", Action::FlexChest}, {"show03", Action::FlexBack},
  {"play", Action::Play}, {"show", Action::Play}, {"Exercise", Action::Play}, {"charm", Action::Play},
  {"roar", Action::Roar}, {"spawn", Action::Roar}, {"evolve", Action::Roar}, {"crest_born", Action::Roar},
  {"mode_change", Action::Roar},
  {"sad", Action::Sad}, {"worried", Action::Sad}, {"book", Action::Sad},
  {"scared", Action::Scared}, {"bored", Action::Bored},
  {"stun", Action::Stun}, {"stuck", Action::Stun}, {"drunk", Action::Stun}, {"debuff", Action::Stun},
  {"being_controlled", Action::Seized},
  {"sleep", Action::Sleep}, {"zen", Action::Meditate},
  {"gossip", Action::Talk}, {"laugh", Action::Talk},
  {"fade", Action::Fade}, {"back", Action::Fade}, {"burry", Action::Burrow}, {"dig_Down", Action::Burrow},
  {"GoAway", Action::Burrow},
};

// Their sets have numbers, which are phases of a move elsewhere.
constexpr Id withNumberedSets[] = {788};

// What may follow the action. Phases of a move, collision shapes and things held look like the move itself.
constexpr std::string_view phases[] = {
  "", "2", "01", "02", "03", "04", "05", "590", "590_02", "start", "LOOP", "FX", "MASK", "mask_03", "FINAL", "underground",
  "letter", "NPC", "Scared", "Wikpux", "DIDI", "Trutrek", "R", "L"};
// clang-format on

}

// Gives null for an unknown number. Otherwise the pointer leads into the constant table, so it
// stays valid and nobody has to free it.
const Species* findTownsperson(int number)
{
  auto row = std::ranges::find(townspeople, Id(number), &Species::id);
  return row == std::end(townspeople) ? nullptr : row;
}

// Gives an empty result rather than a guess: an unknown letter, number, word or ending refuses the
// whole name.
std::optional<PictureName> readPictureName(std::string_view name)
{
  size_t bar = name.find('_');
  // At least one character must stand between the letter and the bar, so "d_idle" fails with its
  // bar at 1. An empty name has no bar and leaves before name[0] is read.
  if (bar == name.npos || bar < 2 || (name[0] != 'd' && name[0] != 'b')) return {};
  double number = 0;
  auto [end, error] = std::from_chars(name.data() + 1, name.data() + bar, number);
  // The number must reach right up to the bar: "d5x_idle" stops at the x and is refused.
  if (error != std::errc() || end != name.data() + bar) return {};
  const Species* species = findSpecies(number);
  if (!species) species = findSpecies(number + 0.1); // known in a form only
  // The fraction is cut off here, so 79.1 finds townsperson 79.
  if (!species) species = findTownsperson(int(number));
  if (!species) return {};

  std::string_view rest = name.substr(bar + 1);
  auto word = std::ranges::find_if(words, [&](const Word& w) { return rest.starts_with(w.word); });
  if (word == std::end(words)) return {};
  PictureName picture{*species, name[0] == 'b' ? Guise::Boss : Guise::Usual, word->action};
  rest.remove_prefix(word->word.size());
  // Digits right behind the word count as the move, so "atk01" gives 1 and leaves nothing over.
  // For actions other than Attack1 they are read and dropped.
  int move = 0;
  while (!rest.empty() && std::isdigit(rest[0])) move = move * 10 + rest[0] - '0', rest.remove_prefix(1);
  // Moves 0 and 1 stay Attack1. Above that, even ones become Attack2 and odd ones Attack3, so 4
  // looks like 2 and 5 like 3.
  if (picture.action == Action::Attack1 && move > 1) picture.action = move % 2 ? Action::Attack3 : Action::Attack2;
  if (rest.starts_with("_walk")) rest.remove_prefix(5); // one picture for standing and walking

  // The last of the endings tells the set.
  auto takeEnding = [&](std::string_view ending) {
    if (!rest.ends_with(ending)) return false;
    rest.remove_suffix(ending.size());
    return true;
  };
  // Only one ending is taken, as the tests stop at the first hit. "_B" is tried before "B" so that
  // the bar goes with it; "d3_idle_B" then leaves nothing over.
  if (takeEnding("_B") || takeEnding("B") || takeEnding("_1")) picture.guise = Guise::Second;
  else if (std::ranges::find(withNumberedSets, species->id) != std::end(withNumberedSets) && rest.size() == 3)
    picture.guise = takeEnding("_02") ? Guise::Third : Guise::Second, rest = {};
  else if (takeEnding("_M") || takeEnding("_C")) picture.guise = Guise::Third;
  // This test and the one for the letter compare with the bar still in front, so both must come
  // before it is removed. The ending for the set is already gone, so "_L_B" looks left in the
  // second set.
  picture.looksLeft = rest == "_L";
  // The word itself is compared because its action, Stun, is shared with "stun", "drunk" and
  // "debuff".
  picture.isHalfSunk = word->word == "stuck" || name == "d100_idle_NPC"; // in sand; the diver, in water
  if (word->word == "turn_around") picture.seen = PictureName::TurningRound;
  if (name == "d682_idle_B") picture.seen = PictureName::FromBehind, picture.guise = Guise::Usual; // no second set
  picture.holdsLetter = rest == "_letter";
  if (rest.starts_with("_")) rest.remove_prefix(1);
  // Whatever is still left must be known, or the name is refused instead of being drawn as
  // something it may not mean.
  if (std::ranges::find(phases, rest) == std::end(phases)) return {};
  return picture;
}

}
