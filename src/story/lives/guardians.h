// Those who hold the stations.
#pragma once
#include "story/life.h"

struct obj_Track_Guardian : Kind<obj_Track_Guardian, story::Actor> {};
