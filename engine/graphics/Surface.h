#pragma once
#include <SDL.h>

#include <memory>

#include "engine/graphics/Picture.h"

namespace engine {

struct FreeSurface {
  void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, FreeSurface>;

// The pixels of a picture, for what the desktop draws itself: the mouse's arrow, the window's icon. They are read from
// the picture's page once more. Empty when it can't be read.
Surface CopyOf(const Picture& picture);

}  // namespace engine
