#include "frame/dialogue.h"

#include "art/parts/talk.h"
#include "art/portrait/speakers.h"
#include "data/pictures/icons.h"
#include "data/rooms/home.h"
#include "data/sounds/talk.h"
#include "frame/cinematic.h"
#include "frame/popups.h"
#include "frame/sound_switches.h"
#include "stage/painter.h"
#include "state/save.h"

#include <algorithm>

namespace {

constexpr int answersAfter = 6, doubleTap = 8, betweenAnswers = 8, besideAnswers = 6, answerRow = 30;
constexpr int lettersPerStep[] = {1, 2, 4, 1000}; // by textSpeed

// At home it lies below the feet of the pet.
art::Box placeOfTalk() { return &stage->room() == &room_MainRoom ? art::lowDialogueBox : art::dialogueBox; }

int widthOf(const std::string& answer) { return std::max(120, textFont.width(answer) + 44); }

// Long answers don't fit side by side without covering the portrait.
bool areStacked(const std::vector<std::string>& answers)
{
  int width = besideAnswers - betweenAnswers;
  for (const std::string& answer : answers) width += widthOf(answer) + betweenAnswers;
  return width > art::dialogueBox.width - art::dialogueLeft;
}

// How much taller the box has to be.
int growthFor(int rows, const std::vector<std::string>& answers)
{
  if (answers.empty()) return std::max(0, rows - 4) * 12;
  int growth = std::max(0, rows * 12 - 19) + (areStacked(answers) ? answerRow : 0);
  return rows > 1 ? growth + art::dialogueBox.height - placeOfTalk().height : growth;
}

// The first letters of a text, each of which may take several bytes.
std::string_view beginning(std::string_view text, int letters)
{
  size_t end = 0;
  for (; end < text.size() && letters > 0; letters--) do
      end++;
    while (end < text.size() && (text[end] & 0xc0) == 0x80);
  return text.substr(0, end);
}

}

void NewTextBox(Line line)
{
  auto* text = oldest<obj_Text>();
  if (text && !text->isRead) create<obj_Text_Queued>(0, 0).line = std::move(line);
  else (text ? *text : create<obj_Text>(0, 0)).show(std::move(line));
}

void guideSays(std::string words)
{
  NewTextBox({.portrait = art::guideSpeaker, .speaker = "Ostavel Maelis", .message = std::move(words)});
}

obj_Text::obj_Text()
{
  pinned = true;
  depth = -9'999'990;
  const auto* scene = oldest<obj_Cinematic_CTRL>();
  isFresh = !scene || scene->isBeginning;
}

void obj_Text::show(Line next)
{
  bool keepsWords = next.isQuestion() && next.message.empty() && !line.message.empty();
  if (keepsWords) next.message = line.message, next.speaker = line.speaker, next.portrait = line.portrait;
  line = std::move(next);
  words = textFont.wrapped(line.message, art::dialogueWidth);
  int rows = int(std::ranges::count(words, '\n')) + 1;
  growth = growthFor(rows, line.answers);
  isAboutBits = (isAboutBits && !isRead) || line.price > 0;
  age = 0;
  isRead = areOffered = false;
  letters = keepsWords ? int(words.size()) : 0;
  if (auto happens = std::exchange(line.onOpen, nullptr)) happens();
}

void obj_Text::onPressAnywhere(Pointer)
{
  if (!Popup::top()) readOn();
}

void obj_Text::onKey(Key key)
{
  if (Popup::top() || isTapTaken()) return;
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.window == AnyRef(this) && button.key[0] == char(key)) return button.tap();
  if (areOffered) focus.hear(key);
  else if (key == Key::Enter || key == Key::Space || key == Key::E) readOn(); // E has opened many a talk
}

void obj_Text::readOn()
{
  bool belongsToTheOneBefore = isFresh && isWhole() && age < doubleTap;
  isFresh = false;
  if (!belongsToTheOneBefore) wantsOn = true;
}

