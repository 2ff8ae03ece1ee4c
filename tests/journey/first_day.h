// Doing as the guide says.
#pragma once

namespace journey {

void followGuide(); // from the choice of an egg to the end of the first day; later, whenever she looks in

}
