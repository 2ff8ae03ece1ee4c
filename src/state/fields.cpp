/*
 * Turns game data into one flat JSON object and back, guided by a Schema that lists the fields
 * with their keys, limits and places in memory. Writer builds the text, bending values into their
 * limits; Reader parses strictly, throws std::runtime_error on bad text and stores each value as
 * soon as it is read. Both go through the fields in the same order, so Reader can mostly guess the
 * next key without a lookup. The functions at the end reach single numbers of the current save by
 * name.
 */
#include "state/fields.h"

#include <charconv>
#include <cmath>
#include <cstdio>
#include <cstring>
#include <stdexcept>

namespace {

// The code point at the start of the text and its length in bytes; length 0 when it is no valid UTF-8.
struct Letter {
  char32_t code = 0;
  int length = 0;
};
// Bytes beyond the end count as 0, which is no continuation byte, so a letter that is cut off
// fails like a garbled one. C3 A9 gives 3 << 6 | 0x29, which is 0xE9.
Letter firstLetter(std::string_view text)
{
  auto byte = [&](int i) { return i < int(text.size()) ? uint8_t(text[i]) : 0; };
  auto more = [&](int i) { return (byte(i) & 0xC0) == 0x80; };
  auto low = [&](int i) { return char32_t(byte(i) & 0x3F); };
  uint8_t lead = byte(0);
  if (lead < 0x80) return {lead, text.empty() ? 0 : 1};
  Letter letter;
  if (lead >= 0xC2 && lead < 0xE0 && more(1)) letter = {char32_t(lead & 0x1F) << 6 | low(1), 2};
  if (lead >= 0xE0 && lead < 0xF0 && more(1) && more(2))
    letter = {char32_t(lead & 0x0F) << 12 | low(1) << 6 | low(2), 3};
  if (lead >= 0xF0 && lead < 0xF5 && more(1) && more(2) && more(3))
    letter = {char32_t(lead & 0x07) << 18 | low(1) << 12 | low(2) << 6 | low(3), 4};
  // The smallest code that needs each length. A longer spelling than necessary is refused: E0 80
  // 80 would give 0, below 0x800. Entry 0 lets the empty letter through unchanged.
  constexpr char32_t least[] = {0, 0, 0x80, 0x800, 0x10000};
  bool isSurrogate = letter.code >= 0xD800 && letter.code < 0xE000;
  return letter.code < least[letter.length] || isSurrogate || letter.code > 0x10FFFF ? Letter{} : letter;
}

// The reverse of firstLetter: 0xE9 becomes C3 A9. The code must be a valid code point, as nothing
// is checked here.
void addLetter(std::string& text, char32_t code)
{
  auto add = [&](char32_t byte) { text += char(byte); };
  if (code < 0x80) return add(code);
  if (code < 0x800) add(0xC0 | code >> 6);
  else {
    if (code < 0x10000) add(0xE0 | code >> 12);
    else add(0xF0 | code >> 18), add(0x80 | (code >> 12 & 0x3F));
    add(0x80 | (code >> 6 & 0x3F));
  }
  add(0x80 | (code & 0x3F));
}

// The string is kept larger than its content, and used tells how much of it counts. This spares a
// change of size for each small part.
class Writer {
public:
  Writer() { text.reserve(2 << 20); } // enough for a save; it costs time only as far as it is filled

  void add(std::string_view part)
  {
    std::memcpy(space(part.size()), part.data(), part.size());
    used += part.size();
  }
  void add(char letter) { *space(1) = letter, used++; }
  template <class Number> void addNumber(Number number)
  {
    char* begin = space(32);
    // Without a format, to_chars writes the shortest digits that read back as the same number; 32
    // bytes are enough for any double or 64-bit integer.
    used += size_t(std::to_chars(begin, begin + 32, number).ptr - begin);
  }

