#pragma once
#include <string>
#include <vector>

#include "engine/data/Data.h"

namespace engine {

// The pictures that some data shows, also through its prefabs, but for those on patient canvases. A scene waits for its
// own before it begins; drawings that the build hasn't come to yet are made first.
std::vector<std::string> PicturesIn(const Data& data);

}  // namespace engine
