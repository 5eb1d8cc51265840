#pragma once

// What the things on the training ground tell whoever counts.
namespace game {

struct CuttingMatCount {};  // a straw mat has been cut, perhaps not for the first time
struct CuttingAppleCount { bool isRed = true; };
struct CuttingLeavesCount {};

}  // namespace game
