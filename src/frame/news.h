// A sign on a button, for as long as there is news behind it:
//
//     showNews(buttonCalled("Evolution"), [] { return canEvolve(save->active()); });
#pragma once
#include "frame/button.h"

void showNews(Button*, std::function<bool()> hasNews); // null: it is not there now
