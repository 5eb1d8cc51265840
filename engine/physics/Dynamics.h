#pragma once
#include <memory>
#include <vector>

#include "engine/physics/Physics2D.h"

namespace engine {

// Moves bodies. Those that fall go through Box2D, which knows only them and what they can bump into; nothing else of
// the engine sees that library.
class Dynamics {
 public:
  Dynamics();
  ~Dynamics();
  void Step(float delta, const Physics2D& physics);
  // Appends what began to collide in the last step, once for each side.
  void TellCollisions(std::vector<Contact2D>& news);

 private:
  struct World;
  std::unique_ptr<World> world_;
};

}  // namespace engine
