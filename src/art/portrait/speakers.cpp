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
  case Action::Stun:
  case Action::Seized:
  case Action::Lose: return Expression::Hurt;
  case Action::Spent:
  case Action::Sad: return Expression::Sad;
  case Action::Angry:
  case Action::Roar:
  case Action::Attack1:
  case Action::Special: return Expression::Angry;
  default: return Expression::Calm;
  }
}

constexpr std::pair<std::string_view, Expression> guidesMoods[] = {{"spr_Guide_explains", Expression::Happy},
                                                                   {"spr_Guide_worries", Expression::Sad},
                                                                   {"spr_Maelis_act04", Expression::Hurt},
                                                                   {"spr_Maelis_act05", Expression::Angry}};

Person inMood(Person person, Expression mood)
{
  if (mood == Expression::Happy) person.lips = Lips::RedSmile;
  if (mood == Expression::Hurt || mood == Expression::Sad) person.lips = Lips::Frowning, person.brows = Brows::Arched;
  if (mood == Expression::Angry) person.lips = Lips::Straight, person.brows = Brows::Stern;
  return person;
}

}

Image drawSpeaker(Figure& fig, int number, Expression mood, Features features)
{
  if (number == unseenSpeaker) return drawShadow();
  const char* name = speakerPicture(number);
  if (!name) {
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

std::optional<Expression> moodShown(int speaker, std::string_view doing)
{
  for (auto [picture, mood] : guidesMoods)
    if (speaker == guideSpeaker && picture == doing) return mood;
  auto bodyIn = [](std::string_view picture) { return picture.substr(0, picture.find('_')); };
  const char* usual = speakerPicture(speaker);
  if (!usual || bodyIn(doing) != bodyIn(usual)) return {};
  auto picture = readPictureName(doing);
  return picture ? moodOf(picture->action) : Expression::Calm;
}

const ::Sprite& livingPortrait(int number, Expression mood, Features features)
{
  std::string name = "speaker " + std::to_string(number) + char('a' + int(mood)) + char('a' + int(features));
  return keptSprite(name, [=] {
    auto paint = [=](Image& image, int) {
      if (number > 0) image = drawSpeaker(easel(), number, mood, features);
    };
    return SpriteRow{.size = {portraitSize, portraitSize}, .paint = paint};
  });
}

}
