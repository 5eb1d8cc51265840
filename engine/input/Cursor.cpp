#include "engine/input/Cursor.h"

#include <SDL.h>

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/Surface.h"

namespace engine {

static SDL_Cursor* Make(const Picture& picture) {
  Surface surface = CopyOf(picture);
  if (!surface) return nullptr;
  float sharpness = float(surface->w) / picture.Size().x;
  Vec2 point = (Vec2{picture.Joint().x, -picture.Joint().y} + picture.Size() / 2) * sharpness;
  int x = std::clamp(int(point.x), 0, surface->w - 1), y = std::clamp(int(point.y), 0, surface->h - 1);
  return SDL_CreateColorCursor(surface.get(), x, y);
}

void Cursor::Show(const Picture& picture) {
  if (!Graphics::IsOpen()) return;
  if (!picture) return SDL_SetCursor(SDL_GetDefaultCursor());
  auto [made, isNew] = Use<Cursor>().made_.try_emplace(picture.Name());
  if (isNew) made->second = Make(picture);
  if (made->second) SDL_SetCursor(made->second);
}

void Cursor::SetVisible(bool isVisible) {
  if (Graphics::IsOpen()) SDL_ShowCursor(isVisible ? SDL_ENABLE : SDL_DISABLE);
}

Cursor::~Cursor() {
  for (auto& [name, cursor] : made_)
    if (cursor) SDL_FreeCursor(cursor);
}

}  // namespace engine
