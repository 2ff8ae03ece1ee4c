// Left to itself, the C library gives each thread a heap of its own, and those who have helped to paint a land or compose
// a track keep theirs: 65 MB in all. It also keeps what tracks and lands have taken for good, another 50 MB, unless it is
// told from what size on to ask the system each time. What is smaller comes and goes with every note, so 4 MB are asked
// for and given back at once. A program that runs one game calls this first.
#pragma once
#include <malloc.h>

inline void shareOneHeap()
{
  mallopt(M_ARENA_MAX, 1);
  mallopt(M_MMAP_THRESHOLD, 4 << 20);
  mallopt(M_TOP_PAD, 4 << 20);
}