  void addValue(const Field& field, const void* place)
  {
    // NaN has no spelling in JSON and becomes 0. The clamp comes before the cast to int below.
    auto number = [&](double value) { return std::isnan(value) ? 0 : std::clamp(value, field.least, field.most); };
    switch (field.kind) {
    case Field::Whole: return addNumber(int(number(*static_cast<const int*>(place))));
    case Field::Switch: return add(*static_cast<const bool*>(place) ? '1' : '0');
    case Field::Real: return addReal(number(*static_cast<const double*>(place)));
    case Field::Species: return addReal(number(static_cast<const Id*>(place)->number()));
    case Field::Text: return addText(*static_cast<const std::string*>(place), size_t(field.most));
    }
  }
  std::string take()
  {
    // Cuts off the unused rest. The writer is spent afterwards.
    text.resize(used);
    return std::move(text);
  }

private:
  // Gives room for size more bytes behind the content. The pointer holds only until the next call,
  // which may move the string, and the caller has to raise used itself.
  char* space(size_t size)
  {
    if (text.size() - used < size) text.resize(used + size + (16 << 10));
    return text.data() + used;
  }
  void addReal(double number)
  {
    // Whole values go out as integers, so 100000 is not written as 1e+05, and Reader can take its
    // quick path for them. The number has to fit into int64_t.
    if (auto whole = int64_t(number); double(whole) == number) addNumber(whole);
    else addNumber(number);
  }
  // Cuts between letters, never within one. The limit counts the UTF-8 bytes before escaping, the
  // same measure by which Reader refuses a text that is too long. A byte that starts no valid
  // letter becomes a question mark.
  void addText(std::string_view rest, size_t mostBytes)
  {
    add('"');
    for (size_t bytes = 0; !rest.empty();) {
      Letter letter = firstLetter(rest);
      if (letter.length == 0) letter = {'?', 1};
      if ((bytes += size_t(letter.length)) > mostBytes) break;
      rest.remove_prefix(size_t(letter.length));
      if (letter.code == '"' || letter.code == '\\') add('\\'), add(char(letter.code));
      else if (letter.code >= ' ' && letter.code < 0x7F) add(char(letter.code));
      else if (letter.code < 0x10000) addEscape(letter.code);
      else addEscape(0xD7C0 + (letter.code >> 10)), addEscape(0xDC00 | (letter.code & 0x3FF));
    }
    add('"');
  }
  void addEscape(char32_t unit)
  {
    add("\\u");
    // Four hex digits, the highest first: 0xE9 gives 00e9.
    for (int shift = 12; shift >= 0; shift -= 4) add("0123456789abcdef"[unit >> shift & 15]);
  }

  std::string text;
  size_t used = 0;
};

constexpr bool isDigit(char letter) { return letter >= '0' && letter <= '9'; }

// The index that stands behind the field's key, or -1 when the text is not of this field.
int indexIn(const Field& field, std::string_view text)
{
  // A key may begin with another one: for the key Deco, the text DecoX leaves X, which is no
  // index.
  if (!text.starts_with(field.key)) return -1;
  text.remove_prefix(field.key.size());
  if (!field.isList) return text.empty() ? field.from : -1;
  // Each index has one spelling: 3 is good, 03 is not. Six digits at most also keep the sum below
  // within int.
  if (text.empty() || text.size() > 6 || (text[0] == '0' && text.size() > 1)) return -1;
  int index = 0;
  for (char letter : text) {
    if (!isDigit(letter)) return -1;
    index = index * 10 + letter - '0';
  }
  return index >= field.from && index < field.from + field.count ? index : -1;
}

// Refuses what does not fit instead of bending it, and leaves the place untouched then.
bool setNumber(const Field& field, void* place, double value)
{
  // Written as a negation so that NaN, which fails both comparisons, is refused too.
  if (!(value >= field.least && value <= field.most)) return false;
  bool isWhole = value == std::trunc(value);
  switch (field.kind) {
  case Field::Whole: return isWhole && (*static_cast<int*>(place) = int(value), true);
  case Field::Switch: return isWhole && (*static_cast<bool*>(place) = value != 0, true);
  case Field::Real: return *static_cast<double*>(place) = value, true;
  case Field::Species: return *static_cast<Id*>(place) = Id(value), true;
  case Field::Text: return false;
  }
  return false;
}

}

// Strict, for one flat object of numbers and texts.
class Reader {
public:
  Reader(const Schema& schema, std::string_view text, void* root)
      : schema(schema), root(root), at(text.data()), end(at + text.size()), seen(size_t(schema.values))
  {}

