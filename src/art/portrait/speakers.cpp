#include "art/portrait/speakers.h"

#include "art/creature/names.h"
#include "art/creature/radiance.h"
#include "art/easel.h"
#include "art/people/people.h"
#include "art/portrait/portrait.h"

#include <algorithm>
#include <cassert>
#include <cmath>

namespace art {
namespace {

// Creatures by the name of a picture, which also tells their mood. The others are people.
// clang-format off
constexpr std::string_view speakers[] = {
  "d574_idle", "", "d67_idle", "d245_idle", "d473_idle", "d31_idle", "d82_idle", "d579_idle", "d29_idle", "d901_idle",
  "d36_idle", "d583_idle", "d584_idle", "d402_idle", "d585_idle", "d586_idle", "d587_idle", "d246_idle", "d241_idle", "d79_idle",
  "d19_idle", "", "d33_idle", "d350_idle", "d52_idle", "d447_idle", "", "d37_idle", "d45_idle", "d88_idle",
  "d125_idle", "d583_idle_B", "d252_idle", "d227_idle", "d259_idle", "d377_idle", "d466_idle", "d106_idle", "d92_idle", "d35_idle",
  "d105_idle", "d111_idle", "d59_idle", "d123_idle", "d260_idle", "d251_idle", "d144_idle", "d68_idle", "d145_idle", "d91_idle",
  "d902_idle", "d602_idle", "d603_idle", "d604_idle", "d605_idle", "d593_idle", "d2_idle", "d216_idle", "d229_idle", "d41_idle",
  "d237_idle", "d280_idle", "d214_idle", "b2_idle", "b4_idle", "b34_idle", "b86_idle", "b152_idle", "d571_idle", "",
  "d606_idle", "d608_idle", "d609_idle", "d610_idle", "d221_idle", "d215_idle", "d469_idle", "d32_idle", "d611_idle", "d565_win",
  "d564_idle", "d565_sad", "d612_idle", "d613_idle", "d614_idle", "d615_idle", "d616_idle", "d239_idle", "d617_idle", "d527_idle",
  "d149_idle", "d107_idle", "d618_idle", "d619_idle", "d103_idle", "d600_idle", "d570_idle", "d38_idle", "d247_idle", "d179_idle",
  "d620_idle", "d630_idle", "d433_idle", "d233_idle", "d290_idle", "d288_idle", "d13_idle", "d244_idle", "d226_idle", "d11_idle",
  "d30_idle", "d631_idle", "d632_idle", "d373_idle", "d642_idle", "d217_idle", "d51_idle", "d112_idle", "d903_idle", "d164_idle",
  "", "d3_win", "d4_idle", "d8_idle", "d676_idle", "d100_idle", "d675_idle", "", "d682_idle", "b20_idle",
  "b579_idle", "b17_idle", "b49_idle", "d211_idle", "d683_idle", "d904_idle", "d599_idle", "d250_idle", "d687_idle", "d653_idle",
  "d115_idle", "d176_idle", "d108_idle", "d633_idle", "d708_idle", "d122_idle", "d7_idle", "d723_idle", "d222_idle", "d749_idle",
  "d261_idle", "d463_idle", "d766_idle", "d299_idle", "d305_idle", "d202_idle", "b87_idle", "b185_idle", "d206_idle", "d364_idle",
  "d366_idle", "d337_idle", "b69_idle", "b58_idle", "d776_idle", "d777_idle", "d207_idle", "d351_idle", "d121_idle", "d405_idle",
  "d607_idle", "d778_idle", "b152_idle", "b233_idle",
};
// clang-format on
static_assert(std::size(speakers) == speakerCount);

// A shape in the dark that gives nobody away.
Image drawShadow()
{
  Image shadow(portraitSize, portraitSize);
  for (int y = 0; y < shadow.height; y++)
    for (int x = 0; x < shadow.width; x++) {
      double head = std::hypot(x - 24, y - 19) / 13, shoulders = std::hypot((x - 23.5) / 26., (y - 49) / 19.);
      double edge = std::min(head, shoulders);
      if (edge < 0.88 || (edge < 1.05 && (x + y) % 2)) shadow.at(x, y) = rgb(edge < 0.75 ? 0x181428 : 0x2c2448);
    }
  for (int x : {21, 29}) shadow.fill(x, 18, 3, 2, rgb(0xb8a8ff));
  return shadow;
}

Expression moodOf(Action action)
{
  switch (action) {
  case Action::Win:
  case Action::Play:
  case Action::FlexArms: return Expression::Happy;
  case Action::Scared:
  case Action::Hurt:
  case Action::Lose: return Expression::Hurt;
  case Action::Sad: return Expression::Sad;
  case Action::Angry:
  case Action::Roar:
  case Action::Attack1:
  case Action::Special: return Expression::Angry;
  default: return Expression::Calm;
  }
}

constexpr std::pair<std::string_view, Expression> guidesMoods[] = {{"spr_Guide_explains", Expression::Happy},
                                                                   {"spr_Guide_worries", Expression::Hurt},
                                                                   {"spr_Maelis_act04", Expression::Hurt},
                                                                   {"spr_Maelis_act05", Expression::Angry}};

// What somebody does tells the mood, if it is a picture of the speaker.
Expression moodOf(int speaker, std::string_view doing)
{
  for (auto [picture, mood] : guidesMoods)
    if (speaker == guideSpeaker && picture == doing) return mood;
  auto bodyIn = [](std::string_view picture) { return picture.substr(0, picture.find('_')); };
  if (speaker <= 0 || bodyIn(doing) != bodyIn(speakerPicture(speaker))) return Expression::Calm;
  auto picture = readPictureName(doing);
  return picture ? moodOf(picture->action) : Expression::Calm;
}

Person inMood(Person person, Expression mood)
{
  if (mood == Expression::Happy) person.lips = Lips::RedSmile;
  if (mood == Expression::Hurt) person.lips = Lips::Wry;
  if (mood == Expression::Angry) person.lips = Lips::Straight, person.brows = Brows::Stern;
  return person;
}

}

std::string_view speakerPicture(int number)
{
  assert(number >= 1 && number <= speakerCount);
  return speakers[number - 1];
}

Image drawSpeaker(Figure& fig, int number, Expression mood, Features features)
{
  if (number == unseenSpeaker) return drawShadow();
  std::string_view name = speakerPicture(number);
  if (name.empty()) {
    Person person = number == guideSpeaker ? theGuide().person : inventPerson(number * 7);
    return drawPortrait(fig, inMood(person, mood), features);
  }
  auto picture = readPictureName(name);
  assert(picture && "nobody can draw that speaker");
  Anatomy body = design(picture->species, picture->guise);
  if (number == radiantSpeaker) turnWhite(body);
  Expression usual = moodOf(picture->action);
  return drawPortrait(fig, body, usual == Expression::Calm ? mood : usual, features);
}

const ::Sprite& livingPortrait(int number, std::string_view doing, Features features)
{
  Expression mood = moodOf(number, doing);
  std::string name = "speaker " + std::to_string(number) + char('a' + int(mood)) + char('a' + int(features));
  return keptSprite(name, [=] {
    auto paint = [=](Image& image, int) {
      if (number > 0) image = drawSpeaker(easel(), number, mood, features);
    };
    return SpriteRow{.size = {portraitSize, portraitSize}, .paint = paint};
  });
}

}
