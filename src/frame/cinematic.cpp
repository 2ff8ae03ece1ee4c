#include "frame/cinematic.h"

#include "frame/dialogue.h"
#include "frame/popups.h"
#include "frame/transition.h"
#include "state/session.h"

obj_Cinematic_CTRL::obj_Cinematic_CTRL()
{
  visible = false;
  session->Chat = true;
}

void obj_Cinematic_CTRL::end()
{
  teller = {};
  onStep();
}

void obj_Cinematic_CTRL::onStep()
{
  isBeginning = false;
  if (!teller && !Popup::top()) remove();
  session->Chat = exists<obj_Cinematic_CTRL>();
}

bool isUndisturbed() { return !exists<obj_Transition>() && !exists<obj_Text>() && !Popup::top(); }
bool isKeplarFree() { return isUndisturbed() && !session->Chat; }
