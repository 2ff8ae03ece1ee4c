// What a file holds, as a table: one row for each stored field. The table drives writing, reading, checks and the
// search by name; start values stand with the members themselves.
//
//     {field<&Save::Money>("Money"), field<&Save::Box>("Box", 1, 12)},        // stored once
//     {field<&Save::quest>("quest"), field<&Save::quest_finished>("quest_finished")}, // quest1, quest_finished1, quest2...
//     {field<&Creature::level>("level", 1, 100)},                             // for every slot: level1, level2...
#pragma once
#include "state/save.h"
#include "state/session.h"

#include <optional>
#include <span>
#include <string_view>
#include <unordered_map>
#include <vector>

struct Field {
  enum Kind : uint8_t { Whole, Real, Switch, Species, Text };
  static constexpr double widest = 1e15;

  std::string key; // in the file, where the index follows it directly
  std::string name; // of the member
  Kind kind;
  bool isList; // has an index
  int from, count; // first index, how many
  double least, most; // of a text: the most bytes
  void* (*place)(void* root, int index);
};

namespace fields {

template <auto Step, auto... More> auto& follow(auto& thing)
{
  auto& next = [&]() -> auto&
  {
    if constexpr (std::is_member_pointer_v<decltype(Step)>) return thing.*Step;
    else return thing[Step];
  }
  ();
  if constexpr (sizeof...(More) == 0) return next;
  else return follow<More...>(next);
}

template <class T, class Owner> Owner ownerOf(T Owner::*);

template <class T> struct Shape {
  using Value = T;
  static constexpr bool isList = false;
  static constexpr int from = 0, count = 1;
  static T& element(T& value, int) { return value; }
};
template <class T, int first, int last> struct Shape<Numbered<T, first, last>> {
  using Value = T;
  static constexpr bool isList = true;
  static constexpr int from = first, count = last - first + 1;
  static T& element(Numbered<T, first, last>& list, int index) { return list[index]; }
};

template <class T> constexpr Field::Kind kindOfValue()
{
  if constexpr (std::is_same_v<T, int>) return Field::Whole;
  else if constexpr (std::is_same_v<T, double>) return Field::Real;
  else if constexpr (std::is_same_v<T, bool>) return Field::Switch;
  else if constexpr (std::is_same_v<T, Id>) return Field::Species;
  else {
    static_assert(std::is_same_v<T, std::string>);
    return Field::Text;
  }
}

// "quest" of &Save::quest
template <auto Member> constexpr std::string_view nameOfMember()
{
  std::string_view text = __PRETTY_FUNCTION__; // ... [with auto Member = &Save::quest; ...]
  text.remove_prefix(text.find("Member = ") + 9);
  text = text.substr(0, text.find_first_of(";]"));
  return text.substr(text.rfind(':') + 1);
}

}

// The path leads from the struct to the value: field<&Save::Wood, &Expedition::Timer>("Wood_Timer").
template <auto First, auto... Path>
Field field(std::string key, double least = -Field::widest, double most = Field::widest)
{
  using Root = decltype(fields::ownerOf(First));
  using Member = std::remove_reference_t<decltype(fields::follow<First, Path...>(std::declval<Root&>()))>;
  using Shape = fields::Shape<Member>;
  constexpr auto kind = fields::kindOfValue<typename Shape::Value>();
  if (kind == Field::Switch) least = 0, most = 1;
  if (kind == Field::Whole) least = std::max(least, -2e9), most = std::min(most, 2e9);
  std::string name = key;
  if constexpr (sizeof...(Path) == 0) name = fields::nameOfMember<First>();
  if constexpr (std::is_same_v<Root, Creature>)
    return {key,   name, kind,
            true,  1,    slotCount,
            least, most, [](void* root, int slot) -> void* {
              return &(static_cast<Save*>(root)->slot[slot].*First); }};
  else
    return {key, name, kind, Shape::isList, Shape::from, Shape::count, least, most, [](void* root, int index) -> void* {
              return &Shape::element(fields::follow<First, Path...>(*static_cast<Root*>(root)), index);
            }};
}

// Fields of one block are stored by turns; all have the same count.
using Block = std::vector<Field>;

class Schema {
public:
  Schema(std::vector<Block> blocks);
  Schema(const Schema&) = delete;

  // One JSON object in ASCII. A value outside its range, which only a fault can bring about, is written as the nearest
  // one inside: whatever is written can be read again.
  std::string write(const void* root) const;

  // Fields that the text does not name keep what they hold; names that no field bears are passed over; a value outside
  // its range is read as the nearest one inside. Throws std::runtime_error, with a reason to show, when anything else
  // is wrong. The struct is then half read.
  struct Findings {
    bool lacksKeys = false, hasUnknownKeys = false;
    bool mixesSlots = false; // the creatures' fields do not follow each other as they are written
  };
  Findings read(std::string_view text, void* root) const;

  struct Place {
    const Field* field = nullptr; // null when there is none
    int index = 0;
  };
  Place find(std::string_view name) const; // as the code writes it, quest[12], or as the file does, quest12

private:
  friend class Reader;
  struct Row : Field {
    int first; // its place among all values
    const Row* next; // usually follows in a file
    const Row* decides = nullptr; // a later row for the same member, which wins
  };

  std::vector<Row> rows;
  std::vector<std::span<const Row>> blocks;
  std::unordered_map<std::string_view, const Row*> byKey;
  int values = 0;
};

extern const Schema saveSchema; // of a Save
extern const Schema optionsSchema; // the few fields of a Save that are also kept apart from it
extern const Schema decorationSchema; // of Decorations

// Saved numbers by name: Money, quest[1], level[2]. Empty when there is no such number.
std::optional<double> savedNumber(std::string_view name);
bool setSavedNumber(std::string_view name, double value); // false also when it lies outside the field's range
