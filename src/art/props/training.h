// What stands in the training rooms.
#pragma once
#include "art/paint/palette.h"
#include "data/species.h"
#include "stage/sprite.h"

extern const Sprite bg_Training; // frames: at home, in the gym; repeats every trainingTile pixels downwards
constexpr int trainingTile = 64;
extern const Sprite BG_Bulk_Training_Loby;
extern const Sprite spr_Barra_Peso; // a bar with weights, lying on the ground
extern const Sprite spr_Training_Hit;

enum class TrainingProp { Toy, Bag, Crystal, Gong };
enum class TraineePose { Stands, Crouches, Rises, Floats, Sinks, Strikes };
const Sprite& traineePicture(const Species&); // large, and placed by its middle; a frame for each pose
const Sprite& trainingProp(TrainingProp, art::Ramp); // swings once through its frames
