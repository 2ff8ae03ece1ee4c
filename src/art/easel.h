// What all pictures are painted on, one after the other: whoever asks for it finds it empty and in the usual view. The
// last painter's work is gone then, so cut it out first.
#pragma once
#include "art/creature/figure.h"

namespace art {

Figure& easel();

}
