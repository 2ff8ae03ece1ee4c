// What dungeons can look like.
#pragma once

namespace art {

// Within; each is a row in tile_sets.cpp.
enum class Tiles { Mine, Moss, Ember, Shade, Frost, Temple, Grotto, Crypt, Processor, Chaos, count };

// Their ways in, each a row in props/doors.cpp.
enum class Door { Roots, Hedge, Shaft, Stones, Skull, Ice, Thorns, Columns, Hatch, Volcano, Chip, Mansion, Marble };

}
