// What a pixel was last painted with, in one word, so that whole rows can be replaced and compared.
#pragma once
#include "art/paint/canvas.h"

// Functions marked ART_WIDE are compiled twice: for processors that handle eight numbers at once and
// for all others. The program picks one when it starts; the pixels are the same.
#if defined(__x86_64__) && defined(__GNUC__) && !defined(__clang__)
#define ART_WIDE __attribute__((target_clones("avx2", "default")))
#else
#define ART_WIDE
#endif

namespace art {

inline uint32_t packInk(int surface, Ramp ramp, int shade, bool glossy)
{
  return uint32_t(surface) | uint32_t(ramp) << 8 | uint32_t(shade + 8) << 16 | uint32_t(glossy) << 24;
}
inline Ramp rampOf(uint32_t ink) { return Ramp(ink >> 8 & 255); }
inline int shadeOf(uint32_t ink) { return int(ink >> 16 & 255) - 8; }
inline int glossOf(uint32_t ink) { return int(ink >> 24); }
inline bool sameSurface(uint32_t a, uint32_t b) { return ((a ^ b) & 0xff) == 0; }
inline bool sameRamp(uint32_t a, uint32_t b) { return ((a ^ b) & 0xff00) == 0; }

}
