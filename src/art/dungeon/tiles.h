// The ten places that dungeons can look like. Each is a row in tile_sets.cpp.
#pragma once

namespace art {

enum class Tiles { Mine, Moss, Ember, Shade, Frost, Temple, Grotto, Crypt, Processor, Chaos, count };

}
