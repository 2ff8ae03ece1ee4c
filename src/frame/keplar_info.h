#pragma once
#include "stage/sprite.h"

const Sprite& keplarPicture(); // who plays
