// Left to itself, the C library gives each thread a heap of its own, and those who have helped to paint a land or compose
// a track keep theirs: 65 MB in all. A program that runs one game calls this first.
#pragma once
#include <malloc.h>

inline void shareOneHeap() { mallopt(M_ARENA_MAX, 1); }
