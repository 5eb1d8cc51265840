#pragma once
#include <string>

namespace engine {

// The texts of the two programs that draw everything in the world and on canvases: the plain one, and the one that
// carries every look a material can have.
std::string SpriteVertexText();
std::string PlainFragmentText();
std::string LookFragmentText();

}  // namespace engine
