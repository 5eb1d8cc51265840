#pragma once
#include <vector>

#include "game/core/PoolConfigObjects.h"
#include "game/core/Singleton.h"

namespace game {

// The effects that all fights share, and the pieces that destructible props fall into.
class SceneData : public engine::Component, public MonoSingleton<SceneData> {
 public:
  static const PoolConfigObjects& poolConfigObjects() { return Config<PoolConfigObjects>(); }

  void OnCreated() override;
  // The next piece in turn; when all are out, the oldest is used again.
  engine::Ref<engine::Object> nextSplitPrefab();
  // Every change of scene, if anything was split since the last one.
  void ResetAll();

  template <class V> static void Describe(V& v) { OPERATIONS(ResetAll); }

 private:
  engine::Ref<engine::Object> MakePiece();
  std::vector<engine::Ref<engine::Object>> prefabPool_;
  size_t poolIndexCount_ = 0;
  bool requireReset_ = false;
};

}  // namespace game
