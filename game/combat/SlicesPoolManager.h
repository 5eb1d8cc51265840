#pragma once
#include <vector>

#include "game/core/Singleton.h"

namespace game {

// The pieces of what was cut: its children, there for the whole run. They come from the pool "Slices"; those that fell
// lie below it, large ones stay where the whole was.
class SlicesPoolManager : public engine::Component, public MonoSingleton<SlicesPoolManager> {
 public:
  void OnCreated() override { Fill(); }
  void HideAll();
  // The same, but what lies there now lies on for a while, and then goes slowly.
  void FadeAll(float after, float seconds);
  // Lets everything that still hangs somewhere fall.
  void SetAllSlicesDynamic();
  void ResetSlicesParent();
  // Every change of scene: all pieces are put away and forget what they were.
  void ResetAll();
  // Takes one piece back under the manager, where it may fall freely.
  void ResetSliceParent(const engine::Ref<engine::Object>& slice);

  template <class V> static void Describe(V& v) {
    v.Field("length", &SlicesPoolManager::length_);
    OPERATIONS(HideAll, ResetAll);
  }

 private:
  void Fill();
  void ShowDebug() const;
  int length_ = 240;
  std::vector<engine::Ref<engine::Object>> slices_;
};

}  // namespace game