void obj_Text::onStep()
{
  age++;
  if (isRead) remove();
  else if (!isWhole()) letters += wantsOn ? int(words.size()) : lettersPerStep[std::clamp(save->textSpeed, 0, 3)];
  else if (line.isQuestion()) offerAnswers();
  else if (wantsOn) PlaySoundFX(snd_Page), goOn();
  else if (age >= answersAfter && isAboutToAsk()) goOn();
  wantsOn = false;
}

// A question that only adds answers to the words on show needs no tap.
bool obj_Text::isAboutToAsk() const
{
  const obj_Text_Queued* next = oldest<obj_Text_Queued>();
  return next && next->line.isQuestion() && next->line.message.empty();
}

void obj_Text::goOn()
{
  for (obj_Text_Button& button : all<obj_Text_Button>())
    if (button.window == AnyRef(this)) button.remove();
  isFresh = false;
  if (auto* next = oldest<obj_Text_Queued>()) {
    show(std::move(next->line));
    next->remove();
  } else if (exists<obj_Cinematic_CTRL>()) {
    isRead = true;
  } else {
    remove();
  }
}

void obj_Text::offerAnswers()
{
  if (areOffered || age < answersAfter) return;
  art::Box box = placeOfTalk();
  int right = box.x + box.width - besideAnswers, y = box.y + box.height - 33;
  for (int i = int(line.answers.size()) - 1; i >= 0; i--) {
    const std::string& text = line.answers[size_t(i)];
    int width = widthOf(text);
    obj_Text_Button& button = create<obj_Text_Button>(right - width, y);
    button.setSize(width, 27);
    button.depth = depth - 1;
    button.window = AnyRef(this);
    button.words = text;
    button.key = std::to_string(i + 1);
    button.ramp = i == 0 ? art::Green : art::Blue;
    button.isMarked = i == 0;
    button.action = [this, i] { answer(i); };
    if (areStacked(line.answers)) y -= answerRow;
    else right -= width + betweenAnswers;
  }
  areOffered = true;
}

void obj_Text::answer(int which)
{
  const Line asked = line;
  line.answers.clear();
  if (asked.onAnswer && !asked.originInstance.isLost()) asked.onAnswer(which);
  goOn();
  isFresh = true;
}

std::string_view obj_Text::wordsSoFar() const { return beginning(words, letters); }

static const KindInfo& firstKindOf(const Instance& it)
{
  const KindInfo* kind = &it.kind();
  while (kind->base) kind = kind->base;
  return *kind;
}

// The line tells how the speaker feels, or else its body does: that of the asker, or whoever lends him the voice. A wild
// creature may look like one of them, but has no part in the talk.
art::Expression obj_Text::mood() const
{
  if (line.mood != art::Expression::Calm) return line.mood;
  const Instance* asker = line.originInstance.instance();
  auto shownBy = [&](const Instance* body) {
    bool isSeen = body && body->visible && body->sprite;
    return isSeen ? art::moodShown(line.portrait, body->sprite->name) : std::nullopt;
  };
  if (auto shown = shownBy(asker)) return *shown;
  for (const auto& other : stage->scene().everyone()) {
    if (asker && &firstKindOf(*other) != &firstKindOf(*asker)) continue;
    if (auto shown = shownBy(other.get())) return *shown;
  }
  return art::Expression::Calm;
}

// The mouth moves while letters appear, and every few seconds the eyes close.
const Image& obj_Text::speakersFace() const
{
  constexpr int syllable = 4, betweenBlinks = 110, blink = 5; // steps
  bool speaks = !isWhole() && age / syllable % 2, blinks = age % betweenBlinks >= betweenBlinks - blink;
  art::Features features = blinks ? art::Features::Blinking : speaks ? art::Features::Speaking : art::Features::Still;
  return art::livingPortrait(line.portrait, mood(), features).picture(0).image;
}

void obj_Text::onDraw(Painter& painter) const
{
  art::drawDialogue(painter.picture(), placeOfTalk(), speakersFace(), {line.speaker, wordsSoFar()},
                    isWhole() && !line.isQuestion() && !isRead, growth);
  if (isAboutBits)
    art::drawWallet(painter.picture(), long(save->Money), art::Money::Bits, placeOfTalk().y - growth - 7);
}
