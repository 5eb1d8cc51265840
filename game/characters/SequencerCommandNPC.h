#pragma once
#include <string>

namespace game {

// Lets a figure of the scene come or go while a talk runs on: run NPC("Vasco", true, -3, 0). It slides from one x to
// the other and fades; without places it is there, or gone, at once.
class SequencerCommandNPC {
 public:
  static constexpr float DURATION = 0.3f;
  static void Start(const std::string& subject, bool isActive, float startX, float finalX);
};

}  // namespace game
