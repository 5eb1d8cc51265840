#pragma once
#include <string>

namespace engine {

// The texts of the two programs that draw everything in the world and on canvases: the plain one, and the one that
// carries every look a material can have.
std::string SpriteVertexText();
std::string PlainFragmentText();
// For what only hides others.
std::string CoverFragmentText();
// What a look needs beyond a tint. Each combination is a program of its own, since some machines work out every
// branch of a program, taken or not.
enum LookParts { kTaps = 1, kLeaves = 2, kColours = 4, kLookVariants = 8 };
std::string LookFragmentText(int parts);

}  // namespace engine
