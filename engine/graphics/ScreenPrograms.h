#pragma once
#include <string>

namespace engine {

// The programs that carry a finished picture to the screen. What a frame doesn't need isn't in its program, since some
// machines work out every branch, taken or not.
// Bent are lenses and fringes.
enum ScreenParts { kBlur = 1, kBloom = 2, kTones = 4, kBent = 8, kBlood = 16, kScreenVariants = 32 };

std::string CoverText();
std::string ResizeText();
std::string ComposeText(int parts);

}  // namespace engine
