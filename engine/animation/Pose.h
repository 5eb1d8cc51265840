#pragma once
#include "engine/animation/Rig.h"
#include "engine/graphics/Picture.h"

namespace engine {

// The parts that one layer of an animator moves, and how they rest. Everything that the clips of the layer move is set
// every frame: what the running clip leaves alone goes back to rest, so that no clip leaves anything displaced.
class Pose {
 public:
  // Finds the parts below an object, as they rest now.
  void Hold(Object& object, const Rig::Layer& layer);
  // Shows a clip at a time; `share` below 1 lets it come out of the pose at the last `Leave`.
  void Show(const Clip& clip, float time, bool loop, float share);
  void Leave();

 private:
  // One property of one part.
  struct Grip {
    size_t slot;
    Ref<Object> part;
    std::array<float*, 4> numbers{};  // where colours and the like lie
    Picture* picture = nullptr;
    Values rest{}, shown{}, before{};
  };
  void Take(Object& part, size_t slot);
  void TakeAll(Object& part, size_t slot);
  Values Wanted(const Grip& grip) const;
  void Set(const Grip& grip, Motion motion);

  const Rig::Layer* layer_ = nullptr;
  Ref<Object> owner_;
  std::vector<Grip> grips_;
  std::vector<Values> values_;              // by slot: what the clip says now
  std::vector<std::array<bool, 4>> moved_;  // and which of them it says
  std::vector<Picture> pictures_;           // those of the clips, then those at rest
};

}  // namespace engine
