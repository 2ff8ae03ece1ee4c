#include "town/repeating_button.h"

#include "frame/sound_switches.h"

void obj_Amount_Arrow::onTap()
{
  if (held < startsAfter) count(); // letting go after a long press adds nothing
}

void obj_Amount_Arrow::onStep()
{
  bool isHeld = isPressed() || stage->isHeld(twin) || (isFocused && stage->isHeld(Key::Enter));
  held = isHeld && canBeTapped() && refusal().empty() ? held + 1 : 0;
  if (held >= startsAfter && (held - startsAfter) % pause == 0) count();
}

void obj_Amount_Arrow::count()
{
  int& now = amount();
  const int wanted = std::clamp(now + by, 1, std::max(1, most()));
  if (wanted != now) PlaySoundFX(snd_Click01);
  now = wanted;
}
