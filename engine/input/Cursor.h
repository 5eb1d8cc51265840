#pragma once
#include <map>
#include <string>

#include "engine/core/Math.h"
#include "engine/graphics/Picture.h"

struct SDL_Cursor;

namespace engine {

// The mouse's own picture on the screen.
class Cursor {
 public:
  ~Cursor();
  // `hotSpot` is the pixel that points, from the picture's upper left corner. An empty picture brings the system's arrow.
  static void Show(const Picture& picture, Vec2 hotSpot = {});

 private:
  std::map<std::string, SDL_Cursor*> made_;
};

}  // namespace engine
