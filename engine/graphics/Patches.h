#pragma once
#include <vector>

#include "engine/graphics/Texture.h"

namespace engine {

// Boxes that together hold everything drawn on a part of a page, in shares of that part. A frame round the stage is
// mostly hole; drawing only these boxes saves more time than anything else. None when it isn't worth it.
std::vector<Rect> Patches(const Texture::Pixels& page, const Rect& uv);
// The same for where nothing shines through: what lies below needn't be drawn.
std::vector<Rect> Middles(const Texture::Pixels& page, const Rect& uv);

}  // namespace engine