  // Keys that are absent leave their places as they were, so the caller provides the defaults.
  // After a throw the root may be partly filled.
  Schema::Findings read()
  {
    expect('{');
    if (!isNext('}')) {
      do readMember();
      while (isNext(','));
      expect('}');
    }
    skipSpace();
    if (at != end) fail("something follows after its end");
    if (known == 0) fail("it holds nothing that belongs here");
    // A key that came twice has thrown by now, so the count tells whether all came.
    findings.lacksKeys = known < schema.values;
    return findings;
  }

private:
  [[noreturn]] static void fail(const std::string& reason) { throw std::runtime_error(reason); }
  [[noreturn]] void failHere() const { fail(at == end ? "it is cut off" : "it is garbled"); }

  void skipSpace()
  {
    while (at != end && (*at == ' ' || *at == '\n' || *at == '\t' || *at == '\r')) at++;
  }
  // Steps over the letter only if it is there; otherwise only the space before it is skipped.
  bool isNext(char letter)
  {
    skipSpace();
    return at != end && *at == letter && (at++, true);
  }
  void expect(char letter)
  {
    if (!isNext(letter)) failHere();
  }

  void readMember()
  {
    std::string_view key = readText(keyLetters);
    Schema::Place place = find(key);
    // An unknown key is only noted. Its value must still be well formed, and is then dropped.
    if (!place.field) findings.hasUnknownKeys = true;
    expect(':');
    skipSpace();
    // readNumber looks at the first letter without asking for the end.
    if (at == end) failHere();
    if (*at == '"') {
      std::string_view text = readText(valueLetters);
      if (place.field) store(place, key, text);
    } else {
      double number = readNumber();
      if (place.field) store(place, key, number);
    }
  }

  Schema::Place find(std::string_view key)
  {
    // In a text that write has made, the guess mostly hits. It misses after the last slot of a
    // block, where the lookup below finds the next one.
    if (guess)
      if (int index = indexIn(*guess, key); index >= 0) return take(*guess, index);
    size_t stem = key.size();
    while (stem > 0 && isDigit(key[stem - 1])) stem--;
    // Deco3 is looked up as Deco first. The whole key follows, for a field whose own key ends in a
    // digit.
    for (std::string_view name : {key.substr(0, stem), key})
      if (auto found = schema.byKey.find(name); found != schema.byKey.end())
        if (int index = indexIn(*found->second, key); index >= 0) return take(*found->second, index);
    return {};
  }
  Schema::Place take(const Schema::Row& row, int index)
  {
    guess = row.next;
    return {&row, index};
  }

  template <class Value> void store(Schema::Place place, std::string_view key, const Value& value)
  {
    auto& row = static_cast<const Schema::Row&>(*place.field);
    // Values are numbered through all rows: with first 100 and from 1, index 3 has the mark 102.
    auto isSeen = [&](const Schema::Row& row) { return seen.begin() + row.first + place.index - row.from; };
    if (*isSeen(row)) fail("it names " + std::string(key) + " twice");
    *isSeen(row) = true;
    known++;
    if (row.count == slotCount) followSlots(row, place.index);
    // Two keys can share a place. The one declared later wins in either order: if it came before,
    // this value is dropped, and if it comes after, it overwrites this one.
    if (row.decides && *isSeen(*row.decides)) return;
    if (!set(row, row.place(root, place.index), value)) fail("its value " + std::string(key) + " cannot be right");
  }
  void followSlots(const Schema::Row& row, int slot)
  {
    if (nextOfSlots.field && (nextOfSlots.field != &row || nextOfSlots.index != slot)) findings.mixesSlots = true;
    // A next that does not lie further on leads back to the start of the block, so after the last
    // field of slot 3 the first field of slot 4 is expected.
    nextOfSlots = {row.next, row.next <= &row ? slot + 1 : slot};
  }
  static bool set(const Field& field, void* place, double value)
  {
    // A number for a text field is turned back into its digits, so 7 becomes the text 7.
    if (field.kind == Field::Text) { // a name of digits
      char digits[32];
      int length = std::snprintf(digits, sizeof digits, "%.15g", value);
      return set(field, place, std::string_view(digits, size_t(length)));
    }
    // Unlike setSavedNumber, reading bends a number: it is clamped first, and for whole fields and
    // switches rounded, so 3.6 becomes 4.
    value = std::clamp(value, field.least, field.most);
    return setNumber(field, place,
                     field.kind == Field::Whole || field.kind == Field::Switch ? std::round(value) : value);
  }
  static bool set(const Field& field, void* place, std::string_view value)
  {
    // A text is not accepted for a number, nor one that is longer than the field allows.
    if (field.kind != Field::Text || value.size() > size_t(field.most)) return false;
    static_cast<std::string*>(place)->assign(value);
    return true;
  }

