#pragma once
#include <string>

namespace engine {

// The programs that carry a finished picture to the screen. What a frame doesn't need isn't in its program, since some
// machines work out every branch, taken or not.
enum ScreenParts { kSoft = 1, kBent = 2, kBlood = 4, kScreenVariants = 8 };  // blur and light; lenses and fringes; blood

std::string CoverText();
std::string ResizeText();
std::string ComposeText(int parts);

}  // namespace engine
