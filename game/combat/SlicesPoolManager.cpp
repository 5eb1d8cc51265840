/*
 * Keeps a stock of `length_` pieces that are hidden and shown again rather than made for each cut.
 * `slices_` refers to them wherever they hang meanwhile, and an entry turns empty when its piece
 * is destroyed, so the loops test for that. ResetAll brings the survivors home, clears them and
 * then lets Fill replace the lost.
 */
#include "game/combat/SlicesPoolManager.h"

#include "engine/core/Log.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/LookTweens.h"
#include "game/combat/SlicedObjectSettings.h"
#include "game/core/PoolConfigObjects.h"

using namespace engine;

namespace game {

static const Known<SlicesPoolManager> known("SlicesPoolManager");
static const Known<SlicedObjectSettings> settings("SlicedObjectSettings");
static const Known<SlicedSprite> sliced("SlicedSprite");

// Also makes those anew that were lost: pieces that hang on something go with it.
void SlicesPoolManager::Fill() {
  // Empty entries must go first, or they would count as stock: of 240 with 5 lost, 235 remain and
  // 5 are cloned.
  std::erase_if(slices_, [](auto& slice) { return !slice; });
  if (int(slices_.size()) >= length_) return;
  Ref<Object> piece = Config<PoolConfigObjects>().gameObject.Original();
  while (piece && int(slices_.size()) < length_) slices_.push_back(Clone(piece, object));
  Pools::Adopt("Slices", object);
}

void SlicesPoolManager::HideAll() {
  for (auto& slice : slices_)
    if (slice) slice->SetActive(false);
}

void SlicesPoolManager::FadeAll(float after, float seconds) {
  for (auto& slice : slices_) {
    if (!slice || !slice->IsActive()) continue;
    // The callback holds its own copy of the reference, because `slices_` may have changed by the
    // time the fade ends.
    Fade(slice->Get<SpriteRenderer>(), 0, seconds).Delay(after).OnEnd([slice] { slice->SetActive(false); });
  }
}

void SlicesPoolManager::SetAllSlicesDynamic() {
  for (auto& slice : slices_)
    if (slice && slice->IsActive()) slice->Get<Body2D>()->type = BodyType::Dynamic;
}

void SlicesPoolManager::ResetSlicesParent() {
  for (auto& slice : slices_)
    if (slice) slice->SetParent(object);
  ShowDebug();
}

void SlicesPoolManager::ResetAll() {
  HideAll();
  for (auto& slice : slices_) {
    if (!slice) continue;
    slice->SetParent(object, false);
    slice->Get<SlicedObjectSettings>()->ResetForPooling();
    slice->Get<SpriteRenderer>()->picture = {};  // or the last scene's drawings would stay in memory
    slice->Get<SpriteRenderer>()->cutout = nullptr;
  }
  Fill();
  ShowDebug();
}

void SlicesPoolManager::ResetSliceParent(const Ref<Object>& slice) {
  if (!slice || !slice->Get<SlicedSprite>()) return;
  slice->SetParent(object);
  // Only the share at which it falls goes back to `kDropValue`; `sliceable` and `isDrop` stay as
  // the cut left them.
  slice->Get<SlicedObjectSettings>()->ResetDropValue();
}

void SlicesPoolManager::ShowDebug() const {
  // The numbers agree only while every piece hangs here, so this is called after they were brought
  // back. A lost piece keeps its entry until the next Fill and shows up as a difference.
  size_t now = object->Children().size();
  if (now != slices_.size()) Log::Error("Current Length: ", now, " Original Length: ", slices_.size());
}

}  // namespace game
