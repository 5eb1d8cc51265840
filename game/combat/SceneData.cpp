#include "game/combat/SceneData.h"

#include "engine/graphics/SpriteRenderer.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Tween.h"

using namespace engine;

namespace game {

static const Known<SceneData> known("SceneData");
static const KnownConfig<PoolConfigObjects> config("PoolConfigObjects");

void SceneData::OnCreated() {
  for (int i = 0; i < poolConfigObjects().splitPoolSize; ++i) prefabPool_.push_back(MakePiece());
  DestructibleSprite::SetSource([] { return SceneData::Instance().nextSplitPrefab(); });
}

Ref<Object> SceneData::MakePiece() {
  Ref<Object> piece = Clone(poolConfigObjects().splitPoolObject.Original(), object);
  if (piece) piece->SetActive(false);
  return piece;
}

Ref<Object> SceneData::nextSplitPrefab() {
  if (prefabPool_.empty()) return nullptr;
  requireReset_ = true;
  Ref<Object>& piece = prefabPool_[poolIndexCount_++ % prefabPool_.size()];
  if (!piece) piece = MakePiece();
  if (!piece) return nullptr;
  PutTweensAway(*piece);
  piece->SetActive(false);  // whatever touched its last use has to begin anew
  piece->SetActive(true);
  piece->Get<SpriteRenderer>()->color = {};
  return piece;
}

void SceneData::ResetAll() {
  if (!requireReset_) return;
  requireReset_ = false;
  for (auto& piece : prefabPool_) {
    if (!piece) continue;
    piece->SetActive(false);
    piece->SetParent(object, false);
    Ref<SpriteRenderer> sprite = piece->Get<SpriteRenderer>();
    sprite->picture = poolConfigObjects().splitPoolSprite;
    sprite->cutout = nullptr;
    sprite->color = {};
    sprite->order = 0;
    Ref<Body2D> body = piece->Get<Body2D>();
    body->type = BodyType::Dynamic;
    body->mass = 1;
  }
}

}  // namespace game
