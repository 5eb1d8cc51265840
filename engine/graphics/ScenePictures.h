#pragma once
#include <string>
#include <vector>

#include "engine/data/Data.h"
#include "engine/objects/Object.h"

namespace engine {

// The pictures that some data shows, also through its prefabs, but for those of patient canvases and objects. A scene
// waits for its own before it begins; drawings that the build hasn't come to yet are made first.
std::vector<std::string> PicturesIn(const Data& data);
// What the sprites on and below an object show, hidden ones too.
std::vector<std::string> PicturesOf(const Object& object);

}  // namespace engine
