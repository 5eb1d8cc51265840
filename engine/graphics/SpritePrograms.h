#pragma once
#include <string>

namespace engine {

// The texts of the programs that draw everything in the world and on canvases: sheets as they are on their page, the
// plain look with a tint, and the one that carries every look a material can have.
std::string SpriteVertexText();
// Drivers that draw without a card have a quick way for exactly this, and for nothing that is worked out besides.
std::string SheetFragmentText();
std::string PlainFragmentText();
// What a look needs beyond a tint. Each combination is a program of its own, since some machines work out every
// branch of a program, taken or not.
enum LookParts { kTaps = 1, kLeaves = 2, kColours = 4, kLookVariants = 8 };
std::string LookFragmentText(int parts);

}  // namespace engine
