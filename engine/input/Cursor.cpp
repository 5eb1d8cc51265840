#include "engine/input/Cursor.h"

#include <SDL.h>

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/graphics/Drawing.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/Texture.h"

namespace engine {

// The system wants the pixels themselves, so they are read from the picture's page once more.
static SDL_Cursor* Make(const Picture& picture) {
  std::string name = picture.Name();
  auto drawing = Use<Drawings>().Get(name.substr(0, name.find('#')));
  const auto& group = drawing->groups[size_t(picture.Index())];
  auto page = Texture::Decode(drawing->files[size_t(group.page)]);
  if (!page.width) return nullptr;
  int x = int(group.uv.x * float(page.width) + 0.5f), y = int(group.uv.y * float(page.height) + 0.5f);
  int width = int(group.uv.width * float(page.width) + 0.5f), height = int(group.uv.height * float(page.height) + 0.5f);
  auto* pixels = page.rgba.get() + (y * page.width + x) * 4;
  SDL_Surface* surface =
      SDL_CreateRGBSurfaceWithFormatFrom(pixels, width, height, 32, page.width * 4, SDL_PIXELFORMAT_RGBA32);
  if (!surface) return nullptr;
  Vec2 point = (Vec2{picture.Joint().x, -picture.Joint().y} + picture.Size() / 2) * (float(width) / picture.Size().x);
  int pointX = std::clamp(int(point.x), 0, width - 1), pointY = std::clamp(int(point.y), 0, height - 1);
  SDL_Cursor* cursor = SDL_CreateColorCursor(surface, pointX, pointY);
  SDL_FreeSurface(surface);
  return cursor;
}

void Cursor::Show(const Picture& picture) {
  if (!Graphics::IsOpen()) return;
  if (!picture) return SDL_SetCursor(SDL_GetDefaultCursor());
  auto [made, isNew] = Use<Cursor>().made_.try_emplace(picture.Name());
  if (isNew) made->second = Make(picture);
  if (made->second) SDL_SetCursor(made->second);
}

Cursor::~Cursor() {
  for (auto& [name, cursor] : made_)
    if (cursor) SDL_FreeCursor(cursor);
}

}  // namespace engine