  // Integers of up to 17 digits are summed up on the way; longer ones and those with a fraction or
  // exponent go through from_chars. Anything that is no number, such as true, null or a nested
  // object, fails at its first letter.
  double readNumber()
  {
    const char* begin = at;
    bool isNegative = *at == '-' && (at++, true);
    auto digits = [&] {
      const char* first = at;
      int64_t value = 0;
      // The sum stops growing after 18 digits, which still fit into 64 bits, while the loop goes
      // on to find the end.
      for (; at != end && isDigit(*at); at++) value = at - first < 18 ? value * 10 + *at - '0' : value;
      if (at == first) failHere();
      if (*first == '0' && at - first > 1) fail("it is garbled");
      return at - first < 18 ? std::optional(value) : std::nullopt;
    };
    std::optional<int64_t> whole = digits();
    auto digitsOnly = [&] {
      if (at == end || !isDigit(*at)) failHere();
      while (at != end && isDigit(*at)) at++;
      // The sum holds only the part before the point or exponent, so it no longer counts.
      whole = {};
    };
    if (at != end && *at == '.') at++, digitsOnly();
    if (at != end && (*at == 'e' || *at == 'E')) {
      at++;
      if (at != end && (*at == '+' || *at == '-')) at++;
      digitsOnly();
    }
    if (whole) return double(isNegative ? -*whole : *whole);
    double value = 0;
    // Also refuses what is too small for a double, such as 1e-999.
    if (std::from_chars(begin, at, value).ec != std::errc{}) fail("it holds a number beyond all measure");
    return value;
  }

  // Without the quotes. The view lasts until the next text is read into the same letters.
  std::string_view readText(std::string& letters)
  {
    expect('"');
    const char* begin = at;
    while (at != end && *at != '"' && *at != '\\' && *at >= ' ') at++;
    // Without escapes the result is a view of the input itself, and nothing is copied.
    if (at != end && *at == '"') return {begin, size_t(at++ - begin)};
    // What was passed so far is copied, and the rest is added letter by letter, with escapes
    // resolved.
    letters.assign(begin, at);
    while (true) {
      // The cast keeps bytes from 0x80 on, negative where char is signed, from passing for control
      // characters.
      if (at == end || uint8_t(*at) < ' ') failHere();
      if (*at == '"') return at++, letters;
      if (*at == '\\') at++, readEscape(letters);
      else {
        Letter letter = firstLetter({at, size_t(end - at)});
        if (letter.length == 0) fail("it is garbled");
        letters.append(at, size_t(letter.length));
        at += letter.length;
      }
    }
  }
  void readEscape(std::string& letters)
  {
    if (at == end) failHere();
    constexpr std::string_view escapes = "\"\\/bfnrt", meanings = "\"\\/\b\f\n\r\t";
    char letter = *at++;
    // The two strings run in parallel: n is at 5 in the first, and the line break at 5 in the
    // second.
    if (size_t known = escapes.find(letter); known != escapes.npos) {
      letters += meanings[known];
      return;
    }
    if (letter != 'u') fail("it is garbled");
    char32_t code = readUnit();
    if (code >= 0xD800 && code < 0xDC00) {
      if (end - at < 2 || *at++ != '\\' || *at++ != 'u') failHere();
      char32_t low = readUnit();
      if (low < 0xDC00 || low >= 0xE000) fail("it is garbled");
      // D83D and DE00 give 0x10000 + 0xF400 + 0x200, which is 0x1F600. Half a pair alone is
      // refused, as it is no letter.
      code = 0x10000 + ((code - 0xD800) << 10) + (low - 0xDC00);
    } else if (code >= 0xDC00 && code < 0xE000) fail("it is garbled");
    addLetter(letters, code);
  }
  char32_t readUnit()
  {
    if (end - at < 4) fail("it is cut off");
    uint32_t unit = 0;
    // Fewer than four hex digits end the conversion early, and then ptr falls short.
    if (std::from_chars(at, at + 4, unit, 16).ptr != at + 4) fail("it is garbled");
    at += 4;
    return unit;
  }

