// How the Keplar's own creatures are seen, eggs included.
#pragma once
#include "state/creature.h"

#include <string_view>

class Sprite;
struct Image;

const Sprite& likenessOf(const Creature&,
                         std::string_view pose = "idle"); // in the look that it wears; nothing of nobody
const Image& headOf(const Creature&);
