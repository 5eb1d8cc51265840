#include "game/combat/SceneData.h"

#include "engine/graphics/SpriteRenderer.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Tween.h"

namespace game {

static const engine::Known<SceneData> known("SceneData");
static const KnownConfig<PoolConfigObjects> config("PoolConfigObjects");

void SceneData::OnCreated() {
  for (int i = 0; i < poolConfigObjects().splitPoolSize; ++i) prefabPool_.push_back(MakePiece());
  engine::DestructibleSprite::SetSource([] { return SceneData::Instance().nextSplitPrefab(); });
}

engine::Ref<engine::Object> SceneData::MakePiece() {
  engine::Ref<engine::Object> piece = engine::Clone(poolConfigObjects().splitPoolObject.Original(), object);
  if (piece) piece->SetActive(false);
  return piece;
}

engine::Ref<engine::Object> SceneData::nextSplitPrefab() {
  if (prefabPool_.empty()) return nullptr;
  requireReset_ = true;
  engine::Ref<engine::Object>& piece = prefabPool_[poolIndexCount_++ % prefabPool_.size()];
  if (!piece) piece = MakePiece();
  if (!piece) return nullptr;
  engine::PutTweensAway(*piece);
  piece->SetActive(false);  // whatever touched its last use has to begin anew
  piece->SetActive(true);
  piece->Get<engine::SpriteRenderer>()->color = {};
  return piece;
}

void SceneData::ResetAll() {
  if (!requireReset_) return;
  requireReset_ = false;
  for (auto& piece : prefabPool_) {
    if (!piece) continue;
    piece->SetActive(false);
    piece->SetParent(object, false);
    engine::Ref<engine::SpriteRenderer> sprite = piece->Get<engine::SpriteRenderer>();
    sprite->picture = poolConfigObjects().splitPoolSprite, sprite->cutout = nullptr;
    sprite->color = {}, sprite->order = 0;
    engine::Ref<engine::Body2D> body = piece->Get<engine::Body2D>();
    body->type = engine::BodyType::Dynamic, body->mass = 1;
  }
}

}  // namespace game