  const Schema& schema;
  void* root;
  const char *at, *end;
  std::vector<char> seen; // which values came already
  // The row after the last known key, or null before the first one.
  const Schema::Row* guess = nullptr;
  int known = 0;
  Schema::Place nextOfSlots;
  Schema::Findings findings;
  // Two of them, because the key is still needed for messages after its value has been read.
  std::string keyLetters, valueLetters;
};

// Each block needs at least one field, and the fields of a block share one count, because write
// goes through them slot by slot.
Schema::Schema(std::vector<Block> list)
{
  size_t total = 0;
  for (const Block& block : list) total += block.size();
  // Rows, blocks and byKey point into this vector, so it must not move while it grows.
  rows.reserve(total);
  for (Block& block : list) {
    const Row* begin = rows.data() + rows.size();
    for (Field& field : block) {
      assert(field.count == block[0].count);
      for (Row& row : rows)
        if (row.place == field.place) row.decides = rows.data() + rows.size();
      int count = field.count;
      // The row gets the number of its first value and the address of the row after it. Two fields
      // with 13 values each start at 0 and 13.
      rows.push_back({{std::move(field)}, values, rows.data() + rows.size() + 1});
      values += count;
    }
    // The last field of a block leads back to its first, for the next slot.
    rows.back().next = begin;
    blocks.emplace_back(begin, block.size());
  }
  for (const Row& row : rows) {
    [[maybe_unused]] bool isNew = byKey.emplace(row.key, &row).second;
    assert(isNew);
  }
}

std::string Schema::write(const void* root) const
{
  Writer out;
  out.add('{');
  for (std::span<const Row> block : blocks)
    for (int i = 0; i < block[0].count; i++)
      for (const Row& row : block) {
        out.add('"');
        out.add(row.key);
        if (row.isList) out.addNumber(row.from + i);
        out.add("\":");
        // The cast only satisfies place; addValue reads and changes nothing.
        out.addValue(row, row.place(const_cast<void*>(root), row.from + i));
        out.add(',');
      }
  std::string text = out.take();
  // Puts the closing brace over the comma behind the last value.
  text.back() = '}';
  return text;
}

Schema::Findings Schema::read(std::string_view text, void* root) const { return Reader(*this, text, root).read(); }

// Takes a key as the file spells it, such as Deco3, or a name or key with the index in brackets,
// such as Deco[3]. A list without an index is not found. It tries row after row, unlike the lookup
// in Reader.
Schema::Place Schema::find(std::string_view name) const
{
  std::string_view stem = name.substr(0, name.find('['));
  std::string_view index = stem.size() == name.size() ? "" : name.substr(stem.size() + 1);
  if (index.ends_with(']')) index.remove_suffix(1);
  for (const Row& row : rows) {
    if (int index = indexIn(row, name); index >= 0) return {&row, index};
    if (row.name != stem && row.key != stem) continue;
    if (int found = indexIn(row, row.key + std::string(index)); found >= 0) return {&row, found};
  }
  return {};
}

// Empty for an unknown name and for a text; a switch gives 0 or 1.
std::optional<double> savedNumber(std::string_view name)
{
  auto [field, index] = saveSchema.find(name);
  if (!field) return {};
  const void* place = field->place(&*save, index);
  switch (field->kind) {
  case Field::Whole: return *static_cast<const int*>(place);
  case Field::Switch: return *static_cast<const bool*>(place);
  case Field::Real: return *static_cast<const double*>(place);
  case Field::Species: return static_cast<const Id*>(place)->number();
  case Field::Text: return {};
  }
  return {};
}

// False, with the save unchanged, for an unknown name, a text field, a number outside the limits,
// or a fraction where a whole number belongs.
bool setSavedNumber(std::string_view name, double value)
{
  auto [field, index] = saveSchema.find(name);
  return field && setNumber(*field, field->place(&*save, index), value);
}
