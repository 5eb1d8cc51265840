#include "game/combat/SlicesPoolManager.h"

#include "engine/core/Log.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Pools.h"
#include "game/combat/PoolConfigObjects.h"
#include "game/combat/SlicedObjectSettings.h"

namespace game {

static const engine::Known<SlicesPoolManager> known("SlicesPoolManager");
static const engine::Known<SlicedObjectSettings> settings("SlicedObjectSettings");
static const engine::Known<SlicedSprite> sliced("SlicedSprite");

void SlicesPoolManager::Init() {
  engine::Ref<engine::Object> piece = Config<PoolConfigObjects>().gameObject.Original();
  for (int i = 0; piece && i < length_; ++i) engine::Clone(piece, object);
  slices_.assign(object->Children().begin(), object->Children().end());
  engine::Pools::Adopt("Slices", object);
}

void SlicesPoolManager::HideAll() {
  for (auto& slice : slices_)
    if (slice) slice->SetActive(false);
}

void SlicesPoolManager::SetAllSlicesDynamic() {
  for (auto& slice : slices_)
    if (slice && slice->IsActive()) slice->Get<engine::Body2D>()->type = engine::BodyType::Dynamic;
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
    slice->Get<engine::SpriteRenderer>()->picture = {};  // or the last scene's drawings would stay in memory
    slice->Get<engine::SpriteRenderer>()->cutout = nullptr;
  }
  ShowDebug();
}

void SlicesPoolManager::ResetSliceParent(const engine::Ref<engine::Object>& slice) {
  if (!slice || !slice->Get<SlicedSprite>()) return;
  slice->SetParent(object);
  slice->Get<SlicedObjectSettings>()->ResetDropValue();
}

void SlicesPoolManager::ShowDebug() const {
  size_t now = object->Children().size();
  if (now != slices_.size()) engine::Log::Error("Current Length: ", now, " Original Length: ", slices_.size());
}

}  // namespace game
