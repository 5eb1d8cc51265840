#include "engine/graphics/Surface.h"

#include "engine/core/Services.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/Texture.h"

namespace engine {

Surface CopyOf(const Picture& picture) {
  if (!picture) return nullptr;
  std::string name = picture.Name();
  auto drawing = Use<Drawings>().Get(Drawing::NameIn(name));
  const auto& group = drawing->groups[size_t(picture.Index())];
  auto page = Texture::Decode(drawing->files[size_t(group.page)]);
  if (!page.width) return nullptr;
  auto pixels = [](float share, int all) { return int(share * float(all) + 0.5f); };
  SDL_Rect part{pixels(group.uv.x, page.width), pixels(group.uv.y, page.height), pixels(group.uv.width, page.width),
                pixels(group.uv.height, page.height)};
  Surface whole(SDL_CreateRGBSurfaceWithFormatFrom(page.rgba.get(), page.width, page.height, 32, page.width * 4,
                                                   SDL_PIXELFORMAT_RGBA32));
  Surface copy(SDL_CreateRGBSurfaceWithFormat(0, part.w, part.h, 32, SDL_PIXELFORMAT_RGBA32));
  if (!whole || !copy) return nullptr;
  SDL_SetSurfaceBlendMode(whole.get(), SDL_BLENDMODE_NONE);
  SDL_BlitSurface(whole.get(), &part, copy.get(), nullptr);
  return copy;
}

}  // namespace engine
