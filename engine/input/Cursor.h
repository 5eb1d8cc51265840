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
  // The picture's joint is the place that points. An empty picture brings the system's arrow.
  static void Show(const Picture& picture);
  // Takes it off the screen while nobody uses the mouse.
  static void SetVisible(bool isVisible);

 private:
  std::map<std::string, SDL_Cursor*> made_;
};

}  // namespace engine
