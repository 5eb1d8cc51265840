#pragma once
#include <vector>

#include "engine/graphics/Texture.h"

namespace engine {

// Boxes that together hold everything drawn on a part of a page, in shares of that part. A frame round the stage is
// mostly hole; drawing only these boxes saves more time than anything else. None when it isn't worth it.
std::vector<Rect> Patches(const Texture::Pixels& page, const Rect& uv);
// Boxes of a page through which nothing shines, in shares of the page.
std::vector<Rect> Opaque(const Texture::Pixels& page);

}  // namespace engine
