#include "game.h"

#include "controller.h"

Game::Game(uint64_t seed, const Room& first) : stage(seed)
{
  create<obj_CTRL_persistent>(0, 0);
  stage.enter(first);
}
