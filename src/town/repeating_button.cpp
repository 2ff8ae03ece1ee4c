#include "town/repeating_button.h"

#include "frame/sound_switches.h"

void obj_Repeating_Button::onTap()
{
  if (!onHold || held < startsAfter) action(); // letting go after a long press adds nothing
}

void obj_Repeating_Button::onStep()
{
  bool isHeld = isPressed() || stage->isHeld(twin) || (isFocused && stage->isHeld(Key::Enter));
  held = isHeld && canBeTapped() && refusal().empty() ? held + 1 : 0;
  if (onHold && held >= startsAfter && (held - startsAfter) % pause == 0) onHold();
}

obj_Amount_Arrow::obj_Amount_Arrow()
{
  sound = none;
  action = onHold = [this] { count(); };
}

void obj_Amount_Arrow::count()
{
  int& now = amount();
  const int wanted = std::clamp(now + by, 1, std::max(1, most()));
  if (wanted != now) PlaySoundFX(snd_Click01);
  now = wanted;
}
