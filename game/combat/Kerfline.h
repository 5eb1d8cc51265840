#pragma once
#include <string>
#include <vector>

#include "engine/objects/Object.h"
#include "engine/physics/Blade.h"
#include "game/core/Slash.h"

namespace game {

// One thing that one line cut.
struct KerflineSliceInfo {
  engine::Ref<engine::Object> SlicedObject;
  engine::Vec3 SliceEnterWorldPosition, SliceExitWorldPosition;
  std::vector<engine::Ref<engine::Object>> ChildObjects;  // the pieces
};

// Cuts sprites of the world along lines. What can be cut has a SpriteRenderer, a Collider2D and a Body2D that isn't
// static. The whole is switched off; its pieces come from the pool "Slices".
class Kerfline {
 public:
  using Infos = std::vector<KerflineSliceInfo>;
  // Everything that the blade crosses is hit by that slash through its TriggerHandler, and what bears the tag is cut.
  static void CustomizedSliceAllSprites(const engine::Blade& blade, Infos& slicedObjectInfo, const std::string& tag,
                                        const Slash& slash);
  // Blows a thing apart with random cuts and a push upwards. Pieces of that many explosions are left alone; -1: never.
  static void ExplodeSprite(engine::Ref<engine::Object> sprite, int numCuts, float explosionForce,
                            int maxExplosionDepth = -1);

 private:
  static bool Cut(const engine::Ref<engine::Object>& whole, const engine::Blade& blade, KerflineSliceInfo& info);
  // What is there afterwards: the pieces, and what the blade missed.
  using Things = std::vector<engine::Ref<engine::Object>>;
  static Things CutAll(const Things& things, const engine::Blade& blade);
};

}  // namespace game
